import { setTimeout as wait } from 'node:timers/promises';

/** What a test asks of the next answers: how a failure looks to the application. */
export interface Fault {
  /** A piece of the path, such as "auth/profile". */
  path: string;
  method?: string;
  /**
   * - refuse: answers `status` and `body` without doing anything;
   * - delay: answers late, by `delay` milliseconds;
   * - drop: the connection breaks before anything is done;
   * - lose: the order is carried out, and its answer never arrives.
   */
  kind: 'refuse' | 'delay' | 'drop' | 'lose';
  status?: number;
  body?: unknown;
  delay?: number;
  /** How many requests it meets; one when nothing is said. */
  times?: number;
}

export class Faults {
  /** Each request and each answer is up to so many milliseconds on its way, most of them far less. */
  slowness = 0;
  private waiting: (Fault & { times: number })[] = [];

  add(fault: Fault) {
    this.waiting.push({ ...fault, times: fault.times ?? 1 });
  }

  clear() {
    this.waiting = [];
  }

  /** Nobody who closes the backend waits for it. */
  async dawdle() {
    if (this.slowness) await wait(Math.random() ** 3 * this.slowness, undefined, { ref: false });
  }

  take(method: string, path: string): Fault | undefined {
    const found = this.waiting.find(
      (fault) => fault.times > 0 && path.includes(fault.path) && (!fault.method || fault.method === method),
    );
    if (found) found.times -= 1;
    return found;
  }
}
