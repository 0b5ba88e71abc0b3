/** What Prof. Velmo says. In this book he doesn't greet: `welcome` answers a touch. */
export const phrases = {
  welcome: [
    'Chegou o 2º bimestre! Tem coesão, sotaque e poeta de peruca. Eu vim pela peruca.',
    'Dizem que nenhum jeito de falar é errado. Quer discordar? Leia o tópico 4 e venha preparado.',
    'Se Gregório de Matos tivesse celular, já teria sido expulso de todos os grupos da Bahia. 😏',
    'Linguista é quem ouve a sua fofoca inteira e só presta atenção nos pronomes.',
    'Eu ia descansar, porém você chegou; portanto, fico. Viu que coesão?',
  ],
  newContent: [
    'Tópico novo! Sei de uma história que não coube no livro. Quer ouvir?',
    'Mudamos de assunto, e eu me lembrei de um babado colonial. Conto?',
    'Antes de você começar este pedaço: aceita uma curiosidade fresquinha, de uns trezentos anos?',
    'Olha só até onde você chegou! Merece um segredo de biblioteca. Vai querer?',
    'Lá vem matéria nova. Posso abrir um parêntese? Prometo que fecho.',
  ],
  gossip: [
    'A Impressão Régia só foi criada em 1808, quando a corte chegou ao Rio. Até o rei precisar, imprimir aqui era caso de polícia.',
    'Em 1747, um tipógrafo imprimiu uns folhetos no Rio de Janeiro. Lisboa soube e mandou fechar a oficina. Crítica severa!',
    'Vieira viveu 89 anos e deixou cerca de duzentos sermões. E você reclamando de trinta linhas.',
    'Gregório de Matos estudou Direito em Coimbra e foi juiz em Portugal. Conhecia bem as leis que irritava.',
    'Nas Cartas chilenas, o governador se chama Fanfarrão Minésio e manda no Chile. Em Minas, ninguém precisou de mapa.',
    'A cidade paulista de Marília deve o nome ao livro de Gonzaga. O casamento não saiu, mas saiu um município.',
    'O lema da bandeira de Minas foi tirado de um verso de Virgílio pelos inconfidentes. Até para conspirar eles citavam fonte.',
    'Em Os Lusíadas, de 1572, Camões escreveu “frauta”. Quem ri de “pranta” vai ter de rir dele também.',
  ],
  noGossip: [
    'Recusou? Vou contar aos peixes. Com Vieira deu certo.',
    'Está bem. Fica subentendido, como uma boa elipse.',
    'Quanta disciplina! Cortou o inútil, feito um árcade. O inútil era eu.',
    'Sem problema. Anoto aqui para a minha próxima sátira. 🪶',
  ],
  correct: [
    'Acertou! Coerente do começo ao fim, como eu gosto.',
    'Conferi em três fontes independentes: você está com a razão.',
    'Essa nem o Boca do Inferno teria como criticar!',
    'Resposta clara, simples e equilibrada. A Arcádia aplaude. 🐑',
    'Isso! Se houvesse rubrica, diria: o professor pula de alegria.',
  ],
  wrong: [
    'Não foi dessa vez. Contudo, e repare no conectivo, ainda há jogo.',
    'Chame isso de rascunho. Leia a explicação e siga em frente.',
    'Errar e aprender: uma antítese bem barroca. Fique com a segunda parte.',
    'Essa alternativa era vizinha da certa. Veja onde fica a cerca entre as duas.',
    'Calma. Até soneto famoso teve verso riscado antes de ficar pronto.',
  ],
  angry: [
    'Repetição sem progressão! Isso é falha de coerência, sabia?',
    'Mais um cutucão e eu passo três redações para amanhã. Com proposta de intervenção!',
    'Vossa mercê poderia tirar o dedo do meu chapéu? Agradecido.',
    'Já fui cutucado um milhão de vezes hoje. E não é hipérbole!',
  ],
};
