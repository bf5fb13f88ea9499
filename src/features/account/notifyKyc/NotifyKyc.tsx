import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FilledButton } from '../../../components/buttons/filledButton';
import { Text } from '../../../components/display/text';
import { navigate } from '../../../navigation/navigationRef';
import { useProfile } from '../../../store';
import { NavigationEnumTypes as Route, VERIFIED_LEVEL } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';

interface NotifyKycProps {
  /** A button in place of the notice. */
  isButton?: boolean;
  btnTitle?: string;
  btnStyle?: StyleProp<ViewStyle>;
  /** Called before the identity check opens. */
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Lets only people through whose identity is proved; the others learn what is missing. */
export function NotifyKyc({ isButton, btnTitle, btnStyle, onPress, containerStyle, children }: NotifyKycProps) {
  const profile = useProfile();
  const level = profile?.VerifiedLevel ?? -1;
  const verify = () => {
    onPress?.();
    navigate(Route.SUBMIT_KYC_GROUP);
  };
  if (VERIFIED_LEVEL.VERIFIED.includes(level)) return children;
  if (isButton) return <FilledButton title={btnTitle} style={btnStyle} onPress={verify} />;

  const canVerify = VERIFIED_LEVEL.UNVERIFIED.includes(level) || VERIFIED_LEVEL.PENDING.includes(level);
  const notice = VERIFIED_LEVEL.NEED_VERIFY_EMAIL.includes(level)
    ? 'notifykyc.need_verify_email'
    : VERIFIED_LEVEL.PROCESSING.includes(level) && 'notifykyc.processing';
  return (
    <View style={[styles.container, containerStyle]}>
      {notice && <Text value={notice} style={styles.text} />}
      {canVerify && (
        <Pressable role="button" onPress={verify} style={({ pressed }) => pressed && styles.pressed}>
          <Text style={styles.text}>
            <Text value="notifykyc.new_user_kyc" style={styles.text} />
            <Text value="notifykyc.kyc_link" style={[styles.text, styles.link]} />
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', padding: 10, borderRadius: 10, backgroundColor: Colors.buttercup },
  text: { color: Colors.primary, fontFamily: fontFamily.primary.semiBold, textAlign: 'center', lineHeight: 20 },
  link: { textDecorationLine: 'underline' },
  pressed: { opacity: 0.7 },
});
