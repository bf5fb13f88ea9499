import { View } from 'react-native';
import { Text } from '../../../components';
import { t } from '../../../i18n';
import type { InfoLocation } from '../../../store';
import { Utils } from '../../../utils';
import { SignInScanBarcodeStyle as styles } from './SignInScanBarcodeStyle';
import type { WebLogin } from './webLogin';

/** Who asks to be signed in, when and from where. */
export function Request({ login, place }: { login: WebLogin; place?: InfoLocation }) {
  const values = {
    date: Utils.formatDate(login.LoginAt, 'YYYY/MM/DD HH:mm'),
    locate: [place?.city, place?.country].filter(Boolean).join(', ') || t('scan_sign_in.unknown_place'),
  };
  return (
    <View style={styles.notice}>
      <Text style={styles.line}>
        {t('scan_sign_in.requestLoginDes1_1')}
        <Text value="scan_sign_in.requestLoginDes1_2" style={styles.strong} />
        {t('scan_sign_in.requestLoginDes1_3')}
        <Text originalValue={Utils.getBrowserAndOS(login.UserAgent)} style={styles.strong} />
      </Text>
      <Text style={styles.line}>{t('scan_sign_in.requestLoginDes2', values)}</Text>
    </View>
  );
}

/** The code can't be used. */
export const Invalid = () => (
  <View style={styles.notice}>
    <Text value="scan_sign_in.error1" style={[styles.line, styles.strong]} />
    <Text value="scan_sign_in.error2" style={styles.line} />
  </View>
);
