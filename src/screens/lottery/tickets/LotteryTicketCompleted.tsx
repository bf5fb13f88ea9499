import { useEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { LotteryServices, type LotteryTicket, useLoad, useLotteryPickingPeriod } from '../../../api';
import { HorizontalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { convertStringToArray, formatDrawDay, postNotificationLotterySchedule } from '../../../features';
import { getHeightBottomSpace } from '../../../theme';
import { DrawDate } from '../parts/DrawDate';
import { Failed } from '../parts/Failed';
import { LotteryWrapper } from '../parts/LotteryWrapper';
import { PageHead } from '../parts/PageHead';
import { LotteryTicketItem } from './LotteryTicketItem';

type Params =
  { ticketRef?: string; ticketID?: string | number; numTickets?: LotteryTicket[]; fromHistory?: boolean } | undefined;

function Head() {
  const { data: period } = useLotteryPickingPeriod();
  return (
    <PageHead
      title="lottery.ticket.completed.title"
      descs={['lottery.ticket.completed.desc', 'lottery.ticket.completed.desc_2']}
      descValues={{ date: formatDrawDay(period?.period_date, 'MMMM DD, YYYY') }}
    >
      <DrawDate date={period?.period_date} isBare />
    </PageHead>
  );
}

/** The tickets of a group with their numbers, which stay as they are. */
export function LotteryTicketCompleted({ route }: ScreenProps<Params>) {
  const { ticketRef = '', ticketID, numTickets, fromHistory } = route.params ?? {};
  const { data, loading, reload } = useLoad(`${ticketID ?? ''} ${ticketRef}`, () =>
    LotteryServices.getTickets(String(ticketRef), ticketID),
  );
  useEffect(() => void postNotificationLotterySchedule(), []);
  // Until they are there it shows how many there will be.
  const tickets = data ?? (loading && Array.isArray(numTickets) ? numTickets : undefined);

  return (
    <LotteryWrapper>
      <Wrapper theme="dark" bgImage={false} isClear scrollEnabled={false} loading={loading && !data}>
        <HorizontalHeader heading={tickets && !fromHistory ? undefined : 'lottery.ticket.completed.title'} />
        {!tickets && !loading && <Failed onRetry={reload} />}
        {tickets && (
          <FlatList
            data={tickets}
            keyExtractor={({ id }, index) => id || String(index)}
            initialNumToRender={4}
            ListHeaderComponent={fromHistory ? undefined : Head}
            renderItem={({ item, index }) => (
              <LotteryTicketItem
                index={index}
                total={tickets.length}
                numbers={data && convertStringToArray(item.number)}
                active
                desc="lottery.ticket.completed.item_desc"
              />
            )}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.list}
          />
        )}
      </Wrapper>
    </LotteryWrapper>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: getHeightBottomSpace() },
});
