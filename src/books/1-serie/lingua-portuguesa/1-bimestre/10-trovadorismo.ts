/*
 * Builds the lesson on medieval troubadour songs as one object passed to topic, with a matching
 * game from the neighbouring games module beside the shared writing helpers. The reading names the
 * people, the four kinds of cantiga and the devices of repetition, giving a short invented example
 * for each kind. Both activities reuse those four kinds, first as cards that tie each to a
 * present-day relative, then as lines to match with their kind. The quiz goes back to the same
 * terms in new verses and prose. The four names therefore run through reading, activities and
 * quiz, and need the same wording throughout.
 */
import {
  callout,
  heading,
  list,
  pictures,
  reveal,
  source,
  table,
  topic,
  verse,
} from '#book/write.ts';
import { fourPairs } from './games.ts';

export default topic({
  id: 't10',
  title: 'Os trovadores',
  skills: ['EM13LP48', 'REC9EF1'],

  reading: [
    'Alguém ama, não é correspondido e faz uma música dizendo que vai morrer disso. Podia ser a sofrência que toca no mercado. Mas estamos num castelo, há oitocentos anos, e a língua é o **galego-português**, de onde vieram o galego e o nosso português.',
    'Do fim do século XII a meados do XIV floresceu o **Trovadorismo**. Seus poemas eram cantados, e por isso se chamam **cantigas**. Uma das mais antigas é a *Cantiga da Ribeirinha*, atribuída a Paio Soares de Taveirós; os manuais a datam de 1189 ou 1198, mas a data é discutida.',
    'O **trovador**, em geral nobre, compunha. O **jogral**, de origem popular, ia de lugar em lugar cantando obras alheias e, às vezes, as suas. A **soldadeira** dançava e cantava em troca de pagamento. Mais tarde, o **copista** passou as cantigas à mão para grandes livros, os **cancioneiros**, e graças a ele podemos lê-las.',
    heading('Duas para amar, duas para zombar'),
    'Os exemplos são nossos, em português de hoje.',
    table(
      ['Cantiga', 'Como é'],
      [
        '**de amor**',
        'Um homem sofre por uma dama inalcançável. *Senhora, sou vosso servo, e nem sabeis o meu nome.*',
      ],
      [
        '**de amigo**',
        'Uma moça sente falta do namorado. *Ó rio, viste o meu amigo? Ai, quando virá?*',
      ],
      [
        '**de\u00a0escárnio**',
        'Zomba por indiretas e duplo sentido. *Há quem cante tão bem que o salão fica espaçoso.*',
      ],
      [
        '**de\u00a0maldizer**',
        'Ataca às claras, muitas vezes com nome. *Dom Fuas, sois ladrão e cantais como um bode.*',
      ],
    ),
    'A cantiga de amor copia a sociedade feudal. O homem serve à dama como o vassalo serve ao senhor: é a **vassalagem amorosa**. Seu sofrimento chama-se **coita**. Ele deve ter **mesura**, a discrição de nunca revelar quem ela é, e a cobre de perfeições, numa **idealização**. Esse conjunto de regras é o **amor cortês**.',
    'Na cantiga de amigo, a cena é o campo, a fonte ou a beira do mar. A moça desabafa com a mãe, com as amigas ou com a natureza. A voz é feminina, mas os autores que conhecemos eram homens, como o jogral Martim Codax e o rei dom Dinis.',
    heading('Feitas para decorar'),
    list(
      '**Refrão**: um verso volta igual ao fim de cada estrofe.',
      '**Paralelismo**: a frase volta quase igual, com pequena troca. “Fui à fonte de manhã / fui ao rio de manhã.”',
      '**Apóstrofe**: a voz chama alguém ou alguma coisa. “Ó ondas!”',
    ),
    callout(
      'O que ficou',
      'O Brasil não teve Idade Média europeia, mas herdou a língua e muitos desses modos de cantar. O apaixonado que se diz escravo, o refrão que gruda e o desafio dos repentistas, que os migrantes nordestinos trouxeram ao Acre, lembram as velhas cantigas.',
    ),
    'Duas cantigas de amigo que vale a pena procurar são *Ondas do mar de Vigo*, de Martim Codax, e *Ai flores, ai flores do verde pino*, de dom Dinis. Nas duas, a moça pede à natureza notícias do namorado. Veja que palavras mudam de uma estrofe para a outra e descubra em qual delas a natureza responde.',
    pictures('Veja as páginas de um cancioneiro', 'Cancioneiro da Ajuda iluminuras'),
  ],

  activities: [
    reveal('cantigas', {
      title: 'As quatro cantigas, ontem e hoje',
      single: true,
      items: [
        {
          label: '🌹 Lírica',
          title: 'Cantiga de amor',
          text: 'Tem influência dos trovadores da Provença, no sul da França. Hoje, seu parente é o cantor que promete tudo a quem nem olha para ele.',
        },
        {
          label: '🌊 Lírica',
          title: 'Cantiga de amigo',
          text: 'Nasce da tradição popular da Península Ibérica. Ecoa nas canções em que um compositor dá voz a uma mulher que espera.',
        },
        {
          label: '😏 Satírica',
          title: 'Cantiga de escárnio',
          text: 'O alvo fica encoberto, mas a corte inteira sabe quem é. É a antepassada da indireta nas redes.',
        },
        {
          label: '⚔️ Satírica',
          title: 'Cantiga de maldizer',
          text: 'Dispensa o disfarce e não economiza grosseria. Lembra os momentos mais duros de uma batalha de rimas.',
        },
      ],
    }),
    fourPairs('versos', {
      title: 'Quem cantaria isto?',
      pairs: [
        ['Mãe, ele prometeu voltar e não veio.', 'Cantiga de amigo'],
        ['Por vós, senhora, perco o sono e a razão.', 'Cantiga de amor'],
        ['Dom Mendo, sois um grande mentiroso.', 'Cantiga de maldizer'],
        ['Há quem seja tão generoso que divide até a conta.', 'Cantiga de escárnio'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva uma cantiga de amigo de duas estrofes, passada na beira de um rio do Acre, com refrão e paralelismo.',
      hint: 'Decida por quem a moça espera e com quem ela desabafa: a mãe, uma garça, o barranco. Faça dois versos e um refrão curto. Na segunda estrofe, repita tudo trocando só as palavras finais.',
    },
  ],

  curiosities: [
    'Dom Dinis governou Portugal por mais de quarenta anos e ainda deixou mais de cem cantigas. E você sem tempo para a redação.',
    'Cantigas de Martim Codax, com a música anotada, foram achadas no século XX num pergaminho que servia de forro para outro livro.',
    'Nas cantigas de amor, a dama é chamada de “mia senhor”. Não é erro: naquele tempo, “senhor” servia para homem e para mulher.',
  ],

  quiz: {
    id: 'quiz10',
    key: 'BADCA',
    questions: [
      {
        text: [
          verse(
            'Certo senhor tem a adega tão guardada',
            'que o vinho morre de velho sem ver copo.',
            'À mesa posta, valente, puxa a espada',
            'se alguém procura outro pedaço do bolo.',
            'Dos avós, que eram reis, conta a noite inteira:',
            'quando a história acaba, acabou a ceia.',
          ),
          source('Versos escritos para este livro, à moda medieval.'),
        ],
        q: 'A cantiga de escárnio zomba por indiretas. Nestes versos, o alvo da zombaria é',
        right: [
          'a avareza de quem recebe convidados',
          'Vinho sem copo, bolo defendido a espada, história no lugar da ceia: ele não divide nada, e ninguém o diz às claras.',
        ],
        wrong: [
          [
            'a covardia de quem se diz guerreiro',
            'A valentia é mesmo ironizada, mas repare no que a espada protege: o bolo.',
          ],
          [
            'a vaidade de quem exibe a família',
            'A conversa sobre os avós serve, nos versos, para fazer a ceia passar.',
          ],
          [
            'a gula de quem cuida da adega',
            'O vinho envelhece intacto. O senhor guarda a comida e a bebida, em vez de aproveitá-las.',
          ],
        ],
      },
      {
        text: [
          '— Cantai o nome dela, e o meu cavalo é vosso — disse o conde.',
          'O trovador perdeu a cor. Fazia um ano que mal dormia por aquela mulher e jurava que não havia outra igual na terra. Se ela mandasse, iria descalço até Roma. Olhou o salão cheio, onde também ceava um marido, afinou a corda e cantou: “Do fogo falo; da lareira, não”.',
          'Voltou para casa a pé.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Entre as regras do amor cortês, a que decide a resposta do trovador ao conde é',
        right: [
          'o segredo que protege a identidade da dama',
          'É a mesura. Ele canta o amor, o “fogo”, e cala de onde vem o calor.',
        ],
        wrong: [
          [
            'a dor de quem ama sem ser correspondido',
            'A coita está nas noites sem sono, mas não é ela que o faz recusar o cavalo.',
          ],
          [
            'a obediência do vassalo às ordens da senhora',
            'Nessa noite, a dama não mandou nada. Se mandasse, ele iria até Roma.',
          ],
          [
            'a crença na perfeição da mulher amada',
            'A idealização aparece em “não havia outra igual”. Dizer o nome não a desmentiria.',
          ],
        ],
      },
      {
        q: '“Lavei meu vestido na água do rio, / lavei minha blusa na água do lago.” Que recurso das cantigas organiza esses dois versos?',
        right: ['Paralelismo', 'A estrutura se repete, com a troca de poucas palavras.'],
        wrong: [
          ['Refrão', 'O refrão voltaria idêntico, estrofe após estrofe.'],
          ['Apóstrofe', 'A voz menciona o rio, mas não o chama.'],
          ['Personificação', 'A água não faz nada de humano.'],
        ],
      },
      {
        q: 'Numa corte medieval, alguém passa os dias sobre o pergaminho, reunindo cantigas alheias num grande livro. Qual é o ofício dessa pessoa?',
        right: ['Copista', 'Foi esse trabalho manual que formou os cancioneiros.'],
        wrong: [
          ['Trovador', 'O trovador criava a letra e a melodia.'],
          ['Jogral', 'O jogral vivia de se apresentar.'],
          ['Soldadeira', 'Ela cantava e dançava em troca de pagamento.'],
        ],
      },
      {
        text: [
          table(
            ['Cantiga 1', 'Cantiga 2'],
            [
              'Senhora, por vós não durmo, e nem o sabeis.',
              'Ó mar, por ele não durmo, e tu bem o sabes.',
            ],
            [
              'Sou vosso servo: mandai, e eu me calo.',
              'Disse que vinha com a lua, e a lua já veio.',
            ],
            ['*Ai, que morro de amor!*', '*Ai, que morro de amor!*'],
          ),
          source('Versos escritos para este livro, à moda de dom Dinis.'),
        ],
        q: 'Suponha que o mesmo rei tenha composto as duas. O que faz da primeira uma cantiga de amor e da segunda uma cantiga de amigo é',
        right: [
          'a pessoa a quem o autor empresta a voz',
          'Na primeira fala um homem que se declara servo da dama; na segunda, uma moça que espera o namorado. Quem compõe é o mesmo.',
        ],
        wrong: [
          ['o sentimento que o refrão repete', 'O refrão chama atenção, mas é igual nas duas.'],
          ['a falta de sono que o amor provoca', 'Os dois apaixonados passam a noite em claro.'],
          [
            'o costume de chamar alguém no começo',
            'As duas abrem com uma apóstrofe: “Senhora” e “Ó mar”.',
          ],
        ],
      },
    ],
  },
});
