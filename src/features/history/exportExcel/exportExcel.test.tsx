/*
 * Checks the export from address and file name to what the user is told at the end. Files and
 * permissions are mocked, while the store and the download call in between are real, so the tests
 * see the headers sent and the messages stored. The store is shared by the tests of the block,
 * which is why old alerts are removed where they would mislead.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { files } from '../../../platform/files';
import { permissions } from '../../../platform/permissions';
import { settings } from '../../../settings';
import { deleteAlert, setAccessToken, store, storeReady } from '../../../store';
import { ExportExcel } from '.';
import { addressOf, fileName } from './exportHistory';

// Jest lifts these calls above the imports, so the modules under test already receive the mocks.
jest.mock('../../../platform/files', () => ({ files: { download: jest.fn(), keep: jest.fn() } }));
jest.mock('../../../platform/permissions', () => ({ permissions: { check: jest.fn(), openSettings: jest.fn() } }));

const download = files.download as jest.Mock;
const check = permissions.check as jest.Mock;
const range = { from: '2024-06-03', to: '2024-07-03' };

test('the range joins the query that the address has', () => {
  expect(addressOf({ url: 'a', range, hasRange: true })).toBe(
    `${settings.DOMAIN_URL}a?from_date=2024-06-03&to_date=2024-07-03`,
  );
  expect(addressOf({ url: 'a?b=1', range, hasRange: true })).toContain('a?b=1&from_date=');
  expect(addressOf({ url: 'a?b=1', range, hasRange: false })).toBe(`${settings.DOMAIN_URL}a?b=1`);
  // Month 6 is July, as Date counts from 0. The date is built and formatted in local time, so
  // 070324140509 comes out in any time zone.
  expect(fileName('deposit', new Date(2024, 6, 3, 14, 5, 9).getTime())).toBe('Tarvelle_deposit_070324140509.xlsx');
});

describe('a press', () => {
  beforeAll(async () => {
    await storeReady;
    store.dispatch(setAccessToken('secret', ''));
  });
  beforeEach(() => {
    // This forgets past calls but keeps set answers, so the permission is granted anew each time;
    // otherwise a "denied" from one test would reach the next.
    jest.clearAllMocks();
    check.mockResolvedValue('granted');
  });
  const press = async () => {
    await render(<ExportExcel url="a" name="deposit" showDate={false} />);
    fireEvent.press(screen.getByRole('button'));
    // The press does not hand back the promise of the export; the 20 ms let its chain of awaits
    // finish.
    await act(() => new Promise((done) => setTimeout(done, 20)));
  };

  test('saves what arrives, asked for in the name of the signed-in person', async () => {
    const file = { status: 200, mimeType: 'x', path: '/a' };
    download.mockResolvedValue(file);
    await press();
    // The history export itself passes only Accept and Content-Type; the token is added further
    // down, in the download call.
    expect(download.mock.lastCall?.[1]).toMatchObject({ Authorization: 'Bearer secret' });
    expect(files.keep).toHaveBeenCalledWith(file, expect.stringMatching(/^Tarvelle_deposit_\d{12}\.xlsx$/));
    expect(store.getState().toast.toasts[0]?.status).toBe('SUCCESS');
  });

  // Returns a function, so that the answer is set when its case runs and not while the table is
  // built.
  const answers = (status: number) => () => download.mockResolvedValue({ status, mimeType: '', path: '' });
  test.each([
    ['a refusal', answers(401), true],
    // There may well be something: only nobody could say so.
    ['a server in trouble', answers(503), false],
    ['a lost connection', () => download.mockRejectedValue(new Error('offline')), false],
  ])('tells of %s, saves nothing and signs nobody out', async (_case, fail, isEmpty) => {
    // The refusal leaves an alert in the store, and the cases after it expect none.
    store.dispatch(deleteAlert());
    fail();
    await press();
    expect(files.keep).not.toHaveBeenCalled();
    const { alert, toasts } = store.getState().toast;
    // A status below 500, such as 401, is told as an empty range, with the dates filled into the
    // text. 503, or an error without a status, which counts as 500, gives only the general
    // message.
    if (isEmpty) expect(alert?.des).toMatch(/no transaction history to export from \d/);
    else expect([alert, toasts.at(-1)?.message]).toEqual([null, 'common.error']);
    // Even the 401 must leave the token in place.
    expect(store.getState().account.token).toBe('secret');
  });

  test('without the permission nothing is sent', async () => {
    check.mockResolvedValue('denied');
    await press();
    expect(download).not.toHaveBeenCalled();
    expect(store.getState().toast.alert?.des).toBe('export_excel.permission_require');
  });
});
