/*
 * Builds a lesson on verb agreement and on the prepositions verbs demand, and exports it as the
 * result of one topic() call, evaluated when the module loads. The reading sets out the rules as
 * prose strings mixed with helper values such as lists, a figure and a callout; the exercises then
 * test those rules on new sentences. Practice comes in a stepped quiz, followed by two open
 * writing prompts with hints and a closing quiz. Later parts lean on earlier ones: an activity
 * asks which answer dona Zaíra would leave uncorrected, and a hint recalls her vacuum cleaner
 * joke, so the reading has to introduce both.
 */
import { callout, figure, heading, list, quiz, quote, source, topic } from '#book/write.ts';

/**
 * Several strings contain deliberate errors, so a spelling or grammar pass would break the
 * questions. The diary passage must keep “A noite” without its accent, because that is the answer,
 * and the rejected notices must stay wrong: “Fazem dez anos”, “Houveram mudanças”. Other passages
 * have one answer through gender and number alone. “Expulsas” is feminine plural, and among bolo,
 * mesa, primos, cachorro and tias just the tias fit; turning primos into primas would make two
 * answers correct. In `right`, the first string is the answer and the second its explanation,
 * which may cite the `wrong` options, so edit them together.
 */
export default topic({
  id: 'c05',
  title: 'Concordância e regência',
  skills: ['EM13LP08'],

  reading: [
    quote(
      'Prezada rádio, ouvi o programa de sábado com o lápis na mão. Anotei onze escorregões. Oito são de gramática. Os outros três são da previsão do tempo.',
      'carta de dona Zaíra, inventada para este livro',
    ),
    'Dona Zaíra tem 81 anos e não escreve para humilhar ninguém. Ela sabe que toda fala tem suas regras. A lista trata das regras da **norma-padrão**, que a redação cobra e que o rádio às vezes esquece em casa.',

    heading('Quem manda no verbo'),
    list(
      '**“Chegou as encomendas.”** Quem chegou? As encomendas. Então, *chegaram*. A **concordância** liga o verbo ao sujeito, mesmo quando o sujeito vem atrasado.',
      '**“Fazem dois meses que não chove.”** Aqui não há sujeito para acompanhar. *Fazer*, quando conta tempo, e *haver*, quando quer dizer existir, são **impessoais** e ficam no singular: *faz* dois meses, *havia* sapos.',
      '**“Vende-se filhotes.”** Filhotes são vendidos: *vendem-se*. Mas *precisa-se de* babás, porque ninguém diz “babás são precisadas”.',
    ),

    heading('O verbo e a sua preposição'),
    'Um ouvinte mandou o currículo: “Aspiro o cargo de locutor há dois anos”. Dona Zaíra respondeu que, nesse caso, o cargo já devia estar bem limpo.',
    'Quem aspira *o* pó usa um aparelho. Quem aspira *ao* cargo tem um sonho. A preposição que um verbo pede, ou dispensa, é a sua **regência**, e mudá-la pode mudar o sentido. Com *assistir* acontece o mesmo: a enfermeira assiste *o* doente, e a torcida assiste *ao* jogo. Na conversa, quase todo mundo assiste *o* jogo. Na escrita formal, esse *a* ainda conta.',

    heading('Dois “as” numa porta só'),
    figure('05-porta.svg', {
      alt: 'Dois quadros. No primeiro, com a legenda “bateu a porta”, uma porta fechada treme e um vaso cai da parede. No segundo, com a legenda “bateu à porta”, uma mão dá três toques numa porta fechada.',
      caption: 'Um acento, e a visita ainda pode entrar.',
    }),
    'Se o verbo pede *a*, e a palavra seguinte traz o artigo *a*, os dois se fundem. É a **crase**, marcada pelo acento grave: “Fui *à* feira”. Troque a feira por uma palavra masculina. Se aparecer *ao*, há crase: “Fui *ao* mercado”. As expressões de tempo e de modo com palavra feminina também a levam: *à noite*, *às pressas*, *à toa*.',
    callout(
      'Ouvido de dona Zaíra',
      'Ela nunca decora listas. Vira a frase, procura o sujeito, troca a palavra por outra. Experimente com a próxima placa que você vir.',
    ),
  ],

  activities: [
    quiz('quizcr-block', {
      title: 'Concordância e regência em uso',
      inSteps: true,
      questions: [
        {
          text: [
            'Há dez anos Piedade visa à cadeira do maestro. Já tem a batuta, o fraque e a tosse.',
            source('Trecho de crônica escrita para este livro.'),
          ],
          q: 'Com essa regência, “visa à cadeira” quer dizer que Piedade',
          right: [
            'deseja ocupá-la',
            'Visar a alguma coisa é tê-la por objetivo. Sem a preposição, quem visa a cadeira mira nela, e aí convém tirar o maestro de perto.',
          ],
          wrong: [['aponta para ela'], ['põe um visto nela'], ['toma conta dela']],
        },
        {
          text: [
            'Galdino sumiu da feira. Não ________ encontro há três sábados, e o cachorro dele deu para atender os fregueses.',
            source('Carta escrita para este livro.'),
          ],
          q: 'Pela norma-padrão, o espaço se completa com',
          right: [
            'o',
            'Quem encontra, encontra alguém, sem preposição: não o encontro. “Lhe” soa educado, mas serve a verbos que pedem “a”, como em “não lhe escrevo”.',
          ],
          wrong: [['lhe'], ['a ele'], ['dele']],
        },
        {
          q: 'Qual destas placas segue a norma-padrão?',
          right: [
            'É proibida a entrada de patins.',
            'Com o artigo, “a entrada” leva o adjetivo para o feminino. Sem artigo, ficaria “é proibido entrada”. O que não se pode é misturar os dois.',
          ],
          wrong: [
            ['É proibido a entrada de patins.'],
            ['É proibida entrada de patins.'],
            ['São proibido entradas de patins.'],
          ],
        },
        {
          text: [
            'Pesquisa: o senhor gosta mais de chuva ou de poeira?',
            source('Pergunta de rádio inventada para este livro.'),
          ],
          q: 'Que resposta dona Zaíra não corrigiria?',
          right: [
            'Prefiro chuva a poeira.',
            'Preferir já contém o “mais” e pede a preposição “a”. “Do que” e “mais” vêm da fala, por influência de “gosto mais de… do que de…”.',
          ],
          wrong: [
            ['Prefiro chuva do que poeira.'],
            ['Prefiro mais chuva a poeira.'],
            ['Prefiro mais chuva que poeira.'],
          ],
        },
        {
          text: [
            'No fim da festa, ficaram na varanda Nereu, o cachorro e a irmã, calada.',
            source('Trecho de conto escrito para este livro.'),
          ],
          q: 'Quem estava em silêncio?',
          right: [
            'a irmã',
            '“Calada”, no feminino singular, só combina com ela. Se fossem os três, a concordância pediria “calados”.',
          ],
          wrong: [['Nereu'], ['o cachorro'], ['os três']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva uma carta curta a uma rádio, a um jornal ou a uma loja e aponte um escorregão. Quem a receber deve sorrir antes de corrigir.',
      hint: 'Elogie primeiro alguma coisa verdadeira. Depois leve o erro ao pé da letra, como dona Zaíra fez com o aspirador. “Aluga-se quartos” pode render: quem é esse senhor Aluga-se? Termine com a frase certa, sem sermão.',
    },
    {
      ask: 'Procure três verbos que mudam de sentido quando ganham ou perdem uma preposição. Monte com eles uma cena em que alguém entende errado.',
      hint: 'Pense em verbos comuns: contar a alguém, contar com alguém, contar alguém. “Conto com você”, disse o general. O soldado respondeu: “Um, dois.” Faça a lista das preposições ao lado do verbo e teste uma por uma.',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          'Chegaram ontem, com uma lista dos ouvintes e as cartas da rádio, os discos que Xisto pediu em março.',
          source('Frase escrita para este livro.'),
        ],
        q: 'O verbo “chegaram” está no plural para concordar com',
        right: [
          'os discos',
          'Eles são o sujeito, e vêm depois. As cartas estão mais perto do verbo, mas dentro de “com…”: são a companhia dos discos.',
        ],
        wrong: [['as cartas'], ['os ouvintes'], ['a lista e as cartas'], ['a rádio e Xisto']],
      },
      {
        text: [
          'Saímos a pé e voltamos a cavalo. A partir das oito serviram a sopa. A noite, contei a todos o caso do sapo, e o sapo, que estava presente, não desmentiu.',
          source('Página de diário escrita para este livro.'),
        ],
        q: 'Em qual destas expressões do diário falta o acento da crase?',
        right: [
          'a noite',
          'Aqui ela diz quando: à noite. Sem o acento, parece que a noite vai fazer alguma coisa. Antes de palavra masculina, de verbo e de “todos” não há artigo feminino.',
        ],
        wrong: [['a pé'], ['a cavalo'], ['a partir'], ['a todos']],
      },
      {
        q: 'Qual destes avisos segue a norma-padrão?',
        right: [
          'Faltam duas cadeiras na sala.',
          'As cadeiras são o sujeito de “faltam”. Nos outros, tempo e existência pedem o singular: faz, houve. “Precisa-se de” também. E as encomendas chegaram.',
        ],
        wrong: [
          ['Fazem dez anos que abrimos.'],
          ['Houveram mudanças no horário.'],
          ['Chegou as encomendas de maio.'],
          ['Precisam-se de costureiras.'],
        ],
      },
      {
        text: [
          'Na fotografia, atrás do bolo e ao lado da mesa dos primos, dorme o cachorro das tias que, já expulsas da festa, ainda aparecem na janela.',
          source('Legenda escrita para este livro.'),
        ],
        q: 'Quem foi expulso da festa?',
        right: [
          'as tias',
          '“Expulsas” está no feminino plural, e só elas estão. Os primos também são vários, mas pediriam “expulsos”.',
        ],
        wrong: [['os primos'], ['o cachorro'], ['o fotógrafo'], ['os primos e as tias']],
      },
      {
        text: [
          'Servílio é o vizinho ________ quem mais conto. Quando a bomba quebra, ele já vem vindo, com a chave inglesa no bolso do pijama.',
          source('Trecho de crônica escrita para este livro.'),
        ],
        q: 'Que preposição dá ao texto o seu sentido?',
        right: [
          'com',
          'Contar com alguém é ter certeza da sua ajuda. “A quem mais conto” falaria de segredos, e aqui o assunto é a bomba.',
        ],
        wrong: [['a'], ['de'], ['por'], ['em']],
      },
    ],
  },
});
