import { render, screen } from '@testing-library/react-native';
import { loadTexts } from '../../../i18n';
import { Text } from '.';

beforeAll(() => loadTexts());

// A note that somebody wrote can be the name of a group of texts, or of something that every object has.
test.each([
  ['a key', { value: 'common.history' }, 'History'],
  ['a plain text', { value: 'Copied' }, 'Copied'],
  ['the name of a group', { value: 'pay' }, 'pay'],
  ['a path to a group', { value: 'common.button' }, 'common.button'],
  ['what every object has', { value: 'constructor' }, 'constructor'],
  ['a number', { value: 0 }, '0'],
  ['a missing key with a default', { value: 'home.nothing', i18nParams: { defaultValue: 'Soon' } }, 'Soon'],
  ['a ready text over a key', { value: 'common.history', originalValue: 'pay' }, 'pay'],
  ['an empty ready text', { value: 'common.history', originalValue: '' }, 'History'],
  ['nothing', { value: null, children: 'Inside' }, 'Inside'],
])('%s', async (_case, props, shown) => {
  await render(<Text {...props} testID="text" />);
  expect(screen.getByTestId('text')).toHaveTextContent(shown);
});
