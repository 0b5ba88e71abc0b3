/**
 * Describes the skills of this book for the pupil, as plain data with no logic. Each entry has the
 * same shape: a label that opens with an icon, a tag of short terms parted by “ · ”, a
 * one-sentence description and three objectives that begin with a verb in the infinitive. No type
 * is declared, so nothing here complains when a new entry lacks a field; copy the shape of its
 * neighbours. The keys are identifiers and not text for the reader: a label can be reworded
 * freely, but a renamed key must change wherever it is used.
 */
export const skills = {
  c1: {
    label: '🌍 Cultura e diversidade',
    tag: 'Repertório · Respeito',
    desc: 'Conhecer artes e festas dos povos de língua espanhola, sem pôr uma cultura acima de outra.',
    objectives: [
      'Reconhecer festas e costumes dos países vizinhos.',
      'Compará-los com os do Acre.',
      'Perceber e evitar preconceitos.',
    ],
  },
  c2: {
    label: '💬 Comunicação intercultural',
    tag: 'Identidade · Diálogo · Mundo',
    desc: 'Usar o espanhol para dizer quem você é e entender quem vive de outro jeito.',
    objectives: [
      'Notar o que atrapalha uma conversa entre culturas.',
      'Ajustar palavras e gestos à situação.',
      'Valorizar a própria identidade.',
    ],
  },
  c3: {
    label: '📖 Leitura',
    tag: 'Gêneros · Estratégias · Inferência',
    desc: 'Ler narrativas e textos literários mesmo sem conhecer todas as palavras.',
    objectives: [
      'Apoiar-se em palavras-chave e cognatos.',
      'Usar prefixos e sufixos como pistas.',
      'Deduzir o que o texto não diz.',
    ],
  },
  c4: {
    label: '✍️ Fala e escrita',
    tag: 'Planejar · Escrever · Revisar',
    desc: 'Produzir seus próprios textos, falados e escritos.',
    objectives: [
      'Planejar antes de começar.',
      'Revisar e reescrever o rascunho.',
      'Avaliar o seu texto e o de um colega.',
    ],
  },
  c5: {
    label: '📐 Gramática em uso',
    tag: 'Adjetivos · Comparação · Frase',
    desc: 'Usar a gramática para descrever, comparar e perguntar.',
    objectives: [
      'Empregar adjetivos, comparativos e superlativos.',
      'Falar do que existe e de quantidades.',
      'Ligar ideias com pronomes relativos.',
    ],
  },
  c6: {
    label: '🌐 Expansão da língua',
    tag: 'História · MERCOSUL · Povos indígenas',
    desc: 'Entender como o espanhol se espalhou e o que ele significa para o Brasil.',
    objectives: [
      'Relacionar língua, colonização e migração.',
      'Explicar as trocas do Brasil com o bloco, inclusive as do campo.',
      'Reconhecer a contribuição indígena.',
    ],
  },
  c7: {
    label: '🎨 Patrimônio cultural',
    tag: 'Artistas · Festas · Lugares',
    desc: 'Conhecer criadores como Cervantes, Picasso e Vargas Llosa, e o que Espanha, Bolívia e Peru guardam para o mundo.',
    objectives: [
      'Identificar artistas, cantores e escritores.',
      'Descrever festas populares.',
      'Distinguir patrimônio material e imaterial.',
    ],
  },
};
