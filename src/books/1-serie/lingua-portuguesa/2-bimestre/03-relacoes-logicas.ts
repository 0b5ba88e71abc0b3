import { callout, heading, match, table, topic } from '#book/write.ts';
import { connectives } from './connectives.ts';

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
        ['Palmeira é planta como o buriti.', 'Definição e exemplo'],
        ['Ana é calma; já Bia, agitada.', 'Comparação e contraste'],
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
        text: 'A ponte foi interditada; ___, o trânsito parou.',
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
        q: '“A biblioteca deve abrir aos sábados. Afinal, é um espaço pago por todos, e a leitura é um direito.” Que relação organiza o trecho?',
        right: [
          'Tese e argumento',
          'Há uma opinião, marcada por “deve”, e razões que a sustentam.',
        ],
        wrong: [
          ['Comparação e contraste', 'Só uma biblioteca está em cena, sem outra ao lado.'],
          ['Causa e efeito', 'Não se conta um fato provocando outro; defende-se uma posição.'],
          ['Definição e exemplo', 'O trecho não cita um caso para ilustrar um conceito.'],
          ['Pergunta e resposta', 'Nenhuma dúvida é lançada ao leitor.'],
        ],
      },
      {
        q: '“O grêmio, entidade que representa os alunos, deve recolher livros usados, a fim de ampliar o acervo.” Que peça falta a essa proposta?',
        right: ['O meio', 'Não se diz como: com caixas na entrada, com uma gincana?'],
        wrong: [
          ['A finalidade', 'Ela vem depois de “a fim de”.'],
          ['O detalhamento', 'O trecho entre vírgulas explica melhor o agente.'],
          ['A ação', '“Recolher livros usados” diz o que fazer.'],
          ['O agente', 'Quem age é o grêmio.'],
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
            'Réptil é um animal de escamas, como a jiboia.',
            'O trecho define e depois exemplifica.',
          ],
          ['O recreio deve crescer: ninguém rende cansado.', 'É uma opinião seguida da sua razão.'],
          ['Há goteiras na sala; basta trocar as telhas.', 'A um problema se segue a solução.'],
        ],
      },
      {
        q: '“A mata da beira foi cortada; sem raízes, a margem cedeu; com tanta terra no leito, o rio ficou raso.” Que papel tem a queda da margem nessa cadeia?',
        right: ['É um elo intermediário', 'Resulta do corte da mata e provoca o aterro do leito.'],
        wrong: [
          [
            'É um fato apenas simultâneo',
            'O trecho mostra dependência entre os fatos, e não coincidência.',
          ],
          ['É a causa primeira de tudo', 'A cadeia começa antes, no corte da mata.'],
          ['É o último dos efeitos', 'Depois dela, o rio ainda fica raso.'],
          ['É um exemplo da tese', 'Nenhuma opinião está sendo defendida.'],
        ],
      },
      {
        q: 'Em “Para reduzir as faltas, a escola deve buscar os alunos, por meio de um barco próprio, de doze lugares”, qual trecho indica a finalidade?',
        right: [
          '“reduzir as faltas”',
          'É o resultado esperado, mesmo aparecendo no começo da frase.',
        ],
        wrong: [
          ['“buscar os alunos”', 'Essa é a ação proposta.'],
          ['“um barco próprio”', 'O barco é o meio de realizar a ação.'],
          ['“a escola deve”', 'Aí se apresenta o agente.'],
          ['“de doze lugares”', 'O tamanho do barco é um detalhamento do meio.'],
        ],
      },
      {
        q: 'Numa dissertação, Bia já situou o assunto e declarou sua opinião. Ela ainda não disse por que pensa assim. Que dupla de partes vem agora, no desenvolvimento?',
        right: [
          'Argumento → exemplo',
          'O desenvolvimento dá a razão e a apoia num caso ou num dado.',
        ],
        wrong: [
          ['Retomada → proposta', 'É a dupla da conclusão, que espera pelas razões.'],
          ['Contextualização → tese', 'Essas duas ela acabou de escrever, na introdução.'],
          ['Título → contextualização', 'Isso viria antes da opinião, na abertura.'],
          ['Proposta → detalhamento', 'Propor sem argumentar deixaria a tese sem defesa.'],
        ],
      },
      {
        q: 'A empresa demitiu cem pessoas e anunciou que “cem colaboradores foram liberados para novos desafios”. O que essa escolha de palavras faz com o fato?',
        right: ['Suaviza', 'É um eufemismo: a perda do emprego ganha cara de oportunidade.'],
        wrong: [
          ['Define', 'Não se explica o que é uma demissão.'],
          ['Exemplifica', 'Nenhum caso particular é apresentado.'],
          ['Exagera', 'Aumentar o fato seria hipérbole, e o número foi mantido.'],
          ['Justifica', 'O anúncio não dá o motivo dos cortes.'],
        ],
      },
      {
        q: 'Complete marcando que a segunda ideia contraria a expectativa criada pela primeira: “O posto de saúde é novo. _____, não tem médico.”',
        right: [
          'Todavia',
          'De um posto novo se espera atendimento, e a frase frustra essa espera.',
        ],
        wrong: [
          ['Ademais', 'Somaria outra qualidade do posto.'],
          ['Por conseguinte', 'Faria da falta de médico um resultado de o posto ser novo.'],
          ['Por exemplo', 'A falta de médico não ilustra a novidade do prédio.'],
          ['Isto é', 'Introduz um esclarecimento, e “novo” não significa “sem médico”.'],
        ],
      },
    ],
  },
});
