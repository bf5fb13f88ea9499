/*
 * Sends new closing prices and tells the customer how it ended, for both settings screens. Each
 * screen supplies the call as order; submit turns the form's text into numbers, passes them on
 * with the captcha, and treats refused, unknown and successful outcomes differently. Success alone
 * leads back to the previous screen.
 */
import { useRef } from 'react';
import { type CaptchaHandle, type Order, type PairPrices, useOrder } from '../../../api';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { type ClosingPrices, tellShortRefusal } from '../../../features';
import { t } from '../../../i18n';
import { setAlert, tellDone } from '../../../store';
import { Utils } from '../../../utils';

/**
 * The form's values before any defaults arrive; both are text, as typed.
 */
export const nothing: ClosingPrices = { profitPrice: '', stopPrice: '' };

interface Subject {
  /** The coin that is shorted. */
  crypto: string;
  order: (prices: PairPrices, captcha: CaptchaHandle | null) => Order;
  onReloadPrice: () => unknown;
  navigation: Pick<ScreenNavigation, 'goBack' | 'isFocused'>;
}

/** Sets when a position closes by itself. */
export function useNewPrices({ crypto, order, onReloadPrice, navigation }: Subject) {
  const captcha = useRef<CaptchaHandle>(null);
  const { busy, send } = useOrder();
  const submit = ({ stopPrice, profitPrice }: ClosingPrices) => {
    // An empty field or text that is no number becomes 0: '60000' and '' are sent as 60000 and 0.
    const prices = { StopPrice: Number(stopPrice) || 0, ProfitPrice: Number(profitPrice) || 0 };
    void send(order(prices, captcha.current), (outcome) => {
      if (outcome.result === 'refused') return tellShortRefusal(outcome, { crypto, onReloadPrice });
      // Without an answer the prices may or may not be set, so neither success nor failure is
      // claimed and the screen stays.
      if (outcome.result === 'unknown') {
        const buttons = [{ text: 'common.button.close' }];
        return setAlert('common.no_answer_title', 'short_selling_setting.no_answer', buttons, false, 'info');
      }
      const message = t('short_selling_setting.set_tp_tl_success', {
        stop_loss: Utils.formatMoneyByLocale(prices.StopPrice),
        take_profit: Utils.formatMoneyByLocale(prices.ProfitPrice),
      });
      tellDone(message);
      // The customer may have left while the answer was under way; going back then would close a
      // different screen.
      if (navigation.isFocused()) navigation.goBack();
      return undefined;
    });
  };
  return { busy, captcha, submit };
}
