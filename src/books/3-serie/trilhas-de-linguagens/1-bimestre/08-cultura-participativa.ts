/*
 * Assembles the lesson on fans who rewrite, mix and share existing works, and hands it to topic,
 * whose result is the default export. Reading blocks come first and define the terms, then a
 * picker shows fan communities and an ordering game follows one song from singer to singer. The
 * quiz leans on those definitions: prosumer, remix and fanfic return as answers, options or
 * question wording, so rewording a definition means rereading the explanations that echo it.
 * Helpers such as table and source are used both in the reading and inside quiz texts, where they
 * stand beside or instead of plain strings.
 */
import { callout, figure, heading, order, picker, source, table, topic } from '#book/write.ts';

/**
 * The ordering game carries no separate answer key: its five items are written in the solved
 * sequence, from the grandmother's song to her teaching the second verse, so moving an entry
 * changes the solution. The picker's title says six workshops and must agree with its six items;
 * each one repeats its emoji and title by hand in heading. Numbers in the subtitle question are
 * tied too: the explanation quotes 41 groups for English and two cousins for Guarani, straight
 * from the table above it. The last question's correct option, criticism, depends on the reading
 * table's row contrasting comment on the text with harassment of the author.
 */
export default topic({
  id: 'c08',
  title: 'Cultura Participativa nas Mídias',
  skills: ['EM13LP17', 'EM13LP45'],

  reading: [
    'O desenho acabou, e Tainá não aceitou o final. Escreveu outro, de doze capítulos. Uma leitora de Goiânia desenhou a capa. Um rapaz do Porto corrigiu as cenas de barco. Alguém fez a trilha, alguém traduziu. O estúdio que criou o desenho nunca soube.',
    'Quem lia passou a escrever, e continua lendo. Para essa pessoa que produz enquanto consome existe a palavra **prosumidor**, do inglês *prosumer*. E uma comunidade em que muitos criam, ensinam e comentam, sem que ninguém precise ser profissional, vive uma **cultura participativa**.',
    heading('Pegar, mudar, devolver'),
    figure('08-fio.svg', {
      alt: 'Uma linha vermelha passa de mão em mão por quatro pessoas. A primeira segura um livro, a segunda um lápis, a terceira um violão, a quarta um tablado com bonecos. No fim, a linha volta ao livro.',
      caption: 'Do livro à peça, e de volta ao livro. Em que ponto a história mudou de dono?',
    }),
    'O **remix** junta pedaços de obras que já existem e produz um sentido que não estava em nenhuma. Repentistas fazem isso com motes alheios há muito tempo; DJs, com discos. **Fanfic** é a história escrita por fãs. **Fandom** é a comunidade deles, e costuma funcionar como uma oficina: há quem revise, quem ensine a desenhar, quem organize doações.',
    table(
      ['Pode dar certo quando', 'Pode dar errado quando'],
      ['se dá crédito a quem criou', 'a obra alheia passa por própria'],
      ['a crítica fala do texto', 'a crítica persegue o autor'],
      ['ninguém lucra sozinho com o trabalho de todos', 'a empresa usa a criação dos fãs de graça'],
    ),
    callout(
      'Direito de autor',
      'No Brasil, a paródia é livre, desde que não seja verdadeira reprodução da obra nem a desmereça. Já publicar o livro inteiro de alguém, mesmo por amor, continua proibido.',
    ),
  ],

  activities: [
    picker('c08', {
      title: 'Seis oficinas de fãs',
      instruction: 'Toque em uma comunidade e veja o que se aprende nela.',
      firstOpen: false,
      items: [
        {
          emoji: '🎵',
          title: 'K-pop',
          heading: '🎵 K-pop',
          text: 'Fãs traduzem letras na madrugada do lançamento e organizam doações em nome do artista. Aprende-se coreano, edição e planilha.',
        },
        {
          emoji: '⛩️',
          title: 'Anime/Manga',
          heading: '⛩ Anime/Manga',
          text: 'Muito antes da exibição oficial, grupos legendavam episódios de graça. Hoje desenham, costuram fantasias e discutem perspectiva.',
        },
        {
          emoji: '🎮',
          title: 'Gaming',
          heading: '🎮 Gaming',
          text: 'Jogadores criam mapas e modificações, os *mods*. Alguns jogos famosos nasceram assim, dentro de outro jogo.',
        },
        {
          emoji: '🎬',
          title: 'Séries/Filmes',
          heading: '🎬 Séries/Filmes',
          text: 'Teorias, finais alternativos e campanhas para salvar séries canceladas. Às vezes os roteiristas leem. Às vezes respondem.',
        },
        {
          emoji: '🌟',
          title: 'Pop Brasileiro',
          heading: '🌟 Pop Brasileiro',
          text: 'Um passinho inventado na laje entra no videoclipe, e o videoclipe volta para a laje com outro passo.',
        },
        {
          emoji: '🏆',
          title: 'E-sports',
          heading: '🏆 E-sports',
          text: 'Torcidas narram partidas, fazem estatística e treinam iniciantes. Há também trabalho invisível: alguém cuida para que o bate-papo não vire guerra.',
        },
      ],
    }),
    order('c08', {
      title: 'A viagem de uma cantiga',
      instruction: 'Ponha as etapas em ordem.',
      mascot: { wrong: '🤔 A cantiga se perdeu no caminho. O que veio antes?' },
      items: [
        'Uma avó canta para o neto uma cantiga que aprendeu menina.',
        'O neto grava a voz dela e publica.',
        'Uma baterista põe ritmo na gravação, com o nome da avó no título.',
        'Uma turma cria uma dança para a versão com bateria.',
        'A avó vê a dança e ensina a segunda estrofe, que ninguém conhecia.',
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva, em dez linhas, um final diferente para uma história que você conhece. Depois diga o que manteve para que ela ainda fosse a mesma.',
      hint: 'Mude uma decisão, e não o mundo inteiro. Se o lobo tocasse a campainha e pedisse desculpas, a casa, os porcos e o sopro continuariam ali. Que detalhe da sua história ninguém perdoaria se sumisse?',
    },
    {
      ask: 'Uma empresa faz um concurso: fãs criam cartazes, e o melhor ganha um boné. Os outros trezentos podem ser usados por ela para sempre. Isso é participação?',
      hint: 'Faça a conta dos dois lados: quem deu o quê, quem recebeu o quê. Em um mutirão, todos carregam telhas e todos moram embaixo do telhado. Onde está o telhado no concurso? O que mudaria a sua resposta?',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          'A revista pediu que eu me definisse. Leitora, escrevi. Mas leio com um lápis. No fim de cada romance sobra meia página em branco, e nela eu caso quem o autor separou. Emprestei um desses livros. A livraria vizinha mandou perguntar quando sai o próximo desfecho.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'A autora é uma prosumidora: lê e, a partir do que lê, produz',
        right: [
          'finais diferentes.',
          'Na meia página em branco, ela junta os casais que o autor separou.',
        ],
        wrong: [
          [
            'notas explicativas.',
            'O lápis poderia servir para isso. Ele serve para casar personagens.',
          ],
          ['resenhas para a loja.', 'A livraria é que a procura, e quer histórias.'],
          ['cartas aos autores.', 'Os autores talvez nem saibam.'],
        ],
      },
      {
        q: 'Um grupo junta a fala de um antigo noticiário a imagens da seca deste ano. As duas fontes são conhecidas, e o resultado diz algo novo. Esse procedimento é um caso de',
        right: [
          'remix.',
          'Pedaços de obras existentes, reunidos, produzem um sentido que nenhum tinha.',
        ],
        wrong: [
          ['fanfic.', 'Fanfic é história escrita por fãs, com personagens de outra obra.'],
          ['plágio.', 'No plágio, alguém esconde a origem. Aqui as fontes são conhecidas.'],
          ['tradução.', 'Nada passou de uma língua a outra.'],
        ],
      },
      {
        text: [
          table(
            ['Língua da legenda', 'Grupos de fãs', 'Espera'],
            ['Inglês', '41', '2 dias'],
            ['Espanhol', '30', '3 dias'],
            ['Guarani', '1 (duas primas)', '4 meses'],
          ),
          source('Dados inventados sobre uma série.'),
        ],
        q: 'Os dados da tabela levantam, sobre a cultura participativa, a questão',
        right: [
          'da diversidade das línguas.',
          'Quem lê em inglês escolhe entre 41 grupos. Quem lê em guarani depende de duas primas.',
        ],
        wrong: [
          ['da divisão dos ganhos.', 'Dinheiro não aparece na tabela.'],
          ['da qualidade das legendas.', 'Não se sabe se são boas, e sim quanto demoram.'],
          ['do respeito aos autores.', 'Os autores da série não são mencionados.'],
        ],
      },
      {
        q: 'Um rapaz não gostou do final de um romance e passou a perseguir a escritora nas redes. Das regras de convivência entre fãs e autores, ele falhou',
        right: [
          'na crítica.',
          'A crítica fala do texto. Perseguir a autora é outra coisa, e pode ser crime.',
        ],
        wrong: [
          ['no crédito.', 'Ele sabe bem de quem é a obra.'],
          ['no formato.', 'Em verso ou em vídeo, seria perseguição.'],
          ['na divulgação.', 'Ele não repassou o livro de ninguém.'],
        ],
      },
    ],
  },
});
