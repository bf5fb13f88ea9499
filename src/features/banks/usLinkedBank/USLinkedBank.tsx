import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type LinkedBank, reloadBanks } from '../../../api';
import { Link } from '../../../components/buttons/link';
import { ParsedText } from '../../../components/display/parsedText';
import { Text } from '../../../components/display/text';
import { t, tText } from '../../../i18n';
import { analytics } from '../../../platform/analytics';
import type { ChosenAccount } from '../../../platform/bankLink';
import { openLink } from '../../../platform/openLink';
import { tellDone, tellPlainly, useProfile } from '../../../store';
import { Colors, fontFamily } from '../../../theme';
import { type ErrorRecord, Utils } from '../../../utils';
import { BankCard, BankRow, BankSectionStyle as look } from '../bankCard';
import { isVerifying, mostLinkedBanks, sortBanks, storeBank, useBankLink, useLinkedBanks } from '../bankLink';

interface USLinkedBankProps {
  /** In the settings: the cards can be changed. */
  isProfile?: boolean;
  /** Shown in place of those that would be loaded: the host asks for them again when they change. */
  banks?: LinkedBank[];
  /** Told the chosen bank on taps and after every load, which leaves a tapped one; nothing when there is none. */
  onChooseBank?: (bank?: LinkedBank) => void;
  /** The host's chosen bank: it is lit. */
  activeID?: LinkedBank['ID'];
  /** A tap lights the bank by itself. */
  selectableVerifying?: boolean;
  onLoading?: (isLoading: boolean) => void;
  /** Text keys. */
  title?: string;
  desc?: string;
  note?: string;
  hideTitle?: boolean;
  hiddenDes?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const count = (name: string, error?: unknown) =>
  void analytics.event(name, error ? { error: JSON.stringify(error) } : {}).catch(() => undefined);

const tellFailure = (message: string, error: ErrorRecord) => {
  tellPlainly(message);
  count('LINK_BANK_PLAID_FAIL', error);
};

const openCreditGuide = () => void openLink(Utils.getArticleLink('what-is-instant-credit-and-how-does-it-work'));
const emphasis = [
  { pattern: 'up to 10 business days', style: { fontFamily: fontFamily.primary.bold } },
  { pattern: '5,000 per transaction', style: { fontFamily: fontFamily.primary.bold } },
  {
    pattern: 'instant credit',
    style: { color: Colors.mariner, textDecorationLine: 'underline' as const },
    onPress: openCreditGuide,
  },
];

/** The linked bank accounts of a customer, and the way to link another one. */
export function USLinkedBank(props: USLinkedBankProps) {
  const { isProfile = false, onChooseBank, activeID, selectableVerifying = false, onLoading } = props;
  const { title = 'bank_info.us_linked_bank_title', desc = 'bank_info.us_linked_bank_des' } = props;
  const { note = 'bank_info.us_linked_bank_note', hideTitle = false, hiddenDes = false, containerStyle } = props;
  const profile = useProfile();
  const row = useRef<ScrollView>(null);
  const loaded = useLinkedBanks(!props.banks);
  const banks = props.banks ? { data: props.banks, failed: false, reload: reloadBanks } : loaded;
  const pressed = useRef<LinkedBank['ID']>(undefined);
  const [active, setActive] = useState(activeID);
  const [followed, setFollowed] = useState(activeID);
  if (followed !== activeID) {
    setFollowed(activeID);
    setActive(activeID);
  }

  const isMissing = banks.failed && !banks.data;
  const settle = useEffectEvent((all: LinkedBank[]) => {
    const kept = all.find(({ ID }) => ID === pressed.current);
    const [first] = sortBanks(isProfile ? all : all.filter((bank) => !isVerifying(bank)));
    if (!kept) setActive(first?.ID);
    onChooseBank?.(kept ?? first);
  });
  useEffect(() => {
    if (banks.data || isMissing) settle(banks.data ?? []);
  }, [banks.data, isMissing]);

  const add = async (account: ChosenAccount) => {
    // A bank that tells nothing of the account has linked none.
    if (!account.id) return tellFailure('bank_info.linked_fail', { statusMessage: 'no account' });
    onLoading?.(true);
    const outcome = await storeBank(account);
    onLoading?.(false);
    if (outcome.result === 'done') {
      tellDone('bank_info.linked_success');
      count('LINK_BANK_PLAID_SUCCESS');
    } else {
      tellFailure(outcome.result === 'unknown' ? 'bank_info.no_answer' : 'bank_info.linked_fail', outcome.error);
    }
  };
  const link = useBankLink({ onChosen: add, onProblem: (problem) => count('LINK_BANK_PLAID_FAIL', problem) });
  const canAdd =
    link.isReady && profile?.PrimetrustAccountStatus === 'opened' && banks.data && banks.data.length < mostLinkedBanks;

  const press = (bank: LinkedBank) => {
    if (!isVerifying(bank)) pressed.current = bank.ID;
    onChooseBank?.(bank);
    if (selectableVerifying && !isVerifying(bank)) setActive(bank.ID);
  };

  return (
    <View style={containerStyle}>
      <View style={[look.heading, styles.heading]}>
        {!hideTitle && (
          <ParsedText role="heading" parse={[{ pattern: 'deposit', style: look.accent }]} style={look.title}>
            {tText(title)}
          </ParsedText>
        )}
        {canAdd && (
          <Link
            text="bank_info.btn_add_bank"
            disabled={link.isBusy}
            onPress={link.open}
            containerStyle={styles.add}
            style={styles.addText}
          />
        )}
      </View>
      {!hiddenDes && (
        <>
          <ParsedText parse={emphasis} style={look.text}>
            {tText(desc)}
          </ParsedText>
          <View style={look.help}>
            <Text value={note} style={look.text} />
          </View>
        </>
      )}
      <View role={isProfile ? undefined : 'radiogroup'} aria-label={t('withdraw_fiat.ach_bank')} style={styles.cards}>
        <BankRow ref={row} banks={banks}>
          {sortBanks(banks.data ?? []).map((bank) => (
            <BankCard
              key={bank.ID}
              bank={bank}
              refList={row}
              isProfile={isProfile}
              active={active}
              onLoading={onLoading}
              onChooseBank={isProfile && !onChooseBank ? undefined : press}
            />
          ))}
        </BankRow>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { minHeight: 0, justifyContent: 'flex-end' },
  add: { minHeight: 44 },
  addText: { fontFamily: fontFamily.primary.semiBold, color: Colors.mariner, textDecorationLine: 'none' },
  cards: { marginTop: 15 },
});
