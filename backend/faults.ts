import { setImmediate as turn, setTimeout as wait } from 'node:timers/promises';

/** What a test asks of the next answers: how a failure looks to the application. */
export interface Fault {
  /** A piece of the path, such as "auth/profile". */
  path: string;
  method?: string;
  /**
   * - refuse: answers `status` and `body` without doing anything;
   * - delay: answers late, by `delay` milliseconds;
   * - hold: answers once the test lets it go;
   * - drop: the connection breaks before anything is done;
   * - lose: the order is carried out, and its answer never arrives.
   *
   * Without one the answer is what it always is: the test only wants to hear of it.
   */
  kind?: 'refuse' | 'delay' | 'hold' | 'drop' | 'lose';
  status?: number;
  body?: unknown;
  delay?: number;
  /**
   * How many requests it meets; one when nothing is said. A browser asks again by itself, some six times, where the
   * connection breaks: what shall be lost to it takes 9.
   */
  times?: number;
}

/** What a test hears of its fault. */
export interface Met {
  /** Each request that it was to meet has had its answer, and who asked in this process has read it. */
  readonly isAnswered: boolean;
  /** Gives the answers that are held. */
  letGo(): void;
}

interface Waiting extends Fault, Met {
  times: number;
  unanswered: number;
  isAnswered: boolean;
  free: Promise<void>;
}

export class Faults {
  /** Each request and each answer is up to so many milliseconds on its way, most of them far less. */
  slowness = 0;
  private waiting: Waiting[] = [];

  add(fault: Fault): Met {
    const times = fault.times ?? 1;
    let letGo: () => void = () => undefined;
    const free = new Promise<void>((resolve) => (letGo = resolve));
    const added = { ...fault, times, unanswered: times, isAnswered: false, letGo, free };
    this.waiting.push(added);
    return added;
  }

  clear() {
    for (const { letGo } of this.waiting) letGo();
    this.waiting = [];
  }

  /** Nobody who closes the backend waits for it. */
  async dawdle() {
    if (this.slowness) await wait(Math.random() ** 3 * this.slowness, undefined, { ref: false });
  }

  take(method: string, path: string): Waiting | undefined {
    const found = this.waiting.find(
      (fault) => fault.times > 0 && path.includes(fault.path) && (!fault.method || fault.method === method),
    );
    if (found) found.times -= 1;
    return found;
  }

  /** Until a late answer may go: neither does anybody wait for this one. */
  async delay({ kind, delay, free }: Waiting) {
    if (kind === 'delay') await wait(delay, undefined, { ref: false });
    if (kind === 'hold') await free;
  }

  /** An answer has left, or the connection is gone. */
  async answered(fault: Waiting) {
    // It is read in one of the next turns, however long they take.
    for (let turns = 0; turns < 10; turns += 1) await turn();
    fault.unanswered -= 1;
    fault.isAnswered = fault.unanswered === 0;
  }
}
