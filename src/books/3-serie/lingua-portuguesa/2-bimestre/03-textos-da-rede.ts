/*
 * Builds one Portuguese lesson, on how memes, cartoons, threads and podcasts lose meaning once cut
 * from their source, as a single object passed to `topic` and exported as the default. The helpers
 * from `write.ts` wrap the pieces that are not plain paragraphs, while bare strings carry the
 * running text. The reading introduces the terms (remix, multimodality, decontextualised content,
 * deepfake, bubble) that the quizzes then use as answers and distractors, so renaming or dropping
 * a term there leaves a question without its ground. The module keeps no state and has no logic of
 * its own: the order of the arrays is the order of the lesson.
 */
import { callout, figure, heading, quiz, source, table, topic, verse } from '#book/write.ts';

/**
 * `quiz.key` has ten letters for ten questions and pairs with them by position: the fourth letter,
 * D, falls to the thread question. Moving, adding or removing a question means editing the key
 * too. One `right` plus four `wrong` entries give five alternatives, matching the range A to E;
 * the mini quiz has three wrong ones and no key. Explanations cite content, never letters, so
 * letters can change without rewriting them. Some wording depends on order or amounts: “essa
 * última linha” needs the podcast row last in the table, and the 80% matches eight smiling faces
 * out of ten, or four pupils out of five.
 */
export default topic({
  id: 's03',
  title: 'Textos da rede',
  skills: ['EM13LP50'],

  reading: [
    '“URGENTE!!! Lobo solto no hospital. Olhem a foto! Avisem as mães!”',
    'Macário recebeu isso em Teresina, às dez para as cinco da manhã. Olhou a foto com calma. Conhecia o paciente desde os quatro anos de idade.',

    heading('O texto que vem atrás'),
    figure('03-lobo.svg', {
      alt: 'Três quadros. No primeiro, um lobo de touca está deitado numa cama, e se lê “Que dentes grandes!”. No segundo, quem está na cama, com a mesma touca, é uma folha de prova: “É só um testinho!”. No terceiro volta o lobo do primeiro, com outra frase: “Lobo solto no hospital!”.',
      caption: 'A mesma cama em três viagens.',
    }),
    'A primeira imagem ilustrava um conto que você sabe de cor. Na segunda, alguém pôs uma prova no lugar do lobo. Pegar uma coisa pronta e trocar uma peça é fazer um **remix**, e dele nasceu o **meme**. A frase e o desenho repartem o trabalho, e a isso se chama **multimodalidade**: tape um dos dois, e a graça vai embora.',
    'Mas falta contar uma terceira peça, que não está na tela. É a história da vovó. O meme a chama, e o leitor a traz de casa. Na terceira viagem, a imagem partiu sem ela. Sobrou um lobo numa cama, muito bem agasalhado.',

    heading('O que cai no caminho'),
    table(
      ['Texto', 'É preciso saber', 'O que costuma cair'],
      ['Meme', 'que história ele cita', 'a piada'],
      ['Charge de jornal', 'o que houve naqueles dias', 'a data e a assinatura'],
      ['**Fio**, uma fila de postagens', 'o que veio antes', 'o “mas” da postagem seguinte'],
      ['Infográfico', 'quem contou, e quantos', 'a letra miúda'],
      ['Artigo de opinião', 'que é opinião', 'o aviso no alto da página'],
      ['Podcast', 'o que só quem gravou viu', 'o “olha só isto!”'],
    ),
    'O roteiro de um podcast existe para que essa última linha não aconteça. Nele se anota o que dizer, que som entra e o que é preciso descrever para quem não está na sala.',

    heading('O caminho de volta'),
    'O desenho do lobo era legítimo. A legenda é que mentia. Isso é **conteúdo descontextualizado**: coisa verdadeira fora do lugar. Existem ainda o texto inventado do começo ao fim, a sátira levada a sério e o **deepfake**, em que um programa fabrica a voz ou o rosto de alguém. Para este último, olhar bem já não basta.',
    'Checar é fazer a viagem ao contrário: **onde isto apareceu pela primeira vez, e ao lado de quê?**',
    'Há um lugar em que ninguém faz essa pergunta. Na **bolha**, todos viram as mesmas coisas, e o texto de trás nunca falta. Parece que o mundo inteiro entende. O susto vem quando a piada sai pela porta.',
    'Macário respondeu ao grupo: “Procurem também uma menina de capuz. Foi vista com uma cesta.” Doze pessoas repassaram o aviso.',
    callout(
      'Duas legendas',
      'Escolha uma gravura do seu livro de História. Escreva para ela uma legenda verdadeira e outra que assuste. O que você precisou esconder para a segunda funcionar?',
    ),
  ],

  activities: [
    quiz('mini-s03', {
      title: 'Mini quiz: que livro vem atrás?',
      questions: [
        {
          text: [
            '“Segui um rapaz de colete que dizia estar atrasado. Caí num buraco da rua. Ainda não cheguei ao fundo.”',
            source('Postagem escrita para este livro.'),
          ],
          q: 'Para rir dessa queixa, o leitor precisa conhecer',
          right: [
            'Alice no País das Maravilhas',
            'O coelho de colete, a pressa e a queda comprida vêm do livro de Lewis Carroll. Do lado de cá, só o buraco é da prefeitura.',
          ],
          wrong: [['Peter Pan'], ['O Mágico de Oz'], ['A Volta ao Mundo em Oitenta Dias']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Pense numa frase que só faz rir a sua turma. De quantas linhas de explicação um desconhecido precisaria?',
      hint: 'Num time de vôlei, bastava alguém dizer “cuidado com o pudim” para o treino parar. A explicação pedia uma festa, um tênis e um degrau. Escreva a sua em ordem: quem, onde, o que houve. Depois de explicada, ela ainda tem graça? O que a explicação não consegue levar?',
    },
    {
      ask: 'Escreva o começo de um podcast sobre um objeto que está à sua frente. Quem ouve não pode vê-lo, e você não pode dizer o nome dele.',
      hint: 'Sobre um abacaxi, alguém começou assim: “Ele usa coroa, mas espeta quem o cumprimenta.” Anote na margem os sons que o objeto faz quando cai, abre ou raspa. Leia o roteiro a alguém de olhos fechados. Em que linha a pessoa adivinhou?',
    },
  ],

  quiz: {
    id: 'quiz-s03',
    key: 'EDCDABEACB',
    questions: [
      {
        text: [
          '**VENDO** par de tênis de corrida, quase novo. Campeão em seis bosques. No sétimo, foi tirado do pé para um cochilo, a dez metros da chegada. Motivo da venda: vergonha. Não troco por casco e não respondo a perguntas sobre a velocidade da vizinha.',
          source('Postagem escrita para este livro.'),
        ],
        q: 'O texto conhecido que está por trás dessa postagem é',
        right: [
          'uma fábula',
          'A lebre dormiu perto da chegada, e a tartaruga passou. O anúncio é a versão de quem perdeu.',
        ],
        wrong: [
          ['um conto de fadas', 'Há bosque e sapato, como em tantos contos. Mas aqui se corre.'],
          ['uma notícia', 'Campeões viram notícia, só que poucos concorrem com um casco.'],
          ['uma canção', 'O cochilo é o único que pede música.'],
          [
            'um provérbio',
            'A história tem uma moral que virou ditado. O que o anúncio cita são as cenas dela.',
          ],
        ],
      },
      {
        text: [
          'Na foto, prateleiras vazias e uma senhora de mãos na cintura. Na legenda: “Começou a falta de comida em Niterói. Corra!” Moema viu e reconheceu a senhora, que é sua tia. Reconheceu também as prateleiras: ela mesma ajudou a esvaziá-las em maio, quando o mercadinho mudou para o outro lado da rua. Da mudança, ninguém fez foto. Tinha comida demais na calçada.',
          source('Caso inventado para este livro.'),
        ],
        q: 'A postagem que Moema viu é um caso de',
        right: [
          'conteúdo descontextualizado',
          'A foto é verdadeira e mostra uma mudança. A legenda a levou para outra história.',
        ],
        wrong: [
          ['deepfake', 'Nenhum programa mexeu na tia, nem nas prateleiras.'],
          ['sátira levada a sério', 'Quem escreveu “Corra!” não estava brincando com ninguém.'],
          [
            'opinião com cara de notícia',
            'A legenda afirma um fato, que se pode desmentir indo ao mercado.',
          ],
          ['conteúdo inventado por inteiro', 'A falta de comida é inventada. A imagem, não.'],
        ],
      },
      {
        text: [
          '**VOCÊ GOSTA DE ESTUDAR ÀS CINCO DA MANHÃ?**',
          '🙂🙂🙂🙂🙂🙂🙂🙂☹️☹️',
          'Sim: 80%. Não: 20%.',
          'Perguntado por Macário na porta do cursinho, em 4 de maio, antes do café.',
          source('Infográfico inventado para este livro.'),
        ],
        q: 'Antes de acreditar nesses 80%, o leitor ainda precisa saber',
        right: [
          'quantos responderam',
          'Oito em dez, ou oitocentos em mil? Com cinco alunos, quatro já dariam 80%.',
        ],
        wrong: [
          ['quem fez a pesquisa', 'Foi Macário, que assina embaixo.'],
          ['quando se perguntou', 'Em 4 de maio, e até com a hora do café.'],
          [
            'onde se perguntou',
            'Na porta do cursinho. Quem detesta acordar cedo talvez nem tenha chegado.',
          ],
          ['o que se perguntou', 'A pergunta está no alto, em letras enormes.'],
        ],
      },
      {
        text: [
          '**1/4** Vocês querem saber por que fiquei de pé no ensaio de ontem. É uma história de família.',
          '**2/4** Meu tio Altamiro, que nunca soprou nem vela de bolo, ensina o seguinte:',
          '**3/4** Mulher não tem fôlego para a tuba. Na segunda música, já está pedindo cadeira.',
          '**4/4** Toquei três horas. A cadeira, quem pediu foi ele.',
          source('Fio escrito para este livro.'),
        ],
        q: 'Alguém copiou só a postagem 3. Quem a recebe deixa de saber',
        right: [
          'de quem é a opinião',
          'Sozinha, a frase parece ser de quem a publicou. No fio, ela é do tio, que perde a discussão.',
        ],
        wrong: [
          ['de que instrumento se fala', 'A tuba está na própria postagem 3.'],
          [
            'a que público o fio se dirige',
            'O “vocês” da primeira postagem é qualquer leitor, e continua sendo.',
          ],
          [
            'em que dia foi o ensaio',
            'O “ontem” também se perde. Só que ele não vira a frase do avesso.',
          ],
          [
            'de quanto tempo foi o ensaio',
            'As três horas respondem ao tio. Antes, é preciso saber que ele falou.',
          ],
        ],
      },
      {
        text: [
          'Há um ano, só me aparecem vídeos de gente que cria abelhas sem ferrão. Comento, e respondem outros criadores. Ontem, na cadeira do dentista, jurei que metade do Brasil tem uma colmeia na varanda. Ele parou o motor. A moça da recepção veio ver quem era. Um menino, na sala de espera, perguntou o que era colmeia.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O engano de quem conta essa história foi causado por',
        right: [
          'uma bolha',
          'De tanto ver o mesmo assunto e a mesma gente, ele tomou a varanda dos criadores pela do Brasil.',
        ],
        wrong: [
          ['um remix', 'Ninguém trocou nenhuma peça dos vídeos.'],
          ['um deepfake', 'As abelhas são verdadeiras, e os criadores, também.'],
          ['um fio interrompido', 'Ele viu os vídeos inteiros. Talvez inteiros até demais.'],
          ['uma sátira', 'Riram dele no dentista. Nos vídeos, falava-se sério.'],
        ],
      },
      {
        q: 'Uma charge sai no jornal de domingo. Na quinta, circula recortada, como se fosse um meme. O que costuma ficar para trás no recorte?',
        right: [
          'a assinatura',
          'No jornal, a charge tem autor e data. O meme roda sem dono, e cada um o muda um pouco.',
        ],
        wrong: [
          ['o exagero', 'Ele está no traço, e viaja junto.'],
          [
            'o humor',
            'Pode diminuir, se a notícia já foi esquecida. Em quatro dias, ainda há quem ria.',
          ],
          ['a provocação', 'Ela segue no desenho, agora sem ninguém que responda por ela.'],
          ['a imagem', 'É justamente o que a tesoura salva.'],
        ],
      },
      {
        text: [
          '**Som:** porta que range. **Jordana:** Boa noite! Aqui é Jordana, e este é o *Bicho em Casa*.',
          '**Jordana:** Hoje, Melquíades trouxe um besouro num pote. Mostre aí.',
          '**Melquíades:** Olhe este lado. Agora, este! **Jordana:** Não acredito! Parece outro!',
          '**Jordana:** Por hoje é só. Quinta-feira tem lagartixa.',
          source('Roteiro de podcast escrito para este livro.'),
        ],
        q: 'O que esse roteiro esqueceu de dar a quem ouve?',
        right: [
          'uma descrição do que se vê',
          'Um lado, outro lado, e o ouvinte no escuro. De que cor era o besouro?',
        ],
        wrong: [
          ['o nome de quem fala', 'Jordana se apresenta e apresenta Melquíades.'],
          ['o assunto do dia', 'É um besouro, e vem até com pote.'],
          ['um som que abra o programa', 'A porta que range cuida disso.'],
          ['um convite para voltar', 'Lagartixa, na quinta-feira.'],
        ],
      },
      {
        text: [
          'O vídeo tem nove segundos. Nele, o técnico Valdemar diz: “Perdemos porque eu quis.” É a voz dele, e ele não nega a frase. Quatro jornais publicaram o mesmo corte, com a data e o nome do estádio. Só que a gravação começa no meio de um gesto e termina quando alguém vai abrir a boca para rir.',
          source('Caso inventado para este livro.'),
        ],
        q: 'Para saber o que Valdemar quis dizer, o melhor passo seria',
        right: [
          'achar a gravação completa',
          'O que falta está antes do gesto e depois da risada. Talvez fosse uma piada.',
        ],
        wrong: [
          [
            'testar se a voz é falsa',
            'Seria o passo contra um deepfake. Ele próprio confirma a frase.',
          ],
          [
            'comparar com outro jornal',
            'Quatro jornais repetiram o mesmo corte. Um quinto faria igual.',
          ],
          ['conferir o dia do jogo', 'A data e o estádio já acompanham o vídeo.'],
          ['medir a reação da torcida', 'Ela viu os mesmos nove segundos que todo mundo.'],
        ],
      },
      {
        text: [
          verse(
            'Boatinho, quando nasce,',
            'Se esparrama pelo chão.',
            'A verdade, quando chega,',
            'Ainda amarra o cordão.',
          ),
          source('Remix da quadrinha da batatinha, escrito para este livro.'),
        ],
        q: 'O remix usa a quadrinha infantil para',
        right: [
          'comparar duas velocidades',
          'O boato se espalha como a rama da batata, enquanto a verdade ainda calça o sapato.',
        ],
        wrong: [
          [
            'ensinar um modo de checar',
            'A verdade chega, mas os versos não contam por que caminho.',
          ],
          ['acusar quem espalha mentiras', 'O boato parece andar sozinho. Nenhum culpado aparece.'],
          [
            'lembrar o tempo da infância',
            'A quadrinha traz a lembrança, e o remix a gasta com outro assunto.',
          ],
          ['defender a poesia popular', 'Ela é usada com carinho. Defesa, ninguém fez.'],
        ],
      },
      {
        text: [
          '**No jornal:** OPINIÃO. *Fernanda Sales escreve às quintas.* A feira acabou. Para mim, ao menos, que ia lá pelo pastel da Libânia e encontrei no lugar uma loja de capinhas.',
          '**No grupo da rua:** Deu no jornal: A FEIRA ACABOU!',
          source('Textos inventados para este livro.'),
        ],
        q: 'O que era o texto, antes de chegar ao grupo da rua?',
        right: [
          'uma opinião',
          'O aviso no alto, a coluna das quintas e o “para mim” ficaram no jornal. No grupo, virou notícia.',
        ],
        wrong: [
          ['uma notícia', 'Foi no que o grupo o transformou, ao cortar o começo.'],
          ['uma denúncia', 'Trocar pastel por capinha entristece, mas não é crime.'],
          ['uma propaganda', 'O pastel sai elogiado, e já nem está à venda.'],
          [
            'uma sátira',
            'O exagero tem graça. Ainda assim, ela fala de uma falta que sente mesmo.',
          ],
        ],
      },
    ],
  },
});
