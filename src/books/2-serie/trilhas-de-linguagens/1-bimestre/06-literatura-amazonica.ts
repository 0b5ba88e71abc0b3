/*
 * Builds one topic on Amazonian literature as a single data value and exports what `topic` returns
 * for it. The inner calls, such as `figure`, `reveal`, `gaps` and `source`, run while the object
 * literal is evaluated, so `topic` receives their results already in place. Nothing is kept in
 * module variables, and the work happens once, when the module is first loaded. The content runs
 * from the reading to practice, open questions, short facts and a quiz, and the later parts draw
 * on words and books that the reading introduces. Changing a term or a book card in the reading
 * can therefore leave a quiz answer without support.
 */
import { callout, figure, gaps, heading, reveal, source, topic, verse } from '#book/write.ts';

/**
 * The terms between double asterisks are the vocabulary that the practice and the quiz use. The
 * last quiz question offers exoticism, orality, local colour and satire. The first three are
 * explained together in one paragraph of the reading, but satire is explained inside the 1976 card
 * of the `reveal`. If that card is dropped or reworded, one of the four options becomes a word the
 * topic has never explained. The gap exercise leans on narrative focus in the same way, since the
 * student can choose the right phrase only by asking who is looking at the river.
 */
export default topic({
  id: 'c06',
  title: 'Literatura amazônica',
  skills: ['EM13LP46'],

  reading: [
    'No Sábado de Aleluia, um seringueiro do rio Purus fabrica um Judas de palha. Retoca o rosto, afasta-se para olhar, retoca de novo. No fim, tira o próprio chapéu e o põe na cabeça do boneco. Os filhos recuam com um grito: reconheceram o pai.',
    'A cena está em “Judas-Ahsverus”, de Euclides da Cunha, que subiu o Purus em 1905. O boneco desce o rio numa jangada, e das margens chovem tiros e pedradas. Para o autor, o seringueiro castiga ali a si mesmo, pela ambição que o levou àquele lugar.',
    heading('Do convés e da janela'),
    'No primeiro tópico, você viu o que uma moldura deixa de fora. Na literatura, a moldura está nos olhos de alguém. Essa posição de quem conta é o **foco narrativo**. Por muito tempo, os livros viram a Amazônia do convés de um navio, como quem passa. O apelido “inferno verde”, por exemplo, saiu da capa de um livro de contos de Alberto Rangel, de 1908.',
    figure('06-conves-e-janela.svg', {
      alt: 'À esquerda, um viajante de chapéu anota, no convés, diante de um paredão de árvores sem nenhuma casa. À direita, uma moça vê da janela o mesmo rio, com uma canoa, uma casa na outra margem, roupa no varal e fumaça no telhado.',
      caption: 'O mesmo rio, no mesmo dia. O que só um dos dois consegue contar?',
    }),
    'Quando o escritor escolhe apenas o que espanta quem vem de fora, cai no **exotismo**. **Cor local** é outra coisa: são os detalhes que tornam um lugar reconhecível, como o nome do peixe ou a hora em que o barco encosta. Há também quem traga para a página o ritmo e as palavras da fala, a **oralidade**. Quer testar um livro? Tire a onça. Se ainda houver história, continue lendo.',
    'Os manuais chamam de **regionalismo** a literatura ligada a uma região e aos seus modos de viver e falar. O nome ajuda a procurar na estante, mas engana um pouco: raramente se chama de regional um romance passado em Copacabana. A inveja entre dois irmãos cabe em Manaus tão bem quanto em Paris.',
    reveal('estante', {
      title: 'Uma estante de 120 anos',
      instruction: 'Abra os livros um a um. Cada ficha conta o começo e esconde o fim.',
      form: 'timeline',
      items: [
        {
          label: '1893',
          title: 'Contos amazônicos, de Inglês de Sousa',
          text: 'Baixo Amazonas, Pará. Em “Voluntário”, um rapaz é arrancado da mãe e embarcado à força para a Guerra do Paraguai. Terminada a última linha, volte ao título.',
        },
        {
          label: '1941',
          title: 'Chove nos campos de Cachoeira, de Dalcídio Jurandir',
          text: 'Ilha de Marajó. Alfredo mora entre campos alagados e sonha em estudar em Belém. Na palma da mão, joga um caroço de tucumã e imagina a vida que ainda não tem. Faz de conta e falta de dinheiro dividem a mesma página.',
        },
        {
          label: '1976',
          title: 'Galvez, imperador do Acre, de Márcio Souza',
          text: 'Em 1899, um espanhol proclamou um Estado independente no Acre. Isso aconteceu. O romance exagera o episódio até o ridículo, para criticar os poderosos da borracha. É a **sátira** dos memes, com um livro inteiro de vantagem.',
        },
        {
          label: '1993',
          title: 'O empate, de Florentina Esteves',
          text: 'Na 1ª série, você estudou os empates como história. A escritora acreana faz deles um romance. O que uma personagem pode contar que documento nenhum registrou?',
        },
        {
          label: '2000',
          title: 'Dois irmãos, de Milton Hatoum',
          text: 'Manaus. Yaqub e Omar, gêmeos de uma família de origem libanesa, são inimigos desde meninos. Quem narra é Nael, filho da empregada indígena da casa, que quer saber qual dos dois é seu pai. Leia com um pé atrás: boa parte do que ele conta, ele só ouviu contar.',
        },
        {
          label: '2013',
          title: 'Ay kakyri tama, de Márcia Wayna Kambeba',
          text: 'Poemas de uma autora do povo Omágua/Kambeba. O título quer dizer “eu moro na cidade” e já responde a quem pensa que indígena só existe na mata.',
        },
      ],
    }),
    heading('Meio minuto para dar vontade'),
    'Nas redes, muita gente escolhe o que ler por vídeos curtos de outros leitores. A **indicação de leitura** é prima da resenha, só que tem pressa: apresenta uma situação, deixa uma pergunta no ar e não estraga o fim. Também funciona de pé, diante da turma.',
    callout(
      'Uma indicação, feita por nós',
      'Noite de tempestade. Perdido, um caçador encontra uma criança sozinha numa canoa e a leva para casa, onde já havia uma filha. As duas crescem juntas: uma cada vez mais forte, a outra cada vez mais pálida. E existe um pássaro que naquela casa ninguém quer ouvir. Chama-se “Acauã”, é de Inglês de Sousa e se lê em quinze minutos. De preferência, de dia.',
    ),
  ],

  activities: [
    gaps('janela', {
      title: 'Mude o narrador de lugar',
      instruction:
        'Cada cena é contada duas vezes. Complete a segunda com as palavras de quem está ali.',
      items: [
        {
          text: 'Do convés: “Uma ave gritou na mata.” Da janela: “___ cantou. Recolha a roupa!”',
          answer: 'O tucano',
          wrong: ['Um bicho estranho', 'A selva'],
          why: 'Quem mora perto sabe o nome do bicho e o que fazer quando ele canta.',
        },
        {
          text: 'Do convés: “Passamos por um casebre perdido.” Da janela: “O barco passou pela casa ___.”',
          answer: 'de dona Carmelita',
          wrong: ['no meio do nada', 'de um nativo'],
          why: 'Ninguém se sente perdido na própria cozinha.',
        },
        {
          text: 'Do convés: “O rio nos ameaçava.” Da janela: “O rio ___. Hora de subir as galinhas.”',
          answer: 'cresceu um palmo',
          wrong: ['rugia, indomável', 'guardava mistérios'],
          why: 'Só mede a água em palmos quem a olha todo dia.',
        },
        {
          text: 'Agora, o contrário. Da janela: “Anacleto vai vender o beiju.” Do convés: “___ cruza o rio.”',
          answer: 'Um vulto de chapéu',
          wrong: ['O nosso vizinho', 'O filho da Carmelita'],
          why: 'De longe, a pessoa perde o nome, o ofício e a mãe.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um objeto da sua casa e deixe que ele narre o jantar de ontem, em oito linhas. O que ele sabe que ninguém da família sabe?',
      hint: 'Um relógio reclamaria dos atrasos e não teria ideia do cheiro do peixe. Antes de escrever, decida o que o seu narrador não consegue perceber. É esse limite que dá graça à voz.',
    },
    {
      ask: 'Prepare uma indicação de meio minuto para uma história que você leu ou ouviu. Diga-a em voz alta a alguém, sem contar o fim. A pessoa quis saber mais?',
      hint: 'Fuja de “este livro fala sobre”. Entre por um detalhe que preocupe. Para João e Maria serviria: “Eles marcaram o caminho de volta com pão. A mata era cheia de passarinhos”.',
    },
  ],

  curiosities: [
    '📜 Em 1964, Thiago de Mello fez um poema em forma de lei. Ele decreta girassóis nas janelas.',
    '🚢 O português Ferreira de Castro trabalhou menino num seringal. Depois escreveu “A selva”.',
    '🐍 O gaúcho Raul Bopp fez um herói que anda dentro da pele de uma cobra: “Cobra Norato”.',
    '📚 Dalcídio Jurandir escreveu dez romances sobre o Norte. E você reclamando da redação.',
    '🔎 Quantos autores do Norte há na biblioteca da escola? Conte. Se der zero, faça um pedido.',
  ],

  quiz: {
    questions: [
      {
        text: [
          'Há nove dias o vapor sobe o rio, e ainda não vi uma porta. O prático aponta os remansos pelo nome, como quem apresenta parentes; eu só enxergo a mesma parede verde, tão alta que apaga o céu. À mesa, um negociante jura que a borracha o deixará rico até o Natal. De noite, quando param as máquinas, sai da mata um grito, e ninguém a bordo sabe dizer de que garganta. Escrevo depressa, com a cabine trancada.',
          source('Diário de viagem fictício, escrito para este livro.'),
        ],
        q: 'Pelo modo de contar, percebe-se que o narrador',
        right: ['olha com medo um lugar que não conhece.'],
        wrong: [
          ['olha com respeito um lugar que lhe ensinam.'],
          ['olha com saudade um lugar que já percorreu.'],
          ['olha com cobiça um lugar que quer explorar.'],
        ],
      },
      {
        text: [
          verse(
            'Moro no teto, de cabeça para baixo,',
            'e pago o aluguel em mosquitos.',
            'Lá no chão, os grandes criam uma luzinha na mão.',
            'Dão de comer a ela pela parede.',
            '',
            'Chove, chove, e ninguém olha a chuva.',
            'A menor pregou na porta: proibido entrar sem abraço.',
            'Entrei.',
            'Na minha idade, já não se lê placa.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'A surpresa desse poema nasce principalmente',
        right: ['da palavra dada a um bicho que observa as pessoas.'],
        wrong: [
          ['da forma de lei aplicada a assuntos do afeto.'],
          ['da repetição de sons que imita a chuva caindo.'],
          ['da mistura entre a fala de casa e a da escola.'],
        ],
      },
      {
        text: [
          'Tainara, de Parintins: Reconheci o mercado, a farinha, o apito do barco. E, quando o irmão mais velho embarca sem se despedir, precisei beber água.',
          'Edilene, de Caxias do Sul: Mercado que flutua, para mim, foi novidade. Meu irmão também foi embora cedo. Mas a página que marquei é aquela em que a tia grita com o rádio: “Estou até o tucupi com as tuas notícias!”. Li três vezes em voz alta. Nem sei que gosto tem tucupi, e hoje já disse isso ao gato.',
          source('Comentários de leitoras sobre um romance imaginário.'),
        ],
        q: 'O que mais prendeu Edilene ao romance foi',
        right: ['uma fala que ela nunca tinha ouvido.'],
        wrong: [
          ['um lugar que ela nunca tinha visto.'],
          ['uma dor que ela também tinha sentido.'],
          ['uma crítica que ela também tinha feito.'],
        ],
      },
      {
        text: [
          'Imagine crescer no quarto dos fundos de uma casa onde você é quase da família. Você carrega as compras, ouve atrás das portas e aprende cedo que dois homens não podem se sentar à mesma mesa. Um deles talvez seja seu pai. Quando você pergunta, sua mãe muda de assunto. Só lhe resta juntar o que os outros contam, desconfiar de cada um e escrever. Leia devagar, e desconfie também de quem escreve.',
          source('Indicação de leitura escrita para este livro.'),
        ],
        q: 'A obra indicada é',
        right: ['“Dois irmãos”, de Milton Hatoum.'],
        wrong: [
          ['“Galvez, imperador do Acre”, de Márcio Souza.'],
          ['“Chove nos campos de Cachoeira”, de Dalcídio Jurandir.'],
          ['“Judas-Ahsverus”, de Euclides da Cunha.'],
        ],
      },
      {
        text: [
          'Viajei com um romancista até Manacapuru. Era dia de feira: barbeiro cheio, crianças saindo da escola, dois compadres brigando por uma vaga de bicicleta. Ele passou por tudo sem abrir o caderno. Depois escreveu até de noite. Li as páginas: uma jiboia no pescoço de um menino, um velho que cura com dente de jacaré, um trovão que racha árvores. “É disso que gostam em Lisboa”, explicou.',
          source('Relato fictício, escrito para este livro.'),
        ],
        q: 'O que predomina nas páginas do romancista?',
        right: ['O exotismo'],
        wrong: [['A oralidade'], ['A cor local'], ['A sátira']],
      },
    ],
  },
});
