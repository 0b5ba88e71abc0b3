import { callout, heading, list, picker, table, topic } from '#book/write.ts';

export default topic({
  id: 't17',
  title: 'Histórias que viajam',
  skills: ['EM13LP48', 'REC8EF1', 'REC9EF1'],

  reading: [
    'Uma moça maltratada perde um calçado, e um homem poderoso sai à procura da dona. Você pensou em Cinderela, que o francês Charles Perrault publicou em 1697. Mas na China, uns oitocentos anos antes, já se escrevia a história de Ye Xian, ajudada pelas espinhas mágicas de um peixe. As histórias atravessam fronteiras, e em cada parada trocam de roupa.',
    'Certas figuras aparecem em muitas culturas. O **herói** enfrenta a prova. O **mentor** o prepara e aconselha. O **trapaceiro**, fraco no corpo, vence pela esperteza, como o jabuti na Amazônia e a aranha Ananse na África Ocidental. O **guardião** barra a passagem. Esses modelos são chamados de **arquétipos**.',
    heading('De uma arte para outra'),
    'Recriar uma obra em outra linguagem ou para outro público é fazer uma **adaptação**.',
    table(
      ['Obra', 'Virou'],
      ['*Auto da Compadecida*, peça de Ariano Suassuna, que bebeu no cordel', 'minissérie e filme'],
      ['*Vidas secas*, romance de Graciliano Ramos', 'filme de Nelson Pereira dos Santos, em 1963'],
      [
        'o mito grego de Orfeu',
        '*Orfeu da Conceição*, peça de Vinicius de Moraes passada num morro carioca',
      ],
    ),
    'Cada linguagem tem suas ferramentas. O romance conta com o **narrador**, que entra no pensamento das personagens. O cinema tem o **enquadramento**, que escolhe o que vemos de perto, a **montagem**, que junta as cenas, e a **trilha sonora**. Os quadrinhos têm o **balão** e a **onomatopeia**. O texto de teatro tem a **rubrica**, que indica gestos e movimentos aos atores. Onde o livro diz “ela teve medo”, o filme mostra uma mão tremendo.',
    heading('O que o adaptador faz'),
    list(
      '**Corte**: retira cenas ou personagens.',
      '**Acréscimo**: cria o que a fonte não tinha.',
      '**Transposição**: leva a história para outro tempo ou lugar.',
      '**Mudança de foco**: conta pelos olhos de outra personagem.',
    ),
    'Para comparar duas versões, observe o **enredo** (o que acontece), o **espaço** (onde), o **tempo** (quando) e o **tema** (a questão de fundo, como o ciúme ou a injustiça). Muitas vezes muda quase tudo e só o tema permanece.',
    'Por isso, “é igual ao livro?” é uma pergunta fraca. Pergunte o que mudou e que sentido a mudança criou. Uma adaptação é uma leitura que ganhou corpo.',
    callout(
      'Você também adapta',
      'O leitor que escreve novas aventuras para personagens de que gosta faz **fanfic**. Quem encena na quadra um causo do Mapinguari leva uma narrativa oral para o teatro. Nos dois casos, diga de onde a história veio.',
    ),
  ],

  activities: [
    picker('linguagens', {
      title: 'Uma cena, quatro linguagens',
      instruction: 'Ana ouve um barulho na mata. Veja como cada arte contaria isso.',
      items: [
        {
          emoji: '📖',
          title: 'Conto',
          text: [
            '*Ana pensou em correr, mas as pernas tinham outra opinião.*',
            'O narrador sabe o que se passa por dentro.',
          ],
        },
        {
          emoji: '🎭',
          title: 'Teatro',
          text: [
            '*ANA (recuando, a lamparina erguida): Quem está aí?*',
            'O medo precisa virar gesto e fala.',
          ],
        },
        {
          emoji: '🎬',
          title: 'Cinema',
          text: [
            '*Os olhos de Ana, bem de perto. Os grilos se calam. Corta para um galho que balança.*',
            'Imagem, som e montagem dispensam explicação.',
          ],
        },
        {
          emoji: '💥',
          title: 'Quadrinhos',
          text: [
            '*Um quadro todo preto, com dois olhos arregalados e um enorme CREC!*',
            'Até o barulho é desenhado.',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Traga um conto de fadas para o seu município, nos dias de hoje. Escreva a primeira cena e diga o que fez questão de conservar.',
      hint: 'Resuma o conto em uma frase, sem castelo nem fada: isso é o que precisa sobreviver. Depois procure o equivalente de cada peça. Onde seria o baile? Quem teria poder? O que se perderia na saída?',
    },
  ],

  curiosities: [
    'Shakespeare não inventou Romeu e Julieta. A história já circulava na Itália e tinha virado poema em inglês. Ele adaptou.',
    'Mário de Andrade tirou Macunaíma de narrativas de povos indígenas da região do monte Roraima, anotadas por um pesquisador alemão.',
    'Na Cinderela dos irmãos Grimm não há fada madrinha. Quem entrega o vestido é um pássaro, numa árvore plantada no túmulo da mãe.',
  ],

  quiz: {
    id: 'quiz17',
    key: 'ABCDB',
    questions: [
      {
        q: 'Uma turma encena Chapeuzinho Vermelho inteira, no bosque de sempre e do ponto de vista da menina, mas dá a ela um irmão medroso. Que operação fez?',
        right: ['Acréscimo', 'O irmão não existia na fonte.'],
        wrong: [
          ['Corte', 'Todas as cenas foram mantidas.'],
          ['Transposição', 'A história não mudou de tempo nem de lugar.'],
          ['Mudança de foco', 'Isso ocorreria se o lobo contasse a sua versão.'],
        ],
      },
      {
        q: 'Num conto, a canoeira só chega ao lago encantado se responder à charada de um velho jacaré atravessado no canal. Que arquétipo o jacaré representa?',
        right: ['O guardião', 'Ele fecha o caminho e impõe uma condição.'],
        wrong: [
          ['O mentor', 'Um mentor ensinaria a resposta à canoeira.'],
          ['O trapaceiro', 'O jacaré não engana ninguém: a regra é clara.'],
          ['O herói', 'Quem enfrenta a prova é a canoeira.'],
        ],
      },
      {
        q: 'O romance diz: “Zé hesitou”. Na adaptação, lê-se: “ZÉ (dá um passo, para, olha para trás)”. Como se chama o trecho entre parênteses?',
        right: ['Rubrica', 'É a instrução do texto teatral para quem vai atuar.'],
        wrong: [
          ['Legenda', 'A legenda é lida pelo público, junto de uma imagem.'],
          ['Montagem', 'Montagem é a junção das cenas de um filme.'],
          ['Epígrafe', 'Epígrafe é a citação que abre uma obra.'],
        ],
      },
      {
        q: 'Um livro e um filme passam-se no mesmo seringal, em 1910, e tratam da ambição. No livro, o protagonista foge; no filme, fica e compra o barracão. O que a adaptação alterou?',
        right: ['O enredo', 'Os acontecimentos tomam outro rumo.'],
        wrong: [
          ['O espaço', 'O seringal é o mesmo nas duas obras.'],
          ['O tempo', 'Ambas se passam em 1910.'],
          ['O tema', 'A ambição continua sendo a questão de fundo.'],
        ],
      },
      {
        q: 'Para adaptar a frase “o perigo se aproximava”, a diretora filma o rio calmo, de longe e sem cortes, enquanto um tambor bate cada vez mais rápido. Que recurso cria a ameaça?',
        right: ['A trilha sonora', 'A imagem é tranquila; quem avisa do perigo é o tambor.'],
        wrong: [
          ['A montagem', 'Sem cortes, não há cenas sendo emendadas.'],
          ['O enquadramento', 'A câmera mostra de longe uma paisagem em paz.'],
          ['A voz do narrador', 'Ninguém conta nada em palavras.'],
        ],
      },
    ],
  },
});
