/*
 * Draws a dashed button with an icon and a text, and hands each press to its caller. It keeps no
 * state and does not ask whether another bank may be linked: whoever renders it decides that
 * first.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';
import { BudgetingStyle } from '../BudgetingStyle';

interface AddBankProps {
  /** A text key. */
  title: string;
  onPress: () => void;
}

/** Stands below the banks, and leads to one more. */
export const AddBank = ({ title, onPress }: AddBankProps) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.add, pressed && BudgetingStyle.pressed]}>
    <Images.icAddLinkedBank width={30} height={30} />
    <Text value={title} style={styles.text} />
  </Pressable>
);

/**
 * The height is a minimum, so the button can grow with a text that needs more room.
 */
const styles = StyleSheet.create({
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 56,
    columnGap: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.mariner,
    borderRadius: 16,
  },
  text: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, color: Colors.mariner },
});
