character 41 Sol
open
< Shh, everybody's asleep. I've already made you up, I hope you don't mind.
= Shh, duermen todos. Ya te inventé una vida, espero que no te moleste.
< You tune pianos, and you're on the run from a duchess.
= Afinás pianos y te andás escapando de una duquesa.

chapter 1
? The duchess must never know. [2]
= Que no se entere la duquesa.
  < Oh, you PLAY. I'll hide you in the linen cupboard as far as the border.
  = Ay, vos JUGÁS. Te escondo en el armario de las toallas hasta la frontera.
? The truth is much duller. [1]
= La verdad es mucho más sosa.
  < It generally is. That's why I get in first.
  = Casi siempre. Por eso me le adelanto.
< I'm Sol. I look after the sleeping car out of Port Alba. Thirty beds, five countries, one lamp.
= Soy Sol. Atiendo el coche cama que sale de Puerto Alba. Treinta camas, cinco países, un farol.
< #1
> Who's on board tonight?
= ¿Quién viaja esta noche?
< In 4, a retired spy. In 9, two nuns who've won the lottery. In 12, a man carrying his brother an apology.
= En el 4, un espía jubilado. En el 9, dos monjas que ganaron la lotería. En el 12, uno que le lleva un perdón al hermano.
? How can you tell he's a spy? [1]
= ¿Cómo sabes que es espía?
  < He has a completely ordinary face. Nobody gets that by accident.
  = Tiene una cara completamente común. Eso no le sale a nadie de casualidad.
? Will the brother forgive him? [2]
= ¿Y el hermano lo perdonará?
  < At the door, before he's got his hat off. I cried about it all through the tunnel.
  = En la puerta, antes de que se saque el sombrero. Lloré todo el túnel.
< That's the spy's bell. He needs a pillow. "A pillow." Cover me.
= Ese es el timbre del espía. Quiere una almohada. «Una almohada». Cubrime.
< Disaster. He talked. He sells bathroom fittings. @voice
= Un desastre. Habló. Vende grifería.

chapter 2
< We've stopped for a new engine. I've gone to the station restaurant to mourn. He was so good in Vienna.
= Paramos a cambiar la locomotora. Me vine al restaurante de la estación a hacer el duelo. Con lo bien que estuvo en Viena.
< #2
? That's what a spy would say. [2]
= Es lo que diría un espía.
  < You're a great comfort. But he had samples.
  = Sos un gran consuelo. Pero traía muestras.
? Maybe he loves his taps. [1]
= Igual le apasionan sus grifos.
  < He did sort of glow. I left before it got any worse.
  = Un poco le brillaban los ojos. Me fui antes de que empeorara.
< My rule is never to ask. I dreamed of Europe all through school in Rosario, and then I came, and it had car parks.
= Mi regla es no preguntar. En Rosario me pasé la secundaria soñando con Europa, y vine, y tenía estacionamientos.
? Has nothing been as good? [1]
= ¿Nada ha estado a la altura?
  < One place. Because I've taken care never to go.
  = Un solo lugar. Porque me cuidé de no ir nunca.
? Ask me something real [3] : Break the rule once. Ask me something real.
= Pregúntame algo de verdad : Rompe la regla una vez. Pregúntame algo de verdad.
  < Not yet. You're the one I'd most hate to lose to bathroom fittings.
  = Todavía no. Perderte a vos por la grifería sería lo que más me dolería.
< Sleep a little. I'll wake you at 5:52. There's something I show nobody. @gate
= Dormí un poco. Te despierto a las 5:52. Hay algo que no le muestro a nadie.
< Wake up, wake up, we're slowing. Left side. We only get two minutes.
= Despertate, dale, que frenamos. A la izquierda. Son dos minutos nada más.

chapter 3
< #3
< Santa Orsola, from the carriage door. One mountain, one yellow window, and a bench, behind me. Nobody ever gets on or off.
= Santa Orsola, desde la puerta del coche. Una montaña, una ventana amarilla y un banco, que lo tapo yo. Nunca sube ni baja nadie.
> Who lives behind the window?
= ¿Quién vive tras esa ventana?
< Aurelio. A widowed astronomer. He's just going to bed, and he has a spare room with a blue quilt, for me.
= Aurelio. Un astrónomo viudo. Justo se está por acostar, y tiene un cuartito con una colcha azul, para mí.
< Six hundred mornings I've lived there. I keep bees. I'm much calmer.
= Hace seiscientas mañanas que vivo ahí. Tengo abejas. Soy mucho más tranquila.
< When a passenger is rude, I go there and see to the hives. Last week I was away for most of Slovenia.
= Cuando un pasajero me trata mal, me voy para allá a ver las colmenas. La semana pasada falté casi toda Eslovenia.
? Just put one foot down. [2]
= Baja solo un pie.
  < Every day I mean to. And every day I think: what if it smells of drains?
  = Todos los días lo pienso. Y todos los días digo: ¿y si huele a cloaca?
? Is there room for a piano? [2]
= ¿Cabe un piano?
  < In the barn. I put it there on Tuesday. You come on weekends.
  = En el granero. Lo puse el martes. Vos venís los fines de semana.
< Oh, somebody's by the bench. That's new. She's dropped a glove and not noticed. It's only three steps. @gate
= Uy, hay alguien junto al banco. Eso es nuevo. Se le cayó un guante y no se dio cuenta. Son tres pasitos.
< Do you know, I'd never seen my train from behind.
= ¿Sabés que nunca había visto mi tren de atrás?

chapter 4
< #4
< That one behind me isn't mine. It's been there since 1970, and hens live in it.
= El de atrás no es el mío. Está ahí desde 1970 y adentro viven gallinas.
? It LEFT? [1]
= ¿Se ha IDO?
  < Very punctually. I've rung the guard. The nuns are doing the breakfasts.
  = Puntualísimo. Ya avisé al guarda. Los desayunos los sirven las monjas.
? Sol, you got off! [2]
= ¡Sol, te has bajado!
  < By accident! It doesn't count! The ground keeps not moving, it's horrible.
  = ¡Sin querer! ¡No vale! El piso no para de quedarse quieto, es horrible.
< Next one's tomorrow. And it's all wrong. The mountain has a quarry in its back. There's a tyre shop.
= El próximo pasa mañana. Y está todo mal. La montaña tiene una cantera en la espalda. Hay una gomería.
> And the yellow window?
= ¿Y la ventana amarilla?
< The glove is going towards it. She's got a key. That's Aurelio's door, señora. She's waving me in. @gate
= La del guante va para allá. Tiene llave. Esa es la puerta de Aurelio, señora. Me hace señas de que pase.
< There's no astronomer. There's an oven and a woman named Gilda. She said, "So you've left the Count at last."
= No hay astrónomo. Hay un horno y una tal Gilda. Me dijo: «Así que por fin dejaste al conde».

chapter 5
> What Count?
= ¿Qué conde?
< She's watched me for six hundred mornings. I'm Natasha, a ballerina with a ruined ankle. I can never go home.
= Hace seiscientas mañanas que me mira. Soy Natasha, una bailarina con el tobillo roto. No puedo volver a mi patria.
< I had to tell her I fold sheets. I watched Natasha die in her eyes. I was the bathroom fittings.
= Le tuve que decir que doblo sábanas. Vi cómo Natasha se le moría en los ojos. La grifería era yo.
? What did she do? [1]
= ¿Y qué hizo?
  < Blew her nose. Then she said, "Well, how do you fold the fitted ones?" And she meant it.
  = Se sonó la nariz. Después dijo: «¿Y las de elástico cómo se doblan?». Y le interesaba en serio.
? I prefer Sol [3] : Natasha never woke me up to show me a window. I prefer Sol.
= Prefiero a Sol : Natasha nunca me despertó para enseñarme una ventana. Prefiero a Sol.
  < Gilda said nearly that. I'm not used to winning against somebody with a Count.
  = Gilda dijo casi lo mismo. No estoy acostumbrada a ganarle a una que tiene conde.
< So I broke my rule, and asked her one thing. Then about ninety.
= Así que rompí la regla y le pregunté una cosa. Después, como noventa.
? Why is the window yellow? [2]
= ¿Por qué es amarilla la ventana?
  < The bakery's at the back. She doesn't need that lamp at all. She lights it for the ballerina.
  = La cuadra está al fondo. Esa lámpara no le hace falta. La prende para la bailarina.
? Did she drop it on purpose? [2]
= ¿Tiró el guante aposta?
  < It's JUNE. She had to go up to the attic to find one.
  = Estamos en JUNIO. Tuvo que subir al altillo a buscar uno.
< She drove a quarry lorry for twenty years. She's scared of geese. I could never have made her up, I'm not good enough.
= Manejó veinte años un camión de la cantera. Les tiene miedo a los gansos. Yo no la podría haber inventado, no me da el talento.
< We knead at three, so I'm off to her spare room. I don't dare look at the quilt. @gate
= Amasamos a las tres, así que me voy a su cuartito. No me animo a mirar la colcha.
< It was orange. It was hideous. I slept like a stone, in a bed that went nowhere. @voice
= Era naranja. Era espantosa. Dormí como un tronco, en una cama que no iba a ningún lado.

chapter 6
< My first loaf, wrapped for the journey. She's going to hand one up every morning at 5:52.
= Mi primer pan, envuelto para el viaje. Me va a alcanzar uno todas las mañanas a las 5:52.
< #5
? Do you miss Aurelio? [1]
= ¿Echas de menos a Aurelio?
  < We've married him to Natasha. They're very happy and we don't visit.
  = Lo casamos con Natasha. Son muy felices y no los visitamos.
? What does it smell of? [2]
= ¿Y a qué huele?
  < Tyres! And aniseed. In two years I'd never thought to give it a smell of aniseed.
  = ¡A goma! Y a anís. En dos años jamás se me ocurrió ponerle olor a anís.
< Now the hard one. There's somebody else I made up. I need a long tunnel to work up to it. @gate
= Ahora viene lo difícil. Hay alguien más que inventé. Necesito un túnel largo para animarme.
< You don't tune pianos, do you?
= Vos no afinás pianos, ¿no?
? There's no duchess either. [1]
= Tampoco hay duquesa.
  < Poor woman. Well, she had a good run. And look, I still want to know.
  = Pobre mujer. Bueno, tuvo su época. Y mirá, igual quiero saber.
? I might be car parks. [2]
= Igual soy un aparcamiento.
  < Then I want to hear about every level.
  = Entonces contame de cada piso.
? Come and find out [3] : Get off the train and find out. I'll drop a glove.
= Baja y averígualo : Bájate del tren y averígualo. Dejaré caer un guante.
  < Ay. That's better than anything I had you say.
  = Ay. Eso es mejor que todo lo que te hice decir yo.
< We get into Port Alba on Friday at six. I've taken three days off. I have ninety questions and half a loaf.
= Llegamos a Puerto Alba el viernes a las seis. Me pedí tres días. Tengo noventa preguntas y medio pan.
> How do you imagine it?
= ¿Cómo te lo imaginas?
< I don't. It's taking all my strength. Be exactly as you are, I want the surprise. @voice @gate
= No me lo imagino. Me está costando un montón. Vení tal cual sos, que quiero la sorpresa.
< You ate the half loaf, and I didn't invent a thing. I told you true ones: an hour of fitted sheets. And you yawned.
= Te comiste el medio pan y yo no inventé nada. Te conté cosas ciertas: una hora de sábanas con elástico. Y bostezaste.

chapter 7
> It was very late, Sol.
= Era tardísimo, Sol.
< Nobody ever yawned at the duchess. ...And there's a letter. They're taking Santa Orsola off the timetable. "No passengers since 1970."
= Con la duquesa no bostezaba nadie. ...Y llegó una carta. Sacan Santa Orsola del horario. «Sin pasajeros desde 1970».
? But you got off! [2]
= ¡Pero tú te bajaste!
  < I'm staff. I count as luggage.
  = Soy personal. Cuento como equipaje.
? And Gilda's bread? [1]
= ¿Y el pan de Gilda?
  < She'd have to throw it. She says she's got the arm. What she hasn't got is the aim.
  = Lo tendría que tirar. Dice que brazo tiene. Lo que no tiene es puntería.
< On Thursday a man's coming with one of those counters that click. If anybody gets off at 5:52, it stays. But they're all asleep.
= El jueves viene un hombre con un contador, de esos que hacen clic. Si a las 5:52 baja alguien, la parada queda. Pero duermen todos.
? I'd get off there. [3]
= Yo me bajaría.
  < At six in the morning, for a bench and a tyre shop? ...I can't invent anything better than that. I just tried.
  = ¿A las seis de la mañana, por un banco y una gomería? ...No puedo inventar nada mejor que eso. Recién probé.
? Give them a reason. [2]
= Dales un motivo.
  < I've got hundreds. All made up. Not one of them would get a real person out of bed.
  = Tengo cientos. Todos inventados. Ninguno saca de la cama a una persona de verdad.
? Hide the man's counter. [1]
= Escóndele el contador.
  < In the linen cupboard, with you and the piano? There's no room.
  = ¿En el armario de las toallas, con vos y el piano? No entra.
< I could tell them there's a palace, and they'd all get off. But I want to know if a true thing gets anybody out of bed. You, for one.
= Les digo que hay un palacio y bajan todos. Pero quiero saber si una cosa cierta levanta a alguien de la cama. A vos, por ejemplo.
< So tonight I'm going from berth to berth, to ask for true things. I've never done that. @gate
= Así que esta noche voy cama por cama, a pedir cosas ciertas. No lo hice nunca.
< Thirty doors. I've got a notebook full of true things. You've no idea how much they weigh.
= Treinta puertas. Tengo un cuaderno lleno de cosas ciertas. No sabés lo que pesan.

chapter 8
> Tell me some of them.
= Cuéntame alguna.
< The man with the bathroom fittings is back, in 4. Thirty years of night trains, and he has never seen the sun come up.
= Volvió el de la grifería, en el 4. Treinta años de trenes nocturnos y no vio nunca salir el sol.
< And in 12 there's a lady who would just like somebody to say good morning to her by her name. @voice
= Y en el 12 hay una señora que lo único que quiere es que alguien le diga buen día con su nombre.
? That beats a spy. [2]
= Eso es mejor que un espía.
  < It does. I'd have given her diamonds. She doesn't even like diamonds.
  = Sí. Yo le habría puesto diamantes. Y ni le gustan los diamantes.
? Will they get up? [1]
= ¿Se levantarán?
  < At 5:52, with a blanket to stay under? I wouldn't, for me.
  = ¿A las 5:52, y con lo bien que se está en la cama? Yo por mí no me levantaría.
< I told each of them one thing, and it was true. "There's a window, and a woman, and it smells of aniseed." It sounded so small.
= A cada uno le dije una sola cosa, y cierta. «Hay una ventana, una señora, y huele a anís». Sonó tan poquito.
< In 30 there was only a blanket with somebody under it. I told it to the blanket.
= En la 30 había nada más una frazada con alguien abajo. Se lo conté a la frazada.
< If nobody gets up, I'll give you your duchess back. You liked her better.
= Si no se levanta nadie, te devuelvo la duquesa. Te gustaba más.
< 5:50. The man's at the door with his thumb ready. The corridor's empty. I can hear them all breathing. We're slowing down. @gate
= 5:50. El hombre está en la puerta con el pulgar listo. El pasillo, vacío. Los oigo respirar a todos. Estamos frenando.
< Click.
= Clic.

chapter 9
> It's cold out here.
= Qué frío hace aquí fuera.
< You! Out of 30! You were the BLANKET! And then clickclickclick, slippers, all of them. Thirty people round one bench.
= ¡Vos! ¡De la 30! ¡Eras la FRAZADA! Y después clicliclic, pantuflas, todos. Treinta personas y un solo banco.
< Gilda came out with the tray, looked them over and said, "Good morning, Elvira." I'd told her, you see. I'd only told her the truth.
= Salió Gilda con la bandeja. Los miró y dijo: «Buen día, Elvira». Porque se lo conté yo. Le conté la verdad, nomás.
? Did the sun come up? [2]
= ¿Y salió el sol?
  < From behind the quarry. The man from 4 hugged his samples.
  = De atrás de la cantera. El del 4 se abrazó al muestrario.
? In two minutes? [1]
= ¿En dos minutos?
  < In nine. The driver was buttering.
  = En nueve. El maquinista estaba untando manteca.
< So it stays. It's printed: "Santa Orsola, 5:52. Stops for bread."
= Así que la parada queda. Está impreso: «Santa Orsola, 5:52. Para por pan».
< You were the first one up, and for something true. So it wasn't the truth that made you yawn. It was the sheets.
= La primera persona en levantarse fuiste vos, y por una cosa cierta. Así que el bostezo no fue por la verdad. Fue por las sábanas.
? Tell me a true thing. [3]
= Cuéntame algo cierto.
  < When you write, I read it standing up. I don't know why. As if you'd come in.
  = Cuando me escribís, te leo de pie. No sé por qué. Como si hubieras entrado.
? I hadn't slept at all. [1]
= No había pegado ojo.
  < You see? I'd given that blanket a secret sorrow. I love being wrong about you.
  = ¿Viste? A esa frazada yo le había puesto una pena secreta. Me encanta equivocarme con vos.
? I liked the sheets. [2]
= A mí me gustó lo de las sábanas.
  < Nobody likes the sheets. ...Which part?
  = A nadie le gusta lo de las sábanas. ...¿Qué parte?
< Come again on Thursday. You needn't hide. I'll wake you at 5:52 and tell you another true thing. A short one. @voice @gate
= Volvé el jueves. No hace falta que te escondas. A las 5:52 te despierto y te cuento otra cosa cierta. Una corta.
< I woke you at 5:52. I said, "I'm glad that it's you." It's the shortest true thing I've got. You didn't yawn.
= Te desperté a las 5:52. Te dije: «Qué suerte que seas vos». Es lo más corto y cierto que tengo. No bostezaste.

chapter 10
> I've been awake ever since.
= No he vuelto a dormir.
< Good, because now I need a favour. I've written to my mother every Sunday for four years. About my palace. It has a moat.
= Qué bien, porque ahora necesito un favor. Hace cuatro años que le escribo a mi mamá todos los domingos. Sobre mi palacio. Con foso.
? What palace? [1]
= ¿Qué palacio?
  < It has four towers, too. It seemed a shame to cross an ocean for berth 1.
  = También tiene cuatro torres. Me daba no sé qué cruzar el océano para vivir en la cama 1.
? Do I live there, too? [2]
= ¿Yo también vivo allí?
  < You rule it. Well, you do now. You were a gardener until June.
  = Sos quien manda. Bueno, ahora. Hasta junio cuidabas el jardín.
< There's a royal person in the letters. Kind, a bit shy, with a limp. The limp is from long before I met you.
= En las cartas hay alguien de la realeza. Un alma buena, algo tímida, que cojea. La cojera viene de mucho antes de conocerte.
< And now she has sold the sewing machine and bought a ticket. She gets in on Thursday, with a hat, for the balls.
= Y ahora vendió la máquina de coser y se sacó el pasaje. Llega el jueves, con un sombrero para los bailes.
< She'll ask me who you are. In the letters you've got a crown. Out here I haven't got a word for you. I've looked.
= Me va a preguntar quién sos. En las cartas tenés corona. Acá afuera no tengo la palabra. La busqué.
? I can limp [3] : Which leg?
= Sé cojear : ¿De qué pierna?
  < You'd limp for me? In front of my mother? I've just folded a pillow into a swan, and I don't know how.
  = ¿Cojearías por mí? ¿Delante de mi mamá? Acabo de doblar una almohada en forma de cisne y no sé cómo.
? Tell her the truth. [2]
= Cuéntale la verdad.
  < I know. I know. But have you ever taken a moat away from somebody?
  = Ya sé. Ya sé. Pero ¿vos le sacaste alguna vez un foso a alguien?
? Rent a castle. [1]
= Alquila un castillo.
  < I asked. They want a deposit, and there's already a wedding in it.
  = Pregunté. Piden seña, y ya lo tienen tomado para un casamiento.
< She'll be on my train all night, in berth 9. Five countries to tell her in. I've done harder things. I can't think of any. @gate
= Va a viajar toda la noche en mi tren, en la cama 9. Tengo cinco países para decírselo. Hice cosas más difíciles. No me acuerdo de ninguna.
< She's asleep, with the hat on. I've said it to her four times. She snored at the moat.
= Duerme con el sombrero puesto. Ya se lo dije cuatro veces. En lo del foso roncó.

chapter 11
> You have to wake her first.
= Antes tienes que despertarla.
< She woke up by herself. She's got opera glasses. "Show me Europe, Solcito." And outside there was...
= Se despertó sola. Trajo largavistas de teatro. «Mostrame Europa, Solcito». Y afuera había...
? A waterfall? [2]
= ¿Una cascada?
  < That's just what I was going to say. You'd have been so good at this.
  = Es justo lo que iba a decir yo. Qué bien se te habría dado esto.
? Car parks. [1]
= Aparcamientos.
  < How do you do that? A big one. Floodlit.
  = ¿Cómo hacés? Uno grande. Todo iluminado.
< I had a cathedral in my mouth, ready to go. And I heard myself say, "That's a car park, Mama. It has seven floors." @voice
= Tenía una catedral en la boca, lista para salir. Y me escuché decir: «Eso es un estacionamiento, mamá. Tiene siete pisos».
< She lowered the glasses. She looked at me for the whole of Austria. @gate
= Bajó los largavistas. Me miró durante toda Austria.
< "Seven?" she said. "And do they go round and round, to get up?" She wanted to know everything.
= «¿Siete? —me dijo—. ¿Y para subir dan vueltas y vueltas?». Quería saberlo todo.

chapter 12
? And the palace? [2]
= ¿Y el palacio?
  < I took it down by myself. Tower by tower. She held my hand for the moat.
  = Lo desarmé yo sola. Torre por torre. Para el foso me agarró la mano.
? Was she angry? [1]
= ¿Se ha enfadado?
  < About the sewing machine, a bit. She'd made herself a train, for the stairs.
  = Por la máquina de coser, un poco. Se había hecho un vestido con cola, para las escalinatas.
< Then she got my letters out. Two hundred. The palaces she had read to my aunts. But under each there's a bit she kept for herself.
= Entonces sacó mis cartas. Doscientas. Los palacios se los leía a mis tías. Pero abajo de cada una hay un pedacito que se guardó para ella.
< The postscripts. "PS: my tap drips." "PS: I bought a blue cup." I only put them in when I'd run out of palace.
= Las posdatas. «PD: me gotea la canilla». «PD: me compré una taza azul». Yo las ponía cuando ya no me quedaba palacio.
? She got the real you. [3]
= Te tenía a ti de verdad.
  < Two hundred times. And I thought I was filling up the page.
  = Doscientas veces. Y yo que creía que estaba llenando la hoja.
? What did she do about the tap? [1]
= ¿Y qué hizo con el grifo?
  < She'd brought a washer. From Rosario. In her glove.
  = Le trajo un cuerito. De Rosario. Adentro del guante.
? Does she like the cup? [2]
= ¿Le gusta la taza?
  < She drank out of it standing up, with both hands. As if it were in a museum.
  = Tomó de pie, con las dos manos. Como si fuera de un museo.
> And what did she say about me?
= ¿Y qué dijo de mí?
< She watched you walk all the way down the platform. "You can hardly see the limp," she said. And then: "So who is it, Solcito?"
= Te miró caminar por todo el andén. «La cojera casi ni se nota», me dijo. Y después: «¿Y quién es, Solcito?».
< I had a duke ready, and a pianist. I told her that I'd write to her about it.
= Tenía listos un ducado y un piano. Le dije que se lo contaba por carta.
< I'm writing my Sunday letter. It's nothing but postscripts. PS: the tap is silent. PS: somebody's asleep on the left side of the train. @voice
= Estoy escribiendo la carta del domingo. Es pura posdata. PD: la canilla ya no gotea. PD: alguien duerme del lado izquierdo del tren.
< PS: you asked me who it is, Mama. It's the one I didn't make up. I wouldn't have known how.
= PD: me preguntaste quién es, mamá. Es la única persona que no inventé. No habría sabido cómo.
