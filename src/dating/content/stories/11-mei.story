character 11 Mei
open
< You have 90 seconds, I have something in the oven. One question.
= Tienes 90 segundos, tengo algo en el horno. Una pregunta.

chapter 1
< What does toast smell like? Be exact.
= ¿A qué huele una tostada? Con precisión.
? Like... toast? [1]
= ¿A... tostada?
  < Circular. Two out of ten. You may stay, I like a project.
  = Definición circular. Un dos. Puedes quedarte, me gustan los retos.
? Like somebody's already up [3] : Like somebody got up before you and isn't cross about it.
= A que alguien ya se ha levantado : A que alguien se ha levantado antes que tú y no te lo echa en cara.
  < ...Yes. That was it. That is it, I mean. Nine.
  = ...Sí. Así era. Así es, quiero decir. Un nueve.
? Nuts and a little smoke. [2]
= A nuez y un poco de humo.
  < Usable. Seven. Next time give me proportions.
  = Aprovechable. Un siete. La próxima vez, con proporciones.
< Now look at this, from this morning. Cherry, two layers, 22 millimetres each. You could level a shelf with it.
= Ahora mira esto, de esta mañana. Cereza, dos capas de 22 milímetros. Sirve para nivelar estanterías.
< #1
> Do you test all your matches?
= ¿Examinas a todo el mundo?
< Yes. The shop is five next month, I have no time for vague people. Now do oranges.
= Sí. La tienda cumple cinco años el mes que viene y no estoy para vaguedades. Ahora, la naranja.
? Like a small, cheerful slap. [2]
= A bofetada pequeña y alegre.
  < Good. The peel, in the eye. I'm writing that down.
  = Bien. La cáscara, en el ojo. Me lo apunto.
? Your 90 seconds are long gone. [1]
= Los 90 segundos ya han pasado.
  < The timer will tell me. It has never once forgotten.
  = Ya me avisará el temporizador. No se le ha olvidado jamás.
< Why is there a fireman at my window? @gate
= ¿Qué hace un bombero en mi ventana?
< I hadn't set the timer. Forty-eight almond tuiles. The smoke's out now. They smelled it at the ferry.
= No había puesto el temporizador. Cuarenta y ocho tejas de almendra. Ya no queda humo. Lo olieron desde el ferri.

chapter 2
< #2
> And you were standing next to it.
= Y tú estabas al lado.
< With my back turned. I was concentrating.
= De espaldas. Estaba concentrada.
? You can't smell, can you? [2]
= No hueles nada, ¿verdad?
  < Eight months I have fooled a whole town, and you get it from toast.
  = Ocho meses engañando a una ciudad entera, y tú lo sacas por una tostada.
? You needn't explain. [2]
= No tienes que explicarte.
  < Don't be gentle, it makes me split. Like custard.
  = No me trates con dulzura, que me corto. Como las natillas.
< It was a cold. An ordinary stupid cold. It left, and it took everything with it.
= Fue un catarro. Un catarro tonto y corriente. Se fue y se lo llevó todo.
< Vanilla is wet sugar. Coffee is hot brown. You are the only one who knows. @voice
= La vainilla es azúcar mojado. El café es marrón caliente. No lo sabe nadie más que tú.
< I bake by memory and scales, like a pianist in mittens. The reviews have never been better. I resent that.
= Horneo de memoria y con báscula, como una pianista con manoplas. Nunca tuve mejores críticas. Me ofende.

chapter 3
< The doctor says to train. Four jars, twenty seconds each, twice a day.
= El médico dice que entrene. Cuatro tarros, veinte segundos cada uno, dos veces al día.
< #3
? Anything? [1]
= ¿Algo?
  < Rose: jar. Lemon: jar. Clove: jar, but colder.
  = Rosa: tarro. Limón: tarro. Clavo: tarro, pero más frío.
? What do you miss most? [2]
= ¿Qué echas más de menos?
  < The street after rain. Ridiculous. You can't even bake it.
  = La calle recién llovida. Es ridículo. Ni siquiera se puede hornear.
< For the birthday I promised my grandfather's pineapple cake. It's on the posters. His recipe came from Tainan today.
= Para el aniversario prometí el pastel de piña de mi abuelo. Está en los carteles. Hoy ha llegado de Tainan la receta.
< All I need is numbers. With numbers I can do anything. Opening it now. @gate
= Solo necesito cifras. Con cifras hago lo que sea. Voy a abrirla.
< "Cook the pineapple until it smells ready." That is the WHOLE RECIPE.
= «Cocer la piña hasta que huela a hecha». Esa es TODA LA RECETA.
< He could tell from the street, with the door shut, that I had hurried a dough. It never occurred to him to count.
= Él sabía desde la calle, con la puerta cerrada, si yo había metido prisa a una masa. Jamás se le ocurrió contar.
> Who else works in that kitchen?
= ¿Quién más trabaja en ese obrador?
< Teo and Pilar. They're terrified of me, it's a lovely atmosphere. Although lately they snack.
= Teo y Pilar. Me tienen terror, hay un ambiente estupendo. Aunque últimamente picotean.
< A spoon in every bowl, the moment I turn round. Teo has gone up a size.
= Cuchara en cada bol, en cuanto me doy la vuelta. Teo ha subido una talla.
? Since when? [2]
= ¿Desde cuándo?
  < March or so. Why? What has March got to do with anything?
  = Desde marzo o así. ¿Por qué? ¿Qué tendrá que ver marzo?
? Tell them the truth. [1]
= Diles la verdad.
  < A chef with no nose? They'd be at the hotel bakery by lunch.
  = ¿Una jefa sin olfato? A mediodía estarían trabajando en el hotel.
< No. I'll have it out with them about the spoons. Staff meeting. @gate
= No. Lo de las cucharas se va a acabar. Reunión de personal.
< They have a notebook.
= Tienen una libreta.

chapter 4
< "3 March, cream on the turn, swapped it. 9 April, she's used salt, distract her." 212 entries.
= «3 de marzo, nata pasada, cambiada. 9 de abril, ha puesto sal, distraedla». 212 anotaciones.
< They said nothing because I said nothing. They thought it was a rule. I had to go and sit in my own café.
= No decían nada porque yo no decía nada. Creían que era una norma. He tenido que sentarme en mi propio salón de té.
< #4
? And the day of the fire? [1]
= ¿Y el día del incendio?
  < Teo's first morning off in eight months. He apologised. To ME.
  = La primera mañana libre de Teo en ocho meses. Me pidió perdón. ÉL a MÍ.
? That's love, by the gram [3] : That isn't terror, Mei. That's love, by the gram.
= Eso es cariño, al gramo : Eso no es terror, Mei. Es cariño, pesado al gramo.
  < Six kilos, in Teo's case. I have never been given so much of anything.
  = Seis kilos, en el caso de Teo. Nunca me habían dado tanto de nada.
> What did you say?
= ¿Y qué les dijiste?
< That their handwriting is a disgrace. Then I lost about 15 millilitres, from the eyes.
= Que vaya letra. Después perdí unos 15 mililitros, por los ojos.

chapter 5
< Pineapple, batch six. Two noses are standing by. But they never met him, they don't know what "ready" was.
= Piña, sexta tanda. Tengo dos narices de guardia. Pero no lo conocieron, no saben qué era «hecha».
< Batches one to five were correct. Correct! He would have given them to the ducks.
= Las cinco primeras salieron correctas. ¡Correctas! Él se las habría echado a los patos.
? Shut your eyes. You're there. [2]
= Cierra los ojos. Estás allí.
  < I'm six, under his table. I can't even see the pan. I can only... hear it.
  = Tengo seis años, estoy bajo su mesa. Ni veo la cazuela. Solo la... oigo.
? What did it sound like? [2]
= ¿Cómo sonaba?
  < What a stupid... It muttered. And at the end it changed.
  = Qué pregunta más ton... Murmuraba. Y al final cambiaba.
< It goes blup, blup, and then it goes tsk. And the spoon gets heavy. EVERYBODY BE QUIET. @gate
= Hace blup, blup, y luego hace chis. Y la cuchara pesa. SILENCIO TODO EL MUNDO.
< Tsk. At 47 minutes. Pilar says it smells like honey that has been on holiday.
= Chis. A los 47 minutos. Pilar dice que huele a miel que ha estado de vacaciones.
? Is it his cake? [1]
= ¿Es su pastel?
  < An old lady from Tainan took one bite and told me off in dialect for not visiting. So yes.
  = Una anciana de Tainan le dio un mordisco y me riñó en dialecto por no ir de visita. O sea, sí.
? Write down the 47. [2]
= Apunta lo de los 47.
  < I wrote: "Until your friends say it's ready." I know. I'm ashamed.
  = He puesto: «Hasta que tus amigos digan que está». Ya. Qué vergüenza.
< Three hundred sold. The party is over, it's starting to rain, and I'm taking out the bins. Hold on. Hold on. @gate
= Trescientos vendidos. Se acabó la fiesta, empieza a llover y estoy sacando los cubos. Espera. Espera.
< Pavement. Wet pavement! I can smell the PAVEMENT! @voice
= Acera. ¡Acera mojada! ¡Huelo la ACERA!

chapter 6
< #5
> Describe it. Be exact.
= Descríbelo. Con precisión.
< I can't! Grey! Wonderful! It lasted three seconds, and I knelt down in front of a bus queue!
= ¡No puedo! ¡A gris! ¡A gloria! ¡Duró tres segundos y me arrodillé delante de la cola del autobús!
? Two out of ten. [2]
= Un dos sobre diez.
  < Deserved. Best mark I ever had.
  = Merecido. La mejor nota de mi vida.
? It's a beginning. [1]
= Es un comienzo.
  < Or it's all I get. I find I can work with either.
  = O es todo lo que habrá. Resulta que me apaño con las dos cosas.
< I'm baking the cherry cake again. Sunday, after closing, the table by the window. You will tell me what it smells like.
= Voy a repetir la tarta de cereza. El domingo, al cerrar, en la mesa de la ventana. Me dirás a qué huele.
? That could take all evening. [2]
= Puede llevarme toda la noche.
  < I shall forget to set the timer. Warn the fireman.
  = Se me olvidará poner el temporizador. Avisa al bombero.
? How much do you like me? [3] : First tell me how much you like me. In grams.
= ¿Cuánto te gusto? : Antes dime cuánto te gusto. En gramos.
  < I tried. The scales only go up to five kilos.
  = Lo he intentado. La báscula solo llega a cinco kilos.
< Eight o'clock. If it rains, leave the umbrella. I want you to come in smelling of street. @voice @gate
= A las ocho. Si llueve, deja el paraguas. Quiero que entres oliendo a calle.
< You smelled of rain, wool and a little of bus. I got all three. And this morning the coffee smelled of tyres.
= Olías a lluvia, a lana y un poco a autobús. Los tres. Y esta mañana el café olía a neumático.

chapter 7
> Tyres? Be exact.
= ¿A neumático? Con precisión.
< Winter tyres. The doctor is thrilled. It's all coming back, he says, only into the wrong drawers.
= De invierno. El médico está entusiasmado. Dice que todo vuelve, solo que a los cajones equivocados.
< Roses are fried fish. Butter is a swimming pool. Teo smells of Christmas, and he's unbearable about it.
= Las rosas son pescado frito. La mantequilla es una piscina. Teo huele a Navidad, y está insoportable.
? Will it sort itself out? [1]
= ¿Se ordenará solo?
  < In months, or never. I haven't set a timer for it. That was hard.
  = En unos meses, o nunca. No le he puesto temporizador. Me ha costado.
? What do I smell of today? [2]
= ¿Y yo a qué huelo hoy?
  < Next question.
  = Siguiente pregunta.
? Fried roses. I'd order that. [3]
= Rosas fritas. Yo las pediría.
  < ...Say that again. Slowly. Where is my pencil?
  = ...Repite eso. Despacio. ¿Dónde está mi lápiz?
< On Sunday you will please sit by the door. With the door open. There is a reason, and you aren't getting it.
= El domingo te sientas junto a la puerta, por favor. Con la puerta abierta. Hay un motivo, y no te lo pienso decir.
< And tomorrow it's Edmund Cross, of the Gazette. He made us. Nine visits, nine raptures. He's coming for the lemon tart.
= Y mañana viene Edmundo Cruz, de La Gaceta. Él nos hizo famosos. Nueve visitas, nueve éxtasis. Quiere la tarta de limón.
< To me it smells of wet dog. Pilar swears it's perfect. I must serve my best critic a wet dog, on trust. @gate
= A mí me huele a perro mojado. Pilar jura que está perfecta. Tengo que servirle un perro mojado a mi mejor crítico, por pura fe.
< He ate every crumb. He closed his eyes. "Ah," he said. "The vanilla."
= No dejó ni una miga. Cerró los ojos. «Ah», dijo. «Esa vainilla».

chapter 8
> There's no vanilla in a lemon tart.
= La tarta de limón no lleva vainilla.
< There was no vanilla in the building. So I looked at him, and I gave him a cup of hot water. "And this?" I said.
= No había vainilla en todo el edificio. Así que lo miré y le puse una taza de agua caliente. «¿Y esto?», le dije.
? You didn't! [1]
= ¡No habrás sido capaz!
  < "Delicate," he said. "Jasmine?" Then he saw my face.
  = «Delicado», dijo. «¿Jazmín?». Y entonces me vio la cara.
? He can't smell a thing. [2]
= Él tampoco huele nada.
  < Nothing. He has been reviewing the crunch.
  = Nada. Lleva todo este tiempo puntuando el crujido.
< A cold, four years ago. He has written from memory ever since, and hoped nobody would ask. I know that man. I was that man. @voice
= Un catarro, hace cuatro años. Desde entonces escribe de memoria y reza para que nadie pregunte. Lo conozco. Yo era ese hombre.
< He says that the worst of it was his wife. She smelled wrong, and he never told her. Four years of sitting by the door. I went cold.
= Dice que lo peor fue su mujer. Olía a otra cosa, y nunca se lo dijo. Cuatro años sentándose junto a la puerta. Me quedé helada.
? So your nine raptures... [1]
= Entonces, tus nueve éxtasis...
  < Were for texture. I have decided to be proud of that. It took an hour and a broom.
  = Eran por la textura. He decidido enorgullecerme. Me ha costado una hora y una escoba.
? What did you do with him? [2]
= ¿Y qué hiciste con él?
  < I shouted at him for eight minutes. Then I gave him a jar to hold.
  = Le grité ocho minutos. Después le di un tarro para que lo sujetara.
< I said, "Tuesday at seven, after closing. Bring a handkerchief." He asked who else would be there. I said I would see. @gate
= Le dije: «El martes a las siete, con la tienda cerrada. Traiga pañuelo». Preguntó quién más venía. Le dije que ya veríamos.
< Sixteen people came. One of them sells perfume.
= Han venido dieciséis personas. Una de ellas vende perfumes.

chapter 9
> What do you all do?
= ¿Y qué hacéis?
< We pass a jar round, and everybody says what it smells of to them. "Cellar." "My uncle." "Brown." It's chaos. Nobody gets marks.
= Pasamos un tarro y cada cual dice a qué le huele. «A sótano». «A mi tío». «A marrón». Es un caos. No pongo notas.
< And in the morning I bake whatever they said. We are sold out until Easter. The Gazette calls it "incomprehensible. Go."
= Y por la mañana horneo lo que hayan dicho. Todo vendido hasta Semana Santa. La Gaceta dice: «Incomprensible. Vayan».
? You've given up marks! [2]
= ¡Ya no pones notas!
  < I kept yours. It's in the safe, and it's none of your business.
  = La tuya la conservo. Está en la caja fuerte y no es asunto tuyo.
? Did he tell his readers? [1]
= ¿Se lo ha dicho a sus lectores?
  < On the front page. They've sent him soup from all over the country. He reports that it is wet.
  = En portada. Le mandan sopa de todo el país. Informa de que está mojada.
< And now the reason for the door. It was you. You smelled of boiled cabbage. For two weeks I liked you through my mouth.
= Y ahora, el motivo de la puerta. Eras tú. Olías a col hervida. Dos semanas te he querido respirando por la boca.
< I thought: if it stays like this, I'll love a cabbage, and tell nobody. Then on Sunday I hung up your coat.
= Pensé: si se queda así, querré a una col y no se lo diré a nadie. Y el domingo colgué tu abrigo.
> What did it smell of?
= ¿A qué olía?
< Of you. Exactly of you. It had gone back into its own drawer. I stood in that cupboard until the tuiles burned.
= A ti. Exactamente a ti. Habías vuelto a tu cajón. Estuve dentro del armario hasta que se me quemaron las tejas.
? Did the fireman come? [1]
= ¿Vino el bombero?
  < He has his own apron now.
  = Ya tiene delantal propio.
? Keep the coat [3] : Keep the coat. I'll be cold.
= Quédate el abrigo : Quédate el abrigo. Ya pasaré frío.
  < Then you'll have to stand by the oven. That is, by me. It's a small kitchen.
  = Entonces tendrás que ponerte junto al horno. O sea, junto a mí. El obrador es pequeño.
? How many grams? [2]
= ¿Cuántos gramos?
  < My scales aren't built for that sort of thing.
  = Mi báscula no está hecha para estas cosas.
< Come on Tuesday, and sit next to me. If it all goes again, I want to know where you are in the room. @voice @gate
= Ven el martes y siéntate a mi lado. Si se me vuelve a ir todo, quiero saber en qué parte de la sala estás.
< You sat on my left, and I knew it with my eyes shut. Seven grams of rain, two of wool, and the rest I'm not telling you.
= Te sentaste a mi izquierda, y lo supe con los ojos cerrados. Siete gramos de lluvia, dos de lana, y el resto no te lo digo.
< Now be quiet. I have a catastrophe.
= Y ahora, silencio. Tengo una catástrofe.

chapter 10
> Is something burning?
= ¿Se quema algo?
< I would know. No. It's Teo. He put on a clean apron to speak to me. He's leaving.
= Lo sabría. No. Es Teo. Se puso un delantal limpio para hablarme. Se va.
? Where is he going? [1]
= ¿Adónde?
  < Across the street. He has taken the old shoe shop. He's going to sell bread. At me.
  = A la acera de enfrente. Ha cogido la vieja zapatería. Va a vender pan. Contra mí.
? Oh, Mei. Your Teo. [2]
= Ay, Mei. Tu Teo.
  < He isn't MY Teo. He's a grown man with a nose. ...I have salted the icing. Don't tell him.
  = No es MI Teo. Es un señor adulto con nariz. ...He echado sal al glaseado. No se lo digas.
< Five years ago he couldn't hold a whisk. He cried into a sponge, and it rose.
= Hace cinco años no sabía coger unas varillas. Lloró en un bizcocho, y subió.
< And now he stands there and says, "I'd like to see if I can do it alone, Chef."
= Y ahora se me planta y dice: «Quiero ver si sé hacerlo solo, jefa».
< It begins with small things. He forgot his scarf here three times. And you have forgotten your coat again. Two points off. You have four.
= Se empieza por cosas pequeñas. Él se olvidó tres veces la bufanda. Y tú, otra vez el abrigo. Dos puntos menos. Te quedan cuatro.
? What did you answer? [1]
= ¿Qué le contestaste?
  < "Your apron is crooked." It wasn't. It was the only thing I could find.
  = «Llevas torcido el delantal». No lo llevaba torcido. No encontré otra cosa.
? That's what you taught him [3] : You taught him that. To want it exact, and his own.
= Eso se lo enseñaste tú : A quererlo exacto, y suyo. Se lo enseñaste tú.
  < I taught him to laminate. The rest he must have licked off a spoon. ...That was well put. Don't get used to it.
  = Yo le enseñé a hojaldrar. Lo demás lo habrá lamido de alguna cuchara. ...Bien dicho. No te acostumbres.
? Offer him more money. [2]
= Ofrécele más dinero.
  < I did. He said it wasn't that, and he said it so nicely I could have thrown a bain-marie.
  = Ya lo hice. Dijo que no era por eso, y con tanta dulzura que casi le tiro un baño maría.
< He wants a reference. One page. I've written down everything he has ever done wrong.
= Quiere una carta de recomendación. Una página. He apuntado todo lo que ha hecho mal en su vida.
< I'm on page nineteen. It's the best thing I have ever written. @gate
= Voy por la diecinueve. Es lo mejor que he escrito.
< He's gone. The kitchen is spotless. It's disgusting.
= Se ha ido. El obrador está impecable. Es asqueroso.

chapter 11
> Is it very quiet?
= ¿Está muy callado?
< Nobody has dropped anything for four days. I said "Behind you!" to a sack of flour. @voice
= Llevamos cuatro días sin que se caiga nada. Le he dicho «¡voy por detrás!» a un saco de harina.
? Go over and see him. [2]
= Cruza a verlo.
  < I have looked. From behind the blind. Through the sugar thermometer.
  = Ya he mirado. Detrás de la persiana. Por el termómetro del azúcar.
? Is his shop busy? [1]
= ¿Tiene clientela?
  < There's a queue. I counted it. Then I counted mine, and gave everybody a free bun to stand closer together.
  = Hay cola. La he contado. Luego conté la mía y regalé bollos para que se juntaran más.
< And your coat was here on Tuesday. Again. That leaves two points. At nought I shall draw my conclusions, and I don't want to.
= Y el martes tu abrigo estaba aquí. Otra vez. Te quedan dos puntos. Con cero sacaré conclusiones, y no quiero.
< His door is twenty steps away, and all I get is my own shop. And that doesn't smell of anything.
= Tiene la puerta a veinte pasos y solo me llega mi propia tienda. Que no huele a nada.
? Everything smells of something. [1]
= Todo huele a algo.
  < Not to the person who lives in it. Nobody can smell their own house. It's a basic design fault.
  = Para quien vive dentro, no. Nadie huele su propia casa. Es un fallo de diseño.
? Let me go and spy for you. [2]
= Voy yo de espía.
  < He knows your coat. Everybody knows your coat. They think that I've bought it.
  = Conoce tu abrigo. Todo el mundo conoce tu abrigo. Creen que me lo he comprado yo.
< Enough. I have bought a hat and a moustache. I'm going to walk in there like any member of the public, and give him his marks. @gate
= Se acabó. Me he comprado un sombrero y un bigote. Voy a entrar ahí como una clienta cualquiera, y a ponerle nota.
< I got as far as the doormat. I'm still on it. There's something in my eyes, it must be the moustache.
= He llegado hasta el felpudo. Sigo en él. Tengo algo en los ojos, será el bigote.

chapter 12
> What is it, Mei?
= ¿Qué pasa, Mei?
< The smell. It came at me like a dog. Burnt almond. Lemon. Hot tin.
= El olor. Se me echó encima como un perro. Almendra quemada. Limón.
< And under that, something else, warm and rather cross. I knew it. I couldn't place it.
= Lata caliente. Y debajo, otra cosa, calentita y algo gruñona. La conocía. No caía.
? Describe it. Be exact. [2]
= Descríbelo. Con precisión.
  < Like being shouted at by somebody who has saved you the best piece.
  = A que te grite alguien que te ha guardado el mejor trozo.
? Is it him? [1]
= ¿Es él?
  < No. He's Christmas, and I know Christmas. This was... older. It had its sleeves rolled up.
  = No. Él es Navidad, y la Navidad me la sé. Esto era... más viejo. Iba remangado.
< And Teo looked up, with flour on his nose, and saw a moustache crying on his mat.
= Y Teo levantó la vista, con harina en la nariz, y vio un bigote llorando en su felpudo.
< He said, "I couldn't get it right, Chef. It kept coming out as your kitchen." @voice
= «No me salía, jefa —dijo—. Siempre me sale su obrador».
< It's me. That's what I smell of. I had to lose my nose, and then my pastry cook, and cross a road, to find out.
= Soy yo. A eso huelo. He tenido que perder el olfato, perder a mi pastelero y cruzar una calle para enterarme.
< I stayed for three hours. I told him his crust was a scandal, and I ate two loaves of it.
= Me quedé tres horas. Le dije que su corteza era un escándalo, y me comí dos hogazas.
< He has kept every one of my nineteen pages. They're framed.
= Ha guardado mis diecinueve páginas. Enmarcadas.
? What marks did he get? [1]
= ¿Qué nota le has puesto?
  < I gave him my timer. The old one. He wound it up, and neither of us said a word until it rang.
  = Le he dado mi temporizador. El viejo. Le dio cuerda, y no dijimos nada hasta que sonó.
? So you're not rivals? [2]
= Entonces, ¿no sois rivales?
  < We are enemies. He opens at six, so I open at five to. We wave.
  = Somos enemigos. Él abre a las seis, así que yo abro a menos cinco. Nos saludamos.
> Why do you think I leave my coat?
= ¿Por qué crees que me dejo el abrigo?
< Because you're forgetful. It was here again this morning. That is nought. I have been putting off the conclusions since breakfast. @gate
= Porque se te olvida. Esta mañana estaba aquí otra vez. Eso es un cero. Llevo desde el desayuno aplazando las conclusiones.
< It is evening. Your coat is on the counter. So far I have concluded that it needed brushing.
= Es de noche. Tu abrigo está en el mostrador. De momento he concluido que le hacía falta un cepillado.
? I leave it on purpose. [2]
= Lo dejo aposta.
  < On... So that you take my kitchen home in the lining? That isn't forgetting. That is THEFT. Ten out of ten.
  = ¿Apos...? ¿Para llevarte mi obrador en el forro? Eso no es olvidarse. Eso es ROBAR. Un diez.
? So that it smells of you [3] : I leave it so that it smells of you. It lasts two days. Then I come back.
= Para que huela a ti : Lo dejo para que huela a ti. Me dura dos días. Luego vuelvo.
  < ...I took off two points for that. Every time. Come here. You're getting them all BACK.
  = ...Y yo te quitaba dos puntos. Cada vez. Ven aquí. Te los DEVUELVO todos.
? Burnt almonds. I like it. [1]
= Almendra quemada. Me gusta.
  < It was one tray. ...It was twenty-six trays. You took them HOME?
  = Fue una bandeja. ...Fueron veintiséis bandejas. ¿Y te las llevabas a CASA?
< Come tonight, by the front. Stop on the mat, and breathe in, on purpose. Then hang your coat where it belongs. It has its own hook. @voice
= Ven esta noche, por delante. Párate en el felpudo y coge aire, aposta. Y luego cuelga el abrigo en su sitio. Tiene percha propia.
