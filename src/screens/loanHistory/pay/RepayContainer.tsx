import { useState } from 'react';
import { View } from 'react-native';
import { BorrowServices, type CollateralLoan, useLoanBill } from '../../../api';
import { NewOrderItem, RadioButton } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { type TextKey, t } from '../../../i18n';
import type { FormName } from '../../../store';
import { Utils } from '../../../utils';
import { dollars } from '../parts/amounts';
import { type AmountValues, LoanForm } from '../parts/LoanForm';
import { billOf, isPossible, PAY_BY, PAY_BY_LIST, type PayMethod } from './bill';
import { PayPanel } from './PayPanel';
import { PayStyle as styles } from './PayStyle';

export interface PayParams {
  loan: CollateralLoan;
  matchedLoanId: number;
}

const form: FormName<AmountValues> = 'PAY_FORM';

interface RepayContainerProps extends ScreenProps<PayParams> {
  title?: TextKey;
  totalLabel?: TextKey;
}

/** Settles one match: with dollars, coins or a new loan. */
export function RepayContainer(props: RepayContainerProps) {
  const { navigation, route, title = 'repay.title', totalLabel = 'repay.total_repayment' } = props;
  const { loan, matchedLoanId } = route.params;
  const [method, setMethod] = useState<PayMethod>('USD');
  const loaded = useLoanBill(loan, matchedLoanId);
  const { info, balance, payAt } = loaded.data ?? {};
  const bill = info && billOf(info, payAt);
  const row = (label: TextKey, value: string, desc?: TextKey) => (
    <NewOrderItem horizontal label={label} value={value} desc={desc} containerStyle={styles.row} />
  );
  return (
    <LoanForm
      form={form}
      title={title}
      action={title}
      loaded={loaded}
      order={() => BorrowServices.pay(matchedLoanId, PAY_BY[method])}
      isOff={!info || !isPossible(method, info)}
      navigation={navigation}
    >
      {bill && (
        <>
          {row('common.amount', dollars(info.Amount))}
          {row(bill.isEarly ? 'repay.interest_due_date' : 'repay.interest_due', dollars(info.Interest))}
          {row(bill.isEarly ? 'repay.early_repayment_fee' : 'pay.late_payment_fee', dollars(bill.fee))}
          {row('repay.matching_fee', dollars(info.MatchingFee))}
          {method === 'COLLATERAL' &&
            row(
              'repay.repay_collateral_fee',
              `${Utils.formatMoneyByLocale(info.PayCollateralFeePer)}%`,
              'repay.repay_collateral_fee_desc',
            )}
          <NewOrderItem
            horizontal
            label={totalLabel}
            value={dollars(bill.total)}
            labelStyle={styles.total}
            valueStyle={styles.total}
            containerStyle={styles.row}
          />
          <View role="radiogroup" aria-label={t(title)} style={styles.methods}>
            {PAY_BY_LIST.map(({ id, label, tooltipDesc }) => (
              <RadioButton
                key={id}
                id={id}
                value={method}
                label={label}
                tooltipDesc={tooltipDesc}
                onPress={(chosen) => chosen && setMethod(chosen)}
              />
            ))}
          </View>
          <PayPanel method={method} info={info} balance={balance} navigation={navigation} />
        </>
      )}
    </LoanForm>
  );
}
