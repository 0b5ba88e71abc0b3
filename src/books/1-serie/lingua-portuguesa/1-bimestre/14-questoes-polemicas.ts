import { callout, heading, list, table, topic } from '#book/write.ts';
import { ask, fourPairs } from './games.ts';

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
          text: 'A verba deve ir primeiro para a ponte ou para o posto?',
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
        q: 'Tom sugere mudar o lanche da cantina. Alguém responde: “A escola inteira come salgado frito; logo, mal não faz”. Qual é a falácia?',
        right: ['Apelo à maioria', 'Muita gente fazer algo não prova que seja saudável.'],
        wrong: [
          ['Ataque pessoal', 'Nada se diz sobre o caráter ou a vida de Tom.'],
          ['Falso dilema', 'A resposta não manda escolher entre duas saídas.'],
          ['Espantalho', 'A proposta de Tom não foi deformada.'],
        ],
      },
      {
        q: '“A praça precisa de luz. Na terça passada, dona Cida tropeçou ali no escuro e quebrou o pulso.” Em que se apoia o argumento?',
        right: ['Num exemplo', 'Um caso concreto, com nome e dia, sustenta a tese.'],
        wrong: [
          ['Numa autoridade', 'Dona Cida aparece como vítima, e não como especialista.'],
          ['Numa estatística', 'Um episódio só não é um levantamento de números.'],
          ['Numa comparação', 'A praça não é posta ao lado de nenhuma outra.'],
        ],
      },
      {
        q: 'Um artigo defende a feira aos domingos. A certa altura, diz: “Há quem lembre que o barulho acordaria os vizinhos”. Que papel tem essa frase no artigo?',
        right: ['Contra-argumento', 'O autor traz uma razão do lado oposto.'],
        wrong: [
          ['Refutação', 'Refutar seria responder que a feira só começa às nove.'],
          ['Tese', 'A tese é a favor da feira, e a frase pesa contra.'],
          ['Argumento de apoio', 'O barulho não ajuda a defender a proposta.'],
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
