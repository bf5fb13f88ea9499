/*
 * Maps route names to screens that are imported late, each entry naming the export to take from
 * its module.
 */
import { late, unfilmed } from '../../components/pages/screen';

export const routes = {
  VOUCHER: late(() => import('./shop/Voucher'), 'Voucher'),
  VOUCHER_GROUP: late(() => import('./retailers/VoucherGroup'), 'VoucherGroup'),
  // Gift cards are as good as money.
  ...unfilmed({
    VOUCHER_HISTORY: late(() => import('./history/VoucherHistory'), 'VoucherHistory'),
    VOUCHER_COMPLETE: late(() => import('./complete/VoucherComplete'), 'VoucherComplete'),
  }),
};
