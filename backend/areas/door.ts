import { randomUUID } from 'node:crypto';
import { type Area, Raw, Refusal } from '../api.ts';

const hour = 3_600_000;

/** Who gets in. */
export const door: Area = (api, world) => {
  world.customers.push({
    ID: 1001,
    Email: 'ada@example.com',
    password: 'Savings2027!',
    profile: { UserName: 'ada', FullName: 'Ada Marlowe', VerifiedLevel: 7, TaxCountry: 'US' },
  });

  api.open.post('sdk-api/account/app-authenticate', ({ body }) => {
    const customer = world.customerByEmail(body.email);
    if (!customer || customer.password !== body.password) throw new Refusal(401, { message: 'wrong credentials' });
    const [token, refresh_token] = [randomUUID(), randomUUID()];
    world.sessions.set(token, { customerID: customer.ID, expires: world.clock.now() + hour });
    return new Raw({
      token,
      expiration: new Date(world.clock.now() + hour).toISOString(),
      refresh_token,
      refresh_expiration: new Date(world.clock.now() + 24 * hour).toISOString(),
      session_id: randomUUID(),
    });
  });
};
