character 4 Josie
open
< HI! Sorry if I type slowly, I'm a bit on fire.
= ¡HOLA! Perdona si escribo lento, es que estoy un poco en llamas.
< OK, they've put me out. Josie! Hello! @voice
= Vale, ya me han apagado. ¡Josie! ¡Encantada!

chapter 1
? You were WHAT? [1]
= ¿Que estabas QUÉ?
  < Only the left arm. It's a family film.
  = Solo el brazo izquierdo. Es una peli para todos los públicos.
? I have that effect. [2]
= Suelo causar ese efecto.
  < HA. The man with the extinguisher says to stop it, he's just sat down.
  = JA. Dice el del extintor que pares, que se acaba de sentar.
< I'm a stunt double. Whenever Celeste Marlowe goes through a window, that's me.
= Soy doble de acción. Cada vez que Celeste Marlowe atraviesa una ventana, soy yo.
< This is today's office. I'm pointing at where I'll be in four seconds.
= Esta es la oficina de hoy. Estoy señalando dónde estaré dentro de cuatro segundos.
< #1
? Please be careful. [1]
= Ten cuidado, por favor.
  < I'm the most careful person you'll ever meet! I measured that pavement for a WEEK.
  = ¡Soy la persona más prudente que conocerás! Llevo una SEMANA midiendo esa acera.
? Do a flip. [2]
= Haz un mortal.
  < She's meant to be unconscious. I'll do a small unconscious flip.
  = Se supone que va inconsciente. Haré un mortalito inconsciente.
? I'll catch you. [3]
= Yo te atrapo al vuelo.
  < You'd be flattened. That's the sweetest offer I've had.
  = Te dejaría como un sello. Es lo más bonito que me han ofrecido.

chapter 2
< Done! Two bruises out of ten. I rate everything in bruises. Mondays are a four.
= ¡Hecho! Dos moratones sobre diez. Lo puntúo todo en moratones. Los lunes son un cuatro.
? What's a ten? [1]
= ¿Qué es un diez?
  < A plug. Barefoot. At home. I was off work for a week.
  = Un enchufe. Descalza. En casa. Una semana de baja.
? What am I so far? [2]
= ¿Y yo cuánto llevo?
  < Zero! It's weird. I keep waiting for the landing.
  = ¡Cero! Es rarísimo. Sigo esperando el aterrizaje.
< OK, important. I ask this instead of star signs.
= Vale, importante. Yo pregunto esto en vez del horóscopo.
< You get a double for ONE thing in your life. They do it, you get the credit. What is it?
= Te dan un doble para UNA cosa de tu vida. La hace por ti y tú te llevas el mérito. ¿Cuál?
? Getting up. [1]
= Madrugar.
  < Dangerous work. I know a guy, but he isn't cheap.
  = Trabajo de riesgo. Conozco a uno, pero no es barato.
? Family dinners. [2]
= Las cenas familiares.
  < Ooh. That needs pads.
  = Uf. Para eso hacen falta protecciones.
? Not this [3] : Anything but this. This scene I want to do myself.
= Esto no : Lo que sea menos esto. Esta escena quiero hacerla yo.
  < I just walked into a lamp post. NOT in the script.
  = Me acabo de comer una farola. NO estaba en el guion.
< Mine's really embarrassing. I'll tell you after I've been hit by this bus. @gate
= La mía da mucha vergüenza. Te la cuento cuando me atropelle este autobús.
< Lovely bus. Very considerate. Where were we?
= Un autobús majísimo. Muy considerado. ¿Por dónde íbamos?

chapter 3
> Your embarrassing thing.
= Por eso que te da vergüenza.
< Talking. To a camera, or more than three people. My mouth just leaves.
= Hablar. A una cámara o a más de tres personas. La boca se me va del país.
< In the school play I was a shepherd. I saw the audience and jumped off the stable.
= En la función del cole hice de pastora. Vi al público y me tiré del portal.
? And a career was born. [2]
= Y así nació una vocación.
  < I got a round of applause! And a cast! Best day of my life.
  = ¡Me llevé una ovación! ¡Y una escayola! El mejor día de mi vida.
? You talk plenty to me. [1]
= Conmigo hablas de sobra.
  < You're one person and you have no lens.
  = Eres una sola persona y no tienes objetivo.
< So I stick to what I know. This is where I practise falling over. Six hours a day!
= Así que me dedico a lo mío. Aquí es donde practico caerme. ¡Seis horas al día!
< #2
? What's the secret? [1]
= ¿Cuál es el truco?
  < Breathe out, look where you're going, and don't try to stop halfway.
  = Suelta el aire, mira adónde vas y no intentes parar a la mitad.
? I fall for free. [2]
= Yo me caigo gratis.
  < Amateur! Breathe out, look at the mat, never stop halfway. First lesson's on me.
  = ¡Intrusismo! Suelta el aire, mira la colchoneta y nunca pares a medias. La primera clase la regalo.

chapter 4
< Rule one of my job: never show your face. Hair across it, always. I eat a LOT of wig.
= Regla uno de mi oficio: que no se te vea la cara. Siempre el pelo delante. Como MUCHA peluca.
< My grandad goes to all my films. He stands up and shouts "that's her elbow!" He's banned from two cinemas.
= Mi abuelo va a todas mis pelis. Se levanta y grita: «¡Ese codo es de mi nieta!». Ya lo han vetado en dos cines.
? I love your grandad. [2]
= Adoro a tu abuelo.
  < He'd love you, too. He'll ask to see your elbows.
  = Y él a ti. Eso sí, te pedirá que le enseñes los codos.
? Is he ever right? [1]
= ¿Y acierta?
  < Once he cheered for a dummy. I didn't tell him. It was very good.
  = Una vez aplaudió a un maniquí. No se lo dije. Lo hacía muy bien.
< He raised me. He put mattresses under all the trees in our garden and never once said "get down".
= Me crio él. Puso colchones bajo todos los árboles del jardín y jamás me dijo «bájate de ahí».
< He keeps a scrapbook. It's seventy pages of blurs.
= Tiene un álbum de recortes. Son setenta páginas de manchas movidas.
< His eyes are going, though. He can't do elbows any more.
= Pero está perdiendo vista. Los codos ya no los distingue.
< I'd like him to get one great big face. Ten metres wide. While he can.
= Me gustaría darle una cara bien grande. De diez metros. Mientras pueda verla.
> Have you asked for a part?
= ¿Has pedido un papel?
< I've walked up to the director six times. Each time I said "nice hat".
= Me he acercado seis veces a la directora. Las seis le dije «bonito gorro».
? Write it on a note. [1]
= Escríbeselo en una nota.
  < A NOTE. Why has nobody told me about notes?
  = Una NOTA. ¿Por qué nadie me había hablado de las notas?
? It's a face worth ten metres. [3]
= Esa cara merece diez metros.
  < Oh no. Oh, that's a six. Right in the ribs.
  = Ay, no. Eso ha sido un seis. En todas las costillas.
? Seventh time lucky. [2]
= A la séptima va la vencida.
  < She's started wearing a different hat, to help me.
  = Ha empezado a cambiarse de gorro, por ayudarme.
< Right. I've written it down. I get thrown past her chair at three, I'll drop it in her lap. @gate
= Venga. Lo he puesto por escrito. A las tres me lanzan junto a su silla; se lo dejo caer al pasar.
< AAAAAAAAAAAA
= AAAAAAAAAAAH

chapter 5
> Good AAAA or bad AAAA?
= ¿AAAH bueno o AAAH malo?
< #3
< I HAVE A LINE. I'm Second Waitress! In close-up!
= TENGO UNA FRASE. ¡Soy la Camarera Segunda! ¡En primer plano!
< I come in, I put down a bowl, and I say: "Your soup, madam."
= Entro, dejo un plato y digo: «Su sopa, señora».
? And then it explodes? [2]
= ¿Y entonces explota?
  < NO! It's just soup! I asked twice!
  = ¡NO! ¡Es solo sopa! ¡Lo pregunté dos veces!
? Congratulations! [1]
= ¡Enhorabuena!
  < Thank you! I feel sick! Is this what actors have?
  = ¡Gracias! ¡Tengo náuseas! ¿Esto es lo que tienen los actores?
< I've highlighted it. Then I highlighted the highlight and went through the paper.
= La he subrayado. Luego he subrayado el subrayado y he atravesado el papel.
> When do you shoot?
= ¿Cuándo se rueda?
< Tuesday! That's only 96 hours! That's 32 hours a word!
= ¡El martes! ¡Solo quedan 96 horas! ¡Son 32 horas por palabra!
< Help me find the character. Who IS she? Why soup?
= Ayúdame con el personaje. ¿Quién ES? ¿Por qué sopa?
? Her feet hurt. [1]
= Le duelen los pies.
  < I can do that! I have RESEARCH.
  = ¡Eso sé hacerlo! Estoy DOCUMENTADA.
? She has poisoned it. [2]
= La ha envenenado.
  < "Your soup... madam." Ooh. I scared the van.
  = «Su sopa... señora». Uy. He asustado a la furgoneta.

chapter 6
< It's Tuesday. I've said it nine hundred times. It doesn't sound like words now. Yoursoupmadam.
= Es martes. La he dicho novecientas veces. Ya no suena a palabras. Susopaseñora.
< You be Celeste. Look rich and a bit tired.
= Haz tú de Celeste. Pon cara de tener dinero y sueño.
> I'm waiting, girl.
= Estoy esperando, muchacha.
< Your soup, madam. @voice
= Su sopa, señora.
? I could taste it. [2]
= Casi la he saboreado.
  < It's leek! I decided it's leek! You GOT that?
  = ¡Es de puerro! ¡Decidí que era de puerro! ¿Se ha NOTADO?
? I ordered the fish. [1]
= Yo había pedido pescado.
  < DON'T. I nearly went out of the window.
  = NO HAGAS ESO. Casi salto por la ventana.
< I've also served soup to the postman, a horse, and the man who drives the bus at me.
= También le he servido sopa al cartero, a un caballo y al señor que me atropella con el autobús.
? How were the reviews? [1]
= ¿Qué tal las críticas?
  < The horse walked out.
  = El caballo se salió a la mitad.
? You're ready. [2]
= Estás preparada.
  < Say that again at about nine. And at five past.
  = Repítemelo a eso de las nueve. Y a y cinco.
< We shoot tonight. Sixty crew. And Celeste, who has never spoken to me. She's like a fridge in diamonds.
= Rodamos esta noche. Sesenta técnicos. Y Celeste, que nunca me ha hablado. Es como una nevera con diamantes.
? Break a leg. [2]
= Vas a dar el golpe.
  < We don't say that in my department.
  = En mi departamento eso no se dice.
? It's only three words. [1]
= Son solo tres palabras.
  < And it's only the ground, but it depends how you arrive.
  = Y el suelo es solo el suelo, pero depende de cómo llegues.
< They're calling me. They've pinned my hair BACK. There's air on my face. @gate
= Me llaman. Me han recogido el pelo. Me da el aire en la cara.
< Do you know any countries without cinemas?
= ¿Conoces algún país sin cines?

chapter 7
< #4
< Thirty-one takes.
= Treinta y una tomas.
> What happened?
= ¿Qué ha pasado?
< One to twelve: nothing came out. Thirteen: "Your madam, soup." Twenty: "Nice hat."
= De la una a la doce, nada. La trece: «Su señora, sopa». La veinte: «Bonito gorro».
? And thirty-one? [1]
= ¿Y la treinta y uno?
  < I panicked and did a shoulder roll. Didn't spill a drop. Nobody cared.
  = Me entró el pánico e hice una voltereta. Sin derramar una gota. A nadie le importó.
? How many bruises? [2]
= ¿Cuántos moratones?
  < Eleven. And there's nowhere to put the ice.
  = Once. Y no hay dónde ponerse el hielo.
< Everybody was so KIND. The sound man brought me a blanket. I'd rather have had the bus.
= Todos fueron AMABILÍSIMOS. El de sonido me trajo una manta. Habría preferido el autobús.
< I get one more go on Friday, then they give the line to a man called Keith.
= Me dan otra oportunidad el viernes; si no, la frase pasa a un tal Paco.
< I'd already told Grandad. He's bought a tie.
= Ya se lo había contado al abuelo. Se ha comprado una corbata.
? There's still Friday. [1]
= Aún queda el viernes.
  < That's what worries me.
  = Eso es lo que me preocupa.
? You got up thirty times [3] : You fell thirty times and went back in. That's the bravest stunt I know.
= Te levantaste treinta veces : Caíste treinta veces y volviste a entrar. No conozco escena de más riesgo.
  < I hadn't counted the getting up. We never do, they cut before it.
  = No había contado las de levantarme. Nunca se cuentan, cortan antes.
? Be sad. I'll stay. [2]
= Llora si quieres. Yo me quedo.
  < OK. I'm lying on the crash mat. There's room.
  = Vale. Estoy tumbada en la colchoneta. Hay sitio.
< Somebody's knocking on my van. I can smell the perfume through the DOOR. It's her. @gate
= Llaman a mi furgoneta. Huelo el perfume a través de la PUERTA. Es ella.
< You can't tell ANYONE. Celeste Marlowe is afraid of stairs.
= No se lo cuentes a NADIE. A Celeste Marlowe le dan miedo las escaleras.

chapter 8
? Stairs? [1]
= ¿Las escaleras?
  < And kerbs. And thick rugs. She lives in a bungalow, lying down.
  = Y los bordillos. Y las alfombras gruesas. Vive en un bajo, tumbada.
? The Queen of Action? [2]
= ¿La reina de la acción?
  < Eleven films, and her feet have never left the carpet.
  = Once películas, y sus pies no han salido de la moqueta.
< That's why she never spoke to me. She was SHY. She calls me "the brave one".
= Por eso no me hablaba. Le daba CORTE. Me llama «la valiente».
< She watches all my falls through her fingers. She's the one who leaves the arnica on my step!
= Ve todas mis caídas tapándose los ojos. ¡Es ella la que me deja árnica en la puerta!
< She said: "Darling, between us we make one entire person."
= Me ha dicho: «Querida, entre las dos hacemos una persona completa».
< She has to walk down a staircase on Friday, face showing. So we're swapping lessons.
= El viernes tiene que bajar una escalinata con la cara a la vista. Así que intercambiamos clases.
< Lesson one: I got her up to the studio roof! It took two hours. She's holding the chimney, just out of shot.
= Primera clase: ¡la he subido a la azotea del estudio! Dos horas. Está abrazada a la chimenea, fuera de plano.
< #5
> And what did she teach you?
= ¿Y qué te ha enseñado ella?
< That nobody can talk to sixty people. You pick ONE, and put them in the lens.
= Que nadie puede hablarles a sesenta personas. Eliges a UNA y la metes en el objetivo.
? Who does she use? [1]
= ¿A quién usa ella?
  < Her first dog. All those love scenes. A beagle.
  = A su primer perro. Todas esas escenas de amor. Un beagle.
? Got anybody in mind? [2]
= ¿Tienes a alguien en mente?
  < Might have. Shut up. Somebody who's easy to talk to. Shut UP.
  = Puede. Calla. Alguien con quien es fácil hablar. Que te CALLES.

chapter 9
< Friday. Celeste did her stairs! She's crying in a cupboard, but in a good way.
= Viernes. ¡Celeste ha bajado su escalinata! Está llorando en un armario, pero de alegría.
< Keith is standing by, in my size of waistcoat. Give me a minute, I have to breathe into a wig.
= Paco está preparado, con un chaleco como el mío. Dame un minuto, que voy a respirar dentro de una peluca.
< Still here. I got as far as the fire escape, and came BACK.
= Sigo aquí. Llegué hasta la escalera de incendios y he VUELTO.
< Now me. I've forgotten everything. What do I do?
= Ahora yo. Se me ha olvidado todo. ¿Qué hago?
> Breathe out. Don't stop halfway.
= Suelta el aire. No pares a medias.
< That's for FALLING. That's... oh. It's a fall. It's just a fall, with the mouth.
= Eso es para CAERSE. Eso es... ah. Es una caída. Solo es una caída, con la boca.
? And I'm the mat. [2]
= Y yo soy la colchoneta.
  < Nicest thing anybody's ever been for me.
  = Es lo más bonito que ha sido nadie por mí.
? Go. It's getting cold. [1]
= Ve, que se enfría.
  < It's been cold since Tuesday. It has a SKIN.
  = Lleva fría desde el martes. Tiene COSTRA.
< ...
= ...
< ONE TAKE. I looked in the lens and you were there and you looked hungry.
= UNA TOMA. Miré al objetivo y estabas ahí, con cara de hambre.
< The director said it's the tenderest soup she has ever seen. @voice
= La directora dice que es la sopa más tierna que ha visto en su vida.
? Poor Keith. [1]
= Pobre Paco.
  < Keith hugged me. He didn't want it either.
  = Paco me ha abrazado. Él tampoco la quería.
? I'm so proud of you. [2]
= Qué orgullo, Josie.
  < Ow. A good bruise. I didn't know they came in good.
  = Ay. Un moratón de los buenos. No sabía que los había.
< Now it goes to the editor. She once cut a whole HORSE. What chance has soup got? @gate
= Ahora le toca a la montadora. Una vez cortó un CABALLO entero. ¿Qué va a hacer con una sopa?
< The film's finished! I've seen the cut! I need to lie down in a road!
= ¡La peli está terminada! ¡He visto el montaje! ¡Necesito tumbarme en una carretera!

chapter 10
> Did they keep the soup?
= ¿Han dejado la sopa?
< Four whole seconds. You can see my fillings. The premiere's on Saturday.
= Cuatro segundos enteros. Se me ven los empastes. El estreno es el sábado.
< But Grandad's been to the eye doctor. It's gone faster than they thought.
= Pero el abuelo ha ido al oculista. Ha avanzado más rápido de lo que pensaban.
< It's just light and dark now. I was three months too slow.
= Ya solo ve luces y sombras. He llegado tres meses tarde.
< He asked the doctor if it could wait until after Saturday. Very politely. With his hat off.
= Le preguntó a la doctora si la cosa no podía esperar al domingo. Muy educado. Con el sombrero en la mano.
? Oh, Josie. [1]
= Ay, Josie.
  < He's still wearing the tie. He's been breaking it in.
  = Piensa llevar la corbata igual. La está domando.
? He can hear you, though. [2]
= Pero puede oírte.
  < Three words about soup. It's not much to be proud of.
  = Tres palabras sobre una sopa. No da para mucho orgullo.
< And Celeste wants me to come on stage after. To SAY something. I said no, obviously.
= Y Celeste quiere que suba luego al escenario. A DECIR algo. Le he dicho que no, claro.
? Obviously. [1]
= Claro.
  < Don't agree in that voice.
  = No me des la razón con ese tono.
? Who'd be in the front row? [2]
= ¿Quién estará en primera fila?
  < A man who can only listen. Oh, you ROTTER.
  = Un señor que solo puede escuchar. Ay, qué mala idea tienes.

chapter 11
< Nine hundred seats. I've checked the exits. There's a lovely window.
= Novecientas butacas. He mirado las salidas. Hay una ventana estupenda.
< I'm in a GOWN. It has no knee pads. I put some on anyway.
= Llevo VESTIDO LARGO. No trae rodilleras. Me las he puesto igual.
? What will you say? [1]
= ¿Qué vas a decir?
  < I wrote it on my hand, and then I sweated.
  = Me lo escribí en la mano y luego sudé.
? Pick one person [3] : Pick one person. Not me, this time. I'll lend you to him.
= Elige a una persona : Elige a una persona. Esta vez a mí no. Hoy te presto.
  < Row A, seat 9, terrible tie. And you're next, so don't go anywhere.
  = Fila 1, butaca 9, corbata espantosa. Y luego vas tú, así que no te muevas.
? Leave the window alone. [2]
= Deja la ventana en paz.
  < I only stroked it.
  = Solo la he acariciado.
> Has your grandad settled in?
= ¿Tu abuelo ya está instalado?
< Since three. He's told the whole row which bits of the poster are me.
= Desde las tres. Le ha explicado a toda la fila qué trozos del cartel son míos.
? Which bits are? [1]
= ¿Y cuáles son?
  < Everything below the chin.
  = Todo de la barbilla para abajo.
? Tell him I'm cheering. [2]
= Dile que aplaudo desde aquí.
  < He's kept you a seat anyway. His hat's on it. He calls you "that nice person in the lens".
  = Te guarda sitio igual. Ha puesto el sombrero. Te llama «esa persona tan maja del objetivo».
< Lights going down. Soup in half an hour. Then me. @gate
= Se apagan las luces. La sopa, en media hora. Luego yo.
< Make that THREE cinemas he's banned from.
= Ya son TRES los cines donde no le dejan entrar.

chapter 12
> What did he shout?
= ¿Qué ha gritado?
< I said "your soup" and he was up on the seat. "THAT'S HER! THAT'S ALL OF HER!"
= Dije «su sopa» y ya estaba subido a la butaca. «¡ES ELLA! ¡ES ELLA ENTERA!».
< #6
< So I went up and told him the whole picture. What I looked like. That I have his chin.
= Así que subí y le conté el plano entero. Cómo salía yo. Que tengo su barbilla.
< Six minutes! They had to play music to make me STOP.
= ¡Seis minutos! Tuvieron que poner música para que me CALLARA.
? A monster is born. [1]
= Hemos creado un monstruo.
  < I thanked the bus. By name.
  = Le di las gracias al autobús. Por su nombre.
? And you didn't fall. [2]
= Y sin caerte.
  < On the way down I did. Celeste caught me. On STAIRS.
  = Al bajar sí. Me sujetó Celeste. En una ESCALERA.
< I've got one more line. I wrote it myself and I haven't rehearsed.
= Me queda una frase. La he escrito yo y no la he ensayado.
< I've fallen for you. No mat, no wire, first take. @voice
= He caído rendida por ti. Sin colchoneta, sin cable y a la primera toma.
? Got you. [2]
= Te tengo.
  < Best landing of my life.
  = El mejor aterrizaje de mi vida.
? Nice hat. [1]
= Bonito gorro.
  < HA! Oh, you've got it too. It's all right, it wears off.
  = ¡JA! Ay, a ti también te pasa. No te preocupes, se cura.
< Big wheel, at dusk. I promise to stay inside it the WHOLE time.
= En la noria, al anochecer. Prometo quedarme dentro TODO el rato.
