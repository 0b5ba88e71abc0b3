/*
 * Builds a Portuguese-language textbook topic on news writing, covering the lead, the inverted
 * pyramid and what may be cut, and default-exports the result of topic(). Everything is evaluated
 * once at import, with helper results and plain strings mixed in reading order. A rambling draft
 * is rewritten as a news item, the parts of that item are named, and the activities and quiz then
 * test those names. Quiz passages are built around what they place first, place last or leave out,
 * so their sentence order and omissions carry the answers.
 */
import { callout, figure, heading, source, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The callout must keep its order of title, italic line and paragraph, because the next paragraph
 * defines the linha-fina as the italic phrase between the title and the lide. Both 't5' entries in
 * reread repeat headings from this reading verbatim. Several quiz passages break under small
 * edits: naming the concert venue would answer 'Onde?', giving the cinema a date would remove its
 * gap, and glossing catraia would leave no unexplained word. The ferry news must stay the second
 * sentence of its draft, and the party paragraphs must open with fifteen, the child's seven and
 * free, since the skimming reader sees only prices.
 */
export default topic({
  id: 't5',
  title: 'Primeiro, o mais importante',
  skills: ['EM13LP38'],

  reading: [
    '“Acordei às cinco. Chovia. Comi uma tapioca, perdi o primeiro ônibus e, no segundo, encontrei uma professora que ia para o rio…”',
    'Dona Ercília lia em voz alta o rascunho de Elói, apoiada na vassoura. Leu a tapioca. Leu o ônibus. Na décima quarta linha, a professora se abaixava na lama e tirava dali um dente de **purussauro**, um jacaré do tamanho do ônibus, que viveu por estas bandas há uns oito milhões de anos.',
    '“Meu filho”, disse ela, “você tinha um dente desses e me serviu tapioca?”',

    heading('O lide'),
    'Elói recomeçou:',
    callout(
      'Dente de jacaré gigante aparece em barranco do Juruá',
      '*Peça é do tamanho de um polegar e vai para a universidade*',
      'A professora Benedita encontrou ontem, numa margem do rio Juruá, um dente fóssil de purussauro. A chuva da noite tinha derrubado parte do barranco e deixado a peça à mostra.',
    ),
    '**Quem, o quê, quando, onde, como, por quê**: o primeiro parágrafo responde ao que o leitor perguntaria. Chama-se **lide**, do inglês *lead*, conduzir. A frase em itálico, entre ele e o título, é a **linha-fina**.',

    heading('De cabeça para baixo'),
    figure('05-piramide.svg', {
      alt: 'Um triângulo de ponta para baixo, em três faixas. Na de cima, a mais larga, o lide: o dente, a professora, o rio. No meio, o corpo: medidas e falas. Na ponta, o contexto, com uma tesoura ao lado.',
      caption: 'Quando falta papel, a tesoura entra por baixo.',
    }),
    'É a **pirâmide invertida**. Depois do lide vem o **corpo**, com detalhes e falas, e por fim o **contexto**, que ajuda e pode esperar. Leitor também tem tesoura: em 2006, um estudo seguiu os olhos de pessoas diante de uma tela. Muitas liam as primeiras linhas e desciam pela margem esquerda, desenhando um F.',
    'Um conto pode guardar o dente para o fim. A notícia o põe na mesa e só então conta como choveu. Escolher o que vai em cima já é enquadrar, como no Tema 02.',
    'A tapioca não se perdeu. Hortência deixou que virasse crônica, na página 4.',
  ],

  activities: [
    reread('t5', ['t5', 'O lide'], ['t5', 'De cabeça para baixo'], ['t2', 'O que ficou de fora']),
    statements(
      't5',
      [
        'Numa notícia, a última frase pode ser cortada sem que o leitor perca o principal.',
        true,
        'Ela está na ponta da pirâmide, ao alcance da tesoura.',
      ],
      [
        'Se falta uma das seis respostas no primeiro parágrafo, o texto deixa de ser notícia.',
        false,
        'Às vezes o “por quê” leva semanas para ser descoberto. Publica-se o que se sabe.',
      ],
      [
        'Para prender quem lê, o conto e a notícia entregam logo o desfecho.',
        false,
        'A notícia entrega. O conto pode deixar você de pé, no ônibus, até a última linha.',
      ],
      [
        'O que aconteceu primeiro deve ser contado primeiro, para o leitor não se perder.',
        false,
        'Essa é a ordem do relógio. A da notícia é a da importância, e a tapioca sabe disso.',
      ],
      [
        'Um achado de ontem pode abrir a notícia, e um fato de oito milhões de anos atrás, fechá-la.',
        true,
        'O purussauro é muito mais velho do que a novidade. Vira contexto, com todo o respeito.',
      ],
    ),
    pairs(
      't5',
      ['Lide', 'Responde às primeiras perguntas'],
      ['Corpo', 'Traz detalhes e falas'],
      ['Contexto', 'Ajuda, mas pode esperar'],
      ['Linha-fina', 'Mora embaixo do título'],
    ),
    complete(
      't5',
      [
        'O parágrafo que abre a notícia e responde às perguntas principais é o ___.',
        'lide',
        'lead',
      ],
      ['Quando o mais importante vem em cima, fala-se em pirâmide ___.', 'invertida'],
    ),
  ],

  questions: [
    {
      ask: 'Lembre uma história que você contou hoje a alguém. Escreva-a como notícia: título, linha-fina e um parágrafo.',
      hint: 'Salomão contou em casa que a bicicleta tinha furado, que um cachorro o seguira e que, por isso, chegara atrasado ao próprio aniversário. Na notícia, o aniversário subiu e o cachorro virou linha-fina. Pergunte-se o que a outra pessoa repetiria no jantar. Comece por aí.',
    },
    {
      ask: 'Quando vale a pena guardar o melhor para o fim? Pense em dois casos em que a notícia estragaria tudo.',
      hint: 'Ninguém começa uma adivinha pela resposta. Mas uma médica, ao ligar para a família, não faz suspense. O que o ouvinte quer em cada caso: sentir a espera ou acabar com ela? Procure um texto que você ouviu com gosto até o final e veja o que ele escondia.',
    },
  ],

  quiz: {
    id: 'qzT5',
    label: 'A notícia e o lide',
    questions: [
      {
        text: [
          'Por causa de um apagão, a cantora cruzeirense Isaura terminou o show de ontem à noite sem microfone, à luz de trezentos celulares. O público, que tinha vindo de três cidades, iluminou também a saída.',
          source('Abertura de uma notícia inventada.'),
        ],
        q: 'Que pergunta do leitor esse parágrafo deixa sem resposta?',
        right: [
          'Onde?',
          'Isaura é de Cruzeiro do Sul, e o público veio de três cidades. O palco, ninguém sabe onde ficava.',
        ],
        wrong: [
          ['Quem?', 'A cantora Isaura, com nome e cidade natal.'],
          ['Quando?', 'Ontem à noite.'],
          ['Como?', 'Sem microfone, à luz dos celulares.'],
          ['Por quê?', 'Houve um apagão.'],
        ],
      },
      {
        text: [
          'O museu da cidade fecha na sexta, às cinco da tarde. O telhado, comido por cupins, não aguentaria outra chuva. As quatrocentas peças vão para o ginásio, inclusive a canoa, que entrou de ré. A obra deve durar dois anos. A entrada custava dois reais.',
          source('Notícia inventada.'),
        ],
        q: 'Falta espaço para uma linha. Qual informação pode cair sem fazer falta?',
        right: ['O preço da entrada', 'Por dois anos, não haverá onde entrar.'],
        wrong: [
          ['O dia do fechamento', 'É a notícia. Quem quer se despedir da canoa precisa dele.'],
          ['A causa da obra', 'Sem os cupins, o leitor imaginaria coisa pior.'],
          ['O destino das peças', 'É a primeira pergunta de quem doou uma delas.'],
          ['O prazo da obra', 'Dois meses ou dois anos fazem diferença para a cidade.'],
        ],
      },
      {
        text: [
          'Reunião de pais, terça. Choveu; ninguém ligou. O ônibus atrasou dez minutos, como sempre. Caiu mais um pedaço do palco, que já tinha um cartaz de cuidado. O bispo passou para um café. No fim, com metade das cadeiras vazia, a diretora avisou: a partir de segunda, só entra quem vier de azul.',
          source('Notas de Elói, escritas para este livro.'),
        ],
        q: 'A Peneira sai na sexta e vai para as famílias da escola. Por qual fato a notícia deve começar?',
        right: [
          'A mudança do uniforme',
          'Foi dita no fim, para poucos, e na segunda atinge a todos.',
        ],
        wrong: [
          [
            'A queda do palco',
            'Assusta, e merece uma pauta. Mas ele já estava cercado e com aviso.',
          ],
          ['A visita do bispo', 'É o nome mais importante da reunião. Ele só tomou café.'],
          [
            'A falta de público',
            'Explica por que a notícia é necessária. Ela mesma não é a notícia.',
          ],
          ['O atraso do ônibus', 'Acontece todos os dias, e disso as famílias já sabem.'],
        ],
      },
      {
        text: [
          '**Cinema reabre: tudo o que você precisa saber**',
          'Fechado desde março por causa das goteiras, o cinema da rua do Cais vai reabrir com poltronas novas e ingresso a oito reais. Gonçalo, que cuida da obra, garante que falta pouco. “Muito pouco”, repetiu, olhando para cima.',
          source('Notícia inventada.'),
        ],
        q: 'Depois desse título, o leitor ainda fica sem saber',
        right: ['a data', '“Muito pouco” não se marca no calendário. E ele olhou para cima.'],
        wrong: [
          ['o endereço', 'Rua do Cais.'],
          ['o motivo do fechamento', 'As goteiras.'],
          ['o preço', 'Oito reais.'],
          ['o responsável pela obra', 'Gonçalo, o otimista.'],
        ],
      },
      {
        text: [
          'Fui à prefeitura entregar um abaixo-assinado da minha avó. No corredor, um homem pregava um papel: a balsa passa a ser de graça aos domingos. Ele errou o prego e disse uma coisa que não posso publicar. Havia cinco pessoas na fila, todas mais velhas do que a fila. Esperei duas horas e esqueci o abaixo-assinado numa cadeira.',
          source('Rascunho de Elói, escrito para este livro.'),
        ],
        q: 'Em que frase está o que deveria abrir a notícia?',
        right: [
          'Na segunda',
          'Balsa de graça aos domingos: interessa a quem atravessa e a quem visita.',
        ],
        wrong: [
          ['Na primeira', 'Conta por que Elói estava lá. O leitor não precisa do convite.'],
          ['Na terceira', 'É a mais engraçada, e metade dela é impublicável.'],
          ['Na quarta', 'A fila daria uma reportagem, com mais apuração e uma cadeira.'],
          ['Na quinta', 'É uma notícia triste, mas para a avó.'],
        ],
      },
      {
        text: [
          'Quinze reais é quanto custa a festa de sábado, no campo da Olaria.',
          'Criança paga sete, e não oito, como disse o rádio. Às nove da noite, ela já deve estar em casa.',
          'De graça, só entra quem tocar sanfona: a banda dos Irmãos Fidélis procura reforço.',
          source('Notícia inventada.'),
        ],
        q: 'Um leitor apressado passa os olhos apenas pelo começo de cada parágrafo. O que ele fica sabendo?',
        right: ['Quanto se paga', 'Quinze, sete, de graça. Na margem esquerda, só há dinheiro.'],
        wrong: [
          ['Quando é a festa', 'O sábado está no fim da primeira linha, longe dos olhos dele.'],
          ['Onde é a festa', 'O campo da Olaria fecha a frase.'],
          ['Quem vai tocar', 'A banda aparece na última linha, à direita.'],
          ['A que horas termina', 'As nove horas são das crianças, e ficam na segunda frase.'],
        ],
      },
      {
        text: [
          'Um repiquete surpreendeu ontem os barqueiros de Cruzeiro do Sul. O rio, que baixava havia uma semana, subiu um metro numa noite e levou dois varais e um sofá. “Eu nem tinha acabado de pintar o casco”, contou Domício. Repiquete é como se chama, nos rios da Amazônia, a subida rápida e passageira das águas.',
          source('Notícia inventada.'),
        ],
        q: 'A última frase da notícia serve para',
        right: [
          'explicar uma palavra',
          'Quem é daqui pode pular. Quem mora longe acaba de entender o sofá.',
        ],
        wrong: [
          ['comparar com outro caso', 'Para isso, ela lembraria o repiquete de outro ano.'],
          ['anunciar o que vem depois', 'Ela não diz se o rio torna a baixar.'],
          ['contestar o barqueiro', 'Ninguém duvida do casco de Domício.'],
          ['apontar um responsável', 'O rio agiu sozinho, e a frase não o acusa.'],
        ],
      },
      {
        text: [
          'Abriu ontem um ramal, como se chama aqui a estrada de terra que sai da principal. Ele liga duas colônias, os lotes dos pequenos agricultores. Antes se ia pelo varadouro, a picada aberta na mata, ou de catraia. O caminho se chama Empate, nome do protesto em que seringueiros se punham na frente das motosserras.',
          source('Nota da Peneira para um jornal inventado de Pelotas.'),
        ],
        q: 'Que palavra da nossa região ficou sem explicação para o leitor gaúcho?',
        right: [
          'catraia',
          'É o barquinho que atravessa gente de uma margem à outra. Em Pelotas, pode parecer um bicho.',
        ],
        wrong: [
          ['colônia', 'Vem explicada logo depois da vírgula: lotes de agricultores.'],
          ['empate', 'O leitor pensaria em futebol, e por isso a nota se adianta.'],
          ['ramal', 'Foi a primeira a ganhar tradução.'],
          ['varadouro', '“A picada aberta na mata” resolve.'],
        ],
      },
      {
        text: [
          '“Corte as falas, corte a história da praça, corte até o meu nome”, disse Hortência. “Se sobrar esse parágrafo, a notícia ainda fica em pé.”',
          source('Cena escrita para este livro.'),
        ],
        q: 'O parágrafo de que Hortência fala é',
        right: ['o lide', 'Ele abre o texto e, se for preciso, anda sozinho.'],
        wrong: [
          ['o contexto', 'É onde a tesoura entra primeiro: a história da praça.'],
          ['o corpo', 'Lá moram as falas, que ela mandou cortar.'],
          ['a legenda', 'Acompanha uma foto e não sustenta a notícia sem ela.'],
          ['a linha-fina', 'É uma frase que ajuda o título, e não um parágrafo.'],
        ],
      },
      {
        text: [
          'Às sete, abriu-se a sessão. Aprovou-se o café. Soraia pediu a palavra e a devolveu. Às oito, ao mudar de lugar o armário, encontraram-se atrás dele um quadro assinado, que se julgava perdido, e uma carta de amor. Passou-se ao item seguinte. Nada mais havendo a tratar, encerrou-se às nove.',
          source('Texto inventado.'),
        ],
        q: 'O quadro daria uma bela manchete. Pelo modo como ordena os fatos, porém, esse texto é',
        right: [
          'uma ata',
          'Ela segue o relógio e trata o café e a obra perdida com a mesma calma.',
        ],
        wrong: [
          ['uma notícia', 'Começaria pelo quadro. Ou pela carta, se fosse a Peneira.'],
          ['um conto', 'A carta de amor promete um. Mas o texto passa ao item seguinte.'],
          ['um editorial', 'Diria o que o jornal pensa do armário.'],
          ['um anúncio', 'Nada se vende ali, nem o quadro.'],
        ],
      },
    ],
  },
});
