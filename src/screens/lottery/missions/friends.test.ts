import { entryOf, validatorEmailPhone } from './friends';

const held = [entryOf('Grace@Example.com'), entryOf('+1 6195550142')];
const profile = { Email: 'Ada@example.com', PhoneNumber: '+16195550101' };

test.each([
  ['', 'Require'],
  ['grace', 'Email or Phone Number invalid'],
  ['6195550142', 'Email or Phone Number invalid'],
  ['GRACE@example.com', 'Email or Phone Number has been already'],
  ['ADA@EXAMPLE.COM', "You can't add yourself"],
  ['+16195550101', "You can't add yourself"],
  ['+1 6195550101', undefined],
  ['noah@example.com', undefined],
])('a friend called "%s": %s', (text, error) => expect(validatorEmailPhone(text, held, profile)).toBe(error));

test('addresses are told from numbers, in small letters', () => {
  expect(held).toEqual([
    { item: 'grace@example.com', type: 'email' },
    { item: '+1 6195550142', type: 'sms' },
  ]);
});
