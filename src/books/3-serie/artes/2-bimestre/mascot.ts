/** What Prof. Velmo says. In this book he is in charge of the thunder, and has a sheet of tin for it. */
export const phrases = {
  welcome: [
    'Shh! Você entrou pela porta dos fundos. É a melhor. Sou o Prof. Velmo, e cuido do trovão. ⛈️',
    'Que bom que você veio! Temos vanguardas, teatro, performance e uma corda que ninguém sabe o que segura. 🪢',
    'Sou o Prof. Velmo. Neste bimestre a arte recorta, gira, toca tambor e briga por direitos. Eu avisei a faxina. 🧹',
    'Dadaístas à esquerda, performance à direita, e o público por toda parte. Cuidado com o balde. 🪣',
    'Chegou na hora! O teatro está montado, os direitos estão em pauta e eu achei o meu outro sapato. 🎭',
  ],
  click: [
    'Eu estava fingindo que era um objeto de cena! Já o quiz não finge: está parado mesmo, à sua espera. 🪑',
    'Varri o palco, afinei a luz e contei as cadeiras. Só falta você ler o tópico. 🔦',
    'Respondi ao quiz com a luz apagada. Não recomendo. Leia antes e acenda tudo. 💡',
    'Quem fica cutucando o professor acaba segurando a escada. Volte ao texto, é mais seguro. 🪜',
    'Daqui de trás se vê tudo ao contrário. Você, por exemplo, está de costas para a próxima questão. 🎬',
    'Mais um tópico estudado, e eu deixo você bater na lata do trovão. ⛈️',
  ],
  noGossip: [
    '🙄 Perdeu uma fofoca ótima, e das que eu não conto duas vezes.',
    '😤 Pois agora você nunca vai saber o que havia atrás daquela cortina!',
    '😒 Depois não venha reclamar de que ninguém lhe conta nada.',
  ],
  newContent: ['Chegou numa parte nova! 👀 Quer ouvir uma curiosidade sobre esse tema?'],
};

/** The gossip that he offers in each block. */
export const phrasesIn = {
  b1: {
    gossip: [
      '🤫 Em 1920, em Colônia, entrava-se numa exposição dadaísta pelo banheiro de uma cervejaria. Eu teria errado a porta. 🚪',
      '🤫 A palavra “surrealismo” apareceu em 1917, no programa de um balé. O poeta Apollinaire precisava de um nome para o que tinha visto. 🩰',
      '🤫 A primeira Roda de bicicleta de Duchamp se perdeu. A que você vê nas fotos ele refez, décadas depois. Ninguém pediu a nota fiscal. 🚲',
    ],
  },
  b2: {
    gossip: [
      '🤫 As Guerrilla Girls usam máscara de gorila. Elas contam que tudo começou com um erro de ortografia. E você achando que revisar era chato. 🦍',
      '🤫 Na Escola de Belas-Artes de Paris, mulher só pôde estudar a partir de 1897. A escola já tinha mais de duzentos anos. 🎨',
    ],
  },
  b3: {
    gossip: [
      '🤫 Muitos teatros deixam uma lâmpada acesa no palco vazio a noite toda. Uns dizem que é para ninguém cair. Outros, que é para os fantasmas ensaiarem. 👻',
      '🤫 Em 1952, um pianista sentou-se ao piano e não tocou nada por 4 minutos e 33 segundos. A obra é de John Cage. A minha versão foi mais longa: eu dormi. 🎹',
      '🤫 No teatro de Shakespeare, o lugar mais barato era de pé, colado ao palco. Quando chovia, a água também entrava sem pagar. 🌧️',
    ],
  },
  b4: {
    gossip: [
      '🤫 O “anavantu” da quadrilha é francês: “en avant tous”, todos para a frente. O “anarriê” também é, e manda voltar. Eu sempre vou para o lado. 💃',
      '🤫 Na marujada, os marinheiros dançam até em cidade sem praia. No Juruá, o Atlântico fica a milhares de quilômetros, e ninguém enjoa. ⚓',
    ],
  },
  b5: {
    gossip: [
      '🤫 Conta-se que Michelangelo queimou muitos desenhos antes de morrer, para que não vissem quanto tinha errado. Os meus forram o galinheiro. 🔥',
      '🤫 Gente de teatro deseja boa sorte com um palavrão que eu não escrevo em livro de escola. Dizem que vem do tempo das carruagens e dos cavalos. 🐴',
    ],
  },
};

/** The box of each block shows them one by one. */
export const curiosities = {
  b1: [
    'Em 2019, numa feira em Miami, a obra de Maurizio Cattelan era uma banana presa à parede com fita. Outro artista foi lá e a comeu. Puseram outra banana, e a obra continuou a mesma.',
    '“O grito”, de Munch, foi roubado duas vezes, em 1994 e em 2004. Eram versões diferentes, e as duas voltaram.',
    'Em 1953, Robert Rauschenberg pediu um desenho a um pintor que admirava e passou semanas a apagá-lo. O papel quase em branco hoje está num museu.',
  ],
  b2: [
    'Em 1922, Georgina de Albuquerque pintou a Independência sem cavalo nem espada. No centro do quadro está Leopoldina, à mesa com os ministros.',
    'Por volta de 1880, o pintor negro Estêvão Silva achou injusto o prêmio que lhe davam e disse “recuso!”, diante do imperador.',
    'Artemisia Gentileschi vivia da própria pintura no século 17. Foi a primeira mulher aceita na academia de desenho de Florença.',
  ],
  b3: [
    'O Teatro Oficina, em São Paulo, tem um palco comprido como uma rua. O público fica em andaimes, dos dois lados, e uma parede de vidro deixa a cidade entrar.',
    'Assobiar no palco dá azar, dizem. Conta-se que os cenários eram içados por antigos marinheiros, que se avisavam com assobios. Um assobio errado, e descia uma parede.',
    'Em Epidauro, na Grécia, mais de dez mil pessoas cabiam nos degraus de pedra de um teatro ao ar livre. Ainda se representa lá.',
  ],
  b4: [
    'Tambores de moldura, parentes do pandeiro, já estão nas mãos de figuras de barro feitas há mais de dois mil anos.',
    'O acordeão foi patenteado em Viena, em 1829. Um século depois, já parecia ter nascido no sertão.',
    'A Constituição de 1988 garantiu uma pensão aos soldados da borracha. A guerra tinha acabado fazia 43 anos.',
  ],
  b5: [
    'Em 1913, a plateia de Paris fez tanto barulho na estreia de “A sagração da primavera” que os bailarinos mal ouviam a orquestra. Hoje a obra é um clássico.',
    'Às vezes um pintor muda de ideia e cobre o que fez. Com os anos, a primeira versão pode reaparecer. Chama-se “pentimento”: arrependimento, em italiano.',
    'Para os painéis “Guerra” e “Paz”, Candido Portinari fez mais de cem estudos antes de subir no andaime.',
  ],
};
