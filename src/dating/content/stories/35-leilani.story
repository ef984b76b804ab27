character 35 Leilani
open
< Aloha! Are you in any difficulty? Cramp? Out of your depth at all?
= ¡Aloha! ¿Estás en apuros? ¿Un calambre? ¿Haces pie?
< Take your time. Even a little bit would do.
= Piénsalo bien. Con un poquito me vale.

chapter 1
? I'm fine, thanks. [1]
= Estoy bien, gracias.
  < Oh. That's great. Everybody always is.
  = Ah. Qué bien. Como todo el mundo.
? I'm drowning in laundry. [2]
= Me ahogo en ropa por planchar.
  < Stay calm! Don't fight it! Swim parallel to the socks!
  = ¡Calma! ¡No luches! ¡Nada en paralelo a los calcetines!
? I may be getting swept away [3] : Since you said aloha, I think I'm getting swept away.
= Creo que me arrastra algo : Desde ese aloha, creo que me está arrastrando la corriente.
  < PHWEEET! Sorry. Two years I've waited to blow that for real.
  = ¡PIIIIII! Perdón. Llevaba dos años queriendo tocarlo de verdad.
< I'm Leilani, lifeguard at Pudding Cove. Knee-deep for half a mile. Here I am, monitoring a duck.
= Soy Leilani, socorrista de Cala Natillas. Un kilómetro con el agua por la rodilla. Aquí estoy, vigilando a un pato.
< #1
> Does anything ever happen?
= ¿Pasa algo alguna vez?
< Incident 311: wave. Incident 312: same wave, leaving.
= Incidente 311: ola. Incidente 312: la misma ola, yéndose.
< Wait. Something's in the water. Pink. Face down. Not moving. THIS IS IT.
= Espera. Hay algo en el agua. Rosa. Boca abajo. No se mueve. ES EL MOMENTO.
< Incident 313. Casualty: straw, wide-brimmed. Reached in nine seconds. Responded well to shaking. @voice
= Incidente 313. Víctima: de paja, ala ancha. Alcanzada en nueve segundos. Responde bien a las sacudidas.

chapter 2
< No next of kin came forward, so I've adopted her.
= No se han presentado familiares, así que la he adoptado.
< #2
? A grateful nation thanks you. [2]
= La patria te lo agradece.
  < The knitting ladies held up scores. I got a seven and a sleeve.
  = Las señoras del ganchillo me han puntuado. Un siete y una manga.
? Who even goes to that beach? [1]
= Pero ¿quién va a esa playa?
  < Six knitting ladies, an ice-cream man, and toddlers with buckets.
  = Seis señoras con ganchillo, un heladero y críos con cubos.
< I drill the whole village on Fridays, just in case. They come because they feel sorry for me.
= Los viernes hago simulacro con todo el pueblo, por si acaso. Vienen porque les doy pena.
> Where did you learn to swim?
= ¿Dónde aprendiste a nadar?
< North shore of Oahu. I surfed waves as tall as the town hall. Had my face on a wax wrapper. That pink board? The ice-cream man's menu.
= En la costa norte de Oahu. Surfeaba olas como el ayuntamiento. Salía en una marca de parafina. ¿La tabla rosa? La carta del heladero.
? And you chose Pudding Cove? [1]
= ¿Y elegiste Cala Natillas?
  < I searched for "calmest beach in the world". For, you know, the challenge.
  = Busqué «playa más tranquila del mundo». Por el reto, ya sabes.
? What was Incident 1? [2]
= ¿Cuál fue el incidente 1?
  < The log starts at 2. You read LOGS? Oh, I like you.
  = El registro empieza en el 2. ¿Tú lees REGISTROS? Uy, me caes muy bien.
< Oh look, a man from the council, in shoes. He's measuring my tower. Maybe I'm getting a bigger one! @gate
= Anda, un señor del ayuntamiento, con zapatos. Está midiendo mi torre. ¡Igual me ponen una más grande!
< I'm being replaced by a sign. It's going to say "Shallow".
= Me sustituyen por un cartel. Va a poner «No cubre».

chapter 3
< #3
< End of the month. They read my reports. They quote the duck.
= A fin de mes. Han leído mis informes. Citan lo del pato.
? Any beach would hire you. [1]
= Te querrían en cualquier playa.
  < They've offered me Breaker Point. Real surf. I said thanks and was sick in a bucket.
  = Me ofrecen Punta Brava. Olas de verdad. He dado las gracias y he vomitado en un cubo.
? File the missing report [3] : There's one report you never filed. I'll take it down, if you like.
= Presenta el informe que falta : Hay un informe que nunca presentaste. Si quieres, yo tomo nota.
  < You ask like a good lifeguard. From the side, with something to hold on to.
  = Preguntas como se rescata bien. De lado, y ofreciendo algo a lo que agarrarse.
< Incident 1. Casualty: female, 22. Held under for two waves. Pulled out by her brother. No injuries.
= Incidente 1. Víctima: mujer, 22 años. Dos olas sin poder salir. La sacó su hermano. Ilesa.
< Casualty has not been in over her waist since. Casualty keeps her board in a shed and wishes for emergencies, like a fraud.
= La víctima no ha vuelto a pasar de la cintura. La víctima guarda la tabla en una caseta y pide emergencias, la muy farsante.
< Casualty's brother writes every week that the surf is good. Casualty sends him a picture of the duck.
= El hermano de la víctima escribe cada semana que hay buenas olas. La víctima le manda una foto del pato.
? That counts as an injury. [2]
= Eso no es salir ilesa.
  < Huh. I'll amend the form.
  = Vaya. Corregiré el parte.
? A fraud wouldn't run for a hat. [2]
= Una farsante no corre así.
  < It was a pretty good nine seconds.
  = La verdad es que fueron nueve segundos muy buenos.
< Thanks. I'm going to do my night round, while it's still mine. Funny, there's a new rock. @gate
= Gracias. Voy a hacer la ronda de noche, mientras sea mía. Qué raro, hay una roca nueva.
< The rock breathed. It's a whale. A young one, five metres, and the tide's going out.
= La roca ha respirado. Es una ballena. Joven, cinco metros, y la marea está bajando.

chapter 4
< #4
< The lantern scares her, so I've taken it up the beach. You only get me. The rescue team's behind a landslide. High water's in nine hours.
= El farol la asusta y me lo he llevado aparte. Salgo solo yo. El equipo de rescate está tras un derrumbe. La pleamar es en nueve horas.
? Blow the whistle. [2]
= Toca el silbato.
  < Three long ones. Windows are lighting up. They're coming down in pyjamas, in DRILL ORDER.
  = Tres largos. Se encienden ventanas. Bajan en pijama, EN ORDEN DE SIMULACRO.
? What does she need? [1]
= ¿Qué necesita?
  < Wet, upright, blowhole clear. So, buckets. I know who has buckets! Waking the village.
  = Humedad, estar derecha, respirar. O sea, cubos. ¡Sé quién tiene cubos! Despierto al pueblo.
> Report, lifeguard.
= Informe, socorrista.
< 03:10. Sixty in the chain. Ladies on wet blankets, ice-cream man on lights. Council man digging, in the shoes.
= 03:10. Sesenta en la cadena. Las señoras, mantas mojadas; el heladero, focos. El del ayuntamiento cava, con los zapatos.
< Two years they came to my drills just to be nice. Turns out you can't be nice that often without learning something.
= Dos años viniendo a mis simulacros por compromiso. Resulta que, con tanto compromiso, algo se aprende.
? And how are you holding up? [2]
= ¿Y tú cómo aguantas?
  < No idea. Haven't had a second to check. It's wonderful.
  = Ni idea. No he tenido un segundo para mirarlo. Es una maravilla.
? Has she got a name? [1]
= ¿Ya tiene nombre?
  < The toddlers voted. She's called Big Dog.
  = Han votado los críos. Se llama Guauguau Grande.
< I'm at her head. Her eye's as big as my hand. I keep telling her it's only water. Me! @gate
= Yo estoy junto a su cabeza. Tiene el ojo como mi mano. No paro de decirle que solo es agua. ¡Yo!
< She's afloat! But she won't go. She keeps turning back to the shallows. She's scared of deep water. A WHALE!
= ¡Ya flota! Pero no se va. Se vuelve todo el rato a donde no cubre. Le da miedo lo hondo. ¡A una BALLENA!

chapter 5
< Somebody has to go alongside, out past the bar. The boat's engine panics her. It's twelve metres deep out there.
= Alguien tiene que ir a su lado hasta pasar la barra. El motor de la barca la asusta. Allí hay doce metros de fondo.
? Take a float and a boat behind. [1]
= Con boya, y una barca detrás.
  < Float, fins, two men rowing. By the book. Thank you. The book I can do.
  = Boya, aletas y dos remando. Según el manual. Gracias. Con el manual sí puedo.
? What do you tell swimmers? [2]
= ¿Qué les dices a los bañistas?
  < Don't fight it, breathe, look where you want to go. Ugh. Who wrote that? It's really good.
  = No luches, respira, mira adonde quieres ir. Uf. ¿Quién escribió eso? Es buenísimo.
? Nobody knows her better [3] : She needs somebody who knows just how she feels. There's one on that whole coast.
= Nadie la entiende como tú : Necesita a alguien que sepa justo lo que siente. Hay una sola en toda la costa.
  < Two big babies in a paddling pool. Okay, sister. You and me.
  = Dos grandullonas en la piscina infantil. Venga, hermana. Tú y yo.
< Knees. Waist. Giving the phone to the ice-cream man. @gate
= Rodillas. Cintura. Le doy el móvil al heladero.
< Incident 314. Two casualties returned to the sea. @voice
= Incidente 314. Dos víctimas devueltas al mar.
> Leilani! How was it?
= ¡Leilani! ¿Cómo ha sido?
< The bottom dropped away and I froze. And she WAITED. Then something huge called, way out, and I felt it in my ribs.
= Se acabó el fondo y me quedé helada. Y ella me ESPERÓ. Luego algo enorme llamó, muy lejos, y lo noté en las costillas.
< Off she went. And a swell picked me up and put me down, real gently. Like, oh, there you are.
= Y se fue. Y una ola me levantó y me posó, muy suave. Como diciendo: ah, estabas aquí.

chapter 6
? And the tower? [1]
= ¿Y la torre?
  < Stays! The council man wrote the report himself. It says "vital" and has seaweed in it.
  = ¡Se queda! El informe lo escribió el de los zapatos. Pone «imprescindible» y lleva un alga.
? Let's see a sign do that. [2]
= Que haga eso un cartel.
  < That's what the ladies told the council! At length. The tower stays.
  = ¡Eso dijeron las señoras en el pleno! Largo y tendido. La torre se queda.
< One casualty is still missing. Seven feet long, last seen in a shed. I've lost the key twice, on purpose. Going in. @gate
= Aún queda una desaparecida. Dos metros, vista por última vez en una caseta. He perdido la llave dos veces, aposta. Entro.
< Evicted a spider from my board. Caught one wave, under the lighthouse. Waist high. I fell off! This is me, dry again.
= He desahuciado a una araña de mi tabla. Una ola, bajo el faro. Por la cintura. ¡Me he caído! Esta soy yo, ya seca.
< #5
< One more for the log. Incident 315. Lifeguard in difficulty. Checks phone constantly. Can't touch bottom.
= Uno más para el registro. Incidente 315. Socorrista en apuros. Mira el móvil sin parar. No hace pie.
? Recommended treatment? [1]
= ¿Tratamiento recomendado?
  < Ice cream, at the harbour, at dusk. To be given by you. It's in the manual, don't check.
  = Helado, en el puerto, al anochecer. Administrado por ti. Viene en el manual, no lo compruebes.
? Hold on, I'm coming in [3] : Wave one arm. I'm coming in after you.
= Aguanta, voy a por ti : Levanta un brazo. Me tiro a por ti.
  < So that's how the hat felt. Harbour, at dusk. Bring ice cream, for the shock.
  = Conque esto sintió la pamela. En el puerto, al anochecer. Trae helado, para el susto.
> Is the casualty in danger?
= ¿Corre peligro la víctima?
< Nope. Way out of her depth, and floating just fine. @voice @gate
= Qué va. Le cubre muchísimo, y flota de maravilla.
< Incident 316: casualty revived. Ice cream on nose. Hey, guess who's coming! My brother! All the way from Oahu!
= Incidente 316: víctima reanimada. Helado en la nariz. ¡Oye, adivina quién viene! ¡Mi hermano! ¡Desde Oahu!

chapter 7
> That's great news! Isn't it?
= ¡Qué buena noticia! ¿No?
< He's bringing two tickets back, one for me. There's a contest, the big one, on our old wave. He says I'm ready. I only go in up to my CHIN.
= Trae dos billetes de vuelta, uno para mí. Hay campeonato, el grande, en nuestra ola. Dice que ya puedo. Si solo entro hasta la BARBILLA.
? Do you want to go? [2]
= ¿Tú quieres ir?
  < I want to want to. Is there a flag for that?
  = Quiero querer. ¿Hay bandera para eso?
? What about the cove? [1]
= ¿Y la cala?
  < It's got the duck. He's steady. He never panics.
  = Se queda el pato. Es de fiar. No se altera nunca.
< You wrote "great news". I scrolled down. There isn't any more of it, is there?
= Has puesto «qué buena noticia». He bajado con el dedo. No hay más, ¿no?
< So I told the knitting ladies. They went real quiet. Then they all said it was a lovely day for a swim. They never swim. @gate
= Se lo conté a las señoras del ganchillo. Se quedaron calladas. Luego dijeron que qué buen día para un baño. No se bañan nunca.
< PHWEEET! Incident 317! Lady in the water! She's still KNITTING!
= ¡PIIIIII! ¡Incidente 317! ¡Señora en el agua! ¡Y sigue haciendo GANCHILLO!

chapter 8
> Is she all right?
= ¿Está bien?
< She was sitting down. She said "help" the way you'd ask for the bill.
= Estaba sentada. Dijo «socorro» como quien pide la cuenta.
< 318: ice-cream man. Cramp, in the ear. 319: council man, swept away. There's no current. He was walking backwards. @voice
= 318: heladero. Un calambre, en la oreja. 319: el del ayuntamiento, arrastrado. No hay corriente. Iba andando hacia atrás.
? Leilani, they're acting. [2]
= Leilani, están haciendo teatro.
  < I know. And they're so bad at it. I'm blowing the whistle now, so nobody hears me blow my nose.
  = Ya lo sé. Y qué malos son. Voy a tocar el silbato, para que no se me oiga sonarme.
? What a day for you! [1]
= ¡Menudo día para ti!
  < Two years I dreamed of this. I'm out of blankets.
  = Dos años soñando con esto. Me he quedado sin mantas.
? They want you to stay [3] : Nobody's drowning. They want you to stay.
= Quieren que te quedes : Aquí no se ahoga nadie. Quieren que te quedes.
  < Hold on a second. I have to go get a float. It's for me.
  = Espera un segundo. Voy a por un flotador. Es para mí.
< Forty of them, up to their knees, yelling "help" real politely. Nobody ever taught them "don't go".
= Son cuarenta, con el agua por la rodilla, gritando «socorro» con educación. Nadie les enseñó a decir «no te vayas».
< And not a peep out of you. You okay over there? Nothing you'd like to holler?
= Y de ti, ni pío. ¿Todo bien por ahí? ¿Nada que quieras gritar?
< And here's my brother! Big guy, two boards, just off the bus. He's looked at the beach. He's dropped everything. He's RUNNING! @gate
= ¡Y ahí está mi hermano! Grandote, dos tablas, recién bajado del autobús. Ha mirado la playa. Lo ha soltado todo. ¡Viene CORRIENDO!
< He rescued nine. He's wearing a cardigan. They've fed him twice.
= Ha rescatado a nueve. Le han puesto una rebeca. Ya ha comido dos veces.

chapter 9
> And the tickets?
= ¿Y los billetes?
< We paddled out past the bar, he and I. He said, "There's no waves here." I said, "I know. Listen."
= Salimos los dos, remando, hasta pasar la barra. Dijo: «Aquí no hay olas». Y le dije: «Ya. Escucha».
< And he told me something. He hasn't slept right either. He's the one who had to find me down there. @voice
= Y me contó una cosa. Él tampoco ha vuelto a dormir bien. Fue él quien tuvo que buscarme ahí abajo.
? Two casualties, then [3] : So there were two casualties. File him a report as well.
= Fueron dos víctimas : Entonces hubo dos víctimas. Hazle también su parte.
  < I wrote it in the wet sand. He signed. The tide took it. That's how you file those.
  = Se lo escribí en la arena mojada. Lo firmó. Se lo llevó la marea. Esos se archivan así.
? What did you do? [2]
= ¿Y qué hiciste?
  < Held out an arm. He grabbed on. We floated.
  = Le tendí el brazo. Se agarró. Flotamos.
? Is he staying? [1]
= ¿Se queda?
  < Till Sunday, he says. The ladies are knitting him a sweater that takes till March.
  = Hasta el domingo, dice. Las señoras le hacen un jersey que tardará hasta marzo.
< The bus goes at six. The tickets are here on the rail. Forty folks have hollered at me, and one hasn't. I'm only reading you the log.
= El autobús sale a las seis. Los billetes están en la barandilla. Me han gritado cuarenta y falta una persona. Solo te leo el registro.
? I'd like you to stay. [1]
= Me gustaría que te quedaras.
  < You would? You could've... Okay. I'm looking for the form. There's no form. I'm just going to sit down on the sand a second.
  = ¿Sí? Pues podías haber... Vale. Busco el impreso. No hay impreso. Me voy a sentar un momento en la arena.
? HELP! [3]
= ¡SOCORRO!
  < Coming! Hang on! Where are you? ...You're on your couch, aren't you? I'm coming anyway.
  = ¡Voy! ¡Aguanta! ¿Dónde estás? ...Estás en el sofá, ¿a que sí? Voy igual.
? Is there room in that tower? [2]
= ¿Cabe alguien más en esa torre?
  < One person. Two, if they like each other. ...Was that you, hollering? It was real quiet. I heard it, though.
  = Una persona. Dos, si se llevan bien. ...¿Eso era un grito? Ha sido muy bajito. Pero lo he oído.
< I've given the tickets to the two oldest ladies. Incident 328: lifeguard staying. No action required. @voice @gate
= Los billetes son para las dos señoras mayores. Incidente 328: la socorrista se queda. No requiere intervención.
< You sat up here with me till the lamps came on. Great evening. Just one thing for the log. Why did you keep your shoes on?
= Te quedaste aquí arriba hasta que encendieron las farolas. Qué noche. Una cosa para el registro: ¿por qué no te quitaste los zapatos?

chapter 10
? My feet were cold. [1]
= Tenía frío en los pies.
  < It was eighty degrees. The duck was panting.
  = Si hacía un calor horrible. El pato jadeaba.
? Well, there's the water. [2]
= Es que está el agua.
  < It's twenty yards off. It can't jump.
  = A veinte metros. No salta.
< Wait. Hold on. You've never been in past the ankle. You hold your ice cream up high, near puddles. You can't SWIM!
= Espera. Un momento. Nunca te metes más que hasta el tobillo. Cerca de los charcos levantas el helado. ¡No sabes NADAR!
> I never learned.
= No aprendí nunca.
< Incident 329. Two years I asked every living soul on this beach if they were in difficulty. And it was you. It was you all along. @voice
= Incidente 329. Dos años preguntándole a todo el mundo si estaba en apuros. Y eras tú. Eras tú desde el principio.
? You look very happy. [1]
= Se te ve muy contenta.
  < I'm being GRAVE! This is my grave face! It goes up at the ends!
  = ¡Estoy muy SERIA! ¡Es mi cara seria! ¡Se me levanta por las puntas!
? Will you teach me? [3]
= ¿Me enseñas?
  < PHWEEEEET! Sorry. Yes. Sorry. Everybody's come running. I'll tell them it was a yes.
  = ¡PIIIIIII! Perdón. Sí. Perdón. Ha venido todo el mundo corriendo. Les diré que era un sí.
? I'm a bit scared of it. [2]
= Me da un poco de miedo.
  < I know a whale who was. And a girl. They both started at the knees.
  = Conozco a una ballena a la que también. Y a una chica. Las dos empezaron por las rodillas.
< Calmest beach in the world, knee-deep for half a mile. I thought I'd picked it for me. Tomorrow at seven. Bring no shoes. @gate
= La playa más tranquila del mundo, un kilómetro por la rodilla. Creía que la había elegido por mí. Mañana a las siete. Sin zapatos.
< The knitting ladies made you armbands. They're wool. I've explained about wool. They said, "But they're lined, dear."
= Las señoras te han hecho manguitos. De lana. Les he explicado lo de la lana. Dicen: «Pero van forrados, hija».

chapter 11
> They weigh four kilos each.
= Pesan cuatro kilos cada uno.
< You wore them! For the ladies! You sat down on the bottom with real dignity! They've given you a nine!
= ¡Te los pusiste! ¡Por las señoras! ¡Te sentaste en el fondo con muchísima dignidad! ¡Te han dado un nueve!
? What's lesson two? [1]
= ¿Cuál es la lección dos?
  < Getting up again. You've done it. You're way ahead.
  = Levantarse. Ya lo has hecho. Esto va como un tiro.
? I got water up my nose. [2]
= Me ha entrado agua por la nariz.
  < That's the sea saying hi. It's got no manners, but it means well.
  = Es el mar, que saluda. Es un bruto, pero va con buena intención.
< Now floating. It's the only hard one. You lie back, I hold you, and you do nothing. Nobody believes that last part.
= Ahora, flotar. Es lo único difícil. Te echas, yo te sujeto y tú no haces nada. Esa última parte no se la cree nadie.
? Promise you won't let go. [2]
= Prométeme que no me sueltas.
  < I promise. Both hands. I've got you. I've got you, I've got you, I've got you.
  = Te lo prometo. Las dos manos. Te tengo. Te tengo, te tengo, te tengo.
? I'm sinking! [1]
= ¡Me hundo!
  < You're lying on my arm. I'm standing up. There's a crab looking at us.
  = Estás encima de mi brazo. Yo estoy de pie. Hay un cangrejo mirándonos.
? I trust you [3] : I'm not floating. I'm just trusting you.
= Me fío de ti : No estoy flotando. Solo me estoy fiando de ti.
  < That's what floating IS! That's the whole manual! I need to write it on my hand and I can't, you're on it!
  = ¡Es que flotar es ESO! ¡Es el manual entero! ¡Me lo apuntaría en la mano, pero te tengo encima!
< Nine mornings now. I hold you up, and you look at the sky and tell me about your day. Nobody ever needed me so much. Best job there is. @gate
= Van nueve mañanas. Yo te sujeto, y tú miras al cielo y me cuentas tu día. Nunca le había hecho tanta falta a nadie. No hay trabajo mejor.
< I've got something to report, and I don't want to. You've been ready since Tuesday.
= Tengo que dar parte de una cosa, y no quiero. Estás a punto desde el martes.

chapter 12
> Ready for what?
= ¿A punto para qué?
< For me to let go. I could feel it. You weigh nothing. I just went on standing there, with my arms out, telling you to breathe.
= Para que te suelte. Lo noté. No pesas nada. Y yo seguí ahí, con los brazos extendidos, diciéndote que respires.
? Why didn't you say so? [1]
= ¿Por qué no me lo dijiste?
  < Because then there's nobody in difficulty. There's just me, and a duck.
  = Porque entonces ya no hay nadie en apuros. Quedamos el pato y yo.
? I didn't notice, either. [2]
= Yo tampoco me di cuenta.
  < You were telling me about a sandwich. You were so happy.
  = Me estabas hablando de un bocadillo. Con una felicidad...
< I wanted all my life to be needed. And it turns out the job is getting folks to where they don't. Nobody put that on the poster. @voice
= Toda la vida queriendo hacer falta. Y resulta que el trabajo es que dejes de hacerla. Eso no lo ponía en el cartel.
? Then let go of me [3] : I'm not scared. Let go of me, Leilani.
= Pues suéltame : Ya no tengo miedo. Suéltame, Leilani.
  < Okay. Okay. On three. One. Two. ...I'm still holding on. Give me a second. It's a real good three.
  = Vale. Vale. A la de tres. Una. Dos. ...Sigo sujetándote. Dame un segundo. Es que es un tres muy gordo.
? Let's do it together. [2]
= Lo hacemos a la vez.
  < You kick, I let go? That's a rescue with nobody in it. I've never done one of those.
  = ¿Tú mueves las piernas y yo te suelto? Es un rescate sin víctima. De esos no he hecho ninguno.
< Tomorrow, then. First light. I told the knitting ladies noon. It's the first lie I ever told on this beach. I want the sunrise for us. @gate
= Mañana, a primera hora. A las del ganchillo les he dicho a mediodía. Mi primera mentira en esta playa. El alba es para ti y para mí.
< 06:14. I took my hands away. I stood there, holding up nothing, and you were swimming.
= 06:14. Quité las manos. Me quedé sujetando la nada, y tú estabas nadando.
> I got as far as the buoy!
= ¡Llegué hasta la boya!
< Twelve strokes! Out past your own chin! Away from me! The duck went along! And I thought, well, Leilani, off you go.
= ¡Doce brazadas! ¡A donde te cubre! ¡Alejándote de mí! ¡El pato iba al lado! Y pensé: bueno, Leilani, se acabó.
< And then you turned round. Nobody made you. You weren't tired, and you weren't scared. You just turned round, and swam back to where I was. @voice
= Y entonces diste la vuelta. Nadie te obligaba. Sin cansancio y sin miedo. Diste la vuelta y volviste nadando a donde estaba yo.
? Of course I did. [3]
= Pues claro.
  < "Of course," the casualty says! Like it's nothing! Two years I've blown this whistle, and not one "of course" ever swam back!
  = «Pues claro», dice la víctima. ¡Como si nada! ¡Dos años tocando el silbato, y nunca había vuelto nadando un «pues claro»!
? You looked so small out there. [2]
= Desde allí se te veía pequeñita.
  < I was waving with both arms! That's not even a signal! I was just WAVING!
  = ¡Saludaba con los dos brazos! ¡Eso no es ni una señal! ¡Solo SALUDABA!
? What's lesson ten? [1]
= ¿Cuál es la lección diez?
  < Breakfast. In wet towels. It's the reason anybody learns.
  = El desayuno. En toallas mojadas. Por eso aprende la gente.
< Incident 330. Nobody needed anybody, all morning. And we stayed in till our fingers wrinkled.
= Incidente 330. Nadie le hizo falta a nadie en toda la mañana. Y nos quedamos hasta que se nos arrugaron los dedos.
