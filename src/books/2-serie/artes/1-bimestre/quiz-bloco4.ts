/*
 * Supplies one multiple-choice quiz as plain data: five questions on Indigenous festivals and
 * graphics, a mashup and a short video. The only code that runs is the `source` and `table` calls,
 * evaluated once while the module loads, so their results are already in place when an importer
 * reads the constant. Three of the questions put a passage before the stem and close it with a
 * `source` credit, while the first and last rest on the stem alone. Each option travels with its
 * own feedback, so an answer and the reply to it have to be edited together.
 */
import { source, table, type Quiz } from '#book/write.ts';

/**
 * The `Quiz` annotation checks shape, not sense, so agreement between the texts is kept by hand.
 * Every question has one `right` pair and three `wrong` pairs, each holding the option and then
 * its explanation; swapping the two strings still type-checks but would offer the explanation as
 * the choice. Options finish the stem's grammar: “feita para que” needs “os parentes se despeçam”,
 * so rewording a stem means rereading all four. In the video question the answer depends on the
 * table's last row, where dance and caption stay cheerful while forró gives way to a funeral
 * march; changing that cell breaks “A música”.
 */
export const quiz: Quiz = {
  id: 'b4',
  questions: [
    {
      q: 'Uma equipe de filmagem recebeu dos Yawanawá o convite para uma festa. A que rio do Acre ela deve ir?',
      right: [
        'Ao Gregório',
        'É na terra deles, à beira do rio Gregório, que os Yawanawá recebem quem convidam.',
      ],
      wrong: [
        [
          'Ao Jordão',
          'No Jordão ela encontraria os Huni Kuin. Os Yawanawá vivem no rio Gregório. Eu, Velmo, sou quase vizinho: moro em Rio Branco, no mesmo Acre.',
        ],
        [
          'Ao Moa',
          'No Moa, em Mâncio Lima, vivem os Nukini e os Nawa. Os Yawanawá estão no Gregório, no mesmo Acre em que eu, Velmo, moro. Só que eu fico em Rio Branco.',
        ],
        [
          'Ao Amônia',
          'O Amônia é a casa de um grupo Ashaninka. Os Yawanawá são do Gregório. Moro em Rio Branco, no mesmo estado, e também já errei de rio.',
        ],
      ],
    },
    {
      text: [
        'O primeiro que fiz foi o mais simples, e minha avó me mandou desmanchar quatro vezes. Ela não dizia onde estava o erro. Punha a rede dela ao lado da minha e ia cuidar do roçado. Quando acertei, falou o nome dele, lembrou a jiboia e só então me mostrou o segundo. Hoje uma sobrinha me pede o mais difícil. Eu ponho a minha rede ao lado da dela.',
        source('Fala de uma tecelã, escrita para este livro.'),
      ],
      q: 'O kenê é o grafismo geométrico sagrado de vários povos da família Pano. O que a tecelã conta sobre ele é principalmente',
      right: [
        'o modo de aprendê-lo',
        'Desmanchar, comparar e tentar de novo, ao lado de quem sabe: assim o kenê vai de avó a neta e de tia a sobrinha.',
      ],
      wrong: [
        [
          'a licença para usá-lo',
          'A avó escolhe a hora de mostrar o segundo, e isso é parte da lição. O relato acompanha um kenê que se aprende, rede ao lado de rede.',
        ],
        [
          'a origem que ele tem',
          'A jiboia passa numa frase só, e a história dela fica com a avó. Do começo ao fim, o que vemos é alguém aprender o kenê.',
        ],
        [
          'o nome que ele recebe',
          'Cada kenê tem o seu, e ela nem nos diz qual ouviu. O nome chega como prêmio, no meio de um relato sobre aprender.',
        ],
      ],
    },
    {
      text: [
        'Com licença da família do compositor, Heraldo pôs uma cantiga de ninar dos anos 1950 sobre o barulho de uma serraria. No começo, a lâmina acompanha a cantora e até repete uma nota comprida. Depois sobe e a cobre. Vem o refrão, mais forte, e é a serra que some. Quando trocam a tora, há quatro segundos de silêncio, e neles cabe um “dorme” inteirinho. A lâmina recomeça antes do fim da palavra seguinte. Nenhuma das gravações foi alterada.',
        source('Texto escrito para este livro.'),
      ],
      q: 'Num mashup, coisas que já existiam dizem juntas algo novo. Nesse, a cantiga e a serra passam a sugerir',
      right: [
        'a disputa de duas vozes que se cobrem',
        'As duas querem o mesmo lugar no ouvido. Nenhuma das gravações falava de briga: ela nasceu da combinação.',
      ],
      wrong: [
        [
          'a aliança de duas vozes que se apoiam',
          'Começa assim, com a serra a acompanhar a voz. Logo uma cobre a outra, e o mashup cria uma disputa que não estava em nenhuma das duas.',
        ],
        [
          'a brincadeira de duas vozes que se imitam',
          'Repetir o que o outro faz é jogo de criança, e a cantiga puxa para esse lado. Mas ninguém cede a vez: o sentido novo é o de disputa.',
        ],
        [
          'a despedida de duas vozes que se afastam',
          'Voz antiga e árvore no chão lembram um adeus. O que a combinação traz de novo está no vaivém dos sons, em que cada um tenta vencer.',
        ],
      ],
    },
    {
      text: [
        table(
          ['O que se vê', 'O que se ouve', 'O que se lê'],
          ['Creuza dança pela cozinha com a panela.', 'Forró.', '“Hoje tem caldo!”'],
          ['A mesa de perto: fumaça, cheiro-verde, oito pratos.', 'Forró.', '“Receita minha.”'],
          [
            'Oito pessoas provam. Creuza continua a dançar.',
            'O forró para. Entra uma marcha fúnebre.',
            '“Podem repetir!”',
          ],
        ),
        source('Roteiro de um vídeo curto para rede social, escrito para este livro.'),
      ],
      q: 'Nessa produção multissemiótica, qual das linguagens desmente as outras no fim?',
      right: [
        'A música',
        'O corpo, a mesa e as palavras continuam em festa, e o som vai a um enterro. Da contradição entre as linguagens nasce o humor.',
      ],
      wrong: [
        [
          'A dança',
          'Creuza dança do mesmo jeito até o fim, e isso tem graça porque outra linguagem mudou de ideia: a música.',
        ],
        [
          'A imagem',
          'Ela mostra a mesa bonita e gente provando, sem careta nenhuma. Das linguagens que formam o vídeo, a que discorda é a música.',
        ],
        [
          'A legenda',
          'Sozinha, ela é um convite sincero. Só vira piada quando se junta à marcha: cada linguagem muda o sentido da vizinha.',
        ],
      ],
    },
    {
      q: 'Em 1977, o Ballet Stagium deu a uma coreografia o nome de Kuarup. É o nome de uma cerimônia do Alto Xingu feita para que',
      right: [
        'os parentes se despeçam dos mortos',
        'Troncos enfeitados lembram quem morreu. Depois do choro e da luta, o luto pode terminar.',
      ],
      wrong: [
        [
          'as crianças recebam os seus nomes',
          'Isso acontece no Nhemongaraí, dos Guarani. No Kuarup, as aldeias do Alto Xingu dizem adeus a quem morreu.',
        ],
        [
          'os rapazes entrem na vida adulta',
          'Essa passagem é a da Tocandira, dos Sateré-Mawé. No Kuarup também há rapazes, que lutam de manhã, e o motivo da festa são os mortos.',
        ],
        [
          'os convidados brinquem no terreiro',
          'Assim é o Festival Mariri, dos Yawanawá. O Kuarup também recebe visitas, e elas vêm para uma despedida.',
        ],
      ],
    },
  ],
};
