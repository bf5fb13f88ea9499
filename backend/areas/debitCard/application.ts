/*
 * Leads a customer to a card in two steps: registering stores their details as the applicant, and
 * issuing refuses anybody who has none stored. The step route reads the same field, so a client
 * that comes back goes on where it stopped. The pages with the terms are served here too.
 */
import { type Area, Content, refuseFlat } from '../../api.ts';
import { agreementPage, termsPage } from './agreementPage.ts';
import { cardRecord } from './home.ts';
import { isPhoneProved, issueCard, programmeOf } from './programme.ts';

const needed = [
  'phone',
  'dob',
  'first_name',
  'last_name',
  'address_street1',
  'address_city',
  'address_region',
  'address_postal_code',
  'address_country',
];

/** How somebody gets a card: they are registered once their phone is proved, and accept the agreement. */
export const application: Area = (api, world) => {
  const cards = 'spending-api/debit/cards';
  // The link uses the host that the client itself called. Its path has to match the agreement
  // route below.
  const registered = (host: string | undefined) => ({
    step: 2,
    disclaimer_url: `http://${host}/outside/card/agreement`,
  });

  api.get(`${cards}/step/`, ({ customer, headers }) =>
    programmeOf(world, customer).applicant ? registered(headers.host) : { step: 1 },
  );

  api.post(`${cards}/register/`, ({ customer, body, headers }) => {
    const programme = programmeOf(world, customer);
    if (!isPhoneProved(world, customer, body.secret)) throw refuseFlat('invalid_secret', 'This code is not valid.');
    // An empty text counts as missing too.
    if (!needed.every((field) => body[field])) throw refuseFlat('invalid_data', 'Some of your details are missing.');
    if (!/^\d{4}-\d{2}-\d{2}$/.test(body.dob)) throw refuseFlat('invalid_data', 'Your date of birth can’t be read.');
    if (body.address_country !== 'US') throw refuseFlat('invalid_address', 'The card is available in the US only.');
    // The code has done its work, so it is left out of the details that are kept.
    const { secret: _secret, ...applicant } = body;
    programme.applicant = applicant;
    programme.verification = undefined;
    return registered(headers.host);
  });

  api.post(`${cards}/issue/`, ({ customer, headers }) => {
    if (!programmeOf(world, customer).applicant) throw refuseFlat('not_registered', 'Please apply for a card first.');
    return cardRecord(issueCard(world, customer), headers);
  });

  api.open.get('outside/card/agreement', () => new Content(agreementPage));
  api.open.get('outside/card/terms-of-service', () => termsPage);
};
