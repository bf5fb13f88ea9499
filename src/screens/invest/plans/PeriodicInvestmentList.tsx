/*
 * Shows the customer's running plans as cards and opens the one that is pressed. The plans come
 * from one hook, which also serves pulling down to refresh and trying again after a failure. Each
 * card gets a number counted from the end of the list, and that number travels with the plan's id
 * to the detail screen, where it appears in the title.
 */
import { Pressable, View } from 'react-native';
import { type InvestmentPlan, useInvestmentPlans } from '../../../api';
import { Images } from '../../../assets/images';
import { HorizontalHeader, ListEmpty, LoadFailed, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { useCached } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { useWrapping } from '../../../theme';
import { writeDay, writeYears } from './days';
import { dollars } from './figures';
import { PeriodicInvestmentListStyle as styles } from './PeriodicInvestmentListStyle';
import { flexibleRate } from './products';

const group = 'extension.periodic_investment';

/**
 * useWrapping gives a style when a row has to wrap and something falsy otherwise, so its result
 * can go straight into a style array or serve as a condition, as PlanCard does for its head.
 */
const RenderItem = ({ label, value }: { label: string; value: string }) => (
  <View style={[styles.row, useWrapping()]}>
    <Text value={label} style={styles.label} />
    <Text originalValue={value} style={styles.value} />
  </View>
);

interface PlanCardProps {
  plan: InvestmentPlan;
  number: number;
  onPress: () => void;
}

function PlanCard({ plan, number, onPress }: PlanCardProps) {
  // Needed for plans with a rate below 5, which show the flexible rate of this balance in place of
  // their stored one. A plan stored with 4.0067 shows that rate as APY, while one with 6 shows 6 %
  // APR; exactly 5 already counts as a term's rate.
  const balance = useCached('profileInterest');
  const { fv, pmt, rate, n, execution_date } = plan;
  const wrapping = useWrapping();
  // No term earns so little: this one saves in the balance, whose rate moves.
  const shownRate = Number(rate) < 5 ? `${flexibleRate(balance)} % APY` : `${Number(rate)} % APR`;
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.card, pressed && styles.pressed]}>
      <View style={[styles.head, wrapping]}>
        <Images.icPlan width={44} height={44} />
        <View style={[styles.name, wrapping && styles.aloneName]}>
          <Text value={`${group}.result`} style={styles.caption} />
          <Text value={`${group}.plan`} i18nParams={{ number }} style={styles.title} />
        </View>
        <View style={[styles.goal, wrapping && styles.below]}>
          <Text value={`${group}.your_target`} style={[styles.caption, styles.right]} />
          <Text originalValue={dollars(fv)} style={[styles.title, styles.right]} />
        </View>
      </View>
      <View style={styles.rows}>
        <RenderItem label={`${group}.additional_contribution`} value={dollars(pmt)} />
        <RenderItem label="extension.compound_interest.interest" value={shownRate} />
        <RenderItem label={`${group}.after`} value={writeYears(n)} />
        <RenderItem label={`${group}.execution_date`} value={writeDay(execution_date)} />
      </View>
    </Pressable>
  );
}

/** The plans that run, the newest first. */
export function PeriodicInvestmentList({ navigation }: ScreenProps) {
  const { data: plans, failed, loading, reload } = useInvestmentPlans();
  // What is passed as index is the number on the card, counted from 1, and not a position in the
  // array. The id among the params makes the detail screen load a stored plan.
  const open = ({ id }: InvestmentPlan, index: number) =>
    navigation.navigate(Route.PERIODIC_INVESTMENT_RESULT, { id, index });
  // Plans that are already there stay visible while a reload runs or after it fails; the loading
  // state and the failure note both need plans to be missing. An empty list is a result of its
  // own.
  return (
    <Wrapper bgImage={false} enabledAvoidKeyboard={false} onRefresh={reload} initLoading={loading && !plans}>
      <HorizontalHeader title={`${group}.your_investment_plans`} />
      {plans?.map((plan, position) => {
        // Of three plans, the first in the list gets 3 - 0 = 3 and the last 3 - 2 = 1. A new plan
        // at the front therefore leaves the older numbers as they are, but when one drops out,
        // those listed before it move down by one. That is why the key below is the id.
        const number = plans.length - position;
        return <PlanCard key={plan.id} plan={plan} number={number} onPress={() => open(plan, number)} />;
      })}
      {plans?.length === 0 && <ListEmpty description="account_activity.empty" />}
      {failed && !plans && <LoadFailed onRetry={reload} />}
    </Wrapper>
  );
}
