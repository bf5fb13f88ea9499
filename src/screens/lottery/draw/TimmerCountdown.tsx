import { StyleSheet, View } from 'react-native';
import { useLotteryPeriodTickets } from '../../../api';
import { Text } from '../../../components';
import { useSecondsTo } from '../../../features';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { LotteryTicketPickingSpin } from './LotteryTicketPickingSpin';
import { useLiveDraw } from './useLiveDraw';

/** The live draw opens this many seconds before the number falls. */
export const liveFrom = 600;

interface TimmerCountdownProps {
  /** When the next number falls. */
  toTime?: string;
  /** The week whose tickets can win. */
  periodId?: string;
  getData: () => unknown;
  showSpin: boolean;
  setShowSpin: (isShown: boolean) => void;
}

const units = ['hours', 'minutes', 'seconds'] as const;

/** The clock to the next number, and then the draw itself. */
export function TimmerCountdown({ toTime, periodId, getData, showSpin, setShowSpin }: TimmerCountdownProps) {
  const { data: tickets = [] } = useLotteryPeriodTickets(periodId);
  // The live draw tells by itself when its number has fallen.
  const left = useSecondsTo(toTime, showSpin ? undefined : getData);
  const shown = Math.max((left ?? 0) - 1, 0);
  const isLive = left !== undefined && left > 0 && shown < liveFrom;
  useLiveDraw(isLive, toTime, setShowSpin);

  if (showSpin && toTime) {
    return (
      <LotteryTicketPickingSpin timePick={toTime} setShowSpin={setShowSpin} onGetData={getData} tickets={tickets} />
    );
  }
  const parts = Utils.clockOf(shown);
  const names = units.map((unit) => t(`kit.${unit}`));
  const told = names.map((name, index) => `${Number(parts[index])} ${name}`).join(', ');
  return (
    <View accessible role="timer" aria-label={told} style={styles.row}>
      {names.map((name, index) => (
        <View key={name} style={styles.cell}>
          <Text originalValue={parts[index]} maxFontSizeMultiplier={1.2} style={styles.value} />
          <Text originalValue={name} maxFontSizeMultiplier={1.2} style={styles.name} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', columnGap: 10, marginVertical: 14, marginHorizontal: 10 },
  cell: {
    flex: 1,
    maxWidth: 64,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: '#FFFFFF26',
  },
  value: {
    fontFamily: fontFamily.primary.bold,
    fontSize: 26,
    lineHeight: 32,
    color: Colors.white,
    fontVariant: ['tabular-nums'],
  },
  name: { fontSize: 9, lineHeight: 13, letterSpacing: 0.4, textTransform: 'uppercase', color: Colors.white },
});
