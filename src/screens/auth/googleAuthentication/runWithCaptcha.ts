import { type CaptchaHandle, GOOGLE_CAPTCHA_ERROR } from '../../../api';
import { LIMIT_RETRY_TIME } from '../../../tables';

/**
 * Runs a guarded action, and again while its captcha token is refused: five times in all for one code. Tokens run out
 * while somebody looks for their phone, so each run gets a new one.
 */
export async function runWithCaptcha<Answer>(
  captcha: CaptchaHandle | null,
  run: (token: string) => Promise<Answer>,
): Promise<Answer> {
  for (let left = LIMIT_RETRY_TIME - 1; ; left -= 1) {
    const token = captcha ? (await captcha.nextToken()) || captcha.token : '';
    try {
      return await run(token);
    } catch (failure) {
      if (!captcha || left <= 0 || failure !== GOOGLE_CAPTCHA_ERROR) throw failure;
    }
  }
}
