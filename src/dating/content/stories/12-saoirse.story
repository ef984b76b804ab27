character 12 Saoirse
open
< Good evening. A bright start to the conversation, with scattered nerves.
= Buenas tardes. Arrancamos la conversación con cielos despejados y nervios dispersos.
< Some risk of rambling later. That's now, actually. That's it starting.
= Riesgo de irme por las ramas a última hora. O sea, ya. Esto ya son las ramas.

chapter 1
> Haven't I seen you on the telly?
= ¿No te he visto en la tele?
< If it was Tuesday, I can explain. This is me saying "a dry day for all".
= Si fue el martes, puedo explicarlo. Esta soy yo diciendo «jornada seca en toda la región».
< #1
? You said it would be dry. [1]
= Dijiste que no llovería.
  < I did. There's a man follows me round the supermarket, reminding me.
  = Lo dije. Hay un señor que me sigue por el supermercado para recordármelo.
? Rain suits you. [2]
= La lluvia te favorece.
  < Well, it's had a lot of fittings.
  = Será que me la han probado muchas veces.
< And the second we're off air, my phone goes. Gran. Two words: "Knee knew."
= Y nada más cortar, me suena el móvil. La abuela. Cuatro palabras: «La rodilla lo sabía».
< Eighty-four years of age, and she has never once had to run for the washing.
= Ochenta y cuatro años, y no ha tenido que correr a por la colada ni una sola vez.
? I'm with the knee on this one. [1]
= Yo en esto voy con la rodilla.
  < Get in the queue. It's the left one, if you're sending a card. The right has no opinions.
  = Ponte a la cola. Es la izquierda, por si le mandas flores. La derecha no opina.
? What's the score? [2]
= ¿Cómo va el marcador?
  < Knee 41, Master of Science nil.
  = Rodilla, 41. Máster en Meteorología, 0.
< On our island the ferry rings her before it sails. I'm on my way there now. My sister wants "a word". @gate
= En nuestra isla el ferri la llama antes de zarpar. Voy para allá. Mi hermana quiere «comentarme una cosa».
< She's getting married in a FIELD. In Mayo. On purpose.
= Se casa en un PRADO. En Irlanda. Aposta.

chapter 2
< That field. Grandad proposed in it. The sheep are being asked to move.
= En este prado. Aquí se declaró el abuelo. A las ovejas se les ha pedido que desalojen.
< #2
> And the word?
= ¿Y qué quería comentarte?
< I'm to make the call for Saturday. Field, or the parish hall, which smells of badminton.
= Que el sábado decido yo. O el prado o el salón parroquial, que huele a bádminton.
< Aoife says she'll not blame me either way. She was holding the cake knife at the time.
= Aoife dice que, pase lo que pase, no me echará la culpa. Lo dijo con el cuchillo de la tarta en la mano.
< Three supercomputers say sun. And Gran put down her cup, looked out the window a while, and rubbed the knee.
= Tres superordenadores dan sol. Y la abuela dejó la taza, miró un rato por la ventana y se frotó la rodilla.
? Back the computers. [1]
= Apuesta por los ordenadores.
  < They cost ninety million. She runs on tea. Why am I sweating?
  = Costaron noventa millones. Ella funciona con té. ¿Por qué sudo?
? Back the knee. [1]
= Apuesta por la rodilla.
  < You've known me a day and you've gone over to the joint.
  = Me conoces de un día y ya te has pasado a la articulación.
? How are you, in all this? [3]
= ¿Y tú cómo estás?
  < Nobody asks the forecaster. Low, deepening. A bit milder since you asked.
  = A la del tiempo nadie le pregunta. Bajas presiones. Algo más templada desde que preguntas.

chapter 3
< Right. I've two balloons, a barometer and a flask. I'm going up to the lighthouse to measure everything. @gate
= Bien. Llevo dos globos, un barómetro y un termo. Me subo al faro a medirlo todo.
< A whole day, and nothing up there but a few rags of pink. I don't like it.
= Un día entero, y ahí arriba solo hay cuatro hilachas de color rosa. No me gusta.
< #3
? So you've won? [1]
= Entonces, ¿has ganado?
  < That's how I felt all the other times.
  = Eso mismo pensé todas las demás veces.
? Why must you beat her? [2]
= ¿Por qué tienes que ganarle?
  < I left, you see. Six years of college. It'd be nice if it had been for something.
  = Es que me fui. Seis años de universidad. Estaría bien que hubieran servido de algo.
< The nurse came by with her dog and asked was Gran still setting off the alarm at the airport. Odd thing to say.
= Ha pasado la enfermera con el perro y me ha preguntado si la abuela sigue pitando en el aeropuerto. Qué cosa más rara.
> Why would she set off an alarm?
= ¿Y por qué iba a pitar?
< Sure she wouldn't, unless she'd a lump of metal in her... Excuse me. Storm force ten, moving towards the kitchen. @gate
= Pues por nada, salvo que llevara un trozo de metal en la... Disculpa. Temporal de fuerza diez avanzando hacia la cocina.
< STEEL. Since 2014. She told us she was on a pilgrimage! @voice
= DE ACERO. Desde 2014. ¡Nos dijo que se iba de peregrinación!

chapter 4
? Then how does she do it? [1]
= ¿Y entonces cómo acierta?
  < My very words, with the swearing taken out.
  = Eso mismo dije yo, más los tacos.
? You've been losing to cutlery. [2]
= Te ha estado ganando un cubierto.
  < Thank you. That's a great comfort at a difficult time.
  = Gracias. Es un gran consuelo en estos momentos.
< She went to the dresser and took out this. There's sixty more behind the good plates.
= Fue al aparador y sacó esto. Hay otros sesenta detrás de la vajilla buena.
< #4
< Wind, cloud, pressure, what the gulls were at. Three times a day since 1961. She did the day Mam was born.
= Viento, nubes, presión, qué hacían las gaviotas. Tres veces al día desde 1961. No falló ni cuando nació mamá.
> Why pretend it was the knee?
= ¿Y por qué decir que era la rodilla?
< She wrote to the weather service at twenty. They said they'd no lavatory for ladies.
= A los veinte escribió al servicio meteorológico. Le contestaron que no tenían lavabo de señoras.
< "No fisherman would heed a girl with a graph," she says. "But they'll all heed a knee."
= «Ningún pescador hace caso a una chica con una gráfica», dice. «Pero a una rodilla, todos».
? She's a colleague [3] : She was never your rival. She's your colleague.
= Es tu colega : Nunca fue tu rival. Es tu colega.
  < There's a margin note, my first night on air. "One of us got in." Heavy showers here now.
  = Hay una nota al margen, el día de mi estreno. «Una de las dos ha entrado». Chubascos fuertes por aquí.
? And never a word of thanks? [1]
= ¿Y nadie le dio las gracias?
  < A ham every Christmas, from the ferry. Addressed to the knee.
  = Un jamón cada Navidad, de parte del ferri. A nombre de la rodilla.
< And she has Saturday's sky three times over: '74, '88 and '03. Lovely out at sea, and our hill makes its own rain.
= Y el cielo del sábado lo tiene tres veces: en el 74, el 88 y el 03. Precioso en el mar, y el monte se fabrica su lluvia.

chapter 5
< The computers don't know our hill is there. So we're telling them. She reads, I type. @gate
= Los ordenadores no saben que existe nuestro monte. Así que se lo vamos a contar. Ella dicta y yo tecleo.
< Five in the morning. It'll lash all day. But there's a hole in it, from 3:10 to 3:50.
= Las cinco de la mañana. Va a jarrear todo el día. Pero hay un hueco, de 15:10 a 15:50.
? Is forty minutes enough? [1]
= ¿Bastan cuarenta minutos?
  < If Father Tom leaves out his trip to Rome.
  = Si el padre Tom se salta su viaje a Roma, sí.
? Make the call, forecaster. [2]
= Tú decides, meteoróloga.
  < Field. God help me. Field.
  = Prado. Que Dios me ampare. Prado.
< It's 3:08. A hundred and twenty people are in a cowshed, looking at me. It's coming down like nails.
= Son las 15:08. Hay ciento veinte personas en un establo, mirándome. Caen chuzos de punta.
? Hold your nerve. [2]
= Aguanta el tipo.
  < Gran's holding it for me. Along with my hand.
  = Me lo aguanta la abuela. Junto con la mano.
? Could you blame the knee? [1]
= ¿Y si culpas a la rodilla?
  < No. We both signed this one.
  = No. Esta la firmamos las dos.
< I've told the fiddler to start walking. @gate
= Le he dicho al violinista que eche a andar.
< It stopped like a tap. Like a TAP. And then the sun came out, which I thought was overdoing it. @voice
= Paró como un grifo. Como un GRIFO. Y encima salió el sol, que ya me pareció pasarse.

chapter 6
< #5
> Did it hold?
= ¿Y aguantó?
< Forty-one minutes. Gran says we'll have to look into the error.
= Cuarenta y un minutos. La abuela dice que habrá que investigar el error.
< The first drop landed on the kiss. Aoife's telling everybody that I arranged it.
= La primera gota cayó en pleno beso. Aoife va contando que lo organicé yo.
< I'm back on air Monday, and the caption will say "Data: B. Gallagher". She's having her hair done, for a caption.
= El lunes vuelvo a antena, y el rótulo dirá «Datos: B. Gallagher». Va a ir a la peluquería. Para un rótulo.
? And the outlook for us? [2]
= ¿Y la previsión para lo nuestro?
  < A warm front, slow-moving. I'd say it's down for the week. Maybe the year.
  = Un frente cálido, casi estacionario. Yo diría que va para toda la semana. O todo el año.
? You never did beat her. [1]
= Al final no le ganaste.
  < I did not. Isn't it grand?
  = Pues no. ¿A que es estupendo?
< So. The park, Thursday, at four. I've checked it with Gran, and it's the very best hour of the week.
= Bueno. En el parque, el jueves a las cuatro. Lo he mirado con la abuela y es la mejor hora de la semana.
? Sunshine, then? [1]
= ¿Hará sol, entonces?
  < I said best. I didn't say dry.
  = He dicho la mejor. No he dicho seca.
? I'll forget my umbrella [3] : I have a feeling I'll forget my umbrella.
= Me olvidaré el paraguas : Presiento que me voy a olvidar el paraguas.
  < You've a gift for this. That's exactly what the model predicted.
  = Tienes un don. Es justo lo que predecía el modelo.
< Steady rain, one small umbrella, visibility about ten centimetres. And that's your forecast. @voice @gate
= Lluvia persistente, un solo paraguas y visibilidad de unos diez centímetros. Y hasta aquí, el tiempo.
< I'm only now dry behind the ears. There's something up with Gran's diary. And there's something up with me, but Gran first.
= Hasta ahora no se me ha secado el pelo. Pasa algo con el diario de la abuela. Y conmigo también, pero primero ella.

chapter 7
< I've typed it all into the computer, three times a day since 1961. And last Thursday there's nothing. It's blank.
= Lo he pasado todo al ordenador, tres veces al día desde 1961. Y el jueves pasado no hay nada. En blanco.
> Thursday was our day.
= El jueves fue nuestro día.
< It was, and I'd have sworn it rained. But she's no rain down. She's no wind. She has no gulls.
= Pues sí, y juraría que llovió. Pero ella no ha puesto lluvia. Ni viento. Ni gaviotas.
? Maybe she forgot. [1]
= Igual se le olvidó.
  < She wrote it up in the ambulance once. "Fresh, from the north-west. Also the leg."
  = Una vez lo escribió en la ambulancia. «Fresco, del noroeste. Y la pierna».
? Ring her. [2]
= Llámala.
  < I did. She said "Nothing to report" in a voice. A voice with a ribbon on it.
  = La llamé. Me dijo «sin novedad» con una vocecita. Una vocecita con lazo.
< I'd go over, only the ferry's stopped. It's never been late since the war. They can't find the captain. @gate
= Iría a verla, pero no sale el ferri. No se retrasaba desde la guerra. Y del capitán no hay ni rastro.
< I've found the captain.
= He encontrado al capitán.

chapter 8
> Is he all right?
= ¿Está bien?
< He's grand. He's in her kitchen, in a clean jumper, eating a scone. He went the colour of a buoy.
= Está de maravilla. En la cocina de ella, con jersey limpio, comiéndose un bollo. Se puso del color de una boya.
< Forty years he's rung her, every morning, before he sails. "Is it safe to go out, Bridie?" We thought it was about the boat. @voice
= Cuarenta años llamándola cada mañana antes de zarpar. «¿Se puede salir, Brígida?». Creíamos que hablaba del barco.
? And last Thursday? [1]
= ¿Y el jueves?
  < They went out in the rowing boat. She never so much as tapped the barometer. It fell two points from the shock.
  = Se fueron en la barca de remos. Sin darle ni un golpecito al barómetro. Del disgusto, bajó dos puntos.
? Good for Bridie! [2]
= ¡Bien por Brígida!
  < That's just what I said. About twenty minutes later, when I'd got my mouth shut.
  = Eso mismo dije yo. Unos veinte minutos después, cuando conseguí cerrar la boca.
< I asked her what the weather had been like. "I couldn't tell you," says she. "I was in it."
= Le pregunté qué tiempo había hecho. «No sabría decirte», me dice. «Me pilló dentro».
> Do you know what ours was like?
= ¿Y tú sabes qué tiempo hizo el nuestro?
< Four millimetres, eleven degrees, wind from the south-west. I looked it up. I looked it up UNDER THE UMBRELLA.
= Cuatro litros, once grados, viento del suroeste. Lo consulté. Lo consulté DEBAJO DEL PARAGUAS.
? I noticed. [1]
= Ya me di cuenta.
  < And you said nothing, and moved your shoulder so I'd see the screen. Oh, I'm a terrible woman.
  = Y no dijiste nada, y apartaste el hombro para que viera la pantalla. Ay, soy lo peor.
? It was still lovely. [2]
= Fue precioso igualmente.
  < It was. I have it to two decimal places. That's what's wrong with me.
  = Lo fue. Lo tengo con dos decimales. Ese es mi problema.
? Next time, be in it [3] : Next time, be in it with me.
= La próxima, dentro : La próxima vez, que te pille dentro. Conmigo.
  < With no figures at all? Like an animal? ...I'd like that more than I can measure.
  = ¿Sin ninguna cifra? ¿Como los animales? ...Me gustaría más de lo que sé medir.
< I'm on air in ten minutes. I've a mad notion. Don't turn on the telly. No, do. @gate
= Entro en antena en diez minutos. Se me ha ocurrido una locura. No enciendas la tele. O sí, enciéndela.
< Well, that's that. I may be needing a job.
= Pues ya está. Puede que necesite trabajo.

chapter 9
> I saw it. Say it again.
= Lo he visto. Dilo otra vez.
< I did Friday. I did Saturday. And then I said: "For Sunday there's no forecast. I'll be out in it." @voice
= Di el viernes. Di el sábado. Y luego dije: «Para el domingo no hay previsión. Me va a pillar fuera».
? What does the boss say? [1]
= ¿Qué dice tu jefe?
  < The switchboard melted. Half the region wants to know who you are.
  = Se ha fundido la centralita. Media región quiere saber quién eres.
? What does Gran say? [2]
= ¿Qué dice tu abuela?
  < Two words. "About time." She has me beaten again.
  = Tres palabras: «Ya era hora». Me ha vuelto a ganar.
< The captain's lending us the rowing boat. I've left the barometer with Gran, face to the wall.
= El capitán nos deja la barca. El barómetro se lo ha quedado la abuela, de cara a la pared.
? And if it pours? [1]
= ¿Y si diluvia?
  < Then we'll have been in a downpour. Ask me anything but the pressure.
  = Pues habremos estado en un diluvio. Pregúntame lo que sea, menos la presión.
? Who'll write the diary? [2]
= ¿Y quién escribe el diario?
  < I will, it's my turn now. But I'm allowed a blank here and there. She says those are the good ones.
  = Yo, que ya me toca. Pero me deja algún hueco en blanco. Dice que esos son los buenos.
? Is it safe to go out? [3]
= ¿Se puede salir?
  < Ah, stop. Stop that. It is. It's safe to go out.
  = Anda, calla. No me hagas eso. Sí. Se puede salir.
< Sunday, so. The outlook: not a notion. Not the foggiest. Isn't that gorgeous? @voice @gate
= El domingo, pues. Previsión: ni idea. Ni la más remota. ¿No es una preciosidad?
< Well, I couldn't tell you what the weather was on Sunday. I was in it. You had a nose on you like a buoy.
= Pues no sabría decirte qué tiempo hizo el domingo. Me pilló dentro. Tenías la nariz como una boya.

chapter 10
> And August? All of it, you and me?
= ¿Y agosto? ¿Entero, tú y yo?
< I told you in the boat, there's no skill in a forecast past ten days. And you looked at the oar for a good while.
= Ya te lo dije en la barca: a más de diez días no hay previsión que valga. Y te quedaste un buen rato mirando el remo.
< And now Gran's in hospital. She's grand. It's the right knee, that never gave an opinion in its life. It has one now.
= Y ahora la abuela está en el hospital. Está bien. Es la rodilla derecha, que no había opinado en su vida. Ahora opina.
? Is she in pain? [2]
= ¿Le duele?
  < Only the bed. There's no window. She's in there like a letter in a drawer.
  = Solo la cama. No tiene ventana. Está ahí como una carta en un cajón.
? So now she has two of steel! [1]
= ¡Ahora tendrá dos de acero!
  < The airport has sent flowers.
  = Le han mandado flores del aeropuerto.
< Three times a day since 1961 she has looked out. And now it's a wall.
= Tres veces al día, desde 1961, se asomaba a mirar. Y ahora es una pared.
< It's beige. She wrote in the diary, "Magnolia, no change." My heart went.
= Beis. Ha puesto en el diario: «Magnolia, sin cambios». Se me partió el alma.
? Read her the forecast. [1]
= Léele el parte.
  < I did. All the numbers. She said, "That's lovely, pet," and turned over.
  = Se lo leí. Todas las cifras. Me dijo: «Muy bien, cielo», y se dio la vuelta.
? Be her window [3] : Then you be the window, Saoirse.
= Sé tú la ventana : Pues sé tú la ventana, Saoirse.
  < Me? With no instruments? Just look out, and say what's there? ...Six years of college, and nobody ever said, "Look out."
  = ¿Yo? ¿Sin aparatos? ¿Asomarme y decir lo que hay? ...Seis años de carrera, y nadie nos dijo nunca: «Asomaos».
? Ask for another bed. [2]
= Pide otra cama.
  < There's not one till Friday week. And then I thought: she never needed a bed. She needed somebody to look out for her.
  = No hay hasta dentro de diez días. Y entonces pensé: lo que le falta no es una cama. Es alguien que se asome por ella.
< So I rang her at seven this morning, from the harbour wall.
= Así que la he llamado a las siete, desde el muelle.
< I said, "The sea's in a sulk, and the gulls aren't speaking." There was a long silence. @gate
= Le he dicho: «El mar está de morros, y las gaviotas no se hablan». Hubo un silencio largo.
< She said, "Which gulls?"
= Dijo: «¿Qué gaviotas?».

chapter 11
> She wants more!
= ¡Quiere más!
< Three times a day. I do the clouds by who they look like. Noon was Father Tom, lying down. By six he'd eaten a sheep. @voice
= Tres veces al día. Describo las nubes según a quién se parecen. A mediodía, el padre Tom tumbado. A las seis se había comido una oveja.
? Does she write it down? [1]
= ¿Y lo apunta?
  < Every word. She corrected my adjectives.
  = Palabra por palabra. Me ha corregido los adjetivos.
? How does she sound? [2]
= ¿Qué voz tiene?
  < Like herself with a window in her.
  = La suya, con una ventana dentro.
< And on Wednesday I heard breathing on the line. A lot of breathing. I said, "Gran, who's there?" She said, "Only the ward."
= Y el miércoles oí respirar en la línea. Mucho respirar. Dije: «Abuela, ¿quién está ahí?». Y ella: «Nadie. La planta».
? The whole ward listens? [2]
= ¿Te escucha toda la planta?
  < Twenty-six beds, on the loudspeaker. There's a man who hasn't been out since Easter. He asked was there any mud.
  = Veintiséis camas, con el altavoz puesto. Hay un señor que no sale desde Semana Santa. Preguntó si había barro.
? What do they ask for? [1]
= ¿Y qué piden?
  < Mud. Wind. One lady wants to know how the washing's doing, on any line at all.
  = Barro. Viento. Una señora quiere saber cómo va la ropa tendida. La de quien sea.
< Nobody asks if it'll be dry on Saturday. Sure what would they want with Saturday? They want what's out there now.
= Nadie pregunta si el sábado hará bueno. ¿Para qué quieren ellos el sábado? Quieren lo que hay fuera ahora.
< And I stood on that wall and looked for your August. There wasn't one gull in it. If I said yes, I'd be making it up. @gate
= Y yo, en el muelle, busqué tu agosto. Ni una gaviota había en él. Si dijera que sí, me lo estaría inventando.
< The boss has heard. The telly one. He says I'm to choose. The satellite map at half past eight, or "the gull business".
= Se ha enterado el jefe. El de la tele. Dice que elija. El mapa del satélite a las ocho y media, o «lo de las gaviotas».

chapter 12
? What do you want? [2]
= ¿Tú qué quieres?
  < Nobody ever asks the fore... You do, though. You always have. I want to look out.
  = A la del tiempo nadie le pre... Tú sí. Tú siempre. Quiero asomarme.
? Do both at once! [1]
= ¡Haz las dos cosas!
  < He says there's no budget for a window. In a weather department.
  = Dice que no hay presupuesto para una ventana. En el departamento del tiempo.
? Bring the ward on air [3] : Put the ward on the telly. Let them ask.
= Saca a la planta en antena : Que pregunten ellos. En la tele.
  < Oh, you dote. Oh, that's lightning. Don't say another word, I'm already running for the cable.
  = Ay, criatura. Eso es un relámpago. No digas más, que ya voy corriendo a por el cable.
< So at half past eight I turned off the map. I opened the fire door, and I stood in it. It was lashing.
= Así que a las ocho y media apagué el mapa. Abrí la salida de emergencia y me planté en ella. Jarreaba.
< I said, "Ward six? What would you like to know?" @voice
= Dije: «¿Planta seis? ¿Qué queréis saber?».
< And the whole region heard an old man say, "Would you ever stick out your hand, miss?" So I did. I stuck out my hand.
= Y toda la región oyó a un viejo decir: «¿Le importaría sacar la mano, señorita?». Y la saqué. Saqué la mano.
< The switchboard hasn't cooled down since. Prisons. Lighthouses. A woman on a submarine. They all want somebody to look out for them.
= La centralita sigue echando humo. Cárceles. Faros. Una señora en un submarino. Todos quieren que alguien se asome por ellos.
> And Gran?
= ¿Y la abuela?
< Home. The captain carried her off the ferry. She went straight to the window, and then she rang me. "You left out the smell."
= En casa. El capitán la bajó en brazos del ferri. Fue derecha a la ventana, y luego me llamó. «Se te olvidó el olor».
< I told her about August, and how I've no data. "I'd none on your grandfather," says she. "I'd a wet finger." @gate
= Le conté lo de agosto, y que no tengo datos. «Yo de tu abuelo tampoco», me dice. «Tenía un dedo mojado».
< Well, I'm out on the harbour wall. With one finger up, like a child that knows the answer.
= Pues aquí estoy, en el muelle. Con el dedo en alto, como una niña que se sabe la respuesta.
? And what does your finger say? [1]
= ¿Y qué dice tu dedo?
  < That it's blowing from your side. And there's no sign of it changing.
  = Que sopla de tu lado. Y que no tiene pinta de cambiar.
? It's only a month. [2]
= Solo es un mes.
  < It's thirty-one days, and I've never signed for one that I couldn't see.
  = Son treinta y un días, y yo nunca he firmado uno que no viera venir.
? I can't see it either [3] : I can't see it either. I'd just like to be out in it with you.
= Yo tampoco lo veo : Yo tampoco lo veo. Solo quiero que me pille contigo.
  < Ah, stop. I'm on a harbour wall here. I nearly went in.
  = Anda, calla. Que estoy al borde del muelle. Casi me caigo.
< I've a new sign-off on the telly. "And that's your window." Then I leave it open a minute. But this one isn't for the telly.
= En la tele tengo otra despedida. «Y hasta aquí, la ventana». Y la dejo abierta un minuto. Pero lo que viene no es para la tele.
< The long-range outlook, my first. August: yes. Confidence in that: none whatever. And it's still yes. @voice
= Previsión a largo plazo, la primera de mi vida. Agosto: sí. Fiabilidad: ninguna. Y sigue siendo que sí.
