/*
 * Puts together the choice of a network, the deposit address for it and, where needed, the amount
 * that has to come first. `useDepositAddress` holds the shared state; the parts show it and call
 * back. On mount a sole network is selected at once, while several open the sheet. A selection
 * then leads to the address or to `DepositAmount`, which calls `ask` once its order is through.
 * The address shows twice, as a QR code and as text to copy.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { NetworkRecord } from '../../../api';
import { ConfirmOrderItem1, WalletAddressInput } from '../../../components';
import { t } from '../../../i18n';
import { Colors } from '../../../theme';
import { DepositAmount } from './DepositAmount';
import { ItemNetWorkSelect } from './ItemNetWorkSelect';
import { networkOptions } from './networks';
import { QRCodeWrap } from './QRCodeWrap';
import { type KnownAddress, useDepositAddress } from './useDepositAddress';

interface SelectCollateralNetworkProps {
  /** The coin's networks, as the platform lists them. */
  networks?: NetworkRecord[] | null;
  /**
   * The symbol for the fee hint comes from the coin itself or else from its `Collateral`; an empty
   * one counts as missing too.
   */
  crypto?: { Symbol?: string; Collateral?: { Symbol?: string } | null } | null;
  theme?: 'light' | 'dark';
  /** Whether a network that wants the exact amount first is given it here. */
  isShowAmountInput?: boolean;
  /** Shown for its network without being asked for once more. */
  known?: KnownAddress;
}

/** Over which network a coin is sent, and the address for it: to scan and to copy. */
export function SelectCollateralNetwork(props: SelectCollateralNetworkProps) {
  const { networks, crypto, theme = 'dark', isShowAmountInput = true, known } = props;
  // Worked out once, so a later change of `networks` is not taken up. The objects thereby keep
  // their identity, on which the mark in the sheet and the hook's check for a repeated choice
  // rely.
  const [options] = useState(() => networkOptions(networks));
  // `turn` counts the selections. As the key of `DepositAmount` it starts that part afresh for
  // each choice, and passed to `ask` it lets an answer for an earlier choice be dropped.
  const { option, address, turn, loading, failed, isAmountFirst, select, ask, forget } = useDepositAddress(
    isShowAmountInput,
    known,
  );
  const field = useRef<{ open(): void }>(null);
  // An effect event reads the current `options` and `select` without being a dependency, so the
  // effect below can run on mount alone.
  const begin = useEffectEvent(() => {
    const [only] = options;
    // The handle is there by then: a child sets it in the layout phase, before this effect runs.
    // With an empty list nothing happens and the prompt stays.
    if (options.length > 1) field.current?.open();
    else if (only) select(only);
  });
  useEffect(() => begin(), []);

  const isDark = theme === 'dark';
  const row = {
    labelStyle: isDark && (styles.labelOnDark as StyleProp<TextStyle>),
    containerStyle: [styles.row, isDark && styles.rowOnDark],
  };
  const line = <View style={[styles.line, isDark && styles.lineOnDark]} />;
  return (
    <View>
      <QRCodeWrap
        network={address}
        loading={loading}
        error={failed ? 'change_network.not_supported' : undefined}
        theme={theme}
      />
      {line}
      <ConfirmOrderItem1
        {...row}
        label="change_network.network_title"
        value={
          <ItemNetWorkSelect
            ref={field}
            value={option}
            networks={options}
            onSelectNetwork={select}
            failed={failed}
            theme={theme}
            crypto={{ Symbol: crypto?.Symbol || crypto?.Collateral?.Symbol }}
          />
        }
      />
      {address && (
        <ConfirmOrderItem1
          {...row}
          label={t('change_network.address_title', { symbol: address.Symbol })}
          value={
            <WalletAddressInput
              address={address.Address}
              theme={theme}
              loading={loading}
              containerStyle={styles.address}
              valueStyle={styles.addressText}
            />
          }
        />
      )}
      {isAmountFirst && option && (
        <ConfirmOrderItem1
          {...row}
          label={t('change_network.network_amount', { symbol: option.Symbol })}
          value={
            <DepositAmount
              key={turn}
              activeNetwork={option}
              getNetworkAddress={() => ask(option, turn)}
              onEdit={forget}
              theme={theme}
            />
          }
        />
      )}
      {line}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: Colors.gallery },
  lineOnDark: { backgroundColor: Colors.modalBorderDark },
  row: { paddingHorizontal: 0, paddingBottom: 10, borderBottomWidth: 0 },
  /** There it lies on a card without an edge of its own. */
  rowOnDark: { paddingHorizontal: 20 },
  labelOnDark: { color: Colors.cadetBlue },
  address: { marginTop: 8 },
  /** Most addresses have room on one line then. */
  addressText: { fontSize: 13 },
});
