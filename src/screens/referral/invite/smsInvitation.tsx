import { StyleSheet, View } from 'react-native';
import type { SmsInviteContact, SmsInviteResult } from '../../../api';
import { Text } from '../../../components';
import { t, tText } from '../../../i18n';
import type { PhoneContact } from '../../../platform/contacts';
import { setAlert } from '../../../store';
import { COUNTRY_CODE, type PhoneCountry } from '../../../tables';
import { fontFamily } from '../../../theme';
import { Utils, Validators } from '../../../utils';

/** Where the device seems to be; the US where nobody knows such a country. */
export const phoneCountry = (code: string | undefined): PhoneCountry =>
  (COUNTRY_CODE.find(({ country_code }) => country_code === code) ??
    COUNTRY_CODE.find(({ country_code }) => country_code === 'US')) as PhoneCountry;

/** With "+" and the country. Somebody who writes the country themselves has it kept. */
export function fullNumber(text: string, country: PhoneCountry): string {
  const digits = text.replace(/\D/g, '');
  if (text.trim().startsWith('+')) return `+${digits}`;
  const code = Utils.getCallingCode(country);
  // Americans write the 1 without its "+", too: no number of theirs begins with one.
  return `+${code}${code === '1' ? digits.replace(/^1(?=\d{10}$)/, '') : digits}`;
}

export const isNumber = (phone: string) => Validators.checkPhoneNumber(phone) === undefined;
export const asContacts = (phones: string[]): SmsInviteContact[] => phones.map((phone) => ({ phone, name: '' }));

/** Those who can be written to. Some stand in an address book twice: each number is there once. */
export function reachable(people: PhoneContact[], country: PhoneCountry): PhoneContact[] {
  const byNumber = new Map<string, PhoneContact>();
  for (const one of people) {
    const phone = fullNumber(one.phone, country);
    if (isNumber(phone) && !byNumber.has(phone)) byNumber.set(phone, { ...one, phone });
  }
  return [...byNumber.values()];
}

const reasons = ['limit_platform_24h', 'limit_user_24h', 'failure'];

/** Tells which friends no message has reached, and why. */
export function tellFailures(failures: SmsInviteResult[], sent: number) {
  const code = failures[0]?.code ?? '';
  const error = tText(`referral.sms.${reasons.includes(code) ? code : 'failure'}`);
  setAlert(
    '',
    <View style={styles.block}>
      <Text originalValue={t('referral.sms.send_error_1', { number: sent, error })} style={styles.text} />
      {failures.map(({ phone }) => (
        <Text key={phone} originalValue={phone} style={[styles.text, styles.phone]} />
      ))}
      <Text value="referral.sms.send_error_2" style={styles.text} />
    </View>,
    [{ text: 'common.button.close', style: 'cancel' }],
    false,
    'fail',
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  text: { fontSize: 15, lineHeight: 22, textAlign: 'center' },
  phone: { fontFamily: fontFamily.primary.bold },
});
