/**
 * Maps each skill code to a label, a tag and a description for pupils. Topics cite the codes as
 * plain strings, as project.ts does, and book.ts passes the whole map to the book. The code is
 * written twice per entry, as key and as `label`, so a new skill needs both to agree.
 */
const mediation = 'Mediação e intervenção sociocultural';
/**
 * The two tags are constants so that skills of one group carry exactly the same text. The LGGOA3
 * codes take `mediation` and the LGGOA4 codes take this one; a reworded tag changes for its whole
 * group at once.
 */
const body = 'Corpo, saúde e bem-estar';

/** The curriculum's skills, in a pupil's words. */
export const skills = {
  LGGOA3C1: {
    label: 'LGGOA3C1',
    tag: mediation,
    desc: 'Produzir textos falados, escritos e multimodais para situações reais, olhando com senso crítico para as desigualdades, para dialogar com outras culturas e participar como cidadão.',
  },
  LGGOA3C2: {
    label: 'LGGOA3C2',
    tag: mediation,
    desc: 'Argumentar em debates, mediações e textos, em várias linguagens, para propor mudanças a favor da equidade, da justiça social e dos direitos humanos.',
  },
  LGGOA3C3: {
    label: 'LGGOA3C3',
    tag: mediation,
    desc: 'Criar performances, vídeos, jogos e outras obras ligadas à identidade do seu lugar, que aproximem pessoas e culturas.',
  },
  LGGOA3C4: {
    label: 'LGGOA3C4',
    tag: mediation,
    desc: 'Avaliar textos e obras de várias mídias: que ideias e interesses carregam, quem incluem ou deixam de fora e como ajudam a resolver conflitos em conjunto.',
  },
  LGGOA4C1: {
    label: 'LGGOA4C1',
    tag: body,
    desc: 'Participar de danças e outras práticas do corpo, entendendo o que dizem sobre a identidade, a história e as lutas de um grupo.',
  },
  LGGOA4C2: {
    label: 'LGGOA4C2',
    tag: body,
    desc: 'Experimentar práticas do corpo e intervenções artísticas que misturam linguagens e tecnologia, a favor do diálogo, da saúde e do bem-estar.',
  },
  LGGOA4C3: {
    label: 'LGGOA4C3',
    tag: body,
    desc: 'Usar o que você sabe sobre atividade física, meditação e cultura do movimento para enfrentar problemas de saúde e viver melhor.',
  },
};
