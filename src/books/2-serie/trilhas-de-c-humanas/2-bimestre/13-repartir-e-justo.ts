/*
 * Builds one Portuguese-language lesson on distributive justice as a single nested object and
 * exports what `topic` returns for it. The content is almost all literal data: plain strings sit
 * beside blocks made by helper calls, and array order is the order in which they are handed over.
 * As arguments are evaluated first, the inner helpers run while the module loads, before `topic`
 * receives the finished object. The parts lean on one another: the five criteria told in the
 * opening story return as the options of the matching activity and in several quiz answers, and
 * one of the open questions sends the reader back to the chart's percentages.
 */
import {
  barChart,
  callout,
  choice,
  gauge,
  heading,
  list,
  source,
  table,
  topic,
} from '#book/write.ts';
import { guided, vote } from './pieces.ts';

/**
 * Several values here must change together. In `choice`, `answer` is a zero-based index into
 * `options`, so 3 means 'Contribuição' and reordering the options breaks the answers. The gauge
 * starts at 52 because 0,518 × 100 rounds to it, which falls in the reading from 48 that quotes
 * the same number. The chart bars overlap, the 1% lying inside the 10%, so the unplotted forty get
 * 100 − 59 − 10 = 31%; the R$ 1.000 question relies on this, giving 590, 20 each and 77,50 each.
 * The quiz `key` has ten letters from A to E, matching ten questions with one right and four wrong
 * options.
 */
export default topic({
  id: 't13',
  title: 'Justiça distributiva',
  skills: ['CHSOA3C1', 'CHSOA2C4'],

  reading: [
    'No Restaurante Fivela, em Franca, a gorjeta vai para um pote de azeitonas. No sábado, à meia-noite, havia nele R$ 300 e um botão. Cinco pessoas puxaram cadeiras.',
    list(
      'Heraldo, o ajudante, propôs sessenta reais para cada um. É a **igualdade**.',
      'Eunápio lava os pratos e tem três filhos, um deles sem óculos. Pediu que se olhasse a **necessidade**.',
      'Plínio serviu a mesa que deixou metade do dinheiro, e ela o elogiou pelo nome. Falou em **mérito**.',
      'Orlandina estava na cozinha desde as quatro; os outros, desde as seis. Queria pagamento por hora, isto é, pela **contribuição**.',
      'Salvina, do caixa, pegou um baralho. Quem tirasse o rei levava tudo, e todos iam dormir. É o **sorteio**.',
    ),
    'Nenhum deles está roubando ninguém. São cinco contas justas, e só cabe uma no pote. O ramo da filosofia que cuida dessa briga se chama **justiça distributiva**. Ele vale para gorjetas, vagas, impostos e fatias de bolo. A lei brasileira, desde 2017, diz que a gorjeta é dos trabalhadores. Quanto ao modo de repartir, eles que combinem.',

    heading('Três fregueses dão palpite'),
    '**John Rawls** reclama que todos discutem sabendo quem são. Façam a regra hoje, diz ele, e sorteiem amanhã quem cozinha, quem serve e quem lava. Atrás desse **véu de ignorância**, cada um cuidaria do pior lugar, porque pode acordar nele.',
    '**Robert Nozick** foi colega de Rawls na mesma universidade e discordava dele. Não olhem para o tamanho das partes, e sim para o caminho do dinheiro. Se cada freguês deu o que quis a quem quis, está tudo repartido. Mexer nisso é tirar de alguém o que lhe pertence.',
    '**Amartya Sen** você encontrou no bimestre passado, contando o arroz de Bengala. Ele olha para a rua. O que cada um consegue fazer com sessenta reais? Com a mesma nota, um compra um par de tênis e outro, meio par de óculos. Para Sen, importam as **capacidades**: aquilo que a pessoa pode, de fato, ser e fazer.',

    heading('Uma palavra que nasceu rindo'),
    'Em 1958, o sociólogo inglês Michael Young publicou uma história do futuro. Nela, mandam os que tiram as melhores notas. Como acham que merecem tudo, perdem a paciência com os demais, até o dia da revolta. Ele inventou para aquilo um nome meio torto: **meritocracia**. Era uma **sátira**. A palavra pegou, e a piada ficou pelo caminho.',
    'Os defensores do mérito têm um bom caso. Quem quer ser operado pelo sobrinho do diretor? Antes de valer a prova, valia o sobrenome. Os críticos perguntam outra coisa: se uns largam cem metros à frente, o que exatamente a chegada premia?',

    heading('O pote do país'),
    barChart('t13', {
      title: 'Da renda do Brasil, que parte fica com quem?',
      unit: '%',
      bars: [
        {
          label: 'O 1% mais rico',
          value: 27,
          text: '📊 **27% para uma pessoa em cada cem.** Num pote de R$ 300, seriam R$ 81. Boa parte desse dinheiro vem de lucros, aluguéis e aplicações, e não de salário.',
        },
        {
          label: 'Os 10% mais ricos',
          value: 59,
          text: '📊 **59% para dez em cada cem.** O grupo inclui o da barra de cima. É muito misturado: nele estão o banqueiro e também a médica de dois plantões.',
        },
        {
          label: 'A metade mais pobre',
          value: 10,
          text: '📊 **10% para cinquenta em cada cem.** Do mesmo pote, R$ 30 para metade do salão. Os outros quarenta, que não estão no gráfico, ficam com quase um terço.',
        },
      ],
      source: 'Relatório Mundial sobre a Desigualdade 2022. Renda de 2021, antes dos impostos.',
    }),
    'O índice de Gini resume tudo isso num número só, de 0 a 1. Em 2023, segundo o IBGE, o do Brasil foi 0,518. No mostrador abaixo, ele aparece multiplicado por cem. Cuidado: não é porcentagem de coisa alguma. É uma nota, e nota alta, aqui, é má notícia.',
    gauge('t13', {
      title: 'Gini vezes 100',
      instruction: 'Arraste. O Brasil de 2023 está no 52, onde o botão começa.',
      ends: ['Todos recebem igual', 'Um recebe tudo'],
      unit: '',
      start: 52,
      readings: [
        { from: 0, text: 'Quase não há diferença de renda. Nenhum país mora neste trecho.' },
        {
          from: 22,
          text: 'Diferenças pequenas. Vários países do norte da Europa ficam entre 25 e 30.',
        },
        { from: 35, text: 'Diferenças médias. O Uruguai anda por volta de 40.' },
        { from: 48, text: 'Diferenças grandes. O Brasil tem 52, e a África do Sul passa de 60.' },
        { from: 70, text: 'Quase tudo está em poucas mãos. Números assim são raríssimos.' },
        { from: 100, text: 'Uma pessoa ficou com tudo, e não tem com quem comentar.' },
      ],
    }),
    callout(
      'Cinco fatias',
      'Junte cinco coisas iguais: feijões, tampinhas, folhas. Reparta-as entre três colegas e diga a regra em voz alta. Alguém vai protestar. Anote com que critério.',
    ),
  ],

  activities: [
    choice('t13', {
      title: 'Que critério está por trás?',
      instruction: 'Toda divisão tem uma regra, mesmo quando ninguém a escreveu.',
      options: ['Igualdade', 'Necessidade', 'Mérito', 'Contribuição', 'Sorteio'],
      items: [
        {
          text: 'No pronto-socorro, o menino com febre alta passa na frente de quem chegou às seis.',
          answer: 1,
          why: 'A fila segue a gravidade. A hora de chegada só desempata.',
        },
        {
          text: 'A juíza e o pescador entram na cabine. Cada um tem um voto.',
          answer: 0,
          why: 'Mesma parte para todos, saiba-se muito ou pouco. Foi uma briga longa até chegar aí.',
        },
        {
          text: 'No fim do ano, a cooperativa divide a sobra conforme o leite que cada sítio entregou.',
          answer: 3,
          why: 'Recebe mais quem pôs mais. Ninguém pergunta se foi por talento ou por ter mais vacas.',
        },
        {
          text: 'Eram trezentas famílias e cem casas. Os nomes foram para dentro de um saco de pano.',
          answer: 4,
          why: 'Quando todos têm o mesmo direito e não há para todos, a sorte evita o favor.',
        },
        {
          text: 'No concurso de cantoria, ganha a viola de quem fez o melhor verso.',
          answer: 2,
          why: 'Julga-se a qualidade do verso. Há quanto tempo a pessoa ensaia não entra na nota.',
        },
      ],
    }),
    vote('t13v', 'É justo que receba mais quem tem mais mérito?', [
      [
        'Sim: o esforço e o talento devem ser premiados.',
        '✅ **É justo.** Sem prêmio, pouca gente passaria dez anos aprendendo a operar olhos. Resta explicar por que talento, que ninguém escolhe ao nascer, deveria dar direito a uma casa maior.',
      ],
      [
        'Não: o mérito é quase sempre o nome da sorte.',
        '❌ **Não é justo.** Escola, saúde e conselho de pai pesam muito antes da primeira prova. Resta explicar como se escolheria uma cirurgiã, e o que dizer à colega que estudou enquanto os outros dormiam.',
      ],
      [
        'Depende do que se reparte.',
        '⚖️ **Depende da coisa.** Medalha e vaga de piloto pedem um critério; remédio e água potável pedem outro. Resta decidir em que monte se põe o salário, que é prêmio e comida ao mesmo tempo.',
      ],
      [
        'É uma boa regra que ainda não foi construída.',
        '🔨 **Está incompleta.** Primeiro se iguala a largada, e só então se premia a chegada. Resta saber quanto tempo isso leva, e que regra vale para quem tem de correr hoje, na pista que existe.',
      ],
    ]),
  ],

  questions: [
    guided(
      'Escolha uma das cinco contas do Restaurante Fivela e defenda-a diante da pessoa que mais perde com ela.',
      {
        title: 'Como defender uma regra diante de quem perde?',
        hint: 'Faça antes as cinco contas, para saber quem perde em cada uma e quanto. Depois fale com essa pessoa pelo nome. Não adianta dizer que a regra é justa: é o que todos dizem. Mostre uma noite em que a mesma regra a ajudaria, ou ofereça uma coisa pequena em troca.',
        example: [
          'Um chuveiro só, numa casa de seis',
          'Regra: toma banho primeiro quem sai mais cedo.',
          'Quem perde: a tia, que trabalha à noite e encontra a água fria.',
          'Defesa: “Tia, na sua folga a senhora escolhe a vez. E quem sair por último acende o fogão.”',
        ],
        closing:
          'A defesa mudou um pouco a regra, e ela ficou mais forte. Se a sua também mudar, escreva a versão nova no fim e veja se a pessoa que perde no pote assinaria.',
      },
    ),
    guided(
      'Dez pessoas dividem R$ 1.000 como o Brasil divide a renda. Use o gráfico: quanto fica com a mais rica? E com cada uma das cinco mais pobres? Que parte sobra para as outras quatro?',
      {
        title: 'Como fazer um país caber numa roda?',
        hint: 'Cada pessoa da roda representa dez em cada cem. Por isso, a barra de 1% não entra: ela é um pedacinho da primeira pessoa. Transforme as porcentagens em reais e confira se a soma dá mil. Depois ponha os valores num desenho da roda, para ver quem está ao lado de quem.',
        example: [
          'Um país inventado, com a mesma roda',
          'A mais rica fica com 30%: R$ 300.',
          'As cinco mais pobres ficam com 25%: R$ 250, ou R$ 50 para cada uma.',
          'Sobram R$ 450 para quatro pessoas: R$ 112,50.',
        ],
        closing:
          'No país inventado, a primeira tem seis vezes o que tem cada uma das cinco. Quantas vezes dá no Brasil? Escreva o número e, ao lado, a primeira palavra que ele trouxer. Compare com a palavra de um colega.',
      },
    ),
    guided(
      'Observe durante um dia três coisas que se repartem na escola, como a merenda, a bola, os lugares ou a palavra. Que critério vale em cada uma?',
      {
        title: 'Como achar a regra escondida numa divisão?',
        hint: 'Uma regra escondida aparece quando alguém a quebra. Espere o protesto: “ei, era a minha vez!” quer dizer que havia vez. Anote a coisa, o critério e a pista, sem escrever nomes. Se não encontrar critério nenhum, veja se não ganha sempre quem é maior ou fala mais alto.',
        example: [
          'A janela do ônibus, na linha de Bujari',
          'Critério: quem chega primeiro, menos às segundas.',
          'Pista: na segunda, uma senhora enjoa, e ninguém precisa pedir nada a ninguém.',
          'São dois critérios no mesmo banco: chegada e necessidade.',
        ],
        closing:
          'Das suas três divisões, mude o critério de uma e imagine o dia seguinte. Quem agradeceria? Quem chegaria mais cedo, e quem inventaria depressa uma desculpa?',
      },
    ),
    guided(
      'Escreva quatro regras para uma linha de ônibus antes de saber quem você será nela: motorista, cobrador, estudante em pé, cadeirante ou alguém atrasado.',
      {
        title: 'Como fazer uma regra sem saber quem se é?',
        hint: 'Escreva os cinco papéis em pedaços de papel e dobre-os. Faça as regras. Só então tire um, e leia tudo outra vez com os olhos dessa pessoa. Doeu em algum lugar? Corrija e tire outro papel. Quando nenhum deles estragar o seu humor, o véu funcionou.',
        example: [
          'Regras para um jantar de família',
          '“Quem cozinha não lava.” Saiu o papel da avó, que cozinha sempre: muito bom.',
          '“As crianças comem depois.” Saiu o papel da criança, com a comida já fria. Riscada.',
          'Nova: “Come primeiro quem tem de dormir cedo.”',
        ],
        closing:
          'Rawls esperava que, assim, as pessoas cuidassem do pior lugar. Foi o que aconteceu com você, ou preferiu arriscar? As duas respostas interessam, e dá para explicá-las.',
      },
    ),
    guided(
      'Nozick e Sen herdam juntos um barco, e só um deles sabe remar. Escreva as cartas que trocam antes de decidir o que fazer: uma de cada.',
      {
        title: 'Como pôr duas teorias para negociar?',
        hint: 'Descubra primeiro a pergunta que cada um faria. Nozick quer saber de quem é o barco e como ele foi obtido. Sen quer saber o que cada um consegue fazer com ele. Dê a cada carta um tom: irônico, paciente, apressado. Eles podem não concordar no fim, mas o barco precisa ir para algum lugar.',
        example: [
          'Marx e Weber dividem uma máquina de escrever',
          '“Caro Max, vejo que a usa até aos domingos. Ela trabalha para você ou você para ela?”',
          '“Caro Karl, alguém tem de usá-la. O senhor a deixou empenhada de novo.”',
        ],
        closing:
          'As duas cartas brincam com o que eles pensavam e não explicam teoria nenhuma. Se quem ler as suas souber dizer, sem ver a assinatura, qual é de quem, deu certo.',
      },
    ),
    guided(
      'Pergunte a uma pessoa mais velha como se dividia o frango, ou a melhor rede, na casa em que ela cresceu. Quem escolhia primeiro, e alguém já tentou mudar isso?',
      {
        title: 'Como perguntar por uma divisão antiga?',
        hint: 'Comece pela coisa, e não pela família: que pedaço era o melhor? A partir daí a conversa anda sozinha. Avise para que é, deixe os nomes de fora e não pergunte por dinheiro nem por falta de comida. Se a pessoa tocar nisso, ouça com calma e não escreva.',
        example: [
          'A cadeira de balanço de um sítio',
          'Quem escolhia: o avô. Quando ele saía, o gato.',
          'Tentativa de mudar: as netas fizeram uma escala, por escrito, com horários. O avô assinou. O gato, não.',
          'Critério antigo: idade. Critério novo: vez.',
        ],
        closing:
          'Procure, na sua conversa, o critério que estava por trás do costume. Depois pergunte à mesma pessoa se hoje ela faria igual. A segunda resposta costuma ser mais comprida.',
      },
    ),
    guided(
      'Compare dois prêmios: a medalha de uma corrida e a única vaga de um curso gratuito. Em qual deles o mérito funciona melhor como critério? Dê duas razões.',
      {
        title: 'Como testar o critério de um prêmio?',
        hint: 'Faça as mesmas perguntas aos dois. O que o prêmio muda na vida de quem ganha? E na de quem perde? Quem perdeu pode tentar outra vez? E todos treinaram em condições parecidas? Um critério pode ser ótimo para uma coisa e péssimo para a vizinha.',
        example: [
          'O melhor bolo da festa e a última vaga na creche',
          'Bolo: quem perde come o do vencedor. O mérito funciona, e engorda.',
          'Creche: ninguém avalia um bebê de oito meses. Se avaliasse, estaria avaliando os pais.',
        ],
        closing:
          'No segundo caso, o critério nem chegava à pessoa certa. Veja se há algo assim nos seus dois prêmios. Se achar que o mérito serve para ambos, explique o que faria por quem ficou em segundo lugar em cada um.',
      },
    ),
  ],

  curiosities: [
    'Em Atenas, muitos cargos públicos eram sorteados numa pedra cheia de fendas, o kleroterion. Fazer campanha para ela não adiantava. 🏺',
    'Gorjeta vem de “gorja”, garganta. Em francês é pourboire, “para beber”. Pelo visto, o serviço sempre deu sede. 🥤',
    'Navios piratas tinham regras escritas para dividir o saque. Quem perdesse um braço recebia a sua parte antes, e com acréscimo. 🏴‍☠️',
    'Numa experiência de 2003, uma macaca-prego que ganhava pepino viu a vizinha ganhar uva pela mesma tarefa. O pepino voltou voando. 🥒',
    '“Um corta, o outro escolhe” já aparece num poema grego de quase três mil anos. Zeus escolheu a porção bonita, e eram ossos com gordura por cima. 🍖',
  ],

  quiz: {
    id: 'qt13',
    key: 'CBDAEDCEAB',
    questions: [
      {
        text: [
          'Havia quarenta pedidos para nove vagas na oficina de marcenaria. A diretora leu as quarenta cartas e chorou em umas trinta. Separou as melhores notas e ficou com vinte e duas. Fez então uma pilha por renda, e a pilha não cabia na mesa. Um vereador telefonou, muito simpático, com um sobrinho. Na sexta-feira, ela fechou a porta, abriu de novo, atravessou a praça e pediu ao padre, por uma tarde, o globo do bingo.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'As nove vagas da oficina acabaram distribuídas por',
        right: [
          'sorteio',
          'Notas e cartas não bastaram para separar os pedidos. O globo tem uma vantagem: não atende telefone.',
        ],
        wrong: [
          [
            'necessidade',
            'Ela tentou, e eram tantos os que precisavam que a pilha não coube na mesa.',
          ],
          [
            'mérito',
            'As notas serviram para uma primeira escolha e deixaram vinte e dois nomes. Faltava decidir entre eles.',
          ],
          [
            'igualdade',
            'Partes iguais de nove vagas, para quarenta pessoas, dariam um pedaço de serrote a cada uma.',
          ],
          [
            'indicação',
            'O sobrinho do vereador quase entra por aí. Foi depois desse telefonema que ela atravessou a praça.',
          ],
        ],
      },
      {
        text: [
          'A vaca dá oito litros. Heraldo pagou por ela, Rubenita a ordenha, e os outros três cortam capim; por isso o leite sai por balde de capim carregado, e está tudo anotado na porteira. Nesta semana, cinco litros foram para Lucimar, que não pagou, não ordenha, não corta capim e tem medo da vaca. Nasceram os gêmeos. Riscou-se a tabela, de leve, a lápis. Em agosto, volta a valer a caneta.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Nesta semana, o leite está sendo repartido de acordo com',
        right: [
          'a necessidade',
          'Lucimar não deu nada e recebe mais da metade, porque há duas bocas novas. O lápis diz que é por um tempo.',
        ],
        wrong: [
          [
            'a contribuição',
            'É a regra escrita à caneta, por balde de capim. Ela volta em agosto.',
          ],
          [
            'a igualdade',
            'Cinco litros para uma casa e três para todas as outras não são partes iguais.',
          ],
          [
            'a propriedade',
            'A vaca é de Heraldo, e ele poderia ter dito isso. Pelo relato, não disse.',
          ],
          [
            'o mérito',
            'Ter gêmeos dá trabalho e merece aplausos. Mas o leite vai para quem precisa dele, e não para quem se saiu melhor.',
          ],
        ],
      },
      {
        text: [
          'Dizem que a minha casa, ao lado da do Nicanor, é uma vergonha para a rua. Também acho feio. Mandei até plantar um muro de hibiscos, para não ver. Meu avô cortou cana e comprou o terreno, e há recibo. Meu pai vendeu bilhetes a quem quis bilhetes. Eu canto, e as pessoas pagam para entrar; algumas choram, o que é grátis. Somem os recibos e me digam em que dia alguém foi enganado. Nesse dia eu devolvo a casa.',
          source('Carta de uma cantora, escrita para este livro.'),
        ],
        q: 'O argumento da cantora se aproxima do pensamento de',
        right: [
          'Robert Nozick',
          'Ela não discute o tamanho da diferença, e sim o caminho até ela. Se cada troca foi livre, para Nozick o resultado é justo.',
        ],
        wrong: [
          [
            'John Rawls',
            'Rawls perguntaria que regra ela aprovaria se pudesse acordar na casa do Nicanor. A carta não troca de lugar com ele.',
          ],
          [
            'Amartya Sen',
            'Sen iria ver o que Nicanor consegue fazer com o que tem. Ela preferiu os hibiscos.',
          ],
          [
            'Michael Young',
            'Young riria de quem acha que merece tudo. Ela não diz que é melhor: diz que não enganou ninguém.',
          ],
          [
            'Karl Marx',
            'O avô cortou cana, e Marx perguntaria quem ficou com o açúcar. A cantora soma apenas os recibos.',
          ],
        ],
      },
      {
        text: [
          'Um barco-restaurante tem três postos, e amanhã se sorteia quem fica em qual. Hoje se vota quanto cada um vai ganhar por semana.',
          table(
            ['Proposta de', 'Cozinha, salão e pia'],
            ['Esmeraldo', 'R$ 600, R$ 400 e R$ 350'],
            ['Heraldo', 'R$ 300, R$ 300 e R$ 300'],
            ['Plínio', 'R$ 900, R$ 600 e R$ 200'],
            ['Salvina', 'R$ 500, R$ 450 e R$ 320'],
            ['Ubirajara', 'R$ 700, R$ 500 e R$ 250'],
          ),
          source('Caso inventado para este livro.'),
        ],
        q: 'Rawls esperava que, atrás do véu de ignorância, cada pessoa cuidasse do pior lugar. Por esse raciocínio, vence a proposta de',
        right: [
          'Esmeraldo',
          'Nela, quem ficar com a pia leva R$ 350, mais do que em qualquer outra. Há diferença entre os postos, e o último também ganha com ela.',
        ],
        wrong: [
          [
            'Heraldo',
            'Partes iguais parecem o mais seguro. Só que o último da fila levaria R$ 50 a menos.',
          ],
          [
            'Ubirajara',
            'Quem sorteasse a cozinha ou o salão ficaria contente. Com R$ 250, a pia pediria para votar de novo.',
          ],
          [
            'Plínio',
            'É a maior soma de todas, e um belo bilhete de loteria. Para Rawls, ninguém apostaria a vida assim.',
          ],
          ['Salvina', 'Foi quase. O menor valor é de R$ 320, e trinta reais decidem a votação.'],
        ],
      },
      {
        text: [
          'Meu irmão e eu fizemos o mesmo curso de padeiro, com o mesmo professor, surdo de um ouvido. Nossa mãe deu um saco de farinha a cada um, no mesmo dia. Ele ganhou um forno numa rifa, e o forno queimou no segundo mês. Acorda às três e dez; eu acordava às três. Ele pesava tudo, até a água. Eu media com o olho, que é bom, e com o coração, que é melhor. Hoje dirijo ônibus. Na vitrine dele há uma balança, ao lado do santo.',
          source('Depoimento inventado para este livro.'),
        ],
        q: 'Pelo depoimento, o que mais separou o destino dos dois irmãos foi',
        right: [
          'o cuidado ao seguir a receita',
          'Um pesava até a água; o outro media com o coração. Desta vez, quem defende o mérito tem um bom exemplo, e ele está na vitrine.',
        ],
        wrong: [
          [
            'a ajuda recebida da família',
            'Em muitas histórias, é ela que decide. Nesta, foi um saco para cada um, no mesmo dia.',
          ],
          [
            'a rotina de levantar mais cedo',
            'São dez minutos, e quem levantava antes é o que hoje dirige ônibus.',
          ],
          [
            'a sorte de ganhar um forno',
            'Parece uma vantagem e tanto. Durou dois meses, e a padaria continuou sem ela.',
          ],
          [
            'o gosto de cada um pelo ofício',
            'Quem fala do pão com o coração na mão não perdeu o gosto. Faltou-lhe a balança.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Quem', 'Ficha', 'Recebeu'],
            ['Rubenita', '6 horas, 14 mesas, 12 anos de casa, 1 filho', 'R$ 240'],
            ['Esmeraldo', '8 horas, 20 mesas, 3 anos de casa, 3 filhos', 'R$ 60'],
            ['Lucimar', '5 horas, 9 mesas, 8 anos de casa, nenhum filho', 'R$ 160'],
          ),
          source('Divisão de gorjetas inventada para este livro.'),
        ],
        q: 'Que dado da ficha explica quanto cada um recebeu?',
        right: [
          'Os anos de casa',
          'São R$ 20 por ano: 12, 3 e 8 dão 240, 60 e 160. Quem mais serviu naquele dia foi quem menos levou.',
        ],
        wrong: [
          [
            'As horas do dia',
            'Esmeraldo trabalhou mais horas que os outros e ficou com a menor parte.',
          ],
          [
            'As mesas servidas',
            'Se fossem as mesas, Esmeraldo estaria em primeiro lugar, com vinte.',
          ],
          [
            'O número de filhos',
            'Lucimar não tem filhos e recebeu mais do que Esmeraldo, que tem três.',
          ],
          [
            'A soma de horas e mesas',
            'Dá 20, 28 e 14. A ordem dos pagamentos é outra, e a maior soma ficou com o menor valor.',
          ],
        ],
      },
      {
        text: [
          'A cooperativa comprou bicicletas para os seus cinco agentes de saúde. Mesmo preço, mesmo azul, mesma buzina. Eunápio achou o selim duro e pôs uma almofada. Francinete, que já tinha uma, deu a nova ao filho, e ele parou de faltar à aula. Lucimar caiu duas vezes na primeira semana; na segunda, ganhou uma hora por dia. Orlandina, que manca desde menina, agradeceu, passou um pano no guidão e a encostou na varanda, onde ficou muito bonita. Ubirajara pedala na lama e xinga em duas línguas.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Amartya Sen olha para as capacidades. Para ele, essa divisão em partes iguais falhou com',
        right: [
          'Orlandina',
          'A mesma bicicleta deu aos outros um caminho mais curto e a ela, um enfeite. Receber igual não a deixou fazer nada de novo.',
        ],
        wrong: [
          [
            'Eunápio',
            'O selim é duro, e ele tem razão de reclamar. Com uma almofada, a bicicleta anda.',
          ],
          [
            'Francinete',
            'Ela não precisava de outra, e isso faz pensar. Mas a segunda leva um menino à escola: alguém pode mais do que antes.',
          ],
          [
            'Lucimar',
            'Os tombos foram o preço da primeira semana. Desde então, sobra-lhe uma hora por dia.',
          ],
          [
            'Ubirajara',
            'A lama atrapalha, e ele faz questão de que se saiba. Xingando, ele chega.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Vila', 'Renda dos quatro moradores, em reais'],
            ['Aroeira', '100, 100, 100 e 100'],
            ['Bacuri', '10, 10, 10 e 370'],
            ['Cumaru', '900, 900, 900 e 1.300'],
            ['Embira', '10, 10, 10 e 10'],
            ['Guaraná', '200, 400, 600 e 800'],
          ),
          source('Vilas inventadas para este livro.'),
        ],
        q: 'Em qual dessas vilas o índice de Gini é mais alto?',
        right: [
          'Em Bacuri',
          'Uma pessoa tem quase tudo, e as outras três dividem o troco. O Gini mede isso: como a renda se espalha, e não quanto ela vale.',
        ],
        wrong: [
          [
            'Em Aroeira',
            'Todos recebem o mesmo. É a vila do Gini zero, que, nesse índice, é a melhor nota.',
          ],
          [
            'Em Cumaru',
            'Ali mora a pessoa mais rica da tabela. Os vizinhos dela, porém, vêm logo atrás.',
          ],
          [
            'Em Embira',
            'É a vila mais pobre, e isso confunde. Como a pobreza é igual para todos, o Gini também é zero.',
          ],
          [
            'Em Guaraná',
            'De uma ponta à outra há 600 reais, a maior distância da tabela. Mesmo assim, o último tem um quarto do primeiro; em Bacuri, não chega a um trinta avos.',
          ],
        ],
      },
      {
        text: [
          'Aos colegas do coral. Sim, o solo de Natal ficou com a minha sobrinha. Sim, eu estava na mesa. Todos sabem que sou a favor da meritocracia, e por isso ouvi os onze candidatos de olhos fechados, com a ficha na mão do padre, e não na minha. Ela desafinou uma vez; o Nicanor, três. Sugiro a ele que respire antes do “glória”. No ano que vem, se quiserem, canta-se atrás de uma cortina, e vocês escolhem a mesa.',
          source('Carta escrita para este livro.'),
        ],
        q: 'Quem escreve a carta usa a palavra “meritocracia” para',
        right: [
          'afastar a suspeita de um favor',
          'Parente na mesa, sobrinha no solo: a palavra entra como prova de que a voz decidiu, e não o sobrenome.',
        ],
        wrong: [
          [
            'zombar de quem ficou de fora',
            'Foi para zombar que Michael Young a inventou, em 1958. Aqui ela é dita a sério, e até o Nicanor recebe um conselho.',
          ],
          [
            'propor outro modo de escolher',
            'A cortina é uma proposta, e vem no fim. A palavra já tinha feito o seu serviço, ao lado dos olhos fechados.',
          ],
          [
            'animar alguém a ensaiar mais',
            'Nicanor ganhou uma dica de respiração. Para isso, bastou falar do “glória”.',
          ],
          [
            'agradecer a confiança do grupo',
            'Quem abre a carta com dois “sim” tão secos não agradece. Responde ao que andaram cochichando.',
          ],
        ],
      },
      {
        text: [
          'O prêmio da quadrilha era de R$ 300 e um porco de barro. Francinete e o marido tinham emprestado o barracão, o som e a paciência dos vizinhos por três meses. O noivo da quadrilha tinha um dente à espera do dinheiro. Houve quem propusesse dez reais para cada dançarino, e o porco para a praça. O júri cochichou por meia hora e saiu com o nome de um par que ensaiou pouco, chegou tarde e atravessou o salão como se o chão fosse água.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'O critério que decidiu o prêmio foi',
        right: [
          'o mérito',
          'Contou a qualidade da dança. O par não tinha se esforçado mais nem precisava mais: dançou melhor.',
        ],
        wrong: [
          [
            'a contribuição',
            'Por ela, o porco iria para Francinete, que emprestou até a paciência dos vizinhos.',
          ],
          [
            'a necessidade',
            'O dente do noivo era um argumento forte. O júri deve ter ouvido, e seguiu adiante.',
          ],
          ['a igualdade', 'Dez reais para cada um foi uma proposta, e não passou de proposta.'],
          [
            'a antiguidade',
            'Três meses de ensaio no barracão poderiam dar direito a alguma coisa. O par vencedor apareceu pouco.',
          ],
        ],
      },
    ],
  },
});
