import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSettled, useFuturesCoins, useRunningFutures } from '../../../api';
import { Images } from '../../../assets/images';
import {
  BottomSheetModal,
  FilledButton,
  GoogleCaptcha,
  ListEmpty,
  LoadFailed,
  LoadingPage,
  Text,
  Tooltips,
  Wrapper,
} from '../../../components';
import { OnDark } from '../../../components/pages/wrapper/onDark';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { NotifyKYC } from '../../../features';
import { t } from '../../../i18n';
import { ORDER_FUTURE_UP } from '../../../tables';
import { Colors, fontFamily, getHeightBottomSpace, getHeightStatusBar, MainHorizontal } from '../../../theme';
import { directionColor } from '../parts/DirectionBadge';
import { ShowIconVirtual } from '../parts/ShowIconVirtual';
import { CryptoFuturesOrderItemRunning } from '../running/CryptoFuturesOrderItemRunning';
import { CryptoFuturesCoins } from './CryptoFuturesCoins';
import { CryptoFuturesConfirm } from './CryptoFuturesConfirm';
import { CryptoFuturesFormBadges } from './CryptoFuturesFormBadges';
import { CryptoFuturesLS } from './CryptoFuturesLS';
import { StakeFields } from './StakeFields';
import { isCovered, isOpenFor, runningOn } from './stake';
import { TradingHeader } from './TradingHeader';
import { useBalance } from './useBalance';
import { useChoice } from './useChoice';
import { usePlaceOrder } from './usePlaceOrder';

interface TradingProps {
  /** The coin that the screen was opened for. */
  asked?: string;
  trial: boolean;
  onTrial: (trial: boolean) => void;
}

/** Stakes dollars on the next move of a coin's price, or shows the position that runs on it. */
export function CryptoFuturesTrading({ asked, trial, onTrial }: TradingProps) {
  const coins = useFuturesCoins();
  const running = useRunningFutures(trial, true);
  const balance = useBalance(trial);
  const { coin, type, setType, stake, setStake, pick } = useChoice(coins.data, asked, trial);
  const { busy, captcha, place, renewRetries } = usePlaceOrder();
  const sheet = useRef<BottomSheetModalHandle>(null);

  const order = runningOn(coin, running.data);
  const shownType = order?.order_type ?? type;
  const isOpen = coin !== undefined && isOpenFor(type, coin);
  const hasFailed = !order && (running.failed || balance.failed);
  const isShort =
    coin !== undefined && stake !== undefined && balance.cents !== undefined && !isCovered(stake, coin, balance.cents);
  /** A new position can be set up; it can be ordered once everything about it is known. */
  const isNew = isOpen && !order && !hasFailed && running.data !== undefined && stake !== undefined;
  const isReady = isNew && !isShort && !running.loading && balance.cents !== undefined;
  const again = () => {
    void coins.reload();
    void running.reload();
    void balance.reload();
  };
  const confirm = () => {
    sheet.current?.close();
    if (coin && stake !== undefined) void place({ coin, type, stake, trial });
  };

  const body = () => {
    if (!coin) {
      if (coins.failed) return <LoadFailed theme="dark" onRetry={again} />;
      return coins.data ? <ListEmpty theme="dark" description="crypto_futures.no_coins" /> : <LoadingPage />;
    }
    return (
      <>
        <OnDark.Provider value={false}>
          <View style={styles.card}>
            <View style={styles.choices}>
              <View style={styles.choice}>
                <CryptoFuturesCoins coins={coins.data ?? []} coin={coin} onChangeCoin={pick} />
              </View>
              <View style={styles.choice}>
                <CryptoFuturesLS
                  value={shownType}
                  disabled={order !== undefined}
                  onSelectType={(next) => {
                    setType(next);
                    renewRetries();
                  }}
                />
              </View>
            </View>
            {isNew && (
              <StakeFields
                coin={coin}
                stake={stake}
                onStake={setStake}
                balance={balance.cents}
                isShort={isShort}
                trial={trial}
              />
            )}
            {!order && !isOpen && (
              <View>
                <Text
                  value="crypto_futures.coin_not_support_title"
                  i18nParams={{ prediction: t(`crypto_futures.${type === ORDER_FUTURE_UP ? 'no_rise' : 'no_fall'}`) }}
                  style={styles.closedTitle}
                />
                <Text value="crypto_futures.coin_not_support" style={styles.closed} />
              </View>
            )}
          </View>
          {order && <CryptoFuturesOrderItemRunning key={order.id} order={order} style={styles.order} />}
        </OnDark.Provider>
        {hasFailed && <LoadFailed theme="dark" onRetry={again} />}
        {!hasFailed && !isSettled(running) && <LoadingPage />}
        {isNew && (
          <View style={styles.outcome}>
            <Tooltips
              label="crypto_futures.form_price_title_note"
              labelStyle={styles.outcomeTitle}
              des="crypto_futures.form_price_title_note_des"
              desParse={[{ pattern: /rises|falls/, style: styles.strong }]}
            />
            <OnDark.Provider value={false}>
              <CryptoFuturesFormBadges coin={coin} orderType={type} amount={stake} style={styles.badges} />
            </OnDark.Provider>
          </View>
        )}
      </>
    );
  };

  return (
    <Wrapper
      theme="dark"
      bgImage={Images.bgDarkSmall}
      bgSmall
      loading={busy}
      footer={
        <View style={styles.footer}>
          <NotifyKYC>
            {isNew && (
              <FilledButton
                title={type === ORDER_FUTURE_UP ? 'crypto_futures.form_btn_up' : 'crypto_futures.form_btn_down'}
                colors={[directionColor(type), directionColor(type)]}
                disabled={!isReady}
                onPress={() => sheet.current?.open()}
                style={styles.submit}
              />
            )}
          </NotifyKYC>
        </View>
      }
    >
      <TradingHeader coin={coin} trial={trial} onTrial={onTrial} />
      {trial && <ShowIconVirtual style={styles.mark} />}
      <View style={styles.content}>{body()}</View>
      {coin && stake !== undefined && !order && (
        <BottomSheetModal ref={sheet} label="crypto_futures.confirm_order.title">
          <CryptoFuturesConfirm order={{ coin, type, stake }} onConfirm={confirm} />
        </BottomSheetModal>
      )}
      <GoogleCaptcha ref={captcha} />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  // Beside the title.
  mark: { top: getHeightStatusBar() + 92, right: 8 },
  content: { flexGrow: 1, paddingHorizontal: MainHorizontal, paddingTop: 14, paddingBottom: 20 },
  card: { borderRadius: 12, padding: 15, rowGap: 14, backgroundColor: Colors.white },
  // One below the other where a price would break.
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 14 },
  choice: { flexGrow: 1, flexBasis: 150, maxWidth: '100%' },
  order: { marginTop: 12 },
  closedTitle: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 20, color: Colors.black },
  closed: { marginTop: 4, fontSize: 13, lineHeight: 19, color: Colors.fuscousGray },
  outcome: { marginTop: 18 },
  outcomeTitle: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, color: Colors.white },
  strong: { fontFamily: fontFamily.primary.bold, color: Colors.black },
  badges: { marginTop: 10 },
  footer: { paddingHorizontal: MainHorizontal, paddingBottom: getHeightBottomSpace() },
  submit: { marginTop: 6, marginBottom: 10 },
});
