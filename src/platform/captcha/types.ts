import type { Ref } from 'react';

export interface CaptchaPageHandle {
  /** Asks for a token; it comes as a message. */
  ask(): void;
}

export interface CaptchaPageProps {
  ref: Ref<CaptchaPageHandle>;
  siteKey: string;
  /** A token, or a word about why there is none. */
  onMessage(text: string): void;
}

/** Google's published script for version 3. */
export const captchaScript = (siteKey: string) =>
  `https://www.google.com/recaptcha/api.js?render=${encodeURIComponent(siteKey)}`;
/** One action for every request. */
export const captchaAction = 'login';
