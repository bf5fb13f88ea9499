/*
 * Shows a pulsing download icon when the cached system variables name a version that the update
 * check reports as newer, and opens the out-of-date screen on a tap.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Images } from '../../../assets/images';
import { Pulse } from '../../../components/display/motion/Pulse';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { device } from '../../../platform/device';
import { useCached } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';

/** There is a newer application to be had. */
export function CodePushUpdateHome() {
  // Before anything is cached both versions are undefined, and nothing is drawn.
  const { app_ios_version, app_android_version } = useCached('systemVariable') ?? {};
  const version = device.os === 'ios' ? app_ios_version : app_android_version;
  if (!version || !Utils.checkVersionUpdate(version)) return null;
  // The icon measures 22, and 11 more on each side make 44 to touch.
  return (
    <Pressable
      role="button"
      aria-label={t('home.update')}
      hitSlop={11}
      onPress={() => navigate(Route.OUT_OF_DATE)}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Pulse>
        <Images.icDownload width={22} height={22} fill={Colors.malibu} />
      </Pulse>
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.5 } });
