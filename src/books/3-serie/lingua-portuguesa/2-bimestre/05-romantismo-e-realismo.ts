/*
 * Builds one textbook topic in Portuguese on nineteenth-century Brazilian literature and exports
 * it as the module's default value. The content is a single object literal whose nested helper
 * calls run first, when the module loads, so their results are already in place when the outer
 * call receives the object. The reading sets up the terms and the authors, and the short quiz, the
 * open questions and the final quiz then draw on them. Nothing is kept in module variables, so the
 * links between the parts exist only in the wording and in the repeated id.
 */
import { callout, heading, list, quiz, source, table, topic, verse } from '#book/write.ts';

/**
 * The final quiz has ten questions, each with one right and four wrong answers, and its key has
 * ten letters from A to E, two of each. Add, drop or move a question and the key must change too:
 * its first letter, D, stands beside the question about the chief. Explanations name answers by
 * content, never by letter, so they hold in any order. Some need exact wording elsewhere: the mini
 * quiz offers the table's four labels, and the two Lavínia versions must match up to the added
 * speech, since three wrong answers rest on what both share.
 */
export default topic({
  id: 's05',
  title: 'Do Romantismo ao Naturalismo, por outra porta',
  skills: ['EM13LP48'],

  reading: [
    'Retrato de família, de uns cento e cinquenta anos atrás. Conte as cabeças: nove, com a do bebê. Agora conte as mãos. São dezenove.',
    'A que sobra sai de trás da cortina e segura o bebê, que não parava quieto. Este retrato é inventado, mas muitos foram feitos assim. O fotógrafo precisava daquela mão. Do rosto, não.',

    heading('A foto que você já viu'),
    'A literatura do século XIX também costuma posar em fila:',
    list(
      '**Primeira geração romântica**: saudade da pátria e **indianismo**, com o indígena em papel de cavaleiro.',
      '**Segunda geração**: tédio, luar e amores que não chegam a conversar.',
      '**Terceira geração**: o **condoreirismo**, que grita contra a escravidão.',
      '**Realismo**: um **narrador não confiável** se defende, e a defesa o entrega.',
      '**Naturalismo**: pelo **determinismo**, a raça, o meio e a época decidiriam quem cada um é. Era um erro, e suas teorias raciais serviram de desculpa para muita injustiça.',
    ),
    'Nessa fila se fala muito de indígenas, de escravizados e de pobres. Quantos deles falam?',

    heading('Susana, e o navio por dentro'),
    '*Úrsula*, de Maria Firmina dos Reis, saiu em 1859. A autora, uma mulher negra, era professora no Maranhão. Num dos capítulos, o jovem Túlio corre a contar à velha Susana que está livre. Ela conhece a palavra: foi livre na África, e tinha marido e uma filha pequena. Certa manhã, deixou a menina com a avó e foi colher milho. Nunca mais a viu. Depois vieram as cordas, o porão, trinta dias de mar.',
    'Em *O navio negreiro*, de 1868, Castro Alves pede asas a uma ave para ver o convés do alto. Nove anos antes, Susana já contava o porão.',

    heading('O bode e o médico'),
    'Também em 1859, Luiz Gama publicou *Primeiras trovas burlescas*. Vendido pelo pai aos dez anos, aprendera a ler aos dezessete. Na época, xingavam negros de “bode”. No seu poema mais famoso, ele aceita o bicho e sai distribuindo chifres a condes, deputados e bispos. O riso que acusa é a **sátira**, e esta mirava quem escondia a avó africana atrás do brasão. Nos tribunais, Gama libertou centenas de pessoas.',
    'Machado de Assis riu da ciência. Em *O alienista* (1881–82), o doutor Simão Bacamarte interna quem lhe parece estranho. Quando a maior parte da vila está trancada, conclui que a teoria era ao contrário: solta todos e prende os equilibrados. No fim, sobra no hospício um único paciente. É o médico.',

    heading('Quatro jeitos de contar Doralice'),
    'Doralice vende cocada numa ladeira. Veja o que cada frase faz com ela:',
    table(
      ['Como se conta', 'O que ela vira'],
      ['“Ó flor da ladeira, que adoças o Império!”', '**Heroína**: brilha e não abre a boca.'],
      ['“Ai dela! Quem lhe enxugará o rosto?”', '**Vítima**: choram em seu lugar.'],
      ['“Neta de doceiras, só podia dar em doce.”', '**Caso**: prova uma lei e nada escolhe.'],
      [
        '“São noventa degraus. No trigésimo, já sei quem vai pedir fiado.”',
        '**Testemunha**: sabe o que ninguém mais sabe.',
      ],
    ),
    source('Frases escritas para este livro.'),
    'A cocada é a mesma. Só na última linha ficamos sabendo dos degraus.',
    callout(
      'Conte as mãos',
      'Abra um livro de História numa página com gravura. Quem aparece sem nome? Escreva a frase que essa pessoa diria ao desenhista.',
    ),
  ],

  activities: [
    quiz('mini-s05', {
      title: 'Mini quiz: no que ela foi transformada?',
      questions: [
        {
          text: [
            'Ó brava Iracy, filha da seca! Tu não pedes nada, e por isso pedimos nós: quem há de pagar o teu pranto?',
            source('Frase escrita para este livro.'),
          ],
          q: 'Esse modo de contar transforma Iracy sobretudo em',
          right: [
            'vítima',
            'Outros choram e pedem por ela. O “brava” da abertura parece anunciar uma heroína, mas a frase termina no pranto.',
          ],
          wrong: [['heroína'], ['caso'], ['testemunha']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha alguém que passa ao fundo de uma história conhecida e conte a mesma cena em seis linhas, com a voz dessa pessoa.',
      hint: 'No conto do sapatinho de cristal, alguém varreu a escadaria na manhã seguinte. Essa pessoa sabe coisas que o príncipe não sabe: quantos degraus são, o que mais ficou caído ali. Comece pelo que só a sua personagem viu. O herói ainda parece o mesmo?',
    },
    {
      ask: 'Escreva uma sátira de quatro linhas sobre uma mania de quem quer parecer importante. Mire a mania, e não um colega.',
      hint: 'Para rir de quem fala difícil, daria para pôr um homem na chuva anunciando “uma precipitação”, enquanto a roupa dele se molha no varal. A graça está na distância entre a pose e a meia encharcada. Que pose você escolheu? O que a desmancharia?',
    },
  ],

  quiz: {
    id: 'quiz-s05',
    label: 'Do Romantismo ao Naturalismo',
    key: 'DEAEDCABCB',
    questions: [
      {
        text: [
          verse(
            'Que alto era o chefe na praia!',
            'Na lança, o sol se acendia.',
            'Ofertou sombra e pousada',
            'À vela que aparecia.',
            '',
            'Volta a lua, e a praia é a mesma.',
            'Da aldeia, ficou o chão.',
            'O chefe conta os seus filhos',
            'Nos dedos de uma só mão.',
          ),
          source('Poema escrito para este livro, à maneira indianista.'),
        ],
        q: 'Ao contar a história do chefe, o poema acaba por fazer dele',
        right: [
          'uma vítima da conquista',
          'Quem chegou na vela recebeu abrigo. Depois disso, a aldeia é só chão, e os filhos cabem numa mão.',
        ],
        wrong: [
          [
            'um enfeite da paisagem',
            'A primeira estrofe o ilumina como a um quadro. A segunda apaga a luz.',
          ],
          [
            'um antepassado da nação',
            'Era o papel que o indianismo mais gostava de lhe dar, mas o poema não chega ao país de hoje.',
          ],
          ['um modelo de coragem', 'A lança brilha, e ninguém a usa. O gesto dele foi hospedar.'],
          ['um mestre do poeta', 'O poeta o admira de longe. Os dois não trocam uma palavra.'],
        ],
      },
      {
        text: [
          'Fiz por Olívia o que nenhum primo faria. Dei-lhe o quarto dos fundos, que é fresco, e pendurei nele o meu retrato a óleo, para que não se sentisse só. Dizem que chorou no dia da mudança. De gratidão, é claro. Gastei mais do que devia e não me arrependo: na missa, três pessoas me olharam. Quatro, se contarmos o padre.',
          source('Trecho escrito para este livro, à maneira realista.'),
        ],
        q: 'Ao contar o que fez por Olívia, esse narrador não confiável deixa escapar a própria',
        right: [
          'vaidade',
          'O presente para a prima é o retrato dele, e a recompensa são os olhares na missa.',
        ],
        wrong: [
          ['avareza', 'O quarto dos fundos sugere economia, mas ele gastou, e gostou que vissem.'],
          [
            'inveja',
            'Ele se compara aos outros primos e se acha o melhor. Não quer o que é deles.',
          ],
          ['covardia', 'Nada ali lhe dá medo, nem o choro de Olívia.'],
          [
            'culpa',
            '“Não me arrependo” poderia disfarçá-la. Só que ele conta os olhares com gosto.',
          ],
        ],
      },
      {
        text: [
          'Pérsio, filho de tipógrafo, chegara à rua do Poço assobiando, com a tinta do chumbo ainda nos dedos. Era julho. Em setembro, já não assobiava. No quarto não entrava sol, as paredes suavam, o teto baixo dobrava os homens, e um silêncio de mofo lhes subia pela garganta. Antes dele, três inquilinos tinham emudecido ali.',
          source('Trecho escrito para este livro, à maneira naturalista.'),
        ],
        q: 'Nesse trecho determinista, Pérsio é contado como um produto',
        right: [
          'da casa em que mora',
          'O quarto age sobre todos do mesmo modo, e os três inquilinos servem de prova para a “lei”.',
        ],
        wrong: [
          [
            'da família de que veio',
            'O pai tipógrafo é citado de passagem, e não explica o silêncio.',
          ],
          ['do trabalho que faz', 'Ele chegou com a tinta nos dedos, e assobiando.'],
          ['da época em que nasceu', 'O texto dá dois meses do ano, e nenhum século.'],
          ['do clima da região', 'As paredes suam, é verdade, mas as daquele quarto.'],
        ],
      },
      {
        text: [
          verse(
            'Anteontem era o Conrado,',
            'Com seu balcão e seu sal.',
            'Mandou à Corte um trocado,',
            'Voltou barão do Quintal.',
            '',
            'Já diz “bonjour” ao cachorro,',
            'Já reza em latim, e mal.',
            'A avó, que desceu do morro,',
            'Diz que saiu caro o tal.',
          ),
          source('Versos escritos para este livro, à maneira das sátiras do século XIX.'),
        ],
        q: 'O alvo principal dessa sátira são as pessoas que',
        right: [
          'compram um título de nobreza',
          'O dinheiro vai à Corte, e volta um barão. Até a avó só comenta o preço.',
        ],
        wrong: [
          [
            'imitam a moda estrangeira',
            'O “bonjour” vem depois, como enfeite do barão recém-chegado.',
          ],
          ['fingem saber latim', 'Ele reza mal, e isso rende um verso. O poema trata do título.'],
          [
            'escondem a família pobre',
            'Seria um bom alvo, e Luiz Gama o usou. Esta avó, porém, entra pela porta da frente.',
          ],
          [
            'enriquecem atrás do balcão',
            'Vender sal não é o ridículo da história. Ridículo é o que ele fez com o troco.',
          ],
        ],
      },
      {
        text: [
          '“Choras por um lenço, menina? Senta. Eu tive um pátio. De manhã, minha mãe pilava o milho, e pelo som eu sabia se vinha visita. O homem que me trouxe para cá usava um anel no polegar. A tua avó me deve quarenta anos de bolo. Deixa isso. No pátio havia uma árvore, e debaixo dela a terra era fria até o meio-dia. Ainda sei o lugar de cada pedra.”',
          source('Fala de uma personagem escravizada, escrita para este livro.'),
        ],
        q: 'Ao tomar a palavra, a narradora quer, antes de tudo,',
        right: [
          'recordar o que perdeu',
          'Ela volta sempre ao pátio. Quem só era vista na cozinha tem, de repente, uma terra e uma infância.',
        ],
        wrong: [
          [
            'acusar quem a prendeu',
            'O homem do anel aparece numa frase. Logo depois, ela volta à árvore.',
          ],
          [
            'consolar quem a escuta',
            'O “senta” soa como consolo, e serve para começar a história.',
          ],
          ['cobrar o que lhe devem', 'Ela lembra a dívida e a larga: “Deixa isso.”'],
          [
            'zombar de quem manda',
            'Há uma ponta de ironia nos quarenta anos de bolo. O resto do tom é outro.',
          ],
        ],
      },
      {
        text: [
          'Em Vila Serena, o doutor Vanderlei estudava o soluço. Possuía um aparelho de cobre para medi-lo, e media bem. Em oito anos, encheu trinta cadernos: soluço de noiva, soluço de sacristão, soluço em dó maior. Academias da Europa lhe escreviam. Dona Magnólia, que estava no caderno dois, ainda vinha toda segunda e, entre um tranco e outro, perguntava se já podia beber água.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Assim como “O alienista”, esse texto ri de um cientista. A ciência do doutor Vanderlei',
        right: [
          'coleciona casos e não cura ninguém',
          'São trinta cadernos, e dona Magnólia continua soluçando. Para o doutor, ela é a página de um caderno.',
        ],
        wrong: [
          [
            'muda a regra quando o resultado incomoda',
            'Foi o que fez Simão Bacamarte. Vanderlei mede do mesmo jeito há oito anos.',
          ],
          [
            'chama de doença o que é só costume',
            'Bacamarte fazia isso com a vila. Aqui, o soluço é soluço mesmo.',
          ],
          [
            'acredita mais no aparelho do que no olho',
            'O aparelho existe e “media bem”. O problema é o que se faz depois da medida.',
          ],
          [
            'examina todos, menos quem examina',
            'Não se sabe se o doutor soluça. A piada está na fila de segunda-feira.',
          ],
        ],
      },
      {
        q: 'Em 1881, havia romancistas que tomavam emprestadas as certezas da ciência. Quem, nesse ano, começou a publicar uma história que ria delas?',
        right: [
          'Machado de Assis',
          'É “O alienista”, em que o médico troca de teoria e termina como o único internado.',
        ],
        wrong: [
          [
            'Aluísio Azevedo',
            'Ele estava do outro lado da conversa: levou o determinismo para os romances.',
          ],
          ['Luiz Gama', 'Também fazia rir, mas à custa dos falsos fidalgos, e desde 1859.'],
          ['Castro Alves', 'Seu assunto era a liberdade, e ele morreu em 1871.'],
          ['Maria Firmina dos Reis', 'O romance dela é de 1859 e dá a palavra aos escravizados.'],
        ],
      },
      {
        text: [
          '**Primeira versão:** Lavínia, que viera moça de Oeiras, passou a noite no vestido da patroa, com medo de perder o emprego. Errava sempre as mangas.',
          '**Segunda versão:** Lavínia, que viera moça de Oeiras, passou a noite no vestido da patroa, com medo de perder o emprego. Errava sempre as mangas. “Braço para cima”, disse de manhã, e a patroa obedeceu.',
          source('Trechos escritos para este livro.'),
        ],
        q: 'O que a personagem ganhou na segunda versão?',
        right: [
          'Uma fala',
          'São três palavras, e por um instante quem manda é ela. É a mesma porta que Susana abre em “Úrsula”.',
        ],
        wrong: [
          ['Um nome', 'Ela já era Lavínia na primeira.'],
          ['Um passado', 'A vinda de Oeiras está nas duas.'],
          ['Um motivo', 'O medo de perder o emprego já explicava a noite em claro.'],
          ['Um defeito', 'As mangas continuam erradas, nem mais nem menos.'],
        ],
      },
      {
        text: [
          '**Nova série!** Um jovem guerreiro da mata jura lealdade à moça do castelo. Nunca errou uma flecha nem um verbo. Suspira ao luar, atravessa um temporal de braços abertos e discursa sobre a honra. O povo dele aparece no segundo episódio, ao fundo, carregando frutas.',
          source('Sinopse inventada para este livro.'),
        ],
        q: 'Essa série conta o seu herói à maneira',
        right: [
          'do indianismo',
          'O indígena ganha modos de cavaleiro europeu, e o povo de verdade vira cenário.',
        ],
        wrong: [
          [
            'da segunda geração romântica',
            'O suspiro ao luar vem de lá. Mas este herói não foge do mundo: serve a ele.',
          ],
          [
            'do condoreirismo',
            'Ele discursa, e o condor também. Falta a causa, que era acabar com a escravidão.',
          ],
          ['do Realismo', 'Um realista perguntaria o que o rapaz ganha com tanta lealdade.'],
          ['do Naturalismo', 'Aí a mata mandaria nele. Este aqui manda até no temporal.'],
        ],
      },
      {
        text: [
          'Fugiu domingo, da rua do Sol, o escravo Josué, de trinta anos, alto. Tem calos nas pontas dos dedos da mão esquerda, e só nessa, e uma mancha escura debaixo do queixo. Anda como quem conta os passos, de quatro em quatro. Costuma parar diante de portas onde haja festa. Quem o levar a seu dono será gratificado.',
          source('Anúncio escrito para este livro, à maneira dos jornais do século XIX.'),
        ],
        q: 'O anúncio trata um homem como coisa perdida. Sem querer, revela que ele é',
        right: [
          'músico',
          'As cordas da rabeca calejam uma das mãos, e a madeira marca o queixo. Quatro é o compasso.',
        ],
        wrong: [
          ['dançarino', 'Os passos contados e as festas apontam para lá. Os dedos, não.'],
          ['sapateiro', 'A agulha e o martelo deixariam calos nas duas mãos.'],
          ['vendedor', 'Ele para diante das portas, mas escolhe aquelas em que há festa.'],
          ['pedreiro', 'Pedra e cal não marcam só as pontas dos dedos, nem o queixo.'],
        ],
      },
    ],
  },
});
