/** The curriculum's skills, in a pupil's words. */
export const skills = {
  EM13LP07: {
    label: 'EM13LP07',
    desc: 'Descobrir, pelas palavras que alguém escolhe, como “talvez”, “precisa” ou “infelizmente”, se a pessoa tem certeza, manda, lamenta ou se esconde atrás da frase, para ler com mais cuidado e dosar melhor o que você mesmo escreve.',
  },
  EM13LP10: {
    label: 'EM13LP10',
    desc: 'Entender que a língua varia conforme o lugar, a idade, o grupo, a época e a ocasião, perceber por que uns jeitos de falar ganham prestígio e outros viram motivo de zombaria, e respeitar todos eles, também na internet.',
  },
  EM13LP19: {
    label: 'EM13LP19',
    desc: 'Apresentar-se em textos que juntam palavra, imagem e som, como um perfil, um vídeo curto ou um currículo on-line, e escolher o que contar de si conforme quem vai ver e a finalidade de cada um.',
  },
  EM13LP43: {
    label: 'EM13LP43',
    desc: 'Participar das redes com responsabilidade: comentar, noticiar, opinar, fazer memes e remixes sabendo em que você se baseia, pesando o efeito sobre os outros e respondendo pelo que publica ou repassa.',
  },
  EM13LP46: {
    label: 'EM13LP46',
    desc: 'Conversar sobre o que cada pessoa entendeu ao ler ou ouvir literatura, comparar a sua leitura com a do grupo e aproveitar as diferenças para compreender melhor a obra, os colegas e a si mesmo.',
  },
  EM13LP47: {
    label: 'EM13LP47',
    desc: 'Tomar parte em saraus, slams, mostras, feiras e rodas de leitura, para mostrar o que você escreveu ou gravou e dar voz às obras de outras pessoas, como quem faz a cultura do seu tempo, e não apenas assiste.',
  },
};
