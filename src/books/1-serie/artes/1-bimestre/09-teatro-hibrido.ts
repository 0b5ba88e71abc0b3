import { callout, figure, heading, list, topic } from '#book/write.ts';

export default topic({
  id: 'b5t9',
  title: 'Teatro Híbrido',

  reading: [
    'Na quadra de uma escola de Xapuri, uma neta conversa com a avó. A neta está no palco. A avó está em Marechal Thaumaturgo, a uns quinhentos quilômetros dali, e aparece ao vivo em um lençol esticado. No meio de uma frase, a internet cai. A avó congela de boca aberta.',
    'Silêncio. A neta olha para o lençol. Olha para o público. “Minha avó sempre gostou de suspense.”',
    'A quadra cai na risada, a avó volta, e a peça continua.',
    figure('09-neta-e-avo.svg', {
      alt: 'À esquerda, o palco da quadra: um lençol com o rosto da avó, a neta e um celular no tripé, diante do público. À direita, a avó na beira de um rio, com outro celular sobre um banquinho. Uma seta leva a imagem da neta até a avó; outra traz a da avó até o lençol.',
      caption: 'Siga as setas: a neta vai até a avó, e a avó vem até o lençol.',
    }),
    'Esta peça foi inventada para o livro, mas há muitas parecidas. A mistura se chama **teatro híbrido**.',

    heading('O teste da tomada'),
    'A mula é filha de um jumento com uma égua. Ela é híbrida: ninguém consegue separar nela o que é do pai e o que é da mãe.',
    'No teatro híbrido, o vídeo, a dança, a música ou a internet contam a história junto com os atores. Para saber se a mistura pegou, tire um ingrediente, como quem puxa um fio da tomada. Se a peça continua igual, ele era enfeite. Se a história desmonta, era parte do corpo.',

    heading('Então por que não é cinema?'),
    'Porque a avó escuta as risadas. Quando você vê um filme, a atriz já foi para casa há meses. Ela nunca vai saber se você chorou. No teatro, quem faz e quem assiste estão juntos no mesmo momento, e um muda o outro.',
    'Isso se chama **presença**, e ela aguenta quinhentos quilômetros.',

    heading('Uma peça que toca no bolso'),
    'Em 2020, a pandemia fechou os teatros. O grupo Magiluth, do Recife, criou então *Tudo que coube numa VHS*, uma peça para um espectador de cada vez. O palco era o telefone dele: chegava uma ligação, uma mensagem, uma música. A pessoa ficava em casa, e a história entrava.',

    heading('Misturar é antigo'),
    'A festa de Atenas já juntava canto, dança e máscara. Em Parintins, no Amazonas, os bois Caprichoso e Garantido enchem uma arena com toadas, personagens e bichos gigantes que mexem a cabeça. Novos são só alguns ingredientes.',
    'Se quiser fazer a sua mistura:',
    list(
      '**Comece pela história.** Quem está faltando na cena? Alguém que mora longe, alguém que já morreu, o rio?',
      '**Escolha um ingrediente.** Uma voz gravada, uma sombra, uma dança. Um já dá bastante trabalho.',
      '**Ensaie a falha.** Um dia a luz vai acabar no meio. O que a personagem diz no escuro?',
    ),
    callout(
      'Experimente',
      'À noite, estique um lençol, acenda a lanterna do celular atrás dele e ponha a mão no meio. Chegue a mão mais perto da luz: a sombra cresce até tomar o pano inteiro. Você acaba de criar um gigante.',
    ),
  ],

  activities: [],

  questions: [
    {
      ask: 'Que história da sua família só ficaria completa se alguém aparecesse de longe?',
      hint: 'Pense em quem costuma entrar nas conversas da sua casa por áudio, por foto ou por saudade. Onde essa pessoa está, e o que só ela saberia contar? Imagine o momento exato em que o rosto ou a voz dela surge no lençol. O que estava acontecendo no palco um segundo antes?',
    },
    {
      ask: 'A luz acaba no meio da sua peça. Invente uma saída que o público pense que foi ensaiada.',
      hint: 'Primeiro decida onde a história se passa: em um barco, em um hospital, em um casamento? Em cada lugar, o escuro quer dizer uma coisa diferente. Depois conte o que ainda funciona sem luz: as vozes, os passos, os celulares da plateia. A neta do texto não pediu desculpas. Ela falou como personagem.',
    },
    {
      ask: 'Uma partida no estádio e a mesma partida pela televisão, ao vivo: nas duas há presença?',
      hint: 'Volte ao que o texto diz da presença e veja se ela tem uma ou duas metades. Depois faça um teste com a torcida: se ela gritar na arquibancada, muda alguma coisa no jogo? E se gritar no sofá? Pense também em quem assiste a uma transmissão em que pode escrever comentários e receber resposta.',
    },
    {
      ask: 'Escolha uma cena de livro, filme ou novela e acrescente um ingrediente que passe no teste da tomada.',
      hint: 'Não comece pelo efeito mais bonito. Comece pelo que a cena não consegue mostrar: um pensamento, uma lembrança, um medo. Que arte mostraria isso melhor do que uma fala? Escreva a cena em cinco linhas. Aí puxe o fio e leia de novo sem o ingrediente. Se não fizer falta, procure outro.',
    },
    {
      ask: 'Um colega diz: “Peça pelo telefone não é teatro.” O que você responde?',
      hint: 'Antes de responder, pergunte ao colega o que uma coisa precisa ter para ser teatro. Palco? Cortina? Gente no mesmo lugar? Para cada item, procure um exemplo deste livro que tenha ou que não tenha isso, a começar pela encosta de um morro em Atenas. Pode ser que você acabe concordando com ele em parte.',
    },
  ],

  quiz: {
    key: 'EABCD',
    questions: [
      {
        q: 'Em uma peça sobre um seringal, um telão mostra fotos da floresta o tempo todo. Uma noite o telão queima, a peça acontece igualzinha e ninguém sente falta. Pelo teste da tomada, o que o telão era?',
        right: [
          'Um enfeite, porque a história andou sem ele.',
          'Puxado o fio, nada desmontou. O telão podia ser bonito, mas não contava a história.',
        ],
        wrong: [
          [
            'Uma parte da mistura, porque havia vídeo e ator.',
            'Pôr dois ingredientes lado a lado ainda não é misturar. Na mula, ninguém separa um do outro.',
          ],
          [
            'Um erro, porque vídeo não combina com teatro.',
            'Em Xapuri o vídeo era a avó inteira, e sem ela não haveria conversa. Tudo depende do que ele faz na peça.',
          ],
          [
            'Uma personagem, porque não saía de cena.',
            'Uma cadeira também fica em cena o tempo todo. Personagem faz falta quando some.',
          ],
          [
            'Um ingrediente novo, porque usava eletricidade.',
            'O teste não pergunta se é novo nem se é elétrico. Pergunta se a peça precisa dele.',
          ],
        ],
      },
      {
        q: 'A avó apareceu em uma tela, como uma atriz de cinema. Mesmo assim, o texto diz que aquilo era teatro. O que a cena da avó tem e um filme não tem?',
        right: [
          'Atriz e público juntos no mesmo momento.',
          'A avó ouvia as risadas e podia responder a elas. Um filme segue igual, com ou sem riso.',
        ],
        wrong: [
          [
            'Atriz e público juntos no mesmo lugar.',
            'Havia quinhentos quilômetros entre a avó e a quadra. O que as duas pontas dividiam era o tempo.',
          ],
          [
            'Uma história triste, com final de verdade.',
            'O cinema também sabe ser triste, e esta peça fazia rir. A diferença está em outra parte.',
          ],
          [
            'Uma imagem grande, projetada em um pano.',
            'Todo cinema tem uma dessas. Se fosse isso, a avó teria virado filme.',
          ],
          [
            'Um texto decorado, com falas ensaiadas.',
            'Atores de cinema também decoram. E a melhor fala da noite nem estava no papel.',
          ],
        ],
      },
      {
        q: 'A internet caiu, a avó congelou de boca aberta, e a neta disse: “Minha avó sempre gostou de suspense.” O público riu. O que essa fala fez com a falha?',
        right: [
          'Transformou o problema em parte da história.',
          'Dita pela personagem, a falha ganhou um motivo dentro da peça. Por isso o texto aconselha a ensaiar o imprevisto.',
        ],
        wrong: [
          [
            'Escondeu o problema para que ninguém o notasse.',
            'Todo mundo viu a avó congelada. A neta olhou para ela de propósito, junto com o público.',
          ],
          [
            'Avisou a escola de que era preciso trocar a internet.',
            'Seria um recado justo, mas interromperia a peça. A neta continuou a ser neta.',
          ],
          [
            'Encerrou a peça antes da hora com uma piada.',
            'A piada segurou a cena até a avó voltar. Depois disso a peça continuou.',
          ],
          [
            'Mostrou que a conversa toda era uma gravação.',
            'Uma gravação não cai junto com a internet. A avó congelou porque estava ali, ao vivo.',
          ],
        ],
      },
      {
        q: 'Em 2020, com os teatros fechados, o grupo Magiluth apresentou Tudo que coube numa VHS a um espectador de cada vez. Como essa pessoa assistia à peça?',
        right: [
          'Em casa, pelo que chegava ao telefone.',
          'Ligação, mensagem, música: cada coisa trazia um pedaço da história.',
        ],
        wrong: [
          [
            'Em casa, com uma fita que vinha pelo correio.',
            'VHS é mesmo um tipo antigo de fita, e o título engana. O palco era o telefone.',
          ],
          [
            'No teatro, sozinha no meio da plateia vazia.',
            'Os teatros estavam fechados. Foi por isso que a peça precisou de outro lugar.',
          ],
          [
            'Na rua, olhando os atores por uma janela.',
            'Ninguém precisava sair. A pessoa ficava em casa, e a história ia até ela.',
          ],
          [
            'Na televisão, junto com o resto do país.',
            'Na televisão seriam milhões ao mesmo tempo. Ali era uma pessoa por vez.',
          ],
        ],
      },
      {
        q: 'O texto aproxima três misturas: a festa de Atenas, os bois de Parintins e a peça do lençol em Xapuri. Que ideia aparece quando elas ficam lado a lado?',
        right: [
          'Os ingredientes mudam, e o gosto de misturar é antigo.',
          'Máscara, toada, internet: cada tempo põe na panela o que tem em casa.',
        ],
        wrong: [
          [
            'O teatro melhorou muito depois que a internet chegou.',
            'O texto não dá nota. Ele mostra gente de várias épocas fazendo uma coisa parecida.',
          ],
          [
            'Os bois de Parintins copiaram a festa dos gregos antigos.',
            'Os bois nasceram aqui, da nossa gente. Duas festas podem se parecer sem que uma copie a outra.',
          ],
          [
            'Uma boa mistura precisa de uma plateia enorme em volta.',
            'Parintins enche uma arena, e o Magiluth fez uma peça para uma pessoa só.',
          ],
          [
            'O teatro puro, sem mistura nenhuma, veio antes de todos.',
            'Na festa de Atenas, uma das mais antigas do livro, já havia canto, dança e máscara.',
          ],
        ],
      },
    ],
  },
});
