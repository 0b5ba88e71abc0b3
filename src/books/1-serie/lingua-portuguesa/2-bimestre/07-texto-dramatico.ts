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
        q: 'No meio de uma conversa com a patroa, o empregado vira o rosto e solta: “Mal sabe ela que o bolo acabou.” A patroa, a um passo dele, nada ouve. Que recurso é esse?',
        right: ['Aparte', 'O comentário breve chega à plateia e escapa a quem está em cena.'],
        wrong: [
          ['Rubrica', 'Rubrica não é dita em voz alta.'],
          ['Diálogo', 'No diálogo, a fala se dirige ao outro personagem, que a escuta.'],
          ['Coro', 'Uma só pessoa fala, e não um grupo.'],
          ['Monólogo', 'O monólogo é longo, e aqui há uma frase no meio da conversa.'],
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
        q: 'Na despedida, a mãe não fala em saudade. Repete apenas: “Você pegou o casaco? Pegou mesmo?”, e a plateia se comove. Por onde o sentimento chegou ao público?',
        right: ['Pelo subtexto', 'O casaco está na fala; a saudade, por baixo dela.'],
        wrong: [
          ['Pela narração', 'Ninguém de fora conta o que ela sente.'],
          ['Pela exposição', 'Exposição é a apresentação inicial da história.'],
          ['Pelo monólogo', 'Não há fala longa em que ela se abra.'],
          ['Pelo aparte', 'Ela fala com o filho, e não com a plateia.'],
        ],
      },
      {
        q: 'Sozinho, Nando segura uma carteira achada: “Devolvo. Não, fico. Ninguém viu... Mas eu vi.” Contra o que ele luta nessa cena?',
        right: ['Contra si mesmo', 'Duas vontades do mesmo personagem se chocam.'],
        wrong: [
          ['Contra a sociedade', 'Ninguém viu, e nenhuma pressão de fora aparece.'],
          ['Contra o destino', 'Nada está traçado: a escolha é dele.'],
          ['Contra a natureza', 'Não há rio, chuva ou bicho no seu caminho.'],
          ['Contra um rival', 'Ninguém disputa a carteira com ele.'],
        ],
      },
      {
        q: 'Uma peça começa com a família jantando em paz. Então chega um oficial e avisa que a casa será leiloada em trinta dias. Que momento do enredo é essa chegada?',
        right: ['Complicação', 'O aviso cria o obstáculo e põe o conflito em marcha.'],
        wrong: [
          ['Desfecho', 'Nada se resolveu até aqui.'],
          ['Clímax', 'O auge da tensão ainda virá, perto do leilão.'],
          ['Exposição', 'A exposição foi o jantar, que mostrou a situação inicial.'],
          ['Epílogo', 'Epílogo é um acréscimo depois do fim da história.'],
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
        q: 'Ao levar um romance ao palco, o grupo precisa resolver a frase: “Ele jamais perdoaria o irmão, e isso o leitor logo verá.” Que elemento, comum no romance, costuma desaparecer no teatro?',
        right: ['O narrador', 'A voz de fora que antecipa e explica dá lugar a falas e ações.'],
        wrong: [
          ['O protagonista', 'Ele continua lá, agora no corpo de um ator.'],
          ['O espaço', 'O lugar da história vira cenário.'],
          ['O enredo', 'A sequência dos fatos permanece, ainda que mais curta.'],
          ['O conflito', 'A mágoa entre os irmãos é o que mais interessa ao palco.'],
        ],
      },
      {
        q: 'O conto tem uma vizinha que traz a fofoca e um carteiro que traz a carta. Na peça, a vizinha chega com as duas coisas. Que operação foi feita?',
        right: ['Fusão de papéis', 'Uma personagem assumiu as funções de duas.'],
        wrong: [
          ['Divisão de uma cena', 'Duas entradas viraram uma, o contrário de dividir.'],
          ['Inversão do desfecho', 'O final da história não foi tocado.'],
          ['Criação de um coro', 'Nenhum grupo passou a comentar a ação.'],
          ['Troca de cenário', 'O lugar da ação continua o mesmo.'],
        ],
      },
    ],
  },
});
