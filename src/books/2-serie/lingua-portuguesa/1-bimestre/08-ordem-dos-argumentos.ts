/*
 * Defines a lesson on coherence and on how the order of reasons changes their effect, exported as
 * the result of topic(). The reading follows one speech for a street cinema: five reasons are
 * listed, three orderings are compared, three faults are shown, and the speech is finally given.
 * The activity turns to the chain between sentences, asking the reader to rebuild a request in
 * which each one builds on the last. The quiz then covers both sides, with questions on orderings
 * and on what breaks or keeps the thread. Terms such as nestoriana and digressão are explained in
 * the reading before the quiz uses them.
 */
import { callout, heading, list, order, source, table, topic } from '#book/write.ts';

/**
 * The items given to order() are written in solved sequence, and their wording fixes it: the harp
 * must come before “ela”, the stairs before “Resta a janela”, the rope before “A corda eu já
 * consegui”, the arms before “Aos donos dos braços”. Rewording a link could allow a second valid
 * order. The five cinema reasons already stand in nestoriana order, with the distant cinema and
 * the 30 of 40 families at the ends, and the final speech repeats that sequence. In the last
 * question, […] is plain text marking the gap; only “muito comprido” gives “por isso” a cause for
 * using the windows.
 */
export default topic({
  id: 'c08',
  title: 'Coerência e ordem dos argumentos',
  skills: ['EM13LP05'],

  reading: [
    'Um guarda-roupa de jacarandá precisa subir dois andares. Laurinda, que descarrega caminhão, pega a ponta da frente. Rômulo, largo como a porta, fica com a de baixo. No meio vão Plínio, a tia dele e um primo que só tinha passado para dizer oi. O móvel chega inteiro. O primo, depois, conta que carregou quase tudo.',
    'Naquela noite, Laurinda preparou um discurso. Queria convencer a rua a fazer um cinema ao ar livre, na parede da farmácia, e tinha cinco razões:',
    list(
      'O cinema mais perto fica a duas horas de estrada.',
      'O irmão de Rômulo empresta um projetor.',
      'A parede já é branca.',
      'A tia de Plínio faz pipoca.',
      'Das quarenta famílias da rua, trinta disseram que vão.',
    ),
    'Razões não pesam todas a mesma coisa. Qual você poria na frente?',

    heading('Três filas'),
    table(
      ['Ordem', 'O que ela faz'],
      [
        '**Crescente**: da mais fraca à mais forte',
        'O melhor fica na memória. O apressado já foi embora.',
      ],
      [
        '**Decrescente**: da mais forte à mais fraca',
        'Ganha logo quem tem pressa. Termina em pipoca.',
      ],
      [
        '**Nestoriana**: as fortes nas pontas, as fracas no meio',
        'Abre bem e fecha bem. Exige ao menos duas razões fortes.',
      ],
    ),
    'O nome da terceira vem de Nestor, o velho rei da *Ilíada*, de Homero. Antes de uma batalha, ele pôs os soldados medrosos no meio da tropa. Com gente firme na frente e atrás, não havia por onde fugir. O primo do guarda-roupa conhece a sensação.',

    heading('O que arranha a parede'),
    'Laurinda trocou as frases de lugar diante do espelho. Três vezes, alguma coisa rangeu.',
    list(
      '**Progressão** quebrada. Ela dizia “E vem de graça” antes de falar no projetor. Cada frase pisa no degrau anterior, e ali faltava um.',
      '**Contradição**. No começo, “ninguém paga nada”. No fim, “são só dois reais”. Longe uma da outra, as duas passavam por verdade.',
      '**Digressão**. A pipoca puxou a tia, a tia puxou o casamento dela, e o cinema ficou esperando na calçada. Um desvio curto diverte. Daquele, ninguém voltava.',
    ),
    'No sábado ela falou um minuto: a estrada, o projetor, a parede, a pipoca, as trinta famílias. O filme era ruim. Vieram quarenta.',
    callout(
      'Faça a fila',
      'Escreva em três papéis três razões para jantar mais cedo. Leia-as em voz alta em duas ordens. Em qual delas alguém já estaria pondo a mesa?',
    ),
  ],

  activities: [
    order('c08', {
      title: 'A harpa do terceiro andar',
      instruction:
        'Uma moradora inventada pede ajuda aos vizinhos. Cada frase pisa na anterior: ponha o pedido em ordem.',
      items: [
        'Moro no terceiro andar e comprei uma harpa.',
        'Pela escada ela não passa. Medimos duas vezes.',
        'Resta a janela, se alguém a puxar com uma corda.',
        'A corda eu já consegui. Faltam os braços.',
        'Aos donos dos braços, ofereço uma valsa.',
      ],
      won: { dialog: 'A harpa subiu, e o pedido chegou inteiro!' },
    }),
  ],

  questions: [
    {
      ask: 'Defenda um objeto feio da sua casa com duas razões fortes e uma fraca. Onde você esconde a fraca?',
      hint: 'Um jarro em forma de abacaxi, por exemplo: segura a porta, foi presente da bisavó e combina com a cortina. A cortina não convence ninguém. Leia as suas três razões em voz alta e veja em qual delas o ouvinte levanta os olhos. Essa merece uma ponta.',
    },
    {
      ask: 'Peça uma coisa em cinco frases. Depois, leve a última para o começo. O que o texto ganhou, e o que perdeu?',
      hint: 'Num pedido para adiar uma corrida de sacos, a última frase era “Os sacos ainda têm batata”. No fim, ela fazia rir e explicava tudo. No começo, dispensava o resto. O que você prefere no seu caso: ser atendido depressa ou ser ouvido até o fim?',
    },
  ],

  quiz: {
    id: 'quiz-c08-1',
    questions: [
      {
        text: [
          'Votem em mim para presidente do clube de xadrez! Paguei a dívida que ia fechar a nossa sede. Consertei três relógios. Cumprimento todo mundo, até quem me ganha. E tenho a letra bonita.',
          'Na primeira frase, a sala bateu palmas. Na última, procurava o casaco.',
          source('Discurso e comentário escritos para este livro.'),
        ],
        q: 'As razões do candidato aparecem em ordem',
        right: [
          'decrescente',
          'Da sede salva à letra bonita, cada razão pesa menos, e a sala sentiu.',
        ],
        wrong: [
          ['crescente', 'Seria assim se a dívida paga viesse no fim, com as palmas.'],
          [
            'nestoriana',
            'A primeira ponta é forte. Para ser nestoriana, a letra bonita teria de ir para o meio.',
          ],
          [
            'cronológica',
            'Os verbos no passado lembram uma história, mas não se sabe o que aconteceu antes.',
          ],
        ],
      },
      {
        text: [
          'Antes de trocarem o goleiro, um minuto. Ele chega cedo e enche as bolas. Empresta as luvas até a quem lhe fez gol. Conhece o joelho ruim de cada atacante da cidade. Levou seis no domingo, eu vi, estava chovendo. E agora a tabela, que ninguém pediu: é o goleiro menos vazado do campeonato.',
          source('Fala escrita para este livro.'),
        ],
        q: 'A ordem escolhida nessa defesa do goleiro serve para',
        right: [
          'reservar a surpresa para o fim',
          'As bolas e as luvas preparam o terreno. A razão que pode virar a votação chega por último.',
        ],
        wrong: [
          [
            'convencer logo quem tem pressa',
            'Quem só esperasse a primeira razão ficaria com as bolas cheias de ar.',
          ],
          ['esconder no meio uma razão fraca', 'As fracas não estão escondidas: abrem a fila.'],
          [
            'responder primeiro ao adversário',
            'Os seis gols de domingo são reconhecidos, já perto do fim.',
          ],
        ],
      },
      {
        text: [
          'Prezada bibliotecária, pedimos um piano para a sala de leitura. Ele ficaria junto da janela e tocaria aos sábados, baixinho. O piano do meu avô foi comido por cupins. Bicho curioso, o cupim: a rainha vive muitos anos, o rei também, e quase toda a família é cega. Já o formigueiro se organiza de outro modo. Contando com a sua atenção, *Plínio*',
          source('Carta escrita para este livro.'),
        ],
        q: 'O que enfraquece o pedido dessa carta é',
        right: [
          'uma digressão',
          'O piano levou ao avô, o avô ao cupim, e o cupim às formigas. Ninguém voltou à janela.',
        ],
        wrong: [
          [
            'uma contradição',
            'Piano em sala de leitura parece briga. Mas a carta prevê o sábado e o som baixo.',
          ],
          ['uma repetição', 'Cada frase traz novidade. Até demais.'],
          [
            'uma generalização',
            'O que se diz dos cupins vale para muitos deles. O problema é o que fazem ali.',
          ],
        ],
      },
      {
        text: [
          'Indico para tesoureiro um sócio que vocês conhecem. Chega antes de todos e nunca olhou para o relógio. Já derrubou a rainha de três campeões e não pediu desculpas. Em dinheiro não toca. Aceita o cargo em troca de uma sardinha por semana. É o gato da secretaria.',
          source('Discurso escrito para este livro.'),
        ],
        q: 'Se a última frase viesse em primeiro lugar, o discurso perderia',
        right: [
          'o suspense',
          'A plateia passaria o minuto inteiro sabendo de quem se fala, e a sardinha não faria ninguém desconfiar.',
        ],
        wrong: [
          ['a clareza', 'Essa ele até ganharia: tudo se entenderia desde o começo.'],
          ['a coerência', 'As frases continuariam combinando umas com as outras, e com um gato.'],
          ['a cortesia', 'O modo de tratar os sócios não depende da ordem.'],
        ],
      },
      {
        text: [
          'Ofereço ao museu de Penedo o remo com que o meu bisavô chegou à cidade. […] Foi por isso que ele entrou na nossa casa pela janela da sala e saiu, hoje cedo, pela da cozinha, com o almoço já na mesa. Se a senhora aceitar, recomendo o corredor.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Para que o texto progrida, que frase deve ocupar o lugar dos colchetes?',
        right: [
          'É um remo muito comprido.',
          'Assim “por isso” tem onde pisar: ele atravessa a casa de janela a janela e só cabe num corredor.',
        ],
        wrong: [
          [
            'É um remo muito antigo.',
            'O bisavô e o museu sugerem a idade. Só que a idade não obriga ninguém a entrar pela janela.',
          ],
          [
            'É um remo muito pesado.',
            'O peso explicaria o cansaço. Pela porta, ele passaria do mesmo jeito.',
          ],
          ['É um remo muito bonito.', 'Seria uma boa razão para o museu, e nenhuma para a janela.'],
        ],
      },
    ],
  },

  curiosities: [
    'De uma lista longa, costumamos guardar melhor o começo e o fim. O meio vai morar com as tampas de caneta e as meias sem par. 🧦',
    'Escreva cada razão num papelzinho e embaralhe. Se nada muda quando duas trocam de lugar, talvez elas sejam a mesma, de chapéu. 🎩',
    '“Digressão” vem de um verbo latino que queria dizer afastar-se do caminho. A minha costuma passar na padaria antes de voltar. 🥖',
  ],
});
