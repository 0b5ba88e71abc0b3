/*
 * Builds the schoolbook topic on leisure as a social right and exports it as one value. Helper
 * calls produce the figure, tables, verse and activities, and topic receives them with the plain
 * strings when the module is loaded. The reading opens with a court that is unlocked yet still
 * closed to many, and the poster activity, some guided questions and several quiz texts return to
 * that image. It also draws the line between free time, which is chosen, and idle time, which is
 * merely left over; the second quiz question can only be answered with that distinction. No state
 * is kept between the parts.
 */
import {
  callout,
  figure,
  heading,
  list,
  sheet,
  source,
  table,
  timer,
  topic,
  verse,
} from '#book/write.ts';
import { guided, vote } from './pieces.ts';

/**
 * Numbers and names here are tied together by hand. The timer phases of 8000, 12000 and 10000 ms
 * add up to the thirty seconds in its title. The sheet text uses {quem}, {hora} and {cadeado}, the
 * same names as its fields, so rename both sides together. The quiz key gives ten letters, A to E,
 * for ten questions with five alternatives each. In the court table, 12 of 150 elderly people is
 * 8%, just under the women's 27 of 300, or 9%, so a small edit can change the right answer.
 * Rubenita's week is 168 hours less 141, leaving 27.
 */
export default topic({
  id: 't12',
  title: 'Lazer, cultura e esporte',
  skills: ['CHSOA3C3', 'CHSOA2C4'],

  reading: [
    'Esmeraldo carrega dezessete chaves e conhece cada uma pelo barulho. A mais gasta abre a quadra de um bairro de Bujari. Na quinta-feira, às seis, ele destrancou o portão, acendeu as luzes e esperou. Entraram os oito rapazes de sempre. Na calçada, umas vinte pessoas continuaram onde estavam.',
    '“Está aberto, gente!”, gritou ele. Estava, e não estava.',
    figure('12-cadeados.svg', {
      alt: 'O portão de uma quadra com seis cadeados. Um deles está aberto e tem o desenho de uma chave. Os outros cinco estão fechados e mostram um relógio, uma moeda, um ônibus, uma escada e um balão de fala vazio.',
      caption: 'Esmeraldo abriu o primeiro. De quem são as outras chaves?',
    }),
    'Salvina sai do serviço às sete e meia, e a luz se apaga às oito. O aluguel da bola custa cinco reais. O ônibus do ramal faz a última viagem às cinco. Há dois degraus na entrada. E existe o cadeado que ninguém vê: as moças sabem que podem entrar, mas nunca foram chamadas. São **barreiras de acesso**, e não se abrem com o molho de Esmeraldo.',

    heading('Na mesma lista que a saúde'),
    'Descansar parece um prêmio para quem terminou o serviço. Na Constituição de 1988, é outra coisa. O artigo 6º põe o **lazer** entre os **direitos sociais**, na mesma frase da saúde e da moradia. O 217 trata o esporte como “direito de cada um”. Para que isso saia do papel, alguém precisa construir e manter **equipamentos públicos**: quadra, praça, biblioteca, teatro. Eles estão mal espalhados. Em 2018, segundo o IBGE, quase nove em cada dez municípios tinham biblioteca pública. Cinema, só um em cada dez.',

    heading('Hora livre e hora vazia'),
    'Você já encontrou, neste livro, quem não tem hora nenhuma: sai do emprego e começa o segundo turno em casa. Existe também o contrário. Uma tarde inteira sem aula, sem serviço, sem dinheiro, sem ônibus e sem companhia é **tempo ocioso**: sobrou, e não há o que pôr dentro. **Tempo livre** é aquele em que se escolhe, nem que seja ficar olhando o teto.',
    'Para que serve? O sociólogo francês Joffre Dumazedier viu três usos, que podem vir juntos:',
    list(
      '**Descanso:** o corpo se refaz.',
      '**Divertimento:** a cabeça sai da rotina.',
      '**Desenvolvimento:** aprende-se alguma coisa que ninguém mandou aprender.',
    ),

    heading('A canção que você já conhecia'),
    'Nem todo lazer cresce na praça. Uma parte sai de fábrica. Em 1947, os alemães Theodor Adorno e Max Horkheimer chamaram isso de **indústria cultural**: filmes e canções feitos em série, com uma fórmula que já vendeu e um detalhe novo na fivela. Para eles, quem passa o dia repetindo gestos acaba descansando com repetições. Outros estudiosos respondem que o público não é massa de pão. Ele escolhe, troca a letra, ri na hora errada. E muito ritmo inventado em festa de bairro entrou nessa fábrica pela porta dos fundos e mudou o som dela.',
    table(
      ['Quinta-feira', 'Quem está na quadra', 'Quem não está'],
      ['14h', 'Um cachorro', 'A escola ao lado, sem professor à tarde'],
      ['18h', 'Oito rapazes', 'As irmãs deles'],
      ['20h', 'Ninguém: apagou-se a luz', 'Quem saiu agora do trabalho'],
    ),
    source('Quadra inventada para este livro.'),
    callout(
      'Ache a chave',
      'Escolha uma linha da tabela e mude nela uma única coisa. Quem entraria? Desconfie da solução que começa por “construir outra quadra”.',
    ),
  ],

  activities: [
    timer('t12', {
      title: 'Trinta segundos sem utilidade',
      instruction: 'É o exercício mais difícil do bimestre. Não treina nada e não vale nota.',
      phases: [
        { text: 'Largue o lápis', ms: 8000 },
        { text: 'Olhe pela janela', ms: 12000, size: 1.3 },
        { text: 'Nem pense no almoço', ms: 10000 },
      ],
      words: {
        start: 'Começar a não fazer',
        end: 'Pronto!',
        done: 'Alguém sentiu culpa? Weber mandou lembranças.',
      },
    }),
    sheet('t12', {
      title: 'O aviso do portão',
      instruction: 'Escreva o aviso que traria para dentro alguém que ficou na calçada.',
      look: 'poster',
      words: { make: 'Pendurar no portão' },
      fields: {
        quem: { label: 'Quem você quer chamar?', example: 'quem nunca chutou uma bola' },
        hora: { label: 'Em que horário essa pessoa pode?', example: 'às terças, depois das oito' },
        cadeado: {
          label: 'Que cadeado já foi aberto para ela?',
          example: 'a bola é emprestada, e o degrau ganhou rampa',
          lines: 2,
        },
      },
      text: ['🔑', 'Para {quem}', 'Venha {hora}. E fique sabendo: {cadeado}.'],
    }),
    vote('t12v', 'O município tem dinheiro para uma só destas medidas. Qual?', [
      [
        'Quadras, bibliotecas e teatros nos bairros afastados.',
        '🏟️ **Levar o lugar até as pessoas.** Uma praça bem-feita serve a todos por trinta anos, e sem ingresso. O perigo é a festa de inauguração ser o último dia em que alguém se lembrou da lâmpada.',
      ],
      [
        'Esporte e cultura dentro da escola, também à tarde.',
        '🎒 **Aproveitar quem já está reunido.** O prédio existe, e quase toda criança passa por ele. O perigo é esquecer os adultos e transformar a brincadeira em mais uma matéria, com prova e recuperação.',
      ],
      [
        'Um vale mensal para cada pessoa gastar como quiser.',
        '🎟️ **Confiar na escolha de cada um.** Quem recebe decide entre livro, circo e cinema, e os artistas ganham público. O perigo é dar o vale numa cidade em que não há nada disso para comprar.',
      ],
      [
        'Internet gratuita e boa em todas as casas.',
        '📶 **Abrir o mundo de uma vez.** Com ela chegam filmes, aulas de violão e livros que nenhuma estante daqui teria. O perigo é que cada um fique no seu quarto, e as empresas da tela escolham o programa.',
      ],
    ]),
  ],

  questions: [
    guided(
      'Com um colega, observe o pátio durante um intervalo. Quem ocupa o meio, quem fica na beirada, e que regra ninguém escreveu? Anote lugares e grupos, e nenhum nome.',
      {
        title: 'Como observar um lugar sem atrapalhar?',
        hint: 'Desenhe o pátio antes de o sinal tocar. Depois faça marcas no desenho de três em três minutos, como se tirasse fotografias. Não siga ninguém com os olhos, e não anote conversas. O que interessa é o lugar: onde tem sombra, por onde se passa correndo, que banco fica vazio.',
        example: [
          'A fila de um banco, em Franca, às onze',
          'Aposentados junto à parede, porque ali dá para se encostar.',
          'Quem tem pressa fica de lado, com um pé fora da fila.',
          'Regra que ninguém escreveu: quem chega diz “boa tarde” antes do meio-dia, e todos corrigem.',
        ],
        closing:
          'Mostre o seu desenho a quem ocupa o meio do pátio e a quem fica na beirada. As duas pessoas reconhecem o mesmo lugar, ou cada uma corrige uma coisa?',
      },
    ),
    guided(
      'Uma semana tem 168 horas. Invente uma pessoa com um ofício deste livro e desconte tudo o que ela precisa fazer. Quantas horas são dela?',
      {
        title: 'Como achar as horas livres de uma semana?',
        hint: 'Comece pelo sono, que é sempre maior do que se pensa. Depois vêm o serviço, o caminho de ida e volta, a comida, a roupa, os outros de quem ela cuida. Desconfie de um resultado redondo. Se der mais de cinquenta horas, você se esqueceu de alguma coisa, talvez do banho.',
        example: [
          'Rubenita, do balcão da Defensoria',
          'Sono: 49. Serviço: 40. Ônibus: 10. Casa e mãe: 28. Comer, banho, remédio: 14.',
          'Soma: 141. Sobram 27 horas, das quais 15 no domingo.',
          'Ela estranhou: “Onde estão, que eu não vi?”',
        ],
        closing:
          'A pergunta dela merece resposta. Vinte e sete horas picadas em pedaços de dez minutos são tempo livre? Diga o que acha, e o que precisaria mudar para que esses pedaços se juntassem.',
      },
    ),
    guided(
      'Compare uma brincadeira de rua com um jogo de tela que você conhece: quem faz as regras, quem pode mudá-las, e o que acontece com quem perde?',
      {
        title: 'Como comparar duas maneiras de brincar?',
        hint: 'Fuja do “antigamente é que era bom” e do “hoje é muito melhor”. As três perguntas já estão prontas: responda cada uma duas vezes, com um detalhe concreto. Repare no que interrompe a brincadeira. Na rua pode ser um carro, na tela pode ser um anúncio.',
        example: [
          'Dominó na praça e paciência no computador',
          'Regras: na praça, discute-se uma por tarde. No computador, ele não discute.',
          'Quem perde: na praça, vai buscar o café. No computador, aperta um botão, e ninguém soube.',
          'Interrupção: chuva / o chefe.',
        ],
        closing:
          'Termine com uma troca: que regra da rua você levaria para a tela, e que coisa boa da tela levaria para a rua? Imagine a primeira reclamação que viria de cada lado.',
      },
    ),
    guided(
      'Cinco grupos querem a quadra às sete da noite: futsal, dança, capoeira, vôlei das avós e um coral. Monte a tabela da semana e escreva o critério que usou.',
      {
        title: 'Como repartir um horário que todos querem?',
        hint: 'Antes da tabela, pergunte a cada grupo o que ele não pode mudar. O coral precisa de silêncio, e talvez não precise da rede. Dois grupos cabem juntos? Algum prefere outra hora e só pediu as sete porque os outros pediram? O critério vem no fim e deve caber numa frase.',
        example: [
          'Um único forno para quatro padeiras',
          'O pão quer forno forte: de madrugada.',
          'O bolo aceita o calor que sobrou do pão.',
          'O biscoito pode ficar para a tarde; a pizza só existe na sexta.',
          'Critério: entra primeiro quem não consegue esperar.',
        ],
        closing:
          'Leia a sua tabela como se fosse do grupo que ficou com o pior dia. Ele aceitaria o critério? Se a resposta for “só por um mês”, experimente um rodízio.',
      },
    ),
    guided(
      'Depois de trinta anos no portão, o cadeado da quadra vai ser aposentado. Escreva o discurso de despedida que ele faria.',
      {
        title: 'Como dar voz a um objeto velho?',
        hint: 'Um objeto só conhece o que passou por ele. O cadeado viu mãos, chuva, chaves erradas e o lado de fora. Nunca viu um gol inteiro. Escolha o tom: orgulhoso, arrependido, cansado? E decida se ele acha que protegeu a quadra ou que a escondeu. Os dois discursos são bons.',
        example: [
          'Despedida de um apito de juiz',
          '“Passei a vida na boca de um homem nervoso. Nunca marquei um pênalti: eu só gritava, e a culpa era dele.',
          'Levo comigo um domingo de 2003 em que ele me esqueceu em casa. Disseram que foi a melhor partida.”',
        ],
        closing:
          'O apito pede desculpas sem usar a palavra. Veja se o seu cadeado também deixa escapar alguma coisa que não queria dizer, no meio de uma frase sobre outra.',
      },
    ),
    guided(
      'Pergunte a uma pessoa mais velha por uma festa, um time ou um baile que não existe mais. Quem fazia aquilo acontecer, e o que parou primeiro?',
      {
        title: 'Como descobrir por que uma festa acabou?',
        hint: 'As festas raramente acabam num dia. Peça que a pessoa conte a última de que se lembra, e só depois a melhor. Pergunte quem varria, quem emprestava a luz, quem guardava o troféu. Combine que o nome dela fica de fora. Se a lembrança trouxer tristeza, ouça sem anotar.',
        example: [
          'O baile do galpão, numa vila de ferroviários',
          'Quem fazia: um sanfoneiro, e uma senhora que tinha cadeiras.',
          'O que parou primeiro: as cadeiras. Ela se mudou com a filha.',
          '“Dançar em pé todo mundo dança. Mas ninguém volta para um lugar em que não pode sentar.”',
        ],
        closing:
          'A explicação é menor do que se esperava, e por isso convence. Se alguém quisesse trazer a sua festa de volta, por qual cadeira deveria começar?',
      },
    ),
    guided(
      'A prefeitura pode pagar um show famoso, de uma noite, ou um professor de música por dois anos. O dinheiro é o mesmo. De que lado você fica?',
      {
        title: 'Como escolher entre duas coisas boas?',
        hint: 'As duas propostas têm defensores sinceros. Uma noite inesquecível também educa, e nem todos querem aprender violão. Calcule, ainda que por alto, quantas pessoas cada uma alcança, e por quantas horas. Depois escreva o que os números não mostram.',
        example: [
          'Outra escolha: uma estátua ou quarenta bancos de praça',
          'Bancos: umas duzentas pessoas sentadas por dia.',
          'Estátua: ninguém se senta nela, em princípio.',
          'Fora dos números: é na estátua que se marca encontro. “No banco” ninguém acharia ninguém.',
          'Decisão: trinta e nove bancos, e uma estátua pequena.',
        ],
        closing:
          'Dividir nem sempre é possível. Se no seu caso não for, diga com clareza o que a cidade vai perder com a sua escolha.',
      },
    ),
  ],

  curiosities: [
    '“Escola” vem de scholé, que em grego queria dizer tempo livre. Pode rir. Eu também precisei me sentar quando soube. 🏛️',
    'Em 1936, a França criou as férias pagas, de duas semanas. Naquele verão, muitos operários viram o mar pela primeira vez. Alguns foram de bicicleta. 🌊',
    'No primeiro jogo de basquete, em 1891, as cestas eram de colher pêssegos e tinham fundo. A cada ponto, alguém subia numa escada. 🍑',
    'Futebol de várzea tem esse nome porque se jogava nas terras baixas da beira dos rios, em São Paulo. Chovia, e o campo ia embora com o placar. ⚽',
    'Nos anos 1930, o escritor Mário de Andrade cuidou da cultura na prefeitura de São Paulo e abriu parques com jogos, canto e leite para filhos de operários.',
  ],

  quiz: {
    id: 'qt12',
    key: 'ABCDEBACDE',
    questions: [
      {
        text: [
          'A quadra fica depois da ponte: dez minutos com a perna boa, vinte com a minha. Abre às seis. Às seis em ponto eu já passei por lá, na volta da padaria, e parei um pouco junto à grade. O vôlei das senhoras é de graça, às terças. Uma delas é grande, grita muito e erra todas. Em março, me deu um tchau. Desde então, levo um par de tênis no fundo da sacola, debaixo do pão. Já é agosto, e o tênis tem cheiro de broa.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que mantém essa moradora do lado de fora é',
        right: [
          'a falta de um convite',
          'O tênis vai e volta desde março, à espera de que alguém diga “entre”. Esse cadeado não aparece em nenhuma reforma.',
        ],
        wrong: [
          [
            'a distância até a quadra',
            'A perna dela dobra o caminho. Mesmo assim, ela passa por lá todo dia, com o pão.',
          ],
          [
            'o horário das partidas',
            'Ela chega às seis e fica olhando. A hora do jogo já é a hora dela.',
          ],
          [
            'o medo de jogar mal',
            'A senhora que erra todas poderia assustá-la ou dar-lhe coragem. A que erra, aliás, foi a que acenou.',
          ],
          [
            'o custo do material',
            'O vôlei é gratuito, e o tênis está comprado. Ele só não serviu para nada ainda.',
          ],
        ],
      },
      {
        text: [
          '**9h** Bicicleta sem pneu, domingo sem ônibus. Sentei no meio-fio e contei formigas.',
          '**11h** Minha tia gritou que havia pudim. Respondi que já ia e continuei deitado na varanda, seguindo uma lagartixa.',
          '**13h** Fui. Lavei a louça de nove pessoas.',
          '**15h** Futebol na televisão. Não conheço os times, e sumiu o controle.',
          '**17h** Levei para passear o cachorro do seu Heraldo. São cinco reais a volta.',
          source('Diário escrito para este livro.'),
        ],
        q: 'Tempo livre não é o mesmo que tempo ocioso. Em que hora do diário aparece o tempo livre?',
        right: [
          'Às 11h',
          'Havia pudim à espera, e ele preferiu a lagartixa. Escolher, nem que seja não fazer nada, é o que separa o tempo livre do que apenas sobrou.',
        ],
        wrong: [
          [
            'Às 9h',
            'Sobravam horas, e não havia o que pôr dentro delas. As formigas foram o que restou.',
          ],
          ['Às 13h', 'Louça de nove pessoas é trabalho, mesmo em família e sem salário.'],
          [
            'Às 15h',
            'Tem cara de lazer, com bola e tudo. Sem escolher o canal nem torcer por alguém, ele só esperou o fim.',
          ],
          ['Às 17h', 'O passeio faria bem a qualquer um. Com preço por volta, virou serviço.'],
        ],
      },
      {
        text: [
          'Às quintas chego moído do serviço, e o professor de violão não tem pena. No começo, a Lucimar me guardava uma cadeira e trazia broa. Hoje eu me sento onde dá, perto da mão dele. No Carnaval toquei num baile e ganhei trinta reais e um aceno do prefeito. Fui embora no meio. É que, na terceira música, o outro violonista fez com o dó uma coisa que eu nunca tinha visto, e precisei ir para casa tentar.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'O que esse aluno procura na oficina é, principalmente,',
        right: [
          'aprendizado',
          'Ele troca a broa, o baile e o aceno por um acorde que ainda não sabe fazer. Dumazedier chamaria isso de desenvolvimento.',
        ],
        wrong: [
          [
            'companhia',
            'A cadeira guardada e a broa eram isso. Ele mesmo mudou de lugar, para perto da mão do professor.',
          ],
          [
            'descanso',
            'Chega moído e, pelo jeito, sai pior. Ninguém ali tem pena dele, e ele volta.',
          ],
          [
            'renda',
            'Foram trinta reais, por uma noite que ele largou no meio. Quem toca pelo dinheiro espera o fim do baile.',
          ],
          [
            'prestígio',
            'O aceno do prefeito foi uma pequena glória. Na terceira música, já estava esquecido.',
          ],
        ],
      },
      {
        text: [
          '**Francinete:** Reabram a piscina. Quem trabalhou a semana toda merece.',
          '**Salvina:** Reabram. Menino dentro d’água não faz bobagem na rua.',
          '**Heraldo:** Reabram, e eu ponho um quiosque. A prefeitura recebe o aluguel.',
          '**Dulcineia:** Reabram. Quando falta água na torneira, a prefeitura se explica. Por que a da piscina seria favor?',
          '**Plínio:** Reabram. Eu conserto a bomba, e meu compadre dá o cloro.',
          source('Conversa sobre uma piscina pública, inventada para este livro.'),
        ],
        q: 'Qual desses moradores trata o lazer como um direito social?',
        right: [
          'Dulcineia',
          'Ela cobra a piscina como se cobra a água encanada: é dever do governo, e não gentileza. A Constituição de 1988 fala do lazer desse jeito.',
        ],
        wrong: [
          [
            'Francinete',
            '“Merece” é palavra de prêmio. Por essa regra, quem está sem emprego ficaria do lado de fora.',
          ],
          [
            'Salvina',
            'Ela defende a piscina pelo que evita. Quando acabassem as bobagens, acabaria o argumento.',
          ],
          ['Heraldo', 'O quiosque seria bom para ele e para a cidade. É uma razão de comércio.'],
          [
            'Plínio',
            'A oferta é generosa e resolve o mês. Um direito, porém, não pode depender do compadre.',
          ],
        ],
      },
      {
        text: [
          'Plínio, adoramos a balada! Só ajustes pequenos. A avó da primeira estrofe não pode ter bigode, nem farmácia, nem morar na rua Direita, 40. Invente outra. No refrão, tire as sete notas de “Vendaval”, que o público conhece tão bem; nosso advogado também conhece. A bateria pode ser de computador, sai mais em conta, mas você decide. Em março gravamos em espanhol, já com a avó nova. O cachorro fica, se mudar de nome.',
          source('E-mail de uma gravadora, inventado para este livro.'),
        ],
        q: 'Na indústria cultural, uma canção costuma ser ajustada antes de sair. Nesse caso, os ajustes servem para',
        right: [
          'evitar um processo na Justiça',
          'Uma avó com endereço e sete notas de outra canção podem acabar diante de um juiz. O advogado ouviu a balada com muita atenção.',
        ],
        wrong: [
          [
            'repetir a fórmula de um sucesso',
            'Essa indústria gosta de repetir o que vendeu. Desta vez, mandou tirar justamente as notas do sucesso.',
          ],
          [
            'gastar menos com a gravação',
            'A bateria de computador é mais barata, e a escolha fica com Plínio. Sobre a avó, ele não tem escolha.',
          ],
          [
            'alcançar ouvintes de outros países',
            'A versão em espanhol vem em março. A avó precisa mudar antes, e em português.',
          ],
          [
            'facilitar a dança com o refrão',
            'Refrão e bateria lembram pista de baile. No e-mail, ninguém se levanta da cadeira.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Grupo', 'Moram no bairro', 'Usaram a quadra em maio'],
            ['Meninas', '60', '9'],
            ['Meninos', '210', '126'],
            ['Mulheres', '300', '27'],
            ['Homens', '280', '84'],
            ['Idosos', '150', '12'],
          ),
          source('Dados inventados para este livro.'),
        ],
        q: 'Levando em conta o tamanho de cada grupo, quem menos aproveita a quadra?',
        right: [
          'Os idosos',
          'Doze em cento e cinquenta são 8%. É o grupo mais afastado do jogo, embora não tenha o menor número da coluna.',
        ],
        wrong: [
          [
            'As meninas',
            'Foram só nove, o menor número de todos. Mas nove em sessenta são 15%, quase o dobro dos idosos.',
          ],
          [
            'As mulheres',
            'Vinte e sete em trezentas são 9%. Chegou perto, e ainda há quem use menos.',
          ],
          [
            'Os homens',
            'Oitenta e quatro em duzentos e oitenta dão 30%, o segundo melhor resultado.',
          ],
          ['Os meninos', 'São os donos do lugar: 126 em 210 dão 60%, o dobro dos homens.'],
        ],
      },
      {
        text: [
          'Senhor prefeito, a Vila Ramal agradece o ônibus, que veio no horário e tem até cortina. Chegamos cedo à inauguração do teatro. O professor da banda, que nos visita às quartas, tinha ensaiado com os meninos a hora de aplaudir. O moço da porta contou vinte e dois adultos e deu vinte e dois papeizinhos. Os menores aplaudiram do jardim, pelo barulho, e erraram pouco. No domingo, a peça se repete. O ônibus já disse que vem.',
          source('Carta escrita para este livro.'),
        ],
        q: 'A carta foi escrita para pedir',
        right: [
          'ingressos para as crianças',
          'Os papeizinhos eram só para os adultos, e os meninos ficaram no jardim. Domingo haverá outra sessão, e um ônibus para levá-los.',
        ],
        wrong: [
          [
            'transporte no dia do espetáculo',
            'É o que se espera de uma vila distante. Mas o ônibus veio, com cortina, e já prometeu voltar.',
          ],
          [
            'um teatro na própria vila',
            'Seria um sonho, e a carta não toca nele. Os meninos querem entrar no que existe.',
          ],
          [
            'mais aulas com o professor',
            'Uma visita por semana é pouco. Mesmo assim, eles já sabem aplaudir até de longe.',
          ],
          [
            'a mudança da data da peça',
            'O domingo lhes serve, e eles pretendem ir. O que falta é passar da porta.',
          ],
        ],
      },
      {
        text: [
          '**Aos gerentes.** A mesa de pingue-pongue fica. Sei que, desde que ela chegou, a colagem caiu de catorze para nove pares por turno, e que uma bolinha viajou para o Ceará dentro de uma bota. O jornal veio fotografar e não gostou da luz. O advogado lembra que a lei nos obriga ao intervalo, e não à raquete. Mas a folha de assinaturas tinha cento e doze nomes, e somos cento e vinte. Quanto às redes da seção D: comprem. Vi outra folha circulando.',
          source('Comunicado de uma fábrica de calçados, inventado para este livro.'),
        ],
        q: 'A empresa oferece lazer aos empregados com o objetivo de',
        right: [
          'atender a pedidos da equipe',
          'Cento e doze nomes bastaram, e as redes vêm antes que a outra folha chegue. Produção, jornal e lei apontavam para outro lado.',
        ],
        wrong: [
          [
            'aumentar a produção',
            'Muitas empresas oferecem lazer por isso. Nesta, a colagem caiu, e a mesa ficou.',
          ],
          [
            'evitar acidentes',
            'A bolinha na bota é um susto para o freguês, e não um perigo para quem trabalha.',
          ],
          [
            'melhorar a imagem da fábrica',
            'O jornal veio, e a foto não saiu boa. O comunicado conta isso sem se abalar.',
          ],
          [
            'cumprir uma exigência da lei',
            'A lei garante o intervalo. O que se faz nele foi decidido por uma folha de papel.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Domingo é dia de nada:',
            'nada de pó na janela,',
            'nada de meia furada,',
            'nada queimado em panela.',
            '',
            'Deitam-se todos na rede.',
            'Que sono, que paz, que brisa!',
            'Alguém acorda com sede,',
            'e outro não acha a camisa.',
            '',
            'Cai a tarde. A casa inteira',
            'suspira: “Que dia curto!”',
            'Ela pendura a peneira',
            'e senta, como num furto.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'O poema chama a atenção para',
        right: [
          'o trabalho escondido dentro da folga',
          'Alguém tirou o pó, remendou a meia, trouxe a água. “Ela” só aparece no fim, e senta como quem rouba um minuto.',
        ],
        wrong: [
          [
            'a pressa com que acaba o tempo livre',
            'A casa inteira suspira por isso. Para quem pendura a peneira, o dia não foi nada curto.',
          ],
          [
            'a desordem que uma família deixa',
            'Pó, meia furada e camisa perdida sugerem bagunça. Só que a primeira estrofe diz que não ficou nada à vista.',
          ],
          [
            'o cansaço que a semana acumulou',
            'A rede cheia lembra uma semana pesada. O poema, porém, vai atrás da pessoa que não se deitou.',
          ],
          [
            'a solidão de quem mora com muita gente',
            'Ela se senta sozinha, no fim, e isso toca. Mas os versos contam o que ela fez até poder sentar.',
          ],
        ],
      },
      {
        text: [
          'Prezada secretária, a senhora me pede notícias da quadra. Em abril tivemos o professor de recreação, com apito, coletes e uma lista de brincadeiras. Vinham doze crianças, e duas choravam. Em maio, ele pegou gripe. Abri o portão, como sempre, e fiquei na minha cadeira. Vieram trinta e uma, mais três avós e um carteiro. Inventaram um jogo com um pneu e um guarda-chuva, que não entendi, e ninguém me explicou. O professor melhorou. Desejo a ele um descanso comprido. *Esmeraldo*',
          source('Carta escrita para este livro.'),
        ],
        q: 'Com a sua carta, Esmeraldo defende que o lazer',
        right: [
          'melhora quando ninguém dá ordens',
          'Com apito e lista, eram doze. Sem eles, a quadra encheu e inventou o próprio jogo. O descanso comprido é um pedido muito educado.',
        ],
        wrong: [
          [
            'aproxima pessoas que mal se conhecem',
            'Avós, carteiro e crianças se juntaram em torno de um pneu. Esmeraldo conta isso como resultado; a causa é a gripe.',
          ],
          [
            'pertence também aos mais velhos',
            'As três avós foram bem-vindas. Em abril o portão também estava aberto para elas, e elas não vieram.',
          ],
          [
            'exige um lugar aberto e bem cuidado',
            'Sem a chave dele, não haveria jogo. Mas a quadra era a mesma nos dois meses.',
          ],
          [
            'dispensa qualquer justificativa',
            'Ninguém explica para que serve o jogo do guarda-chuva, e isso o diverte. O que ele compara, porém, são duas maneiras de conduzir a tarde.',
          ],
        ],
      },
    ],
  },
});
