/*
 * Assembles the chapter on memes as one nested value and hands it to topic(), whose result is the
 * default export. The reading first explains how a caption fixes the meaning of an image, then
 * asks who pays for the laugh, and ends with a worked reply to a joke about Acre. The two
 * activities follow that same path: one has the reader write captions for a scene, the other sorts
 * memes by target. The quiz returns to both ideas, so renaming a target or dropping a term from
 * the reading leaves later items without their explanation. Nothing is computed or stored in the
 * module.
 */
import { callout, figure, heading, sheet, sortZones, source, table, topic } from '#book/write.ts';

/**
 * In the caption sheet, names in braces inside text must match the keys of fields: {cena} takes
 * one of three options, while {escola}, {casa} and {contra} are written by the reader. The {zone}
 * in says is a different slot, belonging to the sorting activity, whose three zones cover part of
 * the five targets in the table. The alt texts carry content too: the hammock question asks about
 * the hen, book, sun and hammock, so its alt must keep naming all four and quoting the caption. In
 * the question on self-mockery, each option opens with “Meu” or “Minha”, so the possessive cannot
 * reveal the answer.
 */
export default topic({
  id: 'c04',
  title: 'Memes',
  skills: ['EM13LP43', 'EM13LP10'],

  reading: [
    'O jabuti não sabe que é engraçado. Ele está subindo um barranco, assunto sério para um jabuti.',
    figure('04-jabuti.svg', {
      alt: 'Um jabuti sobe um barranco. Debaixo dele há três legendas: “A internet da escola”, “Eu indo lavar a louça” e “Calma, gente! Sem correria!”.',
      caption: 'Um molde, três memes. Tape a imagem com a mão: onde foi parar a graça?',
    }),
    'Sozinha, a foto é só um bicho. Sozinhas, as legendas são frases comuns. O riso mora no espaço entre as duas, e quem o preenche é você.',
    'Toda imagem pode dizer muita coisa: paciência, cansaço, teimosia. A legenda escolhe uma e a prende no lugar. Esse efeito se chama **ancoragem**, como o ferro que segura o barco. Nas duas primeiras versões, a palavra ancora a lentidão. Na terceira, ela diz o contrário do que se vê, e o choque entre o esperado e o mostrado faz rir: é a **incongruência**.',
    'O resto é **implícito**: fica fora do meme, dentro da cabeça do leitor. Quem nunca esperou um vídeo carregar na sala de informática não acha graça na primeira. Por isso meme também é senha. Quando rimos juntos, descobrimos que vivemos a mesma coisa.',

    heading('Quem paga a risada?'),
    'Toda piada tem um **alvo**. Vale olhar para ele antes de repassar.',
    table(
      ['Alvo', 'O que acontece depois'],
      ['**Quem publica**', 'A pessoa se oferece, e os outros se reconhecem.'],
      ['**Uma situação**', 'Ninguém apanha. Às vezes, alguém conserta a fila.'],
      ['**Quem tem poder**', 'É a velha **sátira**. O alvo tem como responder.'],
      ['**Um grupo**', 'O **estereótipo** ganha mais uma volta de parafuso.'],
      ['**Uma pessoa que não escolheu**', 'A graça dura um dia, e o apelido, anos.'],
    ),
    'Imitar o sotaque alheio por escrito é um clássico do quarto tipo. A piada finge rir da palavra e ri de quem a diz. Você já conhece o nome disso, **preconceito linguístico**; aqui ele vem com emoji.',
    'O último caso não é só falta de educação. A imagem de cada um é protegida por lei, e deixar-se fotografar não é o mesmo que aceitar virar piada. “Todo mundo riu” também não serve de prova: rir junto é, muitas vezes, o jeito mais rápido de fazer a coisa acabar.',

    heading('O estado que não existia'),
    'Há muitos anos, a internet brasileira repete que o Acre não existe, ou que aqui ainda moram dinossauros. Uma vez, é graça. Mil vezes, vira informação: há quem nunca tenha ouvido outra coisa sobre nós.',
    'Zangar-se quase sempre alimenta a piada. Muitos acreanos preferem a **apropriação**: tomam o molde e o usam a seu favor, com crachá de dinossauro e tudo. E temos uma carta melhor na manga. Dinossauro, não; mas há uns oito milhões de anos viveu aqui o *Purussaurus*, um jacaré de mais de dez metros. Seus fósseis aparecem nos barrancos dos rios, e a Universidade Federal do Acre os estuda.',
    callout(
      'Resposta pronta',
      '“O Acre não existe.” “Existe, sim. O que não existe mais é quem duvidava perto do jacaré.”',
    ),
    'Repare no que a resposta faz. Aceita o jogo, muda o alvo e ainda ensina um pouco de paleontologia.',
  ],

  activities: [
    sheet('legendas', {
      title: 'Um molde, três legendas',
      instruction: 'Escolha a cena e troque só as palavras. Nada de nomes de colegas.',
      fields: {
        cena: {
          label: 'A cena',
          options: [
            'Um galo no telhado, de peito estufado',
            'Uma rede vazia que ainda balança',
            'Um gato diante de um peixe de borracha',
          ],
        },
        escola: { label: 'Uma legenda sobre a escola', example: 'A merenda, cinco minutos depois' },
        casa: {
          label: 'Uma legenda sobre a vida em casa',
          example: 'Quando perguntam quem quebrou',
        },
        contra: {
          label: 'Uma legenda que diga o contrário do que se vê',
          example: 'Foto rara de alguém trabalhando',
        },
      },
      text: ['{cena}.', '1. “{escola}”', '2. “{casa}”', '3. “{contra}”'],
    }),
    sortZones('alvos', {
      title: 'De quem se está rindo?',
      instruction: 'Toque em um meme, descrito em palavras. Depois, no alvo dele.',
      says: { right: 'acerta em: {zone}', wrong: 'o alvo é: {zone}' },
      zones: [
        {
          key: 'autor',
          emoji: '🙋',
          label: 'Quem publica',
          items: [
            'Meu bolo, murcho: “Receita fácil, diziam”',
            'Eu, às 23h58: “Ainda dá tempo de estudar”',
          ],
        },
        {
          key: 'situacao',
          emoji: '🕰️',
          label: 'Uma situação',
          items: [
            'Uma fila sem fim: “O sistema já volta”',
            'Um ônibus atolado: “Previsão de chegada: sim”',
            'Uma caneta sem tinta: “Justo na última linha”',
          ],
        },
        {
          key: 'grupo',
          emoji: '👥',
          label: 'Um grupo de pessoas',
          items: [
            'Uma enxada: “Computador de gente do interior”',
            'Um sotaque copiado por escrito: “Ói nóis aqui”',
          ],
        },
      ],
    }),
  ],

  questions: [
    {
      ask: 'Desenhe uma cena sem palavra alguma e peça a três pessoas uma legenda. O que cada legenda revelou sobre quem a escreveu?',
      hint: 'Prefira uma cena em que algo acabou de acontecer ou está por um fio. Diante de uma panela tampada, por exemplo, um sente fome, outro se lembra de lavar, e o terceiro desconfia. Você não precisa concordar com nenhum.',
    },
    {
      ask: 'Crie, no papel, um meme que responda a quem diz que a sua cidade é “fim de mundo”. Ele deve fazer rir quem mora nela e quem não mora.',
      hint: 'Pense no menor jogador do time, que ri antes de todos: “Eu passo por baixo”. Ele não nega a altura; mostra para que ela serve. O que o “fim do mundo” tem que o começo não tem?',
    },
    {
      ask: 'Um meme atingiu alguém que riu junto com a turma. Que sinais mostram que a pessoa não achou graça? E o que fazer sem torná-la assunto outra vez?',
      hint: 'Compare duas risadas: a que chama mais conversa e a que quer ir embora. Depois imagine três ajudas, uma em voz alta, uma em particular e uma que ninguém percebe. Se a brincadeira continuar, um professor ou o Disque 100 podem entrar na conversa.',
    },
  ],

  curiosities: [
    '🐊 O Purussaurus, jacaré gigante do Acre, media mais de dez metros. Ninguém fez meme dele a tempo.',
    '🎓 A Universidade Federal Fluminense tem um museu de memes. Rir também dá pesquisa.',
    '🖍️ Meme funciona em papel: dobre, passe adiante e veja voltar com outra legenda.',
    '🐢 O jabuti do livro mandou avisar que só soube da piada agora.',
    '⏳ Piada envelhece depressa. Mostre a um adulto o meme da semana e conte o silêncio.',
  ],

  quiz: {
    questions: [
      {
        text: [
          figure('04-rede.svg', {
            alt: 'Sob o sol alto, um estudante dorme numa rede, com um livro aberto sobre o rosto. Uma galinha o observa. Legenda: “A vizinha viu tudo”.',
          }),
          source('Meme criado para este livro.'),
        ],
        q: 'Sem qual destes detalhes do desenho a legenda perderia a graça?',
        right: ['A galinha'],
        wrong: [['O livro aberto'], ['O sol forte'], ['A rede']],
      },
      {
        text: [
          'Senhora diretora, fomos ao encontro de grêmios em Vitória com dez minutos para apresentar o nosso cursinho. O mediador abriu assim: “O Acre existe!”. Rimos; eu mesma fui com a camiseta do dinossauro. Uma moça quis saber se tínhamos vindo de canoa. Um rapaz imitou um tiranossauro, e devo dizer que imitou bem. Fizemos vários amigos. Quando consegui ligar o projetor, tocou a campainha. No jornal do encontro, saiu que “a delegação do Acre divertiu a todos”. Sobre o cursinho, não saiu nada.',
          source('Relatório de viagem fictício.'),
        ],
        q: 'Com esse relatório, a autora mostra sobretudo que a piada repetida',
        right: ['ocupa o lugar de outros assuntos.'],
        wrong: [
          ['passa por verdade entre quem a ouve.'],
          ['cansa até quem achava graça.'],
          ['aproxima pessoas que mal se conhecem.'],
        ],
      },
      {
        q: 'Em qual destes memes o alvo da piada é quem o publicou?',
        right: ['Meu caderno em branco: “Resumo completo”'],
        wrong: [
          ['Minha senha no posto, 214: “É rapidinho”'],
          ['Meu desenho de um roceiro: “Internet a lenha”'],
          ['Meu colega no chão: “Gol de placa”'],
        ],
      },
      {
        text: [
          '— Apaga aquele meme, Benício.',
          '— Por quê? A Lorena deixou tirar a foto.',
          '— Para o trabalho de Artes.',
          '— E, quando viu a legenda, ela riu.',
          '— Riu olhando para a porta.',
          '— É coisa nossa, da turma. Todo mundo aqui gosta da Lorena.',
          '— Pois o padeiro me perguntou por ela hoje. “Como vai a moça do espirro?”',
          '— Que padeiro?',
          '— O do outro bairro.',
          '— … Apaguei. Vou falar com ela.',
          source('Diálogo inventado para este livro.'),
        ],
        q: 'Benício muda de ideia ao descobrir que',
        right: ['a imagem já corre fora da turma.'],
        wrong: [
          ['a foto era para outro fim.'],
          ['a colega riu sem achar graça.'],
          ['a legenda ofendia mais alguém.'],
        ],
      },
      {
        text: [
          '— Olhe este, vó. Um gato de óculos na ponta do focinho: “Sextou para quem? Sentem-se.”',
          '— O gato eu conheço. Chega aqui todo dia, com uma legenda nova. E “sextou” sua tia me explicou.',
          '— Então ria!',
          '— Na minha escola, a última aula da sexta também não acabava. Mas para que os óculos?',
          '— É o seu Silvério, vó! Igualzinho! Foi ele mesmo que publicou!',
          '— E quem é o seu Silvério?',
          '— …',
          '— Traga o homem aqui um dia. Aí eu rio.',
          source('Diálogo inventado para este livro.'),
        ],
        q: 'Para achar graça no meme, falta à avó conhecer',
        right: ['a pessoa que ele imita.'],
        wrong: [
          ['a imagem que ele reaproveita.'],
          ['a situação de que ele fala.'],
          ['a palavra que ele usa.'],
        ],
      },
    ],
  },
});
