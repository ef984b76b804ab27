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
  < I am from Bologna, and there's no such thing. We'll say that you were young.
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
  < Nobody knows! There are nine books about it. I say it's the shoes.
  = ¡No se sabe! Hay nueve libros sobre el tema. Yo digo que son los zapatos.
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
< I did. A professor said that my pictures were "cheerful". So I took up other people's. Is that a bakery van?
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
< We stamped a hen on the grey bags. Sold out. The director now says that he always sensed poultry.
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
  < That's how one knows it's an original.
  = Así se sabe que es un original.
? How long will I take? [2]
= ¿Cuánto tardarás conmigo?
  < At a stamp a day? Decades. I've cleared my diary.
  = ¿A sello por día? Décadas. Ya he despejado la agenda.
< I'm trying to write this with a straight face. I can't. So I won't. @voice
= Intento escribirte esto aguantando la sonrisa. No puedo. Así que no la aguanto.
