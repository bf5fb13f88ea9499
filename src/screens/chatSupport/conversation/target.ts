import { type ChatTopic, topicInText } from '../../../api';
import { recordOf } from '../../../api/answers';

export interface ChatSupportGroupParams {
  /** The conversation, as text. */
  item?: string;
  /** What a notification's link says, where it comes with its whole route. */
  params?: object;
  [value: string]: unknown;
}

/** What a screen shall show. */
export interface Target {
  record: ChatTopic;
  /** Of a conversation that a link names. */
  topicID?: string;
  /** A message to go to. */
  chatID?: string;
  opensQuiz: boolean;
}

/** Links come from outside: what isn't a number goes into no address. */
const digits = (value: unknown) => (/^\d{1,15}$/.test(String(value ?? '')) ? String(value) : undefined);

export function targetOf({ item, params, ...rest }: ChatSupportGroupParams = {}): Target {
  const link = params ? recordOf(params) : rest;
  const isLink = typeof item !== 'string';
  return {
    // The name that comes with a notification is its route's, not the conversation's.
    record: isLink ? { owner_id: digits(link.owner_id) } : topicInText(item),
    topicID: digits(link.topic_id) ?? digits(link.id),
    chatID: digits(link.chat_id),
    opensQuiz: link.type === 'quiz',
  };
}
