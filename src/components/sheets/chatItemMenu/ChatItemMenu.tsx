import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { fontFamily } from '../../../theme';
import { Text } from '../../display/text';

interface ChatItemMenuProps {
  icon?: ReactNode;
  /** A text key. */
  title: string;
  onPress: () => void;
  titleStyle?: StyleProp<TextStyle>;
  itemStyle?: StyleProp<ViewStyle>;
}

/** One thing that can be done with a message or a post, in the dark sheet that a long press opens. */
export const ChatItemMenu = ({ icon, title, onPress, titleStyle, itemStyle }: ChatItemMenuProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, itemStyle, pressed && styles.pressed]}
  >
    {icon}
    <Text value={title} style={[styles.title, titleStyle]} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 15, paddingHorizontal: 20 },
  pressed: { opacity: 0.9 },
  title: { flexShrink: 1, marginLeft: 10, fontFamily: fontFamily.primary.medium, fontSize: 15, color: '#D2D2D2' },
});
