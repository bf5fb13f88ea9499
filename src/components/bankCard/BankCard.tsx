/*
 * Shows one bank as a card, for picking it from a row or, with `isProfile`, for managing it from a
 * settings sheet. For a bank that is not interbank it first makes a request about the link and
 * shows a spinner meanwhile; such a bank can also be verified from its status. Choosing goes to
 * the parent through `onChooseBank`, while changes go through the shared actions, which get the
 * parent's `getBanks`. The card holds no copy of the bank, so what it shows follows the `bank`
 * prop.
 */
import { useRef } from 'react';
import { ActivityIndicator, ImageBackground, Pressable, StyleSheet, View } from 'react-native';
import { BankServices, fetchTool, useLoad } from '../../api';
import { Images } from '../../assets/images';
import { t } from '../../i18n';
import { navigate } from '../../navigation/navigationRef';
import { useAccount } from '../../store';
import { NavigationEnumTypes } from '../../tables';
import { Colors, fontFamily } from '../../theme';
import { Utils } from '../../utils';
import { ActionSheet, type ActionSheetHandle } from '../actionSheet';
import { isVerifying, needsCustomer, useBankLink } from '../bankLink';
import { Text } from '../text';
import { changeBank, makeDefault, removeLinkedBank, removeWireBank } from './actions';
import { BankStatus } from './BankStatus';
import type { BankCardProps, CardBank } from './types';

/**
 * `BankRow` uses this as its least height too, so its spinner and its empty state take up at least
 * as much room as a card.
 */
export const heightBankCard = 150;

/** A bank as a card in a row, with everything that can be done with it. */
export function BankCard<Bank extends CardBank>(props: BankCardProps<Bank>) {
  const { bank, onChooseBank, onLoading, getBanks, isProfile = false, refList, active } = props;
  const { isInterbank = false, isCanSetDefault = true } = props;
  const { ID, InstitutionName, AccountMask, AccountName, IsDefault } = bank;
  const owner = Utils.getUserName(useAccount('userProfile'));
  const sheet = useRef<ActionSheetHandle>(null);
  const host = { onLoading, getBanks };
  // The platform looks after its link to the bank when it is asked for this; the answer itself is of no use here.
  const link = useLoad(`link ${ID} ${isInterbank}`, async () => {
    // An interbank bank skips the request and its load ends at once. For others the request is
    // awaited, so a failure counts as a failed load.
    if (!isInterbank) await fetchTool.get('api/plaid/public-token', { params: { ID } });
    // Something truthy must come back, because the spinner below goes by `link.data`: with it, a
    // later reload leaves the card in place.
    return true;
  });
  const verification = useBankLink({
    bankID: ID,
    isWanted: !isInterbank && needsCustomer(bank),
    onChosen: ({ verificationStatus = '' }) =>
      changeBank(
        {
          order: BankServices.change({ ID, VerificationStatus: verificationStatus }),
          success: 'bank_info.verify_success',
          failure: 'bank_info.verify_fail',
        },
        { getBanks },
      ),
  });

  // The row goes back to its left end only after `makeDefault` has finished; without a `refList`
  // nothing scrolls.
  const setDefault = async () => {
    await makeDefault(ID, host);
    refList?.current?.scrollTo({ x: 0 });
  };
  const edit = () => navigate(NavigationEnumTypes.ENTER_NEW_BANK, { bank, onRefreshBanks: getBanks });
  const canBeDefault = !isInterbank && isCanSetDefault && !IsDefault && !isVerifying(bank);
  // Editing is only for interbank banks and making default only for the others, so there are one
  // or two entries. Removal has to stay last, since the sheet gets `entries.length` as the
  // destructive index: 2 beside another entry, 1 when it is alone.
  const entries = [
    ...(isInterbank ? [{ title: 'bank_info.btn_edit', onPress: edit }] : []),
    ...(canBeDefault ? [{ title: 'bank_info.btn_make_default', onPress: setDefault }] : []),
    { title: 'bank_info.btn_remove', onPress: () => (isInterbank ? removeWireBank : removeLinkedBank)(ID, host) },
  ];

  // Must stay below the hooks, which have to run in the same order on every render. After a failed
  // load the card is still shown, as `loading` is then off.
  if (link.loading && !link.data) {
    return (
      <View style={[styles.card, styles.loading]}>
        <ActivityIndicator color={Colors.white} />
      </View>
    );
  }
  // On the profile every card has the blue look, so the radio's `aria-checked` compares `active`
  // by itself.
  const isActive = isProfile || active === ID;
  const color = isActive && styles.onBlue;
  const name = `${InstitutionName ?? ''}, ${AccountMask ?? ''}`;
  // The press area lies under the texts as a sibling and not around them. The content lets touches
  // through with "box-none" and the texts with "none", so a press on them chooses the bank while
  // `BankStatus` keeps its own presses. The gear comes last and therefore lies on top.
  return (
    <ImageBackground
      source={isActive ? Images.bgLinkBank : Images.bgAddLinkBank}
      style={[styles.card, !isActive && styles.framed]}
      imageStyle={styles.picture}
    >
      {onChooseBank && (
        <Pressable
          role="radio"
          aria-checked={active === ID}
          aria-label={name}
          onPress={() => onChooseBank(bank)}
          style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
        />
      )}
      <View pointerEvents="box-none" style={styles.content}>
        <View pointerEvents="none">
          <Text
            originalValue={InstitutionName}
            numberOfLines={1}
            style={[styles.name, color, isProfile && styles.besideGear]}
          />
          <Text originalValue={`**** **** **** ${AccountMask ?? ''}`} style={[styles.number, color]} />
          <Text originalValue={AccountName || owner} numberOfLines={1} style={[styles.owner, color]} />
        </View>
        {!isInterbank && (
          <BankStatus
            bank={bank}
            isActive={isActive}
            onVerify={verification.isReady && !verification.isBusy ? verification.open : undefined}
          />
        )}
      </View>
      {isProfile && (
        <>
          <Pressable
            role="button"
            aria-label={`${t('bank_info.settings')}: ${name}`}
            onPress={() => sheet.current?.show()}
            style={({ pressed }) => [styles.gear, pressed && styles.dimmed]}
          >
            <Images.icSetting width={20} height={20} fill={Colors.white} />
          </Pressable>
          <ActionSheet
            ref={sheet}
            title="bank_info.settings"
            buttons={entries}
            destructiveButtonIndex={entries.length}
          />
        </>
      )}
    </ImageBackground>
  );
}

/**
 * `besideGear` keeps a long name clear of the gear: 18 of padding and 32 of margin make 50, and
 * the gear reaches 48 in from the right edge.
 */
const styles = StyleSheet.create({
  card: { width: 264, height: heightBankCard, borderRadius: 16, overflow: 'hidden' },
  picture: { borderRadius: 16 },
  framed: { borderWidth: 1, borderColor: '#D5E2F8' },
  loading: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.malibu },
  choice: { ...StyleSheet.absoluteFill, borderRadius: 16 },
  pressed: { backgroundColor: '#00000014' },
  dimmed: { opacity: 0.6 },
  content: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 18, paddingTop: 16, paddingBottom: 14 },
  name: { fontFamily: fontFamily.primary.semiBold, fontSize: 16, lineHeight: 22 },
  besideGear: { marginRight: 32 },
  number: { marginTop: 8, fontFamily: fontFamily.primary.medium, fontSize: 15, lineHeight: 21, letterSpacing: 1 },
  owner: { marginTop: 4, fontSize: 13, lineHeight: 18 },
  onBlue: { color: Colors.white },
  gear: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
