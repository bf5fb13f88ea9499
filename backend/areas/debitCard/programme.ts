import { randomUUID } from 'node:crypto';
import { type Call, refuseFlat } from '../../api.ts';
import type { Customer, World } from '../../world.ts';
import { isSentCode, sendCode } from '../secondFactor.ts';

export interface Card {
  id: string;
  last_four: string;
  name_on_card: string;
  issuedAt: number;
  /** "created" once a plastic one is ordered, "active" once it is in use. */
  physical?: 'created' | 'active';
}

/** What the card programme knows of a customer. Their money is in the ledger: see `book.ts`. */
export interface Programme {
  /** The phone of an application, and whether its owner has proved it. */
  verification?: { external_id: string; phone: string; status: 'pending' | 'passed' };
  /** What somebody has registered with. */
  applicant?: Record<string, unknown>;
  card?: Card;
  /** The phone has to be proved again before anything is told of the card. */
  asksPhone?: boolean;
  /** Only credit may be put on the card. */
  isBalanceBarred?: boolean;
}

export const programmeOf = (world: World, { ID }: Customer) => world.keep<Programme>(`debitCard.${ID}`, () => ({}));

/** Gives the customer a card. Its number is nobody's. */
export function issueCard(world: World, customer: Customer, issuedAt = world.clock.now()): Card {
  const programme = programmeOf(world, customer);
  programme.card ??= {
    id: `crd_${customer.ID}`,
    last_four: String((customer.ID * 7919) % 10_000).padStart(4, '0'),
    name_on_card: String(customer.profile.FullName ?? ''),
    issuedAt,
  };
  return programme.card;
}

/** The card that a path names, if it is this customer's. */
export function cardOf(world: World, { customer, params }: Pick<Call, 'customer' | 'params'>): Card {
  const { card } = programmeOf(world, customer);
  if (!card || card.id !== params.id) throw refuseFlat('card_not_found', 'This card doesn’t exist.', 404);
  return card;
}

/** Sends a code to a phone: an earlier one counts no more. */
export function askPhone(world: World, customer: Customer, phone: string) {
  const external_id = phone ? sendCode(world, phone) : randomUUID();
  const verification = { external_id, phone, status: 'pending' as const };
  programmeOf(world, customer).verification = verification;
  return verification;
}

/** Whether this is the code that was sent last. */
export function isPhoneProved(world: World, customer: Customer, secret: unknown): boolean {
  const { verification } = programmeOf(world, customer);
  return verification !== undefined && isSentCode(world, verification.phone, verification.external_id, String(secret));
}

/** The programme says nothing of a card whose phone it wants to be proved again. */
export function needPhone(world: World, customer: Customer) {
  const { asksPhone, verification } = programmeOf(world, customer);
  if (!asksPhone) return;
  if (!verification) askPhone(world, customer, String(customer.profile.PhoneNumber ?? ''));
  throw refuseFlat('phone_verification_required', 'Please verify your phone number.', 406);
}
