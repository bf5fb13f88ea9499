import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text, Tooltips } from '../../../components';
import { formatDrawDay } from '../../../features';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';

const amber = '#F7B500';

/** "Mon, Jan 04 2027": the first draw of new tickets is told alike before and after they are bought. */
export const firstDrawOf = (date?: string) => formatDrawDay(date, 'ddd, MMM DD YYYY');

interface DrawDateProps {
  /** The first draw, as the platform wrote it. Nothing is said of a day that nobody knows. */
  date?: string;
  /** The day alone, with nothing around it. */
  isBare?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** From which draw on tickets are valid. */
export function DrawDate({ date, isBare = false, containerStyle }: DrawDateProps) {
  const day = firstDrawOf(date);
  if (!day) return null;
  return (
    <View style={[styles.box, containerStyle]}>
      {!isBare && <Text value="lottery.ticket.pick.desc_time" style={styles.text} />}
      <Tooltips
        label={isBare ? day : `${day} ${t('lottery.time_draw')}`}
        labelStyle={styles.date}
        iconColor={amber}
        des="lottery.ticket.manual.des_note"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', marginTop: 14 },
  text: { fontSize: 13, lineHeight: 19, textAlign: 'center', color: Colors.white },
  date: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 22, textAlign: 'center', color: amber },
});
