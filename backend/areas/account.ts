import type { Area } from '../api.ts';

/** What the signed-in person is told of themselves. */
export const account: Area = (api) => {
  api.get('api/auth/profile', ({ customer }) => ({ ID: customer.ID, Email: customer.Email, ...customer.profile }));
};
