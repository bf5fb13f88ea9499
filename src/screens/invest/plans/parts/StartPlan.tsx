import { useState } from 'react';
import { View } from 'react-native';
import { AuthServices, InvestmentPlanServices, type OrderOutcome, useBusy, type useOrder } from '../../../../api';
import { askYes, DateTimePicker, FilledButton, Text } from '../../../../components';
import { tellLostAnswer } from '../../../../features';
import { navigate } from '../../../../navigation/navigationRef';
import { setToast } from '../../../../store';
import { NavigationEnumTypes as Route } from '../../../../tables';
import { Utils } from '../../../../utils';
import type { NewPlan } from '../calculator';
import { InvestmentPlanStyle as styles } from '../InvestmentPlanStyle';
import { openPlans } from '../openPlans';
import { confirmation, creationBody } from '../start';

const group = 'extension.periodic_investment';

const ask = (des: string, yes: string) => askYes({ des, yes, no: 'common.button.cancel' });

/** What follows on the order. Until the platform has answered, nobody may start the plan again. */
function tell(outcome: OrderOutcome<unknown>) {
  if (outcome.result === 'done') return openPlans();
  if (outcome.result === 'refused') return setToast({ message: outcome.message });
  return tellLostAnswer({
    des: `${group}.no_answer`,
    see: `${group}.see_plans`,
    open: openPlans,
  });
}

interface StartPlanProps {
  plan: NewPlan;
  order: ReturnType<typeof useOrder>;
}

/** Says when to begin, and begins. */
export function StartPlan({ plan, order: { send, busy } }: StartPlanProps) {
  const [today] = useState(() => Utils.formatDate(Date.now(), 'YYYY-MM-DD'));
  const [day, setDay] = useState(today);
  const asking = useBusy();

  const confirm = async () => {
    const banks = await AuthServices.getLinkedBanks();
    if (!banks) return setToast({ message: 'common.error' });
    // Contributions come from a bank that has nothing left to verify.
    if (!banks.some(({ VerificationStatus }) => !VerificationStatus)) {
      return (await ask(`${group}.invalid_link_bank`, `${group}.go_link_bank`)) && navigate(Route.PROFILE);
    }
    if (!(await ask(confirmation(plan, day), 'common.button.confirm'))) return undefined;
    return send(InvestmentPlanServices.start(creationBody(plan, day)), tell);
  };
  const submit = async () => {
    if (!asking.begin()) return;
    await confirm();
    asking.setBusy(false);
  };

  return (
    <View>
      <Text role="heading" value={`${group}.setup`} style={styles.section} />
      <DateTimePicker label={`${group}.execution_date`} value={day} minimumDate={today} onChangeDate={setDay} />
      <FilledButton title="common.button.submit" loading={asking.busy || busy} onPress={submit} style={styles.button} />
    </View>
  );
}
