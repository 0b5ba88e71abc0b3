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
        ['Roedor é bicho que rói, como a paca.', 'Definição e exemplo'],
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
        q: '“O grêmio, entidade que representa os alunos, deve recolher livros usados, por meio de uma gincana.” Que peça falta a essa proposta?',
        right: ['A finalidade', 'Não se diz para quê: ampliar o acervo, doar a outra escola?'],
        wrong: [
          ['O meio', 'A gincana responde à pergunta “como?”.'],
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
            'Afluente é rio que deságua em outro, como o Iaco.',
            'O trecho define e depois exemplifica.',
          ],
          ['O recreio deve crescer: ninguém rende cansado.', 'É uma opinião seguida da sua razão.'],
          ['Há goteiras na sala; basta trocar as telhas.', 'A um problema se segue a solução.'],
        ],
      },
      {
        q: '“A margem cedeu porque a mata tinha sido cortada; com tanta terra no leito, o rio ficou raso, e o barco encalhou. Era dia de feira.” Que papel tem o corte da mata nessa cadeia?',
        right: [
          'É a causa inicial',
          'Embora citado depois da queda da margem, é ele que desencadeia tudo.',
        ],
        wrong: [
          [
            'É um elo do meio',
            'No meio ficam a margem caída e o rio raso, que são efeito e causa.',
          ],
          ['É o efeito final', 'A cadeia termina no encalhe do barco.'],
          [
            'É uma coincidência',
            'Isso vale para o dia de feira; sem o corte, a margem não cederia.',
          ],
          ['É um efeito paralelo', 'O trecho não aponta nada que tenha provocado o corte.'],
        ],
      },
      {
        q: 'Em “Para reduzir as faltas, cabe ao Estado buscar os alunos, por meio de barcos, com doze lugares cada um”, qual trecho é o detalhamento?',
        right: ['“com doze lugares”', 'O tamanho explica melhor uma das peças, o meio.'],
        wrong: [
          ['“reduzir as faltas”', 'É a finalidade, mesmo aparecendo no começo da frase.'],
          ['“buscar os alunos”', 'Essa é a ação proposta.'],
          ['“por meio de barcos”', 'Os barcos são o meio de realizar a ação.'],
          ['“cabe ao Estado”', 'Aí se apresenta o agente.'],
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
        q: 'Depois de vinte minutos na fila do posto, um morador reclama: “Faz um século que estou aqui.” O que essa escolha de palavras faz com o fato?',
        right: ['Exagera', 'É uma hipérbole: a espera cresce para dar força à queixa.'],
        wrong: [
          ['Suaviza', 'Um eufemismo diminuiria o incômodo, como em “uma pequena demora”.'],
          ['Define', 'Não se explica o que é uma espera.'],
          ['Exemplifica', 'Ele não cita um caso para ilustrar uma ideia geral.'],
          ['Justifica', 'A frase não dá o motivo da demora.'],
        ],
      },
      {
        q: 'Complete somando uma segunda queixa, independente da primeira: “O posto de saúde fica longe. _____, tem goteiras.”',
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
