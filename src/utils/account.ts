/** What the utilities read of the signed-in account. The store registers the reader at start. */
export interface AccountFacts {
  userID?: number | string;
  token?: string;
}

let read: () => AccountFacts = () => ({});
export const setAccountReader = (reader: () => AccountFacts) => {
  read = reader;
};
export const readAccount = () => read();

/** No user's ID: keys built while nobody is signed in. */
const nobody = 'nobody';

/** Keeps the cached data of several users of one phone apart. */
export const getReduxKeyFromUser = <Key extends string>(key: Key): `${string}|${Key}` =>
  `${readAccount().userID || nobody}|${key}`;

export const getTokenHeader = (token: string) => `Bearer ${token}`;
