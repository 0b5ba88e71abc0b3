/*
 * Builds a chapter on stage presence and exports the value `topic` returns for it. Everything
 * hangs on four elements, weight, gaze, direction and pause, which the reading announces as a
 * count and then takes one heading at a time. The callout, the writing prompts and the quiz reuse
 * the same four, so adding, renaming or dropping one means touching all of those places. Helper
 * calls are evaluated before `topic` receives the object, and their results sit beside plain
 * strings in the order a reader meets them. Scenes invented for the book are followed by a
 * `source` entry saying so, which keeps them apart from the historical passages.
 */
import { callout, figure, films, heading, reveal, source, timer, topic } from '#book/write.ts';

/**
 * The timer's title promises forty seconds, and the phases have to add up to it: 7000 + 6000 +
 * 6000 + 6000 + 6000 + 9000 = 40000 ms. Lengthening one phase means shortening another or
 * rewording the title; `size` is optional and has no part in the sum. The title of `reveal`
 * likewise counts its five items. `{seen}` and `{total}` sit in an ordinary quoted string, so
 * JavaScript leaves the braces as they are, and translating or renaming them would change the text
 * handed on. In the rehearsal question, the answers are the four elements plus voice, and the
 * diary must rule out every one except weight.
 */
export default topic({
  id: 'c08',
  title: 'Corpo e Cena',
  skills: ['EM13LGG503'],

  reading: [
    '*(Uma sala. Uma porta, uma cadeira e alguém sentado. Batem três vezes. A pessoa não se levanta.)*',
    source('Rubrica escrita para este livro.'),
    'Ninguém disse nada, e você já tem perguntas. É medo? É preguiça? Quem bate é a polícia ou o padeiro?',
    'Os trechos entre parênteses de uma peça são as **rubricas**. Elas contam o que se faz e se calam sobre o que se sente. Essa parte fica com o corpo, que começa a falar muito antes da primeira fala.',
    figure('08-cadeira.svg', {
      alt: 'Quatro quadros com a mesma pessoa sentada perto de uma porta. No primeiro, inclina-se para a frente, com o pé recolhido. No segundo, está largada para trás, de perna esticada, olhando para o alto. No terceiro, encurvada, olha para os joelhos. No quarto, ereta, está de rosto virado para o lado oposto ao da porta.',
      caption:
        'Bateram à porta nos quatro quadros. Quem espera um namorado? Quem espera uma conta?',
    }),
    'Há pessoas que entram em cena, e a plateia larga o que estava fazendo. Isso se chama **presença**. Não é beleza, nem volume. É feita de quatro coisas que se treinam, de pé ou sentado.',

    heading('Peso'),
    'Onde o seu corpo está apoiado agora? Nos dois pés? Numa coxa só? Klauss e Angel Vianna, de Belo Horizonte, fizeram essa pergunta a gerações de atores e bailarinos. Ensinavam a notar os **apoios**, os pontos em que entregamos o peso ao chão, ao assento, à parede. Quem pesa para a frente já está saindo. Quem se larga para trás mora ali.',

    heading('Olhar'),
    'No **kathakali**, um teatro dançado do sul da Índia, os atores exercitam os olhos durante anos: para cima, para os lados, em círculo. Onde a mão vai, o olhar vai atrás, e a plateia vai atrás do olhar. Quer uma prova? Combine com dois colegas e fiquem os três olhando para um canto do teto.',

    heading('Direção'),
    'De frente, o corpo conversa. De lado, conta um segredo a alguém. De costas, deixa a plateia imaginar um rosto. Só que no picadeiro do circo há público em toda a volta, e não existe “de costas” que não seja “de frente” para outra fileira.',
    'Benjamim de Oliveira conhecia cada uma dessas fileiras. Nasceu em Minas Gerais, em 1870, numa família escravizada. Fugiu com um circo ainda menino e se tornou um dos palhaços mais queridos do país. Mais tarde, encenou dramas inteiros no picadeiro, com figurino e orquestra. Era o **circo-teatro**.',

    heading('Pausa'),
    'No começo, vaiavam Benjamim. Ele contava que uma noite lhe atiraram uma coroa de capim. Ele parou. Apanhou a coroa e a pôs na cabeça. Então respondeu que a Cristo tinham dado uma de espinhos, de modo que não podia se queixar. A frase é boa. Mas imagine-a dita depressa, com o capim ainda no ar.',
    'O japonês Kazuo Ohno levou a pausa mais longe. Jovem, viu dançar uma artista conhecida como La Argentina. Quase cinquenta anos depois, em 1977, aos 71, estreou *Admirando La Argentina*. Era **butô**, uma dança que não tem pressa nem medo de rugas. Bem velho, já sem andar, Ohno continuou: sentado, só com as mãos.',
    films('Veja uma dança feita quase só de mãos', 'Kazuo Ohno butô mãos'),

    callout(
      'O copo mais importante do mundo',
      'Ponha à sua frente um copo, ou uma borracha. Olhe para ele. Espere. Leve a mão até a metade do caminho e pare. Complete o gesto ou desista. Repita três vezes, mudando só uma coisa: o peso, o olhar, a direção ou a pausa. Um colega diz o que havia no copo. Faça apenas o que for confortável.',
    ),
  ],

  activities: [
    timer('aquecer', {
      title: 'Quarenta segundos para chegar',
      instruction:
        'Serve para quem está de pé, na carteira ou em cadeira de rodas. Movimentos pequenos, respiração à vontade. Se algo incomodar, só olhe.',
      phases: [
        { text: 'Sinta os apoios', ms: 7000 },
        { text: 'Solte os ombros', ms: 6000, size: 1.1 },
        { text: 'Olhe para longe', ms: 6000, size: 1.3 },
        { text: 'Olhe para a mão', ms: 6000 },
        { text: 'Abra os dedos', ms: 6000, size: 1.2 },
        { text: 'Não faça nada', ms: 9000, size: 1.1 },
      ],
      words: { end: 'Em cena!', done: '🎭 A última parte era a mais difícil.' },
      mascot: { right: 'Fiquei tão parado que um pintor passou verniz em mim. 🖌️' },
    }),
    reveal('entradas', {
      title: 'Cinco jeitos de aparecer',
      instruction: 'Imagine a cena. Diga em voz alta o que aconteceu antes. Só então vire a carta.',
      form: 'flip',
      items: [
        {
          label: '👀',
          title: 'Chega olhando para trás',
          text: 'Alguém ficou do lado de fora. A história começou sem nós, e queremos alcançá-la.',
        },
        {
          label: '🪑',
          title: 'Senta-se na beirada',
          text: 'O peso ficou nos pés. Pode ser visita, pode ser fuga. A cadeira também não sabe.',
        },
        {
          label: '🧍',
          title: 'Para exatamente no centro',
          text: 'É dono do lugar ou errou de sala. O olhar seguinte decide.',
        },
        {
          label: '🤲',
          title: 'Traz as mãos fechadas em concha',
          text: 'Há um bicho, um tesouro ou água ali dentro. A velocidade dos passos diz qual dos três.',
        },
        {
          label: '🚪',
          title: 'Abre a porta e não entra',
          text: 'O vazio virou personagem. Quanto tempo você aguentaria essa pausa sem tossir?',
        },
      ],
      words: { count: '{seen} de {total} entradas', done: '🎪 A casa está cheia.' },
    }),
  ],

  questions: [
    {
      ask: 'Escreva uma rubrica de quatro linhas em que se descubra, sem uma fala, que duas pessoas brigaram.',
      hint: 'Dê a elas uma tarefa comum, porque a briga aparece melhor num trabalho. Dois irmãos que dobram um lençol precisam se aproximar a cada dobra: quem solta a ponta primeiro? Escolha uma das quatro peças da presença e deixe as outras quietas. Corte qualquer palavra que dê nome ao sentimento.',
    },
    {
      ask: 'Quem, na sua vida, tem presença sem ser artista? Descreva a pessoa entrando num lugar.',
      hint: 'Pode ser alguém que fala baixo. Havia uma merendeira que só encostava a concha na panela, e o refeitório inteiro fazia silêncio. Repare no que vem antes: o passo, a altura do olhar, o tempo que ela leva para dizer bom-dia. Que pedaço disso você conseguiria treinar?',
    },
    {
      ask: 'Ohno dançou sentado, só com as mãos. Que cena ficaria melhor se quase nada se mexesse?',
      hint: 'Pense numa cena que costuma ser agitada, como uma despedida na rodoviária. Tire as corridas e os abraços. Sobra talvez uma mão na janela do ônibus. O que ela faz quando o motor liga? Desenhe três posições dessa mão e ponha entre elas o número de segundos.',
    },
  ],

  curiosities: [
    'Há atores de cinema que treinam para piscar pouco. Num rosto do tamanho de uma parede, cada piscada parece uma persiana. 🎬',
    'O picadeiro tem uns treze metros de largura desde o século XVIII. A medida foi escolhida para um cavalo a galope, e os palhaços herdaram. 🐎',
    'No teatro japonês nô, o ator quase não vê pela máscara. As colunas do palco servem para ele saber onde está. E para não cair no colo de alguém. 🎭',
    'Uma coruja quase não mexe os olhos: gira a cabeça inteira. Presença de palco ela tem de sobra. 🦉',
  ],

  quiz: {
    id: 'q08',
    questions: [
      {
        text: [
          '(*Sala de jantar. Gercimar entra de lado, com as costas rentes à parede. Sorri para a avó, que está na porta. Sorri para o tio, que está na janela. Oferecem-lhe a cadeira do meio. Ele olha o relógio, agradece muito e continua de pé, com uma das mãos para trás. Algo pinga no assoalho.*)',
          source('Rubrica escrita para este livro.'),
        ],
        q: 'Antes de qualquer fala, o corpo de Gercimar conta que ele',
        right: [
          'esconde alguma coisa',
          'As costas nunca aparecem, e uma das mãos também não. Seja o que for, está derretendo.',
        ],
        wrong: [
          [
            'espera alguma visita',
            'O relógio sugere isso. Mas quem espera visita olha para a porta, e ele olha para as testemunhas.',
          ],
          ['pretende ir embora', 'Ele não se senta nem dá um passo para a saída.'],
          ['manda naquela casa', 'O dono da casa não andaria rente à parede.'],
          [
            'estranha aquela gente',
            'São a avó e o tio. A atenção toda é para o que eles enxergam.',
          ],
        ],
      },
      {
        text: [
          '**Ensaio 9.** Minha rainha continua com cara de quem perdeu o ônibus. Ergui o queixo. Olhei por cima de todos. Contei até quatro antes de dizer “Fora!”, e riram. Disse baixinho, e pediram que eu repetisse. Então Belarmina sugeriu que eu me sentasse como se o trono fosse afundar comigo. Larguei o corpo inteiro na cadeira. “Fora!” Dois colegas saíram da sala, e um deles nem estava na peça.',
          source('Diário de ensaio escrito para este livro.'),
        ],
        q: 'A rainha passou a convencer quando a atriz mudou',
        right: [
          'o peso',
          'Ela entregou o corpo ao trono, e o trono virou dela. A palavra já era a mesma de antes.',
        ],
        wrong: [
          ['o olhar', 'Olhar por cima de todos foi uma das tentativas que deram em riso.'],
          ['a direção', 'Para onde ela se vira, o diário não conta.'],
          ['a pausa', 'Ela contou até quatro, e riram no cinco.'],
          ['a voz', 'O sussurro veio antes da cadeira, e ninguém obedeceu: nem tinham ouvido.'],
        ],
      },
      {
        q: 'Uma lembrança de juventude virou dança quase cinquenta anos mais tarde. O artista que a estreou, aos 71, foi',
        right: [
          'Kazuo Ohno',
          'Ele nunca esqueceu La Argentina, que tinha visto dançar quando moço.',
        ],
        wrong: [
          [
            'Benjamim de Oliveira',
            'O palhaço levou dramas inteiros para o picadeiro e morreu em 1954.',
          ],
          ['Klauss Vianna', 'Ele ensinava atores e bailarinos a notar os próprios apoios.'],
          [
            'Nelson Triunfo',
            'Este pôs o papelão na calçada da rua 24 de Maio, em São Paulo, ainda jovem.',
          ],
          [
            'Joseph Beuys',
            'A obra comprida dele foi com árvores, e ele não chegou a ver a última.',
          ],
        ],
      },
      {
        text: [
          '— Provou o meu bolo?',
          '(*Antenor pousa o garfo com todo o cuidado. Olha para o prato. Olha para a janela.*)',
          '— Provei.',
          '— E então?',
          '(*Pausa. No quintal, o cachorro cheira um pedaço e vai se deitar.*)',
          '— Nunca comi nada parecido.',
          source('Cena escrita para este livro.'),
        ],
        q: 'A pausa antes da última fala mostra que Antenor',
        right: [
          'quer poupar quem cozinhou',
          'Ele procura uma frase que seja verdadeira e não machuque. O cachorro não teve essa delicadeza.',
        ],
        wrong: [
          [
            'quer provocar o riso de todos',
            'Quem ri é a plateia. Ele está passando por um aperto.',
          ],
          [
            'quer saborear mais um pouco',
            'O garfo já está na mesa, e com um cuidado que não é de quem vai repetir.',
          ],
          [
            'quer mudar logo de assunto',
            'A janela parecia uma saída. Ele acaba voltando ao bolo e respondendo.',
          ],
          [
            'quer descobrir a receita usada',
            'A última fala poderia abrir essa conversa. O cachorro a fecha.',
          ],
        ],
      },
      {
        text: [
          'Acácio, meu querido, a sua tempestade está ótima. Você é o vento, a porta que bate, o telhado que voa e a galinha atrás do telhado. A plateia vira o pescoço como em jogo de pingue-pongue. Acontece que no meio disso há uma mulher com uma carta na mão, e faz duas semanas que ninguém repara nela. Amanhã, experimente ser a tempestade depois que passou.',
          source('Bilhete de uma diretora, escrito para este livro.'),
        ],
        q: 'Com esse bilhete, a diretora pede a Acácio que',
        right: [
          'se mexa menos',
          'Depois da tempestade, tudo fica parado. Aí a plateia descobre a mulher da carta.',
        ],
        wrong: [
          ['fale mais baixo', 'O que atrai a plateia é o movimento: ela vira o pescoço.'],
          ['troque de papel', 'Ele segue sendo a tempestade, em outra hora do dia.'],
          ['olhe para a atriz', 'Ajudaria um pouco, se o olhar dele não viesse com um telhado.'],
          ['ensaie mais vezes', 'A tempestade já está ótima, e o problema é justamente esse.'],
        ],
      },
    ],
  },
});
