import { callout, figure, heading, table, topic } from '#book/write.ts';
import { cases } from './practice.ts';

export default topic({
  id: 't02',
  title: 'Carta, manifesto, infográfico e HQ',
  skills: ['LGGOA3C1', 'LGGOA3C3'],

  reading: [
    'A ponte do ramal quebrou, e doze alunos estão faltando às aulas. Falar ajuda, mas a fala some. O que se escreve ou se desenha chega ao gabinete, fica no mural e passa de mão em mão. Os modelos a seguir foram inventados por nós.',
    heading('A carta formal'),
    'Ela se dirige a uma autoridade e pede algo que está ao alcance do cargo.',
    table(
      ['Parte', 'Exemplo'],
      ['**Vocativo**', 'Senhora Secretária,'],
      ['**Apresentação**', 'Somos alunos da 1ª série.'],
      ['**Justificativa**', 'Sem a ponte, doze colegas não chegam à escola.'],
      ['**Solicitação**', 'Pedimos o conserto ainda neste mês.'],
      ['**Fecho**', 'Atenciosamente,'],
    ),
    'No alto vão o local e a data; no fim, a assinatura. Quando a carta a um destinatário é publicada para que todos leiam, vira **carta aberta**.',
    heading('O manifesto'),
    callout(
      'Queremos passar!',
      'Nós, estudantes do ramal, não aceitamos mais um inverno sem aula. Ponte é caminho, ponte é direito, ponte é futuro. Até quando vamos esperar? Venham, juntem-se a nós!',
    ),
    'O **manifesto** declara a posição de um grupo e convoca a sociedade. Repare nas marcas: a **voz coletiva** (“nós”), o **imperativo** (“venham”), a **repetição**, a **pergunta retórica**, que não espera resposta, e a **metáfora**, que chama uma coisa pelo nome de outra.',
    'No *Manifesto Antropófago*, de 1928, Oswald de Andrade usou a metáfora de devorar. Sua proposta era digerir a cultura estrangeira e transformá-la em criação brasileira, em vez de copiá-la ou de fechar a porta para ela.',
    heading('O infográfico'),
    'O **infográfico** junta palavra, número e imagem para informar num relance. Antes de acreditar nele, confira cinco itens: o **título** diz o assunto; a **legenda** traduz cores e símbolos; a **escala** mantém os tamanhos proporcionais aos valores; a **fonte** diz quem produziu os dados; a **data** diz de quando são.',
    heading('A história em quadrinhos'),
    figure('02-baloes.svg', {
      alt: 'Cinco balões: o de fala é liso; o de pensamento, uma nuvem; o de grito, cheio de pontas; o de cochicho, tracejado; o de medo, trêmulo.',
      caption: 'O contorno do balão é o tom de voz do personagem.',
    }),
    'A **HQ** narra com imagens em sequência. A moldura de cada cena é o **requadro**. A voz do narrador vem numa caixa, o **recordatório**. Os ruídos viram **onomatopeias**, e o movimento vira riscos, as **linhas cinéticas**. Entre dois quadros fica a **sarjeta**, o vão que o leitor preenche: num quadro, o menino pisa na tábua; no outro, está ensopado. Quem o derrubou no igarapé foi você.',
  ],

  activities: [
    cases('match-t02', {
      title: 'Qual gênero resolve?',
      label: '{n}.',
      miss: 'Não é o mais adequado.',
      options: ['✉️ Carta formal', '📢 Manifesto', '📊 Infográfico', '💬 HQ'],
      items: [
        {
          text: 'Mostrar, num relance, quanta água cada torneira da escola desperdiça.',
          answer: 2,
          why: 'O infográfico deixa comparar números de uma olhada.',
        },
        {
          text: 'Pedir ao prefeito, com protocolo, um poste para a parada de ônibus.',
          answer: 0,
          why: 'A carta formal leva o pedido a quem pode atendê-lo.',
        },
        {
          text: 'Contar às crianças a aventura de um tracajá até chegar ao rio.',
          answer: 3,
          why: 'A HQ tem personagem, ação e sequência.',
        },
        {
          text: 'Declarar que a juventude do bairro é contra as queimadas e chamar mais gente.',
          answer: 1,
          why: 'O manifesto assume uma posição coletiva e convoca.',
        },
      ],
    }),
  ],

  questions: [
    {
      title: 'Três quadros',
      ask: 'Conte o caso da ponte em três quadros. Deixe o acontecimento mais importante na sarjeta.',
      hint: 'Bonecos de palito bastam. Desenhe o instante anterior e o posterior, e veja se um colega adivinha o meio.',
    },
  ],

  curiosities: [
    'Qual foi a primeira HQ? Há briga pelo título. Um candidato forte é o suíço Rodolphe Töpffer, que publicava histórias desenhadas na década de 1830.',
    'Em 1992, “Maus”, de Art Spiegelman, foi o primeiro livro de quadrinhos a ganhar um Pulitzer, em prêmio especial. Conta como o pai do autor sobreviveu ao Holocausto.',
    'O Manifesto Antropófago coube em duas páginas de revista. Os livros que tentam explicá-lo enchem uma estante.',
    'Infográfico sem fonte é boato de roupa nova. Procure a letra miúda no rodapé.',
  ],

  quiz: {
    id: 'qt02',
    label: 'Tema 02',
    key: 'EDCBAEDCBA',
    questions: [
      {
        q: 'Revisando a carta da turma, a professora troca “Oi, Marcos,” por “Senhor Secretário de Saúde,”. Que parte ela corrigiu?',
        right: ['Vocativo', 'É o chamamento do destinatário, que numa carta formal leva o cargo.'],
        wrong: [
          ['Solicitação', 'A solicitação diz o que se espera da autoridade.'],
          ['Apresentação', 'Nela os remetentes dizem quem são.'],
          ['Justificativa', 'Essa parte explica o motivo do pedido.'],
          ['Fecho', 'O fecho é a fórmula de despedida.'],
        ],
      },
      {
        q: 'Outra carta traz: “Quem escreve é a diretoria da associação de moradores da Vila Nova”. O trecho funciona como:',
        right: ['Apresentação', 'O leitor fica sabendo quem se dirige a ele.'],
        wrong: [
          ['Vocativo', 'Um vocativo seria “Senhor Prefeito”.'],
          ['Justificativa', 'Ainda não apareceu motivo nenhum.'],
          ['Solicitação', 'Por enquanto, nada foi pedido.'],
          ['Fecho', 'Para fechar, usa-se algo como “Respeitosamente”.'],
        ],
      },
      {
        q: 'Um manifesto começa assim: “Quem consegue estudar com sede?”. Que marca do gênero aparece na frase?',
        right: ['Pergunta retórica', 'A resposta é óbvia, e o leitor a dá sozinho: ninguém.'],
        wrong: [
          ['Voz coletiva', 'Ela apareceria num “nós” ou num verbo como “queremos”.'],
          ['Verbo no imperativo', 'A frase não dá ordem nem faz convite.'],
          ['Repetição', 'Nenhuma palavra volta para criar ritmo.'],
          ['Metáfora', 'A sede, ali, é sede mesmo.'],
        ],
      },
      {
        q: 'Uma banda toca rock inglês nota por nota, com o mesmo sotaque e as mesmas roupas. Pelo Manifesto Antropófago, falta a ela “digerir”. Que atitude da banda ele criticaria?',
        right: [
          'Copiar o que vem de fora',
          'Na metáfora de Oswald, o alimento precisa virar corpo de quem come.',
        ],
        wrong: [
          ['Recusar o que vem de fora', 'Ele também criticava isso, mas a banda abriu a porta.'],
          ['Misturar o de fora com o daqui', 'A mistura é justamente o que não aconteceu.'],
          ['Idealizar o passado daqui', 'A banda não trata da história brasileira.'],
          ['Vender o daqui como exótico', 'Não há nada local no que ela toca.'],
        ],
      },
      {
        q: 'Um infográfico tem barras proporcionais, explica que cada cor é um bairro e traz no rodapé “Secretaria de Saúde, maio deste ano”. Mesmo assim, ninguém descobre se ele trata de dengue ou de vacinas. Que item falta?',
        right: ['O título', 'É ele que anuncia o assunto.'],
        wrong: [
          ['A escala', 'As barras já respeitam a proporção.'],
          ['A legenda', 'As cores estão explicadas.'],
          ['A fonte', 'Os dados são da Secretaria de Saúde.'],
          ['A data', 'O rodapé informa o mês e o ano.'],
        ],
      },
      {
        q: 'O cartaz mostra o preço da farinha e informa quem fez a pesquisa. Dona Rita desconfia: “Isso deve ser de antes da cheia”. Que item tiraria a dúvida?',
        right: ['A data', 'Ela precisa saber quando os preços foram colhidos.'],
        wrong: [
          ['A fonte', 'Quem pesquisou já está informado.'],
          ['A escala', 'A dúvida não é sobre o tamanho das figuras.'],
          ['A legenda', 'Dona Rita entendeu os símbolos.'],
          ['O título', 'O assunto ela já conhece.'],
        ],
      },
      {
        q: 'Na HQ, Luan vê a chave da sala no chão e planeja escondê-la, sem abrir a boca. Que contorno deve ter o balão?',
        right: ['De nuvem', 'A nuvem guarda o que o personagem pensa e ninguém ouve.'],
        wrong: [
          ['Tracejado', 'O cochicho é baixo, mas sai pela boca.'],
          ['Pontudo', 'As pontas indicam grito.'],
          ['Trêmulo', 'O traço que treme mostra uma voz com medo.'],
          ['Liso', 'Esse é o da fala em tom normal.'],
        ],
      },
      {
        q: 'O desenhista põe três riscos curvos atrás do remo, e o leitor percebe que ele se mexe depressa. Que recurso é esse?',
        right: ['Linha cinética', 'Os riscos desenham o caminho do movimento.'],
        wrong: [
          ['Onomatopeia', 'Ela escreveria o barulho do remo na água.'],
          ['Recordatório', 'É a caixa onde fala o narrador.'],
          ['Sarjeta', 'A sarjeta fica entre dois quadros, e tudo se passa em um.'],
          ['Requadro', 'Esse é o nome da moldura da cena.'],
        ],
      },
      {
        q: 'Num quadro, o menino cai da ponte, e um enorme “TCHIBUM” cobre metade do igarapé. O recurso se chama:',
        right: ['Onomatopeia', 'As letras imitam o ruído da queda na água.'],
        wrong: [
          ['Recordatório', 'Essa é a caixa em que o narrador situa tempo e lugar.'],
          ['Requadro', 'O requadro é a moldura da cena.'],
          ['Sarjeta', 'Ela fica entre dois quadros, e a queda foi mostrada em um.'],
          ['Linha cinética', 'É um traço de movimento, sem letras.'],
        ],
      },
      {
        q: '“A biblioteca é o pulmão desta escola”, diz o manifesto do grêmio. De que recurso vem a força da frase?',
        right: ['Metáfora', 'Chamar a biblioteca de pulmão sugere que a escola não vive sem ela.'],
        wrong: [
          ['Voz coletiva', 'O “nós” não aparece nesse trecho.'],
          ['Imperativo', 'O verbo não manda ninguém agir.'],
          ['Repetição', 'Cada palavra surge uma só vez.'],
          ['Pergunta retórica', 'Não há interrogação, nem fingida.'],
        ],
      },
    ],
  },
});
