import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { rewardOf, ticketOf } from '../../../api';
import { Dropdown, HorizontalHeader, Wrapper } from '../../../components';
import { BadgeReminderStyle, convertStringToArray, UnlockRewardTicket } from '../../../features';
import { PagedList } from '../../../features/history/historyList';
import { SUBMIT_TRUSTPILOT_TYPE } from '../../../tables';
import { MainHorizontal } from '../../../theme';
import { useLotteryList } from '../parts/useLotteryList';
import { HistoryTicketItem } from './HistoryTicketItem';
import { ItemReward } from './ItemReward';

export const LotteryHistoryFilterKeys = {
  INVESTMENT: 'INVESTMENT',
  AVAILABLE_TICKET: 'AVAILABLE_TICKET',
  EXPIRED_TICKET: 'EXPIRED_TICKET',
  REWARD: 'REWARD',
} as const;

const filters = [
  { key: LotteryHistoryFilterKeys.AVAILABLE_TICKET, title: 'lottery.history.filters.available_ticket' },
  { key: LotteryHistoryFilterKeys.EXPIRED_TICKET, title: 'lottery.history.filters.expired_ticket' },
  { key: LotteryHistoryFilterKeys.REWARD, title: 'lottery.history.filters.reward' },
];

/** Tickets of one kind, page by page. */
export function LotteryHistoryTicketAvailable({ status }: { status: string }) {
  const { list, total } = useLotteryList('tickets', ticketOf, { params: { status } });
  return (
    <PagedList
      {...list}
      renderEntry={({ item }, index) => (
        <HistoryTicketItem numbers={convertStringToArray(item.number)} total={total} index={index} />
      )}
    />
  );
}

/** What the customer's tickets have won. */
export function LotteryHistoryReward() {
  const { list, items } = useLotteryList('rewards', rewardOf, {
    params: { status: 'created,transferred' },
  });
  return (
    <PagedList
      {...list}
      renderEntry={({ item }) => <ItemReward item={item} />}
      header={
        items?.length ? (
          <UnlockRewardTicket
            Source={SUBMIT_TRUSTPILOT_TYPE.LOTTERY}
            showText
            containerStyle={[BadgeReminderStyle.container, styles.review]}
          />
        ) : undefined
      }
    />
  );
}

/** Tickets that are valid, those that are over, and what they have won. */
export function LotteryHistory() {
  const [position, setPosition] = useState(0);
  return (
    <Wrapper bgImage={false} scrollEnabled={false} enabledAvoidKeyboard={false}>
      <HorizontalHeader title="lottery.history.title" mode="normal" containerStyle={styles.header} />
      <View style={styles.filters}>
        <Dropdown filters={filters} onChangeValue={(_, chosen) => setPosition(chosen)} />
      </View>
      {position === 2 ? (
        <LotteryHistoryReward />
      ) : (
        <LotteryHistoryTicketAvailable
          key={position}
          status={position === 0 ? 'picked' : 'voided,closed,reversed,expired'}
        />
      )}
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: 0.5, borderBottomColor: '#E2E2E2' },
  filters: { paddingVertical: 10, paddingHorizontal: MainHorizontal },
  review: { marginHorizontal: MainHorizontal, marginBottom: 12 },
});
