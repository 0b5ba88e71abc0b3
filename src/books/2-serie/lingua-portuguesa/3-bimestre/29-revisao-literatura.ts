/*
 * Assembles a literature review as a single object passed to topic(), with the result as default
 * export. A loose page opens the reading and is then questioned five ways, which gives the reader
 * a method that the open questions and the last quiz item use again. A timeline figure ties the
 * works together by year, and the exercises and quiz test earlier themes against mostly invented
 * passages. The exercise helpers take 't29' as first argument, matching the object's own id. Text
 * shared between sections is typed out in each place, so a change to one copy has to be carried to
 * the others by hand.
 */
import { callout, figure, heading, list, source, topic, verse } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The five bold questions return word for word as the options of the last quiz item, and their
 * heading returns in reread, so edit them together. The figure's alt text lists the dates a reader
 * would otherwise need the image for; 1930 for “O Quinze” also appears in the first quiz item. In
 * complete, the Queiroz blank carries both 'Quinze' and '15', two ways of writing one answer. Quiz
 * details bear the solutions: thirty kilos at home against twenty-one on the scale leaves nine
 * missing, which points to the balance, and the two callouts must keep identical bodies, since
 * only the title changes the subject.
 */
export default topic({
  id: 't29',
  title: 'Da vaia ao clube',
  skills: ['EM13LP46', 'EM13LP48', 'EM13LP50'],

  reading: [
    callout(
      'Página solta, achada no chão',
      '— Vó, cadê o rio?',
      '— Foi à cidade comprar sapatos.',
      'O menino olhou a lama, onde ontem havia peixe.',
      '— E volta quando?',
      '— Quando acharem o número dele.',
    ),
    source('Escrita para este livro.'),
    'Não tem capa, nem nome, nem ano. Numa prova também vem assim. Ainda bem que você já não chega de mãos vazias.',

    heading('Cinco perguntas a qualquer página'),
    list(
      '**Quem fala?** Um narrador que quase não aparece: deixa a avó responder. Ele não é o autor, como os poetas do Tema 24 não eram Pessoa.',
      '**De onde fala?** De um lugar em que os rios secam e as avós têm de explicar. Pode ser no Ceará, no Acre, em Moçambique.',
      '**Com que forma?** Prosa curta e fala de casa, sem uma palavra difícil. Quem abriu essa porta foi a turma vaiada no Tema 12.',
      '**Com quem conversa?** Com os retirantes do Tema 15, que também olhavam o leito seco. Aqueles iam embora. Esta avó inventa uma volta.',
      '**O que cala?** Se ela acredita no que diz. É o vazio do Tema 11, e tem o tamanho do leitor.',
    ),
    'Responda com o dedo numa linha. Onde o dedo não achar nada, você está adivinhando. Pode ser bonito, mas avise.',

    heading('Uma régua para pendurar livros'),
    figure('29-regua.svg', {
      alt: 'Linha do tempo. 1922, Semana de 22. 1930, O Quinze. 1934, Mensagem, de Portugal. 1938, Vidas secas. 1946, Sagarana. 1960, Laços de família. 1964, Xigubo, e 1992, Terra sonâmbula, de Moçambique. 2019, Ideias para adiar o fim do mundo. Os outros são do Brasil.',
      caption: 'Cubra os títulos e diga-os pelos anos. Depois faça o contrário.',
    }),
    'Nenhum desses livros apagou o anterior. Bandeira quebrou a medida, Vinicius foi buscá-la. Alencar falou por Iracema, Krenak falou por si. Ler um pelo outro é o que faz uma **tradição**: uma conversa em que os mortos continuam respondendo.',
    'A página solta voltou para o chão da redação, onde dona Ercília a achou de novo. Desta vez, ficou com ela. Disse que conhecia aquela avó.',
  ],

  activities: [
    reread(
      't29',
      ['t29', 'Cinco perguntas a qualquer página'],
      ['t12', 'Antes da vaia'],
      ['t22', 'Uma língua que veio de navio'],
    ),
    statements(
      't29',
      [
        'Um poema com medida e rima foi escrito, com toda a probabilidade, antes de 1922.',
        false,
        'Vinicius de Moraes voltou ao soneto depois da Semana, e por gosto (Tema 14).',
      ],
      [
        'Um livro pode mudar de sentido sem que ninguém lhe troque uma vírgula.',
        true,
        'Mudam os leitores, com o que esperam e o que já viveram (Tema 11).',
      ],
      [
        'Oswald de Andrade fez poemas em que quase todas as palavras eram de outro.',
        true,
        'Eram da carta de Caminha. O corte e os títulos eram dele (Tema 17).',
      ],
      [
        'Num romance sobre a seca, a chuva pode chegar e não resolver nada.',
        true,
        'Em “Vidas secas”, chove, e Fabiano continua a dever (Tema 15).',
      ],
      [
        'Uma mulher que vê um homem mascar chiclete é assunto bastante para um grande conto.',
        true,
        'Foi o de “Amor”, de Clarice Lispector. O bonde deu um tranco, e a vida dela também (Tema 16).',
      ],
    ),
    pairs(
      't29',
      ['Epifania', 'Um clarão num dia comum'],
      ['Retirante', 'Foge da seca e da dívida'],
      ['Heterônimo', 'Poeta inventado, com obra própria'],
      ['Neologismo', 'Palavra que acaba de nascer'],
    ),
    complete(
      't29',
      [
        'O romance de Rachel de Queiroz que leva no título o ano de uma seca é O ___.',
        'Quinze',
        '15',
      ],
      ['Quem inventou Caeiro, Reis e Campos foi Fernando ___.', 'Pessoa'],
    ),
  ],

  questions: [
    {
      ask: 'Abra em qualquer página um livro que você nunca leu e faça-lhe as cinco perguntas. Qual delas a página responde melhor? Em que linha?',
      hint: 'Inocêncio abriu um livro de receitas antigo. “Mate o frango na véspera” já lhe disse de onde se falava: de uma casa com quintal. Se a sua página parecer muda, comece pelos objetos. Eles quase sempre têm lugar e idade.',
    },
    {
      ask: 'Ponha para conversar duas obras da régua. O que a primeira perguntaria à segunda?',
      hint: 'Anselma juntou duas canções que não estão aqui: uma em que alguém espera o trem e outra em que alguém perde o trem. A primeira perguntou: “Era você que eu esperava?”. Procure uma coisa que as duas obras tenham, como uma estrada, um pai ou um silêncio.',
    },
  ],

  quiz: {
    id: 'qzT29',
    label: 'Revisão: literatura',
    questions: [
      {
        q: 'No Tema 12, a segunda noite da Semana de 22 teve vaias, miados e também uma pianista. Quem era?',
        right: ['Guiomar Novaes', 'Tocou no dia 15, e a mesma plateia que miava bateu palmas.'],
        wrong: [
          ['Anita Malfatti', 'O barulho dela foi com pincéis, e começou em 1917.'],
          ['Tarsila do Amaral', 'Estava em Paris, e pintava.'],
          ['Cecília Meireles', 'Poeta da segunda fase. A sua vez chegou com “Viagem”, em 1939.'],
          ['Rachel de Queiroz', 'Tinha onze anos e estava longe dali. “O Quinze” é de 1930.'],
        ],
      },
      {
        text: [
          'O patrão deixou o caderno aberto: que Viriato conferisse à vontade. A chave ficou na porta, e o relógio andava como o de qualquer cristão. Falava muito, o patrão, e com bons modos. Viriato pôs a borracha no prato de ferro. Em casa, eram trinta quilos. O ponteiro subiu, pensou melhor e parou no vinte e um.',
          source('Trecho escrito para este livro.'),
        ],
        q: 'Como nos romances do Tema 15, não é a natureza que empobrece esse homem. O poder do patrão está',
        right: [
          'na balança',
          'Nove quilos sumiram entre a casa e o ponteiro. Depois disso, o caderno pode ficar aberto.',
        ],
        wrong: [
          ['no caderno', 'Era onde a conta costumava mentir. Este pode ser conferido.'],
          ['na chave', 'Está na porta, ao alcance de todos.'],
          ['no relógio', 'Ele anda direito. Quem pensa melhor é o ponteiro do peso.'],
          ['no silêncio', 'Esse patrão fala muito, e até agrada.'],
        ],
      },
      {
        text: [
          'Na festa dos seus quarenta anos, Rosângela sentiu uma casca de amendoim no dente. Passou a língua, e ela não saiu. Havia trinta pessoas na sala, todas dançando: o marido, os filhos, a irmã que viera de longe. Procurou alguém a quem pudesse dizer: “Estou com uma casca no dente”. Olhou um por um. A música era ótima.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Como nos contos do Tema 16, um nada acende um clarão. Nesse instante, Rosângela percebe que',
        right: [
          'está sozinha',
          'São trinta pessoas, e nenhuma a quem se conte uma casca de amendoim.',
        ],
        wrong: [
          ['envelheceu', 'Os quarenta anos são o motivo da festa. O susto vem do dente.'],
          ['foi enganada', 'O marido dança com todo mundo, e ela não estranha.'],
          ['sente saudade', 'A irmã veio de longe e está ali. Nem a ela dá para dizer.'],
          ['quer ir embora', 'Talvez daqui a pouco. Por enquanto, ela procura alguém para ficar.'],
        ],
      },
      {
        text: [
          callout(
            'Regulamento da piscina',
            'Não corra. Não entre de cabeça. Respeite a profundidade. Saia ao primeiro trovão.',
          ),
          callout(
            'Conselhos a quem se apaixonou',
            'Não corra. Não entre de cabeça. Respeite a profundidade. Saia ao primeiro trovão.',
          ),
          source('Textos inventados. O segundo foi feito com o primeiro.'),
        ],
        q: 'No Tema 17, um texto novo podia ser feito com um velho. O que o segundo faz com o primeiro?',
        right: [
          'Muda o seu assunto',
          'Bastou outro título, e a água virou gente. É uma apropriação.',
        ],
        wrong: [
          ['Zomba das suas regras', 'A gente sorri, e as regras continuam sendo bons conselhos.'],
          ['Repete a sua ideia', 'Repete as palavras, uma por uma. A ideia saiu da piscina.'],
          ['Responde às suas ordens', 'Ninguém discute com elas. Agora são dadas a outra pessoa.'],
          ['Continua a sua história', 'Depois do trovão não acontece mais nada.'],
        ],
      },
      {
        text: [
          '“Hortência, a minha avó diz que o português entrou cá em casa sem bater. Na escola ficava-lhe apertado nos ombros, e a professora mandava encolher a barriga. Então ela abriu-o ao meio, pôs-lhe duas palavras de changana no forro e deu-o à minha mãe, que já corria nele. Serve para o trabalho e para a fronteira. Mas gosto mais de o levar ao domingo.”',
          source('Mensagem de Anifa, escrita para este livro.'),
        ],
        q: 'No Tema 22, a língua chegou de navio. Anifa fala dela como se fosse',
        right: [
          'uma roupa',
          'Aperta, abre-se, ganha forro e passa de mãe para filha. Aos domingos, fica melhor.',
        ],
        wrong: [
          ['uma visita', 'Entrou sem bater, é verdade. Depois disso, alguém a vestiu.'],
          ['uma ferramenta', 'Serve para o trabalho. Ombros e forro pedem outra imagem.'],
          ['uma dívida', 'Recebe-se da avó, e ninguém cobra.'],
          ['uma fronteira', 'Com ela se passa a fronteira. Não é ela que separa.'],
        ],
      },
      {
        text: [
          'A capa diz “Diógenes Maia”, dentista em Santos. O herói é um dente. O inglês é de uma prima dele, e as piadas foram testadas nos netos. Então por que há uma onça em cada página, se o conto não fala de onça nenhuma? A resposta está na folha 2, em letra miúda: doze jovens indígenas do Juruá, cada um com o seu nome e a sua cor.',
          source('Nota de uma bibliotecária, sobre um livro inventado.'),
        ],
        q: 'O Tema 23 perguntava quem fala e de quem se fala. Nesse livro, os jovens do Juruá são os',
        right: [
          'ilustradores',
          'As onças são deles. Contaram outra história por cima da do dente, e assinaram.',
        ],
        wrong: [
          ['autores do conto', 'Esse é o dentista. As palavras são dele.'],
          ['personagens', 'O herói é um dente, e a onça entrou sem ser chamada.'],
          ['tradutores', 'O inglês ficou com a prima.'],
          ['primeiros leitores', 'As piadas foram testadas em Santos, com os netos.'],
        ],
      },
      {
        text: [
          'Espirrou na igreja, aos seis anos, e desde então é o Trovão. Escreve versos de amor baixinhos e os publica como Inocêncio Prata, que é o que está na certidão. Ontem, no lançamento, a fila gritava: “Trovão! Trovão!”. Ele corou, abriu o livro e escreveu: “Com carinho, Inocêncio”.',
          source('Perfil inventado.'),
        ],
        q: 'O Tema 24 separou vários tipos de nome. “Trovão” é',
        right: ['um apelido', 'Foi a igreja que lhe deu. Nenhum verso leva essa assinatura.'],
        wrong: [
          ['um pseudônimo', 'Seria, se ele publicasse como Trovão.'],
          ['um heterônimo', 'Teria obra e estilo próprios. Este só tem um espirro.'],
          ['um ortônimo', 'É o caso de Inocêncio Prata, o nome verdadeiro.'],
          ['um personagem', 'Ninguém o inventou para uma história. É gente, e com nariz sensível.'],
        ],
      },
      {
        text: [
          '**Tereza:** Terminei *O farol de sal*. Chorei tanto que molhei o final.',
          '**Diógenes:** Ela apaga a luz na página 9. Já sabia que ele não vinha.',
          '**Marieta:** Não sabia nada. Leiam a 10, ela põe dois pratos!',
          '**Sérgio:** Belinha, você dorme no ônibus e acorda em cada curva. Os capítulos têm o tamanho de uma curva.',
          '**Anselma:** O meu tem até dedicatória: “Para quem tem paciência”.',
          source('Conversa e livro inventados.'),
        ],
        q: 'Na roda do Tema 18, discutia-se uma página. No clube do Tema 25, escolhia-se um livro para alguém. Quem faz a segunda coisa?',
        right: [
          'Sérgio',
          'Ele juntou um ponto do livro a um ponto de Belinha. As curvas fazem o resto.',
        ],
        wrong: [
          ['Tereza', 'Conta o que o livro fez com ela. Não diz a quem mais serviria.'],
          ['Diógenes', 'Interpreta a página 9. Está na roda.'],
          ['Marieta', 'Manda ler a página 10, como prova contra Diógenes.'],
          ['Anselma', 'A dedicatória combina com muita gente, e ela não aponta ninguém.'],
        ],
      },
      {
        text: [
          verse(
            'Meu pai largou a enxada às cinco.',
            'Minha tia veio do ramal',
            'com o vestido numa sacola.',
            'Às nove, tiramos da sala',
            'a mesa, a cômoda, a avó.',
            'A avó voltou girando.',
            'Meia-noite. No sereno,',
            'o sofá e trinta sapatos.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Esse poema da oficina do Tema 19 vai para a antologia do Tema 26. Em que parte ele entra?',
        right: [
          'A festa',
          'Sala vazia, vestido guardado até a hora, sapatos lá fora. Ninguém disse “baile”, e ouve-se a sanfona.',
        ],
        wrong: [
          ['A casa', 'Ela está inteira no poema, pelo avesso. Foi esvaziada para alguma coisa.'],
          ['A estrada', 'A tia fez a dela no segundo verso e já chegou.'],
          ['O trabalho', 'Larga-se a enxada no primeiro verso.'],
          ['A despedida', 'A avó só foi até o quintal, e voltou antes da cômoda.'],
        ],
      },
      {
        text: [
          'Abigail, minha filha, você jura que quem narra o naufrágio é o capitão. Conhece os nós, cala a data, fala bonito como nos livros de 1900: vá lá. Mas repare. Ele descreve a mesa por baixo e os homens pelas botas. Do jantar, só comenta o peixe. E, quando a água subiu, foi parar no alto do mastro sem usar as mãos. Releia miando. Venâncio.',
          source('Carta de Recife, sobre um conto inventado.'),
        ],
        q: 'Do Tema 11 ao 26, você fez perguntas às páginas. Qual delas Venâncio responde?',
        right: ['Quem fala?', 'Um gato. O capitão, coitado, talvez nem soubesse nadar.'],
        wrong: [
          [
            'De onde fala?',
            'De debaixo da mesa, e isso é pista. Serve para descobrir o dono dos olhos.',
          ],
          ['Com que forma?', 'O jeito de 1900 é lembrado e deixado de lado.'],
          ['Com quem conversa?', 'Os outros livros passam de longe, numa comparação.'],
          ['O que cala?', 'Cala a data, e Venâncio não a procura.'],
        ],
      },
    ],
  },
});
