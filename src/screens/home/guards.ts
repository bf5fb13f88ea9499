import { openGuarded as open } from '../../features';
import type { PlainRoute, RouteParams } from '../../navigation/navigationRef';

/** What has to be in order before a screen opens. */
export interface Guards {
  isRequired2Fa?: boolean;
  checkSuspendWithdrawalTo?: boolean;
  isRequiredKyc?: boolean;
}

/** Opens a screen, or tells the first thing that is in its way and how to go on. */
export function openGuarded(screen: PlainRoute, guards: Guards = {}, params?: RouteParams[PlainRoute]) {
  const { isRequired2Fa, checkSuspendWithdrawalTo, isRequiredKyc } = guards;
  open(
    [
      ...(isRequired2Fa ? (['secondFactor'] as const) : []),
      ...(checkSuspendWithdrawalTo ? (['withdrawals'] as const) : []),
      ...(isRequiredKyc ? (['identity'] as const) : []),
    ],
    screen,
    params,
  );
}
