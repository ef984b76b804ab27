character 47 Salma
open
< I am delighted to be here and I thank the organisers.
= Es un placer estar aquí y doy las gracias a la organización.
< Sorry, that was the Danish minister. I am Salma. I type while I work and sometimes he leaks.
= Perdón, eso era el ministro danés. Soy Salma. Escribo mientras trabajo y a veces se me cuela.

chapter 1
? Please thank the minister. [1]
= Dale las gracias al ministro.
  < One moment. ...He is deeply honoured, and he would like to know who you are. So would I.
  = Un momento. ...Se siente muy honrado y pregunta quién eres. Yo también.
? And what do YOU say? [2]
= ¿Y TÚ qué dices?
  < Hello. Or: good evening. Or: at last. I can't decide which is the most faithful.
  = Hola. O bien: buenas tardes. O bien: por fin. No sé cuál es la versión más fiel.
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
< I began at four, carrying messages between two aunts who weren't speaking, for an almond each. I improved them considerably.
= Empecé a los cuatro años, llevando recados entre dos tías que no se hablaban, a almendra el recado. Los mejoré bastante.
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
< Full stop. Mine. Look how round it is. @voice @gate
= Punto final. Mío. Mira qué redondo.
< The tea was too sweet, the sunset was too long, and your elbow was exactly right. You see? I can't stop.
= El té estaba demasiado dulce, el atardecer duró de más y tu codo estaba en su sitio. ¿Ves? No puedo parar.

chapter 7
> You're sure about the elbow?
= ¿Seguro que el codo?
< I have checked it in six languages. Now, an emergency. My two aunts are coming from Fez. Both. On the same aeroplane.
= Lo he comprobado en seis idiomas. Y ahora, una emergencia. Vienen mis dos tías de Fez. Las dos. En el mismo avión.
? Have they made it up? [1]
= ¿Han hecho las paces?
  < They have never said one word to each other in my lifetime. It was about a tray.
  = No se han dicho ni una palabra desde que nací. Fue por una bandeja.
? Who carries the messages now? [2]
= ¿Y ahora quién lleva los recados?
  < Nobody. That is what is so frightening.
  = Nadie. Eso es lo que da miedo.
< I must confess. "Tell that goat to keep the tray" became "she misses your almond biscuits". Every week. For years.
= Debo confesar algo. «Dile a esa cabra que se quede la bandeja» pasaba a ser «echa de menos tus galletas». Durante años.
< I can hear you wondering whether I ever improve things for you. ...Is that the kettle?
= Te oigo preguntarte si a ti también te mejoro las cosas. ...¿Eso es el hervidor?
< And now they want to thank each other. In person. Without a window. @gate
= Y ahora quieren darse las gracias. En persona. Sin ventana.
< They have been in my kitchen for one hour. Aunt Zineb says, "Salma, ask her for the salt." It begins.
= Llevan una hora en mi cocina. Dice la tía Zineb: «Salma, pídele la sal». Ya empieza.

chapter 8
? Pass it and say nothing. [2]
= Pásala y calla.
  < I am biting the tablecloth. It is a good tablecloth. That's an opinion, at least.
  = Estoy mordiendo el mantel. Es buen mantel. Al menos eso es una opinión.
? Translate, just this once. [1]
= Traduce, solo esta vez.
  < If I begin again, I shall still be doing it at their funerals.
  = Si vuelvo a empezar, lo haré hasta en sus entierros.
< So there was a silence. I didn't fill it. It was the bravest thing that I have done without a microphone.
= Así que se hizo un silencio. No lo llené. Es lo más valiente que he hecho sin micrófono.
< Then Aunt Batoul said, to her face: "Your biscuits were always dry." And Zineb: "That is not the message that I used to get." @voice
= Y entonces la tía Batoul le dijo a la cara: «Tus galletas siempre fueron secas». Y Zineb: «Eso no es lo que me mandabas decir».
> Oh no, Salma.
= Ay, no, Salma.
< They are both turning round. Slowly. Like two ferries. Towards me. @gate
= Se están girando las dos. Despacio. Como dos ferris. Hacia mí.
< I have confessed. In Arabic, in French, and under the table in Danish.
= He confesado. En árabe, en francés y, debajo de la mesa, en danés.

chapter 9
> I'm at your door. I've brought a cake.
= Estoy en tu puerta. Traigo una tarta.
< They have sent me to my room. It's my flat. Aunt Zineb will open. You have no language in common, and I'm behind a wall.
= Me han mandado a mi cuarto. Es mi piso. Te abrirá la tía Zineb. No tenéis ni un idioma en común, y yo estoy detrás de una pared.
< "She used to tell me such lovely things." "What did I say?" "That you missed me." "...Well, so I did. But I'd never have said it."
= «Me decía unas cosas tan bonitas». «¿Qué le decía yo?». «Que me echabas de menos». «...Pues era verdad. Pero yo no lo habría dicho nunca».
? So you translated well [3] : Then you invented nothing. You translated what they meant.
= Lo tradujiste bien : Entonces no inventaste nada. Tradujiste lo que querían decir.
  < Fifteen years of conferences, and my best work was done at the age of four, for an almond.
  = Quince años de cumbres, y mi mejor trabajo lo hice a los cuatro años, por una almendra.
? Who has the tray? [1]
= ¿Y quién tiene la bandeja?
  < My mother. She has been serving tea on it all this time.
  = Mi madre. Lleva todos estos años sirviendo el té en ella.
? You did that at FOUR? [2]
= ¿Eso con CUATRO años?
  < I was paid in almonds. I still can't be bribed with anything else.
  = Me pagaban en almendras. Sigo sin dejarme sobornar con otra cosa.
< Now they're shouting, directly. It's dreadful. It is the most beautiful thing that I have ever left untranslated.
= Ahora se gritan, directamente. Es espantoso. Es lo más bonito que he dejado sin traducir.
< Then they both asked you something. And through the wall I heard you use the one word of Arabic that you know. It's "yes".
= Luego te preguntaron algo, las dos a la vez. Y por la pared te oí usar la única palabra de árabe que sabes. Es «sí».
? Wasn't it about the cake? [2]
= ¿No era por la tarta?
  < It was not. The cake was discussed separately, and forgiven.
  = No. La tarta se trató aparte, y se perdonó.
? What have I promised them? [1]
= ¿Qué les he prometido?
  < One moment. I have four renderings ready, and two of them are cowardly.
  = Un momento. Tengo cuatro versiones preparadas, y dos son de cobarde.
< They asked if you are staying. We have one verb for an evening and for a life. I could have told you that it was about the tea.
= Preguntaron si te quedas. Tenemos el mismo verbo para una tarde y para una vida. Podría haberte dicho que era por el té.
< Come to lunch on Sunday. They wish to hear it again, slowly. So do I. I shan't improve a word. @voice @gate
= Ven a comer el domingo. Quieren oírtelo otra vez, despacio. Yo también. No mejoraré ni una palabra.
< You said it again, slowly, with cumin on your chin. My aunts have told me, separately, that your accent is dreadful. They're delighted.
= Lo repetiste, despacio, con comino en la barbilla. Mis tías me han dicho, por separado, que tu acento es horrible. Están encantadas.

chapter 10
> I liked them both.
= Me gustaron las dos.
< That is the correct position. Now, I have had a letter. Geneva wants me for the Herring Talks. For four months.
= Es la postura correcta. Pero ha llegado una carta. Ginebra me quiere para la Cumbre del Arenque. Cuatro meses.
< I thought: how splendid. I thought: how dreadful.
= Pensé: qué maravilla. Pensé: qué espanto.
? Which thought came first? [2]
= ¿Qué pensaste antes?
  < They came in together and got stuck in the door.
  = Entraron a la vez y se atascaron en la puerta.
? What do herrings want? [1]
= ¿Qué quieren los arenques?
  < To be left alone. They are the only party with a clear mandate.
  = Que los dejen en paz. Son la única parte con un mandato claro.
< So I asked you, over the washing-up, what you thought. And you said, "You should go."
= Y te pregunté a ti, fregando los platos, qué pensabas. Y dijiste: «Deberías ir».
< And I said, "I see." To a sieve, in a voice that I have only ever used for Belgium.
= Y yo dije: «Ya veo». A un colador, y con una voz que solo había usado para Bélgica.
? I meant it kindly! [1]
= ¡Lo dije con cariño!
  < I know. I heard the kindness. I was so offended by it that I went on drying that sieve for ten minutes.
  = Lo sé. Oí el cariño. Me ofendió tanto que seguí diez minutos secando aquel colador.
? I don't WANT you to go [3] : I said you should. I never said I wanted you to.
= No QUIERO que te vayas : Dije que deberías. No que yo quisiera.
  < "Should" and "want". I charge people by the hour for that difference. And I missed it in my own kitchen.
  = «Deber» y «querer». Yo cobro por horas esa diferencia. Y se me escapó en mi propia cocina.
? Did we have a quarrel? [2]
= ¿Hemos discutido?
  < I believe so. I looked round for the interpreter, and she was holding the sieve.
  = Creo que sí. Busqué a la intérprete con la mirada, y estaba con el colador en la mano.
< I have never had one before. I have only ever done both sides of other people's. I don't know how one gets out. Is there a form of words? @gate
= Es mi primera discusión. Hasta ahora solo hacía las dos partes de las ajenas. No sé cómo se sale. ¿Existe una fórmula?
< I have called a meeting. Us two, neutral ground, the bench by the ferry. I have made name cards. I am not proud of it.
= He convocado una reunión. Tú y yo, terreno neutral, el banco del ferri. He hecho cartelitos con los nombres. No me enorgullece.

chapter 11
? May I open the session? [2]
= ¿Puedo abrir la sesión?
  < Please. I have brought you your own water.
  = Adelante. Te he traído tu propia agua.
? You spelled my name wrong. [1]
= Has escrito mal mi nombre.
  < I was upset. It is the first typing error of my career. I may keep it.
  = Estaba disgustada. Es la primera errata de mi carrera. Igual me la quedo.
< My opening statement is as follows. I wish to go. I wish you to mind. I wish you to say "go", and to look, while you say it, like a wet dog.
= Mi declaración inicial es la siguiente. Deseo ir. Deseo que te importe. Deseo que digas «ve» con cara de perro mojado.
> That's what I did!
= ¡Si eso es lo que hice!
< It was dark. I was behind a sieve. For the record, what did it look like?
= Estaba oscuro. Me tapaba un colador. Para que conste en acta: ¿cómo era?
? Like this. [2]
= Así.
  < Oh. Oh, that is very wet. The delegation requires a moment.
  = Oh. Oh, está muy mojado. La delegación solicita un receso.
? I can do it again. [1]
= Lo puedo repetir.
  < Not in front of the ferry. People are reaching for their coins.
  = Delante del ferri no. La gente ya busca monedas.
< So you want me to go, and come back. And I want to go, and come back. And for an hour and a half we have been very courteous about it. @gate
= O sea, que tú quieres que vaya y vuelva. Y yo quiero ir y volver. Y llevamos hora y media exponiéndolo con una cortesía exquisita.
< A gentleman on the next bench has lowered his newspaper. It's the Danish minister. He was asleep under it.
= Un señor del banco de al lado ha bajado el periódico. Es el ministro danés. Estaba dormido debajo.

chapter 12
> What did he say?
= ¿Y qué ha dicho?
< "Oh, for pity's sake." And he looked at you, and he looked at me. "You both AGREE." Then he pulled the paper up again. @voice
= «Pero por el amor de Dios». Te miró a ti y me miró a mí. «Si estáis DE ACUERDO». Y se volvió a tapar con el periódico.
? In Danish? [1]
= ¿En danés?
  < In Danish. And you nodded. You don't speak Danish.
  = En danés. Y tú asentiste. Si no hablas danés.
? That's your sentence! [2]
= ¡Esa frase es tuya!
  < Word for word. He has been carrying it about for a year. I have never been quoted before. It's like being waved at by one's own coat.
  = Palabra por palabra. Lleva un año paseándola. Nunca me habían citado. Es como que te salude tu propio abrigo.
< So this is how it sounds from underneath. It's very rude. It's very restful. I understand now why the harbour blew its horns.
= Conque así suena desde abajo. Es una grosería. Es un descanso. Ahora entiendo por qué en el puerto tocaron las sirenas.
< We drew up a treaty, on the back of my name card. There is one article. "The parties shall have breakfast."
= Redactamos un tratado al dorso de mi cartelito. Tiene un solo artículo. «Las partes desayunarán».
? By telephone? [2]
= ¿Por teléfono?
  < On weekdays. Eight o'clock, with toast. I shall hear you butter it. I have an excellent ear.
  = Entre semana. A las ocho, con tostadas. Oiré cómo untas la mantequilla. Tengo un oído excelente.
? Is the jam binding? [1]
= ¿La mermelada es vinculante?
  < It is where we signed. It will never come off.
  = Es donde firmamos. No saldrá nunca.
? I'll come to Geneva [3] : Then I'm coming to Geneva for breakfast.
= Iré a Ginebra : Pues iré a Ginebra a desayunar.
  < That goes well beyond the text. It's what we call the spirit. I'm told that it hardly ever turns up in person.
  = Eso va mucho más allá de la letra. Es lo que llamamos el espíritu. Casi nunca se presenta en persona.
< My aunts have sent almonds for the journey. Two bags. I weighed them. And for the first time I didn't mind which was heavier.
= Mis tías me han mandado almendras para el viaje. Dos bolsas. Las pesé. Y por primera vez me dio igual cuál pesara más.
< There is a word in Arabic for staying up late with somebody, only to talk. "Samar."
= En árabe hay una palabra para quedarse despierto hasta tarde con alguien, solo para hablar. «Samar».
< I have looked for it in the other five for years. It turns out to be your kitchen. @voice
= Llevo años buscándola en los otros cinco. Resulta que era tu cocina.
