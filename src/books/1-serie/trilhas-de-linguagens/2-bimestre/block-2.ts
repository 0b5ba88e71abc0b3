import { choice, gaps, gauge, heading, reveal, topic } from '#book/write.ts';

export default topic({
  id: 'b2',
  title: 'Bloco 2: do ódio ao diálogo',
  skills: ['LGGOA3C2', 'LGGOA3C4'],

  reading: [
    'Começou com uma figurinha feita com o rosto de um colega. Depois veio o apelido, depois um perfil só para zombar dele. Em um mês, ele lanchava no banheiro. Este bloco retoma os Temas 03 e 04 com uma pergunta: em que ponto alguém poderia ter parado essa história inventada?',
    'A violência da tela não fica na tela. E a rede lhe dá cinco reforços: o **alcance** de uma plateia enorme, a **permanência** do que foi postado, o **anonimato**, a **velocidade** e a **invasão da casa**, pois o ataque chega a qualquer hora.',
    'Além do **autor** e do **alvo**, há o **reforçador**, que ri e repassa, o **espectador**, que vê e se cala, e o **defensor**, que contesta o ataque, ampara o alvo ou busca ajuda. O silêncio não é neutro: o autor o lê como licença, e o alvo, como abandono.',
    heading('Quem lucra com a briga'),
    'Muitas redes vivem de anúncios. Para exibi-los, precisam do seu tempo. O **algoritmo** mede o **engajamento** (comentários, reações, repasses) e espalha o que engaja mais. Como a raiva engaja, ele pode virar cúmplice do ódio sem odiar ninguém. Outras engrenagens são a **bolha**, que só mostra quem pensa igual, a **moderação**, que remove conteúdos, a **notificação**, que chama de volta, e a **rolagem infinita**, que nunca avisa que acabou.',
    reveal('acc-b2', {
      title: 'Quatro tipos de conflito',
      single: true,
      items: [
        {
          title: 'De informação',
          text: 'Cada lado sabe uma coisa diferente. Um ouviu “terça”; o outro, “quinta”. Resolve-se conferindo.',
        },
        {
          title: 'De interesses',
          text: 'Os dois querem algo que não dá para ambos ao mesmo tempo, como a única bola. Resolve-se negociando.',
        },
        {
          title: 'De relação',
          text: 'Uma mágoa antiga contamina qualquer assunto. Pede escuta e, às vezes, desculpas.',
        },
        {
          title: 'De valores',
          text: 'Chocam-se convicções sobre o certo e o errado. Costuma ser o mais difícil, porque ninguém divide uma crença ao meio. Busca-se conviver, sem converter.',
        },
      ],
    }),
    'Para cada um há uma saída: **conferir** os fatos, **revezar** o que é escasso, **pedir desculpas**, **conviver** com a diferença. Quando há violência, a saída é **proteger** o alvo e chamar um adulto.',
    gauge('temperatura', {
      title: 'O termômetro da conversa',
      instruction: 'Mova o marcador e veja a mesma queixa esquentar.',
      ends: ['Fria', 'Fervendo'],
      readings: [
        {
          from: 0,
          text: '**Fato.** “A bola ficou com vocês o recreio todo.” Uma conversa resolve.',
        },
        { from: 25, text: '**Generalização.** “Vocês sempre pegam tudo.” É hora de uma pausa.' },
        { from: 50, text: '**Rótulo.** “Bando de egoístas!” Um mediador pode ajudar.' },
        { from: 75, text: '**Ameaça.** “Na saída a gente acerta.” Chame um adulto agora.' },
      ],
    }),
    heading('Pedir e escutar de verdade'),
    'Um **pedido** aceita um não; uma **exigência** o castiga. Às vezes as palavras são as mesmas, e só a reação mostra a diferença. O bom pedido é também **concreto**, **positivo** (diz o que fazer, e não o que evitar), **possível** e tem **prazo**.',
    'Na **escuta passiva**, você só fica quieto. Na **ativa**, devolve sinais de que entendeu, principalmente pela **paráfrase**. Ela falha quando **exagera**, **diminui**, **acrescenta** o que não foi dito, **omite** uma parte ou **troca o responsável**.',
    reveal('cartoes-b2', {
      title: 'Três palavras que se confundem',
      form: 'flip',
      items: [
        { title: 'Preconceito', text: 'Está na ideia: “Menina não entende de futebol”.' },
        { title: 'Discriminação', text: 'Está no ato: a menina é barrada no time.' },
        {
          title: 'Discurso de ódio',
          text: 'Está na fala que desumaniza um grupo e chama outros a atacá-lo.',
        },
      ],
    }),
  ],

  activities: [
    choice('mediation-sim', {
      title: 'Você é o mediador',
      mascot: false,
      crown: false,
      letters: true,
      words: { label: 'Situacao {n}:', wrong: '❌ Há um caminho melhor. {why}', score: '' },
      items: [
        {
          text: 'Dois colegas brigam porque um usou o celular do outro sem pedir. Os dois falam ao mesmo tempo. Qual é o seu primeiro passo?',
          options: [
            'Propor que quem pegou o celular peça desculpas, para encerrar logo.',
            'Dar a vez a cada um, sem interrupção, e parafrasear o que ouviu.',
            'Chamar quem viu a cena, para descobrir qual dos dois tem razão.',
            'Pedir que cada um sugira uma regra para o uso de objetos alheios.',
          ],
          answer: 1,
          why: 'Antes de qualquer solução, cada lado precisa falar e saber que foi entendido.',
        },
        {
          text: 'Uma aluna ficou magoada com um comentário sobre o seu peso. A colega diz que foi brincadeira. As duas aceitaram conversar. O que você faz?',
          options: [
            'Explica a ela que a colega não teve a intenção de ofender.',
            'Conta à colega, em nome dela, como o comentário a machucou.',
            'Ajuda-a a dizer o que houve, o que sentiu, do que precisa e o que pede.',
            'Sugere que as duas fiquem afastadas por uns dias, até a mágoa passar.',
          ],
          answer: 2,
          why: 'Com os quatro passos da CNV, ela fala por si, e o efeito da “brincadeira” aparece.',
        },
      ],
    }),
    gaps('fill-blanks', {
      title: 'Complete a frase',
      mascot: false,
      crown: false,
      items: [
        {
          text: 'Repetir a ideia do outro com as próprias palavras é ___.',
          answer: 'parafrasear',
          wrong: ['validar', 'aconselhar', 'refutar'],
        },
        {
          text: 'Na CNV, por trás de cada sentimento existe uma ___.',
          answer: 'necessidade',
          wrong: ['posição', 'exigência', 'avaliação'],
        },
        {
          text: 'Revelar a orientação sexual de alguém sem consentimento é ___.',
          answer: 'outing',
          wrong: ['doxing', 'deadnaming', 'stalking'],
        },
        {
          text: 'Os algoritmos amplificam o ódio porque ele gera ___.',
          answer: 'engajamento',
          wrong: ['anonimato', 'moderação', 'consenso'],
        },
      ],
    }),
  ],

  questions: [
    {
      title: 'Ideia, ato e fala',
      ask: 'Diferencie preconceito, discriminação e discurso de ódio, com um exemplo de cada.',
      hint: 'Use uma mesma situação nos três exemplos e mude só o que a pessoa pensa, faz ou espalha.',
    },
    {
      title: 'O peso do silêncio',
      ask: 'Por que ficar calado diante de um ataque não é ser neutro?',
      hint: 'Descreva o grupo visto pelo alvo: trinta pessoas leram, nenhuma respondeu. Depois, visto pelo autor.',
    },
    {
      title: 'Os quatro passos',
      ask: 'Reescreva com a CNV: “Você não serve para nada” e “Ninguém aqui me ajuda”.',
      hint: 'Invente o fato que provocou cada frase. Siga a trilha: quando vi…, senti…, porque preciso de…; você pode…?',
    },
    {
      title: 'Que conflito é este?',
      ask: 'Conte um conflito, sem nomes. De que tipo era, e que palavras o pioraram?',
      hint: 'Teste as saídas: conferir um dado teria resolvido? E revezar? Depois, cace os “sempre” e os rótulos.',
    },
    {
      title: 'Siga o dinheiro',
      ask: 'Quem ganha quando uma mensagem de ódio circula muito?',
      hint: 'Desenhe setas entre postagem, comentários, tempo de tela e anúncios. Marque quem paga e quem recebe.',
    },
    {
      title: 'Ouvir e escutar',
      ask: 'Escreva um diálogo curto em duas versões: com escuta passiva e com escuta ativa.',
      hint: 'Mantenha a primeira fala igual. Numa versão, responda só “hum”; na outra, comece por “Quer dizer que…”.',
    },
  ],

  quiz: {
    id: 'qb2',
    label: 'Bloco 2',
    key: 'BCBACBBBBB',
    explanations: { right: 'Correto!', wrong: 'Errado.' },
    questions: [
      {
        q: 'Davi sabe quem são os dois colegas que o ofendem, em mensagens que só ele vê e que somem depois de lidas. Antes, tinha sossego quando a aula acabava; agora, o celular vibra até no jantar. Que reforço a rede deu à violência?',
        right: ['Invasão da casa', 'O ataque o segue para onde antes havia refúgio.'],
        wrong: [
          ['Permanência', 'Essas mensagens desaparecem, embora a dor fique.'],
          ['Anonimato', 'Ele conhece os autores.'],
          [
            'Velocidade do repasse',
            'Ela pesa quando algo se espalha em minutos, e nada foi repassado.',
          ],
          ['Alcance da plateia', 'Não há plateia: só Davi lê.'],
        ],
      },
      {
        q: 'Um vídeo que ataca imigrantes rende tantos comentários que o algoritmo o espalha por dois dias. No terceiro, aparece no lugar dele: “Este conteúdo violou as nossas regras”. Que engrenagem agiu por último?',
        right: ['A moderação', 'Ela remove conteúdos, às vezes quando o estrago já foi feito.'],
        wrong: [
          ['A bolha', 'A bolha esconde quem pensa diferente, sem apagar nada.'],
          ['A notificação', 'É o aviso que chama o usuário de volta ao aplicativo.'],
          ['A rolagem infinita', 'Ela emenda um vídeo no outro para prolongar o uso.'],
          ['O engajamento', 'Esse agiu primeiro: foram os comentários que impulsionaram o vídeo.'],
        ],
      },
      {
        q: '“Estou magoada, porque preciso de confiança. Você pode me consultar antes de postar?” Para a CNV ficar completa, falta dizer:',
        right: ['O que aconteceu', 'Sem a observação, o outro nem sabe de que postagem se trata.'],
        wrong: [
          ['O que ela sente', 'A mágoa abre a frase.'],
          ['Do que ela precisa', 'A confiança é a necessidade.'],
          ['O que ela pede', 'Ela pediu para ser consultada.'],
          ['O que ela fará', 'Anunciar consequências não é um dos quatro componentes.'],
        ],
      },
      {
        q: 'Um aluno confiou a poucos amigos que é gay e passou a sofrer cinco tipos de ataque. Qual deles é o outing, que tira da pessoa a decisão sobre a própria intimidade?',
        right: ['Contar à família dele', 'Só ele pode medir o risco e escolher a quem revelar.'],
        wrong: [
          ['Publicar o endereço dele', 'Espalhar dados pessoais é doxing.'],
          ['Vigiar os passos dele', 'A perseguição contínua é stalking.'],
          ['Falsificar um vídeo dele', 'A imagem fabricada é deepfake.'],
          ['Imitar a voz dele no pátio', 'Essa é a discriminação que se disfarça de piada.'],
        ],
      },
      {
        q: 'Téo ouve calado a queixa da irmã. Para passar da escuta passiva à ativa, quer parafrasear o que ela acabou de dizer: “Era terça, e jogaram para quinta”. Qual frase faz isso?',
        right: ['“O ensaio mudou de dia, então.”', 'O mesmo fato volta com outras palavras.'],
        wrong: [
          ['“Dá raiva mesmo, uma coisa dessas.”', 'Isso é validar: reconhecer a emoção.'],
          ['“E quem foi que decidiu isso?”', 'A pergunta busca uma informação nova.'],
          ['“Ao todo, são três problemas.”', 'Aqui ele resume a conversa inteira.'],
          ['“Pode continuar, sem pressa.”', 'A frase dá espaço, mas não devolve a ideia.'],
        ],
      },
      {
        q: 'Por convicção religiosa, Sara não participa da festa junina; para Bento, a festa é sagrada tradição de família. Os dois se gostam e sabem bem o que o outro pensa. Que saída cabe a esse conflito?',
        right: [
          'Conviver com a diferença',
          'Valores não se repartem, e por isso esse tipo é tão difícil.',
        ],
        wrong: [
          ['Conferir as informações', 'Nenhum dos dois está mal informado.'],
          ['Combinar um revezamento', 'Revezar resolve disputas por algo escasso.'],
          ['Pedir desculpas ao outro', 'Não houve ofensa nem mágoa.'],
          ['Buscar a proteção de um adulto', 'Isso se faz quando há violência.'],
        ],
      },
      {
        q: '“Você pode não deixar a mochila na minha cadeira amanhã?”, pergunta Lia, disposta a ouvir um não. Não é uma exigência, mas o pedido ainda pode melhorar. Falta a ele:',
        right: ['Ser positivo', 'Ela diz o que evitar; melhor seria dizer onde pôr a mochila.'],
        wrong: [
          ['Ser recusável', 'Lia aceita uma resposta negativa.'],
          ['Ser concreto', 'Mochila e cadeira estão bem definidas.'],
          ['Ser possível', 'A ação está ao alcance do colega.'],
          ['Ter um prazo', 'O pedido vale para amanhã.'],
        ],
      },
      {
        q: 'Ana diz: “Fiquei arrasada, chorei a noite toda”. O mediador devolve: “Então você ficou um pouco chateada”. Qual é a falha da paráfrase?',
        right: ['Diminui o que foi dito', 'A dor voltou menor do que ela contou.'],
        wrong: [
          ['Exagera o que foi dito', 'Exagerar seria falar em vida destruída.'],
          ['Acrescenta um motivo', 'Ele não inventou causa nenhuma.'],
          ['Troca o responsável', 'Ninguém foi apontado como autor.'],
          ['Antecipa um conselho', 'A frase não diz o que fazer.'],
        ],
      },
      {
        q: 'Um médico conversa em particular com a paciente que o procurou. Já um desconhecido comenta na foto dela: “Emagreça, tenho medo de você adoecer”. A gordofobia do comentário vem em forma de:',
        right: [
          'Falsa preocupação',
          'Sem exame nem convite, a saúde é só pretexto para expor o corpo.',
        ],
        wrong: [
          ['Falso elogio', 'Ele não finge admirar nada.'],
          ['Piada de mau gosto', 'O tom é sério.'],
          ['Generalização', 'A frase mira uma pessoa, sem dizer que todas são iguais.'],
          ['Negação do problema', 'Ele não diz que o preconceito acabou.'],
        ],
      },
      {
        q: 'Trinta alunos leem uma ofensa no grupo e se calam. Juca também não escreve nada, mas no dia seguinte procura a colega ofendida e vai com ela à coordenação. Que papel ele assume?',
        right: [
          'Defensor',
          'Dá para sair do silêncio sem discutir em público: basta ficar ao lado de quem sofreu.',
        ],
        wrong: [
          ['Espectador', 'Esse é o papel dos trinta, cujo silêncio o autor lê como licença.'],
          ['Reforçador', 'Reforça o ataque quem ri ou repassa.'],
          ['Mediador', 'O mediador ajudaria os dois lados a conversar, sem tomar partido.'],
          ['Alvo', 'Quem recebeu a ofensa foi a colega.'],
        ],
      },
    ],
  },
});
