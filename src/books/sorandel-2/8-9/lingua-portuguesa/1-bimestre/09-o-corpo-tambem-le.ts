/*
 * Builds one lesson on how posture, gesture, eye contact and facial expression speak along with a
 * text read aloud, and hands it over as the default export of a single topic call. The argument is
 * data assembled once, when the module loads: plain strings sit in the reading array next to the
 * results of heading, list and quote, so array order is the order of the lesson. The reading goes
 * from a scene to definitions, then to a body that contradicts its words, and ends with a tiny
 * story to try out. The activity and the questions build on that reading, so wording they share
 * has to change together.
 */
import { heading, list, quote, topic } from '#book/write.ts';
import { details } from './pieces.ts';

/**
 * The first question relies on the lighthouse story quoted near the end of the reading; replace
 * the quote and that question, plus the exercise about pausing before “então”, lose their object.
 * Its hint works on another sentence, with the hand stopping after “bateu”, so the pupil gets a
 * method and not the answer. The cards passed to details share one positional shape: emoji, name,
 * definition, then an array of three tips. The first two tips cover voice and body, and the third
 * is free, so a new genre should keep that order. No quiz is given here, unlike in topic t10.
 */
export default topic({
  id: 't9',
  title: 'O corpo também lê',
  skills: ['EF69LP06'],

  reading: [
    'No concurso de leitura do Tucumã, três pessoas receberam a mesma página.',
    'Malik a segurou diante do rosto, e a plateia assistiu a uma folha que falava. Graziela a deixou na altura da barriga e leu tudo para os próprios sapatos. Betina a segurou junto ao peito. No meio do susto, olhou por cima da borda. Três pessoas na primeira fila pararam de mastigar.',

    heading('O que se lê sem palavras'),
    list(
      '**Postura** é o jeito de se pôr diante dos outros, de pé ou sentado. A boa deixa o ar entrar e a voz sair. Na cadeira de rodas, com muletas ou num banco, procure apoio e solte os ombros.',
      '**Gesto** é a frase da mão. Um só já conta muito: a mão para no ar, e todos entendem que houve um barulho.',
      '**Contato visual** é o convite que os olhos fazem. Se encarar gente lhe tira o ar, olhe para a parede do fundo, logo acima das cabeças. Lá da plateia, ninguém nota a diferença.',
      '**Expressão facial** é o rosto que muda junto com a história.',
    ),

    heading('Quando o corpo desmente'),
    '“O leão fugiu! Corram!”, leu um menino, coçando a orelha com toda a calma. A plateia procurou o leão e encontrou a orelha.',
    'Se o corpo e o texto brigam, o público costuma ficar com o corpo. Às vezes isso é descuido. Às vezes é a graça da cena: “Não tenho medo nenhum”, diz o personagem, e dá um passo para trás a cada palavra.',

    heading('Experimente agora'),
    quote(
      'O faroleiro apagou a luz e foi dormir. Então o mar acendeu a dele.',
      'Miniconto escrito para este livro',
    ),
    'Leia uma vez sem tirar os olhos da página. Na segunda, levante o rosto antes de “então” e espere um pouco. O que a sua mão quis fazer?',
  ],

  activities: [
    details(
      't9-generos',
      '📚 Quatro textos para ler em voz alta',
      [
        '📖',
        'Conto',
        'Uma história curta, com poucos personagens e um problema que precisa de solução.',
        [
          'A voz guarda a pressa para a hora da virada.',
          'O corpo muda um pouco a cada personagem.',
          'O rosto não conta o fim antes do tempo.',
        ],
      ],
      [
        '📰',
        'Crônica',
        'Um texto breve que tira uma graça ou uma ideia de uma cena de todo dia.',
        [
          'A voz conversa, como quem está na calçada.',
          'O corpo fica solto, com gestos pequenos.',
          'Tom de discurso espanta a cena.',
        ],
      ],
      [
        '🎼',
        'Poema',
        'Um texto, quase sempre em versos, em que o som e as imagens também contam.',
        [
          'A voz segue o sentido: nem todo verso pede pausa no fim.',
          'O corpo sossega, para o som aparecer.',
          'A rima se ouve sozinha, sem martelo.',
        ],
      ],
      [
        '⚡',
        'Miniconto',
        'Uma história em pouquíssimas linhas, que deixa o mais importante por dizer.',
        [
          'A voz vai devagar: cada palavra trabalha por dez.',
          'Ao corpo basta um gesto.',
          'Depois do ponto final, fique um instante em silêncio.',
        ],
      ],
    ),
  ],

  questions: [
    {
      ask: 'Escolha um gesto para o miniconto do faroleiro e diga em que palavra ele entra.',
      hint: 'Com outra história seria assim: em “a porta bateu, e ninguém entrou”, a mão poderia parar no ar depois de “bateu”. Ela mostra que alguém escuta. Experimente o seu gesto um pouco antes e um pouco depois da palavra. Em qual momento ele conta algo novo, em vez de repetir o texto?',
    },
    {
      ask: 'Escreva uma fala em que as palavras digam uma coisa e o corpo diga outra.',
      hint: 'Pense em alguém que afirma “pode demorar, não tenho pressa” e já está com a mão na maçaneta. Comece pela frase gentil. Depois ponha entre parênteses o que fazem as mãos, os pés ou os olhos. Se quem ler descobrir o sentimento escondido, os parênteses fizeram o trabalho deles.',
    },
  ],
});
