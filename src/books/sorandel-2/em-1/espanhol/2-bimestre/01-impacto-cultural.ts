/*
 * Defines one topic on misunderstandings between people of different customs, and hands it whole
 * to topic. A dinner scene opens the reading, and later parts draw on it: a table takes its three
 * mishaps apart, a second table offers phrases that mend them, and the activities and quiz ask for
 * those phrases in new situations. Lesson data comes in as c01 and goes through games, whose
 * results are placed ahead of the multiple choice. The prose carries its own inline marks, with a
 * Spanish word or phrase and its Portuguese gloss written as a pair in double brackets, split by a
 * bar.
 */
import { callout, choice, heading, source, table, topic } from '#book/write.ts';
import { c01 } from './lessons.ts';
import { games } from './pieces.ts';

/**
 * The id “c01” is written twice as a string, for the topic and for its multiple choice, and the
 * imported lesson has the same name. Nothing ties the three together, so they must be changed
 * together. The result of games is spread because it holds a series of activities, while choice
 * gives a single one; without the spread the list would contain a nested list.
 */
export default topic({
  id: 'c01',
  title: 'Impacto Cultural na Comunicação',
  skills: ['ESP8'],
  reading: [
    'Combinaram um jantar às oito, na casa fechada, para decidir o que fazer com ela. Wilmer chegou às sete, com uma panela. Yadira, às oito em ponto, com uma lista. Keliane, às oito e quarenta, com um sorriso. Um horário só, e três jeitos de cumpri-lo: na família de Keliane, oito é a hora de sair de casa.',
    callout(
      'La primera cena',
      '—¡Por fin! —dijo Yadira, y le dio la mano.',
      'Keliane esperaba un [[abrazo|abraço]]. El [[saludo|cumprimento]] quedó a medias: una mano, un codo, una disculpa.',
      '—La sopa lleva piedras del río —dijo Wilmer, muy serio—. Es [[costumbre|costume]] de mi familia.',
      'Keliane miró el plato. Nadie mostraba una [[sonrisa|sorriso]].',
      '—Perdón, ¿puedes hablar más [[despacio|devagar]]? ¿Dijiste piedras?',
      '—Piedras. Tres por persona.',
      '—Basta, Wilmer. Keliane, es una [[broma|brincadeira. Não tem nada de bronca.]].',
      '—Ah, bueno. —Keliane probó la sopa—. Entonces quiero **otro** plato. El mío solo tiene dos.',
    ),
    source('Cena escrita para este livro.'),
    heading('Três tropeços, nenhuma palavra difícil'),
    'Olhe de perto. Ninguém errou a gramática, e mesmo assim o jantar quase desandou.',
    table(
      ['O que se viu', 'A intenção', 'O que se entendeu'],
      ['Uma mão estendida', 'Respeito, e um pouco de pressa', 'Frieza'],
      ['Um rosto sério', 'Fazer rir', 'Pedras na sopa'],
      ['Uma chegada às 20h40', 'Nenhuma', 'Pouco-caso'],
    ),
    'Entre a **intenção** de quem fala e a **interpretação** de quem ouve mora o **mal-entendido**. Cada um completa o que falta com os costumes que trouxe de casa. Quem é [[extranjero|estrangeiro]] tropeça mais, porque ainda não sabe onde estão os degraus.',
    heading('O conserto cabe numa frase'),
    table(
      ['Você quer…', 'Diga'],
      [
        'ouvir de novo, com calma',
        '[[¿Puedes hablar más despacio?|Você pode falar mais devagar?]]',
      ],
      ['saber a intenção', '[[¿Es una broma?|É brincadeira?]]'],
      ['contar o que entendeu', '[[Entendí otra cosa.|Entendi outra coisa.]]'],
      [
        'desfazer uma ofensa',
        '[[Perdón, no lo dije por eso.|Desculpe, não foi por isso que eu disse.]]',
      ],
    ),
    'Duas palavras daí enganam. *Despacio* lembra espaço, mas espaço é *espacio*. E *otro* anda sozinho: *otra cosa, otro plato*, nunca com *un* ou *una* na frente.',
    heading('O gesto que vai e volta'),
    'Na Argentina, muitos amigos **se saludan** com um beijo no rosto, também entre homens. *Saludar* é cumprimentar, e o **se** conta que um faz ao outro e recebe de volta. Nem todo mundo espera o beijo. Na dúvida, deixe que a pessoa da casa comece.',
    'Com a tía Hermelinda, ao telefone, os três largam o *tú* e dizem **usted**. Ser [[cortés|educado]] é isto: medir a distância que o outro prefere, e não a nossa.',
    callout(
      'Tía Hermelinda, por teléfono',
      'Los que llegaban de lejos no sabían cuándo una cosa era broma. Yo no sabía cuándo estaban tristes. Entonces preguntaba. Una pregunta cortés casi nunca ofende; el silencio, a veces, sí. Y si no me entendían, no gritaba: hablaba despacio. [[La gente no es sorda. Es extranjera.|As pessoas não são surdas. São estrangeiras.]]',
    ),
    'Depois do jantar, viraram a mesa para medir os pés. Havia letras do outro lado.',
    callout(
      'Debajo de la mesa',
      '[[«Me dieron la mano, un beso y otro plato. Acepté todo.»|Me deram a mão, um beijo e outro prato. Aceitei tudo.]]',
      '—Pompeyo, Rosario, Argentina',
    ),
  ],
  activities: [
    ...games(c01),
    choice('c01', {
      title: '🛟 Que frase salva a conversa?',
      instruction: 'Escolha o que dizer em espanhol em cada aperto.',
      shuffle: 'options',
      items: [
        {
          text: 'Seu colega chileno conta uma história ótima, a toda a velocidade. Você perdeu a metade.',
          options: [
            '¿Puedes hablar más despacio?',
            '¿Puedes hablar en otro espacio?',
            '¿Puedes contar otra historia?',
          ],
          answer: 0,
          why: 'A história é boa. O que atrapalha é a pressa.',
        },
        {
          text: 'O vizinho garante, muito sério, que o cachorro dele fala três línguas. Você não sabe se pode rir.',
          options: ['¿Es una broma?', '¿Es otro perro?', '¿Es una costumbre?'],
          answer: 0,
          why: 'Pergunte pela intenção. Se ele responder que sim, ria com atraso.',
        },
        {
          text: 'Você disse “¡qué sopa rara!” para elogiar. A cozinheira fechou a cara: “rara” é esquisita.',
          options: [
            'Perdón, quise decir que es especial.',
            'Perdón, quiero otra sopa.',
            'Perdón, es muy rara.',
          ],
          answer: 0,
          why: 'Quem conta o que quis dizer devolve o elogio ao lugar dele.',
        },
        {
          text: 'A nova diretora se apresentou, e o sobrenome passou voando.',
          options: [
            '¿Puede repetir su apellido, por favor?',
            '¿Puedes repetir tu apellido, por favor?',
            '¿Puedes decir otro apellido, por favor?',
          ],
          answer: 0,
          why: 'No primeiro encontro com a diretora, “usted” é o caminho mais seguro.',
        },
      ],
    }),
  ],
  questions: [
    {
      ask: 'Uma pessoa conta uma brincadeira com o rosto sério, e um visitante acredita. Escreva em espanhol o diálogo, com oito falas, até os dois se entenderem.',
      hint: 'Se alguém dissesse “Mi gato cocina los domingos”, o visitante poderia perguntar “¿Y qué cocina?”. Deixe a brincadeira crescer duas vezes antes de uma frase de conserto.',
    },
    {
      ask: 'Que gesto ou frase comum na sua cidade um visitante poderia entender ao pé da letra? Explique a intenção, o engano provável e a pergunta em espanhol que o salvaria.',
      hint: 'Com “passa lá em casa!”, o visitante anotaria o endereço e chegaria com as malas. A pergunta seria “¿Cuándo?”. Procure em despedidas, convites e agradecimentos.',
    },
    {
      ask: 'Yadira estendeu a mão, e Keliane esperava um abraço. Qual das duas deveria mudar? Defenda primeiro uma, depois a outra, e diga o que você faria no próximo jantar.',
      hint: 'No caso do horário, quem defende Keliane diria que ninguém explicou a regra. Quem defende Yadira lembraria a sopa esfriando. Dê a cada lado um motivo que o outro aceite ouvir.',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          'En casa de Ruperta vi una lámpara. «¡Qué linda!», dije. Ella no contestó: la desenchufó y me la puso en los brazos. Le dije que no dos veces. «¿Vuelves el sábado?», preguntó. Volví el sábado, con la lámpara. Ruperta la miró, preocupada. «¿No funciona?».',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que Ruperta entendeu como um pedido?',
        right: ['um elogio', 'O “¡Qué linda!” era só admiração, e ela tirou a lâmpada da tomada.'],
        wrong: [
          ['uma recusa', 'As duas recusas vieram quando o presente já estava nos braços.'],
          ['uma visita', 'Da volta no sábado ela entendeu outra coisa: que havia um defeito.'],
          ['uma pergunta', 'As perguntas do relato são todas dela.'],
          ['um silêncio', 'Quem se calou foi Ruperta, antes de agir.'],
        ],
      },
      {
        text: [
          '—¿Cuántos habitantes tiene tu pueblo?',
          '—Cuatro. Y una cabra.',
          '—¡Cuatro! El domingo les llevo comida. ¿Alcanza con dos bolsas?',
          '—Espera, Casimira. Hay escuela, mercado y dos equipos de fútbol.',
          '—¿Dos equipos, con cuatro personas?',
          '—Bueno… lo de la cabra es verdad.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Com a última fala, o morador acaba por',
        right: [
          'admitir uma brincadeira',
          'Se só a cabra é verdade, os quatro habitantes eram piada.',
        ],
        wrong: [
          [
            'elogiar a sua terra',
            'A lista de escola, mercado e times veio antes, para acalmar a amiga.',
          ],
          ['recusar uma ajuda', 'As bolsas de comida ficaram para trás quando ela fez as contas.'],
          ['mudar de assunto', 'Ele responde à conta impossível que ela acaba de fazer.'],
          ['pedir uma explicação', 'Quem não entende e pergunta é Casimira.'],
        ],
      },
      {
        q: 'Complete o que diz o turista: “—Perdón, ¿puede hablar más ___? —Sí… claro… Dos… calles… a la… izquierda.”',
        right: ['despacio', 'As reticências mostram a resposta vindo aos poucos, como ele pediu.'],
        wrong: [
          ['alto', 'O volume é o mesmo: repare nas pausas.'],
          ['bajo', 'Quem responde faz pausas, e não cochicha.'],
          ['cerca', 'É “perto”, e ninguém se aproximou.'],
          ['temprano', 'É “cedo”, e a resposta veio na hora, em pedaços.'],
        ],
      },
      {
        text: [
          'Vecino: lo vemos detrás de la cortina cuando cantamos en el patio. El jueves se fue la luz, y usted dejó una vela en cada puerta, sin tocar. Sabemos que trabaja de noche, y mi hermana jura que está enfermo. Le dejo esta silla. Sáquela el sábado. Nadie le va a pedir un discurso.',
          'Zenaida',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Para Zenaida, o vizinho não vai ao pátio por',
        right: ['timidez', 'A cadeira e a promessa de que ele não terá de falar respondem a isso.'],
        wrong: [
          ['cansaço', 'Ela sabe do trabalho noturno, e não é com isso que o tranquiliza.'],
          ['orgulho', 'Quem deixa velas para todo mundo não está desprezando ninguém.'],
          ['doença', 'É o palpite da irmã.'],
          ['saudade', 'O bilhete não fala de nada que ele tenha deixado longe.'],
        ],
      },
      {
        text: [
          '—¡Te esperé una hora en el banco, Itzel!',
          '—¡Y yo a ti! Con un número en la mano y un aire acondicionado horrible.',
          '—¿Aire acondicionado? ¿En la plaza?',
          '—¿Qué plaza?',
          '—La de los árboles, Itzel. La del banco verde.',
          source('Conversa escrita para este livro.'),
        ],
        q: 'Que frase de Itzel explicaria agora o desencontro?',
        right: [
          'Entendí otra cosa.',
          'Um “banco” guarda dinheiro, o outro fica na praça: ela pensou no primeiro.',
        ],
        wrong: [
          ['Llegué muy tarde.', 'Ela também esperou, e com um número na mão.'],
          ['Perdí tu mensaje.', 'O recado chegou, tanto que ela foi.'],
          ['Era una broma.', 'O ar-condicionado parece piada, mas existia.'],
          ['No conozco la plaza.', 'A praça só entrou na conversa depois do desencontro.'],
        ],
      },
    ],
  },
});
