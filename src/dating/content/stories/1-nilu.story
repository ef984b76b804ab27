character 1 Nilu
open
< Matched at 14:32 and nine seconds. I like to have these things on record.
= Coincidencia registrada a las 14:32 y nueve segundos. Me gusta que estas cosas consten.
< Nilu, clockmaker. I need an accomplice. Are you observant? @voice
= Nilu, relojera. Busco cómplice. ¿Se te da bien observar?

chapter 1
? Nothing escapes me. [1]
= No se me escapa nada.
  < An escapement joke! Already! Even if you didn't mean it.
  = ¡Un chiste de escapes! ¡Tan pronto! Aunque haya sido sin querer.
? Is it legal? [2]
= ¿Es legal?
  < For the first few days, certainly.
  = Los primeros días, seguro.
? I noticed you. [3]
= Me fijé en ti.
  < I've just dropped a screw the size of a flea. Worth it.
  = Se me acaba de caer un tornillo del tamaño de una pulga. Ha valido la pena.
< Exhibit A. The town hall clock. Tell me what's wrong with this picture.
= Prueba A. El reloj del ayuntamiento. Dime qué falla en esta foto.
< #1
? Is it slow? [2]
= ¿Va atrasado?
  < YES. Oh, I chose well.
  = SÍ. Ay, qué bien he elegido.
? It looks fine to me. [1]
= Yo lo veo bien.
  < That's what it wants you to think.
  = Eso es lo que quiere que pienses.

chapter 2
< Seven minutes slow. For forty years. Never six, never eight.
= Siete minutos de retraso. Desde hace cuarenta años. Nunca seis, nunca ocho.
< A sick clock gets worse. This one is wrong with perfect accuracy.
= Un reloj enfermo va a peor. Este se equivoca con una precisión perfecta.
? Pigeons? [1]
= ¿Palomas?
  < I watched them for a month. They have alibis.
  = Las vigilé un mes. Tienen coartada.
? So it's no accident. [2]
= Entonces no es casualidad.
  < I got goose bumps. Say it again, but slower and by a window.
  = Se me ha puesto la piel de gallina. Repítelo más despacio y junto a una ventana.
< Before I swear you in, the entrance test. There's no wrong answer, but I will judge.
= Antes de tomarte juramento, el examen de ingreso. No hay respuesta mala, pero pienso juzgarte.
< You're given seven minutes that nobody else has. The world stands still. What do you do?
= Te regalan siete minutos que nadie más tiene. El mundo se para. ¿Qué haces?
? Snooze. [1]
= Dormir un poco más.
  < The honest answer. Nine in ten, and the tenth is lying.
  = La respuesta sincera. Nueve de cada diez, y el décimo miente.
? Think of the comeback. [2] : Finally think of the comeback while they're still in the room.
= Pensar la réplica : Dar por fin con la réplica mientras el otro sigue delante.
  < Oh, that's a power that no one should have.
  = Uf, nadie debería tener tanto poder.
? Stretch a goodbye [3] : Save them for a goodbye that I didn't want to say.
= Alargar una despedida : Guardarlos para una despedida que no quisiera.
  < Oh. Now I'd like to say goodbye to you, only to see how it's done.
  = Oh. Me dan ganas de despedirme de ti, solo por ver cómo se hace.
< You're in. And I already have a suspect. He's standing right behind me. @gate
= Estás dentro. Y ya tengo un sospechoso. Está justo detrás de mí.
< 18:04. He's gone for his soup. We can talk.
= 18:04. Se ha ido a por su sopa. Podemos hablar.

chapter 3
> Who's the suspect?
= ¿Quién es el sospechoso?
< Mr Anselm. My master. Seventy-one, eyebrows like two brushes, best hands in the country.
= Don Anselmo. Mi maestro. Setenta y un años, cejas como dos cepillos, las mejores manos del país.
< He can hear a watch run fast from across the street. He once stopped a funeral.
= Oye un reloj adelantarse desde la otra acera. Una vez paró un entierro.
< And HE winds the town clock. Every Monday. And says nothing.
= Y es ÉL quien da cuerda al del ayuntamiento. Cada lunes. Y no dice nada.
? Have you asked him? [1]
= ¿Se lo has preguntado?
  < He said "it's right for what it's for" and ate a cracker at me.
  = Dijo «para lo que es, va bien» y se comió una galleta mirándome.
? Never trust eyebrows. [2]
= Nunca te fíes de unas cejas.
  < I trust them with my life. That's what makes it so upsetting.
  = Yo les confiaría mi vida. Por eso me disgusta tanto.
< I came to him with a shoebox of alarm clocks. All taken apart, none put back.
= Llegué a él con una caja de despertadores. Todos desmontados, ninguno vuelto a montar.
< He looked in the box and said: "Curiosity, then. We can add the rest."
= Miró la caja y dijo: «Curiosidad hay. Lo demás se le pone».
< He taught me everything. Look, I made this one. Eleven months, every wheel from a flat sheet.
= Me lo ha enseñado todo. Mira, este lo hice yo. Once meses, rueda a rueda, desde una chapa.
< #2
? You MADE that? [2]
= ¿Eso lo has HECHO tú?
  < Tooth by tooth. I still find brass in my hair.
  = Diente a diente. Todavía me sale latón del pelo.
? Does it keep time? [1]
= ¿Va bien?
  < It loses a second a month. I lie awake wondering where.
  = Pierde un segundo al mes. Me desvelo pensando dónde.
< He held it to his ear and said "hm". I've had the "hm" framed.
= Él se lo llevó a la oreja y dijo «hm». Tengo el «hm» enmarcado.

chapter 4
< My guild examination is in a week. I have to put one public clock right.
= Mi examen del gremio es dentro de una semana. Tengo que arreglar un reloj público.
< He wants me to do the one at the swimming pool. It has a plastic dolphin.
= Él quiere que haga el de la piscina. Tiene un delfín de plástico.
> You want the tower.
= Tú quieres la torre.
< I've wanted it since I moved here. It's outside my window, being wrong at me.
= La quiero desde que me mudé. La tengo frente a la ventana, equivocándose en mi cara.
? Why does it matter so? [2]
= ¿Por qué te importa tanto?
  < We were six in two rooms, and nothing was ever on time. A watch was the first thing that kept its word.
  = Éramos seis en dos cuartos y nada llegaba a su hora. Un reloj fue lo primero que cumplió su palabra.
? Dolphins need help too. [1]
= El delfín también te necesita.
  < It needs a battery. I will not build my name on a battery.
  = Necesita una pila. No pienso labrarme un nombre con una pila.
< Last night I dreamt that it struck noon AT noon. I woke up smiling. Then I saw it.
= Anoche soñé que daba las doce A las doce. Me desperté sonriendo. Y entonces lo vi.
< I've tried sleeping facing the wall. I can hear it being wrong.
= He probado a dormir de cara a la pared. Lo oigo equivocarse.
< I asked for the key. He said "anything but that clock". He's never said no to me before.
= Le he pedido la llave. Dijo «cualquiera menos ese». Nunca me había dicho que no.
< He keeps it in the cuckoo. The cuckoo comes out at ten, for 1.5 seconds.
= La guarda dentro del cuco. El cuco sale a las diez, durante segundo y medio.
? Nilu, don't. [1]
= Nilu, no.
  < Noted. Every detective needs somebody to say that.
  = Tomo nota. Toda detective necesita a alguien que le diga eso.
? I'll keep watch. [2]
= Yo vigilo.
  < Keep WATCH. You're doing it on purpose now.
  = Eso, tú controla el tiempo. Digo, la puerta.
< 21:59. Tweezers ready. If you don't hear from me, wind my clocks. @gate
= 21:59. Pinzas listas. Si no vuelves a saber de mí, dales cuerda a mis relojes.
< 204 steps, a loft full of lost luggage, and one small door. And this.
= 204 escalones, un desván lleno de maletas perdidas y una puertecita. Y esto.

chapter 5
< #3
> And behind the door?
= ¿Y detrás de la puerta?
< Eight more steps. I'm inside the clock. It's like standing in a heart. @voice
= Ocho escalones más. Estoy dentro del reloj. Es como estar de pie en un corazón.
< The cleanest movement I've ever met. Not a speck. He must polish it with his breath.
= La maquinaria más limpia que he visto. Ni una mota. La debe de pulir con el aliento.
< The pendulum's as long as a canoe. It goes by like something breathing in its sleep.
= El péndulo es largo como una canoa. Pasa como si algo respirara dormido.
< There's nothing wrong with it. Somebody just moved the hand back and tightened the nut.
= No le pasa nada. Alguien atrasó la aguja y apretó la tuerca, sin más.
< And there's a chair up here. Two chairs. Facing the station.
= Y aquí arriba hay una silla. Dos sillas. Mirando a la estación.
? Two chairs is a clue. [2]
= Dos sillas son una pista.
  < Or he likes to put his feet up. Let's not get sentimental.
  = O le gusta poner los pies en alto. No nos pongamos sentimentales.
? Any fingerprints? [1]
= ¿Hay huellas?
  < Only crumbs. Mr Anselm's crackers. The net tightens.
  = Solo migas. De las galletas de don Anselmo. Se estrecha el cerco.
< Also, scratched on the frame: "R., 8:15". A part number, I expect.
= Y, rayado en el bastidor: «R., 8:15». Será el número de una pieza.
< One quarter turn of a spanner. That's all it would take. Forty years of wrong.
= Un cuarto de vuelta con la llave. No haría falta más. Cuarenta años de error.
? Find out why first. [2]
= Averigua antes por qué.
  < That's wise. I wish you'd typed it four seconds sooner.
  = Muy sensato. Ojalá lo hubieras escrito cuatro segundos antes.
? You've done it, haven't you? [1]
= Ya lo has hecho, ¿verdad?
  < My hand slipped. Exactly ninety degrees.
  = Se me ha ido la mano. Noventa grados exactos.
< It's RIGHT. Oh, it's so right. Tomorrow this town wakes up on time. They'll carry me round the square. @gate
= Va BIEN. Ay, qué bien va. Mañana esta ciudad se despierta en hora. Me sacarán a hombros.
< They are not carrying me round the square.
= No me están sacando a hombros.

chapter 6
< #4
< I'm at the station. That's the 8:15, it's 8:15, and there's nobody on it. Not even the guard.
= Estoy en la estación. Ese es el de las 8:15, son las 8:15 y no va nadie dentro. Ni el revisor.
> How bad is it?
= ¿Es muy grave?
< The baker took everything out seven minutes early. The town is eating dough.
= El panadero lo ha sacado todo siete minutos antes. La ciudad está desayunando masa.
< A bride arrived on time and met the previous wedding.
= Una novia ha llegado puntual y se ha encontrado con la boda anterior.
? They'll adjust. [1]
= Ya se acostumbrarán.
  < They're RUNNING. I've never seen anybody run here. They don't know where to put their arms.
  = Van CORRIENDO. Aquí nunca había visto correr a nadie. No saben qué hacer con los brazos.
? Does anybody suspect you? [2]
= ¿Sospechan de ti?
  < I'm the only person in town who isn't out of breath.
  = Soy la única persona de la ciudad que no jadea.
< The ferry captain is the only one who's calm. She sent me a nod across the harbour.
= La única tranquila es la capitana del ferri. Me ha mandado un saludo con la cabeza desde el puerto.
< They all knew it was slow. That was the point. You look up, and you've still got seven minutes.
= Todos sabían que atrasaba. De eso se trataba. Aquí todo el mundo tenía siete minutos de cortesía.
< They have a name for it! "The grace". It's when they finish their coffee and kiss people.
= ¡Si hasta tiene nombre! «La propina». Es cuando se acaban el café y se dan los besos.
? You abolished kissing. [2]
= Has abolido los besos.
  < With a spanner. Before I'd even had any use out of it.
  = Con una llave inglesa. Y sin haberles sacado yo ningún partido.
? You couldn't have known. [1]
= No podías saberlo.
  < I could have asked one person. I asked pigeons.
  = Podía haber preguntado a una persona. Pregunté a las palomas.

chapter 7
< I can face the town. It's him I can't face.
= A la ciudad puedo mirarla a la cara. A él no.
< The shop's shut. It's never shut. He opened it on the day of his own operation.
= El taller está cerrado. Nunca cierra. Abrió hasta el día de su operación.
> Where would he go?
= ¿Adónde iría?
< He only goes to three places, and I've tried the soup.
= Solo va a tres sitios, y en el de la sopa ya he mirado.
< Wait. Go over the evidence with me. Two chairs. The station. "R., 8:15".
= Espera. Repasa las pruebas conmigo. Dos sillas. La estación. «R., 8:15».
? 8:15 is the train. [1]
= Las 8:15 es el tren.
  < Not a part number. I'm the worst detective who ever owned a magnifying glass.
  = No era una pieza. Soy la peor detective que ha tenido jamás una lupa.
? Who was R.? [2]
= ¿Quién era R.?
  < It's on his mug. It's on his spectacle case. I thought it stood for "repairs".
  = Lo pone en su taza. Y en la funda de sus gafas. Yo creía que era de «relojería».
< His wife was called Rosa. She died the spring before I came. Oh no. I know the third place.
= Su mujer se llamaba Rosa. Murió la primavera antes de llegar yo. Ay, no. Ya sé cuál es el tercer sitio.
< He's on the bench on platform one. In his good hat. He's just looking up at it.
= Está en el banco del andén uno. Con el sombrero bueno. Mirando la torre, sin más.
< He looks about a hundred. I did that.
= Aparenta cien años. Eso se lo he hecho yo.
? Go and sit by him. [1]
= Ve a sentarte con él.
  < It's fifteen metres. I've never seen such a long fifteen metres.
  = Son quince metros. No he visto quince metros más largos.
? You're more than one mistake [3] : One wrong turn doesn't scrap a good movement. He taught you that.
= Eres más que un error : Por un mal giro no se tira una buena máquina. Eso te lo enseñó él.
  < He did. How do you always know which wheel to push?
  = Es verdad. ¿Cómo sabes siempre qué rueda tocar?
< I'm going to give him the key and confess. Phone off. @gate
= Voy a darle la llave y a confesar. Apago el móvil.
< He didn't shout. He gave me something to read. I'd have preferred shouting.
= No ha gritado. Me ha dado una cosa para leer. Habría preferido los gritos.

chapter 8
< #5
< Forty years ago, Rosa was leaving for a job in the capital. For good. On the 8:15.
= Hace cuarenta años Rosa se iba a trabajar a la capital. Para siempre. En el de las 8:15.
< He'd been trying to tell her something for two years. He worked out that he needed seven more minutes.
= Él llevaba dos años intentando decirle una cosa. Calculó que necesitaba siete minutos más.
> So he moved the town.
= Y atrasó la ciudad entera.
< She strolled up, the train was gone, and there he stood with oil on his cuffs.
= Ella llegó paseando, el tren se había ido, y allí estaba él con aceite en los puños.
? That's so romantic. [1]
= Qué romántico.
  < He doesn't think so. He thought he'd stolen her life. He never dared to tell her.
  = Él no lo cree. Pensaba que le había robado la vida. Nunca se atrevió a contárselo.
? That's a bit of a trick. [2]
= Eso es hacer trampa.
  < He agrees. It ate at him for their whole marriage. He never dared to tell her.
  = Él opina igual. Le reconcomió todo el matrimonio. Nunca se atrevió a contárselo.
< The two chairs were for Sundays. They took sandwiches up and watched other people catch trains.
= Las dos sillas eran para los domingos. Subían bocadillos y miraban cómo cogían el tren los demás.
< She never once remarked that the clock was slow. He thought she was bad with time.
= Ella jamás comentó que el reloj atrasara. Él la tenía por despistada.
< The letter is from her. He found it afterwards, inside the clock, where only he would look.
= La carta es de ella. La encontró después, dentro del reloj, donde solo él miraría.
< "You old fool. I was wearing a watch." @voice
= «Viejo tonto. Yo llevaba reloj».
? She knew all along. [1]
= Lo supo siempre.
  < She stood behind the flower stall until it had gone. She says her feet were freezing.
  = Esperó tras el puesto de flores hasta que el tren se fue. Dice que se le helaron los pies.
? I need a minute. [2]
= Necesito un minuto.
  < Take seven.
  = Tómate siete.

chapter 9
> What did you say to him?
= ¿Y qué le has dicho?
< That I'd put it back tonight. And he said no.
= Que esta noche lo dejaba como estaba. Y ha dicho que no.
< He says a clock that's wrong for one old man is vanity, and I was right, and it was a clean job.
= Dice que un reloj que va mal por un viejo es vanidad, que yo tenía razón y que fue un trabajo limpio.
< I've waited so long to hear "you were right". It tastes like a coin.
= Llevo siglos esperando un «tenías razón». Sabe a moneda.
? It isn't only his any more. [2]
= Ya no es solo suyo.
  < No. There are people alive because of those minutes. I counted prams.
  = No. Hay gente que ha nacido gracias a esos minutos. He contado carritos.
? So leave it right? [1]
= ¿Lo dejas en hora, entonces?
  < And watch him not look up for the rest of his life?
  = ¿Y verle no levantar la vista el resto de su vida?
< But the guild comes on Friday, and if the clock doesn't tell the true time, I fail.
= Pero el gremio viene el viernes, y si el reloj no da la hora exacta, suspendo.
< Don't write for a bit. I'm going to lie under the bench, where I do my best thinking. @gate
= No escribas en un rato. Voy a tumbarme bajo el banco de trabajo, que es donde mejor pienso.
< Found: thirty lost screws and a sandwich. Not found: an answer.
= Hallados: treinta tornillos perdidos y un bocadillo. No hallada: una solución.
< It has to be right. And it has to be wrong.
= Tiene que ir bien. Y tiene que ir mal.
? There's always the dolphin. [1]
= Siempre queda el delfín.
  < I went and looked at him. He looked back. We both knew.
  = Fui a verlo. Me miró. Los dos lo supimos.
? Rosa managed both. [2]
= Rosa pudo con las dos.
  < Rosa had a clock AND a watch, that's different, that's... say that again.
  = Rosa tenía la torre Y su reloj, es distinto, es... repite eso.

chapter 10
> She was wearing a watch.
= Ella llevaba reloj.
< She knew the true time, and she CHOSE the other one.
= Sabía la hora de verdad y ELIGIÓ la otra.
< The clock needs a watch! A little dial, under the big one. One for trains, one for people!
= ¡Al reloj le falta un reloj! Una esfera pequeña bajo la grande. ¡Una para trenes y otra para personas!
< I need a movement good to a second a month. By Friday. It takes eleven months to... oh.
= Necesito una máquina que falle un segundo al mes. Para el viernes. Se tarda once meses en... ah.
? Your own watch? [1]
= ¿Tu propio reloj?
  < It'll see more of the world from up there than in my pocket.
  = Desde ahí arriba verá más mundo que en mi bolsillo.
? That's your "hm". [2]
= Ese es tu «hm».
  < I know. It's the best thing I have. That's rather the idea.
  = Ya. Es lo mejor que tengo. De eso se trata, más bien.
< 03:12. Cutting wheels. 04:40. Cut thumb. 05:15. Talk to me or I'll fall in the lathe.
= 03:12. Cortando ruedas. 04:40. Cortado pulgar. 05:15. Háblame o me caigo en el torno.
? Tick. [1]
= Tic.
  < Tock. Oh, that's nice. Keep going.
  = Tac. Ay, qué gusto. Sigue.
? I like how you care [3] : I like how much you care about things. It's why I'm still awake.
= Me gusta cómo te importa todo : Me gusta cuánto te importan las cosas. Por eso sigo sin dormir.
  < Pulse 96. It's normally 60, I use it for timing. You've ruined an instrument.
  = Pulso: 96. Suelo tener 60, lo uso para cronometrar. Has estropeado un instrumento.
< Somebody has left soup outside the door. And the good files, the ones that live in the safe.
= Alguien ha dejado sopa en la puerta. Y las limas buenas, las que viven en la caja fuerte.
> Any suspects?
= ¿Sospechas de alguien?
< There was an eyebrow hair on the lid.
= Había un pelo de ceja en la tapa.
< Friday. Three examiners with three beards, climbing 212 steps. @gate
= Viernes. Tres examinadores con tres barbas, subiendo 212 escalones.
< The chief beard said: "Young woman, this clock tells two different times."
= La barba principal ha dicho: «Señorita, este reloj da dos horas distintas».

chapter 11
> And you said?
= ¿Y tú qué has dicho?
< "The small one is what time it is. The big one is how much time you've got."
= «La pequeña dice qué hora es. La grande, cuánto tiempo le queda a uno».
< They went into a huddle. They said there's no rule for it.
= Hicieron corrillo. Dijeron que el reglamento no lo contempla.
< Then they saw they'd miss their train. And then they looked at the big dial, and sat down again.
= Luego vieron que perdían el tren. Luego miraron la esfera grande y volvieron a sentarse.
? Did they miss it? [1]
= ¿Lo perdieron?
  < No. The driver goes by the big one. He gave in thirty-nine years ago.
  = No. El maquinista se guía por la grande. Se rindió hace treinta y nueve años.
? And? AND? [2]
= ¿Y? ¿Y?
  < I'm making you wait. I've only just learned how, let me enjoy it.
  = Te estoy haciendo esperar. Acabo de aprender, déjame disfrutarlo.
< #6
< Master clockmaker. With distinction. And the bread's cooked again.
= Maestra relojera. Con distinción. Y el pan vuelve a estar hecho.
? What did Anselm say? [2]
= ¿Qué ha dicho don Anselmo?
  < "Hm, hm." TWO. I had to hold on to the railing.
  = «Hm, hm». DOS. Tuve que agarrarme a la barandilla.
? Congratulations, Master. [1]
= Enhorabuena, maestra.
  < Thank you, accomplice. I've kept your name out of the report.
  = Gracias, cómplice. No he puesto tu nombre en el informe.

chapter 12
< He's given me the key. And Mondays. He says the stairs have got longer.
= Me ha dado la llave. Y los lunes. Dice que la escalera se ha alargado.
< He took one chair home. Then he carried it back up, and said I might find a use for it.
= Se llevó una silla a casa. Luego la volvió a subir y dijo que quizá yo le encontrara uso.
< And since my watch lives up the tower now, I'm to carry Rosa's. It has never lost a second.
= Y como mi reloj ahora vive en la torre, me ha dado el de Rosa. No ha atrasado un segundo en su vida.
> Case closed, then.
= Caso cerrado, entonces.
< One loose end. I've been checking my phone every 40 seconds, and there's nothing wrong with the phone.
= Queda un cabo suelto. Miro el móvil cada 40 segundos, y al móvil no le pasa nada.
? Who's behind it? [2]
= ¿Quién anda detrás?
  < Somebody observant, kind, up at all hours. I'd like to question them over dinner.
  = Una persona observadora, amable, trasnochadora. Quisiera interrogarla cenando.
? I confess. [1]
= Confieso.
  < I knew it. You'll get life, with tea.
  = Lo sabía. Te caerá la perpetua, con té.
< Meet me at the station, by the flower stall. The last train leaves at 20:15.
= Quedamos en la estación, junto al puesto de flores. El último tren sale a las 20:15.
? By which dial? [1]
= ¿Por qué esfera?
  < The big one. I'm a reformed character.
  = Por la grande. Estoy reformada.
? I plan to miss it [3] : I'll be wearing a watch. And I plan to miss it.
= Pienso perderlo : Llevaré reloj. Y pienso perderlo.
  < That's the best thing that anybody has said here in forty years.
  = Es lo mejor que ha dicho nadie en cuarenta años.
< I'm going to be seven minutes late. I've set an alarm for it. @voice
= Voy a llegar siete minutos tarde. Me he puesto una alarma.
