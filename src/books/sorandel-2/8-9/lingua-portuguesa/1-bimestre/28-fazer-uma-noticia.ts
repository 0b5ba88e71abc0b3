import { callout, figure, heading, markedText, source, topic } from '#book/write.ts';
import { evaluate, sequence } from './pieces.ts';

export default topic({
  id: 't28',
  title: 'Fazer uma notícia',
  skills: ['EF69LP06'],

  reading: [
    'Na quarta-feira, uma rua do Seis de Agosto cheirava a bolo. Ninguém tinha feito bolo.',
    'No ônibus, Açucena rasgou uma folha e escreveu a **pauta**, que é o plano da notícia: o que descobrir e a quem perguntar. Rudá já estava na calçada, de nariz para cima.',
    figure('28-caderno.svg', {
      alt: 'Um caderno de repórter aberto. Na página da esquerda, as perguntas “o quê?”, “quem?”, “onde?”, “quando?” e “como?” têm um visto; “por quê?” ainda não tem. Na da direita, pegadas vão de uma porta a outra e param diante de um buraco.',
      caption: 'O caderno de Rudá às dez da manhã. Que pergunta ainda o faz andar?',
    }),

    heading('O nariz não basta'),
    'Quem dá uma informação ao repórter é uma **fonte**. A primeira garantiu que o cheiro era da padaria. Rudá foi até lá.',
    '— Bolo, só no sábado — disse Emanuelle, com farinha até o cotovelo.',
    'Na esquina, Isaque varria cacos. A bicicleta dele tinha caído em um buraco, com uma caixa de essência de baunilha. “Quebraram-se uns quarenta vidros”, calculou. Rudá se abaixou e contou as tampinhas: trinta e oito.',
    'Andar, perguntar, contar tampinhas: isso se chama **apuração**. Nenhuma fonte quis enganar ninguém. Uma adivinhou, outra arredondou. Por isso se confere.',

    heading('Só agora, a primeira frase'),
    'Você já conhece o **lide**, o começo que entrega o principal. Desmonte este:',
    markedText('t28-lide', {
      title: '🔧 As seis perguntas do lide',
      instruction: 'Toque em cada trecho marcado. A que pergunta ele responde?',
      text: [
        '[[Um entregador|quem]] [[quebrou 38 vidros de essência de baunilha|oque]] [[na quarta-feira|quando]], [[no Seis de Agosto|onde]]. [[A bicicleta caiu em um buraco|como]] [[que a chuva tinha escondido|porque]].',
      ],
      notes: {
        quem: '**Quem?** O nome de Isaque pode vir depois.',
        oque: '**O quê?** O fato, com o número já conferido.',
        quando: '**Quando?** Para quem lê na sexta-feira, “ontem” seria outro dia.',
        onde: '**Onde?** Quem mora ali vai ler até o fim.',
        como: '**Como?** A cena cabe em uma frase.',
        porque: '**Por quê?** Foi a última resposta que Rudá conseguiu.',
      },
    }),
    source('Notícia escrita para este livro.'),
    callout(
      'Uma pauta sem sair da cadeira',
      'Fique em silêncio até ouvir um barulho que você não sabe explicar. Escreva a pergunta. Depois, o nome de duas pessoas que talvez saibam a resposta.',
    ),
    'O buraco continua lá. Na sexta, três leitores pediram o endereço.',
  ],

  activities: [
    sequence(
      't28-passos',
      '🛏️ Um colchão amanheceu no telhado da farmácia',
      'Escrever a pergunta: como ele foi parar lá?',
      'Listar quem pode saber: o farmacêutico, a vizinha, o vigia.',
      'Ir à farmácia e conversar com os três.',
      'Voltar à vizinha, que contou uma hora diferente.',
      'Escrever o lide com o que ficou confirmado.',
      'Reler a notícia pronta e acertar o nome do vigia.',
    ),
    evaluate(
      't28',
      'Transformo uma curiosidade em pergunta de pauta.',
      'Penso em mais de uma fonte para a mesma pergunta.',
      'Confiro números e nomes antes de escrever.',
      'Escrevo um lide que responde às perguntas principais.',
      'Digo o que ainda não consegui descobrir.',
    ),
  ],

  questions: [
    {
      ask: 'Que novidade pequena da sua rua daria uma boa pauta, e que pergunta a abriria?',
      hint: 'Uma boa pauta cabe em uma pergunta. “O muro da costureira” ainda é só um assunto. “Quem desenha um peixe novo no muro da costureira toda segunda?” já faz alguém levantar da cadeira. Procure algo que mudou nesta semana e escreva a pergunta que você faria primeiro.',
    },
    {
      ask: 'Faça uma lista de três fontes para essa pauta e diga o que cada uma pode saber.',
      hint: 'Para os peixes do muro, a costureira sabe quando apareceu o primeiro, o vendedor de tintas conhece a cor, e quem passa cedo talvez tenha visto a mão. Pense em quem viu, em quem fez e em quem entende do assunto. Nem sempre é a mesma pessoa.',
    },
    {
      ask: 'Por que uma fonte sincera também pode passar uma informação errada ao repórter?',
      hint: 'Feche os olhos e diga quantas janelas há na sua sala. Agora conte. Você não quis mentir. A memória arredonda, o ouvido completa, e quem está longe adivinha. ⚠️ Dê um exemplo seu, sem bolo nem baunilha, e diga como alguém poderia conferir a informação.',
    },
    {
      ask: 'Escreva o lide de algo que aconteceu hoje na sua sala, em duas frases no máximo.',
      hint: 'Anote antes, em uma coluna: o quê, quem, onde, quando, como, por quê. Se o fato fosse uma cortina que caiu durante a prova, “por quê” talvez ficasse vazio até alguém olhar o prego. Comece pelo que um colega que faltou perguntaria. O resto pode esperar a segunda frase.',
    },
    {
      ask: 'Duas pessoas contam o mesmo fato de modos diferentes. O que você faz antes de escrever?',
      hint: 'Uma diz que o circo chegou à noite; a outra, de madrugada. Talvez as duas tenham razão: uma viu o primeiro caminhão, a outra, o último. Pergunte onde cada uma estava e o que viu com os próprios olhos. Depois pense em uma terceira coisa que ajude a decidir, como um bilhete, uma marca ou um relógio.',
    },
    {
      ask: 'Qual passo da notícia é o mais difícil para você, e como poderia treiná-lo?',
      hint: 'Volte à caixa de autoavaliação deste tema e veja o que ficou sem marca. Quem tem vergonha de perguntar pode começar por alguém de casa, com uma pergunta escrita na mão. Quem esquece os números pode anotar três por dia. Escolha um treino tão curto que dê para fazer amanhã.',
    },
  ],

  quiz: {
    id: 't28quiz',
    label: 'Notícia e opinião, da ideia ao texto',
    questions: [
      {
        text: [
          'Um gato foi retirado ontem de dentro de um contrabaixo, no salão da igreja do Bosque. Viviane, que toca o instrumento, estranhou a valsa: ela miava. O gato tinha seguido o cheiro de um pastel esquecido lá no fundo. A abertura da madeira tem a largura de um dedo.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Para completar essa notícia, o repórter ainda precisa descobrir',
        right: [
          'de que modo o gato entrou ali',
          'Por uma fresta de um dedo não passa um gato. É o “como?” que todo leitor vai fazer.',
        ],
        wrong: [
          ['em que lugar o gato foi achado', 'No salão da igreja, dentro do contrabaixo.'],
          ['quem notou que havia um gato ali', 'Foi Viviane, quando a valsa começou a miar.'],
          ['em que dia o gato foi retirado', 'A primeira linha responde: foi ontem.'],
          [
            'por que motivo o gato foi até lá',
            'O pastel explica a vontade de entrar. Falta explicar a entrada.',
          ],
        ],
      },
      {
        text: [
          'A escada do Marapé amanheceu pintada de um verde que não existe em lata nenhuma. Já sabemos a hora: às quatro alguém ouviu um balde, e às cinco um menino deixou a marca do chinelo no último degrau. Falta o principal. Quem pintou?',
          source('Pauta escrita para este livro.'),
        ],
        q: 'Que fonte tem mais chance de responder à pergunta da pauta?',
        right: [
          'o vendedor que misturou as tintas',
          'Um verde que não vem pronto foi encomendado a alguém, e esse alguém viu o freguês.',
        ],
        wrong: [
          [
            'a vizinha que escutou o barulho',
            'Ela ouviu o balde e já ajudou com a hora. Um rosto não se escuta.',
          ],
          [
            'o menino que pisou na tinta fresca',
            'Ele passou às cinco, com a escada pronta e, talvez, vazia.',
          ],
          [
            'a engenheira que projetou a escada',
            'Ela sabe dos degraus. A cor chegou muito depois.',
          ],
          [
            'o carteiro que sobe a rua às nove',
            'Às nove, a tinta já tinha secado, e a notícia já corria.',
          ],
        ],
      },
      {
        text: [
          '**Segunda:** O mirante fecha às cinco. O sol se põe às seis. Há quem suba correndo e volte com a foto de um portão. O mirante deveria fechar às sete.',
          '**Terça:** O mirante deveria fechar às sete. Hoje fecha às cinco, e o sol se põe às seis. Há quem suba correndo e volte com a foto de um portão.',
          source('Rascunhos de Liana, escritos para este livro.'),
        ],
        q: 'O que a revisão de terça-feira fez com o texto?',
        right: [
          'passou a ideia defendida para o começo',
          'A tese fechava o texto de segunda. Na terça, o leitor já entra sabendo o que ela quer.',
        ],
        wrong: [
          [
            'incluiu um motivo que ainda faltava',
            'O pôr do sol, que é o motivo, já estava no primeiro rascunho.',
          ],
          [
            'cortou uma informação que se repetia',
            'Sumiu um “o mirante”, mas nenhuma informação foi embora.',
          ],
          [
            'trocou o pedido por outro mais modesto',
            'Nos dois dias ela pede a mesma coisa: portão aberto até as sete.',
          ],
          [
            'explicou melhor um exemplo que confundia',
            'A foto do portão aparece com as mesmas palavras.',
          ],
        ],
      },
      {
        text: [
          'Helga estava sozinha no corredor do mercado quando a torre de latas veio abaixo. Contou ao jornal a hora, o estrondo e a corrida de sessenta ervilhas em conserva até a rua. O fiscal chegou depois e fotografou o chão. Açucena leu as notas e perguntou: “Ela tinha tirado alguma lata de baixo?”',
          source('Cena escrita para este livro.'),
        ],
        q: 'Para responder a Açucena, o repórter precisa',
        right: [
          'voltar a uma fonte que já foi ouvida',
          'Só Helga estava lá. Ela respondeu bem, mas ninguém lhe tinha perguntado isso.',
        ],
        wrong: [
          [
            'procurar uma fonte que ainda não falou',
            'Quem mais saberia? Quando a torre caiu, não havia outra pessoa no corredor.',
          ],
          [
            'reler as notas que já tinha tomado',
            'Açucena acabou de lê-las, e foi nelas que deu pela falta.',
          ],
          [
            'examinar as fotos que o fiscal tirou',
            'As fotos mostram o chão depois da queda, e não a mão de ninguém.',
          ],
          [
            'contar outra vez as latas que caíram',
            'O número ficaria mais seguro. A causa continuaria sem resposta.',
          ],
        ],
      },
      {
        text: [
          '— Filme comprido sem intervalo maltrata o público.',
          '— Ninguém presta atenção com a bexiga cheia.',
          '— No sábado, sete pessoas perderam o final. Uma era eu.',
          '— Vão dizer que a pausa quebra o suspense. O suspense sabe esperar.',
          source('Plano de Diogo para um texto de opinião, escrito para este livro.'),
        ],
        q: 'Que parte do texto esse plano ainda não previu?',
        right: [
          'um pedido a alguém que possa mudar a situação',
          'Diogo reclama, prova e responde. Ainda não disse quem deve fazer o quê.',
        ],
        wrong: [
          [
            'uma tese da qual alguém possa discordar',
            'Ela abre o plano, e quem adora suspense vai discordar.',
          ],
          ['um motivo que sustente a ideia', 'A bexiga cheia é o motivo, e dos fortes.'],
          [
            'um caso que ele mesmo tenha visto',
            'Ele viu e viveu: foi um dos sete que saíram da sala.',
          ],
          [
            'uma resposta a quem pensa o contrário',
            'É a última linha, em que o suspense aprende a esperar.',
          ],
        ],
      },
      {
        text: [
          'Corrida de garçons, praia do Embaré, sábado. Quarenta inscritos. Na bandeja, três copos cheios. Regra: ganha quem cruzar a linha sem derramar. Primeiro a chegar: 6 min, molhado até o joelho. Cauê: 22 min, mancando, trouxe os três copos cheios. Os outros 38 chegaram entre um e outro, de copos vazios e com sede.',
          source('Notas de Petra, escritas para este livro.'),
        ],
        q: 'Com essas notas, Petra já pode abrir a notícia com a informação de que',
        right: [
          'o último a chegar ganhou a corrida',
          'Só Cauê trouxe os copos cheios. Pela regra, os 22 minutos valeram o primeiro lugar.',
        ],
        wrong: [
          [
            'a corrida terminou sem um vencedor',
            'Quase todos derramaram. Um, porém, cumpriu a regra até o fim.',
          ],
          [
            'o mais rápido ganhou por 16 minutos',
            'A diferença está certa. Mas ele chegou molhado, e a água era a dos copos.',
          ],
          ['um garçom machucado deixou a corrida', 'Cauê mancava e, ainda assim, cruzou a linha.'],
          [
            'a corrida acabou por falta de água',
            'A sede dos corredores é uma graça de Petra. A água ficou pelo caminho.',
          ],
        ],
      },
      {
        text: [
          'Adultos também deveriam ter aula de natação no lago. Meu pai entra na água de botas, para o caso de ter de sair correndo. Eu nado de costas desde os quatro anos. De manhã, doze vagas ficam para os sapos. Dizem que adulto tem vergonha. Vergonha molha e seca no mesmo dia. Abram uma turma às terças!',
          source('Carta de leitora escrita para este livro.'),
        ],
        q: 'Na revisão, qual frase pode ser cortada porque não ajuda a defender a ideia?',
        right: [
          '“Eu nado de costas desde os quatro anos.”',
          'É um belo feito, mas de criança. A carta defende aulas para adultos.',
        ],
        wrong: [
          [
            '“Meu pai entra na água de botas […]”',
            'Parece só piada, e é o exemplo: um adulto com medo do lago.',
          ],
          [
            '“De manhã, doze vagas ficam para os sapos.”',
            'Os sapos fazem rir. As vagas provam que há lugar.',
          ],
          [
            '“Vergonha molha e seca no mesmo dia.”',
            'É a resposta a quem acha que nenhum adulto iria.',
          ],
          [
            '“Abram uma turma às terças!”',
            'Sem essa frase, ninguém saberia o que fazer com a carta.',
          ],
        ],
      },
      {
        text: [
          'Minha filha, foi um engano. Encomendei pano listrado, e as listras vieram deitadas. Ninguém queria. Aí pendurei uma na porta, e um moço comprido se deitou. Disse que parecia cair para cima. Espalhou. No fim do mês, eu mesma dormia no chão.',
          source('Fala de Norberta, que vende redes, escrita para este livro.'),
        ],
        q: 'Que pergunta da pauta essa fonte já respondeu?',
        right: [
          'Como foi que começou o sucesso dessas redes?',
          'Um engano, uma porta e um moço comprido: ela contou a origem inteira.',
        ],
        wrong: [
          [
            'Quem são os fregueses dessas redes?',
            'Só se conhece um, o comprido. Dos outros, ela não disse nada.',
          ],
          ['Quantas redes ela vende em um mês?', 'Vendeu até a dela, mas não deu número nenhum.'],
          [
            'De onde vem o pano dessas redes?',
            'Foi encomendado. A quem, o repórter ainda precisa perguntar.',
          ],
          [
            'Quanto tempo se leva para fazer uma?',
            'O mês da história é o das vendas, e não o da costura.',
          ],
        ],
      },
      {
        text: [
          'Marcelo, na primeira linha entendi que o ponto de barco precisa de sombra. Na terceira, entendi de novo. Na quinta, eu já estava suando. O caso da sua avó é ótimo, e a resposta ao vizinho convence. Volte com quatro linhas. Açucena',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'O que Açucena espera da próxima versão do texto?',
        right: [
          'que diga uma vez só o que defende',
          'A ideia aparece três vezes. Sem as repetições, quatro linhas bastam.',
        ],
        wrong: [
          [
            'que deixe mais claro o que defende',
            'Clara ela está, e até demais: Açucena chegou a suar.',
          ],
          [
            'que traga um exemplo para a ideia',
            'O caso da avó já faz esse trabalho, e ela gostou dele.',
          ],
          [
            'que responda a quem pensa diferente',
            'O vizinho já recebeu a resposta dele, e convence.',
          ],
          [
            'que troque a sombra por outro pedido',
            'Do pedido ela não reclama. O bilhete só conta linhas.',
          ],
        ],
      },
      {
        q: 'Raoni escreveu uma notícia e uma carta de opinião sobre o mesmo muro. Qual frase só cabe na carta?',
        right: [
          'Um muro tão alto pedia uma cor mais leve',
          'Aqui é Raoni quem julga. Na notícia, ele teria de dizer quem pensa assim.',
        ],
        wrong: [
          [
            '“Ficou horrível”, disse a dona do salão',
            'A opinião é forte, mas tem dona e aspas. A notícia pode contá-la.',
          ],
          [
            'Para os vizinhos, o roxo assusta as visitas',
            '“Para os vizinhos” avisa de quem é a ideia. Isso se apura.',
          ],
          [
            'O muro foi pintado sem que se ouvisse a rua',
            'Soa como queixa, e é um fato: basta perguntar se alguém foi ouvido.',
          ],
          [
            'A tinta custou mais do que todos os tijolos',
            'Espanta, mas se confere com duas notas de compra.',
          ],
        ],
      },
    ],
  },
});
