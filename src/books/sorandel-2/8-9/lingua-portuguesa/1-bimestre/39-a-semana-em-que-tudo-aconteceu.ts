/*
 * Builds a lesson that gathers several newspaper skills into one eventful week, and exports it as
 * the module's default value. The reading tells seven incomplete cases, then a table pairs each
 * kind of gap with what to fetch for it. The choice activity replays that idea with seven new
 * cases in another newsroom, reflect asks for a personal example, and the questions and quiz apply
 * the same diagnosis to fresh texts, including exam answers. The inner helper calls finish before
 * topic receives the whole literal, and the parts share no state beyond ids and cross-references
 * in the prose.
 */
import { choice, heading, list, source, table, topic } from '#book/write.ts';
import { reflect } from './pieces.ts';

/**
 * In the choice items, answer is a zero-based index into options as written: Terça has 2, which
 * picks "Que sino o senhor não esquece?". Reordering options therefore means updating answer. The
 * items run from Segunda to Domingo and the title says seven, so their order and number matter;
 * shuffle names only the options. The reading points to this game as "abaixo", so it must stay
 * after the text. The quiz key has ten letters for ten questions of five options each. In the inn
 * notice, the "Ele" after Pastel must stay ambiguous, since that sentence is the right answer.
 */
export default topic({
  id: 't39',
  title: 'A semana em que tudo aconteceu',
  skills: ['EF89LP12'],

  reading: [
    'Em uma semana comum, cabe mais ou menos uma notícia no ônibus. Naquela vieram sete, e nenhuma veio inteira.',
    list(
      '**Segunda.** Quatro pessoas viram uma onça na Mocinha Magalhães. As quatro viram a mesma foto.',
      '**Terça.** Rudá escreveu: “A noiva desceu do barco com o bolo, e ele afundou.” O barco ou o bolo?',
      '**Quarta.** Dois vizinhos debateram por uma hora. Um falava do cachorro; o outro, da cerca.',
      '**Quinta.** Chegou uma carta com onze xingamentos e uma boa ideia.',
      '**Sexta.** Vinte linhas, e lugar para doze.',
      '**Sábado.** Dona Tonha, de 71 anos, saiu no jornal com 17.',
      '**Domingo.** Silêncio. Rudá foi conferir se era verdade.',
    ),
    source('Diário escrito para este livro.'),

    heading('Dê um nome ao aperto'),
    'Quem corre sem saber o que falta corre em círculos. A turma parou e perguntou a cada caso: *o que está faltando aqui?*',
    table(
      ['Falta…', 'Vá buscar'],
      ['saber se é verdade', 'o autor, a data, outra fonte'],
      ['falar da mesma coisa', 'uma pergunta combinada'],
      ['entender a frase', 'um nome ou um conectivo'],
      ['caber na página', 'a tesoura, de baixo para cima'],
      ['ser ouvido por quem discorda', 'outro tom'],
    ),
    'A onça ficou de fora, até segunda ordem. O bolo ganhou nome próprio. Os vizinhos descobriram que estavam de acordo. E o leitor da carta recebeu esta resposta: “Tiramos onze palavras da sua carta e gostamos muito do resto. Podemos publicar?” Podiam.',
    'Para dona Tonha, Hadassa preparou uma **correção**, com o número certo. Errar a idade de alguém é coisa séria. Dona Tonha leu, agradeceu e pediu que esperassem mais uma semana.',

    heading('E em Santos?'),
    'Lá, a redação da Catraia também teve os seus sete dias. No jogo abaixo, Petra pede socorro.',
  ],

  activities: [
    choice('t39-semana', {
      title: '🗓️ Sete apertos em Santos',
      instruction: 'Um dia de cada vez. O que você faria?',
      form: 'steps',
      pause: false,
      shuffle: 'options',
      words: { end: 'Domingo à noite: {correct} de {total} apertos resolvidos.' },
      items: [
        {
          text: 'Segunda. Chega a foto de um relógio que parece derreter no Valongo. O que vem primeiro?',
          options: [
            'Perguntar quem tirou a foto, e quando',
            'Perguntar aos leitores se acreditam nela',
            'Procurar a melhor manchete para ela',
          ],
          answer: 0,
          why: 'Era o reflexo dele em uma poça. A foto estava de cabeça para baixo, e o fotógrafo explicou tudo em um minuto.',
        },
        {
          text: 'Terça. O afinador de sinos responde “sim” a tudo. Que pergunta destrava a conversa?',
          options: [
            'O senhor gosta de sinos?',
            'É um trabalho difícil?',
            'Que sino o senhor não esquece?',
          ],
          answer: 2,
          why: 'Uma pergunta aberta não cabe em um “sim”. A resposta levou vinte minutos e tinha uma tempestade no meio.',
        },
        {
          text: 'Quarta. Na foto há duas mulheres e uma menina. A legenda diz: “Ela pescou o maior.” O que mudar?',
          options: [
            'Trocar “ela” por um nome',
            'Trocar “maior” por um número',
            'Trocar “pescou” por “pesca”',
          ],
          answer: 0,
          why: 'Há três “ela” na foto. O peso do peixe é interessante, mas primeiro o leitor quer saber de quem ele é.',
        },
        {
          text: 'Quinta. “Choveu a manhã toda, ___ a regata ficou cheia.” O jornal quer mostrar que isso foi uma surpresa.',
          options: ['por isso', 'mas', 'porque'],
          answer: 1,
          why: 'O “mas” opõe a chuva ao público. Com “por isso”, as pessoas teriam ido para se molhar.',
        },
        {
          text: 'Sexta. A notícia está certa, clara e com dez linhas a mais. Por onde cortar?',
          options: ['Pelo primeiro parágrafo', 'Pelo último parágrafo', 'Pela metade do texto'],
          answer: 1,
          why: 'Na pirâmide invertida, o que menos falta faz está no fim. O lide fica.',
        },
        {
          text: 'Sábado. A redação discute se a gata pode dormir na impressora. Cada um fala de uma gata. O que falta?',
          options: [
            'Marcar o tempo de cada fala',
            'Escrever a pergunta do debate',
            'Pedir a opinião de um veterinário',
          ],
          answer: 1,
          why: 'Com a pergunta escrita, “a gata” ganhou nome. Descobriu-se então que uma delas era um gato.',
        },
        {
          text: 'Domingo. O jornal já foi entregue, com o nome errado do campeão de botão. O que fazer?',
          options: [
            'Publicar a correção na edição seguinte',
            'Contar ao campeão, que talvez nem ligue',
            'Trocar o nome nos jornais que sobraram',
          ],
          answer: 0,
          why: 'Quem leu o erro precisa ler o conserto. O campeão merece uma visita, e ela não substitui a correção.',
        },
      ],
    }),
    reflect(
      't39',
      'Que aperto você resolve melhor quando há alguém por perto?',
      'Uma mala que não fecha, uma palavra que não vem, um armário que precisa subir a escada. Às vezes, a outra pessoa nem ajuda: ela pergunta “o que foi?”. Ao explicar, a gente escuta o próprio problema, e ele encolhe um pouco.',
    ),
  ],

  questions: [
    {
      ask: 'Invente um aperto de redação em duas frases e diga o que o resolveria.',
      hint: 'Um aperto é uma coisa quase pronta em que falta uma peça. Num circo, seria o palhaço sem um dos sapatos na hora de entrar. Escreva o seu sem dizer o que falta. Depois mostre-o a alguém e pergunte que peça a pessoa iria buscar. Se forem duas peças diferentes, melhor ainda.',
    },
    {
      ask: 'Que momento do seu dia daria uma boa notícia, e o que ficaria de fora dela?',
      hint: 'Não precisa ser grande. Uma notícia pode começar com um ônibus que esperou por alguém. Escreva primeiro o fato em uma linha. Em seguida, faça duas listas: o que o leitor precisa saber e o que só interessa a você. A segunda lista costuma ser a mais divertida, e é ela que sai.',
    },
    {
      ask: 'Como você responderia a uma carta zangada que traz uma boa ideia?',
      hint: 'Leia a carta com duas canetas. Com uma, risque o que fere. Com a outra, sublinhe o que propõe. Se alguém grita “essa banda só toca porcaria, toquem uma valsa!”, sobra uma valsa. Responda a ela, e no tom em que você gostaria de receber a próxima carta.',
    },
    {
      ask: 'Quando vale a pena corrigir um erro que quase ninguém percebeu?',
      hint: 'Compare dois erros: uma vírgula a mais em um poema e um zero a mais no preço de um remédio. Quem sai prejudicado em cada caso? E se a única pessoa que percebeu for aquela de quem o texto fala? Diga onde você poria a linha entre “deixe” e “corrija já”.',
    },
    {
      ask: 'Escolha um assunto e diga que gênero usaria para informar e qual usaria para fazer rir.',
      hint: 'O mesmo guarda-sol que fugiu da praia pode virar notícia, com hora e lugar, ou tirinha, com o dono correndo atrás. Para cada gênero, escreva uma frase do que apareceria nele. O que precisou entrar em um e sobrou no outro?',
    },
    {
      ask: 'Mostre com um exemplo seu por que “mas” e “porque” não podem trocar de lugar.',
      hint: 'Procure duas frases curtas que aceitem os dois conectivos e contem histórias diferentes. Em “ela riu, mas o copo caiu” e “ela riu porque o copo caiu”, há duas pessoas bem diferentes. Escreva as suas e explique o que o leitor pensa de quem está na frase em cada caso.',
    },
  ],

  quiz: {
    id: 't39quiz',
    label: 'Casos da semana e da prova',
    key: 'BEDCDEABAC',
    questions: [
      {
        text: [
          '**O que corre no Calafate:** um elefante de circo fugiu e tomou banho no igarapé.',
          '**O que Luara apurou:** há pegadas redondas na margem, do tamanho de um balde. Uma lavadeira procura o seu. O circo, que chegou ontem, procura público. O dono da venda conta que fez as marcas de madrugada, com uma panela, e espalhou o caso para vender amendoim. Dois pescadores viram tudo.',
          source('Apuração escrita para este livro.'),
        ],
        q: 'Com o que Luara apurou até agora, já se pode publicar que',
        right: [
          'o dono da venda fabricou as pegadas',
          'Ele mesmo contou, e dois pescadores confirmam. São fontes que não copiaram uma da outra.',
        ],
        wrong: [
          [
            'um elefante escapou de um circo',
            'É o que corre no bairro. Nenhuma das pessoas ouvidas viu o bicho.',
          ],
          [
            'um balde deixou as marcas na lama',
            'O tamanho combina, mas o dono da venda usou uma panela.',
          ],
          [
            'o circo inventou a história da fuga',
            'A história lhe traria público. Ainda assim, ela saiu da venda.',
          ],
          [
            'a lavadeira perdeu o balde no igarapé',
            'Ela procura um balde. Onde o perdeu, ninguém apurou.',
          ],
        ],
      },
      {
        text: [
          'Vizinha, o seu gato dormiu na minha rede, comeu o meu peixe e derrubou o vaso da sala. Mas ontem ele não veio, e a casa ficou tão quieta que eu ouvi a geladeira pensar. ______, hoje deixo a janela aberta e um peixe na mesa. *Denílson*',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Na lacuna do bilhete cabe uma palavra ou expressão que',
        right: [
          'tire uma conclusão do que veio antes',
          '“Por isso”, por exemplo. A casa quieta demais leva à janela aberta.',
        ],
        wrong: [
          [
            'se oponha ao que ele disse antes',
            'A virada já aconteceu no “mas”. Daí em diante, ele só tem saudade.',
          ],
          [
            'dê o motivo do que ele disse antes',
            'O peixe na mesa não explica o silêncio. É o silêncio que explica o peixe.',
          ],
          [
            'some mais uma queixa às de antes',
            'As queixas vinham em fila, e a fila acabou no vaso.',
          ],
          [
            'dê um exemplo do que ele disse antes',
            'A janela aberta é uma decisão, e não um caso de casa quieta.',
          ],
        ],
      },
      {
        text: [
          'A campainha da farmácia ficava a dois metros do chão. Dona Tonha já defendeu a mudança em duas páginas, o farmacêutico respondeu às nossas perguntas, e rimos do caso até em desenho. Ontem baixaram a campainha, e o bairro não sabe: continua chegando gente com cabo de vassoura. Quero que todos saibam hoje. Sobrou um quadradinho na página. *Açucena*',
          source('Recado escrito para este livro.'),
        ],
        q: 'Que gênero combina com o pedido de Açucena?',
        right: [
          'uma notícia, que conta o fato em poucas linhas',
          'Há um fato novo, de ontem, e o bairro precisa saber dele depressa.',
        ],
        wrong: [
          [
            'uma charge, que critica a altura com um desenho',
            'O desenho já saiu, e a altura que ele criticava não existe mais.',
          ],
          [
            'uma entrevista, que dá a palavra ao farmacêutico',
            'Ele já respondeu às perguntas do jornal.',
          ],
          [
            'uma reportagem, que procura as causas do caso',
            'Seria bom saber por que a puseram tão alto. Em um quadradinho, não cabe.',
          ],
          [
            'um artigo, que defende a mudança com argumentos',
            'A mudança está feita. Não falta convencer ninguém.',
          ],
        ],
      },
      {
        text: [
          'Bem-vindos! A rede é de algodão. Ela deve ser lavada com sabão de coco. O portão é teimoso. Ele deve ser empurrado com o joelho. O tapete escorrega, e o cachorro se chama Pastel. Ele deve ser pendurado no varal. O fogão é a lenha. Ele deve ser aceso com paciência. A goiabada é nossa. Ela deve ser comida até domingo. *Pousada da Ágata*',
          source('Aviso escrito para este livro.'),
        ],
        q: 'Em que frase o pronome pode levar o hóspede a fazer uma bobagem?',
        right: [
          '“Ele deve ser pendurado no varal”',
          'O “ele” devia retomar o tapete. Do jeito que está, quem vai para o varal é Pastel.',
        ],
        wrong: [
          [
            '“Ela deve ser lavada com sabão de coco”',
            'O “ela” é a rede, que abre a frase anterior. O algodão agradece o sabão.',
          ],
          [
            '“Ele deve ser empurrado com o joelho”',
            'Empurrar alguém seria feio. Ali, o “ele” é o portão, que vem logo antes.',
          ],
          [
            '“Ele deve ser aceso com paciência”',
            'Quem se acende é o fogão, e não há outro “ele” por perto.',
          ],
          ['“Ela deve ser comida até domingo”', 'A goiabada vem logo antes e agradece a pressa.'],
        ],
      },
      {
        text: [
          'Foi merecido, porque ele abriu a janela da cozinha com a pata, levou o cachorro para o telhado e deixou a família na rua, de lanterna, até as sete da manhã. Uma semana sem sardinha é até pouco.',
          source('Resposta de prova escrita para este livro.'),
        ],
        q: 'A que comando de prova essa resposta obedece?',
        right: [
          'Justifique o castigo que o gato recebeu',
          'Ela diz que o castigo foi merecido e dá as razões, depois do “porque”.',
        ],
        wrong: [
          [
            'Resuma a fuga do gato em poucas palavras',
            'A fuga está lá, mas serve de razão. O resumo não diria “merecido”.',
          ],
          [
            'Compare a fuga do gato com a do cachorro',
            'Os dois foram ao telhado, e a resposta não os põe lado a lado.',
          ],
          [
            'Identifique quem abriu a janela da cozinha',
            'Foi o gato. Para isso, duas palavras bastavam.',
          ],
          [
            'Descreva o telhado em que o gato dormiu',
            'O telhado é citado, e nada se diz de como ele é.',
          ],
        ],
      },
      {
        text: [
          '**8h** Li a prova inteira. **8h20** Li de novo, e a questão cinco me olhou torto. **8h50** Li de trás para a frente, por segurança. **9h30** Peguei a caneta. Comecei pelas fáceis, sublinhei os verbos e escrevi duas linhas em cada uma, como pediam. **9h40** Recolheram a prova. Eu estava na quarta.',
          source('Diário de Messias, escrito para este livro.'),
        ],
        q: 'O que atrapalhou Messias no dia da prova?',
        right: [
          'demorar demais na leitura das questões',
          'Ler tudo uma vez ajuda. Ele leu três, e a caneta esperou uma hora e meia.',
        ],
        wrong: [
          [
            'demorar demais em uma questão difícil',
            'A cinco o olhou torto, mas ele nem chegou a ela.',
          ],
          ['deixar as questões fáceis para o final', 'Foi por elas que ele começou, às 9h30.'],
          ['escrever mais linhas do que se pedia', 'Eram duas linhas, e ele escreveu duas.'],
          ['responder sem reparar nos comandos', 'Mesmo com pressa, ele sublinhou os verbos.'],
        ],
      },
      {
        text: [
          '— Festa na rua, não. Sanfona acorda bebê.',
          '— E o bolo? A mãe do bebê prometeu um de três andares. O senhor já viu um bolo de três andares?',
          '— Nunca.',
          '— O de cima é de coco.',
          '— E os outros dois?',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Como a segunda pessoa responde à razão “sanfona acorda bebê”?',
        right: [
          'Muda de assunto e deixa a razão sem resposta',
          'O bolo é ótimo, e a sanfona continua a acordar bebês. O vizinho nem notou.',
        ],
        wrong: [
          [
            'Mostra um caso em que a razão deixa de valer',
            'Ela poderia falar de uma praça distante. Falou de coco.',
          ],
          [
            'Mostra que a informação do vizinho é falsa',
            'Ninguém disse que o bebê continua dormindo.',
          ],
          [
            'Aceita a razão do vizinho e desiste da festa',
            'Quem oferece bolo de três andares não desistiu de nada.',
          ],
          [
            'Critica o vizinho em vez de discutir a razão',
            'Ela o trata muito bem e até lhe oferece bolo.',
          ],
        ],
      },
      {
        text: [
          'Sete senhoras e um padre esperaram ontem duas horas para pular na cama elástica da praça do Embaré, em Santos. Ninguém quis ceder o lugar. A moda começou no sábado, quando uma moradora de 80 anos experimentou o brinquedo, de sombrinha aberta. As crianças aproveitaram a espera para vender limonada.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Que manchete anuncia o fato central dessa notícia?',
        right: [
          'Cama elástica faz fila de senhoras e padre',
          'É o que aconteceu ontem e o que abre o texto. O resto explica ou enfeita a fila.',
        ],
        wrong: [
          [
            'Aos 80, moradora estreia na cama elástica',
            'Isso foi no sábado. Aqui, serve para explicar como tudo começou.',
          ],
          [
            'Crianças vendem limonada em praça',
            'A limonada veio por causa da fila e fecha a notícia.',
          ],
          [
            'Sombrinha vira moda em praça de Santos',
            'A moda é pular. Sombrinha, só se contou uma.',
          ],
          [
            'Santos ganha cama elástica para idosos',
            'A fila era de gente mais velha. O brinquedo não foi feito para ela.',
          ],
        ],
      },
      {
        text: [
          'O bolo de milho da Tonha sumiu da janela, e havia cinco bigodes na rua. O do carteiro tinha coco: ele acabava de abrir um. O do padeiro tinha farinha, como todos os dias. O do sorveteiro tinha calda, da panela dele, e o do pipoqueiro, sal. O do vigia, que jurava estar em jejum, tinha farelos amarelos.',
          '**Questão:** Quem deve ter comido o bolo? Justifique.',
          source('Prova escrita para este livro.'),
        ],
        q: 'Qual destas respostas está bem justificada?',
        right: [
          'O vigia, porque tinha farelo no bigode',
          'Justificar é dar a razão da resposta. Quem está em jejum não tem farelo de bolo.',
        ],
        wrong: [
          [
            'O carteiro, porque tinha coco no bigode',
            'O bolo era de milho, e o coco ele acabava de abrir.',
          ],
          [
            'O padeiro, porque tinha farinha no bigode',
            'A farinha é a de todos os dias, e o bolo sumiu hoje.',
          ],
          [
            'O sorveteiro, porque tinha calda no bigode',
            'A calda veio da panela dele. O bolo não levava calda.',
          ],
          [
            'O pipoqueiro, porque tinha sal no bigode',
            'Pipoca também é milho, mas o sal não veio de um bolo.',
          ],
        ],
      },
      {
        text: [
          '**Texto:** “Mãe, fui à feira com a Tonha. Volto antes do almoço.”',
          '**Questão:** Com quem saiu a pessoa que escreveu o bilhete, e quando ela volta?',
          '**Resposta de Robson:** “Ela foi à feira na companhia da Tonha e deixou um bilhete para avisar a mãe.”',
          source('Prova escrita para este livro.'),
        ],
        q: 'Que problema há na resposta de Robson?',
        right: [
          'Ela deixa sem resposta um dos dois pedidos',
          'Com quem, ele disse. Quando, ficou na feira.',
        ],
        wrong: [
          ['Ela adota um registro informal demais', '“Na companhia da Tonha” é até cerimonioso.'],
          [
            'Ela acrescenta o que o bilhete não informa',
            'A feira, a Tonha e a mãe estão todas no bilhete.',
          ],
          [
            'Ela usa um “ela” que não se sabe quem é',
            'O “ela” retoma “a pessoa que escreveu o bilhete”, da própria questão.',
          ],
          [
            'Ela copia o bilhete sem mudar uma palavra',
            'Ele contou com as suas palavras. Faltou contar tudo.',
          ],
        ],
      },
    ],
  },
});
