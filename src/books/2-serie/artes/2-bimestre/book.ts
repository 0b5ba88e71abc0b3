/*
 * Assembles the arts book for one bimester into a single value and exports it as the default. Ten
 * topic modules arrive as default imports and are wrapped by `chapter` with a teaser line, while
 * settings, skills and mascot phrases come ready made from sibling modules. The data flows one
 * way, from those modules into `book`.
 */
import { book, chapter, lookOf } from '#book/write.ts';
import sociedade from './01-arte-e-sociedade.ts';
import direitos from './02-direitos-da-crianca.ts';
import jogos from './03-jogos-teatrais.ts';
import coral from './04-canto-coral.ts';
import danca from './05-generos-de-danca.ts';
import mimica from './06-mimica.ts';
import latinas from './07-dancas-latinas.ts';
import curadoria from './08-curadoria.ts';
import direitosHumanos from './09-direitos-humanos.ts';
import revisao from './10-revisao-final.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * The order of `sections` is the reading order, and it follows the numbers in the imported file
 * names. The presentation promises ten topics in words, so adding or dropping a chapter means
 * editing that sentence and the `c01` to `c10` dots in `options.ts` too. Four chapters pass a
 * third text, at positions 1, 3, 7 and 10; the rest leave it out. `symbols` is split on single
 * spaces into 14 entries, so a doubled space would add an empty one.
 */
export default book({
  finished: true,
  options,
  look: lookOf('arts', 'diamond'),
  title: 'Artes',
  subtitle: 'Quem sobe ao palco, quem canta junto e quem ficou olhando da porta',
  grade: '2ª série',
  bimester: '2º bimestre',
  presentation: [
    'Em Feijó existe um grupo de teatro chamado Toalha de Mesa. O nome vem da primeira cortina. Ele foi inventado para este livro, e você vai encontrá-lo em quase todos os tópicos, quase sempre atrasado para o ensaio.',
    'São dez tópicos. Em cada um há um texto, jogos, sete perguntas para o caderno, uma página só sua e um **quiz** de dez perguntas, que se responde uma vez. Leia com calma o texto de cada pergunta: é nele que a resposta mora. Todas as danças e todos os jogos podem ser feitos sentado.',
  ],
  sections: [
    chapter(sociedade, 'Um quadro com duas datas e uma cadeira vazia', 'Olhar em volta'),
    chapter(direitos, 'O menino mais famoso do cinema procura o seu dinheiro'),
    chapter(jogos, 'Uma corda que não existe e um peixe com febre', 'Entrar em cena'),
    chapter(coral, 'Trezentas mil vozes num campo e um prédio de quatro andares'),
    chapter(danca, 'O que se descobre olhando só para os pés'),
    chapter(mimica, 'Uma porta que não existe, e que emperra'),
    chapter(latinas, 'Um rádio passa a fronteira sem documento', 'Abrir a roda'),
    chapter(curadoria, 'Doze cadeiras emprestadas começam a conversar'),
    chapter(direitosHumanos, 'Sete degraus e um ingresso'),
    chapter(revisao, 'Vinte minutos para a estreia, e a lista molhou', 'Última noite'),
  ],
  skills,
  phrases,
  symbols: '🎭 🎨 🎶 💃 🕺 🥁 🖼️ ✨ 🎤 🎟️ 🌟 🎵 🩰 🎬'.split(' '),
  explanations: { right: '', wrong: '' },
});
