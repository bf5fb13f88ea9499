import type { TextKey } from '../i18n';
import { convertStringNumber } from './typedNumber';

/** Says what is wrong with a field's value as the key of a text, or nothing. */
export type FieldValidator = (value: unknown) => TextKey | undefined;
type Limit = number | string | null | undefined;

const part = '[^<>()[\\]\\\\.,;:\\s@"]+';
export const emailRegex = new RegExp(
  `^(?:${part}(?:\\.${part})*|".+")@(?:\\[\\d{1,3}(?:\\.\\d{1,3}){3}\\]|(?:[A-Za-z\\d-]+\\.)+[A-Za-z]{2,})$`,
);
/** A number with its country's code: "+1 2025550123", "+84912345678". */
export const phoneNumberRegex = /^\+\d?\d.\d{9,11}$/;
/** A web or mail address anywhere in a text. */
export const linkRegex =
  /(?:[a-z]{3,9}:(?:\/\/)?(?:[-;:&=+$,\w]+@)?|www.|[-;:&=+$,\w]+@)[a-z\d.-]+(?:\/[+~%/.\w-]*)?\??[-+=&;%@.\w]*#?\w*/i;
/** The first group is the video's id. */
export const youtubeRegex =
  /^(?:(?:https?:)?\/\/)?(?:(?:www|m)\.)?(?:youtube\.com|youtu.be)\/(?:[\w-]+\?v=|embed\/|v\/)?([\w-]+)\S*$/;

const passwordRule = /^(?=.*\d)(?=.*[a-z])(?=.*[A-Z]).{8,}$/;
/** 3 to 15 characters; a dot or underscore only between others. */
const userNameRule = /^(?![._])(?!.*[._]{2})[\w. ]{2,14}[A-Za-z\d ]$/;

const isEmpty = (value: unknown) => !value;
const matches = (rule: RegExp) => (value: unknown) => typeof value === 'string' && rule.test(value);
const hasLength = (from: number, to: number) => (value: unknown) =>
  typeof value === 'string' && value.length >= from && value.length <= to;
/** A missing limit is NaN: no value lies above or below it. */
const toNumber = (value: unknown) => Number(convertStringNumber(value) ?? Number.NaN);

const rule =
  (messageKey: TextKey, holds: (value: unknown) => boolean): FieldValidator =>
  (value) =>
    holds(value) ? undefined : messageKey;

const isRequired = (messageKey: TextKey = 'validator.required') =>
  rule(messageKey, (value) => !isEmpty(value) && String(value).trim() !== '');
const isRequiredAmount = (messageKey: TextKey = 'validator.required') => rule(messageKey, (value) => Number(value) > 0);

/** The rules of form fields. What they say of an empty value differs: `required` comes first where there must be one. */
export const Validators = {
  required: isRequired(),
  isRequired,
  isRequiredAmount,
  requiredAmount: isRequiredAmount(),
  checkEmail: rule('validator.email', (value) => isEmpty(value) || matches(emailRegex)(value)),
  checkPassword: rule('validator.password_too_weak', matches(passwordRule)),
  maxValue: (max: Limit, messageKey: TextKey = 'validator.max') =>
    rule(messageKey, (value) => isEmpty(value) || !(toNumber(value) > toNumber(max))),
  minValue: (min: Limit, messageKey: TextKey = 'validator.min') =>
    rule(messageKey, (value) => isEmpty(value) || !(toNumber(value) < toNumber(min))),
  checkValueBetween: (min: Limit, max: Limit) =>
    rule('validator.between', (value) => {
      const number = toNumber(value);
      return isEmpty(value) || (number >= Number(min ?? Number.NaN) && number <= Number(max ?? Number.NaN));
    }),
  validWalletAddress: rule('validator.wallet_address', hasLength(1, 255)),
  isBTCAddress: rule('validator.not_support_bech32', (value) => !matches(/^bc1/)(value)),
  validMemoAddress: rule('validator.invalid_memo', matches(/^\d{1,100}$/)),
  checkPhoneNumber: rule('validator.phone_number', matches(phoneNumberRegex)),
  isRoutingNumber: rule('validator.equal', hasLength(9, 9)),
  isAptoOTP: rule('validator.equal', hasLength(6, 6)),
  isAccountNumber: rule('validator.scope_length', hasLength(4, 30)),
  validNameUserName: rule('validator.valid_username', matches(userNameRule)),
  /** Writes a social security number while it is typed: 123-45-6789. */
  normalizeSSN: <T>(value: T): T | string => {
    if (isEmpty(value)) return value;
    const digits = String(value).replace(/\D/g, '');
    return [digits.slice(0, 3), digits.slice(3, 5), digits.slice(5, 9)].filter(Boolean).join('-');
  },
};

export const isYoutubeUrl: FieldValidator = (value) =>
  isEmpty(value) ? 'validator.required' : rule('validator.invalid_youtube_url', matches(youtubeRegex))(value);
