character 45 Oksana
open
< 1. Swipe right. A popular opening. Played by millions, usually badly.
= 1. Deslizar a la derecha. Apertura popular. La juegan millones, casi siempre mal.
< Your clock is running.
= Tu reloj corre.

chapter 1
? Hi, how are you? [1]
= Hola, ¿qué tal?
  < 2. "How are you" (?!) Solid. Nobody has ever lost with it, or stayed awake.
  = 2. «Qué tal» (?!) Sólida. Nadie ha perdido nunca con ella, ni se ha mantenido despierto.
? Which one is the horsey? [2]
= ¿Cuál era el caballito?
  < 2. "Horsey" (!?) Either an idiot or a hustler. I am interested in both.
  = 2. «Caballito» (!?) O no sabes nada o me quieres timar. Ambas cosas me interesan.
? I resign [3] : I've seen your smile. I resign.
= Abandono : He visto tu sonrisa. Abandono.
  < 2. Resigns (!!) Not in any book. Refused. Sit down, I want to see what else you do.
  = 2. Abandona (!!) No viene en ningún libro. Denegado. Siéntate, quiero ver qué más haces.
< I am Oksana. I play all comers in the park, for coins or pastry. This was a dentist who offered to explain the rules.
= Soy Oksana. Juego en el parque con quien venga, por monedas o dulces. Esto era de un dentista que quiso explicarme las reglas.
< #1
> Do you ever lose?
= ¿Pierdes alguna vez?
< To children, on their birthdays. And there is one game that I have been not winning for eight years.
= Con niños, en su cumpleaños. Y hay una partida que llevo ocho años sin ganar.
? Who could hold you that long? [1]
= ¿Quién te aguanta tanto?
  < One metre fifty, in a cardigan. The most frightening person in Europe.
  = Metro y medio, con rebeca. La persona más temible de Europa.
? When's my birthday game? [2]
= ¿Y en mi cumpleaños?
  < You are an adult. I will beat you, and eat the cake with the candles in.
  = Ya tienes una edad. Te ganaré y me comeré la tarta con velas y todo.
< Here is the postman. He has a blue envelope. Go away, please, I like to be alone with it. @gate
= Ahí viene el cartero. Trae un sobre azul. Vete, por favor, me gusta estar a solas con él.
< Rook to d8, and four pages on what is wrong with my haircut. She has not seen my haircut. She is correct.
= Torre a d8, y cuatro páginas sobre lo mal que llevo el pelo. No me lo ha visto. Tiene razón.

chapter 2
< #2
< Pani Halyna, my first teacher, in Lviv. 88 years, one cardigan. One move each, by post, since the day I left.
= Pani Halyna, mi primera maestra, en Leópolis. 88 años y una rebeca. Una jugada cada una, por carta, desde que me fui.
< I was six, and I stole her bishop. She said: if you want it, take it legally.
= Yo tenía seis años y le robé un alfil. Me dijo: si lo quieres, cómetelo legalmente.
? Why not phone her? [1]
= ¿Por qué no la llamas?
  < She says the telephone is for people who have not thought first.
  = Dice que el teléfono es para la gente que no ha pensado antes.
? And did you? [2]
= ¿Y te lo comiste?
  < It took me four years. She put down her pear, and said, "So." That was my diploma.
  = Tardé cuatro años. Soltó la pera y dijo: «Bien». Ese es mi título.
< On the platform she said, "I do not write letters. I play chess. When the game ends, it ends."
= En el andén me dijo: «Yo no escribo cartas. Yo juego al ajedrez. Cuando acabe la partida, se acabó».
< It is the longest speech she ever made. Then she gave me a boiled egg and left before the train did.
= Es el discurso más largo de su vida. Luego me dio un huevo duro y se marchó antes que el tren.
> Who's winning?
= ¿Quién va ganando?
< It is a rich and complex position.
= Es una posición rica y compleja.
? That's not an answer. [2]
= Eso no es una respuesta.
  < (!) I dislike it when you find moves.
  = (!) Me disgusta que encuentres jugadas.
? Sounds very difficult. [1]
= Parece muy difícil.
  < You believed me. It is like taking cake from a dentist.
  = Te lo has creído. Es como quitarle un pastel a un dentista.
< I request an adjournment.
= Solicito un aplazamiento.
< No. It would be only to go and look at a tree. Very well.
= No. Solo sería para ir a mirar un árbol. Está bien.
< I have mate in three. I have had it for a year. A pigeon could see it. @voice
= Tengo mate en tres. Lo tengo desde hace un año. Lo vería una paloma.

chapter 3
> And if you play it, the letters stop.
= Y si lo juegas, se acaban las cartas.
< So I move my king. Left, then right. He has been pacing like a father outside a maternity ward.
= Así que muevo el rey. Izquierda, derecha. Parece un padre en el pasillo de la maternidad.
< I have a shoebox of her letters. One move, the price of beets, who has died. It is the only newspaper I trust.
= Tengo una caja llena de sus cartas. Una jugada, el precio de la remolacha, quién se ha muerto. No me fío de otro periódico.
< Today's masterpiece is in the postbox. King to h1. I felt the stamp lose respect for me.
= La obra maestra de hoy ya está en el buzón. Rey a h1. Noté cómo el sello me perdía el respeto.
< #3
? Would you want to be let win? [2]
= ¿Te gustaría que te dejaran ganar?
  < I would burn down the park. That is different. I don't see how yet, but give me time.
  = Le prendería fuego al parque. Pero es distinto. Aún no veo en qué, dame tiempo.
? It's a loving kind of bad move [3] : That's the most loving bad move I ever heard of.
= Es un error con mucho cariño : Es la mala jugada más cariñosa que conozco.
  < There is no symbol for that. I have looked. I write "??" and press gently.
  = No hay símbolo para eso. Lo he buscado. Pongo «??» apretando poquito.
? She may not notice. [1]
= Igual no se da cuenta.
  < She is 88. Her eyes are bad. I am relying on this, and I disgust myself.
  = Tiene 88 años. Ve mal. Cuento con ello, y me doy asco.
< Now three weeks of waiting. It is always three weeks. @gate
= Ahora, tres semanas de espera. Siempre son tres semanas.
< Four days. Express. She has never paid for express in her life. The pen went through the paper.
= Cuatro días. Urgente. No ha pagado un urgente en su vida. La pluma ha atravesado el papel.

chapter 4
< #4
> What does she say?
= ¿Qué dice?
< "King to h1? I taught you with my own hands. You have had mate for TWO years. Do you think I am dead?"
= «¿Rey a h1? Te enseñé con estas manos. Tienes mate desde hace DOS años. ¿Te crees que me he muerto?».
? Two? You said one. [2]
= ¿Dos? Dijiste uno.
  < I missed one. In the spring before. That is the part that I may never get over.
  = Se me escapó uno. La primavera anterior. Eso es lo que quizá no supere nunca.
? Ouch. [1]
= Uf.
  < She enclosed a diagram. With arrows. The kind for the under-sevens.
  = Adjunta un diagrama. Con flechas. De los de menores de siete años.
< "I am old, not furniture. Finish it or do not write again." So either way I lose her. We call this zugzwang.
= «Soy vieja, no un mueble. Remata o no vuelvas a escribir». Haga lo que haga, la pierdo. Se llama zugzwang.
? Why hasn't she resigned? [3] : Wait. She's known for two years that she's lost. Why hasn't she resigned?
= ¿Y por qué no abandona? : Espera. Hace dos años que sabe que ha perdido. ¿Por qué no abandona?
  < She resigns lost games at once, it is her religion. She... oh, the old fraud. (!!)
  = Las perdidas las abandona al instante, es su religión. Ella... ah, vieja tramposa. (!!)
? She didn't say "by post". [2]
= No ha dicho «por carta».
  < No. She did not. And she never leaves a square open by accident. (!)
  = No. No lo ha dicho. Y ella jamás deja una casilla libre sin querer. (!)
< There is a bus on Thursday. Thirty-one hours. I need a fare, and I have until dark. Where are those dentists? @gate
= Hay un autobús el jueves. Treinta y una horas. Necesito el billete antes de que anochezca. ¿Dónde están esos dentistas?
< Four dentists and a notary. I have the fare, and a cheesecake for the road.
= Cuatro dentistas y un notario. Tengo el billete y una tarta de queso para el camino.

chapter 5
< Lviv. Her stairs still smell of dill. I have been on the landing for twenty minutes, calculating.
= Leópolis. Su escalera sigue oliendo a eneldo. Llevo veinte minutos en el rellano, calculando.
? Touch the bell, move the bell. [2]
= Timbre tocado, timbre jugado.
  < Using the rules against me. Who has been coaching you? Ah. I have.
  = Usas el reglamento contra mí. ¿Quién te entrena? Ah. Yo.
? What's the worst line? [1]
= ¿Cuál es la peor variante?
  < That she has become small.
  = Que se haya quedado pequeñita.
< A voice through the door: "I can hear you thinking, and it is all wrong." I am going in. @gate
= Una voz tras la puerta: «Te oigo pensar, y está todo mal». Entro.
< The board was on the kitchen table. Our position. She has been eating around it for eight years.
= El tablero estaba en la mesa de la cocina. Nuestra posición. Lleva ocho años comiendo alrededor.
> Did you play it?
= ¿Lo has jugado?
< Queen takes, knight checks, rook. Eight seconds. She laid her king down like a baby and shook my hand.
= Dama come, jaque de caballo, torre. Ocho segundos. Acostó a su rey como a un bebé y me dio la mano.
< Then she said, "So. It has ended." And she began putting the pieces in the box. I can't type. @gate
= Luego dijo: «Bien. Se acabó». Y empezó a guardar las piezas en la caja. No puedo escribir.
< She was only dusting the board. She took them all out again and said, "Best of five." @voice
= Solo quería quitarle el polvo al tablero. Las volvió a sacar todas y dijo: «Al mejor de cinco».

chapter 6
< #5
? At eight years a game? [1]
= ¿A ocho años por partida?
  < She will be 120. She says that I should worry about my own stamina.
  = Tendrá 120. Dice que me preocupe de mi propio aguante.
? Did you tell her why? [2]
= ¿Le has dicho por qué lo hacías?
  < I began. She put cherry jam in my tea until I stopped. It was a great deal of jam.
  = Empecé. Me echó mermelada de cereza en el té hasta que me callé. Fue mucha mermelada.
< Also she has read this chat. She says I have had a winning move for weeks, and I am shuffling my king again.
= Además ha leído este chat. Dice que hace semanas que tengo una jugada ganadora y que ya estoy otra vez paseando al rey.
< So. The square, Sunday, under the slow clock. No board. I will have nothing to look at but you.
= Así que: la plaza, el domingo, bajo el reloj que atrasa. Sin tablero. No tendré dónde mirar más que a ti.
? I'll bring poppy-seed cake. [2]
= Llevaré pastel de amapola.
  < Cake that I did not have to win. What a strange sport this is.
  = Un pastel que no he tenido que ganar. Qué deporte tan raro este.
? Is that checkmate? [1]
= ¿Eso es jaque mate?
  < It is only check. You may still run. It would be a blunder.
  = Solo es jaque. Aún puedes huir. Sería un error grave.
? Best of five thousand [3] : Yes. And then best of five thousand.
= Al mejor de cinco mil : Sí. Y luego, al mejor de cinco mil.
  < (!!!) There is no such mark. Halyna is reading over my shoulder, and she allows it.
  = (!!!) Ese signo no existe. Halyna está leyendo por encima de mi hombro, y lo autoriza.
< I always see ten moves ahead. After Sunday I see nothing at all. It is a beautiful position. @voice @gate
= Siempre veo diez jugadas por delante. Después del domingo no veo nada. Es una posición preciosa.
< 12. Your hand on mine, under the slow clock (!!). 13. I took mine away first (?). I have been analysing it since Sunday.
= 12. Tu mano en la mía, bajo el reloj que atrasa (!!). 13. La retiré yo antes (?). Llevo desde el domingo analizándolo.

chapter 7
> Why did you take it away?
= ¿Por qué la retiraste?
< I am calculating. And there is no time: on Friday Halyna arrives on the 4:10, with a string bag. She is coming to "look at your pieces".
= Lo estoy calculando. Y no hay tiempo: el viernes llega Halyna en el de las 16:10, con una bolsa de red. Viene a «mirarte las piezas».
? What pieces? [1]
= ¿Qué piezas?
  < How you hold them. She says that one knows a person by what they do with a knight.
  = Cómo las coges. Dice que a la gente se la conoce por lo que hace con el caballo.
? But I can't play! [2]
= ¡Si no sé jugar!
  < I told her. "Good," she said. "Nothing to unteach." I have never seen her so friendly.
  = Se lo dije. «Bien», contestó. «Nada que desenseñar». Nunca la había visto tan amable.
< You have four days. The horse goes two and one. The queen goes where she likes, as I do. The king is mostly a worry. Study. @gate
= Tienes cuatro días. El caballo va dos y uno. La dama va adonde quiere, como yo. El rey es sobre todo un disgusto. Estudia.
< She has been in my park for an hour. In the cardigan. She has just asked a dentist which one is the horsey.
= Lleva una hora en mi parque. Con la rebeca. Acaba de preguntarle a un dentista cuál es el caballito.

chapter 8
> She's fleecing them!
= ¡Los está desplumando!
< Sixty euros, a strudel and a free filling. I was so proud of that trick. I thought that I had invented it. It is hers.
= Sesenta euros, un strudel y un empaste gratis. Estaba orgullosísima de ese truco. Creía haberlo inventado yo. Es suyo.
? Like teacher, like pupil. [2]
= De tal palo, tal astilla.
  < (!) Not so loud. She will want a percentage.
  = (!) Más bajo. Pedirá un porcentaje.
? Is she having fun? [1]
= ¿Se lo pasa bien?
  < She has asked what the winters are like here. That is ecstasy.
  = Ha preguntado cómo son aquí los inviernos. Eso es el éxtasis.
< And now it is your turn. Tonight, in my kitchen, you have White. If you win, she has no objections. Nobody wins. Bring a handkerchief. @gate
= Y ahora te toca a ti. Esta noche, en mi cocina, con blancas. Si ganas, no pone objeciones. No gana nadie. Tráete un pañuelo.
< I am writing from my own landing. I saw it from the sink. Move 31. I dropped a plate.
= Escribo desde mi propio rellano. Lo vi desde el fregadero. Jugada 31. Se me cayó un plato.

chapter 9
> I won. HOW did I win?
= He ganado. ¿CÓMO he ganado?
< She left her queen standing about like washing. Halyna. She has never let a child win. She did not let the mayor win, and he was crying.
= Dejó la dama en medio, como ropa tendida. Halyna. Jamás se ha dejado ganar por un niño. Ni por el alcalde, y eso que lloraba.
? I thought it was my attack. [1]
= Creí que era por mi ataque.
  < You castled with a bishop (?!). She said, "Fresh."
  = Enrocaste con un alfil (?!). Ella dijo: «Refrescante».
? Why would she do that? [2]
= ¿Y por qué lo haría?
  < That is what I asked her, on the stairs, rather loudly.
  = Eso le pregunté, en la escalera, a gritos.
< "You spared me because you thought I was weak. I lost to that one because it was time. The first is pity. The second is manners." @voice
= «Tú me perdonabas por creerme débil. Yo he perdido porque ya era hora. Lo primero es lástima. Lo segundo, educación».
< A whole year I looked for that difference. It was one move away, and it was wearing a cardigan.
= Un año entero buscando esa diferencia. Estaba a una jugada, y llevaba rebeca.
< So, move 13. I took my hand away in case you were only leaving yours there to be polite. That was pity. I annotate: "??".
= Así que, la jugada 13. Retiré la mano por si la tuya seguía ahí por cortesía. Eso fue lástima. Lo anoto: «??».
? Then put it back. [3]
= Pues vuelve a ponerla.
  < Touch-move. ...It is on the table, palm up. I have never in my life left a piece standing like that.
  = Pieza tocada, pieza movida. ...Está en la mesa, palma arriba. En mi vida he dejado una pieza así de expuesta.
? Does Halyna object? [2]
= ¿Halyna pone objeciones?
  < She wrote "!!" by your last move, in ink. She has given three of those in her life. One was to a tram.
  = Junto a tu última jugada puso «!!», con tinta. Ha dado tres en su vida. Uno fue a un tranvía.
? I want a rematch. [1]
= Quiero la revancha.
  < She has already put the pieces away. She isn't stupid.
  = Ya ha guardado las piezas. No es tonta.
< Halyna stays until spring. She has taken my table by the fountain. I have been given the one with the pigeons.
= Halyna se queda hasta la primavera. Se ha quedado con mi mesa de la fuente. A mí me ha dado la de las palomas.
< I have your king on my windowsill. Come and see him. Take the stairs slowly, I like to watch a good move. @voice @gate
= Tengo tu rey en mi ventana. Ven a verlo. Ven despacio, que me gusta mirar las buenas jugadas.
< You took your time. On the last stair you offered me a draw. I said that I would think. Then somebody stole my bishop.
= Viniste despacio. En el último escalón me ofreciste tablas. Dije que lo pensaría. Y luego alguien me robó un alfil.

chapter 10
> It wasn't me!
= ¡Yo no he sido!
< I know. You would have taken the horsey. No, this was in the park, at the pigeon table. She is six. She has no front teeth and no fear.
= Lo sé. Tú te habrías llevado el caballito. Fue en el parque, en la mesa de las palomas. Tiene seis años, una mella y ningún miedo.
? Did you get it back? [1]
= ¿Lo recuperaste?
  < It was in her cheek. I have boiled it twice.
  = Lo llevaba en el carrillo. Lo he hervido dos veces.
? Just like you at six. [2]
= Como tú a los seis.
  < (?!) I had teeth.
  = (?!) Yo tenía dientes.
< I opened my mouth to shout, and out came: "If you want it, take it legally." In Halyna's voice.
= Abrí la boca para gritar y me salió: «Si lo quieres, cómetelo legalmente». Con la voz de Halyna.
< I looked round. She was three tables away, eating a pear.
= Me volví. Ella estaba a tres mesas, comiéndose una pera.
? So now you have a pupil. [2]
= Pues ya tienes alumna.
  < I have a pest. It comes at four. I do not teach. I fleece.
  = Tengo una plaga. Viene a las cuatro. Yo no enseño. Yo desplumo.
? What's her name? [1]
= ¿Cómo se llama?
  < Paz. She says that it means "peace". I have seen no evidence.
  = Paz. Desde que viene, no he tenido ni un minuto.
< Paz has lost thirty-two games. After each one she says "again", and sets up my pieces too. There is jam on the queen.
= Paz lleva treinta y dos partidas perdidas. Después de cada una dice «otra» y me coloca también las mías. Hay mermelada en la dama.
< And your draw is still on the table. By the rules, an offer stands until I touch a piece. With you, I am sitting on my hands. @gate
= Y tus tablas siguen en la mesa. La oferta vale hasta que yo toque una pieza. Contigo, estoy sentada encima de las manos.
< Today she did not say "again". She put her head down on the board. On e4.
= Hoy no ha dicho «otra». Ha apoyado la cabeza en el tablero. En e4.

chapter 11
? Let her win one. [2]
= Déjala ganar una.
  < I did think of it. I had my queen in the air. And then I saw a cardigan, behind the fountain.
  = Lo pensé. Tenía la dama en el aire. Y entonces vi una rebeca detrás de la fuente.
? Buy her an ice cream. [1]
= Cómprale un helado.
  < For losing? I would have been an addict by seven.
  = ¿Por perder? Con siete años yo habría sido una adicta.
< Pity, or manners. I know the definition by heart. And still I sat there and did not know which of them was holding my queen.
= Lástima o educación. La definición me la sabía de memoria. Y aun así estaba allí sentada sin saber cuál de las dos me sujetaba la dama.
> What did you do?
= ¿Qué hiciste?
< I turned the board round. I gave her my position, with all that I had won, and took hers. I said, "Now you try to lose this." @voice
= Le di la vuelta al tablero. Le cedí mi posición, con todo lo ganado, y cogí la suya. Le dije: «A ver si tú sabes perder esto».
? That's brilliant! (!!) [3]
= ¡Es una genialidad! (!!)
  < You annotate me, now? You have given me two. I have folded them up and put them inside my glove.
  = ¿Ahora me anotas tú a mí? Me has puesto dos. Los he doblado y me los he metido en el guante.
? And did she lose it? [1]
= ¿Y la perdió?
  < She tried everything. She is very gifted.
  = Lo intentó todo. Tiene mucho talento.
< It took her an hour. Then she looked up, with one new tooth, and said, "Is it me? Is it me who's got you?"
= Tardó una hora. Luego levantó la vista, con un diente nuevo, y dijo: «¿Soy yo? ¿Soy yo la que te ha pillado?».
< I have lost before. It never had a tooth in it.
= Yo ya había perdido otras veces. Nunca con diente.
< You ask why I don't answer. I dislike draws. It is on my profile. Two people stop wanting something at the same moment.
= Preguntas por qué no contesto. No me gustan las tablas. Lo pone en mi perfil. Son dos que dejan de querer algo a la vez.
< And on Sunday it is spring. The 4:10 goes back to Lviv. Halyna and I talk about the price of beets. @gate
= Y el domingo es primavera. El de las 16:10 vuelve a Leópolis. Halyna y yo hablamos del precio de la remolacha.
< The platform. I have boiled an egg. I wanted to be the one who has an egg.
= El andén. He hervido un huevo. Quería ser yo la del huevo.

chapter 12
> And what did Halyna say?
= ¿Y qué dijo Halyna?
< She had boiled one as well. We stood there like two hens. @voice
= Ella también había hervido uno. Parecíamos dos gallinas.
? Did you swap? [2]
= ¿Los cambiasteis?
  < Naturally. An even exchange. Hers was better, she salts the water.
  = Naturalmente. Cambio igualado. El suyo estaba mejor, le echa sal al agua.
? Nobody cried? [1]
= ¿No lloró nadie?
  < We are chess players. We adjourned it.
  = Somos ajedrecistas. Lo aplazamos.
< Then Paz came running down the platform, with one sock, and pushed a postcard through the window. "Pawn to e4." No stamp. No manners.
= Entonces llegó Paz corriendo, con un solo calcetín, y metió una postal por la ventanilla. «Peón a e4». Sin sello. Sin educación.
< Halyna read it for a long time. She said, "I am 88. This will take eight years." And Paz said, "I'll only be fourteen." So that is arranged.
= Halyna la leyó un buen rato. Dijo: «Tengo 88 años. Esto son ocho». Y Paz: «Yo solo tendré catorce». Así que está arreglado.
? She can't resign now. [3]
= Ahora no puede abandonar.
  < No. She has to live to 96. It is the strongest move ever played against her. (!!!) I allow it.
  = No. Tiene que llegar a los 96. Es la jugada más fuerte que le han hecho nunca. (!!!) Lo autorizo.
? And what about your letters? [2]
= ¿Y tus cartas?
  < I am in game three. She opened with "Eat something."
  = Voy por la tercera partida. Ha abierto con «Come algo».
< When the train had gone, there was a cardigan on my shoulders. It has dentists' money in the pocket, and one pear.
= Cuando se fue el tren, yo llevaba una rebeca sobre los hombros. En el bolsillo hay dinero de dentistas y una pera.
< Then Paz told me who had sent her to steal that bishop, for an ice cream. "The one who doesn't know the horsey." It was you.
= Luego Paz me contó quién la mandó a robar aquel alfil, por un helado. «La persona que no se sabe el caballito». Fuiste tú.
< So that somebody would come at four, when the 4:10 had gone. I see ten moves ahead. I did not see that one. (!!)
= Para que viniera alguien a las cuatro, cuando ya no estuviera ella. Veo diez jugadas por delante. Esa no la vi. (!!)
< So. Your draw. I have thought about it for nine weeks. There is one kind in which nobody stops wanting anything.
= Bien. Tus tablas. Lo he pensado nueve semanas. Hay una clase en la que nadie deja de querer nada.
> Which kind?
= ¿Qué clase?
< Perpetual check. I say "check". You step aside. I say "check". You step back. Nobody wins, and it never has to end.
= El jaque continuo. Yo digo «jaque». Tú te apartas. Yo digo «jaque». Tú vuelves. No gana nadie, y no tiene por qué acabar.
? Check. [3]
= Jaque.
  < ...That was my line. I am in the doorway of a bakery, in my teacher's cardigan, in check. (!!)
  = ...Eso lo decía yo. Estoy en la puerta de una panadería, con la rebeca de mi maestra, y en jaque. (!!)
? For how long? [1]
= ¿Durante cuánto tiempo?
  < By the rules, until both sides are tired. I have excellent stamina.
  = Según el reglamento, hasta que se cansen ambos bandos. Tengo un aguante excelente.
? So you accept the draw? [2]
= Entonces, ¿aceptas las tablas?
  < I accept. We shake hands on it. You will notice that I do not take mine away.
  = Acepto. Nos damos la mano. Notarás que yo no la retiro.
< Your move. Take all the time in the world. I have stopped the clock. @voice
= Te toca mover. Tómate todo el tiempo del mundo. He parado el reloj.
