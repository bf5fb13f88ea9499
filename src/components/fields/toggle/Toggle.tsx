import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Switch, type TextStyle, View, type ViewStyle } from 'react-native';
import { type TextValues, tText } from '../../../i18n';
import type { FieldInput } from '../../../store';
import { Colors } from '../../../theme';
import { Text } from '../../display/text';
import { Tooltips } from '../../sheets/tooltips';
import { fieldValue } from '../mTextField';

interface ToggleProps {
  input?: Partial<FieldInput<boolean>>;
  value?: boolean;
  /** It can give a promise: once that has ended, the switch shows its value again, whatever became of the change. */
  onValueChange?: (isOn: boolean) => unknown;
  /** A text key, a text, or an element. */
  label?: ReactNode;
  labelValues?: TextValues;
  /** Names the switch where its label is an element, or stands elsewhere; a text key, or a text. */
  name?: string;
  /** Explains the label. */
  des?: string;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  testID?: string;
}

/** A switch with its label. It moves at once; a caller that refuses sets the value back. */
export function Toggle(props: ToggleProps) {
  const { input, onValueChange, label, name, labelValues, des, labelStyle, style, disabled, testID } = props;
  const given = fieldValue<boolean>(props) || false;
  const [last, setLast] = useState<boolean | undefined>(given);
  const [isOn, setOn] = useState(given);
  if (given !== last) {
    setLast(given);
    setOn(given);
  }
  const flip = (next: boolean) => {
    setOn(next);
    if (input?.onChange) return void input.onChange(next);
    const change = onValueChange?.(next);
    if (change instanceof Promise) void change.finally(() => setLast(undefined));
  };
  const isText = typeof label === 'string';
  return (
    <View style={[styles.row, style]}>
      {des && isText ? (
        <Tooltips label={label} labelStyle={[styles.label, labelStyle]} des={des} />
      ) : isText ? (
        <Pressable
          accessible={false}
          tabIndex={-1}
          disabled={disabled}
          onPress={() => flip(!isOn)}
          style={styles.pressable}
        >
          <Text value={label} i18nParams={labelValues} style={[styles.label, labelStyle]} />
        </Pressable>
      ) : (
        label
      )}
      <Switch
        accessibilityLabel={isText ? tText(label, labelValues) : name && tText(name)}
        testID={testID}
        disabled={disabled}
        value={isOn}
        onValueChange={flip}
        trackColor={{ true: Colors.havelockBlue1, false: Colors.gray }}
        thumbColor={Colors.white}
        {...browserLook}
        style={styles.switch}
      />
    </View>
  );
}

/** Browsers have a colour of their own for a switch that is on. */
const browserLook = { activeThumbColor: Colors.white };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  pressable: { flexShrink: 1, minHeight: 44, justifyContent: 'center' },
  label: { flexShrink: 1, marginRight: 10 },
  switch: { transform: [{ scaleX: 0.8 }, { scaleY: 0.8 }] },
});
