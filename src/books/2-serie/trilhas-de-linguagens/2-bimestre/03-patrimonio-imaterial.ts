/*
 * Builds one lesson and exports it as a single value, the object that topic returns. The helpers
 * imported here are called while the module loads, and their results sit in the reading, activity
 * and quiz arrays beside plain strings, so array order is the order of the content. Prose teaches
 * first, a matching exercise and open questions with hints follow, and a quiz closes the data. The
 * parts lean on each other through wording alone: the first open question asks for the record card
 * drawn in the reading, and one quiz question has no passage because a reading card states its
 * answer.
 */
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

/**
 * The id 't3' is repeated by hand in the match call and inside 'qz_b2t3', so a rename has to touch
 * all three. In each quiz question, right is one pair of answer and explanation, while wrong is a
 * list of such pairs, each telling why that choice fails. Explanations quote their passage, so
 * numbers must change together: palm trees going from 60 to 45 leave 45/60, the "três em cada
 * quatro" of one explanation, while apprentices falling from 40 to 4 make that row the answer.
 * Double asterisks mark emphasis inside strings, and the empty string in verse separates two
 * stanzas.
 */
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
          'O museu pagou bem pela zabumba do mestre Rufino. Com o dinheiro, ele trocou o telhado, e nunca mais choveu na sala. Todo domingo leva os netos para vê-la. Explica a etiqueta, elogia a luz, cumprimenta o guarda. Neste domingo, ficou por último diante do vidro. “Quanto custa um balde?”, perguntou. O guarda não sabia. “Barato”, disse o mestre. “Era só pôr um balde na sala.”',
          source('História escrita para este livro.'),
        ],
        q: 'As últimas falas de Rufino revelam',
        right: [
          'arrependimento.',
          'Um balde resolveria a goteira, e a zabumba continuaria sendo tocada. No vidro, ela se conserva e se cala.',
        ],
        wrong: [
          [
            'gratidão.',
            'O dinheiro foi útil, e ele trata bem a todos. As falas, porém, desfazem o negócio na imaginação.',
          ],
          [
            'orgulho.',
            'É o que aparece quando ele explica a etiqueta aos netos. Sozinho diante do vidro, o tom muda.',
          ],
          ['ciúme.', 'Ninguém mais toca a zabumba, e é isso que dói.'],
          ['curiosidade.', 'Ele pergunta o preço do balde já sabendo a resposta.'],
        ],
      },
      {
        text: [
          'Nós, que há sessenta anos trocamos mudas, remédios e notícias embaixo da mesma mangueira, agradecemos o galpão com ventilador. As receitas dos xaropes iriam conosco: sabemos de cor. A festa de junho já mudou de rua três vezes. A sanfona cabe em uma sacola. Mas quem chega do ramal, sem telefone, procurando a prima que não vê há dez anos, não pergunta por galpão. Vai até a mangueira e espera.',
          source('Abaixo-assinado inventado.'),
        ],
        q: 'O patrimônio imaterial reúne bens de vários tipos. O abaixo-assinado pede a proteção',
        right: [
          'de um lugar.',
          'O que se perderia na mudança é o ponto onde todos sabem que vão se encontrar. Feiras e praças também se registram.',
        ],
        wrong: [
          [
            'de um saber.',
            'As receitas são um saber, e não correm perigo: mudam-se com quem as conhece.',
          ],
          ['de uma celebração.', 'A festa de junho sobreviveu a três mudanças.'],
          ['de uma forma de expressão.', 'A música da sanfona seria uma. Ela cabe no galpão.'],
          [
            'de uma espécie de árvore.',
            'Há outras mangueiras na cidade. Nenhuma delas tem sessenta anos de encontros.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Do muro para cá não se via a rua.',
            'Meu irmão subia nos ombros do pai',
            'e contava: um anjo, um rei, a lua',
            'de papel sobe, a sombrinha cai.',
            '',
            'Eu encostava a orelha no tijolo.',
            'Quando nos puseram no carnaval,',
            'ele pisou em todos, pediu colo.',
            'Meu pé já sabia chegar ao final.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'No poema, quem fala aprendeu o frevo',
        right: [
          'pela escuta da música.',
          'A orelha no tijolo ensinou o pé. Um saber do corpo pode entrar por onde menos se espera.',
        ],
        wrong: [
          [
            'pela explicação do irmão.',
            'Ele contava as fantasias, e não os passos. Na festa, pisou em todos.',
          ],
          ['pela observação da dança.', 'Só o irmão via a rua, dos ombros do pai.'],
          ['pela orientação do pai.', 'O pai empresta os ombros, e não ensina.'],
          ['pela prática no carnaval.', 'Ao chegar à festa, o pé “já sabia”.'],
        ],
      },
      {
        text: [
          'A roda era na Rua da Palha, no centro, às cinco da tarde, como sempre. O berimbau tinha um toque para avisar da cavalaria, e naquela tarde ninguém o tocou. O delegado desceu do cavalo. Olhou os pés descalços, olhou o sobrado. Na janela, o juiz tomava café e batia o compasso no pires. “Bonita tarde”, disse o delegado à janela. E tornou a montar.',
          source('Relato inventado, que se passa em 1905.'),
        ],
        q: 'A lei de 1890 punia a capoeira e, com ela, a população negra que acabara de sair da escravidão. Nesse relato, a roda escapa da polícia graças',
        right: [
          'à proteção de um poderoso.',
          'O delegado recua diante do juiz, e não da lei. Depender de um favor era outro modo de não ser livre.',
        ],
        wrong: [
          [
            'a um aviso combinado.',
            'O toque existia, como existiu na história da capoeira. Naquela tarde, ninguém precisou dele.',
          ],
          ['à escolha de um lugar afastado.', 'A roda era no centro da cidade.'],
          ['a uma mudança de horário.', 'Eram cinco da tarde, “como sempre”.'],
          [
            'ao disfarce de uma dança.',
            'Muitas rodas se protegeram assim. Nesta, o delegado reconhece bem o que vê.',
          ],
        ],
      },
      {
        text: [
          table(
            ['A dança tinha', '2015', '2025'],
            ['Mestres', '3', '6'],
            ['Aprendizes', '40', '4'],
            ['Palmeiras para os chapéus', '60', '45'],
            ['Festas no ano', '4', '3'],
            ['Verba', 'R$ 2 mil', 'R$ 9 mil'],
          ),
          source('Dados inventados de uma dança inventada.'),
        ],
        q: 'Com base nessa comparação, a salvaguarda da dança deveria cuidar primeiro',
        right: [
          'dos aprendizes.',
          'De quarenta restaram quatro. Os mestres dobraram e têm cada vez menos a quem ensinar.',
        ],
        wrong: [
          [
            'dos mestres.',
            'Em muitas práticas são eles que faltam. Nesta, passaram de três a seis.',
          ],
          [
            'da matéria-prima.',
            'As palmeiras diminuíram e merecem atenção, mas ainda há três em cada quatro.',
          ],
          ['do calendário.', 'Perdeu-se uma festa, e ficaram três.'],
          ['da verba.', 'Foi o que mais cresceu, e a roda encolheu assim mesmo.'],
        ],
      },
      {
        text: [
          'Ata das trançadeiras. Eudóxia quer ensinar na escola, onde há crianças pedindo aula. A filha lembrou que ninguém gravou as cantigas da mestra, que fez noventa anos. Há também a bolsa do edital, até março. Aprovamos tudo. Na hora de marcar a primeira aula, Eudóxia virou o saco de palha: caiu um resto de pó. O fogo passou pelo buritizal em setembro. As crianças, as cantigas e o edital que nos desculpem. Sábado, cada uma traz uma enxada.',
          source('Ata inventada.'),
        ],
        q: 'O plano de salvaguarda das trançadeiras vai começar',
        right: [
          'pelo replantio das palmeiras.',
          'Sem palha não há aula nem trança. A matéria-prima também faz parte do que se protege.',
        ],
        wrong: [
          ['pelas aulas às crianças.', 'Era a primeira ideia, e parou no saco vazio.'],
          [
            'pela gravação das cantigas.',
            'A mestra tem noventa anos, e há pressa. O grupo, ainda assim, deixou isso para depois.',
          ],
          ['pelo pedido da bolsa.', 'O edital vai até março. O sábado já tem outro uso.'],
          [
            'pela compra de ferramentas.',
            'Cada uma já tem a sua enxada. Resta ver o que farão com ela.',
          ],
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
          '**Estilista:** Copiei linha por linha. Nem na cor mexi.',
          '**Anciã:** Está bem copiado.',
          '**Estilista:** E metade das vendas é do seu povo.',
          '**Anciã:** Recebemos, obrigada. Quem vai vestir?',
          '**Estilista:** Noivas!',
          '**Anciã:** Minha neta também se casa em maio. Este desenho ela usou em janeiro, no enterro do avô.',
          source('Diálogo inventado.'),
        ],
        q: 'Para a anciã, o problema da coleção está',
        right: [
          'na ocasião em que o desenho será usado.',
          'A mesma moça usa um desenho no luto e outro no casamento. Faltou perguntar o que este dizia.',
        ],
        wrong: [
          [
            'na pessoa que vai vestir o desenho.',
            'Uma noiva pode usar pinturas: a neta se casa em maio. Só que não com esta.',
          ],
          [
            'no dinheiro pago pelo desenho.',
            'É uma queixa comum e justa. Aqui houve acordo, e ela agradece.',
          ],
          ['na fidelidade da cópia do desenho.', 'A cópia está boa, e ela o reconhece.'],
          ['na cor escolhida para o desenho.', 'A cor é a original.'],
        ],
      },
      {
        text: [
          'O santo já foi de canoa, e hoje vai de caminhão. Saía em agosto, e agora sai em julho, por causa das férias. “Até o hino é outro”, diz Leontina, de 84 anos, “e mais bonito.” Os netos dela trocaram a roupa branca pela camisa do time. Em 2019 faltou mandioca, e a prefeitura mandou pão. O santo saiu, a banda tocou, a rua encheu. “Naquele ano não houve festa”, diz Leontina.',
          source('Reportagem inventada.'),
        ],
        q: 'Uma tradição viva muda, e cada grupo sabe o que não pode faltar. Para Leontina, isso é',
        right: [
          'a comida.',
          'Canoa, data, hino e roupa mudaram, e a festa continuou. Sem mandioca, ela nem conta o ano.',
        ],
        wrong: [
          ['a música.', 'O hino é outro, e ela gosta mais dele.'],
          ['a data.', 'Passou de agosto para julho sem protesto.'],
          ['a roupa.', 'Os netos vão com a camisa do time.'],
          ['a procissão.', 'Em 2019 o santo saiu, e para ela “não houve festa”.'],
        ],
      },
    ],
  },
});
