// What the ten topics of this book share: the forms of their games.
import { callout, order, sentenceLab, sortZones } from '#book/write.ts';
import { flash as flashGame } from './activities/flash/record.ts';
import { vocabulary } from './vocabulary.ts';

const voiceLang = 'en-US';

/** The review has the words of all topics. */
const wordsOf = (topic: number): Readonly<Record<string, string>> =>
  vocabulary[topic] ?? Object.assign({}, ...Object.values(vocabulary));

/** The topic's words before the game, to be touched and heard. */
export const words = (topic: number) =>
  callout(
    '🔤 As palavras deste tópico',
    Object.entries(wordsOf(topic))
      .map(([english, portuguese]) => `[[${english}|${portuguese}]]`)
      .join(' · '),
  );

export const flash = (topic: number) =>
  flashGame(`t${topic}`, {
    title: vocabulary[topic] ? '⚡ Três vidas' : '⚡ Três vidas e 110 palavras',
    voiceLang,
    words: wordsOf(topic),
  });

const advice: Readonly<Record<number, readonly [right: string, wrong: string]>> = {
  1: ['A frase está montada corretamente.', 'Reveja a ordem das palavras e tente de novo.'],
  7: [
    'O adjetivo está na posição certa, antes do substantivo.',
    'Lembre: em inglês, o adjetivo vem antes do substantivo.',
  ],
  9: [
    'A frase superlativa está montada corretamente.',
    'Lembre da estrutura: sujeito + verbo + the + superlativo.',
  ],
};

type Sentence = readonly [portuguese: string, english: string];

/** All words of the English sentence are there, mixed; she taps them in their order until it is right. */
export const build = (topic: number, ...sentences: readonly Sentence[]) =>
  sentenceLab(`t${topic}`, {
    title: '🧩 Monte em inglês',
    instruction: 'Toque nas palavras na ordem certa. Cada uma fala.',
    form: 'list',
    speaks: false,
    wordsLang: voiceLang,
    crown: false,
    words: {
      answer: 'Sua frase',
      right: '✅ Perfeito!',
      praise: advice[topic]![0],
      wrong: '❌ Ainda não está certo.',
      retry: advice[topic]![1],
      explain: '💡 Ver a estrutura',
    },
    rounds: sentences.map(([portuguese, english]) => ({
      source: `🇧🇷 ${portuguese}`,
      answer: english.split(' '),
    })),
  });

const years = '1607 · 1776 · por volta de 1920 · 1945 · 1997';

/** The same five events in topic 2 and in the review. */
export const timeline = (topic: 2 | 10) =>
  order(`t${topic}`, {
    title: topic === 2 ? '⏳ Quatro séculos em cinco linhas' : '⏳ A linha do tempo, de memória',
    instruction: 'Ponha os acontecimentos em ordem, do mais antigo ao mais novo.',
    items: [
      'Ingleses fundam Jamestown, sua primeira colônia a durar na América.',
      'Treze colônias da América do Norte se declaram independentes.',
      'O Império Britânico está perto do seu maior tamanho.',
      'Acaba a Segunda Guerra, e os Estados Unidos saem dela como potência.',
      'O Reino Unido devolve Hong Kong à China.',
    ],
    words:
      topic === 2
        ? {
            right: `✅ Perfeito! Essa é a ordem cronológica correta dos acontecimentos. ${years}`,
            wrong:
              '❌ Ainda não está na ordem certa. Reveja as datas de cada acontecimento e tente de novo.',
          }
        : {
            right: `✅ Perfeito! Essa é a ordem cronológica correta dos acontecimentos do bimestre. ${years}`,
            wrong: '❌ Ainda não está na ordem certa. Reveja as datas e tente de novo.',
          },
  });

interface Board {
  title: string;
  /** What is sorted, as in "Todos os 8 itens". */
  of: 'palavras' | 'nomes' | 'itens' | 'adjetivos';
  /** What she looks at again after a miss: "as datas". */
  what: string;
}

/** Groups with their items. She moves them until she asks for a check. */
export const board = (
  topic: number,
  { title, of, what }: Board,
  groups: Readonly<Record<string, readonly string[]>>,
) => {
  const all = of === 'palavras' ? ['Todas as', 'classificadas'] : ['Todos os', 'classificados'];
  return sortZones(`t${topic}`, {
    title,
    check: 'end',
    zones: Object.entries(groups).map(([label, items]) => ({ emoji: '📁', label, items })),
    words: {
      // Nothing placed is 0 right, too.
      empty: '',
      right: `✅ Perfeito! ${all[0]} {total} ${of} foram ${all[1]} corretamente.`,
      wrong: `📊 Você acertou {correct} de {total}. Reveja ${what} e tente de novo.`,
    },
  });
};
