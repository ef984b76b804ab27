character 5 Mara
open
< A stranger will bring you joy. @voice
= Una desconocida te traerá alegría.
< That's me. I'm the stranger. No pressure on either of us.
= Soy yo. La desconocida. Sin presión, ¿eh?

chapter 1
< I'm Mara. I write the slips inside fortune cookies.
= Soy Mara. Escribo los papelitos de las galletas de la suerte.
? That's a real job? [1]
= ¿Eso es un trabajo?
  < You have my mother's eye for detail.
  = Tienes el mismo ojo clínico que mi madre.
? You owe me a voyage. [2] : Then you owe me a long voyage and great wealth.
= Me debes un viaje : Pues me debes un largo viaje y una gran fortuna.
  < I never said when. That's the whole craft.
  = No dije cuándo. Ahí está todo el oficio.
? Did you foresee me? [3]
= ¿Me viste venir?
  < No. I only write believable things.
  = No. Solo escribo cosas creíbles.
< I work for Mr Bao, the dumpling man at the night market. Best office in town.
= Trabajo para el señor Bao, el de las empanadillas del mercado nocturno. La mejor oficina de la ciudad.
< #1
? I can smell it from here. [1]
= Lo huelo desde aquí.
  < That may be my jumper. Dogs follow me home.
  = Puede que sea mi jersey. Los perros me siguen hasta casa.
? Nice wink. [2]
= Bonito guiño.
  < Thanks. It was chilli steam, but I'm keeping the credit.
  = Gracias. Era vapor de guindilla, pero me apunto el tanto.

chapter 2
< There's one rule. Twelve words at most, or it won't fit the cookie.
= Hay una sola regla: doce palabras como mucho, o no cabe en la galleta.
< Test reader needed. "You will find it in the other coat."
= Necesito tu opinión. «Lo encontrarás en el otro abrigo».
? Deep. [1]
= Qué profundo.
  < It depends on the coat.
  = Depende del abrigo.
? ...I just did. [2]
= ...Pues acabo de encontrarlo.
  < Works four times in five. It's my greatest hit.
  = Acierta cuatro de cada cinco veces. Es mi gran éxito.
< Now, research. You crack one open tonight, and it's guaranteed to come true.
= Ahora, trabajo de campo. Esta noche abres una y está garantizado que se cumple.
< What do you hope it says?
= ¿Qué te gustaría que pusiera?
? "Nobody noticed." [1]
= «Nadie se dio cuenta».
  < Oh, that's lovely. That's a warm bath. I'm stealing it.
  = Ay, qué bonito. Es como un baño caliente. Te lo robo.
? "She'll write back." [2]
= «Ella te contestará».
  < That one's cheating. It came true while I was reading it.
  = Eso es trampa. Se ha cumplido mientras lo leía.
< I know what mine would say. It's to do with a drawer. Oh, Mr Bao's waving a ladle. @gate
= Yo sé qué pondría en la mía. Tiene que ver con un cajón. Uy, el señor Bao agita el cucharón.
< Sixty fortunes due by noon and I've got "beware". Help.
= Tengo que entregar sesenta a mediodía y solo llevo «cuidado». Socorro.

chapter 3
< #2
< This is my thinking face. It costs two cocoas an hour. @voice
= Esta es mi cara de pensar. Consume dos chocolates por hora.
> Where do you get your ideas?
= ¿De dónde sacas las ideas?
< I look at somebody and write what I'd tell them if I were brave.
= Miro a alguien y escribo lo que le diría si me atreviera.
< Man by the window, typing and deleting. "Send it. The comma is fine."
= Señor junto a la ventana, escribe y borra. «Mándalo. La coma está bien».
< Your go. Woman with two coffees, one going cold.
= Te toca. Mujer con dos cafés; uno se está enfriando.
? "Drink both." [1]
= «Tómate los dos».
  < Practical AND a philosophy. That's number two.
  = Práctico, y además es una filosofía. Ya van dos.
? "They're only parking." [2]
= «Solo está aparcando».
  < Aw. And look, here he comes, with a ticket. You have the gift.
  = Oh. Y mira, ahí llega, con una multa. Tienes el don.
< Mr Bao checks them all. He has rejected only one: "That wasn't pork."
= El señor Bao los revisa todos. Solo me ha rechazado uno: «Eso no era cerdo».
? Censorship! [2]
= ¡Censura!
  < It was TOFU. It was meant to be reassuring.
  = Era TOFU. Pretendía ser tranquilizador.
? How many have you done? [1]
= ¿Cuántos llevas?
  < Nine thousand. I'm the most widely eaten author in the country.
  = Nueve mil. Soy la autora más devorada del país.

chapter 4
> So what's in the drawer?
= ¿Y qué hay en el cajón?
< You remembered. How inconvenient.
= Te acuerdas. Qué fastidio.
< My novel. I've been at it for five years. Here she is.
= Mi novela. Llevo cinco años con ella. Te la presento.
< #3
? How long is it? [1]
= ¿Cuánto llevas?
  < With or without the title?
  = ¿Contando el título o sin contarlo?
? Read me the start. [2]
= Léeme el principio.
  < Good news: that's also the middle.
  = Buenas noticias: también es el nudo.
< "On the morning when she finally left, Ada noticed the door was"
= «La mañana en que por fin se fue, Ada vio la puerta»
> Was what?
= ¿Y cómo estaba la puerta?
< That's twelve words.
= Van doce palabras.
< I get to twelve and my hand stops like a pony at its own gate. @voice
= Llego a doce y la mano se me para, como un burro delante de su cuadra.
< At college I read out a story once. The teacher yawned at word thirteen. I counted.
= En la facultad leí una vez un cuento en voz alta. El profesor bostezó en la palabra trece. Las conté.
? Maybe he was just tired. [1]
= Igual solo tenía sueño.
  < He did have newborn twins. I don't see what that has to do with it.
  = Acababa de tener gemelos, sí. No veo qué tiene que ver.
? You text longer than that. [2]
= A mí me escribes más largo.
  < That doesn't count, that's just talking to you. Huh. Don't make it weird.
  = Eso no cuenta, eso es hablar contigo. Anda. No le des vueltas.
? I'd stay for thirteen [3] : I'd stay for word thirteen. And the ten thousand after.
= Yo me quedaría a la trece : Yo me quedaría a la palabra trece. Y a las diez mil siguientes.
  < I'm putting my face in the notebook for a bit. There's plenty of room.
  = Voy a meter la cara en el cuaderno un ratito. Sitio hay de sobra.
< Anyway, slips are safe. Nobody takes a biscuit seriously. Hang on, there's a letter for me? @gate
= En fin, los papelitos no tienen peligro. Nadie se toma en serio una galleta. Espera, ¿una carta para mí?
< Somebody took a biscuit seriously.
= Alguien se ha tomado en serio una galleta.

chapter 5
< "Dear Cookie Person. In March you told me: Leave. You already know where to."
= «Estimada persona de las galletas: en marzo me dijo usted "Vete. Ya sabes adónde"».
< "So I have left the bank, after 26 years. I should like a word. Mrs Lindqvist."
= «Así que he dejado el banco, tras 26 años. Quisiera hablar con usted. Sra. Lindqvist».
? That's wonderful! [1]
= ¡Qué maravilla!
  < "A word" is never wonderful. It's what headmistresses want. And that slip was meant for a WASP.
  = «Hablar con usted» nunca es una maravilla. Es lo que dicen las directoras. Y ese papelito era para una AVISPA.
? Who was it meant for? [2]
= ¿Para quién lo escribiste?
  < A WASP. There was a wasp in my room.
  = Para una AVISPA. Tenía una avispa en el cuarto.
< She had a pension. She had a lanyard. And I took it all away between two cocoas.
= Tenía plan de pensiones. Tenía plaza de garaje. Y yo se lo he quitado entre dos chocolates.
> She made her own choice.
= La decisión fue suya.
< Nine thousand slips. What if they ALL did it?
= Nueve mil papelitos. ¿Y si me han hecho caso TODOS?
< I once wrote "Buy the goose."
= Una vez escribí «Compra el ganso».
? I have seen more geese about. [2]
= Sí que se ven más gansos.
  < This is not the time to be funny, and that was very funny.
  = No es momento de hacer gracia, y ha tenido mucha gracia.
? Breathe. Have a dumpling. [1]
= Respira. Cómete algo.
  < I've had eleven. I'm panicking on a full stomach.
  = Llevo once empanadillas. Es pánico con el estómago lleno.

chapter 6
< I need to go and read everything I've ever written, for dangerous verbs. @gate
= Tengo que releer todo lo que he escrito en mi vida, en busca de verbos peligrosos.
< It's ALL dangerous verbs. I told four hundred people to "jump".
= Son TODOS verbos peligrosos. Les dije «salta» a cuatrocientas personas.
< I've gone over to safe ones. "Results may vary." "Consult a professional."
= Me he pasado a los inofensivos. «Los resultados pueden variar». «Consulte a un profesional».
< "This is a cookie."
= «Esto es una galleta».
? Hard to argue with. [1]
= Difícil de rebatir.
  < One man did. He says it's technically a wafer.
  = Pues uno lo ha hecho. Dice que técnicamente es un barquillo.
? Those aren't you. [2]
= Esos no son tuyos.
  < That's their great advantage.
  = Esa es su gran ventaja.
< The regulars have noticed. A taxi driver read his twice and asked if I was ill.
= Los habituales lo han notado. Un taxista leyó el suyo dos veces y preguntó si estaba enferma.
? They miss you. [2]
= Te echan de menos.
  < They don't know I exist. They miss the biscuit's personality.
  = No saben que existo. Echan de menos la personalidad de la galleta.
? Try one real one. [1]
= Prueba con uno de verdad.
  < I got as far as "You" and thought: who am I to say?
  = Llegué hasta «Tú» y pensé: ¿quién soy yo para decirlo?
< Last night I couldn't even do those. I handed in sixty blanks.
= Anoche no me salieron ni esos. Entregué sesenta en blanco.
> What did Mr Bao say?
= ¿Qué dijo el señor Bao?
< He baked them. People thought it was Zen. One woman cried. I can't even do NOTHING safely.
= Los horneó. La gente pensó que era zen. Una señora lloró. Ni la NADA me sale inofensiva.
< So I've handed in my pencil and gone for a walk. Naturally it's raining.
= Así que he entregado el lápiz y he salido a andar. Llueve, cómo no.
< #4
? Go and see her. [1]
= Ve a verla.
  < Four words. You're getting good, and I hate it.
  = Tres palabras. Vas aprendiendo, y me da rabia.
? Here's one for you [3] : Here's a slip for you: "The letter is kinder than you think."
= Tengo uno para ti : Un papelito para ti: «La carta es más amable de lo que crees».
  < Nobody's ever written me one. It goes right IN. They should come with a warning.
  = Nunca me habían escrito uno. Entra hasta el FONDO. Deberían llevar un aviso.
? Good coat, at least. [2]
= Al menos el chubasquero es bonito.
  < It's the other coat. Guess what was in it. Her letter.
  = Es el otro abrigo. Adivina qué había dentro. Su carta.
< There's an address on the back of the letter. It's the last stop of the 9. And here comes a 9. @gate
= Detrás de la carta hay una dirección. Es la última parada del 9. Y por ahí viene un 9.
< I'm outside. It's worse than I thought. She lives in a house with no walls.
= Estoy fuera. Es peor de lo que pensaba. Vive en una casa sin paredes.

chapter 7
> Mara, is it a greenhouse?
= Mara, ¿no será un invernadero?
< It may be a greenhouse.
= Puede que sea un invernadero.
< There's a woman in it, covered in earth, singing. Ruin has turned her mind.
= Dentro hay una mujer llena de tierra, cantando. La ruina le ha trastornado el juicio.
? Or she's happy. [2]
= O es feliz.
  < At her age? On a weekday?
  = ¿A su edad? ¿Entre semana?
? Knock. Gently, it's glass. [1]
= Llama. Flojito, que es cristal.
  < I've been rehearsing an apology. It's twelve words and nine are "sorry".
  = Traigo una disculpa ensayada. Son doce palabras y nueve son «perdón».
< She's seen me. She's coming. She has a TROWEL.
= Me ha visto. Viene hacia aquí. Lleva una PALA.
< ...I've been hugged. I have two muddy hands on my back.
= ...Me ha abrazado. Tengo dos manos de barro en la espalda.
< She grows pansies now. She'd had the resignation in her bag for six years.
= Ahora cultiva pensamientos. Llevaba seis años con la dimisión en el bolso.
< She says a cookie can't push anybody. It can only be standing there when they're ready.
= Dice que una galleta no empuja a nadie. Solo puede estar ahí cuando a uno le llega el día.
? Will you mention the wasp? [2]
= ¿Le contarás lo de la avispa?
  < I did. She asked if it got out all right.
  = Se lo he contado. Preguntó si consiguió salir.
? So what was "the word"? [1]
= ¿Y de qué quería hablar?
  < It was "thanks". She's from banking, she didn't like to put it in writing.
  = De darme las gracias. Viene de la banca, no quería dejarlo por escrito.
< Now she's gone to fetch something. She says I'd better sit on a sack. @gate
= Ha ido a buscar una cosa. Dice que mejor me siente en un saco.
< She kept them. Every slip. Dumplings daily for three years.
= Los guardó. Todos los papelitos. Tres años cenando empanadillas.

chapter 8
< #5
< A thousand and four, in a pickle jar, with the dates on the back.
= Mil cuatro, en un tarro de pepinillos, con la fecha por detrás.
< She laid them out in order along the bench and said: "I've so enjoyed following her."
= Los puso en orden sobre la mesa y dijo: «Me ha encantado seguirle la pista a la chica».
> Following whom?
= ¿A qué chica?
< That's what I said. Listen. "A new town is only streets you haven't cried on."
= Eso dije yo. Escucha. «Una ciudad nueva: calles donde aún no has llorado».
< "Call your mother." "Do not call him." "Well, now you know."
= «Llama a tu madre». «A él no lo llames». «Bueno, pues ya lo sabes».
? It's your diary. [1]
= Es tu diario.
  < I thought I was looking at strangers. I was looking in the café window.
  = Creía que miraba a desconocidos. Miraba mi reflejo en el cristal del café.
? Am I in it? [2]
= ¿Y salgo yo?
  < "Someone will ask about the drawer. Let them." She wants to know who you are.
  = «Alguien preguntará por el cajón. Déjale». Quiere saber quién eres.
< It has a beginning and a middle. It has a villain, briefly, in the second autumn.
= Tiene planteamiento y nudo. Tiene hasta un villano, brevemente, el segundo otoño.
< It's eight thousand words. I wrote a BOOK. By accident. In biscuits. @voice
= Son ocho mil palabras. He escrito un LIBRO. Sin querer. En galletas.
? Nobody yawned. [2]
= Y nadie bostezó.
  < She came back every day for the next page. With sauce.
  = Volvía cada día a por la página siguiente. Con salsa.
? What will you call it? [1]
= ¿Cómo se titulará?
  < "The Other Coat." It's where everything turned out to be.
  = «El otro abrigo». Al final todo estaba ahí.

chapter 9
< I asked for my pencil back. Mr Bao had it behind his ear the whole time.
= He pedido que me devuelvan el lápiz. El señor Bao lo llevaba en la oreja todo el rato.
< Then I went home and opened the drawer. I know about the door now.
= Luego fui a casa y abrí el cajón. Ya sé lo de la puerta.
> Word thirteen?
= ¿La palabra trece?
< "Open."
= «Abierta».
< Five years. It was open the whole time. The silly woman only had to push. @voice
= Cinco años. Estuvo abierta todo el tiempo. La muy boba solo tenía que empujar.
? And word fourteen? [1]
= ¿Y la catorce?
  < I'm on page nine. She's met a goose.
  = Voy por la página nueve. Ha conocido a un ganso.
? Worth the wait. [2]
= Ha valido la espera.
  < It's a very ordinary word. I keep going back to look at it.
  = Es una palabra de lo más corriente. No paro de volver a mirarla.
< I've had one cookie baked specially. An edition of one. It's waiting at the stall.
= He encargado una galleta especial. Tirada de un ejemplar. Te espera en el puesto.
? Give me a hint. [1]
= Dame una pista.
  < Your lucky number is a table for two.
  = Tu número de la suerte es una mesa para dos.
? I already have my fortune [3] : I don't need the cookie. I've got the author.
= Mi suerte ya la tengo : No necesito la galleta. Tengo a la autora.
  < Nine words. You've beaten me at my own trade and I've never been so pleased.
  = Ocho palabras. Me ganas en mi propio oficio y nunca me alegré tanto.
< Dusk, under the red lanterns. And for heaven's sake don't eat the slip. @continuation
= Al anochecer, bajo los farolillos rojos. Y, por lo que más quieras, no te comas el papelito.
< Mrs Lindqvist has gone behind my back. To a PUBLISHER.
= La señora Lindqvist ha ido a mis espaldas. A una EDITORIAL.

chapter 10
> What did they say?
= ¿Y qué han dicho?
< Yes. They said yes. She used to hold their overdraft, but she swears that's unrelated.
= Que sí. Han dicho que sí. Ella les llevaba los descubiertos, pero jura que no tiene nada que ver.
< It's printed. It has a spine. I've never had a spine!
= Ya está impreso. Tiene lomo. ¡Y no es de cerdo!
< And no, I'm still not telling you what was in your cookie. There was one copy, and I asked for one thing. You ate it.
= Y no, sigo sin decirte qué ponía en tu galleta. Era ejemplar único, y te pedí una sola cosa. Te lo comiste.
? I want a signed one. [2]
= Quiero uno firmado.
  < You're on page five already. Under "For".
  = Ya sales en la página cinco. Detrás de «Para».
? I sense a but. [1]
= Intuyo un pero.
  < You should be in the cookie business.
  = Deberías dedicarte a las galletas.
< They want a reading. At the library. Aloud, with my mouth, for twenty minutes.
= Quieren una lectura. En la biblioteca. En voz alta, con mi boca, veinte minutos.
< And I've seen the list. Row two. My old teacher. The yawner.
= Y he visto la lista. Fila dos. Mi antiguo profesor. El del bostezo.
? He may have slept since. [2]
= Puede que ya haya dormido.
  < True. He's had five years to lie down. That makes it a fair fight.
  = Cierto. Ha tenido cinco años para echarse un rato. Será un combate justo.
? Read it twelve at a time. [1]
= Léelo de doce en doce.
  < Like crossing a river on stones. That might actually work.
  = Como cruzar un río de piedra en piedra. Hasta podría funcionar.

chapter 11
< Tonight's the night. I'm hiding in Local History. Nobody ever comes here.
= Es esta noche. Estoy escondida en Historia Local. Aquí no viene nunca nadie.
< They put out thirty chairs. There are people on the stairs. They're all holding something.
= Han puesto treinta sillas. Hay gente en la escalera. Todos llevan algo en la mano.
> Holding what?
= ¿Qué llevan?
< Slips. Out of wallets and phone cases. One's laminated. They KEPT them.
= Papelitos. Sacados de carteras y fundas de móvil. Uno está plastificado. Los GUARDARON.
< There's the comma man. He's with somebody! And, oh no. Somebody has brought a goose.
= Ahí está el de la coma. ¡Viene acompañado! Y, ay, no. Alguien ha traído un ganso.
? Does he look happy? [2]
= ¿Se le ve contento?
  < They both do. They have matching scarves.
  = A los dos. Llevan bufandas a juego.
? They already like you. [1]
= Ya les gustas.
  < In small doses. People like wasabi, too, and nobody wants twenty minutes of it.
  = En dosis pequeñas. También gusta el wasabi, y nadie pide veinte minutos.
< I've nine thousand slips out there, and the only one I'm thinking of is the one that nobody has read. How did it taste, anyway?
= Ahí fuera hay nueve mil papelitos, y yo solo pienso en el único que no ha leído nadie. ¿A qué sabía, por lo menos?
< Mr Bao has just pushed a cookie through the shelf. He's never written one in his life. @gate
= El señor Bao me acaba de pasar una galleta por la estantería. No ha escrito una en su vida.
< It said: "Go on." He's a natural. So I went on.
= Ponía: «Anda, tira». Tiene talento. Así que tiré.

chapter 12
< #6
> Did anybody yawn?
= ¿Ha bostezado alguien?
< The goose. And I thought: well, he's had a long day. And I just kept reading.
= El ganso. Y pensé: bueno, habrá tenido un día largo. Y seguí leyendo sin más.
< Then the teacher came up. He remembered my story. He'd always wondered how it ended.
= Luego se acercó el profesor. Se acordaba de mi cuento. Siempre quiso saber cómo acababa.
? You never finished it? [1]
= ¿No lo terminaste?
  < Apparently I ran out of the room. I'd edited that part.
  = Por lo visto salí corriendo del aula. Esa parte la había suprimido.
? Five years, for a yawn. [2]
= Cinco años por un bostezo.
  < I know. But I got nine thousand cookies and you out of it.
  = Ya. Pero he sacado nueve mil galletas y a ti.
< So. This is what was in your cookie. Uncut, this time. It won't fit in anything. Mr Bao suggests a loaf.
= En fin. Esto es lo que ponía en tu galleta. Ahora, sin recortar. No cabe en ningún sitio. El señor Bao sugiere una hogaza.
< "You will be loved by somebody who talks too much, for much longer than twelve words, starting now." @voice
= «Te va a querer alguien que habla demasiado, durante mucho más de doce palabras, a partir de ahora mismo».
? I didn't count. [2]
= No las he contado.
  < Neither did I. First time ever.
  = Yo tampoco. Por primera vez.
? Go on. [1]
= Anda, sigue.
  < Oh, I intend to.
  = Uy, esa es la idea.
< Same table, same lanterns. Bring the other coat. I've left something in it.
= Misma mesa, mismos farolillos. Trae el otro abrigo. Te he dejado algo dentro.
