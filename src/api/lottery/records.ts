import { useSelector } from 'react-redux';
import { ActionTypesEnum, type RootState, store, updateReduxAction } from '../../store';
import { type ErrorRecord, Utils } from '../../utils';
import { recordOf } from '../answers';
import { own } from '../auth/session';
import { fetchTool } from '../fetchTool';
import type { Loaded } from '../useLoad';
import { askShared, reload, useShared } from '../useShared';
import { momentIn, pendingGroupsIn, periodIn, summaryIn, termSettingsIn, winnersIn } from './read';
import type { LotteryPendingGroup, LotteryPeriod, LotterySummary, LotteryTermSetting, LotteryWinner } from './types';

/** What the lottery's screens share. Each customer has their own, and sees it again at once on the next visit. */
interface LotteryRecords {
  summary: LotterySummary;
  pendingTicket: LotteryPendingGroup[];
  termSetting: LotteryTermSetting[];
  /** The week whose numbers are drawn now. */
  period: LotteryPeriod;
  nextDrawTime: string;
  lotteryPeriodRewards: LotteryWinner[];
}
declare module '../../store/cache' {
  interface CachedRecords extends LotteryRecords {}
}
export type LotteryRecordName = keyof LotteryRecords;

/** Rejects when it fails, and when the answer is not understood. */
export async function askLottery<Answer>(url: string, read: (result: unknown) => Answer | undefined): Promise<Answer> {
  const answer = await own(url, () => fetchTool.get(url));
  const found = read(recordOf(answer).result);
  if (found === undefined) throw { url, data: answer } satisfies ErrorRecord;
  return found;
}

const sources: {
  [Name in LotteryRecordName]: [url: string, read: (value: unknown) => LotteryRecords[Name] | undefined];
} = {
  summary: ['saving-lottery-api/auth/summary', summaryIn],
  pendingTicket: ['saving-lottery-api/auth/pending-tickets', pendingGroupsIn],
  termSetting: ['saving-lottery-api/public/term-settings', termSettingsIn],
  period: ['saving-lottery-api/public/picked-period', periodIn],
  nextDrawTime: ['saving-lottery-api/public/next-draw-time', momentIn],
  lotteryPeriodRewards: ['saving-lottery-api/public/last-reward-periods', winnersIn],
};

const keyOf = <Name extends LotteryRecordName>(name: Name) => Utils.getReduxKeyFromUser(name);
/** The winners lie where everybody's answers do. */
const isGeneral = (name: LotteryRecordName) => name === 'lotteryPeriodRewards';

function recordIn<Name extends LotteryRecordName>(state: RootState, name: Name): LotteryRecords[Name] | undefined {
  const slice = isGeneral(name) ? state.reducer : state.lottery;
  return (slice[keyOf(name)] as LotteryRecords[Name] | undefined) ?? undefined;
}

/** The signed-in customer's record, as it was last answered. */
export const readLotteryRecord = <Name extends LotteryRecordName>(name: Name) => recordIn(store.getState(), name);

async function load<Name extends LotteryRecordName>(name: Name): Promise<LotteryRecords[Name]> {
  const [url, read] = sources[name];
  const record = await askLottery(url, read);
  const key = keyOf(name) as `${string}|${LotteryRecordName}`;
  store.dispatch(updateReduxAction(key, record, isGeneral(name) ? undefined : ActionTypesEnum.SET_LOTTERY));
  return record;
}

/** Asks anew; who shows one of them sees its answer. Ends once all have answered or failed. */
export const askLotteryRecords = async (...names: LotteryRecordName[]): Promise<void> => {
  await Promise.allSettled(names.map((name) => askShared(sources[name][0], () => load(name))));
};

/** Asks anew for all that is shown of the lottery: another number has fallen. */
export const reloadLottery = () => reload('saving-lottery-api/');
/** The same for what is drawn, without what is the customer's own. */
export const reloadDraws = () => reload('saving-lottery-api/public/');

/** A shared record: what was answered last, until there is news. It is asked for when its piece appears. */
export function useLotteryRecord<Name extends LotteryRecordName>(name: Name): Loaded<LotteryRecords[Name]> {
  const shared = useShared(sources[name][0], () => load(name));
  const held = useSelector((state: RootState) => recordIn(state, name));
  return { ...shared, data: held };
}
