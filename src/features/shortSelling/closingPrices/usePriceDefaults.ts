import BigNumber from 'bignumber.js';
import { useEffect, useRef } from 'react';
import { changeFields, type FormName, readForm, refillForm } from '../../../store';
import type { ClosingPrices } from './SetTPAndTLForm';

/** 0 and what can't be worked out are no prices. */
const textOf = (price: number | undefined) =>
  price && Number.isFinite(price) && price > 0 ? new BigNumber(price).toFixed() : '';

/**
 * Fills in the prices of a position, and follows them. What somebody has typed, slid or filled in stays, until `subject`
 * (the pair, or the mode with it) is another one.
 */
export function usePriceDefaults(
  form: FormName<ClosingPrices>,
  subject: string | undefined,
  prices: { stopPrice?: number; profitPrice?: number },
) {
  const filledFor = useRef<string>(undefined);
  const stopPrice = textOf(prices.stopPrice);
  const profitPrice = textOf(prices.profitPrice);
  useEffect(() => {
    if (subject === undefined) return;
    const { initialValues } = readForm(form);
    if (filledFor.current !== subject) {
      filledFor.current = subject;
      const { stopPrice: stop = '', profitPrice: profit = '' } = initialValues;
      changeFields(form, { stopPrice: stop, profitPrice: profit });
    }
    refillForm(form, { ...initialValues, stopPrice, profitPrice });
  }, [form, subject, stopPrice, profitPrice]);
}
