import {
  callout,
  cards,
  figure,
  heading,
  match,
  source,
  table,
  topic,
  verse,
} from '#book/write.ts';

export default topic({
  id: 't3',
  title: 'Patrimônio Imaterial e Práticas Corporais',
  skills: ['LGGOA4C1', 'LGGOA3C3'],

  reading: [
    'Para o festival, Domingas quis pôr a quadrilha em uma caixa de vidro. “Com o quê dentro?”, perguntaram. Chapéus? Eles não dançam. A música? Ninguém gira. A quadrilha só existe enquanto alguém a dança, e acaba quando o último par sai do salão.',
    'O Brasil chama de **patrimônio imaterial** os saberes, as celebrações, as formas de expressão e os lugares que um grupo reconhece como parte do que é. Não se guarda como um quadro. Guarda-se **fazendo**, e ensinando quem fará.',
    heading('O corpo é o livro'),
    'Muita coisa não foi escrita porque estava no corpo: o passo do frevo, o tombo fingido da capoeira, a força certa para trançar palha.',
    cards(
      {
        icon: '🤸',
        title: 'Roda de capoeira',
        label: 'patrimônio da humanidade desde 2014',
        text: 'Luta, jogo e dança criados por africanos escravizados e seus descendentes. A lei a puniu a partir de 1890, e só nos anos 1930 ela pôde ser ensinada às claras. Hoje se ensina em mais de cem países.',
      },
      {
        icon: '☂️',
        title: 'Frevo',
        label: 'Recife e Olinda',
        text: 'Nasceu nas ruas, entre bandas rivais. A sombrinha colorida teria sido, um dia, guarda-chuva de defesa.',
      },
      {
        icon: '🐂',
        title: 'Boi de Parintins',
        label: 'Amazonas',
        text: 'Garantido e Caprichoso dividem a cidade em vermelho e azul. Durante a apresentação de um, a torcida do outro fica em silêncio.',
      },
      {
        icon: '🏹',
        title: 'Jogos dos povos indígenas',
        label: 'muitos povos',
        text: 'Corrida com tora, arco, cabo de força. No xikunahati, dos Paresi, a bola só pode ser tocada com a cabeça.',
      },
    ),
    heading('Como se registra o que se move'),
    figure('03-ficha.svg', {
      alt: 'Uma ficha com cinco campos ilustrados: uma pessoa, um mapa, um calendário, um tambor e duas mãos que passam uma a outra um bastão.',
      caption:
        'Quem, onde, quando, com quê, e como se aprende. O último campo costuma ficar em branco, e é o que salva.',
    }),
    'O **IPHAN** cuida do patrimônio nacional. Seu **registro** descreve a prática, e a **salvaguarda** cria condições para que ela siga viva: mestres que recebem, crianças que aprendem, matéria-prima que não acaba. Registrar não congela. Uma tradição que não muda virou fantasia.',
    callout(
      'Quem é dono do passo?',
      'Antes de levar uma dança ao palco, descubra de quem ela é e o que significa. Algumas são festa aberta. Outras são reza, e não se imitam. Perguntar é parte da pesquisa.',
    ),
  ],

  activities: [
    match('t3', {
      title: 'O que mantém cada prática viva?',
      instruction: 'Ligue a prática ao que ela precisa para continuar.',
      pairs: [
        ['Roda de capoeira', 'Um mestre que receba alunos'],
        ['Cestaria de arumã', 'A planta crescendo por perto'],
        ['Procissão no rio', 'Barcos e um dia no calendário'],
        ['Cantiga de roda', 'Crianças juntas e tempo sem pressa'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Preencha a ficha da lição para uma prática corporal da sua família ou comunidade, mesmo que ninguém a chame de patrimônio.',
      hint: 'Vale o jeito de remar, de peneirar, de jogar peteca. Para o nó de uma rede, por exemplo, “como se aprende” seria: olhando a mão da mãe, em silêncio, umas vinte vezes. Cuide desse campo.',
    },
    {
      ask: 'Compare uma igreja antiga e uma festa antiga como patrimônios. O que é preciso fazer para proteger cada uma?',
      hint: 'Imagine que as duas ficaram abandonadas por dez anos. O que se encontraria na volta? Telhado se conserta com telhas. Com que se conserta uma festa?',
    },
    {
      ask: 'Uma tradição pode mudar e continuar a mesma? Defenda a sua ideia com um exemplo.',
      hint: 'Escolha uma mudança que já aconteceu, como mulheres na bateria de uma escola de samba. Pergunte o que o grupo diz que não pode faltar. A resposta mora aí.',
    },
    {
      ask: 'Por que a capoeira foi proibida por lei, e o que essa proibição revela sobre o país daquele tempo?',
      hint: 'Junte as datas. A escravidão acabou no papel em 1888, e a proibição é de 1890. Quando uma lei prende quem dança, ela está com medo do quê? Escreva a causa antes da conclusão.',
    },
    {
      ask: 'Explique a alguém de fora uma brincadeira da sua infância, de modo que ele consiga jogar.',
      hint: 'Escreva as regras na ordem em que se precisa delas e teste com um colega. Para pega-pega: quem corre, de quem, até onde, e o que acontece quando pega. O que você esqueceu, por parecer óbvio?',
    },
    {
      ask: 'Uma empresa quer usar no anúncio uma dança ritual de um povo. Que perguntas esse povo teria direito de fazer?',
      hint: 'Coloque-se do lado de quem recebe a visita. Se alguém quisesse filmar o enterro do seu avô para vender café, você perguntaria por quê, para quem e se pode dizer não. Adapte as perguntas ao caso.',
    },
    {
      ask: 'Como o seu grupo apresentaria uma prática corporal no festival sem copiá-la? Proponha uma forma.',
      hint: 'Mostrar não é o mesmo que imitar. Dá para convidar quem sabe, exibir fotos autorizadas, ensinar só o aquecimento. Diga quem vocês convidariam e o que ficaria por conta da turma.',
    },
  ],

  curiosities: [
    '⛏️ A tora de uma corrida do povo Krahô pode pesar cem quilos. O que conta é a tora chegar: os corredores se revezam, e às vezes as equipes terminam juntas.',
    '🎵 Mestre Pastinha dizia que a capoeira é “mandinga de escravo em ânsia de liberdade”. Abriu sua academia em Salvador nos anos 1940.',
    '🎼 A lista da Unesco guarda também modos de assar pão, de plantar, de assobiar. Em uma ilha das Canárias, há uma língua assobiada que atravessa vales.',
  ],

  quiz: {
    id: 'qz_b2t3',
    label: 'Patrimônio Imaterial',
    questions: [
      {
        text: [
          'O museu comprou a zabumba do mestre Rufino por um bom dinheiro. Pôs luz, vidro e etiqueta. No domingo seguinte, ele veio visitá-la com os netos. Ficou um tempo diante do vidro, bateu de leve com os nós dos dedos, tum, tum, e o guarda correu. “Estou só vendo se ela ainda responde”, ele explicou.',
          source('História escrita para este livro.'),
        ],
        q: 'O gesto de Rufino sugere que, no museu, a zabumba perdeu',
        right: [
          'a conversa com quem a toca.',
          'Ele bate para ver “se ela ainda responde”. Luz e vidro protegem a madeira, e não isso.',
        ],
        wrong: [
          ['o respeito que tinha na feira.', 'Com etiqueta e luz, ela ganhou até mais público.'],
          ['o som que a madeira guardava.', 'Ele bate, e ela soa: tum, tum.'],
          ['o valor que o mestre lhe dava.', 'Ele recebeu um bom dinheiro e continua a visitá-la.'],
          ['o lugar que ocupava em casa.', 'A casa dele não aparece na história.'],
        ],
      },
      {
        q: 'São exemplos de patrimônio imaterial',
        right: [
          'uma festa e um modo de fazer renda.',
          'Celebrações e saberes existem em quem os pratica.',
        ],
        wrong: [
          [
            'uma igreja e um sino de bronze.',
            'São bens materiais, que se protegem com obras e cuidados.',
          ],
          ['uma praia e um parque florestal.', 'São patrimônio natural.'],
          [
            'uma estátua e um mapa antigo.',
            'Objetos são bens materiais, mesmo quando contam histórias.',
          ],
          ['uma moeda e um forte do litoral.', 'Ambos se podem tocar, medir e restaurar.'],
        ],
      },
      {
        text: [
          verse(
            'Fui aprender o passo no papel:',
            'pé esquerdo, meia-volta, mão no chão.',
            'Decorei. Saí de lá bacharel,',
            'e caí na primeira procissão.',
            '',
            'Dona Jorgina riu, me deu o braço:',
            '“Larga o caderno, filho, e me acompanha.”',
            'Há coisas que só passam no compasso',
            'de quem erra do lado de quem ganha.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'No poema, o saber da dança se transmite',
        right: [
          'pelo braço de outra pessoa.',
          'O papel formou um “bacharel” que caiu. O braço de Jorgina ensinou o resto.',
        ],
        wrong: [
          ['pela repetição solitária.', 'Ele decorou sozinho, e caiu.'],
          ['pela observação da festa.', 'Ele chega à procissão já dançando, sem observar.'],
          ['pela escuta da música.', 'O compasso aparece, e é acompanhado por alguém.'],
          ['pela correção dos erros.', 'Jorgina não corrige: ri e o leva.'],
        ],
      },
      {
        q: 'Em 1890, a lei brasileira passou a punir quem praticasse capoeira nas ruas. Essa proibição se explica principalmente',
        right: [
          'pela perseguição à cultura negra.',
          'A lei veio dois anos depois da abolição e mirava quem acabara de ser libertado.',
        ],
        wrong: [
          [
            'pelo número de feridos nas rodas.',
            'Houve violência na época, e ela serviu de justificativa. Outras lutas não foram proibidas.',
          ],
          ['pela concorrência do futebol.', 'Em 1890, quase não se jogava futebol no Brasil.'],
          ['pela falta de mestres formados.', 'Mestres havia. A lei os prendia.'],
          ['pela pressão dos teatros.', 'Os teatros não tinham interesse no caso.'],
        ],
      },
      {
        text: [
          table(
            ['Ano', 'Crianças na roda', 'Mestres', 'Verba do projeto'],
            ['2019', '40', '5', 'R$ 2 mil'],
            ['2022', '38', '2', 'R$ 9 mil'],
            ['2025', '12', '1', 'R$ 30 mil'],
          ),
          source('Dados inventados de uma dança inventada.'),
        ],
        q: 'Os números indicam que, para essa dança continuar, é mais urgente',
        right: [
          'formar quem ensine.',
          'O dinheiro cresceu, e a roda encolheu junto com os mestres.',
        ],
        wrong: [
          ['chamar mais crianças.', 'Em 2022 elas ainda vinham. Faltou quem as recebesse.'],
          ['aumentar a verba.', 'Ela se multiplicou por quinze, sem resultado.'],
          ['registrar os passos.', 'O registro guarda a forma, e a tabela mostra gente faltando.'],
          ['mudar o lugar da roda.', 'A tabela não fala do lugar.'],
        ],
      },
      {
        q: 'A salvaguarda de um bem imaterial consiste em',
        right: [
          'dar condições de continuar.',
          'Mestres, aprendizes, matéria-prima, calendário: sem isso, resta só o registro.',
        ],
        wrong: [
          [
            'dar um título de honra.',
            'O título pode vir do registro. Sozinho, não ensina ninguém.',
          ],
          ['dar uma versão oficial.', 'Práticas vivas mudam, e quase nunca há uma só versão.'],
          ['dar um lugar no museu.', 'É o que se faz com objetos.'],
          ['dar um público maior.', 'Algumas práticas são reservadas, e a fama pode atrapalhar.'],
        ],
      },
      {
        text: [
          'Quando o Caprichoso se apresenta, metade da arquibancada não pisca. É a galera do Garantido, obrigada a ficar em silêncio. Um turista perguntou a Celeste por que ela não ia embora. “Ir embora?”, ela cochichou. “Quem vai reparar se eles errarem?”',
          source('Crônica inventada sobre o festival de Parintins.'),
        ],
        q: 'A resposta de Celeste mostra que o silêncio da torcida é também uma forma de',
        right: [
          'disputa.',
          'Ela fica para reparar nos erros do outro boi. Calada, continua torcendo.',
        ],
        wrong: [
          ['respeito.', 'A regra existe por respeito, e ela a aproveita para vigiar.'],
          ['descanso.', 'Quem não pisca não está descansando.'],
          ['surpresa.', 'Ela conhece bem o que está vendo.'],
          ['saudade.', 'O seu boi está ali, à espera da vez.'],
        ],
      },
      {
        q: 'No xikunahati, jogo do povo Paresi, uma regra muda todo o corpo dos jogadores: a bola só pode ser tocada',
        right: ['com a cabeça.', 'Para alcançá-la perto do chão, mergulha-se de bruços.'],
        wrong: [
          ['com os pés.', 'É a regra do futebol, que também muda o corpo.'],
          [
            'com os ombros.',
            'Há jogos antigos da América Central com o quadril. Neste, é a cabeça.',
          ],
          ['com as mãos.', 'Seria mais fácil, e bem menos bonito.'],
          ['com um bastão.', 'O bastão está em outros jogos, como o lacrosse.'],
        ],
      },
      {
        text: [
          '**Estilista:** Vamos usar estes desenhos na coleção. É uma homenagem.',
          '**Anciã:** O senhor sabe o que está escrito aí?',
          '**Estilista:** Escrito?',
          '**Anciã:** É a pintura de quem perdeu um filho.',
          source('Diálogo inventado.'),
        ],
        q: 'A última fala mostra que, antes da homenagem, faltou ao estilista',
        right: [
          'perguntar o que significavam.',
          'O que parecia enfeite era luto. Quem faz o desenho poderia ter contado, se alguém perguntasse.',
        ],
        wrong: [
          [
            'pagar a quem os criou.',
            'Pagar importa, e não resolveria vestir o luto de alguém numa festa.',
          ],
          ['dizer de que povo vinham.', 'O crédito é devido, e o problema continuaria.'],
          ['reproduzi-los com exatidão.', 'Quanto mais fiel a cópia, maior a ofensa.'],
          ['mostrá-los ao público antes.', 'O público também não saberia ler.'],
        ],
      },
      {
        q: 'Um grupo passou a usar caixas de som na sua festa centenária. Para quem entende o patrimônio imaterial como a lição o apresenta, a mudança',
        right: [
          'faz parte da história dela.',
          'Cem anos de festa já tiveram outras novidades. Quem decide o que não pode faltar é o próprio grupo.',
        ],
        wrong: [
          ['apaga a origem dela.', 'A origem continua contada e dançada por quem faz a festa.'],
          [
            'exige um novo registro dela.',
            'O registro descreve uma prática viva e se revê de tempos em tempos.',
          ],
          [
            'atende aos visitantes dela.',
            'Pode até agradá-los, mas não sabemos quem quis as caixas.',
          ],
          ['separa os jovens e os velhos dela.', 'O caso não fala em briga de gerações.'],
        ],
      },
    ],
  },
});
