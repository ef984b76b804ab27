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
< They are all somebody coming IN. It should go "eee-uh-TOCK". With a little question in the middle.
= En todas alguien ENTRA, nada más. Tiene que hacer «iii-e-TOC». Con una preguntita en el medio.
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
  < "Kettle: Haukur, of the blue house." He has asked whether he will need an agent.
  = «Hervidor: Haukur, el de la casa azul». Ha preguntado si va a necesitar representante.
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
< My father is coming. He has bought a suit. It goes "fsss". He is a very quiet man in a very loud suit. @gate
= Viene mi padre. Se ha comprado un traje. Hace «fsss». Es un hombre muy callado dentro de un traje muy ruidoso.
< We won. I am behind a curtain. I think I will live here.
= Hemos ganado. Estoy detrás de una cortina. Creo que me quedo a vivir aquí.

chapter 8
> Go on! They're all clapping!
= ¡Sal! ¡Están aplaudiendo todos!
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
  < Oh. Yes! I am not afraid of those.
  = Oh. ¡Sí! Esos no me dan miedo.
? Give them four seconds [3] : Give them four seconds of nothing. You know how.
= Dales cuatro segundos : Dales cuatro segundos de nada. Tú sabes cómo.
  < You asked for silence. Nobody has ever ordered that from me. It is my best one.
  = Me has pedido silencio. Nunca me lo habían encargado. Es el que mejor me sale.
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
< A bracelet. Somebody's stomach, in B flat. A thousand people who were there. And in row twelve, "fsss". My father had stood up.
= Una pulsera. Un estómago, en si bemol. Mil personas que estaban allí. Y en la fila doce, «fsss». Se había levantado mi padre.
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
< There was one thing missing. In those four seconds I listened for your steps. You were far away, I knew that. I listened anyway.
= Faltaba una cosa. En esos cuatro segundos esperaba oír tus pasos. Estabas lejos, ya lo sabía. Los esperaba igual.
? Listen now. [3]
= Escucha ahora.
  < That is not the recording. That is the stairs! Fwoomp. FWOOMP.
  = Eso no es la grabación. ¡Eso es la escalera! Fuuump. FUUUMP.
? I clapped at home. [2]
= Yo aplaudí en casa.
  < I thought that there was one more than I could see.
  = Ya me pareció que sonaba alguien de más.
? Next time I'll stamp. [1]
= La próxima vez, pisaré fuerte.
  < Not too hard. I know them at any size.
  = No hace falta. Los conozco a cualquier volumen.
< The tap is running. Four seconds, two cups. It is still my favourite. @voice
= He abierto el grifo. Cuatro segundos, dos tazas. Sigue siendo mi preferido.
