import type { CreatedLoan } from '../../../api';
import type { ScreenProps } from '../../../components/pages/screen';
import { LoanComplete } from '../../../features';
import { useAccount } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';

/** The loan in dollars; one that was asked for in another currency in both. */
function amountOf({ Amount, FiatAmount, FiatCurrency }: CreatedLoan): string {
  const dollars = Utils.formatCoins(Utils.formatAmount(Amount), 'USD');
  if (FiatCurrency === 'USD') return dollars;
  return `${Utils.formatMoneyByLocale(Utils.formatAmount(FiatAmount))} ${FiatCurrency} ~ ${dollars}`;
}

/** Where to send the collateral of a new loan. */
export function BorrowComplete({ navigation, route }: ScreenProps<CreatedLoan>) {
  const loan = route.params;
  const fee = useAccount('systemConfig')?.API_BORROW_MATCHING_FEE_PERCENT;
  const after = [
    { label: 'borrow.term_label', value: Utils.calculateTerm(loan.Period) },
    { label: 'borrow.interest_rate', value: `${Utils.formatNumber(loan.InterestRate)}% APR` },
    ...(fee ? [{ label: 'borrow.matching_fee', value: `${Utils.formatAmount(fee)}% of loan amount` }] : []),
  ];
  return (
    <LoanComplete
      loan={loan}
      before={[{ label: 'borrow.loan_amount', value: amountOf(loan) }]}
      after={after}
      orderRoute={Route.BORROW}
      navigation={navigation}
    />
  );
}
