import { INVALID_ARGUMENT, type OrderRefusal, OUT_OF_DATE_CODE, OUT_OF_PRICE_CODE } from '../../../api';
import { type TextKey, t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { setAlert, setToast } from '../../../store';
import { NavigationEnumTypes as Route, type ShortSellingHistoryTab } from '../../../tables';
import { Utils } from '../../../utils';
import { tellLostAnswer } from '../../orders/lostAnswer';

interface Reasons {
  /** The coin that is shorted. */
  crypto: string;
  /** Says that its price has moved. */
  outOfPrice?: TextKey;
  /** Asks for the prices anew. */
  onReloadPrice?: () => unknown;
  /** Asks for the position and its interest anew. */
  onReloadInterest?: () => unknown;
}

const askReload = (message: string, reload?: () => unknown) =>
  setAlert('', message, [{ text: 'short_selling.reload', onPress: () => void reload?.() }], false, 'info');

/** Says why an order of short selling was refused, and offers to bring up to date what it was worked out by. */
export function tellShortRefusal(refused: OrderRefusal, reasons: Reasons) {
  const { crypto, outOfPrice = 'short_selling.out_of_price', onReloadPrice, onReloadInterest } = reasons;
  const code = Number(Utils.getErrorResponseCode(refused.error));
  if (code === OUT_OF_PRICE_CODE) return askReload(t(outOfPrice, { crypto }), onReloadPrice);
  if (code === OUT_OF_DATE_CODE) return askReload(t('short_selling.out_of_date'), onReloadInterest);
  const message = code === INVALID_ARGUMENT ? t('short_selling.invalid_argument') : refused.message;
  return setToast({ message });
}

interface Place {
  isTrial: boolean;
  /** Where the order would be seen. */
  activeTabKey: ShortSellingHistoryTab;
  isBasic?: boolean;
}

/** The history of short selling. */
export const openShorts = ({ isBasic, ...params }: Place) =>
  navigate(isBasic ? Route.SHORT_SELLING_BASIC_HISTORY : Route.SHORT_SELLING_ADVANCE_HISTORY, params);

/** Nobody knows whether an order went through: its history tells. */
export const tellLostShort = (place: Place) =>
  tellLostAnswer({
    des: 'short_selling.no_answer',
    see: 'short_selling.see_history',
    open: () => openShorts(place),
  });
