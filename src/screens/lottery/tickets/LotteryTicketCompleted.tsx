import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { LotteryServices, type LotteryTicket, useLoad } from '../../../api';
import { HorizontalHeader, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { convertStringToArray, formatDrawDay, postNotificationLotterySchedule } from '../../../features';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { DrawDate, usePickingPeriod } from '../parts/DrawDate';
import { Failed } from '../parts/Failed';
import { LotteryWrapper } from '../parts/LotteryWrapper';
import { LotteryTicketItem } from './LotteryTicketItem';

type Params =
  { ticketRef?: string; ticketID?: string | number; numTickets?: LotteryTicket[]; fromHistory?: boolean } | undefined;

function Head() {
  const period = usePickingPeriod();
  const date = formatDrawDay(period?.period_date, 'MMMM DD, YYYY');
  return (
    <View style={styles.head}>
      <Text role="heading" level={1} value="lottery.ticket.completed.title" style={styles.title} />
      <Text value="lottery.ticket.completed.desc" style={styles.desc} />
      <Text value="lottery.ticket.completed.desc_2" i18nParams={{ date }} style={styles.desc} />
      <DrawDate date={period?.period_date} isBare />
    </View>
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
        <HorizontalHeader heading="lottery.ticket.completed.title" />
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
  head: { paddingHorizontal: MainHorizontal, paddingBottom: 18 },
  title: {
    fontFamily: fontFamily.primary.bold,
    fontSize: 22,
    lineHeight: 30,
    textAlign: 'center',
    color: Colors.white,
  },
  desc: { marginTop: 6, fontSize: 13, lineHeight: 19, textAlign: 'center', color: '#DCE6FF' },
  list: { paddingBottom: getHeightBottomSpace() },
});
