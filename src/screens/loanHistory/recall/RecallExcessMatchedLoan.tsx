/*
 * Takes a typed amount of collateral back out of one matched loan, up to what the match holds
 * beyond its requirement. The figures begin as the route's params and are then kept in state, so
 * that a reload can replace them; the excess, the question and the limit of the field follow from
 * them on each render. The typed amount is turned into the server's units only when the order is
 * sent.
 */
import BigNumber from 'bignumber.js';
import { useState } from 'react';
import { BorrowServices, type MatchedLoanRecallInfo, useChanges } from '../../../api';
import { AvailableBalance, Text } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import type { FormName } from '../../../store';
import { Utils } from '../../../utils';
import { CoinAmountField } from '../parts/CoinAmountField';
import { type AmountValues, LoanForm } from '../parts/LoanForm';
import { LoanFormStyle as styles } from '../parts/LoanFormStyle';

interface RecallParams {
  matchedLoanId: number;
  /** What the match holds, and what it needs. */
  loanCollateral: MatchedLoanRecallInfo;
}

const form: FormName<AmountValues> = 'RECALL_EXCESS_MATCHED_LOAN_FORM';

/** Takes back what a match has more than it needs. */
export function RecallExcessMatchedLoan({ navigation, route }: ScreenProps<RecallParams>) {
  const { matchedLoanId, loanCollateral } = route.params;
  const [data, setData] = useState(loanCollateral);
  // A failed reload is swallowed on purpose of the second handler: the figures known before stay
  // on the screen.
  const reload = () => BorrowServices.getRecall(matchedLoanId).then(setData, () => undefined);
  // Prices move on: after a refusal there is another excess.
  useChanges(`recall/match/${matchedLoanId}`, reload);
  const { CurrentCollateral, RequireCollateral, Symbol: symbol = '' } = data;
  // Never below zero: with 5 held and 7 required the difference is -2 and the excess 0. BigNumber
  // subtracts in decimals, so 0.3 less 0.1 is 0.2, where plain numbers give 0.19999999999999998.
  const excess = BigNumber.max(new BigNumber(CurrentCollateral).minus(RequireCollateral), 0).toNumber();
  const question = t('account_history_detail.loan.recall_excess_question', {
    amount: Utils.formatCollateralAmountDisplay(excess),
    currency: symbol,
  });
  return (
    <LoanForm
      form={form}
      title="recall_excess.title"
      action="common.button.recall_excess"
      order={(amount) => BorrowServices.recall(matchedLoanId, Utils.formatCollateralToServer(amount))}
      navigation={navigation}
    >
      <Text originalValue={question} style={styles.text} />
      <CoinAmountField form={form} symbol={symbol} most={excess} />
      <AvailableBalance label="common.max_amount" balance={excess} currencySymbol={symbol} />
    </LoanForm>
  );
}
