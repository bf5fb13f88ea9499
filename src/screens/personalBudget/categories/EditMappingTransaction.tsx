/*
 * Makes a rule that files transactions under a category according to their note. It starts from
 * one transaction, shows its note and present category, and collects two choices in local state:
 * how the note has to match, and the category to file under. The second comes from a sheet opened
 * through a ref, which reports back through setCategory, possibly by way of another screen. Only
 * once a category is there can the rule be sent, and a successful save leaves the screen.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type BudgetCategory, type BudgetTransaction, budgetOrders } from '../../../api';
import { Images } from '../../../assets/images';
import { RadioButton, Text } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { BudgetingStyle } from '../BudgetingStyle';
import { FormScreen } from '../parts/FormScreen';
import { leave, useSaving } from '../parts/useSaving';
import { PickCategoryOptions, type PickCategoryOptionsHandle } from './PickCategoryOptions';

/** How much of another transaction's note has to be the same. */
const LOOKUP_OPTIONS = ['exact', 'startswith', 'endswith', 'contains'] as const;

/**
 * Draws both ends of the change: the present category, whose fields have other names on the
 * transaction, and the picked one, which is spread in whole. It returns a fragment, so icon and
 * name become direct children of the row around it and share in that row's layout.
 */
function CategoryName({ code, direction, name }: Pick<BudgetCategory, 'code' | 'direction' | 'name'>) {
  // There may be no icon for a code, in which case the name stands alone. The capital letter is
  // needed for JSX to take the variable as a component.
  const Icon = Utils.getCategoryIcon(code, direction);
  return (
    <>
      {Icon && <Icon width={25} height={25} />}
      <Text originalValue={name} numberOfLines={1} style={styles.name} />
    </>
  );
}

/** Files a transaction, and all that are like it, also those still to come. */
export function EditMappingTransaction({ navigation, route }: ScreenProps<{ transaction: BudgetTransaction }>) {
  const { id, note = '', category_code, category_name, direction } = route.params.transaction;
  // Starts at 'exact', so one way of matching is selected from the outset. The radio buttons
  // change it only for a non-empty value, so it cannot be cleared again.
  const [lookup, setLookup] = useState<string>('exact');
  // Undefined until something is picked, and the button is disabled for just that long. This is
  // why send can count on an id although it reads it with a question mark.
  const [category, setCategory] = useState<BudgetCategory>();
  // The sheet keeps its own open state; this screen only asks it to open. Before the sheet is
  // mounted the ref is null and a press does nothing.
  const options = useRef<PickCategoryOptionsHandle>(null);
  const { busy, save } = useSaving();
  // The rule carries the note itself, not the transaction's id, so it is not bound to this one
  // transaction. The callback that leaves is handed to save instead of being run after it, which
  // ties leaving to the outcome of the save.
  const send = () =>
    save(
      budgetOrders.addRule({ name: note, category: category?.id, lookup_option: lookup }),
      { message: 'budget.transaction.edit_mapping_success' },
      () => leave(navigation),
    );

  return (
    <FormScreen
      title="budget.transaction.edit_mapping_transaction"
      button="common.button.edit"
      onPress={() => void send()}
      disabled={!category}
      busy={busy}
    >
      <Text value="budget.transaction.edit_mapping_desc" style={BudgetingStyle.groupDesc} />
      <Text value="budget.transaction.note" style={styles.label} />
      <Text originalValue={note || '-'} style={styles.note} />
      <Text value="budget.transaction.content_with" style={styles.label} />
      <View role="radiogroup" aria-label={t('budget.transaction.content_with')} style={styles.lookups}>
        {LOOKUP_OPTIONS.map((value) => (
          <RadioButton
            key={value}
            id={value}
            value={lookup}
            label={`budget.transaction.lookup.${value}`}
            onPress={(next) => next && setLookup(next)}
            containerStyle={styles.lookup}
          />
        ))}
      </View>
      <View style={styles.line}>
        <Text value="budget.transaction.from_category" style={styles.side} />
        <CategoryName code={category_code} direction={direction} name={category_name} />
      </View>
      <Pressable
        role="button"
        onPress={() => options.current?.open()}
        style={({ pressed }) => [styles.line, pressed && BudgetingStyle.pressed]}
      >
        <Text value="budget.transaction.to_category" style={styles.side} />
        {category ? (
          <CategoryName {...category} />
        ) : (
          <Text value="budget.transaction.pick_category" style={styles.pick} />
        )}
        <Images.icArrowNext3 width={16} height={16} fill={Colors.boulder} />
      </Pressable>
      <PickCategoryOptions ref={options} transactionId={id} onSelect={setCategory} direction={direction} />
    </FormScreen>
  );
}

/**
 * The fixed width of side lines up the two category rows, one below the other. The flex of name
 * and pick takes up what is left, which pushes the arrow to the right edge.
 */
const styles = StyleSheet.create({
  label: { marginTop: 22, fontFamily: fontFamily.primary.semiBold, fontSize: 13, color: Colors.fuscousGray },
  note: { marginTop: 6, fontSize: 16, lineHeight: 22, color: Colors.black },
  lookups: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  lookup: { minWidth: 120 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    columnGap: 10,
    borderBottomWidth: 1,
    borderColor: Colors.gallery,
  },
  side: { width: 104, fontSize: 14, color: Colors.fuscousGray },
  name: { flex: 1, fontFamily: fontFamily.primary.semiBold, fontSize: 15, color: Colors.black },
  pick: { flex: 1, fontSize: 15, color: Colors.mariner },
});
