import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LotteryServices, type LotteryTicket, sendOrder, useLotteryRecord } from '../../../api';
import { Animations } from '../../../assets/animations';
import { ActivityIndicator, LoadFailed, Text } from '../../../components';
import { findTicketWin, generatePickedNumber, postNotificationLotterySchedule } from '../../../features';
import { t } from '../../../i18n';
import { ScenePlayer } from '../../../platform/scenePlayer';
import { WebPage } from '../../../platform/webPage';
import { Colors, fontFamily, useDimensions } from '../../../theme';
import { Utils } from '../../../utils';
import { type DrawnNumber, drawnNumberIn, drawPageAddress, isFromDrawPage } from './drawPage';

/** On a phone the page's way to its window leads to the application. */
const bridge =
  'if(window.ReactNativeWebView)window.postMessage=function(message){window.ReactNativeWebView.postMessage(message)}';
/** How long the number can be looked at. */
const showFor = 12_000;
/** A draw that has told nothing by then is over. */
const patience = 600_000;

interface LotteryTicketPickingSpinProps {
  timePick: string;
  setShowSpin: (isShown: boolean) => void;
  /** Asks for the new number and the time of the next one. */
  onGetData: (isDrawn: boolean) => unknown;
  /** Those of the customer in this week. */
  tickets: readonly LotteryTicket[];
}

/** The live draw. */
export function LotteryTicketPickingSpin(props: LotteryTicketPickingSpinProps) {
  const { timePick, setShowSpin, onGetData, tickets } = props;
  const { data: period } = useLotteryRecord('period');
  const size = Math.min(useDimensions().width, 560);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [hasWon, setWon] = useState(false);
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const running = timers.current;
    return () => {
      for (const timer of running) clearTimeout(timer);
    };
  }, []);

  const end = () => {
    setWon(false);
    setShowSpin(false);
  };
  const conclude = ({ number, position }: DrawnNumber) => {
    if (timers.current.size > 0) return;
    setWon(findTicketWin(tickets, number, position));
    void sendOrder(LotteryServices.tellWatched());
    const timer = setTimeout(() => {
      end();
      void postNotificationLotterySchedule();
    }, showFor);
    timers.current.add(timer);
  };
  const hear = (message: string) => {
    const drawn = drawnNumberIn(message);
    if (!drawn) return;
    onGetData(true);
    conclude(drawn);
  };
  // Something else can ask for the number before the page has told of it, and the page begins anew then.
  const [before] = useState(period?.number);
  const now = period?.number;
  const learn = useEffectEvent(() => {
    const numbers = generatePickedNumber(now);
    conclude({ number: numbers.at(-1) ?? '', position: numbers.length });
  });
  useEffect(() => {
    if (before !== undefined && now !== before) learn();
  }, [before, now]);

  const giveUp = useEffectEvent(() => {
    onGetData(true);
    end();
  });
  useEffect(() => {
    const timer = setInterval(() => {
      if (Date.now() > Utils.timeOf(timePick) + patience) giveUp();
    }, 10_000);
    return () => clearInterval(timer);
  }, [timePick]);

  return (
    <View style={[styles.square, { width: size, height: size }]}>
      {state === 'failed' ? (
        <LoadFailed theme="dark" onRetry={() => setState('loading')} />
      ) : (
        <WebPage
          uri={drawPageAddress(period, timePick)}
          label={t('lottery.result_current.live')}
          script={bridge}
          isStill
          playsByItself
          staysOnSite
          drawnInSoftware
          onMessage={({ data, origin }) => isFromDrawPage(origin) && hear(data)}
          onLoaded={() => setState('loaded')}
          onFailed={() => setState('failed')}
          style={styles.page}
        />
      )}
      {state === 'loading' && (
        <View pointerEvents="none" style={styles.waiting}>
          <ActivityIndicator color={Colors.white} />
        </View>
      )}
      {hasWon && (
        <View pointerEvents="none" style={styles.win}>
          <ScenePlayer source={Animations.tada} loop style={styles.party} />
          <Text role="alert" value="lottery.result_current.win" style={styles.winText} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  square: { alignSelf: 'center', overflow: 'hidden', backgroundColor: '#260E78' },
  page: { flex: 1, backgroundColor: '#260E78' },
  waiting: { ...StyleSheet.flatten(StyleSheet.absoluteFill), alignItems: 'center', justifyContent: 'center' },
  win: {
    position: 'absolute',
    left: 8,
    right: 8,
    bottom: 56,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
  },
  party: { width: 110, height: 110 },
  winText: {
    flexShrink: 1,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 12,
    overflow: 'hidden',
    fontFamily: fontFamily.primary.bold,
    fontSize: 14,
    lineHeight: 19,
    color: '#3A2A00',
    backgroundColor: '#F7B500',
  },
});
