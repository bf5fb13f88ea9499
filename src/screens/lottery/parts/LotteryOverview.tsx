import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { addEventToGA, askLotteryRecords, useLotteryRecord } from '../../../api';
import { Text } from '../../../components';
import { useReturn } from '../../../components/pages/hooks';
import { LotteryTracking, openLottery } from '../../../features';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, useNarrow } from '../../../theme';
import { Card } from './Card';
import { ItemOverview } from './ItemOverview';
import { LotteryWrapInfo } from './LotteryWrapInfo';

interface LotteryOverviewProps {
  /** A press on the card itself does nothing, on its figures it does. */
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What a customer has lent in the lottery, what it has brought, and the tickets that wait for their numbers. */
export function LotteryOverview({ disabled = false, containerStyle }: LotteryOverviewProps) {
  const { data: summary, failed } = useLotteryRecord('summary');
  const { data: groups } = useLotteryRecord('pendingTicket');
  useReturn(() => void askLotteryRecords('summary', 'pendingTicket'));
  const isNarrow = useNarrow();

  const openDashboard = (event: keyof typeof LotteryTracking) => () => {
    void addEventToGA(LotteryTracking[event]);
    openLottery(Route.LOTTERY_DASHBOARD);
  };
  const pending = summary?.ticket_pending_num ?? 0;
  const openPending = () => {
    const [group, ...others] = groups ?? [];
    // Both were asked for by themselves: another group than the counted one is none to open unseen.
    if (pending === 1 && group && others.length === 0) openLottery(Route.LOTTERY_TICKET_PICK, { ticket: group });
    else openLottery(Route.LOTTERY_TICKET_PENDING, { num: pending, period: summary });
  };

  return (
    <Card style={containerStyle}>
      <Pressable
        role={disabled ? undefined : 'button'}
        disabled={disabled}
        onPress={openDashboard('ll_overview')}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <LotteryWrapInfo title="lottery.overview.title" desc="lottery.overview.desc" />
      </Pressable>
      <View style={[styles.figures, isNarrow && styles.column]}>
        <ItemOverview
          label="lottery.overview.total_won"
          value={summary?.total_invest_amount}
          prefix="$"
          onPress={openDashboard('ll_overview_totalinvest')}
        />
        <ItemOverview
          label="lottery.overview.lucky_index"
          value={summary?.total_earning_amount}
          prefix="$"
          onPress={openDashboard('ll_overview_totalearning')}
        />
        <ItemOverview
          label="lottery.overview.avlb_ticket"
          value={summary?.ticket_pending_num}
          iconNext={pending > 0}
          onPress={pending > 0 ? openPending : openDashboard('ll_overview_pendingticket')}
        />
      </View>
      {failed && !summary && (
        <Text
          value="common.button.try_again"
          onPress={() => void askLotteryRecords('summary', 'pendingTicket')}
          style={styles.again}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  again: {
    paddingVertical: 12,
    textAlign: 'center',
    fontFamily: fontFamily.primary.semiBold,
    color: Colors.mariner,
  },
  figures: { flexDirection: 'row', paddingHorizontal: 6, backgroundColor: '#FCFCFC' },
  column: { flexDirection: 'column' },
});
