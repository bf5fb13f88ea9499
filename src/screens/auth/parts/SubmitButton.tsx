/*
 * Draws a square arrow button that calls `onPress`. It is positioned absolutely, so the parent
 * decides where it lands; the arrow has no text, which is why `label` is required for screen
 * readers.
 */
import { StyleSheet } from 'react-native';
import { Images } from '../../../assets/images';
import { GradientButton } from '../../../components';
import { Colors, MainHorizontal } from '../../../theme';

/** The large arrow on the upper edge of the panel below a form. */
export const SubmitButton = ({ testID, label, onPress }: { testID: string; label: string; onPress: () => void }) => (
  <GradientButton testID={testID} aria-label={label} onPress={onPress} style={styles.button}>
    <Images.icArrowNext stroke={Colors.white} />
  </GradientButton>
);

/**
 * `top` is minus half the height, 70 / 2 = 35, which centres the button on the parent's upper
 * edge. Change both together.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: -35,
    right: MainHorizontal + 25,
    width: 70,
    height: 70,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.denimBlue,
  },
});
