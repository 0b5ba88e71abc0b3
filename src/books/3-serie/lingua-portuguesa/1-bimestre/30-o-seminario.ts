/*
 * Builds the topic on the seminar: its rules, an example programme of who speaks on what, and
 * exercises on the rules. The talks are kept as plain tuples in two lists, one for each session.
 * They are joined into one running order, each talk paired with its day and time of day, and the
 * first picker turns that order into numbered cards. The rest is literal text passed to the
 * builders from the shared writing module. The prose quotes counts that come from the data, so
 * text and lists have to be changed together.
 */
import {
  callout,
  checklist,
  heading,
  picker,
  quiz,
  reveal,
  source,
  steps,
  table,
  topic,
} from '#book/write.ts';

/** The topics by number, with their titles, and what to say about them. */
type Talk = readonly [name: string, topics: Readonly<Record<number, string>>, about: string];

/**
 * Nine talks that cover topics 1 to 14 without a gap, one or two topics to each speaker. The order
 * matters twice: the names run alphabetically, and the place in the list becomes the number on the
 * card, so a talk put in the middle renumbers those after it. The type annotation makes the
 * compiler check each entry as a tuple of three; left to inference, it would be a loose array of
 * strings and objects that could not be taken apart by position. Where a speaker has two topics,
 * the advice looks for one question that serves both, as the reading asks.
 */
const firstMorning: Talk[] = [
  [
    'Beatriz Sarmento',
    { 1: 'Condições de produção' },
    'Leve um texto sem autor nem data, como uma lista de compras antiga, e descubra com a turma quem o escreveu, para quem e quando. Mostre em que palavras está cada pista. O que o texto não precisou explicar também conta.',
  ],
  [
    'Elisa Fontenele',
    { 2: 'Coerência e coesão', 3: 'A ordem dos termos' },
    'Uma pergunta para os dois tópicos: o que muda quando quase tudo fica igual? Troque um conectivo, e a conclusão vira. Troque a ordem, e o leitor já não sabe quem fez o quê. Use frases curtas, que caibam no quadro.',
  ],
  [
    'Emanuelly Pacheco',
    { 4: 'Coordenação e subordinação', 5: 'Concordância e regência' },
    'Quem manda em quem dentro da frase? Mostre primeiro o que a oração principal põe na frente e o que a subordinada deixa no fundo. Depois, a palavra que decide uma terminação ou pede uma preposição.',
  ],
  [
    'Emerson Quintela',
    { 6: 'Debate: discordar de quê?' },
    'Leia em voz alta uma discussão de quatro falas e pergunte: eles discordam de um fato, de uma palavra ou de um valor? Explique de quem é o ônus da prova. Termine com uma reformulação que os dois lados assinariam.',
  ],
  [
    'Félix Arruda',
    { 7: 'A ideia central e o resto', 8: 'Ciência, pseudociência e manchete' },
    'O que a pesquisa descobriu, e o que a manchete contou? Parta de uma notícia inventada por você. Ache a ideia central, separe dado de interpretação e confira o tamanho da amostra. A turma reescreve a manchete.',
  ],
  [
    'Geovana Teles',
    { 9: 'Escrever divulgação científica' },
    'Explique uma descoberta pequena duas vezes, para dois públicos, e deixe a turma dizer o que mudou. Mostre uma analogia e o ponto em que ela deixa de valer. Feche com o mesmo assunto em forma de verbete.',
  ],
  [
    'Henrique Mourão',
    { 10: 'Gêneros da imprensa', 11: 'Leitura crítica da mídia' },
    'Quem fala, e o que ficou fora do quadro? Conte um acontecimento da escola como notícia e como editorial. Depois mostre o que as duas versões deixaram de lado, e a quem isso interessa.',
  ],
  [
    'Ismael Caldas',
    { 12: 'Modernismo: a primeira fase', 13: 'Ler um poema modernista' },
    'Do manifesto ao poema: como se desobedece por escrito? Apresente a antropofagia com um exemplo de cozinha ou de música. Em seguida, leia poucos versos e mostre neles um recurso, como a ironia ou o enjambement.',
  ],
  [
    'Jônatas Vidigal',
    { 14: 'A segunda fase' },
    'O que mudou no Modernismo depois de 1930? Escolha um romance do tópico e conte de quem é a voz que narra e de quem é a voz que falta. Compare com um poema da mesma época.',
  ],
];

/**
 * Eight talks that continue the alphabetical order and the topic numbers, from 15 to 28. Topic 25
 * has no speaker, so these talks cover thirteen topics; 29 and 30 have none either. In the book's
 * list those three are the topics on preparing a seminar, on revision, and this one. The topic
 * numbers are typed by hand and not read from the book, so moving a chapter there changes nothing
 * here, and the numbers and titles must then be corrected in both lists. Adding or dropping a
 * speaker also changes the total of seventeen that the reading states.
 */
const secondAfternoon: Talk[] = [
  [
    'Larissa Bezerril',
    { 15: 'Rosa e Clarice', 16: 'Dois romances' },
    'Como se conta o que acontece por dentro? Explique o fluxo de consciência e a epifania com uma cena sua. Apresente os dois narradores, Riobaldo e Rodrigo S. M., e não conte o fim de nenhum dos livros.',
  ],
  [
    'Luísa Camargo',
    { 17: 'Repertório que trabalha', 18: 'Reescrever a redação' },
    'Leve um parágrafo com defeito: uma referência que só enfeita. A turma descobre o que ela não carrega. Depois reescrevam juntos, no quadro, e mostre a ancoragem que faltava.',
  ],
  [
    'Moisés Falcão',
    { 19: 'Cinco olhos sobre uma redação' },
    'Dê a cada canto da sala uma competência e leia um parágrafo curto. O que cada grupo viu? Explique por que a mesma frase pode ir bem numa competência e mal em outra, e o que zera a quinta.',
  ],
  [
    'Pérola Nogueira',
    { 20: 'Do plano ao texto', 21: 'A coletânea' },
    'O que se faz antes da primeira linha? Mostre o que cada texto de apoio oferece: diagnóstico, causa, consequência, encaminhamento. Com isso, monte diante da turma um plano de cinco linhas.',
  ],
  [
    'Suelen Ibiapina',
    { 22: 'O que o comando pede' },
    'Escreva um tema no quadro e desmonte-o palavra por palavra. Leia dois começos de redação: um responde, o outro tangencia. A turma decide qual é qual e aponta a palavra que o segundo esqueceu.',
  ],
  [
    'Tamires Valadão',
    { 23: 'Do argumento à proposta', 24: 'Reportagem multimídia' },
    'Escolha um problema da rua e responda a duas perguntas. Quem pode começar a resolvê-lo na segunda-feira? E como mostrá-lo: com texto, som, vídeo ou gráfico? Justifique cada escolha.',
  ],
  [
    'Ticiana Rocha',
    { 26: 'Três Brasis incômodos' },
    'Apresente Euclides, Lima Barreto e Lobato pela mesma pergunta: o que cada um viu, e o que lhe escapou? Diga com clareza onde há racismo e de que ideias da época ele vinha.',
  ],
  [
    'Valentim Dutra',
    { 27: 'Dois homens contam a própria vida', 28: 'Da impressão à análise' },
    'Comece por uma impressão sobre Paulo Honório ou Riobaldo, como “ele é frio”. Transforme-a em tese, ache a evidência e faça ao outro narrador a mesma pergunta. O que um livro mostrou no outro?',
  ],
];

/**
 * One running order for both sessions, morning first. Each talk is wrapped with its session label,
 * so the label is written once for each list and not in every entry. The order of the two spreads
 * sets the numbering: the morning fills positions 0 to 8 and the afternoon 9 to 16, seventeen in
 * all. The const assertion keeps each pair a tuple of talk and label. Without it the pair would be
 * an array whose elements could be either, and the picker's nested destructuring into name, topics
 * and advice would no longer pass the type check.
 */
const schedule = [
  ...firstMorning.map((talk) => [talk, '22/06 · manhã'] as const),
  ...secondAfternoon.map((talk) => [talk, '23/06 · tarde'] as const),
];

/**
 * Puts the same count in front of each message of the checklist. Only the message is interpolated
 * here. The braces around ticked and total have no dollar sign, so they stay in the string as
 * literal placeholders, because nobody has ticked anything when this runs, at module load. Adding
 * a dollar sign would make the compiler look for variables of those names. With three of the eight
 * rules ticked, the filled text would open with "Marcadas: 3/8." and go on with the message. The
 * three bands call it, listed from 100 down to 0.
 */
const marked = (message: string) => `Marcadas: {ticked}/{total}. ${message}`;

/**
 * Several literals here depend on one another. The reading speaks of seventeen names, which is the
 * length of the schedule; the second picker announces nine criteria and holds nine, and the last
 * open question counts on the same nine; the title of the tips says six. The quiz leans on the
 * checklist: in its first question a rehearsal of nine and a half minutes fits the limit of ten,
 * and a script in the pocket is not yet read, so only the poster sent on the day itself breaks a
 * rule. Change a rule, and that answer must be worked out again.
 */
export default topic({
  id: 'c30',
  title: 'O seminário',
  skills: ['EM13LP25'],

  reading: [
    'No fim da manhã, Olinto passou pelas carteiras e pediu para ver os cadernos. Queria saber o que tinha ficado das três primeiras apresentações.',
    table(
      ['O que se ouviu', 'O que ficou no caderno'],
      [
        'Dez minutos lidos da tela, com dezoito definições',
        'Um peixe de óculos, muito bem desenhado',
      ],
      ['Dez minutos de cor, sem um tropeço e sem uma pausa', '“Regência: perguntar o que é”'],
      [
        'Oito minutos sobre a palavra *até*, e dois de briga com a turma',
        '“ATÉ = o último da fila!!! testar com a minha tia”',
      ],
    ),
    source('Cadernos inventados para este livro.'),
    'Parece que o seminário acontece na frente da sala. Ele acontece ali, na terceira fila, numa folha que não é a sua.',

    heading('O primeiro meio minuto'),
    'Compare dois começos sobre o mesmo tópico:',
    callout(
      'Começo 1',
      'Bom dia. Meu nome é Plácida, e o meu tema é concordância. A concordância é muito importante na língua portuguesa.',
    ),
    callout(
      'Começo 2',
      'Bom dia. Na rodoviária há um cartaz: “Vende-se filhotes”. A norma pede mais uma letra. Quem a encontra?',
    ),
    'Os dois são formais. **Linguagem formal** pede respeito à norma e ao público, e nunca pediu sono. O segundo começo já pôs vinte pessoas para procurar alguma coisa. O nome do tema pode vir depois, quando fizer falta.',

    heading('Se der branco'),
    'Vai dar. Dá em atores, em padres e em locutores de rádio. Você não pode ler, mas pode olhar para o seu cartaz:',
    steps(
      'Pare. O silêncio que parece um minuto dura três segundos.',
      'Repita em voz alta a pergunta do começo. Ela conhece o caminho.',
      'Ache no cartaz a próxima palavra-chave e conte o exemplo dela. A definição volta sozinha.',
    ),

    heading('Quem fala do quê'),
    'O programa abaixo é um **exemplo**. Os dezessete nomes são inventados, e as datas que valem são as da sua professora. Procure o seu tópico e veja por onde alguém começaria. Quem recebe dois não faz duas falas coladas: procura a pergunta que serve a ambos.',
  ],

  activities: [
    picker('c30-apresentadores', {
      title: 'Programa do seminário (exemplo)',
      instruction: 'Toque num nome para ver o dia, os tópicos e o que abordar.',
      firstOpen: false,
      items: schedule.map(([[name, topics, about], when], at) => {
        // Object keys come back as strings, and whole-number keys come in ascending order however
        // the literal was written. The values follow the same order, so the numbers on the first
        // line of the card match the titles on the second. For topics 2 and 3 this gives "Tópicos
        // 2 e 3", then the two titles with a dot between them. The count of keys also chooses
        // singular or plural. No talk has more than two topics; a third would read "2 e 3 e 4". An
        // empty record would leave a heading with no number, so each talk needs at least one
        // topic.
        const numbers = Object.keys(topics);
        // The position counts from zero, so one is added before it is padded to two digits: the
        // first talk of the morning is at 0 and becomes "01", and the first of the afternoon is at
        // 9 and becomes "10". The number has to be made a string first, since padding is a string
        // method. It belongs to the place in the schedule and not to the person. The text is a
        // list of three pieces: the topic numbers, their titles in bold, and the advice after a
        // bold lead. The asterisks are the same light markup that the reading uses.
        return {
          title: `${String(at + 1).padStart(2, '0')}. ${name}`,
          label: when,
          text: [
            `${numbers.length > 1 ? 'Tópicos' : 'Tópico'} ${numbers.join(' e ')}`,
            `**${Object.values(topics).join(' · ')}**`,
            `**O que abordar:** ${about}`,
          ],
        };
      }),
    }),
    checklist('c30', {
      title: 'Regras compreendidas',
      instruction: 'Leia cada regra e marque quando puder explicá-la a um colega.',
      items: [
        'Cada estudante tem **até 10 minutos**.',
        'A apresentação é **individual**.',
        '**Nada de ler:** nem celular, nem livro, nem caderno, nem papel.',
        'Explique **com domínio do assunto**, com as palavras que vierem.',
        'O material de apoio (slides, quadro ou folha) traz só **títulos, palavras-chave, esquemas e exemplos curtos**.',
        'Ele é entregue à professora **um dia antes** da sua apresentação.',
        '**Envolva os colegas:** pergunte, proponha, escute.',
        'A postura é **séria e respeitosa**, e a linguagem, **formal**.',
      ],
      bands: [
        [
          100,
          '',
          marked(
            '✅ Ótimo! Você leu e compreendeu todas as regras. Agora é só estudar bem e arrasar!',
          ),
        ],
        [
          50,
          '',
          marked(
            'Quase lá! Leia os itens restantes com atenção — eles são igualmente importantes.',
          ),
        ],
        [0, '', marked('Leia e marque todas as regras para confirmar que você entendeu.')],
      ],
    }),
    picker('c30-criterios', {
      title: 'O que a professora observa',
      instruction: 'São nove critérios. Comece pelo que mais preocupa você.',
      firstOpen: false,
      items: [
        {
          title: 'Domínio do conteúdo',
          text: 'Você responde a uma pergunta que não estava no roteiro? Quem decorou repete a mesma frase. Quem entendeu acha outra.',
        },
        {
          title: 'Clareza na explicação',
          text: 'Um colega que faltou ao bimestre inteiro acompanharia? Cada termo novo chega junto de um exemplo.',
        },
        {
          title: 'Organização',
          text: 'Há começo, meio e fim, e dá para perceber a passagem de um ao outro. A pergunta da abertura recebe resposta.',
        },
        {
          title: 'Uso do tempo',
          text: 'A fala cabe nos dez minutos e não corre nos dois últimos. Terminar aos oito, com calma, é melhor do que ser interrompido.',
        },
        {
          title: 'Postura',
          text: 'Corpo voltado para a turma, voz que chega ao fundo, respeito por quem pergunta. Nervosismo não tira ponto.',
        },
        {
          title: 'Interação com a turma',
          text: 'Os colegas fazem alguma coisa além de ouvir: palpitam, votam, completam, discordam. E você usa o que eles disseram.',
        },
        {
          title: 'Uso de exemplos',
          text: 'O exemplo mostra a ideia funcionando. Se for preciso explicá-lo mais do que a ideia, troque.',
        },
        {
          title: 'Material de apoio',
          text: 'Lê-se da última carteira, num relance, e mostra o que a voz não consegue mostrar. Foi entregue na véspera.',
        },
        {
          title: 'Autonomia',
          text: 'Você escolheu o recorte, achou os seus exemplos e segue em frente quando algo falha. Cabo solto não encerra seminário.',
        },
      ],
    }),
    reveal('c30', {
      title: 'Seis dicas de preparação',
      items: [
        {
          title: '📖 Estude com profundidade',
          text: 'Leia o tópico, feche o livro e explique-o a uma **cadeira vazia**. Onde você disser “é tipo assim”, volte e releia.',
        },
        {
          title: '🗺️ Monte um roteiro mental',
          text: 'Ligue cada parte da fala a um **lugar da sua casa**: a pergunta na porta, o exemplo na cozinha, a conclusão no quintal. Depois é só andar. Os oradores da Antiguidade já faziam isso.',
        },
        {
          title: '⏱️ Treine cronometrando',
          text: 'Fale de pé e em voz alta, porque na cabeça tudo é mais rápido. Mire em **oito minutos**. Os outros dois são da turma.',
        },
        {
          title: '💬 Prepare a interação',
          text: 'Leve uma pergunta que tenha **mais de uma resposta boa**. “Entenderam?” só tem uma, e é mentira.',
        },
        {
          title: '📋 Use palavras-chave no material',
          text: 'Escreva a frase inteira e vá apagando até sobrar o que **só você** sabe completar. Entregue isso na véspera.',
        },
        {
          title: '🎯 No dia: postura e foco',
          text: 'Chegue antes, fique de pé no seu lugar e olhe a sala **de lá**. Escolha três rostos simpáticos, um em cada canto, e converse com eles.',
        },
      ],
    }),
    quiz('quizsem30', {
      title: 'Seminário: as regras em ação',
      inSteps: true,
      questions: [
        {
          text: [
            'Bom dia, professora! Segue o meu cartaz: um desenho e seis palavras. Falo logo mais, às dez. Ontem, no ensaio, deu nove minutos e meio, com pressa no fim. O papel do roteiro vai dobrado no bolso, só para dar sorte. Deixei a turma para o último minuto. Até já! Plácida',
            source('Mensagem escrita para este livro.'),
          ],
          q: 'Plácida já descumpriu uma regra do seminário. Qual?',
          right: [
            'O prazo do material',
            'O cartaz devia ter chegado na véspera, e ela o manda no próprio dia. O roteiro no bolso é um perigo, mas a regra só se quebra se ela o ler.',
          ],
          wrong: [['O limite de tempo'], ['A proibição de ler'], ['A participação da turma']],
        },
        {
          text: [
            '“Mamífero nasce da barriga da mãe e mama. Vale para o morcego, para a baleia e para quem está bocejando aí atrás. ______ Na Austrália, um bicho com bico de pato sai de um ovo, procura a mãe e mama.”',
            source('Trecho de um seminário, escrito para este livro.'),
          ],
          q: 'Que transição completa essa fala?',
          right: [
            'Essa é a regra. Alguém escapa dela?',
            'Antes da lacuna, uma afirmação geral; depois, um bicho que a contraria: o ornitorrinco. Ele vem de longe, mas a fala não trata da origem de ninguém.',
          ],
          wrong: [
            ['Essa é a causa. O que ela provocou?'],
            ['Esse é o problema. Quem o resolveu?'],
            ['Esse é o nome. De onde ele veio?'],
          ],
        },
        {
          text: [
            'Olinto começou pelo fim e só no sexto minuto disse qual era o tema. Falou encostado na parede. O exemplo dele, um avestruz, não provava nada, e três colegas foram ao quadro mostrar por quê. Ele apagou o avestruz, agradeceu e perguntou quem tinha um melhor. Apareceram seis.',
            source('Anotação de uma professora, escrita para este livro.'),
          ],
          q: 'Em que critério Olinto foi mais forte?',
          right: [
            'Interação',
            'Os colegas corrigiram, propuseram e foram ouvidos. Os seis bons exemplos existiram, mas eram deles; o de Olinto foi apagado.',
          ],
          wrong: [['Organização'], ['Postura'], ['Uso de exemplos']],
        },
        {
          text: [
            table(
              ['Cartaz de', 'O que está escrito'],
              ['Eleutério', 'IRONIA: “Que dia lindo!” (chovia). “Adoro filas!” (na terceira hora)'],
              ['Candinha', 'MANCHETE: ela resume a notícia, mas também escolhe um lado.'],
              ['Gláucia', 'CRASE: a + a = à. À feira, à noite, às seis, à vontade, à toa'],
              ['Serafim', 'MACUNAÍMA: mato → São Paulo → mato. Amuleto, gigante, preguiça'],
            ),
            source('Cartazes inventados para este livro.'),
          ],
          q: 'Um desses cartazes traz a própria explicação, que devia ficar para a fala. De quem é?',
          right: [
            'De Candinha',
            'É uma frase completa: basta lê-la, e a apresentação acabou. O de Gláucia tem mais palavras, mas são exemplos curtos, que ainda pedem alguém para explicá-los.',
          ],
          wrong: [['De Eleutério'], ['De Gláucia'], ['De Serafim']],
        },
        {
          text: [
            '— Você disse que isso é ironia. E quando minha tia fala “que belo serviço”, e o serviço ficou belo?',
            '— Aí é elogio.',
            '— E se ela falou rindo?',
            '— Depende.',
            '— De quê? O meu primo acha que é ironia até quando ela espirra. Onde é que uma coisa acaba e a outra começa?',
            source('Conversa num seminário, escrita para este livro.'),
          ],
          q: 'Para responder à colega, o apresentador precisa dar',
          right: [
            'uma definição',
            'Ela pergunta pelo limite entre duas coisas, e é a definição que o traça. Exemplos não faltam: foi ela mesma que os trouxe, e nenhum resolveu.',
          ],
          wrong: [['um exemplo'], ['uma fonte'], ['uma opinião']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Que apresentação de um colega você ainda lembra? Descubra o que ficou e por quê.',
      hint: 'Pode ser de anos atrás. Um rapaz lembrava só de uma laranja: alguém a descascou inteira para explicar por que todo mapa do mundo sai torto. Foi o objeto, a pergunta, o susto, uma frase? Escreva como você faria a mesma coisa com o seu tópico, sem laranja.',
    },
    {
      ask: 'Escreva o bilhete que você gostaria de receber depois de apresentar. Use dois dos nove critérios.',
      hint: 'Um bom bilhete aponta o lugar. Depois de um recital, uma flautista recebeu este: “Na segunda música você respirou, e nós também”. Em vez de “foi ótimo”, diga em que minuto, com que frase, o que aconteceu na sala. Depois ensaie até merecê-lo.',
    },
  ],
});
