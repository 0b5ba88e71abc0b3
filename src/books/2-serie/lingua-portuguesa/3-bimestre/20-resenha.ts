/*
 * Builds the lesson on reviewing a book for a particular reader and exports it as one value. Three
 * invented readers complain about the same novel, and the reading uses their complaints to
 * separate juízo from evidência, bring in the audience and set a limit on spoilers. Those terms
 * return in the matching and gap-fill activities, and the ten quiz questions apply them to short
 * invented reviews. Everything is assembled at load time, with the helpers' results nested inside
 * the topic() argument. Normando, Glória and the twelve guests are mentioned again in the
 * activities, so those details must stay consistent with the opening scene.
 */
import { callout, heading, source, steps, table, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The reread titles must keep matching the heading() texts, and t20 recurs in the activity calls
 * and in qzT20. In the first complete() entry, “prova” follows “evidência” because both words fit
 * the gap. Quiz passages and answers must be edited together: in the steps() list the cook who
 * takes guests to a better hotel gives the mystery away, so that sentence has to stay second for
 * “Na segunda” to hold. Túlio refuses to memorise twenty names and accepts an open ending; thirty
 * passengers exceed his limit, while Patrício's book has two men climbing and an unsettled end, so
 * it fits.
 */
export default topic({
  id: 't20',
  title: 'Sem contar o final',
  skills: ['EM13LP46'],

  reading: [
    'Três pessoas devolveram *A pensão do vento* à biblioteca no mesmo dia, e as três de cara fechada.',
    '— Não acontece nada — disse Normando.',
    '— Acontece coisa demais — disse Glória.',
    '— Eu já sabia o final — disse Vilson.',
    'O romance (inventado, como todos os deste tema) passa-se numa noite. Falta luz, e doze hóspedes contam, um por um, por que não podem voltar para casa. Normando queria ação, e ninguém sai da sala. Glória lê aos pedaços, no barco, e misturou os doze. Vilson começa todo livro pela última página.',
    'Nenhum dos três mentiu. Só que cada um descreveu, sem querer, a si mesmo.',

    heading('Para quem serve'),
    'No bimestre passado, você viu que a **resenha** apresenta e avalia. O **juízo** (“é cansativo”) precisa de uma **evidência**, um ponto da obra que o leitor possa conferir (“são doze vozes em cem páginas”). Falta a pergunta mais útil: cansativo para quem?',
    table(
      ['Se o leitor…', '…diga-lhe assim'],
      [
        'lê aos pedaços',
        '“São doze histórias. Pare entre uma e outra, e anote o nome do hóspede.”',
      ],
      ['lê de uma vez', '“É uma noite só. Comece cedo.”'],
      [
        'lê para os outros',
        '“O sapateiro fala em três palavras. A cantora não acha o ponto. Treine as duas.”',
      ],
    ),
    'O livro não mudou. Mudou o **público**, a quem a resenha se dirige. Pensar nele não é agradar. É avisar a pessoa certa, inclusive para que ela fique longe.',

    heading('Até onde contar'),
    'Quem entrega a surpresa dá um **spoiler**. Quem não conta nada também não ajuda. Um bom lugar para buscar evidências é o começo do livro: o leitor vai passar por ali de qualquer jeito.',
    'Em vídeo, quem resenha livros é o **booktuber**. A cara dele já avalia antes da primeira frase. Por isso, convém escutar de olhos fechados e perguntar o que sobrou. Se a editora lhe deu o livro ou pagou o vídeo, ele deve dizer.',
    callout(
      'Uma pessoa na primeira fila',
      'Pense num livro ou filme de que você não gostou. Quem você conhece que iria adorá-lo? Escreva a essa pessoa duas frases, sem mentir em nenhuma.',
    ),
  ],

  activities: [
    reread(
      't20',
      ['t20', 'Para quem serve'],
      ['t20', 'Até onde contar'],
      ['t7', 'Quem responde pelo texto'],
    ),
    statements(
      't20',
      [
        'Uma resenha justa serve do mesmo modo a qualquer leitor.',
        false,
        'Ela é justa com o livro e, ainda assim, fala a alguém. Normando e Glória precisavam de avisos diferentes.',
      ],
      [
        'Quem detestou um livro deve deixar a resenha para quem gostou.',
        false,
        'Um “detestei” com evidência ajuda muito. Há quem o leia e corra para a estante.',
      ],
      [
        'O defeito que afasta um leitor pode ser o que atrai outro.',
        true,
        '“Ninguém sai da sala” foi queixa de Normando. Para quem lê em voz alta, é um convite.',
      ],
      [
        'Dá para provar um juízo sem passar do primeiro capítulo.',
        true,
        'Se a cantora não acha o ponto na página 12, já se pode falar do estilo dela.',
      ],
      [
        'Um booktuber que ganhou o livro da editora pode dar uma opinião honesta.',
        true,
        'Pode, e começa por contar que o ganhou. O resto é com quem escuta.',
      ],
    ),
    pairs(
      't20',
      ['Juízo', 'O que se pensa da obra'],
      ['Evidência', 'Um ponto que dá para conferir'],
      ['Público', 'A pessoa na primeira fila'],
      ['Spoiler', 'Surpresa entregue antes da hora'],
    ),
    complete(
      't20',
      ['“É cansativo” é um juízo. “São doze vozes em cem páginas” é a ___.', 'evidência', 'prova'],
      ['O texto que apresenta e avalia uma obra é a ___.', 'resenha', 'crítica'],
    ),
  ],

  questions: [
    {
      ask: 'Escreva duas resenhas de três frases sobre a mesma obra: uma para alguém de dez anos, outra para alguém de setenta.',
      hint: 'Para falar de um filme sobre um cavalo, Edite contou à sobrinha que ele sabe abrir portas. Ao avô, contou que ninguém o monta. As duas coisas estão no filme. Antes de escrever, anote cinco fatos da obra. Quais deles fariam cada pessoa levantar a cabeça?',
    },
    {
      ask: 'Qual foi a última coisa que alguém lhe recomendou e não lhe serviu? O que essa pessoa não sabia sobre você?',
      hint: 'Uma colega emprestou a Bartolomeu um livro de receitas maravilhoso. Ele mora num quarto sem fogão. A recomendação não era ruim: faltava uma pergunta. Qual teria sido a sua? Escreva-a de um jeito que sirva também para o próximo livro que você indicar.',
    },
  ],

  quiz: {
    id: 'qzT20',
    label: 'Resenha literária',
    questions: [
      {
        text: [
          'Levei *Trovão de bolso* para ler no ônibus e desisti na segunda esquina: as frases são compridas e cheias de ecos. Em casa, meu filho abriu o livro e me fez voltar ao começo. Há três trovões, um papagaio rouco e um padre fanho. Na quarta página, a vizinha desligou a televisão. Na décima, eu já não tinha voz.',
          source('Resenha de um pai, sobre um livro inventado.'),
        ],
        q: 'Segundo essa resenha, o livro serve melhor a quem',
        right: [
          'lê para os outros',
          'No silêncio do ônibus, os ecos cansaram. Na sala, vieram até os vizinhos.',
        ],
        wrong: [
          ['lê em viagem', 'Ele tentou, e desistiu na segunda esquina.'],
          ['lê para dormir', 'Três trovões não ajudam, e a vizinha ficou acordada.'],
          ['lê para aprender', 'Aprende-se a imitar um papagaio. A resenha não promete mais.'],
          [
            'lê mais de uma vez',
            'Ele voltou ao começo, a pedido do filho. O que deu certo foi a voz.',
          ],
        ],
      },
      {
        text: [
          'É lento: a carta chega na página 90, e o capítulo seguinte ainda descreve o envelope. É triste: a sogra põe um prato para o mar. É engraçado, e muito, da primeira à última linha. Confunde um pouco, porque há três Josés no mesmo barco. E é original, já que quem conta tudo é a lâmpada do farol.',
          source('Bilhete deixado dentro de um romance inventado.'),
        ],
        q: 'Qual dos juízos ficou sem evidência?',
        right: [
          'O de que é engraçado',
          'Veio com mais entusiasmo do que os outros, e sem uma única cena.',
        ],
        wrong: [
          ['O de que é lento', 'Há uma carta, uma página e um envelope para provar.'],
          ['O de que é triste', 'O prato posto para o mar dá conta disso.'],
          ['O de que é confuso', 'São três Josés. Pode-se contá-los.'],
          ['O de que é original', 'A lâmpada que narra é uma boa prova.'],
        ],
      },
      {
        text: [
          steps(
            'Numa pensão de beira de estrada, some um hóspede por noite.',
            'A cozinheira, que os levava para um hotel melhor, é a alegria do livro.',
            'No capítulo cinco, não se acha nem o gato.',
            'O último parágrafo me fez voltar correndo ao primeiro.',
            'Quem tem medo de escuro pode ler: alguém está sempre acendendo a luz.',
          ),
          source('Resenha de um romance policial inventado.'),
        ],
        q: 'Em que frase está o spoiler?',
        right: ['Na segunda', 'Entre duas vírgulas, de passagem, lá se foi o mistério inteiro.'],
        wrong: [
          ['Na primeira', 'É o ponto de partida. Sem ele, não se sabe do que o livro trata.'],
          ['Na terceira', 'O gato some, e continuamos sem saber para onde.'],
          ['Na quarta', 'Fala do final e não conta o final.'],
          ['Na quinta', 'É um aviso ao leitor medroso, e até o anima.'],
        ],
      },
      {
        text: [
          '“Oi, gente! Terminei ontem *Nove degraus*, do Vilson Paiva, e amei. As frases são curtinhas. Escutem: ‘Subiu. Ninguém.’ Arrepiei! Se você gosta de ler de uma vez, sem jantar, é para você. Se precisa de pausa, fuja. E a capa brilha no escuro. Até quinta!”',
          source('Vídeo inventado, sobre um livro inventado.'),
        ],
        q: 'O que a booktuber se esqueceu de dizer?',
        right: [
          'De que o livro trata',
          'Alguém subiu, e não havia ninguém. Pode ser um crime, um namoro ou um encanador.',
        ],
        wrong: [
          ['Quem o escreveu', 'Foi Vilson Paiva, na primeira frase.'],
          ['O que ela achou', 'Ela amou e se arrepiou.'],
          ['A quem ele serve', 'A quem lê de uma vez, e sem jantar.'],
          ['Como ele é escrito', 'Em frases curtinhas, com amostra.'],
        ],
      },
      {
        text: [
          '**Diva:** O farol é lindo, e o final me pegou. Só que aquele homem me explica cada piada.',
          '**Túlio:** Trezentas páginas voam, sempre que ele deixa os outros falarem.',
          '**Edite:** Paguei caro e pagaria de novo. Mas quem nos conta a história gosta demais da própria voz.',
          source('Comentários inventados, num site de leitores.'),
        ],
        q: 'Por caminhos diferentes, os três leitores se queixam',
        right: [
          'do narrador',
          'Ele explica, não deixa falar e se escuta. São três queixas da mesma pessoa.',
        ],
        wrong: [
          ['do final', 'Diva gostou dele.'],
          ['do tamanho', 'As trezentas páginas voam. Quase sempre.'],
          ['do preço', 'Edite pagaria de novo.'],
          ['do cenário', 'O farol é lindo, e ninguém diz o contrário.'],
        ],
      },
      {
        text: [
          '*Maré de sala* é lento. Lento como a farinha no forno, que ninguém apressa sem perder a fornada. A autora passa dez páginas diante de uma porta. Na décima, eu tinha medo do trinco. Sábado, começo outra vez.',
          source('Coluna de rádio inventada.'),
        ],
        q: 'Nessa resenha, dizer que o livro é “lento” é fazer',
        right: ['um elogio', 'A lentidão cozinha o medo. No sábado, ele quer mais.'],
        wrong: [
          ['uma queixa', 'É o que a palavra costuma ser. A farinha mudou o sentido dela.'],
          ['um aviso', 'Quem tem pressa pode tomá-lo assim. O colunista, porém, está encantado.'],
          ['uma ironia', 'Ele diz lento e quer dizer lento.'],
          ['uma desculpa', 'Ninguém se desculpa por aquilo que vai repetir no sábado.'],
        ],
      },
      {
        text: [
          '**Túlio:** Gente, um livro para a viagem! Gosto de história que anda. Final aberto, eu aceito. Só não me façam decorar vinte nomes.',
          '**Diva:** *Mel e pólvora*! Fiz até uma árvore da família.',
          '**Patrício:** *A escada*. Dois homens sobem. Não sei se chegaram, e não dormi.',
          '**Serafina:** *Vírgula*. Não acontece nada. Um sonho.',
          '**Bartolomeu:** *Correio de Marte*. Trinta passageiros, trinta segredos. Voa!',
          '**Lenira:** *Chá para um*. Reli cinco vezes a mesma tarde.',
          source('Conversa e livros inventados.'),
        ],
        q: 'Quem deu a sugestão que mais combina com Túlio?',
        right: ['Patrício', 'São dois nomes, muitos degraus e um final em aberto.'],
        wrong: [
          ['Diva', 'Um livro que pede árvore da família tem nomes demais para ele.'],
          ['Serafina', 'Ele gosta de história que anda. Esta se sentou.'],
          ['Bartolomeu', 'Voa, como ele pediu. E leva trinta passageiros.'],
          ['Lenira', 'Cabe um nome só, e também uma tarde só.'],
        ],
      },
      {
        text: [
          'A viagem demora a começar, e ninguém se importa, porque o mar foi desenhado onda por onda. O capitão mente para a filha, e aos dez minutos já o perdoamos. Vinha a tempestade. Vinha a carta. A filha abriu a porta, e subiram os nomes dos desenhistas. Na minha fila, um menino ainda estava com o pacote de pipoca fechado.',
          source('Resenha de um filme inventado.'),
        ],
        q: 'Que título resume o juízo dessa resenha?',
        right: [
          'Um final apressado',
          'A tempestade e a carta vinham, e não chegaram. A pipoca também não.',
        ],
        wrong: [
          ['Um começo arrastado', 'Ele demora, e a resenha diz que ninguém se importa.'],
          ['Um herói imperdoável', 'Aos dez minutos, ele está perdoado.'],
          ['Um desenho descuidado', 'Onda por onda não é descuido.'],
          ['Um público impaciente', 'O menino nem teve tempo de abrir o pacote.'],
        ],
      },
      {
        text: [
          '“Vou ser sincera. Briguei com a autora numa feira. Não gosto de romance policial. Li este em duas noites, até o fim. Ele veio da editora, com um pote de doce e um cartão com o meu nome. É perfeito, do começo ao fim. Dizem que o próximo chega em maio, e eu já lavei o pote.”',
          source('Vídeo inventado.'),
        ],
        q: 'O que mais enfraquece o elogio dessa booktuber?',
        right: [
          'O presente da editora',
          'Ela fez bem em contá-lo. Mas “perfeito” não traz prova, e o pote já está lavado.',
        ],
        wrong: [
          ['A briga com a autora', 'Se pesasse, seria contra o livro.'],
          [
            'A implicância com o gênero',
            'Um elogio de quem não gosta de policial valeria até mais.',
          ],
          ['A leitura apressada', 'Duas noites bastam para muita gente, e ela foi até o fim.'],
          ['A falta de sinceridade', 'Ela contou tudo. É por isso que podemos desconfiar.'],
        ],
      },
      {
        text: [
          'Um dentista perde a memória e continua a atender. **O capítulo da broca vale o livro inteiro.** Ele tem uma frase só, de duas páginas, e a gente a lê de boca aberta. Se você tem consulta amanhã, deixe para o mês que vem.',
          source('Marcador de página inventado.'),
        ],
        q: 'A frase em destaque traz',
        right: ['um juízo', 'Diz quanto vale. O porquê vem na frase seguinte.'],
        wrong: [
          [
            'uma evidência',
            'Ela aponta um capítulo, mas o que se pode conferir vem depois: uma frase de duas páginas.',
          ],
          ['uma sinopse', 'A história está resumida na primeira frase.'],
          ['um spoiler', 'Há uma broca. Num livro de dentista, ninguém se surpreende.'],
          ['uma indicação de público', 'Essa é a última frase, para quem tem consulta.'],
        ],
      },
    ],
  },
});
