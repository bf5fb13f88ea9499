/*
 * Removes banks and makes one the default, and tells the customer how it went. Each action ends in
 * changeBank, which sends the order, shows a toast and loads the banks again between two calls of
 * onLoading. Both removals ask for confirmation first; a linked bank needs a two-factor code as
 * well, so its path goes from the alert to the code screen, and the order is sent from there.
 * Making a bank the default is sent at once.
 */
import { StyleSheet } from 'react-native';
import { BankServices, type Order, type OrderOutcome, reloadBanks, sendOrder } from '../../../api';
import { Text } from '../../../components/display/text';
import { Required2FADialog } from '../../../components/sheets/required2FADialog';
import type { TextKey } from '../../../i18n';
import { getCurrentRoute, navigate, navigationRef } from '../../../navigation/navigationRef';
import { setAlert, setToast, store } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import type { BankCardProps } from './types';

type OnLoading = BankCardProps['onLoading'];
type ID = number | string;

/**
 * One order with the text keys for its two ends. failure is only the fallback: failureOf puts a
 * more exact text in its place where it can.
 */
interface Change {
  order: Order;
  success: TextKey;
  failure: TextKey;
  /** A failure offers to report it. */
  canReport?: boolean;
  /** Runs before the customer is told anything. */
  onEnd?: (outcome: OrderOutcome<unknown>) => void;
}

const failureOf = (outcome: OrderOutcome<unknown>, { order, failure }: Change): TextKey => {
  // An unknown outcome is not a failure: the change may have gone through, so the text must not
  // say that it failed.
  if (outcome.result === 'unknown') return 'bank_info.no_answer';
  // A wrong code is only blamed when the order carried one and the platform refused it for that
  // reason. A removal of a wire bank sends no code and so gets its own failure text.
  const isWrongCode = order.otpHeaders && outcome.result === 'refused' && Utils.isTwoFactor(outcome.error);
  return isWrongCode ? 'google_auth.error' : failure;
};

/** Changes a bank and has the banks loaded again, whatever became of it. */
export async function changeBank(change: Change, onLoading?: OnLoading) {
  onLoading?.(true);
  const outcome = await sendOrder({ ...change.order, changes: [] });
  // Comes before the toast, so that the code screen is already left when the message appears.
  change.onEnd?.(outcome);
  const isDone = outcome.result === 'done';
  setToast(
    isDone
      ? { message: change.success, status: 'SUCCESS' }
      : { message: failureOf(outcome, change), no_send_report: !change.canReport },
  );
  // Awaited before the busy sign goes, so that the old list can't be acted on in between. It also
  // runs after a failure, since an order without an answer may still have changed the banks.
  await reloadBanks();
  onLoading?.(false);
}

/**
 * Only the second button does anything; cancelling just leaves the alert.
 */
const confirm = (onPress: () => void) => [
  { text: 'common.button.cancel', style: 'cancel' as const },
  { text: 'common.button.confirm', style: 'destructive' as const, onPress },
];

const { GOOGLE_AUTHENTICATION, GOOGLE_AUTHENTICATION_ENABLE } = Route;

/** The code screen stays open for another code when this one was refused. */
const leaveCodeScreen = ({ result }: OrderOutcome<unknown>) => {
  // Both done and unknown leave the screen, as a second try could repeat a removal that already
  // happened. The route is checked because the customer may have gone elsewhere while the order
  // ran, and going back would then close the wrong screen.
  if (result !== 'refused' && getCurrentRoute()?.name === GOOGLE_AUTHENTICATION) navigationRef.goBack();
};

function askCode(ID: ID, onLoading: OnLoading) {
  const { userProfile } = store.getState().account;
  // Only an explicit false stops here. With no profile loaded, or the flag missing, the customer
  // goes on to the code screen, and the platform decides.
  if (userProfile && userProfile.TwoFAOn === false) {
    const buttons = [
      { text: 'common.button.close' },
      { text: 'required_2fa.enable_2fa', onPress: () => navigate(GOOGLE_AUTHENTICATION_ENABLE) },
    ];
    setAlert('', <Required2FADialog />, buttons, false);
    return;
  }
  // Hands the promise of changeBank to the code screen. Each submit builds a new order, so another
  // code can be tried after a refusal.
  const onSubmit = (otp: string) =>
    changeBank(
      {
        order: BankServices.unlink(ID, otp),
        success: 'bank_info.unlink_success',
        failure: 'bank_info.unlink_fail',
        onEnd: leaveCodeScreen,
      },
      onLoading,
    );
  navigate(GOOGLE_AUTHENTICATION, { onSubmit });
}

const RemovalNote = () => (
  <Text style={styles.note}>
    <Text value="bank_info.remove_popup_des_note" style={[styles.note, styles.strong]} />
    <Text value="bank_info.remove_popup_des" style={styles.note} />
  </Text>
);

/**
 * Confirming doesn't remove the bank yet: it leads to askCode, and the order is sent once a code
 * is submitted.
 */
export const removeLinkedBank = (ID: ID, onLoading: OnLoading) =>
  setAlert(
    'bank_info.remove_popup_title',
    <RemovalNote />,
    confirm(() => askCode(ID, onLoading)),
    true,
    'fail',
  );

/**
 * Takes no code, so confirming sends the order straight away. A failure here offers a report,
 * unlike the other changes.
 */
export function removeWireBank(ID: ID, onLoading: OnLoading) {
  const remove = () =>
    void changeBank(
      {
        order: BankServices.removeWireBank(ID),
        success: 'common.message.success',
        failure: 'common.message.fail',
        canReport: true,
      },
      onLoading,
    );
  const [title, des] = ['bank_info.delete_inter_bank_popup_title', 'bank_info.delete_inter_bank_popup_des'];
  setAlert(title, des, confirm(remove), true, 'fail');
}

/**
 * Needs no confirmation, since another bank can be made the default just as easily.
 */
export const makeDefault = (ID: ID, onLoading: OnLoading) =>
  changeBank(
    {
      order: BankServices.change({ ID, IsDefault: true }),
      success: 'bank_info.make_default_success',
      failure: 'bank_info.make_default_fail',
    },
    onLoading,
  );

const styles = StyleSheet.create({
  note: { fontSize: 15, lineHeight: 21, textAlign: 'center' },
  strong: { fontFamily: fontFamily.primary.semiBold },
});
