/*
 * Provides the buttons of a header and the row that spaces them. They keep no state and pass a
 * press straight on to the caller.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { FilledButton, Text } from '../../../components';
import { t } from '../../../i18n';
import { Colors } from '../../../theme';
import { BudgetingStyle } from '../BudgetingStyle';

/** What stands at the right of a header, in its order. */
export const HeaderButtons = ({ children }: { children: React.ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

/**
 * Needs no `aria-label`, since its visible text names it.
 */
export const FilterButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [BudgetingStyle.filterBtn, pressed && BudgetingStyle.pressed]}
  >
    <Text value="common.button.filter" style={BudgetingStyle.filterText} />
    <Images.icFilter width={15} height={15} fill={Colors.black} />
  </Pressable>
);

/**
 * The shared filled button, restyled through its two style props to fit a header.
 */
export const AddButton = ({ onPress }: { onPress: () => void }) => (
  <FilledButton
    title="common.button.add"
    onPress={onPress}
    style={BudgetingStyle.btnAdd}
    titleStyle={BudgetingStyle.btnAddTitle}
  />
);

/**
 * Only a picture, so the label is what a screen reader has to go by. It asks nothing before
 * calling `onPress`: a caller that wants a confirmation has to ask for it there.
 */
export const DeleteButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={t('common.button.delete')}
    onPress={onPress}
    style={({ pressed }) => [styles.icon, pressed && BudgetingStyle.pressed]}
  >
    <Images.icDelete width={20} height={20} fill={Colors.persianRed} />
  </Pressable>
);

/**
 * The box of 44 by 44 gives a finger more room than the picture of 20 does.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
