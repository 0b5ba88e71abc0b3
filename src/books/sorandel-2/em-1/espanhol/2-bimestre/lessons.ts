/*
 * Holds the translation and vocabulary practice for the ten lessons of the bimester. The titles
 * shared by all of them are fixed once, and the function that comes back is called for each lesson
 * with an id, a title, its rounds and its word pairs. A round joins a Spanish sentence, its
 * Portuguese translation, three extra words and an explanation of one point in the sentence.
 * Everything is built when the module loads, with no state that changes later, so upkeep is mostly
 * a matter of keeping the texts in agreement with each other.
 */
import { explain, lessonsWith, round } from '../lesson.ts';

/**
 * These texts are shared, so an edit here shows in all ten lessons. The builder subtitle promises
 * “Cinco rodadas” as plain text: nothing here counts the rounds, so a lesson with four or six
 * would make the sentence false. The memory subtitle fixes the direction of the pairs as well,
 * with the Spanish term as the key and the Portuguese meaning as the value. This constant must
 * stay above the lessons, which call it while the module is loading.
 */
const lesson = lessonsWith({
  builder: {
    title: 'Desafio de Tradução',
    subtitle: 'Cinco rodadas para praticar ordem das palavras, tradução e sentido.',
    summaryTitle: 'Tema concluído',
  },
  memory: {
    title: 'Memória de Vocabulário',
    subtitle: 'Encontre o termo em espanhol e o sentido em português.',
  },
});

/**
 * The first round shows the pattern. The third text holds three words, separated by spaces, that
 * do not belong in the translation: “saúde” resembles “saludan”, “despedem” is the opposite
 * gesture, “abraço” is another greeting. The explanation opens with a piece copied from the
 * Spanish sentence, here “se saludan”, then a short heading, the reason, and two Spanish examples.
 * Keep that piece identical, capitals and accents included, when the sentence is edited: “Usted”
 * has its capital because it opens the question.
 */
export const c01 = lesson(
  'c01',
  'Impacto Cultural na Comunicação',
  [
    round(
      'En Argentina los amigos se saludan con un beso.',
      'Na Argentina os amigos se cumprimentam com um beijo.',
      'saúde despedem abraço',
      explain(
        'se saludan',
        'Um cumprimenta o outro',
        '“Saludar” é cumprimentar, e o “se” mostra que o gesto vai e volta.',
        'Los jugadores se saludan.',
        'Saludo a mi vecina.',
      ),
    ),
    round(
      '¿Usted es la nueva directora?',
      'A senhora é a nova diretora?',
      'você está novo',
      explain(
        'Usted',
        'Mais formal que você',
        '“Usted” costuma ser formal, como o senhor e a senhora; com os amigos se usa “tú” ou “vos”.',
        '¿Usted vive aquí?',
        'Usted es muy amable.',
      ),
    ),
    round(
      'Un gesto puede tener otro sentido en otro país.',
      'Um gesto pode ter outro sentido em outro país.',
      'outra sentindo posso',
      explain(
        'otro',
        'Nunca “un otro”',
        '“Otro” e “otra” não aceitam “un” nem “una” antes: um outro dia é “otro día”.',
        'Quiero otro jugo.',
        'Vivo en otra calle.',
      ),
    ),
    round(
      'No entiendo la broma de mi amigo chileno.',
      'Não entendo a brincadeira do meu amigo chileno.',
      'bronca entende chinelo',
      explain(
        'broma',
        'Só de brincadeira',
        '“Broma” é o que se faz ou se diz para rir, e não tem nada a ver com bronca.',
        'Es una broma.',
        'Mi tío siempre hace bromas.',
      ),
    ),
    round(
      '¿Puedes hablar un poco más despacio?',
      'Você pode falar um pouco mais devagar?',
      'mas espaço posso',
      explain(
        'despacio',
        'Parece espaço, mas não é',
        '“Despacio” é devagar; espaço, em espanhol, é “espacio”.',
        'Mi abuelo camina despacio.',
        'No hay espacio en la mochila.',
      ),
    ),
  ],
  {
    saludo: 'cumprimento',
    sonrisa: 'sorriso',
    abrazo: 'abraço',
    costumbre: 'costume',
    extranjero: 'estrangeiro',
    cortés: 'educado',
  },
);

/**
 * An extra word must be wrong in the translation, even when it is only one letter away: “senhora”
 * beside “senha”, “escolha” beside “escola”, “dedos” beside “dados”. In the last round the trap is
 * a space: the question needs “Por que” in two words, and “porque” is offered as one. “Acendemos”
 * is there because “encender” covers both lighting a lamp and turning on a device, and the camera
 * takes “ligamos”. Should that translation ever change to “acendemos”, the extra word would become
 * a right answer and have to go.
 */
export const c02 = lesson(
  'c02',
  'Ambientes Digitais e Plataformas',
  [
    round(
      'Siempre olvido la contraseña del wifi.',
      'Sempre esqueço a senha do wi-fi.',
      'ouvido lembro senhora',
      explain(
        'contraseña',
        'Para poder entrar',
        '“Contraseña” é a senha de acesso; “seña”, sozinha, é um sinal feito com a mão.',
        'Mi contraseña es secreta.',
        'La profesora hace una seña.',
      ),
    ),
    round(
      'Subimos el video a la plataforma de la escuela.',
      'Postamos o vídeo na plataforma da escola.',
      'baixamos escolha à',
      explain(
        'Subimos',
        'Subir e baixar',
        'Na internet, “subir” é postar ou enviar um arquivo, e “bajar” é baixar.',
        'Subo la tarea esta noche.',
        'Bajamos la aplicación.',
      ),
    ),
    round(
      'No compartas datos personales con desconocidos.',
      'Não compartilhe dados pessoais com desconhecidos.',
      'dedos pessoas sem',
      explain(
        'No compartas',
        'Pedir para não fazer',
        'Depois do “no”, a ordem troca de vogal: “compartir” dá “no compartas”, e “hablar” dá “no hables”.',
        'No abras ese mensaje.',
        'No uses el celular en clase.',
      ),
    ),
    round(
      'Este canal explica física con ejemplos de fútbol.',
      'Este canal explica física com exemplos de futebol.',
      'exemplares explico esta',
      explain(
        'ejemplos',
        'Nosso “x”, o “j” deles',
        'Em várias palavras o nosso “x” vira “j”: exemplo é “ejemplo”, exercício é “ejercicio”, caixa é “caja”.',
        'El ejercicio es fácil.',
        'La caja está abierta.',
      ),
    ),
    round(
      '¿Por qué no encendemos la cámara?',
      'Por que não ligamos a câmera?',
      'incendiamos porque acendemos',
      explain(
        'encendemos',
        'Ligar e desligar',
        '“Encender” é ligar um aparelho ou acender a luz; o contrário é “apagar”.',
        'Enciendo la luz.',
        'Apagamos el televisor.',
      ),
    ),
  ],
  {
    pantalla: 'tela',
    enlace: 'link',
    carpeta: 'pasta',
    ratón: 'mouse',
    auriculares: 'fones de ouvido',
    cargador: 'carregador',
  },
);

/**
 * Several rounds rest on words that look alike in the two languages but mean different things.
 * “Doce” is twelve, so the extra words offer “doces” and “dois” against “doze”; “recuerdan” is
 * “lembram”, and “acordam” is the lookalike that means to wake. In the Bolivia round “mas” stands
 * against “mais”, the very pair its explanation separates. The first round quotes three words, “a
 * sus muertos”, because the point is the “a” before people; quoting “muertos” alone would leave
 * out what is being explained.
 */
export const c03 = lesson(
  'c03',
  'Culturas dos Países Hispânicos',
  [
    round(
      'En México las familias recuerdan a sus muertos en noviembre.',
      'No México as famílias lembram seus mortos em novembro.',
      'acordam muitos na',
      explain(
        'a sus muertos',
        'Um “a” antes de pessoas',
        'Quando o verbo recai sobre pessoas, o espanhol põe um “a” que o português dispensa.',
        'Espero a mi hermana.',
        'Busco a la profesora.',
      ),
    ),
    round(
      'Los uruguayos toman mate por la calle.',
      'Os uruguaios tomam mate na rua.',
      'tomate matam calo',
      explain(
        'toman',
        'Mate e ônibus',
        '“Tomar” serve para bebidas e também para transportes, como em “tomar el autobús”.',
        'Tomo agua fría.',
        'Tomamos el autobús a las seis.',
      ),
    ),
    round(
      'Bolivia tiene más de treinta lenguas oficiales.',
      'A Bolívia tem mais de trinta línguas oficiais.',
      'mas treze ofícios',
      explain(
        'más',
        'Mais, não mas',
        '“Más”, com acento, é mais; o nosso “mas”, em espanhol, é “pero”.',
        'Quiero más arroz.',
        'Es tarde, pero no tengo sueño.',
      ),
    ),
    round(
      'Machu Picchu está en las montañas de Perú.',
      'Machu Picchu fica nas montanhas do Peru.',
      'fico manhãs de',
      explain(
        'Perú',
        'País sem artigo',
        'Nós dizemos o Chile, o Peru, a Bolívia; em espanhol, o nome do país quase sempre vai sem artigo.',
        'Chile es largo y estrecho.',
        'Vamos a Bolivia en julio.',
      ),
    ),
    round(
      'Los españoles despiden el año con doce uvas.',
      'Os espanhóis se despedem do ano com doze uvas.',
      'doces dois ovos',
      explain(
        'doce',
        'Um número, não um doce',
        '“Doce” é doze; o nosso doce, em espanhol, é “dulce”.',
        'Son las doce.',
        'Este mango es muy dulce.',
      ),
    ),
  ],
  {
    bandera: 'bandeira',
    leyenda: 'lenda',
    isla: 'ilha',
    selva: 'floresta',
    tejido: 'tecido',
    feria: 'feira',
  },
);

/**
 * “Novelas” is an extra word in the fourth round because the right translation is “romances”, and
 * the pair “novela: 'romance'” teaches the same thing again, so the two must keep agreeing.
 * “Lienzo” is “tela” here, the painter's canvas, while in c02 “tela” is the meaning of “pantalla”.
 * Each is fine in its own lesson, but in one set the same Portuguese word would fit two Spanish
 * terms. Within every lesson the six meanings differ, which leaves each term a single partner.
 */
export const c04 = lesson(
  'c04',
  'Arte e Literatura Hispano-americana',
  [
    round(
      'En sus cuadros, Frida pinta su propia vida.',
      'Em seus quadros, Frida pinta sua própria vida.',
      'quartos quatro prova',
      explain(
        'cuadros',
        'Quadro ou quarto',
        '“Cuadro” é o quadro da parede; “cuarto” é o quarto da casa.',
        'Hay un cuadro en la sala.',
        'Mi cuarto es pequeño.',
      ),
    ),
    round(
      'Gabriela Mistral fue maestra antes de ser famosa.',
      'Gabriela Mistral foi professora antes de ser famosa.',
      'fui depois maestrina',
      explain(
        'maestra',
        'Professora de criança',
        '“Maestro” e “maestra” são, em geral, quem ensina nos primeiros anos da escola.',
        'Mi maestra lee cuentos.',
        'El maestro de Pablo es joven.',
      ),
    ),
    round(
      'Leo un cuento de terror antes de dormir.',
      'Leio um conto de terror antes de dormir.',
      'conta canto lê',
      explain(
        'cuento',
        'Conto de duas maneiras',
        '“Cuento” é a história e também o verbo: quem conta um conto diz “cuento un cuento”.',
        'Es un cuento de amor.',
        'Te cuento un secreto.',
      ),
    ),
    round(
      'Las novelas de Isabel Allende me hacen llorar.',
      'Os romances de Isabel Allende me fazem chorar.',
      'novelas chover fazer',
      explain(
        'novelas',
        'O livro, não a tevê',
        '“Novela” é o livro que chamamos de romance; a novela da tevê é “telenovela”.',
        'Leo una novela policial.',
        'Mi abuela ve la telenovela.',
      ),
    ),
    round(
      'Este mural cuenta la historia de mi barrio.',
      'Este mural conta a história do meu bairro.',
      'barro conto muro',
      explain(
        'cuenta',
        'O “o” que vira “ue”',
        'Em muitos verbos o “o” vira “ue” na sílaba forte: “contar” dá “cuenta”, e “poder” dá “puede”.',
        'El abuelo cuenta su vida.',
        'Ella puede pintar el muro.',
      ),
    ),
  ],
  {
    dibujo: 'desenho',
    lienzo: 'tela',
    escenario: 'palco',
    personaje: 'personagem',
    novela: 'romance',
    taller: 'oficina',
  },
);

/**
 * Accents carry meaning in the extra words. In the altar round the translation has “vem” and the
 * trap is “vêm”, which differs by the circumflex alone; anything that compared the words with
 * accents removed would take one for the other. “Outro” against “ouro” differs by one letter. The
 * art round quotes “el arte” with its article, since the article is what the explanation is about,
 * and its examples show both sides: “el arte moderno” in the singular and “artes plásticas” in the
 * plural.
 */
export const c05 = lesson(
  'c05',
  'Aspectos Históricos na Arte Latina',
  [
    round(
      'Los mayas pintaban las paredes de sus templos.',
      'Os maias pintavam as paredes dos seus templos.',
      'pintam paradas tempos',
      explain(
        'pintaban',
        '“-aba” se escreve com “b”',
        'O nosso “-ava” é “-aba” em espanhol: pintavam é “pintaban”.',
        'Mi bisabuelo pescaba en el río.',
        'Ellas cantaban juntas.',
      ),
    ),
    round(
      'El oro de este altar viene de América.',
      'O ouro deste altar vem da América.',
      'outro hora vêm',
      explain(
        'oro',
        'De “ou” para “o”',
        'Onde o português tem “ou”, o espanhol costuma ter só “o”: “oro”, “poco”, “otro”.',
        'Tengo poco tiempo.',
        'Un anillo de oro.',
      ),
    ),
    round(
      'El muralismo lleva el arte a la calle.',
      'O muralismo leva a arte para a rua.',
      'lava leve artes',
      explain(
        'el arte',
        '“El arte” e “las artes”',
        'No singular, “arte” leva “el” e costuma ser masculino; no plural é feminino: “las artes”.',
        'Me gusta el arte moderno.',
        'Estudio artes plásticas.',
      ),
    ),
    round(
      'Cada pieza de cerámica guarda una historia muy antigua.',
      'Cada peça de cerâmica guarda uma história muito antiga.',
      'pizza guardo muita',
      explain(
        'pieza',
        'Sem cedilha',
        'O espanhol de hoje não usa “ç”: peça é “pieza”, cabeça é “cabeza”, praça é “plaza”.',
        'Me duele la cabeza.',
        'La plaza está llena.',
      ),
    ),
    round(
      '¿Cuántos años tiene esta escultura de piedra?',
      'Quantos anos tem esta escultura de pedra?',
      'quanto perda tenho',
      explain(
        'piedra',
        'De “e” para “ie”',
        'O nosso “e” forte muitas vezes vira “ie”: pedra é “piedra”, terra é “tierra”, festa é “fiesta”.',
        'La tierra está mojada.',
        'Hay una piedra en mi zapato.',
      ),
    ),
  ],
  {
    siglo: 'século',
    reina: 'rainha',
    plata: 'prata',
    hierro: 'ferro',
    madera: 'madeira',
    huella: 'pegada',
  },
);

/**
 * Here the same thing has different names in different countries, so two answers may both be good
 * Spanish. The examples under “guagua” follow the order of the explanation: first the bus that
 * arrives at eight, then the baby asleep in the cradle. The pairs use words common in Spain, so
 * “zumo” is “suco” here while c09 says “jugo” for the same drink. That difference is the subject
 * of the lesson, and making the two alike would empty it.
 */
export const c06 = lesson(
  'c06',
  'Pluralidade da Língua Espanhola',
  [
    round(
      'En Cuba el autobús se llama guagua.',
      'Em Cuba o ônibus se chama guagua.',
      'auto chamam água',
      explain(
        'guagua',
        'Ônibus ou bebê',
        'A mesma palavra muda de país para país: em Cuba “guagua” é ônibus, mas no Chile é bebê.',
        'La guagua llega a las ocho.',
        'La guagua duerme en la cuna.',
      ),
    ),
    round(
      '¿Vos sos de Buenos Aires?',
      'Você é de Buenos Aires?',
      'vós voz são',
      explain(
        'Vos sos',
        '“Vos” no lugar de “tú”',
        'Na Argentina e no Uruguai, entre outros países, os amigos se tratam por “vos”: “vos sos” é “tú eres”.',
        'Vos tenés razón.',
        '¿Vos vivís cerca?',
      ),
    ),
    round(
      'Ustedes hablan muy rápido para mí.',
      'Vocês falam muito rápido para mim.',
      'eu meu muita',
      explain(
        'Ustedes',
        'Vocês, aqui e na Espanha',
        'Na América, “ustedes” serve para qualquer grupo; na Espanha, um grupo de amigos é “vosotros”.',
        '¿Ustedes quieren jugar?',
        '¿Vosotros sois de Madrid?',
      ),
    ),
    round(
      'El español tiene muchos acentos, todos correctos.',
      'O espanhol tem muitos sotaques, todos corretos.',
      'assentos muito certo',
      explain(
        'acentos',
        'Jeito de falar',
        '“Acento” também é sotaque, e o sinal que se escreve sobre a vogal se chama “tilde”.',
        'Me gusta tu acento.',
        'Árbol lleva tilde.',
      ),
    ),
    round(
      'En Paraguay mucha gente habla guaraní y español.',
      'No Paraguai muita gente fala guarani e espanhol.',
      'falam muito agente',
      explain(
        'gente',
        'Gente não é nós',
        '“La gente” são as pessoas, com o verbo no singular; o nosso “a gente”, em espanhol, é “nosotros”.',
        'La gente canta en la calle.',
        'Nosotros vamos al cine.',
      ),
    ),
  ],
  {
    ordenador: 'computador',
    móvil: 'celular',
    coche: 'carro',
    zumo: 'suco',
    piso: 'apartamento',
    gafas: 'óculos',
  },
);

/**
 * The extra words change the person or the tense and leave the verb alone: for “comeu” the pupil
 * also sees “comi” and “come”, and for “ganhou”, “ganho”. The first round needs “Ayer” in its
 * sentence, because “jugamos” is the same in present and past and only that word settles “jogamos”
 * as yesterday. Its two examples differ in the same way, “Ayer hablamos” against “Siempre
 * hablamos”. The rounds explain mostly regular endings, while the pairs bring irregular forms for
 * “yo”: “hice”, “tuve”, “vine”, “dije”.
 */
export const c07 = lesson(
  'c07',
  'Pretérito Indefinido',
  [
    round(
      'Ayer jugamos al fútbol bajo la lluvia.',
      'Ontem jogamos futebol na chuva.',
      'ao baixo jogam',
      explain(
        'jugamos',
        'Hoje ou ontem',
        'Com “nosotros”, os verbos em “-ar” têm a mesma forma no presente e no passado; quem mostra o tempo é “ayer”.',
        'Ayer hablamos mucho.',
        'Siempre hablamos mucho.',
      ),
    ),
    round(
      'Mi primo comió tres platos de arroz.',
      'Meu primo comeu três pratos de arroz.',
      'comi come treze',
      explain(
        'comió',
        '“-í” para eu, “-ió” para ele',
        'Nos verbos regulares em “-er” e “-ir”, “yo” termina em “-í”, e “él” ou “ella”, em “-ió”.',
        'Yo comí poco.',
        'Ella escribió un poema.',
      ),
    ),
    round(
      'El sábado fuimos al río en bicicleta.',
      'No sábado fomos ao rio de bicicleta.',
      'em fugimos somos',
      explain(
        'fuimos',
        'Um passado, dois verbos',
        'Como em português, “ir” e “ser” têm o mesmo passado: só a frase mostra qual dos dois é.',
        'Fui a la feria con mi tía.',
        'Mi abuelo fue pescador.',
      ),
    ),
    round(
      '¿Quién ganó el partido de ayer?',
      'Quem ganhou o jogo de ontem?',
      'partido ganho gado',
      explain(
        'ganó',
        'O acento muda tudo',
        '“Ganó”, com força no fim, é ele ganhou; “gano”, sem acento, é eu ganho.',
        'Marta llegó tarde.',
        'Yo siempre llego temprano.',
      ),
    ),
    round(
      'Olvidé el cuaderno y pedí una hoja.',
      'Esqueci o caderno e pedi uma folha.',
      'ouvi hoje pediu',
      explain(
        'Olvidé',
        '“-é” ou “-í” para eu',
        'Com “yo”, o passado regular termina em “-é” nos verbos em “-ar” e em “-í” nos outros.',
        'Llamé a mi madre.',
        'Abrí la puerta.',
      ),
    ),
  ],
  {
    hice: 'fiz',
    tuve: 'tive',
    vine: 'vim',
    dije: 'disse',
    anoche: 'ontem à noite',
    anteayer: 'anteontem',
  },
);

/**
 * “Se hacen” becomes “são feitas” in the translation, so the literal “fazem” is offered as an
 * extra word and has to stay out of the answer. “Mais” beside “milho” plays on the sound of
 * “maíz”, which also returns among the pairs. In the last round the explanation lists “quiero”,
 * “quieres”, “quiere” and then “queremos”, and the two examples show one form that changes and one
 * that does not. An example moved to another verb would no longer show that contrast.
 */
export const c08 = lesson(
  'c08',
  'Gastronomia do Mundo Hispânico',
  [
    round(
      'Las arepas se hacen con harina de maíz.',
      'As arepas são feitas com farinha de milho.',
      'fazem mais areias',
      explain(
        'harina',
        'Do “f” para o “h”',
        'Muitas palavras que começam com “f” em português têm um “h” mudo em espanhol: “harina”, “hijo”, “hacer”.',
        'Su hijo tiene ocho años.',
        'Mi hermana hace pan.',
      ),
    ),
    round(
      'El gazpacho es una sopa fría de tomate.',
      'O gaspacho é uma sopa fria de tomate.',
      'frita sobra frio',
      explain(
        'fría',
        'Para que serve o acento',
        'O acento de “fría” mostra que o “i” é forte e fica em outra sílaba: frí-a.',
        'Mi tía cocina bien.',
        'El río está lejos.',
      ),
    ),
    round(
      'En Perú probé un ceviche muy picante.',
      'No Peru provei um ceviche muito picante.',
      'provou picado muita',
      explain(
        'probé',
        'Provar com “b”',
        '“Probar” é provar uma comida ou experimentar algo novo, e se escreve com “b”.',
        'Probé el mate y me gustó.',
        '¿Quieres probar la salsa?',
      ),
    ),
    round(
      'Los tacos llevan carne, cebolla y mucho limón.',
      'Os tacos levam carne, cebola e muito limão.',
      'lavam ceia muita',
      explain(
        'llevan',
        'O que a receita leva',
        '“Llevar” diz os ingredientes de um prato e também a roupa que se usa.',
        'La ensalada lleva tomate.',
        'Hoy llevo zapatos nuevos.',
      ),
    ),
    round(
      '¿Quién quiere el último pedazo de empanada?',
      'Quem quer o último pedaço de empanada?',
      'quero pecado primeiro',
      explain(
        'quiere',
        'O “e” que vira “ie”',
        '“Querer” ganha um “i” na sílaba forte: “quiero”, “quieres”, “quiere”, mas “queremos”.',
        'Quiero más arroz.',
        'Queremos dos empanadas.',
      ),
    ),
  ],
  {
    salsa: 'molho',
    queso: 'queijo',
    maíz: 'milho',
    frijoles: 'feijão',
    receta: 'receita',
    mariscos: 'frutos do mar',
  },
);

/**
 * “Vaso” is right in the Spanish sentence and wrong in the translation, where it must be “copo”;
 * that is why it stands first among the extra words of its round. The spoon round works by meaning
 * instead: “faca”, “panela” and “cozinha” belong to the kitchen and fit the subject, but not the
 * sentence. In the next round “faca” is part of the right answer, and the pairs give it again for
 * “cuchillo”. Extra words are therefore wrong only for their own round, not for the lesson.
 */
export const c09 = lesson(
  'c09',
  'Vocabulário de Gastronomia',
  [
    round(
      'Compré pan y media docena de huevos.',
      'Comprei pão e meia dúzia de ovos.',
      'pano média uvas',
      explain(
        'huevos',
        'Um “h” antes de “ue”',
        'O espanhol põe um “h” mudo quando a palavra começa com o som “ue”: “huevo”, “hueso”, “huerta”.',
        'Quiero dos huevos fritos.',
        'El perro tiene un hueso.',
      ),
    ),
    round(
      'El vaso está lleno de jugo de piña.',
      'O copo está cheio de suco de abacaxi.',
      'vaso jogo pinha',
      explain(
        'vaso',
        'Para beber',
        '“Vaso” é o copo; o vaso de flores, em espanhol, é “florero”.',
        'Un vaso de agua, por favor.',
        'Las flores están en el florero.',
      ),
    ),
    round(
      'Necesito una cuchara para la sopa.',
      'Preciso de uma colher para a sopa.',
      'faca panela cozinha',
      explain(
        'Necesito',
        'Precisar sem “de”',
        '“Necesitar” não pede “de”: eu preciso de ajuda é “necesito ayuda”.',
        'Necesito ayuda.',
        'Necesitamos más platos.',
      ),
    ),
    round(
      'Mi padre pela el ajo con un cuchillo viejo.',
      'Meu pai descasca o alho com uma faca velha.',
      'olho pelo velho',
      explain(
        'ajo',
        'Alho e olho',
        '“Ajo” é alho e “ojo” é olho: o nosso “lh” muitas vezes é “j” em espanhol.',
        'Esta sopa lleva mucho ajo.',
        'Tengo algo en el ojo.',
      ),
    ),
    round(
      '¿Dónde está la mantequilla para el pan?',
      'Onde está a manteiga para o pão?',
      'manta quando é',
      explain(
        'mantequilla',
        'Um nome para cada lugar',
        'Em quase todo lugar a manteiga é “mantequilla”; na Argentina e no Uruguai, é “manteca”.',
        'Pan con mantequilla.',
        'La mantequilla está en la mesa.',
      ),
    ),
  ],
  {
    tenedor: 'garfo',
    cuchillo: 'faca',
    taza: 'xícara',
    olla: 'panela',
    zanahoria: 'cenoura',
    pollo: 'frango',
  },
);

/**
 * Four rounds tempt the pupil to carry the Spanish word over unchanged: “cerca”, “papas” with
 * “salsa”, and “propina” all appear in the Spanish sentence and are wrong in the Portuguese one.
 * “Propina” is both the last round and a pair, with “gorjeta” as its meaning in both places. The
 * bill is asked for with “¿Puede…?” because the waiter is addressed as “usted”; c01 has
 * “¿Puedes…?” in a question to someone closer. Changing one to the other would contradict the
 * explanation in this lesson.
 */
export const c10 = lesson(
  'c10',
  'No Restaurante',
  [
    round(
      'Reservé una mesa cerca de la ventana.',
      'Reservei uma mesa perto da janela.',
      'cerca missa reservo',
      explain(
        'cerca de',
        'Perto de',
        '“Cerca de” é perto de; o contrário é “lejos de”.',
        'Comemos cerca de la escuela.',
        'El restaurante está lejos de aquí.',
      ),
    ),
    round(
      'Para mí, el pollo con arroz.',
      'Para mim, o frango com arroz.',
      'eu polvo meu',
      explain(
        'mí',
        '“Mí” e “mi”',
        'Com acento, “mí” é mim; sem acento, “mi” é meu ou minha.',
        'El jugo es para mí.',
        'Mi plato está frío.',
      ),
    ),
    round(
      'Me gustan las papas fritas con mucha salsa.',
      'Gosto de batatas fritas com muito molho.',
      'gostam papas salsa',
      explain(
        'Me gustan',
        'Quem agrada é a comida',
        'Uma coisa “me gusta”, e várias coisas “me gustan”, porque o verbo combina com aquilo de que se gosta.',
        'Me gusta el flan.',
        '¿Te gustan los mariscos?',
      ),
    ),
    round(
      '¿Puede traer la cuenta, por favor?',
      'Pode trazer a conta, por favor?',
      'trair conto posso',
      explain(
        'Puede',
        'Pedir com educação',
        'Com quem atende a mesa, use “usted”: “¿puede…?”, e não “¿puedes…?”.',
        '¿Puede traer otro vaso?',
        '¿Puede repetir, por favor?',
      ),
    ),
    round(
      'El mesero fue amable y dejamos una buena propina.',
      'O garçom foi gentil e deixamos uma boa gorjeta.',
      'propina mesário fui',
      explain(
        'propina',
        'Falso amigo',
        '“Propina” é a gorjeta, um agradecimento honesto; a nossa propina, em espanhol, é “soborno”.',
        'La propina es para el mesero.',
        'El juez no acepta sobornos.',
      ),
    ),
  ],
  {
    carta: 'cardápio',
    mesero: 'garçom',
    postre: 'sobremesa',
    helado: 'sorvete',
    mantel: 'toalha de mesa',
    propina: 'gorjeta',
  },
);
