import { useEffect, useRef, useState } from 'react';

export interface Loaded<Data> {
  /** Absent until the first answer; what is shown stays when a later load of the same subject fails. */
  data?: Data;
  loading: boolean;
  /** The latest load failed. */
  failed: boolean;
  reload: () => Promise<void>;
}

/** An answer has come, or none will before another try. */
export const isSettled = ({ data, failed }: Loaded<unknown>): boolean => data !== undefined || failed;

/**
 * Loads what a screen shows. `subject` names what is asked for (an id, a filter, a mode): when it changes, the old
 * answer goes at once. An answer that was overtaken by a newer question is dropped; `load` can ask `isCurrent` before it
 * writes an answer elsewhere, such as into the store.
 */
export function useLoad<Data>(subject: string, load: (isCurrent: () => boolean) => Promise<Data>): Loaded<Data> {
  const [state, setState] = useState<{ subject: string; data?: Data; loading: boolean; failed: boolean }>({
    subject,
    loading: true,
    failed: false,
  });
  const latest = useRef(0);
  const question = useRef(load);
  useEffect(() => {
    question.current = load;
  });

  const ask = useRef(async (about: string) => {
    latest.current += 1;
    const mine = latest.current;
    const isCurrent = () => latest.current === mine;
    setState((before) => ({
      subject: about,
      data: before.subject === about ? before.data : undefined,
      loading: true,
      failed: false,
    }));
    try {
      const data = await question.current(isCurrent);
      if (isCurrent()) setState({ subject: about, data, loading: false, failed: false });
    } catch {
      if (isCurrent()) setState((before) => ({ ...before, loading: false, failed: true }));
    }
  }).current;

  useEffect(() => {
    void ask(subject);
    return () => {
      latest.current += 1;
    };
  }, [ask, subject]);

  const fresh = state.subject === subject;
  return {
    data: fresh ? state.data : undefined,
    loading: !fresh || state.loading,
    failed: fresh && state.failed,
    reload: () => ask(subject),
  };
}
