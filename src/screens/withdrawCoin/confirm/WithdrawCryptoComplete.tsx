import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SavedAddressServices, useLoad } from '../../../api';
import { CompletedRows, ConfirmationHeader, FilledButton, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { SaveWalletAddress } from '../../../features';
import { AccountActivityTypes, NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, GlobalStyle, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import type { WithdrawCryptoCompleteParams } from './order';

/** It waits for the link in an e-mail: so said of a coin, and of a stablecoin. */
const waiting: unknown[] = [5, 15];

/** What happens next with coins that have been sent off. */
export function WithdrawCryptoComplete({ navigation, route }: ScreenProps<WithdrawCryptoCompleteParams>) {
  const { amount, fee, address, network, symbol, status, id, memo, isCollateral, activeTabKey } = route.params;
  const sheet = useRef<BottomSheetModalHandle>(null);
  const saved = useLoad('saved', () => {
    const crypto = `${isCollateral ? 'collateral' : 'syscoin'}-${id}`;
    return SavedAddressServices.getSavedAddresses({ crypto, address, memo });
  });
  const canSave = saved.failed || saved.data?.length === 0;

  const openHistory = () =>
    navigation.replace(Route.ACCOUNT_ACTIVITY, {
      activeTab: AccountActivityTypes.WITHDRAWALS,
      type: activeTabKey ?? 'crypto',
    });
  return (
    <Wrapper theme="dark">
      <ConfirmationHeader title="withdraw_crypto.complete_title" />
      <View style={styles.texts}>
        {Utils.checkStableCoin(symbol) && (
          <>
            <Text value="withdraw_crypto.service_time" style={[styles.text, styles.strong]} />
            <Text value="withdraw_crypto.confirm_success" style={styles.text} />
          </>
        )}
        {waiting.includes(status) && <Text value="withdraw_crypto.check_email" style={[styles.text, styles.email]} />}
      </View>
      <CompletedRows
        rows={[
          { label: 'withdraw_crypto.amount', value: Utils.formatCoins(amount, symbol, 8) },
          { label: 'withdraw_crypto.fee', value: Utils.formatCoins(fee, symbol, 8) },
          { label: 'withdraw_crypto.address', value: address },
          { label: 'withdraw_crypto.network', value: network },
          { label: 'withdraw_crypto.memo', value: memo },
        ]}
      />
      {canSave && (
        <Pressable
          role="checkbox"
          aria-checked={false}
          onPress={() => sheet.current?.open()}
          style={({ pressed }) => [styles.save, pressed && styles.pressed]}
        >
          <View style={styles.box} />
          <Text value="withdraw_crypto.store_address" style={[styles.text, styles.saveText]} />
        </Pressable>
      )}
      <View style={[GlobalStyle.common.footerButtonGroup, styles.buttons]}>
        <FilledButton title="common.history" btnType="secondary" style={styles.button} onPress={openHistory} />
        <FilledButton
          title="common.button.go_to_home"
          style={styles.button}
          onPress={() => navigation.navigate(Route.HOME)}
        />
      </View>
      <SaveWalletAddress modalRef={sheet} data={route.params} />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  texts: { rowGap: 12, paddingHorizontal: MainHorizontal, paddingBottom: 20 },
  text: { lineHeight: 21, textAlign: 'center', color: Colors.white70 },
  strong: { fontFamily: fontFamily.primary.semiBold, color: Colors.white },
  email: { color: Colors.buttercup },
  save: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    columnGap: 12,
    marginTop: 12,
    marginHorizontal: MainHorizontal,
  },
  pressed: { opacity: 0.6 },
  box: { width: 20, height: 20, borderRadius: 4, borderWidth: 1.5, borderColor: Colors.cadetBlue },
  saveText: { flex: 1, textAlign: 'left' },
  buttons: { flexGrow: 1, alignItems: 'flex-end', columnGap: 10, paddingHorizontal: MainHorizontal },
  button: { flex: 1, width: 'auto' },
});
