import { useState } from 'react';
import { AuthServices, fetchTool, fetchToolWithRedux } from '../../api';
import { ActionTypesEnum, AptoReducerEnums } from '../../store';
import { Utils } from '../../utils';
import type { LoOverview, MatchedTermDeposit } from './card/wealth';

/** What only the home tab shows. Absent until the platform has answered. */
export interface HomeData {
  matchedTermDeposits?: MatchedTermDeposit[];
  loSummary?: LoOverview;
  /** Dollars. */
  totalLotteryInvest?: number;
  attributes?: { IsBorrower?: boolean };
}

const record = (answer: unknown): Record<string, unknown> => {
  // Without a payload the whole answer arrives.
  if (typeof answer !== 'object' || answer === null || Array.isArray(answer) || 'Result' in answer) throw answer;
  return answer as Record<string, unknown>;
};
const amount = (value: unknown): number => {
  if (value === null || value === undefined || value === '' || !Number.isFinite(Number(value))) throw value;
  return Number(value);
};

/** Each part comes by itself: one that fails leaves the others, and what was known of it. */
const parts: { [Key in keyof HomeData]-?: { url: string; read: (answer: unknown) => HomeData[Key] } } = {
  matchedTermDeposits: {
    url: 'saving-api/saving/matched-term-deposits/',
    read: (answer) => {
      if (!Array.isArray(answer)) throw answer;
      return answer.filter((deposit) => typeof deposit === 'object' && deposit !== null);
    },
  },
  loSummary: {
    url: 'lo-api/lo-investment/investment-overview/',
    read: (answer) => ({ invest_amount: amount(record(answer).invest_amount) }),
  },
  totalLotteryInvest: {
    url: 'saving-lottery-api/auth/balance',
    read: (answer) => amount(record(record(answer).result).balance),
  },
  attributes: { url: 'api/auth/attributes', read: record },
};

/** Loads everything that the home tab shows; rejects when the balance, the membership or the profile can't be had. */
function load(keep: (found: HomeData) => void): Promise<unknown> {
  const others = Object.entries(parts).map(([key, { url, read }]) =>
    fetchTool
      .get(url)
      .then((answer) => keep({ [key]: read(answer) }))
      .catch(() => undefined),
  );
  const rewards = fetchToolWithRedux({
    url: 'spending-api/reward/rewards/summary/',
    method: 'GET',
    reduxType: Utils.getReduxKeyFromUser(AptoReducerEnums.ticket_reward),
    type: ActionTypesEnum.SET_APTO,
  }).catch(() => undefined);
  return Promise.all([
    AuthServices.getProfileInterest(),
    AuthServices.getMemberShipRedux(),
    AuthServices.getUserProfile(),
    ...others,
    rewards,
  ]);
}

/** `reload` never rejects, and is always the same. */
export function useHomeData() {
  const [data, setData] = useState<HomeData>({});
  const [running, setRunning] = useState(0);
  const [failed, setFailed] = useState(false);
  const [reload] = useState(() => async () => {
    setRunning((count) => count + 1);
    await load((found) => setData((before) => ({ ...before, ...found }))).then(
      () => setFailed(false),
      () => setFailed(true),
    );
    setRunning((count) => count - 1);
  });
  return { ...data, loading: running > 0, failed, reload };
}
