import { useState } from 'react';
import { type CollateralPair, usePairs } from '../../../api';
import { isTrialOf, usePairPrices } from '../../../features';

export interface PairParams {
  /** To begin with. */
  pair?: Pick<CollateralPair, 'ID'>;
  /** Practice money. */
  isTrial?: unknown;
}

/** Real or practice money, the pairs of that, and the chosen one with its prices. */
export function usePairChoice(
  params: PairParams | undefined,
  isOffered: (pair: CollateralPair) => boolean = () => true,
) {
  const [isTrial, setTrial] = useState(isTrialOf(params?.isTrial));
  const [chosen, choose] = useState(params?.pair?.ID);
  // Whoever is led back here from another screen brings its mode along, and may bring a pair.
  const [given, setGiven] = useState(params);
  if (params !== given) {
    setGiven(params);
    setTrial(isTrialOf(params?.isTrial));
    if (params?.pair) choose(params.pair.ID);
  }
  const pairs = usePairs(isTrial);
  const offered = pairs.data?.filter(isOffered) ?? [];
  const pair = offered.find(({ ID }) => ID === chosen) ?? offered[0];
  const prices = usePairPrices(pair);
  const [isQuiet, setQuiet] = useState(false);
  return {
    isTrial,
    setTrial,
    pairs,
    offered,
    pair,
    choose,
    prices,
    /** What somebody has set for one pair and mode says nothing of another. */
    subject: pair && `${pair.ID} ${isTrial}`,
    /** Nothing is ordered by what the last visit was told. */
    isFresh: (isQuiet || !pairs.loading) && !prices.loading,
    /** Brings the positions up to date without holding anybody up. */
    refresh: async () => {
      setQuiet(true);
      await pairs.reload();
      setQuiet(false);
    },
  };
}
