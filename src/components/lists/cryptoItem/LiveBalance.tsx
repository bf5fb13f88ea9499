import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import type { CollateralBalance } from '../../../api/collateral';
import { Utils } from '../../../utils';
import { TIME_INTERVAL, useCountUp } from '../../display/countUp';
import { Text } from '../../display/text';
import { bonusBalance, grownBalance, growsItself, payersOf } from './interest';

interface BalanceProps {
  item: CollateralBalance;
  style?: StyleProp<TextStyle>;
  /** The balance is in sight: it grows on. */
  isFocus?: boolean;
}

const look = { numberOfLines: 1, adjustsFontSizeToFit: true };

const Still = ({ item: { Balance }, style }: BalanceProps) => (
  <Text
    {...look}
    originalValue={Utils.formatCollateralAmountDisplay(Balance, Number(Balance) > 0 ? 8 : 0)}
    style={style}
  />
);

interface GrowingProps extends Omit<BalanceProps, 'item'> {
  /** When what it grows from was loaded: later interest is added to it. */
  since: number;
  balanceNow: () => number;
}

/** Climbs from nothing to the balance, and on with its interest. It redraws itself alone. */
function Growing({ since, balanceNow, isFocus, style }: GrowingProps) {
  const [target, setTarget] = useState(0);
  const tick = useEffectEvent(() => setTarget(balanceNow()));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a balance that has just come is told at once
  useEffect(() => {
    tick();
    if (!isFocus) return;
    const timer = setInterval(tick, TIME_INTERVAL);
    return () => clearInterval(timer);
  }, [isFocus, since]);
  const shown = useCountUp(target, 8);
  return <Text {...look} originalValue={Utils.formatCurrencyByLocale(String(shown), 8)} style={style} />;
}

/** The moment at which this record came. */
function useArrival(item: CollateralBalance): number {
  const [last, setLast] = useState(() => ({ item, at: Date.now() }));
  if (last.item === item) return last.at;
  const next = { item, at: Date.now() };
  setLast(next);
  return next.at;
}

/** What there is of a coin. While it earns interest in itself it can be seen growing. */
export function CollateralFlex({ item, style, isFocus }: BalanceProps) {
  const since = useArrival(item);
  if (!growsItself(item)) return <Still item={item} style={style} />;
  return <Growing since={since} balanceNow={() => grownBalance(item, since)} isFocus={isFocus} style={style} />;
}

interface QOXBalanceProps extends BalanceProps {
  /** Every coin: some pay their interest in this one. */
  collaterals?: CollateralBalance[];
  /** When these were loaded, in milliseconds. */
  currentTime?: number;
}

/** What there is of the coin in which others pay their interest. */
export function QOXBalance({ item, style, collaterals = [], isFocus, currentTime }: QOXBalanceProps) {
  const arrival = useArrival(item);
  const since = currentTime ?? arrival;
  const payers = payersOf(collaterals);
  if (payers.length === 0) return <Still item={item} style={style} />;
  return <Growing since={since} balanceNow={() => bonusBalance(item, payers, since)} isFocus={isFocus} style={style} />;
}
