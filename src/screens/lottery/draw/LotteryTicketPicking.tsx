import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSettled, type LotteryPeriod, reloadLottery, ticketOf, useLotteryRecord } from '../../../api';
import { Images } from '../../../assets/images';
import { ActivityIndicator, HorizontalHeader, LoadFailed, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { convertStringToArray, ItemResult, OnPicture, purpleLook, TitleRight, useSecondsTo } from '../../../features';
import { PagedList } from '../../../features/history/historyList';
import { useDimensions } from '../../../theme';
import { Utils } from '../../../utils';
import { ItemReward } from '../history/ItemReward';
import { GetTickets } from '../parts/GetTickets';
import { useLotteryList } from '../parts/useLotteryList';
import { LotteryTicketPickingSpin } from './LotteryTicketPickingSpin';
import { liveFrom } from './TimmerCountdown';
import { useLiveDraw } from './useLiveDraw';

type Params =
  | {
      period_id?: string;
      result?: LotteryPeriod;
      /** Told for the running week only. */
      timePick?: string;
      title?: string;
      titleValue?: string;
      headerTitle?: string;
    }
  | undefined;

const minute = 60_000;

/** The live draw opens by whole minutes, whatever the seconds of the draw say. */
const secondsPast = (time: string | undefined) => Math.floor((Utils.timeOf(time) % minute) / 1000);

interface WeekProps {
  id: string;
  period?: LotteryPeriod;
  /** When its next number falls; a week that is over has none. */
  timePick?: string;
  title?: string;
  titleValue?: string;
}

function Week({ id, period, timePick, title, titleValue }: WeekProps) {
  const [showSpin, setShowSpin] = useState(false);
  const width = useDimensions().width - 20;

  const { list, items: tickets = [] } = useLotteryList('period-tickets', ticketOf, { params: { period_id: id } });

  const left = useSecondsTo(timePick);
  const isLive = left !== undefined && left > 0 && left - secondsPast(timePick) - 1 < liveFrom;
  useLiveDraw(isLive, timePick, setShowSpin);

  return (
    <>
      {showSpin && timePick ? (
        <LotteryTicketPickingSpin
          timePick={timePick}
          setShowSpin={setShowSpin}
          onGetData={reloadLottery}
          tickets={tickets}
        />
      ) : (
        period && (
          <OnPicture
            isCut
            source={Images.lottery.bgResult}
            style={[styles.card, { width, minHeight: Math.min(((width + 90) * 11) / 34, 190) }]}
          >
            <ItemResult
              {...purpleLook}
              numbers={convertStringToArray(period.number)}
              isShowDate
              titleRight={
                <TitleRight
                  timePick={timePick}
                  result={period}
                  title={title}
                  titleValue={titleValue}
                  onComplete={reloadLottery}
                />
              }
            />
          </OnPicture>
        )
      )}
      <View style={styles.list}>
        <PagedList
          {...list}
          renderEntry={({ item }) => <ItemReward item={{ ...item, ticket: item }} />}
          empty={<GetTickets />}
        />
      </View>
    </>
  );
}

/** A week's numbers above one's own tickets. Those of this week can be watched as they fall. */
export function LotteryTicketPicking({ route }: ScreenProps<Params>) {
  const { period_id, result, title, titleValue, headerTitle } = route.params ?? {};
  const isPast = Boolean(title);
  const running = useLotteryRecord('period');
  const { data: nextTime } = useLotteryRecord('nextDrawTime');
  const period = isPast ? result : (running.data ?? result);
  const timePick = isPast ? undefined : (nextTime ?? route.params?.timePick);
  const id = period?.id ?? period_id;
  return (
    <Wrapper bgImage={false} scrollEnabled={false} enabledAvoidKeyboard={false}>
      <HorizontalHeader title={headerTitle ?? 'lottery.result_current.title'} />
      {id ? (
        <Week id={id} period={period} timePick={timePick} title={title} titleValue={titleValue} />
      ) : (
        <View style={styles.waiting}>
          {isSettled(running) ? <LoadFailed onRetry={reloadLottery} /> : <ActivityIndicator />}
        </View>
      )}
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', justifyContent: 'center', borderRadius: 8, overflow: 'hidden' },
  list: { flex: 1 },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
