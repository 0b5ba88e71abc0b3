/*
 * Composes a lesson on hybrid theatre and exports the object or value that topic makes from it. An
 * invented play with a grandmother on video supplies the running example, from which the text
 * draws two tests: whether the story falls apart without an ingredient, and whether performers and
 * audience affect each other in the same moment. The later questions and quiz answers apply these
 * tests to other scenes. They refer back to the granddaughter, the sheet and the plug by name, so
 * the opening story can't be replaced on its own.
 */
import { callout, figure, heading, list, source, topic, vocabulary } from '#book/write.ts';

/**
 * Array order is teaching order: presence is explained through the opening call, so both mentions
 * of five hundred kilometres must agree. The shadow question depends on the callout's geometry:
 * with the lamp 2 m from the cloth, a puppet 0.5 m from the lamp casts a shadow 2 / 0.5 = 4 times
 * its size, while one against the cloth casts it at about its own size. Vocabulary terms are
 * object keys, so those with a space need quotes and a repeated term would replace the earlier
 * one. The empty activities array means this lesson supplies none.
 */
export default topic({
  id: 'b5t9',
  title: 'Teatro Híbrido',

  reading: [
    'Na quadra de uma escola de Xapuri, uma neta conversa com a avó. A neta está no palco. A avó está em Marechal Thaumaturgo, a uns quinhentos quilômetros dali, e aparece ao vivo em um lençol esticado. No meio de uma frase, a internet cai. A avó congela de boca aberta.',
    'Silêncio. A neta olha para o lençol. Olha para o público. “Minha avó sempre gostou de suspense.”',
    'A quadra cai na risada, a avó volta, e a peça continua. A fala salvadora, criada na hora, foi um **improviso**.',
    figure('09-neta-e-avo.svg', {
      alt: 'À esquerda, o palco da quadra: um lençol com o rosto da avó, a neta e um celular no tripé, diante do público. À direita, a avó na beira de um rio, com outro celular sobre um banquinho. Uma seta leva a imagem da neta até a avó; outra traz a da avó até o lençol.',
      caption: 'Siga as setas: a neta vai até a avó, e a avó vem até o lençol.',
    }),
    'Esta peça foi inventada para o livro, mas há muitas parecidas. A mistura se chama **teatro híbrido**.',

    heading('O teste da tomada'),
    'A mula é filha de um jumento com uma égua. Ela é híbrida: ninguém consegue separar nela o que é do pai e o que é da mãe.',
    'No teatro híbrido, o vídeo, a dança, a música ou a internet contam a história junto com os atores. Essa mistura de linguagens é o **hibridismo**. Para saber se a mistura pegou, tire um ingrediente, como quem puxa um fio da tomada. Se a peça continua igual, ele era enfeite. Se a história desmonta, era parte do corpo.',

    heading('Então por que não é cinema?'),
    'Porque a avó escuta as risadas. Quando você vê um filme, a atriz já foi para casa há meses. Ela nunca vai saber se você chorou. No teatro, quem faz e quem assiste estão juntos no mesmo momento, e um muda o outro.',
    'Isso se chama **presença**, e ela aguenta quinhentos quilômetros.',

    heading('Uma peça que toca no bolso'),
    'Em 2020, a pandemia fechou os teatros. O grupo Magiluth, do Recife, criou então *Tudo que coube numa VHS*, uma peça para um espectador de cada vez. O palco era o telefone dele: chegava uma ligação, uma mensagem, uma música. A pessoa ficava em casa, e a história entrava. Peças assim, que chegam por telas e telefones, são **teatro digital**.',

    heading('Misturar é antigo'),
    'A festa de Atenas já juntava canto, dança e máscara. Em Parintins, no Amazonas, os bois Caprichoso e Garantido enchem uma arena com toadas, personagens e bichos gigantes que mexem a cabeça. Novos são só alguns ingredientes.',
    vocabulary({
      Dramaturgia: 'a construção da história e das falas de uma peça.',
      Sonoplastia: 'os ruídos e as músicas que acompanham a cena.',
      Projeção: 'a imagem lançada num pano ou numa parede.',
      'Teatro musical': 'aquele em que a história avança pelas canções.',
      'Teatro interativo': 'aquele em que o público decide ou age, e muda a história.',
    }),
    'Se quiser fazer a sua mistura:',
    list(
      '**Comece pela história.** Quem está faltando na cena? Alguém que mora longe, alguém que já morreu, o rio?',
      '**Escolha um ingrediente.** Uma voz gravada, uma sombra, uma dança. Um já dá bastante trabalho.',
      '**Ensaie a falha.** Um dia a luz vai acabar no meio. O que a personagem diz no escuro?',
    ),
    callout(
      'Experimente',
      'À noite, estique um lençol, acenda uma lanterna atrás dele e ponha a mão no meio. Chegue a mão mais perto da luz: a sombra cresce até tomar o pano inteiro. Leve-a para junto do pano, e o gigante encolhe. Isso é **teatro de sombras**, e funciona também com bonecos de papelão.',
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
        text: [
          'Às oito em ponto o telefone tocou. Uma mulher disse que era minha vizinha, que o ano era 1962 e que precisava de açúcar. Eu via até o avental dela. Respondi, sem pensar, que aqui em casa só tinha rapadura. Silêncio. “Rapadura”, repetiu, devagar, e daí em diante a história inteira ficou dura e doce: o marido, a carta, o enterro. Chorei de pé na cozinha. Amanhã ela liga para outra pessoa, que talvez tenha açúcar.',
          source('Relato de uma espectadora, escrito para este livro.'),
        ],
        q: 'Não havia palco nem plateia reunida. O que fez dessa ligação teatro, e não uma gravação?',
        right: [
          'A resposta dela mudou a peça.',
          'A rapadura entrou na história porque as duas estavam ali no mesmo momento. Isso é presença.',
        ],
        wrong: [
          [
            'A história tocou quem ouvia.',
            'Um filme antigo também faz chorar, e a atriz dele nunca vai saber.',
          ],
          [
            'A imaginação fez o cenário.',
            'O avental apareceu só com a voz. No rádio gravado, isso também acontece.',
          ],
          [
            'A atriz acreditava no papel.',
            'Numa gravação, ela acreditaria igual, e pediria açúcar para sempre.',
          ],
          ['A ligação tinha hora marcada.', 'Um programa gravado também começa em ponto.'],
        ],
      },
      {
        q: 'Numa peça, o telão mostra nuvens, um violão toca na entrada, e há sombras e bonecos decorando o fundo. A briga dos irmãos, que muda tudo, é contada sem fala nem música, apenas em passos e giros. Sem qual linguagem a história desmonta?',
        right: [
          'A dança',
          'Só ela conta a briga. Por carregar parte da história, torna a peça híbrida.',
        ],
        wrong: [
          ['O vídeo', 'As nuvens podem apagar, e os irmãos brigam do mesmo jeito.'],
          ['A música', 'O violão recebe o público e se cala antes do que importa.'],
          ['As sombras', 'Poderiam ser uma personagem, mas nesta peça são decoração.'],
          ['Os bonecos', 'Parados no fundo, eles não contam nada.'],
        ],
      },
      {
        q: 'Num teatro de sombras, o Mapinguari ocupa o lençol inteiro e precisa encolher diante do público, sem sair do centro. O que faz quem segura o boneco?',
        right: [
          'Leva-o para perto do pano',
          'Longe da luz, a sombra diminui até ficar do tamanho do boneco.',
        ],
        wrong: [
          ['Leva-o para perto da luz', 'Junto da lanterna ele tapa mais luz, e a sombra cresce.'],
          ['Leva-o para perto do chão', 'A sombra desce e sai do centro, sem encolher.'],
          ['Leva-o para perto do teto', 'Assim o monstro parece voar, ainda enorme.'],
          ['Leva-o para perto da borda', 'É o jeito de tirá-lo de cena pelo lado.'],
        ],
      },
      {
        text: [
          'Em cena, uma mesa, duas cadeiras e um tabuleiro de damas. Só há um ator. Ele mexe uma pedra preta e espera. Na parede, a sombra de um braço que não é o dele mexe uma branca. O público ri. Ele perde, acusa a sombra de roubo, pede desculpas. Lá fora toca uma sanfona, bonita, que podia não tocar. Quando a luz da parede se apaga, ele serve dois cafés.',
          source('Resenha de uma peça inventada para este livro.'),
        ],
        q: 'No teatro híbrido, a mistura de linguagens ajuda a contar a história. O que a sombra faz nessa peça?',
        right: [
          'O papel de alguém que falta',
          'A sombra joga, ganha e tem a sua xícara. Sem ela, a peça seria um homem mexendo pedras.',
        ],
        wrong: [
          [
            'A decoração de um palco vazio',
            'O palco é quase vazio, mas quem enfeita é a sanfona, que podia não tocar.',
          ],
          ['A indicação de onde tudo se passa', 'Mesa e cadeiras já dizem que é uma casa.'],
          [
            'A marcação do tempo que passa',
            'Sombras servem bem para isso. Esta, porém, joga damas.',
          ],
          [
            'A explicação das regras do jogo',
            'Ela conhece as regras e ganha. O público não precisa aprendê-las.',
          ],
        ],
      },
      {
        text: [
          'O pano devia mostrar o mar. Mostrou uma tela azul com o aviso “bateria: 5%”. Eu era o capitão. O rapaz da projeção me fazia sinais desesperados com a lanterna, a plateia cochichava, uma senhora ofereceu um carregador. Olhei para o aviso e tirei o chapéu. “Marujos”, eu disse, “temos cinco por cento de vento. Remem.” Até a primeira fila remou.',
          source('Relato de um ator, escrito para este livro.'),
        ],
        q: 'Quem mistura linguagens precisa contar com a falha. Como o ator resolveu a dele?',
        right: [
          'Fez dela um fato da história.',
          'A bateria virou vento, e o barco seguiu. O improviso funciona melhor quando a personagem não sai de cena.',
        ],
        wrong: [
          [
            'Aceitou a ajuda da plateia.',
            'A senhora do carregador tentou. A plateia acabou ajudando, mas a remar.',
          ],
          [
            'Riu dela junto com o público.',
            'O público riu, ou remou. O capitão ficou sério, que é como se salva um navio.',
          ],
          ['Pulou para a cena seguinte.', 'Ele ficou bem onde estava, no meio do mar.'],
          [
            'Disfarçou-a com um belo gesto.',
            'O chapéu foi um belo gesto, mas o aviso continuou na tela, e foi lido em voz alta.',
          ],
        ],
      },
    ],
  },
});
