character 29 Rocío
open
< Relax, I'm already in. Your profile was on the latch.
= Tranqui, que ya estoy dentro. Tenías el perfil entornado.

chapter 1
< Rocío, locksmith, all hours. Professional question: where do you keep your spare key?
= Rocío, cerrajera, veinticuatro horas. Pregunta profesional: ¿dónde guardas la llave de repuesto?
? Under the mat. [1]
= Debajo del felpudo.
  < Ay, my heart. Why not leave them a sandwich as well?
  = Ay, mi alma. Déjales también un bocadillito, ya puestos.
? Nice try. [2]
= Buen intento.
  < Five pins and a deadbolt. I like a bit of work.
  = Cinco pitones y cerrojo. Así me gusta, que me den faena.
? With somebody I trust. [3]
= La tiene alguien de confianza.
  < People do that, I hear. Like skydiving.
  = Dicen que hay gente que hace eso. Como el paracaidismo.
< This is three a.m. yesterday, whatever that clock says. Out of shot: a judge, in a bath towel, holding a small bag of rubbish.
= Esto es ayer a las tres de la mañana, diga lo que diga ese reloj. Fuera de plano: un juez, en toalla, con una bolsita de basura.
< #1
< Before I open, I ask what's in the fridge. Owners are ashamed. Thieves say "milk".
= Antes de abrir pregunto qué hay en la nevera. Al dueño le da vergüenza. El ladrón dice «leche».
? And what did he say? [1]
= ¿Y él qué dijo?
  < "One olive." He couldn't look at me. I had it open in four seconds.
  = «Una aceituna». No podía ni mirarme. Le abrí en cuatro segundos.
? Did he keep his dignity? [2]
= ¿Mantuvo la dignidad?
  < With one hand. The other had the rubbish.
  = Con una mano. En la otra llevaba la basura.
> Who taught you to pick locks?
= ¿Quién te enseñó a abrir cerraduras?
< And the towel had ducks on it. Did I mention? Ducks. Oh dear, the phone, what a shame. @gate
= Y la toalla era de patitos. ¿Te lo he dicho? De patitos. Uy, el teléfono, qué lástima.
< There was no phone. I stood in the yard for a bit. You lean on a question nicely, you know that? @voice
= No sonaba ningún teléfono. Me he ido un rato al patio. Tú haces palanca con mucho arte, ¿lo sabías?

chapter 2
< Have the tour instead. My shop. It looks like loot, but every clock is paid for, and I have the receipts.
= Mejor te enseño la tienda. Parece un botín, pero está pagado hasta el último reloj, y tengo las facturas.
< #2
? Why would I want receipts? [2]
= ¿Para qué quiero las facturas?
  < Click. That's one pin. Habit of the family.
  = Clic. Un pitón. Costumbre de familia.
? It's a beautiful shop. [1]
= Es una tienda preciosa.
  < And you didn't push. That's how the good ones do it, damn you.
  = Y encima no fuerzas. Así lo hacen los buenos, mal rayo te parta.
< My father was Paco the Breeze. Best burglar in Cádiz. Never broke a thing, and he'd water your plants.
= Mi padre era Paco el Levante. El mejor ladrón de Cádiz. Jamás rompió nada, y te regaba las macetas.
< He swore he'd stopped. The day I got my trade diploma I kept him a seat. He was in a jeweller's, being arrested.
= Me juró que lo había dejado. El día que me dieron el título le guardé una silla. Estaba en una joyería, dejándose detener.
< In the photo I have my hand on an empty chair. I look like I'm selling it.
= En la foto salgo con la mano en una silla vacía. Parece que la estoy vendiendo.
? Did you ever make it up? [1]
= ¿Hicisteis las paces?
  < He moved here after, to be near. I waved from the van. Some days.
  = Luego se mudó aquí, por estar cerca. Yo lo saludaba desde la furgoneta. Algunos días.
? You're still keeping that seat [3] : I think you're still keeping that seat.
= Aún le guardas la silla : Me parece que todavía le estás guardando la silla.
  < Oye. I said a tour of the SHOP.
  = Oye. He dicho que te enseñaba la TIENDA.
< He died in January. He left me one thing, and it's laughing at me in the back room. Later. I've a bride locked in a toilet. @gate
= Se murió en enero. Me dejó una sola cosa, y se ríe de mí en la trastienda. Luego. Tengo una novia encerrada en un baño.
< The bride had the bolt on herself. We had a chat. Now, meet the enemy.
= La novia había echado el pestillo ella sola. Hemos charlado. Y ahora te presento al enemigo.

chapter 3
< Size of a shoebox. It isn't in the picture, I won't give it the pleasure. That's me in month nine of a ninety-second job.
= Una caja fuerte como de zapatos. En la foto no sale, no le doy ese gusto. Esa soy yo: nueve meses con un trabajo de noventa segundos.
< #3
? Why not drill it? [1]
= ¿Por qué no la taladras?
  < And have him win? Wash your mouth out.
  = ¿Y que gane él? Lávate esa boca.
? What do you think is inside? [2]
= ¿Qué crees que hay dentro?
  < Somebody else's emeralds. Or an excuse. I'd rather the emeralds, those I can hand in.
  = Las esmeraldas de otra. O una excusa. Prefiero las esmeraldas, que esas se devuelven.
< I even have the key. It goes round and round. No pins, no levers, nothing to talk to. Just a second hole, for drainage.
= Si hasta tengo la llave. Gira y gira. Ni pitones, ni gorjas, ni con quién hablar. Solo otro agujero detrás, de desagüe.
? Drainage? In a safe? [2]
= ¿Desagüe? ¿En una caja fuerte?
  < Well, what else would... Nine months. Nine months, and me with a diploma.
  = ¿Y qué va a ser, si no...? Nueve meses. Nueve meses, y yo con un título.
? Maybe it isn't a one-person job. [2]
= Igual no es cosa de una sola.
  < Everything's a one-person job if you're stubborn en... Hang on. Give me the torch.
  = Todo es cosa de una si una es lo bastante cabez... Espera. Trae la linterna.
< It's a keyhole. Two keys, both on springs: four hands. And a number scratched beside it. I know that number. It's a police badge. @gate
= Es una bocallave. Dos llaves, las dos con muelle: cuatro manos. Y un número grabado. Lo conozco. Es de una placa de policía.
< Inspector Beltrán. The one who put the cuffs on him. She picked up and said, "Took you long enough."
= La inspectora Beltrán. La que le puso las esposas. Ha descolgado y ha dicho: «Ya era hora, niña».

chapter 4
< Met her in the park. She had it round her neck, with her saints.
= Hemos quedado en el parque. La llevaba al cuello, con sus medallas.
< #4
> Why would he give it to her?
= ¿Por qué se la dio a ella?
< Dominoes, every afternoon for ten years. She retired up here to keep an eye on him and it got out of hand.
= Dominó, todas las tardes durante diez años. Se jubiló aquí para tenerlo vigilado y se les fue de las manos.
< I asked what was so special in that jeweller's. I was ready for her to say he was putting something back.
= Le he preguntado qué tenía aquella joyería. Yo esperaba que me dijera que estaba devolviendo algo.
> And was he?
= ¿Y era así?
< No. He was stealing me a watch. For the diploma. The idiot didn't know any other way to say it.
= No. Me estaba robando un reloj. Por el título. El muy idiota no sabía decirlo de otra manera.
? You only wanted him to come. [2]
= Tú solo querías que fuera.
  < In a clean shirt. With empty hands. That's all it would have cost.
  = Con una camisa limpia. Con las manos vacías. No le costaba más.
? You can stay angry [3] : You can be furious and miss him. That one takes two keys as well.
= Puedes seguir enfadada : Puedes estar furiosa y echarlo de menos. Eso también va con dos llaves.
  < Click, click, click. That's all the pins, you. Don't turn it yet, I'm in a park.
  = Clic, clic, clic. Ya has levantado todos los pitones. No gires aún, que estoy en un parque.
< She's coming to mine on Sunday, with churros. Nobody's been upstairs since the gas man. I need to buy a second cup. @gate
= Viene el domingo a casa, con churros. Arriba no ha subido nadie desde el del gas. Tengo que comprar otra taza.
< She counted three. It opened like a sigh. Beautiful work, the old devil.
= Ha contado hasta tres. Se ha abierto como un suspiro. Qué trabajo más fino, el muy sinvergüenza.

chapter 5
< There's a parcel inside. With a bow, tied by a man who had only ever undone them.
= Dentro hay un paquete. Con un lazo, hecho por un hombre que en su vida solo los había deshecho.
< #5
> Emeralds?
= ¿Esmeraldas?
< Keys. Bad ones. Every key I spoiled when I was learning. He took them out of the bin. Each has a label.
= Llaves. Malas. Todas las que estropeé cuando aprendía. Las sacaba de la basura. Cada una con su etiqueta.
< "Her first. Opens nothing. Magnificent." @voice
= «La primera de mi niña. No abre nada. Magnífica».
? Read me another. [2]
= Léeme otra.
  < "Number 40. Nearly. She said a word of mine." I did, too.
  = «La 40. Casi. Ha soltado un taco de los míos». Y es verdad que lo solté.
? So he stole those too. [1]
= O sea, que también las robó.
  < Beltrán says bins are a grey area. She's blowing her nose on the churro paper.
  = Dice Beltrán que la basura es un vacío legal. Se está sonando con el papel de los churros.
< The last one's good. From my shop. He sent a neighbour in for it. And there's a receipt. Three euros. He PAID.
= La última es buena. De mi tienda. Mandó a un vecino a por ella. Y viene con el tique. Tres euros. La PAGÓ.
< I'm going up to the cemetery to shout at him. And water his plant. @gate
= Me subo al cementerio a pegarle cuatro gritos. Y a regarle la maceta.
< Told him everything. Took an hour. They'd locked the gates by then, so in a way we did a job together.
= Se lo he dicho todo. Una hora. Ya habían cerrado la verja, así que al final hemos dado un golpe juntos.

chapter 6
? Have you forgiven him? [1]
= ¿Lo has perdonado?
  < It's on the latch.
  = Lo he dejado entornado.
? How do you feel? [2]
= ¿Cómo te sientes?
  < Like the judge. Out in the street in a towel. It's quite fresh, actually.
  = Como el juez. En plena calle y en toalla. Pues se está fresquito, oye.
< I play dominoes on Tuesdays now. The police cheat. And this morning I cut a key that nobody ordered.
= Ahora juego al dominó los martes. La policía hace trampas. Y esta mañana he hecho una llave que no ha encargado nadie.
< It does my street door, my flat and the roof. I spoiled three first. Me. My hands were going like castanets.
= Abre el portal, mi piso y la azotea. Antes he estropeado tres. Yo. Tenía las manos como castañuelas.
? I'll keep it under the mat. [1]
= La guardaré bajo el felpudo.
  < I'll change the lock, the door and the country.
  = Y yo cambio de cerradura, de puerta y de país.
? I'll still knock. [2]
= Llamaré igualmente.
  < I know. That's why you're getting it.
  = Ya lo sé. Por eso te la doy.
? I want the three bad ones [3] : Save me the three bad ones as well. I have labels.
= Quiero las tres malas : Guárdame también las tres malas. Tengo etiquetas.
  < Ay, no. No. That's breaking and entering, that is.
  = Ay, no. No. Eso ya es allanamiento, criatura.
< Saturday, on the roof, when the sun goes. Fried fish in paper. You may ask three personal questions.
= El sábado, en la azotea, al caer el sol. Pescaíto en papel de estraza. Puedes hacer tres preguntas personales.
> What should I bring?
= ¿Qué llevo?
< Nothing. Empty hands. I'll keep you a seat. @voice @gate
= Nada. Las manos vacías. Yo te guardo la silla.
< Thanks for Saturday, you. You've still got a question left over. Listen: there's a burglar in town.
= Gracias por lo del sábado. Te quedó una pregunta sin gastar. Escucha: hay un ladrón en la ciudad.

chapter 7
> What has he taken?
= ¿Qué se ha llevado?
< That's the thing. Four flats, nothing forced, nothing missing. And in each one, something that wasn't there before. He's doing it backwards.
= Ahí está. Cuatro pisos, nada forzado, no falta nada. Y en todos, algo que antes no estaba. Lo hace al revés.
? What does he leave? [1]
= ¿Y qué deja?
  < A silver frame. Earrings. One widow found her wedding spoon in the drawer. It had been gone for thirty years.
  = Un marco de plata. Unos pendientes. Una viuda se encontró en el cajón su cuchara de boda. Faltaba desde hacía treinta años.
? Did he water the plants? [2]
= ¿Y regó las macetas?
  < ...Don't. Don't do that to me in the street.
  = ...Calla. Eso no se le hace a una en plena calle.
< It's all stuff that my father took. People from here, on their summer holidays in Cádiz. And every plant's been watered.
= Son cosas que robó mi padre. A gente de aquí, que veraneaba en Cádiz. Y todas las macetas, regadas.
< That's how Paco the Breeze signed. And he's been in the cemetery since January. I locked the gate behind him.
= Así firmaba Paco el Levante. Y lleva desde enero en el cementerio. La verja la cerré yo.
? So who do the police suspect? [1]
= ¿Y de quién sospechan?
  < Somebody with his ways, his hands and a van full of picks. They asked if I knew anybody.
  = De alguien con sus mañas, sus manos y una furgoneta llena de ganzúas. Me han preguntado si conozco a alguien.
? It isn't you, is it? [1]
= No serás tú, ¿verdad?
  < Ask me that as your third question, I dare you. No. I'd have wiped my feet.
  = Gástate en eso la tercera pregunta, anda. No. Yo me habría limpiado los pies.
? Find him first [3] : Then find him first. Nobody knows that style like you.
= Encuéntralo tú antes : Pues encuéntralo tú antes. Nadie conoce ese estilo como tú.
  < Ay. You talk like family. I've never known anybody say that as a compliment.
  = Ay. Hablas como los de mi casa. Y es la primera vez que lo digo como piropo.
< And you haven't spent that question. A whole week. Nobody's that patient about a small one.
= Y tú sin gastar la pregunta. Una semana ya. Nadie tiene tanta paciencia para preguntar una tontería.
< Anyway, I know whose turn it is. Pocket watch, 1993, a notary. He's a client, he let me in himself. I'm going to catch a ghost. @gate
= En fin, ya sé a quién le toca. Reloj de bolsillo, 1993, un notario. Es cliente, me ha abierto él mismo. Voy a cazar un fantasma.
< Two in the morning. I'm in a wardrobe. Don't ring.
= Las dos de la mañana. Estoy en un armario. No llames.

chapter 8
? (what's it like in there?) [1]
= (¿qué tal ahí dentro?)
  < Mothballs and a fur coat. I've never hidden from anybody in my life, and I'm good at it. Papa would be sobbing.
  = Naftalina y un visón. No me he escondido en mi vida y se me da de lujo. Mi padre estaría llorando.
? (be careful.) [2]
= (ten cuidado.)
  < You're whispering. By text. Click.
  = Estás susurrando. Por escrito. Clic.
< I've spent the whole time going through what you might ask me. I've come out in a sweat. It may be the fur coat.
= Me he pasado el rato repasando qué me puedes preguntar. Me han entrado unos sudores... Igual es el visón.
< Somebody's at the door. Ay, what butchery. I'd do that lock with a hairpin. There's swearing. I know that swearing. @gate
= Hay alguien en la puerta. Ay, qué carnicería. Esa la abro yo con una horquilla. Se oyen tacos. Yo esos tacos los conozco.
< Inspector Beltrán. In gloves. With a watering can. @voice
= La inspectora Beltrán. Con guantes. Y una regadera.

chapter 9
> The POLICE are the burglar?
= ¿El ladrón es la POLICÍA?
< Retired. They'd planned it over the dominoes, those two. A box with all that he never sold, and a list. They'd give it all back.
= Jubilada. Lo planearon jugando al dominó, él y ella. Una caja con lo que nunca vendió, y una lista. Lo iban a devolver todo.
< Then he went and died. And there she was, with the list, bad knees, and no idea how to open a door.
= Y va él y se muere. Y ahí se quedó ella, con la lista, las rodillas malas y sin saber abrir una puerta.
? Couldn't she ring the bell? [1]
= ¿Y no podía llamar al timbre?
  < I said so. She looked at me as if I'd told her to cheat. And that woman does cheat.
  = Se lo dije. Me miró como si le propusiera hacer trampas. Y mira que ella las hace.
? Four hands, like the safe [3] : Do the rest together. Four hands, like the safe.
= A cuatro manos : Haced el resto juntas. A cuatro manos, como la caja.
  < You and your keyholes. Hold the torch, and point it the other way a minute. No reason.
  = Tú y tus bocallaves. Sujeta la linterna, y apunta un rato para otro lado. Por nada.
? You could give her lessons. [2]
= Podrías darle clases.
  < I can't teach the police to break in. ...She's got lovely wrists, mind.
  = Cómo voy a enseñar a robar a la policía. ...Aunque buena muñeca tiene, eso sí.
< Eleven flats left. We did them all by daylight, ringing the bell. She watered, and I said sorry in his name. I'd never used it for that.
= Quedaban once casas. Fuimos de día y llamando al timbre. Ella regaba y yo pedía perdón en nombre de él. Nunca lo había usado para eso.
< Right. That third question. I haven't slept since Saturday for thinking what you'd ask. Out with it.
= Venga. La tercera pregunta. Llevo sin dormir desde el sábado, pensando qué me ibas a preguntar. Suéltala.
? Are you happy, Rocío? [2]
= ¿Eres feliz, Rocío?
  < That's not a question, that's a crowbar. ...Yes. Yes, I am. Look at that.
  = Eso no es una pregunta, es una palanca. ...Sí. Pues sí. Fíjate tú.
? Where's your spare key? [3]
= ¿Dónde está tu otra llave?
  < In your pocket. I can hear it from here.
  = En tu bolsillo. La oigo desde aquí.
? What do I owe you for the fish? [1]
= ¿Qué te debo del pescado?
  < You've wasted it. On fish. Ay, how I like you.
  = La has gastado. En pescado. Ay, cómo me gustas.
< Come up tonight. Don't knock. Let yourself in. I want to know what it sounds like when it's somebody who's allowed. @voice @gate
= Sube esta noche. No llames. Abre tú. Quiero saber cómo suena cuando entra alguien que puede.
< It goes "click", and then nothing. No hinge, no breath held. I've opened ten thousand doors, and I'd never been glad to hear one.
= Suena «clic», y luego nada. Ni bisagra ni respiración contenida. He abierto diez mil puertas y nunca me había alegrado de oír una.

chapter 10
> I liked how you were sitting.
= Me gustó cómo estabas sentada.
< Like a burglar at the dentist's. Listen, that train of yours, has it left? It's nothing. It's a small thing. Don't laugh.
= Como un ladrón en el dentista. Oye, ¿tu tren ya ha salido? No es nada. Una cosita. No te rías.
? Two hours ago. What's up? [1]
= Hace dos horas. ¿Qué pasa?
  < Two hours. Lovely. And do they let people off, in between? Just to make conversation.
  = Dos horas. Qué bien. ¿Y dejan bajarse por el camino? Por hablar de algo.
? I won't laugh. [2]
= No me río.
  < You will. I would. I've laughed at this for twenty years, professionally.
  = Te vas a reír. Yo me reiría. Llevo veinte años riéndome de esto, profesionalmente.
< I took the rubbish out. Two steps. In a towel with swans on it. And the draught shut my door. @voice
= He sacado la basura. Dos pasos. En una toalla de cisnes. Y la corriente me ha cerrado la puerta.
> You've locked yourself OUT?
= ¿¡Te has quedado FUERA!?
< I'm the LOCKSMITH! My picks are inside! My van keys are inside! I have a telephone, and a bag with a melon rind in it!
= ¡Que soy la CERRAJERA! ¡Las ganzúas están dentro! ¡Las llaves de la furgoneta, dentro! ¡Tengo un móvil y una bolsa con una cáscara de melón!
? Swans? Not ducks? [1]
= ¿Cisnes? ¿No eran patitos?
  < The ducks were the judge's. I've got standards. ...I had standards.
  = Los patitos eran del juez. Una tiene un nivel. ...Lo tenía.
? Call a locksmith [3] : I hear there's a very good one.
= Llama a una cerrajera : Me han hablado de una buenísima.
  < I'll kill you. I'll kill you, and then I'll let myself in and water your plants.
  = Te mato. Te mato, y luego entro y te riego las macetas.
? I have your spare key! [2]
= ¡Yo tengo tu otra llave!
  < You have. On a train. That's what comes of trusting people. ...No. Ay, no. I take that back. I'm cold.
  = La tienes tú. En un tren. Esto pasa por fiarse de la gente. ...No. Ay, no. Lo retiro. Es que tengo frío.
< The other key's with you. On a train. And I'm not asking you to come back. I don't ask. There's a hairpin on the stairs. Ninety seconds. @gate
= La otra llave la llevas tú. En un tren. Y no te estoy pidiendo que vuelvas. Yo no pido. Hay una horquilla en la escalera. Noventa segundos.
< Forty minutes. Whoever fitted this was a paranoid, bitter, brilliant woman.
= Cuarenta minutos. Quien puso esto era una mujer desconfiada, amargada y brillante.

chapter 11
? It was you. [1]
= Fuiste tú.
  < I know it was me. Four years ago. I'd like a word with her.
  = Ya sé que fui yo. Hace cuatro años. Cuatro cosas le diría.
? What was she afraid of? [2]
= ¿De qué tenía miedo?
  < Of somebody getting in. She did such a lovely job that nobody can. Not even her.
  = De que entrara alguien. Y lo hizo tan bien que no entra nadie. Ni ella.
< Somebody's coming upstairs. Please, Saint Peter, not a client. Slippers. A small bag of rubbish. It's the judge.
= Sube alguien. San Pedro bendito, que no sea un cliente. Zapatillas. Una bolsita de basura. Es el juez.
> The judge with the ducks?
= ¿El juez de los patitos?
< He moved in on the second floor. He looked at me. He looked at the towel. He said, "And what is in your fridge, señora?"
= Se ha mudado al segundo. Me miró. Miró la toalla. Y dijo: «¿Y qué tiene usted en la nevera, señora?».
? What did you say? [2]
= ¿Qué le dijiste?
  < The truth. "Half a custard, and a candle." He bowed his head. He knew I lived here.
  = La verdad. «Medio flan y una vela». Inclinó la cabeza. Supo que yo vivía aquí.
? He's had his revenge. [1]
= Ya se ha vengado.
  < You'd think so. He came back with a chair, and his dressing gown.
  = Eso creía yo. Volvió con una silla y con su batín.
< So I'm in a judge's dressing gown, on a judge's chair, and he's gone down to warm up some broth.
= Así que llevo el batín de un juez, en la silla de un juez, y él ha bajado a calentar caldo.
< He's left his door wide open, and turned his back on it. People pay me to open doors and to lock them. He just lets his be. @voice
= Se ha dejado la puerta de par en par, y de espaldas a ella. A mí me pagan por abrirlas y por cerrarlas. Él la deja estar.
< I've written "come back" to you three times, and rubbed it out three times. That's the one lock that I've never managed. @gate
= Te he escrito «vuelve» tres veces, y tres veces lo he borrado. Con esa cerradura no he podido nunca.
< Midnight. I've sent it. It's only one word, so maybe you missed it. Come.
= Medianoche. Lo he mandado. Es una palabra nada más, igual ni la has visto. Ven.
< The judge says it was well put. He's minding his rubbish till three. That's when his wife took it out. He can't sleep till he hears the lid.
= Dice el juez que está bien redactado. Guarda la bolsa hasta las tres, la hora a la que la sacaba su mujer. Sin oír la tapa no se duerme.

chapter 12
> I'm running up the stairs!
= ¡Subo corriendo la escalera!
< I can hear you. Third floor. You got off a train for me, in the middle of a field. The judge has put a third cup on the step.
= Te oigo. Tercer piso. Te has bajado de un tren por mí, en mitad del campo. El juez ha puesto otra taza en el escalón.
? Here's the key. [2]
= Aquí tienes la llave.
  < No. You do it. I want to see how it's done by somebody who just... has one.
  = No. Abre tú. Quiero ver cómo lo hace alguien que la tiene... y ya está.
? Nice dressing gown. [1]
= Bonito batín.
  < It has a crest. Open the door before he sentences me.
  = Lleva escudo. Abre la puerta antes de que me condene.
< Click. And nobody got up. There was some broth left. We sat outside my open door till three, the three of us, as if it were the seaside.
= Clic. Y no se levantó nadie. Quedaba caldo. Estuvimos los tres delante de mi puerta abierta hasta las tres, como quien mira el mar.
< Then we took the rubbish down. I let him do the lid. He slept till nine. He came into the shop just to tell me.
= Luego bajamos la basura. La tapa se la dejé a él. Durmió hasta las nueve. Ha venido a la tienda solo para decírmelo.
? And what did you say? [2]
= ¿Y tú qué dijiste?
  < Nothing. I cut him a key to my door. For three in the morning. Papa would need to sit down.
  = Nada. Le hice una llave de mi puerta. Para las tres de la mañana. Mi padre tendría que sentarse.
? Did he get his chair back? [1]
= ¿Le has devuelto la silla?
  < He won't take it. He says it looks settled. He says the same of the dressing gown.
  = No la quiere. Dice que se la ve a gusto. Del batín dice lo mismo.
< And I've changed the lock. The clever one's in the window, marked "Unbeatable. Not recommended." And now you're looking at your key. @gate
= Y he cambiado la cerradura. La listilla está en el escaparate: «Invencible. No se recomienda». Y ahora tú estás mirando tu llave.
< The new one has three pins and a sense of humour.
= La nueva tiene tres pitones y buen humor.
> So do I need a new key?
= Entonces, ¿necesito otra llave?
< No. I built it round yours. I laid it on the bench, that poor bent thing, and I made the lock to fit it. It's never been done that way. @voice
= No. La he hecho a partir de la tuya. La puse en el banco, tan torcida la pobre, y le hice la cerradura a medida. Así no lo ha hecho nadie.
? That's the wrong way round. [2]
= Eso es al revés.
  < That's what they'd tell you at the guild. I've got the diploma, and I say it's right.
  = Eso te dirían en el gremio. Yo tengo el título, y digo que es al derecho.
? It only fits me? [3]
= ¿Solo me vale a mí?
  < Others may open it. Yours is the one that it was waiting for. ...Ay, I've said that out loud in a key shop.
  = Otras la abrirán. La tuya es la que esperaba. ...Ay, lo he dicho en voz alta y en una cerrajería.
? And the towel with the swans? [1]
= ¿Y la toalla de cisnes?
  < It stays on the landing. You never know who'll need it. The judge has hung his next to it. The ducks and the swans get on.
  = Se queda en el rellano. Nunca se sabe a quién le hará falta. El juez ha colgado la suya al lado. Patitos y cisnes se llevan bien.
< I took the rubbish out tonight. Two steps. The door blew shut behind me. And I stood there for a bit, in no hurry at all. @voice
= Esta noche he sacado la basura. Dos pasos. La puerta se cerró detrás. Y me quedé allí un ratito, sin ninguna prisa.
