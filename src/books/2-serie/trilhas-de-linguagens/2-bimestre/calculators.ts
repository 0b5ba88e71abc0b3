// The book's two calculators. Both are for comparing and talking, and neither measures anybody.
import { calculator } from './activities/calculator/record.ts';

const often = ['Quase nunca', 'Às vezes', 'Quase sempre'];

export const exposure = calculator('impacto', {
  title: 'Calculadora do impacto',
  instruction: 'Só você vê. É um começo de conversa, e não um diagnóstico.',
  inputs: [
    { label: 'Horas por dia nas redes', times: 40 / 12, to: 12, start: 3, unit: 'h' },
    { label: 'Uso o celular na cama, à noite', times: 10, options: often },
    { label: 'Fico ansioso(a) sem ele', times: 10, options: often },
    { label: 'Comparo minha vida com a dos outros', times: 10, options: often },
  ],
  most: 100,
  readings: [
    {
      from: 0,
      title: '{result}/100 · Baixo',
      text: 'Você tem uma relação bastante saudável com as redes sociais! 💡 **Dica:** Continue assim! Mantenha o equilíbrio e inspire quem está ao redor.',
    },
    {
      from: 30,
      title: '{result}/100 · Moderado',
      text: 'Há sinais de que o uso das redes começa a afetar algumas áreas da sua vida. 💡 **Dica:** Experimente 30 minutos sem celular antes de dormir por uma semana. Veja como se sente.',
    },
    {
      from: 60,
      title: '{result}/100 · Alto',
      text: 'O uso de redes sociais está impactando sua saúde mental de forma significativa. 💡 **Dica:** Experimente um "detox digital" de 24h. Depois, estabeleça horários fixos para usar o celular.',
    },
    {
      from: 80,
      title: '{result}/100 · Muito Alto',
      text: 'Os sinais indicam dependência digital com impactos sérios na saúde mental. 💡 **Dica:** Conversar com um psicólogo ou conselheiro escolar pode ser muito útil. Não é fraqueza — é autocuidado.',
    },
  ],
});

export const footprint = calculator('pegada', {
  title: 'Sua pegada digital de hoje',
  instruction: 'Mexa nos controles e compare. Os números são estimativas antigas e grosseiras.',
  inputs: [
    { label: 'Horas de streaming', times: 36, to: 12, step: 0.5, start: 1, unit: 'h' },
    { label: 'Horas de vídeo', times: 157, to: 12, step: 0.5, start: 1, unit: 'h' },
    { label: 'E-mails', times: 50, to: 40, start: 2 },
  ],
  readings: [
    { from: 0, title: '{result}g de CO₂/dia', text: 'como fazer {buscas} pesquisas no Google' },
    {
      from: 101,
      title: '{result}g de CO₂/dia',
      text: 'como ligar uma lâmpada LED por {horas} horas',
    },
    {
      from: 501,
      title: '{result}g de CO₂/dia',
      text: 'equivalente a carregar um saco de compras de {km} km',
    },
  ],
  more: 'Em um mês: ~{kg} kg de CO₂. Isso equivale a plantar {mudas} mudas de árvore para compensar.',
  values: {
    buscas: { times: 5 },
    horas: { times: 1 / 10 },
    km: { times: 1 / 500, digits: 1 },
    kg: { times: 30 / 1000, digits: 2 },
    mudas: { times: 30 / 1000 / 21, up: true },
  },
});
