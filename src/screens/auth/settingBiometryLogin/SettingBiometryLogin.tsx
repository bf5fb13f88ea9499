import { Pressable, View } from 'react-native';
import { Images } from '../../../assets/images';
import { FilledButton, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t, tText } from '../../../i18n';
import { biometry } from '../../../platform/biometry';
import { setEnabledBiometry, store } from '../../../store';
import { BIOMETRY_TYPE, FINGERPRINT_AUTH_CONFIG } from '../../../tables';
import { Colors } from '../../../theme';
import { SettingBiometryLoginStyle as styles } from './SettingBiometryLoginStyle';

interface Params {
  biometryType: string;
  onNavigate?: () => void;
}

/** Offers to open the application with a face or finger from now on. */
export function SettingBiometryLogin({ route }: ScreenProps<Params>) {
  const { biometryType, onNavigate } = route.params;
  // A sensor that the texts don't know is called what the phone calls it.
  const names = { biometryType: tText(`security.${biometryType}`, { defaultValue: biometryType }) };
  const Sensor = biometryType === BIOMETRY_TYPE.FaceID ? Images.icFaceID : Images.icTouchID;

  const accept = async () => {
    const isOwner = await biometry.confirm(t('security.fingerprint_title'), FINGERPRINT_AUTH_CONFIG).catch(() => false);
    if (!isOwner) return;
    store.dispatch(setEnabledBiometry(true));
    onNavigate?.();
  };

  return (
    <Wrapper theme="dark" bgFull>
      <View style={styles.middle}>
        <Pressable
          // The button below says the same.
          aria-hidden
          tabIndex={-1}
          onPress={accept}
          style={({ pressed }) => [styles.sensor, pressed && styles.pressed]}
        >
          <Sensor stroke={Colors.white} width={72} height={72} />
        </Pressable>
        <Text role="heading" level={1} value="security.login_biometry" i18nParams={names} style={styles.title} />
        <Text value="security.login_biometry_detail" i18nParams={names} style={styles.detail} />
      </View>
      <View style={styles.bottom}>
        <Text value="security.warning_using_biometry" i18nParams={names} style={styles.warning} />
        <FilledButton title="security.login_biometry" titleValues={names} onPress={accept} />
        <FilledButton title="common.button.later" btnType="secondary" onPress={onNavigate} style={styles.later} />
      </View>
    </Wrapper>
  );
}
