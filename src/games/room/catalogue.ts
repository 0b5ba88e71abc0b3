// The games of the room, in the order shown. An outside game is offered once it has an address.

export interface GameEntry {
  /** Also its `game_id` in the school's scores. */
  id: string;
  /**
   * Heads the game's block of best scores, and goes to the shell's viewer as its title.
   */
  name: string;
  /**
   * Written as text before the name in the ranking's heading, so an emoji and a pair of letters
   * both work; the path of a picture would appear as words.
   */
  icon: string;
  desc: string;
  /** A page of ours, or "https://…". */
  url: string;
  /** False for a game without a list of best scores. */
  ranking?: false;
  /** Its card has a button that asks the phone shell first, not a plain link. */
  openInternally?: true;
  /**
   * `openGameUrl` then tries the shell's game viewer before its browser. A page of ours leaves for
   * its address before this is looked at, so there it changes nothing.
   */
  useNativeGameView?: true;
  /** False asks the shell's viewer to let advertisements through. */
  adBlock?: boolean;
  /** The viewer's preset for this game's page. */
  automationKey?: string;
}

/**
 * `GAME_COVERS` spells this id out again, so the two must change together. It is also the
 * `game_id` under which scores are read: with a new value the ranking would no longer find the
 * rows stored under the old one.
 */
export const climberId = 'brasmoria';

/**
 * What the games on other sites have in common. An entry spreads it after its address and may then
 * overrule it, because the later property wins: `contexto` first receives `adBlock: true` and then
 * sets it to false. Written before the spread, that false would be lost. `as const` keeps the
 * literal types `false` and `true`, which `ranking` and `openInternally` demand; a plain `boolean`
 * would not fit `GameEntry`.
 */
const outside = {
  ranking: false,
  openInternally: true,
  useNativeGameView: true,
  adBlock: true,
} as const;

/**
 * An `id` must occur once, since a click in the room opens the first entry that matches. An entry
 * without `ranking: false` gets a block of best scores there, and that costs one more query when
 * the room wakes. At present this is the climber alone.
 */
export const GAMES: GameEntry[] = [
  {
    id: 'jogo-da-velha',
    name: 'Jogo da Velha',
    icon: 'OX',
    desc: 'Escolha entre duelo local no mesmo aparelho ou partida online por convite entre alunos.',
    url: '/games/jogo-da-velha/index.html',
    ranking: false,
  },
  {
    id: 'contexto',
    name: 'Contexto',
    icon: '🧠',
    desc: 'Descubra a palavra secreta dentro do app e desafie seu raciocinio a cada tentativa.',
    url: 'https://contexto.me/pt/',
    ...outside,
    adBlock: false,
  },
  {
    id: 'termo',
    name: 'Termo',
    icon: 'TM',
    desc: 'Descubra a palavra do dia dentro do app e jogue no mesmo modo limpo dos outros desafios web.',
    url: 'https://term.ooo/',
    ...outside,
  },
  {
    id: 'colorfle',
    name: 'Colorfle',
    icon: 'CF',
    desc: 'Descubra a cor secreta dentro do app e jogue no mesmo modo limpo dos desafios web.',
    url: 'https://colorfle.com/',
    ...outside,
  },
  {
    id: 'globle',
    name: 'Globle',
    icon: 'GB',
    desc: 'Descubra o pais secreto dentro do app e jogue no mesmo modo limpo dos desafios web.',
    url: 'https://globle-game.com/game',
    ...outside,
  },
  {
    id: 'geoguessr',
    name: 'GeoGuessr',
    icon: 'GG',
    desc: 'Explore mapas, observe paisagens e tente descobrir o local correto dentro do app.',
    url: 'https://www.geoguessr.com/pt',
    ...outside,
  },
  {
    id: 'level-devil',
    name: 'Level Devil',
    icon: 'LD',
    desc: 'Abra o desafio de plataforma já com foco total no quadro do jogo, escondendo a página ao redor.',
    url: 'https://poki.com/br/g/level-devil',
    ...outside,
    automationKey: 'level-devil',
  },
  {
    id: 'arithmetica',
    name: 'Arithmetica',
    icon: 'AR',
    desc: 'Resolva contas com rapidez dentro do app e abra o desafio ja em modo imersivo de tela cheia.',
    url: 'https://poki.com/br/g/arithmetica',
    ...outside,
    automationKey: 'arithmetica',
  },
  {
    id: 'damas',
    name: 'Damas',
    icon: 'DM',
    desc: 'Abra a versao online de damas dentro do app e entre direto em modo imersivo com foco total no tabuleiro.',
    url: '',
    ...outside,
    automationKey: 'damas-online',
  },
  {
    id: 'futebol-de-botao',
    name: 'Futebol de Botao',
    icon: 'FB',
    desc: 'Entre no desafio de futebol de botao dentro do app com abertura limpa, sem anuncios e foco total na partida.',
    url: '',
    ...outside,
    automationKey: 'soccer-caps',
  },
  {
    id: 'conexo',
    name: 'Conexo',
    icon: 'CN',
    desc: 'Encontre as conexoes entre as palavras e jogue dentro do app em modo limpo.',
    url: 'https://conexo.ws/pt/',
    ...outside,
    adBlock: false,
  },
  {
    id: climberId,
    name: 'Brasmoria',
    icon: '⚔️',
    desc: 'Guia a esfera sagrada pelos 7 mundos medievais. Plataformas, relíquias e criaturas te aguardam na subida.',
    url: '/games/brasmoria/index.html',
  },
];

/** Under assets/images/sala-jogos/capas_jogos/. */
export const GAME_COVERS: Partial<Record<string, string>> = {
  'jogo-da-velha': 'jogodavelha.svg',
  contexto: 'contexto.svg',
  termo: 'termo.svg',
  colorfle: 'colorfle.svg',
  globle: 'globle.svg',
  geoguessr: 'geoguessr.svg',
  'level-devil': 'leveldevil.svg',
  arithmetica: 'aritmetica.svg',
  damas: 'damas.svg',
  'futebol-de-botao': 'futeboldebotao.svg',
  conexo: 'conexo.svg',
  brasmoria: 'brasmoria.svg',
};
