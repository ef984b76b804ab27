character 24 Thandi
open
< Howzit, and welcome aboard this conversation. I'm Thandi, and I'll be flying it.
= Buenas, y gracias por elegir esta conversación. Soy Thandi y estaré a los mandos.
< The exits are everywhere, but we do hope you won't use them.
= Hay salidas por todas partes, pero confiamos en que no las uses.

chapter 1
? Is there a meal service? [1]
= ¿Sirven comida a bordo?
  < There's a rusk under your seat. It's also the tool for breaking the window.
  = Bajo el asiento hay una rosquilla. Sirve también para romper la ventanilla.
? Seat belt fastened, Captain. [2]
= Cinturón abrochado, comandante.
  < A passenger who listens. I've read about those.
  = Alguien que atiende a las instrucciones. Había leído que existía.
< On your right, Gogo. Built in 1968, and some of her still is. We fly the post to 31 farms in the Karoo.
= A tu derecha, la Abuela. Fabricada en 1968, y aún conserva alguna pieza. Llevamos el correo a 31 granjas del Karoo.
< #1
? Is she safe? [1]
= ¿Es segura?
  < Perfectly. Whatever was going to fall off has done.
  = Del todo. Lo que tenía que caerse ya se cayó.
? She has a lovely nose. [2]
= Tiene un morro precioso.
  < Passengers who flatter the aircraft are moved to first class. That's the seat with the door.
  = Quien piropea a la aeronave pasa a primera clase. Es el asiento que tiene puerta.
< We'll now be a short while on the ground, as the runway is being eaten. @gate
= Permaneceremos unos minutos en tierra, porque se están comiendo la pista.
< We have landed at Brakfontein. We apologise for the feathers.
= Hemos aterrizado en Brakfontein. Rogamos disculpen las plumas.

chapter 2
< One passenger left her box at 6,000 feet and completed the journey on my head.
= Una pasajera abandonó su caja a 6.000 pies y completó el trayecto sobre mi cabeza.
< #2
? What did you tell the tower? [1]
= ¿Qué le dijiste a la torre?
  < "Two on board, one laying." There's no tower, I just say things on the frequency.
  = «Dos a bordo, una poniendo». No hay torre, yo digo cosas por la frecuencia y ya.
? Does nothing rattle you? [2]
= ¿A ti no te altera nada?
  < One thing. She's five foot one and I'm having supper with her.
  = Una cosa. Mide metro y medio y hoy ceno con ella.
< Funny: Ma has just texted, "Wash your hair." She has an instinct.
= Qué curioso: mamá acaba de escribirme «Lávate el pelo». Tiene un instinto.
< She was the best dressmaker in the district. Three machines. She sold them, one for each of my exams.
= Era la mejor modista de la comarca. Tres máquinas. Las vendió, una por cada examen mío.
? She must be so proud. [2]
= Estará muy orgullosa.
  < She tells people that I'm with the post office.
  = A la gente le dice que trabajo en Correos.
? Does she like flying? [1]
= ¿Le gusta volar?
  < She holds on to the basin when she weighs herself.
  = Se agarra al lavabo para subirse a la báscula.
< She has never seen me take off. Tonight I ask her up, for the twelfth time. I've bought a milk tart. @gate
= Nunca me ha visto despegar. Esta noche la invito a subir, por duodécima vez. He comprado tarta de leche.
< We regret to announce that this flight is cancelled. The tart was accepted.
= Lamentamos comunicar que el vuelo ha sido cancelado. La tarta sí fue admitida.

chapter 3
< #3
> What did she say?
= ¿Cuál fue su respuesta?
< "Negative." And she went off to her old sewing room and shut the door. She's in there all day, with nothing to sew.
= «Negativo». Y se metió en su antiguo cuarto de costura. Se pasa ahí el día, sin nada que coser.
< I just want her to see what she bought. I think she can't look because it wasn't worth it. @voice
= Solo quiero que vea lo que compró. Creo que no mira porque no le mereció la pena.
? Maybe she's scared for you [3] : Maybe she can't look because it's everything she has, up there.
= Quizá teme por ti : Quizá no mira porque ahí arriba va todo lo que tiene.
  < The captain has switched on the seat belt sign and will be looking out of the window for a bit.
  = La comandante ha encendido la señal de cinturones y va a mirar un rato por la ventana.
? She said "negative"? [2]
= ¿Dijo «negativo»?
  < Ja. She also said "say again" about the salt. It must be from television.
  = Sí. Y «repita» cuando le pedí la sal. Será de la tele.
? Try a bigger tart. [1]
= Prueba con más tarta.
  < We're already at maximum take-off tart.
  = Ya vamos con la tarta máxima al despegue.
< Early start. Insulin for the farthest farm. They mention some mist for later.
= Mañana madrugo. Insulina para la granja más lejana. Anuncian algo de bruma para después.
? Message me when you're down. [2]
= Escríbeme al aterrizar.
  < Wilco. I'll put you in the flight plan, under "alternate airport".
  = Recibido. Te pongo en el plan de vuelo, como «aeropuerto alternativo».
? How much mist? [1]
= ¿Cuánta bruma?
  < "Patches." It's a friendly word. It's what you'd call a dog.
  = «Bancos». Una palabra amable. De sentarse.
< Phone off now. Back just now, which in this country means anything. @gate
= Apago el móvil. Vuelvo ahora mismito, que en este país puede ser cualquier cosa.
< I'm down. I'm fine. I can't do the captain's voice at the moment.
= Estoy en tierra. Estoy bien. Ahora mismo no me sale la voz de comandante.

chapter 4
< #4
> Thandi, what happened?
= Thandi, ¿qué ha pasado?
< Fog, then rain, the whole valley. Twenty minutes of fuel and no idea where the strip was. I called anybody at all. Nothing.
= Niebla y luego lluvia, en todo el valle. Combustible para veinte minutos y ni idea de dónde estaba la pista. Llamé a quien fuera. Nada.
< Then: "Golf Oscar Golf, this is your mother. I can hear you over the church. Sit up straight."
= Y entonces: «Golf Óscar Golf, aquí tu madre. Te oigo sobre la iglesia. Ponte derecha».
? Your MOTHER? [1]
= ¿Tu MADRE?
  < I said that. She said, "Keep this frequency clear."
  = Eso dije yo. Contestó: «Mantenga libre la frecuencia».
? The sewing room! [2]
= ¡El cuarto de costura!
  < The sewing room. The aerial is the washing line. I've hung socks on it.
  = El cuarto de costura. La antena es el tendedero. Yo he colgado calcetines ahí.
< She stood in the yard and steered me by ear. "Left a hem. Left a hem. It's clear by the dam, come in there."
= Salió al patio y me guio de oído. «Un dobladillo a la izquierda. Otro. Por la presa hay un claro, entra por ahí».
< Like threading a needle. Somebody's coming across the field in slippers. @gate
= Como enhebrar una aguja. Alguien viene cruzando el campo en zapatillas.
< She hit me with a dishcloth, and then she didn't let go for ten minutes.
= Me ha atizado con un trapo y luego no me ha soltado en diez minutos.

chapter 5
> How long has she been listening?
= ¿Desde cuándo te escucha?
< Every flight. She has a logbook, and it's neater than mine. 1,140 hours.
= Todos los vuelos. Lleva un diario de a bordo, más limpio que el mío. 1.140 horas.
< There's a column for remarks. "Sounded tired." "Sounded hungry." Lately: "Sounds as if she has met somebody."
= Tiene una columna de observaciones. «Voz de cansada». «Voz de hambre». Últimamente: «Voz de haber conocido a alguien».
? Can you confirm, Captain? [2]
= ¿Lo confirma, comandante?
  < Affirm. Some light turbulence, around the heart.
  = Afirmativo. Ligeras turbulencias a la altura del corazón.
? Where did she get a radio? [1]
= ¿De dónde sacó la radio?
  < My exams only cost two and a half machines.
  = Mis exámenes solo costaron dos máquinas y media.
< And I asked her why she never comes to the airstrip.
= Y le pregunté por qué nunca viene al aeródromo.
< She can't watch, because I get smaller. On the radio I stay the same size. @voice
= No puede mirar porque me hago pequeña. En la radio sigo del mismo tamaño.
? So it was worth it. [2]
= Así que mereció la pena.
  < I asked. She said I'm the only thing she ever made that she wouldn't unpick.
  = Se lo pregunté. Dice que soy lo único que ha hecho a lo que no le descosería nada.
? That's how she knew of the hen. [1]
= Por eso supo lo de la gallina.
  < And every word I've ever said about goats. We're to have a talk.
  = Y cada palabra que les he dedicado a las cabras. Tenemos una charla pendiente.
< I won't ask her again. She's been up there with me all along.
= No se lo volveré a pedir. Ya iba conmigo ahí arriba desde el principio.
? That's a good landing. [2]
= Eso es aterrizar bien.
  < Thank you. Bit of a bounce.
  = Gracias. Con algún bote.
? Now she'll want to go. [2]
= Ahora querrá subir.
  < Ha. She's not as contrary as... She is, hey.
  = Ja. No es tan de llevar la contra... Sí que lo es.
< Stand by. There's a small woman on the runway, in her church hat. @gate
= Un momento. Hay una señora bajita en la pista, con el sombrero de misa.
< She says that if I've stopped asking, she had better come and see why.
= Dice que, si he dejado de pedírselo, tendrá que subir a ver por qué.

chapter 6
< Fifty minutes, eyes shut, correcting my radio manners. This is me afterwards, in the jacket that she sewed by hand.
= Cincuenta minutos con los ojos cerrados, corrigiéndome la fraseología. Esta soy yo después, con la chaqueta que me cosió a mano.
< #5
> Did she look at all?
= ¿No miró nada?
< Once. At all those fields, joined together. She said, "Who did the seams?"
= Una vez. Vio todos esos campos, unidos. Y dijo: «¿Quién ha hecho las costuras?».
< There's a heavy parcel for her in Friday's post, with a pedal. And on Saturday I have one seat free, at sunset.
= En el correo del viernes le llega un paquete pesado, con pedal. Y el sábado me queda una plaza libre, al atardecer.
? Where are we flying? [1]
= ¿Adónde volamos?
  < You hold the map and point. I'll pretend it was the plan.
  = Tú señalas en el mapa. Yo fingiré que era el plan.
? Request permission to flirt. [3]
= Solicito permiso para coquetear.
  < Cleared, all altitudes. Be advised that my mother is on this frequency.
  = Permiso concedido a cualquier altitud. Te informo de que mi madre está en esta frecuencia.
< We know you have a choice of captains. This one's very glad it was her. Over. Not out. @voice @gate
= Sabemos que podías elegir entre muchas comandantes. Esta se alegra mucho. Cambio. Y no corto.
< This is your captain. On Saturday you asked where we go from here. I said, "The dam, then left." We regret that answer.
= Aquí la comandante. El sábado me preguntaste adónde vamos a partir de aquí. Dije: «A la presa, y a la izquierda». Lamentamos esa respuesta.

chapter 7
> And what's the real one?
= ¿Y la de verdad?
< It is subject to a short delay. Meanwhile, my mother has the glove that you left on board. She says that you pull at loose threads.
= Sufre un ligero retraso. Entretanto, mi madre tiene el guante que te dejaste a bordo. Dice que tiras de los hilos sueltos.
< Since her flight she's on the frequency all day. Yesterday she refused me take-off. My collar was crooked.
= Desde su vuelo no suelta la frecuencia. Ayer me denegó el despegue. Llevaba torcido el cuello de la camisa.
? How could she see that? [1]
= ¿Y cómo lo vio?
  < She couldn't. It was, though.
  = No lo veía. Pero lo llevaba torcido.
? So now you have a tower. [2]
= Pues ya tienes torre.
  < Five foot one of it. Three other pilots use her. They've started ironing.
  = De metro y medio. La usan otros tres pilotos. Han empezado a planchar.
< And last night she asked what the left pedal is for. Quite casually, over a potato. My mother has never asked anything casually. @gate
= Y anoche me preguntó para qué sirve el pedal izquierdo. Como quien no quiere la cosa, pelando una patata. Mamá siempre quiere la cosa.
< She wants to learn. To fly. She has already sewn the jacket.
= Quiere aprender. A volar. Ya se ha cosido la chaqueta.

chapter 8
? But that's wonderful! [2]
= ¡Pero si es estupendo!
  < It is. It's wonderful. Why am I sitting under the wing?
  = Lo es. Es estupendo. ¿Por qué estoy sentada debajo del ala?
? Who's going to teach her? [1]
= ¿Quién le va a enseñar?
  < Me. We've had one lesson. She explained to me how to give a lesson.
  = Yo. Ya hemos dado una clase. Me explicó cómo se da una clase.
< This is your captain, six weeks later. She's good. She flies as if the air had a grain. There was nothing left to show her but the door.
= Aquí la comandante, seis semanas después. Es buena. Vuela como quien corta tela al hilo. Ya solo me quedaba bajarme.
> She's flying alone?
= ¿Está volando sola?
< Right now. I got out. She said, "Close it properly." And off she went, and up, and I couldn't look. She was getting smaller. @voice
= Ahora mismo. Me bajé. Me dijo: «Cierra bien». Y echó a correr, y despegó, y no pude mirar. Se iba haciendo pequeña.
? The radio! [3] : The radio, Thandi! On the radio she stays the same size!
= ¡La radio! : ¡La radio, Thandi! ¡En la radio no se hace pequeña!
  < The sewing room. I'm running. Tell nobody about my face.
  = El cuarto de costura. Voy corriendo. No le cuentes a nadie la cara que llevo.
? That's why she never came. [2]
= Por eso no venía ella.
  < And I used to bring a milk tart and call her stubborn. I need to sit in her chair.
  = Y yo le llevaba tarta y la llamaba terca. Necesito sentarme en su silla.
? She had a good teacher. [1]
= Ha tenido buena maestra.
  < She had me. The whole time. On both frequencies.
  = Me ha tenido a mí. Todo el rato. Por las dos frecuencias.
< Her headphones are still warm. I can hear wind, and the engine. She isn't saying anything. Why isn't she saying anything? @gate
= Sus auriculares aún están calientes. Oigo el viento y el motor. No dice nada. ¿Por qué no dice nada?
< She was singing. She had only forgotten to press the button.
= Estaba cantando. Solo se le había olvidado apretar el botón.

chapter 9
> How do you know?
= ¿Cómo lo sabes?
< Because then she pressed it. I'd never heard my mother sing. She does the hymn, and she does the engine as well.
= Porque luego lo apretó. Nunca había oído cantar a mi madre. Hace el himno, y también el motor.
< I said: "Golf Oscar Golf, this is your daughter. I can hear you over the church. Sit up straight." @voice
= Le dije: «Golf Óscar Golf, aquí tu hija. Te oigo sobre la iglesia. Ponte derecha».
? What did she answer? [1]
= ¿Y qué contestó?
  < "Keep this frequency clear." And after a while, "Hello, my baby."
  = «Mantenga libre la frecuencia». Y al rato: «Hola, mi niña».
? Did you write it in the book? [2]
= ¿Lo apuntaste en su diario?
  < Under remarks. "Sounded happy." My writing's gone all over the line.
  = En observaciones. «Voz contenta». Se me salió la letra del renglón.
< She landed like somebody putting a child to bed. Then she walked round Gogo once, and found a loose thread on her.
= Aterrizó como quien acuesta a un niño dormido. Luego le dio una vuelta a la Abuela y le encontró un hilo suelto.
< That makes two pilots for 31 farms. I have a weekend, and no more delays. In the captain's voice it won't come out. So this is only Thandi.
= Así que ya somos dos para 31 granjas. Tengo un fin de semana, y ni un retraso más. Con voz de comandante no me sale. Esto lo dice Thandi.
< Where do we go from here? I'd like to go to where you are. I've been looking at it on the map for six weeks.
= ¿Que adónde vamos a partir de aquí? Yo quiero ir adonde estés tú. Llevo seis semanas mirándolo en el mapa.
? Cleared to land. [3]
= Permiso para aterrizar.
  < Any runway? ...Ja. Roger. I'm holding on to the wing.
  = ¿En cualquier pista? ...Sí. Recibido. Me estoy agarrando al ala.
? Sleep in first. [1]
= Antes duerme un poco.
  < I tried. There was nobody to announce it to.
  = Lo intenté. No tenía a quién anunciárselo.
? Does the tower agree? [2]
= ¿Lo autoriza la torre?
  < She's cleared me all the way. I'm to bring back the other glove.
  = Hasta el final de la pista. Dice que me traiga el otro guante.
< Friday, then. Don't watch me land, I'll only look small. Stand where I can hear you. @voice @gate
= El viernes, entonces. No mires cómo aterrizo, que se me ve pequeña. Ponte donde te oiga.
< We landed at 17:52. You were standing where I could hear you. You'd brought the other glove, and, we regret to say, an aunt's worth of food.
= Aterrizamos a las 17:52. Estabas donde te oía. Trajiste el otro guante y, lamentamos informar, comida para una boda.

chapter 10
> How was your first weekend?
= ¿Qué tal tu primer fin de semana?
< Two days long. I kept looking for the second engine.
= Duró dos días. Yo buscaba el segundo motor.
< We then flew home, where a man with a clipboard was standing under Gogo. He sucked his teeth.
= Al volver a casa había un señor con carpeta debajo de la Abuela. Chasqueaba la lengua.
? An inspector? [2]
= ¿Un inspector?
  < Civil Aviation. He asked for the spare-parts list. I showed him the glue.
  = De Aviación Civil. Pidió la lista de repuestos. Le enseñé la cola.
? That's never good. [1]
= Mala señal.
  < He did it four times. The fourth time, something fell off.
  = Cuatro veces. A la cuarta se cayó algo.
< "Thirty-one parts not fitted," he wrote. "Aircraft is mostly intention." She's grounded. If I can't show them by Friday, she's scrap. @voice
= «Faltan treinta y una piezas», puso. «La aeronave es, sobre todo, voluntad». No puede volar. Si no las presento el viernes, al desguace.
? I'm so sorry, Thandi. [2]
= Lo siento muchísimo, Thandi.
  < This is your captain. She has gone to sit in the cockpit, in the dark. The cabin lights are also missing.
  = Les habla la comandante. Se ha ido a la cabina, a oscuras. Las luces también faltaban.
? Buy new ones! [1]
= ¡Compra otras!
  < For a 1968? You'd have to ask a museum. It's cheaper to buy the museum.
  = ¿Para una de 1968? Habría que pedírselas a un museo. Sale mejor comprar el museo.
? Where did the old ones go? [3]
= ¿Y dónde fueron a parar?
  < They just... fell. Over the years. On the route. Stand by. Thirty-one parts. Thirty-one farms. Stand by.
  = Pues se fueron... cayendo. Con los años. Por la ruta. Un momento. Treinta y una piezas. Treinta y una granjas. Un momento.
< On Friday I was to fly to you. It's nine hundred kilometres. I've written three announcements, and I can't read out any of them.
= El viernes volaba a verte. Son novecientos kilómetros. He escrito tres avisos y no soy capaz de leer ninguno.
< I've got my mother's logbook. She hears everything. "14 March, over Brakfontein: clonk." Every part that fell off has its date in there. @gate
= Tengo el diario de mi madre. Lo oye todo. «14 de marzo, sobre Brakfontein: clonc». Cada pieza que se cayó tiene ahí su fecha.
< I drove out to Brakfontein. The old man opened the gate for me. The gate has a very fine hinge. It says "Do not exceed 140 knots".
= He ido en coche a Brakfontein. El viejo me abrió la cancela. La cancela tiene una bisagra muy buena. Pone «No superar 140 nudos».

chapter 11
> He's using her as a gate?
= ¿La usa de bisagra?
< "It came down in the beans," he says. "We thought it was a present." At the next farm she's a soup ladle. Further on she's a doorbell.
= «Cayó en las judías —dice—. Creímos que era un regalo». En la granja siguiente es un cucharón. Más allá, un timbre.
? Did you ask for it back? [2]
= ¿Se la has pedido?
  < I couldn't. They've polished her. There's a crocheted mat under my altimeter.
  = No he podido. Le sacan brillo. Mi altímetro está sobre un tapete de ganchillo.
? What's left to find? [1]
= ¿Cuánto falta?
  < All of it's found. That's the trouble. It's in use.
  = Está todo localizado. Ese es el problema. Está en uso.
< I thanked them, and drove on. Thirty-one farms. I had thirty-one cups of tea. I can't go ten minutes without landing.
= Les di las gracias y seguí. Treinta y una granjas. Treinta y una tazas de té. No aguanto diez minutos sin aterrizar.
? Tell them why you need it. [2]
= Diles para qué la necesitas.
  < And take a woman's soup ladle? She held it up, and said, "Every time I stir, I think: the post will come."
  = ¿Y quitarle el cucharón a una señora? Me lo enseñó y me dijo: «Cada vez que remuevo pienso: ya vendrá el correo».
? Tell your mother [3] : You have a tower. Tell the tower.
= Díselo a la torre : Tienes una torre. Díselo a la torre.
  < Affirm. I always forget you may report a fault from the ground. She said, "Wash your face," and then the line went dead.
  = Afirmativo. Siempre se me olvida que en tierra también se declaran averías. Me dijo: «Lávate la cara», y colgó.
< You've only ever known me with an aeroplane. I don't know what I am to you without one. A woman with a map, I suppose.
= Tú solo me has conocido con avión. Sin él no sé qué soy para ti. Una mujer con un mapa, supongo.
< It's Thursday night. I've taken Gogo's cover off, and I'm reading her the weather. Clear skies, all week. She'd have liked that. @gate
= Es jueves por la noche. Le he quitado la funda a la Abuela y le estoy leyendo el parte. Cielos despejados. Le habría gustado.
< There's a light on the road. Only one. It's the clipboard. He's nine hours early, and he's in his pyjamas.
= Hay una luz en la carretera. Solo una. Es el de la carpeta. Llega con nueve horas de adelanto, y en pijama.

chapter 12
> What does he want at midnight?
= ¿Qué quiere a medianoche?
< My mother had rung him. She'd read him the logbook, with all the clonks. He said that after that he couldn't sleep. @voice
= Lo había llamado mi madre. Le leyó el diario, con todos sus cloncs. Dice que después de eso no podía dormir.
< He laid a hand on Gogo's nose, as one does with a horse. And I thought: he never opened the manual. How did he know that it's thirty-one?
= Le puso a la Abuela la mano en el morro, como a un caballo. Y pensé: si ni abrió el manual, ¿cómo supo que eran treinta y una?
? He knows her by heart! [2]
= ¡Se la sabe de memoria!
  < I told him so. He sucked his teeth, but quite differently. As though there were a toffee in there.
  = Se lo dije. Chasqueó la lengua, pero de otra manera. Como si llevara un caramelo.
? Has he come to scrap her? [1]
= ¿Viene a desguazarla?
  < I had a rusk behind my back, just in case. I know what they do to a window.
  = Yo escondía una rosquilla a la espalda, por si acaso. Sé lo que le hacen a una ventanilla.
< He's got one himself. A 1968. She lives in his garage, under a sheet, with every single part. He polishes her on Sundays.
= Tiene otra. De 1968. Vive en su garaje, bajo una sábana, con todas sus piezas. Los domingos le saca brillo.
< I asked him how she flies. He studied his buttons for a very long time. @gate
= Le pregunté qué tal vuela. Se miró los botones un buen rato.
< "She never has," he said.
= «No ha volado nunca», dijo.
? Why not? [2]
= ¿Por qué no?
  < "Something might fall off." And my mother said, out of the dark, "Ja. And then somebody gets a ladle."
  = «Podría caerse algo». Y mi madre, desde lo oscuro: «Claro. Y entonces alguien estrena cucharón».
? All the parts, and no sky. [1]
= Todas las piezas y nada de cielo.
  < And mine's had all the sky, and no parts. We stood there like two halves of a sandwich.
  = Y la mía, todo el cielo y ninguna pieza. Parecíamos las dos mitades de un bocadillo.
< He'd brought his own screwdriver. Between them they make one aeroplane. By sunrise we were done, and at nine he inspected himself. @voice
= Traía su destornillador. Entre las dos hacen un avión. Al alba habíamos acabado, y a las nueve se inspeccionó a sí mismo.
< He signed on one condition: the seat with the door. He looked down at all those fields, and he said, "Who did the seams?"
= Firmó con una condición: el asiento que tiene puerta. Miró los campos, allá abajo, y dijo: «¿Quién ha hecho las costuras?».
< So I could take off for you after all. I had the engine running. And there was somebody on the road, on foot, with a bag.
= Así que podía despegar hacia ti. Tenía el motor en marcha. Y por la carretera venía alguien a pie, con una bolsa.
> I took the bus. I came for you.
= He venido en autobús. A verte a ti.
< Twenty-two hours. And the last bit is a goat truck. I had an announcement for everything except that.
= Veintidós horas. Y el último tramo, en un camión de cabras. Tenía un aviso para todo menos para eso.
? And the old parts? [2]
= ¿Y las piezas viejas?
  < They stay where they fell. The gate, the ladle, the doorbell. They've found better work.
  = Se quedan donde cayeron. La bisagra, el cucharón, el timbre. Han encontrado un trabajo mejor.
? I came for the woman with the map [3]
= Vengo a por la del mapa
  < She's here. She is holding it upside down. She'd like to say that it's the wind.
  = Está aquí. Lo tiene del revés. Quiere que conste que es por el viento.
? The goats were very kind. [1]
= Las cabras, amabilísimas.
  < They must have known whose you are. I've said things about goats, on the radio.
  = Sabrían con quién estás. Yo he dicho cosas de las cabras, por la radio.
< This is your captain. We've lost a good deal on the way, and it was all looked after. Sit anywhere you like. I'd like it to be near. @voice
= Les habla la comandante. Por el camino perdimos muchas cosas, y alguien cuidó de todas. Siéntate donde quieras. A ser posible, cerca.
