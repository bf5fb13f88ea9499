import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text, Tooltips } from '../../../components';
import { Colors, fontFamily } from '../../../theme';

interface LotteryWrapInfoProps {
  /** Text keys. */
  title: string;
  desc?: string;
  /** Explains the title in a sheet. */
  note?: string;
  titleStyle?: StyleProp<TextStyle>;
  descStyle?: StyleProp<TextStyle>;
}

/** A browser takes a heading without a level for the page's own. */
const second = { 'aria-level': 2 };

/** The heading of a card. */
export const LotteryWrapInfo = ({ title, desc, note, titleStyle, descStyle }: LotteryWrapInfoProps) => (
  <View style={styles.box}>
    {note ? (
      <View role="heading" {...second}>
        <Tooltips label={title} labelStyle={[styles.title, titleStyle]} des={note} />
      </View>
    ) : (
      <Text role="heading" value={title} style={[styles.title, titleStyle]} />
    )}
    {desc && <Text value={desc} style={[styles.desc, descStyle]} />}
  </View>
);

const styles = StyleSheet.create({
  box: { paddingHorizontal: 15, paddingVertical: 15 },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 17, lineHeight: 23, color: Colors.primary },
  desc: { marginTop: 4, fontSize: 13, lineHeight: 19, color: Colors.doveGray2 },
});
