import { StyleSheet } from 'react-native';
import { GlobalStyle } from '../../../theme';
import { ParsedText, type ParseRule } from '../../display/parsedText';

/** An error line with fragments that can be pressed. */
export function InputErrorCustom({ error, parse }: { error: string; parse?: ParseRule[] }) {
  return (
    <ParsedText parse={parse} style={styles.text}>
      {error}
    </ParsedText>
  );
}

const styles = StyleSheet.create({ text: { ...GlobalStyle.common.textError, textAlign: 'left', flex: 1 } });
