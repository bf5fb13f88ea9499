import DateTimePicker from '@react-native-community/datetimepicker';
import { Platform, Pressable, StyleSheet } from 'react-native';
import type { DayInputProps, DayPickerProps } from './types';

/** "sheet" is a view that somebody has to frame, "dialog" brings its own frame, "input" needs no picker at all. */
export const pickerKind: 'sheet' | 'dialog' | 'input' = Platform.OS === 'ios' ? 'sheet' : 'dialog';

const dateOf = (day: string | undefined) => (day ? new Date(`${day}T00:00:00Z`) : undefined);

/** The system's picker. It works in UTC, so that the day that is turned to is the day that comes out. */
export function DayPicker({ opensAt, earliest, latest, onPick, onClose }: DayPickerProps) {
  return (
    <DateTimePicker
      mode="date"
      display={pickerKind === 'sheet' ? 'spinner' : 'default'}
      themeVariant="light"
      value={dateOf(opensAt) ?? new Date()}
      minimumDate={dateOf(earliest)}
      maximumDate={dateOf(latest)}
      timeZoneName="UTC"
      onValueChange={(_event, date) => {
        if (pickerKind === 'dialog') onClose();
        onPick(date.toISOString().slice(0, 10));
      }}
      onDismiss={onClose}
    />
  );
}

/** Lies over the field and opens the picker. */
export function DayInput({ label, disabled, onOpen }: DayInputProps) {
  return (
    <Pressable role="button" aria-label={label} disabled={disabled} onPress={onOpen} style={StyleSheet.absoluteFill} />
  );
}
