/** What Prof. Velmo says. In this book he hangs about the newsroom, and later about the club. */
export const phrases = {
  welcome: [
    'Extra, extra! Metade deste livro é jornal, e a outra metade é literatura. Eu leio as duas com o mesmo café. ☕',
    'Sou o Prof. Velmo, versão de tela. O outro tem mais paciência, mas não cabe aqui. 📱',
    'Entre! Só não se apoie na mesa: ela balança. 📚',
  ],
  click: [
    'Antes de repassar, respire e pergunte quem contou. Se ninguém contou, o boato acaba em você. 🔍',
    'Em 1922, vaiaram os modernistas. Cem anos depois, eles caem na prova. A vaia não caiu. 🎭',
    'Ainda tenho histórias! Estou só conferindo os nomes, as datas e o tamanho do peixe. 🐟',
    'Em cada tema há um texto, exemplos e jogos. E cada resposta do quiz tem o seu porquê, até a errada. 💡',
  ],
};
