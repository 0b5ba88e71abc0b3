/*
 * Assembles the ten lesson topics into one Spanish book, with its introduction, look, skills and
 * mascot phrases. Each imported topic goes through the lesson helper, which copies it, sets its
 * curiosities from the gossip stored under the topic's id, and hands the copy to chapter with a
 * summary and an optional group. The badge is added after chapter's result is spread, so it wins
 * over any badge already there. The non-null assertion only quiets the type checker: a topic id
 * with no phrasesIn entry throws as soon as this module loads, before any book exists.
 */
import { book, callout, chapter, lookOf, steps, type Topic } from '#book/write.ts';
import saudacoes from './01-saudacoes.ts';
import fonetica from './02-fonetica.ts';
import numeros from './03-numeros.ts';
import serEstar from './04-ser-estar.ts';
import adjetivos from './05-adjetivos.ts';
import artigos from './06-artigos.ts';
import verbosAr from './07-verbos-ar.ts';
import verbosErIr from './08-verbos-er-ir.ts';
import familia from './09-familia.ts';
import rotina from './10-rotina.ts';
import { phrases, phrasesIn } from './mascot.ts';
import { options } from './options.ts';
import { skills } from './skills.ts';

/** What he gossips on arrival can be heard after the lesson too. */
const lesson = (sign: string, topic: Topic, about: string, group?: string) => ({
  ...chapter({ ...topic, curiosities: phrasesIn[topic.id]!.gossip }, about, group),
  badge: sign,
});

/**
 * The order of sections is the order of the story, in which the introduction promises ten guests
 * over ten lessons, so adding, dropping or moving a lesson also touches that text and the
 * subtitle. A group name is passed only at the first, fourth and seventh lessons, where "Chegar",
 * "Descrever" and "Conviver" begin; moving one of those lessons takes its group name along. The
 * symbols string is split on single spaces, giving 12 entries and keeping emoji made of several
 * code points whole. A doubled space would add an empty entry.
 */
export default book({
  finished: true,
  options,
  look: lookOf('spanish', 'diamond'),
  title: 'Espanhol',
  subtitle: 'Dez hóspedes e uma rede',
  grade: '1ª série',
  bimester: '1º bimestre',
  presentation: [
    'Em Cobija, na Bolívia, a três ruas da ponte, fica o [[Hospedaje La Hamaca|Hospedaria A Rede.]]. A dona é doña Asunta. Quem cozinha é o filho dela, Genaro, e quem conserta a luz é a nora, Jovana, que nasceu em Brasiléia. A neta, Tarcila, sonha em duas línguas.',
    'Na recepção acaba de chegar Elmer, de Epitaciolândia. Ele jura que fala espanhol. Nas próximas dez aulas chegam dez hóspedes, cada um de um país, e Elmer vai descobrir que não fala. Ainda.',
    steps(
      '**Leia** a aula. As palavras pontilhadas falam quando você toca nelas, e mostram o que querem dizer.',
      '**Pratique**: monte frases, ache pares, escreva a palavra que falta. Pode errar à vontade.',
      '**Escreva** no caderno as três questões abertas. A dica mostra um jeito de começar.',
      '**Responda** ao quiz. Ele vale uma vez só.',
    ),
    callout(
      'Sem som?',
      'Tudo o que o livro fala está escrito. Leia em voz alta: você também é uma voz.',
    ),
  ],
  sections: [
    lesson('👋', saudacoes, 'Quem chega, a que horas e com quanta cerimônia', 'Chegar'),
    lesson('🤓', fonetica, 'Da letra ao som, e do som à letra'),
    lesson('🔢', numeros, 'Preços, datas e uma reserva no dia errado'),
    lesson('🤔', serEstar, 'O que uma coisa é, e como você a encontrou', 'Descrever'),
    lesson('🎨', adjetivos, 'Palavras que acham um chapéu, e palavras que o julgam'),
    lesson('📰', artigos, 'Um desconhecido entra, e na linha seguinte já é conhecido'),
    lesson('🗣️', verbosAr, 'O fim do verbo conta quem fala', 'Conviver'),
    lesson('✍️', verbosErIr, 'Bilhetes, avisos e um caderno de campo'),
    lesson('👨‍👩‍👧', familia, 'De quem é quem, e o que é de quem'),
    lesson('⏰', rotina, 'O dia de uns e o dia de outros'),
  ],
  skills,
  phrases,
  phrasesIn,
  symbols: '🇪🇸 🗣️ 📚 ✏️ 🌎 🎵 🌟 📖 🏫 🎯 🗺️ 🌍'.split(' '),
  explanations: { right: 'Isso!', wrong: 'Não.' },
});
