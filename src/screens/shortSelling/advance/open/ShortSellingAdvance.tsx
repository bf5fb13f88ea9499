import { useState } from 'react';
import { type BorrowRequest, type CaptchaHandle, ShortSellingServices, useOrder } from '../../../../api';
import type { ScreenProps } from '../../../../components/pages/screen';
import { openShorts, tellLostShort, tellShortRefusal, usePriceDefaults } from '../../../../features';
import { t } from '../../../../i18n';
import { changeFields, readForm, resetForm, tellDone, useFormValue } from '../../../../store';
import { SHORT_SELLING_HISTORY_TABS } from '../../../../tables';
import { Utils } from '../../../../utils';
import { type Asked, OpeningPage } from '../../parts/OpeningPage';
import { ShortHeader } from '../../parts/ShortHeader';
import { type PairParams, usePairChoice } from '../../parts/usePairChoice';
import { OpenForm } from './OpenForm';
import { formOf, nothing, requestOf, type ShortValues } from './rules';

/** Sells a coin short against the collateral that lies in its pair. */
export function ShortSellingAdvance({ route, navigation }: ScreenProps<PairParams | undefined>) {
  const choice = usePairChoice(route.params);
  const { isTrial, pair, prices } = choice;
  const form = formOf(route.key, isTrial);
  const [isMarketPrice, setMarketPrice] = useState(true);
  const borrowAmount = useFormValue(form, 'borrowAmount');
  const expectedPrice = useFormValue(form, 'expectedPrice');
  const { collateralPrice: collateral, borrowPrice: market } = prices;
  const borrow = (!isMarketPrice && Number(expectedPrice)) || market;
  const known = collateral && market && borrow ? { collateral, market, borrow } : undefined;

  usePriceDefaults(form, choice.subject, {
    stopPrice: pair && known && Utils.calculateMaxStopPrice(pair, known.collateral, known.borrow, borrowAmount || 0),
    profitPrice: pair?.ProfitPrice,
  });

  const order = useOrder();

  /** Nothing is wrong with a field that was emptied for somebody. */
  const forgetAmounts = () => {
    const { stopPrice, profitPrice } = readForm(form).values;
    resetForm(form);
    changeFields(form, { stopPrice, profitPrice });
  };
  const startAnew = () => {
    setMarketPrice(true);
    forgetAmounts();
  };
  const ask = (values: ShortValues) => {
    if (!pair || !known) return undefined;
    const given = { ...values, ...(isMarketPrice && { expectedPrice: '' }) };
    const shown = { ...given, pair, collateral: given.collateralRequired };
    return { shown, prices: known, request: requestOf(given, pair, known, isTrial) };
  };
  const send = ({ shown, request }: Asked<BorrowRequest>, captcha: CaptchaHandle | null) => {
    const crypto = shown.pair.BorrowCollateral.Symbol;
    const isPending = Number(shown.expectedPrice) > 0;
    const place = {
      isTrial: request.Trial,
      activeTabKey: isPending ? SHORT_SELLING_HISTORY_TABS.PENDING : SHORT_SELLING_HISTORY_TABS.BORROWING,
    };
    void order.send(ShortSellingServices.borrow(request, captcha), (outcome) => {
      if (outcome.result === 'refused') return tellShortRefusal(outcome, { crypto, onReloadPrice: prices.reload });
      // It stands open, or may: the same isn't offered again.
      startAnew();
      if (outcome.result === 'unknown') return tellLostShort(place);
      const message = isPending
        ? t('short_selling.open_short_success', {
            amount: Utils.formatMoneyByLocale(shown.borrowAmount, undefined, 8),
            crypto,
            expected_price: Utils.formatMoneyByLocale(shown.expectedPrice),
          })
        : t('short_selling.borrow_success', { crypto });
      tellDone(message);
      if (navigation.isFocused()) openShorts(place);
      return undefined;
    });
  };

  const isReady = Boolean(pair && known && Utils.calculateFreeCollateral(pair, known.collateral, known.borrow));
  return (
    <OpeningPage
      form={form}
      nothing={nothing}
      choice={choice}
      header={
        <ShortHeader
          title="short_selling.advance"
          subtitle="short_selling.advance_desc"
          isTrial={isTrial}
          onMode={(next) => {
            choice.setTrial(next);
            setMarketPrice(true);
          }}
          disabled={order.busy}
          history={SHORT_SELLING_HISTORY_TABS.BORROWING}
        />
      }
      isReady={isReady}
      loading={!choice.isFresh}
      busy={order.busy}
      ask={ask}
      send={send}
    >
      {pair && known && (
        <OpenForm
          form={form}
          choice={choice}
          pair={pair}
          prices={known}
          isMarketPrice={isMarketPrice}
          onMarketPrice={(isOn) => {
            forgetAmounts();
            setMarketPrice(isOn);
          }}
          onPick={({ ID }) => {
            choice.choose(ID);
            if (ID !== pair.ID) startAnew();
          }}
        />
      )}
    </OpeningPage>
  );
}
