// What the side menu offers to whom.

export type MenuRole = 'visitor' | 'aluno' | 'admin';

export interface MenuItem {
  id: string;
  icon: string;
  label: string;
  roles: readonly MenuRole[];
  /** The page it leads to; without one it acts on this page. */
  href?: string;
  /** Until the device turns out to have a use for it. */
  hidden?: boolean;
}

const everybody: MenuRole[] = ['visitor', 'aluno', 'admin'];
const members: MenuRole[] = ['aluno', 'admin'];

export const menuItems: readonly MenuItem[] = [
  { id: 'dash-search', icon: '🔍', label: 'Buscar colega', roles: everybody },
  { id: 'dash-login', icon: '🔐', label: 'Entrar', roles: ['visitor'], href: 'auth/login.html' },
  {
    id: 'dash-perfil',
    icon: '👤',
    label: 'Meu Perfil',
    roles: members,
    href: 'auth/login.html',
  },
  { id: 'dash-ranking', icon: '🏆', label: 'Ranking', roles: members },
  { id: 'dash-chat', icon: '💬', label: 'Chat da guilda', roles: members },
  {
    id: 'dash-admin',
    icon: '📖',
    label: 'Painel do professor',
    roles: ['admin'],
    href: 'auth/admin.html',
  },
  { id: 'dash-schools', icon: '🏫', label: 'Trocar de escola', roles: ['admin'] },
  { id: 'dash-update', icon: '🔄', label: 'Atualizar', roles: everybody, hidden: true },
  { id: 'dash-install', icon: '📲', label: 'Instalar o app', roles: everybody, hidden: true },
  { id: 'dash-settings', icon: '⚙️', label: 'Configurações', roles: everybody },
];
