import { renderDevice } from './renderDevice';

test.each([
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 18_0)', 'Web'],
  ['ios - iPhone 15 - Apple', 'iOS (ios - iPhone 15 - Apple)'],
  ['sdk_gphone64', 'Android (sdk_gphone64)'],
  ['', 'Unknown ()'],
])('%s', (source, shown) => {
  expect(renderDevice(source)).toBe(shown);
});
