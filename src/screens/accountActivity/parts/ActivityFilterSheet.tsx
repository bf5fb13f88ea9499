/*
 * Combines the filter button with the sheet it opens, around whatever sections the owner passes
 * in. It holds no choices: both buttons only report to the owner, who keeps the state and asks the
 * list. Clearing closes the sheet from here, while applying leaves that to the owner, through the
 * handle given out by the ref.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { BottomSheetModal, FilledButton } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import { Colors, MainHorizontal } from '../../../theme';
import { AccountActivityIconAction } from './AccountActivityIconAction';

interface ActivityFilterSheetProps {
  /** The sections. They exist only while the sheet is open: what was chosen lives outside. */
  children: ReactNode;
  /** "Apply"; whoever owns the filter closes the sheet. */
  onFilter: () => void;
  /**
   * Without it, the clear button only closes the sheet.
   */
  onClear?: () => void;
  /** Its list begins anew in a moment: the sheet would go with it. */
  disabled?: boolean;
  /**
   * Needed by an owner that wants to close the sheet after applying.
   */
  ref?: Ref<BottomSheetModalHandle>;
}

/** A button that opens the filter of a list. */
export function ActivityFilterSheet({ children, onFilter, onClear, disabled, ref }: ActivityFilterSheetProps) {
  // A ref of its own lets the button work even when the owner passes none.
  const sheet = useRef<BottomSheetModalHandle>(null);
  const close = () => sheet.current?.close();
  // The owner gets a handle with just these two functions instead of the inner sheet. Each looks
  // up the sheet when it is called, so it does not matter whether the sheet was mounted when the
  // handle was made.
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open(), close }));
  return (
    <>
      <Pressable
        role="button"
        aria-label={t('account_activity.filter')}
        disabled={disabled}
        onPress={() => sheet.current?.open()}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <AccountActivityIconAction icon={<Images.icFilter width={16} height={16} fill={Colors.gray2} />} />
      </Pressable>
      <BottomSheetModal ref={sheet} isHeader titleHeader="account_activity.filter">
        <View style={styles.sections}>{children}</View>
        <View style={styles.buttons}>
          <FilledButton
            title="common.button.clear_all"
            btnType="secondary"
            onPress={() => {
              // The owner resets its choices first, and then the sheet closes, so an owner's clear
              // handler need not close it.
              onClear?.();
              close();
            }}
            style={styles.half}
          />
          <FilledButton title="account_activity_overview.filter_btn" onPress={onFilter} style={styles.half} />
        </View>
      </BottomSheetModal>
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  sections: { paddingHorizontal: MainHorizontal, paddingTop: 20 },
  buttons: { flexDirection: 'row', columnGap: 10, paddingHorizontal: MainHorizontal, paddingBottom: 10 },
  half: { flex: 1 },
});
