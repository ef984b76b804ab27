character 16 Colette
open
< I wasn't going to write. (False reluctance. It makes you feel chosen.)
= No pensaba escribirte. (Falsa reticencia. Sirve para que te sientas especial.)
< But something in your eyes... (Ellipsis. I had nothing.) Your turn.
= Pero hay algo en tu mirada... (Puntos suspensivos. No tenía nada.) Te toca.

chapter 1
? You have a really nice smile. [1]
= Tienes una sonrisa muy bonita.
  < Cut "really". Cut "nice". "You have a smile." There: now it's ominous.
  = Quita «muy». Quita «bonita». «Tienes una sonrisa». Eso es: ahora inquieta.
? Hello. (Greeting.) [2]
= Hola. (Saludo.)
  < Spare, confident, well sourced. I wouldn't change a word.
  = Sobrio, seguro, bien documentado. No tocaría ni una coma.
< I write what people say from the heart. Vows, toasts, love letters. This is my office; the rent is one coffee an hour.
= Escribo lo que la gente dice de corazón. Votos, brindis, cartas de amor. Este es mi despacho; cuesta un café por hora.
< #1
> How do you make a room cry?
= ¿Cómo se hace llorar a una sala?
< A joke, a small object, a dead grandfather. In that order. Never the other way round.
= Un chiste, un objeto pequeño y un abuelo difunto. En ese orden. Jamás al revés.
< The object must fit in a pocket. Nobody has ever wept over a wardrobe.
= El objeto debe caber en un bolsillo. Nadie ha llorado jamás por un armario.
? Try me. I have a bus ticket. [2]
= Prueba conmigo: un billete de bus.
  < "It says single. It has been wrong since this morning." That will be thirty-five euros.
  = «Es solo de ida. Desde esta mañana, no pienso volver». Son treinta y cinco euros.
? Isn't it a kind of lying? [1]
= ¿No es una forma de mentir?
  < They do feel it. I merely deliver. (Self-justification, well worn.)
  = Sentirlo, lo sienten. Yo solo hago el reparto. (Autojustificación, muy usada.)
< I've a best man going off tonight. I'll report on the damage. (Cliffhanger.) @gate
= Esta noche me estalla un padrino. Ya te daré el parte de daños. (Suspense.)
< A hundred and ten guests, ninety-four handkerchiefs, one waiter who had to ring his father.
= Ciento diez invitados, noventa y cuatro pañuelos y un camarero que tuvo que llamar a su padre.

chapter 2
< #2
? And you? Dry-eyed? [1]
= ¿Y tú, ni una lágrima?
  < Does the plumber gasp when the tap runs?
  = ¿Se emociona el fontanero cuando sale agua?
? You look far away. [2]
= Se te ve muy lejos.
  < Table eleven, with the photographer. But I see what you did there.
  = Mesa once, con el fotógrafo. Pero te he visto la intención.
< Somebody once told me he loved me, on a bridge in Lyon. I said it would be stronger without the bridge.
= Una vez me dijeron «te quiero» en un puente de Lyon. Contesté que ganaría sin el puente.
< He took the note very well. He also took his toothbrush.
= Encajó muy bien la corrección. Y se llevó el cepillo de dientes.
? Did you love him? [2]
= ¿Tú lo querías?
  < I had six ways to say so. I'd sold them all.
  = Tenía seis maneras de decírselo. Las había vendido todas.
? Was it stronger? [1]
= ¿Y ganaba?
  < I hear it worked very well on a dentist.
  = Me consta que le funcionó muy bien con una notaria.
< Enough backstory. New client: Berta, a bus driver, vows, top secret. And at five some man, also top secret. @gate
= Basta de antecedentes. Clienta nueva: Berta, conductora de autobús, votos, alto secreto. Y a las cinco un señor, ídem.
< He is marrying a bus driver. I have taken both deposits.
= Se casa con una conductora de autobús. He cobrado las dos señales.

chapter 3
< I went out into the rain to consult my conscience. (Pathetic fallacy.) It had no comment.
= Salí a la lluvia a consultar con mi conciencia. (Paisaje del alma.) No quiso hacer declaraciones.
< #3
> You're marrying yourself.
= Te vas a casar contigo misma.
< And each of them whispered the same thing: "I'm no good with words, and the other one deserves them."
= Y los dos me han susurrado lo mismo: «A mí no se me dan las palabras, y se las merece».
? You have to tell them. [1]
= Tienes que decírselo.
  < I'm like a priest. With invoices.
  = Soy como un confesor. Con factura.
? What are they like? [2]
= ¿Cómo son?
  < Hopeless. I asked for a treasured memory, and both complained about the dishwasher.
  = Un desastre. Les pedí un recuerdo entrañable y los dos se quejaron del lavavajillas.
< So I shall write my masterpiece. Her vows ask, his answer. She is the sea; he, the lighthouse.
= Así que escribiré mi obra maestra. Los votos de ella preguntan y los de él responden. Ella es el mar; él, el faro.
< There's a pause for the aunts, and a semicolon that I have been saving since Lyon.
= Hay una pausa para las tías y un punto y coma que guardaba desde Lyon.
? Is he a lighthouse? [1]
= ¿Y él es un faro?
  < He sells floor tiles. But he's tall.
  = Vende azulejos. Pero es alto.
? What would you say, for you? [3]
= ¿Y tú qué dirías, por ti?
  < I've typed four answers, and each was excellent. That's how I know they weren't it.
  = He escrito cuatro respuestas y todas eran excelentes. Por eso sé que no eran.
< Nineteen drafts. It's today, in the park. She's unfolding the paper. Watch this. @gate
= Diecinueve borradores. Es hoy, en el parque. Ella está desdoblando el papel. Ahora verás.
< She got as far as "the sea". Then she said, "Sorry, Ramón, I bought this."
= Llegó hasta «el mar». Y entonces dijo: «Perdona, Ramón, esto lo he comprado».

chapter 4
> And Ramón?
= ¿Y Ramón?
< Held up his. Same paper. Then a silence I'd never have dared to write.
= Enseñó el suyo. El mismo papel. Luego, un silencio que yo jamás me habría atrevido a escribir.
< She said: "You put the bowls in the dishwasher wrong. Every night I get up and turn them."
= Ella dijo: «Pones mal los cuencos en el lavavajillas. Cada noche me levanto a girarlos».
< "And the other day I thought, what if one night they were right. And I had to stop the bus."
= «Y el otro día pensé: ¿y si una noche estuvieran bien? Y tuve que parar el autobús».
< He said: "I know how they go. I just like hearing you in the kitchen." @voice
= Y él: «Si sé cómo van. Es que me gusta oírte en la cocina».
< #4
? You're about to cry, Colette. [2]
= Estás a punto de llorar, Colette.
  < It is a leak. A stranger's aunt has given me her sleeve.
  = Es una fuga. La tía de alguien me ha prestado la manga.
? No grandfather, even. [1]
= Y sin abuelo difunto.
  < He was right there! Alive! Eating!
  = ¡Estaba allí mismo! ¡Vivo! ¡Comiendo!
< It had no structure. She didn't even finish the thought. It's the best thing I've ever heard.
= No tenía estructura. Ella ni acabó la idea. Es lo mejor que he oído nunca. Necesito aire.
< I have walked twice round the pond, and caught them by the cake.
= He dado dos vueltas al estanque y los he pillado junto a la tarta.

chapter 5
< I tried to refund them. They refused. They say they'd never have found theirs without something to throw away.
= Quise devolverles el dinero. Se negaron. Dicen que no habrían dado con lo suyo sin algo que tirar.
< They are keeping my masterpiece, though. Folded in four, it stops the dishwasher wobbling.
= Eso sí, mi obra maestra se la quedan. Doblada en cuatro, calza el lavavajillas.
? That's a real service. [1]
= Pues es un buen servicio.
  < "Colette Marchand. Discardable." I'll have cards made.
  = «Colette Marchand. Desechable». Me haré tarjetas.
? So throw yours away. [2]
= Pues tira tú lo tuyo.
  < And stand there with only the bowls? How obscene. How does one start?
  = ¿Y quedarme solo con los cuencos? Qué indecencia. ¿Cómo se empieza?
< I am going to write you something. One draft, in ballpoint. I've given my fountain pen to the neighbour. @gate
= Voy a escribirte una cosa. A la primera y con boli. Le he dado la estilográfica a la vecina.
< It's dreadful. It says "thing" twice. I'm holding it, and you can't read it from there.
= Es espantosa. Pone «cosa» dos veces. La tengo en la mano, y desde ahí no se lee.
< #5
> Read it to me.
= Léemela.
< "When the phone does the noise I hope it's you. When it's the bank I'm angry with the bank. That's the thing. It's a big thing." @voice
= «Cuando el móvil hace el ruido quiero que seas tú. Si es el banco me enfado con el banco. Esa es la cosa. Es una cosa grande».

chapter 6
? Not a word changed [3] : Don't change a word. I get angry with the bank too.
= No toques nada : No toques ni una palabra. Yo también me enfado con el banco.
  < Oh. I have no note on that. I have no note at all.
  = Oh. No tengo nada que anotar. Nada de nada.
? Cut the second "thing". [1]
= Quita la segunda «cosa».
  < No. It's mine, and it stays. I'll fight you for it.
  = No. Es mía y se queda. Me bato en duelo por ella.
? (Speechless.) [2]
= (Sin palabras.)
  < Keep the brackets. I seem to have stopped needing them.
  = Quédate los paréntesis. Parece que ya no me hacen falta.
< I have never been read with my name on. I'm going to lie on the floor and find out whether I regret it. @gate
= Nunca me habían leído con mi nombre debajo. Voy a tumbarme en el suelo, a ver si me arrepiento.
< I don't. I looked for a better way to say that, and then I stopped looking.
= Pues no. Busqué una forma mejor de decirlo y luego dejé de buscar.
> What happens after the letter?
= ¿Qué viene después de la carta?
< I don't know. I always leave before that part. Dinner, I think? People mention dinner.
= No lo sé. Yo siempre me voy antes de esa parte. ¿Cenar, creo? La gente habla de cenas.
? Friday. Don't prepare. [2]
= El viernes. No prepares nada.
  < Not even an index card. I'll be so dull. I can't wait.
  = Ni una ficha. Voy a ser aburridísima. Qué ganas.
? I load dishwashers wrong. [2]
= Yo cargo mal el lavavajillas.
  < You shameless plagiarist. It's working.
  = Eso es un plagio descarado. Y funciona.
< There ought to be a perfect last line here. So, um. Bye. See you. Bye. @voice @gate
= Aquí debería ir una última frase perfecta. Pues, eh... Adiós. Nos vemos. Adiós.
< Dinner had no structure at all. I spilt the soup, and nobody mentioned the moon. I think of nothing else.
= La cena no tuvo ninguna estructura. Derramé la sopa y nadie mencionó la luna. No pienso en otra cosa.

chapter 7
> My favourite dinner so far.
= Mi cena favorita hasta la fecha.
< One complication: I can't write any more. Yesterday's best man stood up and read, "He's nice. I know him from the bins."
= Una complicación: ya no sé escribir. El padrino de ayer se levantó y leyó: «Es majo. Lo conozco de lo de los cubos».
? Did anybody cry? [2]
= ¿Lloró alguien?
  < Everybody. They want their money back, and my number.
  = Todos. Quieren que les devuelva el dinero, y mi teléfono.
? What happened at the bins? [1]
= ¿Qué pasó con los cubos?
  < He didn't say. It was the best part.
  = No lo dijo. Fue lo mejor.
< And this morning there's a letter from Lyon. From the man on the bridge. He's getting married. Would I do his vows?
= Y esta mañana hay carta de Lyon. Del hombre del puente. Se casa. Que si le escribo los votos.
? How do you feel about that? [2]
= ¿Y tú qué sientes?
  < I've looked in all the drawers. There's a space the size of a toothbrush, and somebody has spilt soup in it.
  = He mirado en todos los cajones. Queda un hueco del tamaño de un cepillo de dientes, y alguien ha derramado sopa dentro.
? Should I worry? [1]
= ¿Debo preocuparme?
  < A little. It would do wonders for your style.
  = Un poquito. Le vendría de perlas a tu estilo.
? Let him be heard [3] : Do it. This time, let him be heard.
= Que esta vez lo oigan : Hazlo. Que esta vez lo oigan.
  < That is so generous that I've bent my ballpoint.
  = Qué generosidad. Se me ha doblado el boli.
< He encloses a deposit, and one wish: "Nothing about bridges, please." I'm going for a walk. Not over any water. @gate
= Adjunta una señal y un ruego: «Nada de puentes, por favor». Me voy a dar un paseo. Sin agua por debajo.
< I've found it. His sentence. With my corrections in red. I had kept a copy.
= La he encontrado. Su frase. Con mis correcciones en rojo. Me había guardado una copia.

chapter 8
> What was it, before you cut it?
= ¿Cómo era antes de que la cortaras?
< "I love you, and it's freezing on this bridge, and I don't want to go in yet."
= «Te quiero, y en este puente hace un frío horrible, y todavía no quiero entrar en casa».
< The bridge was the point. He was freezing, and he didn't want to go in. I cut the only part that was true. @voice
= El puente era lo importante. Estaba helado y no quería entrar. Le quité lo único que era verdad.
? You were frightened. [2]
= Tenías miedo.
  < I was correct. It's what I have instead.
  = Tenía razón. Es lo que tengo en lugar de miedo.
? Tell him so. [1]
= Pues díselo.
  < I'm trying. I've already smudged it with my sleeve. Good.
  = En ello estoy. Ya lo he emborronado con la manga. Bien.
< So I'm returning the deposit, with one line: "Put the bridge back in. It was never too long. I'm sorry. C."
= Así que le devuelvo la señal con una línea: «Vuelve a poner el puente. Nunca sobró. Lo siento. C.».
? Don't touch it. [2]
= No la toques.
  < No. It limps a little on the left. It can go out like that.
  = No. Cojea un poco de la izquierda. Que salga así.
? Write out your name. [1]
= Pon el nombre entero.
  < "Colette"? With everything that she did? ...Very well. She can sign for it.
  = ¿«Colette»? ¿Con todo lo que hizo? ...De acuerdo. Que firme ella.
< It's in the box. It made a noise like a very small full stop. I'll tell you if anybody in Lyon throws a plate. @gate
= Ya está en el buzón. Sonó como un punto final muy pequeño. Te avisaré si en Lyon alguien tira un plato.
< He has answered with a photograph. Two people on a bridge, in the rain, in scarves, plainly refusing to go in.
= Ha contestado con una foto. Dos personas en un puente, lloviendo, con bufanda, negándose a entrar en casa.

chapter 9
> That's a beautiful ending.
= Es un final precioso.
< It's theirs. I still don't know what comes after dinner. You gave me a second dinner. Then you asked if I'd got home all right.
= Es el suyo. Yo sigo sin saber qué viene después de la cena. Tú me diste otra. Y luego preguntaste si había llegado bien.
< I have new cards. "I ask what you mean, and write down what you say." I earn half as much, and cry at work. It's disgusting.
= Tengo tarjetas nuevas. «Le pregunto qué quiere decir y apunto lo que diga». Gano la mitad y lloro en horas de trabajo. Es un asco.
? And have you eaten? [2]
= ¿Y has comido?
  < You see? That. I used to charge people for that, and you just have it on you.
  = ¿Lo ves? Eso. Yo antes lo cobraba, y tú lo llevas encima, suelto.
? I'd hire you. [1]
= Yo te contrataría.
  < You couldn't afford me. I'd have to ask you what you mean.
  = No te conviene. Tendría que preguntarte qué quieres decir.
< There's a footbridge behind the fish market. I'm on it. It's cold, and I've something to say, and it's going to be too long.
= Detrás de la lonja hay un puentecito. Estoy en él. Hace frío, tengo algo que decir y me va a salir largo.
? Don't cut a word. [3]
= No quites ni una palabra.
  < Not one. Not even the fish.
  = Ni una. Ni siquiera el pescado.
? I'm bringing you a scarf. [2]
= Te llevo una bufanda.
  < Walk slowly. I'm still looking for the verb.
  = Ven despacio. Aún estoy buscando el verbo.
? Go indoors, it's freezing! [1]
= ¡Entra en casa, que te hielas!
  < I don't want to go in yet. ...Oh. I ought to note that down. No. I ought not.
  = Todavía no quiero entrar. ...Ah. Debería apuntármelo. No. No debería.
< Come as you are. I love you, and it smells of fish here. That's the complete text. @voice @gate
= Ven como estés. Te quiero, y aquí huele a pescado. Es el texto íntegro.
< You came with a scarf and a plaster for my heel. I'd said it all by then. You said, "Me, too. Are you cold?" It was five words.
= Viniste con una bufanda y una tirita para mi talón. Yo ya lo había dicho todo. Tú dijiste: «Yo también. ¿Tienes frío?». Cuatro palabras.

chapter 10
> I had more, but you were blue.
= Tenía más, pero se te congelaba la nariz.
< I wouldn't change a letter. Now, I'm in trouble. There's an old man at my table, and he's reading me my own speeches out loud.
= No cambiaría ni una letra. Ahora, un problema. Hay un señor mayor en mi mesa, y me está leyendo mis propios discursos en voz alta.
? Is he a critic? [1]
= ¿Es un crítico?
  < Worse. He's the subject.
  = Peor. Es el protagonista.
? Which ones does he read? [2]
= ¿Cuáles te lee?
  < The best. The ones with the dead grandfather.
  = Los mejores. Los del abuelo difunto.
< You know the recipe: a joke, a small object, a dead grandfather. I used mine four hundred times, with swans. He's come from Lyon. Alive.
= Ya sabes la receta: un chiste, un objeto pequeño y un abuelo difunto. Usé el mío cuatrocientas veces, con cisnes. Ha venido de Lyon. Vivo.
? You killed your grandfather? [1]
= ¿Has matado a tu abuelo?
  < Tenderly. At sunset. Once with a harmonica.
  = Con ternura. Al atardecer. Una vez, con armónica.
? Is he very angry? [2]
= ¿Está muy enfadado?
  < He has notes. He thinks I rushed the one with the swans.
  = Trae anotaciones. Opina que en la de los cisnes me precipité.
? Did you visit him? [3] : When did you last go to see him?
= ¿Cuándo fuiste a verlo? : ¿Cuándo fue la última vez que fuiste a verlo?
  < ...I looked for a clever answer, and there's only a number. It's six. Years.
  = ...He buscado una respuesta ingeniosa y solo hay un número. Seis. Años.
< His name is Émile. He's eighty-eight. He has folded his glasses and he says, "Very moving. Now tell me one that happened." @gate
= Se llama Émile. Tiene ochenta y ocho años. Ha plegado las gafas y dice: «Muy emotivo. Ahora cuéntame uno que haya pasado».
< I couldn't. I opened the drawer where he should be, and it was full of swans.
= No pude. Abrí el cajón donde debería estar él, y estaba lleno de cisnes.

chapter 11
> You must remember something.
= Algo recordarás.
< I thought so. The lake at sunset? Invented. The watch that he gave me? A client's uncle's. I've sold him so often that I've none left.
= Eso creía. ¿El lago al atardecer? Inventado. ¿El reloj que me dio? Era del tío de un cliente. Lo he vendido tanto que no me queda nada.
? Then make some new ones. [3]
= Pues haced recuerdos nuevos.
  < You mean spend time with him? Like an amateur? ...I've just moved my bag off the other chair.
  = ¿Quieres decir pasar tiempo con él? ¿Como la gente? ...Acabo de quitar el bolso de la otra silla.
? Ask him for one. [2]
= Pídele uno a él.
  < I did. He said, "You used to hold on to my ear." I've never written anything that good in my life.
  = Se lo pedí. Dijo: «Tú te agarrabas a mi oreja». En mi vida he escrito nada tan bueno.
? Apologise. [1]
= Pídele perdón.
  < I said sorry for the four hundred. He asked if there were any more of the sandwiches from the funeral.
  = Le pedí perdón por las cuatrocientas. Preguntó si quedaban canapés del entierro.
< So he's staying a week. He snores in two movements. He puts butter on radishes. He's beaten me at cards, and I'm certain that he cheats. @voice
= Así que se queda una semana. Ronca en dos tiempos. Les pone mantequilla a los rábanos. Me gana a las cartas, y sé que hace trampas.
< Then he turned a page of my notebook, and went on reading aloud. It was one that I don't remember writing. It's about you.
= Luego pasó una hoja de mi cuaderno y siguió leyendo en voz alta. Era uno que no recuerdo haber escrito. Trata de ti.
> May I read it?
= ¿Puedo leerlo?
< No. It's excellent. You have a lighthouse, and you're never cold. One day I'll open your drawer, and there'll be only swans in it. @gate
= No. Es excelente. Tienes un faro y nunca pasas frío. Un día abriré tu cajón y solo habrá cisnes.
< Sunday. He has gone. He left you his regards, and me a present. It's downstairs. It won't come up the stairs.
= Domingo. Se ha ido. A ti te deja recuerdos, y a mí, un regalo. Está abajo. No sube por la escalera.

chapter 12
> What did he give you?
= ¿Qué te ha regalado?
< A wardrobe.
= Un armario.
? But you said... [2]
= Pero si tú decías...
  < I know what I said. "Nobody has ever wept over a wardrobe." It's on page one of my leaflet.
  = Ya sé lo que decía. «Nadie ha llorado jamás por un armario». Está en la página uno de mi folleto.
? Does it fit in a pocket? [1]
= ¿Cabe en un bolsillo?
  < It doesn't fit in the street. A bus has had to go round.
  = No cabe en la calle. Un autobús ha tenido que dar un rodeo.
< It's oak, it's hideous, it has a lion. I opened it, to see whether there was at least a note. Inside the door there are pencil marks. @gate
= Es de roble, y es espantoso. Tiene un león. Lo abrí, por si al menos había una nota. Por dentro de la puerta hay rayas a lápiz.
< "Colette, 4." "Colette, 5." "Colette, 6, on tiptoe, I pretended not to see." All the way up.
= «Colette, 4». «Colette, 5». «Colette, 6, de puntillas; hice como que no lo veía». Y así hasta arriba.
< I'm sitting in it. I've shut the door. I'm weeping over a wardrobe, inside the wardrobe. It has no structure at all.
= Estoy sentada dentro. He cerrado la puerta. Lloro por un armario, dentro del armario. No tiene ninguna estructura.
? Is there room for me? [3]
= ¿Quepo yo?
  < If you don't mind the coats. Come in backwards. There. Now nobody say anything well.
  = Si no te importan los abrigos. Entra de espaldas. Eso es. Y ahora, que nadie diga nada bonito.
? I'll bring a handkerchief. [2]
= Llevo un pañuelo.
  < A plain one. If it has initials on it I shall never come out.
  = Liso. Como lleve iniciales, no salgo nunca.
? There's a queue of cars. [1]
= Hay cola de coches.
  < Let them wait. One driver has knocked on the wardrobe, and asked whether it's taken.
  = Que esperen. Un conductor ha llamado a la puerta del armario y ha preguntado si está ocupado.
< He rang to say that he got home. I said, "Good." It took us twenty minutes. I'm going there every month, and I've put it in my diary. @voice
= Ha llamado para decir que llegó. Le he dicho: «Bien». Hemos tardado veinte minutos. Voy a ir cada mes, y lo he puesto en la agenda.
> And the one about me?
= ¿Y el que trata de mí?
< The wardrobe wobbled. I folded you in four, lighthouse and all, and put you under the left foot. It's the best use that I ever found for it.
= El armario cojeaba. Lo doblé en cuatro, con faro y todo, y lo metí bajo la pata izquierda. Es la mejor salida que le he dado a un texto.
? And the recipe? [1]
= ¿Y la receta?
  < I've rewritten the last third. It says "a joke, a small object, and ring your grandfather".
  = He reescrito el último tercio. Pone: «un chiste, un objeto pequeño y llama a tu abuelo».
? I like the lion. [2]
= Me gusta el león.
  < You have no taste whatever. Move up.
  = No tienes ningún gusto. Hazme sitio.
< There's a new mark on its door. It's you. You were asleep, so it's lying down. I haven't written anything next to it, and I'm not going to. @voice
= Hay una raya nueva en la puerta. Eres tú. Dormías, así que está en horizontal. No he escrito nada al lado, ni lo pienso escribir.
