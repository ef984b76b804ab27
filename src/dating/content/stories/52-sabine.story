character 52 Sabine
open
< Lost Property, Port Alba station. Your heart was handed in at 11:02.
= Objetos Perdidos, estación de Puerto Alba. Nos han entregado su corazón a las 11:02.
< The little pink one, from the app. I'm Sabine. It's quite safe with me.
= El rosa, el de la aplicación. Soy Sabine. Aquí está a buen recaudo. ¿Nos tuteamos?

chapter 1
< For the form: what did you last lose?
= Es para el impreso: ¿qué fue lo último que perdiste?
? An umbrella [1] : An umbrella. Black. Sort of normal.
= Un paraguas : Un paraguas. Negro. Así como normal.
  < I am going to breathe into this unclaimed paper bag for a moment.
  = Voy a respirar un momento en esta bolsa de papel sin reclamar.
? My patience, on the 8:15. [2]
= La paciencia, en el de las 8:15.
  < We get a lot of that. It usually turns up by the weekend.
  = Nos llega mucha. Suele aparecer hacia el fin de semana.
? My train of thought [3] : My train of thought, when I saw your picture.
= El hilo : El hilo, al ver tu foto.
  < Blush, one, medium. Found on the clerk.
  = Rubor, uno, talla mediana. Hallado en la empleada.
< This is aisle C. I open each umbrella once a month, so that they don't forget how.
= Este es el pasillo C. Abro cada paraguas una vez al mes, para que no se les olvide.
< #1
> What has waited longest?
= ¿Qué es lo que más lleva esperando?
< Item 1. It came on my first day. I don't usually... Oh! Somebody is asking about a tuba! @gate
= El objeto 1. Llegó en mi primer día. No suelo... ¡Ay! ¡Preguntan por una tuba!
< IT WAS HIS TUBA. He described the dent! @voice
= ERA SU TUBA. ¡Ha descrito la abolladura!

chapter 2
< He played it right there on platform two. It didn't fit into the picture. I wear the uniform for reunions.
= Se ha puesto a tocar en pleno andén dos. En la foto no cabía. Para los reencuentros me pongo el uniforme.
< #2
? How do you forget a tuba? [1]
= ¿Cómo se olvida una tuba?
  < He'd bought it a ticket. He thought it knew the stop.
  = Le había sacado billete. Pensó que se sabía la parada.
? You look happier than he does. [2]
= Se te ve más feliz que a él.
  < He only got a tuba. I got to be right for three years.
  = Él solo se lleva una tuba. Yo, tres años de tener razón.
< So. Item 1. Wedding dress, silk, forty buttons. Left on the night train, neatly folded.
= En fin. Objeto 1. Vestido de novia, seda, cuarenta botones. En el tren nocturno, bien doblado.
< I air it every spring. I have told it that she has probably just been busy.
= Lo aireo cada primavera. Le tengo dicho que seguramente ella anda muy liada.
< Head office has noticed that I've been ignoring Rule 12. They want it auctioned on the 30th.
= La central ha notado que me salto la norma 12. Quieren subastarlo el día 30.
? What's Rule 12? [1]
= ¿Qué dice la norma 12?
  < Ninety days, then out. I have rounded it up to seven years.
  = Noventa días y fuera. Yo lo he redondeado a siete años.
? Then we find the bride. [2]
= Pues encontramos a la novia.
  < "We". I shall have to order the forms in duplicate.
  = «Encontramos», en plural. Tendré que pedir los impresos por duplicado.
< I'll go over it once more tonight, up in the store. Seam by seam. @gate
= Esta noche lo repaso otra vez, arriba en el almacén. Costura por costura.
< It has a POCKET. Seven years, and I was too polite to look.
= Tiene BOLSILLO. Siete años, y yo sin mirar por educación.

chapter 3
< #3
> What does the paper say?
= ¿Qué pone en ese papel?
< "Flowers, cake, Aunt Trudi." All crossed out. And then, underlined: "Ferns?"
= «Flores, tarta, tía Trudi». Todo tachado. Y debajo, subrayado: «¿Helechos?».
? There's a fern nursery up the line [2] : Isn't there a fern nursery at the end of that line?
= Hay un vivero en esa línea : ¿No hay un vivero de helechos al final de esa línea?
  < There is. It opened six years ago. I have to sit down on something unclaimed.
  = Lo hay. Abrió hace seis años. Necesito sentarme en algo sin reclamar.
? Who underlines ferns? [1]
= ¿Quién subraya «helechos»?
  < Somebody who means it. Wait. There's a fern nursery at the last stop.
  = Alguien que va en serio. Espera. Hay un vivero en la última parada.
< I came here on that train too, you know. Somebody was to follow from Bremen in a week.
= Yo también llegué en ese tren, ¿sabes? Alguien iba a venir desde Bremen una semana después.
< I asked for a job at the station so that I'd be easy to find.
= Pedí trabajo en la estación para que fuera fácil encontrarme.
< The Bremen connection gets in at 17:40. I still look up. It's good for the neck.
= El enlace de Bremen entra a las 17:40. Todavía levanto la vista. Va bien para el cuello.
? Are you still waiting? [1]
= ¿Sigues esperando?
  < Not officially. Officially the matter is "pending".
  = Oficialmente, no. Oficialmente, el asunto está «en trámite».
? Their loss [3] : That's the worst loss ever reported at that station. And it's theirs.
= Menuda pérdida la suya : Es la mayor pérdida de esa estación. Y no fue tuya.
  < It was never reported. But I am entering that message under Valuables.
  = Nunca la denunció. Pero este mensaje lo registro en Objetos de Valor.
< The dress and I are taking the 9:05. Imagine her face! @gate
= El vestido y yo cogemos el de las 9:05. ¡Imagínate su cara!
< She said, "Oh no, not that thing," and put the kettle on.
= Ha dicho «ay, no, el trasto ese» y ha puesto agua a hervir.

chapter 4
< #4
> She didn't want it back?
= ¿No lo quería?
< She left it on purpose. Got off in her jeans, the day before the wedding. Best thing she ever did.
= Lo dejó aposta. Se bajó en vaqueros la víspera de la boda. Lo mejor que ha hecho nunca.
< She has four thousand ferns. She sings. I've been pitying her every day since I was 23.
= Tiene cuatro mil helechos. Canta. Y yo compadeciéndola a diario desde los 23.
< She has made me take one. I've never had anything that nobody was coming back for.
= Me ha obligado a llevarme uno. Nunca había tenido nada que no fueran a venir a buscar.
? How do you feel? [1]
= ¿Y tú cómo estás?
  < Feeling, one, large. No label. Something rattles inside.
  = Sentimiento, uno, grande. Sin etiqueta. Algo suena por dentro.
? Left isn't the same as lost. [2]
= Dejado no es igual que perdido.
  < They go in the same column. They have always gone in the same column.
  = Van en la misma columna. Han ido siempre en la misma columna.
< She asked who I was keeping myself so nicely folded for.
= Me ha preguntado para quién me guardo yo tan bien doblada.
? And what did you say? [1]
= ¿Y qué le has dicho?
  < That I was not at liberty to discuss other items.
  = Que no puedo dar información sobre otros objetos.
? Your ninety days are up [3] : Your ninety days are long up, Sabine. You belong to you.
= Tus noventa días ya pasaron : Tus noventa días pasaron hace mucho, Sabine. Eres tuya.
  < Ownership passes to the finder. That's paragraph 4. Oh, that's paragraph 4.
  = La propiedad pasa a quien lo encuentra. Es el apartado 4. Ay, que es el apartado 4.
< I'm going home to read Rule 12 properly. I always stopped where it got sad. @gate
= Me voy a casa a leer entera la norma 12. Siempre la dejaba en lo triste.
< "Auctioned OR OTHERWISE DISPOSED OF." Otherwise! What a beautiful word. @voice
= «Se subastará O SE LE DARÁ OTRO DESTINO». ¡Otro destino! Qué cosa tan bonita.

chapter 5
< Saturday, platform two. Everything overdue goes free to whoever needs it. I need a poster.
= El sábado, andén dos. Todo lo vencido, gratis para quien lo necesite. Me falta el cartel.
? "The Found Property Fair" [2]
= «Feria de Objetos Encontrados»
  < Seven years behind that counter and I never thought of turning the sign round.
  = Siete años tras el mostrador y nunca se me ocurrió darle la vuelta al letrero.
? "Free teeth" [1]
= «Dentadura gratis»
  < That can go in the small print.
  = Eso irá en la letra pequeña.
> Can you really let them go?
= ¿De verdad podrás soltarlos?
< I've said goodbye as far as aisle F. Doors open now. What if nobody comes? @gate
= Me he despedido hasta el pasillo F. Abro ya. ¿Y si no viene nadie?
< It RAINED. Two thousand umbrellas went up the high street, all open at once.
= Ha LLOVIDO. Dos mil paraguas calle Mayor arriba, todos abiertos a la vez.

chapter 6
< They remembered how. I waved from under the roof until the last one turned the corner.
= Se acordaban de cómo se hace. Les dije adiós desde la marquesina hasta que el último dobló la esquina.
< #5
? Who got item 1? [1]
= ¿Quién se llevó el objeto 1?
  < A bus driver, for June. She found the pocket in four seconds.
  = Una conductora de autobús, para junio. Encontró el bolsillo en cuatro segundos.
? Did you look up at 17:40? [2]
= ¿Miraste el tren de las 17:40?
  < Was there a train?
  = ¿Ha pasado un tren?
< One matter is still open. I've never been on this side of a claim form.
= Queda un expediente abierto. Nunca había estado a este lado de una reclamación.
< "Describe what you are looking for." People put "sort of normal". I put: kind, funny, answers messages. Last seen just now.
= «Describa lo que busca». La gente pone «así como normal». Yo: amable, con gracia, contesta los mensajes. Último rastro: ahora mismo.
? That's me. Where do I sign? [2]
= Soy yo. ¿Dónde firmo?
  < In the park, Sunday at four. Press hard, there are three copies.
  = En el parque, el domingo a las cuatro. Aprieta, que son tres copias.
? Any proof of ownership? [1]
= ¿Puedes acreditarlo?
  < I can describe the dent. Park, Sunday, at four.
  = Puedo describir la abolladura. Parque, domingo, a las cuatro.
? Keep the heart [3] : And that heart from 11:02? Keep it. I left it on purpose.
= Quédate el corazón : ¿Y el corazón de las 11:02? Quédatelo. Lo dejé aposta.
  < I'll have to start a new column. Sunday, in the park. I'm smudging the ink.
  = Tendré que abrir otra columna. El domingo, en el parque. Se me corre la tinta.
> They say it'll rain on Sunday.
= Dan lluvia para el domingo.
< I know. Umbrella, one, red, held back by the clerk. Capacity: two. @voice @gate
= Lo sé. Paraguas, uno, rojo, retenido por la empleada. Aforo: dos.
< Umbrella, one, red. Capacity: two, confirmed. And then I got home, and my hands were empty.
= Paraguas, uno, rojo. Aforo: dos, comprobado. Y luego llegué a casa y llevaba las manos vacías.

chapter 7
> You LOST it?
= ¿Lo has PERDIDO?
< I. Have lost. Something. I was looking at you, and I left it on the 18:20. I've never in my life lost so much as a glove.
= He. Perdido. Algo. Te miraba a ti y me lo dejé en el de las 18:20. En mi vida había perdido ni un guante.
? These things happen. [1]
= Son cosas que pasan.
  < That's MY sentence. You even put your head on one side. I could hear it.
  = Esa frase es MÍA. Hasta has ladeado la cabeza. Te he oído.
? I'm rather flattered. [2]
= Pues qué halago.
  < So you should. You're a distraction, one, large, unattended.
  = Con razón. Eres una distracción, una, grande, sin vigilancia.
< I said "until Sunday". But I can't come without it. Telling you that I lose things is one column. You seeing it is another.
= Te dije «hasta el domingo». Pero sin él no puedo ir. Contarte que pierdo cosas es una columna. Que lo veas es otra.
< The 18:20 ends at Santa Clara. They have an office. I'll have to stand on the other side. What does one do with one's elbows? @gate
= El de las 18:20 muere en Santa Clara. Allí hay oficina. Tendré que ponerme al otro lado. ¿Qué se hace con los codos?
< There's a little bell. I've rung it. Then I apologised to it.
= Hay un timbrecito. Lo he tocado. Luego le he pedido perdón.

chapter 8
> What did the clerk say?
= ¿Qué te ha dicho el empleado?
< "Describe it." I said: red, wooden handle, smells of Sunday, goes quiet when two people stand under it. He wrote "red".
= «Descríbalo». Dije: rojo, mango de madera, huele a domingo y se calla cuando hay dos personas debajo. Puso «rojo».
? How rude! [1]
= ¡Qué antipático!
  < No, no. There's only room for one word. I designed that form.
  = No, no. Solo cabe una palabra. Ese impreso lo diseñé yo.
? I'd have known it at once. [2]
= Yo lo habría reconocido.
  < You were under it. That's the best description there is, and there's no box for that.
  = Tú estabas debajo. No hay mejor descripción, y para eso no hay casilla.
< It isn't there. He's very sorry. He gave me a paper bag to breathe into. It was one of ours. @voice
= No lo tienen. Lo siente mucho. Me ha dado una bolsa de papel para respirar. Era de las nuestras.
< Now I'm out on the platform, and it has begun to rain. And over there, by the kiosk. Oh! That's mine! That's MY UMBRELLA! @gate
= Ahora estoy en el andén, y se ha puesto a llover. Y allí, junto al quiosco. ¡Ay! ¡Es el mío! ¡Es MI PARAGUAS!
< There are two people under it. Eighty, at the least. They're holding the handle with one hand each.
= Debajo hay dos personas. Ochenta años, por lo menos. Sujetan el mango con una mano cada una.

chapter 9
? Go and claim it. [1]
= Ve a reclamarlo.
  < I was quite near, with my form. Then he tipped it a little, so that she was drier than he was.
  = Estaba muy cerca, con mi impreso. Y entonces él lo inclinó un poco, para que ella se mojara menos.
? Let them have it [3] : Oh, Sabine. Let them have it.
= Déjaselo : Ay, Sabine. Déjaselo.
  < I'd just thought the same. It didn't even hurt. It went click, like a good clasp.
  = Acababa de pensar lo mismo. Ni me ha dolido. Hizo clic, como un buen cierre.
? What do you want to do? [2]
= ¿Tú qué quieres hacer?
  < Nobody asks the claimant that! I want... to stand here for a bit, and look.
  = ¡Eso no se le pregunta a quien reclama! Quiero... quedarme aquí un rato, mirando.
< I've torn up the claim. On the back I wrote: "Not lost. In use."
= He roto la reclamación. Por detrás he puesto: «No está perdido. Está en uso».
> And you're standing in the rain.
= Y tú, bajo la lluvia.
< I'm SOAKED! I haven't been rained on for seven years! I always had two thousand umbrellas! It goes down one's NECK! @voice
= ¡Estoy CALADA! ¡Llevaba siete años sin mojarme! ¡Siempre tuve dos mil paraguas! ¡Se mete por el CUELLO!
< There's a new column in my book now. Lost, left, found. And next to those: "in good hands".
= Mi libro tiene ahora otra columna. Perdido, dejado, hallado. Y al lado: «en buenas manos».
< But my own hands are empty, and I'd said Sunday. So: I lose things. You ought to know that before you sign for me.
= Pero las mías están vacías, y te dije el domingo. Así que: pierdo cosas. Debes saberlo antes de firmar por mí.
? Put yourself in it [3] : Put yourself in that column, too.
= Apúntate tú también : Apúntate tú también en esa columna.
  < I've just looked. I'm there. In my own writing. I don't even remember doing it.
  = Acabo de mirar. Ya estoy. Con mi letra. Ni me acuerdo de haberlo hecho.
? Come and get dry. [2]
= Ven a secarte.
  < Clerk, one, dripping. Please keep upright.
  = Empleada, una, chorreando. Manténgase en posición vertical.
? So we've no umbrella. [1]
= Pues nos quedamos sin paraguas.
  < We could get wet at the same time. I'm told that people do.
  = Podríamos mojarnos a la vez. Me consta que hay gente que lo hace.
< I get in at 20:05, platform two. You'll know me at once. I'm the one that nobody has forgotten. @voice @gate
= Llego a las 20:05, andén dos. Me reconocerás enseguida. Soy la que no se le ha olvidado a nadie.
< You were on platform two, with a towel. Towel, one, warm. I have not entered it. I'm keeping it.
= Estabas en el andén dos con una toalla. Toalla, una, tibia. No la he registrado. Me la quedo.

chapter 10
> You were VERY wet.
= Estabas MUY mojada.
< I've dried. But I must report an incident. Yesterday the Bremen train came in at 17:40. I didn't look up. And somebody rang my little bell.
= Ya me he secado. Debo comunicar un incidente. Ayer entró el enlace de Bremen a las 17:40. No levanté la vista. Y alguien tocó el timbrecito.
? Oh no. Not him. [2]
= Ay, no. No será él.
  < Gentleman, one, with rucksack. Seven years and four months late.
  = Caballero, uno, con mochila. Siete años y cuatro meses de retraso.
? Was it a tuba? [1]
= ¿Otra tuba?
  < I wish it had been. I know how to talk to a tuba.
  = Ojalá. Con una tuba sé de qué hablar.
< It was Henning. He was to follow in a week, and he has followed. He looked at my counter, and said, "I believe that I left something here."
= Era Henning. Iba a venir una semana después, y ha venido. Miró el mostrador y dijo: «Creo que aquí me dejé algo».
? What did you do? [1]
= ¿Y qué hiciste?
  < What I always do. My hand got out a form. The rest of me was under the desk.
  = Lo de siempre. Mi mano sacó un impreso. El resto de mí estaba debajo de la mesa.
? Do you want me to come? [2]
= ¿Quieres que vaya?
  < Yes. No. Stand where I can see you, and look as though you had lost nothing.
  = Sí. No. Ponte donde yo te vea, con cara de no haber perdido nada.
? You owe him nothing [3] : You don't owe him a form, Sabine.
= No le debes nada : No le debes ni un impreso, Sabine.
  < I know. But I'd like to see him fill it in. I've been looking forward to it since I was 23.
  = Ya lo sé. Pero quiero ver cómo lo rellena. Llevo esperándolo desde los 23.
< So I said it. The sentence. The one that I say to everybody. "Can you describe what you're looking for?" @gate
= Así que lo dije. La frase. La que les digo a todos. «¿Puede describir lo que busca?».
< He thought about it. He said, "Brown hair. Medium. Sort of normal."
= Se lo pensó. Dijo: «Pelo castaño. Talla mediana. Así como normal».

chapter 11
> SORT OF NORMAL?
= ¿ASÍ COMO NORMAL?
< I waited for it to hurt. I had the paper bag ready. Nothing came. It was like looking for a step that had been taken away. @voice
= Esperé a que doliera. Tenía la bolsa de papel preparada. No vino nada. Fue como buscar un escalón que ya no está.
? I'd have filled ten pages [3] : I'd need ten pages. And I'd have to go on overleaf.
= Yo llenaría diez hojas : Yo necesitaría diez hojas. Y seguiría por detrás.
  < You described my dent in the rain, with your teeth chattering. I have kept the copy. The pink one.
  = Tú describiste mi abolladura bajo la lluvia y tiritando. Guardo la copia. La rosa.
? What did you tell him? [1]
= ¿Y qué le dijiste?
  < I went and looked. One has to look. I walked down as far as aisle F and stood there. She isn't in stock.
  = Fui a mirar. Hay que mirar. Llegué hasta el pasillo F y me quedé allí. No la tenemos.
? He doesn't know you at all. [2]
= No te conoce de nada.
  < He knew somebody of 23 who folded her gloves. I knew her, too. She was quite nice. She waited beautifully.
  = Conoció a una de 23 que doblaba los guantes. Yo también la conocí. Era maja. Esperaba de maravilla.
< All that time you stood by the timetable, with your coat on. I couldn't tell whether you were waiting for me or for a train.
= Todo ese rato estuviste junto al panel de salidas, con el abrigo puesto. No supe si me esperabas a mí o a un tren.
< I stamped his form: "Not here." Then he sat down on the scales and told me. He got on that train. He fell asleep, and woke up in Bruges.
= Le sellé el impreso: «No está aquí». Entonces se sentó en la báscula y me lo contó. Cogió aquel tren. Se durmió y despertó en Brujas.
< He was too ashamed to say so on the first day. And on the second it was worse. It has been the second day for seven years. @gate
= El primer día le dio vergüenza decirlo. El segundo era peor. Lleva siete años en el segundo día.
< Seven years. And I wasn't the one who got lost.
= Siete años. Y la que se perdió no fui yo.

chapter 12
? What do you do with him? [1]
= ¿Y qué haces con él?
  < I weighed him. He was on the scales anyway. Seventy-one kilos, slightly crushed.
  = Lo pesé. Ya que estaba en la báscula. Setenta y un kilos, algo chafado.
? Be kind to him. [2]
= Sé amable con él.
  < I'm always kind to what is handed in. That's not a rule. That's just me.
  = Siempre soy amable con lo que me traen. No es una norma. Es que soy así.
< I tied a label on his rucksack. "Found: platform two. Condition: sorry." And I thought: who needs a man that can't say goodbye?
= Le até una etiqueta a la mochila. «Hallado en el andén dos. Estado: arrepentido». Pensé: ¿a quién le sirve un hombre que no sabe despedirse?
> Who on earth?
= ¿A quién?
< Four thousand ferns. They have to be talked to, and never left. She sings, but she can't be everywhere. I put him on the 9:05.
= A cuatro mil helechos. Hay que hablarles y no dejarlos nunca. Ella canta, pero no da abasto. Lo he metido en el de las 9:05.
? The runaway bride? [2]
= ¿A la novia fugada?
  < She sent a telegram. "Arrived. Awake. Useful with a watering can."
  = Ha mandado un telegrama. «Llegó. Despierto. Se apaña con la regadera».
? Did he say goodbye? [1]
= ¿Se despidió?
  < Fourteen times. He'd just learned how. The guard had to shut the door on it.
  = Catorce veces. Acababa de aprender. El revisor tuvo que cerrarle la puerta.
< And at 17:40 I turned the sign to "Closed". I'd never done that. There are still umbrellas without a name. They'll manage.
= Y a las 17:40 le di la vuelta al cartel: «Cerrado». No lo había hecho nunca. Quedan paraguas sin nombre. Se las arreglarán.
< You were by the timetable again, with your coat on. Four trains left. I counted. You weren't on any of them.
= Estabas otra vez junto al panel, con el abrigo puesto. Salieron cuatro trenes. Los conté. No ibas en ninguno.
? Where are you going? [2]
= ¿Adónde vas?
  < Out. I don't have a form for it. My hands keep looking for the counter.
  = Por ahí. No tengo impreso para eso. Las manos me buscan el mostrador.
? I've come to collect you [3] : I've come to collect somebody.
= Vengo a recogerte : Vengo a recoger a alguien.
  < Can you describe... No. Don't. You'd go on overleaf, and I want my dinner.
  = ¿Puede describir...? No. Déjalo. Seguirías por detrás, y yo quiero cenar.
? Your bell's still ringing. [1]
= Aún suena tu timbre.
  < I know. That's me. I rang it on the way past, to see whether anybody would come. You did.
  = Ya. He sido yo. Lo toqué al salir, a ver si venía alguien. Has venido tú.
< Please sign here, for receipt. And here. And there, that's not the form any more, that's my hand. @voice
= Firma aquí el recibí. Y aquí. Y ahí, eso ya no es el impreso, eso es mi mano.
