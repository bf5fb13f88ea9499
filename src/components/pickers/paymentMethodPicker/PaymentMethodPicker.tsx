import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { tText } from '../../../i18n';
import type { FieldInput } from '../../../store';
import { Colors, fontFamily } from '../../../theme';
import { Text } from '../../display/text';
import { fieldValue } from '../../fields/mTextField';
import { type DrawnOptions, PickerModal } from '../pickerModal';
import type { PickerOption } from '../select';
import { fieldOf } from '../select/options';

interface PaymentMethodPickerProps extends DrawnOptions {
  input?: Partial<FieldInput<PickerOption>>;
  value?: PickerOption;
  onChange?(option: PickerOption): void;
  label?: string;
  /** The label's style. */
  pickerTitle?: StyleProp<TextStyle>;
  /** Heads the list; the label by itself. */
  title?: string;
  disabled?: boolean;
}

/** A field whose value is a drawn option, such as a way to pay. */
export function PaymentMethodPicker(props: PaymentMethodPickerProps) {
  const { input, onChange, label, pickerTitle, title = label, disabled = false, ...options } = props;
  const [isOpen, setOpen] = useState(false);
  const value = fieldValue<PickerOption>(props) || undefined;
  const notes = [fieldOf(value, 'desc1'), fieldOf(value, 'desc2')];
  const drawn = value && (props.getLabelOption ? props.getLabelOption(value) : (fieldOf(value, 'label') as ReactNode));
  return (
    <>
      <Pressable
        role="button"
        aria-label={tText(label)}
        disabled={disabled}
        onPress={() => setOpen(true)}
        style={({ pressed }) => [styles.field, pressed && styles.pressed]}
      >
        <Text value={label} style={pickerTitle} />
        {typeof drawn === 'string' ? <Text originalValue={drawn} style={styles.value} /> : <View>{drawn}</View>}
        {typeof notes[0] === 'string' && <Text value={notes[0]} style={styles.first} />}
        {typeof notes[1] === 'string' && <Text value={notes[1]} style={styles.second} />}
      </Pressable>
      <PickerModal
        {...options}
        visible={isOpen}
        title={title}
        selectedItem={value}
        onCancel={() => setOpen(false)}
        onSelect={(option) => {
          (input?.onChange ?? onChange)?.(option);
          setOpen(false);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  field: { minHeight: 44 },
  pressed: { opacity: 0.6 },
  value: { fontFamily: fontFamily.primary.semiBold, fontSize: 16, marginTop: 5 },
  first: { fontSize: 14, color: Colors.boulder, marginTop: 5 },
  second: { fontFamily: fontFamily.primary.italic, fontSize: 12, color: Colors.boulder, marginTop: 3 },
});
