/*
 * Shows two running totals of the chat, its users and its messages. The figures are read from the
 * store, while the request started here has its answer ignored, so new numbers arrive only by way
 * of the store. Each number then counts up in its own tile.
 */
import { Easing, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ChatServices, statisticIn } from '../../../api';
import type { Drawing } from '../../../assets/images';
import { crowd } from '../../../assets/images/art/life';
import { bubble } from '../../../assets/images/art/signs';
import { thing } from '../../../assets/images/ink';
import { Text, useCountUp } from '../../../components';
import type { RootState } from '../../../store';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { useFront } from '../live/useFront';

/**
 * Both drawings are made at module level, so they stay the same component types from render to
 * render.
 */
const People = thing(crowd, 36);
const Messages = thing(bubble('@mint'), 36);
/**
 * Fast at first, then slowing: after half the time it is 1 - 0.5³ = 87.5% of the way. Being a
 * constant, it is the same function on each render.
 */
const easing = Easing.out(Easing.cubic);

/** Runs to a new figure. */
function Figure({ num }: { num: number }) {
  // The counting hook lives in this small component, so its steps redraw one text and not the
  // whole tile.
  return <Text originalValue={Utils.formatMoneyByLocale(useCountUp(num, 0, easing))} style={styles.figure} />;
}

/** `label` is a text key. */
const ItemStatistic = ({ label, num, icon: Icon }: { label: string; num: number; icon: Drawing }) => (
  <View style={styles.tile}>
    <Icon width={36} height={36} />
    <Figure num={num} />
    <Text value={label} style={styles.label} />
  </View>
);

/** How many people talk here, and how much. */
export function ChatSupportStatistic() {
  // Totals that are missing count as 0, so the tiles keep their place before the first answer.
  const { total_user = 0, total_message = 0 } = statisticIn(
    useSelector(({ chatSupport }: RootState) => chatSupport.chatSupportStatistic),
  );
  // A failed request is swallowed: it leaves no unhandled rejection, and the tiles go on showing
  // what the store holds. The second callback has nothing to undo.
  useFront(
    () => void ChatServices.getStatistic().catch(() => undefined),
    () => undefined,
  );
  return (
    <View style={styles.row}>
      <ItemStatistic label="chat_support.statistic.total_users" num={total_user} icon={People} />
      <ItemStatistic label="chat_support.statistic.total_messages" num={total_message} icon={Messages} />
    </View>
  );
}

/**
 * Both tiles have `flex: 1`, so they share the row equally, however long their figures are.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginBottom: 15 },
  tile: { flex: 1, padding: 14, borderRadius: 12, backgroundColor: '#1C1D21' },
  figure: { marginTop: 10, fontFamily: fontFamily.primary.bold, fontSize: 22, color: Colors.white },
  label: { marginTop: 2, fontSize: 12, lineHeight: 16, color: '#A3A7B5' },
});
