import { Validators } from './validators';

/** Whether a stored file, or a type of files, is a document and no picture. */
export const isPdf = (addressOrType: string): boolean => /pdf$/i.test(addressOrType);

/** The name of a stored file, from its address. */
export function fileNameOf(address: string): string {
  const name = address.split('/').pop() ?? '';
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

/** The server hides all but the last digits of some tax numbers. */
const isHidden = (taxNumber: string) => taxNumber.includes('*');

/** A tax number to read: in the US with its two hyphens. A hidden one keeps its stars. */
export const formatTaxNumber = (taxNumber: string, isUS: boolean): string =>
  isUS && !isHidden(taxNumber) ? Validators.normalizeSSN(taxNumber) : taxNumber;

/** A tax number to fill in: a hidden one is none to send back. */
export const knownTaxNumber = (taxNumber = ''): string => (isHidden(taxNumber) ? '' : taxNumber);
