/** What the menu of a message offers. */
export const defaultEmoji = JSON.stringify(
  [':+1:', ':smile:', ':heart:', ':disappointed:', ':heavy_check_mark:'].map((c) => ({ c, v: 0 })),
);
/** The code of the chip that opens all emojis. */
export const iconAdd = 'icon_add';
