import { book, chapter, lookOf } from '#book/write.ts';
import conflito from './01-conflito.ts';
import sul from './02-sul-global.ts';
import escuta from './03-escuta.ts';
import mediacao from './04-mediacao.ts';
import diplomacia from './05-diplomacia.ts';
import desigualdades from './06-desigualdades.ts';
import minorias from './07-minorias.ts';
import saberes from './08-saberes.ts';
import movimentos from './09-movimentos.ts';
import antirracismo from './10-antirracismo.ts';
import { click, phrases } from './mascot.ts';
import { options } from './options.ts';

const skills = {
  CHSOA2C1:
    'Analisar um conflito por sua história, sua cultura e suas disputas de riqueza e de poder, com atenção aos países do Sul Global.',
  CHSOA2C2:
    'Conhecer as próprias reações, escutar com empatia e argumentar para chegar a acordos que todos possam aceitar.',
  CHSOA2C3:
    'Mediar conflitos e resolver problemas em grupo, com projetos que aprendem com a diplomacia entre os países.',
  CHSOA2C4:
    'Avaliar como uma decisão negociada atinge cada grupo, inclusive os que não foram chamados para negociar.',
  CHSOA3C1:
    'Explicar como as desigualdades se formaram ao longo da história e como continuam a excluir as minorias.',
  CHSOA3C2:
    'Reconhecer o valor dos conhecimentos de indígenas, quilombolas e outras comunidades tradicionais.',
  CHSOA3C3:
    'Identificar o que os movimentos sociais e os grupos marginalizados conquistaram para toda a sociedade.',
  CHSOA3C4:
    'Agir contra o racismo e a favor dos direitos humanos e da diversidade, a começar pelo que se aprende na escola.',
};

export default book({
  finished: true,
  options,
  look: lookOf('humanities', 'vine'),
  title: 'Trilhas de Ciências Humanas',
  subtitle: 'Missão liberdade: conflitos, acordos e direitos',
  grade: '1ª série',
  bimester: '2º bimestre',
  presentation: [
    'O Prof. Velmo se promoveu a oficial e convocou você para dez missões de paz. Nas cinco primeiras, você aprende a entender uma briga e a ajudar a resolvê-la, seja entre vizinhos, seja entre países. Nas outras cinco, descobre por que nem todos chegam à mesa com a mesma força, e o que já se fez para mudar isso.',
    'Este livro não tem quiz. Cada missão traz casos para pensar, uma enquete para discutir com a turma e uma tarefa para o caderno. As barras da enquete são sorteadas: para saber o que a turma pensa, contem as mãos levantadas. A última missão termina com um plano seu para a escola.',
  ],
  sections: [
    chapter(conflito, 'Um igarapé, dois vizinhos e três violências', 'Conflitos e mediação'),
    chapter(sul, 'O que há por trás das guerras do noticiário'),
    chapter(escuta, 'Como discordar sem perder o amigo'),
    chapter(mediacao, 'Ajudar sem decidir pelos outros'),
    chapter(diplomacia, 'Do Tratado de Petrópolis à ONU'),
    chapter(
      desigualdades,
      'Por que a largada não é a mesma para todos',
      'Desigualdades e direitos',
    ),
    chapter(minorias, 'O que nenhuma maioria pode tirar'),
    chapter(saberes, 'A tecnologia que mora na casa de farinha'),
    chapter(movimentos, 'Dos empates às leis'),
    chapter(antirracismo, 'Quem aparece no livro, e o que fazer a respeito'),
  ],
  skills: Object.fromEntries(
    Object.entries(skills).map(([label, desc]) => [label, { label, desc }]),
  ),
  phrases: { ...phrases, click },
  symbols: '🕊️ ⚖️ 🤝 🌍 ✊ 📜 🗳️ 🏛️ 🌿 📣 🎖️ 🧭 🔓 💬 🌳 📚 🛶 ⭐'.split(' '),
  sectionSymbols: {
    c01: '⚡ 💧 🐟 🕊️ 🏡 🌳 🔥 🤝'.split(' '),
    c02: '🌍 🗺️ ⛏️ 🧭 🛢️ 🚢 📰 💎'.split(' '),
    c03: '👂 💬 🦒 💭 🤫 💛 🌬️ 🤝'.split(' '),
    c04: '🤝 ⚖️ 🌱 📝 ☕ 🔑 🧩 🌉'.split(' '),
    c05: '📜 🌐 🖋️ 🚂 🕊️ 🛶 🗺️ 📨'.split(' '),
    c06: '📊 ⚖️ 📦 🏠 🎒 🍞 👟 📉'.split(' '),
    c07: '♿ 🌈 📜 🔓 🗳️ 🕯️ 🤟 ✊'.split(' '),
    c08: '🌿 🛶 🌰 🥁 🏹 🐢 🍃 🔥'.split(' '),
    c09: '✊ 🌳 📣 🌼 👥 📻 🌱 📜'.split(' '),
    c10: '📚 ✊🏿 🏫 ✏️ 🎶 👑 🥁 🌍'.split(' '),
  },
  explanations: { right: '', wrong: '' },
});
