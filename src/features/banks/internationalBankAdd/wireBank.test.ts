import { loadTexts, tText } from '../../../i18n';
import { bodyOf, initialValues, refusalOf } from './wireBank';

beforeAll(loadTexts);

test.each([
  ['US', { BankCountry: 'US', AchCheckType: 'personal', BankAccountType: 'checking' }],
  ['MX', { BankCountry: 'MX' }],
  // In the list of countries IR is Ireland.
  ['IR', { BankCountry: '' }],
  [undefined, { BankCountry: '' }],
])('a new bank of somebody in %s starts with %o', (place, expected) => {
  const sent = JSON.parse(JSON.stringify(bodyOf(initialValues(undefined, place), undefined)));
  expect(sent).toEqual({
    ...expected,
    BeneficiaryAddressCity: '',
    BeneficiaryAddressCountry: '',
    BeneficiaryAddressPostalCode: '',
    BeneficiaryAddressRegion: '',
    BeneficiaryAddressStreet1: '',
    BeneficiaryAddressStreet2: '',
  });
});

test('a changed bank keeps what the form does not ask for', () => {
  const bank = { ID: 5, BankCountry: 'VN', BankName: 'Sao', BeneficiaryAddressCity: 'Hue', InstitutionName: 'Sao' };
  const sent = bodyOf({ ...initialValues(bank, 'US'), BankName: 'Trang' }, bank);
  expect(sent).toMatchObject({ ID: 5, BankCountry: 'VN', BankName: 'Trang', BeneficiaryAddressCity: 'Hue' });
  expect(sent).not.toHaveProperty('InstitutionName');
});

const values = { BankAccountNumber: '123456789' };
test.each([
  [-1084, values, /must match the name you signed up with/],
  [-1019, values, /no spaces in the account/],
  [-1020, { ...values, BankName: 'Banco Azul' }, /account \*{5}6789 at Banco Azul is already in use/],
  [-1020, values, /at your bank is already in use/],
  [-7, values, /^As the server says$/],
])('refused with %i', (Code, given, sentence) => {
  const { message, message_props } = refusalOf({ data: { Error: { Code, Message: 'As the server says' } } }, given);
  expect(tText(message, message_props)).toMatch(sentence);
});
