/*
 * Builds one chapter of a Spanish course for readers of Portuguese and exports the value `topic`
 * returns. The work happens as the module loads: inner calls such as `callout`, `table` and
 * `source` run first, and their results sit beside plain strings in the arrays handed to `topic`.
 * Array order carries the story, since the photo of the password has to come before the
 * neighbours' thread about it, and the grammar after the line "¡No subas nada!" that it explains.
 * Later parts lean on that reading, so a change to a scene or a rule there can undo a hint or a
 * quiz answer further down.
 */
import { callout, figure, heading, order, source, steps, table, topic } from '#book/write.ts';
import { c02 } from './lessons.ts';
import { games } from './pieces.ts';

/**
 * The id `'c02'` is written here and again in `order`, while `games` takes the imported `c02`;
 * change them together. Inside `[[contraseña|senha]]` the Spanish stands before the bar and its
 * Portuguese meaning after. The six `items` of `order` are written in the solved sequence,
 * greeting to farewell, so moving one changes the solution. In the quiz, `right` is one pair of
 * answer and explanation, `wrong` a list of such pairs. Explanations quote the passage: "abras"
 * follows the row abre, no abras, and "doze pessoas" in the third open question follows Wilmer's
 * "Doce", which corrects Keliane's "once".
 */
export default topic({
  id: 'c02',
  title: 'Ambientes Digitais e Plataformas',
  skills: ['ESP8'],
  reading: [
    callout(
      'Debajo de la mesa',
      '[[«Aquí no hay teléfono. Si me buscan, griten.»|Aqui não há telefone. Se me procurarem, gritem.]]',
      '—Odilón',
    ),
    'Funcionava. Quem queria almoço gritava da outra margem, e tía Hermelinda sabia três coisas antes de ver a canoa: quem era, quantos vinham e com que humor. Um grito leva tudo isso. Uma mensagem de texto, não.',
    'Os primos ganharam um computador usado, ligaram a luz da casa e resolveram contar ao mundo. Yadira tirou uma foto e a publicou na página do restaurante.',
    figure('02-contrasena.svg', {
      alt: 'Um celular mostra a foto de três pessoas sorrindo diante de uma lousa. Uma lupa aumenta o que está escrito na lousa: contraseña, sopa2006.',
      caption: 'Yadira viu três rostos. O bairro viu a lousa.',
    }),
    callout(
      'En la página de Las Tres Orillas',
      '**Yadira:** ¡Hoy [[encendimos|ligamos, acendemos]] la luz! Aquí estamos los tres. 📸',
      '**Ruperta, la vecina:** ¡Qué lindos! Y gracias por la [[contraseña|senha]].',
      '**Yadira:** ¿Qué contraseña?',
      '**Ruperta:** La de la [[pizarra|lousa]]. Mis nietos ya [[bajaron|baixaram]] dos películas.',
      '**Keliane:** ¿Por eso hay once personas sentadas en la puerta?',
      '**Wilmer:** [[Doce.|Doze.]] [[Subo|posto]] una foto.',
      '**Yadira:** ¡No! ¡No **subas** nada!',
    ),
    source('Conversa escrita para este livro.'),
    heading('Quem mais vai ler?'),
    'Foi o primeiro público do restaurante em anos, e ninguém pediu sopa. Toda mensagem tem um **destinatário**, a pessoa em quem você pensa ao escrever. Numa plataforma ela tem também um **público**: quem recebe de quem recebeu, hoje ou daqui a dez anos. Esse caminho que fica se chama **rastro digital**.',
    heading('O que a voz levava'),
    'Yadira escreveu ao primo: *Ven.* Ele veio correndo, achando que a casa pegava fogo. Ela só queria companhia. Faltou o **tom**. Na tela, quem não tem voz põe palavras no lugar dela: [[Ven cuando puedas.|Venha quando puder.]] [[No es urgente.|Não é urgente.]] [[Te lo digo sonriendo.|Digo isto sorrindo.]]',
    'E para pedir que alguém **não** faça uma coisa, o verbo troca de vogal:',
    table(
      ['Faça', 'Não faça'],
      ['comparte', '[[no compartas|não compartilhe]]'],
      ['abre', '[[no abras|não abra]]'],
      ['habla', '[[no hables|não fale]]'],
      ['usa', '[[no uses|não use]]'],
    ),
    heading('Chegou uma caixa'),
    callout(
      'Inventario de Wilmer',
      'Una computadora, en su [[caja|caixa]]. La [[pantalla|tela]] tiene una raya verde. El [[ratón|mouse]] camina solo hacia la izquierda. Los [[auriculares|fones de ouvido]] cantan de un lado y callan del otro. No hay [[cargador|carregador]]. Adentro encontré una [[carpeta|pasta]] que se llama «Importante»: guarda un [[enlace|link]] roto y la foto de un pollo. Es un buen [[ejemplo|exemplo]] de tecnología antigua. «Como yo», dijo la tía por teléfono, «pero yo todavía funciono».',
    ),
    'Viu *caja* e *ejemplo*? Onde temos **x**, o espanhol muitas vezes tem **j**: *ejercicio*, exercício. *Encender* é ligar, e *apagar*, desligar. *Contraseña* é a senha; *seña*, sozinha, é um sinal feito com a mão.',
    'Na lousa, apagada com a manga da camisa, está agora este aviso:',
    steps(
      '[[La contraseña no se escribe en una pizarra. Ni siquiera en esta.|A senha não se escreve numa lousa. Nem mesmo nesta.]]',
      '[[Antes de subir una foto, miren el fondo.|Antes de postar uma foto, olhem o fundo.]]',
      '[[Pregunten a quien sale en ella.|Perguntem a quem aparece nela.]]',
      '[[Si el mensaje tiene rabia, que duerma una noche.|Se a mensagem tem raiva, que durma uma noite.]]',
    ),
  ],
  activities: [
    ...games(c02),
    order('c02', {
      title: '🎙️ Um áudio fora de ordem',
      instruction:
        'Belén gravou um recado em seis pedaços, e o aplicativo os embaralhou. Ponha-os em ordem. As palavrinhas de ligação ajudam.',
      items: [
        'Buenos días, don Eusebio. Habla Belén, de la biblioteca.',
        'Lo llamo por el libro que usted pidió.',
        'Ya llegó, pero le falta la última página.',
        'Por eso un vecino que lo leyó le va a contar el final.',
        'Él viene a la biblioteca el martes, a las tres.',
        'Si ese día no puede, avíseme. ¡Hasta luego!',
      ],
    }),
  ],
  questions: [
    {
      ask: 'O restaurante vai avisar que abre no sábado. Escreva o aviso em espanhol três vezes: um grito de uma margem à outra, uma mensagem para a tia e um texto para a página pública.',
      hint: 'Para “acabou o pão”, o grito seria “¡No hay pan!”. À tia se explica o motivo; na página se diz quando haverá mais. Pergunte a cada versão: quem escuta, e o que já sabe?',
    },
    {
      ask: 'Invente uma foto inocente que conte demais. Descreva o que o fotógrafo quis mostrar e o que um desconhecido descobriria pelo fundo.',
      hint: 'Numa foto de bolo de aniversário, a janela poderia mostrar o nome da rua, e as velas, a idade. Passeie pelas bordas da imagem antes de chegar ao centro.',
    },
    {
      ask: 'Wilmer acha que a foto da lousa foi boa propaganda: trouxe doze pessoas. Você concorda? Escreva a ele uma resposta com um argumento e uma proposta.',
      hint: 'Se a lousa mostrasse o preço errado do almoço, também viria gente. Pense no que ela procura, e no que faria você voltar no dia seguinte.',
    },
  ],
  quiz: {
    questions: [
      {
        text: [
          'Le puse un [[moño|laço de fita]] rojo a la bicicleta. Después le escribí a mi hermano: «Quédate con ella. Total, ya es tuya». Esa noche la encontré en mi puerta, limpia, con una nota: «Perdón. No la uso más». Tuve que ir a su casa a la una de la mañana. En bicicleta.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que a narradora sentia ao escrever, e a tela não mostrou ao irmão?',
        right: ['carinho', 'O laço de fita conta: a bicicleta era um presente.'],
        wrong: [
          ['pressa', 'A correria veio depois, de madrugada.'],
          ['cansaço', 'Nem a uma da manhã ela se queixa disso.'],
          ['irritação', 'Foi isso que ele leu, e por isso pediu perdão.'],
          ['culpa', 'Quem se sentiu culpado foi ele.'],
        ],
      },
      {
        text: [
          'Hola, soy yo. ¿Se oye? Bueno. Que el ensayo cambia de sala… no, de piso. Es arriba. El piano no subió, así que canten bajito. ¿Qué más? Ah, este ruido es la lluvia. Les repito la hora: a las seis. A-las-seis. Traigan el papel que la directora mandó por correo. Un beso.',
          source('Recado escrito para este livro.'),
        ],
        q: 'Como esse recado chegou aos cantores?',
        right: [
          'por mensagem de voz',
          'Dúvidas, correções e chuva ao fundo: tudo foi dito, e não escrito.',
        ],
        wrong: [
          ['por um cartaz', 'Num cartaz, o “não, de andar” teria sido corrigido antes.'],
          ['por carta', 'O papel que veio pelo correio é outro, o da diretora.'],
          ['pela página da escola', 'Ali não caberiam um beijo e um “o que mais?”.'],
          ['por um bilhete na sala', 'Ninguém pergunta a um bilhete se está sendo ouvido.'],
        ],
      },
      {
        q: 'Complete o aviso: “Si recibes un enlace de un desconocido, no lo ___. Pregunta antes a alguien que entienda”.',
        right: ['abras', 'Depois do “no”, a ordem troca de vogal: abre, no abras.'],
        wrong: [
          ['abre', 'É a ordem para fazer. O aviso quer impedir.'],
          ['abrir', 'Com esse “lo” na frente, o verbo precisa dizer a quem fala.'],
          ['abro', 'Assim quem escreve falaria de si mesmo.'],
          ['abrió', 'É ele ou ela, e ontem. O conselho é para você, agora.'],
        ],
      },
      {
        text: [
          '¡Nació Manchas! 🐾 Es el octavo gatito de la casa. Aquí duerme, en mi ventana. Del otro lado se lee el cartel de la [[heladería|sorveteria]] donde trabaja mi hermano. Desde la cama oigo cuando piden de chocolate. Mañana no subo nada: tengo examen. El jueves les presento a los otros siete.',
          'Sabina',
          source('Publicação escrita para este livro.'),
        ],
        q: 'O que um desconhecido consegue descobrir com essa publicação?',
        right: ['onde Sabina mora', 'A janela dela dá para um cartaz com nome, e isso basta.'],
        wrong: [
          ['onde Sabina estuda', 'Ela fala de uma prova, sem dizer de que escola.'],
          [
            'quando a casa fica vazia',
            'Amanhã ela não publica, mas pode estar em casa, estudando.',
          ],
          ['como se chama o irmão dela', 'Sabe-se o trabalho dele, e o nome não aparece.'],
          ['quantos anos ela tem', 'O único número da casa é o dos gatinhos.'],
        ],
      },
      {
        text: [
          'Escribí lo que pensaba del nuevo entrenador. Todo cierto, sin una falta. En el grupo somos catorce, y los catorce pensamos igual. Antes de enviar, miré la lista. Ahí estaba Milo, que tiene once años y todavía no tiene teléfono: usa el de su padre, cuando no hay entrenamiento. Guardé el mensaje en mi cabeza.',
          'Casimira',
          source('Diário escrito para este livro.'),
        ],
        q: 'Casimira não enviou a mensagem porque',
        right: [
          'descobriu quem mais a leria',
          'O telefone de Milo é do pai, e o pai só o empresta quando não está treinando o time.',
        ],
        wrong: [
          ['mudou de opinião', 'A mensagem foi guardada inteira: ela continua pensando o mesmo.'],
          ['teve medo de escrever errado', 'Ela se gaba de não ter cometido um só erro.'],
          ['achou que ninguém concordaria', 'Os catorze pensam como ela.'],
          [
            'quis proteger uma criança',
            'A idade de Milo só explica por que o telefone não é dele.',
          ],
        ],
      },
    ],
  },
});
