import BigNumber from 'bignumber.js';
import { RESERVE_TRANSFER_TYPE, TransferServices, useLoad } from '../../../api';
import { ArrivalTime } from '../../../components';
import { useAccount } from '../../../store';

/** How soon dollars arrive that are paid out as a stablecoin: large sums of a day are looked at first. */
export function StablecoinArrival({ amount }: { amount: string }) {
  const config = useAccount('systemConfig');
  const { data: cents = 0 } = useLoad('today', () => TransferServices.getTotalToday(RESERVE_TRANSFER_TYPE.STABLECOIN));
  if (!amount) return null;
  const sum = new BigNumber(amount).times(100).plus(cents);
  const total = sum.isNaN() ? new BigNumber(0) : sum;
  const {
    API_RESERVE_STABLECOIN_APPROVE_MIN_AGENT_AMOUNT: agent,
    API_RESERVE_STABLECOIN_APPROVE_MIN_SUPER_AMOUNT: top,
  } = config ?? {};
  if (total.lt(agent || 0)) return <ArrivalTime limit="minute" />;
  return <ArrivalTime limit={total.lte(top || 0) ? '24h' : '48h'} />;
}
