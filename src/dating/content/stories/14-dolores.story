character 14 Dolores
open
< Parked, handbrake on, boots off. Now I can look at you properly.
= Aparcada, con el freno echado y sin botas. Ahora ya te puedo mirar como es debido.
< You'll do. Climb up, co-pilot, and mind the ham.
= Me vales. Sube, copiloto, y cuidado con el jamón.

chapter 1
? I'm sitting on the ham. [2]
= Me he sentado en el jamón.
  < You've got good instincts. That's the best seat. He gets the belt, though. I've known him longer.
  = Tienes buen instinto. Es el mejor asiento. Eso sí, el cinturón es para él. Lo conozco de antes.
? Where are we going? [1]
= ¿Adónde vamos?
  < Rotterdam, with oranges. If you mean you and me, ask again after the coffee.
  = A Róterdam, con naranjas. Si lo dices por ti y por mí, pregúntamelo después del café.
< That's me, somewhere past Almería. The lorry took the picture.
= Esa soy yo, pasado Almería. La foto la ha hecho el camión.
< #1
< She's called La Traviata. She's gorgeous, she's expensive, and she has been coughing for three acts.
= Se llama La Traviata. Es guapa, sale cara y lleva tres actos tosiendo.
> I don't know much about opera.
= De ópera no sé gran cosa.
< It's all traffic. Carmen: woman changes lanes without indicating, soldier fails to keep his distance.
= Es todo tráfico. Carmen: una cambia de carril sin intermitente y un cabo no guarda la distancia.
< Aida: two people stuck in a tunnel, long delays. And do you know what I do in tunnels?
= Aida: dos atrapados en un túnel, retenciones. ¿Y sabes qué hago yo en los túneles?
< I sing. Windows down. The Vielha tunnel has five kilometres of the best acoustics in Europe. @voice
= Canto. Con las ventanillas bajadas. El de Viella son cinco kilómetros de la mejor acústica de Europa.

chapter 2
< #2
< Lentils, pork chop, flan and coffee, twelve euros. You may interview me until the flan.
= Lentejas, chuleta, flan y café, doce euros. Tienes entrevista hasta el flan.
? Are you any good? [1]
= ¿Y cantas bien?
  < Twenty-four tonnes of oranges, and not one has arrived bitter.
  = Veinticuatro toneladas de naranjas y ni una ha llegado amarga.
? Sing for me one day [3] : I'd go through a very long tunnel to hear that.
= Cántame algún día : Por oírte me cruzaba yo un túnel bien largo.
  < Listen to that. I've just sugared my lentils.
  = Pero bueno. Acabo de echarles azúcar a las lentejas.
< Two years at the conservatory. Mezzo. Then at twenty I had Nico, and his father took the first exit.
= Dos años de conservatorio. Mezzo. A los veinte tuve a Nico, y el padre cogió la primera salida.
? Do you regret it? [1]
= ¿Te arrepientes?
  < Of Nico, not one metre. He's an actuary, but you love them anyway.
  = De Nico, ni un metro. Me ha salido actuario, pero se les quiere igual.
? Who has heard you since? [2]
= ¿Quién te ha oído desde entonces?
  < Citrus. Some flat-pack furniture. Once, pigs.
  = Cítricos. Algún mueble desmontado. Una vez, cerdos.
< There's a poster by the till. Amateur chorus, Zaragoza, voices wanted. I've been not reading it for a month.
= Junto a la caja hay un cartel. Coro de aficionados, Zaragoza, se buscan voces. Llevo un mes sin leerlo.
> What's the number you haven't read?
= ¿Y qué teléfono no has leído?
< I know it by heart, you pest. All right. ALL RIGHT. Watch my flan. @gate
= Me lo sé de memoria, incordio. Vale. QUE VALE. Vigílame el flan.
< They've answered. On paper, with a little lyre on it. I'm reading it behind somebody's turquoise car, so that the lorry can't see my face.
= Han contestado. En papel, con una lira y todo. La leo detrás del coche turquesa de no sé quién, para que el camión no me vea la cara.

chapter 3
< #3
< Thursday at seven, one aria, before a Maestro Ferrer. It says "age" on the form. In a very small box.
= El jueves a las siete, un aria, ante un tal maestro Ferrer. En la ficha pone «edad». En una casilla muy pequeña.
? Put it in kilometres. [2]
= Ponla en kilómetros.
  < Ha! "Three million, one lady owner."
  = ¡Ja! «Tres millones, única dueña».
? What are you afraid of? [2]
= ¿Qué te da miedo?
  < As long as nobody hears it, it's a great voice. I've been living off that for 29 years.
  = Mientras no la oiga nadie, es una gran voz. De eso llevo viviendo 29 años.
< I've only to drop a load in Toulouse and nip back over the pass. What could happen?
= Solo tengo que descargar en Toulouse y volver por el puerto. ¿Qué puede pasar?
? Never say that in an opera. [2]
= Eso en una ópera no se dice.
  < True. I've as good as invited a statue to dinner.
  = Cierto. Es como invitar a cenar a una estatua.
? Pack the snow chains. [1]
= Mete las cadenas.
  < I was born with them on, co-pilot.
  = Yo nací con ellas puestas, copiloto.
< Thursday. Fuel stop, hair done, four hours in hand. Funny colour, that sky. @gate
= Jueves. Repostando, peinada y con cuatro horas de margen. Qué color más feo tiene ese cielo.
< Pass closed. Two hundred vehicles, a metre of snow. It's ten past seven.
= Puerto cerrado. Doscientos vehículos y un metro de nieve. Son las siete y diez.

chapter 4
> Oh, Dolores.
= Ay, Dolores.
< Don't. I can read a road sign. I've just been slow about this one.
= Ni se te ocurra. Sé leer una señal de carretera cortada. Con esta he tardado, nada más.
< I've handed out my own oranges. We're here till dawn, and on the radio there's a lad on his first trip, trying not to cry.
= He repartido mis naranjas. Aquí estamos hasta el alba, y por la emisora hay un chaval en su primer viaje aguantándose el llanto.
? You've an aria warmed up. [2]
= Tienes un aria a punto.
  < On channel 19? That's for swearing.
  = ¿Por el canal 19? Si ese es para blasfemar.
? Keep your appointment [3] : You had an appointment to sing tonight. Nobody said where.
= Es la hora. Canta : Esta noche tenías cita para cantar. Nadie dijo dónde.
  < Three million kilometres, and I pick up the one co-pilot who can navigate.
  = Tres millones de kilómetros y por fin llevo al lado a alguien que sabe leer un mapa.
? Talk to the lad. [1]
= Habla con el chaval.
  < I'm no good at there-there. With Nico I only ever knew one way.
  = Yo no valgo para el ea, ea. Con Nico solo me funcionaba una cosa.
< I'm out in the snow with the microphone. They're all opening their windows to pass it on. Even the sky has put its lights up.
= He salido a la nieve con el micro. Están bajando las ventanillas para que se oiga. Hasta el cielo ha encendido los focos.
< #4
< Breaker, breaker. This is La Traviata. Shut up a minute, all of you. @gate
= Atención, atención. Aquí La Traviata. Callaos todos un momento.
< Have you ever heard two hundred horns, co-pilot? With the headlights going, all down the mountain? @voice
= ¿Tú has oído alguna vez doscientas bocinas, copiloto? ¿Con las largas parpadeando, montaña abajo?

chapter 5
? How was the voice? [1]
= ¿Qué tal la voz?
  < Not a great one. A good one, with some dents. And it's real, which the great one never was.
  = No es una gran voz. Es buena, con abolladuras. Pero existe, que es más de lo que hacía la otra.
? Brava! [2]
= ¡Brava!
  < A Lithuanian threw me a sandwich. It was all he had in the way of roses.
  = Un lituano me ha tirado un bocadillo. Era lo más parecido a una rosa que llevaba.
< The lad's asleep. Now there's a frozen little man knocking at my door. Out of a tiny car. In a silk scarf.
= El chaval se ha dormido. Y ahora me llama a la puerta un señorín congelado. Sale de un utilitario. Con fular.
> What does he want?
= ¿Qué quiere?
< To tell me I breathed in the wrong place. The cheek! Hold on, I'm going to explain some things to him. @gate
= Decirme que he respirado donde no era. ¡Tendrá valor! Espera, que le voy a explicar un par de cosas.
< It's Ferrer. He'd been stuck behind me since France, fretting that he'd stood up a mezzo.
= Es Ferrer. Venía detrás de mí desde Francia, sufriendo porque había dejado plantada a una mezzo.
? What had you called him? [1]
= ¿Qué le habías llamado?
  < A caravan. He says he's had worse from sopranos.
  = Dominguero. Dice que las sopranos le han dicho cosas peores.
? Are you in the chorus? [2]
= ¿Entras en el coro?
  < No. He says I'd flatten it.
  = No. Dice que me lo llevaría por delante.
< He wants me out in FRONT. A solo, in the spring concert. Then he ate my ham.
= Me quiere DELANTE. De solista, en el concierto de primavera. Y luego se me ha comido el jamón.
< I said I'm forty-nine. He said that Delilah has been getting away with it for three thousand years.
= Le he dicho que tengo cuarenta y nueve. Dice que Dalila lleva tres mil años y nadie le pide el carné.
? Have you told Nico? [2]
= ¿Se lo has dicho a Nico?
  < He says he's always known what he cost me. I said: you were the cargo, you fool, not the toll.
  = Dice que siempre supo lo que me costó. Le he dicho: tú eras la carga, bobo, no el peaje.
? What will you wear? [1]
= ¿Qué te vas a poner?
  < Something purple, with a sign on the back saying "long vehicle".
  = Algo morado, con una placa detrás que diga «vehículo longo».

chapter 6
< Spring. Ten minutes to curtain. No cab round me, no snow, and they can all see my feet.
= Primavera. Diez minutos para salir. Sin cabina, sin nieve, y con los pies a la vista de todos.
< What if it only works in a traffic jam? @gate
= ¿Y si solo me sale en los atascos?
< It works indoors. Thirty-one lorries parked round the theatre, and Nico cried right through the programme.
= Sale bajo techo. Treinta y un camiones alrededor del teatro, y Nico llorando hasta calar el programa.
< #5
> So the road wasn't closed.
= Así que la carretera no estaba cortada.
< It was a diversion. Badly signposted, lovely views.
= Era un desvío. Mal señalizado, pero con buenas vistas.
< On Sunday I cross the pass empty. There's a lay-by at the top where the sun goes down like a third act.
= El domingo cruzo el puerto de vacío. Arriba hay un apartadero donde el sol se pone como en un tercer acto.
? Does anybody die in this one? [1]
= ¿En esta muere alguien?
  < Only a chorizo.
  = Solo un chorizo.
? Is that seat still free? [2]
= ¿Sigue libre el asiento?
  < It's been taken since Almería. You just haven't sat in it.
  = Está ocupado desde Almería. Solo falta que te sientes.
? Tell me our plot [3] : Give me the traffic report on us.
= Cuéntame nuestro argumento : Dame el parte de tráfico de lo nuestro.
  < Two lanes merging. No delays. Driver advised to stop grinning.
  = Dos carriles que se unen. Circulación fluida. Se ruega a la conductora que deje de sonreír.
< We'll go by the tunnel. It's sixty kilometres out of our way, and I've a love song that needs the echo. @voice @gate
= Iremos por el túnel. Son sesenta kilómetros de rodeo, pero tengo una de amor que pide eco.
< Co-pilot! The road authority has rung. That echo's still going round in there. They want to know about an encore.
= ¡Copiloto! Han llamado de Carreteras. El eco sigue dando vueltas ahí dentro. Preguntan por el bis.

chapter 7
> And apart from the echo, any post?
= Y aparte del eco, ¿ha llegado algo?
< A contract. Touring opera, forty cities, mezzo, second row. With a pension. I've read it four times with my glasses and twice without.
= Un contrato. Ópera de gira, cuarenta ciudades, mezzo, segunda fila. Con cotización. Lo he leído cuatro veces con gafas y dos sin ellas.
? Sign it, Dolores! [2]
= ¡Firma, Dolores!
  < I've got the pen in my hand. It's the lorry that's looking at me.
  = El boli lo tengo en la mano. Es el camión, que me está mirando.
? Where's the catch? [1]
= ¿Dónde está la trampa?
  < Clause four. There's always something in clause four.
  = En la cláusula cuatro. Siempre hay algo en la cláusula cuatro.
< "The artists travel by coach." Me. I'd have to sell La Traviata. There's a man in Teruel who would take her. For melons.
= «Los artistas viajan en autocar». Yo. Tendría que vender a La Traviata. La quiere uno de Teruel. Para melones.
< And at the very bottom it says "Accompanied by", with a dotted line. I've never had a thing to put there in my life.
= Y abajo del todo pone «Acompañante», con puntitos. Ahí no he tenido qué poner en la vida.
? What would you miss at night? [3]
= ¿Qué echarías de menos de noche?
  < The engine going tick, tick as it cools down. And the clapping, that goes just the same way. Damn you, co-pilot.
  = El motor, que hace tic, tic cuando se enfría. Y los aplausos, que se apagan igual. Maldita sea, copiloto.
? Can't you have both? [2]
= ¿No pueden ser las dos cosas?
  < In which opera? In the last act she always has to choose. Then she dies, very high up.
  = ¿En qué ópera? En el último acto siempre tiene que elegir. Y luego se muere, muy arriba.
? She deserves better than melons. [1]
= No se merece los melones.
  < This morning she wouldn't start. She heard me on the phone.
  = Esta mañana no ha arrancado. Me oyó hablar por teléfono.
< First night's tomorrow, in Teruel. Aida. I sing, and then I shake hands with the melon man. Don't say anything nice to me. @gate
= El estreno es mañana, en Teruel. Aida. Canto, y luego le doy la mano al de los melones. No me digas nada bonito.
< Seven in the evening, sold out, and there's no Egypt.
= Las siete de la tarde, todo vendido, y no hay Egipto.

chapter 8
> How can there be no Egypt?
= ¿Cómo que no hay Egipto?
< The scenery's in a ditch, thirty kilometres off. The driver's on the radio, trying not to cry. And I know that boy's not-crying.
= El decorado está en una cuneta, a treinta kilómetros. El chófer se aguanta el llanto por la emisora. Y yo ese llanto lo conozco.
? The lad from the pass! [2]
= ¡El chaval del puerto!
  < The very same. Unai. He has a gift for weather.
  = El mismo. Unai. Tiene un don para el mal tiempo.
? Somebody has to fetch it. [1]
= Alguien tiene que ir a por él.
  < Somebody in a gold collar, with two kilos of eyeliner. And who here owns a lorry?
  = Alguien con collar de oro y dos kilos de raya en los ojos. ¿Y quién tiene aquí camión?
< La Traviata started first time, the old flirt. I'm off, dressed as a priestess, with the dotted line beside me, on your seat. @gate
= La Traviata ha arrancado a la primera, la muy coqueta. Salgo ya, de sacerdotisa, con los puntitos al lado, en tu asiento.
< One sphinx, two obelisks, and an elephant that had to travel with its head out of the window. @voice
= Una esfinge, dos obeliscos y un elefante que ha tenido que viajar con la cabeza por la ventanilla.

chapter 9
> And the audience waited?
= ¿Y el público esperó?
< The maestro told them the truth: "The Nile is delayed by roadworks." I backed up to the stage, beep, beep, beep. They applauded the beeps.
= El maestro les dijo la verdad: «El Nilo viene con retraso por obras». Entré marcha atrás, pi, pi, pi. Aplaudieron hasta los pitidos.
? And how did you sing? [2]
= ¿Y cómo cantaste?
  < With diesel on my hands. Never better.
  = Con gasóleo en las manos. Mejor que nunca.
? What became of the lad? [1]
= ¿Y el chaval?
  < He carried my spear. He asked if you can live on this. I said: live, yes. Eat, on Fridays.
  = Me llevó la lanza. Preguntó si de esto se vive. Le dije: vivir, sí. Comer, los viernes.
< Then there's the manager, tearing out his hair. Forty cities, and who's going to reverse a pyramid for him? He asks me. In my collar.
= Y ahí el gerente, tirándose de los pelos. Cuarenta ciudades, ¿y quién le mete una pirámide marcha atrás? Me lo pregunta a mí. Con mi collar.
> You said yes to both!
= ¡Has dicho que sí a las dos cosas!
< New clause four: "The mezzo travels with Egypt." That left the dotted line. I wrote "co-pilot". And then it struck me that I hadn't asked.
= Nueva cláusula cuatro: «La mezzo viaja con Egipto». Quedaban los puntitos. Puse «copiloto». Y entonces caí en que no te había preguntado.
? Forty cities is a lot. [2]
= Cuarenta ciudades son muchas.
  < You needn't do them all. The seat's yours in whichever you like. Somebody has to read the map to the elephant.
  = No hace falta que las hagas todas. El asiento es tuyo en las que quieras. Alguien tiene que leerle el mapa al elefante.
? So nobody dies in the end? [1]
= ¿Entonces no se muere nadie?
  < Not in this one. I've had a word with the composer.
  = En esta no. Ya he hablado yo con el compositor.
? Are there tunnels on the way? [3]
= ¿Hay túneles por el camino?
  < Nineteen. I drew up the route myself.
  = Diecinueve. La ruta la he hecho yo.
< We come through Port Alba on the ninth. I'll sound my horn under your window. If it's yes, answer. In any key you like. @voice @gate
= El día nueve pasamos por Puerto Alba. Tocaré la bocina bajo tu ventana. Si es que sí, contesta. En el tono que quieras.
< You answered in F sharp, in pyjamas, with a toothbrush in your hand. I had to pull over, co-pilot. The elephant's still talking about it.
= Contestaste en fa sostenido, en pijama y con el cepillo de dientes. Tuve que parar en el arcén, copiloto. El elefante no habla de otra cosa.

chapter 10
> I miss that seat. How's the tour?
= Echo de menos el asiento. ¿Y la gira?
< Nineteen cities, three flat tyres, one flat soprano, so I'm Aida. And the tenor's lost his nerve. They've sent a new one. From Oviedo.
= Diecinueve ciudades, tres pinchazos y una soprano desinflada, así que Aida soy yo. Y se nos rajó el tenor. Han mandado otro. De Oviedo.
? Is he good? [1]
= ¿Es bueno?
  < He's got a lovely top. It's the brakes I don't like.
  = De motor va fino. Lo que no me gusta son los frenos.
? You sound odd, Dolores. [2]
= Te noto rara, Dolores.
  < I've stalled. On the flat. In second. It never happens to me.
  = Se me ha calado. En llano. En segunda. A mí eso no me pasa.
< Good-looking man, silver hair, chin like a ferry. He kissed my hand and said, "Have we met?" I said, "I don't think so."
= Buen mozo, pelo plateado, barbilla de ferri. Me besó la mano y dijo: «¿Nos conocemos?». Le dije: «Creo que no».
< But I looked at the ears.
= Pero le miré las orejas.
> Whose ears are they?
= ¿De quién son las orejas?
< Nico's. It's his father, co-pilot. The one who took the first exit. Twenty-nine years ago. And tonight he has to die in my arms. @gate
= De Nico. Es su padre, copiloto. El de la primera salida. Hace veintinueve años. Y esta noche tiene que morirse en mis brazos.
< He died. I held him. I may have held him by the collar.
= Se murió. Lo sujeté. Puede que lo sujetara por el cuello.

chapter 11
? Did he recognise you? [1]
= ¿Te reconoció?
  < He said, "What feeling you put into it!" I've got his button in my hand.
  = Me dijo: «¡Qué sentimiento le pones!». Tengo un botón suyo en la mano.
? How are you, though? [2]
= ¿Y tú cómo estás?
  < I've waxed the lorry. Twice. She thinks I've met someone.
  = He encerado el camión. Dos veces. Cree que me he echado novio.
< I had a speech ready for that man. I polished it for three million kilometres. And then he gave me a napkin.
= Para ese hombre tenía un discurso. Lo he ido puliendo tres millones de kilómetros. Y va y me da una servilleta.
< "Delilah, Oviedo, in the autumn." A proper theatre, him and me, in front. It's all I wanted at twenty. I haven't said no, co-pilot.
= «Dalila, Oviedo, en otoño». Un teatro de verdad, él y yo, delante. Es todo lo que yo quería a los veinte. No le he dicho que no, copiloto.
? What about the speech? [1]
= ¿Y el discurso?
  < I opened my mouth. It was like finding your winter tyres in June.
  = Abrí la boca. Fue como encontrarte las cadenas en junio.
? Does Nico know? [2]
= ¿Lo sabe Nico?
  < He's coming on Saturday. He's bought a good shirt. I've never in my life wanted a pass to close before.
  = Viene el sábado. Se ha comprado una camisa buena. En mi vida había deseado que cerraran un puerto.
? He's missed the whole road [3] : He missed the whole road, Dolores. You drove it.
= Se perdió la carretera : Se ha perdido la carretera entera, Dolores. La condujiste tú.
  < ...Every kilometre. With the boy asleep behind the seats. You're right. Only it's a very small napkin, and it weighs like a fridge.
  = ...Kilómetro a kilómetro. Con el crío dormido detrás de los asientos. Es verdad. Pero es una servilletita, y pesa como una nevera.
< I told Nico by telephone, parked, with the handbrake on. He was quiet. Then he said, "Is there an interval?" He's an actuary. He plans. @gate
= Se lo he dicho a Nico por teléfono, aparcada y con el freno echado. Calló. Luego dijo: «¿Hay descanso?». Es actuario. Se organiza.
< They've met. At the drinks machine. I watched from inside the sphinx.
= Se han visto. En la máquina de bebidas. Yo miraba desde dentro de la esfinge.

chapter 12
> What did they say?
= ¿Qué se dijeron?
< Nico said, "I'm Nicolás. You had the first exit." He turned as white as a road line. And Nico bought him a coffee. With sugar. My boy. @voice
= Nico dijo: «Soy Nicolás. Usted cogió la primera salida». Se puso blanco como la línea continua. Y Nico le sacó un café. Con azúcar. Mi niño.
? And then? [1]
= ¿Y luego?
  < He said he'd explain everything after the last act.
  = Dijo que después del último acto se lo explicaba todo.
? You raised him well. [2]
= Lo has criado bien.
  < I raised him on lentils and Verdi. It must've been the lentils.
  = Lo crie con lentejas y Verdi. Habrán sido las lentejas.
< Then I gave him back his napkin. I said, "I travel accompanied." And he asked by whom, and I showed him my dotted line.
= Luego le devolví la servilleta. Le dije: «Yo viajo con acompañante». Me preguntó con quién, y le enseñé los puntitos.
< Second half. The trumpets go. Enter Radamès. ...Enter Radamès. Co-pilot, he's gone. With his little suitcase. By the side door. @gate
= Segunda parte. Suenan las trompetas. Entra Radamés. ...Entra Radamés. Copiloto, se ha ido. Con su maletita. Por la puerta lateral.
< By the first exit. Nico and I looked at each other. We had to hold on to an obelisk. You've got to admire the man's consistency.
= Por la primera salida. Nico y yo nos miramos. Tuvimos que agarrarnos a un obelisco. Hay que admirarle la constancia.
? But who sang? [2]
= Pero ¿quién cantó?
  < I was looking at the elephant by then. I've never seen a whole chorus study its shoes.
  = Yo ya miraba al elefante. Nunca había visto a un coro entero estudiarse los zapatos.
? Is Nico all right? [3]
= ¿Nico está bien?
  < He laughed till he cried, and then the other way round. He lent me his handkerchief. He'd ironed it.
  = Lloró de risa, y luego al revés. Me dejó su pañuelo. Lo llevaba planchado.
< It was young Unai who went on, the lad from the pass. He'd learned it all in his cab, behind me. I'd wondered why he never overtook.
= Salió por él Unai, el chaval del puerto. Se lo había aprendido entero en la cabina, detrás de mí. Ya decía yo que no adelantaba nunca.
< He died in my arms like an angel with a driving licence.
= Se me murió en los brazos como un ángel con carné.
? What about your speech? [1]
= ¿Y tu discurso?
  < I gave it to the elephant. It's very short now. It says, "Safe journey."
  = Se lo solté al elefante. Ahora es cortísimo. Dice: «Buen viaje».
? And you and Nico? [2]
= ¿Y tú y Nico?
  < We ate ham on the pyramid, with our feet hanging down. He's asked to come as far as Burgos.
  = Comimos jamón en la pirámide, con las piernas colgando. Me ha pedido venirse hasta Burgos.
> You could have sung in Oviedo.
= Podías haber cantado en Oviedo.
< In front, in a proper theatre, beside a man who's looking for the door. I used to see that exit in my mirror every night.
= Delante, en un teatro de verdad, al lado de uno que busca la puerta. Yo esa salida la veía cada noche por el retrovisor.
< So I've turned it to your seat. That misses you, too. We pass your door on Sunday. Climb up, co-pilot, and mind the ham. @voice
= Así que lo he girado hacia tu asiento. También te echa de menos. El domingo pasamos por tu puerta. Sube, copiloto, y cuidado con el jamón.
