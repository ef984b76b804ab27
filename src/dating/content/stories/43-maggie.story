character 43 Maggie
open
< Right. I've climbed a hill for this, so no "hey".
= A ver. He subido un monte para esto, así que nada de «ey».
< Maggie. Sheep. Own teeth. Go.
= Maggie. Ovejas. Dentadura propia. Te toca.

chapter 1
? Hey. [2]
= Ey.
  < Four hundred feet, in sleet. Ach, I laughed. Don't do it again.
  = Ciento veinte metros, con aguanieve. Bah, me he reído. Que no se repita.
? Good evening, madam. [1]
= Buenas tardes, señora.
  < Steady. That's how the bank starts.
  = Frena. Así empieza el banco.
< The island has one bar of signal and I'm standing on it. This is us having a nice day.
= La isla tiene una raya de cobertura y la estoy pisando. Esto aquí es buen tiempo.
< #1
> What's the local news?
= ¿Qué se cuenta por ahí?
< Well. Morag's left Big Sheena's lot and taken up with the shore crowd. At her age. With her feet.
= Pues mira. Morag ha dejado a las de Sheena y se junta con las de la playa. A su edad. Y con esos pies.
? Are these people or sheep? [1]
= ¿Son personas u ovejas?
  < Sheep. There's only 31 people and they never do anything.
  = Ovejas. Personas solo hay 31 y nunca hacen nada.
? No! What did Sheena say? [3]
= ¡No! ¿Y qué ha dicho Sheena?
  < Not a word. Just CHEWED. Oh, at last, somebody who follows the news.
  = Ni una palabra. Solo MASTICABA. Ay, por fin alguien que sigue la actualidad.
< There's the mail boat. And there's ewe 212, heading for the mail. Back when I can. @gate
= Ahí llega el barco del correo. Y ahí va la oveja 212, derecha al correo. Vuelvo cuando pueda.
< She ate the seed catalogue and left the one from the bank. That animal hates me.
= Se ha comido el catálogo de semillas y ha dejado la carta del banco. Ese animal me odia.

chapter 2
< Took this last night. It's my face for sums.
= Esta es de anoche. Es mi cara de hacer cuentas.
< #2
< Six thousand by spring, or I sell the flock. Five generations, and a fleece now fetches less than the haircut.
= Seis mil para primavera, o vendo el rebaño. Cinco generaciones, y el vellón vale ya menos que esquilarlo.
< I know every one of them by the face. It's a poor qualification for selling them.
= Las conozco a todas por la cara. Mala preparación para venderlas.
> Who made that jumper you're wearing?
= ¿Quién hizo ese jersey que llevas?
< Me. And I know where you're going, and no. I don't knit for other folk. There's a curse.
= Yo. Y ya te veo venir, y no. No tejo para nadie. Hay una maldición.
< Whoever gets a jumper off me leaves. Callum: Canada. Isla: Tokyo. The vet didn't even finish his tea.
= Quien recibe un jersey mío, se va. Callum: Canadá. Isla: Tokio. El veterinario ni se acabó el té.
? That's just coincidence. [1]
= Eso es casualidad.
  < Three for three. If it was a sheep dip you'd call it proven.
  = Tres de tres. Si fuera un antiparasitario dirías que está probado.
? Did you love them? [2]
= ¿Los querías?
  < It's ninety thousand stitches, a jumper. You don't do that for a pal.
  = Un jersey son noventa mil puntos. Eso no se hace por amistad.
< Wind's getting up. The dog's just gone past me without using his legs. @gate
= Se levanta viento. Acaba de pasarme el perro por delante sin usar las patas.
< Three days of gale. No reason for asking, but how long are your arms? @voice
= Tres días de temporal. No es por nada, pero ¿cuánto te miden los brazos?

chapter 3
? Maggie. What have you done? [2]
= Maggie. ¿Qué has hecho?
  < Nothing. It was to be a tea cosy. It's grown a sleeve.
  = Nada. Iba a ser una funda de tetera. Le ha salido una manga.
? The usual length. [1]
= Lo normal.
  < Good. That's what I guessed. Not that I've guessed. Oh, hell.
  = Bien. Es lo que calculé. No es que haya calculado nada. Ay, demonios.
< I was by the fire, thinking of something you'd said, and I looked down and there it was.
= Estaba junto al fuego, pensando en una cosa que dijiste, bajé la vista y allí estaba.
< #3
< That's my face. What's in my lap you'll not see. It's a jumper. I've ripped it out twice. It comes back, with better cables.
= Esa es mi cara. Lo del regazo no te lo enseño. Es un jersey. Lo he deshecho dos veces, y vuelve con mejores ochos.
? I'll risk the curse [3] : Knit it, Maggie. I'll take my chances with the curse.
= Me arriesgo a la maldición : Téjelo, Maggie. Me la juego con la maldición.
  < That's what the vet said. But he didn't make my ears go hot.
  = Eso dijo el veterinario. Pero con él no me ardían las orejas.
? What colour is it? [1]
= ¿De qué color es?
  < There is no "it". Heather.
  = No existe. Brezo.
? I'm already away. No risk. [2]
= Yo ya estoy lejos. No hay riesgo.
  < A loophole. I'll put it to the minister.
  = Un vacío legal. Lo consultaré con el párroco.
< It's going in the freezer, under the mutton. And I've rung the dealer. He's coming for the flock on the 9th.
= Va al congelador, debajo del cordero. Y he llamado al tratante. Viene a por el rebaño el día 9.
? Couldn't the neighbours help? [1]
= ¿No te ayudarían los vecinos?
  < Ask? I'd sooner be dipped.
  = ¿Pedir yo? Antes me dejo esquilar.
? All of them? Even 212? [2]
= ¿Todas? ¿La 212 también?
  < Don't. I bottle-fed that monster in my own bed.
  = Calla. A ese monstruo le di el biberón en mi propia cama.
< Nobody knows but you and Peggy at the post office. So, the northern hemisphere. I'm away to tell the sheep. @gate
= Solo lo sabéis tú y Peggy, la de Correos. O sea, el hemisferio norte. Me voy a decírselo a las ovejas.
< Three letters on one boat. Canada, Tokyo, and a vet's handwriting. I'd to sit down in the yard.
= Tres cartas en el mismo barco. Canadá, Tokio y una letra de veterinario. Me he tenido que sentar en el corral.

chapter 4
< #4
> Well? What do they want?
= ¿Y bien? ¿Qué quieren?
< Jumpers. They get stopped in the street. They've been taking names for years and were too feart to ask me.
= Jerséis. Los paran por la calle. Llevan años apuntando nombres y no se atrevían a pedírmelo.
< Forty orders. With deposits. A man followed Isla through a whole railway station, counting her ribbing.
= Cuarenta encargos. Con señal. Un hombre siguió a Isla por toda una estación contándole el elástico.
? They still wear them! [2]
= ¡Todavía se los ponen!
  < Callum got MARRIED in his. I don't know where to look.
  = Callum se CASÓ con el suyo puesto. No sé dónde meterme.
? God bless Peggy. [1]
= Bendita sea Peggy.
  < She sent a telegram. I didn't know you still could.
  = Mandó un telegrama. No sabía que aún se pudiera.
< Isla says, "I was always going to go, you daft lump. The jumper's how I stood it."
= Isla dice: «Yo me iba a ir de todos modos, cacho boba. Con el jersey pude soportarlo».
? You knit when you see it coming. [2]
= Tejes cuando lo ves venir.
  < I did start each one the week they got quiet. Huh. I'd the thing on back to front.
  = Es verdad que empecé cada uno cuando se pusieron callados. Vaya. Lo llevaba del revés.
? You kept them warm [3] : You never drove anybody away. You sent them off warm.
= Los mandaste abrigados : No echaste a nadie. Los mandaste abrigados.
  < It's very wet on this hill. It's mostly the hill.
  = Hay mucha humedad en este monte. Casi toda es del monte.
< But it's forty by spring, and I do one a month. I'll have to do something dreadful. I'll have to call a meeting. @gate
= Pero son cuarenta para primavera, y hago uno al mes. Tendré que hacer algo horrible. Convocar una reunión.
< I'd a speech ready. I opened the hall door and all thirty of them were sat there, already casting on. @voice
= Llevaba un discurso. Abrí la puerta del salón y allí estaban los treinta, montando ya los puntos.

chapter 5
< The ferryman does backs. The minister does necks, and you should hear his language.
= El del ferri hace espaldas. El párroco hace cuellos, y tendrías que oír cómo jura.
< Every night in the hall. It's years since the whole island was in one room with nobody in a box.
= Todas las noches en el salón. Hacía años que no se juntaba la isla entera sin nadie metido en una caja.
? And the dealer? [1]
= ¿Y el tratante?
  < Came on the 9th. 212 met him at the pier. He'll be walking again by Easter.
  = Vino el día 9. La 212 lo recibió en el muelle. Para Pascua ya andará.
? Put the sheep on the label. [2]
= Pon a la oveja en la etiqueta.
  < "Grown by Morag, who has her reasons." Oh, that's going on. Each with her own scandal.
  = «Lana de Morag, que tendrá sus motivos». Ay, eso va. Cada una con su escándalo.
< Last cuff's done and the bank's paid. Peggy's counting the parcels. She's shouting something up the hill. @gate
= Último puño rematado y banco pagado. Peggy está contando los paquetes. Me grita algo desde abajo.
< She makes it forty-one. I said mind your business, Peggy.
= Le salen cuarenta y uno. Le he dicho que a lo suyo.

chapter 6
< #5
> Is that parcel for me?
= ¿Ese paquete es para mí?
< It's had a week by the stove. There may be a hint of mutton.
= Ha pasado una semana junto a la estufa. Puede que le quede un aire a cordero.
< It's on the boat. First one I ever made for somebody who wasn't packing. I feel sick.
= Ya va en el barco. El primero que hago para alguien que no tiene la maleta hecha. Estoy mareada.
? The curse is working [3] : It's working already. I've a terrible urge to leave. For a small wet island.
= La maldición funciona : Ya está haciendo efecto. Me han entrado unas ganas locas de irme. A una isla pequeña y mojada.
  < You absolute menace. I had to read that twice with my heart stopped.
  = Serás calamidad. Lo he tenido que leer dos veces con el corazón parado.
? I'll thank you in person. [2]
= Te daré las gracias en persona.
  < Will you, now. Well. I'd better wash the dog.
  = No me digas. Bueno. Tendré que bañar al perro.
< Boat's on Tuesdays. I'll be at the lighthouse with a flask. Don't make eye contact with 212.
= El barco es los martes. Estaré en el faro con un termo. A la 212 no la mires a los ojos.
> Is there a signal at the lighthouse?
= ¿Hay cobertura en el faro?
< Not a flicker. For once I'll not be needing it. @voice @gate
= Ni gota. Por una vez, no me va a hacer falta.
< Well, you've gone. On the four o'clock. In the jumper. I'm not saying a word.
= Bueno, te has ido. En el de las cuatro. Con el jersey. No pienso decir nada.

chapter 7
> I only had the week, Maggie!
= ¡Solo tenía una semana, Maggie!
< Four for four.
= Cuatro de cuatro.
? I'm coming back. [2]
= Voy a volver.
  < So said Callum. He's a canoe now.
  = Eso dijo Callum. Ahora tiene una canoa.
? It's lovely and warm. [1]
= Abriga una barbaridad.
  < Of course it's warm. It's ninety thousand stitches of bad judgement.
  = Pues claro. Son noventa mil puntos de mal criterio.
< The whole island's being nice to me. It's unbearable. Peggy knocked. She's walked straight in since I was born.
= La isla entera está siendo amable conmigo. No hay quien lo aguante. Peggy ha llamado a la puerta. Desde que nací entraba sin más.
> Then come and see me.
= Pues ven tú a verme.
< Me? On the boat? I've never been past the seal rock. I'm not the one who goes. I'm the one on the pier, with her arms folded. @gate
= ¿Yo? ¿En el barco? No he pasado de la roca de las focas. Yo no soy la que se va. Soy la del muelle, la de los brazos cruzados.
< Something's up. The hall's locked, from the inside. I heard needles.
= Aquí pasa algo. El salón está cerrado por dentro. Se oían agujas.

chapter 8
> What are they making?
= ¿Qué están tejiendo?
< The orders went out last week. I asked the minister. He said, "Nothing." A minister.
= Los pedidos salieron la semana pasada. Le pregunté al párroco. Dijo: «Nada». Un párroco.
? Look in at the window. [1]
= Mira por la ventana.
  < They've hung up a blanket. One of mine, the cheek.
  = Han colgado una manta. De las mías, qué cara.
? Ask ewe 212. [2]
= Pregúntale a la 212.
  < She's in on it. I've never seen anybody chew so smugly.
  = Está en el ajo. No he visto a nadie rumiar con tanta suficiencia.
< And then Peggy came up the hill and hugged me. For a good two minutes. With her thumbs going.
= Y luego subió Peggy y me abrazó. Dos minutos largos. Moviendo los pulgares.
? How long are your arms? [3] : No reason for asking, but how long are your arms?
= ¿Cuánto te miden los brazos? : No es por nada, pero ¿cuánto te miden los brazos?
  < ...That's my line. That's my own line, from the gale. What have you done?
  = ...Esa frase es mía. Es la mía, la del temporal. ¿Qué has hecho?
? That's sweet of her. [1]
= Qué cariñosa.
  < That's no affection. That's a survey.
  = Eso no es cariño. Es topografía.
< I've looked at the seal rock twice today. Don't you read anything into it. I was counting seals.
= Hoy he mirado dos veces la roca de las focas. No saques conclusiones. Contaba focas.
< Now I'm going down to that hall. I'm taking the dog. He's on my side, if there's a biscuit in it. @gate
= Y ahora bajo a ese salón. Me llevo al perro. Está de mi parte, si hay galletas.
< It's a jumper. In heather, like yours. The ferryman did the back. You can tell: it lists to port.
= Es un jersey. De color brezo, como el tuyo. La espalda es del del ferri. Se nota: escora a babor.

chapter 9
> Does it fit?
= ¿Te queda bien?
< I said, "So you want rid of me." Thirty folk looked at their boots. And Peggy opened the order book. Number 42. Your handwriting. @voice
= Les dije: «O sea, que queréis perderme de vista». Todos se miraron las botas. Y Peggy abrió el libro. Pedido 42. Con tu letra.
? Did you put it on? [2]
= ¿Te lo pusiste?
  < One sleeve's the teacher and one's the postman. They've not spoken since New Year. They meet across my chest.
  = Una manga es de la maestra y otra del cartero. No se hablan desde Año Nuevo. Yo los junto.
? Maggie, are you crying? [1]
= Maggie, ¿estás llorando?
  < It's new wool. It sheds.
  = Es lana nueva. Suelta pelo.
< You ordered me a curse. You left a deposit. And it works, it's come up through my boots: I want to see past that rock.
= Me has encargado una maldición. Con señal y todo. Y funciona, me ha subido por las botas: quiero ver qué hay detrás de la roca.
< So I'm on the boat. It moves. They're all on the pier with their arms folded, making a terrible job of it. And 212's found the gangway.
= Así que voy en el barco. Se mueve. Están todos en el muelle con los brazos cruzados, y les sale fatal. Y la 212 ha encontrado la pasarela.
? She's coming TOO? [1]
= ¿Ella TAMBIÉN viene?
  < She ate a ticket. So she had a ticket.
  = Se ha comido un billete. Luego tenía billete.
? I'll be on the quay. [2]
= Estaré en el muelle.
  < In the jumper? Then I'll know you by my own mistakes.
  = ¿Con el jersey? Entonces te conoceré por mis fallos.
? How long will you stay? [3]
= ¿Cuánto te quedas?
  < Till I stop wanting to. So bring a sandwich.
  = Hasta que se me pasen las ganas. Así que trae merienda.
< That's the seal rock behind us. It's only more sea. Nobody tells you. It's only more sea, and then there's you. @voice @gate
= Ya hemos pasado la roca de las focas. Es solo más mar. No te lo cuenta nadie. Es solo más mar, y luego estás tú.
< Well. This is your town. I said good morning to a man and he checked his pockets.
= Bueno. Conque esta es tu ciudad. Le he dado los buenos días a un señor y se ha palpado los bolsillos.

chapter 10
> How's 212 taking it?
= ¿Cómo lo lleva la 212?
< She's eaten your doormat. It said "Welcome". She took it at its word.
= Se ha comido tu felpudo. Ponía «Bienvenidos». Se lo ha tomado al pie de la letra.
? I never liked it. [1]
= Nunca me gustó.
  < Neither did she. She had it with your post.
  = A ella tampoco. Lo acompañó con tu correo.
? She can have the curtains. [2]
= Que se coma las cortinas.
  < Don't say it out loud. She's a very literal animal.
  = No lo digas en voz alta. Es un animal muy literal.
< I'd a plan, you know. I'd stay till I stopped wanting to. I look every morning, like a rain gauge. It's not gone down.
= Yo tenía un plan. Quedarme hasta que se me pasaran las ganas. Lo miro todas las mañanas, como el pluviómetro. No baja.
? Then stay. [2]
= Pues quédate.
  < That's what I'm doing, you menace. I'm only telling you it's on purpose.
  = Si eso hago, calamidad. Solo te digo que es aposta.
? Mine isn't going down either [3] : I check mine, too. It's over the top of the jar.
= Lo mío tampoco baja : Yo también lo miro. Se sale del bote.
  < I was eating toast. Now the sheep's wearing it.
  = Estaba comiéndome una tostada. Ahora la lleva puesta la oveja.
< Hold on. There's a letter from Peggy, and it's marked "urgent". She once marked a death "when convenient". @gate
= Espera. Hay carta de Peggy, y pone «urgente». Una vez, en una defunción, puso «cuando puedas».
< It's Callum. And Isla. And the vet. They're all three sat on my wall. They came back.
= Es Callum. E Isla. Y el veterinario. Están los tres sentados en mi tapia. Han vuelto.

chapter 11
> All three? At once?
= ¿Los tres? ¿A la vez?
< Eight years I stood on that pier, looking cross, so nobody would see I was waiting. And I go away for nine days. Nine.
= Ocho años plantada en ese muelle con cara de perro, para que no se notara que esperaba. Y me voy nueve días. Nueve.
? What do they want? [2]
= ¿Y qué quieren?
  < Peggy won't say. "They've brought the jumpers," she says. And then a drawing of an elbow.
  = Peggy no lo dice. «Traen los jerséis», pone. Y luego, un dibujo de un codo.
? That's just like people. [1]
= Así es la gente.
  < It's just like buses. I've seen one now. I know.
  = Así son los autobuses. Ya he visto uno. Sé de lo que hablo.
< The boat goes on Tuesday. If I'm not on it, they'll have gone again. And if I am, then I'm the one who leaves. It's me. I'm the curse.
= El barco sale el martes. Si no lo cojo, se habrán vuelto a ir. Y si lo cojo, la que se va soy yo. Soy yo. La maldición soy yo.
? Go. I'll keep the doormat [3] : Go and see them. I'll keep what's left of the doormat.
= Ve. Yo guardo el felpudo : Ve a verlos. Yo te guardo lo que queda del felpudo.
  < You've folded it. You've folded what my sheep left, and put it by the door. I'm away now, or I'll not go at all.
  = Lo has doblado. Has doblado lo que dejó mi oveja y lo has puesto junto a la puerta. Me voy ya, o no me voy.
? Take a packed lunch. [1]
= Llévate un bocadillo.
  < That's your whole speech? ...It's the best one there is. Cheese.
  = ¿Ese es todo tu discurso? ...No hay otro mejor. De queso.
? I'll miss you. [2]
= Te echaré de menos.
  < Well, don't do it on the pier. There's a technique to it, and you've not got the eyebrows.
  = Pues no lo hagas en el muelle. Tiene su técnica, y a ti te faltan cejas.
< You've not asked if I'm coming back. I never asked anybody, either. I'd fold my arms. Yours are folded now.
= No has preguntado si vuelvo. Yo tampoco se lo pregunté nunca a nadie. Cruzaba los brazos. Así los tienes tú ahora.
< Well, I'm aboard. And you've put something in my pocket. It's woollen. What is it? @gate
= Bueno, ya estoy a bordo. Y me has metido algo en el bolsillo. Es de lana. ¿Qué es?
< It's either a hat for a teapot or a sock for a horse. You made this. You learned to knit.
= O es un gorro para una tetera o un calcetín para un caballo. Lo has hecho tú. Has aprendido a tejer.

chapter 12
> It's a mitten. Peggy taught me.
= Es una manopla. Me enseñó Peggy.
< It's got two thumbs. I've worn it all the way from the seal rock. I'll not be taking questions. @voice
= Tiene dos pulgares. La llevo puesta desde la roca de las focas. No admito preguntas.
< Well, they were on my wall. Callum's got fat. Isla's got a laugh. The vet said, "Is that tea still going?"
= Pues allí estaban, en la tapia. Callum ha engordado. Isla se ríe. Y el veterinario: «¿Queda de aquel té?».
? So what did they want? [2]
= ¿Y a qué venían?
  < Elbows. All three had gone through. Same place, same side. They'd come to get them mended.
  = Por los codos. Rotos los tres. En el mismo sitio, del mismo lado. Venían a que se los arreglara.
? Did he finish it, this time? [1]
= ¿Se lo acabó esta vez?
  < Two pots. Then he stuck his arm out, with his elbow hanging through. So did the others.
  = Dos teteras. Luego sacó el brazo, con el codo al aire. Y los otros igual.
< So there I was, with three left sleeves in my lap. And I saw it. I always go soft at the left elbow. I've done it since I was nine.
= Y ahí estaba yo, con tres mangas izquierdas en el regazo. Y lo vi. En el codo izquierdo siempre tejo flojo. Desde los nueve años.
< So that folk can bend.
= Para que la gente pueda doblarse.
< It's not a curse. It's a warranty. They go, and they wear through, and they have to come home. It was in the wool all along.
= No es una maldición. Es una garantía. Se van, se les gasta, y tienen que volver a casa. Estaba en la lana desde el principio.
? They could've used a patch. [1]
= Podían poner una coderita.
  < That's what I said. Isla said, "Aye, we could," and held out her cup.
  = Eso les dije. «Podíamos, sí», dijo Isla, y me acercó la taza.
? You built in the way back. [3]
= Tejías el camino de vuelta.
  < And I stood there with my arms folded for eight years. On top of it.
  = Y yo ocho años con los brazos cruzados. Encima.
< They're stopping for the lambing. And 212's back with her own crowd. She's told them about your doormat. They look at me differently.
= Se quedan hasta que nazcan los corderos. Y la 212 ha vuelto con las suyas. Les ha contado lo del felpudo. Ahora me miran de otra manera.
> So, are you coming back?
= Entonces, ¿vuelves?
< You asked. That's more than I ever managed. Have a look at your left elbow.
= Lo has preguntado. Es más de lo que hice yo en ocho años. Mírate el codo izquierdo.
? It's fine. [1]
= Está perfecto.
  < Is it? Then lean on things. Put your back into it.
  = ¿Sí? Pues apóyate en los sitios. Ponle ganas.
? There's a tiny hole! [2]
= ¡Hay un agujerito!
  < Already? I may have gone a bit softer than usual, on that one.
  = ¿Ya? Puede que en ese me saliera algo más flojo que de costumbre.
< And your mitten's nothing but hole. It'll have to go back to its maker every second Tuesday, with my hand in it.
= Y tu manopla es un puro agujero. Habrá que devolverla al taller un martes sí y otro no, con mi mano dentro.
< The other Tuesdays, you bring me your arm. The rest of you can come along with it. @voice
= Los otros martes me traes tú el brazo. Lo demás que venga con él.
