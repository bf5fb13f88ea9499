import { useDemoBalance, useProfileInterest } from '../../../api';
import { useCached } from '../../../store';
import { Utils } from '../../../utils';

/** Cents to stake; absent while nobody knows. */
export function useBalance(trial: boolean) {
  const live = useCached('profileInterest');
  const own = useProfileInterest();
  const demo = useDemoBalance(trial);
  if (!trial) return { cents: live?.BrenmoorBalance, failed: own.failed && !live, reload: own.reload };
  const cents = demo.data === undefined ? undefined : Utils.formatAmountToServer(demo.data);
  return { cents, failed: demo.failed, reload: demo.reload };
}
