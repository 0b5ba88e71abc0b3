/*
 * Builds a chapter on texts that state what must, may or may not be done. It begins with four club
 * rules that fail the same evening, takes a working rule apart into who, what, exception and
 * sanction, and then names the gap a rule leaves open. The activity and most of the quiz ask the
 * reader to apply those parts to small invented cases, where the answer follows from the literal
 * wording and not from common sense. That makes the wording of each rule the thing to protect when
 * editing. Everything is passed as one object to topic, with helper calls placed among the
 * strings.
 */
import { callout, choice, heading, list, source, table, topic } from '#book/write.ts';

/**
 * In choice, answer is a zero-based index into options: 0 is Proíbe, 1 is Permite, 2 is Não diz
 * nada. Reordering options without renumbering the items would silently change the correct
 * answers; the off-duty lifeguard is 0 because the exception covers only “em serviço”. The plate
 * question is worked out from rule plus table: Natércia has one cactus and is excused, Eloá is on
 * the ground floor, Otto's plant is not in a window, so Edgar with two cacti remains. The text
 * about sanctions cites “regra 4” by number, so the club table must keep its numbering. The last
 * quiz question has no text, as it needs no passage.
 */
export default topic({
  id: 'c14',
  title: 'Textos que mandam',
  skills: ['EM13LP26'],

  reading: [
    'O regimento do Por Outro Lado foi aprovado às seis da tarde, com aplausos. Tinha quatro linhas. Às nove, só o título continuava inteiro.',
    table(
      ['A regra', 'Na mesma noite'],
      [
        '1. É proibido entrar com sopa.',
        'Gaspar entrou de mãos vazias. A sopa chegou pela janela.',
      ],
      ['2. Ninguém pode falar mais de dois minutos.', 'Gaspar cantou durante cinco.'],
      ['3. A galinha não sai da mesa.', 'A mesa saiu, com a galinha em cima.'],
      ['4. Quem se atrasar paga.', 'Dirce chegou às sete: “Pago o quê? E a quem?”.'],
    ),
    source('Regras escritas para este livro.'),
    'Um texto que diz o que se deve, se pode ou não se pode fazer é um **texto normativo**. Cada uma das suas regras é uma **norma**. Parece fácil de escrever, até que alguém a leia com fome.',

    heading('As peças de uma regra'),
    'Em Diamantina, uma associação empresta ferramentas há anos com uma frase só: “Quem levar uma ferramenta deve devolvê-la em três dias, salvo feriado, sob pena de passar um mês sem levar outra”. Desmonte-a:',
    list(
      '**De quem se exige?** De quem levar a ferramenta. Quem só veio olhar está livre.',
      '**O que se exige?** A devolução em três dias.',
      '**Quando não vale?** Nos feriados. É a **exceção**, que costuma vir com *salvo*, *exceto* ou *a não ser que*.',
      '**E se não cumprir?** Um mês sem furadeira. A consequência prevista é a **sanção**. Na regra 4 do clube, ela ficou pela metade.',
    ),
    'E se a furadeira voltar quebrada? A frase não diz. Esse silêncio é uma **lacuna**, e foi por uma delas que a sopa entrou.',

    heading('Uma regra sem dono'),
    'O rascunho da primeira linha era assim: “Não aguento mais sopa no meu caderno. Custódia”. A versão final perdeu o caderno e a dona. A **impessoalidade** tem uma vantagem: a norma vale também para os amigos de Custódia, e continuará valendo quando ela se formar.',

    heading('Três primos'),
    'O **estatuto** diz o que um grupo é, para que existe e quem faz parte dele. O **regimento** organiza a vida lá dentro: reuniões, votos, cargos. O **regulamento** diz como se usa um lugar ou se participa de uma atividade, como uma piscina ou um campeonato.',
    callout(
      'Segunda tentativa',
      '“Durante a reunião, a sopa fica na cozinha.” Ache o furo. Gaspar já achou.',
    ),
  ],

  activities: [
    choice('c14', {
      title: 'Sapatos na piscina',
      instruction:
        'O regulamento inventado tem uma linha: “É proibido entrar na água de sapato, exceto a salva-vidas em serviço”. O que ele diz de cada caso?',
      options: ['Proíbe', 'Permite, por exceção', 'Não diz nada'],
      items: [
        {
          text: 'Horácio entra na água com sapatos novos, comprados para isso.',
          answer: 0,
          why: 'O preço e a intenção não estão na regra. Os sapatos estão.',
        },
        {
          text: 'A salva-vidas de plantão pula de sapato atrás de um menino.',
          answer: 1,
          why: 'A exceção foi escrita para esse pulo.',
        },
        {
          text: 'No dia de folga, a salva-vidas boia de sapato, lendo uma revista.',
          answer: 0,
          why: 'A exceção protege o serviço, e não a pessoa. Hoje ela é banhista.',
        },
        {
          text: 'Um cachorro nada de uma ponta à outra, descalço como nasceu.',
          answer: 2,
          why: '**Lacuna.** De animais, nem uma palavra. Amanhã haverá uma segunda linha.',
        },
        {
          text: 'Natércia entra na água de meias de lã.',
          answer: 2,
          why: '**Lacuna.** Quem escreveu pensou em sapatos. O ralo vai pensar nas meias.',
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva uma regra de uma frase para uma coisa disputada, com exceção e sanção. Depois, tente escapar dela sem a descumprir.',
      hint: 'Para a cadeira da ponta: “Senta-se nela quem pôs a mesa, salvo em aniversários, sob pena de lavar os copos”. Pôr um garfo já é pôr a mesa? Por aí se escapa. Passe a sua frase a alguém esperto e com vontade de ganhar. O que você precisou acrescentar?',
    },
    {
      ask: 'Ache uma regra escrita num lugar público. Que história você acha que aconteceu antes dela?',
      hint: 'Numa pousada se lia: “O piano não é mesa”. Alguém pousou ali um prato, ou foi coisa pior? Repare na palavra mais estranha da regra, porque em geral foi ela que aconteceu. E a quem a regra protege: às pessoas, ao lugar ou ao piano?',
    },
  ],

  quiz: {
    id: 'quiz-c14-1',
    questions: [
      {
        text: [
          '**Art. 7º** O relógio estará na mesa, com corda, antes que os jogadores se sentem. Quem assiste terá cadeira do lado da sombra. O árbitro encontrará água fresca e este livro aberto na página da última briga.',
          source('Regimento de um clube de xadrez, escrito para este livro.'),
        ],
        q: 'A quem esse artigo dá trabalho?',
        right: [
          'A quem organiza',
          'Relógio, cadeira, água e livro não vão sozinhos para o lugar. Alguém os leva antes de todos chegarem.',
        ],
        wrong: [
          ['A quem joga', 'Os jogadores aparecem na regra para se sentar. O relógio já os espera.'],
          ['A quem assiste', 'O público recebe uma cadeira, e à sombra.'],
          ['A quem arbitra', 'Terá de julgar brigas, é certo. Este artigo só lhe dá de beber.'],
        ],
      },
      {
        text: [
          '**Guarda-roupa do teatro.** Cada ator leva uma fantasia por vez e a traz limpa na segunda-feira. No Carnaval, pode levar duas. Quem se atrasa passa um mês no papel de árvore.',
          'Em junho, a atriz Pietra levou o urso. No sábado, quem dançou de urso num casamento foi o primo dela. Na segunda, o urso voltou cheiroso.',
          source('Regulamento e caso escritos para este livro.'),
        ],
        q: 'Diante do regulamento, o empréstimo ao primo é um caso de',
        right: [
          'lacuna',
          'Diz-se quem leva e quando devolve. Quem pode vestir a fantasia nesse meio-tempo, ninguém escreveu.',
        ],
        wrong: [
          [
            'infração',
            'Parece, porque a fantasia é do teatro. Mas Pietra levou uma, e ela voltou limpa na segunda.',
          ],
          ['exceção', 'A única prevista é a do Carnaval, e trata da quantidade.'],
          ['sanção', 'O papel de árvore espera por quem se atrasa. Ela chegou a tempo.'],
        ],
      },
      {
        text: [
          'Até as nove, o terraço é de quem estende roupa. Das nove ao meio-dia, das crianças. À tarde, a metade da direita fica com as cartas, e a da esquerda, com os livros. Pipa, depois das cinco e longe dos fios. Rega-se a horta com água da chuva. O violão para às oito, que o bebê do 12 é pontual.',
          source('Regulamento de um prédio, escrito para este livro.'),
        ],
        q: 'O que explica a maior parte dessas regras?',
        right: [
          'A disputa pelo lugar',
          'Horas e metades repartem um terraço que todos querem ao mesmo tempo.',
        ],
        wrong: [
          ['O receio de acidentes', 'Os fios elétricos pedem cuidado, numa frase só.'],
          ['A economia de água', 'É a razão da rega, e de mais nada.'],
          ['O sono dos vizinhos', 'O bebê do 12 manda no violão. Nas cartas, ainda não.'],
        ],
      },
      {
        text: [
          'Vaso em janela leva um prato embaixo, salvo no térreo. Cacto também dispensa o prato, desde que seja um só.',
          table(
            ['Morador', 'Andar', 'Plantas'],
            ['Natércia', '4º', 'um cacto na janela da sala'],
            ['Edgar', '2º', 'dois cactos na janela do quarto'],
            ['Eloá', 'térreo', 'cinco samambaias na janela da frente'],
            ['Otto', '3º', 'uma samambaia no chuveiro'],
          ),
          source('Regra e moradores inventados para este livro.'),
        ],
        q: 'Quem está obrigado a pôr prato?',
        right: ['Edgar', 'Um cacto seria perdoado. O segundo trouxe o prato com ele.'],
        wrong: [
          ['Natércia', 'Mora mais alto do que todos, e o cacto dela é um só.'],
          ['Eloá', 'Tem a janela mais cheia do prédio. O térreo, porém, é exceção.'],
          ['Otto', 'A regra trata de janelas. Samambaia no banho é outro assunto.'],
        ],
      },
      {
        q: 'Doze tocadores de pandeiro fundam uma associação. O texto que diz para que ela existe e quem pode fazer parte dela é',
        right: ['o estatuto', 'Ele diz o que o grupo é. Sem ele, são doze pessoas e um barulho.'],
        wrong: [
          ['o regimento', 'Vem depois, e organiza as reuniões, os votos e os cargos.'],
          ['o regulamento', 'Serviria para um concurso de pandeiro ou para a sala de ensaio.'],
          ['a ata', 'A ata conta o que se decidiu numa reunião, a da fundação também.'],
        ],
      },
    ],
  },

  curiosities: [
    'O futebol inteiro cabe em 17 regras. A de número 11, a do impedimento, rende mais discussão do que as outras dezesseis juntas. ⚽',
    'Regra que pede “bom senso” costuma acabar em briga, porque cada um traz o seu de casa. Prefira uma hora, um número ou um lugar. 📏',
    'Toda placa esquisita tem um passado. Onde se lê “Proibido pescar da janela”, alguém, um dia, pescou da janela. E deve ter pegado alguma coisa. 🎣',
  ],
});
