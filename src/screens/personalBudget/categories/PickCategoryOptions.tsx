/*
 * Offers two ways to a category in a bottom sheet: picking from the list or making a new one. The
 * parent opens the sheet through a ref, and a press on an option stores a navigation that waits
 * until the sheet is hidden. The caller's onSelect travels on in the route's parameters, so the
 * screen that opens next answers the caller directly and the sheet takes no part in it.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { BudgetCategory, Direction } from '../../../api';
import { type Drawing, Images } from '../../../assets/images';
import { BottomSheetModal, SheetClose, Text, useSheetChoice } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { navigate } from '../../../navigation/navigationRef';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { BudgetingStyle } from '../BudgetingStyle';
import { icPickExisting } from '../images';

/**
 * The parent can open the sheet but not close it; closing is left to the header button, the sheet
 * itself and a choice made in it.
 */
export interface PickCategoryOptionsHandle {
  open: () => void;
}

interface PickCategoryOptionsProps {
  /**
   * Goes only to the screen for a new category, where it brings suggested names and hides the
   * direction switch, so the new category keeps the direction given here.
   */
  transactionId: number | string;
  /**
   * Never called here. Both options pass it on, so it has to stay valid while another screen lies
   * on top of the caller.
   */
  onSelect: (category: BudgetCategory) => void;
  /** Of the transaction: what was spent is filed under nothing that comes in, nor the other way round. */
  direction: Direction;
  ref?: Ref<PickCategoryOptionsHandle>;
}

interface OptionProps {
  /** Text keys. */
  label: string;
  desc: string;
  icon: Drawing;
  onPress: () => void;
}

/**
 * The icon comes in as a component, not as an element, so that size and colour are set here alike
 * for both options. It is renamed because JSX takes only capitalised names as components.
 */
const Option = ({ label, desc, icon: Icon, onPress }: OptionProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.option, pressed && BudgetingStyle.pressed]}
  >
    <Icon width={28} height={28} fill={Colors.mariner} />
    <View style={styles.texts}>
      <Text value={label} style={styles.label} />
      <Text value={desc} style={BudgetingStyle.groupDesc} />
    </View>
  </Pressable>
);

/** Where a category comes from: the list, or the customer's head. What was chosen opens once the sheet has gone. */
export function PickCategoryOptions({ transactionId, onSelect, direction, ref }: PickCategoryOptionsProps) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  // The two halves belong together: choose takes the navigation as a function and onHidden, wired
  // to the sheet's closing, lets it run. Calling navigate directly in onPress would open the next
  // screen while the sheet is still showing.
  const { choose, onHidden } = useSheetChoice(sheet);
  // Wraps the sheet's own handle so that its other methods stay private. sheet.current is read
  // when open is called, not when the handle is made, so it need not be set yet at that time.
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open() }));

  return (
    <BottomSheetModal
      ref={sheet}
      isHeader
      titleHeader="budget.transaction.pick_category"
      isHeaderRight={<SheetClose onPress={() => sheet.current?.close()} />}
      backdropOpacity={0.7}
      onCLose={onHidden}
    >
      <View style={styles.content}>
        <Option
          label="budget.transaction.choose_category_system"
          desc="budget.transaction.choose_category_system_desc"
          icon={icPickExisting}
          onPress={() => choose(() => navigate('BUDGETING_CATEGORY_LIST', { onSelect, only: direction }))}
        />
        <Option
          label="budget.transaction.add_new_category"
          desc="budget.transaction.add_new_category_desc"
          icon={Images.icWalletAdd}
          onPress={() => choose(() => navigate('BUDGETING_CREATE_CATEGORY', { transactionId, direction, onSelect }))}
        />
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: MainHorizontal },
  option: { flexDirection: 'row', alignItems: 'center', columnGap: 15, minHeight: 64, paddingVertical: 10 },
  texts: { flex: 1 },
  label: { fontFamily: fontFamily.primary.semiBold, fontSize: 16, color: Colors.black },
});
