character 3 Inés
open
< Good day. This is your captain speaking. @voice
= Buenos días. Les habla su capitana.
< Sorry. Habit. Hello. I'm Inés, and I have eleven minutes.
= Perdona, la costumbre. Hola. Soy Inés y tengo once minutos.

chapter 1
< That's how long my ferry takes to cross the harbour. My mate has the wheel.
= Es lo que tarda mi ferri en cruzar el puerto. Al timón va mi segundo.
? I only need ten. [2]
= Me sobra uno.
  < Confident and early. I may faint.
  = Con aplomo y antes de hora. Me va a dar algo.
? And then what? [1] : And after the eleven minutes?
= ¿Y luego? : ¿Y cuando pasen los once minutos?
  < I turn round and do it again. It's a career.
  = Doy la vuelta y repito. Lo llaman carrera profesional.
? Permission to come aboard? [3]
= ¿Permiso para subir a bordo?
  < Nobody ever asks. Granted. Mind the step.
  = Nadie lo pide nunca. Concedido. Cuidado con el escalón.
< Here, so you know who you're dealing with.
= Toma, para que sepas con quién tratas.
< #1
? The uniform suits you. [2]
= Te sienta bien el uniforme.
  < It has had fourteen years to get used to me.
  = Ha tenido catorce años para hacerse a mí.
? Why guard the coffee? [1] : Why are you guarding that coffee?
= ¿Y ese café? : ¿Por qué proteges así el café?
  < Well spotted. We are being watched.
  = Buen ojo. Nos vigilan.

chapter 2
< There is a seagull. Same one, every crossing. I call him the Inspector.
= Hay una gaviota. La misma, en cada travesía. La llamo el Inspector.
< So far he has confiscated 340 sandwiches and a glove.
= Lleva requisados 340 bocadillos y un guante.
? You keep count? [1]
= ¿Llevas la cuenta?
  < I keep a log. Of everything. You're in it already: "09:04, promising."
  = Llevo un cuaderno de bitácora. De todo. Tú ya sales: «09:04, promete».
? Maybe he's in love. [2]
= A lo mejor está enamorado.
  < Then he's like my ex: turns up at mealtimes and screams.
  = Entonces es como mi ex: aparece a la hora de comer y grita.
< Two minutes left. I ask everybody one question before we dock.
= Quedan dos minutos. A todo el mundo le hago una pregunta antes de atracar.
< The ferry is yours for a day. Full tank, no timetable. Where do you take me?
= El ferri es tuyo un día entero. Depósito lleno, sin horario. ¿Adónde me llevas?
? Across, but slowly [1] : Just across. But I'd make it take all day.
= Enfrente, pero despacio : Solo hasta enfrente. Pero tardando todo el día.
  < That is either very romantic or engine trouble.
  = Eso es muy romántico o es una avería.
? Past the lighthouse [2] : Out past the lighthouse, until we run out of map.
= Más allá del faro : Más allá del faro, hasta que se acabe el mapa.
  < Ah. You would say that. Of all the places.
  = Vaya. Tenías que decir justo eso.
< My own answer is under a tarpaulin at pier six. Docking now. Ask me later. @gate
= Mi respuesta está bajo una lona, en el muelle seis. Atraco. Pregúntame luego.
< Shift over. Pier six. Do you want to meet the other woman in my life?
= Fin del turno. Muelle seis. ¿Quieres conocer a la otra mujer de mi vida?

chapter 3
> Lift the tarpaulin.
= Levanta esa lona.
< Seven metres, larch on oak. She was my father's. She's called the Mañana.
= Siete metros, alerce sobre roble. Era de mi padre. Se llama Mañana.
< I can't show you her, she's drying. This is the woman responsible.
= No te la enseño, que se está secando. Esta es la responsable.
< #2
? She sounds beautiful. [2]
= Tiene que ser preciosa.
  < She knows. Don't encourage her.
  = Ya lo sabe. No le des alas.
? Why Mañana? [1]
= ¿Por qué Mañana?
  < It's what he said whenever my mother asked about the bathroom shelf.
  = Es lo que contestaba él cuando mi madre preguntaba por la balda del baño.
< I learned to walk on that deck. On land I still go slightly to the left.
= Aprendí a andar en esa cubierta. En tierra todavía tiro un poco a la izquierda.
< I come every evening. I sand, she creaks. We never argue.
= Vengo todas las tardes. Yo lijo, ella cruje. No discutimos nunca.
< I'm going to sail her past the lighthouse, as soon as she's ready.
= Voy a sacarla más allá del faro, en cuanto esté lista.
< She has been nearly ready for six years. @voice
= Lleva seis años casi lista.
? What's left to do? [1]
= ¿Qué le falta?
  < Varnish.
  = Barniz.
  < It's the nineteenth coat, but they weren't all good ones.
  = Es la mano diecinueve, pero no todas salieron bien.
? I can hold a brush. [2]
= Yo sé manejar una brocha.
  < Careful. I've had proposals that moved me less.
  = Cuidado. Me han pedido matrimonio y me ha emocionado menos.

chapter 4
< Dad took her out every Sunday. Alone, at dawn, to an island beyond the light.
= Papá salía con ella todos los domingos. Solo, al alba, a una isla que hay pasado el faro.
< He'd come home pale as a plate and tell me all about it.
= Volvía blanco como un plato y me lo contaba todo.
> What was it like?
= ¿Y cómo era?
< Pink sand. Wild lemons. A goat who came down to the beach to shake hands.
= Arena rosa. Limones silvestres. Una cabra que bajaba a la playa a dar la pata.
? I believe in the goat. [2]
= Yo creo en esa cabra.
  < Thank you. I had a fight at school over that goat.
  = Gracias. Por esa cabra me pegué en el colegio.
? He never took you? [1]
= ¿Nunca te llevó?
  < Guess what he said when I asked. It's painted on the stern.
  = Adivina qué decía cuando se lo pedía. Está pintado en la popa.
< I drew a map of the island and hung it over my bed. It's why I went to sea.
= Dibujé un mapa de la isla y lo colgué sobre la cama. Por eso me hice marina.
< Well. Went to harbour.
= Bueno. Me hice portuaria.
< They offered me a liner once. Lisbon to Rio. I said I had a hair appointment.
= Una vez me ofrecieron un transatlántico. Lisboa-Río. Dije que tenía peluquería.
< Then one winter he ran out of Sundays. @voice
= Y un invierno se le acabaron los domingos.
? I'm sorry, Inés. [1]
= Lo siento, Inés.
  < It's all right. It's calm water now, mostly.
  = No pasa nada. Ya es agua mansa, casi siempre.
? Tell me one thing about him. [2]
= Cuéntame algo de él.
  < He said good night to the boat. Then to us. We didn't mind the order.
  = Le daba las buenas noches a la barca. Luego a nosotras. El orden no nos molestaba.
? He left you the way there [3] : He left you the boat. That's an invitation.
= Te dejó el camino : Te dejó la barca. Eso es una invitación.
  < Log, 19:40. Something in the captain's eye. Probably varnish.
  = Bitácora, 19:40. A la capitana se le ha metido algo en el ojo. Barniz, seguramente.

chapter 5
< I have a list of jobs. When it's empty, I sail. Read it to me, my hands are sticky.
= Tengo una lista de tareas. Cuando se vacíe, zarpo. Repásala conmigo, que tengo las manos pringosas.
> Sails? Ropes? Pump?
= ¿Velas? ¿Cabos? ¿Bomba?
< New, new, and so good I use it to water the geraniums.
= Nuevas, nuevos, y tan buena que riego con ella los geranios.
? Then she's ready. [2]
= Pues ya está lista.
  < The cushions don't match.
  = Los cojines no hacen juego.
? What's on the back? [1] : Anything on the back of the list?
= ¿Y por detrás? : ¿Hay algo por detrás de la lista?
  < "Think of more jobs."
  = «Pensar más tareas».
< The engine has been rebuilt twice. The second time there was nothing wrong with it.
= El motor lo he rehecho dos veces. La segunda no le pasaba nada.
< I have alphabetised the flags. They ARE an alphabet.
= He puesto las banderas por orden alfabético. Y eso que SON un alfabeto.
< Also the forecast is bad. Look at it. Sun, light breeze. Suspicious.
= Además dan mal tiempo. Mira: sol y brisa suave. Sospechoso.
? It isn't the boat, is it? [2]
= No es por la barca, ¿verdad?
  < You'd make a good customs officer.
  = Habrías hecho carrera en aduanas.
? Coat twenty, then. [1]
= Pues a por la mano veinte.
  < Don't be nice about it. That's much worse.
  = No me lo pongas fácil, que es mucho peor.
< There's something that nobody in this port knows. I need to walk round the block first. @gate
= Hay una cosa que no sabe nadie en este puerto. Antes necesito dar una vuelta a la manzana.
< Four blocks. Right. Attention, please, this is a passenger announcement.
= Cuatro manzanas. Bien. Atención, por favor, aviso a los señores pasajeros.

chapter 6
< The captain gets seasick. @voice
= La capitana se marea.
? You WHAT? [1]
= ¿Que tú QUÉ?
  < Keep your letters down. People know me here.
  = Baja esas letras, que aquí me conocen.
? So do plenty of admirals. [2]
= Como muchos almirantes.
  < Admirals get a cabin with a door. I have windows on four sides.
  = Ellos tienen camarote con puerta. Yo, ventanas por los cuatro costados.
? Thank you for telling me [3] : That was heavy to carry alone. Thanks for telling me.
= Gracias por contármelo : Eso pesa mucho para una sola. Gracias por contármelo.
  < I expected laughing. I had a whole cold silence prepared.
  = Esperaba risas. Tenía preparado un silencio glacial y todo.
> But you're on a boat all day.
= Pero si te pasas el día en un barco.
< In a harbour. It's a car park with fish. And it takes me twelve minutes to turn green.
= En un puerto. Es un aparcamiento con peces. Y tardo doce minutos en ponerme verde.
< Why do you think I'm never late?
= ¿Por qué te crees que nunca llego tarde?
< Once a cruise ship blocked the berth for a quarter of an hour. I locked myself in with the charts.
= Una vez un crucero tapó el atraque un cuarto de hora. Me encerré con las cartas náuticas.
< We no longer have a chart of the north basin.
= Ya no tenemos carta de la dársena norte.
< They gave me a medal for punctuality. The daughter of the great Sunday sailor.
= Me dieron una medalla a la puntualidad. A la hija del gran navegante de los domingos.
? How far is the lighthouse? [1]
= ¿A cuánto está el faro?
  < Thirty-three minutes. I've measured it from shore, like a coward with a compass.
  = A treinta y tres minutos. Lo he medido desde tierra, como una cobarde con compás.
? You earned that medal. [2]
= Esa medalla te la ganaste.
  < Nobody ever wanted to arrive more, that's true.
  = Nadie ha tenido nunca más ganas de llegar, eso es verdad.

chapter 7
< Funny. Now that I've said it, it looks smaller. Like a wet cat.
= Qué curioso. Ahora que lo he dicho parece más pequeño. Como un gato mojado.
< Suppose I tried on Sunday. What do people take?
= Supón que lo intento el domingo. ¿Qué se lleva una?
? Ginger biscuits. [1]
= Galletas de jengibre.
  < Two packets. One for the Inspector, as a bribe.
  = Dos paquetes. Uno para sobornar al Inspector.
? A bucket and no pride. [2]
= Un cubo y nada de orgullo.
  < I have a lovely bucket. Eleven coats.
  = Tengo un cubo precioso. Once manos de barniz.
? Me, in your pocket [3] : Me. I'll be in your pocket the whole way.
= A mí, en el bolsillo : A mí. Voy en tu bolsillo todo el camino.
  < The inside one, then. It's drier. Port side, where the heart is moored.
  = En el de dentro, que está más seco. A babor, donde atraca el corazón.
< Log, Sunday, 06:00. Tarpaulin off. She floats. We're both surprised.
= Bitácora, domingo, 06:00. Lona fuera. Flota. Estamos las dos sorprendidas.
< The whole pier has come out in slippers. Somebody has won a bet.
= Ha salido todo el muelle en zapatillas. Alguien ha ganado una apuesta.
< Lines off. Sail up. Twenty coats of varnish, and the sun hits her like a trumpet.
= Amarras fuera. Vela arriba. Veinte manos de barniz, y el sol le da como un toque de trompeta.
> How does she sail?
= ¿Qué tal navega?
< Oh, like a spoon through custard. Why did nobody tell me?
= Ay, como una cuchara por las natillas. ¿Por qué no me lo dijo nadie?
? Eyes on the horizon. [1]
= Mira al horizonte.
  < I'm looking. It's a good one. Very level.
  = Lo miro. Es de los buenos. Muy recto.
? You sound happy. [2]
= Se te nota feliz.
  < I'm making a noise. It may be humming.
  = Estoy haciendo un ruido. Puede que sea tarareo.
< Minute eleven. Green buoy ahead, and some clouds that weren't invited. Going on. @gate
= Minuto once. Boya verde a proa y unas nubes que nadie ha invitado. Sigo.
< I am alive. I'd like to complain about that.
= Sigo viva. Quisiera presentar una queja al respecto.

chapter 8
< #3
< Turned back at the green buoy. We were the same colour.
= Di la vuelta en la boya verde. Íbamos a juego.
? Are you all right? [2]
= ¿Estás bien?
  < I've met everything I ate since Thursday. Otherwise, yes.
  = Me he reencontrado con todo lo que comí desde el jueves. Por lo demás, sí.
? Farther than ever before. [1]
= Más lejos que nunca.
  < By four hundred metres. They won't name a strait after me.
  = Cuatrocientos metros más. No le pondrán mi nombre a un estrecho.
< The Inspector sat on the mast and didn't steal a thing. He pitied me.
= El Inspector se posó en el mástil y no robó nada. Le di pena.
< Then I had to be towed in. By my own ferry. My mate made an announcement.
= Luego tuvieron que remolcarme. Mi propio ferri. Mi segundo lo anunció por megafonía.
< So I've made a sensible decision, lying on the bathroom floor.
= Así que he tomado una decisión sensata, tumbada en el suelo del baño.
< I'm selling her. A dentist has been asking for years.
= La vendo. Hay un dentista que lleva años detrás de ella.
> Inés, no.
= Inés, no.
< She was built for a real sailor. She went to that island every week, and now she gets me.
= La hicieron para un marino de verdad. Iba a esa isla cada semana, y ahora le he tocado yo.
? Sleep on it first. [1]
= Consúltalo con la almohada.
  < When the bed stops moving, I will.
  = En cuanto la cama se esté quieta.
? She got six years of love [2] : She got six years of your evenings. Lucky boat.
= Ha tenido seis años de cariño : Ha tenido seis años de tus tardes. Qué suerte de barca.
  < Stop it. I'm too dehydrated to cry.
  = Calla. Estoy demasiado deshidratada para llorar.

chapter 9
< The dentist wants her papers. They're in Mum's attic, with Dad's things.
= El dentista quiere los papeles. Están en el desván de mi madre, con las cosas de papá.
< I haven't been up here since. It still smells of his pullover.
= No subía desde entonces. Todavía huele a su jersey.
? Take your time. [2]
= Tómate tu tiempo.
  < I don't know how. But I'll sit on this trunk and try.
  = No sé cómo se hace. Pero me siento en este baúl y pruebo.
? What's up there? [1]
= ¿Qué hay por ahí?
  < The bathroom shelf. Still in its wrapper.
  = La balda del baño. Sin desembalar.
< His oilskin. His radio. My map of the island, with the goat in crayon. He had it framed.
= Su chubasquero. Su radio. Mi mapa de la isla, con la cabra a ceras. Lo mandó enmarcar.
< Here's a crate of tins. Ginger biscuits. Dozens, all empty. He hated ginger.
= Aquí hay una caja de latas. Galletas de jengibre. Docenas, todas vacías. Si odiaba el jengibre.
> Pale as a plate, you said?
= ¿Blanco como un plato, dijiste?
< What are you getting at? Wait, there's a book underneath. It's his log.
= ¿Adónde quieres ir a parar? Espera, debajo hay un libro. Es su bitácora.
? Open it. [1]
= Ábrela.
  < One doesn't read another captain's log. One glances.
  = La bitácora de otro capitán no se lee. Se ojea.
? Only if you want to. [2]
= Solo si tú quieres.
  < I've wanted to see that island since I was five.
  = Llevo desde los cinco años queriendo ver esa isla.
< Thirty years of Sundays. Give me a while. @gate
= Treinta años de domingos. Dame un rato.
< That old FRAUD. That dear old fraud.
= Será FARSANTE. Mi farsante del alma.

chapter 10
< #4
< "Sunday. Turned back at the green buoy. Fed the fish."
= «Domingo. Vuelta en la boya verde. Di de comer a los peces».
< "Sunday. Green buoy." "Sunday. Nearly the green buoy." Fourteen hundred times.
= «Domingo. Boya verde». «Domingo. Casi la boya verde». Mil cuatrocientas veces.
? He never got there. [1]
= Nunca llegó.
  < He tied up behind the fish market and made up the goat.
  = Amarraba detrás de la lonja y se inventaba la cabra.
? And he kept going out. [2]
= Y siguió saliendo.
  < Every week. Knowing. I tried once and rang a dentist.
  = Cada semana. Sabiéndolo. Yo probé una vez y llamé a un dentista.
< I went down and asked Mum. She didn't even look up from the beans.
= He bajado a preguntarle a mi madre. Ni levantó la vista de las judías.
? She knew? [1]
= ¿Lo sabía?
  < She did the laundry. Of course she knew.
  = Hacía ella la colada. Claro que lo sabía.
? The goat was her idea. [2]
= La cabra fue idea suya.
  < The lemons were. How do you do that?
  = Los limones. ¿Cómo lo haces?
< She says he spent longer on the stories than on the water. He did them for one passenger.
= Dice que dedicaba más rato a las historias que al mar. Las hacía para una sola pasajera.
> Is there anything about you?
= ¿Y de ti pone algo?
< "The girl asked to come again. Can't let her see. She thinks I'm brave." @voice
= «La niña ha vuelto a pedirme venir. No puede verme así. Se cree que soy valiente».
? She was right. [2]
= Y tenía razón.
  < Yes. She had the wrong reasons, but she was.
  = Sí. Por los motivos equivocados, pero la tenía.
? Are you angry? [1]
= ¿Estás enfadada?
  < Furious. We could have been sick together all those years.
  = Furiosa. Podríamos habernos mareado juntos todos esos años.
? You're his daughter all right [3] : You thought you'd let him down, and you're just like him.
= Eres hija de tu padre : Creías que le fallabas, y resulta que eres igualita.
  < I have his stomach. It's the nicest thing I ever inherited.
  = Tengo su estómago. Es lo más bonito que he heredado.

chapter 11
< The dentist took it badly. I'll have to floss from now on.
= El dentista se lo ha tomado mal. A partir de ahora tendré que usar hilo dental.
< Dad always turned back when it started. I've a new plan: be sick, and don't turn back.
= Papá daba la vuelta en cuanto empezaba. Mi plan es nuevo: marearme y no dar la vuelta.
< But it's thirty-three minutes to the light. I can't do thirty-three of anything.
= Pero hasta el faro son treinta y tres minutos. Yo no sé hacer treinta y tres de nada.
> It's three crossings.
= Son tres travesías.
< ...Three elevens. I do thirty of those a day.
= ...Tres de once. De esas hago treinta al día.
? I'll call out the stops. [2]
= Yo te canto las paradas.
  < Do it through your nose, or I won't believe it.
  = Hazlo con voz de megafonía o no me lo creeré.
? Bring his log along. [1]
= Llévate su bitácora.
  < It's in the bread bin, in two bags. He's coming.
  = Va en la panera, con dos bolsas. Él se viene.
< Under way. First crossing done. Green buoy abeam, looking smug.
= En marcha. Primera travesía hecha. Boya verde por el través, con cara de lista.
? Wave it goodbye. [1]
= Dile adiós con la mano.
  < I made a gesture. Some of the fingers were involved.
  = Le he hecho un gesto. No con todos los dedos.
? Next stop: open sea [2] : Next stop, open sea. Stay on board, Captain.
= Próxima parada: mar abierto : Próxima parada, mar abierto. No se baje, capitana.
  < Staying on. Oh, here it comes. Staying on.
  = No me bajo. Ay, que viene. No me bajo.
< No Valcárcel has ever been here. I need both hands, and the bucket. @gate
= Ningún Valcárcel ha llegado hasta aquí. Necesito las dos manos y el cubo.
< Ladies and gentlemen, if you look BEHIND you, you will see the lighthouse. @voice
= Señoras y señores, si miran hacia ATRÁS, podrán ver el faro.

chapter 12
< #5
? You did it! [1]
= ¡Lo has conseguido!
  < Sick three times. Once every eleven minutes. Very punctual.
  = Tres veces al cubo. Una cada once minutos. Puntualísima.
? Green is your colour. [2]
= El verde te favorece.
  < Flatterer. I landed on the rocks just to kiss them.
  = Qué labia. He desembarcado en las rocas solo para besarlas.
< It stops, you know. After the fortieth minute it just stops. For thirty years he was half an hour short.
= Se pasa, ¿sabes? A los cuarenta minutos se pasa sin más. Treinta años, y le faltó media hora.
< And it's so wide out here. I've tied up to a rock. I keep wanting to apologise for the delay.
= Y qué ancho es esto. He amarrado a una roca. Me dan ganas de pedir disculpas por el retraso.
< I wrote it in his book, under his last line. "Sunday. Got there. Both of us."
= Lo he escrito en su libro, bajo su última línea. «Domingo. Llegamos. Los dos».
> And the Inspector?
= ¿Y el Inspector?
< Followed me all the way and took my sandwich. I've never felt so respected.
= Me siguió todo el camino y me quitó el bocadillo. Nunca me he sentido tan respetada.
< Now. The Mañana has two cushions. They don't match, but one is free.
= En fin. La Mañana tiene dos cojines. No hacen juego, pero hay uno libre.
? I'll bring my own bucket. [1]
= Llevaré mi propio cubo.
  < A bucket each. I will varnish yours.
  = Un cubo para cada cual. Te lo barnizo.
? When? Mañana? [2]
= ¿Cuándo? ¿Mañana?
  < No. I've gone off that word.
  = No. Le he cogido manía a esa palabra.
? I want more than eleven minutes [3] : I'll come. But I want more than eleven minutes.
= Quiero más de once minutos : Voy. Pero quiero más de once minutos.
  < I've left the watch at home. My wrist feels very odd and I do not care.
  = He dejado el reloj en casa. Me noto la muñeca rarísima y me da igual.
< Today. Pier six, at sunset. Log, final entry: captain expects to be late back.
= Hoy. Muelle seis, al atardecer. Bitácora, última entrada: la capitana prevé volver con retraso.
