/*
 * Assembles a unit on writing a news story, from first question to finished text, and exports it
 * as one topic value. Helper calls nested in the object literal run at load time, before topic
 * receives the whole. The reading follows one reported case, the activities turn its method into
 * ordered steps and a self-assessment, and the open questions lead pupils to try it on their own
 * street or classroom. The closing quiz also covers opinion writing, so it draws on more than this
 * reading. Parts are tied together by ids, note keys and story facts, which have to change
 * together.
 */
import { callout, figure, heading, markedText, source, topic } from '#book/write.ts';
import { evaluate, sequence } from './pieces.ts';

/**
 * Each [[trecho|chave]] in markedText needs its key in notes; six marks match six notes here. The
 * lead says 38 because Rudá counted 38 caps after hearing "uns quarenta", so both figures must
 * stay different. The last open question sends pupils back to the evaluate box. In the quiz, right
 * and wrong hold pairs of alternative and explanation, one right and four wrong per question, and
 * key has ten letters from A to E for ten questions: adding, removing or reordering questions
 * means revisiting it. Explanations cite the passage, never a letter. In the waiters' race, 40
 * entrants minus 39 cup sets leaves Cauê.
 */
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
    key: 'ABCBEAEDCD',
    questions: [
      {
        text: [
          'Um gato foi retirado ontem de dentro de um contrabaixo, no salão da igreja do Bosque. Viviane, que toca o instrumento, estranhou a valsa: ela miava. O gato tinha passado por uma tampa solta nas costas da madeira. Lá dentro é escuro, treme e não cheira a nada. Ele não queria sair.',
          source('Notícia escrita para este livro.'),
        ],
        q: 'Para completar essa notícia, o repórter ainda precisa descobrir',
        right: [
          'por que motivo o gato foi até lá',
          'Um lugar escuro, que treme e não tem comida: o que ele viu ali? É o “por quê?” que falta.',
        ],
        wrong: [
          ['de que modo o gato entrou ali', 'Pela tampa solta, nas costas do contrabaixo.'],
          ['em que lugar o gato foi achado', 'No salão da igreja, dentro do contrabaixo.'],
          ['por quem o gato foi percebido', 'Por Viviane, quando a valsa começou a miar.'],
          ['em que dia o gato foi retirado', 'A primeira linha responde: foi ontem.'],
        ],
      },
      {
        text: [
          'A escada do Marapé amanheceu pintada de um verde que não existe em lata nenhuma. Já sabemos a hora: às quatro alguém ouviu um balde, e às cinco, quando um menino pisou no último degrau, já não havia ninguém. Falta o principal. Quem pintou?',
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
            'Ele passou às cinco. Encontrou a tinta molhada e mais ninguém.',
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
          '**Segunda:** O mirante deveria fechar às sete. Hoje fecha às cinco, e o sol se põe às seis. Há quem suba correndo e volte com a foto de um portão. É que às cinco, antes do pôr do sol, o mirante já fechou.',
          '**Terça:** O mirante deveria fechar às sete. Hoje fecha às cinco, e o sol se põe às seis. Há quem suba correndo e volte com a foto de um portão.',
          source('Rascunhos de Liana, escritos para este livro.'),
        ],
        q: 'O que a revisão de terça-feira fez com o texto?',
        right: [
          'cortou uma informação que se repetia',
          'A hora do portão e a do sol já estavam na segunda frase. A última dizia tudo outra vez.',
        ],
        wrong: [
          [
            'passou a ideia defendida para o começo',
            'Ela está no começo, sim, mas já estava na segunda-feira.',
          ],
          [
            'incluiu um motivo que ainda faltava',
            'O pôr do sol, que é o motivo, já estava no primeiro rascunho.',
          ],
          [
            'trocou o pedido por outro mais modesto',
            'Nos dois dias ela pede a mesma coisa: portão aberto até as sete.',
          ],
          [
            'explicou melhor um exemplo que confundia',
            'A explicação da foto foi justamente o que saiu, e a foto se entende sem ela.',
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
          '— Vão dizer que a pausa quebra o suspense. O suspense sabe esperar.',
          '— Dona Gilda, do cinema: dez minutos, no meio, com a luz acesa!',
          source('Plano de Diogo para um texto de opinião, escrito para este livro.'),
        ],
        q: 'Que parte do texto esse plano ainda não previu?',
        right: [
          'um caso que sirva de exemplo',
          'Quem saiu da sala? Que cena perdeu? O plano ainda não mostra ninguém de bexiga cheia.',
        ],
        wrong: [
          [
            'um pedido a quem possa atender',
            'Está na última linha, com nome, duração e luz acesa.',
          ],
          [
            'uma tese que se possa discutir',
            'Ela abre o plano, e quem adora suspense vai discordar.',
          ],
          ['um motivo que sustente a ideia', 'A bexiga cheia é o motivo, e dos fortes.'],
          [
            'uma resposta a quem discorde',
            'É a terceira linha, em que o suspense aprende a esperar.',
          ],
        ],
      },
      {
        text: [
          'Corrida de garçons, praia do Embaré, sábado. Quarenta inscritos, três copos cheios na bandeja. Regra: ganha quem trouxer mais água. Primeiro a chegar: 6 min. Último: 22 min, devagarinho. Os juízes ainda medem os 39 jogos de copos e estão com sede. Cauê: pé torcido na segunda curva, viu o final sentado numa cadeira de praia.',
          source('Notas de Petra, escritas para este livro.'),
        ],
        q: 'Com essas notas, Petra já pode abrir a notícia com a informação de que',
        right: [
          'um corredor machucado deixou a corrida',
          'Eram quarenta, chegaram 39 jogos de copos. Cauê ficou na cadeira de praia.',
        ],
        wrong: [
          [
            'o último a cruzar a linha ganhou a corrida',
            'Quem anda devagar derrama menos, e talvez ganhe. Os copos ainda estão sendo medidos.',
          ],
          [
            'o primeiro a cruzar a linha ganhou a corrida',
            'Ele foi o mais rápido. A regra, porém, conta água, e não minutos.',
          ],
          [
            'um empate deixou a corrida sem vencedor',
            'O vencedor ainda não se conhece, o que é diferente de não haver nenhum.',
          ],
          [
            'a falta de água interrompeu a corrida',
            'A sede é dos juízes, e a corrida foi até o fim.',
          ],
        ],
      },
      {
        text: [
          'A aula de natação do lago deveria começar pelo nado de costas. Eu nado assim desde os quatro anos e nunca engoli um sapo. Meu pai começou de frente e até hoje entra na água de botas. Vergonha molha e seca no mesmo dia. Dizem que de costas não se vê a margem. Para isso existem boias. Mudem a ordem das aulas!',
          source('Carta de leitora escrita para este livro.'),
        ],
        q: 'Na revisão, qual frase pode ser cortada porque não ajuda a defender a ideia?',
        right: [
          '“Vergonha molha e seca no mesmo dia.”',
          'É bonita e dá pena cortar. Só que ninguém, na carta, falou em vergonha.',
        ],
        wrong: [
          [
            '“Eu nado assim desde os quatro anos […]”',
            'Parece só vaidade, e é um exemplo: alguém que começou de costas e se deu bem.',
          ],
          [
            '“Meu pai […] entra na água de botas.”',
            'Parece só piada, e é o exemplo contrário: alguém que começou de frente.',
          ],
          ['“Para isso existem boias.”', 'É a resposta a quem teme não ver a margem.'],
          [
            '“Mudem a ordem das aulas!”',
            'Sem essa frase, ninguém saberia o que fazer com a carta.',
          ],
        ],
      },
      {
        text: [
          'Minha filha, foi um engano. Encomendei pano listrado, e as listras vieram deitadas. Ninguém queria. Aí pendurei uma rede na porta, e um moço comprido se deitou. Disse que parecia cair para cima. Espalhou. No fim do mês, eu mesma dormia no chão.',
          source('Fala de Norberta, que vende redes, escrita para este livro.'),
        ],
        q: 'Que pergunta da pauta essa fonte já respondeu?',
        right: [
          'Como começou o sucesso dessas redes?',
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
            'Foi encomendado. A quem, a repórter ainda precisa perguntar.',
          ],
          [
            'Quanto tempo se leva para fazer uma?',
            'O mês da história é o das vendas, e não o da costura.',
          ],
        ],
      },
      {
        text: [
          'Marcelo, na primeira linha entendi que o ponto de barco precisa de sombra. O caso da sua avó é ótimo, e o chapéu dela, melhor ainda. Aí o barqueiro leu por cima do meu ombro e resmungou: “Sombra junta mosquito.” Procurei no seu texto o que dizer a ele. Fiquei calada até a outra margem. Açucena',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'O que Açucena espera da próxima versão do texto?',
        right: [
          'que responda a quem pensa diferente',
          'O barqueiro tem um argumento, e o texto deixou Açucena sem resposta.',
        ],
        wrong: [
          [
            'que diga uma vez só o que defende',
            'Uma linha bastou para ela entender. De repetição, não se queixa.',
          ],
          ['que deixe mais claro o que defende', 'Clara a ideia está, desde a primeira linha.'],
          [
            'que traga um exemplo do que defende',
            'O caso da avó já faz esse trabalho, com chapéu e tudo.',
          ],
          [
            'que troque a sombra por outro pedido',
            'O mosquito é do barqueiro. Açucena quer defender a sombra, e não sabe como.',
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
