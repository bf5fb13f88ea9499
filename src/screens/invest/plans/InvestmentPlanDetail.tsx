/*
 * Shows what one investment plan comes to, in one of two ways that the route's params decide.
 * Params with an id lead to a stored plan, which is loaded and can be cancelled; params without
 * one are themselves the calculated plan, which an allowed customer can start. Both ways draw the
 * same frame and hand their plan to PlanFigures. Each keeps its own order, whose busy flag puts
 * the frame into its loading state while a request runs.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import {
  HTTP_STATUS_404,
  type InvestmentPlan,
  InvestmentPlanServices,
  useInvestmentPlan,
  useOrder,
} from '../../../api';
import { Images } from '../../../assets/images';
import { askYes, FilledButton, HorizontalHeader, LoadFailed, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { setToast, useProfile } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import type { NewPlan } from './calculator';
import { InvestmentPlanStyle as styles } from './InvestmentPlanStyle';
import { PlanFigures } from './parts/PlanFigures';
import { StartPlan } from './parts/StartPlan';

const group = 'extension.periodic_investment';

interface StoredPlan {
  id: InvestmentPlan['id'];
  /** The number that the list gives it. */
  index: number;
}

interface FrameProps {
  title: string;
  right?: ReactNode;
  loading?: boolean;
  children: ReactNode;
}

/**
 * Calculated passes a bare text key as the title, while Running passes a finished text, because
 * its title has the plan's number filled in.
 */
const Frame = ({ title, right, loading, children }: FrameProps) => (
  <Wrapper bgImage={Images.bgInvestmentPlan} bgFull loading={loading}>
    <HorizontalHeader title={title} right={right} />
    <View style={styles.content}>{children}</View>
  </Wrapper>
);

/** A plan that was just calculated. */
function Calculated({ plan }: { plan: NewPlan }) {
  const profile = useProfile();
  // The order is held here and handed down to StartPlan, so that the frame around it can show the
  // same busy state.
  const order = useOrder();
  const isCustom = plan.period === 'CUSTOM';
  // Without a loaded profile this is false, so the note stands in place of the start button until
  // the profile is there. A custom plan gets custom_note even for a customer who is allowed, as
  // isCustom is looked at first.
  const isAllowed = profile?.VerifiedLevel === 6 && profile.TaxCountry === 'US';
  return (
    <Frame title={`${group}.result`} loading={order.busy}>
      <PlanFigures plan={plan} />
      {isAllowed && !isCustom ? (
        <StartPlan plan={plan} order={order} />
      ) : (
        <Text value={`${group}.${isCustom ? 'custom_note' : 'not_allowed'}`} style={styles.note} />
      )}
    </Frame>
  );
}

/** A plan that runs. */
function Running({ id, index, navigation }: StoredPlan & Pick<ScreenProps, 'navigation'>) {
  const plan = useInvestmentPlan(id);
  const { send, busy } = useOrder();

  const cancel = async () => {
    if (!(await askYes({ des: `${group}.delete_plan` }))) return;
    // A refusal leaves the screen open with its message, except a 404: a plan the server no longer
    // finds is treated like a cancelled one, and the screen goes back. An unknown outcome shows a
    // message and goes back too.
    await send(InvestmentPlanServices.cancel(id), (outcome) => {
      if (outcome.result === 'refused' && outcome.error.status !== HTTP_STATUS_404) {
        return setToast({ message: outcome.message });
      }
      if (outcome.result === 'unknown') setToast({ message: 'account_history_detail.invest.no_answer' });
      // The list shows what became of it, also elsewhere.
      if (navigation.isFocused()) navigation.goBack();
    });
  };

  const history = (
    <Pressable
      role="button"
      onPress={() => navigation.navigate(Route.PERIODIC_INVESTMENT_HISTORY, { id })}
      style={({ pressed }) => [styles.history, pressed && styles.pressed]}
    >
      <Text value="common.history" style={styles.historyText} />
    </Pressable>
  );
  // The plan's own loading counts only until there is data, so a reload leaves the figures on
  // screen. In the same way a failed load is shown only when there is nothing else to show.
  return (
    <Frame title={t(`${group}.plan`, { number: index })} right={history} loading={busy || (plan.loading && !plan.data)}>
      {plan.data && (
        <>
          <PlanFigures plan={plan.data} />
          <FilledButton
            title="common.button.cancel"
            btnType="cancel"
            loading={busy}
            onPress={cancel}
            style={styles.button}
          />
        </>
      )}
      {plan.failed && !plan.data && <LoadFailed message="common.error" onRetry={plan.reload} />}
    </Frame>
  );
}

/** What a plan comes to; from there a new one is started, and one that runs is ended. */
export function InvestmentPlanDetail({ route, navigation }: ScreenProps<NewPlan | StoredPlan>) {
  const { params } = route;
  // The mere presence of the key id decides, so a calculated plan must not carry one, or it would
  // be loaded as a stored plan.
  return 'id' in params ? <Running {...params} navigation={navigation} /> : <Calculated plan={params} />;
}
