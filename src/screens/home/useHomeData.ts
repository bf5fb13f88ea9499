import {
  AuthServices,
  askShared,
  fetchTool,
  fetchToolWithRedux,
  refresh,
  reload,
  useLoOverview,
  useShared,
} from '../../api';
import { ActionTypesEnum, AptoReducerEnums } from '../../store';
import { Utils } from '../../utils';
import type { Invested } from './card/wealth';

const record = (answer: unknown): Record<string, unknown> => {
  // Without a payload the whole answer arrives.
  if (typeof answer !== 'object' || answer === null || Array.isArray(answer) || 'Result' in answer) throw answer;
  return answer as Record<string, unknown>;
};
const amount = (value: unknown): number => {
  if (value === null || value === undefined || value === '' || !Number.isFinite(Number(value))) throw value;
  return Number(value);
};

const address = {
  balance: 'api/auth/profile-interest',
  membership: 'saving-api/reward/membership/',
  profile: 'api/auth/profile',
  rewards: 'spending-api/reward/rewards/summary/',
  deposits: 'saving-api/saving/matched-term-deposits/',
  originators: 'lo-api/lo-investment/investment-overview/',
  lottery: 'saving-lottery-api/auth/balance',
  attributes: 'api/auth/attributes',
};

const loadRewards = () =>
  fetchToolWithRedux({
    url: address.rewards,
    method: 'GET',
    reduxType: Utils.getReduxKeyFromUser(AptoReducerEnums.ticket_reward),
    type: ActionTypesEnum.SET_APTO,
  });

async function loadDeposits(): Promise<Invested['matchedTermDeposits']> {
  const answer = await fetchTool.get(address.deposits);
  if (!Array.isArray(answer)) throw answer;
  return answer.filter((deposit) => typeof deposit === 'object' && deposit !== null);
}
const loadLottery = async () => amount(record(record(await fetchTool.get(address.lottery)).result).balance);
const loadAttributes = async (): Promise<{ IsBorrower?: boolean }> => record(await fetchTool.get(address.attributes));

const addresses = Object.values(address);
export const reloadHome = () => reload(...addresses);
/** For whoever comes back: money can have arrived by itself, the rest may be a minute old. */
export function refreshHome() {
  void refresh(...addresses);
  askShared(address.balance, AuthServices.getProfileInterest).catch(() => undefined);
}

/** Everything that the home tab shows. Each part comes by itself: one that fails leaves what was known of it. */
export function useHomeData() {
  // These three land in the store, and so do the rewards.
  const known = [
    useShared(address.balance, AuthServices.getProfileInterest),
    useShared(address.membership, AuthServices.getMemberShipRedux),
    useShared(address.profile, AuthServices.getUserProfile),
  ];
  useShared(address.rewards, loadRewards);
  return {
    matchedTermDeposits: useShared(address.deposits, loadDeposits).data,
    loSummary: useLoOverview().data,
    totalLotteryInvest: useShared(address.lottery, loadLottery).data,
    attributes: useShared(address.attributes, loadAttributes).data,
    loading: known.some(({ loading }) => loading),
  };
}
