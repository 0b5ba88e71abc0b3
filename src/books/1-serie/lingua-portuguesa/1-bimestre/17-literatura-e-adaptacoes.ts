/*
 * Creates the chapter on stories retold across cultures and art forms, passing one object to topic
 * and exporting the result. The reading first names recurring character types, then the tools of
 * each art, then what an adapter changes and what to compare between versions. The picker plays a
 * single scene through four arts, which turns the list of tools into examples, and the quiz asks
 * which tool, role or change is at work in a new text. Because wrong choices are mostly drawn from
 * the same vocabulary, each passage has to contain the detail that rules them out.
 */
import { callout, figure, heading, list, picker, source, table, topic } from '#book/write.ts';

/**
 * Each picker item's text is a two-part array: first the scene in italics, then a remark on what
 * that art can do; the title promises four arts, so it follows the number of items. Quiz passages
 * hold some things constant to isolate one answer. In the film review, place, year and order of
 * events match the novel, which leaves the theme as what changed. In the kitchen scene, the rain
 * is constant and there is no cut, which rules out sound and editing and leaves framing. Passages
 * end with source, which credits the text as written for the book, before q asks about it.
 */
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
    'Cada linguagem tem suas ferramentas. O romance conta com o narrador, que entra no pensamento das personagens. O cinema tem o **enquadramento**, que escolhe o que vemos de perto, a **montagem**, que junta as cenas, e a trilha sonora. Os quadrinhos têm o balão e a onomatopeia. O texto de teatro tem a **rubrica**, que indica gestos e movimentos aos atores. Onde o livro diz “ela teve medo”, o filme mostra uma mão tremendo.',
    figure('17-enquadramento.svg', {
      alt: 'Dois quadros da mesma cena. No primeiro, de longe, uma moça está sentada à mesa com um copo. No segundo, bem de perto, veem-se só as mãos em volta do copo, e a água treme.',
      caption: 'Mesma moça, mesmo copo. Em qual dos quadros você percebe que há algo errado?',
    }),
    'Um bom exercício é *Vidas secas*. No capítulo “Baleia”, o narrador entra até no pensamento da cachorra. Quando encontrar o filme, veja como ele tenta mostrar o mesmo sem narrador e preste atenção no rangido do carro de boi, que faz as vezes de música.',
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
      'O leitor que escreve novas aventuras para personagens de que gosta faz fanfic. Quem encena na quadra um causo do Mapinguari leva uma narrativa oral para o teatro. Nos dois casos, diga de onde a história veio.',
    ),
  ],

  activities: [
    picker('linguagens', {
      title: 'Uma cena, quatro linguagens',
      instruction: 'Gerusa ouve um barulho na mata. Veja como cada arte contaria isso.',
      items: [
        {
          emoji: '📖',
          title: 'Conto',
          text: [
            '*Gerusa pensou em correr, mas as pernas tinham outra opinião.*',
            'O narrador sabe o que se passa por dentro.',
          ],
        },
        {
          emoji: '🎭',
          title: 'Teatro',
          text: [
            '*GERUSA (recuando, a lamparina erguida): Quem está aí?*',
            'O medo precisa virar gesto e fala.',
          ],
        },
        {
          emoji: '🎬',
          title: 'Cinema',
          text: [
            '*Os olhos de Gerusa, bem de perto. Os grilos se calam. Corta para um galho que balança.*',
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
        text: [
          'No conto de Perrault, o sapato serve, vem o casamento, e até as irmãs ganham marido. Na quadra, a sandália também serviu. Todos olharam para a moça: o rapaz de joelhos, a madrasta de repente sorrindo, as irmãs já de mala pronta para ir junto. Ela olhou o pé. Olhou a porta. A luz apagou, e era o fim. Teve gente que continuou sentada, à espera do resto.',
          source('Notícia de uma peça escolar, escrita para este livro.'),
        ],
        q: 'Toda adaptação é uma leitura da obra. Ao cortar o final do conto, a turma',
        right: [
          'deixa em aberto a escolha da moça',
          'O conto resolve tudo por ela. Entre o pé e a porta, a peça pergunta o que ela quer.',
        ],
        wrong: [
          [
            'dá ao rapaz o mérito do desfecho',
            'Ele está de joelhos, como no conto, mas a cena acaba antes de qualquer resposta.',
          ],
          [
            'mostra a madrasta arrependida',
            'O sorriso vem “de repente”, quando a sandália serve. Isso parece mais cálculo do que remorso.',
          ],
          [
            'faz das irmãs as vencedoras',
            'Elas têm a mala pronta. Sem o final, ninguém sabe se vão a algum lugar.',
          ],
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
        text: [
          'O filme é fiel até no chapéu. O seringal é o mesmo, o ano é 1910, e Norato compra o barracão, adoece e morre, na ordem do livro. Mas, no romance, cada compra lhe dá mais fome de comprar. No filme, ele compra para que o irmão, que sumiu no rio, tenha aonde voltar, e a câmera procura a porta vazia. Saí do cinema pensando em quem eu espero.',
          source('Crítica escrita para este livro.'),
        ],
        q: 'Segundo a crítica, a passagem do romance para o filme alterou principalmente',
        right: [
          'a questão de fundo',
          'O tema era a ambição e passou a ser a saudade. Com os mesmos fatos, conta-se outra coisa.',
        ],
        wrong: [
          ['a ordem dos fatos', 'O enredo segue o livro: a compra, a doença, a morte.'],
          ['o lugar da ação', 'A porta vazia ganha destaque, mas o espaço ainda é o seringal.'],
          ['a época da história', 'Nas duas obras, o ano é 1910.'],
        ],
      },
      {
        text: [
          '**CENA 12. Cozinha, noite.** Cai a chuva fraca que se ouve desde o começo do filme. A visita conta, sem pressa, quanto pagou pela farinha. Não vemos a visita. A tela inteira são dois dedos de Eulina, enormes, que torcem a barra da toalha. Um fio arrebenta. A visita pergunta se ainda há café. A cena dura um minuto, sem corte.',
          source('Roteiro escrito para este livro.'),
        ],
        q: 'Cada arte conta com suas ferramentas. O nervosismo de Eulina chega ao público principalmente por meio',
        right: [
          'da distância escolhida para filmar',
          'É o enquadramento. De longe, seria uma conversa sobre farinha; de perto, o fio arrebenta.',
        ],
        wrong: [
          [
            'do som que acompanha a imagem',
            'A chuva é a mesma desde o início e não reage ao que Eulina sente.',
          ],
          [
            'da junção de imagens diferentes',
            'Na montagem, uma imagem puxaria a outra. Esta cena não tem corte.',
          ],
          [
            'da voz que conta a história',
            'Ouve-se a visita, que fala de farinha e de café. Ninguém narra o que Eulina sente.',
          ],
        ],
      },
    ],
  },
});
