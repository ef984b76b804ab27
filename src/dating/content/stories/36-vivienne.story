character 36 Vivienne
open
< Dear Sir or Madam, my niece has put me on this apparatus. Yours faithfully, V. Ashworth.
= A quien corresponda: mi sobrina me ha metido en este aparato. Atentamente, V. Ashworth.
< She says that I need not sign each message. We shall see. V. Ashworth. @voice
= Dice que no hace falta firmar cada mensaje. Ya veremos. V. Ashworth.

chapter 1
< I was a judge for thirty-one years. Kindly state your intentions.
= He sido jueza treinta y un años. Tenga la bondad de exponer sus intenciones.
? Honourable, Your Honour. [1]
= Honorables, señoría.
  < How disappointing. Still, it is early.
  = Qué decepción. En fin, aún es pronto.
? I want a lawyer. [2]
= Quiero un abogado.
  < Nobody wants a lawyer. One merely ends up with one.
  = Nadie quiere un abogado. Uno acaba teniéndolo, que es distinto.
? To make you laugh. [3]
= Hacerla reír.
  < It was last achieved in 2019, by a falling barrister. You may proceed.
  = Se logró por última vez en 2019, cuando se cayó un procurador. Prosiga.
< I live alone, apart from the Defendant. I enclose his photograph.
= Vivo sola, si no contamos al Acusado. Adjunto su fotografía.
< #1
? What's he accused of? [1]
= ¿De qué se le acusa?
  < A salmon, two vases and a curate.
  = De un salmón, dos jarrones y un párroco.
? He looks innocent. [2]
= Tiene cara de inocente.
  < They all do in a fur coat.
  = Con abrigo de piel la tienen todos.

chapter 2
< I am sixty-five. I mention it so that you need not be gallant later.
= Tengo sesenta y cinco años. Lo menciono para ahorrarle galanterías más adelante.
? I can read, and I swiped. [2]
= Sé leer, y aquí estoy.
  < A witness who has read the papers. I may need my smelling salts.
  = Alguien que se ha leído el sumario. Que me traigan las sales.
? May I be gallant anyway? [1]
= ¿Puedo ser galante igual?
  < Briefly, and without the word "young".
  = Con brevedad, y sin la palabra «joven».
< Now. I have always found that one question tells me all that I need. You are under oath.
= Bien. Siempre me ha bastado una pregunta para conocer a alguien. Está usted bajo juramento.
< What are you guilty of, and not in the least sorry for?
= ¿De qué es usted culpable sin el menor arrepentimiento?
? Cake for breakfast. [1]
= De desayunar tarta.
  < Eggs, flour, milk. It is a question of presentation. Acquitted.
  = Huevos, harina, leche. Es cuestión de presentación. Se le absuelve.
? Leaving parties unseen. [2]
= De irme sin despedirme.
  < I once left my own. We shall get on.
  = Yo me fui una vez de mi propia fiesta. Nos llevaremos bien.
? Flirting with a judge. [3]
= De coquetear con una jueza.
  < Contempt of court. I shall want to hear a good deal more of it before I pass sentence.
  = Desacato. Necesitaré oír bastante más antes de dictar sentencia.
< On you I reserve judgment. My own offence takes place on Thursdays, in the park. The court will rise for luncheon. @gate
= Sobre usted me reservo el fallo. Mi propio delito se comete los jueves, en el parque. Se levanta la sesión para almorzar.
< I am at the scene of the crime, and have pressed something.
= Estoy en el lugar de los hechos y he pulsado algo.

chapter 3
< #2
< I meant to photograph the bandstand. The apparatus has turned on me.
= Pretendía fotografiar el quiosco de música. El aparato se ha vuelto contra mí.
? It's a lovely picture. [1]
= Es una foto preciosa.
  < It is evidence of a chin. But thank you.
  = Es la prueba de que tengo barbilla. Pero gracias.
? Why the V sign? [2]
= ¿Y esa uve con los dedos?
  < I was telling a man how many deckchairs I did not want.
  = Le indicaba a un señor cuántas hamacas no quería.
> What happens at the bandstand?
= ¿Qué pasa en el quiosco?
< People dance the tango. Quite ordinary people. There is a man from the gas board.
= Hay gente que baila el tango. Gente de lo más corriente. Hay uno de la compañía del gas.
< I sit behind a newspaper and watch. It has been the same newspaper for two years.
= Yo me siento tras un periódico y miro. Es el mismo periódico desde hace dos años.
< They shut their eyes and walk backwards, trusting somebody. I find it perfectly scandalous. I never miss it.
= Cierran los ojos y andan hacia atrás, fiándose de otro. Me parece un escándalo. No me pierdo uno.
? Why not join in? [1]
= ¿Por qué no se anima?
  < I do not do things that I am not already good at. It has saved a great deal of time.
  = No hago nada que no sepa hacer ya. Me ha ahorrado muchísimo tiempo.
? Your foot's tapping, isn't it? [2]
= Está moviendo el pie, ¿a que sí?
  < That is speculation. It is also the left one.
  = Eso es una conjetura. Y es el izquierdo.

chapter 4
< My husband asked me to dance at every wedding for thirty-four years.
= Mi marido me sacó a bailar en todas las bodas durante treinta y cuatro años.
< I said "the next one". He would bow, and go and dance with an aunt.
= Yo decía «la próxima». Él hacía una reverencia y se iba a bailar con alguna tía.
> What was he like?
= ¿Cómo era él?
< Arthur tuned pianos. He was late for everything and pleased by everything. I have never met a worse witness.
= Arthur afinaba pianos. Llegaba tarde a todo y todo le encantaba. No he conocido peor testigo.
< He died three years ago in March. He was early, for once.
= Murió hace tres años, en marzo. Por una vez, se adelantó.
? I'm so sorry. [1]
= Lo siento muchísimo.
  < Thank you. You did not say "passed". He was not an examination.
  = Gracias. Y gracias por no decir que «nos dejó». No fue por gusto.
? He kept asking, though. [2]
= Pero él siguió insistiendo.
  < Two hundred and six times. He said that he liked the way I refused.
  = Doscientas seis veces. Decía que le gustaba mi manera de negarme.
< My niece says that it is time I gave his coats to charity. She has left bags, in a marked manner.
= Mi sobrina dice que ya va siendo hora de donar sus abrigos. Ha dejado unas bolsas, con toda la intención.
? There's no hurry. [1]
= No hay prisa.
  < The moths have taken a different view.
  = Las polillas sostienen otro criterio.
? I'll keep you company. [2]
= Yo le hago compañía.
  < I should like that. You may go in my cardigan pocket, with the peppermints.
  = Me agradaría. Irá usted en el bolsillo de la rebeca, con los caramelos de menta.
< I am going up. One must go through the pockets; he once left a metronome in one. @gate
= Voy a subir. Hay que revisar los bolsillos; una vez se dejó un metrónomo en uno.
< Eleven handkerchiefs, a tuning fork, and something that I wish to put before you.
= Once pañuelos, un diapasón y algo que deseo someter a su consideración.

chapter 5
< #3
< "Academia Quiroga. Ten lessons in the Argentine tango. Mrs V. Ashworth and guest. Paid."
= «Academia Quiroga. Diez clases de tango argentino. Sra. V. Ashworth y acompañante. Pagado».
> He bought you lessons.
= Le compró unas clases.
< And never dared to give them to me. He knew what I should say.
= Y nunca se atrevió a dármelas. Sabía lo que le iba a contestar.
< "And guest." He did not even presume to put his own name.
= «Y acompañante». Ni siquiera se permitió poner su nombre.
? Is it still valid? [1]
= ¿Sigue siendo válido?
  < There is no date of expiry. Shockingly drafted.
  = No consta caducidad. Una redacción lamentable.
? This is the next one. [3]
= Esta es «la próxima».
  < That was a very improper remark, and I shall be thinking about it all night.
  = Esa observación ha sido muy improcedente, y voy a pensar en ella toda la noche.
? What will you do? [2]
= ¿Qué va a hacer?
  < I was brought up never to waste anything that has been paid for.
  = Me educaron para no desperdiciar nada que esté pagado.
< I shall attend once, to establish that it is not for me.
= Asistiré una vez, para dejar acreditado que no es lo mío.
< What does one wear? I have cardigans, and a robe.
= ¿Qué se pone una? Tengo rebecas y una toga.
? The robe. Definitely. [2]
= La toga. Sin duda.
  < It does swirl. I have often thought it wasted on fraud.
  = Vuelo tiene. Siempre pensé que se desaprovechaba con las estafas.
? Comfortable shoes. [1]
= Zapatos cómodos.
  < I have never owned any other kind. It is the secret of my severity.
  = No he tenido otros en mi vida. Es el secreto de mi firmeza.

chapter 6
< I have been. The teacher is a Señora Quiroga, eighty years old and made of wire.
= Ya he ido. La profesora es una tal señora Quiroga, de ochenta años y hecha de alambre.
< I was issued with the man from the gas board. His name is Colin.
= Me han adjudicado al de la compañía del gas. Se llama Fermín.
> And how did it go?
= ¿Y qué tal ha ido?
< Colin indicated that I should step back. I asked on what grounds.
= Fermín me indicó que diera un paso atrás. Le pregunté en qué se fundaba.
< He indicated again. I considered it, and found against him.
= Volvió a indicarlo. Lo estudié y fallé en su contra.
? Is Colin all right? [2]
= ¿Fermín está bien?
  < The nail is expected to grow back.
  = Se espera que la uña vuelva a crecer.
? Everybody starts badly. [1]
= Todo el mundo empieza mal.
  < I have never been everybody. It is very crowded.
  = Yo nunca había sido todo el mundo. Hay muchísima gente.
< The señora says that it is like steering a courthouse.
= Dice la señora que es como sacar a bailar al Palacio de Justicia.
< But there were four steps, near the end, when I forgot to object. And I laughed. Aloud.
= Pero hubo cuatro pasos, hacia el final, en que olvidé protestar. Y me reí. En voz alta.
? I wish I'd heard it. [2]
= Ojalá lo hubiera oído.
  < It was rusty. A man looked at the radiator.
  = Sonó a óxido. Un señor miró el radiador.
? That's wonderful. [1]
= Eso es estupendo.
  < So I thought, as far as the bus stop.
  = Eso pensé yo, hasta la parada del autobús.
< Then I thought: I must tell Arthur. Excuse me. I find that I must adjourn. @gate
= Luego pensé: tengo que contárselo a Arthur. Discúlpeme. Debo suspender la vista.
< I have reached a verdict. I should be obliged if you did not argue.
= He llegado a un veredicto. Le agradecería que no lo discutiera.
< I am in the tea shop opposite the academy, not going in. It is raining, which I consider proper.
= Estoy en el salón de té de enfrente de la academia, no entrando. Llueve, lo cual estimo procedente.

chapter 7
< #4
< It took four steps to make me happy. Four. I could have given him that at any time.
= Bastaron cuatro pasos para hacerme feliz. Cuatro. Pude habérselos dado en cualquier momento.
< I refused him two hundred and six times, for fear of looking foolish. And then I gave them to Colin.
= Le dije que no doscientas seis veces por miedo al ridículo. Y voy y se los doy a Fermín.
< I find the accused guilty. She is not to enjoy it now. I shall not go back.
= Declaro culpable a la acusada. No le corresponde disfrutarlo ahora. No volveré.
? Objection. [2]
= Protesto.
  < I asked you not to. Nobody has ever taken so little notice of me. Go on.
  = Le pedí que no lo hiciera. Nadie me había hecho nunca tan poco caso. Continúe.
? That's a harsh sentence. [1]
= Es una pena muy dura.
  < I know the defendant. She has had every advantage.
  = Conozco a la acusada. Ha tenido todas las facilidades.
> Who spoke for the defence?
= ¿Quién ha ejercido la defensa?
< Nobody. It was a short hearing, at about four in the morning.
= Nadie. Fue una vista breve, hacia las cuatro de la madrugada.
< And I was judge, prosecutor and a relative of the victim. Oh, dear. It would never stand up.
= Y yo era jueza, fiscal y pariente de la víctima. Vaya por Dios. Eso no se sostiene.
? I'll take the case. [2]
= Yo llevo el caso.
  < You have no qualifications whatever. I am absurdly glad.
  = Carece usted de toda titulación. Me alegro de un modo absurdo.
? Then it's a mistrial. [1]
= Entonces el juicio es nulo.
  < Thirty-one years, and I am overturned in a tea shop.
  = Treinta y un años, y me revocan en un salón de té.

chapter 8
< Very well. The appeal is heard. There is only one exhibit, and I have it in my handbag.
= Está bien. Se admite el recurso. Solo hay una prueba, y la llevo en el bolso.
> When did he buy it?
= ¿Cuándo lo compró?
< Years ago, I assumed. The stamp is smudged. One moment; I shall borrow the waitress's eyes.
= Hace años, supuse. El sello está borroso. Un momento; voy a pedirle los ojos a la camarera.
< The ninth of February. Three years ago.
= Nueve de febrero. De hace tres años.
? Five weeks before. [1]
= Cinco semanas antes.
  < Yes. I can count, thank you. I wish that I could not.
  = Sí. Sé contar, gracias. Ojalá no supiera.
? Did he know by then? [2]
= ¿Él ya lo sabía?
  < Since January. We both did.
  = Desde enero. Lo sabíamos los dos.
< He could not manage our stairs by February. The academy is on the third floor.
= En febrero ya no podía con nuestra escalera. La academia está en un tercero.
< He told me that he had gone out for a bun. He was gone for four hours. I was extremely sharp with him.
= Me dijo que había salido a por un bollo. Tardó cuatro horas. Le reñí muchísimo.
< It was not even a good bun. I have been holding that bun against him for three years.
= El bollo ni siquiera era bueno. Llevo tres años guardándole rencor por ese bollo.
? He never meant to be the guest. [2]
= El acompañante no iba a ser él.
  < Counsel is leading the witness. Counsel is also, I think, right.
  = La defensa sugiere la respuesta. La defensa, me temo, tiene razón.
? There's a witness. [1]
= Hay una testigo.
  < Made of wire. Yes. She has been looking at me oddly since I gave my name.
  = De alambre. Sí. Me mira raro desde que di mi nombre.
< I am going to examine Señora Quiroga. Somebody else may have this scone. @gate
= Voy a interrogar a la señora Quiroga. Que se coma otro este bizcocho.
< The witness was most forthcoming. I have had to sit on the stairs. On his stairs.
= La testigo ha colaborado plenamente. He tenido que sentarme en la escalera. En su escalera.

chapter 9
> What did she tell you?
= ¿Qué le ha contado?
< He rested on every landing. He tuned her piano while he got his breath. Then he left instructions.
= Descansó en cada rellano. Le afinó el piano mientras recobraba el aliento. Luego dejó instrucciones.
< "She'll find it in about three years, when they make her do the coats."
= «Lo encontrará dentro de unos tres años, cuando la obliguen a sacar los abrigos».
< "She'll come once, enjoy it, and punish herself. When she comes back to cross-examine you, tell her this."
= «Vendrá una vez, le gustará y se castigará. Cuando vuelva a interrogarla, dígale esto».
? He knew you by heart. [2]
= Se la sabía de memoria.
  < It is most annoying to be so thoroughly loved by somebody who could not find his own hat.
  = Es muy irritante que la quiera a una tan a fondo alguien incapaz de encontrar su sombrero.
? Tell her what? [1]
= ¿Que le dijera qué?
  < I am coming to it. I am looking for one of the eleven handkerchiefs.
  = A eso voy. Estoy buscando uno de los once pañuelos.
< "I never minded, Viv. I only asked so that everybody would see who I'd come with." @voice
= «Nunca me importó, Viv. Solo te sacaba para que todos vieran con quién había venido».
< And then: "For heaven's sake don't make her follow. Teach her to lead."
= Y luego: «Y, por Dios, no la haga dejarse llevar. Enséñele a llevar».
? The defence rests. [1]
= La defensa ha terminado.
  < Appeal allowed. Conviction quashed. The prisoner is free to go, and does not quite know where.
  = Se estima el recurso. Se anula la condena. La reclusa queda libre y no sabe muy bien adónde ir.
? I'd have liked him [3] : I wish I'd met him. I'd like to thank him.
= Me habría caído bien : Ojalá lo hubiera conocido. Me gustaría darle las gracias.
  < He would have liked you. He would have lent you something and forgotten.
  = Usted le habría gustado. Le habría prestado algo y se le habría olvidado.
< There are nine lessons left. The next begins in five minutes. I am going up. @gate
= Quedan nueve clases. La próxima empieza en cinco minutos. Subo.
< Why did nobody tell me that one of the two gets to decide?
= ¿Por qué no me dijo nadie que uno de los dos decide?

chapter 10
< #5
< I am magnificent. Colin goes backwards like a lamb. He says that he has never felt so safe.
= Soy magnífica. Fermín retrocede como un corderito. Dice que nunca se había sentido tan seguro.
> So leading is giving orders?
= ¿Llevar es dar órdenes?
< So I supposed. It turns out to be listening very hard, and then making up one's mind.
= Eso creía. Resulta que consiste en escuchar con mucha atención y luego decidirse.
< I have been doing the tango for thirty-one years, sitting down.
= Llevo treinta y un años bailando el tango sentada.
? Any mistakes? [1]
= ¿Algún error?
  < Dozens. I steered him into a fern. I am bad at something, and the sky has stayed up.
  = A docenas. Lo he metido en un helecho. Se me da mal una cosa, y el cielo sigue en su sitio.
? You're laughing in that one. [2]
= En esa se está riendo.
  < It happens constantly now. The cat has asked to be rehoused.
  = Ahora me pasa sin cesar. El gato ha solicitado el traslado.
< On Thursday I went to the bandstand and put the newspaper in the bin. The government in it had fallen anyway.
= El jueves fui al quiosco y tiré el periódico. De todos modos, aquel gobierno ya había caído.
< You, incidentally, are still awaiting sentence. I keep finding that I need to hear more.
= Usted, por cierto, sigue pendiente de sentencia. Siempre descubro que me falta oír algo más.
< The señora has entered me for the winter ball. I have bought a dress. You may guess the colour.
= La señora me ha inscrito en el baile de invierno. Me he comprado un vestido. Le permito adivinar el color.
? Navy? [1]
= ¿Azul marino?
  < You wound me.
  = Me ofende usted.
? It's red, isn't it? [2]
= Es rojo, ¿verdad?
  < Who has been talking?
  = ¿Quién se ha ido de la lengua?
< It is scarlet to the floor. It is an offence against public order.
= Es rojo hasta los pies. Es un delito contra el orden público.

chapter 11
< The night of the ball. There are three hundred people, and I have sentenced at least two.
= Noche del baile. Hay trescientas personas y he condenado al menos a dos.
< Colin has been sick in the cloakroom, and reports that he is now at his best.
= Fermín ha pasado un mal rato en el guardarropa y comunica que ya está en plena forma.
< My knees have asked for an adjournment.
= Mis rodillas solicitan un aplazamiento.
? Denied. [2]
= Denegado.
  < Quite right. You have picked it up very quickly.
  = Muy bien dicho. Ha aprendido usted deprisa.
? You could dance the next one. [1]
= Puede bailar la próxima.
  < Oh, that was wicked. That was exactly what was needed.
  = Qué maldad. Era justo lo que hacía falta.
< I have his tuning fork in my sleeve. They are calling my number. This one, Arthur. @gate
= Llevo su diapasón en la manga. Anuncian mi número. Esta, Arthur.
< Three minutes and ten seconds. I shut my eyes for part of it, which a leader must never do.
= Tres minutos y diez segundos. Cerré los ojos un rato, cosa que quien lleva no debe hacer jamás.
< #6
> You look magnificent.
= Está usted espléndida.
< We came eleventh of twelve. I have never been so proud of anything, and I have been in the law reports.
= Undécimos de doce. Nunca he estado tan orgullosa de nada, y eso que he sentado jurisprudencia.
< The piano was very slightly flat. I thought: he would have hated that. And it did not hurt. It was company.
= El piano estaba un pelín bajo. Pensé: qué rabia le habría dado. Y no dolió. Me hizo compañía.
? Who came twelfth? [1]
= ¿Quién quedó último?
  < One of the two I sentenced. He sent over a sherry.
  = Uno de mis dos condenados. Me ha mandado un jerez.
? Two hundred and seven. [2]
= Doscientas siete.
  < And the answer was yes. Let the record show it.
  = Y la respuesta fue que sí. Que conste en acta.

chapter 12
< There remains a point of construction. The voucher says "and guest".
= Queda una cuestión de interpretación. El vale dice «y acompañante».
< Colin was supplied by the house. In law, therefore, the guest's ten lessons are untouched.
= A Fermín lo puso la casa. En derecho, pues, las diez clases del acompañante están intactas.
> Did you have somebody in mind?
= ¿Ha pensado en alguien?
< I have a person before me who is still awaiting sentence.
= Tengo ante mí a una persona pendiente de sentencia.
< You have been impertinent, persistent, and kinder than the case required. Have you anything to say?
= Ha mostrado usted impertinencia, tenacidad y más bondad de la que el caso exigía. ¿Tiene algo que alegar?
? I have two left feet. [1]
= Tengo dos pies izquierdos.
  < I shall be deciding where they go.
  = Ya decidiré yo dónde los pone.
? I'd do it all again. [2]
= Volvería a hacerlo.
  < No remorse. Excellent.
  = Sin arrepentimiento. Excelente.
? May I have this dance? [3]
= ¿Me concede este baile?
  < This one. And, I rather think, the next one too.
  = Este. Y me parece que el próximo también.
< Ten Tuesdays, with dinner to follow. No prospect of early release.
= Diez martes, con cena a continuación. Sin posibilidad de libertad anticipada.
? I won't appeal. [1]
= No pienso recurrir.
  < On the contrary, you appeal a good deal. That was a joke. I do those now.
  = Hace bien: el tribunal está comprado. Eso era un chiste. Ahora los hago.
? Is that the maximum? [2]
= ¿Es la pena máxima?
  < It may be extended for good behaviour.
  = Puede ampliarse por buena conducta.
< Eight o'clock. I shall be the one in the public offence. Yours, and I do not use the word loosely, Viv. @voice
= A las ocho. Seré la del delito rojo. Y apeo el usted. Tuya, y no empleo la palabra a la ligera, Viv.
