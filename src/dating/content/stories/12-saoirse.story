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
? Whose knee? [1]
= ¿Qué rodilla?
  < Her left. The right has no opinions.
  = La izquierda. La derecha no opina.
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
< Nine hours, and not a cloud from here to Canada. I don't like it.
= Nueve horas, y ni una nube de aquí a Canadá. No me gusta.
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
< She wrote to the weather service at nineteen. They said they'd no lavatory for ladies.
= A los diecinueve escribió al servicio meteorológico. Le contestaron que no tenían lavabo de señoras.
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
< It stopped like a tap. Like a TAP. There was a rainbow, which I thought was overdoing it. @voice
= Paró como un grifo. Como un GRIFO. Hasta salió el arcoíris, que ya me pareció pasarse.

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
< Steady rain, one small umbrella, visibility about ten centimetres. And that's your forecast. @voice
= Lluvia persistente, un solo paraguas y visibilidad de unos diez centímetros. Y hasta aquí, el tiempo.
