character 6 Yuna
open
< Hello. 71% of these conversations end within four messages.
= Hola. El 71 % de estas conversaciones termina antes del cuarto mensaje.
< This is the second. I thought you should know where we stand. @voice
= Este es el segundo. Me parecía justo que supieras cómo vamos.

chapter 1
? Three. [1]
= Tres.
  < Four. We are now statistically remarkable.
  = Cuatro. Ya somos estadísticamente notables.
? I like long odds. [2]
= Me gustan las apuestas difíciles.
  < People who say that pay for our office carpet. It is a very deep carpet.
  = Los que dicen eso nos pagan la moqueta de la oficina. Es una moqueta muy mullida.
? We're the other 29. [3]
= Somos del otro 29.
  < That is not how probability works. I have read it twice anyway.
  = La probabilidad no funciona así. Aun así lo he leído dos veces.
< I'm Yuna. I am an actuary. I calculate what will go wrong, and to how many. @voice
= Soy Yuna. Soy actuaria. Calculo qué va a salir mal, y a cuántos.
< I have opened a file on you. This is me opening it.
= Te he abierto un expediente. Esta soy yo abriéndolo.
< #1
< First item. Do you ever stand on a chair to reach things?
= Primer punto. ¿Te subes alguna vez a una silla para alcanzar cosas?
? Never. [1]
= Jamás.
  < Column F: lies to be liked. It is not a bad column.
  = Columna F: miente para agradar. No es mala columna.
? A swivel chair. [2]
= A una giratoria.
  < I had to go and look at a handrail.
  = He tenido que ir a mirar una barandilla.

chapter 2
< I should disclose my own record. No fractures, no fines, no tattoos, no surprises.
= Debo declarar mi historial. Ni fracturas, ni multas, ni tatuajes, ni sorpresas.
< My life expectancy is 94. That leaves 3,339 Tuesdays. Last Tuesday I thought: of this?
= Mi esperanza de vida es de 94 años. Me quedan 3339 martes. El martes pasado pensé: ¿de esto?
? That's a lot of Tuesdays. [2]
= Son muchos martes.
  < I recounted, in case it was fewer. You understand me.
  = Los volví a contar, por si eran menos. Tú me entiendes.
? Safe is good. [1]
= La seguridad está bien.
  < It is excellent. So is a fridge.
  = Es excelente. También lo es una nevera.
< So I am collecting data from people who have lived.
= Así que estoy recogiendo datos de gente que ha vivido.
< What is the least sensible thing you ever did, and would you do it again?
= ¿Qué es lo menos sensato que has hecho, y lo volverías a hacer?
? I cut my own hair. No. [1]
= Cortarme yo el pelo. No.
  < Total loss, full recovery in six weeks. That is a good starter risk.
  = Siniestro total, recuperación en seis semanas. Buen riesgo para principiantes.
? Took the wrong train. Yes. [2] : I stayed on the wrong train to see where it went. And yes.
= Un tren equivocado. Sí. : Seguir en un tren equivocado para ver adónde iba. Y sí.
  < With the wrong ticket. My palms are damp. Go on.
  = Con el billete que no era. Me sudan las manos. Sigue.
? I'm about to [3] : Fall for an actuary. Ask me again in a week.
= Estoy a punto : Colarme por una actuaria. Pregúntamelo en una semana.
  < There is no column for that. I have put it in the margin. I never use the margin.
  = No hay columna para eso. Lo he puesto en el margen. Yo nunca uso el margen.
< I have a plan. It is in a small box that I inherited. But now there is a fire drill. I organised it. @gate
= Tengo un plan. Está en una cajita que heredé. Pero ahora hay simulacro de incendio. Lo organizo yo.
< Everybody survived. Now, the box.
= Han sobrevivido todos. Ahora, la caja.

chapter 3
> What's in it?
= ¿Qué hay dentro?
< One die. Bone, yellow, slightly chewed. It was my grandmother's.
= Un dado. De hueso, amarillo, algo mordido. Era de mi abuela.
< She was a diver on Jeju. No tank, just lungs. She settled everything by rolling it.
= Era buceadora en Jeju. Sin botella, a pulmón. Lo decidía todo con una tirada.
< Six meant "do it". That is how she left the island, married a stranger and bought a motorbike at seventy.
= Seis significaba «hazlo». Así dejó la isla, se casó con un forastero y se compró una moto a los setenta.
? I'd have liked her. [1]
= Me habría caído bien.
  < Everybody did. She was uninsurable. She called me Little Seatbelt.
  = Como a todos. Era inasegurable. A mí me llamaba Cinturoncito.
? And she got you. [2]
= Y le saliste tú.
  < She called me Little Seatbelt. It was meant with love.
  = Me llamaba Cinturoncito. Era con cariño.
< My plan: once a day I propose something unwise, and roll. One chance in six. About one folly a week.
= Mi plan: una vez al día propongo una insensatez y tiro. Una posibilidad entre seis. Más o menos un disparate por semana.
< You are the independent auditor. Propose something.
= Tú llevas la auditoría externa. Propón algo.
? Go out with no umbrella. [1]
= Sal sin paraguas.
  < Rain is at 80%. You don't start gently.
  = Dan un 80 % de lluvia. No empiezas suave.
? Leave BOTH umbrellas. [2]
= Deja los DOS paraguas.
  < How did you know about the second.
  = Cómo sabías lo del segundo.
< Rolling. It will almost certainly not be a... oh.
= Tiro. Casi con toda seguridad no saldrá un... ah.

chapter 4
< #2
< It comes straight down. On your head. People just allow this. @voice
= Cae directamente. En la cabeza. Y la gente lo consiente.
> How does it feel?
= ¿Qué se siente?
< Cold, then stupid, then rather nice. The street smells different when nothing is in the way.
= Frío, luego ridículo, luego bastante agradable. La calle huele distinto sin nada en medio.
< There is a dog here. He has no umbrella either. He seems to think that we are a club.
= Aquí hay un perro. Tampoco lleva paraguas. Parece creer que somos un club.
? Say hello to him. [1]
= Salúdalo.
  < I said "good afternoon". He sat on my foot.
  = Le he dicho «buenas tardes». Se ha sentado en mi pie.
? You are a club. [2]
= Es que lo sois.
  < Then he is the treasurer. He has found half a pasty.
  = Pues él es el tesorero. Ha encontrado media empanada.
< No collar, no references, unknown history. He is a liability. I have told him so.
= Sin collar, sin referencias, historial desconocido. Es un pasivo. Se lo he dicho.
< He has followed me home. He is outside, being a liability under the porch.
= Me ha seguido a casa. Está fuera, siendo un pasivo bajo el portal.
? So that's his name. [2]
= Pues ya tiene nombre.
  < He has no name. Liability is a category.
  = No tiene nombre. Pasivo es una categoría.
? Give him a towel. [1]
= Bájale una toalla.
  < Certainly not. It happened to fall out of the window, with some ham.
  = De ninguna manera. Se ha caído sola por la ventana, con algo de jamón.
< Tomorrow's proposal involves the funfair. I am safe. Two sixes running is 1 in 36. @gate
= La propuesta de mañana incluye la feria. Estoy a salvo. Dos seises seguidos es 1 entre 36.
< I am in a queue for something called the Widowmaker.
= Estoy en la cola de una cosa llamada el Rompehuesos.

chapter 5
> Another six?
= ¿Otro seis?
< These things happen. Once in 36. I have asked to see the maintenance log.
= Estas cosas pasan. Una de cada 36. He pedido ver el libro de mantenimiento.
< The boy laughed and lowered the bar. If I die, the spreadsheet's password is "handrail".
= El chico se ha reído y ha bajado la barra. Si muero, la contraseña de la hoja es «barandilla».
? Hands in the air! [2]
= ¡Brazos arriba!
  < I will raise one finger.
  = Levantaré un dedo.
? Safer than a swivel chair. [1]
= Es más seguro que una silla.
  < That is true, per kilometre. Thank you. That is the right way to talk to me.
  = Es cierto, por kilómetro. Gracias. Así es como hay que hablarme.
< #3
< That is me afterwards. At the top a noise came out of me. A child turned round.
= Esa soy yo después. Arriba ha salido de mí un ruido. Un niño se ha dado la vuelta.
< There is a moment up there when nothing can be done about anything. It was like a holiday.
= Hay un momento allí arriba en que ya no se puede hacer nada respecto a nada. Ha sido como unas vacaciones.
? Again? [1]
= ¿Otra vez?
  < I have been three times. For the sample size.
  = He subido tres veces. Por el tamaño de la muestra.
? You look so alive [3] : I've never seen anybody look so alive and so appalled.
= Qué viva se te ve : No se puede estar más viva ni más horrorizada.
  < You may keep the picture. That is a data breach, and I am allowing it.
  = Puedes quedarte la foto. Es una fuga de datos, y la autorizo.

chapter 6
< Weekly report. Wednesday: oysters. Thursday: spoke in a meeting without slides.
= Informe semanal. Miércoles: ostras. Jueves: hablé en una reunión sin diapositivas.
< Friday: yoghurt, one day over. Saturday: salsa class. I injured only the teacher.
= Viernes: yogur caducado de un día. Sábado: clase de salsa. Solo lesioné al profesor.
> And Liability?
= ¿Y Pasivo?
< Still under the porch. He now has a cushion, through a clerical error.
= Sigue en el portal. Ahora tiene un cojín, por un error administrativo.
< I feel close to her, you know. As if she were leaning over and nudging it.
= Me siento cerca de ella, ¿sabes? Como si se asomara y le diera un empujoncito.
< I always thought that luck simply liked her. Now it seems to like me.
= Siempre pensé que la suerte la quería, sin más. Ahora parece que me quiere a mí.
? It has good taste. [2]
= Tiene buen gusto.
  < That goes in column F, with the other kind lies. I am getting fond of column F.
  = Eso va a la columna F, la de las mentiras amables. Le estoy cogiendo cariño a la columna F.
? You sound happy. [1]
= Pareces contenta.
  < Up 40% on the quarter.
  = Un 40 % más que el trimestre pasado.
< Auditor's remarks?
= ¿Observaciones de auditoría?
? That's six sixes in a row. [2]
= Son seis seises seguidos.
  < Yes.
  = Sí.
? Has it ever said no? [1]
= ¿Alguna vez ha dicho que no?
  < It has not had occasion.
  = No ha tenido ocasión.
< One in 46,656. I knew that. I have been carefully not knowing it since Thursday. @gate
= Uno entre 46 656. Ya lo sabía. Llevo desde el jueves ignorándolo con mucho cuidado.
< I rolled it five hundred times. Then I floated it in salt water.
= Lo he tirado quinientas veces. Luego lo he puesto a flotar en agua con sal.

chapter 7
< #4
< That is not the salt water. That is rosé, for the shock. One unit.
= Eso no es el agua con sal. Es un rosado, para el susto. Una unidad.
< The die is loaded. There is a fishing weight behind the one.
= El dado está trucado. Lleva un plomo de pesca detrás del uno.
? Oh, Yuna. [1]
= Ay, Yuna.
  < It is very neat work. That makes it worse.
  = Es un trabajo muy fino. Eso lo empeora.
? Your gran was a cheat. [2]
= Tu abuela era una tramposa.
  < It also never once gave her the washing-up. I am re-examining my whole childhood.
  = Además nunca le tocaba fregar. Estoy revisando mi infancia entera.
< So luck did not like her, and it does not like me. Nobody was nudging anything.
= Así que la suerte no la quería, ni me quiere a mí. Nadie empujaba nada.
< I ate an oyster because of a piece of lead. @voice
= Me comí una ostra por culpa de un trozo de plomo.
> You still ate it.
= Pero te la comiste tú.
< Under false pretences. I have cancelled salsa and bought a third umbrella.
= Mediante engaño. He anulado la salsa y me he comprado un tercer paraguas.
< And I have rung the shelter about the dog. They come on Monday. It is the sensible thing.
= Y he llamado a la protectora por lo del perro. Vienen el lunes. Es lo sensato.
? Is it what you want? [2]
= ¿Es lo que quieres?
  < That is not a field on the form.
  = Ese campo no viene en el formulario.
? Don't decide tonight. [1]
= No lo decidas esta noche.
  < I am not deciding. I am reverting to the mean.
  = No estoy decidiendo. Estoy volviendo a la media.

chapter 8
< I am going to bed at the recommended time. Good night. Thank you for your work on this project. @gate
= Me acuesto a la hora recomendada. Buenas noches. Gracias por tu colaboración en este proyecto.
< That was a cold thing to say. I retract it. Are you awake?
= Eso ha sido muy frío. Lo retiro. ¿Duermes?
> I'm here.
= Aquí estoy.
< I can't sleep. There is an error in the model, and I can't find it.
= No puedo dormir. Hay un error en el modelo y no lo encuentro.
< Why would anybody build a die that only says yes? It gives no information.
= ¿Para qué fabrica alguien un dado que solo dice que sí? No aporta información.
> When did she roll it?
= ¿Cuándo lo tiraba?
< In front of people. Her father, mostly. He could forbid a daughter, but not fate.
= Delante de gente. De su padre, sobre todo. A una hija podía prohibirle cosas; al destino, no.
< But also alone. I saw her once, before the hospital. Her hand was shaking.
= Pero también a solas. La vi una vez, antes del hospital. Le temblaba la mano.
? She was scared too. [2]
= Ella también tenía miedo.
  < She can't have been. She punched an octopus.
  = No puede ser. Le pegó un puñetazo a un pulpo.
  < ...One can probably do both.
  = ...Supongo que es compatible.
? She'd already decided. [1]
= Ya lo tenía decidido.
  < And needed something to go first. Like a handrail.
  = Y necesitaba algo que fuera delante. Como una barandilla.
< She never asked it about things that she didn't want. That is the information. It is in the question.
= Nunca le preguntaba por cosas que no quería. Ahí está la información. En la pregunta.
< I have checked my own proposals. I never once proposed skydiving, or golf.
= He revisado mis propuestas. Ni una vez propuse paracaidismo, ni golf.
? So you chose them all. [1]
= Así que las elegiste todas.
  < It appears that I am a person who wanted salsa.
  = Por lo visto soy una persona que quería salsa.
? Why leave it to you? [3] : She could have left it to anybody. Why Little Seatbelt?
= ¿Por qué te lo dejó a ti? : Pudo dejárselo a cualquiera. ¿Por qué a Cinturoncito?
  < Because I am the only one in the family who would test it.
  = Porque soy la única de la familia que lo comprobaría.
  < She wanted me to find out. She was telling me that we are the same.
  = Quería que lo descubriera. Me estaba diciendo que somos iguales.
< It is getting light. What day is it. It is Monday. There is a van outside. @gate
= Está amaneciendo. Qué día es. Es lunes. Hay una furgoneta fuera.
< I ran down the stairs. In socks. I did not hold the rail.
= He bajado la escalera corriendo. En calcetines. Sin agarrarme.

chapter 9
> And the dog?
= ¿Y el perro?
< The van was pulling out. I stood in the road. The ROAD.
= La furgoneta ya arrancaba. Me planté en la calzada. En la CALZADA.
< The man asked if it was my dog. The die was upstairs. There was only me.
= El hombre preguntó si el perro era mío. El dado estaba arriba. Solo estaba yo.
< This is the park, one hour and one collar later.
= Esto es el parque, una hora y un collar después.
< #5
? You said yes. [1]
= Dijiste que sí.
  < I said "six". He was confused, but he opened the door.
  = Dije «seis». No lo entendió, pero abrió la puerta.
? Look at you two. [2]
= Pero miraos.
  < He has licked my eye. I looked up what that can transmit, and then I let him do the other.
  = Me ha lamido un ojo. He buscado qué se contagia así y luego le he dejado el otro.
< Expected cost: 14,000 over twelve years. Then he dies and I am devastated. Probability 100%.
= Coste previsto: 14 000 en doce años. Luego se muere y me quedo destrozada. Probabilidad: 100 %.
< It is the worst deal that I have ever seen. I have signed it. @voice
= Es el peor contrato que he visto en mi vida. Lo he firmado.
? Move him to assets. [2]
= Pásalo al activo.
  < He has eaten the assets.
  = El activo se lo ha comido.
? That's how all love works. [1]
= Así funciona todo el cariño.
  < Then somebody should regulate it.
  = Pues alguien debería regularlo.

chapter 10
< Liability has chewed the box. There was something under the lining.
= Pasivo ha mordido la caja. Había algo bajo el forro.
> What was it?
= ¿Qué era?
< A second die. An honest one, still in the shop's paper. She kept it for sixty years and never once needed it.
= Otro dado. Uno honrado, aún con el papel de la tienda. Lo guardó sesenta años y no le hizo falta ni una vez.
< I shall take the crooked one home, and give it to her sea. Nobody has told me to. I checked.
= Voy a llevar el trucado a su casa y a devolvérselo a su mar. No me lo ha mandado nadie. Lo he comprobado.
< Home is a rock off Jeju. It takes two large planes and one extremely small one.
= Su casa es un peñasco junto a Jeju. Son dos aviones grandes y uno sumamente pequeño.
? Flying is very safe. [1]
= Volar es muy seguro.
  < I know. I wrote the table. My knees have not read it.
  = Lo sé. La tabla la hice yo. Mis rodillas no la han leído.
? Have you ever flown? [2]
= ¿Has volado alguna vez?
  < I have been to the airport, to see how people look beforehand.
  = He ido al aeropuerto, a ver qué cara tiene la gente antes.
< Her jacket came with the box. The motorbike one. It has a scrape on each elbow.
= Con la caja venía su cazadora. La de la moto. Tiene un raspón en cada codo.
< It fits. I had assumed that she was much bigger.
= Me queda bien. Siempre supuse que ella era mucho más grande.
? Shall I say "six"? [1]
= ¿Digo yo «seis»?
  < No. But stay near, in case.
  = No. Pero quédate cerca, por si acaso.
? Be scared and go [3] : Be as scared as you like, and go. It runs in the family.
= Ve con miedo : Ten todo el miedo que quieras, y ve. Os viene de familia.
  < I have printed that and put it in the inside pocket. Laminated.
  = Lo he impreso y lo llevo en el bolsillo interior. Plastificado.
< Boarding. They want my phone off, and for once somebody is stricter than I am. @gate
= Embarco. Quieren que apague el móvil; por una vez alguien es más estricto que yo.
< Two planes down. That is a poor choice of words. Two planes completed.
= Han caído dos aviones. Mala elección de palabras. He completado dos aviones.

chapter 11
< #6
< That is the third. The pilot is also the baggage handler. He asked me to lean left.
= Ese es el tercero. El piloto es también el de las maletas. Me ha pedido que me incline a la izquierda.
> You're laughing.
= Te estás riendo.
< It began over Mongolia and I can't find the switch.
= Empezó sobre Mongolia y no encuentro el interruptor.
< Her friends met me on the rock. Five of them, all over eighty, in wetsuits.
= Sus amigas me esperaban en el peñasco. Cinco, todas de más de ochenta, con neopreno.
< They say that she was sick with fright before every dive. Nine years. She always went in first.
= Dicen que se moría de miedo antes de cada inmersión. Nueve años. Siempre entraba la primera.
? Did they know about the die? [1]
= ¿Sabían lo del dado?
  < One of them supplied the lead.
  = Una de ellas puso el plomo.
? Will you dive too? [2]
= ¿Vas a bucear tú también?
  < I put one foot in. They have asked me to come back next year with the other.
  = He metido un pie. Me han dicho que vuelva el año que viene con el otro.
< Then I threw the die. Overarm. It is the first thing that I have ever littered.
= Luego he tirado el dado. Con todo el brazo. Es la primera vez que tiro algo fuera de una papelera.
< The water is very clear here. One can see it lying on the bottom.
= Aquí el agua es muy clara. Se puede ver en el fondo.
? Six? [1]
= ¿Seis?
  < It is wedged on a corner. She is leaving it to me.
  = Se ha quedado de canto. Lo deja en mis manos.
? Don't look. [2]
= No mires.
  < I didn't. I was going to say that one can.
  = No he mirado. Solo digo que se puede.

chapter 12
< I am home. The dog has eaten two of the umbrellas. I find that I agree with him.
= Ya estoy en casa. El perro se ha comido dos paraguas. Resulta que estoy de acuerdo con él.
< I have completed your file. It ran to 31 columns and most of the margin.
= He terminado tu expediente. Ocupa 31 columnas y casi todo el margen.
> What's the verdict?
= ¿Y el dictamen?
< High risk. You could move away, or tire of me, or stand on a chair. I would not make a full recovery.
= Riesgo alto. Podrías mudarte, cansarte de mí o subirte a una silla. Me quedarían secuelas.
< No responsible person would take it on.
= Ninguna persona responsable lo asumiría.
? Is there an appeal? [1]
= ¿Cabe recurso?
  < Please let me finish. I have never done a dramatic pause before.
  = Déjame terminar, por favor. Nunca había hecho una pausa dramática.
? Know anybody irresponsible? [2]
= ¿Conoces a alguna irresponsable?
  < One. She is new, but keen.
  = A una. Es nueva, pero tiene ganas.
< I have deleted the file. There is no backup.
= He borrado el expediente. No hay copia de seguridad.
< The beach, Tuesday, at dusk. Rain is at 60% and I am bringing nothing. Will you come?
= En la playa, el martes, al anochecer. Dan un 60 % de lluvia y no pienso llevar nada. ¿Vienes?
? Six. [2]
= Seis.
  < That is the correct answer.
  = Es la respuesta correcta.
? Every Tuesday you have [3] : This Tuesday, and as many of the rest as you can spare.
= Todos los martes que quedan : Este martes, y todos los demás que te sobren.
  < I was wondering what they were for.
  = Me preguntaba para qué eran.
< I can't wait! That was an exclamation mark. I had been saving it. @voice
= ¡Qué ganas! Eso eran signos de exclamación. Los tenía guardados.
