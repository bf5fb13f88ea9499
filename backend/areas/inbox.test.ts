import { type Backend, startBackend } from '../server';
import type { Customer } from '../world';
import { tell, wordsFor } from './inbox';

let backend: Backend;
let customer: Customer;

beforeEach(async () => {
  backend = await startBackend();
  const { world } = backend;
  world.log = () => undefined;
  customer = world.customerByEmail('new@example.com')!;
  world.sessions.set('key', { customerID: customer.ID, expires: Number.POSITIVE_INFINITY });
});
afterEach(() => backend.close());

const inbox = 'api/auth/notification';

async function ask(path: string, method = 'GET', body?: object) {
  const headers = { authorization: 'Bearer key', 'content-type': 'application/json' };
  const answer = await fetch(backend.url + path, { method, headers, body: body && JSON.stringify(body) });
  return answer.json();
}
const titles = async (category: number) =>
  (await ask(`${inbox}?page=1&limit=20&category=${category}`)).Result.map(
    ({ ViewingTitle }: { ViewingTitle: string }) => ViewingTitle,
  );
const unread = async () => (await ask('api/auth/unread-notification')).Result;

test('what an area tells stands in its tab until it is read or cleared, for its customer alone', async () => {
  const { world } = backend;
  tell(world, customer.ID, { about: 'lottery', title: 'You won', text: 'A prize.', link: 'tarvelle://lottery' });
  tell(world, customer.ID, { about: 'lottery', title: 'The next draw', text: 'Tonight.' });
  tell(world, customer.ID, { about: 'system', title: 'New terms', text: 'From May.' });
  tell(world, 1001, { about: 'chat', title: 'An answer', text: 'Hello.' });
  expect([await titles(0), await titles(1), await titles(2)]).toEqual([
    ['The next draw', 'You won'],
    ['New terms'],
    [],
  ]);
  expect(await unread()).toEqual({ 0: 2, 1: 1, 2: 0 });

  const [{ ID }] = (await ask(`${inbox}?category=0`)).Result;
  await ask(`${inbox}?id=${ID}`, 'PUT');
  expect(await unread()).toEqual({ 0: 1, 1: 1, 2: 0 });
  await ask(inbox, 'PUT');
  expect(await unread()).toEqual({ 0: 0, 1: 0, 2: 0 });
  await ask(inbox, 'DELETE');
  expect([await titles(0), await titles(1)]).toEqual([[], []]);
});

test('nobody is told what they have turned off', async () => {
  await ask('api/auth/notification-setting', 'POST', { Type: 4, IsOn: false });
  tell(backend.world, customer.ID, { about: 'reward', title: 'A prize', text: 'For you.' });
  tell(backend.world, customer.ID, { about: 'forum', title: 'An answer', text: 'To you.' });
  expect(await titles(0)).toEqual(['An answer']);
});

test('an event is told in the application’s own words, with all their values', () => {
  expect(wordsFor('transfer.sent', { amount: '20.00', toEmail: 'ada@example.com' }).text).toBe(
    'You sent $20.00 to ada@example.com.',
  );
  expect(() => wordsFor('transfer.sent', { amount: '20.00' })).toThrow('toEmail');
});
