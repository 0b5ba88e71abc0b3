/*
 * Puts the whole book together as one value: texts of the cover and presentation, the ten chapters
 * in reading order, and the symbols. Behaviour, skills and mascot lines come from their own files
 * and are only passed through here. The chapters' order carries meaning elsewhere: topics go by t1
 * to t10 in the section symbols, and options.ts numbers its reading dots up to ten. Adding or
 * moving a chapter therefore means going through those places too, and through the review's
 * summary, which speaks of nine topics.
 */
import { book, callout, chapter, lookOf, steps } from '#book/write.ts';
import parecidos from './01-parecidos.ts';
import comparar from './02-comparar.ts';
import serEstarHay from './03-ser-estar-hay.ts';
import argumentos from './04-argumentos.ts';
import futuro from './05-futuro.ts';
import projeto from './06-projeto-de-vida.ts';
import variedades from './07-variedades.ts';
import falsosAmigos from './08-falsos-amigos.ts';
import apresentacao from './09-apresentacao.ts';
import revisao from './10-revisao.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/**
 * The symbol lists are split at single spaces, so a doubled space would add an empty symbol. The
 * [[phrase|help]] in the presentation is written by hand in the form that card() in pieces.ts
 * builds, so that function's check for three sentences does not run on it. The promise that a
 * right answer pays once is kept by award() in the points rules.
 */
export default book({
  finished: true,
  options,
  look: lookOf('spanish', 'waves'),
  title: 'Espanhol',
  subtitle: 'O caderno que cruza a ponte',
  grade: '8º e 9º anos',
  bimester: '3º bimestre',
  presentation: [
    'Duas turmas combinaram uma coisa: uma de Assis Brasil, no Acre, e outra de Iñapari, no Peru. Toda sexta-feira, um caderno de capa dura atravessa a ponte. Quem o recebe lê, responde, discorda e manda de volta. [[¿Te animas?|Topa? Animarse a algo é criar coragem para aquilo.]]',
    'Este livro ensina o que um caderno desses pede: comparar sem ofender, descrever, convencer, contar planos, entender outros sotaques e, no fim, falar diante de todos. No caminho, ele para em outros países.',
    steps(
      '**Leia** o conteúdo. As frases pontilhadas falam quando você toca nelas.',
      '**Jogue** na aba Interativa. Cada acerto vale pontos, uma vez só.',
      '**Escreva** no seu caderno as atividades. A dica mostra um jeito de começar.',
      '**Responda** ao quiz e salve o resultado.',
    ),
    callout(
      'Palavra que falta?',
      'O tradutor fica no alto da página. Sem internet, ele responde com as palavras deste livro.',
    ),
  ],
  sections: [
    chapter(parecidos, 'Dizer em que duas coisas se parecem, e em que não', 'Comparar e descrever'),
    chapter(comparar, 'Comparativos, superlativos e quem escolhe a régua'),
    chapter(serEstarHay, 'Ser, estar e hay, no sítio e na rua'),
    chapter(argumentos, 'Conectores que somam, opõem e concluem', 'Convencer e planejar'),
    chapter(futuro, 'Planos, previsões, promessas e palpites'),
    chapter(projeto, 'Curto, médio e longo prazo'),
    chapter(variedades, 'Vos, tú, o s e o z: de onde vem quem fala', 'Entender e falar'),
    chapter(falsosAmigos, 'Palavras que parecem nossas'),
    chapter(apresentacao, 'Uma apresentação oral, da primeira pausa à última'),
    chapter(revisao, 'Os nove tópicos em vinte questões', 'Para fechar'),
  ],
  skills,
  phrases,
  symbols: '🌾 🏞️ 🐄 🌿 🏙️ 🚌 📚 💬 🗺️ 🔮 🚀 📝 🌉 🦋 🌻 🏘️ ⏳ 🎯 🦜 ☀️'.split(' '),
  sectionSymbols: {
    t1: '🌎 🤝 🗺️'.split(' '),
    t2: '⚖️ 📏 🏆'.split(' '),
    t3: '🌾 🏙️ 🐄'.split(' '),
    t4: '🍃 🚦 💭'.split(' '),
    t5: '🔮 🚀 ⏳'.split(' '),
    t6: '🎯 🌱 🛤️'.split(' '),
    t7: '🗣️ 🌍 🎶'.split(' '),
    t8: '🌉 🤝 💬'.split(' '),
    t9: '🎤 🎭 📣'.split(' '),
    t10: '📝 ⭐ 🏁'.split(' '),
  },
  explanations: { right: 'Correto!', wrong: 'Não.' },
});
