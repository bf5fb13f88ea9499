/*
 * Checks how history rows are grouped under days, and how the rendered history loads, opens a
 * record and reloads. The rendering tests share one test backend and one set of props, and differ
 * in the type they pass. Faults are cleared before each test, but the navigation mock is not, so a
 * test that counts its calls clears it first.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { backendForTests } from '../../../../backend/forTests';
import { storeReady } from '../../../store';
import { AccountHistoryTypes } from '../../../tables';
import { AccountHistory, type AccountHistoryHandle, type AccountHistoryProps } from '.';
import { sectionsOf } from './sections';

const backend = backendForTests();
beforeAll(() => storeReady);
beforeEach(() => backend.world.faults.clear());

test('rows stand under their days, each day once', () => {
  const rows = [
    { id: 1, created_at: '2024-01-05T12:00:00Z' },
    { id: 2, CreatedAt: '2024-01-04T12:00:00Z' },
    { id: 3, Date: Date.parse('2024-01-05T11:00:00Z') },
  ];
  // The three rows carry their date in three different fields, one of them as a number. Row 3
  // shares the day of row 1, so it moves ahead of row 2. The times, 11:00 and 12:00 UTC, fall on
  // one calendar day from UTC-11 to just short of UTC+12.
  const entries = sectionsOf(rows);
  expect(entries.map((entry) => ('title' in entry ? entry.title : entry.row.id))).toEqual([
    '05 Jan, 2024',
    1,
    3,
    '04 Jan, 2024',
    2,
  ]);
  // The day's text replaces or adds created_at, while the raw value comes from whichever field
  // held the date, here CreatedAt.
  expect(entries.at(-1)).toMatchObject({
    isLast: true,
    row: { created_at: '04 Jan, 2024', created_at_raw: '2024-01-04T12:00:00Z' },
  });
});

const navigation = { navigate: jest.fn(), setParams: jest.fn() };
const props = {
  titleDes: 'buy_back_guaranteed_history.title_des',
  routes: [
    {
      key: 'all',
      title: 'All',
      url: 'gallery-api/records?count=3',
      detailUrl: 'detail/{id}',
      field: [{ renderValue: ({ id }: { id: number }) => `No. ${id}` }],
    },
    { key: 'none', title: 'Overview', url: 'gallery-api/records?count=1' },
  ],
  index: 0,
  onChangeTab: jest.fn(),
  // Rejects so that the tests show tabs and rows that do not depend on the summary.
  onGetSummary: () => Promise.reject(new Error('no summary')),
  onRefresh: jest.fn(),
  navigation: navigation as unknown as AccountHistoryProps['navigation'],
  route: { key: 'a', name: 'HOME' as const, params: undefined },
};

test('the tabs are there without their summary, and a row opens its detail', async () => {
  render(<AccountHistory {...props} type={AccountHistoryTypes.BUY_BACK_GUARANTEED} />);
  // One turn of a real timer inside act lets the rejected summary and other waiting promises
  // settle before the screen is searched.
  await act(() => new Promise((done) => setTimeout(done)));
  await fireEvent.press(await screen.findByText('No. 3'));
  // The route's key arrives as order, and detailUrl is handed on with its "{id}" still unfilled.
  expect(navigation.navigate).toHaveBeenCalledWith(
    'ACCOUNT_HISTORY_DETAIL',
    expect.objectContaining({
      id: 3,
      order: 'all',
      detailUrl: 'detail/{id}',
      title: 'Loan Originator Investments Detail',
    }),
  );
});

test('records without a detail lead nowhere; a tab can be loaded anew from outside', async () => {
  // The test before this one has already called navigate; without clearing, the check for no call
  // would fail.
  navigation.navigate.mockClear();
  const history = createRef<AccountHistoryHandle>();
  render(<AccountHistory {...props} ref={history} type={AccountHistoryTypes.LOAN} />);
  await act(() => new Promise((done) => setTimeout(done)));
  await fireEvent.press(await screen.findByText('No. 3'));
  expect(navigation.navigate).not.toHaveBeenCalled();

  // With status 200 this fault works as a different answer: one row with id 9. After the reload it
  // must replace the old rows, not join them.
  backend.world.faults.add({ path: 'gallery', kind: 'refuse', status: 200, body: { Result: [{ id: 9 }], Count: 1 } });
  await act(() => history.current!.reload('all'));
  expect(screen.getByText('No. 9')).toBeTruthy();
  expect(screen.queryByText('No. 3')).toBeNull();
});
