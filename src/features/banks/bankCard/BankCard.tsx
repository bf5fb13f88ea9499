/*
 * Draws one bank and gathers what can be done with it: choosing, verifying, editing, making it the
 * default and removing it. A linked bank is first tended through the service, behind a spinner,
 * while an interbank one skips that call. The verification hook, the settings sheet and the
 * optional choice each supply a handler, and BankFace does the drawing. The changes themselves are
 * made by the functions in actions, with onLoading passed along for the default and the removals.
 */
import { useRef } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { BankServices, useLoad } from '../../../api';
import { Images } from '../../../assets/images';
import { ActionSheet, type ActionSheetHandle } from '../../../components/sheets/actionSheet';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';
import { isVerifying, needsCustomer, useBankLink } from '../bankLink';
import { changeBank, makeDefault, removeLinkedBank, removeWireBank } from './actions';
import { BankFace, nameOf } from './BankFace';
import { BankStatus } from './BankStatus';
import type { BankCardProps, CardBank } from './types';

export const heightBankCard = 150;

/** A bank as a card in a row, with everything that can be done with it. */
export function BankCard<Bank extends CardBank>(props: BankCardProps<Bank>) {
  const { bank, onChooseBank, onLoading, isProfile = false, refList, active } = props;
  const { isInterbank = false, isCanSetDefault = true } = props;
  const { ID, IsDefault } = bank;
  const sheet = useRef<ActionSheetHandle>(null);
  // The key holds both values the loader depends on, such as "link 7 false". Returning true leaves
  // data behind as a mark that the first load is done, so a later reload does not bring the
  // spinner back.
  const link = useLoad(`link ${ID} ${isInterbank}`, async () => {
    if (!isInterbank) await BankServices.tendLink(ID);
    return true;
  });
  // The hook is called for every card, as hooks must be, and isWanted keeps it idle for interbank
  // banks and for those that need no customer. A missing status is sent as an empty text.
  const verification = useBankLink({
    bankID: ID,
    isWanted: !isInterbank && needsCustomer(bank),
    onChosen: ({ verificationStatus = '' }) =>
      changeBank({
        order: BankServices.change({ ID, VerificationStatus: verificationStatus }),
        success: 'bank_info.verify_success',
        failure: 'bank_info.verify_fail',
      }),
  });

  // The row goes back to its start only after makeDefault has settled. Without a refList nothing
  // scrolls.
  const setDefault = async () => {
    await makeDefault(ID, onLoading);
    refList?.current?.scrollTo({ x: 0 });
  };
  const edit = () => navigate(Route.ENTER_NEW_BANK, { bank });
  // A bank that is being verified, or is the default already, is not offered this entry.
  const canBeDefault = !isInterbank && isCanSetDefault && !IsDefault && !isVerifying(bank);
  // An interbank bank gets edit and remove, and a linked one gets make default, if allowed, and
  // remove. A linked bank that is already the default is left with remove alone.
  const entries = [
    ...(isInterbank ? [{ title: 'bank_info.btn_edit', onPress: edit }] : []),
    ...(canBeDefault ? [{ title: 'bank_info.btn_make_default', onPress: setDefault }] : []),
    { title: 'bank_info.btn_remove', onPress: () => (isInterbank ? removeWireBank : removeLinkedBank)(ID, onLoading) },
  ];

  // This return has to stay below the hooks, since their number must not change between draws.
  if (link.loading && !link.data) {
    return (
      <View style={[styles.card, styles.loading]}>
        <ActivityIndicator color={Colors.white} />
      </View>
    );
  }
  // On the profile all cards are lit; elsewhere only the chosen one is.
  const isActive = isProfile || active === ID;
  const settings = isProfile && (
    <>
      <Pressable
        role="button"
        aria-label={`${t('bank_info.settings')}: ${nameOf(bank)}`}
        onPress={() => sheet.current?.show()}
        style={({ pressed }) => [styles.gear, pressed && styles.dimmed]}
      >
        <Images.icSetting width={20} height={20} fill={Colors.white} />
      </Pressable>
      <ActionSheet ref={sheet} title="bank_info.settings" buttons={entries} destructiveButtonIndex={entries.length} />
    </>
  );
  // A false settings value is turned into undefined, because BankFace makes room for a corner
  // whenever it is not undefined. Verifying is offered only while the hook is ready and not busy,
  // and a card without onChooseBank gets no radio button.
  return (
    <BankFace
      bank={bank}
      isLit={isActive}
      isChosen={active === ID}
      onPress={onChooseBank && (() => onChooseBank(bank))}
      status={
        !isInterbank && (
          <BankStatus
            bank={bank}
            isActive={isActive}
            onVerify={verification.isReady && !verification.isBusy ? verification.open : undefined}
          />
        )
      }
      corner={settings || undefined}
      style={styles.card}
    />
  );
}

const styles = StyleSheet.create({
  card: { width: 264, minHeight: heightBankCard },
  loading: { alignItems: 'center', justifyContent: 'center', borderRadius: 16, backgroundColor: Colors.malibu },
  dimmed: { opacity: 0.6 },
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
