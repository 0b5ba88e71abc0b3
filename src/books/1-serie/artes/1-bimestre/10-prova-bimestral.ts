/*
 * Closes the arts book with a recall exercise on its nine subjects, followed by an exam of ten
 * questions. The code only builds data, once, when the module loads: the revision blocks are
 * spread into the topic's reading ahead of the exam tips, and the finished topic leaves as the
 * default export that book.ts lists last in section b5. The farewell sentence is exported
 * separately, because book.ts shows it in a closing section of its own. Revision and quiz follow
 * the same order of subjects, so moving a subject means moving its accordion entry and its
 * question together, along with the number typed into the entry's title.
 */
import { accordion, heading, list, source, topic, type Reading } from '#book/write.ts';

/**
 * The accordion takes one object whose keys are the prompts and whose values are the paragraphs of
 * the answer. The entries keep their written order because keys such as "1 · Raízes..." are
 * ordinary strings; a bare "1" would count as an integer key, and JavaScript moves those to the
 * front. Two entries can't share a title, since they would be the same key. Entry 8 holds a worked
 * date to keep consistent: for a death in 1959 the seventy years start on 1 January 1960, so they
 * run out at the end of 2029 and the work is free on 1 January 2030.
 */
export const review: Reading = [
  'Feche os olhos e diga em voz alta os nove assuntos deste livro. Quantos vieram?',
  'Procurar na memória cansa mais do que reler. E é por isso que funciona: o que você encontra sozinho fica guardado por mais tempo. Então use esta revisão ao contrário. Leia a pergunta, responda em voz alta e só depois toque para conferir.',

  accordion({
    '1 · Raízes da Arte: o que veio antes, a flauta, o ator ou o balé?': [
      'A flauta de osso, com seus 40 mil anos. Ela e a **arte rupestre** das mãos sopradas são da **Pré-história**. O teatro grego é da **Antiguidade**, e conta a tradição que o primeiro ator foi Téspis, ao sair do coro. O balé começou nos palácios italianos do **Renascimento**.',
      'Os geoglifos do Acre têm cerca de dois mil anos. Como quase não há restos de casas dentro deles, os arqueólogos pensam em reuniões e cerimônias.',
    ],
    '2 · Dança: para onde vai o peso do corpo?': [
      'Na **dança clássica**, sobretudo no **balé romântico**, ele parece sumir: ponta dos pés, tronco reto, salto sem barulho. Na **dança moderna** ele vira assunto: pés descalços, quedas, **contração** e **relaxamento**.',
      'Mercedes Baptista enfrentou o **racismo**, estudou dança moderna com Katherine Dunham e criou **coreografias** a partir das danças dos terreiros.',
    ],
    '3 · Circulação: erudita e popular são notas ou caminhos?': [
      'Caminhos. A arte **erudita** costuma andar por escolas, teatros e partituras. A **popular**, pela **tradição oral**, na festa e na rua. A **cultura de massa**, pelo rádio, pela televisão e pela internet. Nenhum desses nomes diz quanto uma obra vale.',
      'E os caminhos se cruzam: Villa-Lobos levou o choro para a orquestra, e os quadros do seringueiro Hélio Melo chegaram a grandes exposições.',
    ],
    '4 · Arte e sociedade: quais são as três perguntas?': [
      '**Estética**: o que eu sinto? **Ética**: é justo? **Política**: quem decide?',
      'As respostas podem brigar entre si. A camiseta com o kenê copiado ficou linda e injusta. E, quando alguém com poder decide o que você pode ver, ler e ouvir, o nome é **censura**.',
      'O **modernismo** rompeu com a arte acadêmica. Anita Malfatti trouxe o **expressionismo**; Tarsila e Oswald, a **antropofagia**; Portinari fez **arte engajada**.',
    ],
    '5 · Produção: quais são as cinco curvas do rio?': [
      'Criação, produção, divulgação, apresentação e memória. Quando uma falha, a obra encalha.',
      'O dinheiro sempre pede algo em troca. O patrocínio quer a marca no cartaz; o **edital**, um projeto e a prestação de contas.',
    ],
    '6 · Profissões: quem trabalha no escuro?': [
      'A **produtora cultural** cuida do orçamento e do cronograma. O **designer gráfico** faz o cartaz ser lido em três segundos e cria a **identidade visual**. Há ainda quem cuide da luz, do som, da roupa, do cenário e das falas.',
      'O **cachê** paga a hora que se vê e as muitas que ninguém vê.',
    ],
    '7 · Stop motion: o que faz a bola correr?': [
      'A distância entre uma posição e a próxima. Perto, devagar. Longe, depressa.',
      'Com doze **quadros** por segundo, o cérebro já completa o caminho. Vale para as fotos e para as folhas do **folioscópio**.',
    ],
    '8 · Direitos autorais: o que faltava na caneca da onça?': [
      'O seu nome, que é **direito moral** e não se vende. E o seu sim, que é **direito patrimonial**. **Citação** e **paródia** são permitidas; **plágio** e **pirataria**, não.',
      'O direito patrimonial dura a vida toda e mais setenta anos, contados a partir de 1º de janeiro do ano seguinte à morte do autor. Treine com Villa-Lobos, que morreu em 1959: a música dele entra em **domínio público** em 1º de janeiro de 2030.',
    ],
    '9 · Teatro híbrido: como se faz o teste da tomada?': [
      'Tire um ingrediente, como o vídeo ou a música. Se a peça continua igual, era enfeite. Se a história desmonta, a mistura era de verdade.',
      'E continua a ser teatro enquanto houver **presença**: quem faz e quem assiste juntos no mesmo momento.',
    ],
  }),
];

/**
 * A plain string is enough, because a reading accepts bare strings as blocks, as the two opening
 * lines of the revision show. This topic doesn't use it: book.ts wraps it in a one-item reading
 * for the section "fim", which has no topics, so rewording it changes the book's last page and not
 * the exam. Its first sentence points back to the hand on the rock that opens presentation.ts, and
 * its call to sign picks up the author's name from subject 8; a change to either place should be
 * checked against this line.
 */
export const farewell =
  'Este livro começou com a mão de alguém que não deixou o nome. Você pode deixar. Faça alguma coisa com o que aprendeu, e assine.';

/**
 * The spread keeps the reading one flat list; without it the revision would sit there as a nested
 * array. The tips state facts about the quiz that must stay true when it changes: ten questions,
 * five options, one right answer. Those five are the "right" pair plus four "wrong" pairs, each an
 * option followed by its explanation. The key has ten letters, one per question, all within A to
 * E. Explanations lean on exact details of the passages: hands 9 to 14 make the "seis mãos" of
 * question 1, and in question 7 only 2, 4, 6, 9 grows at every step, which shows acceleration.
 */
export default topic({
  id: 'b5t10',
  title: 'Prova Bimestral',

  reading: [
    ...review,
    heading('Na hora da prova'),
    list(
      'São dez perguntas. As nove primeiras seguem a ordem dos tópicos, e a última olha para o bimestre inteiro.',
      'Leia as cinco opções antes de tocar. Cada pergunta aceita uma resposta só.',
      'Errou? A explicação aparece na hora. Leia, respire e siga: a próxima pergunta não sabe de nada.',
    ),
  ],

  activities: [],

  questions: [
    {
      ask: 'Escolha dois tópicos que parecem não ter nada em comum e invente uma obra que precise dos dois.',
      hint: 'Escreva os nove títulos em papeizinhos, dobre e sorteie dois. Quanto mais esquisito o par, melhor. Se saírem os geoglifos e o stop motion, por exemplo, o que se mexeria dentro da vala? Não aceite a primeira ideia: anote três, durma e escolha de manhã. Depois diga quem você chamaria para ajudar.',
    },
    {
      ask: 'Que história deste livro você contaria hoje, no jantar, a alguém da sua casa?',
      hint: 'Pense em quem vai estar à mesa e no que faz essa pessoa levantar os olhos do prato: um rei, uma injustiça, um bicho, uma conta? Feche o livro e ensaie em voz baixa. Se você precisar abri-lo para lembrar o final, já sabe o que reler. Se a pessoa fizer uma pergunta, melhor ainda.',
    },
    {
      ask: 'Se o livro tivesse mais um tópico, escrito por você, qual seria o assunto? E a primeira frase?',
      hint: 'Procure uma arte que existe perto de você e não apareceu aqui: ela pode estar em um muro, em uma cozinha, em um jogo, em um ônibus. Agora releia a primeira frase de três tópicos e repare em como elas começam, porque nenhuma começa explicando. Que cena faria um colega continuar a ler o seu?',
    },
  ],

  // One question on each of the topics 1 to 9, in their order, and one on the whole bimester.
  quiz: {
    key: 'CEADBBDAEC',
    questions: [
      {
        text: [
          'Parede norte. Trinta e uma mãos sopradas em vermelho, algumas por cima de um veado mais antigo. Tinta bem moída, sem pingos. No chão, nenhum resto de fogueira nem de comida. As mãos de número 9 a 14 têm dez centímetros, do pulso à ponta do dedo, e estão a dois metros do piso, que continua na mesma altura. Tentei encostar nelas. Fiquei na ponta dos pés.',
          source('Caderno de uma arqueóloga, escrito para este livro.'),
        ],
        q: 'Mesmo sem palavras, a arte rupestre dá notícias de quem a fez. O que as mãos 9 a 14 permitem supor?',
        right: [
          'Crianças participavam da pintura.',
          'São mãos pequenas, altas demais para quem as tinha. Alguém deve tê-las levantado nos ombros.',
        ],
        wrong: [
          ['A gruta servia de moradia.', 'Moradia deixa fogueira e comida, e o chão estava limpo.'],
          ['A caça era o assunto principal.', 'O veado está lá, mais antigo e já coberto de mãos.'],
          [
            'O lugar servia a cerimônias.',
            'O chão limpo até combina com isso, mas a pergunta é sobre aquelas seis mãos.',
          ],
          [
            'Os pintores eram muito altos.',
            'A altura faz pensar em gigantes. O tamanho das mãos desmente.',
          ],
        ],
      },
      {
        q: 'O programa de um espetáculo anuncia: “O espírito de uma noiva flutua pelo bosque, na ponta dos pés, sem que se ouça um passo.” A que tradição ele pertence?',
        right: [
          'Ao balé romântico',
          'Fantasmas e corpos que parecem não pesar são a marca do século XIX.',
        ],
        wrong: [
          ['Ao balé de corte', 'No tempo de Luís XIV ainda não se dançava na ponta dos pés.'],
          ['À dança moderna', 'Ela tira as sapatilhas e deixa o peso aparecer.'],
          [
            'À dança afro-brasileira',
            'Mercedes Baptista a construiu com os pés no chão e os ritmos dos terreiros.',
          ],
          ['À quadrilha junina', 'A quadrilha tem noiva, mas viva e batendo o pé.'],
        ],
      },
      {
        q: 'Dona Raimunda nunca teve professor nem viu alguém entalhar madeira. De tanto tentar e errar, hoje faz pássaros que parecem vivos. O que explica esse saber?',
        right: [
          'O estudo autodidata',
          'Como Hélio Melo com as tintas, ela aprendeu por conta própria.',
        ],
        wrong: [
          ['O circuito erudito', 'Esse passa por escolas, museus e livros, e ela não teve aula.'],
          ['A cultura de massa', 'Ela não viu a técnica em lugar nenhum, nem numa tela.'],
          ['O convívio no folguedo', 'Na festa se aprende ao lado de outros brincantes.'],
          ['A tradição oral', 'Para haver tradição, alguém teria de lhe passar o ofício.'],
        ],
      },
      {
        text: [
          'A letra é simples e até bonita. Conta a história de um galo velho que proíbe os outros de cantar de madrugada. Há um erro de concordância no terceiro verso. O padre do bairro é citado, com respeito. Perguntei ao compositor por que o galo usa botas e dá ordens pelo rádio. “Por causa da lama”, respondeu, muito sério. Reli quatro vezes e não achei uma palavra que se possa riscar. Vetada.',
          source('Parecer de um censor, escrito para este livro, como se fosse de 1972.'),
        ],
        q: 'Na ditadura, as letras de música passavam pela censura. O que levou este censor a proibir a canção?',
        right: [
          'O sentido por trás do galo',
          'Botas e ordens lembram os militares no poder. Como em “Cálice”, a letra diz uma coisa e faz ouvir outra.',
        ],
        wrong: [
          [
            'O erro no terceiro verso',
            'Ele anotou o erro, como bom funcionário, e seguiu em frente.',
          ],
          ['A citação de um padre', 'O padre aparece com respeito.'],
          [
            'A simplicidade da letra',
            'Ele a acha até bonita. Talvez por isso mesmo a tenha lido quatro vezes.',
          ],
          ['O barulho de madrugada', 'Isso incomoda o galo velho, e não o censor.'],
        ],
      },
      {
        text: [
          'Todo ano é assim: em janeiro a gente inventa a festa, costura até junho, cola cartaz até em canoa, lota a quadra e chora no fim. Aí vem outro janeiro, e alguém pergunta como era a toada do ano em que o boi pegou fogo. Cada um canta uma. Dona Otacília, que sabia todas, morreu em março. Nesta semana desenhamos uma saia azul. É a terceira vez que a desenhamos, e todos acharam que era novidade.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'De que etapa da cadeia produtiva esse grupo precisa cuidar melhor?',
        right: [
          'Da memória',
          'Sem acervo, as toadas se foram com Dona Otacília, e a saia azul nasce de novo a cada ano.',
        ],
        wrong: [
          ['Da criação', 'Ideia não falta. Falta saber quais já tiveram.'],
          ['Da produção', 'Eles costuram de janeiro a junho e chegam prontos à festa.'],
          ['Da divulgação', 'Há cartaz até em canoa, e a quadra lota.'],
          ['Da apresentação', 'Todos choram no fim, e não é de vergonha.'],
        ],
      },
      {
        text: [
          'Quando me chamaram, o show já tinha dia, lugar e ingresso sobrando. O texto estava correto, sem uma vírgula fora do lugar. Cortei a metade. Do cantor deixei só o chapéu, que a cidade inteira conhece. O dia eu pus enorme, e em volta dele não pus nada; o dono do teatro reclamou do desperdício de papel. Na segunda-feira, um motoboy me disse a data sem tirar o capacete.',
          source('Lembrança de um profissional da arte, escrita para este livro.'),
        ],
        q: 'Qual é o ofício de quem conta essa história?',
        right: [
          'Designer gráfico',
          'Ele fez um cartaz para ser lido da moto: hierarquia no dia enorme, respiro no vazio em volta.',
        ],
        wrong: [
          [
            'Produtor cultural',
            'Dia, lugar e ingresso são trabalho do produtor, e já estavam resolvidos.',
          ],
          ['Roteirista', 'Ele cortou um texto, mas não era fala de personagem.'],
          ['Figurinista', 'O chapéu engana: aparece no papel, e não na cabeça do cantor.'],
          ['Cenógrafo', 'O cenógrafo cuida do espaço no palco. Este espaço vazio está na folha.'],
        ],
      },
      {
        q: 'Num stop motion, um ouriço de castanha se solta do galho e cai cada vez mais depressa. Quantos milímetros ele desce de uma foto para a outra?',
        right: [
          '2, 4, 6 e 9',
          'O tempo entre as fotos é igual, então espaços crescentes mostram aceleração.',
        ],
        wrong: [
          ['2, 9, 9 e 2', 'Ele ganharia velocidade e frearia no ar, antes de chegar.'],
          ['9, 6, 4 e 2', 'Essa é uma freada, com a saída em disparada.'],
          ['5, 5, 5 e 5', 'Distâncias iguais dão uma descida constante, de elevador.'],
          ['9, 2, 2 e 9', 'Assim ele quase pararia no meio da queda.'],
        ],
      },
      {
        text: [
          list(
            '**Trechos.** O vídeo pode mostrar pedaços curtos de outras obras, para comentá-los, com a fonte na tela.',
            '**Clássicos.** Valem histórias em domínio público, com o nome do autor.',
            '**Músicas.** Com licença aberta, siga o que o selo permite.',
            '**Assinatura.** Com o prêmio, a loja compra também o direito de constar como autora do vídeo.',
            '**Exibição.** A loja mostrará o vencedor por um ano e pagará por isso.',
          ),
          source('Regulamento de um concurso, escrito para este livro.'),
        ],
        q: 'Uma das regras do concurso contraria a lei de direitos autorais. De que ela trata?',
        right: [
          'Da assinatura',
          'Ser reconhecido como autor é direito moral, e esse não se vende. A loja pode comprar o uso, mas não o nome.',
        ],
        wrong: [
          ['Dos trechos', 'É a citação: pedaço curto, comentário e fonte.'],
          ['Dos clássicos', 'Em domínio público o uso é livre, e o nome do autor continua.'],
          ['Das músicas', 'Com a licença aberta, o autor já disse que usos permite.'],
          ['Da exibição', 'O direito patrimonial pode ser negociado, e a loja paga por um ano.'],
        ],
      },
      {
        text: [
          'Dois irmãos dividem a casa da mãe: uma cadeira para cá, uma panela para lá. São engraçados, e a plateia ri. Atrás deles, sem som, passa um filme de aniversário. A mãe corta o bolo e dá o pedaço da cereja sempre ao mesmo menino; o outro olha para a câmera. Ontem o projetor queimou, e ensaiamos sem ele. Rimos igual. No fim, quando um deles atira a panela na parede, a costureira me perguntou: “O que deu nele?”',
          source('Diário de uma diretora, escrito para este livro.'),
        ],
        q: 'Uma peça híbrida passa pelo teste da tomada: tira-se um ingrediente e se vê o que falta. Sem o vídeo, o que o público dessa peça deixa de entender?',
        right: [
          'O motivo da raiva',
          'Está na cereja, que só o filme mostra. O vídeo não é enfeite: carrega metade da história.',
        ],
        wrong: [
          ['A graça das falas', 'No ensaio sem projetor, todos riram igual.'],
          ['A divisão da casa', 'Ela acontece no palco, cadeira por cadeira.'],
          ['O parentesco dos dois', 'Quem divide a casa da mãe é irmão, com filme ou sem ele.'],
          [
            'O desfecho da história',
            'A panela voou assim mesmo. A costureira viu o fim e não entendeu o começo.',
          ],
        ],
      },
      {
        q: 'Ao longo do bimestre, artistas de áreas diferentes fizeram gestos parecidos. Qual dupla levou para o teatro e para a sala de concerto o que aprendeu nos terreiros e nas rodas de rua?',
        right: [
          'Mercedes Baptista e Villa-Lobos',
          'Ela partiu das danças do candomblé, e ele, do choro: o saber popular mudou a arte erudita.',
        ],
        wrong: [
          [
            'Luís XIV e Téspis',
            'O que os une é terem entrado em cena como personagens: o Sol e, segundo a tradição, um herói.',
          ],
          [
            'Anita Malfatti e Isadora Duncan',
            'As duas romperam com a academia, uma na pintura e a outra na dança.',
          ],
          [
            'Candido Portinari e Chico Buarque',
            'Eles se encontram na arte engajada, contra a fome e contra o silêncio.',
          ],
          [
            'Hélio Melo e João Donato',
            'Têm em comum o Acre, de onde saíram os quadros de um e a música do outro.',
          ],
        ],
      },
    ],
  },
});
