import { useState } from 'react';
import { isSettled, useAchLimits, useDepositMethods, usePatience } from '../../../api';
import { useLinkedBanks } from '../../../features';
import { type DepositMethodKey, firstChoice, isUsable, offeredMethods } from '../methods';
import { usePromotion } from '../promotion';

/** What a deposit begins with: the ways to pay, and what speaks for one of them. */
export function useDeposit() {
  const methods = useDepositMethods();
  const limits = useAchLimits();
  const banks = useLinkedBanks();
  const promotion = usePromotion();
  const [picked, setPicked] = useState<DepositMethodKey>();
  const isPatient = usePatience();

  const offered = offeredMethods(methods.data ?? []).filter(isUsable);
  const areSettled = [methods, limits, banks].every(isSettled);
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
    loading: !areSettled || (isPatient && !isSettled(promotion)),
    /** Nothing is ordered by what the last visit was told. */
    isFresh: !methods.loading && !limits.loading,
  };
}
