character 97 Poppy
open
< AHOY, FARMER! Do you love TURNIPS? Do you love ALTITUDE? @voice
= ¡AH DEL HUERTO! ¿Te gustan los COLINABOS? ¿Te gusta la ALTITUD?
< Pause for answer. Oh. I wasn't meant to read that bit.
= Pausa para la respuesta. Uy. Eso no tenía que leerlo.

chapter 1
? Who are you? [1]
= ¿Quién eres?
  < Captain Poppy! I'm an advertisement. It's only fair to say so.
  = ¡La capitana Poppy! Soy un anuncio. Es de justicia avisarlo.
? Never both at once. [2]
= Nunca las dos cosas a la vez.
  < That's what EVERYBODY says, it says here!
  = ¡Eso dice TODO EL MUNDO, pone aquí!
< I'm from another game. Turnip Zeppelin! You run a farm, but it's in the sky.
= Vengo de otro juego. ¡Turnip Zeppelin! Llevas una granja, pero en el cielo.
? Why in the sky? [1]
= ¿Por qué en el cielo?
  < To get away from the moles. It worked for nearly a week.
  = Para huir de los topos. Funcionó casi una semana.
? Is it any good? [2]
= ¿Y está bien?
  < It's "a game", says one reviewer!
  = ¡Es «un juego», según un crítico!
< It has over FOUR kinds of turnip.
= Tiene más de CUATRO clases de colinabo.
? So, five. [2]
= O sea, cinco.
  < One's a radish. We're hoping that nobody checks.
  = Uno es un rábano. Confiamos en que nadie lo mire.
? Go on, I'm gripped. [1]
= Sigue, me tienes en vilo.
  < Really? I've never got this far. The next page is still stuck together.
  = ¿En serio? Nunca había llegado tan lejos. La página siguiente sigue pegada.
< Now a personal question, to build rapport. If you were a root vegetable, why?
= Ahora, una pregunta personal para crear vínculo. Si fueras un tubérculo, ¿por qué?
? For the peace and quiet. [1]
= Por la tranquilidad.
  < Not on my ship. They're at nine thousand feet.
  = En mi nave, no. Van a tres mil metros.
? So that you'd pick me. [2]
= Para que me escogieras.
  < There's nothing on the sheet for that. I've gone all purple on top.
  = Para eso no viene nada en la hoja. Me he puesto morada por arriba.
< Which brings me to our exciting... oh no. Somebody's left the hatch open. @gate
= Lo cual me lleva a nuestra emocionante... ay, no. Alguien se ha dejado la escotilla abierta.
< If anything lands in your garden, it's a free sample.
= Si te cae algo en el jardín, es una muestra gratuita.

chapter 2
< I saved the best one. This is Gordon. He's Legendary. He gives plus two per cent.
= He salvado al mejor. Este es Gordon. Es Legendario. Da un dos por ciento más.
< #1
? Two per cent of what? [1]
= ¿Un dos por ciento de qué?
  < We've never found out. But it adds up!
  = Nunca lo hemos sabido. ¡Pero es acumulable!
? He's very handsome. [2]
= Es muy apuesto.
  < He takes a week to grow, or a day if you shout.
  = Tarda una semana en crecer, o un día si le gritas.
< Now I'm meant to say that you must hurry, because the offer ends soon.
= Ahora debería decirte que corras, que la oferta acaba pronto.
< It doesn't. There's no offer. Come or don't, we're up there all the time. Is that a mole? @gate
= No acaba. No hay oferta. Ven o no vengas, estamos siempre ahí arriba. ¿Eso es un topo?
< It was a mole. They have little gliders now.
= Era un topo. Ahora tienen alas delta pequeñitas.

chapter 3
> Do you like it up there?
= ¿A ti te gusta vivir ahí arriba?
< Sorry, which button was that?
= Perdona, ¿eso qué botón era?
< At home people can only say two things to me. "OK" and "Later".
= En casa solo pueden decirme dos cosas: «Vale» y «Más tarde».
? What do they mostly say? [1]
= ¿Y cuál suelen decir?
  < There's also a small cross in the corner.
  = También hay una crucecita en la esquina.
? Take your time. I'm asking. [2]
= Sin prisa. Te lo pregunto a ti.
  < Gosh. A real question. It hasn't even got a timer on it.
  = Caramba. Una pregunta de verdad. Ni siquiera lleva cuenta atrás.
< I'll have to go and look. I've never checked. @gate
= Tendré que ir a mirarlo. Nunca lo he comprobado.
< I do! I like the mornings, before anybody logs in.
= ¡Pues sí! Me gustan las mañanas, antes de que se conecte nadie.

chapter 4
< The clouds come through the beds and leave every leaf wet. You can hear the turnips creak. @voice
= Las nubes cruzan los bancales y dejan mojadas todas las hojas. Se oye crujir a los colinabos.
< I sit on the rudder with my boots off. That isn't in the game. It's just when I'm there.
= Me siento en el timón, sin botas. Eso no sale en el juego. Pasa solo cuando estoy yo.
? Now THAT is an advert. [2]
= ESO sí es un anuncio.
  < Is it? It hasn't any capitals.
  = ¿Sí? Si no lleva mayúsculas.
? It sounds lonely. [1]
= Suena solitario.
  < It didn't until I'd told somebody. How odd. I don't mind it.
  = No lo era hasta que se lo he contado a alguien. Qué raro. No me molesta.
< Uh-oh. Marketing is calling. They read these. @gate
= Ay. Me llaman de Publicidad. Leen estas cosas.
< They say that I've gone off message. I said "Later". It felt TREMENDOUS.
= Dicen que me he salido del guion. Les he dicho «Más tarde». Qué GUSTAZO.

chapter 5
> Are you in trouble?
= ¿Te has metido en un lío?
< They can't sack me, I'm on the icon.
= No pueden echarme, salgo en el icono.
< I've asked for a third button. It's going to say "And you?"
= He pedido un tercer botón. Va a poner «¿Y tú?».
? Best update ever. [2]
= La mejor actualización.
  < It's listed under "minor fixes". It doesn't feel minor.
  = Figura en «arreglos menores». A mí no me parece menor.
? And a fifth turnip? [1]
= ¿Y un quinto colinabo?
  < Let's not lose our heads.
  = Tampoco nos volvamos locos.
< The wind's turning. I must go and untie the farm. @gate
= Está rolando el viento. Tengo que ir a desatar la granja.
< All aboard but me. I wanted to say goodbye without the script.
= Ya están todos a bordo menos yo. Quería despedirme sin el guion.

chapter 6
< You've a nice game here. Everybody's got a favourite drink and a problem.
= Tenéis un juego muy majo. Todo el mundo tiene una bebida favorita y un problema.
? Come back and visit. [1]
= Vuelve de visita.
  < I will! Probably between two levels, when you least want it.
  = ¡Claro! Seguramente entre dos niveles, cuando menos te apetezca.
? I'll look up now and then. [2]
= Miraré al cielo de vez en cuando.
  < Do. Partly for safety.
  = Hazlo. En parte por seguridad.
< Come and wave me off at the airfield. I've left you Gordon.
= Ven a despedirme al aeródromo. Te dejo a Gordon.
> OK. And you?
= Vale. ¿Y tú?
< Oh, it WORKS. I'm happy, thank you. About two per cent more. So that's what he does. @voice
= Ay, FUNCIONA. Yo, feliz, gracias. Como un dos por ciento más. Así que era eso lo que hacía.
