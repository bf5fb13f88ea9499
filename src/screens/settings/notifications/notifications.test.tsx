/*
 * Runs the notification screens against a test backend with the phone's push and permission calls
 * mocked, and checks the number rules of `buyAlert` directly. The screen tests sign in through
 * `visit`, move switches and press buttons, then compare what is shown with what the backend
 * holds. Faults added to `backend.world` make a request fail in a chosen way. Each test ends with
 * `leave`, and the mocks' call counts are cleared for the next one.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { buyAlerts } from '../../../../backend/areas/notificationSettings';
import { backendForTests } from '../../../../backend/forTests';
import { toast } from '../../../api/forTests';
import { layerGone, leave, visit } from '../../../navigation/forTests';
import { permissions } from '../../../platform/permissions';
import { push } from '../../../platform/push';
import { bodyOf, isRate, isStored, isTerm, valuesOf } from './buyAlert';

jest.mock('../../../platform/push', () => ({ push: { isSubscribed: jest.fn() } }));
jest.mock('../../../platform/permissions', () => ({ permissions: { check: jest.fn(), openSettings: jest.fn() } }));

const backend = backendForTests();
const email = 'ada@example.com';
const toggle = (name: string) => screen.getByRole('switch', { name });
/**
 * Hands the switch its new position directly, as the platform's own event would.
 */
const flip = (name: string, isOn: boolean) => fireEvent(toggle(name), 'valueChange', isOn);
const press = async (name: string) => fireEvent.press(await screen.findByText(name));

// Clearing mocks forgets their calls but keeps their answers, so a test that answers "no" would
// affect the next one if these were not set again.
beforeEach(() => {
  jest.mocked(push.isSubscribed).mockResolvedValue(true);
  jest.mocked(permissions.check).mockResolvedValue('granted');
});
afterEach(async () => {
  await leave();
  jest.clearAllMocks();
});

describe('kinds of notifications', () => {
  const change = { path: 'notification-setting', method: 'POST' };
  beforeEach(async () => {
    await visit(email, { name: 'SETTING' });
    await screen.findByText('News');
  });

  test('a phone that shows none is sent to its settings, and nothing is stored', async () => {
    // `change` goes by the stored `IsOn`, so 'News' has to be off at this point for the phone to
    // be asked at all.
    jest.mocked(push.isSubscribed).mockResolvedValue(false);
    await flip('News', true);
    await press('Settings');
    // The switch had moved to on by itself; only the shared reset brings it back, as the stored
    // value never changed.
    await waitFor(() => expect(toggle('News').props.value).toBe(false));
    expect(permissions.openSettings).toHaveBeenCalledTimes(1);
    // Turning one off asks nobody.
    await layerGone();
    await flip('Loans and collateral', false);
    await waitFor(() => expect(toggle('Loans and collateral')).toBeEnabled());
    // Still the one call made for 'News': turning off the other kind added none.
    expect(push.isSubscribed).toHaveBeenCalledTimes(1);
  });

  // A refused order stores nothing, while a lost one is stored and only its answer is missing. So
  // the switch ends at `before` in the first case and at its opposite in the second.
  test.each(['refuse', 'lose'] as const)('after "%s" a switch shows what is stored', async (kind) => {
    const before = toggle('News').props.value;
    backend.world.faults.add({ ...change, kind, status: 400 });
    await flip('News', !before);
    await waitFor(() => expect(toast()?.message).toBe(kind === 'lose' ? 'common.no_answer_see' : 'common.error'));
    await waitFor(() => expect(toggle('News').props.value).toBe(kind === 'lose' ? !before : before));
  });
});

describe('offers of the secondary market', () => {
  // Reads the rows anew at each call and leaves out ids and dates, so that a whole list can be
  // compared with plain pairs.
  const alerts = () => buyAlerts(backend.world).rows.map(({ min_rate, max_term }) => [min_rate, max_term]);
  const open = async () => {
    await visit(email, { name: 'SETTING_2ND_MARKET' });
    // Waits for the text of either state, so the helper serves with or without a stored wish.
    await screen.findByText(/^Secondary market notifications are off|^Got it/);
  };
  // Empties the backend's own array in place. `void` drops the removed rows, since a Jest hook
  // should return nothing or a promise.
  beforeEach(() => void buyAlerts(backend.world).rows.splice(0));

  test('a wish is stored once for two taps, and taken back only after a yes', async () => {
    await open();
    await flip('Enable', true);
    // It is on only once something is stored.
    expect(screen.getByText(/are off/)).toBeTruthy();
    // Only the rate is typed. The term keeps its usual '1.0', which is why the question below
    // speaks of 1.0 months and the stored pair is 7.5 and 1.
    await fireEvent.changeText(screen.getByLabelText('Min rate (APR): %'), '7,5');
    await press('Confirm');
    await screen.findByText(/interest rate of 7\.5% and maximum term of 1\.0 months/);
    const yes = await screen.findByText('Yes');
    // Both taps go to the same button element, found before either of them, so the second can't
    // miss it because the question has closed.
    await Promise.all([fireEvent.press(yes), fireEvent.press(yes)]);
    await screen.findByText(/^Got it/);
    expect(alerts()).toEqual([[7.5, 1]]);
    await waitFor(() => expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled());

    await layerGone();
    await flip('Enable', false);
    // Closing the question by its backdrop counts as no answer: the wish stays and the switch
    // returns to on.
    await fireEvent.press(await screen.findByTestId('backdrop', { includeHiddenElements: true }));
    await waitFor(() => expect(toggle('Enable').props.value).toBe(true));
    await layerGone();
    // After a yes that the backend refuses, the switch has to show the wish that is still stored.
    backend.world.faults.add({ path: 'buy-investment-notifications', method: 'DELETE', kind: 'refuse', status: 400 });
    await flip('Enable', false);
    await press('Yes');
    await waitFor(() => expect(toggle('Enable').props.value).toBe(true));
    await layerGone();
    await flip('Enable', false);
    await press('Yes');
    await screen.findByText(/are off/);
    // The earlier two attempts left the row alone; only this last yes, with no fault in its way,
    // removes it.
    expect(alerts()).toEqual([]);
    expect(toggle('Enable').props.value).toBe(false);
  });

  test('a lost answer is no failure: the stored wish is there', async () => {
    await open();
    await flip('Enable', true);
    backend.world.faults.add({ path: 'buy-investment-notifications', method: 'POST', kind: 'lose' });
    await press('Confirm');
    await press('Yes');
    await screen.findByText(/^Got it/);
    expect(toast()?.message).toBe('common.no_answer_see');
    // The untouched form sends its usual values, '6.00' and '1.0', which are stored as 6 and 1.
    expect(alerts()).toEqual([[6, 1]]);
  });

  test('without the phone’s permission the switch leads to its settings', async () => {
    // This screen's switch depends on `permissions.check`; the mocked push subscription still says
    // yes here.
    jest.mocked(permissions.check).mockResolvedValue('blocked');
    await open();
    await flip('Enable', true);
    expect(permissions.openSettings).toHaveBeenCalledTimes(1);
    expect(toggle('Enable').props.value).toBe(false);
  });

  test('no form stands where the stored wish could not be read', async () => {
    backend.world.faults.add({ path: 'buy-investment-notifications', method: 'GET', kind: 'drop' });
    await visit(email, { name: 'SETTING_2ND_MARKET' });
    await screen.findByText('Try again');
    // `queryByRole` gives null where `getByRole` would throw, so the absence of a switch can be
    // stated.
    expect(screen.queryByRole('switch')).toBeNull();
  });
});

// The limits themselves are allowed: 6 to 50 for the rate, 0.1 to 18 for the term. '1.2.3' keeps
// both points and becomes NaN, which fails every comparison; 'x' loses its only character and
// fails as empty text. A term that was empty from the start is skipped, as it may be left out.
test.each([
  ['5.99', '0.09', true],
  ['50.01', '18.1', true],
  ['1.2.3', 'x', true],
  ['6', '0.1', false],
  ['50', '18', false],
  ['7,5', '', false],
])('a rate of "%s" and a term of "%s"', (rate, term, isWrong) => {
  const wrong = isWrong ? 'validator.between' : undefined;
  // The rate has two rules, and the first message found counts; the term has a single rule.
  expect([isRate.map((rule) => rule(rate)).find(Boolean), isTerm(term)]).toEqual([wrong, wrong]);
});

test('what is stored is shown with its decimals, and can’t be sent again', () => {
  const record = { id: 12, min_rate: 7.5, max_term: 3, created_at: '2027-01-01T00:00:00Z' };
  expect(valuesOf(record)).toEqual({ min_rate: '7.50', max_term: '3.0' });
  expect(bodyOf({ min_rate: '7,6', max_term: '' })).toEqual({ min_rate: '7.6', max_term: '' });
  // Both sides are written with two decimals before they are compared, so '7.5' and 7.5 meet as
  // '7.50', and '3' and 3 as '3.00'.
  expect(isStored({ min_rate: '7.5', max_term: '3' }, record)).toBe(true);
  expect(isStored({ min_rate: '7.6', max_term: '3' }, record)).toBe(false);
  // An empty term is written as undefined, which differs from '3.00': removing the term is a
  // change that can be sent.
  expect(isStored({ min_rate: '7.5', max_term: '' }, record)).toBe(false);
});
