import { heading, list, type Reading } from '#book/write.ts';

/** Read before the first topic: what the book is about and how to use it, up to a topic's last step. */
export const presentation = (lastStep: string): Reading => [
  'Este livro começa com a marca de uma mão na pedra e vai até uma peça de teatro que cabe no celular. No caminho você encontra um rei que dançava, um músico de chinelo, uma saia que nasce num caderno e muita coisa que você já viu no Acre sem saber que era assunto de livro.',
  heading('Como usar'),
  list(
    '**Leia** o texto do tópico. São poucas telas.',
    '**Jogue** à vontade. Jogo não vale ponto.',
    '**Escreva** no caderno as respostas das perguntas abertas. Travou? Toque na dica: ela mostra por onde começar.',
    lastStep,
  ),
  'O Prof. Velmo fica por perto. Toque nele quando quiser uma pausa, mas cuidado com o que conta: ele adora uma novidade.',
];
