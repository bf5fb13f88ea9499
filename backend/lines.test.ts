/*
 * Tests the backend's open lines over real sockets: the chat's broker and the exchange's price
 * streams. Clients collect what they hear in arrays, and the tests wait until these arrays or the
 * connections show what is expected. All tests share one backend, so sessions and devices of
 * earlier ones may still be there.
 */
import mqtt from 'mqtt';
import WebSocket from 'ws';
import { settings } from '../src/settings';
import { backendForTests } from './forTests.ts';
import { minute } from './time.ts';

const backend = backendForTests();
const chat = 'Tarvelle/Group/7';

/** Somebody in the chat, with what they hear. */
async function join(clientId: string, username: string, password: string) {
  // Without reconnecting, a line that the broker closes stays closed, and the tests can wait for
  // that.
  const options = { clientId, username, password, protocolVersion: 4, reconnectPeriod: 0 } as const;
  const client = mqtt.connect(settings.MQTT_URI, options);
  const heard: string[] = [];
  client.on('message', (topic, payload) => heard.push(`${topic} ${payload}`));
  // A refusal is given back as a text and not thrown. Whichever comes first, connect or error,
  // settles the promise.
  const refused = await new Promise<Error | undefined>((resolve) => {
    client.once('connect', () => resolve(undefined));
    client.once('error', resolve);
  });
  return { client, heard, refused: refused?.message };
}

const enter = (ID: number, token = `token of ${ID}`) => {
  // The token doubles as the chat's password. A test that needs two sessions for one customer
  // passes tokens of its own.
  backend.world.sessions.set(token, { customerID: ID, expires: Date.now() + minute });
  return token;
};
const until = async (isSo: () => boolean) => {
  // Asks every 10 milliseconds and has no limit itself: what never comes true ends with the test's
  // own timeout.
  while (!isSo()) await new Promise((resolve) => setTimeout(resolve, 10));
};

test('who is signed in may join the chat as a device of their own, and hears the others', async () => {
  const [ada, grace] = [enter(1001), enter(1002)];
  // Token, name and device must fit together. The first has an unknown token, the second Grace's
  // token under Ada's name, and the third Grace's name and token on a device that begins with
  // Ada's number.
  for (const [id, name, password] of [
    ['1001_mobile', '1001', 'guessed'],
    ['1001_mobile', '1001', grace],
    ['1001_mobile', '1002', grace],
  ] as const) {
    expect((await join(id, name, password)).refused).toMatch('Bad username or password');
  }

  const [one, other] = [await join('1001_mobile', '1001', ada), await join('1002_mobile', '1002', grace)];
  await one.client.subscribeAsync(chat, { qos: 2 });
  // The wildcard would listen to all conversations at once.
  await expect(one.client.subscribeAsync('#', { qos: 2 })).rejects.toThrow();
  await other.client.publishAsync(chat, '{"id":1}', { qos: 2 });
  // The platform's own record reaches the same listeners as Grace's message, and after it.
  await backend.world.broker.publish(chat, { type: 'quiz' });
  await until(() => one.heard.length === 2);
  expect(one.heard).toEqual([`${chat} {"id":1}`, `${chat} {"type":"quiz"}`]);

  // The same device ID again: the broker drops the earlier connection and keeps the new one.
  const again = await join('1001_mobile', '1001', ada);
  await until(() => !one.client.connected);
  expect(again.client.connected).toBe(true);
  backend.cut();
  await until(() => !again.client.connected && !other.client.connected);
});

test('nobody leaves anything in the chat for whoever comes later, or tells more than can be read', async () => {
  const grace = enter(1002);
  // The first asks to be retained; the second has 300,000 bytes where the broker takes 200,000.
  // Each refusal closes the line, so each round joins again.
  for (const [payload, retain] of [
    ['{"id":1}', true],
    ['x'.repeat(300_000), false],
  ] as const) {
    const { client } = await join('1002_mobile', '1002', grace);
    client.publish(chat, payload, { qos: 2, retain });
    await until(() => !client.connected);
  }
  // Ada subscribes after both attempts. A retained message would reach her first, so hearing
  // {"id":2} alone shows that nothing was kept.
  const { client, heard } = await join('1001_mobile', '1001', enter(1001));
  await client.subscribeAsync(chat, { qos: 2 });
  await backend.world.broker.publish(chat, { id: 2 });
  await until(() => heard.length > 0);
  expect(heard).toEqual([`${chat} {"id":2}`]);
  client.end();
});

test('a device whose session has ended hears nothing more', async () => {
  // Two devices of one customer with a session each, so that ending one session must leave the
  // other line alone.
  const lost = await join('1001_lost', '1001', enter(1001, 'lost'));
  const kept = await join('1001_kept', '1001', enter(1001, 'kept'));
  for (const { client } of [lost, kept]) await client.subscribeAsync(chat, { qos: 2 });
  backend.world.sessions.delete('lost');
  // The broker checks the session again as it forwards. This message is what makes it notice the
  // lost one and close its line.
  await backend.world.broker.publish(chat, 'only for who is signed in');
  await until(() => !lost.client.connected && kept.heard.length > 0);
  expect(lost.heard).toEqual([]);
  kept.client.end();
});

/** A stream of the exchange, with what it told. */
function follow(stream: string) {
  // The array is returned at once and fills as messages come, so callers wait for its length.
  const told: Record<string, string>[] = [];
  const socket = new WebSocket(`${settings.EXCHANGE_STREAM_URL}/ws/${stream}`);
  socket.on('message', (text) => told.push(JSON.parse(String(text))));
  return told;
}

test('the exchange tells of each new price, the same to all', async () => {
  const { prices } = backend.world;
  prices.set('ETH', 3000);
  const [full, mini, unknown] = [follow('ethusdt@ticker'), follow('ethusdt@miniTicker'), follow('nonsense@ticker')];
  // Both streams must have told the first price before it moves, or a late one would miss 3000.
  await until(() => full.length > 0 && mini.length > 0);
  // Ten percent up: 3000 becomes 3300.
  prices.move('ETH', 10);
  await until(() => full.length > 1 && mini.length > 1);
  for (const told of [full, mini]) expect(told.map(({ c }) => Number(c))).toEqual([3000, 3300]);
  // The full ticker's change is in percent of its opening price o, which needn't be 3000, so it is
  // worked out from the message itself.
  expect(Number(full[1]?.P)).toBeCloseTo((3300 / Number(full[1]?.o) - 1) * 100, 2);
  expect(mini[1]).not.toHaveProperty('P');
  expect(unknown).toEqual([]);
});

test('an unknown line is refused and told of, and a known one when that is asked for', async () => {
  const log = jest.spyOn(backend.world, 'log');
  const statusOf = (path: string) =>
    new Promise((resolve) => {
      // A refused upgrade arrives as an error whose message holds the HTTP status.
      new WebSocket(backend.url.replace('http', 'ws') + path).on('error', ({ message }) => resolve(message));
    });
  await expect(statusOf('chat')).resolves.toMatch('404');
  expect(log).toHaveBeenCalledWith('unknown: websocket /chat');
  // The fault meets one request, the next whose path contains "mqtt", and answers it with 503 in
  // place of opening the line.
  backend.world.faults.add({ path: 'mqtt', kind: 'refuse', status: 503 });
  await expect(statusOf('mqtt')).resolves.toMatch('503');
});
