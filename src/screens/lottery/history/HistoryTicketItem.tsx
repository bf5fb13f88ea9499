import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Text } from '../../../components';
import { BallRow, ItemNumber, ticketPlaces, useBallSize } from '../../../features';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

interface HistoryTicketItemProps {
  numbers: readonly string[];
  total: number;
  /** From 0, over all pages. */
  index: number;
}

/** A ticket in a list. */
export function HistoryTicketItem({ numbers, total, index }: HistoryTicketItemProps) {
  const size = useBallSize(70, 6);
  return (
    <LinearGradient colors={['#3264E0', '#1A349F']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.card}>
      <Text
        value="lottery.ticket.item_title"
        i18nParams={{ index: index + 1, total_tickets: total }}
        style={styles.title}
      />
      <BallRow numbers={numbers}>
        {ticketPlaces.map((place) => (
          <ItemNumber key={place} active index={place} num={numbers[place]} size={size} />
        ))}
      </BallRow>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: MainHorizontal, marginBottom: 12, padding: 15, borderRadius: 10 },
  title: {
    marginBottom: 10,
    fontFamily: fontFamily.primary.bold,
    fontSize: 13,
    lineHeight: 18,
    textTransform: 'uppercase',
    color: Colors.white,
  },
});
