/*
 * Shows the chosen options as chips in a box that opens a list when it is pressed. The parent owns
 * the choice: a pick in the list is turned into a complete new array and handed up, and the chips
 * change once that comes back as `values`.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../../assets/images';
import { Text } from '../../../../components';
import { Select, type SelectHandle } from '../../../../components/pickers/select';
import { t } from '../../../../i18n';
import { Colors } from '../../../../theme';
import { type Option, toggled } from './filter';

interface SelectMultiProps {
  /**
   * May be undefined while the options are still loading; the list is then empty.
   */
  options?: readonly Option[];
  /**
   * Whole options and not just ids, so the chips have their labels even before `options` arrives.
   */
  values: readonly Option[];
  onChangeValues: (values: Option[]) => void;
}

/** Several of a list: each is a chip. */
export function SelectMulti({ options = [], values, onChangeValues }: SelectMultiProps) {
  const select = useRef<SelectHandle>(null);
  // Compares by `value`, because an option fetched anew is another object, and comparing objects
  // would add it a second time. With 7 and 9 chosen, picking 7 leaves 9, while picking 4 gives 7,
  // 9, 4.
  const pick = (picked: Option) => onChangeValues(toggled(values, picked, ({ value }) => value === picked.value));
  // Joined into the box's `aria-label`, since that label is read in place of the chips inside.
  const names = values.map(({ label }) => label);
  return (
    <>
      <Pressable
        role="combobox"
        aria-expanded={false}
        aria-label={[t('lo_manual_invest.filter_originator'), ...names].join(', ')}
        onPress={() => select.current?.open()}
        style={({ pressed }) => [styles.box, pressed && { opacity: 0.7 }]}
      >
        <View style={styles.chips}>
          {values.map(({ value, label }) => (
            <View key={value} style={styles.chip}>
              <Text originalValue={label} numberOfLines={1} style={styles.chipText} />
            </View>
          ))}
          {values.length === 0 && <Text value="lo_manual_invest.filter_no_originator" style={styles.empty} />}
        </View>
        <Images.icArrowDown width={12} height={12} fill={Colors.black} />
      </Pressable>
      <Select
        ref={select}
        multi
        title="lo_manual_invest.filter_originator"
        items={options}
        defaultValue={values}
        onSelect={(option) => pick(option as Option)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.gray87,
  },
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    maxWidth: '100%',
    borderRadius: 14,
    paddingVertical: 5,
    paddingHorizontal: 12,
    backgroundColor: Colors.mariner,
  },
  chipText: { fontSize: 13, color: Colors.white },
  empty: { color: Colors.fuscousGray },
});
