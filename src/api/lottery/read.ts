/*
 * Turns the lottery's untyped answers into typed records, field by field, without asking or
 * storing anything. Readers of a single record fill gaps with undefined or a plain default, and
 * `listIn` makes list readers out of them. Those that take an unknown value give undefined when
 * its shape is wrong. `askLottery` throws on exactly that undefined, so an empty list, false or 0
 * has to come through as it is.
 */
import { Utils } from '../../utils';
import { type Fields, isRecord, numberOf, recordOf, recordsOf, textOf } from '../answers';
import type {
  LotteryPendingGroup,
  LotteryPeriod,
  LotteryPeriodRewardSummary,
  LotteryReward,
  LotteryRewardRule,
  LotterySummary,
  LotteryTerm,
  LotteryTermSetting,
  LotteryTicket,
  LotteryWinner,
} from './types';

const idOf = ({ id }: Fields) => textOf(id) ?? '';

/** The name of a term's tickets, where the platform doesn't tell it. */
export const getRefTerms = (id: string | number) => `terms_${id}`;

/**
 * Any record will do, even an empty one, whose fields are then all undefined; only a value that is
 * no record is refused.
 */
export const summaryIn = (value: unknown): LotterySummary | undefined =>
  isRecord(value)
    ? {
        total_invest_amount: numberOf(value.total_invest_amount),
        total_earning_amount: numberOf(value.total_earning_amount),
        ticket_pending_num: numberOf(value.ticket_pending_num),
        period_date: textOf(value.period_date),
      }
    : undefined;

/** An empty list is an answer, null none. */
const listIn =
  <Item>(read: (fields: Fields) => Item | undefined) =>
  (value: unknown): Item[] | undefined =>
    Array.isArray(value)
      ? recordsOf(value)
          .map(read)
          .filter((item) => item !== undefined)
      : undefined;

/**
 * A setting needs its id, term and rate, or it is left out; a missing amount per ticket is let
 * through. From [{ id: 1, term: 7, rate: 5 }, { id: 2, term: 14 }] only the first remains. If none
 * remains the result is [], which still counts as an answer.
 */
export const termSettingsIn = listIn((fields): LotteryTermSetting | undefined => {
  const [id, term, rate] = [fields.id, fields.term, fields.rate].map(numberOf);
  if (id === undefined || term === undefined || rate === undefined) return undefined;
  return { id, term, rate, amount_per_ticket: numberOf(fields.amount_per_ticket) };
});

/**
 * A missing reward stays undefined and does not become 0, so the two can be told apart.
 */
export const ticketOf = (fields: Fields): LotteryTicket => ({
  id: idOf(fields),
  number: textOf(fields.number) ?? '',
  status: textOf(fields.status),
  created_at: textOf(fields.created_at),
  type: textOf(fields.type),
  from_date: textOf(fields.from_date),
  pattern_matched: textOf(fields.pattern_matched),
  reward_amount: numberOf(fields.reward_amount),
});
export const ticketsIn = listIn(ticketOf);

/**
 * The id is the one thing a term can't do without. Missing tickets become [], and a missing
 * `tickets_ref` is made from the id: 12 gives 'terms_12', from which `getTickets` takes the 12
 * back by splitting at the underscore.
 */
export function termIn(value: unknown): LotteryTerm | undefined {
  const fields = recordOf(value);
  const id = textOf(fields.id);
  if (!id) return undefined;
  return {
    id,
    status: textOf(fields.status),
    amount: numberOf(fields.amount),
    rate: numberOf(fields.rate),
    term: numberOf(fields.term),
    from_date: textOf(fields.from_date),
    to_date: textOf(fields.to_date),
    interest_amount: numberOf(fields.interest_amount),
    re_invest_enabled: fields.re_invest_enabled === true,
    tickets: ticketsIn(fields.tickets) ?? [],
    tickets_ref: textOf(fields.tickets_ref) ?? getRefTerms(id),
  };
}

/**
 * Unlike in `termIn`, no name is made up for a missing `tickets_ref`.
 */
export const pendingGroupOf = (fields: Fields): LotteryPendingGroup => ({
  id: idOf(fields),
  amount: numberOf(fields.amount),
  expire_at: textOf(fields.expire_at),
  ticket_num: numberOf(fields.ticket_num),
  reference: textOf(fields.reference),
  tickets_ref: textOf(fields.tickets_ref),
});
export const pendingGroupsIn = listIn(pendingGroupOf);

/**
 * `periodId` goes before `id` where an answer has both. With neither the id is undefined, not ''
 * as `idOf` would give.
 */
export const periodOf = (fields: Fields): LotteryPeriod => ({
  id: textOf(fields.periodId) ?? textOf(fields.id),
  number: textOf(fields.number) ?? '',
  picked_number: numberOf(fields.picked_number),
  period_date: textOf(fields.period_date),
  user_ticket_num: numberOf(fields.user_ticket_num),
  reward_amount: numberOf(fields.reward_amount),
});
/**
 * The check comes first because `periodOf` would make a blank week out of a record without the
 * expected fields, and a wrong answer would pass for a week.
 */
export const periodIn = (value: unknown) => (isRecord(value) ? periodOf(value) : undefined);
export const periodsIn = listIn(periodOf);

export const rewardOf = (fields: Fields): LotteryReward => ({
  id: idOf(fields),
  ticket: { number: textOf(recordOf(fields.ticket).number) ?? '' },
  pattern_matched: textOf(fields.pattern_matched),
  reward_amount: numberOf(fields.reward_amount),
  status: textOf(fields.status),
  created_at: textOf(fields.created_at),
});

/**
 * Matches default to 0, but odds and prizes stay undefined when they are not given.
 */
export const rewardRulesIn = listIn(
  (fields): LotteryRewardRule => ({
    id: idOf(fields),
    reward_name: textOf(fields.reward_name),
    num_matched: numberOf(fields.num_matched) ?? 0,
    odds: numberOf(fields.odds),
    reward_amount: numberOf(fields.reward_amount),
    reward_ticket_num: numberOf(fields.reward_ticket_num),
  }),
);

export const rewardSummaryIn = listIn(
  (fields): LotteryPeriodRewardSummary => ({
    num_matched: numberOf(fields.num_matched) ?? 0,
    reward_amount: numberOf(fields.reward_amount),
    reward_num: numberOf(fields.reward_num),
  }),
);

/** A stranger's address is never told whole. */
export const winnersIn = (value: unknown): LotteryWinner[] | undefined =>
  isRecord(value)
    ? recordsOf(value.rewards).flatMap((fields) => {
        const user = recordOf(fields.user);
        const name = textOf(user.full_name) ?? Utils.partiallyEmail(textOf(user.email));
        // The empty list makes `flatMap` drop a winner who has neither a name nor an address to
        // show.
        return name ? { name, reward_amount: numberOf(fields.reward_amount) } : [];
      })
    : undefined;

/** A moment as the platform wrote it. */
export const momentIn = (value: unknown) =>
  typeof value === 'string' && Number.isFinite(Utils.timeOf(value)) ? value : undefined;

/**
 * False is a full answer here; only what is no boolean, such as 0 or "false", becomes undefined
 * and so a failure in `askLottery`.
 */
export const flagIn = (value: unknown) => (typeof value === 'boolean' ? value : undefined);
