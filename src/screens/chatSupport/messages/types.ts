import type { ChatListMessage } from '../../../api';

type Id = number | string;

/** What the pieces of a message are given, with the message and the one before it in time. */
export interface MessageProps {
  currentMessage: ChatListMessage;
  previousMessage?: ChatListMessage;
  /** The reader. */
  userID?: Id;
  /** The reader answers for support. */
  fromAdmin?: boolean;
  pinedId?: Id;
  /** The message that was just jumped to. */
  scrollToIndex?: Id;
  setScrollToIndex?: (id?: Id) => void;
  /** Jumps to a message. */
  onScrollToIndex?: (message: { _id: Id }) => void;
  onLongPress?: (message: ChatListMessage) => void;
  /** The code of an emoji, or `iconAdd`. */
  handleReaction?: (code: string, message: ChatListMessage) => void;
  /** Sends a message again that did not arrive. */
  onRetry?: (message: ChatListMessage) => void;
  /** Gives it up. */
  onDiscard?: (message: ChatListMessage) => void;
}
