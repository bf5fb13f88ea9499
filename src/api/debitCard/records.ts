import { useSelector } from 'react-redux';
import {
  ActionTypesEnum,
  AptoReducerEnums,
  type AvailableCredit,
  type RootState,
  resetReduxAction,
  store,
  updateReduxAction,
} from '../../store';
import { Utils } from '../../utils';
import { withoutNulls } from '../auth/session';
import type {
  CardAllowance,
  CardApplication,
  CardInfo,
  CardReward,
  DebitCard,
  DebitCardAddress,
  DebitCardBalance,
  PhoneVerification,
} from './types';

/** What the card's screens share, in the store's own slice. Each customer has their own. */
export interface CardRecords {
  verification: PhoneVerification;
  card_products: CardInfo;
  account_apply: CardApplication;
  issue_card: DebitCard;
  balance: DebitCardBalance;
  available_credit: AvailableCredit;
  available_balance: CardAllowance;
  address: DebitCardAddress;
  ticket_reward: CardReward[];
}
declare module '../../store/cache' {
  interface CachedRecords extends CardRecords {}
}
export type CardRecordName = keyof CardRecords;

const keyOf = (name: CardRecordName) => Utils.getReduxKeyFromUser(AptoReducerEnums[name]);

/** An answer that was stored by a piece outside of the card's screens comes as the server sent it. */
function recordIn<Name extends CardRecordName>({ apto }: RootState, name: Name): CardRecords[Name] | undefined {
  const found = apto[keyOf(name)];
  return typeof found === 'object' && found !== null ? (found as CardRecords[Name]) : undefined;
}

/** The signed-in customer's record, as it changes. */
export const useCardRecord = <Name extends CardRecordName>(name: Name) =>
  useSelector((state: RootState) => recordIn(state, name));

export const readCardRecord = <Name extends CardRecordName>(name: Name) => recordIn(store.getState(), name);

export const keepCardRecord = <Name extends CardRecordName>(name: Name, record: CardRecords[Name]) =>
  store.dispatch(updateReduxAction(keyOf(name), withoutNulls(record) as CardRecords[Name], ActionTypesEnum.SET_APTO));

export const forgetCardRecords = (...names: CardRecordName[]) =>
  store.dispatch(resetReduxAction(names.map(keyOf), ActionTypesEnum.RESET_APTO));
