import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { AuthSocial, GradientButton, Text } from '../../../components';
import { t } from '../../../i18n';
import { Colors, fontFamily, GlobalStyle, getHeightBottomSpace, MainHorizontal } from '../../../theme';
import type { Provider } from '../continueWith';
import { useKeyboardShown } from './useKeyboardShown';

interface DoorPanelProps {
  /** The form that the large arrow sends. */
  form: string;
  /** What the arrow does, for those who can't see it. */
  action: 'sign_in.title' | 'sign_up.title';
  testID: string;
  caption: 'sign_in.instantly' | 'sign_up.instantly';
  minHeight: number;
  onProvider: (provider: Provider) => void;
  children: ReactNode;
}

/**
 * The light panel below the forms of the door: the arrow that sends the form on its edge, and the ways in with an account
 * elsewhere. While somebody types, the arrow alone stays above the keyboard.
 */
export function DoorPanel({ form, action, testID, caption, minHeight, onProvider, children }: DoorPanelProps) {
  const isTyping = useKeyboardShown();
  return (
    <View style={[styles.panel, isTyping ? styles.folded : { minHeight }]}>
      <View pointerEvents="box-none" style={styles.edge}>
        <GradientButton testID={testID} aria-label={t(action)} submits={form} style={styles.button}>
          <Images.icArrowNext stroke={Colors.white} />
        </GradientButton>
      </View>
      {!isTyping && (
        <>
          <Text value={caption} style={styles.caption} />
          <AuthSocial
            onAuthGoogle={() => onProvider('Google')}
            onAuthFacebook={() => onProvider('Facebook')}
            onAuthApple={() => onProvider('Apple')}
          />
          {children}
        </>
      )}
    </View>
  );
}

const size = 70;

const styles = StyleSheet.create({
  panel: {
    ...StyleSheet.flatten(GlobalStyle.common.borderCornerLight),
    paddingTop: size / 2 + 15,
    paddingHorizontal: MainHorizontal,
    paddingBottom: getHeightBottomSpace() + 10,
  },
  folded: { paddingBottom: 0 },
  edge: {
    position: 'absolute',
    top: -size / 2,
    left: 0,
    right: 0,
    maxWidth: 480,
    marginHorizontal: 'auto',
    alignItems: 'flex-end',
    paddingRight: MainHorizontal + 25,
  },
  button: {
    width: size,
    height: size,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.denimBlue,
    shadowColor: Colors.denimBlue,
    shadowOffset: { width: 0, height: 8 },
    shadowOpacity: 0.4,
    shadowRadius: 16,
    elevation: 8,
  },
  caption: {
    fontFamily: fontFamily.primary.medium,
    fontSize: 11,
    letterSpacing: 1,
    textTransform: 'uppercase',
    textAlign: 'center',
    color: Colors.doveGray,
    marginBottom: 16,
  },
});
