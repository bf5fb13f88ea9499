import { store } from '../../../store';

/**
 * What somebody has written, by the conversation or thread that it is for. It is there again when they have had to sign in
 * anew, and gone for anybody else.
 */
export function written<Value>() {
  let all = new Map<string, Value>();
  let writer: unknown;
  return () => {
    const { userProfile } = store.getState().account;
    if (userProfile && userProfile.ID !== writer) {
      writer = userProfile.ID;
      all = new Map();
    }
    return all;
  };
}
