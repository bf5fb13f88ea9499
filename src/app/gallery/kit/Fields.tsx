/*
 * Shows text, number and picker fields in one theme, some bound to a form in the store and some
 * with fixed values. The bound ones go through Field and start from initialValues; the others
 * stand inside the same Form but take their state, such as an error or loading, straight from
 * props.
 */
import { NumberField, OutlinedTextField, Picker } from '../../../components';
import { Field, Form, type FormName } from '../../../store';
import { Group } from '../widgets/Group';
import { coinReaders, coins } from './coins';

export function Fields({ theme }: { theme: 'light' | 'dark' }) {
  // Spread into each field, so that none of them can differ in theme from the Group around it.
  const same = { theme };
  // The theme is part of the name, giving "gallery light" and "gallery dark", so two sheets shown
  // together don't write into the same form.
  const form: FormName<{ empty: string; amount: string; coin: (typeof coins)[number] }> = `gallery ${theme}`;
  return (
    <Group name={`Fields, ${theme}`} isDark={theme === 'dark'}>
      <Form name={form} touchOnChange initialValues={{ amount: '1,234.5', coin: coins[0] }}>
        <Field
          form={form}
          name="empty"
          component={OutlinedTextField}
          label="sign_in.email"
          title="A hint under it"
          {...same}
        />
        <Field form={form} name="amount" component={NumberField} label="common.amount" decimal={2} {...same} />
        <OutlinedTextField label="sign_in.password" value="secret" secureTextEntry {...same} />
        <OutlinedTextField
          label="common.amount"
          value="12000000"
          isError
          errorMessage="You can lend at most $1,000,000 at a time. Ask us if you want to lend more than that."
          {...same}
        />
        <OutlinedTextField label="Disabled" value="Can't be changed" disabled {...same} />
        <OutlinedTextField label="Being fetched" value="0.5" loading {...same} />
        <Field form={form} name="coin" component={Picker} label="Coin" options={coins} {...coinReaders} {...same} />
        <Picker label="Not chosen yet" options={coins} isSearch={false} {...coinReaders} {...same} />
      </Form>
    </Group>
  );
}
