/*
 * Puts together a lesson on choosing a register to suit the reader, treating formality as a
 * continuous scale instead of two boxes. The reading sets up that scale with a clothesline and
 * three features that rise and fall together; a slider then moves one request along it, and a
 * second activity asks whether six messages hit the right point. The quiz closes with passages
 * where tone and reader may clash. As the helper calls are arguments to topic(), their values
 * exist before the lesson object is made. Ozires's stiff invitation opens the reading and is
 * rewritten near its end, so the two versions depend on each other.
 */
import {
  callout,
  choice,
  figure,
  gauge,
  heading,
  list,
  source,
  table,
  topic,
} from '#book/write.ts';

/**
 * The slider and the judging activity run in opposite directions: readings climb from home to
 * court, while options start at too formal. Each answer is a zero-based index into options, so
 * reordering them silently changes the key; the note to the cousin has 0, too formal. In readings,
 * from values ascend and mark where a text starts, so 50 belongs to the one at 40. Bands go from
 * high to low and end at 0 to cover any score. With six items, 80 makes sense as a percentage:
 * five right gives about 83 and reaches it, four gives about 67 and does not.
 */
export default topic({
  id: 'c11',
  title: 'Registros e adequação',
  skills: ['EM13LP10'],

  reading: [
    '“Prezada Senhorita Fabrícia: venho, por meio desta, solicitar que Vossa Senhoria examine a possibilidade de um sorvete, no próximo sábado, às dezesseis horas, na praça. Certo de um parecer favorável, subscrevo-me. *Ozires*”',
    source('Carta escrita para este livro.'),
    'Não há um erro nessa carta. Fabrícia leu, procurou o carimbo e perguntou à irmã se estava sendo processada.',

    heading('Um varal comprido'),
    figure('11-varal.svg', {
      alt: 'Um varal com quatro roupas, da mais à vontade à mais solene: uma toalha com a palavra “Ô!”, uma camiseta com “Oi!”, uma camisa com “Bom dia” e uma toga de juiz com “Excelência”.',
      caption: 'Entre duas roupas sempre cabe mais um pregador.',
    }),
    'Formal e informal não são duas gavetas. O **grau de formalidade** sobe aos poucos, e o **registro** é o ponto do varal em que você se veste para falar. Três coisas costumam subir e descer juntas:',
    list(
      '**O tratamento.** *Tu* e *você* põem as pessoas no mesmo banco. *O senhor* e *a senhora* marcam respeito e, às vezes, distância. Um juiz é *Vossa Excelência*.',
      '**O vocabulário.** *Grana, dinheiro, recursos*: a carteira é a mesma.',
      '**As marcas de oralidade.** *Né*, *aí*, *olha só*, a frase que para no meio. Numa mensagem, elas dão voz a quem escreve. Num requerimento, dão trabalho a quem lê.',
    ),

    heading('Certo para quem?'),
    '**Adequação** é o acerto entre o texto, a situação e o leitor. Quem fica abaixo do esperado parece folgado ou desatento. Quem passa do ponto também erra: Ozires queria chegar perto e pôs um balcão de repartição entre os dois. Nos dois casos, o leitor repara na roupa e esquece o recado.',
    'Há quem desafine de propósito. “Queira o cavalheiro devolver-me o biscoito”, diz a avó ao neto de cinco anos. O cavalheiro ri e devolve metade.',
    'Ozires tentou outra vez, num guardanapo: “Fabrícia, sábado tem sorvete na praça. Vai comigo?” Ela escreveu embaixo: “Defiro”.',
    callout(
      'Suba e desça',
      'Peça um copo d’água a três pessoas: a sua irmã, uma desconhecida no portão, uma ministra. Diga os pedidos em voz alta. O que mudou além das palavras?',
    ),
  ],

  activities: [
    gauge('c11', {
      title: 'São onze da noite, e Plínio toca bombardino',
      instruction: 'Arraste para a direita e veja o mesmo pedido mudar de roupa.',
      ends: ['em casa', 'no tribunal'],
      readings: [
        { from: 0, text: '“Para com isso, Plínio!” Quem fala é a irmã, do quarto ao lado.' },
        { from: 20, text: '“Ô, Plínio, dá um sossego pro bombardino, vai!” É um amigo, e ri.' },
        { from: 40, text: '“Plínio, você pode tocar mais baixo?” A vizinha de sempre.' },
        {
          from: 60,
          text: '“Boa noite. O senhor poderia tocar mais baixo, por favor?” O vizinho que se mudou ontem.',
        },
        {
          from: 80,
          text: '“Solicita-se ao morador da casa 12 que respeite o horário de silêncio.” Aviso no portão.',
        },
        {
          from: 95,
          text: '“Requer-se a Vossa Excelência que determine o fim do ruído.” Plínio já está com advogado.',
        },
      ],
    }),
    choice('c11-medida', {
      title: 'Sobe, desce ou fica?',
      instruction: 'Seis recados inventados. O registro está na medida para o leitor?',
      form: 'steps',
      pause: false,
      options: ['formal demais', 'na medida', 'informal demais'],
      items: [
        {
          text: 'Ao primo, num bilhete: “Outrossim, comunico que o arroz acabou.”',
          answer: 0,
          why: 'O primo vai procurar “outrossim” na despensa.',
        },
        {
          text: 'À direção de um museu, por carta: “Gostaríamos de saber se há visita guiada aos sábados.”',
          answer: 1,
          why: 'Educada e direta. Não precisa de mais botões.',
        },
        {
          text: 'Ao público, na placa de um hospital: “Galera, bora falar baixinho, né?”',
          answer: 2,
          why: 'Simpática, mas quem espera notícia de um doente não se sente parte de galera nenhuma.',
        },
        {
          text: 'À irmã, da porta do banheiro: “Pega a toalha pra mim!”',
          answer: 1,
          why: 'Com sabão nos olhos, é exatamente isso.',
        },
        {
          text: 'A uma empresa, pedindo emprego: “E aí, tem vaga? Tô precisando, viu.”',
          answer: 2,
          why: 'O pedido é justo. A empresa, porém, ainda não conhece quem fala, e só tem essas palavras para começar.',
        },
        {
          text: 'A uma criança de quatro anos, na escada: “Recomenda-se o uso do corrimão.”',
          answer: 0,
          why: 'Quando ela entender, já chegou lá embaixo.',
        },
      ],
      words: { end: 'Você acertou {correct} de {total} recados!' },
      bands: [
        [80, '👔', 'Você se veste para qualquer ocasião.'],
        [0, '🧺', 'Releia o varal e experimente outra roupa.'],
      ],
    }),
  ],

  questions: [
    {
      ask: 'Escreva uma declaração de amor que erre o registro de propósito. O que a faz engraçada, e não fria?',
      hint: 'Escolha um mundo com língua própria: o manual de instruções, a previsão do tempo, a narração de futebol. “Mantenha este coração em local seco e arejado” já é um começo. Em algum ponto, uma palavra simples precisa escapar, para que se perceba que é verdade. Qual seria a sua?',
    },
    {
      ask: 'De que modo se tratam as pessoas na sua família: por tu, você, senhor, apelido? O que acontece quando alguém troca?',
      hint: 'Numa casa inventada, a mãe chama o filho de Nestor o ano inteiro. No dia do vidro quebrado, ele vira “senhor Nestor de Almeida”, e procura a saída. Observe um almoço. Quem recebe “senhora” de todos? Alguém mudou de tratamento ao crescer?',
    },
  ],

  quiz: {
    id: 'quiz-c11-1',
    questions: [
      {
        text: [
          'Oi, Rui! Aqui é o Wesley, o da cerca. Que calorão, hein? E o joelho, sarou? O meu vizinho vai levar três fotos e um advogado. Eu levo a trena. Dá para pôr a audiência na quinta, depois das duas? Antes disso estou na feira, e tomate não espera. Beijo na Cida!',
          source('Mensagem a um juiz, escrita para este livro.'),
        ],
        q: 'O registro é inadequado porque Wesley escreve ao juiz como se ele fosse',
        right: [
          'um amigo',
          'O nome sem título, o joelho e o beijo na Cida são de quem almoça junto.',
        ],
        wrong: [
          ['um freguês', 'O tomate aparece como desculpa para a hora, e não à venda.'],
          ['um adversário', 'O adversário é o vizinho, com as três fotos.'],
          [
            'um funcionário',
            'Ele pede que se mude a hora, e pede com jeitinho. Quem dá ordens não pergunta pelo joelho.',
          ],
        ],
      },
      {
        text: [
          'Ô, doutora! Doutora do vestido azul! Leva este abacate, que ele já nasceu formado. Para a senhora, que tem olho fino, dois por cinco. Para o moço aí do lado, com cara de réu, é o mesmo preço. Não precisa de receita, não. Vai levar quatro? Eu sabia, doutora!',
          source('Pregão de feira, escrito para este livro.'),
        ],
        q: 'Nesse pregão, o tratamento “doutora” serve para',
        right: [
          'agradar à freguesa',
          'Ele não sabe o que ela faz na vida. O título vem com o olho fino, para adoçar a venda.',
        ],
        wrong: [
          [
            'reconhecer a sua profissão',
            '“Formado”, “réu” e “receita” brincam com doutores de todo tipo, sem saber se ela é algum.',
          ],
          ['rir da sua aparência', 'Quem leva a piada é o moço ao lado, com cara de réu.'],
          [
            'manter distância dela',
            'Num tribunal, talvez. Aqui ele grita, brinca e quase a puxa pela manga.',
          ],
        ],
      },
      {
        text: [
          'Prezada dona Geraldina, soube ontem da morte do seu Nestor e ainda não sei o que dizer. Ele me ensinou a afinar o violão e nunca riu do resultado. Moro no fim da rua. Se a senhora quiser companhia para o café, ou para ficar calada, é só mandar me chamar. Valeu, e até a próxima! *Érico*',
          source('Carta escrita para este livro.'),
        ],
        q: 'Para que o registro se mantenha adequado até o fim, é preciso mudar',
        right: [
          'a despedida',
          '“Valeu, e até a próxima!” é de quem sai de uma festa, e ela acaba de perder o marido.',
        ],
        wrong: [
          ['a saudação', '“Prezada dona Geraldina” é respeitosa e próxima, como o resto da carta.'],
          ['a lembrança', 'O violão desafinado faz sorrir. Isso também consola.'],
          ['a oferta', 'Oferecer silêncio é raro e delicado. O tom continua o mesmo.'],
        ],
      },
      {
        text: [
          '“Fica Vossa Senhoria notificado de que a panela de pressão, cedida em 4 de maio, deverá retornar ao domicílio de origem.” Aylla riu sozinha ao escrever isso ao irmão. Ele leu duas vezes, mandou a panela por um menino e passou a tarde perguntando na rua quem conhecia um bom advogado.',
          source('Caso inventado para este livro.'),
        ],
        q: 'Para o irmão de Aylla, o recado soou como',
        right: [
          'uma ameaça',
          'Na linguagem de processo ele ouviu um processo, e foi atrás de um advogado.',
        ],
        wrong: [
          ['uma piada', 'Foi o que ela quis fazer. A graça ficou do lado de quem escreveu.'],
          ['uma despedida', 'A panela voltou, e ele nem apareceu. Mas não há adeus no recado.'],
          ['um favor', 'Favor foi o empréstimo da panela, em maio.'],
        ],
      },
      {
        text: [
          table(
            ['Para', 'Recado de Fabrícia'],
            ['a diretora', 'Bom dia, diretora. Entrego a lista na sexta-feira. Obrigada.'],
            ['a irmã', 'cadê minha meia azul??'],
            ['o goleiro do time', 'Comunico-lhe que a bola se encontra sob o automóvel.'],
            ['o dentista', 'Boa tarde, doutor. Posso passar para as quatro?'],
          ),
          source('Recados escritos para este livro.'),
        ],
        q: 'Quem recebeu um recado em registro inadequado?',
        right: [
          'O goleiro',
          'Entre colegas de time, “a bola tá embaixo do carro” chega antes do ônibus.',
        ],
        wrong: [
          ['A diretora', 'Cumprimento, informação e agradecimento: nada falta e nada sobra.'],
          [
            'A irmã',
            'Sem maiúscula e com duas interrogações, como se escreve a quem usa as nossas meias.',
          ],
          ['O dentista', 'Respeitoso e curto. Ele também está com as mãos ocupadas.'],
        ],
      },
    ],
  },

  curiosities: [
    'Em coreano, o fim do verbo muda conforme o respeito devido a quem ouve. Nem para pedir o sal dá para ficar em cima do muro. 🧂',
    'Pela tradição, o reitor de uma universidade é “Vossa Magnificência”. Eu atendo por “Professor, o senhor esqueceu o guarda-chuva”. ☂️',
    'Antes de entregar um texto formal, leia-o em voz alta. Se você ficou com voz de estátua, desça um degrau e leia de novo. 🗿',
  ],
});
