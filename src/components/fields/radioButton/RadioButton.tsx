import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Images } from '../../../assets/images';
import { tText } from '../../../i18n';
import type { FieldInput } from '../../../store';
import { Colors } from '../../../theme';
import { Text } from '../../display/text';
import { Tooltips } from '../../sheets/tooltips';
import { fieldValue } from '../mTextField';

interface RadioButtonProps<Id> extends Omit<PressableProps, 'id' | 'onPress' | 'style' | 'children'> {
  /** The value that this choice stands for. */
  id?: Id;
  input?: Partial<FieldInput<Id | undefined>>;
  value?: Id;
  onPress?: (id: Id | undefined) => void;
  /** A text key, or the text itself. */
  label?: string;
  /** Explains the label. */
  tooltipDesc?: string;
  /** Shown while this is the choice. */
  desc?: string;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  radioContainerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<TextStyle>;
  labelViewStyle?: StyleProp<ViewStyle>;
}

/** One choice of a group. */
export function RadioButton<Id>(props: RadioButtonProps<Id>) {
  const { id, input, value: _value, onPress, label, tooltipDesc, desc, disabled = false, ...rest } = props;
  const { containerStyle, radioContainerStyle, textContainerStyle, labelViewStyle, ...pressable } = rest;
  const isSelected = fieldValue(props) === id;
  const choose = () => {
    if (!disabled) (input?.onChange ?? onPress)?.(id);
  };
  const choice = (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={tText(label)}
      {...pressable}
      disabled={disabled}
      onPress={choose}
      style={({ pressed }) => [
        styles.row,
        tooltipDesc ? styles.explained : containerStyle,
        pressed && styles.pressed,
        disabled && styles.disabled,
      ]}
    >
      <View style={[styles.circle, isSelected && styles.selected, radioContainerStyle]} />
      <View style={[styles.texts, labelViewStyle]}>
        <Text value={label} style={[styles.label, textContainerStyle]} />
        {isSelected && Boolean(desc) && <Text value={desc} style={styles.desc} />}
      </View>
    </Pressable>
  );
  if (!tooltipDesc) return choice;
  // The label chooses, like every other; the question mark is a button of its own, and none can stand in another.
  return (
    <View style={[styles.row, containerStyle]}>
      {choice}
      <Tooltips
        label={label}
        des={tooltipDesc}
        iconCustom={<Images.icQuestion width={12} height={12} fill={Colors.gray87} />}
        btnStyle={styles.explain}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  pressed: { opacity: 0.6 },
  disabled: { opacity: 0.5 },
  circle: { width: 16, height: 16, borderRadius: 8, borderWidth: 1, borderColor: Colors.gray87 },
  selected: { borderWidth: 2, backgroundColor: Colors.secondary },
  texts: { flexShrink: 1 },
  explained: { flexShrink: 1 },
  explain: { padding: 5 },
  label: { fontSize: 14, lineHeight: 20, color: Colors.mineShaft4, marginLeft: 10 },
  desc: { fontSize: 12, lineHeight: 17, color: '#767676', marginLeft: 10 },
});
