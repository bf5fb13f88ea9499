/*
 * Shows a phone number in a row and, with isEdit, a pencil that opens a sheet holding a form of
 * one field. The number goes from the props through formatPhone into the form's initial values, is
 * changed in the sheet, and leaves through save, which either hands it to onCallBack or sends it
 * and reads the profile again. The form, its field, the confirm button and the pencil's handler
 * are tied together by one form name. Whether the user counts as a US user decides the kind of
 * field and the +1 before the shown number.
 */
import { useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AuthServices, IdentityServices, useOrder } from '../../../api';
import { Images } from '../../../assets/images';
import { FilledButton } from '../../../components/buttons/filledButton';
import { ConfirmOrderItem1 } from '../../../components/cards/confirmOrderItem';
import { Text } from '../../../components/display/text';
import { OutlinedTextField, type OutlinedTextFieldProps } from '../../../components/fields/outlinedTextField';
import { HeaderModalTitle } from '../../../components/pages/headerModalTitle';
import { BottomSheetModal, type BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import {
  Field,
  Form,
  type FormName,
  readForm,
  resetForm,
  tellDone,
  tellPlainly,
  useAccount,
  useFormValid,
  useProfile,
} from '../../../store';
import { Colors, MainHorizontal } from '../../../theme';
import { Utils, Validators } from '../../../utils';

interface PhoneNumberProps {
  phone?: string | null;
  isEdit?: boolean;
  theme?: 'light' | 'dark';
  /** Takes the new number; nothing is sent then. */
  onCallBack?: (phone: string) => void;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

const form: FormName<{ phone: string }> = 'PhoneNumberForm';

/** Ten digits as (012) 345-6789; anything else stays as it is. */
export const formatPhone = (phone: string) => phone.replace(/^(\d{3})(\d{3})(\d{4})$/, '($1) $2-$3');

/** A phone number, with a sheet in which it can be changed. */
export function PhoneNumber(props: PhoneNumberProps) {
  const { isEdit = false, theme = 'dark', onCallBack, labelStyle, valueStyle, containerStyle } = props;
  // A missing number becomes an empty text, and "0123456789" becomes "(012) 345-6789". The form
  // starts from this formatted text, not from the bare digits.
  const phone = formatPhone(props.phone ?? '');
  const sheet = useRef<BottomSheetModalHandle>(null);
  const order = useOrder();
  const isUS = Utils.isUserUS(useProfile(), useAccount('infoLocation'));

  // With onCallBack the caller gets the text as the field holds it, brackets and dash included.
  // Only the sending branch strips it.
  const save = async ({ phone: text }: { phone: string }) => {
    if (onCallBack) {
      onCallBack(text);
      sheet.current?.close();
      return;
    }
    // Everything but letters and digits is dropped, so "(012) 345-6789" is sent as "0123456789".
    // The sheet closes after send has settled, also when the outcome was a refusal.
    await order.send(IdentityServices.savePhone(text.replace(/[^a-z\d]/gi, '')), async (outcome) => {
      if (outcome.result !== 'done') {
        tellPlainly(outcome.message);
        return;
      }
      // The number is saved, whether or not the profile can be read again now.
      await AuthServices.getUserProfile().catch(() => undefined);
      tellDone();
    });
    sheet.current?.close();
  };

  return (
    <Form name={form} initialValues={{ phone }} enableReinitialize onSubmit={save}>
      <ConfirmOrderItem1
        label="kyc.phone"
        value={isUS && phone ? `+1 ${phone}` : phone}
        labelStyle={labelStyle}
        valueStyle={valueStyle}
        containerStyle={containerStyle}
        rightButton={
          isEdit && (
            <Pressable
              role="button"
              aria-label={t('common.button.edit')}
              onPress={() => {
                // An emptied field is filled with the current number again before the sheet opens.
                // A changed but unconfirmed text is not empty, so it is left alone.
                if (!readForm(form).values.phone) resetForm(form, { phone });
                sheet.current?.open();
              }}
              style={({ pressed }) => [styles.edit, pressed && styles.pressed]}
            >
              <Images.icPencil width={16} height={16} fill={Colors.gray90} />
            </Pressable>
          )
        }
      />
      <BottomSheetModal ref={sheet} theme={theme} disableDropCancel={order.busy}>
        <HeaderModalTitle title="kyc.phone" badgeTitle="common.button.edit" theme={theme} />
        <View style={styles.body}>
          <Field
            form={form}
            name="phone"
            component={isUS ? AmericanPhoneField : PhoneField}
            validate={Validators.required}
            theme={theme}
          />
          <Confirm busy={order.busy} />
        </View>
      </BottomSheetModal>
    </Form>
  );
}

/**
 * Validity is read in this small component, so the hook's updates redraw the button and not the
 * whole of PhoneNumber.
 */
const Confirm = ({ busy }: { busy: boolean }) => (
  <FilledButton title="common.button.confirm" loading={busy} disabled={!useFormValid(form)} submits={form} />
);

/**
 * Both fields are defined outside PhoneNumber to keep their identity between draws; a component
 * created anew on each draw would be mounted again and lose the focus. The props are spread last,
 * so a caller's label or keyboard wins.
 */
const PhoneField = (props: OutlinedTextFieldProps) => (
  <OutlinedTextField label="kyc.phone" keyboardType="phone-pad" autoComplete="tel" {...props} />
);

/**
 * Each change passes through formatPhone, which acts only on exactly ten bare digits. "012345678"
 * stays as typed, the tenth digit turns it into "(012) 345-6789", and deleting one leaves "(012)
 * 345-678" untouched, so the user is not caught by brackets that come back.
 */
const AmericanPhoneField = (props: OutlinedTextFieldProps) => {
  const { input } = props;
  return (
    <PhoneField
      {...props}
      input={input && { ...input, onChange: (text) => input.onChange?.(formatPhone(text)) }}
      renderLeftAccessory={() => (
        <View style={styles.country}>
          <Images.icFlags.us width={20} height={14} />
          <Text originalValue="(+1)" style={props.theme === 'dark' && styles.onDark} />
        </View>
      )}
    />
  );
};

/**
 * The 16 point pencil in a 44 point target has (44 - 16) / 2 = 14 points of empty space on each
 * side. The right margin of -14 takes that space back, so the icon and not its target meets the
 * edge.
 */
const styles = StyleSheet.create({
  edit: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginRight: -14, marginBottom: -10 },
  pressed: { opacity: 0.5 },
  body: { paddingHorizontal: MainHorizontal, paddingTop: 15, gap: 10 },
  country: { flexDirection: 'row', alignItems: 'center', gap: 6, marginRight: 8 },
  onDark: { color: Colors.white },
});
