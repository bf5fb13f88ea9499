import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ModalLayer } from '.';

let isFocused = true;
const listeners = new Set<() => void>();
const navigation = {
  isFocused: () => isFocused,
  addListener: (_event: string, listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
const onHidden = jest.fn();
const layer = (visible: boolean) => (
  <NavigationContext.Provider value={navigation as never}>
    <ModalLayer visible={visible} onHidden={onHidden}>
      <Text>Account 4821</Text>
    </ModalLayer>
  </NavigationContext.Provider>
);
const focus = (open: boolean) =>
  act(() => {
    isFocused = open;
    for (const listener of listeners) listener();
  });
const isSeen = () => screen.queryByText('Account 4821') !== null;

test('nothing of a layer is seen while another screen, such as the lock, lies over its own', async () => {
  await render(layer(true));
  for (const open of [true, false, true]) {
    await focus(open);
    expect(isSeen()).toBe(open);
  }
});

test('a layer that closes while another screen opens is gone when its own comes back', async () => {
  await render(layer(true));
  await screen.rerender(layer(false));
  await focus(false);
  expect(onHidden).toHaveBeenCalledTimes(1);
  await focus(true);
  expect(isSeen()).toBe(false);
});

test('the second press of a double click on what opened a layer doesn’t close it', async () => {
  const close = jest.fn();
  await render(
    <ModalLayer visible onBackdropPress={close}>
      <Text>Sell it?</Text>
    </ModalLayer>,
  );
  const press = (detail: number) =>
    fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }), { nativeEvent: { detail } });
  await press(2);
  expect(close).not.toHaveBeenCalled();
  await press(1);
  expect(close).toHaveBeenCalledTimes(1);
});
