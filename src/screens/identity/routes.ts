/*
 * Names the screens of the identity check and ties them to a shared dynamic import, which is run
 * by a function rather than when this module loads.
 */
import { holding, late, unfilmed } from '../../components/pages/screen';
import type { IdentityParams } from './entry/nextScreen';

const load = () => import('./screens');

const stack = holding(late(load, 'SubmitKYCNavigation'), {
  SUBMIT_KYC: late(load, 'SubmitKYC'),
  SUBMIT_KYC_DETAIL: late(load, 'SubmitKYCDetail'),
  SUBMIT_KYC_UPLOAD_DOCUMENT: late(load, 'SubmitKYCUploadDocument', 'webViewModal'),
  SUBMIT_KYC_COMPANY: late(load, 'SubmitKYCCompany', 'webViewModal'),
});

interface GroupProps {
  route: { params: IdentityParams | undefined };
}

/**
 * `Object.assign` keeps the group callable while giving it the stack's `inside`.
 */
export const routes = unfilmed({
  SUBMIT_KYC_GROUP: Object.assign((props: GroupProps) => stack(props), { inside: stack.inside }),
});
