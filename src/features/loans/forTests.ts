import { fireEvent, screen } from '@testing-library/react-native';
import { loansOf } from '../../../backend/areas/borrow/book';
import { backendForTests, takeEveryCaptcha } from '../../../backend/forTests';
import { leave } from '../../navigation/forTests';

export const email = 'grace@example.com';

/** A backend with round prices, for a test file about the loans of one customer. Each test begins without any. */
export function backendForLoans() {
  const backend = backendForTests();
  const grace = () => backend.world.customerByEmail(email)!;
  beforeAll(() => {
    takeEveryCaptcha(backend.world);
    for (const [symbol, dollars] of [
      ['BTC', 60_000],
      ['LTC', 80],
      ['LINK', 10],
    ] as const) {
      backend.world.prices.set(symbol, dollars);
    }
  });
  afterEach(async () => {
    backend.world.keep<unknown[]>('loans', () => []).splice(0);
    await leave();
  });
  return { backend, grace, loans: () => loansOf(backend.world, grace()) };
}

/** The fields of a loan's form, by their `testID`. */
export const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
export const shown = (field: string) => screen.getByTestId(field).props.value;
export async function pick(picker: string, symbol: string) {
  await fireEvent.press(screen.getByTestId(picker));
  await fireEvent.press(await screen.findByRole('radio', { name: new RegExp(`^${symbol}`) }));
}
