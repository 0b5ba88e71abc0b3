// The choices of one attempt: on the device at once, then at the server. One save at a time for each
// question, and the latest choice wins.
import type { Answers } from './procedures.ts';
import type { KeptRecord } from './record.ts';

export type SaveState = 'blank' | 'kept' | 'saving' | 'failed' | 'saved';

export class AnswerSheet {
  readonly #sending = new Map<string, Promise<void>>();
  readonly #outcome = new Map<string, 'failed' | 'saved'>();
  /** A request that was given up may still arrive, and after a later one. */
  readonly #doubtful = new Set<string>();
  readonly #record: KeptRecord;
  readonly #attemptId: string;
  readonly #save: (question: string, letter: string) => Promise<unknown>;
  readonly #onChange: () => void;

  /** `stored` is what the server has; what never reached it counts more. */
  constructor(
    record: KeptRecord,
    attemptId: string,
    stored: Answers,
    save: (question: string, letter: string) => Promise<unknown>,
    onChange: () => void,
  ) {
    this.#record = record;
    this.#attemptId = attemptId;
    this.#save = save;
    this.#onChange = onChange;
    const kept = record.read();
    const resumed = kept.attemptId === attemptId;
    const unsaved = resumed ? kept.unsaved : [];
    const answers = { ...stored };
    for (const question of unsaved) answers[question] = kept.answers[question]!;
    const { stage, untold } = resumed ? kept : { stage: 'open' as const, untold: [] };
    record.change({ attemptId, answers, unsaved, stage, untold });
  }

  /** False once any tab has its result, or has begun the next attempt. */
  get isOpen(): boolean {
    const { attemptId, stage } = this.#record.read();
    return attemptId === this.#attemptId && stage !== 'over';
  }

  stateOf(question: string, { answers, unsaved } = this.#record.read()): SaveState {
    if (!answers[question]) return 'blank';
    if (!unsaved.includes(question)) return this.#outcome.has(question) ? 'saved' : 'kept';
    return this.#outcome.get(question) === 'failed' ? 'failed' : 'saving';
  }

  /** Rejects when the choice has not reached the server. */
  async choose(question: string, letter: string): Promise<void> {
    if (!this.isOpen) return;
    this.#record.change({ answers: { ...this.#record.read().answers, [question]: letter } });
    this.#markUnsaved(question, true);
    this.#outcome.delete(question);
    this.#onChange();
    await this.#send(question);
  }

  async sendUnsaved(): Promise<void> {
    if (!this.isOpen) return;
    await Promise.all(this.#record.read().unsaved.map((question) => this.#send(question)));
  }

  /** What the server may not have, or not the latest of: to be handed in with the attempt. */
  inDoubt(): Answers {
    const { answers, unsaved } = this.#record.read();
    const questions = this.isOpen ? [...unsaved, ...this.#doubtful] : [];
    return Object.fromEntries(questions.map((question) => [question, answers[question]!]));
  }

  #markUnsaved(question: string, unsaved: boolean): void {
    const others = this.#record.read().unsaved.filter((other) => other !== question);
    this.#record.change({ unsaved: unsaved ? [...others, question] : others });
  }

  #send(question: string): Promise<void> {
    const running = this.#sending.get(question) ?? this.#sendLatest(question);
    this.#sending.set(question, running);
    return running;
  }

  async #sendLatest(question: string): Promise<void> {
    const chosen = () => this.#record.read().answers[question]!;
    try {
      let sent: string;
      do {
        sent = chosen();
        await this.#save(question, sent);
        if (!this.isOpen) return;
        this.#markUnsaved(question, sent !== chosen());
      } while (sent !== chosen());
      this.#outcome.set(question, 'saved');
    } catch (error) {
      this.#outcome.set(question, 'failed');
      this.#doubtful.add(question);
      throw error;
    } finally {
      this.#sending.delete(question);
      this.#onChange();
    }
  }
}
