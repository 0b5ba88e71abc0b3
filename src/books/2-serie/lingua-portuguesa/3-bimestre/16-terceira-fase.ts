/*
 * Builds the lesson that follows the 1930s novel, on postwar prose, invented words and inner life,
 * and exports what `topic` returns for it. Short scenes and definitions in `reading` supply the
 * vocabulary that the matching, completion and true-or-false activities reuse, and the quiz then
 * applies it to new passages. The nested helpers are evaluated before `topic` is called, so the
 * order of the array entries is the order in which the content is handed over. The lesson also
 * leans on the previous one, both in its prose and through a `reread` entry that names a section
 * of `t15`.
 */
import { callout, heading, source, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * `reread` takes pairs of topic id and heading text; two must match headings below and the third
 * one in `t15`, and the prose and a quiz question also cite Tema 15 by number. Several quiz items
 * rest on word parts explained in the reading: *-rana* as "parecido com" rules out 'segredorana'
 * and decides the 'Sagarana' question, so changing that paragraph affects both. Explanations
 * depend on passage details too: Serafina's 9:00, 9:20 and 9:40 support "a cada vinte minutos".
 * `text` is left out where a question needs no passage, and each `wrong` entry keeps its own reply
 * beside it.
 */
export default topic({
  id: 't16',
  title: 'O sertão e a cozinha',
  skills: ['EM13LP48'],

  reading: [
    'Túlio, de quatro anos, trouxe à avó as duas metades de uma xícara.',
    '— Desquebra?',
    'Serafina foi buscar a cola. Mas ele tinha pedido mais do que isso. *Consertar* cuida da xícara. *Desquebrar* quer que o tombo não tenha acontecido.',

    heading('Palavra inventada'),
    'Uma palavra nova é um **neologismo**. Túlio fez a sua com peças velhas: o *des-* de *desligar*, um verbo e muita esperança. Por isso a avó entendeu de primeira.',
    'O mineiro João Guimarães Rosa fabricava palavras assim, e escutava outras na boca dos vaqueiros. Seu primeiro livro de contos, de 1946, chama-se *Sagarana*. *Saga* é uma história de heróis do norte da Europa. O sufixo *-rana* vem do tupi e quer dizer “parecido com”: *canarana* é o capim que parece cana.',
    'No último conto, “A hora e vez de Augusto Matraga”, um fazendeiro violento perde tudo e quase morre. Um casal pobre cuida dele. Durante anos, ele trabalha, reza e espera a sua vez. Ela chega armada. O sertão do Tema 15 continua ali, mas a briga agora é também dentro do homem.',

    heading('O que houve na cozinha'),
    'Clarice Lispector quase não inventa palavras. Com as de todo dia, tira o chão. Em “Amor”, de *Laços de família* (1960), Ana volta das compras de bonde e vê um cego mascando chiclete. Só isso. O bonde dá um tranco, os ovos se quebram na sacola, e a vida arrumada de Ana já não fecha. À noite há jantar, como sempre.',
    'Esse clarão é uma **epifania**. A prosa que olha para dentro é **introspectiva**. Quando segue o pensamento aos pulos, sem arrumá-lo, pratica o **fluxo de consciência**. Rosa e Clarice são da **terceira fase** do Modernismo, a geração de 1945.',
    callout(
      'Panela',
      'Carmela esfregava o fundo do arroz. Debaixo da água, viu as mãos da mãe. Mexeu os dedos: eram os seus. Desde quando? A torneira continuava aberta. Enxugou uma por uma e foi telefonar. “Mãe, como é que a senhora tira o queimado?”',
    ),
    source('Cena escrita para este livro.'),
    'Ache a palavra em que a panela deixa de ser o assunto. Depois diga o que Carmela queria ouvir ao telefone. Não era sobre arroz.',
  ],

  activities: [
    reread(
      't16',
      ['t16', 'Palavra inventada'],
      ['t16', 'O que houve na cozinha'],
      ['t15', 'A seca e quem manda nela'],
    ),
    statements(
      't16',
      [
        'Uma palavra que ninguém tinha dito antes pode ser entendida na primeira vez.',
        true,
        'As peças já eram conhecidas. Nova é a vizinhança delas.',
      ],
      [
        'Um desconhecido que masca chiclete pode ser o acontecimento mais grave de um conto.',
        true,
        'Ana não fala com ele, e ele nem sabe que ela existe. A tarde dela nunca mais se endireita.',
      ],
      [
        'Para inventar uma palavra, o escritor precisa deixar de lado as regras da língua.',
        false,
        'Ele precisa delas. “Desquebrar” funciona porque se comporta como “desligar” e “desfazer”.',
      ],
      [
        'Depois de 1945, o sertão continuou a dar bons livros.',
        true,
        'Com Rosa, ele ganhou outra língua e uma briga a mais, dentro de quem o atravessa.',
      ],
      [
        'Numa história, a cozinha pode acabar igualzinha, e a pessoa, não.',
        true,
        'É o que costuma acontecer depois de uma epifania. Os pratos não percebem nada.',
      ],
    ),
    pairs(
      't16',
      ['Neologismo', 'Peças velhas, palavra nova'],
      ['Epifania', 'Um clarão por causa de quase nada'],
      ['Fluxo de consciência', 'O pensamento aos pulos'],
      ['Sagarana', 'Heróis do norte com final tupi'],
    ),
    complete(
      't16',
      ['Verbo ou substantivo, a palavra recém-inventada é um ___.', 'neologismo'],
      ['O clarão que muda Ana, no bonde, tem um nome na literatura: ___.', 'epifania'],
    ),
  ],

  questions: [
    {
      ask: 'Que coisa da sua casa ou da sua rua ainda não tem nome? Invente a palavra e escreva a frase em que ela aparece pela primeira vez.',
      hint: 'Patrício procurava um nome para o silêncio de quem finge que não está comendo. Listou peças: -ice, -eiro, -ada, des-, re-. Ficou com “mastigadice”. Faça a sua lista e experimente três combinações em voz alta. A boa é aquela que a outra pessoa entende sem explicação e repete no dia seguinte.',
    },
    {
      ask: 'Conte em cinco linhas uma tarefa sem importância durante a qual alguém muda por dentro. A palavra “percebeu” está proibida.',
      hint: 'Bartolomeu engraxa os sapatos do filho e nota que o pé já não cabe na palma da sua mão. Ele não comenta: passa mais graxa do que precisa. Escolha primeiro a tarefa, depois a coisa pequena que não combina com ela. O que as mãos fazem em seguida pode dizer o resto.',
    },
  ],

  quiz: {
    id: 'qzT16',
    label: 'Modernismo: prosa da terceira fase',
    questions: [
      {
        text: [
          'Tia Serafina adeusece. Às nove, levanta-se do sofá. Às nove e vinte, acha a bolsa. Às nove e quarenta, está no portão, de costas para a rua. Meu pai já apagou a luz da sala e ainda diz “pois é”.',
          source('Caderno de um sobrinho, escrito para este livro.'),
        ],
        q: '“Adeusecer” foi feito como “amanhecer”. O que ele diz dessa despedida que “despedir-se” não diria?',
        right: [
          'Que ela vai acontecendo aos poucos',
          'O dia não amanhece de um golpe, e a tia também não vai embora de um golpe.',
        ],
        wrong: [
          [
            'Que ela se repete toda semana',
            'Uma tia assim seria capaz disso. Mas a palavra fala desta noite, hora por hora.',
          ],
          [
            'Que ela não passa de fingimento',
            'A tia sai mesmo, e a cada vinte minutos está mais perto da rua.',
          ],
          [
            'Que ela acontece contra a vontade',
            'Talvez a do pai. O final de “amanhecer” não fala de vontade.',
          ],
          [
            'Que ela não terá mais volta',
            'Para isso, a palavra lembraria um fim. “Amanhecer” lembra um começo demorado.',
          ],
        ],
      },
      {
        text: [
          '“Mãe, não briga. Às onze, a Edite pôs um prato de peixe na minha frente, e deixar seria feio. Limpei o prato. Ao meio-dia, quando a senhora chamar, eu sento com todo mundo e como de novo, com a mesma cara.”',
          source('Mensagem inventada.'),
        ],
        q: 'Que palavra inventada diz o que ele fez às onze?',
        right: [
          'antealmoçar',
          'Como em “anteontem” e “antessala”, o ante- põe o peixe antes da hora.',
        ],
        wrong: [
          ['realmoçar', 'Isso ele vai fazer ao meio-dia, com a mesma cara.'],
          ['desalmoçar', 'Seria voltar atrás no almoço. O peixe não voltou.'],
          ['entrealmoçar', 'Como em “entreabrir”, seria almoçar pela metade. O prato ficou limpo.'],
          ['sobrealmoçar', 'Como em “sobrecarga”, seria exagerar. Foi um prato só.'],
        ],
      },
      {
        q: 'Em “Amor”, de Clarice Lispector, Ana volta das compras de bonde. O que ela vê e já não consegue esquecer?',
        right: [
          'Um cego que masca chiclete',
          'É a coisa mais comum do mundo, e é nela que a vida arrumada se abre.',
        ],
        wrong: [
          [
            'Um menino que corre descalço',
            'Daria um conto. Não é o que interrompe a tarde de Ana.',
          ],
          ['Uma velha que conta moedas', 'Combina com o bonde, mas não está nele.'],
          ['Um soldado que dorme em pé', 'Esse passageiro é invenção nossa.'],
          ['Uma noiva que come laranja', 'Seria mais difícil de esquecer. Clarice preferiu menos.'],
        ],
      },
      {
        text: [
          'Lenira fechou a loja, como fazia havia doze anos. Em casa, o marido já teria posto o arroz no fogo. Então faltou luz na rua inteira. Por cima dos telhados havia estrelas, tantas quantas no sítio da mãe. Estavam ali. Tinham estado ali em todas as noites em que ela disse às visitas que naquele lugar não havia nada para ver.',
          source('Trecho de conto escrito para este livro.'),
        ],
        q: 'Quase nada acontece. O que muda é o que Lenira pensa',
        right: [
          'da cidade',
          'Durante doze anos, ela se desculpou por um lugar que tinha aquele teto.',
        ],
        wrong: [
          ['da mãe', 'O sítio só serve de medida para as estrelas.'],
          ['do casamento', 'O arroz está no fogo, e ninguém o põe em dúvida.'],
          ['do trabalho', 'Os doze anos pesam na frase, mas amanhã a loja abre.'],
          ['da própria idade', 'O tempo passou, sim. Ela olha para cima, e não para si.'],
        ],
      },
      {
        text: [
          'Ninguém fala. Um homem tosse e pede desculpa com a mão. Eu devia ter vindo de preto. Não, a caneta é que era preta, e é. Tiraram até o relógio da parede. A mãe prometeu uma vela. A moça da frente virou a folha. Já? Respira. Começa pela última.',
          source('Monólogo escrito para este livro.'),
        ],
        q: 'Onde está a pessoa cujo pensamento acompanhamos?',
        right: [
          'Numa prova',
          'O fluxo de consciência não explica. Deixa uma caneta preta e uma folha virada.',
        ],
        wrong: [
          [
            'Num velório',
            'O silêncio, a vela e a roupa preta levam até lá. A folha traz de volta.',
          ],
          ['Num dentista', 'Também se respira fundo, e ninguém começa pela última.'],
          ['Num casamento', 'A tosse e o silêncio caberiam na igreja. A caneta, só no fim.'],
          ['Numa fila de banco', 'Há alguém à frente, mas ela não anda: vira a folha.'],
        ],
      },
      {
        text: [
          'Diva vinha pelo corredor com uma pilha de livros. Sem parar de andar, disse: “A tua festa surpresa passou para sexta”. E dobrou a esquina da biblioteca. Normando ficou no meio da escola, segurando a testa.',
          source('Cena escrita para este livro.'),
        ],
        q: 'Que palavra inventada dá nome ao que Normando recebeu?',
        right: [
          'segredada',
          'Feita como “pedrada” e “bolada”: um segredo que acerta alguém na testa.',
        ],
        wrong: [
          ['segredista', 'Como “dentista”, seria quem vive disso. Diva ainda não cobra.'],
          ['segredal', 'Como “bananal”, seria um lugar cheio deles. Este veio sozinho.'],
          ['segredite', 'Como “bronquite”, seria uma doença. Ele só levou um susto.'],
          ['segredorana', 'Pareceria segredo sem ser. A festa era segredo até aquele corredor.'],
        ],
      },
      {
        text: [
          '**COZINHA. MANHÃ.** Bartolomeu corta o pão. Ajeita a gravata no espelho. Os sapatos brilham. Ele tira do prego a chave da garagem dos ônibus. O relógio bate sete. Bartolomeu para. Pendura a chave outra vez, com cuidado, como se ela dormisse. Senta-se. Come o pão sem manteiga.',
          source('Roteiro de um filme inventado.'),
        ],
        q: 'A epifania de Bartolomeu é provocada',
        right: [
          'pelo relógio',
          'Às sete ele saía para o trabalho. Desta vez, a hora chegou, e não o esperavam.',
        ],
        wrong: [
          ['pela chave', 'Ela mostra que ele entendeu. Na hora de pegá-la, ainda não sabia.'],
          ['pelo espelho', 'Nele só havia uma gravata torta.'],
          ['pelos sapatos', 'Brilham à toa, e isso se descobre depois.'],
          ['pelo pão', 'A manteiga esquecida é consequência.'],
        ],
      },
      {
        q: 'O sufixo tupi de “canarana” está também no título de Guimarães Rosa. Ao pé da letra, “Sagarana” reúne histórias',
        right: [
          'parecidas com sagas',
          'A canarana parece cana, e a sagarana parece saga. Os heróis é que são outros.',
        ],
        wrong: [
          ['contrárias às sagas', 'Esse seria o trabalho de um anti-.'],
          ['anteriores às sagas', 'Para isso, a língua oferece o ante- e o pré-.'],
          [
            'menores do que sagas',
            'Diminuir é serviço do -inha. E alguns contos são bem compridos.',
          ],
          [
            'tiradas de sagas',
            'As do norte da Europa ficaram onde estavam. Rosa olhou para Minas.',
          ],
        ],
      },
      {
        text: [
          'Feliciano tangia os bois do major pela estrada, como o pai tinha tangido os do pai do major. Devia três padre-nossos a um santo e pensava em café. O capim molhado lambia a barriga do cavalo. Um boi parou e olhou para trás. Feliciano desacertou-se todo: qual dos dois ia levando o outro?',
          source('Começo de uma novela inventada.'),
        ],
        q: 'Que assunto do romance de 30, visto no Tema 15, continua nesse trecho?',
        right: [
          'O serviço para um patrão',
          'Vem de pai para filho, nos dois lados da cerca. A pergunta ao boi é que é da terceira fase.',
        ],
        wrong: [
          ['A terra sem chuva', 'O capim está alto e molhado.'],
          ['A conta que não se paga', 'Há uma dívida, e o credor é um santo paciente.'],
          ['A família na estrada', 'Na estrada vão um homem e muitos bois.'],
          ['A panela vazia', 'Querer café de manhã ainda não é passar fome.'],
        ],
      },
      {
        text: [
          '**DUVIDINA**',
          'Molho de pimenta da Carmela. Três gotas na língua e cara de quem não sentiu nada: o freguês assina o nome na parede da barraca. Até hoje, há dois nomes. Um é o do marido.',
          source('Rótulo inventado.'),
        ],
        q: 'O nome do molho, formado como o de um remédio, serve para',
        right: [
          'desafiar o freguês',
          'Dentro de “Duvidina” mora um “duvido”. A parede está esperando.',
        ],
        wrong: [
          ['avisar o freguês', 'Um aviso faria o nome com “cuidado”, ou com “água”.'],
          ['consolar o freguês', 'O -ina lembra remédio, mas ninguém aqui vai melhorar.'],
          ['elogiar o freguês', 'O elogio fica na parede, para quem aguentar.'],
          ['informar o freguês', 'A pimenta só aparece na linha de baixo. O nome não a revela.'],
        ],
      },
    ],
  },
});
