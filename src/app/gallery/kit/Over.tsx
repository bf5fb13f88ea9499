/*
 * Shows what opens above the page: sheets, a menu, a list and alerts. Each of the first four
 * buttons opens its piece through a ref, with a question mark that makes the press do nothing
 * while the ref is still null. Alerts and the badge have no element here; they are raised through
 * functions of the store.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionSheet, BottomSheetModal, FilledButton, OutlinedTextField, Text } from '../../../components';
import { Select, type SelectHandle } from '../../../components/pickers/select';
import type { ActionSheetHandle } from '../../../components/sheets/actionSheet';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { type AlertRecord, setAlert, setNotifyBadge } from '../../../store';
import { Group } from '../widgets/Group';
import { coinReaders, coins } from './coins';

export function Over() {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const dark = useRef<BottomSheetModalHandle>(null);
  const menu = useRef<ActionSheetHandle>(null);
  const list = useRef<SelectHandle>(null);
  // Starts with the very object that coins holds, not a copy, because the toggle in Select's
  // onSelect compares by identity.
  const [chosen, setChosen] = useState<unknown[]>([coins[1]]);
  // Returns a press handler instead of raising the alert at once. That is also why it can call
  // itself for the confirm button: the inner call only makes another handler, and its own buttons
  // are built when that one is pressed. Confirming therefore raises a second alert with the status
  // success.
  const raise = (status: AlertRecord['status'], count: number) => () => {
    // The order matters, since count takes buttons from the front: 1 leaves cancel alone, 2 adds
    // confirm and 3 adds delete.
    const buttons = [
      { text: 'common.button.cancel', style: 'cancel' as const },
      { text: 'common.button.confirm', onPress: raise('success', 1) },
      { text: 'common.button.delete', style: 'destructive' as const },
    ];
    const text = 'The money arrives in your bank account within two working days.';
    setAlert('Withdraw $120.00?', text, buttons.slice(0, count), true, status);
  };
  // Picking in the list toggles a coin: with Ethereum chosen, Bitcoin gives Ethereum and Bitcoin,
  // and picking Ethereum again leaves Bitcoin. The button inside the first sheet raises its alert
  // while that sheet is open, which shows how the two stack.
  return (
    <Group name="Over the screen">
      <FilledButton title="Sheet" onPress={() => sheet.current?.open()} />
      <FilledButton title="Dark sheet" onPress={() => dark.current?.open()} />
      <FilledButton title="Menu" onPress={() => menu.current?.show()} />
      <FilledButton title="Several of a list" onPress={() => list.current?.open()} />
      <FilledButton title="Alert" onPress={raise('info', 2)} />
      <FilledButton title="Failure" btnType="danger" onPress={raise('fail', 3)} />
      <FilledButton title="New badge" btnType="success" onPress={() => setNotifyBadge({})} />
      <BottomSheetModal ref={sheet} isHeader titleHeader="Edit your limit">
        <View style={styles.inside}>
          <Text value="A sheet keeps its content above the keyboard." />
          <OutlinedTextField label="Limit" value="" />
          <FilledButton title="Alert over the sheet" onPress={raise('info', 1)} />
          <FilledButton title="common.button.save" onPress={() => sheet.current?.close()} />
        </View>
      </BottomSheetModal>
      <BottomSheetModal ref={dark} isHeader titleHeader="A dark sheet" theme="dark">
        <View style={styles.inside}>
          <OutlinedTextField label="Limit" value="" theme="dark" />
        </View>
      </BottomSheetModal>
      <ActionSheet
        ref={menu}
        title="Bank account"
        destructiveButtonIndex={2}
        buttons={[{ title: 'common.button.edit' }, { title: 'common.button.delete' }]}
      />
      <Select
        ref={list}
        multi
        title="Coins"
        items={coins}
        defaultValue={chosen}
        {...coinReaders}
        onSelect={(coin) => setChosen(chosen.includes(coin) ? chosen.filter((one) => one !== coin) : [...chosen, coin])}
      />
    </Group>
  );
}

const styles = StyleSheet.create({ inside: { padding: 20, gap: 12 } });
