import type { Area } from '../api.ts';
import { account } from './account.ts';
import { door } from './door.ts';

/** Every area of the platform, in the order in which their made-up records build on each other. */
export const areas: Area[] = [door, account];
