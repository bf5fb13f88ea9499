import type { ReactNode } from 'react';
import type { ShownStatus } from '../../../tables';
import { Cell, RowCard } from './RowCard';

interface CoinCardProps {
  coin: { Symbol: string; IconURL: string; locale_date: string };
  /** Shown as it is. */
  amount: string;
  status?: ShownStatus;
  /** Stands under the amount. */
  children?: ReactNode;
  onPress?: () => void;
}

/** A row about coins: which, when, and how many. */
export const CoinCard = ({ coin, amount, status, children, onPress }: CoinCardProps) => (
  <RowCard
    onPress={onPress}
    right={
      <>
        <Cell isAmount value={amount} status={status} />
        {children}
      </>
    }
  >
    <Cell value={coin.Symbol} iconUrl={coin.IconURL} date={coin.locale_date} />
  </RowCard>
);
