import * as account from './account';
import * as dates from './dates';
import * as errors from './errors';
import * as money from './money';

export { setAccountReader } from './account';
export type { DateValue } from './dates';
export type { ErrorRecord } from './errors';
export type { Amount } from './money';
export * from './validators';

/** The shared plain functions under one name. */
export const Utils = { ...account, ...errors, ...money, ...dates };
