import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { bookOf, tokensOf } from '../../../backend/areas/nftReward/book';
import { backendForTests, takeEveryCaptcha } from '../../../backend/forTests';
import { answered, toast } from '../../api/forTests';
import { getCurrentRoute, navigationRef } from '../../navigation';
import { isAt, layerGone, leave, press, visit } from '../../navigation/forTests';
import { store } from '../../store';

const backend = backendForTests();
const email = 'collector@example.com';
const collector = () => backend.world.customerByEmail(email)!;
const tokens = () => tokensOf(backend.world, collector()).map(({ type, color, status }) => [type, color, status]);
const open = () => visit(email, { name: 'NFT_REWARD_GROUP' });
const redeem = { path: 'reward/redeem', method: 'POST' };
const alertText = () => store.getState().toast.alert?.des;

beforeAll(() => takeEveryCaptcha(backend.world));
beforeEach(() => {
  const book = bookOf(backend.world);
  book.claimed.clear();
  book.tokens = book.tokens.filter(({ type }) => type === 'diamond_membership');
  for (const token of book.tokens) Object.assign(token, { status: 'minted' });
  book.claimed.add(`${collector().ID} diamond_membership`);
});
afterEach(leave);

/** To the button that claims the second colour of a first deposit's reward. */
async function choose() {
  await open();
  await press(/Your first deposit/);
  await fireEvent.press(await screen.findByRole('radio', { name: 'Rose edition' }));
  return screen.findByRole('button', { name: 'Get your NFT' });
}

test('two taps claim the chosen colour once, and what was claimed changes lists', async () => {
  const claim = await choose();
  await Promise.all([fireEvent.press(claim), fireEvent.press(claim)]);
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('NFT_REWARD'));
  expect(tokens()).toContainEqual(['first_deposit', 'rose', 'minting']);
  expect(tokens()).toHaveLength(2);
  // Only the other reward is left to claim: it is shown whole.
  await screen.findByText('Your Five-Year Tarvelle Anniversary!');
});

test('the answer to a claim closes nothing that was opened meanwhile', async () => {
  const claim = await choose();
  const late = backend.world.faults.add({ ...redeem, kind: 'hold' });
  await fireEvent.press(claim);
  await act(async () => navigationRef.goBack());
  await act(async () => navigationRef.navigate('NFT_REWARD_GROUP', { screen: 'NFT_WHATNFT' }));
  await answered(late);
  await waitFor(() => expect(toast()?.status).toBe('SUCCESS'));
  await isAt('NFT_WHATNFT');
});

test.each([
  ['refused, it can be tried again', 'refuse', 1],
  ['lost, nobody is told that it failed', 'lose', 2],
] as const)('a claim is %s', async (_case, kind, count) => {
  const claim = await choose();
  backend.world.faults.add({ ...redeem, kind, status: 400, body: { error: { code: 'x', message: 'Not now.' } } });
  await fireEvent.press(claim);
  if (kind === 'refuse') await waitFor(() => expect(toast()?.message).toBe('Not now.'));
  else await waitFor(() => expect(alertText()).toBe('nft_reward.no_answer_claim'));
  expect(tokens()).toHaveLength(count);
  await waitFor(() => expect(claim).toBeEnabled());
  if (kind === 'refuse') return;
  await press('See my NFTs');
  await screen.findByText('Icebreaker');
  expect(screen.getByRole('tab', { name: /Your NFT Reward/ })).toBeSelected();
  // The next visit begins where this one ends.
  await fireEvent.press(screen.getByRole('tab', { name: /Get your NFT/ }));
});

test('an NFT goes to a right address only, and while it is on its way it can’t be sent again', async () => {
  // Nothing to claim: what is owned is shown alone.
  for (const type of ['first_deposit', 'five_years']) bookOf(backend.world).claimed.add(`${collector().ID} ${type}`);
  await open();
  await press('Transfer');
  const send = () => screen.getAllByRole('button', { name: 'Transfer' }).at(-1)!;
  const field = await screen.findByLabelText('Wallet address');
  await fireEvent.changeText(field, '0x12');
  await fireEvent.press(send());
  await screen.findByText('Address is invalid');
  expect(tokens()[0]?.[2]).toBe('minted');

  const late = backend.world.faults.add({ path: 'users/info', kind: 'hold' });
  await fireEvent.changeText(field, `0x${'0'.repeat(40)}`);
  const button = send();
  await Promise.all([fireEvent.press(button), fireEvent.press(button)]);
  await waitFor(() => expect(toast()?.message).toBe('nft_reward.withdraw_success'));
  await layerGone();
  expect(tokens()).toEqual([['diamond_membership', 'gold', 'transferring']]);
  expect(screen.queryByRole('button', { name: 'Transfer' })).toBeNull();
  late.letGo();
});

test('lists that can’t be had are asked for again; those of the last visit stay', async () => {
  const { faults } = backend.world;
  const refuse = () => {
    for (const path of ['users/reward', 'users/info']) faults.add({ path, method: 'GET', kind: 'refuse', status: 500 });
  };
  refuse();
  store.dispatch({ type: 'RESET_NFT_REWARD', reduceKey: [`${collector().ID}|reward`, `${collector().ID}|info`] });
  await open();
  await press('Try again');
  await screen.findByText('How many NFTs have you earned?');
});
