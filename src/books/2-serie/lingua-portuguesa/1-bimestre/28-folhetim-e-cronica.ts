/*
 * Builds a textbook chapter on serial fiction and the newspaper crônica as plain data and exports
 * it as the default value. Loading the module evaluates the nested helper calls first, and their
 * results become entries in the object that the outer call receives. The prose teaches the terms,
 * the activity makes the reader apply the cliffhanger to six invented chapter endings, and the
 * quiz tests both genres on fresh passages. No mutable state or function is declared here, so a
 * change is nearly always a change of text. The parts still lean on one another: explanations
 * quote details from their passages, and the reading settles near its end the scene it opens with.
 */
import { callout, choice, heading, list, quote, source, topic } from '#book/write.ts';

/**
 * The id c28 recurs as the first argument of the activity and inside quiz-c28-1, so change the
 * three together. In the activity, answer is a zero-based index into options: the creaking plank
 * has 0, um perigo, and the parteira has 1, um segredo. Reordering options without renumbering the
 * items would silently shift the correct answers. Quiz questions use no index: right holds one
 * answer with its explanation, and wrong holds three such pairs, so move an option and its
 * explanation as a unit. The countess explanation counts four steps between May and June, so it
 * depends on those details in the letter.
 */
export default topic({
  id: 'c28',
  title: 'Folhetim e crônica',

  reading: [
    quote(
      'O trinco girou sozinho. Cremilda ergueu a vela. Na cadeira de balanço estava o homem que a vila inteira tinha enterrado em março. Ele abriu a boca e disse: (Continua amanhã.)',
      'folhetim escrito para este livro',
    ),
    'Disse o quê? No século XIX, essa pergunta vendia jornal.',

    heading('O andar de baixo'),
    'Muitos jornais tinham dois andares. Em cima ficavam a política e o preço do café. Embaixo, depois de um traço, vinha o **rodapé**, e ali morava a diversão. Era onde saía o **folhetim**, um romance em pedaços, um **capítulo** por vez.',
    'Cada capítulo tinha de dar alguma coisa ao leitor e esconder outra. O que ele deixa suspenso no fim é o **gancho**. Num artigo de opinião, o gancho puxa você para dentro. Num folhetim, não deixa você sair.',
    'Foi assim, aos pedaços, que os leitores do *Correio Mercantil*, do Rio de Janeiro, conheceram as *Memórias de um sargento de milícias*, entre 1852 e 1853. O autor, Manuel Antônio de Almeida, nem assinava. O herói, Leonardo, apronta, escapa, é apanhado e torna a aprontar. Com um menino desses, sempre falta saber alguma coisa.',

    heading('Um livro que é uma dívida'),
    'Nem todo romance da época nasceu no rodapé. *A Moreninha*, de Joaquim Manuel de Macedo, saiu em livro, em 1844, e prende o leitor com uma aposta. Augusto garante aos amigos que nunca ama a mesma moça por quinze dias. Se perder, terá de escrever um romance contando a derrota. Olhe de novo para o livro que está na sua mão.',

    heading('A vizinha que reclama do calor'),
    'No jornal morava também a **crônica**. Ela não precisa de mortos na cadeira. Pega no **cotidiano** uma coisa miúda, um bonde, um chapéu, e puxa dela uma ideia. Machado de Assis escreveu centenas. Numa delas, imagina como o gênero nasceu: duas vizinhas se sentaram à porta e começaram a falar do calor.',
    list('O folhetim pergunta: **e depois?**', 'A crônica pergunta: **já reparou?**'),
    'Quanto ao defunto de Cremilda, o jornal seguinte trazia a frase inteira: “Boa noite. Vim buscar o meu guarda-chuva.”',
    callout(
      'Corte na hora certa',
      'Conte a alguém o que lhe aconteceu hoje e pare no melhor ponto. Diga “continua amanhã” e saia da sala. Quantos segundos até o chamarem de volta?',
    ),
  ],

  activities: [
    choice('c28', {
      title: 'O que ficou suspenso?',
      instruction: 'Seis finais de capítulo, todos inventados. O que faz o leitor voltar?',
      form: 'steps',
      pause: false,
      options: ['um perigo', 'um segredo', 'uma decisão'],
      items: [
        {
          text: '“A tábua rangeu. Entre Lino e o rio só havia mais uma.”',
          answer: 0,
          why: 'Ninguém dorme com um homem em cima de uma tábua.',
        },
        {
          text: '“‘O seu verdadeiro nome eu sei’, disse a parteira. E o trem partiu.”',
          answer: 1,
          why: 'Ela sabe, nós não, e o trem é dos rápidos.',
        },
        {
          text: '“O padre perguntou pela terceira vez. A noiva olhou para a porta.”',
          answer: 2,
          why: 'A resposta depende dela. O padre também vai comprar o jornal.',
        },
        {
          text: '“No fundo do baú, enrolado em seda, havia outro baú. Trancado.”',
          answer: 1,
          why: 'O que se esconde em dois baús vale dois capítulos.',
        },
        {
          text: '“Felisberto molhou a pena. Só podia riscar um dos dois nomes do testamento.”',
          answer: 2,
          why: 'Os nomes nós conhecemos. Falta saber para onde vai a pena.',
        },
        {
          text: '“Quando o touro levantou a cabeça, Ursulina lembrou-se da porteira aberta.”',
          answer: 0,
          why: 'O touro lembrou-se ao mesmo tempo.',
        },
      ],
      words: { end: 'Você acertou {correct} de {total} ganchos!' },
      bands: [
        [80, '🗞️', 'O redator quer falar com você. Traga a pena.'],
        [0, '🕯️', 'Pergunte a cada final o que você ainda não sabe, e tente outra vez.'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Transforme em folhetim uma tarefa sem graça: três capítulos de duas frases, com gancho nos dois primeiros.',
      hint: 'Escovar os dentes, por exemplo. “Abriu o armário. O tubo estava ali, mas alguém o tinha apertado no meio…” Decida antes o que cada capítulo entrega e o que guarda. O último precisa pagar a conta dos outros dois. De que tamanho pode ser a decepção?',
    },
    {
      ask: 'Escreva o começo de uma crônica sobre uma coisa que cabe na palma da mão.',
      hint: 'Um botão caído no ônibus já serve: de que casaco, e quem ficou com frio? Olhe para a sua coisa até ela lembrar outra, que não cabe na mão: uma pessoa, um costume, um medo. É nessa passagem que a crônica começa. Como você faria o leitor não perceber o degrau?',
    },
  ],

  quiz: {
    id: 'quiz-c28-1',
    questions: [
      {
        text: [
          'A carta não trazia assinatura, mas só o irmão de Dandara escrevia “saüdade” com trema. Ela abriu a caixa que viera junto: o relógio do pai, parado. O navio apitou. “Minha filha!”, gritou alguém no cais, e era a mãe, que não saía de casa havia dez anos. Dandara já tinha um pé na prancha. O outro continuava em terra. (Continua.)',
          source('Folhetim escrito para este livro.'),
        ],
        q: 'Amanhã, o leitor vai comprar o jornal para saber',
        right: [
          'se Dandara viaja',
          'Um pé na prancha, outro no cais: o capítulo parou no meio do passo.',
        ],
        wrong: [
          ['quem escreveu a carta', 'O trema entregou o irmão.'],
          ['o que há na caixa', 'Ela já está aberta, e nela há um relógio.'],
          ['quem gritou no cais', 'A voz é da mãe, o que aperta ainda mais a escolha.'],
        ],
      },
      {
        text: [
          'Éramos sete na fila da padaria, todos atrasados. O primeiro tinha esquecido o nome do pão. “Aquele, o de sempre…” O padeiro, seu amigo de infância, sabia qual era e ia dizer. O homem não deixou: pediu biscoito, que detesta, e saiu de queixo erguido. Não achei graça. Usei um ano inteiro sapatos apertados para não dizer em voz alta que calço 45.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'A partir da cena da padaria, a crônica reflete sobre',
        right: [
          'a vaidade',
          'O biscoito e o sapato apertado têm o mesmo motivo: não fazer feio diante dos outros.',
        ],
        wrong: [
          [
            'a memória',
            'O esquecimento dá início à cena. O cronista, com os sapatos, não esqueceu nada.',
          ],
          ['a pressa', 'A fila está atrasada, e o texto logo se esquece dela.'],
          ['a amizade', 'O amigo quis ajudar. O que interessa é por que o homem não deixou.'],
        ],
      },
      {
        text: [
          'Deixamos Felisberto no escuro, leitora, com uns dedos gelados em volta do pescoço. Pois os dedos eram dele. Tinha dormido sobre o braço, e o braço, dormente, resolveu passear sozinho. Felisberto acendeu a vela, pediu desculpas à mão e deu com a tia Ursulina na porta, de touca. “Você gritou?” “Cantei”, disse ele.',
          source('Começo de um capítulo de folhetim, escrito para este livro.'),
        ],
        q: 'Esse começo de capítulo serve principalmente para',
        right: [
          'desfazer um susto',
          'Ontem havia um assassino no quarto. Hoje há um braço dormente.',
        ],
        wrong: [
          [
            'relembrar a história',
            'A primeira frase faz isso, para que a segunda possa puxar o tapete.',
          ],
          ['apresentar uma personagem', 'A tia aparece no fim, e o nó já estava desatado.'],
          ['adiar uma resposta', 'De quem eram os dedos? O capítulo responde na segunda frase.'],
        ],
      },
      {
        text: [
          'Senhor redator, leio o seu folhetim desde que a condessa pôs o pé na escada. Foi em maio. Em junho ela alcançou o quarto degrau, e soubemos a cor do tapete. Gosto do tapete. Gosto até da tia-avó, que não vejo desde o chá. Mas a minha filha, que me lia o jornal, já se casou e mudou de cidade. A condessa chega lá em cima antes do meu primeiro neto?',
          source('Carta de uma leitora, escrita para este livro.'),
        ],
        q: 'A leitora se queixa de que o folhetim',
        right: [
          'avança devagar demais',
          'Quatro degraus em um mês. A vida dela anda mais depressa do que a condessa.',
        ],
        wrong: [
          ['descreve coisas demais', 'O tapete é um detalhe e tanto. Dele, porém, ela gosta.'],
          [
            'esqueceu uma personagem',
            'A tia-avó sumiu, e a leitora só o comenta de passagem. A pergunta final é sobre a escada.',
          ],
          ['perdeu o ar de mistério', 'Ela continua querendo saber o que há lá em cima.'],
        ],
      },
      {
        text: [
          'Inaugurou-se ontem o relógio da praça. Houve banda, fita e um discurso sobre a pontualidade, que começou com quarenta minutos de atraso. É um relógio lindo. Tem quatro faces, para que nenhum bairro fique sem hora, e cada uma marca a sua. Voltei para casa às três, às três e vinte e às dez para as quatro, e minha mulher não teve o que reclamar.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O cronista olha para o relógio novo com',
        right: [
          'ironia',
          'Ele elogia as quatro faces justamente pelo defeito: cada uma diz uma hora.',
        ],
        wrong: [
          ['entusiasmo', '“Lindo” e a banda fazem pensar nisso, até se ver que horas são.'],
          ['saudade', 'O relógio é de ontem. Não houve tempo para ter saudade.'],
          ['culpa', 'Ele chega tarde e fica muito tranquilo, com três horários à escolha.'],
        ],
      },
    ],
  },

  curiosities: [
    '“Folhetim” vem do francês “feuilleton”, uma folhinha de papel. Alguns dos romances mais lidos do século XIX couberam nela, em fatias. 📰',
    'Em 1844, “Os três mosqueteiros” saiu aos pedaços num jornal de Paris. Até hoje, a espada para no ar bem no fim da página. 🤺',
    'Leia um livro comprido como folhetim: um capítulo por noite, e feche-o na parte boa. Difícil vai ser apagar a luz. 🕯️',
  ],
});
