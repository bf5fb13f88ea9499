import BigNumber from 'bignumber.js';
import { StyleSheet, View } from 'react-native';
import { type HoldWithdrawDetail, useHolds } from '../../../api';
import { BalanceTitle } from '../../../components/display/balanceTitle';
import { Text } from '../../../components/display/text';
import { fontFamily } from '../../../theme';
import { type Amount, Utils } from '../../../utils';

interface CreditBalanceProps {
  /** Dollars. */
  balance?: Amount;
  label?: string;
  /** The linked bank that the withdrawal goes to. */
  PlaidID?: number | string | null;
}

const describe = ({ Amount: amount, Reason, ValidDate }: HoldWithdrawDetail) => {
  if (Reason) return Reason;
  const until = Utils.formatDate(ValidDate, 'YYYY-MM-DD HH:mm:ss');
  return `${Utils.formatDollars(amount)}${until && ` on ${until}`}`;
};

/** The balance that can be withdrawn; where some of it is held back, the label tells how much and until when. */
export function CreditBalance({ balance, label = 'common.available_balance', PlaidID }: CreditBalanceProps) {
  const { data: holds = [] } = useHolds(PlaidID);
  const pending = BigNumber.sum(0, ...holds.map((hold) => new BigNumber(hold.Amount ?? Number.NaN)));
  const details = (
    <View style={styles.details}>
      <Text
        value="credit_balance.detail_1"
        i18nParams={{
          amount: Utils.formatMoneyByLocale(balance),
          total_pending_amount: Utils.formatMoneyByLocale(pending),
        }}
        style={styles.text}
      />
      {holds.map((hold, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a hold has no identity
        <Text key={index} originalValue={describe(hold)} style={[styles.text, styles.hold]} />
      ))}
      <Text value="credit_balance.detail_2" style={styles.text} />
    </View>
  );
  return (
    <BalanceTitle
      label={label}
      value={Utils.formatCoins(balance, 'USD')}
      desc={holds.length > 0 ? details : undefined}
    />
  );
}

const styles = StyleSheet.create({
  details: { gap: 10 },
  text: { lineHeight: 20 },
  hold: { fontFamily: fontFamily.primary.semiBold },
});
