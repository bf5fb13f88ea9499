/*
 * Shows the closing prices of one simple order and sends changed ones. The order comes with the
 * route, while useOpenOrder adds the position and the current prices as known. Until known is
 * there, the page is not ready and offers a retry in place of the form. After that the values go
 * from the form through useNewPrices to the order's own call.
 */
import { View } from 'react-native';
import { ShortSellingServices } from '../../../api';
import { HorizontalHeader, Text } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import {
  type ClosingPrices,
  DemoBadge,
  SetTPAndTLForm,
  ShortFormStyles as styles,
  usePriceDefaults,
} from '../../../features';
import type { FormName } from '../../../store';
import { Utils } from '../../../utils';
import { ShortPage } from '../parts/ShortPage';
import { stopPriceOf } from '../parts/stopPriceOf';
import { type OrderParams, useOpenOrder } from '../parts/useOpenOrder';
import { Waiting } from '../parts/Waiting';
import { nothing, useNewPrices } from './useNewPrices';

/** When a simple order closes by itself. */
export function ShortSellingSettingBasic({ route, navigation }: ScreenProps<OrderParams>) {
  // Bound to the route key, so another visit to this screen starts with a form of its own.
  const form: FormName<ClosingPrices> = `SHORT_SELLING_SETTING_BASIC_FORM|${route.key}`;
  const { isTrial, order, known, loading, reload } = useOpenOrder(route.params);
  const { Collateral, BorrowCollateral, ProfitPrice: profitPrice } = order;
  // The hook runs before known exists, so stopPriceOf has to cope with undefined for the position
  // and both prices.
  usePriceDefaults(form, String(order.ID), {
    stopPrice: stopPriceOf(order, known?.position, known?.collateralPrice, known?.borrowPrice),
    profitPrice,
  });
  const { busy, captcha, submit } = useNewPrices({
    crypto: BorrowCollateral.Symbol,
    // The order's ID is all that identifies it in this call; isTrial serves the badge in the
    // header and is not sent along.
    order: (prices, handle) => ShortSellingServices.setOrderPrices(order.ID, prices, handle),
    onReloadPrice: reload,
    navigation,
  });
  // The same reload serves the retry button and a refusal over an old price. With a borrowPrice of
  // 50000 the title reads 1 BTC = 50,000 USDT.
  return (
    <ShortPage
      form={form}
      nothing={nothing}
      header={<HorizontalHeader title="short_selling_setting.title" right={isTrial && <DemoBadge />} />}
      isReady={Boolean(known)}
      loading={loading}
      busy={busy}
      onSubmit={submit}
      captcha={captcha}
    >
      {known ? (
        <View style={styles.group}>
          <Text
            originalValue={`1 ${BorrowCollateral.Symbol} = ${Utils.formatMoneyByLocale(known.borrowPrice)} ${Collateral.Symbol}`}
            style={styles.settingTitle}
          />
          <SetTPAndTLForm
            form={form}
            pair={known.position}
            collateralPrice={known.collateralPrice}
            borrowCollateralPrice={known.borrowPrice}
          />
        </View>
      ) : (
        <Waiting loading={loading} onRetry={reload} />
      )}
    </ShortPage>
  );
}
