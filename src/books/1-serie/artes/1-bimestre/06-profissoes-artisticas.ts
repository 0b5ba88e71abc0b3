import { callout, figure, heading, sortZones, table, topic, vocabulary } from '#book/write.ts';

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
        q: 'No ensaio geral, a história convence, a casa de seringueiro parece de verdade e tudo se vê bem. Só que a sanfona encobre a voz da atriz. Quem deve resolver isso?',
        right: [
          'O técnico de som',
          'Na mesa de som, ele equilibra o volume de cada voz e de cada instrumento.',
        ],
        wrong: [
          ['A figurinista', 'Ela cuida do que a roupa conta, e ninguém reclamou da roupa.'],
          ['O cenógrafo', 'A casa de seringueiro é obra dele e já funciona.'],
          ['A iluminadora', 'O trabalho dela está feito, pois tudo se vê bem.'],
          ['O roteirista', 'As falas estão escritas; o problema é que não chegam à plateia.'],
        ],
      },
      {
        q: 'A gráfica avisa que os cartazes vão atrasar dez dias, pelo mesmo preço. A produtora precisa ver que outras tarefas serão empurradas. O que ela consulta?',
        right: ['O cronograma', 'Nele está o que deve ficar pronto em cada semana.'],
        wrong: [
          ['O orçamento', 'Essa é a lista dos gastos, e o preço não mudou.'],
          ['O portfólio', 'O portfólio mostra trabalhos antigos a quem pensa em contratar.'],
          ['A ficha técnica', 'Ela diz quem fez o quê, sem marcar prazos.'],
          ['O roteiro', 'O roteiro ordena o que acontece em cena, e não os preparativos.'],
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
        q: 'Na ficha técnica de um espetáculo de Brasileia, lê-se: “Produção: Lia. Roteiro: Caio. Figurino: Rui. Design gráfico: Bia. Iluminação: Téo.” Qual destas tarefas coube a Rui?',
        right: [
          'Envelhecer um paletó',
          'O figurinista decide o que a roupa conta, e um paletó gasto já diz muito da personagem.',
        ],
        wrong: [
          ['Escolher as letras do ingresso', 'Tipografia é assunto de Bia, a designer gráfica.'],
          ['Cortar uma fala', 'O que acontece e o que se diz fica com Caio, o roteirista.'],
          ['Alugar o ginásio', 'Lugar, prazos e gastos são trabalho de Lia, a produtora.'],
          [
            'Escurecer um canto do palco',
            'O que se vê e o que fica no escuro é decisão de Téo, o iluminador.',
          ],
        ],
      },
    ],
  },
});
