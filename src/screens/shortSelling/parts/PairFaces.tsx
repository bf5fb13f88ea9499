import type { ReactNode } from 'react';
import { Body, ListEmpty, LoadFailed } from '../../../components';
import { LoadingView } from '../../../components/pages/loadingView';
import { ShortFormStyles } from '../../../features';
import type { usePairChoice } from './usePairChoice';

interface PairFacesProps {
  choice: ReturnType<typeof usePairChoice>;
  /** Where no pair is offered: a text key. */
  empty?: string;
  children: ReactNode;
}

/** A form about a pair, once the pairs of its mode are there. */
export function PairFaces({ choice: { pairs, pair, prices }, empty = 'common.no_data', children }: PairFacesProps) {
  const content = () => {
    if (!pairs.data)
      return pairs.failed ? <LoadFailed onRetry={() => void pairs.reload()} /> : <LoadingView theme="light" />;
    if (!pair) return <ListEmpty description={empty} />;
    if (prices.collateralPrice && prices.borrowPrice) return children;
    return prices.loading ? <LoadingView theme="light" /> : <LoadFailed onRetry={() => void prices.reload()} />;
  };
  return <Body containerStyle={ShortFormStyles.body}>{content()}</Body>;
}
