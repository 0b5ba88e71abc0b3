import { callout, heading, sortZones, table, topic } from '#book/write.ts';

export default topic({
  id: 'c13',
  title: 'Intertextualidade',
  skills: ['EM13LP50'],

  reading: [
    'No muro da escola, alguém escreveu: “Quem com ferro fere não sabe passar roupa.” Você só ri porque ouve, por baixo dessa frase, o velho provérbio. Um texto dentro do outro: isso é **intertextualidade**.',
    'Nos anos 1960, a estudiosa Julia Kristeva comparou todo texto a um mosaico de citações. Ninguém escreve do zero. Ser original é arrumar de um jeito novo os cacos recebidos, e o leitor que não conhece o caco perde parte do desenho.',

    heading('Modos de conversar com outro texto'),
    table(
      ['Modo', 'O que faz'],
      ['**Citação**', 'Reproduz as palavras e mostra que são de outro'],
      ['**Alusão**', 'Acena de passagem, sem explicar, e confia no leitor'],
      ['**Paráfrase**', 'Rediz com outras palavras, mantendo o sentido'],
      ['**Paródia**', 'Imita torcendo o sentido, para rir ou criticar'],
      ['**Pastiche**', 'Imita um estilo sem zombar dele, muitas vezes em homenagem'],
    ),
    'Uma citação posta sozinha antes do texto, para dar o tom da leitura, é uma **epígrafe**. Ela não se confunde com a **dedicatória**, que oferece a obra a alguém, nem com o **prefácio**, que a apresenta.',
    'A *Canção do exílio*, de Gonçalves Dias, escrita em 1843, é campeã de retomadas. Suas palmeiras e seu sabiá voltam em Oswald de Andrade, em Murilo Mendes, em Drummond, e há versos dela até no Hino Nacional.',

    heading('Conversas através dos séculos'),
    'Nem sempre um autor leu o outro. Dois textos podem partilhar o **tema**, a **forma** (como o soneto), uma **personagem**, uma **imagem** ou a **intenção**. O amor que não se alcança está nas cantigas dos trovadores medievais, em sonetos da colônia e em muito rap romântico: é um diálogo **temático**. Gregório de Matos e um meme político têm a mesma intenção, rebaixar o poderoso pelo riso, e ambos correm de mão em mão, muitas vezes sem assinatura. Quando o que se retoma é um modo de pensar, e não um texto, fala-se em **interdiscursividade**.',

    heading('O mesmo recurso, outro efeito'),
    'Compare estas duas estrofes, escritas para este livro:',
    callout(
      'À maneira barroca',
      'Passa a flor, passa a festa, passa o dia,',
      'passa quem ontem mesmo aqui sorria.',
    ),
    callout(
      'À maneira do rap',
      'Eu fico na quebrada, eu fico de pé,',
      'eu fico, e ninguém me diz como é que é.',
    ),
    'As duas usam **repetição**. Na primeira, ela soa como um relógio e traz angústia. Na segunda, é um pé batendo no chão: firmeza. Em outros textos, pode embalar, imitar a monotonia ou fazer rir. Comparar obras, como pede a habilidade EM13LP50, é achar o que têm em comum e explicar a diferença pela época e pela intenção de cada uma. Não é dar medalha.',
  ],

  activities: [
    sortZones('c13', {
      title: 'O que fizeram com o ditado?',
      instruction:
        'Os originais são “Quem ri por último ri melhor” e “A pressa é inimiga da perfeição”.',
      zones: [
        {
          emoji: '💬',
          label: 'Citação',
          items: [
            'Vovó diz: “Quem ri por último ri melhor”.',
            'Lê-se: “A pressa é inimiga da perfeição”.',
          ],
        },
        {
          emoji: '🔁',
          label: 'Paráfrase',
          items: ['A vitória que conta é a do final.', 'Trabalho corrido sai malfeito.'],
        },
        {
          emoji: '🙃',
          label: 'Paródia',
          items: ['Quem ri por último não entendeu.', 'A pressa é inimiga da refeição.'],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um provérbio e escreva uma paráfrase e uma paródia dele.',
      hint: 'Na paráfrase, imagine que está explicando o ditado a um estrangeiro. Na paródia, conserve o começo e o ritmo, para que todos o reconheçam, e puxe o tapete só nas últimas palavras.',
    },
    {
      ask: 'Que verso de canção ou frase de família serviria de epígrafe para a história da sua vida? Por quê?',
      hint: 'Procure uma frase curta que você já repetiu em mais de uma ocasião importante. Anote de quem ela é. Depois explique o que o leitor passaria a esperar da sua história ao dar com ela na primeira página.',
    },
  ],

  quiz: {
    id: 'q13',
    key: 'CEADBEACD',
    questions: [
      {
        q: 'Um anúncio de colchão diz: “Nem a princesa acharia a ervilha.” Caio, que nunca ouviu esse conto de fadas, entende cada palavra e não entende o anúncio. O que o caso mostra sobre o sentido de um texto?',
        right: [
          'Que se apoia em leituras anteriores',
          'Como num mosaico, uma das peças veio de outra história.',
        ],
        wrong: [
          ['Que varia de uma região para outra', 'O obstáculo não é um regionalismo.'],
          ['Que se desgasta com a repetição', 'Ele está lendo a frase pela primeira vez.'],
          ['Que muda conforme a entonação', 'O anúncio é escrito, e o tom de voz não o ajudaria.'],
          ['Que depende da ordem das palavras', 'A frase está em ordem comum, e Caio a acompanha.'],
        ],
      },
      {
        q: 'A turma canta a melodia de uma cantiga de ninar com nova letra: “Dorme, prefeito, que a obra vai parar.” Que relação há com o original?',
        right: ['Paródia', 'O acalanto foi torcido para virar crítica.'],
        wrong: [
          ['Pastiche', 'O pastiche imita sem virar o sentido do avesso.'],
          ['Citação', 'As palavras foram alteradas.'],
          ['Paráfrase', 'O sentido da cantiga não foi mantido.'],
          ['Epígrafe', 'O trecho não está abrindo outro texto.'],
        ],
      },
      {
        q: 'Um soneto de 1685 pede perdão a Deus, em linguagem solene. Um soneto de hoje, publicado na internet e cheio de gírias, debocha de um deputado. O que os dois partilham?',
        right: ['A forma', 'Ambos são sonetos, com os seus catorze versos.'],
        wrong: [
          ['A intenção', 'Um quer comover; o outro, fazer rir.'],
          ['O suporte', 'Um correu em papel, e o outro corre em telas.'],
          ['A personagem', 'O pecador e o deputado são figuras diferentes.'],
          ['O vocabulário', 'A linguagem solene está longe das gírias.'],
        ],
      },
      {
        q: 'No poema barroco do tópico, a repetição traz angústia. E nestes versos, de uma operária: “Dobra a caixa, cola a caixa, / dobra a caixa, cola a caixa, / e ainda são nove horas”?',
        right: ['Imita o tédio', 'As palavras voltam como os gestos, e o relógio não anda.'],
        wrong: [
          ['Festeja um encontro', 'Falta qualquer sinal de alegria.'],
          ['Suplica um perdão', 'Os versos não se dirigem a ninguém.'],
          ['Embala o sono', 'O ritmo é de máquina, e ninguém está sendo ninado.'],
          ['Afirma a coragem', 'Não há desafio nem orgulho na voz.'],
        ],
      },
      {
        q: 'Numa página quase vazia, antes do primeiro capítulo de um romance, lê-se apenas: “A minha avó Raimunda, que me ensinou a ouvir.” Para que a frase está ali?',
        right: ['Para oferecer a obra', 'É uma dedicatória, e a avó é quem a recebe.'],
        wrong: [
          [
            'Para dar o tom da leitura',
            'Essa é a função da epígrafe, que cita palavras de outro autor.',
          ],
          ['Para apresentar o livro', 'A apresentação cabe ao prefácio.'],
          ['Para creditar uma fonte', 'Nenhum texto da avó foi citado.'],
          [
            'Para anunciar a heroína',
            'A avó é da vida de quem escreve, e nada indica que esteja no enredo.',
          ],
        ],
      },
      {
        q: 'Um cordel antigo conta, em sextilhas, uma viagem de João Grilo. Um conto de hoje, em prosa e sem repetir verso algum, mostra João Grilo apaixonado. Que diálogo há entre eles?',
        right: ['De personagem', 'A mesma figura passa de uma obra à outra.'],
        wrong: [
          ['De tema', 'Um trata de viagem; o outro, de amor.'],
          ['De forma poética', 'A prosa não tem medida de verso.'],
          ['De citação', 'Nenhuma palavra do cordel foi reproduzida.'],
          ['De época', 'Um é antigo, e o outro, atual.'],
        ],
      },
      {
        q: 'Qual destas frases é uma paráfrase de provérbio?',
        right: [
          'Quem tem paciência acaba recompensado.',
          'É “quem espera sempre alcança” em outras palavras, com o mesmo sentido.',
        ],
        wrong: [
          [
            'Explicou o atraso, e o nariz até cresceu.',
            'A frase acena para Pinóquio sem nomeá-lo: alusão.',
          ],
          ['Quem espera sempre cansa.', 'O sentido foi torcido para fazer rir: paródia.'],
          [
            'Vovó avisa: “Quem espera sempre alcança.”',
            'As palavras são reproduzidas e atribuídas: citação.',
          ],
          ['Deu meia-noite, e ela perdeu o sapatinho.', 'É uma alusão à história de Cinderela.'],
        ],
      },
      {
        q: 'No meio de uma letra nova, um funkeiro avisa “como cantava o velho sambista”, dá o nome dele e repete dois versos seus, sem mudar nada. Como se chama o que ele fez?',
        right: ['Citação', 'As palavras são reproduzidas, e fica claro que são de outro.'],
        wrong: [
          ['Pastiche', 'O pastiche imita um estilo, sem copiar versos.'],
          ['Paráfrase', 'Para isso, os versos voltariam com outras palavras.'],
          ['Paródia', 'Faltam a zombaria e a torção de sentido.'],
          ['Plágio', 'O autor dos versos recebeu o crédito.'],
        ],
      },
      {
        q: 'Compare “Passa a flor, passa a festa, passa o dia” com “Eu fico na quebrada, eu fico de pé”. Qual afirmação é INCORRETA?',
        right: [
          'Os dois soam firmes',
          'Esta é a falsa: o recurso é o mesmo, mas o primeiro verso transmite angústia.',
        ],
        wrong: [
          ['Os dois repetem um verbo', 'É verdade: “passa” num, “fico” no outro.'],
          ['Só um fala de perda', 'Procede, pois apenas no primeiro as coisas se vão.'],
          ['Os dois usam o presente', 'Os verbos estão mesmo nesse tempo.'],
          ['Só um diz “eu”', 'De fato, a primeira pessoa aparece apenas no segundo.'],
        ],
      },
    ],
  },
});
