/*
 * Checks the closing price form together with the real store: bounds and messages, the step
 * buttons, and how default prices give way to typed ones. A small component puts the form on
 * screen with a fixed pair, and the tests type, press or render it again with other figures, then
 * read the screen or the form's values.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Form, type FormName, readForm, store, submitForm } from '../../../store';
import { type ClosingPrices, SetTPAndTLForm, usePriceDefaults } from '.';

const form: FormName<ClosingPrices> = 'PRICES';
/** 1,000 dollars that secure 0.01 coins at 50,000 dollars. */
const pair = {
  CollateralBalance: 1000e8,
  BorrowBalance: 0.01e8,
  InterestBalance: 0,
  PNLAmount: 0,
  LiqRate: 110,
  SafePriceRate: 5,
  BorrowFeeRate: 0.1,
  Collateral: { Symbol: 'USDT' },
};

/**
 * Shared by the tests; the first one relies on its count to tell an accepted form from a refused
 * one.
 */
const submit = jest.fn();
function Prices({ about = 'BTC', stopPrice = 60_000, profitPrice = 0 }) {
  usePriceDefaults(form, about, { stopPrice, profitPrice });
  return (
    <Provider store={store}>
      <Form name={form} touchOnChange onSubmit={submit}>
        <SetTPAndTLForm form={form} pair={pair} collateralPrice={1} borrowCollateralPrice={50_000} />
      </Form>
    </Provider>
  );
}
/**
 * The order is stop price first, then profit price.
 */
const held = () => {
  const { stopPrice, profitPrice } = readForm(form).values;
  return [stopPrice, profitPrice];
};
const type = (name: string, text: string) => fireEvent.changeText(screen.getByTestId(name), text);
const send = () => act(async () => void submitForm(form));

test('both prices keep to their bounds, and a take profit may be left out', async () => {
  await render(<Prices />);
  // The highest stop: 1,000 / 0.01 / 1.1, cut to cents.
  expect(screen.getByText('90,909.09 USDT')).toBeTruthy();
  expect(screen.getByText(/Expected loss: -100 USDT/)).toBeTruthy();
  await send();
  expect(submit).toHaveBeenCalledTimes(1);

  // Each value lies just outside a bound: 52,500 is 50,000 plus 5 percent, and 47,500 is 50,000
  // less 5 percent. 90909.0901 is below the exact highest stop, yet above the one cut to cents.
  const refused: [string, string, string][] = [
    ['stopPrice', '', 'Required'],
    ['stopPrice', '52499.99', 'Must greater than 52,500 USDT'],
    ['stopPrice', '90909.0901', 'Must less than 90,909.09 USDT'],
    ['profitPrice', '47500.01', 'Must less than 47,500 USDT'],
  ];
  for (const [name, text, message] of refused) {
    // Puts a valid stop back first, so an error from the row before can't hide the one expected
    // now.
    await type('stopPrice', '60000');
    await type(name, text);
    await send();
    expect(screen.getByText(message)).toBeTruthy();
  }
  // Still the one call from the valid form, so none of the four got through.
  expect(submit).toHaveBeenCalledTimes(1);
});

test('a step fills in its share, and takes it back when it is pressed again', async () => {
  await render(<Prices />);
  const press = (name: string) => fireEvent.press(screen.getByLabelText(name));
  await press('Take profit 50%');
  await press('Stop loss 75%');
  // 75% of 90,909.0909 is cut, not rounded, to 68181.81; half of 47,500 is 23750.
  expect(held()).toEqual(['68181.81', '23750']);
  await press('Take profit 50%');
  expect(held()).toEqual(['68181.81', '']);
});

test('new figures leave alone what somebody has set, another pair does not', async () => {
  const { rerender } = await render(<Prices />);
  await rerender(<Prices stopPrice={61_000} />);
  expect(held()).toEqual(['61000', '']);
  await type('stopPrice', '55000');
  await rerender(<Prices stopPrice={62_000} profitPrice={40_000} />);
  // The typed stop stays, while the untouched profit price takes its new default.
  expect(held()).toEqual(['55000', '40000']);
  await rerender(<Prices about="ETH" stopPrice={70_000} />);
  // With another `about`, even the typed 55000 is replaced, and a profit price of 0 becomes empty.
  expect(held()).toEqual(['70000', '']);
});
