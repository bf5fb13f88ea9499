import { StyleSheet, View } from 'react-native';
import type { LotteryPeriod } from '../../../api';
import { Text } from '../../../components/display/text';
import { t, tText } from '../../../i18n';
import { fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { nextNumberOf, useSecondsTo } from './countdown';

interface TitleRightProps {
  /** When the next number falls. */
  timePick?: string;
  /** The week that is drawn. Before it is known nothing is said of it. */
  result?: LotteryPeriod;
  /** The time has come. */
  onComplete?: () => unknown;
  /** In place of the countdown: a text key, and what follows. */
  title?: string;
  titleValue?: string;
}

/** What a result card says of its draw: which number is next, and when. */
export function TitleRight({ timePick, result, onComplete, title, titleValue }: TitleRightProps) {
  const left = useSecondsTo(title ? undefined : timePick, onComplete);
  if (!title && !result) return null;
  const time = left === undefined ? '' : Utils.clockOf(left).join(':');
  const label = nextNumberOf(result?.picked_number);
  const next = t('lottery.result_current.countdown', { number: label ?? t('lottery.result_current.next_number') });
  return (
    <View style={styles.box}>
      {title ? (
        <Text style={styles.text}>
          {tText(title)}
          <Text originalValue={titleValue} style={styles.time} />
        </Text>
      ) : (
        <Text style={[styles.text, !label && styles.centred]}>
          {!label && `${t('lottery.result_current.countdown_next')}\n`}
          {next}
          <Text originalValue={time || ' '} style={styles.time} />
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '#1B0852',
  },
  text: { fontSize: 12, lineHeight: 17, color: '#E4DBFA' },
  centred: { textAlign: 'center' },
  time: { fontFamily: fontFamily.primary.bold, fontSize: 12, color: '#F7B500', fontVariant: ['tabular-nums'] },
});
