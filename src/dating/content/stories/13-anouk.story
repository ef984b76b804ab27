character 13 Anouk
open
< Right. What did you do?
= A ver. ¿Qué has hecho?
< Habit. People only write to me when they've done something.
= Es la costumbre. A mí la gente solo me escribe cuando ha hecho algo.

chapter 1
? Nothing, I swear. [1]
= Nada, lo juro.
  < "Nothing" is six tulips. "I swear" makes it nine.
  = «Nada» son seis tulipanes. Con «lo juro», nueve.
? I ate a flatmate's yoghurt. [2]
= Me comí un yogur ajeno.
  < Three daisies. Five if it had a name on it. It had a name on it, didn't it?
  = Tres margaritas. Cinco si llevaba nombre. Llevaba nombre, ¿a que sí?
? I stared at your picture [3] : I looked at your picture for much too long.
= Me quedé mirando tu foto : Me quedé mirando tu foto más de la cuenta.
  < No charge. Atchoo. That's the pollen, I don't blush.
  = Eso es gratis. Achís. Es el polen, yo no me sonrojo.
< I'm a florist. Apologies only. This one is for a man who called his wife by the name of his boat. The plates are for her to throw.
= Soy florista. Solo disculpas. Este es para uno que llamó a su mujer por el nombre de su barco. Los platos, para que los tire ella.
< #1
> Is there anything flowers can't fix?
= ¿Hay algo que las flores no arreglen?
< Above sixty stems we move to things with roots. It says "I expect to be sorry for years."
= A partir de sesenta tallos pasamos a cosas con raíz. Significa «pienso sentirlo durante años».
< Oh, here's the mayor. On foot, in sunglasses. This will be good. @gate
= Uy, ahí viene el alcalde. A pie y con gafas de sol. Esto promete.
< I can't tell you a thing. But I have had to go to the market for an agave.
= No puedo contarte nada. Pero he tenido que ir al mercado a por un agave.

chapter 2
< #2
? It's rather small. [1]
= Es más bien pequeño.
  < It will be four metres tall. So is what he did.
  = Llegará a los cuatro metros. Como lo que ha hecho.
? Who's your best customer? [2]
= ¿Quién es tu mejor cliente?
  < Apart from the town council? A mystery. I adore it and it keeps me awake.
  = ¿Aparte del ayuntamiento? Un misterio. Me encanta y me quita el sueño.
< And it's the first of the month, so I must do Nobody's order. Comes by post, cash inside, no name.
= Y hoy es día uno, así que toca el encargo de Nadie. Llega por correo, con el dinero dentro y sin nombre.
< Seven white tulips, "to be left with the florist". Never collected. I end up with them on my own table.
= Siete tulipanes blancos, «déjense con la florista». Nunca los recoge. Acaban en mi propia mesa.
< I've grown fond of Nobody. I picture a sea captain, with something dreadful on his conscience.
= Le he cogido cariño a Nadie. Me imagino a un capitán de barco con algo horrible en la conciencia.
> What does seven white mean?
= ¿Qué significan siete blancos?
< Not on my tariff. Odd number, no greenery. Lotte would say it's bad arranging.
= No viene en mi tarifa. Impar y sin verde. Lotte diría que es un ramo mal hecho.
? Who's Lotte? [1]
= ¿Quién es Lotte?
  < A typing error.
  = Una errata.
? You went quiet. [2]
= Te has quedado callada.
  < I am never quiet. I was between sneezes.
  = Yo no me callo nunca. Estaba entre dos estornudos.
< I have to go and water something. @gate
= Tengo que ir a regar una cosa.
< I have watered a cactus to death. Fine. Picture me, but right about everything. That's Lotte.
= He ahogado un cactus. Está bien. Imagíname a mí, pero con razón en todo. Esa es Lotte.

chapter 3
< #3
< My twin. Papa left us the shop in Ghent. She wanted to keep it just as it was, down to the string.
= Mi gemela. Papá nos dejó la tienda de Gante. Ella quería conservarla tal cual, hasta el cordel.
< I said she wasn't running a shop, she was watering a grave. Then I took the good scissors and left. @voice
= Le dije que aquello no era llevar una tienda, sino regar una tumba. Luego cogí las tijeras buenas y me fui.
? How many stems is that? [1]
= ¿Cuántos tallos es eso?
  < I worked it out once. It's the Netherlands.
  = Lo calculé una vez. Sale Holanda.
? You were both grieving. [2]
= Las dos estabais de luto.
  < Yes, but only one of us was good with words.
  = Sí, pero solo una tenía puntería.
> How long ago?
= ¿Cuánto hace?
< Two years and two months. I changed my hair so as not to meet her in the mirror.
= Dos años y dos meses. Me cambié el peinado para no encontrármela en el espejo.
< Four thousand apologies I've tied ribbons on. You'd think that some would rub off. Only the pollen.
= A cuatro mil disculpas les he puesto el lazo. Algo se me tendría que haber pegado. Pues solo el polen.
? And how long has Nobody ordered? [2]
= ¿Y desde cuándo encarga Nadie?
  < Two years and one... Don't be clever in my greenhouse.
  = Dos años y un... No me vengas con agudezas en mi invernadero.
? Look at Nobody's envelopes. [2]
= Mira los sobres de Nadie.
  < They're only envelopes. Brown. Tied up with... string.
  = Son sobres y ya está. Marrones. Atados con... cordel.
< I keep them under the till. I'm only going to look so that I can tell you you're wrong. @gate
= Los guardo debajo de la caja. Voy a mirar solo para poder decirte que te equivocas.
< It's Papa's knot. Twenty-five times I've cut it, with the good scissors, to get at this.
= Es el nudo de papá. Veinticinco veces lo he cortado, con las tijeras buenas, para llegar a esto.

chapter 4
< #4
> "To be left with the florist."
= «Déjense con la florista».
< They were never uncollected. They were DELIVERED. She's been sending me flowers and making me do the work.
= No es que no los recogiera. Es que estaban ENTREGADOS. Me manda flores y encima me hace montarlas.
? That does sound like your twin. [1]
= Se nota que es tu gemela.
  < She even took the trade discount.
  = Hasta se aplicaba el descuento del gremio.
? Why seven? [2]
= ¿Por qué siete?
  < She's seven minutes older. She always said they were the only lonely ones she'd had.
  = Me lleva siete minutos. Siempre decía que eran los únicos que había pasado sola.
< So it isn't "sorry", that's why it's not on my tariff. It's just "I miss you". I don't stock that.
= O sea, que no es «perdón»; por eso no viene en mi tarifa. Es «te echo de menos». Yo eso no lo trabajo.
< Twenty-five months, and I never answered. She must think it's a no.
= Veinticinco meses, y yo sin contestar. Debe de creer que es un no.

chapter 5
< I've hired a van. Nine hundred tulips, two olive trees and the mayor's spare agave.
= He alquilado una furgoneta. Novecientos tulipanes, dos olivos y el agave que le sobró al alcalde.
? She has flowers, Anouk. [2]
= Flores ya tiene, Anouk.
  < She has a whole shop of... Oh, I hate this.
  = Si tiene una tienda ente... Ay, qué rabia.
? You're hiding behind them [3] : She won't be able to see you behind all that. Is that the idea?
= Te escondes detrás : Detrás de todo eso no te va a ver. ¿Es esa la idea?
  < Of course it's the idea. It's my entire business model. ...All right. One olive tree stays at home.
  = Claro que es la idea. De eso vive mi negocio. ...Está bien. Un olivo se queda en casa.
? Will the olives fit? [1]
= ¿Caben los olivos?
  < Only if I stay behind. I was considering it.
  = Solo si yo me quedo. Me lo estaba planteando.
< There's a train at ten past four. What do people do with their hands? @gate
= Hay un tren a las cuatro y diez. ¿Qué hace la gente con las manos?
< Ghent. No flowers but the one in my hair. I feel as if I'd come out without eyebrows.
= Gante. Sin más flor que la del pelo. Es como haber salido de casa sin cejas.
< #5
? Practise on me. [2]
= Ensaya conmigo.
  < I'm s. I am so. Sorrel. That's a herb. It's close.
  = Per. Perd. Perejil. Bueno, me voy acercando.
? It's only two syllables. [1]
= Son solo dos sílabas.
  < So is "shipwreck".
  = «Morir» también.
< I can see the shop. Somebody is sneezing inside. @gate
= Ya veo la tienda. Dentro hay alguien estornudando.
< I said it. "Sorry, Lotte." It weighs nothing. I've been overcharging for years. @voice
= Lo he dicho. «Perdón, Lotte». No pesa nada. Llevo años cobrando de más.

chapter 6
> What did she say?
= ¿Y ella qué dijo?
< "Scissors." I handed them over. Then we howled on the floor among the buckets, and for once it wasn't pollen.
= «Las tijeras». Se las di. Luego berreamos en el suelo, entre los cubos, y por una vez no era el polen.
< She's painted the place yellow. She did it the week I left. She says I was right, and vile.
= Ha pintado la tienda de amarillo. Lo hizo la semana en que me fui. Dice que tuve razón y muy mala baba.
? Will you move back? [1]
= ¿Volverás a vivir allí?
  < And leave the mayor unsupervised? No. Sundays, by telephone, both talking at once.
  = ¿Y dejar al alcalde sin vigilancia? No. Los domingos, por teléfono, hablando las dos a la vez.
? What do my opinions cost me? [2]
= ¿Cuánto te debo por opinar?
  < You were nosy, pushy and correct. I make it thirty-five stems. I'm waiving it.
  = Has metido la nariz, has insistido y has acertado. Me salen treinta y cinco tallos. Invita la casa.
< I've put in a standing order with her. Seven white, first of the month. Let her do the work for a change. @voice
= Le he dejado un encargo fijo. Siete blancos, cada día uno. Que los monte ella, para variar.
< I'm home on Monday. By Friday there'll be wine in the greenhouse, and a second chair under the ferns somewhere.
= Vuelvo el lunes. El viernes habrá vino en el invernadero y, debajo de los helechos, creo que otra silla.
? Shall I bring flowers? [1]
= ¿Llevo flores?
  < Why, what are you planning to do?
  = ¿Por qué? ¿Qué piensas hacer?
? I'll come empty-handed [3] : I'll come empty-handed. I hear it's braver.
= Iré con las manos vacías : Iré con las manos vacías. Dicen que es de valientes.
  < Good. I've since found out what people do with them. I'll show you: you hold one.
  = Bien. Ya he averiguado qué se hace con ellas. Te lo enseño: se coge una y no se suelta.
< There's a red tulip on its way to you. Just one. It's not on the tariff either. Work it out. @gate
= Va de camino un tulipán rojo. Solo uno. Tampoco viene en la tarifa. Echa tú la cuenta.
< Right. One question. On Saturday, at the market, you bought me a coffee and told me a secret.
= A ver. Una pregunta. El sábado, en el mercado, me invitaste a un café y me contaste un secreto.

chapter 7
> I did. You blew your nose.
= Sí. Y tú te sonaste.
< On Saturday I was in Ghent.
= El sábado yo estaba en Gante.
? Then who had the coffee? [1]
= Entonces, ¿quién se tomó el café?
  < Lotte had the coffee. And, I hear, a bun.
  = El café se lo tomó Lotte. Y, según me cuentan, un bollo.
? She had your sneeze. [2]
= Estornudaba igual que tú.
  < It's hereditary. It was the only part she didn't have to act.
  = Es hereditario. Lo único que no tuvo que fingir.
< My twin. She came to inspect you, in my coat, with my face. I was minding her shop. She'd said that she was popping out for string.
= Mi gemela. Vino a inspeccionarte, con mi abrigo y con mi cara. Yo le cuidaba la tienda. Me dijo que salía a por cordel.
< And she won't tell me the secret. It was addressed to me, she says. For next time: I'm the one with a scar on the thumb, from a rose.
= Y no me cuenta el secreto. Iba dirigido a mí, dice. Para la próxima: la de la cicatriz en el pulgar, de una rosa, soy yo.
? You'll have it on Friday [3] : It was meant for you. You'll have it on Friday, in person.
= El viernes lo tendrás : Era para ti. El viernes lo tendrás, en mano.
  < That's four days. Atchoo. There isn't a flower within ten metres of me.
  = Faltan cuatro días. Achís. Y no tengo una flor en diez metros a la redonda.
? I'll tell the real one. [2]
= Se lo diré a la de verdad.
  < Do. And look at the thumb first. Lotte doesn't get scars, she has a system.
  = Eso. Y antes mírale el pulgar. Lotte no se hace cicatrices, tiene un método.
? She was very nice. [1]
= Fue muy simpática.
  < I know. I'm furious. I was nice, and I wasn't even there.
  = Ya lo sé. Qué rabia. Estuve simpática y ni siquiera estaba.
< She's outside my door now. Hands empty. She's saying the word through the letter box, and I don't know what one does. @gate
= La tengo en la puerta. Con las manos vacías. Me está diciendo la palabra por el buzón, y yo no sé qué se hace.
< I've locked myself in with the ferns.
= Me he encerrado con los helechos.

chapter 8
> What's wrong, Anouk?
= ¿Qué te pasa, Anouk?
< I sell them. I know every kind of sorry there is. And in all these years nobody has handed one to me. @voice
= Yo las vendo. Me sé todas las disculpas que existen. Y en todos estos años nadie me ha dado una a mí.
? What's this one worth? [1]
= ¿Cuánto vale esta?
  < Impersonating a florist, twenty stems. With coat, thirty. I've done the sum, and I feel no better.
  = Suplantar a una florista, veinte tallos. Con abrigo, treinta. Ya he echado la cuenta y no me alivia nada.
? Don't price it. [2]
= No le pongas precio.
  < Then how will I know when it's enough?
  = ¿Y cómo voy a saber cuándo basta?
< She's still at it. She has finished with the coat and started on a doll, in 2008. She has made a list.
= Y dale. Ha acabado con el abrigo y va por una muñeca, en 2008. Se ha traído una lista.
? You open the door [3] : You open the door. There's nothing more to it.
= Se abre la puerta : Se abre la puerta. No tiene más misterio.
  < That's it? No ribbon? I've let people walk out of here with lemon trees.
  = ¿Ya está? ¿Sin lazo? Con la de gente que ha salido de aquí con un limonero.
? Are you still angry? [2]
= ¿Sigues enfadada?
  < Very. And I want to hear what she thought of you. It's cramped in here, with both.
  = Mucho. Y me muero por saber qué opina de ti. Con las dos cosas, aquí no quepo.
? The doll? [1]
= ¿La muñeca?
  < She gave it a fringe. I've never spoken of it.
  = Le cortó el flequillo. Nunca he hablado del tema.
< She's stopped. I can't hear anything. What if she's gone? Hold this fern. @gate
= Se ha callado. No se oye nada. ¿Y si se ha ido? Sujétame este helecho.
< She hadn't gone. She was reading my tariff. She has corrected the spelling.
= No se había ido. Estaba leyendo mi tarifa. Le ha corregido las faltas.

chapter 9
> So you opened.
= Así que abriste.
< I opened, and I said, "It's all right." That isn't on my tariff. I'd never said it in my life.
= Abrí y le dije: «No pasa nada». Eso no está en mi tarifa. No lo había dicho en mi vida.
? Was it true? [2]
= ¿Y era verdad?
  < Not when I began. By the time I got to "right", more or less.
  = Al empezar, no. Al llegar a «nada», más o menos.
? What does she say about me? [1]
= ¿Qué dice de mí?
  < She wrote it on a plant label. "Reserved."
  = Lo escribió en una etiqueta de maceta. «Reservado».
< She stayed for supper. Two of us, both talking at once, live, in one room. The neighbours took in their geraniums.
= Se quedó a cenar. Las dos a la vez, en directo, en la misma habitación. Los vecinos metieron los geranios en casa.
< And there's a new line at the bottom of my board. "Forgiving: free." The mayor read it twice, and asked whether there's a loyalty card.
= Y hay una línea nueva al pie de la tarifa. «Perdonar: gratis». El alcalde la leyó dos veces y preguntó si hay tarjeta de cliente.
? Then forgive me, too. [2]
= Pues perdóname a mí.
  < Why, what did you do? ...Oh. For having coffee with the wrong one. It's all right. See how quick I'm getting?
  = ¿Por qué, qué has hecho? ...Ah. Por el café con la que no era. No pasa nada. ¿Ves qué soltura?
? I'd know you in the dark [3] : Next time I'd know you in the dark.
= Te reconocería a oscuras : La próxima vez te reconocería a oscuras.
  < How? We're identical. ...No, don't say. Say it on Friday.
  = ¿Cómo? Si somos idénticas. ...No, no me lo digas. Dímelo el viernes.
? Is there any wine left? [1]
= ¿Queda vino?
  < Lotte. All of it. She'll be sending flowers.
  = Lotte. Entero. Ya mandará flores.
< Friday, then, under the ferns. I'll be the one who wants that secret. Ask to see the thumb. @voice @gate
= El viernes, entonces, bajo los helechos. Yo seré la que quiere ese secreto. Pídele el pulgar.
< So that was the secret. Flowers make you sneeze. You wept under my ferns for three hours, and told me that it was the wine. Atchoo.
= Conque ese era el secreto: las flores te dan alergia. Lloraste tres horas bajo mis helechos y dijiste que era el vino. Achís.

chapter 10
> You were worth every sneeze.
= Valió la pena cada estornudo.
< Good. Now explain this. Twelve yellow ranunculus, on my step, at eight in the morning. No card. From you. What did you do?
= Bien. Y ahora explícame esto. Doce ranúnculos amarillos, en mi puerta, a las ocho. Sin tarjeta. De ti. ¿Qué has hecho?
? Nothing. They're just flowers. [2]
= Nada. Son flores y ya está.
  < "Just flowers." I've heard that from a bigamist.
  = «Flores y ya está». Eso me lo dijo un bígamo.
? What's twelve ranunculus worth? [1]
= ¿A cuánto equivalen doce?
  < A small fire. Or a large aunt. I've rung both my aunts.
  = A un incendio pequeño. O a una tía grande. Ya he llamado a mis dos tías.
< A man once sent me flowers without a card. It was six years ago. By the evening he had moved to Antwerp.
= Una vez, un hombre me mandó flores sin tarjeta. Hace seis años. Por la noche se había mudado a Amberes.
? I just thought of you [3] : I saw them, and I thought of you. That's all.
= Me acordé de ti : Las vi y me acordé de ti. Nada más.
  < That's not a motive. People think of me when they've run over a cat. ...Why is my face doing this?
  = Eso no es un móvil. De mí se acuerdan cuando atropellan a un gato. ...¿Por qué me está haciendo esto la cara?
? Ask Lotte. [1]
= Pregúntale a Lotte.
  < I have. She laughed until she had to put the phone in a bucket.
  = Ya lo hice. Se rio tanto que metió el teléfono en un cubo.
? I'm not moving anywhere. [2]
= Yo no me mudo a ningún sitio.
  < Nobody says that who hasn't looked at a van.
  = Eso no lo dice nadie que no haya mirado furgonetas.
< I've put them under the lamp. They won't talk. They only stand there, being yellow. I haven't slept. I've looked up trains to Antwerp. @gate
= Las he puesto bajo la lámpara. No hablan. Ahí están, amarillas y punto. No he dormido. He mirado los trenes a Amberes.
< I've asked the mayor. In confidence. Why would anybody send flowers, having done nothing? He has gone home to lie down.
= Se lo he preguntado al alcalde. En confianza. ¿Por qué mandaría alguien flores sin haber hecho nada? Se ha ido a casa a acostarse.

chapter 11
> Anouk, people do that.
= Anouk, eso la gente lo hace.
< Which people? Lotte missed me, that's a reason. But with none? Four thousand bunches, and not one. I thought it was a rumour. Like decaf.
= ¿Qué gente? Lotte me echaba de menos: eso es un motivo. ¿Pero sin motivo? Cuatro mil ramos y ni uno. Lo creía un bulo, como el descafeinado.
? Try it. On somebody. [2]
= Pruébalo. Con alguien.
  < Give them away? With no guilt in them? What holds them up?
  = ¿Regalarlas? ¿Sin culpa dentro? ¿Y qué las sujeta?
? It doesn't hurt. [1]
= No duele.
  < You said that very fast. I'm noting that down as well.
  = Lo has dicho muy deprisa. También me lo apunto.
< All right. For science. This morning I tied up forty bunches, and walked down the high street, and gave one to each person I met. No reason. @voice
= Vale. Por la ciencia. Esta mañana até cuarenta ramos, bajé por la calle Mayor y le di uno a cada persona que vi. Sin motivo.
> How did it go?
= ¿Y qué tal?
< Panic. They know me, and they know what I sell. They thought that I had found out. The baker has confessed to the rolls. @gate
= Pánico. Me conocen, y saben lo que vendo. Creyeron que me había enterado. El panadero ha confesado lo de los bollos.
< It's half past ten, and the queue reaches the ferry. They're all confessing. I have only three bunches left, and the mayor's back.
= Son las diez y media, y la cola llega hasta el ferri. Confiesan todos. Me quedan tres ramos, y ha vuelto el alcalde.

chapter 12
? What did the mayor do? [1]
= ¿Qué hizo el alcalde?
  < Three things. One was in 1987. I'd already charged him for two of them.
  = Tres cosas. Una, en 1987. Dos ya se las tenía cobradas.
? Tell them it's all right. [2]
= Diles que no pasa nada.
  < I got up on a bucket and told them. I do it quite well by now. They only cried harder.
  = Me subí a un cubo y se lo dije. Ya me sale bastante bien. Lloraron más fuerte.
< And then old Mrs Vermeer held up her bunch and said, "But I haven't done anything." And nobody said a word. I knew that voice. It was mine. @gate
= Y entonces la señora Vermeer levantó su ramo y dijo: «Pero si yo no he hecho nada». Y se callaron. Conocía esa voz. Era la mía.
< I said, "No. You haven't. I saw you, and I thought of you." She's eighty-eight. She looked at those daisies as if they were a letter. @voice
= Le dije: «No. No ha hecho nada. La vi y me acordé de usted». Tiene ochenta y ocho años. Miró las margaritas como quien lee una carta.
? That's exactly it. [3]
= Es justo eso.
  < I heard it come out, and I thought: that's what it says. That's what twelve yellow ones have been telling me since Tuesday.
  = Me oí decirlo y pensé: eso es lo que pone. Es lo que me están diciendo doce amarillas desde el martes.
? What did she do? [2]
= ¿Y ella qué hizo?
  < She gave one to the baker. He'd just finished with the rolls. He had to start again.
  = Le dio una al panadero, que acababa con lo de los bollos. Tuvo que volver a empezar.
< So now there are two signs over my door. On the left you come in if you've done something. On the right, if you haven't.
= Así que ahora hay dos letreros en mi puerta. Por la izquierda se entra si has hecho algo. Por la derecha, si no.
< I went home and took yours out from under the lamp. I changed their water. I said that it was all right. They'd been very patient.
= Me fui a casa y saqué las tuyas de debajo de la lámpara. Les cambié el agua. Les dije que no pasa nada. Han tenido mucha paciencia.
> They only ever said "I thought of you", Anouk.
= Solo decían «me acordé de ti», Anouk.
< So you haven't done anything. And you aren't going to Antwerp. You're simply fond of me, at eight in the morning, with no card.
= O sea, que no has hecho nada. Y no te vas a Amberes. Simplemente me quieres, a las ocho de la mañana y sin tarjeta.
? May I come in on the right? [2]
= ¿Puedo entrar por la derecha?
  < With those eyes? You must have done something. ...Sorry. Force of habit. Come in, I've left it open.
  = ¿Con esos ojos? Algo habrás hecho. ...Perdona. La costumbre. Pasa, lo he dejado abierto.
? Did you keep mine? [1]
= ¿Guardaste las mías?
  < One is pressed in the price list. It won't shut.
  = Una la prensé dentro de la tarifa. Ya no cierra.
? I'll do it again [3] : There'll be more. When you least expect it.
= Habrá más : Habrá más. Cuando menos lo esperes.
  < I always expect the worst. I've no training for this. Atchoo. You'll have to do it very often.
  = Yo siempre espero lo peor. Para esto no tengo práctica. Achís. Tendrás que hacerlo muy a menudo.
< There's one on your step, by the way. A single poppy, it won't last the day. I haven't done a thing. I checked. @voice
= Por cierto, tienes una en la puerta. Una amapola sola, no llega a la noche. No he hecho nada. Lo he comprobado.
