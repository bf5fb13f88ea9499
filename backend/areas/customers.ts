import type { Customer, World } from '../world.ts';
import { authenticatorsOf } from './secondFactor.ts';

const year = 365 * 86_400_000;

const person = (ID: number, Email: string, FullName: string, profile: Customer['profile'] = {}): Customer => {
  const [FirstName = '', ...rest] = FullName.split(' ');
  return {
    ID,
    Email,
    password: 'Savings2027!',
    profile: { UserName: FirstName.toLowerCase(), FullName, FirstName, LastName: rest.join(' '), ...profile },
  };
};

/** The people who are here from the start. All have the same password. */
export function addCustomers(world: World) {
  const CreatedAt = new Date(world.clock.now() - year).toISOString();
  const american = {
    CreatedAt,
    VerifiedLevel: 7,
    TaxCountry: 'US',
    TaxIDNumber: '078-05-1120',
    TaxIDState: 'CA',
    AddressStreet1: '48 Harbor Street',
    AddressCity: 'San Diego',
    AddressRegion: 'CA',
    AddressPostalCode: '92101',
    AddressCountry: 'US',
  };
  /** The custodian holds their dollars: only they link banks in their settings. */
  const withCustodian = { VerifiedLevel: 6, PrimetrustAccountStatus: 'opened' };
  world.customers.push(
    // An ordinary year: savings, a few coins, friends to send money to.
    person(1001, 'ada@example.com', 'Ada Marlowe', {
      ...american,
      // Only here can somebody save by a plan.
      VerifiedLevel: 6,
      PrimetrustContactID: '',
      DOB: '1988-04-12T00:00:00Z',
      Gender: 'female',
      PhoneNumber: '+16195550142',
      ReferralCode: 'ADA88',
    }),
    // Somebody to send money to.
    person(1002, 'grace@example.com', 'Grace Okafor', {
      ...american,
      TaxIDNumber: '219-09-9999',
      DOB: '1991-11-02T00:00:00Z',
      Gender: 'female',
      PhoneNumber: '+16195550187',
      ReferralCode: 'GRACE91',
    }),
    // Signed up a minute ago: nothing anywhere.
    person(1003, 'new@example.com', 'Noah Winter', {
      CreatedAt: world.clock.iso(),
      VerifiedLevel: 1,
      ReferralCode: 'NOAH3',
    }),
    // Long names and long numbers.
    person(1004, 'rich@example.com', 'Maximiliana Featherstonehaugh-Vandenberg', {
      ...american,
      UserName: 'maximiliana.featherstonehaugh',
      TaxIDNumber: '457-55-5462',
      DOB: '1961-01-30T00:00:00Z',
      // Raised by friends who joined, whatever the points say.
      Membership: 3,
      ReferralCode: 'MAXIMILIANA61',
    }),
    // Asked for a code as well: put the key that the backend prints at its start into an authenticator.
    person(1005, 'safe@example.com', 'Sadie Frost', {
      ...american,
      ...withCustodian,
      PrimetrustContactID: 'contact-1005',
      TaxIDNumber: '321-54-9876',
      DOB: '1979-08-21T00:00:00Z',
      Gender: 'female',
      PhoneNumber: '+16195550121',
      ReferralCode: 'SADIE79',
      TwoFAOn: true,
    }),
    // Has just proved who he is: his first dollar is still to come.
    person(1006, 'first@example.com', 'Felix Moreno', {
      ...american,
      ...withCustodian,
      PrimetrustContactID: 'contact-1006',
      CreatedAt: world.clock.iso(),
      TaxIDNumber: '536-22-8726',
      DOB: '1996-02-17T00:00:00Z',
      Gender: 'male',
      PhoneNumber: '+16195550165',
      ReferralCode: 'FELIX96',
    }),
  );
  authenticatorsOf(world).set(1005, 'TARVELLESAFEDEPOSITKEY2345674567');
}
