import {
  callout,
  figure,
  heading,
  list,
  match,
  sortZones,
  steps,
  table,
  topic,
} from '#book/write.ts';
import { memoryGame, pairsMissing, placing, speedQuiz } from './games.ts';

export default topic({
  id: 'b1',
  title: 'Fontes e métodos',
  skills: ['CHSOA1C1'],

  reading: [
    'Na cheia, o rio Acre entra no bairro. Uma pesquisadora mede a altura da água. Outro quer saber por que as famílias voltam para as mesmas casas quando o rio baixa. Os dois fazem ciência, mas só ele pode ouvir do seu objeto de estudo: “O senhor entendeu tudo errado.”',
    heading('Tópico 1 · Como se estuda gente'),
    'As **Ciências Naturais** investigam a matéria e a vida. As **Ciências Humanas** (História, Geografia, Sociologia e Filosofia) investigam o que as pessoas fazem, pensam e constroem juntas. Esse trabalho tem cinco dificuldades próprias:',
    list(
      '**Reação:** quem sabe que é observado muda de conduta.',
      '**Envolvimento:** o pesquisador faz parte da sociedade que estuda e tem as suas preferências.',
      '**Singularidade:** um acontecimento não se repete igual para ser visto de novo.',
      '**Significado:** o mesmo gesto quer dizer coisas diferentes em cada cultura.',
      '**Ética:** há experiências que seriam possíveis, mas fariam mal a alguém.',
    ),
    'Nada disso transforma pesquisa em palpite. O pesquisador segue um **método**, um caminho que outros podem conferir. Quem escolhe o método é a pergunta.',
    table(
      ['Método', 'O que faz'],
      ['**Quantitativo**', 'Conta e calcula: quantas famílias saíram de casa?'],
      ['**Qualitativo**', 'Escuta e interpreta: o que a casa significa para elas?'],
      ['**Documental**', 'Examina registros originais: o que dizem as atas da prefeitura?'],
      ['**Bibliográfico**', 'Estuda obras publicadas: o que outros autores já concluíram?'],
      ['**Comparativo**', 'Põe casos lado a lado: por que em Brasiléia foi diferente?'],
    ),
    heading('Tópico 2 · As pistas do passado'),
    'Todo vestígio da vida humana pode virar **fonte histórica**. A **fonte primária** vem da época estudada ou de quem a viveu. A **fonte secundária** é feita depois, por quem analisa as primárias. Pela forma, uma fonte é **escrita** (um diário), **oral** (um depoimento), **visual** (um retrato) ou **material** (uma ferramenta).',
    figure('01-fontes.svg', {
      alt: 'Uma carta, uma moeda e um retrato, as fontes primárias, apontam para um livro aberto, a fonte secundária.',
      caption: 'O livro de História é escrito a partir dos vestígios.',
    }),
    'Ser primária não é ser verdadeira. Uma fonte pode ter **exagero** (aumenta o que houve), **contradição** (diz duas coisas que não combinam) ou ser uma **falsificação** (finge uma origem que não tem). Pode ter **silêncio**: deixa alguém ou algo de fora. E quem a lê pode cometer **anacronismo**, pondo numa época as ideias de outra.',
    callout(
      'No Acre',
      'O livro de contas de um seringal registra cada quilo de borracha e cada dívida. Não registra o medo, a saudade nem o que os indígenas da região sabiam da mata. Para isso, é preciso ouvir os mais velhos. Quando o saber de um povo é desprezado até sumir, fala-se em **epistemicídio**.',
    ),
    'Diante de um pergaminho ou de uma mensagem no grupo da família, o interrogatório é o mesmo:',
    steps(
      '**Autoria:** quem produziu? Comece sempre por aqui.',
      '**Data:** quando foi feito?',
      '**Lugar:** onde aconteceu?',
      '**Finalidade:** foi feito para informar, vender, convencer ou fazer rir?',
      '**Integridade:** está inteiro, ou alguém cortou e alterou?',
    ),
    'Por fim, compare com outras fontes que não tenham copiado a primeira.',
  ],

  activities: [
    sortZones('b1', {
      title: 'Primária ou secundária?',
      instruction: placing,
      check: 'end',
      zones: [
        {
          key: 'primary',
          emoji: '📜',
          label: 'Fonte primária',
          items: [
            'Carta de um soldado da borracha, de 1943',
            'Fotografia do porto de Xapuri, de 1910',
            'Moeda do Império, de 1870',
            'Pintura de uma rua, feita no local em 1825',
            'Diário de uma professora, de 1960',
          ],
        },
        {
          key: 'secondary',
          emoji: '📚',
          label: 'Fonte secundária',
          items: [
            'Livro de 1995 sobre a Revolução Acreana',
            'Artigo acadêmico de 2010 sobre a abolição',
            'Documentário de 2020 sobre o Egito antigo',
          ],
        },
      ],
      words: {
        empty: '⚠️ Mova pelo menos um item para uma categoria antes de verificar!',
        right: '✅ Parabéns! Todos os {total} itens classificados corretamente!',
        wrong:
          '❌ {correct} de {placed} corretos. Itens em vermelho estão na categoria errada. Tente corrigir!',
      },
    }),
    memoryGame('b1', {
      title: 'Memória do pesquisador',
      symbol: '❓',
      pairs: [
        ['Fonte primária', 'Vem da época estudada'],
        ['Fonte secundária', 'Analisa os vestígios depois'],
        ['Fonte oral', 'Depoimento falado'],
        ['Fonte material', 'Objeto ou construção'],
        ['Método quantitativo', 'Conta e calcula'],
        ['Método qualitativo', 'Escuta e interpreta'],
        ['Método documental', 'Examina atas e registros'],
        ['Método bibliográfico', 'Estuda obras publicadas'],
      ],
      words: {
        found: '✅ Par encontrado! {found}/{total} pares. Continue!',
        done: '🏆 Parabéns! Todos os {total} pares encontrados em {attempts} tentativas!',
      },
    }),
    match('b1', {
      title: 'Cada pesquisa com seu método',
      instruction: 'Toque em um método e depois na pesquisa que o usa.',
      check: 'end',
      pairs: [
        ['Quantitativo', 'Calcular a taxa de abandono escolar'],
        ['Qualitativo', 'Entrevistar parteiras sobre o ofício'],
        ['Bibliográfico', 'Discutir os livros de Milton Santos'],
        ['Documental', 'Ler no arquivo as cartas de Pedro II'],
      ],
      words: {
        open: pairsMissing,
        right: '✅ Perfeito! Todos os 4 pares conectados corretamente!',
        wrong: '❌ {correct} de 4 corretos. Tente reiniciar e refazer!',
      },
    }),
    speedQuiz('speed-b1', {
      title: 'Quiz relâmpago: pistas',
      words: { wrong: '❌ Errado. A resposta certa era: {answer}.' },
      ends: [
        'Excelente! Você domina as Ciências Humanas!',
        'Bom! Revise os conceitos que errou.',
        'Reveja o conteúdo do Bloco I. Você consegue!',
      ],
      items: [
        {
          text: 'Uma poronga, a lamparina do seringueiro, é que tipo de fonte?',
          options: ['Visual', 'Oral', 'Material', 'Escrita'],
          answer: 2,
        },
        {
          text: 'Sua avó conta o que viveu na alagação de 1997. Que fonte é essa?',
          options: [
            'Primária e oral',
            'Secundária e oral',
            'Primária e visual',
            'Secundária e visual',
          ],
          answer: 0,
        },
        {
          text: 'Qual destas perguntas pede o método qualitativo?',
          options: [
            'Quantos jovens migram?',
            'Que idade média eles têm?',
            'Quanto gastam na viagem?',
            'Como vivem a despedida?',
          ],
          answer: 3,
        },
        {
          text: 'Proibidos de ensinar suas curas, os pajés morrem sem aprendizes. Que nome tem essa perda?',
          options: ['Anacronismo', 'Epistemicídio', 'Falsificação', 'Singularidade'],
          answer: 1,
        },
        {
          text: 'Por qual pergunta começa o interrogatório de uma fonte?',
          options: ['Para que serve?', 'Está inteira?', 'Quem a produziu?', 'De onde veio?'],
          answer: 2,
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um objeto antigo da sua casa. O que ele conta sobre a sua família, e o que ele cala?',
      hint: 'Descubra quem o usou e para quê. Depois anote uma pergunta que só uma pessoa poderia responder.',
    },
    {
      ask: 'Você quer entender por que alguns colegas faltam na época das chuvas. Monte uma pesquisa com dois métodos.',
      hint: 'Separe o que dá para contar na lista de chamada do que só aparece numa conversa.',
    },
  ],

  quiz: {
    id: 'b1',
    key: 'BCBCC',
    questions: [
      {
        q: 'Um botânico deixa metade das mudas sem adubo para ver o efeito. Uma socióloga teria meios de fazer o mesmo com a merenda de duas turmas, sem que ninguém notasse, mas descarta a ideia. Que dificuldade das Ciências Humanas pesou?',
        right: ['Ética', 'A experiência seria possível, mas prejudicaria crianças.'],
        wrong: [
          ['Reação', 'Só muda de conduta quem se sabe observado, e ninguém notaria.'],
          ['Envolvimento', 'Nada indica que as preferências dela distorceriam o resultado.'],
          [
            'Singularidade',
            'Ela vale para fatos que não se repetem, e o teste poderia ser repetido.',
          ],
          ['Significado', 'Não há aqui um gesto entendido de modos diferentes.'],
        ],
      },
      {
        q: 'Uma equipe grava 200 entrevistas longas com castanheiros de uma reserva. O relatório interpreta, pelas palavras deles, o que é “viver bem”. Qual foi o método?',
        right: [
          'Qualitativo',
          'O que define o método é a busca de sentidos, e não o número de entrevistas.',
        ],
        wrong: [
          ['Quantitativo', 'Duzentos é muita gente, mas as respostas não viraram cálculo.'],
          ['Documental', 'Esse examina registros que já existiam, como atas e cartas.'],
          ['Comparativo', 'Faltaria um segundo caso para pôr ao lado da reserva.'],
          ['Bibliográfico', 'A equipe foi a campo, em vez de estudar obras publicadas.'],
        ],
      },
      {
        q: 'Em 1500, Pero Vaz de Caminha contou ao rei, numa carta, o que viu e ouviu na praia. Hoje um professor lê essa carta em voz alta. Para quem estuda a chegada dos portugueses, a carta é uma fonte…',
        right: ['primária e escrita.', 'Foi posta no papel na época, por quem estava lá.'],
        wrong: [
          ['primária e oral.', 'Ler em voz alta não transforma uma carta em depoimento falado.'],
          ['secundária e oral.', 'Assim seria a palestra de um historiador sobre 1500.'],
          ['secundária e escrita.', 'Esse é o caso do livro didático que comenta a carta.'],
          ['secundária e visual.', 'Um mapa da viagem desenhado hoje é que entraria aqui.'],
        ],
      },
      {
        q: 'Um relatório autêntico de 1912 afirma, na primeira página, que ninguém adoeceu no seringal naquele ano. Na última, pede remédio para os doze trabalhadores que estão com malária. O que o historiador encontrou nessa fonte?',
        right: ['Uma contradição', 'As duas afirmações não podem ser verdadeiras ao mesmo tempo.'],
        wrong: [
          [
            'Um exagero',
            'Exagerar é aumentar o que houve, e nada indica que os doentes fossem menos de doze.',
          ],
          ['Um anacronismo', 'Ninguém levou para 1912 uma ideia de outra época.'],
          ['Um silêncio', 'Os doentes não ficaram de fora: aparecem na última página.'],
          ['Uma falsificação', 'O documento é autêntico: tem a origem que diz ter.'],
        ],
      },
      {
        q: 'Circula uma foto com o aviso “a ponte da cidade está debaixo d’água”. A foto é dessa ponte, não foi editada e saiu numa reportagem assinada, mas você passa por lá e o rio está baixo. O que faltou conferir antes de repassar?',
        right: ['A data', 'Uma imagem verdadeira de outra cheia engana quando passa por atual.'],
        wrong: [
          ['A autoria', 'A reportagem é assinada: sabemos quem a fez.'],
          ['O lugar', 'A ponte da foto é mesmo a da cidade.'],
          ['A finalidade', 'A reportagem queria informar, e isso não explica o rio baixo.'],
          ['A integridade', 'A imagem está inteira, sem cortes nem montagem.'],
        ],
      },
    ],
  },
});
