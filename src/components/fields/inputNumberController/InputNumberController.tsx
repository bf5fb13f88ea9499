import { LinearGradient } from 'expo-linear-gradient';
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';

interface InputNumberControllerProps {
  /** The number at the start. */
  value?: number | string | null;
  max?: number;
  onChange?: (value: number) => void;
  /** The number has been deleted. Whoever orders by it takes this as nothing; without it the first number comes back. */
  onEmpty?: () => void;
}

/** A whole number between two buttons that take one off and add one. */
export function InputNumberController(props: InputNumberControllerProps) {
  const { max = Number.POSITIVE_INFINITY, onChange, onEmpty } = props;
  const value = Number(props.value) || 1;
  const [text, setText] = useState(String(value));
  const current = Number(text);

  const change = (next: number) => {
    setText(String(next));
    onChange?.(next);
  };
  const type = (typed: string) => {
    // Some number pads offer signs and commas.
    const digits = typed.replace(/\D/g, '');
    setText(digits);
    if (digits === '') return onEmpty?.();
    onChange?.(Number(digits));
    if (Number(digits) >= max) change(max);
  };

  return (
    <View style={styles.row}>
      <Step label={t('common.less')} disabled={current <= 1} onPress={() => change(current - 1)}>
        <Minus size={20} color={Colors.mineShaft4} />
      </Step>
      <LinearGradient colors={['#0E8BB3', '#68B647']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.box}>
        <TextInput
          aria-label={t('common.amount')}
          value={text}
          onChangeText={type}
          onBlur={() => text === '' && !onEmpty && change(value)}
          keyboardType="number-pad"
          inputMode="numeric"
          maxLength={3}
          maxFontSizeMultiplier={1.5}
          selectionColor={Colors.white}
          contextMenuHidden
          style={styles.input}
        />
      </LinearGradient>
      <Step label={t('common.more')} disabled={current >= max} onPress={() => change(current + 1)}>
        <Plus size={20} color={Colors.mineShaft4} />
      </Step>
    </View>
  );
}

interface StepProps {
  label: string;
  disabled: boolean;
  onPress: () => void;
  children: ReactNode;
}

const Step = ({ label, disabled, onPress, children }: StepProps) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.step, pressed && styles.pressed, disabled && styles.disabled]}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  step: {
    width: 100,
    flexShrink: 1,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '#F3F4F5',
  },
  pressed: { backgroundColor: Colors.mercury },
  disabled: { opacity: 0.4 },
  box: { width: 70, height: 50, borderRadius: 16 },
  input: {
    flex: 1,
    width: '100%',
    padding: 0,
    textAlign: 'center',
    color: Colors.white,
    fontFamily: fontFamily.primary.bold,
    fontSize: 20,
  },
});
