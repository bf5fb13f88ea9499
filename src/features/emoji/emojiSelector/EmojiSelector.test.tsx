import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { loadTexts } from '../../../i18n';
import { EmojiSelector } from '.';
import table from './table';

beforeAll(() => loadTexts());

test.each([
  [':+1:', '+1'],
  ['thumbsup', '+1'],
  [':heavy_check_mark:', 'heavy_check_mark'],
  [':constructor:', undefined],
])('%s is found by its short name', (code, short_name) => {
  expect(table.find(code)?.short_name).toBe(short_name);
});

test.each([
  ['Thumbs UP', '+1'],
  ['heavy_check', 'heavy_check_mark'],
  ['vietn', 'flag-vn'],
])('"%s" leads to an emoji', (query, short_name) => {
  expect(table.search(query).map((emoji) => emoji.short_name)).toContain(short_name);
});

test('a chosen emoji is told by its short name, and comes first the next time', async () => {
  const choose = jest.fn();
  const open = async () => {
    await render(<EmojiSelector showHistory onEmojiSelected={choose} />);
    await fireEvent(screen.getByTestId('emojis'), 'layout', { nativeEvent: { layout: { width: 360 } } });
    return waitFor(() => screen.UNSAFE_getByType(FlatList));
  };
  expect((await open()).props.data[0].title).toBe('smileys');
  await fireEvent.press(screen.getByLabelText('face with tears of joy'));
  expect(choose).toHaveBeenCalledWith(expect.objectContaining({ short_name: 'joy', char: '😂' }));

  await screen.unmount();
  const [title, row] = (await open()).props.data;
  expect([title.title, row.emojis.map((emoji: { short_name: string }) => emoji.short_name)]).toEqual([
    'recent',
    ['joy'],
  ]);
});
