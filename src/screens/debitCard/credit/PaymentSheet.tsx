import type { CardCreditSummary } from '../../../api';
import { BottomSheetModal, HeaderModalTitle } from '../../../components';
import type { useSheet } from '../funds/useSheet';
import { debitStyles } from '../styles';
import { refreshCredit } from './creditData';
import { DebitCardCreditPaymentForm } from './DebitCardCreditPaymentForm';

interface PaymentSheetProps {
  sheet: ReturnType<typeof useSheet>;
  id?: number | string;
  summary: CardCreditSummary;
}

/** Where one credit is paid back, or all of them. */
export const PaymentSheet = ({ sheet: { sheet, close, onClosed }, id, summary }: PaymentSheetProps) => (
  <BottomSheetModal
    ref={sheet}
    theme="dark"
    label="credit.btn_confirm_payment"
    contentStyle={debitStyles.modalContainer}
    onCLose={onClosed}
  >
    <HeaderModalTitle badgeTitle="credit.title" title="credit.btn_confirm_payment" />
    <DebitCardCreditPaymentForm id={id} summary={summary} onHideAddFunds={close} onRefresh={refreshCredit} />
  </BottomSheetModal>
);
