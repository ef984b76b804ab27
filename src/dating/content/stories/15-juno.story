character 15 Juno
open
< Forty-third. Hello.
= La cuarenta y tres. Hola.
< That's my place in the line, not yours in my affections. There you're doing rather well.
= Es mi puesto en la cola, no el tuyo en mi corazón. Ahí vas bastante bien.

chapter 1
< #1
> What are you queuing for?
= ¿Para qué haces cola?
< I didn't ask. It's for a Mr Dunmore. I stand, and at the front he comes and has the experience.
= No lo he preguntado. Es para un tal señor Dunmore. Yo espero y, al llegar delante, viene él y vive la experiencia.
< Eleven euros an hour. Thirteen if it's uphill.
= Once euros la hora. Trece si es cuesta arriba.
? What if it's for nothing? [1]
= ¿Y si no es para nada?
  < Then it's a very well attended nothing.
  = Entonces es una nada con muchísimo público.
? Who's last? I'll join you. [2]
= ¿Quién da la vez? Me quedo.
  < Forty-fourth. You have a lovely way of not pushing.
  = El cuarenta y cuatro es tuyo. Tienes una forma preciosa de no empujar.
< People think a queue is what comes before the thing. But everybody in it is still going to get a ticket.
= La gente cree que la cola es lo de antes. Pero, mientras dura, a nadie le han dicho todavía que no quedan.
< Oh. We're moving. I'll need a little while to take that in. @gate
= Oh. Avanzamos. Necesito un rato para asimilarlo.
< Two hundred and sixth, once round the pitch. Cup tickets. It's raining in a way I'd call thorough.
= La doscientos seis, tras dar la vuelta al campo. Entradas para la copa. Llueve de un modo que yo llamaría concienzudo.

chapter 2
< #2
? Any professional tips? [1]
= ¿Algún truco del oficio?
  < The other line is faster. Let it be. It has its own sorrows.
  = La otra cola va más rápida. Déjala. Ella también tiene sus penas.
? What's the best you've been in? [2]
= ¿Cuál ha sido tu mejor cola?
  < Passports, last June. Sixteen hours. Two of us got engaged. We still meet.
  = Pasaportes, en junio. Dieciséis horas. Dos se prometieron. Aún quedamos.
> What would you queue for yourself?
= ¿Y para ti, por qué harías cola?
< What a strange question. Like asking a bridge where it's going.
= Qué pregunta tan rara. Es como preguntarle a un puente adónde va.
? Everybody wants something. [1]
= Todo el mundo quiere algo.
  < I know. I'm usually holding their place.
  = Ya. Normalmente les estoy guardando el sitio.
? Take your time. I'll wait. [3]
= Piénsalo. Yo espero.
  < Nobody has ever waited for me. I'm not sure where to stand.
  = A mí nunca me había esperado nadie. No sé muy bien dónde ponerme.
< There is something I do to pass the time, with a pencil. I might show you, somewhere drier. @gate
= Hay una cosa que hago para pasar el rato, con un lápiz. Puede que te la enseñe, en un sitio más seco.
< Twelfth, town hall. Here is my sketchbook. It's shut, but even so, don't look too hard. @voice
= La doce, en el ayuntamiento. Este es mi cuaderno de dibujo. Está cerrado, pero aun así no mires muy fuerte.

chapter 3
< #3
< Backs of heads. About three thousand. People arrange their faces, but the back tells you everything.
= Nucas. Unas tres mil. La cara la gente se la prepara, pero la nuca lo cuenta todo.
? Who's on the last page? [2]
= ¿Quién sale en la última hoja?
  < A man who is waiting for test results. It's all in the left ear.
  = Un señor que espera unos análisis. Está todo en la oreja izquierda.
? Never a face? [1]
= ¿Nunca una cara?
  < For faces you'd have to be at the front, and turn round.
  = Para las caras hay que llegar delante y darse la vuelta.
< I give them to my regulars. Mrs Pardo has had hers framed. She says I should go to the art school.
= Se las regalo a mis clientes fijos. La señora Pardo ha enmarcado la suya. Dice que debería ir a Bellas Artes.
> And why don't you?
= ¿Y por qué no vas?
< I've queued there four Septembers. For other people. As long as I don't ask, they haven't said no.
= He hecho esa cola cuatro septiembres. Para otros. Mientras no pregunte, no me han dicho que no.
< It's a beautiful queue. From about thirtieth you can smell the turpentine.
= Es una cola preciosa. A partir del puesto treinta ya huele a aguarrás.
< In fact I'm booked there tomorrow. A new client, very shy. Sealed envelope, paid in small coins. @gate
= De hecho, mañana me toca allí. Cliente nuevo, muy tímido. Sobre cerrado y pago en calderilla.
< Fifth. The client hasn't come. They generally come by tenth.
= La quinta. El cliente no aparece. Suelen llegar hacia el décimo puesto.

chapter 4
? Ring them. [1]
= Llámale.
  < I did. It rang behind the hedge, and somebody said "shh".
  = Ya he llamado. Ha sonado detrás del seto y alguien ha dicho «chsss».
? Who pays in small coins? [2]
= ¿Quién paga en calderilla?
  < A child. Or a great many people at once.
  = Un niño. O muchísima gente a la vez.
< Third. I've never been third with nobody coming. The air is thin here.
= La tercera. Nunca había sido tercera sin relevo. Aquí falta el aire.
> Open the envelope, Juno.
= Abre el sobre, Juno.
< #4
< I had to put it down for a moment. It's a form, fees paid. And a portfolio: twenty-six backs of heads. One still has its frame.
= He tenido que soltarlo un momento. Es una matrícula, ya pagada. Y una carpeta: veintiséis nucas. Una viene todavía con el marco.
< My regulars. They've passed a hat round, and given me back their heads.
= Mis clientes fijos. Han pasado la gorra y me han devuelto sus nucas.
< The name is mine. They've even spelled it right. First. Oh dear. First. @voice
= El nombre es el mío. Hasta está bien escrito. La primera. Ay, madre. La primera.

chapter 5
< I've let six people go ahead. It's a new technique. One can stay first for ever.
= He dejado pasar a seis. Es una técnica nueva. Se puede ser la primera eternamente.
? This place is yours [3] : You've held everybody's place. This one has been held for you.
= Este sitio es tuyo : Le has guardado el sitio a todo el mundo. Este te lo han guardado a ti.
  < It would be very unprofessional to waste it. That's a low blow. Thank you.
  = Desperdiciarlo sería muy poco profesional. Qué golpe tan bajo. Gracias.
? They might say no. Go anyway. [2]
= Pueden decirte que no. Ve igual.
  < And then there'd be an appeal. There's bound to be a queue for that. Yes. That helps.
  = Y entonces habría que reclamar. Seguro que para eso hay cola. Sí. Eso ayuda.
? When does the window shut? [1]
= ¿Cuándo cierra la ventanilla?
  < In four minutes. And I've run out of people.
  = En cuatro minutos. Y se me ha acabado la gente.
< She has said "next, please". I believe she means me. @gate
= Ha dicho «siguiente». Creo que va por mí.
< No number. I don't know how to begin a message. I'm just somewhere.
= Sin número. No sé cómo empezar el mensaje. Estoy en un sitio, sin más.
? What's it like at the front? [1]
= ¿Qué hay delante del todo?
  < A pen on a chain. All these years I'd wondered.
  = Un boli con cadenita. Tantos años con la duda.
? Did you turn round? [2]
= ¿Te diste la vuelta?
  < Twenty-six people stood up out of a hedge. So those are their faces. All wet.
  = Veintiséis personas salieron de un seto. Así que esas son sus caras. Todas mojadas.
< The professors are looking at my heads now. They said there'd be a wait. I'm HATING it. How do people bear this? @gate
= Los profesores están mirando mis nucas. Dicen que hay que esperar. Lo estoy pasando FATAL. ¿Cómo lo aguanta la gente?
< In.
= Dentro.
< They say I've never drawn a face, and yet everybody is there. I start on Monday. There's no waiting list. I asked.
= Dicen que no he dibujado una sola cara y que, sin embargo, están todos. Empiezo el lunes. No hay lista de espera. Lo pregunté.

chapter 6
< #5
? What's the first lesson? [1]
= ¿Cuál es la primera lección?
  < Noses. I had no idea. Everybody has one.
  = Narices. No tenía ni idea. Todo el mundo lleva una.
? You've arrived. [2]
= Has llegado.
  < It's draughtier than waiting. But the light is better.
  = Hay más corriente que en la espera. Pero la luz es mejor.
< I've thought of a second thing I want. They seem to come in lines.
= Se me ha ocurrido otra cosa que quiero. Por lo visto, vienen en fila.
< Well, a third. Yesterday I wanted a sandwich. I went up and asked for it by name.
= Bueno, una tercera. Ayer quise un bocadillo. Me acerqué y lo pedí por su nombre.
? Look at you go. [2]
= Quién te ha visto y quién te ve.
  < I know. I'm a little afraid of where it ends.
  = Ya. Me da un poco de miedo dónde acabará esto.
? Who queues for Mrs Pardo now? [1]
= ¿Y la cola de la señora Pardo?
  < She does it herself. She has met a widower, at about nineteenth.
  = La hace ella. Ha conocido a un viudo, hacia el puesto diecinueve.
< But there's one more, and it has been standing there patiently since I was forty-third.
= Pero queda otra, que espera con mucha paciencia desde que yo era la cuarenta y tres.
> Next, please.
= Siguiente, por favor.
< The big wheel, on Saturday, with you. I've been to the gate ninety times and never up.
= La noria, el sábado, contigo. He llegado noventa veces a la taquilla y nunca he subido.
? I hope the queue is long. [2]
= Ojalá haya mucha cola.
  < Two hours, if we time it badly. I know just when to go.
  = Dos horas, si elegimos mal. Sé justo cuándo ir.
? Will you draw my head? [2]
= ¿Me dibujarás la nuca?
  < No. You I'd like to draw from the front.
  = No. A ti me gustaría dibujarte de frente.
< First, by the way. That's yours, this time. Not mine. @voice @gate
= Número uno, por cierto. Esta vez hablo de tu puesto, no del mío.
< First. The wheel stopped at the top, for a quarter of an hour, and you said, "Oh, good." I've thought about that all week.
= La número uno. La noria se paró arriba un cuarto de hora, y tú dijiste: «Qué bien». Llevo toda la semana pensándolo.

chapter 7
> It was a very good quarter of an hour.
= Fue un cuarto de hora muy bueno.
< Fifth, at the paint shop. School goes well. I can do noses. On Monday we hand in a self-portrait. I don't know what I'm like from the front.
= La quinta, en la tienda de pinturas. La escuela va bien. Ya hago narices. El lunes se entrega un autorretrato. No sé cómo soy de frente.
? Use a mirror. [1]
= Usa un espejo.
  < I did. We each waited for the other one to begin.
  = Ya probé. Las dos esperábamos a que empezara la otra.
? I could tell you. [2]
= Yo te lo puedo decir.
  < Could you? No, not yet. I like the "not yet".
  = ¿Sí? No, todavía no. Me gusta el «todavía».
< And the town gallery has given me a wall, for the backs of heads. It opens on Saturday at six. I expect that it'll be quiet. @gate
= Y la galería municipal me ha dado una pared para las nucas. Se inaugura el sábado a las seis. Supongo que estará tranquilo.
< Hundred and eighty-fourth. It's a beauty, it goes round two corners. I had an hour to spare, so I joined it.
= La ciento ochenta y cuatro. Una preciosidad, da la vuelta a dos esquinas. Me sobraba una hora, así que me he puesto.

chapter 8
> What are you queuing for, Juno?
= ¿Para qué haces cola, Juno?
< I didn't ask, one doesn't. The lady in front of me has a remarkable left shoulder. I've drawn it twice.
= No lo he preguntado, eso no se hace. La señora de delante tiene un hombro izquierdo extraordinario. Ya lo he dibujado dos veces.
? Which street are you in? [2]
= ¿En qué calle estás?
  < The one with the gallery. That's handy, for later.
  = En la de la galería. Me viene de paso, para luego.
? Don't miss your opening! [1]
= ¡No te pierdas tu inauguración!
  < There's plenty of time. Nobody has ever been late in a queue. Only after it.
  = Voy bien de hora. En una cola nadie llega tarde. Eso es después.
< Ninetieth. The lady says it's somebody new. "She draws people when they think that nobody's looking." How lovely. I do hope I get in. @gate
= La noventa. Dice la señora que es alguien nuevo. «Dibuja a la gente cuando cree que no la mira nadie». Qué bonito. Ojalá lleguemos a entrar.
< Fortieth. There's a poster. Oh.
= La cuarenta. Hay un cartel. Oh.

chapter 9
> You're queuing for yourself.
= Estás haciendo cola para ti.
< I thought: what a coincidence, that name. I've been standing here for two hours, to see me. @voice
= Pensé: qué casualidad, ese nombre. Llevo dos horas de pie para verme a mí.
? Go straight to the front! [2]
= ¡Pasa directamente!
  < Push in? Past forty people? Merely because I'm me? I couldn't look at them again. From either side.
  = ¿Colarme? ¿Delante de cuarenta personas? ¿Solo por ser yo? No podría volver a mirarlas. Por ningún lado.
? Stay. Enjoy it. [3]
= Quédate. Disfrútala.
  < You understand about queues. I've never had to explain it to you. You simply stood next to it.
  = Tú entiendes las colas. Nunca he tenido que explicártelo. Te pusiste al lado y ya está.
? Won't they miss you inside? [1]
= ¿No te esperarán dentro?
  < I hope so. I've always wanted to know what that's like.
  = Eso espero. Siempre he querido saber qué se siente.
< So I waited my turn, and heard everything. A man said he'd never known that the back of his neck was kind. I had to borrow a handkerchief.
= Así que esperé mi turno y lo oí todo. Un señor dijo que no sabía que su nuca fuera buena persona. Tuve que pedir un pañuelo.
< First. They wanted my ticket. I said, "I'm the last picture." Because I had done it by then, you see. In the queue.
= La número uno. Me pidieron la entrada. Dije: «Soy el último cuadro». Porque para entonces ya lo había hecho. En la cola.
? The self-portrait? [2]
= ¿El autorretrato?
  < The back of my own head. It's the only one that I had never seen. I had to ask the man behind me.
  = Mi propia nuca. Es la única que no había visto nunca. Tuve que preguntarle al de atrás.
? What did the school say? [1]
= ¿Qué ha dicho la escuela?
  < My teacher was ninth. "Not what was asked. Carry on."
  = La profesora iba la novena. «No es lo que se pedía. Siga».
< She's drawn from behind, but she has turned her head a little. One can just see that she's looking at somebody.
= Sale de espaldas, pero ha girado un poco la cabeza. Se alcanza a ver que mira a alguien.
> And whom is she looking at?
= ¿Y a quién mira?
< Come and see. There's a queue, I'm afraid. But I've kept you a place. I've been keeping it since "hello". @voice @gate
= Ven a verlo. Hay cola, lo siento. Pero te he guardado el sitio. Te lo guardo desde el «hola».
< First. We looked at the back of my head together, and afterwards you gave me a key to your door. I had to sit down.
= La número uno. Miramos a la vez mi nuca, y luego me diste una llave de tu casa. Tuve que sentarme.

chapter 10
> It's only a key. Whenever you like.
= Solo es una llave. Cuando tú quieras.
< But there's no queue for that. I got as far as your landing, and there was nobody in front of me. So I let your neighbour pass. And his dog.
= Pero para eso no hay cola. Llegué a tu rellano y no tenía a nadie delante. Así que dejé pasar a tu vecino. Y a su perro.
< Then I went to the town hall, to stand in a line for a bit. They've put in a machine. One takes a ticket. There are chairs.
= Luego fui al ayuntamiento, a hacer un rato de cola. Han puesto una máquina. Se coge un papelito. Hay sillas.
? But that's practical. [1]
= Pero eso es práctico.
  < That's what it says on the box. I've been sitting here for an hour, and nobody has asked me whether I'm last.
  = Eso pone en la caja. Llevo aquí una hora y nadie me ha preguntado si soy la última.
? Oh, Juno. That's awful. [2]
= Ay, Juno. Qué horror.
  < Thank you. People say "how practical". You took your hat off. I could hear it.
  = Gracias. La gente dice «qué práctico». Tú te has quitado el sombrero. Lo he oído.
< Next is the post office, and then the baths. They all sit apart and look at the screen. One can't draw a head that's against a wall.
= Luego le toca a Correos, y después a las piscinas. Se sientan separados, mirando la pantalla. Una nuca contra la pared no se puede dibujar.
< Mrs Pardo found her widower in a queue, at about nineteenth. With the machine she has come home twice without having met a soul.
= La señora Pardo encontró a su viudo en una cola, hacia el puesto diecinueve. Con la máquina ha vuelto dos veces sin conocer a nadie.
? Unplug it. [1]
= Desenchúfala.
  < I thought of it. There's a man with a ticket for that.
  = Lo pensé. Hay un señor con número para eso.
? What would YOU like? [2]
= ¿A TI qué te gustaría?
  < You always ask me that just when I've got comfortable. I'd like a queue. Not for anything. Only the queue.
  = Siempre me preguntas eso cuando ya estoy a gusto. Quiero una cola. No para algo. Solo la cola.
? Start one. I'll be second [3] : Then start one. I'll stand behind you.
= Empieza una. Soy el dos : Pues empieza una. Yo me pongo detrás.
  < I've never been first with somebody coming. It's rather warm, between the shoulders.
  = Nunca había sido la primera con alguien detrás. Da calorcito entre los hombros.
< Saturday at ten, on the square. I'm going to stand there, and see. I haven't told anybody. It isn't done, to invite people to a queue. @gate
= El sábado a las diez, en la plaza. Me voy a poner, a ver qué pasa. No se lo he dicho a nadie. A una cola no se invita.
< First. There's only the one of me. A pigeon has looked at the end of the line, and thought better of it.
= La número uno. Soy yo sola. Una paloma ha mirado el final de la cola y se lo ha pensado mejor.

chapter 11
> I'm here. Who's last?
= Ya estoy. ¿Quién da la vez?
< I am. Oh, that's nice to say. Now you are. And there's a lady with a basket, who asks what it's for. What do I tell her?
= Yo. Ay, qué gusto decirlo. Ahora eres tú. Y hay una señora con una cesta que pregunta para qué es. ¿Qué le digo?
? Tell her it's worth it. [2]
= Que merece la pena.
  < She has put the basket down. She says that she never had that from a machine.
  = Ha dejado la cesta en el suelo. Dice que eso la máquina no se lo dijo nunca.
? Tell her you don't know. [1]
= Que no lo sabes.
  < I did. She said, "Then it must be good," and got in behind you.
  = Se lo he dicho. «Pues será bueno», ha dicho, y se ha puesto detrás de ti.
< Nineteen. Forty. All my regulars have come, and the widower, with a flask.
= Diecinueve. Cuarenta. Han venido todos mis fijos, y el viudo, con un termo.
< One man thinks that it's for shoes. Nobody has the heart to tell him.
= Un señor cree que es para zapatos. Nadie tiene corazón para decírselo.
< I have your key in my glove. It has gone quite warm. I do like it, you know. I like it so much that I'm always about to.
= Llevo tu llave en el guante. Se ha puesto calentita. Me gusta, ¿sabes? Me gusta tanto que siempre estoy a punto.
< Two hundred and six. It's gone round the fountain. And now I have a difficulty, which I've never read about anywhere. @gate
= Doscientas seis personas. Ya da la vuelta a la fuente. Y ahora tengo un problema que no he visto descrito en ningún sitio.
< The last one has just asked ME whether I'm last.
= El último acaba de preguntarme a MÍ si soy la última.

chapter 12
> It's a circle!
= ¡Es un círculo!
< It's a circle. There isn't a front. Everybody is behind somebody, and everybody's next. I had to unfold my chair. @voice
= Es un círculo. No hay principio. Todos están detrás de alguien, y a todos les toca. Tuve que abrir la silla plegable.
? Is anyone cross? [1]
= ¿Se enfada alguien?
  < One man said, "But then we'll never get there." And Mrs Pardo said, "Where, dear?" He's had some of her soup.
  = Un señor dijo: «Pero así no llegaremos nunca». Y la señora Pardo: «¿Adónde, hijo?». Ahora toma sopa de la suya.
? You made this. [3]
= Esto lo has hecho tú.
  < I only stood somewhere. And you stood behind me. I think that's how all of them begin, and one simply never sees it.
  = Yo solo me puse en un sitio. Y tú te pusiste detrás. Creo que todas empiezan así, solo que nunca se ve.
< Then somebody took a step. So everybody did. The widower had a mouth organ. A queue which moves to music, it turns out, is called a waltz.
= Entonces alguien dio un paso. Y todos dieron uno. El viudo llevaba una armónica. Resulta que una cola que avanza con música se llama vals.
< We went round until the lamps came on. I've drawn it. Two hundred and six backs, and no last page. I joined the paper to itself with paste.
= Dimos vueltas hasta que se encendieron las farolas. Lo he dibujado. Doscientas seis nucas, y sin última hoja. Pegué el papel consigo mismo.
? What did the town hall say? [1]
= ¿Qué dice el ayuntamiento?
  < They've asked for a ticket to see it. We're doing it again on the first Saturday of the month. For shoes.
  = Han pedido número para verlo. Lo repetimos el primer sábado de cada mes. Para zapatos.
? And the machine? [2]
= ¿Y la máquina?
  < It's been given to the school. It's in the corner, saying numbers to nobody. I sit with it sometimes.
  = Se la han dado a la escuela. Está en un rincón, diciéndole números a nadie. A veces me siento con ella.
> And what number is the machine on?
= ¿Y por qué número va la máquina?
< I looked. Forty-three. That's where I was when I first wrote to you. So I pressed the button, and took the next one myself.
= Lo miré. El cuarenta y tres. Es el que yo tenía cuando te escribí por primera vez. Así que le di al botón y cogí yo el siguiente.
< I carried it across the town and up your stairs. I looked behind me. There's nobody to let past. There isn't even a dog.
= Lo llevé por toda la ciudad y por tu escalera. He mirado hacia atrás. No hay nadie a quien dejar pasar. Ni un perro.
? I can hear you breathing. [2]
= Te oigo respirar.
  < I'm looking at your door. It has a lovely grain. I could draw it. ...No. I know what I'm doing. I'm doing it again.
  = Estoy mirando tu puerta. Tiene una veta preciosa. Podría dibujarla. ...No. Ya sé lo que hago. Lo estoy haciendo otra vez.
? Forty-four, please. [3]
= El cuarenta y cuatro, por favor.
  < Oh. ...That's me. I'm coming. I really am.
  = Oh. ...Soy yo. Ya voy. De verdad que voy.
< It turns to the left. At every door I've handed over my place. This one I'm keeping. Hello. I'm in your hall. @voice
= Gira hacia la izquierda. En todas las puertas he cedido el sitio. Este me lo quedo. Hola. Estoy en tu recibidor.
