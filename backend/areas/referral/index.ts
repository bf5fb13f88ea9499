import { type Area, refuse } from '../../api.ts';
import { customerByCode } from './codes.ts';

/** Customers who bring their friends. */
export const referral: Area = (api, world) => {
  api.open.get('api/auth/check-referral-code', ({ query }) => Boolean(customerByCode(world, query.referralCode)));

  api.post('api/auth/update-referralcode', ({ customer, body }) => {
    const code = String(body.ReferralCode ?? '');
    const owner = customerByCode(world, code);
    if (!/^[\w.-]{3,30}$/.test(code)) throw refuse(-9000, 'A code has 3 to 30 letters and digits.');
    if (owner && owner !== customer) throw refuse(-9000, 'This code belongs to somebody else.');
    customer.profile.ReferralCode = code;
    return true;
  });
};
