import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type LotteryPendingGroup, pendingGroupOf, useLotteryRecord } from '../../../api';
import { HorizontalHeader, Text, Wrapper } from '../../../components';
import { useIsScreenOpen, useReturn } from '../../../components/pages/hooks';
import type { ScreenProps } from '../../../components/pages/screen';
import { formatDrawDay } from '../../../features';
import { PagedList } from '../../../features/history/historyList';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { DrawDate } from '../parts/DrawDate';
import { LotteryWrapper } from '../parts/LotteryWrapper';
import { PageHead } from '../parts/PageHead';
import { countValues } from '../parts/TicketCount';
import { useLotteryList } from '../parts/useLotteryList';

interface GroupProps {
  group: LotteryPendingGroup;
  onPress: () => void;
}

const Group = ({ group: { amount, expire_at, ticket_num = 0 }, onPress }: GroupProps) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => pressed && styles.pressed}>
    <LinearGradient colors={['#8B00E8', '#260E78']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.card}>
      <View style={styles.left}>
        {amount === 0 ? (
          // Nothing was lent for them.
          <Text value="lottery.in_week.aval_ticket.rewards" style={styles.label} />
        ) : (
          <>
            <Text value="lottery.overview.invest" style={styles.label} />
            <Text originalValue={Utils.formatDollars(amount)} style={styles.amount} />
          </>
        )}
        <Text
          value="lottery.pending.expired_date"
          i18nParams={{ date: formatDrawDay(expire_at, 'MM/DD/YYYY') }}
          style={styles.date}
        />
      </View>
      <Text
        value="lottery.lending_form.num_ticket"
        i18nParams={countValues(ticket_num, ' Pending')}
        style={styles.count}
      />
    </LinearGradient>
  </Pressable>
);

type Params = { num?: number; period?: { period_date?: string } } | undefined;

/** Groups of tickets that wait for their numbers. */
export function LotteryTicketPending({ navigation, route }: ScreenProps<Params>) {
  const { data: summary } = useLotteryRecord('summary');
  const { list, items: groups, reload } = useLotteryList('pending-tickets', pendingGroupOf);
  useReturn(reload);
  const open = (ticket: LotteryPendingGroup) => navigation.navigate(Route.LOTTERY_TICKET_PICK, { ticket });

  // A single one needs no list. Who comes back from it sees the list.
  const isOpen = useIsScreenOpen();
  const hasOpened = useRef(false);
  const openOnly = useEffectEvent(() => {
    const [group] = groups ?? [];
    if (hasOpened.current || !group) return;
    hasOpened.current = true;
    open(group);
  });
  const isSingle = groups?.length === 1;
  useEffect(() => {
    if (isSingle && isOpen) openOnly();
  }, [isSingle, isOpen]);

  // What is told to this screen may be old, or count other tickets.
  const counted = groups?.reduce((sum, { ticket_num = 0 }) => sum + ticket_num, 0);
  const num = summary?.ticket_pending_num ?? counted ?? (Number(route.params?.num) || undefined);
  return (
    <LotteryWrapper>
      <Wrapper theme="dark" bgImage={false} isClear scrollEnabled={false}>
        <HorizontalHeader />
        <PagedList
          {...list}
          renderEntry={({ item }) => <Group group={item} onPress={() => open(item)} />}
          theme="dark"
          header={
            <PageHead
              title={num === undefined ? undefined : 'lottery.pending.title'}
              titleValues={{ num, s: (num ?? 0) > 1 ? 's' : '' }}
              descs={['lottery.pending.desc']}
            >
              <DrawDate date={route.params?.period?.period_date ?? summary?.period_date} />
            </PageHead>
          }
        />
      </Wrapper>
    </LotteryWrapper>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    marginHorizontal: MainHorizontal,
    marginBottom: 12,
    padding: 16,
    borderRadius: 12,
  },
  left: { flexShrink: 1 },
  label: { fontSize: 11, lineHeight: 15, textTransform: 'uppercase', color: '#E4DBFA' },
  amount: { fontFamily: fontFamily.primary.bold, fontSize: 20, lineHeight: 27, color: Colors.white },
  date: { fontSize: 12, lineHeight: 17, color: '#E4DBFA' },
  count: { flexShrink: 1, fontFamily: fontFamily.primary.bold, fontSize: 14, textAlign: 'right', color: '#F7B500' },
});
