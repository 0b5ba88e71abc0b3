/*
 * The whole book is assembled here from parts defined elsewhere: ten topic modules, the mascot's
 * lines, the skills and the display options. Each topic passes through a chapter call that adds
 * its summary line, and the list of chapters goes into a single book call whose result is the
 * default export. The parts are tied together by topic ids and not by references, so the options
 * and the mascot lines find a topic only if the ids agree. An extra topic therefore needs an
 * import and a chapter here, a higher count in the options, and its own entry among the mascot's
 * lines.
 */
import { book, callout, chapter, lookOf, steps } from '#book/write.ts';
import estrategias from './01-estrategias.ts';
import organizacao from './02-organizacao.ts';
import cognatos from './03-cognatos.ts';
import generos from './04-generos.ts';
import contexto from './05-contexto.ts';
import finalidade from './06-finalidade.ts';
import pronomes from './07-pronomes.ts';
import toBe from './08-to-be.ts';
import revisao from './09-revisao.ts';
import avaliacao from './10-avaliacao.ts';
import { phrases, phrasesIn } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * The order of the sections is the reading order, and the presentation leans on it: the blue
 * envelope comes loose a piece per topic and is read in full in the ninth, just before the
 * assessment. The third chapter argument appears only at topics 1, 4, 7 and 9; the topics between
 * them are passed without one. The symbols are split on spaces and not per character, because a
 * flag such as 🇬🇧 or an emoji with a variation selector such as ✏️ spans several code units and
 * would break apart. The letters A, B and C thus become three separate symbols.
 */
export default book({
  finished: true,
  options,
  look: lookOf('english', 'waves'),
  title: 'Inglês',
  subtitle: 'A gaveta das cartas perdidas',
  grade: '1ª série',
  bimester: '1º bimestre',
  presentation: [
    'No correio de Porto Acre há uma gaveta que ninguém abre. Nela dorme tudo o que chegou em inglês e não achou dono: cartas, avisos, um jornal, uma caixa amassada. Dona Nonata cuida do balcão desde os vinte anos. Não lê inglês, e carta ela não joga fora.',
    'Neste bimestre, Kauane e Jucimar vão esvaziar a gaveta, e você vai com eles. No fundo há um envelope azul, molhado em 1998, endereçado assim: [[To the girl with the green umbrella|Para a moça do guarda-chuva verde.]]. A cada tópico, um pedaço dele se solta.',
    steps(
      '**Leia** o conteúdo. As palavras pontilhadas falam e mostram o que querem dizer quando você toca nelas.',
      '**Jogue** quantas vezes quiser. Errar ali não custa nada.',
      '**Monte** as frases do laboratório e escreva as atividades no caderno.',
      '**Responda** ao quiz e salve o resultado.',
    ),
    callout(
      'Sem som ou sem internet?',
      'Tudo o que o livro fala também está escrito. E o tradutor, no alto da página, sabe de cor as palavras marcadas.',
    ),
  ],
  sections: [
    chapter(estrategias, 'Achar o que importa antes de saber todas as palavras', 'Abrir o texto'),
    chapter(organizacao, 'Parágrafos, conectivos e quatro folhas no chão'),
    chapter(cognatos, 'Palavras que parecem nossas, e o que a página mostra'),
    chapter(generos, 'Reconhecer um texto pelo jeito dele', 'Saber com quem se fala'),
    chapter(contexto, 'Quem escreveu, para quem, onde, quando e por quê'),
    chapter(finalidade, 'O mesmo pedido, do juiz ao melhor amigo'),
    chapter(pronomes, 'Quem é she? E de quem é o barco?', 'Dizer quem é quem'),
    chapter(toBe, 'Am, is, are, e o que já foi: was, were'),
    chapter(revisao, 'A carta azul, do começo ao fim', 'Para fechar'),
    chapter(avaliacao, 'Aquecimento e vinte questões'),
  ],
  skills,
  phrases,
  phrasesIn,
  symbols: '📚 📝 🌍 🔤 💬 📖 ✏️ 🔑 🌐 🗣️ 🎓 🔍 A B C 🇬🇧 💡 🎯 🏆 📰'.split(' '),
  explanations: { right: 'Correto!', wrong: 'Errado.' },
});
