/*
 * Assembles lesson t14 from data alone: the nested calls run first, and their results fill the
 * object that `topic` receives for the default export. The reading defines each term in bold
 * before the activities and the quiz ask for it, and the lesson continues t13 by treating free
 * verse as already known. Strings mix Portuguese prose with asterisk markup, double for key terms
 * and dates, single for titles of books and magazines. The quiz keeps its own id, `qzT14`,
 * separate from the `t14` that the topic and its activity helpers share.
 */
import { callout, heading, source, table, topic, verse } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * Quiz explanations quote their source text closely, so both must change together. In the table of
 * letters, Aniceto, Vando and Romana complain about missing rhyme, against one complaint each from
 * Cândida and Ilza; three to one makes rhyme the most common, and altering one row could break the
 * answer. The staircase poem must lose things in order: song, child, rice, then the sentence
 * itself. Rows in `statements` hold a claim, its truth value and an explanation that fits that
 * value, so flipping the boolean means rewriting the text. `reread` names "O que continuou" here
 * and "Verso livre" in t13 by exact heading text.
 */
export default topic({
  id: 't14',
  title: 'Uma pedra de dez versos',
  skills: ['EM13LP48'],

  reading: [
    'Em julho de 1928, a *Revista de Antropofagia* publicou um poema de dez versos. Sete deles davam a mesma notícia: havia uma pedra no caminho.',
    'Choveram cartas e piadas. O autor, um jovem mineiro chamado Carlos Drummond de Andrade, pegou a tesoura. Recortou elogios e insultos, e guardou tudo. Em 1967, quando “No meio do caminho” já era um dos poemas mais conhecidos do país, os recortes viraram livro.',

    heading('Sete vezes pedra'),
    'Quem já teve um problema sabe como é. A pessoa sai de casa, e ele está lá. Volta, e ele abriu a porta. O poema não descreve o obstáculo: põe-no diante do leitor, de novo e de novo. É isso que faz a **repetição**.',

    heading('O que continuou'),
    'Mário de Andrade, da turma de 1922, escrevia cartas a Drummond desde 1924. A segunda fase, de 1930 a 1945, não expulsou a primeira de casa. Mudou os móveis.',
    table(
      ['Da primeira fase', 'O que houve depois'],
      ['o verso livre', 'ficou, e já não assusta'],
      ['a fala de todo dia', 'ficou, e aprendeu a sussurrar'],
      ['o riso', 'ficou, com uma sombra'],
      ['a briga com o soneto', 'acabou: agora se escolhe'],
    ),
    'Em *Alguma poesia* (1930), Drummond ainda brinca. Em *Sentimento do mundo* (1940), há uma guerra, e quem fala só tem duas mãos. Tomar partido no próprio tempo é **engajamento**. Essa voz que diz “eu”, e que pode ser tímida, velha ou até uma porta, é o **eu lírico**. Não a confunda com o funcionário que assina.',
    'Cecília Meireles, em *Viagem* (1939), faz versos curtos, quase cantados, que perguntam pelo que passa e pelo que fica: é **poesia reflexiva**. Vinicius de Moraes abriu a porta ao soneto, que tinha saído pela janela. Quem é livre também pode medir. Escolher a forma pelo que o poema pede, e não para provocar alguém, mostra **maturidade formal**.',
    callout(
      'Uma pedra sua',
      'Escreva um incômodo pequeno em seis palavras. Repita a frase quatro vezes, mudando só a ordem. Ele cresceu ou encolheu?',
    ),
  ],

  activities: [
    reread('t14', ['t14', 'O que continuou'], ['t13', 'Verso livre']),
    statements(
      't14',
      [
        'Um poema pode dizer sete vezes a mesma coisa e ficar maior a cada vez.',
        true,
        'A primeira pedra informa. A sétima já está no sapato do leitor.',
      ],
      [
        'Os poetas de 1930 deixaram de lado o verso livre, que tinha cumprido o seu papel.',
        false,
        'Continuaram a usá-lo todos os dias, sem precisar mostrar a ninguém.',
      ],
      [
        'Quando um poema diz “eu”, é o poeta que está contando a própria vida.',
        false,
        'Quem fala é o eu lírico. Ele pode emprestar coisas do poeta e devolvê-las muito mudadas.',
      ],
      [
        'Drummond publicou um livro feito do que outros tinham dito de um poema seu, até dos insultos.',
        true,
        'Saiu em 1967. Os autores das cartas trabalharam de graça.',
      ],
      [
        'Ao voltar ao soneto, Vinicius de Moraes desfez o que a Semana de 22 tinha conquistado.',
        false,
        'A conquista era poder escolher. Ele escolheu catorze versos.',
      ],
    ),
    pairs(
      't14',
      ['Eu lírico', 'A voz que fala no poema'],
      ['Engajamento', 'Tomar partido no seu tempo'],
      ['Poesia reflexiva', 'Pergunta pelo que passa'],
      ['Maturidade formal', 'Escolher entre medir e soltar'],
    ),
    complete(
      't14',
      ['A voz que diz “eu” num poema é o eu ___.', 'lírico', 'poético'],
      ['Vinicius de Moraes devolveu à moda uma forma de catorze versos, o ___.', 'soneto'],
    ),
  ],

  questions: [
    {
      ask: 'Escolha um objeto por que você passa todos os dias. Escreva seis versos em que ele apareça quatro vezes, sem explicar por quê.',
      hint: 'Aniceto pôs um balde azul no primeiro verso, no segundo, no quarto e no sexto. Ninguém sabia que ele era da goteira, e todos começaram a olhar para o teto. Escreva depressa e, depois, mude uma palavrinha em cada volta: “um balde”, “o balde”, “aquele balde”.',
    },
    {
      ask: 'Um costume que tinha saído de moda voltou, e ninguém é obrigado a segui-lo. É o mesmo costume? Dê um exemplo e explique.',
      hint: 'Antigamente, escrevia-se à mão porque não havia outro jeito. Hoje, Cândida manda uma carta e a pessoa liga, emocionada. O papel é igual. Compare o que cada um podia escolher antes e agora. Depois olhe de novo para o soneto de Vinicius.',
    },
  ],

  quiz: {
    id: 'qzT14',
    label: 'Modernismo: poesia da segunda fase',
    questions: [
      {
        text: [
          verse(
            'Subo a escada com a menina e o arroz, cantando.',
            'Subo a escada com a menina e o arroz.',
            'Subo a escada com o arroz.',
            'Subo a escada.',
            'Subo a',
            'Subo',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Nesse poema, a repetição produz um efeito de',
        right: [
          'cansaço',
          'Primeiro acaba a canção. Depois, o colo, as compras e a própria frase.',
        ],
        wrong: [
          ['teimosia', 'A pessoa continua a subir. Mas o verso conta o que ela vai largando.'],
          ['alegria', 'Ela cantava no primeiro verso, e só nele.'],
          ['pressa', 'Versos curtos às vezes correm. Estes param no meio.'],
          ['saudade', 'Coisas vão sumindo, e ninguém olha para trás.'],
        ],
      },
      {
        text: [
          '**1926**',
          verse('Seu guarda,', 'multa a lua!', 'Tá parada há uma hora', 'em cima da padaria.'),
          '**1941**',
          verse(
            'Partiram os trens, e em cada janela havia um rosto,',
            'e em cada rosto a mesma pergunta.',
            'A estação ficou enorme.',
            'Ficamos nós, com as mãos ainda no ar,',
            'sem saber a quem as tínhamos prometido.',
          ),
          source('Poemas de uma autora inventada.'),
        ],
        q: 'Do primeiro poema para o segundo, o que continuou?',
        right: [
          'O verso livre',
          'Nos dois, cada linha tem o tamanho que quer. Quase todo o resto se mudou.',
        ],
        wrong: [
          ['O humor', 'A multa da lua tem graça. Na estação, ninguém ri.'],
          [
            'A fala da rua',
            '“Tá parada” é da calçada. “As tínhamos prometido” já se sentou para escrever.',
          ],
          ['O assunto', 'A lua saiu de cena. O segundo poema é de quem viu alguém partir.'],
          ['O diálogo', 'Só o guarda recebe um pedido. Na estação, não se fala com ninguém.'],
        ],
      },
      {
        text: [
          'Seu Máximo, segue o segundo livro. Quem fala continua a ser a cozinheira, de mau humor, e o assunto continua a ser a cozinha. As freguesas já encomendaram. Peço só que o senhor compre um papel mais largo. No primeiro, cada linha cabia numa colher. Agora ela fala enquanto mexe o tacho, e o doce leva quarenta minutos.',
          source('Carta de uma poeta ao tipógrafo, inventada.'),
        ],
        q: 'Do primeiro livro para o segundo, o que mudou nos poemas?',
        right: [
          'O tamanho dos versos',
          'Saíram da colher e foram para o tacho. Por isso o papel não chega.',
        ],
        wrong: [
          ['O eu lírico', 'É a mesma cozinheira.'],
          ['O assunto dos poemas', 'O doce é novo, e a cozinha é a de sempre.'],
          ['O tom da conversa', 'Ela continua de mau humor. Com açúcar, mas continua.'],
          ['O público dos livros', 'As freguesas já estão na fila.'],
        ],
      },
      {
        q: 'Entre as duas fases houve também uma longa troca de cartas. Quem, da turma de 1922, escreveu a Drummond por cerca de vinte anos?',
        right: [
          'Mário de Andrade',
          'Começou em 1924, quando Drummond ainda não tinha livro, e só a morte de Mário a interrompeu, em 1945.',
        ],
        wrong: [
          [
            'Oswald de Andrade',
            'Um manifesto dele saiu na mesma revista que a pedra. As cartas eram do outro Andrade.',
          ],
          ['Ronald de Carvalho', 'Emprestou a voz a “Os sapos”, em 1922.'],
          ['Monteiro Lobato', 'Escreveu muitas cartas na vida. Da turma da Semana, ele não era.'],
          ['Vinicius de Moraes', 'É da fase de Drummond. Em 1922, tinha oito anos.'],
        ],
      },
      {
        text: [
          '— Soneto, a esta altura? Seus amigos vão rir.',
          '— Já riram. O Vando apostou que eu não passava do oitavo verso e perdeu uma bicicleta.',
          '— Foi pela aposta, então?',
          '— A bicicleta veio depois. O professor Germano perdeu a vista em março. Às quintas, leio para ele. Verso livre ele escuta com educação. Soneto, ele acompanha com o dedo no braço da cadeira.',
          source('Entrevista inventada.'),
        ],
        q: 'Esse poeta voltou ao soneto para',
        right: [
          'alegrar um mestre',
          'Um dedo que bate no braço da cadeira vale catorze versos medidos.',
        ],
        wrong: [
          ['vencer uma aposta', 'Ele ganhou a bicicleta. O soneto já tinha motivo.'],
          ['provocar os amigos', 'Os amigos riram, e ele os deixa rir.'],
          ['ajudar a memória', 'Soneto se decora bem. Mas ele vai às quintas e lê.'],
          [
            'conter uma tristeza',
            'A notícia é triste. Os versos não são remédio dele, e sim do professor.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Vivo de braços abertos',
            'e não abraço ninguém.',
            'Trazem-me o peixe, a carta, o ouro.',
            'Cedo a quem chega com mais',
            'e me olham como se eu tivesse culpa.',
            'Só tenho sossego',
            'quando os dois lados concordam.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Quem é o eu lírico desse poema?',
        right: [
          'Uma balança',
          'Dois braços, dois pratos e um olhar desconfiado do freguês, sempre que ela desce.',
        ],
        wrong: [
          [
            'Uma ponte',
            'Também liga dois lados e vê passar peixe e carta. Mas não cede a quem traz mais.',
          ],
          ['Uma porta', 'Abre-se para quem chega. Não se importa com o peso.'],
          ['Uma moeda', 'Tem dois lados e conhece o ouro. Braços, não.'],
          ['Uma estátua', 'Pode ter os braços abertos. Não os moveria por um peixe.'],
        ],
      },
      {
        text: [
          verse(
            'Mandei gravar o meu nome',
            'na pedra, junto do mar.',
            'Veio a maré, de manhã,',
            'e nem parou para olhar.',
            '',
            'Voltei com letras douradas:',
            'passou um barco, e ninguém.',
            'Amanhã trago uma escada.',
            'Quero que o céu leia bem.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Sob a cantiga, essa poesia reflexiva pensa sobre',
        right: ['a vaidade', 'O mar não olhou, e a resposta foi ouro. O céu que se prepare.'],
        wrong: [
          ['o tempo', 'A maré poderia apagar o nome. Aqui ela faz pior: ignora-o.'],
          [
            'a memória',
            'Quem grava o nome quer ser lembrado. Mas este se aborrece por não ser visto hoje.',
          ],
          ['a solidão', 'Não há ninguém na praia. O poema só sente falta de plateia.'],
          ['a fé', 'O céu aparece no último verso, como leitor.'],
        ],
      },
      {
        text: [
          table(
            ['Quem escreveu', 'O que escreveu'],
            ['Cândida', '“Botão, botão, botão! Já entendi.”'],
            ['Aniceto', '“Meu ouvido ficou à espera do lado de fora.”'],
            ['Ilza', '“Um botão não é assunto de gente grande.”'],
            ['Vando', '“Ele põe botão com calçada. E coração, para que serve?”'],
            ['Romana', '“Li para o papagaio, que só decora o que soa igual. Nada.”'],
          ),
          source('Cartas inventadas sobre um poema inventado.'),
        ],
        q: 'Como Drummond, o autor de “O botão” guardou os insultos. A queixa mais comum é contra',
        right: [
          'a falta de rima',
          'São três: o ouvido que espera, o coração que sobrou e o papagaio mudo.',
        ],
        wrong: [
          ['a repetição', 'É a queixa de Cândida, e é a primeira que se lê.'],
          ['o assunto miúdo', 'Foi o que ofendeu Ilza.'],
          ['a fala vulgar', 'Disso, desta vez, ninguém reclamou.'],
          ['o tamanho', 'Ninguém mediu o poema. Cândida só contou os botões.'],
        ],
      },
      {
        text: [
          verse(
            'Oitenta mortos na guerra. Tempo bom.',
            'Na mesma página vendem um piano.',
            'Alguém mediu a letra',
            'para o piano caber.',
            'Risco “tempo bom” até furar a folha.',
            'Saio com o jornal na mão',
            'e não acho a quem devolver.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Nesse poema engajado, o que move quem fala é sobretudo',
        right: [
          'a revolta',
          'A folha furada é dela. E quem quer devolver um jornal quer devolver o mundo que vem nele.',
        ],
        wrong: [
          ['o medo', 'A guerra está longe. O que está perto é o piano.'],
          ['a culpa', 'Quem mediu a letra foi outro, e é atrás dele que se sai de casa.'],
          ['a curiosidade', 'Ele lê a página inteira, e não quer saber mais nada.'],
          ['a inveja', 'O piano incomoda pelo lugar que ocupa, e não por ser dos outros.'],
        ],
      },
      {
        text: [
          'Um rio atravessa o livro da primeira à última página. Na margem, alguém pergunta o que nele ainda é de ontem, e se quem pergunta também é. Há uma guerra, ao longe, e um amor que desce de canoa e acena. A autora acena de volta e retoma a pergunta. Leia devagar: alguns versos voltam, como a água, um pouco mudados.',
          source('Orelha de um livro inventado.'),
        ],
        q: 'Pela orelha, o livro reúne uma poesia principalmente',
        right: [
          'reflexiva',
          'A guerra e o amor passam. O que fica na margem é a pergunta sobre o que muda.',
        ],
        wrong: [
          ['engajada', 'Para isso, a guerra precisaria chegar mais perto do que “ao longe”.'],
          ['amorosa', 'O amor passa de canoa, e a autora só acena.'],
          ['satírica', 'Ninguém é alvo de riso, nem o rio.'],
          ['épica', 'Contaria os feitos de um herói. Aqui, alguém está sentado, pensando.'],
        ],
      },
    ],
  },
});
