import { type ComponentType, createContext, use } from 'react';
import type { TermDeposit } from '../../../api';

export interface TermRowProps {
  item: TermDeposit;
  onPress: () => void;
}

interface History {
  /** Opens one deposit of the list. */
  open: (id: TermDeposit['id']) => void;
  ItemComponent?: ComponentType<TermRowProps>;
}

export const HistoryOfRows = createContext<History>({ open: () => undefined });

/** The list knows its rows by their component, which has to stay the same. */
export function Row({ item }: { item: TermDeposit }) {
  const { open, ItemComponent } = use(HistoryOfRows);
  return ItemComponent && <ItemComponent item={item} onPress={() => open(item.id)} />;
}
