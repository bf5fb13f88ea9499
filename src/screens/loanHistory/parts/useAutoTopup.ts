import { useState } from 'react';
import { type Order, useOrder } from '../../../api';
import { tellOutcome } from './tellOutcome';

interface AutoTopup {
  /** What the server last said. */
  record: { IsAutoTopup?: boolean; IsAutoTopUp?: boolean };
  /** Whether to go on. */
  ask: (message: string) => Promise<boolean>;
  question: (isOn: boolean) => string;
  order: (isOn: boolean) => Order;
}

/**
 * The switch that has collateral topped up by itself. It moves at once, and back again unless the server says that it is
 * so.
 */
export function useAutoTopup({ record, ask, question, order }: AutoTopup) {
  const { busy, send } = useOrder();
  const [chosen, setChosen] = useState<{ isOn: boolean; over: object }>();
  const [isAsking, setAsking] = useState(false);
  const isOn = chosen?.over === record ? chosen.isOn : Boolean(record.IsAutoTopup ?? record.IsAutoTopUp);

  const change = async (next: boolean) => {
    setChosen({ isOn: next, over: record });
    setAsking(true);
    const isSure = await ask(question(isOn));
    setAsking(false);
    const outcome = isSure ? await send(order(next)) : undefined;
    if (outcome?.result !== 'done') setChosen(undefined);
    if (outcome) tellOutcome(outcome);
  };
  return { value: isOn, disabled: busy || isAsking, onValueChange: (next: boolean) => void change(next) };
}
