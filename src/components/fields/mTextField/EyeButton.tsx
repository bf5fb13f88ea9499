import { Pressable, StyleSheet } from 'react-native';
import { Images } from '../../../assets/images';
import { t } from '../../../i18n';

/** Shows or hides what is typed. */
export function EyeButton({ isHidden, color, onPress }: { isHidden: boolean; color: string; onPress: () => void }) {
  const Eye = isHidden ? Images.icShowPassword : Images.icHidePassword;
  return (
    <Pressable
      role="button"
      aria-label={t(isHidden ? 'common.show_password' : 'common.hide_password')}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Eye width={20} height={20} fill={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    marginVertical: -8,
    marginRight: -12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
});
