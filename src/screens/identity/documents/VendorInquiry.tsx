import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { IdentityServices, sendOrder, useBusy } from '../../../api';
import { InquiryIllustration } from '../../../assets/images/InquiryIllustration';
import { startInquiry } from '../../../platform/identity';
import { AccountReducerEnums, setAlert, setToast, store, updateReduxAction, useProfile } from '../../../store';
import { type ErrorRecord, Utils } from '../../../utils';
import { Reason } from '../parts/Reason';
import { usePageWidth } from '../parts/usePageWidth';
import { useReasonsOf } from '../rejections';
import { StepFrame } from '../wizard/StepFrame';
import { failureOf, type StepProps } from '../wizard/steps';
import { inquiryOf } from './inquiry';

/** The platform doesn't take this check: the customer has to know before anything else. */
const refused = -1095;

function tellFailure(error: ErrorRecord) {
  const message = Utils.getErrorRequestMessage(error);
  const isRefused = Utils.getErrorResponseCode(error) === refused;
  if (isRefused) setAlert('kyc.error', message, [], true, 'fail');
  else setToast({ message });
}

/** Clears the way that lies behind the customer. */
function endWizard() {
  for (const key of [AccountReducerEnums.userKYCStep, AccountReducerEnums.userKYCErrors]) {
    store.dispatch(updateReduxAction(key, null));
  }
}

/** For people outside the US: a vendor looks at their document and their face. */
export function VendorInquiry({ setLoading, onChangeTab }: StepProps) {
  const profile = useProfile();
  const width = usePageWidth();
  const reasons = useReasonsOf('documents');
  const { busy, begin, setBusy } = useBusy();
  /** A finished check that the platform has not heard of: nobody has to show their face twice for it. */
  const unreported = useRef<string>(undefined);

  const report = async (inquiryId: string) => {
    setLoading(true);
    unreported.current = inquiryId;
    const outcome = await sendOrder(IdentityServices.reportInquiry(inquiryId));
    const failure = await failureOf(outcome);
    // Without a status nobody has judged it.
    if (!failure || (outcome.result === 'refused' && outcome.error.status)) unreported.current = undefined;
    if (failure) tellFailure(failure);
    else endWizard();
    setLoading(false);
  };

  const verify = async () => {
    if (!profile || !begin()) return;
    try {
      if (unreported.current) return await report(unreported.current);
      const result = await startInquiry(inquiryOf(profile));
      if (result.end === 'completed') await report(result.inquiryId);
    } catch {
      // The vendor doesn't know what it is to ask for.
      setToast({ message: 'common.error' });
    } finally {
      setBusy(false);
    }
  };

  return (
    <StepFrame nextTitle="kyc.btn_verify_now" onNext={() => void verify()} busy={busy} onBack={() => onChangeTab(1)}>
      <View style={styles.picture}>
        <InquiryIllustration width={Math.min(width, 420)} />
      </View>
      {reasons.map((reason) => (
        <Reason key={reason} text={reason} />
      ))}
    </StepFrame>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center', paddingVertical: 10 } });
