// The teacher's notices that a student has yet to confirm, oldest first.

export interface Notice {
  id: string;
  titulo: string;
  texto: string;
}

export interface NoticeQueue {
  waiting: Notice[];
  /** How many were confirmed since the queue was filled. */
  position: number;
}

export const emptyQueue: NoticeQueue = { waiting: [], position: 0 };

const idsOf = (notices: Notice[]) => notices.map(({ id }) => id).join();

/** The same notices once more change nothing: the count goes on where it was. */
export const refill = (queue: NoticeQueue, waiting: Notice[]): NoticeQueue =>
  idsOf(waiting) === idsOf(queue.waiting) ? queue : { waiting, position: 0 };

export const add = (queue: NoticeQueue, notice: Notice): NoticeQueue =>
  queue.waiting.some(({ id }) => id === notice.id)
    ? queue
    : { ...queue, waiting: [...queue.waiting, notice] };

/** By id: while a confirmation was on its way, another notice may have become the first. */
export function remove(queue: NoticeQueue, noticeId: string): NoticeQueue {
  const waiting = queue.waiting.filter(({ id }) => id !== noticeId);
  if (waiting.length === queue.waiting.length) return queue;
  return { waiting, position: waiting.length > 0 ? queue.position + 1 : 0 };
}

export function counterText({ waiting, position }: NoticeQueue): string {
  const total = position + waiting.length;
  return total > 1 ? `Aviso ${position + 1} de ${total}` : '';
}

export const wizardPicture = (position = 0): string =>
  `assets/images/avatar-mago/mago-${[1, 3, 5, 7][position % 4]}.webp`;
