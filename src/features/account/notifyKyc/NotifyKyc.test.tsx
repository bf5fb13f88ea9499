import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { loadTexts } from '../../../i18n';
import { setUserProfile, store } from '../../../store';
import { NotifyKyc } from '.';

beforeAll(() => loadTexts());

test.each([
  [0, 'Please verify your email', false],
  [1, 'Go to verify now', true],
  [3, 'Go to verify now', true],
  [4, 'being processed', false],
  [6, 'Withdraw', false],
  [7, 'Withdraw', false],
])('a customer of level %s sees "%s"', async (VerifiedLevel, text, canVerify) => {
  store.dispatch(setUserProfile({ ID: 1, VerifiedLevel }));
  await render(
    <Provider store={store}>
      <NotifyKyc>
        <Text>Withdraw</Text>
      </NotifyKyc>
    </Provider>,
  );
  expect(screen.getByText(new RegExp(text))).toBeTruthy();
  expect(Boolean(screen.queryByRole('button'))).toBe(canVerify);
});
