// The elements of the home page that the inspector can take hold of.
import { showShelf, showTestMessage, showWindow } from './shortcuts.ts';

/**
 * What the inspector knows of one element, or of one group of them. The flags decide three things:
 * the frame it is measured in, whether it gets an outline, and which controls the panel draws.
 */
export interface Item {
  /**
   * Must be unique in the whole registry: it keys the selection and the chosen sizes, and is part
   * of the ids of the button and the outline.
   */
  key: string;
  name: string;
  /**
   * A single CSS selector, not a list with commas: the size control also appends `.top1` to it and
   * prints it in the CSS to copy.
   */
  sel: string;
  /** The value panel offers the text controls. */
  textEdit?: boolean;
  /** Measured against its parent instead of the stage. */
  localBounds?: boolean;
  /** The value panel offers the size control. */
  sizeEdit?: boolean;
  /** Stands for every match: it is restyled, never dragged. */
  multiSel?: boolean;
  /** The height follows the width's proportions; otherwise it equals the width. */
  sizeMode?: 'width-auto';
  /**
   * The ends of the size slider in pixels; left out, they are 12 and 80.
   */
  sizeMin?: number;
  sizeMax?: number;
}

export interface Category {
  /**
   * Shown as the heading, and made into the id of the category's block, so two categories can't
   * share it.
   */
  cat: string;
  icon: string;
  /** They bring into view what is hidden most of the time. */
  shortcuts?: Record<string, () => void>;
  /**
   * The buttons appear in this order.
   */
  items: Item[];
}

/**
 * The flags are copied into a new object, so the shared sets below can serve many items.
 */
const item = (key: string, name: string, sel: string, flags?: Partial<Item>): Item => ({
  key,
  name,
  sel,
  ...flags,
});
/**
 * For what sits inside a larger piece: shares are then of its offset parent. Without the flag the
 * frame is the stage around the element, or the window if there is none.
 */
const local = { localBounds: true };
const localText = { textEdit: true, localBounds: true };
const everyText = { textEdit: true, multiSel: true };
/**
 * The two flags belong together, since the panel draws the size control only for an item with
 * multiSel.
 */
const everySize = { sizeEdit: true, multiSel: true };

/**
 * The list follows this order, and the page's global toggle searches it by key. `rk-avatar-sz` has
 * no sizeMode, so a size of 40 makes squares of 40, and of 43 for `.rk-avatar.top1`. `card-img`
 * has one, so 120 gives a width of 120px with height auto, on a slider from 60 to 260.
 */
export const REGISTRY: Category[] = [
  {
    cat: 'Avisos',
    icon: '📜',
    shortcuts: { '▶ Abrir painel de aviso (teste)': showTestMessage },
    items: [
      item('mago-corner', 'Mago — figura do canto', '#mago-figure'),
      item('mago-img', 'Aviso — figura do mago', '#mago-aviso-mago'),
      item('mago-board', 'Aviso — painel de avisos', '#mago-aviso-board'),
      item('mago-txt', 'Aviso — caixa de texto', '#mago-bubble-text', localText),
      item('mago-ctr', 'Aviso — contador', '#mago-counter', localText),
      item('mago-ok', 'Aviso — botão Entendi', '#mago-btn-ok', local),
    ],
  },
  {
    cat: 'Zuvavor ar Izizi',
    icon: '⚔',
    shortcuts: {
      '▶ Abrir modal de explicação': () => showWindow('modal-rk-explain'),
      '▶ Abrir lista de escudeiros': () => showWindow('modal-rk-full'),
    },
    items: [
      item('rk-strip', 'Tabela lateral de ranking', '#ranking-strip'),
      item('rk-top5', 'Alunos da tabela', '#ranking-top5', local),
      item('rk-name-txt', 'Nome do aluno — texto', '.rk-name', everyText),
      item('rk-pts-txt', 'Pontuação — texto', '.rk-pts', everyText),
      item('rk-avatar-sz', 'Foto do perfil — tamanho', '.rk-avatar', everySize),
      item('rk-explain', 'Modal de explicação', '#modal-rk-explain .rk-explain-box'),
      item('rk-explain-close', 'Explicação — botão fechar', '.rk-explain-close'),
      item('rk-full-box', 'Modal lista de escudeiros', '#modal-rk-full .rk-modal-box'),
    ],
  },
  {
    cat: 'Landing',
    icon: '🏰',
    items: [
      item('plaque', 'Placa de entrada', '.plaque-img-wrapper'),
      item('books-scene', 'Livros das series', '.books-scene'),
      item('pilha', 'Pilha de livros', '.pilha-livros'),
      item('games-btn', 'Botao sala de jogos', '#games-btn'),
    ],
  },
  {
    cat: 'Navegação',
    icon: '🧭',
    items: [
      item('mago-wrapper', 'Notificação — ícone mago', '#mago-wrapper'),
      item('notif-btn', 'Sino de notificações', '#notif-btn'),
      item('chat-btn', 'Chat geral', '#chat-geral-btn'),
      item('dash-toggle', 'Menu — botão hamburguer', '#dash-toggle'),
    ],
  },
  {
    cat: 'Página de Livros',
    icon: '📚',
    shortcuts: { '▶ Abrir página de livros (1ª Série)': showShelf },
    items: [
      item('content-header', 'Barra de cabeçalho', '.content-header'),
      item('back-btn', 'Botão Voltar', '.back-btn'),
      item('tabs-bar', 'Barra de abas', '#tabs-bar'),
      item('disc-panel', 'Painel de disciplina', '.disc-panel'),
      item('disc-icon', 'Ícone da disciplina', '.disc-icon'),
      item('disc-title', 'Título da disciplina', '.disc-title'),
      item('books-grid', 'Grade de livros', '.books-grid'),
      item('book-card', 'Card do livro', '.book-card'),
      item('card-img', 'Imagem dos livros', '.card-img', {
        ...everySize,
        sizeMode: 'width-auto',
        sizeMin: 60,
        sizeMax: 260,
      }),
      item('card-label', 'Etiqueta do bimestre', '.card-label'),
      item('btn-access', 'Botão ACESSAR', '.btn-access'),
      item('btn-unavail', 'Botão INDISPONÍVEL', '.btn-unavail'),
    ],
  },
];
