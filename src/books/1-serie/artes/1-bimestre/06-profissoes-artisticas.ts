/*
 * Builds one lesson on the people who work behind a show and passes it to `topic` as the default
 * export. One concert by a singer called Nina links the sections: the reading moves from the stage
 * to the producer, then the poster designer, other crafts and finally pay. The sorting activity
 * and the quiz draw on the vocabulary set up there, so a term dropped from the reading leaves
 * later items without their explanation. Helper calls are evaluated at import, inside the literal,
 * and their results sit in the arrays beside plain strings.
 */
import {
  callout,
  figure,
  heading,
  sortZones,
  source,
  table,
  topic,
  vocabulary,
} from '#book/write.ts';

/**
 * The sorting items restate the reading: budget, theatre booking and edital belong to the
 * producer, lettering and visual identity to the designer, so an item must fit just one zone. Both
 * `says` templates carry the `{zone}` placeholder, which must stay literal because these are
 * ordinary quoted strings, not template literals. In the quiz, `key` pairs its five letters with
 * the five questions by position, so reorder both together. Stems eliminate options by detail: the
 * third keeps size, colour and letter shape unchanged, ruling out hierarchy, contrast and
 * typography, while a single poster rules out visual identity, leaving breathing space.
 */
export default topic({
  id: 'b4t6',
  title: 'Profissões Artísticas',

  reading: [
    'Oito da noite, em um teatro de Rio Branco. A luz se apaga, e Nina entra com o violão. No palco há uma pessoa só. E trabalhando, quantas são?',
    figure('06-bastidores.svg', {
      alt: 'Um teatro cortado ao meio, como uma casa de boneca. No palco iluminado, uma cantora com violão. Atrás da cortina, uma mulher com uma prancheta. No alto, ao fundo da plateia, um rapaz de fone na mesa de som e uma moça que aponta o refletor. Do lado de fora, um cartaz.',
      caption: 'Um teatro cortado ao meio, como bolo. Quem não está na plateia está trabalhando.',
    }),
    'No fundo da sala, um rapaz de fone cuida para que a última fila ouça cada palavra. Ao lado dele, uma moça espera o refrão para deixar tudo azul. Atrás da cortina, uma mulher de prancheta confere o relógio. E alguém que nem veio hoje fez o cartaz que trouxe você até aqui.',
    'Dá para viver de arte debaixo da luz. Dá também para viver de acendê-la.',

    heading('A mulher da prancheta'),
    'Ela é **produtora cultural**. Entrou nesta história há cinco meses, quando Nina tinha doze canções e nenhum lugar para cantar.',
    'Começou por duas listas. Na primeira pôs tudo o que ia custar dinheiro, do aluguel do teatro ao lanche da equipe: é o **orçamento**. Na segunda, o que precisava estar pronto em cada semana: é o **cronograma**. Depois inscreveu o projeto em um edital, reservou o teatro e chamou a equipe. Ontem ainda descobriu que a cantora vinha de Cruzeiro do Sul em um avião, e o violão, em outro.',
    'Quando tudo corre bem, ninguém percebe que ela existe. Ela acha ótimo.',

    heading('Três segundos'),
    'Quase ninguém para na calçada e estuda um cartaz. As pessoas passam de moto. É para elas que trabalha o **designer gráfico**: em três segundos, o nome, o dia e o lugar têm de entrar pelos olhos.',
    figure('06-cartaz.svg', {
      alt: 'Dois cartazes do mesmo show. No primeiro, todas as palavras têm o mesmo tamanho e enchem o papel até a borda. No segundo, o nome Nina aparece enorme, com um violão, e embaixo, com espaço em volta, o dia e o lugar.',
      caption: 'Os dois dizem a mesma coisa. Qual deles você lê da moto?',
    }),
    'Ele decide o que vai ser grande e o que vai ser pequeno: é a **hierarquia**. Procura a **tipografia**, o desenho de letra que combina com aquela voz. Põe claro sobre escuro, para dar **contraste**. E deixa espaço vazio, a **área de respiro**, porque, onde tudo grita, ninguém escuta nada.',
    'Depois repete as cores e a letra no ingresso, na camiseta, no vídeo. Essa é a **identidade visual** do show: o jeito de ser reconhecido antes de ser lido.',

    heading('Outros ofícios'),
    table(
      ['Quem', 'O que decide'],
      ['figurinista', 'o que a roupa conta antes de o ator abrir a boca'],
      ['cenógrafa', 'como é o lugar em que a história acontece'],
      ['iluminador', 'o que se vê e o que fica no escuro'],
      ['técnico de som', 'o volume de cada voz e de cada instrumento'],
      ['roteirista', 'o que acontece e o que se diz'],
    ),
    'A roteirista Glória Perez passou a infância no Acre. Escreveu novelas que o país inteiro comentava no dia seguinte, como *O clone*, e a minissérie *Amazônia*, que pôs a nossa história na televisão.',

    heading('E o dinheiro?'),
    'Quem vive de arte muitas vezes não tem patrão fixo. O pagamento combinado por uma apresentação se chama **cachê**. Parece muito para uma hora de música, até você somar os ensaios, as cordas do violão e a passagem. Por isso se combina antes, e por escrito.',
    'E onde se aprende? Em faculdade, em curso, ao lado de quem já faz. Muita gente começou cuidando do som na festa junina da escola ou desenhando a camiseta da turma.',
    vocabulary({
      Portfólio: 'a amostra dos seus melhores trabalhos, para quem pensa em contratar você.',
      'Ficha técnica': 'a lista de quem fez o quê em uma obra.',
    }),
    callout(
      'Experimente',
      'No próximo filme, fique até o fim dos créditos. Escolha o ofício de nome mais esquisito e descubra o que essa pessoa fez o dia inteiro.',
    ),
  ],

  activities: [
    sortZones('B4t6', {
      title: 'De quem é esta tarefa?',
      says: { right: 'é tarefa de {zone}', wrong: 'é tarefa de {zone}' },
      zones: [
        {
          key: 'produtor',
          emoji: '🎪',
          label: 'Produtor Cultural',
          items: [
            'Somar quanto o show vai custar',
            'Reservar o teatro',
            'Inscrever o projeto no edital',
          ],
        },
        {
          key: 'designer',
          emoji: '🎨',
          label: 'Designer Gráfico',
          items: ['Escolher as letras do cartaz', 'Criar a identidade visual do show'],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um filme, um jogo ou um show de que você gosta. Sem contar quem aparece, quem mais trabalhou nele?',
      hint: 'Pense em coisas pequenas que você viu ou ouviu: o rangido de uma porta, um casaco surrado, a luz de fim de tarde, a legenda. Cada uma passou pelas mãos de alguém que precisou decidir como ela seria. Faça a sua lista primeiro. Depois procure os créditos e veja que ofício você não tinha imaginado.',
    },
    {
      ask: 'Sua turma vai fazer uma noite de música na escola. Quem faria o quê?',
      hint: 'Deixe os cantores para o fim. Pense antes em quem nunca chega atrasado, em quem convence qualquer adulto, em quem entende de tomada, em quem percebe que alguém ficou de fora. Às vezes o que atrapalha na aula, como falar pelos cotovelos, é justamente o que falta em uma equipe. E você, onde entra?',
    },
    {
      ask: 'Observe um cartaz ou uma placa da sua rua por três segundos. O que entrou pelos seus olhos? Era isso que devia entrar?',
      hint: 'Olhe, conte até três e vire de costas. Escreva o que ficou na memória antes de conferir. Depois volte e compare o que você guardou com o que o dono da placa queria contar. Se os dois não combinam, procure o culpado: o tamanho, a cor, a quantidade de coisas, o lugar onde a puseram?',
    },
    {
      ask: 'Pedem a um músico que toque de graça em um casamento, “para divulgar o trabalho”. O que você responderia no lugar dele?',
      hint: 'Faça a mesma proposta, na imaginação, a quem prepara o bolo, a quem costura o vestido e a quem dirige o ônibus. O que cada um diria? Depois pense se existe alguma situação em que tocar de graça vale a pena para o músico, e no que precisaria ser diferente para ele aceitar contente.',
    },
    {
      ask: 'Você pode passar uma semana ao lado de alguém que trabalha com arte. Que ofício escolhe, e o que quer descobrir?',
      hint: 'Pense no que você já faz sem ninguém mandar: arrumar, desenhar no canto do caderno, contar histórias, desmontar coisas, vestir os outros. Que ofício precisa disso? Depois prepare três perguntas para o primeiro dia. Uma boa pergunta não se responde com sim ou não, e a melhor talvez seja sobre a parte chata.',
    },
  ],

  curiosities: [
    'Quando um osso se quebra no cinema, quem sofre é um talo de salsão. Artistas de “foley” gravam os ruídos depois da filmagem, em um estúdio cheio de sapatos velhos. Os beijos eles dão na própria mão.',
  ],

  quiz: {
    key: 'DEBCA',
    questions: [
      {
        text: [
          '— E o rio? Que coisa linda, o rio!',
          '— Que rio? O palco estava vazio.',
          '— Então aquele frio, quando a mãe vai embora.',
          '— A atriz nem se mexeu. Foi tudo ficando azul, depois só o rosto dela, depois nem o rosto.',
          '— Chorei. Essa moça é um gênio.',
          '— É. E não abriu a boca.',
          source('Conversa na saída de um teatro, escrita para este livro.'),
        ],
        q: 'Num espetáculo, muita gente trabalha sem aparecer. Quem merecia os elogios dessa conversa?',
        right: [
          'A iluminadora',
          'O rio e o frio foram feitos de luz. A plateia viu o efeito e agradeceu à atriz.',
        ],
        wrong: [
          ['A cenógrafa', 'Ela faria um rio de pano ou de madeira. O palco estava vazio.'],
          ['A roteirista', 'Inventou a partida da mãe, mas nessa cena ninguém fala.'],
          ['A figurinista', 'A roupa também conta uma história. Aqui, ninguém reparou nela.'],
          ['A técnica de som', 'Um ruído de água ajudaria, e ninguém diz ter ouvido um.'],
        ],
      },
      {
        text: [
          'Prezado noivo, o senhor achou caro por uma hora de sanfona. Faço as contas com o senhor. A passagem de barco eu pago, e levo farinha no bolso. Uma hora é a que o senhor vai ouvir. A valsa que a sua sogra pediu eu não conhecia: foram nove noites. A polca me custou doze anos. Divida isso por todos os noivos que já tive, e ainda sobra um pedaço para o senhor. A festa pode até ser boa sem mim. Mais quieta, com certeza.',
          source('Carta de um sanfoneiro, escrita para este livro.'),
        ],
        q: 'Com que argumento principal o músico defende o seu cachê?',
        right: [
          'O preparo também é trabalho.',
          'Nove noites e doze anos cabem na hora que o noivo vai ouvir. O cachê paga o que se vê e o que não se vê.',
        ],
        wrong: [
          [
            'A viagem também tem custo.',
            'A passagem entra na conta só para mostrar que não é o principal.',
          ],
          [
            'A festa depende da música.',
            'Ele diz o contrário, com um sorriso: seria só mais quieta.',
          ],
          [
            'A arte não tem preço.',
            'Bonito, mas não paga a passagem. Ele tem um preço e explica cada pedaço.',
          ],
          [
            'O talento raro custa caro.',
            'Ele não se diz talentoso. Diz que levou nove noites e doze anos.',
          ],
        ],
      },
      {
        q: 'Um designer não muda o tamanho, a cor nem o desenho das letras de um cartaz. Apenas apaga os enfeites em volta do nome da banda, e o nome salta aos olhos. Que recurso ele usou?',
        right: ['Área de respiro', 'O vazio em volta de uma palavra faz com que ela apareça.'],
        wrong: [
          ['Hierarquia de tamanhos', 'Para isso ele teria aumentado o nome ou diminuído o resto.'],
          ['Escolha da tipografia', 'Tipografia é o desenho das letras, que ficou como estava.'],
          ['Identidade visual', 'Ela nasce da repetição em várias peças, e aqui há um cartaz só.'],
          [
            'Contraste de cores',
            'Contraste é pôr claro sobre escuro ou o inverso, e as cores não mudaram.',
          ],
        ],
      },
      {
        q: 'O cartaz de um festival ficou ótimo, mas quem recebe o ingresso ou vê a camiseta não percebe que são do mesmo evento. Que mudança resolve isso?',
        right: [
          'Repetir as cores',
          'As mesmas cores em tudo criam a identidade visual, reconhecida antes da leitura.',
        ],
        wrong: [
          ['Aumentar o título', 'Isso mexe na hierarquia: diz o que ler primeiro em cada peça.'],
          ['Escurecer o fundo', 'Ganha-se contraste, e as peças continuam sem parentesco.'],
          ['Alargar as margens', 'Margem dá respiro, mas não liga uma peça à outra.'],
          ['Encurtar o texto', 'Texto curto ajuda quem lê de passagem, e o cartaz já funcionava.'],
        ],
      },
      {
        text: [
          'Sexta. O moço do gerador me achou exagerada: para que dois, se a praça tem luz? Comprei também capas para dezoito violinos, em agosto, que aqui é seco. Sábado, às 20h07, a cidade inteira apagou no meio da valsa. Na praça, ninguém percebeu mais do que uma piscada. Às nove caiu a única chuva do mês. O maestro veio me dizer que tivemos uma sorte danada. Concordei e fui pôr as capas para secar.',
          source('Diário de uma produtora cultural, escrito para este livro.'),
        ],
        q: 'O maestro acha que foi sorte. O que de fato garantiu o concerto?',
        right: [
          'A previsão dos problemas',
          'Ela pensou no apagão e na chuva quando ninguém pensava. Se tudo dá certo, parece que ela não fez nada.',
        ],
        wrong: [
          ['A confiança do maestro', 'Ele confiou na sorte. Ela, em dois geradores.'],
          [
            'A união entre os músicos',
            'Dezoito violinos unidos, no escuro e na chuva, não tocariam.',
          ],
          ['A escolha de um mês seco', 'Agosto ajudava, e choveu assim mesmo.'],
          [
            'A calma na hora do susto',
            'Ela pôde ficar calma porque o trabalho estava feito na véspera.',
          ],
        ],
      },
    ],
  },
});
