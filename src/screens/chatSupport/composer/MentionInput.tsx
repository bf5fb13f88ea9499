import type { TextInputProps } from 'react-native';
import { Colors, fontFamily } from '../../../theme';
import { edited, piecesOf } from './markup';
import { MentionField } from './mentionField/MentionField';
import type { MentionFieldProps } from './mentionField/types';

interface MentionInputProps
  extends Omit<TextInputProps, 'value' | 'style' | 'children' | 'onChange'>,
    Pick<MentionFieldProps, 'ref' | 'maxHeight'> {
  /** A text in which people are named. */
  value: string;
  onChange: (value: string) => void;
}

/** A text field in which people can be named. */
export const MentionInput = ({ value, onChange, ...rest }: MentionInputProps) => (
  <MentionField
    {...rest}
    pieces={piecesOf(value)}
    textStyle={textStyle}
    mentionStyle={mentionStyle}
    onChangeText={(text) => onChange(edited(value, text))}
  />
);

const textStyle = { fontFamily: fontFamily.primary.regular, fontSize: 15, lineHeight: 18, color: Colors.white };
const mentionStyle = { color: '#6FA8FF' };
