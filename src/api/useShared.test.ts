import { act, renderHook } from '@testing-library/react-native';
import { setAccessToken, signOut, store } from '../store';
import { askShared, refresh, reload, useShared } from '.';

/** Questions that are answered when the test says so. */
function server() {
  const asked: { about: string; answer: (value: string) => Promise<void>; fail: () => Promise<void> }[] = [];
  const load = (about: string) => () =>
    new Promise<string>((resolve, reject) => {
      asked.push({
        about,
        answer: (value) => act(async () => resolve(value)),
        fail: () => act(async () => reject(new Error('no'))),
      });
    });
  return { asked, load, last: () => asked.at(-1)! };
}
const { asked, load, last } = server();
const open = (subject: string) => renderHook(() => useShared(subject, load(subject)));

beforeEach(async () => {
  jest.restoreAllMocks();
  await act(async () => {
    store.dispatch(signOut());
    store.dispatch(setAccessToken('of ada', ''));
  });
  asked.length = 0;
});

test('who looks at the same asks once, and each later answer is everybody’s', async () => {
  const both = await renderHook(() => [useShared('api/banks', load('first')), useShared('api/banks', load('second'))]);
  expect(asked).toHaveLength(1);
  await last().answer('one bank');
  expect(both.result.current).toMatchObject([{ data: 'one bank' }, { data: 'one bank' }]);

  const later = await open('api/banks');
  expect(later.result.current).toMatchObject({ data: 'one bank', loading: true });
  expect(asked).toHaveLength(2);
  await last().answer('two banks');
  expect(both.result.current[0]).toMatchObject({ data: 'two banks', loading: false });
  expect(later.result.current).toMatchObject({ data: 'two banks', loading: false });
});

test('after a change the old answer stays where it is shown, and is shown to nobody else', async () => {
  const before = await open('api/orders?state=open');
  await last().answer('an order');
  const other = await open('api/rates');
  await last().answer('5 %');

  let isDone = false;
  await act(async () => void reload('api/orders').then(() => (isDone = true)));
  expect(asked.map(({ about }) => about)).toEqual(['api/orders?state=open', 'api/rates', 'api/orders?state=open']);
  expect(before.result.current).toMatchObject({ data: 'an order', loading: true });
  const after = await open('api/orders?state=open');
  expect(after.result.current).toMatchObject({ data: undefined, loading: true });

  await last().fail();
  expect(before.result.current).toMatchObject({ data: 'an order', failed: true });
  expect(after.result.current).toMatchObject({ data: undefined, failed: true });
  await asked[2]!.answer('the order, cancelled meanwhile');
  expect(isDone).toBe(true);
  expect(after.result.current.data).toBeUndefined();
  expect(other.result.current.data).toBe('5 %');
});

test('a screen that is looked at again asks for what is old or failed only', async () => {
  await open('api/rates');
  await last().answer('5 %');
  await open('api/offers api/promotions');
  await last().fail();
  const again = async () => {
    asked.length = 0;
    await act(async () => void refresh('api/rates', 'api/promotions'));
    return asked.map(({ about }) => about);
  };
  expect(await again()).toEqual(['api/offers api/promotions']);
  expect(await again()).toEqual([]);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);
  expect(await again()).toEqual(['api/rates']);
});

test('what was asked a moment ago doesn’t answer an order, nor overwrite what it learned', async () => {
  const { result } = await open('api/offer');
  const anew = askShared('api/offer', load('api/offer'));
  expect(asked).toHaveLength(2);
  await last().answer('offered to the new money');
  await expect(anew).resolves.toBe('offered to the new money');
  await asked[0]!.answer('nothing');
  expect(result.current).toMatchObject({ data: 'offered to the new money', loading: false });
});

test('nothing of one customer is shown to the next, however late it comes', async () => {
  const { result } = await open('api/balance');
  await last().answer('ada’s money');
  await act(async () => void result.current.reload());
  await act(async () => void store.dispatch(signOut()));
  expect(result.current.data).toBeUndefined();
  await act(async () => void store.dispatch(setAccessToken('of grace', '')));
  await asked[1]!.answer('ada’s money, late');
  expect(result.current.data).toBeUndefined();
  await act(async () => void reload());
  await asked[2]!.answer('grace’s money');
  expect((await open('api/balance')).result.current.data).toBe('grace’s money');
});

test('a failed refresh keeps the answer for the next opening, which asks before it tells of a failure', async () => {
  const first = await open('api/limits');
  await last().answer('$500');
  await act(async () => void first.result.current.reload());
  await last().answer('$600');
  const second = await open('api/limits');
  await last().fail();
  expect(second.result.current).toMatchObject({ data: '$600', failed: true });
  await first.unmount();
  await second.unmount();
  expect((await open('api/limits')).result.current).toMatchObject({ data: '$600', loading: true, failed: false });
});

test('where a browser can say when it has time, what is known is drawn before anything is asked', async () => {
  await open('api/rates');
  await last().answer('5 %');
  const due = new Map<object, () => void>();
  const requestIdleCallback = (run: () => void) => {
    const asked = {};
    due.set(asked, run);
    return asked;
  };
  const cancelIdleCallback = (asked: object) => due.delete(asked);
  const beIdle = () =>
    act(async () => {
      for (const [asked, run] of due) {
        due.delete(asked);
        run();
      }
    });
  Object.assign(globalThis, { requestIdleCallback, cancelIdleCallback });
  try {
    const again = await renderHook(() => [useShared('api/rates', load('one')), useShared('api/rates', load('other'))]);
    const gone = await open('api/rates');
    await gone.unmount();
    expect(again.result.current).toMatchObject([{ data: '5 %', loading: true }, { data: '5 %' }]);
    expect(asked).toHaveLength(1);
    await beIdle();
    expect(asked.map(({ about }) => about)).toEqual(['api/rates', 'one']);
    await last().answer('6 %');
    expect(again.result.current).toMatchObject([
      { data: '6 %', loading: false },
      { data: '6 %', loading: false },
    ]);

    // Somebody has asked meanwhile: once is enough.
    const third = await open('api/rates');
    await act(async () => void reload('api/rates'));
    const before = asked.length;
    await beIdle();
    expect(asked).toHaveLength(before);
    await last().answer('7 %');
    expect(third.result.current).toMatchObject({ data: '7 %', loading: false });
    for (const one of [again, third]) await one.unmount();
  } finally {
    Object.assign(globalThis, { requestIdleCallback: undefined, cancelIdleCallback: undefined });
  }
});
