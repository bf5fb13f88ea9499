import { act, fireEventAsync, renderAsync, screen } from '@testing-library/react-native';
import { useState } from 'react';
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
