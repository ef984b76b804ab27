character 22 Ximena
open
< Good afternoon. Sorry to bother you. If you matched with me by mistake, there is a form.
= Buenas tardes. Perdón por la molestia. Si me elegiste por error, hay un formulario.

chapter 1
? No mistake. [2]
= No fue ningún error.
  < Oh! Then I have nothing prepared. Sorry. Thank you.
  = ¡Ay! Entonces no traigo nada preparado. Perdón. Gracias.
? May I see the form? [1]
= ¿Puedo ver el formulario?
  < Of course. AND YOU SHALL FILL IT IN WITH YOUR TEARS. Sorry. Blue or black ink.
  = Claro. Y LO LLENARÁS CON TUS LÁGRIMAS. Perdón. Con tinta azul o negra.
< I'm at window four of the tax office. Somebody took my chair in March, and I haven't liked to say.
= Estoy en la ventanilla cuatro de Hacienda. Alguien se llevó mi silla en marzo y me da pena decirle.
< #1
< That notebook is what people forgot to claim. I ring them in my lunch hour. I'm not supposed to. Sorry.
= En esa libreta apunto lo que a la gente se le olvida deducir. Les hablo a la hora de la comida. No debería. Perdón.
> And what do you do for fun?
= ¿Y qué haces para divertirte?
< Oh, nothing much. A little exercise. I CRUSH THE HOPES OF CHILDREN. Oh dear. I'd better explain after work. @gate
= Ay, casi nada. Tantito ejercicio. APLASTO LAS ILUSIONES DE LOS NIÑOS. Ay, no. Mejor te explico a la salida.
< On Saturdays I'm La Auditora. TREMBLE, PORT ALBA! NOTHING YOU LOVE IS DEDUCTIBLE! @voice
= Los sábados soy La Auditora. ¡TIEMBLA, PUERTO ALBA! ¡NADA DE LO QUE AMAS ES DEDUCIBLE!
< It's wrestling. I come in with a briefcase, and I confiscate the front row's popcorn. Twenty-one per cent of it.
= Es lucha libre. Entro con un portafolios y le embargo las palomitas a la primera fila. El veintiuno por ciento.
? I'm terrified. Go on. [2]
= Qué terror. Sigue.
  < Really? You're not just saying it? That's so sweet.
  = ¿De veras? ¿No lo dices por compromiso? Qué lindo detalle.
? Does the office know? [1]
= ¿Lo saben en la oficina?
  < My boss has my poster. He thinks my name is Susana.
  = Mi jefe tiene mi póster. Y cree que me llamo Susana.

chapter 2
< That's me without the mask, so please eat this picture afterwards.
= Esa soy yo sin máscara, así que después te comes la foto, por favor.
< #2
? What's your finishing move? [1]
= ¿Cuál es tu llave maestra?
  < The Late Penalty. It starts small and gets worse every second.
  = El Recargo. Empieza chiquito y empeora a cada segundo.
? Booo! [2]
= ¡Buuu!
  < How thoughtful. From the diaphragm, too.
  = Qué detalle. Y desde el diafragma.
< We've been villains for three generations, in Puebla. Grandpa was The Landlord. Mama was The Mother-in-Law.
= En Puebla llevamos tres generaciones de rudos. Mi abuelito era El Casero. Mi mamá, La Suegra.
> Do you like being booed?
= ¿Te gusta que te abucheen?
< It's a great honour. Only sometimes I stand behind the curtain when they cheer the hero, and I shut my eyes and borrow it.
= Es un gran honor. Nomás que a veces, cuando ovacionan al técnico, cierro los ojos tras la cortina y lo tomo prestado.
? Xi-me-na! Xi-me-na! [3]
= ¡Xi-me-na! ¡Xi-me-na!
  < Oh. Oh, no. I've had to go and stand in the stationery cupboard.
  = Ay. Ay, no. Tuve que ir a meterme al clóset de la papelería.
? Ask to play the hero. [1]
= Pide ser la heroína.
  < I tried once. I smiled, and a boy was taken home.
  = Lo intenté una vez. Sonreí y a un niño se lo tuvieron que llevar.
< The promoter wants to see me. He has bought me a pastry, so it's bad. @gate
= El promotor quiere verme. Me compró un pan dulce, así que es grave.
< Mask against mask, at the stadium, with Captain Sunrise. And I'm to lose.
= Máscara contra máscara, en el estadio, con el Capitán Aurora. Y me toca perder.
< Grandpa kept his for fifty years. Grandma says she believes he had a nice chin.
= Mi abuelito conservó la suya cincuenta años. Mi abuelita dice que tiene entendido que era guapo.

chapter 3
< #3
> What happens if you lose it?
= ¿Qué pasa si la pierdes?
< You never wear it again. You say your real name to four thousand people. I can't say it to the hairdresser.
= No te la vuelves a poner. Dices tu nombre ante cuatro mil personas. Yo no puedo decírselo ni a la del salón.
? Did you object? [1]
= ¿Protestaste?
  < Strongly. I left some of the pastry.
  = Enérgicamente. Dejé un pedazo del pan.
? The voice is yours, not the mask's [2]
= La voz es tuya, no de la máscara.
  < That's kind, but I've checked, and it's sixty per cent nylon.
  = Qué amable, pero ya revisé y es sesenta por ciento nailon.
< And the Captain deserves it. He's Don Beto, he's 54, it's his last match. His grandchildren are coming.
= Y el Capitán se lo merece. Es don Beto, tiene 54 y es su última lucha. Vienen sus nietos.
< He looked after me when I first came. He asks if I'm eating properly, during headlocks.
= Él me cuidó cuando recién llegué. Me pregunta si estoy comiendo bien en pleno candado.
? Then give him a great one. [2]
= Pues dale una gran despedida.
  < I SHALL BE DEFEATED AS NONE HAS BEEN DEFEATED BEFORE. Yes. Thank you.
  = SERÉ DERROTADA COMO NADIE LO FUE JAMÁS. Sí. Gracias.
? Who's coming for you? [2]
= ¿Y quién va por ti?
  < You could keep your phone on, if it's no trouble. There's a break after each fall.
  = Podrías dejar prendido el celular, si no es molestia. Hay pausa entre caídas.

chapter 4
< That's my music. It's a dial tone and a scream. Excuse me. @gate
= Esa es mi música. Es un tono de espera y un grito. Con permiso.
< His knee went. In the first minute. Nobody saw, but he can't stand without me.
= Se le tronó la rodilla. Al primer minuto. Nadie lo vio, pero no se sostiene sin mí.
< #4
< I'm in the back, mask off, for air. The doctor says he may go on if he does nothing. If he stops, I win. I keep it.
= Estoy atrás, sin máscara, tomando aire. El doctor lo deja seguir si no hace nada. Si abandona, gano yo. Me la quedo.
? What do you want, Ximena? [3]
= ¿Tú qué quieres, Ximena?
  < I want those children to see their grandpa fly. I didn't even say sorry first. How odd.
  = Que esos niños vean volar a su abuelo. Ni pedí perdón antes. Qué raro.
? You could keep the mask. [1]
= Podrías quedarte la máscara.
  < By beating a hurt old man? I'm a villain, not a bad person.
  = ¿Ganándole a un señor lastimado? Soy ruda, no mala persona.
? Can he win standing still? [2]
= ¿Puede ganar sin moverse?
  < Only if somebody threw herself about for two. Somebody used to doing a colleague's work.
  = Solo si alguien se aventara por los dos. Alguien acostumbrada a hacer la chamba ajena.
< I've told him to stick out one arm and look noble. I'll do the rest. @gate
= Le dije que estire un brazo y ponga cara de prócer. Yo me encargo de lo demás.
< I have just given myself the beating of my life.
= Me acabo de poner la paliza de mi vida.

chapter 5
> How do you wrestle yourself?
= ¿Cómo se lucha contra una misma?
< I ran into his arm six times. I strangled him in a way that held him up. I threw myself out of the ring, twice.
= Me estrellé seis veces con su brazo. Lo ahorqué de modo que se apoyara. Me aventé sola del ring, dos veces.
< Then I lifted him over my head, screamed "NO, NOT THE FLYING SUNRISE" and lay down under him, gently.
= Luego lo cargué en alto, grité «¡NO, EL VUELO DE LA AURORA NO!» y me acosté debajo, con cuidadito.
< One, two, three. His smallest grandson stood on the seat and told everybody whose grandpa that was.
= Una, dos, tres. Su nieto más chiquito se paró en la butaca a avisarles a todos de quién era ese abuelo.
? Magnificent. [2]
= Magnífica.
  < Nobody suspects a thing. It's my best work, and it's off the books.
  = Nadie sospecha nada. Es mi mejor trabajo, y sin factura.
? Is anything broken? [1]
= ¿Te rompiste algo?
  < A table. I apologised on the way through.
  = Una mesa. Le pedí perdón al atravesarla.
< Now the laces. They're calling me back in. It's only booing. It's just that it will be at my face. @gate
= Ahora, las agujetas. Ya me llaman. Son abucheos, nada más. Solo que esta vez serán a mi cara.
< I said, "Ximena Robles, window four, sorry." Silence. Then a lady screamed, "Window FOUR? She found my pension!" @voice
= Dije: «Ximena Robles, ventanilla cuatro, perdón». Silencio. Y una señora gritó: «¿La CUATRO? ¡Ella encontró mi pensión!».

chapter 6
> They know you?
= ¿Te conocen?
< It seems I've rung most of them. A man stood up and yelled, "She got me my dentist back!" It went round like a wave.
= Resulta que les he hablado a casi todos. Un señor se paró y gritó: «¡A mí me devolvió lo del dentista!». Se hizo la ola.
< Don Beto put his gold jacket on me and led me out on to the pitch. And then they did the thing. With my name. In three pieces.
= Don Beto me puso su chamarra dorada y me sacó a la cancha. Y entonces hicieron eso. Con mi nombre. En tres pedacitos.
< #5
< Nobody ever found out about the knee. It wasn't for La Auditora at all. It was for the one with no chair.
= De la rodilla nadie se enteró. Ni siquiera era para La Auditora. Era para la que no tiene silla.
? Did you shut your eyes? [2]
= ¿Cerraste los ojos?
  < No. It was mine. I kept them open and I have the receipt.
  = No. Esta era mía. Los dejé abiertos y guardé el comprobante.
? Is your mother ashamed? [1]
= ¿Tu madre está avergonzada?
  < A hero in the family. She says we'll get through it.
  = Una técnica en la familia. Dice que saldremos adelante.
< On Monday I asked for my chair back. In lower case. It worked! So, while I'm on a run: pozole, at the market, Friday.
= El lunes pedí mi silla. En minúsculas. ¡Y funcionó! Así que, aprovechando la racha: pozole, en el mercado, el viernes.
? I submit! [2]
= ¡Me rindo!
  < A WISE DECISION, TAXPAYER. I'll book for eight.
  = SABIA DECISIÓN, CONTRIBUYENTE. Aparto mesa a las ocho.
? Anything to declare? [3]
= ¿Algo que declarar?
  < One crush, undeclared since the first message. With interest.
  = Un enamoramiento, sin declarar desde el primer mensaje. Con intereses.
< I like you. And I'm not sorry. I've checked twice. @voice @gate
= Me gustas. Y no pido perdón. Ya lo revisé dos veces.
< Good morning, sorry. The pozole was wonderful, but they charged us for one. I haven't slept.
= Buenos días, perdón. El pozole estuvo riquísimo, pero nos cobraron uno solo. No he dormido.

chapter 7
> Did you go back to pay?
= ¿Regresaste a pagar?
< At seven this morning. She hugged me and gave me a tamal. Now I owe her for the tamal.
= Hoy a las siete. La señora me abrazó y me regaló un tamal. Ahora le debo el tamal.
< She says the bill was right. I never ordered. I only ate what you left. In my notebook everybody has a page. Mine's blank. Sorry.
= Dice que la cuenta estaba bien. Yo no pedí nada, me comí lo que dejaste. En mi libreta todos tienen su hoja. La mía está en blanco.
< But that's not why I'm typing so softly. Don Beto came to window four. He'd like to retire. And on paper he doesn't exist.
= Pero no tecleo bajito por eso. Don Beto vino a la ventanilla cuatro. Se quiere jubilar. Y en el papel no existe.
? What do you mean? [1]
= ¿Cómo que no existe?
  < Thirty-one years of flying, and not one day insured. He thought the cape covered it.
  = Treinta y un años volando y ni un día asegurado. Él creía que lo cubría la capa.
? Who should have declared him? [2]
= ¿Quién tenía que darlo de alta?
  < Sr. Melgar. He always said that forms are for strangers, and we're family.
  = El señor Melgar. Siempre decía que los papeles son para los extraños, y nosotros, familia.
< It's the promoter. The one with the pastries. He never declared any of us. Not even the lady who sells the masks.
= Fue el promotor. El del pan dulce. Nunca nos dio de alta a nadie. Ni a la señora que vende las máscaras.
? That man needs an audit [3] : I know somebody who could audit that man.
= Le hace falta una auditoría : Yo sé quién le podría hacer una auditoría.
  < Oh, no. I couldn't. I don't have the mask any more. I'd have to go as me.
  = Ay, no. No podría. Ya no tengo la máscara. Tendría que ir de mí.
? Poor Don Beto. [2]
= Pobre don Beto.
  < He asked if I was eating properly. He was holding a form that said "nobody".
  = Me preguntó si estaba comiendo bien. Traía en la mano un papel que decía «nadie».
? How much does he owe? [1]
= ¿Cuánto debe?
  < I worked it out in pastries. I had to turn the page.
  = Hice la cuenta en panes dulces. Tuve que voltear la hoja.
< I've asked for an appointment. Tomorrow at ten. I wrote "if it's no trouble", and then I crossed that out. @gate
= Pedí una cita. Mañana a las diez. Puse «si no es molestia» y luego lo taché.
< I'm outside his office. He has a gong in there. Why would a person have a gong?
= Estoy afuera de su oficina. Ahí dentro hay un gong. ¿Para qué quiere alguien un gong?

chapter 8
? Use the big voice. [1]
= Usa la voz grande.
  < TREMBLE, SECRETARY! Oh, sorry. She says he's on the phone. Of course. I'll wait.
  = ¡TIEMBLA, SECRETARIA! Ay, perdón. Dice que está en una llamada. Claro. Yo espero.
? Use the small voice. [2]
= Usa la voz chiquita.
  < On a man with a gong? ...Although it does get in through keyholes.
  = ¿Con un señor que tiene gong? ...Aunque esa sí cabe por las cerraduras.
< I went in. "Ximenita! Have a pastry!" And I said, "No, thank you." He turned white. Nobody had ever seen that done.
= Entré. «¡Ximenita! ¡Ten un pan!». Y le dije: «No, gracias». Se puso blanco. Eso nunca lo había visto hacer.
< Then I opened my notebook and read to him. Every name, every Saturday, every fall. Very quietly. It took four hours. @voice
= Luego abrí mi libreta y le leí. Cada nombre, cada sábado, cada caída. Muy bajito. Fueron cuatro horas.
> In your small voice?
= ¿Con tu voz chiquita?
< He begged me to shout. He said the shouting at least ends.
= Me suplicó que gritara. Dijo que los gritos por lo menos se acaban.
? Did he try the gong? [1]
= ¿Intentó lo del gong?
  < He reached for it. I said, "That isn't deductible either."
  = Estiró la mano. Le dije: «Eso tampoco es deducible».
? I'd have cheered. [2]
= Yo te habría echado porras.
  < You did. I had you on the desk, face up. I looked at you between 1998 and 1999.
  = Sí lo hiciste. Te puse en el escritorio, boca arriba. Te miraba entre 1998 y 1999.
< He's asked for ten minutes alone, to look for his pen. There's a drainpipe at that window. I should have thought of the drainpipe. @gate
= Pidió diez minutos a solas, para buscar su pluma. Junto a esa ventana hay una tubería. Debí pensar en la tubería.
< He got as far as the car park. Everybody was there. Everybody. In capes.
= Llegó hasta el estacionamiento. Estaban todos. Todos. Con capa.

chapter 9
> The wrestlers!
= ¡Los luchadores!
< Forty of them, in a circle. Nobody touched him. They only asked, one after the other, if he was eating properly.
= Cuarenta, en círculo. Nadie lo tocó. Nomás le preguntaron, uno por uno, si estaba comiendo bien.
< He signed everything on the bonnet of his car. Don Beto exists. I stamped him myself. Twice, because it was so nice. @voice
= Firmó todo sobre el cofre de su coche. Don Beto existe. Yo misma lo sellé. Dos veces, de lo bonito que fue.
? What will he do now? [1]
= ¿Y ahora qué va a hacer?
  < Sit down. He says he has heard very good things about it.
  = Sentarse. Dice que le han hablado muy bien de eso.
? All in lower case. [2]
= Y todo en minúsculas.
  < I shouted once, at a stapler. It has forgiven me.
  = Grité una vez, a una engrapadora. Ya me perdonó.
< And the ring wants me back on Saturday. Not as a villain. As "Window Four". I come in with a folding chair, and offer it to people.
= Y el sábado me quieren de vuelta en el ring. Ya no de ruda. De «Ventanilla Cuatro». Entro con una silla plegable y se la ofrezco a la gente.
? Front row, with popcorn. [2]
= Primera fila, con palomitas.
  < I'll have to withhold some. It isn't personal. It's a little bit personal.
  = Te voy a tener que retener algunas. No es personal. Es tantito personal.
? I'm so proud of you, Ximena. [3]
= Qué orgullo me das, Ximena.
  < I went straight to the stationery cupboard. But this time I left the door open.
  = Me fui directo al clóset de la papelería. Pero esta vez dejé la puerta abierta.
? Can I still boo? [1]
= ¿Todavía puedo abuchear?
  < Oh, please do. I've missed it terribly.
  = Ay, por favor. Lo extraño muchísimo.
> And what's on your page, Ximena?
= ¿Y en tu hoja qué pone, Ximena?
< One line. I wrote it in pencil, in case. Now I've gone over it in ink, and stamped it. You have thirty days to appeal. I hope you won't.
= Un renglón. Lo puse con lápiz, por si acaso. Ahora lo repasé con tinta y lo sellé. Tienes treinta días para impugnar. Ojalá que no.
< There's pozole afterwards. I've paid for two, in advance. And the line says, "Your hand." I'd like it, please. No form required. @voice @gate
= Después hay pozole. Ya pagué dos, por adelantado. Y el renglón dice: «Tu mano». Me la das y ya, sin formulario.
< You held my hand for two falls. I was so happy that I nearly told you something. There's a thing that I haven't declared.
= Me tomaste de la mano dos caídas. Iba tan feliz que casi te digo una cosa. Hay algo que no he declarado.

chapter 10
> What haven't you declared?
= ¿Qué no has declarado?
< It's about Thursdays. At first it was quite small. But it grows every week, like any late penalty. I can't say it. Sorry.
= Es de los jueves. Al principio era chiquito. Pero crece cada semana, como todo recargo. No puedo decírtelo. Perdón.
< And there's another problem. Nobody boos any more. I offer them the chair, and they say, "How kind." The children are drooping.
= Y hay otro problema. Ya nadie abuchea. Les ofrezco la silla y dicen: «Ay, qué amable». Los niños andan tristes.
? They need a villain. [2]
= Les hace falta un rudo.
  < That's what Don Beto says. You can't be good at NOBODY.
  = Eso dice don Beto. No se puede ser buena contra nadie.
? Bring back La Auditora! [1]
= ¡Que vuelva La Auditora!
  < I can't. She signed. In triplicate.
  = No puedo. Ella firmó. Por triplicado.
< So we held auditions. One gentleman came. In a paper bag, with holes. He said, "Grrr. If that's all right." And I knew the tie.
= Hicimos audiciones. Vino un solo señor. Con una bolsa de papel con agujeros. Dijo: «Grrr. Si no es inconveniente». Y yo conocía esa corbata.
> Who was it?
= ¿Quién era?
< It's my boss. Licenciado Pineda. He has the next desk, and he thinks my name is Susana. @gate
= Es mi jefe. El licenciado Pineda. Se sienta en el escritorio de junto, y cree que me llamo Susana.
< He begged me not to tell them at the office. He said, "Susana, all my life people have been perfectly pleasant to me. I can't bear it."
= Me rogó que no dijera nada en la oficina. Me dijo: «Susana, toda la vida la gente ha sido correcta conmigo. Ya no lo soporto».

chapter 11
? Can he wrestle? [1]
= ¿Sabe luchar?
  < He got his foot caught in the bag. He was wearing it on his head.
  = Se le atoró el pie en la bolsa. La traía en la cabeza.
? He wants to be booed! [2]
= ¡Quiere que lo abucheen!
  < Isn't it sweet? I nearly booed him there and then, but I'd have had to fill in a form.
  = ¿Verdad que es tierno? Casi lo abucheo ahí mismo, pero tendría que haber llenado un formulario.
< So I'm teaching him. At lunch, in the stationery cupboard. I say, "Take the child's ice cream." He says, "Has the child got another one?"
= Así que le enseño. A la hora de la comida, en el clóset de la papelería. Le digo: «Quítele la nieve al niño». Y él: «¿El niño tiene otra?».
? Teach him the big voice [3] : You have a voice to spare, Ximena. Lend it to him.
= Préstale la voz grande : A ti te sobra una voz, Ximena. Préstasela.
  < I AM NOT SURE THAT IT... oh. It went straight into him. He said "PAPERCLIPS" and the lights flickered.
  = NO SÉ SI SE PUEDA... ay. Se le metió derechito. Dijo «CLIPS» y parpadeó la luz.
? What's his villain called? [2]
= ¿Cómo se llama su personaje?
  < THE FINAL REMINDER. He does it without moving his face. I had to leave the cupboard.
  = EL ÚLTIMO AVISO. Lo dice sin mover la cara. Tuve que salirme del clóset.
? Tell him your name. [1]
= Dile tu nombre.
  < I will. When there's a good moment. I've been looking for one since my first day.
  = Le voy a decir. Cuando haya un buen momento. Lo busco desde mi primer día.
< On Thursday you took the lid off the blue pot, and I had two helpings. I can teach a man to roar, and I can't tell you one small thing.
= El jueves destapaste la olla azul y me serví dos veces. Le enseño a rugir a un señor, y a ti no puedo decirte una cosita.
< It's Saturday. Four thousand people. He's behind the curtain, breathing into his own mask. He says, "Susana, what if they LIKE me?" @gate
= Es sábado. Cuatro mil personas. Está tras la cortina, respirando en su propia máscara. Me dice: «Susana, ¿y si les caigo BIEN?».
< He walked out, looked at them all, and said, quite softly: "Your call is important to us."
= Salió, los miró a todos y dijo, muy bajito: «Su llamada es muy importante para nosotros».

chapter 12
> What did they do?
= ¿Y qué hicieron?
< I have never heard a boo like that. It had a cellar. A grandmother threw her shoe, and then the other one, so that he'd have the pair. @voice
= Nunca oí un abucheo así. Tenía sótano. Una abuelita le aventó el zapato, y luego el otro, para que tuviera el par.
? Was he all right? [2]
= ¿Y él cómo estaba?
  < I could see his eyes through the holes. He looked like a man in a warm bath.
  = Le vi los ojos por los agujeros. Parecía un señor en agua calientita.
? How did you fight him? [1]
= ¿Cómo luchaste con él?
  < He put me on hold. For a whole round. With music.
  = Me dejó en espera. Una caída entera. Con música.
< Then he had me on the ropes, and he raised his arms to finish it, and he roared out my name. "SU-SA-NA!"
= Luego me tenía en las cuerdas, levantó los brazos para rematar y rugió mi nombre. «¡SU-SA-NA!».
< For two years I've been waiting for a good moment to tell him. This wasn't one. I had his knee in my ear. @gate
= Llevo dos años esperando un buen momento para decirle. Este no era. Tenía su rodilla en la oreja.
< "It's Ximena," I said. In the small voice. He let go. He took off his mask, to hear better. And he looked at me, for the first time.
= «Es Ximena», le dije. Con la voz chiquita. Me soltó. Se quitó la máscara, para oír mejor. Y me miró, por primera vez.
? What did he say? [2]
= ¿Qué te dijo?
  < "Two years," he said. "And you brought me cake." Then he asked how it's spelled, and wrote it on his hand. The referee lent him a pen.
  = «Dos años —dijo—. Y usted me traía pastel». Luego preguntó cómo se escribe, y se lo apuntó en la mano. El réferi le prestó la pluma.
? I heard you. In row one. [3]
= Yo te oí. En primera fila.
  < Over four thousand people? ...I think I was saying it to you. He just happened to be in between.
  = ¿Entre cuatro mil personas? ...Creo que te lo decía a ti. Él nomás estaba en medio.
? And who won? [1]
= ¿Y quién ganó?
  < I did. He asked for a rematch, and I said, "No." It was a lovely no. He wrote it down.
  = Yo. Me pidió la revancha y le dije: «No». Me salió un no precioso. Lo apuntó.
< On Monday there was a brass sign on my desk. "XIMENA ROBLES." It's spelled right. So on Thursday I said it to you, too. "No, thank you." @voice
= El lunes había un letrero de latón en mi escritorio: «XIMENA ROBLES». Así que el jueves te lo dije también a ti: «No, gracias».
> You don't like my mushroom soup?
= ¿No te gusta mi crema de champiñones?
< I never did. Eleven Thursdays. I'm so... No. I'm not sorry. I can't stand it, and I love you. They fit in one sentence.
= Nunca. Me la comí once jueves seguidos. Perdó... No. No pido perdón. No la soporto, y te quiero. Las dos cosas caben en una frase.
? Say it in the big voice. [2]
= Dímelo con la voz grande.
  < NOT ONE MUSHROOM MORE, TAXPAYER! ...Oh, that was lovely. May I do one about the carrots?
  = ¡NI UN CHAMPIÑÓN MÁS, CONTRIBUYENTE! ...Ay, qué bonito se siente. ¿Puedo hacer otro de las zanahorias?
? I can't stand it either. [3]
= Yo tampoco la soporto.
  < Then who... You made it because I had two helpings? And I had two helpings because you'd made it? We must tell Don Beto.
  = ¿Entonces quién...? ¿La hacías porque yo repetía? ¿Y yo repetía porque tú la hacías? Esto hay que contárselo a don Beto.
? You had two helpings! [1]
= ¡Si te servías dos veces!
  < I'm a very good clerk. I finish whatever's put in front of me.
  = Soy muy buena empleada. Despacho todo lo que me ponen enfrente.
< I'm off at six. I'll be at the door, with my name on. Bring an appetite, and no pot. And if you like me, say so. I'll believe you now. @voice
= Salgo a las seis. Voy a estar en la puerta, con mi nombre puesto. Trae hambre, y olla no. Y si te gusto, dímelo. Ahora ya te creo.
