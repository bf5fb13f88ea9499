import { AccountReducerEnums, readCached, store, updateReduxAction, useCached } from '../../store';
import { mapKeyError, mapStepError, type Section } from './tables';

/** A reason for which an application was sent back. */
export interface Rejection {
  /** The platform's code. */
  key: string;
  /** Its sentence, shown as it is. */
  label: string;
  /** The fields and documents that are marked; absent for a code that isn't known here. */
  fields?: string[];
}

declare module '../../store/cache' {
  interface CachedRecords {
    /** Those that still hold. */
    userKYCErrors: Rejection[] | null;
    /** The note that they were read from. */
    userKYCNote: string | null;
  }
}

/** A line for each reason: the code, a colon, the sentence. */
export const readNote = (note = ''): Rejection[] =>
  note
    .split('\n')
    .filter((line) => line.includes(':'))
    .map((line) => {
      const [key = '', label = ''] = line.split(':').map((part) => part.trim());
      return { key, label, ...(Object.hasOwn(mapKeyError, key) && { fields: mapKeyError[key] }) };
    });

const noteKey = 'userKYCNote';

/** Another note than the last one brings its own reasons. Gives all that it names. */
export function takeNote(note: string): Rejection[] {
  const rejections = readNote(note);
  if (readCached(noteKey) !== note || !readCached(AccountReducerEnums.userKYCErrors)) {
    store.dispatch(updateReduxAction(AccountReducerEnums.userKYCErrors, rejections));
    store.dispatch(updateReduxAction(noteKey, note));
  }
  return rejections;
}

/** The application may be under review: whoever is sent back after that, for the same reasons too, reads all of them. */
export const forgetNote = () => store.dispatch(updateReduxAction(noteKey, null));

/** What is stored can be of any age. */
const readErrors = (errors: unknown): Rejection[] =>
  Array.isArray(errors) ? errors.filter((entry) => typeof entry === 'object' && entry !== null) : [];

const marks = (key: string) => (entry: Rejection) => Array.isArray(entry.fields) && entry.fields.includes(key);

/** The reason that marks a field or document, if there is one. */
export const checkKeyError = ({ key, errors }: { key: string; errors: unknown }): Rejection | undefined =>
  readErrors(errors).find(marks(key));

/** The customer has changed what was marked. What else the same reason marks stays so. */
export function updateErrors(key: string) {
  const errors = readErrors(readCached(AccountReducerEnums.userKYCErrors));
  const found = errors.find(marks(key));
  if (!found) return;
  const changed = { ...found, fields: found.fields?.filter((field) => field !== key) };
  const next = errors.map((entry) => (entry === found ? changed : entry));
  store.dispatch(updateReduxAction(AccountReducerEnums.userKYCErrors, next));
}

const reasonsFor = (section: Section, errors: unknown) =>
  readErrors(errors).filter(({ key }) => mapStepError[section].includes(key));

/** Everything for which a part of the application was sent back, where it has no fields that could say so. */
export const useReasonsOf = (section: Section): string[] => [
  ...new Set(reasonsFor(section, useCached(AccountReducerEnums.userKYCErrors)).map(({ label }) => label)),
];

/** The rest of the application is in order again: only what this part was sent back for still holds. */
export const keepReasonsOf = (section: Section) => {
  const key = AccountReducerEnums.userKYCErrors;
  store.dispatch(updateReduxAction(key, reasonsFor(section, readCached(key))));
};

export const useRejection = (key: string) =>
  checkKeyError({ key, errors: useCached(AccountReducerEnums.userKYCErrors) });
