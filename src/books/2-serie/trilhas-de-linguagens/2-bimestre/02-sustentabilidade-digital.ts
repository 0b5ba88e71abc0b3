import { callout, figure, heading, memory, sortZones, source, table, topic } from '#book/write.ts';
import { footprint } from './calculators.ts';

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
    'A “nuvem” são galpões cheios de computadores, os **centros de dados**, que gastam eletricidade e muitas vezes água para se resfriar. Quanto polui assistir a uma hora de vídeo? As estimativas vão de poucas gramas a mais de cem, conforme o ano, a rede elétrica e quem faz a conta. Servem para comparar ordens de grandeza, e não para sentir culpa por um filme.',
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
      instruction: 'Ache a peça e o material que ela usa.',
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
          label: 'Ponto de coleta',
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
          label: 'Lixo comum',
          items: ['Casca de fruta', 'Papel amassado'],
        },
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
          'Meu avô teve um rádio. Um. Quando chiava, ele abria, soprava e dizia: “É poeira com saudade de dono.” O rádio enterrou três presidentes e um papa. Meu telefone tem dois anos, e a moça da loja, olhando para ele, já usou o verbo no passado.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O contraste entre o rádio e o telefone critica',
        right: [
          'a duração dos produtos.',
          'O rádio atravessou décadas com sopro e cuidado. O telefone, aos dois anos, já “era”.',
        ],
        wrong: [
          ['o preço dos consertos.', 'O preço não aparece. A loja nem propõe consertar.'],
          [
            'o excesso de novidades.',
            'Nenhuma novidade é oferecida. O velho é que já foi condenado.',
          ],
          ['a solidão dos idosos.', 'O avô conversa com o rádio por graça, e não por solidão.'],
          ['a frieza do comércio.', 'A moça usa o verbo no passado. É um sintoma, e não o alvo.'],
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
            ['Fase da vida do aparelho', 'Parte da energia gasta'],
            ['Extração e fabricação', '75 %'],
            ['Transporte', '5 %'],
            ['Três anos de uso', '20 %'],
          ),
          source('Números inventados, próximos da ordem de grandeza de muitos estudos.'),
        ],
        q: 'Com esses dados, a medida individual que mais reduz o impacto é',
        right: [
          'adiar a troca do aparelho.',
          'Cada troca repete os 75 %. Adiá-la vale mais do que economizar carga.',
        ],
        wrong: [
          ['economizar carga da bateria.', 'O uso inteiro responde por 20 %.'],
          ['comprar de uma loja próxima.', 'O transporte é a menor fatia.'],
          ['assistir a menos vídeos.', 'Entra nos 20 % do uso, que já são de três anos.'],
          ['reciclar a embalagem.', 'É bom, e não aparece na tabela.'],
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
        q: 'A bateria de um telefone estufou. O procedimento seguro é',
        right: [
          'levá-la logo a quem recolhe.',
          'Ela pode pegar fogo. Não se fura, não se carrega e não se guarda.',
        ],
        wrong: [
          [
            'guardá-la em uma caixa seca.',
            'Serve para os outros aparelhos. Uma bateria estufada não se guarda.',
          ],
          ['esvaziá-la com uso contínuo.', 'O uso aquece, e calor é o que ela não pode receber.'],
          ['resfriá-la dentro da geladeira.', 'A umidade e a comida não combinam com ela.'],
          [
            'isolá-la com fita e descartá-la.',
            'A fita ajuda em pilhas comuns. No caminhão, a bateria seria esmagada.',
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
          'O aviso cobre a diferença de preço. Sem isso, o conselho não competiria com o ferro-velho.',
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
        q: 'Duas fontes dão números muito diferentes para a poluição de uma hora de vídeo. A conclusão mais prudente é que',
        right: [
          'os dois podem estar certos.',
          'Ano, rede elétrica e aparelhos diferentes dão contas diferentes. Falta ler o que cada uma incluiu.',
        ],
        wrong: [
          ['o mais recente está certo.', 'Mais novo não quer dizer mais completo.'],
          ['o mais citado está certo.', 'Citações mostram fama.'],
          ['a média deles está certa.', 'Média de contas diferentes não mede coisa alguma.'],
          ['nenhum deles está certo.', 'Discordar não prova que ambos erraram.'],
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
        q: 'O “índio” que faz parte das telas recebeu esse nome por causa',
        right: ['da cor de sua luz.', 'Ao ser aquecido, ele emite uma luz cor de índigo.'],
        wrong: [
          ['do país onde foi achado.', 'Foi identificado na Alemanha, em 1863.'],
          ['de quem o usava antes.', 'Nenhum povo o usava: ele aparece misturado a outros metais.'],
          ['do nome do descobridor.', 'Os descobridores eram dois, e nenhum se chamava assim.'],
          ['da facilidade de moldá-lo.', 'Ele é mole mesmo, mas o nome vem da cor.'],
        ],
      },
    ],
  },
});
