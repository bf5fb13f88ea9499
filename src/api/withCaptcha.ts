/** What the invisible captcha view offers. */
export interface CaptchaHandle {
  /** The latest token; an empty text at first. */
  readonly token: string;
  /** Asks for a new token and is done before it exists. */
  refreshToken(): Promise<void>;
  /** Gives a token that was never sent; an empty text when none came in time. */
  nextToken(): Promise<string>;
}

/** How often a request may still be sent again. */
export interface Retries {
  left: number;
}

/** As a server would refuse it. */
const noToken = { url: 'captcha', status: 400, message: 'common.no_captcha', data: { message: 'common.no_captcha' } };

/** A captcha service that says nothing is asked once more. Without a token the request would be refused. */
async function tokenOf(captcha: CaptchaHandle): Promise<string> {
  const token = (await captcha.nextToken()) || (await captcha.nextToken());
  if (!token) throw noToken;
  return token;
}

/** Sends a request with a captcha token, and again with another one while the token is refused. */
export async function withCaptcha<Answer>(
  captcha: CaptchaHandle | null | undefined,
  retries: Retries,
  isRefused: (failure: unknown) => boolean,
  send: (token: string) => Promise<Answer>,
): Promise<Answer> {
  for (;;) {
    const token = captcha ? await tokenOf(captcha) : '';
    try {
      return await send(token);
    } catch (failure) {
      if (!captcha || retries.left <= 0 || !isRefused(failure)) throw failure;
      retries.left -= 1;
    }
  }
}
