import { useRef } from 'react';
import {
  AuthServices,
  addToGA,
  type CaptchaHandle,
  EMAIL_VERIFIED_VALID,
  GOOGLE_CAPTCHA_ERROR_CODE,
  HEADER_X_CAPTCHA_V3,
  SignUpServices,
  useBusy,
  useRepeatable,
  withCaptcha,
} from '../../../api';
import { askAlert } from '../../../components';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { useAccount } from '../../../store';
import { LIMIT_RETRY_TIME, NavigationEnumTypes as Route } from '../../../tables';
import { continueWith, needsSecondFactor, type Provider, socialTypes } from '../continueWith';
import { sentenceOf, showFailure } from '../failures';
import { startFirstSession } from './firstSession';

export interface SignUpForm {
  Email: string;
  Password: string;
  ReferralCode?: string;
}

const count = (data: object) => void addToGA({ screen: Route.SIGN_UP, data });

async function checkInvitation(referralCode: string) {
  const isInvited = await SignUpServices.isInvitation(referralCode);
  count({ referralCode });
  if (!isInvited) throw new Error(t('sign_up.referral_code_invalid'));
}

/** An address that looks wrong may be right: its owner decides. */
async function confirmAddress(email: string): Promise<boolean> {
  if ((await AuthServices.emailVerified(email)) === EMAIL_VERIFIED_VALID) return true;
  const message = t('sign_up.dns_lookup_fail', { email });
  count({ message });
  const yes = { text: 'common.button.yes', style: 'destructive' } as const;
  const no = { text: 'common.button.no', style: 'cancel' } as const;
  return (await askAlert({ des: message, buttons: [yes, no], cancelable: false, isPublic: true })) === 0;
}

/** Both ways to open an account, one at a time. */
export function useSignUp(navigation: ScreenNavigation) {
  const country = useAccount('infoLocation')?.country_code;
  const captcha = useRef<CaptchaHandle>(null);
  const retries = useRef({ left: LIMIT_RETRY_TIME });
  const { repeatable } = useRepeatable();
  const { busy, begin, setBusy } = useBusy();

  const open = async (form: SignUpForm) => {
    const data = { ...form, ConfirmPassword: form.Password, SourceCountry: country };
    const { headers } = repeatable({ data });
    try {
      const isRefused = (failure: unknown) => failure === GOOGLE_CAPTCHA_ERROR_CODE;
      const answer = await withCaptcha(captcha.current, retries.current, isRefused, (token) =>
        AuthServices.signUp(data, { ...headers, [HEADER_X_CAPTCHA_V3]: token }),
      );
      navigation.setParams({ logUserAction: 'sign_up' });
      await startFirstSession(answer);
    } catch (failure) {
      count({ message: sentenceOf(failure), type: 'sign_up' });
      showFailure(failure);
    }
  };

  const signUp = async (form: SignUpForm) => {
    if (!begin()) return;
    try {
      if (form.ReferralCode) await checkInvitation(form.ReferralCode);
      if (form.ReferralCode || (await confirmAddress(form.Email))) await open(form);
    } catch (failure) {
      showFailure(failure);
    }
    setBusy(false);
  };

  const signUpWith = async (provider: Provider) => {
    if (!begin()) return;
    const type = `sign_up_social_${provider.toLowerCase()}`;
    const headers = { is_sign_up: true, ...(provider === 'Facebook' && country && { country }) };
    try {
      await continueWith(provider, headers, async (answer) => {
        if (answer) navigation.setParams({ logUserAction: type });
        await startFirstSession(answer, socialTypes[provider]);
      });
    } catch (failure) {
      if (provider !== 'Google' || needsSecondFactor(failure)) count({ message: sentenceOf(failure), type });
      if (!needsSecondFactor(failure)) showFailure(failure);
    }
    setBusy(false);
  };

  return { busy, captcha, signUp, signUpWith };
}
