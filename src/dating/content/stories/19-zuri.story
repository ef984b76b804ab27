character 19 Zuri
open
< Red light. Hi. Zuri. Courier. Like your face.
= Semáforo. Hola. Zuri. Mensajera. Buena cara.
< Green.
= Verde.

chapter 1
> Hello? Still there?
= ¿Hola? ¿Sigues ahí?
< Red again. Two parcels delivered since. Got 20 seconds. Ask something.
= Rojo otra vez. Dos entregas desde entonces. 20 segundos. Pregunta.
? Fast? [2]
= ¿Rápida?
  < Once beat an email. Big attachment, but still.
  = Una vez gané a un correo electrónico. Con adjunto, pero cuenta.
? Tell me all about yourself. [1]
= Cuéntamelo todo sobre ti.
  < Eldoret. Family of runners. Black sheep: wheels. Done.
  = Eldoret. Familia de atletas. Oveja negra: ruedas. Fin.
< Record: 4,470 delivered. And this. Five months in the bag. Sleeps next to me.
= Historial: 4.470 entregados. Y este. Cinco meses en la mochila. Duerme conmigo.
< #1
? Lucky parcel. [2]
= Qué suerte, el paquete.
  < Ha. Snores less than last flatmate. You flirt fast. Noted.
  = Ja. Ronca menos que mi última compañera de piso. Ligas rápido. Apuntado.
? Just open it. [1]
= Ábrelo y ya.
  < Going to pretend a bus hid that message.
  = Haré como que un autobús me ha tapado ese mensaje.
< Label says: "The lady who waves, Port Alba." No sender. Have a lead, though. Green.
= La etiqueta: «A la señora que saluda, Puerto Alba». Sin remite. Pero tengo una pista. Verde.
< Red. Lead was a plastic cat. Restaurant window.
= Rojo. La pista era un gato de plástico. Escaparate de un bazar.
< Did wave, though. Nearly had it sign.
= Saludar, saludaba. Casi le hago firmar.

chapter 2
< Also tried: traffic warden, choir conductor, woman with wasp. Whole harbour in 11 minutes.
= Descartadas también: guardia urbana, directora de coro, mujer con avispa. Todo el puerto en 11 minutos.
< #2
? Lovely sunset behind you. [2]
= Qué atardecer tienes detrás.
  < Is there? Huh. Will look at photo later.
  = ¿Sí? Anda. Luego miro la foto.
? Ever seen anybody wave? [1]
= ¿Has visto saludar a alguien?
  < Drivers. One finger mostly.
  = Conductores. Con un dedo, casi siempre.
> Why always such a hurry?
= ¿Por qué siempre tanta prisa?
< Came here at 18. Knew nobody. Doesn't show at 40 km/h.
= Llegué con 18. Sin conocer a nadie. A 40 por hora no se nota.
< Sundays worst. No parcels. Do the route anyway.
= Lo peor, los domingos. Sin paquetes. Hago la ruta igual.
< Too deep. Long light, that one. Short cut now, cathedral steps. Done it loads. @gate
= Demasiado hondo. Semáforo largo, ese. Ahora atajo, escaleras de la catedral. Dominadas.
< Am fine. Wheel is a crisp.
= Yo, entera. La rueda, un churro.

chapter 3
< #3
? Sure you're not hurt? [2]
= ¿Seguro que no te has hecho daño?
  < One elbow. Have another. Nice being asked.
  = Un codo. Tengo otro. Gusta que pregunten.
? Don't you have other bikes? [1]
= ¿No tienes más bicis?
  < Two. Both donated organs to this one.
  = Dos. Ambas donaron órganos a esta.
< New rim: three days. Boss says do the round on foot. FOOT. Like a pigeon.
= Llanta nueva: tres días. El jefe, que reparta a pie. A PIE. Como una paloma.
< Told mother. She cried. Hopes it leads to running.
= Informada mi madre. Lloró. Confía en que acabe corriendo.
? Walk with me [3] : Then take me for a walk. Tell me one thing you see on every street.
= Pasea conmigo : Pues llévame de paseo. Cuéntame una cosa que veas en cada calle.
  < Sounds like a date. Slowest ever. Accepted. Sign here.
  = Suena a cita. La más lenta de la historia. Aceptada. Firma aquí.
? Pigeons see a lot. [1]
= Las palomas ven muchas cosas.
  < Never seen one with a bonus.
  = Ninguna cobra incentivos.
< Setting off. Left foot. Other one. That's it? That's the whole system? @gate
= Saliendo. Pie izquierdo. El otro. ¿Ya está? ¿Ese es todo el sistema?
< Did you know there's a PARK? The green smear before the bank! It has ducks! @voice
= ¿Tú sabías que hay un PARQUE? ¡El borrón verde de antes del banco! ¡Tiene patos!
< And the bank has a stone lion! I've been leaning my bike on his foot!
= ¡Y el banco tiene un león de piedra! ¡Y yo apoyando la bici en su pata!

chapter 4
< #4
< The ice cream man knew my name. He says he's said good morning for two years, and I've always been gone by "mor".
= El heladero sabía mi nombre. Dice que lleva dos años dándome los buenos días y que en «bue» ya me he ido.
? That was a whole sentence! [2]
= ¡Con sujeto y predicado!
  < I know. They just come, at this speed. There was an "I" in it.
  = Ya. A esta velocidad salen solas. Hasta con subordinadas.
? So people do know you. [2]
= Así que sí te conocen.
  < They call me the Draught. The baker worries when I'm late.
  = Me llaman la Corriente. La panadera se preocupa si me retraso.
< I'm at the level crossing by the station now. I always take the underpass. There's a tiny house here, with beans.
= Ahora estoy en el paso a nivel de la estación. Siempre voy por el subterráneo. Hay una casita diminuta, con judías.
< Here comes the 4:52. An old woman has come out with a tea towel. She's lifting her arm. Oh. @gate
= Ahí viene el de las 16:52. Ha salido una anciana con un trapo de cocina. Está levantando el brazo. Oh.
< Nine metres. I've passed nine metres under her, six times a day.
= Nueve metros. He pasado a nueve metros por debajo de ella, seis veces al día.
< I'm going to knock. And then I'm going to still be there when she opens.
= Voy a llamar. Y luego voy a seguir ahí cuando abra.

chapter 5
> Did she sign for it?
= ¿Te ha firmado?
< She made me sit down first. Mrs Remedios. Every train for 34 years. She began when her son left on one.
= Antes me ha hecho sentarme. Doña Remedios. Todos los trenes, 34 años. Empezó cuando su hijo se fue en uno.
< He's fine, he's in insurance. She just felt rude stopping. She didn't think anybody noticed.
= El hijo está bien, vende seguros. Es que le parecía feo dejarlo. No creía que se fijara nadie.
? What was in the parcel? [1]
= ¿Qué había en el paquete?
  < Five months I've waited, and she's asking how I take my tea.
  = Cinco meses esperando, y ella me pregunta si el té lo quiero con leche.
? Don't rush her. [2]
= No le metas prisa.
  < I'm sitting on my hands. I've had three biscuits with no hands.
  = Estoy sentada sobre las manos. Llevo tres galletas sin manos.
< She's saving the ribbon. She's undoing the bow. Slowly. Now she's gone to find her glasses. @gate
= Quiere aprovechar la cinta. Deshace el lazo. Despacito. Y ahora ha ido a buscar las gafas.
< It's a train driver's cap. He's retired. There's a note.
= Es una gorra de maquinista. Se ha jubilado. Trae una nota.
> What does he say?
= ¿Qué le dice?
< "Madam, some years you were the only one glad to see me. I was going too fast to say so." @voice
= «Señora: hubo años en que solo usted se alegraba de verme. Iba demasiado deprisa para decírselo».
? Are you all right? [2]
= ¿Estás bien?
  < Fly in my eye. First one I've ever caught sitting down.
  = Un mosquito en el ojo. El primero que me entra estando sentada.
? 4,471 out of 4,471. [1]
= 4.471 de 4.471.
  < Oh. Yes. I forgot to get the signature. I FORGOT.
  = Ah. Sí. Se me ha olvidado pedir la firma. Se me ha OLVIDADO.
< The workshop has rung. Forty an hour again from tomorrow. What if it all goes back to smears? @gate
= Han llamado del taller. Desde mañana, otra vez a cuarenta. ¿Y si todo vuelve a ser borrones?
< Smears, yes. But know their names now. Said the whole of "good morning" to one.
= Borrones, sí. Pero ya sé cómo se llaman. A uno le he dicho «buenos días» entero.

chapter 6
< Wheel's back. Still fastest. But every day at 4:52 I lose six minutes. She wears the cap, and I do the rear carriages.
= Rueda nueva. Sigo siendo la más rápida. Pero a las 16:52 pierdo seis minutos. Ella lleva la gorra y yo, los vagones de cola.
< #5
? Does anybody wave back? [1]
= ¿Os devuelven el saludo?
  < Loads. And on Tuesday an old man got off, with no cap. He's doing her beans.
  = Un montón. Y el martes se bajó un señor mayor, sin gorra. Le está atando las judías.
? Six minutes well lost. [2]
= Seis minutos bien perdidos.
  < Boss asked where they go. I said maintenance.
  = El jefe pregunta en qué se me van. Le he dicho que en mantenimiento.
< I don't want to need thirty years and a parcel. So: I'm glad to see you. Every time the phone goes.
= No quiero necesitar treinta años y un paquete. Así que: me alegro de verte. Cada vez que suena el móvil.
? Delivered. Where do I sign? [2]
= Entregado. ¿Dónde firmo?
  < Park café, Friday, dusk. In person only.
  = Café del parque, el viernes al anochecer. Solo en persona.
? I'm waving [3] : I'm waving at my phone. I'll do it every day if you like.
= Te estoy saludando : Estoy saludando al móvil. Lo haré cada día, si quieres.
  < Waving back. Bus thinks I'm turning. Park café, Friday. I'll walk there.
  = Y yo a ti. El autobús cree que voy a girar. Café del parque, el viernes. Iré andando.
> Isn't your light green?
= ¿No lo tienes en verde?
< It's been green three times. I'm fine here. @voice @gate
= Se ha puesto verde tres veces. Estoy bien aquí.
< Red. Problem. Card on my door: "We called. You were out." Me. OUT.
= Rojo. Problema. Aviso en mi puerta: «Hemos pasado. Estaba usted ausente». Yo. AUSENTE.

chapter 7
> A parcel? For you?
= ¿Un paquete? ¿Para ti?
< First ever. No sender. Nine tries. Other firm's courier, Marek. Told my neighbour I'm "impossible". Ouch.
= Primero de mi vida. Sin remite. Nueve intentos. Marek, de la competencia. Le dijo a la vecina que soy «imposible». Ay.
? What's in it? [1]
= ¿Qué lleva dentro?
  < Heavy. Goes "ting". He shook it for me. Professional courtesy.
  = Pesa. Hace «tin». Me lo agitó. Cortesía entre colegas.
? Just catch Marek. [2]
= Pues atrapa a Marek.
  < Did. 3 km. He thought it was a robbery. Jumped on a tram.
  = Hecho. 3 km. Creyó que era un atraco. Se subió a un tranvía.
< Rules: hand over at the door only. So. Tomorrow. Day off. Home. 8 to 6. Sitting.
= Las normas: solo en domicilio. Así que mañana. Día libre. En casa. De 8 a 6. Sentada.
? Ten hours? You? [1]
= ¿Diez horas? ¿Tú?
  < Record so far: Mrs Remedios. 22 biscuits.
  = Récord actual: doña Remedios. 22 galletas.
? I'll sit with you [3] : I'll sit with you. On the phone. All ten hours.
= Te hago compañía : Me siento contigo. Por el móvil. Las diez horas.
  < Ten hours is 400 km. You'd come 400 km, sitting down?
  = Diez horas son 400 km. ¿Harías 400 km sin levantarte?
? What will you do all day? [2]
= ¿Qué harás todo el día?
  < Made a list. "1. Sit." End of list.
  = Lista hecha. «1. Sentarme». Fin de la lista.
< Green. See you on my sofa. Have I got a sofa? @gate
= Verde. Nos vemos en mi sofá. ¿Tengo sofá?
< 8:00. Sitting. 8:01. Still sitting. Is this it? Do people pay for this?
= 8:00. Sentada. 8:01. Sigo sentada. ¿Es esto? ¿La gente paga por esto?

chapter 8
< 8:40. There's a window in here, with a tree in it. I've lived here two years. It's a nice flat. I'd like to meet the owner.
= 8:40. Aquí hay una ventana, y sale un árbol. Llevo dos años en este piso. Es bonito. Me gustaría conocer a la dueña.
? Tell me one thing you can see. [2]
= Dime una cosa que veas.
  < A mug. "World's fastest granddaughter." I thought I'd lost that on a roundabout.
  = Una taza. «La nieta más rápida del mundo». Creía que se me había caído en una rotonda.
? How are the legs? [1]
= ¿Qué tal las piernas?
  < They keep starting without me.
  = Arrancan ellas solas.
< 11:15. I've just noticed something. I haven't got a doorbell. I never put one in. Who'd ring it?
= 11:15. Acabo de darme cuenta de una cosa. No tengo timbre. Nunca lo puse. ¿Quién iba a llamar?
> Then how will you hear Marek?
= ¿Y cómo vas a oír a Marek?
< I've opened the door and I'm sitting in the doorway. Four neighbours have said hello. I said the whole of it back.
= He abierto la puerta y me he sentado en el umbral. Me han saludado cuatro vecinos. Y yo a ellos, con todas las sílabas.
? Is it so bad, being in? [2]
= ¿Tan malo es estar en casa?
  < No. The afternoon's got a middle. I always thought it went straight from lunch to dark.
  = No. La tarde tiene parte de en medio. Yo creía que pasaba directamente de la comida a la noche.
? Has anybody brought biscuits? [1]
= ¿Alguien ha traído galletas?
  < A plate of something warm. I ate it with a fork, on one spot, like a duchess.
  = Un plato de algo caliente. Me lo comí con tenedor y sin moverme del sitio, como una duquesa.
< 5:52. Footsteps. Slow ones. He's got it in his arms, like a baby. Marek! Up here! @gate
= 17:52. Pasos. Lentos. Lo trae en brazos, como a un bebé. ¡Marek! ¡Aquí arriba!
< I signed. He cried a bit. He says he'd started dreaming about me.
= He firmado. Ha llorado un poco. Dice que ya soñaba conmigo.

chapter 9
> Open it!
= ¡Ábrelo!
< I'm saving the ribbon. I'm undoing the bow. Slowly. I know. I KNOW.
= Estoy aprovechando la cinta. Deshago el lazo. Despacito. Ya lo sé. YA LO SÉ.
< It's a doorbell. A brass one. And a note: "Tuesday, 18:10. Thursday, 18:10. Sunday, noon. I knocked. You were on a hill." @voice
= Es un timbre. De latón. Y una nota: «Martes, 18:10. Jueves, 18:10. Domingo, mediodía. Llamé con los nudillos. Estabas en una cuesta».
< Somebody stood on my mat three times, and walked home three times. And I was doing forty past the corner. Who does that?
= Alguien estuvo tres veces en mi felpudo y se volvió a casa tres veces. Y yo, a cuarenta por la esquina. ¿Quién hace eso?
> I was just passing.
= Pasaba por ahí.
< ...Nobody's just passing. It's the fifth floor. "A parcel? For you?" With that face. It was YOU.
= ...Por aquí no pasa nadie. Es un quinto. «¿Un paquete? ¿Para ti?». Con toda tu cara. Eras TÚ.
? You're hard to catch. [2]
= Cuesta pillarte.
  < People always say that. I used to think it was a compliment.
  = Me lo dicen siempre. Yo creía que era un piropo.
? Does it work? [1]
= ¿Funciona?
  < I've rung it fifteen times. I answer every time. I can't help it.
  = Lo he tocado quince veces. Y siempre voy a abrir. Es superior a mí.
< I've put it up. It's crooked. It needs testing by somebody who isn't me.
= Ya lo he puesto. Torcido. Tiene que probarlo alguien que no sea yo.
? I'm at your front door. [3]
= Estoy en tu portal.
  < You're where? Just passing again? ...Don't say anything. I'm counting stairs.
  = ¿Dónde? ¿Otra vez pasabas por ahí? ...No digas nada. Estoy contando escalones.
? I'll walk over. [2]
= Voy dando un paseo.
  < Good. Tell me one thing from every street. I'll put the kettle on. I own a kettle.
  = Bien. Cuéntame una cosa de cada calle. Pongo agua a hervir. Tengo hervidor.
? Shall I bring a chair? [1]
= ¿Llevo una silla?
  < Yes. And leave it here.
  = Sí. Y la dejas aquí.
< Don't hurry. I'll be in. @voice @gate
= No corras. Estaré en casa.
< You rang. I opened. Ten out of ten. Now: my grandmother's coming, from Eldoret. And she's asked something about you. I didn't answer.
= Tocaste. Abrí. Diez sobre diez. Y ahora: viene mi abuela, de Eldoret. Y ha preguntado una cosa sobre ti. No he contestado.

chapter 10
> What did she ask?
= ¿Qué ha preguntado?
< How fast you are. Before she'd even asked your name. In my family that IS your name. I said the line was bad.
= A cuánto vas. Antes que cómo te llamas. En mi familia viene a ser lo mismo. Le dije que se cortaba.
? I once ran for a bus. [2]
= Una vez corrí tras un autobús.
  < Did you get it? ...Don't tell me. I can see the bus from here.
  = ¿Lo cogiste? ...No me lo digas. Estoy viendo irse el autobús.
? Just tell her the truth. [1]
= Dile la verdad y ya está.
  < In my family? I'd have to say it while overtaking her.
  = ¿En mi familia? Tendría que decírsela adelantándola.
< It's fine. She's 79. She'll be tired. I'll take her arm at the airport, we'll go really slowly, and it'll never come up. @gate
= No pasa nada. Tiene 79. Llegará cansada. La cogeré del brazo en el aeropuerto, iremos muy despacio, y no saldrá el tema.
< Red light. She's RUN. From the airport. 14 km. Have lost her. Green.
= Semáforo. Se ha venido CORRIENDO. Desde el aeropuerto. 14 km. La he perdido. Verde.

chapter 11
? She's 79! [1]
= ¡Si tiene 79 años!
  < Shoes are older. Shoes are fine, too.
  = Los zapatos, más. Y también van bien.
? Where is she now? [2]
= ¿Dónde está ahora?
  < Everywhere. Baker saw a hat.
  = En todas partes. La panadera vio un sombrero.
< Red. Found her. Showed her park. She: "Nice." Was gone by "ice".
= Rojo. Localizada. Le enseñé el parque. Ella: «Qué bonito». En «boni» ya no estaba.
< Wants to meet you. Saturday, 18:00. At the START. Has measured ten km with own legs.
= Quiere conocerte. Sábado, 18:00. En la SALIDA. Ha medido diez km con las piernas.
> You're typing short again.
= Vuelves a escribir corto.
< Am I? Oh. I am. I'm running after my own grandmother, and I've left the "I" behind.
= ¿Sí? Ah. Es verdad. Voy corriendo detrás de mi abuela y me estoy comiendo las frases.
? Then stop running. [3]
= Pues deja de correr.
  < And lose her? ...No. You're right. She knows where I live. It's got a bell. I'm sitting down. Here. On the lion.
  = ¿Y perderla? ...No. Tienes razón. Sabe dónde vivo. Tengo timbre. Me siento. Aquí. En el león.
? Is that where you get it from? [2]
= ¿De ahí te viene?
  < I thought I was the odd one, with my wheels. I'm just like her. I've got to sit down. On this lion.
  = Y yo que me creía la rara, con mis ruedas. Si soy igualita. Tengo que sentarme. En este león.
? Trip her up. [1]
= Ponle la zancadilla.
  < She'd land in a run. No. I'm out of breath. I'm going to sit on this lion and see what comes.
  = Caería corriendo. No. Estoy sin aliento. Me voy a sentar en este león, a ver qué pasa.
< Here she comes. Second lap of the harbour. She's seen me. She's slowing... No. Third lap. @gate
= Ahí viene. Segunda vuelta al puerto. Me ha visto. Frena... No. Tercera vuelta.
< On the fifth lap she stopped. She stood there, running on the spot. She said, "Why aren't you coming?"
= A la quinta vuelta se paró. Se quedó trotando en el sitio. Me dijo: «¿Por qué no vienes?».

chapter 12
> And what did you say?
= ¿Y qué le dijiste?
< "I've got biscuits." And I patted the lion. She looked at it as though it were a dentist's chair.
= «Tengo galletas». Y di unas palmaditas en el león. Lo miró como si fuera el sillón del dentista.
< And then she sat. Her knees kept going for a bit. @voice
= Y se sentó. Las rodillas le siguieron solas un ratito.
? What did you talk about? [2]
= ¿De qué hablasteis?
  < Nothing, for a whole ice cream. She said she could hear her own hat.
  = De nada, durante un helado entero. Dijo que oía su propio sombrero.
? Did she like the biscuits? [1]
= ¿Le gustaron las galletas?
  < She'd never found out they have a middle.
  = No se había enterado nunca de que llevan relleno.
< Then she said, "I ran home from the fields to see you walk. Your first steps. I ran so fast I was past the house."
= Luego me dijo: «Volví corriendo del campo para verte andar. Tus primeros pasos. Corrí tanto que me pasé de largo».
< She never did see them.
= No llegó a verlos.
< So I got up. I'm twenty. I've legs like two bicycles. And I walked across that square to her, very slowly, with my arms out.
= Así que me levanté. Tengo veinte años. Y piernas como dos bicicletas. Y crucé la plaza hasta ella, muy despacio, con los brazos abiertos.
< She clapped. She cried on my helmet. The ice cream man thinks I've been ill.
= Aplaudió. Me lloró en el casco. El heladero cree que he estado enferma.
< Then she looked at her watch. "And this one of yours? How fast?" It was ten to six. I could've said that you'd hurt your knee. @gate
= Luego miró el reloj. «¿Y esa persona tuya? ¿A cuánto va?». Eran las seis menos diez. Podía haberle dicho que te dolía la rodilla.
< Five to six. She was tying her laces. And you came round the lion, with an ice cream. Walking.
= Menos cinco. Se estaba atando los cordones. Y apareciste tú por detrás del león, con un helado. Andando.
> My knee's fine, Zuri.
= A mi rodilla no le pasa nada, Zuri.
< I know. So I told her: "Slow. Looks at things. Came three times to a door with no bell. Nobody in our family could do that."
= Lo sé. Le dije: «Va despacio. Mira las cosas. Vino tres veces a una puerta sin timbre. Eso en nuestra familia no lo aguanta nadie».
? What did she say? [2]
= ¿Y ella qué dijo?
  < She took off her watch. There's a white stripe under it. It's been on since before my mother.
  = Se quitó el reloj. Debajo tiene una raya blanca. Lo llevaba desde antes que a mi madre.
? So I needn't run? [1]
= ¿Entonces no tengo que correr?
  < She wants to walk with you. She's never tried it. She asked if you need special shoes.
  = Quiere pasear contigo. No lo ha probado nunca. Ha preguntado si hace falta calzado especial.
< So we walked her to the airport. 14 km, and we told her one thing about every street. She held your arm. She said you've got the time.
= Así que la acompañamos al aeropuerto a pie. 14 km, contándole una cosa de cada calle. Iba de tu brazo. Dijo que tú sí que tienes tiempo.
? I liked the lion best. [1]
= Me quedo con el león.
  < She patted him. Standing still. It's going in the family records.
  = Le dio una palmadita. Parada. Eso va al libro de récords de la familia.
? She's quick, your gran. [2]
= Qué rápida es tu abuela.
  < She told me: "Keep that one." Three words. She said it at a red light, like me.
  = Me dijo: «Esa persona, sí». Tres palabras. Y en un semáforo, como yo.
? I liked your first steps [3] : I came early, on Saturday. I saw your first steps.
= Me gustaron tus primeros pasos : El sábado llegué pronto. Vi tus primeros pasos.
  < You were there? ...Of course you were. I race to places, and you're already in them, with your hands in your pockets.
  = ¿Estabas? ...Pues claro. Llego volando a los sitios y ya estás tú, con las manos en los bolsillos.
< The plane's gone over. I waved. With the whole arm. It's green, by the way. It's been green for ages. Do you think that lion takes two? @voice
= Ha pasado el avión. He saludado. Con el brazo entero. Está en verde, por cierto. Lleva en verde un buen rato. ¿Cabemos dos en ese león?
