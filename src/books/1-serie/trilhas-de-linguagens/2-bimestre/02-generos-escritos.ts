/*
 * Defines one topic on written and drawn genres as pure data, built with the shared helpers and
 * exported through `topic`. The reading presents the formal letter, the manifesto, the infographic
 * and the comic, each with its parts or marks. The matching activity then asks which of those four
 * suits a situation, and the quiz tests the parts one by one on short invented texts. Those texts
 * and their feedback depend on the terms the reading introduced, so a renamed term has to be
 * followed through all the sections.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';
import { cases } from './practice.ts';

/**
 * In `cases`, `answer` is a zero-based index into `options`: 2 is the infographic, 0 the letter, 3
 * the comic and 1 the manifesto, so reordering the options means renumbering the items. Some gaps
 * in the quiz texts are the point: the fish prices give an hour and a source but no date, and the
 * date is the right answer. Their dots must match the legend, 5 reais each, so R$ 15 takes three.
 * The six legs in the comic script are the boy's and the two girls', 3 × 2. `key` has ten letters
 * for ten questions.
 */
export default topic({
  id: 't02',
  title: 'Carta, manifesto, infográfico e HQ',
  skills: ['LGGOA3C1', 'LGGOA3C3'],

  reading: [
    'O motor do barco escolar pifou, e doze alunos estão faltando às aulas. Falar ajuda, mas a fala some. O que se escreve ou se desenha chega ao gabinete, fica no mural e passa de mão em mão. Os modelos a seguir foram inventados por nós.',
    heading('A carta formal'),
    'Ela se dirige a uma autoridade e pede algo que está ao alcance do cargo.',
    table(
      ['Parte', 'Exemplo'],
      ['Vocativo', 'Senhora Secretária,'],
      ['Apresentação', 'Somos alunos da 1ª série.'],
      ['Justificativa', 'Sem o barco, doze colegas não chegam à escola.'],
      ['Solicitação', 'Pedimos o conserto do motor ainda neste mês.'],
      ['Fecho', 'Atenciosamente,'],
    ),
    'No alto vão o local e a data; no fim, a assinatura. Quando a carta a um destinatário é publicada para que todos leiam, vira **carta aberta**.',
    heading('O manifesto'),
    callout(
      'Queremos chegar!',
      'Nós, estudantes da beira do rio, não aceitamos mais um mês sem aula. Barco é caminho, barco é direito, barco é futuro. Até quando vamos esperar? Venham, juntem-se a nós!',
    ),
    'O **manifesto** declara a posição de um grupo e convoca a sociedade. Repare nas marcas: a **voz coletiva** (“nós”), o **imperativo** (“venham”), a repetição, a **pergunta retórica**, que não espera resposta, e a metáfora, que chama uma coisa pelo nome de outra.',
    'No *Manifesto Antropófago*, de 1928, Oswald de Andrade usou a metáfora de devorar. Sua proposta era digerir a cultura estrangeira e transformá-la em criação brasileira, em vez de copiá-la ou de fechar a porta para ela. Quando encontrar o texto, repare nas frases curtas, quase gritos, e no humor.',
    heading('O infográfico'),
    'O **infográfico** junta palavra, número e imagem para informar num relance. Antes de acreditar nele, confira cinco itens: o título diz o assunto; a legenda traduz cores e símbolos; a escala mantém os tamanhos proporcionais aos valores; a fonte diz quem produziu os dados; a data diz de quando são.',
    heading('A história em quadrinhos'),
    figure('02-baloes.svg', {
      alt: 'Cinco balões: o de fala é liso; o de pensamento, uma nuvem; o de grito, cheio de pontas; o de cochicho, tracejado; o de medo, trêmulo.',
      caption: 'O contorno do balão é o tom de voz do personagem.',
    }),
    'A **HQ** narra com imagens em sequência. A moldura de cada cena é o **requadro**. A voz do narrador vem numa caixa, o **recordatório**. Os ruídos viram **onomatopeias**, e o movimento vira riscos, as **linhas cinéticas**. Entre dois quadros fica a **sarjeta**, o vão que o leitor preenche: num quadro, o menino pisa na tábua; no outro, está ensopado. Quem o derrubou no igarapé foi você.',
  ],

  activities: [
    cases('match-t02', {
      title: 'Qual gênero resolve?',
      miss: 'Não é o mais adequado.',
      options: ['✉️ Carta formal', '📢 Manifesto', '📊 Infográfico', '💬 HQ'],
      items: [
        {
          text: 'Mostrar, num relance, quanta água cada torneira da escola desperdiça.',
          answer: 2,
          why: 'O infográfico deixa comparar números de uma olhada.',
        },
        {
          text: 'Pedir ao prefeito, com protocolo, um poste para a parada de ônibus.',
          answer: 0,
          why: 'A carta formal leva o pedido a quem pode atendê-lo.',
        },
        {
          text: 'Contar às crianças a aventura de um tracajá até chegar ao rio.',
          answer: 3,
          why: 'A HQ tem personagem, ação e sequência.',
        },
        {
          text: 'Declarar que a juventude do bairro é contra as queimadas e chamar mais gente.',
          answer: 1,
          why: 'O manifesto assume uma posição coletiva e convoca.',
        },
      ],
    }),
  ],

  questions: [
    {
      title: 'Três quadros',
      ask: 'Conte o caso do barco em três quadros. Deixe o acontecimento mais importante na sarjeta.',
      hint: 'Bonecos de palito bastam. Desenhe o instante anterior e o posterior, e veja se um colega adivinha o meio.',
    },
    {
      title: 'Do mural ao gabinete',
      ask: 'Transforme o manifesto “Queremos chegar!” numa carta formal. O que sai, o que entra e o que fica?',
      hint: 'Sublinhe no manifesto o que serve para animar uma multidão. Quem lê sozinho, no seu gabinete, precisa disso?',
    },
  ],

  curiosities: [
    'Qual foi a primeira HQ? Há briga pelo título. Um candidato forte é o suíço Rodolphe Töpffer, que publicava histórias desenhadas na década de 1830.',
    'Em 1992, “Maus”, de Art Spiegelman, foi o primeiro livro de quadrinhos a ganhar um Pulitzer, em prêmio especial. Conta como o pai do autor sobreviveu ao Holocausto.',
    'O Manifesto Antropófago coube em duas páginas de revista. Os livros que tentam explicá-lo enchem uma estante.',
    'Infográfico sem fonte é boato de roupa nova. Procure a letra miúda no rodapé.',
  ],

  quiz: {
    id: 'qt02',
    label: 'Tema 02',
    key: 'EDCBAEDCBA',
    questions: [
      {
        text: [
          'Senhor Secretário de Educação,',
          'Somos os alunos da noite da Escola Boa Esperança. Em março, o senhor nos mandou uma merendeira, e agradecemos. A comida que ela prepara à tarde espera por nós até as nove e, desde maio, espera no calor. A geladeira liga, faz barulho de avião e não gela. O técnico mais próximo trabalha na sua Secretaria. Contamos com ele antes das provas.',
          'Respeitosamente, o grêmio estudantil.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Na solicitação, a carta formal diz o que espera da autoridade. O que essa carta solicita?',
        right: [
          'O reparo de um equipamento',
          'O técnico só interessa porque a geladeira não gela.',
        ],
        wrong: [
          [
            'A mudança de um horário',
            'A espera até as nove explica o problema. Ninguém pede outra hora.',
          ],
          ['A contratação de uma funcionária', 'A merendeira já veio, e a carta agradece por ela.'],
          ['A compra de mais alimentos', 'Comida há. O que falta é onde guardá-la.'],
          [
            'A informação de um prazo',
            'Quem marca o prazo, com jeito, são os alunos: “antes das provas”.',
          ],
        ],
      },
      {
        text: [
          '— Quarenta e dois atrasos do ônibus em dois meses. Eu anotei. Dá um cartaz bonito.',
          '— Cartaz para quem? O motorista também acha um absurdo.',
          '— Então a gente junta o bairro inteiro na praça!',
          '— O bairro inteiro já está na parada, às seis da manhã. Quem muda a linha é a dona Celina, da sala 4. Meu tio deixou um papel lá, e ela resolveu em uma semana.',
          '— E ela sabe dos atrasos?',
          '— Como vai saber? Ninguém contou.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Escolher o gênero é decidir o que o texto vai fazer. Pela conversa, o grupo precisa de um texto que',
        right: [
          'peça uma providência a quem tem o cargo',
          'Tudo depende da sala 4: é caso de carta formal.',
        ],
        wrong: [
          [
            'chame muita gente para uma causa',
            'É o que faz um manifesto. O bairro já está de acordo, e não é ele que muda a linha.',
          ],
          [
            'mostre números de uma só olhada',
            'Um infográfico faria isso. Os 42 atrasos podem ir na carta, como justificativa.',
          ],
          [
            'conte um caso em cenas desenhadas',
            'A HQ contaria bem a espera na parada, mas a espera todos conhecem.',
          ],
          [
            'cobre uma resposta diante de todos',
            'A carta aberta pressiona quem já ouviu e não respondeu. Dona Celina ainda não ouviu.',
          ],
        ],
      },
      {
        q: 'Um manifesto começa assim: “Quem consegue estudar com sede?”. Que marca do gênero aparece na frase?',
        right: ['Pergunta retórica', 'A resposta é óbvia, e o leitor a dá sozinho: ninguém.'],
        wrong: [
          ['Voz coletiva', 'Ela apareceria num “nós” ou num verbo como “queremos”.'],
          ['Verbo no imperativo', 'A frase não dá ordem nem faz convite.'],
          ['Repetição', 'Nenhuma palavra volta para criar ritmo.'],
          ['Metáfora', 'A sede, ali, é sede mesmo.'],
        ],
      },
      {
        text: [
          'A festa foi a do filme. No quintal da tia Jurema, trinta e quatro graus à sombra, havia neve de algodão, lareira de papelão e chocolate fervendo. Meu avô quis saber se podia tocar sanfona; o roteiro pedia sinos. Os vizinhos vieram todos, de casaco emprestado, suando com educação, e um deles vendia gorros no portão. Às dez, alguém fotografou a mesa ao lado da televisão, e não dava para saber qual era qual.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Em 1928, o Manifesto Antropófago propôs “devorar” a cultura estrangeira: digeri-la e criar com ela outra coisa. No relato, a festa que veio de fora foi',
        right: [
          'copiada em cada detalhe',
          'Nem a sanfona do avô entrou. Oswald diria que o prato foi engolido sem mastigar.',
        ],
        wrong: [
          ['recusada pela vizinhança', 'Os vizinhos foram todos, e de casaco.'],
          [
            'transformada em festa do lugar',
            'Seria a proposta do manifesto. O quintal é daqui, mas nada nele mudou a festa.',
          ],
          ['guardada como lembrança', 'A foto registra a noite, e só.'],
          [
            'vendida como novidade',
            'Houve quem vendesse gorros no portão. A festa, ninguém vendeu.',
          ],
        ],
      },
      {
        text: [
          '**Quanto custa o peixe no mercado?**',
          table(
            ['Peixe', 'Preço do quilo'],
            ['Mandi', '● ● R$ 10'],
            ['Curimatã', '● ● ● R$ 15'],
            ['Tambaqui', '● ● ● ● R$ 20'],
          ),
          'Cada ● vale 5 reais. Preços anotados pelo grêmio da escola, banca por banca, às seis da manhã.',
          source('Infográfico escrito para este livro, com preços inventados.'),
        ],
        q: 'Antes de ir ao mercado confiando no infográfico, o leitor ainda precisa saber',
        right: [
          'de quando são os números',
          'Há a hora, mas falta a data. Às seis da manhã de que dia, de que ano?',
        ],
        wrong: [
          ['quem colheu os números', 'A fonte está no rodapé: o grêmio da escola.'],
          ['de que assunto ele trata', 'O título faz a pergunta, e a tabela responde.'],
          ['o que cada bolinha representa', 'A legenda diz que cada uma vale 5 reais.'],
          [
            'se os tamanhos respeitam os valores',
            'Dá para conferir ali mesmo: 10 reais são duas bolinhas, e 20 são quatro.',
          ],
        ],
      },
      {
        q: 'O cartaz anuncia: “Nove em cada dez alunos preferem o suco Boa Polpa”. Dona Rita coça o queixo: “Aposto que o dono da fábrica também”. Que item do infográfico ela deveria procurar?',
        right: ['A fonte', 'Ela desconfia de quem fez a pesquisa, e a fonte diz quem foi.'],
        wrong: [
          ['A data', 'Diria se a pesquisa é velha. A suspeita é outra.'],
          ['A escala', 'A escala cuida do tamanho das figuras.'],
          ['A legenda', 'Ela traduz cores e símbolos.'],
          ['O título', 'O assunto Dona Rita já entendeu.'],
        ],
      },
      {
        q: 'Na HQ, Luan vê a chave da sala no chão e planeja escondê-la, sem abrir a boca. Que contorno deve ter o balão?',
        right: ['De nuvem', 'A nuvem guarda o que o personagem pensa e ninguém ouve.'],
        wrong: [
          ['Tracejado', 'O cochicho é baixo, mas sai pela boca.'],
          ['Pontudo', 'As pontas indicam grito.'],
          ['Trêmulo', 'O traço que treme mostra uma voz com medo.'],
          ['Liso', 'Esse é o da fala em tom normal.'],
        ],
      },
      {
        text: [
          '**Quadro 1.** Na beira do rio, um menino puxa sozinho um saco de farinha maior do que ele. Duas meninas comem tapioca e riem.',
          '**Quadro 2.** O saco não saiu do lugar. Sentado em cima dele, o menino enxuga a testa e olha para as meninas.',
          '**Quadro 3.** O saco sobe a ladeira. Debaixo dele há seis pernas. As tapiocas vão equilibradas no alto.',
          source('Roteiro de HQ escrito para este livro.'),
        ],
        q: 'Na sarjeta, o vão entre dois quadros, o leitor completa a história. O que ele imagina entre o segundo e o terceiro?',
        right: [
          'O menino pediu ajuda',
          'De um olhar a seis pernas: alguém falou alguma coisa, e quem escreveu a fala foi você.',
        ],
        wrong: [
          ['O menino dividiu o lanche', 'As tapiocas são das meninas e continuam inteiras.'],
          ['O menino perdeu uma aposta', 'As meninas riem, mas ninguém apostou nada.'],
          ['O menino cochilou no saco', 'Ele se sentou para descansar, de olho nas duas.'],
          ['O menino caiu na água', 'O rio está perto, e ninguém aparece molhado.'],
        ],
      },
      {
        q: 'Num quadro, o menino cai do trapiche, e um enorme “TCHIBUM” cobre metade do igarapé. O recurso se chama:',
        right: ['Onomatopeia', 'As letras imitam o ruído da queda na água.'],
        wrong: [
          ['Recordatório', 'Essa é a caixa em que o narrador situa tempo e lugar.'],
          ['Requadro', 'O requadro é a moldura da cena.'],
          ['Sarjeta', 'Ela fica entre dois quadros, e a queda foi mostrada em um.'],
          ['Linha cinética', 'É um traço de movimento, sem letras.'],
        ],
      },
      {
        text: [
          'A biblioteca é uma canoa velha!',
          'Nós, que a herdamos cheia de livros, vimos a água entrar devagar. A água é a poeira, é a lâmpada queimada, é o atlas com um país que já acabou. Nela nossos pais aprenderam a ler, e nela ainda se vai longe. Mas discurso não tira água de canoa. Quem traz a cuia na segunda? Quem cola a lombada solta na terça? Venham com pano, cola e teimosia. Na quarta também.',
          source('Manifesto escrito para este livro.'),
        ],
        q: 'Com a metáfora da canoa velha, o manifesto quer dizer que a biblioteca',
        right: [
          'pede cuidado de todo dia',
          'Canoa que faz água afunda se ninguém usar a cuia, na segunda, na terça e na quarta.',
        ],
        wrong: [
          [
            'leva os alunos para longe',
            'O texto lembra isso de passagem. Logo vem um “mas”, e a conversa é sobre a água.',
          ],
          [
            'guarda a memória da escola',
            'Os pais são citados, mas o manifesto não vive de lembrança.',
          ],
          [
            'abriga quem precisa de sossego',
            'Com tanta gente chamada a trabalhar, sossego é o que não haverá.',
          ],
          ['sustenta a vida da escola', 'Para isso serviria outra imagem, como a do coração.'],
        ],
      },
    ],
  },
});
