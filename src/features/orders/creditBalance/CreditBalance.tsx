import BigNumber from 'bignumber.js';
import { StyleSheet, View } from 'react-native';
import { fetchTool, useLoad } from '../../../api';
import { BalanceTitle } from '../../../components/display/balanceTitle';
import { Text } from '../../../components/display/text';
import { fontFamily } from '../../../theme';
import { type Amount, Utils } from '../../../utils';

/** Dollars that can't be withdrawn yet. */
interface Hold {
  Amount: number | string;
  Reason?: string | null;
  ValidDate?: string | null;
}

interface CreditBalanceProps {
  /** Dollars. */
  balance?: Amount;
  label?: string;
  /** The linked bank that the withdrawal goes to. */
  PlaidID?: number | string | null;
}

async function loadHolds(PlaidID: CreditBalanceProps['PlaidID']): Promise<Hold[]> {
  const answer = await fetchTool.post('api/reserve/get-hold-withdraw-detail', { PlaidID });
  if (!Array.isArray(answer)) throw new Error('no list of holds');
  return answer.filter(Boolean);
}

const describe = ({ Amount: amount, Reason, ValidDate }: Hold) => {
  if (Reason) return Reason;
  const until = Utils.formatDate(ValidDate, 'YYYY-MM-DD HH:mm:ss');
  return `${Utils.formatDollars(amount)}${until && ` on ${until}`}`;
};

/** The balance that can be withdrawn; where some of it is held back, the label tells how much and until when. */
export function CreditBalance({ balance, label = 'common.available_balance', PlaidID }: CreditBalanceProps) {
  const { data: holds = [] } = useLoad(String(PlaidID ?? ''), () => loadHolds(PlaidID));
  const pending = BigNumber.sum(0, ...holds.map((hold) => new BigNumber(hold.Amount)));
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
