/*
 * Provides a lesson on adapting a book to film, moving from a real case to an invented one. It
 * opens with a viewer who wants half his money back because the narrator is missing, uses that to
 * weigh loss against gain, and then tests the idea of fidelity on a single sentence filmed in
 * three ways. The nested helpers are evaluated in place as the module loads, and topic receives
 * the completed object, which becomes the default export. The opening anecdote is picked up again
 * at the end of the reading and in a question, so those passages have to change together.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';

/**
 * The rows of the table must keep their order, because the prose after the figure speaks of the
 * third film by position. They go from faithful to the words, to faithful to one verb, to faithful
 * to the effect, and that last row prepares the term equivalence. The drawing shows the same
 * suitcase used as a small table, with cloth, vase and telephone, so the row, the alt text and the
 * SVG must keep the same objects. The caption asks which detail says eleven years, a figure taken
 * from the quoted sentence. The reading also relies on the novel having been met in the first
 * bimester.
 */
export default topic({
  id: 't21',
  title: 'O filme que demitiu o narrador',
  skills: ['EM13LP52'],

  reading: [
    'Goiânia, 1986. Péricles, professor de Literatura, saiu da sessão e foi direto à bilheteria. Queria de volta metade do dinheiro. Na tela, explicou a Marilda, faltava uma das duas personagens principais.',
    'O filme era *A hora da estrela* (1985), de Suzana Amaral. O romance de Clarice Lispector você conheceu no primeiro bimestre. Nele há Macabéa e há o homem que a conta, Rodrigo S. M., sempre cheio de dúvidas. O filme demitiu Rodrigo.',

    heading('Quem ficou com o serviço dele?'),
    'No livro, só chegamos a Macabéa de carona com ele, que sente pena, irritação e culpa antes de nós. No filme, a câmera fica ao lado dela e não opina. O serviço passou para um rosto, o de Marcélia Cartaxo. Em 1986, ele ganhou em Berlim o Urso de Prata de melhor atriz.',
    'Houve uma **perda**: sumiu a pergunta que tira o sono de Rodrigo, a de saber se ele tem o direito de contar aquela vida. E houve um **ganho**. Agora ninguém se põe entre Macabéa e quem olha para ela.',

    heading('Uma frase, três filmes'),
    'Toda **adaptação** leva uma obra para outra linguagem. Mas a que ela deve **fidelidade**? Um romance começa assim:',
    '“Fazia onze anos que Estevão ia embora amanhã.”',
    table(
      ['No filme', 'Fiel a quê?'],
      ['Estevão lava a louça. Uma voz lê a frase.', 'Às palavras. A imagem ficou sem trabalho.'],
      [
        'Estevão compra a passagem, acena e parte.',
        'Ao “embora”. O homem do livro não teria partido.',
      ],
      [
        'Junto da porta há uma mala pronta. Em cima dela, uma toalhinha, um vaso e o telefone.',
        'Ao efeito. Rimos dele com a mesma pena, sem ouvir uma palavra.',
      ],
    ),
    source('Romance e filmes inventados para este livro.'),
    figure('21-mala.svg', {
      alt: 'À esquerda, uma página de livro com a frase: Fazia onze anos que Estevão ia embora amanhã. À direita, um quadro de filme: ao lado de uma porta, uma mala em pé serve de mesinha, com toalha de renda, um vaso de flores e um telefone antigo.',
      caption: 'O que, na mala, diz “onze anos”?',
    }),
    'O terceiro filme achou uma **equivalência**: outro meio, o mesmo efeito. O que a frase fazia com palavras, ele faz com um objeto. Podia ser um som, uma luz, um corte. “É igual ao livro?” costuma ser uma pergunta preguiçosa. Troque-a por esta: o que o livro fazia aqui, e com que o filme faz?',
    callout(
      'Experimente',
      'Abra um conto qualquer e filme a primeira frase na cabeça, sem voz e sem letreiro. O que sobrou dela?',
    ),
    'Marilda não devolveu o dinheiro. Péricles viu o filme mais duas vezes. Dizia que era para conferir se Rodrigo tinha chegado.',
  ],

  questions: [
    {
      ask: 'Ache, num livro que você leu, uma frase que não se pode filmar. Com que o filme faria o mesmo serviço?',
      hint: '“A rua toda sabia, menos o marido.” Alguém resolveu essa com janelas que se fecham quando ele passa. Pergunte primeiro o que a frase provoca em quem lê. Depois procure um objeto, um som ou um corte.',
    },
    {
      ask: 'Péricles tinha direito a metade do dinheiro? Defenda o professor ou a diretora do filme.',
      hint: 'Uma canção famosa é tocada só no violão, e alguém reclama que faltou a letra. Foi enganado? Diga o que você espera de uma adaptação antes de decidir se esta cumpriu.',
    },
    {
      ask: 'Num livro, o narrador pode mentir. Como mentiria um filme que não tem narrador?',
      hint: 'Pense num pescador que exagera. No livro, basta escrever “enorme”. Na tela, o peixe aparece. Talvez a câmera o mostre muito de perto, ou mostre só os braços abertos. O que ela deixaria de fora?',
    },
  ],
});
