import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '..';
import {
  Field,
  type FieldInput,
  type FieldMeta,
  Form,
  type FormName,
  readForm,
  resetForm,
  submitForm,
  useFormValid,
} from '.';

interface Values {
  amount: string;
  note: string;
}
const pay: FormName<Values> = 'pay';
const order: FormName<Values> = 'order';

const drawn: string[] = [];

function Box({ input, meta }: { input: FieldInput<string>; meta: FieldMeta }) {
  drawn.push(input.name);
  return (
    <TextInput
      aria-label={input.name}
      value={input.value}
      onChangeText={input.onChange}
      onBlur={input.onBlur}
      placeholder={meta.touched ? String(meta.error) : undefined}
    />
  );
}
const needed = (value: string) => !value && 'needed';
const write = (field: string, text: string) => fireEvent.changeText(screen.getAllByLabelText(field)[0]!, text);
const draw = (forms: React.ReactNode) => render(<Provider store={store}>{forms}</Provider>);

const Button = ({ form }: { form: string }) => <TextInput aria-label="pay" editable={useFormValid(form)} />;

function Whole() {
  drawn.push('screen');
  return (
    <Form name={pay} initialValues={{ amount: '5' }}>
      <Field form={pay} name="amount" component={Box} />
      <Field form={pay} name="note" component={Box} validate={needed} />
    </Form>
  );
}

test('typing in a field redraws that field only', async () => {
  await draw(<Whole />);
  drawn.length = 0;
  await write('amount', '50');
  expect(drawn).toEqual(['amount']);
});

test('two forms of one name share their values, until both are gone', async () => {
  const both = await draw([<Whole key="form" />, <Whole key="sheet" />]);
  await write('amount', '50');
  expect(screen.getAllByLabelText('amount').map((box) => box.props.value)).toEqual(['50', '50']);
  await both.rerender(<Provider store={store}>{[<Whole key="sheet" />]}</Provider>);
  expect(readForm(pay).values).toEqual({ amount: '50' });
  await both.unmount();
  expect(store.getState().form).not.toHaveProperty('pay');
});

test('an error counts at once, shows when its field was touched, and holds a submission back', async () => {
  const submit = jest.fn(() => 'sent');
  await draw(
    <Form name={order} validate={({ amount }) => ({ amount: Number(amount) > 100 && 'too much' })} onSubmit={submit}>
      <Field form={order} name="amount" component={Box} />
      <Field form={order} name="note" component={Box} validate={needed} />
      <Button form={order} />
    </Form>,
  );
  const shown = () => ['amount', 'note'].map((name) => screen.getByLabelText(name).props.placeholder);
  const isReady = () => screen.getByLabelText('pay').props.editable;
  expect([isReady(), ...shown()]).toEqual([false, undefined, undefined]);
  await write('amount', '500');
  await fireEvent(screen.getByLabelText('amount'), 'blur');
  expect(shown()).toEqual(['too much', undefined]);
  await act(() => expect(submitForm(order)).toBeUndefined());
  expect(shown()).toEqual(['too much', 'needed']);

  await write('amount', '50');
  await write('note', 'rent');
  expect(isReady()).toBe(true);
  await act(() => expect(submitForm(order)).toBe('sent'));
  expect(submit.mock.calls).toEqual([[{ amount: '50', note: 'rent' }]]);
  await act(() => resetForm(order));
  expect(screen.getByLabelText('amount').props.value).toBe('');
});

test('new initial values replace what a form holds only where it asks for that', async () => {
  const forms = (amount: string) => (
    <Provider store={store}>
      {['follows', 'stays'].map((name: FormName<Values>) => (
        <Form key={name} name={name} initialValues={{ amount }} enableReinitialize={name === 'follows'}>
          <Field form={name} name="amount" component={Box} />
        </Form>
      ))}
    </Provider>
  );
  const { rerender } = await render(forms('1'));
  await rerender(forms('2'));
  expect(screen.getAllByLabelText('amount').map((box) => box.props.value)).toEqual(['2', '1']);
});
