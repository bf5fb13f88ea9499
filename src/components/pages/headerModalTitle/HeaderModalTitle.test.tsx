import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { HeaderModalTitle } from '.';

const colorOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).color;

test('a light header keeps its colours to itself, and against those of its caller', async () => {
  const props = { badgeTitle: 'tag', title: 'title', headerTitleStyle: { color: 'red' } };
  await render(<HeaderModalTitle {...props} />);
  const tag = colorOf('tag');
  expect(colorOf('title')).toBe('red');
  await screen.rerender(<HeaderModalTitle {...props} theme="light" />);
  expect([colorOf('title'), colorOf('tag') === tag]).toEqual(['#000000', false]);
  await screen.rerender(<HeaderModalTitle {...props} />);
  expect([colorOf('title'), colorOf('tag')]).toEqual(['red', tag]);
});
