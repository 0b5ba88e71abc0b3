/*
 * The bimester's closing assessment is built here as one topic value: advice on handling a
 * question, a five-round warm-up game and a twenty-question quiz. Nothing is computed in place;
 * the helper calls run once when the module loads, and the result is the default export that the
 * book places as its last chapter. The quiz id and the order of its questions are a contract with
 * the options module, which attaches one badge to each question by position. Each passage, its
 * question and its five explained answers form one unit, because the explanations quote the
 * passage and count things in it.
 */
import { callout, heading, source, steps, table, topic } from '#book/write.ts';
import { game } from './pieces.ts';

/**
 * In each warm-up round the correct answer is the first option, so reordering a list changes which
 * one is right; four of five gives 80% and reaches the upper cup message, three gives 60% and
 * falls to the 0 one. Each quiz question pairs one right answer with four wrong ones, each with
 * its reason. Some mistakes are the exercise and must stay: "their are", "oven not is hot", "it's
 * door", the unsigned letter. In the first question "free" appears in four rows but not in
 * Kumasi's, which its explanation relies on. Adding or moving questions means editing the badges
 * too.
 */
export default topic({
  id: 't10',
  title: 'Avaliação do bimestre',
  skills: ['EM13LGG403'],
  reading: [
    'O relógio do correio de Porto Acre atrasa sete minutos. Dona Nonata nunca mandou consertar: diz que gente apressada erra o endereço.',
    'São vinte questões, e nenhuma tem cronômetro. Se quiser treinar para uma prova com hora, conte dois minutos para cada uma e guarde cinco para o fim.',

    heading('Uma questão em quatro passos'),
    steps(
      '**Leia o comando antes do texto.** Ele diz o que você vai procurar.',
      '**Leia o texto até o ponto final**, sem parar na palavra difícil.',
      '**Volte com a pergunta na mão** e ponha o dedo na prova.',
      '**Não achou?** Pule e volte depois. A questão não sai do lugar.',
    ),
    callout(
      'E a palavra que você nunca viu?',
      '*The fog was so thick that the ferry waited until noon.*',
      'Se perguntam a que horas a balsa saiu, você não precisa de *fog*. Se perguntam por que ela esperou, tape a palavra e leia a frase com um buraco: o que deixa uma balsa parada e pode ser grosso? Neblina.',
    ),
    'Há uma encomenda no balcão, vinda de Georgetown. É comprida, fina e curva numa das pontas. Dona Nonata só vai abrir quando você terminar. Ninguém disse o que há dentro, e você já sabe. Isso também caiu na matéria.',
  ],

  activities: [
    game(
      't10-aquecimento',
      {
        title: '🔥 Aquecimento',
        instruction: 'Cinco perguntas rápidas, antes das vinte.',
        cup: [
          [80, '🔥', 'Ótimo aquecimento! Vai arrasar na avaliação!'],
          [0, '💪', 'Revise os pontos fracos antes da avaliação. Você consegue!'],
        ],
        words: { label: 'QUESTÃO {n}/{total}', end: '{correct}/{total} — {percent}%' },
      },
      [
        'Você precisa achar uma data num artigo comprido. Que estratégia usa?',
        ['Scanning', 'Skimming', 'Prediction', 'Connectives'],
        'Scanning caça o dado e salta o resto. Connectives nem são estratégia: ligam as frases. (T1)',
      ],
      [
        '“My aunt is a pilot. ___ is never at home.” Que pronome falta?',
        ['She', 'Her', 'Hers', 'Herself'],
        'Antes do verbo vai o sujeito: “She is”. (T7)',
      ],
      [
        '“Are you awake?” Qual é a resposta curta?',
        ['Yes, I am', 'Yes, I’m', 'Yes, I are', 'Yes, you am'],
        'No sim, o verbo vem inteiro: “Yes, I am.” (T8)',
      ],
      [
        '“omg ur goat is on my desk 😭 come get him pls” Qual é o registro?',
        ['Very Informal', 'Neutral', 'Formal', 'Very Formal'],
        'Abreviações, emoji e uma cabra sem cerimônia: último degrau. (T6)',
      ],
      [
        'Na porta está escrito “PUSH”. O que você faz?',
        ['Empurro', 'Puxo', 'Bato', 'Espero'],
        '“Push” é empurrar. Quem puxa está lendo em português. (T3)',
      ],
    ),
  ],

  quiz: {
    id: 'quizT10Container',
    questions: [
      {
        text: [
          '**THE LOUD SPOONS ON THE ROAD**',
          table(
            ['City', 'Tickets'],
            ['Accra, 2\u00a0May', '40 cedis. Free parking.'],
            ['Tema, 4\u00a0May', '35 cedis. Feel free to dance.'],
            ['Kumasi, 8\u00a0May', 'Bring a spoon, and you pay nothing.'],
            ['Cape Coast, 9\u00a0May', '30 cedis. Free for babies.'],
            ['Tamale, 11\u00a0May', '50 cedis. Only six free seats!'],
          ),
          source('Cartaz de uma banda inventada para este livro.'),
        ],
        q: 'Esi é adulta, tem um minuto e procura no cartaz um show que não custe nada. Em que cidade ele é?',
        right: [
          'Kumasi',
          '“You pay nothing”: uma colher serve de entrada. No scanning, “free” levava aos outros quatro. (T1)',
        ],
        wrong: [
          ['Accra', 'De graça é o estacionamento. O show custa 40.'],
          ['Tema', '“Feel free” quer dizer “fique à vontade”, depois de pagar 35.'],
          ['Cape Coast', 'Os bebês não pagam. Esi já cresceu.'],
          ['Tamale', 'Ali “free” é livre: há seis lugares vazios, a 50 cada um.'],
        ],
      },
      {
        text: [
          'Norman is the calmest driver in Wales. ______, last winter a sheep got on his bus and sat in his seat. He asked for her ticket. Then he found another seat, waited for her to get off, and drove on. The bus was late, and nobody was angry.',
          source('Texto escrito para este livro.'),
        ],
        q: 'A expressão que falta anuncia',
        right: [
          'um exemplo',
          'Primeiro a qualidade, depois um caso que a mostra: “For example”. (T2)',
        ],
        wrong: [
          [
            'um contraste',
            'Uma ovelha no volante pediria um homem nervoso. Este pede a passagem: nada contraria a calma.',
          ],
          ['um resultado', 'A ovelha não subiu no ônibus porque Norman é calmo.'],
          ['uma conclusão', '“In short” fecharia o texto, e ele mal abriu.'],
          ['uma sequência', 'A fila das ações começa depois, com “then”.'],
        ],
      },
      {
        text: [
          'The storm was furious. The cook was impatient, the passengers were confused, and one solitary cup went up and down the table. The captain sat on the floor, pallid, with his hat in a bucket. “It is only my second trip,” he said.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Talita nunca viu o adjetivo que descreve o capitão, mas conhece um parente dele. Como estava o capitão?',
        right: [
          'Pálido',
          '“Pallid” e “pálido” vieram do latim, e na frase o sentido anda: o chapéu num balde explica o resto. (T3)',
        ],
        wrong: [
          ['Furioso', '“Furious” é a tempestade. Também é cognato, com outro dono.'],
          ['Impaciente', 'Esse é o cozinheiro.'],
          ['Confuso', 'Confusos estavam os passageiros.'],
          ['Solitário', 'Solitária era a xícara, que subia e descia.'],
        ],
      },
      {
        text: [
          'Dear Sir or Madam,',
          'I am writing about the piano in Room 9. At night it plays by itself, always the same song, and my mother, Doreen, now knows all the words. Could you send us another song? I look forward to your answer.',
          'Yours faithfully,',
          source('Carta inteira, escrita para este livro.'),
        ],
        q: 'Nessa carta formal, uma das partes ficou de fora. Qual?',
        right: [
          'A assinatura',
          'Depois de “Yours faithfully,” vem um nome, e não veio. Doreen é a mãe de quem escreve. (T4)',
        ],
        wrong: [
          ['A saudação', '“Dear Sir or Madam” cumprimenta quem abrir o envelope.'],
          ['O assunto', '“I am writing about” o apresenta: é o piano.'],
          ['O pedido', 'Outra música. Parece pouco, mas é um pedido.'],
          ['A despedida', '“Yours faithfully” é ela.'],
        ],
      },
      {
        text: [
          '**THE ROOSTER CLOCK**',
          'It wakes the whole street! Millions of customers can’t sleep without it. Made of island wood, in our famous old factory. Experts love it. The battery lasts 90 days: Abena Ofori tested it in May 2023, and her notes are in the town library. Buy now, and pay when the sun comes up!',
          source('Anúncio sem assinatura, inventado para este livro.'),
        ],
        q: 'O anúncio exagera, mas traz um dado que o leitor pode conferir. Ele é sobre',
        right: [
          'a duração da bateria',
          'Há quem testou, quando e onde estão as notas. Pode haver erro, e dá para procurá-lo. (T5)',
        ],
        wrong: [
          ['o número de clientes', '“Millions” é muita gente, e ninguém diz quem contou.'],
          ['a origem da madeira', 'De uma ilha. Há ilhas de sobra.'],
          ['a idade da fábrica', '“Old” não é uma data.'],
          ['a opinião dos especialistas', 'Eles adoram o relógio, e não têm nome.'],
        ],
      },
      {
        text: [
          'Good morning. I am writing about your blue car. My daughter’s frog went in through the window at noon, and it is now under the back seat. I would be very grateful if you could open the door slowly. The frog’s name is Gloria. Thank you for your patience. Wendell Pryce',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Pelo registro, Wendell escreveu',
        right: [
          'a uma senhora que ele não conhece',
          '“I would be very grateful if you could…” é o formal de quem pede a desconhecidos. (T6)',
        ],
        wrong: [
          [
            'a um tribunal, num documento',
            'O tribunal pediria “hereby”, e dispensaria o nome da rã.',
          ],
          [
            'a todos os motoristas, numa placa',
            'Uma placa diz “Open slowly” e não agradece a paciência de ninguém.',
          ],
          ['à vizinha de quem é amigo', 'À amiga ele diria “Hi! Gloria’s in your car again.”'],
          ['ao irmão mais novo, com pressa', 'Ao irmão bastaria “frog in ur car lol”.'],
        ],
      },
      {
        text: [
          'Mabel gave **me** two chickens, and I gave **them** hats. The red hat was **hers**, from her days at school. She washed it **herself**. Now **their** are on the roof, and nobody wants to come down.',
          source('Texto com um erro, escrito para este livro.'),
        ],
        q: 'Um dos pronomes em negrito não pode ficar onde está. Qual?',
        right: [
          'their',
          'Antes de “are” vai o sujeito: “they”. “Their” pediria uma coisa ao lado, como “their hats”. (T7)',
        ],
        wrong: [
          ['me', 'Mabel deu, e alguém recebeu: depois de “gave” cabe o objeto.'],
          ['them', 'São as galinhas, que receberam chapéus. Objeto, no lugar certo.'],
          ['hers', 'Vale por “her hat”, sem repetir o chapéu.'],
          ['herself', 'É um reforço: foi Mabel em pessoa que lavou.'],
        ],
      },
      {
        text: [
          '— Are you the new baker?',
          '— Yes, I am. I was a pilot before.',
          '— Is the bread ready?',
          '— The oven not is hot. But the coffee is ready, and it is strong.',
          source('Diálogo com um erro, escrito para este livro.'),
        ],
        q: 'O verbo to be tropeçou uma vez nesse diálogo. Onde?',
        right: [
          'Na negação',
          'O “not” vem depois do verbo: “The oven is not hot.” Em português o “não” vai na frente, e daí o tropeço. (T8)',
        ],
        wrong: [
          ['Na pergunta', '“Are you” e “Is the bread”: nas duas o verbo passou à frente.'],
          ['Na resposta curta', '“Yes, I am”, com o verbo inteiro, como deve ser.'],
          ['No passado', '“I was”: ele já foi piloto, e agora faz pão.'],
          [
            'Na última afirmação',
            '“The coffee is ready, and it is strong”: cada sujeito tem o seu verbo.',
          ],
        ],
      },
      {
        text: [
          '**ONE PIANIST, NO ORCHESTRA**',
          'In April, the orchestra played during a storm. In May, it played on election night, and in June, during an eclipse. But this Monday, two violinists were absent, and on Tuesday, all the flutes. The virus passed from instrument to instrument. On Friday, Yaw played alone, for a very patient audience.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'Passe os olhos pelo todo e apoie-se nos cognatos. O que esvaziou o palco?',
        right: [
          'Uma epidemia',
          '“Virus”, “absent”, “passed from instrument to instrument”: a orquestra adoeceu, naipe por naipe. (T1, T3)',
        ],
        wrong: [
          ['Um eclipse', 'Foi em junho, e a orquestra tocou no escuro.'],
          ['Uma tempestade', 'Foi em abril. Choveu, e houve música.'],
          ['Uma eleição', 'Foi em maio, e ninguém faltou ao concerto.'],
          ['Um terremoto', 'Nada treme nessa notícia, a não ser, talvez, as mãos de Yaw.'],
        ],
      },
      {
        text: [
          'To the person who left a boat in my parking space: thank you! 🚤 I always wanted to see the sea from my window. My car sleeps in the street now, and the rain gets in. I made you a coffee. That was on Tuesday. @harbortown #MyNewBoat',
          source('Postagem escrita para este livro.'),
        ],
        q: 'Pelo tom da postagem em rede social, quem escreve quer, de verdade,',
        right: [
          'reclamar de um abuso',
          'O carro se molha na rua, e o café esfria desde terça. O “thank you” é irônico. (T4, T6)',
        ],
        wrong: [
          ['agradecer um presente', '“Thank you” está lá. Mas ninguém deu o barco a ninguém.'],
          ['pedir um favor', 'Ela bem que gostaria, e não pede nada.'],
          ['convidar para um café', 'O café existe, e tem vários dias. É parte da bronca.'],
          ['corrigir um engano', 'Não há informação errada. Errado está o barco.'],
        ],
      },
      {
        text: [
          'Abena and Kofi study bats in a dark cave near Cape Coast. ______ lamp is small, but the bats don’t like ______. So Kofi turns off the light, and Abena sings. The bats follow ______ voice to the door, and Kofi counts them there.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Que sequência completa o texto?',
        right: [
          'Their · it · her',
          'A lâmpada é dos dois, os morcegos não gostam dela, e a voz é a de Abena. (T7)',
        ],
        wrong: [
          [
            'Their · them · its',
            'O começo serve. Mas a voz é de uma pessoa, e “its” é de coisa ou bicho.',
          ],
          ['Her · her · their', 'Só Abena canta: “their voice” poria Kofi no coro.'],
          ['His · him · their', 'Kofi apaga a luz e conta. Cantar, não canta.'],
          ['Our · us · its', 'Quem narra não está na caverna.'],
        ],
      },
      {
        text: [
          'Gwen, já estamos no ônibus, e o motorista desenhou um caminho novo. **Não estamos perdidos. Os mapas é que estavam errados.** Agora eles são chapéus, porque chove aqui dentro. Talita',
          source('Mensagem escrita para este livro.'),
        ],
        q: 'Gwen só lê inglês. Como fica o trecho em negrito?',
        right: [
          'We are not lost. The maps were wrong.',
          '“Estamos” esconde um “nós”, que o inglês obriga a dizer. E os mapas ficaram no passado. (T8)',
        ],
        wrong: [
          [
            'We were not lost. The maps are wrong.',
            'Trocou os tempos: perdidos, hoje, não estão, e errados os mapas estavam.',
          ],
          [
            'They are not lost. The maps are wrong.',
            '“They” são os outros. Talita está dentro do ônibus.',
          ],
          [
            'We were not lost. The map is wrong.',
            'Levou o começo para o passado e perdeu um mapa no caminho.',
          ],
          [
            'They are not lost. The map was wrong.',
            'O tempo está certo duas vezes. As pessoas e o número de mapas, não.',
          ],
        ],
      },
      {
        text: [
          'Dear Mabel, Norman and Keisha are getting married on Saturday. She wanted him to sing, but he will be busy with the ring. Trevor sings like a door, and Wendell says that he himself is worse. Everybody remembers your song at the harbor. They all say the same thing: it has to be you. Gwen',
          source('Carta escrita para este livro.'),
        ],
        q: 'Ligue cada pronome ao seu dono. Quem Gwen quer ouvir no casamento?',
        right: [
          'Mabel',
          '“Your song” e “you” são de quem recebe a carta, e o nome dela está na primeira linha. (T1, T7)',
        ],
        wrong: [
          ['Norman', '“She wanted him to sing”: era a ideia da noiva. Ele vai cuidar do anel.'],
          ['Keisha', 'É o “she” que queria ouvir o noivo.'],
          ['Trevor', 'Canta como uma porta, e não das novas.'],
          ['Wendell', '“He himself is worse”: nem ele se recomenda.'],
        ],
      },
      {
        text: [
          '**COW DANCES ON OLD BRIDGE**',
          'CARDIFF, Monday. For two hours, a cow danced to a bus radio. Forty drivers waited. A man with a rope took her home.',
          '**Gwen’s post:** TWO HOURS late because of a COW 😭 She danced in the middle of the train station!! Forty drivers, one cow, one radio. Then a man came with a rope. Worst Monday ever. Best Monday ever.',
          source('Notícia e postagem inventadas para este livro.'),
        ],
        q: 'A notícia e a postagem contam o mesmo fato. Em que elas se contradizem?',
        right: [
          'No lugar',
          'Uma põe a vaca na ponte, e a outra, na estação. Para saber, é preciso uma terceira fonte. (T4, T5)',
        ],
        wrong: [
          ['No dia', 'É segunda-feira nas duas. Na postagem, a pior e a melhor.'],
          ['Na duração', 'Duas horas. As maiúsculas não aumentaram nenhum minuto.'],
          ['No número de motoristas', 'Quarenta, de um lado e do outro.'],
          ['No fim da história', 'Chega um homem com uma corda, e a vaca vai para casa.'],
        ],
      },
      {
        text: [
          '— Are you ready, Kofi? The boat leaves in two minutes.',
          '— Yes, I ______. My hat ______ on the cat, and my shoes ______ in the river. Can we go?',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Que sequência completa a resposta de Kofi?',
        right: [
          'am · is · are',
          '“I am”, inteiro na resposta curta; um chapéu; dois sapatos. É SIA, fora de ordem. (T8)',
        ],
        wrong: [
          ['is · are · am', 'Nenhum dos três sujeitos recebe a forma que pede.'],
          [
            'are · is · am',
            'O chapéu está certo. “Are” é da pergunta, e não de quem responde “I”.',
          ],
          ['are · am · is', '“Are” veio copiado da pergunta, e “am” só combina com “I”.'],
          ['is · am · are', 'Os sapatos estão certos, e molhados. O resto trocou de lugar.'],
        ],
      },
      {
        text: [
          'The Saturday market is our living room. It opens at five, when the sky is still dark, and you can find anything there, from eggs to bicycles. Yaw sells me three cheap eggs and gives me an hour of conversation. A tourist once asked the price of a chair. “That is Esi’s chair,” said Yaw. “She is late.”',
          source('Parágrafo escrito para este livro.'),
        ],
        q: 'A frase principal abre o parágrafo, e quem faz skimming para nela. Segundo essa frase, o mercado',
        right: [
          'reúne os vizinhos',
          '“Our living room” é a nossa sala de estar. A conversa e a cadeira de Esi sustentam a ideia. (T1)',
        ],
        wrong: [
          ['abre muito cedo', 'Às cinco, no escuro. É um detalhe da segunda frase.'],
          ['vende de tudo', 'De ovos a bicicletas, é verdade. Mas uma sala não é uma loja.'],
          ['cobra pouco', 'Os ovos são baratos, e entram no texto por causa da conversa.'],
          ['atrai turistas', 'Apareceu um, e ele quis comprar a cadeira errada.'],
        ],
      },
      {
        text: [
          '**THE SUNDAY BOAT. FOR PEOPLE WITH TIME TO LIVE.**',
          'Strong wood, ten wide seats, and an engine as quiet as a fish. Count every tree on the river. Then count them again. Make friends with the turtle on your left. Other boats arrive. Ours enjoys the trip.',
          '*Sunday Boats, boat makers since 1990*',
          source('Anúncio de uma empresa inventada para este livro.'),
        ],
        q: 'Quem escreve é a própria fábrica, e ela transforma um defeito em elogio. Esse barco é',
        right: [
          'lento',
          'As árvores dão tempo de recontar, e a tartaruga não fica para trás. (T4, T5)',
        ],
        wrong: [
          ['pesado', 'A madeira é forte. Do peso, nem uma palavra.'],
          ['barulhento', 'O motor é quieto como um peixe, e disso a fábrica se gaba com razão.'],
          ['frágil', '“Strong wood” diz o contrário.'],
          ['apertado', 'São dez lugares largos: “wide”.'],
        ],
      },
      {
        text: [
          'Dear Ms. Boateng,',
          'Thank you for your letter about the concert. My sister and I would like to play, but the piano is too heavy for her and me. Could you send a truck for it? I’m sorry for the trouble.',
          'Yours sincerely,',
          'Esi Mensah',
          source('E-mail escrito para este livro.'),
        ],
        q: 'Esi quer um e-mail formal do começo ao fim. O que ainda precisa mudar?',
        right: ['Uma contração', '“I’m sorry” pede as duas palavras inteiras: “I am sorry”. (T6)'],
        wrong: [
          [
            'Um pronome',
            '“For her and me” soa estranho e está certo: depois de “for” vem objeto. (T7)',
          ],
          ['Uma gíria', 'Não há nenhuma. “Heavy” é só pesado, como o piano.'],
          ['A saudação', '“Dear Ms. Boateng” trata a leitora pelo sobrenome, como convém.'],
          ['A despedida', '“Yours sincerely” combina com quem foi chamada pelo nome.'],
        ],
      },
      {
        text: [
          '— Are these the new boats?',
          '— Yes, they ______. The old ones ______ green, and they all sank on the same Sunday. My grandfather ______ their captain. Luckily, he could swim.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Que sequência completa o diálogo?',
        right: [
          'are · were · was',
          'A resposta é de hoje. Os barcos velhos afundaram, e o avô era um só. (T8)',
        ],
        wrong: [
          ['were · are · is', 'Os barcos que afundaram já não são verdes nem coisa nenhuma.'],
          [
            'was · were · are',
            'Só o meio está certo. “They was” não combina, e “grandfather are” também não.',
          ],
          ['is · was · were', 'Trocou o singular e o plural nas três lacunas.'],
          ['are · was · were', 'Começou bem. Depois deu “was” a vários barcos, e “were” a um avô.'],
        ],
      },
      {
        text: [
          'Doreen’s house is small and blue, and it’s door is always open. The news is never bad there, because she turns the radio off. On Sundays, somebody always forgets their hat. Doreen puts it on the dog. By Monday, everybody knows where to look.',
          source('Parágrafo escrito para este livro.'),
        ],
        q: 'Leia o parágrafo duas vezes, a segunda bem devagar. Quantos erros de inglês ele tem?',
        right: ['Um', 'A porta é da casa: “its door”, sem apóstrofo. “It’s” é “it is”.'],
        wrong: [
          [
            'Nenhum',
            'O ouvido não ajuda: “its” e “it’s” soam iguais. O olho é que precisa parar no apóstrofo.',
          ],
          ['Dois', 'Talvez você tenha contado “the news is”. “News” termina em s e é singular.'],
          [
            'Três',
            'Talvez tenha entrado na conta “somebody… their hat”. É o they de uma pessoa só, e está certo.',
          ],
          [
            'Quatro',
            'Talvez “everybody knows” também pareça errado. São muitos, e o verbo fica no singular.',
          ],
        ],
      },
    ],
  },
});
