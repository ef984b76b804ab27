character 10 Priya
open
< So a dentist walks into a dating app.
= Esto es una dentista que entra en una aplicación de citas.
< That's all I've got. I was hoping you'd be the punch line.
= Hasta ahí tengo. Esperaba que el remate fueras tú.

chapter 1
? Is this going to hurt? [2]
= ¿Me va a doler?
  < You may feel a slight pun.
  = Solo notarás un chistecito.
? I floss daily. [1]
= Uso hilo dental a diario.
  < Ah, we're starting with lies. Good, I know where I am.
  = Ah, empezamos mintiendo. Bien, terreno conocido.
< Dr Priya Joshi, of Joshi, Joshi and Joshi. I'm the "and Joshi".
= Doctora Priya Joshi, de Joshi, Joshi y Joshi. Soy la «y Joshi».
< #1
< I do ten minutes of comedy per filling. Nobody has ever walked out.
= Hago diez minutos de monólogo por empaste. Jamás se me ha ido nadie.
> Do they laugh?
= ¿Y se ríen?
< They go "aah". I'd like to try it on people who can close their mouths.
= Dicen «aaa». Me gustaría probar con gente que pueda cerrar la boca.
< So tonight is open mic at the Bilge. My mother thinks I'm at a gum seminar. I'm on after a ventriloquist. @gate
= Así que hoy voy al micro abierto de La Sentina. Mi madre me cree en un curso de encías. Salgo tras un ventrílocuo.
< Time of death: 21:14.
= Hora de la muerte: 21:14.

chapter 2
< #2
? How bad was it? [1]
= ¿Tan mal ha ido?
  < I heard the ice melt in somebody's drink. The puppet looked away.
  = Oí derretirse el hielo de una copa. El muñeco apartó la mirada.
? You got up there. That counts. [2]
= Subiste. Eso ya cuenta.
  < That's very kind. It's what we say to children before the sticker.
  = Qué amable. Es lo que les decimos a los niños antes de la pegatina.
< Five minutes on airports. I don't even mind airports.
= Cinco minutos sobre aeropuertos. Si a mí los aeropuertos me dan igual.
< One laugh. My phone rang, and I said: "That's my mother. She can smell a wasted education."
= Una sola risa. Me sonó el móvil y dije: «Es mi madre. Huele una carrera desperdiciada a kilómetros».
> Tell me more about her.
= Cuéntame más de ella.
< She keeps the good sofa in plastic, for a guest who has not yet been born.
= Tiene el sofá bueno plastificado, para una visita que aún no ha nacido.
< She has never said "I love you". She comes in, puts down a cut-up mango, and leaves like a hit man. @voice
= Nunca ha dicho «te quiero». Entra, deja un mango troceado y se marcha como un sicario.
? That's your act. [2]
= Ahí tienes tu número.
  < That's not an act, that's Tuesday. ...Oh.
  = Eso no es un número, es un martes cualquiera. ...Ah.
? I just snorted [3] : I just snorted. In public.
= Se me ha escapado un ronquido : Me he reído con ronquido. En público.
  < A SNORT. And you were free to leave! I'm having this message framed.
  = CON RONQUIDO. ¡Y pudiendo irte! Voy a enmarcar este mensaje.
? Airports were safer. [1]
= Los aeropuertos eran más seguros.
  < True. An airport can't leave the practice to my cousin.
  = Cierto. Un aeropuerto no puede dejarle la clínica a mi primo.

chapter 3
< #3
< Forty pages. It's pouring out. It's like hitting a nerve, but on purpose.
= Cuarenta páginas. Sale a chorro. Es como dar en el nervio, pero queriendo.
? Read me one. [1]
= Léeme uno.
  < "I got 98 in my finals. She asked who had the other two."
  = «Saqué un 9,8 en la carrera. Me preguntó quién se había quedado las dos décimas».
? Is it fair to her? [2]
= ¿Es justo con ella?
  < I've cut everything that isn't true. Sadly that left it all in.
  = He quitado todo lo que no es verdad. Por desgracia, no ha caído nada.
< She came from Pune with one suitcase and took her whole degree again. So that I'd never have to be laughed at.
= Llegó de Pune con una maleta y repitió la carrera entera. Para que de mí no se riera nadie.
< And look what I want for a living. Not a joke, that one. Needs work. Back to the Bilge. @gate
= Y mira a qué me quiero dedicar. Eso no era un chiste. Hay que pulirlo. Vuelvo a La Sentina.
< They LAUGHED. A woman gave me her card. Saturday, the Harbour Theatre, three hundred seats!
= Se han REÍDO. Una señora me ha dado su tarjeta. ¡El sábado, Teatro del Puerto, trescientas butacas!
> What will you tell your mother?
= ¿Qué le dirás a tu madre?
< Advanced Gums.
= Encías II.

chapter 4
< I'm in the wings. Two minutes. I'll just have a peep at the house. @gate
= Estoy entre cajas. Dos minutos. Voy a asomarme un poquito a ver la sala.
< Second row. On the aisle. She has brought her own cushion.
= Fila dos. Pasillo. Se ha traído su propio cojín.
< #4
? Do the airports! [1]
= ¡Haz lo de los aeropuertos!
  < And let her think I lied for THAT? I have some pride.
  = ¿Y que crea que le he mentido para ESO? Tengo mi orgullo.
? End on the mango [3] : Do it all, and end on the mango. It's a love letter.
= Cierra con el mango : Hazlo entero y cierra con el mango. Es una carta de amor.
  < It is, isn't it? Forty pages. I'm as bad as she is, I just use more fruit.
  = Sí que lo es, ¿no? Cuarenta páginas. Soy igual que ella, pero con micrófono.
? Is there a back door? [1]
= ¿Hay puerta de atrás?
  < Yes, and tomorrow at eight we share a sink.
  = Sí, y mañana a las ocho compartimos lavabo.
< That's my name. They've said "Doctor". Well, she'll like that part. @gate
= Me están anunciando. Han dicho «doctora». Bueno, esa parte le gustará.
< I have been heckled by the woman who gave birth to me.
= Me ha reventado el monólogo la mujer que me parió.

chapter 5
> Word for word, please.
= Palabra por palabra, por favor.
< I say, "My mother wanted a surgeon." And a voice says, "Your mother wanted a comedian. We are both still waiting."
= Digo: «Mi madre quería una cirujana». Y se oye: «Tu madre ha pagado por una cómica. Aquí seguimos esperando».
? Ouch. What did you say? [1]
= Ay. ¿Y tú qué dijiste?
  < "Ladies and gentlemen, my material." She stood up and BOWED.
  = «Señoras y señores, mi repertorio». Se levantó y SALUDÓ.
? I think I love your mother. [2]
= Creo que adoro a tu madre.
  < Join the queue. It has three hundred people in it.
  = Ponte a la cola. Tienes trescientas personas delante.
< We went at it for twelve minutes. The roof came off. Then I did the mango, and she said nothing at all.
= Estuvimos así doce minutos. El teatro se caía. Luego conté lo del mango, y ella no dijo nada de nada.
? Nothing can mean a lot. [2]
= Nada puede ser mucho.
  < She cleaned her glasses for a very long time. They weren't dirty. They wouldn't dare.
  = Estuvo un buen rato limpiándose las gafas. No estaban sucias. No se atreverían.
? Are you in trouble? [1]
= ¿Te la has cargado?
  < She has texted "Car." With the full stop.
  = Me ha escrito «Coche.» Con punto.
< She's waiting outside with the engine running. If I'm not back, you can identify me easily. Great records. @gate
= Me espera fuera con el motor en marcha. Si no vuelvo, será fácil identificarme. Tengo una ficha dental preciosa.
< She has known for a YEAR. The wall between our surgeries is plasterboard.
= Lo sabe desde hace un AÑO. El tabique entre las dos consultas es de pladur.

chapter 6
< She's been booking me the good laughers. And she had six pages of notes. They're right, which is unforgivable.
= Me iba pasando a los pacientes de risa fácil. Y traía seis folios de notas. Con razón en todo, que es lo imperdonable.
? Give me one of the notes. [1]
= Dime una de las notas.
  < "The sofa is funnier if you say the price." It IS.
  = «Lo del sofá tiene más gracia si dices el precio». Y LA TIENE.
? She doesn't mind the laughing? [2]
= ¿No le molesta que se rían?
  < "At me they laughed when they liked. At you they laugh when YOU like." She says that is what the suitcase was for.
  = Dice que con ella elegían ellos cuándo. Conmigo elijo yo. Y que para eso era la maleta.
< Then she told me to mind where I sat.
= Luego me dijo que mirase dónde me sentaba.
< On my seat there was a plastic tub. Cut up small, with a fork. @voice
= En mi asiento había un táper. Troceadito, con su tenedor.
> The mango.
= El mango.
< We drove home without a word and I ate the lot. Anyway! Look who has the first Friday of every month.
= Volvimos sin hablar y me lo comí entero. ¡En fin! Mira quién actúa el primer viernes de cada mes.
< #5
? Will I be in the act? [1]
= ¿Saldré en el monólogo?
  < Only if dinner goes badly. So I win either way.
  = Solo si la cena sale mal. Así que gano de todas formas.
? I'll be in the front row. [2]
= Estaré en primera fila.
  < Brave. She'll be right behind you, judging your neck. Have dinner with me first.
  = Valiente. La tendrás justo detrás, evaluándote la nuca. Cena antes conmigo.
< Thursday at eight. I'll ask you things just as you take a bite, I can't help it. Now: a dentist walks into a restaurant.
= El jueves a las ocho. Te preguntaré cosas justo con la boca llena, es el oficio. A ver: entra una dentista en un restaurante.
? And somebody's saved her a seat. [2]
= Y alguien le guarda la silla.
  < No twist, no laugh. Ten out of ten.
  = Sin giro y sin risa. Un diez.
? And I've cut up a mango. [3]
= Y yo llevo un mango troceado.
  < You can't just SAY that to a person. I have a patient open.
  = Eso no se le SUELTA así a nadie. Que tengo a un paciente abierto.
? Ouch, says the restaurant. [1]
= Y pide la carta... dental.
  < Dreadful. Never change.
  = Espantoso. No cambies nunca.
< I knew you'd be the punch line. You've been a lovely audience. Good night! @voice
= Sabía que el remate eras tú. Has sido un público maravilloso. ¡Buenas noches!
