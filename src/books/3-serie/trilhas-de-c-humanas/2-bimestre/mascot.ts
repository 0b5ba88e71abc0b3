/** What Prof. Velmo says by himself. What he knows about a subject stands with its topic. */
export const phrases = {
  welcome: [
    'Olá! Eu sou o Prof. Velmo e vou te acompanhar nesse bimestre sobre Democracia e Cidadania! 🏛️',
  ],
  newContent: ['Tenho uma curiosidade sobre quem decide o quê. Quer ouvir? 👀'],
  gossip: [
    'Candidato vem de “cândido”, branco. Na Roma antiga, quem disputava um cargo saía à rua com a toga clareada a giz. 🏛️',
    'Na Islândia, uma assembleia ao ar livre reunia gente da ilha inteira por volta do ano 930. O parlamento de lá ainda tem o mesmo nome: Althing.',
    'A Nova Zelândia deixou as mulheres votarem para o parlamento em 1893, antes de qualquer outro país. Poder candidatar-se, elas só puderam em 1919.',
    '“Voto” já queria dizer promessa feita aos deuses. Quem faz votos de felicidade ainda fala desse jeito antigo. 🗳️',
  ],
  noGossip: ['Tá bom, fica sem saber então... 🙄'],
};
