import { useRef } from 'react';
import { ActivityServices, type CaptchaHandle, type RecordID } from '../../../api';
import { GoogleCaptcha } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { LIMIT_RETRY_TIME } from '../../../tables';
import { type ErrorRecord, Utils } from '../../../utils';
import { SupportForm } from './SupportForm';

/** Asks support about a deposit. */
export function AccountActivityDepositZendesk({ route }: ScreenProps<{ id: RecordID }>) {
  const { id } = route.params;
  const captcha = useRef<CaptchaHandle>(null);
  /** Tries with another token, in the whole visit. */
  const retries = useRef(LIMIT_RETRY_TIME);
  const isCaptchaRefused = (error: ErrorRecord) => {
    const isRefused = Utils.checkCaptchaInValid(error);
    if (isRefused) retries.current -= 1;
    return isRefused;
  };
  return (
    <SupportForm
      id={id}
      label="account_activity_detail.deposit.zendesk.note"
      requestOf={(content) => ({
        ...ActivityServices.askAboutDeposit(id, content || `I have issue with tnx: ${id}`, captcha.current),
        retries: retries.current,
        isCaptchaRefused,
      })}
      duration={5000}
      failureOf={() => ({ message: 'common.error', no_send_report: true })}
    >
      <GoogleCaptcha ref={captcha} />
    </SupportForm>
  );
}
