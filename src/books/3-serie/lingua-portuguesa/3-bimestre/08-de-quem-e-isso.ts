/*
 * Forms a lesson on what a magazine owes to the people whose work it uses. A dispute over a cover
 * photograph opens the reading, a table lists the planned contents beside the debt each one
 * creates, and the next section explains the difference between a novel and the film made from it
 * by counting years. The story then closes with the photographer's answer and a change to the
 * cover. The questions reuse both tools, the table of debts and the length of protection, so they
 * assume the whole reading.
 */
import { callout, heading, table, topic } from '#book/write.ts';

/**
 * The term is seventy years, counted from the 1st of January after the event. For the novel that
 * event is the author's death in 1953: the count runs from the start of 1954 to the end of 2023,
 * so the book is free from 2024. For the film it is the release in 1963: from 1964 to the end of
 * 2033, hence 1st of January 2034. That date sits in a string of its own, after the reader is told
 * to work it out, and merging the two would give the answer away. The table's novel and film rows
 * show the same contrast as debts.
 */
export default topic({
  id: 't8',
  title: 'De quem é isso?',
  skills: ['EM13LP21'],

  reading: [
    '— Estava na internet — disse Wendel.',
    'Falava da capa. Porto Walter, Goiânia e Luanda faziam juntas uma revista, a *Meia-entrada*, e pela primeira vez as três concordavam: seria aquela fotografia de um cinema sem teto, com uma mangueira crescendo entre as poltronas. A árvore parecia assistir a alguma coisa. Aldenira só tinha perguntado de quem era.',
    'A resposta de Marilda veio por carta: “Meu guarda-chuva também estava no ônibus. Continuava sendo meu.”',

    heading('O sumário, com as dívidas'),
    'Você já estudou o **direito autoral**: quem cria decide sobre o uso da obra, e escrever o nome dele embaixo não substitui o pedido. Uma revista, porém, não tem um autor só. Aldenira fez a lista do que entrava e do que se devia a cada um.',
    table(
      ['O que querem publicar', 'O que devem'],
      ['A fotografia da capa, de 2019', 'Autorização e **crédito**, o nome de quem fez.'],
      ['Um capítulo de *Vidas secas*', 'O nome de Graciliano Ramos. Mais nada.'],
      ['Uma imagem do filme *Vidas secas*', 'Autorização de quem tem os direitos do filme.'],
      [
        'Um mapa com **licença aberta**',
        'O que a licença pedir. Esta pede o crédito e um aviso do que foi mudado.',
      ],
      [
        'Um poema de Emily Dickinson, traduzido por Weza',
        'O sim de Weza. A poeta morreu em 1886; a tradutora vai bem.',
      ],
    ),

    heading('O livro está livre. E o filme?'),
    'No Brasil, os direitos sobre um livro duram a vida do autor e mais setenta anos, contados a partir do 1º de janeiro seguinte à morte. Está na Lei 9.610, de 1998. Graciliano morreu em março de 1953. A conta começou em janeiro de 1954 e acabou com o ano de 2023. Hoje o romance está em **domínio público**.',
    'O filme que Nelson Pereira dos Santos fez dele, em 1963, é uma **obra derivada**: nasceu de outra e tem direitos próprios. Traduções e arranjos de música também são assim. Para filmes e fotografias, os setenta anos partem do janeiro seguinte à divulgação. Quando esse ficará livre? Faça a conta antes de descer.',
    'Em 1º de janeiro de 2034.',
    'Uma página pode, portanto, ter vários donos: um conto antigo, numa tradução nova, com um desenho de ontem. E se houver um rosto na fotografia, a pessoa retratada também precisa dizer sim.',
    callout(
      'Quem está na sua mochila?',
      'Pegue um livro com figuras e procure as letras miúdas das primeiras páginas. Quantas pessoas têm o nome ali, e o que fez cada uma?',
    ),
    'Wendel levou dois dias para achar a fotógrafa. Solange respondeu: “Podem usar. Ponham meu nome e não cortem a árvore.” Na primeira prova, o título da revista cobria os galhos. Mudaram o título de lugar.',
  ],

  questions: [
    {
      ask: 'Faça o sumário de uma revista de quatro páginas sobre a sua rua. O que você deve a quem, em cada página?',
      hint: 'Numa revista sobre uma feira, a receita da barraca, o retrato do verdureiro e um samba de 1920 deram três listas diferentes. Para cada página, pergunte quem fez, quem aparece e se ela nasceu de outra obra.',
    },
    {
      ask: 'Seu bisavô deixou um caderno de versos. Você preferiria que ele tivesse dono por setenta anos, por sete ou por nenhum?',
      hint: 'Ponha três pessoas à mesa: uma neta que vive dessa renda, uma cantora que quer musicar os versos e um leitor sem dinheiro. Com sete anos, qual delas sai contente? E com setenta?',
    },
  ],
});
