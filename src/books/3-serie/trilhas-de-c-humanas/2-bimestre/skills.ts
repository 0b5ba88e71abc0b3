/** The second unit's four competences, as in the first grade, seen from a town council. */
const descriptions = {
  CHSOA2C1:
    'Analisar um conflito por sua história, sua cultura e suas disputas de riqueza e de poder: quem mandava, quem obedecia e o que mudou desde então.',
  CHSOA2C2:
    'Conhecer as próprias reações, escutar quem pensa diferente e argumentar até chegar a acordos que todos possam aceitar.',
  CHSOA2C3:
    'Mediar conflitos e resolver problemas em grupo, com regras combinadas antes e conferidas depois.',
  CHSOA2C4:
    'Avaliar como uma decisão atinge cada grupo, inclusive os que não foram chamados para decidir.',
};

export const skills = Object.fromEntries(
  Object.entries(descriptions).map(([label, desc]) => [
    label,
    { label, desc: `(${label}) ${desc}` },
  ]),
);
