/*
 * Reads what a customer's lottery invitations and testimonial have come to, and describes the
 * orders that send more of either. The three loaders go through `own` under the address they
 * fetch, and each hook passes `useLoad` that same address. Untyped answers become small typed
 * records here, with null where there is nothing to show yet. An order is only built here; sending
 * it is up to the caller.
 */
import { type Fields, knownRecords, numberOf, recordOf, recordsOf, textOf } from '../answers';
import { own } from '../auth/session';
import { HEADER_CAPTCHA_V3 } from '../codes';
import { fetchTool } from '../fetchTool';
import { type ChosenFile, formOrder } from '../fileOrder';
import type { Order } from '../sendOrder';
import { useLoad } from '../useLoad';
import type { CaptchaHandle, Retries } from '../withCaptcha';

/** Somebody who plays since the customer has invited them. */
export interface LotteryInvitee {
  id: string;
  email?: string;
  /** Tickets that the customer has got for them. */
  tickets: number;
  joinedAt?: string;
}

/** Somebody to be invited. */
export interface InvitationEntry {
  /** In small letters. */
  item: string;
  type: 'email' | 'sms';
}

export interface MissionReward {
  tickets: number;
  at?: string;
}

const inviteesUrl = 'saving-api/reward/referral-lottery-users/';
const invitationsUrl = 'saving-api/saving/referral-invitation/lottery/';
const testimonials = 'api/auth/testimonials/';
const testimonialUrl = `${testimonials}info`;

async function getInvitees(): Promise<LotteryInvitee[]> {
  const answer = await own(inviteesUrl, () => fetchTool.get(inviteesUrl));
  // An entry without an id stays in the list with '' for it, and one without a count shows 0
  // tickets.
  return knownRecords(answer, inviteesUrl).map((fields: Fields) => ({
    id: textOf(fields.id) ?? '',
    email: textOf(fields.user_email),
    tickets: numberOf(fields.referral_reward_referrer_num) ?? 0,
    joinedAt: textOf(fields.created_at),
  }));
}

/** Nothing until the five invitations have brought their tickets. */
async function getInvitationReward(): Promise<MissionReward | null> {
  const answer = recordOf(await own(invitationsUrl, () => fetchTool.get(invitationsUrl)));
  // Only a real true counts: a missing flag or the text "true" gives null.
  if (answer.has_reward !== true) return null;
  return { tickets: numberOf(answer.reward) ?? 0, at: textOf(answer.rewarded_at) };
}

/** Whom the platform has refused, and why; nothing when all were invited. */
export function refusedIn(answer: unknown): { item: string; result: string }[] {
  const { has_reward, data } = recordOf(answer);
  if (has_reward === true) return [];
  return recordsOf(data).flatMap(({ item, result }) =>
    result ? [{ item: String(item).toLowerCase(), result: String(result) }] : [],
  );
}

export interface Testimonial {
  isApproved: boolean;
  at?: string;
}

/** Nothing while there is none. */
async function getTestimonial(): Promise<Testimonial | null> {
  const { Status, CreatedAt } = recordOf(await own(testimonialUrl, () => fetchTool.get(testimonialUrl)));
  // Status has to be the number 0 or 1. Anything else, a missing one included, counts as no
  // testimonial, while 0 is one that is not approved.
  return Status === 0 || Status === 1 ? { isApproved: Status === 1, at: textOf(CreatedAt) } : null;
}

interface Handing {
  link: string;
  file?: ChosenFile;
  captcha: CaptchaHandle | null;
  retries: Retries;
}

export const useLotteryInvitees = () => useLoad(inviteesUrl, getInvitees);
export const useInvitationReward = () => useLoad(invitationsUrl, getInvitationReward);
export const useTestimonial = () => useLoad(testimonialUrl, getTestimonial);

/** Tasks that bring free tickets. */
export const LotteryMissionServices = {
  invite: (data: InvitationEntry[]): Order => ({ url: invitationsUrl, data, changes: ['saving-lottery-api/'] }),
  // What follows the spread wins over fields of the same name from `formOrder`.
  handIn: ({ link, file, captcha, retries }: Handing): Order => ({
    ...formOrder(`${testimonials}upload`, { link, purpose: 'lottery' }, file),
    captcha,
    captchaHeader: HEADER_CAPTCHA_V3,
    retries,
    changes: [],
  }),
};
