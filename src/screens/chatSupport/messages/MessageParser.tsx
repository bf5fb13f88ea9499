import type { StyleProp, TextStyle } from 'react-native';
import { mentionsIn } from '../../../api';
import { ParsedText, Text } from '../../../components';
import type { ParseRule } from '../../../components/display/parsedText';
import { openLink } from '../../../platform/openLink';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { openDirect, openWebAddress } from './links';

interface MessageParserProps {
  /** A text, or the text of a mention array. */
  message?: string;
  userID?: number | string;
  /** The reader answers for support: they can open the conversation of whoever is named. */
  fromAdmin?: boolean;
  /** Nothing in the text can be pressed. */
  disabled?: boolean;
  containerStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

const link = { color: '#4C93FF', textDecorationLine: 'underline' } as const;
const named = { fontFamily: fontFamily.primary.bold, textDecorationLine: 'underline' } as const;

const rules: ParseRule[] = [
  { type: 'url', style: link, onPress: openWebAddress, note: (address) => Utils.hostNote(address, address) },
  { type: 'email', style: link, onPress: (address) => void openLink(`mailto:${address}`) },
  { type: 'phone', style: link, onPress: (number) => void openLink(`tel:${number.replaceAll(/[^+\d]/g, '')}`) },
];
const still = rules.map(({ onPress: _press, ...rule }) => rule);

/** What somebody has written, with its links and the people it names. */
export function MessageParser({
  message = '',
  userID,
  fromAdmin,
  disabled,
  containerStyle,
  numberOfLines,
}: MessageParserProps) {
  const parse = disabled ? still : rules;
  const pieces = mentionsIn(message);
  if (!pieces) {
    return (
      <ParsedText parse={parse} style={containerStyle} numberOfLines={numberOfLines}>
        {message}
      </ParsedText>
    );
  }
  return (
    <Text style={containerStyle} numberOfLines={numberOfLines}>
      {pieces.map((piece, at) => {
        // Two pieces can say the same: only their places tell them apart.
        const key = `${at}`;
        if (typeof piece === 'string') {
          return (
            <ParsedText key={key} parse={parse} style={containerStyle}>
              {piece}
            </ParsedText>
          );
        }
        const isReader = userID !== undefined && String(piece.id) === String(userID);
        const canOpen = fromAdmin && !disabled && !isReader && piece.id !== undefined;
        return (
          <Text
            key={key}
            style={[containerStyle, named, isReader && { color: Colors.buttercup }]}
            onPress={canOpen ? () => openDirect(piece.id) : undefined}
          >
            {piece.text}
          </Text>
        );
      })}
    </Text>
  );
}
