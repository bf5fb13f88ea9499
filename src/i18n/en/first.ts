import common from './common';
import googleAuth from './googleAuth';
import network from './network';
import refreshToken from './refreshToken';
import signIn from './signIn';
import signUp from './signUp';
import validator from './validator';

/** What the sign-in screen reads, and whatever can stand over it: these texts are in the first load. */
export const first = {
  sign_in: signIn,
  sign_up: signUp,
  google_auth: googleAuth,
  network,
  common,
  validator,
  refresh_token: refreshToken,
};
