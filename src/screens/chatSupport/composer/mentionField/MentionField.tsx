import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { ownFocus, Text } from '../../../../components';
import { Colors } from '../../../../theme';
import { keyed } from '../markup';
import type { MentionFieldProps } from './types';

/**
 * A text field that grows with its text, and shows who is named in it. A browser's field has one colour: the text that is
 * seen lies below, in the same letters, and gives the field its height.
 */
export const MentionField = ({ pieces, maxHeight, textStyle, mentionStyle, ...rest }: MentionFieldProps) => (
  <ScrollView keyboardShouldPersistTaps="always" style={{ maxHeight }}>
    <View>
      <Text aria-hidden style={[textStyle, styles.text]}>
        {keyed(pieces).map(({ key, text, id }) => (
          <Text key={key} style={[textStyle, id !== undefined && mentionStyle]}>
            {text}
          </Text>
        ))}
        {/* A last empty line has its height, too, and so has what stands in an empty field. */}
        {pieces.length === 0 && <Text style={[textStyle, styles.unseen]}>{rest.placeholder}</Text>}
        {'\u200B'}
      </Text>
      <TextInput
        {...rest}
        value={pieces.map(({ text }) => text).join('')}
        style={[textStyle, styles.text, styles.field, ownFocus]}
      />
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  unseen: { color: 'transparent' },
  text: { paddingHorizontal: 14, paddingVertical: 9 },
  field: {
    position: 'absolute',
    inset: 0,
    height: '100%',
    color: 'transparent',
    caretColor: Colors.white,
    overflow: 'hidden',
  } as object,
});
