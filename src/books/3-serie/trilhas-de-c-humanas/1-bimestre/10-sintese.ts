/*
 * Closes the term by pulling ten topics together, passing one object to topic() and exporting what
 * it returns. The reading tells a story whose five question headings are followed by a table that
 * pairs ideas from different topics, and the concept map and checklist then go over the same
 * ground in five themes. Those themes are matched by emoji and order alone, with no shared
 * constant linking them. Nothing is looked up from the other topic modules: titles and concepts
 * are repeated here as text, so edits to those topics do not reach this one by themselves.
 */
import { checklist, figure, heading, source, table, topic } from '#book/write.ts';
import { conceptMap } from './activities/concept-map/record.ts';

/**
 * The first concept map item has no topics, because it names the whole subject; the other five
 * carry two each, covering T01 to T10 and matching the figure caption's ten stops, two per colour.
 * Adding or moving a topic therefore touches the map, the figure, its alt text and its caption.
 * This checklist passes bands and keep instead of words; {percent} and {place} are literal markers
 * in ordinary strings. In the Rio Pardo question, the 30% fall counts clear-cutting and the 40%
 * rise counts degradation, so year, area and satellite must stay equal in both headlines for the
 * other options to remain wrong.
 */
export default topic({
  id: 'c10',
  title: 'O diário de bordo: síntese do bimestre',
  skills: ['CHSOA1C4'],

  reading: [
    'A *Volto Já* encostou em Manoel Urbano às quatro da tarde. Desceram os passageiros, as malas e um galo. Ficou uma caixa.',
    'A chuva tinha comido a etiqueta. Sobravam três palavras: “Entregar na região”. Valmira pôs o diário de bordo em cima da tampa.',
    '— São dez páginas. Leiam antes de sair perguntando.',
    figure('10-viagem.svg', {
      alt: 'Um rio faz duas grandes curvas, de Santa Rosa a Manoel Urbano. Nele há dez paradas numeradas, cada uma com um desenho: um mapa, uma cidade, um microfone, um chapéu sobre a água, uma antena, uma folha, um peixe, um satélite, um balão com uma interrogação e um caderno. Uma lancha chega ao fim.',
      caption: 'Dez paradas, duas de cada cor. A qual delas você voltaria?',
    }),

    heading('Região de quem?'),
    'Deusimar apostou na região das aldeias. Nicodemos, na dos lagos. Um turista propôs entregar a caixa “na Amazônia”, e todos olharam em volta. Sem um **critério**, aquilo não era endereço. Era um palpite com fita adesiva.',

    heading('Quem a trouxe?'),
    'Numa página, alguém contava que a caixa embarcou no colo de uma senhora. Na seguinte, outro jurava que foi nas costas de um rapaz, e que a caixa gemia. Dejanira não riscou nenhuma das **variantes**. A senhora podia ter um neto. A madeira podia ter um prego solto.',

    heading('Pode mostrar?'),
    'Por uma fresta, via-se um papel escrito à mão. O turista já ia fotografá-lo para o grupo do porto. De quem era a letra? Quem tinha dado **consentimento**? Ele escreveu apenas: “Achamos uma caixa.” Metade do porto recebeu a mensagem. A outra, sem dados, ficou sabendo no grito.',

    heading('De onde saiu?'),
    'No fundo havia um carimbo com dois números: o da árvore e o do setor em que a cortaram, numa área de **manejo**. Com eles, dava para achar no mapa o toco e a mata que já o cercava de novo. A caixa sabia de onde vinha. Nós é que não sabíamos para onde ela ia.',

    heading('Quem viu?'),
    'Às cinco, a caixa tinha ouro. Às cinco e meia, tinha uma onça. Às seis, um homem de terno vinha comprar as duas. Jerônima largou o gelo e fez a pergunta que ainda faltava:',
    '— Quem mais sabe?',
    '— Eu — disse Valmira. — A caixa é minha.',
    'Tinham consultado o mapa, o carimbo, o grupo e o turista. À dona do barco, ninguém perguntou. Com a Amazônia, fazem isso há quinhentos anos.',
    'Dentro havia um diário novo e a nota da papelaria, escrita por uma senhora que tem mesmo um neto. As páginas estavam em branco, exceto por uma linha no alto, à espera de quem a preencha: “Região”.',

    heading('Junte duas paradas'),
    'Uma síntese não é um resumo de cada coisa. É a pergunta que só aparece quando duas delas se encontram.',
    table(
      ['Junte…', 'e pergunte'],
      ['um mapa e um boato', 'Quem ganha com este desenho?'],
      ['uma lenda e um lago', 'Que regra ela protege?'],
      ['uma antena e uma castanha', 'Quem agora fica sabendo o preço?'],
      ['um gravador e uma folha', 'De quem é o que foi contado?'],
      ['um satélite e uma avó', 'O que só uma das duas vê?'],
    ),
  ],

  activities: [
    conceptMap('c10', {
      title: 'O bimestre num mapa',
      instruction: 'Toque em cada parte. Antes de ler, diga em voz alta o que você lembra.',
      items: [
        {
          emoji: '🌿',
          title: 'A Amazônia',
          text: 'Um lugar que muitos descrevem e em que milhões moram. A cada parada, a mesma dúvida: quem está falando, e quem não foi ouvido?',
        },
        {
          emoji: '🗺️',
          title: 'Que lugar é este?',
          text: 'Toda **região** nasce de um recorte, e o recorte tem consequências. A lei, a floresta e a rede de cidades desenham Amazônias diferentes.',
          topics: ['T01 · Como se inventa uma região', 'T02 · Três Amazônias e muitas cidades'],
        },
        {
          emoji: '🎙️',
          title: 'Quem conta a história',
          text: 'A memória também é documento, até quando troca uma data. Mitos e lendas explicam, avisam e às vezes escondem. Depois, entram nos livros.',
          topics: ['T03 · Tradição oral e história oral', 'T04 · Mitos, lendas e literatura'],
        },
        {
          emoji: '📶',
          title: 'Redes e saberes',
          text: 'O que circula pode incluir ou deixar de fora. Uma antena não garante o acesso, e ouvir um saber não dá o direito de vendê-lo.',
          topics: [
            'T05 · Internet desigual e mídia indígena',
            'T06 · Biopirataria e saberes tradicionais',
          ],
        },
        {
          emoji: '🐟',
          title: 'Viver da floresta',
          text: 'O que é de todos dura quando há **acordo** e quem o vigie. Vale para um lago e vale para a linha vermelha em que o desmatamento para.',
          topics: [
            'T07 · Bioeconomia e manejo comunitário',
            'T08 · Territórios, áreas protegidas e desmatamento',
          ],
        },
        {
          emoji: '🔍',
          title: 'Conferir e juntar',
          text: 'O boato se apoia em imagens que já estavam prontas. Conferir é perguntar, de preferência a quem mora lá. Juntar é o que você está fazendo agora.',
          topics: ['T09 · Boatos sobre a Amazônia', 'T10 · O diário de bordo'],
        },
      ],
    }),
    checklist('c10', {
      title: 'Pronto para desembarcar?',
      instruction: 'Marque o que você já consegue fazer sem abrir o livro.',
      items: [
        '🗺️ Explico a alguém por que três mapas da Amazônia podem estar certos.',
        '🎙️ Conto uma história da minha família e digo se é lembrança, lenda ou causo.',
        '📶 Digo o que falta a quem tem antena e a quem ensinou sem ser consultado.',
        '🐟 Escrevo um acordo de cinco linhas para uma coisa que todos usam.',
        '🔍 Faço cinco perguntas a uma notícia antes de passá-la adiante.',
      ],
      bands: [[0, '', '{percent}%']],
      keep: { entry: 'rev-state', item: 'r{place}' },
    }),
  ],

  questions: [
    {
      ask: 'A última página do diário é sua. Escreva-a, e ponha nela uma coisa que você pensava antes da viagem e agora pensa de outro jeito.',
      hint: 'A de um cozinheiro de bordo começava assim: “Eu achava que farinha era tudo igual.” Depois vinham o dia, o lugar e a pessoa que o fez mudar. Pode terminar com uma dúvida. Diário não é obrigado a concluir.',
    },
    {
      ask: 'Leve um objeto que passou hoje pelas suas mãos a três das dez paradas. O que se pergunta a ele em cada uma?',
      hint: 'A um guarda-chuva, a parada 2 perguntaria em que cidade ainda se conserta um. A 4 lhe daria um dono que ninguém viu chegar. Na 9, alguém juraria que ele atrai raios. Comece pela parada de que você menos gostou.',
    },
    {
      ask: 'Preencha a linha “Região” do diário novo. Um passageiro discorda. Escreva a conversa, com três falas de cada lado.',
      hint: 'Numa estrada do interior, alguém escreveu “região da sombra”, porque ali as árvores ainda se encontram no alto. O passageiro disse que isso não está em mapa nenhum. Faça o seu discordar com um bom argumento, e não com um grito.',
    },
  ],

  curiosities: [
    '🪵 Em inglês, diário de bordo é logbook, o livro da tora. Media-se a velocidade do navio jogando na água um pedaço de madeira preso a uma corda.',
    '🪢 Navios andam em nós porque, nessa corda, os marinheiros contavam nós de verdade.',
    '🧭 Manoel Urbano, antes de ser cidade, foi um homem: Manoel Urbano da Encarnação, que explorou o Purus no século XIX.',
    '🌊 O Purus nasce no Peru, atravessa o Acre e o Amazonas e, uns três mil quilômetros depois, entrega tudo ao Solimões.',
  ],

  quiz: {
    questions: [
      {
        text: [
          '“Corram! No rio Timbó, é só chegar e fincar quatro estacas! Meu cunhado escolheu o pedaço dele pela janela do avião. Tem cachoeira na porta, onça de vez em quando, e dizem que o chão brilha depois da chuva. Repassem a quem merece!”',
          'Na segunda-feira, quarenta famílias desembarcaram no Timbó, de estaca no ombro. Foram recebidas por uma professora, um time de futebol e um cemitério de 1890.',
          source('Mensagem e notícia inventadas para este livro.'),
        ],
        q: 'Um boato pega quando combina com uma imagem pronta. Em que imagem da Amazônia esse se apoia?',
        right: [
          'A terra sem dono',
          'Quem leva estacas imagina que ninguém chegou antes. A professora, o time e o cemitério contam outra história. O chão que brilha lembra o cofre de riquezas, mas ele é um enfeite da promessa.',
        ],
        wrong: [
          ['O lugar perigoso'],
          ['O cofre de riquezas'],
          ['A natureza intocada'],
          ['O povo atrasado'],
        ],
      },
      {
        text: [
          '**Relatório.** Seu Timóteo nos contou como inventou a vara de colher açaí sem subir na palmeira. Autorizou a gravação, desautorizou um pedaço e autorizou de novo. O livrinho saiu com o nome dele na capa. Levamos vinte exemplares à sua casa, e a venda dos outros lhe pagou uma rede nova. No lançamento, a primeira fila se levantou para aplaudir. Eram oito senhores, e cada um tinha trazido a sua vara. A mais gasta estava datada: 1951.',
          source('Relatório de grupo escrito para este livro.'),
        ],
        q: 'Registrar um saber pede vários cuidados. Qual faltou a esse grupo?',
        right: [
          'Ouvir outras pessoas',
          'Bastava uma visita a qualquer senhor da primeira fila. O crédito foi dado a quem falou, como se deve, mas uma só voz não mostra de quem é um saber.',
        ],
        wrong: [
          ['Pedir autorização'],
          ['Dar crédito a quem falou'],
          ['Devolver o resultado'],
          ['Repartir o ganho'],
        ],
      },
      {
        text: [
          '**Floresta do Rio Pardo: perda cai 30%**',
          'Em 2024, o satélite contou menos clareiras em toda a bacia do rio. É um alívio de cinco mil campos de futebol.',
          '**Floresta do Rio Pardo: perda sobe 40%**',
          'Em 2024, o satélite contou, da nascente à foz, mais cinquenta quilômetros quadrados de árvores chamuscadas, ainda de pé, sem sombra e sem bicho.',
          source('Manchetes e números inventados para este livro.'),
        ],
        q: 'As duas manchetes são verdadeiras. O que explica que uma fale em queda e a outra, em alta?',
        right: [
          'O tipo de perda',
          'A primeira conta o corte raso, e a segunda, a degradação. Campos de futebol e quilômetros quadrados confundem os olhos, mas trocar a medida não faz um número subir ou descer.',
        ],
        wrong: [
          ['A área observada'],
          ['O período observado'],
          ['A fonte dos dados'],
          ['A unidade de medida'],
        ],
      },
      {
        text: [
          'Valmira, a antena chegou! Na primeira semana, vimos o preço do pirarucu em três capitais e suspiramos três vezes. Na segunda, um vídeo nos ensinou a salgar melhor. A reunião, que era no grito, passou para o grupo, e o grito continua. Aí Nicodemos publicou um retrato ao lado de um peixe mais alto que ele. Escreveram uma merendeira de Feijó, um hotel de Porto Velho e uma senhora que faz bolsas de couro de peixe. Traga gelo. Muito gelo.',
          source('Cartão-postal escrito para este livro.'),
        ],
        q: 'A antena entrou na cadeia produtiva. Para a cooperativa, ela serviu sobretudo para',
        right: [
          'encontrar compradores',
          'Merendeira, hotel e bolsas: é por causa deles que falta gelo. Saber o preço das capitais já era bom, mas, sem ter a quem vender, só rendia suspiros.',
        ],
        wrong: [
          ['acompanhar os preços'],
          ['aprender uma técnica'],
          ['organizar as reuniões'],
          ['vigiar o lago'],
        ],
      },
      {
        text: [
          'Na véspera da pesca, contam no Lago Escuro, a Velha da Água entra no sonho de cada morador, senta-se na beira da rede e pergunta: “Quantos peixes?” De manhã, todos dizem o que responderam. Uns sonharam com cem, outros com três, e a conversa dura até o café acabar. Só se pesca quando aparece um número que ninguém contesta. Quem leva um peixe a mais torna a sonhar com ela e acorda ensopado.',
          source('Lenda inventada para este livro.'),
        ],
        q: 'Uma lenda pode guardar um acordo de pesca. Nessa, a Velha da Água faz principalmente o trabalho',
        right: [
          'da assembleia',
          'Ela ouve um por um, e a regra nasce da conversa: é a regra da casa, como nos acordos que Ostrom estudou. O banho de madrugada lembra a multa, mas só alcança quem exagerou.',
        ],
        wrong: [['da placa de limite'], ['do vigia'], ['da multa'], ['do juiz']],
      },
    ],
  },
});
