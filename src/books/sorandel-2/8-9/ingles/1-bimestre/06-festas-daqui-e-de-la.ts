/*
 * Holds a Portuguese-language lesson for learners of English about misunderstandings between
 * cultures, built as one nested literal and handed to `topic`, whose result is exported. While the
 * module loads, the helper calls run first and their results take their places among plain
 * strings, so array order is the order of the content. A story about a banana suit comes first,
 * and the terms false friend, misunderstanding and stereotype are each drawn from a scene already
 * told. The game, the open questions and the quiz then reuse those scenes and terms, so an edit to
 * the reading reaches them too.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { board, flash, words } from './pieces.ts';

/**
 * The number 6 is written by hand in the id `t6`, the quiz id and the calls to `words`, `flash`
 * and `board`, so a renumbered topic needs all five changed together. In the quiz, `right` is one
 * pair of answer and reply, while `wrong` is a list of such pairs, and the replies argue from the
 * passage above them. In the first question, eleven guests, three onions and a washed pumpkin lead
 * to cooking for another night; change the passage and all five replies need rereading.
 * `[[guest|convidado]]` puts the English word before its Portuguese gloss.
 */
export default topic({
  id: 't6',
  title: 'Festas daqui e de lá',
  skills: ['EF08LI19'],
  reading: [
    'Entre duas camisetas do varal há uma banana de pano, do tamanho de um homem. Tem mangas, zíper e um papel preso no peito: *COSTUME*. “Mas que costume é esse?”, perguntam os fregueses. Dona Marinete também não sabe.',
    'Quem sabe é Valdecir, que cozinhou durante um ano em Belize City. Belize fica na América Central, à beira do mar do Caribe, e sua língua oficial é o inglês. A banana era dele. Ravena pediu que contasse a história, e Maiquel escreveu a quem a tinha visto do outro lado da porta.',

    heading('Um jantar, dois lados'),
    callout(
      'November 2, seven o’clock',
      '**Valdecir:** Marva invites me to dinner on November 2, at seven. I want to be a good [[guest|convidado]]. “Is there a costume?” I ask. “Yes!” she says. “Something funny.” Very well. Every house has its rules.',
      '**Marva:** My neighbor asks about a costume. Ah, our Halloween party! “Something funny,” I say. On November 2, my family sits at the table. There is a candle next to Grandfather’s photo, and we say a [[prayer|oração]]. Somebody [[knocks|bate à porta]]. My brother Winston opens the door. It is a banana.',
      '**Grandmother:** Give the banana a chair.',
    ),
    source('Depoimentos escritos para este livro.'),
    'Em inglês, *costume* é fantasia. O nosso **costume**, aquilo que uma família ou um povo faz sempre do mesmo jeito, chama-se *custom*. Palavras parecidas com sentidos diferentes são **falsos cognatos** (*false friends*). Valdecir perguntou por uma regra da casa e recebeu a resposta a outra pergunta. Os dois entenderam tudo, só que não a mesma coisa. Isso é um **mal-entendido** (*misunderstanding*).',

    heading('Três enganos sem dicionário'),
    'Nem sempre a culpa é de duas palavras parecidas. Veja o que dois vizinhos podem fazer com o mesmo recado:',
    table(
      ['O que chega', 'Um entende', 'O outro entende'],
      ['*Come at seven.*', 'Às sete, a sopa está na mesa.', 'Às sete, eu vou tomar banho.'],
      ['Um vaso de crisântemos', 'Enfeite de varanda', 'Flor de cemitério'],
      ['*How are you?*', 'Um “oi”', 'Uma pergunta sobre a minha saúde'],
    ),
    'Nos Estados Unidos, muita gente põe crisântemos na varanda quando chega o outono. Em muitas cidades do Brasil, eles vão para o túmulo em novembro. A flor não mudou. Mudou o que ela **simboliza** para quem abre a porta.',
    'No dia seguinte ao jantar, um primo de Marva já contava que “os brasileiros comem fantasiados”. Um homem vestido de banana não é um país. Tomar uma pessoa pelo retrato de todas é criar um **estereótipo**.',

    heading('Cada festa com o seu par'),
    'Com festas se erra do mesmo modo. Dizem que Finados é “o nosso Halloween”, porque as datas são vizinhas e há mortos nas duas. Mas Halloween, em 31 de outubro, é susto de brincadeira. **Finados** é saudade: flores, velas, oração. Seu par é o *All Souls’ Day*, no mesmo 2 de novembro, e era esse o jantar de Marva.',
    'Para achar o par de uma festa, deixe a fotografia de lado e pergunte por que as pessoas se juntaram.',
    list(
      '**São João** e o *Midsummer* da Cornualha, na Inglaterra: fogueiras na noite de 23 de junho. Aqui é inverno; lá, o verão acaba de chegar.',
      '**Carnaval** e o *Carnival* de Trinidad: a última grande festa de rua antes da Quaresma. Lá se toca o *steelpan*, um tambor afinado que nasceu de latas e barris.',
      'A **Oktoberfest** de Blumenau e o *St. Patrick’s Day* de Nova York: gente cujos bisavós vieram de navio, da Alemanha e da Irlanda, e que não quer se esquecer disso. É uma **herança cultural** (*heritage*).',
    ),
    'Valdecir jantou de luvas amarelas, e a avó de Marva cortou a carne para ele. Já tem convite para o próximo 2 de novembro. Vai de camisa, e por isso a banana está à venda.',
    words(6),
  ],

  parts: [
    {
      title: '🎮 Jogos',
      reading: [
        flash(6),
        board(
          6,
          { title: '👯 De que par é isto?', of: 'itens', what: 'os pares' },
          {
            'Finados e All Souls’ Day': ['o jantar de Marva', 'crisântemos'],
            'São João e Midsummer': ['inverno aqui, verão lá', 'a noite do dia 23'],
            'Carnaval e Carnival': ['steelpan', 'os dias antes da Quaresma'],
            'Oktoberfest e St. Patrick’s Day': [
              'bisavós que vieram de navio',
              'Blumenau e Nova York',
            ],
          },
        ),
      ],
    },
  ],

  questions: [
    {
      ask: 'Escreva em inglês a pergunta que teria poupado a Valdecir uma noite vestido de banana.',
      hint: 'Uma boa pergunta não depende de uma palavra só: ela mostra a situação. Quem não sabe se entra de sapatos numa casa pode dizer: “My shoes: here or inside?” O que Valdecir precisava decidir antes de sair?',
    },
    {
      ask: 'Winston abriu a porta. Conte o jantar como ele o viu, em três frases curtas de inglês.',
      hint: 'Quem abre uma porta vê só um pedaço da história. Um carteiro com um bolo achatado escreveria: “The box is flat. The cake is flat, too. I smile and run.” Escolha o que Winston vê, o que pensa e o que faz.',
    },
    {
      ask: 'Um amigo garante que Finados é o Halloween do Brasil. Responda começando por aquilo em que ele acertou.',
      hint: 'Treine com “a Páscoa é o dia do chocolate”. Há algo certo aí: o chocolate existe, e a data também. Falta o motivo da festa. Quem ouve primeiro um “sim” costuma escutar melhor o “mas”.',
    },
    {
      ask: '“Come at seven.” Reescreva esse convite para que ninguém chegue com a sopa fria nem com a mesa vazia.',
      hint: 'Numa rodoviária, “ônibus às oito” pode ser a hora de embarcar ou a de partir, e a placa boa mostra as duas. Pense em tudo o que acontece numa festa entre a primeira campainha e o primeiro prato.',
    },
    {
      ask: 'Um presente também pode dizer o contrário do que se queria. Invente um caso com um objeto comum e conte os dois lados.',
      hint: 'Para quem cozinha, uma faca boa é um carinho. Para quem aprendeu em casa que lâmina corta a amizade, é um susto. Escolha o objeto, dê um motivo a quem oferece e outro a quem recebe. Ninguém precisa ser o vilão.',
    },
    {
      ask: 'O primo concluiu que os brasileiros comem fantasiados. Mostre a ele o engano com um exemplo em que o retratado seja ele.',
      hint: 'Um turista passou uma hora no Acre, choveu, e ele escreveu que aqui nunca faz sol. Quantas horas faltaram? Imagine o primo numa situação boba, um sapato trocado, por exemplo, e alguém tirando dali uma regra para o país dele.',
    },
    {
      ask: 'Uma família do Acre se muda para Belize e quer fazer lá uma festa daqui. O que ela mantém, o que troca, o que explica aos vizinhos?',
      hint: 'Em São Paulo, descendentes de japoneses festejam as cerejeiras em agosto. No Japão elas florescem por volta de abril. A árvore seguiu o clima, e a festa seguiu a árvore. Escolha a sua festa e veja o que nela depende do lugar.',
    },
    {
      ask: 'Ache mais um par de festas que se parecem pelo motivo. Se não conhecer a segunda, invente o país e o costume.',
      hint: 'Muitos povos festejam o fim de uma colheita, a chegada da chuva, a volta de quem viajou. Um país de ilhas poderia ter o dia em que todos os barcos estão em casa. Comece pelo motivo e deixe comidas e roupas para depois.',
    },
  ],

  quiz: {
    id: 't6-quiz-wrap',
    questions: [
      {
        text: [
          'It is late on October 31. The last little ghosts go home with their candy. Marva’s grandmother looks at the photo by the window, and then she [[blows out|apaga]] the candle in the pumpkin. “Eleven guests on November 2,” she says, “and I have only three [[onions|cebolas]].” She washes the pumpkin and takes it to the kitchen.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Entre o Halloween e o dia de Finados, o que a avó pretende fazer com a abóbora?',
        right: [
          'Cozinhar para outra noite',
          'Onze convidados, três cebolas e uma abóbora lavada: o enfeite de uma festa vai virar o jantar da outra.',
        ],
        wrong: [
          [
            'Lembrar alguém que morreu',
            'A foto faz pensar nisso, e o dia 2 será para isso. A abóbora, porém, segue para a cozinha.',
          ],
          [
            'Avisar do fim da festa',
            'A vela se apaga quando as crianças já foram embora. Não há mais ninguém para avisar.',
          ],
          [
            'Iluminar a chegada dos convidados',
            'Ela apaga a vela, e eles só vêm dois dias depois.',
          ],
          ['Assustar as últimas crianças', 'Foi o serviço da abóbora até há pouco.'],
        ],
      },
      {
        text: [
          'June 23, by the lake. We put candles on small paper boats, and the water is full of lights. We eat hot potatoes. My uncle dances alone, because his [[boots|botas]] are dangerous. Every year two people from the village get [[married|casam-se]] here. This year it is my teacher. She says yes, and she really cries.',
          source('Relato de uma aldeia inventada para este livro.'),
        ],
        q: 'O que essa festa tem em comum com o nosso São João?',
        right: ['A data', 'A noite de 23 de junho é a véspera de São João, com lago ou com milho.'],
        wrong: [
          ['A fogueira', 'Há fogo, mas em velinhas que boiam.'],
          ['O milho', 'O que se come quente ali é batata.'],
          ['A dança em pares', 'O tio dança sozinho, e as botas explicam por quê.'],
          [
            'O casamento de brincadeira',
            'Há noivos nas duas festas. O casamento da professora é de verdade.',
          ],
        ],
      },
      {
        text: [
          'My great-grandfather came from Cork to this hot island with a green coat. The coat is in our museum now, and we dance in yellow shirts. On March 17, we eat fried fish and play steel drums. The [[priest|padre]] says three words in Irish. He thinks that they mean “good morning.” At the same hour, our cousins in Cork have their parade in the rain.',
          source('Relato de uma ilha inventada para este livro.'),
        ],
        q: 'Festas de imigrantes mudam de terra em terra. Nessa ilha, o que continua igual ao da Irlanda?',
        right: [
          'O dia escolhido',
          'Os primos de Cork desfilam na mesma hora. O resto a ilha refez do seu jeito.',
        ],
        wrong: [
          ['A língua falada', 'Sobraram três palavras, e nem o padre sabe bem o que dizem.'],
          ['A comida servida', 'O peixe frito é da ilha.'],
          ['A música tocada', 'O tambor de aço nasceu no Caribe.'],
          ['A roupa vestida', 'O casaco verde foi para o museu. Dança-se de amarelo.'],
        ],
      },
      {
        text: [
          '“How are you?” asks Marva. “Fine!” says Fintan. It is seven, and the soup is on the table next to some white flowers. Fintan eats it all. In his family, this means “thank you, I am [[full|satisfeito]].” Marva brings more. In her family, it means “more, please.” He eats it all again. At ten o’clock he can’t stand up.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que foi entendido de dois modos diferentes nesse jantar?',
        right: [
          'Um prato vazio',
          'Para ele, é o fim do jantar. Para ela, um pedido. Os dois só queriam ser gentis.',
        ],
        wrong: [
          ['Um horário marcado', 'Às sete ele estava lá, e a sopa também.'],
          ['Uma saudação curta', '“How are you?” e “Fine!” funcionaram como um oi.'],
          ['Uma flor', 'As flores enfeitam a mesa, e ninguém repara nelas.'],
          [
            'Uma palavra parecida',
            'Foi o problema de Valdecir com “costume”. Aqui o engano acontece sem palavras.',
          ],
        ],
      },
      {
        text: [
          'Mr. Prado is late for dinner.',
          '**Niamh:** He is always late. I eat with him every Friday.',
          '**Valdecir:** I am from Brazil, too, and I am here.',
          '**Winston:** My invitation says “seven or eight.”',
          '**Marva:** Brazilians don’t have clocks. Everybody knows that.',
          '**Fintan:** In Brazil they have good soup. Can we start?',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Quem explica o atraso com um estereótipo?',
        right: [
          'Marva',
          'Ela troca o senhor Prado por um país inteiro. “Everybody knows” não é prova.',
        ],
        wrong: [
          [
            'Niamh',
            'O “always” é forte, mas fala de um homem com quem ela janta toda sexta-feira.',
          ],
          ['Valdecir', 'Ele cita o próprio país para mostrar que a regra não vale.'],
          ['Winston', 'Ele procura a causa no convite, que dava duas horas.'],
          ['Fintan', 'Ele elogia a sopa de um país, e não explica atraso nenhum.'],
        ],
      },
    ],
  },
});
