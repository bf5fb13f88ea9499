import { ImageBackground, Pressable, ScrollView, useWindowDimensions, View } from 'react-native';
import type { LinkedBank, Loaded } from '../../../api';
import { Images } from '../../../assets/images';
import { ActivityIndicator, ListEmpty, LoadFailed, Text } from '../../../components';
import { BankStatus } from '../../../components/bankCard';
import { needsCustomer, useBankLink } from '../../../components/bankLink';
import type { ChosenAccount } from '../../../platform/bankLink';
import { useAccount } from '../../../store';
import { MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { BankCardsStyle as look } from './BankCardsStyle';

interface BankCardsProps {
  banks: Loaded<LinkedBank[]>;
  chosen?: LinkedBank['ID'];
  onChoose: (bank: LinkedBank) => void;
  /** An account was chosen at a bank, to link or to verify it. */
  onLink: (account: ChosenAccount) => unknown;
}

/** More can't be linked here. */
const mostBanks = 2;

function useCardSize() {
  const width = Math.min(useWindowDimensions().width, 420) - 2 * MainHorizontal - 40;
  return { width, height: (width * 169) / 297 };
}

type CardProps = Pick<BankCardsProps, 'onChoose' | 'onLink'> & { bank: LinkedBank; isChosen: boolean };

function Card({ bank, isChosen, onChoose, onLink }: CardProps) {
  const owner = Utils.getUserName(useAccount('userProfile'));
  const isUnverified = needsCustomer(bank);
  const verification = useBankLink({ bankID: bank.ID, isWanted: isUnverified, onChosen: onLink });
  const verify = verification.isReady && !verification.isBusy ? verification.open : undefined;
  const color = isChosen && look.onBlue;
  return (
    <ImageBackground
      source={isChosen ? Images.bgLinkBank : Images.bgAddLinkBank}
      style={[look.card, useCardSize(), !isChosen && look.framed]}
      imageStyle={look.picture}
    >
      <Pressable
        role="radio"
        aria-checked={isChosen}
        aria-label={`${bank.InstitutionName ?? ''}, ${bank.AccountMask ?? ''}`}
        onPress={() => (isUnverified ? verify?.() : onChoose(bank))}
        style={({ pressed }) => [look.press, pressed && look.pressed]}
      />
      <View pointerEvents="box-none" style={look.content}>
        <View pointerEvents="none">
          <Text originalValue={bank.InstitutionName} numberOfLines={1} style={[look.name, color]} />
          <Text originalValue={`**** **** **** ${bank.AccountMask ?? ''}`} style={[look.number, color]} />
          <Text originalValue={bank.AccountName || owner} numberOfLines={1} style={[look.owner, color]} />
        </View>
        <BankStatus bank={bank} isActive={isChosen} onVerify={verify} />
      </View>
    </ImageBackground>
  );
}

function AddCard({ onPress }: { onPress?: () => void }) {
  return (
    <Pressable role="button" disabled={!onPress} onPress={onPress} style={({ pressed }) => pressed && look.dimmed}>
      <ImageBackground
        source={Images.bgAddLinkBank}
        style={[look.card, look.framed, look.add, useCardSize()]}
        imageStyle={look.picture}
      >
        <Text value="bank_info.btn_add_bank" style={look.addText} />
      </ImageBackground>
    </Pressable>
  );
}

/** The linked banks side by side, one of which pays, and the way to link another. */
export function BankCards({ banks: { data, failed, reload }, chosen, onChoose, onLink }: BankCardsProps) {
  const link = useBankLink({ onChosen: onLink });
  const canAdd = data && data.length < mostBanks && link.isReady;
  if (!data) return failed ? <LoadFailed onRetry={reload} /> : <ActivityIndicator />;
  if (data.length === 0 && !canAdd) return <ListEmpty description="bank_info.empty_bank" />;
  const isAlone = data.length + Number(canAdd) === 1;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={look.row}
      contentContainerStyle={[look.cards, isAlone && look.centred]}
    >
      {data.map((bank) => (
        <Card key={bank.ID} bank={bank} isChosen={bank.ID === chosen} onChoose={onChoose} onLink={onLink} />
      ))}
      {canAdd && <AddCard onPress={link.isBusy ? undefined : link.open} />}
    </ScrollView>
  );
}
