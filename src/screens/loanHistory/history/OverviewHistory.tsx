/*
 * Shows the tiles of the credit line and, once the summary is there, the automatic top-up switch
 * and two buttons to recall or top up. Until then the actions are not mounted, so they can count
 * on a summary.
 */
import { ScrollView, View } from 'react-native';
import { type CollateralCreditSummary, useCreditSummary } from '../../../api';
import { FilledButton, Toggle } from '../../../components';
import { CreditLineTiles, passes } from '../../../features';
import { recallFromLine, topUpLine, useLineTopup } from '../parts/creditLine';
import { LoanHistoryStyle as styles } from './LoanHistoryStyle';

/** The credit line, and the coins that secure it. */
export function OverviewHistory() {
  const { data } = useCreditSummary();
  return (
    <ScrollView contentContainerStyle={styles.overview}>
      <CreditLineTiles />
      {data && <Actions summary={data} />}
    </ScrollView>
  );
}

/**
 * A component of its own, since its hook needs the summary and hooks can't be called on a
 * condition. A top-up starts only if the identity check passes.
 */
const Actions = ({ summary }: { summary: CollateralCreditSummary }) => (
  <>
    <Toggle label="account_history_detail.loan.auto_topup" style={styles.toggle} {...useLineTopup(summary)} />
    <View style={styles.buttons}>
      <FilledButton
        title="crypto_credit_line.recall_excess"
        btnType="secondary"
        onPress={() => recallFromLine(summary)}
        style={styles.button}
      />
      <FilledButton
        title="common.button.topup"
        onPress={() => passes(['identity']) && topUpLine()}
        style={styles.button}
      />
    </View>
  </>
);
