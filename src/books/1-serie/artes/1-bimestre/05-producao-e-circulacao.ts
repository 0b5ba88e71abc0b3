/*
 * Builds one lesson on how an artwork is made, paid for and reaches its public, and hands it to
 * `topic` as a single object literal that becomes the default export. The helpers run while the
 * module loads, so blocks are built in source order and the reading is an ordered array mixing
 * plain strings with helper results. A dance group's skirt carries the argument through five
 * stages, then money, then who chooses what people see. The open questions and the quiz lean on
 * terms introduced in the reading, so the reading has to come first and keep its wording.
 */
import { callout, figure, heading, source, steps, table, topic } from '#book/write.ts';

/**
 * The count of five is shared: the `steps` call, the figure's alt and caption, and the first open
 * question with its five-line hint all rely on it, so adding a stage means editing each. `key`
 * holds one letter per quiz question, in the same order, and uses A to E once each; move a letter
 * along with its question. Every question has one `right` and four `wrong` pairs of answer and
 * explanation. Wrong options are ruled out by the reading: for the theatre group, no brand
 * excludes sponsorship, no project excludes the edital, no early request excludes the vaquinha,
 * which leaves the ticket office.
 */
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
        text: [
          'O palco da praça está reservado, e a igreja emprestou o som. O cartaz já foi para a padaria: “Vem aí!” O padeiro perguntou o que vem aí. Ensaiamos duas vezes: na primeira dançamos forró, na segunda discutimos se havia um pirata. A costureira espera desde março para saber se corta saia ou asa. Faltam nove dias. Aparício propõe que se filme tudo, para a posteridade.',
          source('Ata de um grupo de dança, escrita para este livro.'),
        ],
        q: 'A arte tem uma cadeia produtiva, e a obra encalha quando uma etapa falha. Qual delas esse grupo pulou?',
        right: [
          'A criação',
          'Há palco, som, cartaz e tesoura. Só não há obra: ninguém decidiu o que se vai dançar.',
        ],
        wrong: [
          [
            'A produção',
            'Ela anda como pode. A costureira está parada porque ninguém lhe diz o que costurar.',
          ],
          ['A divulgação', 'O cartaz saiu até cedo demais. Falta o que anunciar.'],
          ['A apresentação', 'Está marcada para daqui a nove dias, com palco e som.'],
          ['A memória', 'Ela vem no fim, e Aparício já pensou nisso.'],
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
        text: [
          'O projeto *Batuque de lata* chegou no último dia, às 17h58, dentro do horário. As contas estão em ordem, com o preço até do parafuso. O grupo tem só dois anos de vida, o que o regulamento aceita. Quatro apresentações no clube, todas com ingresso. A obra é a mais divertida que lemos, e a comissão batucou na mesa. Na página 7, onde se pergunta o que os moradores recebem em troca da verba, há o desenho de uma lata sorrindo.',
          source('Parecer da comissão de um edital, escrito para este livro.'),
        ],
        q: 'O que faltou ao projeto para receber o dinheiro público?',
        right: [
          'Oferecer algo à cidade',
          'É a contrapartida: uma sessão gratuita, uma oficina. O dinheiro veio de todos, e a lata sorri só para quem paga.',
        ],
        wrong: [
          ['Dizer quanto vai gastar', 'O orçamento chega ao parafuso.'],
          ['Provar sua experiência', 'Dois anos é pouco, mas o regulamento deixa.'],
          ['Explicar como é a obra', 'Explicou tão bem que a comissão saiu batucando.'],
          ['Respeitar a data final', 'Chegou com dois minutos de folga. Prazo é prazo.'],
        ],
      },
      {
        text: [
          'Minha avó pediu João Donato, e pus uma música para ela. Fui tomar banho. Quando voltei, tocava a quarta que eu nunca tinha ouvido, e todas pareciam feitas para mim: o mesmo balanço, aquele piano que ri. Perguntei quem tinha mexido no celular. Minha irmã dormia, e a avó estava no quintal. Fui procurar o nome da quinta, e já era a sexta. Cheguei atrasada à escola.',
          source('Diário escrito para este livro.'),
        ],
        q: 'Entre uma obra e o público quase sempre há alguém escolhendo. Quem escolheu as músicas que prenderam a autora?',
        right: [
          'Um algoritmo',
          'Depois da primeira, a conta adivinhou o gosto dela e foi oferecendo. O atraso na escola mostra que funciona.',
        ],
        wrong: [
          ['A avó dela', 'A avó pediu a primeira música e foi para o quintal.'],
          ['A irmã dela', 'Seria uma boa suspeita, se a irmã não estivesse dormindo.'],
          ['Ela mesma', 'Ela pôs uma música só. As outras vieram enquanto estava no banho.'],
          ['Um programador', 'Ele escolhe o que toca na rádio, igual para todos os ouvintes.'],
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
