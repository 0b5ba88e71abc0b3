/*
 * Assembles a topic on Portuguese-language literature in Africa, centred on Mozambique, as one
 * default-exported object built by nested calls at load time. The opening letter supplies
 * vocabulary, the next section supplies independence dates, and the last supplies authors, works
 * and terms. The activities and quiz draw on all three, so facts are stated once in the reading
 * and reused further down as the basis for answers and remarks. Changing a year, a gloss or a term
 * therefore means checking the later sections as well. Text fields mix plain strings, which carry
 * asterisk emphasis, with blocks returned by the builders.
 */
import { callout, heading, list, source, topic, verse } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * Dates here are tied together by arithmetic. Brazil's 1822 and Mozambique's 1975 give the 153
 * years in the first statement. Amina is 18 in 1995, so she was born in 1977, two years after
 * independence, and each wrong age is refuted from the same figures: being five in 1975 would make
 * her 25 in the photograph. Craveirinha's 1991 and Chiziane's 2021 give the "trinta anos depois"
 * remark. The letter's postscript explains matabicho and machimbombo, which two quiz passages
 * reuse, while comboio and fato are explained only in that question's remarks. The Camões question
 * has no text field, so a quiz entry can go without a passage.
 */
export default topic({
  id: 't22',
  title: 'A mesma língua, outra terra',
  skills: ['EM13LP48'],

  reading: [
    callout(
      'Maputo, sábado, depois do matabicho',
      'Hortência, perguntas se aqui se fala português. Fala-se, mas não sozinho. A minha avó ralha comigo em changana, que é a língua certa para ralhar. No machimbombo, o cobrador grita em duas línguas e dá o troco numa terceira. A minha tia vende os livros em português e discute o preço em changana. Eu sonho nas duas. Os exames são em português, e os pesadelos, também. Anifa.',
      'P.S.: Diz ao Elói que não se assuste. O matabicho é o café da manhã, e o machimbombo é um ônibus.',
    ),
    source('Carta escrita para este livro.'),

    heading('Uma língua que veio de navio'),
    'O português chegou a Moçambique como chegou aqui: com quem vinha mandar. O Brasil fez a sua **independência** em 1822. A Guiné-Bissau declarou a dela em 1973, e Portugal a reconheceu no ano seguinte. Moçambique, Cabo Verde, São Tomé e Príncipe e Angola conquistaram a sua em 1975. Ainda há quem se lembre da festa.',
    'Os cinco países ficaram com o português como **língua oficial**, a das leis e da escola. Em Moçambique, porém, a maioria das pessoas aprende primeiro outra, como o macua ou o changana. E o escritor, o que faz com a que desceu do navio?',

    heading('Três respostas de Moçambique'),
    list(
      '**Abre-lhe a porta.** *Xigubo* (1964), de José Craveirinha, tem nome de dança de guerra, e palavras do ronga entram nos versos. Em 1991, ele foi o primeiro africano a ganhar o prêmio Camões, o maior da língua portuguesa.',
      '**Põe-na para ouvir.** Paulina Chiziane se diz contadora de histórias. Na sua escrita há **oralidade**, o jeito de quem conta em voz alta. Em 2021, foi a primeira africana a receber o mesmo prêmio.',
      '**Brinca com ela.** Mia Couto chama a isso **brincriação**. Um livro seu de 1994 se intitula *Estórias abensonhadas*. Quantas palavras você acha dentro da segunda?',
    ),
    'Em *Terra sonâmbula* (1992), também de Mia Couto, há uma guerra. Um velho e um menino se abrigam num machimbombo queimado. O menino lê em voz alta uns cadernos que achou ali perto e, enquanto lê, a paisagem parece mudar. É **prosa poética**: romance com ouvido de poema. Guimarães Rosa, do Tema 16, foi um dos que lhe mostraram o caminho.',
    'A carta de Anifa levou três semanas. Desta vez, a língua veio de avião.',
  ],

  activities: [
    reread(
      't22',
      ['t22', 'Uma língua que veio de navio'],
      ['t22', 'Três respostas de Moçambique'],
      ['t16', 'Palavra inventada'],
    ),
    statements(
      't22',
      [
        'Quando o Brasil se tornou independente, Angola e Moçambique davam o mesmo passo.',
        false,
        'Faltavam cento e cinquenta e três anos. Muitos avós de hoje viram esse dia.',
      ],
      [
        'A língua oficial de um país pode ser a segunda que a maioria dos moradores aprende.',
        true,
        'É assim em Moçambique. A avó de Anifa não ralha em língua oficial.',
      ],
      [
        'Dá para entender uma palavra que ninguém tinha escrito antes.',
        true,
        'Basta conhecer as peças. Em “abensonhadas” há uma bênção e um sonho.',
      ],
      [
        'Escrevendo em português, um autor moçambicano deixa de lado as línguas da sua terra.',
        false,
        'Craveirinha trouxe o ronga para dentro do verso. Cabiam os dois.',
      ],
      [
        'Em “Terra sonâmbula”, um velho e um menino atravessam o país de machimbombo.',
        false,
        'O deles está queimado e não sai do lugar. Quem parece andar é a paisagem.',
      ],
    ),
    pairs(
      't22',
      ['Língua oficial', 'A das leis e da escola'],
      ['Oralidade', 'A página guarda uma voz'],
      ['Brincriação', 'Palavra nova com peças velhas'],
      ['Prosa poética', 'Romance com ouvido de poema'],
    ),
    complete(
      't22',
      ['Em Moçambique, as leis e a escola usam o português. Ele é a língua ___.', 'oficial'],
      ['O jeito de quem conta em voz alta, quando passa para a página, chama-se ___.', 'oralidade'],
    ),
  ],

  questions: [
    {
      ask: 'Anifa vem passar uma semana na sua rua. Que cinco palavras daí o dicionário dela talvez não explique? Escreva para cada uma a frase em que ela vai ouvi-la.',
      hint: 'Para um primo de Lisboa, Graciela anotou “arretado”. Em vez de explicar, escreveu: “Arretado, esse bolo! Quem fez?”. Ele entendeu, e ainda quis um pedaço. Escolha palavras que você ouviu nesta semana. Na frase, ponha uma coisa que se possa ver ou comer.',
    },
    {
      ask: 'Peça a alguém mais velho que lhe conte um caso. Escreva-o em dez linhas, de um jeito que ainda se ouça a pessoa.',
      hint: 'O tio de Faizal começava tudo por “Não foi bem assim, mas quase”. Faizal tirou a frase, e o tio sumiu da página. Devolveu-a, e ele voltou, de chapéu. Anote primeiro três coisas que a pessoa repete ou o lugar em que ela faz pausa. O caso vem depois.',
    },
  ],

  quiz: {
    id: 'qzT22',
    label: 'Literaturas africanas em português',
    questions: [
      {
        text: [
          'Em Recife há três meses, Mariamo já diz “café da manhã” sem pensar. Aos domingos, senta-se sozinha no fundo da padaria e pede, baixinho, um matabicho. O rapaz do balcão sorri, traz o pão e se afasta, com respeito. Ela repete a palavra para a xícara. O café esfria.',
          source('Conto escrito para este livro.'),
        ],
        q: 'Nesses domingos, a palavra de Maputo serve a Mariamo para',
        right: ['matar a saudade', 'Por alguns minutos, a padaria fica do outro lado do mar.'],
        wrong: [
          ['guardar um segredo', 'Ela fala baixinho, e o rapaz já sabe o que trazer.'],
          ['mostrar respeito', 'O respeito é dele, que se afasta.'],
          ['provocar um sorriso', 'Ele sorri, e ela está olhando para a xícara.'],
          ['corrigir alguém', 'Ninguém errou. Ela mesma diz “café da manhã” nos outros dias.'],
        ],
      },
      {
        text: [
          'O céu prometia desde agosto. Em novembro, despejou de uma vez tudo o que estava atrasado, e mais um pouco, pela demora. O velho pôs a bacia debaixo da goteira e conferiu. “Chuvida”, disse.',
          source('Trecho de um romance inventado.'),
        ],
        q: 'Guimarães Rosa e Mia Couto montavam palavras com peças conhecidas. Na que o velho montou, a chuva se encontra com',
        right: ['a dívida', 'O céu prometeu, atrasou e pagou com juros. O velho foi receber.'],
        wrong: [
          [
            'a vida',
            'Ela está no som, e todo mundo espera por ela. Mas o velho confere, como quem cobra.',
          ],
          ['a dúvida', 'Três meses de espera dão muitas. No dia da bacia, já não restava nenhuma.'],
          ['a ida', 'Nada vai embora nesse trecho. Só chega.'],
          ['a ferida', 'O telhado tem um buraco, e o velho parece até contente com ele.'],
        ],
      },
      {
        text: [
          'Maputo, 1995. Amina no dia em que fez dezoito anos, ao lado do rádio da família. Foi nele que a avó ouviu, de pé, a notícia da independência.',
          source('Legenda de uma fotografia inventada.'),
        ],
        q: 'No dia em que a avó ouviu essa notícia, Amina',
        right: [
          'não era nascida',
          'Moçambique ficou independente em 1975. Amina é de 1977, e o rádio, mais velho.',
        ],
        wrong: [
          ['tinha cinco anos', 'Então faria vinte e cinco na fotografia.'],
          ['tinha dez anos', 'Ela só chegou aos dez em 1987, com o país já crescido.'],
          [
            'tinha quinze anos',
            'Aos quinze, em 1992, poderia ter lido “Terra sonâmbula”, que acabava de sair.',
          ],
          [
            'tinha dezoito anos',
            'Essa é a idade dela na fotografia, vinte anos depois da notícia.',
          ],
        ],
      },
      {
        text: [
          verse(
            'Minha tia não andava:',
            'devagava.',
            'Saía às seis para a missa',
            'e às sete',
            'ainda dava bom-dia à mangueira.',
          ),
          source('Poema escrito para este livro.'),
        ],
        q: 'Diante da língua que recebeu, quem escreveu esse poema resolveu',
        right: ['inventar uma palavra', '“Devagar” virou verbo, e a tia o conjuga sem pressa.'],
        wrong: [
          [
            'trazer uma palavra de fora',
            'Parece estrangeira, até se reconhecer o “devagar” lá dentro.',
          ],
          ['imitar a fala de alguém', 'A tia dá bom-dia, e não a ouvimos.'],
          ['mudar o sentido de uma palavra', 'Para mudar de sentido, ela teria de existir antes.'],
          ['inverter a ordem das frases', 'Elas vêm na ordem de sempre. Quem se demora é a tia.'],
        ],
      },
      {
        text: [
          'Eram dois vizinhos. Dois, não: três, que o terceiro estava dormindo. Um tinha um galo, e o outro tinha razão. Vocês já viram galo perder discussão? Pois o homem falava, falava, falava, e o galo olhando. Quem muito fala dá bom-dia a cavalo. Às cinco da manhã, o galo respondeu, uma vez só. Acordou o terceiro.',
          source('Conto escrito para este livro.'),
        ],
        q: 'O conto tem muitas marcas de oralidade. Qual destas não aparece?',
        right: ['A imitação de um som', 'O galo cantou, e ninguém fez cocoricó.'],
        wrong: [
          ['A pergunta a quem escuta', '“Vocês já viram?” Há gente sentada em volta.'],
          ['A palavra repetida', '“Falava, falava, falava.” O galo contou.'],
          ['O provérbio', 'O do cavalo é antigo, e aqui veio a calhar.'],
          [
            'A correção no meio do caminho',
            '“Dois, não: três.” Quem escreve apagaria. Quem fala segue.',
          ],
        ],
      },
      {
        text: [
          '“Faizal, cheguei! O machimbombo atrasou-se, mas o comboio esperou por mim. Matabichei às seis, à janela, e ao meio-dia a tua irmã tinha a mesa posta. Só não contes comigo bem-vestido na festa. O fato novo, as meias e a escova de dentes ficaram no banco da estação, muito juntinhos, a ver passar os outros. Nuno.”',
          source('Mensagem inventada, no português de Maputo.'),
        ],
        q: 'O que Nuno perdeu na viagem?',
        right: [
          'A mala',
          'O que ia dentro dela ficou no banco. Fato, do outro lado do mar, é terno.',
        ],
        wrong: [
          ['O ônibus', 'É o machimbombo. Atrasou-se, e Nuno estava nele.'],
          ['O trem', 'É o comboio, que teve a gentileza de esperar.'],
          ['O café da manhã', 'Quem matabichou já tomou o seu, e à janela.'],
          ['O almoço', 'A irmã de Faizal cuidou disso.'],
        ],
      },
      {
        q: 'O prêmio Camões, o maior da língua portuguesa, existe desde 1989. Quem foi o primeiro africano a recebê-lo?',
        right: [
          'José Craveirinha',
          'Foi em 1991, com versos em que o português e o ronga dançam juntos.',
        ],
        wrong: [
          ['Pepetela', 'O romancista angolano entrou na lista em 1997.'],
          ['Mia Couto', 'A vez dele foi em 2013, depois de muita palavra inventada.'],
          ['Germano Almeida', 'É de Cabo Verde, e o seu prêmio é de 2018.'],
          ['Paulina Chiziane', 'Foi a primeira africana, em 2021. Trinta anos depois.'],
        ],
      },
      {
        text: [
          'Em casa é macua, e acabou-se: a avó não responde a outra coisa. Na escola é português, até na fila da água. No mercado, o preço sobe numa língua e desce na outra. No tribunal, o meu tio respondeu em macua, esperou, e um senhor repetiu tudo em português. Ao domingo, o padre reza na dele, e nós cantamos por cima na nossa. Ninguém baixa a voz.',
          source('Depoimento de uma moçambicana inventada.'),
        ],
        q: 'Em que lugar as duas línguas se ouvem ao mesmo tempo?',
        right: ['Na igreja', 'Uma reza, a outra canta por cima, e Deus que se arranje.'],
        wrong: [
          ['Em casa', 'Ali a avó decidiu por uma.'],
          ['Na escola', 'É a língua oficial, da aula até a fila da água.'],
          ['No mercado', 'As duas trabalham, cada uma na sua vez: a que sobe e a que desce.'],
          ['No tribunal', 'O tio falou, esperou, e só depois veio o português.'],
        ],
      },
      {
        text: [
          'O mar entrou sem bater, como todos os anos. Sentou-se à mesa, perguntou pelos mortos, um a um, e trocou o nome das crianças. De noite, roncou tanto que ninguém dormiu. De manhã, tinha ido embora com o chapéu do meu pai. “Deixem”, disse a minha mãe. “Ele traz no Natal.”',
          source('Prosa poética escrita para este livro.'),
        ],
        q: 'Nessa prosa poética, o mar se comporta como',
        right: [
          'um parente',
          'Não bate à porta, ronca, confunde as crianças, e ninguém se zanga. Cada família tem o seu.',
        ],
        wrong: [
          ['um ladrão', 'O chapéu foi com ele. Mas de um ladrão não se espera que volte no Natal.'],
          ['um patrão', 'Ele se senta à mesa, e não dá ordem nenhuma.'],
          ['um professor', 'Chama pelos nomes um a um, e erra quase todos.'],
          ['um noivo', 'Um noivo bateria à porta, pelo menos no começo.'],
        ],
      },
      {
        text: [
          '— Por que a senhora escreve em português?',
          '— Aos nove anos, li a minha redação para a turma. O professor disse que aquela língua era grande demais para a minha boca. Hoje me leem em doze países, e vivo disso. Minha avó, que não lê, guarda os livros debaixo da cama. O primeiro, mandei ao professor. Na dedicatória pus uma palavra: “Coube”.',
          source('Entrevista inventada.'),
        ],
        q: 'A escritora escolheu o português para',
        right: [
          'responder a um insulto',
          'A resposta levou anos, teve um livro inteiro e coube numa palavra.',
        ],
        wrong: [
          [
            'ser lida em muitos países',
            'São doze. Aconteceu depois, e não era a conta que ela tinha a acertar.',
          ],
          ['ganhar a vida', 'Ela vive disso hoje. Aos nove anos, pensava em outra coisa.'],
          ['cumprir uma promessa', 'Ninguém lhe pediu nada, e muito menos o professor.'],
          ['esconder algo da avó', 'A avó não lê, e dorme em cima da coleção.'],
        ],
      },
    ],
  },
});
