import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { banksOf } from '../../../../backend/areas/bank';
import { backendForTests } from '../../../../backend/forTests';
import { type LinkedBank, reloadBanks } from '../../../api';
import { signIn } from '../../../api/forTests';
import { store } from '../../../store';
import { USLinkedBank } from '.';

const backend = backendForTests();

beforeAll(async () => {
  await signIn();
  const banks = banksOf(backend.world, backend.world.customers[0]!);
  const waiting = { ID: 1, InstitutionName: 'Alder Community Bank', VerificationStatus: 'pending_manual_verification' };
  banks.unshift({ ...banks[0]!, ...waiting, IsDefault: false });
});

const onChooseBank = jest.fn<void, [LinkedBank?]>();
beforeEach(() => jest.clearAllMocks());
const chosen = () => onChooseBank.mock.calls.map(([bank]) => bank?.InstitutionName);

const show = async (props = {}) => {
  await render(
    <Provider store={store}>
      <USLinkedBank onChooseBank={onChooseBank} selectableVerifying {...props} />
    </Provider>,
  );
  await waitFor(() => expect(onChooseBank).toHaveBeenCalled());
};
const card = (name: string) => screen.findByRole('radio', { name: new RegExp(name) });

test('the default bank is chosen first; one that waits is told of, but not lit', async () => {
  await show();
  await fireEvent.press(await card('Alder'));
  expect(chosen()).toEqual(['Harbor Bank', 'Alder Community Bank']);
  expect(await card('Harbor')).toBeChecked();
  expect(await card('Alder')).not.toBeChecked();
});

test('a list that comes anew leaves the bank that was chosen, as long as it is there', async () => {
  const banks = banksOf(backend.world, backend.world.customers[0]!);
  banks.push({ ...banks[1]!, ID: 3, InstitutionName: 'Old Mill Savings', IsDefault: false });
  await show();
  await fireEvent.press(await card('Old Mill'));
  await act(reloadBanks);
  expect(await card('Old Mill')).toBeChecked();
  banks.pop();
  await act(reloadBanks);
  expect(await card('Harbor')).toBeChecked();
  expect(chosen().slice(-3)).toEqual(['Old Mill Savings', 'Old Mill Savings', 'Harbor Bank']);
});

test('a gap in the list hides no other bank', async () => {
  const [, harbor] = banksOf(backend.world, backend.world.customers[0]!);
  const body = { Result: [null, harbor] };
  backend.world.faults.add({ path: 'plaid/banks', kind: 'refuse', status: 200, body });
  await act(reloadBanks);
  await show();
  expect(await card('Harbor')).toBeChecked();
});

test('given banks are not loaded, and the host hears of an empty list', async () => {
  await show({ banks: [] });
  await screen.findByText('You have not linked any bank card.');
  expect(chosen()).toEqual([undefined]);
});
