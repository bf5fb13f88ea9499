import { type ComponentType, useId, useRef } from 'react';
import { type ColorValue, Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { tText } from '../../../i18n';
import { Colors, GlobalStyle, useWrapping } from '../../../theme';
import { LoadingNumber } from '../../display/loadingNumber';
import {
  FieldNote,
  type FormFieldProps,
  fieldValue,
  lightRed,
  MTextField,
  type MTextFieldProps,
  notedBy,
  shownError,
} from '../../fields/mTextField';
import { type PickerOption, Select, type SelectHandle } from '../select';
import { labelOf, type OptionReaders } from '../select/options';

export interface PickerProps extends Omit<FormFieldProps<PickerOption>, 'value' | 'onChange'>, OptionReaders {
  /** The chosen option, whole. */
  value?: PickerOption;
  onChange?(option: PickerOption): void;
  options?: readonly PickerOption[];
  /** Heads the list when that has no search box. */
  title?: string;
  isSearch?: boolean;
  /** Takes the place of the field; a press still opens the list. */
  // biome-ignore lint/suspicious/noExplicitAny: each list knows its own options
  labelComponent?: ComponentType<{ item: any; label?: string }>;
  // biome-ignore lint/suspicious/noExplicitAny: each list knows its own options
  selectItemComponent?: ComponentType<{ item: any }>;
  /** Called after a choice. */
  onChangeCallback?(option: PickerOption): void;
  placeholder?: string;
  /** Names the field for a screen reader where its label is drawn elsewhere: a text key, or the text itself. */
  name?: string;
  placeholderTextColor?: ColorValue;
  textColor?: ColorValue;
  baseColor?: ColorValue;
  iconColor?: string;
  style?: StyleProp<TextStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  /** A hint under the field. */
  helpText?: string;
  field?: { errorValues?: FormFieldProps['errorValues'] };
  inputTextStyle?: Partial<MTextFieldProps>;
  testID?: string;
}

/** As high as what it holds. A browser that doesn't know this gives two lines. */
const asHighAsNeeded = { fieldSizing: 'content' } as object;

/** A field whose value is chosen from a list. */
export function Picker(props: PickerProps) {
  const { input, onChange, options = [], title = 'common.select', isSearch, labelComponent: Label, theme } = props;
  const { label, disabled = false, loading = false, isError = false, errorMessage, helpText } = props;
  const { iconColor = theme === 'dark' ? Colors.white : Colors.black, onChangeCallback } = props;
  const select = useRef<SelectHandle>(null);
  const value = fieldValue<PickerOption>(props);
  const shown = labelOf(value, props);
  const name = label ? tText(label, props.labelValues) : '';
  const spoken = name || tText(props.name);
  const own = shownError({ meta: props.meta, errorValues: props.field?.errorValues ?? props.errorValues });
  const error = (typeof own === 'object' ? own.text : own) ?? (isError ? errorMessage : undefined);

  const isWrapping = Boolean(useWrapping());
  const note = useId();
  const hasNote = Label ? Boolean(error) && !props.isHideError : !loading && (!props.isHideError || Boolean(helpText));
  const errorColor = theme === 'dark' ? lightRed : undefined;

  const open = () => {
    if (!disabled && !loading) select.current?.open();
  };

  return (
    <>
      <Pressable
        role="combobox"
        aria-label={[spoken, shown].filter(Boolean).join(', ') || tText(props.placeholder)}
        aria-disabled={disabled}
        aria-expanded={false}
        {...notedBy(note, error)}
        testID={props.testID}
        disabled={disabled || loading}
        onPress={open}
        style={({ pressed }) => pressed && { opacity: 0.6 }}
      >
        {loading ? (
          <LoadingNumber color={Colors.manatee2} />
        ) : Label ? (
          <Label item={value} label={label} />
        ) : (
          <View pointerEvents="none" aria-hidden>
            <MTextField
              editable={false}
              tabIndex={-1}
              label={name}
              value={shown}
              multiline={isWrapping}
              placeholder={props.placeholder}
              placeholderTextColor={props.placeholderTextColor}
              textColor={props.textColor ?? (theme === 'dark' ? Colors.white : undefined)}
              baseColor={props.baseColor}
              lineWidth={0}
              isError={Boolean(error)}
              isHelperHidden
              errorColor={errorColor}
              renderRightAccessory={() =>
                options.length > 1 && <Images.icArrowDown2 width={15} height={15} fill={iconColor} />
              }
              style={[GlobalStyle.common.inputField, { fontSize: 14 }, isWrapping && asHighAsNeeded, props.style]}
              inputContainerStyle={[
                GlobalStyle.common.inputContainer,
                theme === 'dark' && { borderBottomColor: Colors.boulder },
                props.inputContainerStyle,
              ]}
              {...props.inputTextStyle}
            />
          </View>
        )}
      </Pressable>
      {hasNote && <FieldNote id={note} error={error} title={helpText && tText(helpText)} errorColor={errorColor} />}
      <Select
        ref={select}
        items={options}
        defaultValue={value}
        getLabelOption={props.getLabelOption}
        getValueOption={props.getValueOption}
        title={title}
        isSearch={isSearch !== false}
        itemComponent={props.selectItemComponent}
        theme={theme}
        onSelect={input?.onChange ?? onChange}
        onChangeCallback={onChangeCallback}
      />
    </>
  );
}
