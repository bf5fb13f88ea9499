import { PROMOTION_TYPE } from '../../tables';
import { Utils } from '../../utils';
import { knownRecords } from '../answers';
import { fetchTool } from '../fetchTool';
import { reload, useShared } from '../useShared';

export interface PromotionConfig {
  /** Months. */
  terms: number;
  /** Percent a year. */
  rate: number;
  terms_code?: string;
}

/** As the savings and exchange groups send it, or (upper camel case) as borrowing does. */
export interface Promotion {
  name?: string;
  description?: string;
  image_url?: string;
  from_date?: string;
  to_date?: string;
  Name?: string;
  Description?: string;
  ImageURL?: string;
  FromDate?: string;
  ToDate?: string;
  /** It applies to this customer now. */
  has_promotion?: boolean;
  /** What it is about: "lottery", "borrow" or a coin. */
  key?: string;
  direction?: string;
  /** Months: one number in the list of promotions, all covered ones in a single promotion. */
  term?: number | number[];
  rate?: number;
  configs?: PromotionConfig[];
  /** Dollars. */
  available_balance?: number;
  promotion_amount?: number;
  promotion_rate?: number;
  amount_per_ticket?: number;
  user_from_date?: string;
  user_to_date?: string;
  ID?: number;
  CollateralSymbols?: string;
  Terms?: string;
  /** Off the yearly loan rate, in hundredths of a percent. */
  DiscountRate?: number;
}

/** One promotion with what the deposit and invest screens show of it. */
export interface OfferedPromotion extends Promotion {
  term: number[];
  /** The term to choose at first. */
  recommendTerm?: number;
  /** Text keys, and the values of their placeholders. */
  label?: string;
  labelValues?: Record<string, unknown>;
  desc?: string;
  descValues?: Record<string, unknown>;
  type?: (typeof PROMOTION_TYPE)[keyof typeof PROMOTION_TYPE];
}

type Additions = Pick<OfferedPromotion, 'term'> & Partial<OfferedPromotion>;

/** One promotion, completed for its screens; nothing when it can't be had. */
const offer = (url: string, complete: (promotion: Promotion) => Additions) => async () => {
  try {
    const answer = await fetchTool.get<Promotion | null>(url);
    // An empty answer comes as null, or in its envelope.
    const promotion = answer && !('Result' in answer) ? answer : { configs: [] };
    return { ...promotion, ...complete(promotion) } as OfferedPromotion;
  } catch {
    return undefined;
  }
};

const termsOf = ({ configs }: Promotion) => {
  if (!configs) throw new Error('a promotion on terms came without them');
  return { term: configs.map((config) => config.terms), recommendTerm: configs[2]?.terms };
};
const ticketValues = ({ amount_per_ticket }: Promotion) => ({ amount_per_ticket });
const dateValues = ({ from_date, to_date }: Promotion) => ({
  from_date: Utils.formatLocaleDate(from_date),
  to_date: Utils.formatLocaleDate(to_date),
});

const list =
  <Item>(url: string, params?: object) =>
  (): Promise<Item[] | undefined> =>
    fetchTool.get<Item[]>(url, { params }).catch(() => undefined);

/** For banners. */
export const promotionListUrl = 'saving-api/saving/promotion-list/';

const firstDepositUrl = 'exchange-api/exchange/lottery-promotion/';
const backDepositUrl = 'saving-api/saving/welcome-back-flex-promotion/';

/** What the platform offers this customer just now. */
export const PromotionService = {
  /** Lottery tickets for a first deposit. */
  getFirstDepositLotteryPromotion: offer(firstDepositUrl, (promotion) => ({
    term: [0],
    recommendTerm: 0,
    label: 'invest.get_ticket_for_first_deposit',
    desc: 'invest.get_ticket_for_first_deposit_desc',
    descValues: ticketValues(promotion),
  })),
  /** A higher rate on new money that stays at hand. */
  getBackDepositPromotion: offer(backDepositUrl, (promotion) => ({
    term: [0],
    recommendTerm: 0,
    label: 'invest.back_deposit_promotion_label',
    desc: 'invest.back_deposit_promotion_desc',
    descValues: dateValues(promotion),
  })),
  getBackInvestPromotion: offer('saving-api/saving/welcome-back-investment-promotion/', (promotion) => ({
    ...termsOf(promotion),
    label: 'invest.back_invest_promotion_label',
    desc: 'invest.back_invest_promotion_desc',
    descValues: dateValues(promotion),
  })),
  getHighTermDepositPromotion: offer('saving-api/saving/high-term-deposit-promotion/', (promotion) => ({
    ...termsOf(promotion),
    configs: promotion.configs?.map(({ terms, rate }) => ({ terms, rate })),
    label: 'invest.high_term_promotion_label',
    labelValues: {
      to_date: dateValues(promotion).to_date,
      balance: Utils.formatMoneyByLocale(promotion.available_balance),
    },
    desc: 'invest.high_term_promotion_desc',
    descValues: { from_date: dateValues(promotion).from_date },
    type: PROMOTION_TYPE.HIGH_INTEREST,
  })),
  getFirstInvestPromotion: offer('saving-api/saving/first-term-deposit-promotion/', (promotion) => ({
    term: [1],
    recommendTerm: 1,
    from_date: promotion.user_from_date,
    to_date: promotion.user_to_date,
    type: PROMOTION_TYPE.FIRST_INVEST,
  })),
  /** Lottery tickets for an investment over half a year. */
  getHighTermInvestLotteryPromotion: offer('saving-api/saving/lottery-promotion/', (promotion) => ({
    term: [6],
    recommendTerm: 6,
    label: 'invest.get_ticket_for_high_term',
    desc: 'invest.get_ticket_for_high_term_desc',
    descValues: ticketValues(promotion),
  })),
  getReferralVoucher: list<Record<string, unknown>>('saving-api/reward/referral-vouchers/', { available: '1' }),
  /** For banners; nothing is added to them. */
  getPromotionList: list<Promotion>(promotionListUrl),
};

/** So long, in milliseconds, a list waits for its promotion: coming later it would move the rows under a finger. */
const patience = 700;
/** What is offered to whoever brings in new money; null where there is nothing. */
export const useBackDepositPromotion = () =>
  useShared(backDepositUrl, async () => {
    const late = new Promise<undefined>((resolve) => setTimeout(resolve, patience));
    return (await Promise.race([PromotionService.getBackDepositPromotion(), late])) ?? null;
  });

/** All that may raise the rate of a loan to others, or add tickets to it: the first one that applies counts. */
export const useInvestPromotions = () =>
  useShared(`saving-api/saving/ ${firstDepositUrl}`, async () => {
    const [firstDeposit, firstInvest, halfYear, welcomeBack, newMoney] = await Promise.all([
      PromotionService.getFirstDepositLotteryPromotion(),
      PromotionService.getFirstInvestPromotion(),
      PromotionService.getHighTermInvestLotteryPromotion(),
      PromotionService.getBackDepositPromotion(),
      PromotionService.getHighTermDepositPromotion(),
    ]);
    return { all: [firstDeposit, firstInvest, halfYear, welcomeBack, newMoney], welcomeBack };
  });

/** What may add something to a deposit. */
export const useDepositPromotions = () =>
  useShared(`${firstDepositUrl} ${backDepositUrl}`, async () => {
    const [firstDeposit, welcomeBack] = await Promise.all([
      PromotionService.getFirstDepositLotteryPromotion(),
      PromotionService.getBackDepositPromotion(),
    ]);
    return { firstDeposit, welcomeBack };
  });

async function loadPromotions(): Promise<Promotion[]> {
  return knownRecords(await PromotionService.getPromotionList(), promotionListUrl);
}

/** Without a date it runs on. */
const hasEnded = ({ to_date, ToDate }: Promotion) => Date.parse(to_date ?? ToDate ?? '') <= Date.now();

export const reloadPromotionList = () => reload(promotionListUrl);

/** The list can have been opened days ago: nothing is offered that has ended since. */
export function usePromotionList() {
  const { data, ...rest } = useShared(promotionListUrl, loadPromotions);
  return { ...rest, data: data?.filter((promotion) => !hasEnded(promotion)) };
}
