/*
 * Puts together a topic on the 1922 Modern Art Week and exports it by default, moving from the
 * programme of the three nights to what came before, who paid and how fame grew later. Real events
 * fill the reading, while the quiz texts are largely invented letters, posters and speeches, each
 * labelled as such by its source line. Those labels keep fiction apart from history, so they must
 * travel with the text they describe. Activities and quiz draw on the reading's facts and
 * vocabulary, which makes a corrected fact there something to follow through the explanations
 * below it.
 */
import { callout, heading, source, table, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The first quiz question has no text, so its answer depends on the reading: the poem's author was
 * absent and someone else read it aloud. The same fact decides a false statement in the
 * activities. In the painting table the answer comes from comparing rows: the critic's year shows
 * 4 visits a day, the museum brings 6, the death 7, the theft 900 and the schoolbooks 950. The
 * jump of 893 belongs to the theft, and the explanations quote the smaller steps of two and one,
 * so changing a number means rewriting them. Extra strings in the completion exercises are
 * synonyms of the first answer.
 */
export default topic({
  id: 't12',
  title: 'Três dias e uma vaia',
  skills: ['EM13LP50'],

  reading: [
    callout(
      'Theatro Municipal de São Paulo, fevereiro de 1922',
      '**Dia 13.** Uma conferência sobre a arte nova. Música de Villa-Lobos.',
      '**Dia 15.** Poemas sem rima. Ao piano, Guiomar Novaes. Na plateia, vaias, miados e quem sabe um galo.',
      '**Dia 17.** Villa-Lobos outra vez, de casaca e, por causa de um pé machucado, de chinelo.',
      '*No saguão, a semana inteira: quadros e esculturas.*',
    ),
    source('Programa resumido para este livro.'),
    'São três noites. Até o circo fica mais tempo. Como foi que elas viraram capítulo?',

    heading('Antes da vaia'),
    'Em dezembro de 1917, Anita Malfatti expôs em São Paulo retratos de rosto amarelo e cabelo verde. O escritor Monteiro Lobato publicou uma crítica furiosa, que ficou conhecida como “Paranoia ou mistificação?”. Compradores devolveram quadros. E jovens que mal se conheciam, como Mário de Andrade e Oswald de Andrade, acharam uma causa em comum.',

    heading('Quem quebrou e quem pagou'),
    'Em 1922, o Brasil festejava cem anos de Independência. O grupo, que tinha também Di Cavalcanti, quis a da arte. Queria uma **ruptura**, um corte com a rima obrigatória e com a pintura que parecia fotografia. Ir à frente do gosto da época é fazer **vanguarda**.',
    'A conta foi para homens ricos, como Paulo Prado, do café. Quem sustenta a arte dos outros é um **mecenas**. Quebrou-se o gosto dos salões com dinheiro dos salões.',
    'Na segunda noite, Ronald de Carvalho leu “Os sapos”, em que Manuel Bandeira caçoa dos **parnasianos**, poetas de régua na mão. A vaia quase engoliu os versos. Bandeira não estava lá. Tarsila do Amaral, também não: morava em Paris.',

    heading('Quem decidiu depois'),
    'A **recepção** de uma obra não termina quando se apagam as luzes. Os jornais mudaram logo de assunto, e a fama da Semana cresceu devagar, em livros, aniversários e provas. Assim se forma um **cânone**, a lista do que uma época manda a seguinte ler.',
    'Nem todos assinaram embaixo. Em 1942, Mário de Andrade fez um balanço duro: o grupo tinha festejado muito e ajudado pouco a melhorar o seu tempo. E Recife, Rio de Janeiro e Belém lembram que também tiveram os seus modernos, com outras datas.',
    'Do barulho, não sobrou gravação. Seria hoje a peça mais disputada do museu.',
  ],

  activities: [
    reread('t12', ['t12', 'Antes da vaia'], ['t12', 'Quem decidiu depois']),
    statements(
      't12',
      [
        'A Semana quis derrubar o gosto dos ricos, e alguns deles pagaram por isso.',
        true,
        'Paulo Prado e outros abriram a carteira. Há quem goste de ser contrariado, numa boa poltrona.',
      ],
      [
        'Manuel Bandeira enfrentou as vaias de pé, enquanto lia “Os sapos”.',
        false,
        'Quem enfrentou foi Ronald de Carvalho. Bandeira mandou o poema e ficou em casa.',
      ],
      [
        'A crítica de Monteiro Lobato a Anita Malfatti separou os jovens artistas de São Paulo.',
        false,
        'Fez o contrário. Poucas coisas juntam tanta gente quanto uma injustiça com endereço.',
      ],
      [
        'Uma obra pode entrar para o cânone pelas mãos de quem nasceu depois dela.',
        true,
        'Professores, editores e leitores continuam a votar. Os vaiados de 1922 ganharam muitos votos assim.',
      ],
      [
        'Vinte anos depois, Mário de Andrade elogiou o grupo por ter lutado contra os males da época.',
        false,
        'Era justamente disso que ele sentia falta, e ele se pôs na lista.',
      ],
    ),
    pairs(
      't12',
      ['Mecenas', 'Paga para que outros criem'],
      ['Vanguarda', 'Anda à frente do gosto'],
      ['Recepção', 'O que o público faz com a obra'],
      ['Cânone', 'A lista que passa adiante'],
    ),
    complete(
      't12',
      [
        'Quem sustenta artistas com o próprio dinheiro é um ___.',
        'mecenas',
        'patrono',
        'patrocinador',
      ],
      [
        'As obras que uma época manda a seguinte ler formam o ___.',
        'cânone',
        'cânon',
        'cânone literário',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Escreva o programa de três noites que tirariam a sua escola do sério, sem ofender ninguém. Que costume cada noite quebra?',
      hint: 'Dorinha pôs o público no palco e os músicos nas cadeiras. Durou dez minutos, e ninguém soube quando bater palmas. Liste primeiro três coisas que se fazem num espetáculo sem pensar: onde se senta, quando se cala, como termina. Cada uma dá uma noite.',
    },
    {
      ask: 'Escolha uma música de que os mais velhos riem hoje. O que precisaria acontecer para que ela fosse estudada daqui a cem anos?',
      hint: 'Durante muito tempo, gente importante achou o samba coisa de desordeiro. Vieram o rádio, os carnavais, os livros. Faça uma fila de mãos: quem guarda, quem toca de novo, quem escreve sobre ela, quem a põe numa prova. Qual dessas mãos costuma falhar?',
    },
  ],

  quiz: {
    id: 'qzT12',
    label: 'A Semana de Arte Moderna',
    questions: [
      {
        q: 'Na segunda noite da Semana, quem emprestou a voz a “Os sapos” e ouviu as vaias?',
        right: [
          'Ronald de Carvalho',
          'O poema era de outro. A vaia, pelo menos a mais próxima, foi para ele.',
        ],
        wrong: [
          ['Manuel Bandeira', 'Escreveu “Os sapos”, e é por isso que a memória o põe no palco.'],
          ['Mário de Andrade', 'Também leu naquela semana, e também foi vaiado. O texto era dele.'],
          [
            'Heitor Villa-Lobos',
            'O barulho que fizeram com ele foi por causa da música e do chinelo.',
          ],
          ['Paulo Prado', 'Ajudou a pagar o palco. Subir nele era outra coisa.'],
        ],
      },
      {
        text: [
          'Senhor redator: paguei a frisa sem um ai. Tolerei o pianista de meias amarelas e um cavalheiro que cacarejava atrás de mim. Disseram que os nossos mestres são múmias; meu avô também é, e gosto dele. Mas o último rapaz acabou um verso em “laranja”. Esperei o seguinte. Esperei o outro. Às três da manhã, acordei minha mulher: “Franja! Por que ele não pôs *franja*?”.',
          source('Carta a um jornal de 1922, inventada.'),
        ],
        q: 'O que quebrou a paciência desse espectador foi',
        right: [
          'a falta de rima',
          'O ouvido dele ficou de pé, a noite toda, à espera de um par para “laranja”.',
        ],
        wrong: [
          ['a roupa dos artistas', 'As meias amarelas entraram na lista do que ele tolerou.'],
          ['o barulho da plateia', 'O galo cantou atrás dele, e ele continuou sentado.'],
          ['o preço da cadeira', 'Pagou “sem um ai”. O ai veio de madrugada.'],
          ['o desprezo pelos mestres', 'Ele responde com o avô e muda de assunto.'],
        ],
      },
      {
        text: [
          'A senhorita Romana esteve em Berlim e trouxe de lá os pincéis e as manias. Quem não copia, aos vinte anos? O seu carteiro de queixo verde é o melhor carteiro que já vi: entrou-me na alma sem bater. Só que as trinta telas da sala têm a data deste mês, e duas ainda mancham a luva. Fruta boa, senhorita, também se deixa no pé.',
          source('Crítica de 1917, inventada.'),
        ],
        q: 'Monteiro Lobato não foi o único crítico severo de 1917. Para este, imaginário, a pintora errou ao',
        right: [
          'expor cedo demais',
          'Tinta fresca e fruta verde: ele quer rever os quadros mais tarde.',
        ],
        wrong: [
          ['imitar os estrangeiros', 'Ele nota a cópia e a perdoa, por conta da idade.'],
          ['deformar as pessoas', 'O carteiro de queixo verde é o que ele mais elogia.'],
          ['escolher gente comum', 'Para ele, um carteiro pode entrar na alma.'],
          ['carregar nas cores', 'O verde no queixo funcionou. O que incomoda é o verde da fruta.'],
        ],
      },
      {
        text: [
          'Meu caro Máximo, segue o dinheiro da orquestra. Minha irmã mandou dizer que não vai, e o jornal, que vai: paciência com os dois. Do seu aluguel falamos à parte. Não me dedique nada. Tenho cinquenta e um anos, uma cadeira na primeira fila e um ouvido que adivinha o fim de todas as valsas desta cidade antes do meio. Perca-me.',
          source('Carta inventada.'),
        ],
        q: 'Com esse concerto, o mecenas quer',
        right: [
          'ouvir uma novidade',
          'Ele está cansado de acertar o fim. “Perca-me” é a encomenda inteira.',
        ],
        wrong: [
          ['socorrer um amigo', 'O aluguel existe e fica para outra conversa.'],
          ['aparecer no jornal', 'O jornal vai, e ele suspira. Nem a dedicatória ele aceita.'],
          ['contrariar a família', 'A irmã não vai. Ele registra, sem festejar.'],
          ['agradar ao público', 'O público gosta de valsas, e é delas que ele quer fugir.'],
        ],
      },
      {
        text: [
          table(
            ['Ano', 'O que houve com o quadro', 'Visitas por dia'],
            ['1923', 'um crítico o chama de doente', '4'],
            ['1951', 'um museu o compra', '6'],
            ['1960', 'morre a pintora', '7'],
            ['1968', 'some por um mês e é devolvido', '900'],
            ['1974', 'entra nos livros de escola', '950'],
          ),
          source('Quadro e números inventados.'),
        ],
        q: 'Quem ou o que mais ajudou a tornar famoso esse quadro?',
        right: [
          'Um ladrão',
          'De sete para novecentas visitas. Foi preciso que ele faltasse para que o procurassem.',
        ],
        wrong: [
          ['Um crítico', 'Xingar às vezes funciona. Este rendeu quatro curiosos.'],
          ['Um museu', 'Deu-lhe parede, e mais dois visitantes.'],
          ['Um enterro', 'A morte valoriza muita obra. A esta trouxe uma pessoa a mais por dia.'],
          ['Um professor', 'A escola o manteve famoso. Quando chegou, ele já era.'],
        ],
      },
      {
        text: [
          '**Concerto de abril.** A orquestra toca no palco, de casaca. Pede-se silêncio. Uma abertura, uma valsa e, para terminar, a sinfonia.',
          '**Concerto de maio.** A orquestra toca no palco, de casaca. Pede-se silêncio. Cada músico tira de um chapéu a peça seguinte. Pode-se começar pelo bis.',
          source('Cartazes inventados.'),
        ],
        q: 'O concerto de maio rompeu com um costume. Qual?',
        right: [
          'A ordem das músicas',
          'O chapéu decide. A sinfonia pode vir antes de o público se sentar.',
        ],
        wrong: [
          ['O traje dos músicos', 'A casaca continua. O chapéu não vai à cabeça.'],
          [
            'O silêncio do público',
            'É pedido nas duas noites, e na segunda deve ser mais difícil.',
          ],
          ['O lugar da orquestra', 'Continua no palco.'],
          ['O tipo de instrumento', 'Nenhum dos cartazes fala deles.'],
        ],
      },
      {
        text: [
          'Senhoras e senhores: há cem anos, um príncipe gritou à beira de um riacho. No ano seguinte, já queríamos ter ópera! Veio de navio um teatro inteiro, igual ao de Paris, com lustre. Ficou de pé em dois meses, e o lustre caiu em três. Há quem chore por ele. Eu trouxe apenas esta semente de carvalho, também de Paris. Convido-os a enterrá-la comigo e a bater palmas no segundo centenário.',
          source('Discurso inventado, com data de 7 de setembro de 1922.'),
        ],
        q: 'No centenário da Independência, a oradora propõe ao país que se liberte',
        right: ['da pressa', 'Contra o teatro de dois meses, ela oferece uma árvore de cem anos.'],
        wrong: [
          [
            'da cópia',
            'O teatro era igual ao de Paris, e a semente também veio de lá. O que mudou foi o prazo.',
          ],
          ['do luxo', 'O lustre caiu porque foi mal pendurado, e não porque brilhava.'],
          ['da saudade', 'Há quem chore pelo lustre, e ela deixa que chorem.'],
          ['da metrópole', 'Disso cuidou o príncipe do riacho, cem anos antes.'],
        ],
      },
      {
        text: [
          'Éramos sete, e o nosso público cabia num bonde. Não me queixo: bonde também anda. Brigamos por causa de uma moldura e fizemos as pazes por causa de um bolo. O que me tira o sono é o professor Aniceto. Ele me ensinou a fazer o azul. Uma noite, subi numa cadeira e o chamei de cadáver. Ele estava na terceira fila. Aplaudiu.',
          source('Depoimento de um pintor velho, inventado.'),
        ],
        q: 'O pintor lamenta que, na juventude, o seu grupo tenha',
        right: [
          'desprezado os mestres',
          'Um deles estava na sala e bateu palmas. É o aplauso que não o deixa dormir.',
        ],
        wrong: [
          [
            'falado para poucos',
            'Isso pesou no balanço de Mário de Andrade. Este aqui se contenta com um bonde.',
          ],
          ['brigado por vaidade', 'A briga da moldura acabou em bolo.'],
          ['copiado os europeus', 'O azul ele aprendeu com Aniceto, e não com a Europa.'],
          ['parado cedo demais', 'Ele não diz quando o grupo acabou.'],
        ],
      },
      {
        text: [
          'Hortência, minha filha, li a sua página sobre 1922. Que a festa foi em São Paulo, deixo passar: Recife não disputa vaia. Que havia fazendeiro pagando, assino. Mas “jogaram o passado no lixo”? Seis anos depois, Mário de Andrade andava por estas bandas de caderno na mão, anotando as toadas que minha avó cantava na cozinha. Ela achou que era fiscal. Venâncio.',
          source('Carta escrita para este livro. A viagem de Mário ao Nordeste é verdadeira.'),
        ],
        q: 'Venâncio discorda da ideia de que os modernistas',
        right: [
          'desprezavam a tradição',
          'Quem joga a tradição no lixo não viaja semanas para anotar uma toada.',
        ],
        wrong: [
          ['dependiam de gente rica', 'Isso ele assina.'],
          [
            'começaram em São Paulo',
            'Ele deixa passar, com a generosidade de quem não quer a vaia.',
          ],
          ['incomodavam o público', 'A vaia é o único ponto em que ninguém da carta tem dúvida.'],
          ['viajavam pelo país', 'A avó dele é testemunha de que viajavam.'],
        ],
      },
      {
        text: [
          'Aqui morou **Verônica Lins**, que não pintava, não tocava e cochilava no teatro. Onze pintores almoçaram nesta cozinha. As telas que ninguém queria, ela comprava, “para tapar a umidade”. Três estão hoje em todos os livros, e numa delas se vê a dona da casa, dormindo.',
          source('Placa inventada.'),
        ],
        q: 'A placa homenageia Verônica pelo seu papel de',
        right: ['mecenas', 'Almoço e compra também sustentam a arte. A umidade era desculpa.'],
        wrong: [
          ['artista', 'A primeira frase diz o que ela não fazia. Ronco não conta como obra.'],
          ['crítica', 'Ela não escreveu sobre os quadros, e nem disse que gostava.'],
          ['modelo', 'Foi pintada uma vez, sem saber. A placa fala dos onze almoços.'],
          ['professora', 'Ninguém aprendeu a pintar com ela. Aprendeu-se, talvez, a cozinhar.'],
        ],
      },
    ],
  },
});
