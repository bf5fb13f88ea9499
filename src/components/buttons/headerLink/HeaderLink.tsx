import { Pressable } from 'react-native';
import { GlobalStyle } from '../../../theme';
import { Text } from '../../display/text';

/** A word at the right of a dark header, such as the way to the history. */
export const HeaderLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="button" hitSlop={14} onPress={onPress} style={({ pressed }) => pressed && { opacity: 0.6 }}>
    <Text value={text} maxFontSizeMultiplier={1.5} style={GlobalStyle.common.headerRightButtonText} />
  </Pressable>
);
