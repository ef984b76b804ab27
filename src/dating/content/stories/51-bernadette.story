character 51 Bernadette
open
< It was past midnight when the stranger walked into my phone. I knew the type. Trouble, with thumbs.
= Pasaba de medianoche cuando aquel perfil entró en mi móvil. Conocía el género: problemas con pulgares.
< Hang on, that's my toast.
= Espera, que me saltan las tostadas.

chapter 1
< Bernadette Campbell, private investigator. I'm having you looked into. It's only manners.
= Bernadette Campbell, detective privada. Te estoy investigando. Por educación.
< #1
? What have you got on me? [1]
= ¿Qué tienes contra mí?
  < You say "on my way" from the shower. And you've a drawer of cables that fit nothing.
  = Dices «ya salgo» desde la ducha. Y tienes un cajón de cables que no son de nada.
? I want my lawyer. [2]
= Quiero hablar con mi abogado.
  < The suspect had a mouth. I liked that. I wrote it down in the good pen.
  = Tenía respuesta para todo. Me gustó. Lo apunté con el boli bueno.
< The rest comes by post. Then I'll know how this ends. Nineteen romances, nineteen solved. Not one got as far as pudding.
= El resto llega por correo. Entonces sabré cómo acaba esto. Diecinueve romances, diecinueve resueltos. Ninguno llegó al postre.
? Does that ever go well? [1]
= ¿Y eso te funciona?
  < You save a great deal on dinners.
  = Se ahorra muchísimo en cenas.
? I might surprise you. [2]
= Igual te sorprendo.
  < The stranger said it without blinking. I wrote down the time.
  = Lo dijo sin pestañear. Apunté la hora.
< Nobody has surprised me since 1994. And that was a wasp.
= A mí no me sorprende nadie desde 1994. Y fue una avispa.
< The phone screamed. A widow, a missing heir, an open window. I reached for my coat. @gate
= El teléfono aulló. Una viuda, un heredero desaparecido, una ventana abierta. Cogí la gabardina.
< I cornered him on the roof of the bank. He'd been living a double life. Two dinners a night.
= Lo acorralé en el tejado del banco. Llevaba una doble vida. Dos cenas cada noche.

chapter 2
< #2
> The heir is a cat.
= El heredero es un gato.
< They're always cats. Twenty years I've waited for one real mystery.
= Siempre son gatos. Veinte años esperando un misterio de verdad.
? Does it pay, at least? [1]
= ¿Al menos pagan bien?
  < She's on a pension. I told her my printer was broken and the bill would follow.
  = Es pensionista. Le dije que tenía la impresora rota y que ya le llegaría la factura.
? What did you charge her? [2]
= ¿Cuánto le has cobrado?
  < Can't print the bill. Printer's broken. It breaks whenever somebody cries.
  = No puedo hacer la factura. La impresora. Se rompe cada vez que alguien llora.
< I climbed my stairs alone, as I do everything, with a knee that clicks.
= Subí mi escalera sola, como lo hago todo, con una rodilla que cruje.
< Wait. What day is it? Thursday. There's something on my mat again.
= Un momento. ¿Qué día es? Jueves. Otra vez hay algo en mi felpudo.
< It was still warm. Somebody in this town wants me to have soup. @voice
= Aún estaba caliente. Alguien en esta ciudad quiere que yo tome sopa.

chapter 3
< #3
< Pumpkin, in a jar. Fourteen Thursdays running, ever since I had that cough. No note. No prints. Croutons on the side.
= De calabaza, en tarro. Catorce jueves seguidos, desde que tuve aquella tos. Sin nota. Sin huellas. Picatostes aparte.
? Don't eat the evidence. [1]
= No te comas las pruebas.
  < The lab needed a sample. The lab had seconds.
  = El laboratorio necesitaba una muestra. El laboratorio repitió.
? Maybe somebody likes you. [2]
= Igual le caes bien a alguien.
  < My informant was green. Nobody dices a carrot that small without wanting something.
  = Cuánta inocencia. Nadie pica tan fina una zanahoria sin querer algo a cambio.
? Take me on as your partner [3] : There's your real mystery. You'll need a partner.
= Fíchame para el caso : Ahí tienes tu misterio. Vas a necesitar a alguien al lado.
  < I work alone, I said. But I'd already moved the laundry off the other chair.
  = Trabajo sola, dije. Pero ya había quitado la colada de la otra silla.
> What do we know about the cook?
= ¿Qué sabemos de quien cocina?
< Left-handed. Also right-handed. Polish, Ghanaian, and once, I think, nine years old.
= Usa la zurda. También la diestra. Es de Polonia, de Ghana y una vez, creo, tenía nueve años.
< A master of disguise. I'll be behind the bins with a camera for as many Thursdays as it takes.
= Un genio del disfraz. Estaré tras los contenedores con la cámara los jueves que haga falta.
< #4
? You're under a street lamp. [1]
= Estás debajo de una farola.
  < It's called atmosphere. Also I've brought a crossword.
  = Se llama ambiente. Y además me he traído un crucigrama.
? Wrap up warm, detective. [2]
= Abrígate, detective.
  < Concern. The oldest trick there is. I did up a button.
  = Preocuparse por una. El truco más viejo. Me abroché un botón.
< Footsteps. Slow ones. With a tartan shopping trolley. @gate
= Pasos. Lentos. Con un carrito de la compra de cuadros.
< It was the widow. I leaned on her gently and she sang. There's a LIST.
= Era la viuda. Le apreté un poco y cantó. Hay una LISTA.

chapter 4
> A list of what?
= ¿Una lista de qué?
< Forty-three names, a Thursday each. The baker. The boy with the tortoise. They have a treasurer.
= Cuarenta y tres nombres, a jueves por cabeza. El panadero. El niño de la tortuga. Tienen tesorera.
< It's organised soup. And I can't find what connects them.
= Es sopa organizada. Y no encuentro qué los une.
? How's your printer? [2]
= ¿Qué tal tu impresora?
  < What's that got to do with... Oh. Forty-three bills.
  = ¿Qué tendrá que ver...? Ah. Cuarenta y tres facturas.
? Which of them did you bill? [1]
= ¿A cuántos les cobraste?
  < Well, not the baker, he'd had a bad year. Nor the boy. Nor... Oh.
  = Al panadero no, que tuvo un mal año. Al niño tampoco. Ni a... Ah.
< So it's a debt. Good. I told her they were all paid up and could stop.
= Así que es una deuda. Bien. Le dije que estábamos en paz y que podían parar.
< She hit me with a leek. She said, "We know we can stop, you silly woman."
= Me arreó con un puerro. Dijo: «Ya sabemos que podemos parar, so boba».
? No motive. They love you. [2]
= No hay móvil. Te quieren.
  < That would never stand up in court.
  = Eso no se sostiene ante un juez.
? Make it forty-four [3] : Put me down as number forty-four. And you never even found me a cat.
= Que sean cuarenta y cuatro : Apúntame con el cuarenta y cuatro. Y eso que no te debo ni un gato.
  < The rain ran down the detective's face. Indoors. I must ring the landlord.
  = La lluvia corría por la cara de la detective. Bajo techo. Tendré que llamar al casero.
< They all have dinner on Sundays. There's been a chair for me for years. I need to walk some mean streets. @gate
= Cenan juntos los domingos. Hace años que me ponen silla. Necesito patear los bajos fondos.
< Port Alba has one mean street, and it's been pedestrianised. I'm going to the dinner.
= Los bajos fondos de Puerto Alba son una calle, y la han hecho peatonal. Iré a la cena.

chapter 5
< What does a person do at these things? I've only seen them through a window.
= ¿Qué se hace en esas cosas? Yo solo las he visto por la ventana.
? Bring a dish. [1]
= Lleva algo de comer.
  < Mum's red pea soup. Let them see how it feels.
  = La sopa de alubias de mi madre. Que prueben su propia medicina.
? Ask things you don't know. [2]
= Pregunta algo que no sepas.
  < Without checking first? I'll make Mum's soup, to have something to hide behind.
  = ¿Sin comprobarlo antes? Haré la sopa de mi madre, para tener dónde parapetarme.
< By the way, your file has come. Fat envelope. It's looking at me. Right, I'm ringing their bell. @gate
= Por cierto, ha llegado tu expediente. Un sobre gordo. Me mira. Bueno, llamo al timbre.
< They shouted "surprise". I'd known for days. I screamed anyway. @voice
= Gritaron «sorpresa». Lo sabía desde hacía días. Chillé igual.
< #5
< That's Mum's soup, with the dumplings on top where I can keep an eye on them.
= Esa es la sopa de mi madre, con las bolas de masa arriba, donde pueda vigilarlas.
> That's not a hard-boiled face.
= Esa cara no es de tipa dura.
< Six minutes, tops. Runny in the middle. Tell no one.
= Dura como un flan. Ni una palabra a nadie.

chapter 6
< That left one loose end, in a brown envelope, with your name on it. I poured a ginger beer and got out the paper knife. @gate
= Quedaba un cabo suelto, en un sobre marrón, con tu nombre. Me serví un refresco de jengibre y saqué el abrecartas.
< It's done. I dealt with it the way I should have dealt with all the others.
= Hecho. Lo resolví como debí resolver todos los anteriores.
? So how do we end? [1]
= ¿Y cómo acabamos?
  < No idea. It's under the short leg of the widow's table, sealed.
  = Ni idea. Está calzando la mesa de la viuda, sin abrir.
? Tell me. I don't mind. [2]
= Cuéntamelo. No me importa.
  < I know you don't. That's why it went out with the recycling, sealed.
  = Ya lo sé. Por eso acabó en el contenedor azul, sin abrir.
< Twenty years I wanted a real mystery. Seems a waste to skip to the last page.
= Veinte años queriendo un misterio de verdad. Sería una pena saltar a la última página.
< The Blue Anchor, Friday, nine. I'll be the dame in green.
= El Ancla Azul, el viernes a las nueve. Seré la dama de verde.
? I'll come quietly. [1]
= No opondré resistencia.
  < They all say that. Then they order crisps.
  = Eso dicen todos. Y luego piden patatas fritas.
? I confess: I like you [3] : I'd like to confess now. I like you. I acted alone.
= Confieso: me gustas : Quiero confesar ya. Me gustas. Actué sin cómplices.
  < You had an accomplice. She's forty-five and she's grinning at a toaster.
  = Tuviste una cómplice. Tiene cuarenta y cinco años y le está sonriendo a una tostadora.
> And what happens then?
= ¿Y luego qué pasa?
< She put down the phone. She had no idea what would happen next. She was going to order pudding. @voice @gate
= Dejó el teléfono. No tenía ni idea de lo que iba a pasar. Pensaba pedir postre.
< There was pudding. She had it twice. The case lay on her desk, unsolved, and she liked it there.
= Hubo postre. Lo repitió. El caso seguía sobre su mesa, sin resolver, y allí le gustaba.

chapter 7
> The detective had custard on her nose.
= La detective llevaba natillas en la nariz.
< That's withholding evidence. And there's Thursday's soup: burnt, with the bay leaf still in its packet. None of my regulars did that.
= Eso es ocultar pruebas. Y luego está la sopa del jueves: quemada, y con el laurel en su bolsita. Eso no lo hizo ninguno de los míos.
< I asked them on Sunday. They passed the salt. And now there's a case that I don't want. There's money missing from the soup fund.
= El domingo les pregunté. Se pasaron la sal. Y ahora tengo un caso que no quiero. Falta dinero del fondo de la sopa.
? How much? [1]
= ¿Cuánto?
  < Six euros a week. The perfect crime, for somebody with short arms.
  = Seis euros por semana. El crimen perfecto para alguien de brazos cortos.
? From your friends? [2]
= ¿A tus amigos?
  < Friends. I'd only just got that word out of its box.
  = Amigos. Acababa de sacar esa palabra de la caja.
< Forty-three suspects, and every one of them has fed me. I'd have to look at them the old way again. Under the lamp.
= Cuarenta y tres sospechosos, y todos me han dado de comer. Tendría que volver a mirarlos a la antigua. Bajo la lámpara.
? Look at them the new way [3] : Then look at them the new way. As if you liked them.
= Míralos a la nueva : Pues míralos a la nueva. Como si te cayeran bien.
  < There's no manual for that. I bought a notebook with a kitten on it, and hoped.
  = De eso no hay manual. Compré una libreta con un gatito y crucé los dedos.
? Then don't take it. [2]
= Pues no lo aceptes.
  < And let the treasurer think it's her sums? She's seventy-nine. She's started counting on a rosary.
  = ¿Y que la tesorera crea que son sus cuentas? Tiene setenta y nueve años. Ya suma con el rosario.
? I'll shadow the baker. [1]
= Yo sigo al panadero.
  < You'd come back with éclairs and no leads.
  = Volverías con bollos y sin pistas.
< As for that soup. There were prints on the jar. I washed it, twice. Nineteen times I've found out who it was, and that was that.
= En cuanto a la sopa. El tarro tenía huellas. Lo lavé, dos veces. Diecinueve veces he averiguado quién era, y ahí se acabó todo.
< She put on her hat and went out to look for a thief. It was easier than looking at a jar. @gate
= Se puso el sombrero y salió a buscar a un ladrón. Era más fácil que mirar un tarro.
< I've got him. He's nine. He has a tortoise and a ledger.
= Ya lo tengo. Tiene nueve años, una tortuga y un libro de cuentas.

chapter 8
> A CHILD did it?
= ¿Ha sido un NIÑO?
< Behind the bins, in my old spot. He's better at it than I was. He'd brought a blanket.
= Tras los contenedores, en mi antiguo puesto. Lo hace mejor que yo. Llevaba manta.
< I gave him the stare. He gave me the tortoise to hold. That was the end of the interrogation. @voice
= Le clavé la mirada. Me dio la tortuga para que se la sujetara. Ahí acabó el interrogatorio.
? What's the money for? [2]
= ¿Para qué es el dinero?
  < "It's a secret." I told him I could keep one. "No," he said, "you say everything out loud."
  = «Es un secreto». Le dije que yo sé guardarlos. «No», me dijo, «tú lo vas narrando todo».
? Did the tortoise talk? [1]
= ¿Cantó la tortuga?
  < Not a word in an hour. A professional.
  = Ni una palabra en una hora. Una profesional.
< And then it was Thursday again. This time somebody had taken the bay leaf out of its packet. I found the packet further down.
= Y volvió a ser jueves. Esta vez el laurel iba suelto. La bolsita apareció más abajo.
< But first, the ledger: sixty-six euros, and a picture, cut out, with hearts round it. I went cold. I knew that picture. @gate
= Pero antes, el libro: sesenta y seis euros y una foto recortada, rodeada de corazones. Se me heló la sangre. Yo conocía esa foto.
< It's a printer.
= Es una impresora.

chapter 9
> "Yours is always broken..."
= «Como la tuya siempre está rota...».
< His very words. For twenty years I've lied about one machine, and there's a child robbing widows to mend it.
= Eso me dijo. Veinte años mintiendo sobre una máquina, y un niño desvalijando viudas para arreglarla.
? You'll have to send bills! [1]
= ¡Tendrás que mandar facturas!
  < Forty-three of them. I've seen less crime in a year with two elections.
  = Cuarenta y tres. He visto menos delitos en un año con dos elecciones.
? What did you do? [2]
= ¿Y qué hiciste?
  < I gave him the hat to wear, while I thought.
  = Le puse mi sombrero mientras pensaba.
< I handed him the case. He put the money back himself, on Sunday, and told them why. You never heard so many people look at a ceiling.
= Le pasé el caso a él. El domingo devolvió el dinero y contó el motivo. Nunca he oído a tanta gente mirar al techo.
< Then they bought it all the same. It's purple. I plugged it in. There was one thing I'd always wanted to print.
= Y luego la compraron igual. Es morada. La enchufé. Había una cosa que siempre había querido imprimir.
? "Wanted"? [3] : "Wanted", with my picture?
= ¿«Se busca»? : ¿«Se busca», con mi foto?
  < I'm printing that next. "Reward: pudding." Come quietly, before the baker claims it.
  = Ese lo imprimo después. «Recompensa: postre». Entrégate antes de que la cobre el panadero.
? A bill? [1]
= ¿Una factura?
  < Over my dead body. And that'd be a lovely funeral these days, with soup.
  = Por encima de mi cadáver. Que ahora tendría un entierro precioso, con sopa.
? A menu? [2]
= ¿Un menú?
  < Warm. You've got a nose for this. It's got custard on it, but it's a nose.
  = Caliente. Tienes olfato para esto. Con natillas, pero olfato.
< I printed a label for the jar: "Who are you?" The widow read it, and got out the list. Number forty-four. Your name. "Dreadful cook." @voice @gate
= Imprimí una etiqueta para el tarro: «¿Quién eres?». La viuda la leyó y sacó la lista. Número cuarenta y cuatro: tu nombre. «Cocina fatal».
< She'd eaten every drop of that soup. On Sunday she sat with her back to the door, and knew the step. On Monday something didn't add up.
= De aquella sopa no había dejado ni gota. El domingo se sentó de espaldas a la puerta y conoció el paso. El lunes, algo no cuadró.

chapter 10
> What doesn't add up?
= ¿Qué es lo que no cuadra?
< You, again. You said you were at the dentist's. It isn't soup, this time. You came back smelling of sawdust.
= Tú, otra vez. Dijiste que ibas al dentista. Esta vez no es sopa. Volviste oliendo a serrín.
? It's a very old dentist. [1]
= Es un dentista muy antiguo.
  < Nice try. There was a pencil behind your ear. I looked at the ceiling for twenty minutes, so as not to see which kind.
  = Buen intento. Llevabas un lápiz en la oreja. Miré al techo veinte minutos para no ver de qué clase.
? Are you investigating me? [2]
= ¿Me estás investigando?
  < No. I never even opened your file. I swore off it. I've been clean since the pudding.
  = No. Tu expediente ni lo abrí. Lo he dejado. Llevo limpia desde el postre.
< You've a secret. I'd have it out of you in nine seconds. And I don't want it. I've never not wanted one before. It itches like wool.
= Tienes un secreto. Te lo sacaría en nueve segundos. Y no quiero. Es la primera vez que no quiero. Pica como la lana.
? I can't tell you yet. [2]
= Aún no te lo puedo contar.
  < Good. Don't. "Yet" is already more than she ought to have. She hummed, to drown it.
  = Bien. No lo hagas. Ese «aún» ya es más de lo que debería saber. Tarareó para taparlo.
? Trust me [3] : Trust me till Thursday.
= Fíate de mí : Fíate de mí hasta el jueves.
  < Nobody had ever asked her for that. People asked for photographs. She said yes. Her voice came out a size too small.
  = Nunca le habían pedido eso. Le pedían fotografías. Dijo que sí. La voz le salió una talla más pequeña.
? It's nothing bad. [1]
= No es nada malo.
  < They all say that. Then again, you said it with varnish on your thumb. La la la. I saw nothing.
  = Eso dicen todos. Aunque tú lo has dicho con barniz en el pulgar. La la la. Yo no he visto nada.
< So I called in the boy. The one with the tortoise. I said, "Keep me from finding out." He asked what it paid. @gate
= Así que llamé al niño. Al de la tortuga. Le dije: «Evita que lo descubra». Preguntó a cuánto se pagaba.
< He's confiscated my magnifying glass. He walks in front of me with an umbrella, open, so that I can't see the town.
= Me ha confiscado la lupa. Camina delante de mí con un paraguas abierto, para que no vea la ciudad.

chapter 11
? Is it working? [1]
= ¿Y funciona?
  < I know what kind of umbrella. I know who owned it. I know he's sorry.
  = Sé qué paraguas es. Sé de quién era. Sé que se arrepiente.
? Poor you! [2]
= ¡Pobre!
  < Twenty years I've stared at keyholes. I'd no idea how many there are.
  = Veinte años mirando por cerraduras. No sabía que hubiera tantas.
< The whole town's in on it. The baker went white. The widow dropped a leek. Not one of them can lie to me, and they're all doing it for you.
= Está en el ajo toda la ciudad. El panadero palideció. A la viuda se le cayó un puerro. No saben mentirme, y todos lo hacen por ti.
< And every bit of me was adding it up. Sawdust. Varnish. Screws, brass, two dozen. Somebody had measured my... NO. I sang the anthem. @voice
= Y yo, sumando sin querer. Serrín. Barniz. Tornillos de latón, dos docenas. Alguien había medido mi... NO. Canté el himno.
? Which anthem? [1]
= ¿Qué himno?
  < The first one that came. I think it was Andorra's. A bus stopped for me.
  = El primero que me salió. Creo que el de Andorra. Se me paró un autobús.
? Two more days, detective. [2]
= Dos días más, detective.
  < She'd sat out blizzards. She'd sat out a wedding in a hedge. She had never sat out two days on purpose.
  = Había aguantado ventiscas. Había aguantado una boda dentro de un seto. Nunca había aguantado dos días queriendo.
< Wednesday night. The case lay there, solved but for one piece. I could feel it with my foot. I went to bed and put a hat on my face. @gate
= Miércoles noche. El caso, resuelto a falta de una pieza. La notaba con el pie. Me acosté y me tapé la cara con el sombrero.
< Thursday. They've walked me home with my eyes shut. The boy says there's a step. I know there's a step. There are thirty-nine. They hurt.
= Jueves. Me han traído a casa con los ojos cerrados. El niño dice que hay un escalón. Ya lo sé. Hay treinta y nueve. Duelen.

chapter 12
> Put out your right hand.
= Alarga la mano derecha.
< Wood. It's wood. It's smooth, and it goes up. It goes all the way up.
= Madera. Es madera. Es suave, y sube. Sube hasta arriba.
? It's for your knee. [3]
= Es para tu rodilla.
  < I told you about that knee once. Once. On the first day, in the middle of a cat. And you put it in a file?
  = De esta rodilla te hablé una vez. Una. El primer día, en mitad de un gato. ¿Y lo tenías apuntado?
? It's a banister. [1]
= Es un pasamanos.
  < I know what it is. I'm a detective. I'm just going to stand here and not know it for a bit longer.
  = Ya sé lo que es. Soy detective. Voy a quedarme aquí un rato más sin saberlo.
? I made it myself. [2]
= Lo he hecho yo.
  < I could tell. There's a place by the ninth step where you said a bad word. I can feel it in the grain.
  = Se nota. Hacia el noveno escalón hay un sitio donde dijiste una palabrota. Está en la veta.
< For twenty years she'd climbed those stairs alone, as she did everything. It had never once struck her that a wall has room for a rail.
= Veinte años subió esa escalera sola, como lo hacía todo. Nunca se le había ocurrido que en la pared cabía un pasamanos.
< Then I opened my eyes, and braced myself for the shouting. Nothing. Thirty-nine steps, a rail, and you. You'd sent everybody home. @voice
= Luego abrí los ojos y me preparé para los gritos. Nada. Treinta y nueve escalones, un pasamanos y tú. Los habías mandado a casa.
> You hate surprise parties.
= Odias las fiestas sorpresa.
< It's in my profile. Nobody reads that. ...I was surprised. Me. The last time was in 1994. And I didn't want to kiss the wasp.
= Lo pone en mi perfil. Eso no lo lee nadie. ...Me has sorprendido. A mí. Como en 1994. Solo que a la avispa no quise besarla.
? You could have peeked. [1]
= Podías haber mirado.
  < Any time. Nine seconds. It's the best work I ever didn't do.
  = Cuando quisiera. Nueve segundos. Es el mejor trabajo que no he hecho nunca.
? Thank you for trusting me. [2]
= Gracias por fiarte.
  < It's dreadful. It's like going downstairs in the dark. But there's a rail now.
  = Es espantoso. Es como bajar una escalera a oscuras. Pero ahora hay pasamanos.
? I have more secrets [3] : I've got others, you know.
= Tengo más secretos : Tengo más, ¿sabes?
  < Keep them. Dole them out. One a year, till I'm ninety. I'll hum.
  = Guárdalos. Ve dosificando. Uno al año, hasta los noventa. Yo tararearé.
< She went up the thirty-nine steps. The knee still clicked. Halfway up, she found another hand on the rail, and she didn't check whose. @voice
= Subió los treinta y nueve escalones. La rodilla aún crujía. A la mitad encontró otra mano en el pasamanos, y no comprobó de quién era.
