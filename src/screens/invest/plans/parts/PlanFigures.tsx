/*
 * Lists the figures of a plan, calculated or running: the goal, the growth chart, and rows for the
 * contributions, the interest and the dates. The totals are worked out here from the plan by
 * totalsOf, and the percentages are shares of the goal. The imported type is renamed because the
 * component has the same name.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { View } from 'react-native';
import type { PlanFigures as Figures, InvestmentPlan } from '../../../../api';
import { Text } from '../../../../components';
import { t } from '../../../../i18n';
import { useWrapping } from '../../../../theme';
import { writeDay, writeYears } from '../days';
import { dollars, getPercent, totalsOf } from '../figures';
import { InvestmentPlanStyle as styles } from '../InvestmentPlanStyle';
import { Growth } from './Growth';

const group = 'extension.periodic_investment';
/**
 * Keyed by the term in months. Any term that is not listed, and a plan without one, is written as
 * a month.
 */
const periods: Partial<Record<number, 'quarter' | 'half_year'>> = { 3: 'quarter', 6: 'half_year' };

interface RenderItemProps {
  label: string;
  value: string | number;
  subValue?: string;
  valueStyle?: StyleProp<TextStyle>;
}

/**
 * Puts the group in front of the label itself, so callers pass only the last part of the key.
 * valueStyle comes after the base style and wins over it.
 */
const RenderItem = ({ label, value, subValue, valueStyle }: RenderItemProps) => (
  <View style={[styles.row, useWrapping()]}>
    <Text value={`${group}.${label}`} style={styles.label} />
    <View style={styles.values}>
      <Text originalValue={value} style={[styles.value, valueStyle]} />
      {subValue && <Text originalValue={subValue} style={styles.subValue} />}
    </View>
  </View>
);

/** What a plan comes to. One that runs has its dates as well. */
export function PlanFigures({ plan }: { plan: Figures & Partial<InvestmentPlan> }) {
  // A calculated plan has none of the three dates, and each date's row is left out when its date
  // is missing.
  const { n, pmt, fv, term, execution_date, due_date, next_payment_date } = plan;
  // With 12 contributions of 100 and a goal of 1,239.72, contributed is 1,200 and interest 39.72,
  // shown as 96.8% and 3.2% of the goal.
  const { count, contributed, interest } = totalsOf(plan);
  return (
    <>
      <Text value={`${group}.your_target`} style={styles.goalLabel} />
      <Text originalValue={dollars(fv)} numberOfLines={1} adjustsFontSizeToFit style={styles.goal} />
      <Growth plan={plan} />
      <Text role="heading" value={`${group}.info`} style={styles.section} />
      <RenderItem
        label="additional_contribution"
        value={dollars(pmt)}
        subValue={`/ ${t(`${group}.${periods[term] ?? 'month'}`)}`}
      />
      <RenderItem label="number_of_contribution" value={count} subValue={`(${writeYears(n)})`} />
      <RenderItem
        label="total_contribution"
        value={dollars(contributed)}
        subValue={`(${getPercent(contributed, fv)}%)`}
      />
      <RenderItem label="total_interest" value={dollars(interest)} subValue={`(${getPercent(interest, fv)}%)`} />
      {execution_date && <RenderItem label="execution_date" value={writeDay(execution_date)} />}
      {due_date && <RenderItem label="end_date" value={writeDay(due_date)} />}
      {next_payment_date && (
        <RenderItem label="next_payment_date" value={writeDay(next_payment_date)} valueStyle={styles.next} />
      )}
    </>
  );
}
