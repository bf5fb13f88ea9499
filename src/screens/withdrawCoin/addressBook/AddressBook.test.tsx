import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { backendForTests } from '../../../../backend/forTests';
import { toast } from '../../../api/forTests';
import { leave, visit } from '../../../navigation/forTests';

const backend = backendForTests();
const email = 'ada@example.com';
const list = { name: 'WITHDRAWAL_ADDRESS_LIST' } as const;
const remove = async (name: string, answer: string) => {
  await fireEvent.press(await screen.findByLabelText(`Delete this address: ${name}`));
  await fireEvent.press(await screen.findByText(answer));
};

afterEach(leave);

test('an address goes once its owner has said so, and the last one leaves nothing', async () => {
  await visit(email, list);
  await remove('Grace', 'Cancel');
  backend.world.faults.add({ path: 'crypto-external-addresses/', kind: 'refuse', status: 500 });
  await remove('Grace', 'OK');
  await waitFor(() => expect(toast()).toMatchObject({ message: 'common.error', no_send_report: true }));
  expect(screen.getAllByLabelText(/^Delete this address/)).toHaveLength(2);

  for (const name of ['Grace', 'Grace, Tron']) {
    await remove(name, 'OK');
    await waitFor(() => expect(screen.queryByText(name)).toBeNull());
  }
  expect(toast()).toMatchObject({ message: 'save_wallet_address.deleted', status: 'SUCCESS' });
  await screen.findByText('No records');
});

test('addresses that can’t be had are asked for again', async () => {
  backend.world.faults.add({ path: 'crypto-external-addresses', kind: 'refuse', status: 500 });
  await visit(email, list);
  await fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('No records');
});
