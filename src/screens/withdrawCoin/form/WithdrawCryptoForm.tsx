/*
 * Collects the address, network, memo and amount of a withdrawal and hands them on to the
 * confirmation screen. The values live in the form store, while the coin, its balance and its
 * networks come from `useCurrency` and may change while the form is open. A valid submit goes to
 * `askQuiz`, which keeps the checked values and opens the quiz; right answers lead to `goOn`,
 * which writes those values back and navigates. One busy flag covers both halves and is off while
 * the quiz waits for answers.
 */
import BigNumber from 'bignumber.js';
import { useRef } from 'react';
import { View } from 'react-native';
import {
  isSettled,
  type StablecoinCurrency,
  useBusy,
  useSavedAddresses,
  type WithdrawCryptoParams,
  type WithdrawNetwork,
} from '../../../api';
import { Images } from '../../../assets/images';
import {
  BalanceTitle,
  Body,
  FilledButton,
  Footer,
  HeaderLink,
  LoadFailed,
  MaxButtonField,
  NumberField,
  OutlinedTextField,
  Text,
  VerticalHeader,
  Wrapper,
} from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { AddressField, CreditBalance, checkOutgoing, NotifyKYC } from '../../../features';
import { t } from '../../../i18n';
import { changeField, changeFields, Field, Form, readForm, setToast, useFormValues } from '../../../store';
import { NavigationEnumTypes as Route, USER_ACTIONS } from '../../../tables';
import { Colors, useNarrow } from '../../../theme';
import { type ErrorRecord, Utils, Validators } from '../../../utils';
import {
  decimalsOf,
  WITHDRAW_CRYPTO_FORM as form,
  isStablecoin,
  needsMemo,
  type WithdrawCoinValues,
  withSymbol,
} from '../currency';
import { WithdrawCryptoStyle as styles } from '../parts/WithdrawCryptoStyle';
import { NetworkField, StablecoinField } from './fields';
import { quizNetwork } from './quiz';
import { amountValues, cheaperNetworks, checkAddress, checkAmount, checkMemo } from './rules';
import { StablecoinArrival } from './StablecoinArrival';
import { useCurrency } from './useCurrency';
import { WithdrawCryptoQuiz, type WithdrawQuizHandle } from './WithdrawCryptoQuiz';

/** Where coins go, over which network, and how many. */
export function WithdrawCryptoForm({ navigation, route }: ScreenProps<WithdrawCryptoParams>) {
  const { stableCoins } = route.params;
  const { currency, choose, networks, ...ways } = useCurrency(route.params);
  const addresses = useSavedAddresses();
  const isNarrow = useNarrow();
  const quiz = useRef<WithdrawQuizHandle>(null);
  /** What passed the rules: the keyboard still reaches the form after that. */
  const checked = useRef<WithdrawCoinValues>(undefined);
  const { busy, begin, setBusy } = useBusy();
  const { amount = '', network: picked } = useFormValues(form);
  // The form keeps the network as it was when picked. Looking it up by code gives the fee and
  // limits of the list loaded last, or undefined if the network is no longer in it.
  const latest = (one?: WithdrawNetwork) => networks.find(({ Network }) => Network === one?.Network);
  const chosen = latest(picked);

  const { Symbol: symbol, BinanceEnabled: hasChoice = false } = currency;
  /** Whose fee and rules count. */
  const network = hasChoice ? chosen : networks[0];
  const hasMemo = needsMemo(currency, network);
  // An empty list counts only after loading has ended. Until then it just means that nothing has
  // come yet.
  const hasNoWay = ways.isSettled && networks.length === 0;
  // With a choice, nothing is suspended until a network is picked. A coin with a single way out is
  // suspended only by an explicit false, so a network still loading raises no warning.
  const isSuspended = hasChoice ? chosen && !chosen.WithdrawEnable : network?.WithdrawEnable === false;
  const cheaper = cheaperNetworks(networks, chosen);
  const limits = amountValues(currency, network);
  // Before a network is chosen, the addresses saved for this coin are offered for all networks;
  // afterwards only those of the chosen one.
  const saved = (addresses.data ?? []).filter(
    (one) => one.Symbol === symbol && (!chosen || one.Network === chosen.Network),
  );

  // The address stays and is checked against the new network's pattern, but a memo typed for the
  // old network is dropped.
  const chooseNetwork = (next: WithdrawNetwork) => changeFields(form, { network: next, bep2Memo: '' });
  const chooseStablecoin = (coin: StablecoinCurrency) => {
    choose(coin);
    // A network belongs to its coin.
    changeFields(form, { network: undefined, bep2Memo: '' });
  };
  // The code is that of the network an address was saved for. It is ignored for a coin without a
  // choice, and a code that is not in the list leaves the chosen network alone.
  const chooseAddress = (address: string, memo = '', code?: string) => {
    const next = hasChoice && code ? networks.find(({ Network }) => Network === code) : undefined;
    // This has to come before the address is written: `chooseNetwork` empties the memo and would
    // wipe the one that came with the address. Picking the same network again is skipped, which
    // spares a memo already typed.
    if (next && next.Network !== chosen?.Network) chooseNetwork(next);
    // The memo belongs to the wallet: that of another one would send the coins to a stranger.
    const isOther = address !== readForm(form).values.address;
    // Choosing the address that is already there, without a memo, keeps the typed memo. Another
    // address without one sets it to empty, and a memo that came along is written in either case.
    changeFields(form, { address, ...((isOther || memo) && { bep2Memo: memo }) });
  };
  // The button fills in the whole balance, as the fee is part of the amount. With nothing to
  // withdraw, the typed amount stays.
  const fillMax = () => {
    const most = Utils.collateralAmount(currency.Balance ?? 0);
    if (most > 0) changeField(form, 'amount', Utils.formatCurrency(most, decimalsOf(currency), false));
  };

  // Runs with values that have passed the fields' rules. A second submit while the first is under
  // way ends at `begin`.
  const askQuiz = async (given: WithdrawCoinValues) => {
    if (!begin()) return;
    checked.current = given;
    // The quiz rejects when its questions can't be loaded. It then stays closed, a message is
    // shown, and the next submit tries again.
    await quiz.current?.open().catch((failure: ErrorRecord) => {
      setToast({ message: Utils.getErrorRequestMessage(failure) });
    });
    // The loader ends here so that the quiz can be answered. Right answers switch it on again
    // through `setLoading`, and `goOn` ends it.
    setBusy(false);
  };
  const goOn = async () => {
    navigation.setParams({ logUserAction: USER_ACTIONS.WITHDRAW.withdrawCrypto });
    const given = checked.current;
    // Decimal arithmetic keeps the cents whole: 1.1 times 100 is 110 here, but 110.00000000000001
    // as a double.
    const cents = new BigNumber(given?.amount || 0).times(100).toNumber();
    // Only dollars leaving as a stablecoin go through the check of outgoing money; other coins may
    // go on at once.
    const mayGo =
      !isStablecoin(currency) || (await checkOutgoing({ Amount: cents }, { title: 'transfer.error', isAlert: true }));
    // Looked up again, so that the confirmation gets the fee of the current list. If the network
    // is gone there is nothing to confirm, and the form stays.
    const withdrawFee = hasChoice ? latest(given?.network) : networks[0];
    // The check above can take a while. If the customer has left the screen in the meantime,
    // nothing may open on top of where they are now.
    if (mayGo && navigation.isFocused() && given && withdrawFee) {
      // Whatever was typed since the submit is overwritten by the checked values. The parameters
      // below carry only the coin and the network, so address, amount and memo travel in the form
      // store.
      changeFields(form, given);
      navigation.navigate(Route.WITHDRAW_CRYPTO_CONFIRM, { currency, withdrawFee });
    }
    setBusy(false);
  };

  const openHistory = () => navigation.navigate(Route.ACCOUNT_ACTIVITY, { activeTab: 'WITHDRAWALS', type: 'crypto' });
  // The form waits until networks and saved addresses have settled, be it by failing. Without any
  // network, a retry takes the place of the picker and sending is disabled. The network's rule
  // looks up the latest entry, so a picked network that has since closed counts as not chosen.
  return (
    <Wrapper theme="dark" initLoading={!ways.isSettled || !isSettled(addresses)} loading={busy}>
      <VerticalHeader
        title={t('crypto_detail.withdraw_title', { crypto: symbol })}
        subtitle="withdraw_crypto.detail"
        right={<HeaderLink text="common.history" onPress={openHistory} />}
      />
      <Form name={form} onSubmit={askQuiz}>
        <Body>
          {stableCoins && <StablecoinField coins={stableCoins} coin={currency} onChoose={chooseStablecoin} />}
          <Field
            form={form}
            name="address"
            component={AddressField}
            validate={(address) => checkAddress(address, network)}
            label="withdraw_crypto.currency_address"
            placeholder={t('withdraw_crypto.address_placeholder')}
            options={saved}
            onSelect={chooseAddress}
          />
          {hasNoWay && <LoadFailed message="common.error" onRetry={ways.reload} />}
          {hasChoice && !hasNoWay && (
            <Field
              form={form}
              name="network"
              component={NetworkField}
              validate={(one) => Validators.required(latest(one || undefined))}
              currency={currency}
              networks={networks}
              onChoose={chooseNetwork}
            />
          )}
          {cheaper !== '' && (
            <Text
              value="withdraw_crypto.trc20_desc"
              i18nParams={{ crypto: symbol, networks: cheaper }}
              style={styles.hint}
            />
          )}
          {isSuspended && (
            <View role="alert" style={styles.warning}>
              <Images.icExclamation width={20} height={20} fill={Colors.white} />
              <Text value="withdraw_crypto.network_suspended" style={styles.warningText} />
            </View>
          )}
          {hasMemo && (
            <Field
              form={form}
              name="bep2Memo"
              component={OutlinedTextField}
              validate={(memo) => checkMemo(memo, network)}
              label="crypto_detail.memo"
              inputMode="numeric"
            />
          )}
          <Field
            form={form}
            name="amount"
            component={NumberField}
            validate={(typed) => checkAmount(typed, currency, network)}
            decimal={decimalsOf(currency)}
            label="withdraw_crypto.amount"
            placeholder={t('withdraw_crypto.minimum', limits)}
            errorValues={limits}
            renderRightAccessory={() => <MaxButtonField onFillMax={fillMax} />}
          />
          {isStablecoin(currency) ? (
            <CreditBalance balance={Utils.collateralAmount(currency.Balance)} PlaidID={0} />
          ) : (
            <BalanceTitle label="common.available_balance" value={withSymbol(currency.Balance, currency)} />
          )}
          {chosen?.SpecialTips && <Text originalValue={chosen.SpecialTips} style={styles.note} />}
        </Body>
        <Footer>
          <NotifyKYC>
            <View style={styles.feeRow}>
              <View style={[styles.fee, isNarrow && styles.wide]}>
                <Text value="crypto_detail.fee" style={styles.feeLabel} />
                <Text
                  originalValue={withSymbol(network?.WithdrawFee, currency)}
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  style={styles.feeValue}
                />
              </View>
              <FilledButton
                title="common.button.send"
                icon={<Images.icArrowTopRight />}
                submits={form}
                disabled={hasNoWay || isSuspended}
                loading={busy}
                style={[styles.send, isNarrow && styles.wide]}
                testID="btnSendCoins"
              />
            </View>
          </NotifyKYC>
          {isStablecoin(currency) && <StablecoinArrival amount={amount} />}
        </Footer>
      </Form>
      <WithdrawCryptoQuiz
        quizModalRef={quiz}
        network={quizNetwork(currency, network)}
        onSubmit={() => void goOn()}
        setLoading={setBusy}
      />
    </Wrapper>
  );
}
