/*
 * Defines the topic on how a region is drawn by choosing a criterion, as a single object passed to
 * `topic`. The reading introduces the idea with five passengers who fill in the same line
 * differently, then moves on to representation and to rival images of the Amazon. The activities
 * make the pupil use it twice, first by naming the criterion behind a sentence and then by
 * decreeing a region. The open questions and the quiz come back to the same notions through
 * invented documents. Plain strings in `reading` are paragraphs, and the builder calls between
 * them add headings, a figure, a table and a callout, so array order is the order of the argument.
 */
import { callout, choice, figure, heading, sheet, source, table, topic } from '#book/write.ts';

/**
 * In the `choice` activity, `answer` is a zero-based position in `options`: the decree has 1,
 * which is 'Governo', and the shared bendito has 3, which is 'Cultura'. Reordering the options
 * without renumbering would mark the wrong ones right. In `sheet`, the placeholders in `text`
 * repeat the keys of `fields`, and the examples are worded to fit mid-sentence, as in “Entra quem
 * tiver manga ao alcance da mão”. Quiz questions need no index, since `right` pairs the answer
 * with its explanation and `wrong` holds four others. Those explanations often discuss a wrong
 * option, such as the boatmen's vote, so edit both together.
 */
export default topic({
  id: 'c01',
  title: 'Como se inventa uma região',
  skills: ['CHSOA1C1'],

  reading: [
    'O diário de bordo da lancha *Volto Já* vem impresso de fábrica. No alto de cada página há uma linha para preencher: “Região”.',
    'Estamos no porto de Santa Rosa do Purus, aonde nenhuma estrada chega. Antes da partida, cinco passageiros escrevem nessa linha. A enfermeira põe “difícil acesso”. O soldado, “fronteira”. O biólogo, “alto Purus”. Dejanira, que volta das férias, põe “interior”. Deusimar, professor huni kuin, escreve “casa”. Valmira, que pilota a lancha, lê tudo em voz alta e pergunta quem errou.',
    'Ninguém. Uma **região** é um pedaço do espaço recortado por um **critério**. O rio, a chuva e a mata existem sem nós. O recorte, não: alguém escolheu o que juntar, o que separar e para quê. Por isso se diz que a região é uma **construção social**. Construída não quer dizer falsa. O muro também é construído, e não adianta andar contra ele. Por onde passa a linha de um mapa, passam ou param a vacina, o imposto e a verba da escola.',
    figure('01-quatro-mapas.svg', {
      alt: 'A mesma curva de rio em quatro mapas. No primeiro, três torres de petróleo ligadas por um cano. No segundo, uma fronteira tracejada com duas bandeiras. No terceiro, uma onça e uma máquina fotográfica. No quarto, casas, uma roça, uma canoa e um campo de futebol.',
      caption: 'Quatro mapas certos do mesmo lugar. Em quantos deles mora alguém?',
    }),

    heading('O frade que viu um livro'),
    'Em 1542, o frei Gaspar de Carvajal desceu um rio imenso com a expedição de Francisco de Orellana. No relato da viagem, contou que mulheres guerreiras os atacaram. Lembravam as amazonas, as arqueiras da mitologia grega, e o rio acabou com o nome delas. Ninguém nunca confirmou a história. Diante de um mundo novo, o frade enxergou um livro velho.',
    'Isso é uma **representação**: a imagem que fica no lugar da coisa e ensina como tratá-la. Quem procura guerreiras leva espada. Quem imagina um deserto leva arame.',
    'Em 1927, o escritor Mário de Andrade subiu o Amazonas já desconfiado dos próprios olhos. No diário da viagem, *O turista aprendiz*, inventou até um povo que só conversava por música. Zombava dos visitantes que passam uma semana na região e voltam explicando tudo.',

    heading('Imagens que brigam'),
    table(
      ['Amazônia', 'Celeiro', 'Santuário'],
      ['**É**', 'terra que poderia render mais', 'natureza em que não se toca'],
      ['**Pede**', 'estrada, porto, pasto', 'cerca e fiscal'],
      ['**Atrapalha**', 'quem conserva', 'quem planta e pesca'],
    ),
    'As duas aparecem em cartazes, discursos e leis. Discordam em tudo e tropeçam no mesmo degrau: o morador entra como estorvo. A **disputa pela imagem** de um lugar é também a disputa por quem manda nele.',
    'Há uma terceira, mais antiga. No século XIX, estudiosos europeus garantiam que o clima quente fazia povos preguiçosos e o frio, povos capazes. É o **determinismo ambiental**. Ele errava sobre o calor e acertava em cheio no que os donos de colônias queriam ouvir.',
    callout(
      'Antes de acreditar num mapa',
      'Quem desenhou? Com que critério? Para fazer o quê? Quem sumiu do papel?',
    ),
  ],

  activities: [
    choice('c01', {
      title: 'Quem segurou a tesoura?',
      instruction: 'Cada frase recorta uma região. Descubra o critério.',
      options: ['Natureza', 'Governo', 'Economia', 'Cultura'],
      items: [
        {
          text: '“Integram a região os municípios listados no anexo deste decreto.”',
          answer: 1,
          why: 'Um decreto cria e desfaz a região sem mover uma pedra.',
        },
        {
          text: '“São todas as terras cuja chuva vai parar no mesmo rio.”',
          answer: 0,
          why: 'Isso se chama bacia hidrográfica. A água faz o contorno, e nós lhe damos o nome.',
        },
        {
          text: '“Vai até onde ainda se canta o mesmo bendito nos velórios.”',
          answer: 3,
          why: 'O limite passa pelo costume. Quando uma família se muda, leva um pedaço da região.',
        },
        {
          text: '“São os portos que vendem castanha para a mesma usina.”',
          answer: 2,
          why: 'O comércio une lugares que talvez nem se conheçam. Se a usina fechar, a região acaba.',
        },
      ],
    }),
    sheet('batismo', {
      title: 'Decrete a sua região',
      instruction: 'Junte lugares ou pessoas que ninguém juntou antes. Pode ser na sua rua.',
      fields: {
        nome: { label: 'Como ela se chama?', example: 'Vale das Mangas Baixas' },
        criterio: {
          label: 'O que é preciso ter para entrar?',
          example: 'manga ao alcance da mão',
        },
        serve: { label: 'Para que ela serve?', example: 'dividir a safra de dezembro' },
        fora: { label: 'Quem fica de fora?', example: 'a dona da mangueira alta' },
      },
      text: [
        'Fica criada a região **{nome}**.',
        'Entra quem tiver {criterio}. Finalidade: {serve}.',
        'Fica de fora {fora}, com direito a protesto.',
      ],
      look: 'plaque',
    }),
  ],

  questions: [
    {
      ask: 'Faça dois mapas do caminho entre a sua casa e a escola: um para uma carteira, outro para um cachorro. O que só aparece num deles?',
      hint: 'Numa feira, o mapa da cozinheira teria a banca do coentro, e o do bombeiro, as tomadas e as saídas. Faça primeiro uma lista do que cada um procura. Só então desenhe, e compare os vazios.',
    },
    {
      ask: 'Uma revista vai pôr o seu município na capa, com uma única imagem. Qual você proibiria, e por quê?',
      hint: 'Para uma cidade de praia, eu proibiria o coqueiro. Ele não mente, mas já esteve em tantas capas que ninguém mais vê a fábrica e a fila do ônibus. Pense no que a imagem faria um estranho trazer na mala.',
    },
    {
      ask: 'Lembre-se de um lugar que você imaginou antes de conhecer. Quem tinha lhe emprestado a imagem, e o que ela escondia?',
      hint: 'Pode ser um lugar pequeno, como a sala da direção ou a casa de um parente. Um menino imaginava o cartório cheio de cartas, por causa do nome. Procure a origem: uma palavra, um filme, o medo de alguém.',
    },
  ],

  curiosities: [
    '🧭 As cinco regiões que você decorou na escola são de 1970. Tocantins só entrou no Norte em 1988, quando nasceu.',
    '📖 O turista aprendiz foi escrito em 1927 e só virou livro em 1976. O autor já tinha morrido havia 31 anos.',
    '🏞️ O rio Chandless, no Acre, tem o sobrenome de um inglês que mapeou o Purus por volta de 1865.',
    '✍️ O escrivão da frota de Cabral escreveu “Ilha de Vera Cruz” no primeiro endereço do Brasil. Faltava andar um pouco.',
  ],

  quiz: {
    questions: [
      {
        text: [
          '**Art. 1º** A Região do Sossego reúne Limoal, Três Voltas e Porto Sereno.',
          '**Art. 2º** Porto Sereno fica em outro rio, a dois dias daqui, e em casa fala espanhol. Entra assim mesmo: trouxe as melhores ramas e nos ensinou a torrar sem queimar.',
          '**Art. 3º** Santa Luzia, vizinha de cerca, bebe da nossa água e tem os bolsos tão furados quanto os nossos. Está convidada para a festa. Da região não faz parte, pois há dez anos só quer saber de boi.',
          source('Estatuto escrito para este livro.'),
        ],
        q: 'Com que critério essa região foi recortada?',
        right: [
          'O tipo de lavoura',
          'As ramas são de macaxeira, e o que se torra é a farinha. Quem planta entra, mesmo morando longe e falando outra língua. A vizinha do mesmo rio e da mesma pobreza ficou fora porque cria gado.',
        ],
        wrong: [
          ['O curso dos rios'],
          ['A língua dos moradores'],
          ['O tempo de viagem'],
          ['A renda das famílias'],
        ],
      },
      {
        text: [
          '**Conheça o Vale do Murici!** Há cem anos, sua gente valente colhe a melhor pupunha do país e a vê apodrecer no porto. Suas cachoeiras, que nenhum turista fotografou, ficariam lindas num cartão-postal. Em agosto, o médico espera pelo barco, e o barco espera pela água. O Vale não quer esmola, nem gente nova, nem ir embora. Quer o que os vizinhos já têm debaixo dos pneus.',
          source('Folheto escrito para este livro.'),
        ],
        q: 'A imagem que o folheto faz do lugar serve para justificar',
        right: [
          'a abertura de uma estrada',
          'Fruta que apodrece, doente que espera, barco parado: o folheto constrói um lugar isolado e, no fim, fala em pneus. As cachoeiras fazem pensar num parque, mas entram na conta do que se perde por falta de caminho.',
        ],
        wrong: [
          ['a criação de um parque'],
          ['a chegada de colonos'],
          ['a cobrança de uma taxa'],
          ['a mudança dos moradores'],
        ],
      },
      {
        text: [
          '*12 de julho.* Escrevi: “Povo calado, margens vazias, rio sem graça.” Meu guia leu por cima do meu ombro e ficou quieto, como de costume. No mapa antigo, isto aqui se chama Paraíso; no novo, Quilômetro 300. No porto, uns meninos riram do meu chapéu, e com razão. À noite, fiz as contas: onze povoados em quatorze horas, sem desligar o motor. Risquei as três frases.',
          source('Diário escrito para este livro.'),
        ],
        q: 'O que fez o viajante desconfiar da própria descrição?',
        right: [
          'A pressa da viagem',
          'Ele só risca as frases depois de fazer as contas: ninguém conhece onze povoados sem descer do barco. O guia calado, os dois nomes e o riso dos meninos vieram antes e não o fizeram mudar uma palavra.',
        ],
        wrong: [
          ['O riso dos meninos'],
          ['A diferença entre os mapas'],
          ['A lembrança de um livro'],
          ['O silêncio do guia'],
        ],
      },
      {
        text: [
          'Senhores autores da novela,',
          'Nossa cidade apareceu verde, bonita e com internet. Até o aeroporto saiu bem. Agradecemos. Mas fizemos as contas: em quarenta minutos, a mocinha fugiu de uma onça, de uma febre, de uma sucuri e do delegado. Moramos aqui há três gerações. A última pessoa que vimos fugir foi dona Pedrina, e era do ensaio do coral.',
          'Seguem 212 assinaturas, todas inteiras.',
          source('Abaixo-assinado escrito para este livro.'),
        ],
        q: 'Que imagem da cidade os moradores recusam?',
        right: [
          'A de lugar perigoso',
          'Quatro fugas em quarenta minutos, e os vivos assinando embaixo. O verde e a beleza também são uma imagem pronta da Amazônia, mas essa eles agradeceram.',
        ],
        wrong: [
          ['A de lugar vazio'],
          ['A de lugar atrasado'],
          ['A de lugar intocado'],
          ['A de lugar triste'],
        ],
      },
      {
        text: [
          '**Conselho da Região do Lago Manso.** Pertence à região quem vive do que o lago, o campo e a mata dão. Haverá quatro votos: o da canoa com rede, o da canoa com passageiro, o do curral e o da faca de seringa. As reuniões serão na escola, que é fresca. Filogônio, que ensinou os quatro votantes a ler, fará a ata e servirá o café. Não havendo mais ninguém a consultar, encerra-se.',
          source('Ata escrita para este livro.'),
        ],
        q: 'Todo recorte deixa alguém de fora. Quem ficou sem voto nesse conselho?',
        right: [
          'Os professores',
          'Filogônio mora e trabalha ali, mas não vive de peixe, gado nem borracha. O critério o apagou, e ele ainda serve o café. Os barqueiros têm voto: são a canoa com passageiro.',
        ],
        wrong: [
          ['Os pescadores'],
          ['Os barqueiros'],
          ['Os criadores de gado'],
          ['Os seringueiros'],
        ],
      },
    ],
  },
});
