import type { ComponentProps } from 'react';
import { type TermDeposit, useTermDeposit } from '../../../api';
import { Shown } from '../../../components/pages/shown';
import { InvestmentHistoryDetail } from '../investmentHistoryDetail';

type OpenedDepositProps = { id: TermDeposit['id'] } & Omit<ComponentProps<typeof InvestmentHistoryDetail>, 'item'>;

/** A deposit of the list, in its sheet: that is there at once, and can be left while it loads. */
export const OpenedDeposit = ({ id, ...host }: OpenedDepositProps) => (
  <Shown of={useTermDeposit(id)} minHeight={320}>
    {(deposit) => <InvestmentHistoryDetail item={deposit} {...host} />}
  </Shown>
);
