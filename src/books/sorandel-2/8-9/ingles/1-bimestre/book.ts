/*
 * Puts the whole English book together in a single call: ten topics, the settings, the skills and
 * the mascot's phrases come in as finished values, and the titles and the introduction are written
 * here. The order of the sections is set by the list and not by the numbers in the imported paths,
 * so the two have to be kept in step by hand.
 */
import { book, callout, chapter, lookOf, steps } from '#book/write.ts';
import lingua from './01-lingua-do-mundo.ts';
import espalhou from './02-como-se-espalhou.ts';
import ciencia from './03-ciencia-economia-politica.ts';
import artes from './04-artes.ts';
import festas from './05-festas.ts';
import daquiEDeLa from './06-festas-daqui-e-de-la.ts';
import adjetivos from './07-adjetivos.ts';
import comparativo from './08-comparativo.ts';
import superlativo from './09-superlativo.ts';
import revisao from './10-revisao.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * Several parts here lean on other modules. The ten chapters match the count of ten in the reading
 * dots of options.ts, and its exception for t10 concerns the last one. The introduction promises
 * three lives, the number fixed in the game's play.ts. Double brackets hold English before the bar
 * and Portuguese after it, the form pieces.ts also builds. Four chapters, the first, fourth,
 * seventh and tenth, carry a third string. The symbols are cut at single spaces, so an entry
 * cannot contain one, and a double space would add an empty entry; the line gives 19.
 */
export default book({
  finished: true,
  options,
  look: lookOf('english', 'sun'),
  title: 'Inglês',
  subtitle: 'O varal que fala inglês',
  grade: '8º e 9º anos',
  bimester: '1º bimestre',
  presentation: [
    'No bazar de Porto Acre há um varal comprido, e metade das camisetas dele fala inglês. Ninguém sabe o que elas dizem. Quem compra escolhe pela cor.',
    'Ravena, de 13 anos, e Maiquel, de 14, resolveram ler o varal inteiro antes da festa de junho. Você vai com eles. Cada tópico tira uma peça do pregador, e cada peça conta de onde veio: um navio, um congresso de sapos, um show em Barbados. [[Ready?|Pronto(a)?]]',
    steps(
      '**Leia** o conteúdo. As palavras pontilhadas falam e dizem o que significam.',
      '**Jogue** com três vidas. Acabaram? Comece de novo.',
      '**Escreva** no caderno as respostas das atividades.',
      '**Responda** ao quiz e salve. Ele vale uma vez só.',
    ),
    callout(
      'Nunca estudou inglês?',
      'Comece pelo começo mesmo assim. Você já sabe mais do que pensa: *play, short, delivery, shopping*. Sem som no aparelho, tudo também está escrito.',
    ),
  ],
  sections: [
    chapter(lingua, 'Quem fala, com quem e com que sotaque', 'Uma língua de muita gente'),
    chapter(espalhou, 'Uma etiqueta, quatro séculos e muitos navios'),
    chapter(ciencia, 'Sapos, dinheiro e votos em inglês'),
    chapter(artes, 'Do verso de rua ao palco de quatro séculos', 'O que se canta e se festeja'),
    chapter(festas, 'Abóboras, perus, fogueiras e um casaco'),
    chapter(daquiEDeLa, 'O que se parece, o que engana'),
    chapter(adjetivos, 'Dizer como as coisas são', 'Descrever e comparar'),
    chapter(comparativo, 'Maior, melhor, mais molhado'),
    chapter(superlativo, 'O recorde de todas as coisas'),
    chapter(revisao, 'O varal inteiro e vinte questões', 'Para fechar'),
  ],
  skills,
  phrases,
  symbols: '🇬🇧 👑 🎡 🏰 🚌 ☕ 🎸 🎬 📚 🎭 💂 🌍 🕰️ ☔ Hi Hello the A B'.split(' '),
  explanations: { right: 'Correto!', wrong: 'Incorreto.' },
});
