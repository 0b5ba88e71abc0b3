// The rooms that share the home page with the shelves: bell, notices, guild chat, ranking, layout
// inspector. Each is built apart and puts its operations here when its module loads; the home page
// calls what is there and does without the rest.
import type { Session } from '@supabase/supabase-js';

export interface HomeNeighbours {
  /** The bell of a student who signed in by name. */
  initAlunoNotif(studentId: string): void;
  /** The bell of an account: the teacher's, or a student's own. */
  initNotifications(account: Session): void;
  initChatGeral(
    userId: string,
    type: 'aluno' | 'profile',
    name: string,
    serie: string,
    isTeacher: boolean,
  ): void;
  openChatGeral(): void;
  closeChatGeral(): void;
  _hudConfigInitForAdmin(): void;
}

export const neighbours: Partial<HomeNeighbours> = {};
