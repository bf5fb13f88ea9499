/*
 * Draws the linked banks as a row of cards, with a card for linking another at the end while there
 * is room. A tap on a bank that needs nothing more goes to onChoose; a tap on one that still needs
 * the customer opens the bank link for that bank, and the account picked there goes to onLink.
 * Adding a bank ends in the same onLink, through a second link held by the row. The cards keep no
 * choice of their own: which one is lit follows from the chosen ID.
 */
import { ImageBackground, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import type { LinkedBank, Loaded } from '../../../api';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { BankFace, BankRow, BankStatus, mostLinkedBanks, needsCustomer, useBankLink } from '../../../features';
import { t } from '../../../i18n';
import type { ChosenAccount } from '../../../platform/bankLink';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

interface BankCardsProps {
  banks: Loaded<LinkedBank[]>;
  chosen?: LinkedBank['ID'];
  onChoose: (bank: LinkedBank) => void;
  /** An account was chosen at a bank, to link or to verify it. */
  onLink: (account: ChosenAccount) => unknown;
}

/**
 * The window counts as at most 420 wide, so cards stop growing on larger screens. The height keeps
 * the proportion 297 to 169: a width of 297 gives a minHeight of 169, and longer content may still
 * stretch the card.
 */
function useCardSize() {
  const width = Math.min(useWindowDimensions().width, 420) - 2 * MainHorizontal - 40;
  return { width, minHeight: (width * 169) / 297 };
}

type CardProps = Pick<BankCardsProps, 'onChoose' | 'onLink'> & { bank: LinkedBank; isChosen: boolean };

function Card({ bank, isChosen, onChoose, onLink }: CardProps) {
  const isUnverified = needsCustomer(bank);
  // Runs for each card, as a hook can't be called conditionally; isWanted is false for a bank that
  // needs nothing from the customer.
  const verification = useBankLink({ bankID: bank.ID, isWanted: isUnverified, onChosen: onLink });
  // Undefined while the link is not ready or already busy, so that a tap in that time does
  // nothing.
  const verify = verification.isReady && !verification.isBusy ? verification.open : undefined;
  return (
    <BankFace
      bank={bank}
      isLit={isChosen}
      isChosen={isChosen}
      onPress={() => (isUnverified ? verify?.() : onChoose(bank))}
      status={<BankStatus bank={bank} isActive={isChosen} onVerify={verify} />}
      style={useCardSize()}
    />
  );
}

/**
 * Without onPress the card stays in sight but takes no taps, as happens while a link is busy.
 */
function AddCard({ onPress }: { onPress?: () => void }) {
  return (
    <Pressable role="button" disabled={!onPress} onPress={onPress} style={({ pressed }) => pressed && styles.pressed}>
      <ImageBackground
        source={Images.bgAddLinkBank}
        style={[styles.add, useCardSize()]}
        imageStyle={{ borderRadius: 16 }}
      >
        <Text value="bank_info.btn_add_bank" style={styles.addText} />
      </ImageBackground>
    </Pressable>
  );
}

/** The linked banks side by side, one of which pays, and the way to link another. */
export function BankCards({ banks, chosen, onChoose, onLink }: BankCardsProps) {
  const link = useBankLink({ onChosen: onLink });
  // A list that has not loaded counts as 0 banks, so until then link.isReady alone decides.
  const canAdd = link.isReady && (banks.data?.length ?? 0) < mostLinkedBanks;
  return (
    <BankRow
      banks={banks}
      isCentred
      label={t('withdraw_fiat.ach_bank')}
      last={canAdd && <AddCard onPress={link.isBusy ? undefined : link.open} />}
    >
      {banks.data?.map((bank) => (
        <Card key={bank.ID} bank={bank} isChosen={bank.ID === chosen} onChoose={onChoose} onLink={onLink} />
      ))}
    </BankRow>
  );
}

const styles = StyleSheet.create({
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#D5E2F8',
    borderRadius: 16,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.6 },
  addText: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 21, color: Colors.mariner },
});
