/*
 * Pairs each borrow route with a dynamic import of its module and the name of the export to show.
 */
import { late } from '../../components/pages/screen';

export const routes = {
  BORROW: late(() => import('./form/Borrow'), 'Borrow'),
  BORROW_CONFIRM: late(() => import('./confirm/BorrowConfirm'), 'BorrowConfirm'),
  BORROW_COMPLETE: late(() => import('./confirm/BorrowComplete'), 'BorrowComplete'),
  BORROW_AMA: late(() => import('./event/BorrowAma'), 'BorrowAma'),
};
