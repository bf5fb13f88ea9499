import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { ItemNumber, maxNumberTicket } from '../../../features';
import { t } from '../../../i18n';
import { Colors, fontFamily, MainHorizontal, useDimensions, useNarrow } from '../../../theme';
import { isOffered, maxPadNumber, twoDigits } from './pad';

const numbersOfPad = Array.from({ length: maxPadNumber }, (_, index) => twoDigits(index + 1));
const chosenColors = ['#3F86D8', '#465FF7'] as const;
/** With less it is hard to hit one. */
const leastSize = 44;
const plainColors = ['#3A3A3C', '#2A2A2B'] as const;

interface LotteryPadNumberProps {
  /** Those of the chosen ticket. */
  numbers?: readonly string[];
  /** The same function each time: else every ball would be drawn again at each press. */
  onPickNumber: (number: string) => void;
}

/** Seventy balls to choose from. */
export function LotteryPadNumber({ numbers = [], onPickNumber }: LotteryPadNumberProps) {
  const width = Math.min(useDimensions().width, 560) - 2 * MainHorizontal;
  // Where there is room for ten the pad is low enough to leave the ticket in sight.
  const most = width >= 10 * leastSize ? 10 : 7;
  const columns = useNarrow() ? 4 : most;
  const size = width / columns;
  const isBonus = numbers.length >= maxNumberTicket - 1;
  return (
    <View>
      <Text
        aria-live="polite"
        value={isBonus ? 'lottery.ticket.manual.7_numbers' : 'lottery.ticket.manual.6_numbers'}
        style={styles.title}
      />
      <View style={[styles.pad, { width: columns * size }]}>
        {numbersOfPad.map((number) => {
          const isChosen = numbers.includes(number);
          return (
            <View key={number} style={[styles.cell, { width: size, height: size }]}>
              <ItemNumber
                num={number}
                colors={isChosen ? chosenColors : plainColors}
                state={isChosen ? t('lottery.ball.chosen') : undefined}
                disabled={!isChosen && !isOffered(numbers, number)}
                onPickNumber={onPickNumber}
                size={size - 3}
              />
            </View>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    marginTop: 16,
    marginBottom: 8,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'center',
    color: Colors.white,
  },
  pad: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center' },
  cell: { padding: 1.5 },
});
