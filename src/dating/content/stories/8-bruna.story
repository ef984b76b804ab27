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
< Thirty-one recordings. He only knocks when I rush. And he knocks the RIGHT SPEED. I've been calling him the Toad.
= Treinta y una grabaciones. Solo golpea cuando corro. Y marca el tempo BUENO. Y yo llamándolo el Sapo.
? He's been teaching you. [2]
= Te estaba dando clase.
  < For a whole year! And I never even paid him!
  = ¡Un año entero! ¡Y sin pagarle la matrícula!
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
< He kept the broom. There's a dent in his ceiling, and a chair under it. When I play, he puts on a tie and sits there.
= Se quedó con la escoba. Tiene un hoyito en el techo y, debajo, una silla. Cuando toco, se pone corbata y se sienta.
? He had a season ticket. [2]
= Tenía abono de temporada.
  < A season ticket, and I was throwing duvets over the concert.
  = Abono de temporada, y yo tapándole el concierto con edredones.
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
< They've picked me, by the way! I was saving it. Do you see? I WAITED. Parade's at eight! @gate
= Por cierto, ¡me han elegido! Me lo estaba guardando. ¿Has visto? He ESPERADO. ¡Salimos a las ocho!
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
  < Half is the dress. The other half won't wash off.
  = La mitad es el vestido. La otra mitad no se va con agua.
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
< (library. small problem. on friday you began, "Bruna, would you", and I shouted YES. what have I said yes to?)
= (biblioteca. problemilla. el viernes empezaste: «Bruna, ¿tú...?», y yo grité que SÍ. ¿a qué he dicho que sí?)

chapter 7
> (you came in too early.)
= (entraste antes de tiempo.)
< (I know. no, don't tell me. a good drummer waits for the end of the bar. I'm going to wait for it if it kills me.)
= (lo sé. no, no me lo digas. una buena percusionista espera al final del compás. pienso esperar aunque reviente.)
? (is it killing you?) [1]
= (¿y revientas?)
  < (I've shelved the whole of Geography under "what?")
  = (he colocado toda la Geografía en la letra «¿qué?».)
? (I'll ask again, slowly.) [2]
= (lo repetiré, despacito.)
  < (slowly. you say that to ME. there goes my whole week.)
  = (despacito. y me lo dices a MÍ. adiós a mi semana.)
< (and I can't even drum it off. somebody has moved in ABOVE me. with a trombone. one note, since tuesday.)
= (y ni con el bombo me desahogo. se ha mudado alguien ENCIMA. con un trombón. una nota, desde el martes.)
< (last night my arm went up by itself. there was something in it. a BROOM.)
= (anoche se me levantó el brazo solo. llevaba algo en la mano. una ESCOBA.)
> (Bruna. You didn't.)
= (Bruna. No me digas.)
< (door. steps.) I knocked on a ceiling. ME. I'm the Toad, meu bem. I have become the Toad! @gate
= (puerta. escalera.) He dado golpes en un techo. YO. Soy el Sapo, meu bem. ¡Me he convertido en el Sapo!
< And tonight somebody knocked back.
= Y esta noche me han contestado.

chapter 8
> In time?
= ¿A compás?
< Like a sack of potatoes on the stairs. I went up with my speech ready. The door opened, and there was nobody. Then I looked down.
= Como un saco de patatas por la escalera. Subí con el discurso preparado. Se abrió la puerta y no había nadie. Luego miré hacia abajo.
< Lola, eight years old, one plait undone. The trombone was the last thing left in the school cupboard.
= Lola, ocho años, una trenza deshecha. En el armario del colegio ya solo quedaba el trombón.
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
  < I'm twenty-four! I still have carnival glitter in my ears.
  = ¡Si tengo veinticuatro! Si aún llevo purpurina del carnaval en las orejas.
? You know how to teach her [3] : You had a good teacher, and he never came upstairs.
= Ya sabes enseñarle : Tuviste un buen maestro, y nunca subió la escalera.
  < With the broom? Through the...? Ah. One floor at a time. Ai, I'm crying on the landing.
  = ¿Con la escoba? ¿A través del...? Ah. Se hereda piso a piso. Ai, que lloro en el rellano.
? Give her time. [2]
= Dale tiempo.
  < Mr Abel gave me a year. I've given her since Tuesday. All right. Time. Everybody wants time from me this week.
  = El señor Abel me dio un año. Yo le he dado desde el martes. Vale. Tiempo. Esta semana todos me pedís tiempo.
< You still haven't finished that sentence. I'm not asking. I only mention the rest in the music.
= Sigues sin acabar aquella frase. No pregunto nada. Solo señalo el silencio en la partitura.
< I went down to ask Mr Abel how it's done. He took his broom off the wall, looked at it, and shut the door. @gate
= Bajé a preguntarle al señor Abel cómo se hace. Descolgó la escoba, la miró y me cerró la puerta.
< It was on my doormat this morning. With his wife's flag tied round it, in a bow.
= Esta mañana estaba en mi felpudo. Con la bandera de su mujer atada en un lazo.

chapter 9
< His broom. There are thirty carnivals in that stick. And a label: "On Sundays, the soft end." @voice
= Su escoba. Ese palo lleva dentro treinta carnavales. Y una etiqueta: «Los domingos, por las cerdas».
< He's bought himself a mop. He says that it has more swing.
= Él se ha comprado una fregona. Dice que tiene más swing.
< So now Lola plays and I knock, and I play and he knocks. Three floors at eighty-eight. The postman comes up in time.
= Así que Lola toca y yo golpeo, y yo toco y él golpea. Tres pisos a ochenta y ocho. El cartero sube a compás.
? Any news of a second note? [1]
= ¿Hay noticias de otra nota?
  < On Thursday! The whole building went quiet. Somebody opened a bottle.
  = ¡El jueves! Se calló el edificio entero. Alguien descorchó una botella.
? You're waiting for her. [2]
= La estás esperando.
  < Nine bars I waited. You know what that costs me. I bit a cushion.
  = Nueve compases la esperé. Tú sabes lo que me cuesta. Mordí un cojín.
< There's a chair in my flat now, right under her trombone. It's the best seat in town for hearing somebody get better.
= Ahora hay una silla en mi casa, justo debajo de su trombón. Es la mejor butaca de la ciudad para oír cómo mejora alguien.
< And I've tried out every end for your sentence. "Bruna, would you hold this goat?" I'd have shouted yes to that one, too.
= Y he probado todos los finales de tu frase. «Bruna, ¿tú me sujetas esta cabra?». A esa también le habría gritado que sí.
> Bruna, would you play for me?
= Bruna, ¿tú tocarías para mí?
< PLAY? For you? ...All my life people have asked me to stop. I said yes before I'd heard it. It was the right yes, half a bar early.
= ¿TOCAR? ¿Para ti? ...A mí la gente siempre me pide que pare. Dije que sí sin oírlo. Era el sí bueno, medio compás antes.
? Say it again, on the beat [3] : I'd like to hear that yes again. At the right moment, this time.
= Repítelo, a compás : Quiero oír otra vez ese sí. Esta vez, en su sitio.
  < One, two, three, four. ...(yes.) Did you hear? I waited a whole bar for it, and it came out this size.
  = Un, dos, tres, cuatro. ...(sí.) ¿Lo has oído? Lo esperé un compás entero y me salió de este tamaño.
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
< You came in a tie, like Mr Abel. I sped up for nine bars, and his mop went mad.
= Viniste con corbata, como el señor Abel. Me aceleré nueve compases, y su fregona se volvió loca.
< And on Monday I ran downstairs to tell you how lovely it was.
= Y el lunes bajé corriendo a contarte lo bonito que fue.

chapter 10
> I heard. You missed a step.
= Ya me enteré. Te saltaste un escalón.
< I missed six. BOOM ba-da-ba-da DOOM. My foot's in plaster up to here.
= Me salté seis. BUM ba-da-ba-da BUM. Llevo el pie escayolado hasta aquí.
< And Mr Abel opened his door, looked at me lying there, and said...
= Y el señor Abel abrió la puerta, me miró en el suelo y dijo...
? "You came down too fast." [2] : "You came down those stairs too fast."
= «Ha bajado demasiado deprisa». : «Ha bajado usted la escalera demasiado deprisa».
  < Word for word! And then he carried me up. He's eighty. He counted to four on every stair.
  = ¡Palabra por palabra! Y luego me subió él. Tiene ochenta años. Contó hasta cuatro en cada escalón.
? Does it hurt? [1]
= ¿Te duele?
  < Only when I dance. So, all the time.
  = Solo cuando bailo. O sea, todo el rato.
< Six weeks with no drum. I was going to walk in front of the children's parade, and it's in five. But that isn't what keeps me awake.
= Seis semanas sin bombo. Yo iba delante en el desfile de los niños, que es en cinco. Pero no es eso lo que me quita el sueño.
< You came with soup, and sat here for an hour in all that quiet. And you looked like somebody on holiday. Am I too loud for you?
= Viniste con sopa y te sentaste una hora en todo este silencio. Y tenías cara de vacaciones. ¿Soy demasiado ruido para ti?
? Come and shout in my kitchen [3] : Never. Come and shout in my kitchen. I have saucepans.
= Ven a gritar a mi cocina : Nunca. Ven a gritar a mi cocina. Tengo cacerolas.
  < Saucepans! Meu bem. ...That's also just what a polite person with a headache would say.
  = ¡Cacerolas! Meu bem. ...Que es justo lo que diría alguien muy amable y con dolor de cabeza.
? Now and then. A little. [1]
= De vez en cuando. Un poco.
  < Ah. Thank you for saying it. (I'll try to be this big, then.)
  = Ah. Gracias por decírmelo. (procuraré ser así de grande, entonces.)
? I like you at any volume. [2]
= Me gustas a cualquier volumen.
  < "At any volume." I've read it four times, and I can't hear which one you mean.
  = «A cualquier volumen». Lo he leído cuatro veces y no oigo a cuál te refieres.
< Well. I have six weeks to find out what's left of me with the sound off. They've put my chair by the window.
= En fin. Tengo seis semanas para averiguar qué queda de mí sin sonido. Me han puesto la silla en la ventana.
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
< So I did the only thing I could. Nothing. I sat there, and I waited for her. @voice
= Así que hice lo único que podía. Nada. Me quedé ahí, esperándola.
< And at ten past seven, softly, from above: tok. Tok. Tok. She had Mr Abel's mop. She was asking ME if I was all right. ...Am I? @gate
= Y a las siete y diez, bajito, desde arriba: toc. Toc. Toc. Con la fregona del señor Abel. ME preguntaba a MÍ si estaba bien. ...¿Lo estoy?
< (five days without one BOOM. I'm getting good at it. but you laugh less. I count. why do you laugh less?)
= (cinco días sin un solo BUM. se me da cada vez mejor. pero te ríes menos. llevo la cuenta. ¿por qué te ríes menos?)
< (and those two have meetings on the landing, Lola and Mr Abel. he's bought a whistle.)
= (y esos dos se reúnen en el rellano, Lola y el señor Abel. él se ha comprado un silbato.)

chapter 12
> (what are they up to?)
= (¿qué estarán tramando?)
< It's the parade. He's leading it himself. At eighty, in the white suit. And it's today.
= El desfile. Lo lleva él. Con ochenta años y el traje blanco. Y es hoy.
< They didn't want to leave me here. I told them to go. Now there's nobody in the whole building. Only me, and a tap.
= No querían dejarme aquí. Les dije que se fueran. Ahora no queda nadie en el edificio. Solo yo, y un grifo.
? Put a shoe on. One will do. [1]
= Ponte un zapato. Con uno basta.
  < Why? What's that on the stairs? It squeaks. Is that a... You've brought me a WHEELCHAIR!
  = ¿Por qué? ¿Qué sube por la escalera? Chirría. ¿Eso es una...? ¡Me has traído una SILLA DE RUEDAS!
? I'm downstairs. With wheels. [2]
= Estoy abajo. Con ruedas.
  < Wheels! And fourteen stairs between us. You'll have to carry me. Count to four on every one.
  = ¡Ruedas! Y catorce escalones de por medio. Tendrás que bajarme a cuestas. Cuenta hasta cuatro en cada uno.
< The town was empty. You pushed, and I was good. I didn't sing, I didn't drum on the armrest. And then, two streets away: boom.
= La ciudad, vacía. Tú empujabas y yo me porté bien. Ni canté ni tamborileé en el reposabrazos. Y de pronto, a dos calles: bum.
< If you ran, we'd catch them at the fountain. I opened my mouth to shout. Then I thought of your holiday, and shut it again. @gate
= Si corrías, los pillábamos en la fuente. Abrí la boca para gritar. Luego pensé en tus vacaciones y la volví a cerrar.
< And in the middle of that quiet street, behind my back, somebody shouted. It wasn't me. It wasn't ME.
= Y en mitad de aquella calle callada, a mi espalda, alguien gritó. Y no era yo. No era YO.
> BOOM! ...I missed you, Bruna.
= ¡BUM! ...Te echaba de menos, Bruna.
? It's too quiet without you. [2]
= Sin ti hay demasiado silencio.
  < So it was never a holiday. You looked like that because you were LISTENING for me.
  = Entonces no eran vacaciones. Tenías esa cara porque me estabas BUSCANDO con la oreja.
? Was I in time? [1]
= ¿He entrado a tiempo?
  < Half a bar early. I've never been so happy about anything.
  = Medio compás antes. En la vida me he alegrado tanto de un fallo.
< So we stayed where we were, and I drummed on the wheels, and the parade went by behind the houses, like a ship.
= Así que nos quedamos allí, yo tocando en las ruedas, y el desfile pasó por detrás de las casas, como un barco.
< All my life I've run after the music. I'd never heard it go away. It gets so small, and it's all still there. @voice
= Toda la vida corriendo detrás de la música. Nunca la había oído alejarse. Se hace pequeñita, y sigue estando entera.
< Mr Abel has signed the plaster. He wrote "88", and then he crossed it out, and put "whenever you like".
= El señor Abel me ha firmado la escayola. Puso «88», lo tachó y escribió «cuando usted quiera».
? I'll push you anywhere. [3]
= Yo te empujo adonde quieras.
  < Anywhere? At what speed? ...I'd rather be surprised. You walk, and I'll be whatever that is.
  = ¿Adonde quiera? ¿A qué velocidad? ...Prefiero la sorpresa. Tú anda, y yo seré eso.
? Tok? [2]
= ¿Toc?
  < Tok. ...And then nothing. Did you hear that? I left you a bar.
  = Toc. ...Y luego, nada. ¿Lo has oído? Te he dejado un compás.
? Dumplings? [1]
= ¿Cenamos?
  < Yes, yes! But slowly. I want to see them coming.
  = ¡Que sí! Pero despacio. Quiero ver venir la comida.
< (it comes off on friday. I'm going to walk to your door, very slowly. and then I'll ring like a carnival. you did ask.) @voice
= (el viernes me la quitan. iré a tu casa andando, muy despacito. y llamaré al timbre como un carnaval. tú lo has querido.)
