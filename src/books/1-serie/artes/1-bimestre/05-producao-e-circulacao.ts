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
      '**Memória.** Ficam as fotos, as gravações, as conversas na calçada. Delas sai o rabisco do ano que vem.',
    ),
    'Se uma etapa falha, a obra encalha, como canoa em rio seco. A saia mais bonita do Acre, sem divulgação, dança para a arquibancada vazia.',

    heading('Quem paga o pano?'),
    'Trinta saias custam caro. O dinheiro pode vir de vários lugares, e nenhum deles é de graça.',
    table(
      ['De onde vem', 'O que se dá em troca'],
      ['rifa e bingo', 'horas de trabalho do grupo, paciência dos vizinhos'],
      ['patrocínio de uma loja', 'a marca no cartaz e, às vezes, um palpite na história'],
      ['ingresso', 'quem não pode pagar fica do lado de fora'],
      ['edital público', 'um projeto escrito no prazo e, depois, a prestação de contas'],
    ),
    '**Edital** é o anúncio de uma seleção. O governo avisa que vai apoiar projetos de cultura, os grupos se inscrevem e uma comissão escolhe. Quem recebe tem de mostrar, no fim, como usou o dinheiro.',

    heading('Uma festa que fica em casa'),
    'Uma canção viaja sozinha, dentro de um arquivo. A saia vai de ônibus. E há obras que esperam a visita.',
    'Os Yawanawá recebem visitantes para o Festival Yawa na terra deles, à beira do rio Gregório. São dias de canto, dança e brincadeiras, e são os donos da festa que decidem como ela será vista.',

    heading('Quem abre a porteira'),
    'Entre uma obra e você, quase sempre há alguém escolhendo. No museu é o **curador**, que decide o que entra na exposição. Na rádio, o programador. No seu celular é um **algoritmo**, uma conta que tenta adivinhar o que vai segurar você na tela por mais tempo. O que segura nem sempre é o que você procuraria.',
    callout(
      'Experimente',
      'Procure hoje, pelo nome, o pianista João Donato. Ele nasceu em Rio Branco, começou na sanfona e virou um dos grandes músicos da bossa nova. Ouça uma música até o fim. Amanhã, repare no que a tela vai lhe oferecer.',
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
        q: 'A quadrilha Pé de Cupuaçu já escolheu o tema e já tem a saia desenhada. Agora o grupo compra pano, costura, ensaia três vezes por semana e procura um ônibus. Em que etapa a quadrilha está?',
        right: [
          'Na produção, que faz o desenho existir.',
          'O rabisco vira pano, o plano vira ensaio. É a etapa mais longa e a que o público menos vê.',
        ],
        wrong: [
          [
            'Na criação, que imagina como tudo será.',
            'Essa curva já passou: o tema está escolhido e a saia, desenhada.',
          ],
          [
            'Na divulgação, que avisa a cidade inteira.',
            'Costurar não avisa ninguém. A divulgação começa quando o cartaz vai para a padaria.',
          ],
          [
            'Na apresentação, que reúne grupo e público.',
            'Por enquanto só o grupo viu a saia. O público chega em junho.',
          ],
          [
            'Na memória, que guarda o que foi feito.',
            'Para guardar, é preciso antes ter acontecido. A memória vem depois da noite do concurso.',
          ],
        ],
      },
      {
        q: 'Um grupo de teatro sem dinheiro quer participar de um edital público de cultura. Pelo que o texto explica, o que ele terá de fazer?',
        right: [
          'Inscrever um projeto e depois prestar contas.',
          'Primeiro o projeto convence a comissão. No fim, o grupo mostra como usou o dinheiro.',
        ],
        wrong: [
          [
            'Pôr a marca de uma loja no cartaz da peça.',
            'Isso é o que se dá em troca de um patrocínio. No edital, quem apoia é o governo.',
          ],
          [
            'Vender rifas até juntar o valor do projeto.',
            'A rifa é outro caminho, em que quem paga são os vizinhos. O edital existe para ajudar com esse valor.',
          ],
          [
            'Cobrar ingresso e dividir com o governo.',
            'O texto não fala em dividir renda. O que o edital pede em troca é um projeto e contas em ordem.',
          ],
          [
            'Ganhar um concurso com a peça já pronta.',
            'A comissão lê projetos. O apoio costuma chegar antes, para que a peça possa ficar pronta.',
          ],
        ],
      },
      {
        q: 'Uma canção viaja dentro de um arquivo e uma quadrilha viaja de ônibus. O que há de diferente na circulação do Festival Yawa, dos Yawanawá, às margens do rio Gregório?',
        right: [
          'O público é que viaja até a festa.',
          'A obra fica em casa, e os donos da festa decidem como ela será vista.',
        ],
        wrong: [
          [
            'A festa percorre as cidades do Acre.',
            'Quem se move são os visitantes. O festival acontece na terra dos Yawanawá.',
          ],
          [
            'O festival acontece sem público de fora.',
            'Há visitantes, sim. Eles são recebidos pelos Yawanawá.',
          ],
          [
            'O curador de um museu escolhe as danças.',
            'Quem escolhe são os próprios Yawanawá. O curador cuida de exposições.',
          ],
          [
            'A transmissão pela internet substitui a visita.',
            'O texto fala de gente que vai até lá e passa dias entre cantos, danças e brincadeiras.',
          ],
        ],
      },
      {
        q: 'O texto põe lado a lado o curador de um museu, o programador de uma rádio e o algoritmo do celular. São muito diferentes. O que os três fazem de parecido?',
        right: [
          'Escolhem o que chega até o público.',
          'Cada um abre a porteira para algumas obras e a deixa fechada para outras.',
        ],
        wrong: [
          [
            'Criam as obras que o público vai ver.',
            'As obras são feitas por artistas. Os três entram depois, no caminho entre a obra e você.',
          ],
          [
            'Calculam quanto tempo você olha a tela.',
            'Só o algoritmo faz essa conta. O curador trabalha com paredes, e o programador, com o rádio.',
          ],
          [
            'Pagam os artistas com dinheiro público.',
            'Dinheiro público chega por edital. O texto aproxima os três por outro motivo: o que eles deixam passar.',
          ],
          [
            'Mostram primeiro os artistas da região.',
            'Seria bom, mas o texto não promete isso. Tanto que sugere procurar João Donato pelo nome.',
          ],
        ],
      },
      {
        q: 'Uma loja oferece pagar o pano das trinta saias da quadrilha. Na tabela do texto, cada tipo de dinheiro pede alguma coisa em troca. Com o patrocínio, a que o grupo precisa ficar atento?',
        right: [
          'Aos palpites da loja na história da quadrilha.',
          'Quem paga pode querer um lugar no cartaz e outro no enredo. É bom combinar antes até onde vai.',
        ],
        wrong: [
          [
            'À obrigação de fazer tudo de graça para a loja.',
            'Patrocínio não é emprego. O que a loja costuma pedir é a marca no cartaz.',
          ],
          [
            'Ao prazo da comissão que lê os projetos.',
            'Comissão e prazo fazem parte do edital. Com a loja, a conversa é direta.',
          ],
          [
            'Ao cansaço dos vizinhos que compram rifa.',
            'Com a loja pagando o pano, os vizinhos até descansam. O cuidado aqui é outro.',
          ],
          [
            'Ao público que não consegue pagar a entrada.',
            'Esse é o problema do ingresso. Uma festa patrocinada pode até ser de graça.',
          ],
        ],
      },
    ],
  },
});
