import { choice, heading, list, source, table, topic } from '#book/write.ts';
import { reflect } from './pieces.ts';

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
    questions: [
      {
        text: [
          '**O que corre no Calafate:** um elefante de circo fugiu e tomou banho no igarapé.',
          '**O que Luara apurou:** o circo chegou ontem e não tem elefante. O dono da venda falou em pegadas redondas na lama da margem. Luara foi até lá, e elas continuam no lugar, do tamanho de um balde. Na mesma manhã, uma lavadeira procurava o seu.',
          source('Apuração escrita para este livro.'),
        ],
        q: 'Com o que Luara apurou até agora, já se pode publicar que',
        right: [
          'há marcas redondas na beira da água',
          'Duas pessoas as viram, e elas continuam lá. O resto ainda é palpite.',
        ],
        wrong: [
          ['um elefante escapou de um circo', 'O circo que chegou não tem elefante nenhum.'],
          [
            'um balde deixou as marcas na lama',
            'É um bom palpite, pelo tamanho. Ninguém viu o balde ali.',
          ],
          [
            'o circo inventou a história da fuga',
            'Não se sabe de quem ela partiu. O circo mal tinha chegado.',
          ],
          [
            'o dono da venda enganou os vizinhos',
            'Ele falou em pegadas, e pegadas havia. De elefante, falou o bairro.',
          ],
        ],
      },
      {
        text: [
          'Vizinha, o seu gato dormiu na minha rede, comeu o meu peixe e derrubou o vaso da sala. Ronca, solta pelo e não pede desculpas. Pode vir buscá-lo quando quiser. ______, se ele puder ficar até domingo, eu compro mais peixe. *Denílson*',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Na lacuna do bilhete cabe uma palavra ou expressão que',
        right: [
          'se oponha ao que ele disse antes',
          '“No entanto”, por exemplo. Depois de tanta queixa, ninguém espera mais peixe.',
        ],
        wrong: [
          [
            'dê o motivo do que ele disse antes',
            'Comprar peixe não explica a rede nem o vaso. É uma virada na conversa.',
          ],
          [
            'some mais uma queixa às de antes',
            'As queixas vinham em fila, e dá vontade de continuar. A fila acabou na lacuna.',
          ],
          [
            'tire uma conclusão do que veio antes',
            'A conclusão esperada seria devolver o gato. Ele propõe o contrário.',
          ],
          [
            'repita com outras palavras o que já disse',
            'A oferta de peixe é nova, e o gato há de gostar dela.',
          ],
        ],
      },
      {
        text: [
          'A campainha da farmácia fica a dois metros do chão. Já demos o fato, já ouvimos o farmacêutico e já publicamos as razões de dona Tonha, que toca com um cabo de vassoura. Agora quero que o bairro entenda em um segundo, até quem passa de bicicleta, e que saia rindo. Sobrou um quadradinho na página. *Açucena*',
          source('Recado escrito para este livro.'),
        ],
        q: 'Que gênero combina com o pedido de Açucena?',
        right: [
          'uma charge, que critica a altura com um desenho',
          'Ela se lê de uma olhada, cabe no quadradinho e faz rir do absurdo.',
        ],
        wrong: [
          [
            'uma notícia, que conta o fato em poucas linhas',
            'O fato já saiu. Agora ela quer outro efeito.',
          ],
          [
            'uma entrevista, que dá a palavra ao farmacêutico',
            'Ele já foi ouvido, e uma conversa não se lê pedalando.',
          ],
          [
            'uma reportagem, que procura as causas do caso',
            'Seria bom saber por que fizeram aquilo. Não caberia no espaço.',
          ],
          [
            'um artigo, que defende a mudança com argumentos',
            'As razões de dona Tonha já foram publicadas.',
          ],
        ],
      },
      {
        text: [
          'Bem-vindos! O café sai às sete e volta para a cozinha às nove. O tapete do banheiro é novo e escorrega. O cachorro da casa se chama Pastel e late pouco. Ele deve ser sacudido e pendurado no varal. A chave do portão mora embaixo do vaso. Ela gira ao contrário e não gosta de pressa. *Pousada da Ágata*',
          source('Aviso escrito para este livro.'),
        ],
        q: 'Que frase precisa mudar para que nenhum hóspede faça uma bobagem?',
        right: [
          '“Ele deve ser sacudido e pendurado no varal”',
          'O “ele” devia retomar o tapete. Do jeito que está, quem vai para o varal é Pastel.',
        ],
        wrong: [
          [
            '“O café sai às sete e volta para a cozinha às nove”',
            'O café não anda sozinho, mas todos entendem o horário.',
          ],
          [
            '“O tapete do banheiro é novo e escorrega”',
            'Esse aviso evita um tombo. Convém deixá-lo como está.',
          ],
          [
            '“O cachorro da casa se chama Pastel e late pouco”',
            'O nome dá fome, mas a frase se entende. Ela só está no meio do caminho.',
          ],
          [
            '“Ela gira ao contrário e não gosta de pressa”',
            'O “ela” vem logo depois da chave, e é mesmo a chave que gira.',
          ],
        ],
      },
      {
        text: [
          'O gato escapou pela janela da cozinha, atrás do passarinho que alguém tinha soltado, passou a noite no telhado e voltou às sete, com fome e sem passarinho.',
          source('Resposta de prova escrita para este livro.'),
        ],
        q: 'A que comando de prova essa resposta obedece?',
        right: [
          'Resuma a fuga do gato em uma só frase',
          'Da janela à volta para casa, a história inteira cabe antes do ponto-final.',
        ],
        wrong: [
          [
            'Compare a fuga do gato com a do passarinho',
            'O passarinho aparece, mas a resposta não diz em que as duas fugas se parecem.',
          ],
          [
            'Identifique quem abriu a gaiola do passarinho',
            'Foi “alguém”. O nome não está na resposta.',
          ],
          [
            'Explique por que o gato fugiu pela janela',
            'O motivo está lá, de passagem. Para explicar, não seria preciso contar a volta.',
          ],
          [
            'Justifique o castigo que os dois receberam',
            'Ninguém foi castigado. O gato só ficou com fome.',
          ],
        ],
      },
      {
        text: [
          '**8h** Li a prova inteira. **8h10** Respondi às quatro questões que eu sabia. **8h40** A questão cinco me olhou torto. Olhei torto também. **9h30** Continuamos nos olhando. Escrevi duas linhas, e boas. **9h35** Sobraram três questões e dez minutos. Sublinhei os verbos e corri.',
          source('Diário de Messias, escrito para este livro.'),
        ],
        q: 'O que atrapalhou Messias no dia da prova?',
        right: [
          'ficar tempo demais em uma questão',
          'Das 8h40 às 9h30, ele olhou para a mesma pergunta. As outras três pagaram por isso.',
        ],
        wrong: [
          [
            'ler todas as questões antes de escrever',
            'Levou dez minutos e mostrou por onde começar.',
          ],
          [
            'deixar as questões fáceis para o final',
            'Foi por elas que ele começou: às 8h40 já tinha quatro respostas.',
          ],
          [
            'escrever mais linhas do que se pedia',
            'Ele escreveu duas linhas, e ficou contente com elas.',
          ],
          ['responder sem reparar nos comandos', 'Mesmo com pressa, ele sublinhou os verbos.'],
        ],
      },
      {
        text: [
          '— Festa na rua, não. Sanfona acorda bebê.',
          '— Acorda, sim, quando toca embaixo da janela. O palco vai ficar na praça, a dez casas da sua.',
          '— E o bumbo?',
          '— Quem toca o bumbo é a mãe do bebê.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Como a segunda pessoa responde à razão “sanfona acorda bebê”?',
        right: [
          'Diz em que caso essa razão deixa de valer',
          'De perto, acorda. A dez casas, não. Ela aceita a razão e lhe põe um limite.',
        ],
        wrong: [
          [
            'Mostra que a informação do vizinho é falsa',
            'Ela concorda que a sanfona acorda: “Acorda, sim.”',
          ],
          [
            'Aceita a razão do vizinho e desiste da festa',
            'A concordância dura meia frase. A festa continua de pé.',
          ],
          [
            'Critica o vizinho em vez de discutir a ideia',
            'O vizinho fica inteiro. A conversa é sobre distância.',
          ],
          [
            'Passa a falar do bumbo para fugir da sanfona',
            'Quem trouxe o bumbo foi a outra pessoa, e a sanfona já tinha resposta.',
          ],
        ],
      },
      {
        text: [
          'Uma moradora de 80 anos pulou ontem, pela primeira vez, em uma cama elástica. Foi na praça do Embaré, em Santos. Ela tirou os sapatos, esperou a vez atrás de quatro crianças e subiu de sombrinha aberta. “Vou de novo”, avisou do alto. Às cinco, havia na fila sete senhoras e um padre.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Que manchete anuncia o fato central dessa notícia?',
        right: [
          'Aos 80, moradora estreia na cama elástica',
          'É o que abre o texto. Sem esse pulo, não haveria fila nem sombrinha.',
        ],
        wrong: [
          [
            'Cama elástica faz fila de senhoras e padre',
            'A fila veio depois, por causa do pulo. É uma consequência.',
          ],
          ['Crianças cedem a vez a moradora de 80 anos', 'Ela esperou a sua vez, atrás de quatro.'],
          [
            'Sombrinha vira moda em praça de Santos',
            'Uma sombrinha ainda não é uma moda. É uma circunstância muito elegante.',
          ],
          [
            'Santos ganha cama elástica para idosos',
            'O brinquedo era o de sempre, com crianças na fila.',
          ],
        ],
      },
      {
        q: 'Quando uma questão de prova diz “justifique”, ela pede',
        right: [
          'a razão que sustenta a sua resposta',
          'Justificar é dizer por que a resposta está de pé. Costuma haver um “porque” no meio.',
        ],
        wrong: [
          [
            'um trecho copiado do texto lido',
            'Para isso, o comando seria “transcreva” ou “copie”.',
          ],
          [
            'as diferenças entre duas coisas',
            'Pôr duas coisas lado a lado é tarefa do verbo “comparar”.',
          ],
          ['a mesma frase com outras palavras', 'Mudar a frase e guardar o sentido é reescrever.'],
          [
            'o lugar do texto em que está o fato',
            'Achar e apontar é o que pede o verbo “identificar”.',
          ],
        ],
      },
      {
        text: [
          '**Texto:** “Mãe, fui à feira com a Tonha. Volto antes do almoço.”',
          '**Questão:** Com quem saiu a pessoa que escreveu o bilhete, e quando ela volta?',
          '**Resposta de Robson:** “Ih, ela se mandou com a Tonha, né? Antes do rango já pinta em casa.”',
          source('Prova escrita para este livro.'),
        ],
        q: 'Que problema há na resposta de Robson?',
        right: [
          'Ela adota um registro informal demais',
          'Entre amigos, estaria ótima. Em uma prova, “rango” e “se mandou” pedem outra roupa.',
        ],
        wrong: [
          [
            'Ela acrescenta o que o bilhete não informa',
            'Com a Tonha, antes do almoço: está tudo no bilhete, com outras palavras.',
          ],
          [
            'Ela deixa sem resposta um dos dois pedidos',
            'Com quem e quando: os dois pedidos foram atendidos.',
          ],
          [
            'Ela usa um “ela” que não se sabe quem é',
            'O “ela” retoma “a pessoa que escreveu o bilhete”, da própria questão.',
          ],
          [
            'Ela troca a ordem das duas informações',
            'Primeiro a companhia, depois a volta, como na questão.',
          ],
        ],
      },
    ],
  },
});
