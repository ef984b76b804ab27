character 26 Kaia
open
< Kia ora! Odd question. You haven't seen an octopus, have you? @voice
= ¡Kia ora! Pregunta rara: ¿no habrás visto un pulpo?
< About so big. Any colour. Literally any, he does them all.
= Así de grande. De cualquier color. Literalmente: los hace todos.

chapter 1
? Let me check my bag. [1]
= Voy a mirar en mi bolsa.
  < You're joking, but that's how we got him back in March.
  = Tú ríete, pero así lo recuperamos en marzo.
? Who's asking? [2] : Who's asking? He said you might come.
= ¿Quién pregunta? : ¿Quién pregunta? Me avisó de que vendrías.
  < I KNEW he had somebody on the outside.
  = SABÍA que tenía a alguien fuera.
? Best opening line ever. [3]
= La mejor frase para ligar.
  < Is it? I've been sending it to plumbers all morning. That explains Dave.
  = ¿Ah, sí? Llevo toda la mañana mandándosela a fontaneros. Eso explica lo de Manolo.
< I'm Kaia, keeper at the aquarium. This is me and the place where Kevin should be.
= Soy Kaia, cuidadora del acuario. Esta soy yo junto al sitio donde debería estar Kevin.
< #1
< That's not him behind me. That's the rubber one we put in, so that the kids don't cry.
= El de detrás no es él. Es el de goma que ponemos para que no lloren los niños.
? Try the warmest spot. [1]
= Busca donde haga calor.
  < Yeah, nah, he's not a cat. He's more of a tax lawyer.
  = Qué va, no es un gato. Es más bien un asesor fiscal.
? Follow the wet. [2]
= Sigue el rastro mojado.
  < He lays false ones. He did one to the gents once.
  = Deja rastros falsos. Una vez hizo uno hasta el baño de caballeros.

chapter 2
< Got him. Staff room, in the kettle, with the lid on. He put the lid on.
= Lo tengo. Sala de personal, dentro del hervidor, con la tapa puesta. La tapa la puso él.
< That's escape number 38. He's got three hearts, nine brains and no respect.
= Es la fuga número 38. Tiene tres corazones, nueve cerebros y ningún respeto.
? I'm on his side. [2]
= Yo voy con él.
  < Everybody is. There's a fan club. My own mum sent him a card.
  = Como todos. Tiene club de fans. Mi propia madre le mandó una postal.
? You sound fond of him. [1]
= Se nota que lo quieres.
  < He's my nemesis. I cut his prawns into little stars.
  = Es mi archienemigo. Le corto las gambas en forma de estrellita.
< I need to think like him. So help me out, you seem the slippery sort.
= Necesito pensar como él. Ayúdame, que tú tienes pinta de escurrirte bien.
< You've got food, warmth, everybody loves you. What would make YOU climb out at night?
= Tienes comida, calor, todo el mundo te quiere. ¿Qué te haría a TI escaparte de noche?
? Better snacks. [1]
= Mejor picoteo.
  < I've locked up the crabs. They've asked for a transfer anyway.
  = A los cangrejos ya los tengo bajo llave. Aun así han pedido el traslado.
? Being told not to. [2]
= Que me lo prohibieran.
  < There IS a sign. Oh no. What if he can read?
  = Es verdad que HAY un cartel. Ay, no. ¿Y si sabe leer?
? Missing something [3] : Missing something. Or somebody.
= Echar algo de menos : Echar algo de menos. O a alguien.
  < Huh. That went in a bit deeper than I was ready for.
  = Anda. Eso ha entrado más hondo de lo que esperaba.
< Hold that thought. The director wants me. She's holding a cup of tea and looking at it. @gate
= No pierdas el hilo. Me llama la directora. Tiene un té en la mano y lo está mirando.
< So she'd used the kettle. Before I rinsed it. I've got one week.
= Total, que usó el hervidor. Antes de que yo lo enjuagara. Me da una semana.

chapter 3
> One week for what?
= ¿Una semana para qué?
< Seven nights, no escapes. Or he goes to a lab with a steel lid, and I go to the gift shop.
= Siete noches sin fugas. Si no, él se va a un laboratorio con tapa de acero y yo a la tienda de recuerdos.
< The book says a busy octopus stays put. So I've built him a puzzle.
= Según el manual, un pulpo ocupado no se mueve. Así que le he fabricado un rompecabezas.
< A prawn, cut into a star, in a jar, in a jar, in a childproof honey jar. Took me all weekend.
= Una gamba cortada en estrella, en un tarro, dentro de otro, dentro de uno de miel con cierre de seguridad. Todo el finde me llevó.
< #2
? How long did it take him? [1]
= ¿Cuánto ha tardado?
  < Fifty seconds. And he was looking at me the whole time.
  = Cincuenta segundos. Sin dejar de mirarme.
? Can YOU open it? [2]
= ¿Y TÚ sabes abrirlo?
  < I'd rather not say who had to help me load it.
  = Prefiero no decir quién tuvo que ayudarme a cargarlo.
< He ate the prawn, put a pebble in, and screwed all three shut again.
= Se comió la gamba, metió una piedrecita y volvió a cerrar los tres.
< Then he passed it back. I think I've been set homework.
= Y me lo devolvió. Creo que me ha puesto deberes.
? It's a present! [2]
= ¡Es un regalo!
  < You reckon? It's a pretty good pebble. It's on my bedside table. Shut up.
  = ¿Tú crees? Es una piedra bastante buena. La tengo en la mesilla. Ni una palabra.
? He's studying you. [1]
= Te está estudiando.
  < Then I hope he publishes. I'd love to know.
  = Pues ojalá lo publique. Me encantaría enterarme.

chapter 4
> How did you two meet?
= ¿Cómo os conocisteis?
< A fisherman brought him in, size of a walnut, two arms short. It was my first week here.
= Lo trajo un pescador. Era como una nuez y le faltaban dos brazos. Fue mi primera semana aquí.
< I didn't know a soul. I fed him with tweezers every three hours and told him everything.
= Yo no conocía a nadie. Le daba de comer con pinzas cada tres horas y se lo contaba todo.
< The arms grew back. He used them on the latch.
= Los brazos volvieron a crecerle. Los estrenó con el pestillo.
? Where's home for you? [1]
= ¿Y tú de dónde eres?
  < Kaikoura, New Zealand. Dig straight down from here and you'd come up in Nan's spuds.
  = De Kaikoura, Nueva Zelanda. Si cavas recto desde aquí, sales en el patatal de mi abuela.
? What did you tell him? [2]
= ¿Qué le contabas?
  < Oh, New Zealand stuff. Kaikoura. Mountains that go straight into the sea. Nan's cooking.
  = Cosas de Nueva Zelanda. De Kaikoura. Montañas que caen directas al mar. Los guisos de mi abuela.
< Whole family came to the airport. Forty of them. They sang. I was going to be a big marine scientist.
= Vino toda la familia al aeropuerto. Cuarenta. Cantaron. Yo iba a ser una gran científica marina.
< So I can't really pop back and say I mostly mop. Two years now. It's sweet as, though.
= Así que no puedo volver y decir que sobre todo friego. Van dos años. Pero todo genial, ¿eh?
? Is it, though? [2]
= ¿Seguro que genial?
  < Look, a stingray.
  = Mira, una raya.
? Mopping is marine science. [1]
= Fregar es ciencia marina.
  < It's seawater and I'm moving it about. That's basically tides.
  = Es agua de mar y yo la desplazo. Son mareas, básicamente.
< Anyway. New plan: tonight I hide, let him go, and see WHERE. Want to come on a stake-out? @gate
= En fin. Plan nuevo: esta noche me escondo, lo dejo salir y veo ADÓNDE va. ¿Te vienes de vigilancia?
< 1 a.m. I'm on the bench, disguised as a visitor, with a lantern and some chips. Type quietly.
= La una. Estoy en el banco, disfrazada de visitante, con un farol y patatas fritas. Teclea bajito.

chapter 5
< #3
< It's lovely here at night. All blue and ticking. The parrotfish sleeps in a bubble of his own spit.
= Esto es precioso de noche. Todo azul, todo gotea. El pez loro duerme en una burbuja de su propia baba.
? So romantic. [1]
= Qué romanticismo.
  < I know how to show somebody a good time.
  = Yo sí que sé organizar una velada.
? Is this a date? [3]
= ¿Esto es una cita?
  < There's low light and a fish course. I'm counting it.
  = Hay luz tenue y pescado. Yo la cuento.
? Pass the chips. [2]
= Pásame las patatas.
  < I held one up to the phone. I'm that tired.
  = Le he acercado una al móvil. Así de cansada estoy.
< Wait. One arm's out. It's feeling along the top of the door frame.
= Espera. Ha sacado un brazo. Está palpando encima del marco de la puerta.
< That's where I hide the KEY.
= Ahí es donde escondo la LLAVE.
> Follow him.
= Síguelo.
< He's down. He pours, you know, he doesn't walk. Past the crabs. Didn't even look at them.
= Ya está en el suelo. No anda, ¿sabes?, se derrama. Pasa de los cangrejos. Ni los ha mirado.
< Past the drain. That drain goes to the river, mate, that's your big chance. No?
= Pasa del desagüe. Ese desagüe da al río, colega, es tu gran ocasión. ¿No?
? Then he isn't escaping. [2]
= Entonces no se está fugando.
  < Then what's he doing? Commuting?
  = ¿Y qué hace, ir a trabajar?
? Is he all right out of water? [1]
= ¿Aguanta fuera del agua?
  < Twenty minutes, if he stays wet. I'm creeping behind him with a plant mister.
  = Veinte minutos si no se seca. Voy detrás de puntillas con un pulverizador.
< He's going up the back stairs. There's nothing up there but the mop cupboard. @gate
= Sube por la escalera de atrás. Ahí arriba solo está el cuarto de las fregonas.
< He's back in his tank. I've walked down to the harbour, I'm not ready to go home. Got a minute?
= Ya está en su tanque. He bajado al puerto, no estoy para irme a casa. ¿Tienes un momento?

chapter 6
> What was up there?
= ¿Qué había arriba?
< A window. Size of a tea tray. It's the only one in the building that faces the sea.
= Una ventana. Como una bandeja. La única del edificio que da al mar.
< He climbed in my bucket on the sill and put one arm on the glass. And went this colour I've never seen.
= Se metió en mi cubo, en el alféizar, y apoyó un brazo en el cristal. Y se puso de un color que no le conocía.
< Ten minutes. Then he started back. He only ends up in kettles when he runs out of time.
= Diez minutos. Y emprendió la vuelta. Solo acaba en hervidores cuando se le hace tarde.
? Thirty-eight times. [1]
= Treinta y ocho veces.
  < Those are just the ones when he got caught.
  = Esas son solo las veces que lo pillamos.
? Why is your bucket there? [2]
= ¿Y qué hace ahí tu cubo?
  < You don't miss much, eh.
  = No se te escapa una, ¿eh?
< I have my lunch at that window. Every day. When he was little I took him along, in the bucket.
= Yo como en esa ventana. Todos los días. De pequeño me lo llevaba conmigo, en el cubo.
< I'd point and say "it's all the same water, Kev. That goes right to our beach."
= Señalaba y le decía: «Toda el agua es la misma, Kev. Eso llega hasta nuestra playa».
< #4
< I gave an octopus homesickness. @voice
= Le he pegado la morriña a un pulpo.
? He had his own. [1]
= Ya traía la suya.
  < Maybe. And I showed him where to put it.
  = Puede. Y yo le enseñé dónde ponerla.
? So it's not sweet as. [2]
= Así que no va todo genial.
  < Nah. It's been about a four out of ten for two years.
  = No. Lleva dos años siendo un cuatro sobre diez.
? Tell me about your beach [3] : Tell me about your beach. I've got all night.
= Háblame de tu playa : Háblame de tu playa. Tengo toda la noche.
  < Grey stones that rattle when the wave goes out. Seals that smell like feet. Nan shouting that tea's ready.
  = Piedras grises que suenan cuando se retira la ola. Focas que huelen a pies. Mi abuela gritando que a cenar.
  < It's not even a good beach. God, I miss it.
  = Ni siquiera es una buena playa. Cómo la echo de menos.

chapter 7
< Good news, I suppose. I moved his tank to the window, and he hasn't been out for four nights.
= Buenas noticias, supongo. He subido su tanque a la ventana y lleva cuatro noches sin salir.
< Three more and I keep my job and my octopus.
= Tres más y conservo el trabajo y el pulpo.
> You don't sound glad.
= No suenas muy contenta.
< He just looks. All day. He's stopped squirting the director. He left a prawn.
= Solo mira. Todo el día. Ya no le echa agua a la directora. Se ha dejado una gamba.
< They only live about three years, you know. He's had two in a box.
= Solo viven unos tres años, ¿sabes? Y lleva dos en una caja.
? It's a box where he's loved. [1]
= Una caja donde lo quieren.
  < Yeah. That's what I tell Nan about my flat.
  = Ya. Eso le digo yo a mi abuela de mi piso.
? Could he manage out there? [2]
= ¿Se las apañaría ahí fuera?
  < He'd be running the place in a month.
  = En un mes estaría mandando.
< He came in to get better. He's been better for eighteen months. Guess who writes the reports.
= Entró para curarse. Lleva dieciocho meses curado. Adivina quién redacta los informes.
< "Not quite ready." Every quarter. Because he's the only one here who knew me when I arrived.
= «Aún no está listo». Cada trimestre. Porque es el único de aquí que me conoce desde que llegué.
? You were lonely. [1]
= Estabas sola.
  < That's a reason. It's not much use to him.
  = Es un motivo. A él le sirve de poco.
? He's not the only one now. [2]
= Ya no es el único.
  < No. You've got fewer arms, but you do answer.
  = No. Tú tienes menos brazos, pero contestas.

chapter 8
< I've written a true report. It's four words. "He's fine. Sorry. Kaia."
= He escrito un informe sincero. Cuatro palabras: «Está bien. Perdón. Kaia».
< Trouble is, he's on the tea towels now. He's a third of the ticket sales.
= Lo malo es que ahora sale en los trapos de cocina. Es un tercio de la taquilla.
< I'll have to talk the board into letting their star go. I own one blazer and it's my flatmate's.
= Tendré que convencer a la junta de que suelte a su estrella. Tengo una americana y es de mi compañera de piso.
? Sell them the happy ending. [2]
= Véndeles el final feliz.
  < "The one that got away." Oh, that's a tea towel. That's a MUG.
  = «El que se escapó». Uy, eso es un trapo. Eso es una TAZA.
? Just tell them the truth. [1]
= Diles la verdad, sin más.
  < Six fibs in a row? Yeah. I'll open with it, while they've still got biscuits.
  = ¿Lo de las seis trolas seguidas? Sí. Empezaré por ahí, mientras les queden galletas.
< I've no evidence, though. Just 38 incident reports. With diagrams. And timings. And a bit of a theory.
= Pero pruebas no tengo. Solo 38 partes de incidencias. Con esquemas. Y tiempos. Y una teoría de nada.
> Take everything you wrote down.
= Llévate todo lo que apuntaste.
< That's a whole rucksack. It smells of prawn.
= Es una mochila entera. Huele a gamba.
? They could sack you. [1]
= Podrían echarte.
  < Yep. Funny, I slept like a parrotfish.
  = Sí. Y mira, he dormido como un pez loro.
? Kevin would be proud. [2]
= Kevin estaría orgulloso.
  < Kevin would've forged the signatures by now.
  = Kevin ya habría falsificado las firmas.
< Five people at a long table, and one's a professor. Here goes. @gate
= Cinco personas en una mesa larga, y una es catedrática. Allá voy.
< Three votes to two! And you won't believe who swung it.
= ¡Tres votos contra dos! Y no te vas a creer quién lo ha decidido.

chapter 9
< #5
> The professor?
= ¿La catedrática?
< Kevin. He'd got into the water jug. He sat there all through the vote, looking at the treasurer.
= Kevin. Se había metido en la jarra del agua. Se pasó la votación mirando al tesorero.
< Night seven. He broke the streak on PURPOSE.
= La séptima noche. Rompió la racha APOSTA.
? So it's the gift shop? [1]
= ¿Te toca la tienda?
  < It would be, but somebody had her nose in my notebooks.
  = Me tocaría, pero alguien tenía la nariz metida en mis cuadernos.
? He came to speak for himself. [2]
= Vino a defenderse él mismo.
  < Best speech I ever saw, and it was mostly eyeball.
  = El mejor discurso que he visto, y fue casi todo ojo.
< The professor says nobody's ever recorded an octopus planning a route for two years.
= La catedrática dice que nadie había documentado dos años de rutas planeadas por un pulpo.
< She asked who supervised my research. I said "what research?" She said "this", and a prawn tail fell out.
= Preguntó quién dirigía mi investigación. Dije: «¿Qué investigación?». Dijo: «Esta», y se cayó una cola de gamba.
< She wants it for a journal. Turns out that I've been a scientist the whole time, with a mop.
= La quiere para una revista. Resulta que he sido científica todo este tiempo, con fregona.
? Is Kevin co-author? [2]
= ¿Kevin firma también?
  < He's supplied the ink.
  = Él ha puesto la tinta.
? Doctor Mop. [1]
= La doctora Fregona.
  < Don't. The cleaners have already made me a badge.
  = Calla. Los de la limpieza ya me han hecho una chapa.

chapter 10
< Saturday, dawn, low tide. The rocks at the end of the beach, where he was found. It's come round awfully fast.
= Sábado, al alba, con marea baja. En las rocas del final de la playa, donde lo encontraron. Qué rápido ha llegado.
< I've packed him a lunch. I know. I KNOW.
= Le he preparado almuerzo. Ya. YA LO SÉ.
> Star-shaped?
= ¿En forma de estrella?
< Every one. We're on the bus, he's in the bucket. He's undone my watch.
= Todas. Vamos en el autobús, él en el cubo. Me ha desabrochado el reloj.
< What do you say to somebody who's off to the whole ocean?
= ¿Qué se le dice a alguien que se va al océano entero?
? What did your nan say? [2]
= ¿Qué te dijo tu abuela?
  < "Off you go. The door's not a one-way." I'd forgotten the second half.
  = «Anda, vete. La puerta abre para los dos lados». Se me había olvidado la segunda mitad.
? "Stay out of kettles." [1]
= «Aléjate de los hervidores».
  < That's going on my own gravestone.
  = Eso lo quiero en mi lápida.
< I'm in up to my knees. Lid's off. For the first time in his life, he's not getting out.
= Estoy con el agua por las rodillas. Tapa fuera. Por primera vez en su vida, no sale.
? Tell him he's not allowed. [2]
= Dile que está prohibido.
  < Oh, you genius. "Kevin. Stay in the bucket."
  = Ay, qué cabeza tienes. «Kevin. Quédate en el cubo».
? Give him a moment. [1]
= Dale un momento.
  < He's got one arm round my wrist. They taste with those. He's remembering me.
  = Me ha rodeado la muñeca con un brazo. Con eso saborean. Me está memorizando.
< There he goes. I need both hands for my face. @gate
= Ahí va. Necesito las dos manos para la cara.
< He went that colour again. The window one. I reckon it's just his real colour. @voice
= Se puso otra vez de ese color. El de la ventana. Yo creo que es su color de verdad.

chapter 11
< #6
> How are you doing?
= ¿Y tú qué tal?
< Shoes lost to the sea, and lighter than I've been in ages. Also he's taken my watch.
= Sin zapatos, que se los quedó el mar, y más ligera que en mucho tiempo. Además él se ha llevado mi reloj.
< I rang Nan from the rocks. Told her about the mop, the window, all of it.
= Llamé a mi abuela desde las rocas. Le conté lo de la fregona, lo de la ventana, todo.
? What did she say? [1]
= ¿Qué te dijo?
  < A word I didn't know she had. Then she cried, then she asked if I'm eating.
  = Una palabra que no sabía que tuviera. Luego lloró y luego preguntó si como bien.
? And the paper? [2]
= ¿Y lo del artículo?
  < I forgot! I clean forgot the only impressive bit!
  = ¡Se me olvidó! ¡Se me olvidó lo único impresionante!
< She said: "We weren't singing because you'd be important, you egg. We were singing because you were going."
= Me dijo: «No cantábamos porque fueras a ser importante, alma de cántaro. Cantábamos porque te ibas».
< So I've booked a flight. Tomorrow.
= Así que he sacado un billete. Para mañana.
? Good. Go home. [2]
= Bien. Vete a casa.
  < You didn't even ask if I'm coming back. You just took the lid off.
  = Ni has preguntado si vuelvo. Has quitado la tapa, sin más.
? I'll miss you. [1]
= Te echaré de menos.
  < Find yourself a window. It helps, I'm told.
  = Búscate una ventana. Dicen que ayuda.
< Thirty hours in a tube. What if I get there, and it's me that doesn't fit the tank any more? @gate
= Treinta horas en un tubo. ¿Y si llego y resulta que ya no quepo en esa pecera?
< Forty of them at the airport. Same song. The seals still stink. It's perfect.
= Cuarenta en el aeropuerto. La misma canción. Las focas siguen apestando. Es perfecto.

chapter 12
< Something weird, though. I keep taking my lunch down to the beach and looking at the sea.
= Pero pasa algo raro. No hago más que bajarme la comida a la playa y mirar el mar.
< Nan caught me. She said "that's the wrong way, there's nothing over there but Port Alba."
= Mi abuela me pilló. Dijo: «Por ahí no hay nada, niña, solo Puerto Alba».
> What colour did you go?
= ¿De qué color te pusiste?
< One she'd never seen before.
= De uno que ella no me conocía.
? Missing the mop? [1]
= ¿Echas de menos la fregona?
  < Yeah, nah. Drier. Better conversation. Good on stake-outs.
  = Frío, frío. Gotea menos y da más conversación en las vigilancias.
? It's all the same water [3] : It's all the same water. I'm at the other end, with my hand in it.
= Toda el agua es la misma : Toda el agua es la misma. Estoy en la otra punta, con la mano dentro.
  < I've just run down and stuck mine in. It's freezing. Hello.
  = He bajado corriendo a meter la mía. Está helada. Hola.
? Two homes, then. [2]
= Pues ya tienes dos casas.
  < And only one heart. Kev had the right idea.
  = Y un solo corazón. Kev estaba mejor equipado.
< It was always a return ticket. I land on Friday.
= El billete siempre fue de ida y vuelta. Aterrizo el viernes.
< Oh, and the fishermen say somebody's been opening their lobster pots and shutting them again.
= Ah, y dicen los pescadores que alguien les abre las nasas y las vuelve a cerrar.
? Leaving a pebble? [2]
= ¿Y deja una piedrecita?
  < In every one. And always at the same time. He's using the WATCH.
  = En todas. Y siempre a la misma hora. Está usando el RELOJ.
? I know nothing. [1]
= Yo no sé nada.
  < That's the spirit. We never met him.
  = Así me gusta. No lo conocemos de nada.
< Meet me at his rocks at sunset. I've brought you a pebble. You know what it means. @voice
= Nos vemos en sus rocas al atardecer. Te traigo una piedrecita. Ya sabes lo que significa.
