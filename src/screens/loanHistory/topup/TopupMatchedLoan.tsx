/*
 * Adds collateral to one matched loan. The id of the match loads the advice and the highest
 * amount; the whole result of that hook goes to LoanForm, while the fields wait until it has data.
 * The typed amount is converted to the server's units and sent for the same id.
 */
import { BorrowServices, type LoanCoin, useMatchTopup } from '../../../api';
import { AvailableBalance } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import type { FormName } from '../../../store';
import { Utils, Validators } from '../../../utils';
import { CoinAmountField } from '../parts/CoinAmountField';
import { type AmountValues, LoanForm } from '../parts/LoanForm';
import { TopupAdvice } from '../parts/TopupAdvice';

interface TopupParams {
  matchedLoanId: number;
  /** The coin that secures the match. */
  collateral?: LoanCoin | null;
  /** The coins stay with the match. */
  isIsolated?: boolean;
}

const form: FormName<AmountValues> = 'TOPUP_MATCHED_LOAN';

/** More security for one match. */
export function TopupMatchedLoan({ navigation, route }: ScreenProps<TopupParams>) {
  // isIsolated changes the advice alone, by leaving out its other text; the order is the same
  // either way.
  const { matchedLoanId, collateral, isIsolated } = route.params;
  const topup = useMatchTopup(matchedLoanId);
  // MaxCollateral from here feeds both the field and the line below it, so the limit and the
  // amount shown agree.
  const { data } = topup;
  const symbol = collateral?.Symbol ?? '';
  return (
    <LoanForm
      form={form}
      title="topup.title"
      action="common.button.topup"
      loaded={topup}
      order={(amount) => BorrowServices.topup(matchedLoanId, Utils.formatCollateralToServer(amount))}
      navigation={navigation}
    >
      {data && (
        <>
          <TopupAdvice info={data} symbol={symbol} otherwise={isIsolated ? undefined : 'topup.desc'} />
          <CoinAmountField form={form} symbol={symbol} most={data.MaxCollateral} required={Validators.requiredAmount} />
          <AvailableBalance label="common.max_amount" balance={data.MaxCollateral} currencySymbol={symbol} />
        </>
      )}
    </LoanForm>
  );
}
