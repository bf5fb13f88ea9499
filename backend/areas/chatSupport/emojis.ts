import shortNames from 'emojibase-data/en/shortcodes/iamcal.json' with { type: 'json' };

const codes = new Set(
  Object.values(shortNames)
    .flat()
    .map((name) => `:${name}:`),
);

/** What is none would be words under somebody else's text. */
export const isEmoji = (code: string) => codes.has(code);
