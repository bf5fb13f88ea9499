/*
 * Lets the customer switch between the two places for the balance, after a question, and shows the
 * custodian's sum when the switch is off and the account is opened. A flip goes through change,
 * which holds the proposed position, asks, and hands a "yes" to carryOut. That sends the order and
 * checks the outcome before it reports success. The parent shows the loading state through
 * setLoading.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AccountOrders, checkSwitched, useOrder } from '../../../api';
import { askYes, Text, Toggle, Tooltips } from '../../../components';
import { setAlert, tellPlainly, useProfile } from '../../../store';
import { Utils } from '../../../utils';
import { AccountDetailStyle as styles } from './AccountDetailStyle';

const group = 'account_detail';

/** Where the balance lies: in Veze, where it earns interest, or with the custodian. */
export function AccountDetailSettingFlex({ setLoading }: { setLoading: (isLoading: boolean) => void }) {
  const profile = useProfile();
  const isOn = Boolean(profile?.FlexOrPrimetrust);
  /** How the switch stands while its owner is asked, and the platform. */
  const [proposed, propose] = useState<boolean>();
  const { send } = useOrder();

  // An outcome counts as success when it isn't refused and checkSwitched finds FlexOrPrimetrust at
  // the wanted value. This also covers an order whose answer got lost.
  const carryOut = (next: boolean) =>
    send(AccountOrders.lendBalance(next), async (outcome) => {
      if (outcome.result === 'refused' || !(await checkSwitched(outcome, { FlexOrPrimetrust: next }))) {
        const message = outcome.result === 'done' ? 'common.error' : outcome.message;
        tellPlainly(message);
        return;
      }
      const des = `${group}.turn_${next ? 'on' : 'off'}_flex_success`;
      setAlert('', des, [{ text: 'common.button.ok' }], true, 'success');
    });

  const change = async (next: boolean) => {
    // While a proposal is open, further flips are ignored, so there is one question and one order
    // at a time.
    if (proposed !== undefined) return;
    propose(next);
    if (await askYes({ des: `${group}.turn_${next ? 'on' : 'off'}_flex` })) {
      setLoading(true);
      await carryOut(next);
      setLoading(false);
    }
    // Back to the profile's value: the new one after a success, the old one after "no" or a
    // refusal.
    propose(undefined);
  };

  // The proposal wins over the profile even when it is false: with isOn true and proposed false,
  // "??" gives false, where "||" would give true.
  return (
    <View style={styles.section}>
      <Toggle
        label={`${group}.flex`}
        des={`${group}.flex_question_des`}
        labelStyle={styles.title}
        value={proposed ?? isOn}
        onValueChange={change}
      />
      {profile?.PrimetrustAccountStatus === 'opened' && !isOn && (
        <View style={styles.custodian}>
          <Tooltips
            label={`${group}.bank_balance`}
            des={`${group}.bank_balance_desc`}
            labelStyle={styles.custodianText}
          />
          <Text
            originalValue={Utils.formatDollars(profile.BankAccountBalance)}
            style={[styles.custodianText, styles.custodianSum]}
          />
        </View>
      )}
      <View style={styles.note}>
        <Text value={`${group}.flex_${isOn ? 'on' : 'off'}`} style={styles.noteText} />
      </View>
    </View>
  );
}
