/*
 * Puts a profile into the store for each case and checks whether the guard shows its children or a
 * notice.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Text } from '../../../components/display/text';
import { setUserProfile, store, storeReady } from '../../../store';
import { WrapSuspendWithdrawalEmail } from '.';

// Jest waits for a returned promise, so the cases begin only once the store is ready.
beforeAll(() => storeReady);
const hour = 3_600_000;
/**
 * A negative number gives a time in the past, such as one hour ago for -1.
 */
const inHours = (hours: number) => new Date(Date.now() + hours * hour).toISOString();

// The first case meets both conditions and expects the notice about the second factor, which pins
// down their order.
test.each([
  ['the second factor is off', { TwoFAOn: false, SuspendWithdrawalTo: inHours(1) }, true, /Authorization/],
  ['nobody is signed in', '' as const, true, /Authorization/],
  ['withdrawals are suspended', { TwoFAOn: true, SuspendWithdrawalTo: inHours(1) }, true, /temporarily suspended/],
  ['the suspension is over', { TwoFAOn: true, SuspendWithdrawalTo: inHours(-1) }, true, 'Withdraw'],
  ['the second factor is not asked for', { TwoFAOn: false }, false, 'Withdraw'],
])('when %s', async (_case, profile, check2FA, shown) => {
  // The empty text of the signed-out case is passed on as it is; the others gain an ID.
  store.dispatch(setUserProfile(profile && { ID: 1, ...profile }));
  await render(
    <Provider store={store}>
      <WrapSuspendWithdrawalEmail check2FA={check2FA}>
        <Text originalValue="Withdraw" />
      </WrapSuspendWithdrawalEmail>
    </Provider>,
  );
  expect(screen.getByText(shown)).toBeTruthy();
  // A notice must replace the button, not merely stand beside it.
  if (shown !== 'Withdraw') expect(screen.queryByText('Withdraw')).toBeNull();
});
