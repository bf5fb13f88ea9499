/*
 * Ends the guide by letting the customer turn a linked bank into a wallet of the budget, link a
 * new bank, or skip. Pressing a bank asks for consent, saves the wallet and then finishes the
 * guide. Linking a bank only stores it: the customer stays here and still has to press one. The
 * result of useLinkedBanks serves twice, for the list that is shown and for the count that decides
 * whether one more may be linked.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { addEventToGA, budgetOrders, type LinkedBank, WALLET_TYPES } from '../../../api';
import { Images } from '../../../assets/images';
import { Link, Shown, Text, Wrapper } from '../../../components';
import { mostLinkedBanks, storeBank, useBankLink, useLinkedBanks } from '../../../features';
import { navigate } from '../../../navigation/navigationRef';
import { setFinishGuide, setToast, store, tellDone, useProfile } from '../../../store';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { BudgetingStyle } from '../BudgetingStyle';
import { WALLET_ICONS } from '../images';
import { BudgetHeader } from '../parts/BudgetHeader';
import { useSaving } from '../parts/useSaving';
import { AddBank } from './AddBank';
import { askToLinkWallet } from './askToLinkWallet';

/**
 * The promise is dropped on purpose with void, so nobody waits for the event to be counted.
 */
const count = (type: string) => void addEventToGA('PERSONAL_BUDGET_GET_STARTED', { type });

/**
 * Both ways out end here, the saved wallet and the skip. The guide is marked as finished before
 * the navigation, so the screens that open next already find it so.
 */
const finish = () => {
  store.dispatch(setFinishGuide(true));
  navigate('BUDGETING_BOTTOM_TAB');
};

interface BankProps {
  bank: LinkedBank;
  /** Stands for an account without a name. */
  owner: string;
  onPress: () => void;
}

/**
 * A missing mask leaves only the stars. The name falls back to the owner with ||, not ??, so that
 * an empty name is replaced as well.
 */
function Bank({ bank, owner, onPress }: BankProps) {
  // The table may hold no icon for this type, and then the row is drawn without one.
  const Icon = WALLET_ICONS[WALLET_TYPES.LINKED_BANK];
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [BudgetingStyle.itemContainer, styles.bank, pressed && BudgetingStyle.pressed]}
    >
      {Icon && <Icon width={28} height={28} fill={Colors.mariner} />}
      <View style={styles.texts}>
        <Text originalValue={bank.InstitutionName} style={BudgetingStyle.itemDetailLabel} />
        <Text originalValue={`**** **** **** ${bank.AccountMask ?? ''}`} style={BudgetingStyle.itemDetailDate} />
        <View style={[BudgetingStyle.badge, styles.badge]}>
          <Text originalValue={(bank.AccountName || owner).toUpperCase()} style={BudgetingStyle.badgeText} />
        </View>
      </View>
      <Images.icArrowRight width={14} height={14} fill={Colors.boulder} />
    </Pressable>
  );
}

/** The last step of the guide: a bank that tells what is spent, or none. */
export function BudgetingLinkedBank() {
  const profile = useProfile();
  const banks = useLinkedBanks();
  const { busy, save } = useSaving();
  const { data: list } = banks;

  const link = useBankLink({
    onChosen: async (account) => {
      const outcome = await storeBank(account);
      // Only 'done' is counted as a linked account. An 'unknown' outcome gets a message of its
      // own, because without an answer it would be wrong to tell the customer that linking has
      // failed.
      if (outcome.result === 'done') {
        tellDone('bank_info.linked_success');
        count('budgeting_link_bank_account');
      } else setToast({ message: outcome.result === 'unknown' ? 'bank_info.no_answer' : 'bank_info.linked_fail' });
    },
  });

  const choose = async ({ ID }: LinkedBank) => {
    // Without consent nothing is saved, and the customer stays on this screen.
    if (!(await askToLinkWallet())) return;
    // Counting and finishing are handed to save and do not stand after the await, so save decides
    // whether they run. Placed below it, they would run whenever the promise resolves.
    await save(budgetOrders.addWallet(ID), { message: 'budget.wallet.link_bank_success' }, () => {
      count('budgeting_link_wallet');
      finish();
    });
  };
  // All of these must hold before the button appears. The list is checked first since it may still
  // be undefined, and a missing profile hides the button too. With one bank fewer than
  // mostLinkedBanks there is room for one more, with the full number there is none.
  const canLink =
    list && list.length < mostLinkedBanks && link.isReady && profile?.PrimetrustAccountStatus === 'opened';

  return (
    <Wrapper bgImage={false} loading={busy || link.isBusy}>
      <BudgetHeader title="budget.get_started.title" />
      <View style={BudgetingStyle.page}>
        <Text value="budget.get_started.desc" style={[BudgetingStyle.groupDesc, styles.desc]} />
        <Shown of={banks}>
          {(found) => (
            <>
              <Text
                value={found.length ? 'budget.get_started.have_link_bank' : 'budget.get_started.no_link_bank'}
                style={[BudgetingStyle.groupDesc, styles.desc]}
              />
              {found.map((bank) => (
                <Bank key={bank.ID} bank={bank} owner={Utils.getUserName(profile)} onPress={() => void choose(bank)} />
              ))}
            </>
          )}
        </Shown>
        {canLink && (
          <AddBank
            title={list.length ? 'budget.get_started.link_another_bank' : 'budget.get_started.link_bank'}
            onPress={link.open}
          />
        )}
        <Link text="budget.get_started.skip" onPress={finish} containerStyle={styles.skip} />
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  desc: { marginBottom: 16 },
  bank: { flexDirection: 'row', alignItems: 'center', columnGap: 14 },
  texts: { flex: 1 },
  badge: { alignSelf: 'flex-start', marginTop: 6, backgroundColor: Colors.mariner },
  skip: { minHeight: 44, marginTop: 14 },
});
