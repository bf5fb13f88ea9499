import { GoogleSignin, isErrorWithCode, statusCodes } from '@react-native-google-signin/google-signin';
import {
  AppleAuthenticationCredentialState,
  AppleAuthenticationScope,
  getCredentialStateAsync,
  signInAsync,
} from 'expo-apple-authentication';
import { Platform } from 'react-native';
import { AccessToken, LoginManager } from 'react-native-fbsdk-next';
import type { SocialSignIn } from './types';

const notGoogle: unknown[] = [
  statusCodes.SIGN_IN_CANCELLED,
  statusCodes.IN_PROGRESS,
  statusCodes.PLAY_SERVICES_NOT_AVAILABLE,
];

/** To an iPhone whose owner forbids tracking Facebook gives no token that our servers could use. */
async function askForTracking(): Promise<boolean> {
  if (Platform.OS !== 'ios') return true;
  const { requestTrackingPermissionsAsync } = await import('expo-tracking-transparency');
  return (await requestTrackingPermissionsAsync()).granted;
}

export const socialSignIn: SocialSignIn = {
  google: async () => {
    try {
      GoogleSignin.configure();
      await GoogleSignin.signOut();
      await GoogleSignin.hasPlayServices();
      const answer = await GoogleSignin.signIn();
      if (answer.type === 'cancelled') return undefined;
      const { accessToken } = await GoogleSignin.getTokens();
      return { accessToken, user: answer.data.user };
    } catch (error) {
      if (isErrorWithCode(error) && notGoogle.includes(error.code)) return undefined;
      throw error;
    }
  },
  facebook: async () => {
    if (!(await askForTracking())) throw new Error('sign_in.facebook_tracking');
    LoginManager.logOut();
    const answer = await LoginManager.logInWithPermissions(['public_profile', 'email']);
    if (answer.isCancelled) return undefined;
    const account = await AccessToken.getCurrentAccessToken();
    if (!account) throw new Error('Facebook gave no access token');
    return { accessToken: account.accessToken, userID: account.userID };
  },
  apple: async () => {
    try {
      const answer = await signInAsync({
        requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
      });
      const state = await getCredentialStateAsync(answer.user);
      if (state !== AppleAuthenticationCredentialState.AUTHORIZED) throw state;
      return { ...answer, authorizationCode: answer.authorizationCode ?? '' };
    } catch (error) {
      if ((error as { code?: unknown } | null)?.code === 'ERR_REQUEST_CANCELED') return undefined;
      throw error;
    }
  },
  signOut: async () => {
    LoginManager.logOut();
    GoogleSignin.configure();
    await GoogleSignin.signOut();
  },
};
