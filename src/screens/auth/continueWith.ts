import {
  AuthServices,
  type ExtraHeaders,
  GOOGLE_AUTH_REQUIRE,
  type SecondFactorNeeded,
  type SignInResult,
} from '../../api';
import { navigate } from '../../navigation/navigationRef';
import {
  NavigationEnumTypes as Route,
  SOCIAL_TYPE_APPLE,
  SOCIAL_TYPE_FACEBOOK,
  SOCIAL_TYPE_GOOGLE,
} from '../../tables';

export const socialTypes = {
  Google: SOCIAL_TYPE_GOOGLE,
  Facebook: SOCIAL_TYPE_FACEBOOK,
  Apple: SOCIAL_TYPE_APPLE,
};
export type Provider = keyof typeof socialTypes;

export const needsSecondFactor = (failure: unknown): failure is SecondFactorNeeded =>
  (failure as { type?: unknown } | null)?.type === GOOGLE_AUTH_REQUIRE;

type Finish = (answer: SignInResult | false | undefined) => Promise<void>;

/**
 * Lets somebody in with their account elsewhere; `finish` gets nothing when they changed their mind. An account with a
 * second factor is asked for its code first.
 */
export async function continueWith(provider: Provider, headers: ExtraHeaders, finish: Finish): Promise<void> {
  const ask = (extras: ExtraHeaders) => AuthServices[`auth${provider}`](extras);
  let answer: SignInResult | false | undefined;
  try {
    answer = await ask(headers);
  } catch (failure) {
    if (needsSecondFactor(failure)) {
      // An Apple proof serves once: the person confirms again.
      const again = (otp: string) =>
        provider === 'Apple' ? ask({ otp }) : AuthServices.authSocial(failure.values, { otp });
      navigate(Route.GOOGLE_AUTHENTICATION, { onSubmit: async (otp: string) => finish(await again(otp)) });
    }
    throw failure;
  }
  await finish(answer);
}
