import type { PhoneCountry } from '../../../tables';
import { Utils, Validators } from '../../../utils';

/** What the steps hand on. */
export interface PhoneParams {
  /** As it was typed, or as the profile has it. */
  phoneNumber: string;
  phoneCountry?: PhoneCountry;
}

/** The profile has whole numbers; people type theirs without the country's code. */
export const isWhole = (phoneNumber: string) => phoneNumber.startsWith('+');

export const fullNumber = ({ phoneNumber, phoneCountry }: PhoneParams): string =>
  isWhole(phoneNumber) ? phoneNumber : `+${phoneCountry ? Utils.getCallingCode(phoneCountry) : ''}${phoneNumber}`;

/** Whether a code can be sent there. A number that is confirmed already needs no second look. */
export const canReceive = (params: PhoneParams): boolean =>
  isWhole(params.phoneNumber) ||
  (params.phoneCountry !== undefined &&
    params.phoneNumber.trim() !== '' &&
    Validators.checkPhoneNumber(fullNumber(params)) === undefined);
