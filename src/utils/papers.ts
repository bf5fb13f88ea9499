import { decoded } from './text';
import { Validators } from './validators';

/** Whether a stored file, or a type of files, is a document and no picture. */
export const isPdf = (addressOrType: string): boolean => /pdf$/i.test(addressOrType);

/** The name of a file, from its address: one that was picked in a browser says it behind "#". */
export function fileNameOf(address: string): string {
  const [path = '', mark] = address.split('#');
  return decoded(path.startsWith('blob:') && mark ? mark : (path.split('?')[0]?.split('/').at(-1) ?? ''));
}

/** The server hides all but the last digits of some tax numbers. */
const isHidden = (taxNumber: string) => taxNumber.includes('*');

/** A tax number to read: in the US with its two hyphens. A hidden one keeps its stars. */
export const formatTaxNumber = (taxNumber: string, isUS: boolean): string =>
  isUS && !isHidden(taxNumber) ? Validators.normalizeSSN(taxNumber) : taxNumber;

/** A tax number to fill in: a hidden one is none to send back. */
export const knownTaxNumber = (taxNumber = ''): string => (isHidden(taxNumber) ? '' : taxNumber);
