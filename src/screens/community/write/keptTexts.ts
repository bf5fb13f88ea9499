import type { KeptText } from '../../../api';
import { ofSession } from '../../../api/auth/session';
import { readCached, store, updateReduxAction } from '../../../store';
import { Utils } from '../../../utils';

const newThread = 'new ';

/** The name of a comment that is being written, of an answer to one, or of a change. */
export const replyName = (thread: number, replyTo?: number, reply?: number) =>
  ['reply', thread, replyTo, reply].join(' ');

/** By the name of its text, what is on its way to the platform: savings of one text wait for each other. */
export const savings = ofSession(() => new Map<string, Promise<unknown>>());

/**
 * Texts of one customer that the platform doesn't have yet, on this phone alone: by the draft, or under a name of their
 * own. Whoever writes holds on to them: they are still there when the session has ended.
 */
export function keptTexts() {
  const key = Utils.getReduxKeyFromUser('forumTexts');
  const all = () => readCached(key) ?? {};
  const write = (texts: Record<string, KeptText>) => void store.dispatch(updateReduxAction(key, texts));
  return {
    /** For a thread that has no draft yet. */
    nameNew: () => `${newThread}${Date.now()}`,
    read: (name: string): KeptText | undefined => all()[name],
    /** The name of a new thread that was left, and never arrived. */
    findNew: () => Object.keys(all()).find((name) => name.startsWith(newThread) && !savings().has(name)),

    keep(name: string, text: KeptText) {
      write({ ...all(), [name]: text });
    },
    /** Without `text`, whatever it says by now. */
    forget(name: string, text?: KeptText) {
      const { [name]: known, ...others } = all();
      if (known && (!text || JSON.stringify(known) === JSON.stringify(text))) write(others);
    },
  };
}

export type KeptTexts = ReturnType<typeof keptTexts>;
