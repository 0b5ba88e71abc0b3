/*
 * Teaches reading strategies in English through a small story, then practises them in games,
 * sentence building, open questions and a quiz, all given as one object to `topic`. The reading
 * comes first in meaning as well as in place: its notices supply the words of the vocabulary and
 * the examples that later answers quote. The helpers from `pieces.ts` take the activities that are
 * given mostly as word lists or sentences, and those from `write.ts` the texts, tables and the
 * situations game. No logic runs here besides these calls, so safe changes are about keeping texts
 * and answers in agreement.
 */
import { callout, choice, figure, heading, source, table, topic } from '#book/write.ts';
import { concepts, lab, pairs, sentence, statements, task, vocabulary } from './pieces.ts';

/**
 * In `choice`, `answer` counts from 0 and `why` has one entry per option in the same order: for
 * the soup, 2 is “Sem gosto”, explained by the third `why`. Reordering options means moving both.
 * Quiz questions instead keep each option beside its reason, one right and four wrong. Their texts
 * must leave a single answer: in the boat table only Tuesday has both bikes and dogs. The 2:40 of
 * the ferry notice is repeated in the figure's description, and “shy” and “bold” return in a
 * statement, so edit them together. Double brackets hold an English phrase and its gloss.
 */
export default topic({
  id: 't1',
  title: 'Estratégias de leitura',
  skills: ['leitura'],
  reading: [
    'A gaveta só cedeu com uma colher de pau, três pares de mãos e uma palavra que dona Nonata pediu para ninguém traduzir.',
    'De dentro veio um cheiro de papel molhado. Ela pôs três folhas no balcão e olhou o relógio: “O malote sai em cinco minutos. Alguma é urgente?” Kauane sabe umas quarenta palavras de inglês. Jucimar sabe trinta, e metade é de embalagem.',

    heading('Papel 1: caçar um dado'),
    callout(
      'Notice to all passengers',
      'The [[ferry|balsa, barco de passageiros]] to Linden does not run on Sundays. From Monday to Saturday, boats leave at 6:15 a.m. and 2:40 p.m. Tickets are 800 dollars. Children under five travel free. Dogs need a ticket too, but they can sit on the [[roof|telhado]].',
    ),
    'Jucimar só queria saber a que horas parte o barco da tarde. Então não leu: caçou um número perto de *p.m.* e parou nele. Ler atrás de um dado, pulando o resto, chama-se **scanning**. O cachorro no telhado fica para outro dia.',
    figure('01-caminhos.svg', {
      alt: 'Duas folhas iguais. Na primeira, uma seta passa pelo título, pela primeira linha e pela última. Na segunda, o olhar salta do título até o número 2:40, no meio do texto.',
      caption: 'A mesma folha, dois caminhos do olho.',
    }),

    heading('Papel 2: ver o todo'),
    callout(
      'LOST!',
      'One green [[parrot|papagaio]]. His name is Captain. He is [[shy|tímido]] with [[strangers|desconhecidos]], but at home he is bold: he opens the fridge and calls the police. If you hear “Good night, Compton!” at noon, that is him. Please bring him to the ticket window. I have cake.',
    ),
    'Antes da primeira frase, Kauane já apostava num bicho perdido: leu *LOST* e viu uma pena verde colada no canto. Foi uma **previsão** (*prediction*). Ela nasce do título, da figura e do que você já sabe do mundo.',
    'Depois Kauane passou os olhos pelo começo e pelo fim, e chegou à **ideia principal** (*main idea*): alguém quer o papagaio de volta. Isso é **skimming**. Ele não procura um dado, procura o todo.',
    'E *bold*? Nenhum dos dois conhecia. Mas antes dela está *but*, e do outro lado, *shy*, tímido. Quem abre a geladeira e chama a polícia é o contrário disso: atrevido. A frase entregou a palavra. São as **pistas do contexto** (*context clues*): um contrário, um exemplo, um sinônimo, uma explicação.',

    heading('Papel 3: o que ninguém escreveu'),
    callout(
      'Georgetown, Friday',
      'Dear Indira, the house is very quiet. I still put two [[plates|pratos]] on the table. Your cat sleeps on your [[jacket|casaco]]. Today I walked to the ferry, just to look. The four o’clock boat came, and I waited until it was empty. Roshni',
    ),
    source('Aviso, cartaz e carta escritos para este livro.'),
    'Quem lê depressa conta uma casa, um gato e um barco. Falta o principal. Dois pratos, um casaco, um barco que se esvazia: Roshni sente falta de Indira. Ela não escreveu isso. Você concluiu, e cada passo tem uma prova no papel. É uma **inferência** (*inference*). Sem prova, seria invenção.',

    heading('Primeiro a pergunta'),
    'Em português você faz tudo isso sem notar. Em inglês, faz com metade das palavras apagadas, e por isso escolhe antes: o que eu quero deste texto?',
    table(
      ['A pergunta', 'O jeito de ler'],
      ['Do que trata?', '**Skimming**: título, começo e fim'],
      ['Quanto? Quando? Quem?', '**Scanning**: salte até o dado'],
      ['O que é esta palavra?', '**Context clues**: ouça as vizinhas dela'],
      ['O que está por trás?', '**Inference**: junte as provas'],
    ),
    'O malote partiu na hora. Os dois primeiros papéis não tinham pressa. O terceiro tinha, mas era de dezenove anos atrás.',
    callout(
      'A carta azul',
      '[[To the girl with the green umbrella|Para a moça do guarda-chuva verde.]], Porto Acre, Acre, Brazil',
      'É só o que se lê no envelope. Não há nome. Quem escreve assim guardou um rosto e uma cor, e nunca soube como a moça se chamava. Repare: isso também não está escrito. Quem é ela, no balcão ninguém arriscou.',
    ),
    vocabulary(1, {
      notice: 'Aviso: o papel na parede que fala com todos.',
      ticket: 'Passagem, bilhete, ingresso.',
      roof: 'Telhado, teto visto de fora.',
      stranger: 'Desconhecido. Não é estrangeiro, que se diz foreigner.',
      shy: 'Tímido.',
      bold: 'Atrevido, ousado.',
      noon: 'Meio-dia.',
      empty: 'Vazio.',
      umbrella: 'Guarda-chuva.',
    }),
  ],

  parts: [
    {
      title: '🎮 Jogos',
      reading: [
        choice('t1-situacoes', {
          title: '🧭 E agora, como ler?',
          instruction: 'Quatro situações. Em cada uma, uma tentativa.',
          crown: false,
          shuffle: 'options',
          words: { right: '✅ {why}', wrong: '❌ {why}', score: '' },
          items: [
            {
              text: 'O manual do rádio tem doze páginas em inglês, e o rádio não liga. Por onde você começa?',
              options: [
                'Procuro *power* ou *on* e leio só aquele trecho.',
                'Leio a primeira frase de cada página.',
                'Imagino o que o manual diz, pela capa.',
              ],
              answer: 0,
              why: [
                'Você quer um dado, e sabe com que palavras ele anda. É scanning.',
                'Assim você saberia do que o manual trata. O rádio continuaria mudo.',
                'A capa ajuda a prever o assunto. O botão está lá dentro.',
              ],
            },
            {
              text: 'Há dois livros em inglês na estante, cabe um na mochila, e a aula começa num minuto. O que você faz?',
              options: [
                'Procuro nos dois uma palavra que eu conheça.',
                'Olho títulos, orelhas e o começo de um capítulo.',
                'Descubro o sentido da primeira palavra difícil.',
              ],
              answer: 1,
              why: [
                'Você acharia a palavra, e não o assunto do livro.',
                'Em um minuto, o todo vale mais do que a parte. É skimming.',
                'Uma palavra resolvida não diz se a história lhe interessa.',
              ],
            },
            {
              text: '“The soup was bland, so Ocimar added salt, pepper and lime.” Como estava a sopa?',
              options: ['Quente demais', 'Salgada demais', 'Sem gosto'],
              answer: 2,
              why: [
                'Contra o calor ele sopraria. Sal e pimenta não esfriam.',
                'Ninguém põe sal numa sopa salgada.',
                'O que ele acrescentou conta o que faltava. A palavra se explicou pela consequência.',
              ],
            },
            {
              text: '“Edinelza’s shoes are by the door. Her bag is on the chair. The water is hot.” Onde está Edinelza?',
              options: ['No trabalho', 'Em casa', 'Na rua'],
              answer: 1,
              why: [
                'Sem sapatos e sem bolsa?',
                'Ninguém escreveu *home*. Os sapatos, a bolsa e a água quente dizem juntos: é uma inferência.',
                'A água ainda está quente. Alguém a tirou do fogo há pouco.',
              ],
            },
          ],
        }),
        concepts(1, '🧠 Que estratégia é essa?', {
          Skimming: 'Pegar a ideia geral',
          Scanning: 'Caçar um dado',
          Prediction: 'Apostar antes de ler',
          'Context clues': 'A frase explica a palavra',
          Inference: 'Concluir com provas',
          Comprehension: 'Entender o que se leu',
        }),
        pairs(1, {
          skimming: 'leitura do todo',
          scanning: 'busca de um dado',
          prediction: 'previsão',
          'context clue': 'pista do contexto',
          inference: 'inferência',
          reading: 'leitura',
          'main idea': 'ideia principal',
          comprehension: 'compreensão',
        }),
        statements(1, {
          true: [
            [
              'Dá para dizer do que trata um texto em inglês conhecendo só parte das palavras.',
              'Título, começo, fim e palavras parecidas com as nossas já mostram o todo.',
            ],
            [
              'Uma palavra vizinha pode contar o sentido de outra que você nunca viu.',
              'Foi assim que *shy* entregou *bold*. São as pistas do contexto.',
            ],
          ],
          false: [
            [
              'O skimming serve para achar um telefone no meio de um anúncio.',
              'Para achar um dado existe o scanning. O skimming quer a ideia geral.',
            ],
            [
              'A previsão se faz no fim, para conferir as respostas.',
              'No fim não há mais o que prever. Ela vem antes, com o título e a figura.',
            ],
            [
              'Inferir é completar o texto com a sua imaginação.',
              'Quem infere aponta a prova no papel. Sem ela, é invenção.',
            ],
          ],
        }),
      ],
    },
  ],

  activities: [
    lab(
      1,
      sentence(
        'Skimming is reading quickly for the general idea.',
        'Skimming é ler rapidamente para ter a ideia geral.',
        ['devagar', 'palavra', 'todas', 'escrever'],
        [
          'for',
          'for = para',
          'Depois de “for” vem o que se quer alcançar. “General idea” troca de ordem: ideia geral.',
          'I read for fun.',
          'A boat for ten people.',
        ],
      ),
      sentence(
        'Scanning finds one specific fact inside a text.',
        'Scanning encontra um dado específico dentro de um texto.',
        ['fora', 'perde', 'título', 'geral'],
        [
          'fact',
          'fact = fato, dado',
          'O adjetivo vem antes em inglês e depois em português: “specific fact”, dado específico.',
          'It is a strange fact.',
          'I need one small fact.',
        ],
      ),
      sentence(
        'Prediction uses titles to imagine what comes next.',
        'A previsão usa títulos para imaginar o que vem depois.',
        ['antes', 'textos', 'ler', 'quem'],
        [
          'next',
          'what comes next = o que vem depois',
          '“Next” é o seguinte, na fila, na rua ou na história.',
          'Who is next?',
          'See you next week.',
        ],
      ),
      sentence(
        'Context clues explain words you don’t know.',
        'As pistas do contexto explicam palavras que você desconhece.',
        ['escondem', 'erros', 'livro', 'conheço'],
        [
          'clue',
          'clue = pista',
          'É a palavra dos detetives. Em “words you don’t know”, o inglês pode deixar de fora o “que”.',
          'Give me a clue!',
          'The cake you made is gone.',
        ],
      ),
      sentence(
        'Inference means understanding what is not written.',
        'A inferência significa entender o que não está escrito.',
        ['inventar', 'copiar', 'título', 'quem'],
        [
          'to mean',
          'means = significa',
          'Depois de “means”, a ação leva -ing: “understanding”, entender.',
          'What does it mean?',
          'Love means sharing.',
        ],
      ),
    ),
  ],

  questions: [
    task(
      'Duas leituras por dia',
      'Invente o dia de um entregador. Conte uma leitura em que ele quer só a ideia geral e outra em que caça um dado.',
      'Comece pela pergunta que ele tem na cabeça. “Do que trata isto?” pede um jeito de ler; “qual é o número da casa?” pede outro.',
      'Ocimar chega à feira. Primeiro olha todas as bancas, de longe, para saber o que há hoje. Depois procura uma única placa: tucupi. Foi a mesma feira, e foram dois jeitos de olhar.',
    ),
    task(
      'A floresta e a árvore',
      'Costuma-se dizer que o skimming vê a floresta, e o scanning procura uma árvore. Crie outra comparação, sem mato, e explique-a em três linhas.',
      'Pense num lugar cheio: uma gaveta de meias, um porto, uma festa. O que se percebe de longe? O que só se acha procurando?',
      'Numa festa, da porta já se sente se o povo está animado. Para achar a tia Edinelza, procura-se um chapéu vermelho. Entrar e sentir é um jeito; procurar o chapéu é o outro.',
    ),
    task(
      'A palavra que se explica',
      '“The hammock was so cozy that Anilton slept until noon.” Descubra o sentido de “cozy” e escreva que palavras o ajudaram.',
      'Cubra a palavra com o dedo e leia a frase com um buraco. O que caberia ali? Depois confira se o resto da frase concorda.',
      '“The road was muddy, and our white shoes came home brown.” Nunca vi “muddy”. Mas sapatos brancos que voltam marrons passaram por lama. Ajudaram “road”, “white” e “brown”.',
    ),
    task(
      'Prova ou palpite?',
      '“Deonarine has a new toothbrush, two tickets and a map on the bed. He asks his neighbor to water the plants.” Escreva uma inferência, com as provas, e uma invenção que pareça verdade.',
      'Para cada frase sua, ponha o dedo na palavra que a sustenta. Se o dedo não encontra lugar, é invenção.',
      '“The baby is asleep. Glenroy takes off his shoes.” Inferência: ele não quer fazer barulho; a prova é o sono do bebê. Invenção: ele volta cansado do trabalho. Pode ser, mas nada no texto diz isso.',
    ),
    task(
      'Quatro passos num texto só',
      '“NIGHT BUS TO LETHEM. The bus leaves at 7 p.m. and arrives at dawn, when the sky turns pink. Bring a blanket: the road is warm, but the bus is freezing.” Leia em quatro passos (previsão, ideia geral, palavra difícil, dado) e escreva o que cada um lhe deu.',
      'Uma linha para cada passo basta. Na palavra difícil, escolha uma que a própria frase explique: há pelo menos duas.',
      'Com um cartaz “BOAT FOR SALE. It is old but sturdy: three storms, no holes.” Previsão: alguém vende um barco. Ideia geral: é velho e ainda presta. Palavra: “sturdy” é forte, porque aguentou três tempestades. Dado: nenhum furo.',
    ),
    task(
      'Trinta palavras bastam?',
      'Jucimar sabe trinta palavras de inglês e achou o horário do barco antes de alguém abrir o dicionário. Explique a um colega desanimado como isso foi possível.',
      'Separe o que ele precisava saber do que ele podia pular. Depois conte o que a página mostra sem palavras.',
      'Quem não lê partitura também percebe se a banda toca uma marcha ou uma valsa: ouve o ritmo, olha os pés dos outros. Não sabe tudo. Sabe o que precisa para dançar.',
    ),
    task(
      'O leitor que perdeu o principal',
      '“Dear guests, the pool has new blue tiles, and the garden is lovely. The hotel closes forever on Friday.” Anilton leu e contou: “O hotel está em reforma.” O que lhe escapou, e que jeito de ler teria ajudado?',
      'Compare onde os olhos dele pararam com o lugar onde estava a notícia. Que partes de um texto curto nunca se pulam?',
      '“Class, bring pencils, paper and a smile. The test is today.” Quem conta só do lápis e do papel leu o começo e parou. A notícia esperava na última frase.',
    ),
  ],

  quiz: {
    id: 'quizT1Container',
    questions: [
      {
        text: [
          '**A BIG NIGHT FOR MARKET STREET**',
          'Our [[bakery|padaria]] is three years old on Saturday. We moved twice, and twice our neighbors carried the tables. Glenroy still needs a second baker, and my blue-eyed cat is still lost somewhere near the church. But that can wait. Come at six, bring a chair, and stay for cake.',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'Numa leitura rápida, do todo, percebe-se que o cartaz quer',
        right: [
          'convidar para uma comemoração',
          'O título promete uma noite, o começo dá o aniversário, e o fim chama: às seis, com cadeira.',
        ],
        wrong: [
          [
            'avisar uma mudança de endereço',
            'A padaria se mudou duas vezes, e isso já passou. É lembrança.',
          ],
          ['pedir ajuda numa busca', 'O gato está mesmo perdido. “But that can wait”: hoje não.'],
          [
            'oferecer uma vaga de trabalho',
            'Falta um padeiro, mas o cartaz deixa o assunto para depois.',
          ],
          [
            'agradecer a ajuda dos vizinhos',
            'Eles carregaram as mesas, e por isso a festa é também deles.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Day', 'Boat', 'On board'],
            ['Monday', 'Hilsa', 'dogs and boxes'],
            ['Tuesday', 'Rosa', 'bikes and dogs'],
            ['Wednesday', 'Hilsa', 'bikes and boxes'],
            ['Thursday', 'Rosa', 'dogs and chickens'],
            ['Friday', 'Hilsa', 'people only'],
          ),
          source('Quadro de horários inventado para este livro.'),
        ],
        q: 'Anilton quer embarcar com a bicicleta e o cachorro. Em que dia ele viaja?',
        right: [
          'Na terça-feira',
          'Basta saltar até “bikes” e conferir o vizinho: “dogs”. O nome do barco nem interessa.',
        ],
        wrong: [
          ['Na segunda-feira', 'O cachorro embarca. A bicicleta fica no porto.'],
          ['Na quarta-feira', 'Aí vai a bicicleta, com caixas. O cachorro não.'],
          ['Na quinta-feira', 'O cachorro iria, em companhia de galinhas e sem bicicleta.'],
          ['Na sexta-feira', '“People only”: nesse dia viajaria só o Anilton.'],
        ],
      },
      {
        text: [
          'My uncle Deonarine is **grumpy** before coffee. The sun is too yellow. The birds are too loud, and he says they do it [[on purpose|de propósito]]. You say “good morning”, and he answers “Is it?”. After one cup he sings, and asks the birds to sing too.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Pelas pistas do texto, “grumpy” quer dizer',
        right: [
          'mal-humorado',
          'Até o canto dos pássaros vira ofensa, e um bom-dia recebe uma pergunta atravessada.',
        ],
        wrong: [
          ['cansado', 'Quem tem sono pede silêncio. Ele acusa os pássaros de perseguição.'],
          ['faminto', 'Falta-lhe café, e não comida: uma xícara resolve.'],
          ['atrasado', 'É de manhã cedo, e ninguém fala em hora marcada.'],
          ['desconfiado', 'Ele acusa os pássaros, mas um café resolve. Era humor, e não suspeita.'],
        ],
      },
      {
        text: [
          '**THE BUCKET THAT CALLS THE CHILDREN**',
          '*Photo:* at seven, Edinelza hits it twice with a spoon. At five past seven, every desk is full.',
          source('Título e legenda de uma reportagem inventada para este livro.'),
        ],
        q: 'Pelo título e pela legenda, pode-se prever que a reportagem vai contar',
        right: [
          'como um objeto ganhou outra função',
          'Um balde (“bucket”) que chama crianças faz as vezes de sino.',
        ],
        wrong: [
          [
            'por que uma escola mudou de horário',
            'Sete horas é quando o balde toca. Nada indica que antes fosse outra.',
          ],
          [
            'quem ensina música numa escola',
            'Edinelza bate duas vezes, e todos se sentam. Não é ensaio.',
          ],
          [
            'como uma vila consegue água limpa',
            'O balde levaria a pensar em água. Aqui ele só faz barulho.',
          ],
          [
            'por que as crianças chegam atrasadas',
            'Em cinco minutos estão todas lá: o balde funciona.',
          ],
        ],
      },
      {
        text: [
          'The doctor closes the folder. “Just a [[tooth|dente]],” she says. Indira looks at her mother. They sit down again, on the same two chairs, and nobody speaks. Then they both laugh, too loud for a hospital. On the bus home they eat the sandwiches that they packed at six in the morning.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que mãe e filha sentem depois da resposta da médica?',
        right: [
          'Alívio',
          '“Just a tooth”: era só isso. As pernas cedem, o riso escapa, e a fome volta.',
        ],
        wrong: [
          ['Vergonha', 'Riem alto demais para o lugar, mas não param por causa disso.'],
          ['Desconfiança', 'Sentam-se de novo, sem perguntar nada e sem pedir outra opinião.'],
          ['Pressa', 'Quem tem pressa não volta para a cadeira.'],
          ['Saudade', 'Estão juntas, e a caminho de casa.'],
        ],
      },
      {
        q: 'Você quer saber por que os ônibus da cidade atrasam, e tem um minuto para cinco textos. Pelo começo, em qual deles vale a pena ficar?',
        right: [
          'One old bridge makes the whole city wait.',
          'Uma ponte velha que faz todos esperarem: eis uma causa, logo na primeira frase.',
        ],
        wrong: [
          [
            'Every driver in town has a favorite song.',
            'Promete motoristas e músicas. O relógio não aparece.',
          ],
          [
            'The new buses are yellow, quiet and wide.',
            'Descreve os ônibus novos, sem dizer a que horas chegam.',
          ],
          [
            'My first job was at the old bus station.',
            'Tem cara de memória: alguém vai contar a própria vida.',
          ],
          [
            'The oldest bus in the city is now a library.',
            'Esse ônibus já não atrasa ninguém. Virou biblioteca.',
          ],
        ],
      },
      {
        text: [
          'The old bridge is [[wide|larga]]: two trucks can pass, and the drivers have time to wave. The new one is **narrow**. Yesterday Ocimar met a cow in the middle. They looked at each other for a while, and one of them had to walk backwards. It was not the cow.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Pelo contraste com a ponte velha, a nova é',
        right: [
          'estreita',
          'Numa cabem dois caminhões; na outra, nem Ocimar e uma vaca. É o contrário de “wide”.',
        ],
        wrong: [
          ['comprida', 'Ele recuou, mas o problema era passar ao lado, e não chegar ao fim.'],
          ['escorregadia', 'Ninguém caiu. Andar de costas foi falta de espaço.'],
          ['frágil', 'Ela aguentou a vaca, que não é leve.'],
          ['movimentada', 'Duas criaturas no meio da ponte não fazem trânsito. Só não cabem.'],
        ],
      },
      {
        text: [
          '**STRAY DOG TAKES THE FERRY EVERY MORNING**',
          'He pays nothing, fears nothing and sleeps on the captain’s coat. At the market, nine people feed him, and each one calls him by a different name. At five he takes the last boat back. “He works more than I do,” says the captain.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'A manchete traz uma palavra difícil. Pelo resto da notícia, “stray dog” é um cachorro',
        right: [
          'sem dono',
          'Nove pessoas o alimentam, e cada uma lhe deu um nome. De ninguém, ele é um pouco de todos.',
        ],
        wrong: [
          ['sem medo', '“Fears nothing” diz isso, mas conta como ele é, e não de quem é.'],
          ['sem pressa', 'Ele dorme a bordo e, mesmo assim, não perde a última balsa.'],
          ['sem raça', 'Da aparência dele não se fala.'],
          ['sem serventia', 'O capitão brinca que ele trabalha mais do que todos.'],
        ],
      },
      {
        text: [
          'It is two in the morning, and one lamp is on in Market Street. Roshni walks from the table to the window and back. She says a date, a king, another date. There are four books on the floor. The test is at eight.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Qual destas frases é uma inferência, e não uma informação escrita nem uma invenção?',
        right: [
          'A prova é de história.',
          'Ninguém escreveu “history”. As datas e o rei, ditos em voz alta, são a prova disso.',
        ],
        wrong: [
          ['A prova é às oito.', 'Está escrito na última frase. Não foi preciso concluir nada.'],
          ['A prova é difícil.', 'Ela estuda muito. Pode ser zelo, medo ou costume.'],
          [
            'A prova é sobre quatro livros.',
            'Os livros estão no chão. Quais caem na prova, não se sabe.',
          ],
          ['A prova é a última do ano.', 'Seria possível, e nenhuma palavra do texto ajuda.'],
        ],
      },
      {
        q: 'Compton comprou a passagem e já não pode viajar. Antes de ler o folheto da balsa, ele olha os subtítulos. Em qual deve apostar?',
        right: [
          'If your plans change',
          '“Change” é mudar. Quem desistiu da viagem mudou de planos.',
        ],
        wrong: [
          ['What to bring on board', 'Ali estará o que se leva na viagem que ele não vai fazer.'],
          ['Where to buy a ticket', 'Passagem ele já tem. Quer se livrar dela.'],
          ['Who can travel free', '“Free” é de graça. Ele já pagou.'],
          ['Why we stop at noon', 'Explica uma parada no caminho, e ele nem vai sair.'],
        ],
      },
    ],
  },
});
