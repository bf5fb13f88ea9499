import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type LotteryPeriod, reloadLottery, ticketOf, useLotteryRecord } from '../../../api';
import { Images } from '../../../assets/images';
import { HorizontalHeader, Wrapper } from '../../../components';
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

/** A week's numbers above one's own tickets. Those of this week can be watched as they fall. */
export function LotteryTicketPicking({ route }: ScreenProps<Params>) {
  const { period_id, result, title, titleValue, headerTitle } = route.params ?? {};
  const isPast = Boolean(title);
  const { data: running } = useLotteryRecord('period');
  const { data: nextTime } = useLotteryRecord('nextDrawTime');
  const period = isPast ? result : (running ?? result);
  const timePick = isPast ? undefined : (nextTime ?? route.params?.timePick);
  const [showSpin, setShowSpin] = useState(false);
  const width = useDimensions().width - 20;

  const { list, items: tickets = [] } = useLotteryList('period-tickets', ticketOf, {
    params: { period_id: period?.id ?? period_id },
  });

  const left = useSecondsTo(timePick);
  const isLive = left !== undefined && left > 0 && left - secondsPast(timePick) - 1 < liveFrom;
  const begin = useEffectEvent(() => setShowSpin(true));
  useEffect(() => {
    if (isLive) begin();
  }, [isLive]);

  return (
    <Wrapper bgImage={false} scrollEnabled={false} enabledAvoidKeyboard={false}>
      <HorizontalHeader title={headerTitle ?? 'lottery.result_current.title'} />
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
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', justifyContent: 'center', borderRadius: 8, overflow: 'hidden' },
  list: { flex: 1 },
});
