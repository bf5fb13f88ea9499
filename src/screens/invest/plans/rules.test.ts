import { execFileSync } from 'node:child_process';
import { type CalculatorValues, calculate, planOf, validate } from './calculator';
import { getPercent, growthPoints, totalsOf } from './figures';
import { toContinuous, toYearly } from './interest';
import { type FrequencyType, getContinuousRate, getFrequencyTypeOption, getRate } from './products';

const product = (value: FrequencyType) => ({ label: '', desc: '', value });
const values = (amount: string, numberOfYears: string, value: FrequencyType, interestRate: number | string) =>
  ({ amount, numberOfYears, frequencyType: product(value), interestRate }) satisfies CalculatorValues;

test.each([
  ['0', '0', '0'],
  ['4', '4.08', '3.92'],
  ['10', '10.52', '9.53'],
])('%s%% that compounds all the time are %s%% a year, and paid once a year it is worth %s%%', (rate, yearly, own) => {
  expect(toYearly(rate).toFixed()).toBe(yearly);
  expect(toContinuous(rate).toFixed()).toBe(own);
});

test.each([
  ['fv', values('100', '1', 'MONTHLY', 12), 1280.9328],
  ['pmt', values('10000', '5', 'QUARTERLY', '8'), 403.4972],
  ['pmt', values('1000', '1', 'CUSTOM', '12'), 78.0681],
  ['fv', values('1000000000', '50', 'SEMI_ANNUALLY', 6.5), 746290130270.433],
] as const)('%s: what belongs to %j', (method, given, expected) => {
  const computed = calculate(given, method);
  expect(computed / expected).toBeCloseTo(1, 4);
});

test('a contribution and the goal that it reaches lead to each other', () => {
  const { pmt, n, rate } = planOf(values('25000', '7', 'QUARTERLY', 6.25), 'pmt');
  expect(calculate(values(String(pmt), String(n), 'QUARTERLY', rate), 'fv')).toBeCloseTo(25000, 6);
});

test.each([
  ['50', '1', {}],
  ['1000000000', '50', {}],
  ['', '', { amount: 'required', numberOfYears: 'required' }],
  ['49.99', '0.5', { amount: 'min', numberOfYears: 'min' }],
  ['1000000000.01', '51', { amount: 'max', numberOfYears: 'max' }],
  ['100', '2.5', { numberOfYears: 'integer_number' }],
])('a goal of "%s" in "%s" years', (amount, numberOfYears, wrong) => {
  const found = Object.entries(validate(values(amount, numberOfYears, 'MONTHLY', 6))).filter(([, error]) => error);
  expect(found).toEqual(Object.entries(wrong).map(([field, error]) => [field, `validator.${error}`]));
});

test.each([
  ['no product', undefined, '', 'frequencyType', 'required'],
  ['a term without a rate', product('MONTHLY'), '', 'frequencyType', 'required'],
  ['no rate of one’s own', product('CUSTOM'), '', 'interestRate', 'required'],
  ['a small rate of one’s own', product('CUSTOM'), '0.5', 'interestRate', 'min'],
  ['a large rate of one’s own', product('CUSTOM'), '50.5', 'interestRate', 'max'],
])('%s: nothing can be calculated', (_case, frequencyType, interestRate, field, error) => {
  const errors = validate({ amount: '100', numberOfYears: '1', frequencyType, interestRate });
  expect(Object.entries(errors).filter(([, one]) => one)).toEqual([[field, `validator.${error}`]]);
});

test('the balance grows all the time, terms have their rates, and a term without one isn’t offered', () => {
  const terms = [
    { terms: 1, term_days: 30, rate: 6 },
    { terms: 6, term_days: 180, rate: 6.5 },
  ];
  const rates = [undefined, { CurrentInterestRate: 0 }, { CurrentInterestRate: 5 }].map(getContinuousRate);
  expect(rates).toEqual([4.0067, 4.0067, 5.0104]);
  expect(getRate('SEMI_ANNUALLY', terms)).toBe(6.5);
  const offered = getFrequencyTypeOption(terms, { CurrentInterestRate: 4.5 }).map(({ label, value }) => [value, label]);
  expect(offered.slice(0, 3)).toEqual([
    ['FLEX', '4.5% APY'],
    ['MONTHLY', '6% APR'],
    ['SEMI_ANNUALLY', '6.5% APR'],
  ]);
  expect(offered.at(-1)?.[0]).toBe('CUSTOM');
});

test('contributions and interest make up the goal', () => {
  const plan = planOf(values('1000', '1', 'MONTHLY', '12'), 'pmt');
  const { count, contributed, interest } = totalsOf(plan);
  expect([count, contributed.toFixed(2), interest.toFixed(2)]).toEqual([12, '936.82', '63.18']);
  expect([getPercent(contributed, plan.fv), getPercent(interest, plan.fv)]).toEqual(['93.68', '6.32']);
});

test.each([
  ['MONTHLY', '1', [2, 4, 6, 8, 10, 12]],
  ['QUARTERLY', '1', [3, 6, 9, 12]],
  ['SEMI_ANNUALLY', '1', [6, 12]],
  ['MONTHLY', '3', [12, 24, 36]],
  ['QUARTERLY', '50', [60, 168, 276, 384, 492, 600]],
] as const)('%s for %s years is drawn at months %j, and ends at the goal', (value, years, months) => {
  const plan = planOf(values('1000', years, value, 6), 'pmt');
  const points = growthPoints(plan);
  expect(points.map((point) => point.months)).toEqual(months);
  expect(points.at(-1)?.value).toBe(1000);
  expect(points.at(-1)?.contributed).toBeCloseTo(totalsOf(plan).contributed.toNumber(), 6);
});

// Jest can't change the zone of its own process.
test('the days of a plan are the same everywhere', () => {
  const program = `
    const { firstPayment, writeDay } = require('./src/screens/invest/plans/days.ts');
    console.log(JSON.stringify(['America/New_York', 'Europe/London', 'Asia/Ho_Chi_Minh'].map((zone) => {
      process.env.TZ = zone;
      return [firstPayment('2024-03-05'), firstPayment('2024-04-01'), firstPayment('2024-12-31'),
        writeDay('2024-04-01T00:00:00.000Z'), writeDay(null)];
    })));`;
  const output = execFileSync(process.execPath, ['--import', 'tsx', '--input-type=commonjs', '-e', program]);
  const expected = ['Apr 1, 2024', 'May 1, 2024', 'Jan 1, 2025', 'Apr 1, 2024', ''];
  expect(JSON.parse(String(output))).toEqual([expected, expected, expected]);
});
