character 18 Ingrid
open
< Hello. I set the search radius to "any". You were the nearest.
= Hola. Puse el radio de búsqueda en «cualquiera». Eras lo más cercano.
< Apart from eleven scientists. But I have seen them eat.
= Sin contar a once científicos. Pero a esos los he visto comer.

chapter 1
< I cook at a station in Antarctica. The sun went down in April.
= Cocino en una base de la Antártida. El sol se puso en abril.
< It's minus sixty-one. I go into the freezer to warm my hands.
= Estamos a sesenta y uno bajo cero. Me meto en el congelador a calentarme las manos.
? I could be there by Friday. [2]
= El viernes podría estar ahí.
  < The next ship is in November. But you looked it up. I saw the little dots.
  = El próximo barco sale en noviembre. Pero lo has mirado. He visto los puntitos.
? Any penguins? [1] : Please tell me there are penguins.
= ¿Hay pingüinos? : Dime que hay pingüinos, por favor.
  < They looked at this place and said no.
  = Vieron el sitio y dijeron que no.
? I'll wait up for you [3] : Long night. I'll wait up with you.
= Te hago compañía : Qué noche tan larga. La paso contigo en vela.
  < It ends in August. Bring a snack.
  = Acaba en agosto. Tráete algo de picar.
< This is me taking out the rubbish.
= Esta soy yo sacando la basura.
< #1
> The sky is green!
= ¡El cielo está verde!
< Yes. It does that. It is the only green thing for four thousand kilometres.
= Sí. Lo hace a veces. Es lo único verde en cuatro mil kilómetros.
< Almost the only. No. I don't know you well enough. The satellite is setting. @gate
= Casi lo único. No. Aún no hay confianza. Se pone el satélite.
< The satellite is back. I have thought about it. First you must hear about the peas.
= Ha vuelto el satélite. Lo he pensado. Primero tienes que saber lo de los guisantes.

chapter 2
< Somebody typed a zero too many. We have four thousand jars.
= Alguien tecleó un cero de más. Tenemos cuatro mil botes.
< #2
< That one is yellow. I am saving it for a birthday.
= Ese es de los amarillos. Lo guardo para un cumpleaños.
? What do you make of them? [1]
= ¿Y qué haces con ellos?
  < Soup. Mash. On Sunday, something I called pistachio ice cream.
  = Crema. Puré. El domingo, una cosa que llamé helado de pistacho.
? Give peas a chance. [2]
= Algo habrá que guisar... antes.
  < That is written on our wall. The man who wrote it now gets double.
  = Ese chiste está escrito en la pared. Su autor tiene ración doble.
> Do they complain?
= ¿Y no se quejan?
< That would be talking. There was a quarrel in May, about a jigsaw.
= Para eso tendrían que hablar. En mayo hubo una pelea por un puzle.
< Eleven people, eleven tables. We only have six, so they come in shifts.
= Once personas, once mesas. Como solo hay seis, vienen por turnos.
? That must be lonely for you. [2]
= Debes de sentirte muy sola.
  < I am from Tromsø. We call it a party.
  = Soy de Tromsø. Allí a esto lo llamamos fiesta.
  < But yes. A little.
  = Pero sí. Un poco.
? They need a common cause. [1]
= Les falta una causa común.
  < They had one. It had a thousand pieces. Then it had 999.
  = La tenían. Era de mil piezas. Luego fue de 999.
< All right. You have been decent about the peas. Tonight I will introduce you to Roald. @gate
= Está bien. Has llevado bien lo de los guisantes. Esta noche te presento a Roald.
< Everybody is asleep. Speak softly, he is sensitive. @voice
= Ya duermen todos. Habla bajito, que es muy sensible.

chapter 3
< #3
> Roald is a tomato plant.
= Roald es una tomatera.
< I found the seed in a sandwich. Everything else green here is plastic, for morale. It is a good place to hide him.
= Encontré la semilla en un bocadillo. Todo lo demás verde es de plástico, para la moral. Ahí se esconde bien.
< He has one tomato. I want to serve it at midwinter, at one table.
= Tiene un tomate. Quiero servirlo en la cena del solsticio, en una sola mesa.
? Do you talk to him? [1]
= ¿Le hablas?
  < I nod.
  = Le saludo con la cabeza.
? One tomato for twelve? [1]
= ¿Un tomate para doce?
  < I have a very good knife.
  = Tengo un cuchillo muy bueno.
? You're secretly soft [3] : Under all that ice you're a complete softie.
= En el fondo eres un trozo de pan : Debajo de tanto hielo eres un trozo de pan.
  < I knitted him a pot cover. That is insulation. It is not feelings.
  = Le he tejido una funda para la maceta. Eso es aislamiento, no sentimientos.
< Nobody knows. If he dies, then only I was hoping. That is tidier.
= No lo sabe nadie. Si se muere, solo me habré ilusionado yo. Es más limpio.
? Now there are two of us hoping. [2]
= Pues ya somos dos con ilusión.
  < Hm. Untidy. Thank you.
  = Mm. Qué desorden. Gracias.
? You could tell them. [1]
= Podrías contárselo.
  < Look what they did to a jigsaw.
  = Mira lo que le hicieron a un puzle.
< That is odd. The generator has stopped humming. It never st @gate
= Qué raro. El generador ha dejado de zumbar. Si nunca se pa
< The lamps are on batteries. We have a small situation.
= Las lámparas van con baterías. Tenemos un contratiempo.

chapter 4
< #4
? Are you safe? [2]
= ¿Estáis a salvo?
  < People, yes. We have good coats. It will be mended by morning, whenever that is.
  = Las personas, sí. Hay buenos abrigos. Lo arreglarán por la mañana, sea eso cuando sea.
? How small? [1] : How small is small, in Norwegian?
= ¿Cómo de grave? : ¿Cuánto es un contratiempo, en noruego?
  < The soup has frozen around the spoon. Fourteen hours to mend it, they say.
  = La sopa se ha helado con la cuchara dentro. Catorce horas de avería, dicen.
< It is four degrees in the greenhouse, and falling. Roald is inside my parka.
= En el invernadero hay cuatro grados, y bajando. Llevo a Roald dentro del anorak.
< But I must go out and melt snow for everybody. He can't come. He can't stay.
= Pero tengo que salir a derretir nieve para todos. No puede venir. No puede quedarse.
? There are eleven other parkas. [2]
= Hay otros once anoraks.
  < With scientists in them.
  = Con científicos dentro.
? Ask for help, Ingrid. [1]
= Pide ayuda, Ingrid.
  < I did that once, in 2009. A jar.
  = Ya lo hice una vez, en 2009. Era un tarro.
? Let them hope too [3] : Maybe they need something to hope for as much as you do.
= Deja que se ilusionen : Igual necesitan una ilusión tanto como tú.
  < That was unpleasant to read. So it is probably true.
  = Ha sido desagradable leerlo. Así que será verdad.
< They are all in the dining room, not talking. I am going in, with Roald. @gate
= Están todos en el comedor, sin hablarse. Voy a entrar, con Roald.
< The glaciologist cried. I had to move Roald, because of the salt.
= El glaciólogo ha llorado. Tuve que apartar a Roald, por la sal.

chapter 5
> Tell me everything.
= Cuéntamelo todo.
< They made a rota. One hour each, under the jumper. The doctor sang to him.
= Hicieron turnos. Una hora cada uno, debajo del jersey. La médica le cantó.
< To hand him over, you have to stand very close and say "careful". So then they were talking.
= Para pasárselo hay que ponerse muy cerca y decir «cuidado». Y claro, ya estaban hablando.
? And the jigsaw? [1]
= ¿Y lo del puzle?
  < The piece was under his pot. I had used it to stop a wobble. We will not speak of this.
  = La pieza estaba bajo la maceta. La puse yo, porque cojeaba. De esto no se habla.
? You did that. [2]
= Eso lo has logrado tú.
  < I only said "please". It was stiff from lack of use.
  = Yo solo dije «por favor». Chirriaba, de no usarlo.
< The power is back. He has lost four leaves, but not the tomato. Dinner is at seven. @gate
= Ha vuelto la luz. Ha perdido cuatro hojas, pero el tomate no. La cena es a las siete.
< One table. Twelve slices. You could read through them. @voice
= Una mesa. Doce rodajas. Se podía leer a través de ellas.

chapter 6
< #5
< The bowl is pea dumplings, and the sunset is a poster. The tomato did not last long enough to be photographed.
= Lo del cuenco son bolas de guisante, y la puesta de sol es un póster. El tomate no duró lo bastante para la foto.
? How did it taste? [1]
= ¿A qué sabía?
  < Sour. A bit woolly. The best thing I have ever served.
  = Ácido. Un poco a lana. Lo mejor que he servido en mi vida.
? You're laughing! [2]
= ¡Te estás riendo!
  < It is a fault in the camera.
  = Es un defecto de la cámara.
< I didn't eat my seeds. There were three. They are drying on a napkin.
= Mis pepitas no me las comí. Eran tres. Se están secando en una servilleta.
< The first ship leaves in November. It calls at Port Alba. They will need a windowsill.
= El primer barco sale en noviembre. Hace escala en Puerto Alba. Van a necesitar una ventana.
? Mine faces south. [1]
= La mía da al sur.
  < Good. They can look towards home.
  = Bien. Así podrán mirar hacia casa.
? Dinner's on me. No peas. [2]
= Yo invito a cenar. Sin guisantes.
  < That is the most romantic thing anybody has said to me.
  = Es lo más romántico que me han dicho nunca.
? I'll be on the quay [3] : I'll be on the quay. And not for the tomatoes.
= Estaré en el muelle : Estaré en el muelle. Y no por los tomates.
  < I have gone the same colour as Roald.
  = Me he puesto del color de Roald.
> How will I know you?
= ¿Cómo te reconoceré?
< I will be the one with a plant, complaining about the heat.
= Seré la de la maceta, la que se queja del calor.
< I am looking forward to it. Quite a lot. There, now it is untidy. @voice @gate
= Tengo ganas. Bastantes. Hala, ya está todo desordenado.
< Three days on land. Roald and the seeds are on your windowsill, and I am in a hotel. One of us is too hot.
= Tres días en tierra. Roald y las pepitas están en tu ventana y yo en un hotel. A alguien le sobra calor.

chapter 7
> How do you like the town?
= ¿Qué te parece la ciudad?
< It is loud. People say "good morning" and then continue. The ship sails again on Sunday. I have not unpacked.
= Hace ruido. La gente dice «buenos días» y luego sigue. El barco vuelve a zarpar el domingo. No he deshecho la maleta.
< Today I went to the supermarket. Twenty-three kinds of tomato. I stood there for an hour. Then I handed a man the vinegar, and left.
= Hoy he ido al supermercado. Había veintitrés clases de tomate. Estuve allí una hora. Luego le alcancé el vinagre a un señor y me fui.
? That's a lot, all at once. [2]
= Es mucho de golpe.
  < Yes. In winter I knew the tomato personally.
  = Sí. En invierno yo conocía al tomate en persona.
? Didn't you buy any? [1]
= ¿No compraste ninguno?
  < They had no names.
  = No tenían nombre.
< I must learn small talk. A woman said, "Lovely day." I said, "Compared to which?" She took the next bus. Teach me.
= Debo aprender a hablar por hablar. Una mujer me dijo: «Qué buen día». Dije: «¿Comparado con cuál?». Cogió el siguiente autobús. Enséñame.
? Say "Isn't it?" [1]
= Di: «¿Verdad que sí?».
  < There is nothing in it at all. It's like chewing snow. I will try.
  = No contiene nada. Es como masticar nieve. Lo probaré.
? Ask them something. [2]
= Pregúntales algo.
  < And if they answer?
  = ¿Y si contestan?
? Practise on me [3] : Practise on me. Lovely day, isn't it?
= Ensaya conmigo : Ensaya conmigo. Buen día, ¿verdad?
  < Yes. You are in it. ...That came out larger than small.
  = Sí. Sales tú. ...Ha quedado más grande de lo previsto.
< I am going out again, to speak to a baker. If I'm not back in two hours, it has gone well. @gate
= Salgo otra vez, a hablar con un panadero. Si no he vuelto en dos horas, es que ha ido bien.
< It went well. I know about his knee, his brother and a boat. I had to lie down.
= Ha ido bien. Sé lo de su rodilla, lo de su hermano y lo de una barca. He tenido que tumbarme.

chapter 8
> You see? You can do it.
= ¿Lo ves? Sabes hacerlo.
< There is something else. I don't like to say it. It is about the peas.
= Hay otra cosa. No me gusta decirla. Tiene que ver con los guisantes.
< I bought a jar. I ate it at the window at two in the morning, cold, with the light off. @voice
= He comprado un bote. Me lo comí en la ventana a las dos de la mañana, frío y con la luz apagada.
? You MISS them? [1]
= ¿Los echas de MENOS?
  < They are horrible. Yes.
  = Son horribles. Sí.
? It isn't the peas you miss. [2]
= No son los guisantes.
  < No. It is eleven people complaining about them.
  = No. Son once personas quejándose de ellos.
< All winter I wanted one evening alone. Now I have had three. Nobody has sung to a plant.
= Todo el invierno quise una noche a solas. Ya llevo tres. Nadie le ha cantado a ninguna planta.
? Write to them. [2]
= Escríbeles.
  < And say what? "The table is quiet." ...That is nearly a feeling. I'll try peas.
  = ¿Y qué les digo? «La mesa está callada». ...Es casi un sentimiento. Probaré con guisantes.
? I can complain, too [3] : I can complain about peas. I could start on Friday.
= Yo también sé quejarme : Yo también sé quejarme de los guisantes. Puedo empezar el viernes.
  < You would be rude about my cooking? For me? I have had to open a window.
  = ¿Hablarías mal de mi comida? ¿Por mí? He tenido que abrir la ventana.
? They'll miss you as well. [1]
= Ellos también te echarán de menos.
  < They will miss the soup. I am what it came with.
  = Echarán de menos la sopa. Yo venía con ella.
< I've sent eleven postcards. They all say: "Dinner. Saturday. There are peas." I don't expect anybody. @gate
= He mandado once postales. En todas pone: «Cena. Sábado. Hay guisantes». No espero a nadie.
< There are eleven people on your stairs. One of them has brought a jigsaw.
= Hay once personas en tu escalera. Una ha traído un puzle.

chapter 9
> On MY stairs?
= ¿En MI escalera?
< The hotel has no kitchen. I gave them your address. I should have mentioned it on Wednesday.
= El hotel no tiene cocina. Les di tu dirección. Debí comentarlo el miércoles.
? I only have four chairs! [1]
= ¡Solo tengo cuatro sillas!
  < Then we do it in shifts. ...No. No shifts. We will stand.
  = Pues por turnos. ...No. Turnos no. De pie.
? Come up, all of you! [2]
= ¡Subid, subid!
  < They are coming. They have not met a staircase since March.
  = Ya van. No veían una escalera desde marzo.
< They have found the windowsill. Next to Roald, a leaf. Nobody speaks. The glaciologist has taken off his jumper and put it round the pot.
= Han encontrado la ventana. Junto a Roald hay una hoja. Nadie habla. El glaciólogo se ha quitado el jersey y se lo ha puesto a la maceta.
? What shall we call it? [2]
= ¿Cómo la llamamos?
  < They have voted. It has your name. I abstained, I was busy with my eyes.
  = Han votado. Lleva tu nombre. Yo me abstuve, estaba ocupada con los ojos.
? Is he crying again? [1]
= ¿Está llorando otra vez?
  < Yes. Move the pot, please.
  = Sí. Aparta la maceta, por favor.
< Thirteen people and one table, and every one of them complaining. It is the nicest noise I know.
= Trece personas, una mesa, y todas quejándose. Es el ruido más bonito que conozco.
< I write this from your kitchen. In the living room I can't say it. The ship may go. The baker lets a room. I will stay for the second leaf.
= Escribo desde tu cocina. En tu salón no me sale. Que zarpe el barco. El panadero alquila un cuarto. Me quedo hasta la segunda hoja.
? Only for the second? [3]
= ¿Solo hasta la segunda?
  < It is a plant with many leaves. I looked that up before I planted it.
  = Es una planta de muchas hojas. Lo consulté antes de plantarla.
? Lovely day for it. [1]
= Buen día para mudarse.
  < Isn't it?
  = ¿Verdad que sí?
? Come back in here. [2]
= Vuelve aquí con nosotros.
  < In a moment. I have gone red, and it takes a while to cool.
  = Ahora. Me he puesto roja, y esto tarda en enfriarse.
< There is one jar left. I hid it behind your flour, for emergencies. Now you know everything about me. @voice @gate
= Queda un bote. Lo he escondido detrás de tu harina, para emergencias. Ya lo sabes todo de mí.
< I looked behind the flour. The jar is gone. You ate the emergency.
= He mirado detrás de la harina. El bote no está. Te has comido la emergencia.

chapter 10
> I missed you. You were at the baker's.
= Te echaba de menos. Estabas en la panadería.
< It is across the road. From there I see your lamp go out. ...All right. It was a real emergency. I withdraw the remark.
= Está enfrente. Desde allí veo apagarse tu lámpara. ...Está bien. Era una emergencia de verdad. Retiro lo dicho.
< A letter has come from my father, for you and me. I will read it to you. "June." That is the letter.
= Ha llegado carta de mi padre, para ti y para mí. Te la leo. «Junio». Esa es la carta.
? What does it mean? [1]
= ¿Qué significa?
  < That he is well, that the roof is mended, and that I am to come and bring you. He has been thinking about it since Easter.
  = Que está bien, que ya arregló el tejado y que vaya, y que te lleve. Lleva pensándolo desde Semana Santa.
? He seems chatty. [2]
= Qué hablador.
  < Last year it was a postcard with a stamp on it.
  = El año pasado fue una postal con un sello.
< You must understand that he doesn't speak. I am the lively one. At home they call me "the radio".
= Tienes que entender que él no habla. La animada soy yo. En casa me llaman «la radio».
? What if he doesn't like me? [2]
= ¿Y si no le gusto?
  < Then he will say nothing. And if he likes you, he will say nothing. But it is a different nothing. I will interpret.
  = Entonces no dirá nada. Y si le gustas, no dirá nada. Pero es otro nada. Yo te lo traduzco.
? I'll bring a jar of peas. [3]
= Le llevaré un bote de guisantes.
  < You would give my father our... At home, that is a whole conversation.
  = ¿Le darías a mi padre nuestros...? En mi casa, eso es una conversación entera.
? How do I greet him? [1]
= ¿Cómo se le saluda?
  < Stand next to him and look at the same thing. Not too hard.
  = Ponte a su lado y mira lo mismo que él. Sin exagerar.
< I asked him for help once. In 2009. It was a jar. We have not spoken of it since. I only mention it so that you don't. @gate
= Una vez le pedí ayuda. En 2009. Era un tarro. No hemos vuelto a hablar de ello. Solo lo digo para que no lo menciones.
< We are here. He was on the jetty. He looked at you for a while. Then he said, "So."
= Ya estamos. Nos esperaba en el embarcadero. Te miró un rato. Luego dijo: «Bueno».

chapter 11
> Is "so" good?
= ¿«Bueno» es bueno?
< My sister's husband has been waiting for a "so" since 2014. He went behind the boathouse just now. I think that he is crying.
= El marido de mi hermana espera un «bueno» desde 2014. Acaba de irse detrás del cobertizo. Creo que está llorando.
? He gave me a plank to hold. [1]
= Me dio un tablón para sujetar.
  < I saw it. For an hour. Other people get a medal.
  = Lo vi. Una hora. A otros les dan una medalla.
? I said "so", too. [2]
= Yo también dije «bueno».
  < It was very well pronounced. He looked at the fjord in a new way.
  = Muy bien pronunciado. Miró el fiordo de otra manera.
< There is one difficulty. Here one says good night when the sun goes down. It goes down on the 22nd of July. @voice
= Hay un inconveniente. Aquí se dan las buenas noches cuando se pone el sol. Se pone el 22 de julio.
? So nobody goes to bed? [1]
= ¿Y nadie se acuesta?
  < Somebody has to yawn first. We are a proud family.
  = Alguien tiene que bostezar primero. Somos una familia orgullosa.
? I'll hold out. [2]
= Aguantaré.
  < You fell asleep at half past two, with your chin on a cod. He put his jumper round you. HIS JUMPER.
  = Te dormiste a las dos y media, con la barbilla en un bacalao. Te puso su jersey por encima. SU JERSEY.
< It is three in the morning and bright as a dentist's. Now he has stood up. He's gone to the stove. He is taking something down from a nail. @gate
= Son las tres de la mañana y hay luz de dentista. Ahora se ha levantado. Va hacia la cocina. Está descolgando algo de un clavo.
< It is a lid.
= Es una tapa.

chapter 12
> What lid?
= ¿Qué tapa?
< Of a jar. Pickled beetroot, 2009. It has hung over his stove for all these years. I thought that it was there for the draught.
= De un tarro. Remolacha en vinagre, 2009. Lleva todos estos años colgada sobre su cocina. Yo creía que era por la corriente.
? He kept it! [2]
= ¡La guardó!
  < I said, "Why?" I said it out loud. Even the gulls were embarrassed.
  = Dije: «¿Por qué?». En voz alta. Hasta a las gaviotas les dio apuro.
? You asked him once. [3]
= Se lo pediste una vez.
  < Once in thirty-one years. He never got to open another one. I have been opening jars at him since I was fourteen, to be no trouble.
  = Una vez en treinta y un años. No pudo abrirme ninguno más. Llevo desde la adolescencia abriendo tarros delante de él, para no molestar.
< And then he spoke. I counted. Eleven words. "You asked me for help. It was a very good day." @voice
= Y entonces habló. Las conté. Once palabras. «Me pediste ayuda, hija. Aquel día fue muy bueno para mí».
> What did you do?
= ¿Y tú qué hiciste?
< I went to our luggage. There are always peas, for emergencies. I held out the jar to him, and I said that I couldn't get it open.
= Fui a las maletas. Siempre hay guisantes, para emergencias. Le tendí el bote y le dije que no podía abrirlo.
? But you can open anything. [1]
= Si tú abres lo que sea.
  < Yes. He knows that. He took a long time over it, and he breathed through his nose. It was very warm in there.
  = Sí. Y él lo sabe. Tardó mucho, respirando por la nariz. Hacía mucho calor allí dentro.
? Is crying allowed here? [2]
= ¿Aquí se puede llorar?
  < Behind the boathouse. My brother-in-law will move up a little.
  = Detrás del cobertizo. Mi cuñado te hará sitio.
< We ate the peas cold, with three spoons, at four in the morning. He said they were horrible, and asked me a question. He will be hoarse. @gate
= Nos comimos los guisantes fríos, con tres cucharas, a las cuatro. Dijo que eran horribles y me hizo una pregunta. Se quedará afónico.
< He asked, "Why do you live across the road?" Here it gets dark, even in June. One could simply say good night. I am looking at the road.
= Me preguntó: «¿Por qué vives enfrente?». Aquí se hace de noche, hasta en junio. Bastaría con dar las buenas noches. Miro la calle.
? Good night, Ingrid. [2]
= Buenas noches, Ingrid.
  < Good night. ...I said it four times on the stairs, to hear how it goes.
  = Buenas noches. ...Lo he dicho cuatro veces en la escalera, a ver cómo suena.
? Don't go across the road [3] : Don't go across the road tonight.
= No cruces la calle : Esta noche no cruces la calle.
  < The baker has let my room to an accordion. I told him on Tuesday that he could. I should have mentioned it.
  = El panadero le ha alquilado mi cuarto a un acordeón. El martes le dije que adelante. Debí comentarlo.
? Did you bring the lid? [1]
= ¿Te has traído la tapa?
  < He offered. I told him to keep it. He may need to show people.
  = Me la ofreció. Le dije que se la quedara. Igual quiere enseñarla.
< I am in your kitchen, with a jar of honey. It's quite stiff. I could do it by myself. Come here and help me. @voice
= Estoy en tu cocina, con un tarro de miel. Está muy duro. Podría yo sola. Ven a ayudarme.
