character 38 Roxana
open
< Think of a card. Don't tell me. Have we ever met? Louder, for the people at the back.
= Piensa una carta. No me la digas. ¿Nos conocemos de algo? Más alto, para los del fondo.

chapter 1
< Good. Now tell me.
= Bien. Ahora dímela.
? Queen of hearts [3] : The queen of hearts. I'm looking right at her.
= La reina de corazones : La reina de corazones. La tengo delante.
  < Exactly as I foresaw. The blushing is part of the act.
  = Tal como predije. El sonrojo es parte del número.
? Seven of clubs. [1]
= El siete de tréboles.
  < Astonishing. The very card I was about to say.
  = Asombroso. Justo la que iba a decir yo.
? My library card. [2]
= La del restaurante.
  < A comedian. Luckily I took it off you three messages ago.
  = Vaya, humor. Por suerte te la birlé hace tres mensajes.
< And here it is, in a photo taken YESTERDAY. Somewhere in there. Don't zoom.
= Y aquí está, en una foto de AYER. Por ahí en medio. No amplíes.
< #1
< Roxana, assistant to the Great Baldini. Sawn in half at seven and nine, matinée on Sundays.
= Roxana, ayudante del Gran Baldini. Me sierran a las siete y a las nueve, domingos también matinal.
? Which half is writing to me? [1]
= ¿Qué mitad me está escribiendo?
  < The one with the jokes. The legs get better reviews, and have their own dressing room.
  = La de los chistes. Las piernas tienen mejores críticas y camerino propio.
? Why aren't you the magician? [2]
= ¿Por qué no eres tú la maga?
  < What an interesting... is that a coin behind your ear?
  = Qué pregunta tan... ¿eso que tienes en la oreja es una moneda?
< That's my music. I have to go and be two people. Keep your eye on this chat: nothing in it, nothing behind it. @gate
= Esa es mi música. Me voy a ser dos personas. No pierdas de vista este chat: nada por aquí, nada por allá.
< And she's back! In one piece, the right way round. @voice
= ¡Y aquí está de nuevo! De una pieza y con todo mirando al frente.

chapter 2
< This is most of my job. I point at where the trick isn't.
= Mi trabajo es casi todo esto. Señalo donde no está el truco.
< #2
> What's Baldini like?
= ¿Cómo es Baldini?
< Eighty-one, dyed moustache. He caught me lifting his watch in Cluj station, and said my thumb was late.
= Ochenta y un años, bigote teñido. Me pilló quitándole el reloj en la estación de Cluj, y dijo que el pulgar iba tarde.
< Then he bought me dinner. Every day since. He had the best hands in Europe. Has. Has! Pick a card.
= Luego me invitó a cenar. Y así hasta hoy. Tenía las mejores manos de Europa. Tiene. ¡Tiene! Coge una carta.
? You said "had". [2]
= Has dicho «tenía».
  < You're watching the wrong hand. Nobody watches that hand.
  = Estás mirando la mano que no es. Esa mano no la mira nadie.
? All right. This one. [1]
= Vale. Esta.
  < You let me get away with it. That's worse. Now I want to tell you.
  = Me has dejado escapar. Eso es peor. Ahora quiero contártelo.
< Not here. The doves repeat things. Wait till the caravans are dark. @gate
= Aquí no. Las palomas lo cuentan todo. Espera a que se apaguen las caravanas.
< His hands went two years ago. I do it all. From inside the box, with fourteen threads and my left foot.
= Las manos le fallan desde hace dos años. Lo hago yo todo. Desde la caja, con catorce hilos y el pie izquierdo.

chapter 3
> And he doesn't know?
= ¿Y él no lo sabe?
< He waves, the dove appears, and he looks so pleased. It's the best trick I'll ever do, for a house of one.
= Mueve la mano, sale la paloma y se pone tan contento. Es el mejor truco de mi vida, para un solo espectador.
< So it doesn't matter that I've a whole act in a notebook. Or that this came. I only went to look at the train.
= Así que da igual que tenga un número entero en una libreta. O que haya llegado esto. Solo fui a mirar el tren.
< #3
< The Winter Palace. Sixty nights, my name in bulbs. I never even applied.
= El Palacio de Invierno. Sesenta noches, mi nombre en bombillas. Y yo ni me presenté.
? Then how do they know you? [2]
= ¿Y de qué te conocen?
  < Some scout with a thing for left feet, I suppose. It doesn't matter.
  = Algún ojeador aficionado a los pies izquierdos, supongo. Da igual.
? What's your act like? [3] : Never mind the letter. Tell me your act.
= ¿Cómo es tu número? : Olvida la carta. Cuéntame tu número.
  < No boxes. I stand in the light with empty hands, and give people back things they lost as children.
  = Sin cajas. Salgo a la luz con las manos vacías y devuelvo a la gente cosas que perdió de pequeña.
  < I've never said that aloud. It came out like the scarves.
  = Nunca lo había dicho en voz alta. Ha salido como los pañuelos.
< If I go, he walks on stage and waves, and nothing comes. In front of everybody.
= Si me voy, él sale a escena, mueve la mano y no aparece nada. Delante de todos.
? You could tell him the truth. [1]
= Podrías decirle la verdad.
  < We're a respectable profession. We don't do that.
  = Somos un gremio respetable. Eso no lo hacemos.
? That's a small box to live in. [2]
= Es poca caja para vivir dentro.
  < It's bigger than it looks. That's the whole secret. It's not much bigger.
  = Es más grande de lo que parece. Ese es el secreto. No mucho más.
< I've made the letter disappear. Into the lining of my coat, where nobody would look. Showtime. @gate
= He hecho desaparecer la carta. En el forro del abrigo, donde nadie miraría. A escena.
< He's changed the order. He NEVER changes the order. He got into the box himself. I opened it. He's not there.
= Ha cambiado el orden. NUNCA cambia el orden. Se ha metido él en la caja. La he abierto. No está.

chapter 4
< #4
> Where are you writing from?
= ¿Desde dónde escribes?
< Behind the box. Three hundred people are waiting. There's nothing in it but my letter, and a note.
= Desde detrás de la caja. Hay trescientas personas esperando. Dentro solo están mi carta y una nota.
< "Fourteen threads, and the thumb is still late. Who did you think wrote to them? You have forty minutes. B." @voice
= «Catorce hilos, y el pulgar sigue yendo tarde. ¿Quién creías que les escribió? Tienes cuarenta minutos. B.».
? The old fox! [1]
= ¡Será zorro!
  < Two years of looking pleased. I was the house of one. ME.
  = Dos años poniendo cara de contento. La única espectadora era yo. YO.
? How did he get out? [2]
= ¿Cómo ha salido de ahí?
  < I DON'T KNOW. I built that box. Oh, the magnificent old crook.
  = NO LO SÉ. Esa caja la hice yo. Ay, qué viejo granuja tan magnífico.
< I can't. I've never done it with my face showing. They'll all be looking at ME.
= No puedo. Nunca lo he hecho con la cara fuera. Me van a mirar todos a MÍ.
? Point at where the fear isn't. [2]
= Señala donde no está el miedo.
  < That's... actually how it's done. Over there, ladies and gentlemen.
  = Pues... así es como se hace. Por allí, señoras y señores.
? You're worth looking at [3] : I've watched the wrong hand since we met, and it's the better show. Go on.
= Mereces que te miren : Llevo desde el principio mirando la mano que no es, y es el mejor número. Sal.
  < I'm putting that up my sleeve. It's the only thing I'll have there.
  = Eso me lo guardo en la manga. Será lo único que lleve.
< Empty hands. Into the light. Hold my phone. @gate
= Manos vacías. A la luz. Sujétame el móvil.
< I gave a bank manager the green marble that he lost when he was six. He whistled like a kettle. Then they all stood up.
= Le he devuelto a un banquero la canica verde que perdió a los seis años. Ha pitado como una tetera. Y todos en pie.

chapter 5
> And Baldini?
= ¿Y Baldini?
< Row F, eating popcorn, in a false beard over the moustache. He said he'd never seen me from the front.
= Fila seis, comiendo palomitas, con barba postiza encima del bigote. Dice que nunca me había visto de frente.
< He says he'll retire to his sister's and look at a wall. He says it's a good wall. He's packing very slowly.
= Dice que se retira a casa de su hermana a mirar una pared. Que es buena pared. Hace la maleta muy despacio.
? You'll need an assistant. [2]
= Vas a necesitar ayudante.
  < Somebody to draw every eye while doing nothing at all. Oh. He's been training for sixty years.
  = Alguien que atraiga todas las miradas sin hacer nada. Oh. Lleva sesenta años ensayando.
? Steal his watch again. [2]
= Vuelve a quitarle el reloj.
  < And he can't leave till he gets it back. And he'll have to work for it. You have a criminal gift.
  = Y no podrá irse hasta recuperarlo. Y tendrá que ganárselo. Tienes un don para el delito.
< I'm knocking on his caravan with a job offer. He's going to be so insulted. @gate
= Voy a llamar a su caravana con una oferta de empleo. Se va a ofender muchísimo.
< He was outraged for four seconds. Then he asked if there would be sequins.
= La indignación le duró cuatro segundos. Luego preguntó si habría lentejuelas.

chapter 6
< Opening night! Me in the foyer. Outside it says THE GREAT ROXANA, and in small bulbs, "with the lovely Baldini".
= ¡Noche de estreno! Yo, en el vestíbulo. Fuera pone LA GRAN ROXANA y, en bombillas pequeñas, «con el bello Baldini».
< #5
? How was the thumb? [2]
= ¿Qué tal el pulgar?
  < He said, "On time." He shook my hand, and afterwards I still had my watch. That's how I knew.
  = Dijo: «Puntual». Me dio la mano y, al soltarla, yo aún tenía el reloj. Así lo supe.
? Did he tell you how he vanished? [1]
= ¿Te ha contado cómo desapareció?
  < It's in his will. He says it gives him something to look forward to.
  = Está en su testamento. Dice que así tiene algo que le haga ilusión.
< For my last effect I need a volunteer. I've never tried it. Sleeves up, no patter, no coin.
= Para el último efecto necesito a alguien del público. Nunca lo he probado. Sin mangas, sin labia, sin moneda.
< I like you. That's it. That's the hand it's in.
= Me gustas. Ya está. Está en esta mano.
? How did you do that? [2]
= ¿Cómo lo has hecho?
  < Months of practice, and I still nearly dropped it.
  = Meses de ensayo, y aun así casi se me cae.
? That's my card [3] : Yes. That's my card. That's the one I was thinking of all along.
= Esa es mi carta : Sí. Esa es mi carta. La que pensé desde el principio.
  < I gasped. Me! And I know how everything is done.
  = Se me ha escapado un «oooh». ¡A mí, que me sé todos los trucos!
< Monday's dark at the theatre. The funfair, by the big wheel. Don't bring flowers.
= El lunes no hay función. En la feria, junto a la noria. No traigas flores.
> Why no flowers?
= ¿Por qué sin flores?
< Because you'll have had them in your coat since breakfast. @voice @gate
= Porque las llevarás en el abrigo desde por la mañana.
< So, were the flowers in your coat? Don't answer, I can see your face from here. I can't. That's the trick.
= ¿Y qué, llevabas las flores en el abrigo? No contestes, te veo la cara desde aquí. Mentira. Ese es el truco.

chapter 7
> How did you do that?
= ¿Cómo lo hiciste?
< A magician never... All right. I put the flowers in, and I took something out. And I haven't given it back. I always give it back.
= Una maga nunca... Está bien. Te metí las flores y te saqué una cosa. Y no te la he devuelto. Yo siempre las devuelvo.
< Look, a seagull! No? Then look, Baldini. Gone every day from two till five. He comes home with icing on his moustache.
= ¡Mira, una gaviota! ¿No? Pues mira a Baldini. Desaparece todos los días de dos a cinco. Vuelve con azúcar glas en el bigote.
? Maybe he has a sweetheart. [2]
= Igual tiene novia.
  < At eighty-one? ...He has been ironing his sequins.
  = ¿A los ochenta y uno? ...La verdad es que se plancha las lentejuelas.
? Maybe he's at the doctor's. [1]
= Igual está en el médico.
  < He says so. Which doctor prescribes sprinkles?
  = Eso dice él. ¿Qué médico receta virutas de colores?
< And he's taking my props. What if he's giving shows behind my back? With those hands? Somebody might laugh at him.
= Y se lleva mis trastos. ¿Y si da funciones a mis espaldas? ¿Con esas manos? Alguien podría reírse de él.
? Ask him. [1]
= Pregúntaselo.
  < Straight out? In my own voice? What are we, accountants?
  = ¿Así, sin más? ¿Con mi propia voz? ¿Qué somos, contables?
? Follow him. [2]
= Síguelo.
  < In a false beard? He'd smell the glue. ...I have a better idea. It needs a pram.
  = ¿Con barba postiza? Olería el pegamento. ...Tengo una idea mejor. Hace falta un cochecito.
< Tomorrow I'm a young mother. There's a rabbit in the pram. And stop patting your pockets. It isn't in your pockets. I've got it. @gate
= Mañana soy una madre joven. En el cochecito va un conejo. Y deja de palparte los bolsillos. Ahí no está. Lo tengo yo.
< It's a SCHOOL. He went in by the back door, in full make-up.
= Es un COLEGIO. Ha entrado por la puerta de atrás, maquillado y todo.

chapter 8
> Can you see him?
= ¿Lo ves desde ahí?
< Through the gym window. Fifty infants on the floor. He's going to do the coin. Oh, not the coin. That one needs a thumb.
= Por la ventana del gimnasio. Cincuenta críos en el suelo. Va a hacer la moneda. Ay, la moneda no. Esa necesita pulgar.
< He dropped it. I heard it roll. I've shut my eyes. I've shut the rabbit's.
= Se le ha caído. La he oído rodar. He cerrado los ojos. Se los he tapado al conejo.
? Open them. [2]
= Ábrelos.
  < If anybody in there is laughing, I'm making the whole school disappear.
  = Como ahí dentro se ría alguien, hago desaparecer el colegio entero.
? What do you hear? [3] : Then don't look. What do you hear?
= ¿Qué oyes? : Pues no mires. ¿Qué oyes?
  < Fifty children going "ooooh". Wait. WHY are they going "ooooh"?
  = A cincuenta niños haciendo «oooh». Espera. ¿POR QUÉ hacen «oooh»?
? Poor Baldini! [1]
= ¡Pobre Baldini!
  < Sh. Something's happening. Nobody is going home.
  = Chis. Pasa algo. No se va nadie a casa.
< A little girl has picked it up. She holds it out. And he stares at her hand, and says, "How did you do that?" @voice
= Una niña la ha recogido. Se la tiende. Y él se queda mirándole la mano y dice: «¿Cómo has hecho eso?».
< He drops things, and they find them. Rings, balls, an egg. He's the best audience in Europe.
= Él tira las cosas y ellos las encuentran. Aros, bolas, un huevo. Es el mejor público de Europa.
< I've got what I took from you in my shoe. I walk on it, so I don't forget to give it back. All right. I'm going in. @gate
= Lo que te quité lo llevo en el zapato. Lo piso todo el día, para no olvidarme de devolvértelo. Venga. Voy a entrar.
< He bowed to me, with the rabbit in his arms. I hadn't given him the rabbit.
= Me ha hecho una reverencia, con el conejo en brazos. Yo no le había dado el conejo.

chapter 9
> What did he say?
= ¿Y qué te ha dicho?
< "For two years you let an old man be astonishing. I thought somebody should pass it on." I was no use to anyone for an hour.
= «Dos años dejaste que un viejo fuera asombroso. Alguien tenía que seguir la cadena». Estuve una hora sin servir para nada.
? And his hands? [1]
= ¿Y las manos?
  < Worse. He says they've never had such good notices.
  = Peor. Dice que nunca han tenido tan buenas críticas.
? You started that. [2]
= Eso lo empezaste tú.
  < With my left foot. It's gone quite proud. It won't fit in the shoe.
  = Con el pie izquierdo. Se me ha puesto tan ancho que no entra en el zapato.
< So on the way home I asked him. No patter. How did he get out of the box, that night? I've looked for the thread ever since.
= Así que a la vuelta se lo pregunté. Sin labia. ¿Cómo salió de la caja aquella noche? Llevo desde entonces buscando el hilo.
> Please tell me he told you.
= Dime que te lo ha contado.
< "By the front," he said. "I opened the door and walked off. Everybody was looking at you." @voice
= «Por delante», me dijo. «Abrí la puerta y me fui andando. Todo el mundo te miraba a ti».
? I would have been, too. [2]
= Yo también te miraría.
  < I know. I've been through your left pocket. It's full of ticket stubs, and they're all mine.
  = Lo sé. Te he registrado el bolsillo izquierdo. Está lleno de entradas, y todas son mías.
? That's the best trick ever. [1]
= Es el mejor truco del mundo.
  < There's no thread in it. Not one. I could cry.
  = No lleva hilo. Ni uno. Es para echarse a llorar.
? Now look at me. [3]
= Ahora mírame tú a mí.
  < I am. Somebody could walk off with the whole theatre.
  = Ya te miro. Ahora mismo podrían llevarse el teatro entero.
< It's a button. Off your coat. I've taken four thousand watches, and never wanted to keep one. And it isn't even a good button.
= Es un botón. De tu abrigo. He quitado cuatro mil relojes y nunca quise quedarme ninguno. Y ni siquiera es un botón bueno.
< Monday, by the big wheel, I'm going to drop something, the way he does. I'd like it to be you who finds it. @voice @gate
= El lunes, junto a la noria, se me va a caer una cosa, como a él. Me gustaría que la encontraras tú.
< You found your button, sewn to the key of my caravan. And you said, "How did you do that?" I've never had such good notices.
= Encontraste tu botón, cosido a la llave de mi caravana. Y dijiste: «¿Cómo has hecho eso?». Nunca he tenido tan buena crítica.

chapter 10
> The button would have been enough.
= Con el botón me bastaba.
< Never tell a magician that. Now, without patter: on Sunday, in the crowd, I let go of your hand. To see if you'd find me.
= Eso no se le dice a una maga. Y ahora, sin labia: el domingo, entre la gente, te solté la mano. A ver si me encontrabas.
< Seventeen minutes. In the end I came out by myself, and said "ta-da". And then last night I was heckled. By a person of eight.
= Diecisiete minutos. Al final salí yo sola y dije «tachán». Y anoche, encima, me reventaron el número. Una persona de ocho años.
? What did they say? [1]
= ¿Qué te dijo?
  < I'll tell you. But first, would you mind checking your left shoe?
  = Ahora te lo digo. Pero antes, ¿te importa mirarte el zapato izquierdo?
? Did you saw them in half? [2]
= ¿Lo serraste por la mitad?
  < I offered. She said she'd only be twice as many.
  = Me ofrecí. Dijo que entonces serían dos.
< I'd just given a dentist back her kite. And this child stands up in row two and says, "And what did you lose?"
= Acababa de devolverle la cometa a una dentista. Y la cría se levanta en la fila dos y dice: «¿Y tú qué perdiste?».
> And what did you say?
= ¿Y qué dijiste?
< Scarves. I did scarves until I ran out of sleeve. There were people crying with boredom. Look, a comet! @gate
= Pañuelos. Hice pañuelos hasta quedarme sin manga. La gente lloraba de aburrimiento. ¡Mira, un cometa!
< There was no comet.
= No había cometa.

chapter 11
? What did you lose, Roxana? [3] : I looked at the comet. Now tell me. What did you lose?
= ¿Qué perdiste, Roxana? : Ya he mirado el cometa. Ahora dime. ¿Qué perdiste?
  < You looked. You actually looked. Nobody ever plays along and then comes back. All right. No patter.
  = Has mirado. Has mirado de verdad. Nadie me sigue el juego y luego vuelve. Está bien. Sin labia.
? You needn't tell me. [2]
= No hace falta que me lo digas.
  < Now that's a force. That's the oldest one there is. And it works, damn it.
  = Eso es forzar la carta. El truco más viejo que hay. Y funciona, maldita sea.
? Your wallet? [1]
= ¿La cartera?
  < I've never lost a wallet. I've found a great many.
  = Yo no he perdido ninguna cartera. He encontrado muchísimas.
< A tin frog. You press it and it goes "clack". My mother gave it to me, so that she could find me in a crowd. I lost it at Cluj station.
= Una rana de lata. La aprietas y hace «clac». Me la dio mi madre para encontrarme entre la gente. La perdí en la estación de Cluj.
< I went back every day to look for it. That's how I came to be so good with pockets. @voice
= Volví todos los días a buscarla. Así se me dieron tan bien los bolsillos.
? What happened then? [1]
= ¿Y qué pasó?
  < A man with a moustache told me my thumb was late. You know the rest. It has doves in it.
  = Un señor con bigote me dijo que el pulgar iba tarde. Lo demás ya lo sabes. Salen palomas.
? I'll be quicker next time. [2]
= La próxima vez tardaré menos.
  < Those seventeen minutes weren't your fault. I'm very good at not being found. It's most of my training.
  = Lo de los diecisiete minutos no fue culpa tuya. Se me da muy bien que no me encuentren. Es casi toda mi carrera.
< And I said the word "frog", and behind me somebody dropped a birdcage. It was Baldini. And that wasn't part of the act. @gate
= Y al decir «rana», detrás de mí a alguien se le cayó una jaula. A Baldini. Y eso no era parte del número.
< He HAS it. He's had it for three years.
= La TIENE él. Desde hace tres años.

chapter 12
> Baldini stole your frog?
= ¿Baldini te robó la rana?
< The night we met! Off the lost-property shelf! He meant to give it back with a flourish. He was only waiting for the right moment.
= ¡La noche que nos conocimos! ¡Del estante de objetos perdidos! Me la iba a devolver a lo grande. Solo esperaba el momento.
? For THREE YEARS? [1]
= ¿TRES AÑOS?
  < "One doesn't rush an effect," he says. He's eighty-one.
  = «Un efecto no se precipita», dice. Tiene ochenta y un años.
? So where is it? [2]
= ¿Y dónde está?
  < That's the thing. He hid it so well he's fooled himself. He's been looking for it since May.
  = Esa es la cosa. La escondió tan bien que se ha engañado a sí mismo. Lleva buscándola desde mayo.
< We've been through every false bottom. We've had the doves X-rayed. He sat down on the trick chair, and it wasn't a trick, he just sat.
= Hemos mirado en todos los dobles fondos. Hemos hecho radiografías a las palomas. Él se ha sentado en la silla trucada, y ni truco ni nada.
< So tonight I went on without it, and I told them. Empty hands. "I lost a frog." You could have heard a pin, if I hadn't palmed it. @gate
= Así que hoy he salido sin ella. Y lo he contado. Manos vacías, a la luz. «Perdí una rana». No se oía una mosca; la tenía yo.
< And from row F, in the dark, quite clearly: "Clack."
= Y desde la fila seis, a oscuras, clarísimo: «Clac».
? That was ME! [2]
= ¡Era YO!
  < You jumped a foot! You had your hand in your pocket! And you held it up, like something that had bitten you!
  = ¡Pegaste un bote! ¡Tenías la mano en el bolsillo! Y la levantaste como si te hubiera mordido.
? It was in my coat! [1]
= ¡Estaba en mi abrigo!
  < Where ELSE? I put flowers in it, he puts frogs in it! It's the best coat in the business!
  = ¿Dónde SI NO? ¡Yo le meto flores y él le mete ranas! ¡Es el mejor abrigo del gremio!
< He'd slipped it to you on the very first Monday. "I thought, that's who should have it. Then I forgot I'd been so wise."
= Te la coló el primer lunes. «Pensé: tiene que llevarla esta persona. Luego se me olvidó lo listo que había sido».
< Three hundred people, and I came down off the stage. I couldn't see a thing. I just followed the clack. @voice
= Trescientas personas, y bajé del escenario. No veía nada. Fui detrás del clac.
? Clack. [3]
= Clac.
  < Here. I'm here. I'm not in a box, and I'm not behind you. For once I'm exactly where you're looking.
  = Aquí. Estoy aquí. Ni en una caja ni a tu espalda. Por una vez, justo donde miras.
? Do you want it back? [2]
= ¿La quieres de vuelta?
  < No. Keep it in the coat. It's not for me to carry. It's for who's looking for me.
  = No. Déjala en el abrigo. No es para llevarla yo. Es para quien me busque.
? How was the applause? [1]
= ¿Qué tal los aplausos?
  < No idea. I was looking at the wrong thing. It was the right thing.
  = Ni idea. Miraba donde no era. Era donde era.
< Seventeen minutes, and no luck. I needed four seconds. We had it the wrong way round. You don't have to find me. You clack, and I come.
= Tú, diecisiete minutos y nada. Yo, cuatro segundos. Lo hacíamos al revés. No tienes que encontrarme. Tú haces clac y yo voy.
< The child from row two waited for me at the stage door. She said, "That wasn't a trick." No, madam. I couldn't do it twice. @voice
= La cría de la fila dos me esperaba a la salida. Me dijo: «Eso no era un truco». No, señora. No me saldría dos veces.
