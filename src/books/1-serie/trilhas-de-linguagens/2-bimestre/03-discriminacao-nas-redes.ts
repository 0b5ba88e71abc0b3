/*
 * Builds one Portuguese-language lesson on prejudice and discrimination online and exports the
 * result of `topic`. It is almost pure data: the helper calls for tables, headings, lists,
 * callouts and sources run first, as the module loads, and their results sit among plain strings
 * in arrays whose order is the order of the lesson. The reading defines the terms and the five
 * responses, and the case activity and the quiz then test that same vocabulary. A change to a
 * definition or an example in the reading therefore has to be carried into the explanations
 * further down.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { cases } from './practice.ts';

/**
 * In `cases`, `answer` is a zero-based index into `options`: in the first case 1 selects “Racismo
 * explícito”, the label its `why` defends, so reordering options means changing the index. Quiz
 * questions carry no index. Each has one `right` pair and four `wrong` pairs, text first and
 * explanation second, making five choices for letters A to E. `key` has ten letters for ten
 * questions, each letter used twice, so adding or removing a question changes the length needed.
 * Where `q` stops mid-sentence, as in “o que mais o incomodou foi”, all five choices must complete
 * it grammatically, hence their lowercase openings.
 */
export default topic({
  id: 't03',
  title: 'Preconceito e discriminação nas redes',
  skills: ['LGGOA3C2', 'LGGOA3C4'],

  reading: [
    'Yolimar, que veio da Venezuela há um ano, publica a receita da arepa que levou à feira da escola. Os primeiros comentários pedem o ponto da massa. O sétimo manda que ela volte para o país dela, e vinte colegas põem uma risada embaixo. O caso é inventado, mas você talvez conheça um parecido.',
    '**Preconceito** é julgar alguém de antemão pelo grupo a que pertence. **Discriminação** é agir: excluir, tratar pior. **Discurso de ódio** é a fala que ataca a dignidade de um grupo ou incita a violência contra ele.',
    table(
      ['Nome', 'A quem atinge'],
      ['Racismo', 'Pessoas negras, indígenas e outras, pela cor ou etnia.'],
      ['Misoginia', 'Mulheres, pelo fato de serem mulheres.'],
      ['LGBTfobia', 'Pessoas, pela orientação sexual ou identidade de gênero.'],
      ['Gordofobia', 'Pessoas gordas, muitas vezes sob o pretexto da saúde.'],
      ['Capacitismo', 'Pessoas com deficiência, tratadas como incapazes.'],
      ['Xenofobia', 'Quem vem de outro país ou região.'],
      [
        'Intolerância religiosa',
        'Pessoas, pela crença. No Brasil, os terreiros são alvo frequente.',
      ],
    ),
    heading('Os modos de ferir'),
    'O ataque nem sempre xinga. Pode vir como piada, como falso elogio (“nem parece que é de lá”), como falsa preocupação (“falo para o seu bem”), como generalização (“são todos assim”) ou como negação (“isso nem existe mais”).',
    'Algumas práticas ganharam nome em inglês. **Outing** é revelar a orientação sexual ou a identidade de gênero de alguém sem permissão. **Deadnaming** é chamar uma pessoa trans pelo nome que ela deixou. **Doxing** é espalhar endereço e documentos. **Stalking** é perseguir e vigiar sem parar. **Deepfake** é a imagem ou a voz falsificada por computador.',
    heading('Quando ninguém aperta o botão'),
    'O comentário contra Yolimar tem autor. Outras vezes, a discriminação mora nas regras de uma escola ou empresa: é **institucional**. Quando a desigualdade entre brancos e negros atravessa a sociedade e passa de uma geração à outra, no trabalho, na moradia, no estudo, fala-se em **racismo estrutural**. E o **racismo recreativo** ofende rindo e depois alega que era brincadeira.',
    'Em 2018, Joy Buolamwini e Timnit Gebru mostraram que programas de análise de rostos erravam muito mais com mulheres de pele escura do que com homens de pele clara. Um programa aprende com exemplos; se faltam rostos negros entre eles, aprende mal. Uma câmera num canto escuro piora o erro. É o **racismo algorítmico**, que também aparece na ordem em que buscas e redes mostram as pessoas.',
    'Há remédios para cada hora. Antes de adotar um programa, é preciso testá-lo com todos os grupos. Durante o uso, publicar as taxas de erro e deixar que uma pessoa reveja cada decisão. Se ele discrimina, suspendê-lo e treiná-lo de novo, com fotos variadas.',
    'E a mentira? Também em 2018, a revista *Science* publicou um estudo com milhares de relatos repassados numa rede social: os falsos corriam mais depressa. Os robôs espalhavam uns e outros por igual. A diferença vinha de usuários comuns, provavelmente atraídos pela novidade.',
    heading('O que fazer'),
    list(
      'Acolher quem foi atacado.',
      'Registrar a prova, com data e perfil, antes que seja apagada.',
      'Denunciar à plataforma, à escola ou ao Disque 100, o telefone gratuito dos direitos humanos.',
      'Contestar a fala em público, sem devolver a ofensa.',
      'Conter a circulação: não repassar, nem para criticar.',
    ),
    callout(
      'É lei',
      'Racismo é crime pela Lei 7.716, de 1989, também na internet. Desde 2019, por decisão do Supremo Tribunal Federal, ela vale para a homofobia e a transfobia. Se o alvo for você, a culpa não é sua: procure um adulto de confiança.',
    ),
  ],

  activities: [
    cases('casos-t03', {
      title: 'Dê nome ao caso',
      label: 'Caso {n}:',
      miss: 'Não é a classificação mais precisa.',
      items: [
        {
          text: 'Um perfil escreve que um goleiro negro “tinha de falhar, com essa cor”.',
          options: ['Racismo algorítmico', 'Racismo explícito', 'Xenofobia', 'Capacitismo'],
          answer: 1,
          why: 'É racismo explícito: uma pessoa ataca outra, abertamente, pela cor.',
        },
        {
          text: 'Colegas insistem em marcar uma aluna trans com o nome que ela não usa mais.',
          options: ['LGBTfobia por outing', 'Doxing', 'Deepfake', 'LGBTfobia por deadnaming'],
          answer: 3,
          why: 'O deadnaming nega à pessoa o direito de ser quem é.',
        },
        {
          text: 'Sob a foto de um rapaz gordo, um estranho comenta: “Só me preocupo com o seu coração”.',
          options: [
            'Gordofobia disfarçada',
            'Gordofobia explícita',
            'Capacitismo disfarçado',
            'Orientação de saúde',
          ],
          answer: 0,
          why: 'É gordofobia vestida de cuidado: o estranho nada sabe da saúde dele.',
        },
        {
          text: 'Um filtro automático “de beleza” clareia a pele de todo mundo.',
          options: ['Racismo explícito', 'Racismo recreativo', 'Racismo algorítmico', 'Xenofobia'],
          answer: 2,
          why: 'No racismo algorítmico, o programa repete o padrão com que foi feito.',
        },
      ],
    }),
  ],

  questions: [
    {
      title: 'Duas mensagens',
      ask: 'Escreva duas mensagens para o caso de Yolimar: uma para ela e outra para quem pôs uma risada.',
      hint: 'Na primeira, ofereça companhia. Na segunda, diga o que a risada faz com quem a lê, sem rotular o colega.',
    },
    {
      title: 'O elogio que fere',
      ask: '“Para uma menina, você joga muito bem.” Explique a quem disse a frase por que ela não é um elogio.',
      hint: 'Leia a frase sem as três primeiras palavras e compare. O que elas acrescentavam?',
    },
  ],

  curiosities: [
    'Levantamentos de organizações de pessoas trans põem o Brasil, há anos, entre os países onde elas mais são assassinadas. Respeitar um nome é o mínimo.',
    'Em 2021, uma grande rede social admitiu que seu recorte automático de fotos favorecia rostos brancos. Quem percebeu primeiro foram os usuários.',
    'Desde 2023, a injúria racial, que ofende uma pessoa determinada, está na mesma lei que pune o racismo e a LGBTfobia.',
    'Ninguém faz exame de sangue olhando uma foto. Palpite sobre o peso alheio não é consulta.',
  ],

  quiz: {
    id: 'qt03',
    label: 'Tema 03',
    key: 'ABCDEEDCBA',
    questions: [
      {
        text: [
          'Jaciara chegou do Pará e abriu uma oficina de barcos. No vídeo, com as guias do terreiro no pescoço, ela desmonta um motor. Embaixo, os comentários:',
          '“Quem filmou foi o marido. Aposto que o conserto também.”',
          '“Bonito colar! Agora chama alguém que entenda de motor.”',
          '“No Pará isso é serviço de moça?”',
          '“Mostra a receita do almoço, que essa você sabe.”',
          source('Comentários escritos para este livro.'),
        ],
        q: 'Discriminar é tratar pior alguém por causa do grupo a que pertence. O que esses comentários usam para diminuir Jaciara?',
        right: [
          'O fato de ser mulher',
          'O marido, a “moça”, o almoço: para eles, motor não é lugar de mulher. É misoginia.',
        ],
        wrong: [
          ['A religião que pratica', 'As guias foram vistas como um colar, e até elogiadas.'],
          ['O estado de onde veio', 'O Pará é citado, mas a pergunta é sobre “serviço de moça”.'],
          ['A cor da sua pele', 'Dela os comentários não falam.'],
          ['A sua idade', '“Moça”, ali, quer dizer mulher, e não pessoa jovem.'],
        ],
      },
      {
        q: 'Um colega descobre, numa conversa particular, que Mel é bissexual e conta no grupo da turma. Como se chama o que ele fez?',
        right: ['Outing', 'Ele tirou de Mel a escolha de contar, quando e a quem quisesse.'],
        wrong: [
          ['Deadnaming', 'Seria usar o nome antigo de uma pessoa trans.'],
          ['Doxing', 'O doxing espalha dados como endereço e documentos.'],
          ['Stalking', 'Não houve vigilância nem perseguição contínua.'],
          ['Deepfake', 'Nenhuma imagem ou voz foi fabricada.'],
        ],
      },
      {
        q: '“Você é tão inteligente que a gente até esquece a cadeira de rodas”, comenta alguém. De que modo o capacitismo aparece aí?',
        right: ['Falso elogio', 'O agrado supõe que deficiência e inteligência não combinam.'],
        wrong: [
          ['Piada', 'A pessoa não tenta fazer rir.'],
          ['Falsa preocupação', 'Ela não finge temer pela saúde de ninguém.'],
          ['Ofensa aberta', 'A frase não xinga: o preconceito vem embrulhado.'],
          ['Negação', 'Negar seria dizer que o preconceito não existe.'],
        ],
      },
      {
        q: 'Um vídeo imita, entre gargalhadas, o modo de falar de um povo indígena. Criticados, os autores respondem que “era só para descontrair”. Que nome recebe o racismo que usa essa desculpa?',
        right: ['Racismo recreativo', 'O humor serve de disfarce, e a ofensa continua inteira.'],
        wrong: [
          ['Racismo institucional', 'Esse fica escrito nas regras de uma escola ou empresa.'],
          [
            'Racismo estrutural',
            'O termo nomeia a desigualdade que atravessa gerações, e não a desculpa do riso.',
          ],
          ['Racismo algorítmico', 'Nenhum programa decidiu o que o vídeo diria.'],
          ['Intolerância religiosa', 'A zombaria mira a fala, sem tratar de crença.'],
        ],
      },
      {
        q: 'Uma montagem racista com um colega chega ao celular de Nilce. Ela pensa em mandá-la às amigas para mostrar o absurdo, mas desiste. Que atitude tomou?',
        right: ['Conter', 'Cada repasse, mesmo indignado, aumenta o público da ofensa.'],
        wrong: [
          ['Acolher', 'Para acolher, ela procuraria o colega.'],
          ['Registrar', 'Nilce não guardou prova.'],
          ['Denunciar', 'Nenhum responsável foi avisado.'],
          ['Contestar', 'Contestar exigiria responder ao autor.'],
        ],
      },
      {
        text: [
          '**Gildo:** Gente, está no ar o meu primeiro show inteiro. Uma hora de violão e duas cordas arrebentadas!',
          '“Que coragem subir ao palco assim!”',
          '“Conheço um chá ótimo. Seca em um mês.”',
          '“E o banquinho, aguentou?”',
          '**Gildo:** Obrigado pela coragem, pelo chá e pela preocupação com o banquinho, que passa bem. Alguém chegou a ouvir a segunda música? Levei um ano nela.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'A gordofobia nem sempre vem como xingamento. Pela resposta de Gildo, o que mais o incomodou foi',
        right: [
          'falarem do corpo em vez do trabalho',
          'Ele agradece um por um e pergunta pelo que importava: a música de um ano.',
        ],
        wrong: [
          [
            'darem conselhos que ele não pediu',
            'O chá é um deles, e Gildo o põe na mesma lista da coragem e do banquinho.',
          ],
          [
            'esperarem que ele achasse graça',
            'Da piada do banquinho ele faz outra. A pergunta séria vem depois.',
          ],
          ['duvidarem de que soubesse tocar', 'Ninguém duvidou. Para duvidar, teriam de ouvir.'],
          ['compararem o show com o de outros', 'Nenhum outro músico aparece na conversa.'],
        ],
      },
      {
        text: [
          'Na primeira semana, o portão eletrônico recusou onze alunos, dez deles negros. A direção trocou as fotos de todos, e o porteiro passou a abrir à mão quando podia. A empresa prometeu treinar o programa outra vez. Na sexta pintaram o corredor, e o aparelho foi para a calçada, ao sol. Entraram todos. Na segunda, de volta à sua única lâmpada, ele recusou nove.',
          source('Relatório de um grêmio, escrito para este livro.'),
        ],
        q: 'O racismo algorítmico pode nascer em vários pontos de um sistema. O que a sexta-feira revelou sobre as recusas desse portão?',
        right: [
          'Dependiam do lugar em que a câmera ficava',
          'Mesmo programa, mesmas fotos, outra luz. Quem instalou o aparelho no escuro não o testou com todos os alunos.',
        ],
        wrong: [
          [
            'Dependiam das fotos guardadas no cadastro',
            'Elas já eram novas, e na segunda as recusas voltaram.',
          ],
          [
            'Dependiam de um novo treino do programa',
            'Treinar com mais rostos costuma ajudar, mas na sexta o programa ainda era o mesmo.',
          ],
          [
            'Dependiam da atenção de quem abria o portão',
            'O porteiro remediava o erro, sem mudar a decisão da máquina.',
          ],
          [
            'Dependiam do número de alunos na entrada',
            'O relatório conta recusas, e em nenhum dia fala de fila.',
          ],
        ],
      },
      {
        text: [
          'Minha bisavó, neta de gente escravizada, lavava roupa para a família do juiz. Minha avó foi trabalhar na mesma casa aos nove anos e lia os cadernos dos meninos quando todos dormiam. Minha mãe passou no vestibular da noite e largou em maio: a patroa jantava às oito. Nunca nos trataram mal; ganhamos até uma cama. Eu saio da escola e vou buscar meus irmãos. O bisneto do juiz, que é da minha idade, fica no cursinho até as seis.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'No racismo estrutural, a desigualdade atravessa gerações sem que alguém precise ofender. Na família do depoimento, ela passou de uma geração à outra por meio',
        right: [
          'do tempo que faltava para estudar',
          'Os cadernos de madrugada, o jantar às oito, os irmãos à tarde: sempre as horas de umas a serviço das outras.',
        ],
        wrong: [
          [
            'do bairro em que podiam morar',
            'A cama na casa do juiz aparece, mas o depoimento não fala de bairro.',
          ],
          [
            'do salário menor que recebiam',
            'O depoimento não fala em salário. O que se conta, geração a geração, são as horas.',
          ],
          [
            'da terra que deixaram de herdar',
            'Aqui não se fala disso, embora tenha acontecido com muitas famílias depois da abolição.',
          ],
          [
            'das vagas dadas a conhecidos',
            'A avó foi para a mesma casa da bisavó, e foi isso que a afastou dos cadernos.',
          ],
        ],
      },
      {
        text: [
          'Em 2018, a revista *Science* publicou um estudo sobre milhares de relatos repassados numa rede social. Os falsos corriam mais depressa que os verdadeiros, e quem fazia a diferença eram pessoas comuns. Como esta:',
          '**Tia Deusdete, 5h12:** ACORDEM! Estrangeiros do abrigo estão levando criança na porta da escola!!!',
          '**Abel:** Tia, essa história é de 2019 e de outro país.',
          '**Tia Deusdete:** Pois eu sempre achei aquele abrigo esquisito.',
          '**Abel:** A senhora conferiu?',
          '**Tia Deusdete:** Às cinco da manhã, com a sua menina saindo para a aula? Conferi foi se você tinha acordado.',
          '**Abel:** E agora tem gente no abrigo com medo de sair.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Tia Deusdete espalhou uma mentira contra imigrantes. O que a fez repassar a mensagem tão depressa?',
        right: [
          'A vontade de proteger a família',
          'Ela pensou na menina a caminho da aula. Quem gosta de nós também espalha boato, e o boato fere do mesmo jeito.',
        ],
        wrong: [
          [
            'O desejo de provar que tinha razão',
            'O “sempre achei” veio depois, quando Abel a contrariou.',
          ],
          [
            'O gosto de dar a novidade primeiro',
            'A novidade atrai muita gente, segundo os autores do estudo. A tia queria ver o sobrinho acordado.',
          ],
          ['A confiança em quem lhe mandou', 'Ela nem diz de quem recebeu a mensagem.'],
          [
            'A intenção de divertir o grupo',
            'A conversa tem graça para nós. Para ela, era um alarme.',
          ],
        ],
      },
      {
        q: 'Sob um comentário racista, Pedro escreve para todos lerem: “Isso é racismo, e a nossa turma não pensa assim”. Qual é a atitude dele?',
        right: ['Contestar', 'Ele discorda em público, sem ofender de volta.'],
        wrong: [
          ['Denunciar', 'A denúncia vai à plataforma, à escola ou ao Disque 100.'],
          ['Registrar', 'Registrar é guardar a prova com data e perfil.'],
          ['Acolher', 'A mensagem responde ao autor, em vez de amparar a vítima.'],
          ['Conter', 'Conter é deixar de passar adiante.'],
        ],
      },
    ],
  },
});
