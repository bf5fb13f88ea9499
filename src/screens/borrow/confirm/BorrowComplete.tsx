import type { CreatedLoan } from '../../../api';
import type { ScreenProps } from '../../../components/pages/screen';
import { LoanComplete } from '../../../features';
import { useAccount } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';

/** Where to send the collateral of a new loan. */
export function BorrowComplete({ navigation, route }: ScreenProps<CreatedLoan>) {
  const fee = useAccount('systemConfig')?.API_BORROW_MATCHING_FEE_PERCENT;
  return (
    <LoanComplete
      loan={route.params}
      fee={fee ? Utils.formatAmount(fee) : undefined}
      orderRoute={Route.BORROW}
      navigation={navigation}
    />
  );
}
