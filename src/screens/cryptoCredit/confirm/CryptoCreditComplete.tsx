import BigNumber from 'bignumber.js';
import type { CreatedLoan } from '../../../api';
import type { ScreenProps } from '../../../components/pages/screen';
import { LoanComplete } from '../../../features';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';

/** Where to send the collateral of a coin that was bought on credit. */
export function CryptoCreditComplete({ navigation, route }: ScreenProps<CreatedLoan>) {
  const { ExchangeMaxAmount, ExchangeCollateral, ...loan } = route.params;
  const required = new BigNumber(loan.CollateralBalance).plus(loan.CollateralAmount).toNumber();
  return (
    <LoanComplete
      loan={{ ...route.params, CollateralRequired: required }}
      purchase={{
        label: 'crypto_credit.exchange_max_amount',
        value: `${Utils.formatCollateralAmountDisplay(ExchangeMaxAmount)} ${ExchangeCollateral?.Symbol ?? ''}`,
      }}
      fee="1"
      orderRoute={Route.CRYPTO_CREDIT}
      navigation={navigation}
    />
  );
}
