/*
 * Builds one Portuguese-language lesson on linguistic variation, prejudice and cultural identity,
 * and hands it to topic() as the module's default export. Everything here is data: the helpers
 * from write.ts wrap the special blocks (table, heading, figure, callout, source), while plain
 * paragraphs stay as strings with inline asterisks for emphasis. The reading introduces the
 * concepts first, and the open questions and quiz then lean on them, so a term removed from the
 * reading can leave a later question without its basis. Quiz passages are invented texts that
 * close with a source() line, and the answer explanations quote them word for word.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';

/**
 * The key pairs with the quiz questions by position: ten letters for ten questions, so the fourth,
 * about Dona Zefa, lines up with D. Adding, removing or reordering a question means editing the
 * key too. Each question has one right pair and four wrong pairs, answer first and reason second,
 * and no reason cites a letter. Passages and answers are tightly coupled. In the course poster,
 * men who work by day lose the mixed morning and afternoon classes, and the night class is for
 * women, which leaves them none; a young woman keeps all three. Changing one table row can
 * therefore change the correct answer.
 */
export default topic({
  id: 't03',
  title: 'Identidade e voz',
  skills: ['EM13LGG401', 'EM13LGG102'],

  reading: [
    'No primeiro dia de aula em outro estado, Jaci disse que estava “brocada” e que o irmão era “maceta”. A sala riu. Ela só estava com fome, e o irmão era mesmo enorme. Passou o resto do mês sem levantar a mão.',
    'Toda língua varia, e cada jeito de falar é uma **variedade**, com regras próprias. A diferença pode estar na pronúncia, que chamamos de sotaque, no vocabulário, na concordância (“as menina”) ou na ordem das palavras (“sei não”). E ninguém usa um jeito só.',
    table(
      ['Variação', 'Depende de…'],
      ['Regional', 'onde se vive: *macaxeira, aipim, mandioca*'],
      ['Social', 'classe, escolaridade, profissão, idade: o *broto* do avô, o *crush* da neta'],
      ['Histórica', 'época: *vossa mercê* virou *você*'],
      ['Situacional', 'ocasião: o recreio ou a entrevista'],
    ),
    'Nenhuma variedade é mais lógica do que outra. A de maior **prestígio** costuma ser a dos grupos com mais poder, e a dos pobres recebe **estigma**, uma marca negativa. Julgar a inteligência ou o caráter de alguém pela fala é **preconceito linguístico**, assunto e título de um livro de Marcos Bagno, de 1999. Ele ridiculariza, fecha portas e faz a pessoa se calar ou disfarçar o sotaque.',
    'A escola ensina a **norma-padrão**, o modelo das gramáticas, porque ela é cobrada em provas e documentos. Saber escolher o jeito que cabe em cada ocasião é **adequação**. Língua é como roupa: ninguém joga fora o chinelo porque comprou um sapato.',
    heading('Quem sou eu quando falo?'),
    'Ninguém nasce gostando de baixaria (o prato de cuscuz, carne moída e ovo) nem dizendo “maninha”. A **identidade cultural** é construída na convivência. Por isso pertencemos a vários grupos ao mesmo tempo, mudamos durante a vida e, às vezes, discutimos com quem quer dizer quem somos. Achar que ela vem pronta no sangue é **essencialismo**.',
    'Cada pessoa vê o mundo a partir de uma posição social. Esse é o seu **lugar de fala**, ideia que a filósofa Djamila Ribeiro explicou aos brasileiros num livro de 2017, *O que é lugar de fala?*. Todos têm um, e ele não proíbe ninguém de opinar. Serve para perguntar: de onde falo, e quem ainda não foi ouvido? Quando uma voz é impedida ou ignorada, há **silenciamento**.',
    'As posições também se cruzam. Uma mulher negra pode enfrentar barreiras que nem os homens negros nem as mulheres brancas enfrentam. Em 1989, a jurista Kimberlé Crenshaw comparou a situação a um cruzamento de ruas e chamou-a de **interseccionalidade**. No Brasil, Lélia Gonzalez já estudava racismo e sexismo juntos.',
    figure('03-cruzamento.svg', {
      alt: 'Duas ruas vistas de cima, racismo e sexismo, com um carro vindo em cada uma. Uma pessoa está numa rua, outra está na outra, e uma terceira está no cruzamento, na frente dos dois carros.',
      caption:
        'Quem está no cruzamento pode ser atingida pelos dois lados. Que outras ruas passariam por aqui?',
    }),
    callout(
      'No Acre',
      'Além do português de muitos sotaques, aqui se falam línguas indígenas, como o hãtxa kuin, do povo Huni Kuin, e o espanhol dos vizinhos. Quem aprendeu português como segunda língua sabe uma a mais, e não uma a menos.',
    ),
  ],

  questions: [
    {
      ask: 'Escreva o mesmo pedido de ajuda de dois jeitos: para um primo e para a direção da escola. O que mudou?',
      hint: 'Compare a saudação, os pronomes e o tamanho das frases. Depois imagine os bilhetes entregues ao destinatário trocado.',
    },
    {
      ask: 'Você estava na sala de Jaci. O que diria à turma? Use dois conceitos do tópico.',
      hint: 'Comece por uma palavra que a própria turma usa e que soaria estranha em outro lugar.',
    },
    {
      ask: 'Desenhe um mapa dos grupos a que você pertence e anote uma expressão que aprendeu em cada um.',
      hint: 'Ponha seu nome no centro. Família, time, igreja, aldeia, ramal e bairro podem virar círculos, e alguns vão se cruzar.',
    },
  ],

  curiosities: [
    'Até o narrador de telejornal tem sotaque. A gente só não escuta o sotaque a que se acostumou.',
    'Não existe sotaque errado. O latim do povo, que os gramáticos criticavam, acabou virando português.',
    'O hunsriqueano, fala de origem alemã, é reconhecido como patrimônio cultural no Rio Grande do Sul.',
  ],

  quiz: {
    id: 'q03',
    label: 'Tópico 03',
    key: 'ABCDECEADB',
    questions: [
      {
        text: [
          'Senhora diretora, sirvo a merenda desta escola há onze anos. Na reunião, quando se falou em fechar a turma da noite, a senhora me perguntou por que eu chorava. Sou neta de um homem que assinava com o polegar e depois escondia a mão no bolso. Das contas da escola eu não entendo. Dos alunos da noite, conheço o prato e o boa-noite. Eles mesmos saberão lhe dizer se a turma faz falta.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Ao se apresentar como neta de um homem que não escrevia, a autora declara de que lugar fala. Com isso, ela pretende:',
        right: [
          'explicar por que o assunto a comove',
          'A frase sobre o avô responde à pergunta da diretora: por que ela chorava.',
        ],
        wrong: [
          [
            'reconhecer o que ela desconhece',
            'Ela faz isso também, mas adiante, quando fala das contas da escola.',
          ],
          [
            'dar a vez a quem ainda não falou',
            'É o que propõe no fim, ao lembrar os alunos da noite.',
          ],
          [
            'provar que conhece bem a escola',
            'Para isso serviriam os onze anos de merenda, e não o avô.',
          ],
          [
            'defender seu direito de opinar',
            'Lugar de fala não é licença, e a diretora não lhe negou a palavra: fez uma pergunta.',
          ],
        ],
      },
      {
        text: [
          '— Então, contratamos o rapaz das motosserras?',
          '— Simpático ele é. Chegou antes da hora e devolveu até o troco do café. Mas você ouviu? “Nós conserta as corrente.” Quem já abriu cem motores fala como o manual.',
          '— Ele abriu bem mais de cem. Está na carteira de trabalho.',
          '— Está? Pois não parece. Eu queria alguém mais rodado.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'O preconceito linguístico julga a pessoa pela fala. Nesse diálogo, a concordância do candidato é tomada como sinal de:',
        right: [
          'pouca experiência no ofício',
          'O patrão quer “alguém mais rodado” e não acredita nem na carteira. Concordância não conserta motor.',
        ],
        wrong: [
          [
            'pouca vontade de trabalhar',
            'É um julgamento frequente, mas ele até notou que o rapaz chegou cedo.',
          ],
          [
            'pouca educação com as pessoas',
            'Muita gente confunde fala popular com grosseria. Esse patrão achou o candidato simpático.',
          ],
          [
            'pouca honestidade com dinheiro',
            'O troco devolvido conta a favor do rapaz, e a fala não mudou isso.',
          ],
          [
            'pouca inteligência para aprender',
            'Seria o caso se ele duvidasse do futuro do rapaz. A dúvida é sobre o que já fez.',
          ],
        ],
      },
      {
        text: [
          'Cheguei a Sena Madureira com nove anos, vinda de Curitiba. Meu padrasto me apresentava na rua como “a nossa acreana”, e eu ria por educação. Aos quinze, briguei com um viajante que falou mal da cidade, mas parecia que eu brigava emprestado. Então veio um sábado de farinhada. Puseram o rodo na minha mão, o forno estalava, e eu mexi a massa sem embolar, igualzinho aos outros da casa. Ninguém comentou. Foi a primeira vez que eu disse “nós”.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'A identidade cultural é construída na convivência. No depoimento, a narradora passou a sentir-se do lugar quando:',
        right: [
          'soube fazer o que a família fazia',
          'O “nós” nasce ao pé do forno, de um saber partilhado, sem que ninguém precise declarar nada.',
        ],
        wrong: [
          [
            'foi apresentada na rua como gente dali',
            'O padrasto lhe deu o nome cedo, e ela só ria “por educação”.',
          ],
          [
            'defendeu a cidade de uma crítica',
            'A briga parece prova de amor, mas ela ainda se sentia “emprestada”.',
          ],
          [
            'completou muitos anos na cidade',
            'O tempo ajudou a convivência. O que ela conta, porém, é um momento preciso.',
          ],
          [
            'recebeu um elogio dos parentes',
            'Na farinhada “ninguém comentou”, e foi isso que a fez sentir-se da casa.',
          ],
        ],
      },
      {
        q: 'Uma firma contrata mulheres, desde que jovens, e contrata idosos, desde que homens. Dona Zefa, de 62 anos, fica de fora. Que cruzamento explica a barreira?',
        right: [
          'Gênero e idade',
          'A interseccionalidade revela o que cada critério, sozinho, esconderia.',
        ],
        wrong: [
          ['Raça e classe', 'A cor e a renda dela não aparecem no caso.'],
          ['Gênero e raça', 'Foi o cruzamento estudado por Crenshaw, mas a firma usa outro.'],
          ['Classe e idade', 'Homens da idade dela são aceitos, sem que se fale de renda.'],
          ['Raça e idade', 'Falta aí o que a separa dos idosos contratados.'],
        ],
      },
      {
        q: 'Duas pronúncias se afastam igualmente da escrita. A primeira, de lavradores, vira piada; a segunda, de um bairro rico, é imitada como chique. O que a segunda recebeu?',
        right: ['Prestígio', 'O valor dado à fala vem da posição social de quem a usa.'],
        wrong: [
          ['Estigma', 'A marca negativa ficou com a fala dos lavradores.'],
          ['Adequação', 'Adequar é ajustar a fala à ocasião.'],
          ['Padronização', 'Nenhuma gramática passou a recomendá-la.'],
          ['Silenciamento', 'Quem é imitado com admiração está sendo bem ouvido.'],
        ],
      },
      {
        q: 'Um conselho chama pescadores para a reunião sobre a pesca, mas corta o microfone deles e não põe na ata o que disseram. Que nome se dá a isso?',
        right: ['Silenciamento', 'A voz estava presente e foi impedida de contar.'],
        wrong: [
          ['Essencialismo', 'Seria afirmar que alguém já nasce pescador por natureza.'],
          ['Adequação', 'Adequação é ajustar a própria fala à ocasião, e eles nem puderam falar.'],
          ['Interseccionalidade', 'O caso não compara o efeito de duas desigualdades cruzadas.'],
          ['Lugar de fala', 'Todos ali têm o seu; o problema é que um deles foi apagado.'],
        ],
      },
      {
        text: [
          'O doutor Lourival não perdoa um “nós vai”. Ontem, na farmácia, corrigiu uma senhora que pediu “dois comprimido”. Ela falava como a mãe dela, e o balconista entendeu na hora. O doutor pagou e ligou para casa. Eu estava atrás e anotei: “Tô indo. Cê quer que eu levo pão? Os menino já chegou?”. Desligou satisfeito. A senhora olhou para mim, eu olhei para o teto, e a gramática saiu da farmácia sem comprar nada.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Contra o preconceito linguístico, a crônica sustenta que a fala criticada:',
        right: [
          'aparece também na boca de quem a critica',
          'Ao telefone, o doutor diz “os menino”. Ninguém fala o tempo todo como a gramática manda.',
        ],
        wrong: [
          [
            'cumpre bem a função de comunicar',
            'O balconista entendeu na hora, mas o caso caminha para o telefonema.',
          ],
          [
            'aproxima a pessoa de sua família',
            'A mãe da senhora é lembrada numa frase, sem virar argumento.',
          ],
          [
            'segue regras próprias e regulares',
            'A crônica não explica regra nenhuma, como faria um linguista: conta uma cena.',
          ],
          [
            'conserva usos que já tiveram muito prestígio',
            'O texto não fala de outras épocas, embora isso aconteça com várias formas populares.',
          ],
        ],
      },
      {
        text: [
          '**Curso gratuito de informática**',
          table(
            ['O quê', 'Como será'],
            ['Quem pode', 'Pessoas de família com renda de até um salário mínimo'],
            ['Manhã e tarde', 'Turmas mistas'],
            ['Noite', 'Turma de mulheres, com sala para os filhos pequenos'],
            ['Chegada', 'Barco e ônibus pagos para quem vem de ramal ou aldeia'],
            ['Prédio', 'Térreo, com rampa'],
            ['Inscrição', 'Por conversa, sem formulário'],
          ),
          source('Cartaz escrito para este livro.'),
        ],
        q: 'A interseccionalidade cruza as desigualdades. Lido assim, o cartaz deixa sem turma:',
        right: [
          'os homens pobres que trabalham de dia',
          'Só a noite lhes serviria, e ela é das mulheres. Renda e gênero, juntos, fecham a porta que cada um deixava aberta.',
        ],
        wrong: [
          [
            'as mães pobres que moram longe da cidade',
            'São quem mais costuma ficar de fora. Aqui, têm transporte e sala para os filhos.',
          ],
          [
            'as jovens pobres que usam cadeira de rodas',
            'A rampa e o térreo foram pensados para elas, e há três horários à escolha.',
          ],
          [
            'os idosos pobres que não sabem escrever',
            'A inscrição é falada, e aposentados podem vir de manhã ou à tarde.',
          ],
          [
            'os indígenas pobres que moram em aldeias',
            'O cartaz paga a viagem de quem vem de aldeia.',
          ],
        ],
      },
      {
        text: [
          'Meu tio garante que acreano já nasce querendo quibe de arroz: “está no sangue”. Eu poderia lembrar o primo Nilo, criado em Goiás, que não aguenta nem o cheiro, ou a mim, que só aprendi a gostar aos doze. Prefiro responder com a receita. O quibe veio com sírios e libaneses que vendiam de barco em barco. Aqui, o trigo era raro, e alguém pôs arroz; outro pôs macaxeira. Esse sangue, tio, tem porto, troca e panela emprestada.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O autor responde a quem acha que a identidade vem pronta no sangue. Seu argumento principal é:',
        right: [
          'a origem misturada de uma tradição',
          'A receita tem viajantes, falta de trigo e invenção. O que parecia herança de sangue foi feito por muita gente.',
        ],
        wrong: [
          [
            'a diferença entre parentes criados longe',
            'O primo Nilo serviria bem, mas o autor o põe de lado: “prefiro responder com a receita”.',
          ],
          [
            'a mudança de um gosto durante a vida',
            'Ele aprendeu a gostar aos doze, e cita isso só de passagem.',
          ],
          [
            'a distância entre o costume e o que se diz dele',
            'O tio exagera, mas o costume existe, e o autor também come quibe de arroz.',
          ],
          [
            'a perda de um costume entre os mais novos',
            'O primo recusa o prato por ter crescido em outro lugar, e não por ser jovem.',
          ],
        ],
      },
      {
        text: [
          'Painho, a escola nova é boa, e já apresentei dois seminários. No começo, os colegas pediam que eu dissesse “titia”, só para imitar. Pensei em ficar calado, mas acabei rindo com eles e fiz amizade com um gaúcho, que também sofre. Ontem a professora disse: “Nem parece que você é de fora!”. Fiquei contente. Só que depois, quando o senhor ligou, eu disse “boa tardji”, e do seu lado da linha ficou aquele silêncio.',
          source('Carta de um rapaz do sertão da Paraíba, escrita para este livro.'),
        ],
        q: 'O fim da carta deixa perceber que a zombaria do sotaque levou o rapaz a:',
        right: [
          'esconder os sons da sua terra',
          'O “tardji” não tem o “d” de casa. Ele se acostumou a soar como os colegas, e o pai notou.',
        ],
        wrong: [
          [
            'evitar a fala diante da turma',
            'Ele pensou nisso no começo. Depois, apresentou dois seminários.',
          ],
          [
            'unir-se a quem também veio de fora',
            'A amizade com o gaúcho existe, mas o fim da carta trata de outra coisa.',
          ],
          [
            'afastar-se da família que deixou',
            'O silêncio ao telefone dá essa impressão. Mesmo assim, ele conversa com o pai e lhe escreve.',
          ],
          [
            'adotar as gírias da escola nova',
            'A carta não traz gíria nenhuma: o que mudou foi a pronúncia.',
          ],
        ],
      },
    ],
  },
});
