/*
 * Draws a plan's growth as bars and writes the amounts of one selected moment below them.
 * growthPoints supplies the moments, and the two sets, the labels and the selection all go by the
 * same index, so their order has to stay in step.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { PlanFigures } from '../../../../api';
import { Chart, Text } from '../../../../components';
import { t } from '../../../../i18n';
import { Colors } from '../../../../theme';
import { Utils } from '../../../../utils';
import { dollars, growthPoints } from '../figures';
import { InvestmentPlanStyle as styles } from '../InvestmentPlanStyle';

const group = 'extension.periodic_investment';
/**
 * Whole years are written as years, anything else as months: 24 becomes 2 years, 6 stays 6 months.
 */
const timeOf = (months: number) =>
  months % 12 === 0 ? t(`${group}.years_short`, { count: months / 12 }) : t(`${group}.months_short`, { count: months });
/** Billions, as people call them. */
const short = (value: number) => Utils.formatDollars(value, { isShort: true }).replace('G', 'B');

/** How the savings grow. The amounts of a moment that is touched stand below. */
export function Growth({ plan }: { plan: PlanFigures }) {
  // Ten years give five bars, at 2, 4, 6, 8 and 10 years. Seven give four, at 1, 3, 5 and 7, as
  // the steps are counted back from the end.
  const points = growthPoints(plan);
  // Starts on the last moment, so the legend first shows the goal.
  const [selected, select] = useState(points.length - 1);
  // The second set holds the whole savings, contributions included, and not the interest alone.
  const sets = [
    { label: `${group}.total_contribution`, color: '#9DBBF2', values: points.map(({ contributed }) => contributed) },
    { label: `${group}.with_interest`, color: Colors.mariner, values: points.map(({ value }) => value) },
  ];
  return (
    <View style={styles.growth}>
      <Chart
        kind="bars"
        title={`${group}.growth`}
        height={190}
        hasValues={false}
        labels={points.map(({ months }) => timeOf(months))}
        sets={sets}
        format={short}
        selected={selected}
        onSelect={select}
      />
      <View style={styles.legend}>
        {sets.map(({ label, color, values }) => (
          <View key={label} style={styles.legendEntry}>
            <View style={[styles.legendKey, { backgroundColor: color }]} />
            <View style={styles.legendTexts}>
              <Text value={label} style={styles.subValue} />
              <Text originalValue={dollars(values[selected])} style={styles.legendValue} />
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}
