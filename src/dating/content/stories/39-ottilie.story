character 39 Ottilie
open
< Honoured Correspondent, I take up my Thumb to thank you for your obliging Swipe.
= Muy estimada Persona: tomo el Pulgar para agradecer a usted su gentil Deslizamiento.
< I trust this finds you groovy. I remain, &c., Ottilie.
= Confío en que al recibo de la presente se halle usted chachi. Suya afectísima, Ottilie.

chapter 1
? Is 256 a typing error? [1]
= ¿Lo de 256 es una errata?
  < It is NOT. I had it printed directly beneath my Name, to save us all this.
  = NO lo es. Lo hice poner justo debajo de mi Nombre, para ahorrarnos este Trance.
? I'm feeling groovy, thank you. [2]
= Todo chachi, gracias.
  < Oh, CAPITAL! A young Man on the Omnibus assured me that Nobody says it now.
  = ¡Oh, SUBLIME! Un Mozo del Ómnibus me aseguró que eso ya no lo decía Nadie.
< I am 256, you see. In 1799 I swore to a Librarian that I should not grow a Day older before I had finished this Novel.
= Tengo 256, sepa usted. En 1799 juré a un Bibliotecario no envejecer un solo Día sin haber acabado esta Novela.
< #1
< I was nine-and-twenty, and meant it as a Figure of Speech. But it was a very good Library.
= Tenía veintinueve años y lo dije por decir. Pero era una Biblioteca muy seria.
? Is it very long? [1]
= ¿Tan larga es?
  < Three hundred Pages. I have had a lot on.
  = Trescientas Páginas. He andado muy liada.
? You don't look a day over 200. [2]
= No aparentas más de 200.
  < Flatterer! It is all down to Soap, which I took up early.
  = ¡Qué Zalamería! Todo se lo debo al Jabón, al que me aficioné pronto.
< But here is my Landlord, to weep about the Rent. It is fixed at two Shillings. I give him Cake.
= Mas llega mi Casero, a llorar por el Alquiler. Es de renta antigua: dos Reales. Le doy Bizcocho.
< He is gone. I dandled his Great-Grandfather, who cried in just the same Way. @voice
= Ya se fue. Tuve en brazos a su Bisabuelo, que lloraba igualito.

chapter 2
? Which century was best? [1]
= ¿Qué siglo ha sido el mejor?
  < Whichever has Anaesthetic. Let nobody tell you otherwise.
  = Cualquiera que tenga Anestesia. Que nadie le diga lo contrario.
? Met anybody famous? [2]
= ¿Has conocido a algún famoso?
  < I once held a Door for a Man who proved to be nobody. But it was close.
  = Una vez le sujeté la Puerta a un Señor que resultó no ser nadie. Pero por poco.
< I keep up, you know. Here I am at the Fair, in my Jacket of Denim, being the Bee's Knees.
= Yo estoy al Día, no crea. Heme aquí en la Feria, con mi Chupa vaquera, molando Cantidubi.
< #2
< I left before the Fireworks finished. I always do. I have never seen the Bottom of a Teacup.
= Me fui antes de que acabaran los Fuegos. Siempre lo hago. Jamás he visto el Fondo de una Taza.
> How much of the book is left?
= ¿Cuánto te queda del libro?
< One Chapter. Clarinda is on the Quay, the Captain has turned round, and he is about to say Something.
= Un Capítulo. Clarinda está en el Muelle, el Capitán se ha dado la vuelta y va a decirle Algo.
? Don't you want to know? [1]
= ¿No quieres saberlo?
  < Ravenously. But then he will have said it.
  = Rabio por saberlo. Pero entonces ya lo habrá dicho.
? Who lent it to you? [2]
= ¿Quién te lo prestó?
  < The Librarian. Inky. Ears like a Sugar Bowl. I scarcely recall him, or his grey Eyes.
  = El Bibliotecario. Entintado. Orejas de Azucarero. Apenas lo recuerdo, ni a sus Ojos grises.
< Mr. Finch, the Librarian, begged that I would come and tell him how I liked the Ending. He went quite red.
= El señor Pinzón, el Bibliotecario, me rogó que fuera a decirle qué me parecía el Final. Se puso como la Grana.
< I must step out for the Post. It is never anything but Pizza. @gate
= Salgo a por el Correo. Nunca es otra cosa que Pizza.
< I am undone. The Library has got a Computer.
= Estoy perdida. La Biblioteca se ha comprado un Ordenador.

chapter 3
< #3
< "Our records show that 1 item(s) is 82,911 days overdue." I am to bring it by Friday. Bummer.
= «Le consta(n) 1 ejemplar(es) con 82.911 días de retraso». He de llevarlo el Viernes. Vaya Marrón.
? Can't you renew it? [1]
= ¿No puedes renovarlo?
  < I tried. Another Reader has reserved it. Since 1803.
  = Lo he intentado. Lo tiene reservado otro Lector. Desde 1803.
? What happens if you finish? [2]
= ¿Qué pasa si lo terminas?
  < Saturday, I suppose. And then all the others, in Order, like anybody.
  = El Sábado, supongo. Y luego todos los demás, por Orden, como a cualquiera.
< It is not Wrinkles that I fear. I have had eleven best Friends, and I stopped calling on each before the End.
= No temo a las Arrugas. He tenido once Amigas del alma, y de todas me aparté antes del Final.
< I thought it would be like keeping them. It is more like eleven Books, face down.
= Creí que sería como conservarlas. Se parece más a tener once Libros boca abajo.
< Nor have I sat through any Play. I trust that Things worked out for the two young People in Verona.
= Tampoco he visto acabar ninguna Función. Confío en que les fuera bien a aquellos dos Muchachos de Verona.
? You needn't, if you don't want. [1]
= Si no quieres, no lo hagas.
  < How kind. And how odd: on being let off, I find that I do want.
  = Qué amable. Y qué curioso: en cuanto me dispensan, descubro que sí quiero.
? I'll stay to the last page [3] : Read it. I'll be here on the last page, and the one after.
= Me quedo hasta el final : Léelo. Estaré aquí en la última página, y en la siguiente.
  < There is no Page after. That is the whole... Oh. You mean Life. How very forward.
  = No hay Página siguiente. Ese es todo el... Ah. Se refiere usted a la Vida. Qué Atrevimiento.
< Thursday, then, in the Reading Room, at my old Desk. I shall want a Paper Knife. The Pages were never cut. @gate
= El Jueves, pues, en la Sala de Lectura, en mi Mesa de siempre. Llevaré Abrecartas. Los Pliegos siguen sin cortar.
< They were not uncut. They were pasted in. They are blank, all but one, and I know the Hand.
= No estaban sin cortar. Estaban pegados. Y en blanco, salvo uno, y conozco la Letra.

chapter 4
< #4
> What does it say?
= ¿Qué hay escrito?
< "Miss Ottilie, I have removed the last Chapter, so that you must come back and complain. I am in every Day. J. Finch." @voice
= «Señorita Ottilie: he quitado el último Capítulo para que tenga usted que volver a quejarse. Estoy todos los Días. J. Pinzón».
< He thought I should be back within the Week. I crossed the Street for forty Years, because I had not finished his Book.
= Pensó que volvería en una Semana. Y yo cambié de Acera cuarenta Años, por no haber acabado su Libro.
? Oh, Ottilie. [2]
= Ay, Ottilie.
  < Yes. I have no Slang for it, from any Decade.
  = Sí. Para esto no tengo Jerga de ninguna Década.
? He could have just asked. [1]
= Podría habértelo dicho.
  < He defaced a BOOK. For him that was a Balcony and a Guitar.
  = Mutiló un LIBRO. En él, eso era un Balcón y una Guitarra.
< I was so afraid that it would be over, and so it never began. And it is over just the same. What a Swindle.
= Tanto temí que se acabara, que nunca empezó. Y se ha acabado igualmente. Menudo Timo.
? Go and complain now [3] : He asked you to come back and complain. Go on. You're in the building.
= Ve a quejarte ahora : Te pidió que volvieras a quejarte. Anda, ve. Ya estás en el edificio.
  < So I am. It is the only thing he ever asked of me. Where is my Bonnet? I have no Bonnet. Onward.
  = Es verdad. Es lo único que me pidió. ¿Y mi Capota? No llevo Capota. Adelante.
? Was he happy, do you know? [2]
= ¿Sabes si fue feliz?
  < He married a jolly Widow and kept Bees. I was glad, from across the Street.
  = Casó con una Viuda alegre y crio Abejas. Me alegré, desde la otra Acera.
< There is a Person at the Desk, with blue Hair. I am going to return a Book. @gate
= Hay una Persona en el Mostrador, con el Pelo azul. Voy a devolver un Libro.
< I said, "The End is missing." She said, "Oh my God, it's YOU," and fetched an Envelope from the Safe.
= Dije: «Le falta el Final». Ella dijo: «Ay, Dios, es USTED», y sacó un Sobre de la Caja fuerte.

chapter 5
< Nine Librarians have handed it down. "For Miss Ottilie, when she complains. At her Leisure."
= Nueve Bibliotecarios se lo han ido legando. «Para la señorita Ottilie, cuando se queje. Sin Apremio».
> So what does the Captain say?
= ¿Y qué dice el Capitán?
< "Madam, you are standing on my Rope." Then they marry. It is the worst Chapter I ever read. I adored it.
= «Señora, me pisa usted el Cabo». Luego se casan. Es el peor Capítulo que he leído. Me ha encantado.
? And the fine? [1]
= ¿Y la multa?
  < It is capped at four-fifty. I have been hiding for two Centuries from the Price of a Sandwich.
  = Tiene un tope de cuatro con cincuenta. Llevo dos Siglos escondida por lo que vale un Bocadillo.
? How does "The End" feel? [2]
= ¿Qué tal sienta el «Fin»?
  < Like setting down the Shopping. Nobody told me that one still has the Story afterwards.
  = Como soltar las Bolsas de la compra. Nadie me dijo que después la Historia se la queda una.
< Hark. Something is ticking. I believe it is me. And I swore that Oath on the Eve of my Birthday, so... oh, Lord. Flour! @gate
= Chitón. Algo hace tictac. Creo que soy yo. Y aquello lo juré la Víspera de mi Cumpleaños, conque... Cielos. ¡Harina!
< I am THIRTY! I have a Twinge! It is in my Knee and it is totally rad!
= ¡Tengo TREINTA! ¡Y un Achaque! ¡Es en la Rodilla y es la Repanocha!

chapter 6
< #5
? Happy birthday, at last! [1]
= ¡Feliz cumpleaños, por fin!
  < Thank you. I am told there is another next Year. What a Pace!
  = Gracias. Me dicen que el Año que viene hay otro. ¡Qué Ritmo!
? What did you wish for? [2]
= ¿Qué deseo has pedido?
  < Grey Hairs, and a particular Witness to them.
  = Canas, y cierta Persona que las vea.
< I drank my Tea to the Bottom. There is a little painted Violet down there. All this Time!
= He apurado el Té hasta el Fondo. Hay una Violeta pintada ahí abajo. ¡Todo este Tiempo!
< There is one Matter more. I am used to having a Century to phrase such Things. Pray allow me a Turn about the Room. @gate
= Resta un Asunto. Acostumbro a disponer de un Siglo para redactar estas Cosas. Permítame una Vuelta por el Salón.
< I shall not paste this into anything, but say it: I like you extremely. There is a Ball on Saturday.
= Esto no voy a pegarlo en ningún Libro, voy a decirlo: me gusta usted sobremanera. El Sábado hay Baile.
? I don't know the minuet. [1]
= No sé bailar el minué.
  < No Matter. I have also the Charleston and the Robot.
  = No importa. Domino asimismo el Charlestón y el Robot.
? Save me the last dance [3] : Save me the last dance. The very last.
= Resérvame el último baile : Resérvame el último baile. El último de todos.
  < I have never had one. It is yours. And I believe I may call you "my dear".
  = Nunca he bailado uno. Es tuyo. Y mira por dónde, ya te tuteo.
> Will you leave before it ends?
= ¿Te irás antes de que acabe?
< I mean to stay until they stack the Chairs. I remain, and for once I do mean remain, your Ottilie. @voice @gate
= Pienso quedarme hasta que apilen las Sillas. Quedo, y por una vez me quedo de veras, tu Ottilie.
< My dear, they did stack the Chairs, and I stayed for every one. I carried two.
= Querida Persona mía: apilaron las Sillas, y me quedé hasta la última. Cargué con dos.

chapter 7
> You danced the last one, too.
= Y bailaste el último.
< With this Knee. And on the Steps you asked me, "And tomorrow?" I said that I should reply by Letter. I have begun it nineteen Times.
= Con esta Rodilla. Y en la Escalinata me preguntaste: «¿Y mañana?». Dije que contestaría por Carta. La he empezado diecinueve Veces.
< I had a hundred Years for every Letter, and now I may have only sixty for all of them. I have had Colds that were longer.
= Antes tenía cien Años para cada Carta, y ahora puede que me queden sesenta para todas. He tenido Catarros más largos.
? The rest of us manage. [1]
= Los demás nos apañamos.
  < How? When do you do your Gazing out of the Window?
  = ¿Cómo? ¿Y cuándo miráis por la Ventana?
? What's first on your list? [2]
= ¿Qué es lo primero de la lista?
  < "Learn the Bicycle." I put it off when it had only the one large Wheel.
  = «Aprender a montar en Bicicleta». Lo aplacé cuando solo tenía una Rueda grande.
< The Letter will not end. So I practise on that Novel. The last Chapter was a Disgrace. The Library lends me a Desk until Friday. @gate
= No hay Modo de acabar la Carta. Ensayo con aquella Novela, cuyo Final era un Horror. Tengo Mesa en la Biblioteca hasta el Viernes.
< It is Friday. Clarinda is on the Quay. The Captain has turned round. Your Letter says "My dear," and then there is a Blot.
= Es Viernes. Clarinda está en el Muelle. El Capitán se ha dado la vuelta. En tu Carta pone «Querida Persona:» y luego hay un Borrón.

chapter 8
> And what does he say?
= ¿Y él qué dice?
< Nothing yet. I gave him a Cough. Then a Sunset. I have now been describing his Buttons for sixteen Pages.
= Todavía nada. Le puse una Tos. Luego un Ocaso. Llevo dieciséis Páginas describiéndole los Botones.
? You're putting it off again. [2]
= Otra vez lo estás aplazando.
  < I am not. I am being thorough about... Oh, Fiddlesticks. I am.
  = No aplazo nada. Soy minuciosa con los... Ay, Córcholis. Sí que aplazo.
? Are they nice buttons? [1]
= ¿Son bonitos, los botones?
  < They are the finest Buttons in the Language. That is what worries me.
  = Son los mejores Botones de nuestras Letras. Eso es lo que me preocupa.
< I have the Pen in my Hand and cannot write "The End". I always supposed that Ends happened. It seems that Somebody has to do them. @voice
= Tengo la Pluma en la Mano y no soy capaz de poner «Fin». Creía que los Finales sucedían. Resulta que alguien ha de ponerlos.
? Let him say what you'd say [3] : Let him say what you would say to me.
= Que diga lo que dirías tú : Que diga lo que me dirías tú a mí.
  < But that would take him only one Line. ...Oh. Oh, you clever Creature.
  = Pero eso le llevaría una sola Línea. ...Oh. Oh, qué Criatura tan lista.
? It needn't be good. [2]
= No hace falta que sea bueno.
  < The first one was dreadful, and I looked forward to it for two Centuries. You have a Point.
  = El primero era espantoso y lo estuve esperando dos Siglos. No te falta Razón.
? Have some tea first. [1]
= Antes, tómate un té.
  < To the Bottom. There is the Violet. Good Afternoon, Violet. Very well. Back to the Quay.
  = Hasta el Fondo. Ahí está la Violeta. Buenas Tardes, Violeta. Sea. Volvamos al Muelle.
< They are ringing the Bell. The Library closes in ten Minutes. I have never in my Life done Anything in ten Minutes. @gate
= Suena la Campana. La Biblioteca cierra en diez Minutos. En mi Vida he hecho Cosa alguna en diez Minutos.
< It took four. I had to lie down on the Carpet, among the Atlases.
= Tardé cuatro. He tenido que tumbarme en la Alfombra, entre los Atlas.

chapter 9
> Read me his line.
= Léeme su frase.
< "Madam," says the Captain, "I have no Speech. But I should like to know what you have had for Breakfast. Every Day." @voice
= «Señora», dice el Capitán, «no traigo Discurso. Pero quisiera saber qué ha desayunado usted. Todos los Días».
? Do they marry? [1]
= ¿Se casan?
  < I expect so. I thought that they might like to be left alone with it.
  = Supongo. Pensé que querrían un poco de Intimidad.
? That's the best ending. [2]
= Es el mejor final.
  < It is only a Beginning with its Hat on.
  = No es más que un Principio con el Sombrero puesto.
< I wrote "The End". Then I ruled some Lines beneath it and left them empty. For the next Reader. One has three Weeks, like Anybody.
= Puse «Fin». Luego tracé debajo unas Rayas y las dejé en blanco. Para quien venga después. Tiene tres Semanas, como todo el Mundo.
< And then I copied his Line into your Letter, and ran with it. RAN. You asked, "And tomorrow?" Look under your Door.
= Y luego copié su Frase en tu Carta y fui a llevarla corriendo. CORRIENDO. Preguntaste: «¿Y mañana?». Mira debajo de tu Puerta.
? Toast, with marmalade. [3]
= Tostadas con mermelada.
  < I beg your...? Oh. Oh. For Breakfast. You answered. Nobody ever answers a Novel.
  = ¿Cómo dices? Oh. Oh. Para desayunar. Has contestado. A las Novelas no les contesta nunca nadie.
? What's next on your list? [2]
= ¿Qué sigue en tu lista?
  < The Bicycle. I require Somebody to run beside it, and to lie to me.
  = La Bicicleta. Preciso Alguien que corra al lado y me mienta.
? Sixty years, then. [1]
= Sesenta años, entonces.
  < Less this Afternoon. I spent it. I cannot tell you how rich I feel.
  = Menos esta Tarde. La he gastado. No sabes qué rica me siento.
< I have found a grey Hair. I am telling Nobody until you have seen it. Come quickly. I never thought that I should write that Word. @voice @gate
= Me he encontrado una Cana. No se lo digo a Nadie hasta que la veas. Ven deprisa. Jamás pensé que escribiría esa Palabra.
< You have seen the grey Hair. You said, "There are two." I have not been paid such a Compliment since Waterloo.
= Has visto la Cana. Dijiste: «Hay dos». No recibía un Piropo semejante desde Waterloo.

chapter 10
> What shall we do today?
= ¿Y hoy qué hacemos?
< The Bicycle! I have meant to since it was invented, and now I have it by the Horns. You are to run beside me, and lie. Begin!
= ¡La Bicicleta! Me lo propuse el Día que la inventaron, y ya la tengo por los Cuernos. Tú corres al lado y me mientes. ¡Empieza!
? I've got you! [2]
= ¡Te tengo!
  < You have NOT, you are at the Bakery! I am doing it! I am doing it by MYSELF! How does one STOP?
  = ¡MENTIRA, estás en la Panadería! ¡Voy sola! ¡Voy SOLA! ¿Cómo se PARA esto?
? You're a natural! [1]
= ¡Has nacido para esto!
  < I have just dismounted through a Hedge. Lie better.
  = Acabo de apearme a través de un Seto. Miente mejor.
< It goes like the Clappers. I have been to the Baths, the Bridge, and half a Funeral. And then I passed a green Door, and fell off.
= Corre que se las pela. He ido a los Baños, al Puente y a medio Entierro. Y entonces pasé por una Puerta verde y me caí.
> Whose door was it?
= ¿De quién era la puerta?
< Arabella's. In 1821 I told her that I should be back directly. You recall my eleven Books, face down? I know where they live.
= De Arabella. Mi primera Amiga. En 1821 le dije que volvía enseguida. ¿Te acuerdas de mis once Libros boca abajo? Sé dónde viven.
? Somebody will know the rest [3] : Families remember. Ring the bell, and ask how it ends.
= Alguien sabrá el resto : Las familias se acuerdan. Llama y pregunta cómo acaba.
  < Ask for an Ending? On purpose? My dear, hold the Handlebars. Hold me. Hold Something.
  = ¿Pedir un Final? ¿Adrede? Querida Persona, sujeta el Manillar. Sujétame a mí. Sujeta algo.
? You needn't go in. [1]
= No tienes por qué entrar.
  < That is just what I have said to myself at every Door for two Centuries. I know how that one ends.
  = Eso mismo me digo ante cada Puerta desde hace dos Siglos. Ese ya sé cómo acaba.
? I'll come with you. [2]
= Voy contigo.
  < Then I am outnumbered, and must be brave.
  = Entonces estoy en Minoría, y he de ser valiente.
< I had better tell you something. I have never stayed with Anybody to the End. And lately I count your Stairs on my Way down.
= Más vale que te lo diga. Con Nadie me he quedado hasta el Final. Y de un Tiempo acá, al bajar de tu Casa, cuento los Escalones.
< There is a Bell. It plays a little Tune. Somebody is coming downstairs, in Slippers. @gate
= Hay Timbre. Toca una Musiquilla. Alguien baja la Escalera en Zapatillas.
< "Arabella? Oh, she ran off with a Balloonist. At SEVENTY." The Gentleman in Slippers has her very Nose. I was given a Biscuit.
= «¿Arabella? Uy, se fugó con un Aeronauta. A los SETENTA». El de las Zapatillas tiene su misma Nariz. Me dieron una Galleta.

chapter 11
> That's a marvellous ending!
= ¡Qué final tan maravilloso!
< And I was not there to wave! Well. I have now been to ten Doors. Kitty invented a Pickle. Augusta forgave the Vicar. Flora had a Lion.
= ¡Y yo sin decirle adiós! En fin. Ya llevo diez Puertas. Kitty inventó un Encurtido. Augusta perdonó al Vicario. Flora tuvo un León.
? A real lion? [1]
= ¿Un león de verdad?
  < There is a Photograph. He looks very much at Home.
  = Hay Fotografía. Se le ve muy a sus Anchas.
? Are you sad? [2]
= ¿Estás triste?
  < I cried at six of them. One is given such good Cake for it. I had no Notion.
  = He llorado en seis. Le dan a una tan buena Tarta por llorar. No tenía ni Idea.
< I had thought that they stopped, you see, when I stopped looking. They did nothing of the Kind. They went on like a House on Fire.
= Verás, creía que se paraban cuando yo dejaba de mirar. Nada de eso. Siguieron a todo Trapo.
< There is one left. Marjorie. We did the Twist together. I told her that I was popping out for Cigarettes, in 1974. I do not smoke. @voice
= Queda una. Marjorie. Bailábamos el Twist. Le dije que bajaba a por Tabaco, en 1974. Yo no fumo.
< There are forty-one. Stairs, I mean. Yours. I should so much like not to know that.
= Son cuarenta y uno. Tus Escalones, digo. Daría cualquier Cosa por no saberlo.
< It is a Flat, on the third Floor. I have my Handkerchief ready, for the Grandchild. I have rung. I can hear a Stick. @gate
= Es un Piso, un tercero. Llevo el Pañuelo preparado, para quien sea el Nieto. He llamado. Oigo un Bastón.
< It was not a Grandchild.
= No era un Nieto.

chapter 12
> She's ALIVE?
= ¿ESTÁ VIVA?
< She is ninety-one. She looked at me for a good Minute, and put out her Hand, and said, "Well? Where are my CIGARETTES?" @voice
= Tiene noventa y un años. Me miró un buen Minuto, tendió la Mano y dijo: «¿Y bien? ¿Y mi TABACO?».
? What did you say? [2]
= ¿Y qué dijiste?
  < "There was a Queue." It is the worst Thing that I ever said. She laughed until we had to find her Teeth.
  = «Había Cola». Es lo peor que he dicho en mi Vida. Se rio hasta que hubo que buscarle la Dentadura.
? Was she angry? [1]
= ¿Se enfadó?
  < Like Thunder, for a Quarter of an Hour. Then she said, "You had better come in, you are letting the Heat out."
  = Como un Trueno, un Cuarto de Hora. Luego dijo: «Anda, pasa, que se va el Calor».
< She asked why I looked so young. I said, "I was putting Things off." And Marjorie said, "Yes. I had the Bathroom like that."
= Me preguntó por qué estoy tan joven. Dije: «Lo iba dejando todo para luego». Y Marjorie: «Ya. Como yo con el Baño».
< Then she told me. She has a Heart, and it is not a good one. A Year, they say. I looked at the Door. My dear, I did look at it. @gate
= Luego me lo contó. Tiene un Corazón, y no de los buenos. Un Año, dicen. Miré la Puerta. Querida Persona, la miré.
< I have taken off my Shoes. I am staying for all of it.
= Me he quitado los Zapatos. Me quedo hasta el Final.
? That's brave [3] : I'm proud of you. And I'm staying, too.
= Eso es valiente : Estoy contigo. Y yo también me quedo.
  < Then there will be three of us for Cards. She cheats. I had forgotten. One forgets the best Parts, from across the Street.
  = Entonces seremos tres para las Cartas. Hace Trampas. Se me había olvidado. Desde la otra Acera se olvida lo mejor.
? How do you pass the time? [1]
= ¿Cómo pasáis el rato?
  < We are finishing Things. A Jigsaw, a Quarrel about Elvis, and a Bottle of Sherry.
  = Acabamos Cosas. Un Rompecabezas, una Discusión sobre Elvis y una Botella de Jerez.
? Does she like you older? [2]
= ¿Le gustas con canas?
  < She has found a third one! She pulled it out, to keep.
  = ¡Me ha encontrado la tercera! Me la ha arrancado, de Recuerdo.
> Is it very hard?
= ¿Se hace muy duro?
< It is like that Tea. I was so afraid of the Bottom, and there is a Violet on it. We did the Twist today. From the Knees up, sitting down.
= Es como aquel Té. Tanto temer el Fondo, y hay una Violeta. Hoy hemos bailado el Twist. Sentadas, y de Rodillas para arriba.
< She asked who you are. I said, "The one who runs beside me, and lies." This Morning I went for Bread, and forgot to count your Stairs.
= Preguntó quién eres. Dije: «Quien corre a mi lado y me miente». Esta Mañana bajé a por Pan y se me olvidó contar tus Escalones.
< So that is my Answer, my dear. I came back. With Bread. I shall go out often, but I shall never again pop out. @voice
= Así que ya lo sabes, mi vida. Volví. Con el Pan. Saldré mucho, pero no volveré a bajar a por Tabaco.
