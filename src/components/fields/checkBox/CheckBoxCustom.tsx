/*
 * Draws a box and its label as one row to press, with the error below. It keeps no state of its
 * own: what is ticked comes from the props, a press reports the opposite, and the mark changes
 * only when the host hands the new value back. A form's `input` or a plain `onChange` can take the
 * report.
 */
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { tText } from '../../../i18n';
import type { FieldInput, FieldMeta } from '../../../store';
import { Colors } from '../../../theme';
import { Text } from '../../display/text';
import { useErrorPlace } from '../../pages/wrapper/firstError';
import { fieldValue, shownError } from '../mTextField';

interface CheckBoxCustomProps {
  input?: Partial<FieldInput<boolean>>;
  meta?: Partial<FieldMeta>;
  value?: boolean;
  onChange?: (isTicked: boolean) => void;
  /** A text key, or the text itself. */
  label?: string;
  checkboxLabelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  testID?: string;
}

/** A yes that somebody gives by ticking it. */
export function CheckBoxCustom(props: CheckBoxCustomProps) {
  const { input, onChange, label, checkboxLabelStyle, containerStyle, disabled = false, testID } = props;
  // Whatever empty value is held becomes false, so that `aria-checked` and the `!isTicked` of the
  // next press have a plain boolean to go by.
  const isTicked = fieldValue<boolean>(props) || false;
  const error = shownError(props);
  const place = useErrorPlace(Boolean(error));
  const tick = () => {
    if (disabled) return;
    // The form's handler comes first: where `input.onChange` is given, the plain `onChange` is not
    // called.
    (input?.onChange ?? onChange)?.(!isTicked);
    // One press is the whole visit to this field, so the form hears at once that it was left, and
    // only after it has the new value.
    input?.onBlur?.();
  };
  return (
    <View ref={place} style={containerStyle}>
      <Pressable
        role="checkbox"
        aria-checked={isTicked}
        aria-label={label && tText(label)}
        disabled={disabled}
        testID={testID}
        onPress={tick}
        style={({ pressed }) => [styles.row, (pressed || disabled) && styles.dimmed]}
      >
        <View style={[styles.box, isTicked && styles.ticked, Boolean(error) && !isTicked && styles.wrong]}>
          {isTicked && <Images.icCheck width={14} height={14} fill={Colors.white} />}
        </View>
        {Boolean(label) && <Text value={label} style={[styles.label, checkboxLabelStyle]} />}
      </Pressable>
      {error && (
        <Text role="alert" originalValue={typeof error === 'string' ? error : error.text} style={styles.error} />
      )}
    </View>
  );
}

/**
 * The row is at least 44 high though the box measures 20, since the label takes the press too.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', minHeight: 44, paddingVertical: 4 },
  dimmed: { opacity: 0.6 },
  box: {
    width: 20,
    height: 20,
    marginRight: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 5,
    // The lighter grey of the phones' own boxes can hardly be seen on white.
    borderColor: Colors.gray87,
  },
  ticked: { borderColor: Colors.mariner, backgroundColor: Colors.mariner },
  wrong: { borderColor: Colors.persianRed },
  label: { flex: 1, fontSize: 13, lineHeight: 20 },
  error: { marginTop: 10, fontSize: 13, color: Colors.persianRed },
});
