import { useRef, useState } from 'react';
import { type CaptchaHandle, type CreateOrderRequest, ShortSellingServices, useFunds, useOrder } from '../../../api';
import { mayShort } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import {
  type ConfirmedShort,
  ShortSellingConfirm,
  tellLostShort,
  tellShortRefusal,
  usePriceDefaults,
} from '../../../features';
import { t } from '../../../i18n';
import { resetForm, setToast, store, useFormValue } from '../../../store';
import { Utils } from '../../../utils';
import { PairFaces } from '../parts/PairFaces';
import { ShortHeader } from '../parts/ShortHeader';
import { ShortPage } from '../parts/ShortPage';
import { usePairChoice } from '../parts/usePairChoice';
import { OpenForm } from './OpenForm';
import { coinsFor, formOf, nothing, type Prices, positionOf, requestOf, type SimpleValues } from './rules';

/** What the sheet shows, and what goes out: the same, whatever the prices do meanwhile. */
interface Asked {
  shown: ConfirmedShort;
  prices: Prices;
  request: CreateOrderRequest;
}

type Params = { isTrial?: unknown; goBack?: boolean } | undefined;

/** Sells a coin short in one step: each order has its own collateral. */
export function ShortSellingBasic({ route, navigation }: ScreenProps<Params>) {
  const form = formOf(route.key);
  const choice = usePairChoice(route.params);
  const { isTrial, pair, prices: known, isFresh } = choice;
  const funds = useFunds(isTrial);
  const collateral = useFormValue(form, 'collateralRequired') ?? '';
  const { collateralPrice, borrowPrice } = known;
  const prices = collateralPrice && borrowPrice ? { collateral: collateralPrice, borrow: borrowPrice } : undefined;

  usePriceDefaults(form, choice.subject, {
    stopPrice:
      pair &&
      prices &&
      Utils.calculateMaxStopPrice(
        positionOf(pair, collateral),
        prices.collateral,
        prices.borrow,
        coinsFor(pair, prices, collateral),
      ),
  });

  const captcha = useRef<CaptchaHandle>(null);
  const sheet = useRef<BottomSheetModalHandle>(null);
  const [asked, setAsked] = useState<Asked>();
  const order = useOrder();

  const confirm = (values: SimpleValues) => {
    if (!pair || !prices || !mayShort()) return;
    const { stopPrice, profitPrice, collateralRequired } = values;
    const borrowAmount = coinsFor(pair, prices, collateralRequired);
    const request = requestOf(values, pair, prices, isTrial);
    const shown = { pair, borrowAmount, collateral: collateralRequired, stopPrice, profitPrice };
    setAsked({ shown, prices, request });
    sheet.current?.open();
  };
  const send = () => {
    if (!asked) return;
    const { shown, request } = asked;
    const crypto = shown.pair.BorrowCollateral.Symbol;
    void order.send(ShortSellingServices.createOrder(request, captcha.current), (outcome) => {
      if (outcome.result === 'refused') return tellShortRefusal(outcome, { crypto, onReloadPrice: known.reload });
      if (outcome.result === 'unknown') {
        // It may stand open: the same isn't offered again.
        resetForm(form);
        return tellLostShort({ isTrial: request.Trial, activeTabKey: 'BORROWED', isBasic: true });
      }
      store.dispatch(setToast({ message: t('short_selling.borrow_success', { crypto }), status: 'SUCCESS' }));
      if (route.params?.goBack && navigation.isFocused()) navigation.goBack();
      return undefined;
    });
  };

  const isReady = Boolean(pair && prices && funds.data && funds.data > 0);
  return (
    <ShortPage
      form={form}
      nothing={nothing}
      header={
        <ShortHeader
          title="short_selling.basic"
          subtitle="short_selling.basic_desc"
          isTrial={isTrial}
          onMode={choice.setTrial}
          disabled={order.busy}
          history="BORROWED"
          isBasic
        />
      }
      button="short_selling.confirm"
      isOpening
      isReady={isReady}
      loading={!isFresh || funds.loading}
      busy={order.busy}
      onSubmit={confirm}
      captcha={captcha}
      sheet={
        <ShortSellingConfirm
          ref={sheet}
          values={asked?.shown}
          price1={asked?.prices.collateral}
          price2={asked?.prices.borrow}
          onSubmit={send}
        />
      }
      testID="btnShort"
    >
      <PairFaces choice={choice}>
        {pair && prices && (
          <OpenForm
            form={form}
            pairs={choice.offered}
            pair={pair}
            prices={prices}
            isTrial={isTrial}
            funds={funds}
            onPick={({ ID }) => choice.choose(ID)}
          />
        )}
      </PairFaces>
    </ShortPage>
  );
}
