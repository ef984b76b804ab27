character 21 Hana
open
< Good morning. I hope I'm not disturbing. I'm going at nine kilometres an hour, so I have time.
= Buenos días. Espero no molestar. Voy a nueve kilómetros por hora, así que tengo tiempo.
< My phone stands on the barrier, so I see your picture once a lap. I have begun to slow down for that bend.
= Tengo el móvil en la valla, así que veo tu foto una vez por vuelta. En esa curva he empezado a frenar.

chapter 1
? Would you stop for me? [2]
= ¿Pararías por mí?
  < I need twenty metres for that. One has to start early. ...I have started.
  = Necesito veinte metros. Hay que empezar con tiempo. ...Ya he empezado.
? Do you ever overtake anybody? [1]
= ¿Adelantas a alguien alguna vez?
  < A broom, on Tuesday. I gave a little wave. One shouldn't gloat.
  = A una escoba, el martes. La saludé con la mano. No hay que regodearse.
< I drive Mr Turtle. He smooths the rink. Four tonnes, and he only turns right. We have just finished. Please admire.
= Llevo al señor Tortuga, que alisa la pista. Cuatro toneladas, y solo gira a la derecha. Recién terminada. Admírala, por favor.
< #1
< That is him behind me, looking modest. The ice is so smooth that the camera slides off.
= Ese de detrás es él, con cara de modestia. El hielo está tan liso que la cámara resbala.
? I'm afraid to breathe on it. [2]
= No me atrevo ni a respirar.
  < Thank you. At ten the public comes and has opinions all over it.
  = Gracias. A las diez llega el público y se la llena de opiniones.
? Can I drive him? [1]
= ¿Me dejas conducirlo?
  < You would have to meet his parents first.
  = Antes tendrías que conocer a sus padres.
< Now you'll say that I look familiar. It's all right. Everybody does.
= Ahora dirás que mi cara te suena. No pasa nada. Le suena a todo el mundo.
< I'll save you the trouble. "Skater meets cake." Nine million views.
= Te ahorro el esfuerzo. «Patinadora contra tarta». Nueve millones de visitas.

chapter 2
? I won't look it up [3] : I haven't seen it, and I won't. I'd rather meet you.
= No pienso buscarlo : No lo he visto ni lo veré. Prefiero conocerte a ti.
  < Then you're the only person who knows me standing up. I'd like to keep you.
  = Entonces eres la única persona que me conoce de pie. Me gustaría conservarte.
? Why was there a cake? [1]
= ¿Por qué había una tarta?
  < Thank you. In five years, nobody has asked the sponsor that.
  = Gracias. En cinco años, nadie se lo ha preguntado al patrocinador.
? Did it hurt? [2]
= ¿Te dolió?
  < Not until I got home and opened the laptop.
  = Hasta que llegué a casa y abrí el portátil, no.
< The national final. I was leading. I slid twenty metres, through a little gate and into the buffet.
= La final nacional. Iba primera. Resbalé veinte metros, crucé una puertecita y entré en el bufé.
< The cake had seven tiers. It was in the shape of the sponsor's head office.
= La tarta tenía siete pisos. Reproducía la sede central del patrocinador.
< Somebody added a trombone. People are very kind, they only hum it when they think I have gone.
= Alguien le puso un trombón. La gente es muy amable: solo lo tararea cuando cree que ya me he ido.
< This cup is from the year before. It lives in the attic, with my skates. It's good for a leak in the roof.
= Esta copa es del año anterior. Vive en el desván, con los patines. Va muy bien para la gotera.
< #2
> Do you miss it?
= ¿Lo echas de menos?
< I miss liking it. When I was five it was only going fast with cold ears. @voice
= Echo de menos que me gustara. A los cinco años solo era ir deprisa con las orejas frías.
? It may still be in there. [2]
= Igual eso sigue ahí dentro.
  < Perhaps. Under many layers. I resurface very thoroughly.
  = Puede. Bajo muchas capas. Yo aliso muy a conciencia.
? Mr Turtle never falls. [1]
= El señor Tortuga nunca se cae.
  < It's what first attracted me.
  = Fue lo primero que me atrajo de él.

chapter 3
< May I consult you about a crime? I leave the ice perfect at night. At dawn there are marks.
= ¿Puedo consultarte un delito? Por la noche dejo el hielo perfecto. Al alba hay marcas.
< Here I am last night, on guard with a lantern, taking it personally. I lasted until ten.
= Aquí estoy anoche, de guardia con un farol, tomándomelo como algo personal. Aguanté hasta las diez.
< #3
? What sort of marks? [1]
= ¿Qué clase de marcas?
  < Wobble, wobble, large round dent. Wobble, wobble, large round dent.
  = Tembleque, tembleque, gran huella redonda. Tembleque, tembleque, gran huella redonda.
? A penguin with a key? [2]
= ¿Un pingüino con llave?
  < A penguin would be better at it.
  = A un pingüino se le daría mejor.
< Fourteen falls last night. But the line always goes on afterwards. Tonight I'll hide behind Mr Turtle. @gate
= Catorce caídas anoche. Pero la línea siempre continúa. Hoy me esconderé detrás del señor Tortuga.
< It's Mr Baptiste, the night watchman. He is seventy. He has a cushion tied on with string.
= Es el señor Baptiste, el vigilante. Tiene setenta años. Lleva un cojín atado con una cuerda.
> What is he doing?
= ¿Qué hace?
< He falls. Then he lies there and looks at his phone. Then he... Oh. I can hear a trombone. I'm going home. @gate
= Se cae. Se queda tumbado y mira el móvil. Y luego... Oh. Se oye un trombón. Me voy a casa.
< I didn't sleep. He always gave me mints. I thought that he was one who didn't know.
= No he dormido. Siempre me daba caramelos de menta. Creía que él era de los que no lo sabían.
< I have given Mr Turtle a long wash. He didn't need it. He was tactful about that.
= Le he dado un baño largo al señor Tortuga. No le hacía falta. Tuvo el tacto de no decirlo.

chapter 4
? Ask him why. [2]
= Pregúntale por qué.
  < Directly? With words? What an aggressive culture.
  = ¿Directamente? ¿Con palabras? Qué cultura tan agresiva.
? Was he laughing? [2]
= ¿Se estaba riendo?
  < ...No. He was frowning. Like somebody with a recipe.
  = ...No. Fruncía el ceño. Como quien sigue una receta.
< He has his breakfast across the road. I'll go and be disappointed at him, very quietly. @gate
= Desayuna en el bar de enfrente. Iré a decepcionarme delante de él, muy bajito.
< He skips the fall. He has never even watched the cake. He starts at 0:19.
= Se salta la caída. Ni siquiera ha visto la tarta. Lo pone desde el 0:19.
< #4
> What happens at 0:19?
= ¿Qué pasa en el 0:19?
< I didn't know, I always shut my eyes. One knee, two hands, up. Then I go back through the little gate and finish.
= No lo sabía, siempre cierro los ojos. Una rodilla, dos manos, arriba. Luego vuelvo por la puertecita y termino el programa.
< He says: "The internet is full of people skating, miss. You're the only one who shows how to get up." @voice
= Me dice: «Internet está lleno de gente patinando, señorita. Usted es la única que enseña a levantarse».
< He has watched it four hundred times. So some of the nine million are only Mr Baptiste.
= Lo ha visto cuatrocientas veces. O sea, que parte de los nueve millones es solo el señor Baptiste.

chapter 5
? You finished? With cake on? [1]
= ¿Terminaste? ¿Llena de tarta?
  < With a strawberry in my hair. It stayed on through the last spin. Good centring.
  = Con una fresa en el pelo. Aguantó la última pirueta. Buen eje.
? That's the real film [3] : Nine million people stopped watching before the best part.
= Esa es la película de verdad : Nueve millones de personas lo quitaron antes de lo mejor.
  < Nine million and one. I've watched it six times now. I quite like her.
  = Nueve millones y una. Ya lo he visto seis veces. Me cae bien, esa chica.
< His granddaughter wants him at her skating party. And he does it all wrong, he'll break a wrist. Somebody should tell him.
= Su nieta quiere que vaya a su cumpleaños sobre hielo. Y lo hace fatal, se va a romper una muñeca. Alguien debería decírselo.
? Somebody with skates. [2]
= Alguien con patines.
  < They're in the attic. I may have had them sharpened every year. For no reason.
  = Están en el desván. Puede que los haya afilado cada año. Sin motivo.
? A world expert, ideally. [2]
= A ser posible, una eminencia.
  < I am widely cited.
  = Soy una autora muy citada.
< I've put up a very small notice. "Falling, for adults. Tuesday." Probably nobody will come. @gate
= He puesto un cartel muy pequeño. «Caídas para adultos. Martes». Seguramente no vendrá nadie.
< Thirty-four people. All with cushions.
= Treinta y cuatro personas. Todas con cojín.

chapter 6
> How was the lesson?
= ¿Qué tal la clase?
< On three we all fell over. A judge was there. A real one, from the court. She said it was the best moment of her year.
= A la de tres nos caímos todos. Vino una jueza. De las de juzgado. Dijo que había sido lo mejor de su año.
< Then one knee, two hands, up. Thirty-four people rising from the ice. It was like a very slow spring.
= Luego una rodilla, dos manos, arriba. Treinta y cuatro personas brotando del hielo. Como una primavera muy lenta.
? And Mr Baptiste? [2]
= ¿Y el señor Baptiste?
  < Top of the class. He has two falls planned for the party, and one more in case the children ask.
  = El primero de la clase. Para el cumpleaños tiene previstas dos caídas, y otra por si los niños la piden.
? Were there refreshments? [1]
= ¿Hubo merienda?
  < A cake. I put it by the little gate myself. One should face one's opponent.
  = Una tarta. La puse yo misma junto a la puertecita. Al rival hay que mirarlo de frente.
< They have all gone home now. The ice is empty, and I seem to have my skates on still. Please excuse me. @gate
= Ya se han ido todos. La pista está vacía y, por lo visto, sigo con los patines puestos. Con permiso.
< I was only checking the ice. In my old dress. Rather fast. Mr Baptiste took this.
= Solo estaba revisando el hielo. Con mi traje de antes. Bastante deprisa. La foto es del señor Baptiste.
< #5
? How were your ears? [3]
= ¿Qué tal las orejas?
  < Freezing. You remembered. They were absolutely freezing.
  = Heladas. Te has acordado. Completamente heladas.
? Ten out of ten. [1]
= Un diez.
  < No marks, please. But I'll keep that one in a drawer.
  = Sin notas, por favor. Pero esa me la guardo en un cajón.
< I left my tracks there overnight. Mr Turtle was understanding. He also thinks I should ask you to the winter market.
= Dejé mis huellas ahí toda la noche. El señor Tortuga lo entendió. También opina que debería invitarte al mercado de invierno.
? Tell him yes. [2]
= Dile que sí.
  < He's pleased. He is dripping a little.
  = Se ha alegrado. Gotea un poco.
? I think I'm falling for you. [2]
= Estoy cayendo a tus pies.
  < Chin in, knees soft. Don't put out your hands.
  = Barbilla adentro, rodillas blandas. No pongas las manos.
< Saturday, by the hot chocolate. I've fallen a bit myself, you see. This time I don't plan to get up. @voice @gate
= El sábado, donde el chocolate. Es que yo también he caído un poco. Y esta vez no pienso levantarme.
< Good morning. I did get up in the end. They'd run out of chocolate. May I tell you three things? The third is difficult.
= Buenos días. Al final sí me levanté. Se acabó el chocolate. ¿Puedo contarte tres cosas? La tercera es difícil.

chapter 7
> Begin with the easy ones.
= Empieza por las fáciles.
< Mr Turtle coughed on Sunday, and stopped. It's his gearbox. They want to replace him with something electric called "Blade".
= El domingo el señor Tortuga tosió y se paró. Es la caja de cambios. Quieren sustituirlo por algo eléctrico que se llama «Blade».
< And on Monday the sponsor wrote. The cake one. "Five years! Let's laugh about it together! Live!" The fee is exactly one gearbox.
= Y el lunes escribió el patrocinador. El de la tarta. «¡Cinco años! ¡Riámonos juntos! ¡En directo!». Pagan justo una caja de cambios.
? They want you to fall again? [1]
= ¿Quieren que te caigas otra vez?
  < The cake is ordered. It's the new head office. It has an annexe.
  = Ya han encargado la tarta. Es la nueva sede central. Tiene anexo.
? What does Mr Turtle say? [2]
= ¿Qué opina el señor Tortuga?
  < That I mustn't do it for his sake. He was leaking as he said it.
  = Que por él no lo haga. Lo dijo goteando.
< I wrote back very rudely. I put "perhaps".
= Les contesté con muy malos modos. Puse «quizá».
? Do it your way [3] : Say yes. And then do exactly as you like.
= Hazlo a tu manera : Di que sí. Y luego haz exactamente lo que quieras.
  < Is that allowed? On television? My ears have gone hot. They never do that.
  = ¿Eso se puede? ¿En televisión? Se me han puesto calientes las orejas. Nunca les pasa.
? I'd be looking at you. [2]
= Yo te miraría a ti.
  < Not at the cake? Then it's four million against one. I like those odds better.
  = ¿Y no a la tarta? Entonces son cuatro millones contra uno. Así me gustan más las cuentas.
? Just say no. [1]
= Diles que no.
  < I practised in the mirror. It came out as a bow.
  = Lo ensayé ante el espejo. Me salió una reverencia.
< I have signed. With a condition, on page nine. They haven't read page nine. The third thing will have to wait. It's smaller than a cake. @gate
= He firmado. Con una condición, en la página nueve. No han leído la página nueve. La tercera cosa tendrá que esperar. Es menor que una tarta.
< It's tonight. The cake has its own dressing room.
= Es esta noche. La tarta tiene camerino propio.

chapter 8
> What does page nine say?
= ¿Qué pone en la página nueve?
< "The artist chooses the music, the ending, and who guards the little gate."
= «La artista elige la música, el final y quién vigila la puertecita».
< It's Mr Baptiste. He's in full uniform, with his cushion. He says that nobody gets past him on his shift.
= Es el señor Baptiste. Va de uniforme completo, con su cojín. Dice que en su turno no pasa nadie.
? And the music? [1]
= ¿Y la música?
  < A trombone. A real one. I asked if it could be played slowly. It turns out to be beautiful.
  = Un trombón. De verdad. Pregunté si podían tocarlo despacio. Resulta que es precioso.
? How are the ears? [2]
= ¿Qué tal las orejas?
  < Cold again. Good. Thank you for checking the equipment.
  = Otra vez frías. Bien. Gracias por revisar el equipo.
< They're counting down. Four million people have come to see me fall. I'm quite calm. I have it in writing. @gate
= Empieza la cuenta atrás. Cuatro millones de personas han venido a verme caer. Estoy bastante tranquila. Lo tengo por escrito.
< I went straight for the cake. As fast as I could. The whole country stood up.
= Fui derecha a la tarta. A todo lo que daba. Se levantó el país entero.

chapter 9
> And then?!
= ¿¡Y!?
< I stopped. One centimetre away. We looked at each other. And I took off the strawberry, and ate it. @voice
= Me paré. A un centímetro. Nos miramos. Y le quité la fresa y me la comí.
< Then I went back and did my last jump, because there was still some trombone left over.
= Luego volví e hice el último salto, porque aún sobraba un poco de trombón.
? How did it taste? [2]
= ¿A qué sabía?
  < Like five years. Surprisingly sweet.
  = A cinco años. Más dulce de lo que esperaba.
? What did the sponsor do? [1]
= ¿Qué hizo el patrocinador?
  < He came running to save the ending, and went straight through his own head office. I showed him. One knee, two hands.
  = Vino corriendo a salvar el final y atravesó su propia sede central. Le enseñé. Una rodilla, dos manos.
< Mr Turtle has his gearbox. He can turn left now. We went left for an hour. He was very moved.
= El señor Tortuga ya tiene su caja de cambios. Ahora gira a la izquierda. Estuvimos una hora yendo a la izquierda. Se emocionó mucho.
> Where do you get to, going left?
= ¿Y por la izquierda adónde se llega?
< To your street. We only ever turned right, and you live on the left. Since December I have wanted to fetch you. That's the third thing.
= A tu calle. Solo girábamos a la derecha, y tú vives a la izquierda. Desde diciembre quiero venir a buscarte. Es la tercera cosa.
? I'm bringing hot chocolate. [3]
= Bajo con chocolate caliente.
  < Oh. I had a speech for a no, and one for a perhaps. I have nothing for a yes. Please come down.
  = Oh. Traía un discurso para el no y otro para el quizá. Para el sí no traigo nada. Baja, por favor.
? I can hear the horns. [1]
= Ya oigo las bocinas.
  < He takes them as compliments.
  = Él se las toma como piropos.
? Mind the cake shop. [2]
= Cuidado con la pastelería.
  < We've passed it. I waved. It waved first.
  = Ya la hemos pasado. La saludé. Empezó ella.
< We'll go round the harbour. There was never any hurry, you know. I only lacked somebody to be slow with. @voice @gate
= Daremos la vuelta al puerto. Nunca hubo prisa, ¿sabes? Solo me faltaba alguien con quien ir despacio.
< We have been round the harbour. It took an hour and ten minutes.
= Dimos la vuelta al puerto. Una hora y diez minutos.
< You fell asleep on my shoulder at the fish market. I kept to the left, for smoothness.
= En la lonja te dormiste en mi hombro. Seguí por la izquierda, que es más suave.

chapter 10
> I wasn't asleep. I was resting.
= No dormía. Descansaba la vista.
< Of course. You rested quite loudly. May I ask you something? In all this time you've never watched the film. Have you?
= Desde luego. La descansabas con bastante ruido. ¿Puedo preguntarte algo? En todo este tiempo no has visto el vídeo. ¿Verdad?
> Not once.
= Ni una vez.
< Thank you. It has made me very happy. And now it has begun to bother me. I can't explain it yet.
= Gracias. Me ha hecho muy feliz. Y ahora empieza a molestarme. Aún no sé explicarlo.
< There is a girl of fourteen in my class. It's for adults, but she had brought a cushion. She falls worse than anybody I have ever taught.
= En mi clase hay una chica de catorce años. Es para adultos, pero traía cojín. Se cae peor que nadie a quien haya enseñado.
? Can you fall badly? [1]
= ¿Se puede caer mal?
  < She says sorry to the ice. It puts one off balance.
  = Le pide perdón al hielo. Eso descompensa.
? Is she all right? [2]
= ¿Está bien?
  < She brings a very long case with her, and never opens it. I've been too polite to ask.
  = Trae un estuche muy largo y no lo abre nunca. Por educación no le he preguntado.
< Her name is Nina. On Tuesday she stayed behind. She'd gone the colour of the ice.
= Se llama Nina. El martes se quedó al final. Blanca como la pista.
< She said, "It was me." I said that we all leave tracks. "No," she said. "The film." @gate
= Me dijo: «Fui yo». Le dije que todos dejamos huellas. «No. El vídeo», dijo.
< She opened the long case that she always brings. It's a trombone.
= Abrió ese estuche tan largo que trae siempre. Es un trombón.

chapter 11
> She put the trombone on it?
= ¿Ella le puso el trombón?
< Wah, wah, waaah. She was nine. Nine million people, and it was a little girl in a bedroom in the suburbs, with a cold. @voice
= Uá, uá, uaaá. Tenía nueve años. Nueve millones de personas, y era una niña en un cuarto de las afueras, con catarro.
? Were you angry? [1]
= ¿Te enfadaste?
  < I looked for it. I went through all my pockets. There was only a mint.
  = Lo busqué. Miré en todos los bolsillos. Solo había un caramelo.
? Why did she do it? [2]
= ¿Por qué lo hizo?
  < I asked. Directly. With words. I have been watching how you do it.
  = Se lo pregunté. Directamente. Con palabras. Me he fijado en cómo lo haces tú.
< She'd fallen off the stage at school that day, and everybody had laughed. She saw me fall.
= Ese día se había caído del escenario del colegio, y se rieron todos.
< She wanted to keep me company. It was the only thing that she could play.
= Me vio caer. Quiso hacerme compañía. Era lo único que sabía tocar.
? So it was a kindness [3] : Then it was never a joke. She was lying there next to you.
= Entonces era cariño : Entonces no era una burla. Estaba tumbada a tu lado.
  < For five years I have heard them laugh in that trombone. It was somebody saying "me, too". The rink has gone all blurred.
  = Cinco años oyendo una carcajada en ese trombón. Y era alguien que decía «yo también». Se me ha puesto borrosa la pista.
? What did you say to her? [2]
= ¿Qué le dijiste?
  < I gave her the mint. It seemed to cover it.
  = Le di el caramelo. Me pareció que lo abarcaba todo.
? Does she still play? [1]
= ¿Sigue tocando?
  < Never in front of people. Only to Mr Turtle, at six in the morning. He does the low notes, so they're a duo.
  = Delante de gente, nunca. Solo para el señor Tortuga, a las seis de la mañana. Él hace los graves, así que son un dúo.
< Nine million strangers have seen me fall, and you haven't. That's what bothers me. It's the wrong way round.
= Nueve millones de desconocidos me han visto caer, y tú no. Eso es lo que me molesta. Está al revés.
< On Friday there's a concert at her school. The same stage. She has a solo of eleven notes.
= El viernes hay concierto en su colegio. El mismo escenario. Tiene un solo de once notas.
< My whole class is going. They asked whether to bring their cushions. I said no. @gate
= Va toda mi clase. Preguntaron si llevaban el cojín. Dije que no.
< She had played nine. They were lovely. And then she took one step back.
= Llevaba nueve. Preciosas. Y entonces dio un paso atrás.

chapter 12
> Oh no. She fell?
= Ay, no. ¿Se cayó?
< Into the tuba. There was a noise like a barn. And then the silence, the one that I know. And I saw four hundred telephones go up.
= Dentro de la tuba. Sonó como un establo. Y luego ese silencio que yo conozco. Y vi levantarse cuatrocientos móviles.
? What did you do? [2]
= ¿Qué hiciste?
  < I stood up, in row three. I bowed to the people on either side. And I fell over.
  = Me levanté, en la fila tres. Saludé a los de al lado con una reverencia. Y me caí.
? Somebody help her! [1]
= ¡Que alguien la ayude!
  < That's what I thought. But how does one help, from row three? So I stood up, and I fell over.
  = Eso pensé. Pero ¿cómo se ayuda desde la fila tres? Así que me levanté y me caí.
< Chin in, knees soft. It was very quiet. Four hundred telephones turned round to me. From the floor I said, "On three." @gate
= Barbilla adentro, rodillas blandas. Qué silencio. Cuatrocientos móviles se volvieron hacia mí. Desde el suelo dije: «A la de tres».
< One. Two. And Mr Baptiste fell. And the judge. And all thirty-four of them, in their good clothes. @voice
= Una. Dos. Y se cayó el señor Baptiste. Y la jueza. Y los treinta y cuatro, con la ropa buena.
< Then a father. Then a whole row of fathers. The headmistress asked for somebody to hold her glasses.
= Luego, un padre. Luego, una fila entera de padres. La directora pidió que le sujetaran las gafas.
< In the end there was nobody standing up to film it.
= Al final no quedaba nadie en pie para grabarlo.
< It was very peaceful down there. One could see the undersides of things.
= Ahí abajo se estaba muy tranquilo. Se veían las cosas por debajo.
? And then? [1]
= ¿Y luego?
  < One knee. Two hands. The whole school got up like corn.
  = Una rodilla. Dos manos. El colegio entero se levantó como un trigal.
? And Nina? [2]
= ¿Y Nina?
  < She looked out of the tuba. She saw four hundred people on the floor. She began to laugh so much that the tuba played.
  = Se asomó por la tuba. Vio a cuatrocientas personas en el suelo. Le dio tanta risa que la tuba sonaba sola.
< Then she played the last two notes. Everybody stood up, though they already were. I cried with my mouth closed. It whistled a little.
= Luego tocó las dos notas que faltaban. Se pusieron en pie, aunque ya lo estaban. Lloré con la boca cerrada. Silbaba un poco.
< There's no film of it. Not one. I have looked. It's the best thing that I ever did on ice, and there wasn't any ice. @voice
= No hay vídeo. Ni uno. Lo he buscado. Es lo mejor que he hecho sobre el hielo, y no había hielo.
? I'd have fallen with you. [3]
= Yo me habría caído contigo.
  < I know. On my coat, I think. Very carefully.
  = Lo sé. Encima de mi abrigo, creo. Con muchísimo cuidado.
? Then tell it to me again. [2]
= Pues cuéntamelo otra vez.
  < With pleasure. From the tuba? I've been practising the noise.
  = Con mucho gusto. ¿Desde la tuba? He estado ensayando el ruido.
? Nobody filmed it at all. [1]
= No lo grabó nadie.
  < No. They were all busy lying down.
  = No. Estaban todos ocupados en el suelo.
< On Sunday the rink closes. After the last lap I should like to show you the old film. From the beginning. I'd hold your hand at 0:11.
= El domingo cierra la pista. Después me gustaría ponerte el vídeo, el de siempre. Desde el principio. En el 0:11 te daré la mano.
> I'd like to meet her.
= Me gustaría conocer a esa chica.
< She's nervous. There's cake in her hair. But she falls very well, I think now. And then you'll see her get up. @voice
= Está nerviosa. Lleva tarta en el pelo. Pero caer, cae muy bien, ahora lo veo. Y luego la verás levantarse.
