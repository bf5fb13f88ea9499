import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';

interface HomeAccountItemBadgeNewProps {
  /** A text key, or the text itself. */
  title?: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** A small label on a corner. */
export const HomeAccountItemBadgeNew = ({ title = 'lending.new', style, titleStyle }: HomeAccountItemBadgeNewProps) => (
  <View style={[styles.label, style]}>
    <Text value={title} allowFontScaling={false} style={[styles.text, titleStyle]} />
  </View>
);

const styles = StyleSheet.create({
  label: { paddingVertical: 2, paddingHorizontal: 6, borderRadius: 8, backgroundColor: Colors.persianRed },
  text: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 10,
    lineHeight: 12,
    letterSpacing: 0.3,
    textTransform: 'uppercase',
    color: Colors.white,
  },
});
