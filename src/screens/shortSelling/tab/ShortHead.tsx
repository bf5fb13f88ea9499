import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BalanceItem, CryptoStyles } from '../../../components';
import { ModeSwitch } from '../../../features';
import type { TextKey } from '../../../i18n';

interface ShortHeadProps {
  /** What can still be put into positions. */
  balance: string;
  /** Two in a row. */
  figures: [label: TextKey, value: string][];
  isTrial: boolean;
  onTrial: (isTrial: boolean) => void;
  /** Stands beside the switch. */
  right?: ReactNode;
  children: ReactNode;
}

/** The sums of all short positions of one kind, on real or on demo money. */
export function ShortHead({ balance, figures, isTrial, onTrial, right, children }: ShortHeadProps) {
  const rows = [figures.slice(0, 2), figures.slice(2)];
  return (
    <View style={CryptoStyles.header}>
      <View style={[CryptoStyles.itemRow, styles.top]}>
        <BalanceItem
          label="crypto.available_balance"
          desc="crypto.available_balance_desc"
          value={balance}
          labelStyle={CryptoStyles.topLabel}
          valueStyle={CryptoStyles.topValue}
          itemStyle={styles.balance}
        />
        <View style={styles.right}>
          <ModeSwitch isTrial={isTrial} onChange={onTrial} />
          {right}
        </View>
      </View>
      {rows.map((row) => (
        <View key={row[0]?.[0]} style={CryptoStyles.itemRow}>
          {row.map(([label, value]) => (
            <BalanceItem
              key={label}
              label={label}
              value={value}
              labelStyle={CryptoStyles.midTopLabel}
              valueStyle={CryptoStyles.midTopValue}
            />
          ))}
        </View>
      ))}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // In a narrow window the switch stands below.
  top: { flexWrap: 'wrap', rowGap: 10 },
  balance: { minWidth: 145 },
  right: { flexDirection: 'row', justifyContent: 'space-between' },
});
