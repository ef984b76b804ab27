character 7 Noor
open
< Hello. Before we begin: I have done something foolish, and I need a witness who isn't my mother.
= Hola. Antes de nada: he hecho una tontería y necesito contárselo a alguien que no sea mi madre.
< I'm Noor. I went to an auction for a lamp, and I have bought an attic. @voice
= Soy Noor. Fui a una subasta a por una lámpara y he comprado un desván.

chapter 1
? Did you get the lamp? [2]
= ¿Y la lámpara?
  < No. Thank you for finding the one detail that still hurts.
  = No la conseguí. Gracias por dar con el único detalle que aún duele.
? How does that happen? [1]
= ¿Cómo pasa algo así?
  < Very quickly, and with a small hammer.
  = Muy deprisa y con un martillito.
< I only raised my hand to point out a crack in their ceiling.
= Yo solo levanté la mano para señalarles una grieta del techo.
< The place is over the old cinema. The catalogue said "open to the sky". I took that for poetry.
= El desván está encima del viejo cine. El catálogo decía «abierto al cielo». Lo tomé por poesía.
< #1
< That is indoors. It's the dry corner. And I'm an architect. I have won a prize for a roof.
= Eso es el interior. El rincón seco. Y soy arquitecta. Me dieron un premio por un tejado.
? It has potential. [1]
= Tiene posibilidades.
  < I say that to clients. It means "I'm so sorry".
  = Eso se lo digo yo a los clientes. Significa «cuánto lo siento».
? Running water, at least. [2]
= Al menos hay agua corriente.
  < In every room. You should write catalogues.
  = En todas las estancias. Deberías redactar catálogos.
? I'll hold the ladder. [3]
= Yo sujeto la escalera.
  < People have offered me the moon. None of them was half as useful.
  = Me han ofrecido la luna. Nunca me sirvió ni la mitad.

chapter 2
< I see people as buildings, it's a vice. My boss is a multi-storey car park. I'm an airport hotel.
= Veo a la gente como edificios, es un vicio. Mi jefe es un aparcamiento de varias plantas. Yo, un hotel de aeropuerto.
? What am I? [1]
= ¿Y yo qué soy?
  < Too soon to say. But somebody's left a light on in the porch.
  = Es pronto para decirlo. Pero alguien se ha dejado encendida la luz del porche.
? Why a hotel? [2]
= ¿Por qué un hotel?
  < Very well run, and nobody has ever been from there.
  = Está muy bien llevado, y nadie ha sido nunca de allí.
< I start every job with the same question, and you're not getting out of it.
= Empiezo todos los encargos con la misma pregunta, y tú no te libras.
< Forget taste. Shut your eyes. What's the one thing that tells you that you're home?
= Olvida el buen gusto. Cierra los ojos. ¿Qué es lo que te dice que estás en casa?
? The stair that creaks. [1]
= El escalón que cruje.
  < And people pay me to get rid of those. I should be struck off.
  = Y a mí me pagan por quitarlos. Deberían inhabilitarme.
? Finding things in the dark. [2]
= Encontrarlo todo a oscuras.
  < Your hand knowing the switch. Yes. I've read about that.
  = Que la mano se sepa el interruptor. Sí. He leído sobre eso.
? Somebody says "is that you?" [3]
= Que alguien diga «¿eres tú?»
  < Oh. I can't draw that. Six years of training, and I can't draw that.
  = Oh. Eso no sé dibujarlo. Seis años de carrera y eso no sé dibujarlo.
< Mine? Well. Oh, look, the roofer. What marvellous timing. @gate
= ¿La mía? Pues... Anda, mira, el del tejado. Qué oportuno.
< I have a roof. And I was stripping the wallpaper, and the wall has started talking.
= Ya tengo tejado. Y estaba arrancando el papel pintado y la pared se ha puesto a hablar.

chapter 3
< #2
> What does it say?
= ¿Qué dice?
< There are seven layers of paper, and everybody who lived here wrote on the last one before they hung their own.
= Hay siete capas de papel, y cada inquilino escribió algo en la anterior antes de poner la suya.
< "1931. Otto, projectionist. Roses, because she likes them. She doesn't know yet."
= «1931. Otto, proyeccionista. Rosas, porque a ella le gustan. Ella aún no lo sabe».
< "1934. Otto and Lina. Stripes. She did not like roses."
= «1934. Otto y Lina. Rayas. No le gustaban las rosas».
? Go on, go on! [1]
= ¡Sigue, sigue!
  < "1958. Lina. Roses. I miss the old fool." I had to put the scraper down.
  = «1958. Lina. Rosas. Echo de menos a ese bobo». He tenido que soltar la espátula.
? But she moved in. [2]
= Pero se mudó con él.
  < She did. And in 1958, alone, she put the roses back.
  = Sí. Y en 1958, ya sola, volvió a poner las rosas.
< Then two nurses, a trombonist, and somebody in 1976 who just wrote "ORANGE!!"
= Luego dos enfermeras, un trombonista y alguien en 1976 que solo escribió «¡¡NARANJA!!».
< Dreadful papers, all of them. And each one was so sure.
= Unos papeles espantosos, todos. Y qué convencidos estaban.
? What will you write? [2]
= ¿Qué escribirás tú?
  < "Noor. Surveyed the premises." It needs work.
  = «Noor. Inspeccionó el inmueble». Hay que pulirlo.
? Keep that bit of wall. [1]
= Conserva ese trozo de pared.
  < I've already told the plasterer that it's load-bearing. In a way it is.
  = Ya le he dicho al yesero que es muro de carga. En cierto modo lo es.

chapter 4
> You never gave me your answer.
= No llegaste a darme tu respuesta.
< I haven't one. My father built dams. When the river was stopped, we moved.
= No la tengo. Mi padre construía presas. En cuanto el río se paraba, nos mudábamos.
< Fourteen addresses. I can pack a kitchen in half an hour and say goodbye in six languages.
= Catorce direcciones. Embalo una cocina en media hora y me despido en seis idiomas.
< I own nine boxes. I unpack one to eight, as needed.
= Tengo nueve cajas. De la uno a la ocho las abro según haga falta.
? And box nine? [2]
= ¿Y la nueve?
  < Is a very good height for a bedside table.
  = Tiene una altura estupenda para mesilla de noche.
? That sounds tiring. [1]
= Suena agotador.
  < It's light. People confuse the two, from outside. And from inside.
  = Es ligero. Desde fuera se confunden las dos cosas. Y desde dentro.
< In my last flat I lived for two years and never learned which key was the letterbox.
= En mi último piso viví dos años y nunca supe qué llave era la del buzón.
< When I left, the neighbour said "welcome".
= Cuando me fui, el vecino me dijo «bienvenida».
< Give me ten minutes with a stranger and I'll tell them what colour their bedroom should be.
= Dame diez minutos con un desconocido y le digo de qué color debe ser su dormitorio.
< Today the man in the paint shop asked what I like. I said "what are my options?" He said "colours".
= Hoy el de la tienda de pinturas me ha preguntado qué me gusta. Dije: «¿Qué opciones hay?». Dijo: «Colores».
? What did you pick? [1]
= ¿Y qué elegiste?
  < The door.
  = La puerta de salida.
? There's always ORANGE!! [2]
= Siempre queda el ¡¡NARANJA!!
  < I envy that person more than any architect alive.
  = Envidio a esa persona más que a ningún arquitecto vivo.

chapter 5
< I've solved it. I shall treat myself as a client. Professional woman, 32, no known preferences.
= Resuelto. Me trataré como a una clienta. Profesional, 32 años, sin preferencias conocidas.
< Hidden storage. Hidden lights. Hidden handles. A palette running from Fog to Pebble.
= Armarios ocultos. Luces ocultas. Tiradores ocultos. Una paleta que va de Niebla a Guijarro.
> So, greige.
= O sea, color topo.
< This isn't greige. It's Considered Linen.
= Esto no es topo. Es Lino Reflexivo.
? Where do you sit? [1]
= ¿Y dónde te sientas?
  < There's a plinth.
  = Hay un podio.
? Is Noor hidden too? [2]
= ¿Noor también va oculta?
  < Behind a flush panel. You'd never know that she was there.
  = Tras un panel enrasado. Ni se nota que está.
< The kitchen disappears entirely. I lost the fridge for most of Tuesday.
= La cocina desaparece por completo. El martes tuve perdida la nevera casi todo el día.
> How did you find it?
= ¿Cómo diste con ella?
< I went along the wall, pressing. I found the bathroom twice.
= Fui apretando toda la pared. Encontré el baño dos veces.
< The builders adore me. I have never once changed my mind. One needs to have one first.
= Los albañiles me adoran. No he cambiado de opinión ni una vez. Para eso habría que tenerla.
? And Otto's wall? [2]
= ¿Y la pared de Otto?
  < Safe, behind a cupboard. I visit.
  = A salvo, detrás de un armario. Voy de visita.
? Can't wait to see it. [1]
= Estoy deseando verlo.
  < Nor can I. I expect that I'll feel something when the dust sheets come off.
  = Y yo. Supongo que sentiré algo cuando quiten los plásticos.
< Last coat tonight. Prepare to be tastefully overwhelmed. @gate
= Esta noche, la última mano. Prepárate para una emoción de muy buen gusto.
< It's finished. It's flawless. I have been standing in it for an hour with my coat on.
= Terminado. Es impecable. Llevo una hora dentro, de pie y con el abrigo puesto.

chapter 6
< I can't send you the room, the camera finds nothing to focus on. This is me at my mother's, recovering.
= La habitación no te la mando: la cámara no encuentra qué enfocar. Esta soy yo en casa de mi madre, reponiéndome.
< #3
? Is it calm, at least? [1]
= ¿Al menos es serena?
  < So is a dentist's. I keep waiting to be called.
  = Como la sala del dentista. Sigo esperando a que me llamen.
? Even your jacket's gone grey. [2]
= Hasta tu chaqueta es gris.
  < I match the walls. The electrician leaned a ladder on me.
  = Voy a juego con las paredes. El electricista me ha apoyado una escalera encima.
< I put my cup down and it looked like vandalism.
= He dejado la taza en la encimera y parecía vandalismo.
< A magazine came. They called it "a home with no trace of the personal". They meant it kindly.
= Ha venido una revista. Lo llaman «un hogar sin rastro de lo personal». Lo decían como elogio.
> You built an airport hotel.
= Has construido un hotel de aeropuerto.
< I did. They say that every architect's house is a self-portrait. I'd hoped that it was only a saying.
= Sí. Dicen que la casa de un arquitecto es su autorretrato. Confiaba en que fuera solo un dicho.
< I actually miss the leak. At least it had somewhere it wanted to be.
= Hasta echo de menos la gotera. Al menos ella sabía adónde quería ir.
? It's only paint. [1]
= Solo es pintura.
  < Four coats. I was very thorough about not being there.
  = Cuatro manos. Fui muy concienzuda en lo de no estar.
? That's not who I talk to [3] : That room isn't the woman I've been talking to. She's funny, and she cries at wallpaper.
= Yo hablo con otra : Esa habitación no es la mujer con la que hablo. Ella tiene gracia y llora con el papel pintado.
  < That was dust. But do go on about her, I hardly know her.
  = Era el polvo. Pero cuéntame más de ella, que apenas la conozco.

chapter 7
< News. A man saw the magazine and has offered double. He wants it exactly as it is. He doesn't plan to come.
= Noticias. Un señor ha visto la revista y ofrece el doble. Lo quiere tal cual. No piensa venir.
< And the same morning, Singapore rang. Three years, a tower. They always ring just then. It's uncanny.
= Y esa misma mañana han llamado de Singapur. Tres años, una torre. Siempre llaman justo entonces. Es inquietante.
> Did you write to them first?
= ¿No les escribirías tú antes?
< Only a short note. With a portfolio.
= Solo una notita. Con un porfolio.
< I did it at two in the morning, when the film downstairs came up through the floor. Everybody was laughing.
= Fue de madrugada, cuando subía por el suelo la película de abajo. Se reía toda la sala.
< I caught myself thinking "I could get used to that". So naturally I panicked.
= Me sorprendí pensando «podría acostumbrarme a esto». Y, como es natural, me entró el pánico.
< This is how it goes, you see. The river stops, and one gets out the tape.
= Así funciona, ¿ves? El río se para y una saca la cinta de embalar.
? Do you want to go? [2]
= ¿Tú quieres irte?
  < You and the paint man. What is this mania for asking what I want?
  = Tú y el de las pinturas. ¿Qué manía es esa de preguntarme qué quiero?
? It's a great job. [1]
= Es un gran trabajo.
  < Isn't it? I wish that you'd said so less nicely.
  = ¿Verdad? Ojalá lo hubieras dicho con menos amabilidad.
< I sign on Friday. One to eight are packed. It took thirty-five minutes, a personal best.
= Firmo el viernes. De la uno a la ocho, embaladas. Treinta y cinco minutos, récord personal.
? Open nine first. [2]
= Abre antes la nueve.
  < It's been shut since I was eleven. I don't even know what's in it. That's rather its job.
  = Lleva cerrada desde mis once años. Ni sé qué hay dentro. Para eso está, más bien.
? What's the ninth for, then? [1]
= ¿Y la nueve para qué es?
  < I taped it at eleven and wrote "open when we get there". We never exactly did.
  = La precinté a los once años y puse «abrir cuando lleguemos». Nunca llegamos del todo.
< The shippers do want a list of contents. So it would be purely for customs. @gate
= Los de la mudanza piden una lista del contenido. Así que sería solo por la aduana.
< Twenty-one years of tape. I broke a knife.
= Veintiún años de cinta. He roto un cuchillo.

chapter 8
< #4
< This is the one corner I never finished. Inside the box, a smaller box, with a ribbon. I was a thorough child.
= Este es el único rincón sin terminar. Dentro de la caja, otra más pequeña, con lazo. Era una niña muy concienzuda.
> And inside that?
= ¿Y dentro de esa?
< A shoebox house. My first building. It has a slide instead of stairs and a room just for cats.
= Una casa hecha con una caja de zapatos. Mi primer edificio. Tiene tobogán en vez de escalera y un cuarto solo para gatos.
< It's from Amman, the one place where we stayed for three years. There was an apricot tree at my window.
= Es de Amán, el único sitio donde estuvimos tres años. Había un albaricoquero junto a mi ventana.
< Baba let me paint my room to match. It took us all weekend. On the Monday he was posted to Peru.
= Baba me dejó pintar mi cuarto a juego. Tardamos todo el fin de semana. El lunes lo destinaron a Perú.
? One night in it. [1]
= Una sola noche dentro.
  < It still smelled wet. I remember thinking: well, I won't do that again.
  = Aún olía a fresco. Recuerdo que pensé: pues esto no me vuelve a pasar.
? So you stopped liking things. [2]
= Y dejaste de tener gustos.
  < It's very effective. One can't be made to leave Considered Linen. One hardly notices.
  = Es muy eficaz. Dejar un Lino Reflexivo no duele. Ni te enteras.
< There's something else at the bottom. The lid of the paint tin. He must have slipped it in.
= Al fondo hay otra cosa. La tapa del bote de pintura. Debió de meterla él.
< He's written the colour's number on it. And: "For when you get there. I'm sorry, habibti." @voice
= Apuntó encima el número del color. Y: «Para cuando llegues. Perdóname, habibti».
? Do you still like it? [2]
= ¿Te sigue gustando?
  < It's far too bright, it goes with nothing, and I want to eat it.
  = Es chillón, no pega con nada y me dan ganas de comérmelo.
? Call him. [1]
= Llámalo.
  < I did. He said "which dam was that?" and then he couldn't speak.
  = Ya lo he hecho. Dijo «¿qué presa era esa?» y luego no pudo seguir.

chapter 9
< It's Thursday night. I have a contract on one knee and a paint lid on the other.
= Es jueves por la noche. Tengo un contrato en una rodilla y una tapa de pintura en la otra.
< How does one know that one has got there? There isn't a sign. I've looked, professionally.
= ¿Cómo sabe una que ha llegado? No hay cartel. Lo he buscado, como profesional.
? You decide, that's all. [1]
= Lo decides, y ya está.
  < Without a survey? How do people sleep?
  = ¿Sin estudio previo? ¿Cómo duerme la gente?
? You raised your hand [3] : You never raised your hand for a crack. You wanted it.
= Levantaste la mano : No levantaste la mano por una grieta. Lo querías.
  < There was no crack. It was an excellent ceiling.
  = No había grieta. Era un techo excelente.
  < I saw the round window in the catalogue, and my arm went up like a child's.
  = Vi la ventana redonda en el catálogo y el brazo se me fue solo, como en el colegio.
? Otto didn't know either. [2]
= Otto tampoco lo sabía.
  < No. He put up the wrong roses and hoped.
  = No. Puso unas rosas equivocadas y confió.
< Oh. The fuse has gone. That's my hidden lighting, hiding.
= Uy. Han saltado los plomos. Mi iluminación oculta, ocultándose.
> Can you find the fuse box?
= ¿Encuentras el cuadro?
< Yes, it's four steps, duck for the beam, over the board that creaks, and on the left behind...
= Sí, son cuatro pasos, agacharse en la viga, saltar la tabla que cruje y a la izquierda, detrás de...
< I did that in the dark. I didn't even put my hands out.
= Lo he hecho a oscuras. Ni siquiera he extendido las manos.
? There's your sign. [2]
= Ahí tienes tu cartel.
  < My shins have been living here for weeks without telling me.
  = Mis espinillas llevan semanas viviendo aquí sin decírmelo.
? Welcome home. [1]
= Bienvenida a casa.
  < Don't. I've only just found the tissues, they're behind a panel.
  = Calla. Acabo de encontrar los pañuelos, estaban tras un panel.
< I have two calls to make, and then I'm going to wait outside a shop until it opens. @gate
= Tengo que hacer dos llamadas, y luego voy a esperar delante de una tienda hasta que abra.
< I put the lid on the counter and said "I LIKE THIS". The man came round and shook my hand.
= He puesto la tapa en el mostrador y he dicho «ME GUSTA ESTE». El hombre ha salido a darme la mano.

chapter 10
> And Singapore?
= ¿Y Singapur?
< Was very understanding. The buyer hasn't noticed yet.
= Muy comprensivos. El comprador aún no se ha enterado.
< I'm standing before eight thousand euros' worth of perfect wall with a loaded roller.
= Estoy ante ocho mil euros de pared perfecta con un rodillo cargado.
? Start in a corner. [1]
= Empieza por una esquina.
  < That's what the old me would do. She'd call it a sample.
  = Eso haría la de antes. Lo llamaría «una muestra».
? Right across the middle. [2]
= Por todo el centro.
  < You're a terrible influence. Stand back.
  = Eres una pésima influencia. Aparta.
< OH, it's loud. It's like living inside jam.
= AY, cómo grita. Es como vivir dentro de la mermelada.
< The camera won't go near the wall. It's exactly the colour of these overalls.
= La cámara no se atreve con la pared. Es justo del color de este peto.
< #5
< Baba came to do the ceiling. Seventy years old, on my ladder, in his best trousers.
= Baba ha venido a pintar el techo. Setenta años, subido a mi escalera, con el pantalón bueno.
< He stayed until the Monday, on purpose. We sat and smelled it dry.
= Se quedó hasta el lunes, a propósito. Nos sentamos a oler cómo se secaba.
< I've ordered handles. Visible ones. And a sofa that I sat on first.
= He encargado tiradores. De los que se ven. Y un sofá en el que me senté antes.
< I've bought a rug with a tiger on it. The tiger is badly drawn. I would die for him.
= He comprado una alfombra con un tigre. El tigre está mal dibujado. Daría la vida por él.
? And the room for cats? [2]
= ¿Y el cuarto de los gatos?
  < Phase two. The slide is with the planning office.
  = Fase dos. El tobogán está pendiente de licencia.
? What would the magazine say? [1]
= ¿Qué diría la revista?
  < They've asked me not to mention that they were here.
  = Me han pedido que no mencione que estuvieron aquí.

chapter 11
< I took the boxes down to the recycling. All nine. I stood there like somebody at a quayside.
= He bajado las cajas al contenedor. Las nueve. Me he quedado allí como quien despide un barco.
< The woman from the cinema saw me and said "you're the one upstairs". I'm the one upstairs.
= La taquillera del cine me ha visto y ha dicho «tú eres la de arriba». Soy la de arriba.
> Have you written on the wall?
= ¿Has escrito ya en la pared?
< I've pulled out the cupboard. I have the pencil. It's worse than a planning application.
= He quitado el armario. Tengo el lápiz. Es peor que pedir una licencia.
? Just say what's true. [1]
= Pon la verdad y ya.
  < In a building document? What a radical you are.
  = ¿En un documento de obra? Qué radical eres.
? Otto set the bar high. [2]
= Otto dejó el listón alto.
  < He did. I may borrow from him. It's called a reference.
  = Pues sí. Puede que le copie algo. Se llama cita.
< Somebody will find it in fifty years, and think: what a ghastly colour. I do hope so.
= Alguien lo encontrará dentro de cincuenta años y pensará: qué color tan horrible. Ojalá.
? They'll be so sure, too. [2]
= Y también lo tendrá clarísimo.
  < And wrong, and happy. It's a good wall.
  = Y se equivocará, y será feliz. Es una buena pared.
? Read it to me after. [1]
= Luego me lo lees.
  < That depends on how brave I am in the last line.
  = Depende de lo valiente que sea en la última línea.
< Turn round, please. I can't do it with you looking. @gate
= Date la vuelta, por favor. Si miras no me sale.
< Done. In pen, in the end.
= Hecho. Al final, a bolígrafo.

chapter 12
< "Noor. Apricot, because I like it. Got here."
= «Noor. Albaricoque, porque me gusta. He llegado».
> Is that all of it?
= ¿Eso es todo?
< There's a second line. "Bought two cups. The other person doesn't know yet."
= Hay una segunda línea. «He comprado dos tazas. La otra persona aún no lo sabe».
? They have an inkling. [2]
= Algo se huele.
  < They always were quick. It's what I liked first.
  = Siempre fue perspicaz. Es lo primero que me gustó.
? What if they hate apricot? [1]
= ¿Y si odia el albaricoque?
  < Then stripes. There is a precedent.
  = Pues rayas. Hay precedente.
< I've worked out what building you are, by the way.
= Por cierto, ya sé qué edificio eres.
< The house across the road, with the light on. The one that I saw from every car, leaving. @voice
= La casa de enfrente, la de la luz encendida. La que veía desde todos los coches al marcharme.
? Come in, then. [1]
= Pues pasa.
  < No, you come here. I've a tiger to show off.
  = No, ven tú. Tengo un tigre del que presumir.
? I'm not going anywhere [3] : I've got good foundations. I'm not going anywhere.
= Yo no me muevo : Tengo buenos cimientos. Yo no me muevo de aquí.
  < Nor am I. What an extraordinary sentence. Nor am I.
  = Ni yo. Qué frase tan extraordinaria. Ni yo.
< Cardamom coffee at dusk. Top floor. The ninth stair creaks, and I have forbidden anybody to mend it.
= Café con cardamomo al anochecer. Último piso. El noveno escalón cruje y he prohibido que lo arreglen.
< When I hear it, I'm going to call out "is that you?" I've been practising.
= Cuando lo oiga, voy a gritar «¿eres tú?». Lo tengo ensayado.
