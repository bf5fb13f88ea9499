import History from 'lucide-react-native/icons/history';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type TextKey, t } from '../../../i18n';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { CryptoStyles } from '../../cards/cryptoStyles';
import { BalanceItem } from '../../display/balanceItem';

/** Text, or dollars. */
type Figure = string | number | undefined;
const textOf = (figure: Figure) =>
  figure === undefined ? '---' : typeof figure === 'number' ? Utils.formatCoins(figure, 'USD') : figure;

interface CryptoTabFiguresProps {
  /** Two in a row. Without a value, one isn't known. */
  figures: [label: TextKey, value: Figure][];
}

/** The sums of a tab inside the crypto tab. */
export function CryptoTabFigures({ figures }: CryptoTabFiguresProps) {
  const rows = figures.flatMap((_, index) => (index % 2 === 0 ? [figures.slice(index, index + 2)] : []));
  return rows.map((row) => (
    <View key={row[0]?.[0]} style={[CryptoStyles.itemRow, styles.figures]}>
      {row.map(([label, value]) => (
        <BalanceItem
          key={label}
          label={label}
          value={textOf(value)}
          labelStyle={CryptoStyles.midTopLabel}
          valueStyle={CryptoStyles.midTopValue}
        />
      ))}
    </View>
  ));
}

interface CryptoTabHeadProps extends Partial<CryptoTabFiguresProps> {
  /** What there is to trade with; `desc` explains it. */
  balance?: { value: Figure; desc?: TextKey };
  /** Chooses what the tab is about, such as real or demo money. */
  switcher: ReactNode;
  onHistory?: () => void;
  /** What can be done. */
  children?: ReactNode;
}

/** The head of a tab inside the crypto tab. */
export function CryptoTabHead({ balance, switcher, onHistory, figures = [], children }: CryptoTabHeadProps) {
  return (
    <View style={CryptoStyles.header}>
      <View style={[CryptoStyles.itemRow, styles.top]}>
        {balance && (
          <BalanceItem
            label="crypto.available_balance"
            desc={balance.desc}
            value={textOf(balance.value)}
            labelStyle={CryptoStyles.topLabel}
            valueStyle={CryptoStyles.topValue}
            itemStyle={styles.balance}
          />
        )}
        <View style={styles.controls}>
          {switcher}
          {onHistory && (
            <Pressable
              role="button"
              aria-label={t('common.history')}
              onPress={onHistory}
              style={({ pressed }) => [styles.history, pressed && styles.pressed]}
            >
              <History size={20} strokeWidth={1.75} color={Colors.white} />
            </Pressable>
          )}
        </View>
      </View>
      <CryptoTabFigures figures={figures} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // In a narrow window the switch stands below the balance, with the whole line for itself.
  top: { flexWrap: 'wrap', columnGap: 10, rowGap: 10 },
  balance: { flexGrow: 1000, minWidth: 130 },
  controls: {
    flexDirection: 'row',
    flexGrow: 1,
    flexWrap: 'wrap',
    maxWidth: '100%',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  history: { width: 36, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  // A label that needs two lines moves no figure out of its row.
  figures: { alignItems: 'flex-end', columnGap: 10 },
});
