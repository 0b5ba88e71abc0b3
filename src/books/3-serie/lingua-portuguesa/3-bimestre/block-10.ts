/*
 * Assembles the final block of the bimester, joining the last three topics with curiosities, a
 * term-matching board and a quiz on essays, reports and peer review. Control is simple: importing
 * the module loads the topics, runs board(), source() and table() once, and leaves a finished
 * object as the default export. The quiz applies to fresh short texts the ideas that the board
 * names, such as digression, hypothesis, method and criterion, so wording changed in one place
 * should be compared with the other. Order counts within the object, because the curiosities end
 * on a farewell that speaks straight to the reader and would sound odd in the middle.
 */
import { source, table, type Section } from '#book/write.ts';
import t28 from './28-o-ensaio.ts';
import t29 from './29-simulado-integrado.ts';
import t30 from './30-a-ultima-sessao.ts';
import { board } from './pieces.ts';

/**
 * Several quiz texts hold details that their explanations count, so edit both sides together. In
 * the gravata essay the confession "Eu tinha inveja dele" has four words and the knot takes seven
 * moves, and the explanation uses both numbers. In the pen report, 3 + 2 + 1 gives the six that
 * vanished out of twenty; it stops before any conclusion on purpose, because that gap is the right
 * answer. The ambiguous "Ela" in the ficha works the same way: making it clear would leave
 * Divina's comment without a reason. The five names in that table are also the five options, so a
 * renamed reader must change in both. The letters of key follow the same count, five for five
 * questions.
 */
export default {
  id: 'b10',
  title: 'Produção Final e Avaliação Bimestral',
  about: 'A última sexta-feira do cineclube',
  topics: [t28, t29, t30],

  curiosities: [
    'Montaigne escreveu ensaios sobre a amizade, a morte e os polegares. O dos polegares é bem curto, como convém. 👍',
    'Na biblioteca da sua torre, Montaigne mandou pintar frases em grego e em latim nas vigas do teto. Para consultar os autores, bastava perder o equilíbrio na cadeira. 🪑',
    'Em 2012, um relatório do governo dos Estados Unidos ganhou o prêmio IgNobel de Literatura. Era um relatório sobre relatórios e recomendava que se fizesse mais um. 📑',
    'Em 1974, o psicólogo Dennis Upper publicou um artigo sobre a dificuldade de escrever. A página saiu em branco. O revisor elogiou a concisão. 📄',
    'Em 1936, Einstein se ofendeu porque uma revista mostrou o seu artigo a um revisor, e o retirou. O revisor tinha achado um erro de verdade. 🔭',
    'A poeta Elizabeth Bishop, que morou no Brasil, levou mais de vinte anos para terminar um poema sobre um alce. O alce não reclamou da demora. 🦌',
    'Os primeiros ensaios em inglês são de Francis Bacon, em 1597. Eram só dez, e tão secos que parecem conselhos de um tio com pressa. 🧐',
    'Para o Enem, leve caneta preta de tubo transparente. Leve duas: a primeira costuma ficar nervosa. 🖋️',
    'No convés daquele navio há um homem de costas. Sou eu. Ensaiei três dias para não me virar. Agora vire-se você, que o próximo começo é seu. 🎬',
  ],

  activities: [
    board(
      'b10',
      'Palavras para levar',
      ['Digressão', 'Um passeio que volta com alguma coisa'],
      ['Tateio', 'Andar no escuro, encostando na parede'],
      ['Hipótese', 'Palpite que aceita perder'],
      ['Método', 'Como foi feito, para outro fazer igual'],
      ['Critério', 'O que se combinou olhar'],
    ),
  ],

  quiz: {
    id: 'qzB10',
    label: 'Bloco X - Produção Final e Avaliação Bimestral',
    key: 'ACDEB',
    questions: [
      {
        text: [
          'Não sei se meu avô me ensinou a pescar. Ele me punha no barranco, com a linha na mão, e ia dormir debaixo do chapéu. Ensinar é mostrar o nó, a isca, a hora. Ele me mostrava um chapéu.',
          'Anos depois, passei uma noite numa cadeira de hospital, ao lado de um amigo, sem ter o que fazer e sem vontade de ir embora. Foi lá que me lembrei do barranco. Ensinou, sim. Eu é que procurava o peixe.',
          source('Trecho de ensaio escrito para este livro.'),
        ],
        q: 'Nesse ensaio, o pensamento caminha',
        right: [
          'de uma dúvida a uma certeza',
          'O “não sei” da primeira frase vira “ensinou, sim”. A noite no hospital mostrou que a aula era de espera.',
        ],
        wrong: [
          [
            'de uma certeza a uma dúvida',
            'O ensaio costuma gostar desse caminho. Este foi e voltou pelo lado contrário.',
          ],
          [
            'de um caso a uma regra',
            'Há dois casos, e bem contados. Nenhum vira conselho para os outros avôs.',
          ],
          [
            'de uma regra a uma exceção',
            '“Ensinar é mostrar o nó” parece uma regra, e o avô não cabe nela. Mas isso é o meio do caminho.',
          ],
          [
            'de uma pergunta a outra pergunta',
            'Ele parte de uma pergunta escondida. No fim, ela recebe resposta.',
          ],
        ],
      },
      {
        text: [
          'Preciso contar por que não fui à formatura do meu irmão. Antes, uma palavra sobre gravatas. Há quem dê o nó em quatro movimentos. Eu preciso de sete, e de um espelho paciente. A gravata é um mistério: aperta, não aquece, e ninguém a devolve à loja. A minha é azul. Está bem. Naquela noite, às cinco, eu já estava pronto. Fiquei sentado na cama, de gravata, até ouvir que eles tinham voltado. Eu tinha inveja dele.',
          source('Trecho de ensaio escrito para este livro.'),
        ],
        q: 'Nesse ensaio, a digressão sobre gravatas serve para',
        right: [
          'adiar o que se ia dizer',
          'A confissão cabia em quatro palavras e custava caro. Ele deu sete voltas no assunto, como no nó.',
        ],
        wrong: [
          [
            'dar um exemplo do que se dizia',
            'O que se dizia era uma ausência, e gravata nenhuma a exemplifica.',
          ],
          [
            'explicar a origem do que se dizia',
            'A gravata estava no pescoço dele naquela noite. Mas a origem de tudo é a inveja, que só aparece depois.',
          ],
          [
            'pôr em dúvida o que se dizia',
            'Ele promete contar e conta. Em nenhum momento duvida de que ficou em casa.',
          ],
          [
            'rir do que se dizia',
            'A gravata é engraçada, sim. Da formatura ele não ri, nem por um instante.',
          ],
        ],
      },
      {
        text: [
          'Somem canetas do balcão do correio, e eu quis saber aonde vão. Desconfiava das pessoas que escrevem cartas compridas. Durante dez dias, amarrei uma linha vermelha em cada caneta e contei todas às oito e às dezoito horas. De vinte, sumiram seis. Três estavam atrás de orelhas, na fila da farmácia. Duas tinham entrado no malote, com a correspondência. Uma estava no meu bolso.',
          source('Relatório de Estevão, escrito para este livro.'),
        ],
        q: 'Para ficar completo, a esse relatório falta',
        right: [
          'a conclusão',
          'O texto para nas contas. Não diz o que elas respondem, nem se a desconfiança tinha fundamento.',
        ],
        wrong: [
          ['o objetivo', 'Está na primeira frase, vestido de curiosidade: “quis saber aonde vão”.'],
          ['a hipótese', 'Ela não usa esse nome. Desconfiar de alguém antes de contar é ter uma.'],
          ['o método', 'A linha, os dez dias e as duas horas permitem repetir a pesquisa.'],
          ['o resultado', 'Seis canetas, com o lugar de cada uma. Até a do pesquisador.'],
        ],
      },
      {
        text: [
          '**Primeira versão.** Herculano levanta a mão para tocar a campainha de Divina. Fica assim por um instante. Depois guarda a flor no bolso e volta para casa.',
          '**Segunda versão.** Herculano levanta a mão para tocar a campainha de Divina. Lá dentro, uma voz de homem pergunta em que gaveta ela guarda as colheres. Herculano fica assim por um instante. Depois guarda a flor no bolso e volta para casa.',
          source('Versões escritas para este livro.'),
        ],
        q: 'A segunda versão responde a um comentário feito à primeira. Qual?',
        right: [
          '“Por que ele desiste?”',
          'Agora há alguém na cozinha, e à vontade. A frase nova entrou bem antes do gesto que não se entendia.',
        ],
        wrong: [
          [
            '“Quem está contando isto?”',
            'Surgiu uma voz, mas ela é de uma personagem. Quem conta continua de fora.',
          ],
          [
            '“Onde eles estão?”',
            'A porta de Divina já estava lá. As colheres mostram um pouco mais da casa, de passagem.',
          ],
          [
            '“O que ela quer?”',
            'De Divina ouvimos ainda menos do que da visita. O que ela quer, nem Herculano sabe.',
          ],
          [
            '“Quanto tempo passou?”',
            'O “instante” é o mesmo nas duas versões, embora na segunda pareça mais comprido.',
          ],
        ],
      },
      {
        text: [
          '**Ficha:** “Um homem acha uma carta e não a abre. Ela o segue por três cidades. Em preto e branco.”',
          '**Critério combinado:** a ficha deve ser entendida por quem não viu o filme.',
          table(
            ['Quem', 'Comentário'],
            ['Divina', '“Quem o segue: a carta ou uma mulher?”'],
            ['Estevão', '“O hotel da segunda cidade é bege. Confira.”'],
            ['Herculano', '“Eu começaria pelas três cidades. Prende mais.”'],
            ['Mafalda', '“Não conte que a carta fica fechada. Estraga.”'],
            ['Nazaré', '“Falta dizer que a música é do seu tio.”'],
          ),
          source('Ficha e comentários inventados para este livro.'),
        ],
        q: 'Na revisão por pares, quem comentou segundo o critério?',
        right: [
          'Divina',
          'O “ela” pode ser a carta ou alguém. Quem viu o filme nem percebe; quem não viu tropeça ali.',
        ],
        wrong: [
          ['Estevão', 'Ele cuida da exatidão. Para descobrir o bege, é preciso ter visto o filme.'],
          [
            'Herculano',
            'A ordem nova talvez prenda mais. Entender e querer ler são combinados diferentes.',
          ],
          [
            'Mafalda',
            'É um bom cuidado com a surpresa. Com a carta fechada ou aberta, a ficha se entende.',
          ],
          ['Nazaré', 'O crédito é justo, e o tio merece. O leitor não se perdeu por falta dele.'],
        ],
      },
    ],
  },
} satisfies Section;
