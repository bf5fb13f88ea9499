import { late } from '../../components/pages/screen';

export const routes = {
  TRANSFER: late(() => import('./form/Transfer'), 'Transfer'),
  TRANSFER_CONFIRM: late(() => import('./confirm/TransferConfirm'), 'TransferConfirm'),
  TRANSFER_COMPLETE: late(() => import('./confirm/TransferComplete'), 'TransferComplete'),
};
