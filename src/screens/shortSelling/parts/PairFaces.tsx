import type { ReactNode } from 'react';
import { ListEmpty } from '../../../components';
import type { usePairChoice } from './usePairChoice';
import { Waiting } from './Waiting';

interface PairFacesProps {
  choice: ReturnType<typeof usePairChoice>;
  /** Where no pair is offered: a text key. */
  empty?: string;
  children: ReactNode;
}

/** A form about a pair, once the pairs of its mode are there. */
export function PairFaces({ choice: { pairs, pair, prices }, empty = 'common.no_data', children }: PairFacesProps) {
  if (!pairs.data) return <Waiting loading={!pairs.failed} onRetry={pairs.reload} />;
  if (!pair) return <ListEmpty description={empty} />;
  if (prices.collateralPrice && prices.borrowPrice) return children;
  return <Waiting loading={prices.loading} onRetry={prices.reload} />;
}
