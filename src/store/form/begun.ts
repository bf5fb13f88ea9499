import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '../store';
import { written } from '../written';
import { changeFields, isSame } from './forms';
import type { FormName } from './names';

const begun = written('begunForms', (values) => values);

function keep(form: string, values: object, isWorthKeeping: (entry: [name: string, value: unknown]) => boolean) {
  const kept = Object.entries(values).filter(isWorthKeeping);
  if (kept.length > 0) begun.set(form, Object.fromEntries(kept));
  else begun.forget(form);
}
/** An emptied field is as in the beginning. */
const isFilled = ([, value]: [string, unknown]) => (Array.isArray(value) ? value.length > 0 : Boolean(value));

/**
 * Like `useState`, for what takes minutes to fill in: it is there again when somebody has looked something up, has loaded
 * the page anew, or their phone has ended the application. `forget` it once it has arrived.
 */
export function useBegun<Values extends object>(form: FormName<Values>, first: Values) {
  const [values, show] = useState<Values>(() => ({ ...first, ...begun.get(form) }));
  const latest = useRef(values);
  return {
    values,
    change: (part: Partial<Values>) => {
      latest.current = { ...latest.current, ...part };
      keep(form, latest.current, isFilled);
      show(latest.current);
    },
    forget: () => begun.forget(form),
  };
}

/**
 * The same for the fields of a `Form`, under another name where it is for one of several records. Gives the way to forget
 * them; whoever resets the form needs none.
 */
export function useBegunForm<Values extends object>(form: FormName<Values>, name: string = form) {
  const [earlier] = useState(() => begun.get(name) as Partial<Values> | undefined);
  const { values, initialValues } = useSelector((state: RootState) => state.form[form]) ?? {};
  useEffect(() => {
    if (earlier) changeFields(form, earlier);
  }, [form, earlier]);
  useEffect(() => {
    if (values) keep(name, values, ([field, value]) => !isSame(value, initialValues?.[field]));
  }, [name, values, initialValues]);
  return () => begun.forget(name);
}
