import { sendForm } from './index.native';

/** The phone's network, which answers when it is told to. */
const network = {
  status: 0,
  responseText: '',
  headers: {} as Record<string, string>,
  open: jest.fn(),
  send: jest.fn(),
  setRequestHeader: (name: string, value: string) => Object.assign(network.headers, { [name]: value }),
  abort: () => network.onabort(),
  onabort: () => undefined,
  onerror: () => undefined,
  onload: () => undefined,
};
globalThis.XMLHttpRequest = function Network() {
  return network;
} as never;

const body = new FormData();
const send = ({ signal } = new AbortController()) =>
  sendForm('https://bank.example/papers', { method: 'PUT', headers: new Headers({ country: 'US' }), body, signal });

test('a form goes out as it is, and a refusal is an answer as well', async () => {
  const answer = send();
  expect(network.open).toHaveBeenCalledWith('PUT', 'https://bank.example/papers');
  expect(network.headers).toEqual({ country: 'US' });
  expect(network.send).toHaveBeenCalledWith(body);
  Object.assign(network, { status: 413, responseText: 'too large' });
  network.onload();
  const { status, text } = await answer;
  expect([status, await text()]).toEqual([413, 'too large']);
});

test('nobody waits for an answer that will not come', async () => {
  const lost = send();
  network.onerror();
  await expect(lost).rejects.toBeInstanceOf(TypeError);

  const control = new AbortController();
  const given = send(control);
  control.abort();
  await expect(given).rejects.toBeInstanceOf(TypeError);

  network.send.mockClear();
  await expect(send(control)).rejects.toBeInstanceOf(TypeError);
  expect(network.send).not.toHaveBeenCalled();
});
