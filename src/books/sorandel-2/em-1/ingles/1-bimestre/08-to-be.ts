/*
 * Builds one lesson on the English verb to be, for readers of Portuguese, as a single nested value
 * handed to topic and exported as the default. The reading comes first because it introduces the
 * SIA rule (singular, I, all others), the contractions and the full form in a short yes; the
 * explanations in the games, the lab sentences and the tasks lean on those terms without teaching
 * them again. Text blocks come from the shared writing helpers, while the exercises come from
 * helpers in the neighbouring pieces module. The code here keeps no changing state, so the lesson
 * is fixed by the literals and their order.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { classify, game, lab, pairs, sentence, statements, task, vocabulary } from './pieces.ts';

/** The third answer of every sentence to correct. */
const fine = 'Está correta assim mesmo!';

/**
 * The number 8 is typed by hand in the topic id, the game ids, the quiz id and the first argument
 * of vocabulary, pairs, statements and lab, so renumbering means changing them all together. In
 * both game calls the correct option stands first, as “Biju isn’t late.” does; reordering a list
 * would break its match with the explanation. In classify the second string must repeat one of the
 * options exactly. Quiz answers depend on exact wording: the uncle’s note lacks a verb after
 * uncle, it, waves, we and soup, hence five, while “the radio is on” has its own.
 */
export default topic({
  id: 't8',
  title: 'O verbo to be',
  skills: ['EM13LGG403'],
  reading: [
    callout(
      'Kochi Letter Club',
      '**Who are you?**',
      '1. What is your name? ____________',
      '2. How old are you? ______',
      '3. Where are you now? ____________',
      '4. Are you happy there?',
      '☐ Yes, I am. ☐ No, I’m not.',
    ),
    'O formulário veio da Índia e dormia na gaveta, em branco. “Papel desconhecido não ganha nome de gente”, avisou dona Nonata. Então Kauane e Jucimar inventaram alguém: Darlene, faroleira em Porto Acre. A cidade não tem mar nem farol, e por isso sobra a Darlene muito tempo para cartas.',
    'Jucimar escreveu na primeira linha: *I Darlene*. Kauane ficou olhando. Faltavam duas letras.',

    heading('O verbo que não tira folga'),
    'Em português se diz “eu aqui, ele na rede, todo mundo com sono”, e ninguém sente falta de verbo. Numa frase inglesa ele tem de aparecer: *I **am** here, he **is** in the hammock*. É o verbo **to be**, ser e estar num só. No presente ele tem três formas, e quem escolhe é o sujeito. Guarde a palavra **SIA**:',
    table(
      ['SIA', 'Sujeito', 'Forma'],
      ['**S**', 'Singular: *he, she, it, my father, Kochi*', '[[is|é, está]]'],
      ['**I**', 'O próprio *I*, e mais ninguém', '[[am|sou, estou]]'],
      [
        '**A**',
        '*All*, todos os outros: *you, we, they, my brothers*',
        '[[are|somos, são, estamos, estão]]',
      ],
    ),
    '*You* mora no A até quando é uma pessoa só: *You are late, Arjun.*',

    heading('Uma capitã de Kochi'),
    'Junto do formulário vinha um modelo já respondido.',
    callout(
      'Hello! I’m Shreya.',
      'I’m thirty-one, and I’m the captain of a small ferry. Is it a hard job? Yes, it is. The water is calm, but the passengers aren’t. My father is always [[on board|a bordo]]. He isn’t a passenger. He’s my [[adviser|conselheiro]].',
      'It’s hot today, and we are all hungry. Arjun is cooking. He’s sixty-two, and he is [[afraid|com medo]] of fish. That is a problem.',
      'Look at the old photo. I was seven. My brothers were on the roof of the boat, and I wasn’t happy, because the [[ladder|escada de mão]] was with them. The boat was my grandfather’s. Now it’s mine, and so is the ladder.',
    ),
    source('Formulário e carta escritos para este livro.'),

    heading('Ser, estar e, às vezes, ter'),
    'Shreya usa o mesmo verbo para quase tudo:',
    list(
      '*I’m the captain*: **sou**. Diz quem é, ou o que faz.',
      '*The water is calm*: **está**. Diz como está. Em *The ferry is small*, **é**.',
      '*My father is on board*: **está**. Diz onde.',
      '*I’m from Kochi*: **sou**. Diz de onde.',
      '*Arjun is cooking*: **está** cozinhando, agora.',
      '*He’s sixty-two*: **tem** 62 anos. *He is afraid*: **tem** medo. *We are hungry*: **estamos com** fome.',
    ),
    'A última linha é a que mais derruba brasileiro. Idade, medo e fome, em inglês, não se têm. A pessoa *é* 62.',

    heading('Não, pergunta e resposta'),
    table(
      ['Para', 'Faça'],
      ['Negar', 'Ponha *not* depois do verbo: *it is not, it isn’t; they are not, they aren’t*'],
      ['Perguntar', 'Passe o verbo à frente do sujeito: *Is it hard? Are they late?*'],
      ['Responder', 'Repita o verbo: *Yes, it is. No, they aren’t.*'],
    ),
    'As formas curtas são **contrações** (*contractions*). Depois de *I* só cabe uma negativa curta: *I’m not*. Na Escócia e na Irlanda se ouve *amn’t*, que não entra no inglês padrão. E o sim nunca se encolhe. *Yes, I’m* deixa o ouvinte esperando: você é o quê?',

    heading('O que já foi'),
    'No passado bastam duas formas. *Am* e *is* viram [[was|era, estava]]: *I was seven*. *Are* vira [[were|eram, estavam]]: *They were on the roof*. O resto não muda: *Were you happy? No, I wasn’t.*',
    callout(
      'A carta azul',
      'You were behind the glass, with the [[stamps|selos]]. Are you still there? I am older now, and so is the umbrella.',
      '*Were* é a lembrança. *Am* e *is* são o dia em que a carta foi escrita. No meio está *are*, e é uma pergunta. Ela só admite duas respostas curtas, e espera por uma desde 1998.',
    ),
    'Quanto ao formulário, ele seguiu para Kochi. Na linha 4, Darlene marcou *Yes, I am*.',
    vocabulary(8, {
      form: 'Formulário. Também é forma.',
      stamp: 'Selo. Também é carimbo.',
      lighthouse: 'Farol, o que guia os barcos.',
      captain: 'Capitão, capitã.',
      ladder: 'Escada de mão. A de casa é stairs.',
      hungry: 'Com fome.',
      afraid: 'Com medo.',
      late: 'Atrasado. Da hora, é tarde.',
      glass: 'Vidro. Também é copo.',
    }),
  ],

  parts: [
    {
      title: '🎮 Jogos',
      reading: [
        classify(
          't8-formas',
          {
            title: '⚡ Am, is ou are?',
            instruction: 'Complete a frase.',
            cup: [
              [80, '🏆'],
              [60, '💪'],
              [0, '📚'],
            ],
            item: 'Frase',
            options: ['AM', 'IS', 'ARE'],
            words: { right: '✅ Perfeito! {why}' },
          },
          [
            'I ___ from a town with two ferries and no bridge.',
            'AM',
            '“I” é o I de SIA.',
            '💡 Macete: quem fala é “I”.',
          ],
          [
            'She ___ the captain, and her father gives advice.',
            'IS',
            '“She” é uma pessoa só, e não é “I” nem “you”.',
            '💡 Macete: “she” está no S de SIA.',
          ],
          [
            'We ___ ready, but the soup needs an hour.',
            'ARE',
            '“We” fica com todos os outros, no A.',
            '💡 Macete: “we” são pelo menos dois.',
          ],
          [
            'He ___ afraid of fish, and he works in a fish shop.',
            'IS',
            '“He” é singular. Em português ele “tem” medo.',
            '💡 Macete: “he” é um só.',
          ],
          [
            'You ___ late, Arjun!',
            'ARE',
            '“You” leva sempre a mesma forma, com um Arjun ou com trinta.',
            '💡 Macete: “you” não liga para quantos são.',
          ],
          [
            'My umbrella ___ on the other side of the river.',
            'IS',
            '“My umbrella” vale por “it”.',
            '💡 Macete: troque “my umbrella” por um pronome.',
          ],
          [
            'I ___ not a good singer. Ask the birds.',
            'AM',
            'Com “not” ou sem ele, “I” não muda de forma.',
            '💡 Macete: o “not” não manda no verbo.',
          ],
          [
            'They ___ on the roof again.',
            'ARE',
            '“They” é plural.',
            '💡 Macete: “they” são eles, ou elas.',
          ],
          [
            'The passengers ___ awake, all forty of them.',
            'ARE',
            '“The passengers” vale por “they”.',
            '💡 Macete: repare no s de “passengers”.',
          ],
          [
            'It ___ very hot today.',
            'IS',
            'O tempo que faz é “it”, e “it” é singular.',
            '💡 Macete: “it” está no S de SIA.',
          ],
        ),
        game(
          't8-transforme',
          {
            title: '🔄 Vire a frase',
            instruction: 'Qual das frases faz o que se pede?',
            cup: 5,
            item: 'Frase',
            words: { wrong: '❌ Correto: {answer} {why}' },
          },
          [
            '“Biju is late.” Passe para a NEGATIVA com contração.',
            [
              'Biju isn’t late.',
              'Biju aren’t late.',
              'Biju not late.',
              'Biju doesn’t is late.',
              'Biju amn’t late.',
            ],
            '“Is” e “not” se juntam em “isn’t”. Sem verbo a frase cai, e “doesn’t” não trabalha com “to be”.',
          ],
          [
            '“They are on the ferry.” Faça a PERGUNTA, com o verbo à frente.',
            [
              'Are they on the ferry?',
              'They are on the ferry?',
              'Is they on the ferry?',
              'Do they are on the ferry?',
              'Do they on the ferry?',
            ],
            '“Are” passa à frente de “they”. O ponto de interrogação não faz esse serviço sozinho, e “do” fica em casa.',
          ],
          [
            '“I am ready.” Passe para a NEGATIVA.',
            [
              'I’m not ready.',
              'I amn’t ready.',
              'I not ready.',
              'I don’t am ready.',
              'I isn’t ready.',
            ],
            'Com “I”, quem encolhe é o verbo: “I’m not”. “Amn’t” não entra no inglês padrão.',
          ],
          [
            '“Kavya is a doctor.” Faça a PERGUNTA e responda que SIM.',
            [
              'Is Kavya a doctor? Yes, she is.',
              'Is Kavya a doctor? Yes, she’s.',
              'Is Kavya a doctor? Yes, is she.',
              'Does Kavya is a doctor? Yes, she does.',
              'Kavya is a doctor? Yes, she’s.',
            ],
            'O verbo vai à frente na pergunta e volta inteiro na resposta: “Yes, she is.”',
          ],
          [
            '“We are hungry.” Passe para a NEGATIVA.',
            [
              'We aren’t hungry.',
              'We isn’t hungry.',
              'We not are hungry.',
              'We don’t are hungry.',
              'We no hungry.',
            ],
            '“We” leva “are”, e o “not” vem depois: “are not”, “aren’t”.',
          ],
          [
            '“You are from Kochi.” Faça a PERGUNTA e responda “Sim, sou”.',
            [
              'Are you from Kochi? Yes, I am.',
              'Are you from Kochi? Yes, I’m.',
              'Are you from Kochi? Yes, you are.',
              'Do you are from Kochi? Yes, I do.',
              'Is you from Kochi? Yes, I am.',
            ],
            'Perguntaram por “you”, e quem responde é “I”. No sim, “I am” não se encolhe.',
          ],
        ),
        game(
          't8-corrija',
          {
            title: '🚨 Encontre e corrija',
            instruction: 'Qual das opções abaixo está CORRETA?',
            cup: 5,
            item: 'Frase',
            words: { wrong: '❌ Certo: {answer} {why}' },
          },
          [
            '“My sister are in the boat.”',
            ['My sister is in the boat.', 'My sister are in the boat.', fine],
            '“My sister” é uma só: fica no S de SIA.',
          ],
          [
            '“I amn’t a tourist.”',
            ['I’m not a tourist.', 'I amn’t a tourist.', fine],
            'Depois de “I”, o inglês padrão só encolhe assim: “I’m not”.',
          ],
          [
            '“Are you Anand? Yes, I’m.”',
            ['Are you Anand? Yes, I am.', 'Are you Anand? Yes, I’m.', fine],
            'O verbo está no fim da resposta e leva a voz toda. Não dá para encolhê-lo.',
          ],
          [
            '“The windows is open.”',
            ['The windows are open.', 'The windows is open.', fine],
            '“Windows” vale por “they”, e “they” leva “are”.',
          ],
          [
            '“My uncle in the garden with a map.”',
            ['My uncle is in the garden with a map.', 'My uncle in the garden with a map.', fine],
            'Falta o verbo. Em português a frase até passaria; em inglês o tio fica sem chão.',
          ],
          [
            '“Is they your cousins?”',
            ['Are they your cousins?', 'Is they your cousins?', fine],
            'A pergunta troca a ordem, mas não a forma: “they are”, “are they”.',
          ],
        ),
        pairs(8, {
          'I am / I’m': 'eu sou / eu estou',
          'you are / you’re': 'você é / você está',
          'he is / he’s': 'ele é / ele está',
          'she is / she’s': 'ela é / ela está',
          'we are / we’re': 'nós somos / nós estamos',
          'they are / they’re': 'eles são / eles estão',
          'is not / isn’t': 'não é / não está',
          'are not / aren’t': 'não são / não estão',
        }),
        statements(8, {
          true: [
            [
              '“I am not late” só se encolhe de um jeito no inglês padrão: “I’m not late”.',
              '“She isn’t” e “we aren’t” também existem. “I amn’t” ficou na fala de alguns lugares.',
            ],
            [
              'No presente, o verbo “to be” tem três formas.',
              'São “am”, “is” e “are”. No passado, duas: “was” e “were”.',
            ],
          ],
          false: [
            [
              'Se o sentido está claro, a frase em inglês pode ficar sem o “to be”, como em “My bag here”.',
              'Clara ela está. Completa, não: “My bag is here.”',
            ],
            [
              'À pergunta “Are you tired?” pode-se responder “Yes, I’m”.',
              'No sim o verbo vem inteiro: “Yes, I am.” No não, encolhe: “No, I’m not.”',
            ],
            [
              '“People” não termina em s, e por isso se diz “people is kind”.',
              '“People” são as pessoas, no plural: “People are kind.”',
            ],
          ],
        }),
      ],
    },
  ],

  activities: [
    lab(
      8,
      sentence(
        'I am from Kochi, a city with many ferries.',
        'Eu sou de Kochi, uma cidade com muitas balsas.',
        ['estou', 'para', 'sem', 'pontes'],
        [
          'I am from',
          'I am from = eu sou de',
          '“I” é o I de SIA e leva “am”. “From” diz de onde a pessoa vem.',
          'I am from the north.',
          'This tea is from India.',
        ],
      ),
      sentence(
        'My father is happy because the boat is cheap.',
        'Meu pai está feliz porque o barco é barato.',
        ['caro', 'são', 'triste', 'mas'],
        [
          'is',
          'is = está, é',
          'O mesmo “is” serviu duas vezes. O pai está feliz hoje, e o barco é barato. Os dois sujeitos são singulares: S de SIA.',
          'The soup is hot.',
          'The street is long.',
        ],
      ),
      sentence(
        'Are they on the boat or on the beach?',
        'Eles estão no barco ou na praia?',
        ['são', 'nós', 'da', 'rio'],
        [
          'Are they…?',
          'Are they…? = eles estão…?',
          'A pergunta começa com o verbo. “They” fica no A de SIA.',
          'Are you ready or asleep?',
          'Is it tea or coffee?',
        ],
      ),
      sentence(
        'The boats are not at sea because it is windy.',
        'Os barcos não estão no mar porque está ventando.',
        ['é', 'calmo', 'mas', 'chovendo'],
        [
          'it is windy',
          'it is windy = está ventando',
          '“The boats” leva “are”, e o “not” vem logo depois. O tempo que faz é sempre “it is”.',
          'It is sunny today.',
          'It is not cold.',
        ],
      ),
      sentence(
        'Is your brother afraid of the dark? Yes, he is.',
        'O seu irmão tem medo do escuro? Sim, ele tem.',
        ['está', 'não', 'claro', 'nossa'],
        [
          'to be afraid',
          'to be afraid = ter medo',
          'Em inglês não se “tem” medo. A resposta repete o verbo da pergunta, e no sim ele vem inteiro.',
          'Is she hungry? Yes, she is.',
          'He is afraid of birds.',
        ],
      ),
    ),
  ],

  questions: [
    task(
      'Um barco, sete sujeitos',
      'Um barco encalhou, e cada um a bordo reage de um jeito. Escreva em inglês uma frase com “to be” para cada sujeito: I, you, he, she, it, we, they. Ao lado, anote a letra de SIA.',
      'Escreva primeiro só os sete sujeitos e as letras. O verbo vem junto com a letra, e o resto é imaginação.',
      'Numa padaria de madrugada: “The oven is cold (S). I am awake (I). The baker and his cat are not (A).”',
    ),
    task(
      'Cinco notícias ao contrário',
      'Shreya mandou cinco notícias, e todas mudaram: “I am on time. The engine is new. My father is quiet. We are dry. The tickets are free.” Passe as cinco para a negativa, com contrações.',
      'O “not” anda atrás do verbo. Em quase todas as frases ele se cola ao verbo; em uma, é o verbo que se cola ao sujeito.',
      '“The tea is hot, and they are happy.” Ao contrário: “The tea isn’t hot, and they aren’t happy.”',
    ),
    task(
      'Quatro perguntas, oito respostas',
      'Transforme em pergunta e dê as duas respostas curtas, sim e não: (a) Anand is a teacher. (b) They are in Kochi. (c) You are hungry. (d) The ferry is full.',
      'Troque de lugar as duas primeiras peças, sujeito e verbo. Na resposta, o nome vira pronome.',
      '“Priya is at school.” Pergunta: “Is Priya at school?” Respostas: “Yes, she is.” e “No, she isn’t.” O sim sai inteiro, e o não pode encolher.',
    ),
    task(
      'O recado sem verbo',
      '“Sala cheia, professor atrasado, eu com sono, janelas abertas.” Em português, isso é um recado. Escreva-o em inglês com frases completas (full, late, sleepy, open) e explique o que foi preciso acrescentar.',
      'Para cada pedaço, ache quem ou o que está daquele jeito. É esse sujeito que escolhe o verbo.',
      '“Praia linda, água fria, tubarões longe” vira “The beach is beautiful, the water is cold, and the sharks are far away.” Entraram três verbos, um para cada notícia.',
    ),
    task(
      'Prazer, sou outra pessoa',
      'O clube de Kochi quer mais um sócio. Invente alguém e apresente essa pessoa em inglês, em cinco ou seis frases: nome, idade, trabalho, lugar e como ela está hoje. Nada pode ser seu.',
      'Comece por um trabalho que não exista na sua cidade. A idade se diz com “to be”, e não com “have”.',
      '“Hello! I’m Biju. I’m fifty-two. I’m a dentist in the morning and a clown at night. My patients aren’t afraid of me, but they are a little confused. Today I’m tired, and my nose is still red.”',
    ),
    task(
      'Cinco frases no conserto',
      'Cada frase tem um defeito: (a) Priya are my neighbor. (b) Are you ready? Yes, I’m. (c) The shoes is wet. (d) My grandmother in Kochi. (e) Is they hungry? Conserte e escreva a regra ao lado.',
      'Faça três perguntas a cada frase: há verbo? Ele combina com o sujeito? Está inteiro onde precisa estar?',
      '“We amn’t late.” Há verbo, mas “am” é só do “I”, e essa contração não entra no inglês padrão. Conserto: “We aren’t late.”',
    ),
    task(
      'Para que serve este is?',
      'O que o verbo “to be” diz em cada frase? (1) The tea is sweet. (2) I am a tailor. (3) The shop is closed. (4) We are afraid. (5) The dog is eating my hat. (6) They are from Kochi. (7) Arjun is sixteen.',
      'Imagine a pergunta que cada frase responde: quem é? como é? como está? onde? de onde? que idade? o que faz agora?',
      '“My keys are in the soup” responde a onde: lugar. “The soup is singing” responde a o que faz agora, e convém sair da cozinha.',
    ),
  ],

  quiz: {
    id: 'quizT8Container',
    questions: [
      {
        text: [
          'It is five in the morning, and ______ am already on the beach with two cups of tea. In our house, ______ are still asleep. Out on the water, ______ is waiting with its small lamp. Nobody is in a hurry, not even the fish.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Os sujeitos caíram das lacunas. Em que ordem eles voltam?',
        right: [
          'I · my brothers · the boat',
          '“Am” só aceita “I”, “are” pede mais de um, e “is” fica com o barco.',
        ],
        wrong: [
          ['the boat · I · my brothers', 'Nenhum dos três combina com o verbo que vem depois.'],
          ['the boat · my brothers · I', 'O meio está certo. “The boat am” e “I is” não existem.'],
          ['my brothers · I · the boat', 'O barco acertou o lugar. Os irmãos não levam “am”.'],
          [
            'I · the boat · my brothers',
            'O começo serve. Depois, um barco só não leva “are”, mesmo parado perto de casa.',
          ],
        ],
      },
      {
        text: [
          'Dear Anand, your old map of our street is wrong now. The barbers were on the corner, and today they are in the market. The tea shop was next to the bank. It ______ there now, because the bank likes silence and Biju sings. Just follow the song.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Que forma completa a carta?',
        right: [
          'isn’t',
          '“Now” traz a frase para o presente, “it” é singular, e a loja saiu dali por causa da cantoria.',
        ],
        wrong: [
          ['aren’t', 'Serviria para os barbeiros. A loja de chá é uma só.'],
          ['wasn’t', 'O singular está certo. Mas antes ela era, sim, vizinha do banco.'],
          ['weren’t', 'É passado e plural, e a frase fala de uma loja, hoje.'],
          ['’m not', 'Só “I” aceita essa forma. Nem cantando a loja vira “I”.'],
        ],
      },
      {
        text: [
          table(
            ['Who', 'Question', 'Answer'],
            ['Priya', 'Are you ready?', 'Yes, I am.'],
            ['Anand', 'Is the tea hot?', 'No, it’s not.'],
            ['Kavya', 'Are the boys here?', 'No, they aren’t.'],
            ['Biju', 'Is Shreya your cousin?', 'Yes, she’s.'],
            ['Arjun', 'Were you on the ferry?', 'Yes, we were.'],
          ),
          source('Respostas inventadas para este livro.'),
        ],
        q: 'Quem deu uma resposta curta que o inglês padrão não aceita?',
        right: ['Biju', 'No sim, o verbo fecha a frase e vem inteiro: “Yes, she is.”'],
        wrong: [
          ['Priya', 'Perguntaram por “you”, ela respondeu por “I”, com o verbo inteiro.'],
          ['Anand', 'No não se pode encolher: “it’s not” e “it isn’t” valem o mesmo.'],
          ['Kavya', '“The boys” vira “they”, e a contração negativa é livre.'],
          ['Arjun', '“You” aqui eram vários. No passado, “we” leva “were”.'],
        ],
      },
      {
        text: [
          'I am at the ferry with wet shoes. Last night the sky was clear, and the goats were on the roof, looking at the moon. Today the rain won’t stop, and Priya, with her ten umbrellas for sale, are the happiest person in Kochi.',
          source('Mensagem com um erro, escrita para este livro.'),
        ],
        q: 'Um dos verbos não combina com o seu sujeito. O conserto é trocar',
        right: [
          '“are” por “is”',
          'Quem está feliz é Priya, uma pessoa. Os dez guarda-chuvas só passaram entre ela e o verbo.',
        ],
        wrong: [
          ['“am” por “is”', '“I” leva “am”, com os sapatos secos ou molhados.'],
          ['“was” por “were”', 'O céu é um só, e a frase fala de ontem à noite: “was”.'],
          ['“were” por “was”', '“The goats” são várias. O plural está certo.'],
          [
            '“am” por “was”',
            'A mensagem é escrita agora, na balsa. O passado é só a noite de ontem.',
          ],
        ],
      },
      {
        text: [
          'The class starts at eight, and it is ten past eight. Kavya, the teacher, is at her desk. Her son Arjun is under it, with his book. One girl is in her seat, red in the face, because she always runs to school. Only the [[twins|gêmeos]] are still on the ferry, with the chalk.',
          source('Cena escrita para este livro.'),
        ],
        q: 'A diretora olha as duas cadeiras vazias e pergunta a Kavya. Que conversa combina com a cena?',
        right: [
          'Are they late? Yes, they are.',
          'Duas cadeiras, dois gêmeos na balsa: “they”, na pergunta e na resposta.',
        ],
        wrong: [
          ['Is she late? Yes, she is.', 'Seria a menina que veio correndo. Ela já está sentada.'],
          ['Is he late? Yes, he is.', 'Arjun chegou, embora não se veja bem.'],
          ['Are you late? Yes, I am.', 'Kavya está à mesa, e não é dela a cadeira vazia.'],
          ['Are we late? Yes, we are.', 'As duas estão na sala, olhando para quem falta.'],
        ],
      },
      {
        text: [
          '“Are you the new cook?” asks the woman. “No, I’m not.” “Then why are you in my kitchen? Are you hungry?” “No, just early.” She looks at him: a tall boy, very shy. But he says *fish* like her grandmother. “Wait. Are you one of us?” “Yes, I am. Our house was behind the old market.”',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'Com “Yes, I am”, o rapaz diz',
        right: [
          'de onde ele é',
          'O sotaque o entregou. “One of us” é gente do mesmo lugar, e ele ainda dá o endereço.',
        ],
        wrong: [
          ['onde ele está', 'Na cozinha dela, como os dois bem sabem.'],
          ['o que ele faz', 'Isso foi a primeira pergunta, e a resposta foi não.'],
          ['como ele é', 'Alto e tímido, segundo quem narra. Ele mesmo não fala disso.'],
          ['o que ele sente', 'Fome ele nega. O que sente, não conta.'],
        ],
      },
      {
        text: [
          'Shreya runs up the hill with one shoe in her hand. Her hair is wet, and she can’t speak. Her brother is at the bus stop with two tickets and a sandwich. “Five to six,” he says. The bus leaves at six. She sits down on the road and laughs: “______”',
          source('Cena escrita para este livro.'),
        ],
        q: 'Que frase completa a cena?',
        right: [
          'I’m not late!',
          'Sobram cinco minutos, e daí o riso. “I am not late” diria o mesmo, com menos pressa.',
        ],
        wrong: [
          ['I’m not tired!', 'Ela nem consegue falar. Sentou-se na estrada por isso.'],
          ['I’m not hungry!', 'O sanduíche está ali, mas ninguém o ofereceu ainda.'],
          ['I’m not alone!', 'O irmão a esperava com duas passagens. Não é surpresa.'],
          [
            'I’m not old!',
            'Subir correndo um morro até provaria isso. O assunto da cena é o relógio.',
          ],
        ],
      },
      {
        text: [
          'MARKET NEWS · The mango lady ______ back! Her mangoes ______ small this year, and very sweet. The man with the twelve clocks ______ still next to the door. Don’t ask him the time, because his clocks ______ all different.',
          source('Cartaz escrito para este livro.'),
        ],
        q: 'Que sequência completa o cartaz?',
        right: [
          'is · are · is · are',
          'Uma senhora, várias mangas, um homem, doze relógios: o verbo olha para o sujeito.',
        ],
        wrong: [
          [
            'is · are · are · is',
            'Os doze relógios estão perto da lacuna, mas o sujeito é “the man”.',
          ],
          ['is · is · are · are', 'As mangas são muitas, e o homem é um.'],
          ['are · is · is · are', '“The mango lady” é uma senhora, e não as mangas dela.'],
          ['are · is · are · is', 'Está tudo trocado: singular onde há vários, plural onde há um.'],
        ],
      },
      {
        text: [
          'My uncle on his new boat. It very small. The waves very big. He likes it! We at home, and the radio is on. The soup ready. Come at seven and bring bread.',
          source('Bilhete com erros, escrito para este livro.'),
        ],
        q: 'Jucimar escreveu em inglês como quem fala português, e o verbo “to be” ficou para trás. Quantas vezes ele falta?',
        right: [
          'Cinco vezes',
          'Falta depois de “uncle”, “it”, “waves”, “we” e “soup”. Frase inglesa não fica sem verbo.',
        ],
        wrong: [
          ['Quatro vezes', 'Talvez tenha escapado “We at home”, porque há um “is” logo adiante.'],
          ['Três vezes', 'São as três primeiras frases. Depois da exclamação há mais.'],
          ['Duas vezes', 'Conta, talvez, só o barco e as ondas. O tio também ficou sem verbo.'],
          ['Uma vez', 'A primeira falta se vê logo. As outras se escondem atrás dela.'],
        ],
      },
      {
        text: [
          'Priya calls from the station. Her mother is dressed, the cake is on the table, and Uncle Anand is at the door with flowers. “And the drummers?” asks Priya. “Ready?” One drummer is in the bath. The other is in the wrong city. Her mother closes the kitchen door and tells the truth.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O que a mãe responde?',
        right: [
          'No, they aren’t.',
          'Priya perguntou pelos dois músicos. Nenhum está pronto, e no não se pode encolher.',
        ],
        wrong: [
          ['No, he isn’t.', 'Serviria para um deles. A pergunta foi pelos dois.'],
          ['No, she isn’t.', 'De mulher só se fala da própria mãe, e ela já está vestida.'],
          ['No, it isn’t.', 'Seria o bolo, que espera na mesa.'],
          ['No, I’m not.', 'A mãe está pronta. Não foi por ela que se perguntou.'],
        ],
      },
    ],
  },
});
