/*
 * Shapes a lesson on style as meaning, arguing that a chosen word carries something its synonym
 * loses. Borges provides two cases: a man who cannot leave anything out, and a single unexpected
 * adjective for a night. An invented pair of texts about a lost umbrella then shows the plain and
 * the precise way to tell one loss, and the table reads the second almost word by word. The
 * questions follow the same path through swapping a word, choosing details and the cost of
 * forgetting nothing.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';

/**
 * The picture has to open the reading, because the first paragraph, "Para nós, um", answers the
 * question in its caption. The times and poses in the alt text, 3h14 in profile and 3h15 facing
 * front, are spelled out again in that paragraph. The table analyses the second umbrella text in
 * the order its words appear, from the handle to "seco", which must remain the final word for the
 * remark about the tone changing there. Aldenira's pencil covers both versions: "velho" and "muito
 * triste" are struck from the first, while "seco" survives in the second.
 */
export default topic({
  id: 't17',
  title: 'O estilo não é enfeite',
  skills: ['EM13LP52'],

  reading: [
    figure('17-cachorro.svg', {
      alt: 'Dois quadros com o mesmo cachorro malhado. No primeiro, onde se lê 3h14, ele está de perfil. No segundo, onde se lê 3h15, está de frente.',
      caption: 'Quantos cachorros há aqui?',
    }),
    'Para nós, um. Ireneo Funes se incomodava com isso. Como usar a mesma palavra para o cachorro das três e catorze, de perfil, e para o das três e quinze, de frente?',
    'Funes é um rapaz do Uruguai que caiu de um cavalo e nunca mais esqueceu nada. Para lembrar um dia, gasta outro dia inteiro. Aos números dá nomes próprios: em vez de sete mil e treze, diz “Máximo Pérez”. O argentino Jorge Luis Borges publicou “Funes, o memorioso” em 1942 e o reuniu em *Ficções* (1944). O conto tem poucas páginas. Um homem incapaz de deixar algo de fora é contado por alguém que corta quase tudo.',

    heading('Uma noite que votou'),
    'Em outro conto do mesmo livro, um homem desembarca na noite “unânime”. Troque por “escura”. A frase continua certa, e a noite ficou igual a todas. “Unânime” se diz de votação: nem uma estrela foi contra.',
    'O **adjetivo** não estava ali de enfeite. A **estilística** estuda essas escolhas, e a sua pergunta preferida é: o que se perderia com outras palavras?',

    heading('Dois modos de perder um guarda-chuva'),
    callout('Primeiro', 'Perdi no ônibus meu guarda-chuva velho. Fiquei muito triste.'),
    callout(
      'Segundo',
      'Perdi no 14 meu guarda-chuva. Cabo de osso, três varetas tortas, um furo por onde entrava sempre o mesmo pingo. Foram vinte anos de convivência. Ele seguiu até o ponto final, seco.',
    ),
    source('Trechos escritos para este livro.'),
    table(
      ['No segundo', 'O que faz'],
      ['Cabo, varetas, furo', 'A **enumeração** mostra o que o dono conhecia de cor.'],
      ['“o mesmo pingo”', 'A **precisão** é tanta que vira carinho.'],
      ['“convivência”', 'Palavra de gente, para um guarda-chuva.'],
      [
        '“seco”',
        'O **tom** muda na última palavra: um dos dois se deu bem, e não foi quem escreve.',
      ],
    ),
    '“Triste” não aparece, e faz falta a quem? Aldenira, do cineclube, que detesta adjetivos, leu com o lápis na mão. Riscou “velho” e “muito triste”. Deixou passar “seco”.',
  ],

  questions: [
    {
      ask: 'Escolha uma frase sua de que você gosta e troque uma única palavra por um sinônimo. O que se perdeu?',
      hint: '“A velha porta gemeu” e “a porta antiga rangeu” dizem quase a mesma coisa. Numa há uma pessoa; na outra, uma dobradiça. Leia as suas duas versões em voz alta e marque o ponto em que a voz mudou.',
    },
    {
      ask: 'Descreva um objeto que você usa todos os dias por meio de três detalhes, sem dizer se gosta dele.',
      hint: 'De um chinelo, alguém anotou a tira remendada com arame, o calcanhar fino como papel e a marca do polegar. Procure o que o uso fez ao objeto. Depois decida qual dos três detalhes merece o último lugar.',
    },
    {
      ask: 'Quem lembrasse tudo, como Funes, deixaria de conseguir fazer o quê?',
      hint: 'Imagine um mapa do tamanho da cidade, com cada pedra no lugar. Para que ele serviria? Pense em três tarefas simples, como contar um filme ou perdoar uma brincadeira, e veja o que cada uma pede que fique de fora.',
    },
  ],
});
