import { render, screen } from '@testing-library/react-native';
import { Platform, Text, View } from 'react-native';
import { WindowLayer } from './index.native';

const sheet = (name: string) => (
  <WindowLayer key={name}>
    <Text>{name}</Text>
  </WindowLayer>
);
const message = (
  <WindowLayer key="message" passive>
    <Text>Copied</Text>
  </WindowLayer>
);

const draw = (...layers: React.ReactElement[]) => <View>{layers}</View>;

/** Of each window what can be read there, from the lowest to the topmost. */
function windows() {
  const found = screen.UNSAFE_root.findAll(({ type }) => type === ('Modal' as never));
  return found.map((one) => one.findAll(({ type }) => type === ('Text' as never)).map(({ props }) => props.children));
}

test('on Android a message stands in the topmost window, where it can be seen, and stays when that has closed', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  render(draw(sheet('Sheet'), message));
  expect(windows()).toEqual([['Sheet', 'Copied']]);
  screen.rerender(draw(sheet('Sheet'), message, sheet('Question')));
  expect(windows()).toEqual([['Sheet'], ['Question', 'Copied']]);
  screen.rerender(draw(message));
  expect(windows()).toEqual([]);
  screen.getByText('Copied');
  screen.rerender(draw(sheet('Sheet')));
  expect(windows()).toEqual([['Sheet']]);
});
