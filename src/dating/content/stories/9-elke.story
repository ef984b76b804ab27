character 9 Elke
open
< You came when I called! Good! Very good!
= ¡Has venido a la primera! ¡Bien! ¡Muy bien!
< Sorry. I train dogs. I have just reached for a piece of sausage.
= Perdón. Adiestro perros. Acabo de echar mano a un trozo de salchicha.

chapter 1
? I'd take the sausage. [2]
= Acepto la salchicha.
  < Food-motivated. That makes everything easier.
  = Responde a la comida. Eso lo facilita todo.
? Woof. [1]
= Guau.
  < Clear and confident! One bark means "I have found somebody". Have you found somebody? ...It is for the form.
  = ¡Claro y con aplomo! Un ladrido quiere decir «he encontrado a alguien». ¿Has encontrado a alguien? ...Es para la ficha.
< Mountain rescue, avalanche section. This is my first pupil, Strudel. He sleeps rolled up.
= Rescate de montaña, sección de aludes. Este es mi primer alumno, Strudel. Duerme enrollado.
< #1
? He's quite small for a hero. [1]
= Para héroe es algo pequeño.
  < He is a regulation dog, seen from far away.
  = Es un perro reglamentario, visto de lejos.
? Who's a good boy? [2]
= ¿Quién es un buen chico?
  < That is exactly what the examiners would like to know.
  = Eso mismo quisiera saber el tribunal.
< The nose, at least, is full size. We bury Sepp, our volunteer, and Strudel has twenty minutes to find him.
= La nariz, al menos, es de tamaño normal. Enterramos a Sepp, el voluntario, y Strudel tiene veinte minutos para encontrarlo.
< Oh no. Sepp. How long have we been chatting? @gate
= Ay, no. Sepp. ¿Cuánto llevamos hablando?
< Sepp is out. He takes a book down there these days.
= Sepp ya está fuera. Últimamente se baja con un libro.

chapter 2
< Here is what Strudel found instead. I wrap it up for the lost property office every Friday.
= Esto es lo que ha encontrado Strudel en su lugar. Cada viernes lo empaqueto para objetos perdidos.
< #2
? What's in it? [1]
= ¿Qué hay dentro?
  < Nine gloves, most of a sandwich and somebody's upper teeth.
  = Nueve guantes, casi todo un bocadillo y la dentadura de arriba de alguien.
? Has he ever found a person? [2]
= ¿Ha encontrado a alguien?
  < Excellent question! Who's a clever... Sorry. Yes. All of them on the surface.
  = ¡Excelente pregunta! ¿Quién ha hecho una pregunt...? Perdón. Sí. Siempre en la superficie.
< On Monday he gave the full alarm for the postman. Sat on his foot and wouldn't move.
= El lunes dio el aviso completo con el cartero. Se le sentó en el pie y no hubo quien lo moviera.
< The poor man. In the same week as his divorce.
= Pobre hombre. Y en plena semana de divorcio.
< And last month the mayor's wife, at her own birthday party. I had to send a card.
= Y el mes pasado, con la mujer del alcalde, en su propia fiesta de cumpleaños. Tuve que mandar una tarjeta.
> When is the examination?
= ¿Cuándo es el examen?
< Tomorrow. Third try, and there is no fourth. I chose him, you know. They told me to take his sister.
= Mañana. Tercer intento, y no hay cuarto. Lo elegí yo, ¿sabes? Me dijeron que me quedara con la hermana.
? Why did you choose him? [2]
= ¿Por qué lo elegiste?
  < It was my first week away from home. He came across the pen and sat on my foot.
  = Era mi primera semana fuera de casa. Cruzó el corral y se me sentó en el pie.
? Put a sandwich on Sepp. [1]
= Ponle un bocadillo a Sepp.
  < That is cheating. Also Sepp eats it.
  = Eso es trampa. Además, Sepp se lo come.

chapter 3
< We are at the start. I am so nervous I have told the judge to sit. @gate
= Estamos en la salida. Con los nervios le he dicho al juez que se siente y dé la pata.
< No points. I didn't know the form had a box for that.
= Cero puntos. No sabía que el impreso tuviera esa casilla.
< #3
> What happened?
= ¿Qué ha pasado?
< He ran out beautifully. He stood right over Sepp. Then he looked round, came all the way back and sat on me.
= Salió de maravilla. Llegó justo encima de Sepp. Entonces se volvió, deshizo el camino y se me sentó encima.
< There are no bad dogs, only bad handlers. It's on our mugs. @voice
= No hay perro malo, sino mal guía. Lo pone en nuestras tazas.
? Get a different mug. [1]
= Cambia de taza.
  < The other one says "Dig deeper".
  = En la otra pone «Sigue cavando».
? Good Elke. Very good Elke. [3]
= Bien, Elke. Muy bien, Elke.
  < Oh. If I had a tail, you would have heard it hit the stove.
  = Oh. Si tuviera rabo, habrías oído el golpe contra la estufa.
? Was Sepp unhappy down there? [2]
= ¿Sepp lo pasaba mal ahí abajo?
  < Sepp? He has three teenagers. It's the best hour of his week.
  = ¿Sepp? Tiene tres adolescentes en casa. Es la mejor hora de su semana.
< I'll give him his supper anyway. Strudel? Why is the door open? @gate
= Le pondré la cena igual. ¿Strudel? ¿Qué hace la puerta abierta?
< He's gone. Minus nine, and his legs are eleven centimetres long.
= Se ha ido. Nueve bajo cero, y tiene once centímetros de pata.

chapter 4
? Breathe. You find things. [2]
= Respira. Tú sabes buscar.
  < Yes. Wind, tracks, edges first. Thank you. Steady voice, very good.
  = Sí. Viento, huellas, primero los bordes. Gracias. Voz firme, muy bien.
? Call the team. [1]
= Avisa al equipo.
  < Done. Sepp is thrilled. He has never been on this side of it.
  = Hecho. Sepp está emocionado. Nunca lo había vivido desde arriba.
< There's a little trench in the snow. It goes past the butcher's. PAST it. Up to the old hut.
= Hay un surquito en la nieve. Pasa de largo por la carnicería. DE LARGO. Sube hacia la cabaña vieja.
< #4
> Is it him?
= ¿Es él?
< On the bench, on a foot. It's Herr Pichler, from the guest house. He hasn't said a word in five weeks.
= En el banco, encima de un pie. Es el señor Pichler, el de la pensión. Lleva cinco semanas sin decir palabra.
< He's talking. He is telling my dog about his wife. I'm turning the lamp down. @gate
= Está hablando. Le está contando a mi perro cómo era su mujer. Voy a bajar el farol.
< Both are by my stove now, with soup. They came here every winter for forty years, she and he.
= Ya tengo a los dos junto a la estufa, con sopa. Ella y él vinieron cada invierno durante cuarenta años.
< He had only meant to sit on their bench for a minute. Then he couldn't think of a reason to get up.
= Solo quería sentarse un minuto en el banco de los dos. Luego no se le ocurrió ningún motivo para levantarse.
? So it was a real rescue. [2]
= Entonces fue un rescate de verdad.
  < One person, found alive, in under twenty minutes. Oh. That's the pass mark.
  = Una persona, hallada con vida, en menos de veinte minutos. Oh. Eso es un aprobado.
? Have you had soup yourself? [2]
= ¿Y tú has tomado sopa?
  < I forgot. Handlers eat last. All right, I am sitting. Look how well I sit.
  = Se me ha olvidado. El guía come el último. Vale, ya me siento. Mira qué bien me siento.
< It's two in the morning and I can't sleep. Something is scratching at the door of my head.
= Son las dos y no puedo dormir. Tengo una idea rascando la puerta.
> Let it in.
= Déjala entrar.

chapter 5
< The postman. Herr Pichler. Me, at the start line. I've been through his whole logbook of mistakes.
= El cartero. El señor Pichler. Yo, en la salida. He repasado todo su cuaderno de fallos.
? They weren't mistakes. [2]
= No eran fallos.
  < Sixty-two alarms. And I said "no" to him every time.
  = Sesenta y dos avisos. Y las sesenta y dos veces le dije «no».
? He does find the buried [3] : He finds buried people, Elke. It just isn't snow.
= Sí encuentra sepultados : Encuentra a gente sepultada, Elke. Solo que no es nieve.
  < I have just sat down on the floor. He is on my foot again.
  = Me acabo de sentar en el suelo. Ya lo tengo otra vez en el pie.
? And the teeth? [1]
= ¿Y la dentadura?
  < Well, somebody was certainly sad about those.
  = Bueno, seguro que alguien estaba triste por ella.
< At breakfast I rang the mayor's wife, to check. She was quiet for a long time. Then she asked if she could borrow him.
= En el desayuno llamé a la mujer del alcalde, para comprobarlo. Estuvo mucho rato callada. Luego preguntó si se lo prestaba.
< I owe him a great deal of sausage. And the doctor who checked Herr Pichler wants to see us. Both. Brushed. @gate
= Le debo muchísima salchicha. Y la médica que vio al señor Pichler quiere vernos. A los dos. Cepillados.
< HE HAS A JOB. They're making him a badge with his photograph! @voice
= TIENE TRABAJO. ¡Le están haciendo una tarjeta con su foto!

chapter 6
< #5
? Was there an examination? [1]
= ¿Hubo examen?
  < They put him down in the waiting room. Four seconds. It was the surgeon.
  = Lo soltaron en la sala de espera. Cuatro segundos. Era el cirujano.
? You chose the right puppy. [2]
= Elegiste bien al cachorro.
  < I have written that in the logbook. In pen.
  = Lo he apuntado en el cuaderno. Con bolígrafo.
< Visiting dog of the valley clinic. Herr Pichler holds the lead on Thursdays, and he never stops talking.
= Perro de visitas de la clínica del valle. Los jueves lleva la correa el señor Pichler, que ya no calla.
< One thing worries me. He hasn't sat on my foot for days. Not when I'm writing to you.
= Solo me preocupa una cosa. Hace días que no se me sienta en el pie. No mientras te escribo.
? Trust the dog. [2]
= Fíate del perro.
  < I do now. That's why I am blushing.
  = Ahora me fío. Por eso estoy colorada.
? That needs checking in person. [2]
= Eso hay que verlo en persona.
  < Yes. Under field conditions. Very thorough of you.
  = Sí. Sobre el terreno. Qué rigor el tuyo.
< There's a bench behind the hut, and I make good hot chocolate. Saturday, when the stars are out?
= Detrás del refugio hay un banco, y el chocolate me sale bueno. ¿El sábado, cuando salgan las estrellas?
? Say the command. [3]
= Dame la orden.
  < Come. ...There is a second one, for afterwards. We'll see.
  = Ven. ...Hay otra, para después. Ya veremos.
? What if I get lost? [1]
= ¿Y si me pierdo?
  < Then think of something sad and don't move.
  = Piensa en algo triste y no te muevas.
? I'll bring the sausage. [2]
= Yo llevo la salchicha.
  < Then one of us will love you at once. The other needs until about nine.
  = Entonces uno de los dos te querrá al instante. La otra necesita hasta las nueve o así.
< Good. Very good. That one was for me. I am having the sausage. @voice @gate
= Bien. Muy bien. Eso iba por mí. La salchicha me la como yo.
< I'm home, and I must make a report. Strudel sat on your foot for three hours.
= Ya estoy en casa y tengo que dar parte. Strudel se te sentó en el pie tres horas.

chapter 7
> I thought he was being friendly.
= Creí que era por simpatía.
< He is never just friendly. He is a professional. So what is buried there?
= Nunca es solo simpatía. Es un profesional. Así que dime: ¿qué hay ahí enterrado?
? It had been a long week. [1]
= Venía de una semana larga.
  < Yes. He said something like that. He put his whole weight on it.
  = Sí. Algo así dijo él. Apoyó todo su peso.
? I didn't want to go home. [2]
= No quería irme a casa.
  < Oh. But that isn't buried, that's right on the surface. Good. GOOD.
  = Oh. Pero eso no está enterrado, está en plena superficie. Bien. BIEN.
? Something old [3] : Something old. I'll tell you one day, on the bench.
= Algo antiguo : Una cosa antigua. Un día te la cuento, en el banco.
  < I'll bring soup and I won't ask. That's how it's done. You wait, and you are warm.
  = Llevaré sopa y no preguntaré. Se hace así. Esperas y das calor.
< I've marked the place with a little flag. We don't dig until you say so. That's the rule.
= He marcado el sitio con una banderita. No se cava hasta que tú digas. Es la norma.
> And how is Sepp?
= ¿Y qué tal Sepp?
< Happy. It's his day off. He's gone up to the old lift with his book, to be buried in sunshine for once.
= Feliz. Hoy libra. Ha subido al telesilla viejo con su libro, a enterrarse en sol por una vez.
< Excuse me. That was the siren. @gate
= Perdona. Eso era la sirena.
< The slope above the old lift has come down.
= Se ha venido abajo la ladera del telesilla viejo.

chapter 8
> Not Sepp.
= Sepp no.
< All winter I've buried that man on purpose. Now I'd give my whole kennel to see him sit in the kitchen and complain.
= Llevo todo el invierno enterrándolo a propósito. Y ahora daría la perrera entera por verlo quejarse en la cocina.
< Every dog is out there. So far: a ski, a rucksack and a very surprised chamois. Strudel is to stay by the stove.
= Han salido todos los perros. De momento: un esquí, una mochila y un rebeco muy sorprendido. A Strudel, que lo deje junto a la estufa.
? Take him anyway. [2]
= Llévatelo igual.
  < He has his badge on already. He's at the door with his visiting face.
  = Ya se ha puesto la tarjeta. Está en la puerta con cara de hora de visita.
? He never once found Sepp. [1]
= A Sepp no lo encontró nunca.
  < Nineteen burials. He always walked straight over him, wagging.
  = Diecinueve entierros. Siempre le pasaba por encima meneando el rabo.
< Why did he never find Sepp? Because Sepp was never unhappy down there. He had his book. I've just seen it, on the kitchen table.
= ¿Por qué nunca encontró a Sepp? Porque Sepp ahí abajo nunca estaba triste. Tenía su libro. Acabo de verlo, en la mesa de la cocina.
< He FORGOT it. He is down there with nothing to read. Strudel, come! Find who's sad! @gate
= Se lo ha DEJADO. Está ahí abajo sin nada que leer. ¡Strudel, ven! ¡Busca al que esté triste!
< Eleven minutes. He went past two search parties and a helicopter, on eleven centimetres of leg.
= Once minutos. Adelantó a dos equipos y a un helicóptero, con once centímetros de pata.

chapter 9
> And Sepp?
= ¿Y Sepp?
< Alive, blue and very offended. Strudel had sat down on the snow exactly above his heart.
= Vivo, azul y muy ofendido. Strudel se le había sentado en la nieve justo encima del corazón.
< "I was thinking of my three teenagers," he told the stretcher. "I so wanted to hear one of them slam a door." @voice
= «Pensaba en mis tres adolescentes», le dijo a la camilla. «Qué ganas tenía de oírles dar un portazo».
? So the examiners were wrong. [1]
= Así que el tribunal se equivocó.
  < They came in person with a certificate. He ate one corner and gave it back.
  = Vinieron en persona con el diploma. Se comió una esquina y lo devolvió.
? Who's a good boy? [2]
= ¿Quién es un buen chico?
  < The whole village answered. At once. He had to lie down.
  = Contestó el pueblo entero. A la vez. Tuvo que tumbarse.
< They've offered him the avalanche section. But he's staying at the clinic. He prefers people whom nobody has reported missing.
= Le han ofrecido la sección de aludes. Pero se queda en la clínica. Prefiere a los que nadie ha echado en falta.
< And when it was over I went home, sat on the floor and shook. Handlers do that afterwards, when nobody's looking.
= Y cuando acabó todo me fui a casa, me senté en el suelo y temblé. Los guías lo hacemos después, cuando no mira nadie.
? You should have called. [1]
= Tendrías que haberme llamado.
  < I had the phone in my hand. He was sitting on the other one. Look, I'm calling now.
  = Tenía el móvil en la mano. En la otra lo tenía sentado a él. Mira, te llamo ahora.
? I'm looking now. [2]
= Ahora miro yo.
  < Yes. I noticed. I've stopped shaking, and I hadn't even told myself to.
  = Sí. Lo noto. He dejado de temblar, y eso que no me había dado la orden.
? Come here, Elke. Good Elke. [3]
= Ven aquí, Elke. Bien, Elke.
  < On my way. I don't even want the sausage.
  = Voy. Y ni siquiera quiero la salchicha.
< The little flag is still there. Saturday, on the bench. I'll bring soup and two spoons, and we'll see how soft the ground is. @voice @gate
= La banderita sigue ahí. El sábado, en el banco. Llevaré sopa y dos cucharas, y veremos si la tierra está blanda.
< You told me. On the bench, with the soup. I've taken the little flag away.
= Me lo contaste. En el banco, con la sopa. He quitado la banderita.
< I won't write it down here. He slept on your foot until the pot was empty.
= Aquí no lo voy a escribir. Él durmió en tu pie hasta que se acabó la olla.
< Then it was nine, and you took the last lift down. You looked round at the top. There's a command that I didn't give you.
= Luego dieron las nueve y bajaste en el último telesilla. Te volviste a mirar. Hay una orden que no te di.

chapter 10
> Which command?
= ¿Qué orden?
< Not in writing. You might obey. Now I need advice. There's a dog in my kitchen. She's perfect. Something is terribly wrong with her.
= Por escrito no. Igual obedeces. Ahora soy yo quien necesita consejo. Hay una perra en mi cocina. Es perfecta. Algo le pasa.
? What sort of dog? [1]
= ¿Qué clase de perra?
  < Regulation. In every direction.
  = Reglamentaria. En todas las direcciones.
? What's wrong with her? [2]
= ¿Qué le pasa?
  < She sits when I breathe in. I haven't said anything yet.
  = Se sienta cuando cojo aire. Y yo aún no he dicho nada.
< It's Strudel's sister. The one that they told me to take. Gretl.
= Es la hermana de Strudel. La que me dijeron que cogiera. Gretl.
< Nine rescues, two medals. And on Monday she lay down in the snow, and wouldn't search.
= Nueve rescates, dos medallas. El lunes se tumbó en la nieve y no quiso buscar.
? Is she ill? [1]
= ¿Está enferma?
  < The vet says she's in perfect order. He said it as though it were a symptom.
  = El veterinario dice que está en perfecto orden. Lo dijo como si fuera un síntoma.
? What does Strudel think? [3]
= ¿Qué opina Strudel?
  < He is... wait. He's sitting on her foot. All of him. He hasn't even looked at the sausage. Oh, you clever, clever... both of you.
  = Pues... espera. Se ha sentado en la pata de ella. Entero. Ni ha mirado la salchicha. Ay, qué listo es. Y qué buena pregunta.
? Maybe she's just tired. [2]
= Igual solo está cansada.
  < Yes. But she's tired like somebody who has never been allowed to be. I know that one. I have it on a mug.
  = Sí. Pero cansada como quien nunca ha tenido permiso. Eso me suena. Lo tengo en una taza.
< Her handler left me the logbook. It's all in there, the wind, the depth, the minutes. I've read it twice, and there's a word missing. @gate
= Su guía me ha dejado el cuaderno. Está todo: el viento, la profundidad, los minutos. Lo he leído dos veces, y falta una palabra.
< "Good." It isn't there. Nine people, and nobody ever told her.
= «Bien». No está. Nueve personas, y no se lo dijo nadie.

chapter 11
> Then tell her now.
= Pues díselo ahora.
< I did. "Good Gretl!" She looked behind her, to see who had come in. @voice
= Se lo dije. «¡Bien, Gretl!». Miró hacia atrás, a ver quién había entrado.
? Say it again. [2]
= Díselo otra vez.
  < Forty times since lunch. On the thirty-first, one ear moved. It was the left.
  = Cuarenta veces desde la comida. A la trigésima primera movió una oreja. La izquierda.
? Teach her to play. [1]
= Enséñale a jugar.
  < I threw a ball. She brought it back, and filed it.
  = Le tiré una pelota. Me la trajo y la archivó.
< There was a tenth, you see. In February. She found him, she did everything right, and it was too late.
= Es que hubo un décimo. En febrero. Lo encontró, lo hizo todo bien, y era tarde.
< And on that page it only says "22 minutes. Correct."
= En esa página solo pone «22 minutos. Correcto».
? Oh, Gretl. [2]
= Ay, Gretl.
  < She has gone on looking for him ever since. In her sleep. All four feet.
  = Desde entonces lo sigue buscando. Dormida. Con las cuatro patas.
? She did nothing wrong. [1]
= Si no hizo nada mal.
  < No. But nobody sat down with her afterwards. You have to sit down.
  = No. Pero luego nadie se sentó con ella. Hay que sentarse.
? And you, afterwards? [3] : Who sat down with you, after yours?
= ¿Y contigo, quién se sentó? : Después de los tuyos, ¿quién se sentó contigo?
  < ...You did. On Saturday, until nine. Then the lift goes.
  = ...Tú. El sábado, hasta las nueve. Luego se va el telesilla.
< The trouble is that she obeys everything. So I never find out what she wants. That's why I don't say that word to you.
= Lo malo es que obedece a todo. Así nunca sé qué quiere ella. Por eso no te digo a ti aquella palabra.
< I've burned the timetable. Tomorrow we won't look for anybody. We're taking her for a walk, with no purpose. I've had to look up how. @gate
= He quemado el horario. Mañana no buscamos a nadie. La llevamos de paseo, sin objetivo. He tenido que consultar cómo se hace.
< She walked at heel for two hours. Then Strudel stopped, and he began to dig. Like an idiot. With his whole bottom.
= Fue dos horas pegada a mi pierna. Entonces Strudel se paró y se puso a cavar. Como un bobo. Con el trasero entero.

chapter 12
> What had he found?
= ¿Qué había encontrado?
< A sandwich. Naturally. And Gretl looked at me. She looked at him.
= Un bocadillo. Cómo no. Gretl me miró. Lo miró a él.
< She put one paw on the snow, very correctly. I breathed out. I said nothing at all.
= Puso una pata en la nieve, muy correcta. Yo solté el aire. No dije nada.
? And she dug! [2]
= ¡Y cavó!
  < She dug! Snow everywhere. In my ears. With that technique it was a crater.
  = ¡Cavó! Nieve por todas partes. En las orejas. Con esa técnica, era un cráter.
? Good Gretl! [1]
= ¡Bien, Gretl!
  < Not yet. I was holding it in. You'd have been proud of my face.
  = Todavía no. Me lo estaba aguantando. Tendrías que haberme visto la cara.
< And out she came, with a glove. A child's one, red, with a hole. Two medals in the drawer, and I have never seen a dog so proud of anything. @voice
= Y salió con un guante. De niño, rojo, agujereado. Tiene dos medallas en el cajón, y nunca he visto a un perro tan orgulloso de nada.
< Then she did something that is in no manual. Nobody had said a word. She came back, all the way, and she sat down on my foot.
= Y entonces hizo algo que no sale en ningún manual. Nadie había dicho nada. Volvió desde allá abajo, ella sola, y se me sentó en el pie.
< Thirty-four kilos, of her own free will. I can't feel my toes, and I've asked that nobody ever move us.
= Treinta y cuatro kilos, por su propia voluntad. No me noto los dedos, y he pedido que no nos muevan nunca.
? Will she search again? [1]
= ¿Volverá a buscar?
  < On Tuesdays and Thursdays. With a glove afterwards, whatever happens. It's in the new regulations. I wrote them on a sausage wrapper.
  = Martes y jueves. Y después, un guante, pase lo que pase. Está en el nuevo reglamento. Lo escribí en un papel de salchicha.
? What does her handler say? [2]
= ¿Qué dice su guía?
  < He asked what the word was that I'd found missing. I told him. He went white, and then he went home to his wife and said it to her.
  = Preguntó qué palabra faltaba. Se la dije. Se puso blanco, se fue a casa y se la dijo a su mujer.
< It's Saturday, five to nine. The lift is waiting. I've opened the door. I've breathed out. I am not going to say anything. @gate
= Es sábado, las nueve menos cinco. Espera el telesilla. He abierto la puerta. He soltado el aire. No voy a decir nada.
< That was the lift, going down. I am still facing the door. Strudel is wagging at something behind me.
= Ese era el telesilla, que baja. Sigo de cara a la puerta. Strudel menea el rabo por algo que hay detrás de mí.
> It's me. I'm still here.
= Soy yo. Sigo aquí.
? Good Elke. [2]
= Bien, Elke.
  < I didn't even look behind me. Did you see? I knew who was meant.
  = Ni he mirado hacia atrás. ¿Lo has visto? Sabía de quién hablabas.
? Was the word "stay"? [3]
= ¿La palabra era «quédate»?
  < Yes. And you did it BEFORE the command. I haven't enough sausage in the house for that.
  = Sí. Y lo has hecho ANTES de la orden. Para eso no hay salchicha suficiente en esta casa.
? Is there a blanket? [1]
= ¿Hay alguna manta?
  < Strudel has brought one. And nine gloves. He's making a nest of you.
  = Strudel ha traído una. Y nueve guantes. Te está haciendo un nido.
< I've changed the mug. I painted over it, with nail varnish. It says, "There are good dogs. Tell them." It leaks a little.
= He cambiado la taza. La pinté encima, con esmalte de uñas. Pone: «Hay perros buenos. Díselo». Gotea un poco.
< It's for your coffee. Tomorrow. There, I've said it, and it isn't even a command. @voice
= Es para tu café. El de mañana. Hala, ya lo he dicho, y ni siquiera es una orden.
