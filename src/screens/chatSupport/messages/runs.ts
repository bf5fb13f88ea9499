import type { ChatListMessage } from '../../../api';
import { isSameDay } from '../shared/age';

/** Whether a message shows who has sent it: the next ones of the same person don't repeat that. */
export function startsRun(message: ChatListMessage, before?: ChatListMessage, pinedId?: number | string): boolean {
  return (
    before?.senderId !== message.senderId ||
    Number(message.senderId) === 0 ||
    !isSameDay(message.createdAt, before?.createdAt) ||
    (before?.message_type ?? 0) !== (message.message_type ?? 0) ||
    (pinedId !== undefined && String(message._id) === String(pinedId))
  );
}
