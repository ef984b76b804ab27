character 42 Bea
open
< Ladies and gentlemen, all the way from the internet, put your hands together for... YOU!
= Señoras y señores, en directo desde internet, un fuerte aplauso para... ¡TI!
< I'm Bea, I'll be your host. Mind the cable.
= Soy Bea, tu presentadora de esta noche. Ojo con el cable.

chapter 1
< I can tell anybody's karaoke song from how they come through a door. So, come in!
= Le adivino a cualquiera su canción de karaoke por cómo cruza una puerta. Así que ¡pasa!
? I slip in along the wall. [1]
= Entro pegándome a la pared.
  < Power ballad. The quiet ones always end up on their knees. Number 3318!
  = Baladón. La gente callada siempre acaba dándolo todo. ¡La 3318!
? I push. It says pull. [2]
= Empujo. Pone «tirar».
  < Disco! You'll miss the first line and own the rest. Number 2090!
  = ¡Disco! Entrarás tarde y luego arrasarás. ¡La 2090!
? I walk straight up to you [3] : I walk straight up to the host.
= Voy directamente a ti : Voy directamente hacia la presentadora.
  < Ooh, a DUET person. Dangerous. Number 1122, and I'll, um, find you somebody.
  = Uy, lo tuyo es el DUETO. Peligro. La 1122, y ya te, ejem, buscaré a alguien.
< House rules: no booing, no eight-minute songs, and the worse you are, the louder we clap.
= Normas de la casa: no se abuchea, nada de temas de ocho minutos, y cuanto peor lo hagas, más aplaudimos.
? Prepare to clap very loudly. [2]
= Pues vais a aplaudir mucho.
  < My favourite kind! Honestly, I don't know where you people find the nerve.
  = ¡Así me gusta! De verdad, no sé de dónde sacáis el valor.
? I only sing in the shower. [1]
= Yo solo canto en la ducha.
  < We have a button for that. It's called Echo 3. Bring your own towel.
  = Tenemos un botón para eso. Se llama Eco 3. La toalla la pones tú.
< Your number's up on the screen, just past my finger. I am never wrong.
= Ya tienes tu número en pantalla, justo donde acaba mi dedo. No fallo nunca.
< #1
> And what's your song?
= ¿Y tu canción cuál es?
< What a great question from table one! And now, a short break! @gate
= ¡Qué gran pregunta de la mesa uno! ¡Y ahora, una breve pausa!
< Bar's closed, I'm on the roof. No microphone. This is my small voice. @voice
= Ya he cerrado, estoy en la azotea. Sin micro. Esta es mi voz pequeña.

chapter 2
< #2
< We're six kids. Two in opera, two on cruise ships, one is the voice of a famous yoghurt. And I can't sing.
= Somos seis hermanos. Dos en la ópera, dos en cruceros, uno es la voz de un yogur famoso. Y yo no sé cantar.
? Everybody can sing a bit. [1]
= Todo el mundo canta un poco.
  < I hummed once in the cellar and Mama called a plumber.
  = Una vez tarareé en el sótano y mamá llamó al fontanero.
? Does your family mind? [2]
= ¿Y a tu familia le importa?
  < They'd be lovely about it. That's what I couldn't stand.
  = Serían un encanto. Eso es lo que no soportaría.
< They don't know. I've mimed since I was seven. I stand at the back, next to Papa, and do the eyebrows.
= No lo saben. Hago playback desde los siete. Me pongo detrás, al lado de papá, y muevo mucho las cejas.
< But it's their thirtieth anniversary next month. And Mama wants a song from each of us. One. At. A. Time.
= Pero el mes que viene cumplen treinta años de casados. Y mamá quiere una canción de cada hijo. De. Uno. En. Uno.
? Fake a sore throat. [1]
= Finge una afonía.
  < Used it at three weddings. My tonsils have been out twice.
  = Ya la usé en tres bodas. Me han quitado las amígdalas dos veces.
? Do you want to sing? [2]
= ¿Tú quieres cantar?
  < So much. I hand that thing to people all night and it comes back warm.
  = Muchísimo. Me paso la noche dándole el micro a la gente, y vuelve calentito.
< So I've booked Madame Orlova, who once taught a footballer. Wish her luck! @gate
= Así que he llamado a madame Orlova, que una vez enseñó a un futbolista. ¡Deséale suerte!
< Lesson one! She played a note and I sang it. She looked under the piano.
= ¡Primera clase! Ha tocado una nota y yo la he cantado. Ha mirado debajo del piano.

chapter 3
< And here's lesson nine, hearing myself played back.
= Y esta es la novena, oyéndome grabada.
< #3
> Any progress?
= ¿Algún avance?
< She gave me my money back. And then a bit of her own.
= Me ha devuelto el dinero. Y luego ha puesto un poco del suyo.
< She says it's how I'm wired, like being colour-blind. She says it runs in families. Ha! Not in mine.
= Dice que es de fábrica, como el daltonismo. Que suele ser de familia. ¡Ja! De la mía, no.
? Send me the recording [3] : Send me the recording. I want to hear you, not the notes.
= Mándame la grabación : Mándame la grabación. Quiero oírte a ti, no las notas.
  < Nobody's ever REQUESTED me. No. You have neighbours. But I'm keeping the slip.
  = Nunca me habían PEDIDO. No. Tienes vecinos. Pero me guardo el papelito.
? What do you tell bad singers? [2]
= ¿Qué le dices a quien canta mal?
  < That they're my favourites, because they mean it. That's different. That's customers.
  = Que es mi favorito, porque lo siente. Pero es distinto. Es un cliente.
< Bea has left the competition. I'll do the slide show. Off to the attic for old photos. @gate
= Bea abandona el concurso. Haré el pase de diapositivas. Subo al desván a por fotos viejas.
< Stop everything. I found a record. The kind you made in a booth. "For Luz, from Ernesto. Cebu."
= Que pare todo. He encontrado un disco. De los que se grababan en cabina. «Para Luz, de Ernesto. Cebú».

chapter 4
< #4
< It's THE serenade. The one that won Mama. Family legend says the whole street came out.
= Es LA serenata. La que conquistó a mamá. Cuenta la leyenda que salió toda la calle.
> Play it!
= ¡Ponlo!
< I did. I know why the street came out.
= Ya lo he puesto. Ya sé por qué salió la calle.
< It's a goose in a drainpipe. It's MY goose. It's my exact drainpipe! @voice
= Es un ganso en una cañería. Es MI ganso. ¡Es mi mismísima cañería!
? Who stands next to you? [2] : Bea. Who stands next to you at the back?
= ¿Quién se pone a tu lado? : Bea. ¿Quién se pone a tu lado, ahí detrás?
  < Doing the eyebrows. Oh my gosh. I LEARNED the eyebrows from him.
  = Moviendo las cejas. Ay, madre. Si las cejas las APRENDÍ de él.
? Maybe the record's warped. [1]
= Igual el disco está combado.
  < The guitar's fine.
  = La guitarra suena bien.
< He's downstairs doing the ice. I'm going to go and hum at him. @gate
= Está abajo, picando hielo. Voy a bajar a tararearle.
< I did two bars. He dropped the bucket and whispered, "Anak. You too?"
= Dos compases. Se le cayó el cubo y susurró: «Anak, hija. ¿Tú también?».

chapter 5
< Thirty years he's mimed. He gave up singing when the babies turned out in tune. Each of us thought the other was the alto.
= Treinta años de playback. Dejó de cantar cuando los críos le salieron afinados. Cada uno creía que el otro hacía la segunda voz.
? And yet she married him. [2]
= Y aun así se casó con él.
  < He thinks it was pity. He thinks she's politely forgotten.
  = Él cree que por lástima. Y que ella, por educación, lo ha olvidado.
? Your turn: pick his song [3] : You're never wrong. A man and his daughter come through a door. What's their song?
= Adivina vuestra canción : Tú no fallas nunca. Un hombre y su hija cruzan una puerta. ¿Cuál es su canción?
  < Oh, that's cheating. It's the serenade. Second verse is mine. I can SEE it.
  = Ay, eso es trampa. Es la serenata. La segunda estrofa es mía. Lo estoy VIENDO.
< We're doing it. Together. We've rehearsed in the car wash, where it can't hurt anybody.
= Vamos a hacerlo. Juntos. Hemos ensayado en el túnel de lavado, donde no hay víctimas.
< It's tonight. The yoghurt just got a standing ovation. We're next, and there's nobody to announce ME.
= Es esta noche. El del yogur acaba de poner al público en pie. Nos toca, y a MÍ no hay quien me presente.
? Ladies and gentlemen: BEA! [2]
= Señoras y señores: ¡BEA!
  < My legs stood up by themselves! You're a natural. Okay. OKAY.
  = ¡Las piernas se me han levantado solas! Tienes madera. Vale. VALE.
? Mind the cable. [1]
= Ojo con el cable.
  < Best advice in show business.
  = El mejor consejo del mundo del espectáculo.
< Papa's holding my hand. His is worse. Here's the intro! @gate
= Papá me da la mano. La suya suda más. ¡Entra la música!
< ELEVEN POINTS! Out of a hundred! The machine gives you ten for switching it on!
= ¡ONCE PUNTOS! ¡Sobre cien! ¡La máquina te da diez por encenderla!

chapter 6
< #5
> What did your mother say?
= ¿Qué ha dicho tu madre?
< She stood on a chair, mascara everywhere, and yelled, "THERE he is. Thirty years I've waited for that horrible noise."
= Se subió a una silla, con el rímel corrido, y gritó: «AHÍ está. Treinta años esperando ese ruido espantoso».
? She missed it! [1]
= ¡Lo echaba de menos!
  < Four boys sang under her window. She says only one had anything to lose.
  = Cuatro chicos le cantaron bajo la ventana. Dice que solo uno se jugaba algo.
? And what about you? [2]
= ¿Y de ti?
  < She looked at me like I'd just been born. "Five for the choir," she said, "and one who sounds like HIM."
  = Me miró como si acabara de nacer. «Cinco para el coro», dijo, «y una que suena a ÉL».
< And now, our last number. Thursday, after closing, one table, two glasses. In my family we serenade. You've been warned.
= Y ahora, el último número. El jueves, tras el cierre, una mesa, dos copas. En mi familia se dan serenatas. Quien avisa...
? I'll warn the neighbours. [1]
= Avisaré a los vecinos.
  < Heckler at table one! Free drink for the heckler.
  = ¡Me abuchean en la mesa uno! Una copa gratis para esa mesa.
? Put out two microphones [3] : Put out two microphones. Let's go for twelve points.
= Saca dos micros : Saca dos micros. Vamos a por los doce puntos.
  < Twelve! Such ambition! I may have to marry into it.
  = ¡Doce! ¡Qué ambición! Así empezaron mis padres.
> You never told me your song.
= Al final no me dijiste tu canción.
< All of them, it turns out. And the first one goes out to table one, with love. I apologise in advance! @voice @gate
= Resulta que todas. Y la primera va dedicada a la mesa uno, con cariño. ¡Perdón por adelantado!
< Thank YOU, table one, you were wonderful! Eleven points again! We're consistent!
= ¡Gracias a TI, mesa uno, qué gran público! ¡Once puntos otra vez! ¡Somos constantes!

chapter 7
> And which song is OURS?
= ¿Y cuál es NUESTRA canción?
< That's the trouble! I'm never wrong, and I've got nothing! I see us come through that door together, and the screen stays black!
= ¡Ese es el problema! ¡No fallo nunca, y no me sale nada! ¡Te veo cruzar esa puerta conmigo y la pantalla se queda en negro!
< I'll find it. But not tonight. Tonight I'm on television, because my brother, the yoghurt, has LOST HIS VOICE!
= La encontraré. Pero hoy no. Hoy salgo en televisión, porque mi hermano, el del yogur, ¡SE HA QUEDADO AFÓNICO!
? How did he do that? [1]
= ¿Y eso cómo ha sido?
  < He tried to sing like Papa and me. It turns out you need training.
  = Intentó cantar como papá y yo. Resulta que hace falta entrenamiento.
? Poor yoghurt! [2]
= ¡Pobre yogur!
  < He's lying down with a scarf on. He's communicating by spoon.
  = Está en la cama con bufanda. Se comunica con la cuchara.
< It's live, at nine, before the football. Two of us are at sea and two are in the opera. There's one left in town, and she's a drainpipe.
= Es en directo, a las nueve, antes del fútbol. Dos están en el mar y dos en la ópera. En la ciudad queda una, y es una cañería.
? Mime it. [2]
= Haz playback.
  < I can't. I've gone off it. I did it for twenty years, and now I can't.
  = Ya no puedo. Le he cogido manía. Veinte años haciéndolo, y ahora no me sale.
? Here she is: BEA! [3] : Live from the dairy, ladies and gentlemen: BEA!
= Con todos ustedes: ¡BEA! : Señoras y señores, en directo desde la lechería: ¡BEA!
  < My legs again. They only listen to you. Okay. Okay.
  = Otra vez las piernas. Solo te hacen caso a ti. Vale. Vale.
? Say no, Bea. [1]
= Di que no, Bea.
  < He wrote "please" on a napkin. With a little cow.
  = Me escribió «porfa» en una servilleta. Con una vaquita.
< They've put me in a cow. There's a spotlight. Papa's in the front row, doing the eyebrows. Here goes! @gate
= Me han metido en una vaca. Hay un foco. Papá está en primera fila, moviendo las cejas. ¡Allá voy!
< Eleven million people have now heard the goose.
= Once millones de personas han oído ya al ganso.

chapter 8
> And what happened?
= ¿Y qué pasó?
< A silence. I've had silences, but this one had PARKING.
= Un silencio. Yo he tenido silencios, pero este tenía APARCAMIENTO.
< Then the man from the dairy rang. Then he rang again. Then he came round on foot. @voice
= Luego llamó el de la lechería. Luego volvió a llamar. Luego vino andando.
? To sue you? [1]
= ¿Para denunciarte?
  < That's what Papa thought! He had his coat on, to go to prison with me!
  = ¡Eso creía papá! ¡Ya tenía puesto el abrigo para ir conmigo a la cárcel!
? Was he hungry? [2]
= ¿Tenía hambre?
  < How did you know that? You ought to host something.
  = ¿Cómo lo has sabido? Tú deberías presentar algo.
< Sold out by half-time. He says people always admired that yoghurt. Tonight somebody finally sounded as if she wanted one.
= Agotado antes del descanso. Dice que llevaban años admirando ese yogur, y que hoy por fin sonaba alguien con ganas de comérselo.
? You meant it. [2]
= Lo sentías.
  < I hadn't had dinner! I meant every single moo!
  = ¡No había cenado! ¡Sentí hasta el último muu!
? And your brother? [1]
= ¿Y tu hermano?
  < He drew the cow again. She's applauding. It's a very good cow.
  = Ha dibujado otra vez la vaca. Aplaude. Es una vaca muy buena.
< By the way, I tried a tango on us, in the dressing room. Nothing. Not even static.
= Por cierto, en el camerino probé un tango, para ti y para mí. Nada. Ni interferencias.
< They want me instead of him. For ever. There's a number on this napkin, and it's all noughts. Short break, everybody. I need the roof. @gate
= Me quieren a mí en su lugar. Para siempre. En esta servilleta hay una cifra, y es toda ceros. Breve pausa, público. Necesito la azotea.
< This is my small voice. I said no.
= Esta es mi voz pequeña. He dicho que no.

chapter 9
> Was that hard?
= ¿Te ha costado?
< A bit. It was a lovely cow. But he'd have handed it over with a smile, and gone home, and mimed. I know that smile. It's MINE.
= Un poco. La vaca era preciosa. Pero él me la habría cedido sonriendo, y en casa haría playback. Conozco esa sonrisa. Es la MÍA.
< So now it's a duet. He does the tune, I do the hunger. The machine gave us fifty-three! He's never been under ninety! He's thrilled!
= Así que ahora es un dueto. Él pone la melodía y yo el hambre. ¡La máquina nos dio cincuenta y tres! ¡Nunca bajaba de noventa! ¡Está feliz!
? You shared the microphone. [2]
= Compartisteis el micro.
  < I've handed that thing to people all my life! I never knew that I could keep hold of one end!
  = ¡Llevo toda la vida pasándoselo a la gente! ¡No sabía que una podía quedarse con la otra punta!
? What does your mother say? [1]
= ¿Y tu madre qué dice?
  < She eats nothing else. She says it tastes of us.
  = No come otra cosa. Dice que sabe a nosotros.
< And I've found our song! You hummed it last night, drying my glasses. It's EIGHT MINUTES long. It's forbidden! I forbade it myself!
= ¡Y tengo nuestra canción! La tarareaste anoche, secando mis vasos. Dura OCHO MINUTOS. ¡Está prohibida! ¡La prohibí yo!
? Then cross out the rule. [3]
= Pues tacha la norma.
  < With a pen? Just like that? ...I've done it. I feel like a bandit. Is it hot in here, or is that the spotlight?
  = ¿Con un boli? ¿Así, sin más? ...Tachada. Me siento una bandolera. ¿Hace calor aquí o es el foco?
? I'll do the eyebrows. [2]
= Yo muevo las cejas.
  < Careful. That's how people get into this family.
  = Cuidado. Así se entra en esta familia.
? I'm still awful. [1]
= Sigo cantando fatal.
  < I KNOW! And I clap, and it isn't even politeness!
  = ¡YA LO SÉ! ¡Y aplaudo, y ni siquiera es por educación!
< Well? You're up next! You've been up next since you came through that door. @voice @gate
= ¿A qué esperas? ¡Te toca! Te toca desde que cruzaste esa puerta.
< And we'd got as far as minute seven. Minute SEVEN. Stop the music, everybody. The machine has died.
= Y ya íbamos por el minuto siete. Por el SIETE. Que pare la música. Se ha muerto la máquina.

chapter 10
? Was it me? [1]
= ¿He sido yo?
  < You were magnificent! It heard you hold that note, and it had nothing left to live for!
  = ¡Fue GRANDIOSO! ¡Oyó esa nota tuya y ya no le quedó nada por vivir!
? Oh, Bea. Your old machine! [2]
= Ay, Bea. ¡Tu máquina de siempre!
  < It taught me to count! Up to eleven!
  = ¡Me enseñó a contar! ¡Hasta once!
< There was a pop, and a smell of hot sequins. People have left flowers on the lid. Somebody has left a kebab.
= Hubo un chasquido y un olor a lentejuela quemada. La gente le ha dejado flores encima. Alguien ha dejado un kebab.
> What will you do now?
= ¿Qué vas a hacer?
< The new one's on its way! The Diva 3000! It says here that with a Diva, everybody sings in tune. Everybody. I read that bit eleven times.
= ¡Ya viene la nueva! ¡La Diva 3000! Aquí pone que con una Diva canta afinado todo el mundo. Todo el mundo. Esa parte la he leído once veces.
? Even you? [1]
= ¿Incluso tú?
  < It doesn't say "except Bea". I looked on the back.
  = No pone «menos Bea». He mirado por detrás.
? And the goose? [3] : And what happens to the goose?
= ¿Y el ganso? : ¿Y qué pasa con el ganso?
  < Nobody ever asked after the goose. It just turns up when I open my mouth. Shh, table one. I think it heard us.
  = Por el ganso no había preguntado nadie. Sale solo cuando abro la boca. Chis, mesa uno. Creo que nos ha oído.
< It's here. It's very shiny. I've locked the door and I'm going to sing one line. Only one. Don't tell Papa. @gate
= Ya está aquí. Brilla mucho. He cerrado con llave y voy a cantar un verso. Solo uno. No se lo digas a papá.
< Ninety-eight. I've looked behind the curtain, to see who was singing.
= Noventa y ocho. He mirado detrás de la cortina, a ver quién cantaba.

chapter 11
> NINETY-EIGHT?
= ¿¡NOVENTA Y OCHO!?
< It takes what you sing, and gives back what you meant! I opened my mouth, and out came a LADY! With a gown on! @voice
= ¡Coge lo que cantas y devuelve lo que querías cantar! ¡Abrí la boca y salió una SEÑORA! ¡Con vestido largo!
? How does it feel? [2]
= ¿Y qué se siente?
  < Like being handed somebody else's baby. It's beautiful! Where do I put it?
  = Como si te pasaran en brazos el bebé de otra. ¡Es precioso! ¿Y dónde lo pongo?
? Sing me something! [1]
= ¡Cántame algo!
  < Which of us?
  = ¿Cuál de las dos?
< You're coming on Thursday. So you'll have to say which of us you'd like, her or me. And don't be polite. I couldn't stand polite.
= El jueves vienes tú. Así que tendrás que decirme a cuál quieres, a ella o a mí. Y sin educación. La educación no la soportaría.
< Tonight all of them got ninety-eight. The plumber. A man with hiccups. They clapped, they said how nice, and they were home by ten.
= Hoy han sacado noventa y ocho todos. El fontanero. Un señor con hipo. Aplaudieron, dijeron «qué bien» y a las diez, en casa.
< Then Papa did the serenade. For Mama. It was PERFECT. It sounded like a cruise. And she began to look round the room. @gate
= Y entonces papá cantó la serenata. Para mamá. PERFECTA. Parecía un crucero. Y ella empezó a buscar por toda la sala.
< She was looking for him. He was right in front of her, with the microphone.
= Lo estaba buscando a él. Lo tenía delante, con el micro en la mano.

chapter 12
? Pull the plug! [2]
= ¡Desenchúfala!
  < I've NEVER moved so fast in heels! And in the dark, from somewhere near the bar: the goose! He hadn't stopped!
  = ¡NUNCA he corrido tanto con tacones! Y en la oscuridad, por donde la barra: ¡el ganso! ¡Él no había parado!
? Poor Papa. [1]
= Pobre papá.
  < He put the thing down, and sang the last verse without it. A dog joined in from the street. Mama stopped looking.
  = Dejó el micro y cantó la última estrofa a pelo. Se le unió un perro desde la calle. Mamá dejó de buscar.
< So now it's midnight, and I'm at the tip, in a gown, with a torch. They took the old one away at six. I am not leaving it next to a fridge.
= Así que son las doce y estoy en el punto limpio, de largo y con linterna. A la vieja se la llevaron a las seis. No la dejo con las neveras.
? I'll hold the torch [3] : Don't move. I'll come and hold the torch.
= Yo te sujeto la linterna : No te muevas. Voy a sujetarte la linterna.
  < Ladies and gentlemen, in pyjamas, from across town... Oh, I can't even announce you. My voice has gone all small.
  = Señoras y señores, en pijama y desde la otra punta de la ciudad... Ay, ni presentarte puedo. Se me ha quedado la voz pequeñita.
? Look behind the fridge. [2]
= Mira detrás de la nevera.
  < It's THERE! Under a rug! You ought to work for the police!
  = ¡AHÍ está! ¡Debajo de una alfombra! ¡Tú vales para policía!
? Is that legal? [1]
= ¿Eso es legal?
  < The guard asked that. Then he asked whether we had anything by the Blue Trams.
  = Eso dijo el guarda. Y luego, que si teníamos algo de Los Tranvías Azules.
< I got the back off, with a hairpin. One sequin, right across the works. Gold. From the anniversary. I'd killed it myself, by being happy.
= Le quité la tapa con una horquilla. Una lentejuela, atravesada. Dorada. La de mi vestido del aniversario. La maté yo, de pura alegría.
> I've decided. I want the goose.
= Lo he decidido. Quiero al ganso.
< ...Say that again. I had a hairpin in my mouth. ...And I blew on the works. Click. All ten points, just for being switched on!
= ...Dilo otra vez. Tenía una horquilla en la boca. ...Y soplé en el engranaje. Clic. ¡Los diez puntos, solo por encenderse!
? And the Diva? [1]
= ¿Y la Diva?
  < She does the toilets now. "The second door on the left." In tune!
  = Ahora trabaja en los aseos. «Segunda puerta a la izquierda». ¡Y afinadísima!
? Shall we try it out? [2]
= ¿La probamos?
  < I've got two microphones in this handbag. I've ALWAYS got two microphones in this handbag!
  = Llevo dos micros en el bolso. ¡SIEMPRE llevo dos micros en el bolso!
< We sang it right there, you and I, between the mattresses. The goose, and whatever yours is. Then it thought for a very long time.
= La cantamos allí mismo, tú y yo, entre los colchones. El ganso, y lo que sea lo tuyo. Y luego estuvo pensando muchísimo rato.
< Twelve. It has never given a twelve. It's gone soft, or we have. Ladies and gentlemen: TWELVE POINTS! @voice
= Doce. Nunca había dado un doce. O se ha ablandado ella, o hemos sido tú y yo. Señoras y señores: ¡DOCE PUNTOS!
