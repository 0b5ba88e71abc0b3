/*
 * Composes a lesson on inventing an ending that keeps the promises of its beginning. A still and a
 * summary set up an imaginary film that stops before its last scene, and three callouts then offer
 * rival endings. The table judges them by what they do with the clues, and the paragraph after it
 * names the idea behind the verdicts: a story has to obey the rules it made. The questions ask for
 * a fourth ending and for a look at a disappointing one.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';

/**
 * The summary plants the clues the rest depends on: a key that opens no door, a father who
 * whistled, an unsigned letter, and a rule that whistling at night costs a name. The third ending
 * uses them in turn: the key fails, whistling opens the door, and the old man cannot name himself,
 * which explains the letter. Rows 1, 2 and 3 of the table refer to the callouts by position, so
 * reordering one group means reordering the other. The table must stay below the callouts, because
 * its heading asks the reader to choose before seeing the verdicts.
 */
export default topic({
  id: 't9',
  title: 'O fim que a gente inventa',
  skills: ['EM13LP21'],

  reading: [
    figure('09-porta.svg', {
      alt: 'Noite de lua. Um homem visto de costas ergue uma chave diante de uma porta vermelha. Há luz debaixo da porta. Do bolso de trás sai um envelope em branco. Na parede, um aviso: “Não assobie”.',
      caption: 'A última imagem que o cineclube viu. Eram dez em ponto.',
    }),
    'O filme se chama *A cidade que não assobia*, e não existe, a não ser neste livro. Nessa cidade, quem assobia à noite esquece um nome. Edilson é chaveiro e tem uma chave que não abre porta nenhuma. Era do pai, que sumiu quando ele era menino e que assobiava para fazê-lo dormir. Um dia chega uma carta sem assinatura. Dentro há um endereço.',
    'Foi aí que o lençol foi para casa. No sábado, Tancredo trouxe três fins.',

    heading('Escolha antes de ler a tabela'),
    callout(
      'Primeiro fim',
      'A chave gira. O pai está sentado à mesa, com dois pratos. “Demorou, Edilson.” Os dois se abraçam.',
    ),
    callout(
      'Segundo fim',
      'A chave não gira. Um terremoto derruba a porta. Do outro lado há um baú de ouro, e Edilson compra a cidade.',
    ),
    callout(
      'Terceiro fim',
      'A chave não gira. Lá dentro, alguém assobia a música de dormir. Edilson sabe o que vai perder e assobia a segunda parte. A porta se abre. “Que bonito”, diz o velho. “Como você se chama?” Edilson pensa um pouco.',
    ),
    source('Fins escritos para este livro.'),

    heading('O que o começo prometeu'),
    'Um fim inventado por quem gostou da história é uma **fanfic**. Ela pode mudar quase tudo, mas conversa com o **cânone**, aquilo que a obra original deu por acontecido. E o começo deixa **pistas**: coisas que ainda vão servir.',
    table(
      ['Fim', 'O que fez com as pistas'],
      ['1', 'Usou a chave. Esqueceu a carta sem nome e o assobio proibido.'],
      ['2', 'Trouxe um terremoto de que ninguém tinha falado. As pistas podiam ir embora.'],
      ['3', 'O pai não assinou porque, de tanto assobiar, perdeu o próprio nome.'],
    ),
    'Esquecer nomes por causa de um assobio é impossível. E daí? A história tem **coerência interna** enquanto obedece às regras que criou. Obedecendo, ganha **verossimilhança**: parece possível, naquele mundo. No nosso há terremotos. No de Edilson, até aquela noite, não havia.',
    'Dona Porfíria quis saber qual era o fim verdadeiro. Tancredo disse que não fazia ideia. “Então fica esse”, decidiu ela, e proibiu o neto de assobiar na cozinha.',
  ],

  questions: [
    {
      ask: 'Escreva um quarto fim para o filme, em que a chave sirva para alguma coisa que não seja abrir.',
      hint: 'Antes do enredo, faça a lista do que um objeto pode fazer. Um guarda-chuva serve de bengala, de espada e de vaso. E uma chave? Depois confira: a carta e o assobio ainda cabem na sua cena?',
    },
    {
      ask: 'Lembre uma história cujo fim decepcionou você. Que promessa do começo ele quebrou?',
      hint: 'Volte aos primeiros minutos e anote uma regra, um objeto e um desejo. Num filme de assalto, o cofre abria e o medo de altura do ladrão não servia para nada. Qual dos três ficou esperando na sua história?',
    },
  ],
});
