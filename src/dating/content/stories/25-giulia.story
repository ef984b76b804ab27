character 25 Giulia
open
< Quickly, before we get attached: what did you have for lunch?
= Rápido, antes de que nos encariñemos: ¿qué has comido hoy?

chapter 1
? A sandwich, standing up. [1]
= Un sándwich, de pie.
  < Madonna. Well, I've saved worse. I once saved a bishop who'd been used as a shutter.
  = Madonna mia. Bueno, cosas peores he salvado. Una vez salvé a un obispo que hacía de contraventana.
? Spaghetti bolognese. [1]
= Espaguetis a la boloñesa.
  < I am from Bologna, and there's no such thing. We'll say you were young.
  = Soy de Bolonia y eso no existe. Diremos que eras joven.
? I was waiting for you. [3]
= Te estaba esperando.
  < Fasting! For me! Saints have been painted for less. Eat something at once.
  = ¡En ayunas! ¡Por mí! Por menos han pintado a santos. Come algo ahora mismo.
< I clean paintings. A stamp's worth a day, with a cotton bud. And this is my cross: the Gloomy Duchess, 1740.
= Limpio cuadros. Un sello al día, con un bastoncillo. Y esta es mi cruz: la Duquesa Triste, de 1740.
< #1
< No, not the dinosaur. Further along, in the dark corner. The dinosaur is better company.
= No, el dinosaurio no. Más allá, en el rincón oscuro. El dinosaurio da más conversación.
? Why is she gloomy? [1]
= ¿Por qué está triste?
  < Nobody knows! There are twenty books about it. I say it's the shoes.
  = ¡No se sabe! Hay veinte libros sobre el tema. Yo digo que son los zapatos.
? Has she had lunch? [2]
= ¿Y ella ha comido?
  < THANK you. Three centuries of scholars, and not one has asked.
  = GRACIAS. Tres siglos de eruditos y ninguno lo ha preguntado.
< She's the pride of the museum. She sits in brown, on brown, holding a skull. Poets come.
= Es el orgullo del museo. De marrón, sobre marrón, con una calavera. Vienen poetas.
< A year I have been with her. I tell her what I'm having for dinner, to give her something to live for.
= Un año llevo con ella. Le cuento lo que voy a cenar, para que tenga alguna ilusión.
< She must be ready for the jubilee. Tonight I do the skull. She's stroking it, which I've always found unhygienic. @gate
= Tiene que estar lista para el centenario. Hoy toca la calavera. La está acariciando, cosa que siempre me pareció antihigiénica.
< Wake up. You have seen skulls. Do they, as a rule, have a beak?
= Despierta. Tú has visto calaveras. ¿Suelen, por lo general, tener pico?

chapter 2
< #2
? Not the ones I know. [1]
= Las que yo conozco, no.
  < Thank you. I wanted a second opinion.
  = Gracias. Quería una segunda opinión.
? When did you last eat? [2]
= ¿Cuánto hace que no comes?
  < I thought of that! I had a whole mortadella roll and looked again. Beak.
  = ¡Ya lo he pensado! Me he comido un bocadillo de mortadela y he vuelto a mirar. Pico.
< The skull is on TOP. It's from 1850, I'd know that gravy anywhere. Underneath there is an eye. Round. Insolent.
= La calavera está ENCIMA. Es de 1850, reconocería esa salsa en cualquier parte. Debajo hay un ojo. Redondo. Insolente.
? Keep going! [2]
= ¡Sigue!
  < I've done nine stamps in one night. I am practically a vandal.
  = Llevo nueve sellos en una noche. Soy prácticamente una gamberra.
? Are you allowed to do that? [1]
= ¿Puedes hacer eso?
  < I'm allowed to remove dirt. I consider the nineteenth century dirt.
  = Puedo quitar suciedad. Y yo considero suciedad el siglo diecinueve.
< It's a hen. The most tragic woman in the province is cuddling a hen. @voice
= Es una gallina. La mujer más trágica de la provincia está achuchando a una gallina.
> Who painted it?
= ¿Quién la pintó?
< "Unknown Master." I've been shouting at him for a year. To the archive! After a second breakfast. @gate
= «Maestro anónimo». Llevo un año gritándole. ¡Al archivo! Después del segundo desayuno.
< I've been asked to leave the reading room, for whooping.
= Me han invitado a salir de la sala de lectura, por dar alaridos.

chapter 3
< #3
< Her diary! It was filed under Poultry. "Painted myself today with Contessa. Could not keep a straight face, so didn't."
= ¡Su diario! Archivado en Avicultura. «Hoy me he pintado con Condesa. No podía aguantar la risa, así que no la aguanté».
? She's the Unknown Master! [2]
= ¡El maestro anónimo es ella!
  < And the things I've said to her about those thumbs! I've apologised aloud.
  = ¡Con lo que le he dicho yo de esos pulgares! Le he pedido perdón en voz alta.
? The hen was a countess? [1]
= ¿La gallina era condesa?
  < She had her own pew.
  = Tenía banco propio en la iglesia.
< Her great-grandson wanted a serious ancestor, for a bank. He had her mouth turned down. By the hour.
= El bisnieto quería una antepasada seria, para un banco. Mandó que le bajaran la boca. A tanto la hora.
< So she has been laughing under there since 1850, with nobody to hear. I had to go and have a bun.
= O sea, que lleva desde 1850 riéndose ahí debajo sin que la oiga nadie. He tenido que ir a comerme un bollo.
> Do you paint, yourself?
= ¿Y tú no pintas?
< I did. A professor said my pictures were "cheerful". So I took up other people's. Is that a bakery van?
= Pintaba. Un catedrático dijo que mis cuadros eran «alegres». Así que me pasé a los ajenos. ¿Eso es la furgoneta del pan?
? You just painted over that [3] : You've just painted a bakery van over something.
= Acabas de repintar eso : Acabas de pintar una furgoneta encima de algo.
  < Put down that cotton bud. You have a very light hand, and I don't care for it.
  = Suelta ese bastoncillo. Tienes la mano muy fina y no me hace ninguna gracia.
? Cheerful sounds good. [2]
= Alegre suena bien.
  < Not as he said it. He said it like "damp".
  = No como lo dijo él. Lo dijo como quien dice «humedades».

chapter 4
< Now I show the director. He'll kiss me on both cheeks. I've put on a blazer for it. @gate
= Ahora se lo enseño al director. Me va a plantar dos besos. Me he puesto americana para la ocasión.
< He wants the skull back.
= Quiere que vuelva la calavera.
< #4
< He has ordered 5,000 grey tote bags. The jubilee is called "Three Centuries of Sorrow". There's a cellist.
= Ha encargado 5.000 bolsas grises. La exposición se llama «Tres siglos de pena». Viene un violonchelista.
< A little brown, he says, all reversible, nobody is hurt. He said it while eating MY biscuits.
= Un poquito de marrón, dice, todo reversible, nadie sale herido. Lo dijo comiéndose MIS galletas.
? Could you lose your job? [1]
= ¿Te juegas el puesto?
  < Yes. And it's four minutes from the only decent pasta in town.
  = Sí. Y está a cuatro minutos de la única pasta decente de la ciudad.
? What would the Duchess do? [2]
= ¿Qué haría la duquesa?
  < She once released geese at a treaty.
  = Una vez soltó gansos en la firma de un tratado.
< I have mixed the brown. I've been standing here for an hour, and she's laughing at me. I haven't had dinner. ME.
= Ya he mezclado el marrón. Llevo una hora aquí plantada y ella se ríe de mí. No he cenado. YO.
? Don't be her professor [3] : Somebody's telling her that she's too cheerful. Don't let it be you.
= No seas su catedrático : Alguien le está diciendo que es demasiado alegre. Que no seas tú.
  < Ah. Right in the varnish.
  = Ay. En todo el barniz.
? Eat first. Then decide. [2]
= Primero cena. Luego decides.
  < You're right. No one ever did a cowardly thing after tortellini.
  = Tienes razón. Nadie ha hecho una cobardía después de unos tortellini.
< I've written to him: "She will be covered, as you wish." And so she will. Until he pulls the cord. @gate
= Le he escrito: «Estará tapada, como usted desea». Y lo estará. Hasta que él tire del cordón.
< The curtain fell. Three hundred people in black. And the cellist snorted.
= Cayó la cortina. Trescientas personas de negro. Y al violonchelista se le escapó la risa.

chapter 5
> And then?
= ¿Y después?
< It spread! The mayor! The poets! She laughed, and 280 years later the room laughed back. @voice
= ¡Se contagió! ¡El alcalde! ¡Los poetas! Ella se rio y, 280 años después, la sala le contestó.
? Are you fired? [1]
= ¿Te han despedido?
  < From 7:05 to 7:40. Then he saw the queue at the shop.
  = De 19:05 a 19:40. Luego vio la cola de la tienda.
? You gave her face back. [2]
= Le has devuelto la cara.
  < She has a gap in her teeth. I cried into a canapé. Four canapés.
  = Tiene los dientes separados. Lloré sobre un canapé. Sobre cuatro.
< We stamped a hen on the grey bags. Sold out. The director now says he always sensed poultry.
= Estampamos una gallina en las bolsas grises. Agotadas. Ahora el director dice que siempre intuyó el ave.
< And there's a new label. Her own name, and "Self-portrait with a Friend". I dusted it twice.
= Y hay cartela nueva. Su nombre, y «Autorretrato con una amiga». Le he pasado el plumero dos veces.
? What about the poets? [1]
= ¿Y los poetas?
  < Devastated. It's the best thing that could have happened to them.
  = Destrozados. Es lo mejor que les podía pasar.
? Will you miss her? [2]
= ¿La echarás de menos?
  < A year of lunches together, and she never once took a bite of mine. Where do you find that?
  = Un año comiendo juntas y jamás me pidió probar. ¿Dónde se encuentra eso?
< And I have bought a canvas. With nothing under it, imagine. I'm off to interview a model. @gate
= Y me he comprado un lienzo. Sin nada debajo, figúrate. Me voy a entrevistar a una modelo.
< She can't hold a pose and she has eaten my eraser. She's hired.
= No aguanta la pose y se ha comido mi goma. Contratada.

chapter 6
< #5
> How is the picture coming along?
= ¿Cómo va el cuadro?
< It's yellow. It's appallingly cheerful. I have sent the professor a postcard of it.
= Es amarillo. Es de una alegría espantosa. Le he mandado una postal al catedrático.
< I did a whole square metre in one morning! I kept looking round for somebody to stop me.
= ¡Un metro cuadrado en una mañana! No hacía más que mirar alrededor, a ver quién me paraba.
< Now, your case. Friday, Da Nino, tortellini in broth. Seated. I want to see you in a raking light.
= Y ahora, tu caso. El viernes, en Da Nino, tortellini en caldo. Con silla. Quiero verte con luz rasante.
? I have a few cracks. [2]
= Tengo algunas grietas.
  < That's how you know it's an original.
  = Así se sabe que es un original.
? How long will I take? [2]
= ¿Cuánto tardarás conmigo?
  < At a stamp a day? Decades. I've cleared my diary.
  = ¿A sello por día? Décadas. Ya he despejado la agenda.
< I'm trying to write this with a straight face. I can't. So I won't. @voice @gate
= Intento escribirte esto aguantando la sonrisa. No puedo. Así que no la aguanto.
< I have examined you by raking light. An original. Some fine lines by the eyes, from laughing. And you finished the broth!
= Te he examinado con luz rasante. Original. Finas líneas junto a los ojos, de reírte. ¡Y te acabaste el caldo!

chapter 7
> Is that a good report?
= ¿Eso es buena nota?
< The best I ever gave. I've begun a new picture on the strength of it. It's facing the wall, and you aren't to turn it round.
= La mejor que he puesto. Tanto, que he empezado otro cuadro. Está de cara a la pared, y prohibido darle la vuelta.
< Because listen, the PROFESSOR has answered my postcard.
= Porque escucha: ha contestado el CATEDRÁTICO.
< "Arriving Thursday. To see the chicken." No greeting. No comma. I have eaten a whole focaccia.
= «Llego el jueves. A ver el pollo». Sin saludo. Sin coma. Me he comido una focaccia entera.
? It's a HEN. [2]
= Es una GALLINA.
  < Thank you. He knows. He does it on purpose.
  = Gracias. Y él lo sabe. Lo hace aposta.
? Let him look. [1]
= Que mire.
  < That man looks the way other people bite.
  = Ese hombre mira como otros muerden.
? He's only a guest [3] : Your wall, your hen, your yellow. He's only a guest.
= Solo es una visita : Tu pared, tu gallina, tu amarillo. Él solo es una visita.
  < A guest. A guest! Madonna, then he has to be fed.
  = Una visita. ¡Una visita! Madonna, pues habrá que darle de comer.
< He made me put down my brush with one word. Let's see him do it on a full stomach. I begin the stock tonight. @gate
= Me hizo soltar el pincel con una palabra. A ver si se atreve con el estómago lleno. Esta noche empiezo el caldo.
< He's here. He's eighty, and grey all over. He has stood in front of it for half an hour with his hat off.
= Ya está aquí. Tiene ochenta años y es gris por todas partes. Lleva media hora delante del cuadro, sin sombrero.

chapter 8
> Has he said anything?
= ¿Ha dicho algo?
< "Hm." Twice. He's looking at the hen. The hen's looking at him. Neither of them will blink.
= «Mm». Dos veces. Él mira a la gallina. La gallina lo mira a él. Ninguno parpadea.
? Bring out the broth. [2]
= Saca el caldo.
  < At once. With the good spoons. If I'm to be executed, it will be with the good spoons.
  = Ahora mismo. Con las cucharas buenas. Si me ejecutan, que sea con las cucharas buenas.
? Ask him straight out. [1]
= Pregúntaselo sin rodeos.
  < A man with an empty plate? What were you brought up by, wolves?
  = ¿A un hombre con el plato vacío? ¿A ti quién te ha educado, los lobos?
< He tasted it. He put down the spoon. "I have not had lunch," he said, "since 1987." @voice
= Lo probó. Dejó la cuchara. «No comía a mediodía», dijo, «desde 1987».
? What happened in 1987? [1]
= ¿Qué pasó en 1987?
  < He's coming to it. He's chewing.
  = A eso va. Está masticando.
? Give the poor man more. [2]
= Échale más al pobre.
  < He's on his fourth plate. There's colour coming up in one ear.
  = Va por el cuarto plato. Le está subiendo el color a una oreja.
< A critic had called HIS pictures cheerful. So he bought a grey coat, gave up lunch, and taught the rest of us to do the same.
= Un crítico había llamado alegres a SUS cuadros. Así que se compró un abrigo gris, dejó de comer y nos enseñó a hacer lo mismo.
< Then he turned round the canvas by the wall. He looked at it, and he looked at me. "Does the other party know?" he said.
= Luego le dio la vuelta al cuadro de la pared. Lo miró y me miró a mí. «¿Está enterada la otra parte?», dijo.
< He has picked up one of my cotton buds and pointed at himself. I think there's somebody under there. Coffee! Almonds! @gate
= Ha cogido uno de mis bastoncillos y se ha señalado a sí mismo. Creo que ahí debajo hay alguien. ¡Café! ¡Almendras!
< He laughed. It all came away at once, like a bad varnish.
= Se ha reído. Saltó todo de golpe, como un barniz malo.

chapter 9
> What had you said?
= ¿Qué le habías dicho?
< I asked what he'd have painted all these years, if he'd eaten. "Chickens, I expect." HENS! I shouted. And that was that.
= Le pregunté qué habría pintado todos estos años, de haber comido. «Pollos, supongo». ¡GALLINAS!, grité. Y ahí fue.
< Then he took my brush out of its jar and held it out to me. "I believe that this is yours." @voice
= Luego sacó mi pincel del bote y me lo tendió. «Creo que esto es suyo».
? How do you feel? [2]
= ¿Cómo te sientes?
  < Hungry. It's marvellous. I thought that I'd never be hungry again.
  = Con hambre. Qué maravilla. Creí que no volvería a tener hambre.
? And what's his verdict? [1]
= ¿Y cuál es el veredicto?
  < "Cheerful." But he said it quite differently. He said it like "bread".
  = «Alegre». Pero lo dijo de otra manera. Lo dijo como quien dice «pan».
< He has taken a room over the bakery. He paints every morning. It's all pink, it's atrocious. I've told him so with my whole heart.
= Ha alquilado un cuarto encima de la panadería. Pinta por las mañanas. Todo rosa, es atroz. Se lo he dicho de todo corazón.
< So this is what was facing the wall. You, with a spoon. The mouth's still white. One has to look at it for hours, and I hadn't asked.
= Y esto es lo que estaba de cara a la pared. Eres tú, con cuchara. La boca sigue en blanco: hay que mirarla horas, y no te lo había pedido.
? Look as long as you like. [3]
= Mírala todo lo que quieras.
  < Don't talk! It moves! ...No, say that again. It moves beautifully.
  = ¡No hables, que se mueve! ...No, repítelo. Se mueve de maravilla.
? How long does it take? [2]
= ¿Cuánto se tarda?
  < I do a whole metre in a morning now. For you I'd go back to a stamp a day.
  = Ahora hago un metro en una mañana. Por ti volvería al sello por día.
? I'm no good at posing. [1]
= No se me da bien posar.
  < Good. I want you with your mouth full.
  = Mejor. Te quiero con la boca llena.
< Sunday at one. Bring your face just as it is. I shan't touch up a thing. @voice @gate
= El domingo a la una. Trae la cara tal como está. No pienso retocar nada.
< You ate, I painted. Then you asked when you'll meet my mother. Put down that fork, I have found a CRIME.
= Tú comías y yo pintaba. Y entonces preguntaste cuándo conocerás a mi madre. Suelta el tenedor: he descubierto un CRIMEN.

chapter 10
> You're changing the subject.
= Estás cambiando de tema.
< I'm changing the century! The museum has sent me a banquet. 1600, four metres wide. Thirteen people at a table. And the table is EMPTY.
= ¡Estoy cambiando de siglo! El museo me ha mandado un banquete: año 1600, cuatro metros. Trece personas a la mesa. Y la mesa está VACÍA.
? Maybe they've finished. [1]
= Igual ya han terminado.
  < Without a crumb? Were they brought up in a laboratory?
  = ¿Sin una miga? ¿Se criaron en un laboratorio?
? Oh, Giulia. Are you all right? [2]
= Ay, Giulia. ¿Estás bien?
  < I had to look at it sitting down. With a cannolo in each hand.
  = Tuve que verlo sentada. Con un cannolo en cada mano.
< They have napkins. Their mouths are open. One is chewing. On what? I put the lamp on the tablecloth. It's 1790. It's soup-coloured.
= Llevan servilleta. Tienen la boca abierta. Uno mastica. ¿Qué? Miré el mantel con la lámpara. Es de 1790. Color sopa.
? Somebody painted it over! [2]
= ¡Lo han repintado!
  < A bishop, for Lent. And Lent ended, and he forgot! They've had nothing for two hundred and thirty years.
  = Un obispo, por Cuaresma. Y la Cuaresma acabó, ¡y se le olvidó! Llevan doscientos treinta años en ayunas.
? You'd better save them [3] : Thirteen hungry people. It's a rescue, Giulia.
= Tendrás que salvarlos : Trece personas con hambre. Esto es un rescate, Giulia.
  < I've got the cotton buds in my belt, like a cowboy. If I'm not back by supper, come with supper.
  = Llevo los bastoncillos en el cinto, como un vaquero. Si no vuelvo para cenar, ven con la cena.
? Is it worth the trouble? [1]
= ¿Merece la pena?
  < You say that because you have had lunch. They can hear you.
  = Eso lo dices porque has comido. Que te están oyendo.
< I've begun at the left, by the fat monk. One stamp. There's something shiny. It's curved. It has a little sprig on top. @gate
= He empezado por la izquierda, junto al monje gordo. Un sello. Hay algo que brilla. Curvo. Con una ramita encima.
< Tortellini. Somebody hold me.
= Tortellini. Que alguien me sujete.

chapter 11
? In 1600?! [1]
= ¿¡En 1600!?
  < And correctly folded! I've apologised to the whole century.
  = ¡Y bien plegados! Le he pedido perdón al siglo entero.
? Then you have to cook them. [2]
= Pues tendrás que hacerlos.
  < You read me like a menu. They're on the stove. I can only clean what I've tasted.
  = Me lees como una carta. Ya están al fuego. Solo sé limpiar lo que he probado.
< That's how we do it. By day I find a dish, and by night we eat it. Eel in wine. A pie with a tower. Something with quince, I wept.
= Así lo hacemos. De día encuentro un plato y de noche nos lo comemos. Anguila al vino. Un pastel con torre. Algo con membrillo: lloré.
> And your mother?
= ¿Y tu madre?
< Have some more eel. ...In my house, whoever comes to Sunday lunch has as good as signed. And I haven't been home myself for nine years.
= Toma más anguila. ...En mi casa, quien viene a comer un domingo es como si firmara. Y yo misma llevo nueve años sin ir.
< Look at the picture instead! Each time I clean a dish, somebody at that table looks better. It's the light. It is NOT the light. @voice
= ¡Mira el cuadro y calla! Cada vez que limpio un plato, alguno de la mesa tiene mejor cara. Es la luz. NO es la luz.
? What does the director say? [1]
= ¿Qué dice el director?
  < "Four Centuries of Flavour." He's had aprons printed. He has gravy on his tie, and he's humming.
  = «Cuatro siglos de sabor». Ha encargado delantales. Lleva salsa en la corbata y tararea.
? What's next? [2]
= ¿Qué viene ahora?
  < Thirteen plates are done. Only one left.
  = Van trece platos. Solo queda uno.
< The last is right in the middle, in front of an empty chair. The best place, with the good spoon. I haven't slept. What does one put there? @gate
= El último está justo en el centro, ante una silla vacía. El mejor sitio, con la cuchara buena. No he dormido. ¿Qué se sirve ahí?
< I've cleaned it. I've cleaned it twice. I'm sitting on the floor.
= Lo he limpiado. Dos veces. Estoy sentada en el suelo.

chapter 12
> What's on the plate?
= ¿Qué hay en el plato?
< Nothing. It isn't painted over. It was always empty. There's a real plate, with a real shine, and nothing on it.
= Nada. No está repintado. Siempre estuvo vacío. Un plato de verdad, con su brillo de verdad, y nada encima.
? Did he run out of paint? [1]
= ¿Se le acabó la pintura?
  < He did a whole eel, with eyelashes. No. He stopped there on purpose.
  = Si hizo una anguila con pestañas. No. Ahí paró aposta.
? How sad. [2]
= Qué triste.
  < That's what I thought. To me an empty plate is a funeral. And then I looked at where they're all looking.
  = Eso pensé yo. Un plato vacío es para mí un entierro. Y entonces me fijé en adónde miran todos.
< Thirteen people. And not one looks at the food. They're looking out. At the door. At me, there on the floor, with my cotton bud. @voice
= Trece personas. Y ni una mira la comida. Miran hacia fuera. A la puerta. A mí, que estaba en el suelo con mi bastoncillo.
? They're keeping you a place. [3]
= Te están guardando sitio.
  < Me. Or you. Or anybody who comes in. It isn't the end of a meal. It's "sit DOWN, it's getting cold".
  = A mí. O a ti. O a quien entre. No es el final de una comida. Es «SIÉNTATE, que se enfría».
? Four hundred years... [2]
= Cuatrocientos años...
  < With the door open. And a bishop told everybody that they weren't in.
  = Con la puerta abierta. Y un obispo diciendo que no estaban en casa.
> So whose place is it?
= ¿Y de quién es el sitio?
< It doesn't say! And then I picked up the telephone. In Bologna it was ten past one, on a Sunday. I could hear the forks. @gate
= ¡No lo pone! Y entonces cogí el teléfono. En Bolonia era domingo, la una y diez. Se oían los tenedores.
< I said, "Mamma, who's sitting in my chair?" And she said, "What a question. Nobody. It's getting cold." For nine years.
= Le dije: «Mamma, ¿quién se sienta en mi silla?». Y ella: «Qué pregunta. Nadie. Se te enfría». Nueve años enfriándose.
? Nine years of soup! [1]
= ¡Nueve años de sopa!
  < Every Sunday. With the good spoon. My brother asked for it once, and he got the ladle. On the head.
  = Cada domingo. Con la cuchara buena. Mi hermano la pidió una vez y le dieron el cucharón. En la cabeza.
? Then go home for lunch. [2]
= Pues vete a comer a casa.
  < I know! All these years I've cleaned other people's plates, so as not to look at mine.
  = ¡Ya lo sé! Tantos años limpiando platos ajenos para no mirar el mío.
< The museum gets one chair, in front of the gap. You sit down, and thirteen people look up. The director measured it for three hours.
= El museo pone una silla ante el hueco. Te sientas, y trece personas levantan la vista. El director vino a medirla y se quedó hasta las seis.
< Love is a full plate, I've always said so. And here's the other half of it: it's the plate that stays empty until you get here. @voice
= El amor es un plato lleno, lo he dicho siempre. Pues falta la otra mitad: es el plato que espera vacío hasta que llegas tú.
< I told her: "Mamma, set for two." She dropped the ladle. She's asked only one thing about you. Quickly: what did you have for lunch?
= Le dije: «Mamma, pon dos». Se le cayó el cucharón. Solo ha preguntado una cosa de ti. Rápido: ¿qué has comido hoy?
