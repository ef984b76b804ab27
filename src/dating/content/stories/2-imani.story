character 2 Imani
open
< It's ten past two, it's raining on the harbour, and we have somebody new on the line. @voice
= Son las dos y diez, llueve sobre el puerto y tenemos una voz nueva al otro lado.
< This is Imani, and you're on "Still Up". Go ahead, caller.
= Soy Imani y esto es «Aún en vela». Adelante, oyente.

chapter 1
? Am I really on the air? [1]
= ¿De verdad estoy en antena?
  < No, honey. I've put on a nine-minute record. This is just us.
  = No, cielo. He puesto un disco de nueve minutos. Esto queda entre tú y yo.
? Long-time listener. [2] : Long-time listener, first-time match.
= Te escucho desde siempre : Te escucho desde siempre, pero es la primera vez que llamo.
  < So you're the other one. I knew there were two.
  = Así que eres tú. Sabía que había alguien más aparte de mi madre.
? I'd like to request you [3] : Do you take requests? I'd like more of that voice.
= Quiero hacer una petición : ¿Aceptas peticiones? Quiero más de esa voz.
  < Mm. Smooth. I'm going to need a coaster for that one.
  = Mmm. Qué suavidad. Eso habría que servirlo con posavasos.
< I do the night show on Radio Alba. People ring with a broken heart and I hold the pieces.
= Hago el programa de noche de Radio Alba. La gente llama con el corazón roto y yo sujeto los trozos.
< #1
? You look like you sound. [2]
= Eres igual que tu voz.
  < Most people expect somebody taller and made of saxophones.
  = Casi todos esperan a alguien más alta y hecha de saxofones.
? Who calls at this hour? [1]
= ¿Quién llama a estas horas?
  < Bakers, nurses, new fathers. Anybody whose ceiling has got boring.
  = Panaderos, enfermeras, padres primerizos. Cualquiera que ya se sepa el techo de memoria.

chapter 2
< Most nights it's Gerald. He works the swing bridge. He has loved the woman in the toll booth for nine years.
= Casi todas las noches llama Gerardo. Maneja el puente giratorio. Lleva nueve años enamorado de la del peaje.
< So far he has said "morning". He's working up to "nippy today".
= De momento le ha dicho «buenas». Está preparando un «qué fresco hace».
? Don't rush him. [2]
= No le metas prisa.
  < Nobody could. We're hoping for spring.
  = Ni se puede. Calculamos que para primavera.
? What do you tell him? [1]
= ¿Y tú qué le dices?
  < That a bridge is no use if it's always open. He wrote it down.
  = Que un puente siempre abierto no lleva a ningún sitio. Se lo apuntó.
< Now you. Every caller gets the two o'clock question, and nobody gets to lie.
= Ahora tú. A cada oyente le toca la pregunta de las dos, y aquí no se miente.
< When it's dark and there's nobody to impress: what keeps you up?
= A oscuras, sin nadie a quien impresionar: ¿qué te quita el sueño?
? Something I said in 2014. [1]
= Una cosa que dije en 2014.
  < They've forgotten, honey. They're awake over what they said in 2015.
  = Ya lo han olvidado, cielo. Están en vela por lo que dijeron en 2015.
? Tonight? You. [2]
= ¿Esta noche? Tú.
  < That's my job description. It never made me blush before.
  = Para eso me pagan. Pero nunca me había sacado los colores.
? What keeps YOU up? [3] : You first. Who asks you that, Imani?
= ¿Y a ti? : Tú primero. ¿A ti quién te lo pregunta, Imani?
  < ...
  = ...
  < That was four seconds of dead air. I have never had four seconds.
  = Eso han sido cuatro segundos de silencio. Yo jamás he tenido cuatro segundos.
< The record's running out. At four I'll show you something that the day people have never seen. @gate
= Se acaba el disco. A las cuatro te enseño una cosa que los diurnos no han visto nunca.
< Four o'clock, and the red light's off. Walk me home, caller? @voice
= Las cuatro, y se apaga la luz roja. ¿Me acompañas a casa, oyente?

chapter 3
> Lead the way.
= Tú guías.
< This is my town. Everybody else only gets it second-hand.
= Esta es mi ciudad. A los demás les llega de segunda mano.
< #2
< All those lit windows are mine. Top left is Mrs Okafor. Her husband has stopped snoring, so I play her a bassoon.
= Todas esas ventanas encendidas son mías. La de arriba es doña Amparo. Su marido dejó de roncar, así que le pongo un fagot.
? Stopped? Oh. [2]
= ¿Dejó de...? Ah.
  < Yes. So she gets the whole concerto, at three. She says it's close.
  = Sí. Así que a las tres le toca el concierto entero. Dice que se parece.
? You know every window? [1]
= ¿Te sabes todas las ventanas?
  < By voice. I could pass them all in the street and never know.
  = Por la voz. Podría cruzármelos a todos por la calle sin enterarme.
< The traffic lights go on changing with nobody there. I find that very professional. @voice
= Los semáforos siguen cambiando aunque no pase nadie. Me parece de una gran profesionalidad.
< And there goes the fox. He does the bins on Anchor Street. We nod, as colleagues.
= Y ahí va el zorro. Lleva los contenedores de la calle del Ancla. Nos saludamos, como compañeros.
> Is anybody else up?
= ¿Hay alguien más despierto?
< The baker leaves me a roll on his sill. We've never met. It's my longest relationship.
= El panadero me deja un bollo en el alféizar. No nos hemos visto nunca. Es mi relación más larga.
? I can't compete with bread. [1]
= Contra el pan no puedo competir.
  < Nobody can. But the roll's gone cold by the time I get there, and you haven't.
  = Nadie puede. Pero el bollo me llega frío, y tú no.
? Don't you miss the sun? [2]
= ¿No echas de menos el sol?
  < We were together as children. We wanted different things.
  = De pequeña salíamos mucho. Pero queríamos cosas distintas.

chapter 4
> How was your night, anyway?
= Y tu noche, ¿qué tal?
< What a lovely question. What made you want to ask it?
= Qué pregunta tan bonita. ¿Qué te ha llevado a hacerla?
? You just dodged. [2]
= Acabas de esquivarla.
  < And how does that make you feel?
  = ¿Y eso cómo te hace sentir?
  < Sorry. It goes off by itself, like a car alarm.
  = Perdón. Salta sola, como la alarma de un coche.
? Well, it all began... [1] : Well, it all began when I was six...
= Pues todo empezó... : Pues todo empezó cuando tenía seis años...
  < See? That's how I do it. You'd have talked till noon.
  = ¿Lo ves? Así lo hago. Habrías hablado hasta el mediodía.
< I was the middle one of five. I found out early that whoever listens gets to stay up.
= Soy la tercera de cinco. Descubrí pronto que a la que escucha no la mandan a la cama.
< I once went out with a man for a year. At the end he asked what I did for a living.
= Una vez salí un año con un hombre. Al final me preguntó en qué trabajaba.
< He said I was the most fascinating woman he'd ever met. I'd said about thirty words.
= Decía que era la mujer más fascinante que había conocido. Yo habría dicho unas treinta palabras.
< I don't blame him. I'm like a good sofa. People sit down and forget to leave. @voice
= No le culpo. Soy como un buen sofá: la gente se acomoda y se olvida de irse.
< So: I'm fine. I'm always fine. It's my station jingle.
= Así que estoy bien. Siempre estoy bien. Es mi sintonía.
? Fine. For now. [1]
= Vale. Por ahora.
  < That sounded like a threat with a blanket on.
  = Eso ha sonado a amenaza con mantita.
? I'll ask every night [3] : Then I'll ask every night, until I get a different song.
= Te lo preguntaré cada noche : Pues te lo preguntaré cada noche, hasta que cambies de canción.
  < Oh, you're trouble. Patient trouble. The worst kind.
  = Ay, qué peligro tienes. Peligro con paciencia, que es el peor.
? Tell me one small thing. [2]
= Cuéntame una cosa pequeña.
  < I'm scared of moths. There. I feel completely exposed.
  = Me dan miedo las polillas. Hala. Ya no tengo secretos.
< Hm. A note from the manager. He wants to see me at eleven. In the MORNING. @gate
= Mm. Una nota del director. Quiere verme a las once. De la MAÑANA.
< Well. That was bright, and short.
= Bueno. Ha sido luminoso y breve.

chapter 5
< They're replacing me with a playlist. It's called Sleepy Vibes. It has pan pipes.
= Me sustituyen por una lista de canciones. Se llama Relax Total. Trae flautas andinas.
< I took it very well. I've been up on my roof since sundown, hugging a record.
= Me lo he tomado muy bien. Llevo en la azotea desde que se puso el sol, abrazada a un disco.
< #3
? They can't do that! [1]
= ¡No pueden hacer eso!
  < He had a graph, honey. It was in colour.
  = Tenía un gráfico, cielo. A todo color.
? Can it talk to Gerald? [2]
= ¿Y sabe hablar con Gerardo?
  < I asked. He said that it never needs a holiday.
  = Lo pregunté. Dice que no se coge vacaciones.
< The survey says I have no listeners. They do it by phone, at two in the afternoon.
= Según la encuesta no tengo oyentes. La hacen por teléfono, a las dos de la tarde.
< He offered me the traffic news at eight. Me. "There's a queue on the ring road, and how do we feel about that?"
= Me ha ofrecido el tráfico de las ocho. A mí. «Hay retenciones en la ronda, ¿y cómo lo estamos viviendo?».
< Seven years, and he called me Irene.
= Siete años, y me ha llamado Irene.
< Friday's the last show. They can have the mug, but not this record. It's the one I had on when you rang.
= El viernes es el último programa. La taza que se la queden; el disco no. Es el que sonaba cuando llamaste.
> How are you, Imani?
= ¿Cómo estás, Imani?
< Fine.
= Bien.
? Will you tell the listeners? [1]
= ¿Se lo dirás a los oyentes?
  < They have enough to carry. They ring me to put things down.
  = Bastante llevan encima. Me llaman para soltar peso.
? That was a very short fine. [2]
= Qué «bien» tan cortito.
  < It's the radio edit.
  = Es la versión para radio.

chapter 6
< I've written a goodbye speech. Forty pages. I rehearsed it on the roof, in the drizzle.
= He escrito un discurso de despedida. Cuarenta folios. Lo he ensayado en la azotea, con llovizna.
< Everybody's in it. What to do when it's bad, who to ring, which bassoon.
= Salen todos. Qué hacer en las noches malas, a quién llamar, qué fagot poner.
? Are you in it? [2]
= ¿Y tú sales?
  < On page one. "This is Imani."
  = En el primer folio. «Les habla Imani».
? In the drizzle? [1]
= ¿Con llovizna?
  < It had atmosphere. I've a tiny tickle, that's all.
  = Tenía ambiente. Me pica un poquito la garganta, nada más.
< Tonight a girl rang from the hospital car park. Her first shift. She just wanted somebody to say "go in".
= Hoy ha llamado una chica desde el aparcamiento del hospital. Su primera guardia. Solo quería que alguien le dijera «entra».
> Did she go in?
= ¿Y entró?
< She did. And said "talk to you next week". And I said "mm".
= Entró. Y dijo «hablamos la semana que viene». Y yo dije «mmm».
< It has to be perfect. It's the last thing I can do for them.
= Tiene que salir perfecto. Es lo último que puedo hacer por ellos.
? Go to bed. With a scarf. [1]
= A la cama. Con bufanda.
  < Bossy. I'll allow it, it's a novelty.
  = Qué manera de mandar. Lo consiento por la novedad.
? Read me a page. [2]
= Léeme un folio.
  < "To the new caller: you were nearly a problem." That's all you get.
  = «A quien llamó hace poco: has estado a punto de ser un problema». Y no leo más.
< One sleep to go. I'm sure this throat will be gone when I wake. @gate
= Queda un sueño. Seguro que al despertar lo de la garganta se ha ido.
< It's gone. So has the rest of the voice.
= Se ha ido. Y se ha llevado la voz entera.

chapter 7
< #4
< I opened my mouth and a small door creaked. The show's in five hours.
= He abierto la boca y ha chirriado una puertecita. Faltan cinco horas.
? Honey and ginger, now. [1]
= Miel y jengibre, ya.
  < I'm two-thirds ginger. I could be sold as a biscuit.
  = Soy dos tercios jengibre. Podrían venderme como galleta.
? You can still type. [2]
= Aún puedes escribir.
  < Yes. And I can't do the velvet in here. It's just me.
  = Sí. Y aquí no me sale el terciopelo. Solo estoy yo.
> So. How are you?
= Entonces, ¿cómo estás?
< Not fine.
= Mal.
< I've never typed that. Let me go and stare at the kettle before I tell you the rest. @gate
= Nunca había escrito eso. Deja que mire un rato la tetera antes de contarte el resto.
< The kettle was no help. Here it is, then, the long version, without the velvet.
= La tetera no ha ayudado. Ahí va, pues, la versión larga, sin terciopelo.
< I'm frightened. I'm not awake at night because of the show. I made the show because I was awake.
= Tengo miedo. No paso las noches en vela por el programa. Me inventé el programa porque las pasaba en vela.
< Without them I'm just a woman in a kitchen at 3 a.m. with nobody to ring.
= Sin ellos solo soy una mujer en una cocina a las tres, sin nadie a quien llamar.
? Go on. I'm listening. [2]
= Sigue. Te escucho.
  < Bless you. The kettle kept interrupting.
  = Gracias. La tetera no hacía más que interrumpir.
? Tell them exactly that. [1]
= Diles eso mismo.
  < It isn't forty pages.
  = No son cuarenta folios.
? You can ring me [3] : You have somebody to ring. Any night, any kitchen.
= Puedes llamarme a mí : Sí tienes a quien llamar. Cualquier noche, desde cualquier cocina.
  < I'm crying with no sound at all. It's very avant-garde.
  = Estoy llorando sin sonido. Queda de lo más vanguardista.

chapter 8
< I can't do four hours of creaking. I'll have to let the pan pipes in early.
= No puedo hacer cuatro horas de chirridos. Tendré que dejar entrar antes a las flautas.
> Open the lines. Let them talk.
= Abre las líneas. Que hablen ellos.
< With no host? They'd have to look after each other. They'd have to look after me.
= ¿Sin presentadora? Tendrían que cuidarse entre ellos. Tendrían que cuidarme a mí.
? They learned from the best. [2]
= Han tenido buena maestra.
  < Flattering an invalid. Shameless. Do it again.
  = Adular a una enferma. Qué poca vergüenza. Repítelo.
? What's the worst? The sack? [1]
= ¿Qué pueden hacer, echarte?
  < Ha. Ow. Don't make me laugh.
  = Ja. Ay. No me hagas reír.
< Some of them have only ever said their own troubles out loud. Gerald reads his off a card.
= Algunos solo han dicho en voz alta sus propias penas. Gerardo lee las suyas de una ficha.
? Let them be the strong ones. [2]
= Deja que hoy sean los fuertes.
  < Seven years, and it never crossed my mind that they might like a turn.
  = Siete años, y jamás se me ocurrió que pudiera apetecerles.
? It beats pan pipes. [1]
= Mejor que las flautas será.
  < A dripping tap beats pan pipes. But yes.
  = Un grifo que gotea es mejor que las flautas. Pero sí.
< All right. I have one whisper left in me. I'll spend it on the truth and push up the faders.
= De acuerdo. Me queda un susurro. Lo gasto en la verdad y subo los canales.
< What if nobody rings?
= ¿Y si no llama nadie?
? I'll be line one. [2]
= Yo estaré en la línea uno.
  < Then I'll have had a full house.
  = Entonces habré llenado el aforo.
? Gerald always rings. [1]
= Gerardo siempre llama.
  < True. Bless him, he has never once had plans.
  = Es verdad. Bendito sea, jamás ha tenido otro plan.
< Midnight. Red light. Here goes. @gate
= Medianoche. Luz roja. Allá voy.
< Caller. The switchboard has twelve lamps. I never knew the last nine worked.
= Oyente. La centralita tiene doce luces. No sabía que las nueve últimas funcionaban.

chapter 9
< #5
> What did you whisper?
= ¿Qué susurraste?
< "It's the last night, and I'm not fine. Over to you." Gerald said: "Go ahead, Imani."
= «Es la última noche y no estoy bien. Os toca». Y Gerardo dijo: «Adelante, Imani».
< Then he hosted. For six hours. The baker gave recipes. Mrs Okafor did her husband's snore.
= Y se puso a presentar. Seis horas. El panadero dio recetas. Doña Amparo imitó el ronquido de su marido.
? And the manager? [1]
= ¿Y el director?
  < Somebody gave out his number. He has now met the audience. All of it, one by one.
  = Alguien dio su número. Ya conoce a la audiencia. A toda, de uno en uno.
? Six? It ends at four. [2]
= ¿Seis? Si acaba a las cuatro.
  < Twenty-five taxis were parked across the door. The morning man couldn't get in.
  = Había veinticinco taxis aparcados en la puerta. El de la mañana no pudo entrar.
< They gave me back everything I'd ever told them. The girl from the car park said "go in". It's annoyingly good advice.
= Me devolvieron todo lo que yo les había dicho. La chica del aparcamiento dijo «entra». Da rabia lo buenos que son mis consejos.
< The show stays. And the toll booth rang in. She said: "Nippy today, Gerald."
= El programa se queda. Y llamó la del peaje. Dijo: «Qué fresco hace, Gerardo».
< My voice is coming back, and I want the first of it to go to you. Thank you for asking. @voice
= Me va volviendo la voz, y quiero estrenarla contigo. Gracias por preguntar.
? How are you? [2]
= ¿Cómo estás?
  < Happy. Hoarse. A bit in love with a caller. Next question.
  = Feliz. Afónica. Un poco enamorada de alguien que llama. Siguiente pregunta.
? Any time. Literally. [1]
= A la hora que quieras.
  < Careful, I know some terrible times.
  = Cuidado, que conozco unas horas terribles.
< Come up on my roof at dusk, for breakfast. This has been Imani. Sleep well. @continuation
= Sube a mi azotea al anochecer, a desayunar. Les ha hablado Imani. Que descansen.
< Caller, an emergency. I've been invited to something at NOON.
= Oyente, una emergencia. Me han invitado a una cosa a MEDIODÍA.

chapter 10
< Gerald's getting married. Nine years for one word, then five weeks for the rest.
= Gerardo se casa. Nueve años para una palabra y cinco semanas para el resto.
< On the beach. In the daytime. And they'll all be there, with faces.
= En la playa. De día. Y van a estar todos, con cara y todo.
< And I'm to give a reading. Standing up, where people can see my arms.
= Y me toca leer algo. De pie, donde se me vean los brazos.
? You'll need sunglasses. [1]
= Necesitarás gafas de sol.
  < I've borrowed a welding mask, to start with.
  = De momento me han prestado una careta de soldar.
? Which scares you more? [2]
= ¿Qué te asusta más?
  < The faces. In the dark I'm whoever they need. At noon I'm five foot three.
  = Las caras. A oscuras soy quien necesiten. A mediodía mido uno sesenta.
< And it isn't only the wedding. You live out there, by day. You walk me home at four, and yawn, and I pretend that it's the view.
= Y no es solo la boda. Tú vives ahí fuera, de día. A las cuatro me acompañas a casa, bostezas, y yo hago como que es por las vistas.
> Then we'll train.
= Pues habrá que entrenar.
< Day one: opened a curtain, with the sun behind it. Did you know my sofa is green?
= Día uno: he abierto una cortina con el sol detrás. ¿Tú sabías que mi sofá es verde?
< I've been buying cushions for a brown one.
= Llevo años comprando cojines para uno marrón.
< Day two: the shops have people in them.
= Día dos: las tiendas tienen gente dentro.
< Day three: something followed me all down Anchor Street. The fox says it's called a shadow.
= Día tres: algo me ha seguido por toda la calle del Ancla. Por lo visto se llama sombra.
? Wait until you see a park. [1]
= Espera a ver un parque.
  < I've seen it. I had no idea that the ducks moved.
  = Ya lo he visto. No tenía ni idea de que los patos se movían.
? I bet daylight suits you. [2]
= Seguro que la luz te sienta bien.
  < I've found a freckle. We're getting acquainted.
  = Me he encontrado una peca. Nos estamos conociendo.

chapter 11
< It's today. I'm behind a beach hut. I can see eighty strangers and I know all their secrets.
= Es hoy. Estoy detrás de una caseta. Veo a ochenta desconocidos y me sé todos sus secretos.
< One of them cheats at crosswords. One has never liked her sister's trifle.
= Uno de ellos hace trampas en los crucigramas. A una nunca le ha gustado el flan de su hermana.
> Then go and say hello.
= Pues sal a saludar.
< What if they're disappointed?
= ¿Y si se llevan un chasco?
? Shut your eyes and listen. [2]
= Cierra los ojos y escucha.
  < Oh. That's the baker. That's the night nurse. Oh, it's everybody.
  = Ah. Ese es el panadero. Esa, la enfermera de noche. Ay, si están todos.
? They're wondering the same. [1]
= Ellos se preguntan lo mismo.
  < One man has combed his hair three times. Poor lamb.
  = Hay un señor que se ha peinado tres veces. Pobrecito mío.
? I wasn't [3] : I've met the one without the velvet. She's my favourite.
= Yo no me lo llevé : Yo conozco a la que no lleva terciopelo. Es mi favorita.
  < You can't say that to a woman in her first mascara of the daytime.
  = Eso no se le dice a una mujer que estrena rímel diurno.
< A tiny old lady is coming straight at me. I haven't said a word. How does she know? @gate
= Una viejecita viene derecha hacia mí. No he abierto la boca. ¿Cómo lo sabe?
< She said: "You're the only one here who's listening." Then she bought me this.
= Me ha dicho: «Eres la única que está escuchando». Y me ha comprado esto.

chapter 12
< #6
> Your first ice cream in the sun?
= ¿Tu primer helado al sol?
< It MELTS, caller. At night they last for ages. Nobody warned me.
= Se DERRITE, oyente. De noche duran muchísimo. Nadie me avisó.
< Gerald's vow was "morning". She said "every one". There wasn't a dry eye on the sand.
= El voto de Gerardo fue «buenas». Ella dijo «y las malas también». Lloró hasta el socorrista.
? Did you meet the baker? [1]
= ¿Has conocido al panadero?
  < We shook hands and agreed that it was better on the windowsill.
  = Nos dimos la mano y coincidimos en que lo nuestro funciona mejor en el alféizar.
? Are you a day person now? [2]
= ¿Ahora eres diurna?
  < Let's not be hysterical. But I'd see it again, with the right company.
  = No perdamos la cabeza. Pero repetiría, en buena compañía.
< And I've worked the two of us out. Your evening is my morning. There's one hour when neither of us yawns.
= Y ya he cuadrado los horarios. Tu tarde es mi mañana. Hay una hora en que no bosteza nadie.
? Dusk. Your roof. Daily. [2]
= Al anochecer. Tu azotea. A diario.
  < A regular slot. I've never been so glad to be scheduled.
  = Un espacio fijo. Nunca me alegró tanto estar en la parrilla.
? I'll bring the rolls. [1]
= Yo llevo los bollos.
  < Bread and questions. The baker never stood a chance.
  = Pan y preguntas. El panadero no tenía nada que hacer.
< This next one goes out to somebody who waited for the answer. Don't touch that dial. @voice
= La próxima va dedicada a alguien que esperó a oír la respuesta. No muevas el dial.
