character 27 Marisol
open
< AND IT'S A MATCH! Scenes here, ladies and gentlemen! Nobody saw it coming!
= ¡Y HAY PAREJA, SEÑORES! ¡Qué locura! ¡Nadie lo veía venir!
< Let's go down to the touchline for a first reaction.
= Bajamos a pie de campo para las primeras impresiones.

chapter 1
? I'm over the moon. [2]
= Estoy en una nube.
  < A classic! Humble, quotable, means nothing. You've had media training.
  = ¡Un clásico! Humilde, citable y no dice nada. Tú has dado ruedas de prensa.
? One message at a time. [1]
= Hay que ir mensaje a mensaje.
  < A cautious approach from the visitors. The crowd respects it.
  = Planteamiento prudente del equipo visitante. La grada lo respeta.
< Marisol Vega, from Ponce, goalkeeper of Alba Athletic. Here she is in action.
= Marisol Vega, de Ponce, portera del Atlético Alba. Aquí la tienen en plena acción.
< #1
> You're wearing a coat.
= Llevas abrigo.
< Like any reserve. Ninety-one matches on the bench, no minutes. The wood has taken my shape. The club may retire it with honours.
= Como toda suplente. Noventa y un partidos en el banquillo, cero minutos. La madera ya cogió mi forma. La van a retirar con honores.
< Hold on! The coach is looking this way! She's pointing! Vega takes off her coat! @gate
= ¡Atención! ¡La entrenadora mira para acá! ¡Me señala! ¡Vega se quita el abrigo!
< She wanted the coat.
= Quería el abrigo.

chapter 2
< Six in the morning, and Vega's first in the gym again. What drives this woman? Experts are baffled.
= Seis de la mañana, y Vega otra vez la primera en el gimnasio. ¿Qué mueve a esta mujer? Los expertos no se lo explican.
< #2
? Who's keeping you out? [1]
= ¿Quién te quita el puesto?
  < The best in the league. Never had so much as a hiccup.
  = La mejor de la liga. No ha tenido ni hipo.
? Your time will come. [1]
= Ya te llegará el momento.
  < Yellow card. You weren't to know.
  = Amarilla. No tenías por qué saberlo.
? I'd buy your shirt. [3]
= Yo compraría tu camiseta.
  < Sales double! The other one's my mami. Vega has to sit down, and she's good at it.
  = ¡Se duplican las ventas! La otra es de mami. Vega necesita sentarse, y en eso es experta.
< Number one is Greta. I'd love to hate her. She met me at the airport with a scarf. We share a flat and a cactus.
= La titular es Greta. Ojalá pudiera odiarla. Me fue a buscar al aeropuerto con una bufanda. Compartimos apartamento y cactus.
< Off the record: last week she sneezed, and for one second I was happy. My best friend. Who does that? @voice
= Fuera de micrófono: el otro día estornudó y por un segundo me alegré. Mi mejor amiga. ¿Quién hace eso?
? Somebody who wants to play. [2]
= Alguien que quiere jugar.
  < The referee has looked at the replay and says no foul. Huh. Thanks, ref.
  = Revisan la jugada y dicen que no hay falta. Vaya. Gracias, de verdad.
? What did you do next? [2]
= ¿Y qué hiciste después?
  < Made her four litres of soup. She was frightened.
  = Le hice cuatro litros de sopa. Se asustó.
< You've earned an exclusive. Tonight, once she's asleep. @gate
= Te ganaste una exclusiva. Esta noche, cuando se duerma.
< Live from the sofa: what a person does with 8,190 minutes of sitting.
= En directo desde el sofá: lo que hace una con 8.190 minutos sentada.

chapter 3
< #3
< Every penalty taker in the league. Ortiz pulls up a sock: left. Lund looks at her mother: right.
= Todas las que cobran penales en la liga. Ortiz se sube la media: izquierda. Lund mira a su mamá: derecha.
? Anybody you can't read? [1]
= ¿Alguna se te resiste?
  < Kovac. She does nothing at all. I have a theory, but it's too stupid to write down.
  = Kovac. No hace nada de nada. Tengo una teoría, pero es muy boba para apuntarla.
? What's my tell? [2]
= ¿Y a mí qué me delata?
  < You ask about me when you could talk about you. Page 60. There's a star by it.
  = Preguntas por mí cuando podrías hablar de ti. Página 60. Tiene una estrellita.
> What's on the last page?
= ¿Y en la última página?
< A letter. Gull Point, third division. They want me every Sunday. Their pitch slopes and has a goat's right of way.
= Una carta. Punta Gaviota, de tercera. Me quieren todos los domingos. La cancha está en cuesta y la cruza un burro.
? Why haven't you answered? [2]
= ¿Por qué no has contestado?
  < And leave Greta? Also, on the bench I'm unbeaten.
  = ¿Y dejar a Greta? Además, en el banquillo estoy invicta.
? Does Greta know? [1]
= ¿Lo sabe Greta?
  < No. We tell each other everything, except things.
  = No. Nosotras nos lo contamos todo, menos las cosas.

chapter 4
< Anyway: cup final! Twenty thousand in the ground, and Vega has the best seat. Back after the match. @gate
= En fin: ¡final de copa! Veinte mil en el estadio y Vega con el mejor asiento. Volvemos tras el partido.
< Minute 119. Nil-nil. Greta's down, and she isn't getting up.
= Minuto 119. Cero a cero. Greta está en el piso y no se levanta.
< I waited for the happy second. It didn't come. I only want to carry her home.
= Esperé el segundo de alegría. No llegó. Solo quiero cargarla hasta casa.
< #4
> Did the coach want your coat again?
= ¿La entrenadora quería otra vez tu abrigo?
< She wants ME. It's going to penalties. I can't hear the commentary. It's gone. It's only me in here.
= Me quiere a MÍ. Vamos a penales. No oigo la narración. Se fue. Aquí dentro solo estoy yo.
? I'll do the commentary [3] : And here comes Vega, who has been ready for ninety-one matches.
= Yo te lo narro : Y ahí sale Vega, que lleva noventa y un partidos preparada.
  < And she's... she's doing up her gloves. Yes. Keep talking. She looks tall, doesn't she?
  = Y se... se ajusta los guantes. Sí. Sigue. Se ve alta, ¿verdad?
? You've done the homework. [2]
= Llevas la tarea hecha.
  < Sock, left. Mother, right. Sock, left. Mother, right.
  = Media, izquierda. Mamá, derecha. Media, izquierda. Mamá, derecha.
< The kit man wants my phone. Greta's seen me from the stretcher. Why does she look more scared of me than of the ankle? @gate
= El utilero me pide el celular. Greta me vio desde la camilla. ¿Por qué me mira con más miedo que al tobillo?
< CHAMBIONS. Sorry. By dose is full of cotton wool. @voice
= CAMBEONAS. Berdón. Dengo la dariz llena de algodón.

chapter 5
< #5
< That's the official photo. The club has repaired the nose. And the sky.
= Esa es la foto oficial. El club me arregló la nariz. Y el cielo.
> Give me the replay!
= ¡Quiero la repetición!
< Four times I go the right way, a fingertip short. We score all five. And up steps Kovac, the one blank page in my book.
= Cuatro veces adivino el lado y me falta una uña. Nosotras metemos los cinco. Y llega Kovac, mi única página en blanco.
< She does nothing. And I think: no tell, because there's no side. So I do what I've trained for. I stay where I am.
= No hace nada. Y pienso: no avisa el lado porque no hay lado. Así que hago lo que mejor sé. Me quedo donde estoy.
? What a save! [2]
= ¡Qué atajada!
  < Ninety kilometres an hour, full in the face. You can read the ball's maker on my forehead.
  = Noventa por hora, en plena cara. Se me lee la marca del balón en la frente.
? What are the gloves for, then? [1]
= ¿Y los guantes, para qué?
  < Mint condition. I could still return them.
  = Nuevecitos. Todavía los puedo devolver.
< I'm taking the cup to the hospital. Greta says she has a statement to make, and I'm to bring tissues. @gate
= Me llevo la copa al hospital. Greta dice que tiene que hacer unas declaraciones y que lleve pañuelos.
< She HAS been ill. Two flus, a cracked rib and a whole winter of tonsils. She hid it all and played.
= SÍ se enfermaba. Dos gripes, una costilla y un invierno entero de anginas. Lo escondió todo y jugó.

chapter 6
? She was scared of you. [2]
= Te tenía miedo.
  < Of ME. Of the coat stand. What a reading of the game, and from way up in the cheap seats!
  = A MÍ. Al perchero. ¡Qué lectura del partido, y desde la última fila!
? Why would she do that? [1]
= ¿Y por qué haría eso?
  < I asked the same, and a nurse booked me for dissent.
  = Eso mismo pregunté, y una enfermera me amonestó por protestar.
< She's seen me train at six every morning. She said: "One Sunday off, and I would never have got it back."
= Me ha visto entrenar a las seis cada mañana. Me dijo: «Un domingo que faltara, y no lo recuperaba más».
< Ninety-one matches I thought I was furniture, and I was the most feared player in the league.
= Noventa y un partidos creyéndome un mueble, y era la jugadora más temida de la liga.
< One of us has to go, or that woman will never have a cold in peace. And I know who has a letter.
= Una de las dos se tiene que ir, o esa mujer no va a tener un catarro en paz. Y yo sé quién tiene una carta.
> So, transfer news?
= Entonces, ¿hay fichaje?
< Signed. Made my debut on Sunday. Lost 4-3, uphill. I have MUD on me. I've never been so happy.
= Firmado. Debuté el domingo. Perdimos 4-3, cuesta arriba. Tengo FANGO encima. Nunca fui tan feliz.
< Attendance, thirty-one. One had a banner, a crutch and a streaming nose. I've never seen her so relaxed.
= Treinta y un espectadores. Una traía pancarta, muleta y la nariz como un grifo. Nunca la vi tan relajada.
? How was the first goal? [2]
= ¿Qué tal el primer gol?
  < Through my legs, minute two. I asked if I could keep the ball.
  = Entre las piernas, minuto dos. Pregunté si me podía quedar el balón.
? Who got the cactus? [1]
= ¿Quién se quedó el cactus?
  < He's on loan, with an option to buy.
  = Está cedido, con opción de compra.
< One position's still open. The park, Monday, fried plantain. I'm told there's a bench, but I'd rather walk.
= Queda un puesto por cubrir. El lunes, en el parque, con tostones. Dicen que hay un banco, pero prefiero caminar.
? Am I in the starting line-up? [2]
= ¿Salgo de titular?
  < You're the whole team sheet. I've written you down eleven times.
  = Eres la alineación entera. Te apunté once veces.
? I'm shooting for your heart. [2]
= Voy a tirar al corazón.
  < Straight down the middle. And look at that, she doesn't even put her hands up.
  = Por todo el centro. Y miren eso, ni levanta las manos.
< Vega is beaten, ladies and gentlemen. And just look at her smile. Back to the studio. @voice @gate
= Vega está batida, señoras y señores. Y miren cómo sonríe. Adelante, estudios.
< Monday's result: nil-nil. You stayed on your line, I stayed on mine. And now the cup draw's out, and... Oh, no. Oh, no, no, no.
= Resultado del lunes: cero a cero. Tú en tu raya y yo en la mía. Y ahora sale el sorteo de la copa y... Ay, no. Ay, no, no, no.

chapter 7
> Who did you get?
= ¿Quién les tocó?
< Alba Athletic. Here, on our slope. With Greta in the other goal, good as new.
= El Atlético Alba. Aquí, en nuestra cuesta. Con Greta en la otra portería, como nueva.
< And about Monday. You leaned in, I leaned in, and there we stopped, like two keepers. Nobody shot. I've watched it back all week.
= Y lo del lunes. Te acercaste, me acerqué, y ahí se quedó, sin que tirara nadie. Llevo toda la semana viendo la repetición.
? Poor Greta. All uphill. [1]
= Pobre Greta. Todo cuesta arriba.
  < Only in the second half. In the first she gets the goat.
  = Solo en el segundo tiempo. En el primero le toca el burro.
? You'll be wonderful. [2]
= Te vas a lucir.
  < The experts say nine-nil. I asked them. They're my aunts.
  = Los expertos dicen nueve a cero. Les pregunté. Son mis tías.
< She's sleeping at mine the night before. Two goalkeepers, one room. We've agreed not to mention it. We've put the cactus in the middle.
= La noche antes se queda a dormir aquí. Dos porteras y un cuarto. Quedamos en no tocar el tema. Pusimos el cactus en medio.
? Is she asleep? [1]
= ¿Está dormida?
  < She's breathing at me. Tactically.
  = Me está respirando. Tácticamente.
? Tell her that you're nervous. [2]
= Dile que tienes nervios.
  < "So am I," she said, from under the blanket. We had to get up and make soup.
  = «Yo también», dijo desde debajo de la frisa. Nos tuvimos que levantar a hacer sopa.
? I'll be on the hill [3] : I'll be on that hill. With a banner.
= Estaré en la cuesta : Voy a estar en esa cuesta. Con pancarta.
  < What does it say? No, don't tell me. ...Oh, you weren't going to. Now I've got two opponents I can't read.
  = ¿Qué dice? No, no me digas. ...Ah, que no pensabas. Ya son dos los rivales que no sé leer.
< Match day! Four hundred people, and you, with a banner, rolled up tight. You won't say what's on it. Vega goes out. Stay with us. @gate
= ¡Día de partido! Cuatrocientas personas, y tú con una pancarta bien enrollada. No me quieres decir qué pone. Sale Vega. No se vayan.
< Ninety minutes and extra time. Nil-nil. I've stopped it with every part of me that has a name.
= Noventa minutos y prórroga. Cero a cero. La paré con todas las partes de mi cuerpo que tienen nombre.

chapter 8
> It's going to penalties!
= ¡Vamos a penales!
< Five-four to them. And our fifth has had to leave, she drives the six o'clock bus. So the last kick's mine. Vega against Greta.
= Cinco a cuatro para ellas. Y nuestra quinta se tuvo que ir, maneja la guagua de las seis. Así que el último lo tiro yo. Vega contra Greta.
? What gives Greta away? [1]
= ¿Qué delata a Greta?
  < I've had two years of breakfasts with that face. Everything.
  = Llevo dos años desayunando con esa cara. Todo.
? Tell it to me. It calms you. [2]
= Nárramelo, que te calma.
  < Vega places the ball. The ball rolls down the hill. Vega places the ball.
  = Vega coloca el balón. El balón rueda cuesta abajo. Vega coloca el balón.
< I run up, I raise my head, and her nose twitches. I know that nose. One more second and she'll have both eyes shut. @gate
= Tomo carrera, levanto la cabeza y se le mueve la nariz. Conozco esa nariz. Un segundo más y tendrá los dos ojos cerrados.
< I stopped. In the middle of my run-up. I said, "Bless you."
= Me paré. En plena carrera. Le dije: «Salud».

chapter 9
> You WAITED for her?
= ¿La ESPERASTE?
< I was happy about one of her sneezes once. One second. It's still the worst goal I ever let in. @voice
= Una vez me alegré de un estornudo suyo. Un segundo. Sigue siendo el peor gol que me han metido.
< So she blew her nose, the referee looked at his watch, and I put it straight down the middle. She never moved. It hit her in the FACE.
= Así que se sonó, el árbitro miró el reloj y yo tiré por todo el centro. Ni se movió. Le dio en la CARA.
? But that's YOUR save! [2]
= ¡Pero si esa atajada es TUYA!
  < I know. I taught her that. I should have read my own notebook.
  = Ya lo sé. Se la enseñé yo. Debí leer mi propia libreta.
? So you lost? [1]
= Entonces, ¿perdieron?
  < Five-four. I was the first one up the hill to hug her. I think I was still offside.
  = Cinco a cuatro. Fui la primera en subir a abrazarla. Creo que todavía estaba en fuera de juego.
< There's a photo. Two keepers in the mud, with the same ball maker's name on both foreheads. It's on both our fridges.
= Hay una foto. Dos porteras en el fango, con la marca del balón en las dos frentes. Está en las dos neveras.
? Do you regret waiting? [1]
= ¿Te arrepientes de esperarla?
  < We've studied the replay from every angle. No.
  = Estudiamos la repetición desde todos los ángulos. No.
? What did the crowd do? [2]
= ¿Y la grada?
  < They didn't know which end to cheer, so they carried the goat round.
  = No sabían a cuál de las dos aplaudir, así que sacaron en hombros al burro.
? You're my player of the match. [3]
= Para mí, la jugadora del partido.
  < And the award goes to... her? Folks, she has no speech. All she has is a flat nose.
  = Y el premio es para... ¿ella? Señoras y señores, no trae discurso. Solo trae la nariz aplastada.
< And when the hill had emptied, you unrolled your banner. "WHO SHOOTS FIRST?" Sunday, at the top. You'll get your answer. @voice @gate
= Y cuando ya no quedaba nadie, desenrollaste la pancarta. «¿QUIÉN TIRA PRIMERO?». El domingo, arriba de la cuesta. Allí te contesto.
< Goals: one. At the top of the hill, Vega leaves her line. She'd never done that for anybody. We apologise for the loss of sound.
= Goles: uno. En lo alto de la cuesta, Vega sale de su raya. No lo había hecho por nadie. Pedimos disculpas por la pérdida de sonido.

chapter 10
> Who won?
= ¿Quién ganó?
< It goes to extra time. And what a day for the networks: Radio Alba wants Vega, on the microphone, on Saturdays. For money!
= Hay prórroga. Y qué día para las ondas: Radio Alba quiere a Vega, al micrófono, los sábados. ¡Pagando!
? You were born for it! [2]
= ¡Naciste para eso!
  < That's what mami said! She had the doctor on tape! "It's a girl, and she's SHOUTING!"
  = ¡Eso dice mami! ¡Tiene grabado al médico! «¡Es niña, y está GRITANDO!».
? But you play on Sundays. [1]
= Pero los domingos juegas.
  < And on Saturdays I talk. Seven days, two jobs, one mouth. The experts are worried.
  = Y los sábados narro. Siete días, dos trabajos y una sola boca. Los expertos están preocupados.
< First match: I did both teams, the referee, and a dog. The phone rang all night. A taxi driver had stopped on a bridge to listen.
= Primer partido: narré a los dos equipos, al árbitro y a un perro. El teléfono no paró. Un taxista se detuvo en un puente a escuchar.
> I heard it. The part about the hill, too.
= Lo oí. También lo de la cuesta.
< It was half-time, there were four minutes to fill. I may have mentioned us. I may have mentioned us in slow motion.
= Era el descanso y había que llenar cuatro minutos. Puede que nos mencionara. Puede que nos mencionara a cámara lenta.
< You aren't laughing. Folks, the other team isn't laughing. Vega goes home, she puts on the rice, she... Hello? Studio? @gate
= No te ríes. Señoras y señores, el otro equipo no se ríe. Vega se va a casa, pone el arroz y... ¿Aló? ¿Estudios?
< There's nobody there. In my head. I made rice, and nobody said a thing. I think she's ashamed. I know I am.
= No hay nadie. En mi cabeza. Hice arroz, y nadie dijo nada. Creo que le da vergüenza. A mí me da.

chapter 11
? Maybe you're just tired. [1]
= Igual es cansancio.
  < I slept ten hours. Nobody introduced the dreams.
  = Dormí diez horas. Los sueños salieron sin presentar.
? What's it like? [2]
= ¿Cómo es?
  < Like a stadium on a Monday. You can hear the flags.
  = Como un estadio un lunes. Se oyen las banderas.
< I've had her since I was six. We moved house a lot, and I was scared, so I did the commentary.
= La tengo desde los seis años. Nos mudábamos mucho y me daba miedo, así que narraba.
< "And the new girl comes in." With her, it was a match.
= «Y entra la niña nueva». Con ella, era un partido.
< And now I sell her on Saturdays, and there's none left for the week. Who am I, if nobody says so? @voice
= Y ahora la vendo los sábados, y no me queda para la semana. ¿Quién soy yo, si no lo dice nadie?
? I can tell you [3] : You're the one who says "bless you" before a penalty.
= Te lo digo yo : Eres la que dice «salud» antes de tirar un penal.
  < ...I looked round to see whom you meant. There was only me. So I stood up a bit straighter.
  = ...Miré alrededor a ver de quién hablabas. Solo estaba yo. Así que me puse más derecha.
? Give up the radio. [1]
= Deja la radio.
  < I thought of it. But there's a taxi on a bridge.
  = Lo pensé. Pero hay un taxi en un puente.
? Sit with me and say nothing. [2]
= Siéntate conmigo, sin hablar.
  < For how long? ...Forty minutes? I didn't know you could do that with a person.
  = ¿Cuánto rato? ...¿Cuarenta minutos? No sabía que eso se pudiera hacer con alguien.
< That hill was ours, and I gave it away for four minutes of half-time. I don't know how you get a thing like that back.
= Esa cuesta era tuya y mía, y la regalé por cuatro minutos de descanso. No sé cómo se recupera una cosa así.
< On Saturday it's the league final. Greta's in goal for Alba, and I have to be neutral. I've practised on the cactus. @gate
= El sábado es la final de liga. Greta está en la portería del Alba y yo tengo que ser neutral. Ensayé con el cactus.
< Minute 88. One-nil up. A cross comes in, a nothing, a sandwich of a ball. And it goes through her hands. GRETA'S hands.
= Minuto 88. Ganan uno a cero. Llega un centro, una nada, un pase de merienda. Y se le va de las manos. A GRETA.

chapter 12
> What did you say on air?
= ¿Qué dijiste al aire?
< Nothing. For a whole throw-in. It's a record. The whole town could hear me breathe. And then somebody started to talk, and it was me.
= Nada. Lo que dura un saque de banda. Es récord. Toda la ciudad me oyó respirar. Y entonces alguien empezó a hablar, y era yo.
? Who else? [1]
= ¿Y quién iba a ser?
  < No, but me. Not her. In the voice that I use for rice.
  = No, pero yo. No ella. Con la voz de hacer arroz.
? What did you tell them? [2]
= ¿Qué les dijiste?
  < I didn't tell them. I forgot they were there.
  = A ellos, nada. Se me olvidó que estaban.
< I said: "That's my friend. She makes toast for me when I lose. She has a cold, and she's hiding it again."
= Dije: «Esa es mi amiga. Me hace tostadas cuando pierdo. Tiene catarro y lo está escondiendo otra vez».
< "Greta, get up, flaca. It's only a ball." @voice
= «Greta, levántate, flaca. Es solo un balón».
< There's a radio behind every goal. She HEARD me. She got up, she found my window, way up there, and did something with her hands. @gate
= Detrás de cada portería hay un radio. Me OYÓ. Se levantó, buscó mi ventana, allá arriba, e hizo algo con las manos.
< She was buttering toast. In the air. With her gloves on.
= Estaba untando una tostada. En el aire. Con los guantes puestos.
? And did they win? [1]
= ¿Y ganaron?
  < On penalties. She stood still for the last one. In the FACE. It's a school now.
  = Por penales. En el último se quedó quieta. En la CARA. Eso ya es escuela.
? Are you fired? [2]
= ¿Te echaron?
  < They want me to do it every week. "The one who knows them." I'm to bring toast.
  = Quieren que lo haga todas las semanas. «La que las conoce». Tengo que llevar tostadas.
< I filled half-time with a recipe for rice. The taxi driver's tried it. And the loud one's back. I told her, "You can have the matches."
= El descanso lo llené con una receta de arroz. El taxista ya la hizo. Y volvió la gritona. Le dije: «Tú quédate con los partidos».
> And who has the rest?
= ¿Y el resto?
< I do. I'm trying it out. I'm on the hill. It's evening. You're next to me, chewing. It isn't breaking news. It's not even news.
= Yo. Lo estoy probando. Estoy en la cuesta. Atardece. Estás a mi lado, masticando. No es última hora. No es ni noticia.
? How does it feel? [2]
= ¿Qué tal se siente?
  < Small. Like holding an egg. I don't want to shout near it.
  = Chiquito. Como tener un huevo en la mano. No quiero gritar cerca.
? May I have a replay? [3]
= ¿Me lo repites?
  < There isn't one. It only happens once. You have to look. ...You WERE looking.
  = No hay repetición. Pasa una sola vez. Hay que mirar. ...ESTABAS mirando.
? What's the score? [1]
= ¿Cómo va el marcador?
  < Nobody's counting. The goat's on the pitch. It's lovely.
  = Nadie cuenta. El burro está en la cancha. Qué bonito.
< I like you. That's me saying it, not Vega. And there isn't a microphone for miles. @voice
= Me gustas. Lo digo yo, no Vega. Y no hay un micrófono en kilómetros.
