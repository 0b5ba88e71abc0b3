import { accordion, heading, list, topic, type Reading } from '#book/write.ts';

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

export const farewell: Reading = [
  heading('Antes de fechar o livro'),
  'Este livro começou com a mão de alguém que não deixou o nome. Você pode deixar. Faça alguma coisa com o que aprendeu, e assine.',
];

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

    ...farewell,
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
        q: 'Um documentário vai mostrar a arte que nasceu no Renascimento, em festas nas quais os donos da casa eram também os artistas. Onde a equipe deve filmar?',
        right: [
          'Na Itália',
          'Nos palácios italianos, os próprios nobres dançavam o que viria a ser o balé.',
        ],
        wrong: [
          ['No Piauí', 'A Serra da Capivara guarda arte rupestre, da Pré-história.'],
          ['Na Alemanha', 'De lá vem a flauta de osso, com uns 40 mil anos.'],
          ['Na Grécia', 'Atenas é o cenário do coro e das máscaras, na Antiguidade.'],
          ['Na Argentina', 'Na Patagônia estão as mãos sopradas na pedra, bem mais antigas.'],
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
        q: 'Jovens de Xapuri pintam no muro do mercado, sem deformar nada, a fila de moradores à espera do caminhão-pipa. Embaixo escrevem: “Até quando?” Que palavra descreve melhor essa atitude?',
        right: [
          'Engajamento',
          'Como Portinari em Retirantes, eles usam a arte para denunciar um problema social.',
        ],
        wrong: [
          [
            'Academicismo',
            'O desenho é fiel, mas a academia pedia temas solenes, e não um protesto de rua.',
          ],
          ['Expressionismo', 'O expressionista deforma cores e figuras, o que eles não fizeram.'],
          [
            'Antropofagia',
            'Oswald propunha digerir a arte estrangeira, e nada no mural veio de fora.',
          ],
          ['Apropriação', 'Eles retratam a própria cidade, sem explorar a criação de outro povo.'],
        ],
      },
      {
        q: 'Um coral já tem dinheiro, palco reservado e espaço prometido na rádio. Só que ninguém decidiu o tema do espetáculo nem compôs uma única canção. Que etapa ficou para trás?',
        right: ['A criação', 'Falta inventar a obra, e é dela que as outras etapas dependem.'],
        wrong: [
          ['A produção', 'Dinheiro e palco mostram que essa parte já começou.'],
          ['A divulgação', 'A rádio está garantida, à espera de algo para anunciar.'],
          ['A apresentação', 'Ela não está atrasada: ainda vai chegar a sua hora.'],
          ['A memória', 'Só se guarda o que já aconteceu.'],
        ],
      },
      {
        q: 'O texto de uma peça diz apenas: “Anoitece no barco.” Com o barco já montado, alguém decide que o palco ficará azul aos poucos, até só se ver o rosto do piloto. De que ofício é essa decisão?',
        right: ['Iluminador', 'É ele quem escolhe o que se vê e o que fica no escuro.'],
        wrong: [
          ['Figurinista', 'Dele é a roupa do piloto, que não muda com o anoitecer.'],
          ['Cenógrafo', 'Ele inventou o barco, que já estava montado.'],
          ['Roteirista', 'O trabalho dele foi escrever que anoitecia.'],
          ['Produtor', 'Cabe a ele alugar os refletores e fazê-los caber no orçamento.'],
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
        q: 'Um homem imprime duzentos exemplares do livro de uma poeta viva, sem mudar uma vírgula e com o nome dela na capa. Vende tudo na feira, sem que ela saiba. O que ele fez?',
        right: [
          'Pirataria',
          'Ele fez e distribuiu cópias sem autorização; manter o nome não basta.',
        ],
        wrong: [
          ['Plágio', 'O plagiador assina a obra alheia, e o nome da poeta ficou na capa.'],
          ['Paródia', 'A paródia recria com humor, e os poemas saíram iguais.'],
          ['Citação', 'Citar é usar um trecho para estudo ou crítica, e não o livro inteiro.'],
          ['Adaptação', 'Adaptar é passar a obra para outra forma, como do livro ao palco.'],
        ],
      },
      {
        q: 'Numa peça híbrida, o pai só existe como voz gravada, a enchente chega num vídeo, o medo é uma sombra e a carta é cantada. Há também uma ciranda de abertura e, no dia em que a cortam, o público entende tudo. Que elemento era só enfeite?',
        right: [
          'A dança',
          'A história seguiu inteira sem a ciranda; os outros elementos contam cada um a sua parte.',
        ],
        wrong: [
          ['A gravação', 'Sem a voz, o pai desaparece da peça.'],
          ['A projeção', 'É o vídeo que põe a enchente em cena.'],
          ['A sombra', 'Ela dá corpo ao medo e faria falta.'],
          ['A canção', 'Se ninguém canta, o público não sabe o que diz a carta.'],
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
