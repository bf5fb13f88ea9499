/*
 * Fills the place of a list without transactions, with either a plain status line or the ways to
 * get some: linking a bank or adding one by hand.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { Colors, fontFamily } from '../../../theme';
import { BudgetingStyle } from '../BudgetingStyle';
import { BgEmpty } from './BgEmpty';

/**
 * Shared by the wallet picture and the link in the sentence, so that both lead to the same screen.
 */
const addTransaction = () => navigate('BUDGETING_CREATE_TRANSACTION');

/** No transactions: because they are on their way, or because nobody has brought any. */
export function EmptyList({ isProcessing = false }: { isProcessing?: boolean }) {
  // Decided first, so that no way to add anything is offered while transactions are still being
  // processed.
  if (isProcessing) {
    return (
      <BgEmpty>
        <Text role="status" value="budget.processing_transaction" style={BudgetingStyle.emptyText} />
      </BgEmpty>
    );
  }
  // The links are nested in the outer Text, so that they flow and wrap as parts of one sentence.
  return (
    <BgEmpty>
      <Pressable
        role="button"
        aria-label={t('budget.transaction.create_title')}
        onPress={addTransaction}
        style={({ pressed }) => pressed && BudgetingStyle.pressed}
      >
        <Images.icWalletAdd width={40} height={50} />
      </Pressable>
      <Text style={BudgetingStyle.emptyText}>
        {t('budget.no_data')}
        <Text value="budget.sync_transaction" onPress={() => navigate('BUDGETING_LINKED_BANKS')} style={styles.link} />
        {t('budget.or')}
        <Text value="budget.add_manual_transaction" onPress={addTransaction} style={styles.link} />
      </Text>
    </BgEmpty>
  );
}

const styles = StyleSheet.create({
  link: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 22, color: Colors.mariner },
});
