/*
 * Builds the lesson on judging sources and spotting disinformation as a single data object and
 * exports it as the module default. There is no logic here: helpers from the shared writing module
 * wrap the parts of the text that need more than a plain paragraph, and `topic` receives the whole
 * result. The sections lean on one another, because the reading introduces the vocabulary that the
 * sorting activity, the open questions and the quiz then put to use. A term renamed or dropped in
 * the reading therefore has to be followed through the quiz options and their explanations.
 */
import { callout, heading, list, sortZones, source, table, topic } from '#book/write.ts';

/**
 * The key has nine letters from A to E, matching nine questions with five options each (one
 * `right`, four `wrong`), so adding or removing a question means changing both. Each option pairs
 * its wording with a reason. Several option sets mirror the reading one for one: the fan's diary
 * plants one case for each of the five listed biases, and the fertiliser leaflet meets four of the
 * table's criteria and fails only independence, since the agronomist sells what she recommends.
 * Editing a passage can make a second option correct. The id `c08` is repeated in `sortZones`, so
 * change them together.
 */
export default topic({
  id: 'c08',
  title: 'Fontes confiáveis e desinformação',
  skills: ['EM13LP12', 'EM13LP32'],

  reading: [
    'O áudio chega no grupo da família às seis da manhã. Inventamos este, mas você já ouviu um parecido:',
    callout(
      'Encaminhado muitas vezes',
      '“URGENTE! Um engenheiro amigo meu avisou que a antena da praça vai cair hoje. A televisão está escondendo! Repasse para todos que você ama antes que apaguem!”',
    ),
    'Quem é o engenheiro? Que praça? Hoje é que dia? A mensagem não responde. Em lugar de provas, oferece medo, pressa e uma autoridade sem nome. Outras apelam para a raiva, a pena, a esperança ou a vaidade de saber um segredo. Emoção forte faz o dedo andar antes da cabeça, e é assim que a **desinformação** se espalha.',

    heading('Por que a gente cai'),
    list(
      '**Viés de confirmação**: aceitamos sem exame o que combina com o que já pensávamos.',
      '**Efeito da repetição**: o que ouvimos muitas vezes começa a soar verdadeiro.',
      '**Confiança no remetente**: se veio de quem amamos, baixamos a guarda.',
      '**Efeito manada**: se tanta gente curtiu, deve ser certo.',
      '**Apelo à autoridade**: um jaleco ou um título parece dispensar a prova.',
    ),

    heading('De onde veio?'),
    '**Fonte primária** é o registro direto: o documento, a medição, o depoimento de quem viu. **Fonte secundária** comenta ou resume as primárias, como a reportagem que explica um estudo ou o livro didático. A cada repasse, algo pode se perder. Por isso, suba a correnteza até a nascente.',
    table(
      ['Critério', 'Pergunta'],
      ['**Autoria**', 'Quem assina?'],
      ['**Especialidade**', 'Entende desse assunto?'],
      ['**Atualidade**', 'De quando é?'],
      ['**Evidência**', 'Mostra como sabe?'],
      ['**Independência**', 'Ganha algo se eu acreditar?'],
    ),
    'Nenhuma fonte é a melhor para tudo. O IBGE conta a população; a Defesa Civil acompanha as cheias; o Diário Oficial publica os atos do governo; uma revista científica traz estudos avaliados por especialistas; o morador antigo sabe o que viveu.',

    heading('Nem toda mentira é inventada do zero'),
    'Há o **conteúdo fabricado**, todo falso; o **manipulado**, em que se altera uma foto ou um áudio; o de **falso contexto**, verdadeiro mas de outro dia ou lugar; e o **impostor**, que imita a marca de um jornal. Há ainda a **sátira**, piada que alguém leva a sério. Para uma foto suspeita, a **busca reversa** mostra onde ela já foi publicada. Sem internet, olhe as placas e a paisagem e procure o aviso no rádio ou no órgão responsável.',
    'No seu texto, dê **referência** a números, descobertas e ideias alheias: ela dá crédito ao autor, permite conferir, mostra a data e indica onde ler mais. Não garante, porém, que o autor esteja certo. O que todos sabem, como o nome da capital do Acre, dispensa fonte.',
  ],

  activities: [
    sortZones('c08', {
      title: 'Nascente ou rio abaixo?',
      instruction: 'A pesquisa é sobre a fundação da sua escola. Separe as fontes.',
      zones: [
        {
          emoji: '💧',
          label: 'Fonte primária',
          items: [
            'A ata da inauguração',
            'A foto da primeira turma',
            'O relato da primeira merendeira',
          ],
        },
        {
          emoji: '🌊',
          label: 'Fonte secundária',
          items: [
            'Um trabalho feito com as atas',
            'Um livro de história da cidade',
            'Um vídeo que resume esse livro',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Responda, com educação, à pessoa querida que encaminhou o áudio da antena.',
      hint: 'Ela repassou porque se preocupa com você: comece por aí. Depois faça uma ou duas perguntas que a mensagem não responde e ofereça um lugar onde vocês dois possam conferir juntos.',
    },
    {
      ask: 'Conte um boato que correu na sua escola ou comunidade e refaça o caminho dele.',
      hint: 'Desenhe uma fila de bonecos, de quem contou a você até onde conseguir chegar. Marque o que foi aumentando a cada boca e que emoção dava vontade de passar adiante. Não use nomes verdadeiros.',
    },
  ],

  quiz: {
    id: 'q08',
    key: 'CEADBEACD',
    questions: [
      {
        q: 'Você ouviu que saiu a nomeação dos novos professores do estado e quer ver o ato com os próprios olhos. Que fonte vem em primeiro lugar?',
        right: ['O Diário Oficial', 'É nele que os atos do governo são publicados.'],
        wrong: [
          ['Um morador antigo', 'Seu testemunho vale para o que viveu.'],
          ['O censo do IBGE', 'Ele conta a população, mas não publica nomeações.'],
          ['O boletim da Defesa Civil', 'Serve para cheias, secas e outros riscos.'],
          ['Uma revista científica', 'Ela traz pesquisas, e não decisões administrativas.'],
        ],
      },
      {
        text: [
          'Domingo. Perdemos, e eu avisei na sexta que aquele juiz não presta. À noite, um perfil sem nome publicou que ele é sócio do clube rival: na hora mandei para três grupos. Li também que o nosso goleiro vai para a Itália; com trinta mil curtidas, deve ser certo. Meu padrinho disse que o próximo jogo mudou de dia, e padrinho não mente. De tanto ouvir que vão vender o campo, já dou por vendido. E um moço de jaleco jura que torcer faz bem ao coração. Se é doutor, está provado.',
          source('Diário de torcedor escrito para este livro.'),
        ],
        q: 'O viés de confirmação nos faz aceitar sem exame o que combina com o que já pensávamos. No diário, ele age quando o torcedor acredita',
        right: [
          'no boato sobre o juiz',
          'Desde sexta ele já achava que o juiz não prestava. O boato só veio lhe dar razão.',
        ],
        wrong: [
          [
            'na saída do goleiro',
            'O que o convence são as trinta mil curtidas: é o efeito manada.',
          ],
          ['na mudança do jogo', 'Aqui pesa a confiança no remetente, que é o padrinho.'],
          [
            'na venda do campo',
            'Ele ouviu a história muitas vezes, e ela passou a soar verdadeira: efeito da repetição.',
          ],
          ['no conselho de saúde', 'O jaleco dispensou a prova: é apelo à autoridade.'],
        ],
      },
      {
        text: [
          '“Mãe de verdade já está sabendo: a merenda da escola é feita com água do poço velho! A diretora traz comida de casa e ainda ri da nossa cara. A pobre da cozinheira chora escondida. Ontem foi dor de barriga. E amanhã, quem garante que o seu filho volta andando? Passe para todas as mães antes do recreio!”',
          source('Mensagem falsa inventada para este livro.'),
        ],
        q: 'A desinformação corre porque a emoção chega antes da checagem. Nessa mensagem, o pedido de repasse vem apoiado, sobretudo,',
        right: [
          'no medo pelas crianças',
          'A pergunta sobre o filho vem logo antes do “passe para todas” e faz dele uma urgência.',
        ],
        wrong: [
          [
            'na raiva contra a diretora',
            'A mensagem também provoca raiva, mas a deixa para trás quando faz o pedido.',
          ],
          ['na pena da cozinheira', 'O choro comove, e ninguém é chamado a ajudá-la.'],
          [
            'na vaidade de saber antes',
            '“Mãe de verdade já está sabendo” usa essa isca na abertura.',
          ],
          [
            'na esperança de uma solução',
            'Repassar parece resolver, mas a mensagem não promete melhora nenhuma.',
          ],
        ],
      },
      {
        q: 'Você estuda os seringais de 1944 e procura uma fonte primária que tenha sido produzida naquele mesmo ano. Qual destes materiais serve?',
        right: [
          'Uma caderneta de dívidas',
          'As contas eram anotadas no barracão, no próprio tempo estudado.',
        ],
        wrong: [
          [
            'Uma biografia de seringalista',
            'O biógrafo escreve depois, interpretando documentos: é fonte secundária.',
          ],
          [
            'Um depoimento gravado em 1990',
            'Vindo de quem viveu, é fonte primária, mas de décadas depois.',
          ],
          ['Um capítulo de livro didático', 'Ele resume o que outros pesquisaram.'],
          ['Uma foto atual do barracão', 'É registro direto do lugar hoje, e não em 1944.'],
        ],
      },
      {
        text: [
          'Sou agrônoma e cuido de hortas desde 2004. Neste ano testei o adubo Verdim em seis canteiros, ao lado de outros seis sem adubo nenhum. A alface adubada cresceu um terço a mais; as medidas estão no verso. Recomendo a toda família que planta. Os primeiros cinquenta sacos saem com desconto no meu depósito, atrás da feira. Ivone Sales.',
          source('Panfleto e produto inventados para este livro.'),
        ],
        q: 'Entre os critérios para avaliar uma fonte, o que esse panfleto deixa de cumprir é a',
        right: [
          'independência',
          'Quem recomenda o adubo é quem o vende. O teste pode estar certo, mas convém ouvir alguém que nada ganhe.',
        ],
        wrong: [
          [
            'evidência',
            'Seis canteiros são poucos, mas ela mostra como chegou ao resultado e dá as medidas.',
          ],
          ['atualidade', 'O ano de 2004 é o começo da carreira; o teste é deste ano.'],
          ['especialidade', 'Adubo e horta são assunto de agrônoma.'],
          ['autoria', 'O nome aparece no fim, depois do anúncio, mas aparece.'],
        ],
      },
      {
        q: 'Circula uma foto tirada hoje, em Brasiléia, com lugar e data certos. A busca reversa acha o original, e nele não existe o jacaré que aparece na calçada. Que tipo de conteúdo é esse?',
        right: [
          'Alterado por edição',
          'Uma imagem verdadeira foi manipulada para mostrar o que não havia.',
        ],
        wrong: [
          ['Deslocado do contexto', 'O lugar e a data estão certos.'],
          ['Fabricado por inteiro', 'A rua e a foto existem; só o bicho foi acrescentado.'],
          ['Assinado por impostor', 'Ninguém imitou a marca de um jornal.'],
          ['Criado como sátira', 'Nada no caso indica uma piada levada a sério.'],
        ],
      },
      {
        q: 'Uma referência bem-feita presta vários serviços ao leitor. Qual destes ela NÃO presta?',
        right: [
          'Avisar se houve engano',
          'Ela leva até a fonte, mas não garante que a fonte esteja certa.',
        ],
        wrong: [
          ['Indicar onde ler mais', 'Esse serviço ela presta: aponta o caminho até a obra.'],
          ['Mostrar de quando é o dado', 'O ano faz parte dela.'],
          ['Dizer de quem é a ideia', 'Dar crédito é a sua primeira função.'],
          ['Informar quem publicou', 'A editora ou o site aparece na referência.'],
        ],
      },
      {
        text: [
          '“ENCAMINHADA. 12 de maio. Aqui é Jurandir Paz, presidente da associação do bairro Sol Nascente. Desde ontem a água da nossa rede está contaminada. Não usem nem para lavar louça! Meu cunhado já parou. Segue foto da caixa-d’água. Divulguem, é para o bem de todos.”',
          source('Mensagem inventada para este livro.'),
        ],
        q: 'Para decidir se repassa a mensagem, o leitor precisa de uma informação que ela não dá:',
        right: [
          'como se descobriu o problema',
          'Falta a evidência. Uma análise da água, por exemplo, poderia ser conferida no posto de saúde ou na companhia de água.',
        ],
        wrong: [
          [
            'quem responde pelo aviso',
            'Jurandir assina. O nome ajuda, mas não prova o que ele diz.',
          ],
          ['quando a situação começou', 'A mensagem tem data e diz “desde ontem”.'],
          ['que lugar teria sido atingido', 'É a rede do bairro Sol Nascente.'],
          ['o que os moradores devem evitar', 'O aviso manda não usar a água nem na louça.'],
        ],
      },
      {
        text: [
          'Rio Branco é a capital do Acre. Na semana passada, contei onze mangueiras na minha rua, e é debaixo delas que os vizinhos conversam. Árvore dá sombra, e sombra refresca. Nas tardes de agosto, uma rua arborizada fica quatro graus mais fresca do que uma rua sem árvores. Por isso, acho que cada esquina da cidade merece uma muda.',
          source('Parágrafo de aluna inventado para este livro, com o número e tudo.'),
        ],
        q: 'A aluna vai publicar o parágrafo no jornal da escola. Ela precisa dar referência para',
        right: [
          'a diferença de temperatura',
          'Alguém mediu esses quatro graus. O leitor tem o direito de saber quem, quando e onde.',
        ],
        wrong: [
          [
            'a quantidade de mangueiras',
            'Também é um número, mas a própria aluna contou e diz isso no texto.',
          ],
          ['a localização da capital', 'É informação que todos conhecem e que dispensa fonte.'],
          ['o efeito refrescante da sombra', 'Qualquer pessoa sabe disso por experiência.'],
          ['a proposta de plantar mudas', 'É opinião dela, marcada por “acho”.'],
        ],
      },
    ],
  },
});
