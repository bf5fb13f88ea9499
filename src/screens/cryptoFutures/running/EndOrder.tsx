/*
 * Closes a running position early and shows what came of it. A press on the footer opens the
 * confirm sheet, whose consent runs end, and the answer of that request comes back through tell.
 * From there showResult draws the result card, or hands the position to followClosing while no
 * selling price is known yet. The captcha handle and the retry count live in refs, so every
 * attempt of this mounted button shares them.
 */
import { useRef } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import {
  type CaptchaHandle,
  type CryptoFutureOrder,
  CryptoFuturesServices,
  type OrderOutcome,
  type Retries,
  readFuturesOrder,
  useOrder,
} from '../../../api';
import { Images } from '../../../assets/images';
import { BottomSheetModal, GoogleCaptcha, Text } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import { setAlert, setToast } from '../../../store';
import { LIMIT_RETRY_TIME, ORDER_STATUS_CLOSING } from '../../../tables';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { HistoryCardImage } from '../result/HistoryCardImage';
import { AlertCancel } from './AlertCancel';
import { followClosing, isRunning, tellClosing } from './follow';

/** What a closed position has brought. While the exchange is still closing it, nobody knows. */
function showResult(order: CryptoFutureOrder) {
  // A selling price of 0 counts as none, so such an order is followed too instead of being drawn
  // as a card.
  if (order.status === ORDER_STATUS_CLOSING || !order.sold_real_price) {
    // followClosing speaks only when the status changes from the one it was given. An order that
    // is already closing would pass in silence, so the notice is given here.
    tellClosing();
    void followClosing(order);
    return;
  }
  const card = <HistoryCardImage order={order} isShowShare />;
  setAlert('', card, [], true, 'success', true, { body: styles.alert, content: styles.result });
}

/** Closes a position before it has met one of its limits. */
export function EndOrder({ order }: { order: CryptoFutureOrder }) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const captcha = useRef<CaptchaHandle>(null);
  // The same object goes into each request until one is done, so a new press doesn't bring the
  // count back to its start by itself.
  const retries = useRef<Retries>({ left: LIMIT_RETRY_TIME });
  const { busy, send } = useOrder();

  const tell = async (outcome: OrderOutcome<{ result?: unknown } | null>) => {
    // Only a finished request gets a fresh retry count. If its answer can't be read as an order,
    // nothing is shown.
    if (outcome.result === 'done') {
      retries.current = { left: LIMIT_RETRY_TIME };
      const ended = readFuturesOrder(outcome.answer?.result);
      if (ended) showResult(ended);
      return;
    }
    // It may be closed although no answer came, or although the answer was no: its limit was nearer.
    const now = await CryptoFuturesServices.getOrder(order.id).catch(() => undefined);
    // A failed lookup leaves now undefined and ends in the toast, as does a position that still
    // runs.
    if (now && !isRunning(now)) showResult(now);
    else setToast({ message: outcome.message });
  };
  const end = () => {
    // The sheet goes first. The captcha is mounted beside the sheet and not in it, so closing the
    // sheet doesn't take it away.
    sheet.current?.close();
    void send(CryptoFuturesServices.end(order.id, captcha.current, retries.current), tell);
  };

  return (
    <>
      <Pressable
        role="button"
        aria-label={t('crypto_futures.close_order_text')}
        aria-busy={busy}
        disabled={busy}
        onPress={() => sheet.current?.open()}
        style={({ pressed }) => [styles.footer, pressed && styles.pressed]}
      >
        {busy ? (
          <ActivityIndicator color={Colors.fuscousGray} />
        ) : (
          <>
            <View style={styles.cross}>
              <Images.icChatPlus width={12} height={12} fill={Colors.fuscousGray} />
            </View>
            <Text value="crypto_futures.close_order_text" style={styles.text} />
          </>
        )}
      </Pressable>
      <BottomSheetModal ref={sheet} label="crypto_futures.end_confirm_order.title">
        <AlertCancel order={order} onEndOrder={end} />
      </BottomSheetModal>
      <GoogleCaptcha ref={captcha} />
    </>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
    minHeight: 44,
    marginTop: 12,
    borderTopWidth: 1,
    borderTopColor: '#EEF0F4',
  },
  pressed: { opacity: 0.6 },
  cross: { transform: [{ rotate: '45deg' }] },
  text: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 12,
    lineHeight: 16,
    color: Colors.fuscousGray,
    textTransform: 'uppercase',
  },
  // The card is all there is to see. It is as wide as it draws itself.
  alert: { width: 'auto', maxWidth: 'auto', paddingTop: 0, overflow: 'hidden', backgroundColor: 'transparent' },
  result: { marginHorizontal: -MainHorizontal, marginBottom: 0 },
});
