import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { authenticatorsOf } from '../../../../backend/areas/secondFactor';
import { backendForTests } from '../../../../backend/forTests';
import { leave, visit } from '../../../navigation/forTests';
import { files } from '../../../platform/files';
import { fileName, getDaysBetweenDates } from './months';

jest.mock('../../../platform/pdf', () => ({ PdfView: () => null }));
jest.mock('../../../platform/files', () => ({ files: { download: jest.fn(), keep: jest.fn() } }));

test.each([
  [
    'four months, the newest first',
    [2022, 11],
    [2023, 2],
    ['February 2023', 'January 2023', 'December 2022', 'November 2022'],
  ],
  ['one month', [2024, 2], [2024, 2], ['February 2024']],
  ['an end before the start', [2023, 2], [2022, 11], []],
  ['a period that can’t be read', [2023, 13], [2024, 2], []],
  ['a period without an end', [2023, 1], [], []],
] as const)('%s', (_case, [startYear, startMonth], [year, month], names) => {
  const months = getDaysBetweenDates({ start: { year: startYear, month: startMonth }, end: { year, month } });
  expect(months.map((entry) => entry.month)).toEqual(names);
});

test('a month runs to its last day, and a file is called by nothing but letters and digits', () => {
  const leap = { year: 2024, month: 2 };
  expect(getDaysBetweenDates({ start: leap, end: leap })).toEqual([
    { month: 'February 2024', date: '01 Feb, 2024 to 29 Feb, 2024', num_year: 2024, num_month: 2 },
  ]);
  expect(fileName({ type: '../card:s', month: 2, year: '2024', download_url: '' })).toBe('cards_2_2024.pdf');
});

describe('a statement', () => {
  const backend = backendForTests();
  const download = jest.mocked(files.download);
  const copy = { status: 200, mimeType: 'application/pdf', path: '/tmp/statement.pdf' };
  const last = { month: 'December 2026', date: '01 Dec, 2026 to 31 Dec, 2026' };
  const open = async () => {
    const issued = new Date(backend.world.clock.now() - 35 * 86_400_000);
    authenticatorsOf(backend.world).delete(backend.world.customerByEmail('card@example.com')!.ID);
    const params = { ...last, num_year: issued.getUTCFullYear(), num_month: issued.getUTCMonth() + 1 };
    await visit('card@example.com', { name: 'APTO_GROUP', params: { screen: 'APTO_STATEMENT_DETAIL', params } });
  };
  const button = (name: string) => screen.findByRole('button', { name });
  afterEach(async () => {
    await leave();
    jest.clearAllMocks();
  });

  test('is fetched without saying who asks, and handed over under its own name', async () => {
    download.mockResolvedValue(copy);
    await open();
    await waitFor(async () => expect(await button('Download')).toBeEnabled());
    expect(download.mock.calls).toEqual([[expect.stringContaining('/outside/card/statements/'), {}, 'pdf']]);
    await fireEvent.press(await button('Download'));
    expect(files.keep).toHaveBeenCalledWith(copy, expect.stringMatching(/^statement_\d+_\d{4}\.pdf$/));
  });

  test('whose address has expired is asked for anew', async () => {
    download.mockResolvedValueOnce({ ...copy, status: 403 }).mockResolvedValue(copy);
    await open();
    await fireEvent.press(await button('Try again'));
    await waitFor(async () => expect(await button('Download')).toBeEnabled());
  });

  test.each([
    ['is not there yet', { status: 400 }, 'Monthly statement cannot be generated till next month'],
    ['can’t be had', { status: 500 }, 'Try again'],
  ])('that %s says so', async (_case, fault, text) => {
    backend.world.faults.add({ path: 'cards/statement/', kind: 'refuse', ...fault });
    await open();
    await screen.findByText(text);
    expect(await button('Download')).toBeDisabled();
  });
});
