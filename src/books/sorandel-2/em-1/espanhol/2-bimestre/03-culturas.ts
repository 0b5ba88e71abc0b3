/*
 * Assembles a chapter on festivals and culture in Spanish-speaking countries, with its
 * explanations in Portuguese and its scenes mostly in Spanish. The reading moves from a table of
 * dates to a letter that shows what a visitor misses, and from there to the ideas of stereotype
 * and exoticism. The exercises then put those ideas to use: a brochure to be annotated, open
 * writing tasks, and quiz passages where the tempting answer is an outsider's first impression.
 * Everything is fixed data evaluated once on import, with the exercises from `games` placed ahead
 * of the brochure.
 */
import { callout, heading, markedText, source, table, topic } from '#book/write.ts';
import { c03 } from './lessons.ts';
import { games } from './pieces.ts';

export default topic({
  id: 'c03',
  title: 'Culturas dos Países Hispânicos',
  skills: ['ESP9'],
  reading: [
    'Yadira pregou um calendário na parede. “Em que dias o restaurante faz festa?” Wilmer marcou janeiro. Ela marcou junho. Itzel, uma professora mexicana que parou para pedir água, marcou novembro. Às sete da noite só sobravam quadradinhos em fevereiro.',
    table(
      ['Festa', 'Onde e quando', 'O que se guarda'],
      [
        '**Alasita**',
        'La Paz, Bolívia, a partir de 24 de janeiro',
        'Um desejo: compra-se em miniatura o que se quer ter no ano',
      ],
      [
        '**San Juan**',
        'Selva do Peru, 24 de junho',
        'O rio, e o [[juane|Arroz com frango, ovo e azeitona, cozido numa trouxa de folha.]]',
      ],
      ['**Día de Muertos**', 'México, 1º e 2 de novembro', 'A companhia de quem já morreu'],
      [
        '**Las doce uvas**',
        'Espanha, 31 de dezembro',
        'O fim do ano juntos: uma uva a cada badalada',
      ],
    ),
    'A terceira coluna não se vê na foto. Uma festa é **memória coletiva**: um grupo escolhe o que não quer perder e marca um dia para isso.',
    heading('O que a visita vê'),
    'Itzel seguiu viagem e mandou uma carta de Oaxaca.',
    callout(
      'Carta de Itzel',
      'En noviembre ponemos una mesa para los que ya no están. Mi abuelo tomaba café sin azúcar: le servimos café sin azúcar. Hay flores amarillas, pan [[dulce|doce]] y [[doce|doze]] velas. ¿Estamos tristes? Un poco. ¿Nos reímos? También.',
      'Un turista me preguntó dónde compré el [[disfraz|fantasia]]. Era mi vestido de domingo. Después dijo que los mexicanos no le tienen miedo a la muerte. Yo sí le tengo miedo, y mucho. Pero ese día no [[recordamos|lembramos]] la muerte. Recordamos **a** mi abuelo, que hacía trampa en las cartas, y **a** mi tía, que lo dejaba ganar.',
    ),
    source('Carta escrita para este livro.'),
    'O turista não quis ofender. Ele levou na mala um **estereótipo**, a ideia pronta que serve para todos e não conhece ninguém. Quando só interessa o que parece estranho, a festa vira **exotismo**: um espetáculo para quem olha, sem a razão de quem faz. A saída é a pergunta que Itzel esperava: [[¿Para quién es esa vela?|Para quem é essa vela?]]',
    'Agora olhe os dois **a** em negrito. O português diz “lembramos meu avô”; o espanhol põe um *a* antes de pessoas. E separe *doce velas* de *pan dulce*: só uma das duas coisas se come.',
    heading('Cada um trouxe uma coisa'),
    callout(
      'En la pared del comedor',
      'Yadira trajo una [[leyenda|lenda]] de la [[selva|floresta]], escrita a mano. Wilmer, un [[tejido|tecido]] que compró en la [[feria|feira]]. Ruperta, la vecina chilena, una foto de su [[isla|ilha]], Chiloé, donde llueve **más** que aquí. Keliane colgó una [[bandera|bandeira]]. [[Era la de su equipo de fútbol.|Era a do time de futebol dela.]]',
      '—¿Y eso es cultura? —preguntó Wilmer.',
      '—Ven un domingo y mira.',
    ),
    'Keliane tem razão. **Cultura** não é só o que tem cem anos e cabe num museu. É também o ônibus que se toma, a bebida que se toma (*tomar* serve para os dois) e o jeito de gritar gol. Na Bolívia, a Constituição reconhece **más de treinta** línguas oficiais. *Más* é mais; o nosso “mas” é *pero*. E os países vão sem artigo: *Bolivia, Chile, Perú*.',
    'À noite apareceu outra frase, escrita em volta de um prego:',
    callout(
      'Debajo de la mesa',
      '[[«Cinco países y una sola guitarra. Nadie durmió.»|Cinco países e um violão só. Ninguém dormiu.]]',
    ),
  ],
  activities: [
    ...games(c03),
    markedText('c03', {
      title: '🖍️ O folheto que Yadira corrigiu',
      instruction:
        'Uma agência inventada quer vender a festa de San Juan. Toque nos trechos marcados e leia o que Yadira escreveu a lápis.',
      text: [
        '¡Descubra [[un pueblo detenido en el tiempo]]! El 24 de junio, [[los nativos]] cocinan [[un plato extraño]] envuelto en hojas.',
        '[[Todos los peruanos]] se bañan en el río y bailan hasta la mañana. Llegue temprano y [[saque fotos de la gente]]: ¡es gratis!',
      ],
      notes: {
        'un pueblo detenido en el tiempo':
          'Temos farmácia, rádio e três grupos de mensagem. Parado no tempo está o folheto.',
        'los nativos': 'Quem cozinha é minha madrinha. Ela tem nome, e uma oficina de motos.',
        'un plato extraño':
          'Estranho para quem? Diga o que leva: arroz, frango, ovo, azeitona. Aí dá fome.',
        'Todos los peruanos':
          'O Peru também tem deserto, neve e praia. Muita gente nunca provou um juane.',
        'saque fotos de la gente':
          'Peça antes. E depois mande a foto: minha madrinha espera uma desde 2019.',
      },
    }),
  ],
  questions: [
    {
      ask: 'Invente um povoado e a festa dele. Conte em espanhol, em seis frases, o que um turista vê e, na última, o que os moradores guardam nesse dia.',
      hint: 'O turista veria “Todos caminan hacia atrás, con zapatos viejos”. A última frase explicaria por quem. Decida primeiro o que não se quer perder; a parte estranha vem depois.',
    },
    {
      ask: 'Escolha uma festa daqui e escreva o folheto de uma agência que não entendeu nada. Depois corrija três trechos, como fez Yadira.',
      hint: 'Sobre uma festa junina, a agência diria “os habitantes se vestem de pobres”. A correção contaria o que a roupa lembra. Procure no folheto as palavras “todos”, “estranho” e “misterioso”.',
    },
    {
      ask: 'Wilmer pergunta se a bandeira de um time merece a parede. Que objeto de hoje você poria ali para que alguém, daqui a cem anos, entendesse a sua cidade? Defenda a escolha.',
      hint: 'Uma senha de fila contaria como se esperava, e quem atendia. Prefira uma coisa comum, que ninguém pensa em guardar, e diga o que ela revela sem palavras.',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          'Cada 9 de mayo, en mi isla, nadie trabaja. Llevamos pan y pescado al [[muelle|cais]], y la banda toca hasta la noche. Los turistas aplauden los botes llenos de flores y preguntan qué ganamos. Los botes salen vacíos. Son veintidós, uno por cada familia que vive ahora en el continente. El último en irse apaga la luz.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que essa festa guarda, para quem a faz?',
        right: ['uma despedida', 'Cada barco vazio ocupa o lugar de uma família que partiu.'],
        wrong: [
          ['uma vitória', 'É o que os turistas imaginam, por causa da banda e das flores.'],
          ['uma colheita', 'O pão e o peixe são o lanche do dia, não o motivo.'],
          ['um casamento', 'Há flores e música, mas faltam os noivos.'],
          ['uma promessa', 'Ninguém no relato pediu nem agradeceu nada.'],
        ],
      },
      {
        text: [
          'Me avisaron que la feria de la sierra era cara y que se pagaba con el teléfono. Lo cargué. Llevé también un libro, una silla y hambre para todo el día. A las nueve, la señora de los tejidos ya doblaba su mesa. «Vendo desde las cuatro, joven. A las diez entro en el hospital: soy enfermera». El libro quedó sin abrir.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Que ideia pronta sobre a feira o viajante tinha levado na mala?',
        right: [
          'a de que ali ninguém tem pressa',
          'O livro e a cadeira contam com um dia comprido, e a vendedora tinha hora para sair.',
        ],
        wrong: [
          ['a de que ali tudo é barato', 'Dos preços ele já estava avisado.'],
          ['a de que ali não chega a tecnologia', 'Ele carregou o telefone justamente para pagar.'],
          [
            'a de que ali não há o que comer',
            'Ele levou fome justamente porque contava com a comida de lá.',
          ],
          [
            'a de que ali todos são artesãos',
            'A profissão da vendedora surpreende, mas os planos dele eram outros.',
          ],
        ],
      },
      {
        q: 'Num cartaz sem foto está escrito: “Hoy recordamos a Victoria”. Uma palavrinha já conta que Victoria é',
        right: ['uma pessoa', 'O “a” depois de “recordamos” anuncia gente.'],
        wrong: [
          ['um navio', 'Houve um com esse nome, e ele seria lembrado sem o “a”.'],
          ['uma batalha', 'O nome combina com uma, mas olhe a palavra que vem antes dele.'],
          ['uma cidade', 'Há várias Victorias no mapa, e nenhuma pede esse “a”.'],
          ['uma canção', 'Para uma música, “recordamos” viria colado ao título.'],
        ],
      },
      {
        text: [
          'Querida prima: en la oficina de Montevideo nadie me hablaba. Llevé un pastel, y lo comieron con educación. Pensé en volver. El martes, don Ariosto, el más callado, tomó su mate, lo llenó otra vez y, sin mirarme, me lo pasó. Aquí va de mano en mano. Desde ese día sé quién busca otro trabajo, quién está enamorado y quién canta mal.',
          source('Carta escrita para este livro.'),
        ],
        q: 'O mate que Ariosto passou à colega nova queria dizer que ela',
        right: ['já era da casa', 'Depois daquele mate vieram os segredos: ela entrou na roda.'],
        wrong: [
          ['parecia cansada', 'Ela estava só, e o mate não veio como remédio.'],
          ['devia retribuir o bolo', 'O bolo tinha sido dela, e já fora comido.'],
          ['podia ir embora', 'Ir embora era a ideia dela, antes da terça-feira.'],
          ['falava demais', 'Quem quase não falava eram os outros, e com ela.'],
        ],
      },
      {
        text: [
          '—¡No se mueva! Ese disfraz es perfecto para la revista.',
          '—Bailo en cinco minutos. Si no me muevo, no llego.',
          '—¿Cuánto cuesta hacer uno?',
          '—Ochenta años. Mi bisabuela empezó las mangas, mi abuela puso los pájaros y mi madre cambió el cuello.',
          '—¿Y usted?',
          '—El [[bolsillo|bolso]]. Para el teléfono.',
          source('Entrevista escrita para este livro.'),
        ],
        q: 'Para a dançarina, a roupa que o fotógrafo aponta é',
        right: ['uma herança', 'Quatro gerações costuraram nela, e a última pôs um bolso.'],
        wrong: [
          ['uma fantasia', 'Essa palavra é do fotógrafo.'],
          ['uma mercadoria', 'Ele pergunta o preço, e ela responde com anos.'],
          ['um uniforme', 'Grupos de dança costumam ter um, mas esta roupa é única.'],
          ['um presente', 'Cada uma recebeu a roupa e teve de continuá-la.'],
        ],
      },
    ],
  },
});
