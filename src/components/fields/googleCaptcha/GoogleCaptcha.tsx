import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CaptchaHandle } from '../../../api';
import { CaptchaPage } from '../../../platform/captcha';
import type { CaptchaPageHandle } from '../../../platform/captcha/types';
import { settings } from '../../../settings';
import { behind } from '../../../utils/behind';
import { captchaTokens } from './tokens';

/** Without a site key the platform's development servers give the tokens. */
async function askDevelopment(take: (message: string) => void) {
  try {
    const answer = await fetch(`${settings.DOMAIN_URL}outside/captcha/token`);
    take(answer.ok ? await answer.text() : 'error');
  } catch {
    take('error');
  }
}

const siteKey = settings.GOOGLE_CAPTCHA_V3_KEY;

/**
 * Gets the tokens without which the platform refuses protected requests. Nothing of it is seen. Whoever sends such a
 * request mounts one, and gives its handle to the order: `<GoogleCaptcha ref={captcha} />`.
 */
export function GoogleCaptcha({ ref }: { ref: Ref<CaptchaHandle> }) {
  const page = useRef<CaptchaPageHandle>(null);
  const [tokens] = useState(() => captchaTokens((take) => (siteKey ? page.current?.ask() : void askDevelopment(take))));
  useImperativeHandle(ref, () => tokens.handle, [tokens]);
  const [isDue, setDue] = useState(false);
  useEffect(
    () =>
      behind(() => {
        if (siteKey) setDue(true);
        else void tokens.handle.refreshToken();
      }),
    [tokens],
  );
  useEffect(() => tokens.close, [tokens]);
  if (!siteKey || !isDue) return null;
  return (
    <View style={styles.hidden} pointerEvents="none" aria-hidden>
      <CaptchaPage ref={page} siteKey={siteKey} onMessage={tokens.take} />
    </View>
  );
}

const styles = StyleSheet.create({ hidden: { position: 'absolute', width: 0, height: 0, overflow: 'hidden' } });
