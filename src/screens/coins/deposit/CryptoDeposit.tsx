/*
 * Shows where to send a coin on a card that scrolls over the coin's own header. The lookup decides
 * what is seen: a loader at first, then the page, or a retry notice if there is no data. Once the
 * data is there, a timer scrolls the card up by itself, and the scroll position drives the header
 * through one shared animated value. The texts about the coin are worked out from the route's
 * detail, the networks from the list that came with it.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, type ScrollView, useWindowDimensions, View } from 'react-native';
import type { CryptoDepositParams } from '../../../api';
import { HeaderModalTitle, HorizontalHeader, LoadFailed, nativeDriver, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { SelectCollateralNetwork, TransactionHash } from '../../../features';
import { getHeightStatusBar, getSpacingStatusBar, heightHeaderBar } from '../../../theme';
import { CoinHeader } from './CoinHeader';
import { CryptoDepositStyle as styles } from './CryptoDepositStyle';
import { capWarningOf, isDollarCoin, requestOf } from './coinTexts';
import { Facts } from './Facts';
import { Notes } from './Notes';
import { useDepositCoin } from './useDepositCoin';

/** How long the coin has the screen to itself, in milliseconds. */
const introduction = 700;
/** How much of it stays where there is room for it above the address. */
const remainder = 75;
/**
 * Window height from which part of the header is left in view.
 */
const roomy = 700;

/** Where to send a coin, and what becomes of it then. */
export function CryptoDeposit({ route }: ScreenProps<CryptoDepositParams>) {
  const { detail, groupCurrency, amount, depositId } = route.params;
  const { lookup, known, cap } = useDepositCoin(route.params);
  // Fields from the lookup win over those that came with the route.
  const coin = { ...detail, ...lookup.data };
  const txHash = useRef<BottomSheetModalHandle>(null);
  const openTxHash = () => txHash.current?.open();
  // Made once and kept in state; a new value on each render would cut the header off from the
  // scroll position.
  const [offset] = useState(() => new Animated.Value(0));
  const { height } = useWindowDimensions();
  /** The coin has half of the screen to itself, until the rest is scrolled over it. */
  const top = (height - heightHeaderBar - getSpacingStatusBar() - getHeightStatusBar()) / 2;

  // The coin introduces itself, and makes room for its address.
  const page = useRef<ScrollView>(null);
  // Reads the sizes of the moment the timer fires, without making them a reason to start it again.
  // If top is 340, a window of 800 scrolls to 265 and keeps 75 of the header, while one of 650
  // scrolls the full 340.
  const makeRoom = useEffectEvent(() =>
    page.current?.scrollTo({ y: height < roomy ? top : top - remainder, animated: true }),
  );
  // Reduced to a yes or no, so that fresh data from a later lookup doesn't scroll the page again
  // under the reader's hands.
  const isThere = Boolean(lookup.data);
  useEffect(() => {
    if (!isThere) return;
    const timer = setTimeout(makeRoom, introduction);
    // Leaving within the 700 milliseconds cancels the scroll.
    return () => clearTimeout(timer);
  }, [isThere]);

  const capWarning = capWarningOf(detail, cap);
  // The header comes before the scroll view and is positioned absolutely, so the card passes over
  // it; the top padding equals its height and leaves it uncovered at first. The wrapper's own
  // scrolling is off because the inner view has to report the offset. The notes get a way to open
  // the transaction hash only when there is a deposit to look up.
  return (
    <Wrapper
      theme="dark"
      scrollEnabled={false}
      enabledAvoidKeyboard={false}
      initLoading={lookup.loading && !lookup.data}
    >
      <HorizontalHeader title="crypto_detail.deposit" />
      {lookup.data ? (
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
            <View style={styles.card}>
              <HeaderModalTitle
                badgeTitle="crypto_detail.deposit"
                title={`${coin.Symbol ?? ''} (${coin.Name ?? ''})`}
              />
              <SelectCollateralNetwork networks={groupCurrency} crypto={coin} known={known} />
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
            <Notes coin={coin} amount={amount} openTxHash={depositId === undefined ? undefined : openTxHash} />
          </Animated.ScrollView>
        </View>
      ) : (
        <LoadFailed theme="dark" onRetry={lookup.reload} />
      )}
      <TransactionHash ref={txHash} depositId={depositId} />
    </Wrapper>
  );
}
