/*
 * Builds the chapter on how ideas relate in a text and hands it to `topic`, exporting the result.
 * The reading sets out five relations in a table, then the parts of an essay, then the pieces of
 * an intervention proposal, and finally words that soften or exaggerate. Each block feeds later
 * ones: the matching game reuses the five relation names in the table's order, the second open
 * question builds on the causal chain written for the first, and the quiz returns to all four
 * subjects. A relation renamed in the table therefore has to be renamed in the matching pairs and
 * the quiz explanations.
 */
import { callout, figure, heading, match, source, table, topic } from '#book/write.ts';
import { connectives } from './connectives.ts';

/**
 * The quiz key has nine letters here because there are nine questions. Two of them rely on the
 * callout's four proposal pieces plus the optional detail, five in all: in the reading-club text
 * the town halls are agent, the clubs action, the loans means and the opening clause purpose, so
 * only the detail is absent, and adding, say, a number of books would spoil the answer. The
 * vaccine report is told backwards: doses, fridge, generator oil, boat, trunk, Friday's storm. The
 * storm must stay the earliest cause and be told near the end, as its explanation says, with the
 * nurse's trip outside the chain.
 */
export default topic({
  id: 'c03',
  title: 'Relações lógico-discursivas',
  skills: ['EM13LP02'],

  reading: [
    'Na reunião da associação, três pessoas falam do mesmo ramal. Seu Chico explica: “Choveu, o barro amoleceu, o caminhão atolou.” Dona Rosa compara: “O ramal vizinho tem piçarra; o nosso, só lama.” A jovem Tainá propõe: “Se o problema é a água parada, vamos abrir valas.”',
    'O assunto é um só, mas cada fala tem um esqueleto diferente. Esses esqueletos são as **relações lógico-discursivas**. Quem os reconhece lê mais depressa, porque adivinha o que vem a seguir.',
    table(
      ['Relação', 'O que faz'],
      ['**Causa e efeito**', 'Mostra o que provoca o quê. Pistas: *por isso, leva a*.'],
      ['**Tese e argumento**', 'Defende uma opinião com razões. Pistas: *deve, afinal*.'],
      ['**Definição e exemplo**', 'Diz o que é e mostra um caso. Pistas: *chama-se, como*.'],
      ['**Comparação e contraste**', 'Põe duas coisas lado a lado. Pistas: *enquanto, já*.'],
      ['**Problema e solução**', 'Aponta um mal e uma saída. Pistas: *para resolver*.'],
    ),
    'Um efeito pode virar causa de outro, e então se forma uma **cadeia**. Na fala de Seu Chico, o barro mole é efeito da chuva e causa do atoleiro. Mas atenção: vir antes não basta para ser causa. O galo canta antes de o sol nascer e não merece o crédito.',

    heading('O esqueleto de uma dissertação'),
    'O texto de opinião junta várias dessas relações. A introdução faz a **contextualização**, que situa o assunto, e apresenta a **tese**, a opinião a defender. O desenvolvimento traz os **argumentos**, que são as razões, apoiados em **exemplos** e dados. A conclusão retoma a tese e, no Enem, oferece uma **proposta de intervenção**.',
    figure('03-pagina.svg', {
      alt: 'Uma página em três partes. Introdução: assunto e tese. Desenvolvimento: argumento e exemplo. Conclusão: tese e proposta. A tese tem a mesma cor nas duas partes em que aparece.',
      caption: 'A tese aparece duas vezes: anunciada no começo, retomada no fim.',
    }),
    callout(
      'Uma proposta desmontada',
      '**Agente** (quem?): A Secretaria de Obras',
      '**Ação** (o quê?): deve recuperar os ramais,',
      '**Meio** (como?): por meio de mutirões no período seco,',
      '**Finalidade** (para quê?): a fim de que os alunos cheguem à escola.',
      'Pode entrar ainda um **detalhamento**, que explica melhor uma das peças: “órgão que cuida das estradas”.',
    ),
    '“Alguém precisa fazer alguma coisa” parece proposta, mas não responde a nenhuma das perguntas.',

    heading('Palavras que empurram'),
    'Os conectivos avisam o passo seguinte: *ademais* soma, *todavia* opõe, *por conseguinte* conclui, *isto é* esclarece, *por exemplo* ilustra.',
    'A escolha das outras palavras também argumenta. Quem diz que a passagem “sofreu um reajuste”, em vez de “ficou mais cara”, usa um **eufemismo**, expressão que suaviza algo desagradável. O caminho contrário é a **hipérbole**, que exagera: “a passagem custa os olhos da cara”. Diante de um eufemismo, traduza para a palavra direta e pergunte a quem interessa a maciez.',
  ],

  activities: [
    match('c03', {
      title: 'Ache o esqueleto',
      pairs: [
        ['Ventou tanto que a telha voou.', 'Causa e efeito'],
        ['Vote: quem se cala não escolhe.', 'Tese e argumento'],
        ['Roedor é bicho que rói, como a paca.', 'Definição e exemplo'],
        ['Meu pai é calmo; já meu tio, agitado.', 'Comparação e contraste'],
        ['Contra o calor, plantemos árvores.', 'Problema e solução'],
      ],
    }),
    connectives('c03', 'O passo seguinte', [
      {
        text: 'A castanheira é uma árvore longeva, ___, vive muito tempo.',
        answer: 'isto é',
        wrong: ['todavia', 'ademais'],
      },
      {
        text: 'O forno quebrou; ___, não haverá pão.',
        answer: 'por conseguinte',
        wrong: ['por exemplo', 'todavia'],
      },
      {
        text: 'Muitas frutas viram polpa. O cajá, ___, é vendido congelado.',
        answer: 'por exemplo',
        wrong: ['todavia', 'isto é'],
      },
    ]),
  ],

  questions: [
    {
      ask: 'Escolha um problema do seu bairro ou comunidade e escreva uma cadeia de causa e efeito com quatro elos.',
      hint: 'Comece pelo que você vê e pergunte “por quê?” duas vezes, andando para trás. Depois pergunte “e daí?” uma vez, andando para a frente. Teste cada elo: sem ele, o seguinte aconteceria?',
    },
    {
      ask: 'Escreva uma proposta de intervenção para esse problema e marque cada peça com uma cor ou um traço diferente.',
      hint: 'Volte à sua cadeia e escolha o elo mais fácil de quebrar. Quem tem poder para mexer ali? Dê o nome dessa pessoa ou instituição antes de pensar no verbo, e desconfie de “a sociedade”.',
    },
  ],

  quiz: {
    id: 'q03',
    key: 'CEADBEACD',
    questions: [
      {
        text: [
          'Quando o asfalto chegou à vila, o barco de linha perdeu os passageiros e parou de passar. Sem eles, fechou o flutuante que vendia almoço aos viajantes, e dona Ester, a cozinheira, abriu uma pensão na beira da estrada. O porto, antes barulhento, ficou tão quieto que virou ponto de pesca.',
          source('Texto escrito para este livro.'),
        ],
        q: 'A relação lógico-discursiva que liga as frases desse texto, da primeira à última, consiste em',
        right: [
          'mostrar como um fato provoca outro',
          'Asfalto, barco, flutuante, pensão, silêncio: é uma cadeia de causa e efeito.',
        ],
        wrong: [
          [
            'defender uma opinião com razões',
            'O texto não diz se o asfalto foi bom ou ruim para a vila.',
          ],
          [
            'pôr duas situações lado a lado',
            'O antes e o depois do porto se comparam, mas só na frase final.',
          ],
          [
            'apontar um mal e buscar uma saída',
            'É o que dona Ester faz com a pensão; o resto do texto não procura saída alguma.',
          ],
          [
            'explicar um termo e dar um caso',
            'Diz-se o que o flutuante vendia, de passagem, sem definir a palavra.',
          ],
        ],
      },
      {
        text: [
          'Muitos adultos da zona rural aprenderam a ler e perderam o costume, pois os livros não chegam aonde eles moram. A escola de seus filhos tem estantes cheias, trancadas depois das cinco. Para que a leitura volte a essas casas, as prefeituras devem criar clubes de leitores, por meio do empréstimo de obras.',
          source('Conclusão de uma dissertação, escrita para este livro.'),
        ],
        q: 'Para ter as cinco peças de uma proposta de intervenção, falta à última frase',
        right: [
          'a informação que detalharia uma das peças',
          'É o detalhamento: quantas obras por vez, por exemplo, ou quem cuidaria dos clubes.',
        ],
        wrong: [
          [
            'o objetivo que se pretende alcançar com isso',
            'A finalidade abre a frase: “para que a leitura volte a essas casas”.',
          ],
          ['a medida concreta que deveria ser tomada', '“Criar clubes de leitores” é a ação.'],
          ['o modo como a medida seria posta em prática', 'O meio vem no fim, com o empréstimo.'],
          [
            'a instituição que ficaria com a tarefa',
            'As prefeituras são o agente; a escola só aparece na explicação do problema.',
          ],
        ],
      },
      {
        q: '“Chama-se palafita a casa erguida sobre estacas. É o caso da moradia de meu tio, na beira do Juruá.” O que a segunda frase faz em relação à primeira?',
        right: ['Dá um exemplo', 'Depois da definição, aparece um caso concreto.'],
        wrong: [
          ['Propõe uma saída', 'Nenhum problema tinha sido levantado.'],
          ['Aponta uma causa', 'Ela não diz por que se constroem casas assim.'],
          ['Faz uma ressalva', 'Nada do que foi dito é limitado ou corrigido.'],
          ['Tira uma conclusão', 'A casa do tio não se deduz da definição; apenas a ilustra.'],
        ],
      },
      {
        q: 'Qual destes trechos é construído por comparação e contraste?',
        right: [
          'O barco leva dias; já o avião, minutos.',
          'Dois transportes são medidos pelo mesmo critério, o tempo.',
        ],
        wrong: [
          ['Faltou luz; com isso, o peixe estragou.', 'Um fato provoca o outro: causa e efeito.'],
          [
            'Afluente é rio que deságua em outro, como o Iaco.',
            'O trecho define e depois exemplifica.',
          ],
          ['O recreio deve crescer: ninguém rende cansado.', 'É uma opinião seguida da sua razão.'],
          ['Há goteiras na sala; basta trocar as telhas.', 'A um problema se segue a solução.'],
        ],
      },
      {
        text: [
          'A vacinação de segunda foi adiada, porque as doses estragaram. A geladeira do posto tinha parado na noite anterior: o gerador estava sem óleo. Os tambores vinham de barco, e o barco bateu num tronco que o temporal de sexta deitou no meio do rio. Houve quem culpasse o enfermeiro, que viajou no domingo para um batizado.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Na cadeia de causas e efeitos que levou ao adiamento, o primeiro elo é',
        right: [
          'o temporal de sexta',
          'O relato anda para trás: o que veio antes de tudo é contado quase no fim.',
        ],
        wrong: [
          [
            'a parada da geladeira',
            'É a causa mais próxima do estrago, e ela mesma foi efeito da falta de óleo.',
          ],
          ['a falta de óleo', 'Fica no meio da cadeia: o óleo faltou porque o barco não chegou.'],
          ['a batida do barco', 'Chega perto, mas o barco bateu no que o temporal derrubou.'],
          [
            'a viagem do enfermeiro',
            'Aconteceu na mesma hora, e as doses estragariam com ele ali ou não.',
          ],
        ],
      },
      {
        q: 'Em “As faltas vão diminuir: basta que o Estado busque os alunos, por meio de barcos, com doze lugares cada um”, que trecho faz o papel de finalidade?',
        right: [
          '“As faltas vão diminuir”',
          'É o que se quer alcançar, mesmo sem um “para que” na frente.',
        ],
        wrong: [
          ['“com doze lugares”', 'O tamanho detalha os barcos.'],
          ['“busque os alunos”', 'Essa é a ação proposta.'],
          ['“por meio de barcos”', 'Os barcos são o meio de realizar a ação.'],
          ['“basta que o Estado”', 'Aí se apresenta o agente.'],
        ],
      },
      {
        text: [
          'O pátio coberto, portanto, não é luxo: é sala de aula com outro nome. Onde ele já existe, o recreio da chuva virou ensaio de teatro. Cabe à Secretaria de Educação, que guarda a planta de cada prédio, cobrir os pátios que faltam, por meio de estruturas de madeira, para que nenhum aluno passe o intervalo de pé no corredor.',
          source('Parágrafo de uma dissertação, escrito para este livro.'),
        ],
        q: 'Na ordem de uma dissertação, esse parágrafo tem a função de',
        right: [
          'retomar a tese e propor uma medida',
          'É a conclusão: “portanto” recolhe o que foi defendido, e a proposta vem em seguida.',
        ],
        wrong: [
          [
            'situar o assunto e anunciar a tese',
            'A introdução faria isso; aqui a opinião volta já defendida.',
          ],
          [
            'sustentar a tese com uma nova razão',
            'O ensaio de teatro é um bom exemplo, mas só de apoio à retomada.',
          ],
          [
            'responder a quem discorda da tese',
            '“Não é luxo” lembra uma objeção, sem que o parágrafo pare para discuti-la.',
          ],
          [
            'definir o termo central do debate',
            '“Sala de aula com outro nome” é uma imagem, e não a definição de pátio.',
          ],
        ],
      },
      {
        text: [
          'A Viação Rio Claro informa: a passagem sobe para seis reais, a linha do Ramal do Cacau acaba em abril, e os ônibus vão atrasar durante a obra da garagem. Vinte e dois colegas foram liberados para buscar novos caminhos profissionais. Agradecemos a sua compreensão.',
          source('Comunicado escrito para este livro.'),
        ],
        q: 'Nesse comunicado, o eufemismo serve para suavizar',
        right: [
          'a demissão de funcionários',
          '“Liberados para buscar novos caminhos” parece um presente. Traduza: foram mandados embora.',
        ],
        wrong: [
          [
            'o aumento da passagem',
            'A empresa diz que ela “sobe”; suave seria “sofre um reajuste”.',
          ],
          ['o atraso dos ônibus', 'O verbo “atrasar” está ali, sem disfarce.'],
          ['o fim de uma das linhas', '“Acaba em abril” é a palavra direta.'],
          [
            'o incômodo com a obra',
            'O agradecimento final é uma gentileza, mas não põe outro nome na obra.',
          ],
        ],
      },
      {
        q: 'Um morador faz duas queixas, e nenhuma explica a outra: “O posto de saúde fica longe. _____, tem goteiras.” Que conectivo soma as duas?',
        right: ['Ademais', 'Acrescenta outro defeito, na mesma direção do primeiro.'],
        wrong: [
          ['Todavia', 'Anunciaria uma qualidade, em oposição à distância.'],
          ['Por conseguinte', 'Faria das goteiras um resultado de o posto ficar longe.'],
          ['Por exemplo', 'As goteiras não ilustram a distância.'],
          ['Isto é', 'Introduz um esclarecimento, e “longe” não significa “com goteiras”.'],
        ],
      },
    ],
  },
});
