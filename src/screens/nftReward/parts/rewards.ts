import type { NFTItem, NFTReward } from '../../../api';
import { Images } from '../../../assets/images';
import { settings } from '../../../settings';

interface RewardTexts {
  headline: string;
  badge: string;
  picture: () => number | object;
}

const texts: Partial<Record<string, RewardTexts>> = {
  diamond_membership: {
    headline: 'Become a Diamond member',
    badge: 'Diamond Membership Reward',
    picture: () => Images.nft.membership as object,
  },
  first_deposit: {
    headline: 'Your first deposit',
    badge: 'First Deposit Reward',
    picture: () => Images.nft.firstDeposit as object,
  },
  five_years: {
    headline: 'Your Five-Year Tarvelle Anniversary!',
    badge: '5 Year Anniversary Reward',
    picture: () => Images.nft.fiveYears as object,
  },
};
const textsOf = (type: string) => (Object.hasOwn(texts, type) ? texts[type] : undefined);

export const headlineOf = (type: string) => textsOf(type)?.headline ?? '';
export const badgeOf = (type: string) => textsOf(type)?.badge ?? '';
export const pictureOf = (type: string) => textsOf(type)?.picture();

/** A reward with all its colours. */
export interface RewardGroup {
  type: string;
  title: string;
  data: NFTReward[];
}

export function groupRewards(rewards: NFTReward[]): RewardGroup[] {
  const groups = new Map<string, NFTReward[]>();
  for (const reward of rewards) groups.set(reward.type, [...(groups.get(reward.type) ?? []), reward]);
  return [...groups].map(([type, data]) => ({ type, title: headlineOf(type), data }));
}

export const getUrlVideo = (hash: string) => `${settings.DOMAIN_URL}nft-api/ipfs/${encodeURIComponent(hash)}`;

/** "00000042" */
export const uniqueNumber = ({ id }: NFTItem) => id.padStart(8, '0');

/** An address on Polygon: nothing may stand around it. */
export function validateAddress(value?: string): string | undefined {
  if (!value) return 'validator.required';
  return /^0x[a-fA-F0-9]{40}$/.test(value) ? undefined : 'validator.valid_coin_address';
}

/** What stands below the header: with one kind of list alone there is nothing to choose from. */
export function bodyOf(rewards: unknown[] | undefined, owned: unknown[] | undefined) {
  if (owned?.length && rewards?.length === 0) return 'owned';
  if (rewards?.length && owned?.length === 0) return 'claim';
  return rewards?.length === 0 && owned?.length === 0 ? 'intro' : 'tabs';
}
