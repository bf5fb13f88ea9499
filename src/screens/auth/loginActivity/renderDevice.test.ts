/*
 * Checks which kind of device is named for a source text, above all that a browser's name
 * outweighs a phone's.
 */
import { renderDevice } from './renderDevice';

test.each([
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 18_0)', 'Web'],
  ['ios - iPhone 15 - Apple', 'iOS (ios - iPhone 15 - Apple)'],
  ['android - Pixel 8 - google', 'Android (android - Pixel 8 - google)'],
  ['android - Safari - iPhone', 'Web'],
  ['sdk_gphone64', 'Android (sdk_gphone64)'],
  ['', 'Unknown ()'],
])('%s', (source, shown) => {
  expect(renderDevice(source)).toBe(shown);
});
