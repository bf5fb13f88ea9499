import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { OnPicture } from '../../../features';
import { Colors, fontFamily, useDimensions } from '../../../theme';
import { Utils } from '../../../utils';

/** "3 Tickets": the values of its text. */
export const countValues = (count: number, more = '') => ({
  num: Utils.formatMoneyByLocale(count),
  s: `${count > 1 ? 's' : ''}${more}`,
});

/** The words have room on it, however large the letters are. */
const least = 130;

/** A number of tickets, on one. */
export function TicketCount({ count, style }: { count: number; style?: StyleProp<ViewStyle> }) {
  const width = Math.max((useDimensions().width - 40) / 2, least);
  return (
    <OnPicture source={Images.lottery.bgTicket} style={[styles.ticket, { width, minHeight: (width * 17) / 82 }, style]}>
      <Text value="lottery.lending_form.num_ticket" i18nParams={countValues(count)} style={styles.text} />
    </OnPicture>
  );
}

const styles = StyleSheet.create({
  ticket: { alignItems: 'center', justifyContent: 'center' },
  text: { fontFamily: fontFamily.primary.bold, fontSize: 14, textTransform: 'uppercase', color: Colors.white },
});
