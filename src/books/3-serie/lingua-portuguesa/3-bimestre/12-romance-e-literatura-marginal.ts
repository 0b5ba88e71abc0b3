/*
 * Defines a lesson on who gets to narrate, going from multiple perspectives inside a novel to
 * writers from the urban periphery telling their own story. A tiny novel opening supplies the
 * first case, and the question of who wrote Julieta's window carries the reader over to literatura
 * marginal. The lesson then separates two ideas that are easily mixed, genre and movement, before
 * setting an outsider's sentence beside an insider's. The window and shelf images introduced along
 * the way come back in the questions, so the prose that sets them up has to come first.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';

/**
 * The Sunday lunch has exactly three viewpoints: the father, for whom it ended at two; Tonico,
 * still waiting for pudding; and Julieta, facing the sink. The following "Três pessoas, três
 * almoços" and the first question's "quarta pessoa" both count on that number. The table keeps its
 * two questions apart so that one book can answer both: *Capão Pecado* is a novel by form and
 * literatura marginal by movement. In the list about the alley the order carries meaning, because
 * the next paragraph says "No segundo" of the resident's voice; swapping the two excerpts would
 * credit that knowledge to the outsider.
 */
export default topic({
  id: 't12',
  title: 'Muitas vozes, e quem faltava',
  skills: ['EM13LP49'],

  reading: [
    callout(
      'Domingo',
      'Para o pai, o almoço de domingo acabou às duas, com o café. Para Tonico, de seis anos, ainda não tinha começado: faltava o pudim. Julieta, que cozinhou para os onze, olhou a pia e achou que ele começava agora.',
    ),
    source('Começo de um romance escrito para este livro. Só temos o começo.'),
    'Três pessoas, três almoços. O **romance** tem espaço para isso. É uma casa comprida, com uma janela para cada um, e de cada janela a rua é outra. Os livros chamam essa qualidade de **múltipla perspectiva**: o mesmo mundo visto por quem manda, por quem espera e por quem lava os pratos.',
    'Mas quem escreveu a janela de Julieta? Durante muito tempo, quase sempre, alguém que estava sentado à mesa.',

    heading('Capão Redondo, 2000'),
    'Ferréz morava no Capão Redondo, na zona sul de São Paulo, quando publicou *Capão Pecado*, em 2000. É um romance sobre gente dali: um rapaz trabalhador, os amigos, um amor que não devia acontecer. Em 2001, ele organizou uma edição especial da revista *Caros Amigos* com escritores de várias **periferias**. Vieram outras duas. Havia contos, poemas e letras de rap. O nome na capa era **literatura marginal**, de margem: o lugar de onde se escreve.',
    'Não confunda com a “poesia marginal” dos anos 1970. Aqueles poetas, em boa parte jovens de classe média, estavam à margem das editoras. Rodavam os versos em mimeógrafo e os vendiam em bares. Ali, marginal era o **suporte**.',

    heading('Em que prateleira?'),
    'Onde fica *Capão Pecado*: em “romance” ou em “literatura marginal”? Nas duas, porque elas não respondem à mesma pergunta.',
    table(
      ['Pergunta', 'Resposta'],
      ['Como o texto é feito?', 'O **gênero**: romance, conto, poema, crônica.'],
      [
        'Quem se juntou para escrever, de onde e para quê?',
        'O **movimento**: a literatura marginal, por exemplo.',
      ],
    ),

    heading('A mesma viela'),
    list(
      '“Na viela sem iluminação, moradores vivem com medo.”',
      '“Sem poste, a gente conhece cada um pelo passo. O da Solange arrasta. Quando não conhece, aí sim.”',
    ),
    source('Trechos escritos para este livro.'),
    'O medo está nos dois, e o poste falta nos dois. No segundo, porém, há alguém que sabe coisas. Quem era assunto passou a escrever, e a viela ganhou um saber que de fora não se via.',
  ],

  questions: [
    {
      ask: 'Continue o almoço de domingo pela janela de uma quarta pessoa, em cinco linhas.',
      hint: 'Escolha alguém que ouve e não é ouvido: a vizinha do muro, o namorado novo, o entregador do gás. Numa festa de casamento, o garçom só via copos. O que a sua personagem vê primeiro?',
    },
    {
      ask: 'Procure um texto sobre o lugar onde você mora, escrito por quem não mora nele. O que falta ali que só um morador saberia?',
      hint: 'Um guia dizia de certa praia: “ideal para descansar”. Uma vendedora de milho acrescentaria a hora em que a areia queima. Leia cada frase e pergunte: de que janela se vê isso?',
    },
    {
      ask: 'Um romance passado numa favela, escrito por quem nunca entrou em uma, pode ser bom? Pode ser literatura marginal?',
      hint: 'São duas perguntas, e cada uma tem a sua prateleira. Tente antes com um livro de receitas escrito por quem só come. O que ele poderia fazer bem? Em que página você sentiria falta da panela?',
    },
  ],
});
