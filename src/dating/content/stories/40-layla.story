character 40 Layla
open
< Hello, you look lovely, get your head out of that bucket.
= Hola, qué buena pinta tienes, saca la cabeza de ese cubo.
< Sorry. I dictate. Only the first half was for you. Horace, I can SEE you.
= Perdón. Voy dictando. Para ti era solo la primera mitad. Horacio, que te estoy VIENDO.

chapter 1
> Who is Horace?
= ¿Quién es Horacio?
< A goat. He's only staying the night. Since March of last year. I'm Layla, the vet. Eating well? Bright eyes?
= Un chivo. Solo se queda esta noche, desde marzo del año pasado. Soy Layla, la veterinaria. ¿Comes bien?
? Glossy coat, too. [2]
= Y tengo el pelo lustroso.
  < Good. I'd give you a rosette at any show in the county.
  = Bien. Te daría una escarapela en cualquier feria de la comarca.
? A bit tired, honestly. [1]
= Me falta sueño, la verdad.
  < Warm, dry, fluids, and leave the poor thing alone. I tell everybody. It cures most things.
  = Calor, cama seca, líquidos y dejar en paz al animal. Se lo digo a todos. Lo cura casi todo.
< Tonight I'm free, so we can talk properly. I'll just see who's left this box on the step.
= Esta noche libro, así que podremos hablar con calma. Solo miro quién ha dejado esta caja en la puerta.
< #1
? Only staying the night? [2]
= ¿Solo se queda esta noche?
  < Exactly. That makes seven who are only staying the night.
  = Exacto. Ya son siete los que solo se quedan esta noche.
? What's the cat called? [1]
= ¿Cómo se llama?
  < I don't name them, you get attached. Baklava.
  = No les pongo nombre, que una se encariña. Baklava.
< She needs ear drops every two hours. Saturday, then. I'll put on a dress and ring you like a person. @gate
= Hay que ponerle gotas cada dos horas. El sábado, entonces. Me pongo un vestido y te llamo como las personas.
< I did put on the dress. I want that noted. Push, darling. Not you. @voice
= El vestido me lo puse. Que conste. Empuja, cariño. Tú no.

chapter 2
< #2
< Twins! They're in there, behind me. Old Garrido said it was wind.
= ¡Mellizos! Están ahí detrás, en el establo. El viejo Garrido decía que eran gases.
? Couldn't he have managed? [1]
= ¿No podía apañarse él?
  < He's watched me do it a hundred times. But he looks at me, and I'm already in the van.
  = Me lo ha visto hacer cien veces. Pero me mira, y yo ya estoy en la furgoneta.
? Best-dressed midwife ever [3] : No calf was ever met by anybody so beautiful.
= Qué comadrona tan elegante : A ningún ternero lo ha recibido nadie tan guapa.
  < I have straw in my teeth and I'm simpering. The cow is embarrassed for me.
  = Tengo paja en los dientes y sonrisa de boba. La vaca siente vergüenza ajena.
> When was your last day off?
= ¿Cuándo fue tu último día libre?
< There was an afternoon four years ago. I was under anaesthetic. I remember it fondly.
= Hubo una tarde, hace cuatro años. Estaba anestesiada. La recuerdo con cariño.
< I have walked out of eleven dinners, two weddings and half a haircut. Hence the cap.
= Me he ido de once cenas, dos bodas y medio corte de pelo. De ahí la gorra.
< The sea is twenty minutes away and I've never been. One whole day, that's all I want. Let's try Sunday breakfast. @gate
= Tengo el mar a veinte minutos y no he ido nunca. Un día entero, no pido más. Probemos a desayunar el domingo.
< Good news, I'm in my own kitchen. Bad news, so is the patient.
= La buena noticia: estoy en mi cocina. La mala: la paciente también.

chapter 3
< #3
< Mrs Oduya's hen "seemed distant".
= La gallina de la señora Oduya «estaba distante».
? And is she? [1]
= ¿Y lo está?
  < She's a hen. There's nobody in there to be close to.
  = Es una gallina. Ahí dentro no hay con quién intimar.
? Perhaps she needs a day off. [2]
= Igual necesita un día libre.
  < Very subtle. I've been kicked by subtler mules.
  = Muy sutil. Me han coceado mulas más sutiles.
< She brought her round at six, with a cake, and stayed two hours. So much for breakfast.
= Me la trajo a las seis, con un bizcocho, y se quedó dos horas. Adiós, desayuno.
? You could say no. [1]
= Podrías decir que no.
  < I say it all day to Horace. I've seen no evidence that it does anything.
  = Se lo digo a Horacio todo el día. No me consta que haga efecto.
? What are you afraid of? [2]
= ¿De qué tienes miedo?
  < Straight for the sore hoof. You'd make a vet.
  = Directamente a la pezuña mala. Valdrías para esto.
< My first year, I switched the phone off for a film. There was a pony. It would have died anyway, they all said.
= El primer año apagué el móvil para ver una película. Había un poni. Se habría muerto igual, dijeron todos.
< I couldn't tell you how the film ends. I can tell you the time of all four missed calls.
= No sabría decirte cómo acaba la película. La hora de las cuatro llamadas perdidas, sí.
< So now it stays on, and the valley stays alive. Simple. Is it cold in here? Why are there two hens? @gate
= Así que ya no lo apago, y el valle sigue vivo. Sencillo. ¿Hace frío aquí? ¿Por qué hay dos gallinas?
< 39.6. Which is perfectly normal, in a sheep.
= 39,6. Que es de lo más normal, en una oveja.

chapter 4
< Mrs Oduya saw me through the window and has brought dumplings. I'm holding them for warmth.
= La señora Oduya me ha visto por la ventana y ha traído empanadillas. Las sujeto por el calorcito.
< #4
< It's nothing. I have fourteen calls. I'll go as soon as the floor comes back.
= No es nada. Tengo catorce avisos. Salgo en cuanto vuelva el suelo.
? Warm, dry, fluids. [2] : Warm, dry, fluids, and lie down. What would you tell a cow?
= Calor, cama, líquidos : Calor, cama seca y líquidos. ¿Qué le dirías a una vaca?
  < A cow doesn't have a diary. That's a low trick, talking sense.
  = Una vaca no tiene agenda. Qué golpe bajo, hablar con sensatez.
? The pony wasn't your fault [3] : It wasn't your fault, Layla. You've paid for that film long enough.
= Lo del poni no fue culpa tuya : No fue culpa tuya, Layla. Ya has pagado bastante esa película.
  < It wasn't even good. Oh, now my eyes are running too. Move over, Horace, I need your neck.
  = Ni siquiera era buena. Vaya, ahora también me lloran los ojos. Aparta, Horacio, que necesito tu cuello.
< Garrido is here. He's looked at my gums. He's taken the van keys. He's taking the ph @gate
= Ha venido Garrido. Me ha mirado las encías. Me ha quitado las llaves. Me está quitando el mó
< THREE DAYS. It was in the bread bin. No missed calls. They're all dead, aren't they?
= TRES DÍAS. Estaba en la panera. Ni una llamada perdida. Se han muerto todos, ¿verdad?

chapter 5
> Go and look out of the window.
= Ve a mirar por la ventana.
< Cows. Upright. And there's an exercise book on the table: "What Layla Would Shout".
= Vacas. De pie. Y hay un cuaderno en la mesa: «Lo que gritaría Layla».
< They pooled every telling-off I ever gave them. It has an index. They did my rounds with it.
= Han juntado todas las broncas que les he echado. Tiene índice. Han hecho mis visitas con él.
? Read me some. [2]
= Léeme un poco.
  < "Page 9. It is not wind, Garrido. It is never wind." They've got my commas.
  = «Página 9. No son gases, Garrido. Nunca son gases». Han clavado hasta las comas.
? And nothing died? [1]
= ¿Y no se ha muerto nada?
  < We're four up. There were piglets.
  = Tenemos cuatro más. Hubo lechones.
< For the one hard case they rang a young vet in town. She did it beautifully. I feel like a spare udder.
= Para el único caso difícil llamaron a una veterinaria joven de la ciudad. Lo bordó. Me siento como una ubre de repuesto.
< And my seven have been fed. Somebody has brushed Horace. He looks like a solicitor.
= Y mis siete han comido. Alguien ha cepillado a Horacio. Parece un notario.
? They were listening all along. [2]
= Te escuchaban desde el principio.
  < With those faces! Who could have known?
  = ¡Con esas caras! ¿Quién lo iba a decir?
? Why did they always call? [1]
= ¿Y por qué llamaban siempre?
  < I asked. They thought I was lonely. The hen was never distant.
  = Lo he preguntado. Creían que me sentía sola. La gallina nunca estuvo distante.
? Wanted beats needed [3] : They can manage, and they still sat up with you. That's being wanted.
= Mejor querida que necesaria : Se apañan sin ti, y aun así te han velado. Eso es que te quieren.
  < Not a condition I was trained in. Is it chronic? I hope it's chronic.
  = Ese cuadro no lo dimos en la carrera. ¿Es crónico? Ojalá sea crónico.
< The young one's coming about a partnership. I have a single test. If Horace eats her CV, she's in. @gate
= La joven viene a hablar de asociarnos. Solo hay una prueba. Si Horacio se come su currículum, entra.
< It's so BIG, and none of it is ill! I'm at the SEA! @voice
= ¡Qué GRANDE es, y no le duele nada! ¡Estoy en el MAR!

chapter 6
< #5
> Layla, that's a dog.
= Layla, eso es un perro.
< One animal. It's called tapering. He's only staying the day.
= Un solo animal. Se llama retirada gradual. Solo se queda a pasar el día.
? What have you done all day? [1]
= ¿Qué has hecho en todo el día?
  < Lain on my side in the sun. In a horse I'd be very concerned.
  = Estar tumbada de lado al sol. En un caballo me preocuparía mucho.
? And the phone? [2]
= ¿Y el teléfono?
  < Calls go to my partner. It's only a thing with you in it now. Much nicer.
  = Los avisos van a mi socia. Ahora es solo un cacharro donde estás tú. Mucho mejor.
< I have every Thursday, it seems. I'd like to spend one at a restaurant. I hear there's something after the main course.
= Parece que libro todos los jueves. Quisiera pasar uno en un restaurante. Dicen que después del segundo traen algo más.
? I'll bring boots, just in case. [1]
= Llevaré botas, por si acaso.
  < Sound instinct. Leave them at home. I mean to be useless all evening.
  = Buen instinto. Déjalas en casa. Pienso ser inútil toda la noche.
? Only staying for dinner [3] : I'm only staying for dinner. The way Horace is only staying the night.
= Solo me quedo a cenar : Yo solo me quedo a cenar. Igual que Horacio solo se queda esta noche.
  < Pulse 110, ears hot, off her feed. Oh dear. I know what this is.
  = Pulso a 110, orejas calientes, inapetencia. Ay. Ya sé lo que tengo.
< Come here, you ridiculous creature, I'm so fond of you.
= Ven aquí, criatura absurda, que te tengo un cariño enorme.
> Was that for the dog?
= ¿Eso iba para el perro?
< The dog's asleep. @voice @gate
= El perro está dormido.
< There IS something after the main course! It had a little pink roof with cherries! Why did nobody tell me?
= ¡SÍ que traen algo después del segundo! ¡Llevaba un tejadito rosa con cerezas! ¿Por qué no me lo había dicho nadie?

chapter 7
> It's called dessert, Layla.
= Se llama postre, Layla.
< I want to know everything about it. Horace, off the table. But first: my partner has counted the animals. With a pen.
= Quiero saberlo todo. Horacio, baja de la mesa. Pero antes: mi socia ha contado los animales. Con boli.
< She says we are a surgery and not a hotel. Seven are "only staying the night", and one of them has a pillow.
= Dice que somos una consulta y no un hotel. Siete «solo se quedan esta noche», y uno tiene almohada.
? She does have a point. [1]
= Algo de razón lleva.
  < She has nine of them. They're in a folder.
  = Lleva bastante. La lleva en una carpeta.
? Whose pillow is it? [2]
= ¿De quién es la almohada?
  < Horace's. He chose the filling himself. By eating the others.
  = De Horacio. Eligió el relleno él mismo. Comiéndose los otros.
< They need proper homes. I've put up a notice, and I'll see everybody in person. I shall be scrupulously fair. Nobody will do. @gate
= Necesitan una casa de verdad. He puesto un cartel y entrevistaré a la gente en persona. Seré justísima. No me valdrá nadie.
< Old Garrido came about the donkey. I asked him forty questions. At the ninth he took off his hat.
= Ha venido el viejo Garrido por la burra. Le he hecho cuarenta preguntas. A la novena se ha quitado el sombrero.

chapter 8
? What was the ninth? [2]
= ¿Cuál era la novena?
  < "Will you talk to her?" He said he'd been hoping somebody would ask him that.
  = «¿Hablará con ella?». Me dijo que esperaba que alguien se lo preguntara.
? Did he pass? [1]
= ¿Ha aprobado?
  < He sings to his turnips. She'll be sung to. I had to look at a calendar for a while.
  = Les canta a los nabos. Le cantará a ella. He tenido que mirar un rato el calendario.
< Five gone in one week. The postman, the baker, two sisters with one opinion between them. It's so quiet. I can hear my fridge.
= Cinco en una semana. El cartero, la panadera, dos hermanas con una sola opinión. Qué silencio. Oigo la nevera.
< Only the cat from the box is left, and Horace. I explained their future to them. One of them ate it. @voice
= Solo quedan la gata de la caja y Horacio. Les he explicado su futuro. Uno de los dos se lo ha comido.
? What does the cat need? [2]
= ¿Qué necesita la gata?
  < A sunny sill, and somebody patient who laughs quietly. I'm reading that off the form. Is it warm in here?
  = Una ventana al sol y alguien con paciencia que se ría bajito. Lo pone en el formulario. ¿Hace calor aquí?
? I'd like to apply [3] : I'd like an interview. About the cat.
= Me presento yo : Quiero una entrevista. Por lo de la gata.
  < I'd have to be very strict with you. And inspect the premises. And stay for dessert.
  = Tendré que ser muy estricta. E inspeccionar el domicilio. Y quedarme al postre.
? Keep Horace, at least. [1]
= Quédate al menos con Horacio.
  < He isn't mine to keep. He's only... Oh, hush.
  = Si no es mío. Solo se... Anda, calla.
< I've put you down for her. Thirty-nine questions, and you've passed them all. There's a fortieth. I've folded it under.
= Te he apuntado para la gata. Treinta y nueve preguntas, y has aprobado todas. Hay una número cuarenta. La he doblado hacia dentro.
< She'll need to see your place. Thursday. I'll bring her in a basket. Don't tidy, I want to see the patient in its natural state. @gate
= Tendrá que ver tu casa. El jueves. La llevo en una cesta. No ordenes, quiero ver al paciente en su estado natural.
< She has been under your sofa for three hours. That's a yes. From her.
= Lleva tres horas debajo de tu sofá. Eso es un sí. De ella.

chapter 9
> And the fortieth question?
= ¿Y la pregunta cuarenta?
< It's still folded. You lay down on the floor and waited, and never even called her. I've seldom seen anything so... Excuse me. Ear drops.
= Sigue doblada. Te tumbaste en el suelo a esperar, y ni la llamaste. Pocas veces he visto algo tan... Perdona. Las gotas.
< That left one goat. I'd found him a lovely place, a good way off, with a hill. He went like a lamb. He was wearing my scarf.
= Quedaba un chivo. Le busqué un sitio precioso, bien lejos, con monte. Se fue como un corderito. Llevaba mi bufanda.
? And how are you? [2]
= ¿Y tú cómo estás?
  < I slept for ten hours. In between I got up and told nobody to get off the table.
  = He dormido diez horas. Entre medias me levanté a decirle a nadie que bajara de la mesa.
? He'll be happy there. [1]
= Allí estará bien.
  < So I told him. He ate the address.
  = Eso le dije. Se comió la dirección.
< This morning I looked out, and there was my bucket, with a goat in it. He had walked. Over the hill. In my scarf. @voice
= Esta mañana me asomé y ahí estaba el cubo, con un chivo dentro. Había vuelto andando. Por el monte. Con mi bufanda.
< My partner opened her folder, crossed out "staying the night" and wrote "staff". I'm so fond of that woman.
= Mi socia abrió la carpeta, tachó «solo esta noche» y puso «personal». Qué cariño le tengo.
< So I've unfolded question forty. "Would the applicant also take the vet? Second-hand, healthy, kicks a little."
= Así que he desdoblado la cuarenta. «¿Se quedaría también con la veterinaria? De segunda mano, sana, cocea un poco».
? Only for the night? [2]
= ¿Solo para esta noche?
  < That's what it says on the card. It's what it said on Horace's.
  = Eso pone en la ficha. Es lo que ponía en la de Horacio.
? If she stays for dessert [3] : Only if she always stays for dessert.
= Si se queda al postre : Solo si se queda siempre al postre.
  < I've cleared every Thursday until I'm ninety. It's not a condition, it's a treatment.
  = Tengo libres los jueves hasta los noventa años. No es un síntoma, es el tratamiento.
? I'll have to ask the cat. [1]
= Tengo que consultárselo a la gata.
  < I already have. She shut both eyes, slowly. In a cat that's a signature.
  = Ya lo he hecho. Cerró los ojos despacio. En un gato, eso es una firma.
< Come here, you lovely creature, let me look at you. ...No. He's outside. That one was for you. @voice @gate
= Ven aquí, preciosidad, que te vea. ...No. Él está fuera. Eso iba para ti.
< That one was for you, and so is this: I've been given a WEEK off. Seven days. In a row. They're all touching. Horace, give that back.
= Eso iba para ti, y esto también: me han dado una SEMANA libre. Siete días. Seguidos. Se tocan. Horacio, devuelve eso.

chapter 10
> A whole week! With me?
= ¡Una semana entera! ¿Conmigo?
< Of course! ...There's one condition. My partner says I must learn a word. She's written it on a card. It's short. I can't get it out.
= ¡Ahora mismo voy! ...Hay una condición. Mi socia me ha apuntado una palabra en una tarjeta. Debo aprenderla. Es corta. No me sale.
? Is it "no"? [1]
= ¿Es «no»?
  < Shh. Not so loud. There's a farmer in the yard.
  = Chis. No tan alto. Hay un ganadero en el patio.
? Practise on me. [2]
= Ensaya conmigo.
  < Ask me for something dreadful, then. At a bad time.
  = Pues pídeme algo horrible. A mala hora.
< I get as far as the N. Then they look at me, with those hats, and out comes "Now? Of course."
= Llego a la N. Entonces me miran, con esas gorras, y me sale: «N... ahora mismo voy».
< And now I'm worried. You asked for that week, and out came "of course". I'd have said that to a weasel.
= Y ahora estoy preocupada. Me pediste esa semana y solté «ahora mismo voy». Eso se lo habría dicho a una comadreja.
? My budgie's depressed. At 3 a.m. [2]
= Mi loro está triste. Son las 3.
  < N... N... Nnnnn... how long has he been off his seed? OH, DAMN.
  = N... N... Nnnn... ¿nota usted si come? ¡MALDITA SEA!
? Then say yes to yourself [3] : Don't think of it as a no. It's a yes to Thursday.
= Dile que sí a tu jueves : No es un no. Es un sí a tu jueves.
  < That's the kindest halter anybody ever put on me. I went straight in.
  = Es el ronzal más cariñoso que me han puesto. He entrado sola.
? Start with Horace. [1]
= Empieza por Horacio.
  < I've said it to him four thousand times. He thinks it's his surname.
  = Se lo he dicho cuatro mil veces. Cree que es su apellido.
< There's a knock. It's Mr Blas. His pig "has a look". It's my day off, and I've got the card in my hand. @gate
= Llaman. Es don Blas. Su cerda «mira raro». Hoy libro, y tengo la tarjeta en la mano.
< I said it. I SAID IT! And do you know what he said? "Oh. All right."
= Lo he dicho. ¡LO HE DICHO! ¿Y sabes qué me ha contestado? «Ah. Vale».

chapter 11
> Just like that?
= ¿Así, sin más?
< "Oh. All right." He put his hat on and went. Six years. One little pinch, and it's over. I tell horses that, every day. @voice
= «Ah. Vale». Se puso la gorra y se fue. Seis años. Un pinchacito y ya está. Si es lo que les digo a los caballos.
? I'm so proud of you! [2]
= ¡Qué orgullo!
  < No. ...Sorry. It just comes out now. Thank you.
  = No. ...Perdón. Es que ahora me sale solo. Gracias.
? And the pig? [1]
= ¿Y la cerda?
  < My partner went. It had a look because it had seen Mr Blas.
  = Fue mi socia. Miraba raro porque estaba mirando a don Blas.
< I've been at it since breakfast. No to the mayor. No to a raffle. A child asked me the time. I'm glorious.
= Llevo así desde el desayuno. No al alcalde. No a una rifa. Un niño me preguntó la hora. Estoy gloriosa.
? Is that a bit much? [2]
= ¿No es un poco demasiado?
  < No. ...That was one of them, wasn't it? I heard it, that time.
  = No. ...Ese era uno de esos, ¿verdad? Ahora lo he oído.
? Come for dessert? [3]
= ¿Vienes al postre?
  < No. ...NO! I mean YES! Come back! Oh, it's jammed! It's jammed on NO!
  = No. ...¡NO! ¡Que SÍ! ¡Vuelve! ¡Ay, que se ha atascado! ¡Se ha atascado en el NO!
? Say it to the rain. [1]
= Díselo a la lluvia.
  < I did. It stopped. I don't think this is good for me.
  = Se lo dije. Paró. No creo que esto me convenga.
< I haven't tried it on your week. I'm afraid that it might fit.
= Con tu semana aún no lo he probado. Me da miedo que encaje.
< And then came Mrs Oduya, with a cake. It was out before I'd looked at her. She said, "Oh." But not "all right". She took the cake home. @gate
= Y vino la señora Oduya, con un bizcocho. Me salió antes de mirarla. Dijo: «Ah». Pero sin el «vale». Se llevó el bizcocho a casa.
< I can see her kitchen from here. She hasn't cut it. The hen's sitting next to her, and for once the hen looks close.
= Desde aquí veo su cocina. No lo ha partido. La gallina está a su lado y, por una vez, no parece distante.

chapter 12
> She didn't come for the hen.
= No venía por la gallina.
< No. She never came for the hen. I've been opening a gate and shutting a gate all my life, and I've only now seen that there's a hinge.
= No. Nunca vino por la gallina. Me he pasado la vida abriendo la cancela o cerrándola, y solo ahora veo que tiene bisagra.
? Go over there. [2]
= Ve a su casa.
  < I've got my boots on. ...No, I haven't. I've gone in my socks.
  = Me he puesto las botas. ...No. He salido en calcetines.
? Knock, and bring nothing. [1]
= Llama, y no lleves nada.
  < Not even a thermometer? I feel naked.
  = ¿Ni un termómetro? Me siento desnuda.
< I said, "I'm not here about an animal." She said, "I should hope not, it's your day off." We ate it with our hands. @voice
= Le dije: «No vengo por ningún animal». Y ella: «Faltaría más, si hoy libras». Nos lo comimos con las manos.
< So that's the treatment. Look at who's at the gate first. Then choose your word. It's in no textbook. I've put it on the back of the card.
= Ese es el tratamiento. Primero se mira quién está en la cancela. Luego se elige la palabra. No sale en los libros. Lo he apuntado detrás.
> And your week off?
= ¿Y tu semana libre?
< Four days left, all touching. I've packed a bag, with no stethoscope in it. Not any more: I took out two. One was Horace's. @gate
= Quedan cuatro días, todos pegados. He hecho la maleta, y ya no llevo fonendo. He sacado dos. Uno era de Horacio.
< I'm on your step. I've put my bag down. I take back that "of course". Ask me again, and let me look at you first.
= Estoy en tu puerta. He soltado la maleta. Retiro aquel «ahora mismo voy». Pídemelo otra vez, y deja que antes te mire.
? Will you stay the night? [2]
= ¿Te quedas esta noche?
  < Yes. Only the night. And we both know what that means in my house.
  = Sí. Solo esta noche. Y ya sabemos lo que significa eso en mi casa.
? Will you stay the week? [3]
= ¿Te quedas la semana?
  < Yes. ...Look at that. It came out in one piece, and it's standing up already.
  = Sí. ...Mira. Ha salido de una pieza, y ya se tiene en pie.
? Would you look at the cat? [1]
= ¿Le echas un vistazo a la gata?
  < No. ...She's perfect, I can see her from here. And so's the one who's holding her.
  = No. ...Está perfecta, la veo desde aquí. Y quien la tiene en brazos, también.
< My partner's just rung. She said "no" to Horace. And he got down. Off the table. Open the door, before I ring him up to say sorry. @voice
= Acaba de llamar mi socia. Le ha dicho «no» a Horacio. Y se ha bajado. De la mesa. Ábreme, antes de que lo llame para pedirle perdón.
