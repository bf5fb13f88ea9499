/*
 * Checks the rules of the identity check without rendering anything: where somebody starts, what
 * they see, how a note becomes reasons and tabs, and what goes into and out of the personal form.
 * Small made-up profiles are passed straight to the functions, so a changed table or precedence
 * shows up as a changed expected value.
 */
import type { UserProfile } from '../../store';
import { inquiryOf } from './documents/inquiry';
import { personalDetails, personalValues } from './personal/personal';
import { readNote } from './rejections';
import { firstRejected, firstRoute, hasAllDocuments, isAmerican, sectionsOf, viewOf } from './rules';
import { TYPE_OF_IDS } from './tables';

/**
 * The cast lets a profile lack fields, so the functions also meet undefined ones.
 */
const person = (profile: Partial<UserProfile>) => ({ ID: 1, ...profile }) as UserProfile;
const atHome = { country_code: 'US' };

// Account type 1 wins over level 7 for the route. Level 0 gives 'verifyEmail' despite step 2,
// since the level is looked at before the step.
test.each([
  // What counts first is told first.
  [{ AccountType: 1, VerifiedLevel: 7 }, 1, 'SUBMIT_KYC_COMPANY', undefined],
  [{ VerifiedLevel: 6 }, undefined, 'SUBMIT_KYC_DETAIL', 'intro'],
  [{ VerifiedLevel: 0 }, 2, 'SUBMIT_KYC', 'verifyEmail'],
  [{ VerifiedLevel: 4 }, 2, 'SUBMIT_KYC', 'process'],
  [{ VerifiedLevel: 1 }, null, 'SUBMIT_KYC', 'intro'],
  [{ VerifiedLevel: 3 }, 2, 'SUBMIT_KYC', 'wizard'],
])('%o with step %s begins at %s and sees %s', (profile, step, route, view) => {
  expect([firstRoute(person(profile)), viewOf(person(profile), step)]).toEqual([route, view]);
});

test('a note gives a reason for each line that names a code', () => {
  // Only the first two pieces between colons count, so 'see page 2' goes. The line without a colon
  // is skipped, and 'constructor' gets no fields because inherited properties aren't looked up.
  const note = 'E004: Wrong number: see page 2\nno reason at all\n constructor: odd \nE016:';
  expect(readNote(note)).toEqual([
    { key: 'E004', label: 'Wrong number', fields: ['taxIDNumber'] },
    { key: 'constructor', label: 'odd' },
    { key: 'E016', label: '', fields: [''] },
  ]);
});

// The order of the tabs decides, not that of the note. In the last row the tabs are personal,
// address, documents: E009 is at 1 and E003 at 2, so 1 wins. E016 belongs to no part, and the -1
// is raised to 0.
test.each([
  ['off', true, 'E013: city\nE009: proof', 1],
  ['off', true, 'E016: other', 0],
  ['on', true, 'E003: selfie\nE004: number', 0],
  ['on', false, 'E003: selfie', 2],
  ['on', false, 'E009: proof\nE003: selfie', 1],
])('with the vendor %s (in the US: %s) "%s" leads to tab %i', (vendor, isUS, note, tab) => {
  expect(firstRejected(readNote(note), sectionsOf(vendor === 'on', isUS))).toBe(tab);
});

test('each side of a document counts once, however often it was handed in', () => {
  const [license] = TYPE_OF_IDS;
  const withDocuments = (...types: string[]) => person({ Documents: types.map((DocumentType) => ({ DocumentType })) });
  // Three entries for three slots, yet the back is missing: each slot is looked up by its key, and
  // the entries aren't counted.
  expect(hasAllDocuments(withDocuments('driver_license_front', 'driver_license_front', 'selfie'), license)).toBe(false);
  expect(
    hasAllDocuments(withDocuments('selfie', 'driver_license_front', 'driver_license_back', 'selfie'), license),
  ).toBe(true);
});

test('the country of the ID says who is American, and where the phone is only without one', () => {
  const cases = [person({ TaxCountry: 'FR' }), person({ TaxCountry: 'US' }), person({})];
  expect(cases.map((profile) => isAmerican(profile, atHome))).toEqual([false, true, true]);
  expect(isAmerican(person({}), undefined)).toBe(false);
});

test('a form is filled with what can be sent again, and nothing else', () => {
  // 'NY' is not among the offered states, and the masked number must come out empty. Gender 0 has
  // to survive although it is falsy.
  const known = person({ TaxCountry: 'US', TaxIDState: 'NY', TaxIDNumber: '***-**-1120', Gender: 0 });
  expect(personalValues(known, undefined)).toMatchObject({
    TaxCountry: { value: 'US' },
    TaxIDState: undefined,
    TaxIDNumber: '',
    Gender: 0,
  });
  expect(personalValues(person({ TaxCountry: 'NG' }), atHome).TaxCountry).toBeUndefined();
  // Without a tax country the place makes it the US, hence the hyphens.
  expect(personalValues(person({ TaxIDNumber: '078051120' }), atHome).TaxIDNumber).toBe('078-05-1120');
});

test('what is sent has no state outside the US, and no gender that was not told', () => {
  const values = {
    FirstName: ' Ada ',
    LastName: 'Marlowe',
    DOB: '1988-04-12',
    PhoneNumber: '612345678',
    TaxCountry: { value: 'FR', label: 'France' },
    TaxIDState: { value: 'CA', label: 'California' },
    TaxIDNumber: '1 88 04 ',
  };
  const details = personalDetails(values, person({ Email: 'ada@example.com' }), undefined);
  // The round trip through JSON drops undefined keys, as sending would: Gender, TaxIDState and
  // DocumentType.
  expect(JSON.parse(JSON.stringify(details))).toEqual({
    DOB: '1988-04-12',
    Email: 'ada@example.com',
    FirstName: 'Ada',
    MiddleName: '',
    LastName: 'Marlowe',
    TaxCountry: 'FR',
    TaxIDNumber: '1 88 04',
    PhoneNumber: '612345678',
  });
});

test('the vendor hears of a region only where the country has a list of them', () => {
  const fieldsOf = (profile: Partial<UserProfile>) => inquiryOf(person(profile)).fields;
  const hanoi = { AddressRegion: 'Ha Noi', TaxCountry: 'VN' };
  // The tax country stands in when there is no AddressCountry; below, 'FR' takes precedence and
  // the region goes.
  expect(fieldsOf(hanoi)).toMatchObject({ addressSubdivision: 'Ha Noi', addressCountryCode: 'VN' });
  expect(fieldsOf({ ...hanoi, AddressCountry: 'FR' }).addressSubdivision).toBeUndefined();
});
