character 37 Dagny
open
< When we matched, my phone went "plink". That is wrong. It was more of a "fwoomp".
= Al hacer match, el móvil ha hecho «plin». Está mal. Ha sido más bien un «fuuump».
< I am Dagny. I will send them a better one.
= Soy Dagny. Les mandaré uno mejor.

chapter 1
< Please be quiet for five seconds and tell me what you hear.
= Por favor, calla cinco segundos y dime qué oyes.
? Nothing. [1]
= Nada.
  < There are about sixty nothings. Yours probably has a fridge in it.
  = Hay unas sesenta nadas. La tuya seguramente lleva nevera.
? Traffic, and a neighbour. [2]
= Tráfico, y un vecino.
  < Vrrrsh, vrrrsh, donk. Lovely. Now I have been to your house.
  = Brrrsh, brrrsh, clonc. Precioso. Ya he estado en tu casa.
? Myself, smiling [3] : Me, smiling. Does that make a noise?
= A mí, sonriendo : A mí, sonriendo. ¿Eso hace ruido?
  < Yes! A tiny "tk", at the corners. Almost nobody knows. I just did one back.
  = ¡Sí! Un «tc» diminuto, en las comisuras. Casi nadie lo sabe. Acabo de devolverte uno.
< I make the noises for films. Today I am a Viking's head.
= Hago los ruidos de las películas. Hoy soy la cabeza de un vikingo.
< #1
? That's a turnip. [1]
= Eso es un colinabo.
  < Only to the eye.
  = Solo para la vista.
? My respects to the Viking. [2]
= Mis respetos al vikingo.
  < Be quick. The axe is at two.
  = Date prisa. El hacha es a las dos.
< Real heads are not convincing. Bones are celery, bats are gloves. After a battle I have soup for a week.
= Las cabezas de verdad no convencen. Los huesos son apio; los murciélagos, guantes. Tras una batalla tengo sopa para una semana.
< Oh! It has started raining on pine needles, and I am nearly out of that. Goodbye. @gate
= ¡Oh! Está lloviendo sobre pinocha, y casi no me queda. Adiós.
< Tip. Tip-tip. Pt. I got two hours of it. That was the best part. @voice
= Tip. Tip-tip. Pt. He grabado dos horas. Esa era la mejor parte.

chapter 2
< #2
? You look worried, for a tip-tip. [2]
= Mucha cara seria para un tip-tip.
  < You noticed with only your eyes. That is clever.
  = Lo has notado solo con los ojos. Qué habilidad.
? What's the rain for? [1]
= ¿Para qué es la lluvia?
  < For not being in the studio. I am hiding from four seconds.
  = Para no estar en el estudio. Me escondo de cuatro segundos.
< There is a film. At the end, a woman comes home after many years. The screen goes black. Then four seconds of sound.
= Hay una película. Al final, una mujer vuelve a casa tras muchos años. Pantalla en negro. Luego, cuatro segundos de sonido.
< The script says only, "We hear that she is home." I would like to show the writer what I do to celery.
= El guion solo dice: «Oímos que está en casa». Me gustaría enseñarle al guionista lo que le hago al apio.
< I have done an avalanche with cornflour. I have done a dragon hatching. I cannot do a woman in a hall.
= He hecho un alud con harina de maíz. He hecho un dragón saliendo del huevo. No me sale una mujer en un recibidor.
? Keys dropped in a bowl? [1]
= ¿Unas llaves en un cuenco?
  < That is home from work. She is home from everything.
  = Eso es volver del trabajo. Ella vuelve de todo.
? Somebody saying her name? [2]
= ¿Alguien que dice su nombre?
  < No words allowed. Also, where I am from, that would be hysterical.
  = No se permiten palabras. Además, en mi tierra eso sería histeria.
< It must be a door. I have ordered some from the demolition man. @gate
= Tiene que ser una puerta. Le he encargado algunas al de los derribos.
< I have forty doors and I cannot find the one that goes out.
= Tengo cuarenta puertas y no encuentro la de salir.

chapter 3
< #3
> None of them works?
= ¿No sirve ninguna?
< They are all behind the camera, and in each of them somebody just comes in. It should go "eee-uh-tock". With a question in the middle.
= Están detrás de la cámara, y en todas alguien entra, nada más. Tiene que hacer «iii-e-toc». Con una preguntita en el medio.
? That's very specific. [1]
= Qué concreto.
  < Is it? It is just how a door goes. When it is blue and faces a fjord. Oh.
  = ¿Sí? Es lo que hace una puerta. Cuando es azul y da a un fiordo. Oh.
? Whose door is that, Dagny? [2]
= ¿De quién es esa puerta, Dagny?
  < Nobody's. A general door. With my height marked on it in pencil. Oh.
  = De nadie. Una puerta genérica. Con mi estatura marcada a lápiz. Oh.
< It is my father's, in the Westfjords. I last heard it four years ago, from the outside, quite hard.
= Es la de mi padre, en los Fiordos del Oeste. La oí por última vez hace cuatro años, desde fuera y bastante fuerte.
< I said I would not take over the boat. He said "jæja". It means "well". We have not found a way on from there.
= Le dije que no me quedaría con el barco. Él dijo «jæja». Significa «bueno». No hemos sabido seguir desde ahí.
< At Christmas he sends dried fish, with no note. I send socks, with no note. It is a lively correspondence.
= En Navidad él manda pescado seco, sin nota. Yo mando calcetines, sin nota. Es una correspondencia muy animada.
? Go and record it. For work. [1]
= Ve a grabarla. Por trabajo.
  < Yes. For work. I can keep the receipts, and then it is not emotional.
  = Sí. Por trabajo. Si guardo las facturas, no es sentimental.
? I'll listen with you [3] : Go. Whatever that door says, I'll listen to it with you.
= La escucho contigo : Ve. Diga lo que diga esa puerta, yo la escucho contigo.
  < One on each side. That is stereo. I have never been offered stereo.
  = Un oído a cada lado. Eso es estéreo. Nunca me habían ofrecido estéreo.
< Two planes and a post van. I have not told him. I will press record at the gate, and just open it. @gate
= Dos aviones y la furgoneta del correo. No le he avisado. Le daré a grabar en la verja y abriré sin más.
< He has oiled it.
= La ha engrasado.

chapter 4
< #4
< Twenty-one years it said eee-uh-TOCK. Now it says nothing. It opens like a bank.
= Veintiún años diciendo iii-e-TOC. Ahora no dice nada. Se abre como la de un banco.
> What did he say?
= ¿Y él qué ha dicho?
< He looked at me. He turned his back and went into the kitchen. So I came out to stand in the snow.
= Me ha mirado. Me ha dado la espalda y se ha ido a la cocina. Así que he salido a estar en la nieve.
? I'm so sorry. [2]
= Lo siento muchísimo.
  < I am making a sound that I usually do with a wet cloth.
  = Estoy haciendo un ruido que normalmente hago con un trapo mojado.
? Give him time. He's a slow door. [2]
= Dale tiempo. Es puerta lenta.
  < He has had four years and a can of oil.
  = Ha tenido cuatro años y una aceitera.
< The van goes back at seven. I will sit in the boat shed. And I left the recorder running, so the battery is wasted too.
= La furgoneta vuelve a las siete. Me quedaré en el cobertizo. Y me dejé la grabadora en marcha, así que adiós batería.
? Listen to it first. [2]
= Escúchala antes.
  < It is a recording of a man not caring. But I always check a take.
  = Es la grabación de un hombre al que le da igual. Pero siempre reviso las tomas.
? Delete it, if it hurts. [1]
= Si duele, bórrala.
  < I have never deleted a sound unheard. It would be rude to it.
  = Nunca he borrado un sonido sin oírlo. Sería hacerle un feo.
< Headphones. Gate, snow, no door. My breath. His socks, going away. Wait. What is that, behind me leaving? @gate
= Auriculares. Verja, nieve, nada de puerta. Mi aliento. Sus calcetines, alejándose. Espera. ¿Qué es eso, mientras me voy?
< It is the tap. He is filling the kettle. For one cup it takes two seconds. This is four. @voice
= Es el grifo. Está llenando el hervidor. Para una taza son dos segundos. Aquí son cuatro.

chapter 5
> Dagny, go back in.
= Dagny, vuelve a entrar.
< Then the cupboard. The high one, that sticks. Only my cup lives there. He did not even ask if I was staying.
= Luego el armario. El alto, el que se atasca. Ahí solo vive mi taza. Ni siquiera preguntó si me quedaba.
< I am a professional listener and I missed it, because I was listening for something else. Crunch crunch crunch, that is me running. @gate
= Me dedico a escuchar y no lo oí, porque esperaba oír otra cosa. Cras, cras, cras: esa soy yo corriendo.
< He had boiled it five times. He said, "Jæja." I said, "Jæja." It was a very frank talk.
= Lo había hervido cinco veces. Dijo: «Jæja». Yo dije: «Jæja». Fue una conversación muy sincera.
< This is the cup. It goes "tunk" on that table and on no other.
= Esta es la taza. Hace «tunc» en esa mesa y en ninguna otra.
< #5
? Why did he oil the door? [2]
= ¿Por qué engrasó la puerta?
  < The wind used to move it, and he kept getting up to see if it was me.
  = El viento la movía, y él se levantaba cada vez a ver si era yo.
? Does he know what you do? [1]
= ¿Sabe a qué te dedicas?
  < He drives two hours to every film and sits with his eyes shut. He says my horses are improving.
  = Conduce dos horas para cada película y la ve con los ojos cerrados. Dice que mis caballos van mejorando.

chapter 6
< The director has heard it. Black screen, a tap, a kettle. She lay down on the floor, which is good.
= La directora ya lo ha oído. Pantalla en negro, un grifo, un hervidor. Se tumbó en el suelo, que es buena señal.
? Is your father in the credits? [2]
= ¿Sale tu padre en los créditos?
  < "Kettle: Haukur, of the blue door." He has asked whether he will need an agent.
  = «Hervidor: Haukur, el de la puerta azul». Ha preguntado si va a necesitar representante.
? What about the forty doors? [1]
= ¿Y las cuarenta puertas?
  < I posted him the worst hinge. He has fitted it. I am going at Easter, to try it.
  = Le mandé la peor bisagra. Ya la ha puesto. Voy en Semana Santa, a probarla.
< Now I have a gap in my collection. I have seven hundred kinds of footsteps, and I do not have yours.
= Ahora tengo un hueco en la colección. Tengo setecientas clases de pasos, y no tengo los tuyos.
< The harbour, Friday night, on the wooden part. I will face the water. I want to know you by ear.
= En el puerto, el viernes por la noche, en la parte de madera. Estaré mirando al agua. Quiero reconocerte de oído.
? I'll wear corduroy. [1]
= Iré de pana.
  < Vwip, vwip, vwip. That is cruel, and I would still turn round.
  = Fuip, fuip, fuip. Es una crueldad, y aun así me giraría.
? I'll be the one hurrying [3] : Easy. Mine will be the ones that speed up at the end.
= Seré quien acelera : Fácil. Los míos serán los que aceleran al final.
  < Fwoomp. There, that is the one I meant. No vegetable does it.
  = Fuuump. Eso, ese es el que yo decía. No sale con ninguna verdura.
> And afterwards?
= ¿Y después?
< Tea, if you like. I have been practising with the tap. Four seconds. @voice @gate
= Un té, si quieres. He estado ensayando con el grifo. Cuatro segundos.
< I have your footsteps now. I played them to my landlord. He got up and opened the door.
= Ya tengo tus pasos. Se los puse a mi casero. Se levantó a abrir la puerta.

chapter 7
> Where do you keep them?
= ¿Dónde los guardas?
< Not with the others. Beside the bed. They are for when the fridge stops.
= Con los demás no. Junto a la cama. Son para cuando se para la nevera.
< There is a difficulty. The film with the kettle is up for a prize. If it wins, I must go on a stage and make words.
= Hay una dificultad. La película del hervidor opta a un premio. Si gana, tengo que subir a un escenario y hacer palabras.
? Just say "thank you". [1]
= Di «gracias» y ya está.
  < In which hall? It is a different word in every hall.
  = ¿En qué sala? En cada sala es una palabra distinta.
? Practise on me [3] : Practise on me. I have exactly two ears.
= Ensaya conmigo : Ensaya conmigo. Tengo justo dos orejas.
  < "I would like to thank the leek." ...You laughed. I heard it in how fast you typed.
  = «Quiero dar las gracias al puerro». ...Te has reído. Lo he oído en lo deprisa que tecleas.
? You're good with words. [2]
= Se te dan bien las palabras.
  < One by one, and with you. There it is two thousand ears. I hope it is an even number.
  = De una en una, y contigo. Allí serán dos mil orejas. Espero que salga número par.
< They gave me two seats. One is for my father. He has bought a suit. It goes "fsss". He is a very quiet man in a very loud suit.
= Me han dado dos butacas. Una es para mi padre. Se ha comprado un traje. Hace «fsss». Es un hombre muy callado en un traje muy ruidoso.
< The other is for you. But then I will hear you breathe, and lose my words. So perhaps don't come. Or perhaps come. Please decide. @gate
= La otra es para ti. Pero entonces te oiré respirar y perderé las palabras. Así que igual no vengas. O igual ven. Decide tú, por favor.
< We won. I am behind a curtain. Your seat goes "eek" when somebody sits down on it. It has not gone "eek".
= Hemos ganado. Estoy detrás de una cortina. Tu butaca hace «ñic» cuando se sienta alguien. No ha hecho «ñic».

chapter 8
> I'm watching! They're all clapping!
= ¡Te estoy viendo! ¡Aplauden todos!
< No. That is the strange thing. They are not. Plap-plap-PLAP-plap. It is a recording, for television.
= No. Eso es lo raro. No aplaude nadie. Plap-plap-PLAP-plap. Es una grabación, para la tele.
< I know it well. It is me, some years ago, with wet gloves. @voice
= La conozco bien. Soy yo, hace unos años, con unos guantes mojados.
? You're applauding yourself. [2]
= Te estás aplaudiendo tú.
  < In advance. And too fast. I wanted to go home that day.
  = Por adelantado. Y demasiado deprisa. Aquel día quería irme a casa.
? Why doesn't anybody clap? [1]
= ¿Y por qué no aplauden ellos?
  < They think it would be rude to interrupt.
  = Les parece de mala educación interrumpir.
< A thousand people are sitting on their hands, listening to my gloves. It is the loneliest sound that I have ever made.
= Hay mil personas quietas, escuchando mis guantes. Es el sonido más solo que he hecho en mi vida.
? It's only a sound problem. [2]
= Es un problema de sonido.
  < Oh. Yes. I am not afraid of those.
  = Oh. Sí. Esos no me dan miedo.
? Give them four seconds [3] : Give them four seconds of nothing. You know how.
= Dales cuatro segundos : Dales cuatro segundos de nada. Tú sabes cómo.
  < Yes. I have a very good nothing from 2019. It was snowing.
  = Sí. Tengo una nada muy buena de 2019. Estaba nevando.
? Wave, and run. [1]
= Saluda y corre.
  < I am wearing the wrong shoes for running. They go "tock".
  = No llevo zapatos de correr. Estos hacen «toc».
< The curtain is velvet. Hhhhup. I am going out. @gate
= La cortina es de terciopelo. Jjjjup. Salgo.
< I said, "Please switch that off." And then I asked them all to be quiet with me, for four seconds.
= Dije: «Apaguen eso, por favor». Y luego les pedí a todos que callaran conmigo cuatro segundos.

chapter 9
> What did you hear?
= ¿Qué oíste?
< A bracelet. Somebody's stomach, with a question. A thousand people who were there. And in row twelve, "fsss". My father had stood up.
= Una pulsera. Un estómago, con una pregunta. Mil personas que estaban allí. Y en la fila doce, «fsss». Se había levantado mi padre.
< He clapped. Once. He has hands like two doors. And then everybody, with their own. It was very uneven. It was perfect. @voice
= Dio una palmada. Una. Tiene manos como puertas. Y luego todos, con las suyas. Muy desigual. Perfecto.
? Did you record it? [1]
= ¿Lo grabaste?
  < No. For the first time I did not think of it. I have it here.
  = No. Por primera vez no se me ocurrió. Lo tengo aquí.
? What did he say to you? [2]
= ¿Qué te dijo?
  < "Jæja." But the last part was longer than usual.
  = «Jæja». Pero el final le duró más que otras veces.
< The prize is a golden ear. It goes "dunk". It has already been a church bell and a submarine.
= El premio es una oreja dorada. Hace «donc». Ya ha sido una campana y un submarino.
< In those four seconds I listened for your seat, too. It said nothing. So I know where you were not. I do not know why.
= En esos cuatro segundos también escuché tu butaca. No dijo nada. Así que sé dónde no estabas. Lo que no sé es por qué.
? Listen now. [3]
= Escucha ahora.
  < That is not the recording. That is the stairs. You are running. Fwoomp. Don't tell me why. I can hear why.
  = Eso no es la grabación. Eso es la escalera. Vienes corriendo. Fuuump. No me digas por qué. Ya lo oigo.
? So you'd hear the others. [2]
= Para que oyeras a los demás.
  < You gave me a whole hall. It is the largest thing that anybody has ever not done for me.
  = Me regalaste una sala entera. Es lo más grande que nadie ha dejado de hacer por mí.
? I couldn't decide, either. [1]
= Yo tampoco supe decidir.
  < Then we were both behind a curtain. Yours goes "fwip". I know it by ear.
  = Entonces había dos personas detrás de una cortina. La tuya hace «fuip». La conozco de oído.
< The tap is running. Four seconds, two cups. Come and sit down. My chair goes "eek" as well. @voice @gate
= He abierto el grifo. Cuatro segundos, dos tazas. Ven a sentarte. Mi silla también hace «ñic».
< You drank yours in nine sips. "Ffp." I did not record them. I am learning. But now I have a problem, and it is a professional one.
= Te lo bebiste en nueve sorbos. «Ffp». No los grabé. Voy aprendiendo. Pero ahora tengo un problema, y es profesional.

chapter 10
> Is it celery?
= ¿Es por el apio?
< No. The radio has ordered a kiss. One. It is for a play about a ferry. They need it by Friday.
= No. La radio ha encargado un beso. Uno. Es para una obra sobre un ferri. Lo quieren para el viernes.
? How do you usually do that? [1]
= ¿Cómo los haces normalmente?
  < With a peach. Everybody has been kissed by a peach, at the cinema. But they are out of season.
  = Con un melocotón. En el cine a todo el mundo lo ha besado un melocotón. Pero no es temporada.
? A kiss! How lovely! [2]
= ¡Un beso! ¡Qué bonito!
  < It is four hundred milliseconds. I have been at it since Monday.
  = Son cuatrocientos milisegundos. Llevo desde el lunes.
< I have tried a pear. It was too pleased with itself. A wet balloon was a divorce. The plunger, I do not want to talk about.
= He probado con una pera. Demasiado ufana. Un globo mojado era un divorcio. Del desatascador no quiero hablar.
? Have you tried a real one? [3]
= ¿Has probado con uno de verdad?
  < Real things are not convincing. ...Whose? ...Oh. My ears have gone warm. That makes a noise, too. "Sss."
  = Las cosas de verdad no convencen. ...¿De quién? ...Oh. Se me han calentado las orejas. Eso también suena. «Sss».
? Try a mandarin. [1]
= Prueba con una mandarina.
  < I did. It sounded like two accountants. I think that I need a reference.
  = Ya probé. Sonaba a dos contables. Creo que necesito una referencia.
? What does a kiss sound like? [2]
= ¿A qué suena un beso?
  < That is the difficulty. Whenever I was near one, I was listening to something else. I would need a reference.
  = Ese es el problema. Cuando tuve uno cerca, estaba escuchando otra cosa. Necesitaría una referencia.
< It would be a reference, for work. I could keep the receipts. Would you come to the studio on Thursday, and bring your face? @gate
= Sería una referencia, por trabajo. Guardaría las facturas. ¿Vendrías el jueves al estudio, y traerías la cara?
< I have put up seven microphones. One is for the room. One is for your collar. I have oiled the stool.
= He puesto siete micrófonos. Uno es para la sala. Otro, para el cuello de tu camisa. He engrasado el taburete.

chapter 11
? I'm a bit nervous. [2]
= Estoy de los nervios.
  < I can hear it. "Glp." Please do not stop, it is very good.
  = Los oigo. «Glp». No pares, por favor, está muy bien.
? Where do I stand? [1]
= ¿Dónde me pongo?
  < On the cross. Not that cross, that is for horses.
  = En la cruz. Esa no, que es la de los caballos.
< I explained the levels. Then I explained the levels again. You took a leek out of my hand. I had not known that I was holding a leek.
= Te expliqué los niveles. Luego te los volví a explicar. Me quitaste un puerro de la mano. No sabía que tenía un puerro.
< And then it was very quiet. I know about sixty nothings. This was not one of them. @voice
= Y luego hubo mucho silencio. Conozco unas sesenta nadas. Esta no era ninguna.
> And then?
= ¿Y luego?
< Then you know. You were there. On the receipt there is a box, "Purpose". I held the pen over it for a long time.
= Luego ya lo sabes. Estabas allí. En el recibo hay una casilla: «Concepto». Tuve el boli encima un buen rato.
< I left it empty, and went home on foot, six kilometres, in the wrong direction. I heard nothing. Not even my own shoes. @gate
= La dejé en blanco y volví andando, seis kilómetros, en la dirección contraria. No oí nada. Ni mis propios zapatos.
< I have just sat down to cut the tape. Oh. Oh, no. Oh, fwoomp.
= Acabo de sentarme a montar la cinta. Oh. Oh, no. Oh, fuuump.

chapter 12
> What's wrong?
= ¿Qué pasa?
< I did not press record.
= No le di a grabar.
? DAGNY! [1]
= ¡DAGNY!
  < Seven microphones. Seven. And I was looking at your eyebrow.
  = Siete micrófonos. Siete. Y yo mirándote una ceja.
? You FORGOT? You? [2]
= ¿Se te OLVIDÓ? ¿A ti?
  < In nine years it has never happened. I pressed record at my grandmother's funeral. She had asked me to.
  = En nueve años no me había pasado nunca. Le di a grabar en el entierro de mi abuela. Me lo había pedido ella.
< So I rang my father. I said, "I forgot to press record." He was silent for a very long time. I know all of his silences. This one was new.
= Así que llamé a mi padre. Dije: «Se me olvidó darle a grabar». Estuvo callado muchísimo rato. Conozco todos sus silencios. Este era nuevo.
< Then he said, "Your mother dropped a whole tray." And he hung up. It is the longest love story that I have ever heard. @voice
= Luego dijo: «A tu madre se le cayó una bandeja entera». Y colgó. Es la historia de amor más larga que he oído.
? So there's your sound! [3]
= ¡Pues ahí tienes el sonido!
  < The tray! It is not the kiss! It is what one DROPS! You are so clever that I have to stand up!
  = ¡La bandeja! ¡No es el beso! ¡Es lo que se CAE! ¡Eres un lince, me he tenido que levantar!
? And the radio? It's Friday. [1]
= ¿Y la radio? Es viernes.
  < I thought about the tray all night. It is not the kiss that one hears. It is what falls down.
  = Pensé en la bandeja toda la noche. El beso no es lo que se oye. Se oye lo que se cae.
< This is what they got. Two people breathing. A leek, hitting the floor. And four seconds in which nobody picks it up. @gate
= Esto es lo que les mandé. Dos personas que respiran. Un puerro que cae al suelo. Y cuatro segundos en que nadie lo recoge.
< They had to stop the broadcast. The announcer had gone out to telephone his wife.
= Tuvieron que parar la emisión. El locutor había salido a llamar a su mujer.
? That leek deserves a prize. [2]
= Ese puerro merece un premio.
  < We ate it. It was a leek of few words, and it had done its best.
  = Nos lo comimos. Era un puerro de pocas palabras y había dado lo mejor de sí.
? Do you still need a reference? [3]
= ¿Aún necesitas referencia?
  < Yes. For the archive. One should always have several takes. I have put down "about four thousand".
  = Sí. Para el archivo. Conviene tener varias tomas. He puesto «unas cuatro mil».
? Did your father hear it? [1]
= ¿Lo oyó tu padre?
  < Yes. He sent a fish. There was a note with it. "Jæja!" It had an EXCLAMATION MARK.
  = Sí. Mandó un pescado. Con nota. «¡Jæja!». Llevaba EXCLAMACIÓN.
< I have filled in the receipt. Purpose: "private". I had to look up how that is spelled.
= Ya he rellenado el recibo. Concepto: «personal». Tuve que mirar cómo se escribe.
< Come on Thursday. I have taken down six of the microphones. The seventh does not work. I know, because I cut the cable. "Snip." @voice
= Ven el jueves. He quitado seis micrófonos. El séptimo no funciona. Lo sé porque le corté el cable. «Chas».
