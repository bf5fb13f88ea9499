/*
 * Shows controls for choosing a value in different states, such as on and off, picked, disabled
 * and not yet filled. Three pieces of state let some of them answer to presses, while the others
 * get fixed props. The tab bar stands alone here, so it is handed a layout and a navigation state
 * made by hand: a width of 390 gives it 350, which leaves out the Group's padding of 20 on either
 * side.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DateTimePicker, Dropdown, PaymentMethodPicker, RadioButton, Text, Toggle } from '../../../components';
import { RenderTabBar } from '../../../components/pages/renderTabBar';
import { Colors, getDimensions } from '../../../theme';
import { Group } from '../widgets/Group';

export function Choices() {
  // Goes to all three radio buttons as their value, so one choice covers the set. It starts as the
  // id of the first.
  const [payment, setPayment] = useState<string | undefined>('card');
  const [isOn, setOn] = useState(true);
  // Both labels carry the same name and padding; activeLabel only adds the light colour on top.
  const methods = ['Bank transfer', 'Debit card'].map((name) => ({
    value: name,
    label: <Text originalValue={name} style={styles.option} />,
    activeLabel: <Text originalValue={name} style={[styles.option, styles.light]} />,
    desc1: 'Arrives within two working days',
  }));
  // The initial value is read on the first render only, so later renders keep what was picked.
  const [method, setMethod] = useState<unknown>(methods[0]);
  return (
    <Group name="Choices">
      <Toggle label="Reinvest what I earn" value={isOn} onValueChange={setOn} />
      <Toggle label="With an explanation" des="common.need_kyc" value={false} />
      <RadioButton
        id="card"
        value={payment}
        onPress={setPayment}
        label="Debit card"
        desc="The money is there at once"
      />
      <RadioButton id="bank" value={payment} onPress={setPayment} label="Bank account" tooltipDesc="common.need_kyc" />
      <RadioButton id="cash" value={payment} label="Not possible now" disabled />
      <DateTimePicker label="Date of birth" value="1985-12-10" />
      <DateTimePicker label="Not chosen yet" />
      <PaymentMethodPicker label="Pay with" options={methods} value={method} onChange={setMethod} />
      <Dropdown
        filters={['All', 'Deposits', 'Withdrawals', 'Transfers'].map((title) => ({ key: title, title }))}
        summary={{ All: 12, Deposits: 7 }}
      />
      <RenderTabBar
        layout={{ width: getDimensions().width - 40 }}
        navigationState={{ index: 0, routes: ['Open', 'Closed', 'Waiting'].map((title) => ({ key: title, title })) }}
        jumpTo={() => undefined}
      />
    </Group>
  );
}

const styles = StyleSheet.create({
  light: { color: Colors.white },
  option: { paddingHorizontal: 20 },
});
