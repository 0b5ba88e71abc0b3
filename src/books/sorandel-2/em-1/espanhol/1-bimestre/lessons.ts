/*
 * Builds the ten lessons of the unit as exported constants. lessonsWith is called once with the
 * headings of two activities and gives back a function, and every lesson is then a call to that
 * function with an id, a title, five rounds and six word pairs. A round holds a Spanish sentence,
 * its Portuguese translation, a string of extra words and one or two explanations. The calls run
 * when the module loads and share nothing but those headings, so editing one lesson leaves the
 * others alone.
 */
import { explain, lessonsWith, round } from '../lesson.ts';

/**
 * The subtitle promises “5 rodadas” in plain text, and nothing here derives that number from the
 * data. It holds because every lesson below passes exactly five rounds; adding or dropping one in
 * a single lesson means rewording a heading that all ten share. The constant has to stay above the
 * lessons, since they call it during loading and a const can't be read before its own line has
 * run.
 */
const lesson = lessonsWith({
  builder: {
    title: 'Laboratório Bilíngue',
    subtitle: 'Monte a tradução correta em 5 rodadas e confira a explicação logo depois.',
    summaryTitle: 'Rodadas concluídas',
  },
  memory: {
    title: 'Memória Rápida',
    subtitle: 'Encontre a palavra em espanhol e a tradução em português.',
  },
});

export const aula1 = lesson(
  'aula1',
  'Saudações e Apresentações',
  [
    round(
      'Hola, me llamo Camila.',
      'Olá, me chamo Camila.',
      'nome ligo se',
      explain(
        'Hola',
        'O “h” não tem som',
        'O “h” espanhol é mudo: “hola” se lê “ola”, com força no “o”.',
        'Hola, Diego.',
        'Hoy es lunes.',
      ),
      explain(
        'me llamo',
        'Dizer o próprio nome',
        '“Me llamo” é me chamo; sem o “me”, “llamo” é eu chamo ou eu ligo.',
        'Me llamo Rosa.',
        'Llamo a mi madre.',
      ),
    ),
    round(
      'Buenos días, profesora.',
      'Bom dia, professora.',
      'dias boa tarde',
      explain(
        'Buenos días',
        'Cumprimento no plural',
        'Nós desejamos um bom dia; o espanhol costuma desejar vários: “buenos días”, “buenas tardes”, “buenas noches”.',
        'Buenas tardes, Marta.',
        'Buenas noches, abuela.',
      ),
    ),
    round(
      '¿De dónde eres?',
      'De onde você é?',
      'aonde quem está',
      explain(
        'eres',
        'O “tú” escondido',
        '“Eres” é o verbo “ser” com “tú”, que quase sempre fica de fora porque o verbo já mostra com quem se fala.',
        'Eres muy simpática.',
        '¿Tú eres Daniel?',
      ),
    ),
    round(
      'Soy brasileño y tengo quince años.',
      'Sou brasileiro e tenho quinze anos.',
      'estou cinquenta ano',
      explain(
        'brasileño',
        'O som do “ñ”',
        'O “ñ” soa como o nosso “nh”, e a nacionalidade se escreve com letra minúscula.',
        'Soy brasileña.',
        'Mi vecino es panameño.',
      ),
      explain(
        'tengo',
        'Idade se tem',
        'Como em português, a idade se diz com o verbo ter: “eu tenho” é “yo tengo”.',
        'Tengo dieciséis años.',
        '¿Cuántos años tienes?',
      ),
    ),
    round(
      'Mucho gusto, soy tu nuevo vecino.',
      'Muito prazer, sou seu novo vizinho.',
      'gosto nove minha',
      explain(
        'Mucho gusto',
        'Prazer em conhecer',
        '“Gusto” também é gosto, mas “mucho gusto” é o que se diz a quem acabamos de conhecer.',
        'Mucho gusto, Elena.',
        'El gusto es mío.',
      ),
    ),
  ],
  {
    'hasta luego': 'até logo',
    'buenas noches': 'boa noite',
    gracias: 'obrigado',
    '¿qué tal?': 'tudo bem?',
    apellido: 'sobrenome',
    adiós: 'tchau',
  },
);

/**
 * Several traps here are what a literal reading would give. “La hache es muda” becomes “o agá é
 * mudo”, so “a” and “muda” are the Spanish genders carried over, and “acha” merely looks like
 * “hache”. “Apelido” tempts whoever reads “apellido” by its looks, and “mais” sits one letter from
 * “mas”, the right word for “pero”. The last translation, “Com bê ou com vê?”, uses “com” twice,
 * once with a capital, so both copies are needed to build it.
 */
export const aula2 = lesson(
  'aula2',
  'Abecedario y Fonética',
  [
    round(
      '¿Cómo se escribe tu apellido?',
      'Como se escreve seu sobrenome?',
      'apelido lê sua',
      explain(
        'apellido',
        'Falso amigo',
        '“Apellido” é o sobrenome; o nosso apelido, em espanhol, é “apodo”.',
        'Mi apellido es Lima.',
        'Su apodo es Pipo.',
      ),
    ),
    round(
      'En español, la hache es muda.',
      'Em espanhol, o agá é mudo.',
      'a acha muda',
      explain(
        'la hache',
        'As letras são femininas',
        'Em português dizemos “o agá” e “o eme”; em espanhol as letras são femininas: “la hache”, “la eme”.',
        'La a es una vocal.',
        'La zeta es la última letra.',
      ),
    ),
    round(
      'La araña está en el baño.',
      'A aranha está no banheiro.',
      'bairro é arranha',
      explain(
        'baño',
        'Banho e banheiro',
        '“Baño” soa quase como o nosso “banho”, mas pode ser tanto o banho quanto o banheiro.',
        '¿Dónde está el baño?',
        'El baño está limpio.',
      ),
    ),
    round(
      'El perro duerme, pero el gato no.',
      'O cachorro dorme, mas o gato não.',
      'mais para carro',
      explain(
        'perro',
        'Um “r” ou dois',
        'Com o “rr” bem vibrado, “perro” é cachorro; com um “r” só, “pero” é mas.',
        'Mi perro corre en la playa.',
        'El carro es caro.',
      ),
    ),
    round(
      '¿Con be o con uve?',
      'Com bê ou com vê?',
      'o e sem',
      explain(
        'uve',
        'Duas letras, um som',
        'Em espanhol o “b” e o “v” têm o mesmo som, e por isso é comum perguntar com qual das duas se escreve.',
        'Vaca se escribe con uve.',
        'Barco se escribe con be.',
      ),
    ),
  ],
  {
    deletrear: 'soletrar',
    tilde: 'acento',
    sonido: 'som',
    vocal: 'vogal',
    coma: 'vírgula',
    lengua: 'língua',
  },
);

/**
 * The number traps are neighbours in sound or spelling, so check the arithmetic when changing one.
 * “Treinta y dos” is 32, and its extras “treze” and “doze” are 13 and 12; “trece” is 13, and its
 * extras “três” and “trinta” are 3 and 30. The spelling note leaves 30 out of both ranges because
 * “treinta” has no unit to join: 22 is the single word “veintidós”, 32 takes three words. “Julho”
 * is likewise set against “junho”. “Jueves” is in the date sentence and again among the word
 * pairs, with the same translation.
 */
export const aula3 = lesson(
  'aula3',
  'Números y Fechas',
  [
    round(
      'Mi cumpleaños es en julio.',
      'Meu aniversário é em julho.',
      'junho são meus',
      explain(
        'cumpleaños',
        'Um só, com “s” no fim',
        '“Cumpleaños” tem a mesma forma no singular e no plural: “el cumpleaños”, “los cumpleaños”.',
        'Hoy es mi cumpleaños.',
        '¡Feliz cumpleaños!',
      ),
    ),
    round(
      'En mi clase somos treinta y dos.',
      'Na minha turma somos trinta e dois.',
      'treze doze sou',
      explain(
        'treinta y dos',
        'Junto ou separado',
        'Até 29 o número se escreve em uma palavra só, como “veintidós”; a partir de 31, em três: “treinta y dos”.',
        'Tengo veintidós fotos.',
        'Mi tío tiene cuarenta y tres años.',
      ),
    ),
    round(
      '¿Qué día es el partido?',
      'Que dia é o jogo?',
      'partido joga hora',
      explain(
        'partido',
        'Jogo de futebol',
        '“Partido” é o jogo entre dois times; o jogo de cartas ou de celular é “juego”.',
        'El partido es a las cuatro.',
        'Es un juego de cartas.',
      ),
    ),
    round(
      'El lunes no hay clase.',
      'Na segunda-feira não há aula.',
      'aí lua classe',
      explain(
        'El lunes',
        'Dias sem “feira”',
        'Os dias da semana não levam “feira”, e para dizer “na segunda” basta o artigo: “el lunes”.',
        'El martes tengo un examen.',
        'El viernes hay fiesta.',
      ),
    ),
    round(
      'Hoy es jueves, trece de marzo.',
      'Hoje é quinta-feira, treze de março.',
      'três trinta terça',
      explain(
        'trece de marzo',
        'Dia, “de” e mês',
        'A data segue a mesma ordem do português, e o nome do mês também se escreve com letra minúscula.',
        'Hoy es dos de abril.',
        'Mi cumpleaños es el nueve de enero.',
      ),
    ),
  ],
  {
    miércoles: 'quarta-feira',
    jueves: 'quinta-feira',
    enero: 'janeiro',
    fecha: 'data',
    ayer: 'ontem',
    cien: 'cem',
  },
);

/**
 * The rounds lean on their order. The first sets “es” beside “está” in one sentence and so carries
 * two notes; the second gives place to “estar”; the third then takes events back to “ser”, which
 * would look like a contradiction if it came earlier. The traps follow the same split: “é” is an
 * extra where “está” is right, and “está” is an extra where “é” is right. In “La fiesta es en mi
 * casa.” the letters “es” turn up first inside “fiesta”, so the term means the whole word and not
 * the first match of its letters.
 */
export const aula4 = lesson(
  'aula4',
  'Ser y Estar',
  [
    round(
      'Lola es alegre, pero hoy está triste.',
      'Lola é alegre, mas hoje está triste.',
      'mais perto ontem',
      explain(
        'es',
        'Como a pessoa é',
        '“Ser” diz o jeito de alguém, aquilo que a pessoa costuma ser.',
        'Mi abuelo es gracioso.',
        'Ustedes son puntuales.',
      ),
      explain(
        'está',
        'Como a pessoa está',
        '“Estar” diz como alguém se sente agora, e amanhã pode ser diferente.',
        'Estoy cansada.',
        '¿Estás nervioso?',
      ),
    ),
    round(
      '¿Dónde está mi celular?',
      'Onde está meu celular?',
      'é quando minha',
      explain(
        'está',
        'Lugar pede “estar”',
        'Para dizer onde fica uma coisa, uma pessoa ou uma cidade, o espanhol usa “estar”.',
        'La farmacia está en la esquina.',
        'Quito está en Ecuador.',
      ),
    ),
    round(
      'La fiesta es en mi casa.',
      'A festa é na minha casa.',
      'está meu sesta',
      explain(
        'es',
        'Festa não “está”',
        'Festa, jogo e reunião acontecem em um lugar, e para isso o espanhol usa “ser”, não “estar”.',
        'El partido es en la escuela.',
        'La reunión es en la biblioteca.',
      ),
    ),
    round(
      'La sopa está muy rica.',
      'A sopa está muito gostosa.',
      'rica é muita',
      explain(
        'rica',
        'Comida rica',
        'Quando se fala de comida, “rico” quer dizer gostoso, e não que ela custou caro.',
        'El pan está muy rico.',
        '¡Qué rica está la sopa!',
      ),
    ),
    round(
      'Estamos listos para el examen.',
      'Estamos prontos para a prova.',
      'espertos listrados por',
      explain(
        'listos',
        'Pronto ou esperto',
        '“Estar listo” é estar pronto; “ser listo” é ser esperto.',
        'La cena está lista.',
        'Mi prima es muy lista.',
      ),
    ),
  ],
  {
    enojado: 'bravo',
    enfermo: 'doente',
    aburrido: 'entediado',
    abierto: 'aberto',
    cerca: 'perto',
    lejos: 'longe',
  },
);

/**
 * “Largo” plays three parts that must agree. In the second round it is the Spanish word for
 * “comprido” and also one of the Portuguese extras, and among the word pairs it is the right
 * translation of “ancho”. “Pastel” and “esquisito” work the same way: they copy the look of the
 * Spanish sentence and miss its meaning, since the answer is “bolo” and “delicioso”. In the last
 * round “bem”, “boa” and “jogo” each miss by one step: an adverb, a feminine form, and the game in
 * place of the player.
 */
export const aula5 = lesson(
  'aula5',
  'Adjetivos',
  [
    round(
      'Mi gato es gordo y perezoso.',
      'Meu gato é gordo e preguiçoso.',
      'precioso gorda são',
      explain(
        'perezoso',
        'O bicho e o jeito',
        '“Perezoso” é preguiçoso e é também o nome do bicho-preguiça.',
        'Mi hermano es perezoso.',
        'El perezoso vive en los árboles.',
      ),
    ),
    round(
      'Mi pelo es largo y rizado.',
      'Meu cabelo é comprido e cacheado.',
      'largo pelo riscado',
      explain(
        'largo',
        'Falso amigo',
        '“Largo” é comprido; o nosso largo, em espanhol, é “ancho”.',
        'Es un viaje largo.',
        'El río es muy ancho.',
      ),
    ),
    round(
      'El pastel de mi tía es exquisito.',
      'O bolo da minha tia é delicioso.',
      'pastel esquisito meu',
      explain(
        'exquisito',
        'É um elogio',
        '“Exquisito” quer dizer delicioso; o nosso esquisito, em espanhol, é “raro”.',
        'Este queso es exquisito.',
        '¡Qué ruido tan raro!',
      ),
    ),
    round(
      'Mis primas son muy simpáticas.',
      'Minhas primas são muito simpáticas.',
      'muitas meus simpáticos',
      explain(
        'muy',
        '“Muy” ou “mucho”',
        '“Muy” não muda e vem antes de adjetivos; antes de substantivos se usa “mucho”, que varia.',
        'Son muy altas.',
        'Tengo muchas primas.',
      ),
    ),
    round(
      'Lucas es un buen jugador.',
      'Lucas é um bom jogador.',
      'bem boa jogo',
      explain(
        'buen',
        '“Bueno” encurta',
        'Antes de um substantivo masculino no singular, “bueno” vira “buen” e “malo” vira “mal”.',
        'Es un buen libro.',
        'Hoy hace mal tiempo.',
      ),
    ),
  ],
  {
    flaco: 'magro',
    guapo: 'bonito',
    rubio: 'loiro',
    ancho: 'largo',
    sucio: 'sujo',
    ruidoso: 'barulhento',
  },
);

/**
 * The word pairs keep the article on both sides because the article is the thing being taught:
 * three nouns are masculine in Spanish and feminine in Portuguese (“el viaje”, “a viagem”), and
 * three go the other way (“la miel”, “o mel”). Strip the articles and the change of gender
 * disappears. A key with a space needs its quotes. In the rounds the extras are often just the
 * other article, such as “o” against “A água está fria.”, so a translation reworded with a
 * different article may suddenly contain one of its own traps.
 */
export const aula6 = lesson(
  'aula6',
  'Artículos',
  [
    round(
      'El agua está fría.',
      'A água está fria.',
      'o frio é',
      explain(
        'El agua',
        '“El” antes de feminino',
        '“Agua” é feminina, mas leva “el” no singular porque começa com “a” forte; no plural volta o “las”.',
        'El agua está limpia.',
        'Las aguas del río están frías.',
      ),
    ),
    round(
      'Vamos al río con los primos.',
      'Vamos ao rio com os primos.',
      'à aos riso',
      explain(
        'al',
        'Só duas contrações',
        'O artigo só se junta em dois casos: “a” com “el” dá “al”, e “de” com “el” dá “del”.',
        'Voy al mercado.',
        'Es la llave del carro.',
      ),
    ),
    round(
      'Lo mejor es el recreo.',
      'O melhor é o recreio.',
      'maior mulher a',
      explain(
        'Lo',
        '“Lo” não é “el”',
        '“Lo” nunca acompanha um substantivo: ele vem antes do adjetivo e fala de uma ideia, como em “lo mejor”.',
        'Lo importante es participar.',
        'Lo difícil es empezar.',
      ),
    ),
    round(
      'La leche está en la mesa.',
      'O leite está na mesa.',
      'a no leito',
      explain(
        'La leche',
        'Palavras que mudam de gênero',
        'Algumas palavras trocam de gênero de uma língua para a outra: “la leche” é o leite, e “el viaje” é a viagem.',
        'La sal está aquí.',
        'El viaje es largo.',
      ),
    ),
    round(
      '¿Quieres un jugo o una fruta?',
      'Quer um suco ou uma fruta?',
      'o jogo e',
      explain(
        'un jugo',
        'Suco não é jogo',
        '“Un jugo” é um suco; com “e” no meio, “un juego” é um jogo.',
        'Quiero un jugo de mango.',
        'Es un juego nuevo.',
      ),
    ),
  ],
  {
    'el viaje': 'a viagem',
    'el color': 'a cor',
    'el árbol': 'a árvore',
    'la nariz': 'o nariz',
    'la sangre': 'o sangue',
    'la miel': 'o mel',
  },
);

/**
 * Four rounds take one ending each: “-a”, “-amos”, “-as” and “-an”. The fourth uses a first
 * person, “saco”, but spends its note on meaning, because “sacar” and “tirar” swap roles between
 * the languages; the “-o” ending is left for the first round of the next lesson. Every round has
 * among its extras the right verb in the wrong person, such as “cozinho” for “cozinha” or “espera”
 * for “esperam”. Changing the subject of a sentence therefore means choosing a new trap as well.
 */
export const aula7 = lesson(
  'aula7',
  'Verbos -AR',
  [
    round(
      'Mi abuela cocina muy bien.',
      'Minha avó cozinha muito bem.',
      'cozinho boa muita',
      explain(
        'cocina',
        '“-a” para ele e ela',
        'Com “él”, “ella” e “usted”, os verbos em “-ar” terminam em “-a”.',
        'Ella canta en el coro.',
        '¿Usted trabaja aquí?',
      ),
    ),
    round(
      'Buscamos un lugar para bailar.',
      'Procuramos um lugar para dançar.',
      'procuro alugar por',
      explain(
        'Buscamos',
        '“-amos” para nós',
        'Com “nosotros”, os verbos em “-ar” terminam em “-amos”, igual ao português.',
        'Hablamos español en clase.',
        'Caminamos hasta el puente.',
      ),
    ),
    round(
      '¿Escuchas música en el autobús?',
      'Você escuta música no ônibus?',
      'escuto escuro na',
      explain(
        'Escuchas',
        '“-as” para “tú”',
        'O “-as” no fim do verbo já mostra que se fala com “tú”, e o pronome pode ficar de fora.',
        '¿Estudias por la noche?',
        'Bailas muy bien.',
      ),
    ),
    round(
      'Siempre saco fotos del río.',
      'Sempre tiro fotos do rio.',
      'saco tira no',
      explain(
        'saco',
        'Troca de papéis',
        '“Sacar” é tirar uma foto ou uma nota; “tirar”, em espanhol, é lançar ou jogar fora.',
        'Saco buenas notas.',
        'Tiramos el papel a la basura.',
      ),
    ),
    round(
      'Los chicos esperan el barco.',
      'Os meninos esperam o barco.',
      'espera a barro',
      explain(
        'esperan',
        '“-an” para eles e vocês',
        'Com “ellos” e “ustedes”, o verbo termina em “-an”, e não em “-am” como em português.',
        'Mis tíos viajan mañana.',
        'Ustedes llegan temprano.',
      ),
    ),
  ],
  {
    llegar: 'chegar',
    olvidar: 'esquecer',
    contestar: 'responder',
    mirar: 'olhar',
    borrar: 'apagar',
    empezar: 'começar',
  },
);

/**
 * This lesson builds on the one before: its first note compares “-o” with the verbs in “-ar”. The
 * two groups share “-o”, “-es” and “-en”, so those notes treat them together, and only the
 * “nosotros” round separates them, with “comemos” against “vivimos”. The third round steps aside
 * for vocabulary, “pescado” on the plate and “pez” in the water. Traps mix the verb in another
 * person (“lê”, “moro”, “vendo”, “abro”, “deve”) with lookalikes such as “pecado” for “pescado”
 * and “cerca”, which is a fence in Portuguese and near in Spanish.
 */
export const aula8 = lesson(
  'aula8',
  'Verbos -ER e -IR',
  [
    round(
      'Leo los mensajes después de clase.',
      'Leio as mensagens depois da aula.',
      'os depressa lê',
      explain(
        'Leo',
        '“-o” para eu',
        'Com “yo”, os verbos em “-er” e em “-ir” terminam em “-o”, como os verbos em “-ar”.',
        'Como con mi familia.',
        'Vivo cerca del río.',
      ),
    ),
    round(
      '¿Vives cerca de la escuela?',
      'Você mora perto da escola?',
      'cerca moro escolha',
      explain(
        'Vives',
        '“-es” para “tú”',
        'Com “tú”, os verbos em “-er” e em “-ir” terminam em “-es”.',
        '¿Comes en la escuela?',
        'Escribes muy bien.',
      ),
    ),
    round(
      'Mi padre vende pescado en el mercado.',
      'Meu pai vende peixe no mercado.',
      'vendo pecado na',
      explain(
        'pescado',
        'Peixe no rio ou no prato',
        '“Pescado” é o peixe que já foi pescado e vai para a panela; vivo, dentro da água, ele é “pez”.',
        'Hoy comemos pescado.',
        'El pez vive en el río.',
      ),
    ),
    round(
      'Abrimos la ventana porque hace calor.',
      'Abrimos a janela porque faz calor.',
      'ventania abro faço',
      explain(
        'Abrimos',
        'Aqui os grupos se separam',
        'Com “nosotros”, os verbos em “-er” terminam em “-emos” e os verbos em “-ir”, em “-imos”.',
        'Comemos a las doce.',
        'Vivimos en un pueblo pequeño.',
      ),
    ),
    round(
      'Los alumnos deben traer el cuaderno.',
      'Os alunos devem trazer o caderno.',
      'trair deve atrás',
      explain(
        'deben',
        '“-en” para eles e vocês',
        'Com “ellos” e “ustedes”, os verbos em “-er” e em “-ir” terminam em “-en”.',
        'Mis primos viven en Perú.',
        'Ustedes aprenden rápido.',
      ),
    ),
  ],
  {
    romper: 'quebrar',
    escoger: 'escolher',
    creer: 'acreditar',
    barrer: 'varrer',
    compartir: 'compartilhar',
    recibir: 'receber',
  },
);

/**
 * Some traps differ from the answer by very little: “avó” against “avô”, “sua” and “seus” against
 * “suas”. Anything that compares these words has to keep accents and endings, or grandmother would
 * pass for grandfather. The accent matters on the Spanish side too, since “tu” and “tú” are the
 * subject of the third note. There “tu” becomes “seu”, in line with the earlier lessons, where the
 * “tú” forms are translated with “você”; a “teu” here would break that habit. “Padres” is an extra
 * because in Portuguese it means priests.
 */
export const aula9 = lesson(
  'aula9',
  'Familia y Posesivos',
  [
    round(
      'Nuestro abuelo cuenta buenos chistes.',
      'Nosso avô conta boas piadas.',
      'avó bons contos',
      explain(
        'Nuestro',
        'Nosso, nossa, nossos, nossas',
        '“Nuestro” muda como em português: “nuestro abuelo”, “nuestra abuela”, “nuestros primos”, “nuestras primas”.',
        'Nuestra casa es azul.',
        'Nuestros vecinos son de Bolivia.',
      ),
    ),
    round(
      'Mis padres trabajan en el hospital.',
      'Meus pais trabalham no hospital.',
      'padres pai minhas',
      explain(
        'padres',
        'O pai e a mãe',
        '“Mis padres” são meu pai e minha mãe; o padre da igreja é “el cura”.',
        'Sus padres son jóvenes.',
        'El cura llega a las ocho.',
      ),
    ),
    round(
      '¿Tu tío tiene una canoa?',
      'Seu tio tem uma canoa?',
      'tia tenho um',
      explain(
        'Tu',
        'Com ou sem acento',
        'Sem acento, “tu” é seu ou sua; com acento, “tú” é você.',
        'Tu voz es linda.',
        'Tú cantas bien.',
      ),
    ),
    round(
      'El novio de mi prima juega al ajedrez.',
      'O namorado da minha prima joga xadrez.',
      'novo primo brinca',
      explain(
        'novio',
        'Namorado e noivo',
        '“Novio” e “novia” são namorado e namorada; no dia do casamento, “los novios” são os noivos.',
        'Mi hermano tiene novia.',
        'Los novios están en la iglesia.',
      ),
    ),
    round(
      'Mi tía busca sus llaves.',
      'Minha tia procura suas chaves.',
      'seus sua procuro',
      explain(
        'sus',
        '“Su” e “sus”',
        'Os dois servem para masculino e feminino: “su” acompanha uma coisa só, e “sus”, mais de uma.',
        'Pedro vive con su hermana.',
        'Laura llama a sus primos.',
      ),
    ),
  ],
  {
    hijo: 'filho',
    hermana: 'irmã',
    nieto: 'neto',
    suegra: 'sogra',
    yerno: 'genro',
    gemelos: 'gêmeos',
  },
);

/**
 * The extra “se” in the second round is the whole point of its note: Spanish says “se cepilla los
 * dientes”, while the Portuguese sentence has no pronoun. The word pairs show both outcomes, since
 * “despertarse” loses its pronoun in “acordar” and “acostarse” keeps it in “deitar-se”. “¿A qué
 * hora?” is singular and its translation “A que horas” is plural, so the two sentences don't match
 * word for word. “Después del” relies on the contraction of “de” and “el” taught with the
 * articles. “Cena” is a trap because “ceno” means “janto”.
 */
export const aula10 = lesson(
  'aula10',
  'Rutina Diaria',
  [
    round(
      'Me levanto a las seis y media.',
      'Eu me levanto às seis e meia.',
      'lavo média meio',
      explain(
        'Me levanto',
        'Começar com “me”',
        'Muitos verbos da rotina levam “me” quando se fala de si: “me levanto”, “me ducho”, “me acuesto”.',
        'Me ducho con agua fría.',
        'Me acuesto a las diez.',
      ),
    ),
    round(
      'Mi hermano se cepilla los dientes.',
      'Meu irmão escova os dentes.',
      'se escovo dedos',
      explain(
        'se cepilla',
        'Um “se” a mais',
        'Em espanhol cada um “se cepilla los dientes”, com “se”; em português dizemos só “escova os dentes”.',
        'Me cepillo los dientes.',
        'Ana se lava las manos.',
      ),
    ),
    round(
      '¿A qué hora empieza la clase?',
      'A que horas começa a aula?',
      'o começo acaba',
      explain(
        'A qué hora',
        'Pergunta no singular',
        'A pergunta fica sempre no singular, “¿a qué hora?”, mas a resposta pode vir no plural: “a las siete”.',
        '¿A qué hora sales?',
        'Salgo a las doce.',
      ),
    ),
    round(
      'Después del almuerzo lavo los platos.',
      'Depois do almoço lavo a louça.',
      'levo lava prato',
      explain(
        'Después del',
        'Antes e depois',
        '“Después de” com “el” dá “después del”; o contrário é “antes de”.',
        'Después de clase juego al fútbol.',
        'Antes de la cena hago la tarea.',
      ),
    ),
    round(
      'Por la noche ceno con mi familia.',
      'À noite janto com minha família.',
      'cena tarde meu',
      explain(
        'Por la noche',
        'As partes do dia',
        'Para dizer de manhã, à tarde e à noite, use “por la mañana”, “por la tarde” e “por la noche”.',
        'Por la mañana voy a la escuela.',
        'Por la tarde ayudo a mi tío.',
      ),
    ),
  ],
  {
    despertarse: 'acordar',
    desayuno: 'café da manhã',
    cenar: 'jantar',
    acostarse: 'deitar-se',
    temprano: 'cedo',
    tarea: 'dever de casa',
  },
);
