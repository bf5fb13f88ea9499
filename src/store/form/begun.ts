import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '../store';
import { written } from '../written';
import { changeFields, isSame, readForm } from './forms';
import type { FormName } from './names';

const begun = written('begunForms', (values) => values);

/** An emptied field is as in the beginning. */
const isFilled = ([, value]: [string, unknown]) => (Array.isArray(value) ? value.length > 0 : Boolean(value));

/** Never stored, whatever the form: tax numbers, and the leave to use them. They are empty when the rest is there again. */
const secrets = ['TaxIDNumber', 'ssn', 'agreement'];

interface Begun {
  values: Record<string, unknown>;
  /** What stood in the same fields before. */
  former: Record<string, unknown>;
}

function changesOf(values: Record<string, unknown>, initialValues: Record<string, unknown>): Begun | undefined {
  const changed = Object.keys(values).filter((field) => !isSame(values[field], initialValues[field]));
  const isSecret = (field: string) => secrets.includes(field);
  if (changed.length === 0) return undefined;
  const open = changed.filter((field) => !isSecret(field));
  return {
    values: Object.fromEntries(changed.map((field) => [field, isSecret(field) ? '' : (values[field] ?? '')])),
    former: Object.fromEntries(open.map((field) => [field, initialValues[field] ?? ''])),
  };
}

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
      const filled = Object.entries(latest.current).filter(isFilled);
      if (filled.length > 0) begun.set(form, Object.fromEntries(filled));
      else begun.forget(form);
      show(latest.current);
    },
    forget: () => begun.forget(form),
  };
}

/**
 * The same for the fields of a `Form`, under another name where it is for one of several records. What has been sent, or
 * changed elsewhere meanwhile, counts more than what was typed before that. Gives the way to forget it; whoever resets or
 * settles an open form needs none.
 */
export function useBegunForm<Values extends object>(form: FormName<Values>, name: string = form) {
  const [earlier] = useState(() => begun.get(name) as Partial<Begun> | undefined);
  const { values, initialValues } = useSelector((state: RootState) => state.form[form]) ?? {};
  useEffect(() => {
    const { former, values: typed } = earlier ?? {};
    const now = readForm(form).initialValues;
    const isCurrent = former && Object.entries(former).every(([field, value]) => isSame(value, now[field]));
    if (isCurrent) changeFields(form, typed as Partial<Values>);
  }, [form, earlier]);
  useEffect(() => {
    if (!values) return;
    const changes = changesOf(values, initialValues ?? {});
    if (changes) begun.set(name, changes);
    else begun.forget(name);
  }, [name, values, initialValues]);
  return () => begun.forget(name);
}
