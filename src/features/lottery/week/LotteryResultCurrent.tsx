/*
 * Shows this week's draw on a purple picture: the numbers so far, the countdown to the next and,
 * for somebody with tickets, a button to a lottery screen. Both records of the draw and the
 * question about tickets are asked again together, by `useReturn` and when the countdown runs out.
 * It is a doorway too: a `screenChild` in the route's parameters is opened once both records are
 * there.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { askLotteryRecords, useHasLotteryTickets, useLotteryRecord } from '../../../api';
import { Images } from '../../../assets/images';
import { useReturn } from '../../../components/pages/hooks';
import { NavigationEnumTypes as Route } from '../../../tables';
import { useDimensions } from '../../../theme';
import { convertStringToArray } from '../balls';
import { TitleRight } from '../draw';
import { OnPicture } from '../OnPicture';
import { isLotteryRoute, openLottery } from '../openLottery';
import { ItemResult } from '../results';
import { purpleLook } from './look';

interface LotteryResultCurrentProps {
  /** It stands outside of the lottery: its button leads to the dashboard. */
  another?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The numbers of this week so far, when the next one falls, and the way to one's own tickets. */
export function LotteryResultCurrent({ another = false, containerStyle }: LotteryResultCurrentProps) {
  const { data: result } = useLotteryRecord('period');
  const { data: timePick } = useLotteryRecord('nextDrawTime');
  const hasTickets = useHasLotteryTickets();
  const load = () => void Promise.all([askLotteryRecords('period', 'nextDrawTime'), hasTickets.reload()]);
  useReturn(load);
  const width = useDimensions().width - 20;

  const params = { period_id: result?.id, result, timePick };
  // The context gives undefined outside of a screen, where `useRoute` would throw.
  const wanted = (use(NavigationRouteContext)?.params as { screenChild?: unknown } | undefined)?.screenChild;
  // The name that was handled last, so that records which go and come back don't open the same
  // screen twice.
  const opened = useRef<unknown>(undefined);
  // Reads the newest `params` without being a reason for the effect to run again: refreshed
  // records alone open nothing.
  const jump = useEffectEvent(() => {
    if (opened.current === wanted) return;
    opened.current = wanted;
    if (isLotteryRoute(wanted)) openLottery(wanted, params);
  });
  // Both have to be there, as the opened screen is handed them in `params`.
  const isReady = result !== undefined && timePick !== undefined;
  useEffect(() => {
    if (isReady && wanted) jump();
  }, [isReady, wanted]);

  // Stays below the hooks, which have to run in the same order at each render.
  if (!result) return null;
  return (
    <OnPicture isCut source={Images.lottery.bgResult} style={[styles.frame, { width }, containerStyle]}>
      <ItemResult
        {...purpleLook}
        title="lottery.result_current.title"
        titleStyle={styles.title}
        numbers={convertStringToArray(result.number)}
        isShowDate
        titleRight={<TitleRight timePick={timePick} result={result} onComplete={load} />}
        showBtnSeeAll={hasTickets.data === true}
        showBtnSeeAllText="lottery.result_before.btn_show_result"
        showBtnSeeAllColors={['#8B00E8', '#5A16B0']}
        showBtnSeeAllNavigation={another ? Route.LOTTERY_DASHBOARD : Route.LOTTERY_TICKET_PICKING}
        showBtnSeeAllNavigationParams={params}
      />
    </OnPicture>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', marginTop: 5, borderRadius: 8, overflow: 'hidden' },
  title: { flexGrow: 1, textAlign: 'center', fontSize: 12, letterSpacing: 1.5, color: '#D9C4FF' },
});
