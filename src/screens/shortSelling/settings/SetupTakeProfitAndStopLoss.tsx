/*
 * Lets the customer pick a pair and set the two prices at which its position closes. The chosen
 * pair and its current prices come from usePairChoice, fill the form with defaults, and decide
 * whether the form is shown at all. Submitting goes through useNewPrices, which sends the typed
 * values for the pair that is chosen at that moment.
 */
import { View } from 'react-native';
import { ShortSellingServices } from '../../../api';
import { HorizontalHeader } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import {
  type ClosingPrices,
  DemoBadge,
  SetTPAndTLForm,
  ShortFormStyles as styles,
  usePriceDefaults,
} from '../../../features';
import type { FormName } from '../../../store';
import { PairFaces } from '../parts/PairFaces';
import { PairPicker } from '../parts/PairPicker';
import { ShortPage } from '../parts/ShortPage';
import { stopPriceOf } from '../parts/stopPriceOf';
import { type PairParams, usePairChoice } from '../parts/usePairChoice';
import { nothing, useNewPrices } from './useNewPrices';

/** When the position in a pair closes by itself. */
export function SetupTakeProfitAndStopLoss({ route, navigation }: ScreenProps<PairParams | undefined>) {
  // The route key keeps the typed values of two open copies of this screen apart.
  const form: FormName<ClosingPrices> = `SHORT_SELLING_SETTING_ADVANCE_FORM|${route.key}`;
  const choice = usePairChoice(route.params);
  const { isTrial, offered, pair, choose, prices, subject, isFresh } = choice;
  const { collateralPrice, borrowPrice } = prices;
  // The pair is passed to stopPriceOf twice because it is both what carries the stop price and the
  // position itself; for a simple order these are two objects.
  usePriceDefaults(form, subject, {
    stopPrice: pair && stopPriceOf(pair, pair, collateralPrice, borrowPrice),
    profitPrice: pair?.ProfitPrice,
  });
  const { busy, captcha, submit } = useNewPrices({
    crypto: pair?.BorrowCollateral.Symbol ?? '',
    // The empty ID merely satisfies the type while no pair is there; isReady is false during that
    // time.
    order: (values, handle) => ShortSellingServices.setPrices(pair?.ID ?? '', isTrial, values, handle),
    onReloadPrice: prices.reload,
    navigation,
  });
  // A price of 0 counts as missing here, just like undefined, so the form gets a pair and two
  // usable prices or is not drawn.
  const known = pair && collateralPrice && borrowPrice ? { pair, collateralPrice, borrowPrice } : undefined;
  // The picker lists pairs whose stop price is above 0: '65000' stays, while 0 or undefined drops
  // out.
  return (
    <ShortPage
      form={form}
      nothing={nothing}
      header={<HorizontalHeader title="short_selling_setting.title" right={isTrial && <DemoBadge />} />}
      isReady={Boolean(known)}
      loading={!isFresh}
      busy={busy}
      onSubmit={submit}
      captcha={captcha}
    >
      <PairFaces choice={choice}>
        {known && (
          <View style={styles.group}>
            <PairPicker
              pairs={offered.filter(({ StopPrice }) => Number(StopPrice) > 0)}
              pair={known.pair}
              onChange={({ ID }) => choose(ID)}
            />
            <SetTPAndTLForm
              form={form}
              pair={known.pair}
              collateralPrice={known.collateralPrice}
              borrowCollateralPrice={known.borrowPrice}
            />
          </View>
        )}
      </PairFaces>
    </ShortPage>
  );
}
