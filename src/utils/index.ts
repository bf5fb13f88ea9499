import * as account from './account';
import * as errors from './errors';

export { setAccountReader } from './account';
export type { ErrorRecord } from './errors';

/** The shared plain functions under one name. */
export const Utils = { ...account, ...errors };
