/*
 * Draws a ball for each place of a ticket and fills in the numbers of the week that are known so
 * far. The places come from ticketPlaces and not from the numbers, so the row keeps its length
 * while the draw goes on.
 */
import { StyleSheet, View } from 'react-native';
import type { LotteryPeriod } from '../../../api';
import { convertStringToArray, ItemNumber, maxNumberTicket, ticketPlaces, useBallSize } from '../../../features';
import { MainHorizontal } from '../../../theme';

const drawnColors = ['#1463F6', '#1E7A07'] as const;
const bonusColors = ['#C85A04', '#7A6A07'] as const;
const empty = ['transparent', 'transparent'] as const;

/** The numbers of the week, as far as they are drawn. */
export function LotteryNumberInWeek({ picked }: { picked: LotteryPeriod }) {
  const size = useBallSize(MainHorizontal, 5, 52);
  const numbers = convertStringToArray(picked.number);
  return (
    <View style={styles.row}>
      {ticketPlaces.map((place) => {
        // Places count from 0, so the bonus is the one at maxNumberTicket - 1.
        const isBonus = place === maxNumberTicket - 1;
        // The bonus is tested first and has its colours even before its number is drawn. With
        // three numbers known, places 0 to 2 are coloured and the others before the bonus are
        // transparent.
        const colors = isBonus ? bonusColors : place < numbers.length ? drawnColors : empty;
        return (
          <ItemNumber
            key={place}
            index={place}
            num={numbers[place]}
            colors={colors}
            isShowDate
            size={size}
            itemLastStyle={styles.ring}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: MainHorizontal / 2,
  },
  ring: { borderWidth: 2, borderColor: '#FFFFFF80' },
});
