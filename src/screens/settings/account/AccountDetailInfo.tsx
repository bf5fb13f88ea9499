/*
 * Shows the e-mail address, the user name and, for an opened account, the account number, and
 * changes the name or the password in one shared bottom sheet. The mode picks the sheet's title
 * and fields, and submit sends the matching order with followRename or followPassword to report
 * how it went. Once an outcome is there, a counter goes up and an effect closes the sheet. Form
 * values live in the store under one form name, so they outlast the sheet's closing.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import {
  AccountOrders,
  AuthServices,
  checkSwitched,
  INVALID_PASSWORD_ERROR,
  type OrderOutcome,
  useOrder,
} from '../../../api';
import { Images } from '../../../assets/images';
import {
  BottomSheetModal,
  ConfirmOrderItem1,
  FilledButton,
  HeaderModalTitle,
  OutlinedTextField,
  Text,
} from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import { Field, Form, type FormName, resetForm, tellDone, tellPlainly, useProfile } from '../../../store';
import { Colors } from '../../../theme';
import { Utils, Validators } from '../../../utils';
import { AccountDetailStyle as styles } from './AccountDetailStyle';

/**
 * One form serves both modes, so a submit in one mode also carries the other mode's fields; submit
 * reads those that its mode needs.
 */
interface Values {
  UserName: string;
  oldPassword: string;
  newPassword: string;
  confirmPassword: string;
}

const form: FormName<Values> = 'YOUR_ACCOUNT_DETAIL_FORM';
const group = 'account_detail';
const { required, validNameUserName } = Validators;

/**
 * The keys are the modes of the sheet, and the mode's type is taken from them.
 */
const titles = { CHANGE_NAME: `${group}.name`, CHANGE_PASSWORD: `${group}.change_password` };

/**
 * Field name, label and autofill hint, in the order in which they are drawn. With "as const" the
 * names stay literal, so that each fits a key of Values.
 */
const passwords = [
  ['oldPassword', `${group}.old_password`, 'current-password'],
  ['newPassword', `${group}.new_password`, 'new-password'],
  ['confirmPassword', `${group}.confirm_password`, 'new-password'],
] as const;

/**
 * A rename counts as done when it wasn't refused and checkSwitched confirms the new name.
 * Otherwise a 'done' that wasn't confirmed gives the general error, as it has no message of its
 * own, and the other results give theirs.
 */
async function followRename(outcome: OrderOutcome<unknown>, UserName: string) {
  if (outcome.result !== 'refused' && (await checkSwitched(outcome, { UserName }))) tellDone();
  else tellPlainly(outcome.result === 'done' ? 'common.error' : outcome.message);
}

/**
 * Tells the customer how the password change went. The form is emptied on success alone, so after
 * a refusal or a lost answer the typed passwords are still there when the sheet is opened again.
 */
async function followPassword(outcome: OrderOutcome<unknown>) {
  if (outcome.result === 'refused') {
    // A wrong old password gets a text of its own; other refusals show the message that came with
    // them.
    const isWrong = Utils.getErrorResponseCode(outcome.error) === INVALID_PASSWORD_ERROR;
    return tellPlainly(isWrong ? `${group}.invalid_password` : outcome.message);
  }
  // No field of the profile tells whether a password has changed.
  if (outcome.result === 'unknown') return tellPlainly(`${group}.password_no_answer`);
  resetForm(form);
  // The password is changed by now, so a profile that can't be read must not keep the success
  // message back.
  await AuthServices.getUserProfile().catch(() => undefined);
  tellDone();
}

/** The e-mail address, the name and the password, with the ways to change them. */
export function AccountDetailInfo() {
  const profile = useProfile();
  const sheet = useRef<BottomSheetModalHandle>(null);
  const [mode, setMode] = useState<keyof typeof titles>('CHANGE_NAME');
  const { busy, send } = useOrder();
  /** How many changes have ended. */
  const [ended, setEnded] = useState(0);
  // A sheet that is held until its change has ended can only be closed once that has been drawn.
  useEffect(() => {
    // The count starts at 0, which keeps the first drawing from closing anything. A counter,
    // unlike a flag, differs after each change, so the effect also runs for the second and third.
    if (ended) sheet.current?.close();
  }, [ended]);

  const open = (next: typeof mode) => {
    // The name field starts from the stored name at each opening. The password fields are left
    // alone here, so that a customer who mistyped the old password needn't type all three again.
    if (next === 'CHANGE_NAME') resetForm(form, { UserName: profile?.UserName });
    setMode(next);
    sheet.current?.open();
  };

  // Runs for both modes. The order and its follow-up are chosen together, so an outcome is never
  // judged by the other mode's rules.
  const submit = async ({ UserName, oldPassword, newPassword, confirmPassword }: Values) => {
    const outcome = await (mode === 'CHANGE_NAME'
      ? send(AccountOrders.rename(UserName), (one) => followRename(one, UserName))
      : send(AccountOrders.changePassword(oldPassword, newPassword, confirmPassword), followPassword));
    // The sheet closes after a refusal too, as that is an outcome like the others. When send gives
    // back nothing, the count stays and so does the sheet.
    if (outcome) setEnded((before) => before + 1);
  };

  // The Form encloses the page and the sheet alike, and the confirm button finds it by name. While
  // busy, the backdrop is disabled, so a press beside the sheet can't close it in the middle of a
  // change.
  return (
    <Form name={form} touchOnChange onSubmit={submit}>
      <View style={styles.section}>
        <View style={styles.heading}>
          <Text role="heading" value={`${group}.information_title`} style={styles.title} />
          <Pressable
            role="button"
            onPress={() => open('CHANGE_PASSWORD')}
            style={({ pressed }) => [styles.change, pressed && styles.pressed]}
          >
            <Text value={titles.CHANGE_PASSWORD} style={styles.changeText} />
          </Pressable>
        </View>
        <ConfirmOrderItem1 label={`${group}.email`} value={profile?.Email} containerStyle={styles.row} />
        <ConfirmOrderItem1
          label={`${group}.name`}
          // People choose it themselves: it is never taken for a key of our texts.
          value={<Text originalValue={profile?.UserName} style={styles.userName} />}
          containerStyle={styles.row}
          rightButton={
            <Pressable
              role="button"
              aria-label={`${t('common.button.edit')}: ${t('account_detail.name')}`}
              onPress={() => open('CHANGE_NAME')}
              style={({ pressed }) => [styles.pencil, pressed && styles.pressed]}
            >
              <Images.icPencil stroke={Colors.mariner} />
            </Pressable>
          }
        />
        {profile?.PrimetrustAccountStatus === 'opened' && (
          <ConfirmOrderItem1
            label={`${group}.your_account_number`}
            value={profile.BankAccountNumber}
            isCopy
            containerStyle={styles.row}
          />
        )}
      </View>

      <BottomSheetModal ref={sheet} disableBackdrop={busy}>
        <HeaderModalTitle theme="light" title={titles[mode]} />
        <View style={styles.fields}>
          {mode === 'CHANGE_NAME' ? (
            <Field
              form={form}
              name="UserName"
              component={OutlinedTextField}
              label={titles.CHANGE_NAME}
              validate={[required, validNameUserName]}
              autoComplete="nickname"
              autoCapitalize="none"
            />
          ) : (
            passwords.map(([name, label, autoComplete]) => (
              <Field
                key={name}
                form={form}
                name={name}
                component={OutlinedTextField}
                label={label}
                validate={required}
                secureTextEntry
                autoComplete={autoComplete}
                autoCapitalize="none"
              />
            ))
          )}
          <FilledButton title="common.button.confirm" submits={form} loading={busy} style={styles.confirm} />
        </View>
      </BottomSheetModal>
    </Form>
  );
}
