import { useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { type CaptchaPageProps, captchaAction, captchaScript } from './types';

interface Recaptcha {
  ready(then: () => void): void;
  execute(siteKey: string, options: { action: string }): PromiseLike<string>;
}

let library: Promise<Recaptcha> | undefined;

function load(siteKey: string): Promise<Recaptcha> {
  library ??= new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = captchaScript(siteKey);
    script.onload = () => {
      const { grecaptcha } = globalThis as unknown as { grecaptcha: Recaptcha };
      grecaptcha.ready(() => resolve(grecaptcha));
    };
    script.onerror = () => {
      library = undefined;
      reject(new Error('The captcha script did not load.'));
    };
    document.head.append(script);
  });
  return library;
}

/** A browser is a web page already: the script runs in the application's own. */
export function CaptchaPage({ ref, siteKey, onMessage }: CaptchaPageProps) {
  const ask = async () => {
    try {
      const recaptcha = await load(siteKey);
      onMessage(await recaptcha.execute(siteKey, { action: captchaAction }));
    } catch {
      onMessage('error');
    }
  };
  useImperativeHandle(ref, () => ({ ask }));
  const first = useEffectEvent(ask);
  useEffect(() => {
    void first();
  }, []);
  return null;
}
