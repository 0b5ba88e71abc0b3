import { callout, figure, heading, order, picker, source, table, topic } from '#book/write.ts';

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
      items: [
        {
          emoji: '🎵',
          title: 'K-pop',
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
          text: 'Jogadores criam mapas e modificações, os *mods*. Alguns jogos famosos nasceram assim, dentro de outro jogo.',
        },
        {
          emoji: '🎬',
          title: 'Séries/Filmes',
          text: 'Teorias, finais alternativos e campanhas para salvar séries canceladas. Às vezes os roteiristas leem. Às vezes respondem.',
        },
        {
          emoji: '🌟',
          title: 'Pop Brasileiro',
          text: 'Um passinho inventado na laje entra no videoclipe, e o videoclipe volta para a laje com outro passo.',
        },
        {
          emoji: '🏆',
          title: 'E-sports',
          text: 'Torcidas narram partidas, fazem estatística e treinam iniciantes. Há também trabalho invisível: alguém cuida para que o bate-papo não vire guerra.',
        },
      ],
    }),
    order('c08', {
      title: 'A viagem de uma cantiga',
      instruction: 'Ponha as etapas em ordem.',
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
          'A revista pediu que eu me definisse. Leitora, escrevi. Mas leio com um lápis. Risquei tanto as margens de um romance que a livraria vizinha pediu emprestado, e três clientes compraram o livro por causa dos riscos. Um deles respondeu às minhas notas, também a lápis. Estamos no segundo volume.',
          source('Depoimento escrito para este livro.'),
        ],
        q: 'A autora do depoimento exemplifica a figura do prosumidor porque',
        right: [
          'cria a partir do que lê.',
          'As notas viraram leitura para outros. Consumir e produzir aconteceram na mesma margem.',
        ],
        wrong: [
          [
            'recomenda livros aos vizinhos.',
            'A recomendação foi efeito dos riscos. Sozinha, não faria dela uma produtora.',
          ],
          ['compra obras de autores novos.', 'Comprar é só a metade de quem consome.'],
          ['prefere o papel às telas.', 'O prosumidor existe em qualquer suporte.'],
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
            ['Quem', 'O que fez', 'O que recebeu'],
            ['212 fãs', 'Legendas em 9 línguas', 'Agradecimento coletivo'],
            ['Plataforma', 'Publicou as legendas', '80 mil assinaturas novas'],
          ),
          source('Dados inventados.'),
        ],
        q: 'Os dados da tabela levantam, sobre a cultura participativa, a questão',
        right: [
          'da divisão dos ganhos.',
          'O trabalho foi de muitos, e a receita, de uma só. Muitos fãs aceitam isso com gosto; a pergunta continua.',
        ],
        wrong: [
          ['da qualidade das obras.', 'A tabela não diz se as legendas eram boas.'],
          ['do respeito aos autores.', 'Os autores originais não aparecem nesses números.'],
          [
            'da diversidade das línguas.',
            'Nove línguas são uma boa notícia, e não o ponto em disputa.',
          ],
        ],
      },
      {
        q: 'Juvenal publicou uma canção de outra compositora com o seu próprio nome. Pela tabela da lição, ele falhou',
        right: ['no crédito.', 'Sem o nome dela, a homenagem vira apropriação.'],
        wrong: [
          ['na crítica.', 'Ele não comentou a obra nem a autora.'],
          ['no formato.', 'A canção podia ter qualquer formato. O nome é que estava errado.'],
          ['na divulgação.', 'Divulgou até demais, e com a assinatura trocada.'],
        ],
      },
    ],
  },
});
