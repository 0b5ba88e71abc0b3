/*
 * Assembles the whole book from its parts and exports it as one definition. Topics, quizzes,
 * mascot phrases, skills and options come from sibling modules, and four sections group the twelve
 * topics in threes, each with its own quiz. The section ids tie the parts together: the same
 * strings key the symbols here and the local phrases in mascot.ts, and they appear in the mascot's
 * offer list in options.ts. Quiz modules export the same name, so each is renamed on import.
 */
import { book, lookOf } from '#book/write.ts';
import elementos from './01-textura-volume-e-direcao.ts';
import cordel from './02-cordel.ts';
import xilogravura from './03-xilogravura.ts';
import materiais from './04-materiais-que-falam.ts';
import landArt from './05-land-art.ts';
import ambiente from './06-arte-e-meio-ambiente.ts';
import fractais from './07-fractais.ts';
import computador from './08-imagens-do-computador.ts';
import danca from './09-danca-teatro-e-contemporanea.ts';
import povos from './10-povos-e-festas-da-floresta.ts';
import multissemiotica from './11-producao-multissemiotica.ts';
import mashup from './12-mashup.ts';
import { phrases, phrasesIn } from './mascot.ts';
import { options } from './options.ts';
import { quiz as quiz1 } from './quiz-bloco1.ts';
import { quiz as quiz2 } from './quiz-bloco2.ts';
import { quiz as quiz3 } from './quiz-bloco3.ts';
import { quiz as quiz4 } from './quiz-bloco4.ts';
import { skills } from './skills.ts';

/**
 * Topic order inside a section follows the numbered file names. The presentation promises four
 * blocks of three topics and five questions per quiz, so that text has to change if the structure
 * does. Renaming a section id means changing it in sectionSymbols, phrasesIn and the offer list
 * too, or those entries no longer match. The symbol strings are split on a single space: a doubled
 * space would add an empty entry, while splitting by character would break emoji made of several
 * code points, such as the scissors or the snowflake.
 */
export default book({
  finished: true,
  options,
  look: lookOf('arts', 'sun'),
  title: 'Artes',
  subtitle: 'Da tábua entalhada ao pixel: de que as imagens são feitas e o que elas fazem',
  grade: '2ª série',
  bimester: '1º bimestre',
  presentation: [
    'Este livro passa o tempo todo numa oficina. Há madeira, sucata, um computador velho, um pedaço de chão para dançar e uma janela que dá para a floresta. A professora se chama Zuleica, e o resto da turma vai aparecer conforme errar.',
    'São quatro blocos de três tópicos. Em cada tópico você lê, mexe em alguma coisa e responde no caderno. No fim do bloco há um **quiz** de cinco perguntas, que se responde uma vez só. Leia os textos dele com calma: quase sempre a resposta está no que eles fazem, e não no que dizem.',
  ],
  sections: [
    {
      id: 'bloco1',
      title: 'Elementos Visuais e Cordel',
      about: 'Um buriti que rola, seis versos e um nome ao contrário',
      topics: [elementos, cordel, xilogravura],
      quiz: quiz1,
    },
    {
      id: 'bloco2',
      title: 'Materiais e Ambiente',
      about: 'Tampinha, grama, gelo e um tronco que esteve lá',
      topics: [materiais, landArt, ambiente],
      quiz: quiz2,
    },
    {
      id: 'bloco3',
      title: 'Fractais, Pixels e Dança',
      about: 'A regra, o erro de propósito e o corpo que pergunta',
      topics: [fractais, computador, danca],
      quiz: quiz3,
    },
    {
      id: 'bloco4',
      title: 'Arte da Floresta e Mashup',
      about: 'De que povo é, em quantas linguagens e com licença de quem',
      topics: [povos, multissemiotica, mashup],
      quiz: quiz4,
    },
  ],
  skills,
  phrases,
  phrasesIn,
  symbols: '📜 🪶 ✂️ 🎭 📿 🌵 ⭐ 🔥 🌸 🎨 🖌️ 🌀 🎲 🌈 🎯 🪐 🦋 ✨ 🎪 💃'.split(' '),
  sectionSymbols: {
    bloco1: '🎨 📜 ✏️ 🖌️ 📐 🖼️ 🎭 🌀'.split(' '),
    bloco2: '🌿 ♻️ 🪵 🌍 🌱 🌊 🔥 🍃'.split(' '),
    bloco3: '💻 🔮 🌀 ❄️ 🎭 💃 🌸 🎞️ 🔢 ✨'.split(' '),
    bloco4:
      '🌿 🍃 🌱 🌳 🌲 🎋 🎍 🍀 🌺 🌸 🦜 🦋 🐍 🦎 🌙 ⭐ 🌊 🍂 🌵 🪶 🌾 🌴 🍁 🦅 🦚 🌼 🪸 🫧 💧 🌛'.split(
        ' ',
      ),
  },
  explanations: { right: '', wrong: 'Não.' },
});
