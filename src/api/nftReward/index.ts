import { useSelector } from 'react-redux';
import { ActionTypesEnum, type CachedRecords, type RootState, store, updateReduxAction } from '../../store';
import { Utils } from '../../utils';
import { type Fields, jsonIn, knownRecords, numberOf, recordOf, textOf } from '../answers';
import { own } from '../auth/session';
import { GOOGLE_CAPTCHA_ERROR_CODE } from '../codes';
import { fetchTool } from '../fetchTool';
import { type CryptoExternalAddress, SavedAddressServices } from '../savedAddresses';
import type { Order } from '../sendOrder';
import { askShared, useChanges } from '../useShared';
import type { CaptchaHandle, Retries } from '../withCaptcha';

/** A reward in one of its colours, to be claimed. */
export interface NFTReward {
  id: string;
  /** "diamond_membership", "first_deposit" or "five_years". */
  type: string;
  name?: string;
  title?: string;
  /** Markdown. */
  description?: string;
  /** Paragraphs. */
  message?: string;
  /** Of the video. */
  ipfs_hash?: string;
  /** Addresses of pictures: a small one, and the colour. */
  image_url?: string;
  color?: string;
}

/** A reward that the customer owns. */
export interface NFTItem {
  id: string;
  /** "minted" can be sent away. */
  status?: string;
  created_at?: string;
  signup_date?: string;
  kyc_date?: string;
  reward: NFTReward;
}

declare module '../../store/cache' {
  interface CachedRecords {
    reward: NFTReward[];
    info: NFTItem[];
    cryptoAddress: CryptoExternalAddress[];
    /** The tab that was chosen last. */
    step: number;
  }
}
type Name = 'reward' | 'info' | 'cryptoAddress' | 'step';

const rewardOf = (row: Fields): NFTReward => ({
  id: textOf(row.id) ?? '',
  type: textOf(row.type) ?? '',
  name: textOf(row.name),
  title: textOf(row.title),
  description: textOf(row.description),
  message: textOf(row.message),
  ipfs_hash: textOf(row.ipfs_hash),
  image_url: textOf(row.image_url),
  color: textOf(row.color),
});

/** Dates in a text of their own: an unreadable one tells nothing. */
function datesIn(extra: unknown) {
  const { signup_date, kyc_date } = recordOf(jsonIn(extra));
  return { signup_date: textOf(signup_date), kyc_date: textOf(kyc_date) };
}

export const nftItemOf = (row: Fields): NFTItem => ({
  id: textOf(row.id) ?? '',
  status: textOf(row.status),
  created_at: textOf(row.created_at),
  ...datesIn(row.extra_data),
  reward: rewardOf(recordOf(row.reward)),
});

async function listOf<Row>(url: string, read: (row: Fields) => Row): Promise<Row[]> {
  const answer = await own(url, () => fetchTool.get<unknown>(url));
  const { Result, result } = recordOf(answer);
  return knownRecords(Result ?? result ?? answer, url).map(read);
}

const keyOf = <Key extends Name>(name: Key) => Utils.getReduxKeyFromUser(name);
function keep<Key extends Name>(name: Key, value: CachedRecords[Key]) {
  store.dispatch(updateReduxAction(keyOf(name) as `${string}|${Name}`, value, ActionTypesEnum.SET_NFT_REWARD));
}

const group = 'nft-api/users/';
const ask = <Key extends Name>(name: Key, url: string, load: () => Promise<CachedRecords[Key]>) =>
  askShared(url, async () => {
    const answer = await load();
    keep(name, answer);
    return answer;
  });

/** The three lists, each by itself: one that can't be had stays as it was. */
const refreshNFTs = async (): Promise<void> => {
  await Promise.allSettled([
    ask('reward', `${group}reward`, () => listOf(`${group}reward`, rewardOf)),
    ask('info', `${group}info`, () => listOf(`${group}info`, nftItemOf)),
    ask('cryptoAddress', 'api/auth/crypto-external-addresses', () => SavedAddressServices.getSavedAddresses()),
  ]);
};

/** What was answered last, also on an earlier visit; nothing where there never was a list. */
export function useNFTRecord<Key extends Name>(name: Key): CachedRecords[Key] | undefined {
  const held = useSelector(({ nftReward }: RootState) => nftReward[keyOf(name)]) as CachedRecords[Key] | undefined;
  return name === 'step' || Array.isArray(held) ? held : undefined;
}

/** Has the lists asked for again when a claim or a transfer has changed them. */
export const useNFTChanges = () => useChanges(`${group}reward ${group}info`, refreshNFTs);

/** Either list can have changed. */
const order = (path: string, data: object, captcha: CaptchaHandle | null, retries: Retries): Order => ({
  url: `${group}${path}`,
  data,
  captcha,
  retries,
  isCaptchaRefused: (error) =>
    Utils.checkCaptchaInValid(error) || Number(Utils.getErrorResponseCode(error)) === GOOGLE_CAPTCHA_ERROR_CODE,
  changes: [group],
});

export const NFTRewardServices = {
  refresh: refreshNFTs,
  chooseTab: (step: number) => keep('step', step),
  redeem: (reward: NFTReward, captcha: CaptchaHandle | null, retries: Retries) =>
    order('reward/redeem', { reward_id: numberOf(reward.id) ?? reward.id }, captcha, retries),
  transfer: (item: NFTItem, receiver_address: string, captcha: CaptchaHandle | null, retries: Retries) =>
    order('transfer', { id: numberOf(item.id) ?? item.id, network: 'eth', receiver_address }, captcha, retries),
};
