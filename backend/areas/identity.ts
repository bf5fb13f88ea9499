/*
 * Collects a customer's details and documents and takes them through approval. `VerifiedLevel`
 * carries the state: 1 and 3 allow changes, 2 waits for a decision, 3 was turned down with a note,
 * and 6 or 7 is approved. Two ways lead to `handIn`: the address step, once the uploaded pictures
 * are complete, and a finished inquiry with the vendor. From there the review's judgement sets the
 * next level.
 */
import { randomUUID } from 'node:crypto';
import BigNumber from 'bignumber.js';
import { type Area, Content, refuse } from '../api.ts';
import type { Customer, World } from '../world.ts';
import { identityCheckPage } from './identityCheckPage.ts';
import { mailLink } from './mail.ts';
import { review } from './reviews.ts';
import type { IdentityDocument } from './storage.ts';
import { settingsOf } from './system.ts';

/**
 * One inner list is a full set for its type of document; the keys are the values that
 * `DocumentType` takes.
 */
const pictures: Record<string, string[]> = {
  driver_license: ['driver_license_front', 'driver_license_back', 'selfie'],
  passport: ['passport', 'selfie'],
  government_id: ['government_id_front', 'government_id_back', 'selfie'],
};

const personal = ['FirstName', 'LastName', 'DOB', 'PhoneNumber', 'TaxCountry', 'TaxIDNumber'];
const address = ['AddressStreet1', 'AddressRegion', 'AddressCity', 'AddressPostalCode', 'AddressCountry'];
/** What else the two steps bring. */
const others = ['MiddleName', 'Gender', 'TaxIDState', 'DocumentType', 'AddressStreet2'];

/**
 * An empty text counts as missing, too.
 */
const holds = ({ profile }: Customer, fields: string[]) => fields.every((field) => profile[field]);

function hasPictures({ profile }: Customer, wanted: string[]) {
  const documents = (profile.Documents ?? []) as IdentityDocument[];
  return wanted.every((type) => documents.some(({ DocumentType }) => DocumentType === type));
}

/** The vendor looks at the documents of people outside the US, if the platform wants it so. */
const isForVendor = (world: World, { profile }: Customer) =>
  settingsOf(world).API_USER_NONUS_KYC_INQUIRY_ENABLED === 'true' && profile.TaxCountry !== 'US';

function approve(world: World, customer: Customer) {
  const { profile, ID } = customer;
  const isUS = profile.TaxCountry === 'US';
  // The custodian opens an account for people in the US.
  const custody = { VerifiedLevel: 6, PrimetrustAccountStatus: 'opened', PrimetrustContactID: `contact-${ID}` };
  Object.assign(profile, isUS ? custody : { VerifiedLevel: 7 });
  // The bonus is for the US only, and an earlier trial entry keeps it from being paid twice.
  if (!isUS || world.ledger.of(ID, { account: 'trial' }).length > 0) return;
  // The setting is divided by 100 for the ledger: 5000 becomes 50 dollars. Without a setting the
  // amount is 0.
  const amount = new BigNumber(settingsOf(world).USER_KYC_US_TRIAL_AMOUNT ?? 0).div(100);
  world.ledger.post({ customerID: ID, asset: 'USD', account: 'trial', amount, kind: 'trialBonus' });
}

/** Everything is there: somebody looks at it. */
export function handIn(world: World, customer: Customer) {
  // Level 2 closes both ways in, so the details can't change, nor be handed in again, while
  // somebody looks at them.
  customer.profile.VerifiedLevel = 2;
  customer.profile.DiscardNote = '';
  review(world, {
    customer,
    subject: 'identity',
    // A note turns the customer down and opens the details again at level 3; no note approves.
    judge: (note) =>
      note ? Object.assign(customer.profile, { VerifiedLevel: 3, DiscardNote: note }) : approve(world, customer),
  });
}

/** Who a customer is, and how they prove it. */
export const identity: Area = (api, world) => {
  api.post('api/auth/verification/email', ({ customer }) => {
    if (customer.profile.VerifiedLevel) throw refuse(-1010, 'Your email address is verified already.');
    mailLink(world, customer, 'confirm-email');
    return true;
  });

  api.post('api/auth/update-info', ({ customer, body, query }) => {
    const { profile } = customer;
    // Any step other than 1 is taken for the address.
    const needed = query.step === '1' ? personal : address;
    // A missing level becomes NaN, which is not in the list, so it is refused as well.
    if (![1, 3].includes(Number(profile.VerifiedLevel))) throw refuse(-1011, 'Your details can’t be changed now.');
    if (!needed.every((field) => body[field])) throw refuse(-9000, 'invalid argument');
    // Copies just the listed fields, so a request can't set others, such as the level. The
    // optional ones are taken in either step.
    for (const field of [...needed, ...others]) if (field in body) profile[field] = body[field];
    if (query.step === '1') {
      // Fills in an email address where there is none, but never replaces one.
      if (!customer.Email) customer.Email = body.Email;
      profile.FullName = [body.FirstName, body.MiddleName, body.LastName].filter(Boolean).join(' ');
      if (body.TaxCountry !== 'US') profile.TaxIDState = '';
      return true;
    }
    // With `passport` only that set remains. As long as no type was given, any complete set will
    // do; an unknown type leaves none, and nothing is handed in.
    const slots = Object.values(pictures).filter((_, at) =>
      [undefined, Object.keys(pictures)[at]].includes(profile.DocumentType as string | undefined),
    );
    const isComplete =
      holds(customer, personal) &&
      slots.some((wanted) => hasPictures(customer, wanted)) &&
      hasPictures(customer, ['proof_of_address']);
    // Incomplete details stay saved, and the answer is the same. Those meant for the vendor wait
    // for their inquiry.
    if (isComplete && !isForVendor(world, customer)) handIn(world, customer);
    return true;
  });

  // Maps an inquiry to the document shown in it, which is undefined until the page has sent one.
  const inquiries = world.keep('inquiries', () => new Map<string, string | undefined>());
  api.open.get('outside/identity-check', () => {
    const inquiry = `inq_${randomUUID()}`;
    inquiries.set(inquiry, undefined);
    return new Content(identityCheckPage(inquiry));
  });
  api.open.post('outside/identity-check/:inquiry', ({ params, query }) => {
    inquiries.set(params.inquiry ?? '', query.document);
    return true;
  });
  api.post('api/auth/inquiries/completed', ({ customer, body }) => {
    const document = inquiries.get(body.InqId);
    // Catches an unknown inquiry and one that was opened but not finished.
    if (!document) throw refuse(-9000, 'invalid argument');
    // Repeating the call after handing in succeeds without starting a second review.
    if (![1, 3].includes(Number(customer.profile.VerifiedLevel))) return true;
    if (document === 'used') throw refuse(-1095, 'This document belongs to another account.');
    if (!holds(customer, [...personal, ...address])) throw refuse(-1012, 'Please fill in your details first.');
    handIn(world, customer);
    return true;
  });
};
