/** Levels of the identity check, as the profile's `VerifiedLevel` gives them. */
export const VERIFIED_LEVEL = {
  VERIFIED: [6, 7],
  NEED_VERIFY_EMAIL: [0],
  UNVERIFIED: [1],
  PROCESSING: [2, 4, 5],
  PENDING: [3],
};
