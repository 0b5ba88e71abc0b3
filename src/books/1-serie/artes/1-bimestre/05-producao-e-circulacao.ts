import { callout, figure, heading, steps, table, topic } from '#book/write.ts';

export default topic({
  id: 'b3t5',
  title: 'Produção e Circulação',

  reading: [
    'A quadrilha Pé de Cupuaçu não existe, mas você conhece uma parecida. Na noite do concurso, ela dança menos de meia hora. O trabalho começou em janeiro, com o rabisco de uma saia num caderno.',
    'Vamos atrás dessa saia.',
    figure('05-caminho.svg', {
      alt: 'Um rio cheio de curvas com cinco paradas: uma saia desenhada num caderno; a saia e uma agulha; um megafone; uma pessoa dançando com a saia; uma fotografia dessa dança.',
      caption: 'Cinco curvas, uma saia só.',
    }),
    steps(
      '**Criação.** O grupo escolhe o tema do ano: os seringueiros do Juruá. Um inventa a história, outro os passos, outra rabisca a saia.',
      '**Produção.** Agora é preciso fazer o rabisco existir. Comprar pano, costurar trinta saias, ensaiar três vezes por semana, conseguir um ônibus.',
      '**Divulgação.** Cartaz na padaria, entrevista na rádio, um vídeo de quinze segundos em que a saia gira.',
      '**Apresentação.** Noite de junho, quadra cheia. Pela primeira vez a saia é vista por quem não é do grupo.',
      '**Memória.** Ficam as fotos, as gravações, as conversas na calçada. O que se guarda forma o **acervo** do grupo, e dele sai o rabisco do ano que vem.',
    ),
    'Juntas, as etapas formam a **cadeia produtiva** da arte. Se uma falha, a obra encalha, como canoa em rio seco. A saia mais bonita do Acre, sem divulgação, dança para a arquibancada vazia.',

    heading('Quem paga o pano?'),
    'Trinta saias custam caro. O dinheiro pode vir de vários lugares, e nenhum deles é de graça.',
    table(
      ['De onde vem', 'O que se dá em troca'],
      ['rifa e bingo', 'horas de trabalho do grupo, paciência dos vizinhos'],
      ['patrocínio de uma loja', 'a marca no cartaz e, às vezes, um palpite na história'],
      [
        'vaquinha, ou financiamento coletivo',
        'uma campanha antes da estreia e um agrado a quem ajudou',
      ],
      ['ingresso, na bilheteria', 'quem não pode pagar fica do lado de fora'],
      ['edital público', 'um projeto escrito no prazo e, depois, a prestação de contas'],
    ),
    '**Edital** é o anúncio de uma seleção. O governo avisa que vai apoiar projetos de cultura, os grupos se inscrevem e uma comissão julgadora escolhe. Esse apoio se chama **fomento**. Quem o recebe costuma oferecer algo em troca, como uma sessão gratuita: é a **contrapartida**. No fim vem a **prestação de contas**, que mostra como o dinheiro foi usado.',

    heading('Uma festa que fica em casa'),
    'Uma canção viaja sozinha, dentro de um arquivo. A saia vai de ônibus. E há obras que esperam a visita.',
    'Os Yawanawá recebem visitantes para o Festival Yawa na terra deles, à beira do rio Gregório. São dias de canto, dança e brincadeiras, e são os donos da festa que decidem como ela será vista.',

    heading('Quem abre a porteira'),
    'Entre uma obra e você, quase sempre há alguém escolhendo. No museu é o **curador**, que decide o que entra na exposição. Na rádio, o programador. No seu celular é um **algoritmo**, uma conta que tenta adivinhar o que vai segurar você na tela por mais tempo. O que segura nem sempre é o que você procuraria.',
    callout(
      'Experimente',
      'Pergunte em casa pelo pianista João Donato, ou peça uma música dele à rádio. Ele nasceu em Rio Branco, começou na sanfona e virou um dos grandes músicos da bossa nova. Se tiver internet, procure-o pelo nome e repare no que a tela oferece no dia seguinte.',
    ),
  ],

  activities: [],

  questions: [
    {
      ask: 'Escolha uma festa ou apresentação da sua escola e passe-a pelas cinco etapas. Em qual delas a canoa quase encalhou?',
      hint: 'Faça cinco linhas no caderno, uma para cada etapa, e escreva ao lado quem cuidou daquilo. Uma linha vazia já é uma pista. Pense também no que deu errado no dia: faltou gente, faltou som, faltou público? Cada falta costuma ter nascido uma ou duas etapas antes.',
    },
    {
      ask: 'Uma loja paga as trinta saias, desde que a história da quadrilha fale bem dela. Você aceitaria?',
      hint: 'Imagine a conversa no ensaio, com metade do grupo querendo as saias e a outra metade querendo a história. O que cada lado diria? Antes de escolher, veja se existe um meio do caminho: o que a loja poderia ganhar sem mexer na obra? E até onde o grupo iria sem se arrepender em junho?',
    },
    {
      ask: 'Sua turma tem trezentos reais e duas semanas para mostrar um trabalho de arte à cidade. Qual é o plano?',
      hint: 'Comece pelo fim: quem você quer que veja, e onde essas pessoas já costumam estar? Um muro perto do mercado, a parada do ônibus, o grupo da família no celular? Depois volte, etapa por etapa, e anote o que custa dinheiro e o que custa só trabalho. Guarde um pouco para o imprevisto.',
    },
    {
      ask: 'Que obra, festa ou lugar do seu município valeria uma viagem? Convença alguém de São Paulo em três frases.',
      hint: 'Pense no que não cabe num vídeo: o cheiro, o calor, o horário em que a luz muda, a pessoa que recebe quem chega. Evite “lindo” e “incrível”, que servem para qualquer lugar do mundo. Uma coisa pequena e exata, que só existe aí, convence mais do que três elogios.',
    },
    {
      ask: 'Durante um dia, anote as cinco primeiras músicas ou vídeos que chegaram até você. Quem escolheu cada um?',
      hint: 'Ao lado de cada item, escreva uma destas respostas: eu procurei, um amigo mandou, a tela ofereceu, estava tocando na rua. Depois conte. Se uma delas ganhar de longe, pergunte o que ficou do lado de fora. Pense em um artista que você adora e tente se lembrar de quem abriu a porteira para ele.',
    },
  ],

  quiz: {
    key: 'ACDEB',
    questions: [
      {
        q: 'A história e os passos do boi já estão decididos, mas a cidade ainda não sabe de nada. Iara passa a semana comprando arame, montando a armação e marcando ensaios. Em que etapa ela trabalha?',
        right: ['Produção', 'Ela faz existir, com material e ensaio, o que já foi inventado.'],
        wrong: [
          ['Criação', 'Essa etapa terminou quando a história e os passos foram decididos.'],
          ['Memória', 'Guardar fotos e depoimentos é trabalho para depois da festa.'],
          ['Divulgação', 'Ela começa quando alguém avisa a cidade, com cartaz ou pela rádio.'],
          ['Apresentação', 'Ensaio não tem público: o encontro com ele ainda vai acontecer.'],
        ],
      },
      {
        q: 'Um grupo de teatro conseguiu pagar as contas sem escrever projeto, sem exibir marca e sem pedir nada antes da estreia. Em compensação, as famílias mais pobres não viram a peça. De onde veio o dinheiro?',
        right: [
          'Da bilheteria',
          'O ingresso sustenta a peça, mas deixa de fora quem não pode pagar.',
        ],
        wrong: [
          ['De uma rifa', 'A rifa se vende antes e não barra ninguém na porta.'],
          ['De um patrocínio', 'O patrocinador ia querer a marca no cartaz.'],
          ['De um edital', 'Sem projeto escrito, ninguém concorre a edital.'],
          [
            'De uma vaquinha',
            'No financiamento coletivo, pede-se ajuda antes de a obra ficar pronta.',
          ],
        ],
      },
      {
        q: 'Quarenta grupos pediram dinheiro público para montar seus espetáculos, e a verba dá para oito. Quem faz essa escolha?',
        right: [
          'A comissão julgadora',
          'Num edital, é ela que lê e compara os projetos inscritos.',
        ],
        wrong: [
          ['O curador da mostra', 'O curador escolhe obras para uma exposição.'],
          ['O programador da rádio', 'Ele decide o que toca no ar, e não quem recebe verba.'],
          ['O algoritmo da rede', 'Essa conta seleciona o que aparece na sua tela.'],
          ['O dono da marca', 'Uma empresa escolhe quem patrocina, mas aqui o dinheiro é público.'],
        ],
      },
      {
        q: 'Uma banda escreve à prefeitura: “Pedimos apoio para salvar do mofo as nossas fitas, fotos e cartazes de trinta anos. Em troca, daremos duas oficinas gratuitas.” Que nome tem aquilo que ela quer salvar?',
        right: ['Acervo', 'É o conjunto do que o grupo guardou da própria história.'],
        wrong: [
          ['Edital', 'Edital é o anúncio da seleção, escrito pela prefeitura.'],
          ['Fomento', 'Fomento é o apoio que a banda está pedindo.'],
          ['Contrapartida', 'Esse é o nome das oficinas, oferecidas em troca do apoio.'],
          ['Prestação de contas', 'Ela vem no fim, com os recibos do que foi gasto.'],
        ],
      },
      {
        q: 'O Festival Yawa tem um jeito próprio de encontrar o seu público. Qual destas obras circula do mesmo modo?',
        right: [
          'Um mural que atrai visitantes',
          'A obra fica onde nasceu, e o público vai até ela, como vai ao rio Gregório.',
        ],
        wrong: [
          [
            'Uma peça que percorre os ramais',
            'Nesse caso viajam os artistas, como a quadrilha no ônibus.',
          ],
          ['Uma canção enviada por mensagem', 'Quem viaja aí é o arquivo, sozinho.'],
          [
            'Um quadro emprestado a museus',
            'O quadro sai de casa, levado pela escolha de um curador.',
          ],
          [
            'Um cordel vendido de feira em feira',
            'O folheto vai atrás do leitor, ao contrário da festa dos Yawanawá.',
          ],
        ],
      },
    ],
  },
});
