/*
 * Builds one textbook chapter as plain data and exports the result of topic. Helper calls such as
 * heading, table and fourPairs sit inside the object literal, so they run while the module loads,
 * and topic receives their finished results. The content is layered: the reading defines the kinds
 * of question, the parts of an argument, the PEEL steps and four fallacies, and the activities and
 * quiz then test those same terms. Renaming a term in the reading therefore means following it
 * through the pairs, the options and the explanations. Array order is reading order, so a
 * definition has to stay ahead of the text that leans on it.
 */
import { callout, figure, heading, list, source, table, topic } from '#book/write.ts';
import { ask, fourPairs } from './games.ts';

/**
 * In ask, answer is a zero-based index into options: the vaccine item has answer 1, which picks
 * 'Basta conferir', so swapping the two options would invert all three items. The fourPairs labels
 * repeat the four fallacy names of the reading list, each used once, so no sentence has two
 * possible partners. In the quiz, right and wrong entries are pairs of choice text and
 * explanation, and key holds five letters for five questions, so adding or removing a question
 * changes both. Explanations quote their passage: the one about the refutation depends on “Ora”
 * staying in the article.
 */
export default topic({
  id: 't14',
  title: 'Questões polêmicas e argumentação',
  skills: ['EM13LP25', 'EM13LP04'],

  reading: [
    '“Qual é a capital do Acre?” se resolve com um mapa. “Açaí é melhor com farinha?” se resolve com duas tigelas, cada um com a sua. Mas “A escola deve ter aula em tempo integral?” afeta muita gente e tem boas razões dos dois lados. Essa é uma **questão polêmica**, ou controversa.',
    'A primeira era uma questão **de fato**; a segunda, **de gosto**. Há ainda a questão **de definição**, sobre o sentido de uma palavra: o que conta como “tempo integral”? Vale resolvê-la antes de discutir. E a dignidade das pessoas não entra em votação: racismo não é um dos lados de um debate, é crime.',
    heading('Da opinião ao argumento'),
    'A posição que você defende é a **tese**. As razões que a sustentam são os **argumentos**. A razão do outro lado é o **contra-argumento**, e a resposta que você dá a ele é a **refutação**.',
    'Um argumento pode apoiar-se em **autoridade** (a palavra de quem estuda o assunto), em **dados** (números com fonte), em um **exemplo** (um caso concreto) ou em **causa e consequência** (o que uma coisa provoca).',
    figure('14-mesa.svg', {
      alt: 'Uma mesa. No tampo se lê “tese”; em três pernas firmes, “dados”, “exemplo” e “causa”. A quarta perna, “falácia”, não chega ao chão.',
      caption: 'De longe, a mesa parece ter quatro pernas. Ponha peso no canto direito.',
    }),
    heading('Um parágrafo em quatro passos'),
    'A sigla inglesa **PEEL** ajuda a montar o parágrafo: ponto, evidência, explicação e ligação. Veja um modelo, com escola e números inventados.',
    table(
      ['Passo', 'No parágrafo'],
      ['**Ponto**: a ideia defendida', 'A biblioteca deve abrir na hora do almoço.'],
      [
        '**Evidência**: a prova',
        'Numa enquete do grêmio, 70 dos 100 alunos do ramal disseram esperar o ônibus por uma hora.',
      ],
      [
        '**Explicação**: o que a prova mostra',
        'Ou seja, quem mora longe tem tempo livre justamente quando a porta está fechada.',
      ],
      [
        '**Ligação**: a volta à tese',
        'Mudar o horário, portanto, é dar a todos a mesma chance de ler.',
      ],
    ),
    heading('Argumentos de mentirinha'),
    'Uma **falácia** parece argumento, mas não sustenta nada. Estas quatro aparecem todo dia:',
    list(
      '**Ataque pessoal**: critica quem fala, e não a ideia. “Logo você, que só tira cinco?”',
      '**Espantalho**: deforma a ideia do outro para derrubá-la. “Quer menos tarefa? Então quer que ninguém estude.”',
      '**Falso dilema**: finge que só há duas saídas. “Ou corta o recreio, ou ninguém passa.”',
      '**Apelo à maioria**: toma popularidade por prova. “Todo mundo acha, então é verdade.”',
    ),
    callout(
      'Antes de entrar na polêmica',
      'Tente dizer o melhor argumento do outro lado, de um jeito que ele aprovaria. Se não consegue, você ainda conhece só metade do assunto. E mudar de ideia diante de uma boa razão não é perder.',
    ),
  ],

  activities: [
    fourPairs('falacias', {
      title: 'Caça às falácias',
      pairs: [
        ['Ou você vota em mim, ou odeia a escola.', 'Falso dilema'],
        ['Ideia de novato não presta.', 'Ataque pessoal'],
        ['Um milhão de curtidas não erra.', 'Apelo à maioria'],
        ['Quer ciclovia? Quer proibir os carros!', 'Espantalho'],
      ],
    }),
    ask('polemica', {
      title: 'Rende um debate?',
      options: ['É polêmica', 'Basta conferir'],
      items: [
        {
          text: 'O voto deveria deixar de ser obrigatório?',
          answer: 0,
          why: 'Há valores em disputa: liberdade de um lado, participação do outro.',
        },
        {
          text: 'A vacina contra o sarampo protege da doença?',
          answer: 1,
          why: 'Protege, e isso foi medido. Barulho nas redes não transforma fato em opinião.',
        },
        {
          text: 'A verba deve ir primeiro para a creche ou para o posto?',
          answer: 0,
          why: 'Os dados ajudam, mas a prioridade é uma escolha da comunidade.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'O uniforme deve ser obrigatório? Escreva um parágrafo PEEL com a sua posição e, depois, o melhor contra-argumento que conseguir.',
      hint: 'Reserve uma frase para cada letra da sigla. A evidência pode ser um caso que você viu ou uma contagem feita na turma; não invente números. Para o outro lado, pense em quem seria prejudicado.',
    },
  ],

  curiosities: [
    '“Polêmica” vem de “pólemos”, guerra em grego. A vantagem da nossa versão é que todo mundo volta inteiro para casa.',
    'Nas universidades medievais, o estudante tinha de expor as objeções à própria tese e responder a elas, uma por uma.',
    'A falácia do espantalho tem esse nome porque é bem mais fácil derrubar um boneco de palha do que o adversário de verdade.',
  ],

  quiz: {
    id: 'quiz14',
    key: 'BDCAC',
    questions: [
      {
        q: 'Num parágrafo PEEL, logo depois de citar a contagem de faltas, a aluna escreve: “Esse número indica que é a chuva, e não o desinteresse, que esvazia a sala”. Que passo é esse?',
        right: ['Explicação', 'A frase interpreta a prova que acabou de ser dada.'],
        wrong: [
          ['Evidência', 'A evidência foi a contagem, na frase anterior.'],
          ['Ponto', 'O ponto abre o parágrafo, antes de qualquer número.'],
          ['Ligação', 'A ligação virá depois, fechando com a volta à tese.'],
        ],
      },
      {
        text: [
          'Colegas, a outra chapa quer trocar a festa junina por um dia de jogos. Eu gosto de jogos, e no ano passado o milho acabou cedo, reconheço. Mas quase todos aqui dançam quadrilha desde pequenos. O calendário só tem um sábado livre. Ou mantemos a festa, ou esta escola vira um lugar que as famílias só visitam para ouvir reclamação.',
          source('Discurso de campanha do grêmio, escrito para este livro.'),
        ],
        q: 'A frase que encerra o discurso parece um argumento, mas é uma falácia, porque',
        right: [
          'esconde as outras saídas possíveis',
          'É um falso dilema. As famílias poderiam vir aos jogos, a uma feira, a um sarau…',
        ],
        wrong: [
          [
            'toma a preferência geral por prova',
            'Esse apelo à maioria ronda a frase da quadrilha, e não a última.',
          ],
          ['critica a pessoa em lugar da ideia', 'O orador não ataca ninguém da outra chapa.'],
          [
            'deforma a proposta do adversário',
            'A troca por jogos foi apresentada como é. O truque está no “ou… ou”.',
          ],
        ],
      },
      {
        text: [
          'Senhora diretora, peço que a primeira aula comece às oito. Já dormi em cima de uma prova de Química, e a escola vizinha mudou o horário no ano passado. Mas não quero que a senhora decida pelo meu cochilo. A médica que fez a palestra de maio pesquisa o sono há vinte anos. Na saída, ela escreveu no meu caderno: “Na adolescência, o corpo pede para dormir e acordar mais tarde”. A folha vai anexa.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Uma tese precisa de razões que a sustentem. A carta se apoia principalmente',
        right: [
          'na palavra de quem estuda o assunto',
          'É o argumento de autoridade. A aluna põe a frase da médica acima do próprio caso e a envia junto.',
        ],
        wrong: [
          [
            'num caso vivido por quem escreve',
            'O cochilo é um exemplo, e ela mesma pede que não se decida por ele.',
          ],
          [
            'na comparação com outra escola',
            'A escola vizinha é lembrada, mas não se diz o que a mudança trouxe.',
          ],
          [
            'em números recolhidos numa pesquisa',
            'Os vinte anos medem a experiência da médica. Nenhum resultado vem em números.',
          ],
        ],
      },
      {
        text: [
          'A feira devia passar para o domingo. No sábado, as barracas disputam a rua com o caminhão do lixo, que chega às seis. Há quem lembre que domingo é dia de missa e de cama. Ora, a missa termina às oito, e a feira pode começar depois dela. Quanto à cama, deixo cada um com a sua.',
          source('Artigo de opinião escrito para este livro.'),
        ],
        q: 'No artigo, o caminhão do lixo é mencionado para',
        right: [
          'dar uma razão a favor da proposta',
          'É um argumento. Se o sábado é disputado, a mudança para o domingo fica mais atraente.',
        ],
        wrong: [
          [
            'trazer uma razão do lado contrário',
            'O contra-argumento é a missa e a cama, que o autor atribui a outras pessoas.',
          ],
          [
            'responder a uma objeção dos leitores',
            'A refutação começa em “Ora”, com o horário da missa.',
          ],
          ['anunciar a posição que será defendida', 'A tese já estava na primeira frase.'],
        ],
      },
      {
        q: 'Dois colegas discutem se a escola tem mais de quinhentos alunos matriculados. Que tipo de questão é essa?',
        right: ['De fato', 'Basta consultar a secretaria para encerrar a conversa.'],
        wrong: [
          ['De gosto', 'A resposta não depende da preferência de cada um.'],
          ['De definição', 'Os dois entendem “matriculado” do mesmo modo.'],
          ['De valor', 'Não se discute o que é justo ou melhor, apenas quantos são.'],
        ],
      },
    ],
  },
});
