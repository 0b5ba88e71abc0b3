/*
 * Builds the lesson that carries a spoken speech over to a signed opinion article and exports it
 * ready-made. Evaluation is one pass at import: the helper calls run while the object literal is
 * being filled, their results take their places among the plain strings, and topic then receives
 * the whole object. Nothing is kept or changed here afterwards. The content leans on its own
 * order, though: the reading names the parts of an article on Rivaldo's text, the ordering
 * activity reuses that sequence on a new text, and the quiz opens with an article where the
 * sequence is different.
 */
import { callout, heading, markedText, order, source, table, topic } from '#book/write.ts';

/**
 * In markedText, a [[passage|key]] and its entry in notes meet through the same key, accent
 * included, so 'objeção' must be spelt alike in both; 'prova' is the key whose note is headed
 * Argumento. The items given to order stand in solved order, one for each of the five parts the
 * instruction names. In the quiz, right and the wrong entries pair an option with its feedback.
 * Some feedback cites sentences by position: the first question asks about the second sentence,
 * the silenced bell, because the thesis stands first. Reordering a passage therefore means
 * rechecking its question and feedback.
 */
export default topic({
  id: 'c02',
  title: 'Do debate ao artigo de opinião',
  skills: ['EM13LP05'],

  reading: [
    'Rivaldo sentou-se no chão, no meio do refeitório. “Gente, olhem para mim. Aguento dez minutos assim. A minha tia aguenta cinco. É só isso.” Levantou-se com a mão nas costas, e o clube aplaudiu de pé.',
    'No dia seguinte, o mural da escola pediu o discurso por escrito. Ele copiou as quatro frases. Quem leu perguntou: assim como? Aguenta o quê?',
    'O papel tinha deixado de fora as costas de Rivaldo. Numa fala, o corpo, o lugar e as caras em volta completam a frase. No texto escrito, o leitor está longe e não pode perguntar. Tudo precisa ir junto.',

    heading('O artigo que saiu no mural'),
    'O **artigo de opinião** é um texto assinado que defende uma posição sobre uma questão de interesse público. Quem o escreve é o **articulista**. Toque nos trechos marcados para ver que serviço cada um presta.',
    markedText('c02-artigo', {
      title: 'Praça não é sala de espera',
      text: [
        '[[Na terça-feira, a praça ganhou oito bancos novos.|gancho]] São bonitos, de madeira clara, e nenhum tem encosto.',
        '[[Uma praça deve servir a quem quer ficar, e não só a quem passa. Por isso, os bancos precisam de encosto.|tese]]',
        '[[No sábado, contei quarenta pessoas sentadas. Quinze minutos depois restavam nove, quase todas apoiadas na mangueira.|prova]]',
        '[[Dirão que encosto custa caro.|objeção]] O carpinteiro que fez os bancos calcula um décimo a mais no preço. Da mangueira, ninguém pediu orçamento.',
        '[[Os próximos oito podem vir inteiros. As nossas costas também vieram.|fecho]]',
        '[[*Rivaldo Siqueira, 2º ano*|assinatura]]',
      ],
      notes: {
        gancho:
          '**Gancho.** O fato recente que deu motivo ao artigo. Responde à pergunta “por que falar disso hoje?”.',
        tese: '**Tese.** A posição defendida. Pode vir no começo, no fim ou, como aqui, logo depois do gancho.',
        prova:
          '**Argumento.** Na fala, bastava sentar-se no chão. No papel, Rivaldo contou pessoas e minutos.',
        objeção:
          '**Objeção.** Num debate, o adversário a diria em voz alta. Aqui ele não está, e o articulista fala por ele antes de responder.',
        fecho: '**Fecho.** A última frase fica na cabeça. Esta volta à tese sem repeti-la.',
        assinatura: '**Assinatura.** Quem assina responde pelo que escreveu.',
      },
    }),
    source('Artigo escrito para este livro.'),

    heading('O que se troca pelo caminho'),
    table(
      ['No debate', 'No artigo'],
      ['O gesto', 'Uma descrição ou um dado'],
      ['“Isto aqui”', 'O nome da coisa'],
      ['A réplica do adversário', 'Uma objeção prevista'],
      ['A pausa antes da frase forte', 'Um parágrafo novo'],
      ['O tema anunciado pela mediadora', 'O título e o gancho'],
    ),
    callout(
      'Um teste rápido',
      'Dê o seu artigo a alguém que não estava no debate e fique calado. Se a pessoa perguntar “quem?”, “onde?” ou “isso o quê?”, o texto ainda precisa de você por perto.',
    ),
  ],

  activities: [
    order('c02', {
      title: 'Ponha o artigo em ordem',
      instruction:
        'O vento levou os parágrafos deste artigo. A ordem é a do texto de Rivaldo: gancho, tese, argumento, objeção, fecho.',
      items: [
        'Desde segunda-feira, uma placa proíbe assobiar no mercado.',
        'O mercado deve retirá-la, porque o assobio é o mapa de quem compra ali.',
        'Pelo assobio, o freguês acha o homem do queijo sem dar a volta inteira.',
        'É verdade que dois vendedores desafinam. Para eles há ensaio, e não placa.',
        'Proíba-se, então, o silêncio às sextas. Foi nele que me perdi.',
      ],
      won: { dialog: 'O artigo está de pé, e o mercado voltou a assobiar!' },
    }),
  ],

  questions: [
    {
      ask: 'Lembre uma frase que só funcionou porque foi dita na hora. Escreva-a para quem não estava lá.',
      hint: '“Olha ele!” não diz nada no papel. “Olha o prefeito da festa com o bolo no bolso!” já anda sozinho. Anote o que as pessoas presentes viam, ouviam e sabiam. Depois escolha duas dessas coisas e ponha na frase. Mais do que duas costuma pesar.',
    },
    {
      ask: 'Escolha uma coisa pequena da escola que deveria mudar e escreva só o gancho e a tese.',
      hint: 'O gancho é um fato com data: “Ontem, três pessoas disputaram a única tomada da sala”. A tese diz o que se deve fazer, e alguém precisa poder discordar dela. “Tomadas são úteis” não serve, porque ninguém vai responder. O que você escreveria depois dessa cena da tomada?',
    },
  ],

  quiz: {
    id: 'quiz-c02-1',
    questions: [
      {
        text: [
          'Uma cidade tem direito ao seu relógio, também de madrugada. Há uma semana, o sino da matriz deixou de tocar entre as dez e as seis, a pedido de um hotel. Desde então, o padeiro já perdeu duas fornadas. Os hóspedes querem dormir, e é justo. Mas a janela do hotel tem vidro duplo. Só falta alguém fechá-la.',
          source('Artigo escrito para este livro.'),
        ],
        q: 'Que função tem a segunda frase nesse artigo?',
        right: [
          'Informar o fato que motivou o texto',
          'É o gancho. Neste artigo, ele vem depois da tese.',
        ],
        wrong: [
          [
            'Anunciar a posição da articulista',
            'A posição está na primeira frase: o relógio é um direito.',
          ],
          [
            'Provar o que foi dito antes',
            'A prova é a fornada perdida. O silêncio do sino é o que se discute.',
          ],
          [
            'Responder a quem pensa o contrário',
            'O hotel já aparece, mas a resposta a ele é o vidro duplo, no fim.',
          ],
        ],
      },
      {
        text: [
          'Sou contra, e digo por quê: aquilo pinga na cabeça de quem espera. Ah, mas refresca! Refresca em setembro. Em julho é um balde, e o senhor aí da frente sabe, que está de gola molhada. Virem aquilo para o outro lado, ou tirem de uma vez.',
          source('Fala de um debate, escrita para este livro.'),
        ],
        q: 'Para que a fala possa virar artigo, o que ainda falta nela?',
        right: [
          'O nome do que se discute',
          'Quem estava lá via “aquilo”. Quem lê não sabe se é uma calha, um toldo ou uma planta.',
        ],
        wrong: [
          ['A posição de quem fala', '“Sou contra” abre a fala, e o fim diz o que fazer.'],
          ['Uma razão para a posição', 'A razão pinga na cabeça de quem espera.'],
          ['A resposta a uma objeção', '“Refresca” é a objeção. Setembro e julho respondem a ela.'],
        ],
      },
      {
        text: [
          'Leandra leva discos à feira de trocas, aos sábados, e volta com os mesmos discos: os colecionadores têm ensaio da banda. O homem dos livros só aparece quando chove, porque no seco trabalha até tarde. A barraca custa dez reais, e a música é alta e boa. Na quarta-feira, a praça tem sombra de sobra e ninguém nela. É também a folga dos colecionadores e do homem dos livros.',
          source('Artigo escrito para este livro.'),
        ],
        q: 'Sem dizê-la com todas as letras, o artigo defende a tese de que a feira deveria mudar de',
        right: ['dia', 'Todos os que faltam no sábado estão livres na quarta, e a praça também.'],
        wrong: [
          ['lugar', 'A praça tem sombra de sobra. É a mesma nos dois dias.'],
          ['preço', 'O valor da barraca é citado sem queixa.'],
          ['música', 'É alta, mas é boa. Quem falta não falta por ela.'],
        ],
      },
      {
        text: [
          '**Começo:** O meu avô acertava o relógio pela balsa das cinco.',
          '**Meio:** Em um ano, a balsa teve seis horários. A padaria, o correio e o dentista tiveram de acompanhar. Um horário fixo não custa nada.',
          '**Fim:** O relógio dele parou em março, às cinco em ponto. Virou o mais confiável da cidade.',
          source('Trechos de um artigo, escritos para este livro.'),
        ],
        q: 'O fecho desse artigo',
        right: [
          'retoma a imagem da abertura',
          'Começa com o relógio do avô e termina com ele, agora parado e com razão.',
        ],
        wrong: [
          ['reúne os argumentos do texto', 'A padaria, o correio e o dentista ficaram no meio.'],
          ['apresenta uma nova objeção', 'Ninguém fala ali contra o horário fixo.'],
          [
            'cobra uma providência concreta',
            'A cobrança é o horário fixo, e ela já tinha sido feita.',
          ],
        ],
      },
      {
        text: [
          '**No debate:** “Olhem isto.” (*Abre um guarda-chuva: só metade sobe.*) “É com ele que a porteira nos busca no portão. Vocês riram? Ela não.”',
          '**No artigo:** Quanto custa um resfriado? A escola gasta mais com giz do que com a porteira. Quando chove, ela nos busca no portão com um guarda-chuva de que só metade abre. Merece um inteiro.',
          source('Textos escritos para este livro.'),
        ],
        q: 'Na passagem para o papel, o gesto do debate virou',
        right: [
          'uma descrição',
          'O que a plateia viu abrir, o leitor encontra escrito: só metade abre.',
        ],
        wrong: [
          ['uma pergunta', 'Há uma na abertura, sobre o resfriado. O guarda-chuva vem depois.'],
          ['uma comparação', 'Comparam-se gastos: o giz e a porteira.'],
          ['uma exigência', 'Ela fecha o trecho. O gesto não exigia nada: mostrava o estrago.'],
        ],
      },
    ],
  },

  curiosities: [
    'Escreva o fecho do artigo antes do começo. Quem sabe aonde vai chegar anda menos em círculos e gasta menos borracha. ✏️',
    'O artigo assinado pode contrariar o próprio jornal que o publica. A opinião do jornal sai em outro texto, em geral sem assinatura: o editorial. 📰',
    'Em 1898, Émile Zola publicou na primeira página de um jornal de Paris uma carta chamada “Eu acuso…!”. Ela ajudou a reabrir um processo injusto. ⚖️',
  ],
});
