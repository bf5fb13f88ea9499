import { sealedStorage } from './sealedStorage';

export const entry = 'root';
const notKept = ['form', 'toast'];
export const READ_BACK = 'READ_BACK';

type State = Record<string, unknown>;
interface Kept {
  getState(): object;
  dispatch(action: { type: string; payload: unknown }): unknown;
  subscribe(listener: () => void): unknown;
}

function parse(text: string | null): State {
  try {
    const found: unknown = JSON.parse(text ?? '{}');
    return typeof found === 'object' && found !== null ? (found as State) : {};
  } catch {
    return {};
  }
}

/** Reads the stored slices back once, then writes the whole entry again after each change of one of them. */
export function persist(store: Kept) {
  const kept = () => Object.entries(store.getState() as State).filter(([slice]) => !notKept.includes(slice));
  let written: State = {};
  let writing = Promise.resolve();
  let due = false;
  let isStopped = false;

  const read = async () => parse(await sealedStorage.getItem(entry).catch(() => null));
  const write = async () => {
    due = false;
    if (isStopped) return;
    written = Object.fromEntries(kept());
    try {
      await sealedStorage.setItem(entry, JSON.stringify(written));
    } catch {
      // The next change brings everything along.
      written = {};
    }
  };
  /** Changes that come while one write runs go out together in the next. */
  const onChange = () => {
    if (due || kept().every(([slice, value]) => written[slice] === value)) return;
    due = true;
    writing = writing.then(write);
  };

  const ready = (async () => {
    store.dispatch({ type: READ_BACK, payload: await read() });
    store.subscribe(onChange);
    onChange();
  })();

  const stop = () => {
    isStopped = true;
  };
  return { ready, read, stop, written: () => writing };
}
