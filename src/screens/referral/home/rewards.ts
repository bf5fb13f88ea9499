import type { Membership } from '../../../store';
import { Utils } from '../../../utils';
import { decimalOrZero } from '../../../utils/decimal';

/** What a friend brings, as texts say it: dollars, and percent of their interest. */
export interface FriendRewards {
  deposit: string;
  borrow: string;
  share: string;
}

const plain = (value: ReturnType<typeof decimalOrZero>) => (value.isNaN() ? '0' : value.toFixed());

/** In the US a higher level brings more for each friend. */
export function friendRewards(membership: Membership | undefined, isUS: boolean): FriendRewards {
  const { referral_reward, referral_borrow_reward, referral_flex_reward, settings } = membership ?? {};
  const [deposit, borrow, share] = [referral_reward, referral_borrow_reward, referral_flex_reward].map((value) =>
    decimalOrZero(value ?? 0),
  ) as [ReturnType<typeof decimalOrZero>, ReturnType<typeof decimalOrZero>, ReturnType<typeof decimalOrZero>];
  const level = isUS ? Utils.getCurrentLevel(membership) : 0;
  const percent = share.times(100);
  if (!level) return { deposit: plain(deposit), borrow: plain(borrow), share: plain(percent) };
  const factor = settings?.[level]?.REFERRAL ?? 1;
  const more = deposit.times(factor);
  return {
    deposit: plain(more),
    borrow: plain(more.gt(borrow) ? more : borrow),
    share: plain(percent.times(factor)),
  };
}
