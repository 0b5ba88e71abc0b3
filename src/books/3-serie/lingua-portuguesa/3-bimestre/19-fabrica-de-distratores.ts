/*
 * Supplies one lesson of a Portuguese course as plain data: how the wrong options of an exam
 * question are built, shown on an invented note and five answers to it. Everything happens while
 * the module loads. The helper calls nested in the reading run first, from top to bottom, and
 * their results sit in the array beside ordinary strings; the finished object then goes to topic,
 * whose result is the default export. No state is kept here, so the order of the array is what
 * carries the lesson: note, exam prompt, table, drawing, advice, then the open questions with
 * their hints.
 */
import { figure, heading, source, steps, table, topic } from '#book/write.ts';

/**
 * The table, the drawing and the questions depend on each other. The five rows (correct answer,
 * reduction, extrapolation, contradiction, true but off the prompt) follow the same order as the
 * five bands in the figure's alt text, so moving a row means changing the alt text and the SVG
 * too. One question asks for an option per table row, and another counts four kinds of distractor,
 * which is five rows minus the correct one. For example, the popcorn option is a reduction because
 * the complaint is in the note, but leaves out the closing ultimatum. Quiz item nine of t24 reuses
 * these category names.
 */
export default topic({
  id: 't19',
  title: 'A fábrica de alternativas erradas',

  reading: [
    'O bilhete estava preso ao lençol com um alfinete. Nilo não viu e projetou o filme por cima. Durante vinte minutos, o herói andou com um recado no peito:',
    '“Emprestei o lençol por uma noite, em março. Já é agosto. Gosto dos filmes, gosto até do barulho. Só que ontem achei pipoca na minha cama, e eu não como deitada. Ou vocês varrem o lençol antes de devolver, ou o próximo filme passa na parede do banheiro.”',
    source('Bilhete de dona Porfíria, escrito para este livro.'),
    'Tancredo teve a ideia: transformar aquilo numa questão do Enem. O comando ficou assim: *Esse bilhete tem como finalidade principal*. Cada um escreveu uma alternativa. Uma delas tinha de estar certa. As outras quatro precisavam ser **distratores** dos bons, desses que fazem a gente dizer “é esta!”.',

    heading('As cinco do cineclube'),
    table(
      ['Alternativa', 'O que houve com ela'],
      [
        'pôr uma condição para emprestar o lençol.',
        '**Gabarito.** Explica a queixa, a ameaça e até o elogio.',
      ],
      ['reclamar da pipoca achada na cama.', '**Redução.** Está no bilhete, mas é um pedaço dele.'],
      [
        'proibir que se coma durante os filmes.',
        '**Extrapolação.** Ela mandou varrer. A proibição é por conta de quem leu.',
      ],
      [
        'agradecer o cuidado com o lençol.',
        '**Contradição.** O contrário do que foi dito, com voz educada.',
      ],
      [
        'lembrar desde quando o lençol é emprestado.',
        '**Verdade fora do comando.** Desde março, sim. Quem perguntou?',
      ],
    ),
    figure('19-barras.svg', {
      alt: 'Cinco faixas com setas para a direita, que representam o texto. Na primeira, a alternativa cobre a faixa inteira: gabarito. Na segunda, só o começo: redução. Na terceira, passa do fim: extrapolação. Na quarta, as setas apontam para a esquerda: contradição. Na quinta, a alternativa está ao lado da faixa, sem tocá-la: fora do comando.',
      caption: 'A faixa clara é o texto. A colorida é a alternativa.',
    }),

    heading('Antes de marcar'),
    steps(
      'Leia o comando e a alternativa em seguida. Eles formam uma frase só. Ela responde ao que foi pedido?',
      'Ponha o dedo no texto: onde está isso?',
      'Agora tire o dedo. A alternativa explica também as partes em que ele não estava?',
    ),
    'Um distrator não é uma bobagem. É uma meia leitura, escrita por alguém que sabe onde costumamos parar de ler.',
    'Para testar a questão, o cineclube a levou a dona Porfíria. Ela leu tudo e marcou a da pipoca. “E fui eu que escrevi”, disse.',
  ],

  questions: [
    {
      ask: 'Dona Porfíria escreveu o bilhete e marcou um distrator. A questão deve ser anulada?',
      hint: 'Pense em quem conta uma piada e não entende por que riram. Quem decide do que ela trata: a cabeça de quem contou ou aquilo que foi dito? Procure, no bilhete, a frase que ela esqueceu.',
    },
    {
      ask: 'Escolha um aviso da sua escola e escreva sobre ele uma questão com cinco alternativas, uma para cada linha da tabela.',
      hint: 'Comece pelo gabarito. Depois o encolha, e terá uma redução; estique-o, e terá uma extrapolação. Para “Silêncio: prova”, alguém encolheu até “pedir silêncio” e esticou até “proibir conversas na escola”.',
    },
    {
      ask: 'De qual dos quatro tipos de distrator você costuma gostar? Procure três questões que já errou e confira.',
      hint: 'Não olhe só a letra certa. Volte à que você marcou e veja onde ela estava no texto. Há quem pare no primeiro parágrafo, e há quem acrescente aquilo que sabe de casa.',
    },
  ],
});
