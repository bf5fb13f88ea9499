import type { ReserveRecord } from '../../../api';
import { RESERVE_STATUS, type ShownStatus } from '../../../tables';

/** How a transfer stands. Money for a bank has states that no transfer is in. */
export const statusOf = ({ Status }: ReserveRecord): ShownStatus | undefined => RESERVE_STATUS[String(Status)];
