import type { Area } from '../api.ts';

/** What customers look at and do. */
export const activity: Area = (api, world) => {
  api.open.post('api/auth/user-activity', ({ body }) => {
    world.keep<unknown[]>('activities', () => []).push(body);
    return true;
  });

  // Money that works for a loan originator lies in an account of its own: one entry for each investment.
  api.get('lo-api/lo-investment/investment-account-summary/', ({ customer }) => {
    const investments = world.ledger.of(customer.ID, { account: 'originator', kind: 'invest' });
    const last = investments.at(-1);
    return [
      {
        status: 'active',
        count: investments.length,
        last_updated_at: last ? new Date(last.at).toISOString() : null,
      },
    ];
  });
};
