/*
 * Shows a centred row of sign-in buttons whose make-up depends on the platform. It does no signing
 * in itself; each press goes to the handler from the parent.
 */
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { t } from '../../../i18n';
import { Colors, fontFamily, fontSize } from '../../../theme';
import { Text } from '../../display/text';
import { GradientButton } from '../gradientButton';

/**
 * Leaving out a handler does not hide its button. `onAuthApple` is used on iOS only.
 */
interface AuthSocialProps {
  onAuthGoogle?: () => void;
  onAuthFacebook?: () => void;
  onAuthApple?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

const isIos = Platform.OS === 'ios';

/** Sign-in with another account. The phone's own kind has the wide button. */
export function AuthSocial({ onAuthGoogle, onAuthFacebook, onAuthApple, containerStyle }: AuthSocialProps) {
  // On iOS Google and Facebook are circles and Apple is the wide one; elsewhere Google is wide and
  // there is no Apple button. The circles hold just an icon, so `aria-label` is what gives them a
  // name.
  return (
    <View style={[styles.container, containerStyle]}>
      <GradientButton
        aria-label={t('sign_in.google')}
        onPress={onAuthGoogle}
        style={[styles.button, isIos ? styles.circle : styles.pill, { backgroundColor: Colors.persianRed }]}
      >
        <Images.icGoogle />
        {!isIos && <Text value="sign_in.google" style={styles.text} />}
      </GradientButton>
      <GradientButton
        aria-label="Facebook"
        onPress={onAuthFacebook}
        style={[styles.button, styles.circle, { backgroundColor: Colors.indigo }]}
      >
        <Images.icFacebook fill={Colors.white} />
      </GradientButton>
      {isIos && (
        <GradientButton
          aria-label={t('sign_in.apple')}
          onPress={onAuthApple}
          style={[styles.button, styles.pill, { backgroundColor: Colors.black }]}
        >
          <Images.icApple fill={Colors.white} />
          <Text value="sign_in.apple" style={styles.text} />
        </GradientButton>
      )}
    </View>
  );
}

/**
 * A width of 50 with the least height of 50 and a radius of 25 makes the circle. The pill and its
 * text may shrink, so a long translation wraps and the button grows taller.
 */
const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  button: {
    minHeight: 50,
    borderRadius: 25,
    marginHorizontal: 3,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: { width: 50 },
  pill: { flexShrink: 1, paddingHorizontal: 20, paddingVertical: 8 },
  text: {
    flexShrink: 1,
    marginLeft: 5,
    color: Colors.white,
    fontFamily: fontFamily.primary.medium,
    fontSize: fontSize.small,
  },
});
