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
< That's only her nose. The rest goes on for some time, and has little curtains.
= Eso es solo el morro. Lo demás sigue un buen rato, y lleva cortinillas.
> Is that a hearse?
= ¿Eso es un coche fúnebre?
< One careful owner, no passenger ever complained. In Kumasi every car has a motto, so hers is NO HURRY.
= Un solo dueño, ningún pasajero se quejó. En Kumasi todo coche lleva un lema, y el suyo es SIN PRISA.
? What does she sound like? [2]
= ¿Y cómo suena?
  < Nothing. A sort of respectful hum. It's the only place I can hear myself think.
  = A nada. Un zumbido respetuoso. Es el único sitio donde me oigo pensar.
? Why a hearse, though? [1]
= Pero ¿por qué un coche fúnebre?
  < Forty years old and never been over twenty. She deserves to see what third gear is.
  = Cuarenta años y nunca ha pasado de treinta. Se merece conocer la tercera.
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
< He's sitting on the fountain looking at the puddle. Now he's getting his pen out. @gate
= Está sentado en la fuente, mirando el charco. Ahora saca el boli.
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
< It's me. Upper left, speeds up when you write. And I'm not fixing it. @voice
= Soy yo. Arriba a la izquierda, se acelera cuando escribes. Y no pienso arreglarlo.
