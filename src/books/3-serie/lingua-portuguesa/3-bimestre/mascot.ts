/** What Prof. Velmo says. In this book he has been an extra in films, always seen from behind. */
export const phrases = {
  welcome: [
    'Fale baixo, que o filme já começou! Neste bimestre há cinema, curadoria e um lençol emprestado. 🎬',
    'Sou o Prof. Velmo. Fui figurante em onze filmes, todos de costas. Aqui você me vê de frente. 😎',
    'Angola, Nigéria, Argentina, Praga: a viagem é longa, e a passagem é uma página. Embarca? 🌍',
    'O Enem está na esquina, de óculos escuros. Vamos fingir que não vimos e treinar bastante. 🕶️',
    'Trinta e um filmes na caixa e uma noite só. Escolher é o primeiro tópico. Coragem! 📼',
  ],
  click: [
    'Corta! Essa cutucada ficou ótima, mas a luz não estava boa. Vamos estudar enquanto arrumam. 🎬',
    'Meu melhor papel foi o de homem que atravessa a rua. Atravessei com sentimento. 🚶',
    'Tem uma questão do simulado perguntando por você. Eu disse que você estava no capítulo. 🤫',
    'Cuidado com o cabo no chão! Já derrubei dois projetores e um romance inteiro. 🔌',
    'Quer um conselho de figurante? Repare no fundo da cena. No texto também funciona. 👀',
    'Eu choro em filme triste, em filme alegre e na hora dos créditos. Há tanta gente trabalhando! 😭',
  ],
  noGossip: [
    'Tudo bem. Eu conto ao poste, que é ótimo ouvinte. 😌',
    'Recusou? Vai ficar na cena cortada do meu filme. ✂️',
    'Sem problema. A curiosidade é sua, a fofoca é minha. Ela espera. 🍿',
  ],
};

/**
 * Puts the 🤫 sign and a space before each line and returns a new array in the same order, so
 * 'Calímaco fez uma lista…' becomes '🤫 Calímaco fez uma lista…'. The gossip below is therefore
 * written without the sign; typing it there too would show it twice. The `newContent` invitations
 * don't pass through here and end with their own emoji. With no lines the result is an empty
 * array. As a `const` arrow function it must stay above `phrasesIn`, which calls it while the
 * module loads; placed below, the import would fail with a ReferenceError.
 */
const whispered = (...lines: string[]) => lines.map((line) => `🤫 ${line}`);

/** The gossip that he offers before the first block. */
export const phrasesIn = {
  sumario: {
    newContent: ['Escolher o que ler também é uma arte. Quer uma curiosidade sobre curadoria? 🧭'],
    gossip: whispered(
      'Calímaco fez uma lista dos livros da Biblioteca de Alexandria. Diz a tradição que só a lista ocupava 120 rolos. 📜',
      'O primeiro Enem, em 1998, cabia numa tarde: 63 questões e a redação. Depois ele cresceu. Dizem que foi de tanto estudar. 📏',
      'Em 2019, o tema da redação do Enem foi o acesso ao cinema. Metade dos candidatos devia estar com saudade da pipoca. 🍿',
    ),
  },
  apresentacao: {
    newContent: ['Escritor também tem história de bastidor. Quer ouvir uma bem literária? 📚'],
    gossip: whispered(
      'Kafka pediu ao amigo Max Brod que queimasse os seus papéis. Brod publicou tudo. Escolha bem os seus amigos desobedientes. 🔥',
      'Borges nunca ganhou o Nobel. Ele brincava que não lhe dar o prêmio já era uma antiga tradição escandinava. 🏅',
      'Sartre recusou o Nobel de Literatura em 1964. Eu recusei uma medalha de dominó, e ninguém publicou. 🎖️',
      'Em 1953, Saramago entregou um romance a uma editora. A resposta chegou mais de trinta anos depois. Tenha paciência com o correio. 📮',
    ),
  },
};
