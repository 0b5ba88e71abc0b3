/*
 * Exports one lesson, t8, for Portuguese speakers on Spanish words that look familiar but mean
 * something else. The whole lesson is a single argument to topic, so the nested helper calls run
 * first, when the module loads, and their results become entries of the reading, parts and quiz
 * arrays. The reading teaches the words through a story about notes and a box. The exercises, open
 * questions and quiz then test those words in new sentences, where a neighbouring word settles the
 * meaning. The string t8 ties the pieces together: it is the topic id, the first argument of the
 * exercise helpers and the prefix of heading and quiz ids.
 */
import { callout, heading, list, source, table, topic } from '#book/write.ts';
import { build, builder, card, fill, interactive, listening, reflection } from './pieces.ts';

/**
 * Keep the quiz key in step with its questions: it holds ten letters from A to E for ten
 * questions, and a question lists one right answer and four wrong ones, so adding, removing or
 * moving a question means editing the key too. Apart from t8-text, the see values repeat ids given
 * to heading, so rename both together. In fill the correct word comes first, as zurdo does before
 * sordo and mudo, and in listening the first sentence is the one the Portuguese line describes.
 * The extra words in build must not allow a second valid sentence: zurdo cannot replace zurda
 * after hermana.
 */
export default topic({
  id: 't8',
  title: 'Amigos, falsos e verdadeiros',
  skills: ['EF08LI19', 'EF09LI08'],
  reading: [
    'O primeiro bilhete estava na porta da geladeira. Adalcinda, de Assis Brasil, passava uma semana em Encarnación, no Paraguai, na casa da amiga Gladys. Leu, entendeu tudo e obedeceu.',
    callout(
      'Los papelitos de Gladys',
      `**Lunes.** Buen día. ${card('Tirá la caja que está en la cama.', 'Jogue fora a caixa que está na cama.', 'Tirá é o pedido de quem diz vos.')} ¡Gracias!`,
      `**Martes.** Gracias, pero ${card('la caja sigue en la silla.', 'a caixa continua na cadeira.', 'Seguir, aqui, é continuar.')} Tirala, por favor.`,
      `**Miércoles.** ${card('Todavía no tiraste la caja.', 'Você ainda não jogou fora a caixa.', 'Todavía é ainda.')} Ahora está en la mesa.`,
      `**Jueves.** ¿En el baño? ${card('Apenas puedo abrir la puerta.', 'Mal consigo abrir a porta.', 'Apenas é quase não.')}`,
      `**Viernes.** ${card('La encontré encima del ropero.', 'Eu a encontrei em cima do guarda-roupa.')} Tiene un [[moño|laço]]. ¿Por qué tiene un moño?`,
    ),
    source('Bilhetes escritos para este livro.'),
    `No sábado, Gladys apontou para a caixa e disse a frase que faltava em todos os bilhetes: ${card('«Es para la basura».', '“É para o lixo.”', 'Basura é lixo.')} Adalcinda, prestativa, foi buscar a vassoura.`,
    heading('O alarme que não tocou', 't8-alarme'),
    'Você já sabe desconfiar quando a tradução sai absurda. Mas releia a segunda-feira com olhos de brasileira: “Tire a caixa que está na cama”. Não há nada de absurdo nisso. Em espanhol também não: *tirar* é jogar fora. O **falso amigo** mais perigoso é assim. Ele cabe na frase com os dois sentidos.',
    'Quem o entrega, então? Quase sempre, **a palavra vizinha**.',
    table(
      ['Em espanhol', 'É', 'A vizinha que entrega'],
      ['[[quitar]]', 'tirar', 'quitarse el **abrigo**'],
      ['[[borrar]]', 'apagar', 'borrar con la **goma**'],
      ['[[pegar]]', 'colar; bater', 'pegar un **sello**'],
      ['[[carpeta]]', 'pasta', 'una carpeta con **papeles**'],
      ['[[cuello]]', 'pescoço', 'una **bufanda** al cuello'],
      ['[[cachorro]]', 'filhote', 'un cachorro de **tigre**'],
      ['[[zurdo]]', 'canhoto', 'zurdo, con el lápiz en la **izquierda**'],
      ['[[rubio]]', 'loiro', 'rubio como el **trigo**'],
      ['[[sitio]]', 'lugar', 'un sitio en la **fila**'],
      ['[[beca]]', 'bolsa de estudos', 'la beca paga el **curso**'],
      ['[[reto]]', 'desafio', 'un reto **difícil**'],
    ),
    heading('Uma família de vassouras', 't8-vassouras'),
    'Por que a vassoura, no sábado? Porque os enganos andam em fila. Você pede uma *escova*, e um ouvido espanhol escuta [[escoba|vassoura]]. Pede uma *vassoura*, e ele escuta [[basura|lixo]]. Para pentear o cabelo, peça um [[cepillo|escova]].',
    heading('Amigos de meio expediente', 't8-expediente'),
    'Alguns só são amigos em um dos sentidos. *Cola* cola papel nas duas línguas, mas em espanhol é também a fila do banco e o rabo do gato. Outros têm endereço. Na América se diz [[te extraño|sinto saudade de você]]; na Espanha, [[te echo de menos|sinto saudade de você]]. *Reto* é desafio no México e no Peru; no Paraguai, também pode ser uma bronca. E *pelado*, ali, é só careca.',
    'E os **cognatos** verdadeiros? Conte-os nos bilhetes: *cama, mesa, caja, puerta*… Nem todos são iguais aos nossos, e todos ajudam. Quem desconfia de todos não lê nem um bilhete.',
    heading('Antes de obedecer', 't8-obedecer'),
    list(
      '**Leve a frase inteira.** Um tradutor que recebe só *tirá* tem de adivinhar.',
      '**Faça a volta.** Passe o resultado de novo para o espanhol. Chegou outra frase? Alguma coisa se perdeu.',
      '**Procure o país.** Bons dicionários o abreviam antes do sentido: *Par.*, *Méx.*, *Arg.*',
      '**Pergunte.** [[¿La tiro a la basura?|Jogo no lixo?]] teria poupado uma semana à caixa.',
    ),
    'Dentro dela havia um ventilador sem pás. O laço era bonito.',
  ],
  parts: [
    interactive(
      't8',
      builder(
        't8',
        build(
          'Ainda não achei um lugar para me sentar.',
          'Todavía no he encontrado un sitio para sentarme.',
          'embargo, una, encontrar',
          [
            'Falsos amigos',
            'todavía, sitio',
            'O primeiro fala de tempo; o segundo, de qualquer lugar, até de uma cadeira.',
            'Todavía llueve.',
            'Aquí hay sitio para dos.',
          ],
        ),
        build(
          'Você jogou fora uma carta muito importante.',
          'Tiraste una carta muy importante.',
          'quitaste, mucho, un',
          [
            'Falso amigo',
            'tirar',
            'É jogar, ou jogar fora. Para tirar alguma coisa do lugar há “quitar” e “sacar”.',
            'No tires el pan.',
            'Tiró la pelota al río.',
          ],
        ),
        build(
          'A irmã mais velha dele é canhota.',
          'Su hermana mayor es zurda.',
          'sorda, está, zurdo',
          [
            'Falso amigo',
            'zurdo, zurda',
            'Parece o nosso “surdo”, que em espanhol é “sordo”. Uma letra muda da mão para o ouvido.',
            'Soy zurdo.',
            'Compré unas tijeras para zurdos.',
          ],
        ),
        build(
          'O lixo está atrás da porta.',
          'La basura está detrás de la puerta.',
          'escoba, es, del',
          [
            'Falso amigo',
            'basura',
            'Soa como “vassoura”, e uma costuma estar perto da outra. Daí o perigo.',
            'Saca la basura.',
            'La basura huele mal.',
          ],
        ),
      ),
      fill(
        't8',
        [
          'El pintor es ___: sostiene el pincel con la mano izquierda.',
          ['zurdo', 'sordo', 'mudo'],
          'A mão esquerda o entrega: “zurdo” é canhoto.',
        ],
        [
          'Hace calor. Me voy a ___ el abrigo.',
          ['quitar', 'tirar', 'pegar'],
          'Tirar o casaco é “quitarse el abrigo”. “Tirar” o mandaria para o lixo.',
        ],
        [
          'Tosí toda la noche y ___ dormí. Hoy bostezo en cada frase.',
          ['apenas', 'además', 'pronto'],
          '“Apenas dormí” é “mal dormi”. Os bocejos confirmam.',
        ],
        [
          'Con la ___ puedo estudiar música sin pagar el curso.',
          ['beca', 'cola', 'basura'],
          '“Beca” é bolsa de estudos.',
        ],
        [
          'Escribí mal la fecha. La ___ con la goma y la escribí otra vez.',
          ['borré', 'barrí', 'pegué'],
          '“Borrar” apaga; “barrer” varre.',
        ],
      ),
      listening(
        't8',
        [
          'Gladys procura uma coisa na cozinha.',
          [
            'La escoba está junto a la ventana.',
            'La escoba estaba junto a la ventana.',
            'La carpeta está junto a la ventana.',
          ],
          'A vassoura está ao lado da janela.',
          '*Escoba* varre; *carpeta* guarda papéis. E *estaba* já passou.',
        ],
        [
          'Saúl volta do treino.',
          ['Todavía me duele el cuello.', 'Ya no me duele el cuello.', 'Todavía me duele el codo.'],
          'A dor no pescoço continua.',
          '*Todavía* é ainda; *ya no*, não mais. E *codo* é cotovelo.',
        ],
        [
          'Aurelio telefona para longe.',
          ['Te extraño cuando llueve.', 'Te extrañaba cuando llovía.', 'Me extraña que llueva.'],
          'Nos dias de chuva, ele sente saudade.',
          '*Te extraño* é saudade; *me extraña*, espanto.',
        ],
      ),
      reflection(
        't8',
        'Que palavra deste tópico ainda vai enganar você? Invente uma frase que sirva de alarme.',
        'Cachorro: el cachorro de la gata…',
      ),
    ),
  ],
  questions: [
    {
      ask: 'Reescreva em espanhol o bilhete de segunda-feira, em três linhas, de um jeito que nenhuma brasileira se engane.',
      hint: 'Para que alguém não manche um desenho em vez de apagá-lo: “Borra el dibujo con la goma. No tiene que quedar nada”. Ponha uma vizinha que entregue o verbo, ou conte o que vem depois.',
      see: 't8-text',
    },
    {
      ask: 'Escolha um falso amigo da tabela e escreva em espanhol um diálogo de quatro falas. Cada pessoa entende uma coisa, e as duas têm razão.',
      hint: 'Com “vaso”, um garçom oferece “un vaso” e a cliente responde: “¡Qué amable! ¿Y las flores?”. Não deixe ninguém traduzir. A graça dura enquanto as duas conversas cabem nas mesmas palavras.',
      see: 't8-alarme',
    },
    {
      ask: 'Gladys vem a Assis Brasil no mês que vem. Que palavra portuguesa vai enganá-la? Conte a cena.',
      hint: 'Se lhe oferecessem um talher, ela talvez perguntasse onde está o carro: “taller” é oficina. Procure no caminho contrário: comece pela palavra espanhola e pense no que soa parecido aqui.',
      see: 't8-vassouras',
    },
    {
      ask: 'Pegue vinte palavras seguidas de um texto em espanhol deste livro. Quantas são amigas verdadeiras, quantas são falsas e quantas você não reconhece?',
      hint: 'Em “leche, azúcar, sal y huevos”, a conta seria de uma igual, duas ou três parecidas e uma que sobra. O que o resultado diria a quem tem medo de ler?',
      see: 't8-expediente',
    },
    {
      ask: 'Um tradutor transformou “El niño apenas comió” em “O menino só comeu”. Como alguém que não sabe espanhol poderia desconfiar?',
      hint: 'Se a frase fosse “Hay cola en el banco” e saísse “Há cola no banco”, a frase seguinte ajudaria: nela, as pessoas esperam. O que a mãe do menino diria logo depois?',
      see: 't8-obedecer',
    },
    {
      ask: 'O português também tem palavras de muitos empregos. Escolha uma e escreva três frases em que só a vizinha mostra o sentido.',
      hint: 'Com “manga”: a manga caiu do pé, a manga rasgou no cotovelo. Tampe a vizinha com o dedo. Se a frase continuar clara, ainda há outra pista nela.',
      see: 't8-expediente',
    },
    {
      ask: 'Faça um cartaz para a porta da sala: uma palavra perigosa, um desenho e a frase em que ela engana.',
      hint: 'Com “exquisito”, daria para desenhar um cozinheiro ofendido por um elogio. Mostre o momento do engano, e não a tradução. Essa pode ficar atrás da porta.',
      see: 't8-alarme',
    },
  ],
  quiz: {
    id: 'quiz-t8',
    label: 'Falsos amigos',
    key: 'EBDACDBCEA',
    questions: [
      {
        text: [
          'Busqué toda la mañana y por fin encontré un sitio. Tenía sombra, una ventana que daba al río y hasta gallinas. Me guardé la llave de casa en el bolsillo. Lo único malo es que quedaba encima de mi abuelo. Me senté despacio, y él siguió roncando.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Que palavra mostra que esse “sitio” não é uma chácara?',
        right: ['abuelo', 'Em cima de um avô cabe um neto. Era um lugar para se sentar.'],
        wrong: [
          ['sombra', 'Chácaras também a têm. A palavra até ajuda o engano.'],
          ['ventana', 'Uma casa no campo pode ter janela para o rio.'],
          ['gallinas', 'É a que mais lembra uma chácara. Elas só andavam por ali.'],
          ['llave', 'Poderia ser a do portão, se ele não dissesse de onde é.'],
        ],
      },
      {
        text: [
          'Cuando llegué, Saúl ya había pegado las fotos, borrado la pizarra y tirado las flores secas. Los dibujos estaban en la carpeta roja. En la pared quedaba el mapa. Lo quitó con cuidado, se lo puso sobre la cabeza y salió, porque llovía.',
          source('Relato escrito para este livro.'),
        ],
        q: 'O que Saúl fez com o mapa?',
        right: ['tirou da parede', '“Quitar” é tirar. Depois ele virou guarda-chuva.'],
        wrong: [
          ['jogou no lixo', 'É o que ele fez com as flores: “tirado”.'],
          ['colou no lugar', 'Coladas foram as fotos: “pegado”.'],
          ['apagou com cuidado', 'Quem foi apagada é a lousa: “borrado”.'],
          ['guardou na pasta', 'Na “carpeta” estavam os desenhos.'],
        ],
      },
      {
        q: 'Complete: “Se rompió la taza de la abuela, pero no falta ni un trozo. La voy a ___, y el lunes tomará ahí su café”.',
        right: ['pegar', 'É colar. Segunda-feira, a xícara volta ao serviço.'],
        wrong: [
          ['tirar', 'Jogada fora, ela não receberia café nenhum.'],
          ['quitar', 'É tirar de um lugar, e isso não junta os pedaços.'],
          ['borrar', 'É apagar. Serve para um erro no papel.'],
          ['barrer', 'É varrer, o que se faz com cacos sem esperança.'],
        ],
      },
      {
        text: [
          'El gato de Gladys apenas come y apenas juega. El ratón de la cocina ya lo usa de almohada. La abuela, que tiene el sueño ligero, se levanta de noche a escuchar si el gato respira. Respira. Todavía no ha visto la luna.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Como é a vida desse gato?',
        right: ['só dorme', 'Não come, não brinca e serve de travesseiro.'],
        wrong: [
          ['só come', 'É o que parece dizer “apenas come”. Em espanhol, ele quase não come.'],
          ['só brinca', '“Apenas juega”: quase não brinca.'],
          ['só caça', 'O rato se deita nele.'],
          ['dorme pouco', 'De sono leve é a avó.'],
        ],
      },
      {
        text: [
          'En la foto del equipo, el rubio es Saúl. El pelado es el entrenador, que también es peluquero. El zurdo levanta la copa con la izquierda, claro. El sordo le lee los labios al árbitro y se ríe. A Aurelio lo encuentras enseguida: su pelo tiene el color de las [[zanahorias|cenouras]].',
          source('Legenda escrita para este livro.'),
        ],
        q: 'Na foto, Aurelio é',
        right: ['ruivo', 'A cenoura conta. Em espanhol, ele é “pelirrojo”.'],
        wrong: [
          ['loiro', '“Rubio” lembra ruivo e é loiro. Mas esse é Saúl.'],
          ['careca', 'É o treinador: “pelado”, no Paraguai.'],
          ['canhoto', 'É quem segura a taça: “zurdo”.'],
          ['surdo', 'É quem lê os lábios do juiz: “sordo”.'],
        ],
      },
      {
        text: [
          'Pasé enero en Assis Brasil. El primer día, la madre de Adalcinda me pidió en portugués una cosa para peinar al perro. Yo oí una palabra de mi casa y volví con un palo más alto que yo. El perro metió la cola entre las patas y se escondió detrás de la basura. Solo se le veía el cuello.',
          source('Relato de Saúl, escrito para este livro.'),
        ],
        q: 'Que palavra do espanhol Saúl pensou ter ouvido?',
        right: ['escoba', 'Pediram uma escova. Ele trouxe uma vassoura, com cabo e tudo.'],
        wrong: [
          ['cola', 'O rabo é do cachorro, e já estava lá.'],
          ['basura', 'Soa como “vassoura”, mas essa palavra ninguém disse. E lixo não tem cabo.'],
          ['cuello', 'Pescoço não se vai buscar. É só o que ficou à vista.'],
          ['carpeta', 'Ela soa como “carpete”, e com isso não se penteia ninguém.'],
        ],
      },
      {
        text: [
          'Alumnos: el año pasado tuvimos una beca para la capital, un logro del equipo de ajedrez y un suceso en el aula 3, con abejas. Este mes toca un reto: cinco recreos sin pantallas. La directora ya lo probó y llegó hasta el martes.',
          source('Aviso de uma escola de Arequipa, no Peru, escrito para este livro.'),
        ],
        q: 'O que a escola propõe este mês?',
        right: ['um desafio', '“Reto” é desafio. A diretora aguentou dois dias.'],
        wrong: [
          ['uma bolsa de estudos', 'Foi a “beca”, no ano passado.'],
          ['um torneio de xadrez', '“Logro” é conquista: a equipe já voltou com a sua.'],
          ['uma festa na sala 3', '“Suceso” é acontecimento, e as abelhas não foram convidadas.'],
          ['uma aula no recreio', '“Aula” é a sala. No recreio só faltarão as telas.'],
        ],
      },
      {
        q: 'Em qual destas frases “cola” quer dizer fila?',
        right: [
          'La cola daba la vuelta a la esquina.',
          'Muita gente esperava, e a fila dobrou a rua.',
        ],
        wrong: [
          ['La cola se secó antes de pegar el sello.', 'É a cola de papel, amiga verdadeira.'],
          ['La cola del lagarto vuelve a crecer.', 'É o rabo.'],
          ['La cola con hielo me quita el sueño.', 'É a bebida.'],
          ['La cola del avión es de otro color.', 'É a cauda.'],
        ],
      },
      {
        text: [
          'Saúl vino con tos y con un dibujo. Lo pegamos en la puerta. Pegó un grito, porque estaba al revés, y le pegó a la mesa con el codo. Su bufanda verde no pega con nada, pero abriga. Me la prestó. Hoy escribo desde la cama, con fiebre: también me pegó lo otro.',
          source('Relato escrito para este livro.'),
        ],
        q: 'Na última frase, “pegar” quer dizer',
        right: ['contagiar', '“Lo otro” é a tosse. A vizinha que entrega o verbo é a febre.'],
        wrong: [
          ['colar', 'É o que fizeram com o desenho.'],
          ['bater', 'Bater foi com o cotovelo, na mesa.'],
          ['combinar', 'É o que o cachecol verde não faz.'],
          ['soltar', 'Solta-se um grito: “pegó un grito”.'],
        ],
      },
      {
        text: [
          'Adalcinda: te extraño en el desayuno. Mi vecino vio tu carta y me preguntó de qué barrio de Encarnación eras. ¡No encontró ni un error! Yo, que te enseñé qué es «tirar», la leí después en la cola del banco, en la panadería y en el colectivo. No te extrañe si un día te saluda un chofer.',
          source('Carta de Gladys, escrita para este livro.'),
        ],
        q: 'Ao ler a carta para os outros, Gladys mostra',
        right: ['orgulho', 'A aluna escreve sem erros, e a cidade inteira precisa saber.'],
        wrong: [
          ['saudade', 'Ela a sente no café da manhã: “te extraño”. No banco, o motivo é outro.'],
          ['estranheza', '“No te extrañe” é “não estranhe”, e vale para Adalcinda.'],
          ['ciúme', 'O vizinho se interessou pela carta, e ela gostou disso.'],
          ['preocupação', 'Um erro preocuparia a professora. Não havia nenhum.'],
        ],
      },
    ],
  },
});
