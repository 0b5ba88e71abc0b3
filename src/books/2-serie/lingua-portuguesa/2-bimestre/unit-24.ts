/*
 * Assembles a textbook unit on writing and revising as a single static object, joining two
 * imported topics with curiosities, two activities and a ten-question quiz. The helpers are
 * evaluated at module load: statements and complete produce the activities, while source and table
 * produce blocks placed among the plain strings of a question's text. Each passage closes with its
 * source block, after whatever prose or table the question asks about. The quiz depends on the
 * exact wording of those passages, so text, question and feedback have to be edited as one piece.
 */
import { source, table, type Section } from '#book/write.ts';
import conto from './24-escrever-um-conto.ts';
import cronica from './25-cronica-e-revisao.ts';
import { complete, statements } from './pieces.ts';

/**
 * Asterisks inside the strings carry meaning: in the Fabiano question, "No trecho em destaque"
 * points at the sentence between double asterisks, so dropping them leaves the question without
 * its target. The right option is the one that answers q, even when it is a false statement. In
 * the bakery table Gérson arrives at 7h and the bread runs out at 8h, so "logo depois de acabar o
 * pão" contradicts the order by one hour and is the answer; the four wrong options agree with the
 * table. Shifting a row can therefore give the question two answers or none. Keep t24 and qt24 in
 * step.
 */
export default {
  id: 't24',
  title: 'Escrever e reescrever',
  about: 'Um conto, uma crônica e muita coisa riscada',
  topics: [conto, cronica],

  curiosities: [
    'Ernest Hemingway contou que reescreveu trinta e nove vezes o fim de um romance. Qual era o problema? “Achar as palavras certas.” ✏️',
    'Antes da borracha, apagava-se o lápis com miolo de pão. Dava para revisar e lanchar na mesma mesa. 🍞',
    'Clarice Lispector publicou crônicas num jornal do Rio de 1967 a 1973. Algumas frases se mudaram depois para os livros dela. 🏠',
    'Rubem Braga plantou um pomar na cobertura do prédio em que morava, em Ipanema. Muita crônica dele amadureceu ali. 🥭',
  ],

  activities: [
    statements(
      't24',
      [
        'O ponto mais alto de um conto pode ser um momento em que, para quem passa, nada acontece.',
        true,
        'O chaveiro soltou quatro pinos. Da calçada, via-se um homem ajoelhado diante de uma porta.',
      ],
      [
        'O narrador em primeira pessoa pode contar o que cada personagem pensou, porque estava na cena.',
        false,
        'Estar na cena lhe dá dois olhos e dois ouvidos. Em todas as cabeças só entra o onisciente.',
      ],
      [
        'Revisar pode ser cortar a frase mais bonita do texto.',
        true,
        'Se ela não serve ao que ele quer dizer, vai morar em outro caderno.',
      ],
      [
        'Convém revisar primeiro os acentos e as vírgulas, para depois reler o texto com tranquilidade.',
        false,
        'Metade dessas frases talvez ainda seja cortada. Acentos e vírgulas fecham a revisão.',
      ],
      [
        'Para render uma crônica, o acontecimento precisa ser raro, como os que saem no jornal.',
        false,
        'Basta um telefone que toca. Raro é alguém reparar na hora.',
      ],
    ),
    complete(
      't24',
      [
        'O narrador que entra na cabeça de todas as personagens chama-se narrador ___ (começa com O).',
        'onisciente',
      ],
      [
        'Em “Atendeu a manicure; depois, o rapaz do gás”, o segundo verbo fica subentendido. Isso é uma ___.',
        'elipse',
      ],
    ),
  ],

  quiz: {
    id: 'qt24',
    label: 'Conto, crônica e revisão',
    questions: [
      {
        text: [
          'Dona Consuelo pôs o anel no meu balcão como quem deita uma criança. “Foi de uma condessa”, disse, e fechou os olhos para não ver a minha cara. Depois abriu um. Tinha vindo sem almoço, e recusou duas vezes o biscoito que não parava de olhar. Encostei a lente. Vidro, e do barato. Em quarenta anos, nunca menti sobre uma pedra. Ela ajeitou o chapéu, comprado para a ocasião. Encostei a lente outra vez, só para ter o que fazer.',
          source('Conto escrito para este livro.'),
        ],
        q: 'O conflito central, vivido por quem conta, é entre',
        right: [
          'honestidade e pena',
          'Ele nunca mentiu sobre uma pedra. Do outro lado do balcão, há um chapéu novo.',
        ],
        wrong: [
          ['medo e curiosidade', 'São de Consuelo, que fecha os dois olhos e abre um.'],
          ['orgulho e fome', 'Também são dela. O biscoito é testemunha.'],
          [
            'cansaço e dever',
            'Quarenta anos de balcão cansam qualquer um. Ele, porém, olha a pedra duas vezes.',
          ],
          [
            'amizade e desconfiança',
            'Desconfiar é o ofício dele, e acabou na primeira lente. Amigos, não se diz que sejam.',
          ],
        ],
      },
      {
        text: [
          'Às 8h03, Décio pendura o paletó. Às 10h15, toma o café. Às 12h00, almoça o bife das terças, que já o cumprimenta. Às 15h20, o carimbo cai no chão. Décio olha para ele com gratidão. Às 15h21, o carimbo está de volta à mesa. Às 18h00, o paletó sai do gancho e corre para o ônibus, que nunca se atrasou.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'As horas exatas dessa crônica servem para',
        right: [
          'fazer sentir o tédio dos dias',
          'Se um carimbo no chão é a grande notícia da tarde, os outros minutos pesam muito.',
        ],
        wrong: [
          [
            'dar importância a um encontro',
            'O bife o cumprimenta. É o mais perto que Décio chega de um encontro.',
          ],
          [
            'mostrar a pressa da cidade',
            'Às seis, o paletó corre. Nas dez horas anteriores, quase nada se mexe.',
          ],
          [
            'provar que o caso aconteceu',
            'Num relatório, seria isso. Aqui não há nada de que alguém fosse duvidar.',
          ],
          [
            'preparar o leitor para um susto',
            'A queda do carimbo promete. Um minuto depois, está tudo como antes.',
          ],
        ],
      },
      {
        text: [
          'O sapato do pai apertava. Jacó pisou em três pessoas, duas delas sentadas. Sabrina ria com a mão na boca. A banda recomeçou, depressa demais. Ele olhou para os próprios pés: aquilo não era dança. Juntou coragem e foi pedir a ela a próxima valsa. Sabrina já a guardava para ele, desde que o vira pedir desculpas a uma cadeira.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Se o próprio Jacó contasse a cena, no momento em que ela acontece, que frase teria de sair?',
        right: [
          '“Sabrina já a guardava para ele.”',
          'Isso só ela sabe, e o narrador onisciente, que espia dentro dela. Jacó vai descobrir daqui a um minuto.',
        ],
        wrong: [
          [
            '“O sapato do pai apertava.”',
            'Ninguém sabe disso melhor do que ele. O narrador teve de adivinhar.',
          ],
          ['“Sabrina ria com a mão na boca.”', 'O riso se vê de longe, e ele estava olhando.'],
          ['“A banda recomeçou, depressa demais.”', 'Ele tem ouvidos. O que lhe falta são pés.'],
          [
            '“Aquilo não era dança.”',
            'É um pensamento, mas é o dele. Em primeira pessoa, ficaria ainda mais em casa.',
          ],
        ],
      },
      {
        text: [
          'Na véspera da mudança, Fabiano vendeu o fogão, esqueceu a chave dentro do forno e prometeu à rua inteira que escreveria. Raquel trouxe um bolo e pediu o endereço novo. **O marido dela, a escada.** Fabiano ficou vermelho e foi buscá-la no quintal. Já havia um ninho no terceiro degrau.',
          source('Conto escrito para este livro.'),
        ],
        q: 'No trecho em destaque, o verbo que ficou subentendido é',
        right: [
          'pediu',
          'A escada era dele e estava emprestada havia tanto tempo que criou passarinho.',
        ],
        wrong: [
          [
            'trouxe',
            'Fica bem ao lado do bolo. Mas quem foi buscar a escada, no quintal, foi Fabiano.',
          ],
          ['vendeu', 'Quem vende coisas ali é Fabiano. Aquela não era dele para vender.'],
          ['esqueceu', 'Quem esqueceu a escada foi Fabiano. O dono se lembrou muito bem.'],
          ['prometeu', 'Prometer uma escada é para quem a tem em casa.'],
        ],
      },
      {
        text: [
          table(
            ['Hora', 'Na padaria de Inácia'],
            ['5h', 'Acende-se o forno.'],
            ['6h', 'Abre-se a porta, e o gato entra.'],
            ['7h', 'Chega Gérson, o carteiro.'],
            ['8h', 'Acaba o pão.'],
            ['9h', 'Forma-se a fila.'],
          ),
          source('Tabela inventada para este livro.'),
        ],
        q: 'Qual frase usa um conectivo que contraria a sequência dos fatos?',
        right: [
          'Gérson chegou logo depois de acabar o pão.',
          'Ele chegou uma hora antes. Talvez até explique o que houve com o pão.',
        ],
        wrong: [
          ['O forno foi aceso antes de se abrir a porta.', 'Às cinco, o forno; às seis, a porta.'],
          ['O gato entrou assim que a porta se abriu.', 'Os dois fatos cabem na mesma linha.'],
          [
            'Ainda havia pão quando o carteiro apareceu.',
            'Às sete, havia. Às oito, já não se sabe a quem perguntar.',
          ],
          [
            'Acabou o pão e, em seguida, formou-se a fila.',
            'Soa ao contrário, porque fila costuma vir antes. Pela tabela, foi assim.',
          ],
        ],
      },
      {
        text: [
          'Teresinha prega botões desde menina e nunca se furou. Naquela terça, fazia calor na oficina. Atendeu a noiva, que tinha emagrecido, e o coronel, que não. Otávio trouxe o casaco e o terceiro botão em duas semanas. Falou do tempo. Falou de novo do tempo. Quando ele se levantou para ir embora, ela teve de ir junto: o botão estava pregado no casaco dele e na manga dela.',
          source('Conto escrito para este livro.'),
        ],
        q: 'O detalhe do último botão conta ao leitor que Teresinha está',
        right: [
          'apaixonada',
          'Uma mão que nunca errou costurou os dois. E os botões de Otávio também não caem sozinhos.',
        ],
        wrong: [
          [
            'cansada do ofício',
            'Já era o terceiro freguês. Com a noiva e com o coronel, porém, nada saiu torto.',
          ],
          ['com febre', 'O calor era da oficina, e o coronel também suou.'],
          [
            'com pressa de fechar',
            'Ela ouviu duas vezes a conversa sobre o tempo. Quem tem pressa foge na primeira.',
          ],
          [
            'zangada com o freguês',
            'Três botões em duas semanas dão trabalho. Ninguém se costura a quem quer ver longe.',
          ],
        ],
      },
      {
        text: [
          '**Antes:** O barco, que vinha correndo desde cedo, porque o piloto, que tinha pressa, queria escapar da chuva, que vinha atrás, encostou afinal no porto, onde as pessoas, que também tinham pressa, ficaram, sem que se soubesse por quê, sentadas.',
          '**Depois:** O barco encostou. Ninguém se levantou. Uma garça trocou de pé. O piloto tirou o boné, olhou o rio e o pôs de novo.',
          source('Trecho de uma crônica, escrito para este livro.'),
        ],
        q: 'Com as frases curtas, a versão revisada ganhou um ritmo de',
        right: [
          'descanso',
          'Em cada ponto-final se para um pouco, e na parada não acontece nada. A frase curta também sabe ficar sentada.',
        ],
        wrong: [
          [
            'corrida',
            'É o que frases curtas costumam dar. Estas não empurram a seguinte, e a pressa ficou na primeira versão.',
          ],
          ['marcha', 'Na marcha, todos dão o mesmo passo. Aqui só a garça mexe um pé.'],
          ['dança', 'Garça e boné fazem um par bonito. Falta uma batida que volte sempre igual.'],
          ['tropeço', 'Tropeçava-se antes, a cada “que”.'],
        ],
      },
      {
        text: [
          'Às duas da manhã, Otávio terminou a carta ao vizinho do trombone. Leu-a em voz alta para o gato. Cortou meia página sobre a mãe do homem. Trocou “muito barulho” por “quatro horas e dez de *Parabéns a você*”. Pôs o acento em “infâmia”. Às duas e quinze, enfiou-a por baixo da porta dele. Às nove, com sol e café, entendeu a música. Passou a manhã tentando pescar a carta com um arame.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Que passo da revisão Otávio pulou?',
        right: [
          'Deixar o texto descansar',
          'Às nove, ele já leria a própria carta com outros olhos. E talvez levasse um bolo.',
        ],
        wrong: [
          ['Ler o texto em voz alta', 'Ele o leu. O gato é que não fez observações.'],
          ['Cortar o que sobrava', 'Saiu meia página, e ainda bem que saiu.'],
          [
            'Trocar o vago pelo exato',
            '“Quatro horas e dez” é exatíssimo. Foi a exatidão que o entregou às nove.',
          ],
          ['Conferir a ortografia', 'O acento de “infâmia” está no lugar. A infâmia, não.'],
        ],
      },
      {
        text: [
          'Raquel ia fugir com o circo. À meia-noite, pulou a janela, com a roupa dentro de um balde. Um raio abriu ao meio a mangueira do quintal, e ela nem se virou. Junto às jaulas, o leão bocejou. Tinha os olhos do pai dela depois do almoço. “Entre, que há lugar”, disse o dono. Raquel olhou para o balde. “Só vim saber se o senhor queria comprar um.”',
          source('Conto escrito para este livro.'),
        ],
        q: 'O ponto alto desse conto é uma virada interior. Ela acontece quando',
        right: [
          'o leão boceja',
          'Ela reconhece o pai naqueles olhos, e a fuga acaba ali. O resto é procurar uma desculpa.',
        ],
        wrong: [
          [
            'Raquel pula a janela',
            'É o começo da aventura. A decisão já vinha pronta, dentro do balde.',
          ],
          [
            'o raio parte a mangueira',
            'É o momento mais barulhento, e acontece do lado de fora. Ela nem se vira.',
          ],
          [
            'o dono a convida a entrar',
            'O convite abre a porta do circo. Quem ia entrar já não estava mais ali.',
          ],
          [
            'ela oferece o balde',
            'É quando nós ficamos sabendo. Ela tinha mudado de ideia um pouco antes.',
          ],
        ],
      },
      {
        text: [
          'No banco da minha rua há um senhor que deixa todo mundo passar à frente. “Tenho tempo”, diz ele. Ontem contei onze pessoas. Ele cedeu o lugar até a um guarda-chuva.',
          source('Crônica escrita para este livro.'),
        ],
        q: 'Que frase daria a essa crônica o ponto de partida de um conto?',
        right: [
          '“Ele espera a moça do caixa 3, que se esconde dele.”',
          'Agora alguém quer uma coisa e encontra outra no caminho. É um conflito.',
        ],
        wrong: [
          [
            '“Uma fila é um rio que pede documento.”',
            'É uma boa imagem, e a crônica vive delas. Ninguém ali quer nada.',
          ],
          [
            '“Ele chega antes do gerente e sai depois da faxina.”',
            'Conta um costume. Ainda não há uma pedra no meio dele.',
          ],
          [
            '“Eu também tinha tempo, e nunca reparei nisso.”',
            'Foi o cronista que se olhou no espelho. Cronistas fazem muito isso.',
          ],
          [
            '“Naquela agência, até o relógio anda de chinelo.”',
            'Dá o clima do lugar. Com clima e sem problema, a crônica continua crônica.',
          ],
        ],
      },
    ],
  },
} satisfies Section;
