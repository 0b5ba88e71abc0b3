// What a book's review card offers to go over, by the book's address.
import { portugueseExam } from './exams.ts';

/**
 * Plain data, in Portuguese, with no logic beyond building a key: a map leads from a page path to
 * the texts of one review card, and each concept pairs a term with its explanation. The entry
 * takes its path from portugueseExam, so a change of path there carries over to the lookup here.
 */
export interface ReviewConfig {
  /**
   * Title and hint may be missing, so whoever draws the card has to allow for undefined.
   */
  conceptsTitle?: string;
  conceptsHint?: string;
  /**
   * An array, so the concepts keep the order they are written in. Both fields are required: a term
   * without its explanation does not compile.
   */
  concepts: { term: string; explanation: string }[];
}

/**
 * The key is bookPath with a slash put before it: 'a/b' is found under '/a/b', while a bookPath
 * with a slash of its own would end up with two and be missed. It is computed as the module loads,
 * so portugueseExam must be set by then, which an import from exams.ts back to here could upset.
 * An address without an entry gives undefined at run time, although the type promises a
 * ReviewConfig.
 */
export const REVIEW_LIBRARY: Record<string, ReviewConfig> = {
  [`/${portugueseExam.bookPath}`]: {
    conceptsTitle: 'Conceitos essenciais para a avaliação',
    conceptsHint:
      'Clique em cada conceito para abrir uma explicação objetiva e revisar o que mais pode aparecer na prova.',
    concepts: [
      {
        term: 'Texto e discurso',
        explanation:
          'Texto é uma unidade de sentido numa situação de comunicação. Discurso é o modo de ver o mundo que aparece nele. Diante de uma placa ou de uma fala, pergunte quem diz, para quem, para quê e com que valores.',
      },
      {
        term: 'Intertextualidade',
        explanation:
          'É um texto dentro de outro. A citação repete as palavras, a alusão dá uma pista, a paráfrase conserva a ideia e a paródia desvia o sentido. A prova mostra a retomada e pergunta o que foi feito com a fonte.',
      },
      {
        term: 'Interdiscursividade',
        explanation:
          'Um texto toma o vocabulário e os valores de outro campo, como o anúncio que fala à maneira de um tribunal. Não há um texto-fonte para apontar. Na prova, sublinhe as palavras que vieram de fora e veja a que campo pertencem.',
      },
      {
        term: 'Ironia e polissemia',
        explanation:
          'A ironia diz uma coisa para dar a entender outra, e deixa pistas disso. Na polissemia, uma palavra tem vários sentidos aparentados. Espere frases com duas leituras, e a pergunta sobre onde nasce a segunda.',
      },
      {
        term: 'Cânone literário',
        explanation:
          'São as obras que uma sociedade considera fundamentais, e a lista muda com os leitores. Diante dessa herança, um autor pode mantê-la, assimilá-la ou romper com ela. Saiba reconhecer cada movimento num caso novo.',
      },
      {
        term: 'Carta de Caminha',
        explanation:
          'O relato de 1500 ao rei é literatura de informação: mostra a terra pelos olhos e pelos interesses de quem chegou. Em cada trecho de viagem, veja se o autor descreve, compara, supõe ou aconselha, e o que ele quer ganhar.',
      },
      {
        term: 'Trovadorismo',
        explanation:
          'É a poesia cantada em galego-português. As cantigas de amor e de amigo falam de quem ama; as de escárnio e de maldizer zombam, por indiretas ou às claras. Ao ler os versos, descubra quem fala, a quem e em que tom.',
      },
      {
        term: 'Literatura indígena',
        explanation:
          'Reúne narrativas, cantos e livros de muitos povos, ligados à tradição oral e à ancestralidade. Nela o indígena é autor; no indianismo, é personagem de outro. Repare em quem conta e para que serve aquela palavra.',
      },
      {
        term: 'PEEL e argumentação',
        explanation:
          'Um parágrafo firme tem ponto, evidência, explicação e ligação com a tese. A falácia só parece argumento. A prova pede o papel de uma frase no parágrafo, o apoio de um argumento ou o truque de uma resposta.',
      },
      {
        term: 'Revisão profunda',
        explanation:
          'Revisa-se do grande para o pequeno: conteúdo, organização, coesão e, por último, a norma. Você vai ler frases de rascunho e dizer o que pede conserto. Treine com redundância, vagueza, ambiguidade e concordância.',
      },
    ],
  },
};
