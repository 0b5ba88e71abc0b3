// The book's two calculators. Both are for comparing and talking, and neither measures anybody.
import { calculator } from './activities/calculator/record.ts';

/**
 * Shared by three inputs of the first calculator, from least to most. The order carries the score,
 * so a new answer must go in its place by strength, and a fourth one would raise the highest
 * possible total above 100.
 */
const often = ['Nunca', 'Às vezes', 'Sempre'];

/**
 * The weights are chosen to fill 100 exactly: 12 hours at 40/12 give 40, and three answers of
 * "Sempre" give 20 each when the options count from 0. Someone with 6 hours and "Às vezes" three
 * times gets 20 + 30 = 50, which lies between 30 and 60 and reads as "Moderado". Changing a
 * weight, the 12 hours or the number of inputs means working out `most` and the four thresholds
 * again, and the "/100" written in each title.
 */
export const exposure = calculator('impacto', {
  title: 'Calculadora do impacto',
  instruction: 'Só você vê. É um começo de conversa, e não um diagnóstico.',
  inputs: [
    { label: 'Horas por dia nas redes', times: 40 / 12, to: 12, start: 3, unit: 'h' },
    { label: 'Uso o celular na cama, à noite', times: 10, options: often },
    { label: 'Sinto ansiedade sem ele', times: 10, options: often },
    { label: 'Comparo minha vida com a dos outros', times: 10, options: often },
  ],
  most: 100,
  readings: [
    {
      from: 0,
      title: 'Seu índice de exposição digital: {result}/100 · Baixo',
      colour: '#10b981',
      text: 'Você tem uma relação bastante saudável com as redes sociais! 💡 **Dica:** Continue assim! Mantenha o equilíbrio e inspire quem está ao redor.',
    },
    {
      from: 30,
      title: 'Seu índice de exposição digital: {result}/100 · Moderado',
      colour: '#f59e0b',
      text: 'Há sinais de que o uso das redes começa a afetar algumas áreas da sua vida. 💡 **Dica:** Experimente 30 minutos sem celular antes de dormir por uma semana. Veja como se sente.',
    },
    {
      from: 60,
      title: 'Seu índice de exposição digital: {result}/100 · Alto',
      colour: '#ef4444',
      text: 'As redes ocupam muito espaço no seu dia, e talvez no seu sono e no seu humor também. Só você pode dizer se isso incomoda. 💡 **Dica:** Experimente um "detox digital" de 24h. Depois, estabeleça horários fixos para usar o celular.',
    },
    {
      from: 80,
      title: 'Seu índice de exposição digital: {result}/100 · Muito Alto',
      colour: '#7f1d1d',
      text: 'Suas respostas mostram muitas horas de rede e algum desconforto com elas. Este número não diz se você tem um problema de saúde; uma conversa ajuda a entender. 💡 **Dica:** Conversar com um psicólogo ou conselheiro escolar pode ser muito útil. Não é fraqueza — é autocuidado.',
    },
  ],
});

/**
 * The weights are grams, and the instruction repeats them in prose, so both must change together.
 * The starting values give 36 + 157 + 2 × 50 = 293 g a day. From that come the named values, whose
 * keys must match the braces in the texts: 293 × 5 = 1465 searches, because 1 g is five times 0.2
 * g; 293 × 30 / 1000 = 8.79 kg in a month of 30 days; and 8.79 / 21 = 0.42 of a tree, which rounds
 * up to one "muda". With every control at its end the day comes to 4316 g and the trees to seven.
 */
export const footprint = calculator('pegada', {
  title: 'Sua pegada digital de hoje',
  instruction:
    'Mexa nos controles e compare. Tudo aqui é estimativa: 36 g por hora de streaming, 157 g por hora de chamada de vídeo, 50 g por e-mail com anexo grande.',
  inputs: [
    { label: 'Horas de streaming', times: 36, to: 12, step: 0.5, start: 1, unit: 'h' },
    { label: 'Horas de chamada de vídeo', times: 157, to: 12, step: 0.5, start: 1, unit: 'h' },
    { label: 'E-mails com anexo grande', times: 50, to: 40, start: 2 },
  ],
  readings: [
    {
      from: 0,
      title: '{result} g de CO₂/dia',
      text: 'como fazer {buscas} pesquisas na internet, a 0,2 g cada uma',
    },
  ],
  more: 'Em um mês: ~{kg} kg de CO₂. Isso equivale a plantar {mudas} de árvore para compensar, se cada uma, já crescida, absorver 21 kg por ano.',
  values: {
    buscas: { times: 5 },
    kg: { times: 30 / 1000, digits: 2 },
    mudas: { times: 30 / 1000 / 21, up: true, of: ['muda', 'mudas'] },
  },
});
