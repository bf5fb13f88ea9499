import { type CaptchaHandle, type CreateOrderRequest, ShortSellingServices, useFunds, useOrder } from '../../../api';
import type { ScreenProps } from '../../../components/pages/screen';
import { tellLostShort, tellShortRefusal, usePriceDefaults } from '../../../features';
import { t } from '../../../i18n';
import { resetForm, setToast, useFormValue } from '../../../store';
import { Utils } from '../../../utils';
import { type Asked, OpeningPage } from '../parts/OpeningPage';
import { ShortHeader } from '../parts/ShortHeader';
import { usePairChoice } from '../parts/usePairChoice';
import { OpenForm } from './OpenForm';
import { coinsFor, formOf, nothing, positionOf, requestOf, type SimpleValues } from './rules';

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

  const order = useOrder();

  const ask = (values: SimpleValues) => {
    if (!pair || !prices) return undefined;
    const { stopPrice, profitPrice, collateralRequired } = values;
    const borrowAmount = coinsFor(pair, prices, collateralRequired);
    const shown = { pair, borrowAmount, collateral: collateralRequired, stopPrice, profitPrice };
    return { shown, prices, request: requestOf(values, pair, prices, isTrial) };
  };
  const send = ({ shown, request }: Asked<CreateOrderRequest>, captcha: CaptchaHandle | null) => {
    const crypto = shown.pair.BorrowCollateral.Symbol;
    void order.send(ShortSellingServices.createOrder(request, captcha), (outcome) => {
      if (outcome.result === 'refused') return tellShortRefusal(outcome, { crypto, onReloadPrice: known.reload });
      if (outcome.result === 'unknown') {
        // It may stand open: the same isn't offered again.
        resetForm(form);
        return tellLostShort({ isTrial: request.Trial, activeTabKey: 'BORROWED', isBasic: true });
      }
      setToast({ message: t('short_selling.borrow_success', { crypto }), status: 'SUCCESS' });
      if (route.params?.goBack && navigation.isFocused()) navigation.goBack();
      return undefined;
    });
  };

  const isReady = Boolean(pair && prices && funds.data && funds.data > 0);
  return (
    <OpeningPage
      form={form}
      nothing={nothing}
      choice={choice}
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
      isReady={isReady}
      loading={!isFresh || funds.loading}
      busy={order.busy}
      ask={ask}
      send={send}
    >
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
    </OpeningPage>
  );
}
