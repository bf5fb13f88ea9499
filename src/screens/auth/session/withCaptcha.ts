import type { CaptchaHandle } from '../../../api';

/** How often a request may still be sent again. */
export interface Retries {
  left: number;
}

/** Sends a request with a captcha token, and again with a fresh one while the token is refused. */
export async function withCaptcha<Answer>(
  captcha: CaptchaHandle | null,
  retries: Retries,
  isRefused: (failure: unknown) => boolean,
  send: (token: string) => Promise<Answer>,
): Promise<Answer> {
  let token = captcha ? captcha.token || (await captcha.nextToken()) : '';
  for (;;) {
    try {
      return await send(token);
    } catch (failure) {
      if (!captcha || retries.left <= 0 || !isRefused(failure)) {
        // A token serves once: the next submission shall find a new one.
        void captcha?.refreshToken();
        throw failure;
      }
      retries.left -= 1;
      token = await captcha.nextToken();
    }
  }
}
