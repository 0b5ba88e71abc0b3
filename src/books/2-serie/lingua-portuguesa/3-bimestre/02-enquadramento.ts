/*
 * Builds one Portuguese lesson on news framing as a single nested literal and exports what `topic`
 * returns for it. There is no branching or mutable state: the helper calls nested in the literal
 * run while the module loads, and their results reach `topic` as parts of its argument. The
 * reading introduces the vocabulary (enquadramento, recorte, parcial, falso) that the activities
 * then practise, while the quiz mostly supplies its own short texts and asks the reader to apply
 * the ideas to them. Wording is therefore coupled across sections, so a change to a definition or
 * a story detail has to be followed through the exercises and explanations that lean on it.
 */
import { callout, figure, heading, list, source, table, topic } from '#book/write.ts';
import { complete, pairs, reread, statements } from './pieces.ts';

/**
 * The id 't2' is repeated in each activity call, and `reread` names headings by their exact text,
 * so renaming either heading means editing those strings too; the checagem topic also points at 'O
 * que ficou de fora'. Statements are claim, truth value, explanation; quiz options pair an answer
 * with its explanation, one right against four wrong. Explanations depend on figures in the item:
 * in the library poll 90 + 70 + 40 = 200, and 90 is 45%, so “Maioria” is the false title, while 70
 * + 40 makes “110 não aprovam” true. That item asks for the falsehood, so its `wrong` entries are
 * the true titles.
 */
export default topic({
  id: 't2',
  title: 'A moldura da notícia',
  skills: ['EM13LP38'],

  reading: [
    'A final do campeonato do bairro acabou debaixo de chuva, com um gol aos 44 do segundo tempo. Na segunda-feira, havia quatro títulos no mural da padaria:',
    list(
      '“Salomão decide a final no último minuto”',
      '“Goleiro escorrega e entrega a taça”',
      '“Chuva estraga a festa do campeão”',
      '“Olaria é vice pela quinta vez”',
    ),
    'É o mesmo gol, o mesmo goleiro e a mesma água. Ninguém mentiu. Mas cada título pôs uma moldura diferente em volta do fato. Isso se chama **enquadramento**: o repórter escolhe a porta, e quem entra por ela já vai formando uma opinião no corredor.',

    heading('Três ferramentas'),
    list(
      '**As palavras.** Quem *diz* apenas fala. Quem *admite* parece ter culpa. Quem *alega* parece não ter prova.',
      '**As vozes.** O atacante deu entrevista. O goleiro já tinha ido embora, a pé, de luvas.',
      '**A ordem.** O que vem primeiro pesa mais.',
    ),

    heading('O que ficou de fora'),
    'Toda notícia é um **recorte**, porque o jogo inteiro não cabe no papel. Por isso ninguém é neutro até o fim, nem quem jura que é. Dá para cobrar outra coisa: que ouça os atingidos, que não misture fato com torcida e que não esconda o que atrapalha a sua versão.',
    'Repare na diferença. Um relato **parcial** pode ser feito só de verdades, colhidas de um lado da cerca. Um relato **falso** conta o que não houve. O primeiro se completa. O segundo se corrige.',
    callout(
      'O que diz a profissão',
      'O Código de Ética dos Jornalistas Brasileiros, de 2007, pede que se ouça o maior número possível de envolvidos, sobretudo quem é acusado. Pede também que se corrija o que saiu errado e que ninguém use o crachá para conseguir vantagens.',
    ),
    'Na quinta, Elói achou o goleiro. Chama-se Uriel, tem dezenove anos e pegou dois pênaltis naquele campeonato. Isso não tinha cabido em título nenhum.',
  ],

  activities: [
    reread('t2', ['t2', 'Três ferramentas'], ['t2', 'O que ficou de fora']),
    statements(
      't2',
      [
        'Se dois jornais contam o mesmo fato de modos diferentes, um dos dois está mentindo.',
        false,
        'Salomão decidiu e o goleiro escorregou. As duas coisas aconteceram no mesmo segundo.',
      ],
      [
        'Um texto feito só de informações verdadeiras pode enganar quem lê.',
        true,
        'Basta escolher as verdades de um lado e deixar as do outro na chuva.',
      ],
      [
        'Decidir o que entra numa notícia já é interferir nela.',
        true,
        'O recorte não é defeito do repórter. É o tamanho do papel.',
      ],
      [
        'O repórter deve procurar a pessoa acusada mesmo quando sabe que ela vai negar.',
        true,
        'Negar também é uma informação. E às vezes, junto com o “não”, vem um documento.',
      ],
      [
        'Quem avisa ao leitor que tem um lado fica livre de ouvir o outro.',
        false,
        'O aviso é honesto e não substitui o trabalho. O leitor continua precisando do fato inteiro.',
      ],
    ),
    pairs(
      't2',
      ['Moldura', 'A porta por onde o leitor entra'],
      ['Recorte', 'O que coube no papel'],
      ['Relato parcial', 'Verdades de um lado só'],
      ['Relato falso', 'Conta o que não aconteceu'],
    ),
    complete(
      't2',
      ['A moldura que uma notícia põe em volta do fato é o seu ___.', 'enquadramento'],
      [
        'O texto não mente, mas ouviu apenas a torcida do campeão. É um relato ___.',
        'parcial',
        'tendencioso',
        'enviesado',
      ],
    ),
  ],

  questions: [
    {
      ask: 'Escreva dois títulos verdadeiros para a mesma festa, aula ou partida: um que dê vontade de ter ido, outro que dê alívio de ter faltado.',
      hint: 'Num casamento em que faltou luz, cabem “Noivos dançam à luz de velas” e “Convidados jantam sem ver o prato”. Faça antes uma lista de cinco coisas que aconteceram. Use duas em cada título. A que sobrou é o seu recorte: por que ela sobrou?',
    },
    {
      ask: 'O goleiro Uriel quer escrever ele mesmo a notícia da final. O jornal publica?',
      hint: 'Uma maquinista mandou ao jornal a sua versão de um atraso. Saiu, com o nome dela e uma linha que dizia: “Conduzia o trem”. O que o leitor ganha com quem estava lá? O que ela não podia ver da cabine? Talvez o texto de Uriel caiba, e a dúvida seja em que página.',
    },
  ],

  quiz: {
    id: 'qzT2',
    label: 'Enquadramento da notícia',
    questions: [
      {
        text: [
          '**Rascunho:** Perguntada sobre o piano, a diretora respondeu que a sala estava em reforma.',
          '**Versão publicada:** Perguntada sobre o piano, a diretora desconversou: a sala estava em reforma.',
          source('Trechos escritos para este livro.'),
        ],
        q: 'O verbo da versão publicada sugere que a diretora',
        right: [
          'esconde alguma coisa',
          'Quem desconversa foge da pergunta. O leitor já sai à procura do piano.',
        ],
        wrong: [
          ['está irritada', 'Para isso serviria “esbravejou” ou “cortou”.'],
          ['fala sem provas', 'Seria o efeito de “alegou”.'],
          ['sente orgulho', 'Combinaria com “gabou-se”.'],
          ['confessa uma culpa', 'Quem confessa é quem “admite”. Ela, no texto, não admite nada.'],
        ],
      },
      {
        text: [
          '**Jornal A:** O Clube da Colina pediu mais prazo, explicou o atraso e prometeu a quadra para maio.',
          '**Jornal B:** O Clube da Colina exigiu mais prazo, desculpou-se pelo atraso e jurou a quadra para maio.',
          source('Notícias inventadas.'),
        ],
        q: 'O que faz o clube parecer outro de um jornal para o outro?',
        right: [
          'A escolha dos verbos',
          'Pedir é de gente educada, exigir já bate na mesa, e jurar é de quem não costuma ser acreditado.',
        ],
        wrong: [
          ['A ordem das informações', 'Prazo, atraso, quadra: a fila é igual nos dois.'],
          ['A escolha das fontes', 'Nenhum dos dois diz com quem falou.'],
          ['O tempo do acontecimento', 'A quadra é para maio em ambos.'],
          [
            'O recorte do caso',
            'Os dois contam as mesmas três coisas, sem deixar nenhuma de fora.',
          ],
        ],
      },
      {
        text: [
          '**Feira muda para a madrugada.** “A rua fica livre às sete”, diz a prefeitura. “Minha alface agradece, que não pega sol”, conta Cleusa, da banca 12. Quem mora em frente já reclama do barulho das caixas. Os motoristas da linha 3, que perdiam meia hora no desvio, comemoraram com buzina, às quatro da manhã.',
          source('Notícia inventada.'),
        ],
        q: 'Quem é diretamente atingido pela mudança e ficou sem voz na notícia?',
        right: [
          'Os fregueses',
          'Uma feira às quatro da manhã só dá certo se alguém acordar para comprar.',
        ],
        wrong: [
          ['Os feirantes', 'Cleusa falou por eles. E a alface, por Cleusa.'],
          ['Os moradores', 'Não há nome nem aspas, mas a reclamação deles entrou.'],
          ['Os motoristas', 'Falaram pela buzina.'],
          ['A prefeitura', 'É a primeira a ser ouvida.'],
        ],
      },
      {
        text: [
          '**Ata:** Lauro propôs vender o barco. Houve vaias. A presidente bateu na mesa e pediu respeito. A proposta perdeu por 9 a 4.',
          '**Jornal do clube:** A presidente bateu na mesa e pediu respeito. Houve vaias. Lauro propôs vender o barco. A proposta perdeu por 9 a 4.',
          source('Textos inventados.'),
        ],
        q: 'Comparado com a ata, o relato do jornal',
        right: [
          'muda a ordem dos acontecimentos',
          'Com isso, as vaias trocaram de dono: eram para Lauro e foram parar na presidente.',
        ],
        wrong: [
          ['acrescenta um fato inventado', 'Vaias, mesa, barco e votos estão todos na ata.'],
          ['omite um dos lados', 'Nenhuma frase da ata sumiu.'],
          [
            'dá a um a fala do outro',
            'Lauro continua propondo, e a presidente continua pedindo respeito.',
          ],
          ['troca o resultado da votação', 'Nove a quatro, nos dois.'],
        ],
      },
      {
        text: [
          'A dona do restaurante, acusada de servir peixe velho, falou comigo por uma hora. Pus a defesa dela no segundo parágrafo. O cozinheiro pediu para não sair o nome dele, e não saiu. Ontem errei a idade da casa; hoje consertei. Na despedida, ela fez questão: almoço para a minha família até dezembro. Minha sogra já escolheu a mesa.',
          source('Caderno de um repórter, inventado.'),
        ],
        q: 'Que cuidado da profissão esse repórter deixou de lado?',
        right: [
          'Recusar vantagens pessoais',
          'Até dezembro, ele vai pensar no prato antes de escrever sobre a cozinha.',
        ],
        wrong: [
          ['Ouvir quem é acusado', 'Ouviu por uma hora e lhe deu um bom lugar no texto.'],
          ['Corrigir o que saiu errado', 'A idade da casa foi consertada no dia seguinte.'],
          ['Proteger quem pediu sigilo', 'O nome do cozinheiro não aparece.'],
          ['Procurar mais de uma fonte', 'Há pelo menos a dona e o cozinheiro.'],
        ],
      },
      {
        text: [
          '“Trinta moradores enfrentam o lixo e devolvem o igarapé à cidade”',
          source('Título inventado.'),
        ],
        q: 'Os verbos desse título apresentam os moradores como',
        right: [
          'heróis',
          'Eles enfrentam um inimigo e devolvem o que foi roubado. Só falta a capa.',
        ],
        wrong: [
          ['vítimas', 'O lixo faz mal a eles. No título, porém, quem apanha é o lixo.'],
          ['números', 'São trinta, e a conta para aí. Logo eles se põem a agir.'],
          ['culpados', 'De alguém aquele lixo veio. O título não pergunta de quem.'],
          ['curiosos', 'Curiosos olhariam da margem.'],
        ],
      },
      {
        text: [
          figure('02-festa.svg', {
            alt: 'Uma praça com, da esquerda para a direita, uma árvore, um coreto vazio, um banco, uma barraca e um poste. Onze pessoas se apertam em volta do banco. Há uma pessoa perto da árvore e outra diante da barraca.',
            caption: 'A praça, às oito da noite.',
          }),
        ],
        q: 'Narciso quer uma foto que faça a festa parecer lotada. Ele deve apontar a câmera para',
        right: ['o banco', 'Fechada ali, a foto é verdadeira, e a praça quase vazia fica de fora.'],
        wrong: [
          ['a árvore', 'Uma pessoa e muita sombra: daria saudade da festa.'],
          ['a barraca', 'Com um freguês só, a foto contaria outra noite, também verdadeira.'],
          ['o coreto', 'Parece o centro da festa, e ninguém subiu nele.'],
          ['o poste', 'Boa luz, e nada para iluminar.'],
        ],
      },
      {
        text: [
          'Perguntam se somos neutros. Eu torço pela Olaria. Erramos, e a nossa errata já tem fregueses. Quando não sabemos, dizemos que não sabemos. Mas faça uma experiência, leitor: pegue a tesoura e recorte do jornal tudo o que nós *achamos*. Sai inteiro, da página 2, e não leva junto um pedaço do que aconteceu. Disso eu tenho orgulho.',
          source('Carta de uma diretora de jornal, escrita para este livro.'),
        ],
        q: 'A diretora se orgulha de',
        right: [
          'separar notícia e opinião',
          'O que se acha mora na página 2, e a tesoura acha a fronteira.',
        ],
        wrong: [
          [
            'admitir os próprios erros',
            'Ela os admite sem drama. O orgulho está na frase da tesoura.',
          ],
          ['reconhecer o que ignora', 'É outra qualidade do jornal, dita de passagem.'],
          ['manter a neutralidade', 'Ela começa por confessar o time.'],
          [
            'ouvir os leitores',
            'Ela conversa com eles e lhes dá uma tesoura. Ouvir é outro assunto.',
          ],
        ],
      },
      {
        text: [
          'Às sete, Soraia pôs a torta diante dos jurados. Às sete e dez, o primeiro pediu água. O segundo olhou para o primeiro. O terceiro guardou um pedaço no bolso do paletó, onde foi achado dias depois. Às oito, leram o nome da vencedora. Soraia estava procurando a bolsa para ir embora e não ouviu da primeira vez.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Guardar o resultado para a última linha serve, nesse relato, para',
        right: [
          'criar suspense',
          'A água e o bolso fazem temer o pior. O leitor também já pegava a bolsa.',
        ],
        wrong: [
          ['diminuir a vitória', 'Depois de tanto susto, ela até parece maior.'],
          ['acusar os jurados', 'Eles fazem um papel engraçado, e no fim votam na torta.'],
          ['esconder um fracasso', 'Era o que o leitor esperava encontrar.'],
          ['resumir os fatos', 'O resumo diria logo: “Soraia ganhou”.'],
        ],
      },
      {
        text: [
          table(
            ['Novo horário da biblioteca', 'Respostas'],
            ['A favor', '90'],
            ['Contra', '70'],
            ['Sem opinião', '40'],
          ),
          source('Enquete inventada, com 200 pessoas.'),
        ],
        q: 'Quatro destes títulos puxam para um lado sem mentir. Qual é o falso?',
        right: [
          '“Maioria quer o novo horário”',
          'Noventa em duzentos são menos da metade. O “a favor” ganhou, mas não é maioria.',
        ],
        wrong: [
          [
            '“Apoio supera rejeição”',
            'Noventa é mais do que setenta. Os quarenta sem opinião ficaram em casa.',
          ],
          [
            '“110 não aprovam o novo horário”',
            'Setenta contra e quarenta sem opinião: nenhum deles aprovou. É verdade, e é maldade.',
          ],
          ['“Novo horário é rejeitado por 70”', 'São setenta mesmo. Os noventa é que sumiram.'],
          ['“90 pessoas aprovam a mudança”', 'Aprovam. De quantas, o título não conta.'],
        ],
      },
    ],
  },
});
