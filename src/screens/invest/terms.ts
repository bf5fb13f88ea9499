import BigNumber from 'bignumber.js';
import type { OfferedPromotion, Promotion, TermSetting } from '../../api';
import { t, tText } from '../../i18n';
import { PROMOTION_TYPE, TERM_DEPOSIT } from '../../tables';

/** A choice of the grid. Under a promotion it has the platform's own rate beside the promoted one. */
export interface Term extends TermSetting {
  fromRate?: number;
  toRate?: number;
  /** Shown struck through. */
  oldRate?: number;
}

/** Money that stays at hand: the choice without a term. */
export const flexible: Term = {
  rate: 4,
  term_days: 30,
  terms: 0,
  note: 'invest.most_term_flexible',
  type: TERM_DEPOSIT,
};
export const isFlexible = (term?: Term) => term?.type === TERM_DEPOSIT;

/** The first one that applies. */
export const getValidPromotion = (offers: (OfferedPromotion | undefined)[]) =>
  offers.find((offer) => offer?.has_promotion === true);

function promoted(term: TermSetting, { configs }: OfferedPromotion): Term {
  const config = configs?.find(({ terms }) => terms === term.terms);
  // The code of a term says under which promotion it is lent.
  const { terms_code: _own, ...rest } = term;
  if (!config) return rest;
  const { rate, terms_code } = config;
  return { ...rest, rate, fromRate: term.rate, toRate: rate, oldRate: term.rate, ...(terms_code && { terms_code }) };
}

/** The grid, with the rates that apply to this customer now. */
export function termsOf(settings: TermSetting[], promotion?: OfferedPromotion, welcomeBack?: OfferedPromotion): Term[] {
  const { has_promotion, rate } = welcomeBack ?? {};
  const first = has_promotion && rate ? { ...flexible, rate, oldRate: flexible.rate } : flexible;
  return [first, ...(promotion ? settings.map((term) => promoted(term, promotion)) : settings)];
}

/** What is chosen before anybody chooses. */
export const initialTerm = (terms: Term[], promotion?: OfferedPromotion): Term | undefined =>
  (promotion && terms.find((term) => term.terms === promotion.recommendTerm)) ?? terms[1];

/** What a promotion recommends is chosen from the start, and must be in sight. */
export const recommendedFirst = (terms: Term[], promotion?: OfferedPromotion): Term[] =>
  [...terms].sort((one, other) =>
    promotion ? Number(other.terms === promotion.recommendTerm) - Number(one.terms === promotion.recommendTerm) : 0,
  );

export const covers = (
  promotion: OfferedPromotion | undefined,
  term: Term | undefined,
): promotion is OfferedPromotion =>
  promotion?.has_promotion === true && term !== undefined && promotion.term.includes(term.terms);

export const isFirstInvest = (promotion: OfferedPromotion | undefined) =>
  promotion?.type === PROMOTION_TYPE.FIRST_INVEST;

/** What the banner says of a promotion that has no words of its own. */
export function bannerOf(promotion: OfferedPromotion): Promotion {
  const { name, description, label, labelValues } = promotion;
  const offer = tText(label, labelValues).replace(/\s*\(\?\)$/, '');
  return { ...promotion, name: name || t('invest.limited_time_only'), description: description || offer };
}

/** Lottery tickets for an amount, and how many there can be. */
export function getTickets(amount: string, { available_balance = 0, amount_per_ticket = 0 }: OfferedPromotion) {
  if (!(Number(amount_per_ticket) > 0)) return { tickets: 0, max_ticket: 0 };
  const count = (dollars: BigNumber.Value) => Math.floor(new BigNumber(dollars).div(amount_per_ticket).toNumber()) || 0;
  return {
    tickets: count(BigNumber.min(amount || 0, available_balance ?? 0)),
    max_ticket: count(available_balance ?? 0),
  };
}
