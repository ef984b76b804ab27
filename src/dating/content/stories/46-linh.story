character 46 Linh
open
< You carry your bag on the same shoulder every day. Sorry. Hello. That should have come first.
= Cargas las cosas siempre en el mismo hombro. Perdón. Hola. Eso iba primero.

chapter 1
< I'm Linh, I do alterations. Tell me one thing about your coat and I'll tell you the rest.
= Soy Linh, hago arreglos. Dime una cosa de tu abrigo y yo te digo las demás.
? It's missing a button. [1]
= Le falta un botón.
  < And the button is in the pocket. Since last winter. You keep things, you just don't get round to them.
  = Y el botón está en el bolsillo. Desde el invierno pasado. Tú no pierdes las cosas, las aplazas.
? It's too good to wear. [2]
= Es tan bueno que no me lo pongo.
  < Ah. Still in its bag, waiting for a day that deserves it. We'll get on.
  = Ah. En su funda, esperando un día que lo merezca. Nos vamos a entender.
? It has room for two [3] : It's big enough for two, if it rains.
= Cabemos dos : Cabemos dos dentro, si llueve.
  < Mm. I nearly swallowed a pin. That's a generous cut.
  = Mm. Casi me trago un alfiler. Qué corte tan generoso.
< This is my face when a customer says the trousers have shrunk.
= Esta es mi cara cuando un cliente dice que el pantalón ha encogido.
< #1
> Do you tell them the truth?
= ¿Les dices la verdad?
< I say, "They do that." Then I let out two centimetres and ask who's been cooking for him. He goes pink.
= Digo: «Les pasa mucho». Saco dos centímetros y pregunto quién le cocina últimamente. Se pone colorado.
< Wedding suits let out for christenings. Black dresses taken in. I get everybody's story, but only the middle.
= Trajes de boda que se ensanchan para un bautizo. Lutos que se estrechan. Me llegan todas las historias, pero solo por el medio.
? What do your clothes say? [2]
= ¿Y qué dice tu ropa?
  < Nobody has ever read me back.
  = Nadie me había leído nunca a mí.
? Do you make things, too? [1]
= ¿También haces ropa nueva?
  < You went straight for the loose thread.
  = Has dado a la primera con el hilo suelto.
< All I wear was somebody else's first. There's a reason. It's in the attic. Let me finish this hem. @gate
= Todo lo que llevo fue antes de otra. Hay un motivo. Está en el desván. Deja que acabe este bajo.
< Shop's shut. Wash your hands, even though it's only a photo. @voice
= Ya he cerrado. Lávate las manos, aunque solo sea una foto.

chapter 2
< #2
< Four metres of silk, marigold yellow. My grandmother wove it, in Hoi An, arguing with the radio.
= Cuatro metros de seda, amarillo caléndula. La tejió mi abuela, en Hoi An, discutiendo con la radio.
< It looks like nothing, wrapped. Good silk goes very small when it's waiting.
= Envuelta no parece nada. La buena seda se hace muy pequeña cuando espera.
< She put it on my knees at the airport and said, "For something of your own." She died that spring.
= Me la puso en las rodillas en el aeropuerto y dijo: «Para algo tuyo». Murió aquella primavera.
? What was she like? [2]
= ¿Cómo era?
  < Tiny. Rude. She cut without a pattern, and looked at you while she did it.
  = Diminuta. Deslenguada. Cortaba sin patrón, y sin mirar la tela.
? What does it look like unrolled? [1]
= ¿Cómo es, desenrollada?
  < I know the first thirty centimetres very well.
  = Los primeros treinta centímetros me los sé muy bien.
> How long have you had it?
= ¿Desde cuándo la tienes?
< Six years. When I alter, the mistake is already there and I'm the cure. With this, I'd be the mistake.
= Seis años. En un arreglo, el error ya viene hecho y yo soy el remedio. Aquí el error sería yo.
< But I'm nearly ready. I just need one practice run in cotton. I'll do it tonight. @gate
= Pero ya casi estoy. Solo me falta una prueba en algodón. Esta noche la hago.
< I may have let you think that it was the first practice run.
= Puede que te dejara creer que era la primera prueba.

chapter 3
< I keep notes on what's wrong with each. This is volume two.
= Apunto lo que falla en cada una. Este es el segundo tomo.
< #3
> How many have there been?
= ¿Cuántas llevas?
< Twelve. Eleven stand along the other wall. At night it's like a very quiet wedding.
= Doce. Once están junto a la otra pared. De noche parece una boda muy callada.
? What's wrong with the twelfth? [1]
= ¿Y qué le pasa a la última?
  < Nothing. I've been looking for three hours. It's very worrying.
  = Nada. Llevo tres horas buscando. Es muy preocupante.
? Let me read you for once [3] : Twelve dresses, no cut. You don't fear the scissors. You fear having nothing left of her.
= Ahora te leo yo : Doce vestidos y ni un corte. No temes a la tijera. Temes que no te quede nada de ella.
  < So that's what it feels like. I should give my customers a chair.
  = Conque esto es lo que se siente. Debería ofrecer una silla a mis clientes.
< As long as it's rolled up, she's still in the middle of giving it to me.
= Mientras siga enrollada, ella todavía me la está dando.
? There's no hurry. [2]
= No hay prisa.
  < Thank you. Everybody else tells me to take the plunge. It's silk. It mustn't get wet.
  = Gracias. Los demás me dicen que me tire a la piscina. Es seda. No se puede mojar.
? Is it safe up there? [1]
= ¿Está segura ahí arriba?
  < Three layers of paper and a bag of cloves. Nothing can reach it.
  = Tres capas de papel y un saquito de clavo. No le puede pasar nada.
< Bed. It's such a soothing night. You can hear the rain dripping. Indoors, almost. @gate
= A la cama. Qué noche tan tranquila. Se oye gotear la lluvia. Casi parece dentro de casa.
< A pipe. The attic. It came through the ceiling onto the till, and the drops were yellow.
= Una tubería. El desván. Ha calado el techo hasta la caja, y las gotas eran amarillas.

chapter 4
< #4
< There's rust right through the roll. I kept it so safe. I kept it directly under a pipe.
= El óxido ha traspasado el rollo. Con lo bien que la guardé. La guardé justo debajo de un tubo.
< For years I've been telling people that nothing is ever ruined. I'd like to ring them all and apologise.
= Llevo años diciéndole a la gente que todo tiene arreglo. Me gustaría llamarlos uno por uno para disculparme.
? Unroll it. It has to dry. [2]
= Desenróllala. Tiene que secarse.
  < Yes. That's what I'd tell a customer. Yes. I'm moving the chairs.
  = Sí. Es lo que le diría a una clienta. Sí. Voy a apartar las sillas.
? Oh, Linh. I'm so sorry. [2]
= Ay, Linh. Cuánto lo siento.
  < Keep talking. I have to open it out before it rots, and my hands won't.
  = Sigue hablándome. Tengo que abrirla antes de que se pudra, y las manos no quieren.
< One metre. Two. It has flowers, further in. I never knew. Three. There's something white on it. @gate
= Un metro. Dos. Más adentro tiene flores. No lo sabía. Tres. Aquí hay algo blanco.
< It's chalk. It's her writing. It says, "It's only cloth. Cut." @voice
= Es jaboncillo. Es su letra. Pone: «Solo es tela. Corta».
> She knew you.
= Te conocía bien.
< And smaller, underneath: "How many years did that take?"
= Y debajo, más pequeño: «¿Cuántos años has tardado?».
? Are you laughing or crying? [1]
= ¿Ríes o lloras?
  < Both. Away from the silk. It's had enough water.
  = Las dos cosas. Lejos de la seda, que ya ha tenido bastante agua.
? She wasn't done giving it [3] : You were right. She was still in the middle of giving it to you.
= Aún te la estaba dando : Tenías razón. Todavía te la estaba dando.
  < And I kept her standing there for six years, with her arms out. She'll be furious.
  = Y la he tenido seis años ahí de pie, con los brazos extendidos. Estará furiosa.

chapter 5
< It's dry. The stain comes back every half metre, like a footprint. None of my twelve patterns fits.
= Ya está seca. La mancha se repite cada medio metro, como una pisada. No cabe ninguno de mis doce patrones.
? So now it's an alteration. [2]
= O sea, que ahora es un arreglo.
  < Oh. The mistake is already there. Oh, I'm GOOD at those.
  = Oh. El error ya viene hecho. Oh, eso se me da MUY bien.
? Do it her way. No pattern. [2]
= Hazlo como ella. Sin patrón.
  < I'd need a radio to argue with. There's a phone-in about parking. That will do.
  = Necesitaría una radio con la que discutir. Hay una tertulia sobre aparcamiento. Me vale.
< I've got the big scissors. They make a sound like a step in snow. Don't say anything. @gate
= Tengo las tijeras grandes. Suenan como un paso en la nieve. No digas nada.
< I cut the left sleeve wrong. I stood and waited for the sky to fall. Then I cut the right one to match.
= Corté mal la manga izquierda. Me quedé esperando a que se cayera el cielo. Luego corté igual la derecha.
< She used to say that a mistake made twice is a style. I always thought she meant her husbands.
= Ella decía que un error repetido es un estilo. Yo siempre creí que hablaba de sus maridos.

chapter 6
< Seventeen panels, all going round the stains. I've worn it to buy onions.
= Diecisiete piezas, todas esquivando las manchas. Lo he estrenado para ir a por cebollas.
< #5
? Who's your tailor? [2]
= ¿Quién te viste?
  < A woman at the noodle stall asked that. I said "me" so loudly that she dropped an egg.
  = Eso me ha preguntado la de los fideos. He dicho «yo» tan alto que se le ha caído un huevo.
? For onions? [1]
= ¿A por cebollas?
  < It's only cloth.
  = Solo es tela.
> What happened to the chalk?
= ¿Y lo que escribió?
< Inside, on the left, over the ribs. I stitched over every letter. The rude part too.
= Por dentro, a la izquierda, sobre las costillas. Bordé cada letra. La pulla también.
< I notice that I've been keeping you rolled up as well. For a special occasion. So: the harbour, tonight?
= Me doy cuenta de que a ti también te guardo sin estrenar. Para una ocasión. Así que: ¿esta noche, en el puerto?
? No practice run? [1]
= ¿Sin prueba en algodón?
  < None. If it goes crooked we'll take it in.
  = Sin prueba. Si sale torcido, le metemos un poco.
? Cut [3] : It's only an evening. Cut.
= Corta : Solo es un paseo. Corta.
  < She would have liked you. She'd have said something terrible about your hems.
  = Le habrías encantado. Habría dicho algo espantoso de tus dobladillos.
< I'll bring a lantern. Wear the coat. There's one scrap left, and it's just the size of your pocket. @voice @gate
= Llevaré un farolillo. Ponte el abrigo. Me queda un retal, y es justo del tamaño de tu bolsillo.
< That scrap does fit your pocket. I checked, while you were looking at the boats.
= El retal cabe en tu bolsillo. Lo comprobé mientras mirabas los barcos.

chapter 7
> I noticed.
= Lo noté.
< I know. Your second button moved. There wasn't a stitch wrong with that evening. So I haven't dared to make another.
= Lo sé. Se te movió el segundo botón. Aquella noche no tenía ni una puntada torcida. Por eso no me atrevo a hacer otra.
< And now there's a bus driver in the shop, with a wedding dress that isn't hers.
= Y ahora hay una conductora de autobús en la tienda, con un vestido de novia que no es suyo.
? Is it stolen?! [1]
= ¿¡Es robado!?
  < It was left on a train, and given away at the station. It has forty buttons and a pocket.
  = Se lo dejaron en un tren y lo regalaron en la estación. Tiene cuarenta botones y un bolsillo.
? What does it tell you? [2]
= ¿Qué te cuenta?
  < That the first one never danced in it. The hem is as clean as paper.
  = Que la primera no llegó a bailar. El bajo está limpio como un papel.
< The dress is an hour's work. But then she looked at my wall, and counted. "Twelve," she said. "There are twelve of us at the depot."
= El vestido es una hora de trabajo. Pero entonces miró mi pared y se puso a contar. «Doce», dijo. «En cocheras somos doce».
< My practice runs. For her bridesmaids. They're cotton. They're mistakes. I told her no. @gate
= Mis pruebas. Para sus damas de honor. Son de algodón. Son errores. Le he dicho que no.
< I didn't sleep. I could hear them all standing there.
= No he dormido. Los oía a todos, ahí de pie.

chapter 8
? They've waited long enough. [2]
= Ya han esperado bastante.
  < You say that as if you were one of them. Mm. Perhaps you were.
  = Lo dices como si fueras del grupo. Mm. Igual lo fuiste.
? Will they fit anybody? [1]
= ¿Le valdrán a alguien?
  < No. That's what's written in both volumes.
  = No. Es lo que pone en los dos tomos.
< I let them come, to prove it. Number one: "left shoulder drops". In walks Rosa, twenty years on the night route. Her left shoulder drops.
= Las dejé venir, para demostrarlo. El uno: «cae el hombro izquierdo». Entra Rosa, veinte años de búho. Le cae el hombro izquierdo.
< Number four was too wide for any living woman. Marga is having twins. Number seven I'd cut too short. You should see Nieves's boots. @voice
= El cuatro era ancho para cualquier ser humano. Marga espera mellizos. El siete me quedó corto. Tendrías que ver las botas de Nieves.
> So they weren't mistakes.
= Entonces no eran errores.
< They were people I hadn't met yet. I had to take the pins out of my mouth, to say it.
= Eran personas que aún no conocía. Tuve que sacarme los alfileres de la boca para decirlo.
? Six years of them! [1]
= ¡Seis años de pruebas!
  < And I apologised to every one. Now they've got hips in them, and opinions.
  = Y a todas les pedí perdón. Ahora llevan caderas dentro, y opiniones.
? You read them beforehand. [2]
= Las leíste por adelantado.
  < I thought I was writing down what was wrong with me.
  = Yo creía que apuntaba lo que yo hacía mal.
< Only number twelve is left: perfect, so it suits nobody. Like that evening. They say that I'm to wear it, and to bring you. @gate
= Solo queda el doce: perfecto, así que no le sienta a nadie. Como aquella noche. Dicen que me lo ponga y que te lleve.
< I never see weddings. I see the trousers, before and after. What do people do there?
= Yo nunca veo las bodas. Veo los pantalones, antes y después. ¿Qué se hace allí?

chapter 9
> You sit down and you eat. With me.
= Te sientas y comes. Conmigo.
< Sit? In a dress? Do you know what that does to a seam?
= ¿Sentarme? ¿Con vestido? ¿Tú sabes lo que sufre una costura?
? Cut it [3] : Then cut it, Linh.
= Córtalo : Pues córtalo, Linh.
  < Right across? The whole hem? ...Snip. Oh. Now it limps. Now it's mine.
  = ¿En redondo? ¿Todo el bajo? ...Chas. Oh. Ahora cojea. Ahora es mío.
? Then dance. Seams like that. [2]
= Pues baila. A la costura le gusta.
  < You don't know the first thing about seams. Don't ever learn.
  = No tienes ni idea de costuras. No aprendas nunca.
? I'll bring a cushion. [1]
= Llevaré un cojín.
  < With a zip, or with ties? ...Forget it. Bring it.
  = ¿Con cremallera o con cintas? ...Da igual. Tráelo.
< Home, barefoot. The groom cried on a cuff that I'd let out myself. And eleven mistakes did the conga.
= En casa, descalza. El novio lloró en un puño que le saqué yo. Y once errores bailaron la conga.
< You trod on my hem, I wept on your sleeve, and in a room full of bus drivers we missed the last bus. I'd like another, just like it.
= Me pisaste el bajo, te lloré en la manga y, entre doce conductoras, perdimos el último autobús. Quiero otra noche igual.
? We walked round the harbour. [1]
= Dimos la vuelta al puerto.
  < Twice. She'd have called that a style.
  = Dos veces. Ella diría que eso es un estilo.
? You looked happy. [2]
= Se te veía feliz.
  < It was the light. ...No. It was the other thing.
  = Era la luz. ...No. Era lo otro.
< I've started something new, without a pattern. It has your shoulders, one a bit lower. You needn't hold still. @voice @gate
= He empezado una cosa nueva, sin patrón. Lleva tus hombros, uno un poco más bajo. Muévete todo lo que quieras.
< You moved a great deal. I sewed around it. The coat's nearly done, but it will have to wait. The twins are here.
= Te moviste muchísimo. Cosí por donde pude. El abrigo casi está, pero tendrá que esperar. Han llegado los mellizos.

chapter 10
> Marga's twins? From the depot?
= ¿Los de Marga? ¿La de cocheras?
< Both of them. They came into the shop in one basket, and she asked for something to wear. I looked at them, and nothing happened.
= Los dos. Entraron en la tienda en un solo cesto, y ella me encargó algo que ponerles. Los miré, y no pasó nada.
? What do you mean, nothing? [1]
= ¿Cómo que nada?
  < There's nothing to read. They've never sat on anything.
  = Que no hay nada que leer. No se han sentado nunca en ningún sitio.
? Maybe they're shy. [2]
= Igual les da vergüenza.
  < One of them did yawn at me. From left to right. I've made a note.
  = Uno me bostezó. De izquierda a derecha. Lo tengo apuntado.
< Everybody brings me a middle. A worn knee, a pocket with a train ticket. These two have no pockets. I don't know how a beginning is cut.
= A mí todos me llegan por el medio. Una rodilla gastada, un billete en el bolsillo. Estos dos no tienen bolsillos. No sé cortar un principio.
? Measure them. [1]
= Tómales medidas.
  < I did. Then I had a cup of tea, and they were wrong.
  = Lo hice. Me tomé un té y ya no valían.
? Ask your grandmother [3] : What would she have said, over the radio?
= Pregúntale a ella : ¿Qué te habría dicho ella, por encima de la radio?
  < That babies are small, loud, and not made of glass. "Like me." I heard it so clearly that I turned round.
  = Que los bebés son pequeños, hacen ruido y no se rompen. «Como yo». Lo oí tan claro que me volví.
? Make it too big. [2]
= Hazlo grande.
  < By how much? How large is somebody going to be? You see, that's not a question about cloth.
  = ¿Cuánto de grande? ¿Qué tamaño va a tener alguien? ¿Ves? Eso no es una pregunta de costura.
< And your coat still isn't done. There's always something. This week it was the collar. There's nothing wrong with the collar.
= Y tu abrigo sigue sin estar. Siempre hay algo. Esta semana fue el cuello. Al cuello no le pasa nada.
< I'll sit up with two little shirts tonight. If I start on a thirteenth practice run, take the cotton away from me. @gate
= Esta noche me quedo con dos camisitas. Si me ves empezar una decimotercera prueba, quítame el algodón.
< I haven't practised. I cut them straight out. And then I couldn't stop hemming.
= No he hecho prueba. Las corté del tirón. Y luego no podía dejar de hacer dobladillos.

chapter 11
> How many hems?
= ¿Cuántos dobladillos?
< Fourteen in each. One inside the other, like a telescope. Let one out every birthday, and it will fit until they start shaving.
= Catorce en cada una. Uno dentro de otro, como un catalejo. Si se suelta uno por cumpleaños, les valdrá hasta que se afeiten.
? That's a lot of hope. [2]
= Eso es mucha esperanza.
  < It's about thirty-five centimetres. I'd never seen it written as a length.
  = Unos treinta y cinco centímetros. Nunca la había visto expresada en longitud.
? Can they still bend? [1]
= ¿Y pueden doblarse?
  < Not really. They stand up by themselves, at the age of nine days.
  = No mucho. Se tienen en pie solos, con nueve días.
< Marga laughed until the basket shook. And then she said, "There's no pocket." I said, what would they keep in it? They don't own anything.
= Marga se rio hasta que tembló el cesto. Y luego dijo: «No tienen bolsillo». Le dije: ¿y qué van a guardar? Si no poseen nada.
< "That's what it's for," she said. "So that there's somewhere for the first thing to go." I had to take the pins out again. @voice
= «Pues para eso es —dijo—. Para que la primera cosa tenga dónde ir». Tuve que volver a sacarme los alfileres.
> So give them pockets.
= Pues ponles bolsillos.
< They should be silk. Marigold yellow. There was one scrap left, and I gave that away.
= Tendrían que ser de seda. Amarillo caléndula. Quedaba un solo retal, y lo regalé.
< I looked under your coat for it. I've unpicked a sleeve again. Do you know what people do with a thing that's finished? They collect it. @gate
= Busqué debajo de tu abrigo. Le he vuelto a descoser una manga. ¿Sabes qué hace la gente con lo que está acabado? Viene a recogerlo.
< Somebody has pushed an envelope under my door. It's very light.
= Alguien ha metido un sobre por debajo de la puerta. Pesa poquísimo.

chapter 12
? It's from my pocket. [3]
= Es de mi bolsillo.
  < It's warm. You've been holding it. You've held it so much that one corner has gone soft. Now that's something I can read.
  = Está tibio. Lo has llevado en la mano. Tanto que se le ha ablandado una esquina. Eso sí sé leerlo.
? It's only cloth. [2]
= Solo es tela.
  < ...You say that with her voice. It's most unfair, at half past seven in the morning.
  = ...Lo dices con su voz. A las siete y media de la mañana no hay derecho.
< I laid it on the table. Four centimetres by eight. For six years I couldn't cut four metres. This took me as long as it takes to breathe in.
= Lo puse en la mesa. Cuatro centímetros por ocho. Seis años sin poder cortar cuatro metros. Esto me llevó lo que se tarda en coger aire.
< Two pockets, the size of a thumb. Marga put them on, the babies I mean, and we all waited to see what would go in first.
= Dos bolsillos del tamaño de un pulgar. Marga se las puso, a los bebés, digo, y todos esperamos a ver qué entraba primero.
? What was it? [1]
= ¿Y qué fue?
  < A crumb. He looked at it as though he'd bought a house.
  = Una miga. La miró como quien se compra un piso.
? Their own thumbs? [2]
= ¿Sus pulgares?
  < His, and hers in his. She's the younger by four minutes, and already borrowing.
  = El de él, y el de ella en el de él. Es cuatro minutos más pequeña y ya anda pidiendo prestado.
> And my coat?
= ¿Y mi abrigo?
< Finished. For weeks. I was afraid that you'd collect it. There's a hole in the lining, inside the pocket. Put your hand in. Further. @gate
= Acabado. Desde hace semanas. Me daba miedo que lo recogieras. Dentro del bolsillo, el forro está abierto. Mete la mano. Más adentro.
< You've found it. It's my hand. I put my arm in at the other side. It was the only way that I could think of to say it.
= Lo has encontrado. Es mi mano. Metí el brazo por el otro lado. No se me ocurrió otra forma de decirlo.
? I'm not letting go. [3]
= No pienso soltarla.
  < Then I'll have to sew with my left. I told you, one shoulder a bit lower. That's where I'm going to lean.
  = Pues tendré que coser con la izquierda. Te lo dije: un hombro un poco más bajo. Es donde pienso apoyarme.
? It really has room for two. [2]
= Cabemos dos de verdad.
  < I measured it from the beginning. I only didn't tell the coat.
  = Lo medí así desde el principio. Solo que no se lo dije al abrigo.
? There's a hem. A deep one. [1]
= Qué dobladillo tan hondo.
  < You may grow. I'm not ruling anything out.
  = Puede que crezcas. Yo no descarto nada.
< I've seen an end now, and a beginning. So I asked myself where you and I are.
= Ya he visto un final y un principio. Y me he preguntado dónde estamos tú y yo.
< In the middle, I think. It's the best part of any cloth. It doesn't fray. @voice
= En el medio, creo. Es lo mejor de cualquier tela: no se deshilacha.
