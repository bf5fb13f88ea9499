import { type ChatDraft, type ChatMessage, ChatServices, orderKey, uploadFile, withPatience } from '../../../api';
import { thisCustomer } from '../../../api/auth/session';
import { tellPlainly } from '../../../store';
import { type ErrorRecord, Utils } from '../../../utils';
import { signal } from '../../../utils/signal';
import type { Attachment } from '../composer/attachments';
import { line } from './line';
import { written } from './written';

/** A message on its way. */
export interface Outgoing {
  /** "temp-" and the moment at which it was written. */
  id: string;
  /** As its writer sees it meanwhile. */
  copy: ChatMessage;
  draft: ChatDraft;
  files: Attachment[];
  /** Where the conversation is told of it. */
  topic?: string;
  failed: boolean;
  /** Under which the platform knows it again when it comes twice. */
  key: string;
}

/** A conversation, or a thread of it. */
type Place = string;
type Sent = { id: string; message: ChatMessage };

const letters = written<readonly Outgoing[]>();
const changed = signal<[place: Place, sent?: Sent]>();
const none: readonly Outgoing[] = [];

function write(place: Place, change: (all: readonly Outgoing[]) => readonly Outgoing[], sent?: Sent) {
  letters().set(place, change(outbox.of(place)));
  changed.tell(place, sent);
}

let latest = Promise.resolve();

/** What is written one after the other arrives so, on a slow line too. One that takes very long is overtaken. */
function inTurn<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  const answer = latest.then(send);
  latest = withPatience(answer);
  return answer;
}

async function carry(place: Place, letter: Outgoing) {
  const { id, draft, files, topic, key } = letter;
  const isTheirs = thisCustomer();
  try {
    // What has arrived once needn't go again.
    if (files.length && !draft.images_url) {
      draft.images_url = JSON.stringify(await Promise.all(files.map(uploadFile)));
    }
    // Whoever has signed in meanwhile doesn't speak for them.
    if (!isTheirs()) throw new Error('Its writer has left.');
    const message = await inTurn(() => ChatServices.send(draft, key));
    if (isTheirs()) line.tell(topic, JSON.stringify({ ...message, temp_id: id }));
    write(place, (all) => all.filter((one) => one.id !== id), isTheirs() ? { id, message } : undefined);
  } catch (failure) {
    write(place, (all) => all.map((one) => (one.id === id ? { ...one, failed: true } : one)));
    const { status = 0 } = failure as ErrorRecord;
    const message = Utils.getErrorRequestMessage(failure as ErrorRecord);
    // Sent again as it is, it would be refused again.
    if (isTheirs() && status >= 400 && status < 500 && message !== 'common.error') {
      tellPlainly(message);
    }
  }
}

/** Messages that are being sent, and those that could not be: they stay until they have arrived, also when their screen goes. */
export const outbox = {
  of: (place: Place): readonly Outgoing[] => letters().get(place) ?? none,
  send(place: Place, letter: Omit<Outgoing, 'failed' | 'key'>): Promise<void> {
    const whole = { ...letter, failed: false, key: orderKey() };
    write(place, (all) => [...all, whole]);
    return carry(place, whole);
  },
  async retry(place: Place, id: string) {
    const letter = outbox.of(place).find((one) => one.id === id);
    if (!letter?.failed) return;
    const again = { ...letter, failed: false };
    write(place, (all) => all.map((one) => (one.id === id ? again : one)));
    await carry(place, again);
  },
  /** Gives up what has not arrived. */
  discard(place: Place, id: string) {
    write(place, (all) => all.filter((one) => one.id !== id || !one.failed));
  },
  subscribe: changed.subscribe,
};
