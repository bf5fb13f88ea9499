/*
 * Lets the reader swap one coin for another. `useSwapPair` gives the coins and the chosen pair,
 * `useSwapPriceFeed` the price for that pair, and the typed amount lives in the form store.
 * Submitting the form checks the amount, renews the price and opens the confirmation sheet; from
 * there `exchange` sends the order and `tell` acts on its outcome. The fee comes from the system
 * settings, and until it is known the price is withheld from the cards and the sheet.
 */
import type BigNumber from 'bignumber.js';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuthServices, type CaptchaHandle, CoinSwapServices, type OrderOutcome, useOrder } from '../../api';
import { Images } from '../../assets/images';
import {
  BottomSheetModal,
  FilledButton,
  GoogleCaptcha,
  HeaderLink,
  ListEmpty,
  LoadFailed,
  Required2FADialog,
  VerticalHeader,
  Wrapper,
} from '../../components';
import type { ScreenProps } from '../../components/pages/screen';
import type { BottomSheetModalHandle } from '../../components/sheets/bottomSheetModal';
import { tellLostAnswer } from '../../features';
import {
  Field,
  Form,
  type FormName,
  resetForm,
  setAlert,
  submitForm,
  tellDone,
  tellPlainly,
  useAccount,
  useFormValue,
} from '../../store';
import { NavigationEnumTypes as Route } from '../../tables';
import { getHeightBottomSpace, MainHorizontal } from '../../theme';
import { Utils } from '../../utils';
import { validateAmount } from './amount';
import { CryptoSwapConfirm } from './CryptoSwapConfirm';
import type { SwapCoin } from './coins';
import { calcExchangeCollateral, orderBody, pairOf } from './quote';
import { PayCard, ReceiveCard, TurnButton } from './SwapCards';
import { useSwapPair } from './useSwapPair';
import { useSwapPriceFeed } from './useSwapPriceFeed';

/**
 * The store keeps the form under this name; reading the amount, submitting and resetting all go by
 * it.
 */
const form: FormName<{ pay_width: string }> = 'formCryptoSwap';
/** Nobody swaps that much before an authenticator protects the account. */
const SECOND_FACTOR_MISSING = -1097;

/** One coin for another, at a price that is asked for every half minute. */
export function CryptoSwap({ navigation }: ScreenProps) {
  const { coins, receivable, pair, failed, reload, pick, turn } = useSwapPair();
  const config = useAccount('systemConfig');
  const { quote: price, loading, until, onRefreshCountDown } = useSwapPriceFeed(pairOf(pair), navigation);
  const isFeeKnown = config !== undefined;
  // Without the fee a price promises too much.
  const quote = isFeeKnown ? price : undefined;
  // Falls back to empty text, since the form is mounted only once there are coins, while this is
  // read from the first render.
  const amount = useFormValue(form, 'pay_width') ?? '';
  const sheet = useRef<BottomSheetModalHandle>(null);
  const captcha = useRef<CaptchaHandle>(null);
  const order = useOrder();
  useEffect(() => void AuthServices.getSystemConfig(), []);
  // Retries a fee that could not be loaded: each new `until` with the fee still missing asks
  // again, and once it is known the effect does nothing.
  useEffect(() => {
    if (until && !isFeeKnown) void AuthServices.getSystemConfig();
  }, [until, isFeeKnown]);

  const tell = (outcome: OrderOutcome<unknown>, coin: SwapCoin) => {
    // The platform may have changed its fee or its limits, which is told by a refusal alone.
    const settings = AuthServices.getSystemConfig();
    // A refusal is the one outcome that keeps the typed amount. `submitForm` validates it against
    // the reloaded balance, so 600 with only 300 left shows an error instead of the sheet, and
    // `isFocused` prevents a preview after the reader has gone elsewhere.
    if (outcome.result === 'refused') {
      // Without a second factor another try would be refused as well, so this case skips the new
      // preview and offers the way to set one up.
      if (Utils.getErrorResponseCode(outcome.error) === SECOND_FACTOR_MISSING) {
        const enable = () => navigation.navigate(Route.GOOGLE_AUTHENTICATION_ENABLE);
        const buttons = [{ text: 'required_2fa.enable_2fa', onPress: enable }];
        setAlert('required_2fa.title', <Required2FADialog />, buttons, true, 'fail');
        return;
      }
      // The preview again, with a new price and fee, if the balance still has the amount.
      void Promise.all([settings, reload()]).then(() => navigation.isFocused() && submitForm(form));
      // Only the first `%s` is filled in: `We are short of %s.` becomes `We are short of USDT.`
      // when USDT is received. Passing a function keeps a `$` in a symbol from being read as a
      // replacement pattern.
      const message = outcome.message.replace('%s', () => coin.Symbol);
      tellPlainly(message);
      return;
    }
    // Gone, or perhaps gone: the same amount must not stand ready for another tap.
    resetForm(form);
    if (outcome.result === 'done') {
      tellDone();
      return;
    }
    // What remains is an order whose answer was lost. It may have been carried out, so neither
    // success nor failure is claimed and the reader is pointed to the history.
    tellLostAnswer({
      des: 'crypto_swap.no_answer',
      see: 'crypto_swap.see_swaps',
      open: () => navigation.navigate(Route.CRYPTO_SWAP_HISTORY),
    });
  };

  const exchange = (received: BigNumber) => {
    // Held as they are at the tap, so that `tell` names the coin of this order even if the pair
    // changes before the answer.
    const { pay, receive } = pair;
    if (!pay || !receive) return;
    const body = orderBody({ pay, receive }, amount, received, config);
    sheet.current?.close();
    void order.send(CoinSwapServices.orderOf(body, captcha.current), (outcome) => tell(outcome, receive));
  };

  // Without both coins there is no price to wait for, so the cards show no loading then.
  const isWaiting = (loading || !isFeeKnown) && Boolean(pair.pay && pair.receive);
  return (
    <Wrapper theme="dark" bgImage={Images.bgDarkSmall} bgSmall initLoading={!coins && !failed} loading={order.busy}>
      <VerticalHeader
        title="crypto_swap.title"
        subtitle="crypto_swap.desc"
        right={<HeaderLink text="common.history" onPress={() => navigation.navigate(Route.CRYPTO_SWAP_HISTORY)} />}
      />
      {failed && <LoadFailed theme="dark" onRetry={reload} />}
      {coins?.length === 0 && <ListEmpty theme="dark" description="crypto_swap.no_coins" />}
      {coins && coins.length > 0 && (
        <Form
          name={form}
          initialValues={{ pay_width: '' }}
          touchOnChange
          onSubmit={() => {
            // Reached only when the amount is valid. The price is renewed first, so that the sheet
            // doesn't open on one that is about to run out.
            onRefreshCountDown();
            sheet.current?.open();
          }}
        >
          <View style={styles.content}>
            <Field
              form={form}
              name="pay_width"
              component={PayCard}
              validate={(typed) =>
                pair.pay && pair.receive
                  ? validateAmount(typed, pair.pay, quote?.payPrice, config)
                  : 'validator.required'
              }
              {...pair}
              coins={coins}
              quote={quote}
              config={config}
              loading={isWaiting}
              until={until}
              onRefreshCountDown={onRefreshCountDown}
              onPick={(coin) => pick('pay', coin)}
            />
            <TurnButton onPress={turn} />
            <ReceiveCard
              {...pair}
              coins={receivable ?? []}
              received={Utils.formatAmountCoin(calcExchangeCollateral(amount, quote, config), 8)}
              loading={isWaiting}
              config={config}
              onPick={(coin) => pick('receive', coin)}
            />
            <FilledButton
              title="crypto_swap.btn_preview"
              submits={form}
              disabled={order.busy}
              style={styles.preview}
              testID="btnPreview"
            />
          </View>
          <BottomSheetModal ref={sheet} label="crypto_swap.btn_preview" theme="dark" disableDropCancel>
            <CryptoSwapConfirm
              {...pair}
              amount={amount}
              quote={quote}
              config={config}
              until={until}
              busy={order.busy}
              onCancel={() => sheet.current?.close()}
              onExchange={exchange}
            />
          </BottomSheetModal>
        </Form>
      )}
      <GoogleCaptcha ref={captcha} />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: MainHorizontal, paddingTop: 8, paddingBottom: getHeightBottomSpace() + 20 },
  preview: { marginTop: 24 },
});
