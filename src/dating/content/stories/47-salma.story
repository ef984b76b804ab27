character 47 Salma
open
< I am delighted to be here and I thank the organisers.
= Es un placer estar aquí y doy las gracias a la organización.
< Sorry, that was the Danish minister. I am Salma. I type while I work and sometimes he leaks.
= Perdón, eso era el ministro danés. Soy Salma. Escribo mientras trabajo y a veces se me cuela.

chapter 1
< I interpret. Somebody has a thought, and three seconds later I have it too, in French.
= Soy intérprete. Alguien tiene una idea y, tres segundos después, la tengo yo en francés.
< #1
? Which language do you dream in? [2]
= ¿En qué idioma sueñas?
  < Other people dream. I stand slightly behind them.
  = Sueñan otros. Yo estoy un poco más atrás.
? Do you like it? [1]
= ¿Te gusta?
  < One moment.
  = Un momento.
  < Forgive me. I was waiting for somebody to answer, so that I could tell you.
  = Disculpa. Estaba esperando a que alguien contestara, para traducírtelo.
< For fifteen years "I" has meant whoever has the floor. I would like, once, to finish a sentence of my own.
= Hace quince años que «yo» es quien tenga la palabra. Me gustaría, por una vez, acabar una frase mía.
< I began at four, carrying messages between two aunts who were not speaking. I improved both considerably.
= Empecé a los cuatro años, llevando recados entre dos tías que no se hablaban. Las mejoré bastante a las dos.
> You have the floor.
= Tienes la palabra.
< Oh. Thank you. Well. What I have always thought is that @gate
= Oh. Gracias. Bueno. Yo lo que siempre he pensado es que
< the sardine knows no borders. No! That's Portugal. They came back from coffee.
= la sardina no entiende de fronteras. ¡No! Eso es Portugal. Han vuelto del café.

chapter 2
< It is year six of the Sardine Talks. Today we visited the harbour to meet one. None came.
= Sexto año de la Cumbre de la Sardina. Hoy hemos ido al puerto a conocer a una. No se ha presentado.
< #2
> What is the quarrel about?
= ¿Por qué discuten?
< The North demands a "pause" in spring. The South will never accept it, and insists on a "rest" in spring.
= El Norte exige una «pausa» en primavera. El Sur jamás lo aceptará, y reclama un «descanso» en primavera.
? Isn't that the same thing? [2]
= ¿Y no es lo mismo?
  < In four of my languages it is the same word. I do it in two different voices.
  = En cuatro de mis idiomas es la misma palabra. La digo con dos voces distintas.
? Who's right? [1]
= ¿Quién tiene razón?
  < An interpreter is a window. Nobody asks the window about the view.
  = Una intérprete es una ventana. A la ventana nadie le pregunta por el paisaje.
< I pass the crews on my way in. They are mending nets that have not been wet since March.
= Al entrar paso junto a las tripulaciones. Remiendan redes que no se mojan desde marzo.
< Every boat, tied up over one word. It makes me... uneasy. Or: sore. Or: inclined to bite the microphone.
= Toda la flota amarrada por una palabra. Eso me deja... inquieta. O bien: dolida. O bien: con ganas de morder el micrófono.
? I'd go with the third. [2]
= Me quedo con la tercera.
  < It is the most faithful. It is never the one I use.
  = Es la más fiel. Nunca es la que uso.
? Start with a small opinion. [1]
= Empieza por una opinión pequeña.
  < Do they come in small? I have only handled the national ones.
  = ¿Las hay pequeñas? Solo he manejado las de Estado.
< Tonight I shall practise. I will dine alone, with nobody to say "the same" after. @gate
= Esta noche practico. Cenaré sola, sin nadie tras quien decir «lo mismo».
< Fifty minutes. I have corrected the menu in three languages. The waiter has sat down.
= Cincuenta minutos. He corregido la carta en tres idiomas. El camarero se ha sentado.

chapter 3
< #3
< Tell me what you would have.
= Dime qué pedirías tú.
? The fish. [1]
= El pescado.
  < "The fish," I said, in your accent. And my heart sank. Is that a clue?
  = «El pescado», he dicho, con tu acento. Y se me ha caído el alma. ¿Será una pista?
? Toss a coin. [2]
= Lánzalo a cara o cruz.
  < It said fish, and I was disappointed. How interesting. Who was that?
  = Ha salido pescado y me he llevado un chasco. Qué curioso. ¿Quién ha sido esa?
? No. I'll wait for you [3] : No. I want to hear yours, and I'll wait as long as it takes.
= No. Te espero : No. Quiero oír lo tuyo, y esperaré lo que haga falta.
  < Nobody has ever left a silence for me. It's roomy. There is something at the back.
  = Nadie me había dejado nunca un silencio. Es amplio. Hay algo al fondo.
< I think I don't like fish. Six years of official lunches. I think I have never liked it.
= Creo que no me gusta el pescado. Seis años de almuerzos oficiales. Creo que no me ha gustado nunca.
> Salma, that's an opinion!
= ¡Salma, eso es una opinión!
< I had to go out for air. In Fez my aunt would say that I have "opened the jar". It doesn't close again.
= He tenido que salir a tomar el aire. Mi tía de Fez diría que he «abierto el tarro». Luego ya no cierra.
< Just in time for the final session. It goes on until they sign or faint. I'm sure I'll be fine. @gate
= Justo a tiempo para la sesión final. Dura hasta que firmen o se desmayen. Seguro que no pasa nada.
< It is four in the morning. There is a little red light that means the microphone is on. I know that. I teach that.
= Son las cuatro de la mañana. Hay una lucecita roja que indica micrófono abierto. Lo sé. Doy clases de eso.

chapter 4
< #4
> Salma, what did you say?
= Salma, ¿qué has dicho?
< "Oh, for pity's sake, you both AGREE." @voice
= «¡Pero por el amor de Dios, si estáis DE ACUERDO!».
< Then, being a professional, I said it in the other five.
= Y luego, como soy una profesional, lo he dicho en los otros cinco.
? Did they know it was you? [1]
= ¿Saben que fuiste tú?
  < At first they applauded the Dane. But he was asleep.
  = Al principio aplaudieron al danés. Pero estaba dormido.
? How did it feel? [2]
= ¿Qué has sentido?
  < Like taking off ski boots. For about three seconds. Then it reached me.
  = Como quitarse unas botas de esquí. Durante tres segundos. Luego me llegó.
< There was a silence. I did not know what to do with it. I nearly translated it.
= Se hizo un silencio. No sabía qué hacer con él. Casi lo traduzco.
? Get under the desk. [1]
= Métete debajo de la mesa.
  < Where do you think I am writing from? The German booth has passed me a biscuit.
  = ¿Desde dónde crees que escribo? Los de la cabina alemana me han pasado una galleta.
? Stand up and own it. [2]
= Ponte de pie y da la cara.
  < I did. The booth is very low. So they saw me own it, and then hold my head.
  = Lo hice. La cabina es muy baja. Me vieron dar la cara y, acto seguido, la coronilla.
< Two hundred heads turned round. They had never noticed that the wall has people in it. Here comes my chief. @gate
= Se han girado doscientas cabezas. No sabían que en la pared hay gente. Ahí viene mi jefa.
< Suspended. She took my headphones. My ears are cold.
= Suspendida. Se ha llevado mis auriculares. Tengo frío en las orejas.

chapter 5
< She is right, you know. People must be able to trust the window. I loved being good at it.
= Y tiene razón. La gente ha de poder fiarse de la ventana. Me encantaba hacerlo bien.
? I'm sorry I egged you on. [1]
= Siento haberte animado.
  < Don't you dare. That sentence was mine. I won't have it attributed.
  = Ni se te ocurra. Esa frase era mía. No consiento que se la atribuyan a nadie.
? I like who's behind it [3] : It was a fine window. But I've been writing to the woman behind it.
= Me gusta quien hay detrás : Era una gran ventana. Pero yo le escribo a la mujer que hay detrás.
  < I have six languages open and there is nothing in any of them. Leave it like that a moment.
  = Tengo seis idiomas abiertos y no encuentro nada en ninguno. Déjalo así un momento.
< What is that noise? It's the harbour. Every horn at once.
= ¿Qué es ese ruido? Viene del puerto. Todas las sirenas a la vez.
> Turn on the news!
= ¡Pon las noticias!
< They signed. They're calling it a "break". And two ambassadors are at my door, each letting the other ring. @gate
= Han firmado. Lo llaman «respiro». Y tengo a dos embajadores en la puerta, cediéndose el timbre.
< They want me for the Mackerel Talks. Not in the wall. At the table, as mediator, with my own water.
= Me quieren en la Cumbre de la Caballa. No en la pared. En la mesa, de mediadora, con mi propia agua.

chapter 6
< First day. I have bought a red jacket. It turns out that I loathe beige.
= Primer día. Me he comprado una chaqueta roja. Resulta que aborrezco el beis.
< #5
? Any other opinions? [1]
= ¿Alguna opinión más?
  < Jazz is too long. Tuesday is underrated. That chandelier is a mistake. I can't stop.
  = El jazz dura demasiado. El martes está infravalorado. Esa lámpara es un error. No puedo parar.
? Who interprets you? [2]
= ¿Y a ti quién te interpreta?
  < A boy called Jonas. I put my verbs early for him. And I asked what he thinks.
  = Un chico, Jonas. Le pongo los verbos pronto. Y le he preguntado qué opina.
< I owe you the end of a sentence, from the first day. It has changed a little since. May I?
= Te debo el final de una frase, del primer día. Ha cambiado un poco desde entonces. ¿Puedo?
? Take your three seconds. [2]
= Tómate tus tres segundos.
  < I don't need them. I have had this one ready since the restaurant.
  = No me hacen falta. Esta la tengo lista desde el restaurante.
? Is the microphone off? [1]
= ¿Está cerrado el micrófono?
  < I haven't checked. Let Denmark hear.
  = No lo he mirado. Que se entere Dinamarca.
< What I think is that I like you, and that you should come and drink tea on my roof. @voice
= Lo que yo pienso es que me gustas, y que deberías subir a mi azotea a tomar el té.
? Is there another rendering? [2]
= ¿Admite otra traducción?
  < None. It's the first thing I have met that means only that.
  = Ninguna. Es lo primero que encuentro que solo significa eso.
? No fish, I promise. [1]
= Sin pescado, lo prometo.
  < Almond pastries. I have strong views on which.
  = Pastas de almendra. Tengo una postura firme sobre cuáles.
? We both agree [3] : Oh, for pity's sake. We both agree.
= Estamos de acuerdo : Por el amor de Dios, si estamos de acuerdo.
  < And it took us less than six years. Sunset, then. Bring nothing to sign.
  = Y en menos de seis años. Al atardecer, pues. No traigas nada que firmar.
< Full stop. Mine. Look how round it is. @voice
= Punto final. Mío. Mira qué redondo.
