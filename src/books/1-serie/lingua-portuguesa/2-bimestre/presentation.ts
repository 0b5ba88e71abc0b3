/*
 * Holds the book's introduction, an ordered mix of paragraphs and helper-made blocks that
 * `book.ts` passes on as `presentation`.
 */
import { heading, list, type Reading } from '#book/write.ts';

/**
 * The list makes promises that are kept elsewhere, so they must change together: two notebook
 * proposals with a hint match the `questions` of a topic such as the review chapter, and seeing
 * the reason for every alternative matches `explain.all` in the quiz options. The `Reading`
 * annotation makes the compiler check each piece here, at its source, rather than where the book
 * is assembled.
 */
export const presentation: Reading = [
  'Por que um bilhete sem nenhum erro pode não fazer sentido? Quem decidiu que um sotaque é mais bonito que outro? E o que um poeta desbocado da Bahia colonial tem a ver com o meme que você recebeu ontem?',
  'Neste bimestre você vai olhar o avesso dos textos, onde fica a costura. Depois vai ouvir os muitos jeitos de falar português, aprender a desconfiar de uma fonte, visitar o Brasil do açúcar e do ouro e, com tudo isso na bagagem, escrever.',
  heading('Em cada tópico'),
  list(
    '**Conteúdo**: um texto curto, com exemplos para desmontar. Os termos em negrito são os que voltam no quiz e no Enem.',
    '**Atividades**: um jogo para treinar sem medo e duas propostas para o caderno, com dica.',
    '**Quiz**: casos novos, que pedem a ideia do tópico. Só se responde uma vez, e você vê o porquê de todas as alternativas.',
  ),
];
