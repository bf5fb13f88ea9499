import { ActionTypesEnum, type StoreAction } from './actionTypes';
import { type CachedRecords, keyedCache } from './cache';

const type = ActionTypesEnum;

export const ChatSupportReducerEnums = {
  chatSupportStatistic: 'chatSupportStatistic',
  chatSupportUsersSubscribes: 'chatSupportUsersSubscribes',
  chatSupportUsersUnread: 'chatSupportUsersUnread',
  chatSupportMentionList: 'chatSupportMentionList',
  chatSupportGroupMessages: 'chatSupportGroupMessages',
  chatSupportGroupReaction: 'chatSupportGroupReaction',
} as const;

export const LotteryReducerEnums = {
  summary: 'summary',
  pendingTicket: 'pendingTicket',
  period: 'period',
  termSetting: 'termSetting',
  nextDrawTime: 'nextDrawTime',
} as const;

export const NFTReducerEnums = {
  reward: 'reward',
  info: 'info',
  cryptoAddress: 'cryptoAddress',
  step: 'step',
} as const;

export const AptoReducerEnums = {
  verification: 'verification',
  user: 'user',
  card_products: 'card_products',
  account_apply: 'account_apply',
  issue_card: 'issue_card',
  balance: 'balance',
  available_credit: 'available_credit',
  available_balance: 'available_balance',
  address: 'address',
  ticket_reward: 'ticket_reward',
} as const;

export const BudgetingReducerEnums = {
  incomeCategory: 'incomeCategory',
  expenseCategory: 'expenseCategory',
  wallets: 'wallets',
  activeWallet: 'activeWallet',
  isFinishGuide: 'isFinishGuide',
  isHiddenExtendImport: 'isHiddenExtendImport',
} as const;

export const chatSupportReducer = keyedCache(type.SET_CHAT_SUPPORT, type.RESET_CHAT_SUPPORT);
export const lotteryReducer = keyedCache(type.SET_LOTTERY, type.RESET_LOTTERY);
export const nftRewardReducer = keyedCache(type.SET_NFT_REWARD, type.RESET_NFT_REWARD);
export const aptoReducer = keyedCache(type.SET_APTO, type.RESET_APTO);

/** What an area has said to lie under a key; unknown until then. */
type Held<Key extends string> = Key extends keyof CachedRecords ? CachedRecords[Key] : unknown;

/** A slice of fixed keys: each type stores its payload under its one key. */
function fixedKeys<State extends object>(initial: State, keyOf: Record<string, keyof State>) {
  return (state: State = initial, action: StoreAction): State =>
    Object.hasOwn(keyOf, action.type) ? { ...state, [keyOf[action.type] as string]: action.payload } : state;
}

interface BudgetingState {
  incomeCategory: Held<'incomeCategory'>;
  expenseCategory: Held<'expenseCategory'>;
  wallets?: Held<'wallets'>;
  activeWallet?: Held<'activeWallet'>;
  isFinishGuide?: boolean;
  isHiddenExtendImport: boolean;
}

export const budgetingReducer = fixedKeys<BudgetingState>(
  { incomeCategory: [], expenseCategory: [], isHiddenExtendImport: false },
  {
    [type.SET_INCOME_CATEGORY]: 'incomeCategory',
    [type.SET_EXPENSE_CATEGORY]: 'expenseCategory',
    [type.SET_WALLETS]: 'wallets',
    [type.SET_ACTIVE_WALLET]: 'activeWallet',
    [type.SET_FINISH_GUIDE]: 'isFinishGuide',
    [type.SET_HIDDEN_EXTEND_IMPORT]: 'isHiddenExtendImport',
  },
);

export const setIncomeCategory = (payload: BudgetingState['incomeCategory']) => ({
  type: type.SET_INCOME_CATEGORY,
  payload,
});
export const setExpenseCategory = (payload: BudgetingState['expenseCategory']) => ({
  type: type.SET_EXPENSE_CATEGORY,
  payload,
});
export const setWallets = (payload: BudgetingState['wallets']) => ({ type: type.SET_WALLETS, payload });
export const setActiveWallet = (payload: BudgetingState['activeWallet']) => ({ type: type.SET_ACTIVE_WALLET, payload });
export const setFinishGuide = (payload: boolean) => ({ type: type.SET_FINISH_GUIDE, payload });

export const CommunityActionTypes = {
  SAVE_TOPIC_COUNT_SUMMARY: 'SAVE_TOPIC_COUNT_SUMMARY',
  SAVE_USER_DETAILS: 'SAVE_USER_DETAILS',
  SAVE_SEARCH_RESULTS: 'SAVE_SEARCH_RESULTS',
  SAVE_CATEGORY_TOPICS: 'SAVE_CATEGORY_TOPICS',
  SAVE_CATEGORY_PINNED_TOPICS: 'SAVE_CATEGORY_PINNED_TOPICS',
  SAVE_CATEGORY_MEMBERS: 'SAVE_CATEGORY_MEMBERS',
  SAVE_CATEGORIES: 'SAVE_CATEGORIES',
  SAVE_PARENT_PATH: 'SAVE_PARENT_PATH',
} as const;

export const saveTopicCountSummary = (payload: CommunityState['summaryCount']) => ({
  type: CommunityActionTypes.SAVE_TOPIC_COUNT_SUMMARY,
  payload,
});
export const saveCategories = (payload: CommunityState['categories']) => ({
  type: CommunityActionTypes.SAVE_CATEGORIES,
  payload,
});

interface CommunityState {
  summaryCount: Held<'summaryCount'> | null;
  categories: Held<'categories'>;
}

export const communityReducer = fixedKeys<CommunityState>(
  { summaryCount: null, categories: [] },
  {
    [CommunityActionTypes.SAVE_TOPIC_COUNT_SUMMARY]: 'summaryCount',
    [CommunityActionTypes.SAVE_CATEGORIES]: 'categories',
  },
);
