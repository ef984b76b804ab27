character 49 Josette
open
< Hi.
= Hola.
< That took me two days. There was a longer draft, with bullet points.
= Me ha llevado dos días. Había un borrador más largo, con viñetas.

chapter 1
> Hi! How are you?
= ¡Hola! ¿Qué tal?
< Fine.
= Bien.
< I live on a fire tower and I haven't spoken since May and on Tuesday I saw a cloud exactly like a stapler and had nobody to tell.
= Vivo en una torre de incendios y no hablo desde mayo y el martes vi una nube igualita a una grapadora y no tenía a quién contárselo.
? Tell me about the stapler [3] : I have all day. Tell me about the stapler.
= Háblame de la grapadora : Tengo todo el día. Háblame de la grapadora.
  < It opened. Around four. It OPENED. Thank you, that's been on my chest.
  = Se abrió. Sobre las cuatro. SE ABRIÓ. Gracias, lo llevaba clavado.
? Breathe. [1]
= Respira.
  < Right. Commas. I remember those.
  = Cierto. Las comas. Me suenan.
< This is the office. Open plan. Four million trees, all reporting to me.
= Esta es la oficina. Diáfana. Cuatro millones de árboles a mi cargo.
< #1
? What do you do all day? [1]
= ¿Qué haces todo el día?
  < I check that it's not on fire. Then I circle back.
  = Compruebo que no arde. Luego hago seguimiento.
? You talk like a manager. [2]
= Hablas como una directiva.
  < Head of sales, Western Canada. It's mostly cleared up, but it flares.
  = Jefa de ventas, Canadá Oeste. Ya casi se me ha curado, pero tengo brotes.
< Please hold. The team's here and one of them has my spoon.
= No cuelgues. Ha llegado el equipo y uno lleva mi cuchara.
< Got the spoon back. It cost me half a bannock. Best negotiator I've ever worked with.
= He recuperado la cuchara. Me ha costado medio pan. Nunca he visto negociar así.

chapter 2
< Ravens. Denise and Other Denise. I tried for a team photo, but they left as I pressed.
= Son cuervos. Denise y la Otra Denise. Quise hacer foto de equipo, pero se fueron al disparar.
< #2
> How did you end up there?
= ¿Cómo acabaste ahí arriba?
< One Monday I parked at work and couldn't find a reason to undo the seat belt. Security came at seven.
= Un lunes aparqué en el trabajo y no encontré motivo para soltarme el cinturón. A las siete vino el vigilante.
< Two hundred calls a day, and I'd run out of people. Like you run out of milk.
= Doscientas llamadas al día, y se me acabó la gente. Como se acaba la leche.
< My grandmother said to go and sit somewhere high until I wanted to come down. She didn't give a timeline.
= Mi abuela me dijo que me sentara en un sitio alto hasta que me apeteciera bajar. No concretó plazos.
? Go as slowly as you like. [2]
= Conmigo ve a tu ritmo.
  < Ok.
  = Vale.
  < That was a very big ok. I don't know if it came across.
  = Era un «vale» muy grande. No sé si se ha notado.
? You're doing fine with me. [1]
= Pues conmigo se te da bien.
  < You fit in a pocket and I can put you face down. No offence.
  = Cabes en un bolsillo y puedo ponerte boca abajo. Sin ofender.
< It's nearly six. I have a recurring meeting. I've never told anybody about it. @gate
= Son casi las seis. Tengo una reunión periódica. Nunca se lo he contado a nadie.
< There. On the dot. One thin smoke, far side of the valley. Three summers, every evening. @voice
= Ahí está. En punto. Un hilo de humo al otro lado del valle. Tres veranos, todas las tardes.

chapter 3
< #3
< Stove smoke, ten minutes. I log it as "friendly". Then I flash my mirror, and that's the meeting.
= Humo de estufa, diez minutos. Lo anoto como «amigo». Yo hago un destello con el espejo, y fin de la reunión.
? Who is it? [1]
= ¿Quién es?
  < No idea. I'd love to know. It's only nineteen kilometres and a hello.
  = Ni idea. Me encantaría saberlo. Solo son diecinueve kilómetros y un «hola».
? Should I be jealous? [2]
= ¿Debería tener celos?
  < It is serious. We've never had a cross puff. But you have a bigger vocabulary.
  = Lo nuestro va en serio. Ni un mal humo en tres años. Pero tú tienes más vocabulario.
> You could walk over.
= Podrías acercarte.
< The kilometres I can do. Then a door opens and there's a face, going. Let's park that till next quarter.
= Con los kilómetros puedo. Pero luego se abre una puerta y hay una cara, en marcha. Lo vemos el próximo trimestre.
< Lot of rain coming. Good for the numbers. Talk tomorrow, after the six o'clock. @gate
= Viene mucha lluvia. Bueno para los resultados. Hablamos mañana, tras la de las seis.
< It's 6:40. There's no smoke.
= Son las 18:40. No hay humo.

chapter 4
? Maybe the wood is wet. [1]
= Igual está mojada la leña.
  < It came up through hail last July. It has never even been late.
  = En julio pasado subió con granizo. Jamás se ha retrasado.
? Trust your gut. Call it in. [2]
= Hazte caso. Da el aviso.
  < My hand's been on the radio for half an hour. Okay. Pressing.
  = Llevo media hora con la mano en la radio. Vale. Aprieto.
< I've reported an absence of fire. Dispatch said, "Congratulations?" So I asked for her supervisor.
= He notificado una ausencia de fuego. En la central me han dicho «¿enhorabuena?». He pedido un supervisor.
< I closed him in ninety seconds. Helicopter at first light. But that's ten hours, and I can walk it in seven.
= Lo he convencido en noventa segundos. Helicóptero al alba. Pero faltan diez horas, y a pie llego en siete.
< #4
? Check in at every creek. [1]
= Avisa en cada arroyo.
  < Dispatch has my route. You get the creeks. First time I've liked a status update.
  = La central tiene mi ruta. Para ti, los arroyos. Es el primer informe que me apetece.
? Just say "Hi" [3] : When the door opens, say "Hi". It worked on me.
= Tú di «hola» : Cuando se abra la puerta, di «hola». Conmigo funcionó.
  < I had two days for that one. I'll rehearse on the spruce.
  = Para aquel tuve dos días. Iré ensayando con los abetos.
< 3 a.m. There's a cabin. No light. A dog is crying inside. @gate
= Las tres. Hay una cabaña. Sin luz. Dentro llora un perro.
< He's alive. I said hi. He said, "You're shorter than your mirror." @voice
= Está vivo. Le dije «hola». Me dijo: «Con el espejo parecías más alta».

chapter 5
> Who is he? What happened?
= ¿Quién es? ¿Qué ha pasado?
< Alphonse, 84, trapper. Broke his hip a metre from the matches. He speaks Michif, like my grandmother.
= Alphonse, 84 años, trampero. Se rompió la cadera a un metro de las cerillas. Habla michif, como mi abuela.
< I had to keep him awake till the helicopter. I talked for three hours. He's heard about the stapler.
= Había que tenerlo despierto hasta el helicóptero. Hablé tres horas. Ya sabe lo de la grapadora.
? Why always at six? [1]
= ¿Por qué siempre a las seis?
  < I asked that too. Supper, I assumed. He has a gas ring.
  = Eso le pregunté. Para la cena, suponía yo. Pues cocina con gas.
? You didn't run out. [2]
= No se te acabó la gente.
  < No. I think I'd only run out of selling. And listen: he doesn't even cook on that stove.
  = No. Creo que solo se me habían acabado los clientes. Y escucha: ni siquiera cocina en esa estufa.
< He thought: that poor girl, looking for smoke all day and never getting any. So he made me some.
= Pensó: esa pobre chica, todo el día buscando humo y nunca le sale. Así que me hacía un poco.
? I've got smoke in my eye. [2]
= Se me ha metido humo en un ojo.
  < It's going around. The pilot had it too.
  = Hay mucho caso. Al piloto le pasó igual.
? Three summers of firewood! [1]
= ¡Tres veranos de leña!
  < In July. With the door open, sweating. Terrible business model.
  = En julio. Con la puerta abierta, sudando. Un modelo de negocio ruinoso.
< Season ends Friday. They've offered me a winter cabin with nobody for 200 km. My dream. I owe them an answer. @gate
= El viernes acaba la temporada. Me ofrecen una cabaña de invierno sin nadie en 200 km. Mi sueño. Debo contestar.
< I've decided to go in a different direction. It's over a bakery, across from his physio.
= He decidido apostar por otra candidatura. Está encima de una panadería, frente a su fisio.

chapter 6
< Me, in a café, with people in it. The waitress asked how I was and it only took twenty minutes.
= Yo, en una cafetería, con gente dentro. La camarera me preguntó qué tal y solo tardé veinte minutos.
< #5
? What about the Denises? [1]
= ¿Y las Denises?
  < Promoted. I left them the spoon.
  = Ascendidas. Les dejé la cuchara.
? Town looks good on you. [2]
= Te sienta bien el pueblo.
  < In small doses. I still sit facing the horizon.
  = En dosis pequeñas. Me sigo sentando de cara al horizonte.
< Any other business: one item. It concerns you. I need to go and take the bullet points out. @gate
= Ruegos y preguntas: un punto. Te afecta. Tengo que ir a quitarle las viñetas.
< Alphonse's six o'clock has opened up. I'd like to offer it to you. In person. With my face.
= Ha quedado libre la reunión de las seis. Quiero ofrecértela. En persona. Con mi cara.
? Accepted. What's the agenda? [1]
= Acepto. ¿Orden del día?
  < A walk in the woods. Long silences. One enormous sentence.
  = Paseo por el bosque. Silencios largos. Una frase enorme.
? Make it recurring [3] : Six o'clock. Make it recurring, no end date.
= Que sea periódica : A las seis. Ponla periódica, sin fecha de fin.
  < Dispatch, I have something to report. It's small and it's spreading and please send nobody.
  = Central, tengo un aviso. Es pequeño, se extiende y, por favor, no manden a nadie.
> Anything I should prepare?
= ¿Tengo que preparar algo?
< One cloud. Any cloud. Be ready to say what it looks like.
= Una nube. La que quieras. Tendrás que decir a qué se parece.
< Trailhead, at six. If I only say "hi", you'll know how much is in it. @voice
= Donde empieza el sendero, a las seis. Si solo digo «hola», ya sabes todo lo que lleva dentro.
