character 50 Eleni
open
< Hail, stranger, whom the winds have driven upon my rock!
= ¡Salve, tú, a quien los vientos arrojan contra mi roca!
< You come in a dark hour. Have you eaten?
= Llegas en hora aciaga. ¿Has comido?

chapter 1
? I had some crackers. [1]
= Unas galletitas saladas.
  < Crackers. O gods, you see this, and you do nothing.
  = Galletitas. Oh, dioses, lo veis y no hacéis nada.
? Yes, thank you. [1]
= Sí, gracias.
  < That was then. I speak of now.
  = Eso fue antes. Yo hablo de ahora.
? I could always eat again [3] : I have, but I could bravely eat again.
= Siempre puedo repetir : Sí, pero repetiría con valentía.
  < The coffee grounds foretold you.
  = Los posos del café anunciaron tu llegada.
< I am Eleni, daughter of Stavros, last keeper of the Port Alba light. Behold my realm. Mind the flowers.
= Soy Eleni, hija de Stavros, última farera de Puerto Alba. Contempla mi reino. No me pises las flores.
< #1
< One tower, ninety steps, and a gull who has wronged me.
= Una torre, noventa peldaños y una gaviota que me ha ultrajado.
< Twelve years, and not one night away. At dusk I light the lamp. Then I shout at the boats on the radio.
= Doce años sin faltar una noche. Al ocaso enciendo la lámpara. Luego riño a los barcos por la radio.
< I give them the tide, the wind, and my opinion of their steering. They pretend that there is interference.
= Les doy la marea, el viento y mi opinión sobre su manera de gobernar. Fingen que hay interferencias.
> Why is the hour dark?
= ¿Y por qué es aciaga la hora?
< Because a van is coming up the cliff road, and it bears my doom. I must go and give the driver lunch. @gate
= Porque sube una furgoneta por el acantilado, y trae mi perdición. Voy a dar de comer al conductor.
< It is in my house. It is beige. @voice
= Ya está en mi casa. Es beis.

chapter 2
< The Harbour Board calls it the Model 40. I call it the Usurper. One month's trial: it, or I.
= La Junta del Puerto lo llama Modelo 40. Yo lo llamo el Usurpador. Un mes de prueba: o él o yo.
? Is it any good? [1]
= ¿Y funciona bien?
  < It lit the lamp at sunset to the second. Like a creature with no soup on the stove.
  = Encendió al ocaso, al segundo exacto. Como quien no tiene nada al fuego.
? Know your enemy. [2]
= Conoce a tu enemigo.
  < I have read its manual. Ninety pages, and not a word about its mother.
  = He leído su manual. Noventa páginas, y ni una palabra sobre su madre.
< This evening I crept up on it with a spanner.
= Esta tarde me acerqué a él con sigilo y una llave inglesa.
< #2
? Eleni, what have you done? [2]
= Eleni, ¿qué has hecho?
  < It had a loose bracket. I tightened it. I cannot strike a foe who rattles.
  = Tenía un soporte flojo. Se lo apreté. No puedo herir a un enemigo que tintinea.
? I saw nothing. [1]
= Yo no he visto nada.
  < There was nothing to see. It was sitting in a draught. I moved it. It is a guest, curse it.
  = No hubo nada que ver. Estaba en plena corriente y lo cambié de sitio. Es mi huésped, maldito sea.
< It has one green eye, which blinks. Nothing else. No remorse.
= Tiene un solo ojo verde, que parpadea. Nada más. Ni un remordimiento.
< My father kept a light on Andros, and his father. If I am not the one who stays awake, who am I?
= Mi padre fue farero en Andros, y su padre también. Si no soy la que vela, ¿quién soy?
? A very loud cook? [1]
= ¿Una cocinera con buen pulmón?
  < Insolence! And from one so underfed!
  = ¡Insolencia! ¡Y con lo poco que comes!
? I'd like to find out. [2]
= Me gustaría averiguarlo.
  < So would Oedipus, my dear, and look.
  = Eso mismo dijo Edipo, criatura, y ya ves.
< But the glass is falling, and my enemy the gull has fled inland. Let us see how beige does in a gale. @gate
= Pero baja el barómetro y mi enemiga la gaviota ha huido tierra adentro. Veremos qué tal le va al beis con galerna.
< Force nine! The sea has taken my basil! It begins!
= ¡Fuerza nueve! ¡El mar se ha llevado mi albahaca! ¡Ya empieza!

chapter 3
< The Board has ruled that tonight I touch nothing. Not the lamp, not the radio. I stand ready with this.
= La Junta ordena que esta noche no toque nada. Ni lámpara ni radio. Aguardo con esto.
< #3
> You don't look triumphant.
= No tienes cara de triunfo.
< All week I prayed that it would fail. Now I count seven boats still out. What did I pray for?
= Toda la semana recé para que fallara. Y ahora cuento siete barcos fuera. ¿Qué es lo que he pedido?
? Then pray the other way. [2]
= Pues reza al revés.
  < I am doing it. Shine, you horrible little box. Shine, my child.
  = En ello estoy. Brilla, cajita horrenda. Brilla, hijo mío.
? The gods know you exaggerate. [1]
= Los dioses saben que exageras.
  < That is true. They take off two thirds, as my mother did.
  = Es verdad. Me descuentan dos tercios, como hacía mi madre.
< Lightning! The whole town has gone black. Now it has only its battery. @gate
= ¡Un rayo! El pueblo entero está a oscuras. Ya solo le queda su batería.
< It did not miss one flash. I would have needed four minutes to start the generator.
= No ha perdido ni un destello. Yo habría tardado cuatro minutos en arrancar el generador.

chapter 4
< It is better than me. I have no speech for this. I am sitting in the kitchen.
= Es mejor que yo. No tengo discurso para esto. Estoy sentada en la cocina.
? I'll sit with you [3] : You don't need a speech. Move up, I'll sit with you.
= Me siento contigo : No hace falta discurso. Hazme sitio, que me siento contigo.
  < Take the good chair. I have put out a plate for you. It helps my hands.
  = Coge la silla buena. Te he puesto un plato. Así ocupo las manos.
? Are the boats in? [1]
= ¿Han entrado los barcos?
  < Not yet. They have a perfect light to come by.
  = Aún no. Tienen una luz perfecta para hacerlo.
< The radio keeps crackling. They see the light, and still they wait outside the bar. "Where is Eleni?"
= La radio no calla. Ven la luz y siguen esperando fuera de la barra. «¿Dónde está Eleni?».
? Answer them. Hang the Board. [2]
= Contesta. Al cuerno la Junta.
  < So spoke Antigone, and it went well for her, I think. I never finished it.
  = Así habló Antígona, y le fue bien, creo. No me la terminé.
? It's not the lamp they want. [2]
= No es la lámpara lo que buscan.
  < What else have I ever given them? Insults and recipes. Oh, very well.
  = ¿Y qué más les he dado yo? Insultos y recetas. Bueno, está bien.
< I have taken up the microphone. I said: "This is Eleni. Who let you out in this, without a scarf?"
= He empuñado el micrófono. He dicho: «Aquí Eleni. ¿Quién os ha dejado salir con este tiempo y sin bufanda?».
< #4
> What did they say?
= ¿Qué te han dicho?
< Old Tomé said: "The lamp tells me where the rocks are. You tell me that I'm getting home."
= El viejo Tomé ha dicho: «El faro me dice dónde están las rocas. Tú me dices que voy a llegar a casa».
< I called him a sentimental goat and told him to come left. Six more to go. Do not wait up. @gate
= Lo he llamado cabra sentimental y le he mandado virar a babor. Quedan seis. No me esperes.
< Seven boats out, seven boats in. Rosy-fingered dawn finds me frying thirty eggs. @voice
= Siete barcos fuera, siete barcos dentro. La aurora de rosados dedos me pilla friendo treinta huevos.

chapter 5
< The fleet has marched on the Board, in its boots. There is a treaty. The box takes the lamp, I keep the radio.
= La flota ha marchado sobre la Junta, con las botas puestas. Hay tratado: para la caja, la lámpara; para mí, la radio.
< I have informed the Usurper that it may stay. It blinked. I believe that it was moved.
= He comunicado al Usurpador que puede quedarse. Ha parpadeado. Creo que se ha emocionado.
< But I have Tuesdays off, and four empty bedrooms. What does one do with such an abyss?
= Pero libro los martes y me sobran cuatro dormitorios. ¿Qué se hace con semejante abismo?
? Take in guests. Feed them. [2]
= Aloja huéspedes. Y cébalos.
  < Strangers, on a rock, with no way to refuse a third helping. Yes. YES.
  = Forasteros, en una roca, sin modo de negarse a repetir. Sí. SÍ.
? Rest? [1]
= ¿Descansar?
  < Do not be vulgar. I shall take in guests, and they shall leave wider.
  = No digas ordinarieces. Alojaré huéspedes, y se irán más anchos.
> Have you ever seen your light from the sea?
= ¿Has visto alguna vez tu faro desde el mar?
< My light? How could I? When it shines, I am in it. Oh. It is Tuesday. TOMÉ! START THE BOAT! @gate
= ¿Mi faro? ¿Cómo? Si cuando luce yo estoy dentro. Oh. Es martes. ¡TOMÉ! ¡ARRANCA!
< It is so small. It is so small, and there is so much dark, and it just keeps saying "here".
= Qué pequeño es. Tan pequeño, con tanta negrura, y no para de decir «aquí».

chapter 6
< #5
? That was you, for twelve years. [2]
= Eso fuiste tú durante doce años.
  < I thought I was saying "keep away". Nobody told me how it sounds from here.
  = Yo creía que decía «alejaos». Nadie me contó cómo suena desde aquí.
? And the Usurper's doing it well. [1]
= Y el Usurpador lo hace bien.
  < His name is Kostakis now. I have crocheted him a mat.
  = Ahora se llama Kostakis. Le he hecho un tapete de ganchillo.
< Now hear my decree. The first guest at my table shall be you. I am making a light supper of nine dishes.
= Oye ahora mi decreto. Mi mesa la estrenas tú. Haré una cena ligera, de nueve platos.
? I'll bring a new basil. [2]
= Llevaré una albahaca nueva.
  < You remembered my fallen. Ten dishes.
  = Te has acordado de mis caídos. Diez platos.
? I'll start fasting now. [1]
= Empiezo a ayunar ya.
  < You will do no such thing. You will train.
  = Ni se te ocurra. Lo que harás es entrenar.
? I'd steer by you anywhere [3] : I'd cross any sea, with your voice to steer by.
= Tu voz es mi rumbo : Cruzaría cualquier mar con tu voz por rumbo.
  < I am struck dumb. Note the date. Ah, it has passed: you are wonderful.
  = Me he quedado muda. Apunta la fecha. Ah, ya se me pasó: eres una maravilla.
> How do I find you?
= ¿Cómo llego hasta ti?
< It is a LIGHTHOUSE. Come left at the bus stop, my dear goat. You are getting home. @voice @gate
= Es un FARO. Vira a babor en la parada del autobús, cabra mía. Vas a llegar a casa.
< Nine dishes you ate, and then you asked for bread. I have wept into the dishcloth, as Penelope wept.
= Nueve platos comiste, y luego pediste pan. He llorado en el trapo de cocina, como lloraba Penélope.

chapter 7
> I still can't bend.
= Todavía no puedo agacharme.
< So I know that you are well. But there is treason in my tower! The GULL is sitting on the machine!
= Así sé que estás bien. Pero ¡hay traición en mi torre! ¡La GAVIOTA se ha sentado encima de la máquina!
? The one who wronged you? [2]
= ¿La que te ultrajó?
  < The same. Three sardines and my reading glasses. I keep a list.
  = La misma. Tres sardinas y mis gafas de leer. Llevo la cuenta.
? Is the light all right? [1]
= ¿Y la luz, va bien?
  < He shines on beneath her, and utters no complaint. He is a better Christian than I am.
  = Sigue brillando debajo de ella, sin una queja. Es mejor persona que yo.
< I climbed up with the spanner. She looked at me. I raised one wing, to strike. There are three eggs. @gate
= Subí con la llave inglesa. Me miró. Le levanté un ala, dispuesta a todo. Hay tres huevos.
< Kostakis is warm, you see. That is what I call the machine now. He is the one warm thing on this whole coast that keeps still.
= Es que Kostakis está calentito. Así llamo ahora a la máquina. Es lo único caliente de toda esta costa que se está quieto.

chapter 8
> What will you do?
= ¿Qué vas a hacer?
< The Board has seen it on their screen. "Foreign body on the Model 40." A man is coming on Friday, with a broom. A BROOM!
= La Junta lo ha visto por la pantalla. «Cuerpo extraño sobre el Modelo 40». El viernes viene un hombre con una escoba. ¡Una ESCOBA!
? But isn't she your enemy? [1]
= Pero ¿no era tu enemiga?
  < She is my enemy. Nobody sweeps my enemy.
  = Es mi enemiga. A mi enemiga no la barre nadie.
? When will they hatch? [2]
= ¿Cuándo nacen?
  < On Sunday, by the book. On Saturday, by the look on her face.
  = El domingo, según el libro. El sábado, según la cara que pone.
< It is a siege. I have drawn up the ladder. No Board, no broom, and alas, not you. There is a basket on a rope, for letters and cheese. @gate
= Es un asedio. He subido la escalera. Ni Junta, ni escoba ni, ay de mí, tú. Hay una cesta con una cuerda, para cartas y queso.
< The third day. There was a cheese in the basket. Under the cheese, a letter from you. I do not open letters.
= Tercer día. En la cesta había un queso. Debajo del queso, una carta tuya. Yo no abro cartas.

chapter 9
> Why not?
= ¿Por qué no?
< The last one brought me a beige box. I have leaned yours against the salt, and I walk round it. It looks thin. Farewells are thin. @voice
= La última me trajo una caja beis. La tuya la he apoyado en el salero y le doy vueltas. Es finita. Las despedidas son finitas.
? And the man with the broom? [1]
= ¿Y el de la escoba?
  < He came at noon. By one o'clock he was sitting under my window with his shoes off. I lower the soup.
  = Vino a mediodía. A la una ya estaba descalzo al pie de la torre. Le bajo la sopa.
? And the eggs? [2]
= ¿Y los huevos?
  < Two at dawn. The third took his time, like a poet.
  = Dos al alba. El tercero se hizo esperar, como los poetas.
< Three of them, wet, ugly and shouting. And the first thing that they saw in this world was one green eye, which blinks.
= Son tres, mojados, feos y a gritos. Y lo primero que vieron en este mundo fue un ojo verde que parpadea.
< They take him for their father. They turn their little heads with his light. And to think that I once wished him a power cut.
= Lo toman por su padre. Giran las cabecitas con su luz. Y pensar que una vez le deseé un apagón.
? Eleni. Open my letter. [3]
= Eleni. Abre mi carta.
  < You command me? In my own tower? ...Hold the line. I am fetching the bread knife. If it says farewell, I shall eat it.
  = ¿Me das órdenes? ¿En mi propia torre? ...No cuelgues. Voy a por el cuchillo del pan. Si es una despedida, me la como.
? What are they called? [2]
= ¿Cómo se llaman?
  < Agamemnon, Clytemnestra and Little Broom.
  = Agamenón, Clitemnestra y Escobita.
? Who does the cooking? [1]
= ¿Quién cocina ahí?
  < I cook, and she finds fault. I had forgotten what it is to have company.
  = Cocino yo y ella protesta. Ya no me acordaba de lo que es tener compañía.
< I have opened your letter. Three words. "Have you eaten?" ...No. I fed a gull, and a man with a broom. Nobody ever asks the cook.
= He abierto tu carta. Dos palabras: «¿Has comido?». ...No. Di de comer a una gaviota y a uno con escoba. A mí nadie me pregunta.
< The ladder is down. Come up, my dear goat, and bring a spoon. In July they fly, and I want you beside me. @voice @gate
= He bajado la escalera. Sube, cabra mía, y trae cuchara. En julio volarán, y te quiero a mi lado.
< They flew. You stood beside me with six scarves. Two of them flew. The third sat down on the machine, and looked at his feet.
= Volaron. Y tú a mi lado, con seis bufandas. Volaron dos. El tercero se sentó encima de la máquina y se miró las patas.

chapter 10
> Which one stayed?
= ¿Cuál se quedó?
< The smallest, whom I call Little Broom. He has the lungs of a poet and the courage of a soufflé.
= El pequeño, al que llamo Escobita. Tiene pulmones de poeta y valor de suflé.
< And you asked me to spend one night in the town, with you. I said that my soup was burning. There was no soup.
= Y tú me pediste que pasara una noche en la ciudad, contigo. Dije que se me quemaba la sopa. No había sopa.
? He'll fly when he's ready. [2]
= Volará cuando esté listo.
  < So said the chorus to Agamemnon. ...Or to somebody else. It ended badly.
  = Eso le dijo el coro a Agamenón. ...O a otro. Acabó mal.
? Stop feeding him. [1]
= Deja de darle de comer.
  < I shall pretend that the wind took that sentence.
  = Haré como que esa frase se la ha llevado el viento.
< He has all that he needs, he says. A warm box, a view, and a woman who brings him sardines. Why should anybody leave such a tower?
= Dice que tiene cuanto necesita. Una caja caliente, vistas y una mujer que le trae sardinas. ¿Por qué iba nadie a dejar una torre así?
> Eleni. When did YOU last leave it?
= Eleni. ¿Y TÚ cuándo saliste?
< I went out in the boat. On a Tuesday. I was home by nine. ...Do not look at me like that. You are doing it by telephone, and I can feel it.
= Salí en barca. Un martes. A las nueve estaba en casa. ...No me mires así. Lo haces por teléfono y lo noto.
? Only one night [3] : It's only one night. Who's afraid now, him or you?
= Es una noche : Es solo una noche. ¿Quién tiene miedo, él o tú?
  < A wound! And from such a kind hand. ...Have you even got a colander? I am not saying yes. I am packing the colander.
  = ¡Herida! Y de una mano tan dulce. ...¿Tú tienes colador, por lo menos? No digo que sí. Digo que meto el colador.
? He learned it from you. [2]
= Lo ha aprendido de ti.
  < The dagger. Very well. I shall show him how one leaves.
  = El puñal. Está bien. Le enseñaré cómo se marcha una.
? He's only small. [1]
= Es que es pequeño.
  < I am not small. And I sit on that machine myself, on cold evenings. We shall both go out. I will go first.
  = Yo no soy pequeña. Y las noches frías también me siento en esa máquina. Saldremos los dos. Yo primero.
< I am coming to you for one night, with seven pots. When one goes, one must not look round. I have looked round nine times. @gate
= Me voy contigo una noche, con siete ollas. Cuando una se marcha, no debe mirar atrás. He mirado atrás nueve veces.
< It is quiet here. It is so quiet that I can hear your refrigerator grieve.
= Qué silencio hay aquí. Tanto que oigo sufrir a tu nevera.

chapter 11
? It only held mustard. [1]
= Solo tenía mostaza.
  < It has lasagne now. It has purpose. It hums in another key.
  = Ahora tiene lasaña. Tiene un destino. Zumba en otro tono.
? Come and look at the view. [2]
= Ven a ver las vistas.
  < Roofs. A cat. A man ironing. And nobody in danger of drowning. What do you people do all night?
  = Tejados. Un gato. Un señor planchando. Y nadie a punto de ahogarse. ¿Qué hacéis toda la noche?
< And there, between two chimneys. Two flashes. Ten seconds. Two flashes. You have had it at your window all this time, and you never said.
= Y allí, entre dos chimeneas. Dos destellos. Diez segundos. Dos destellos. Tenías mi luz en la ventana todo este tiempo y no me lo dijiste.
? I fall asleep by it. [3]
= Me duermo mirándola.
  < By me? Every night? ...Turn your face away. I am going to weep into your curtain, and the curtain is polyester.
  = ¿Mirándome a mí? ¿Todas las noches? ...Date la vuelta. Voy a llorar en tu cortina, y la cortina es de poliéster.
? It's quite bright, isn't it? [1]
= Da bastante luz, ¿no?
  < Nineteen miles. You could read the small print on a lasagne by it.
  = Diecinueve millas. Con ella se lee la letra pequeña de una lasaña.
< Midnight. I rang Tomé. "All in. Go to sleep." Nobody needs me. I have put your spices in order. Both.
= Medianoche. He llamado a Tomé. «Todos dentro. Duérmete». Nadie me necesita. Te he ordenado las especias. Las dos.
< I have not unpacked the pots. The first bus goes at five. I say it so that you do not grow fond of the colander. @gate
= No he sacado las ollas. El primer autobús sale a las cinco. Lo digo para que no le cojas cariño al colador.
< There was a thump on your window. Four in the morning. I took the ladle.
= Un golpe en tu ventana. Las cuatro de la mañana. Cogí el cucharón.

chapter 12
> Who was it?
= ¿Quién era?
< HIM! Little Broom! On your sill, upside down, in a flowerpot! He FLEW! Across the whole harbour! In the dark! @voice
= ¡ÉL! ¡Escobita! ¡En tu alféizar, boca abajo, en una maceta! ¡Ha VOLADO! ¡Por encima de todo el puerto! ¡A oscuras!
? He came after you! [2]
= ¡Te ha seguido!
  < He came after the lasagne. But with such feeling.
  = Ha seguido a la lasaña. Pero con qué sentimiento.
? How did he find us? [1]
= ¿Cómo nos ha encontrado?
  < He flew towards the shouting. I had been singing to the refrigerator.
  = Voló hacia los gritos. Yo estaba cantándole a la nevera.
< All summer I told him how it is done. He never listened. He only waited to see whether I would come back alive.
= Todo el verano explicándole cómo se hace. Ni caso. Solo esperaba a ver si yo volvía viva.
< I gave him a sardine. We sat on your sill, we two, and looked at our house. And the five o'clock bus went by. We let it.
= Le di una sardina. Nos sentamos los dos en tu alféizar, a mirar nuestra casa. Y pasó el autobús de las cinco. Lo dejamos pasar.
? How does it look from here? [2]
= ¿Y cómo se ve desde aquí?
  < Small. Lit. As if somebody were in. That is all that a house has to do.
  = Pequeña. Encendida. Como si hubiera alguien. Es lo único que se le pide a una casa.
? Did you sleep at all? [1]
= ¿Has dormido algo?
  < Like Endymion. On your sofa, with my mouth open and a gull on my stomach.
  = Como Endimión. En tu sofá, con la boca abierta y una gaviota en la barriga.
> Will you come again?
= ¿Volverás?
< Hear my decree. On Tuesdays I am a guest. I shall bring nothing. ...One dish. Four. But the colander stays here, with you.
= Oye mi decreto. Los martes soy huésped. No traeré nada. ...Un plato. Cuatro. Pero el colador se queda aquí, contigo.
? Then I'll cook. [3]
= Entonces cocino yo.
  < YOU? For ME? Nobody has... What will it be? No! Say nothing! I will eat it if it is crackers!
  = ¿TÚ? ¿Para MÍ? Si nadie me ha... ¿Qué va a ser? ¡No! ¡No digas nada! ¡Aunque sean galletitas saladas!
? Bring Little Broom. [2]
= Trae a Escobita.
  < He will come by himself. He knows the way, and he tells everybody that he found it.
  = Vendrá solo. Se sabe el camino, y va contando que lo descubrió él.
? I'll buy a second spoon. [1]
= Compraré otra cuchara.
  < You have only the one? O gods, you see this, and you do nothing.
  = ¿Solo tienes una? Oh, dioses, lo veis y no hacéis nada.
< And on the other nights, look out between the chimneys. Kostakis does the two flashes. But now and then there are three. That one is me. @voice
= Y las demás noches, mira entre las chimeneas. Los dos destellos son de Kostakis. Pero alguna vez hay tres. El tercero es mío.
