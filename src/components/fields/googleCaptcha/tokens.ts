import type { CaptchaHandle } from '../../../api';

/** What a captcha page says when it has no token to give. */
const notTokens = ['cancel', 'error', 'expired'];
/** Milliseconds that somebody waits for a token. */
const patience = 7000;
/** A token serves once, for two minutes: with an older one a request could come too late. */
const lifetime = 100_000;

/** The tokens of one captcha page. `request` asks it for one, and hands its answer to `take`. */
export function captchaTokens(request: (take: (message: string) => void) => void) {
  let latest = '';
  /** The one that nobody has sent yet. */
  let spare = { token: '', until: 0 };
  let waiting: ((token: string) => void)[] = [];

  /** A message of the page. */
  const take = (message: string) => {
    const token = notTokens.includes(message) ? '' : message;
    latest = token || latest;
    const first = waiting.shift();
    if (first) first(token);
    else if (token) spare = { token, until: Date.now() + lifetime };
  };
  const ask = () => request(take);

  const handle: CaptchaHandle = {
    get token() {
      return latest;
    },
    refreshToken: async () => ask(),
    nextToken: async () => {
      const { token, until } = spare;
      spare = { token: '', until: 0 };
      if (token && Date.now() < until) return token;
      return new Promise((resolve) => {
        const serve = (next: string) => {
          clearTimeout(timer);
          waiting = waiting.filter((one) => one !== serve);
          resolve(next);
        };
        const timer = setTimeout(() => serve(''), patience);
        waiting.push(serve);
        ask();
      });
    },
  };
  /** The view goes: whoever waits gets nothing. */
  const close = () => {
    for (const serve of waiting) serve('');
  };
  return { handle, take, close };
}
