/*
 * Assembles the whole book from its parts: nineteen topic modules, the presentation, the options,
 * the skills and the mascot's phrases all meet in one `book` call, whose result is the default
 * export. Each topic brings its own content, while its tagline and its place in the book are given
 * here through `chapter`. Import order has no effect on the reading order, which comes from the
 * `sections` array alone.
 */
import { book, chapter, lookOf } from '#book/write.ts';
import coerencia from './01-coerencia.ts';
import coesao from './02-coesao.ts';
import relacoes from './03-relacoes-logicas.ts';
import gramaticas from './04-gramaticas.ts';
import variacao from './05-variacao.ts';
import preconceito from './06-preconceito-linguistico.ts';
import teatro from './07-texto-dramatico.ts';
import fontes from './08-fontes-confiaveis.ts';
import ciencia from './09-divulgacao-cientifica.ts';
import curadoria from './10-curadoria.ts';
import barroco from './11-barroco.ts';
import arcadismo from './12-arcadismo.ts';
import intertextos from './13-intertextualidade.ts';
import artes from './14-literatura-e-outras-artes.ts';
import citacao from './15-uso-de-fontes.ts';
import artigo from './16-artigo-de-divulgacao.ts';
import reescrita from './17-revisao-de-texto.ts';
import enem from './18-redacao-do-enem.ts';
import revisao from './19-revisao-do-bimestre.ts';
import { phrases } from './mascot.ts';
import { options } from './options.ts';
import { presentation } from './presentation.ts';
import { skills } from './skills.ts';

/**
 * A third argument to `chapter` names the part of the book that starts there; chapters without one
 * carry on the part before. Parts therefore start at chapters 1, 4, 8, 11, 15 and 19, and the keys
 * of `sectionSymbols` repeat the first five as `c01`, `c04`, `c08`, `c11` and `c15`. Moving the
 * start of a part means changing its key as well; the closing part has no set of its own. The
 * symbol strings are split on single spaces, which keeps emoji made of several code units whole,
 * but a doubled space would add an empty symbol.
 */
export default book({
  finished: true,
  options,
  look: lookOf('portuguese', 'sun'),
  title: 'Língua Portuguesa',
  subtitle: 'A costura do texto, as vozes do Brasil e os poetas da colônia',
  grade: '1ª série',
  bimester: '2º bimestre',
  presentation,
  sections: [
    chapter(coerencia, 'O que separa um texto de um monte de frases', 'A costura do texto'),
    chapter(coesao, 'Retomar sem repetir, ligar sem confundir'),
    chapter(relacoes, 'Causa, tese, solução: o esqueleto das ideias'),
    chapter(gramaticas, 'A língua dos manuais e a língua do almoço', 'A língua e suas vozes'),
    chapter(variacao, 'Macaxeira, aipim, mandioca'),
    chapter(preconceito, 'Quando o alvo do riso é quem fala'),
    chapter(teatro, 'Uma história contada só com falas e gestos'),
    chapter(fontes, 'O que perguntar antes de repassar', 'Pesquisa e ciência'),
    chapter(ciencia, 'Do laboratório para a conversa de todo mundo'),
    chapter(curadoria, 'Recortar, comparar e fichar'),
    chapter(barroco, 'Gregório, Vieira e um mundo dividido', 'A literatura da colônia'),
    chapter(arcadismo, 'Pastores de mentira, conspiração de verdade'),
    chapter(intertextos, 'Do soneto ao meme, ninguém escreve sozinho'),
    chapter(artes, 'A palavra vira pedra, canção e filme'),
    chapter(citacao, 'Como trazer a voz dos outros para o seu texto', 'Oficina de escrita'),
    chapter(artigo, 'Explique um porquê a quem nunca pensou nele'),
    chapter(reescrita, 'Ler o próprio texto com olhos de estranho'),
    chapter(enem, 'Tese, argumentos e proposta em trinta linhas'),
    chapter(revisao, 'Dezoito tópicos em poucas telas', 'Para fechar'),
  ],
  skills,
  phrases,
  symbols: '📜 🕯️ ✒️ 📖 ⛵ 🏛️ 🌿 ⚖️ 🔮 🎭 🗺️ 🪶 🕊️ ⚓ 👑 🌙'.split(' '),
  sectionSymbols: {
    c01: '🧵 🔗 💬 📝 🔤 📌 🔄 📖'.split(' '),
    c04: '🗣️ 🌎 🎤 🏘️ ⚖️ 🔤 💬 🌿'.split(' '),
    c08: '🔬 📚 🔍 💡 📰 🗂️ 🖥️ 📋'.split(' '),
    c11: '🕯️ 📜 ✒️ 🏛️ 🌿 🪶 ⛪ 🗺️'.split(' '),
    c15: '✍️ 📝 🖊️ 💡 📖 🌟 🔄 📋'.split(' '),
  },
  explanations: { right: 'Correto!', wrong: 'Incorreto.' },
});
