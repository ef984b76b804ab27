character 23 Farah
open
< Before we begin: are you planning a picnic, or drying any laundry?
= Antes de empezar: ¿tienes previsto algún pícnic, o ropa tendida?
< I bring clouds. I feel that people should be told.
= Atraigo las nubes. Creo que la gente debe saberlo.

chapter 1
? My sheets are out right now! [1]
= ¡Tengo las sábanas tendidas!
  < Run. I've only said hello, and already it's grey over your street.
  = Corre. Solo te he dicho hola y ya se está nublando tu calle.
? I'll take the risk. [2]
= Correré el riesgo.
  < As my father says: the brave man and the fool buy the same umbrella.
  = Como dice mi padre: el valiente y el necio compran el mismo paraguas.
< At night they leave me alone. Look. Somebody has dropped the sugar, and it has lain there for ten billion years.
= De noche me dejan en paz. Mira. A alguien se le cayó el azúcar y lleva ahí diez mil millones de años.
< #1
? Which one is yours? [2]
= ¿Cuál es la tuya?
  < The one that is missing. I work on the sun.
  = La que falta. Yo me dedico al sol.
? You talk like a poet. [1]
= Hablas como una poeta.
  < That's my father. He sells tyres, in Shiraz, and he has a proverb for each size.
  = Eso es de mi padre. Vende neumáticos, en Shiraz, y tiene un refrán para cada medida.
< My subject is the corona, its white hair. It shows only in a total eclipse. I have written forty papers on it.
= Lo mío es la corona, su melena blanca. Solo se deja ver en un eclipse total. Le he dedicado cuarenta artículos.
> What does it look like?
= ¿Y cómo es?
< Ah. The dome needs closing. What luck. @gate
= Ah. Hay que cerrar la cúpula. Qué oportuno.
< I don't know. I have never seen one. I'm told that it is very nice. @voice
= No lo sé. Nunca he visto uno. Me dicen que es muy bonito.

chapter 2
< Six journeys. Siberia, fog. Chile, fog. Australia, one cloud, the size of a sofa, for exactly four minutes.
= Seis viajes. Siberia, niebla. Chile, niebla. Australia, una sola nube, tamaño sofá, cuatro minutos justos.
< And this is the sixth. It had not rained on that beach since the grandparents were small. They gave me a goat.
= Y este es el sexto. En esa playa no llovía desde que los abuelos eran niños. Me regalaron una cabra.
< I am an honorary citizen of two deserts. It is not the recognition that I trained for.
= Soy hija adoptiva de dos desiertos. No es el reconocimiento para el que estudié.
< #2
? That's only statistics. [1]
= Es pura estadística.
  < So say my colleagues. Then they ask where I'm going and book another continent.
  = Eso dicen mis colegas. Luego preguntan adónde voy y reservan en otro continente.
? Why do you keep going? [2]
= ¿Por qué sigues yendo?
  < One does not leave a poem because it rhymes badly six times.
  = No se abandona un poema porque rime mal seis veces.
< There was one over Iran when I was seven. Father drove us all night. I had made a pinhole box, and I was so proud of it.
= Hubo uno en Irán cuando tenía siete años. Papá condujo toda la noche. Yo había hecho una caja con agujerito, y estaba orgullosísima.
> And it was cloudy?
= ¿Y estaba nublado?
< It was perfect. I had my head in the box. I heard everybody gasp.
= Estaba despejado. Yo tenía la cabeza dentro de la caja. Oí suspirar a todo el mundo.
? Oh, little Farah. [2]
= Ay, pequeña Farah.
  < She got excellent readings.
  = Tomó unos datos excelentes.
? What did your father say? [1]
= ¿Qué dijo tu padre?
  < Nothing. It's the only time that he has had no proverb.
  = Nada. Es la única vez que se ha quedado sin refrán.

chapter 3
< The seventh is on Tuesday. I am telling you this in a whisper.
= El séptimo es el martes. Te lo estoy diciendo en voz baja.
< I have bought a ticket to the coast, loudly. In fact I'm going to the mountains.
= He comprado un billete a la costa, a voces. En realidad me voy a la montaña.
< Here I am at the airfield, holding the wrong map where the sky can see it.
= Aquí estoy en el aeródromo, con el mapa equivocado bien a la vista del cielo.
< #3
? I'll hang out washing as a decoy. [3]
= Tenderé ropa, de señuelo.
  < You would draw their fire? Knights have been given provinces for less. Use white sheets.
  = ¿Atraerías su fuego? Por menos se han regalado provincias. Que sean sábanas blancas.
? Travelling light? [1]
= ¿Llevas poco equipaje?
  < One blouse and ninety kilos of spectrograph.
  = Una blusa y noventa kilos de espectrógrafo.
< My instrument is called Simorgh. Five years' work. She runs by herself, so that I need only stand there with a face.
= Mi aparato se llama Simorg. Cinco años de trabajo. Funciona solo, así que yo solo tengo que poner la cara.
< They are calling my flight. Don't say the word "sky". @gate
= Llaman a mi vuelo. No pronuncies la palabra «cielo».
< It is blue. One small cloud, and it's going the other way. I have looked behind the mountain, too.
= Está azul. Una nube pequeña, y va en la otra dirección. He mirado también detrás de la montaña.

chapter 4
> Then what could go wrong?
= Entonces, ¿qué puede fallar?
< You had to ask.
= Tenías que preguntar.
< #4
< Her motor has jammed. I can turn her by hand, if I keep my eye on a little screen. Under a black cloth.
= Se ha atascado el motor. Puedo girarlo a mano, si no quito ojo a una pantallita. Debajo de un paño negro.
? Hit it with the wrench. [1]
= Dale con la llave.
  < I have a doctorate. It was the first thing I tried.
  = Soy doctora. Ha sido lo primero que he probado.
? Can anybody else turn it? [2]
= ¿No puede girarlo nadie más?
  < My colleagues are all on another continent. There's a shepherd, but he has come to see the eclipse.
  = Mis colegas están en otro continente. Hay un pastor, pero ha venido a ver el eclipse.
< Five years of data, or two minutes of looking. The light is going thin. The birds are putting themselves to bed.
= Cinco años de datos o dos minutos de mirar. La luz se adelgaza. Los pájaros se están acostando.
< Little crescents are falling through the pines, all over my shoes. I teach this. Nobody said it was so shameless.
= Entre los pinos caen lunitas, me cubren los zapatos. Esto lo explico en clase. No sabía que fuera tan descarado.
? It's the box again [3] : It's the same box, Farah. It's only more expensive.
= Es otra vez la caja : Es la misma caja, Farah. Solo que más cara.
  < Oh. I built it again. I spent five years building it again.
  = Oh. La he vuelto a construir. Me he pasado cinco años volviéndola a construir.
? Either choice is honourable. [2]
= Las dos opciones son dignas.
  < Yes. But only one of them will I tell on my deathbed.
  = Sí. Pero solo una la contaré en mi lecho de muerte.
? Think of the data. [1]
= Piensa en los datos.
  < I am. I've thought of nothing else since I was seven. How tired I am of them.
  = Ya pienso. No pienso en otra cosa desde los siete años. Qué harta me tienen.
< The shadow is coming up the valley. It's so fast. I have the cloth in my hand. @gate
= La sombra sube por el valle. Qué deprisa viene. Tengo el paño en la mano.
< I looked. @voice
= He mirado.

chapter 5
< #5
> Now tell me what it looks like.
= Ahora sí: dime cómo es.
< It's a hole, with a... It is silver, but not... It MOVES, no, it doesn't, it's as if it had just...
= Es un agujero con un... Es plata, pero no... Se MUEVE, no, no se mueve, es como si acabara de...
< Forty papers, and none of them mentions that you want to take off your shoes.
= Cuarenta artículos, y en ninguno se menciona que dan ganas de descalzarse.
? Did you gasp? [2]
= ¿Suspiraste?
  < With the shepherd, on the same note. He took the lower part.
  = A la vez que el pastor. Él hizo la segunda voz.
? And Simorgh? [1]
= ¿Y Simorg?
  < Two minutes of a nearby sheep, in unprecedented detail.
  = Dos minutos de una oveja cercana, con un detalle sin precedentes.
< I must ring my father. He has waited 27 years for me to take my head out. @gate
= Tengo que llamar a mi padre. Lleva 27 años esperando a que saque la cabeza.
< He didn't see it either, that day. He was holding the box steady for me. He never said.
= Él tampoco lo vio, aquel día. Me estaba sujetando la caja. Nunca lo dijo.

chapter 6
? Take him to the next one. [2]
= Llévalo al próximo.
  < It's booked. He's bringing an umbrella, out of respect for my reputation.
  = Ya está reservado. Llevará paraguas, por respeto a mi fama.
? Did he have a proverb? [1]
= ¿Tenía refrán esta vez?
  < "Who holds the box has also had a good day." He admits that he makes them up.
  = «Quien sujeta la caja también pasa un buen día». Ha confesado que se los inventa.
< I suspect that there is something else which I have only studied from a distance. I must check my figures. @gate
= Sospecho que hay otra cosa que solo he estudiado de lejos. Debo repasar mis cálculos.
< The figures are sound. I observe it nightly, on a little screen, with my head under a cloth. It is you.
= Los cálculos están bien. La observo cada noche, en una pantallita, con la cabeza bajo la manta. Eres tú.
> What do you propose, Doctor?
= ¿Qué propone, doctora?
< Direct observation. A roof in Port Alba, on Saturday, with Saturn and a pomegranate.
= Observación directa. Una azotea de Puerto Alba, el sábado, con Saturno y una granada.
? And if it clouds over? [2]
= ¿Y si se nubla?
  < Let it. For once they'll be covering the wrong thing.
  = Que se nuble. Por una vez taparán lo que no es.
? Bring no instruments. [2]
= No traigas instrumentos.
  < Only binoculars. For my hands, so that they have somewhere to be nervous.
  = Solo los prismáticos. Para que mis manos tengan dónde ponerse nerviosas.
< As my father will say, once I have told him: the sky is wide, but it's the other chair that one looks at. @voice @gate
= Como dirá mi padre en cuanto se lo cuente: ancho es el cielo, pero uno mira a la silla de al lado.
< The neighbours ask who was laughing on the roof until three. I told them: a research group.
= Los vecinos preguntan quién se reía en la azotea hasta las tres. Les he dicho que un grupo de investigación.

chapter 7
< My father has landed, for the eighth eclipse. He has brought an umbrella and four tyres.
= Ha llegado mi padre, para el octavo eclipse. Trae un paraguas y cuatro neumáticos.
> Why the tyres?
= ¿Para qué los neumáticos?
< "A guest with empty hands is only a draught." He invented that at the luggage belt.
= «Invitado sin regalo, corriente de aire». Se lo inventó junto a la cinta de las maletas.
? Four tyres is a big present. [2]
= Menudo regalo, cuatro ruedas.
  < They are for you. It's what he gives to people whom he hopes to see arrive.
  = Son para ti. Se las da a la gente que espera ver llegar.
? Is he nervous? [1]
= ¿Está nervioso?
  < He has asked the sun's height from three different taxi drivers.
  = Les ha preguntado la altura del sol a tres taxistas distintos.
< We sail tonight. An island, thirty-one cloudless years. There were two berths left, so he says that I must tell you every minute.
= Zarpamos hoy. Una isla con treinta y un años sin nubes. Quedaban dos literas, así que dice que te lo cuente minuto a minuto.
? Thirty-one years! It's safe. [1]
= ¡Treinta y un años! Es seguro.
  < I have heard that sentence in six languages. I have it on a fridge magnet.
  = He oído esa frase en seis idiomas. La tengo en un imán de nevera.
? I'll keep the phone by me. [2]
= Tendré el móvil a mano.
  < My father nods. "A friend on the shore is half a bridge." I'm so sorry. It's eight hours by boat.
  = Mi padre asiente. «Amigo en la orilla, medio puente». Lo siento mucho. Son ocho horas de barco.
< My father looks at me whenever I say "two berths". He has a proverb for it, and he's keeping it to himself. It isn't like him.
= Cada vez que digo «dos literas», mi padre me mira. Tiene un refrán para eso y se lo está guardando. No es propio de él.
< He would like to know whether you say it too, the word that begins with C. We have all agreed not to. @gate
= Pregunta si tú también evitas la palabra que empieza por N. Aquí hemos acordado no decirla.
< One. From edge to edge. It came on the ferry behind ours.
= Una sola. De punta a punta. Venía en el ferri de detrás.

chapter 8
> Oh, Farah. Not again.
= Ay, Farah. Otra vez no.
< Half an hour to go. The whole island is packing up. A very old man has apologised to me on behalf of the sky.
= Falta media hora. La isla entera está recogiendo. Un señor muy viejo me ha pedido perdón en nombre del cielo.
< And Father has opened his umbrella and three folding chairs. There are two of us. He is pouring tea, and he doesn't look at me.
= Y papá ha abierto el paraguas y tres sillas plegables. Somos dos. Sirve té, y no me mira.
? Sit down with him. [2]
= Siéntate con él.
  < I never have. All those times I packed my lenses and cried in the jeep.
  = Nunca lo he hecho. Todas las otras veces guardé las lentes y lloré en el todoterreno.
? Drive out from under it. [1]
= Sal de ahí debajo.
  < It's an island of nine kilometres. The thing has brought its family.
  = Es una isla de nueve kilómetros. Y esa se ha traído a la familia.
? What does he say? [2]
= ¿Él qué dice?
  < "The tea is hot, and the sun knows the way." I think that he got it from a bus.
  = «El té está caliente y el sol se sabe el camino». Creo que lo leyó en un autobús.
< Very well. I am sitting. It is grey and damp, and there's a goat. Two minutes. I don't know why I am telling you to hold my hand. @gate
= Está bien. Me siento. Está gris, hay humedad y una cabra. Dos minutos. No sé por qué te pido que me des la mano.
< Nobody told me. All those years, and nobody told me. @voice
= Nadie me lo dijo. Tantos años, y nadie me lo dijo.

chapter 9
> Told you what?
= ¿El qué?
< You can see it coming. The shadow. It runs along the clouds from the sea, like a hand pulling up a blanket.
= Que se la ve venir. A la sombra. Corre por las nubes desde el mar, como una mano que sube una manta.
< Violet, and quite silent. And all round the edge of the world, one thin ring of sunset. Every direction at once.
= Violeta y en silencio. Y alrededor del mundo, un anillo fino de atardecer. En todas direcciones a la vez.
? The clouds were the screen [3] : They were never in the way, Farah. They were the screen.
= Las nubes eran la pantalla : No estorbaban, Farah. Eran la pantalla.
  < Then I owe an apology to Siberia. And to a certain sofa over Australia.
  = Entonces le debo una disculpa a Siberia. Y a cierto sofá de Australia.
? And your father? [2]
= ¿Y tu padre?
  < He took my hand and had no proverb whatever. I felt his pulse, to be safe.
  = Me cogió la mano y no le salió ni un refrán. Le tomé el pulso, por si acaso.
? What did the goat do? [1]
= ¿Y la cabra?
  < Went to bed. Got up two minutes later, like somebody who has had a very short week.
  = Se acostó. A los dos minutos se levantó, como quien ha tenido una semana muy corta.
< Six times it was there, right over my head, and I had gone to sulk in the car. One should always stay for the tea.
= Seis veces la tuve encima, y yo enfurruñada en el coche. Hay que quedarse siempre al té.
< And there is worse than a cloud. There were three berths. I told you two. My father put out your chair all the same.
= Y hay algo peor que una nube. Había tres literas. Te dije dos. Mi padre sacó tu silla igualmente.
> Why, Farah?
= ¿Por qué, Farah?
< Because whatever I truly want to look at gets covered. I didn't dare to have you beside me. It was a very empty chair.
= Porque todo lo que de verdad quiero mirar se me tapa. No me atreví a tenerte al lado. Era una silla muy vacía.
? I'd have come for the tea. [2]
= Habría ido por el té.
  < I know. I had the evidence, and I stood there with my head in the box.
  = Lo sé. Tenía los datos, y yo con la cabeza metida en la caja.
? Let them cover me, then. [1]
= Pues que me tapen.
  < My father would bring a blanket. He says that you're to come to supper first.
  = Mi padre traería una manta. Dice que antes vengas a cenar.
< So there are three chairs on the roof now. On Thursday I'll look at yours before I look up. Whatever the sky thinks of it. @voice @gate
= Así que ahora en la azotea hay tres sillas. El jueves miraré la tuya antes que el cielo. Opine él lo que opine.
< You came. Nothing covered you. I have made a note of it, in the margin, where I keep what is true.
= Viniste. No te tapó nada. Lo he anotado al margen, que es donde apunto lo verdadero.

chapter 10
> And the comet? You promised me.
= ¿Y el cometa? Me lo prometiste.
< Thursday fortnight, on the roof, you and I. It comes every four thousand years. I have polished everything. But I've had a letter.
= El jueves de la otra semana, en la azotea, tú y yo. Pasa cada cuatro mil años. Lo he limpiado todo. Pero me ha llegado una carta.
< From a village called Sequeros. It has not rained there for three years. They have heard about me. A child has drawn me, with an umbrella.
= De un pueblo, Sequeros. Hace tres años que no llueve. Han oído hablar de mí. Una niña me ha dibujado con paraguas.
? They want you to bring a cloud! [1]
= ¡Quieren que lleves una nube!
  < They offer board, lodging, and a procession. I have a doctorate.
  = Ofrecen comida, cama y procesión. Soy doctora.
? Those poor people. [2]
= Pobre gente.
  < They enclosed a stamp for my answer. I have put the drawing on the telescope.
  = Mandan hasta el sello para la respuesta. He pegado el dibujo en el telescopio.
< I wrote back that it's only statistics.
= Contesté que es pura estadística.
< They answered: "Then it costs nothing to try." My father says that he wishes he had invented that one.
= Respondieron: «Entonces por probar no se pierde nada». Mi padre dice que ojalá fuera suyo.
? Go. For science. [1]
= Ve. Por la ciencia.
  < For science I'd need a second Farah, who stays at home. ...I am packing.
  = Para que fuera ciencia haría falta otra Farah que se quedara en casa. ...Estoy haciendo la maleta.
? Go. For the drawing [3] : Go because of the drawing, Farah.
= Ve por el dibujo : Ve por el dibujo, Farah.
  < You always find the one true reason under all my good ones. It's most unscientific. I'm packing the small umbrella.
  = Siempre encuentras la única razón verdadera debajo de todas las buenas. Qué poco científico. Meto el paraguas pequeño.
? Take your father. [2]
= Llévate a tu padre.
  < He's in the car. He has been in the car since Monday.
  = Está en el coche. Lleva en el coche desde el lunes.
< I've packed a white suit, and left my washing on the line. I shall be back for our Thursday. I have never promised anybody a sky before. @gate
= Llevo un traje blanco, y he dejado ropa tendida. Volveré para nuestro jueves. Nunca le había prometido un cielo a nadie.
< Day twelve in Sequeros. I have never in my life seen such beautiful stars.
= Día doce en Sequeros. En mi vida había visto unas estrellas tan hermosas.

chapter 11
> Oh no. Not one cloud?
= Ay, no. ¿Ni una nube?
< Not a hair of one. All my life I've begged for this sky. I could weep, and they have asked me please to do it over the lettuces.
= Ni un pelo. Toda la vida suplicando este cielo. Es para llorar, y me han pedido que lo haga encima de las lechugas.
? What have you tried? [1]
= ¿Qué has probado?
  < A picnic. A car wash. We painted a fence. My father bought suede shoes.
  = Un pícnic. Lavar el coche. Pintamos una valla. Mi padre se compró zapatos de ante.
? Are they angry? [2]
= ¿Están enfadados?
  < They bring me their last plums. One of them patted my hand, and said that I mustn't blame myself.
  = Me traen sus últimas ciruelas. Una señora me dio palmaditas y me dijo que no me culpara.
< I have worked it out. The clouds only ever came for something that I truly wanted to see. My father's new suede shoes don't fool them.
= Ya lo he entendido. Las nubes solo venían cuando yo quería ver algo de verdad. Los zapatos de ante de mi padre no las engañan.
< And tomorrow is our Thursday. If I leave now, I'm on the roof by ten. And they'd have nothing left to hope for. They don't say so. @voice
= Y mañana es nuestro jueves. Si salgo ya, a las diez estoy en la azotea. Y se quedarían sin nadie en quien confiar. No lo dicen.
> Then want it from there.
= Pues quiérelo desde ahí.
< The comet? With you beside it? I've never wanted to see anything so much. ...Oh. But that is exactly what they cannot resist. @gate
= ¿El cometa? ¿Contigo al lado? Nunca he querido ver nada con tantas ganas. ...Ah. Pero si a eso no se resisten nunca.
< Thursday, ten o'clock. The whole village is on the threshing floor. Nobody's looking at the sky. They're all looking at me, wanting.
= Jueves, las diez. El pueblo entero está en la era. Nadie mira al cielo. Me miran a mí, queriendo.

chapter 12
> Can you see it?
= ¿Lo ves?
< I had one eye at the lens. There was a green smudge, no bigger than a lentil. I said, "There you are." And something fell on my nose. @voice
= Tenía un ojo en la lente. Había una manchita verde, como una lenteja. Dije: «Ahí estás». Y me cayó algo en la nariz.
? A drop? [2]
= ¿Una gota?
  < One. Then its brothers. Then the whole family, with luggage.
  = Una. Luego sus hermanas. Luego la familia entera, con equipaje.
? Oh, Farah. The comet. [1]
= Ay, Farah. El cometa.
  < Gone, like a coin into a pocket. And I heard somebody screaming for joy, and it was I.
  = Adiós, como una moneda en un bolsillo. Oí a alguien gritar de alegría, y era yo.
< It poured. They came out with pots, baths, a piano lid. My father stood in it with his mouth open, in suede shoes.
= A cántaros. Salieron con ollas, bañeras, la tapa de un piano. Mi padre, con la boca abierta y zapatos de ante.
< He had no proverb. He gargled.
= Ni un refrán. Hacía gárgaras.
< I saw it for one second, like somebody on a train. And I broke my promise to you. I can't stop thinking of that roof. @gate
= Lo vi un segundo, como a alguien en un tren. Y rompí la promesa que te hice. No dejo de pensar en esa azotea.
< It has rained for six days. The lettuces are frightening. I have one thing to ask you, and I'm afraid of both answers. Did you go up?
= Lleva seis días lloviendo. Las lechugas dan miedo. Tengo que preguntarte una cosa, y me asustan las dos respuestas. ¿Subiste?
? I did. I watched it for you. [3]
= Subí. Lo miré por ti.
  < Alone, with two empty chairs? Tell me. No numbers. I'll shut my eyes. I have waited four thousand years for this.
  = ¿A solas, con dos sillas vacías? Cuéntamelo. Sin cifras. Cierro los ojos. Llevo cuatro mil años esperando esto.
? I was cross. But I went up. [2]
= Me enfadé. Pero subí.
  < Good. Be cross. A cross witness is a reliable one. Now tell me. I'll shut my eyes.
  = Bien. Enfádate. Quien se enfada se fija mejor. Cuéntamelo. Cierro los ojos.
> It was green, and in no hurry.
= Era verde y no tenía prisa.
< "Green, and in no hurry." Forty papers will be written on it, and none of them will have that.
= «Verde y sin prisa». Le dedicarán cuarenta artículos, y en ninguno pondrá eso.
? I'd have liked you there. [2]
= Me faltabas tú.
  < This time I was the one who was covered. I can't recommend it.
  = Esta vez la tapada era yo. No lo recomiendo.
? It'll be back. [1]
= Ya volverá.
  < In four thousand years. I shall be on the roof early. I've written it on the chair.
  = Dentro de cuatro mil años. Llegaré pronto a la azotea. Lo he apuntado en la silla.
? It looked like you laughing. [3]
= Se parecía a ti cuando te ríes.
  < ...I have no instrument for that sentence. I'm simply going to stand here in it, as they did, with my mouth open.
  = ...Para esa frase no tengo instrumento. Voy a quedarme debajo, como ellos, con la boca abierta.
< I'm home on Sunday. I promise you nothing about the weather. Only the chair.
= Vuelvo el domingo. Del tiempo no te prometo nada. Solo la silla.
< My father has found a proverb at last. "It is enough that one of two was looking." He says that this one isn't invented. @voice
= Mi padre por fin ha encontrado un refrán. «De dos, basta con que mire uno». Dice que este no se lo ha inventado.
