import { amountValidator, arrivalOf, nameOf } from './form/values';
import { readRequest, writeRequest } from './request/requestCode';

test.each([
  ['', 10_000, 'required'],
  ['0.', 10_000, 'required'],
  ['0.49', 10_000, 'min'],
  ['0.5', 50, undefined],
  // In binary numbers this is more than there is.
  ['1.15', 115, undefined],
  ['1.16', 115, 'over_max_balance'],
  ['5', 0, 'over_max_balance'],
  ['5', undefined, undefined],
])('an amount of "%s" with %s cents at hand', (amount, available, key) => {
  expect(amountValidator(amount, available)).toBe(key && `validator.${key}`);
});

test('large sums of a day arrive later', () => {
  expect(arrivalOf('49.99', 15_000, '20000')).toBe('minute');
  expect(arrivalOf('50', 15_000, '20000')).toBe('24h');
  expect(arrivalOf('.', 0, '20000')).toBe('minute');
  expect(arrivalOf('1', 0, undefined)).toBe('24h');
});

test('somebody is called by the best name there is', () => {
  const person = { Email: '', FullName: '', FirstName: 'Grace', MiddleName: null, LastName: 'Okafor', UserName: 'go' };
  expect(nameOf(person)).toBe('Grace Okafor');
  expect(nameOf({ ...person, FirstName: '', LastName: '' })).toBe('go');
});

test.each<[string, unknown]>([
  [writeRequest('g@example.com', ''), { email: 'g@example.com' }],
  [writeRequest('g@example.com', '12.345'), { email: 'g@example.com', amount: '12.345' }],
  ['{"amount":12.5}', { amount: '12.5' }],
  ['{"amount":".99"}', { amount: '0.99' }],
  // Shown as one number and sent as another, or no text at all.
  ['{"email":"g@example.com","amount":"1e3"}', { email: 'g@example.com' }],
  ['{"email":"g@example.com","amount":"0x10"}', { email: 'g@example.com' }],
  ['{"email":{"toString":"x"},"amount":1e21}', { amount: '1000000000000000000000' }],
  ['{"email":["a"],"amount":-5}', 'invalid'],
  ['{"email":"","amount":0}', 'invalid'],
  ['[]', 'invalid'],
  ['https://example.com', 'invalid'],
  ['42', undefined],
  ['', undefined],
])('the code %s', (text, asked) => {
  const read = readRequest(text);
  expect(typeof read === 'object' ? JSON.parse(JSON.stringify(read)) : read).toEqual(asked);
});
