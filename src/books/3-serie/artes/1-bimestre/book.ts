/*
 * Assembles the ten art topics, the mascot's phrases, the behaviour options and the skill texts
 * into one value, the book, which is the default export. The topics come in through imports and
 * are wrapped with chapter, where each gets a line of narrative that lives here and not in the
 * topic itself. The order of the sections array follows the numbers of the topic files, and the
 * symbol sets are keyed in the same sequence, c01 to c10.
 */
import { book, chapter, lookOf } from '#book/write.ts';
import ecoarte from './01-ecoarte.ts';
import culturas from './02-culturas-regionais.ts';
import dancas from './03-dancas.ts';
import moda from './04-moda-sustentavel.ts';
import midias from './05-novas-midias.ts';
import design from './06-design-grafico.ts';
import marca from './07-desenhar-uma-marca.ts';
import corpo from './08-corpo-e-cena.ts';
import ia from './09-arte-ia-e-etica.ts';
import sintese from './10-sintese.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * The text and the lists have to agree. The presentation promises ten topics and five questions a
 * quiz, and one of the mascot's welcomes also says ten, so adding or dropping a section means
 * changing those sentences and the c01 to c10 sets too. The symbols are typed with one space
 * between them because split(' ') cuts at every space: 'a b' gives two entries, while a doubled
 * space would give an empty third one. Cutting at spaces also keeps whole those emoji that are
 * made of more than one code point.
 */
export default book({
  finished: true,
  options,
  look: lookOf('arts', 'waves'),
  title: 'Artes',
  subtitle: 'Dois ateliês, um caixote e o que se faz com as mãos',
  grade: '3ª série',
  bimester: '1º bimestre',
  presentation: [
    'Em Marechal Thaumaturgo há um ateliê numa fábrica de gelo que já não faz gelo. Todo mundo o chama de Gelo. Em Juazeiro do Norte, no Ceará, há outro, numa relojoaria que já não conserta relógio. Entre os dois viaja um caixote. Os ateliês foram inventados para este livro; os artistas que eles admiram, não.',
    'São dez tópicos. Em cada um há um texto, coisas para fazer, perguntas para o caderno e um **quiz** de cinco questões, que se responde uma vez só. Nada aqui precisa de celular nem de dinheiro. Um lápis ajuda.',
  ],
  sections: [
    chapter(ecoarte, 'Um monte de pedras que diminui'),
    chapter(culturas, 'O que veio no caixote, e o que não coube'),
    chapter(dancas, 'Um guarda-chuva, um pandeiro e um pedaço de papelão'),
    chapter(moda, 'A camisa conta a vida dela'),
    chapter(midias, 'Favor mexer na obra'),
    chapter(design, 'O aviso que ninguém leu'),
    chapter(marca, 'O que sobra quando se tira tudo'),
    chapter(corpo, 'O que se diz antes da primeira palavra'),
    chapter(ia, 'De quem é este traço?'),
    chapter(sintese, 'O caixote volta vazio'),
  ],
  skills,
  phrases,
  symbols: '🌿 ♻️ 💃 🌱 🎭 ✏️ 🖌️ 🎨 🌳 🍃 🌺 👗 🌍 🎵 🪗 ☂️'.split(' '),
  sectionSymbols: {
    c01: '🌱 ♻️ 🌿 🍃 🔬 🌺 💡 🌎 🎨 🏔️ 🌊 🧵'.split(' '),
    c02: '🗺️ 🪶 🏺 🎊 🌵 🏙️ 🎭 📚 🖌️ 🎨 🌍 🏛️'.split(' '),
    c03: '💃 🪗 🥁 ☂️ 🤸 🎵 🎶 👟 🎤 🕺 🎉 ✊'.split(' '),
    c04: '👗 🧵 🌿 ♻️ 🎨 ✂️ 🪡 🌺 💚 🍃 🌱 💫'.split(' '),
    c05: '🎬 🎮 🥽 📱 🤖 🎞️ 💾 🕹️ ✨ 🌐 🎨 💡'.split(' '),
    c06: '🎨 ✏️ 🖌️ 📐 🔤 🏷️ 🎭 ⬜ ⚡ 🖥️ 🎯 💡'.split(' '),
    c07: '✏️ 📐 🖊️ 🔷 🔶 ⬡ 📏 🎯 🖥️ 💡 🔤 ⚡'.split(' '),
    c08: '🎭 💃 🕺 🤸 🙌 👐 💫 🎪 🌟 ✨ 🫶 🎶'.split(' '),
    c09: '🤖 💻 📱 🌐 🔐 ⚖️ 🧠 💡 🔗 📡 ✨ 🛡️'.split(' '),
    c10: '⭐ 🏆 🎓 🌟 ✨ 📝 🌿 🎨 💪 🔝 📚 💫'.split(' '),
  },
  explanations: { right: '', wrong: '' },
});
