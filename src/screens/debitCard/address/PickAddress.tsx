/*
 * Lets somebody change an address in a form and gives the result to the screen that asked.
 * Confirming only stores the address in a ref and goes back; the callback itself runs when the
 * screen unmounts. So each way out ends in the same call, with the address if it was confirmed and
 * with undefined if not. The country is read back from the form, because the regions on offer
 * depend on it.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DebitCardAddress } from '../../../api';
import {
  FilledButton,
  Footer,
  HorizontalHeader,
  OutlinedTextField,
  Picker,
  RegionField,
  Wrapper,
} from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { changeField, Field, Form, useFormValue } from '../../../store';
import type { Region } from '../../../tables';
import { Spacing } from '../../../theme';
import { Validators } from '../../../utils';
import { type AddressValues, addressOf, addressValues, countries, FORM_ADDRESS as form } from './address';

interface PickAddressParams {
  /** The address to begin with. */
  address: DebitCardAddress;
  /**
   * Locks the country: its picker is disabled and offers no other one.
   */
  disabled_fields?: 'country'[];
  /** Called once the screen has gone: with the confirmed address, or with nothing. */
  onCallBack?: (address?: DebitCardAddress) => void;
}

const { required } = Validators;

/** An address to change, for the screen that asks for it. */
export function PickAddress({ navigation, route }: ScreenProps<PickAddressParams>) {
  const { address, disabled_fields = [], onCallBack } = route.params;
  // The form holds the country as an option with value and label, and its code is taken out here.
  // It is undefined as long as the form has no country.
  const country = useFormValue(form, 'country')?.value;
  // A single one can't be exchanged.
  const offered = disabled_fields.includes('country') ? countries.filter(({ value }) => value === country) : countries;
  // A ref and no state: the cleanup has to read it at the very end, and setting it needs no new
  // render.
  const confirmed = useRef<DebitCardAddress>(undefined);

  // An effect event sees the onCallBack of the latest render, so the effect below can do without
  // it as a dependency.
  const tell = useEffectEvent(() => onCallBack?.(confirmed.current));
  // With no dependencies the cleanup waits for the unmount. If it depended on onCallBack, a new
  // function from the caller would set it off while the form is still open.
  useEffect(() => () => tell(), []);

  const confirm = (values: AddressValues) => {
    // A second press while the screen is on its way out must not go back twice, which could close
    // the screen beneath as well.
    if (confirmed.current) return;
    // Has to be set before going back, since the unmount reads it.
    confirmed.current = addressOf(values);
    navigation.goBack();
  };
  /** A region of the one country is none of the other. */
  const leaveRegion = (picked: unknown) => {
    // Picking the same country again keeps the region. Going from US to VN empties it, and as the
    // field is required, confirming then waits for a new one.
    if ((picked as Region).value !== country) changeField(form, 'region', '');
  };

  return (
    <Wrapper
      bgImage={null}
      mode="modal"
      footer={
        <Footer containerStyle={styles.footer}>
          <FilledButton title="common.button.confirm" submits={form} style={styles.button} />
        </Footer>
      }
    >
      <HorizontalHeader mode="modal" title="debit_card.pick_address" />
      <Form name={form} initialValues={addressValues(address)} enableReinitialize onSubmit={confirm}>
        <View style={styles.fields}>
          <Field
            form={form}
            name="country"
            component={Picker}
            options={offered}
            label="debit_card.country"
            placeholder="debit_card.country"
            disabled={disabled_fields.includes('country')}
            onChangeCallback={leaveRegion}
            validate={required}
          />
          <Field
            form={form}
            name="region"
            component={RegionField}
            country={country}
            label="kyc.address_state"
            validate={required}
          />
          <Field
            form={form}
            name="city"
            component={OutlinedTextField}
            label="kyc.address_city"
            autoComplete="postal-address-locality"
            validate={required}
          />
          <Field
            form={form}
            name="street"
            component={OutlinedTextField}
            label="kyc.address"
            autoComplete="street-address"
            validate={required}
          />
          <Field
            form={form}
            name="zip_code"
            component={OutlinedTextField}
            label="kyc.address_zip_code"
            autoComplete="postal-code"
            validate={required}
          />
        </View>
      </Form>
    </Wrapper>
  );
}

/**
 * The footer's button has a fixed width and is pushed to the end of the row.
 */
const styles = StyleSheet.create({
  fields: { paddingHorizontal: Spacing.MainHorizontal, paddingTop: 20, gap: 5 },
  footer: { alignItems: 'flex-end' },
  button: { width: 140 },
});
