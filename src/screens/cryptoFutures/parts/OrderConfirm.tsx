/*
 * Lays out a confirmation sheet from top to bottom: heading, coin with its direction, a wrapping
 * row of figures, optional extra content, the button and a closing note. It keeps no state and
 * works nothing out. The caller hands in text keys, ready-made figures and the handler, as
 * AlertCancel does for closing a position.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CryptoFutureOrder, CryptoFutureSetting } from '../../../api';
import { FilledButton, Text } from '../../../components';
import type { TextKey, TextValues } from '../../../i18n';
import type { OrderType } from '../../../tables';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { DirectionBadge } from './DirectionBadge';
import { IconItem } from './IconItem';

interface OrderConfirmProps {
  title: TextKey;
  /**
   * A market's setting before a position exists, or the order once it does; it is handed on to
   * IconItem untouched.
   */
  coin: CryptoFutureSetting | CryptoFutureOrder;
  type: OrderType;
  /** Figures, side by side. */
  figures: ReactNode;
  /** What else there is to know. */
  children?: ReactNode;
  note: TextKey;
  /**
   * Fills the placeholders of the note's translation; AlertCancel passes the asset under the name
   * crypto.
   */
  noteValues?: TextValues;
  /**
   * The press goes straight to the caller. Closing the sheet is left to the caller too.
   */
  onConfirm: () => void;
}

/** What a sheet shows before a position is opened or closed. */
export const OrderConfirm = (props: OrderConfirmProps) => (
  <View style={styles.content}>
    <Text role="heading" value={props.title} style={styles.title} />
    <View style={styles.coin}>
      <IconItem coin={props.coin} hidePrice />
      <DirectionBadge type={props.type} style={styles.badge} />
    </View>
    <View style={styles.figures}>{props.figures}</View>
    {props.children}
    <FilledButton title="common.button.confirm" onPress={props.onConfirm} style={styles.button} />
    <Text value={props.note} i18nParams={props.noteValues} style={styles.note} />
  </View>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: MainHorizontal, paddingTop: 6 },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 24, color: Colors.black },
  coin: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10, marginTop: 14 },
  badge: { alignSelf: 'center' },
  figures: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 18, marginBottom: 4 },
  button: { marginTop: 22 },
  note: { marginTop: 12, marginBottom: 8, textAlign: 'center', fontSize: 12, lineHeight: 17, color: Colors.doveGray2 },
});
