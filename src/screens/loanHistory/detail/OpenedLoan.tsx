import type { ComponentProps } from 'react';
import { type CollateralLoan, useLoan } from '../../../api';
import { Shown } from '../../../components';
import { LoanHistoryDetail } from './LoanHistoryDetail';

type OpenedLoanProps = { id: CollateralLoan['ID'] } & Omit<ComponentProps<typeof LoanHistoryDetail>, 'item'>;

/** A loan of the list, in its sheet: that is there at once, and can be left while it loads. */
export const OpenedLoan = ({ id, ...host }: OpenedLoanProps) => (
  <Shown of={useLoan(id)} minHeight={320}>
    {(loan) => <LoanHistoryDetail item={loan} {...host} />}
  </Shown>
);
