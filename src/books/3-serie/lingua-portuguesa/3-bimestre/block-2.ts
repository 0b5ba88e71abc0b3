/*
 * Assembles the block on making and editing audiovisual work, from script to montage to
 * documentary, as one object typed by Section. Three imported topics supply the teaching, board()
 * builds the matching activity from term and definition pairs, and the quiz tests the same
 * vocabulary on short invented scenes. All of it is static data created at import time, with no
 * state that changes later. Terms such as rubrica, elipse and sonora appear both on the board and
 * in quiz options or explanations, so their definitions have to agree across the two.
 */
import { source, table, type Section } from '#book/write.ts';
import t4 from './04-roteiro.ts';
import t5 from './05-montagem.ts';
import t6 from './06-documentario.ts';
import { board } from './pieces.ts';

/**
 * A question may go without a text: the last one has only a stem and options, so code that walks
 * the quiz cannot count on text being there. Scenes carry details the answers rest on. The
 * barbershop script leaves Clóvis in the chair while the room is called empty; that slip is the
 * right answer and must stay. The bus sequence has the word "Corte" five times, which separates
 * six shots, and the explanation for plano-sequência says "cinco", so adding a shot changes that
 * number. In the table of shots, 1 and 3 show the same unmoving face, and only the fish and the
 * sardine between and after them suggest envy.
 */
export default {
  id: 'b2',
  title: 'Produção e Edição Audiovisual',
  about: 'Como se filma uma saudade, e onde se corta',
  topics: [t4, t5, t6],

  curiosities: [
    'A palavra “podcast” apareceu num jornal inglês em 2004. O jornalista contou depois que precisava esticar uma frase e inventou três nomes. Esse pegou. 🎧',
    'Em 1895, os irmãos Lumière filmaram um bebê comendo papinha com os pais. Foi o primeiro vídeo de família, e ninguém pediu que se inscrevessem no canal. 🍼',
    'A batida da claquete não é charme. Ela marca o instante em que a imagem e o som, gravados em separado, vão se encontrar de novo. 🎬',
  ],

  activities: [
    board(
      'b2',
      'Do papel à tela',
      ['Rubrica', 'Aquilo que a câmera vê e o microfone ouve'],
      ['Storyboard', 'Quadrinhos do que ainda será filmado'],
      ['Elipse', 'Um pedaço de tempo que sumiu'],
      ['Sonora', 'A fala gravada de quem foi entrevistado'],
      ['Dispositivo', 'A regra do jogo de um documentário'],
    ),
  ],

  quiz: {
    id: 'qzB2',
    label: 'Bloco II - Produção e Edição Audiovisual',
    key: 'CDBEA',
    questions: [
      {
        text: [
          '**CENA 8. INTERIOR. BARBEARIA. DIA.**',
          'Clóvis, de toalha no pescoço, segura um gato. O barbeiro afia a navalha. Ryan entra de mala na mão.',
          'RYAN: — Vim buscar o que é meu.',
          'O barbeiro aponta a porta dos fundos. Ryan passa por ela. Ouve-se uma gaveta. Ele volta com um pente.',
          'RYAN: — Era da minha mãe.',
          'O barbeiro tira o avental, pendura-o e sai com Ryan. A barbearia fica vazia. A navalha ainda balança no gancho.',
          source('Trecho de roteiro escrito para este livro.'),
        ],
        q: 'Antes de ser filmada, essa cena precisa de correção porque',
        right: [
          'perde uma personagem pelo caminho',
          'Clóvis estava na cadeira, de toalha e gato. A rubrica esvazia a barbearia sem tirá-lo de lá.',
        ],
        wrong: [
          [
            'muda de lugar sem novo cabeçalho',
            'Ryan vai aos fundos, mas a câmera fica. Da gaveta só chega o barulho.',
          ],
          [
            'informa o que não se pode filmar',
            'A mãe é passado, só que entra pela fala dele. O microfone registra.',
          ],
          [
            'repete na fala o que a imagem mostra',
            'O pente aparece, e a fala acrescenta de quem era. Nenhuma das duas sobra.',
          ],
          [
            'anuncia um conflito e o abandona',
            'A mala e a primeira frase prometem briga. Ela se resolve num pente, o que é outra coisa.',
          ],
        ],
      },
      {
        text: [
          table(
            ['Plano', 'O que se vê'],
            [
              '1',
              'Adalberto volta da pescaria e para diante de uma janela acesa. O rosto não se mexe.',
            ],
            ['2', 'Lá dentro, um homem ergue para a família um peixe do tamanho de um menino.'],
            ['3', 'O mesmo rosto, parado.'],
            ['4', 'Na mão de Adalberto, uma sardinha.'],
          ),
          source('Sequência inventada para este livro.'),
        ],
        q: 'O rosto de Adalberto não muda. A montagem leva o público a ver nele',
        right: [
          'inveja',
          'O peixe enorme de um lado, a sardinha do outro. Entre os dois, qualquer rosto quieto parece invejoso.',
        ],
        wrong: [
          ['fome', 'Há peixe em dois planos. Mas ele é levantado como um troféu, e não servido.'],
          [
            'saudade',
            'Uma janela acesa com família dentro pediria isso. A sardinha desvia a conversa.',
          ],
          ['culpa', 'Ele espia a casa alheia. Nada indica que tenha feito mal a alguém.'],
          ['medo', 'Parar diante de uma janela, à noite, prepara um susto que não vem.'],
        ],
      },
      {
        text: [
          'Cláudia, na janela do ônibus, encosta a mão no vidro. Corte. A avó, na calçada, levanta uma sacola esquecida. Corte. Cláudia arregala os olhos e aponta para o motorista. Corte. A avó entende o contrário e acena. Corte. Cláudia ri, de testa no vidro. Corte. A avó tira da sacola um bolo e dá a primeira mordida.',
          source('Sequência inventada para este livro.'),
        ],
        q: 'O recurso que organiza essa sequência é',
        right: [
          'o plano e contraplano',
          'Uma olha, a outra responde, e a câmera vai e volta entre as duas.',
        ],
        wrong: [
          [
            'a montagem paralela',
            'Ela também alterna imagens, mas de lugares que não se enxergam. Aqui só há um vidro no meio.',
          ],
          ['a elipse', 'Nenhum pedaço de tempo sumiu. A despedida corre inteira.'],
          ['o plano-sequência', 'Ele dispensa os cortes. Esta cena tem cinco.'],
          ['a fusão', 'Nela uma imagem se desmancha na outra. Aqui as trocas são secas.'],
        ],
      },
      {
        text: [
          'REPÓRTER (sobre imagens do jogo): — Foram oito gols no campo do Ipê, e três bolas no quintal da vizinha. O pastel acabou antes do primeiro tempo. A torcida, não.',
          'WALMIR: — Às dez, todos me deram bom-dia. Às dez e um, já falavam da minha mãe.',
          'NICÉIA: — Domingo passado me ofereceram três pares de óculos. Fiquei com um, que era do meu grau.',
          source('Trecho de reportagem escrito para este livro.'),
        ],
        q: 'Pelas pessoas que escolheu entrevistar, a reportagem conta o domingo do ponto de vista de quem',
        right: [
          'apita',
          'A mãe lembrada aos gritos e os óculos de presente são coisas de juiz. Os dois entrevistados são juízes, e é com eles que entramos em campo.',
        ],
        wrong: [
          ['joga', 'Os oito gols são dos jogadores. Quem os conta, porém, é a repórter.'],
          [
            'torce',
            'A torcida está em toda parte, nos gritos e nos óculos. Mas nós a escutamos pelos ouvidos de quem ela xinga.',
          ],
          [
            'mora ao lado',
            'Três bolas no quintal dariam uma boa entrevista. Ninguém bateu à porta da vizinha.',
          ],
          ['vende comida', 'O pastel virou notícia, e quem o fritou ficou sem microfone.'],
        ],
      },
      {
        q: 'Numa reportagem de televisão, a voz de quem narra sem aparecer, enquanto passam outras imagens, chama-se',
        right: ['off', 'Ouve-se o repórter, vê-se a história.'],
        wrong: [
          ['cabeça', 'É o texto da apresentadora, no estúdio, antes da reportagem.'],
          ['passagem', 'Nela o repórter aparece, de microfone na mão, no lugar dos fatos.'],
          ['sonora', 'É a fala gravada da pessoa entrevistada.'],
          ['depoimento', 'É do documentário: alguém conta a própria vida diante da câmera.'],
        ],
      },
    ],
  },
} satisfies Section;
