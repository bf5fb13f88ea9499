import { useState } from 'react';
import { View } from 'react-native';
import { Chart, Text } from '../../../../components';
import { Colors } from '../../../../theme';
import { Utils } from '../../../../utils';
import type { PlanFigures } from '../calculator';
import { dollars, growthPoints } from '../figures';
import { InvestmentPlanStyle as look } from '../InvestmentPlanStyle';

const group = 'extension.periodic_investment';
const timeOf = (months: number) => (months % 12 === 0 ? `${months / 12} yr` : `${months} mo`);
/** Billions, as people call them. */
const short = (value: number) => `$${Utils.abbreviateNumber(value).replace('G', 'B')}`;

/** How the savings grow. The amounts of a moment that is touched stand below. */
export function Growth({ plan }: { plan: PlanFigures }) {
  const points = growthPoints(plan);
  const [selected, select] = useState(points.length - 1);
  const sets = [
    { label: `${group}.total_contribution`, color: '#9DBBF2', values: points.map(({ contributed }) => contributed) },
    { label: `${group}.with_interest`, color: Colors.mariner, values: points.map(({ value }) => value) },
  ];
  return (
    <View style={look.growth}>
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
      <View style={look.legend}>
        {sets.map(({ label, color, values }) => (
          <View key={label} style={look.legendEntry}>
            <View style={[look.legendKey, { backgroundColor: color }]} />
            <View style={look.legendTexts}>
              <Text value={label} style={look.subValue} />
              <Text originalValue={dollars(values[selected])} style={look.legendValue} />
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}
