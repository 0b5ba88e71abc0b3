/*
 * Gathers four imported topics, a set of curiosities, a matching board and a five-question quiz
 * into the section on exam strategy, study habits and essay marking. The quiz passages are short
 * invented cases, one of them laid out with table, whose first array gives the column headings and
 * whose later arrays give the rows. Each case is followed by a source credit, and the question's
 * right and wrong pairs then refer back to its details. The module does all its work at load time
 * and hands the finished object over as its default export, leaving display and scoring to whoever
 * imports it.
 */
import { source, table, type Section } from '#book/write.ts';
import t24 from './24-segundo-simulado.ts';
import t25 from './25-o-jornal-na-prova.ts';
import t26 from './26-estudar-e-lembrar.ts';
import t27 from './27-duas-notas.ts';
import { board } from './pieces.ts';

/**
 * Numbers in the first question are tied together: nine questions were left, eight of them known,
 * and one guess landed, so at least 8 - 1 = 7 points were lost to the order, against two for the
 * missed "exceto" and one for the misplaced mark. Change one figure and the explanations must
 * follow. The study-method options repeat the names in the table's first column, so a renamed row
 * needs the same change there. The last question offers the five connectives of its paragraph,
 * each used once. The key 'ECBDA' runs in question order, and 'b9' is also passed to board.
 */
export default {
  id: 'b9',
  title: 'Enem em Foco',
  about: 'Dez questões, uma página de jornal e duas notas',
  topics: [t24, t25, t26, t27],

  curiosities: [
    '“Manchete” vem do francês “manchette”, que também quer dizer punho de camisa. Por isso toda grande notícia dá pano para manga. 👔',
    'Em 1º de abril de 1957, a televisão britânica mostrou uma família colhendo espaguete numa árvore. Muita gente telefonou para saber como plantar. 🍝',
    'Até 1966, a primeira página do “Times”, de Londres, trazia só pequenos anúncios. Para saber da guerra, era preciso virar a folha. 📰',
    'O psicólogo Robert Bjork chamou de “dificuldade desejável” o esforço que atrapalha agora e ajuda depois. Eu chamo de segunda-feira. 🏋️',
    'Em 1927, Bluma Zeigarnik notou que as pessoas lembravam melhor das tarefas interrompidas. Outros pesquisadores nem sempre encontraram o mesmo. Mas o caso merece cont… 🧩',
    'Em 1912, dois pesquisadores americanos mandaram a mesma prova de inglês a mais de cem professores. Entre a nota mais alta e a mais baixa havia mais de trinta pontos. 📏',
    'Quem corrige a redação do Enem não vê o seu nome, a sua escola nem a nota que o outro corretor deu. É um encontro às cegas. 🙈',
    'A redação é corrigida numa tela, a partir de uma imagem da folha. Letra fraca some na viagem. Aperte a caneta, não o coração. 🖊️',
  ],

  activities: [
    board(
      'b9',
      'Ferramentas de candidata',
      ['Finalidade', 'O que se quer que aconteça depois'],
      ['Ilusão de saber', 'Achar fácil, com o livro aberto'],
      ['Intercalação', 'Crase, poema, gráfico, crase'],
      ['Discrepância', 'Dois leitores, notas distantes'],
      ['Devolutiva', 'A conversa que vem com o número'],
    ),
  ],

  quiz: {
    id: 'qzB9',
    label: 'Bloco IX - ENEM em Foco',
    key: 'ECBDA',
    questions: [
      {
        text: [
          'A prova tinha trinta questões. Ronaldo começou pelas que chamou de “sérias”, com textos de página inteira, e acertou quase todas. Numa, gastou seis minutos. Em duas, não viu a palavra “exceto”. No cartão, pintou uma bolinha fora do lugar. Quando avisaram que faltava um minuto, sobravam as nove mais curtas. Ele chutou as nove e acertou uma. Em casa, leu-as com calma: sabia oito.',
          source('Caso inventado para este livro.'),
        ],
        q: 'O que mais custou pontos a Ronaldo foi',
        right: [
          'a ordem de resolução',
          'Ao menos sete pontos que ele sabia ganhar estavam no fim da fila, e o fim não chegou.',
        ],
        wrong: [
          [
            'a leitura do comando',
            'O “exceto” que ele não viu levou dois pontos. É um erro irritante, e não o maior.',
          ],
          ['a marcação do cartão', 'Uma bolinha fora do lugar custa uma questão.'],
          [
            'a falta de palpites',
            'Palpite houve, e nove de uma vez. Foram dados às cegas, porque não dava tempo de ler.',
          ],
          [
            'a demora numa questão',
            'Seis minutos dariam para umas poucas das curtas. O estrago já estava feito ao deixá-las para depois.',
          ],
        ],
      },
      {
        text: [
          'Ao contrário do que se diz na rua, o sofá não é assombrado. Quem geme é a mola da esquerda, e só às sextas. Nele couberam onze pessoas na festa dos meus sessenta anos, e o vizinho que me ajudou a subir com ele ainda fala comigo. Em março, vou para uma casa de porta estreita. Duzentos reais, ou cento e oitenta para quem buscar até domingo. Geralda, rua do Poço, 9.',
          source('Texto de jornal escrito para este livro.'),
        ],
        q: 'Esse texto foi publicado com a finalidade de',
        right: [
          'vender um objeto',
          'Preço, prazo e endereço mostram o que deve acontecer depois da leitura. As histórias ajudam a querer o sofá.',
        ],
        wrong: [
          [
            'agradecer um favor',
            'O vizinho ganhou meia frase simpática, que também informa: o sofá é pesado.',
          ],
          [
            'cobrar uma dívida',
            'Há uma quantia e um prazo. Só que o dinheiro é de quem ainda vai querer o sofá.',
          ],
          [
            'desfazer um engano',
            'É por aí que o texto começa. Desmentir o fantasma, no entanto, é parte do negócio.',
          ],
          [
            'convidar para uma festa',
            'A festa já aconteceu. Ela está no texto para mostrar quanta gente cabe.',
          ],
        ],
      },
      {
        text: [
          '**Num portão:** “O degrau é alto, e o cachorro é baixo. Já tropeçaram nos dois. Quem avisa é Divina.”',
          '**Num jornal:** “Senhor redator, gostei tanto da crônica de domingo que a guardei na gaveta dos talheres, para encontrá-la todo dia. Quem avisa é Divina.”',
          '**Na tampa de um pote, dentro da geladeira:** “Meu neto, isto não é geleia. É pimenta. Quem avisa…”',
          source('Textos escritos para este livro.'),
        ],
        q: 'O que os três textos têm em comum é',
        right: [
          'a autoria',
          'No pote, a assinatura ficou pela metade. Quem leu os outros dois sabe completá-la, e o neto também.',
        ],
        wrong: [
          ['o assunto', 'Um degrau, uma crônica e um pote de pimenta não conversam entre si.'],
          [
            'a finalidade',
            'A palavra “avisa” volta nos três. O portão e o pote previnem um susto. A carta faz um elogio.',
          ],
          [
            'o público',
            'Um texto fala com as visitas, outro com o jornal, o terceiro com um neto guloso.',
          ],
          [
            'o suporte',
            'São textos curtos, que caberiam numa tampa. Cada um, porém, foi escrito num lugar diferente.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Quem', 'Como estudou o capítulo'],
            ['Ceci', 'Copiou o resumo três vezes, com letra cada vez mais bonita.'],
            ['Dulce', 'Explicou tudo ao irmão, lendo para ele as partes difíceis.'],
            ['Geralda', 'Gravou o capítulo e o ouviu seis vezes, lavando roupa.'],
            [
              'Marcelino',
              'Fez vinte exercícios, com os resolvidos ao lado, para não aprender errado.',
            ],
            [
              'Péricles',
              'Desenhou o capítulo em quadrinhos. Depois foi buscar o livro e trocou dois nomes.',
            ],
          ),
          source('Casos inventados para este livro.'),
        ],
        q: 'Quem fez prática de recuperação?',
        right: [
          'Péricles',
          'O livro só apareceu depois. Os quadrinhos saíram da memória, com dois enganos que ele pôde corrigir.',
        ],
        wrong: [
          [
            'Ceci',
            'Foi a que mais escreveu. O resumo estava sempre ali, e a mão não precisou lembrar.',
          ],
          [
            'Dulce',
            'Explicar costuma ser ótimo. Nas partes difíceis, porém, quem explicou foi o livro.',
          ],
          [
            'Geralda',
            'Seis vezes é muita coisa, e todas elas entraram pelo ouvido. Nada teve de sair.',
          ],
          [
            'Marcelino',
            'Exercício é um bom começo. Com a solução ao lado, ele conferia antes de tentar.',
          ],
        ],
      },
      {
        text: [
          'A falta de banheiros públicos prende muita gente em casa. Por exemplo, um idoso desiste da praça se não souber onde há um. Do mesmo modo, quem trabalha na rua bebe menos água do que deveria. Além disso, os poucos banheiros que existem fecham às seis. No entanto, à noite a dificuldade aumenta. Por isso, a cidade acaba pertencendo a quem mora perto.',
          source('Parágrafo de redação, escrito para este livro.'),
          'Na competência 4, a dos conectivos, a corretora tirou pontos e escreveu: “Um deles não corresponde à relação entre as ideias”.',
        ],
        q: 'A evidência dessa nota está no uso de',
        right: [
          '“No entanto”',
          'Se os banheiros fecham às seis, é natural que à noite seja pior. Cabia um “assim”, e não uma oposição.',
        ],
        wrong: [
          [
            '“Por exemplo”',
            'O idoso é mesmo um caso de gente presa em casa. O conectivo prometeu e cumpriu.',
          ],
          [
            '“Do mesmo modo”',
            'Idoso e trabalhador parecem distantes. O que os aproxima é mudar de hábito pelo mesmo motivo.',
          ],
          ['“Além disso”', 'Soma um problema a outro: já são poucos, e ainda fecham cedo.'],
          [
            '“Por isso”',
            'A conclusão é um salto ousado. Mesmo assim, ela segue o caminho do parágrafo, sem contrariá-lo.',
          ],
        ],
      },
    ],
  },
} satisfies Section;
