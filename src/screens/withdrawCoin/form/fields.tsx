/*
 * Provides the two pickers of the withdrawal form, one for the network and one for the stablecoin
 * that dollars leave as. The network picker pairs every network with its fee in words, shows both
 * in a row, and hands back the bare network. Both report a choice to a callback of the form, which
 * changes the dependent fields along with it.
 */
import { View } from 'react-native';
import type { StablecoinCurrency, WithdrawCurrency, WithdrawNetwork } from '../../../api';
import { Picker, Text } from '../../../components';
import type { FormFieldProps } from '../../../components/fields/mTextField';
import { t } from '../../../i18n';
import { Utils } from '../../../utils';
import { decimalsOf, isStablecoin } from '../currency';
import { WithdrawCryptoStyle } from '../parts/WithdrawCryptoStyle';

interface NetworkOption {
  network: WithdrawNetwork;
  /** What it costs, in words. */
  fee: string;
}

/**
 * The fee is shown twice, in the coin and in dollars: 0.001 coins at a rate of 2000 come to 2
 * dollars. A stablecoin's fee is in dollars already and is not multiplied.
 */
function feeOf({ WithdrawFee }: WithdrawNetwork, currency: WithdrawCurrency): string {
  const fee = Utils.collateralAmount(WithdrawFee);
  const isDollars = isStablecoin(currency);
  const amount = Utils.formatCoins(fee, isDollars ? 'USD' : currency.Symbol, decimalsOf(currency));
  const dollars = Utils.formatCoins(isDollars ? fee : fee * (currency.ExchangeRate || 1), 'USD');
  return t('withdraw_crypto.network_fee', { fee: `${amount} ~ ${dollars}` });
}

/**
 * Name and fee are finished texts, so they go in as `originalValue` and not as keys to translate.
 */
const NetworkSelectItem = ({ item }: { item: NetworkOption }) => (
  <View style={WithdrawCryptoStyle.networkRow}>
    <Text originalValue={item.network.Name} style={WithdrawCryptoStyle.networkName} />
    <Text originalValue={item.fee} style={WithdrawCryptoStyle.networkFee} />
  </View>
);

/**
 * A choice goes to `onChoose` rather than to the field's own input, because the memo has to be
 * emptied in the same step.
 */
interface NetworkFieldProps extends FormFieldProps<WithdrawNetwork> {
  currency: WithdrawCurrency;
  networks: readonly WithdrawNetwork[];
  onChoose: (network: WithdrawNetwork) => void;
}

/** Over which network it leaves: the component of a form's field. */
export function NetworkField({ input, meta, currency, networks, onChoose }: NetworkFieldProps) {
  // The options are made anew on each render, so the selected one is found by its network code and
  // not by identity.
  const options = networks.map((network): NetworkOption => ({ network, fee: feeOf(network, currency) }));
  const networkOf = (option: unknown) => (option as NetworkOption | undefined)?.network;
  return (
    <Picker
      label="withdraw_crypto.network"
      title="withdraw_crypto.network"
      placeholder="withdraw_crypto.network_desc"
      isSearch={false}
      meta={meta}
      options={options}
      value={options.find(({ network }) => network.Network === (input?.value || undefined)?.Network)}
      getLabelOption={(option) => networkOf(option)?.Name}
      getValueOption={(option) => networkOf(option)?.Network}
      selectItemComponent={NetworkSelectItem}
      onChange={(option) => {
        const network = networkOf(option);
        // An option without a network changes nothing: the earlier choice stays.
        if (network) onChoose(network);
      }}
    />
  );
}

/**
 * `coin` may be a copy with a newer balance, so it need not be the same object as its entry in
 * `coins`.
 */
interface StablecoinFieldProps {
  coins: readonly StablecoinCurrency[];
  coin: WithdrawCurrency;
  onChoose: (coin: StablecoinCurrency) => void;
}

/** As which stablecoin dollars leave. */
export const StablecoinField = ({ coins, coin, onChoose }: StablecoinFieldProps) => (
  <Picker
    label="withdraw_crypto.receive_stablecoin"
    title="withdraw_crypto.receive_stablecoin"
    isSearch={false}
    options={coins}
    value={coin}
    getLabelOption={(option) => (option as StablecoinCurrency).Name}
    getValueOption={(option) => (option as StablecoinCurrency).Symbol}
    onChange={(option) => onChoose(option as StablecoinCurrency)}
  />
);
