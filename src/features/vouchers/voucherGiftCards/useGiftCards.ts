import { useEffect, useEffectEvent, useState } from 'react';
import {
  useAvailableWithdraw,
  useLoad,
  useRetailers,
  type VoucherProduct,
  VoucherServices,
  type VoucherVariation,
} from '../../../api';
import { logGiftCards } from './log';

/** Shops, and the gift cards of the chosen one. */
export function useGiftCards() {
  const retailers = useRetailers();
  const [picked, setPicked] = useState<VoucherProduct>();
  const retailer = picked ?? retailers.data?.[0];
  const id = retailer?.id;
  // A new shop has nothing of the former one: no amounts, no terms, no choice.
  const detail = useLoad(`retailer ${id}`, async () => (id === undefined ? null : VoucherServices.getRetailer(id)));
  const [choice, setChoice] = useState<{ of: number; variation: VoucherVariation }>();
  const variations = detail.data?.variations ?? [];
  const variation = choice && choice.of === id ? choice.variation : variations[0];

  const logRetailer = useEffectEvent(() => retailer && logGiftCards('giftCards', retailer));
  useEffect(() => {
    if (id !== undefined) logRetailer();
  }, [id]);
  // Somebody may go to fetch money, and come back.
  useAvailableWithdraw({ PlaidID: 0, IsWithdrawFiat: false });

  const choose = (chosen: VoucherVariation) => {
    if (!retailer) return;
    setChoice({ of: retailer.id, variation: chosen });
    logGiftCards('giftCards', { ...retailer, ...chosen });
  };
  return { retailers, retailer, pick: setPicked, detail, variations, variation, choose };
}
