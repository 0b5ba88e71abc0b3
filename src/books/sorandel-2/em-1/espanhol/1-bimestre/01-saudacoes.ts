/*
 * Holds the first Spanish lesson as one topic object: a reading, its activities, open questions
 * and a quiz. Nothing is computed here beyond joining the shared games for `aula1` with two games
 * written in place. The parts lean on each other through one story, so a change in the reading can
 * make a later answer wrong: Elmer is nineteen in the reading, and the typed exercise needs that
 * for “diecinueve años”. Spanish words that need help carry their Portuguese gloss in the same
 * brackets, after a bar.
 */
import { callout, heading, list, sortZones, source, table, topic } from '#book/write.ts';
import { aula1 } from './lessons.ts';
import { games, typed } from './pieces.ts';

/**
 * The opening hour, 5:40, must stay before six, since the list on greetings explains with it why
 * Tarcila could say “buenas noches”. In the sorting game the two zones hold the same four
 * sentences in the same order, so that verb or pronoun alone decides: “Duerme bien” is tú, “Duerma
 * bien” is usted. A new sentence needs such a mark and its partner. In the quiz, `right` and each
 * entry of `wrong` pair an option with its explanation; those for wrong options point back to the
 * clue without giving the answer, as with “¿Días?” and the moon.
 */
export default topic({
  id: 'aula1',
  title: 'Saudações e Apresentações',
  skills: ['LGG101', 'LGG501'],
  reading: [
    'Cinco e quarenta da manhã. A campainha toca uma vez só, com educação. Elmer abre a porta de camiseta e meia. Do lado de fora, um homem de chapéu segura a mala com as duas mãos.',
    callout(
      'En la puerta',
      '—Buenos días. [[Disculpe|Desculpe.]] la hora.',
      '—¡Hola! [[¿Qué tal?|Tudo bem?]] ¿Cómo te llamas?',
      '—Me llamo Froilán Quirós. ¿Y usted?',
      '—Soy Elmer, brasileño, el nuevo recepcionista.',
      '—[[Mucho gusto|Muito prazer.]], don Elmer.',
    ),
    'Elmer olha para trás, à procura de outro Elmer. Ele tem dezenove anos. Ninguém nunca o chamou de *don*.',
    'Em cinco falas, os dois já mediram a distância que os separa. Elmer disse *te llamas*: chamou o hóspede de **tú**. Seu Froilán respondeu com **usted**. Por sorte, a dona da casa vem chegando.',
    callout(
      'En la recepción',
      '—Buenos días, señor. Soy Asunta, la [[dueña|dona]]. [[Le presento a mi nieta.|Apresento minha neta ao senhor.]]',
      '—[[Encantado|Prazer em conhecê-la. Uma mulher diz “encantada”.]], señorita.',
      '—[[Igualmente|Igualmente.]]. Me llamo Tarcila. ¿De dónde es usted?',
      '—De Cartago, Costa Rica. Vendo [[molinos|moinhos]] para café. Tengo sesenta años y mucho [[sueño|sono]].',
      '—Entonces, buenas noches, don Froilán.',
      '—Gracias. Hasta luego... o hasta mañana. ¡Pura vida!',
    ),
    source('Diálogos escritos para este livro.'),
    heading('Quem é tú, quem é usted'),
    'O verbo conta tudo, e por isso o pronome quase sempre fica de fora. Quem ouve *eres* já sabe que é *tú*.',
    table(
      ['Com tú', 'Com usted'],
      [
        '[[¿Cómo te llamas?|Como você se chama?]]',
        '[[¿Cómo se llama?|Como o senhor, ou a senhora, se chama?]]',
      ],
      [
        '[[¿De dónde eres?|De onde você é?]]',
        '[[¿De dónde es?|De onde o senhor, ou a senhora, é?]]',
      ],
      [
        '[[Te presento a Genaro.|Apresento Genaro a você.]]',
        '[[Le presento a Genaro.|Apresento Genaro ao senhor, ou à senhora.]]',
      ],
      ['[[Pasa, siéntate.|Entre, sente-se.]]', '[[Pase, siéntese.|Entre, sente-se, por favor.]]'],
    ),
    '*Usted* é frio? Depende do mapa. Na Costa Rica, muita gente diz *usted* ao irmão, ao melhor amigo e até ao cachorro. Na Espanha, dois desconhecidos da mesma idade logo passam ao *tú*, ou seja, começam a se **tutear**. Em Cobija, com alguém mais velho, comece por *usted*. Se a pessoa quiser diminuir a distância, ela avisa: [[Trátame de tú.|Me chame de você.]]',
    heading('A hora também fala'),
    list(
      '**Buenos días** vai até o almoço. Em português desejamos um dia só; em espanhol, vários.',
      '**Buenas tardes** dura enquanto há luz.',
      '**Buenas noches** serve para chegar e para ir dormir. Por isso Tarcila pôde usá-lo antes das seis da manhã, com um hóspede que ia para a cama.',
      '**Hasta luego** não marca encontro. É o tchau de quem sai da padaria. **Adiós** também é tchau, às vezes por mais tempo.',
    ),
    'E o corpo? Na Espanha são comuns dois beijos no rosto; em muitos lugares da América, um, ou um aperto de mão. Seu Froilán só tocou no chapéu. Um cumprimento é feito por dois, e cada um decide até onde vai.',
    heading('A primeira linha do livro'),
    'Todo hóspede deixa algumas palavras no livro da casa. As de seu Froilán cabem em qualquer apresentação: nome, origem, idade, trabalho e alguma coisa que só ele diria.',
    callout(
      'Libro de huéspedes, página 1',
      'Me llamo Froilán; mi [[apellido|sobrenome]] es Quirós. Soy [[costarricense|costa-riquenho. Nacionalidade se escreve com letra minúscula.]]. Tengo sesenta años. Vendo molinos. En Cartago me esperan mi mujer, dos hijos y un gato que no [[saluda|cumprimenta]] a nadie. Yo tampoco hablo antes del primer café, pero hoy [[hice|fiz]] una excepción, porque mi nuevo [[vecino|vizinho]] de cuarto canta muy bien.',
    ),
    'Reparou? Ele escreveu *me llamo*. Sem o *me*, *llamo* quer dizer “eu chamo” ou “eu ligo”. E a idade, como em português, se tem: *tengo*.',
  ],
  activities: [
    ...games(aula1),
    typed(
      'aula1',
      [
        'Son las tres y el sol está fuerte. —Buenas ___, doña Asunta.',
        'tardes',
        'Depois do almoço, e com luz lá fora.',
      ],
      ['Me llamo Tarcila. ¿Cómo te ___ tú?', 'llamas', 'O “te” pede a forma de “tú”.'],
      [
        '—Y usted, señora, ¿de dónde ___? —De Cartago. (ser)',
        'es',
        'Com “usted”, o verbo fica igual ao de “ella”.',
      ],
      ['Elmer ___ diecinueve años. (tener)', 'tiene', 'A idade se tem, e quem a tem é ele.'],
      [
        '—Mamá, te ___ a mi profesora. —Encantada. (presentar)',
        'presento',
        'Quem apresenta é “yo”: o verbo termina em “-o”.',
      ],
    ),
    sortZones('aula1', {
      title: '🚪 Tú ou usted?',
      instruction:
        'Estas falas foram ouvidas na recepção, cada uma dita a um hóspede. Toque em uma e depois no tratamento que ela usa.',
      zones: [
        {
          emoji: '👕',
          label: 'tú',
          items: [
            '¿Tienes hambre?',
            'Aquí está tu llave.',
            'Te espero en la cocina.',
            'Duerme bien.',
          ],
        },
        {
          emoji: '🎩',
          label: 'usted',
          items: [
            '¿Tiene hambre?',
            'Aquí está su llave.',
            'Lo espero en la cocina.',
            'Duerma bien.',
          ],
        },
      ],
    }),
  ],
  questions: [
    {
      ask: 'Um hóspede inventado chega às onze da noite, molhado de chuva. Escreva em espanhol as oito primeiras falas dele e de Elmer. Na sexta, alguém muda de “usted” para “tú”.',
      hint: 'Numa farmácia, a mudança poderia vir assim: “—Señora, su receta. —¿Señora? Estudiamos juntas, Nieves. —¡Eres tú! No te reconocí.” Decida antes o que aproxima os dois: uma idade, um lugar, uma risada.',
    },
    {
      ask: 'Em grupo, cumprimentem-se sem palavras e sem se tocar, de três maneiras: com pressa, depois de um ano sem se ver, e como quem acaba de ser apresentado. O que mudou no corpo de cada um?',
      hint: 'Para “desculpe o atraso”, alguém encolheria os ombros e mostraria as palmas das mãos. Observe a cabeça, a velocidade e a distância. Quem assiste adivinha a cena antes de vocês contarem.',
    },
    {
      ask: 'Em português também há distâncias: tu, você, senhora, dona, seu. Invente uma feira com cinco pessoas e desenhe setas que mostrem como cada uma chama a outra. Onde a seta não volta igual?',
      hint: 'Numa oficina, o aprendiz diz “seu Ubaldo”, e seu Ubaldo responde “menino”. As duas setas contam idade e ofício. Procure na feira um par em que só um dos lados tenha título.',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          '—¡Buenos días, Rufina!',
          '—¿Días? Mire la luna, Ubaldo.',
          '—Para un [[panadero|padeiro]] ya es mañana.',
          '—Pues yo me voy a la cama. Guárdeme un pan.',
          '—A las seis tiene dos, recién hechos.',
          '—Entonces, hasta luego. Y buenas... Bueno, ¡buen trabajo!',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'A que horas acontece essa conversa?',
        right: [
          'tarde da noite',
          'Há lua, e Rufina vai dormir. Só o padeiro já está no dia seguinte.',
        ],
        wrong: [
          ['ao amanhecer', 'O pão sai às seis, mas os dois ainda falam disso no futuro.'],
          ['no meio da manhã', 'Ubaldo diz “buenos días”, e Rufina estranha. Por quê?'],
          ['depois do almoço', 'A essa hora, o que ela veria no céu?'],
          ['no fim da tarde', 'Ninguém ali diz “tardes”. Repare para onde cada um está indo.'],
        ],
      },
      {
        text: [
          '¿Sigues dormido? Mamá ya salió, y la profesora pregunta por ti. Las chicas del equipo tienen tu lápiz. Los vecinos van al centro a las ocho: si bajas ahora, te llevan. Come algo y corre. Hasta luego.',
          'Guadalupe',
          source('Bilhete escrito para este livro.'),
        ],
        q: 'Para quem Guadalupe deixou o bilhete?',
        right: ['o irmão', 'É um só, é homem, ela o trata por “tú”, e a mãe é a mesma.'],
        wrong: [
          [
            'os vizinhos',
            'Eles dão a carona. Se o bilhete fosse para eles, o verbo estaria no plural.',
          ],
          ['a professora', 'Ela é quem pergunta. E “dormido” está no masculino.'],
          ['as meninas do time', 'Elas guardam o lápis de quem vai ler o bilhete.'],
          ['a mãe', 'Ela já saiu, e de casa não se acorda quem está na rua.'],
        ],
      },
      {
        q: 'Complete a fala da recepção: “Pasa, Obdulia, siéntate. ___ presento a don Froilán, que llegó de madrugada”.',
        right: [
          'Te',
          'Quem ouve “pasa” e “siéntate” é tratada por “tú”, por mais cerimônia que haja com o outro.',
        ],
        wrong: [
          ['Le', 'Acompanharia “pase” e “siéntese”. O “don” é do apresentado, não de quem ouve.'],
          ['Me', 'Assim, quem fala apresentaria Froilán a si mesmo.'],
          ['Se', 'Aparece em “se llama”. Aqui falta dizer a quem se apresenta alguém.'],
          ['Nos', 'Serviria se quem fala estivesse no grupo que conhece Froilán agora.'],
        ],
      },
      {
        text: [
          '—¿Usted es el señor Bonifacio? Tengo una carta para usted.',
          '—Soy yo. ¿Y usted es...?',
          '—Dionisia, la del número 14. La carta viene de Chile.',
          '—De mi hermana. Muchas gracias, señora.',
          '—¿Señora? ¡Tengo veinte años!',
          '—Perdona. Si llega otra, ¿me la traes?',
          '—Claro. Y tú, compra un [[buzón|caixa de correio]].',
          source('Diálogo escrito para este livro.'),
        ],
        q: 'O que muda no meio dessa conversa?',
        right: [
          'o tratamento',
          'Depois de “veinte años”, os verbos passam todos para “tú”: perdona, traes, compra.',
        ],
        wrong: [
          ['o assunto', 'Da primeira à última fala, é de cartas que se trata.'],
          ['o lugar', 'O Chile e o número 14 são citados, mas ninguém sai da porta.'],
          ['o dono da carta', 'Era para Bonifacio, e com ele ficou.'],
          [
            'o humor de Dionisia',
            'A queixa dela é brincadeira: logo depois se oferece para ajudar de novo.',
          ],
        ],
      },
      {
        text: [
          '—¡Pura vida, Melchor! ¿Cómo está?',
          '—Pura vida. ¿Y usted?',
          '—Con hambre. ¿Almorzamos? Hoy hay sopa, y yo invito.',
          '—Con mucho gusto. La de aquí es la mejor.',
          '—Gracias, la hice yo.',
          '—¡Entonces quiero dos platos! Vuelvo a las doce.',
          source('Diálogo ambientado na Costa Rica, escrito para este livro.'),
        ],
        q: 'Na boca de Melchor, “pura vida” serve para',
        right: ['dizer como está', 'A fala responde a “¿Cómo está?” e devolve a pergunta.'],
        wrong: [
          ['aceitar um convite', 'O convite para almoçar ainda não tinha sido feito.'],
          ['elogiar a comida', 'O elogio vem duas falas depois, com outras palavras.'],
          ['agradecer um favor', 'Há um “gracias” na conversa, e não é dele.'],
          ['despedir-se', 'Ele só vai embora no fim, e promete voltar.'],
        ],
      },
    ],
  },
});
