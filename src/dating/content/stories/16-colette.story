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
  < "It says single. It has been wrong since this morning." That will be forty euros.
  = «Es solo de ida. Desde esta mañana, no pienso volver». Son cuarenta euros.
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
  < Table nineteen, with the photographer. But I see what you did there.
  = Mesa diecinueve, con el fotógrafo. Pero te he visto la intención.
< Somebody once told me he loved me, on a bridge in Lyon. I said it would be stronger without the bridge.
= Una vez me dijeron «te quiero» en un puente de Lyon. Contesté que ganaría sin el puente.
< He took the note very well. He also took his toothbrush.
= Encajó muy bien la corrección. Y se llevó el cepillo de dientes.
? Did you love him? [2]
= ¿Tú lo querías?
  < I had eleven ways to say so. I'd sold them all.
  = Tenía once maneras de decírselo. Las había vendido todas.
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
? Are those tears, Colette? [2]
= ¿Eso son lágrimas, Colette?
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
  < NO. It's mine and it stays. Goodness, is this how clients feel?
  = NO. Es mía y se queda. Cielos, ¿esto sienten los clientes?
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
< There ought to be a perfect last line here. So, um. Bye. See you. Bye. @voice
= Aquí debería ir una última frase perfecta. Pues, eh... Adiós. Nos vemos. Adiós.
