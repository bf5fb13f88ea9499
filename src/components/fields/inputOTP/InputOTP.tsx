import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Keyboard,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { t } from '../../../i18n';
import { clipboard } from '../../../platform/clipboard';
import { Colors, fontFamily, fontSize, MainVertical } from '../../../theme';
import { ownFocus } from '../../display/motion';
import { Text } from '../../display/text';
import { type Boxes, codeOf, deleteBefore, empty, length, typeInto } from './code';

export interface InputOTPHandle {
  /** Empties the boxes. The code that was reported last isn't reported again. */
  reset(): void;
}

interface InputOTPProps {
  /** Called once with each new complete code. */
  getOtp: (code: string) => void;
  /** Nothing can be typed or pasted, as while a code is being checked. */
  disabled?: boolean;
  hidePasteCode?: boolean;
  noSpacingCenter?: boolean;
  otpContainer?: StyleProp<ViewStyle>;
  inputWrapperStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  inputControlStyle?: StyleProp<TextStyle>;
  ref?: Ref<InputOTPHandle>;
}

const isIos = Platform.OS === 'ios';

/** Six boxes for a code. */
export function InputOTP(props: InputOTPProps) {
  const { getOtp, disabled = false, hidePasteCode = false, noSpacingCenter = false, ref } = props;
  const [boxes, setBoxes] = useState<Boxes>(empty);
  const [focused, setFocused] = useState(-1);
  const fields = useRef<(TextInput | null)[]>([]);
  const reported = useRef('');
  const isOff = useRef(disabled);
  useImperativeHandle(ref, () => ({ reset: () => setBoxes(empty) }));

  const isEmpty = codeOf(boxes) === '';
  useEffect(() => {
    isOff.current = disabled;
    if (disabled || !isEmpty) return;
    // At first the screen is still moving in; later it is the next try.
    const timer = setTimeout(() => fields.current[0]?.focus(), 500);
    return () => clearTimeout(timer);
  }, [disabled, isEmpty]);

  const take = (next: Boxes, focus: number) => {
    setBoxes(next);
    const code = codeOf(next);
    if (code.length < length) {
      fields.current[focus]?.focus();
      return;
    }
    for (const field of fields.current) field?.blur();
    Keyboard.dismiss();
    if (code.length !== length || code === reported.current) return;
    reported.current = code;
    getOtp(code);
  };
  const paste = async () => {
    if (isOff.current) return;
    const text = await clipboard.getText().catch(() => '');
    // A check may have begun meanwhile.
    if (isOff.current || !text) return;
    const next = [...text, ...empty].slice(0, length);
    // A longer text is shown but isn't a code.
    if (text.length > length) setBoxes(next);
    else take(next, text.length);
  };

  return (
    <View style={[styles.frame, props.otpContainer]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        disabled={disabled}
        onPress={() => fields.current[Math.min(boxes.filter(Boolean).length, length - 1)]?.focus()}
        style={[styles.row, props.inputWrapperStyle]}
      >
        {boxes.map((box, at) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: the boxes never move
            key={at}
            pointerEvents="none"
            style={[
              styles.box,
              at === length / 2 && !noSpacingCenter && styles.apart,
              props.inputContainerStyle,
              at === focused && styles.focused,
            ]}
          >
            <TextInput
              ref={(field) => {
                fields.current[at] = field;
              }}
              testID={`passcode_${at}`}
              aria-label={t('common.code_digit', { digit: at + 1, count: length })}
              value={box}
              editable={!disabled}
              keyboardType="number-pad"
              inputMode="numeric"
              autoComplete={at === 0 ? 'one-time-code' : 'off'}
              textContentType={at === 0 ? 'oneTimeCode' : 'none'}
              caretHidden={Boolean(box)}
              selectionColor={Colors.blueRibbon}
              allowFontScaling={false}
              onFocus={() => setFocused(at)}
              onBlur={() => setFocused(-1)}
              onChangeText={(text) => {
                const change = typeInto(boxes, at, text);
                take(change.boxes, change.focus);
              }}
              onKeyPress={({ nativeEvent }) => {
                if (nativeEvent.key !== 'Backspace' || box || at === 0) return;
                const change = deleteBefore(boxes, at);
                take(change.boxes, change.focus);
              }}
              style={[styles.digit, props.inputControlStyle]}
            />
          </View>
        ))}
      </Pressable>
      {!hidePasteCode && (
        <Pressable
          role="button"
          testID="btnPaste2FA"
          aria-label={t('common.paste_code')}
          disabled={disabled}
          hitSlop={6}
          onPress={() => void paste()}
          style={({ pressed }) => [styles.paste, (pressed || disabled) && styles.dimmed]}
        >
          <View style={styles.pointer} />
          <Text value="common.paste_code" style={styles.pasteText} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { paddingVertical: MainVertical },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    paddingHorizontal: '5.7%',
  },
  box: {
    width: '12.4%',
    borderBottomColor: Colors.alabaster,
    borderBottomWidth: isIos ? 2 : 1,
    paddingBottom: isIos ? 10 : 0,
  },
  focused: { borderColor: Colors.blueRibbon, borderBottomColor: Colors.blueRibbon },
  apart: { marginLeft: '6.4%' },
  digit: {
    width: '100%',
    minHeight: 44,
    padding: 0,
    color: Colors.white,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: isIos ? fontSize.larger22 : fontSize.larger,
    textAlign: 'center',
    ...ownFocus,
  },
  paste: {
    alignSelf: 'center',
    marginTop: 20,
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderRadius: 6,
    backgroundColor: Colors.white,
  },
  dimmed: { opacity: 0.5 },
  pointer: {
    position: 'absolute',
    top: -5,
    alignSelf: 'center',
    width: 10,
    height: 10,
    backgroundColor: Colors.white,
    transform: [{ rotate: '45deg' }],
  },
  pasteText: { fontFamily: fontFamily.primary.medium, fontSize: 13 },
});
