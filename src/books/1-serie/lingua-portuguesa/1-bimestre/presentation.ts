import { heading, list, type Reading } from '#book/write.ts';

/** Read before the first topic: what the book is about and how to use it. */
export const presentation: Reading = [
  'Você já fala português há uns quinze anos e sabe fazer com ele coisas dificílimas: pedir sem parecer que pede, reclamar elogiando, entender uma indireta a dez metros de distância. Este livro dá nome a esses poderes e ensina alguns novos.',
  'A viagem tem quatro trechos. Primeiro, você descobre como os textos conversam entre si e o que as palavras escondem. Depois visita as origens da nossa literatura: um navio, um castelo e uma aldeia. No terceiro trecho, aprende a escutar, a debater e a estudar. No último, escreve e revisa a sua própria análise.',
  heading('Em cada capítulo'),
  list(
    '**Conteúdo**: a leitura, com um exemplo para desmontar. Os termos em negrito são os que você vai reencontrar nas provas.',
    '**Atividades**: jogos e cartões para treinar, e uma proposta para o caderno.',
    '**Quiz**: cinco questões, com uma única chance em cada. Quase todas trazem um caso novo, então vale mais entender do que decorar.',
  ),
  'O Prof. Velmo guarda três curiosidades por capítulo e mal consegue ficar calado. Basta pedir.',
];
