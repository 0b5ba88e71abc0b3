import { callout, heading, order, table, topic } from '#book/write.ts';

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
    'As rubricas indicam cenário, luz, som, figurino, movimento e tom de voz. O aparte e o monólogo abrem uma janela para o pensamento. Mas há também o **subtexto**, aquilo que o personagem sente e não diz. O pai fala da tarrafa. Você acreditou que era da tarrafa?',

    heading('Sem conflito não há drama'),
    'Lúcia quer partir; o pai quer que ela fique. O choque entre uma vontade e um obstáculo é o **conflito dramático**. O obstáculo pode ser outra pessoa, a natureza, uma regra da sociedade, o destino ou o próprio personagem, dividido por dentro.',
    'A história costuma andar assim: a **exposição** apresenta a situação, a **complicação** instala o conflito, o **clímax** leva a tensão ao ponto mais alto e o **desfecho** mostra no que deu.',

    heading('Do conto ao palco'),
    'Adaptar é escolher. Quem adapta **corta** o que não move o conflito, **funde** dois personagens em um, **reúne** vários lugares num cenário só, transforma a narração em fala e a descrição em rubrica.',
    'E dá a cada um a sua voz. O “nós começa” do pai não é descuido do autor: é **caracterização**. O jeito de falar revela região, idade, ofício, humor e a intimidade entre as pessoas. Ariano Suassuna fez isso no *Auto da Compadecida*, de 1955, em que João Grilo vence os poderosos na conversa.',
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
        q: '“JOEL (recuando até a porta): Não fui eu.” O que a rubrica determina?',
        right: ['O movimento', 'Ela diz para onde o ator se desloca enquanto fala.'],
        wrong: [
          ['A iluminação', 'Nada se diz sobre claro ou escuro.'],
          ['A entonação', 'Para isso haveria algo como “gaguejando”.'],
          ['O cenário', 'A porta é só o ponto de chegada; o ambiente não é descrito.'],
          ['O figurino', 'A roupa de Joel não é mencionada.'],
        ],
      },
      {
        q: 'O filho já partiu. Sozinha no palco, a mãe fala por cinco minutos e diz, com todas as letras, a saudade que sente. Por onde o sentimento chegou ao público?',
        right: ['Pelo monólogo', 'A fala longa e solitária abre o pensamento da personagem.'],
        wrong: [
          ['Pelo subtexto', 'No subtexto, a saudade ficaria por baixo das palavras, sem ser dita.'],
          ['Pela narração', 'Ninguém de fora conta o que ela sente.'],
          ['Pelo coro', 'Seria preciso um grupo comentando a cena.'],
          ['Pelo aparte', 'O aparte é rápido e escapa a outros personagens presentes.'],
        ],
      },
      {
        q: 'Nando sabe muito bem o que quer: a canoa que o avô deixou. O primo também a quer e já pôs um cadeado nela. Contra o que Nando luta?',
        right: ['Contra um rival', 'O obstáculo é a vontade de outra pessoa.'],
        wrong: [
          ['Contra si mesmo', 'Ele não está dividido: sabe o que quer.'],
          ['Contra a sociedade', 'Nenhuma regra ou costume lhe barra o caminho.'],
          ['Contra o destino', 'Nada está traçado de antemão.'],
          ['Contra a natureza', 'Rio, chuva e bichos ficam fora da disputa.'],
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
        q: '“DALVA: No meu tempo de mocinha, há sessenta anos, broto nenhum me tirava para dançar sem pedir ao papai.” O que o vocabulário da fala ajuda a caracterizar?',
        right: ['A idade da personagem', '“Broto” e “no meu tempo” são marcas de uma geração.'],
        wrong: [
          ['A religião da personagem', 'A fala lembra um costume de família, sem tratar de fé.'],
          ['A região da personagem', 'Nenhum termo aponta para um lugar específico.'],
          ['A saúde da personagem', 'Nada se fica sabendo sobre doença ou vigor.'],
          ['O ofício da personagem', 'Não aparece jargão profissional.'],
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
        q: 'No conto, o pescador passa uma tarde na feira, sem que isso afete a história. Na peça, essa tarde não aparece nem é mencionada. Que operação foi feita?',
        right: ['Corte de episódio', 'Saiu o que não movia o conflito.'],
        wrong: [
          ['Fusão de papéis', 'Ninguém assumiu a função de outro personagem.'],
          ['Reunião de cenários', 'O passeio teria sido levado a outro lugar, em vez de sumir.'],
          ['Passagem a diálogo', 'Nenhum personagem conta o que houve na feira.'],
          ['Criação de rubrica', 'O trecho não virou instrução de cena.'],
        ],
      },
    ],
  },
});
