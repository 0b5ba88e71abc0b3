/** What Prof. Velmo says. In this book he has joined a theatre group, and nobody remembers inviting him. */
export const phrases = {
  welcome: [
    'Bem-vindo! Neste teatro, eu faço a voz da campainha: tlim! 🎭',
    'Sou o Prof. Velmo. Entrei para um grupo de teatro e já tenho um papel: segurar a cortina. 🎪',
    'Psiu, vai começar! Dez tópicos, dois coros, muita dança e nenhuma poltrona marcada. 🎟️',
    'Neste bimestre a gente canta, dança, improvisa e pensa. Nem sempre nessa ordem. 🎶',
    'Chegou cedo! O elenco ainda está procurando o sapato. Escolha uma arte e entre. 💃',
  ],
  click: [
    'Ai! Você acertou a deixa. Agora eu tenho que dizer alguma coisa. 🎬',
    'Perdeu-se nos bastidores? O sumário é a porta com a luz acesa. 📚',
    'Estou aquecendo a voz: mi-mi-mi. Não é reclamação, é técnica. 🎵',
    'Meu papel tem uma fala só. É esta. 🎤',
    'Ensaiei uma queda a semana inteira. Ontem caí sem ensaio, e aplaudiram. 🌟',
    'Se você me tocar de novo, conto até oito e entro dançando. 🕺',
  ],
};
