import type { CaptchaHandle } from '../../api';

/** What a captcha page says when it has no token to give. */
const notTokens = ['cancel', 'error', 'expired'];
const patience = 10_000;

/** The tokens of one captcha page: the latest one, and whoever waits for the next. `request` hands its answer to `take`. */
export function captchaTokens(request: (take: (message: string) => void) => void) {
  let latest = '';
  let waiting: ((token: string) => void)[] = [];
  const answer = (token: string) => {
    const served = waiting;
    waiting = [];
    for (const serve of served) serve(token);
  };
  /** A message of the page. */
  const take = (message: string) => {
    const token = notTokens.includes(message) ? '' : message;
    latest = token || latest;
    answer(token);
  };
  const ask = () => request(take);
  const handle: CaptchaHandle = {
    get token() {
      return latest;
    },
    refreshToken: async () => ask(),
    nextToken: () =>
      new Promise((resolve) => {
        const timer = setTimeout(() => resolve(''), patience);
        waiting.push((token) => {
          clearTimeout(timer);
          resolve(token);
        });
        ask();
      }),
  };
  return { handle, take, close: () => answer('') };
}
