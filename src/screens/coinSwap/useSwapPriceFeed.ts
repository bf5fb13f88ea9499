import { useEffect, useReducer, useState } from 'react';
import { CollateralService } from '../../api';
import type { ScreenNavigation } from '../../components/pages/screen';
import { appState } from '../../platform/appState';
import { readQuote, type SwapQuote } from './quote';

/** Seconds between two quotes. */
export const TIMER_RELOAD = 30;
/** Milliseconds that a price counts when none follows: somebody was away, or nobody answers. */
const longest = 2 * TIMER_RELOAD * 1000;

interface Settled {
  pair: string;
  question: number;
  /** The latest one, and when it came. */
  quote?: SwapQuote;
  quotedAt: number;
  failed: boolean;
  /** When the next quote is asked for. */
  until: number;
}

/** What a pair is worth, asked for every half minute and whenever somebody comes back to it. */
export function useSwapPriceFeed(pair: string | undefined, navigation: Pick<ScreenNavigation, 'addListener'>) {
  const [question, askAgain] = useReducer((count: number) => count + 1, 0);
  const [settled, setSettled] = useState<Settled>();

  useEffect(() => {
    if (!pair) return undefined;
    let isOvertaken = false;
    void CollateralService.getCollateralPrice(pair.split(',')).then((prices) => {
      if (isOvertaken) return;
      const quote = readQuote(pair, prices);
      const now = Date.now();
      setSettled((before) => ({
        pair,
        question,
        quote: quote ?? before?.quote,
        quotedAt: quote ? now : (before?.quotedAt ?? 0),
        failed: !quote,
        until: now + TIMER_RELOAD * 1000,
      }));
    });
    return () => {
      isOvertaken = true;
    };
  }, [pair, question]);

  const isAnswered = settled?.pair === pair && settled?.question === question;
  const until = isAnswered ? settled?.until : undefined;
  useEffect(() => {
    if (until === undefined) return undefined;
    const timer = setTimeout(askAgain, until - Date.now());
    return () => clearTimeout(timer);
  }, [until]);

  const hasQuoted = settled?.quote !== undefined;
  useEffect(() => {
    const subscription = appState.subscribe((state) => state === 'active' && askAgain());
    const stop = hasQuoted ? navigation.addListener('focus', askAgain) : undefined;
    return () => {
      subscription.remove();
      stop?.();
    };
  }, [hasQuoted, navigation]);

  const { quote, quotedAt = 0 } = settled ?? {};
  return {
    /** The latest one of this very pair. */
    quote: quote?.pair === pair && Date.now() - quotedAt < longest ? quote : undefined,
    loading: !isAnswered || settled?.failed === true,
    until,
    onRefreshCountDown: askAgain,
  };
}
