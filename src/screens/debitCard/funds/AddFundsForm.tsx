import { BigNumber } from 'bignumber.js';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useCardRecord } from '../../../api';
import { AvailableBalance, FilledButton, NumberField, SwitchMenu } from '../../../components';
import { WrapSuspendWithdrawalEmail } from '../../../features';
import { changeField, Field, useFormValue } from '../../../store';
import { Colors, MainHorizontal } from '../../../theme';
import { Utils, Validators } from '../../../utils';
import { AddFundMenus } from '../records';
import { type AchConfirmation, DebitCardCheckACH } from './DebitCardCheckACH';
import { fundForm as form, fundLimit, isFromCredit, validateMinAmount } from './fundRules';

interface AddFundsFormProps {
  /** Closes the sheet in which it stands. */
  onClose: () => void;
}

/** How much to put on the card, and where it comes from. */
export function AddFundsForm({ onClose }: AddFundsFormProps) {
  const balance = useCardRecord('available_balance');
  const credit = useCardRecord('available_credit');
  const [confirmation, setConfirmation] = useState<AchConfirmation>('');
  const { width } = useWindowDimensions();
  const fundType = useFormValue(form, 'fundType') ?? 0;
  const isCredit = isFromCredit(fundType);

  const choose = (next: number) => {
    changeField(form, 'fundType', next);
    // It was given for the other source.
    setConfirmation('');
  };

  const limit = fundLimit(fundType);
  const isBarred = !isCredit && credit?.allow_balance === false;
  const needsConfirmation = !isCredit && Boolean(balance?.details?.length) && !confirmation;
  const dollars = isCredit ? credit?.available : balance?.total_amount;
  return (
    <View style={styles.form}>
      <SwitchMenu
        menus={AddFundMenus}
        activeMenu={fundType}
        onSelectType={choose}
        MenuWidth={Math.min(width, 560) - 2 * MainHorizontal}
      />
      <Field
        form={form}
        name="amount"
        component={NumberField}
        label="common.amount"
        theme="dark"
        decimal={2}
        validate={[Validators.required, validateMinAmount]}
        errorValues={{ max: Utils.formatDollars(limit), min: '$0' }}
      />
      <AvailableBalance
        balance={new BigNumber(dollars ?? Number.NaN).times(100).toNumber()}
        loading={limit === undefined}
        labelStyle={styles.label}
        valueStyle={styles.value}
      />
      {!isCredit && <DebitCardCheckACH value={confirmation} onConfirm={setConfirmation} />}
      <WrapSuspendWithdrawalEmail check2FA onPressCallBack={onClose}>
        <FilledButton
          title="common.button.confirm"
          submits={form}
          disabled={limit === undefined || isBarred || needsConfirmation}
        />
      </WrapSuspendWithdrawalEmail>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { rowGap: 16, paddingHorizontal: MainHorizontal, paddingTop: 20, paddingBottom: 10 },
  label: { color: Colors.cadetBlue },
  value: { color: Colors.malibu },
});
