/*
 * Assembles a lesson on theatre games and improvisation as one nested literal, passes it to
 * `topic` and exports the result, all at module load. Reading entries are kept in teaching order,
 * with plain strings for paragraphs and dialogue lines and helper calls for headings, lists, the
 * figure and the callout. Terms defined there, such as foco, instrução, proposta, bloqueio and
 * curinga, are then practised in the activities and tested in the quiz, where they also serve as
 * wrong options for one another. Redefining a term in the reading thus affects both the right
 * answers and the explanations that rule the others out.
 */
import { callout, figure, heading, list, memory, source, topic } from '#book/write.ts';
import { reflection, selects, statements } from './pieces.ts';

/**
 * In `selects`, the second value of each item has to repeat an entry of `choices` exactly,
 * capitals, hyphen and accent included: `Teatro-Fórum` there, though the quiz writes
 * `Teatro-fórum`. `{answer}` and `{total}` must stay literal, since normal quotes do not
 * interpolate. Quiz options are pairs of label and explanation, with `right` held apart from the
 * four in `wrong`; explanations name no option letter, so they hold in whatever order options
 * appear. Many quote their passage: “já houve seis” relies on “Foram seis tentativas”, so edit
 * both together. The key's ten letters match the ten questions; adding, dropping or moving a
 * question means updating it too.
 */
export default topic({
  id: 'c03',
  title: 'Jogos Teatrais e Improvisação',
  skills: ['EM13LGG501'],

  reading: [
    'Segure uma corda. Não há corda nenhuma aí, eu sei. Segure assim mesmo. É grossa? Está molhada? Agora alguém puxa do outro lado.',
    'Se os seus ombros mudaram, você já está jogando.',
    'Quem inventou esse jogo foi Viola Spolin, em Chicago, nos Estados Unidos. Por volta de 1940, ela ensinava teatro a filhos de imigrantes, cada um com uma língua em casa. Texto decorado não ia longe. Então ela dava à turma um problema, que só se resolvia com o corpo: fazer uma corda existir. Chamou isso de **jogo teatral**. O livro dela, *Improvisação para o teatro*, é de 1963 e chegou às escolas do mundo todo.',

    heading('As peças do jogo'),
    'Antes de começar, combina-se **quem, onde e o quê**: dois pescadores, num barco, consertam o motor. O resto se descobre.',
    list(
      '**Foco** é a única coisa de que o jogador não desgruda. No cabo de guerra, a corda. Quem cuida dela esquece de ter vergonha.',
      '**Instrução** é a voz de fora, com o jogo andando: “Sinta o peso!” O jogador ouve e continua.',
      '**Avaliação** vem depois. A pergunta não é quem foi melhor. É se deu para ver a corda.',
    ),
    'Um ator diz “que frio!”, e a plateia acredita por educação. Outro não diz nada: tenta abotoar o casaco com os dedos duros. **Mostrar** chega antes de contar.',

    heading('Sim, e…'),
    '— Doutora, meu peixe está com febre.',
    '— Isso aí é um sapato.',
    'Acabou a cena. O que um ator oferece ao outro é uma **proposta**. Negar o mundo que ele acabou de criar é um **bloqueio**. Tente de novo:',
    '— Doutora, meu peixe está com febre.',
    '— E o senhor o trouxe sem cobertor?',
    'Ela disse sim ao peixe e pôs mais uma coisa em cima. Os improvisadores chamam isso de “sim, e”. A personagem pode até brigar com o dono do peixe. O que a atriz não faz é apagar o peixe.',

    heading('Três estátuas'),
    'Você já conhece o Teatro do Oprimido, de Augusto Boal: o jornal que vira cena, o teatro invisível, o legislativo, de que a plateia sai com uma proposta de lei. Aqui vão dois deles por dentro.',
    'No **teatro-imagem**, o grupo monta com os corpos uma situação injusta, sem falar. É a **imagem real**. Depois monta a **imagem ideal**, como deveria ser. O trabalho está na do meio, a **imagem de transição**: quem se mexe primeiro?',
    figure('03-tres-imagens.svg', {
      alt: 'Três quadros. Real: uma moça lava uma pilha de pratos, e dois rapazes continuam à mesa. Transição: um deles se levantou e estende um prato; o outro olha. Ideal: os três na pia, um lava, outro enxuga, outro guarda.',
      caption: 'Da primeira à última há um caminho, e ele começa com uma pessoa de pé.',
    }),
    'No **teatro-fórum**, a cena é apresentada até acabar mal. Então recomeça, e qualquer pessoa da plateia pode gritar “Pare!”, tomar o lugar de quem sofre a injustiça e tentar outra saída. Quem conduz é o **curinga**. Ele explica, pergunta, ajuda a subir, e não diz qual é a resposta. Trocar o vilão por um anjo não vale: é mágica, e na segunda-feira ela não funciona.',
    callout(
      'De pé ou sentado',
      'Fique de frente para um colega. Um se mexe bem devagar, o outro é o espelho. Serve com o corpo todo, só com as mãos ou só com o rosto. Troquem. Depois de um tempo, tentem que ninguém conduza. Quando alguém de fora não souber dizer quem começou, o jogo deu certo.',
    ),
  ],

  activities: [
    selects('c03', {
      title: 'Que técnica é esta?',
      instruction: 'Leia cada descrição e escolha a técnica.',
      choose: 'selecione a técnica',
      choices: ['Teatro-Fórum', 'Teatro-Imagem', 'Jogo de Spolin'],
      items: [
        [
          'Em silêncio, cinco pessoas viram estátuas da hora do almoço. Depois, da hora do almoço que gostariam de ter: ___',
          'Teatro-Imagem',
        ],
        [
          'O patrão desconta um prato que já estava quebrado. Uma senhora da plateia grita “Pare!” e entra no lugar da cozinheira: ___',
          'Teatro-Fórum',
        ],
        [
          'Dois times puxam uma corda que não existe, e alguém avisa de fora: “Ela está escorregando!”: ___',
          'Jogo de Spolin',
        ],
        [
          'Uma aluna ajeita o queixo e os ombros de um colega, até ele parecer alguém que espera uma notícia: ___',
          'Teatro-Imagem',
        ],
        [
          'Frente a frente, dois colegas se espelham, cada vez mais devagar, até ninguém saber quem conduz: ___',
          'Jogo de Spolin',
        ],
      ],
      right: '✅ Correto! A técnica correspondente é {answer}.',
      wrong:
        '❌ Ainda não. Releia a descrição e pense no uso do corpo, do público e da improvisação.',
    }),
    memory('c03', {
      title: 'Caixa de jogos',
      symbol: '🎭',
      pairs: [
        ['Foco', 'Aquilo de que o jogador não desgruda'],
        ['Instrução', 'Voz de fora, com o jogo andando'],
        ['Avaliação', 'Conversa: deu para ver a corda?'],
        ['Bloqueio', 'Apaga o que o parceiro criou'],
        ['Curinga', 'Conduz o fórum sem dar a resposta'],
        ['Viola Spolin', 'Fez do problema um jogo'],
      ],
      words: { done: '🎭 Fim de jogo, {total} pares. A corda continua aí.' },
    }),
    statements(
      'c03',
      [
        'Na aula de Spolin, a instrução é dada sem interromper o jogo.',
        true,
        'Verdadeiro. O jogador escuta e segue. Parar para ouvir tiraria os olhos dele do foco.',
      ],
      [
        'Aceitar uma proposta é fazer a personagem concordar com tudo.',
        false,
        'Falso. A personagem pode discordar aos berros. A atriz é que não nega o mundo que o colega criou.',
      ],
      [
        'No teatro-fórum, o curinga não diz qual foi a melhor saída.',
        true,
        'Verdadeiro. Ele pergunta à plateia. Quem vai viver a situação é que precisa escolher.',
      ],
      [
        'A imagem de transição mostra o começo de uma mudança.',
        true,
        'Verdadeiro. Ela fica entre a real e a ideal e obriga o grupo a decidir quem se mexe primeiro.',
      ],
      [
        'Quem improvisa entra em cena sem ter combinado nada.',
        false,
        'Falso. Costuma-se combinar quem, onde e o quê. O que acontece a partir daí é que ninguém sabe.',
      ],
    ),
    reflection(
      'c03',
      'Se você pudesse gritar “Pare!” numa cena da cidade, de um filme ou de um livro, qual seria? E depois?',
      'Na hora em que a loja fecha a porta na cara de…',
    ),
  ],

  questions: [
    {
      ask: 'Faça existir um objeto que não está na sala. Descreva os seus gestos em cinco linhas, sem dizer o nome dele.',
      hint: 'Escolha uma coisa com peso, temperatura ou vontade própria: um balde cheio até a borda, um gato que não quer colo. Antes de escrever, segure-a de verdade no ar e repare nas mãos. Leia as cinco linhas a alguém. Se a pessoa errar, não é ela que errou: falta um gesto.',
    },
    {
      ask: 'Uma atriz diz: “Estou com tanto sono!” Tire a fala dela e deixe o sono.',
      hint: 'Treine com a pressa. Quem tem pressa não diz: calça o sapato andando, responde antes da pergunta, aperta o botão do elevador três vezes. Nenhum desses gestos é “fazer cara de pressa”. Procure para o sono um gesto assim, que atrapalhe a personagem no que ela queria fazer.',
    },
    {
      ask: 'Continue três vezes com “sim, e…”: “A diretora chegou à escola montada numa anta.”',
      hint: 'Dizer sim é levar a frase a sério. Se choveu farinha na cidade, alguém abre o guarda-chuva, alguém busca a peneira, e o prefeito cobra imposto. Repare que nenhuma dessas ideias é genial: cada uma só acredita na anterior. A graça vem da soma. E cuidado com o “mas”, que adora entrar disfarçado.',
    },
    {
      ask: 'Escolha uma injustiça pequena, dessas de todo dia, e desenhe as três imagens: real, de transição e ideal.',
      hint: 'Palitos bastam. O que importa é quem está alto, quem está perto, para onde cada um olha. Numa fila furada, por exemplo, a imagem ideal é fácil. Na de transição alguém precisa fazer a primeira coisa, e ela é menor do que se pensa: às vezes é só virar a cabeça.',
    },
    {
      ask: 'No fórum, não vale trocar o vilão por um anjo. O que se perderia?',
      hint: 'Imagine um treino de goleiro em que o atacante, com pena, chuta sempre para fora. Todos saem contentes. E no domingo? Pense no que cada pessoa da plateia veio buscar naquela sessão, e em quem ela vai encontrar no caminho de casa.',
    },
    {
      ask: 'Um bom improvisador precisa ser engraçado?',
      hint: 'Lembre-se de alguém que faz todo mundo rir e de alguém com quem é fácil conversar. Pode ser a mesma pessoa, mas nem sempre é. Com qual das duas você entraria numa cena sem saber o final? Repare no que ela faz enquanto o outro está falando.',
    },
    {
      ask: 'Escreva uma conversa de balcão que trava na terceira fala. Depois reescreva a terceira e deixe a conversa andar.',
      hint: 'Um exemplo de outra porta: “Tem pão?” “Tem.” “Está fresco?” “Pão é pão.” A última fala fecha tudo, e nem é mal-educada. Com “saiu às seis, e o padeiro estava cantando”, o freguês já tem três coisas a perguntar. O que a sua terceira fala pode pôr em cima do balcão?',
    },
  ],

  quiz: {
    id: 'quiz-c03',
    key: 'CBEADCBEAD',
    questions: [
      {
        text: [
          '— Quatro pessoas e um vidro enorme. O jogo é não deixar o vidro cair.',
          '(*Os quatro erguem os braços e atravessam a sala.*)',
          '— Adamor, o seu canto está mais baixo!',
          '(*Adamor sobe as mãos. O vidro se endireita.*)',
          '— Pronto. Alguém aí viu o reflexo?',
          source('Aula escrita para este livro.'),
        ],
        q: 'Num jogo de Spolin, a frase dita a Adamor é um exemplo de',
        right: [
          'instrução',
          'Vem de fora, no meio do jogo, e ele obedece sem parar. A instrução traz o jogador de volta ao foco.',
        ],
        wrong: [
          [
            'foco',
            'O foco foi dado na primeira fala: não deixar o vidro cair. A frase a Adamor cuida para que ele não o perca.',
          ],
          [
            'avaliação',
            'Essa começa com “Alguém aí viu o reflexo?”, quando o vidro já está no chão da imaginação.',
          ],
          [
            'proposta',
            'Proposta é o que um jogador oferece ao outro em cena. Quem fala aqui está fora dela.',
          ],
          [
            'bloqueio',
            'Bloquear seria negar o vidro. A frase faz o contrário: enxerga até que ele está torto.',
          ],
        ],
      },
      {
        text: [
          '— Capitão, entrou um bode no submarino!',
          '— Entrou.',
          '— Ele está comendo o mapa!',
          '— Está mesmo.',
          '(*Pausa. O marinheiro olha para o bode, à procura de ajuda.*)',
          source('Cena escrita para este livro.'),
        ],
        q: 'Do ponto de vista da improvisação, o ator que faz o capitão',
        right: [
          'aceita as propostas e para nelas',
          'Ele diz sim ao bode e ao mapa. Falta o “e”: alguma coisa em cima, para o marinheiro não carregar a cena sozinho.',
        ],
        wrong: [
          [
            'aceita as propostas e cria outras',
            'O sim está lá. De novo, porém, o capitão não traz nada: nem um balde, nem uma ordem.',
          ],
          [
            'nega as propostas do colega',
            'Isso seria “não há bode nenhum”. Ele concorda, até depressa demais.',
          ],
          [
            'troca as propostas por uma piada',
            'A situação é engraçada, mas quem a inventou foi o marinheiro. O capitão não brinca com ela.',
          ],
          [
            'devolve as propostas em perguntas',
            'Perguntar também deixaria o trabalho para o outro. Só que ele nem pergunta.',
          ],
        ],
      },
      {
        text: [
          figure('03-quiz-maos.svg', {
            alt: 'Dois quadros com as mesmas três pessoas, nos mesmos lugares: uma sentada no chão, entre duas de pé que esticam o braço para ela. No quadro “real”, as duas apontam o dedo. No quadro “ideal”, as duas oferecem a mão aberta.',
          }),
        ],
        q: 'Num exercício de teatro-imagem, o que o grupo mudou da imagem real para a ideal?',
        right: [
          'O gesto das mãos',
          'O dedo que acusava virou mão estendida. No teatro-imagem, um detalhe do corpo muda a relação inteira.',
        ],
        wrong: [
          [
            'A direção dos olhares',
            'As duas pessoas de pé olham para a que está sentada, nos dois quadros.',
          ],
          [
            'A distância entre os corpos',
            'Seria um bom caminho: chegar mais perto. Aqui ninguém saiu do lugar.',
          ],
          [
            'A altura dos corpos',
            'Quem estava no chão continua no chão. Levantar-se talvez seja a imagem seguinte.',
          ],
          [
            'O número de pessoas',
            'São três antes e três depois. A ajuda veio de quem já estava ali.',
          ],
        ],
      },
      {
        text: [
          'Na primeira rodada, Rosalva ficou à frente, e Zenilda fez a vendedora enganada. Na segunda, trocaram. Zenilda lembrou a regra, perguntou à plateia onde a história podia tomar outro rumo e, quando um senhor se levantou, ofereceu-lhe o braço até o palco.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Na segunda rodada desse teatro-fórum, Zenilda ocupou o lugar de quem',
        right: [
          'conduz a sessão',
          'Lembrar a regra, perguntar e ajudar a subir é trabalho do curinga. A resposta ele deixa para a plateia.',
        ],
        wrong: [
          [
            'sofre a injustiça',
            'Esse foi o papel dela na primeira rodada. Na segunda, a vendedora é Rosalva.',
          ],
          [
            'comete a injustiça',
            'Alguém enganou a vendedora, e o relato não diz quem fez esse papel.',
          ],
          [
            'assiste à cena',
            'Da plateia veio o senhor que se levantou. Zenilda estava de frente para ele.',
          ],
          [
            'defende a vítima',
            'Quem vai tentar uma saída é o senhor. Dar o braço a ele não é entrar na história.',
          ],
        ],
      },
      {
        text: [
          'Entraram quatro, um atrás do outro, de pescoço dobrado. A primeira passou a mão no rosto e a limpou na calça. Punham um pé bem na frente do outro, escolhendo onde pisar. O último quis se espreguiçar, bateu os dedos em alguma coisa e espirrou três vezes.',
        ],
        q: 'Sem dizer uma palavra, o grupo mostrou que a cena se passa',
        right: [
          'num forro de casa',
          'Teto baixo, teia no rosto, vigas onde pisar, poeira. O “onde” apareceu pelo efeito dele nos corpos.',
        ],
        wrong: [
          [
            'num barco pequeno',
            'Pisar com cuidado serve para um barco. O balanço não aparece, e não haveria em que bater os dedos.',
          ],
          [
            'num ônibus cheio',
            'O pescoço dobrado até caberia. Mas ninguém se segura nem esbarra em ninguém.',
          ],
          [
            'numa ponte estreita',
            'Um pé na frente do outro lembra uma ponte. Lá em cima, porém, sobraria espaço para se espreguiçar.',
          ],
          [
            'numa fila ao sol',
            'Estão em fila, e a mão passa no rosto. Só que na fila se espera, e eles avançam escolhendo o chão.',
          ],
        ],
      },
      {
        text: [
          'Sente o grupo em roda e ponha no meio um cabo de vassoura. Quem o pega usa o cabo como outra coisa (um remo, um bebê, a catraca do estádio) e passa adiante. Ninguém explica. Se travar, passa a vez, sem castigo. Pare quando o cabo já não parecer um cabo.',
          source('Receita de jogo escrita para este livro.'),
        ],
        q: 'O jogo descrito exercita principalmente',
        right: [
          'a imaginação',
          'A cada volta, o mesmo objeto tem de virar outro. O fim da receita confirma: o jogo dá certo quando a turma para de ver o cabo.',
        ],
        wrong: [
          [
            'a memória',
            'Não repetir ajuda, mas ninguém precisa guardar a lista. O desafio é inventar o próximo.',
          ],
          [
            'a coragem',
            'Pegar o cabo diante de todos pede alguma. A regra de passar a vez diminui até isso.',
          ],
          [
            'a concentração',
            'Atenção sempre ajuda, só que ninguém ali tenta distrair ninguém. O difícil é achar a ideia.',
          ],
          [
            'a escuta',
            'O jogo é quase mudo. Trabalha com os olhos de quem assiste e com as ideias de quem pega.',
          ],
        ],
      },
      {
        text: [
          '“Foram seis tentativas, e nenhuma resolveu tudo. Guardem a que vocês usariam na segunda-feira. As cadeiras são da igreja: cada um leva a sua de volta.”',
          source('Fala de uma curinga, escrita para este livro.'),
        ],
        q: 'Numa sessão de teatro-fórum, essa fala serve para',
        right: [
          'encerrar os trabalhos',
          'Ela faz a conta do que houve e manda a plateia para a vida, com uma ideia e uma cadeira. O fórum termina sem vencedor.',
        ],
        wrong: [
          ['explicar as regras', 'As regras vêm antes da primeira tentativa, e já houve seis.'],
          [
            'provocar uma tentativa',
            '“Quem faria diferente?” provocaria. Aqui as cadeiras já estão indo embora.',
          ],
          [
            'defender uma solução',
            'Ela não indica a melhor das seis. Cada um guarda a que lhe servir.',
          ],
          [
            'acalmar uma discussão',
            'O tom é tranquilo, e ninguém estava brigando. Ela fala do que foi feito e do que vem depois.',
          ],
        ],
      },
      {
        q: 'No Teatro do Oprimido, como se chama a sessão de que a plateia sai com uma proposta para a Câmara Municipal?',
        right: [
          'Teatro legislativo',
          'Das cenas nascem propostas de lei. Boal o criou quando foi vereador no Rio de Janeiro.',
        ],
        wrong: [
          [
            'Teatro-fórum',
            'No fórum, a plateia entra em cena e experimenta saídas. Ele costuma ser o primeiro passo do legislativo.',
          ],
          ['Teatro-imagem', 'No teatro-imagem os corpos viram estátuas, e ninguém escreve nada.'],
          ['Teatro-jornal', 'Nele a notícia do dia vira cena: o papel vem antes, e não depois.'],
          [
            'Teatro invisível',
            'Nesse, a cena acontece na rua, e quem vê nem sabe que é teatro. Ficaria difícil recolher assinaturas.',
          ],
        ],
      },
      {
        text: [
          'Esqueci o nome do meu filho. Em cena, com o filho na minha frente. Olhei para ele, para a janela, para ele. Na plateia, uma cadeira estalou. Foram uns dez segundos. Aí o Fausto disse baixinho: “O senhor não me conhece mais, pai?” Falaram que foi a melhor parte da peça.',
          source('Diário de um ator, escrito para este livro.'),
        ],
        q: 'Para salvar a cena, Fausto aproveitou',
        right: [
          'um silêncio',
          'O branco do colega virou esquecimento da personagem. Fausto tratou o acidente como proposta e disse sim a ele.',
        ],
        wrong: [
          ['um ruído', 'A cadeira estalou, e ninguém fez nada com o estalo.'],
          ['um objeto', 'A janela foi só um lugar para onde fugir com os olhos. Fausto não a usa.'],
          [
            'um tropeço',
            'Dizemos que o ator tropeçou, mas no texto que lhe faltou. Ele está parado.',
          ],
          ['um aplauso', 'Os elogios vieram depois da peça. Na hora, ninguém respirava.'],
        ],
      },
      {
        text: [
          '— Gostei do navio.',
          '— Você viu o navio?',
          '— O Adamor disse que era um navio. A Ludmila disse que ventava, e o Norberto, que o chão balançava.',
          '— Falaram um de cada vez, direitinho.',
          '— Pois é. E eu continuei vendo a sala.',
          source('Avaliação de um jogo, escrita para este livro.'),
        ],
        q: 'A conversa conclui que o grupo',
        right: [
          'contou o que devia mostrar',
          'Navio, vento e balanço foram anunciados, e nenhum corpo se mexeu com eles. No jogo teatral, o lugar aparece no jogador.',
        ],
        wrong: [
          [
            'combinou o que devia descobrir',
            'Eles falaram um de cada vez, como quem combinou. Ainda assim, a queixa é outra: não se viu navio nenhum.',
          ],
          [
            'repetiu o que devia inventar',
            'Cada um trouxe uma coisa nova: o navio, o vento, o balanço. Faltou que ela passasse da boca.',
          ],
          [
            'apressou o que devia demorar',
            'Da velocidade ninguém reclama. Mais tempo só traria mais frases sobre o mar.',
          ],
          [
            'escondeu o que devia revelar',
            'Até revelou depressa, com todas as letras, onde estava. O corpo é que não foi junto.',
          ],
        ],
      },
    ],
  },
});
