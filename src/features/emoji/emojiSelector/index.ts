export { EmojiSelector } from './EmojiSelector';
export type { Emoji } from './table';
export { useEmoji, useEmojis, useEmojisAmong } from './useEmojis';
