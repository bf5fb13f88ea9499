/*
 * Drives the transaction hash sheet against a test backend, from the press on submit to the notice
 * that follows. `open` announces a deposit, renders the sheet for it and opens it through the ref,
 * as an owner would. The tests then cover pasting, captcha refusals with their retries, and a
 * request that fails without a message.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { announce } from '../../../../backend/areas/coinDeposits';
import { type Coin, coinBySymbol } from '../../../../backend/areas/coins';
import { backendForTests } from '../../../../backend/forTests';
import { forgetNotices, signIn, toast } from '../../../api/forTests';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { clipboard } from '../../../platform/clipboard';
import { store } from '../../../store';
import { TransactionHash } from '.';

const backend = backendForTests();
const path = 'collateral-deposit-fixed-txhash';
const badCaptcha = { path, kind: 'refuse', status: 400, body: { Error: { Code: -1076, Message: 'captcha' } } } as const;
const hash = 'b'.repeat(64);
const sheet = createRef<BottomSheetModalHandle>();
const refreshed = jest.fn();

async function open() {
  const { world } = backend;
  const BCH = coinBySymbol('BCH') as Coin;
  // The hash has to belong to an announced deposit, so each test makes one of its own, for the
  // coin's `minDeposit`.
  const { ID } = announce(world, world.customers[0]!, BCH, BCH.networks[0], BCH.minDeposit as never);
  await render(
    <Provider store={store}>
      <TransactionHash ref={sheet} depositId={ID} onRefresh={refreshed} />
    </Provider>,
  );
  await act(() => sheet.current?.open());
}
const field = () => screen.findByPlaceholderText(/enter your transaction hash/);
const submit = async () => fireEvent.press(await screen.findByRole('button', { name: 'Submit' }));

beforeAll(() => signIn());
// A notice left over from one test could satisfy the wait of the next.
afterEach(forgetNotices);

test('a pasted hash is sent, and the sheet goes', async () => {
  await open();
  // The field is still empty, so the form stops this one and nothing is sent.
  await submit();
  await screen.findByText('Required');
  // The first paste is refused by the clipboard and leaves `typed` alone; the second gives the
  // hash and replaces it.
  jest.spyOn(clipboard, 'getText').mockRejectedValueOnce(new Error('forbidden')).mockResolvedValueOnce(hash);
  await fireEvent.changeText(await field(), 'typed');
  await fireEvent.press(screen.getByText('Paste'));
  expect(await field()).toHaveDisplayValue('typed');
  await fireEvent.press(screen.getByText('Paste'));
  await waitFor(async () => expect(await field()).toHaveDisplayValue(hash));
  await submit();
  await waitFor(() => expect(toast()?.message).toBe('crypto_detail.txn_hash_done'));
  expect(refreshed).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(screen.queryByText('Paste')).toBeNull());
});

test('a refused captcha is tried five times more in the life of the sheet; then its message is told', async () => {
  await open();
  await fireEvent.changeText(await field(), hash);
  // Six refusals are the first try and five more. With only five, the last try would get through
  // and no captcha message would come.
  backend.world.faults.add({ ...badCaptcha, times: 6 });
  await submit();
  await waitFor(() => expect(toast()?.message).toBe('captcha'));
  expect(toast()?.no_send_report).toBe(true);
  // The next notice has the same message, so the wait at the end would pass at once on the old
  // one.
  forgetNotices();

  await waitFor(() => expect(screen.queryByText('Paste')).toBeNull());
  await act(() => sheet.current?.open());
  // What was typed is still there.
  expect(await field()).toHaveDisplayValue(hash);
  // A single refusal is enough now: the five retries are used up, and opening the sheet again does
  // not bring them back.
  backend.world.faults.add(badCaptcha);
  await submit();
  await waitFor(() => expect(toast()?.message).toBe('captcha'));
});

test('a failure without a message is told as well', async () => {
  await open();
  await fireEvent.changeText(await field(), hash);
  // No answer comes that could carry a message, so the general text is told.
  backend.world.faults.add({ path, kind: 'drop' });
  await submit();
  await waitFor(() => expect(toast()?.message).toBe('common.error'));
});
