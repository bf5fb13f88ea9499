/*
 * Runs the phone's Facebook sign-in against a mocked SDK in which one flag decides both the
 * tracking permission and whether a token exists.
 */
import { LoginManager } from 'react-native-fbsdk-next';
import { socialSignIn } from './index.native';

/**
 * Jest lifts the mocks above the imports; their functions read this only when called, so changing
 * it within the test changes the next answer.
 */
let mockMayTrack = false;
jest.mock('expo-tracking-transparency', () => ({
  requestTrackingPermissionsAsync: async () => ({ granted: mockMayTrack }),
}));
jest.mock('react-native-fbsdk-next', () => ({
  LoginManager: { logOut: jest.fn(), logInWithPermissions: jest.fn(async () => ({ isCancelled: false })) },
  AccessToken: { getCurrentAccessToken: async () => (mockMayTrack ? { accessToken: 'token', userID: '7' } : null) },
}));
jest.mock('@react-native-google-signin/google-signin', () => ({ statusCodes: {} }));

test('an iPhone that forbids tracking says why Facebook signs nobody in, before Facebook is asked', async () => {
  await expect(socialSignIn.facebook()).rejects.toThrow('sign_in.facebook_tracking');
  expect(LoginManager.logInWithPermissions).not.toHaveBeenCalled();
  mockMayTrack = true;
  await expect(socialSignIn.facebook()).resolves.toEqual({ accessToken: 'token', userID: '7' });
});
