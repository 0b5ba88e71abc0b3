/*
 * Builds one Portuguese lesson on retelling, mocking, borrowing and digesting other people's
 * texts, and hands it as a single object literal to `topic`, whose result is the default export.
 * The module holds no logic of its own: the helper calls inside the literal run once, when the
 * module is first loaded, and their results sit in the arrays beside plain strings. The reading
 * sets out the terms, the activities drill them, the open questions ask for writing, and the quiz
 * applies them to new texts. Later parts lean on the reading's wording, so a change there has to
 * be followed downwards.
 */
import { callout, figure, heading, source, steps, table, topic, verse } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The `reread` pairs repeat heading texts exactly, so renaming 'O cozinheiro de 1925' means
 * editing both places; the `t12` pair depends on another topic. Each `statements` entry holds
 * claim, truth value and explanation, and each quiz item has one `right` and four `wrong` pairs of
 * answer and reason. Reasons rest on details of the passage: 1931 to 2024 gives “noventa e três
 * anos”, so changing either year breaks that sentence. The ACHADO poem must differ from its notice
 * by “ainda” alone, and the urubu verses must keep ten syllables without rhyming, or their right
 * answers stop being true.
 */
export default topic({
  id: 't17',
  title: 'Comer o texto dos outros',
  skills: ['EM13LP50'],

  reading: [
    '**Poema de papel velho.** Rende uma porção. Não precisa de fogo.',
    steps(
      'Pegue um texto que ninguém lê por gosto: um aviso, uma bula, uma ata.',
      'Corte uma frase. Não troque nenhuma palavra.',
      'Quebre-a em versos.',
      'Sirva com outro título.',
    ),
    figure('17-tesoura.svg', {
      alt: 'Em cima, um aviso num papel pregado: A chave do ginásio se encontra com o senhor Bartolomeu. Embaixo, depois de uma tesoura, as mesmas palavras em três versos, com o título Namoro: A chave do ginásio, se encontra, com o senhor Bartolomeu.',
      caption: 'As palavras são as do aviso. Onde a história mudou?',
    }),

    heading('O cozinheiro de 1925'),
    'Lembra-se da carta de Caminha? Oswald de Andrade passou-lhe a tesoura. A carta conta que, na praia, um certo Diogo Dias dançou com os indígenas e deu um salto acrobático. Em *Pau-Brasil*, a cena virou três versos curtos, quase todos com palavras da carta. Por cima, Oswald pôs um título: “primeiro chá”. De repente, 1500 parecia uma tarde de visitas elegantes.',
    'Usar à vista de todos um pedaço alheio, para que ele diga outra coisa, é fazer uma **apropriação**. Não é plágio: o nome de Caminha está na página.',

    heading('Paródia e paráfrase'),
    'Você já conhece as duas. Em “Os sapos”, do Tema 13, Bandeira parodiou os parnasianos. Falta pôr à mesa a terceira:',
    table(
      ['“Quem tem boca vai a Roma”', 'O que houve com ele'],
      ['Perguntando, chega-se longe.', '**Paráfrase**: repetiu-se a ideia.'],
      ['Quem tem boca fala até de Roma.', '**Paródia**: zombou-se dele.'],
      ['Quem tem remo vai à boca do Moa.', '**Antropofagia**: foi digerido, e nasceu aqui.'],
    ),
    'A última palavra é do mesmo Oswald. No *Manifesto antropófago*, de maio de 1928, ele propôs devorar a cultura que vinha de fora: ficar com a força dela e fazer corpo próprio. A frase mais famosa mastiga a dúvida de Hamlet, o príncipe de Shakespeare: “Tupi or not tupi”.',
    callout(
      'Prove antes de servir',
      'Corte uma frase de um aviso da escola. Experimente três títulos: um nome de gente, um lugar, uma festa. Com qual deles o aviso esqueceu de onde veio?',
    ),
  ],

  activities: [
    reread(
      't17',
      ['t17', 'O cozinheiro de 1925'],
      ['t17', 'Paródia e paráfrase'],
      ['t12', 'Antes da vaia'],
    ),
    statements(
      't17',
      [
        'Se um texto faz rir de outro, já não precisa dele para nada.',
        false,
        'Sem o antigo por perto, ninguém entende do que está rindo.',
      ],
      [
        'Um aviso pode virar poema com todas as palavras no mesmo lugar.',
        true,
        'Bastam a quebra dos versos e um título. Bartolomeu que o diga.',
      ],
      [
        'Para devorar um texto, no sentido de Oswald, é preciso desprezá-lo.',
        false,
        'Come-se o que tem força. Ninguém se daria ao trabalho de digerir Hamlet se ele fosse fraco.',
      ],
      [
        'O mesmo trecho, com outro título, pode mudar de século.',
        true,
        'Foi o que aconteceu a Diogo Dias, que saltou na praia e caiu numa sala de visitas.',
      ],
      [
        'A paráfrase pode ser fiel ao texto antigo sem repetir nenhuma palavra dele.',
        true,
        'Ela é fiel à ideia. As palavras são de quem reconta.',
      ],
    ),
    pairs(
      't17',
      ['Paráfrase', 'A ideia fica, as palavras saem'],
      ['Paródia', 'A forma fica, com riso dentro'],
      ['Apropriação', 'Um pedaço alheio, à vista de todos'],
      ['Antropofagia', 'Devorar e fazer corpo próprio'],
    ),
    complete(
      't17',
      ['Quem repete com outras palavras o que um texto disse faz uma ___.', 'paráfrase'],
      ['“Tupi or not tupi” devora uma fala do príncipe ___.', 'Hamlet'],
    ),
  ],

  questions: [
    {
      ask: 'Escolha um provérbio e faça três textos com ele: um que repita, um que zombe e um que o traga para morar na sua rua.',
      hint: 'Diva pegou “Água mole em pedra dura tanto bate até que fura”. Repetir foi fácil. Para zombar, ela mandou a conta do encanador. Para trazê-lo para casa, perguntou o que ali bate sem parar: era a porta da vizinha. Comece por essa pergunta. O que a sua rua tem que o provérbio não conhecia?',
    },
    {
      ask: 'Que comida, dança ou palavra de fora mudou tanto na sua cidade que a avó dela não a reconheceria?',
      hint: 'O futebol desembarcou no Brasil com regras em inglês, e “corner” virou “escanteio”. O que ficou igual? O que se trocou? Quem trocou, e por quê? Faça duas colunas para o seu caso. Se a primeira estiver vazia, talvez seja outra coisa. Se a segunda estiver vazia, ainda é visita.',
    },
  ],

  quiz: {
    id: 'qzT17',
    label: 'Antropofagia, paródia e paráfrase',
    questions: [
      {
        text: [
          '**Almanaque, 1931:** “A moça que se demora ao portão depois das nove apanha sereno e má fama.”',
          '**Mensagem, 2024:** “Amiga, papo na calçada até tarde dá gripe e dá fofoca. Depois não diz que eu não avisei kkkk”',
          source('Textos inventados.'),
        ],
        q: 'O que a mensagem faz com a frase do almanaque?',
        right: [
          'Repete a ideia',
          'Sereno é gripe, má fama é fofoca. Noventa e três anos depois, o conselho é o mesmo.',
        ],
        wrong: [
          ['Zomba dela', 'O riso do fim é de amiga. O conselho vale.'],
          ['Discorda dela', 'Para isso, a calçada teria de fazer bem a alguém.'],
          ['Continua a história', 'A moça do portão não ganha um dia a mais.'],
          ['Copia as palavras', 'Quase nenhuma passou de um texto para o outro.'],
        ],
      },
      {
        text: [
          'Senhores passageiros, bem-vindos ao ônibus das seis. Os assentos são flutuantes, quando chove. Em caso de queda de pressão, a janela não abre. Mantenham a mesinha travada, se alguém a encontrar. O tempo previsto de viagem é um mistério até para a tripulação.',
          source('Texto escrito para este livro.'),
        ],
        q: 'Com os avisos que se ouvem nos aviões, esse texto fez uma',
        right: [
          'paródia',
          'A voz é a da comissária. O que ela anuncia ri do ônibus, e um pouco dela também.',
        ],
        wrong: [
          [
            'paráfrase',
            'Ela diria o mesmo que o aviso, com outras palavras e um avião de verdade.',
          ],
          ['apropriação', 'Nenhum pedaço foi cortado de um aviso real. Imitou-se o jeito.'],
          ['epígrafe', 'É a frase alheia que se põe na entrada de um livro.'],
          ['citação', 'Faltam as aspas e alguém que tenha dito isso a bordo.'],
        ],
      },
      {
        text: [
          verse(
            'Cisne de neve, em lago de cristal,',
            'Curvas o colo em régia majestade',
            'E segues, mudo, eterno e triunfal,',
            'Sem que te toque o pó da humanidade.',
          ),
          verse(
            'Bom dia, urubu velho do mercado.',
            'Você também tem fome antes das oito?',
            'Espere. Minha tia está limpando',
            'o peixe, e o que sobrar é para nós.',
          ),
          source('Poemas escritos para este livro.'),
        ],
        q: 'O segundo poema parodia o primeiro, que é parnasiano. O que conserva dele?',
        right: [
          'A medida',
          'São dez sílabas em cada verso, no lago e no mercado. Como em “Os sapos”, zomba-se da régua sem largá-la.',
        ],
        wrong: [
          ['A rima', 'Cristal pedia triunfal. “Oito” ficou sem par, e não se queixa.'],
          ['O tom', 'Ao cisne se fazem reverências. Ao urubu se pergunta se já comeu.'],
          ['O vocabulário', 'Ninguém é “régio” antes do café, e o urubu menos ainda.'],
          ['O desfecho', 'O cisne acaba longe de todos. O urubu ganhou companhia.'],
        ],
      },
      {
        text: [
          'No festival de Cruzeiro do Sul, cinco pessoas subiram ao palco com a mesma canção inglesa. Edite cantou-a igual ao disco. Normando ficou com a guitarra, trocou a chuva de Londres pelo temporal do Juruá e deu o refrão à sanfona. Carmela traduziu a letra, verso por verso. Vilson explicou por que não ia cantar música de fora. Diva imitou o cantor, com um pregador no nariz.',
          source('Notícia inventada.'),
        ],
        q: 'Quem fez com a canção o que Oswald de Andrade chamaria de antropofagia?',
        right: ['Normando', 'Guardou a força da guitarra e fez outro corpo em volta dela.'],
        wrong: [
          ['Edite', 'Engoliu inteira. A canção saiu como entrou.'],
          ['Carmela', 'Mudou a língua e deixou a chuva em Londres.'],
          ['Vilson', 'Não provou. Oswald recomendava o contrário.'],
          ['Diva', 'Riu do cantor. Da canção, não fez outra.'],
        ],
      },
      {
        text: [
          '**Achado.** Uma aliança de mulher, no balcão da padaria. A dona pode buscá-la até sexta.',
          verse(
            'ACHADO',
            'Uma aliança de mulher',
            'no balcão da padaria.',
            'A dona ainda',
            'pode buscá-la',
            'até sexta.',
          ),
          source('Aviso e poema escritos para este livro.'),
        ],
        q: 'Além de quebrar os versos, o que o poeta acrescentou ao aviso?',
        right: [
          'Uma palavra',
          'Com “ainda”, já não se trata de um objeto perdido. Talvez seja um casamento.',
        ],
        wrong: [
          ['Um título', '“Achado” já estava no aviso.'],
          ['Uma rima', 'Padaria e sexta não se entendem.'],
          ['Uma personagem', 'A dona da aliança veio da padaria, como o balcão.'],
          ['Uma repetição', 'Nada aparece duas vezes. Nem a dona.'],
        ],
      },
      {
        q: 'Em “Pau-Brasil”, de 1925, Oswald de Andrade fez poemas com a carta de Caminha. De que modo?',
        right: [
          'Recortando-a',
          'Tirou pedaços, quebrou-os em versos e lhes deu títulos do seu tempo.',
        ],
        wrong: [
          ['Rimando-a', 'Os modernistas andavam fugindo da rima obrigatória.'],
          ['Traduzindo-a', 'Ela já estava em português, embora de 1500.'],
          ['Resumindo-a', 'Um resumo guarda o principal. Oswald escolheu o que lhe servia.'],
          ['Continuando-a', 'Ele não acrescentou dias à viagem. Mexeu nos que havia.'],
        ],
      },
      {
        text: [
          verse(
            'Vieram de longe.',
            'Apertaram a mão de todos,',
            'até a das crianças.',
            'Prometeram voltar.',
            'Só os vimos de novo',
            'quatro anos depois.',
          ),
          source('Versos cortados do diário inventado de uma aldeia de pescadores.'),
        ],
        q: 'O diário falava de um circo. Com que título o recorte muda de assunto, e cada verso continua a servir?',
        right: ['Eleição', 'A mão, a promessa e os quatro anos. Nem as crianças escapam.'],
        wrong: [
          ['Casamento', 'Os parentes vêm de longe. Os quatro anos é que sobram.'],
          ['Carnaval', 'O bloco também vem, cumprimenta e promete. Só que cumpre, e é todo ano.'],
          ['Dentista', 'Promete-se voltar, de fato. Só que aqui quem promete é a visita.'],
          ['Enchente', 'Ela volta sem prometer, e não cumprimenta ninguém.'],
        ],
      },
      {
        q: 'Ao escrever “Tupi or not tupi”, em 1928, Oswald de Andrade devorou',
        right: [
          'uma fala de teatro',
          'É o “to be or not to be” de Hamlet, mastigado até soar como o nome de um povo.',
        ],
        wrong: [
          ['um verso de hino', 'Soa como palavra de ordem. Mas veio de um palco inglês.'],
          ['um trecho de carta', 'O da carta é Caminha, três anos antes.'],
          ['um artigo de lei', 'Nenhuma lei hesita tanto.'],
          ['um título de jornal', 'Saiu numa revista, e não nasceu nela.'],
        ],
      },
      {
        text: [
          table(
            ['Onde', 'Antes', 'Depois'],
            ['Cartaz', 'Procura-se cão manso.', 'Procura-se dono manso.'],
            ['Brinde', 'À saúde dos noivos!', 'À saúde de quem cozinhou!'],
            ['Cantiga', 'Dorme, menino.', 'Menino, deixa a mãe dormir.'],
            ['Lápide', 'Aqui jaz um justo.', 'Aqui jaz, e acha justo.'],
            ['Placa', 'É proibido pisar na grama.', 'Gente, o caminho é pelo cimento.'],
          ),
          source('Frases inventadas.'),
        ],
        q: 'Em qual desses casos houve uma paráfrase?',
        right: ['Na placa', 'Mudaram as palavras e o humor. A grama continua a salvo.'],
        wrong: [
          ['No cartaz', 'Trocou-se uma palavra só, e agora é o cão que escolhe.'],
          ['No brinde', 'O copo é o mesmo. O homenageado saiu da cozinha.'],
          ['Na cantiga', 'Continua a falar de sono, mas do sono de outra pessoa.'],
          ['Na lápide', 'Quase nada mudou na frase, e o elogio virou piada.'],
        ],
      },
      {
        text: [
          '**EMBRULHO DO JURUÁ**',
          'Arroz e macaxeira em folha de bananeira. Vem quadrado, para não rolar da mesa. Acompanham tucupi e dois pauzinhos de taboca. Quem derrubar três vezes ganha uma colher.',
          source('Cardápio inventado.'),
        ],
        q: 'Lenira criou o prato depois de ver um rolinho de sushi num filme. Do original, ela conservou',
        right: [
          'os talheres',
          'São de taboca, e dão o mesmo trabalho. Do filme veio também o arroz.',
        ],
        wrong: [
          ['o nome', 'Ele foi trocado pelo de um rio.'],
          ['o peixe', 'No lugar dele veio a macaxeira.'],
          ['o formato', 'O rolinho rolava, e ela fez um quadrado.'],
          ['o molho', 'O do filme era de soja. Este é tucupi.'],
        ],
      },
    ],
  },
});
