/*
 * Runs the price hooks against the test backend: a test sets a price in `backend.world`, and the
 * hook has to come to show it. The application's state is replaced by one that `turn` drives, and
 * the opening of sockets is spied on, so that connections can be counted. Where a price must stay
 * as it is, the test first waits with `told` or `pause`, as an earlier look would prove nothing.
 * The last test swaps both sockets and clock for fakes.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { backendForTests } from '../../../../backend/forTests';
import { OnScreen, openScreen } from '../../../components/pages/screen/forTests';
import { type AppStateName, appState } from '../../../platform/appState';
import { storage } from '../../../platform/storage';
import { useCryptoFuturesCoinBinance, useMarketPrice } from '.';
import * as exchange from './subscribe';

const backend = backendForTests();

/** The application comes to the front or leaves it. */
let turn: (state: AppStateName) => void = () => undefined;
// Only the latest handler is kept, so `turn` reaches the feed that subscribed last.
beforeEach(() => {
  jest.spyOn(appState, 'current').mockReturnValue('active');
  jest.spyOn(appState, 'subscribe').mockImplementation((onChange) => {
    turn = onChange;
    return { remove: () => undefined } as ReturnType<typeof appState.subscribe>;
  });
});

/**
 * The spy still runs the real `subscribe` until a test replaces it. The sockets of `told` pass
 * through it and count too.
 */
const open = jest.spyOn(exchange, 'subscribe');
afterEach(() => jest.useRealTimers());
/** Until the exchange has told its last price, to whoever came later too. */
const told = (stream: string) =>
  act(
    () =>
      new Promise<void>((done) => {
        const socket = exchange.subscribe(stream, () => {
          socket.close();
          done();
        });
      }),
  );
const pause = (duration: number) => act(() => new Promise((resolve) => setTimeout(resolve, duration)));

test('a price comes from memory, then live, and each move names the price before', async () => {
  const { prices } = backend.world;
  prices.set('ETH', 3000);
  await storage.setItem('ETHUSDT', '2900');
  const seen: number[][] = [];
  const { result } = renderHook(() => {
    const { price, previous } = useCryptoFuturesCoinBinance('ETHUSDT');
    seen.push([previous, price]);
    return price;
  });
  await waitFor(() => expect(result.current).toBe(3000));
  prices.set('ETH', 3100);
  await waitFor(() => expect(result.current).toBe(3100));
  // Each pair is the previous price and the price: nothing known, then 2900 from storage, which is
  // its own predecessor and so shows no move, then each live price with the one it replaced.
  expect(seen).toEqual([
    [0, 0],
    [2900, 2900],
    [2900, 3000],
    [3000, 3100],
  ]);
  expect(await storage.getItem('ETHUSDT')).toBe('3100');
});

test('a memory that is read late replaces no live price', async () => {
  backend.world.prices.set('SOL', 140);
  let answer: (text: string) => void = () => undefined;
  jest.spyOn(storage, 'getItem').mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const { result } = renderHook(() => useMarketPrice('SOLUSDT'));
  await waitFor(() => expect(result.current.price).toBe(140));
  // `remember` finds 140 already held and drops the 90.
  await act(async () => answer('90'));
  expect(result.current).toMatchObject({ price: 140, previous: 140 });
});

test('another coin starts from nothing and hears nothing of the one before', async () => {
  const { prices } = backend.world;
  prices.set('BTC', 60_000);
  const { result, rerender } = renderHook(({ coin }: { coin: string }) => useMarketPrice(coin), {
    initialProps: { coin: 'BTCUSDT' },
  });
  await waitFor(() => expect(result.current.price).toBe(60_000));
  // A new symbol makes a new feed, so the zeros stand there at once, without a wait.
  rerender({ coin: 'NONEUSDT' });
  expect(result.current).toEqual({ price: 0, previous: 0, change: 0 });
  prices.set('BTC', 61_000);
  await told('btcusdt@ticker');
  expect(result.current.price).toBe(0);
  expect(await storage.getItem('NONEUSDT')).toBeNull();
});

test('prices run again by themselves after the connection was cut, and rest in the background', async () => {
  const { prices } = backend.world;
  prices.set('LTC', 70);
  const { result } = renderHook(() => useMarketPrice('LTCUSDT'));
  await waitFor(() => expect(result.current.price).toBe(70));
  backend.cut();
  prices.set('LTC', 71);
  await waitFor(() => expect(result.current.price).toBe(71));

  open.mockClear();
  act(() => turn('background'));
  prices.set('LTC', 72);
  // Longer than the first retry pause of 3000 ms, so a retry left running would have opened a
  // socket by then.
  await pause(3500);
  expect(result.current.price).toBe(71);
  expect(open).not.toHaveBeenCalled();
  // The feed is kept through the background, so 71 is still held and becomes the previous price.
  act(() => turn('active'));
  await waitFor(() => expect(result.current).toMatchObject({ price: 72, previous: 71 }));
});

test('a price rests while another screen lies over its own', async () => {
  const { prices } = backend.world;
  prices.set('ADA', 0.45);
  const { result } = renderHook(() => useCryptoFuturesCoinBinance('ADAUSDT'), { wrapper: OnScreen });
  await waitFor(() => expect(result.current.price).toBe(0.45));
  // This ends `follow` but keeps the feed, which is why the old price stays on show.
  await openScreen(false);
  prices.set('ADA', 0.46);
  await told('adausdt@ticker');
  expect(result.current.price).toBe(0.45);
  await openScreen(true);
  await waitFor(() => expect(result.current.price).toBe(0.46));
});

test('a price that is not followed is the last one known', async () => {
  await storage.setItem('XRPUSDT', '0.5');
  open.mockClear();
  // `false` holds back only `follow`; `remember` still reads the storage.
  const { result } = renderHook(() => useMarketPrice('XRPUSDT', false));
  await waitFor(() => expect(result.current.price).toBe(0.5));
  expect(open).not.toHaveBeenCalled();
});

test('an exchange out of reach is tried ever more rarely, and not at all once nobody looks', () => {
  jest.useFakeTimers();
  let socket = {} as { onclose(): void };
  open.mockImplementation(() => {
    socket = { onclose: () => undefined, close: () => undefined } as typeof socket;
    return socket as unknown as WebSocket;
  });
  const { unmount } = renderHook(() => useMarketPrice('LTCUSDT'));
  // The pause doubles from 3 seconds; after 48 it would be 96 and is cut to 60. The fake socket
  // sends no message, which would set it back to 3.
  for (const seconds of [3, 6, 12, 24, 48, 60, 60]) {
    open.mockClear();
    socket.onclose();
    jest.advanceTimersByTime(seconds * 1000 - 1);
    expect(open).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    expect(open).toHaveBeenCalledTimes(1);
  }
  // Leaves a retry waiting that `unmount` has to clear. Ten minutes outlast the longest pause.
  socket.onclose();
  unmount();
  open.mockClear();
  jest.advanceTimersByTime(600_000);
  expect(open).not.toHaveBeenCalled();
});
