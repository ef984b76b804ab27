character 48 Tallulah
open
< Hey there. Pardon any typos, I'm upside down.
= Buenas. Perdona las erratas, que estoy cabeza abajo.
< There. Right way up. No, here we go again.
= Ya. Del derecho. No, espera, otra vez.

chapter 1
< I inspect roller coasters. This is me fresh off six loops, wondering if I left the iron on.
= Inspecciono montañas rusas. Esta soy yo recién bajada de seis rizos, pensando si desenchufé la plancha.
< #1
? You look a little bored. [1]
= Tienes cara de aburrirte.
  < Sugar, it's like tasting pie for a living. I'm on pie three thousand.
  = Cielo, es como vivir de catar tartas. Voy por la tres mil.
? I'd be screaming my head off. [2]
= Yo iría gritando sin parar.
  < Would you? Lord, I'm jealous as a cat outside a fish shop.
  = ¿Sí? Señor, qué envidia. Como un gato ante la pescadería.
< I haven't screamed in four years. Other folks feel terror. I feel bolt 58 wanting a quarter turn.
= Llevo cuatro años sin gritar. La gente siente pánico. Yo siento que al perno 58 le falta un cuarto de vuelta.
? BOO! [2]
= ¡BU!
  < That was real sweet. Your second O is a little loose.
  = Qué detalle. Llevas la U un poco floja.
? Do you miss it? [1]
= ¿Lo echas de menos?
  < Like a tooth. I keep poking where it was.
  = Como una muela. No paro de tocar el hueco.
< Here's next week's list. Teacups, teacups, log flume, and... well, I'll be dipped. I need a minute. @gate
= Ha llegado la lista de la semana. Tacitas, tacitas, troncos y... que me aspen. Necesito un minuto.
< Drove all night. They've sent me to the Old Rattler. They've sent me HOME. @voice
= He conducido toda la noche. Me mandan a la Vieja Cascabel. Me mandan a CASA.

chapter 2
< #2
< That's her, behind the balloons. Built 1931, all cypress. I was eight, with biscuits in my shoes to make the height.
= Esa es ella, detrás de los globos. De 1931, toda de ciprés. Yo tenía ocho años y panecillos en los zapatos para dar la talla.
> Did you scream?
= ¿Y gritaste?
< They heard it in Texas. A man's hens quit laying.
= Se oyó en Texas. A un señor le dejaron de poner las gallinas.
< Mr. Thibodeaux saw the crumbs, and rode beside me with his arm across. He still runs her. He's got awful thin.
= El señor Thibodeaux vio las migas y subió a mi lado, sujetándome con el brazo. Aún la lleva él. Está muy flaco.
? Is he ill? [1]
= ¿Está enfermo?
  < Says he's fine. Has bags under his eyes you could take on a cruise.
  = Dice que está bien. Tiene unas ojeras como para ir a la compra con ellas.
? He must be proud of you. [2]
= Estará orgulloso de ti.
  < He looked at my badge and had to sit down. I reckon that's pride.
  = Vio mi placa y tuvo que sentarse. Será el orgullo, digo yo.
> And how is the Rattler?
= ¿Y cómo está la Cascabel?
< Took one lap. There's a hush in turn three where there ought to be a creak. I'm going under with a lamp. @gate
= He dado una vuelta. En la curva tres hay un silencio donde tocaba un crujido. Bajo a mirar con un farol.
< I pushed a pencil into the main post. I didn't get the pencil back.
= He clavado un lápiz en el poste maestro. No he recuperado el lápiz.

chapter 3
< I've been in the gear shed since midnight, doing the sums over, hoping I'm stupid.
= Llevo desde medianoche en la caseta de máquinas, repitiendo las cuentas, a ver si resulta que soy tonta.
< #3
> How bad is it?
= ¿Es muy grave?
< Soft as bread pudding, under nice fresh paint. And Saturday's the Crawfish Fair. The town lives off it all year.
= Blando como una torrija, bajo pintura nuevecita. Y el sábado es la Feria del Cangrejo. El pueblo vive de eso todo el año.
? Might it hold one weekend? [1]
= ¿No aguantaría un fin de semana?
  < Likely. I've been sitting here an hour hating the word "likely".
  = Probablemente. Llevo una hora aquí sentada odiando esa palabra.
? You already know what to do. [2]
= Ya sabes lo que toca.
  < I do. I was hoping you'd be dumber.
  = Lo sé. Confiaba en que tuvieras menos luces.
? Think of the biscuits [3] : Some kid is putting biscuits in her shoes right now. You're the arm across.
= Piensa en los panecillos : Alguna cría se está metiendo panecillos en los zapatos. Ahora el brazo eres tú.
  < Well, that went in like the pencil.
  = Vaya. Eso ha entrado como el lápiz.
< Red tag's on the gate. Signed my whole name. Now I'm going to go get breakfast in this town. @gate
= Precinto rojo en la verja. Firmado con nombre y apellidos. Y ahora, a desayunar en este pueblo.
< They gave me my tea HOT, and with no sugar. I've known that waitress since I was baptized.
= Me han puesto el té SIN AZÚCAR. Esa camarera estuvo en mi bautizo.

chapter 4
< #4
< Three people have blessed my heart. Down here that's about like a brick through the window.
= Ya van tres que me dicen «que Dios te lo pague». Aquí eso equivale a un ladrillazo.
? They can hate you and be alive. [2]
= Te odian, pero enteros.
  < I ought to have that put on the truck.
  = Debería rotularlo en la camioneta.
? Steal some sugar. [1]
= Roba un azucarillo.
  < They took it off the table. They took it off the NEXT table.
  = Los han quitado de mi mesa. Y de la de AL LADO.
< Oh no. Mr. Thibodeaux just walked in. He's taken his hat off. He's coming over.
= Ay, no. Acaba de entrar el señor Thibodeaux. Se quita el sombrero. Viene hacia aquí.
> I'm right here. Chin up.
= Aquí me tienes. La cabeza alta.
< He said, "Twelve hours, Tallulah. I slept twelve hours." Loud, so the kitchen heard.
= Ha dicho: «Doce horas, Tallulah. He dormido doce horas». Bien alto, que lo oyera la cocina.
< Two years he's lain awake hearing turn three. Too scared to look, so he painted. He wrote and asked for me by name.
= Dos años en vela oyendo la curva tres. Le daba miedo mirar, así que pintaba. Fue él quien pidió que me mandaran.
? He should have spoken up. [1]
= Tendría que haberlo dicho.
  < He should, and it's going in my report. He spelled his name for me.
  = Sí, y constará en el informe. Él mismo me ha deletreado el apellido.
? He knew you'd tell the truth. [2]
= Sabía que dirías la verdad.
  < Said I was the only one who loved her enough to shut her.
  = Dice que era la única que la quería tanto como para cerrarla.
< It's gone quiet as a possum in here. Now the man from the sawmill's standing up.
= Se ha hecho un silencio de misa. Ahora se levanta el del aserradero.
< He said, "How many planks?" I said six thousand. And somebody slid me the sugar.
= Ha dicho: «¿Cuántos tablones?». Seis mil, le digo. Y alguien me ha acercado el azúcar.

chapter 5
< Whole town's hammering. Everybody signs a plank. I've failed the mayor's twice and it was a pleasure.
= Todo el pueblo a martillazos. Cada cual firma un tablón. El del alcalde lo he suspendido dos veces, con gusto.
? Put my name on one [3] : Put my name on one. Wherever you need holding up most.
= Pon mi nombre en uno : Pon mi nombre en uno. Donde más falta te haga un apoyo.
  < Turn three. I did it Tuesday. I was working up to telling you.
  = Curva tres. Lo puse el martes. Estaba reuniendo valor para decírtelo.
? Send me a hammer. [1]
= Mándame un martillo.
  < I've seen how you type. I'll sign one for you.
  = He visto cómo tecleas. Ya te firmo yo uno.
< Last plank goes in tonight. Then some stranger with a clipboard gets to tell ME if she's sound. Is this how I make people feel? @gate
= Esta noche va el último tablón. Luego un extraño con carpeta me dirá a MÍ si es segura. ¿Esto les hago yo a los demás?
< She passed. Then I inspected the inspector, and he passed too. They've saved me the front seat.
= Aprobada. Luego inspeccioné al inspector, y aprobó también. Me guardan el primer asiento.
< What if I go over that hill and it's just bolts?
= ¿Y si paso la cuesta y solo hay pernos?
? Leave the clipboard. [2]
= Deja la carpeta en tierra.
  < Without it I'm only a passenger. Lord. I'd be a PASSENGER.
  = Sin ella no soy más que una pasajera. Señor. Sería una PASAJERA.
? Then they're very good bolts. [1]
= Pues serán unos pernos estupendos.
  < They are. There's not a one I need to listen to. Huh.
  = Lo son. No tengo que estar pendiente de ninguno. Anda.
< Mr. Thibodeaux's holding my clipboard. And he wants my phone too. Click, click, click... @gate
= El señor Thibodeaux se queda mi carpeta. Y quiere también el móvil. Clac, clac, clac...
< Somebody call Texas and apologize. @voice
= Que alguien llame a Texas y pida perdón.

chapter 6
< #5
> You screamed!
= ¡Has gritado!
< From the top clear to the gift shop. I've got a voice like a rusty gate and I've swallowed a moth.
= Desde arriba hasta la tienda de recuerdos. Tengo voz de bisagra y me he tragado una polilla.
< Turns out I can't be scared for fun till I'm done being scared for everybody else.
= Resulta que no puedo asustarme por gusto hasta que acabo de asustarme por los demás.
< Now here's a funny thing. I've got that top-of-the-hill feeling again, and I'm sitting in a parked truck.
= Y fíjate qué cosa. Vuelvo a sentir lo de lo alto de la cuesta, y estoy en una camioneta aparcada.
? Could be the moth. [1]
= Será la polilla.
  < It's not the moth. It does it when you write.
  = No es la polilla. Me pasa cuando escribes.
? Hands up, then [3] : I feel it too. Hands up, Tallulah. Here comes the drop.
= Pues manos arriba : Yo también lo siento. Manos arriba, Tallulah, que viene la bajada.
  < Oh, mercy. I haven't inspected you one bit, and I'm getting on anyhow.
  = Ay, madre. No te he inspeccionado nada y me voy a subir igual.
< I've got the Port Alba teacups on Friday. Night market after? Ice cream, at ground level?
= El viernes me tocan las tacitas de Puerto Alba. ¿Mercado nocturno después? ¿Helado, a ras de suelo?
? Is there a height limit? [2]
= ¿Hay estatura mínima?
  < If you come up short, I know a trick with baked goods.
  = Si no llegas, me sé un truco con bollería.
? It's a date. [1]
= Tenemos una cita.
  < Signed and stamped. Green tag.
  = Firmada y sellada. Etiqueta verde.
< And if you hear a holler when you come round the corner, don't fret. That's just me, glad. @voice @gate
= Y si oyes un alarido al doblar la esquina, no te apures. Soy yo, que me alegro.
< Those teacups go FOUR miles an hour, and I hollered like a freight train. You brought me a napkin.
= Esas tacitas van a SEIS por hora y chillé como un tren de carga. Me trajiste una servilleta.

chapter 7
> You frightened the balloon man.
= Asustaste al de los globos.
< He's fine, he's landed. Trouble is, I've got to write it up, and my pen wrote "Whee".
= Está bien, ya ha aterrizado. Lo malo es que tengo que hacer el informe, y el boli ha puesto «Yujú».
? That's a fair report. [2]
= Es un informe justo.
  < My boss stapled a question mark to it.
  = El jefe le ha grapado un interrogante.
? Put "safe". [1]
= Pon «segura».
  < Is it, though? I was so busy being HAPPY that I never looked!
  = ¿Y lo es? ¡Estaba tan CONTENTA que ni miré!
< Four years I was numb as a boot, and never missed a bolt. Now I'm having fun, and I can't hear a thing over myself.
= Cuatro años insensible como una bota, y no se me escapó un perno. Ahora me divierto, y con mis gritos no oigo nada.
? You can do both [3] : Scream AND listen. You can do both.
= Se puede todo a la vez : Grita Y escucha. Se puede todo a la vez.
  < Like whistling with a mouthful of crackers. I'll try, sugar. For you I'd try.
  = Como silbar con la boca llena. Lo intentaré, cielo. Por ti lo intento.
? Take a week off. [2]
= Tómate una semana libre.
  < I did. I inspected a porch swing. Twice.
  = Me la tomé. Inspeccioné un columpio. Dos veces.
? Wear earplugs. [1]
= Ponte tapones.
  < Then all I'd hear is my own heart. And that's mostly you, lately.
  = Entonces solo oiría mi corazón. Y ahí últimamente sales mucho tú.
< They're giving me one more try. The Caterpillar, Saturday noon. If I can't call it straight, I hand in the badge.
= Me dan una última oportunidad. La Oruga, el sábado a mediodía. Si no sé juzgarla como es debido, entrego la placa.
< Or I go numb again, and never miss a bolt. Trouble is, sugar, I can't feel you from in there. @gate
= O vuelvo a ser de corcho y no se me escapa un perno. Lo malo, cielo, es que desde ahí dentro no te noto a ti.
< It's crawling with five-year-olds. And one little girl's leaving crumbs.
= Está llena de críos de cinco años. Y una va dejando migas.

chapter 8
> Crumbs? From her SHOES?
= ¿Migas? ¿De los ZAPATOS?
< Whole sandwiches. She's got ham clear up to the ankle. She looked me dead in the eye and said, "I'm tall." I had to go study a bush.
= Bocadillos enteros. Lleva jamón hasta el tobillo. Me miró a los ojos y dijo: «Soy alta». Tuve que irme a mirar un arbusto.
? Let her ride! [2]
= ¡Déjala subir!
  < The sign says, "or beside a grown-up". Well, I'm a grown-up. It's on my badge.
  = El cartel dice «o junto a una persona adulta». Pues yo soy adulta. Lo pone en mi placa.
? Rules are rules. [1]
= Las normas son las normas.
  < They are. And there's one on that sign that says "or beside a grown-up". I wrote it.
  = Lo son. Y hay una en el cartel que dice «o junto a una persona adulta». La escribí yo.
< So I'm getting on. Front car, my arm across her. She smells of mustard.
= Así que subo. Primer coche, sujetándola con el brazo. Huele a mostaza.
< They're counting us down. I could ride this numb, or ride it with you in my head. I've got till "one" to pick. @gate
= Ya cuentan hacia atrás. Puedo subir de corcho o subir contigo en la cabeza. Tengo hasta el uno para elegir.
< First lap I screamed. Second lap I screamed. Third lap I screamed, "STOP THE RIDE."
= Primera vuelta, grité. Segunda vuelta, grité. En la tercera grité: «¡PARAD ESTO!».

chapter 9
> What was it?
= ¿Qué pasaba?
< Bearing in the fourth leg. A little bitty "eee". I heard it right underneath my own "eee". @voice
= Un rodamiento de la cuarta pata. Un «iii» chiquitito. Lo oí justo debajo de mi propio «iii».
< So I had it backwards. I never did need to be numb. I need somebody to look after in the next seat. Then I'm all ears.
= Así que lo tenía al revés. No me hacía falta ser de corcho. Me hace falta alguien a quien cuidar en el asiento de al lado.
? You keep the badge! [1]
= ¡Te quedas la placa!
  < Boss wrote "Whee" across my file himself. In triplicate.
  = El jefe puso «Yujú» en mi expediente. Por triplicado.
? And the little girl? [2]
= ¿Y la niña?
  < Tells everybody that she broke it, from being so tall.
  = Va contando que la rompió ella, de lo alta que es.
< Had it fixed by four, and she got her ride. I measured her after. She'd grown half an inch on that last hill. I'd swear to it.
= A las cuatro estaba arreglada, y dio su vuelta. Luego la medí. Había crecido un centímetro en la última cuesta. Lo juraría.
< And I've asked for the Port Alba district. It's flat and it's damp. It's got eleven rides, and one person.
= Y he pedido la zona de Puerto Alba. Es llana y húmeda. Tiene once atracciones y una persona.
? My arm goes across [3] : Next time, my arm goes across you.
= Esta vez te sujeto yo : La próxima vez, te sujeto yo a ti.
  < Nobody's done that since I was eight. I'd best put biscuits in my shoes.
  = Eso no me lo hace nadie desde los ocho años. Me pondré panecillos en los zapatos.
? Welcome home. [2]
= Ya estás en casa.
  < Say it slower, so I can hear if anything rattles. ...Not a thing.
  = Dilo más despacio, a ver si algo tintinea. ...Nada de nada.
? Which person? [1]
= ¿Qué persona?
  < The one asking fool questions with their hands up.
  = La que hace preguntas bobas con las manos en alto.
< So I'm not picking. I'm keeping the bolts and you. Front car, Saturday, right up next to me. You put your hands up. @voice @gate
= Así que no elijo: me quedo con los pernos y contigo. Primer coche, el sábado, pegadita a ti. Tú sube las manos.
< You put your hands up for the whole ride. It does three miles an hour. I'm moving to this town before you sober up.
= Subiste las manos toda la vuelta. Va a cinco por hora. Me mudo a esta ciudad antes de que se te pase.

chapter 10
> Have you found a place?
= ¿Has encontrado piso?
< I've failed sixteen. One had a soft joist. One had a hard landlord.
= Llevo dieciséis suspensos. Uno tenía una viga blanda. Otro, un casero duro.
< One was just fine, and I stood there hunting for what was wrong till they switched the lights off.
= Uno estaba bien, y me quedé buscándole el fallo hasta que apagaron la luz.
? Which one was fine? [2]
= ¿Cuál estaba bien?
  < Second floor on Tram Street, over the key-cutter's. It has a window seat. I knocked on it. It knocked back.
  = Un segundo en la calle del Tranvía, encima del cerrajero. Tiene un banco en la ventana. Le di un golpecito. Me contestó.
? You're hard to please. [1]
= Qué difícil eres.
  < I'm not, sugar. I'm easy to please. I just can't seem to sign for it.
  = Qué va, cielo. Me conformo con nada. Lo que no me sale es firmarlo.
< Four years of motels. My toothbrush has never been out of its bag.
= Cuatro años de moteles. Mi cepillo de dientes no ha salido del neceser.
< What if I set it in a cup, and it just stays there? Night after night? Doing nothing?
= ¿Y si lo pongo en un vaso y ahí se queda? ¿Noche tras noche? ¿Sin hacer nada?
? Hands up, Tallulah [3] : It's only another drop. Hands up.
= Manos arriba, Tallulah : Es una bajada como otra cualquiera. Manos arriba.
  < A flat one. Lord. Those never did have a bottom. ...Pass me that pen.
  = Y llana. Señor. Esas son las que no tienen fondo. ...Pásame el boli.
? Put the cup by the window. [2]
= Pon el vaso en la ventana.
  < So it's got a view. That's real thoughtful. You'd be surprised how few folks consider the toothbrush.
  = Para que tenga vistas. Qué detalle. No sabes la poca gente que piensa en el cepillo.
? Rent it for a week. [1]
= Alquílalo una semana.
  < That's a motel. With stairs.
  = Eso es un motel. Con escaleras.
< I signed. Second floor, Tram Street, over the key-cutter's. Green tag on the door.
= He firmado. Un segundo en la calle del Tranvía, encima del cerrajero. Etiqueta verde en la puerta.
< First night tonight. I've got a chair, a cup and a lamp shaped like a duck. @gate
= Hoy es la primera noche. Tengo una silla, un vaso y una lámpara con forma de pato.
< It's three a.m. and I'm in my truck. The engine's running.
= Son las tres de la mañana y estoy en la camioneta. Con el motor en marcha.

chapter 11
> Where are you going?
= ¿Adónde vas?
< No place. That's the trouble. It's real nice up there. No ice machine. No fella in 12 arguing with a weather map.
= A ningún sitio. Eso es lo malo. Se está bien ahí arriba. Ni máquina de hielo. Ni el de la 12 discutiendo con el mapa del tiempo.
< I lay there and listened, and it was all just fine. And my foot went looking for the gas.
= Me puse a escuchar, y todo estaba bien. Y el pie se me fue solo a buscar el acelerador.
? That's called quiet. [2]
= Eso se llama silencio.
  < It's got no bolts in it! How do folks hold it up?
  = ¡Si no lleva ni un perno! ¿Cómo lo aguanta la gente?
? Play some traffic. [1]
= Pon ruido de tráfico.
  < I tried. A car in it needed a new belt, and I got up to go and tell him.
  = Ya probé. Un coche pedía correa nueva, y me levanté a decírselo.
< It's the same as turn three, see. A hush where there ought to be a creak. I don't trust a place that doesn't say anything when I come in. @voice
= Es como la curva tres, ¿sabes? Un silencio donde tocaba un crujido. No me fío de un sitio que no dice nada cuando entro.
? Then come to my place. [2]
= Pues vente a la mía.
  < Yours has a gutter that hums. I've slept like a baby under that gutter. But it's yours, sugar. I've got to learn my own.
  = La tuya tiene un canalón que canta. Bajo ese canalón duermo como un tronco. Pero es tuyo, cielo. Tengo que aprenderme el mío.
? I'll come and sit with you. [3]
= Voy y me siento contigo.
  < In the truck, or on the one chair? ...Both. In that order. I'd move over for you if there was any over.
  = ¿En la camioneta o en la única silla? ...En las dos. Por ese orden. Te haría sitio, si quedara.
< I've had her in park for an hour. I'm not leaving, sugar. I just can't seem to switch her off.
= Llevo una hora en punto muerto. No me voy, cielo. Es que no consigo apagarla.
< Hang on. There's a parcel on the step. It's as long as I am, and it's come from Louisiana with seventeen stamps on it. @gate
= Espera. Hay un paquete en el portal. Es tan largo como yo y viene de Luisiana con diecisiete sellos.
< It's a plank.
= Es un tablón.

chapter 12
> Which plank?
= ¿Qué tablón?
< Turn three. Mr. Thibodeaux had one left over. The whole town's signed the underside.
= De la curva tres. Al señor Thibodeaux le sobró uno. Lo ha firmado el pueblo entero por debajo.
< He says, "This one never did sit right. I figured you'd miss it."
= Dice: «Este nunca asentó bien. Pensé que lo echarías de menos».
? What will you do with it? [1]
= ¿Qué vas a hacer con él?
  < It's a touch too wide for a shelf. It's just exactly right for a doorstep.
  = Para estante es un pelín ancho. Para umbral está clavado.
? He knows you. [2]
= Te conoce bien.
  < He rode next to me when I was eight and all biscuits. He knows what I sound like scared.
  = Subió a mi lado cuando yo tenía ocho años y era toda panecillos. Sabe cómo sueno asustada.
< So I laid it in the doorway, and stepped on it. Listen. "Eeerk." That's her! That's the Rattler, telling the whole street I'm home. @voice
= Así que lo puse en la puerta y lo pisé. Escucha esto. «Ñiiic». ¡Es ella! Es la Cascabel, contándole a toda la calle que he llegado.
< So I switched off the truck. The key-cutter came by with an oil can. I told him, "Sir, you oil that, and I'll bless your heart."
= Así que bajé a apagar la camioneta. Pasó el cerrajero con una aceitera. Le dije: «Caballero, como engrase eso, que Dios se lo pague».
? Did you sleep? [2]
= ¿Has dormido?
  < Twelve hours. Loud, so the kitchen could hear.
  = Doce horas. Y a todo volumen, que se enterara la cocina.
? And the toothbrush? [1]
= ¿Y el cepillo de dientes?
  < Sitting in its cup, looking out at the trams. I believe it's put on weight.
  = En su vaso, mirando pasar los tranvías. Yo diría que ha engordado.
> Can I come and see it?
= ¿Puedo ir a verlo?
< Well now. There's a rule. I've painted it on the door frame. "You must be this tall to come in."
= Pues verás. Hay una norma. La he pintado en el marco. «Estatura mínima para entrar».
? I'll bring biscuits. [2]
= Llevaré panecillos.
  < Bring them on a plate, this time. I've got a plate coming Thursday.
  = Esta vez, en un plato. El plato me llega el jueves.
? What if I'm too short? [1]
= ¿Y si no llego?
  < Then I'll hold you up to it. I've got the shoulders, and no shame.
  = Pues te levanto yo. Tengo hombros, y vergüenza ninguna.
? I'd be scared, too [3] : I'm scared of the flat ones, too. Shall we go together?
= A mí también me asusta : A mí también me asustan las llanas. ¿Subimos a la vez?
  < My arm across you, and yours across me. We won't be able to open the door. Sugar, we'll live on the doorstep.
  = Yo te sujeto a ti y tú a mí. No podremos abrir la puerta. Cielo, viviremos en el umbral.
< Don't you fret about the line. I put it down at your knee. I wasn't taking any chances. @voice
= Por la raya no te apures. La pinté a la altura de tu rodilla. No quise correr riesgos.
