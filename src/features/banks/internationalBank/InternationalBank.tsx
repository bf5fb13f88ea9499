/*
 * Lists the customer's accounts for wires as cards in a section and keeps track of the chosen one.
 * The accounts come from the host or are loaded once the section has been shown, and are turned
 * into what a card needs. Each time their content changes, a choice is settled and told to the
 * host, so the host has a bank without a press. In the settings the section can usually be opened
 * and closed; elsewhere it stays open.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useWireBanks, type WireBank } from '../../../api';
import { FilledButton } from '../../../components/buttons/filledButton';
import { Text } from '../../../components/display/text';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { useProfile } from '../../../store';
import { COUNTRIES, NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { BankCard, BankRow, BankSection, type CardBank, BankSectionStyle as look } from '../bankCard';

/** A bank for wires, with what its card shows of it. */
export type ShownWireBank = WireBank & CardBank;

interface InternationalBankProps {
  /** In the settings: closed at first, and the cards can be changed. */
  isProfile?: boolean;
  /** Shown in place of those that would be loaded: the host asks for them again when they change. */
  banks?: WireBank[];
  /**
   * Also called without a press: with the first bank once there are banks, and again with the
   * current one when their content changes.
   */
  onChooseBank?: (bank: ShownWireBank) => void;
  onLoading?: (isLoading: boolean) => void;
  /** Text keys. */
  desc?: string;
  note?: string;
  hiddenDes?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Keeps the fields of the wire bank and adds those a card reads. An empty BankName falls back to
 * the label of the country, and the mask is the end of the number: '123456789' gives '6789', while
 * a number of up to four digits is shown whole.
 */
const cardOf = (bank: WireBank): ShownWireBank => ({
  ...bank,
  // Those in the United States are kept without a name.
  InstitutionName: bank.BankName || COUNTRIES.find(({ value }) => value === bank.BankCountry)?.label,
  AccountMask: bank.BankAccountNumber?.slice(-4),
  AccountName: bank.BankAccountName,
});

/** The customer's bank accounts for wires, and the way to a new one. */
export function InternationalBank(props: InternationalBankProps) {
  const { isProfile = false, onChooseBank, onLoading } = props;
  const { desc = 'bank_info.inter_bank_des', note = 'bank_info.inter_bank_note', hiddenDes = false } = props;
  const { VerifiedLevel, PrimetrustContactID } = useProfile() ?? {};
  // Fixed means open with no toggle. That holds outside the settings, and inside them for a
  // customer whose level passes isKyc and who has no PrimetrustContactID. Without a profile the
  // section in the settings can be toggled, as long as isKyc turns down a missing level.
  const isFixed = !isProfile || (Utils.isKyc(VerifiedLevel) && !PrimetrustContactID);
  const row = useRef<ScrollView>(null);
  const [isOpen, setOpen] = useState(false);
  /** Nothing is asked for before somebody looks. */
  const [wasOpen, setWasOpen] = useState(false);
  // The choice is kept by ID and not as an object, since cardOf builds new objects on each render.
  const [active, setActive] = useState<WireBank['ID']>();
  const isShown = isFixed || isOpen;

  const choose = (bank: ShownWireBank) => {
    setActive(bank.ID);
    onChooseBank?.(bank);
  };
  // wasOpen never goes back to false, so closing the section doesn't withdraw the request. Banks
  // from the host make loading needless.
  const isWanted = !props.banks && (isFixed || wasOpen);
  const loaded = useWireBanks(isWanted);
  const banks = (props.banks ?? loaded.data)?.map(cardOf);

  // Keeps the chosen bank if it is still listed and otherwise takes the first: with 2 chosen and
  // the list now 1 and 3, it becomes 1. An empty list changes nothing. As an effect event it sees
  // the latest choice and callback without making the effect run again when they change.
  const settle = useEffectEvent(() => {
    const bank = banks?.find(({ ID }) => ID === active) ?? banks?.[0];
    if (bank) choose(bank);
  });
  // The text stands for the content. With the array itself as the dependency the effect would run
  // after every render, because map returns a new one, and choosing would set off the next. While
  // nothing is loaded this is undefined, and nothing is settled.
  const known = banks && JSON.stringify(banks);
  useEffect(() => {
    if (known) settle();
  }, [known]);

  // The first press opens the section and starts the loading; later ones only open and close it.
  const toggle = () => {
    setOpen(!isOpen);
    setWasOpen(true);
  };
  const add = () => navigate(Route.ENTER_NEW_BANK);

  // BankRow takes the failure and the retry from the loading but the mapped cards as its data, so
  // banks from the host are shown whatever the loading says. In the settings a card can be chosen
  // only if the host passes onChooseBank, and the radiogroup role is left out there.
  return (
    <BankSection
      title={t('bank_info.inter_bank_title')}
      isOpen={isShown}
      onToggle={isFixed ? undefined : toggle}
      containerStyle={props.containerStyle}
    >
      {!hiddenDes && (
        <>
          <Text value={desc} style={look.text} />
          <Text value={note} style={[look.text, look.note]} />
          <Text style={[look.text, look.note]}>
            <Text value="bank_info.get_started" style={look.text} />
            <Text value="bank_info.btn_add_bank" style={[look.text, styles.strong]} />
          </Text>
        </>
      )}
      <FilledButton btnType="secondary" title="bank_info.btn_add_bank" onPress={add} style={styles.add} />
      <View role={isProfile ? undefined : 'radiogroup'} aria-label={t('withdraw_fiat.wire_bank')}>
        <BankRow ref={row} banks={{ ...loaded, data: banks }}>
          {banks?.map((bank) => (
            <BankCard
              key={bank.ID}
              bank={bank}
              refList={row}
              isInterbank
              isProfile={isProfile}
              active={active}
              onLoading={onLoading}
              onChooseBank={isProfile && !onChooseBank ? undefined : choose}
            />
          ))}
        </BankRow>
      </View>
    </BankSection>
  );
}

const styles = StyleSheet.create({
  strong: { fontFamily: fontFamily.primary.semiBold, color: Colors.mariner },
  add: { alignSelf: 'flex-start', width: 'auto', minWidth: 170, marginVertical: 15 },
});
