/*
 * Assembles a chapter on dramatic text and exports the result of topic as the default value. A
 * short invented scene, placed in a callout near the start, carries the whole reading: the figure,
 * the passage on subtext, the explanation of conflict and the remark on characterisation all
 * return to it, as does the first open question. An ordering activity then practises the plot
 * stages, and a quiz applies the vocabulary to new scenes. The helpers only shape content while
 * the literal is being built, so array order is the reading order and no other sequence of calls
 * matters.
 */
import { callout, figure, heading, order, source, table, topic } from '#book/write.ts';

/**
 * The items given to order are written in solved sequence, from exposition to outcome: preparing
 * the canoe, learning that only one may compete, the quarrel, the raised oar, then the oar handed
 * over. Rearranging them would change the answer, not just the layout. The id c07 is repeated in
 * that call and should stay equal to the topic's own. Renaming Lúcia or changing the envelope or
 * the net in the callout means updating the figure's alt text and later paragraphs. The key again
 * pairs nine letters with nine questions of five options, and quiz passages end with a source
 * line.
 */
export default topic({
  id: 'c07',
  title: 'O texto dramático',
  skills: ['EM13LP09'],

  reading: [
    'Num conto, alguém avisaria: “Lúcia estava com medo de contar ao pai.” No teatro, em geral, não há **narrador** para fazer esse favor. O público precisa descobrir o medo pelo que Lúcia diz e faz. Leia esta cena, escrita para este livro:',
    callout(
      'A carta',
      '*(Cozinha de madeira. Noite. O pai conserta uma tarrafa. Lúcia entra, com um envelope atrás das costas.)*',
      'PAI: Amanhã nós começa a farinhada cedo.',
      'LÚCIA *(para o público)*: Amanhã, a essa hora, eu queria estar no ônibus.',
      'PAI: Que foi, menina?',
      'LÚCIA *(baixinho)*: Passei no curso, pai. Em Rio Branco.',
      'PAI *(sem erguer os olhos)*: Essa tarrafa não tem mais conserto.',
    ),
    'Isso é um **texto dramático**: um texto feito para ser encenado. Peças longas se dividem em grandes partes, os **atos**, e estes, em **cenas**.',

    heading('As peças da peça'),
    table(
      ['Recurso', 'O que é'],
      ['**Diálogo**', 'Troca de falas entre personagens'],
      ['**Rubrica**', 'Instrução do autor, que o ator cumpre e não lê em voz alta'],
      ['**Aparte**', 'Comentário rápido que o público ouve e os outros em cena não'],
      ['**Monólogo**', 'Fala longa de um personagem só, muitas vezes pensando alto'],
      ['**Coro**', 'Grupo que comenta a ação a uma só voz'],
    ),
    figure('07-palco.svg', {
      alt: 'A cena da carta num palco. Entre Lúcia e o pai há uma seta de duas pontas: diálogo. De Lúcia sai outra seta, para a plateia: aparte. O envelope que ela esconde atrás de si tem o nome de rubrica.',
      caption: 'O pai ouve o diálogo, mas não o aparte. A rubrica ninguém ouve: ela vira gesto.',
    }),
    'As rubricas indicam cenário, luz, som, figurino, movimento e tom de voz. O aparte e o monólogo abrem uma janela para o pensamento. Mas há também o **subtexto**, aquilo que o personagem sente e não diz. O pai fala da tarrafa. Você acreditou que era da tarrafa?',

    heading('Sem conflito não há drama'),
    'Lúcia quer partir; o pai quer que ela fique. O choque entre uma vontade e um obstáculo é o **conflito dramático**. O obstáculo pode ser outra pessoa, a natureza, uma regra da sociedade, o destino ou o próprio personagem, dividido por dentro.',
    'A história costuma andar assim: a **exposição** apresenta a situação, a **complicação** instala o conflito, o **clímax** leva a tensão ao ponto mais alto e o **desfecho** mostra no que deu.',

    heading('Do conto ao palco'),
    'Adaptar é escolher. Quem adapta **corta** o que não move o conflito, **funde** dois personagens em um, **reúne** vários lugares num cenário só, transforma a narração em fala e a descrição em rubrica.',
    'E dá a cada um a sua voz. O “nós começa” do pai não é descuido do autor: é **caracterização**. O jeito de falar revela região, idade, ofício, humor e a intimidade entre as pessoas. Ariano Suassuna fez isso no *Auto da Compadecida*, de 1955, em que João Grilo vence os poderosos na conversa. Se encontrar a peça, repare em como ele muda de fala diante do patrão, do padre e do bispo.',
  ],

  activities: [
    order('c07', {
      title: 'Ponha a peça de pé',
      instruction: 'Ordene as cenas, da exposição ao desfecho.',
      items: [
        'Dois irmãos preparam a canoa para a corrida anual.',
        'Descobrem que, neste ano, só um pode competir.',
        'Discutem a semana toda e param de se falar.',
        'Na hora da largada, um deles ergue o remo para quebrá-lo.',
        'Ele baixa o braço, entrega o remo e vai torcer do barranco.',
      ],
    }),
  ],

  questions: [
    {
      ask: 'Continue a cena “A carta” com seis falas e três rubricas, sem que o pai diga o que sente.',
      hint: 'Dê ao pai alguma coisa para fazer com as mãos e deixe o objeto falar por ele. O que ele poderia entregar à filha, ou esconder dela? Decida antes como a cena termina e escreva em direção a esse gesto.',
    },
    {
      ask: 'Transforme em teatro: “Caio chegou atrasado, morto de vergonha, e inventou uma desculpa em que ninguém acreditou.”',
      hint: 'Separe o que se pode ver do que se pode ouvir. A vergonha precisa virar gesto, e a desculpa, fala. Como a plateia vai perceber que ninguém acreditou, se não há narrador para avisar?',
    },
  ],

  quiz: {
    id: 'q07',
    key: 'CEADBEACD',
    questions: [
      {
        q: 'Numa peça, lê-se: “EMPREGADO (escondendo o prato): Já vou, patroa!” Que recurso é o trecho entre parênteses?',
        right: ['Rubrica', 'É instrução do autor: o ator faz o gesto e não lê as palavras.'],
        wrong: [
          ['Aparte', 'O aparte é dito em voz alta, para a plateia.'],
          ['Diálogo', 'O diálogo está fora dos parênteses, na resposta à patroa.'],
          ['Coro', 'Não há grupo comentando a ação.'],
          ['Monólogo', 'Monólogo é fala longa, e esse trecho nem chega a ser falado.'],
        ],
      },
      {
        text: [
          '*(Sala vazia. A mãe conta moedas. Joel varre.)*',
          'MÃE: Segunda-feira entregamos a chave.',
          'JOEL: Já vai tarde. Goteira, cupim… *(Para diante do batente da porta e passa o dedo nos riscos que marcam a sua altura, ano por ano.)* O caminhão vem que horas?',
          'MÃE: Às seis. O frete levou quase tudo o que a gente tinha.',
          'JOEL *(encostando-se ao batente para se medir)*: Eu quero é chegar logo.',
          source('Cena escrita para este livro.'),
        ],
        q: 'No teatro, em geral, nenhum narrador conta o que o personagem sente. Nessa cena, as rubricas revelam em Joel',
        right: [
          'o apego à casa que vai deixar',
          'A boca diz “já vai tarde”, e os gestos se despedem dos riscos na porta: é o subtexto.',
        ],
        wrong: [
          [
            'a raiva dos defeitos da casa',
            'Goteira e cupim estão na fala; as rubricas mostram outra coisa.',
          ],
          [
            'a pressa de chegar à casa nova',
            'É o que ele diz, enquanto para de varrer e se demora na porta.',
          ],
          ['a preocupação com o dinheiro', 'Quem conta moedas e fala do frete é a mãe.'],
          [
            'o cansaço de arrumar a mudança',
            'Ele varre, mas nenhum gesto indica que esteja exausto.',
          ],
        ],
      },
      {
        text: [
          '*(Sala de velório. Gente em volta do café.)*',
          'VIZINHAS *(a uma só voz)*: Coitada da Celina!',
          'CELINA *(para o público)*: Coitado é do café, que já acabou.',
          '*(Todos saem. Ela se senta, sozinha.)*',
          'CELINA: Trinta anos, Honório, e você nunca perguntou se eu gostava de pescar. Gostava não. Eu ia para ficar no barco, calada, vendo você errar o nó da linha. Fazia de conta que não via. E agora, quem é que vai errar o nó amanhã cedo?',
          source('Cena escrita para este livro.'),
        ],
        q: 'O público fica sabendo que Celina amava o marido por meio de um',
        right: [
          'monólogo',
          'Sozinha em cena, ela pensa em voz alta e abre uma janela para o que sente.',
        ],
        wrong: [
          [
            'aparte',
            'Há um, quando ela fala do café para a plateia, e ali ela ainda esconde a dor.',
          ],
          ['coro', 'As vizinhas falam juntas, mas têm pena dela sem saber o que ela sente.'],
          ['diálogo', 'Ela se dirige a Honório, que já não pode responder.'],
          ['narrador', 'Ninguém de fora conta a história: tudo vem da própria Celina.'],
        ],
      },
      {
        text: [
          '*(Beira de um lago raso. Uma canoa na lama.)*',
          'TEREZA *(de vestido branco)*: O casamento é às quatro!',
          'BARQUEIRO: Sua mãe bem que avisou que esse noivo morava longe.',
          'TEREZA: Avisou, e está lá me esperando, de chapéu. Empurre!',
          'BARQUEIRO: Noiva suja de barro dá o que falar na vila.',
          'TEREZA: Que falem. Só me arranje dois palmos de água.',
          'BARQUEIRO: Estava escrito, dona Tereza: em setembro ninguém casa do outro lado.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O conflito dramático opõe uma vontade a um obstáculo. O que se opõe à vontade de Tereza, nessa cena, é',
        right: [
          'a natureza, que lhe fecha o caminho',
          'Ela quer atravessar, e a seca deixou o lago sem água para a canoa.',
        ],
        wrong: [
          [
            'a mãe, que desaprova o noivo',
            'O aviso era sobre a distância, e a mãe já espera do outro lado.',
          ],
          [
            'a sociedade, que vigia as noivas',
            'O falatório é lembrado pelo barqueiro, mas não segura Tereza.',
          ],
          [
            'o destino, que separa os noivos',
            '“Estava escrito” é o modo de o barqueiro falar de uma seca que volta todo ano.',
          ],
          [
            'ela mesma, que hesita em se casar',
            'Tereza manda empurrar a canoa: não está dividida.',
          ],
        ],
      },
      {
        q: 'A família passou a peça inteira tentando salvar a casa do leilão. Passado o momento mais tenso, vemos todos jantando em paz, com a dívida paga, e a cortina fecha. Que momento do enredo é esse jantar?',
        right: ['Desfecho', 'Ele mostra no que deu o conflito.'],
        wrong: [
          ['Complicação', 'A complicação foi a ameaça de leilão.'],
          ['Clímax', 'O auge da tensão já tinha passado.'],
          ['Exposição', 'A exposição apresenta a situação, antes de o conflito começar.'],
          ['Prólogo', 'É uma abertura, que vem antes da história.'],
        ],
      },
      {
        q: 'O conto dizia: “A sala era escura e tinha uma rede rasgada.” Na peça, lê-se: “(Penumbra. Ao fundo, uma rede rasgada.)” O que o adaptador fez?',
        right: [
          'Fez da descrição rubrica',
          'O que o narrador descrevia virou instrução de montagem.',
        ],
        wrong: [
          ['Fundiu personagens', 'Não há gente no trecho.'],
          ['Passou narração a fala', 'Nenhum ator vai dizer essas palavras.'],
          ['Reuniu vários lugares', 'Já era uma sala só.'],
          ['Cortou um episódio', 'A informação foi mantida.'],
        ],
      },
      {
        text: [
          'DIMAS *(provando o caldo do genro)*: Isso aí empenou, meu filho. Faltou prumo. Sal a gente assenta no nível, fiada por fiada, senão o gosto racha no meio. No meu tempo, rapaz novo perguntava antes de levantar parede. Mas deixe, que eu como. *(Come.)* Já morei em coisa pior.',
          source('Cena escrita para este livro.'),
        ],
        q: 'O jeito de falar ajuda a caracterizar um personagem. As palavras com que Dimas julga o caldo revelam, sobretudo,',
        right: [
          'o ofício que ele exerce',
          'Prumo, nível, fiada e parede são palavras de pedreiro, levadas para a panela.',
        ],
        wrong: [
          [
            'a idade que ele tem',
            '“No meu tempo” dá uma pista, mas é uma só, e o caldo é julgado com outras palavras.',
          ],
          [
            'a região de onde ele vem',
            'Esse vocabulário é o mesmo nas obras de muitos lugares do país.',
          ],
          [
            'o carinho que ele tem pelo genro',
            '“Meu filho” e o prato aceito mostram afeto, ao lado da crítica.',
          ],
          [
            'o humor em que ele está',
            'Ele implica e brinca, mas isso vem do tom, e não do vocabulário.',
          ],
        ],
      },
      {
        q: 'Um romance se passa na feira, no porto e na igreja. Na peça, com as mesmas pessoas, os mesmos fatos e até uma voz que conta a história, tudo ocorre numa praça. O que a adaptação alterou?',
        right: ['O espaço', 'Vários lugares foram reunidos num cenário só.'],
        wrong: [
          ['O narrador', 'Ele costuma sumir no teatro, mas aqui a voz que conta ficou.'],
          ['O protagonista', 'As pessoas da história são as mesmas.'],
          ['O enredo', 'Os fatos foram mantidos.'],
          [
            'O conflito',
            'Com as mesmas pessoas e os mesmos fatos, o choque de vontades permanece.',
          ],
        ],
      },
      {
        text: [
          'Irene quer ficar com o sítio do avô; o irmão quer vendê-lo. Na véspera da venda, ela lembra que prometeu ao velho cuidar do pomar. Passa pela vila, onde há festa, e assiste a duas danças. Em casa, o comprador já mede o terreno. Ela discute com o irmão, revira as gavetas e acha a carta em que o avô deixa as árvores aos dois.',
          source('Resumo de um conto inventado para este livro.'),
        ],
        q: 'Quem adapta um conto para o palco corta o que não move o conflito. Por esse critério, o primeiro corte seria',
        right: [
          'a festa na vila',
          'Sem as danças, a disputa pelo sítio continua exatamente onde estava.',
        ],
        wrong: [
          [
            'a promessa ao avô',
            'É coisa do passado, mas explica por que Irene não aceita a venda.',
          ],
          [
            'a carta na gaveta',
            'Aparece só no fim, e é ela que pode resolver a disputa entre os irmãos.',
          ],
          ['a briga com o irmão', 'É o próprio choque de vontades, posto em cena.'],
          ['a vinda do comprador', 'Ele fala pouco, mas a sua presença aperta o prazo de Irene.'],
        ],
      },
    ],
  },
});
