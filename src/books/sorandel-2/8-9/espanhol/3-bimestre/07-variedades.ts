/*
 * Builds one lesson on regional varieties of Spanish for Portuguese speakers and passes it to
 * topic() as a single default export. Four players from Uruguay, Spain, Guatemala and Cuba carry
 * the thread: their misunderstanding over one consonant opens the reading, and their speech
 * supplies the examples for pronunciation, voseo, vocabulary and linguistic prejudice. The
 * exercises rehearse the verb forms and word pairs from the reading, the open questions lead back
 * to its sections, and the quiz tests the same points in new anecdotes. Where each character comes
 * from is therefore shared data: changing one person's country affects dialogue, explanations and
 * answers together.
 */
import { callout, figure, heading, source, table, topic } from '#book/write.ts';
import { build, builder, card, interactive, listening, pairs, reflection } from './pieces.ts';

/**
 * The opening joke works only if Nahuel writes "caza" and Begoña hears "casa", so those spellings
 * cannot be evened out. The figure depends on layout as well: the caption says Nahuel pronounces
 * both words like the drawing on the left, which has to be the "casa" face, with the tongue behind
 * the teeth. Swapping the two faces would make the caption describe ceceo instead of seseo. The
 * second quiz text reuses the same merger with "casar" and "cazar": the sound leaves both verbs
 * open, and the rings settle it.
 */
export default topic({
  id: 't7',
  title: 'Um espanhol, muitos sotaques',
  skills: ['EF08LI19'],
  reading: [
    'Todo sábado, quatro vozes se encontram num jogo de caçar fantasmas. Nahuel liga de Montevidéu, no Uruguai; Begoña, de Burgos, na Espanha; Joaquín, da Guatemala; Odalys, de Havana, em Cuba. Naquele sábado, quem assombrou a partida foi uma letra.',
    callout(
      'Sala de voz',
      `**Nahuel:** ${card('Hoy me voy de caza.', 'Hoje vou à caça.')} ¿Quién viene?`,
      `**Begoña:** ¡Nahuel! ${card('¿Cómo que te vas de casa?', 'Como assim, você vai sair de casa?', 'Irse de casa é ir morar em outro lugar.')} ¿Lo sabe tu madre?`,
      '**Nahuel:** Sí. Me prestó una linterna.',
      `**Joaquín:** Caza con zeta, Begoña. Va a cazar fantasmas. ${card('Y vos, Nahuel, ¿tenés pilas?', 'E você, Nahuel, tem pilhas?', 'Vos tenés é o tú tienes de quem diz vos.')}`,
      `**Nahuel:** Dos. Pero… ${card('¡vos sos de acá!', 'você é daqui!', 'Vos sos corresponde a tú eres.')}`,
      '**Joaquín:** De Guatemala.',
      `**Odalys:** ${card('Yo digo tú y corro más que ustedes.', 'Eu digo tú e corro mais que vocês.')} Estoy en la puerta. Hay tres fantasmas, y uno canta.`,
    ),
    source('Conversa escrita para este livro.'),
    heading('Onde estava a língua de Nahuel?', 't7-lingua'),
    'Ele disse *caza*, caça. Begoña entendeu *casa*, e com razão: na boca dele, as duas soam iguais. Na dela, não.',
    figure('07-lingua.svg', {
      alt: 'Dois rostos de perfil, com a boca aberta. Em casa, a língua fica atrás dos dentes. Em caza, a ponta da língua aparece entre os dentes.',
      caption: 'Assim fala Begoña. Nahuel diz as duas palavras como na figura da esquerda.',
    }),
    'No centro e no norte da Espanha, o **z** (e o **c** de *cena* e *cine*) põe a língua entre os dentes, e o **s** a deixa lá dentro. É a **distinción**. Na América inteira, nas ilhas Canárias e em parte da Andaluzia há um som só, o de s: é o **seseo**. E em alguns lugares da Andaluzia acontece o contrário: até *sopa* se diz com a língua entre os dentes. Esse é o **ceceo**.',
    'Há outras surpresas para o ouvido. Em Montevidéu, *yo* e *lluvia* têm o nosso som de “ch”. Em Havana, o s do fim da palavra vira um sopro.',
    heading('O vos traz o seu verbo', 't7-vos'),
    'Joaquín e Nahuel dizem *vos* a milhares de quilômetros um do outro. O **voseo** vive no Uruguai, na Argentina e no Paraguai, em boa parte da América Central, em Santa Cruz, na Bolívia, e em partes da Colômbia. Quem diz *tú*, como Odalys, usa o **tuteo**.',
    table(
      ['Verbo', 'Com tú', 'Com vos'],
      ['hablar', 'hablas', '[[hablás|você fala]]'],
      ['saber', 'sabes', '[[sabés|você sabe]]'],
      ['venir', 'vienes', '[[venís|você vem]]'],
      ['ser', 'eres', '[[sos|você é]]'],
    ),
    'Viu o truque? O **r** do infinitivo vira **s**, com acento na vogal. Só *ser* e poucos mais fogem dele. Num pedido, o r cai e pronto: *hablar, hablá; traer, traé; venir, vení*. Ao escrever, escolha um dos dois e fique com ele até o ponto final.',
    heading('Pausa para a pipoca', 't7-pipoca'),
    'Os quatro largam o jogo e vão à cozinha. Nahuel volta com [[pop|pipoca, no Uruguai]]; Begoña, com [[palomitas|pipoca, na Espanha]]; Joaquín, com [[poporopo|pipoca, na Guatemala]]; Odalys, com [[rositas de maíz|pipoca, em Cuba]]. Nos quatro microfones, o barulho é o mesmo.',
    table(
      ['Na Espanha', 'Em outro país', 'Aqui'],
      ['ordenador', 'computadora (México)', 'computador'],
      ['bolígrafo', 'lapicera (Uruguay)', 'caneta'],
      ['melocotón', 'durazno (Argentina)', 'pêssego'],
      ['fresa', 'frutilla (Chile)', 'morango'],
      ['patata', 'papa (Perú)', 'batata'],
      ['zumo', 'jugo (Cuba)', 'suco'],
    ),
    'Não existe “a palavra da América Latina”. Diga sempre de que país você está falando.',
    heading('Sotaque não é nota', 't7-sotaque'),
    callout(
      'Comentarios sobre la partida',
      '—¡Qué mal habla Nahuel! Que aprenda español normal.',
      `—${card('¿Normal de qué calle?', 'Normal de que rua?')} —contestó Begoña.`,
    ),
    'Todo mundo tem sotaque. O nosso é o único que a gente não escuta. Ele conta onde a pessoa viveu e com quem conversou. Sobre o que ela sabe, não conta nada. Desprezar alguém pelo jeito de falar é **preconceito linguístico**, em qualquer idioma. Não entendeu? Peça a palavra outra vez: [[¿Me lo repites?|Você me repete isso?]] Só a palavra. O sotaque fica com o dono.',
  ],
  parts: [
    interactive(
      't7',
      builder(
        't7',
        build('Você tem que baixar a voz.', 'Vos tenés que bajar la voz.', 'tienes, de, el', [
          'Voseo',
          'vos tenés que',
          'Com “vos”, o verbo perde o “ie” de “tienes”. E a obrigação se diz com “que”.',
          'Vos tenés que dormir.',
          'Tenés que ver esto.',
        ]),
        build(
          'Se você achar a chave do pátio, abra a porta.',
          'Si encontrás la llave del patio, abrí la puerta.',
          'encuentras, abrir, el',
          [
            'Voseo',
            'o mesmo vos até o fim',
            'O pedido “abrí” é de quem diz “vos”. O outro verbo tem de combinar com ele.',
            'Si tenés frío, cerrá la ventana.',
            'Si ves a Odalys, saludala.',
          ],
        ),
        build(
          'O sotaque não sai de livros, e sim do seu bairro.',
          'El acento no sale de libros, sino de tu barrio.',
          'pero, del, salen',
          [
            'Correção',
            'no… sino…',
            'Depois de uma negação, “sino” põe a ideia certa no lugar da errada. “Pero” só acrescentaria um porém.',
            'No es lunes, sino martes.',
            'No vino Joaquín, sino su hermana.',
          ],
        ),
        build('Você é muito bom pescador.', 'Vos sos muy buen pescador.', 'eres, mucho, bueno', [
          'Voseo',
          'vos sos',
          'Cada pronome pede a sua forma do verbo. E “bueno” encurta antes de um nome masculino.',
          'Vos sos mi vecina.',
          'Es un buen día.',
        ]),
      ),
      listening(
        't7',
        [
          'Nahuel organiza a equipe.',
          [
            'Vos tenés la llave de la torre.',
            'Vos tenías la llave de la torre.',
            'Vos tenés la llave de la tienda.',
          ],
          'A chave da torre está com você neste momento.',
          '*Tenés* é de agora; *tenías*, de antes. E *tienda* é loja.',
        ],
        [
          'Odalys se lembra de alguém.',
          [
            'Mi abuela habla más rápido que yo.',
            'Mi abuela hablaba más rápido que yo.',
            'Mi abuela habla más bajo que yo.',
          ],
          'A avó continua a ganhar dela em velocidade.',
          '*Habla* é um costume de hoje; *hablaba* ficou no passado.',
        ],
        [
          'Joaquín quer conhecer melhor uma jogadora.',
          ['Contame de dónde sos.', 'Contame de dónde vienen.', 'Contame cuándo venís.'],
          'Ele pergunta qual é a terra dela.',
          '*Sos* fala com uma pessoa; *vienen*, de várias. E *cuándo* perguntaria pelo dia.',
        ],
      ),
      pairs(
        't7',
        {
          ordenador: 'computadora (México)',
          bolígrafo: 'lapicera (Uruguay)',
          melocotón: 'durazno (Argentina)',
          fresa: 'frutilla (Chile)',
          patata: 'papa (Perú)',
          zumo: 'jugo (Cuba)',
        },
        'Aqui tudo é espanhol. Junte a palavra da Espanha à que diz o mesmo em outro país.',
      ),
      reflection(
        't7',
        'Que palavra do lugar onde você mora faria falta num jogo com gente de longe?',
        'Carapanã, porque “mosquito” parece pequeno demais para…',
      ),
    ),
  ],
  questions: [
    {
      ask: 'No meio da partida, Nahuel faz quatro pedidos a Joaquín. Escreva-os em espanhol, com “vos”.',
      hint: 'Numa cozinha, seria: “Cortá el pan y guardá un trozo para el gato”. Escolha primeiro os infinitivos, como “correr” e “abrir”. Depois deixe o r cair e ponha o acento.',
      see: 't7-vos',
    },
    {
      ask: 'Alguém pediu a Nahuel um “español normal”. Escreva a resposta mais gentil que ainda faça essa pessoa pensar.',
      hint: 'A quem pedisse “comida normal”, daria para perguntar: normal no café da manhã de quem? Uma pergunta costuma entrar onde uma bronca bate na porta.',
      see: 't7-sotaque',
    },
    {
      ask: '“Cocer” é cozinhar, e “coser” é costurar. Que confusão um áudio gravado em Montevidéu poderia causar em Burgos?',
      hint: 'Com “abrazar”, abraçar, e “abrasar”, queimar, uma despedida carinhosa viraria ameaça. Pense numa frase em que os dois verbos caibam, e em quem iria correndo buscar o quê.',
      see: 't7-lingua',
    },
    {
      ask: 'Apresente aos quatro jogadores uma palavra que só se usa na sua região. Explique-a em espanhol, em três linhas, sem traduzir.',
      hint: 'Com “tapioca”, daria para começar assim: “Es blanca y redonda. Se dobla como una carta…”. Diga como é, onde se encontra e quem a usa.',
      see: 't7-pipoca',
    },
    {
      ask: 'Uma personagem de desenho nasceu em Montevidéu e vai ser dublada em português. Que sotaque do Brasil você lhe daria? Defenda a escolha.',
      hint: 'Se fosse um pirata de Havana, alguém logo proporia o sotaque de um porto. Por que justo esse? Desconfie quando o vilão e o bobo são os únicos que falam diferente.',
      see: 't7-sotaque',
    },
    {
      ask: 'Peça a três pessoas que digam “tia”, “porta” e “mesmo”. O que muda de uma boca para outra?',
      hint: 'Com “leite” já se ouve diferença no fim da palavra. Anote o som como puder, com letras ou desenhos. Ponha o lugar de onde a pessoa vem, e nenhuma nota.',
      see: 't7-lingua',
    },
    {
      ask: 'Uma colega recém-chegada fala, e um grupo repete a frase dela em coro. O que alguém da turma poderia fazer naquele minuto? E no dia seguinte?',
      hint: 'Se rissem do sapato de alguém, mudar de assunto já tiraria o palco de quem ri. Pense numa saída que não obrigue a colega a se defender sozinha.',
      see: 't7-sotaque',
    },
  ],
  quiz: {
    id: 'quiz-t7',
    label: 'Variedades do espanhol',
    key: 'DACEBEDBAC',
    questions: [
      {
        text: [
          'Vivo en Montevideo desde hace diez años. En el trabajo digo «vos» y «lapicera», y mi jefe, que es de Madrid, no nota nada. Mi marido, peruano, tampoco. Pero ayer, en medio de una película mexicana, se me quemó la olla, y la voz de mi infancia gritó: «¡Las rositas de maíz!». La vecina vino corriendo con un [[florero|vaso de flores]].',
          source('Relato escrito para este livro.'),
        ],
        q: 'Em que país cresceu quem escreve?',
        right: ['Cuba', 'É lá que a pipoca tem esse nome. No susto, volta a primeira palavra.'],
        wrong: [
          ['Espanha', 'É a terra do chefe. Em Madri, o grito seria “¡las palomitas!”.'],
          ['México', 'De lá veio só o filme.'],
          ['Uruguai', 'Ela mora ali há dez anos, e o “vos” aprendeu já adulta.'],
          ['Peru', 'É de onde vem o marido.'],
        ],
      },
      {
        text: [
          'Nahuel me dejó un audio: «Mis tíos se van a … el sábado». Con su acento podían ser dos verbos. Por las dudas fui con botas y repelente. Había cajas por toda la casa y olía a horno. La tía se cosía un botón. Al tío le presté mi linterna para buscar los [[anillos|anéis]].',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que os tios de Nahuel iam fazer naquele sábado?',
        right: ['casar-se', 'Com o “seseo”, “casar” e “cazar” soam iguais. Os anéis decidem.'],
        wrong: [
          [
            'caçar',
            'Era o outro verbo possível. As botas e o repelente são de quem ficou na dúvida.',
          ],
          ['mudar-se', 'Caixas lembram mudança, mas em festa elas trazem presentes.'],
          ['cozinhar', 'Alguém assava alguma coisa. E para quê?'],
          ['costurar', 'Era um botão só, e de última hora.'],
        ],
      },
      {
        text: [
          'En la videollamada, Begoña levantó su zumo, y Nahuel, que dice «jugo», levantó el suyo. Él la trató de vos, y ella ni lo notó. De pronto se cortó el sonido. Nahuel se llevó la mano a la oreja. Begoña se tocó la suya y escribió: «¡Gracias! Me los regaló mi abuela».',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que Begoña entendeu mal?',
        right: [
          'um gesto',
          'A mão na orelha dizia “não ouço”. Ela achou que ele elogiava os brincos.',
        ],
        wrong: [
          ['uma palavra', '“Zumo” e “jugo” são diferentes, e os dois brindaram sem tropeço.'],
          ['um pronome', 'O “vos” passou sem que ela o notasse.'],
          ['um som', 'Na hora do engano já não havia som nenhum.'],
          [
            'um silêncio',
            'O silêncio era defeito da chamada. A resposta dela foi à mão de Nahuel.',
          ],
        ],
      },
      {
        q: 'Complete: “—Che, Joaquín, ¿vos venís en bicicleta? —No, yo ___ a pie”.',
        right: ['vengo', 'Com “yo”, o verbo é o mesmo em todos os países.'],
        wrong: [
          ['venís', 'É o verbo de “vos”, que ficou na pergunta.'],
          ['vienes', 'Acompanha “tú”.'],
          ['viene', 'Serve para “él”, “ella” e “usted”.'],
          ['venimos', 'Joaquín teria de vir com mais alguém: “nosotros”.'],
        ],
      },
      {
        text: [
          'Mi prima Candela nació en Montevideo y nunca cambió de calle. A los quince años hablaba como todos nosotros. Ahora tiene treinta, dice «tú» y «ordenador», y sus amigos la llaman la española. Pasa ocho horas por día al teléfono, leyendo cuentos a niños de Burgos que no pueden dormir. A veces se duerme ella.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que mudou o jeito de falar de Candela?',
        right: ['o trabalho', 'São oito horas por dia na companhia de ouvidos de Burgos.'],
        wrong: [
          ['a idade', 'Ela mudou com os anos, mas os anos não dizem “ordenador”.'],
          ['os amigos', 'Eles estranham a fala dela: não foi com eles que a aprendeu.'],
          ['a mudança de país', 'As palavras são da Espanha. Ela nem trocou de rua.'],
          ['a família', 'A prima conta que todos falavam de outro jeito.'],
        ],
      },
      {
        text: [
          'Ayer me pidieron tres veces la misma palabra, y la dije tres veces. Después preguntaron si mi isla quedaba lejos, y les hice un mapa. Alguien dijo que hablo muy lindo. En el último nivel grité «¡cuidado!», y detrás de mí lo gritaron dos voces más, cantando como yo. Apagué el micrófono. El fantasma se los comió a los dos.',
          source('Relato de Odalys, escrito para este livro.'),
        ],
        q: 'O que fez Odalys desligar o microfone?',
        right: [
          'a imitação do sotaque',
          'As duas vozes copiaram a música da fala dela, e não o aviso.',
        ],
        wrong: [
          ['o pedido para repetir', 'Pediram três vezes, e ela respondeu três vezes.'],
          ['a pergunta sobre o país', 'Ela até desenhou um mapa.'],
          ['o elogio à fala', 'Pode cansar quem o ouve sempre, mas o jogo continuou depois dele.'],
          [
            'a correção de uma palavra',
            'Ninguém trocou a palavra dela. Trocaram a melodia por uma cópia.',
          ],
        ],
      },
      {
        text: [
          'En una tienda de Burgos pedí una lapicera. El señor me mostró lápices. Repetí la palabra despacio, y me los mostró despacio. Le expliqué que era para firmar, y trajo un papel. Hice como que escribía en el aire, y me aplaudió. Al final tomé el papel y uno de los lápices. Cuando terminé, gritó: «¡Un bolígrafo!». Colgó el papel en la pared.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Como o vendedor entendeu o que lhe pediam?',
        right: ['por um desenho', 'Papel, lápis e, no fim, algo que se pendura na parede.'],
        wrong: [
          ['por um gesto', 'Escrever no ar só rendeu aplausos.'],
          ['por uma explicação', 'Ao ouvir que era para assinar, ele trouxe o papel.'],
          ['por uma repetição', 'Dita devagar, a palavra continuou estranha.'],
          [
            'por um sinônimo',
            '“Bolígrafo” é um, mas quem o disse foi ele, quando já tinha entendido.',
          ],
        ],
      },
      {
        q: 'Numa vila perto de Cádiz, na Espanha, há quem diga “sopa”, “casa” e “zapato” sempre com a ponta da língua entre os dentes. Como se chama isso?',
        right: ['ceceo', 'Um som só, o de z, também onde se escreve s.'],
        wrong: [
          ['seseo', 'É o contrário: um som só, o de s.'],
          ['distinción', 'Nela, a língua aparece em “zapato” e se esconde em “sopa”.'],
          ['voseo', 'É o uso de “vos”, e não um som.'],
          ['tuteo', 'É tratar alguém por “tú”.'],
        ],
      },
      {
        text: [
          'Soy de La Habana, y las eses del final se me quedan en el aire. En la panadería de Burgos, el señor oía mis «buenos días» y ya me abría la puerta. Me daba el pan sin envolver, el cambio en la mano y un consejo: «Tranquila, que el autobús espera». Yo bajaba para conversar.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Um sotaque conta de onde a pessoa vem. O padeiro confundiu o dessa cliente com',
        right: [
          'pressa',
          'Ele ouvia palavras sem o fim e imaginava alguém correndo para o ônibus.',
        ],
        wrong: [
          ['timidez', 'A um tímido não se promete que o ônibus espera.'],
          ['falta de estudo', 'É um engano comum com sotaques, mas os cuidados dele são outros.'],
          ['falta de educação', 'Ela dava bom-dia, e ele não parecia ofendido.'],
          ['vontade de brincar', 'Ele a leva a sério: abre a porta e adianta o troco.'],
        ],
      },
      {
        text: [
          table(
            ['España', 'México', 'Uruguay'],
            ['Abre el grifo.', 'Abre la llave.', 'Abrí la canilla.'],
            ['Ponte las gafas.', 'Ponte los lentes.', 'Ponete los lentes.'],
            ['¿Ves la piscina? ¡Corre!', '¿Ves la alberca? ¡Corre!', '¿Ves la piscina? ¡Corré!'],
          ),
          source('Instruções de um jogo inventado para este livro.'),
        ],
        q: 'O que muda da versão espanhola para a mexicana?',
        right: ['o nome das coisas', 'Torneira, óculos e piscina trocam de nome. O resto fica.'],
        wrong: [
          ['a forma dos verbos', 'Ela muda na versão uruguaia: “abrí”, “ponete”, “corré”.'],
          ['a ordem das palavras', 'O verbo vem na frente nas três.'],
          [
            'o tratamento do jogador',
            'Na Espanha e no México, aqui, ele é “tú”. No Uruguai, “vos”.',
          ],
          ['o tom das frases', 'Ordem, pergunta e susto estão em todas.'],
        ],
      },
    ],
  },
});
