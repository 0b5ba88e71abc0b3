// Prof. Velmo's fifty lines. What he offers names the lesson; what he then tells is its gossip.
import type { Phrases } from '#book/mascot/rules.ts';

/**
 * Lines that belong to no lesson in particular. The count in the header works out as 1 welcome, 15
 * for clicks and 4 for a refused offer, which makes 20, plus three for each of the ten lessons.
 * The ten offers built from a subject are not in that fifty. This object has no newContent or
 * gossip, and the lesson objects have nothing but those two, so no member of Phrases used in this
 * file can be required by the type.
 */
export const phrases: Phrases = {
  welcome: [
    '¡Bienvenido(a)! 🇪🇸 Olá! Sou o Prof. Velmo. Vamos aprender espanhol juntos? Comece pela Aula 1 e não pule etapas!',
  ],
  click: [
    '¡Ánimo! Quem lê em voz alta acha o erro sozinho.',
    'As palavras pontilhadas falam. E repetem quantas vezes você quiser.',
    'Esqueceu a palavra? Aponte, desenhe e pergunte: ¿cómo se dice?',
    'O portunhol é uma ponte. Só não arme a rede no meio dela.',
    'Uma palavra nova por dia enche um bolso por mês.',
    '¿Otra vez? Diga isso quando não entender. Todo mundo repete com prazer.',
    'Leia o texto inteiro antes de parar na palavra difícil. Às vezes ela se explica.',
    'Palavra parecida com a nossa? Cumprimente, mas peça o documento.',
    'Copie uma frase boa no caderno. Amanhã ela já é sua.',
    'Cante em espanhol enquanto lava a louça. Os pratos não reclamam.',
    '¡Ojo! Quer dizer “olho”, e também “cuidado”.',
    'Sem som no aparelho? Leia os lábios de quem lê com você.',
    'Um erro bem explicado vale três acertos por sorte.',
    'Espanhol não é português com -ito no fim. Pergunte ao Elmer.',
    'Poquito a poco. Eu também comecei pelo “hola”.',
  ],
  noGossip: [
    '😌 Está bien. A fofoca dorme na rede até amanhã.',
    '😏 Que firmeza! Eu não teria aguentado.',
    '🤐 Nem uma palavra. Mas era boa.',
    '😅 Vale, vale. Conto para doña Asunta, que já sabe.',
  ],
};

/**
 * Turns a subject and three lines into one lesson's offer and gossip. The tuple type makes the
 * compiler refuse two lines or four. The subject lands straight after “sobre”, so it is written in
 * lower case and without an article: “números” gives “Psiu... tenho uma fofoca sobre números! Quer
 * saber? 👀”. The 🤫 is put in front of each line here, so a line passed in with its own would show
 * two.
 */
const lesson = (subject: string, ...gossip: [string, string, string]): Phrases => ({
  newContent: [`Psiu... tenho uma fofoca sobre ${subject}! Quer saber? 👀`],
  gossip: gossip.map((line) => `🤫 ${line}`),
});

/**
 * The keys repeat the ids given to the lessons in lessons.ts. Because the type is a Record of
 * string, a misspelt key such as “aula01” would still compile, so a renamed lesson has to be
 * renamed here by hand. The subjects are shortened from the lesson titles, and some jokes lean on
 * lesson content: “El agua” returns from the articles, “gemelos” from the family word pairs.
 * Riddles carry their own answers, and no line needs another one to be understood.
 */
export const phrasesIn: Record<string, Phrases> = {
  aula1: lesson(
    'saudações',
    'Adivinha: ¿qué se da y no se pierde? El saludo. Quem dá um bom-dia continua com ele.',
    'Na Costa Rica, “pura vida” é olá, tudo bem, de nada e até logo. Uma mala, quatro viagens.',
    '“Buenas” é um cumprimento que perdeu o resto no caminho. Serve de manhã, de tarde e de noite.',
  ),
  aula2: lesson(
    'fonética',
    'W e K são as letras mais folgadas do espanhol. No dia do “kiwi”, trabalham as duas.',
    'Adivinha: mora no meio da zanahoria, e ninguém nunca a ouviu. Quem é? La hache.',
    'O “y” foge quando ouve um som de i: dizemos “madre y padre”, mas “padre e hijo”.',
  ),
  aula3: lesson(
    'números',
    '“Cinco” tem cinco letras. É o único número espanhol que acerta o próprio tamanho.',
    '¿Qué le dijo el cero al ocho? ¡Bonito cinturón!',
    '“Once” é onze. Quem lê em inglês acha que a história começou: once upon a time.',
  ),
  aula4: lesson(
    'ser e estar',
    'Dá para “ser aburrido” sem “estar aburrido”: é o professor que adora a própria aula. Não olhe para mim.',
    'O inglês faz tudo com um verbo só. Você já nasceu com o par completo.',
    'A festa “es” na sala. O bolo “está” na mesa. E eu estou onde estiver o bolo.',
  ),
  aula5: lesson(
    'adjetivos',
    'Legal é “guay” na Espanha, “chévere” na Venezuela e “bacán” no Chile. Elogio também usa passaporte.',
    '“Una naranja naranja” não é gagueira. É uma laranja no ponto.',
    'Quem diz “un cafecito” não fala do tamanho da xícara. Fala do tamanho da vontade.',
  ),
  aula6: lesson(
    'artigos',
    'El Salvador não sai de casa sem o artigo. Nem no mapa.',
    'Quem vive de pescar costuma dizer “la mar”. Quem vai de boia diz “el mar”.',
    '“El agua” continua feminina. Só usa “el” para não tropeçar em dois as.',
  ),
  aula7: lesson(
    'verbos -AR',
    'Verbo que nasce hoje nasce em -ar: chatear, tuitear, escanear. É o berço mais cheio da língua.',
    'Adivinha: habla todas las lenguas y no estudia ninguna. ¿Quién es? El eco.',
    '—¿Qué hace el pez? —Nada. —¿Y después? —Nada también.',
  ),
  aula8: lesson(
    'verbos -ER e -IR',
    '“Leer” e “creer” guardam dois es. O português comeu um de cada.',
    '“Barrer” tem dois erres no meio. É para você ouvir a vassoura.',
    '“Vivimos” pode ser hoje ou no ano passado. Só a frase em volta sabe.',
  ),
  aula9: lesson(
    'família',
    'Adivinha da Tarcila: es hija de mi madre y no es mi hermana. ¿Quién es? Ela mesma.',
    '“Gemelos” são gêmeos, binóculos e abotoaduras. Tudo o que anda em par.',
    '“Mis hermanos” podem ser dois irmãos ou um irmão e cinco irmãs. Conte as escovas de dentes.',
  ),
  aula10: lesson(
    'rotina diária',
    '“Siesta” vem da hora sexta dos romanos, perto do meio-dia. Eu respeito muito a história.',
    'Provérbio para quem ficou na rede: no por mucho madrugar amanece más temprano.',
    'Em espanhol há um verbo só para tomar o café da manhã: desayunar. Já almocei pensando nele.',
  ),
};
