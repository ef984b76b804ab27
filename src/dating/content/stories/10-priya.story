character 10 Priya
open
< So a dentist walks into a dating app.
= Esto es una dentista que entra en una aplicación de citas.
< That's all I've got. I was hoping you'd be the punch line.
= Hasta ahí tengo. Esperaba que el remate fueras tú.

chapter 1
? Is this going to hurt? [2]
= ¿Me va a doler?
  < You may feel a slight pun.
  = Solo notarás un chistecito.
? I floss daily. [1]
= Uso hilo dental a diario.
  < Ah, we're starting with lies. Good, I know where I am.
  = Ah, empezamos mintiendo. Bien, terreno conocido.
< Dr Priya Joshi, of Joshi, Joshi and Joshi. I'm the "and Joshi".
= Doctora Priya Joshi, de Joshi, Joshi y Joshi. Soy la «y Joshi».
< #1
< I do ten minutes of comedy per filling. Nobody has ever walked out.
= Hago diez minutos de monólogo por empaste. Jamás se me ha ido nadie.
? You do have a drill, Priya. [2]
= Es que tienes un torno, Priya.
  < "Gripping from start to finish." They mean the armrests.
  = «Te agarra desde el principio». Se refieren a los reposabrazos.
? And do they laugh? [1]
= ¿Y se ríen?
  < Round two cotton rolls and a suction tube? I've learned to read eyebrows.
  = ¿Con dos algodones y un aspirador? He aprendido a leer cejas.
< Mostly they go "aah". I'd like to try it on people who can close their mouths.
= Más que nada hacen «aaa». Me gustaría probar con gente que pueda cerrar la boca.
< So tonight is open mic at the Bilge. My mother thinks I'm at a gum seminar. I'm on after a ventriloquist. @gate
= Así que hoy voy al micro abierto de La Sentina. Mi madre me cree en un curso de encías. Salgo tras un ventrílocuo.
< Time of death: 21:14.
= Hora de la muerte: 21:14.

chapter 2
< #2
? How bad was it? [1]
= ¿Tan mal ha ido?
  < The puppet looked away. It hasn't got eyelids.
  = El muñeco apartó la mirada. Y eso que es de madera.
? You got up there. That counts. [2]
= Subiste. Eso ya cuenta.
  < That's very kind. It's what we say to children before the sticker.
  = Qué amable. Es lo que les decimos a los niños antes de la pegatina.
< Five minutes on airports. I could hear the ice melt in somebody's drink.
= Cinco minutos sobre aeropuertos. Oí derretirse el hielo de una copa.
< One laugh. My phone rang, and I said: "That's my mother. She can smell a wasted education."
= Una sola risa. Me sonó el móvil y dije: «Es mi madre. Huele una carrera desperdiciada a kilómetros».
> Tell me more about her.
= Cuéntame más de ella.
< She keeps the good sofa in plastic, for a guest who has not yet been born.
= Tiene el sofá bueno plastificado, para una visita que aún no ha nacido.
< She has never said "I love you". She comes in, puts down a cut-up mango, and leaves like a hit man. @voice
= Nunca ha dicho «te quiero». Entra, deja un mango troceado y se marcha como un sicario.
? That's your act. [2]
= Ahí tienes tu número.
  < That's not an act, that's Tuesday. ...Oh.
  = Eso no es un número, es un martes cualquiera. ...Ah.
? I just snorted [3] : I just snorted. In public.
= Se me ha escapado un ronquido : Me he reído con ronquido. En público.
  < A SNORT. And you were free to leave! I'm having this message framed.
  = CON RONQUIDO. ¡Y pudiendo irte! Voy a enmarcar este mensaje.
? Airports were safer. [1]
= Los aeropuertos eran más seguros.
  < True. An airport can't leave the practice to my cousin.
  = Cierto. Un aeropuerto no puede dejarle la clínica a mi primo.

chapter 3
< #3
< Sixty pages. It's pouring out. It's like hitting a nerve, but on purpose.
= Sesenta páginas. Sale a chorro. Es como dar en el nervio, pero queriendo.
? Read me one. [1]
= Léeme uno.
  < "I got 98 in my finals. She asked who had the other two."
  = «Saqué un 9,8 en la carrera. Me preguntó quién se había quedado las dos décimas».
? Is it fair to her? [2]
= ¿Es justo con ella?
  < I've cut everything that isn't true. Sadly that left it all in.
  = He quitado todo lo que no es verdad. Por desgracia, no ha caído nada.
< She came from Pune with one suitcase and took her whole degree again. So that I'd never have to be laughed at.
= Llegó de Pune con una maleta y repitió la carrera entera. Para que de mí no se riera nadie.
< And look what I want for a living. Not a joke, that one. Needs work. Back to the Bilge. @gate
= Y mira a qué me quiero dedicar. Eso no era un chiste. Hay que pulirlo. Vuelvo a La Sentina.
< They LAUGHED. A woman gave me her card. Saturday, the Harbour Theatre, three hundred seats!
= Se han REÍDO. Una señora me ha dado su tarjeta. ¡El sábado, Teatro del Puerto, trescientas butacas!
> What will you tell your mother?
= ¿Qué le dirás a tu madre?
< Advanced Gums.
= Encías II.
< She said it sounded most useful, and asked where. I panicked and gave the real address. She won't remember.
= Dijo que parecía muy útil y preguntó dónde era. Con los nervios le di la dirección de verdad. No se acordará.

chapter 4
< I'm in the wings. Two minutes. I'll just pop out and test the microphone. @gate
= Estoy entre cajas. Dos minutos. Voy a salir un momento a probar el micrófono.
< Second row, on the aisle, with a notepad. She has come for the GUMS.
= Fila dos, pasillo, con un bloc de notas. Ha venido a lo de las ENCÍAS.
< #4
? Do the airports! [1]
= ¡Haz lo de los aeropuertos!
  < And let her think I lied for THAT? I have some pride.
  = ¿Y que crea que le he mentido para ESO? Tengo mi orgullo.
? End on the mango [3] : Do it all, and end on the mango. It's a love letter.
= Cierra con el mango : Hazlo entero y cierra con el mango. Es una carta de amor.
  < It is, isn't it? Sixty pages. I'm as bad as she is, I just use more fruit.
  = Sí que lo es, ¿no? Sesenta páginas. Soy igual que ella, pero con micrófono.
? Is there a back door? [1]
= ¿Hay puerta de atrás?
  < Yes, and tomorrow at eight we share a sink.
  = Sí, y mañana a las ocho compartimos lavabo.
< That's my name. They've said "Doctor". Well, she'll like that part. @gate
= Me están anunciando. Han dicho «doctora». Bueno, esa parte le gustará.
< I have been heckled by the woman who gave birth to me.
= Me ha reventado el monólogo la mujer que me parió.

chapter 5
> Word for word, please.
= Palabra por palabra, por favor.
< I say, "My mother wanted a surgeon." And a voice says, "Your mother wanted a seminar. Is there at least a certificate?"
= Digo: «Mi madre quería una cirujana». Y se oye: «Tu madre quería un curso. ¿Dan diploma, por lo menos?».
? Ouch. What did you say? [1]
= Ay. ¿Y tú qué dijiste?
  < "Ladies and gentlemen, my material." She stood up and BOWED.
  = «Señoras y señores, mi repertorio». Se levantó y SALUDÓ.
? I think I love your mother. [2]
= Creo que adoro a tu madre.
  < Join the queue. It has three hundred people in it.
  = Ponte a la cola. Tienes trescientas personas delante.
< We went at it for twelve minutes. The roof came off. Then I did the mango, and she said nothing at all.
= Estuvimos así doce minutos. El teatro se caía. Luego conté lo del mango, y ella no dijo nada de nada.
? Nothing can mean a lot. [2]
= Nada puede ser mucho.
  < She cleaned her glasses for a very long time. They weren't dirty. They wouldn't dare.
  = Estuvo un buen rato limpiándose las gafas. No estaban sucias. No se atreverían.
? Are you in trouble? [1]
= ¿Te la has cargado?
  < She has texted "Car." With the full stop.
  = Me ha escrito «Coche.» Con punto.
< She's waiting outside with the engine running. If I'm not back, you can identify me easily. Great records. @gate
= Me espera fuera con el motor en marcha. Si no vuelvo, será fácil identificarme. Tengo una ficha dental preciosa.
< She isn't angry that I told them. She's angry about the copyright.
= No está enfadada porque lo haya contado. Está enfadada por los derechos de autor.

chapter 6
< They're JOKES. The sofa. The wasted education. She has been doing them on purpose since before I was born.
= Son CHISTES. El sofá. La carrera desperdiciada. Los hace aposta desde antes de que yo naciera.
< When she took her degree again, they laughed at her accent. So she learned to get in first, with a straight face.
= Cuando repitió la carrera se reían de su acento. Así que aprendió a adelantarse, sin mover un músculo.
< "Twenty-five years," she says, "and not one laugh out of you. You are a very difficult room."
= «Veinticinco años», me dice, «y no te has reído ni una vez. Eres un público muy difícil».
? So you stole her act. [1]
= O sea, que le robaste el número.
  < Word for word. She wants ten per cent, and I'm to say what the sofa cost.
  = Palabra por palabra. Quiere el diez por ciento y que diga lo que costó el sofá.
? It's not too late to laugh. [2]
= Aún estás a tiempo de reírte.
  < I did. It all came at once, from about age four. She had to pull over.
  = Me reí. Me vino todo junto, desde los cuatro años. Tuvo que parar el coche.
> And the mango?
= ¿Y el mango?
< "The mango," she said, "is not a joke." It was in the glovebox. Cut up small, with a fork. @voice
= «El mango», dijo, «no es ningún chiste». Estaba en la guantera. Troceadito, con su tenedor.
< I ate the lot. Anyway! Look who has the first Friday of every month. Written by Joshi and Joshi.
= Me lo comí entero. ¡En fin! Mira quién actúa el primer viernes de cada mes. Guion de Joshi y Joshi.
< #5
? Will I be in the act? [1]
= ¿Saldré en el monólogo?
  < Only if dinner goes badly. So I win either way.
  = Solo si la cena sale mal. Así que gano de todas formas.
? I'll be in the front row. [2]
= Estaré en primera fila.
  < Brave. She'll be right behind you, judging your neck. Have dinner with me first.
  = Valiente. La tendrás justo detrás, evaluándote la nuca. Cena antes conmigo.
< Thursday at eight. I'll ask you things just as you take a bite, I can't help it. Now: a dentist walks into a restaurant.
= El jueves a las ocho. Te preguntaré cosas justo con la boca llena, es el oficio. A ver: entra una dentista en un restaurante.
? And somebody's saved her a seat. [2]
= Y alguien le guarda la silla.
  < No twist, no laugh. Ten out of ten.
  = Sin giro y sin risa. Un diez.
? And I've cut up a mango. [3]
= Y yo llevo un mango troceado.
  < You can't just SAY that to a person. I have a patient open.
  = Eso no se le SUELTA así a nadie. Que tengo a un paciente abierto.
? Ouch, says the restaurant. [1]
= Y pide la carta... dental.
  < Dreadful. Never change.
  = Espantoso. No cambies nunca.
< I knew you'd be the punch line. You've been a lovely audience. Good night! @voice @gate
= Sabía que el remate eras tú. Has sido un público maravilloso. ¡Buenas noches!
< So. That dinner went well. I know, because my mother has asked for the X-rays.
= Bueno. La cena salió bien. Lo sé porque mi madre ha pedido las radiografías.

chapter 7
> You told her about us?
= ¿Le has contado lo nuestro?
< I came home humming. She put me under the lamp and said, "Open."
= Llegué tarareando. Me puso bajo la lámpara y me dijo: «Abre».
? And what did she find? [1]
= ¿Y qué encontró?
  < "Twenty-eight teeth, all of them smiling." She charged me for the check-up.
  = «Veintiocho dientes, y todos sonriendo». Me cobró la revisión.
? Am I in trouble? [2]
= ¿Me espera una bronca?
  < Worse. Lunch.
  = Peor. Una comida.
< You're invited on Sunday. She has three questions: do you eat fish, do you floss, and what do you weigh.
= Tienes invitación para el domingo. Hace tres preguntas: si comes pescado, si usas hilo dental y cuánto pesas.
? What do I WEIGH? [1]
= ¿Cuánto PESO?
  < That's what I said. "It is for the upholstery," she said.
  = Eso mismo dije yo. Y ella: «Es por la tapicería».
? Tell her I floss. [2]
= Dile que uso hilo dental.
  < She'll know before you sit down. To her, "pleased to meet you" is a full set of X-rays.
  = Lo sabrá antes de que te sientes. Para ella, un «mucho gusto» ya es una panorámica.
? I'd love to come [3] : I'd love to come. Even to be examined.
= Iré con mucho gusto : Iré con mucho gusto. Aunque me examine.
  < Careful. She'll want that signed, in bite marks.
  = Cuidado, que te lo hace firmar a mordiscos.
< Then she took the big scissors into the living room and shut the door. Something is tearing in there. @gate
= Luego se metió en el salón con las tijeras grandes y cerró la puerta. Ahí dentro se está rasgando algo.
< Sit down. No, don't. Save it for Sunday.
= Siéntate. No, no te sientes. Resérvate para el domingo.

chapter 8
< She has taken the plastic off the sofa.
= Le ha quitado el plástico al sofá.
< The good one. For the guest who had not yet been born. So, happy birthday, apparently.
= Al bueno. El de la visita que aún no había nacido. O sea, que felicidades, por lo visto.
? What colour is it? [1]
= ¿Y de qué color es?
  < Yellow. I grew up in that room, and I would have sworn it was fog.
  = Amarillo. Me crie en ese salón y habría jurado que era niebla.
? I could stand. [2]
= Puedo comer de pie.
  < You'll sit, and you'll lean back. She has been practising "make yourself at home" on the goldfish.
  = Te sentarás y te recostarás. Lleva días ensayando el «estás en tu casa» con el pez.
< There's something you should know first. On Friday I did four minutes about you. Your umbrella. You and the olive.
= Antes deberías saber una cosa. El viernes hice cuatro minutos sobre ti. Tu paraguas. Lo tuyo con la aceituna.
> I thought the olive was private.
= Creía que la aceituna era cosa nuestra.
< It brought the house down. And on the way home my mother didn't say a word for three sets of traffic lights.
= El teatro se vino abajo. Y a la vuelta mi madre no abrió la boca en tres semáforos.
< Then: "You make a joke of whatever you are afraid to lose. I should know. It is my recipe." @voice
= Y luego: «Haces chistes con lo que te da miedo perder. Lo sé muy bien. La receta es mía».
? Try it without a joke [3] : One sentence about me. No punch line.
= Prueba sin chiste : Una frase sobre mí. Sin remate.
  < You are... I... There's a very good... No. That one had a parrot in it.
  = Tú eres... Yo... Hay una cosa muy... No. Esa llevaba un loro.
? I quite liked being famous. [1]
= A mí me gustó lo de la fama.
  < That wasn't you. That was a very funny person with your olive.
  = No eras tú. Era alguien graciosísimo con tu aceituna.
? What are you afraid of losing? [2]
= ¿Qué te da miedo perder?
  < You see, THIS is why we ask things when the other person's mouth is full.
  = Por ESTO los dentistas preguntamos cuando el otro tiene la boca llena.
< I've been in the practice since six, writing you one straight line. It's the toughest room I've ever played. @gate
= Llevo en la clínica desde las seis escribiéndote una frase en serio. Es la plaza más difícil de mi carrera.
< There's something on your doormat. I rang and ran.
= Te he dejado algo en el felpudo. He llamado y he salido corriendo.

chapter 9
> It's a mango.
= Es un mango.
< Cut up small. With a fork. That's the line.
= Troceadito. Con su tenedor. Esa es la frase.
? I'm eating it on the step. [2]
= Me lo como aquí, en la escalera.
  < All of it? Oh, no. Now I'll have to be brave every week.
  = ¿Entero? Ay, madre. Ahora tendré que ser valiente cada semana.
? It's perfectly ripe. [1]
= Está en su punto.
  < I squeezed the whole crate. The greengrocer has asked me about my intentions.
  = Apreté la caja entera. El frutero me ha preguntado qué intenciones llevo.
? That isn't a joke, is it? [3]
= Esto no es un chiste, ¿verdad?
  < No. Listen to that. Nobody's laughing, and I'm still standing here.
  = No. Escucha. No se ríe nadie, y aquí sigo.
< My mother caught me at it. She corrected my angle, and then she went out to "look at the car". In the rain.
= Mi madre me pilló troceándolo. Me corrigió el ángulo y luego salió a «mirar el coche». Con la que caía.
< So: Sunday, one o'clock. She'll say you shouldn't have brought flowers, and count them.
= Entonces, el domingo a la una. Dirá que no hacía falta traer flores, y las contará.
? Where do I sit? [1]
= ¿Dónde me siento?
  < In the middle. Those springs have been rehearsing since 1994.
  = En el centro. Esos muelles llevan ensayando desde 1994.
? Where will you sit? [2]
= ¿Y tú dónde te sientas?
  < Beside you. It's my first time on it, too. If I cry, it's the yellow.
  = A tu lado. También será mi primera vez. Si lloro, es por el amarillo.
< I've taken the olive out of the act. It's ours. And there's nothing after that. The sentence just ends there. @voice @gate
= He quitado la aceituna del número. Es nuestra. Y no viene nada detrás. La frase acaba ahí.
< You sat in the middle. The springs sang. My mother counted your flowers and said, "Thirteen. So it's serious."
= Te sentaste en el centro. Los muelles cantaron. Mi madre contó las flores y dijo: «Trece. O sea, que va en serio».
< That was serious. I checked her face for twenty minutes.
= Y lo dijo en serio. Le vigilé la cara veinte minutos.

chapter 10
> I think she likes me.
= Creo que le caigo bien.
< She's put your X-ray on the fridge. I've only one complaint. On Friday three hundred people laughed at my parrot, and you didn't.
= Ha puesto tu radiografía en la nevera. Solo tengo una queja. El viernes se rieron trescientas personas con lo del loro, y tú no.
? I smiled! [1]
= ¡Sonreí!
  < People smile at me all day. It means "please don't".
  = A mí me sonríen todo el día. Significa «por favor, no».
? I was looking at you. [2]
= Yo te miraba a ti.
  < With the PARROT on? Nobody looks at me while the parrot's on. That's what it's for.
  = ¿Con el LORO en escena? Con el loro no me mira nadie. Para eso lo tengo.
< My mother played to me for twenty-five years without one laugh. I've sent her flowers. And I watch you now. All evening.
= Mi madre actuó veinticinco años para mí sin una sola risa. Le he mandado flores. Y ahora te vigilo a ti. Toda la noche.
< And television has rung. They want a Joshi. The OTHER one. Alone, on Saturday, before the news. She only accepted to see if they dust.
= Y ha llamado la televisión. Quieren a una Joshi. A la OTRA. Sola, el sábado, antes de las noticias. Ella va solo a ver si limpian.
? Are you jealous? [1]
= ¿Tienes celos?
  < Me? I'm thrilled. I've been so thrilled that I've ground down a molar. One of mine.
  = ¿Yo? Encantada. Tan encantada que me he desgastado una muela. De las mías.
? It's your act, too [3] : That act has two Joshis in it. I'd want to see both.
= El número es de las dos : Ese número lleva dos Joshis. Yo querría ver a ambas.
  < You'd have to say that with somebody's fingers in your mouth, for me to believe it. ...I do believe it. Damn.
  = Para creérmelo tendrías que decirlo con mis dedos en la boca. ...Me lo creo. Maldita sea.
? Is she nervous? [2]
= ¿Está nerviosa?
  < My mother? She's ironing the car.
  = ¿Mi madre? Está planchando el coche.
< She's rehearsing in the bathroom. Through the door I can hear her do all my pauses.
= Ensaya en el baño. Por la puerta la oigo hacer todas mis pausas.
< She leaves a gap, where I come in. And then she waits for nobody. @gate
= Deja el hueco donde entro yo. Y luego no entra nadie.
< Saturday. Studio four. She got me a seat in the front row. It has a label on it. "Daughter (dentist)."
= Sábado. Plató cuatro. Me ha conseguido sitio en primera fila. Lleva una etiqueta. «Hija (dentista)».

chapter 11
> How's it going?
= ¿Qué tal va?
< She came out like a bailiff. Three million people. She did the sofa. And there was... Do you remember that ice, melting in somebody's drink?
= Salió como un agente judicial. Tres millones de personas. Hizo lo del sofá. Y hubo... ¿Te acuerdas del hielo derritiéndose en una copa?
? Oh no. Silence? [2]
= Ay, no. ¿Silencio?
  < I could hear her earrings.
  = Se le oían los pendientes.
? But she's so funny! [1]
= ¡Si es graciosísima!
  < Because somebody ANSWERS her. Otherwise it's just a woman being strict with a camera.
  = Porque alguien le CONTESTA. Si no, es una señora regañando a una cámara.
< She did the wasted education. Nothing. She looked at the floor manager.
= Hizo lo de la carrera desperdiciada. Nada. Miró al regidor.
< She looked at her shoes. I've never seen my mother look at her shoes. @voice
= Se miró los zapatos. Nunca había visto a mi madre mirarse los zapatos.
> What did you do?
= ¿Y tú qué hiciste?
< She opened her mouth for the mango. On her own, to a camera. And I thought: not that one. Not to ice. And I was on my feet. @gate
= Abrió la boca para el mango. Sola, ante una cámara. Y pensé: ese no. Ese, al hielo, no. Y ya estaba de pie.
< I have heckled the woman who gave birth to me.
= Le he reventado el monólogo a la mujer que me parió.

chapter 12
? Word for word, please! [2]
= ¡Palabra por palabra!
  < "Excuse me, I was told that there'd be a seminar. Is there at least a certificate?"
  = «Perdone, a mí me dijeron que era un curso. ¿Dan diploma, por lo menos?».
? On live television? [1]
= ¿En directo?
  < In my good coat. I told three million people that I'd come about the gums.
  = Con el abrigo bueno. Les dije a tres millones de personas que venía a lo de las encías.
< And she lifted her head. You should've seen it. Like somebody who hears their own front door.
= Y levantó la cabeza. Tenías que verla. Como quien oye su propia puerta.
< "There is no certificate," she said. "I am looking at it. It slouches."
= «No hay diploma —dijo—. Lo estoy viendo. Y se sienta torcido».
< We did fourteen minutes. They cut the news. The weatherman had to wait, with a cloud in his hand.
= Estuvimos catorce minutos. Cortaron las noticias. El del tiempo, esperando con una nube en la mano.
< At the end there was only the mango left. Neither of us said it. We looked at each other. It was the longest pause of my career. @gate
= Al final solo quedaba el mango. No lo dijo ninguna. Nos miramos. Ha sido la pausa más larga de mi carrera.
< And in the middle of it, when nothing at all was happening, somebody laughed. I'd never heard that laugh. I knew at once whose it was.
= Y en plena pausa, cuando no pasaba nada de nada, se rio alguien. No había oído nunca esa risa. Supe enseguida de quién era.
> It was mine. I'd just crept in at the back.
= Era la mía. Acababa de colarme al fondo.
< But there wasn't a joke there. No mango, no parrot. There was only my own face, with nothing on it. ...Oh. So THAT's where you laugh.
= Pero si ahí no había ningún chiste. Ni mango ni loro. Solo mi cara, sin nada puesto. ...Ah. Conque tú te ríes AHÍ.
? Every time you forget to try [3] : I always do. Whenever you forget to be funny. You never look, then.
= Cuando se te olvida actuar : Me río siempre que se te olvida ser graciosa. Justo entonces no miras.
  < Four months of material, and what works is me looking for my keys.
  = Cuatro meses de repertorio, y lo que funciona soy yo buscando las llaves.
  < I'm marrying you. That's a figure of... No. Moving on.
  = Me caso contigo. Es una forma de... No. Sigamos.
? What happened afterwards? [1]
= ¿Y después?
  < "Car," she texted. With no full stop. I've kept it.
  = Me escribió «Coche». Sin punto. Lo tengo guardado.
? Did she thank you? [2]
= ¿Te dio las gracias?
  < She said I had come in half a second late. Then she fastened my seat belt. I'm twenty-five.
  = Me dijo que entré medio segundo tarde. Y luego me abrochó el cinturón. Tengo veinticinco años.
< They've offered us a series. "The Joshis". She's asked for a clause.
= Nos han ofrecido una serie. «Las Joshi». Ella ha pedido una cláusula.
< If one of us is ever alone up there, the other has to be in row one, being rude. @voice
= Si alguna vez una está sola ahí arriba, la otra tiene que estar en la fila uno, molestando.
> Is there a part for me?
= ¿Hay papel para mí?
< Row three, on the aisle. You're not to laugh at the parrot. You're to wait until I drop something.
= Fila tres, pasillo. Con el loro, ni una sonrisa. Tú esperas a que se me caiga algo.
? I've laughed twice today. [2]
= Hoy ya me he reído dos veces.
  < When? WHEN? ...No. Don't tell me. I'd only put it in.
  = ¿Cuándo? ¿CUÁNDO? ...No. No me lo digas, que lo meto en el número.
? Do I get ten per cent? [1]
= ¿Me llevo el diez por ciento?
  < Of the mango. She's had it drawn up.
  = Del mango. Ya lo ha puesto por escrito.
? Will you heckle me, too? [3]
= ¿Y a mí, me interrumpirás?
  < For the rest of your... for as long as there's a series. Whenever you look at your shoes. I'll be in row one.
  = Toda la vi... mientras dure la serie. Cada vez que te mires los zapatos. Estaré en la fila uno.
< There's a gap in my evening, right after "make yourself at home". It's exactly as long as you take to climb the stairs. Come up. @voice
= Hay un hueco en mi noche, justo después de «estás en tu casa». Dura lo que tardas tú en subir la escalera. Sube.
