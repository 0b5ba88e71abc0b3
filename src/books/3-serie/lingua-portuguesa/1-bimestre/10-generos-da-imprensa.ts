/*
 * Defines a chapter on press genres in which a capybara crossing a football pitch is retold by six
 * kinds of text. The reading sets up one test, asking whose voice is speaking and whether that
 * voice may give an opinion, and the later parts reuse it. The picker shows a sample of each genre
 * with its traits, the first quiz has students name the genre of unseen excerpts, and the closing
 * quiz turns to finer signs such as quotation marks, signatures and sounds. The whole chapter is
 * one literal given to topic, with helper results nested inside its arrays.
 */
import { callout, heading, picker, quiz, quote, source, table, topic } from '#book/write.ts';

/**
 * The table in the reading and the picker list the same six genres in the same order, so a genre
 * added or moved in one should be changed in the other. Many answers hang on small textual
 * details. In the cat story, heroico is the one judging word outside quotation marks; quoting it,
 * or unquoting lamentável, would break the question. The piano story must stay without a date,
 * because the answer is “Quando?”. In the bandstand table, the options repeat the titles in the
 * first column, and the answer needs both the absent signature and the Opinião section, since “Da
 * Redação” appears under Cidade.
 */
export default topic({
  id: 'c10',
  title: 'Gêneros da imprensa',
  skills: ['EM13LP45'],

  reading: [
    'Aos 38 minutos do segundo tempo, com a final empatada, uma capivara entrou em campo pela bandeirinha de escanteio. O juiz apitou. Ela não conhecia a regra. Atravessou a grande área, olhou bem para o goleiro e saiu pelo outro lado. O jogo ficou parado quatro minutos e terminou 1 a 1.',
    'Na segunda-feira, seis textos corriam atrás dela. Quem leu um só achou que sabia de tudo.',

    heading('Quem está falando?'),
    'Antes de perguntar se um texto tem razão, descubra de quem é a voz. Disso depende se ele tem direito a uma opinião.',
    table(
      ['Gênero', 'Quem fala', 'Pode opinar?'],
      ['**Notícia**', 'um repórter', 'Não. Opinião, só a dos outros, entre aspas.'],
      [
        '**Reportagem**',
        'um repórter, depois de investigar',
        'Pode interpretar, se mostrar em que se baseia.',
      ],
      ['**Editorial**', 'o jornal', 'Sim, e sem assinatura: a casa toda responde.'],
      ['**Artigo de opinião**', 'quem assina', 'Sim, em seu próprio nome.'],
      ['**Podcast**', 'uma voz, ou várias', 'Depende. É um formato, e nele cabem os outros.'],
      ['**Vlog de opinião**', 'alguém diante da câmera', 'Sim. O rosto é a assinatura.'],
    ),

    heading('A opinião que pulou o muro'),
    'Esta é a primeira frase de uma das notícias:',
    quote(
      'Uma simpática capivara invadiu o gramado malcuidado do estádio e deu uma aula de elegância aos jogadores.',
      'notícia inventada para este livro',
    ),
    '*Simpática*? Isso quem acha é o repórter. *Invadiu* já a acusa, e ela talvez more ali há mais tempo que o estádio. *Malcuidado* pode até ser um fato, mas falta quem o afirme. Da *aula de elegância*, nem se fala. Tire tudo, e sobra uma capivara que atravessou um gramado. É pouco? É uma notícia.',
    'O mesmo trecho, num artigo assinado, seria uma bela abertura. As palavras são iguais. Mudou o combinado com o leitor.',
    callout(
      'Procure o dono',
      'Pegue um texto de jornal e cubra o título. Há assinatura? Há “eu”, “nós” ou ninguém? Diga o gênero antes de descobrir o resto.',
    ),
  ],

  activities: [
    picker('c10', {
      title: 'Seis textos atrás de uma capivara',
      instruction: 'Escolha um e ouça a voz antes de ler a explicação. Todos são inventados.',
      firstOpen: false,
      items: [
        {
          emoji: '📰',
          title: 'Notícia',
          text: [
            quote(
              'Uma capivara interrompeu por quatro minutos a final disputada ontem, em Pelotas. Ninguém se feriu.',
              'página de esportes',
            ),
            '**Função:** contar um fato recente.',
            '**Estrutura:** o principal no alto: quem, o quê, quando, onde, como, por quê.',
            '**Linguagem:** direta, em terceira pessoa.',
            '**Característica:** envelhece depressa.',
          ],
        },
        {
          emoji: '🔎',
          title: 'Reportagem',
          text: [
            quote(
              'Seguimos durante um mês o caminho que ela fez. Passa por dois muros novos, um posto de gasolina e o que já foi um banhado.',
              'caderno especial',
            ),
            '**Função:** explicar o que há por trás do fato.',
            '**Estrutura:** uma cena, várias fontes, dados, contexto.',
            '**Linguagem:** mais solta que a da notícia, e com espaço para descrever.',
            '**Característica:** custou tempo e sola de sapato.',
          ],
        },
        {
          emoji: '🏛️',
          title: 'Editorial',
          text: [
            quote(
              'A cidade cresceu para cima do banhado e agora se espanta com as visitas. É hora de discutir onde termina uma e começa o outro.',
              'página 2, sem assinatura',
            ),
            '**Função:** dizer o que o jornal pensa.',
            '**Estrutura:** um fato da semana, uma posição, uma cobrança.',
            '**Linguagem:** séria, às vezes em “nós”.',
            '**Característica:** fala por todos da casa, até por quem discordou na reunião.',
          ],
        },
        {
          emoji: '✍️',
          title: 'Artigo de opinião',
          text: [
            quote(
              'Fui zagueiro por onze anos e nunca ninguém atravessou a minha área com tanta calma. Defendo que ela receba a medalha.',
              'Wagner Prado, ex-jogador',
            ),
            '**Função:** defender a ideia de uma pessoa.',
            '**Estrutura:** tese, razões, resposta a quem discorda.',
            '**Linguagem:** pessoal, com o jeito de quem assina.',
            '**Característica:** o jornal publica e pode pensar o contrário.',
          ],
        },
        {
          emoji: '🎧',
          title: 'Podcast',
          text: [
            quote(
              '— Ponha o som de novo. Está ouvindo? O estádio inteiro fica quieto. Dá para escutar as patas.',
              'segundo episódio',
            ),
            '**Função:** informar, explicar ou comentar, conforme o programa.',
            '**Estrutura:** em episódios, com vinheta, conversa e sons do lugar.',
            '**Linguagem:** falada, mas planejada.',
            '**Característica:** faz companhia, e por isso convém que avise quando passa do fato à opinião.',
          ],
        },
        {
          emoji: '📹',
          title: 'Vlog de opinião',
          text: [
            quote(
              'Gente, parem tudo. Olhem a cara do goleiro. Eu vou falar o que ninguém está falando: ele pensou em marcar.',
              'vídeo de três minutos',
            ),
            '**Função:** comentar e provocar resposta.',
            '**Estrutura:** um gancho rápido, o comentário, um convite a comentar.',
            '**Linguagem:** íntima, como se houvesse um só espectador.',
            '**Característica:** o gesto e o corte também argumentam.',
          ],
        },
      ],
    }),
    quiz('quizgenregame10', {
      title: 'De que gênero é este trecho?',
      inSteps: true,
      questions: [
        {
          text: [
            'A última sapataria da rua fechou em março. Para entender por quê, percorremos os onze endereços em que já houve uma, ouvimos donos, fregueses e um fabricante, e comparamos trinta anos de preços. Hoje, trocar uma sola custa quase o mesmo que um sapato novo. Balduíno, de 74 anos, ainda troca.',
            source('Trecho escrito para este livro.'),
          ],
          q: 'O trecho é de',
          right: [
            'uma reportagem',
            'É uma reportagem. O fechamento seria notícia em março. Aqui ele é o começo de uma investigação, com muitas vozes e números comparados.',
          ],
          wrong: [['uma notícia'], ['um editorial'], ['um artigo de opinião']],
        },
        {
          text: [
            'Apoiamos nestas páginas a reforma do teatro, e não perguntamos pelo palco. As poltronas ficaram ótimas, e o chão range mais alto que os atores. A temporada começa em agosto. Ainda há tempo de trocar umas tábuas e, de nossa parte, de fazer a pergunta que faltou.',
            source('Trecho escrito para este livro.'),
          ],
          q: 'O trecho é de',
          right: [
            'um editorial',
            'É um editorial. O “nós” que apoia, erra e cobra nestas páginas é o próprio jornal. Num artigo, alguém falaria por si.',
          ],
          wrong: [['uma notícia'], ['um podcast'], ['um artigo de opinião']],
        },
        {
          text: [
            '— Antes que a senhora responda, deixe eu fechar a janela. Pronto, sumiu o caminhão. Dona Ivete, a senhora chega do trabalho às seis da manhã, quando a casa ainda dorme. Que barulho é só seu?',
            '— O da chave. Quer ver? Escute.',
            source('Trecho escrito para este livro.'),
          ],
          q: 'O trecho é de',
          right: [
            'um podcast',
            'É um podcast. A janela se fecha por causa do som, e a resposta vem em forma de barulho. No papel, uma entrevista pediria que alguém descrevesse a chave.',
          ],
          wrong: [['uma notícia'], ['um editorial'], ['um artigo de opinião']],
        },
        {
          text: [
            'A feira do livro terminou no domingo com público recorde. A proposta de cobrar entrada, anunciada ontem, espantaria justamente quem veio pela primeira vez. Em oitenta anos de circulação, aprendemos que leitor não nasce na bilheteria. Que a feira continue de portas abertas.',
            source('Trecho escrito para este livro.'),
          ],
          q: 'O trecho é de',
          right: [
            'um editorial',
            'É um editorial. Começa como notícia, com domingo e recorde, mas toma partido, e quem circula há oitenta anos é um jornal.',
          ],
          wrong: [['uma notícia'], ['um podcast'], ['um vlog de opinião']],
        },
        {
          text: [
            'Às quatro da manhã, a rodoviária pertence a Lucinda e às suas sessenta garrafas térmicas. Passamos sete madrugadas com ela. Uns compram café; a maioria compra conversa. Dos 212 fregueses que contamos, 140 viajavam sozinhos. A empresa de ônibus informa que as linhas noturnas dobraram em dois anos.',
            source('Trecho escrito para este livro.'),
          ],
          q: 'O trecho é de',
          right: [
            'uma reportagem',
            'É uma reportagem. Sete noites no lugar, uma contagem e a voz da empresa: nada disso cabe na pressa de uma notícia.',
          ],
          wrong: [['uma notícia'], ['um podcast'], ['um vlog de opinião']],
        },
        {
          text: [
            'A praça precisa de sombra, e não de outra estátua. Nada temos contra o homenageado, que, aliás, fundou este jornal e escreveu nele até os noventa anos. Foi aqui mesmo que ele pediu, em 1961, que se plantassem mangueiras. Nenhum bronze o deixaria tão contente.',
            source('Trecho escrito para este livro.'),
          ],
          q: 'O trecho é de',
          right: [
            'um editorial',
            'É um editorial. Há uma opinião firme, como num artigo, mas ninguém diz “eu”: quem fala do seu fundador é a casa que ele fundou.',
          ],
          wrong: [['uma reportagem'], ['um vlog de opinião'], ['um artigo de opinião']],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escolha um acontecimento pequeno da sua escola e escreva-o duas vezes: três linhas de notícia, três de editorial do jornal da turma.',
      hint: 'Na notícia, faça de conta que cada adjetivo custa uma moeda. “O bebedouro do pátio voltou a funcionar ontem” já basta para começar. No editorial, a turma inteira assina sem assinar. O que ela cobra, e de quem? Leia em voz alta: se aparecer um “eu”, o texto mudou de gênero.',
    },
    {
      ask: 'Um podcast de notícias pode fazer piada com o fato que acabou de contar? Proponha uma regra para os locutores.',
      hint: 'Imagine três fatos: um cachorro eleito mascote, uma fábrica que fecha, um time rebaixado. A piada cabe em todos? Antes ou depois da informação? A regra boa é curta, vale também para quem a escreveu e diz como o ouvinte percebe a passagem do fato ao comentário.',
    },
  ],

  quiz: {
    questions: [
      {
        text: [
          'Conserto guarda-chuva desde menina, e vocês, de jornal, só aparecem quando chove. Pode escrever aí: quem joga fora por causa de uma vareta não merece sombra. Anote também o preço, que é justo. E esse seu, moça, deixe comigo, que ainda tem jeito.',
          source('Trecho escrito para este livro.'),
        ],
        q: 'A voz que fala nesse trecho é a de',
        right: [
          'uma entrevistada',
          'Ela fala com uma repórter que está ali, de caderno e guarda-chuva na mão. Tem opinião de articulista e reclama como leitora, mas quem vai escrever é a outra.',
        ],
        wrong: [['uma repórter'], ['uma articulista'], ['uma leitora'], ['uma editorialista']],
      },
      {
        text: [
          'Um piano ficou entalado na escada do cartório de Epitaciolândia, porque ninguém tinha medido a curva. Quatro carregadores o retiraram pela janela, com cordas. A dona, Agripina Luz, agradeceu com uma valsa na calçada.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'A que pergunta essa notícia deixou de responder?',
        right: [
          'Quando?',
          'Não há dia nem hora, e sem isso o leitor não sabe se ainda dá tempo de ver. O porquê está lá, na curva que ninguém mediu.',
        ],
        wrong: [['Quem?'], ['Onde?'], ['Como?'], ['Por quê?']],
      },
      {
        text: [
          'O gato do museu desceu ontem do telhado, num salto heroico de dois metros. Para a diretora, foi “lamentável” alguém ter esquecido a janela aberta. O vigia achou “inútil” a escada dos bombeiros. Um bombeiro achou “ridículo” o vigia, que miava. “Meu plano foi brilhante”, disse a menina que pôs uma sardinha na calçada.',
          source('Notícia inventada para este livro.'),
        ],
        q: 'Que palavra traz uma opinião do próprio repórter?',
        right: [
          'heroico',
          'É a única que está fora das aspas, sem outro dono. As demais também julgam, e às vezes com mais força, mas a notícia diz quem as pronunciou.',
        ],
        wrong: [['lamentável'], ['inútil'], ['ridículo'], ['brilhante']],
      },
      {
        text: [
          table(
            ['Título', 'Quem assina', 'Seção'],
            ['Coreto perde o telhado', 'Da Redação', 'Cidade'],
            ['Quem dança no coreto?', 'Ezilda Ramos, repórter', 'Especial'],
            ['O coreto é de todos nós', 'Rodrigo Sá, leitor', 'Cartas'],
            ['Menos banda, mais coreto', 'Simão Leal, músico', 'Tribuna'],
            ['Um telhado para o coreto', '(sem assinatura)', 'Opinião'],
          ),
          source('Sumário de um jornal inventado para este livro.'),
        ],
        q: 'Em qual desses textos o jornal defende uma posição sua?',
        right: [
          'Um telhado para o coreto',
          'Opinião sem assinatura é editorial: responde por ela o jornal inteiro. “Da Redação” também vem da casa, mas na seção Cidade, para contar um fato.',
        ],
        wrong: [
          ['Coreto perde o telhado'],
          ['Quem dança no coreto?'],
          ['O coreto é de todos nós'],
          ['Menos banda, mais coreto'],
        ],
      },
      {
        text: [
          '— E a sanfona do seu marido, dona Cíntia?',
          '— Vendi. (*Ela cantarola três notas de uma valsa e para.*) Foi… (*Dois segundos.*) Foi por um bom preço. (*Uma colher gira na xícara, que está vazia.*) O senhor aceita mais café?',
          source('Transcrição de um podcast, inventada para este livro.'),
        ],
        q: 'Os sons contam que a entrevistada está',
        right: [
          'comovida',
          'A valsa que se interrompe, a pausa e a colher sem café dizem o que a frase sobre o preço tenta cobrir. Oferecer café muda de assunto, sem apressar a visita.',
        ],
        wrong: [['apressada'], ['contrariada'], ['desconfiada'], ['orgulhosa']],
      },
    ],
  },
});
