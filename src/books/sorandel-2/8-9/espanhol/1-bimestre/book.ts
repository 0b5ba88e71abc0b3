/*
 * Assembles the whole book into one default export: the opening text, nine chapters, and the
 * skills, phrases and options kept in neighbouring modules. Each chapter comes in as a default
 * import and is wrapped by `chapter` with a subtitle written here, so subtitles are changed in
 * this module and not beside the chapter's content. The order of `sections` follows the number
 * prefixes of the imported paths.
 */
import { book, chapter, lookOf, steps } from '#book/write.ts';
import mundo from './01-espanhol-no-mundo.ts';
import formacao from './02-formacao-e-expansao.ts';
import mercosul from './03-brasil-e-mercosul.ts';
import comunicacao from './04-comunicacao-intercultural.ts';
import vizinhos from './05-bolivia-e-peru.ts';
import artes from './06-artes-e-patrimonio.ts';
import escritores from './07-escritores.ts';
import adjetivos from './08-adjetivos.ts';
import revisao from './09-revisao.ts';
import { phrases, phrasesIn } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * Four of the nine `chapter` calls pass a third text, the first, third, sixth and last, so moving
 * a chapter may also mean moving that text. The last subtitle promises “vinte questões”, a count
 * typed by hand that has to follow the questions. `symbols` is split on single spaces, which keeps
 * emoji made of several code points whole and gives sixteen entries; a doubled space would add an
 * empty one.
 */
export default book({
  finished: true,
  options,
  look: lookOf('spanish', 'sun'),
  title: 'Espanhol',
  subtitle: 'A língua do outro lado da ponte',
  grade: '8º e 9º anos',
  bimester: '1º bimestre',
  presentation: [
    '[[¡Hola!|Olá!]] Para muitos brasileiros, o espanhol é língua de novela e de canção. Para quem vive no Acre, é a língua do vizinho. Neste bimestre você descobre de onde ela veio, quem a fala e o que se canta, se cozinha e se escreve com ela.',
    steps(
      '**Leia** o texto e explore as abas. Toque nas palavras pontilhadas para ouvi-las.',
      '**Jogue**: monte frases, ache pares, adivinhe. Pode errar à vontade.',
      '**Escreva** no caderno as respostas das questões.',
      '**Responda ao quiz** e salve o resultado. Ele vale uma vez só.',
    ),
    'Se o seu aparelho não tiver voz em espanhol, tudo funciona do mesmo jeito, só que em silêncio. [[¡Vamos a empezar!|Vamos começar!]]',
  ],
  sections: [
    chapter(mundo, 'Quem fala, onde e com que sotaque', 'A língua'),
    chapter(formacao, 'Dos romanos e dos árabes até a América'),
    chapter(mercosul, 'Sete vizinhos e um mercado comum', 'Os vizinhos'),
    chapter(comunicacao, 'O que o dicionário não ensina'),
    chapter(vizinhos, 'Danças, sabores e festas, da floresta aos Andes'),
    chapter(artes, 'Música, pintura, cinema e patrimônio', 'Artes e palavras'),
    chapter(escritores, 'De Dom Quixote a Macondo'),
    chapter(adjetivos, 'Descrever, comparar e fugir dos falsos amigos'),
    chapter(revisao, 'O mapa do bimestre e vinte questões', 'Para fechar'),
  ],
  skills,
  phrases,
  phrasesIn,
  symbols: '🌍 🌎 🌏 🗺️ ✈️ 📚 🎵 💃 🦜 ⚽ 🌮 🎭 🏛️ 🌺 🎸 📖'.split(' '),
  explanations: { right: 'Correto!', wrong: 'Não.' },
});
