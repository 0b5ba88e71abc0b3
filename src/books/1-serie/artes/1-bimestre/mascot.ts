/** What Prof. Velmo says: one of `welcome` when the book opens, one of `click` when touched. */
export const phrases = {
  welcome: [
    'Oi! Sou o Prof. Velmo. Ensino Artes e escuto conversa de corredor.',
    'Entre! Eu espiava pela cortina para ver se vinha alguém. Veio você!',
    'Guardei seu lugar na primeira fila. Não repare nos farelos.',
    'Você canta, dança ou desenha? Não conte. Até o fim do bimestre eu descubro.',
    'Que demora! Eu já tinha três teorias. Na melhor delas havia um jacaré.',
  ],
  click: [
    'Sabe o que há na ponta da sapatilha de balé? Tecido e cola, camada sobre camada. Abri uma para conferir. A dona ainda não me perdoou.',
    'A letra de “Parabéns a você” tem autora, a paulista Bertha Celeste. Ela escreveu “muita felicidade”, no singular. Sim, eu corrijo os convidados.',
    'Depois do show, alguém enrola os cabos, varre o palco e guarda o lanche. Eu sempre fico para agradecer. E para ajudar com o lanche.',
    'Já vi uma peça pelo celular, deitado na rede. Na hora de aplaudir, ele caiu no meu nariz. Foi a cena mais forte da noite.',
    'Tirei trinta fotos para um boneco dar tchau em stop motion. Na décima segunda apareceu meu gato. Ficou no filme, com nome nos créditos.',
  ],
};
