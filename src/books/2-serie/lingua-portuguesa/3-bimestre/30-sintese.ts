/*
 * Builds the closing topic of the book as one plain data object handed to topic(): a story to
 * read, four activities, two open questions and a ten-question quiz. The reading comes first
 * because the rest draws on it: its two questions and its dates return in the true-or-false
 * statements, the quiz answers and the links back to earlier passages. Nothing here runs after
 * loading, so a change is a change of text, and the care needed is in keeping repeated facts,
 * headings and topic numbers in step with one another and with the other topics.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * Every quiz question pairs its right answer, and each of four wrong ones, with the reason shown
 * for it; a stem without a question mark, such as “o que mudou foi”, is completed by lower-case
 * options. The dates in the reading carry answers: 1897 to 1977 gives the “oitenta anos” of the
 * third statement, and 1977 comes before 1982, 1991, 2021 and 2023, which makes Rachel de Queiroz
 * the first. Each activity repeats the topic's id. The reread entries quote headings letter for
 * letter, one from this very reading, so a renamed heading must be renamed there too.
 */
export default topic({
  id: 't30',
  title: 'A mesa continua balançando',
  skills: ['EM13LP37', 'EM13LP38', 'EM13LP39', 'EM13LP40', 'EM13LP46', 'EM13LP48', 'EM13LP50'],

  reading: [
    'Debaixo do pé mais curto da mesa faltam onze milímetros. Abigail sabia disso havia duas semanas e não contou a ninguém. Onze milímetros era também a espessura da antologia.',

    heading('Duas perguntas que servem para tudo'),
    'Numa ponta da mesa fazia-se um jornal. Na outra, lia-se um romance. Quem passava pela porta ouvia as mesmas duas perguntas:',
    table(
      ['Pergunta', 'Na redação', 'No clube'],
      [
        '**Quem te contou?**',
        'a fonte, o rastro, a assinatura',
        'o narrador, o eu lírico, o heterônimo',
      ],
      ['**O que ficou de fora?**', 'a voz que ninguém ouviu', 'o vazio que espera você'],
    ),
    'As respostas é que são diferentes. O buraco de uma notícia, a gente tapa. O de um poema, às vezes, a gente deixa aberto e olha por ele.',

    heading('A lista também tem buracos'),
    'Faça a segunda pergunta à própria estante. A Academia Brasileira de Letras é de 1897. Elegeu Rachel de Queiroz, a primeira mulher, em 1977, e Ailton Krenak, o primeiro indígena, em 2023. O prêmio Camões chegou à África em 1991, com José Craveirinha, e a uma africana em 2021, com Paulina Chiziane. Eles já escreviam. A lista é que lia devagar.',
    callout(
      'Antes da prova',
      'Feche este livro e explique um tema a alguém, ou a uma parede. Onde a voz falhar, abra. Os Temas 28 e 29 ajudam a achar esses lugares. Depois durma. Amanhã, comece pelo que falhou.',
    ),

    heading('Onze milímetros'),
    'Na última sexta-feira, Elói se ajoelhou com a antologia na mão.',
    '— É do tamanho certo!',
    'Antes de empurrá-la, quis ver em cima de quem o pé ia ficar. Era o pão de Balbina. Virou a folha: a sesta de Viriato. Virou outra. Leu um verso em voz alta, depois mais um, e ficou lendo ali mesmo, no chão. Os outros foram se sentando.',
    'A mesa está como sempre esteve.',
    'Já escurecia quando Narciso, que tirou todas as fotos desta história e não aparece em nenhuma, pôs a câmera em cima dela, apertou o botão e correu.',
    'A mesa balançou.',
    figure('30-foto.svg', {
      alt: 'Uma fotografia torta e tremida. Nela estão Hortência, de coque, Elói, de boné, Abigail, com a trena no pescoço, dona Ercília, com a vassoura para cima, e, na beirada, quase fora do quadro, Narciso, que acabou de chegar.',
      caption: 'Saiu tremida. Estão todos nela.',
    }),
  ],

  activities: [
    reread(
      't30',
      ['t30', 'Duas perguntas que servem para tudo'],
      ['t2', 'O que ficou de fora'],
      ['t11', 'Os vazios do texto'],
    ),
    statements(
      't30',
      [
        'Quem aprende a conferir uma notícia já sabe, pelo mesmo caminho, ler um poema.',
        false,
        'As perguntas ajudam nos dois. Mas o poema pode deixar uma delas sem resposta, de propósito.',
      ],
      [
        'Diante de um texto sem autor conhecido, a pergunta “Quem te contou?” perde o sentido.',
        false,
        'É aí que ela mais trabalha: resta o narrador, e resta quem passou o texto adiante.',
      ],
      [
        'A Academia Brasileira de Letras foi fundada por homens e mulheres, em 1897.',
        false,
        'A primeira mulher foi eleita oitenta anos depois.',
      ],
      [
        'Uma lista dos melhores livros diz alguma coisa sobre quem a fez.',
        true,
        'Pergunte o que ficou de fora, e ela começa a falar do dono.',
      ],
      [
        'Na véspera da prova, rende mais rever com calma os temas de que você gosta.',
        false,
        'Esses você conta até dormindo. Vá aos que fazem a voz falhar.',
      ],
    ),
    pairs(
      't30',
      ['A redação', 'Temas 01 a 10'],
      ['O clube', 'Temas 11 a 25'],
      ['A turma publica', 'Temas 26 e 27'],
      ['As revisões', 'Temas 28 e 29'],
    ),
    complete(
      't30',
      ['Na notícia, quem conta o que viu ao repórter é a ___.', 'fonte', 'testemunha'],
      ['No romance, a voz que conta a história é a do ___.', 'narrador'],
    ),
  ],

  questions: [
    {
      ask: 'Escolha um caso que todo mundo conta no lugar onde você mora. Faça-lhe as duas perguntas deste tema. Quem poderia responder a cada uma?',
      hint: 'Na rua de Juraci, dizia-se que um cantor famoso tinha dormido na pensão. Ele perguntou quem abriu a porta ao cantor. Ninguém. Todos conheciam alguém que conhecia a porta. Comece pela pessoa mais velha que conta o caso e peça a ela um detalhe: a cor da mala, o nome do cachorro.',
    },
    {
      ask: 'Se você pudesse pôr uma página sua naquela antologia, sobre o que seria? Escreva a primeira frase.',
      hint: 'Marieta começou assim: “Meu tio guardava pregos usados por ordem de tristeza”. Ela não tinha uma grande ideia. Tinha um tio e uma lata. Olhe para uma coisa pequena que só você viu de perto e conte-a como se a mesa inteira estivesse escutando.',
    },
  ],

  quiz: {
    id: 'qzT30',
    label: 'Revisão do bimestre',
    questions: [
      {
        text: [
          '**Na redação.** Rosângela telefonou ao porto, ouviu dois barqueiros e voltou para ver a placa. Do último número restava metade. Escreveu: “no começo dos anos 1950”.',
          '**No clube.** Tereza leu o conto de uma vez e disse logo: “O marinheiro mente. Ou eu é que não vou com o bigode dele”.',
          source('Cenas escritas para este livro.'),
        ],
        q: 'Checar, como no Tema 03, e interpretar, como no 18, têm algo em comum. Nessas cenas, o que as duas fazem?',
        right: [
          'Admitem uma dúvida',
          'Uma não escreveu o ano exato. A outra desconfiou do marinheiro e, em seguida, de si mesma.',
        ],
        wrong: [
          ['Voltam ao original', 'Rosângela foi rever a placa. Tereza não reabriu o conto.'],
          ['Ouvem outras pessoas', 'Os dois barqueiros são da primeira cena.'],
          ['Esperam antes de falar', 'Tereza falou logo.'],
          ['Mudam de assunto', 'Placa e marinheiro continuam onde estavam.'],
        ],
      },
      {
        text: [
          'Escrevo esta coluna numa rede. Ontem, em editorial, este jornal elogiou os bancos da praça, e faz bem. Um leitor prefere cadeira. O fabricante que entrevistei tem doze redes e dorme no chão. Já seu Inocêncio, que mora no meu conto de domingo, resmunga que rede é coisa de preguiçoso. Recebi três cartas furiosas. Uma era da minha mãe.',
          source('Coluna inventada, assinada por Balbina Reis.'),
        ],
        q: 'Nos Temas 07, 10, 20 e 24, você procurou o dono de cada voz. De quem é a opinião de que rede é coisa de preguiçoso?',
        right: [
          'De uma personagem',
          'Seu Inocêncio só existe no conto. As cartas erraram de endereço, até a da mãe.',
        ],
        wrong: [
          ['Da colunista', 'Ela só escreveu a frase, e deitada numa rede.'],
          ['Do jornal', 'A opinião dele está no editorial e é sobre bancos.'],
          ['De um leitor', 'Esse prefere cadeira e não xingou ninguém.'],
          ['De um entrevistado', 'O fabricante dorme no chão. É esquisito, mas não é um juízo.'],
        ],
      },
      {
        text: [
          table(
            ['Infográfico: o que se ouve da sala 3', 'Sumário de uma antologia'],
            ['1. galo no muro', '1. O mosquito no meu ouvido'],
            ['2. sino na praça', '2. Briga na cozinha'],
            ['3. apito no porto', '3. O rádio do vizinho'],
            ['4. trovão na serra', '4. O silêncio da lua'],
          ),
          source('Listas inventadas.'),
        ],
        q: 'O infográfico do Tema 09 e a antologia do Tema 26 precisavam de uma ordem. Que critério explica estas duas listas?',
        right: [
          'A distância',
          'Do muro à serra, do ouvido à lua: cada item fica mais longe do que o anterior.',
        ],
        wrong: [
          ['O barulho', 'Cresce do galo ao trovão. Na outra lista, a lua acaba em silêncio.'],
          ['A altura', 'Lua e trovão ajudam. O porto fica lá embaixo.'],
          ['A idade', 'Nem o galo nem o vizinho disseram a sua.'],
          ['A hora do dia', 'O galo abre bem, e o resto pode acontecer a qualquer hora.'],
        ],
      },
      {
        text: [
          callout(
            'NOTÍCIA · sexta-feira, 12 de junho',
            'A biblioteca ganhou ontem uma escada. Segundo a bibliotecária, ninguém alcançava a última prateleira desde 2011. Lá estavam uma bola, um dicionário e o violão que Cassiano julgava perdido.',
            'Belinha Farias',
          ),
          source('Folha inventada.'),
        ],
        q: 'O que falta a essa folha para ir ao mural do Tema 27?',
        right: [
          'O título',
          'De longe, é ele que se lê. “Escada devolve violão” faria muita gente parar.',
        ],
        wrong: [
          ['O selo', 'Está no alto: notícia.'],
          ['A data', 'Vem logo depois do selo.'],
          ['A fonte', 'É a bibliotecária, e ela subiu para ver.'],
          ['A assinatura', 'Belinha pôs o nome inteiro.'],
        ],
      },
      {
        text: [
          '**Agosto.** “Atrasei-me. O venerável ancião contemplava o alvorecer. Indaguei-lhe, sem rodeios, quanto devia. ‘Nada’, proferiu. Quedei-me em silêncio. Ele acrescentou: ‘Quase nada’.”',
          '**Outubro.** “Cheguei atrasado. O velho olhava o dia nascer. Perguntei, sem rodeios, quanto devia. ‘Nada’, disse. Fiquei quieto. Ele disse: ‘Quase nada’.”',
          source('Duas versões de Elói, escritas para este livro.'),
        ],
        q: 'Do Tema 01 ao 27, Elói aprendeu muita coisa. Nesses dois textos, o que mudou foi',
        right: [
          'o vocabulário',
          'O ancião virou velho, e a gente passou a vê-lo. O resto já estava lá em agosto.',
        ],
        wrong: [
          ['a pontualidade', 'Ele chega atrasado nas duas, com a maior regularidade.'],
          ['a paciência de escutar', 'Nas duas, ele se cala, e o velho continua.'],
          ['a coragem de perguntar', '“Sem rodeios” está em agosto e em outubro.'],
          ['a ordem dos fatos', 'Atraso, amanhecer, pergunta, silêncio: é a mesma.'],
        ],
      },
      {
        text: [
          'Expliquei o lide à minha avó, que agora o exige até nas novelas. Li o Tema 14 em voz alta para o cachorro. Desenhei a pirâmide no espelho embaçado e dormi às nove. Hoje caiu a linha-fina. Gelei de alegria: no domingo, no quiz, eu tinha jurado que era coisa de costureira! Fiquei com tanta raiva que passei o dia repetindo: entre o título e o lide, entre o título e o lide.',
          source('Diário de Viriato, escrito para este livro.'),
        ],
        q: 'Ele estudou com a revisão do Tema 28 e com muito mais. Na prova, o que o fez lembrar da linha-fina?',
        right: [
          'Ter errado uma questão',
          'A raiva de domingo valeu o ponto de hoje. Erro antes da prova é estudo.',
        ],
        wrong: [
          ['Ter explicado a matéria', 'A avó aprendeu o lide, que não caiu.'],
          ['Ter lido em voz alta', 'O cachorro ficou com o Tema 14.'],
          ['Ter feito um desenho', 'No espelho estava a pirâmide.'],
          ['Ter dormido cedo', 'Ajudou a prova inteira. A linha-fina já tinha dono.'],
        ],
      },
      {
        q: 'Cada um destes escritores abriu uma lista a gente que ainda não estava nela. Quem abriu a sua primeiro?',
        right: [
          'Rachel de Queiroz',
          'Em 1977, na Academia Brasileira de Letras. A casa já tinha oitenta anos.',
        ],
        wrong: [
          ['José Craveirinha', 'Foi o primeiro africano com o prêmio Camões, em 1991.'],
          ['Paulina Chiziane', 'Foi a primeira africana com o mesmo prêmio, em 2021.'],
          ['Ailton Krenak', 'A Academia o elegeu em 2023, o mais recente dos cinco.'],
          ['Gabriel García Márquez', 'O primeiro Nobel da Colômbia é dele, de 1982. Chegou perto.'],
        ],
      },
      {
        text: [
          '**Cruzeiro do Sul espera por você!** De manhã, o Juruá brilha. Às três, a chuva passa para dar boa-tarde. Crianças pulam da balsa, o vizinho lhe oferece café, e a noite chega com sapos e violão. E a farinha? Ah, a farinha! Aparece na mesa, quentinha e crocante, como se caísse do céu.',
          source('Folheto inventado.'),
        ],
        q: 'Quem mora aqui perguntaria ao folheto: “O que ficou de fora?”. Foi',
        right: [
          'o trabalho',
          'Alguém plantou, arrancou, ralou, prensou e torrou. Do céu, até hoje, só caiu a chuva.',
        ],
        wrong: [
          ['a chuva', 'Vem às três, educadíssima.'],
          ['a noite', 'Tem sapos e violão.'],
          ['a infância', 'Está pulando da balsa.'],
          ['a vizinhança', 'Ofereceu café.'],
        ],
      },
      {
        text: [
          'O barqueiro viu o clarão e não disse nada: escreveu. A professora leu o bilhete à turma, uma vez. Na primeira fila, um menino dormia. A irmã dele, não. Guardou cada palavra, mudou de rio, envelheceu. Aos sábados, desembaraçava o meu cabelo com o mesmo pente que usara na minha mãe. Cada nó valia um pedaço do clarão. No portão, a vizinha fingia que varria.',
          source('Começo de um conto escrito para este livro.'),
        ],
        q: '“Quem te contou?”, diria Hortência. A narradora soube do clarão',
        right: [
          'pela avó',
          'É ela a menina que não dormiu. Entre o rio e o pente passaram-se uma carta, uma aula e uma vida.',
        ],
        wrong: [
          ['pelo barqueiro', 'É a fonte primeira. Viu, escreveu e ficou para trás.'],
          ['pela professora', 'Ela leu para a turma, muito antes de a narradora nascer.'],
          ['pelo irmão', 'Dormia na primeira fila, e não é irmão de quem conta.'],
          ['pela vizinha', 'Estava escutando também, com a vassoura parada.'],
        ],
      },
      {
        text: [
          '“O que o jornal tem a ver com o clube? Discutir, discute-se até na fila do pão. Erro, eu acho em qualquer lugar. Eu me lembro é do Elói, três semanas numa esquina, até o homem do picolé abrir a boca. E de nós naquela chuva, sem saber se o cachorro chegava. Lá fora, todo mundo quer saber já. Aqui a gente puxava uma cadeira.”',
          source('Fala de dona Ercília, escrita para este livro.'),
        ],
        q: 'Para dona Ercília, a redação e o clube se parecem porque, nos dois,',
        right: [
          'se espera',
          'Pelo homem, pelo cachorro, pela próxima página. A cadeira era para isso.',
        ],
        wrong: [
          ['se discute', 'Na fila do pão também, e ninguém publica nada.'],
          ['se erra', 'Ela acha erros em qualquer lugar. Não é o que junta os dois.'],
          ['se aprende', 'Deve ter sido verdade. Não é disso que ela se lembra.'],
          ['se fala', 'Nas duas lembranças, ainda ninguém abriu a boca.'],
        ],
      },
    ],
  },
});
