export { EmojiSelector } from './EmojiSelector';
export type { Emoji } from './table';
export { useEmojis } from './useEmojis';
