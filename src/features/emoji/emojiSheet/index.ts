export { EmojiSheet } from './EmojiSheet';
