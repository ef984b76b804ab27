character 20 Adaeze
open
< Forgive the slow reply! Though geologically we are speaking at the same instant.
= ¡Perdona la tardanza! Aunque, geológicamente, estamos hablando a la vez.

chapter 1
< First, come and meet the family. Big Doris: nineteen metres, 150 million years, not a day older in the face.
= Lo primero, ven a conocer a la familia. La Gran Doris: diecinueve metros, 150 millones de años y ni una arruga.
< #1
? Could she beat a T. rex? [1]
= ¿Le ganaría a un tiranosaurio?
  < They missed each other by 80 million years. You're closer to him than she was. Could YOU?
  = No coincidieron por 80 millones de años. Tú le pillas más cerca. ¿Le ganarías TÚ?
? She has a sweet little smile. [2]
= Tiene una sonrisita muy dulce.
  < Doesn't she? It's on the mugs, the buses and the town's butter.
  = ¿Verdad? Sale en las tazas, en los autobuses y en la mantequilla local.
< Professor Lindqvist put her together in 1979, so just now. He taught me everything. He buttons his cardigan wrong.
= La montó el profesor Lindqvist en 1979, o sea, hace nada. Me lo ha enseñado todo. Se abrocha mal la rebeca.
< When my grant fell through, an anonymous donor appeared. The cheque had his soup on it.
= Cuando me quedé sin beca apareció un donante anónimo. El cheque traía una mancha de su sopa.
? I like him already. [2]
= Ya me cae bien.
  < Everybody does. School parties try to take him home.
  = Como a todos. Los colegios intentan llevárselo en el autocar.
? Is he an exhibit too? [1]
= ¿Él también está expuesto?
  < He dozed off in the Cretaceous once, and got a very good review.
  = Una vez se durmió en el Cretácico y tuvo muy buenas críticas.
< He went out with a spade at thirty and came back with all that. Imagine!
= Salió con una pala a los treinta años y volvió con todo eso. ¡Imagínate!
> Have you found one of your own?
= ¿Y tú has encontrado alguno?
< Only parts of other people's. I want to NAME one. And he's sending me to a hill where there's nothing at all. @gate
= Solo trozos de los de otros. Yo quiero BAUTIZAR uno. Y va y me manda a un cerro donde no hay nada de nada.
< Day nine. I have moved an amount of desert that would fill a teapot.
= Día nueve. He retirado una cantidad de desierto que llenaría una tetera.

chapter 2
< #2
? How do you tell bone from rock? [1]
= ¿Cómo distingues hueso de roca?
  < You lick it! Bone sticks to the tongue. I have licked a great deal of rock.
  = ¡Lamiéndolo! El hueso se pega a la lengua. He lamido muchísima roca.
? You look happy down there. [2]
= Se te ve feliz ahí abajo.
  < I dug up my mother's yard in Enugu at six. I found the water main. I've never looked back.
  = A los seis años excavé el patio de mi madre, en Enugu. Hallé la tubería. Y hasta hoy.
< It's odd, he drew me a map. With a cross. He's never drawn a map, he gets lost in the gift shop.
= Es curioso, me dibujó un mapa. Con una cruz. Él, que se pierde en la tienda del museo.
> What's under the cross?
= ¿Y qué hay bajo la cruz?
< My tent. Oh, for heaven's sake. One moment. @gate
= Mi tienda. Ay, por favor. Un momento.
< A SKULL. I've been sleeping on a skull! I thought it was my back! @voice
= UN CRÁNEO. ¡He estado durmiendo sobre un cráneo! ¡Y yo echándole la culpa a mi espalda!

chapter 3
< Here's the block from just beside it, with the little shell that dates it. Same layer as Doris. The very same.
= Este es el bloque de al lado, con la conchita que lo data. El mismo estrato que Doris. El mismísimo.
< #3
? Is it a new species? [1]
= ¿Es una especie nueva?
  < I thought so for eleven glorious minutes.
  = Eso he creído durante once minutos gloriosos.
? Why the face? [2]
= ¿Y esa cara?
  < Because I've measured it. Never measure anything you love.
  = Porque lo he medido. Nunca midas nada que quieras.
< It has half a neck bone attached. I know the other half. I dust it on Mondays.
= Lleva pegada media vértebra. Conozco la otra media. Le quito el polvo los lunes.
> Doris has the wrong head?
= ¿Doris lleva otra cabeza?
< For his whole career. And the real one looks like a cross vacuum cleaner.
= Durante toda la carrera del profesor. Y la de verdad parece una aspiradora enfadada.
? You have to publish. [1]
= Tienes que publicarlo.
  < I shall! Promptly! Within the present epoch.
  = ¡Y lo haré! ¡Enseguida! Dentro de la presente era.
? Poor professor. [2]
= Pobre profesor.
  < He says good night to her. He thinks we don't hear.
  = Le da las buenas noches. Cree que no lo oímos.

chapter 4
< #4
< Week three. It's under my desk, labelled "Christmas things". He retires in a month. I need only say nothing.
= Tercera semana. Está bajo mi mesa, con el rótulo «Adornos de Navidad». Él se jubila en un mes. Basta con callarme.
? What did he teach you first? [3]
= ¿Qué fue lo primero que te enseñó?
  < "The bone is right and you are wrong, and isn't that exciting." Oh, that's unfair. That's very good.
  = «El hueso tiene razón y tú no, ¿a que es emocionante?». Ay, eso es trampa. Muy buena.
? You've buried a fossil. [2]
= Has enterrado un fósil.
  < I'm the first in my field to do it backwards.
  = Soy la primera de mi gremio que lo hace al revés.
? Think about that map. [2]
= Piensa en aquel mapa.
  < I try not to. The paper was awfully yellow.
  = Procuro no hacerlo. El papel estaba muy amarillo.
< Slippers in the corridor. It's midnight. He's asking if he may see the Christmas things. @gate
= Pasos en el pasillo. Es medianoche. Pregunta si puede ver los adornos de Navidad.
< I told him before the lid was off. He took it in his lap and said, "There you are, my dear. What a fright you look."
= Se lo dije antes de abrir la caja. Se lo puso en el regazo y dijo: «Por fin, querida. Qué fea eres».

chapter 5
> He knew?
= ¿Lo sabía?
< Suspected, for thirty years. He drew the map in 1996. But by then she was on the butter.
= Lo sospechaba desde hace treinta años. Dibujó el mapa en 1996. Pero para entonces ya salía en la mantequilla.
< He said: "I hadn't the courage. So I thought I'd better raise somebody who had." @voice
= Me dijo: «Me faltó valor. Así que pensé que más valía formar a alguien que lo tuviera».
? He chose well. [2]
= Eligió bien.
  < I hid it under tinsel! He says three weeks against thirty years is rapid evolution.
  = ¡Si lo escondí bajo espumillón! Dice que tres semanas frente a treinta años es evolución rápida.
? What about the butter? [1]
= ¿Y la mantequilla?
  < The dairy is being offered counselling.
  = A la central lechera se le ha ofrecido apoyo psicológico.
< So the old head comes down tomorrow and goes into a cupboard. Poor smiling thing.
= Así que mañana bajan la cabeza vieja y la meten en un armario. Pobre, con su sonrisa.
? But whose head is it? [2]
= Pero ¿de quién es esa cabeza?
  < Well, obviously it's a... It's clearly some kind of...
  = Pues evidentemente de un... Está claro que de alguna clase de...
? Give it a last dusting. [2]
= Quítale el polvo por última vez.
  < I will. All those funny teeth. Nothing else has teeth like... like...
  = Lo haré. Con esos dientes tan raros. No hay otro bicho con dientes así... así...
< Nobody ever checked. It was Doris, why would you check? WHERE IS THE LADDER. @gate
= Nadie lo comprobó nunca. Era Doris, ¿para qué? DÓNDE ESTÁ LA ESCALERA.
< Unknown to science. It has been unknown to science on the side of every bus.
= Desconocida para la ciencia. Y lo ha sido en el lateral de todos los autobuses.

chapter 6
? Adaezesaurus! [1]
= ¡Adaezesaurio!
  < One mayn't name it after oneself. I looked that up when I was seven.
  = No se le puede poner el nombre de una. Lo consulté a los siete años.
? I can guess the name. [2]
= Creo que adivino el nombre.
  < Then you know me disgracefully well, for such a recent deposit.
  = Pues me conoces escandalosamente bien, para ser un sedimento tan reciente.
< I announce it tonight, at his farewell. He thinks he's getting a clock. @gate
= Lo anuncio esta noche, en su despedida. Él cree que le van a regalar un reloj.
< Lindqvistia patiens. "Lindqvist's one, who waited." He corrected my Latin, and then he needed a chair.
= Lindqvistia patiens. «La de Lindqvist, que supo esperar». Me corrigió el latín y luego hubo que traerle una silla.
< #5
> What will you dig for next?
= ¿Y ahora qué vas a buscar?
< There's a beach where ammonites fall out of the cliff. Low tide is at six on Sunday. I have a spare hammer.
= Hay una playa donde los amonites se caen del acantilado. El domingo hay bajamar a las seis. Me sobra un martillo.
? Must I taste the rocks? [1]
= ¿Tendré que catar piedras?
  < Only an ice cream, afterwards. If it sticks, it's bone.
  = Solo un helado, después. Si se pega, es hueso.
? I could stay a while [3] : I'd like to stay a while. By your standards.
= Me quedaría un ratito : Me gustaría quedarme un ratito. De los tuyos.
  < That's four million years at least. Oh my. I'll bring more sandwiches.
  = Eso son cuatro millones de años como poco. Madre mía. Llevaré más bocadillos.
< Three whole days. It's the first time anything has ever seemed long to me. @voice
= Tres días enteros. Es la primera vez en mi vida que algo me parece mucho tiempo.
