import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSettled, reloadDraws, reloadLottery, useLotteryRecord } from '../../../api';
import { Images } from '../../../assets/images';
import { Image, Text } from '../../../components';
import { useReturn } from '../../../components/pages/hooks';
import { nextNumberOf } from '../../../features';
import { t } from '../../../i18n';
import { Colors, fontFamily, MainHorizontal, useDimensions } from '../../../theme';
import { Failed } from '../parts/Failed';
import { LotteryNumberInWeek } from './LotteryNumberInWeek';
import { TimmerCountdown } from './TimmerCountdown';

function captionOf(position: number | undefined): string {
  const number = nextNumberOf(position);
  if (number) return t('lottery.result_current.countdown', { number });
  return `${t('lottery.result_current.countdown_next')}\n${t('lottery.result_current.countdown', { number: t('lottery.result_current.next_number') })}`;
}

/** This week's draw: when the next number falls, the fall itself, and those that have fallen. */
export function LotterySpinTime() {
  const period = useLotteryRecord('period');
  const time = useLotteryRecord('nextDrawTime');
  const [showSpin, setShowSpin] = useState(false);
  const { width } = useDimensions();
  useReturn(() => void reloadDraws());

  const isKnown = period.data && time.data;
  if (!isKnown && isSettled(period) && isSettled(time)) return <Failed onRetry={reloadLottery} />;
  return (
    <View style={styles.box}>
      <Image
        aria-hidden
        source={Images.lottery.imgWeek}
        resizeMode="contain"
        style={{ width, height: Math.min(width * 0.24, 130) }}
      />
      <Text role="heading" value="lottery.dashboard.today" style={[styles.title, showSpin && styles.overDraw]} />
      {!showSpin && period.data && <Text originalValue={captionOf(period.data.picked_number)} style={styles.caption} />}
      <TimmerCountdown
        toTime={time.data}
        periodId={period.data?.id}
        getData={reloadLottery}
        showSpin={showSpin}
        setShowSpin={setShowSpin}
      />
      {!showSpin && period.data && <LotteryNumberInWeek picked={period.data} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingBottom: 8 },
  title: {
    marginTop: 4,
    fontFamily: fontFamily.primary.bold,
    fontSize: 20,
    lineHeight: 27,
    textAlign: 'center',
    color: Colors.white,
  },
  overDraw: { marginBottom: 10 },
  caption: {
    paddingHorizontal: MainHorizontal,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.white,
  },
});
