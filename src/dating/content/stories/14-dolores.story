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
  < Forty tonnes of oranges, and not one has arrived bitter.
  = Cuarenta toneladas de naranjas y ni una ha llegado amarga.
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
< They've answered. On paper, with a little lyre on it. I read it under the lorry, so she wouldn't see my face.
= Han contestado. En papel, con una lira y todo. La leí debajo del camión, para que él no me viera la cara.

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
< I've handed out the oranges. We're here till dawn, and on the radio there's a lad on his first trip, trying not to cry.
= He repartido las naranjas. Aquí estamos hasta el alba, y por la emisora hay un chaval en su primer viaje aguantándose el llanto.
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
< The lead reaches to the step. They're all opening their windows to pass it on. Even the sky has put its lights up.
= El cable llega hasta el estribo. Están bajando las ventanillas para que se oiga. Hasta el cielo ha encendido los focos.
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
< We'll go by the tunnel. It's forty kilometres out of our way, and I've a love song that needs the echo. @voice @gate
= Iremos por el túnel. Son cuarenta kilómetros de rodeo, pero tengo una de amor que pide eco.
< Co-pilot! The road authority has rung. That echo's still going round in there. They want to know about an encore.
= ¡Copiloto! Han llamado de Carreteras. El eco sigue dando vueltas ahí dentro. Preguntan por el bis.

chapter 7
> Is there any other news?
= ¿Y qué más hay de nuevo?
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
< "The artists travel by coach." ME! I'd have to sell La Traviata. There's a man in Teruel who would take her. For MELONS.
= «Los artistas viajan en autocar». ¡YO! Tendría que vender a La Traviata. La quiere uno de Teruel. Para MELONES.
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
< The scenery's in a ditch, forty kilometres off. The driver's on the radio, trying not to cry. And I know that boy's not-crying.
= El decorado está en una cuneta, a cuarenta kilómetros. El chófer se aguanta el llanto por la emisora. Y yo ese llanto lo conozco.
? The lad from the pass! [2]
= ¡El chaval del puerto!
  < The very same. Unai. He has a gift for weather.
  = El mismo. Unai. Tiene un don para el mal tiempo.
? Somebody has to fetch it. [1]
= Alguien tiene que ir a por él.
  < Somebody in a gold collar, with two kilos of eyeliner. And who here owns a lorry?
  = Alguien con collar de oro y dos kilos de raya en los ojos. ¿Y quién tiene aquí camión?
< La Traviata started first time. First TIME, the old flirt. I'm doing ninety, dressed as a priestess. @gate
= La Traviata ha arrancado a la primera. A la PRIMERA, la muy coqueta. Voy a noventa, vestida de sacerdotisa.
< One sphinx, two obelisks, and an elephant that had to travel with its head out of the window. @voice
= Una esfinge, dos obeliscos y un elefante que ha tenido que viajar con la cabeza por la ventanilla.

chapter 9
> And the audience waited?
= ¿Y el público esperó?
< The maestro told them the truth: "The Nile is delayed by roadworks." I backed up to the stage, beep, beep, beep. They applauded the BEEPS.
= El maestro les dijo la verdad: «El Nilo viene con retraso por obras». Entré marcha atrás, pi, pi, pi. Aplaudieron hasta los PITIDOS.
? And how did you sing? [2]
= ¿Y cómo cantaste?
  < With diesel on my hands. Never better.
  = Con gasóleo en las manos. Mejor que nunca.
? What became of Unai? [1]
= ¿Y Unai?
  < He carried my spear. He asked if you can live on this. I said: live, yes. Eat, on Fridays.
  = Me llevó la lanza. Preguntó si de esto se vive. Le dije: vivir, sí. Comer, los viernes.
< Then there's the manager, tearing out his hair. Forty cities, and who's going to reverse a pyramid for him? He asks ME. In my collar.
= Y ahí el gerente, tirándose de los pelos. Cuarenta ciudades, ¿y quién le mete una pirámide marcha atrás? Me lo pregunta a MÍ. Con mi collar.
> You said yes to both!
= ¡Has dicho que sí a las dos cosas!
< New clause four: "The mezzo travels with Egypt." The melon man took it badly. I gave him a ticket and half a ham.
= Nueva cláusula cuatro: «La mezzo viaja con Egipto». El de los melones lo llevó mal. Le di una entrada y medio jamón.
? Forty cities. I'll miss you. [2]
= Te voy a echar de menos.
  < What for? The other seat's yours. Somebody has to read the map to the elephant.
  = ¿Por qué? Si el otro asiento es tuyo. Alguien tiene que leerle el mapa al elefante.
? So nobody dies in the end? [1]
= ¿Entonces no se muere nadie?
  < Not in this one. I've had a word with the composer.
  = En esta no. Ya he hablado yo con el compositor.
? Are there tunnels on the way? [3]
= ¿Hay túneles por el camino?
  < Nineteen. I drew up the route myself.
  = Diecinueve. La ruta la he hecho yo.
< We come through Port Alba on the ninth. I'll sound my horn under your window. It's a G. Answer in any key you like. @voice @gate
= El día nueve pasamos por Puerto Alba. Tocaré la bocina bajo tu ventana. Es un sol. Contesta en el tono que quieras.
< You answered in F sharp! In pyjamas! I had to pull over, co-pilot. The elephant's still talking about it.
= ¡Contestaste en fa sostenido! ¡En pijama! Tuve que parar en el arcén, copiloto. El elefante no habla de otra cosa.

chapter 10
> How's the tour?
= ¿Cómo va la gira?
< Nineteen cities, three flat tyres, one flat soprano. And on Monday the tenor lost his nerve, so they've sent for a new one. From Oviedo.
= Diecinueve ciudades, tres pinchazos y una soprano desinflada. Y el lunes se nos rajó el tenor, así que mandan otro. De Oviedo.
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
< NICO'S. It's his father, co-pilot. The one who took the first exit. Twenty-nine years ago. And tonight he has to die in my arms. @gate
= De NICO. Es su padre, copiloto. El de la primera salida. Hace veintinueve años. Y esta noche tiene que morirse en mis brazos.
< He died. I held him. I may have held him by the collar.
= Se murió. Lo sujeté. Puede que lo sujetara por el cuello.

chapter 11
? Did he recognise you? [1]
= ¿Te reconoció?
  < He said, "What feeling you put into it!" I've got his button in my hand.
  = Me dijo: «¡Qué sentimiento le pones!». Tengo un botón suyo en la mano.
? How are YOU? [2]
= ¿Y TÚ cómo estás?
  < I've waxed the lorry. Twice. She thinks I've met someone.
  = He encerado el camión. Dos veces. Cree que me he echado novio.
< I had a speech ready for that man. I polished it for three million kilometres.
= Para ese hombre tenía un discurso. Lo he ido puliendo tres millones de kilómetros.
< And there he is, with his little honey sweets, asking where to plug in a kettle.
= Y ahí está, con sus caramelos de miel, buscando dónde enchufar un hervidor.
? Then give it to him. [1]
= Pues suéltaselo.
  < I opened my mouth. It was like finding your winter tyres in June.
  = Abrí la boca. Fue como encontrarte las cadenas en junio.
? Does Nico know? [2]
= ¿Lo sabe Nico?
  < He's coming on Saturday. He's bought a good shirt. I've never in my life wanted a pass to close before.
  = Viene el sábado. Se ha comprado una camisa buena. En mi vida había deseado que cerraran un puerto.
? He's missed the whole road [3] : He missed the whole road, Dolores. You drove it.
= Se perdió la carretera : Se ha perdido la carretera entera, Dolores. La condujiste tú.
  < ...Every kilometre. With the boy asleep behind the seats. You're right. He hasn't cost me a thing. It's HIM who has missed it.
  = ...Kilómetro a kilómetro. Con el crío dormido detrás de los asientos. Tienes razón. A mí no me ha costado nada. Se lo ha perdido ÉL.
< I told Nico by telephone, parked, with the handbrake on. He was quiet. Then he said, "Is there an interval?" He's an actuary. He plans. @gate
= Se lo he dicho a Nico por teléfono, aparcada y con el freno echado. Calló. Luego dijo: «¿Hay descanso?». Es actuario. Se organiza.
< They've met. At the drinks machine. I watched from inside the sphinx.
= Se han visto. En la máquina de bebidas. Yo miraba desde dentro de la esfinge.

chapter 12
> What did they say?
= ¿Qué se dijeron?
< Nico said, "I'm Nicolás. You had the first exit." He turned as white as a Tuesday. And Nico bought him a coffee. With SUGAR. My boy. @voice
= Nico dijo: «Soy Nicolás. Usted cogió la primera salida». Se puso blanco. Y Nico le sacó un café. Con AZÚCAR. Mi niño.
? And then? [1]
= ¿Y luego?
  < He said he'd explain everything after the last act.
  = Dijo que después del último acto se lo explicaba todo.
? You raised him well. [2]
= Lo has criado bien.
  < I raised him on lentils and Verdi. It must've been the lentils.
  = Lo crie con lentejas y Verdi. Habrán sido las lentejas.
< Second half. The trumpets go. Enter Radamès. ENTER RADAMÈS. Co-pilot, he's GONE. With his little suitcase. By the side door. @gate
= Segunda parte. Suenan las trompetas. Entra Radamés. ENTRA RADAMÉS. Copiloto, se ha IDO. Con su maletita. Por la puerta lateral.
< By the FIRST EXIT! Nico and I looked at each other. We had to hold on to an obelisk. You've got to admire the man's consistency!
= ¡Por la PRIMERA SALIDA! Nico y yo nos miramos. Tuvimos que agarrarnos a un obelisco. ¡Hay que admirarle la constancia!
? But who sang? [2]
= Pero ¿quién cantó?
  < And out of the wings, holding my spear, comes a voice. It's got gravel in it. It's UNAI. The lad from the pass!
  = Y de entre bastidores, con mi lanza en la mano, sale una voz. Con gravilla. Es UNAI. ¡El chaval del puerto!
? Is Nico all right? [3]
= ¿Nico está bien?
  < He laughed till he cried, and then the other way round. Then he pushed young Unai on, with my spear, and told him to SING.
  = Lloró de risa, y luego al revés. Y después empujó a Unai al escenario, con mi lanza, y le dijo que CANTARA.
< He's been learning it in the cab, behind me. All of it. I'd wondered why that boy never overtook.
= Se lo había aprendido en la cabina, detrás de mí. Entero. Ya decía yo que ese chaval no adelantaba nunca.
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
> So the road was the right one.
= Entonces la carretera era la buena.
< There was only ever the one, co-pilot. I used to look at that exit in the mirror.
= Es que no había otra, copiloto. Yo miraba esa salida por el retrovisor.
< Now I've got the mirror turned, and it's full of you, asleep, with the map. @voice
= Ahora lo tengo girado, y sales tú, con el mapa y la boca abierta.
