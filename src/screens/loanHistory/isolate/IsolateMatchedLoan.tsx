/*
 * A form that secures one match with a coin of its own. A hook loads the coins to choose from, the
 * picker sets one, and the amount part shows the bounds and takes the entry. On submit LoanForm
 * hands over the amount, which is sent with the ID of the coin.
 */
import { useState } from 'react';
import { BorrowServices, type IsolatedCollateral, useIsolation } from '../../../api';
import { ListEmpty, Text } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import type { FormName } from '../../../store';
import { Utils } from '../../../utils';
import { CoinAmountField } from '../parts/CoinAmountField';
import { CollateralPicker } from '../parts/CollateralPicker';
import { type AmountValues, LoanForm } from '../parts/LoanForm';
import { LoanFormStyle as styles } from '../parts/LoanFormStyle';
import { leastOf } from './leastOf';

/**
 * The field and LoanForm meet through this name, so both must be given the same one.
 */
const form: FormName<AmountValues> = 'ISOLATE_MATCHED_LOAN_FORM';
const group = 'account_history_detail.loan';

/** Gives one match a collateral of its own, taken from that of the credit line. */
export function IsolateMatchedLoan({ navigation, route }: ScreenProps<{ matchedLoanId: number }>) {
  const { matchedLoanId } = route.params;
  const options = useIsolation(matchedLoanId);
  // Just the ID is kept, so that reloaded options bring new limits for the same pick.
  const [picked, setPicked] = useState<IsolatedCollateral['ID']>();
  // Before a pick, or when the picked coin has gone from the list, the first one stands in. With
  // an empty list there is no coin, and the form is off.
  const coin = options.data?.find(({ ID }) => ID === picked) ?? options.data?.[0];
  return (
    <LoanForm
      form={form}
      title="common.button.isolate"
      action="common.button.submit"
      loaded={options}
      order={(amount) => BorrowServices.isolate(matchedLoanId, coin?.ID ?? '', Utils.formatCollateralToServer(amount))}
      isOff={!coin}
      navigation={navigation}
    >
      {coin ? (
        <>
          <CollateralPicker coins={options.data ?? []} coin={coin} onChange={({ ID }) => setPicked(ID)} />
          <Amount coin={coin} />
        </>
      ) : (
        <ListEmpty description={`${group}.isolate_warning`} />
      )}
    </LoanForm>
  );
}

/** How much, and what that means for this loan and for the others. */
function Amount({ coin }: { coin: IsolatedCollateral }) {
  const { Symbol: symbol, MinCollateral, MaxCollateral } = coin;
  // Rounded up to four places: 1,234,567 units are 0.01234567 and become 0.0124.
  const least = leastOf(MinCollateral);
  const most = Utils.formatCollateralAmountDisplay(MaxCollateral);
  // The minimum is told with the rate of the match, the maximum with that of the credit line.
  const notes = [
    t(`${group}.isolate_min_amount`, { symbol, amount: least, rate: coin.IsolatedCollateralMinRate }),
    t(`${group}.isolate_max_amount`, { symbol, amount: most, rate: coin.CreditlineCollateralMinRate }),
  ];
  return (
    <>
      <CoinAmountField form={form} symbol={symbol} least={least} most={MaxCollateral} />
      {notes.map((note) => (
        <Text key={note} originalValue={note} style={styles.note} />
      ))}
    </>
  );
}
