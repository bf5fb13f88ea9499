import type BigNumber from 'bignumber.js';
import { useEffect, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Images } from '../../assets/images';
import { LoadingNumber, Text } from '../../components';
import { t } from '../../i18n';
import { Colors, fontFamily } from '../../theme';
import { Utils } from '../../utils';
import type { SwapPair } from './coins';
import { TIMER_RELOAD } from './useSwapPriceFeed';

/** Whole seconds to the next quote; all of them while one is on its way. */
function useSeconds(until: number | undefined): number {
  const [now, tick] = useState(() => Date.now());
  useEffect(() => {
    if (until === undefined) return undefined;
    const timer = setInterval(() => tick(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [until]);
  if (until === undefined) return TIMER_RELOAD;
  return Math.min(Math.max(Math.ceil((until - now) / 1000), 1), TIMER_RELOAD);
}

/** The seconds to the next quote: a sentence, or a badge where there is little room. */
export function NextUpdateTime({ until, isBadge = false }: { until?: number; isBadge?: boolean }) {
  const seconds = useSeconds(until);
  const sentence = t('crypto_swap.next_update', { se: seconds, s: seconds > 1 ? 's' : '' });
  if (isBadge) {
    return (
      <View style={styles.badge} aria-label={sentence} accessible>
        <Text originalValue={seconds} maxFontSizeMultiplier={1.2} style={styles.seconds} />
      </View>
    );
  }
  return (
    <View style={styles.sentence}>
      <Text originalValue={sentence} style={styles.quiet} />
      <Images.icReload width={12} height={12} fill={Colors.manatee2} />
    </View>
  );
}

interface ExchangeTextProps extends SwapPair {
  /** Coins to receive for one that is paid. */
  exchangePrice: BigNumber;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** "1 BTC = 39,720.4 USDT" */
export function CryptoSwapExchangeText({ pay, receive, exchangePrice, loading = false, style }: ExchangeTextProps) {
  return (
    <View style={[styles.row, style]}>
      <Text style={styles.text}>
        <Text originalValue="1" style={styles.number} />
        {` ${pay?.Symbol ?? ''} =`}
      </Text>
      {loading ? (
        <LoadingNumber color={Colors.manatee2} />
      ) : (
        <Text style={styles.text}>
          <Text originalValue={Utils.formatAmountCoin(exchangePrice, 8)} style={styles.number} />
          {` ${receive?.Symbol ?? ''}`}
        </Text>
      )}
    </View>
  );
}

interface ExchangeProps extends Omit<ExchangeTextProps, 'style'> {
  until?: number;
  onRefreshCountDown: () => void;
}

/** The price of the form, how long it still counts, and a way to ask for a new one. */
export const CryptoSwapExchange = ({ until, onRefreshCountDown, ...price }: ExchangeProps) => (
  <View style={[styles.row, styles.narrow]}>
    <NextUpdateTime until={until} isBadge />
    <CryptoSwapExchangeText {...price} style={styles.price} />
    <Pressable
      role="button"
      aria-label={t('crypto_swap.refresh')}
      hitSlop={14}
      onPress={onRefreshCountDown}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Images.icReload width={14} height={14} fill={Colors.white} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 5 },
  narrow: { flexShrink: 1 },
  price: {
    flexShrink: 1,
    flexWrap: 'wrap',
    alignContent: 'center',
    justifyContent: 'flex-end',
    rowGap: 0,
    marginRight: 3,
  },
  text: { fontSize: 12, lineHeight: 16, color: Colors.manatee2 },
  number: { fontSize: 12, fontFamily: fontFamily.primary.bold, color: Colors.white },
  badge: {
    minWidth: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 1,
    borderColor: Colors.manatee2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  seconds: { fontSize: 10, lineHeight: 13, color: Colors.white, fontVariant: ['tabular-nums'] },
  sentence: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  quiet: { fontSize: 12, color: Colors.manatee2, fontVariant: ['tabular-nums'] },
  pressed: { opacity: 0.6 },
});
