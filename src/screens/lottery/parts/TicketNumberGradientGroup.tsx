import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import {
  BallRow,
  convertStringToArray,
  ItemNumber,
  maxNumberTicket,
  patternMatched,
  ticketPlaces,
} from '../../../features';
import { Colors, fontFamily, MainHorizontal, useDimensions } from '../../../theme';
import { Utils } from '../../../utils';

interface TicketNumberGradientGroupProps {
  /** Seven numbers of two digits. */
  number?: string;
  pattern_matched?: string;
  reward_amount?: number;
  isShowReward?: boolean;
}

const bonus = ['#FEAD06', '#FEAD06'] as const;
const hit = ['#1F7F06', '#1463F6'] as const;
const miss = ['#EFF2F5', '#EFF2F5'] as const;
const gap = 4;
/** Smaller ones can't be read: the row takes a second line. */
const least = 22;

/** The balls of a ticket or a draw in one row, with what matched. */
export function TicketNumberGradientGroup(props: TicketNumberGradientGroupProps) {
  const { number, pattern_matched, reward_amount = 0, isShowReward = false } = props;
  const window = Math.min(useDimensions().width, 560);
  const width = isShowReward ? (window - 3 * MainHorizontal) * 0.75 : window - 2 * MainHorizontal;
  const size = Math.max((width - maxNumberTicket * gap) / maxNumberTicket, least);
  const numbers = convertStringToArray(number);
  const hits = patternMatched(pattern_matched);
  return (
    <View style={styles.row}>
      <BallRow numbers={numbers} hits={hits} style={[styles.balls, { width }]}>
        {ticketPlaces.map((place) => {
          const isBonus = place === maxNumberTicket - 1;
          const isHit = Boolean(hits[place]);
          return (
            <ItemNumber
              key={place}
              index={place}
              num={numbers[place]}
              colors={isBonus ? bonus : isHit ? hit : miss}
              numStyle={isHit && !isBonus ? undefined : styles.dark}
              itemLastStyle={isHit && isBonus && styles.ring}
              size={size}
            />
          );
        })}
      </BallRow>
      {isShowReward && reward_amount > 0 && (
        <View style={styles.pill}>
          <Text
            originalValue={Utils.formatDollars(reward_amount, { isFull: true })}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={styles.reward}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 8 },
  balls: { justifyContent: 'flex-start', gap },
  dark: { color: '#222222' },
  ring: { borderWidth: 2, borderColor: '#7A4B00' },
  pill: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 5,
    paddingHorizontal: 6,
    borderRadius: 12,
    backgroundColor: '#00714B',
  },
  reward: { fontFamily: fontFamily.primary.bold, fontSize: 12, color: Colors.white },
});
