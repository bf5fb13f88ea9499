import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { SavedAddressServices, useLoad } from '../../../api';
import { CheckBoxCustom } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { DoneRow, DoneText, OrderDone, SaveWalletAddress } from '../../../features';
import { AccountActivityTypes, NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';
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
    <>
      <OrderDone title="withdraw_crypto.complete_title" onHistory={openHistory}>
        {waiting.includes(status) && <DoneText isTask value="withdraw_crypto.check_email" />}
        {Utils.checkStableCoin(symbol) && (
          <>
            <DoneText value="withdraw_crypto.service_time" />
            <DoneText value="withdraw_crypto.confirm_success" />
          </>
        )}
        <DoneRow label="withdraw_crypto.amount" value={Utils.formatCoins(amount, symbol, 8)} />
        <DoneRow label="withdraw_crypto.fee" value={Utils.formatCoins(fee, symbol, 8)} />
        <DoneRow label="withdraw_crypto.address" value={address} />
        {network && <DoneRow label="withdraw_crypto.network" value={network} />}
        {memo && <DoneRow label="withdraw_crypto.memo" value={memo} />}
        {canSave && (
          <CheckBoxCustom
            value={false}
            onChange={() => sheet.current?.open()}
            label="withdraw_crypto.store_address"
            checkboxLabelStyle={styles.save}
            containerStyle={styles.saveRow}
          />
        )}
      </OrderDone>
      <SaveWalletAddress modalRef={sheet} data={route.params} />
    </>
  );
}

const styles = StyleSheet.create({ saveRow: { marginTop: 16 }, save: { color: Colors.white70 } });
