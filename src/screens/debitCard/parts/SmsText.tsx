import type { StyleProp, TextStyle } from 'react-native';
import { ParsedText } from '../../../components';
import { t } from '../../../i18n';
import { useProfile } from '../../../store';
import { COUNTRY_CODE } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';

/** A phone number as people write it: (+1) 6195550142. Some places have no code. */
export function phoneText(country = '', phone = '') {
  const code = COUNTRY_CODE.find(({ country_code }) => country_code === country)?.phone_code;
  return code ? `(+${code}) ${phone}` : phone;
}

/** Says which phone a code was sent to. */
export function SmsText({ style }: { style: StyleProp<TextStyle> }) {
  const profile = useProfile();
  const phone = phoneText(profile?.TaxCountry, profile?.PhoneNumber);
  return (
    <ParsedText parse={phone ? [{ pattern: phone, style: emphasis }] : []} style={style}>
      {t('apto.sms_confirm_desc', { phone: `\n${phone}` })}
    </ParsedText>
  );
}

const emphasis: TextStyle = {
  fontFamily: fontFamily.primary.semiBold,
  fontSize: 14,
  fontStyle: 'normal',
  color: Colors.white,
};
