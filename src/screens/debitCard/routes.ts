import { holding, late, unfilmed } from '../../components/pages/screen';

const nonUS = late(() => import('./notices/DebitCardNonUS'), 'DebitCardNonUS');

export const routes = {
  ...unfilmed({
    APTO_GROUP: holding(
      late(() => import('./home/AptoNavigation'), 'AptoNavigation'),
      {
        APTO: late(() => import('./home/Apto'), 'Apto'),
        APTO_NEED_KYC: late(() => import('./notices/AptoNeedVerifyKYC'), 'AptoNeedVerifyKYC'),
        APTO_HISTORY: late(() => import('./history/DebitCardHistoryBalance'), 'DebitCardHistoryBalance'),
        APTO_STATEMENT: late(() => import('./statements/DebitCardStatement'), 'DebitCardStatement'),
        APTO_NON_US: nonUS,
        APTO_STATEMENT_DETAIL: late(
          () => import('./statements/DebitCardStatementDetail'),
          'DebitCardStatementDetail',
          'webViewModal',
        ),
      },
    ),
  }),
  PICK_ADDRESS: late(() => import('./address/PickAddress'), 'PickAddress', 'webViewModal'),
  CREDIT_GROUP: holding(
    late(() => import('./credit/CreditPaymentNavigation'), 'CreditPaymentNavigation'),
    {
      CREDIT: late(() => import('./credit/DebitCardHistoryCredit'), 'DebitCardHistoryCredit'),
      APTO_NON_US: nonUS,
    },
  ),
};
