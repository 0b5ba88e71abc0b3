/*
 * Builds one chapter of a Portuguese-language arts textbook, on recognising dance genres, and
 * hands it over as a single value. No logic runs here beyond the helper calls, which are evaluated
 * in written order on import; their results sit in arrays whose order is the order of the lesson.
 * The reading sets up three questions (technique, context, social function) and a list of five
 * breaking criteria, and the activities, open questions and quiz lean on them later. Changing a
 * fact or term in the reading therefore means checking the parts that test it.
 */
import { callout, figure, heading, list, memory, source, table, topic } from '#book/write.ts';
import { films, reflection, selects, statements } from './pieces.ts';

/**
 * The id 'c05' is repeated in the four activity calls and inside 'quiz-c05', so renaming means
 * changing them together. In selects, an item's second string has to match a choice letter for
 * letter; four choices serve five items, because 'Dança Moderna/Contemporânea' answers two.
 * {answer} and {total} are plain text here, not template expressions, so they reach the helpers
 * unexpanded. In statements, the boolean and the opening "Verdadeiro" or "Falso" must change
 * together. The quiz key has ten letters for ten questions: adding or removing a question changes
 * its length too. The Harlem question shows that text may be left out.
 */
export default topic({
  id: 'c05',
  title: 'Gêneros de Dança',
  skills: ['REFDANCA', 'EM13LGG501'],

  reading: [
    'Quatro espetáculos vão começar ao mesmo tempo, e a cortina emperrou na altura dos joelhos.',
    figure('05-pes.svg', {
      alt: 'Sob uma cortina que só subiu um pouco, quatro cenas. Dois pés de sapatilha, na ponta, sobre um chão liso. Dois pés descalços, um deles com o calcanhar no ar, sobre tábuas. Uma mão e dois tênis sobre um papelão. Duas botas com esporas, uma no ar, junto de uma lança deitada na terra.',
      caption: 'Dá para adivinhar o resto?',
    }),
    'Provavelmente você acertou mais do que esperava. Um **gênero de dança** se reconhece por um conjunto de pistas, e elas cabem em três perguntas. Que **técnica** o corpo usa? Em que **contexto** se dança, e com que chão? E qual é a **função social**, isto é, para que serve dançar ali?',

    heading('No palco'),
    'Da sapatilha e dos pés descalços você já sabe bastante. Acrescente um nome: Alvin Ailey. Ele cresceu no Texas, quando a lei americana separava negros e brancos. Em 1960, estreou *Revelations*, dançada ao som dos cantos das igrejas negras da sua infância. Há um rio feito de panos, leques, um guarda-sol branco. A técnica é moderna. A lembrança é de um povo inteiro.',
    films('Veja um trecho de Revelations', 'Alvin Ailey Revelations dança'),

    heading('Na rua'),
    '**Dança urbana** é um sobrenome de família. Os parentes nasceram longe uns dos outros:',
    table(
      ['Dança', 'Onde nasceu', 'Como reconhecer'],
      ['**breaking**', 'festas do Bronx, Nova York', 'giros e apoios no chão'],
      ['**locking**', 'Los Angeles', 'o gesto corre e trava de repente'],
      ['**popping**', 'Califórnia', 'o músculo dá trancos, como um choque'],
      [
        '**vogue**',
        'bailes negros e latinos do Harlem, Nova York',
        'poses de capa de revista, cada vez mais rápidas',
      ],
      ['**passinho**', 'favelas do Rio de Janeiro', 'pés velozes sobre o funk'],
    ),
    'Em 2024, o breaking foi aos Jogos Olímpicos de Paris. Os jurados comparavam os dois dançarinos em cinco critérios:',
    list(
      '**técnica**: o controle do corpo;',
      '**vocabulário**: a variedade de movimentos;',
      '**execução**: a limpeza, sem tropeço;',
      '**musicalidade**: a resposta ao que toca;',
      '**originalidade**: aquilo que só aquela pessoa faria.',
    ),

    heading('No galpão e na praça'),
    'Em Bagé, no Rio Grande do Sul, Leonor põe uma lança no chão. Um dançarino sapateia em volta dela, cruza por cima, não encosta. O outro repete tudo e acrescenta um passo. É a **chula**, um desafio em que a lança serve de juiz. Tradicionalmente só os homens a dançam. Leonor ensaia desde os nove anos, e na cidade dela essa conversa está animada.',
    'A escola chama danças assim de **folclóricas**. Muita gente prefere dizer danças populares ou tradicionais, porque “folclore” às vezes soa como coisa guardada no armário. Uma tradição se mexe. Ela passa de uma pessoa a outra, e ninguém entrega exatamente o que recebeu.',
    callout(
      'De pé ou sentado',
      'Sente-se à mesa. Dois dedos da mão são as suas pernas. Faça-os dançar um balé, depois um breaking, depois uma chula por cima da caneta. O que mudou: o peso, a velocidade, o chão? Um colega repete e põe mais um passo.',
    ),
  ],

  activities: [
    selects('c05', {
      title: 'Que gênero é este?',
      instruction: 'Leia a cena e escolha o gênero.',
      choose: 'selecione o gênero',
      choices: [
        'Ballet Clássico',
        'Dança Moderna/Contemporânea',
        'Dança Urbana',
        'Dança Folclórica',
      ],
      items: [
        [
          'Vinte e quatro moças de branco atravessam o palco na ponta dos pés. Nenhuma faz barulho ao cair: ___',
          'Ballet Clássico',
        ],
        [
          'Ela começa encolhida no chão, e cada respiração a empurra um pouco para cima. Está descalça: ___',
          'Dança Moderna/Contemporânea',
        ],
        [
          'Quando a canção vira só bateria, a roda se abre, e um rapaz gira com um ombro no papelão: ___',
          'Dança Urbana',
        ],
        [
          'Todo ano, na festa do padroeiro, os netos repetem na praça os passos que a avó ensinou na varanda: ___',
          'Dança Folclórica',
        ],
        [
          'A peça nasceu dos gestos de quem espera o ônibus. No elenco há um ex-goleiro e uma senhora de setenta anos: ___',
          'Dança Moderna/Contemporânea',
        ],
      ],
      right: '✅ Correto! O gênero é {answer}.',
      wrong: '❌ Revise o contexto, a técnica corporal e a função social descritos no enunciado.',
    }),
    memory('c05', {
      title: 'Cada dança com seu par',
      symbol: '💃',
      pairs: [
        ['Revelations', 'Alvin Ailey dança a infância'],
        ['Breaking', 'Saiu do Bronx e foi aos Jogos'],
        ['Vogue', 'Capa de revista em movimento'],
        ['Passinho', 'Funk nos pés do Rio'],
        ['Chula', 'Desafio em volta de uma lança'],
        ['Função social', 'Para que serve dançar ali'],
      ],
      words: { done: '💃 {total} pares na pista. Ninguém pisou no pé de ninguém!' },
    }),
    statements(
      'c05',
      [
        'Uma dança tradicional que muda um passo deixa de ser tradicional.',
        false,
        'Falso. Cada pessoa recebe, ajeita e passa adiante. É mudando que ela chega viva aos netos.',
      ],
      [
        'A mesma dança pode ter uma função na praça e outra no palco.',
        true,
        'Verdadeiro. Na praça ela pode pagar uma promessa. No palco, com os mesmos passos, é um espetáculo.',
      ],
      [
        'No breaking olímpico, ganhava quem girasse mais vezes.',
        false,
        'Falso. O giro contava na técnica. Havia ainda vocabulário, execução, musicalidade e originalidade.',
      ],
      [
        'Em Revelations há técnica moderna e cantos de igreja.',
        true,
        'Verdadeiro. Alvin Ailey juntou o que estudou com o que ouvia em criança.',
      ],
      [
        'Na chula, cada dançarino repete os passos do outro.',
        true,
        'Verdadeiro. Repete e acrescenta um. Por isso ela treina a memória tanto quanto as pernas.',
      ],
    ),
    reflection(
      'c05',
      'Que lugar faz o seu corpo ter vontade de se mexer? O que há nele?',
      'O corredor vazio, depois do último sinal…',
    ),
  ],

  questions: [
    {
      ask: 'Escolha uma dança que você conhece e descreva apenas os pés. Alguém adivinha?',
      hint: 'Comece pelo chão, que dá metade da resposta: terra, cimento, tábua que range. Depois diga o que toca nele e por quanto tempo. “Pisa rápido” serve para muitas. “O calcanhar bate, a ponta arrasta e faz um risco na areia” já estreita o caminho. Não ponha o nome da música.',
    },
    {
      ask: 'Que dança se faz no seu município? Responda a ela com as três perguntas do texto.',
      hint: 'Vale a da igreja, a da academia, a da festa de quinze anos. A pergunta mais difícil é a da função, porque quem dança responde “é divertido”. Insista: o que faltaria se naquele dia todo mundo ficasse sentado? Uma valsa de formatura, por exemplo, também diz a uma família que alguém cresceu.',
    },
    {
      ask: 'A escola vai fazer um concurso de dança. Os cinco critérios do breaking servem?',
      hint: 'Ponha-os à prova com duas concorrentes inventadas: uma fez tudo certo e não arriscou nada; a outra errou duas vezes e fez a plateia chorar. Quem ganharia? Se a resposta incomodar você, o critério que falta está nesse incômodo. Dê um nome a ele e diga como um jurado o mediria.',
    },
    {
      ask: 'Uma dança de promessa, feita de madrugada diante do altar, é convidada para o teatro da capital. O que muda?',
      hint: 'Siga uma pessoa só, do começo ao fim: uma senhora que dança descalça porque prometeu. Na vila, quem olha para ela? No teatro, quem olha? A que horas acaba uma promessa e a que horas acaba um espetáculo? Antes de dizer sim ou não, escreva o que você perguntaria a ela.',
    },
    {
      ask: 'Crie um desafio de três passos que se possa fazer sentado. O que o outro acrescenta?',
      hint: 'Procure os sons e os gestos que uma cadeira permite: bater na coxa, girar o tronco, cruzar os braços no tempo errado. Um bom primeiro passo é fácil de copiar e difícil de copiar igual. Escreva como receita, um passo por linha, e deixe a quarta linha em branco para o rival.',
    },
    {
      ask: 'Leonor quer competir na chula, e um senhor do galpão diz que “sempre foi assim”. O que ela pode responder?',
      hint: 'Ele gosta da dança tanto quanto ela, e essa é a porta. Procure no texto o que continua igual se Leonor dançar e o que muda. Em outras danças já houve “sempre foi assim”: no teatro da Grécia e no da Inglaterra, as mulheres não subiam ao palco. O que aconteceu com o teatro depois?',
    },
    {
      ask: 'Marque um encontro entre duas danças que nunca se viram. O que uma ensina à outra?',
      hint: 'Antes de misturar, deixe que se apresentem. Se o frevo encontrasse o tango, um estranharia o tamanho dos passos, e o outro, a falta de ar. Dê a cada dança uma coisa de que ela não abre mão. O que sobra é o que pode ser trocado. Uma boa mistura ainda deixa ver de onde veio cada parte.',
    },
  ],

  quiz: {
    id: 'quiz-c05',
    key: 'BBABBBBBAC',
    questions: [
      {
        text: [
          'Na rádio da quadra tocava uma valsa, por engano. O chão era de cimento, e todos estavam de uniforme, em roda, como em qualquer aula. Ludmila atravessou a roda para buscar água, e a cada passo se ouviu um estalo de metal. Da arquibancada, a avó gritou: “Até que enfim, sapateado!”',
        ],
        q: 'A avó adivinhou o gênero da dança pelo',
        right: ['calçado', 'As chapinhas da sola estalam até quando se vai buscar água.'],
        wrong: [
          ['chão', 'Cimento serve a muitas danças, e para o sapateado nem é o melhor.'],
          ['som do rádio', 'A valsa teria levado a avó para outro salão.'],
          ['uniforme', 'Com o uniforme da escola se dança qualquer coisa.'],
          ['desenho da roda', 'A roda era a de toda aula, e não apontava para um gênero.'],
        ],
      },
      {
        text: [
          '“Fez três movimentos, e a plateia já conhecia os três. No segundo giro o pé escapou. Mas esperou a caixa da bateria para congelar e, quando a canção se calou, ficou tão imóvel que ninguém respirou. Dei a rodada para ela.”',
          source('Anotação de um jurado de breaking, escrita para este livro.'),
        ],
        q: 'Entre os cinco critérios do breaking, o que decidiu a rodada foi',
        right: ['a musicalidade', 'Ela respondeu à bateria e até ao silêncio.'],
        wrong: [
          ['a técnica', 'Parar assim pede controle. O jurado, porém, elogia o momento da parada.'],
          ['o vocabulário', 'Foram só três movimentos, pouca variedade.'],
          ['a execução', 'O pé escapou no segundo giro: aí ela perdeu pontos.'],
          ['a originalidade', 'A plateia já conhecia os três movimentos.'],
        ],
      },
      {
        text: [
          'Na noite de São Pedro, as duas ruas se encontram na praça, com as velas acesas. A de cima dança primeiro. A de baixo devolve os passos e põe mais um. A de cima devolve tudo e põe outro. Minha bisavó já fazia assim. A rua que esquecer um passo paga o mingau do ano seguinte.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Nessa festa, a função principal da dança é',
        right: [
          'medir forças entre vizinhos',
          'Repetir e acrescentar é um desafio, e o mingau é a aposta.',
        ],
        wrong: [
          ['pagar uma promessa ao santo', 'Há santo e há velas. O que se paga, porém, é o mingau.'],
          [
            'lembrar quem já morreu',
            'A bisavó mostra que o costume é antigo, e ninguém dança por ela.',
          ],
          ['aproximar novos casais', 'Dançam rua contra rua, e não par com par.'],
          ['agradecer pela colheita', 'O relato não fala de roça nem de fartura.'],
        ],
      },
      {
        text: [
          '“Ela dança dentro de um pano comprido, preso em dois pontos. No começo some nele, e pensei num esconderijo. Depois o pano a balança, cada vez mais devagar, e um pé descalço fica de fora, empurrando o chão. Saí do teatro com sono e com saudade da varanda.”',
          source('Crítica escrita para este livro.'),
        ],
        q: 'No fim, para quem escreve, o pano da coreografia é como',
        right: [
          'uma rede de dormir',
          'Balanço lento, um pé no chão, varanda: o corpo transformou o pano.',
        ],
        wrong: [
          ['um esconderijo secreto', 'Foi a primeira impressão, e a crítica a abandona.'],
          [
            'uma prisão apertada',
            'Estar presa ao pano sugeriria isso, mas ela empurra o chão e descansa.',
          ],
          ['uma segunda pele', 'Seria o caso se o pano colasse no corpo. Ele balança.'],
          ['um vestido de festa', 'A dançarina está dentro dele, mas ninguém vai a um baile.'],
        ],
      },
      {
        text: [
          '— Mestre, levamos tudo: as saias, o tambor, a noite inteira de dança.',
          '— E a roda?',
          '— O palco é redondo!',
          '— Lá, quem vê fica sentado no escuro.',
          '— Mas no teatro cabe mais gente.',
          '— Cabe mais gente parada.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'O mestre e a aluna discordam quanto',
        right: [
          'ao lugar da dança',
          'Para ele, o público faz parte da roda. O teatro muda o contexto.',
        ],
        wrong: [
          ['à roupa da dança', 'As saias vão junto, e ele não reclama delas.'],
          ['à música da dança', 'O tambor é o mesmo.'],
          ['à duração da dança', 'A noite inteira foi prometida, e ele não discute isso.'],
          ['à origem da dança', 'De onde ela vem, os dois sabem. A briga é sobre aonde vai.'],
        ],
      },
      {
        text: [
          figure('05-quiz-alto.svg', {
            alt: 'Salão visto de cima. Há sete duplas espalhadas. Em cada uma, duas pessoas estão de frente, de mãos dadas, e setas mostram que giram uma em torno da outra.',
            caption: 'Um salão visto do teto. As setas mostram para onde as pessoas vão.',
          }),
        ],
        q: 'Em que formação essas pessoas estão dançando?',
        right: ['Em pares', 'Cada pessoa gira com outra, e as duplas se espalham pelo salão.'],
        wrong: [
          [
            'Em roda',
            'Há rodopios, mas cada um é de duas pessoas. A roda teria todas num círculo.',
          ],
          ['Em fileiras', 'As duplas estão espalhadas, sem linha nenhuma.'],
          ['Em cortejo', 'Num cortejo, todas as setas seguiriam o mesmo caminho.'],
          ['Em espiral', 'A espiral é uma fila que se enrola, e aqui não há fila.'],
        ],
      },
      {
        q: 'Num baile do Harlem, alguém desfila e congela em poses de capa de revista, cada vez mais depressa: que dança é essa?',
        right: ['Vogue', 'O nome vem de uma revista de moda, e as poses também.'],
        wrong: [
          ['Breaking', 'O breaking é do Bronx e vai ao chão, com giros e apoios.'],
          ['Locking', 'O gesto também trava no locking, que nasceu em Los Angeles.'],
          ['Popping', 'No popping o músculo dá trancos, e ninguém posa para a foto.'],
          ['Passinho', 'O passinho é do Rio, e a pressa está nos pés.'],
        ],
      },
      {
        text: [
          'Caro Evandro, vimos o seu vídeo. Você perdeu a contagem no começo, e a cadeira range na curva. Para isso temos ensaio e óleo. O que ninguém ensina é o minuto dois, quando você freou uma roda só e deixou o casaco continuar a dança. Nunca tínhamos visto. Venha na terça.',
          source('Carta de uma companhia de dança contemporânea, escrita para este livro.'),
        ],
        q: 'A companhia chamou Evandro por causa da sua',
        right: [
          'invenção',
          'A roda freada e o casaco que dança sozinho eram novidade até para eles.',
        ],
        wrong: [
          ['disciplina', 'A carta ainda não sabe se ele chega na hora.'],
          ['memória', 'Ele perdeu a contagem logo no começo.'],
          ['resistência', 'O vídeo chega ao minuto dois, e ninguém fala em fôlego.'],
          ['precisão', 'Frear uma roda só é difícil. O que os espantou foi a ideia.'],
        ],
      },
      {
        text: [
          '“Chula e breaking no mesmo palco: que ideia corajosa! Os rapazes voam, e a história se entende sem ler o programa. Mas a lança entra como bengala, vira guitarra e acaba num canto. Bastava perguntar a um chuleador para que ela serve. Ele contaria que, no desafio, a lança é o juiz.”',
          source('Crítica escrita para este livro.'),
        ],
        q: 'Para a crítica, o que faltou ao espetáculo foi',
        right: ['pesquisa', 'Usaram a lança sem saber o sentido dela na dança de origem.'],
        wrong: [
          ['energia', '“Os rapazes voam”: energia sobrou.'],
          ['coragem', 'A mistura das duas danças é elogiada justamente por isso.'],
          ['clareza', 'A história se entende até sem o programa.'],
          ['emoção', 'A crítica não diz se alguém se comoveu. Ela fala do que não foi perguntado.'],
        ],
      },
      {
        text: [
          'Turma de sexta: nossa dança terá um andar de cima e um de baixo. Quem dança de pé faz os passos da tabela. Quem dança sentado não vai fazer esses passos em miniatura: traga de casa oito gestos de braço, os que quiser, e o resto da turma aprende com vocês.',
          source('Mensagem de uma professora, escrita para este livro.'),
        ],
        q: 'Nessa coreografia, cabe a quem dança sentado',
        right: ['criar gestos para a turma', 'Os oito gestos são deles, e todos vão aprendê-los.'],
        wrong: [
          ['marcar o tempo da turma', 'Seria uma função de apoio. A mensagem dá a eles a autoria.'],
          ['adaptar os passos da turma', 'É o que ela descarta, ao falar em miniatura.'],
          ['escolher a música da turma', 'Da música a mensagem não trata.'],
          [
            'dirigir o ensaio da turma',
            'Vão ensinar oito gestos. O resto do ensaio é com a professora.',
          ],
        ],
      },
    ],
  },
});
