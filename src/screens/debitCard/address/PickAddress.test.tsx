/*
 * Runs the address screen against the test backend and watches its onCallBack. Each test opens the
 * screen with an address, works its fields by their accessible names and then checks what was
 * handed over, or what the form holds.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { backendForTests } from '../../../../backend/forTests';
import type { DebitCardAddress } from '../../../api';
import { leave, visit } from '../../../navigation/forTests';

backendForTests();
const onCallBack = jest.fn();
const home = { street: '48 Harbor Street', city: 'San Diego', country: 'US', region: 'CA', zip_code: '92101' };
const open = (address: DebitCardAddress, disabled_fields?: 'country'[]) =>
  visit('ada@example.com', { name: 'PICK_ADDRESS', params: { address, disabled_fields, onCallBack } });

// Leaving comes before clearing: a screen that is still open calls onCallBack as it goes, and that
// call must not count in the next test.
afterEach(async () => {
  await leave();
  onCallBack.mockClear();
});

/**
 * The name is the label and, once something is chosen, its value: 'Country, United States'.
 */
const picker = (name: string) => screen.findByRole('combobox', { name });
/**
 * Opens the picker, narrows its list by the search field and presses the option that is found.
 */
async function choose(field: string, option: string) {
  await fireEvent.press(await picker(field));
  await fireEvent.changeText(await screen.findByPlaceholderText(/^Search/), option);
  await fireEvent.press(await screen.findByRole('radio', { name: option }));
}
const confirm = async () => fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));

test('a confirmed address is handed over once, when the screen has gone', async () => {
  await open(home, ['country']);
  expect(await picker('Country, United States')).toBeDisabled();
  await choose('State/Province/Region, California', 'Texas');
  // An empty zip code has to stop the confirmation, with the screen still open and nothing called.
  await fireEvent.changeText(screen.getByLabelText('Zip Code'), '');
  await confirm();
  await screen.findByText('Required');
  expect(onCallBack).not.toHaveBeenCalled();
  await fireEvent.changeText(screen.getByLabelText('Zip Code'), '73301');
  await confirm();
  await waitFor(() => expect(onCallBack).toHaveBeenCalled());
  // The whole list of calls is compared, so a second call would fail here too. Texas comes out as
  // its code, TX.
  expect(onCallBack.mock.calls).toEqual([
    [
      {
        ...home,
        region: 'TX',
        zip_code: '73301',
        full_address: '48 Harbor Street, San Diego, TX 73301, United States',
      },
    ],
  ]);
});

test('whoever turns back hands nothing over', async () => {
  await open(home);
  await picker('Country, United States');
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // One call with undefined: the caller hears of the end even without an address.
  await waitFor(() => expect(onCallBack.mock.calls).toEqual([[undefined]]));
});

test('the region follows the country', async () => {
  await open(home);
  await choose('Country, United States', 'Vietnam');
  await choose('State/Province/Region', 'Da Nang');
  // Da Nang was chosen for Vietnam, so it must be gone once France is picked.
  await choose('Country, Vietnam', 'France');
  expect(await screen.findByLabelText('State/Province/Region')).toHaveDisplayValue('');
});
