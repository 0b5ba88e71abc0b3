/*
 * Assembles a textbook chapter on curating exhibitions and exports the value topic returns for it.
 * One running story, a show of borrowed chairs, carries the reading from theme to opening day, and
 * the exercises later rely on its details. The five steps in the reading supply the sequence that
 * the ordering activity asks the student to rebuild, while the statements, open questions and quiz
 * reuse the label fields, the loan form and the glass-mounted paintings. All content is literal
 * data evaluated once at import, with helper calls nested where a block needs more than plain
 * text.
 */
import {
  callout,
  figure,
  heading,
  memory,
  order,
  source,
  steps,
  table,
  topic,
} from '#book/write.ts';
import { pictures, reflection, statements } from './pieces.ts';

/**
 * The order items are written in the same sequence as the reading's steps: theme, selection,
 * space, assembly, visit. Moving one without the other makes them disagree. Its right and wrong
 * messages are identical, so the text reports a score, such as 3 of 5, whatever the outcome.
 * Twelve chairs are lent but seven stay, and the quiz counts on that seven for its matchboxes.
 * “Três anos antes” is relative to the 1968 paragraph, giving 1965, so the two must keep their
 * order. Quiz entries pair one right option with four wrong ones, and the key holds ten letters
 * for ten questions.
 */
export default topic({
  id: 'c08',
  title: 'Curadoria de Exposições',
  skills: ['EM13LGG202'],

  reading: [
    'Rosalva bateu em doze portas de Feijó com o mesmo pedido: “Empresta uma cadeira?”',
    'Veio a da barbearia, que gira. Veio um banco de canoa. Veio a cadeirinha de um bebê que hoje é sargento, e veio o trono de plástico da sorveteria. Uma cadeira numa sala é mobília. Doze, numa sala vazia, começam a conversar.',
    'Quem organiza essa conversa é a **curadora**. No ano passado você fez curadoria de textos, para responder a uma pergunta. Numa exposição, as respostas ocupam espaço, pegam poeira e têm dono.',

    heading('A mesma cadeira, três vizinhas'),
    figure('08-vizinhas.svg', {
      alt: 'Três quadros com a mesma cadeirinha de bebê. No primeiro, ao lado de uma cadeira de balanço. No segundo, ao lado de um trono enorme. No terceiro, ao lado de uma marca no chão, onde não há nada.',
      caption: 'Ninguém tocou na cadeirinha. O que mudou?',
    }),
    'Junto da cadeira de balanço, ela fala do tempo. Junto do trono, de tamanho e de poder. Junto de um lugar vazio, de alguém que falta. Pôr duas obras lado a lado, para que uma mude a outra, é fazer uma **justaposição**. É com ela que a curadora escreve.',

    heading('Da ideia à porta aberta'),
    steps(
      '**Tema.** Rosalva quis cadeiras em que alguém esperou. Esse é o recorte: o trono da sorveteria voltou para casa.',
      '**Seleção.** Ficaram sete. Cada dono assinou um **termo de empréstimo**, que diz em que estado a peça saiu e quando volta.',
      '**Espaço.** Antes de carregar peso, desenha-se a sala. Caminho, luz e distância entre as obras formam a **expografia**. Sol forte, por exemplo, desbota papel e tecido.',
      '**Montagem.** Cada peça vai para o seu lugar e ganha uma **etiqueta**: autor, título, ano, material, dono. O centro de um quadro fica a cerca de um metro e meio do chão. Entre as obras deve caber a cadeira que veio com o visitante.',
      '**Visita.** Quem recebe o público, pergunta e escuta faz a **mediação**.',
    ),

    heading('Quadros que largaram a parede'),
    'Em 1968, no Museu de Arte de São Paulo, a arquiteta Lina Bo Bardi prendeu cada quadro a uma placa de vidro, fincada num bloco de concreto. Eles parecem flutuar no meio do salão. A etiqueta fica atrás: primeiro você olha, depois lê.',
    pictures('Veja os quadros no vidro', 'MASP cavaletes de cristal Lina Bo Bardi'),
    'Três anos antes, o americano Joseph Kosuth tinha exposto uma cadeira, a fotografia dessa cadeira e a definição de “cadeira” copiada de um dicionário. Chamou aquilo de *Uma e três cadeiras*. Rosalva gosta dele. Norberto pergunta em qual das três se senta.',

    heading('E se a peça quiser voltar?'),
    'Em 2024 chegou ao Rio de Janeiro um manto de penas vermelhas de guará, feito pelos Tupinambá. Tinha passado mais de trezentos anos na Dinamarca. Para os Tupinambá de Olivença, na Bahia, ele é um ancestral, e ancestral não é enfeite de vitrine. A devolução de uma peça ao lugar de onde saiu se chama **repatriação**. Todo museu grande do mundo anda conversando sobre isso.',
    callout(
      'Uma exposição na carteira',
      'Junte cinco coisas que estejam ao seu alcance e ponha-as em fila. Dê um título à fila. Agora troque duas de lugar. O título ainda serve?',
    ),
  ],

  activities: [
    order('c08', {
      title: 'Monte a exposição',
      instruction: 'Toque nas etapas na ordem em que acontecem. Outro toque tira o número.',
      form: 'numbers',
      items: [
        'Decidir de que assunto a exposição vai tratar.',
        'Escolher as peças e pedi-las emprestadas.',
        'Desenhar a sala, com o caminho do visitante.',
        'Pendurar, iluminar e pôr as etiquetas.',
        'Abrir a porta e conversar com o público.',
      ],
      words: {
        right: '🎯 Você acertou {correct} de {total} posições.',
        wrong: '🎯 Você acertou {correct} de {total} posições.',
        open: 'Preencha a posição de todas as etapas antes de verificar.',
      },
      keep: { entry: 'etapas-c08', item: 'answers' },
    }),
    memory('c08', {
      title: 'Acervo em pares',
      symbol: '🖼️',
      pairs: [
        ['Expografia', 'A sala pensada no papel'],
        ['Justaposição', 'Uma obra muda a vizinha'],
        ['Mediação', 'Receber, perguntar, escutar'],
        ['Lina Bo Bardi', 'Quadros de pé, no vidro'],
        ['Joseph Kosuth', 'Uma cadeira contada três vezes'],
        ['Repatriação', 'A peça volta para casa'],
      ],
      words: { done: '🖼️ {total} pares no lugar certo. Pode acender a luz da sala!' },
    }),
    statements(
      'c08',
      [
        'Quanto mais peças couberem na sala, melhor fica a exposição.',
        false,
        'Falso. Cada peça precisa de ar em volta e de um motivo para estar ali. O trono da sorveteria não tinha.',
      ],
      [
        'Uma obra pode mudar de sentido sem sair do lugar.',
        true,
        'Verdadeiro. Basta que lhe troquem a vizinha.',
      ],
      [
        'O termo de empréstimo protege o dono da peça e também o museu.',
        true,
        'Verdadeiro. Se um arranhão já estava lá, está escrito. Se apareceu depois, também se sabe.',
      ],
      [
        'Um desenho antigo deve ficar perto da janela, onde se vê melhor.',
        false,
        'Falso. O sol desbota o papel. Quem o vê bem hoje o verá pior a cada ano.',
      ],
      [
        'No museu de Lina Bo Bardi, dá para olhar um quadro antes de saber quem o pintou.',
        true,
        'Verdadeiro. A etiqueta está nas costas dele, à espera de quem ficou curioso.',
      ],
    ),
    reflection(
      'c08',
      'Um museu pede à sua casa uma única peça. Qual você emprestaria, e o que diria a etiqueta?',
      'Ralador de coco, cerca de 1990. Falta um pedaço, e todos sabem por quê.',
    ),
  ],

  questions: [
    {
      ask: 'Escolha três objetos que não combinam e ponha-os lado a lado. Que título faria deles uma exposição?',
      hint: 'Um apito, uma vela e um par de óculos poderiam se chamar “Estou aqui”. O título bom não descreve as peças: descobre o que elas têm em comum sem saber. Tente três e leia-os a alguém que não viu os objetos. Qual deles faz a pessoa querer entrar?',
    },
    {
      ask: 'Escreva duas etiquetas para o mesmo objeto: uma que informa e outra que segura o visitante mais um minuto.',
      hint: 'A primeira tem a ordem de sempre: autor, título, ano, material, dono. A segunda pode ter uma frase só. Para um relógio parado, por exemplo, a hora que ele marca já é uma história. Cuidado para não contar tudo. Quem lê precisa levantar os olhos e procurar.',
    },
    {
      ask: 'Sua sala de aula vira galeria. Desenhe-a vista de cima: por onde se entra, o que se vê primeiro, o que se vê por último?',
      hint: 'Marque antes o que não sai do lugar: porta, janelas, tomadas, o quadro. Depois ande com um lápis pelo papel, como se fosse uma visitante apressada, e mais uma vez, como alguém de muletas. O lápis esbarrou? A última peça merece cuidado: é com ela na cabeça que as pessoas vão embora.',
    },
    {
      ask: 'Um museu guarda mil peças e só pode mostrar cem. Quem deveria escolher?',
      hint: 'Experimente três comissões: só especialistas, só moradores, só crianças. Que peça cada uma poria na entrada? Que peça cada uma esqueceria no depósito? Talvez a resposta não seja uma pessoa, e sim um modo de decidir. Escreva a regra em duas frases, como se fosse para a porta do museu.',
    },
    {
      ask: 'Seu Otoniel emprestou a faca de seringa do pai. Na metade da exposição, quer a faca de volta. E agora?',
      hint: 'Ouça antes de abrir o termo de empréstimo. O que pode ter acontecido: uma saudade, uma briga na família, uma etiqueta errada? Para cada motivo existe uma saída diferente. Se a faca for embora, o lugar dela também pode dizer alguma coisa. Que etiqueta você poria ali?',
    },
    {
      ask: 'Faça como Kosuth com outra coisa: o objeto, o retrato dele e a definição. Qual dos três você levaria numa viagem longa?',
      hint: 'A definição você mesmo escreve, com jeito de dicionário. Com uma chave, o objeto abre a porta, o retrato lembra a casa, e a definição serve para qualquer chave do mundo. Cada um perde o que os outros têm. A sua escolha vai depender de para onde se viaja, e isso também pode entrar na resposta.',
    },
    {
      ask: 'Como uma pessoa que não enxerga visitaria a exposição das cadeiras? Mude três coisas na sala.',
      hint: 'Uma cadeira já ajuda, porque foi feita para o corpo inteiro. O que se pode tocar sem estragar? O que se pode ouvir? Quem descreve, e como? Num museu de barcos, alguém pôs na entrada um pedaço de casco para ser cheirado. Pense também no caminho, e não só nas peças.',
    },
  ],

  quiz: {
    id: 'quiz-c08',
    key: 'CCBDBBBBBB',
    questions: [
      {
        text: [
          table(
            ['Obra', 'Material e ano', 'De onde veio'],
            ['*Senha 88*, de Olavo Reis', 'fotografia, 1994', 'Feijó'],
            ['*O barco das seis, às nove*, de Dorvalina Luz', 'bordado, 2009', 'Belém'],
            ['*Toca, telefone*, de Olavo Reis', 'argila, 1978', 'Feijó'],
            ['*A noiva chegou cedo*, de Anselmo Pires', 'óleo sobre tela, 1951', 'Bagé'],
          ),
          source('Lista de obras inventada para este livro.'),
        ],
        q: 'O que reúne essas quatro obras numa mesma exposição?',
        right: [
          'O assunto',
          'Senha, barco atrasado, telefone mudo, noiva adiantada: todos esperam.',
        ],
        wrong: [
          ['O material', 'Há foto, pano, barro e tinta.'],
          ['A época', 'Elas vão de 1951 a 2009.'],
          ['O autor', 'Olavo fez duas, e só duas.'],
          ['O lugar', 'Só duas vieram de Feijó.'],
        ],
      },
      {
        text: [
          'Eulina Antunes (Feijó, 1948)',
          'Madeira de itaúba e corda, 40 × 90 cm, 1986',
          'Empréstimo da família Antunes',
          source('Etiqueta escrita para este livro.'),
        ],
        q: 'O que está faltando nessa etiqueta?',
        right: ['O título', 'Sabe-se quem fez, quando e com quê. A obra ficou sem nome.'],
        wrong: [
          ['O autor', 'É Eulina Antunes, na primeira linha.'],
          ['O ano', 'O de 1948 é do nascimento dela. O da obra é 1986.'],
          ['O material', 'Madeira e corda estão na segunda linha.'],
          ['O dono', 'A família emprestou a peça.'],
        ],
      },
      {
        text: [
          figure('08-quiz-planta.svg', {
            alt: 'Uma sala de exposição vista de cima, dividida ao meio por uma parede com uma única passagem. Na primeira metade estão a canoa, rente à parede, e o pote. Na segunda, o baú e o banco. O sino está dentro da passagem.',
            caption: 'A entrada fica à esquerda.',
          }),
        ],
        q: 'Que peça impede uma cadeira de rodas de chegar à segunda parte da sala?',
        right: ['O sino', 'Ele ocupa a única passagem. Bonito, e no pior lugar.'],
        wrong: [
          ['O baú', 'O baú já está do outro lado, num canto.'],
          ['A canoa', 'É a maior de todas, mas fica junto da parede.'],
          ['O pote', 'Fica perto da entrada, com espaço de sobra em volta.'],
          ['O banco', 'Fica no fundo, e até convida a descansar.'],
        ],
      },
      {
        text: [
          '“Luz ótima. E minha mãe, que anda de cadeira de rodas, viu tudo de frente.” *Dorvalina*',
          '“Perdi-me na segunda sala e gostei. O ventilador de lá eu reconheci já da calçada: era do meu açougue.” *Anselmo*',
          '“Li o texto da entrada e, perto do ventilador, os lábios da monitora. Muito simpática.” *Nazira*',
          source('Livro de visitas escrito para este livro.'),
        ],
        q: 'Qual é o problema que aparece em mais de um recado?',
        right: [
          'O barulho',
          'Da calçada já se ouve o ventilador. Perto dele, Nazira só entende a monitora pelos lábios.',
        ],
        wrong: [
          ['A luz', 'Dorvalina a elogia.'],
          ['O percurso', 'Anselmo se perdeu, e gostou de se perder.'],
          ['A altura das peças', 'Da cadeira de rodas se via tudo de frente.'],
          ['O texto da entrada', 'Nazira o leu sem queixa. A dificuldade veio depois.'],
        ],
      },
      {
        text: [
          'Caro Olavo, a sua cadeira de gigante é a melhor ideia que recebi este ano. Fala de espera como nenhuma outra, é firme como um navio, e a licença veio assinada. Medi a porta da sala três vezes, uma delas com raiva. Guardo o projeto para o dia em que a exposição for na praça.',
          source('Carta de uma curadora, escrita para este livro.'),
        ],
        q: 'A obra de Olavo ficou de fora por causa',
        right: ['do tamanho', 'Ela não passa pela porta. Na praça não há porta.'],
        wrong: [
          ['do tema', 'A cadeira fala de espera, e a carta a elogia por isso.'],
          ['da licença', 'Veio assinada.'],
          ['da fragilidade', 'Firme como um navio: não iria quebrar.'],
          ['da repetição', 'Nenhuma outra obra faz o mesmo.'],
        ],
      },
      {
        text: [
          'Pus estas duas no canto de menos luz. A da esquerda é do dentista, e o couro dos braços está gasto bem no lugar dos dedos. A da direita é do antigo cinema, fila J, e também tem marca de unha. Título eu não dei. As pessoas chegam, olham e seguram na minha manga.',
          source('Anotação de uma curadora, escrita para este livro.'),
        ],
        q: 'Lado a lado, as duas cadeiras falam',
        right: [
          'do medo',
          'Dedos apertados no dentista e no filme. O visitante faz igual, na manga dela.',
        ],
        wrong: [
          ['da espera', 'No dentista se espera muito. As unhas contam outra coisa.'],
          ['do cansaço', 'O couro está gasto, mas pela força dos dedos.'],
          ['da saudade', 'O cinema é antigo. Ninguém, porém, olha para trás.'],
          ['do silêncio', 'Nos dois lugares se fica quieto. As marcas não vêm disso.'],
        ],
      },
      {
        text: [
          'Mãe, os quadros ficam de pé no salão, como gente num baile, e cada um anda por onde quer. Vi um rei ao lado de uma lavadeira. Mas o que eu queria lhe contar é das costas deles: pregos, carimbos de trem, um remendo, um número a lápis. Passei mais tempo lá do que na frente.',
          source('Carta de uma visitante do museu de Lina Bo Bardi, escrita para este livro.'),
        ],
        q: 'O que mais prendeu a visitante foi',
        right: [
          'descobrir o avesso dos quadros',
          'No vidro, o quadro tem costas, e elas contam a viagem dele.',
        ],
        wrong: [
          [
            'escolher o próprio caminho',
            'Ela notou a liberdade e logo passou ao que queria contar.',
          ],
          ['comparar pessoas diferentes', 'O rei e a lavadeira ganharam uma frase.'],
          ['observar os outros visitantes', 'O baile é dos quadros. Do público ela não fala.'],
          [
            'ler as informações da etiqueta',
            'A etiqueta também está atrás. Ela cita pregos e remendos.',
          ],
        ],
      },
      {
        text: [
          '**Primeira versão:** Há muito tempo, quem perdia o barco dormia neste banco. Você dormiria? Deite-se e veja.',
          '**Segunda versão:** Até 1974, quem perdia o barco passava a noite neste banco. E você, conseguiria? Experimente.',
          source('Textos de parede escritos para este livro.'),
        ],
        q: 'O que o texto de parede ganhou na segunda versão?',
        right: ['Uma data', '“Há muito tempo” virou 1974, e agora dá para fazer contas.'],
        wrong: [
          ['Uma pergunta', 'Nas duas se pergunta ao visitante se dormiria ali.'],
          ['Um convite', '“Deite-se” já era um. Mudou a palavra.'],
          ['Uma história', 'O passageiro atrasado estava lá desde o começo.'],
          ['Um conselho', 'Experimentar o banco é convite, e não conselho.'],
        ],
      },
      {
        text: [
          '— A rede aqui, e o banco ali.',
          '— Ali bate sol a tarde inteira.',
          '— Então a rede vai para o canto.',
          '— E a pessoa passa por onde?',
          '(*Edileuza espirra. Sete caixas de fósforos voam da folha de papel.*)',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Essa conversa acontece na hora de',
        right: [
          'planejar o espaço',
          'As caixas de fósforos fazem o papel das peças, e a folha é a sala.',
        ],
        wrong: [
          ['definir o tema', 'O tema já se sabe: há sete peças à procura de lugar.'],
          ['selecionar as peças', 'Elas foram escolhidas. Discute-se onde ficam.'],
          ['montar as peças', 'Se fosse a montagem, um espirro não levaria a rede.'],
          ['receber o público', 'A pessoa que passa é, por enquanto, imaginada.'],
        ],
      },
      {
        text: [
          'Prezada diretora, a cuia pintada da sua vitrine foi da minha bisavó. A etiqueta diz “autor desconhecido”, e aqui em casa rimos disso, porque ela assinava no fundo. Na nossa estante há quatro netos e um gato: a cuia está melhor aí. Mas em agosto a bisavó faria cem anos, e a festa dura três dias. Buscamos e levamos.',
          source('Carta escrita para este livro.'),
        ],
        q: 'A família escreve ao museu para pedir',
        right: ['o empréstimo da cuia', 'Três dias de festa, e a cuia volta para a vitrine.'],
        wrong: [
          [
            'a devolução da cuia',
            'Com quatro netos e um gato, eles preferem que ela more no museu.',
          ],
          ['a correção da etiqueta', 'O erro virou piada da família, e ninguém pede que o mudem.'],
          ['uma cópia da cuia', 'Para a festa, querem a verdadeira.'],
          ['uma visita à vitrine', 'Quem vai passear é a cuia.'],
        ],
      },
    ],
  },
});
