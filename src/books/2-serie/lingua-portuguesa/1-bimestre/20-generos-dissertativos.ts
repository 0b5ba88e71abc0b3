/*
 * Assembles a lesson on expository and argumentative genres, and on revising a text until it
 * changes genre, then exports the result of `topic`. One invented exhibition of a single spoon
 * supplies an excerpt for each of five genres, so the subject stays constant and what varies is
 * what each text promises its reader. The sorting activity reuses those five genres as zones, and
 * the quiz asks the learner to recognise, repair, transform or choose one. The genre definitions
 * in the reading table are the reference the later answers rest on.
 */
import { callout, heading, list, sortZones, source, table, topic } from '#book/write.ts';

/**
 * The reading moves from telling genres apart to converting one into another. The rewriting part
 * depends on two table rows: the essay, which may end without certainty, and the reader's letter,
 * which answers something already published. The three list items apply that difference. The
 * `talvez` goes out because a reply takes a position, the sentence being answered comes in with
 * its day, and the tone turns towards an editor. The rewritten example then shows all three: it
 * cites Sunday's review, says `Discordo` and addresses a reader. Editing the example should keep
 * those three traces visible.
 */
export default topic({
  id: 'c20',
  title: 'Gêneros dissertativos e revisão',
  skills: ['EM13LP05', 'EM13LP12'],

  reading: [
    'A exposição, em Diamantina, tinha uma peça só: uma colher de sopa, meio torta. Mesmo assim, cinco pessoas saíram de lá com vontade de escrever.',
    table(
      ['O que se leu', 'O gênero'],
      [
        '“**Colher**: utensílio de cabo e concha rasa, usado para levar alimentos à boca.”',
        '**Verbete.** Diz o que a coisa é. Não tem “eu”, e as opiniões ficam na chapelaria.',
      ],
      [
        '“De terça a domingo, contei na porta 212 visitantes. Nove tentaram desentortar a peça.”',
        '**Relatório.** Registra o que se fez, como e com que resultado. Este é do vigia.',
      ],
      [
        '“*Uma colher* se vê em cinco minutos e vale a viagem. Pena que a luz esconda a marca dos dentes.”',
        '**Resenha.** Apresenta uma obra e a avalia.',
      ],
      [
        '“Por que a faca tem má fama, e a colher não? Talvez porque ninguém saiba se defender de uma colher.”',
        '**Ensaio.** Alguém pensa diante de nós, e pode chegar ao fim sem ter certeza.',
      ],
      [
        '“Senhora editora: a resenha de domingo culpou a luz. Fui de manhã, e vi até os molares.”',
        '**Carta do leitor.** Responde a uma coisa publicada, no lugar em que ela saiu.',
      ],
    ),
    source('Trechos escritos para este livro.'),
    'Todos desenvolvem ideias sobre um assunto, e por isso são parentes da dissertação. Mas cada um promete ao leitor outra coisa.',

    heading('Revisar até mudar de gênero'),
    'O ensaio da colher é de Quésia. Ela quis mandá-lo ao jornal, e o jornal publica cartas, não dúvidas. Trocar vírgulas não bastava. Quando se mexe no que o texto promete, a revisão vira **reescrita**. Quésia fez três perguntas ao papel:',
    list(
      '**O que sai?** O “talvez”. Quem responde toma posição.',
      '**O que entra?** A frase a que se responde, com o dia em que saiu.',
      '**O que muda de tom?** A conversa era com ela mesma. Agora há uma editora do outro lado.',
    ),
    'Ficou assim: “A resenha de domingo chamou a colher de ‘inofensiva’. Discordo. Conheci a da minha avó”.',
    callout(
      'O título que cobra',
      'Escreva no alto do seu texto o nome do gênero: *resenha*, *relatório*. Leia-o de novo. Uma resenha que não avalia ainda é só um convite. Um relatório que não diz como se contou é só um palpite com números.',
    ),
  ],

  activities: [
    sortZones('c20', {
      title: 'O assobio e o bocejo',
      instruction:
        'As frases são inventadas. Toque em uma e, depois, no gênero em que ela se sentiria em casa.',
      zones: [
        {
          emoji: '📖',
          label: 'Verbete',
          items: [
            'Assobio: som agudo, produzido pelo ar que passa entre os lábios.',
            'Bocejo: abertura involuntária da boca, com inspiração profunda.',
          ],
        },
        {
          emoji: '📋',
          label: 'Relatório',
          items: ['Entre oito e nove horas, ouvimos onze assobios, sete deles na padaria.'],
        },
        {
          emoji: '⭐',
          label: 'Resenha',
          items: [
            'O disco só de assobios encanta na primeira faixa e cansa na oitava.',
            '“O bocejo”, em cartaz até sábado, tem três atos e cumpre o que o título promete.',
          ],
        },
        {
          emoji: '💭',
          label: 'Ensaio',
          items: [
            'Será que assobiamos para ter companhia, ou para avisar que não precisamos dela?',
          ],
        },
        {
          emoji: '✉️',
          label: 'Carta do leitor',
          items: ['Li na sua revista que bocejar é falta de educação. Respondo deitado.'],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um objeto de gaveta e escreva sobre ele duas vezes: em forma de verbete e em forma de ensaio.',
      hint: 'Com um cadeado, o verbete diz do que é feito e para que serve. O ensaio pode estranhar uma coisa: por que se põe cadeado num diário, que qualquer grampo abre? Procure no seu objeto o que é esquisito quando se olha por mais de um minuto. Qual dos dois textos foi mais rápido?',
    },
    {
      ask: 'Pegue um texto seu, já corrigido, e mude-o de gênero. Que frase foi a primeira a reclamar?',
      hint: 'Um relatório sobre a horta da vizinha pode virar carta a alguém que nunca a viu. O leitor novo quer saber quantos canteiros há, ou prefere ouvir do pepino que cresceu dentro de uma garrafa? Risque primeiro o que ele não pediu. Depois veja que buraco ficou.',
    },
  ],

  quiz: {
    id: 'quiz-c20-1',
    questions: [
      {
        text: [
          'Vi três vezes *O homem que plantava portas*, do grupo de Penedo. Na primeira, contei onze portas e quatro pessoas chorando. Por que uma porta sozinha, num palco, dá medo? A peça sabe, e tem a delicadeza de não explicar. Já o ator principal fala para dentro: da sexta fila em diante, ouve-se o vento. Vá assim mesmo, e sente-se na frente.',
          source('Texto escrito para este livro. O grupo e a peça são inventados.'),
        ],
        q: 'Pelo que faz com o seu assunto, esse texto é',
        right: [
          'uma resenha',
          'Apresenta a peça, diz o que ela tem de bom e de ruim, e aconselha o leitor.',
        ],
        wrong: [
          [
            'um ensaio',
            'A pergunta sobre a porta sozinha é de ensaísta. Ela dura uma frase, e o texto volta ao espetáculo.',
          ],
          ['um relatório', 'Contar portas e lágrimas parece registro. Aqui é um modo de elogiar.'],
          [
            'uma carta do leitor',
            'O texto fala com o leitor, mas não responde a nada que tenha sido publicado.',
          ],
        ],
      },
      {
        text: [
          'De 4 a 10 de agosto, observei os gatos do mercado. Vinte e um dormem na banca de farinha, e seis, na de peixe. Concluo que, na hora do sono, o gato prefere o macio ao cheiroso. A associação dos feirantes queria saber se a placa “Cuidado com os ratos” ainda faz falta. Não faz. *Renan*',
          source('Relatório escrito para este livro.'),
        ],
        q: 'Na revisão, Renan precisa acrescentar ao relatório',
        right: [
          'o modo de observar',
          'A que horas ele foi? E como sabe que não contou o mesmo gato nas duas bancas?',
        ],
        wrong: [
          ['o período observado', 'Uma semana de agosto, dita na primeira linha.'],
          ['o resultado da contagem', 'Vinte e um a seis, com vitória da farinha.'],
          [
            'a finalidade do trabalho',
            'Ela chega no fim: os feirantes queriam saber se ainda precisam da placa.',
          ],
        ],
      },
      {
        text: [
          '**Antes:** Em três domingos de rede, tive quatro ideias e onze cochilos. Não sei se a rede descansa o corpo ou a vontade. Deito-me para pensar e, quando vejo, quem pensou foi ela. Haverá ideias que só vêm na horizontal?',
          '**Depois:** Senhora editora, “A mobília do preguiçoso”, que saiu no sábado, é um texto bem escrito e mal deitado. Foi numa rede que eu aprendi a ler. Que o autor experimente uma antes do próximo.',
          source('Textos escritos para este livro.'),
        ],
        q: 'Com a reescrita, o texto passou',
        right: [
          'de ensaio a carta do leitor',
          'Primeiro alguém pensava sozinho e terminava em dúvida. Depois respondeu ao jornal, com endereço e posição.',
        ],
        wrong: [
          [
            'de ensaio a resenha',
            'Há um juízo sobre o artigo, “bem escrito e mal deitado”. Ele abre uma resposta a quem o publicou.',
          ],
          [
            'de relatório a carta do leitor',
            'As quatro ideias e os onze cochilos têm cara de registro. Logo viram pergunta.',
          ],
          [
            'de relatório a resenha',
            'Os números da rede e o elogio ao artigo enganam juntos. Nenhum dos dois manda no seu texto.',
          ],
        ],
      },
      {
        text: [
          '**Cochilo.** (1) Sono leve e breve, em geral durante o dia. (2) Cai melhor depois do almoço. (3) Pode vir sem que a pessoa queira, como em viagens, palestras e casamentos. (4) A palavra vem, provavelmente, do quimbundo.',
          source('Verbete escrito para este livro.'),
        ],
        q: 'Que frase precisa sair para que o texto seja mesmo um verbete?',
        right: ['A segunda', '“Melhor” é o gosto de quem escreveu, e ele devia estar com sono.'],
        wrong: [
          ['A primeira', 'É a definição. Sem ela, não há verbete.'],
          ['A terceira', 'Os casamentos fazem rir, mas a frase informa como o cochilo acontece.'],
          [
            'A quarta',
            '“Provavelmente” não é opinião. Mede até onde vai o que se sabe da palavra.',
          ],
        ],
      },
      {
        q: 'Uma revista afirmou que ninguém mais usa lenço de pano. Juvenal usa três, e quer que o saibam as pessoas que leram aquilo. Que gênero lhe serve?',
        right: [
          'Uma carta do leitor',
          'Ela sai na mesma revista e chega aos mesmos olhos que leram a afirmação.',
        ],
        wrong: [
          [
            'Um ensaio pessoal',
            'Serviria para pensar no que um lenço guarda. Juvenal já sabe o que pensa.',
          ],
          [
            'Uma resenha crítica',
            'Ela avaliaria uma obra. O que ele quer corrigir é uma frase, e com os próprios lenços.',
          ],
          [
            'Um relatório de pesquisa',
            'Ele poderia contar lenços durante um mês. Faltaria chegar aos leitores da revista.',
          ],
        ],
      },
    ],
  },

  curiosities: [
    'Montaigne publicou os seus “Ensaios” em 1580. Em francês, a palavra queria dizer “tentativas”. Nem ele prometia acertar de primeira. ✍️',
    'Procure “colheres” no dicionário e não vai achar. Ali o nome mora no singular, e o verbo, no infinitivo, de pijama. 📖',
    'Deixe o texto dormir uma noite. De manhã ele parece escrito por outra pessoa, e com os outros a gente é bem mais exigente. 🌙',
  ],
});
