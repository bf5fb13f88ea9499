/*
 * Shows the linked bank wallets and lets the customer add, remove or relink one. Adding and
 * removing go straight through the save hook, while relinking runs a longer chain: an alert
 * explains the error, the bank link opens, the chosen account is stored, and then the old wallet
 * is removed and a new one added. The wallet being replaced is kept in a ref, because the account
 * is chosen in a later callback that is not told which row began it. The busy flags of both ways
 * are joined into one loading state for the page.
 */
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type BudgetWallet, budgetOrders, type OrderOutcome, sendOrder, useOrder, useWallets } from '../../../api';
import { Images } from '../../../assets/images';
import { askAlert, Shown, Text, Wrapper } from '../../../components';
import { useTimer } from '../../../components/pages/hooks';
import { storeBank, useBankLink } from '../../../features';
import { t, tText } from '../../../i18n';
import { tellPlainly, useProfile } from '../../../store';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { BudgetingStyle } from '../BudgetingStyle';
import { WALLET_ICONS } from '../images';
import { BudgetHeader } from '../parts/BudgetHeader';
import { DeleteButton } from '../parts/headerButtons';
import { askToConfirm, useSaving } from '../parts/useSaving';
import { fullName, isBank } from '../records';
import { AddBank } from './AddBank';
import { WalletModal, type WalletModalHandle } from './WalletModal';

/**
 * The button for adding a bank is drawn only while fewer banks than this are listed: with one bank
 * it is there, with two it is gone.
 */
const mostBankWallets = 2;
/** An alert has gone by then. */
const afterAlert = 300;
/**
 * Only these codes put a mark on a row. Each also ends a text key, as in
 * budget.wallet.not_support, so a new code here needs a text of that name.
 */
const errors = ['invalid_credential', 'not_support', 'unexpected_error'];

interface RowProps {
  wallet: BudgetWallet;
  onExplain: () => void;
  onRemove: () => void;
}

/**
 * Draws one wallet and leaves both actions to the caller. A wallet without an error code is looked
 * up as an empty string, which is not in the list, so it gets no mark.
 */
function WalletRow({ wallet, onExplain, onRemove }: RowProps) {
  const Icon = WALLET_ICONS[wallet.type];
  return (
    <View style={[BudgetingStyle.itemContainer, styles.row]}>
      {Icon && <Icon width={24} height={24} fill={Colors.mariner} />}
      <View style={styles.texts}>
        <Text originalValue={fullName(wallet)} style={BudgetingStyle.itemDetailLabel} />
        <Text
          originalValue={Utils.formatDollars(wallet.balance)}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={BudgetingStyle.itemDetailDate}
        />
      </View>
      {errors.includes(wallet.error_code ?? '') && (
        <Pressable
          role="button"
          aria-label={t('budget.wallet.error')}
          onPress={onExplain}
          style={({ pressed }) => [styles.mark, pressed && BudgetingStyle.pressed]}
        >
          <Images.icExclamation width={22} height={22} fill={Colors.persianRed} />
        </Pressable>
      )}
      <DeleteButton onPress={onRemove} />
    </View>
  );
}

/** A bank whose sign-in has run out is linked anew: its wallet is made again. */
function useRelink() {
  const { busy, send } = useOrder();
  // Must be set before the bank link opens, since onChosen reads the wallet to replace from here.
  // A ref is enough because nothing drawn depends on it.
  const lost = useRef<BudgetWallet>(undefined);
  const link = useBankLink({
    onChosen: async (account) => {
      const stored = await storeBank(account);
      const { wallet_id } = lost.current ?? {};
      // Stays silent on success. An unknown result gets its own text, because the order may have
      // gone through; whatever else is left counts as a failure.
      const tell = ({ result }: OrderOutcome<unknown>) => {
        if (result === 'done') return;
        const message = result === 'unknown' ? 'bank_info.no_answer' : 'bank_info.linked_fail';
        tellPlainly(message);
      };
      // The old wallet is touched only after the new account is stored and there is an id to
      // remove.
      if (stored.result !== 'done' || wallet_id === undefined) {
        tell(stored);
        return;
      }
      // The new wallet is added inside the callback, so only once the removal is known to be done.
      // If the removal did not succeed, nothing is added and its own outcome is told instead.
      await send(budgetOrders.removeWallet(wallet_id), async (removed) => {
        const isRemoved = removed.result === 'done';
        tell(isRemoved ? await sendOrder(budgetOrders.addWallet(stored.answer.ID)) : removed);
      });
    },
  });
  // The way to the bank may be ready only by the time that the question is answered.
  const latest = useRef(link);
  const timer = useTimer();
  // Without a dependency list this runs after every render, so the ref holds the newest link. The
  // relink function that a waiting alert holds on to would otherwise see the link of an older
  // render.
  useEffect(() => {
    latest.current = link;
  });

  const relink = (wallet: BudgetWallet) => {
    lost.current = wallet;
    // Readiness is checked when the timer fires, not when the button is pressed.
    timer.start(() => {
      if (latest.current.isReady) latest.current.open();
      else tellPlainly('bank_info.linked_fail');
    }, afterAlert);
  };
  return { relink, isBusy: busy || link.isBusy };
}

/** The banks that tell the budget what is spent. */
export function Wallets() {
  const profile = useProfile();
  const wallets = useWallets();
  const { busy, save } = useSaving();
  const { relink, isBusy } = useRelink();
  const picker = useRef<WalletModalHandle>(null);

  const explain = async (wallet: BudgetWallet) => {
    // Only a refused sign-in can be mended by linking again. The other codes get an alert with
    // nothing but the close button.
    const canRelink = wallet.error_code === 'invalid_credential';
    const answer = await askAlert({
      title: '',
      des: tText(`budget.wallet.${wallet.error_code}`),
      buttons: [
        { text: 'common.button.close', style: 'cancel' },
        ...(canRelink ? [{ text: 'budget.wallet.re_link_bank' }] : []),
      ],
      cancelable: false,
    });
    // The answer is matched against a button's place in the list: 0 is close, 1 is relink.
    if (answer === 1) relink(wallet);
  };
  const remove = async ({ wallet_id = '' }: BudgetWallet) => {
    const isSure = await askToConfirm({
      title: 'budget.wallet.remove_wallet_title',
      des: 'budget.wallet.remove_wallet_confirm',
      yes: 'common.button.confirm',
      isGrave: true,
    });
    if (!isSure) return;
    const told = { message: 'bank_info.unlink_success', refusal: 'bank_info.unlink_fail' };
    await save(budgetOrders.removeWallet(wallet_id), told);
  };
  const add = (ID: number | string) =>
    void save(budgetOrders.addWallet(ID), { message: 'budget.wallet.link_bank_success', duration: 5000 });

  return (
    <Wrapper bgImage={false} loading={busy || isBusy}>
      <BudgetHeader
        title="budget.wallet.title"
        subtitle="budget.wallet.include_total"
        subTitleStyle={BudgetingStyle.groupDesc}
      />
      <View style={BudgetingStyle.page}>
        <Shown of={wallets}>
          {(all) => {
            // The limit, the rows and the picker all work on this filtered list, so wallets of
            // other kinds do not use up a place.
            const banks = all.filter(isBank);
            return (
              <>
                {banks.map((wallet) => (
                  <WalletRow
                    key={wallet.wallet_id}
                    wallet={wallet}
                    onExplain={() => void explain(wallet)}
                    onRemove={() => void remove(wallet)}
                  />
                ))}
                {banks.length < mostBankWallets && profile?.PrimetrustAccountStatus === 'opened' && (
                  <AddBank title="budget.wallet.add_wallet" onPress={() => picker.current?.open()} />
                )}
                <WalletModal ref={picker} banks={banks} onSelect={add} />
              </>
            );
          }}
        </Shown>
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    columnGap: 12,
    paddingRight: 4,
  },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 90 },
  mark: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
