/*
 * Shows how to recommend a book to a particular person, by joining something in the book to
 * something in the reader after listening first. A short club scene acts out a failed
 * recommendation and a successful one, and the reading then names what made the second work. The
 * activities check that vocabulary, the open questions have the reader try it, and the quiz mostly
 * gives a reader's profile or words from which the fitting choice must be worked out. Everything
 * sits in one object given to topic() when the module loads, and many examples assume works met in
 * earlier topics.
 */
import { figure, heading, list, source, table, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The figure poses a riddle that the text around it answers, so keep them in step: the tape
 * measure goes with Abigail's road, the clock with Elói's rain, the camera with Narciso's Caeiro,
 * the broom with dona Ercília's tram. Hortência has no object there. Quiz clues are spread across
 * the passage, and each wrong option's explanation cites one: one-page chapters suit Zita's many
 * buses, while laughter rules out Nuno, whose grandfather would wake. A source() line can hold a
 * clue too, as 'Reinaldo conserta rádios' does for Pascoal's answer. The forty-seven years between
 * 1930 and 1977 appear in both statements and quiz.
 */
export default topic({
  id: 't25',
  title: 'Leia isto',
  skills: ['EM13LP46'],

  reading: [
    'Na última noite do clube, cada um trouxe um livro para outra pessoa da sala. Elói foi o primeiro:',
    '— Leiam este. É ótimo!',
    'Ninguém se mexeu.',
    '— Ótimo para quem? — perguntou dona Ercília.',
    'Elói olhou em volta. Depois pôs o livro no colo de Abigail:',
    '— Nele, a estrada muda enquanto a gente lê. Leva a trena.',
    'Ela já estava na página 2.',

    heading('Escolher para alguém'),
    'A primeira frase elogiava o livro, que era *Terra sonâmbula*. A segunda foi um **argumento de leitura**: juntou um ponto do livro a um ponto da pessoa. Daí em diante, a noite andou sozinha.',
    figure('25-pares.svg', {
      alt: 'Quatro pares de um objeto e um livro. Uma trena e um livro com uma estrada na capa. Um relógio e um livro com uma nuvem de chuva. Uma câmera e um livro com uma ovelha. Uma vassoura e um livro com um bonde.',
      caption: 'De quem é cada objeto? E que livro combina com ele?',
    }),
    list(
      'Para Elói, que chega tarde a tudo, *Cem anos de solidão*: “Quando você chegar, ainda vai estar chovendo”.',
      'Para Narciso, que fotografa e não explica, os versos de Alberto Caeiro: “Esse também só olha”.',
      'Para dona Ercília, *Laços de família*: “Vai ser difícil varrer”.',
      'Para Hortência, *O Quinze*: “A autora tinha quatro anos nessa seca. Quem contou a ela?”.',
    ),
    'Na roda do Tema 18, todos discutiam a mesma página. Numa **indicação**, o livro muda com a pessoa. Por isso ela começa pela **escuta**: qual foi o último livro que você largou, e em que ponto?',

    heading('Uma praça que escuta'),
    'Num **festival literário**, autores leem, leitores perguntam, e a cidade inteira ouve a conversa dos outros. A Flip acontece em Paraty, no Rio de Janeiro, desde 2003. Muita gente vai por causa de um nome e volta com outro na sacola.',
    'Há quem demore a ser ouvido. Rachel de Queiroz, a autora de *O Quinze*, foi a primeira mulher eleita para a Academia Brasileira de Letras. Era 1977, e a Academia tinha oitenta anos.',
    'Na segunda-feira, Abigail devolveu *Terra sonâmbula*. A trena não tinha dado.',
  ],

  activities: [
    reread(
      't25',
      ['t25', 'Escolher para alguém'],
      ['t18', 'Os papéis da roda'],
      ['t20', 'Para quem serve'],
    ),
    statements(
      't25',
      [
        'Pode-se indicar com gosto um livro de que não se gostou.',
        true,
        'O que cansou você talvez seja o que outra pessoa procura há meses.',
      ],
      [
        'A indicação mais segura é a do livro de que mais gostamos.',
        false,
        'Foi a primeira tentativa de Elói. O entusiasmo era dele, e ficou com ele.',
      ],
      [
        'Numa noite de indicações, discute-se o mesmo que numa roda de leitura.',
        false,
        'A roda pergunta o que a página diz. A indicação pergunta a quem ela faria bem.',
      ],
      [
        'Rachel de Queiroz entrou para a Academia no embalo do seu romance de estreia.',
        false,
        '“O Quinze” é de 1930. A eleição, de 1977. Foi um embalo de quarenta e sete anos.',
      ],
      [
        'Para indicar um livro, ajuda saber qual deles a pessoa abandonou.',
        true,
        'Um marcador esquecido na página 20 conta muita coisa sobre quem o deixou lá.',
      ],
    ),
    pairs(
      't25',
      ['Indicação', 'Um livro com destinatário'],
      ['Argumento de leitura', 'Junta uma página a uma pessoa'],
      ['Escuta', 'Vem antes do conselho'],
      ['Festival literário', 'Autores e público na praça'],
    ),
    complete(
      't25',
      [
        'Autores leem, leitores perguntam, e a cidade inteira ouve: é um festival ___.',
        'literário',
      ],
      [
        'Antes de indicar um livro, convém calar e prestar atenção à pessoa. Essa parte se chama ___.',
        'escuta',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Escolha uma obra dos Temas 11 a 24 e uma pessoa que você conhece. Escreva a indicação em duas frases. A palavra “ótimo” ficou de fora.',
      hint: 'Para uma tia que conversa com as panelas, Pascoal escolheu “Sagarana” e escreveu: “Neste livro há um burrinho com mais juízo do que os vaqueiros. A senhora vai querer responder a ele”. Comece pela pessoa: o que ela faz que mais ninguém faz? Depois procure isso na obra.',
    },
    {
      ask: 'Que três perguntas você faria a alguém antes de lhe indicar um livro? Nenhuma pode ser “De que você gosta?”.',
      hint: 'Graciela pergunta: “Que história você conta sempre, mesmo quando ninguém pediu?”. Com a resposta, sai para a estante. Boas perguntas pedem uma cena, e não uma etiqueta como aventura ou romance. Experimente as suas em duas pessoas e fique com a que rendeu mais.',
    },
  ],

  quiz: {
    id: 'qzT25',
    label: 'Clube de leitura',
    questions: [
      {
        text: [
          '— Um livro para mim? Olhe, eu lido com gado, viajo de ônibus e durmo cedo. Só uma coisa me tira o sono. Todo mês, o patrão me explica a conta, com muita educação, e eu saio de lá devendo. Queria ler sobre isso. De gado eu já entendo.',
          source('Conversa numa biblioteca, inventada.'),
        ],
        q: 'Que obra vista neste bimestre conversa com a pergunta desse leitor?',
        right: [
          'Vidas secas',
          'Fabiano também ouve a explicação do patrão, e também desconfia dela.',
        ],
        wrong: [
          ['Sagarana', 'Há bois e vaqueiros à vontade. Desses ele disse que já entende.'],
          ['Terra sonâmbula', 'O ônibus está lá, queimado, e ninguém cobra a passagem.'],
          [
            'Laços de família',
            'Ana também perde o sossego numa condução. Por um cego, e não por uma conta.',
          ],
          ['Mensagem', 'São navegadores e reis. Nenhum deles esperava pelo fim do mês.'],
        ],
      },
      {
        text: [
          '**Doze tampas.** Um homem coleciona tampas de panela e não tem nenhuma panela. Capítulos de uma página. Convém não estar com a boca cheia.',
          table(
            ['Leitor', 'O que contou'],
            ['Amina', 'Quero um romance que me dure o inverno.'],
            ['Nuno', 'Leio para o meu avô dormir. Se ri, ele acorda.'],
            ['Zita', 'Espero ônibus. Muitos ônibus.'],
            ['Reinaldo', 'Estou aprendendo a cozinhar.'],
            ['Mariamo', 'Só choro com livro. É tão bom.'],
          ),
          source('Ficha e falas inventadas.'),
        ],
        q: 'Para qual desses leitores é a indicação?',
        right: [
          'Para Zita',
          'Um capítulo por ônibus. Os outros passageiros vão querer saber de que ela ri.',
        ],
        wrong: [
          ['Para Amina', 'São doze tampas, e talvez doze páginas. O inverno é mais comprido.'],
          ['Para Nuno', 'Com risadas, o avô não dorme.'],
          ['Para Reinaldo', 'As panelas prometem, mas a coleção é só de tampas.'],
          ['Para Mariamo', 'Pode até sair uma lágrima, de rir. Não é dessas que ela fala.'],
        ],
      },
      {
        text: [
          'Obrigado pelo romance! Oitocentas páginas não me assustam, fantasma também não, e desse autor só me faltava este. Comecei hoje mesmo, na folga do almoço, sentado na cumeeira. Bateu um vento. O primeiro capítulo está no quintal da vizinha, que mandou dizer que é muito bom. Pascoal, telhadista.',
          source('Bilhete inventado.'),
        ],
        q: 'Quem indicou o romance a Pascoal se esqueceu de lhe perguntar',
        right: [
          'onde ele lê',
          'Num telhado, convém um livro que caiba no bolso e goste de altura.',
        ],
        wrong: [
          ['quanto tempo ele tem', 'Oitocentas páginas não o assustam.'],
          ['o que ele já leu', 'Do autor, só lhe faltava esse. Foi um belo acerto.'],
          ['do que ele tem medo', 'Nem de fantasma, nem de altura.'],
          ['em que língua ele lê', 'O português serviu a ele e, por acaso, à vizinha.'],
        ],
      },
      {
        text: [
          'Lourdes, aqui há um casamento, e sei que você foge deles pela janela. Há uma viagem a Belém, que você adia desde 2010. Não é por nada disso. Na página 30, uma mulher remenda uma vela de barco, e eu queria saber se o ponto está certo. Olhe antes que você perca essa agulha que está atrás da orelha.',
          source('Dedicatória inventada.'),
        ],
        q: 'O argumento de leitura liga o romance a uma coisa de Lourdes. Qual?',
        right: [
          'Um ofício',
          'Quem anda de agulha na orelha vai direto à página 30, e com autoridade.',
        ],
        wrong: [
          ['Um medo', 'O do casamento é citado e deixado de lado.'],
          ['Um plano', 'Belém continua adiada. O livro não conta com ela.'],
          ['Uma lembrança', 'A dedicatória não recorda nada que as duas tenham vivido.'],
          ['Um defeito', 'Perder agulhas pode ser um. Ela é chamada por saber usá-las.'],
        ],
      },
      {
        text: [
          table(
            ['Mesa', 'O que acontece'],
            ['Balsa', 'Dois contistas leem o que escreveram.'],
            ['Farinha', 'Leitores contam por que largaram um livro.'],
            ['Porto', 'Uma editora mostra como se faz uma capa.'],
            ['Cais', 'Crianças inventam finais.'],
            ['Ladeira', 'Um crítico anuncia os dez melhores do ano.'],
          ),
          source('Programa de um festival inventado.'),
        ],
        q: 'Em Cruzeiro do Sul, Faizal toma conta de uma biblioteca. Os livros que ele indica voltam com o marcador na página 20. Que mesa pode ajudá-lo mais?',
        right: [
          'A da Farinha',
          'Ali ele vai ouvir o que acontece na página 20. A boa indicação começa pela escuta.',
        ],
        wrong: [
          ['A da Balsa', 'É um prazer, e ele continuaria sem saber de que os leitores fogem.'],
          ['A do Porto', 'A capa já funciona: os livros saem. O problema é voltarem tão cedo.'],
          ['A do Cais', 'Os leitores dele nem chegam perto do final.'],
          [
            'A da Ladeira',
            'Seriam os dez melhores para o crítico. A biblioteca tem outros fregueses.',
          ],
        ],
      },
      {
        text: [
          '**Sábado.** Fui ao clube com o meu romance de amor encapado de jornal. Reinaldo, que levanta um motor com uma das mãos, contou o dele e assoou o nariz. Amina leu três páginas sobre um bule. Continuo achando o bule comprido, e ainda não sei se a minha Estela volta. Vim de ônibus, lendo em pé. O jornal ficou no lixo de lá.',
          source('Diário de Ondino, inventado.'),
        ],
        q: 'De tanto escutar os colegas, Ondino acabou',
        right: [
          'perdendo a vergonha',
          'A capa viajou à mostra. Depois do nariz de Reinaldo, não havia o que esconder.',
        ],
        wrong: [
          ['mudando de opinião', 'O bule continua comprido.'],
          ['descobrindo um livro', 'Voltou com o mesmo que tinha levado.'],
          ['entendendo um final', 'Ele nem chegou lá. Estela ainda pode voltar.'],
          ['fazendo uma amizade', 'Reinaldo o ajudou sem saber, e cada um foi para casa.'],
        ],
      },
      {
        text: [
          list(
            '**Amina:** Ele mente. Olhem o verbo da página 9.',
            '**Faizal:** É o meu preferido desde os doze anos!',
            '**Lourdes:** Para mim, quem escreveu a carta foi ela.',
            '**Nuno:** Ganhou dois prêmios, e não entendi nenhum dos dois.',
            '**Pascoal:** Reinaldo, aqui há um rádio que só pega o ano de 1954.',
          ),
          source('Falas inventadas. Reinaldo conserta rádios.'),
        ],
        q: 'Uns discutem um livro, outros o avaliam. Quem faz uma indicação?',
        right: [
          'Pascoal',
          'Ele nem disse “leia”. Juntou um rádio quebrado a quem conserta rádios.',
        ],
        wrong: [
          ['Amina', 'Ela busca uma passagem, como na roda do Tema 18.'],
          ['Faizal', 'É um elogio sem endereço. Ficamos conhecendo Faizal.'],
          ['Lourdes', 'Ela defende uma leitura, e alguém vai responder.'],
          ['Nuno', 'É um juízo, e contra dois júris de uma vez.'],
        ],
      },
      {
        q: 'Numa indicação, a vida do autor também pode servir de argumento. Quem foi a primeira mulher eleita para a Academia Brasileira de Letras?',
        right: ['Rachel de Queiroz', 'Em 1977, quarenta e sete anos depois de “O Quinze”.'],
        wrong: [
          ['Cecília Meireles', 'A Academia premiou “Viagem”, e não lhe ofereceu cadeira.'],
          ['Clarice Lispector', 'Morreu naquele mesmo ano de 1977, sem ter sido acadêmica.'],
          ['Lygia Fagundes Telles', 'Foi eleita em 1985, quando a porta já estava aberta.'],
          ['Nélida Piñon', 'Foi a primeira mulher a presidir a casa, em 1996.'],
        ],
      },
      {
        text: [
          'Nuno, você acertou em tudo: o farol, a avó, o cachorro manco. Li a primeira frase de pé, no correio. Li-a outra vez para o gato. Em outubro, vou passar dez dias com meu tio, que mora numa ilha onde a luz apaga às sete. Já pus o livro na mala, entre as velas. Não conte o fim a ninguém. Mariamo.',
          source('Carta inventada.'),
        ],
        q: 'Que destino Mariamo deu à indicação de Nuno?',
        right: [
          'Resolveu esperar por outubro',
          'Um livro com farol merece uma ilha no escuro. Ela escolheu também a hora.',
        ],
        wrong: [
          ['Resolveu devolver o livro', 'Ele está na mala, entre as velas.'],
          ['Resolveu dar o livro ao tio', 'O tio entra com a ilha.'],
          [
            'Resolveu ler tudo em voz alta',
            'O gato ouviu uma frase. O resto, por enquanto, é segredo.',
          ],
          ['Resolveu terminar naquela noite', 'Vontade não faltou. Ela parou na primeira frase.'],
        ],
      },
      {
        text: [
          'Reinaldo comprou óculos e lê até bula. Nasceu em Recife e diz que, dessa cidade, já sabe tudo. Adivinha o assassino no primeiro capítulo e vai dormir ofendido. No mês passado, foi posto para fora de um velório: o orador da família tinha uma etiqueta pendurada na manga, e ele a viu antes dos outros.',
          source('Perfil inventado.'),
        ],
        q: 'Todas estas frases são verdadeiras sobre o mesmo romance. Qual delas tem mais chance de levar Reinaldo a abri-lo?',
        right: [
          '“No sermão, o padre perde a peruca.”',
          'Quem não resiste a uma etiqueta não vai resistir a uma peruca.',
        ],
        wrong: [
          ['“A letra é grande e descansa a vista.”', 'Ele já resolveu isso, e agora lê até bula.'],
          ['“A história se passa toda em Recife.”', 'Dessa cidade, ele acha que já sabe tudo.'],
          ['“Ninguém sabe quem tocou o sino.”', 'Ele saberia na página 10, e ficaria ofendido.'],
          ['“São noventa páginas, e voam.”', 'Tamanho não é o problema de quem lê até bula.'],
        ],
      },
    ],
  },
});
