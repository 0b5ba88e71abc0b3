/*
 * Builds one textbook topic on electronic waste and the footprint of devices, and exports it as
 * the module's default value. The content is plain data assembled once at import time: the helper
 * calls run first, and their results sit among the strings and object literals passed to `topic`.
 * Reading, activities, open questions and quiz are parallel sections with no state shared between
 * them here, though they lean on the same facts, so a change to the reading can leave a quiz
 * explanation or a memory pair out of step. `footprint` arrives ready-made from the calculators
 * module, while the other activities are configured in place.
 */
import {
  callout,
  checklist,
  figure,
  heading,
  memory,
  sortZones,
  source,
  table,
  topic,
} from '#book/write.ts';
import { footprint } from './calculators.ts';

/**
 * Array order carries meaning. Quiz answers are pairs of option and explanation, with one `right`
 * pair and four `wrong` ones, and each option must grammatically finish its `q`. Explanations
 * quote their own stimulus, so edit both together: the projector shares total 100%, and halving
 * the 73% lamp share saves 36.5%, still above manufacturing's 12%. `text` is left out where a
 * question needs no stimulus. Checklist bands run from the highest threshold down to 0, so a
 * first-match reading finds the best band and zero ticks still has a message. Keep brace tokens
 * such as `{ticked}` intact when rewording.
 */
export default topic({
  id: 't2',
  title: 'Sustentabilidade Digital',
  skills: ['LGGOA3C1', 'LGGOA3C2'],

  reading: [
    'Para o cenário do festival, o grupo abriu um celular velho. Esperavam fios. Encontraram uma cidade: quadras verdes, avenidas douradas, prédios do tamanho de um grão de arroz. “Dá dó jogar fora”, disse Nélio. Ninguém sabia onde seria esse “fora”.',
    heading('Uma mina no bolso'),
    'Um aparelho leva dezenas de elementos químicos. O **lítio** guarda energia na bateria. O **cobre** conduz a eletricidade na placa. O **ouro**, que não enferruja, cobre contatos. O **coltan**, minério de onde sai o tântalo, entra em capacitores minúsculos. O **índio** da tela não é uma pessoa: é um metal, batizado pela cor índigo da sua luz.',
    'Tudo isso sai da terra de alguém. Parte do coltan do mundo vem do leste do Congo, onde a mineração financiou grupos armados e empregou crianças. O lítio dos desertos andinos disputa água com comunidades que criam lhamas. O maior gasto de energia de um celular costuma acontecer **antes** de ele ser ligado pela primeira vez, na fabricação.',
    figure('02-caminho-do-celular.svg', {
      alt: 'Uma trilha em círculo com quatro paradas: uma mina, uma fábrica, uma mão com um celular e uma caixa de coleta. Da caixa sai uma seta que volta à fábrica e outra, tracejada, que leva a um lixão.',
      caption: 'Da mão ao círculo ou da mão ao lixão. Quem escolhe a seta?',
    }),
    heading('A nuvem fica no chão'),
    'A “nuvem” são galpões cheios de computadores, os **centros de dados**, que gastam eletricidade e muitas vezes água para se resfriar. Quanto polui assistir a uma hora de vídeo? As estimativas vão de poucos gramas a mais de cem, conforme o ano, a rede elétrica e quem faz a conta. Servem para comparar ordens de grandeza, e não para sentir culpa por um filme.',
    heading('O que sobra'),
    '**Lixo eletrônico** é todo aparelho descartado que tinha tomada ou pilha. O mundo produziu 62 milhões de toneladas em 2022, segundo a ONU, e menos de um quarto teve reciclagem registrada. Enterrado ou queimado, ele espalha metais que adoecem. No Brasil, a lei de resíduos sólidos, de 2010, criou a **logística reversa**: quem fabrica e vende deve receber de volta.',
    table(
      ['Antes de comprar', 'Antes de jogar'],
      ['Conserta?', 'Serve a alguém?'],
      ['A bateria se troca?', 'Apaguei os meus dados?'],
      ['Preciso, ou enjoei?', 'Onde fica a coleta?'],
    ),
    callout(
      'Sem coleta por perto?',
      'Junte os aparelhos da turma em uma caixa seca, com pilhas à parte, e pergunte à prefeitura ou à loja da próxima viagem. Bateria estufada não se guarda nem se fura: leve-a logo a um adulto que saiba entregá-la.',
    ),
  ],

  activities: [
    footprint,
    memory('t2', {
      title: 'Do que é feito?',
      instruction: 'Ache a peça e o material que ela usa. Mercúrio, só nos visores antigos.',
      words: {
        attempts: 'Movimentos: {attempts}',
        done: '🎉 Parabéns! Todos os pares encontrados!',
      },
      pairs: [
        ['Capacitor', 'Coltan'],
        ['Bateria', 'Lítio'],
        ['Conectores', 'Ouro'],
        ['Placas PCB', 'Cobre'],
        ['Tela OLED', 'Índio'],
        ['Visor LCD', 'Mercúrio'],
      ],
    }),
    sortZones('t2', {
      title: 'Para onde vai?',
      zones: [
        {
          key: 'ponto',
          emoji: '♻️',
          label: 'Ponto de Coleta Eletrônico',
          says: {
            right: '✅ Correto! {item} vai para ponto de coleta eletrônico.',
            wrong: '❌ Errado! {item} deveria ir ao ponto de coleta!',
          },
          items: [
            'Celular antigo',
            'Notebook quebrado',
            'Bateria usada',
            'Cabo USB',
            'TV velha',
            'Carregador',
          ],
        },
        {
          key: 'lixo',
          emoji: '🗑️',
          label: 'Lixo Comum',
          says: {
            right: '✅ Correto! {item} pode ir ao lixo comum.',
            wrong: '❌ Errado! {item} pode ir ao lixo comum.',
          },
          items: ['Casca de fruta', 'Papel amassado'],
        },
      ],
    }),
    checklist('t2-habitos', {
      title: 'Hábitos para telas e aparelhos',
      instruction: 'Marque os que você já tem. Ninguém vê.',
      items: [
        'Deixar o celular em silêncio ou no modo avião antes de dormir',
        'Ficar sem redes na primeira hora depois de acordar',
        'Ter horários certos para olhar as redes',
        'Perceber quando rolo a tela sem rumo, e parar',
        'Passar pelo menos uma hora do dia sem tela nenhuma',
        'Não comparar o meu corpo com as fotos de influenciadores',
        'Levar aparelhos velhos ao ponto de coleta',
        'Consertar antes de trocar, quando dá',
      ],
      bands: [
        [88, '🌟', '{ticked}/{total} hábitos — Você é um campeão de saúde digital!'],
        [63, '😊', '{ticked}/{total} hábitos — Muito bem! Continue evoluindo.'],
        [38, '📱', '{ticked}/{total} hábitos — Bom começo! Há espaço para melhorar.'],
        [0, '🤔', '{ticked}/{total} hábitos — Que tal tentar um desses hoje?'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Conte a vida de um celular em primeira pessoa, da mina à gaveta, em dez linhas.',
      hint: 'Dê-lhe um desejo. Uma cadeira que contasse a sua vida falaria do peso dos outros. Do que falaria alguém que conhece todas as suas senhas? Passe por três lugares e pare em um que doa.',
    },
    {
      ask: 'Explique a logística reversa a uma comerciante que nunca ouviu falar dela e ache um motivo para que ela queira participar.',
      hint: 'Comece por algo que ela já faz, como devolver vasilhames de refrigerante. Depois pense no que a caixa de coleta traz para dentro da loja, além de aparelhos velhos.',
    },
    {
      ask: 'Compare consertar e trocar um aparelho quanto a dinheiro, tempo e ambiente. Em que caso trocar é a melhor escolha?',
      hint: 'Faça três colunas e dê o ponto a um dos lados em cada linha. Com uma geladeira muito antiga, por exemplo, a conta de luz pode mudar o jogo. O caso que contraria a sua opinião é o que vale mais.',
    },
    {
      ask: 'As estimativas de poluição de uma hora de vídeo variam muito. Por que publicar um único número seria enganoso?',
      hint: 'Pergunte quem mediu, quando e onde. “Uma viagem a Rio Branco leva duas horas” é verdade para quem, em que mês? Mostre o que mudaria a conta do vídeo.',
    },
    {
      ask: 'Quem perde e quem ganha com o lítio do seu telefone? Escreva uma conversa entre duas pessoas que nunca se encontraram.',
      hint: 'Ponha uma em cada ponta: quem cria lhamas e vê o poço baixar, e quem dirige um carro elétrico para poluir menos. As duas querem algo bom. Deixe que descubram isso.',
    },
    {
      ask: 'Invente um objeto para o festival com peças de um aparelho morto. Descreva-o e dê-lhe uma etiqueta.',
      hint: 'Olhe a forma antes da função. Teclas viram escamas, cabos viram cipó. A etiqueta pode dizer de onde veio cada parte. Trabalhe com peças que um adulto já tenha separado, sem baterias nem vidro.',
    },
    {
      ask: 'Escreva o texto de um carrossel de quatro imagens contra o lixo eletrônico. O que o leitor deve fazer ao chegar à última?',
      hint: 'Decida a última imagem primeiro. Se ela diz “leve na quinta à sala 4”, as outras só precisam criar vontade de ir. Uma ideia por imagem, e nenhuma ameaça.',
    },
  ],

  quiz: {
    id: 'qz_b1t2',
    label: 'Sustentabilidade Digital',
    questions: [
      {
        text: [
          'Quando o rádio do meu avô chiava, seu Malaquias cobrava um café para abri-lo. Tomado o café, o rádio falava. Meu telefone trincou ontem. A moça da assistência o virou na mão, gentil, disse que era uma joia, que ainda duraria muitos anos, e escreveu um número em um papel. Li o número duas vezes. Com aquilo, meu avô comprava o rádio, o café e a oficina.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Na crônica, o contraste entre o rádio e o telefone está',
        right: [
          'no preço do conserto.',
          'De um lado, um café. Do outro, um número que é preciso ler duas vezes. É assim que muito aparelho bom vai para o lixo.',
        ],
        wrong: [
          [
            'na duração do aparelho.',
            'Costuma ser a diferença. Mas, segundo a moça, este telefone ainda duraria muitos anos.',
          ],
          ['na simpatia de quem atende.', 'Tanto o dono da oficina quanto a moça são gentis.'],
          ['no cuidado de cada dono.', 'Os dois donos levam o aparelho para consertar.'],
          [
            'na facilidade de abri-lo.',
            'O rádio era aberto depois do café. Do telefone, ninguém diz que seja difícil.',
          ],
        ],
      },
      {
        q: 'Em um celular, o metal que guarda energia na bateria é',
        right: ['o lítio.', 'É leve e troca cargas com facilidade, muitas vezes.'],
        wrong: [
          ['o cobre.', 'Ele conduz a eletricidade na placa.'],
          ['o ouro.', 'Protege os contatos, pois não enferruja.'],
          ['o índio.', 'Está na tela, em uma camada transparente.'],
          ['o tântalo.', 'Vem do coltan e vai para os capacitores.'],
        ],
      },
      {
        text: [
          table(
            ['Vida de um projetor de escola', 'Parte da energia gasta'],
            ['Fabricação', '12%'],
            ['Viagem até a escola', '3%'],
            ['Aulas, com a lâmpada acesa', '73%'],
            ['Espera, ligado na tomada', '10%'],
            ['Desmonte', '2%'],
          ),
          source('Números inventados.'),
        ],
        q: 'Em um celular, a maior parte da energia costuma ser gasta na fabricação. No projetor da tabela, a medida que mais economizaria é',
        right: [
          'usá-lo em metade das aulas.',
          'A lâmpada acesa responde por 73%, e a metade disso ainda vence as outras partes. Cada aparelho tem o seu ponto fraco, e é preciso olhar a conta dele.',
        ],
        wrong: [
          [
            'adiar a troca por outro.',
            'É o melhor conselho para o celular. Aqui, a fabricação pesa 12%.',
          ],
          [
            'tirá-lo da tomada à noite.',
            'É fácil e vale a pena, mas a espera leva só um décimo da energia.',
          ],
          ['comprá-lo em uma loja próxima.', 'A viagem é uma das menores partes.'],
          ['reciclar as peças no final.', 'Recupera materiais, mas a energia do desmonte é de 2%.'],
        ],
      },
      {
        q: 'Uma loja instala uma caixa para receber pilhas e telefones e os devolve aos fabricantes. Essa prática se chama',
        right: [
          'logística reversa.',
          'O produto faz o caminho de volta, e quem lucrou com ele participa do destino.',
        ],
        wrong: [
          ['obsolescência programada.', 'É quando o produto já nasce para durar pouco.'],
          ['coleta seletiva.', 'Separa o lixo por tipo. Aqui há uma devolução ao fabricante.'],
          ['economia compartilhada.', 'É usar em comum, como uma furadeira do prédio.'],
          ['compensação ambiental.', 'É reparar um dano com outra ação, como plantar.'],
        ],
      },
      {
        text: [
          '“Guardo na nuvem”, diz o anúncio, com um céu azul. O galpão não tem janelas. Dentro, faz barulho de cachoeira, e é ar-condicionado. Do lado de fora, Edmar, que mora em frente há trinta anos, aponta o poço: “Antes, eu alcançava com o balde.”',
          source('Reportagem inventada.'),
        ],
        q: 'A fala de Edmar contraria a imagem do anúncio ao revelar',
        right: [
          'o uso da água do lugar.',
          'O poço que se alcançava com o balde baixou. A nuvem tem endereço e sede.',
        ],
        wrong: [
          ['o barulho das máquinas.', 'O barulho fica dentro do galpão, e ele aponta o poço.'],
          ['o risco para os dados.', 'Nenhum dado se perdeu na reportagem.'],
          [
            'o gasto de eletricidade.',
            'Ele existe, e quem fala dele é o ar-condicionado. Edmar fala do poço.',
          ],
          ['o desemprego no bairro.', 'Ninguém fala em trabalho.'],
        ],
      },
      {
        text: [
          'Caixa do pátio, quinta-feira. Aceitos: um telefone sem tela, já apagado pelo dono; um carregador mordido pelo cachorro; um rádio que caiu no tanque. Voltou para casa o notebook trazido por Aldair. Ainda liga, mas Aldair disse que não o queria mais. Está cheio de fotografias, e nos oferecemos para apagá-las. Foi quando a moça das fotografias entrou no pátio, de chinelo, perguntando quem tinha mexido na mesa dela.',
          source('Registro inventado de uma coleta.'),
        ],
        q: 'O notebook não ficou na caixa de lixo eletrônico porque',
        right: [
          'pertencia a outra pessoa.',
          'A mesa e as fotografias eram da moça de chinelo. Aldair fez a limpeza na casa errada.',
        ],
        wrong: [
          [
            'guardava arquivos pessoais.',
            'Apagar os dados é mesmo o primeiro cuidado. O grupo já ia ajudar com isso.',
          ],
          [
            'ainda funcionava bem.',
            'Aparelho que liga pode servir a alguém. Não foi o motivo da volta.',
          ],
          ['estava molhado por dentro.', 'Quem caiu no tanque foi o rádio, e foi aceito.'],
          [
            'tinha a bateria estufada.',
            'Seria um perigo, e teria outro destino. O registro não fala disso.',
          ],
        ],
      },
      {
        text: [
          'Prezados moradores: sobre a foto da fogueira de cabos, publicada ontem. Entendemos a pressa. O cobre limpo paga o dobro do cobre encapado. Mas o que vocês respiraram durante três horas não paga nada. O ferro-velho aceita os cabos inteiros às sextas. Pagaremos a diferença enquanto durar o mutirão.',
          source('Aviso de uma associação inventada.'),
        ],
        q: 'Para mudar o comportamento dos moradores, o aviso aposta em',
        right: [
          'um incentivo em dinheiro.',
          'O aviso cobre a diferença de preço. Sem isso, a fogueira continuaria a render mais do que o conselho.',
        ],
        wrong: [
          [
            'uma ameaça à saúde.',
            'O dano é lembrado em uma frase, e o aviso segue em direção ao preço.',
          ],
          ['um apelo à fé.', 'Não há apelo religioso.'],
          ['um pouco de vergonha.', 'A foto já era pública, e o aviso diz “entendemos a pressa”.'],
          ['uma aula de técnica.', 'Pelo contrário: aceita os cabos como estão.'],
        ],
      },
      {
        text: [
          '**Filomena:** Uma hora de vídeo deu 20 gramas. Somei o galpão onde o filme fica guardado e a televisão da minha avó, que assistia.',
          '**Josafá:** A mim deu 50. Mesma avó, mesmo filme.',
          '**Filomena:** Você comprou uma televisão nova para ela?',
          '**Josafá:** Não. Fui do galpão até a casa dela, contando os postes.',
          source('Conversa inventada.'),
        ],
        q: 'A estimativa de Josafá é maior porque inclui também a energia',
        right: [
          'do caminho dos dados.',
          'Entre o galpão e a avó há cabos e antenas, e eles gastam. Duas contas honestas podem diferir pelo que somam.',
        ],
        wrong: [
          ['da fabricação da tela.', 'Filomena pensa nisso primeiro, e ele responde que não.'],
          ['do galpão dos dados.', 'Está nas duas contas, e por isso não explica a diferença.'],
          ['da tela em uso.', 'A televisão ligada já entrava nos 20 gramas.'],
          [
            'da usina que a gera.',
            'O modo de gerar energia muda muito uma conta dessas. Nenhum dos dois falou nele.',
          ],
        ],
      },
      {
        text: [
          '— De onde você é?',
          '— Do Congo. E você?',
          '— Do Chile, de um deserto branco.',
          '— Faz tempo que saiu da terra?',
          '— Antes de ele nascer.',
          '— Ele quem?',
          '— O dono. Está olhando para nós agora, e não nos vê.',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'As personagens desse diálogo são',
        right: [
          'materiais de um aparelho.',
          'Um minério do Congo e o lítio de um deserto salgado, atrás de uma tela que alguém olha.',
        ],
        wrong: [
          [
            'viajantes em um aeroporto.',
            'Viajantes não saem “da terra” antes de alguém nascer e são vistos.',
          ],
          ['operários de uma mina.', 'Eles saíram da terra. Quem a cavou foram outros.'],
          ['imagens de um vídeo.', 'Imagens são vistas, e eles não.'],
          ['peças de um museu.', 'Em um museu, o dono viria para vê-los.'],
        ],
      },
      {
        text: [
          'Há dois anos, dona Zilá compra pilhas na mesma loja. As gastas vão para um vidro de palmito. O vidro já pesa. Ela pensou em pagar ao motorista para levá-lo à capital, teve pena do vidro, que é bonito, e desconfia que alguma pilha ainda sirva. Ontem derrubou o troco e se abaixou diante do balcão. “E esta caixa?”, perguntou. “É para pilha velha”, disse o rapaz. “Está aí desde que abrimos.”',
          source('História escrita para este livro.'),
        ],
        q: 'Nessa história, a logística reversa das pilhas não funcionava por causa',
        right: [
          'da falta de informação.',
          'A caixa existia, na loja de sempre, abaixo da altura dos olhos.',
        ],
        wrong: [
          [
            'da distância da coleta.',
            'Era o que dona Zilá pensava, e por isso falou com o motorista.',
          ],
          [
            'do apego da moradora.',
            'Ela tem pena do vidro, e mesmo assim procurava um destino para as pilhas.',
          ],
          ['do custo do transporte.', 'Ela aceitaria pagá-lo, sem precisar.'],
          ['da recusa do comércio.', 'A loja recebia as pilhas desde o primeiro dia.'],
        ],
      },
    ],
  },
});
