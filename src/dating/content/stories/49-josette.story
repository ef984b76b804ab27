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
< I put two photos together: me, and what my binoculars see. It's 19 km off. I log it as "friendly", flash my mirror, and that's the meeting.
= He juntado dos fotos: yo, y lo que ven mis prismáticos. Está a 19 km. Lo anoto como «amigo», hago un destello con el espejo, y fin.
? Who is it? [1]
= ¿Quién es?
  < No idea. I'd love to know. All it takes is a walk and a hello.
  = Ni idea. Me encantaría saberlo. Solo hace falta andar y decir «hola».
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
  = Debe de haber epidemia. Al piloto también le dio.
? Three summers of firewood! [1]
= ¡Tres veranos de leña!
  < In July. With the door open, sweating. Terrible business model.
  = En julio. Con la puerta abierta, sudando. Un modelo de negocio ruinoso.
< Season ends Friday. They've offered me a winter cabin with nobody for 200 km. My dream. I owe them an answer. @gate
= El viernes acaba la temporada. Me ofrecen una cabaña de invierno sin nadie en 200 km. Mi sueño. Debo contestar.
< I've decided to go in a different direction. It's over a bakery, across from his physio.
= He decidido apostar por otra candidatura. Está encima de una panadería, frente a su fisio.

chapter 6
< Me, in a café. There are people in it, just out of the picture. The waitress asked how I was and it only took twenty minutes.
= Yo, en una cafetería. Hay gente, aunque no salga en la foto. La camarera me preguntó qué tal y solo tardé veinte minutos.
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
< Trailhead, at six. If I only say "hi", you'll know how much is in it. @voice @gate
= Donde empieza el sendero, a las seis. Si solo digo «hola», ya sabes todo lo que lleva dentro.
< Hi. (Great meeting yesterday. One action point. You know which.)
= Hola. (Gran reunión la de ayer. Una tarea pendiente. Ya sabes cuál.)

chapter 7
> That "hi" was very full.
= Ese «hola» iba muy cargado.
< You noticed. So. The forest service has written. The tower again, from the first of May. They're offering a second chair.
= Lo has notado. Bueno. Ha escrito el servicio forestal. Otra vez la torre, desde el uno de mayo. Ofrecen una segunda silla.
? Is that a promotion? [1]
= ¿Es un ascenso?
  < It's a folding chair. I've never had a direct report that folds.
  = Es una silla plegable. Nunca había tenido a mi cargo a nadie que se plegara.
? Do you want to go back? [2]
= ¿Quieres volver?
  < Yes. And no. I've made a slide with two columns, and they come out the same length.
  = Sí. Y no. He hecho una diapositiva con dos columnas, y miden lo mismo.
< I like people again. In portions. And I miss four million trees that never once asked about my weekend.
= Ya me vuelve a gustar la gente. En raciones. Y echo de menos a cuatro millones de árboles que nunca preguntan por mi fin de semana.
? Go. I'll be here at six [3] : Go up. I'll still be here at six.
= Sube. A las seis aquí estaré : Sube. A las seis yo seguiré aquí.
  < You can't just say that and leave it lying around. I've stepped on it in my socks.
  = No puedes decir eso y dejarlo por el suelo. Lo he pisado en calcetines.
? Sleep on it. [1]
= Consúltalo con la almohada.
  < I did. The pillow wants to be kept in the loop.
  = Ya lo hice. La almohada pide que la mantenga informada.
? Stay in town. [2]
= Quédate en el pueblo.
  < Noted. Left column. It's leaning now.
  = Anotado. Columna izquierda. Ahora la diapositiva se inclina.
< That second chair needs somebody on it. I've drafted three invitations. They all came out with bullet points.
= En esa segunda silla falta alguien. He redactado tres invitaciones. Todas me han salido con viñetas.
< The service wants an answer tomorrow. Hold on, somebody's knocking at my window. I live on the second floor. @gate
= El servicio quiere respuesta mañana. Espera, alguien llama a mi ventana. Vivo en un segundo.
< It's Denise. It's both of them. They've brought my spoon.
= Es Denise. Son las dos. Me han traído la cuchara.

chapter 8
> All the way from the TOWER?
= ¿Desde la TORRE?
< They walked up and down the sill like auditors. They ate my croissant. Then they flew up the road a bit, and looked back.
= Se pasearon por el alféizar como dos auditoras. Se comieron mi cruasán. Luego volaron un poco carretera arriba y miraron atrás.
? They miss you. [2]
= Te echan de menos.
  < They miss bread. There's a very thin line between the two, I saw it in sales.
  = Echan de menos el pan. Entre las dos cosas hay una línea muy fina, lo vi en ventas.
? It's a sign. [1]
= Es una señal.
  < It's a spoon. ...All right. It's a sign with a spoon in it.
  = Es una cuchara. ...Vale. Es una señal con cuchara.
< So I called a meeting. Alphonse, the waitress, the whole bakery. I asked them straight out: is it okay if I go?
= Así que convoqué una reunión. Alphonse, la camarera, toda la panadería. Lo pregunté a las claras: ¿os parece bien que me vaya?
< You weren't on the list. With you, I'd have to act on the answer. @gate
= A ti no te convoqué. Contigo tendría que hacer caso de la respuesta.
< They laughed for four minutes. It's in the minutes.
= Se rieron cuatro minutos. Consta en acta.

chapter 9
> What was so funny?
= ¿De qué se reían?
< "You went up there to get away from people," said the waitress. "And now you're asking thirty of them for permission."
= «Subiste para huir de la gente», dijo la camarera. «Y ahora le pides permiso a una treintena».
< I had to sit facing the wall. And Alphonse laid his stick on the table, and said, "Six o'clock. I still have matches." @voice
= Tuve que sentarme de cara a la pared. Y Alphonse puso el bastón en la mesa y dijo: «A las seis. Todavía me quedan cerillas».
? So you're going. [1]
= Así que te vas.
  < Five days up, two days down. It's called hybrid. I invented it once, for other people.
  = Cinco días arriba y dos abajo. Se llama modelo híbrido. Lo inventé yo una vez, para otros.
? From where, though? [2]
= ¿Y desde dónde?
  < The roof of the bakery. There's now a smoked loaf on the menu.
  = Desde el tejado de la panadería. Ya hay pan ahumado en la carta.
< First evening on the tower. Six sharp, and there's his smoke. And left of that, lower down, something flashed. That isn't on any map.
= Primera tarde en la torre. Las seis en punto, y ahí está su humo. Y a la izquierda, más abajo, algo ha brillado. Eso no sale en ningún mapa.
? That's my mirror. [3]
= Es mi espejo.
  < You bought a... You went all the way out to... I've dropped the binoculars on a Denise.
  = Te has comprado un... Has ido hasta... Se me han caído los prismáticos encima de una Denise.
? It must be the sun. [1]
= Será el sol.
  < It did it twice. The sun has never followed up.
  = Lo ha hecho dos veces. El sol nunca hace seguimiento.
? Hi. [2]
= Hola.
  < ...Hi.
  = ...Hola.
< I've logged it. "18:00. Friendly. Two." And the second chair's looking at me. It isn't folded. Friday? @voice @gate
= Lo he anotado. «18:00. Amigos. Dos». Y la segunda silla me está mirando. No está plegada. ¿El viernes?
< You came on Friday, and sat in the second chair. You asked what I was thinking. I said "duck". There was a duck. It wasn't the duck.
= Viniste el viernes y te sentaste en la segunda silla. Me preguntaste en qué pensaba. Dije «pato». Había un pato. Pero no era el pato.

chapter 10
> So what was it?
= ¿Y en qué pensabas?
< It's in draft. One sentence, no commas. Meanwhile it hasn't rained for thirty-one days. The Denises are flying with their mouths open.
= Está en borrador. Una frase, sin comas. Y hace treinta y un días que no llueve. Las Denises vuelan con el pico abierto.
? Are you worried? [2]
= ¿Estás preocupada?
  < I'm monitoring the situation. That's office for yes.
  = Estoy monitorizando la situación. Es «sí», en idioma de oficina.
? Have you ever seen a real fire? [1]
= ¿Has visto algún fuego de verdad?
  < In four summers? A barbecue. I reported it. It was very well attended.
  = ¿En cuatro veranos? Una barbacoa. La notifiqué. Hubo mucha asistencia.
< All these years I've been paid to look for one thing, and I've been hoping every day to be bad at my job.
= Llevo todos estos años cobrando por buscar una sola cosa, y todos los días espero no dar la talla.
? You're not alone up there [3] : Keep the line open. I'm looking at the same sky.
= Ahí arriba no estás sola : No cortes. Estoy mirando el mismo cielo.
  < Ok.
  = Vale.
  < That one was so big I had to put it down and walk round it.
  = Ese «vale» era tan grande que lo he tenido que dejar en el suelo y darle la vuelta.
? Clouds are coming, though. [1]
= Pero vienen nubes.
  < I know. They're the wrong kind. They look like an anvil, because they are one.
  = Ya. Son de las malas. Parecen un yunque porque lo son.
? What does Alphonse say? [2]
= ¿Qué dice Alphonse?
  < "Smells of pennies." He's gone quiet. He's been sharpening his walking stick.
  = «Huele a calderilla». Se ha quedado callado. Lleva un rato afilando el bastón.
< Dry lightning. I count the seconds like you'd count sheep, only standing on a glass stool with my feet off the floor. One. Two. Th @gate
= Rayos sin lluvia. Cuento los segundos como quien cuenta ovejas, pero subida a un taburete de cristal y sin tocar el suelo. Uno. Dos. Tr
< 18:00. Smoke. It isn't friendly.
= 18:00. Humo. No es amigo.

chapter 11
> How far away is it?
= ¿A qué distancia está?
< Eight kilometres, and the wind's in its favour. Dispatch didn't say "congratulations" this time. They've got one radio and sixty roads.
= A ocho kilómetros, y con viento a favor. Esta vez la central no me ha dicho «enhorabuena». Tienen una radio y sesenta caminos.
< There are 190 cabins in this valley. Somebody has to ring them all, before dark.
= En este valle hay 190 cabañas. Alguien tiene que llamarlas a todas antes de que anochezca.
< And I thought: I know a woman who used to do two hundred calls a day. @voice
= Y pensé: yo conozco a una que hacía doscientas llamadas al día.
? You can do it. [2]
= Puedes hacerlo.
  < I've got the headset on. It still fits. That's the frightening part.
  = Me he puesto los auriculares. Aún me valen. Eso es lo que asusta.
? You'd run out of people. [1]
= Se te había acabado la gente.
  < That's what I said to the first one. She said, "Well, there's me, dear."
  = Eso le dije a la primera. Y ella: «Bueno, hija, pues aquí estoy yo».
? Take half. I'll ring, too. [3]
= Dame la mitad. Llamo yo.
  < You'd... Numbers 96 to 190. If they say "who's this?", tell them "a friend of the tower". It's the nicest title I've ever handed out.
  = ¿Tú...? Del 96 al 190. Si preguntan quién eres, di «de parte de la torre». Es el mejor cargo que he dado nunca.
< It's the same work. You've got ten seconds before they hang up. Only I'm not selling anything. I'm telling them to bring the cat.
= Es el mismo trabajo. Hay diez segundos antes de que cuelguen. Pero no vendo nada. Les digo que se lleven al gato.
< And that draft's in my left boot. Just so you know. In case I have to run. @gate
= Y aquel borrador lo llevo en la bota izquierda. Para que lo sepas. Por si tengo que correr.
< 189. They're all on the road. I can see the headlights. They look like one very slow sentence. One cabin doesn't answer.
= 189. Están todos en la carretera. Veo los faros. Parecen una frase muy larga. Hay una cabaña que no contesta.

chapter 12
> Whose is it?
= ¿De quién es?
< His. Alphonse went back up on Sunday, "for the matches". At six there was so much smoke that I couldn't see his.
= La suya. Alphonse volvió a subir el domingo, «a por cerillas». A las seis, con tanto humo, no distinguí el suyo.
? Use the mirror! [3]
= ¡Usa el espejo!
  < There's no sun... There's the lamp. There's the lamp. On, off. On, off. Come on, you stubborn old man, it's a recurring meeting.
  = Si no hay sol... La lámpara. Está la lámpara. Sí, no. Sí, no. Venga, viejo testarudo, que es una reunión periódica.
? He's on the road, surely. [1]
= Estará ya en la carretera.
  < With that hip? He'd want to be asked. He'd want to be asked by me. I'm signalling with the lamp.
  = ¿Con esa cadera? Querrá que se lo pidan. Querrá que se lo pida yo. Le hago señales con la lámpara.
< There. Low down, by the creek. On, off. Somebody's answering. But that's no mirror. It's much too big for a mirror. @gate
= Ahí. Abajo, junto al arroyo. Sí, no. Alguien contesta. Pero eso no es un espejo. Es demasiado grande para ser un espejo.
< It's a frying pan. He's in the canoe, with the dog, heading the right way, and signalling with a frying pan.
= Es una sartén. Va en la canoa, con el perro, en la buena dirección, y me hace señales con una sartén.
< It's raining. It started at four. I'm standing on the steps with my mouth open, between two ravens.
= Está lloviendo. Empezó a las cuatro. Estoy en la escalera con la boca abierta, entre dos cuervos.
> Is everybody safe?
= ¿Están todos a salvo?
< All of them, and sixteen cats. We lost some trees and one outhouse, which I'm told had it coming.
= Todos, y dieciséis gatos. Hemos perdido árboles y un retrete que, según dicen, se lo había buscado.
< Alphonse is over the bakery, in my bed. His road's shut till fall. No stove, no six o'clock. He's said four times that he doesn't mind.
= Alphonse duerme sobre la panadería. Camino cortado hasta otoño, sin estufa, sin las seis en punto. Ha dicho cuatro veces que le da igual.
< It's 17:50. There's a stove up here, too. Four summers I've looked for smoke, and I've never once made any.
= Son las 17:50. Aquí arriba también hay estufa. Llevo cuatro veranos buscando humo y nunca he hecho ni una pizca.
? In this heat? [2]
= ¿Con este calor?
  < With the door open, sweating. He did it for three summers, and never once invoiced me.
  = Con la puerta abierta, sudando. Él lo hizo tres veranos y nunca me pasó factura.
? He'll be at your window [3] : It's nearly six. He'll be at your window.
= Estará en tu ventana : Son casi las seis. Estará asomado a tu ventana.
  < In my bathrobe. With the dog. ...There's smoke in my eyes, and I haven't even struck the match.
  = Con mi albornoz. Y el perro. ...Tengo humo en los ojos, y aún no he encendido la cerilla.
? Tell dispatch first! [1]
= ¡Avisa antes a la central!
  < I did. "I'd like to report a fire. It's mine. It takes ten minutes." She said, "Congratulations."
  = Avisada. «Quiero notificar un fuego. Es mío. Dura diez minutos». Me ha dicho: «Enhorabuena».
< 18:00. One thin smoke. And far down, over the bakery, something flashed back. It's the frying pan. He's brought the frying pan.
= 18:00. Un humo fino. Y allá abajo, sobre la panadería, algo me ha contestado. Es la sartén. Se ha traído la sartén.
< I had a long sentence ready for you and it had no commas and it had the tower in it and the lamp and the second chair with you on it
= Te tenía preparada una frase larga y no llevaba comas y llevaba la torre y la lámpara y la segunda silla contigo encima
< but it's six o'clock. So: hi. (It's all in there.) @voice
= pero son las seis. Así que: hola. (Va todo dentro.)
