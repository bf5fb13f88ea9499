import { StyleSheet, TextInput } from 'react-native';
import { Text } from '../../../../components';
import { keyed } from '../markup';
import type { MentionFieldProps } from './types';

/** A text field that grows with its text, and shows who is named in it. */
export const MentionField = ({ pieces, maxHeight, textStyle, mentionStyle, ...rest }: MentionFieldProps) => (
  <TextInput {...rest} style={[styles.field, { maxHeight }, textStyle]}>
    {/* There even when it is empty: the phone clears the field by it. */}
    <Text style={textStyle}>
      {keyed(pieces).map(({ key, text, id }) => (
        <Text key={key} style={[textStyle, id !== undefined && mentionStyle]}>
          {text}
        </Text>
      ))}
    </Text>
  </TextInput>
);

const styles = StyleSheet.create({ field: { paddingHorizontal: 14, paddingTop: 9, paddingBottom: 9 } });
