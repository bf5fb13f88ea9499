import { createContext, use } from 'react';
import type { TermDeposit } from '../../../api';
import { InvestmentHistoryItem } from '../../../features';

/** Opens one deposit of the list. */
export const OpenDeposit = createContext<(id: TermDeposit['id']) => void>(() => undefined);

/** The list knows its rows by their component, which has to stay the same. */
export function Row({ item }: { item: TermDeposit }) {
  const open = use(OpenDeposit);
  return <InvestmentHistoryItem item={item} onPress={() => open(item.id)} />;
}
