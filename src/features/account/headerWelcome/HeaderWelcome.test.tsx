import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setUserProfile, store } from '../../../store';
import { greetingAt, HeaderWelcome } from './HeaderWelcome';

test.each([
  [0, 'Good Morning'],
  [11, 'Good Morning'],
  [12, 'Good Afternoon'],
  [17, 'Good Afternoon'],
  [18, 'Good Evening'],
])('at %s o’clock it is %s', (hour, greeting) => {
  expect(greetingAt(hour)).toBe(greeting);
});

// Who signs in with another account can have no address.
test.each([
  ['Ada', 'Ada@Example.com', 'ada@example.com'],
  ['Ada', null, undefined],
  ['', 'ada@example.com', undefined],
])('a customer called %s with the address %s', async (UserName, Email, line) => {
  store.dispatch(setUserProfile({ ID: 1, UserName, Email: Email as string }));
  await render(
    <Provider store={store}>
      <HeaderWelcome />
    </Provider>,
  );
  expect(screen.queryByText(/@/)?.props.children).toBe(line);
});
