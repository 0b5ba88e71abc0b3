/*
 * Teaches ecoart as a topic that moves from works that denounce damage to works that repair a
 * place. The reading starts from a real case in Kassel, shows four artists, and then tells an
 * invented story of a spring behind a studio, ending in a small task for the reader. The
 * activities, open questions and quiz lean on that reading: they take up its artists, its terms
 * and its idea that the process counts more than the result. Changing a fact in the reading
 * therefore means looking for it further down.
 */
import { callout, figure, heading, pictures, source, table, topic } from '#book/write.ts';
import { pairs, slider, vote } from './pieces.ts';

/**
 * Some numbers must stay in step. Five years in the opening match the label "1982 a 1987" and the
 * second open question. In the quiz, the notebook loses 3 of 40 seedlings, then 5 that are
 * replanted, so about 37 stand before the crowd comes and 6 after it; that gap is what makes the
 * visitors the right answer. The interviewed artist is at 991 of 1000, hence "Faltam nove".
 * Answers finish the sentence begun in `q`, so they start in lower case unless they are names. The
 * poll has no right side: each option brings only its consequence.
 */
export default topic({
  id: 'c01',
  title: 'Ecoarte',
  skills: ['EM13LGG301'],

  reading: [
    'Em 1982, uma praça da cidade alemã de Kassel amanheceu com sete mil pedras. Eram blocos de basalto da altura de uma criança, amontoados na frente de um museu. Os moradores detestaram.',
    'Só havia um jeito de fazer o monte diminuir: plantar uma árvore em alguma rua da cidade. A cada muda, uma pedra saía da praça e ia morar ao lado dela. Quem queria a praça de volta teve de pegar na pá. Levou cinco anos.',
    'Onde estava a obra? No monte? Nas árvores? No morador que reclamava de enxada na mão?',

    heading('Da denúncia ao conserto'),
    'No ano passado você conheceu os troncos queimados de Frans Krajcberg, postos de pé num museu. Eles denunciam: são testemunhas. A **ecoarte** dá um passo além da denúncia. Ela quer que o lugar fique melhor do que estava.',
    'Por isso sai do museu, demora e pede ajuda a quem entende de solo, a quem mora perto, a quem tem um balde. O que se olha no fim importa menos do que o **processo**, isto é, tudo o que acontece com o lugar e com as pessoas enquanto a obra dura.',

    slider('slider01', 'Quatro artistas de mangas arregaçadas', [
      {
        title: 'Joseph Beuys',
        label: 'Alemanha, 1982 a 1987',
        text: [
          figure('01-beuys.svg', {
            alt: 'Um carrinho de mão leva uma pedra comprida. Ao lado, uma pá fincada na terra e uma muda ainda com a raiz embrulhada.',
          }),
          'Foi ele quem mandou despejar as pedras. A obra se chama *7000 carvalhos*. Beuys morreu antes do fim, e o filho plantou a última árvore ao lado da primeira. As pedras continuam do mesmo tamanho. As árvores já passaram dos telhados.',
        ],
      },
      {
        title: 'Mierle Laderman Ukeles',
        label: 'Estados Unidos, 1979 e 1980',
        text: [
          figure('01-ukeles.svg', {
            alt: 'Uma luva grossa de trabalho, uma vassoura encostada na parede e um calendário cheio de riscos.',
          }),
          'Procurou os cerca de 8.500 trabalhadores da limpeza de Nova York, um por um. Apertou a mão de cada um e disse: “Obrigada por manter Nova York viva”. Levou quase um ano. Para ela, varrer, lavar e consertar é **manutenção**, e sem manutenção não há cidade nem arte.',
        ],
      },
      {
        title: 'Mel Chin',
        label: 'Estados Unidos, desde 1990',
        text: [
          figure('01-chin.svg', {
            alt: 'Um corte da terra com três plantas. Bolinhas vermelhas, que são metais, sobem do solo pelas raízes. Em volta da terceira planta o solo já está limpo.',
          }),
          'Num aterro envenenado por metais pesados, cercou um terreno e plantou espécies que sugam esses metais pela raiz. Depois elas eram colhidas e retiradas dali. Usar plantas para limpar o solo é **fitorremediação**. Um agrônomo, Rufus Chaney, trabalhou com ele.',
        ],
      },
      {
        title: 'Maria Thereza Alves',
        label: 'Brasil, desde 1999',
        text: [
          figure('01-alves.svg', {
            alt: 'Um navio antigo visto por dentro: o porão está cheio de terra, e nela dormem sementes. Ao lado, no cais, uma delas brotou.',
          }),
          'Navios que viajavam vazios levavam terra no porão, como peso, e a despejavam no porto de chegada. Essa terra é o **lastro**, e nela iam sementes. A artista recolhe lastro antigo em portos da Europa, rega e espera. Brotam plantas de outros continentes, algumas depois de muito tempo de sono.',
        ],
      },
    ]),
    pictures('Veja as ruas plantadas', 'Beuys 7000 carvalhos Kassel'),

    heading('Atrás do Gelo'),
    'Em Marechal Thaumaturgo, atrás do ateliê que todos chamam de Gelo, havia um **olho-d’água**, um ponto em que a água sai sozinha da terra. O gado descia para beber, o barranco vinha junto, e a nascente virou lama. Odília quis pintar um mural sobre o problema. Cosme, que mede tudo, perguntou quantos litros de água o mural daria.',
    figure('01-olho-dagua.svg', {
      alt: 'Três quadros do mesmo barranco. No primeiro, terra nua, pegadas de gado e uma poça de lama. No segundo, uma cerca de tábuas coloridas e mudas pequenas. No terceiro, árvores, sombra e água limpa.',
      caption: 'Hoje, daqui a um ano, daqui a dez. Em qual dos quadros a obra está pronta?',
    }),
    'Em vez do mural, fizeram uma cerca com tábuas de barcos aposentados, e cada vizinho pintou a sua. Lá dentro, plantaram mudas **nativas**, de espécies que já eram daquela mata. E abriram um caderno.',
    table(
      ['Mês', 'O que se fez', 'O que mudou'],
      ['1º', 'a cerca, com festa', 'o gado ficou do lado de fora'],
      ['2º', 'quarenta mudas, com foto', 'morreram onze'],
      ['6º', 'capina, sem ninguém olhando', 'a terra parou de descer'],
      ['14º', 'capina de novo', 'uma sombra do tamanho de um chapéu'],
    ),
    'Leia a coluna do meio outra vez. A parte com festa e foto é a mais curta. Plantar para a foto e sumir na seca também tem nome: **maquiagem verde**.',
    callout(
      'Um palmo de cuidado',
      'Escolha um pedaço de chão do tamanho de um caderno, na escola ou perto de casa. Desenhe tudo o que há nele. Durante sete dias, faça uma coisa por ele, sempre a mesma, e pequena. Desenhe de novo. A sua obra são os dois desenhos ou os sete dias?',
    ),
  ],

  activities: [
    pairs('matchGame01', 'O estrago e a obra', [
      ['Praça de pedra, sem sombra', 'Uma muda para cada bloco retirado'],
      ['Solo com metais pesados', 'Plantas que bebem o veneno'],
      ['Trabalhadores que ninguém vê', 'Um aperto de mão, milhares de vezes'],
      ['Barranco que vira lama', 'Cerca pintada e raízes novas'],
    ]),
    vote('poll01', 'A empresa que sujou o rio quer pagar a sua obra de plantio. E agora?', [
      [
        'Aceito, e o nome dela vai na placa',
        'As mudas chegam amanhã. Daqui a um ano, a placa aparece no anúncio da empresa, e o esgoto ainda não mudou de lugar.',
      ],
      [
        'Aceito, se ela parar de sujar antes',
        'A reunião dura quatro meses. Se der certo, a obra começou antes da primeira muda. Se não der, você plantou uma ata.',
      ],
      [
        'Recuso, e junto mudas com os vizinhos',
        'São doze mudas em vez de mil. Cada uma tem dono, e nenhuma tem placa.',
      ],
    ]),
  ],

  questions: [
    {
      ask: 'Que lugar perto de você precisaria de uma obra que conserta? Descreva o primeiro mês dela.',
      hint: 'Comece pequeno. Num ponto de ônibus sem banco, por exemplo, o primeiro mês poderia ser só contar quem espera em pé e a que horas. Depois viria uma tábua, depois duas. Anote quem já cuida do lugar sem que ninguém chame isso de arte: essa pessoa sabe mais do que você.',
    },
    {
      ask: 'Os moradores de Kassel não escolheram as pedras. Um artista tem o direito de incomodar uma cidade inteira?',
      hint: 'Separe duas perguntas: quem decidiu, e quem aguentou. Pense num carro de som que anuncia vacina às seis da manhã. Ele incomoda, tem motivo, e alguém podia ter escolhido outra hora. Que incômodo você aceitaria por cinco anos, e em troca de quê?',
    },
    {
      ask: 'Ukeles agradeceu a quem limpa. Escolha um trabalho que só se nota quando falta e invente um gesto para ele.',
      hint: 'Imagine o vigia da noite. Um aplauso o acordaria, coitado. Um café deixado na guarita, com um desenho no copo, ele entenderia. O gesto precisa caber na rotina da pessoa, e não na sua. Quantas vezes teria de ser repetido para virar obra?',
    },
  ],

  curiosities: [
    'Em Kassel, pedra e árvore eram quase da mesma altura no dia do plantio. A árvore ganhou a corrida. A pedra não ficou chateada. 🌳',
    'Ukeles é artista residente do departamento de limpeza de Nova York desde 1977. Sem salário, mas com escritório. 🧹',
    'Já germinou uma semente de tamareira de quase dois mil anos, achada em Israel. Deram à planta o nome de Matusalém. Eu não acordo nem com despertador. 🌴',
    'As raízes do ingá recebem hóspedes: bactérias que tiram nitrogênio do ar e adubam a terra. Pagam aluguel em dia. 🌱',
  ],

  quiz: {
    id: 'q01',
    questions: [
      {
        text: [
          'Querida Corina, das doze mudas pegaram nove, e já há sombra para um gato deitado. O poço também anda menos barrento, agora que a terra segura. Mas a notícia é outra. A escala de rega fica na porta da mercearia, e o nome do Valmir caiu ao lado do meu. Onze anos, você sabe. Ontem ele gritou lá de baixo que o meu balde estava furado. Estava. Voltei para casa molhada e rindo.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Para quem escreve a carta, o que essa obra mais consertou na rua foi',
        right: [
          'a convivência',
          'Onze anos sem se falar acabaram por causa de um balde. É essa “a notícia”.',
        ],
        wrong: [
          ['a sombra da calçada', 'Ela existe, e por enquanto só atende o gato.'],
          ['a água do poço', 'Ela melhorou. A carta passa por ele depressa, a caminho de Valmir.'],
          [
            'a terra do canteiro',
            'A terra já segura, e isso é bom. Não é o que a faz voltar rindo.',
          ],
          ['o sossego da noite', 'Sossego demais havia antes, entre dois vizinhos calados.'],
        ],
      },
      {
        text: [
          table(
            ['Mês', 'Caderno da obra'],
            ['Setembro', 'Rego com balde. Perdi três mudas.'],
            ['Outubro', 'Formigas numa noite só: menos cinco. Replantei.'],
            ['Novembro', 'Saímos no jornal! No domingo, ninguém cabia no caminho.'],
            ['Dezembro', 'Chove, e a água corre por cima da terra, como em calçada.'],
            ['Janeiro', 'A enxada bate e volta. Das quarenta, vivem seis.'],
          ),
          source('Anotações inventadas para este livro.'),
        ],
        q: 'O que mais prejudicou essa obra foi',
        right: [
          'o excesso de visitantes',
          'Os pés de um domingo endureceram o chão. Dali em diante, nem água nem raiz conseguiam entrar.',
        ],
        wrong: [
          ['a falta de chuva', 'Setembro levou três mudas. As outras resistiram.'],
          ['o ataque das formigas', 'Foram cinco, e houve tempo de replantar.'],
          ['a força da enxurrada', 'A água correu por cima porque a terra já estava dura.'],
          ['a pressa de replantar', 'As mudas novas pegaram bem até novembro.'],
        ],
      },
      {
        text: [
          'O artista Sinval apresentou o projeto: trezentas mudas de ingá na margem de cima, em dois sábados, com o nome de cada família numa plaquinha. Dona Dalvina lembrou que raiz de ingá segura barranco, pediu letra grande nas plaquinhas e ofereceu os netos para os dois sábados. Por fim, quis saber por onde o senhor Sinval achava que o gado descia para beber. Fez-se silêncio. O mapa foi dobrado.',
          source('Ata escrita para este livro.'),
        ],
        q: 'Dona Dalvina vê no projeto um problema',
        right: [
          'de lugar',
          'O gado passa justamente pela margem escolhida. A pergunta dela foi gentil, e bastou.',
        ],
        wrong: [
          ['de prazo', 'Para os dois sábados, ela até oferece os netos.'],
          ['de espécie', 'O ingá ela aprova, e explica por quê.'],
          ['de autoria', 'Os nomes ficam. Ela só quer conseguir lê-los.'],
          ['de mão de obra', 'Gente não falta: só de netos, há vários.'],
        ],
      },
      {
        q: 'Um artista recolhia troncos queimados e os punha de pé no museu, como testemunhas da destruição. Era',
        right: [
          'Frans Krajcberg',
          'Essa é a arte que denuncia. A ecoarte parte dela e vai cuidar do lugar.',
        ],
        wrong: [
          ['Joseph Beuys', 'Ele trabalhou com árvores vivas, uma para cada pedra.'],
          ['Mel Chin', 'As plantas dele limpavam o solo de um aterro.'],
          ['Maria Thereza Alves', 'Ela faz brotar sementes que viajaram no lastro dos navios.'],
          ['Mierle Laderman Ukeles', 'O material dela foi o trabalho de quem limpa a cidade.'],
        ],
      },
      {
        text: [
          '— E quando o igarapé clarear?',
          '— Aí eu tomo banho.',
          '— E quem vai regar tudo isso?',
          '— A escola já fez a escala. Vai ser bonito, e vai ser deles. Meu trabalho é um gesto só: abrir o buraco, pôr a muda, apertar a terra com o pé. Prometi mil. Ontem fiz a de número novecentos e noventa e um, e já me deu saudade.',
          source('Entrevista escrita para este livro.'),
        ],
        q: 'Para a artista entrevistada, a sua obra termina quando',
        right: [
          'a última muda estiver na terra',
          'Ela conta gestos. Faltam nove, e a saudade já começou.',
        ],
        wrong: [
          ['a água voltar a correr limpa', 'Isso ela festeja com um banho, como todo mundo.'],
          ['as plantas viverem sem cuidado', 'O cuidado continua, por conta da escola.'],
          ['outra pessoa assumir a tarefa', 'A escala da escola já existe, e ela ainda não parou.'],
          ['o lugar ganhar novos visitantes', 'Ninguém fala de visita. O banho é dela.'],
        ],
      },
    ],
  },
});
