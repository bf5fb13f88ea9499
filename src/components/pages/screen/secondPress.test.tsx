import { act, render, screen } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { Text } from 'react-native';
import { ModalLayer } from '../../sheets/modalLayer';
import { Newcomer } from '.';
import { OnScreen, openScreen } from './forTests';
import { late } from './late';

const wait = (time: number) => act(async () => void (await jest.advanceTimersByTimeAsync(time)));

/** Whether a finger gets through to what lies there. */
function takesTouch() {
  const above = [];
  for (let at = screen.getByText('Confirm').parent; at; at = at.parent) above.push(at.props);
  return !above.some(({ onStartShouldSetResponderCapture: takes }) => takes?.());
}

async function isDeafAtFirst() {
  await wait(350);
  expect(takesTouch()).toBe(false);
  await wait(60);
  expect(takesTouch()).toBe(true);
}

const Confirm = () => <Text>Confirm</Text>;
const draw = (what: ReactElement) => render(what, { wrapper: OnScreen });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a screen takes no touch for 400 ms after its script came, and after it was given back', async () => {
  let arrive: (found: { Confirm: typeof Confirm }) => void = () => undefined;
  const script = new Promise<{ Confirm: typeof Confirm }>((resolve) => {
    arrive = resolve;
  });
  const Late = late(() => script, 'Confirm');
  await draw(
    <Newcomer>
      <Late />
    </Newcomer>,
  );
  await wait(1000);
  arrive({ Confirm });
  await wait(0);
  await isDeafAtFirst();
  await openScreen(false);
  await openScreen(true);
  await isDeafAtFirst();
});

let answer: () => void = () => undefined;
function Questions() {
  const [isOpen, setOpen] = useState(true);
  answer = () => setOpen(false);
  return (
    <ModalLayer visible={isOpen} onHidden={() => setOpen(true)}>
      <Confirm />
    </ModalLayer>
  );
}

test('neither does a question that follows another one at once', async () => {
  await draw(<Questions />);
  await isDeafAtFirst();
  await act(answer);
  await wait(230);
  await isDeafAtFirst();
});
