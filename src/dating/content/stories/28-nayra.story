character 28 Nayra
open
< You answered quickly. You live at sea level.
= Has contestado rápido. Vives al nivel del mar.
< It's all right. Sit. Breathe. Then hello.
= No importa. Siéntate. Respira. Después, hola.

chapter 1
? Hello! How are you? What's new? [1]
= ¡Hola! ¿Qué tal? ¿Qué cuentas?
  < Three things at once. Up here you would have fainted.
  = Tres cosas a la vez. Aquí arriba ya te habrías desmayado.
? ...Hello. [2]
= ...Hola.
  < Good. You may last.
  = Bien. Puede que dures.
< I'm a guide, in El Alto. That one I see from my kitchen, and better from the roof. We call her the Aunt. She watches, and she is cold.
= Soy guía, en El Alto. A esa la veo desde mi cocina, y mejor desde la azotea. Le decimos la Tía. Todo lo mira y es bien fría.
< #1
< She is behind that cloud. She does not do photographs.
= Está detrás de esa nube. No se deja sacar fotos.
? You climb in that skirt? [1]
= ¿Escalas con esa falda?
  < Five layers. The men in nylon ask to stand behind me.
  = Cinco capas tiene la pollera. Los del nailon piden ponerse detrás de mí.
? I have an aunt like that. [2]
= Yo tengo una tía así.
  < Then you know. One brings a present and does not stay late.
  = Entonces ya sabes. Se lleva un regalo y no se queda una hasta tarde.
> What's it like on top?
= ¿Cómo es la cumbre?
< Wait. Today's client has sat down. His boots still have the price on.
= Espérame. El cliente de hoy se ha sentado. Sus botas todavía llevan el precio.
< He is alive, and writing a bad review.
= Está vivo, y escribiendo una mala reseña.

chapter 2
< Tea, at the place where they sit down. It's always the same rock. It's just out of the picture, and he's lying on it.
= Un matecito, donde siempre se sientan. Siempre es la misma piedra. Queda fuera de la foto, con él echado encima.
< #2
< So, the top. I don't know. Nine times I've been within a hundred steps. Nine times somebody turned blue.
= La cumbre, pues. No sé. Nueve veces he estado a cien pasos. Nueve veces alguien se me ha puesto azul.
? Couldn't they wait a minute? [1]
= ¿No podían esperar un minuto?
  < The mountain can wait. She's good at it. People are not.
  = La montaña puede esperar. Sabe hacerlo. La gente, no.
? Nine people came home [3] : That's nine people who came home. I'd call those summits.
= Nueve volvieron a casa : Son nueve personas que volvieron a casa. Yo a eso lo llamo cumbre.
  < One sends a card each year, with his children on it. More children every time. Yes. That's a view.
  = Uno manda tarjeta cada año, con sus wawas. Cada vez hay más. Sí. Eso también es buena vista.
> Why not go without a client?
= ¿Por qué no subes sin clientes?
< Carrying nobody. What a lowland idea. I'll think about it while the soup cooks. It's a slow soup. @gate
= Sin cargar a nadie. Qué idea más de tierras bajas. Lo pensaré mientras se hace la sopa. Es sopa lenta.
< Thursday.
= El jueves.

chapter 3
< #3
< Route for one, food for one. I keep getting it wrong. My mother has the stall behind me and she is not speaking, loudly.
= Ruta para una, comida para una. No me sale la cuenta. Mi mamá tiene el puesto de atrás y está callada, bien fuerte.
? Is she worried? [1]
= ¿Está preocupada?
  < Her? She once slapped a condor.
  = ¿Ella? Una vez le dio un sopapo a un cóndor.
? Does she know the mountain? [2]
= ¿Conoce la montaña?
  < The bottom of it. Better than anybody.
  = La parte de abajo. Mejor que nadie.
< Thirty years she cooked at base camp. Cooks didn't go higher. She made the summit breakfast and waved.
= Treinta años ha cocinado en el campo base. Las cocineras no subían más. Hacía el desayuno de cumbre y despedía con la mano.
< When I bought my first ice axe she said nothing. She sewed me one more underskirt, and said nothing again.
= Cuando me compré el primer piolet no dijo nada. Me cosió una enagua más y volvió a no decir nada.
? Did she want to go up? [2]
= ¿Ella quería subir?
  < She says there's nothing there. She says it often.
  = Dice que arriba no hay nada. Lo dice seguido.
? What's she selling you? [1]
= ¿Qué te está vendiendo?
  < Nothing. She asked what time I leave. And where I keep my old boots. For a neighbour.
  = Nada. Ha preguntado a qué hora salgo. Y dónde guardo mis botas viejas. Para una vecina.
< I start at midnight. One day, up and down. Sleep, you. @gate
= Salgo a medianoche. Un día, subir y bajar. Tú duerme nomás.
< High camp. There is a light below me. It's very slow. It clanks.
= Campo alto. Hay una luz más abajo. Va muy lenta. Suena a lata.

chapter 4
> Another climber?
= ¿Alguien más sube?
< Climbers don't bring a pot. And I know that pot. This is my face.
= Los andinistas no traen olla. Y esa olla la conozco. Esta es mi cara.
< #4
< Sixty-four years old. In my boots. She says that I forgot my lunch. @voice
= Sesenta y cuatro años. Con mis botas. Dice que me he olvidado el almuerzo.
? Did you? [1]
= ¿Y es verdad?
  < No. And she has brought enough for three days.
  = No. Y ha traído para tres días.
? Is she all right? [2]
= ¿Está bien?
  < Pink. Pulse like a cow's. I was almost hoping for blue; I know what to do with blue.
  = Rosadita. Pulso de vaca. Casi prefería azul; con el azul ya sé qué hacer.
< So that's ten. I'll take her down at dawn. She isn't arguing. She is looking up, when she thinks I'm not.
= Con esta van diez. Al amanecer la bajo. No discute. Mira para arriba, cuando cree que no la veo.
? Slow down, Nayra [3] : You're being hasty. Who says it has to be one day?
= Despacio, Nayra : Te estás apurando. ¿Quién dice que tenga que ser en un día?
  < Hasty. Me. From somebody at sea level. And it's true. I'll never live this down.
  = Apurada. Yo. Y me lo dicen desde el nivel del mar. Y es cierto. Qué vergüenza.
? Ask her what she came for. [2]
= Pregúntale a qué ha venido.
  < She says: "To see where all those breakfasts went."
  = Dice: «A ver adónde iban tantos desayunos».
? Safety first. [1]
= Lo primero es la seguridad.
  < Always. But I've checked her three times, and the sky twice. I can't find an excuse.
  = Siempre. Pero la he revisado tres veces, y al cielo dos. No encuentro excusa.
< I'm tying the rope round her. Over the apron. We go up. @gate
= Le estoy amarrando la cuerda. Encima del mandil. Subimos.
< Day two. Twenty steps, rest. Twenty steps, she tells me whom I should have married.
= Segundo día. Veinte pasos, descanso. Veinte pasos, me dice con quién debí casarme.
< We eat hot, three times a day. Two foreigners with cereal bars have asked to be adopted.
= Comemos caliente, tres veces al día. Dos gringos con barritas han pedido que los adoptemos.

chapter 5
> How is she doing?
= ¿Cómo lo lleva?
< She knows every crevasse. Thirty years of listening to men at supper. She says that they exaggerated.
= Conoce cada grieta. Treinta años oyendo a los hombres en la cena. Dice que exageraban.
< Day three. Here is the place where I always turn round. Here's the step after it. It's only snow.
= Tercer día. Aquí es donde siempre doy la vuelta. Aquí, el paso siguiente. Es nieve nomás.
? Go on. It's yours. [2]
= Sigue. Es tuya.
  < Ten steps left. I think that my bootlace needs tying. It may take a while.
  = Faltan diez pasos. Creo que tengo que amarrarme la bota. Puede tardar.
? Who goes first? [2]
= ¿Quién pasa primero?
  < The guide, always. Unless she has trouble with a bootlace. Oh, look.
  = La guía, siempre. Salvo que se le desamarre la bota. Uy, mira.
< I've told her to go on ahead and see if there's anywhere to put the pot. @gate
= Le he dicho que se adelante, a ver si hay dónde poner la olla.
< The cook is on the summit. 6,088 metres. I came second. It's the best thing I've done. @voice
= La cocinera está en la cumbre. 6.088 metros. Yo he llegado segunda. Es lo mejor que he hecho.

chapter 6
> So, what's it like on top?
= Ahora sí: ¿cómo es la cumbre?
< You can see my kitchen. I left the window open.
= Se ve mi cocina. He dejado la ventana abierta.
< Mother looked for a long time. She said, "I told you there's nothing here." Her face was all ice, from the eyes down.
= Mi mamá ha mirado largo rato. «Te dije que no había nada», ha dicho. Tenía la cara escarchada, de los ojos para abajo.
? What's left to climb? [1]
= ¿Qué te queda por subir?
  < Nothing. So I'll try the other direction.
  = Nada. Así que probaré en la otra dirección.
? Now come down safely. [2]
= Ahora bajen con cuidado.
  < You've been listening. Down is the part that counts. I may go further down than usual.
  = Has estado escuchando. La bajada es lo que cuenta. Tal vez baje más que de costumbre.
< We start back. It's the dangerous half, and she is in a hurry to tell the market. @gate
= Empezamos a bajar. Es la mitad peligrosa, y ella está apurada por contarlo en el mercado.
< At the hut. Twenty fingers, twenty toes, one pot. On top I forgot to cheer, so I did it here.
= Ya en el refugio. Cuarenta dedos y una olla. Arriba me he olvidado de festejar, así que lo hago aquí.
< #5
< I have never seen the sea. They say it's all one height. I would need a guide.
= Nunca he visto el mar. Dicen que es todo de la misma altura. Necesitaría guía.
? I know a beach. [2]
= Conozco una playa.
  < Good. If I turn pink from all that air, take me back up a dune.
  = Bien. Si me mareo con tanto aire, me subes a una duna.
? We'll take three days [3] : It's ten minutes to the water. We'll take three days.
= Tardaremos tres días : Hasta la orilla hay diez minutos. Tardaremos tres días.
  < Now you talk like a person. I'll bring the pot.
  = Ahora sí hablas como la gente. Yo llevo la olla.
< My heart is going fast. And I'm sitting down. So this is how you all live. @voice @gate
= El corazón me va rápido. Y estoy sentada. Así había sido como viven ustedes.
< We have arrived. Two days by bus, all of it down. My ears said a word that I won't repeat.
= Hemos llegado. Dos días de bus, todo de bajada. Mis oídos han dicho una palabra que no repito.

chapter 7
> You're here! Where exactly?
= ¡Ya estás aquí! ¿Dónde exactamente?
< On a rock. The sea is a hundred steps away. My mother has already sold four soups.
= En una piedra. El mar está a cien pasos. Mi mamá ya ha vendido cuatro sopas.
< You have made a list for my visit. Eleven places in four days. I have read it slowly. I'm still on number one. It's this rock.
= Me has hecho una lista. Once sitios en cuatro días. La he leído despacio. Sigo en el primero. Es esta piedra.
< Everybody runs here. They arrive nowhere, and look at their wrist. Who is chasing them?
= Aquí todos corren. No llegan a ningún lado y se miran la muñeca. ¿Quién los persigue?
? It's for their health. [1]
= Es por la salud.
  < I told one to sit down. He is still there. He has started to talk about his father.
  = A uno le he dicho que se siente. Ahí sigue. Ha empezado a hablar de su papá.
? How do you like the air? [2]
= ¿Qué tal el aire?
  < There's too much. One breath would do for a whole village. I give half of it back.
  = Hay demasiado. Con una bocanada respira un pueblo entero. La mitad la devuelvo.
> The sea's number two on my list.
= El mar es el segundo de mi lista.
< It moves. Nobody told me. A mountain stays where you left it. I'll go tomorrow. @gate
= Se mueve. Nadie me había avisado. Una montaña se queda donde una la deja. Iré mañana.
< I went. After fifty steps I sat down. I said that I had to tie my boot. I'm barefoot.
= He ido. A los cincuenta pasos me he sentado. He dicho que tenía que amarrarme la bota. Estoy descalza.

chapter 8
? You've become a client. [2]
= Te has vuelto clienta.
  < Yes. I've even left the price on my hat.
  = Sí. Hasta le he dejado el precio al sombrero.
? What colour are you? [1]
= ¿De qué color estás?
  < I asked my mother. "Like the soup," she says.
  = Le he preguntado a mi mamá. Dice: «Como la sopa».
< I have counted steps for so many people. Today I counted mine, and lost the number at seven. It isn't the legs. It's higher up. @voice
= A tanta gente le he contado los pasos. Hoy he contado los míos, y en el siete me he perdido. No son las piernas. Es más arriba.
? Twenty steps, then rest [3] : Twenty steps, then rest. I'll bring a rope.
= Veinte pasos y descanso : Veinte pasos y descanso. Yo llevo la cuerda.
  < A rope. On a beach. They will stare. ...Bring the long one.
  = Una cuerda. En una playa. Nos van a mirar. ...Trae la larga.
? What makes a good guide? [2]
= ¿Qué hace a una buena guía?
  < She doesn't look at the top. She looks at you.
  = Que no mira la cumbre. Te mira a ti.
? We could watch it from here. [1]
= Podemos mirarlo desde aquí.
  < I say that to them, too. When I see that they'd never forgive themselves if they agreed.
  = Eso también les digo yo. Cuando veo que no se lo perdonarían nunca.
< Yesterday you looked at your wrist, too. Once. You thought that I was asleep.
= Ayer tú también te miraste la muñeca. Una vez. Creías que yo dormía.
< Tomorrow at dawn, then. You in front, and a rope between us. I have never been at the back end of a rope. @gate
= Mañana al amanecer, pues. Tú delante, y una cuerda entre tú y yo. Nunca he ido en la punta de atrás.
< I am writing this with wet knees.
= Escribo esto con las rodillas mojadas.

chapter 9
> You were magnificent.
= Estuviste magnífica.
< I was slow. You had left your watch at home. You said, "We can turn back, if you like." That's my sentence.
= He sido lenta. Habías dejado el reloj en casa. «Si quieres, damos la vuelta», me has dicho. Esa frase es mía.
< And the last ten steps I didn't even make. The sea got up and made them for me. @voice
= Y los últimos diez pasos no los he dado yo. Se ha levantado el mar y los ha dado por mí.
? How was it? [2]
= ¿Y qué tal?
  < Cold. It looks at one. I think that it's related to the Aunt.
  = Frío. La mira a una. Creo que es pariente de la Tía.
? And your mother? [1]
= ¿Y tu mamá?
  < She walked past both of us, up to her apron, and washed the pot.
  = Nos ha pasado de largo, hasta el mandil, y ha lavado la olla.
< She says that it's too salty, but it has a future. She's keeping a stall by the pier until Easter. The runners queue there. Standing still.
= Dice que le sobra sal, pero que promete. Se queda con un puesto en el muelle hasta Semana Santa. Los que corren hacen fila. Quietos.
< On Tuesday I go back up. We've done two things on your list. There are nine left. I thought: one a year. If you can bear it.
= El martes vuelvo a subir. De tu lista hemos hecho dos. Quedan nueve. He pensado: uno por año. Si aguantas.
? I'll come up, too. Slowly. [3]
= Yo también subo. Despacito.
  < Good. Start now. I'll put the soup on in three days.
  = Bien. Empieza ya. En tres días pongo la sopa.
? Leave me the rope. [2]
= Déjame la cuerda.
  < Your end. I'm keeping mine on.
  = Tu punta. La mía no me la desamarro.
? How do I find your kitchen? [1]
= ¿Cómo encuentro tu cocina?
  < Up. Then the window that's open.
  = Para arriba. Después, la ventana abierta.
< I'm taking a jar of sea to the Aunt. She has only ever seen it from above. So had I. You have to come down for some things. @voice @gate
= Le llevo a la Tía un frasco de mar. Solo lo ha visto desde arriba. Yo también. Para algunas cosas hay que bajar.
< I have given the Aunt her jar. She took a long time to look. Then it snowed on it. Yes. She likes it.
= Le he dado su frasco a la Tía. Lo ha mirado largo rato. Después le ha nevado encima. Sí. Le ha gustado.

chapter 10
> I came up. Slowly.
= He subido. Despacito.
< I know. I've kept my end of the rope, and it was moving. How many days?
= Ya sé. Me he guardado mi punta de la cuerda, y se movía. ¿Cuántos días?
? Nine. I sat down a lot. [2]
= Nueve. Me senté mucho.
  < You are learning. My cousin did it in one, and met nobody.
  = Estás aprendiendo. Mi primo lo ha hecho en uno, y no ha conocido a nadie.
? Two. I took the plane. [1]
= Dos. Vine en avión.
  < Then your stomach comes on Thursday. We'll wait for it.
  = Entonces tu estómago llega el jueves. Lo esperaremos.
< The window was open. You came in, said hello, and lay down on the floor of my kitchen. That's right. That's where it is best.
= La ventana estaba abierta. Has entrado, has dicho hola y te has echado en el piso de mi cocina. Bien hecho. Ahí es donde mejor se está.
? I was looking at the ceiling. [1]
= Miraba el techo.
  < Many people come for it. It's at 4,153 metres.
  = Muchos vienen por eso. Está a 4.153 metros.
? You put a pot by my head. [2]
= Me pusiste una olla al lado.
  < In case you were hungry, or the other thing.
  = Por si era hambre, o lo otro.
? Was I blue? [3] : Tell me the truth. Was I blue?
= ¿Estaba azul? : Dime la verdad. ¿Estaba azul?
  < A little. Like early morning. I have seen nine blues. I never wanted to cover one with a blanket and just stay there.
  = Un poquito. Como de madrugada. Nueve azules he visto. A ninguno he querido taparlo con una frazada y quedarme ahí nomás.
< I live above the clouds, and you beside the fish. My mother says that one soup can't stand on two stoves. I haven't answered her.
= Yo vivo encima de las nubes y tú al lado de los peces. Mi mamá dice que una sopa no se hace en dos fogones. No le he contestado.
< She is back, and she didn't come alone. Twenty runners have followed the soup. They want to climb the Aunt before lunch. @gate
= Ha vuelto, y no ha venido sola. Veinte corredores han seguido la sopa. Quieren subir a la Tía antes del almuerzo.
< They have all sat down. On the same rock. It's getting crowded.
= Todos se han sentado. En la misma piedra. Ya no hay lugar.

chapter 11
> So what will you do with them?
= ¿Y qué vas a hacer con ellos?
< My mother has them. She makes them peel. By Friday they will be able to stand next to a potato without looking at their wrist.
= Los tiene mi mamá. Los hace pelar. Para el viernes sabrán estar al lado de una papa sin mirarse la muñeca.
> And us?
= ¿Y tú y yo?
< We could go up. You and I. I didn't want to be the one to say it. There's no hurry. There's a moon on Tuesday. @voice
= Podríamos subir. Tú y yo. No quería decirlo yo. No hay apuro. El martes hay luna.
? I'd like to see your window. [3]
= Quiero ver tu ventana desde allí.
  < I'll leave the lamp on. And the soup, for when we're hungry up there and looking at it.
  = Dejaré la lámpara prendida. Y la sopa, para cuando arriba tengamos hambre y la miremos.
? Am I ready? [2]
= ¿Crees que puedo?
  < No. Nobody is. But you ask. The ones who don't ask, those I leave at home.
  = No. Nadie puede. Pero tú preguntas. A los que no preguntan los dejo en su casa.
? Can I stay with the potatoes? [1]
= ¿Puedo quedarme con las papas?
  < Yes. They're good company. ...You have tied your boots already. I saw.
  = Sí. Son buena compañía. ...Ya te has amarrado las botas. Te he visto.
< Twenty steps, rest. You didn't ask how far it is. You asked what the rocks are called. I have never answered so slowly. @gate
= Veinte pasos, descanso. No has preguntado cuánto falta. Has preguntado cómo se llaman las piedras. Nunca he contestado tan despacio.
< Day three. A hundred steps below the top. You said, "How pretty, there are two of you."
= Tercer día. A cien pasos de la cumbre. Has dicho: «Qué bonito, hay dos Nayras».

chapter 12
? There WERE two of you. [1]
= Es que HABÍA dos.
  < Which one did you like better? ...Good. That one is me.
  = ¿Cuál te ha gustado más? ...Bien. Esa soy yo.
? Sorry. A hundred steps! [2]
= Perdona. ¡Solo cien pasos!
  < Don't say sorry to a guide. It makes snow.
  = A una guía no se le pide perdón. Llama a la nieve.
< So. I looked at your lips, and I took the rope, and I turned round. That makes ten. @gate
= Así pues. Te he mirado los labios, he agarrado la cuerda y he dado la vuelta. Con esta van diez.
< Nine times I looked back up. Each time. It pulls you by the hair. And on Thursday, at the hut, I noticed that I hadn't looked. @voice
= Nueve veces he mirado atrás, para arriba. Cada vez. Jala del pelo. Y el jueves, en el refugio, me di cuenta de que no había mirado.
? Not even once? [2]
= ¿Ni una vez?
  < You were in front. I was looking at that.
  = Tú ibas delante. Miraba eso.
? You've already been up there. [1]
= Es que ya la conoces.
  < So I thought. But you can miss a place you know. I didn't.
  = Eso he pensado. Pero una puede extrañar lo que ya conoce. Y no.
? I call that a summit [3] : You turned round in time. I'd call that a summit.
= Yo a eso lo llamo cumbre : Diste la vuelta a tiempo. Yo a eso lo llamo cumbre.
  < Yes. With very little wind. I'd recommend it to anybody.
  = Sí. Con poquito viento. Se la recomiendo a cualquiera.
< I went back for the jar of sea. I have put it there, on the stone where we turned. It needs a name. The old maps leave that bit white.
= He vuelto por el frasco de mar. Lo he puesto ahí, en la piedra donde dimos la vuelta. Le falta nombre. En los mapas eso está en blanco.
? Call it Far Enough. [3]
= Ponle Hasta Aquí.
  < ...I've told my mother. She has gone out to look at the weather. There isn't any weather.
  = ...Se lo he dicho a mi mamá. Ha salido a ver el clima. No hay ningún clima.
? Call it Soup Stone. [2]
= Ponle Piedra de la Sopa.
  < The runners have voted for that. They are standing in line to vote.
  = Eso han votado los corredores. Hacen fila para votar.
? Don't name it. [1]
= No le pongas nombre.
  < Good. Then only two people will know where it is, and one of them saw double.
  = Bien. Así solo dos sabrán dónde queda, y alguien veía cuatro.
< The doctor says that you must go down to your fish, and come back, and go down. Until your blood knows the way. It can take years.
= La doctora dice que bajes con tus peces, y vuelvas, y bajes. Hasta que tu sangre se sepa el camino. Puede tardar años.
< I told her that we have time. My mother has one pot on the pier and one up here. She tasted both. She says that it's the same soup.
= Le he dicho que tiempo hay. Mi mamá tiene una olla en el muelle y otra aquí. Ha probado las dos. Dice que es la misma sopa.
< So now I have an answer for her. I've tied my end of the rope to the window. It can't shut now. @voice
= Así que ya le he contestado. He amarrado mi punta de la cuerda a la ventana. Ya no se puede cerrar.
