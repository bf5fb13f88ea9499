import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import { AuthServices, type CaptchaHandle, withCaptcha } from '../../../api';
import { Images } from '../../../assets/images';
import { Avatar, GoogleCaptcha, Link, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { biometry } from '../../../platform/biometry';
import { store, useAccount, useProfile } from '../../../store';
import {
  BIOMETRY_TYPE,
  FINGERPRINT_AUTH_CONFIG,
  LIMIT_RETRY_TIME,
  NavigationEnumTypes as Route,
} from '../../../tables';
import { Colors } from '../../../theme';
import { type ErrorRecord, Utils } from '../../../utils';
import { isLongAgo, thisMoment } from '../../../utils/absence';
import { LockScreenStyle } from './LockScreenStyle';
import { needsRefresh, tellRefreshFailure } from './refresh';
import { unlock } from './unlock';

/** "FaceID" as people read it: "Face ID". */
const spaced = (name: string) => name.replace(/([a-z])([A-Z])/g, '$1 $2');

/** Stands between a stored session and the application until its owner has shown a face or finger. */
export function LockScreen({ navigation, route }: ScreenProps<{ biometryType?: string } | undefined>) {
  const stored = useAccount('biometryType');
  const profile = useProfile();
  const captcha = useRef<CaptchaHandle>(null);
  const trying = useRef(false);
  const [loading, setLoading] = useState(false);
  const kind = route.params?.biometryType || stored || BIOMETRY_TYPE.Fingerprint;
  const type = spaced(kind);
  const Sensor = kind === BIOMETRY_TYPE.FaceID ? Images.icFaceID : Images.icTouchID;

  const open = async () => {
    const provenAt = thisMoment();
    setLoading(true);
    try {
      const { refreshToken, tokenExpire } = store.getState().account;
      const isRefused = (failure: unknown) => Utils.checkCaptchaInValid(failure as ErrorRecord);
      if (needsRefresh(tokenExpire)) {
        await withCaptcha(captcha.current, { left: LIMIT_RETRY_TIME }, isRefused, (token) =>
          AuthServices.getRefreshToken(refreshToken, token),
        );
      }
      // An answer that comes late can find the phone in other hands.
      if (!isLongAgo(provenAt)) await unlock(navigation);
    } catch (failure) {
      await tellRefreshFailure(failure);
    }
    setLoading(false);
  };

  const attempt = async () => {
    if (trying.current) return;
    trying.current = true;
    const reason = t('lock_screen.fingerprint_title', { type });
    const isOwner = await biometry.confirm(reason, FINGERPRINT_AUTH_CONFIG).catch(() => false);
    // They can have gone on to the password meanwhile.
    if (isOwner && navigation.isFocused()) await open();
    trying.current = false;
  };

  const onFocus = useEffectEvent(() => void attempt());
  useEffect(() => {
    if (navigation.isFocused()) onFocus();
    return navigation.addListener('focus', () => onFocus());
  }, [navigation]);

  const toPassword = () => navigation.navigate(Route.SIGN_IN, { showBackButton: true });

  const name = Utils.getUserName(profile);
  return (
    <Wrapper theme="dark" bgFull scrollEnabled={false} loading={loading}>
      <View style={LockScreenStyle.top}>
        <Text role="heading" level={1} value="lock_screen.title" style={LockScreenStyle.title} />
        <View style={LockScreenStyle.person}>
          <Avatar size={40} img={profile?.AvatarURL} name={name} userID={profile?.ID} />
          <View style={LockScreenStyle.names}>
            <Text originalValue={name} numberOfLines={1} style={LockScreenStyle.name} />
            {profile?.Email && (
              <Text
                originalValue={Utils.partiallyEmail(profile.Email)}
                numberOfLines={1}
                style={LockScreenStyle.email}
              />
            )}
          </View>
        </View>
      </View>
      <Pressable
        role="button"
        onPress={attempt}
        style={({ pressed }) => [LockScreenStyle.middle, pressed && LockScreenStyle.pressed]}
      >
        <Sensor stroke={Colors.blueRibbon} width={88} height={88} />
        <Text value="lock_screen.tap_login" i18nParams={{ type }} style={LockScreenStyle.tap} />
      </Pressable>
      <Link
        text="lock_screen.login_with"
        onPress={toPassword}
        style={LockScreenStyle.password}
        containerStyle={LockScreenStyle.bottom}
      />
      <GoogleCaptcha ref={captcha} />
    </Wrapper>
  );
}
