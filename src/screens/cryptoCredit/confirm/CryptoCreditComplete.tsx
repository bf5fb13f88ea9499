import BigNumber from 'bignumber.js';
import type { CreatedLoan } from '../../../api';
import type { ScreenProps } from '../../../components/pages/screen';
import { LoanComplete } from '../../../features';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';

/** Where to send the collateral of a coin that was bought on credit. */
export function CryptoCreditComplete({ navigation, route }: ScreenProps<CreatedLoan>) {
  const loan = route.params;
  const { Amount, FiatCurrency, ExchangeMaxAmount, ExchangeCollateral } = loan;
  const required = new BigNumber(loan.CollateralBalance).plus(loan.CollateralAmount).toNumber();
  return (
    <LoanComplete
      loan={{ ...loan, CollateralRequired: required }}
      before={[
        { label: 'borrow.loan_amount', value: Utils.formatCoins(Utils.formatAmount(Amount), FiatCurrency) },
        {
          label: 'crypto_credit.exchange_max_amount',
          value: `${Utils.formatCollateralAmountDisplay(ExchangeMaxAmount)} ${ExchangeCollateral?.Symbol ?? ''}`,
        },
      ]}
      after={[
        { label: 'borrow.term_label', value: Utils.calculateTerm(loan.Period) },
        { label: 'borrow.interest_rate', value: `${Utils.formatNumber(loan.InterestRate)}% APR` },
        { label: 'borrow.matching_fee', value: '1% of loan amount' },
      ]}
      orderRoute={Route.CRYPTO_CREDIT}
      navigation={navigation}
    />
  );
}
