character 0 Inés
retells 3

chapter 13
< Log, supplement. Was late back. Would be late again.
= Bitácora, anexo. Volví con retraso. Repetiría.
< One thing nags me. The chart does show an island out there. I'm going to look. @gate
= Me ronda una cosa. En la carta sí que sale una isla ahí fuera. Voy a mirar.
< Land. With a lifeguard's tower. I want you to stay calm.
= Tierra. Con torre de socorrista. Quiero que mantengas la calma.
< #6
? Is the sand pink? [1]
= ¿La arena es rosa?
  < Beige. At sunset, if you loved the man, pink.
  = Beis. Al atardecer, y queriéndole mucho, rosa.
? Tell me there's a goat. [2]
= Dime que hay una cabra.
  < I am looking at her. She is eating the chart.
  = La tengo delante. Se está comiendo la carta.
< No lemons, so I've planted a pip. In ten years he'll have been telling the truth.
= Limones no hay, así que he plantado una pepita. Dentro de diez años habrá dicho la verdad.
< It will need watering on Sundays. Bring ginger biscuits.
= Habrá que regarla los domingos. Trae galletas de jengibre.
