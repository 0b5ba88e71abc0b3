/*
 * Teaches how moving a piece of a sentence changes what it stresses. The reading opens with a
 * painted sign, explains direct order and inversion through the image of two lit chairs, the first
 * for the subject under discussion and the last for the news, and then goes on to topicalization.
 * That image holds the lesson together: the figure draws it, the table shows its effects and the
 * last hint answers in its terms, so rewording it in one place leaves the others without support.
 * The exercise then has the pupil undo an inversion, and the questions ask for new ones.
 */
import { callout, figure, heading, order, table, topic } from '#book/write.ts';

/**
 * The order exercise has no separate answer field, so the items themselves stand in solved order:
 * 'as margens plácidas', 'do Ipiranga', 'ouviram', 'o brado retumbante', 'de um povo heroico' read
 * straight through as the direct form of the anthem's opening. Rearranging them changes the
 * solution. In the wrong message, {correct} and {total} are placeholders, so three pieces in place
 * would give '3 de 5 no lugar'. Each table row needs two cells to match the two headings. The
 * hints work through a different example from the one asked for, which helps the pupil without
 * handing over the answer.
 */
export default topic({
  id: 'c01',
  title: 'A ordem das palavras',
  skills: ['EM13LP08'],

  reading: [
    'Na parede da antiga fábrica, em letras da altura de uma pessoa, ainda se lê: GELO TEMOS.',
    'Elias, que vende pipoca ali embaixo, acha que o pintor se enganou. “O certo é *temos gelo*.” Vitorino conheceu o pintor e discorda. “Temos gelo” responde a quem perguntou. “Gelo temos” é outra conversa: faltou luz, faltou peixe, o barco não veio. Gelo, temos.',
    'As palavras são as mesmas. O que mudou foi a cadeira em que cada uma se sentou.',

    heading('Duas cadeiras com luz'),
    'Em português, a frase costuma entrar nesta fila: quem age, o que faz, com quem ou com quê, quando e onde. “A juíza levantou a nota às nove.” É a **ordem direta**. Quase ninguém repara nela, e essa é a sua força.',
    'Quando uma peça sai do lugar de costume, há uma **inversão**, e o leitor acorda. Repare em duas cadeiras. Na primeira fica o assunto. Na última, a novidade.',
    figure('01-cadeiras.svg', {
      alt: 'Duas fileiras de três cadeiras. Uma lâmpada ilumina a primeira cadeira, a do assunto, e outra ilumina a última, a da novidade. Na fileira de cima: O gato, comeu, o peixe. Na de baixo: O peixe, o gato, comeu.',
      caption: 'Em qual das duas fileiras alguém já estava procurando o peixe?',
    }),
    table(
      ['A frase', 'O que a troca fez'],
      ['Às nove, a juíza levantou a nota.', 'O relógio entrou antes dela. Alguém estava atrasado.'],
      [
        'Levantou-se, no fundo, uma moça.',
        'O verbo abre a porta. A pessoa vem por último, e ninguém a esperava.',
      ],
      ['Comprida foi aquela noite.', 'O julgamento chega primeiro. O resto obedece.'],
    ),
    'Um pedaço comprido de tempo ou de lugar, quando passa para a frente, costuma levar uma vírgula, que avisa o leitor: “No último sábado do mês, a fábrica abre as portas”. Entre o sujeito e o verbo é que ela não se senta, nem quando o sujeito é tão longo que dá vontade de respirar.',

    heading('O assunto na mesa'),
    '“Essa bicicleta, o pneu dela não segura ar.” Ninguém escreve isso num relatório, e todo mundo diz isso na porta da borracharia. Primeiro se põe na mesa o assunto, que é o **tópico**. Depois vem a frase inteira, com um pronome, *dela*, que volta para buscá-lo. Essa montagem se chama **topicalização**.',
    'Na conversa, ela ajuda quem ouve. No texto formal, costuma-se guardar a peça no lugar: “O pneu dessa bicicleta não segura ar”. Já o pintor da fábrica fez o seu tópico sem pronome nenhum, e a tinta aguenta até hoje.',
    callout(
      'Três humores',
      'Diga “Eu não pedi isso” de três maneiras, mudando só a ordem das palavras. Em qual delas convém sair de perto?',
    ),
  ],

  activities: [
    order('c01', {
      title: 'Quem ouviu o quê?',
      instruction:
        'O Hino Nacional começa pelo verbo: “Ouviram do Ipiranga as margens plácidas de um povo heroico o brado retumbante”. Ponha os pedaços em ordem direta.',
      items: [
        'as margens plácidas',
        'do Ipiranga',
        'ouviram',
        'o brado retumbante',
        'de um povo heroico',
      ],
      words: {
        right: '🏆 Quem ouviu foram as margens do rio. Agora você canta sabendo.',
        wrong: '{correct} de {total} no lugar. Pergunte primeiro: quem ouviu?',
      },
    }),
  ],

  questions: [
    {
      ask: 'Escolha um aviso que você conhece e troque a ordem das palavras. Quem parece estar falando agora?',
      hint: 'Num portão se lia “Cuidado com o cão”. Alguém pintou “Com o cão, cuidado”, e o bicho cresceu meio metro. Copie o seu aviso em tiras de papel, um pedaço em cada uma, e experimente três filas. Que pedaço foi parar na primeira cadeira? Que voz ele trouxe?',
    },
    {
      ask: 'Conte uma chegada em duas frases. Na primeira, ninguém conhece quem chega. Na segunda, todos já esperavam por essa pessoa.',
      hint: 'Com um bicho, seria assim: “Apareceu no telhado um gato” e “O gato apareceu no telhado”. Na primeira, o gato é novidade e fica com a última cadeira. Na segunda, já se falava dele. Repare também na palavrinha que vem antes de “gato”. Ela mudou por quê?',
    },
  ],
});
