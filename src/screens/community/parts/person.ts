import { useProfile } from '../../../store';

/** Initials are made of these letters alone. */
export const lettersOf = (name: string | undefined) => (name ?? '').replaceAll(/[^A-Za-z ]/g, '');

/** Tells whether something was written by whoever is signed in. */
export function useOwner(): (userID: string | undefined) => boolean {
  const ID = useProfile()?.ID;
  return (userID) => ID !== undefined && userID !== undefined && String(ID) === userID;
}
