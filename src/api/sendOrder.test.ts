import { backendForTests } from '../../backend/forTests';
import { storeReady } from '../store';
import { type CaptchaHandle, sendOrder } from '.';

const backend = backendForTests();
const url = 'api/auth/forgot';
const tokens = ['first', 'second', 'third'];
const captcha: CaptchaHandle = {
  token: '',
  refreshToken: async () => undefined,
  nextToken: async () => tokens.shift() ?? '',
};

beforeAll(() => storeReady);

test.each([
  ['a refusal', { kind: 'refuse', status: 400, body: { Error: { Code: -1, Message: 'No money' } } }, 'refused'],
  ['a server in trouble that says why', { kind: 'refuse', status: 500, body: { error: { code: -2 } } }, 'refused'],
  ['a server in trouble', { kind: 'refuse', status: 502, body: '<html>' }, 'unknown'],
  ['a server that answers nothing', { kind: 'refuse', status: 500, body: null }, 'unknown'],
  ['a broken line', { kind: 'drop' }, 'unknown'],
  ['an answer that gets lost', { kind: 'lose' }, 'unknown'],
  ['an ended session', { kind: 'refuse', status: 401 }, 'refused'],
] as const)('an order that meets %s', async (_case, fault, result) => {
  backend.world.faults.add({ path: url, ...fault });
  expect(await sendOrder({ url, data: { email: '' } })).toMatchObject({ result });
});

test('an order is sent again with another token while the captcha refuses it', async () => {
  const arrivals = jest.spyOn(backend.world.faults, 'take');
  backend.world.faults.add({ path: url, kind: 'refuse', body: { Error: { Code: -1076 } }, times: 2 });
  expect(await sendOrder({ url, data: { email: '' }, captcha })).toEqual({ result: 'done', answer: true });
  expect([arrivals.mock.calls.length, tokens]).toEqual([3, []]);
  arrivals.mockRestore();
});
