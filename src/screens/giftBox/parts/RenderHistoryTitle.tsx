import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { GIFT_TYPE, type GiftHistoryItem } from '../../../api';
import { Text } from '../../../components';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';
import { titleOf } from './prizes';

/** What was won, in one line. */
export function RenderHistoryTitle({ item, style }: { item: GiftHistoryItem; style?: StyleProp<TextStyle> }) {
  const { amount, color, label } = titleOf(item);
  return (
    <Text style={[styles.line, style]}>
      <Text originalValue={`${amount} `} style={[styles.amount, { color }]} />
      <Text value={label} style={styles.label} />
      {item.Type === GIFT_TYPE.LOTTERY && (
        <>
          {' '}
          <Text value="gift_box.history.for_lottery" onPress={() => navigate(Route.LOTTERY)} style={styles.link} />
        </>
      )}
    </Text>
  );
}

const { bold, semiBold, italic } = fontFamily.primary;

const styles = StyleSheet.create({
  line: { lineHeight: 22 },
  amount: { fontFamily: bold, fontSize: 15, lineHeight: 22 },
  label: { fontFamily: semiBold, fontSize: 13, lineHeight: 22 },
  link: { fontFamily: italic, fontSize: 13, lineHeight: 22, color: Colors.mariner, textDecorationLine: 'underline' },
});
