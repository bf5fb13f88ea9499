/*
 * Lists the entries to the budget's less frequent pages: linked banks, categories, debts,
 * recurring transactions and feedback. Nothing is loaded or kept here; each entry is a fixed pair
 * of texts, an icon and a navigation call. Going back leads to the dashboard by name, whichever
 * screen was open before.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Drawing } from '../../../assets/images';
import { Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { Colors, fontFamily } from '../../../theme';
import { BudgetingStyle } from '../BudgetingStyle';
import { icBanks, icCategories, icDebts, icFeedback, icRecurring } from '../images';
import { BudgetHeader } from '../parts/BudgetHeader';

interface AccountItemProps {
  /** Text keys. */
  label: string;
  /**
   * Shown below the band but inside the same pressable, so a tap on the explanation opens the
   * entry as well.
   */
  desc: string;
  /**
   * The component itself and not a rendered element, because the entry decides its size and
   * colour.
   */
  icon: Drawing;
  onPress: () => void;
}

/**
 * `icon` is renamed to `Icon` since JSX would read a lower-case tag as a built-in element. The
 * gradient runs from left to right: `x` goes from 0 to 1 while `y` stays at 0, ending in white.
 */
const AccountItem = ({ label, desc, icon: Icon, onPress }: AccountItemProps) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.item, pressed && BudgetingStyle.pressed]}>
    <LinearGradient colors={['#EFEFEF', '#FFFFFF']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.band}>
      <Icon width={20} height={20} fill={Colors.black} />
      <Text value={label} style={styles.label} />
    </LinearGradient>
    <Text value={desc} style={styles.desc} />
  </Pressable>
);

/** Everything about a budget that is no day's business. */
export const Account = ({ navigation }: ScreenProps) => (
  <Wrapper bgImage={false}>
    <BudgetHeader
      title="budget.account.title"
      buttonProps={{ onBack: () => navigation.navigate('BUDGETING_DASHBOARD') }}
    />
    <View style={BudgetingStyle.page}>
      <AccountItem
        label="budget.account.my_account"
        desc="budget.account.my_account_desc"
        icon={icBanks}
        onPress={() => navigation.navigate('BUDGETING_LINKED_BANKS')}
      />
      <AccountItem
        label="budget.account.categories"
        desc="budget.account.category_desc"
        icon={icCategories}
        onPress={() => navigation.navigate('BUDGETING_CATEGORY_LIST', { title: 'budget.account.categories' })}
      />
      <AccountItem
        label="budget.account.debts"
        desc="budget.account.debts_desc"
        icon={icDebts}
        onPress={() => navigation.navigate('BUDGETING_DEBTS')}
      />
      <AccountItem
        label="budget.planning.recurring_transactions"
        desc="budget.planning.recurring_transactions_desc"
        icon={icRecurring}
        onPress={() => navigation.navigate('BUDGETING_RECURRING_TRANSACTIONS')}
      />
      <AccountItem
        label="budget.planning.feedback"
        desc="budget.planning.feedback_desc"
        icon={icFeedback}
        onPress={() => navigation.navigate('BUDGETING_FEEDBACK')}
      />
    </View>
  </Wrapper>
);

/**
 * `minHeight` lets the band grow where a long or enlarged label takes several lines; `flexShrink`
 * on the label makes it wrap beside the icon instead of running out of the band. The left margin
 * of `desc` equals the band's padding of 12, which lines the explanation up with the icon.
 */
const styles = StyleSheet.create({
  item: { marginTop: 14 },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
  },
  label: { flexShrink: 1, marginLeft: 12, fontFamily: fontFamily.primary.medium, fontSize: 17, color: Colors.black },
  desc: { fontSize: 14, lineHeight: 20, color: '#606060', marginTop: 6, marginLeft: 12 },
});
