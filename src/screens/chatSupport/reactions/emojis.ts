import { useEmojis } from '../../../features/emoji/emojiSelector';

/** What the menu of a message offers. */
export const defaultEmoji = JSON.stringify(
  [':+1:', ':smile:', ':heart:', ':disappointed:', ':heavy_check_mark:'].map((c) => ({ c, v: 0 })),
);
/** The code of the chip that opens all emojis. */
export const iconAdd = 'icon_add';

/** Under one message. */
const mostShown = 30;

/** Of the reactions that were told those which are emojis: anybody can invent one that says something. */
export function useEmojisAmong(codes: string[]): string[] {
  const { table } = useEmojis();
  return codes.filter((code) => !table || table.find(code)).slice(0, mostShown);
}
