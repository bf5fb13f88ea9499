/*
 * Checks month labels and range ends by calling the helpers directly, and the rendered head
 * against a test backend. Signing in comes before each render, and a fault is queued before the
 * render or press whose request it is to spoil. Time zones are tried in a child Node process that
 * prints JSON for the test to compare.
 */
import { execFileSync } from 'node:child_process';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { backendForTests } from '../../../../backend/forTests';
import { signIn } from '../../../api/forTests';
import { HistoryHeaderOverview } from '.';
import { getRangeMonths } from './months';

const backend = backendForTests();

// From 2024-05-20 to 2024-06-01 is less than a month, yet it gives two labels: both ends are moved
// to the first of their month before the steps are counted.
test.each([
  ['2024-01-31', '2024-07-31', '01/24 02/24 03/24 04/24 05/24 06/24 07/24'],
  ['2023-09-30', '2024-03-31', '09/23 10/23 11/23 12/23 01/24 02/24 03/24'],
  ['2024-05-20', '2024-06-01', '05/24 06/24'],
  ['2024-05-02', '2024-05-02', '05/24'],
])('from %s to %s every month has its label', (from, to, months) => {
  expect(getRangeMonths({ from, to }).join(' ')).toBe(months);
});

// Jest can't change the zone of its own process.
test('what was lent this evening is in the range, wherever evening is', () => {
  // The relative path resolves against the working directory, so the tests have to start at the
  // project root.
  const program = `
    const { askedRange, lastHalfYear } = require('./src/features/history/historyHeaderOverview/months.ts');
    const answers = ['America/New_York', 'Europe/London', 'Asia/Ho_Chi_Minh'].flatMap((zone) => {
      process.env.TZ = zone;
      return ['2024-07-31T18:30:00Z', '2024-08-01T01:30:00Z'].map((moment) => {
        const now = Date.parse(moment);
        const { from, to } = lastHalfYear(now);
        return [from, to, askedRange({ from, to }, now).to, askedRange({ from, to: '2024-05-01' }, now).to].join(' ');
      });
    });
    console.log(JSON.stringify(answers));`;
  const output = execFileSync(process.execPath, ['--import', 'tsx', '--input-type=commonjs', '-e', program]);
  // Two moments a zone, New York first. At 01:30 UTC on August 1 it is still July 31 there, so the
  // asked end moves from 2024-07-31 to 2024-08-01. An end of 2024-05-01 isn't today and stays as
  // it is.
  expect(JSON.parse(String(output))).toEqual([
    '2024-01-31 2024-07-31 2024-07-31 2024-05-01',
    '2024-01-31 2024-07-31 2024-08-01 2024-05-01',
    '2024-01-31 2024-07-31 2024-07-31 2024-05-01',
    '2024-02-01 2024-08-01 2024-08-01 2024-05-01',
    '2024-02-01 2024-08-01 2024-08-01 2024-05-01',
    '2024-02-01 2024-08-01 2024-08-01 2024-05-01',
  ]);
});

test('a failure is no empty account, and a failed search leaves what was there', async () => {
  await signIn('ada@example.com');
  backend.world.faults.add({ path: 'total-term-deposits', kind: 'refuse', status: 500 });
  await render(<HistoryHeaderOverview type="INVEST" />);
  // Both totals show a dash, since a zero would claim that the account holds nothing.
  await waitFor(() => expect(screen.getAllByText('-')).toHaveLength(2));
  await fireEvent.press(screen.getByRole('button', { name: /Total Invest/ }));
  expect(screen.queryByText(/no investments yet/)).toBeNull();

  await fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText('$4,040');
  const [month] = screen.getAllByRole('button', { name: /Invest .*Interest/ });
  await fireEvent.press(month!);
  // The bar says it short, what stands below says it to the cent.
  const [label] = month!.props.accessibilityLabel.split(':');
  expect(screen.getAllByText(label)).toHaveLength(2);
  expect(screen.getAllByText(/ \$[\d,]+\.\d\d$/)).toHaveLength(2);
  backend.world.faults.add({ path: 'total-term-deposits', kind: 'refuse', status: 500 });
  await fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  await screen.findByRole('alert');
  expect(screen.getByText('$4,040')).toBeTruthy();

  // From an empty range there is a way to another one.
  const body = { Result: { summary: { amount: 0, interest_amount: null } } };
  // Status 200 makes this a successful answer: a summary is there, so nothing throws, and its
  // amount of 0 counts as empty.
  backend.world.faults.add({ path: 'total-term-deposits', kind: 'refuse', status: 200, body });
  await fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  await screen.findByRole('link', { name: /no investments yet/ });
  await fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  await screen.findByText('$4,040');
});

test('somebody without investments is invited', async () => {
  await signIn('new@example.com');
  await render(<HistoryHeaderOverview type="INVEST" />);
  // Here the request succeeded, so both totals read $0 and not a dash.
  await waitFor(() => expect(screen.getAllByText('$0')).toHaveLength(2));
  await fireEvent.press(screen.getByRole('button', { name: /Total Invest/ }));
  expect(screen.getByRole('link', { name: /no investments yet/ })).toBeTruthy();
});
