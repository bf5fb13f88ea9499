import { GIFT_TYPE, type GiftChatItem, GiftChatType } from '../../../api';
import { t } from '../../../i18n';
import { DATE_FORMAT } from '../../../tables';
import { Utils } from '../../../utils';
import { getDescFromValue, wordOf } from '../parts/prizes';

export interface FeedSection {
  title: string;
  data: GiftChatItem[];
}

/** Today's rows by the minute, older ones by the day. */
export function sectionsOf(items: GiftChatItem[], now = Date.now()): FeedSection[] {
  const today = Utils.formatDate(now);
  const sections = new Map<string, GiftChatItem[]>();
  for (const item of items) {
    const day = Utils.formatDate(item.CreatedAt, DATE_FORMAT);
    const title = day === today ? Utils.formatDate(item.CreatedAt, 'HH:mm') : day;
    sections.set(title, [...(sections.get(title) ?? []), item]);
  }
  return [...sections].map(([title, data]) => ({ title, data }));
}

/** A piece of a sentence: what it is about stands out, and a link leads on. */
export interface Phrase {
  text: string;
  role?: 'name' | 'gain' | 'word' | 'lottery' | 'missions' | 'store';
}

export const reviewTask = 'review_app';

/** What a row tells: of a prize, or of spins that somebody has earned. */
export function sentenceOf({ UserName = '', prize, task }: GiftChatItem, store: string): Phrase[] {
  const name: Phrase = { text: UserName, role: 'name' };
  if (prize) {
    const word = wordOf(prize);
    const text = word ? t(word) : '';
    const isOne = prize.Type === GIFT_TYPE.TICKET && !((prize.Reward ?? 0) > 1);
    return [
      name,
      { text: t('gift_box.chat.message') },
      { text: `${getDescFromValue(prize)} `, role: 'gain' },
      { text: isOne ? t('gift_box.history.one_ticket') : text, role: 'word' },
      ...(prize.Type === GIFT_TYPE.LOTTERY
        ? [{ text: ' ' }, { text: t('gift_box.chat.message_lottery'), role: 'lottery' as const }]
        : [{ text: t('gift_box.chat.message_2') }]),
    ];
  }
  const { Type, Name = '', NumTicket = 0 } = task ?? {};
  const isReview = Type === reviewTask;
  const reason = t('gift_box.chat.message_6', { task: Name.replace('Review', t('gift_box.chat.reviewing')) });
  return [
    name,
    { text: t('gift_box.chat.message_5') },
    { text: t('gift_box.spins', { count: NumTicket, s: NumTicket > 1 ? 's' : '' }), role: 'gain' },
    { text: isReview ? `${reason.replace('.', '')}at ${store}. ` : reason },
    { text: t('gift_box.chat.message_7'), role: isReview ? 'store' : 'missions' },
  ];
}

export const isWish = ({ Type }: GiftChatItem) => Type !== GiftChatType.GIFT && Type !== GiftChatType.GET_SPIN;
