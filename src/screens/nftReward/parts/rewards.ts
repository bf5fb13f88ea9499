/*
 * Turns the raw data of rewards into what the screens show, and decides which of their bodies is
 * shown. The functions keep no state between calls. A type that is not known here is no error: it
 * has no picture, and its texts come back empty.
 */
import type { NFTItem, NFTReward } from '../../../api';
import { Images } from '../../../assets/images';
import { t, tText } from '../../../i18n';
import { settings } from '../../../settings';

/**
 * Each entry is a function, so Images is read only when that picture is asked for.
 */
const pictures: Partial<Record<string, () => number | object>> = {
  diamond_membership: () => Images.nft.membership as object,
  first_deposit: () => Images.nft.firstDeposit as object,
  five_years: () => Images.nft.fiveYears as object,
};
/**
 * Without hasOwn a type such as "constructor" would find what every object inherits.
 */
export const pictureOf = (type: string) => (Object.hasOwn(pictures, type) ? pictures[type]?.() : undefined);

/**
 * The empty default makes a missing text falsy, which badgeOf relies on to give no badge.
 */
const textOf = (type: string, part: 'headline' | 'name') =>
  tText(`nft_reward.rewards.${type}.${part}`, { defaultValue: '' });
export const headlineOf = (type: string) => textOf(type, 'headline');
export const nameOf = (type: string) => textOf(type, 'name');
export const badgeOf = (type: string) => nameOf(type) && t('nft_reward.badge', { name: nameOf(type) });

/** A reward with all its colours. */
export interface RewardGroup {
  type: string;
  title: string;
  data: NFTReward[];
}

export function groupRewards(rewards: NFTReward[]): RewardGroup[] {
  const groups = new Map<string, NFTReward[]>();
  // A Map keeps the order in which its keys were first set: types a, b, a give the group a with
  // two rewards, then b with one.
  for (const reward of rewards) groups.set(reward.type, [...(groups.get(reward.type) ?? []), reward]);
  return [...groups].map(([type, data]) => ({ type, title: headlineOf(type), data }));
}

export const getUrlVideo = (hash: string) => `${settings.DOMAIN_URL}nft-api/ipfs/${encodeURIComponent(hash)}`;

/** "00000042" */
export const uniqueNumber = ({ id }: NFTItem) => id.padStart(8, '0');

/** An address on Polygon: nothing may stand around it. */
export function validateAddress(value?: string): string | undefined {
  if (!value) return 'validator.required';
  // Gives a text key for the error, or undefined when the form is right. Without the m flag, $
  // matches at the very end only, so a trailing line break fails too.
  return /^0x[a-fA-F0-9]{40}$/.test(value) ? undefined : 'validator.valid_coin_address';
}

/** What stands below the header: with one kind of list alone there is nothing to choose from. */
export function bodyOf(rewards: unknown[] | undefined, owned: unknown[] | undefined) {
  // A list that is undefined is not taken for an empty one: [1] with undefined gives 'tabs', [1]
  // with [] gives 'claim'.
  if (owned?.length && rewards?.length === 0) return 'owned';
  if (rewards?.length && owned?.length === 0) return 'claim';
  return rewards?.length === 0 && owned?.length === 0 ? 'intro' : 'tabs';
}
