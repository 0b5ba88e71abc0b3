/*
 * Assembles the lesson that compares direct democracy in Athens with representative democracy in
 * Brazil and exports it as one value. The reading is an ordered list in which plain strings sit
 * beside the results of helper calls, so array order is the order of the argument: Athens first,
 * then Brazil. The activities open with one that is imported ready-made, so its content is edited
 * in its own module, while the others are configured here. The closing quiz leans on the
 * institutions and dates set out in the reading, and its explanations send the pupil back to those
 * same distinctions.
 */
import { callout, figure, heading, list, sortZones, source, table, topic } from '#book/write.ts';
import { agora } from './agora.ts';
import { memoryGame, placing, speedQuiz } from './games.ts';

/**
 * The id 'b2' is repeated in the topic, the memory game, the sorting activity and the quiz, while
 * the speed quiz uses 'speed-b2'; renaming the lesson means changing them together. Speed quiz
 * answers count from zero: the Helieia question has answer 1, the second option. In the final
 * quiz, explanations depend on details of the quoted text. The workshop scene makes the carrier
 * the only voter because he alone is male, free, adult and Athenian on both sides, so changing a
 * character's origin there can break the answer. An explanation should also name no option by
 * position, since right and wrong are stored apart.
 */
export default topic({
  id: 'b2',
  title: 'Democracia: de Atenas ao Brasil',
  skills: ['CHSOA1C2'],

  reading: [
    'O dia mal clareou e milhares de homens sobem uma colina de Atenas. Há oleiros, agricultores, donos de navio. Ontem discutiram na ágora, a praça do mercado. Hoje vão levantar a mão e decidir se a cidade entra em guerra. Quem votar “sim” talvez tenha de remar.',
    heading('Tópico 3 · O poder do povo, e de que povo'),
    'Democracia junta *demos*, povo, e *kratos*, poder. Em Atenas, ela tomou forma com as reformas de Clístenes, por volta de 508 a.C. Era uma **democracia direta**: o próprio cidadão votava cada decisão.',
    table(
      ['Quem', 'Fazia o quê'],
      [
        'Eclésia (*Ekklesia*)',
        'Assembleia de todos os cidadãos. Decidia leis, guerras e tratados.',
      ],
      ['Bulé (*Boulé*)', 'Conselho de 500 sorteados. Preparava a pauta da Assembleia.'],
      ['Helieia (*Heliaia*)', 'Tribunal de jurados sorteados. Julgava os processos.'],
      ['Estrategos', 'Dez generais eleitos. Comandavam tropas e navios.'],
      ['Arcontes', 'Magistrados. Cuidavam, entre outras coisas, das festas religiosas.'],
    ),
    'Cinco regras ajudavam a manter o poder com o povo. A isonomia: a mesma lei para todo cidadão. A **isegoria**: o mesmo direito de falar. O sorteio da maioria dos cargos. O rodízio: mandatos curtos, com limite para repetir. E a prestação de contas ao deixar o cargo. Quem parecesse poderoso demais podia ser afastado da cidade por dez anos, no **ostracismo**.',
    'Só que “povo” era pouca gente. Cidadão, rico ou pobre, era o homem livre, com 18 anos ou mais e, desde 451 a.C., filho de pai e mãe atenienses. Ficavam de fora as mulheres, os escravizados e os **metecos**, estrangeiros que moravam ali.',
    figure('02-cidadaos.svg', {
      alt: 'Dez pessoas. Duas estão dentro de um templo e oito ficam do lado de fora.',
      caption:
        'De cada dez moradores, no máximo dois votavam. É uma estimativa: não havia censo como o nosso.',
    }),
    heading('Tópico 4 · O Brasil escolhe quem decide'),
    'Duzentos milhões de pessoas não cabem numa colina. O Brasil é uma **democracia representativa**: elegemos, por meio de partidos, quem decide em nosso nome. As mulheres conquistaram o voto em 1932. Hoje o sufrágio é universal: pode-se votar a partir dos 16 anos.',
    'A Constituição de 1988 garante direitos e divide o poder em três. O **Legislativo** (vereadores, deputados e senadores) faz as leis e fiscaliza. O **Executivo** (prefeitos, governadores e presidente) administra. O **Judiciário** (juízes e tribunais) julga. No nosso presidencialismo, o presidente é eleito pelo povo e chefia o governo.',
    'Um poder freia o outro. O Executivo pode vetar um projeto do Legislativo. O Legislativo julga as contas do Executivo e aprova os indicados ao Supremo Tribunal Federal. O Judiciário anula leis e decretos que firam a Constituição.',
    'Além da eleição, o cidadão tem caminhos mais diretos:',
    list(
      'Plebiscito: o povo vota antes de a lei ser feita.',
      'Referendo: o povo confirma ou rejeita uma lei já aprovada.',
      'Iniciativa popular: eleitores assinam e apresentam um projeto de lei.',
      'Audiência pública: a população opina, sem dar a palavra final.',
    ),
    callout(
      'No Acre',
      'Em 2008, uma lei adiantou os relógios acreanos em uma hora. Em 2010, num referendo, os eleitores do estado rejeitaram a mudança. O horário antigo voltou em 2013.',
    ),
  ],

  activities: [
    agora,
    memoryGame('b2', {
      title: 'Memória da democracia',
      symbol: '⚡',
      pairs: [
        ['Eclésia', 'Assembleia dos cidadãos'],
        ['Bulé', 'Conselho dos 500'],
        ['Helieia', 'Tribunal popular de Atenas'],
        ['Ágora', 'Praça do mercado'],
        ['Ostracismo', 'Dez anos longe da cidade'],
        ['Legislativo', 'Faz as leis no Brasil'],
        ['Executivo', 'Administra o país'],
        ['Constituição', 'Lei maior, de 1988'],
      ],
    }),
    sortZones('b2', {
      title: 'Atenas ou Brasil?',
      instruction: placing,
      check: 'end',
      zones: [
        {
          key: 'atenas',
          emoji: '🏛️',
          label: 'Atenas antiga',
          items: [
            'O cidadão vota cada lei',
            'A maioria dos cargos é sorteada',
            'As mulheres não votam',
            'Democracia direta, sem partidos',
          ],
        },
        {
          key: 'brasil',
          emoji: '🗳️',
          label: 'Brasil de hoje',
          items: [
            'Voto universal a partir dos 16 anos',
            'Um presidente chefia o governo',
            'Uma Constituição escrita garante direitos',
            'Juízes de carreira formam um poder independente',
          ],
        },
      ],
      words: {
        right: '✅ Perfeito! Todos os {total} itens corretamente classificados!',
        wrong: '❌ {correct} de {placed} corretos. Verifique os itens em vermelho!',
      },
    }),
    speedQuiz('speed-b2', {
      title: 'Quiz relâmpago: quem decide?',
      words: { wrong: '❌ Errado. Resposta certa: {answer}' },
      ends: [
        'Excelente! Você é um(a) democrata nato(a)!',
        'Bom! Revise os conceitos que errou.',
        'Releia o Bloco II e tente de novo!',
      ],
      items: [
        {
          text: 'Um ateniense acusa o vizinho de não pagar uma dívida. Onde os jurados ouvem o caso?',
          options: ['Na Bulé', 'Na Helieia', 'Na Eclésia', 'Entre os estrategos'],
          answer: 1,
        },
        {
          text: 'Um sapateiro pede a palavra na Assembleia, logo depois de um general. Que regra permite isso?',
          options: ['Rodízio', 'Sorteio', 'Ostracismo', 'Isegoria'],
          answer: 3,
        },
        {
          text: 'De que ano é a Constituição em vigor no Brasil?',
          options: ['1988', '1946', '1967', '1985'],
          answer: 0,
        },
        {
          text: 'Qual destes atos é o mais típico da democracia representativa?',
          options: [
            'Votar num plebiscito',
            'Assinar um projeto',
            'Eleger uma vereadora',
            'Falar numa audiência',
          ],
          answer: 2,
        },
        {
          text: 'Quando as brasileiras conquistaram o voto em todo o país?',
          options: ['1891', '1932', '1946', '1988'],
          answer: 1,
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'O líder da sua turma deveria ser eleito ou sorteado? Defenda uma das formas.',
      hint: 'Pense em quem nunca ganharia uma eleição, e também no que o cargo exige.',
    },
    {
      ask: 'Atenas era mais democrática ou menos democrática que o Brasil?',
      hint: 'Use duas réguas: quantas pessoas participam e quanto cada uma decide.',
    },
  ],

  quiz: {
    id: 'b2',
    key: 'CCCBB',
    questions: [
      {
        text: [
          'Senhor presidente da associação, o senhor foi eleito pela quarta vez, e eu mesma votei no senhor, porque ninguém conserta bomba tão bem. Na última assembleia, o Abelardo falou vinte minutos de uma galinha, e o pessoal do fim da rua ficou sem vez. Rimos e marcamos outra data. O que me tira o sono é o sábado que vem. Vamos votar entre telhado e poço novo, e nenhum de nós sabe o que há na caixa. Pedi o caderno em maio, pedi em julho. O senhor respondeu, muito gentil, que confiássemos.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Democracia quer dizer poder do povo. Para a autora da carta, o que mais ameaça esse poder na associação?',
        right: [
          'O segredo sobre o dinheiro de todos',
          'Quem vota sem conhecer as contas escolhe no escuro. Por isso os atenienses as cobravam de quem deixava o cargo.',
        ],
        wrong: [
          [
            'A permanência da mesma pessoa no cargo',
            'Quatro mandatos dão o que pensar, e Atenas os limitaria. Mas a autora votou nele, e de bom grado.',
          ],
          [
            'A falta de tempo igual para cada um falar',
            'A galinha do Abelardo atrapalhou a isegoria. Para isso já há nova data.',
          ],
          [
            'A exclusão de alguns moradores da votação',
            'O fim da rua ficou sem falar, e não sem votar.',
          ],
          [
            'A regra que muda conforme o morador',
            'Seria um ataque à isonomia. A carta não conta nenhum caso de privilégio.',
          ],
        ],
      },
      {
        q: 'Nícon não foi sorteado nem eleito para nada este ano: é apenas um cidadão que vai à Eclésia. De qual destas tarefas ele participa?',
        right: [
          'Aprovar uma aliança',
          'Guerras e tratados eram votados na Assembleia, aberta a todo cidadão.',
        ],
        wrong: [
          ['Preparar uma pauta', 'Isso cabia aos 500 sorteados da Bulé.'],
          ['Julgar uma herança', 'Os processos iam para os jurados sorteados da Helieia.'],
          ['Comandar uma frota', 'O comando era dos estrategos, que precisavam ser eleitos.'],
          ['Dirigir uma festa religiosa', 'Dessas festas cuidavam os arcontes.'],
        ],
      },
      {
        text: [
          'Na oficina de vasos, fala-se da guerra. O dono, que veio de Siracusa há trinta anos e paga impostos como poucos, teme pelo azeite. O pintor, comprado num mercado da Sicília, conhece o inimigo e explica como ele luta. A filha do vizinho, que cuida das vendas, sabe de cor o preço de cada navio. O professor das crianças, nascido na ilha de Quios, cita Homero a favor e contra. No canto, um carregador de barba grisalha, de família ateniense pelos dois lados, larga o balde e pergunta o que é, afinal, uma trirreme.',
          source(
            'Cena escrita para este livro. Passa-se em Atenas, em 415 a.C., quando a cidade discutia atacar a Sicília.',
          ),
        ],
        q: 'O povo que decidia em Atenas era pouca gente. Quem, nessa oficina, poderá votar sobre a guerra?',
        right: [
          'O carregador',
          'Ele é homem, livre, adulto e filho de pai e mãe atenienses. Saber do assunto não era exigido.',
        ],
        wrong: [
          [
            'O dono',
            'Rico e antigo na cidade, continua meteco: nasceu em Siracusa. Só um raro decreto mudaria isso.',
          ],
          [
            'O pintor',
            'É quem mais entende do inimigo. Mas foi comprado, e a lei o trata como propriedade.',
          ],
          [
            'A vendedora',
            'As contas da guerra estão na cabeça dela. Nenhuma mulher entrava na Assembleia.',
          ],
          ['O professor', 'Estudo não dava cidadania, e ele é de Quios.'],
        ],
      },
      {
        q: 'Os vereadores aprovam um projeto que muda o dia da feira. A prefeita o considera ruim para a cidade e se recusa a sancioná-lo. Que freio entre os poderes aparece aí?',
        right: [
          'Do Executivo sobre o Legislativo',
          'A prefeita usou o veto, que a Câmara ainda pode derrubar.',
        ],
        wrong: [
          [
            'Do Legislativo sobre o Executivo',
            'Isso acontece quando a Câmara julga as contas da prefeita.',
          ],
          ['Do Judiciário sobre o Legislativo', 'Nenhum tribunal anulou a decisão dos vereadores.'],
          [
            'Do Judiciário sobre o Executivo',
            'Para isso, um juiz teria de suspender um ato da prefeitura.',
          ],
          [
            'Do Legislativo sobre o Judiciário',
            'É o que faz o Senado ao examinar um indicado ao Supremo.',
          ],
        ],
      },
      {
        text: [
          'Domingo tem votação, e só se fala do terreno da serraria: parque ou estacionamento? O abaixo-assinado das escolas passou de duas mil assinaturas. Na reunião de terça, dona Zulmira falou em nome das sombras e foi muito aplaudida. Até os cartazes tomaram partido: num deles, Clodoaldo planta uma muda; no outro, Francineide sorri ao lado de uma fila de carros. Na segunda-feira, um dos dois terá quatro anos pela frente, e o terreno, sabe-se lá que sorte.',
          source('Crônica de jornal escrita para este livro.'),
        ],
        q: 'Uma democracia pode ser direta ou representativa. No domingo, o que caberá aos eleitores dessa cidade?',
        right: [
          'Escolher quem vai decidir',
          'O voto é em Clodoaldo ou em Francineide. Um deles decidirá em nome da cidade: é democracia representativa.',
        ],
        wrong: [
          [
            'Decidir antes que haja uma lei',
            'Assim seria um plebiscito, com “parque” e “estacionamento” na urna. Na urna estão duas pessoas.',
          ],
          [
            'Confirmar uma lei já aprovada',
            'Isso é o referendo, e sobre o terreno ainda não há lei nenhuma.',
          ],
          [
            'Propor uma lei aos vereadores',
            'As duas mil assinaturas lembram a iniciativa popular. Elas correm por fora da votação.',
          ],
          [
            'Opinar antes da decisão de outros',
            'Foi o que dona Zulmira fez na terça, como numa audiência pública.',
          ],
        ],
      },
    ],
  },
});
