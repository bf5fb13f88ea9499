import { day, iso } from '../time.ts';
import type { Customer, World } from '../world.ts';
import { cardPicture } from './cardPicture.ts';
import { authenticatorsOf } from './secondFactor.ts';

const year = 365 * day;

const person = (ID: number, Email: string, FullName: string, profile: Customer['profile'] = {}): Customer => {
  const [FirstName = '', ...rest] = FullName.split(' ');
  return {
    ID,
    Email,
    password: 'Savings2027!',
    profile: {
      UserName: FirstName.toLowerCase(),
      FullName,
      FirstName,
      LastName: rest.join(' '),
      ReferralCode: `U${ID}`,
      ...profile,
    },
  };
};

/** One for each stage of the identity check; new@example.com has yet to begin it. */
function unproved(world: World, american: Customer['profile']): Customer[] {
  const CreatedAt = world.clock.iso();
  const picture = `data:image/png;base64,${cardPicture().toString('base64')}`;
  const documents = ['driver_license_front', 'driver_license_back', 'selfie', 'proof_of_address'];
  const handedIn = {
    ...american,
    CreatedAt,
    DOB: '1990-05-06',
    Gender: 2,
    PhoneNumber: '6195550171',
    DocumentType: 'driver_license',
    Documents: documents.map((DocumentType) => ({ DocumentType, URL: picture })),
  };
  return [
    person(1041, 'unconfirmed@example.com', 'Iris Calloway', { CreatedAt, VerifiedLevel: 0 }),
    person(1042, 'reviewed@example.com', 'Jonah Pike', { ...handedIn, VerifiedLevel: 2 }),
    person(1043, 'returned@example.com', 'Lena Ashdown', {
      ...handedIn,
      VerifiedLevel: 3,
      DiscardNote: 'E003: Your face can’t be seen well.\nE004: This number belongs to somebody else.',
    }),
    person(1044, 'checked@example.com', 'Omar Reyes', { ...handedIn, VerifiedLevel: 4 }),
    person(1045, 'waiting@example.com', 'Petra Voss', { ...handedIn, VerifiedLevel: 5 }),
    // A company proves itself on the platform's web site.
    person(1046, 'company@example.com', 'Harborline Trading', { CreatedAt, VerifiedLevel: 1, AccountType: 1 }),
    person(1047, 'abroad@example.com', 'Camille Laurent', { CreatedAt, VerifiedLevel: 1, TaxCountry: 'FR' }),
  ];
}

/** Whose money can't leave in the usual way. All have the authenticator of safe@example.com. */
function held(world: World, american: Customer['profile']): Customer[] {
  const inMay = { ...american, TwoFAOn: true, DOB: '1987-05-14', Gender: 2 };
  return [
    // A deposit is being looked at.
    person(1061, 'held@example.com', 'Nora Whitlock', { ...inMay, ReferralCode: 'NORA61' }),
    // Got 50 dollars as a gift, which stay for a month.
    person(1062, 'bonus@example.com', 'Marco Bellini', { ...inMay, ReferralCode: 'MARCO62' }),
    // Is paid out in dong.
    person(1063, 'hanoi@example.com', 'Linh Tran', {
      ...inMay,
      TaxCountry: 'VN',
      AddressCountry: 'VN',
      ReferralCode: 'LINH63',
    }),
    // No way leads to his country.
    person(1064, 'unreached@example.com', 'Bruno Carvalho', {
      ...inMay,
      TaxCountry: 'BR',
      AddressCountry: 'BR',
      ReferralCode: 'BRUNO64',
    }),
    person(1065, 'suspended@example.com', 'Ines Okoye', {
      ...inMay,
      SuspendWithdrawalTo: iso(world.clock.now() + 3 * day),
      ReferralCode: 'INES65',
    }),
  ];
}

/** Who pays by card, or is about to. All have the authenticator of safe@example.com. */
function cardHolders(american: Customer['profile']): Customer[] {
  const inJune = { ...american, TwoFAOn: true, DOB: '1985-06-01T00:00:00Z', Gender: 0 };
  return [
    // Has money and credits on it, one of them overdue, and a deposit that can still be called back.
    person(1081, 'card@example.com', 'Clara Whitfield', {
      ...inJune,
      PhoneNumber: '6195550181',
      ReferralCode: 'CLARA81',
    }),
    // The highest level for friends who joined, with a long name and long numbers.
    person(1082, 'diamond@example.com', 'Alexandrina Montgomery-Fitzwilliam', {
      ...inJune,
      PhoneNumber: '6195550182',
      ReferralCode: 'ALEXANDRINA82',
    }),
    // May have a card, and has none yet.
    person(1083, 'applicant@example.com', 'Paul Hadley', {
      ...inJune,
      PhoneNumber: '6195550183',
      ReferralCode: 'PAUL83',
    }),
    // The card programme wants her phone to be proved again.
    person(1084, 'phone@example.com', 'Mina Castellan', {
      ...inJune,
      PhoneNumber: '6195550184',
      ReferralCode: 'MINA84',
    }),
  ];
}

/** Who lends to the borrowers of originators, or would like to. */
function lenders(american: Customer['profile']): Customer[] {
  return [
    // Accredited, with a loan in every state.
    person(1091, 'lender@example.com', 'Leonora Ashgrove', { ...american, ProSavingUser: true, ReferralCode: 'LEO91' }),
    // Has asked to be let in, and waits.
    person(1092, 'applied@example.com', 'Tobias Renner', { ...american, ReferralCode: 'TOBIAS92' }),
  ];
}

/** Who may trade: that is for people outside the US. */
function abroad(CreatedAt: string): Customer[] {
  const swedish = { CreatedAt, VerifiedLevel: 7, TaxCountry: 'SE', AddressCountry: 'SE', AddressCity: 'Uppsala' };
  return [
    // Has positions of every kind, for real and to practise.
    person(1101, 'trader@example.com', 'Tove Lindgren', { ...swedish, DOB: '1990-02-11', ReferralCode: 'TOVE91' }),
    // Has money, and has never traded.
    person(1102, 'beginner@example.com', 'Elias Holm', { ...swedish, DOB: '1994-09-23', ReferralCode: 'ELIAS92' }),
  ];
}

/** Who answers customers in the chat. */
function staff(CreatedAt: string): Customer[] {
  const inside = { CreatedAt, VerifiedLevel: 7, TaxCountry: 'US', IsInternalUser: true };
  return [
    person(1160, 'support@example.com', 'Mara Ellison', {
      ...inside,
      UserChatPermission: { CanUpdate: true, CanDelete: true },
    }),
    // May pin messages, and delete none.
    person(1161, 'moderator@example.com', 'Theo Brandt', { ...inside, UserChatPermission: { CanUpdate: true } }),
  ];
}

/** Who plays in the lottery. */
function players(american: Customer['profile']): Customer[] {
  return [
    // Has lent for half a year, and won now and then.
    person(1140, 'player@example.com', 'Rosalind Achterberg', { ...american, ReferralCode: 'ROSALIND40' }),
    // Has just lent for the first time: the numbers are still to be picked.
    person(1141, 'chooser@example.com', 'Hugo Lindqvist', { ...american, ReferralCode: 'HUGO41' }),
  ];
}

/** Has been here for six years, and reached every level. */
const collector = (world: World, american: Customer['profile']): Customer =>
  person(1150, 'collector@example.com', 'Ottilie Brandt', {
    ...american,
    CreatedAt: iso(world.clock.now() - 6 * year),
    ReferralCode: 'OTTILIE50',
  });

/** Who recommends us for a living. */
const affiliates = (american: Customer['profile']): Customer[] => [
  person(1130, 'affiliate@example.com', 'Delphine Marchetti', {
    ...american,
    AffiliateUser: true,
    ReferralCode: 'DELPHINE30',
  }),
];

/** Who keeps a budget. All have an authenticator, which nobody asks them for at the door. */
function budgeters(american: Customer['profile']): Customer[] {
  const inAugust = { ...american, TwoFAOn: true, PrimetrustAccountStatus: 'opened' };
  return [
    // Has linked a bank, and is about to begin.
    person(1170, 'starter@example.com', 'Juno Ashworth', { ...inAugust, ReferralCode: 'JUNO70' }),
    // Writes down what she spends in cash.
    person(1171, 'cash@example.com', 'Greta Solberg', { ...inAugust, ReferralCode: 'GRETA71' }),
    // Gold, with two banks and three thousand transactions.
    person(1172, 'planner@example.com', 'Bartholomew Vanterpool', { ...inAugust, ReferralCode: 'BART72' }),
    // Sees this month's transactions only.
    person(1173, 'monthly@example.com', 'Ravi Menon', { ...inAugust, ReferralCode: 'RAVI73' }),
    // Her bank lets the platform in no more.
    person(1174, 'relink@example.com', 'Tessa Holloway', { ...inAugust, ReferralCode: 'TESSA74' }),
  ];
}

/** Who writes in the forum. */
const forumWriters = (american: Customer['profile']): Customer[] => [
  // Has published threads, and drafts.
  person(1180, 'writer@example.com', 'Elowen Hartigan', { ...american, ReferralCode: 'ELOWEN80' }),
  // Asks more than she answers.
  person(1181, 'reader@example.com', 'Saoirse Pemberton', { ...american, ReferralCode: 'SAOIRSE81' }),
];

/** The people who are here from the start. All have the same password. */
export function addCustomers(world: World) {
  const CreatedAt = iso(world.clock.now() - year);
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
      DOB: '1988-04-12',
      Gender: 0,
      PhoneNumber: '6195550142',
      ReferralCode: 'ADA88',
    }),
    // Somebody to send money to.
    person(1002, 'grace@example.com', 'Grace Okafor', {
      ...american,
      TaxIDNumber: '219-09-9999',
      DOB: '1991-11-02',
      Gender: 0,
      PhoneNumber: '6195550187',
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
      DOB: '1961-01-30',
      ProSavingUser: true,
      ReferralCode: 'MAXIMILIANA61',
    }),
    // Asked for a code as well: put the key that the backend prints at its start into an authenticator.
    person(1005, 'safe@example.com', 'Sadie Frost', {
      ...american,
      ...withCustodian,
      PrimetrustContactID: 'contact-1005',
      BankAccountNumber: '992010051005',
      TaxIDNumber: '321-54-9876',
      DOB: '1979-08-21',
      Gender: 0,
      PhoneNumber: '6195550121',
      ReferralCode: 'SADIE79',
      TwoFAOn: true,
      // Works here: her dollars can leave as stablecoins.
      IsInternalUser: true,
    }),
    // Has just proved who he is: his first dollar is still to come.
    person(1006, 'first@example.com', 'Felix Moreno', {
      ...american,
      ...withCustodian,
      PrimetrustContactID: 'contact-1006',
      CreatedAt: world.clock.iso(),
      TaxIDNumber: '536-22-8726',
      DOB: '1996-02-17',
      Gender: 1,
      PhoneNumber: '6195550165',
      ReferralCode: 'FELIX96',
    }),
    // Fourteen months full of movements of every kind, and an order in each state.
    person(1007, 'busy@example.com', 'Vera Lindqvist', {
      ...american,
      CreatedAt: iso(world.clock.now() - 1.3 * year),
      WithdrawConfirmedEmailOn: true,
      TaxIDNumber: '612-33-9045',
      DOB: '1984-06-09',
      Gender: 0,
      PhoneNumber: '6195550133',
      ReferralCode: 'VERA84',
    }),
    // With whom she shares her bills.
    person(1008, 'theodora.vandersloot-kowalczyk@example.com', 'Theodora Vandersloot-Kowalczyk', {
      ...american,
      CreatedAt: iso(world.clock.now() - 1.3 * year),
      TaxIDNumber: '612-33-9046',
      ReferralCode: 'THEODORA8',
    }),
    // Owes money in every way there is.
    person(1071, 'borrower@example.com', 'Beatrix Lindholm', {
      ...american,
      TaxIDNumber: '532-41-7790',
      DOB: '1982-10-03',
      Gender: 0,
      PhoneNumber: '+16195550171',
      ReferralCode: 'BEATRIX71',
    }),
    ...abroad(CreatedAt),
    ...unproved(world, american),
    ...held(world, american),
    ...cardHolders(american),
    ...lenders(american),
    ...affiliates(american),
    ...players(american),
    collector(world, american),
    ...budgeters(american),
    ...forumWriters(american),
    ...staff(CreatedAt),
  );
  for (const ID of [1005, 1061, 1062, 1063, 1064, 1065, 1081, 1082, 1083, 1084]) {
    authenticatorsOf(world).set(ID, 'TARVELLESAFEDEPOSITKEY2345674567');
  }
}
