/*
 * Builds the content of one lesson block, in Portuguese, on how online hate spreads and how
 * conflicts can be mediated through requests, active listening and the four CNV steps. Everything
 * is literal data, assembled once when the module is first imported: the helper calls produce the
 * headings, reveals, gauge, activities and source notes, and the finished object goes through
 * topic to become the default export. The reading introduces most of the terms that the
 * activities, open questions and quiz then use, so changing a definition there can leave an answer
 * or explanation further down out of step.
 */
import { choice, gaps, gauge, heading, reveal, source, topic } from '#book/write.ts';

/**
 * Answers are recorded in three ways. In choice, answer is a zero-based index into options: 1 in
 * the first mediation item means the second option, giving each side its turn, so inserting an
 * option above it shifts the index. In gaps, answer is the word itself, kept out of wrong. In the
 * quiz, right and wrong hold text-and-explanation pairs without positions, and key carries ten
 * letters for ten questions, so adding or removing a question means changing both. Explanations
 * quote their passages, such as the forty-two protests or the three deleted messages, so edit them
 * together. Gauge readings start at 0, 25, 50 and 75, ascending.
 */
export default topic({
  id: 'b2',
  title: 'Bloco 2: do ódio ao diálogo',
  skills: ['LGGOA3C2', 'LGGOA3C4'],

  reading: [
    'Começou com uma figurinha feita com o rosto de um colega. Depois veio o apelido, depois um perfil só para zombar dele. Em um mês, ele lanchava no banheiro. Este bloco retoma os Temas 03 e 04 com uma pergunta: em que ponto alguém poderia ter parado essa história inventada?',
    'A violência da tela não fica na tela: muda o caminho até a escola, o sono, a vontade de sair. E a rede a aumenta. A plateia é enorme, o **anonimato** protege quem ataca, e o celular leva a ofensa para dentro de casa, a qualquer hora.',
    'Além do autor e do alvo, há o **reforçador**, que ri e repassa, o **espectador**, que vê e se cala, e o **defensor**, que contesta o ataque, ampara o alvo ou busca ajuda. O silêncio não é neutro: o autor o lê como licença, e o alvo, como abandono.',
    heading('Quem lucra com a briga'),
    'Muitas redes vivem de anúncios. Para exibi-los, precisam do seu tempo. O **algoritmo** mede o **engajamento** (comentários, reações, repasses) e espalha o que engaja mais. Como a raiva engaja, ele pode virar cúmplice do ódio sem odiar ninguém. Até o comentário que protesta conta como interesse. Por isso, muitas vezes é melhor denunciar a postagem e escrever a quem foi atacado do que responder embaixo dela. A **moderação**, que remove o que fere as regras, costuma chegar tarde.',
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
    'Quando há violência, já não se trata de conflito a mediar: proteja o alvo e chame um adulto.',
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
    'Um **pedido** aceita um não; uma **exigência** o castiga. Às vezes as palavras são as mesmas, e só a reação mostra a diferença. O bom pedido é também concreto, positivo (diz o que fazer, e não o que evitar), possível e tem prazo.',
    'Na **escuta passiva**, você só fica quieto. Na **ativa**, devolve sinais de que entendeu, principalmente pela **paráfrase**. Ela falha quando exagera, diminui, acrescenta o que não foi dito ou troca o responsável.',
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
        text: [
          'Meu irmão agora vai para a escola pela rua de trás, que é mais comprida e tem cachorro. O pão da esquina, onde ficam os rapazes do perfil, quem compra sou eu. Domingo, os amigos o chamaram para o campo. Ele perguntou quem estaria lá e depois se lembrou de uma tarefa de Matemática. Minha mãe ficou orgulhosa. Eu já tinha visto a figurinha do dia: era ele, de mochila, no ponto do ônibus.',
          source('Relato escrito para este livro.'),
        ],
        q: 'A perseguição começou numa rede social. Pelo relato, o que ela mudou fora da tela?',
        right: [
          'Encolheu o espaço por onde o rapaz anda',
          'A rua, a padaria, o campo: um a um, os lugares foram ficando proibidos. A violência da tela não fica na tela.',
        ],
        wrong: [
          [
            'Prejudicou o rendimento do rapaz nas aulas',
            'A tarefa de Matemática é a desculpa dele para não sair.',
          ],
          [
            'Afastou os amigos que o rapaz tinha',
            'Eles continuam a chamá-lo. É o caminho até eles que dá medo.',
          ],
          [
            'Despertou na mãe a preocupação com o rapaz',
            'Ela se orgulha, porque tomou o medo por vontade de estudar.',
          ],
          [
            'Piorou a convivência do rapaz com a família',
            'Quem conta a história busca o pão no lugar dele: está do seu lado.',
          ],
        ],
      },
      {
        text: [
          'Postaram um vídeo zombando dos haitianos que vendem na praça. Um rapaz aplaudiu. Quarenta e duas pessoas protestaram, algumas com três parágrafos, e eu fui uma delas: respondi, o celular apitou, respondi outra vez. À noite, o vídeo estava na tela da minha tia, que só usa aquilo para ver receita de bolo. Denunciei. Até hoje, “em análise”.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'O que fez o algoritmo levar o vídeo até a tia?',
        right: [
          'A quantidade de protestos',
          'Para ele, quarenta e duas respostas indignadas são quarenta e duas provas de interesse. Assim vira cúmplice do ódio sem odiar ninguém.',
        ],
        wrong: [
          ['O gosto dela pelo assunto', 'O assunto dela é bolo.'],
          ['O aplauso de quem concordava', 'Foi um só, e pesou tanto quanto qualquer comentário.'],
          [
            'A demora em julgar a denúncia',
            'Ela mantém o vídeo no ar, mas a denúncia veio depois de a tia o receber.',
          ],
          [
            'O aviso que tocou no celular',
            'O apito chamou de volta quem escreve o depoimento. A tia recebeu o vídeo sem aviso.',
          ],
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
        text: [
          'Você contou à minha avó que eu gosto de meninos e jura que foi para ajudar. Ela me abraçou e fez bolo de macaxeira. Eu vinha ensaiando aquela frase desde março. Ia ser no aniversário dela, só nós dois, na canoa. Agora ela já sabe, e a frase ficou comigo, sem serventia. Domingo a gente pesca, como combinado. Mas o nome disso é outing, Eron, e eu queria que você soubesse.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Revelar a orientação sexual de alguém sem o seu consentimento é uma violência. Pela carta, o que a revelação tirou do rapaz?',
        right: [
          'A vez de contar',
          'O bolo não conserta isso: a hora, o lugar e as palavras eram dele, e outro as usou.',
        ],
        wrong: [
          ['O carinho da avó', 'Ela o abraçou. Nem todos têm essa sorte, e quem revela não sabe.'],
          ['A amizade de Eron', 'A pescaria de domingo continua de pé.'],
          ['O sossego em casa', 'A casa o acolheu. Com muita gente não é assim.'],
          ['A coragem de falar', 'Coragem ele tinha: ensaiava desde março.'],
        ],
      },
      {
        q: 'Téo ouve calado a queixa da irmã sobre o ensaio. Para passar da escuta passiva à ativa, quer parafrasear o que ela acabou de dizer: “Era terça, e jogaram para quinta”. Qual frase faz isso?',
        right: ['“O ensaio mudou de dia, então.”', 'O mesmo fato volta com outras palavras.'],
        wrong: [
          ['“Dá raiva mesmo, uma coisa dessas.”', 'Isso é validar: reconhecer a emoção.'],
          ['“E quem foi que decidiu isso?”', 'A pergunta busca uma informação nova.'],
          ['“Ao todo, são três problemas.”', 'Aqui ele resume a conversa inteira.'],
          ['“Pode continuar, sem pressa.”', 'A frase dá espaço, mas não devolve a ideia.'],
        ],
      },
      {
        text: [
          '— A gente mata a galinha no sábado, então, se domingo você tem ensaio.',
          '— Não é o dia. Ela tem nome, Adson.',
          '— Você comeu frango na quinta! Sabe quanto está o quilo?',
          '— Sei. Fui eu que comprei.',
          '— O vô criava e matava, e era o homem mais bondoso deste ramal.',
          '— Era. Tenho saudade também. E continuo sem conseguir achar certo.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'O que torna esse conflito tão difícil de resolver?',
        right: [
          'A ideia de cada um sobre o que é certo',
          'É um conflito de valores. Data e preço se acertam; uma convicção ninguém divide ao meio.',
        ],
        wrong: [
          ['A data que cada um quer para o almoço', 'Adson oferece outro dia, e nada muda.'],
          ['A falta de notícia sobre os preços', 'Ela sabe o preço melhor do que ele.'],
          ['A mágoa deixada por uma briga antiga', 'Eles discordam sem cobrar nada do passado.'],
          ['A saudade que os dois sentem do avô', 'É o que eles têm em comum.'],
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
        q: 'Ilca diz: “Fiquei arrasada, chorei a noite toda”. O mediador devolve: “Então você ficou um pouco chateada”. Qual é a falha da paráfrase?',
        right: ['Diminui o que foi dito', 'A dor voltou menor do que ela contou.'],
        wrong: [
          ['Exagera o que foi dito', 'Exagerar seria falar em vida destruída.'],
          ['Acrescenta um motivo', 'Ele não inventou causa nenhuma.'],
          ['Troca o responsável', 'Ninguém foi apontado como autor.'],
          ['Antecipa um conselho', 'A frase não diz o que fazer.'],
        ],
      },
      {
        text: [
          '“Gente, e não é que ela chegou?”',
          '“Jurava que a canoa ia parar no meio.”',
          '“Parabéns! Minha prima, magrinha, desistiu na primeira curva.”',
          '“Bonita a camisa. Espero que tenha feito os exames.”',
          '“Nunca pensei que uma moça assim remasse tanto.”',
          source('Comentários inventados, sob o vídeo de uma remadora gorda.'),
        ],
        q: 'A gordofobia é o preconceito contra pessoas gordas. Na maioria desses comentários, ela aparece como',
        right: [
          'espanto diante do que a remadora consegue',
          'Quem se espanta já tinha decidido, pela aparência, que ela não conseguiria.',
        ],
        wrong: [
          [
            'preocupação com o estado de saúde da remadora',
            'Há um comentário assim. Mas saúde se conversa com quem nos examina, em particular, quando se quer.',
          ],
          [
            'piada sobre o peso da remadora',
            'A canoa que ia parar chega perto disso, mas os outros falam sério.',
          ],
          ['pena do esforço da remadora', 'Ninguém lamenta por ela. Muitos até a aplaudem.'],
          [
            'conselho para a remadora emagrecer',
            'A prima magra entra como comparação, sem receita nenhuma.',
          ],
        ],
      },
      {
        text: [
          'Li a piada sobre a Raíra às sete da noite. Trinta e uma pessoas já tinham visto. Escrevi “isso não tem graça”, olhei para o grupo parado e apaguei: se ninguém reclamou, o esquisito sou eu. Hoje, na fila da merenda, o Uélton contou que também escreveu e apagou. A Marinês, idem. A Raíra não veio. O autor já postou outra.',
          source('Página de diário escrita para este livro.'),
        ],
        q: 'O silêncio diante de um ataque não é neutro: ele produz efeitos. Qual deles explica as mensagens apagadas?',
        right: [
          'Quem discordava se imaginou sozinho',
          'Três pessoas pensavam o mesmo, e cada uma leu no silêncio das outras que era a única.',
        ],
        wrong: [
          [
            'Quem atacou se sentiu autorizado',
            'As mensagens foram apagadas antes. Esse efeito explica a segunda piada.',
          ],
          ['Quem foi atacada se viu sem apoio', 'Talvez por isso ela tenha faltado à aula.'],
          ['Quem lia passou a achar graça', 'Os três continuavam sem achar.'],
          ['Quem se calou esqueceu o assunto', 'No dia seguinte, ainda se falava dele na fila.'],
        ],
      },
    ],
  },
});
