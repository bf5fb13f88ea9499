import { phoneText } from '../parts/SmsText';
import { applicationHeader } from './applicationHeader';
import { firstScreen } from './firstScreen';

test.each([
  [{ TaxCountry: 'US', VerifiedLevel: 7 }, 'VN', 'APTO'],
  [{ TaxCountry: 'VN', VerifiedLevel: 6 }, 'US', 'APTO'],
  [{ TaxCountry: 'US', VerifiedLevel: 5 }, 'US', 'APTO_NEED_KYC'],
  [{ TaxCountry: 'VN', VerifiedLevel: 7 }, 'VN', 'APTO_NON_US'],
  ['' as const, undefined, 'APTO_NON_US'],
])('%j, seen in %s, begins at %s', (profile, country_code, screen) => {
  expect(firstScreen(profile && { ID: 1, ...profile }, { country_code })).toBe(screen);
});

test.each([
  [{ step: 2, disclaimer_url: 'https://card.example' }, 'pending', 'Terms'],
  [{ step: 2 }, 'pending', 'Verify'],
  [undefined, 'pending', 'SMS'],
  [undefined, 'passed', 'Verify'],
])('the application %j, phone %s, is headed %s', (apply, status, word) => {
  const titles = { Terms: 'apto.agreement_title', Verify: 'apto.verify_title', SMS: 'apto.sms_confirm_title' };
  expect(applicationHeader(apply, { status }).title).toBe(titles[word as keyof typeof titles]);
});

test.each([
  ['US', '6195550142', '(+1) 6195550142'],
  ['AQ', '6195550142', '6195550142'],
  [undefined, undefined, ''],
])('the phone of somebody in %s', (country, phone, text) => {
  expect(phoneText(country, phone)).toBe(text);
});
