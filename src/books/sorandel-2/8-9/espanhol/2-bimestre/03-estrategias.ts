/*
 * Builds a Portuguese-language lesson on reading Spanish without a dictionary and exports it as
 * one topic value. Everything is data assembled while the module loads: builder calls turn strings
 * and nested arrays into blocks, and the topic call receives them grouped as reading, activities,
 * essay questions and quiz. The groups depend on each other through their wording, because later
 * exercises quote the bicycle-shop notice and reuse the words taught in the reading's tables. A
 * change to the notice or a table therefore has to be followed through the exercises after it. Two
 * local helpers give the sorting game's feedback a uniform shape.
 */
import { callout, figure, heading, list, source, table, topic } from '#book/write.ts';
import { lab, sentence, trueOrFalse } from '../course.ts';
import { board, essay, game, mustHave } from './tasks.ts';

/**
 * Builds the feedback for game items whose answer is 0, the index of the false-friend option. The
 * game's words templates put the same text after both the tick and the cross, so it has to read
 * correctly whether the pupil was right or wrong. Pass why as a finished sentence with its own
 * full stop, since just a space separates it from the bold part, and pass real as a bare meaning.
 * For rato, the arguments "O bicho é *ratón*." and "momento" give the false-friend verdict, then
 * the note on the animal, then "Significado real: momento" in bold.
 */
const falseFriend = (why: string, real: string) =>
  `É um FALSO AMIGO! ${why} **Significado real: ${real}**`;
/**
 * Counterpart for items whose answer is 1, with the same argument rules. Nothing ties the helper
 * to the index, so an item moved from one kind to the other needs both its answer and its helper
 * changed, or the verdict in the feedback will contradict the option marked as correct. Here real
 * is the Portuguese form even when it is spelled like the Spanish word: camisa gives camisa, while
 * abeja gives abelha. Swapping the two entries of the game's options array would likewise reverse
 * the meaning of each answer index.
 */
const cognate = (why: string, real: string) =>
  `É um COGNATO VERDADEIRO! ${why} **Significado real: ${real}**`;

/**
 * The quiz key holds ten letters from A to E for ten questions, each with one right choice and
 * four wrong ones, so adding or removing a question means adjusting the key too. The reading says
 * bicicleta appears three times in the notice, a count that includes the title and the plurals. In
 * each lab sentence the comma-separated extras are words absent from the Portuguese translation;
 * oficina, for instance, tempts the pupil away from escritório. The board's eight pairs repeat
 * meanings from the first table. Quiz passages rule out their wrong choices by detail: the three
 * letters have no title, which excludes prediction from a title.
 */
export default topic({
  id: 't3',
  title: 'Ler sem dicionário',
  skills: ['estrategias', 'lexico'],
  reading: [
    'Josimar vai de Brasiléia a Cobija com o pneu da bicicleta furado. Vê uma placa, *Oficina*, e entra. Lá dentro, só mesas, papéis e uma moça no computador. Na porta ao lado, havia este aviso, que nós inventamos:',
    callout(
      'Taller de bicicletas',
      'Reparamos bicicletas de lunes a sábado. Si su bicicleta está [[inutilizable|sem condição de uso]], la [[desmontamos|desmontamos]] y la revisamos [[rápidamente|rapidamente]]. Deje su nombre y [[apellido|sobrenome]] y espere [[un rato|um momento]].',
    ),
    'Você entendeu quase tudo. Palavras como *bicicleta* e *sábado* têm forma parecida e o mesmo sentido nas duas línguas: são **cognatos**. Outras parecem conhecidas e significam outra coisa: são os **falsos amigos**. Foi um deles que pegou Josimar.',
    table(
      ['Em espanhol', 'Quer dizer'],
      ['[[oficina|escritório]]', 'escritório (a sala)'],
      ['[[taller|oficina]]', 'oficina'],
      ['[[escritorio|escrivaninha]]', 'escrivaninha'],
      ['[[apellido|sobrenome]]', 'sobrenome (apelido é [[apodo|apelido]])'],
      ['[[vaso|copo]]', 'copo'],
      ['[[taza|xícara]]', 'xícara (taça é [[copa|taça]])'],
      ['[[cena|jantar]]', 'jantar'],
      ['[[polvo|pó]]', 'pó'],
      ['[[exquisito|delicioso]]', 'delicioso'],
      ['[[largo|comprido]]', 'comprido (largo é [[ancho|largo]])'],
      ['[[rojo|vermelho]]', 'vermelho (roxo é [[morado|roxo]])'],
      ['[[embarazada|grávida]]', 'grávida'],
    ),
    heading('Desmonte a palavra'),
    'Palavra comprida se conserta como bicicleta: peça por peça. O **prefixo** vem antes da raiz; o **sufixo**, depois.',
    figure('03-pecas.svg', {
      alt: 'A palavra inutilizable em três peças de encaixe: in, que nega; utiliza, a raiz; ble, que pode ser.',
      caption: '“Inutilizable”: que não pode ser utilizado.',
    }),
    table(
      ['Peça', 'O que ela diz'],
      ['in-, im-', 'negação: [[injusto|injusto]]'],
      ['des-', 'ação contrária: [[deshacer|desfazer]]'],
      ['re-', 'de novo: [[releer|reler]]'],
      ['pre-', 'antes: [[prever|prever]]'],
      ['sub-', 'embaixo: [[subsuelo|subsolo]]'],
      ['-ero, -era', 'profissão: [[panadero|padeiro]]'],
      ['-ería', 'loja: [[panadería|padaria]]'],
      ['-ito, -ita', 'pequeno: [[casita|casinha]]'],
      ['-ble', 'que pode ser: [[lavable|lavável]]'],
      ['-mente', 'modo: [[lentamente|lentamente]]'],
    ),
    heading('Ninguém precisa ler tudo'),
    list(
      '**Previsão pelo título**: antes de ler, imagine o assunto.',
      '**Leitura global**: passe os olhos pelo texto todo para ter a ideia geral.',
      '**Busca de um dado**: salte direto ao preço, à data, ao nome. É uma leitura não linear.',
      '**Palavras-chave**: note as que se repetem e carregam o tema. No aviso, *bicicleta* aparece três vezes.',
      '**Dedução pelo contexto**: descubra uma palavra pelas vizinhas.',
    ),
    'O contexto é também o seu alarme. Se a tradução ficou absurda, como alguém bebendo água num vaso, desconfie: há um falso amigo por perto.',
  ],
  activities: [
    lab(
      't3',
      sentence(
        'Mi madre trabaja en una oficina.',
        'Minha mãe trabalha em um escritório.',
        'oficina, uma, madrinha',
        [
          'Falso amigo',
          'oficina = escritório',
          'Quem conserta motores trabalha num taller.',
          'la oficina del director',
          'el taller mecánico',
        ],
      ),
      sentence(
        'La cena de ayer estaba exquisita.',
        'O jantar de ontem estava delicioso.',
        'cena, esquisito, hoje',
        [
          'Falso amigo',
          'exquisita = deliciosa',
          'É um grande elogio. Para esquisito, diga raro.',
          'un postre exquisito',
          'un ruido raro',
        ],
      ),
      sentence(
        'Quiero un vaso de jugo de naranja.',
        'Quero um copo de suco de laranja.',
        'vaso, jogo, limão',
        [
          'Falso amigo',
          'vaso = copo',
          'As flores ficam no florero, e jogo é juego.',
          'un vaso de agua',
          'una taza de té',
        ],
      ),
      sentence(
        'Escribe tu nombre y tu apellido.',
        'Escreva seu nome e seu sobrenome.',
        'apelido, número, Leia',
        [
          'Falso amigo',
          'apellido = sobrenome',
          'Em formulários, é o nome de família.',
          'Mi apellido es Silva.',
          'Mi apodo es Dudu.',
        ],
      ),
      sentence(
        'La música es importante para mi familia.',
        'A música é importante para minha família.',
        'era, sua, impossível',
        [
          'Cognatos',
          'familia = família',
          'Forma e sentido coincidem. Só o acento muda.',
          'historia = história',
          'farmacia = farmácia',
        ],
      ),
      sentence(
        'Es imposible deshacer este nudo.',
        'É impossível desfazer este nó.',
        'possível, refazer, nu',
        [
          'Prefixos',
          'deshacer = desfazer',
          'Im- nega, e des- inverte a ação de hacer.',
          'desatar = desamarrar',
          'incapaz = incapaz',
        ],
      ),
      sentence(
        'El hijo del zapatero abrió una zapatería.',
        'O filho do sapateiro abriu uma sapataria.',
        'sapato, fechou, padeiro',
        [
          'Sufixos',
          '-ero e -ería',
          'Da mesma raiz saem a pessoa e a loja.',
          'carnicero, carnicería',
          'librero, librería',
        ],
      ),
      sentence(
        'El camión rojo levantó mucho polvo.',
        'O caminhão vermelho levantou muito pó.',
        'roxo, polvo, caminho',
        [
          'Falso amigo',
          'polvo = pó',
          'O bicho de oito braços é o pulpo.',
          'leche en polvo',
          'un lápiz rojo',
        ],
      ),
    ),
    board(3, '🔍', {
      oficina: 'escritório',
      apellido: 'sobrenome',
      vaso: 'copo',
      taza: 'xícara',
      exquisito: 'delicioso',
      rojo: 'vermelho',
      polvo: 'pó',
      embarazada: 'grávida',
    }),
    trueOrFalse('t3', 'Não.', [
      [
        '“Hospital” é um cognato: tem o mesmo sentido nas duas línguas.',
        true,
        'Até a escrita é igual.',
      ],
      [
        'Um “camino largo” é um caminho em que cabem muitos carros lado a lado.',
        false,
        'É um caminho comprido. O outro seria *ancho*.',
      ],
      [
        'Uma palavra que volta várias vezes costuma indicar o tema.',
        true,
        'É assim que se acham as palavras-chave.',
      ],
      [
        'Em “desconectar”, o prefixo indica que a ação se repete.',
        false,
        '*Des-* inverte. Quem repete é *re-*.',
      ],
      [
        'Pelo sufixo, “frutería” é um lugar de comércio.',
        true,
        'É a loja em que o *frutero* trabalha.',
      ],
      [
        'Para achar um preço num anúncio, lê-se cada linha, na ordem.',
        false,
        'Basta saltar para os números.',
      ],
    ]),
    game('falso-amigo', '', {
      title: '🚨 Falso amigo ou cognato?',
      instruction: 'A palavra significa o que parece?',
      pause: 2400,
      options: ['🚨 É Falso Amigo', '✅ É Cognato Real'],
      words: { right: '✅ {why}', wrong: '❌ {why}' },
      items: [
        {
          text: '**cena**',
          hint: 'Parece “cena”.',
          answer: 0,
          why: falseFriend('A do teatro é *escena*.', 'jantar'),
        },
        {
          text: '**biblioteca**',
          hint: 'Parece “biblioteca”.',
          answer: 1,
          why: cognate('Lá também se emprestam livros.', 'biblioteca'),
        },
        {
          text: '**taller**',
          hint: 'Parece “talher”.',
          answer: 0,
          why: falseFriend('Garfo e faca são *cubiertos*.', 'oficina'),
        },
        {
          text: '**camisa**',
          hint: 'Parece “camisa”.',
          answer: 1,
          why: cognate('Só o som do s muda.', 'camisa'),
        },
        {
          text: '**rato**',
          hint: 'Parece “rato”.',
          answer: 0,
          why: falseFriend('O bicho é *ratón*.', 'momento'),
        },
        {
          text: '**abeja**',
          hint: 'Parece “abelha”.',
          answer: 1,
          why: cognate('Nosso lh muitas vezes vira j.', 'abelha'),
        },
      ],
    }),
  ],
  questions: [
    essay(
      'O engano de Josimar',
      'Explique por que Josimar entrou na porta errada e como ele poderia ter percebido o engano antes.',
      'Mínimo 4 linhas',
      'Releia as duas placas.',
      [
        mustHave,
        'O que ele entendeu.',
        'O que a placa dizia.',
        'O nome desse tipo de palavra.',
        'Uma pista do contexto.',
      ],
    ),
    essay(
      'Caça aos cognatos',
      'Copie o aviso “Taller de bicicletas”. Sublinhe uma vez os cognatos e duas vezes os falsos amigos.',
      'Texto com palavras sublinhadas',
      'O título também conta.',
      [
        'Como fazer:',
        'Copie com os acentos.',
        'Marque o que parece português.',
        'Teste cada sentido na frase.',
        'Confira na tabela do tópico.',
      ],
    ),
    essay(
      'Uma confusão na fronteira',
      'Invente uma cena engraçada em que um falso amigo causa um mal-entendido entre uma brasileira e um boliviano.',
      'Mínimo 5 linhas',
      'Um almoço em família rende boas confusões.',
      ['Escolha uma destas palavras:', '*exquisito*', '*embarazada*', '*apellido*', '*polvo*'],
    ),
    essay(
      'Palavras peça por peça',
      'Desmonte “imperdonable”, “reabrir” e “pescadería”. Diga o que cada peça significa e arrisque a tradução.',
      'Mínimo 4 linhas',
      'Tampe o começo e o fim com os dedos e veja o que sobra.',
      [
        'Para cada palavra:',
        'Ache a raiz.',
        'Veja se há prefixo.',
        'Veja se há sufixo.',
        'Junte os sentidos.',
      ],
    ),
    essay(
      'Três palavras-chave',
      'Volte à lenda “El guardián del monte”, do tópico 2. Escolha três palavras-chave e justifique cada uma.',
      'Mínimo 4 linhas',
      'Sem quais palavras a história deixaria de existir?',
      [
        mustHave,
        'As três palavras, em espanhol.',
        'O motivo de cada escolha.',
        'O tema do texto em uma frase.',
      ],
    ),
    essay(
      'Conselhos a quem vai ler',
      'Um colega diz: “Não leio espanhol porque não sei todas as palavras”. Responda a ele com três estratégias.',
      'Mínimo 5 linhas',
      'Lembre o que você mesmo fez para entender o aviso da oficina.',
      [
        mustHave,
        'Algo a fazer antes de ler.',
        'Algo a fazer diante de palavra nova.',
        'Um cuidado com as aparências.',
      ],
    ),
  ],
  quiz: {
    id: 'quizT3',
    label: 'Estratégias de leitura',
    key: 'BEADEADCBC',
    questions: [
      {
        q: 'Antes de ler uma linha sequer da reportagem “El río se seca”, Rosa já imagina que o assunto é a falta de chuva. Que estratégia usou?',
        right: ['Previsão pelo título', 'O nome do texto bastou para ela criar uma expectativa.'],
        wrong: [
          ['Dedução pelo contexto', 'Essa serve para descobrir uma palavra pelas vizinhas.'],
          ['Busca de um dado', 'Ela não procurava data, preço ou nome.'],
          ['Divisão em prefixo e raiz', 'Nenhuma palavra foi desmontada.'],
          ['Busca de palavras-chave', 'Para ver o que se repete, teria de ler o texto.'],
        ],
      },
      {
        q: 'Em Cobija, você quer comprar uma mesa de estudo com gavetas. O que pede na loja?',
        right: ['Un escritorio', 'É a escrivaninha.'],
        wrong: [
          ['Una oficina', 'Você estaria pedindo uma sala de trabalho inteira.'],
          ['Un taller', 'Esse é o lugar dos consertos.'],
          ['Una copa', 'Viria uma taça.'],
          ['Una librería', 'É a loja que vende livros.'],
        ],
      },
      {
        q: 'A receita manda “precalentar el horno”. O que o prefixo acrescenta ao verbo “calentar”, aquecer?',
        right: ['A ideia de antes', 'O forno é aquecido antes de receber a massa.'],
        wrong: [
          ['A ideia de repetição', 'Aquecer de novo é “recalentar”.'],
          ['A ideia de negação', 'Quem nega é in-, como em “injusto”.'],
          ['A ideia de embaixo', 'Esse é o sentido de sub-.'],
          ['A ideia de inverso', 'Para desfazer uma ação, usa-se des-.'],
        ],
      },
      {
        q: 'Complete com a ajuda dos sufixos: “Al bebé le regalaron un ___ de juguete, del tamaño de una moneda”.',
        right: ['relojito', 'O sufixo -ito mostra que o relógio é pequeno.'],
        wrong: [
          ['relojero', 'Com -ero, temos o homem que conserta relógios.'],
          ['relojera', 'É a mulher que tem essa profissão.'],
          ['relojería', 'O sufixo -ería nomeia a loja.'],
          ['relojes', 'É só o plural, e não combina com “un”.'],
        ],
      },
      {
        text: [
          'En mi clase hay tres Tadeos, así que nadie me llama por mi nombre. Para mis amigos soy Pulga, porque salto mucho. Mi padre firma Rojas, igual que mi abuelo, y yo también. Nací en Sucre y vivo en la calle Herrera.',
          source('Apresentação escrita para este livro.'),
        ],
        q: 'O rapaz vai preencher uma ficha em espanhol. O que ele escreve no campo “Apellido”?',
        right: ['Rojas', '“Apellido” é o sobrenome, que passa de pai para filho.'],
        wrong: [
          ['Pulga', 'Esse é o apelido, em espanhol “apodo”. O falso amigo o levaria a errar.'],
          ['Tadeo', 'Vai no campo “Nombre”.'],
          ['Sucre', 'É a cidade em que ele nasceu.'],
          ['Herrera', 'Parece sobrenome, mas no texto é a rua.'],
        ],
      },
      {
        q: 'Você quer um vestido roxo e comprido. Como pede na loja?',
        right: ['Morado y largo', '“Morado” é roxo, e “largo” é comprido.'],
        wrong: [
          ['Rojo y largo', 'O comprimento está certo, mas ele viria vermelho.'],
          ['Morado y ancho', 'A cor está certa, mas “ancho” fala da largura.'],
          ['Rojo y ancho', 'Você levaria um vestido vermelho e folgado.'],
          ['Rojo y corto', 'Esse é vermelho e curto.'],
        ],
      },
      {
        text: [
          'Celia me dejó tres cartas sin título y un minuto para devolverlas. Pasé la vista por cada una, de arriba abajo. Había palabras nuevas, y las dejé para después; también las fechas. «¿Y bien?», me preguntó. «Una es de amor, otra cuenta un viaje y la última es una [[queja|reclamação]]», le dije.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Que estratégia de leitura usou quem conta a história?',
        right: [
          'Leitura global',
          'Uma passada pelo texto inteiro bastou para a ideia geral de cada carta.',
        ],
        wrong: [
          ['Busca de um dado', 'As datas estavam lá, e ele as deixou para depois.'],
          ['Previsão pelo título', 'As cartas não tinham título.'],
          [
            'Dedução pelo contexto',
            'Seria o caminho para as palavras novas, se ele tivesse parado nelas.',
          ],
          ['Análise dos sufixos', 'Ele não desmontou palavra nenhuma.'],
        ],
      },
      {
        text: [
          '—Deje el vaso en la oficina y espere un rato —le dijo el cocinero a Luana, que es brasileña—. Después de la cena le doy una taza de té.',
          'Luana dejó el vaso, volvió a la cocina, subió los pies a la silla y preguntó:',
          '—¿[[Muerde|Morde]]?',
          source('Cena escrita para este livro.'),
        ],
        q: 'Que palavra do cozinheiro Luana entendeu mal?',
        right: ['Rato', 'Ele pediu que esperasse um momento. Ela ficou à espera do bicho.'],
        wrong: [
          ['Vaso', 'É outro falso amigo, mas ela levou o copo certo.'],
          ['Oficina', 'Quer dizer escritório, e ela soube aonde ir.'],
          ['Cena', 'É o jantar. Os pés na cadeira não têm a ver com ele.'],
          ['Taza', 'É a xícara, que ainda nem apareceu.'],
        ],
      },
      {
        text: [
          'A las dos el mercado cierra, y entonces llegan los alumnos. Ponen los cuadernos sobre las cajas de pescado. La maestra escribe en la pared. Si llueve, nadie falta a clase: el techo del mercado es bueno. A las seis, los alumnos barren el suelo, guardan los cuadernos y se van.',
          source('Reportagem escrita para este livro.'),
        ],
        q: 'Pelas palavras-chave, qual é o tema do texto?',
        right: [
          'O ensino',
          '“Alumnos” e “cuadernos” voltam, e “maestra” e “clase” são da mesma família.',
        ],
        wrong: [
          ['O comércio', '“Mercado” também se repete, mas ali só empresta o lugar: está fechado.'],
          ['A pesca', 'Do peixe, só aparecem as caixas, que viraram mesas.'],
          ['A chuva', 'Ela entra uma vez, para falar do teto.'],
          ['A limpeza', 'Varrer é só o fim da tarde.'],
        ],
      },
      {
        q: 'Na cheia, a outra margem fica tão longe que mal se vê. Complete o que você diz a uma amiga boliviana: “¡Qué ___ está el río!”.',
        right: ['ancho', 'A distância entre as margens é a largura, e largo se diz “ancho”.'],
        wrong: [
          ['largo', 'Falso amigo: mede o comprimento, da nascente à foz.'],
          ['exquisito', 'É elogio para comida gostosa.'],
          ['rojo', 'Você diria que a água está vermelha.'],
          ['morado', 'Quer dizer roxo.'],
        ],
      },
    ],
  },
});
