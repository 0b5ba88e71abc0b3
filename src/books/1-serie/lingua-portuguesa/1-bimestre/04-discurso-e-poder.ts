/*
 * Puts together the lesson on how discourse includes, excludes and borrows, and exports what topic
 * returns. The reading first names four mechanisms, shows one contradiscurso answering the idea of
 * an empty forest, then turns to interdiscursividade, where a text speaks with the vocabulary of
 * another field. The activities split along the same line: the matching game covers fields of
 * speech and the single-item question covers mechanisms. The quiz mixes both halves and reuses
 * terms from one half as distractors in the other, so the definitions in the list and paragraphs
 * must stay distinct enough to rule those options out.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { ask, fourPairs } from './games.ts';

/**
 * Here ask keeps options inside its item instead of sharing one list, and answer still counts from
 * zero: 1 selects Naturalização, as the explanation about a learned division of tasks confirms.
 * Quiz passages plant clues for their distractors, so edit passage and explanations together. In
 * the fan advertisement, "Não se renda" is the lone military phrase, while effect, dose and
 * symptoms make the medical field win; more battle words would blur the answer. In the river
 * notice, vendors, students and farmers are all mentioned and only those who work the eleven boats
 * are left out; quoting one boatman would remove the silence being asked about.
 */
export default topic({
  id: 't04',
  title: 'Discurso, silêncio e contradiscurso',
  skills: ['EM13LP03', 'EM13LP04'],

  reading: [
    'Nos anos 1970, a propaganda do governo apresentava a Amazônia como um grande vazio à espera de gente. Só que ali viviam povos indígenas, seringueiros e ribeirinhos. Chamar a floresta de vazia tinha consequência: terra sem ninguém pode ser vendida sem que se pergunte nada a ninguém.',
    'Um discurso, portanto, faz mais do que descrever a realidade. Ele ajuda a decidir o que parece normal, quem merece ser ouvido e o que pode ser feito. Aquele que circula com mais força numa época, nos jornais, nas leis e nas escolas, é o **discurso dominante**.',
    heading('Como um discurso trabalha'),
    list(
      '**Silenciamento**: deixa de fora uma voz ou um fato. Uma história da borracha que só fala dos patrões silencia quem cortava a seringa.',
      '**Naturalização**: trata como eterno o que foi construído pelas pessoas. “Sempre foi assim, é da natureza.”',
      '**Generalização**: estende a um grupo inteiro o que viu em poucos. Dela nasce o **estereótipo**, a imagem fixa de um grupo.',
      '**Contradiscurso**: responde ao discurso dominante e propõe outro modo de ver.',
    ),
    'Os seringueiros do Acre construíram um contradiscurso. Nos *empates*, famílias inteiras se punham diante das derrubadas. Com Chico Mendes e outras lideranças, disseram ao país que a floresta tinha moradores e produzia em pé. Em 1990 foram criadas as primeiras reservas extrativistas. Um modo de falar tinha virado linha no mapa.',
    table(
      ['Discurso do vazio', 'Contradiscurso'],
      ['A floresta é obstáculo.', 'A floresta é casa e sustento.'],
      ['Ali não há ninguém.', 'Ali vivem os povos da floresta.'],
      ['Derrubar é progredir.', 'Derrubar é expulsar.'],
    ),
    heading('Um discurso dentro do outro'),
    'Leia este anúncio, inventado por nós: “Seu cabelo é réu? O xampu Brilho absolve. Sentença em três minutos”. Ele não retoma nenhum texto determinado, mas fala como se fala num tribunal. Quando um texto toma o vocabulário e os valores de outro campo, temos **interdiscursividade**.',
    'Os campos se reconhecem pelas palavras. O discurso religioso traz fé, milagre e pecado. O médico traz sintoma, dose e tratamento. O militar traz batalha, tropa e inimigo. O esportivo traz time, placar e virada. Cada empréstimo carrega um modo de pensar: quem chama o vizinho de inimigo já não pretende conversar com ele.',
    'Guarde a diferença. Na intertextualidade, você consegue apontar o texto-fonte. Na interdiscursividade, aponta uma maneira de falar e de pensar, espalhada por muitos textos.',
    callout(
      'Três perguntas para qualquer texto',
      'Quem fala? Quem é assunto, mas não fala? Quem sai ganhando se eu acreditar?',
    ),
  ],

  activities: [
    fourPairs('campos', {
      title: 'De onde vem esse jeito de falar?',
      pairs: [
        ['Declaramos guerra ao mosquito.', 'Discurso militar'],
        ['A economia está na UTI.', 'Discurso médico'],
        ['Este bolo é um pecado.', 'Discurso religioso'],
        ['Passei de ano na prorrogação.', 'Discurso esportivo'],
      ],
    }),
    ask('mecanismo', {
      title: 'Desmonte a frase',
      items: [
        {
          text: '“Cuidar da casa é coisa de mulher. Já nasce com ela, sempre foi assim.” Na segunda frase, que mecanismo sustenta essa ideia?',
          options: ['Contradiscurso', 'Naturalização', 'Silenciamento'],
          answer: 1,
          why: 'Uma divisão de tarefas aprendida é apresentada como de nascença. O que se aprende pode mudar.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Que frase feita sobre o Acre você está cansado de ouvir? Escreva um contradiscurso de cinco linhas.',
      hint: 'Comece descobrindo o que a frase apaga ou generaliza. Em vez de devolver a ofensa, ponha no lugar dela pessoas, lugares e fatos que você conhece de perto e que a frase não consegue explicar.',
    },
  ],

  curiosities: [
    '“Descobrimento”, “chegada” ou “invasão”? O ano é o mesmo, 1500. A palavra muda conforme se olha do navio ou da praia.',
    'Silêncio também se lê. Sob a censura, nos anos 1970, houve jornal que publicou versos de Camões no lugar das notícias cortadas.',
    'No falar dos seringais, “empatar” é impedir. Daí o nome dos empates: o objetivo não era ficar no zero a zero, era parar a derrubada.',
  ],

  quiz: {
    id: 'quiz04',
    key: 'DBACD',
    questions: [
      {
        q: '“Conheci dois rapazes daquela cidade, e os dois chegaram atrasados. Ô povo sem horário!” Que mecanismo age nessa fala?',
        right: ['Generalização', 'Dois casos viraram o retrato de uma cidade inteira.'],
        wrong: [
          [
            'Silenciamento',
            'Silenciar é tirar uma voz da história; aqui o passo decisivo vai de dois para todos.',
          ],
          ['Naturalização', 'A fala não diz que o atraso é eterno ou vem da natureza.'],
          ['Contradiscurso', 'Não há resposta a nenhuma visão dominante.'],
        ],
      },
      {
        text: [
          'Noites difíceis? Suor, mau humor, travesseiro virado seis vezes? Não se renda! O ventilador Aragem age nos primeiros minutos e faz efeito até de manhã. Uma unidade por quarto, de preferência antes de deitar. Quem experimentou agradece de joelhos, e quem dorme ao lado também. Persistindo os sintomas, leve o modelo de coluna.',
          source('Anúncio escrito para este livro.'),
        ],
        q: 'Com o vocabulário que toma emprestado de outro campo, o anúncio apresenta a compra como',
        right: [
          'um tratamento que alivia um mal',
          'Efeito, dose e sintomas: o anúncio fala como uma bula. É a interdiscursividade.',
        ],
        wrong: [
          [
            'uma batalha que exige estratégia',
            '“Não se renda” vem do campo militar, mas fica sozinho no anúncio.',
          ],
          [
            'uma graça que se alcança pela fé',
            '“De joelhos” exagera a gratidão, e nada mais ali lembra a religião.',
          ],
          [
            'uma partida que se vira no fim',
            'O calor incomoda a noite toda, sem placar nem adversário.',
          ],
        ],
      },
      {
        q: 'Um candidato diz: “Sou o pastor deste rebanho e trago a salvação do bairro”. Ele fala de política com os valores de outro campo. Como se chama essa mistura?',
        right: ['Interdiscursividade', 'O discurso religioso foi posto a serviço do político.'],
        wrong: [
          ['Contradiscurso', 'Ele aproveita uma visão conhecida, em vez de enfrentá-la.'],
          [
            'Estereótipo',
            'Estereótipo é a imagem fixa de um grupo, e não um cruzamento de campos.',
          ],
          [
            'Discurso dominante',
            'Esse nome indica a força com que uma visão circula, haja mistura ou não.',
          ],
        ],
      },
      {
        text: [
          'A travessia do rio passará a ser feita, em março, por uma lancha gratuita da prefeitura. “Vou guardar o dinheiro para os cadernos”, comemora Jandira, que estuda na outra margem. Tarcísio, que vende tapioca no porto, espera movimento: “Quem não paga passagem para e come”. Já os agricultores temem que não haja lugar para as sacas. As onze catraias que hoje fazem o percurso serão retiradas.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'O discurso da notícia silencia um grupo atingido pela mudança. Trata-se de',
        right: [
          'quem vive de levar passageiros',
          'Onze catraias têm onze donos. A notícia fala dos barcos e esquece os barqueiros.',
        ],
        wrong: [
          [
            'quem vende comida no porto',
            'Tarcísio fala por esse grupo, e com as próprias palavras.',
          ],
          ['quem estuda na outra margem do rio', 'A primeira voz ouvida é a de uma estudante.'],
          [
            'quem planta nos arredores',
            'Faltam aspas, mas o temor dos agricultores foi registrado.',
          ],
        ],
      },
      {
        text: [
          'Meu primo voltou da cidade dizendo que lá cada um resolve a sua vida, e que ser adulto é isso. Pois ontem o motor da nossa casa de farinha parou. Valdirene, que fez o curso técnico, achou o defeito; o compadre da outra margem trouxe a peça; eu entrei com o café. Amanhã ajudo a cobrir a casa dele. Adulto, para mim, é quem sabe com quem conta.',
          source('Postagem escrita para este livro.'),
        ],
        q: 'O texto constrói um contradiscurso, que enfrenta a ideia de que',
        right: [
          'precisar dos vizinhos é sinal de fraqueza',
          'O primo mede o adulto por se virar sozinho; a resposta o mede pelos laços que tem.',
        ],
        wrong: [
          [
            'vencer na vida exige deixar o campo para trás',
            'O primo foi e voltou, mas o que se discute é a lição que ele trouxe.',
          ],
          [
            'trabalhar na terra dispensa estudo',
            'O curso de Valdirene ajuda a desmentir isso, de passagem.',
          ],
          [
            'morar longe é viver atrasado no tempo',
            'O motor parado poderia sugerir atraso; o texto olha para quem o consertou.',
          ],
        ],
      },
    ],
  },
});
