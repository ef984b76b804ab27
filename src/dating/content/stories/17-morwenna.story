character 17 Morwenna
open
< Who dares disturb my slumber? Speak, mortal, and
= ¿Quién osa turbar mi letargo? Habla, mortal, y
< EEK. Moth. It's gone. Where was I? Tremble.
= ¡IIIH! Polilla. Ya se ha ido. ¿Por dónde iba? Tiembla.

chapter 1
? I am trembling. [2]
= Estoy temblando.
  < Oh, thank you. That's so nice of you. I mean: as well you might.
  = Ay, gracias, qué detalle. Digo: y con razón.
? Boo. [1]
= Bu.
  < I have dropped my toast. I hope you're proud.
  = Se me ha caído la tostada. Te parecerá bonito.
< I am Mistress of the Port Alba Ghost Walk. Nightly at nine. Behold me, indicating the site of a horror.
= Soy la Señora de la Ruta de los Fantasmas de Puerto Alba. A diario, a las nueve. Contémplame señalando un horror.
< #1
> Which horror?
= ¿Qué horror?
< The Grey Lady. She followed lone women through the alleys with a long iron hook. None was ever seen again.
= La Dama Gris. Seguía a las mujeres solas por los callejones, con un largo gancho de hierro. A ninguna se la volvió a ver.
< The tour has gone, and I must cross the square alone. If I run, it is for artistic reasons. @gate
= El grupo se ha ido y debo cruzar la plaza sola. Si corro, es por motivos artísticos.
< I have regained my crypt. You may as well see it.
= He alcanzado mi cripta. Más vale que la veas.

chapter 2
< #2
? Your crypt is very bright. [1]
= Qué cripta tan luminosa.
  < The dead are at their best in a good light.
  = A los difuntos nos favorece una buena iluminación.
? Pink becomes the undead. [2]
= El rosa favorece a los espectros.
  < It is the shade of a faded wound. It's also fleecy inside.
  = Es el tono de una herida antigua. Y por dentro tiene borreguito.
< Five night lights keep watch by my bed. The hedgehog is the senior one. He doesn't pose for pictures.
= Junto a la cama montan guardia cinco luces quitamiedos. El erizo es el más veterano. No posa para fotos.
< I'm frightened of the dark. Properly. I took the job because it comes with twenty people to walk with. @voice
= Me da miedo la oscuridad. Miedo de verdad. Cogí el trabajo porque incluye veinte personas que te acompañan.
? That's rather brave [3] : Scared every night and you still go. That's what brave is.
= Eso es ser valiente : Con miedo cada noche, y aun así vas. Eso es ser valiente.
  < I shall have that carved on my tomb. Which will have a skylight.
  = Haré que lo graben en mi panteón. Que tendrá claraboya.
? Why ghosts, of all things? [1]
= ¿Y por qué fantasmas?
  < It's the only history that people will pay to stand in the rain for.
  = Es la única historia por la que la gente paga para mojarse.
< By day I'm writing a book. Everybody this town forgot. Washerwomen, rat-catchers. It lacks one chapter: hers.
= De día escribo un libro. Toda la gente que esta ciudad olvidó. Lavanderas, cazarratas. Le falta un capítulo: el de ella.
< I know no more of her than the tourists do. The rust on the hook I added myself.
= No sé de ella más que los turistas. El óxido del gancho lo añadí yo.

chapter 3
< #3
< Something is amiss. I've checked all the women who were "never seen again". They were seen constantly.
= Algo no cuadra. He buscado a todas las que «no se volvieron a ver». Se las vio muchísimo.
> They survived?
= ¿Sobrevivieron?
< One lived to 96 and ran a pie shop. And in 1888 three hundred of them signed something "concerning the woman in grey".
= Una llegó a los 96 y tuvo una freiduría. Y en 1888 trescientas firmaron algo «relativo a la mujer de gris».
? A complaint? [1]
= ¿Una denuncia?
  < So I have always told the tourists. With gestures.
  = Eso les he contado siempre a los turistas. Con aspavientos.
? We need that paper. [2]
= Necesitamos ese papel.
  < "We"! What a warm little pronoun.
  = ¡«Necesitamos»! Qué plural tan calentito.
< Box 113. The librarian is finding out where it's kept. Somewhere sunny, I trust. @gate
= Caja 113. La bibliotecaria está mirando dónde la guardan. Confío en que sea un sitio soleado.
< The museum cellar. No bulb since 1994. The porters won't go down, because something there SIGHS.
= El sótano del museo. Sin bombilla desde 1994. Los bedeles no bajan porque allí hay algo que SUSPIRA.
? I'll be with you every step. [2]
= Bajo contigo, peldaño a peldaño.
  < There are thirty-one. I shall hold you to each.
  = Son treinta y uno. Te los pienso reclamar todos.
? Take the hedgehog. [2]
= Llévate al erizo.
  < He has a plug. But he'll come in my pocket, in an advisory role.
  = Va con enchufe. Pero vendrá en el bolsillo, en calidad de asesor.

chapter 4
< Midnight. I stand at the cellar door. Even the dinosaur thinks it unwise.
= Medianoche. Me hallo ante la puerta del sótano. Hasta el dinosaurio lo desaconseja.
< #4
< I descend into the maw of night. I don't like it I don't like it. Say something ordinary.
= Desciendo a las fauces de la noche. No me gusta no me gusta. Dime algo normal.
? I need to buy bin bags. [2]
= Me faltan bolsas de basura.
  < Oh, that's lovely. With handles? Keep going. Step twenty.
  = Ay, qué bonito. ¿Con asas? Sigue. Peldaño veinte.
? I'm right here. [2]
= Estoy aquí.
  < You are a small glowing rectangle, and I've never been fonder of anybody.
  = Eres un rectangulito que brilla y nunca le he tenido tanto cariño a nadie.
< 111. 112. I have it! Ha! Where is thy sting, cellar? Oh, the lantern's going ou @gate
= 111. 112. ¡La tengo! ¡Ja! ¿Dónde está tu aguijón, sótano? Uy, el farol se está apag
< I am sitting on the floor, reading by the light of your messages.
= Estoy sentada en el suelo, leyendo a la luz de tus mensajes.
> Then here's another. What does it say?
= Pues ahí va otro. ¿Qué pone?
< Her name was Agnes Roe. The hook was for the gas lamps. She was a LAMPLIGHTER.
= Se llamaba Águeda Roa. El gancho era para las farolas de gas. Era FAROLERA.
< When the cannery girls came off the late shift, she walked behind them to their doors. Thirty years, unpaid.
= Cuando las de la conservera salían del último turno, iba detrás de ellas hasta su puerta. Treinta años, sin cobrar.
< It's a petition for her pension. "She is herself much afraid of the dark, and so knows where it is." @voice
= Piden una pensión para ella. «Teme mucho la oscuridad, y por eso sabe dónde está».
< Three hundred names, and half are crosses. And I've been doing her with a limp and a cackle.
= Trescientas firmas, y la mitad son cruces. Y yo imitándola con cojera y risa de bruja.
? You never forgot her. [2]
= Tú nunca la olvidaste.
  < I remembered her inside out. But no. I did keep looking.
  = La recordaba del revés. Pero al menos no dejé de buscarla.
? How's your battery? [1]
= ¿Cómo vas de batería?
  < Nine per cent. Do not speak of mortality at such a time.
  = Nueve por ciento. No me hables de la muerte en un momento así.
< There's a list of her things, too. One hook, one shawl, and a candle that she kept lit by her bed.
= También hay un inventario de sus cosas. Un gancho, un mantón y una vela que dejaba encendida junto a la cama.

chapter 5
? She was like you [3] : She was like you, Morwenna. No wonder you found her.
= Era como tú : Era como tú, Morwenna. Con razón la has encontrado.
  < I'm crying on a primary source. And I've not thought about the dark for ten minutes.
  = Estoy llorando sobre una fuente primaria. Y llevo diez minutos sin acordarme de la oscuridad.
? Did she get the pension? [1]
= ¿Le dieron la pensión?
  < "Refused." Right. They're getting a footnote that will take the skin off.
  = «Denegada». Muy bien. Les va a caer una nota al pie que levantará ampollas.
< Something just sighed. It's close. It is touching my ANKLE. Tell the hedgehog he was @gate
= Algo acaba de suspirar. Está cerca. Me está tocando el TOBILLO. Dile al erizo que siempre fue
< The Horror of the Cellar weighs six kilos and has a blocked nose.
= El Horror del Sótano pesa seis kilos y tiene la nariz taponada.
< #5
> It's a cat!
= ¡Es un gato!
< He gets in by the coal chute. He showed me the way out. I've named him Dread, and he is eating my ham.
= Entra por la carbonera. Me ha enseñado la salida. Le he puesto Espanto, y ya se está comiendo mi cena.
< Tonight I tell the tour the truth. They've paid for a murderess. There's a stag party. @gate
= Esta noche le cuento la verdad al grupo. Han pagado por una asesina. Viene una despedida de soltero.
< The stag party wept. They've started a collection for a plaque.
= Los de la despedida han llorado. Han puesto un bote para una placa.

chapter 6
< And the walk has a new ending. I take the lantern and see everybody to their door, one by one.
= Y la ruta tiene un final nuevo. Cojo el farol y acompaño a cada cual hasta su puerta.
? Who walks you home? [2]
= ¿Y a ti quién te acompaña?
  < The post is vacant. I have a certain mortal in mind.
  = La plaza está vacante. Tengo en mente a cierta alma mortal.
? Not afraid any more? [1]
= ¿Ya no tienes miedo?
  < Petrified. It turns out that's the qualification.
  = Pánico. Resulta que ese era el requisito.
> When can I see you?
= ¿Cuándo puedo verte?
< I summon you to the park, on Sunday, at the dread hour of noon. Where no shadow falls. There's an ice cream van.
= Te emplazo en el parque, el domingo, a la funesta hora del mediodía. Donde no cae sombra alguna. Hay un puesto de helados.
? And if it gets late? [2]
= ¿Y si se nos hace tarde?
  < Then it will get dark. Do you know, I might not notice.
  = Pues se hará de noche. ¿Sabes qué? Igual ni me entero.
? What flavour does doom take? [1]
= ¿De qué sabor pide la Muerte?
  < Strawberry. With sprinkles, black as the pit. Or rainbow.
  = De fresa. Con virutas negras como el abismo. O de colorines.
< Farewell, mortal. I'm down to four night lights, you know. I leave our chat open instead. @voice @gate
= Adiós, mortal. Ya solo uso cuatro lucecitas, ¿sabes? En lugar de la quinta dejo abierto este chat.
< Mortal! The council has granted me a plaque. Well, granted HER one. I'm to unveil it. At night.
= ¡Alma mortal! El ayuntamiento me ha concedido una placa. Bueno, a ELLA. La descubro yo. De noche.

chapter 7
> Wonderful! Where will it hang?
= ¡Qué bien! ¿Dónde la ponen?
< On the last gas lamp in town, behind the cannery. It hasn't burned since 1931. I'm to light it myself, with her hook.
= En la última farola de gas, detrás de la conservera. No arde desde 1931. La enciendo yo misma, con el gancho de ella.
< From a ladder. I shall look sublime from below. From above I shall be looking for a bucket.
= Desde una escalera. Vista desde abajo estaré sublime. Desde arriba estaré buscando un cubo.
? Are heights a problem as well? [1]
= ¿También te dan miedo las alturas?
  < Heights, moths, choirs. I don't discriminate.
  = Las alturas, las polillas, los coros. No hago distinciones.
? I'd hold that ladder. [2]
= Yo te sujetaría la escalera.
  < With both hands? Without waving to people you know? Swear it by the ice cream.
  = ¿Con las dos manos? ¿Sin saludar a conocidos? Júralo por el helado.
? Do it as Agnes would [3] : Do it as Agnes would. Frightened, and up you go.
= Hazlo como Águeda : Hazlo como Águeda. Con miedo, y para arriba.
  < "Frightened, and up you go." That's going on the plaque, if they'll sell me another inch.
  = «Con miedo, y para arriba». Eso va en la placa, si me venden otro centímetro.
< And you are not to come. You have only ever met me at noon, mortal. You've never seen what I'm like with the lights off.
= Y tú no vengas. Solo me conoces a mediodía, alma mortal. No has visto cómo me pongo con la luz apagada.
< There'll be a mayor and a brass band. I have bought black lace. And a fleece to go underneath. Wish me luck, from a distance. @gate
= Habrá alcalde y banda de música. Me he comprado encaje negro. Y un forro polar para debajo. Deséame suerte, de lejos.
< I lit her lamp. It caught with a little kissing noise. And then the whole town went OUT.
= He encendido su farola. Hizo un ruidito como de beso. Y entonces se apagó la ciudad ENTERA.

chapter 8
> What do you mean, out?
= ¿Cómo que se apagó?
< A power cut. Every street, every window. Two hundred people, one gas lamp, and no moon.
= Un apagón. Todas las calles, todas las ventanas. Doscientas personas, una farola y ni rastro de luna.
< The mayor has said "Nobody panic" in the voice of a kettle.
= El alcalde ha dicho «que no cunda el pánico» con voz de tetera.
? How are you? [2]
= ¿Y tú cómo estás?
  < I can't feel my knees. There's a small boy here who can't either, so we're pooling them.
  = No me siento las rodillas. Hay aquí un niño que tampoco, así que las hemos puesto en común.
? Stay under the lamp. [1]
= Quedaos bajo la farola.
  < We were all in favour. Then somebody's grandmother remembered that she had left a stew on.
  = Estábamos todos a favor. Hasta que una abuela se acordó de que había dejado un guiso al fuego.
< And then everybody turned and looked at me. I'm the one who walks people home. It's in my leaflet.
= Y entonces todo el mundo se volvió hacia mí. Soy la que acompaña a la gente a casa. Lo pone en mi folleto.
? You know every alley. [1]
= Te sabes todos los callejones.
  < With my eyes shut. It's how I have always done them.
  = Con los ojos cerrados. Es como los he hecho siempre.
? Then it's your night. [2]
= Entonces es tu noche.
  < What a horrid phrase. What a perfectly true, horrid phrase. Is my hat straight?
  = Qué frase tan espeluznante. Y qué cierta. ¿Llevo recto el sombrero?
< One lantern, one hook, everybody holding a sleeve. The tuba goes last, so that I can hear where we end. @gate
= Un farol, un gancho y cada cual cogido de una manga. La tuba va la última, para que yo oiga dónde acabamos.
< A hundred and ninety-nine doors. My feet have passed on. They asked to be remembered to you.
= Ciento noventa y nueve puertas. Mis pies han fallecido. Te mandan recuerdos.

chapter 9
> Only a hundred and ninety-nine?
= ¿Solo ciento noventa y nueve?
< At the last one I turned round, and there was no queue left. Only me, at three in the morning, in the pitch dark.
= En la última me di la vuelta y ya no quedaba fila. Solo yo, a las tres de la mañana, en plena negrura.
< And I noticed I was humming. @voice
= Y me di cuenta de que iba tarareando.
? Humming what? [1]
= ¿Tarareando el qué?
  < The funeral march, but rather jolly.
  = La marcha fúnebre, pero en alegre.
? That's how Agnes did it. [2]
= Así lo hacía Águeda.
  < Thirty years of it. I managed one night, and I want a pension.
  = Treinta años. Yo llevo una noche y ya quiero la pensión.
< The two-hundredth door is mine. I'm sitting in front of it, in the dark. Nobody walks the walker. And I've forbidden you to come.
= La puerta doscientas es la mía. Estoy sentada delante, a oscuras. A la que acompaña no la acompaña nadie. Y a ti te lo he prohibido.
? I'm on my way. [2]
= Voy para allá.
  < Don't run. I never thought I'd say this at night, but there's no hurry.
  = No corras. Jamás creí que diría esto de noche, pero no hay prisa.
? I'll bring my own dark [3] : Shift over. I'm coming to sit in the dark with you.
= Hazme sitio : Hazme sitio. Voy a sentarme a oscuras contigo.
  < There's a draught, a cat, and half a step. I've never had a better offer, or made one.
  = Hay corriente, un gato y medio escalón. Nunca me han hecho una oferta mejor. Ni la he hecho.
? Shall I bring a torch? [1]
= ¿Llevo linterna?
  < If you must. But come round the corner slowly. I want to see what it's like when somebody arrives.
  = Si insistes. Pero dobla despacio la esquina. Quiero ver cómo es que llegue alguien.
< The lights are back, all down the hill. I was almost cross. I had only just been introduced to the stars.
= Ha vuelto la luz, toda la cuesta abajo. Casi me enfado. Acababan de presentarme a las estrellas.
< Here: the hedgehog is yours. He leaves my service with excellent references. He's for the nights when I'm not there. @voice @gate
= Toma: el erizo es para ti. Deja mi servicio con referencias excelentes. Es para las noches en que yo no esté.
< You came round the corner slowly. First a shoe. Then all the rest of you.
= Doblaste la esquina despacio. Primero, un zapato. Luego, todo lo demás.
< I squeaked. You squeaked back. And then, quite calmly, you asked me to a cottage. It's in my book, in a footnote, with a question mark.
= Chillé. Contestaste con otro chillido. Y luego, con toda calma, me invitaste a una casita. Está en mi libro, en una nota con interrogación.

chapter 10
> Have you thought about the cottage?
= ¿Has pensado en lo de la casita?
< On the moor, in October, with no lamp for eleven miles. I think of nothing else, mortal. I think of it with everything switched on.
= En el páramo, en octubre, sin una farola en veinte kilómetros. No pienso en otra cosa, alma mortal. Con todo encendido.
< But hear my tidings. The council has bought lights. Four hundred. White as a tooth.
= Mas oye la nueva. El ayuntamiento ha comprado luces. Cuatrocientas. Blancas como un diente.
? But you hate the dark! [2]
= ¡Si tú odias la oscuridad!
  < I know. I should be dancing. I'm on the town hall steps at midnight, and I could read a thermometer.
  = Ya lo sé. Debería bailar. Estoy en la escalinata a medianoche y podría leer un termómetro.
? Four hundred? Where? [1]
= ¿Cuatrocientas? ¿Dónde?
  < Everywhere. In the alleys. Under the arches. There's one pointing at a hedge.
  = En todas partes. En los callejones. Bajo los arcos. Hay una que apunta a un seto.
< Nobody can be haunted in this. I said "Behold!" and they'd already beheld. A man on my tour got his sunglasses out.
= Así no hay quien aparezca. Dije «¡Contemplad!» y ya lo habían contemplado. Uno del grupo sacó las gafas de sol.
? What about Agnes's lamp? [3]
= ¿Y la farola de Águeda?
  < It's lit. You can't tell. I had to put my hand on the glass, to feel whether she was still warm.
  = Está encendida. No se nota. Tuve que poner la mano en el cristal para ver si seguía caliente.
  < ...You always ask the question that's standing at the back.
  = ...Siempre preguntas por lo que está al fondo.
? Can't you see the stars? [2]
= ¿Y las estrellas?
  < We'd only just been introduced. And now they don't come to the window.
  = Si acababan de presentármelas. Y ya no se asoman.
? You could sleep well, at least. [1]
= Al menos dormirás bien.
  < I sleep in a hat. My curtains have given up.
  = Duermo con sombrero. Las cortinas se han rendido.
< I shall go before the council.
= Compareceré ante el pleno.
< In lace. And I shall ask them, in front of everybody, to give me back the thing I am most afraid of. Oh, help. @gate
= De encaje. Y les pediré, delante de todos, que me devuelvan lo que más miedo me da. Ay, socorro.
< They laughed. Not unkindly. The mayor said, "Lights are for safety," and he dropped his pen. His hand was shaking.
= Se rieron. Sin maldad. El alcalde dijo: «Las luces son por seguridad», y se le cayó el boli. Le temblaba la mano.

chapter 11
> Why was he shaking?
= ¿Por qué temblaba?
< I asked myself the same. I followed him home. Professionally, at a distance, humming.
= Eso me pregunté. Lo seguí hasta su casa. Profesionalmente, a distancia y tarareando.
< There are twenty-six lamps in his street. He lives in it alone. @voice
= En su calle hay veintiséis farolas. Y solo vive él.
? He's afraid of the dark! [2]
= ¡Le da miedo la oscuridad!
  < Since the power cut! He'd bought four hundred NIGHT LIGHTS, mortal. With the public purse.
  = ¡Desde el apagón! Ha comprado cuatrocientas lucecitas QUITAMIEDOS. Con dinero público.
? Is it a conspiracy? [1]
= ¿Es una conspiración?
  < I hoped so. But through the curtain I saw a lamp on his table. It's a hedgehog. It's the larger model.
  = Eso esperaba. Pero por la cortina vi una lamparita en su mesa. Es un erizo. El modelo grande.
< So he's as frightened as I am. He has four hundred lamps, and I've an invitation to a moor which I don't dare to answer.
= O sea, que tiene tanto miedo como yo. Él, cuatrocientas farolas. Yo, una invitación a un páramo que no me atrevo a contestar.
< I could ruin him. I have lace for it. I stood in front of his door, with my knuckles ready.
= Podría hundirlo. Tengo encaje para eso. Me planté ante su puerta con los nudillos listos.
< And I thought: what would she have done, with her hook? @gate
= Y pensé: ¿qué habría hecho ella, con su gancho?
< So I didn't knock. I sat down on his step, and began to tell him about my moth.
= Así que no llamé. Me senté en su escalón y me puse a contarle lo de mi polilla.

chapter 12
> Did he come out?
= ¿Salió?
< After a quarter of an hour, in a dressing gown. He said, "Is it a LARGE moth?" And he sat down, too, and we compared our terrors.
= Al cuarto de hora, en bata. Dijo: «¿Es GRANDE, la polilla?». Y se sentó también, y comparamos nuestros terrores.
? Did you tell him about Agnes? [2]
= ¿Le hablaste de Águeda?
  < That she was frightened, and that's how she knew where it was. He didn't say anything for a while. Then he asked what one wears.
  = Que tenía miedo, y que por eso sabía dónde estaba. Se quedó un rato callado. Luego preguntó qué se pone uno.
? You were kind to him. [1]
= Fuiste muy amable con él.
  < I am a creature of the night. We look after each other.
  = Soy una criatura de la noche. Nos cuidamos entre nosotras.
< He can't send them back, he has signed for them. But a mayor has a key, mortal. There's a little green cupboard behind the fountain.
= Devolverlas no puede: las ha firmado. Pero un alcalde tiene llave, alma mortal. Hay un armarito verde detrás de la fuente.
< Four hundred switches. We've agreed on one. The lamp that glares at Agnes's. Tonight, at midnight. He'll press it. I'm to hold his sleeve. @gate
= Cuatrocientos interruptores. Hemos acordado uno: la farola que deslumbra a la de Águeda. A medianoche. Él pulsa, yo le sujeto la manga.
< Click. I said "EEK". He said "EEK". And then neither of us could think of anything to add.
= Clic. Dije «¡IIIH!». Él dijo «¡IIIH!». Y luego a ninguno se le ocurrió nada que añadir.
? And the stars? [2]
= ¿Y las estrellas?
  < A slice of them, as wide as an alley. The mayor asked whether they had always been there. He's sixty-one.
  = Una rodaja, del ancho de un callejón. El alcalde preguntó si habían estado ahí siempre. Tiene sesenta y un años.
? Could you see the lamp? [3]
= ¿Se veía la farola?
  < At last. One little flame, behind the cannery. It hardly lights the wall. It only says, "There's somebody here."
  = Por fin. Una llamita, detrás de la conservera. Apenas alumbra la pared. Solo dice: «Aquí hay alguien».
  < She never got her pension. But she's got her dark back. You can't be a lamplighter without it.
  = Pensión no tuvo. Pero ha recuperado su oscuridad. Sin eso, una farolera no es nadie.
? Who ran first? [1]
= ¿Quién salió corriendo primero?
  < We both did. In opposite directions. The sleeve held.
  = Los dos. Cada uno para un lado. La manga aguantó.
> And were you afraid?
= ¿Y tú tuviste miedo?
< To the marrow. But I've been unfair to the dark. It isn't what's IN it. It's only that you can't see who's there.
= Hasta los tuétanos. Pero he sido injusta con la oscuridad. No es lo que HAY en ella. Es que no se ve quién está.
< And then somebody came round the corner, slowly, and took my hand. @voice
= Y entonces alguien dobló la esquina, despacio, y me dio la mano.
? That was me. [2]
= Era yo.
  < I should hope so. I never checked. I just knew, and went on being terrified, very comfortably.
  = Eso espero. No lo comprobé. Lo supe, y seguí aterrada, comodísima.
? How did you know it was me? [3]
= ¿Cómo supiste que era yo?
  < It had a hedgehog in it. You'd brought him out, for the stars. I'll never write a better ending, and I've a whole churchyard to choose from.
  = Llevaba un erizo. Lo habías sacado a ver las estrellas. No escribiré un final mejor, y tengo un cementerio entero donde elegir.
? It could've been the mayor. [1]
= Podía ser el alcalde.
  < I had his sleeve. I was fully booked on that side.
  = A él lo tenía por la manga. Ese lado estaba completo.
< The book's done. And last night, at home, I turned off the fourth night light. Then the third. I lay there with two, and one was this chat.
= El libro está acabado. Y anoche, en casa, apagué la cuarta lucecita. Luego, la tercera. Me quedé con dos, y una era este chat.
< This cottage. Are there moths? I prefer the doubt. October. Yes. You bring the hedgehog, and I'll bring the dark. @voice
= Esa casita. ¿Hay polillas? Prefiero la duda. En octubre. Sí. Tú te traes al erizo, y yo llevo la oscuridad.
