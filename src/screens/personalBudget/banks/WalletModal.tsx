/*
 * Offers, in a bottom sheet, the linked banks that can still become a wallet, and passes the ID of
 * the chosen one to onSelect. The parent opens the sheet through its ref. Offer filters the banks
 * and reports a press, and WalletModal hands what should follow to choose: either the question for
 * consent, after which onSelect is called only if the customer agrees, or the way to the profile,
 * where a bank can be linked. Nothing is saved here; that is left to the parent.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { ImageBackground, Pressable, StyleSheet, View } from 'react-native';
import type { BudgetWallet, LinkedBank } from '../../../api';
import { Images } from '../../../assets/images';
import { BottomSheetModal, FilledButton, SheetClose, Shown, Text, useSheetChoice } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { isVerifying, needsCustomer, useLinkedBanks } from '../../../features';
import { navigate } from '../../../navigation/navigationRef';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { BudgetingStyle } from '../BudgetingStyle';
import { askToLinkWallet } from './askToLinkWallet';

/**
 * The parent can only open the sheet. Closing it stays in here, with the header's button and the
 * choice.
 */
export interface WalletModalHandle {
  open: () => void;
}

interface WalletModalProps {
  /** Those that are wallets already. */
  banks: BudgetWallet[];
  /** Is given the bank that the customer has agreed to. */
  onSelect: (ID: LinkedBank['ID']) => void;
  ref?: Ref<WalletModalHandle>;
}

interface OfferProps {
  banks: BudgetWallet[];
  onChoose: (bank: LinkedBank) => void;
  onLink: () => void;
}

/**
 * A missing mask leaves only the stars, and the mark at the bottom appears on the default bank
 * alone.
 */
const BankFace = ({ bank, onPress }: { bank: LinkedBank; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => pressed && BudgetingStyle.pressed}>
    <ImageBackground source={Images.bgAddLinkBank} resizeMode="cover" style={styles.card}>
      <Text originalValue={bank.InstitutionName?.toUpperCase()} style={styles.name} />
      <Text originalValue={`**** **** **** ${bank.AccountMask ?? ''}`} style={styles.number} />
      {bank.IsDefault && (
        <View style={styles.default}>
          <Images.icStar width={14} height={14} />
          <Text value="bank_info.is_default" style={styles.defaultText} />
        </View>
      )}
    </ImageBackground>
  </Pressable>
);

/** The banks that can become a wallet now. */
function Offer({ banks, onChoose, onLink }: OfferProps) {
  const linked = useLinkedBanks();
  // Both sides are compared as text, so that 12 and "12" count as the same bank. A strict
  // comparison of the raw values would offer a bank again that is a wallet already.
  const isWallet = ({ ID }: LinkedBank) => banks.some(({ plaid_id }) => String(plaid_id) === String(ID));
  return (
    <Shown of={linked}>
      {(all) => {
        // Three kinds are left out: banks still being verified, banks that need the customer to
        // act, and banks that are wallets. Of three linked banks with one being verified and one a
        // wallet, one is offered.
        const offered = all.filter((bank) => !isVerifying(bank) && !needsCustomer(bank) && !isWallet(bank));
        // The number offered shapes the sheet. None gives the empty text and a primary button, one
        // gives its card and a secondary button to link another, and from two on the button goes.
        return (
          <View style={styles.offer}>
            {offered.length === 0 && <Text value="budget.wallet.no_link_bank" style={BudgetingStyle.emptyText} />}
            {offered.map((bank) => (
              <BankFace key={bank.ID} bank={bank} onPress={() => onChoose(bank)} />
            ))}
            {offered.length < 2 && (
              <FilledButton
                title={offered.length ? 'budget.wallet.link_another_bank' : 'budget.wallet.link_now'}
                btnType={offered.length ? 'secondary' : 'primary'}
                onPress={onLink}
              />
            )}
          </View>
        );
      }}
    </Shown>
  );
}

/** Which of the customer's banks becomes a wallet. What was chosen goes on once the sheet has gone. */
export function WalletModal({ banks, onSelect, ref }: WalletModalProps) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  // The two belong together: choose takes what is to follow, and onHidden has to be given to the
  // same sheet, or it would not learn that the sheet has gone.
  const { choose, onHidden } = useSheetChoice(sheet);
  // The sheet is looked up at the moment of the call, so opening does nothing while it is not
  // mounted.
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open() }));

  return (
    <BottomSheetModal
      ref={sheet}
      isHeader
      titleHeader="budget.wallet.link_bank"
      isHeaderRight={<SheetClose onPress={() => sheet.current?.close()} />}
      onCLose={onHidden}
    >
      <Offer
        banks={banks}
        onChoose={({ ID }) => choose(async () => (await askToLinkWallet()) && onSelect(ID))}
        onLink={() => choose(() => navigate('PROFILE'))}
      />
    </BottomSheetModal>
  );
}

/**
 * The card hides what overflows, so that the picture behind it is cut to the round corners. Its
 * height is a minimum, and the free space goes between the name, the number and the mark.
 */
const styles = StyleSheet.create({
  offer: { rowGap: 16, paddingHorizontal: MainHorizontal, paddingTop: 16 },
  card: {
    minHeight: 110,
    padding: 18,
    justifyContent: 'space-between',
    rowGap: 8,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: '#C9DCF7',
    overflow: 'hidden',
  },
  name: { fontFamily: fontFamily.primary.bold, fontSize: 15, lineHeight: 20, color: Colors.black },
  number: { fontFamily: fontFamily.primary.medium, fontSize: 16, color: Colors.mineShaft4, letterSpacing: 1 },
  default: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  defaultText: { fontSize: 13, color: Colors.doveGray2 },
});
