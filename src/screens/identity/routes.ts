import { holding, late } from '../../components/pages/screen';
import type { IdentityParams } from './entry/nextScreen';

const stack = holding(
  late(() => import('./entry/SubmitKYCNavigation'), 'SubmitKYCNavigation'),
  {
    SUBMIT_KYC: late(() => import('./entry/SubmitKYC'), 'SubmitKYC'),
    SUBMIT_KYC_DETAIL: late(() => import('./detail/SubmitKYCDetail'), 'SubmitKYCDetail'),
    SUBMIT_KYC_UPLOAD_DOCUMENT: late(
      () => import('./upload/SubmitKYCUploadDocument'),
      'SubmitKYCUploadDocument',
      'webViewModal',
    ),
    SUBMIT_KYC_COMPANY: late(() => import('./entry/SubmitKYCCompany'), 'SubmitKYCCompany', 'webViewModal'),
  },
);

interface GroupProps {
  route: { params: IdentityParams | undefined };
}

export const routes = {
  SUBMIT_KYC_GROUP: Object.assign((props: GroupProps) => stack(props), { inside: stack.inside }),
};
