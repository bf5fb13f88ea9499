import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, type ScrollView, useWindowDimensions, View } from 'react-native';
import type { CryptoDepositParams } from '../../../api';
import {
  HeaderModalTitle,
  HorizontalHeader,
  LoadFailed,
  nativeDriver,
  ParsedText,
  Text,
  Wrapper,
} from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { SelectCollateralNetwork, TransactionHash } from '../../../features';
import { t } from '../../../i18n';
import { getHeightStatusBar, getSpacingStatusBar, heightHeaderBar } from '../../../theme';
import { Utils } from '../../../utils';
import { flexName } from '../flexName';
import { CoinHeader } from './CoinHeader';
import { CryptoDepositStyle as styles } from './CryptoDepositStyle';
import { capWarningOf, flexRateOf, interestCapOf, isDollarCoin, requestOf } from './facts';
import { useDepositCoin } from './useDepositCoin';

const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.fact}>
    <Text value={label} style={styles.factLabel} />
    <Text originalValue={value} style={styles.factValue} />
  </View>
);

/** What is known of the coin, below its address. */
function Facts({ detail, amount }: Pick<CryptoDepositParams, 'detail' | 'amount'>) {
  const { Symbol: symbol = '', DepositMinAmount, CollateralFlex: flex } = detail;
  return (
    <View style={styles.facts}>
      {isDollarCoin(detail) && <Fact label="Earn an automatic" value="4% APY" />}
      {Number(DepositMinAmount) > 0 && (
        <Fact
          label="crypto_invest.min_amount"
          value={`${Utils.formatCollateralAmountDisplay(DepositMinAmount, 8)} ${symbol}`}
        />
      )}
      {flex && flexRateOf(detail) > 0 && (
        <Fact
          label="crypto_invest.pay_collateral"
          value={flexName(flex, Utils.formatCurrencyByLocale(String(flex.ApyRate)))}
        />
      )}
      {amount && <Fact label="common.amount" value={Utils.formatCoins(amount, symbol, 8)} />}
    </View>
  );
}

/** How long the coin has the screen to itself, in milliseconds, and how much of it stays. */
const introduction = 700;
const collapsedHeight = 75;

/** Where to send a coin, and what becomes of it then. */
export function CryptoDeposit({ route }: ScreenProps<CryptoDepositParams>) {
  const { detail, groupCurrency, amount, depositId } = route.params;
  const { lookup, cap } = useDepositCoin(route.params);
  const coin = { ...detail, ...lookup.data };
  const txHash = useRef<BottomSheetModalHandle>(null);
  const [offset] = useState(() => new Animated.Value(0));
  const { height } = useWindowDimensions();
  /** The coin has half of the screen to itself, until the rest is scrolled over it. */
  const top = (height - heightHeaderBar - getSpacingStatusBar() - getHeightStatusBar()) / 2;

  // The coin introduces itself, and makes room for its address.
  const page = useRef<ScrollView>(null);
  const makeRoom = useEffectEvent(() => page.current?.scrollTo({ y: top - collapsedHeight, animated: true }));
  const isThere = Boolean(lookup.data);
  useEffect(() => {
    if (!isThere) return;
    const timer = setTimeout(makeRoom, introduction);
    return () => clearTimeout(timer);
  }, [isThere]);

  const isEarning = flexRateOf(detail) > 0;
  const capWarning = capWarningOf(detail, cap);
  const interestCap = interestCapOf(detail);
  return (
    <Wrapper
      theme="dark"
      scrollEnabled={false}
      enabledAvoidKeyboard={false}
      initLoading={lookup.loading && !lookup.data}
    >
      <HorizontalHeader title="crypto_detail.deposit" />
      <View style={styles.page}>
        <CoinHeader offset={offset} height={top} coin={coin} description={requestOf(detail)} />
        <Animated.ScrollView
          ref={page}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={1}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
            useNativeDriver: nativeDriver,
          })}
          style={styles.scroll}
          contentContainerStyle={[styles.content, { paddingTop: top, minHeight: height + top / 3 }]}
        >
          {!lookup.data && <LoadFailed theme="dark" onRetry={lookup.reload} />}
          {lookup.data && (
            <>
              <View style={styles.card}>
                <HeaderModalTitle
                  badgeTitle="crypto_detail.deposit"
                  title={`${coin.Symbol ?? ''} (${coin.Name ?? ''})`}
                />
                <SelectCollateralNetwork networks={groupCurrency} crypto={coin} />
                {isDollarCoin(detail) && (
                  <Text
                    value="deposit_crypto.stablecoin_note"
                    i18nParams={{ crypto: coin.Symbol }}
                    style={styles.stablecoinNote}
                  />
                )}
                <Facts detail={detail} amount={amount} />
                {capWarning && <Text originalValue={capWarning} style={styles.capWarning} />}
              </View>
              <View style={[styles.card, styles.notes]}>
                <Text
                  role="heading"
                  value={isEarning ? 'crypto_invest.note_title' : 'invest.confirm_crypto.note_title'}
                  style={styles.noteTitle}
                />
                <Text
                  value="invest.confirm_crypto.note_title_bellow"
                  i18nParams={{ time: Utils.getServiceTime(coin, Boolean(amount)) }}
                  style={[styles.note, styles.italic]}
                />
                {amount && <Text value="invest.confirm_crypto.note_detail" style={styles.note} />}
                {interestCap && (
                  <View style={styles.warning}>
                    <Text originalValue={interestCap} style={styles.warningText} />
                  </View>
                )}
                {amount && depositId !== undefined && (
                  <View style={styles.warning}>
                    <ParsedText
                      parse={[
                        {
                          pattern: 'please submit your transaction here',
                          style: styles.link,
                          onPress: () => txHash.current?.open(),
                        },
                      ]}
                      style={styles.warningText}
                    >
                      {t('crypto_detail.enter_txn_hash')}
                    </ParsedText>
                  </View>
                )}
              </View>
            </>
          )}
        </Animated.ScrollView>
      </View>
      <TransactionHash ref={txHash} depositId={depositId} />
    </Wrapper>
  );
}
