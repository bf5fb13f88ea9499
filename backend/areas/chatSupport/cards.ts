import type { World } from '../../world.ts';
import { type Card, groupID, kinds, type Message, store } from './book.ts';
import { publish } from './records.ts';

/** What a card tells beside its own texts. */
interface CardData {
  lotteryWin: { user_full_name: string; prize_amount: number };
  quizResult: {
    content: string;
    to_date: string;
    answers: { id: number; content: string; correct: boolean; percentage: number }[];
    top_users: string[];
    membership_point: number;
  };
  referral: undefined;
  prizeWheel: undefined;
}

/**
 * Announces something to everybody in the group, in the name of the platform:
 * `postCard(world, 'lotteryWin', { user_full_name: 'Ada Marlowe', prize_amount: 250 })`.
 */
export function postCard<Kind extends Card>(
  world: World,
  kind: Kind,
  ...[extra]: CardData[Kind] extends undefined ? [] : [CardData[Kind]]
): Message {
  const message = store(world, { topicID: groupID, senderID: 0, kind: kinds[kind], extra });
  void publish(world, message);
  return message;
}
