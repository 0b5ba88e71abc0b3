/*
 * Defines the topic on screen time and attention as one object given to topic(), going from a
 * short scene to ideas, then to practice. The reading names the attention economy, persuasive
 * design, variable reward and infinite scroll; the statements, open questions and quiz reuse those
 * names, often as both right and wrong options. A gauge turns daily hours into yearly amounts and
 * starts from the same three hours a day that the reading works out in its callout. The scene with
 * Cássia is also needed later, since an open question asks the reader to rewrite it.
 */
import { callout, figure, gauge, heading, source, table, topic, verse } from '#book/write.ts';
import { statements } from './pieces.ts';

/**
 * Each gauge output carries a factor for the daily hours. At the starting 3 h, 3 × 365 gives 1.095
 * h, the figure in the callout, and 1.095 / 24 is 45,6, hence “45 dias inteiros”; change start and
 * the two no longer agree. Dividing 365 by 8, 2 and 40 counts books at eight hours each, films and
 * courses: about 137, 547 and 27. The table rows numbered 1 to 4 follow the numbered parts of the
 * figure. In the siblings' table, 3 of 6 h and 1 h 30 of 3 h are both half, which the right answer
 * depends on.
 */
export default topic({
  id: 'c02',
  title: 'Tempo de tela e atenção',
  skills: ['EM13LGG702', 'EM13LGG701'],

  reading: [
    '“Só vou ver a hora.” Cássia pegou o telefone às 19h10. Havia um ponto vermelho num aplicativo, e ela tocou nele. Um vídeo acabou, outro começou. Às 19h52 ela pôs o aparelho na mesa e percebeu que ainda não sabia que horas eram.',
    'Não foi preguiça. Naqueles quarenta minutos, ela esteve diante do trabalho de centenas de pessoas treinadas para que ela ficasse.',

    heading('Uma coisa que acaba'),
    'Em 1971, muito antes das redes, o economista Herbert Simon notou que a fartura de informação cria pobreza de outra coisa: a atenção de quem a recebe. Livro, amigo, sono e anúncio disputam as mesmas horas. Quando a atenção é contada, medida e vendida a anunciantes, fala-se em **economia da atenção**. O aplicativo é gratuito porque o produto é o tempo que você passa nele.',
    'As escolhas que seguram esse tempo têm nome: **design persuasivo**.',
    figure('02-tela-aberta.svg', {
      alt: 'Um celular desenhado com quatro partes numeradas: um ponto vermelho sobre um ícone, uma seta circular no alto, um vídeo com uma barra que começa sozinha e, embaixo, uma lista que sai da tela e continua.',
      caption:
        'Quatro escolhas de quem desenhou a tela. Cubra uma de cada vez: o que você faria sem ela?',
    }),
    table(
      ['Na tela', 'O que faz com você'],
      ['1. O ponto vermelho', 'Promete novidade sem dizer qual. Só entrando se descobre.'],
      [
        '2. Puxar para atualizar',
        'Às vezes há algo bom, às vezes não. É a **recompensa variável**.',
      ],
      ['3. O próximo vídeo começa', 'Ficar não pede decisão. Sair pede.'],
      ['4. A **rolagem infinita**', 'Tira o fim da página, que era a hora natural de parar.'],
    ),

    heading('O cérebro, sem lendas'),
    'Você já ouviu que “a rede dá dopamina” e que é preciso um “jejum” para limpá-la. A história é simples demais. A **dopamina** é um mensageiro químico que o cérebro usa o tempo todo, até para andar. Ela participa da motivação e do aprendizado: ajuda a registrar que algo saiu melhor do que se esperava e que vale a pena voltar. Ninguém a esvazia desligando o telefone.',
    'O que a psicologia conhece há quase um século é outra coisa: uma recompensa que vem de surpresa cria um hábito mais teimoso do que uma que vem sempre. Por isso se olha de novo, mesmo sem esperar nada.',
    'E há o que se sente. Tédio, solidão e o medo de ficar de fora fazem a mão procurar o bolso. Dar nome ao sentimento antes de tocar na tela já é uma escolha.',
    callout(
      'Faça a conta',
      'Três horas por dia parecem pouco. Multiplique por 365: são 1.095 horas, ou 45 dias inteiros, com as noites. O número não diz se foram boas ou más. Conversar com a avó que mora longe e rolar a tela sem lembrar do que viu ocupam o mesmo espaço no relógio.',
    ),
  ],

  activities: [
    gauge('c02', {
      title: 'Quanto cabe em um ano?',
      instruction: 'Mova o controle até o seu dia de costume. Ninguém vê a sua resposta.',
      ends: ['Nada', 'Meio dia'],
      range: [0, 12],
      unit: 'h/dia',
      start: 3,
      outputs: [
        { label: 'Por ano em telas', times: 365, unit: 'h' },
        { label: 'Livros de 300p', times: 365 / 8 },
        { label: 'Filmes de 2h', times: 365 / 2 },
        { label: 'Cursos online de 40h', times: 365 / 40 },
      ],
    }),
    statements(
      'c02',
      [
        'A rolagem infinita retira da página um ponto em que seria natural parar.',
        true,
        'Uma página que acaba pergunta “quer continuar?”. A que não acaba responde por você.',
      ],
      [
        'A dopamina é uma substância que o celular produz e que precisa ser eliminada.',
        false,
        'Quem a produz é o seu próprio corpo, que precisa dela para se mover e para aprender.',
      ],
      [
        'Uma surpresa que às vezes falha cria um hábito mais fraco do que um prêmio garantido.',
        false,
        'Costuma ser o contrário: quando não se sabe se virá, tenta-se mais uma vez.',
      ],
      [
        'Duas pessoas com o mesmo tempo de tela podem ter feito usos muito diferentes dele.',
        true,
        'O relógio soma minutos, e não conta o que eles deixaram.',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Desenhe no caderno a tela do aplicativo que você mais abre e marque nela tudo o que convida a ficar.',
      title: 'Ler uma tela como se lê um texto',
      hint: 'Comece pelas bordas, onde quase ninguém olha. Em um jornal de papel, o olho vai para a foto grande e para o título; quem o fez sabia disso. Pergunte a cada botão: ele me ajuda a fazer o que vim fazer, ou me propõe outra coisa? Sem telefone, use a figura da lição. Ao lado de cada marca, escreva (1) o que o botão promete; (2) o que ele pede em troca; (3) o que aconteceria se sumisse. Três ou quatro marcas bem explicadas valem mais do que vinte setas.',
    },
    {
      ask: 'Reescreva a abertura desta lição de modo que Cássia saia da tela às 19h12. O que mudou no aplicativo, e o que mudou nela?',
      title: 'Mudar a cena sem dar conselhos',
      hint: 'Há dois caminhos. Um muda o objeto: um relógio na parede resolve metade da história. O outro muda a personagem: ela diz em voz alta o que foi buscar. Escolha um, ou misture, e mostre a mudança em uma ação, sem dar conselho. Um plano simples: (1) copie a primeira frase, para o leitor reconhecer a história; (2) escolha o minuto em que tudo muda; (3) termine com a hora certa e com o que ela fez dos quarenta minutos. Depois responda às duas perguntas, em uma linha cada.',
    },
    {
      ask: '“Se o serviço é de graça, o produto é você.” Explique a frase e diga em que ela exagera.',
      title: 'Concordar em parte, e dizer em qual',
      hint: 'Divida a frase em duas. O que se vende ao anunciante, exatamente: a pessoa, o tempo, os dados? Depois procure um exemplo em que algo gratuito não vende ninguém, como uma biblioteca. O exagero aparece na comparação. Escreva em três tempos: (1) “a frase acerta quando…”; (2) “ela exagera quando…”; (3) a sua versão corrigida. Trocar “é” por “costuma ser” já muda muito. Pense também no contrário: quem paga por um serviço deixa sempre de ser produto?',
    },
    {
      ask: 'Que sentimentos costumam vir um minuto antes de alguém pegar o telefone? Invente uma personagem e narre esse minuto.',
      title: 'O minuto que vem antes do toque',
      hint: 'Evite o nome do sentimento e mostre o corpo e o lugar. Quem espera uma resposta conta os azulejos; quem está só ajeita o que já estava arrumado. Pare a narrativa no momento em que a mão se move. Sessenta segundos são compridos. Divida-os: (1) o que a personagem estava fazendo; (2) o que a interrompe, mesmo que seja só o silêncio; (3) o que as mãos procuram antes do telefone. Leia em voz alta: se durar um minuto, o tamanho está bom.',
    },
    {
      ask: 'Um anúncio promete “desintoxicar o seu cérebro em sete dias sem tela”. Que três perguntas você faria a quem o escreveu?',
      title: 'Perguntar antes de acreditar',
      hint: 'Pergunte pela palavra, pela prova e pelo interesse. Se um anúncio prometesse “chá que limpa o sangue”, você quereria saber que sujeira é essa, quem mediu e quanto custa o pacote. Adapte. Prefira perguntas que não se respondam com “sim”: (1) uma que comece por “o que exatamente…”; (2) uma por “como vocês sabem…”; (3) uma por “quem ganha…”. Imagine também a resposta do vendedor. Se vier só outro adjetivo, a pergunta era boa e continua aberta.',
    },
    {
      ask: 'Monte uma tabela com quatro usos da tela no seu dia. Para cada um, anote o que ele lhe dá e o que ele ocupa.',
      title: 'O que cada uso dá e o que ocupa',
      hint: 'Comece pelo uso mais útil, para não virar sermão. “Mapa do ônibus: dá tempo, ocupa dois minutos.” Se você quase não usa telas, faça a tabela com a televisão, o rádio ou as conversas da noite. Não é preciso mostrar a ninguém. Preencha assim: (1) o uso, com um verbo, como “falar com a madrinha”; (2) o que dá, sem medo de escrever “riso”; (3) o que ocupa, em minutos e em lugar: mesa, cama, caminho. No fim, circule a linha que você manteria em qualquer caso.',
    },
    {
      ask: 'Quem deve mudar primeiro: quem usa ou quem desenha? Escreva dois parágrafos, um para cada lado, antes de escolher.',
      title: 'Defender dois lados, e de verdade',
      hint: 'O teste de um bom parágrafo é este: uma pessoa daquele lado assinaria embaixo? Pense em uma estrada perigosa. Uns pedem prudência aos motoristas, outros pedem placa e lombada. Ninguém que pede lombada é contra a prudência. Em cada parágrafo, ponha (1) o que esse lado quer proteger; (2) um exemplo concreto; (3) o que ele admite que não resolve. Só então escolha, em uma parte curta, e diga que exemplo pesou mais. Escolher “os dois” também exige dizer quem começa.',
    },
  ],

  curiosities: [
    '📲 O designer Aza Raskin, que ajudou a criar a rolagem infinita em 2006, passou anos depois a criticá-la em público. Disse que não tinha pensado no que ela faria com o tempo dos outros.',
    '🐦 Nos anos 1930, o psicólogo B. F. Skinner viu ratos e depois pombos insistirem muito mais em uma alavanca que só às vezes soltava comida. A máquina caça-níqueis funciona assim.',
    '🔴 O vermelho das notificações salta sobre fundos claros e azuis. É a mesma cor das placas de “pare”, com uma diferença: na rua ela manda frear, e na tela convida a entrar.',
    '🕰️ No século XIX, os jornais já brigavam por atenção: paravam o folhetim na hora do susto e mandavam o leitor voltar amanhã. Custava uma moeda por susto.',
  ],

  quiz: {
    id: 'q02',
    questions: [
      {
        text: [
          'O mercado da Valquíria mudou a porta. Antes, entrava-se pelo arroz, que fica a dois passos do caixa. Agora se entra pelas flores, passa-se pelo pão quente, pelos brinquedos, pelas revistas, e o arroz mora no fundo. “O senhor só queria arroz?”, ela pergunta, vendo a sacola cheia. “Só”, respondo. E nós dois rimos, ela um pouco mais.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O novo caminho até o arroz lembra o design persuasivo dos aplicativos porque',
        right: [
          'prolonga a visita com novas ofertas.',
          'Mercado e aplicativo põem o que você procura depois do que eles querem mostrar. A permanência é o resultado planejado.',
        ],
        wrong: [
          ['premia quem volta com frequência.'],
          ['esconde o preço do que é gratuito.'],
          ['usa o medo de ficar de fora.'],
          ['retira os sinais da hora de parar.'],
        ],
      },
      {
        q: 'Na expressão “economia da atenção”, o recurso escasso, disputado por muitos ao mesmo tempo, é',
        right: [
          'o tempo de quem assiste.',
          'Informação há de sobra. O que não aumenta são as horas de quem a recebe, e por isso elas têm preço.',
        ],
        wrong: [
          ['o dado de quem se cadastra.'],
          ['o dinheiro de quem anuncia.'],
          ['a ideia de quem produz.'],
          ['a confiança de quem lê.'],
        ],
      },
      {
        text: [
          verse(
            'Abri a gaveta: nada.',
            'Fechei. Abri outra vez.',
            'Uma vez, num mês passado,',
            'achei ali um pedaço',
            'de rapadura. Um. Talvez.',
            '',
            'Se houvesse um todos os dias,',
            'eu comia e ia embora.',
            'Como só houve uma vez,',
            'abro a gaveta de novo,',
            'abro a gaveta agora.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'O comportamento de quem fala no poema ilustra o efeito',
        right: [
          'da recompensa variável.',
          'O pedaço que veio uma vez, sem aviso, faz abrir a gaveta para sempre. Com um por dia, bastaria uma visita.',
        ],
        wrong: [
          ['da rolagem infinita.'],
          ['do medo de ficar de fora.'],
          ['da pobreza de atenção.'],
          ['da comparação com os outros.'],
        ],
      },
      {
        q: 'Um vídeo termina e o seguinte começa em três segundos, a menos que a pessoa toque em “cancelar”. Esse recurso prende a atenção porque',
        right: [
          'pede um gesto a quem quer sair.',
          'Antes era preciso um gesto para continuar; agora é preciso um gesto para parar. A inércia passou a trabalhar para o aplicativo.',
        ],
        wrong: [
          ['promete novidade sem dizer qual.'],
          ['premia a pessoa de vez em quando.'],
          ['mostra o que os amigos assistiram.'],
          ['esconde o tempo que já passou.'],
        ],
      },
      {
        text: [
          '**Locutora:** Professor, é verdade que a tela derrete o cérebro das crianças?',
          '**Convidado:** Minha avó ouviu isso do rádio.',
          '**Locutora:** E o que ela fez?',
          '**Convidado:** Escondeu o rádio no forno. No domingo, esqueceu e acendeu.',
          source('Trecho de um programa de rádio inventado.'),
        ],
        q: 'O convidado critica, na pergunta da locutora,',
        right: [
          'o medo exagerado das telas.',
          'A história da avó leva o susto ao absurdo: o medo fez mais estrago do que o rádio.',
        ],
        wrong: [
          ['o uso de palavras difíceis.'],
          ['o desprezo pela ciência.'],
          ['a culpa posta nos jovens.'],
          ['a curiosidade pela vida alheia.'],
        ],
      },
      {
        text: [
          table(
            ['Uso', 'Irmã', 'Irmão'],
            ['Horas livres no dia', '6 h', '3 h'],
            ['Tempo de tela', '3 h', '1 h 30'],
            ['Conversa com a mãe pela tela', '1 h', '30 min'],
            ['Vídeos', '2 h', '1 h'],
          ),
          source('Anotação de uma família inventada.'),
        ],
        q: 'O que explica a diferença no total de tela dos irmãos é',
        right: [
          'o tempo livre de cada um.',
          'Os dois passam na tela metade do que têm livre, e a repartem do mesmo modo. Ela tem o dobro de horas.',
        ],
        wrong: [
          ['o afeto de cada um pela mãe.'],
          ['o gosto de cada um por vídeos.'],
          ['a força de vontade.'],
          ['a idade de cada um.'],
        ],
      },
      {
        q: 'Um jornal de papel tem última página; uma rede com rolagem infinita, não. Com o fim da página, o leitor perdeu',
        right: [
          'uma hora natural de parar.',
          'O fim era uma pausa embutida no objeto. Sem ela, parar depende só da vontade, justamente quando se está distraído.',
        ],
        wrong: [
          ['uma garantia de veracidade.'],
          ['uma ordem entre os assuntos.'],
          ['uma recompensa pelo esforço.'],
          ['uma chance de discordar.'],
        ],
      },
      {
        text: [
          '— Larguei a rede por duas semanas.',
          '— E aí, sobrou tempo?',
          '— Sobrou silêncio. Eu tinha novecentos contatos e ninguém a quem dizer que a luz tinha voltado. Na segunda noite, fui dizer ao vizinho. Ele já sabia, claro. Ficamos na calçada até as onze.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Longe da rede, essa pessoa descobriu',
        right: [
          'a solidão que os contatos escondiam.',
          'Novecentos contatos, e ninguém para uma frase à toa. A lista comprida fazia parecer que havia companhia; quem conversou foi o vizinho.',
        ],
        wrong: [
          ['a preocupação que os vídeos acalmavam.'],
          ['a culpa pelo tempo que perdia.'],
          ['o medo de ficar sem os amigos.'],
          ['a vocação que tinha esquecido.'],
        ],
      },
      {
        q: 'Um aviso passa a dizer “sua foto recebeu curtidas”, sem o número, que só se vê dentro do aplicativo. O objetivo mais provável da mudança é',
        right: [
          'provocar novas visitas.',
          'Curiosidade que só se resolve lá dentro é um convite a voltar. O ponto vermelho funciona do mesmo modo.',
        ],
        wrong: [
          ['reduzir a comparação.'],
          ['proteger os mais novos.'],
          ['valorizar as imagens.'],
          ['poupar a conexão.'],
        ],
      },
      {
        text: [
          'Prezada direção,',
          'Soubemos que o celular no recreio foi assunto da reunião. Viemos contar o que medimos. Na semana em que os professores de plantão andaram pelo pátio conversando, um em cada dez estudantes pegou o aparelho. Na semana em que andaram olhando o próprio telefone, foram seis em cada dez. A quadra esteve aberta nas duas. Pedimos uma reunião sobre todos nós.',
          'Turma 302',
          source('Carta inventada, anterior à lei que hoje restringe o celular nas escolas.'),
        ],
        q: 'A carta sustenta que o uso das telas no recreio depende principalmente',
        right: [
          'do exemplo que os adultos dão.',
          'A quadra estava aberta nas duas semanas. O que mudou foi o telefone na mão dos professores.',
        ],
        wrong: [
          ['das alternativas que o lugar oferece.'],
          ['das regras combinadas com a turma.'],
          ['da vontade de cada estudante.'],
          ['do tempo reservado ao descanso.'],
        ],
      },
    ],
  },
});
