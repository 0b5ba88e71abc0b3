/*
 * Defines a section on literary criticism, where readers separate theses from facts, summaries and
 * opinions and then test interpretations against evidence. Three topics are imported whole, and
 * judge() receives the wording of a two-button activity together with the statements to classify.
 * The quiz follows with close readings in which a single sentence, verb or closed door decides the
 * answer. All of it is fixed data evaluated on import, and the fine detail of the passages matters
 * more than their general sense.
 */
import { source, type Section } from '#book/write.ts';
import t16 from './16-kafka-estrutura.ts';
import t17 from './17-borges-estilo.ts';
import t18 from './18-dialogismo.ts';
import { judge } from './pieces.ts';

/**
 * Unlike the simpler activity helpers in the neighbouring sections, judge() takes a settings
 * object before its entries, with the title, instruction and button labels. Each entry is a
 * statement, a boolean and an explanation, where true marks a thesis. The "Tese" label comes first
 * and its opposite second, so the labels should not be reordered without checking how the helper
 * pairs them with the booleans. The instruction says there are six sentences, and that number is
 * typed by hand: adding or removing an entry leaves it wrong unless it is edited too.
 */
export default {
  id: 'b6',
  title: 'A Crítica Literária em Ação',
  about: 'Um inseto, uma memória e um livro escrito duas vezes',
  topics: [t16, t17, t18],

  curiosities: [
    'Kafka pediu ao editor que não desenhassem o inseto na capa, nem de longe. A primeira edição saiu com um homem que esconde o rosto diante de uma porta. 🚪',
    'Em 1947, Raymond Queneau contou a mesma cena boba, uma discussão num ônibus, de 99 maneiras. Uma delas é um telegrama. 🚌',
    'Em 1614, um desconhecido publicou uma continuação falsa de “Dom Quixote”. Na verdadeira, de 1615, o herói muda de caminho só para desmentir o impostor. 🐴',
  ],

  activities: [
    judge(
      'b6',
      {
        title: 'É uma tese?',
        instruction:
          'Seis frases sobre as obras dos tópicos 13 a 18. Uma tese interpreta a obra, pode ser contestada e se defende com passagens. Cada frase se responde uma vez.',
        buttons: ['Tese', 'Não é tese'],
      },
      [
        '“Mayombe” foi escrito durante a guerra de independência e publicado quando Angola já era um país.',
        false,
        'Isso é um fato: basta conferir as datas. Uma tese começaria no passo seguinte, ao dizer o que essa espera fez com o livro.',
      ],
      [
        'Em “Mayombe”, a floresta age como mais um guerrilheiro.',
        true,
        'Outro leitor diria que ela é cenário. Os dois teriam de voltar às cenas em que a floresta esconde, alimenta ou assusta.',
      ],
      [
        'Em “Americanah”, o cabelo de Ifemelu conta a mudança dela melhor do que o blog.',
        true,
        'A frase toma partido e aponta onde conferir: as cenas de salão, de um lado, e as postagens, do outro. Dá para discordar.',
      ],
      [
        'Em “Um defeito de cor”, uma mulher separada do filho atravessa o oceano e narra a ele tudo o que viveu.',
        false,
        'É um resumo, e bem feito. Diz o que acontece no romance. Que sentido isso tem, ainda ninguém arriscou.',
      ],
      [
        'O final de “Funes, o memorioso” decepciona: depois de um conto tão bonito, eu queria mais.',
        false,
        'Fala do gosto de quem leu, e gosto não se desmente. Se explicasse para que serve um final tão seco, seria outra conversa.',
      ],
      [
        'O verdadeiro autor do “Quixote” de Pierre Menard é o leitor.',
        true,
        'Alguém pode defender Cervantes, ou o próprio Menard. A disputa se resolve na página em que duas frases iguais são lidas de modos diferentes.',
      ],
    ),
  ],

  quiz: {
    id: 'qzB6',
    label: 'Bloco VI - A Crítica Literária em Ação',
    key: 'EDBCA',
    questions: [
      {
        text: [
          'Totonho, o registro da água fica atrás da geladeira. A planta da sala bebe às quartas e mente: está sempre com cara de sede. A janela do quarto emperra. Dê um soco embaixo e puxe com carinho. Se faltar luz, há velas na segunda gaveta, junto do baralho que você me emprestou em 2011. Eu sei, eu sei. Durma na cama grande, coma o doce. O retrato da mamãe eu levei, que lá também tem parede.',
          source('Carta escrita para este livro.'),
        ],
        q: 'A última frase muda a leitura da carta inteira, que passa a ser',
        right: [
          'uma despedida',
          'Até ali, alguém viajava e deixava a casa com um amigo. Quem leva o retrato e já pensa na parede não pretende voltar.',
        ],
        wrong: [
          [
            'um convite',
            'A cama grande e o doce convidam, é verdade. Isso já se sabia antes da última frase.',
          ],
          [
            'uma cobrança',
            'Há uma dívida na história, o baralho de 2011. Quem deve, porém, é quem escreve.',
          ],
          [
            'uma confissão',
            'O “eu sei, eu sei” confessa o atraso do baralho. É um momento da carta, e não a sua virada.',
          ],
          [
            'um pedido de desculpas',
            'O baralho volta com um sorriso sem graça. O retrato fala de outra coisa.',
          ],
        ],
      },
      {
        text: [
          '**Manuscrito.** Às seis em ponto, meu pai acorda os sapatos do avô, que há dois anos não se levanta. Escova um, escova o outro. “Talvez hoje ele queira sair.” O médico se admira: nunca viu doente tão bem calçado. Às seis e dez, meu pai deita o par na flanela e puxa a ponta por cima.',
          '**Depois da revisão.** Às seis em ponto, meu pai pega os sapatos do avô, que há dois anos não se levanta. Escova um, escova o outro. “Talvez hoje ele queira sair.” O médico se admira: nunca viu doente tão bem calçado. Às seis e dez, meu pai embrulha o par na flanela.',
          source('Textos escritos para este livro.'),
        ],
        q: 'Com as trocas feitas na revisão, o texto perdeu sobretudo',
        right: [
          'ternura',
          'Acordar, deitar e cobrir é o que se faz com alguém. Nos sapatos, o filho cuidava do pai.',
        ],
        wrong: [
          [
            'precisão',
            'Os dez minutos, os dois anos e a flanela continuam lá. “Embrulha” é até mais exato.',
          ],
          ['ironia', 'Ela está na frase do médico, em que ninguém mexeu.'],
          ['dúvida', 'O “talvez” sobreviveu à revisão, e com ele a esperança meio teimosa do pai.'],
          [
            'ritmo',
            'O fim ficou mais curto, mas as frases do meio, que marcam o passo da escova, são as mesmas.',
          ],
        ],
      },
      {
        text: [
          '**Pensão da Walkíria.** Fica onde o ônibus faz a volta, na casa em que nasceu meu avô. São quatro quartos, um galo e um vizinho que estuda trombone. Agora vamos conversar. Aqui o café tem bolo e repetição. A toalha vem sem taxa, e o gelo também. Quem esquece o guarda-chuva recebe outro. Faça a soma do que lhe pediram no centro, até pelo sorriso, e depois me procure.',
          source('Anúncio escrito para este livro.'),
        ],
        q: 'O anúncio discute com alguém que não aparece e que teria chamado a pensão de',
        right: [
          'cara',
          'Do “vamos conversar” em diante, tudo é conta: o que está incluído aqui e o que se paga por fora no centro.',
        ],
        wrong: [
          ['distante', 'Ela fica no fim da linha, e o anúncio conta isso sem se defender.'],
          ['antiga', 'A casa do avô entra como apresentação, talvez com algum orgulho.'],
          [
            'barulhenta',
            'O galo e o trombone seriam um bom motivo de queixa. A dona os anuncia e muda de assunto.',
          ],
          ['apertada', 'Quatro quartos são poucos. A resposta dela, porém, não fala de espaço.'],
        ],
      },
      {
        q: 'Em “A metamorfose”, Gregor, que em cinco anos de firma nunca adoeceu, perde o trem. O gerente corre à casa dele e o acusa diante dos pais, com a porta do quarto ainda fechada. Essa evidência sustenta a tese de que',
        right: [
          'o desprezo da firma é anterior ao inseto',
          'A porta fechada é o detalhe que decide: o gerente ainda não viu bicho nenhum, e fala assim com um funcionário.',
        ],
        wrong: [
          [
            'o horror ao inseto lhe custou o emprego',
            'O gerente foge, sim, mas depois que a porta se abre. A acusação veio antes do horror.',
          ],
          [
            'a família se envergonhava do trabalho dele',
            'A vergonha, naquela manhã, é o atraso. Do trabalho dele vive a casa inteira.',
          ],
          [
            'ele escondia dos pais os apuros na firma',
            'Os pais parecem surpresos com a acusação. Ela mostra o que o gerente diz de Gregor, e não o que Gregor fazia.',
          ],
          [
            'os pais confiavam na firma mais do que nele',
            'Eles estão presentes e assustados. A mãe chega a defendê-lo, dizendo que só pode estar doente.',
          ],
        ],
      },
      {
        q: 'Na segunda-feira, Eládio deixa à irmã um recado a lápis: “Precisamos conversar”. Na terça, ela recebe as mesmas palavras por carta registrada e põe sapatos para ler. O que mudou o sentido da frase foi',
        right: [
          'o meio por que ela veio',
          'A lápis, era assunto de irmãos. Com selo, recibo e carteiro, as palavras ficaram de terno.',
        ],
        wrong: [
          [
            'a pessoa que a escreveu',
            'Foi Eládio nas duas vezes. A carta registrada é que o faz parecer outro.',
          ],
          [
            'a pessoa que a recebeu',
            'É a mesma irmã, agora calçada. Os sapatos são efeito da mudança, e não a causa.',
          ],
          [
            'o dia em que ela chegou',
            'Uma terça vem depois de uma segunda, e repetir aumenta a pressa. Um segundo recado a lápis, porém, não pediria sapatos.',
          ],
          [
            'o lugar onde ela foi lida',
            'O lugar pode pesar muito num texto, como numa sala de tribunal. Aqui, os dois recados chegam à mesma casa.',
          ],
        ],
      },
    ],
  },
} satisfies Section;
