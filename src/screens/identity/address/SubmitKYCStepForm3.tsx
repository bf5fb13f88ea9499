import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { IdentityServices } from '../../../api';
import { OutlinedTextField, Picker, RegionField } from '../../../components';
import type { ScreenNavigation } from '../../../components/pages/screen';
import {
  AccountReducerEnums,
  changeField,
  Field,
  Form,
  readForm,
  refillForm,
  store,
  updateReduxAction,
  useAccount,
  useFormValue,
  useProfile,
} from '../../../store';
import { USER_ACTIONS } from '../../../tables';
import { Validators } from '../../../utils';
import { SubmitKYCDocumentUpload } from '../documents/SubmitKYCDocumentUpload';
import { marked } from '../parts/marked';
import { keepReasonsOf, useRejection } from '../rejections';
import { documentOf, hasInquiry, isAmerican } from '../rules';
import { proofOfAddress, UN_SUPPORT_STATES } from '../tables';
import { StepFrame } from '../wizard/StepFrame';
import { type StepProps, useSubmission } from '../wizard/steps';
import {
  type AddressValues,
  addressCountries,
  addressDetails,
  addressValues,
  FORM_SUBMIT_KYC_STEP_3 as form,
} from './address';

const { required } = Validators;
const action = USER_ACTIONS.ME_PROFILE.kycUpdateProfileInfoAddress;

const Country = marked(Picker, 'addressCountry');
const Region = marked(RegionField, 'addressRegion');
const City = marked(OutlinedTextField, 'addressCity');
const PostalCode = marked(OutlinedTextField, 'addressPostalCode');
const Street = marked(OutlinedTextField, 'addressStreet1');

/** Where somebody lives, and the paper that proves it. */
export function SubmitKYCStepForm3(props: StepProps) {
  const { onChangeTab, logUserActivities } = props;
  const navigation = useNavigation() as unknown as ScreenNavigation;
  const profile = useProfile();
  const place = useAccount('infoLocation');
  const isInquiryOn = hasInquiry(useAccount('systemConfig'));
  const isUS = isAmerican(profile, place);
  /** The vendor's check is still to come. */
  const hasVendor = isInquiryOn && !isUS;
  const offered = addressCountries(isUS);
  const country = useFormValue(form, 'AddressCountry')?.value;
  const { key } = proofOfAddress;
  const rejection = useRejection(key);
  const documentUploaded = documentOf(profile, key);
  const [isMissed, setMissed] = useState(false);
  const page = useRef<ScrollView>(null);
  const { busy, submit } = useSubmission(props);

  useLayoutEffect(() => {
    if (profile) refillForm(form, addressValues(profile, place, addressCountries(isAmerican(profile, place))));
  }, [profile, place]);
  // A region of the one country is none of the other, whoever has changed that.
  useLayoutEffect(() => {
    const { AddressCountry, AddressRegion } = readForm(form).initialValues;
    changeField(form, 'AddressRegion', country === AddressCountry?.value ? AddressRegion : '');
  }, [country]);

  const save = (values: AddressValues) => {
    const data = addressDetails(values);
    if (!documentUploaded) {
      setMissed(true);
      page.current?.scrollTo({ y: 0, animated: true });
      logUserActivities({ data: { ...data, isComplete: true }, action });
      return;
    }
    void submit({
      order: IdentityServices.saveAddress(data),
      form,
      action,
      data,
      onDone: () => {
        onChangeTab(isInquiryOn ? 2 : 0);
        if (hasVendor) keepReasonsOf('documents');
        else store.dispatch(updateReduxAction(AccountReducerEnums.userKYCErrors, null));
        if (!isInquiryOn) store.dispatch(updateReduxAction(AccountReducerEnums.userKYCStep, null));
      },
    });
  };

  return (
    <StepFrame
      ref={page}
      submits={form}
      nextTitle={hasVendor ? 'common.button.next' : 'kyc.proof_of_address.btn_submit'}
      busy={busy}
      onBack={() => onChangeTab(hasVendor ? 0 : 1)}
    >
      <SubmitKYCDocumentUpload
        v={proofOfAddress}
        isDone={Boolean(documentUploaded)}
        isError={Boolean(rejection) || (isMissed && !documentUploaded)}
        errorMessage={rejection?.label}
        navigateDocument={() =>
          navigation.navigate('SUBMIT_KYC_UPLOAD_DOCUMENT', {
            ...proofOfAddress,
            documentType: { type: 'proof_of_address' },
            documentUploaded,
            isError: rejection,
            isDocument: true,
            logUserActivities,
          })
        }
      />
      <Form name={form} onSubmit={save}>
        <Field
          form={form}
          name="AddressCountry"
          component={Country}
          options={offered}
          label="kyc.address_country"
          placeholder="kyc.address_country"
          validate={required}
        />
        <Field
          form={form}
          name="AddressRegion"
          component={Region}
          country={country}
          withheld={UN_SUPPORT_STATES}
          label="kyc.address_state"
          validate={required}
        />
        <Field
          form={form}
          name="AddressCity"
          component={City}
          label="kyc.address_city"
          autoComplete="postal-address-locality"
          validate={required}
        />
        <Field
          form={form}
          name="AddressPostalCode"
          component={PostalCode}
          label="kyc.address_zip_code"
          autoComplete="postal-code"
          validate={required}
        />
        <Field
          form={form}
          name="AddressStreet1"
          component={Street}
          label="kyc.address"
          autoComplete="street-address"
          validate={required}
        />
      </Form>
    </StepFrame>
  );
}
