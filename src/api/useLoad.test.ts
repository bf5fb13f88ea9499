import { act, renderHook } from '@testing-library/react-native';
import { useLoad } from '.';

/** Answers that arrive when the test says so, in whatever order. */
function lateAnswers() {
  const asked: Record<string, { answer: (value: string) => void; fail: () => void }> = {};
  const stored: string[] = [];
  const load = (name: string) => async (isCurrent: () => boolean) => {
    const found = await new Promise<string>((answer, fail) => {
      asked[name] = { answer, fail: () => fail(new Error('no')) };
    });
    if (isCurrent()) stored.push(found);
    return found;
  };
  return { asked, stored, load };
}

test('what was asked about another customer is neither shown nor stored', async () => {
  const { asked, stored, load } = lateAnswers();
  const { result, rerender, unmount } = await renderHook(({ who }: { who: string }) => useLoad(who, load(who)), {
    initialProps: { who: 'ada' },
  });
  await act(async () => asked.ada?.answer('ada’s money'));
  expect(result.current).toMatchObject({ data: 'ada’s money', loading: false });

  let reloaded: Promise<void> | undefined;
  await act(async () => {
    reloaded = result.current.reload();
  });
  await rerender({ who: 'grace' });
  expect(result.current).toMatchObject({ data: undefined, loading: true });
  await act(async () => {
    asked.ada?.answer('ada’s money, late');
    await reloaded;
  });
  expect(result.current).toMatchObject({ data: undefined, loading: true });
  await act(async () => asked.grace?.answer('grace’s money'));
  expect(result.current.data).toBe('grace’s money');

  void result.current.reload();
  await unmount();
  await act(async () => asked.grace?.answer('nobody’s money'));
  expect(stored).toEqual(['ada’s money', 'grace’s money']);
});

test('a failed load is told apart from nothing, and keeps what was there', async () => {
  const { asked, load } = lateAnswers();
  const { result } = await renderHook(() => useLoad('rows', load('rows')));
  await act(async () => asked.rows?.fail());
  expect(result.current).toMatchObject({ data: undefined, loading: false, failed: true });
  const again = async (end: (question: (typeof asked)[string]) => void) => {
    await act(async () => void result.current.reload());
    expect(result.current).toMatchObject({ loading: true, failed: false });
    await act(async () => asked.rows && end(asked.rows));
  };
  await again(({ answer }) => answer('three rows'));
  await again(({ fail }) => fail());
  expect(result.current).toMatchObject({ data: 'three rows', loading: false, failed: true });
});
