import BigNumber from 'bignumber.js';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type FormName, readForm, refillForm } from '../../../store';
import type { ClosingPrices } from './SetTPAndTLForm';

/**
 * Fills fields in, and follows what they are filled with. What somebody has typed, slid or filled in stays, until
 * `subject` (the pair, or the mode with it) is another one.
 */
export function useFormDefaults<Values extends object>(
  form: FormName<Values>,
  subject: string | undefined,
  defaults: Partial<Record<keyof NoInfer<Values> & string, string>>,
) {
  const filledFor = useRef<string>(undefined);
  const fill = useEffectEvent(() => {
    if (filledFor.current !== subject) {
      filledFor.current = subject;
      // What the form holds counts as filled in now: the next filling takes its place.
      const { initialValues, values } = readForm(form);
      const held = Object.keys(defaults).map((name) => [name, values[name]]);
      refillForm(form, { ...initialValues, ...Object.fromEntries(held) } as Partial<Values>);
    }
    refillForm(form, { ...readForm(form).initialValues, ...defaults } as Partial<Values>);
  });
  const given = JSON.stringify(defaults);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `given` stands for the values
  useEffect(() => {
    if (subject !== undefined) fill();
  }, [form, subject, given]);
}

/** 0 and what can't be worked out are no prices. */
const textOf = (price: number | undefined) =>
  price && Number.isFinite(price) && price > 0 ? new BigNumber(price).toFixed() : '';

/** The same for the prices of a position. */
export const usePriceDefaults = (
  form: FormName<ClosingPrices>,
  subject: string | undefined,
  { stopPrice, profitPrice }: { stopPrice?: number; profitPrice?: number },
) => useFormDefaults(form, subject, { stopPrice: textOf(stopPrice), profitPrice: textOf(profitPrice) });
