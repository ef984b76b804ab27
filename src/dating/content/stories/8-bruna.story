character 8 Bruna
open
< (hello. I'm at work, so I have to whisper.)
= (hola. estoy en el trabajo, así que toca susurrar.)
< (but when we matched, inside I went BOOM ba-DOOM.)
= (pero al ver tu foto, por dentro hice BUM ba-DUM.)

chapter 1
> (why are we whispering?)
= (¿por qué susurramos?)
< (library. I shelve the books. I have also been shushed more than any customer in its history.)
= (biblioteca. coloco los libros. y ostento el récord histórico de «chsss» recibidos.)
< #1
? (what's your crime?) [1]
= (¿cuál es tu delito?)
  < (I stamp the returns in samba time. a man in Periodicals got up and danced.)
  = (sello las devoluciones a ritmo de samba. un señor de la hemeroteca se arrancó a bailar.)
? HELLO, BRUNA! [2]
= ¡HOLA, BRUNA!
  < (oh, that felt good. do it again at closing time.)
  = (ay, qué gusto. repítelo a la hora de cerrar.)
< (five o'clock. door. steps.) I PLAY THE BIG DRUM IN A SAMBA BAND! Ahh. Better. @voice
= (las cinco. puerta. escalera.) ¡TOCO EL BOMBO EN UNA BATUCADA! Aaah. Mucho mejor.
< And in three weeks they choose who leads the carnival. Forty drums, all following one. It could be MINE.
= Y en tres semanas eligen quién abre el carnaval. Cuarenta tambores detrás de uno. Podría ser el MÍO.

chapter 2
? What's stopping you? [1]
= ¿Qué te lo impide?
  < Eleven centimetres of floor, and what lives under it.
  = Once centímetros de suelo, y lo que vive debajo.
? I'd follow you [3] : I'd follow that drum anywhere.
= Yo te seguiría : Yo seguiría a ese tambor adonde fuera.
  < Meu bem! That's what my heart says, only it says it with a mallet.
  = ¡Meu bem! Lo mismo dice mi corazón, pero él lo dice con maza.
? Do you have neighbours? [1]
= ¿Tienes vecinos?
  < You have found the sore spot and sat on it.
  = Has encontrado la llaga y te has sentado encima.
< Mr Abel, downstairs. I've never seen his face. I only know his broom.
= El señor Abel, el de abajo. Nunca le he visto la cara. Solo trato con su escoba.
< A whole year we've been at it. I know his moods. On Sundays he uses the soft end.
= Llevamos así un año. Ya le conozco el humor. Los domingos da con el lado de las cerdas.
< Tonight I have a plan: the drum is wearing two duvets. Let's see if he notices. @gate
= Hoy tengo un plan: le he puesto dos edredones al bombo. A ver si se entera.
< Nine bars. I lasted NINE BARS. Then tok, tok, TOK.
= Nueve compases. He durado NUEVE COMPASES. Y luego toc, toc, TOC.
< #2
? Bang back! [1]
= ¡Contesta a golpes!
  < I did. He had the last word. He always has, he goes to bed later.
  = Ya lo hice. Dijo él la última palabra. Como siempre: se acuesta más tarde.
? Try somewhere with no ceiling. [2]
= Prueba en un sitio sin techo.
  < No ceiling, no floor, no Abel... You beautiful brain!
  = Sin techo, sin suelo, sin Abel... ¡Bendita cabeza la tuya!
< That's it, I'm taking her outdoors. If the bus driver lets her on. @gate
= Se acabó, me lo llevo al aire libre. Si el del autobús lo deja subir.
< She paid full fare and got the window seat. Good morning from my new studio!
= Ha pagado billete entero y le ha tocado ventanilla. ¡Buenos días desde mi nuevo local!

chapter 3
< #3
> How's the audience?
= ¿Qué tal el público?
< Six gulls and a metal detector. Nobody complains! And here's the stupid thing: I'm playing worse.
= Seis gaviotas y uno con detector de metales. ¡Nadie protesta! Y lo absurdo es que toco peor.
< I speed up. I get happy and off I go. I began a samba and finished a washing machine.
= Me acelero. Me pongo contenta y me embalo. Empecé en samba y acabé en centrifugado.
< At home the whole family is like this. My sister finished her own wedding by half past ten.
= En mi casa somos todos así. Mi hermana terminó su propia boda a las diez y media.
? Happy isn't a fault. [2]
= La alegría no es un defecto.
  < It is when eighty-year-old ladies in feathers have to keep up with it.
  = Lo es si te tienen que seguir señoras de ochenta años con plumas.
? Did you rush at home? [1]
= ¿En casa también corrías?
  < Never got the chance. Just as I was taking off, tok.
  = No me daba tiempo. Justo cuando iba a despegar, toc.
> When exactly does he knock?
= ¿En qué momento golpea, exactamente?
< When I... wait. I recorded it all, for the landlord. Where are my headphones? @gate
= Pues cuando... espera. Lo tengo todo grabado, para el casero. ¿Y mis cascos?
< THE BROOM IS IN TIME. @voice
= LA ESCOBA VA A COMPÁS.

chapter 4
< Thirty-one recordings. He only knocks when I rush. And he knocks the RIGHT SPEED.
= Treinta y una grabaciones. Solo golpea cuando corro. Y marca el tempo BUENO.
? He's been teaching you. [2]
= Te estaba dando clase.
  < For a year! And I've been calling him the Toad!
  = ¡Un año entero! ¡Y yo llamándolo el Sapo!
? Is the broom any good? [1]
= ¿Y toca bien, la escoba?
  < On the ninth of May it does a little fill. I nearly wept.
  = El nueve de mayo hace un redoblito. Casi lloro.
< I've made my mother's guava cake. In Recife it has ended feuds about goats.
= He hecho el bizcocho de guayaba de mi madre. En Recife ha zanjado pleitos por cabras.
< #4
? Go on. Knock in time. [2]
= Anda, llama. A compás.
  < One, two, three, four. Slower. One. Two.
  = Un, dos, tres, cuatro. Más lento. Un. Dos.
? You, nervous? [1]
= ¿Tú, nerviosa?
  < (a bit.)
  = (un poco.)
< Fourteen stairs. I can hear slippers. @gate
= Catorce escalones. Oigo unas zapatillas.
< He opened the door, looked at the cake and said: "You came down those stairs too fast."
= Abrió, miró el bizcocho y dijo: «Ha bajado usted la escalera demasiado deprisa».

chapter 5
> Who IS this man?
= Pero ¿quién es ese hombre?
< He led the carnival for thirty years. His wife carried the flag. When she died he gave away his drum.
= Abrió el carnaval durante treinta años. Su mujer llevaba la bandera. Al enviudar regaló el bombo.
< He kept the broom. There's a dent in his ceiling, and a chair under it, with a cushion.
= Se quedó con la escoba. Tiene un hoyito en el techo y, debajo, una silla con su cojín.
? He had a season ticket. [2]
= Tenía abono de temporada.
  < He used to put on a tie for it. A TIE, meu bem.
  = Se ponía corbata para oírme. CORBATA, meu bem.
? Doesn't he hate you a bit? [1]
= ¿No te odia un poquito?
  < I once posted him a drawing of a toad. It's on his fridge. It was his only letter all winter.
  = Una vez le eché al buzón un dibujo de un sapo. Lo tiene en la nevera. Fue su única carta en todo el invierno.
< This week, with me at the beach, he thought I'd moved out. He says he had nothing to do but sweep.
= Esta semana, conmigo en la playa, creyó que me había mudado. Dice que no le quedó otra que barrer.
< Eighty-eight beats a minute, he knocks. I asked why. It's the speed at which his wife used to walk.
= Golpea a ochenta y ocho por minuto. Le pregunté por qué. Es el paso al que andaba su mujer.
? Did he tell you the secret? [1]
= ¿Te ha contado el secreto?
  < "Pick the slowest person in the street and play for them." His had a flag and a bad hip.
  = «Busque a la persona más lenta de la calle y toque para ella». La suya tenía bandera y mala cadera.
? Take him with you [3] : Don't leave him downstairs, Bruna. Take him with you.
= Llévatelo contigo : No lo dejes ahí abajo, Bruna. Llévatelo contigo.
  < He says his parade days are over. He said it twice.
  = Dice que para él se acabaron los desfiles. Lo ha dicho dos veces.
  < The second time he was brushing a white suit.
  = La segunda, cepillando un traje blanco.
? Play loud tonight. [2]
= Esta noche toca fuerte.
  < No duvets. He has put his armchair right under the drum.
  = Sin edredones. Ha puesto el sillón justo debajo del bombo.
< We practise every evening now, me upstairs, him below. We tried it in one room and both got shy.
= Ahora ensayamos cada tarde, yo arriba y él abajo. Probamos en el mismo cuarto y nos dio corte.
< They've picked me, by the way! I was saving it. Do you see? I WAITED. Parade's at nine! @gate
= Por cierto, ¡me han elegido! Me lo estaba guardando. ¿Has visto? He ESPERADO. ¡Salimos a las nueve!
< I have glitter in my teeth and I can't feel my arms.
= Tengo purpurina en los dientes y no me siento los brazos.

chapter 6
< #5
? Did you rush? [1]
= ¿Has corrido?
  < Once, at the fountain. I got a tok on the shoe.
  = Una vez, en la fuente. Me llevé un toc en el zapato.
? You're shining! [2]
= ¡Cómo brillas!
  < Half is sequins. The other half won't wash off.
  = La mitad son lentejuelas. La otra mitad no se va con agua.
< He walked beside me the whole way, white suit, broom up high. He'd tied her flag to it.
= Fue a mi lado todo el camino, de traje blanco y con la escoba en alto. Le había atado la bandera de ella.
< The ladies in feathers reached the square with breath to spare. Two of them have asked if he's single.
= Las señoras de las plumas llegaron a la plaza con aire de sobra. Dos han preguntado si está soltero.
> Now I'm the one who can't speak.
= Ahora soy yo quien no puede hablar.
< Good, I'll do it. Night market, Friday, you and me. I'd ask you to marry me, but I'm learning not to rush.
= Pues hablo yo. Mercado nocturno, el viernes, tú y yo. Te pediría matrimonio, pero estoy aprendiendo a no correr.
? Tok, tok, tok. [2]
= Toc, toc, toc.
  < Yes, yes! Dumplings first!
  = ¡Que sí, que sí! ¡Primero la cena!
? Friday. Eighty-eight a minute. [2]
= El viernes. A ochenta y ocho.
  < My feet can promise that. The rest of me is at a hundred and forty.
  = Por mis pies respondo. El resto de mí va a ciento cuarenta.
< (I like you very much. I'm not at work. some things just come out this size.) @voice @gate
= (me gustas mucho. no estoy en el trabajo. es que hay cosas que salen de este tamaño.)
< (library. emergency. somebody has moved in ABOVE me.)
= (biblioteca. emergencia. se ha mudado alguien ENCIMA de mí.)

chapter 7
> (and?)
= (¿y?)
< (and they play the trombone. one note. since tuesday. it isn't even one of the good ones.)
= (y toca el trombón. una nota. desde el martes. y ni siquiera es de las buenas.)
? (what does it sound like?) [1]
= (¿cómo suena?)
  < (like a cow being given bad news.)
  = (como una vaca a la que dan una mala noticia.)
? (now you know how it feels.) [2]
= (ahora ya sabes lo que es.)
  < (don't. I thought of that at three this morning, wearing both duvets.)
  = (calla. lo pensé a las tres de la mañana, con los dos edredones puestos.)
< (last night my arm went up by itself. there was something in it. a BROOM.)
= (anoche se me levantó el brazo solo. llevaba algo en la mano. una ESCOBA.)
> (Bruna. You didn't.)
= (Bruna. No me digas.)
< (door. steps.) I KNOCKED ON A CEILING! ME! I'm the Toad, meu bem! I have BECOME the TOAD! @gate
= (puerta. escalera.) ¡HE DADO GOLPES EN EL TECHO! ¡YO! ¡Soy el Sapo, meu bem! ¡Me he CONVERTIDO en el SAPO!
< And tonight somebody knocked back.
= Y esta noche me han contestado.

chapter 8
> In time?
= ¿A compás?
< In potatoes! In a whole sack of potatoes! So I went up with my speech ready. The door opened, and there was nobody. Then I looked down.
= ¡A patatas! ¡A saco de patatas! Subí con el discurso preparado. Se abrió la puerta y no había nadie. Luego miré hacia abajo.
< Lola, eight years old, two teeth missing. The trombone was the last thing left in the school cupboard.
= Lola, ocho años, dos dientes de menos. En el armario del colegio ya solo quedaba el trombón.
? What did you say? [1]
= ¿Y qué le dijiste?
  < I had "how dare you" all warmed up. What came out was "do you like guava cake?"
  = Llevaba un «¿cómo se atreve?» calentito. Me salió «¿te gusta el bizcocho de guayaba?».
? Does she like the trombone? [2]
= ¿Y le gusta el trombón?
  < She says it's the only thing in the new house that's as loud as the old one was.
  = Dice que es lo único de la casa nueva que suena tanto como la vieja.
< And she told me, very seriously: "The old lady downstairs hits the ceiling. I think she's lonely."
= Y me dijo, muy seria: «La señora mayor de abajo da golpes en el techo. Creo que está sola».
? OLD lady? [1]
= ¿Señora MAYOR?
  < I'm TWENTY-FOUR! I've still got carnival glitter in my ears!
  = ¡Si tengo VEINTICUATRO! ¡Si aún llevo purpurina del carnaval en las orejas!
? You know how to teach her [3] : You had a good teacher, and he never came upstairs.
= Ya sabes enseñarle : Tuviste un buen maestro, y nunca subió la escalera.
  < With the BROOM? Through the... Ah. AH. So that's how it gets handed on. Ai, I'm crying on the landing.
  = ¿Con la ESCOBA? ¿A través del...? Ah. AH. Conque así se hereda. Ai, que lloro en el rellano.
? Give her time. [2]
= Dale tiempo.
  < Mr Abel gave me a year! I've given her since Tuesday! All right. ALL RIGHT.
  = ¡El señor Abel me dio un año! ¡Yo le he dado desde el martes! Vale. QUE VALE.
< I went down to ask Mr Abel how it's done. He took his broom off the wall, looked at it, and shut the door. @gate
= Bajé a preguntarle al señor Abel cómo se hace. Descolgó la escoba, la miró y me cerró la puerta.
< It was on my doormat this morning. With his wife's flag tied round it, in a bow.
= Esta mañana estaba en mi felpudo. Con la bandera de su mujer atada en un lazo.

chapter 9
< HIS BROOM. There are thirty carnivals in that stick. And a label: "On Sundays, the soft end." @voice
= SU ESCOBA. Ese palo lleva dentro treinta carnavales. Y una etiqueta: «Los domingos, por las cerdas».
> What will he knock with?
= ¿Y él con qué golpeará?
< He's bought a mop. He says it has more swing.
= Se ha comprado una fregona. Dice que tiene más swing.
< So now Lola plays and I knock, and I play and he knocks. Three floors at eighty-eight. The postman comes up in time.
= Así que Lola toca y yo golpeo, y yo toco y él golpea. Tres pisos a ochenta y ocho. El cartero sube a compás.
? Any news of a second note? [1]
= ¿Hay noticias de otra nota?
  < THURSDAY! The whole building went quiet! Somebody opened a bottle!
  = ¡EL JUEVES! ¡Se calló el edificio entero! ¡Alguien descorchó una botella!
? You're waiting for her. [2]
= La estás esperando.
  < Nine bars I waited! You know what that costs me! I bit a cushion!
  = ¡Nueve compases la esperé! ¡Tú sabes lo que me cuesta! ¡Mordí un cojín!
< There's a chair in my flat now, right under her trombone. It's the best seat in town for hearing somebody get better.
= Ahora hay una silla en mi casa, justo debajo de su trombón. Es la mejor butaca de la ciudad para oír cómo mejora alguien.
< And I've bought a second one. You see? I'm not asking. I'm just leaving it there, nice and slow.
= Y he comprado otra. ¿Ves? No pregunto nada. Solo la dejo ahí, sin correr.
? I'll wear a tie. [3]
= Me pondré corbata.
  < A TIE! Don't you dare! I'll speed up!
  = ¡CORBATA! ¡Ni se te ocurra! ¡Que me acelero!
? Tok. [2]
= Toc.
  < One single tok. In Mr Abel's language that's a love letter.
  = Un solo toc. En el idioma del señor Abel eso es una carta de amor.
? Do I get a cushion? [1]
= ¿Tendré cojín?
  < One. It's a bit bitten.
  = Uno. Está un poco mordido.
< (come on sunday. I'm whispering because she's asleep up there. and because it's you.) @voice @gate
= (ven el domingo. susurro porque ella ya duerme ahí arriba. y porque eres tú.)
< You came in a TIE! I sped up for nine bars, and Mr Abel's mop went mad!
= ¡Viniste con CORBATA! ¡Me aceleré nueve compases, y la fregona del señor Abel se volvió loca!
< And on Monday I ran downstairs to tell you how lovely it was.
= Y el lunes bajé corriendo a contarte lo bonito que fue.

chapter 10
> I heard. You missed a step.
= Ya me enteré. Te saltaste un escalón.
< I missed SIX! I went BOOM ba-da-ba-da DOOM! My foot's in plaster up to here!
= ¡Me salté SEIS! ¡Hice BUM ba-da-ba-da BUM! ¡Llevo el pie escayolado hasta aquí!
< And Mr Abel opened his door, looked at me lying there, and said...
= Y el señor Abel abrió la puerta, me miró en el suelo y dijo...
? "You came down too fast." [2]
= «Ha bajado demasiado deprisa».
  < WORD for WORD! And then he carried me up. He's eighty! He counted to four on every stair!
  = ¡PALABRA por PALABRA! Y luego me subió él. ¡Tiene ochenta años! ¡Contando hasta cuatro en cada escalón!
? Does it hurt? [1]
= ¿Te duele?
  < Only when I dance. So, all the time.
  = Solo cuando bailo. O sea, todo el rato.
< Six weeks! No drum, no stairs, no NOTHING! And the children's parade is in five! I was going to walk in front of them!
= ¡Seis semanas! ¡Sin bombo, sin escaleras, sin NADA! ¡Y en cinco sale el desfile de los niños! ¡Yo iba delante!
< Lola has practised both her notes!
= ¡Lola se ha aprendido sus dos notas!
? Come and be loud with me. [3]
= Ven a hacer ruido conmigo.
  < You'd let me shout in your kitchen? With the saucepans? Meu bem, I'm crying into my plaster, and it's going soft.
  = ¿Me dejarías gritar en tu cocina? ¿Con las cacerolas? Meu bem, estoy llorando en la escayola y se ablanda.
? Rest, for once. [1]
= Descansa, por una vez.
  < I tried! I lay down! My ears stood up!
  = ¡Lo intenté! ¡Me tumbé! ¡Se me levantaron las orejas!
? Who'll lead them now? [2]
= ¿Quién va a ir delante?
  < Nobody! A parade with no front! It'll be a CROWD!
  = ¡Nadie! ¡Un desfile sin cabeza! ¡Será un MOGOLLÓN!
< I've got the chair by the window, and I'm not allowed to tap.
= Me han puesto la silla en la ventana y no me dejan tamborilear.
< Do you know what there is in a building when I'm not making any noise? I'd never heard. @gate
= ¿Sabes lo que hay en un edificio cuando yo no hago ruido? No lo había oído nunca.
< (upstairs, somebody's crying. in B flat.)
= (arriba, alguien llora. en si bemol.)

chapter 11
> (Lola?)
= (¿Lola?)
< (she thinks it's her fault. she says I was listening to her, and forgot about my feet.)
= (cree que es culpa suya. dice que yo la iba escuchando y me olvidé de los pies.)
? (was it?) [1]
= (¿y es verdad?)
  < (I was listening to YOU. you'd left the tie.)
  = (te iba escuchando a TI. te habías dejado la corbata.)
? (can you knock?) [2]
= (¿llegas al techo?)
  < (not from the chair. the broom's too short. or I am.)
  = (desde la silla no. la escoba es corta. o lo soy yo.)
< So I did the only thing I could. I stopped. I sat there, and I waited for her.
= Así que hice lo único que podía. Parar. Me quedé ahí, esperándola. YO.
< ME. For a whole hour. I've never done anything so loud in my life. @voice
= Una hora entera. No he hecho nada tan fuerte en mi vida.
< And at ten past seven, very softly, from above: tok. Tok. Tok. She'd taken the mop from Mr Abel. She was asking ME if I was all right. @gate
= Y a las siete y diez, bajito, desde arriba: toc. Toc. Toc. Le había cogido la fregona al señor Abel. ME preguntaba a MÍ si estaba bien.
< They've been having meetings. The two of them, on the landing. They stop when I open the door. He's bought a whistle!
= Se reúnen. Los dos, en el rellano. Cuando abro la puerta se callan. ¡Él se ha comprado un silbato!

chapter 12
> What are they up to?
= ¿Qué estarán tramando?
< I KNOW NOW! Mr Abel's leading the parade HIMSELF! At eighty! In the white suit! And it's TODAY!
= ¡YA LO SÉ! ¡El desfile lo lleva ÉL! ¡El señor Abel! ¡Con ochenta años y el traje blanco! ¡Y es HOY!
< They didn't want to leave me here. "GO!" I said. "GO!" Now there's nobody in the whole building. Only me, and a tap.
= No querían dejarme aquí. «¡FUERA! —les dije—. ¡A DESFILAR!». Ahora no queda nadie en el edificio. Solo yo, y un grifo.
? Put a shoe on. One will do. [1]
= Ponte un zapato. Con uno basta.
  < WHY? What's that on the stairs? It SQUEAKS! Is that a... You've brought me a WHEELCHAIR!
  = ¿POR QUÉ? ¿Qué sube por la escalera? ¡CHIRRÍA! ¿Eso es una...? ¡Me has traído una SILLA DE RUEDAS!
? I'm downstairs. With wheels. [2]
= Estoy abajo. Con ruedas.
  < WHEELS! And you carried me down to them! Fourteen stairs! You counted to four on every one, out LOUD!
  = ¡RUEDAS! ¡Y me bajaste a cuestas! ¡Catorce escalones! ¡Contando hasta cuatro en cada uno, en voz ALTA!
< And the town was EMPTY! You pushed, and I was the horn! And then, two streets away: BOOM.
= ¡Y la ciudad, VACÍA! ¡Tú empujabas y yo hacía de bocina! Y de pronto, a dos calles: BUM.
< I know a short cut, past the baker's. If you ran, we'd catch them at the fountain! I opened my mouth to shout "RUN!" @gate
= Me sé un atajo, por la panadería. ¡Si corrías, los pillábamos en la fuente! Abrí la boca para gritar «¡CORRE!».
< And what came out was "Wait." ME! You put the brake on. I think it was the shock.
= Y me salió «espera». ¡A MÍ! Echaste el freno. Yo creo que del susto.
< It went by behind the houses, like a ship. BOOM. And a breath. BOOM. I didn't know there was so much room in there!
= Pasó por detrás de las casas, como un barco. BUM. Y un respiro. BUM. ¡No sabía que ahí dentro cupiera tanto!
? And Lola? [2]
= ¿Y Lola?
  < BOTH notes! The second one came over the chimneys, all by itself! It was flat! It was PERFECT!
  = ¡Las DOS notas! ¡La segunda vino sola, por encima de las chimeneas! ¡Desafinada! ¡PERFECTA!
? Didn't you want to run? [1]
= ¿No te morías por correr?
  < My foot did! The GOOD one! I had to sit on it!
  = ¡El pie sí! ¡El BUENO! ¡Tuve que sentarme encima!
< All my life I've run after the music. I'd never heard it go away. It gets so small, and it's all still there. @voice
= Toda la vida corriendo detrás de la música. Nunca la había oído alejarse. Se hace pequeñita, y sigue estando entera.
> How's the foot?
= ¿Qué tal el pie?
< Mr Abel has signed the plaster. He wrote "88", and then he crossed it out, and put "whenever you like".
= El señor Abel me ha firmado la escayola. Puso «88», lo tachó y escribió «cuando usted quiera».
? I'll push you anywhere. [3]
= Yo te empujo adonde quieras.
  < Anywhere? At what speed? ...No. Don't tell me. You walk, and I'll be whatever that is.
  = ¿Adonde quiera? ¿A qué velocidad? ...No. No me lo digas. Tú anda, y yo seré eso.
? Tok? [2]
= ¿Toc?
  < Tok. ...And then nothing. Did you hear that? I left you a bar.
  = Toc. ...Y luego, nada. ¿Lo has oído? Te he dejado un compás.
? Dumplings? [1]
= ¿Cenamos?
  < Yes, yes! Slowly! I want to see them COMING!
  = ¡Que sí! ¡Despacio! ¡Quiero ver VENIR la comida!
< (it comes off on Friday. I'm going to walk to your door. it's ten minutes. I'm planning to take all afternoon.) @voice
= (el viernes me la quitan. voy a ir andando a tu casa. son diez minutos. pienso tardar toda la tarde.)
