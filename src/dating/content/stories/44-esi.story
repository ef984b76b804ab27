character 44 Esi
open
< Your profile makes a small ticking noise. Don't worry, I've heard worse.
= Tu perfil hace un ruidito, como un tic tic. No te asustes, los he oído peores.
< Esi. Mechanic. Yes, THE mechanic. No, there isn't a man in the back.
= Esi. Mecánica. Sí, LA mecánica. No, no hay un señor en la trastienda.

chapter 1
< Free diagnosis. What noise do you make when you get up in the morning?
= Diagnóstico gratis. ¿Qué ruido haces al levantarte por la mañana?
? Hnnnngh. [1]
= Mmmmgrf.
  < Cold start. Common in your model. Add coffee and don't rev for an hour.
  = Arranque en frío. Típico de tu modelo. Echa café y no aceleres en una hora.
? Click, crack, sigh. [2]
= Clic, crac, suspiro.
  < The first two are suspension. The sigh needs a day at the seaside.
  = Los dos primeros son la suspensión. El suspiro pide un día de playa.
< Now come round the back. Two years of evenings. Fully electric, and VERY roomy.
= Ahora ven a la parte de atrás. Dos años de tardes. Cien por cien eléctrico y MUY espacioso.
< #1
< That's only half of her. The rest goes on for some time. Yes, those are little curtains.
= Eso es solo la mitad. Lo demás sigue un buen rato. Sí, son cortinillas.
> Is that a hearse?
= ¿Eso es un coche fúnebre?
< One careful owner, no passenger ever complained. In Kumasi every car has a motto, so hers is NO HURRY.
= Un solo dueño, ningún pasajero se quejó. En Kumasi todo coche lleva un lema, y el suyo es SIN PRISA.
? What does she sound like? [2]
= ¿Y cómo suena?
  < Nothing. A sort of respectful hum. It's the only place I can hear myself think.
  = A nada. Un zumbido respetuoso. Es el único sitio donde me oigo pensar.
? I'd be seen dead in that. [1]
= Yo ahí me subo en vida.
  < Then you'd be a first. She's forty, and she's never been over twenty. She deserves to see what third gear is.
  = Serías la primera persona. Tiene cuarenta años y nunca ha pasado de treinta. Se merece conocer la tercera.
< I've entered her in the Coast Rally. There's one small part missing. I'm collecting it at ten tomorrow. @gate
= Lo he apuntado al Rally de la Costa. Solo me falta una piececita. La recojo mañana a las diez.
< The part is a driving licence. It was not in stock.
= La piececita es el carné de conducir. No les quedaba.

chapter 2
< #2
? You can't DRIVE? [1]
= ¿No sabes CONDUCIR?
  < I drive beautifully. Four examiners' reports agree that it's in the wrong direction.
  = Conduzco de maravilla. Cuatro actas de examen coinciden en que hacia donde no es.
? Plenty fail the first time. [2]
= Mucha gente suspende la primera.
  < That's kind. Say it three more times.
  = Qué amable. Dilo tres veces más.
< It's always Mr Pym. He says "next left", but the engine's talking too, and she's more interesting.
= Siempre me toca el señor Pym. Dice «la próxima a la izquierda», pero el motor también habla, y tiene más conversación.
> What happened today?
= ¿Y hoy qué ha pasado?
< Six laps of the roundabout. There was a wheel bearing that only sang on the curve.
= Seis vueltas a la rotonda. Había un rodamiento que solo cantaba en curva.
< I pay my own rent, I can rebuild a gearbox blind, and my aunt drives me to the scrapyard. It's not funny, really.
= Me pago el alquiler, monto una caja de cambios a ciegas, y al desguace me lleva mi tía. La verdad, no tiene gracia.
< As a girl I sat on my uncle's wall and shouted at taxis what was wrong with them. They came back with sweets.
= De cría me sentaba en la tapia de mi tío y les gritaba a los taxis qué les fallaba. Volvían con caramelos.
? Learn to tune it out. [1]
= Aprende a no oírlo.
  < That's what Auntie says. Fine. I'll have my ears disconnected.
  = Eso dice mi tía. Vale. Me desconecto las orejas.
? Your ears aren't a fault [3] : That ear of yours isn't a fault. It's the best part you've got.
= Tu oído no es una avería : Ese oído tuyo no es una avería. Es tu mejor pieza.
  < Careful, you'll make me stall. But till the test, the best part has to come out.
  = Cuidado, que me calas. Pero hasta el examen, la mejor pieza va fuera.
< One more test before the rally. So Auntie Efua has put me in training, with a saucepan.
= Queda un examen antes del rally. Así que la tía Efua me ha puesto a entrenar, con una cacerola.
< Old airfield, six a.m. She put bolts in the pan, the pan in the boot, and I'm not allowed to ask about it. @voice
= Aeródromo viejo, seis de la mañana. Ha metido tuercas en la cacerola, la cacerola en el maletero, y prohibido preguntar.

chapter 3
< #3
< Be Mr Pym for me. Give me an instruction. Flat voice, like a fridge.
= Haz de señor Pym. Dame una instrucción. Con voz plana, como de nevera.
? At the junction, turn left. [1]
= En el cruce, gire a la izquierda.
  < Left! Did it! (Fourteen bolts and a teaspoon.) I didn't hear a thing!
  = ¡Izquierda! ¡Hecho! (Catorce tuercas y una cucharilla.) ¡No he oído nada!
? Proceed to dinner with me [3] : When it is safe to do so, proceed to dinner with me.
= Diríjase a cenar conmigo : Cuando sea seguro, diríjase a cenar conmigo.
  < I've killed a cone. And I was PARKED. Ask again when I can pick you up.
  = Me he cargado un cono. Y estaba APARCADA. Repítelo cuando pueda ir a recogerte.
? Emergency stop! [2]
= ¡Frenada de emergencia!
  < Perfect stop. The saucepan has joined us in the front.
  = Frenada perfecta. La cacerola viaja ahora delante con nosotras.
< Three weeks of this and it works. A van went by with a loose exhaust and I just let it. Like a stranger.
= Tres semanas así y funciona. Pasó una furgoneta con el escape suelto y la dejé ir. Como una extraña.
> You don't sound happy.
= No suenas muy contenta.
< Don't you start diagnosing. Test's at nine, up on Castle Hill. Ears off. @gate
= No te pongas tú a diagnosticar. El examen es a las nueve, en la cuesta del Castillo. Orejas apagadas.
< Thirty-eight minutes without one fault. Two to go, all downhill. And then something went "tss".
= Treinta y ocho minutos sin una falta. Quedaban dos, cuesta abajo. Y entonces algo hizo «tss».

chapter 4
? Tell me you ignored it. [1]
= Dime que no hiciste caso.
  < I did! For one whole second. Worst second of my life.
  = ¡No hice caso! Un segundo entero. El peor de mi vida.
? What kind of "tss"? [2]
= ¿Qué clase de «tss»?
  < THANK you. A wet one. Front left.
  = GRACIAS. Uno húmedo. Delantera izquierda.
< He said "continue". I put her into the kerb, on a bus stop, and got under the car in my good blouse.
= Él dijo «continúe». Yo lo arrimé al bordillo, en plena parada de autobús, y me metí debajo con la blusa buena.
< #4
< Brake hose, split. One more press left in it, maybe. And at the foot of that hill it's market day.
= Latiguillo de freno, rajado. Le quedaba una pisada, con suerte. Y al pie de esa cuesta hay mercado.
? Esi, are you all right? [2]
= Esi, ¿estás bien?
  < Knees are knocking. Both sides. It's a new noise, I don't care for it.
  = Me castañetean las rodillas. Las dos. Es un ruido nuevo y no me gusta.
? So he has to pass you! [1]
= ¡Pues tendrá que aprobarte!
  < You'd think so. You haven't met the clipboard.
  = Eso diría cualquiera. No conoces a su carpeta.
< He's sitting in the bus shelter, looking at the puddle. Now he's getting his pen out. @gate
= Está sentado en la marquesina, mirando el charco. Ahora saca el boli.
< FAILED. "Stopped in a bus bay." Then he asked, very quietly, if my rally car needs a driver. @voice
= SUSPENSA. «Detenerse en una parada». Y luego me pregunta, muy bajito, si mi coche de rally necesita piloto.

chapter 5
> Mr Pym? In a rally?
= ¿El señor Pym? ¿En un rally?
< Thirty years in the passenger seat. He owns driving gloves. They were still in the box.
= Treinta años de copiloto. Tiene guantes de conducir. Seguían en la caja.
< He says, "I shall do the road, Miss Mensah. You do the listening. Kindly never switch it off again."
= Me dice: «Yo me ocupo de la carretera, señorita Mensah. Usted escuche. Y haga el favor de no volver a apagarlo».
? He needs a motto too. [2]
= Él también necesita un lema.
  < Already on his helmet: JUDGMENT IS COMING.
  = Ya lo lleva en el casco: EL JUICIO SE ACERCA.
? Is he fast? [1]
= ¿Corre mucho?
  < Like a demon. A demon who indicates.
  = Como un demonio. Un demonio que pone el intermitente.
< We're off! People keep taking their hats off as we pass. We're THIRD! Hang on, car 12 sounds funny. @gate
= ¡Salimos! La gente se descubre a nuestro paso. ¡Vamos TERCEROS! Espera, el coche 12 suena raro.
< So did 7, 19, 4 and both the Italians. We came last by five hours.
= Y el 7, el 19, el 4 y los dos italianos. Hemos llegado últimos, a cinco horas.

chapter 6
< First year ever that every car finished. They all waited at the lighthouse, and the winner handed me this.
= Es el primer año que acaban todos. Nos esperaron en el faro, y la ganadora me dio esto.
< #5
? Well, it does say NO HURRY. [2]
= Bueno, ya ponía SIN PRISA.
  < A car must live by her motto. Next one's called MOVE.
  = Un coche se debe a su lema. El próximo se llamará APARTA.
? Sorry you didn't win? [1]
= ¿Te da rabia no haber ganado?
  < The winner crossed the line on my hose clip and my hair band. I won several times.
  = La ganadora cruzó la meta con mi abrazadera y mi goma del pelo. He ganado varias veces.
< Monday's my sixth go. New examiner. Mr Pym has written her a note, and he won't say what's in it. @gate
= El lunes voy a por la sexta. Examinadora nueva. El señor Pym le ha escrito una nota y no me dice qué pone.
< It said to give me the directions in engine noises. She does a lovely second gear.
= Ponía que me diera las órdenes imitando un motor. La segunda le sale preciosa.
> And? Did you pass?
= ¿Y qué? ¿Has aprobado?
< Not one fault. So I'm picking you up. Harbour, at sunset. Also, I've traced that ticking in your profile.
= Sin una falta. Así que paso a buscarte. En el puerto, al atardecer. Por cierto, ya he localizado el tic tic de tu perfil.
? Is it expensive? [1]
= ¿Me va a salir caro?
  < One malt drink. It wasn't even coming from you.
  = Una malta fría. Ni siquiera venía de ti.
? Can I ride in the front? [2]
= ¿Puedo ir delante?
  < For many years, I hope. But the noise: it's not your side at all.
  = Por muchos años, espero. Pero el ruido no viene de tu lado.
? That's my heart [3] : That's my heart. It does that around you.
= Es mi corazón : Es mi corazón. Hace eso cuando andas cerca.
  < Then there's two of them, and they're in time. Do you know how rare that is?
  = Pues entonces son dos, y van sincronizados. ¿Sabes lo raro que es eso?
< It's me. Upper left, speeds up when you write. And I'm not fixing it. @voice @gate
= Soy yo. Arriba a la izquierda, se acelera cuando escribes. Y no pienso arreglarlo.
< You ride very nicely. The car has one complaint: you kept looking at the driver.
= Viajas muy bien. El coche solo tiene una queja: mirabas mucho a la conductora.

chapter 7
> She had her eyes on the road.
= Ella miraba a la carretera.
< And both ears on you. When you got out, you said, "I could get used to this." And I said, "Mind the door."
= Y con las dos orejas te miraba a ti. Al bajarte dijiste: «A esto podría acostumbrarme». Y yo dije: «Cuidado con la puerta».
? I did mind the door. [1]
= Tuve cuidado.
  < You closed it so softly. I've been hearing it since Sunday.
  = La cerraste tan suave que la oigo desde el domingo.
? It's a very good door. [2]
= Es muy buena puerta.
  < It's off a hearse. It's used to people saying beautiful things and getting no answer.
  = Es de coche fúnebre. Está hecha a que le digan cosas preciosas y no conteste nadie.
< I told Mr Pym. He went white. Miss Vidal, who did my test, once said "lovely weather" to him. He said, "Indicate."
= Se lo conté al señor Pym. Palideció. La señorita Vidal, la de mi examen, le dijo un día: «Qué buen tiempo». Él dijo: «Intermitente».
? So it's the same fault. [1]
= O sea, la misma avería.
  < Same fault, two models. It comes on when somebody's nice to us.
  = La misma, en dos modelos. Salta cuando alguien es amable.
? Take a test in it [3] : You're used to tests. Take one in this.
= Examínate de eso : A ti se te dan bien los exámenes. Examínate de eso.
  < In being told something nice? With a clipboard? I've failed five. I know all the chairs. ...All right. For you I'd sit a seventh.
  = ¿De que me digan cosas bonitas? ¿Con carpeta? Llevo cinco suspensos. ...Está bien. Por ti me presento a la séptima.
? You could answer me now. [2]
= Puedes contestarme ahora.
  < In writing? That's only the theory. I always pass the theory.
  = ¿Por escrito? Eso es el teórico. El teórico lo apruebo siempre.
< Auntie Efua's examining us tonight, Mr Pym and me. She says a kind thing, and we have to answer it. She's got a CLIPBOARD. @gate
= Esta noche la tía Efua nos examina, al señor Pym y a mí. Ella dice algo amable y hay que contestar. Tiene CARPETA.
< FAILED. "Was told that she has lovely eyes. Offered to check the examiner's oil."
= SUSPENSA. «Se le dice que tiene unos ojos preciosos. Se ofrece a mirarle el aceite a la examinadora».

chapter 8
> And Mr Pym?
= ¿Y el señor Pym?
< "Came to a complete stop at a compliment." On his second try he left without signalling. On the third, Auntie got him with the saucepan.
= «Detención total ante un piropo». Al segundo intento se retiró sin señalizar. Al tercero, la tía le dio con la cacerola.
? You're both trying too hard. [2]
= Os esforzáis demasiado.
  < Auntie wrote that, too. And then she drew a little hearse.
  = Eso también lo puso la tía. Y luego dibujó un cochecito fúnebre.
? What do you hear? [3] : When somebody's kind to you, what do you hear?
= ¿Tú qué oyes? : Cuando alguien te dice algo bonito, ¿qué oyes?
  < ...Nobody ever asked for the symptoms. Hang on. I'm listening back.
  = ...Por los síntomas no me había preguntado nadie. Espera. Estoy rebobinando.
? Practise on the parrot. [1]
= Ensaya con el loro.
  < He said "pretty girl". I told him that his perch was loose.
  = Me dijo «guapa». Le dije que tenía floja la percha.
< It's a quiet. Somebody's kind, and the whole yard goes still, like before a bang. So I say something about a door. @voice
= Es un silencio. Alguien es amable y se calla el patio entero, como antes de una explosión. Y yo digo algo de una puerta.
< I never stay for the bang. Mr Pym's the same. We aren't broken. We've only never been out of second.
= Nunca me quedo a oírla. Al señor Pym le pasa igual. No es avería. Es que ninguno de los dos ha pasado de segunda.
< Tomorrow he drives Miss Vidal to the lighthouse, in NO HURRY. I'll be in the back, lying down, in case he stalls. It was built for that. @gate
= Mañana lleva a la señorita Vidal al faro, en el SIN PRISA. Yo iré detrás, tumbada, por si se cala. Se fabricó para eso.
< Fifty minutes without a word. I had cramp. Then she said, "I like how you wait at junctions." And it went quiet, like before a bang.
= Cincuenta minutos sin una palabra. Me dio un calambre. Y ella dijo: «Me gusta cómo espera en los cruces». Y se hizo ese silencio.

chapter 9
> And what did HE say?
= ¿Y ÉL qué dijo?
< "Vrrrrrmmm." @voice
= «Brrrrummm».
< In third. And she answered. They sat there in a parked hearse, the two of them, being a motorway.
= En tercera. Y ella contestó. Los dos en un coche fúnebre aparcado, haciendo de autopista.
? And you, in the back? [2]
= ¿Y tú, ahí detrás?
  < I'd stopped breathing. She reached over her shoulder and gave me a mint.
  = Había dejado de respirar. Ella estiró el brazo hacia atrás y me dio un caramelo.
? So he passed? [1]
= ¿Entonces, aprobado?
  < Not one fault. They want the hearse for the wedding. Auntie's sewing new little curtains.
  = Sin una falta. Quieren el coche para la boda. La tía está cosiendo cortinillas nuevas.
< They're getting married on Saturday. Neither of them likes to wait at a junction once it's clear. So that leaves one candidate.
= Se casan el sábado. Ninguno de los dos se para en un cruce si está despejado. Así que solo queda una candidata.
< I'm parked outside your door. My hands are off the oil. Would you say it again? What you said when you got out?
= Estoy aparcada delante de tu casa. No pienso tocar el aceite. ¿Me lo dirías otra vez? Lo que dijiste al bajarte.
? I could get used to this. [2]
= A esto podría acostumbrarme.
  < ...So could I. There. I heard the bang. It's not a bang at all. It's more like a handbrake coming off.
  = ...Y yo. Ya está. He oído la explosión. Pues no explota nada. Es como cuando se suelta el freno de mano.
? Vrrrmmm? [3]
= ¿Brrrummm?
  < ...Vrrrrrrrrrmmm.
  = ...Brrrrrrrrummm.
? Mind the door. [1]
= Cuidado con la puerta.
  < I deserved that. And I laughed, and look what fell out after it: I could get used to this, too.
  = Me lo merezco. Y me he reído, y mira lo que se me ha caído detrás: yo también podría acostumbrarme.
< PASSED. I've signed it myself. On Saturday I'm driving, and you're in front, next to me. Say anything you like. @voice @gate
= APROBADA. Me lo he firmado yo. El sábado conduzco, y tú vas delante, a mi lado. Puedes decir lo que quieras.
< Lovely wedding. Not one stall. Then the whole rally turned up and blew its horns, all at once, right beside me. Say something.
= Una boda preciosa. No se caló nadie. Luego apareció el rally entero y tocó la bocina, todos a la vez, pegados a mí. Di algo.

chapter 10
> Something?
= ¿Algo?
< I saw your mouth move. I've got nothing. It's like being in a jar. The doctor wrote it down for me: "Ten days. Drops. Quiet."
= Te he visto mover la boca. Nada. Es como estar en un tarro. El médico me lo ha escrito: «Diez días. Gotas. Silencio».
? Does it hurt? [2]
= ¿Te duele?
  < No. It's just gone. I keep patting my head, like you do for your glasses.
  = No. Es que no está. Me palpo la cabeza, como quien busca las gafas.
? Ten days of peace! [1]
= ¡Diez días de paz!
  < I don't want peace. I want a loose tappet.
  = No quiero paz. Quiero un taquet suelto.
< There are six cars in the yard. I switch one on, and it just... shakes. They're all shaking, and none of them will tell me why.
= Hay seis coches en el patio. Enciendo uno y solo... tiembla. Tiemblan todos, y ninguno me dice por qué.
? I'll be your ears [3] : Then I'll be your ears. I'll type you every noise.
= Yo seré tus oídos : Pues yo seré tus oídos. Te escribo cada ruido.
  < You can't tell a fan belt from a kettle. ...Say it again. I liked how it looked.
  = Si no distingues una correa de una tetera. ...Dilo otra vez. Me ha gustado cómo queda escrito.
? Let Auntie do it. [1]
= Que lo haga tu tía.
  < Auntie says they all sound "cheeky". It's you or the parrot, and the parrot lies.
  = La tía dice que todos suenan «respondones». O tú o el loro, y el loro miente.
? Close the garage. Rest. [2]
= Cierra el taller. Descansa.
  < They brought them to me. I can't send a sick car home. Come here. You've got two ears, I've counted.
  = Me los han traído a mí. No puedo mandar a casa un coche enfermo. Ven. Tú tienes dos orejas, las he contado.
< Stand by the red one. Hand on the bonnet. I'm going to turn the key, and you write down what she says. Word for word. @gate
= Ponte junto al rojo. La mano en el capó. Voy a girar la llave y tú apuntas lo que diga. Palabra por palabra.
< Well? I can see you thinking. Don't think. What did she say?
= ¿Y bien? Te veo pensar. No pienses. ¿Qué ha dicho?

chapter 11
? Grrr-tik-tik. [2]
= Grrr-tik-tik.
  < Two tiks? TWO? That's the alternator! You heard an ALTERNATOR! Auntie, it can HEAR!
  = ¿Dos tiks? ¿DOS? ¡Eso es el alternador! ¡Has oído un ALTERNADOR! ¡Tía, que tiene OÍDO!
? Fweeeee. Like a sad kettle. [1]
= Fiuuuu. Como una tetera triste.
  < That WAS the kettle. Walk round to the front. ...Now you've gone pale. Alternator, isn't it?
  = Es que ERA la tetera. Ponte delante. ...Te has puesto mal color. Es el alternador, ¿a que sí?
< We mended four by supper. But there's a "blorp" on page three. I've been under every car. Nothing here goes blorp, not even the parrot.
= Cuatro arreglados antes de cenar. Pero en la página tres pone «blorp». He mirado debajo de todos. Aquí nada hace blorp, ni el loro.
> ...And the sixth car?
= ...¿Y el sexto coche?
< You changed lanes there without signalling. Hang on. It's the honeymoon. They've broken down, in the fog, in NO HURRY. @gate
= Acabas de cambiar de carril sin señalizar. Espera. Es la luna de miel. Se han quedado tirados, con niebla, en el SIN PRISA.
< MY car. The one that never makes a sound. And it's making one.
= MI coche. El que nunca suena a nada. Y está sonando.

chapter 12
? What does Mr Pym say? [1]
= ¿Qué dice el señor Pym?
  < "An irregularity of the forward left." Thank you, Mr Pym. Put your wife on.
  = «Una irregularidad delantera izquierda». Gracias, señor Pym. Que se ponga su mujer.
? Let Miss Vidal do the noise. [3]
= Que lo imite la señorita Vidal.
  < OF COURSE! She's fluent! She does it to Auntie, Auntie does it to you, and you write it down. Go!
  = ¡CLARO! ¡Si es bilingüe! Ella se lo hace a la tía, la tía a ti, y tú lo escribes. ¡Venga!
< So that's how it went. She did the car, Auntie did her, and you did Auntie. And I read it: "Shff. Shff. Tok." I KNOW that one.
= Y así fue. Ella imitó el coche, la tía a ella, y tú a la tía. Y yo leí: «Shff. Shff. Toc». ESE me lo sé.
< It's a ribbon. Off the wedding. It's round the axle, with a shoe on it. I'd never laughed without hearing it before. It goes everywhere. @voice
= Es un lazo. De la boda. Enrollado al eje, con un zapato. Nunca me había reído sin oírme. Se te va por todas partes.
? You did it with no ears! [2]
= ¡Y sin oídos!
  < I did it with four people's. I think I've been doing it by myself for years, and calling it talent.
  = Con los de cuatro personas. Creo que llevaba años haciéndolo sola y llamándolo talento.
? Whose shoe was it? [1]
= ¿De quién era el zapato?
  < Mr Pym's. He'd been driving in one sock since the cake. Beautifully.
  = Del señor Pym. Conducía con un calcetín desde la tarta. De maravilla.
< Day nine. I was sitting on the wall with my hand on your back, because it was there. And I could feel it. Tick, tick. With my hand.
= Día nueve. Estaba sentada en la tapia con la mano en tu espalda, porque la tenías ahí. Y lo noté. Tic, tic. Con la mano.
< Day ten. It came back at five in the morning. First the rain. Then a gutter. Then you, breathing, a bit crooked, on the in.
= Día diez. Volvió a las cinco de la mañana. Primero la lluvia. Luego un canalón. Luego tú, con tu respiración, que cojea un poco al entrar.
< And then I went down and started all six cars, one by one. I was right. Nobody goes blorp. It was you. @gate
= Y luego bajé y arranqué los seis coches, uno por uno. Tenía razón. Nadie hace blorp. Fuiste tú.
< I'm on the wall. I've got two ears and all morning. What went blorp?
= Estoy en la tapia. Tengo dos orejas y toda la mañana. ¿Qué hizo blorp?
? I was swallowing. [2]
= Era yo, tragando saliva.
  < At what? I was only... Oh. I'd just put my hand on top of yours, on the bonnet. Page three. I remember the bonnet.
  = ¿Por qué? Si yo solo... Oh. Acababa de poner mi mano encima de la tuya, en el capó. Página tres. Del capó me acuerdo.
? It was the parrot. [1]
= Fue el loro.
  < He denies it. But he does an impression of you now. He looks at me and goes "blorp".
  = Él lo niega. Pero ahora te imita. Me mira y hace «blorp».
? My heart missed one [3] : You'd smiled at me. My heart missed one.
= Se me saltó un latido : Me habías sonreído. Se me saltó un latido.
  < Hearts go tick. I've got yours on file. ...Blorp? Because of me? Don't you ever have that looked at.
  = Los corazones hacen tic. El tuyo lo tengo fichado. ...¿Blorp? ¿Por mí? Ni se te ocurra llevarlo a que te lo miren.
< The new car's ready, by the way. She has a motto, I painted it this morning, with my eyes shut. It says LISTEN WITH ME. @voice
= Por cierto, ya está el coche nuevo. Tiene lema, se lo pinté esta mañana con los ojos cerrados. Pone: ESCUCHA CONMIGO.
