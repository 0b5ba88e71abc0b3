import { callout, heading, list, sortZones, table, topic } from '#book/write.ts';

export default topic({
  id: 'c08',
  title: 'Fontes confiáveis e desinformação',
  skills: ['EM13LP12', 'EM13LP32'],

  reading: [
    'O áudio chega no grupo da família às seis da manhã. Inventamos este, mas você já ouviu um parecido:',
    callout(
      'Encaminhado muitas vezes',
      '“URGENTE! Um engenheiro amigo meu avisou que a ponte vai cair hoje. A televisão está escondendo! Repasse para todos que você ama antes que apaguem!”',
    ),
    'Quem é o engenheiro? Que ponte? Hoje é que dia? A mensagem não responde. Em lugar de provas, oferece **medo**, **pressa** e uma **autoridade sem nome**. Outras apelam para a **raiva**, a **pena**, a **esperança** ou a **vaidade** de saber um segredo. Emoção forte faz o dedo andar antes da cabeça, e é assim que a **desinformação** se espalha.',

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
      ask: 'Responda, com educação, à pessoa querida que encaminhou o áudio da ponte.',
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
        q: 'Léo não tem opinião sobre certo chá. Recebe, uma única vez, um texto sem autor dizendo que ele cura gripe, e acredita: “Foi minha madrinha que mandou.” O que agiu sobre ele?',
        right: ['A confiança no remetente', 'O carinho por quem enviou tomou o lugar da checagem.'],
        wrong: [
          ['O viés de confirmação', 'Ele não tinha crença anterior para confirmar.'],
          ['O apelo à autoridade', 'Nenhum título ou jaleco foi invocado.'],
          ['A pressão da maioria', 'Não havia multidão de curtidas para seguir.'],
          ['O efeito da repetição', 'Ele só leu a história uma vez.'],
        ],
      },
      {
        q: '“Só os mais inteligentes vão entender o que está neste vídeo. Você é um dos poucos que merecem saber.” Com que isca a mensagem tenta ser repassada?',
        right: ['Vaidade', 'Ela elogia o leitor e o faz sentir-se parte de um grupo especial.'],
        wrong: [
          ['Raiva', 'Não se aponta um culpado para odiar.'],
          ['Pressa', 'A mensagem não dá prazo nem diz que vai sumir.'],
          ['Pena', 'Não há vítima pedindo ajuda.'],
          ['Medo', 'Nenhum perigo é anunciado.'],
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
        q: 'Um texto deste mês, assinado por um dentista que nada ganha com o assunto, usa medições públicas para garantir que uma ponte é segura. Que critério pede mais cautela?',
        right: ['Especialidade', 'Entender de dentes não habilita ninguém a avaliar pontes.'],
        wrong: [
          ['Independência', 'O autor não lucra com a conclusão.'],
          ['Autoria', 'O texto está assinado.'],
          ['Atualidade', 'Ele saiu neste mês.'],
          ['Evidência', 'As medições foram apresentadas.'],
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
          ['Indicar onde ler mais', 'Ela aponta o caminho até a obra.'],
          ['Mostrar de quando é o dado', 'O ano faz parte dela.'],
          ['Dizer de quem é a ideia', 'Dar crédito é a sua primeira função.'],
          ['Informar quem publicou', 'A editora ou o site aparece na referência.'],
        ],
      },
      {
        q: 'Um aviso de hoje, com assinatura, timbre e texto autênticos, garante que certo curso pago é “indispensável para passar no Enem”. Que checagem ainda falta?',
        right: ['Ver quem lucra', 'Se quem recomenda é quem vende, a fonte não é independente.'],
        wrong: [
          ['Localizar a data', 'Já se sabe que o aviso é de hoje.'],
          ['Comparar o logotipo', 'O timbre é autêntico.'],
          ['Procurar montagem', 'O texto não foi alterado.'],
          ['Ver quem assina', 'A assinatura já foi conferida.'],
        ],
      },
      {
        q: 'Uma leitora não duvida do número citado no seu artigo. Ao ver “1980” na referência, porém, entende que ele retrata o Acre de décadas atrás. Para que serviu a referência, nesse caso?',
        right: ['Para situar a época', 'A data mostra a idade do dado.'],
        wrong: [
          ['Para permitir a conferência', 'Ela não foi à obra verificar o número.'],
          ['Para separar as vozes', 'Ninguém confundiu a sua opinião com a da fonte.'],
          ['Para sugerir mais leitura', 'A leitora não procurou se aprofundar.'],
          ['Para reconhecer o autor', 'O crédito existe, mas o que ela notou foi o ano.'],
        ],
      },
    ],
  },
});
