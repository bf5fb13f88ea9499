/*
 * Draws the centred head of a detail sheet: a label, a value and, if the status has a name, a line
 * with a sign and that name. The status colour decides both the tint and the sign, so no separate
 * state is passed in. StatusLabel draws the name and offers the longer description where there is
 * one.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Clock from 'lucide-react-native/icons/clock-3';
import { StyleSheet, View } from 'react-native';
import { keepsWhole, Text } from '../../../components/display/text';
import { useLayerTitle } from '../../../components/sheets/modalLayer';
import { COLOR_TYPE, type ShownStatus } from '../../../tables';
import { Colors, fontFamily, fontSize, readable } from '../../../theme';
import { StatusLabel } from './StatusLabel';

interface HistoryItemHeaderProps {
  /** A text key, or the text itself. */
  label?: string;
  /** Such as the amount, shown as it is. */
  value?: string | number | null;
  /** Not every state has a name. */
  statusItem?: ShownStatus;
}

/** The head of a detail sheet: what, how much, and how far it has come. */
export function HistoryItemHeader({ label, value, statusItem = {} }: HistoryItemHeaderProps) {
  // A missing statusItem becomes an empty object and a missing colour this grey, so the
  // comparisons below work without a status.
  const { color = Colors.manatee1 } = statusItem;
  const isMoving = color === COLOR_TYPE.IN_PROGRESS || color === COLOR_TYPE.PROCESSING;
  // The check mark is what remains: a colour that is neither one of the two moving ones nor the
  // failed one gets it, so a new kind of status needs its own case here.
  const Sign = isMoving ? Clock : color === COLOR_TYPE.FAILED ? CircleAlert : CircleCheck;
  return (
    <View id={useLayerTitle()} style={styles.column}>
      <Text value={label} style={styles.label} />
      <Text originalValue={value} {...keepsWhole(value)} style={styles.value} />
      {statusItem.label && (
        <View style={styles.status}>
          <Sign size={15} color={readable(color)} strokeWidth={2.25} />
          <StatusLabel item={statusItem} style={styles.statusText} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  label: { fontSize: 14, color: Colors.fuscousGray },
  value: { fontFamily: fontFamily.primary.bold, fontSize: fontSize.large, lineHeight: 24, textAlign: 'center' },
  status: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 24 },
  statusText: { fontFamily: fontFamily.primary.semiBold, fontSize: 14 },
});
