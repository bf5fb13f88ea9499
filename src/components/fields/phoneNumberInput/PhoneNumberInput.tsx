import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { tText } from '../../../i18n';
import type { PhoneCountry } from '../../../tables';
import { Colors, fontFamily, useNarrow } from '../../../theme';
import { ownFocus } from '../../display/motion';
import { Text } from '../../display/text';
import { PhoneCodePicker } from './PhoneCodePicker';

interface PhoneNumberInputProps {
  phoneCode?: PhoneCountry;
  /** Without it the country stands fast. */
  onChangePhoneCode?: (country: PhoneCountry) => void;
  phoneNumber: string;
  onChangePhoneNumber: (text: string) => void;
  /** Names the field: a text key, or the text itself. */
  label: string;
  /** Stands inside the field while it is empty, and not above it. */
  isLabelInside?: boolean;
  /** The number holds its country already. */
  isWhole?: boolean;
  readOnly?: boolean;
  autoFocus?: boolean;
  renderRightAccessory?: () => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The country and the number of a phone, in one field. */
export function PhoneNumberInput(props: PhoneNumberInputProps) {
  const { phoneCode, onChangePhoneCode, phoneNumber, onChangePhoneNumber, label, isLabelInside = false } = props;
  const { isWhole = false, readOnly = false, autoFocus, renderRightAccessory, containerStyle } = props;
  const [isFocused, setFocused] = useState(false);
  const isNarrow = useNarrow();
  return (
    <View style={containerStyle}>
      {!isLabelInside && <Text value={label} style={styles.label} />}
      <View style={[styles.row, isNarrow && styles.wrapped, isFocused && !readOnly && styles.focused]}>
        {!isWhole && (
          <>
            <PhoneCodePicker phoneCode={phoneCode} onChangePhoneCode={onChangePhoneCode} />
            <View style={styles.divider} />
          </>
        )}
        <TextInput
          aria-label={tText(label)}
          placeholder={isLabelInside ? tText(label) : undefined}
          placeholderTextColor={Colors.fuscousGray}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          value={phoneNumber}
          onChangeText={onChangePhoneNumber}
          readOnly={readOnly}
          autoFocus={autoFocus}
          keyboardType="number-pad"
          autoCapitalize="none"
          autoComplete="tel-national"
          style={[styles.number, isNarrow && styles.alone, readOnly && styles.locked]}
        />
        {renderRightAccessory?.()}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 6, fontSize: 13, lineHeight: 18, color: Colors.doveGray2 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    borderWidth: 1,
    borderColor: '#868D9C',
    borderRadius: 12,
    backgroundColor: '#F7F8FB',
  },
  focused: { borderColor: Colors.mariner },
  divider: { width: 1, height: 28, backgroundColor: Colors.silver },
  number: {
    ...ownFocus,
    flex: 1,
    minWidth: 0,
    height: 58,
    paddingLeft: 10,
    paddingRight: 4,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 16,
    color: Colors.mineShaft4,
  },
  /** With large letters the number has a line of its own. */
  wrapped: { flexWrap: 'wrap' },
  alone: { flexBasis: '100%', paddingLeft: 8, paddingRight: 8 },
  locked: { color: Colors.doveGray2 },
});
