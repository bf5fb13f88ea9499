/*
 * Shows the Chart component in each kind used here: bars, rows, lines and ring. The data is fixed,
 * and picks are kept in two pieces of state that go in as selected and come back through onSelect.
 * The bar chart that scrolls and the line chart share the chosen month, so a pick in one also
 * moves the other.
 */
import { useState } from 'react';
import { Chart } from '../../../components/display/chart';
import { Colors } from '../../../theme';
import { Group } from './Group';

/**
 * Seven labels for the grouped bars, so each of their sets holds seven values. The zero in the
 * second month shows a bar without height.
 */
const months = ['07/26', '08/26', '09/26', '10/26', '11/26', '12/26', '01/27'];
/**
 * Eight labels, more than the five that the chart is asked to show at once, so there is something
 * to scroll.
 */
const year = ['Jan 2026', 'Feb 2026', 'Mar 2026', 'Apr 2026', 'May 2026', 'Jun 2026', 'Jul 2026', 'Aug 2026'];
/**
 * The values add up to 2,620.5, which makes Rent with 1,450 about 55 percent of the ring. The
 * second ring maps these to copies with a value of zero, keeping labels and colours, to show a
 * total of nothing.
 */
const slices = [
  { label: 'Groceries and household', color: '#0C1EB3', value: 620.5 },
  { label: 'Rent', color: '#3CA5AB', value: 1450 },
  { label: 'Transport', color: '#FFABAC', value: 210 },
  { label: 'Others', color: '#56FDAC', value: 340 },
];

/**
 * In the lines, net income is income less expense: 4,350 less 4,700 gives the -350 that takes the
 * line below zero. In the rows, the actual values lie above, below and exactly on their budget,
 * and one is zero.
 */
export function Charts() {
  // An index into the labels, at first 5 for Jun 2026. The line chart has only three labels, so it
  // caps the index at 2 and starts on Dec 2026. Picking index 1 there moves the bars to Feb 2026.
  const [month, setMonth] = useState(5);
  // Undefined at first, so the ring starts with no slice chosen.
  const [slice, setSlice] = useState<number>();
  return (
    <>
      <Group name="Chart: grouped bars">
        <Chart
          kind="bars"
          title="Investments by month"
          labels={months}
          sets={[
            { label: 'Invest', color: Colors.greenHaze, values: [1200, 0, 4800, 3100, 2600, 900, 5200] },
            { label: 'Interest', color: Colors.blueRibbon, values: [12, 14, 40, 66, 80, 92, 130] },
          ]}
          hasLegend
        />
      </Group>
      <Group name="Chart: one set, chosen, scrolls">
        <Chart
          kind="bars"
          title="Spent by month"
          labels={year}
          sets={[{ label: 'Spent', color: '#00875A', values: [320, 410.5, 280, 512, 260, 330, 470, 390] }]}
          visible={5}
          selected={month}
          onSelect={setMonth}
        />
      </Group>
      <Group name="Chart: paired bars on their side" isDark>
        <Chart
          kind="rows"
          title="Budgets"
          theme="dark"
          labels={['Food and drinks', 'Transport', 'Entertainment and free time', 'Health']}
          sets={[
            { label: 'Budget', color: '#E0524D', values: [600, 200, 150, 80] },
            { label: 'Actual', color: '#3B7DF0', values: [712.4, 96, 150, 0] },
          ]}
          hasLegend
        />
      </Group>
      <Group name="Chart: lines" isDark>
        <Chart
          kind="lines"
          title="Income and expenses"
          theme="dark"
          height={250}
          labels={['Oct 2026', 'Nov 2026', 'Dec 2026']}
          sets={[
            { label: 'Income', color: '#00875A', values: [4200, 4350, 5100] },
            { label: 'Expense', color: '#DE350B', values: [3800, 4700, 3900] },
            { label: 'Net income', color: Colors.mariner, values: [400, -350, 1200], isDashed: true },
          ]}
          selected={Math.min(month, 2)}
          onSelect={setMonth}
          hasLegend
        />
      </Group>
      <Group name="Chart: ring">
        <Chart kind="ring" title="Top categories" slices={slices} selected={slice} onSelect={setSlice} />
        <Chart kind="ring" title="Nothing spent" slices={slices.map((one) => ({ ...one, value: 0 }))} height={120} />
      </Group>
    </>
  );
}
