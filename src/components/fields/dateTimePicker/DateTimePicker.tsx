/*
 * Shows a day as text and lets it be chosen in two ways: through the input laid into the field, or
 * through a picker that is opened from it. Both get the same `picker` object, so they share
 * limits, opening day and the way a choice is reported. The chosen day is not kept here: it goes
 * to the host and returns as a prop. Only whether the picker is open, and a refusal by the input,
 * are held as state.
 */
import { useId, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { tText } from '../../../i18n';
import { DayInput, DayPicker, pickerKind } from '../../../platform/datePicker';
import type { FieldInput, FieldMeta } from '../../../store';
import { DATE_FORMAT } from '../../../tables';
import { Colors, GlobalStyle } from '../../../theme';
import { type DateValue, formatDate } from '../../../utils/dates';
import { FilledButton } from '../../buttons/filledButton';
import { Text } from '../../display/text';
import { useErrorPlace } from '../../pages/wrapper/firstError';
import { ModalLayer } from '../../sheets/modalLayer';
import { fieldValue, shownError } from '../mTextField';
import { DateTimePickerStyle as styles } from './DateTimePickerStyle';

export interface DateTimePickerProps {
  /**
   * Its `onChange` goes before `onChangeDate`; with both given only the form is told.
   */
  input?: Partial<FieldInput<DateValue>>;
  meta?: Partial<FieldMeta>;
  /** A day, "YYYY-MM-DD", or a moment. */
  value?: DateValue;
  /** Is given the day, "YYYY-MM-DD". */
  onChangeDate?: (day: string) => void;
  label?: string;
  /** Shown without a value, and where the picker opens then. */
  placeholder?: DateValue;
  dateFormat?: string;
  minimumDate?: DateValue;
  maximumDate?: DateValue;
  showCalendarIcon?: boolean;
  iconColor?: string;
  iconWidth?: number;
  iconHeight?: number;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/**
 * Read once, when the module is loaded, so that a field without a placeholder has the same one at
 * every render.
 */
const atStart = Date.now();

/**
 * Days in this form sort as text just as they do in time, which is why the limits below can be
 * compared with `<` and `>`.
 */
const dayOf = (date: DateValue) => formatDate(date, 'YYYY-MM-DD');

/**
 * Gives both limits as days. An empty one becomes undefined, for only then do the defaults in
 * `inside` step in. From 2024-03-06 to 2024-03-05 becomes 2024-03-05 twice: the later limit wins.
 */
function limitsOf({ minimumDate, maximumDate }: DateTimePickerProps) {
  const [earliest, latest] = [dayOf(minimumDate) || undefined, dayOf(maximumDate) || undefined];
  // Pickers fail, or offer nothing, when the one lies behind the other.
  return { earliest: latest && earliest && earliest > latest ? latest : earliest, latest };
}
/**
 * Moves a day to the nearer limit if it lies outside: 2024-03-10 with a latest day of 2024-03-05
 * gives 2024-03-05. A missing limit defaults to the day itself and so never moves it.
 */
const inside = (day: string, { earliest = day, latest = day }: ReturnType<typeof limitsOf>) =>
  day < earliest ? earliest : day > latest ? latest : day;

/** The field for a day. */
export function DateTimePicker(props: DateTimePickerProps) {
  const { input, onChangeDate, label, placeholder = atStart, dateFormat = DATE_FORMAT, disabled = false } = props;
  const { showCalendarIcon = true, iconColor = Colors.gray90, iconWidth = 10, iconHeight = 10 } = props;
  const [isOpen, setOpen] = useState(false);
  // Set by the input through `onRefuse`. While it is not empty it hides the form's own error, and
  // an empty string lets that one through again.
  const [refusal, setRefusal] = useState('');
  const value = fieldValue<DateValue>(props);
  const shown = formatDate(value, dateFormat);
  const error = refusal || shownError(props);
  const place = useErrorPlace(Boolean(error));
  const limits = limitsOf(props);
  // Empty while there is no value that can be read as a date; `opensAt` then falls back on the
  // placeholder, and `finish` on `opensAt`.
  const day = dayOf(value);
  const picker = {
    ...limits,
    day,
    opensAt: inside(day || dayOf(placeholder), limits),
    onPick: (next: string) => (input?.onChange ?? (onChangeDate as (day: unknown) => void))?.(next),
    onClose: () => setOpen(false),
  };
  /** Wheels tell only of a day that was turned to. */
  const finish = () => {
    // With a day already held there is nothing to report: a turn of the wheels has done so.
    // Without one, the day at which they stand is taken as the choice.
    if (!day) picker.onPick(picker.opensAt);
    picker.onClose();
  };
  const name = tText(label);
  // Ties the message to the input, which gets this id only while there is an error to point to.
  const note = useId();

  return (
    <View ref={place}>
      <View style={[styles.container, Boolean(error) && styles.wrong, disabled && styles.locked, props.containerStyle]}>
        <View style={styles.texts}>
          {Boolean(label) && (
            <Text originalValue={name} style={[styles.label, Boolean(error) && styles.wrongText, props.labelStyle]} />
          )}
          <Text
            originalValue={shown || formatDate(placeholder, dateFormat)}
            style={[styles.value, !shown && styles.placeholder, disabled && styles.disabled, props.valueStyle]}
          />
        </View>
        {showCalendarIcon && (
          <View style={styles.icon}>
            <Images.icCalendar width={iconWidth} height={iconHeight} fill={iconColor} />
          </View>
        )}
        <DayInput
          {...picker}
          label={`${name} ${shown}`.trim()}
          note={error ? note : undefined}
          disabled={disabled}
          onRefuse={setRefusal}
          onOpen={() => setOpen(true)}
        />
      </View>
      {error && (
        <Text
          id={note}
          role="alert"
          originalValue={typeof error === 'string' ? error : error.text}
          style={GlobalStyle.common.textError}
        />
      )}
      {pickerKind === 'sheet' ? (
        <ModalLayer visible={isOpen} label={name} onBackdropPress={picker.onClose}>
          <View pointerEvents="box-none" style={styles.sheetFrame}>
            <View style={styles.sheet}>
              <DayPicker {...picker} />
              <FilledButton title="common.button.done" onPress={finish} style={styles.done} />
            </View>
          </View>
        </ModalLayer>
      ) : (
        isOpen && <DayPicker {...picker} />
      )}
    </View>
  );
}
