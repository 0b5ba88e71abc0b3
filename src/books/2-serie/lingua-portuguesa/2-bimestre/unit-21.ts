/*
 * Builds one unit of a Portuguese textbook as a plain data object: curiosities, practice
 * activities and a quiz around three imported topics. The topic modules supply the lessons, while
 * the activities and quiz here draw on them together, so an answer may lean on a story told in a
 * topic, such as the two plates or the foreman's pencil. Calls to statements, complete, source and
 * verse run once, while the module loads, and their results sit in the exported object beside the
 * literal strings. Nothing is mutated here, so the order of array entries is the one consumers
 * receive.
 */
import { source, verse, type Section } from '#book/write.ts';
import realistas from './21-eca-e-machado.ts';
import respostas from './22-textos-que-respondem.ts';
import companhia from './23-ler-em-companhia.ts';
import { complete, statements } from './pieces.ts';

/**
 * The satisfies check at the end tests the object against Section while keeping its own inferred
 * type. The key t21 is repeated in both activity calls and, prefixed with q, in the quiz, so
 * change them together. Statements are triples of claim, truth value and explanation; complete
 * takes a sentence with a ___ gap and its answer, so the hint "começa com A" must fit
 * "ambiguidade". Each question pairs one right option with four wrong ones, every option carrying
 * its own feedback. Feedback quotes the passage: moving 1931 breaks "quase setenta anos", counted
 * as 2000 − 1931 = 69.
 */
export default {
  id: 't21',
  title: 'Livros que conversam',
  about: 'Dois romancistas, um oceano e uma roda de cadeiras',
  topics: [realistas, respostas, companhia],

  curiosities: [
    'Quando Eça morreu, em 1900, Machado escreveu que era como se os romancistas perdessem “o melhor da família”. E tinham brigado por escrito. 🕊️',
    'Durante sessenta anos, quase toda a crítica acreditou em Bento. Em 1960, a americana Helen Caldwell publicou um livro em defesa de Capitu. ⚖️',
    'Desde 2022, o 19 de abril se chama Dia dos Povos Indígenas. A lei aposentou a palavra de Colombo, que estava ali desde 1943. 📅',
    'Em Cuba, desde 1865, há fábricas em que uma pessoa lê romances em voz alta para as outras, que trabalham. É o livro com mais mãos que existe. 📖',
  ],

  activities: [
    statements(
      't21',
      [
        '“O crime do padre Amaro” levou ao romance português um Realismo que tinha nascido em outro país.',
        true,
        'Ele já andava pela França. Eça o trouxe para Leiria e lhe deu vizinhos.',
      ],
      [
        'Quem fecha “Dom Casmurro” sem saber se Capitu traiu pode ter lido muito bem.',
        true,
        'O romance deixa duas leituras de pé. A dúvida é dele, e não falta de atenção sua.',
      ],
      [
        'Para que dois textos conversem, o mais novo precisa dizer a qual deles está respondendo.',
        false,
        'Isso é a intertextualidade explícita. Na implícita, quem apresenta um ao outro é o leitor.',
      ],
      [
        'Numa roda de leitura, o silêncio depois de uma pergunta mostra que o texto era difícil demais.',
        false,
        'Pode mostrar que a pergunta era boa. No caso dos dois pratos, foi dele que saiu a melhor.',
      ],
      [
        'Uma carta pode mudar de sentido sem que se troque nela uma única palavra.',
        true,
        'Basta saber quem segurava o lápis. No barracão, era o gerente.',
      ],
    ),
    complete(
      't21',
      [
        '“Dom Casmurro” mantém duas leituras de pé e não escolhe entre elas. Esse efeito se chama ___ e começa com A.',
        'ambiguidade',
      ],
      [
        'Cada um lê em casa, e todos se encontram num dia marcado para conversar: é um ___ de leitura.',
        'clube',
      ],
    ),
  ],

  quiz: {
    id: 'qt21',
    label: 'Eça, Machado e intertextualidade',
    questions: [
      {
        text: [
          'Minha prima Violeta era a alegria da casa e, digo-o com pena, tinha a mão leve. Vi-a guardar na bolsa uma colher de prata do avô. Foi num domingo de chuva, às quatro, e o vestido tinha um laço azul. Eu estava atrás da cortina, por acaso. Não lhe quero mal. Contei o caso ao avô por amor à verdade, na véspera do testamento. A casa, que ia ser de nós dois, é muito fresca no verão.',
          source('Trecho escrito para este livro, à maneira de Machado.'),
        ],
        q: 'Com Eça, desconfiamos da cidade; em “Dom Casmurro”, de quem conta. Aqui, a acusação é suspeita porque o narrador',
        right: [
          'tira proveito dela',
          'Na véspera do testamento, uma colher valeu uma casa inteira. E Violeta, como Capitu, não tem a palavra.',
        ],
        wrong: [
          [
            'cai em contradição',
            '“A alegria da casa” e “a mão leve” parecem brigar. Uma pessoa pode ser as duas coisas.',
          ],
          ['não estava presente', 'Estava, atrás da cortina. O “por acaso” é que custa a engolir.'],
          [
            'adivinha pensamentos',
            'É a mania de Bento com Capitu. Este conta o que diz ter visto, e não o que ela pensava.',
          ],
          ['esqueceu parte do caso', 'Ele se lembra da hora, da chuva e do laço do vestido.'],
        ],
      },
      {
        text: [
          'No incêndio da rua Nova, a viscondessa abriu os salões aos vizinhos. Tinha um coração imenso, e mandou servir sopa. Que sopa! Era transparente como a alma dela: no fundo de cada prato via-se, inteirinho, o brasão da família. Trinta pessoas se aqueceram com o vapor. A um menino que pediu mais, ela ofereceu, comovida, um conselho sobre a gula.',
          source('Trecho escrito para este livro, à moda realista.'),
        ],
        q: 'A ironia do narrador denuncia, na viscondessa,',
        right: [
          'a avareza',
          'Se o brasão aparece através da sopa, é que a sopa era água. O coração imenso economizou no feijão.',
        ],
        wrong: [
          ['a vaidade', 'O brasão no prato é vaidoso. O narrador o usa como régua: vê-se o fundo.'],
          ['a gula', 'Quem leva a fama é o menino, e ele estava com fome.'],
          ['a preguiça', 'Ela manda servir e não serve. Naquele mundo, isso nem se notava.'],
          ['a inveja', 'Ela é quem tem mais ali. Falta alguém a quem invejar.'],
        ],
      },
      {
        text: [
          verse(
            'Reunião, reuniãozinha,',
            'vamos todos reunir.',
            'Vamos dar a meia-volta,',
            'volta e meia, decidir.',
            '',
            'O prazo que tu me deste',
            'era ontem e acabou.',
            'O café que tu fizeste',
            'era pouco e esfriou.',
          ),
          source('Versos de um escritório, escritos para este livro.'),
        ],
        q: 'Esses versos retomam uma cantiga de roda por meio de',
        right: [
          'uma paródia',
          'A melodia cabe inteira, a letra mudou, e o riso vai para as reuniões que dão voltas.',
        ],
        wrong: [
          [
            'uma alusão',
            'Seria uma referência de passagem. Aqui a cantiga foi reformada do chão ao teto.',
          ],
          ['uma epígrafe', 'Viria antes de outro texto, sozinha. Estes versos já são o texto.'],
          [
            'uma citação',
            'Sobram pedaços iguais, como a meia-volta. Citar seria trazê-los tal e qual, com a origem.',
          ],
          [
            'um pastiche',
            'O pastiche também imita o jeito de um texto. Faltaria a ele a alfinetada no chefe.',
          ],
        ],
      },
      {
        text: [
          'Dona Guiomar, deixe a xícara onde está. Na minha terra, café assim se toma em duas vezes: a primeira pelo cheiro, a segunda pela saudade. O trem das cinco eu já perdi, de tanto assoprar. A conta está embaixo do pires. Volto na quinta para a outra metade. Fria também serve. *Aldo*',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Todo texto responde a uma voz. Que pergunta Aldo ouviu antes que Guiomar a fizesse?',
        right: [
          '“O senhor não gostou do café?”',
          'Ele deixou metade na xícara, imaginou a cara dela e escreveu. O diálogo começou sem ninguém falar.',
        ],
        wrong: [
          [
            '“O senhor de onde é?”',
            'A terra dele aparece como explicação para a xícara, e continua sem nome.',
          ],
          [
            '“O senhor perdeu o trem?”',
            'Perdeu, e conta isso para provar que assoprou com carinho.',
          ],
          [
            '“O senhor esqueceu a conta?”',
            'Ele a pagou. Avisar onde está o dinheiro ocupa uma linha do bilhete.',
          ],
          [
            '“O senhor volta outro dia?”',
            'Volta na quinta. É a maior das provas, e não o que estava em dúvida.',
          ],
        ],
      },
      {
        text: [
          'O conto terminava com a mulher na plataforma e o trem parado. “Ela embarca. Está escrito”, disse Baltazar. Não estava. A professora Lívia fechou o livro, com o dedo dentro. “E vocês? Se o trem fosse hoje, o que poriam na mala?” Yara levaria o travesseiro. Baltazar, a avó. Rogério, que nunca abria a boca, continuou sem abri-la, mas olhou pela janela.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Com a pergunta sobre a mala, a professora quis',
        right: [
          'ligar o texto à vida da turma',
          'Para entender quem está na plataforma, cada um fez a própria mala. Agora a viagem é de todos.',
        ],
        wrong: [
          [
            'apontar uma pista',
            'Seria perguntar pela mala da mulher e mandar a turma de volta à página. O livro ficou fechado.',
          ],
          ['corrigir uma leitura', 'Baltazar merecia. Ela o deixou embarcar, e com a avó.'],
          [
            'dar a palavra a quem se calava',
            'Rogério teve a ocasião, como todos. Ninguém o chamou.',
          ],
          ['acalmar uma discussão', 'Faltou a discussão: só Baltazar tinha dado um palpite.'],
        ],
      },
      {
        text: [
          'Sílvio tirou o último lugar no concurso da Alfândega. Tinha, porém, letra redonda e madrinha. Entre dois pastéis, a madrinha falou ao cônego. O cônego falou ao ministro. O ministro espirrou, e entendeu-se que sim. A mãe chorou: sempre dissera que o menino iria longe. A rua toda foi à janela vê-lo passar, e ele foi até a esquina. Na repartição, já havia sete afilhados para três cadeiras.',
          source('Trecho escrito para este livro, à maneira de Eça.'),
        ],
        q: 'Como nos romances de Eça, o caso de uma pessoa serve para criticar a sociedade. O alvo do trecho é',
        right: [
          'o favor nos empregos',
          'O concurso valeu menos do que dois pastéis. As sete cadeiras disputadas mostram que Sílvio não é exceção.',
        ],
        wrong: [
          [
            'a vigilância dos vizinhos',
            'A rua está na janela, como em tantas vilas. Ela assiste, e quem nomeia é o espirro.',
          ],
          [
            'o orgulho das famílias',
            'A mãe chora de orgulho, e o narrador sorri com ela. Não foi ela que fez a fila de afilhados.',
          ],
          [
            'a riqueza do clero',
            'O cônego é um degrau da escada. Dele só se sabe que gosta de pastel.',
          ],
          [
            'o atraso do ensino',
            'O último lugar faria pensar na escola. O trecho se interessa pelo que veio depois.',
          ],
        ],
      },
      {
        text: [
          'Somos onze. Em maio, o romance foi *A moça da balsa*. Baltazar o leu na balsa. Zélia, no posto, entre dois curativos. Eu, na cama, com lanterna. Na última quinta-feira pusemos as cadeiras em círculo, Regina disse em voz alta a sua página preferida, houve bolo, e alguém chorou no capítulo errado. Quem não tinha acabado tapou os ouvidos durante o fim.',
          source('Carta escrita para este livro. O romance é inventado.'),
        ],
        q: 'A carta descreve um encontro de',
        right: [
          'um clube de leitura',
          'Leram durante o mês, cada um no seu canto, e se juntaram num dia marcado.',
        ],
        wrong: [
          [
            'uma roda de leitura',
            'As cadeiras estão em roda, e uma página é lida em voz alta. Mas o romance foi lido antes, e longe dali.',
          ],
          [
            'um sarau',
            'Regina poderia brilhar num. No sarau, cada um traz o seu texto, e ali todos trouxeram o mesmo.',
          ],
          ['uma oficina de escrita', 'Ninguém escreveu nada, fora esta carta.'],
          [
            'um seminário',
            'Também se prepara em casa. Depois alguém explica aos outros, o que costuma diminuir o bolo.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Dize, flor desta janela,',
            'por que choras ao luar:',
            'é de amor que não te chega?',
            'É de alguém que foi ao mar?',
          ),
          'Senhor poeta, recebi a pergunta. Não é de amor, não é do mar, e não vou lhe dar uma terceira resposta para pôr no lugar. Saí da janela. Pode apagar o luar. *Petrônia*',
          source('Versos, como se fossem de 1860, e resposta escritos para este livro.'),
        ],
        q: 'O que a resposta de Petrônia faz com o poema?',
        right: ['Recusa', 'Ela não aceita a pergunta, nem a janela, nem o papel de flor.'],
        wrong: [
          ['Honra', 'O “senhor poeta” é cortês. A cortesia só o acompanha até a porta.'],
          [
            'Corrige',
            'Corrigir seria dar a resposta certa: “É resfriado”. Ela avisa que não vai dar nenhuma.',
          ],
          ['Imita', 'Quem imitasse responderia em versos, e ao luar.'],
          [
            'Atualiza',
            'Bastaria trocar a janela pela tela do telefone, e a moça continuaria chorando.',
          ],
        ],
      },
      {
        text: [
          'Em vinte anos, vendi três exemplares de *O farol de Inês*, um deles a mim mesmo. Em maio, uma moça de Londrina chorou diante da câmera durante vinte segundos, com ele no colo. Em junho, chegaram noventa pedidos. O autor, que tem 84 anos, telefonou para saber se era golpe. Agora entram aqui e perguntam: “É o do choro?”. É, e ele tem outras 299 páginas.',
          source('Carta de um livreiro, escrita para este livro. O romance é inventado.'),
        ],
        q: 'Pelo que conta o livreiro, a comunidade de leitores na rede de vídeos serviu para',
        right: [
          'reviver um livro esquecido',
          'De três exemplares em vinte anos a noventa num mês. Até o autor desconfiou.',
        ],
        wrong: [
          [
            'aproximar autor e leitores',
            'Ele telefonou para a livraria. Com os noventa, ainda não falou.',
          ],
          [
            'aprofundar a leitura',
            'Uma parte dos noventa talvez chegue lá. Por enquanto, é “o do choro”.',
          ],
          [
            'reunir leitores da cidade',
            'Os pedidos vêm de toda parte. Cada um compra o seu e vai embora.',
          ],
          ['revelar um autor jovem', 'Este estreou na fama aos 84, e nessas redes isso é raro.'],
        ],
      },
      {
        text: [
          'Num jornal de 1931, achei este elogio: “*O perfume da honra* é o maior romance do século”. Assinava-o Rogério Pimentel, o crítico mais temido de uma cidade com duas livrarias. O romancista fabricava sabonetes. Dentro do exemplar da biblioteca havia um bilhete de Rogério para ele: “Chegaram as doze caixas. As de lavanda ficaram com a minha sogra”.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Que dado do contexto de produção muda a leitura do elogio?',
        right: [
          'O interesse do crítico',
          'Doze caixas de sabonete perfumam qualquer romance. As palavras do elogio são as mesmas, e já não cheiram igual.',
        ],
        wrong: [
          [
            'A data do jornal',
            'Em 1931, faltavam quase setenta anos para o século acabar. É engraçado, e não explica o entusiasmo.',
          ],
          [
            'O tamanho da cidade',
            'Com duas livrarias, ser o mais temido é fácil. Isso diminui o crítico, mas não o compra.',
          ],
          [
            'O ofício do romancista',
            'Fabricante de sabonetes pode escrever bem. O problema é para onde foram os sabonetes.',
          ],
          ['O público da época', 'Sobre o que se lia e se apreciava ali, o relato não diz nada.'],
        ],
      },
    ],
  },
} satisfies Section;
