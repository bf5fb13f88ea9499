import { holding, late } from '../../components/pages/screen';

const coming = () => late(() => import('./parts/NotBuiltYet'), 'NotBuiltYet');
const nonUS = late(() => import('./notices/DebitCardNonUS'), 'DebitCardNonUS');

export const routes = {
  APTO_GROUP: holding(
    late(() => import('./home/AptoNavigation'), 'AptoNavigation'),
    {
      APTO: coming(),
      APTO_NEED_KYC: late(() => import('./notices/AptoNeedVerifyKYC'), 'AptoNeedVerifyKYC'),
      APTO_HISTORY: coming(),
      APTO_STATEMENT: coming(),
      APTO_NON_US: nonUS,
      // Comes in as 'webViewModal'.
      APTO_STATEMENT_DETAIL: coming(),
    },
  ),
  PICK_ADDRESS: late(() => import('./address/PickAddress'), 'PickAddress', 'webViewModal'),
  CREDIT_GROUP: holding(
    late(() => import('./credit/CreditPaymentNavigation'), 'CreditPaymentNavigation'),
    { CREDIT: coming(), APTO_NON_US: nonUS },
  ),
};
