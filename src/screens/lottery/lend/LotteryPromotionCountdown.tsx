import { useEffect } from 'react';
import { reloadPromotionList, usePromotionList } from '../../../api';
import { useIsScreenOpen, useReturn } from '../../../components/pages/hooks';
import { Utils } from '../../../utils';

/** Asks for the promotions again once the lottery's own one has ended. Nothing of it is seen. */
export function LotteryPromotionCountdown() {
  const { data } = usePromotionList();
  const isOpen = useIsScreenOpen();
  const ask = () => void reloadPromotionList();
  useReturn(ask);
  const end = Utils.timeOf(data?.find(({ key }) => key === 'lottery')?.to_date);
  useEffect(() => {
    if (!isOpen || !(end > Date.now())) return undefined;
    const timer = setInterval(() => {
      if (end - 1000 > Date.now()) return;
      clearInterval(timer);
      void reloadPromotionList();
    }, 1000);
    return () => clearInterval(timer);
  }, [end, isOpen]);
  return null;
}
