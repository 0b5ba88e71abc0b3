/*
 * Assembles a lesson on four festivals of English-speaking places and exports what topic() returns
 * for it. The thread is a coat with four pockets: the objects in the list, the diary entries, the
 * calendar pages described for the figure and the explanatory headings all run in the same order,
 * clover, candy paper, match and bone. Reordering or replacing one festival therefore means
 * editing all four sequences, and also the board and the quiz, which test the same dates and
 * customs. Evaluation is a single pass at module load, with the helper calls supplying pieces of
 * the reading, the game part and the quiz passages.
 */
import { callout, figure, heading, list, source, topic } from '#book/write.ts';
import { board, flash, words } from './pieces.ts';

/**
 * Thanksgiving is the fourth Thursday of November, which can only fall from the 22nd to the 28th,
 * so the diary's November 26 fits and a 29th would not. Quiz passages plant clues for the wrong
 * answers on purpose: the Manchester scene has pumpkin soup for Halloween, a green coat for St.
 * Patrick’s Day and a countdown for New Year’s Eve, and each explanation dismisses its own clue,
 * so passage and explanations must be edited together. The curly apostrophe in names like St.
 * Patrick’s Day also matters: a straight one would close the single-quoted string or board key
 * early.
 */
export default topic({
  id: 't5',
  title: 'Festas de quem fala inglês',
  skills: ['EF08LI18'],
  reading: [
    'No Acre, um casaco de lã só trabalha em dia de friagem. Este é verde, está no varal há três anos e tem quatro bolsos. Ravena esvaziou todos em cima do balcão:',
    list('um trevo seco;', 'um papel de bala;', 'um palito de fósforo queimado;', 'um osso.'),
    'Com as quatro provas, ela escreveu o diário que o casaco teria escrito.',
    callout(
      'Diary of a green coat',
      '**March 17, Cork.** Everybody wants me today, because I am green. It rains on the [[parade|desfile]]. Nobody goes home.',
      '**October 31, Cork.** Declan is a [[ghost|fantasma]]. Ghosts are cold, so he wears me. We [[knock|batemos]] on every door and say three words. Now I am full of [[candy|balas]].',
      '**November 5, Manchester.** There is a [[bonfire|fogueira]], and on top of it a man in an old coat. A coat! Help! Ah. He is made of paper.',
      '**November 26, Boston.** [[Turkey|Peru]], turkey, turkey. One [[guest|convidada]] doesn’t eat. “For my people, this is a day of [[mourning|luto]],” she says. I listen from my chair.',
    ),
    source('Diário escrito para este livro.'),
    figure('05-datas.svg', {
      alt: 'Quatro folhas de calendário penduradas num varal: 17 de março, com um trevo; 31 de outubro, com uma abóbora; 5 de novembro, com uma fogueira; e a quarta quinta-feira de novembro, com um peru assado.',
      caption: 'Quatro bolsos, quatro datas.',
    }),

    heading('O trevo'),
    'Cork fica na República da Irlanda, um país independente. Seus moradores falam inglês, alguns também irlandês, e não são britânicos. O **St. Patrick’s Day** lembra o santo padroeiro da ilha, com desfiles e muito verde. O trevo de três folhas é o *shamrock*.',

    heading('O papel de bala'),
    'As três palavras são *trick or treat*: travessura ou gostosura. **Halloween** vem de *All Hallows’ Eve*, a véspera de Todos os Santos. Muitos historiadores o ligam ao **Samhain**, a festa com que os celtas fechavam a colheita, mas sobrou pouca coisa escrita sobre ela. Os irlandeses recortavam caras em nabos. Foi nos Estados Unidos que encontraram a abóbora, bem mais fácil de esvaziar.',

    heading('O fósforo'),
    'Em 1605, um grupo quis explodir o Parlamento, em Londres, com o rei dentro. **Guy Fawkes** foi achado no porão, ao lado da pólvora. Desde então, os ingleses acendem fogueiras no 5 de novembro, a **Bonfire Night**, e muitas queimam um boneco chamado *guy*.',

    heading('O osso'),
    'O **Thanksgiving**, o dia de dar graças, cai na quarta quinta-feira de novembro nos Estados Unidos. A história que se conta na escola é a de 1621: colonos ingleses festejam a colheita em Plymouth, com o povo Wampanoag à mesa. A refeição aconteceu. A amizade sem fim é lenda: meio século depois, os filhos dos que comeram juntos estavam em guerra, e os Wampanoag perderam quase toda a sua terra.',
    'Por isso a quinta-feira tem mais de um sentido. Para muitas famílias, é gratidão e viagem de volta para casa. Para muitos indígenas, é luto, e desde 1970 eles se reúnem em Plymouth para dizê-lo em voz alta.',
    'Seu Lucivaldo, que até na friagem atravessa o rio de camiseta, pediu para provar o casaco. Abotoou-o por cima da camiseta, até o pescoço, e ficou um minuto inteiro olhando o rio.',
    words(5),
  ],

  parts: [
    {
      title: '🎮 Jogos',
      reading: [
        flash(5),
        board(
          5,
          { title: '📅 De que festa é isto?', of: 'itens', what: 'as datas' },
          {
            'St. Patrick’s Day': ['shamrock', '17 de março'],
            Halloween: ['trick or treat', 'véspera de Todos os Santos'],
            'Bonfire Night': ['um boneco de papel', 'a pólvora de 1605'],
            Thanksgiving: ['uma quinta-feira', 'a colheita em Plymouth'],
          },
        ),
      ],
    },
  ],

  questions: [
    {
      ask: 'Quatro objetos contaram um ano inteiro. Que quatro objetos nos bolsos de um casaco contariam as festas do Acre?',
      hint: 'Prefira restos a enfeites: o que sobra quando a festa acaba? De um casamento, ficariam um grão de arroz e um sapato apertado. Cada objeto deve deixar o leitor adivinhar a festa sem ouvir o nome dela.',
    },
    {
      ask: 'Escreva em inglês mais um dia no diário do casaco, com três frases curtas. A data e a festa são suas.',
      hint: 'O casaco fala no presente e só conhece o que passa perto dele. Um guarda-chuva escreveria: “June 24. No rain. I am sad. The bonfire is happy.” Escolha primeiro o que o casaco sente, e depois a palavra.',
    },
    {
      ask: 'A convidada que não come e a família que dá graças estão na mesma mesa. O que cada uma poderia dizer à outra sem mentir?',
      hint: 'Pense numa inauguração de ponte em que alguém perdeu a casa para a obra. Quem atravessa pode agradecer e, ainda assim, perguntar pela casa. Uma boa fala não pede que o outro mude de sentimento. Comece por uma pergunta.',
    },
    {
      ask: 'Um cartaz diz: “Halloween é uma festa celta de três mil anos.” Reescreva a frase para que fique honesta.',
      hint: 'Palavras como “talvez”, “muitos acham” e “sabe-se pouco” não enfraquecem a frase: dizem o tamanho da prova. “Este é o pote do meu bisavô” pode virar “na família se conta que este pote foi do meu bisavô”.',
    },
    {
      ask: 'O dia 5 de novembro festeja uma explosão que não houve. Para quem essa festa era alegre em 1605, e para quem não era?',
      hint: 'Toda festa política tem um lado que ganhou. Se um time comemora o pênalti que o goleiro pegou, há outra torcida no estádio. Pense em quem mandava, em quem planejou aquilo e em quem podia levar a culpa pelos outros.',
    },
    {
      ask: 'Os irlandeses trocaram o nabo pela abóbora quando mudaram de país. Dê outro exemplo de festa que trocou uma peça ao viajar.',
      hint: 'Procure comidas, plantas e roupas, que mudam com o clima. O Natal do hemisfério norte chegou aqui com neve, e em muitas casas ela é de algodão. O que entrou no lugar do que faltava? A festa continuou a mesma?',
    },
    {
      ask: 'Crie um feriado para a sua rua. Dê-lhe um nome em inglês terminado em Day ou Night, uma data e um costume.',
      hint: 'O nome diz o que se celebra, e o costume mostra como. “Lost Sock Day”, 2 de agosto: cada um pendura no portão uma meia sem par, e às vezes dois vizinhos se completam. Um costume bom cabe numa frase e não custa dinheiro.',
    },
    {
      ask: 'Seu professor chama Cork de “cidade britânica”. Como você o corrigiria, com uma frase gentil e um fato?',
      hint: 'Imagine que um visitante chame o Uruguai de estado do Brasil, porque os dois jogam bola e tomam mate. Você poderia concordar com o que é parecido e então dar o fato que separa. Gentileza é escolher a ordem das duas partes.',
    },
  ],

  quiz: {
    id: 't5-quiz-wrap',
    questions: [
      {
        text: [
          '**HALLOWEEN ON HILL STREET**',
          'Children, put on your costumes! We start at six. Look for a candle in the window. No candle? Please don’t knock. Maybe there is a baby in the house, or a [[grandfather|avô]] who is [[afraid|com medo]] of ghosts. Come back before nine, and bring some candy for your parents.',
          source('Cartaz inventado para este livro.'),
        ],
        q: 'Nessa rua, o que uma vela na janela comunica às crianças?',
        right: [
          'Que ali se pode bater',
          'Sem vela, é melhor não bater. Com ela, pode vir o “trick or treat”.',
        ],
        wrong: [
          ['Que ali dorme um bebê', 'É um dos motivos para a casa não ter vela.'],
          ['Que ali há um fantasma', 'Fantasmas são as crianças. A vela marca quem as espera.'],
          ['Que ali mora um idoso', 'O avô assustado está numa casa às escuras.'],
          ['Que ali a festa acabou', 'O fim é às nove, para a rua inteira.'],
        ],
      },
      {
        text: [
          'Our school play has four scenes. In the first, the English [[settlers|colonos]] of Plymouth have food for the winter. In the second, it is 1621, and they make a feast. In the third, ninety Wampanoag men come and eat with them. In the last one, everybody sings: “And we were friends [[forever|para sempre]]!”',
          source('Resumo de uma peça inventada para este livro.'),
        ],
        q: 'A peça conta a origem do Thanksgiving. Que parte dela os historiadores contestam?',
        right: ['A amizade', 'O “forever” durou meio século, se tanto. Depois veio a guerra.'],
        wrong: [
          ['A data', 'Ninguém a contesta: a refeição foi em 1621.'],
          ['O lugar', 'Plymouth está certo, e até hoje as pessoas se reúnem lá.'],
          ['A colheita', 'Havia comida para o inverno, e esse era o motivo da festa.'],
          ['Os convidados', 'Os Wampanoag estiveram lá. A lenda começa no que veio depois.'],
        ],
      },
      {
        text: [
          'It is the fourth Thursday of November, and Shamim gets up at four. Families from ten states are in the hotel. They [[hold hands|dão as mãos]] and say thank you. A woman in black walks to the sea with a candle. At midnight, Shamim eats a sandwich and calls his mother in Dhaka. “Is it a holiday?” she asks. “Not in the [[kitchen|cozinha]],” he says.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O Thanksgiving tem vários sentidos. O que ele é para Shamim?',
        right: [
          'Um dia de trabalho',
          'Ele acorda às quatro e para à meia-noite. O feriado dos outros passa pela cozinha dele.',
        ],
        wrong: [
          ['Um dia de gratidão', 'Quem agradece de mãos dadas são os hóspedes.'],
          ['Um dia de luto', 'É o que a mulher de preto parece viver, com a vela.'],
          ['Um dia de viagem', 'Viajaram as famílias. A mãe dele está longe, ao telefone.'],
          ['Um dia de banquete', 'O banquete sai das mãos dele. Para ele, um sanduíche.'],
        ],
      },
      {
        text: [
          'It is dark and cold in Manchester. We drink pumpkin soup from big cups. My Irish neighbor has his green coat on. Some children walk from door to door with a paper man in an old chair and ask for [[coins|moedas]]. At eight o’clock, the paper man sits on a [[pile|pilha]] of wood. He looks calm. Five, four, three…',
          source('Cena escrita para este livro.'),
        ],
        q: 'Que festa é essa?',
        right: [
          'Bonfire Night',
          'O boneco é o “guy”, a madeira é a fogueira, e a contagem vai terminar em fogo.',
        ],
        wrong: [
          [
            'Halloween',
            'Há abóbora e crianças nas portas, mas elas não pedem doces nem usam fantasia.',
          ],
          ['Thanksgiving', 'É uma festa dos Estados Unidos, em volta de uma mesa.'],
          ['St. Patrick’s Day', 'O casaco verde é só o casaco do vizinho.'],
          ['New Year’s Eve', 'A contagem lembra a virada do ano. Às oito horas, seria cedo.'],
        ],
      },
      {
        text: [
          'It is March 17 in a school in London. “Happy St. Patrick’s Day, Orla!” says Mr. Hill. He has a green [[tie|gravata]] with small plants on it. “You British people love a good parade!” Orla likes the tie, and she likes parades. “Thank you, sir,” she says. “But I come from Cork. Look at my passport.”',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que Orla corrige, com educação, na fala do professor?',
        right: [
          'A nacionalidade',
          'Cork fica na República da Irlanda. Orla é irlandesa, e não britânica.',
        ],
        wrong: [
          ['A data da festa', 'Nela o professor acertou: é 17 de março.'],
          ['A cor da roupa', 'Verde é a cor do dia, e ela gostou da gravata.'],
          ['O gosto por desfiles', 'Esse ela confirma: gosta de desfiles.'],
          ['O nome do santo', 'St. Patrick é o padroeiro da Irlanda.'],
        ],
      },
    ],
  },
});
