import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { deleteAlert, setAlert, store } from '../../../store';
import { Alert, askAlert, askYes } from '.';

const raise = (title: string, onPress?: () => void, cancelable?: boolean) =>
  setAlert(title, 'common.no_data', [{ text: 'common.button.ok', onPress }], cancelable);
const gone = () => act(() => jest.advanceTimersByTime(2000));

beforeEach(async () => {
  jest.useFakeTimers();
  await render(
    <Provider store={store}>
      <Alert />
    </Provider>,
  );
});
afterEach(async () => {
  await act(() => store.dispatch(deleteAlert()));
  await gone();
  jest.useRealTimers();
});

test('an alert that a button raises is seen when the first one has gone', async () => {
  await act(() => raise('Sure?', () => raise('It failed')));
  await fireEvent.press(screen.getByText('OK'));
  await gone();
  expect(screen.queryByText('Sure?')).toBeNull();
  expect(screen.getByText('It failed')).toBeTruthy();
  await fireEvent.press(screen.getByText('OK'));
  await gone();
  expect(screen.queryByText('It failed')).toBeNull();
  expect(store.getState().toast).toMatchObject({ alert: null, isShowAlert: false });
});

test('a second tap on a button that is leaving does nothing', async () => {
  const pay = jest.fn();
  await act(() => raise('Pay?', pay));
  const button = screen.getByText('OK');
  await fireEvent.press(button);
  await fireEvent.press(button);
  expect(pay).toHaveBeenCalledTimes(1);
});

test.each([
  [undefined, false],
  ['false', false],
  [false, true],
])('a press beside an alert with cancelable %s', async (cancelable, stays) => {
  await act(() => raise('Sure?', undefined, cancelable as boolean));
  await fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  await gone();
  expect(store.getState().toast.isShowAlert).toBe(stays);
  expect(Boolean(screen.queryByText('Sure?'))).toBe(stays);
});

test('it can be taken away from outside, and the next one shows', async () => {
  await act(() => raise('First'));
  await act(() => store.dispatch(deleteAlert()));
  await gone();
  expect(screen.queryByText('First')).toBeNull();
  await act(() => raise('Second'));
  expect(screen.getByText('Second')).toBeTruthy();
});

test('whoever asks is told the answer, once it is given', async () => {
  const buttons = [{ text: 'No' }, { text: 'Yes' }];
  const answers: unknown[] = [];
  const ask = () => act(() => void askAlert({ title: 'Sell?', buttons }).then((answer) => answers.push(answer)));
  await ask();
  await fireEvent.press(screen.getByText('Yes'));
  await gone();
  await ask();
  expect(answers).toEqual([1]);
  await fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  await gone();
  expect(answers).toEqual([1, undefined]);
});

test.each([
  ['its yes', 'Yes', true],
  ['its no', 'No', false],
  ['a press beside it', undefined, false],
])('a question that is left by %s', async (_way, button, isAgreed) => {
  const answered = jest.fn();
  await act(() => void askYes({ des: 'Delete it?' }).then(answered));
  await fireEvent.press(
    button ? screen.getByText(button) : screen.getByTestId('backdrop', { includeHiddenElements: true }),
  );
  await gone();
  expect(answered).toHaveBeenCalledWith(isAgreed);
});
