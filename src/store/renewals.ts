/** The access tokens that one session has had: a refresh brings a new one, here or in another tab. */
let tokens: string[] = [];

export function renewed(before: string | undefined, after: string | undefined) {
  if (!after || before === after) return;
  tokens = before && tokens.includes(before) ? [...tokens, after] : [before ?? '', after];
}

/** Whether two tokens are of one session. */
export const isOneSession = (before: string, now: string) =>
  now === before || (now !== '' && tokens.includes(before) && tokens.includes(now));
