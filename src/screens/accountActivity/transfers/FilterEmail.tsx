import { useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { ownFocus } from '../../../components/display/motion';
import { type TextKey, t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { FilterSection } from '../parts/FilterSection';

interface FilterEmailProps {
  value: string;
  onChange: (email: string) => void;
  error?: TextKey;
}

/** The address of the other person. */
export function FilterEmail({ value, onChange, error }: FilterEmailProps) {
  const [isFocused, setFocused] = useState(false);
  return (
    <FilterSection label="account_activity_overview.email">
      <View style={[styles.box, isFocused && styles.focused, error && styles.wrong]}>
        <TextInput
          aria-label={[t('account_activity_overview.email'), error && t(error)].filter(Boolean).join(', ')}
          value={value}
          onChangeText={onChange}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          placeholder={t('account_activity_overview.email_placeholder')}
          placeholderTextColor={Colors.slateGray}
          inputMode="email"
          autoCapitalize="none"
          autoCorrect={false}
          caretHidden
          style={styles.input}
        />
        {isFocused && value !== '' && (
          <Pressable
            role="button"
            aria-label={t('common.clear')}
            hitSlop={14}
            // The field keeps the focus, and with it this button stays.
            onPressIn={() => onChange('')}
            style={styles.clear}
          >
            <Images.icClose width={12} height={12} fill={Colors.slateGray} />
          </Pressable>
        )}
      </View>
      {error && <Text value={error} role="alert" style={styles.error} />}
    </FilterSection>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    borderWidth: 1,
    borderColor: Colors.silver3,
    borderRadius: 8,
  },
  focused: { borderColor: Colors.mariner },
  wrong: { borderColor: Colors.persianRed },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingHorizontal: 14,
    fontFamily: fontFamily.primary.medium,
    fontSize: 14,
    color: Colors.black,
    ...ownFocus,
  },
  clear: { padding: 14 },
  error: { marginTop: 6, fontSize: 12, color: Colors.persianRed },
});
