import { Utils } from '../utils';
import { type CachedRecords, updateReduxAction } from './cache';
import { readCached, store } from './store';

/** After the last letter, in milliseconds. */
const pause = 500;

/**
 * What somebody has written, by what it is for: a conversation, a thread, a form. It is there again when they have had to
 * sign in anew, or the application has ended meanwhile, and for nobody else. `toKeep` gives what of it outlives the
 * application.
 */
export function written<Name extends 'chatDrafts' | 'chatLetters' | 'begunForms'>(
  name: Name,
  toKeep: (value: CachedRecords[Name][string]) => CachedRecords[Name][string] | undefined,
) {
  type Value = CachedRecords[Name][string];
  let all = new Map<string, Value>();
  let writer: unknown;
  let key = Utils.getReduxKeyFromUser(name);
  let timer: ReturnType<typeof setTimeout> | undefined;
  const change = () => {
    clearTimeout(timer);
    timer = undefined;
    const kept = [...all].map(([place, value]) => [place, toKeep(value)] as const).filter(([, value]) => value);
    return updateReduxAction(key, Object.fromEntries(kept) as never);
  };
  const keep = () => void store.dispatch(change());
  const own = () => {
    const { userProfile } = store.getState().account;
    if (userProfile && userProfile.ID !== writer) {
      // Somebody else's screen can be asking, while it is drawn.
      if (timer) void Promise.resolve(change()).then(store.dispatch);
      writer = userProfile.ID;
      key = Utils.getReduxKeyFromUser(name);
      all = new Map(Object.entries((readCached(key) ?? {}) as Record<string, Value>));
    }
    return all;
  };
  return {
    get: (place: string): Value | undefined => own().get(place),
    /** Nothing is written any more: what has been sent isn't there again after a reload. */
    forget(place: string) {
      if (own().delete(place)) keep();
    },
    set(place: string, value: Value) {
      own().set(place, value);
      clearTimeout(timer);
      timer = setTimeout(keep, pause);
    },
  };
}
