import { act, fireEventAsync, renderAsync, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { getDimensions } from '../../../theme';
import { Text } from '../../display/text';
import { type AnyScreen, type BodyTable, late, withBodies } from '../screen';
import { TabView } from '.';

const routes = [{ key: 'coins' }, { key: 'loans' }];

/** One area's screen, whose tabs others fill. */
function Crypto({ bodies, title }: { bodies: BodyTable; title: string }) {
  const [index, setIndex] = useState(0);
  return (
    <TabView
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderTabBar={({ jumpTo }) => <Text originalValue={title} onPress={() => jumpTo('loans')} />}
      renderScene={({ route }) => {
        const Body = bodies[route.key];
        return Body && <Body of={title} />;
      }}
    />
  );
}

const Coins: AnyScreen = ({ of }) => <Text originalValue={`${of}: coins`} />;
const Loans: AnyScreen = ({ of }) => <Text originalValue={`${of}: loans`} />;

test('a tab that comes from another area arrives by itself, and the others stay', async () => {
  let arrive: (found: { Loans: AnyScreen }) => void = () => undefined;
  const load = jest.fn(
    () =>
      new Promise<{ Loans: AnyScreen }>((resolve) => {
        arrive = resolve;
      }),
  );
  const Screen = withBodies(Crypto, { coins: Coins, loans: late(load, 'Loans') });
  await renderAsync(<Screen title="Crypto" />);
  expect(load).not.toHaveBeenCalled();

  await fireEventAsync.press(screen.getByText('Crypto'));
  expect(screen.getByText('Crypto: coins', { includeHiddenElements: true })).toBeTruthy();
  await act(async () => arrive({ Loans }));
  expect(await screen.findByText('Crypto: loans')).toBeTruthy();
});

test('a chosen tab stays chosen while its page is slow to come, and a swipe leads back', async () => {
  jest.useFakeTimers();
  const Screen = withBodies(Crypto, { coins: Coins, loans: Loans });
  await renderAsync(<Screen title="Crypto" />);
  const scrollTo = (place: number) =>
    fireEventAsync.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: { contentOffset: { x: place * getDimensions().width, y: 0 } },
    });
  const pause = () => act(async () => jest.advanceTimersByTime(300));
  await fireEventAsync.press(screen.getByText('Crypto'));
  await scrollTo(0.1);
  await pause();
  expect(screen.getByText('Crypto: loans')).toBeVisible();
  await scrollTo(1);
  await pause();
  expect(screen.getByText('Crypto: loans')).toBeVisible();
  await scrollTo(0);
  await pause();
  expect(screen.getByText('Crypto: coins')).toBeVisible();
  jest.useRealTimers();
});
