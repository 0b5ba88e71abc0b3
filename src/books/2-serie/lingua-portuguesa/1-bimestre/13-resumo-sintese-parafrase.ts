/*
 * Builds a chapter that teaches how to shorten, restate, combine and file what one reads. A single
 * almanac page opens the reading, and what follows works on it: three operations cut it down, then
 * a figure and a table show four kinds of note taken from it. The sorting activity drills the
 * three operations, while the quiz mostly asks which kind of note a new example is. Helpers are
 * evaluated inside the object passed to topic, so the position of each call in its array fixes
 * where the block stands. Changing the almanac passage therefore affects the list, the table and
 * the paragraph after it.
 */
import { callout, figure, heading, list, sortZones, source, table, topic } from '#book/write.ts';

/**
 * Several examples quote the opening passage, so they must follow its wording. The citation note
 * “Os dois perdem muito” has to match it word for word, because the quotation marks promise that,
 * and the list reuses the hat, the three tools and the walk across the street. The alt text
 * describes the four papers in the table's order: resumo, paráfrase, síntese, ficha. In sortZones
 * an item's correct answer is the zone that holds it, so moving a string changes the answer.
 * “Ferveu a água, pôs o pó e coou → Fez café” belongs to Reconstruir because three steps become
 * one action; three instruments becoming “instrumentos” is Generalizar.
 */
export default topic({
  id: 'c13',
  title: 'Resumo, síntese, paráfrase e fichamento',
  skills: ['EM13LP12', 'EM13LP28'],

  reading: [
    '“Às quintas, Izidoro fecha a barbearia às quatro. Guarda a tesoura, o pente e a navalha, põe o chapéu bege, atravessa a rua, pede um café e abre o tabuleiro de damas. O adversário é Horácio, o barbeiro da frente. Quem perde corta o cabelo do outro. Os dois perdem muito: há vinte anos, nenhum deles paga um corte.”',
    source('Página de um almanaque de Penedo, escrita para este livro.'),
    'O almanaque não sai do museu. Valdomira precisava da página e só tinha no bolso um lápis e quatro papeizinhos.',

    heading('Três tesouras'),
    'Para encurtar um texto, há três operações.',
    list(
      '**Apagar** o que não fará falta. Adeus, chapéu bege.',
      '**Generalizar** uma lista: a tesoura, o pente e a navalha viram “os instrumentos”.',
      '**Reconstruir** uma sequência: atravessar a rua, pedir um café e abrir o tabuleiro é “visitar o concorrente”.',
    ),

    heading('Quatro papéis'),
    figure('13-quatro-papeis.svg', {
      alt: 'Uma página de linhas azuis e retas, e quatro papéis menores. No resumo, poucas linhas azuis, agora onduladas. Na paráfrase, onduladas também, tantas quantas na página. Na síntese, linhas azuis e verdes misturadas. Na ficha, uma linha azul e reta entre aspas, com o número da página.',
      caption:
        'Linha reta: as palavras da página. Linha ondulada: outras palavras. E as verdes, de onde vieram?',
    }),
    table(
      ['O que ela anotou', 'O que é'],
      [
        '“Toda quinta, dois barbeiros jogam damas, e quem perde corta o cabelo do outro.”',
        '**Resumo**: só o principal, na ordem do texto, sem opinião.',
      ],
      [
        '“Quando chega a quinta-feira, o salão de Izidoro encerra o expediente às dezesseis horas. Ele recolhe…”',
        '**Paráfrase**: tudo, com outras palavras. Acabou o papel antes do café.',
      ],
      [
        '“O almanaque fala em disputa. Horácio escreveu a um primo que perde de propósito. Parece que o jogo é desculpa para a visita.”',
        '**Síntese**: dois textos respondem juntos a uma pergunta.',
      ],
      [
        '“Os dois perdem muito” (*Almanaque*, p. 12).',
        '**Fichamento**: a leitura guardada com endereço, para usar depois.',
      ],
    ),
    'Uma ficha pode ser **de citação** (as palavras do texto, entre aspas), **de resumo** (as ideias dele) ou **de comentário** (o que você pensou). Convém dizer qual. Valdomira anotou “gente vaidosa!” ao lado de Izidoro e, em agosto, quase pôs isso na conta do almanaque.',
    callout(
      'Um nome, dois usos',
      'Há quem chame de síntese qualquer resumo bem curto. Se lhe pedirem uma, pergunte: de um texto ou de vários?',
    ),
  ],

  activities: [
    sortZones('c13', {
      title: 'Que tesoura passou por aqui?',
      instruction:
        'Os trechos são inventados. Compare o que vem antes e depois da seta. Toque no trecho e, em seguida, na operação.',
      zones: [
        {
          emoji: '✂️',
          label: 'Apagar',
          items: [
            'Na terça, dia de vento, a loja abriu → Na terça, a loja abriu',
            'O noivo, que é canhoto, chegou → O noivo chegou',
          ],
        },
        {
          emoji: '🧺',
          label: 'Generalizar',
          items: [
            'Trouxe flauta, bumbo e pandeiro → Trouxe instrumentos',
            'Criam patos, cabras e um burro → Criam animais',
          ],
        },
        {
          emoji: '🧩',
          label: 'Reconstruir',
          items: [
            'Ferveu a água, pôs o pó e coou → Fez café',
            'Comprou a passagem, embarcou e desceu em Penedo → Viajou a Penedo',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha uma história que a sua família sempre repete e conte-a em vinte palavras. O que doeu cortar?',
      hint: 'Na história do padrinho que caiu no bolo, tudo parece importante: o terno emprestado, o fotógrafo, o recheio de ameixa. Pergunte a cada detalhe se a queda ainda se entende sem ele. O terno talvez saia. E se ele for a graça da história?',
    },
    {
      ask: 'Faça três fichas de uma mesma página: uma de citação, uma de resumo, uma de comentário. Qual delas serviria a outra pessoa?',
      hint: 'Experimente com a bula de um xarope. “Agite antes de usar”, entre aspas, é a primeira. A segunda diz em uma linha para que serve o xarope. A terceira pode ser “por que a colher vem torta?”. Alguém que nunca viu a bula confiaria em qual?',
    },
  ],

  quiz: {
    id: 'quiz-c13-1',
    questions: [
      {
        text: [
          '**Página 12:** A colcha de Selma levou um ano. Até março, ela juntou camisas, cortinas e um uniforme de goleiro. Até novembro, mudou os pedaços de lugar no chão da sala. Costurou tudo em dois domingos, com o rádio ligado.',
          '**Caderno de Otto:** Selma fez a colcha em um ano. Reuniu os panos, procurou a posição de cada um e só no fim costurou, bem depressa (p. 12).',
          source('Textos escritos para este livro.'),
        ],
        q: 'Ao levar a página para o caderno, Otto fez',
        right: [
          'um resumo',
          'As etapas estão lá, na mesma ordem. O goleiro e o rádio ficaram na página.',
        ],
        wrong: [
          [
            'uma paráfrase',
            'As palavras são dele, e isso engana. A paráfrase, porém, teria levado também o rádio.',
          ],
          ['uma síntese', 'Ele junta etapas, mas todas vêm de um texto só.'],
          [
            'uma citação',
            'O número da página está anotado, como se deve. Nenhuma frase foi copiada.',
          ],
        ],
      },
      {
        text: [
          '**Diário de Janaína:** Embrulhei as xícaras, o bule e a frigideira. Paguei o carreto. Devolvi a chave, e o dono da casa chorou mais do que eu. Às seis abri outra janela, e o sino tocava do lado errado.',
          '**Bilhete de Militão:** Janaína encaixotou a cozinha e mudou-se.',
          source('Textos escritos para este livro.'),
        ],
        q: 'Para chegar ao verbo “mudou-se”, Militão',
        right: [
          'reconstruiu uma sequência',
          'Pagar o carreto, devolver a chave e abrir outra janela são passos de uma ação só.',
        ],
        wrong: [
          [
            'generalizou uma lista',
            'Foi o que ele fez com as xícaras e o bule, que viraram “a cozinha”.',
          ],
          [
            'apagou um detalhe',
            'O choro do dono da casa saiu assim. Apagar tira palavras, e aqui nasceu uma.',
          ],
          ['comentou uma decisão', 'O que ele acha da mudança, o bilhete não conta.'],
        ],
      },
      {
        text: [
          '**Aviso na porta:** A sala de música abre aos sábados, das duas às cinco, quando houver ao menos três pessoas esperando. Em maio, um violinista ficou trancado sozinho até segunda-feira e compôs duas valsas tristíssimas. Cada um traz a sua estante. Toca-se de tudo.',
          '**Mensagem de Eloá ao irmão:** Sábado, das duas às cinco, dá para tocar na sala de música. Leve a estante.',
          source('Textos escritos para este livro.'),
        ],
        q: 'O que Eloá cortou e fará falta ao irmão?',
        right: [
          'Uma condição',
          'Se ele chegar sozinho, com estante e tudo, a sala continua fechada.',
        ],
        wrong: [
          [
            'Um motivo',
            'A história do violinista também saiu. Ela explica a regra, e sem ela ainda se entra.',
          ],
          ['Uma permissão', '“Toca-se de tudo” se perdeu. Ele vai tocar de tudo assim mesmo.'],
          ['Uma exigência', 'A estante é a única coisa que se exige dele, e está na mensagem.'],
        ],
      },
      {
        text: [
          'Deoclécio Prado, *Vinte anos de picolé*, p. 30 a 34. Antes do carrinho, vendeu guarda-chuvas, e acha a chuva mais fiel do que o calor. Aprendeu a anunciar com um leiloeiro. Termina com uma pergunta: se o sorvete derrete, o dinheiro que vem dele também é líquido?',
          source('Ficha escrita para este livro. O autor e a obra são inventados.'),
        ],
        q: 'Essa ficha guarda',
        right: [
          'as ideias do autor',
          'É uma ficha de resumo: conta, com outras palavras, o que Deoclécio viveu e pensa.',
        ],
        wrong: [
          ['as palavras do autor', 'Para isso seriam precisas aspas. Só o título foi copiado.'],
          [
            'as opiniões de quem leu',
            'Há uma opinião, sobre a chuva. “Acha” diz de quem ela é: do autor.',
          ],
          ['as dúvidas de quem leu', 'A pergunta do fim é de Deoclécio. A ficha apenas a conta.'],
        ],
      },
      {
        text: [
          'Uma reportagem diz que a gaita voltou à moda. Outra, que as lojas deixaram de vendê-la. Pietra tem uma gaita, um irmão que tapa os ouvidos e uma dúvida: afinal, o que está acontecendo? Escreve então um parágrafo que aproveita as duas reportagens, com o nome de cada jornal.',
          source('Caso escrito para este livro.'),
        ],
        q: 'O parágrafo de Pietra é',
        right: ['uma síntese', 'Dois textos, uma pergunta e um parágrafo novo.'],
        wrong: [
          ['uma paráfrase', 'Ela diria de novo, inteira, uma das reportagens.'],
          ['um resumo', 'Um resumo encurta um texto e segue a ordem dele. Aqui há dois.'],
          ['uma ficha de citação', 'Essa guardaria frases entre aspas, sem juntá-las.'],
        ],
      },
    ],
  },

  curiosities: [
    'No século XVIII, o botânico Lineu anotava as plantas em papeizinhos soltos, para poder trocá-los de lugar. Era um fichamento com cheiro de mato. 🌿',
    'Feche o livro antes de resumir. Com a página aberta, a mão copia. Com ela fechada, a cabeça é obrigada a trabalhar. 📕',
    'Nos classificados de jornal, pagava-se por linha. Nasceu assim uma língua quase sem vogais: “vdo. fogão 4 b., ót. est.”. O fogão cozinhava com todas. 🍳',
  ],
});
