import { useState } from 'react';
import { AuthServices, DepositServices, isSettled, useLoad } from '../../../api';
import { useAccount } from '../../../store';
import { type DepositMethodKey, firstChoice, offeredMethods } from '../methods';
import { loadPromotion } from '../promotion';

/** What a deposit begins with: the ways to pay, and what speaks for one of them. */
export function useDeposit() {
  const country = useAccount('infoLocation')?.country_code;
  const methods = useLoad(`methods ${country}`, async () => offeredMethods(await DepositServices.getMethods()));
  const limits = useLoad('limits', DepositServices.getAchLimits);
  const banks = useLoad('banks', async () => (await AuthServices.getLinkedBanks()) ?? []);
  const promotion = useLoad('promotion', loadPromotion);
  const [picked, setPicked] = useState<DepositMethodKey>();

  const offered = methods.data ?? [];
  const areSettled = [methods, limits, banks, promotion].every(isSettled);
  const automatic = areSettled ? firstChoice(offered, Boolean(banks.data?.length)) : undefined;
  return {
    methods,
    offered,
    method: offered.find(({ key }) => key === picked) ?? automatic,
    pick: setPicked,
    hasBank: Boolean(banks.data?.length),
    limits: limits.data,
    reloadLimits: limits.reload,
    promotion: promotion.data?.promotion,
    reloadPromotion: promotion.reload,
    loading: !areSettled || promotion.loading,
  };
}
