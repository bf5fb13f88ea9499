import type { Ref } from 'react';
import type { StyleProp, TextInput, TextInputProps, TextStyle } from 'react-native';
import type { Piece } from '../markup';

export interface MentionFieldProps extends Omit<TextInputProps, 'value' | 'style' | 'children'> {
  pieces: Piece[];
  /** The most that it grows to. */
  maxHeight: number;
  textStyle: StyleProp<TextStyle>;
  /** Of the people who are named. */
  mentionStyle: StyleProp<TextStyle>;
  ref?: Ref<TextInput>;
}
