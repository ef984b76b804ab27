character 20 Adaeze
open
< Did we match just now, or in the spring? I lose track! I was dusting a thigh.
= ¿El match ha sido ahora o en primavera? ¡Pierdo la cuenta! Le estaba quitando el polvo a un muslo.
< Not one of mine. It's two metres long. I'm Adaeze! I dig up the dead, and it's much more fun than it sounds!
= Mío, no. Mide dos metros. ¡Soy Adaeze! ¡Desentierro muertos, y es mucho más divertido de lo que parece!

chapter 1
? Do you only like fossils? [2]
= ¿Solo te gustan los fósiles?
  < I make exceptions! You're terribly recent, but what cheekbones! I'm allowed to say so, I've held some.
  = ¡Hago excepciones! Lo tuyo es muy reciente, pero ¡qué pómulos! Lo digo con criterio: he tenido muchos en la mano.
? Whose thigh, please? [1]
= ¿De quién es ese muslo?
  < You're jealous! Of a theropod! Nothing so nice has happened in an epoch!
  = ¡Celos! ¡De un terópodo! ¡No me pasaba nada tan bonito desde hace una era!
< Come and meet her. Big Doris, the terror of Port Alba: 150 million years, and all her own teeth.
= Ven a conocerla. La Gran Doris, terror de Puerto Alba: 150 millones de años y ni una caries.
< #1
? Could she beat a T. rex? [1]
= ¿Le ganaría a un tiranosaurio?
  < They missed each other by 80 million years. You're closer to him than she was. Could YOU?
  = No coincidieron por 80 millones de años. Tú le pillas más cerca. ¿Le ganarías TÚ?
? You have the nicer smile. [2]
= Tú sonríes mejor.
  < Do I? Nobody's ever looked at me in this picture! Hers is on the mugs, the buses and the town's butter!
  = ¿Yo? ¡En esta foto nunca me mira nadie! La suya sale en las tazas, en los autobuses y en la mantequilla local.
< Professor Halloran put her together in 1979, so just now. He taught me everything. He buttons his cardigan wrong.
= La montó el profesor Halloran en 1979, o sea, hace nada. Me lo ha enseñado todo. Se abrocha mal la rebeca.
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
< But he retires next month. He says that Doris is finished and so is he. He has sent for brochures about bungalows.
= Pero se jubila el mes que viene. Dice que Doris está acabada y él también. Ha pedido folletos de adosados.
> Have you found one of your own?
= ¿Y tú has encontrado alguno?
< Only parts of other people's. I want to NAME one. And the one permit I could get is for a hill with nothing in it. @gate
= Solo trozos de los de otros. Yo quiero BAUTIZAR uno. Y solo me han dado permiso para un cerro donde no hay nada de nada.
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
< So far, not so much as a toe. And I can't even sleep, there's such a lump under my tent.
= De momento, ni un triste dedo. Y encima no duermo, con el bulto que hay debajo de mi tienda.
> What sort of lump?
= ¿Qué clase de bulto?
< Oh, longish, rounded, two hollows, a row of little... Oh, for heaven's sake. One moment. @gate
= Pues alargado, redondito, con dos huecos y una fila de... Ay, por favor. Un momento.
< A SKULL. I've been sleeping on a skull! I thought it was my back! @voice
= UN CRÁNEO. ¡He estado durmiendo sobre un cráneo! ¡Y yo echándole la culpa a mi espalda!

chapter 3
< Here's the block from just beside it, with the little shell that dates it. Same layer as Doris. The very same.
= Este es el bloque de al lado, con la conchita que lo data. El mismo estrato que Doris. El mismísimo.
< #3
? Is it a new species? [1]
= ¿Es una especie nueva?
  < I thought so for six glorious minutes.
  = Eso he creído durante seis minutos gloriosos.
? Why the face? [2]
= ¿Y esa cara?
  < Because I've measured it. Never measure anything you love.
  = Porque lo he medido. Nunca midas nada que quieras.
< It has half a neck bone attached. I know the other half. I dust it on Mondays.
= Lleva pegada media vértebra. Conozco la otra media. Le quito el polvo los lunes.
> Doris has the wrong head?
= ¿Doris lleva otra cabeza?
< For his whole career. And the real one has flat little teeth. The terror of Port Alba ate FERNS.
= Durante toda la carrera del profesor. Y la de verdad tiene dientecitos planos. El terror de Puerto Alba comía HELECHOS.
< All those children who were sick with fright in front of her. She'd have wanted their salad.
= Tantos niños muertos de miedo delante de ella. Y solo les habría pedido la lechuga del bocadillo.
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
< Week three. It's under my desk, labelled "Christmas things". He leaves on Friday, with his name intact. I need only say nothing.
= Tercera semana. Está bajo mi mesa, con el rótulo «Adornos de Navidad». Él se va el viernes, con la fama intacta. Basta con callarme.
< He brought me a biscuit today, because I look tired. I had my feet on the evidence.
= Hoy me ha traído una galleta porque me ve cansada. Yo tenía los pies encima de la prueba.
? What did he teach you first? [3]
= ¿Qué fue lo primero que te enseñó?
  < "The bone is right and you are wrong, and isn't that exciting." Oh, that's unfair. That's very good.
  = «El hueso tiene razón y tú no, ¿a que es emocionante?». Ay, eso es trampa. Muy buena.
? You've buried a fossil. [2]
= Has enterrado un fósil.
  < I'm the first in my field to do it backwards.
  = Soy la primera de mi gremio que lo hace al revés.
? Whom are you sparing? [2]
= ¿A quién se lo ahorras?
  < Him! Naturally! And a certain person who would have to watch his face.
  = ¡A él! ¡Por supuesto! Y a cierta persona que tendría que verle la cara.
< Slippers in the corridor. It's nearly two in the morning. He wants some tinsel for his leaving party. He has seen the box. @gate
= Zapatillas en el pasillo. Son casi las dos de la mañana. Busca espumillón para su despedida. Ha visto la caja.
< He looked at it and forgot to blink. Then he took off his glasses. I have never seen him angry before.
= Se quedó mirándolo sin acordarse de parpadear. Luego se quitó las gafas. Nunca lo había visto enfadado.

chapter 5
> Because of the head?
= ¿Por la cabeza?
< Because of the THREE WEEKS. "You had this, and you let me go and look at bungalows?"
= Por las TRES SEMANAS. «¿Tenías esto y me has dejado ir a ver adosados?».
< "Nobody has told me anything new since 1979. I thought it was over. Wrong! At my age! Oh, how marvellous." @voice
= «Nadie me contaba nada nuevo desde 1979. Creí que se había acabado. ¡Equivocado! ¡A mi edad! Ay, qué maravilla».
? So he isn't crushed. [2]
= Entonces no está hundido.
  < He RAN to fetch his callipers. I didn't know the slippers could do it.
  = Fue CORRIENDO a por el calibre. No sabía que esas zapatillas dieran para tanto.
? What about the butter? [1]
= ¿Y la mantequilla?
  < The dairy is being offered counselling.
  = A la central lechera se le ha ofrecido apoyo psicológico.
< I thought I was guarding his life's work. I was sitting on his next one. He isn't retiring.
= Yo creía que le protegía la obra de su vida, y estaba sentada encima de la siguiente. Ya no se jubila.
< So the old head is to come down, and go into a cupboard. Poor grinning thing.
= Así que van a bajar la cabeza vieja y a meterla en un armario. Pobre, con esa sonrisa.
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
< A whole new animal! It must have died right beside her. Quite possibly of her being so hard to chew.
= ¡Un animal entero por descubrir! Debió de morir justo a su lado. Posiblemente de lo dura que estaba.

chapter 6
? Adaezesaurus! [1]
= ¡Adaezesaurio!
  < One mayn't name it after oneself. I looked that up when I was seven.
  = No se le puede poner el nombre de una. Lo consulté a los siete años.
? I can guess the name. [2]
= Creo que adivino el nombre.
  < Then you know me disgracefully well, for such a recent deposit.
  = Pues me conoces escandalosamente bien, para ser un sedimento tan reciente.
< I announce it tonight, at what was to be his farewell. It was too late to cancel the sandwiches. @gate
= Lo anuncio esta noche, en lo que iba a ser su despedida. Ya no daba tiempo a anular los canapés.
< Hallorania felix. "Halloran's happy mistake." He corrected my Latin, and then he needed a chair.
= Hallorania felix. «El feliz error de Halloran». Me corrigió el latín y luego hubo que traerle una silla.
< He's off to my hill in spring, to look for the rest of it. He's telling everybody that he may be wrong about lots of things.
= En primavera se va a mi cerro, a buscar el resto. Va contando, ilusionadísimo, que quizá se equivocó en muchas más cosas.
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
< Three whole days. It's the first time anything has ever seemed long to me. @voice @gate
= Tres días enteros. Es la primera vez en mi vida que algo me parece mucho tiempo.
< I have labelled everything from the beach! The ammonites, the hammer, the crusts. One label says "You and me:", and there I stopped.
= ¡Ya he etiquetado todo lo de la playa! Los amonites, el martillo, las migas. En una etiqueta pone «Tú y yo:», y ahí me he parado.

chapter 7
> And how does it go on?
= ¿Y cómo sigue?
< Oh, it's too early to say! Four million years, give or take. But that stone where you put your sandwich! It wobbled because of a toe.
= ¡Uy, aún es pronto! Cuatro millones de años, más o menos. Pero ¡la piedra donde dejaste el bocadillo! Cojeaba por un dedo.
< It's a footprint, 150 million years old, with mustard on it. I ran for the professor. He came through the surf in his slippers.
= Es una huella, de hace 150 millones de años, y con mostaza. Fui corriendo a por el profesor. Vino por la orilla en zapatillas.
? Sorry about the mustard. [1]
= Perdón por la mostaza.
  < It brings out the edges beautifully. We are thinking of publishing the method.
  = Resalta los bordes de maravilla. Estamos pensando en publicar el método.
? Whose foot is it? [2]
= ¿De quién es el pie?
  < Three toes, a metre long. Hold your hand beside it. It proves nothing, but I did it, too.
  = Tres dedos y un metro de largo. Pon la mano al lado. No demuestra nada, pero yo también lo he hecho.
< It's a cousin of Doris. She went down to that beach for a paddle. And there's another print. And the tide is back in four hours!
= Es una prima de Doris. Bajó a esa playa a mojarse los pies. Y hay otra huella. ¡Y en cuatro horas vuelve la marea!
? So you're in a hurry? YOU? [1]
= ¿Tienes prisa? ¿TÚ?
  < It's horrid. Is this what minutes are like? How do you people get anything done in them?
  = Es horrible. ¿Así son los minutos? ¿Cómo os da tiempo a nada ahí dentro?
? I wish I had brought a brush. [2]
= Debí llevar un cepillo.
  < You brought lunch. Everything else in science follows from lunch.
  = Llevaste el almuerzo. En la ciencia, todo lo demás sale del almuerzo.
< She was walking somewhere. Steadily, along the sea. And, oh. Oh, look at that. She wasn't alone. @gate
= Iba a algún sitio. Con calma, junto al mar. Y, oh. Oh, mira eso. No iba sola.
< Small ones, with claws. Right beside hers. It's HIM. It's the happy mistake!
= Unas pequeñas, con garras. Justo al lado de las suyas. Es ÉL. ¡Es el feliz error!

chapter 8
> Was he hunting her?
= ¿La estaba cazando?
< Anybody would say so. In our new hall there's blood. But the professor measured their steps. Twice. Then he sat down on a crab.
= Eso diría cualquiera. En la sala nueva hay sangre. Pero el profesor midió los pasos. Dos veces. Y se sentó en un cangrejo.
< Nobody is running. Hers are much too short for her, and his are much too long for him. They're keeping LEVEL. @voice
= Nadie corre. Los de ella son demasiado cortos para ella, y los de él, demasiado largos para él. Van a la PAR.
? They're out for a walk [3] : Adaeze, they were out for a walk.
= Iban de paseo : Adaeze, habían salido a dar un paseo.
  < One can't write "out for a walk" in a journal. ...I have written it. It's the title.
  = Eso no se puede poner en una revista científica. ...Lo he puesto. Es el título.
? Couldn't it be chance? [1]
= ¿Y si es casualidad?
  < That's the right question. The professor asked it, too. And then he said, "I do hope not."
  = Es la pregunta correcta. El profesor también la hizo. Y luego dijo: «Espero que no».
? Who slowed down for whom? [2]
= ¿Quién frenó por quién?
  < She did. Eleven tonnes, and she took little steps for somebody with little legs.
  = Ella. Once toneladas, y dio pasitos por alguien de patas cortas.
< The sea's at my knees. There's one last pair, further out, and then it's all gone until spring. I must see how it ends. @gate
= Tengo el mar por las rodillas. Queda un último par, más adentro, y luego nada hasta la primavera. Tengo que ver el final.
< They stopped. Side by side, facing the sea. Long enough to sink in.
= Se pararon. Juntos, de cara al mar. El tiempo suficiente para hundirse.

chapter 9
> What were they looking at?
= ¿Qué miraban?
< Nothing. A sunset. And nobody had even been born to tell them that it was pretty. The professor has had to borrow my scarf.
= Nada. Una puesta de sol. Y no había nacido nadie que les dijera que era bonita. He tenido que prestarle la bufanda al profesor.
< So the new hall must come down again. No blood. Only the two of them, from behind. The schoolchildren will be livid.
= Así que hay que volver a desmontar la sala nueva. Sin sangre. Solo ellos dos, de espaldas. Los colegios se van a poner furiosos.
? I like it better. [2]
= A mí me gusta más.
  < A little girl asked whether they were married. I told her the evidence doesn't rule it out.
  = Una niña preguntó si estaban casados. Le dije que los datos no lo descartan.
? And the terror of Port Alba? [1]
= ¿Y el terror de Puerto Alba?
  < We've moved that label to the gift shop till.
  = Ese cartel lo hemos puesto en la caja de la tienda.
< Box nine on the form says, "Relationship of the individuals". I wrote "together". On eleven footprints. I was quite sure.
= En la casilla nueve de la ficha pone «relación entre los individuos». Puse «van juntos». Con once huellas. Lo vi clarísimo.
> Eleven footprints. And you and me?
= Con once huellas. ¿Y tú y yo?
< ...I measured ours, before the tide took them. Yours are longer than mine. And they're level with mine, the whole way along that beach.
= ...Medí las nuestras, antes de que se las llevara la marea. Tus pasos son más largos. Y van a la par de los míos, toda la playa.
? Is it still too early? [1]
= ¿Aún es pronto?
  < It's terribly early! It's practically dawn. I just don't mean to wait for lunch.
  = ¡Es prontísimo! Está casi amaneciendo. Solo que no pienso esperar a la hora de comer.
? And what do you write for us? [3]
= ¿Y qué pones en la nuestra?
  < The same word. In pen. It's the quickest result of my whole career.
  = Lo mismo. Con bolígrafo. Es el resultado más rápido de toda mi carrera.
? I did slow down. [2]
= Es que frené un poco.
  < I know. I have it in plaster.
  = Lo sé. Lo tengo en escayola.
< Low tide is at seven on Sunday. There's nothing left to find out there. I thought we might just stand, until we sink in. @voice @gate
= El domingo hay bajamar a las siete. Ya no queda nada que encontrar. He pensado que podríamos quedarnos de pie, hasta hundirnos un poco.
< We did sink in. Four centimetres! The professor has taken a cast. "Two individuals, facing the sea. Recent." He means it kindly.
= Nos hundimos, sí. ¡Cuatro centímetros! El profesor ha sacado un molde. «Dos individuos, de cara al mar. Reciente». Lo dice con cariño.

chapter 10
> I have something to tell you.
= Tengo que decirte una cosa.
< Of course! I'm all ears. I've only just... Goodness, is it dark out? I sat down with this tooth a moment ago.
= ¡Claro! Soy toda oídos. Si acabo de... Anda, ¿es de noche? Me he sentado con este diente hace un momento.
? Dinner was on Tuesday. [2]
= La cena era el martes.
  < But that's only... That's three days ago? You sat there? With the bread?
  = Pero si eso fue... ¿Hace tres días? ¿Y estuviste allí? ¿Con el pan?
? It was my birthday. [1]
= Era mi cumpleaños.
  < Happy birthday! I'm hardly late at all. One part in eighteen billion. ...That isn't how one counts this, is it?
  = ¡Felicidades! Casi no llego tarde. Una parte entre dieciocho mil millones. ...Esto no se cuenta así, ¿verdad?
< You waited on Tuesday for two hours, with something to tell me. And I was in the Jurassic. I've just seen it from the other chair.
= El martes me esperaste dos horas, con algo que decirme. Y yo en el Jurásico. Acabo de verlo desde la otra silla.
? I'd have liked you there [3] : It's one evening. But I only get so many of those.
= Me faltabas tú : Es solo una noche. Pero no tengo infinitas.
  < How many? ...Don't tell me. I've done the sum on my sleeve. It's such a small number. Who designed this?
  = ¿Cuántas? ...No me lo digas. He hecho la cuenta en la manga. Qué número tan pequeño. ¿Quién ha diseñado esto?
? Buy a watch. [1]
= Cómprate un reloj.
  < I have one. It's very good. It's accurate to within an ice age.
  = Si tengo. Es buenísimo. Se equivoca, como mucho, en una glaciación.
? The bread was nice. [2]
= El pan estaba rico.
  < You're being kind in real time. It's unbearable. Shout at me for an epoch or two.
  = Tu amabilidad va en tiempo real. No lo soporto. Grítame un par de eras.
< What was it? What did you want to tell me?
= ¿Y qué era? ¿Qué querías decirme?
> When you're here. All of you.
= Te lo diré cuando estés. Entera.
< All of me? Some of it has never been to dinner. ...I shall learn minutes. The clockmaker has lent me an egg timer. I watch, and it GOES! @gate
= ¿Entera? Hay partes de mí que nunca han ido a cenar. ...Voy a aprender los minutos. La relojera me ha prestado un reloj de arena. ¡CORRE!
< I've lived through fifteen of them now, on purpose. They're all different. Did you know that they're all different?
= Ya he vivido quince, aposta. Son todos distintos. ¿Tú sabías que son todos distintos?

chapter 11
> I had noticed that.
= Ya me había dado cuenta.
< And then the professor put a piece of amber on my desk. He said, "Somebody for you to talk to." There's a mayfly in it.
= Y entonces el profesor me dejó un trozo de ámbar en la mesa. «Alguien con quien hablar», me dijo. Dentro hay una efímera.
? The ones that live a day? [2]
= ¿De las que viven un día?
  < One day! I've had colds that... And she's dressed for it. She has a veil on.
  = ¡Un día! Si yo he tenido resfriados que... Y va arreglada. Lleva velo.
? How old is she? [1]
= ¿Qué edad tiene?
  < Forty million years. Or about half past four. It depends whom you ask.
  = Cuarenta millones de años. O las cuatro y media. Según a quién se le pregunte.
< I put her under the lens, to pity her. I couldn't. Her wings are cathedral windows. There's pollen on one foot. She'd been somewhere nice. @voice
= La puse bajo la lupa, para compadecerla. Y no pude. Sus alas son vidrieras. Y polen en una pata. Venía de un sitio bonito.
? A day's long enough. [3]
= Un día da para mucho.
  < She had a whole morning. I never gave a morning a second look. I called them all "just now".
  = Tuvo una mañana entera. Yo nunca miré dos veces una mañana. Las llamaba «hace nada».
? Poor thing. [1]
= Pobrecilla.
  < That's what I said. And the professor said, "She never missed a dinner." He has a wicked side. It's the cardigan that fools you.
  = Eso dije yo. Y el profesor: «Nunca faltó a una cena». Tiene mala idea. Es la rebeca, que engaña.
< I'm coming to hear it. Now. In the small kind of now. I've set the timer, and I'm RUNNING! @gate
= Voy a que me lo digas. Ahora. En el ahora pequeño. He puesto el reloj de arena, ¡y voy CORRIENDO!
< 19:58. I'm on your stairs, two minutes early. I don't know what people do with two minutes. I'm smelling your wallpaper.
= 19:58. Estoy en tu escalera y faltan dos minutos. No sé qué hace la gente con dos minutos. Estoy oliendo tu papel pintado.

chapter 12
> You came early.
= Llegaste antes de hora.
< I was there for all of it. The soup took ten minutes. At 21:14 you put down your spoon, and then you said it. @voice
= Estuve todo el rato. La sopa duró diez minutos. A las 21:14 dejaste la cuchara, y entonces lo dijiste.
> Take me to the desert in spring.
= Llévame al desierto en primavera.
< For the whole dig. Ninety-two days! I used to call that "just now". I've counted it on my sleeve, and I had to borrow yours.
= Toda la excavación. ¡Noventa y dos días! Yo a eso lo llamaba «hace nada». Los he contado en la manga, y he tenido que seguir en la tuya.
? Is there room in the tent? [2]
= ¿Quepo en la tienda?
  < There's a hollow on the left, where the skull was. It has never been so well used.
  = A la izquierda hay un hueco, donde estaba el cráneo. Nunca habrá tenido mejor uso.
? You don't mind? [1]
= ¿No te importa?
  < Mind? I've held both ends of a tape measure for ten years. It's very hard on the arms.
  = ¿Importarme? Llevo diez años sujetando la cinta métrica por los dos lados. Se cansan mucho los brazos.
< I looked for that evening in our tables. There are eras, periods and ages, and below that, nothing. Nobody ever needed anything smaller.
= Busqué esa noche en nuestras tablas. Hay eras, periodos y edades, y por debajo, nada. Nadie había necesitado nada más pequeño.
< So I've written to the commission. I propose a new unit, with a type locality. It's your kitchen. @gate
= Así que he escrito a la comisión. Propongo una unidad nueva, con localidad de referencia. Es tu cocina.
< They've accepted. Provisionally! It's called "the Tuesday".
= La han aceptado. ¡Provisionalmente! Se llama «el martes».
? How long is a Tuesday? [2]
= ¿Cuánto dura un martes?
  < From when you open the door to when I find my other shoe. It varies. You have to be there.
  = Desde que abres la puerta hasta que encuentro el otro zapato. Varía. Hay que estar.
? What does the professor say? [1]
= ¿Qué dice el profesor?
  < He has asked for one off. He's taking the lady from the gift shop to hear a brass band.
  = Ha pedido uno libre. Lleva a la señora de la tienda a oír una banda.
? How many have we got? [3]
= ¿Y cuántos martes nos tocan?
  < I did that sum once, and it frightened me. I've done it again. It's the biggest number I know. I've seen what fits in one.
  = Esa cuenta la hice una vez, y me asusté. La he repetido. Es el número más grande que conozco. He visto lo que cabe en uno.
< I've put the mayfly on your windowsill. She likes the morning. I've moved my chair beside hers, and I'm doing nothing. It's half past eight. @voice
= He puesto la efímera en tu ventana. Le gusta la mañana. He acercado mi silla a la suya y no estoy haciendo nada. Son las ocho y media.
