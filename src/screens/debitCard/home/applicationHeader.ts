import type { CardApplication, PhoneVerification } from '../../../api';
import { APTO_VERIFICATION_STATUS } from '../records';

/** What stands over an application, by how far it has come. `isCode`: a code that was sent has to be entered. */
export function applicationHeader(apply?: CardApplication, verification?: PhoneVerification) {
  if (apply?.disclaimer_url) return { title: 'apto.agreement_title' };
  if (!apply && verification?.status === APTO_VERIFICATION_STATUS.PENDING) {
    return { title: 'apto.sms_confirm_title', isCode: true };
  }
  return { title: 'apto.verify_title', desc: 'apto.confirm_note_1' };
}
