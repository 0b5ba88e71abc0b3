/** What Prof. Velmo tells when he is tapped, in turn: three tips for each of ten subjects. */
const tips = {
  default: [
    '👋 Boas-vindas! Este volume tem oito temas e vinte tópicos. O sumário leva você direto a qualquer um: é só tocar no título.',
    '📖 Vista cansada? Na capa, escolha o tema Leitura. A página ganha cor de papel antigo, e o texto longo fica mais leve.',
    '🗳️ O Brasil tem mais de 150 milhões de eleitores. Aos 16 anos, votar é um direito; aos 18, para quase todo mundo, vira também um dever.',
  ],
  imperialismo: [
    '🇪🇹 A Etiópia derrotou o exército italiano em Adwa, em 1896. Mais tarde, vários países africanos adotaram as cores da bandeira dela.',
    '🫖 O chá das cinco é inglês, mas a planta saiu da China, e boa parte das plantações ficava na Índia colonizada.',
    '🧠 Para não trocar os nomes: no colonialismo, mandam o governador. No neocolonialismo, mandam a conta.',
  ],
  totalitarismo: [
    '📚 O Grande Irmão, que vigia todo mundo por uma tela, nasceu no romance 1984. George Orwell o publicou em 1949.',
    '🎬 Em O Grande Ditador, de 1940, Charles Chaplin ridicularizou Hitler quando ele ainda estava no poder. Procure o discurso final.',
    '🧠 Uma ditadura comum quer que você se cale. A totalitária quer que você aplauda, e repara em quem parou primeiro.',
  ],
  censura: [
    '🎵 A canção Cálice, de Gilberto Gil e Chico Buarque, foi proibida em 1973. Leia o título em voz alta e descubra a ordem escondida.',
    '✍️ Em 1644, o poeta inglês John Milton publicou Areopagítica, contra a licença obrigatória para imprimir. E publicou sem licença.',
    '🧠 Repare na ordem das coisas: a censura cala antes de ouvir; a Justiça ouve primeiro e só depois cobra.',
  ],
  midia: [
    '📻 A Voz do Brasil está no ar desde 1935. É um dos programas de rádio mais antigos do mundo ainda em transmissão.',
    '📰 Até 1808, a Coroa portuguesa proibia tipografias no Brasil. O primeiro jornal impresso aqui foi a Gazeta do Rio de Janeiro.',
    '🔍 Antes de repassar, saia da página e veja o que os outros dizem sobre ela. Dois minutos de busca valem mais que dez exclamações.',
  ],
  brasil: [
    '☕ Na política do café com leite, o café era São Paulo e o leite era Minas. Só que Minas também vivia de plantar café!',
    '📜 O Brasil já teve sete Constituições: 1824, 1891, 1934, 1937, 1946, 1967 e 1988. Duas vieram de ditaduras do século XX. Quais?',
    '🎶 No Estado Novo, o governo censurava o rádio e incentivava sambas que elogiassem o trabalho. Malandro de letra nova batia ponto.',
  ],
  democracia: [
    '🦏 Em 1959, eleitores de São Paulo deram cerca de 100 mil votos a uma rinoceronte do zoológico, a Cacareco. Era protesto.',
    '📮 Antes da Constituição de 1988, mais de 70 mil sugestões de cidadãos chegaram ao Senado, muitas escritas à mão.',
    '🧠 Eleição limpa, imprensa livre, juiz independente e oposição viva. Se um deles começa a faltar, a democracia está com febre.',
  ],
  desigualdade: [
    '📓 Em Quarto de Despejo, de 1960, Carolina Maria de Jesus deu uma cor à fome: o amarelo. Vale procurar na biblioteca.',
    '🧮 Dez pessoas sem nada e uma com R$ 11 mil têm, em média, R$ 1 mil cada. Pergunte sempre por quem está no meio da fila.',
    '🏫 Por lei, desde 2009, parte do dinheiro federal da merenda compra comida da agricultura familiar. Sua escola sabe quem planta?',
  ],
  amazonia: [
    '🌧️ A floresta solta tanto vapor no ar que se fala em rios voadores. Eles levam chuva ao Centro-Oeste, ao Sudeste e ao Sul.',
    '🗺️ A Amazônia Legal ocupa mais da metade do território brasileiro. O Acre é a sua ponta mais a oeste.',
    '🗣️ O Censo de 2010 registrou 274 línguas indígenas no Brasil. De quantas você sabe o nome? Comece pelas do Acre.',
  ],
  sustentabilidade: [
    '🥫 O Brasil recicla quase todas as suas latas de alumínio, em grande parte pelas mãos dos catadores. Com o plástico, estamos longe disso.',
    '🏷️ O rótulo diz “amigo do planeta”? Pergunte quem conferiu. Sem número e sem fiscal de fora, verde é só a cor da tinta.',
    '🌎 A primeira grande conferência da ONU sobre o ambiente foi em Estocolmo, em 1972. Vinte anos depois, foi a vez do Rio.',
  ],
};

/** The subject of each section's tips. */
const tipsOf: Readonly<Record<string, keyof typeof tips>> = {
  c01: 'imperialismo',
  c02: 'totalitarismo',
  c03: 'default',
  c04: 'default',
  c05: 'censura',
  c06: 'midia',
  c07: 'brasil',
  c08: 'brasil',
  c09: 'democracia',
  c10: 'democracia',
  c11: 'democracia',
  c12: 'desigualdade',
  c13: 'desigualdade',
  c14: 'desigualdade',
  c15: 'amazonia',
  c16: 'sustentabilidade',
  c17: 'sustentabilidade',
  c18: 'default',
  c19: 'default',
  c20: 'democracia',
};

/**
 * Turns the section-to-subject map into one entry per section: c07 maps to `brasil`, so the entry
 * is `{ click: tips.brasil }`. Sections with the same subject hold the same array, not copies, so
 * changing c07's list in place would change c08's too. The type of `tipsOf` makes the compiler
 * reject a subject that `tips` lacks, but its keys are plain strings, so a mistyped section id
 * compiles; they have to match the topic ids, as c19 and c20 do. The entries carry only `click`,
 * while the replies to right and wrong answers exist just in `phrases`.
 */
export const phrasesIn = Object.fromEntries(
  Object.entries(tipsOf).map(([section, subject]) => [section, { click: tips[subject] }]),
);

/**
 * The book-wide lines. `click` flattens the subjects by one level in the order they are written,
 * so ten subjects of three tips give thirty strings, with the three `default` ones first;
 * reordering `tips` reorders this list. It is a new array, separate from those in `phrasesIn`. The
 * twelve `correct` and twelve `wrong` replies are not tied to a question, so they must suit
 * whichever one was answered: they name no option and give no answer away. A wrong reply opens
 * with “ERROU!” and mostly sends the reader back to the topic's text, where the answer can be
 * found.
 */
export const phrases = {
  click: Object.values(tips).flat(),
  correct: [
    'MANDOU BEM! 😎 Nem coronel da República Velha compraria esse voto.',
    'BRILHOU! 🤩 Já escrevi a emenda: feriado municipal em sua homenagem.',
    'ISSO AÍ! 😁 Resposta aprovada por unanimidade, sem emenda e sem veto.',
    'QUE ORGULHO! 🥰 Meu voto de melhor leitura do dia vai para você.',
    'BOA! 😆 A desinformação viu você chegando e saiu de fininho.',
    'FESTA! 🎉 Chama a banda, que hoje tem comício da inteligência.',
    'QUE FORÇA! 💪 Você derrubou a pergunta sem dar nenhum golpe.',
    'ESTRELA! 🌟 Vou pedir um cantinho para você na bandeira do Brasil.',
    'ACERTOU! 😂 Escondi tão bem a resposta, e você achou mesmo assim.',
    'APLAUSOS! 👏 O plenário ficou de pé, e olha que era sexta-feira.',
    'DECOLOU! 🚀 Foi mais rápido que boato em grupo de família.',
    'TAÇA NA MÃO! 🏆 Pode preparar o discurso da vitória, sem promessas.',
  ],
  wrong: [
    'ERROU! 😂 Até a resposta certa riu. Ela estava no texto, acenando.',
    'ERROU! 🤦 Essa opção tinha cara de boa candidata. Confira no tópico.',
    'ERROU! 😭 Chorei, enxuguei os óculos e achei a resposta no texto.',
    'ERROU! 🙄 A alternativa prometeu muito e não cumpriu. Releia o tópico.',
    'ERROU! 😩 Faltou pouco! Mais uma volta pelo tópico, e a próxima é sua.',
    'ERROU! 🤡 Essa resposta foi fantasiada de certa. Tire a máscara no texto.',
    'ERROU! 😤 Vou pedir recontagem! Enquanto isso, volte ao tópico.',
    'ERROU! 🥱 Essa ideia acordou cedo demais. Um café, e de volta ao texto.',
    'ERROU! 😵 As alternativas giram mesmo. O texto fica parado: confira lá.',
    'ERROU! 😓 Até meu giz derreteu. O tópico tem sombra, água e resposta.',
    'ERROU! 🤯 Que reviravolta! O final verdadeiro está no texto do tópico.',
    'ERROU! 😒 Essa opção engana na primeira leitura. Na segunda, nem tenta.',
  ],
};
