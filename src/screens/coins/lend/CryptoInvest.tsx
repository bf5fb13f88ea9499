/*
 * Shows the coins that earn interest, below an introduction with the current rate. The list comes
 * from useLentCoins and can be pulled down to reload, while the rate is read from the cache and
 * may arrive later. A row's settings button opens the one sheet shared by all rows, and the sheet
 * reports back when it is saving, which shows in the same spinner as a reload.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLentCoins } from '../../../api';
import { Images } from '../../../assets/images';
import { HorizontalHeader, ListEmpty, LoadFailed, Text, Wrapper } from '../../../components';
import { t } from '../../../i18n';
import { RefreshControl } from '../../../platform/refreshControl';
import { useCached } from '../../../store';
import { Colors, fontFamily, getHeightBottomSpace, MainBorderRadius, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { CryptoInvestItem } from './CryptoInvestItem';
import { type PayInterestHandle, PayInterestSheet } from './PayInterestSheet';

/** Coins that earn interest: how much, and how they are paid. */
export function CryptoInvest() {
  const coins = useLentCoins();
  // May be undefined on the first renders. The lines that mention it are laid out all the same and
  // only made invisible.
  const rate = useCached('systemVariable')?.crypto_lend_rate;
  const [isRefreshing, setRefreshing] = useState(false);
  // Kept apart from isRefreshing because the two can overlap: the spinner goes on until both are
  // over, and the end of one doesn't hide the other.
  const [isSaving, setSaving] = useState(false);
  // Holds the sheet's open method, not a view. It is null until the sheet has mounted, hence the
  // optional calls in the rows.
  const sheet = useRef<PayInterestHandle>(null);
  // Serves both the pull and the retry after a failed load. The full loading state of the page
  // depends on there being no data yet, so a reload with coins on screen leaves them in place.
  const refresh = async () => {
    setRefreshing(true);
    await coins.reload();
    setRefreshing(false);
  };
  // Spelled out rather than tested for truth, so that a rate of 0 still counts as a rate and is
  // shown.
  const hasRate = rate !== undefined && rate !== null && rate !== '';
  // Saving goes first: if a reload runs at the same time, the title tells of the save.
  const title = isSaving ? t('common.loading') : isRefreshing ? t('common.pull_to_refresh') : '';
  return (
    <Wrapper
      theme="dark"
      bgImage={Images.bgDarkSmall}
      bgSmall
      scrollEnabled={false}
      initLoading={coins.loading && !coins.data}
    >
      <HorizontalHeader title="crypto_invest.title" />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing || isSaving}
            onRefresh={refresh}
            title={title}
            tintColor={Colors.white}
            titleColor={Colors.white}
          />
        }
      >
        <View style={styles.intro}>
          <Text value="crypto_invest.title_des" role="heading" style={styles.heading} />
          {/* Its place is kept: the coins below don't move when the rate comes late. */}
          <View aria-hidden={!hasRate} style={!hasRate && styles.awaited}>
            <Text value="crypto_invest.enjoy" i18nParams={{ crypto_lend_rate: rate }} style={styles.text} />
            <Text
              value="crypto_invest.earn"
              i18nParams={{ crypto_lend_rate: Utils.formatCurrencyByLocale(rate) }}
              style={styles.text}
            />
          </View>
        </View>
        <View style={styles.panel}>
          <Text value="crypto_invest.apy_des" role="heading" style={styles.title} />
          {!coins.data && <LoadFailed theme="dark" onRetry={refresh} />}
          {coins.data?.length === 0 && <ListEmpty theme="dark" description="account_activity.empty" />}
          {coins.data?.map((item) => (
            <CryptoInvestItem
              key={`item-${item.ID}`}
              item={item}
              onChangeSetting={(coin) => sheet.current?.open(coin)}
            />
          ))}
        </View>
      </ScrollView>
      <PayInterestSheet ref={sheet} setLoading={setSaving} />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  intro: { paddingHorizontal: MainHorizontal, paddingBottom: 25 },
  heading: { fontFamily: fontFamily.primary.bold, fontSize: 22, lineHeight: 28, color: Colors.white },
  text: { marginTop: 8, lineHeight: 20, color: Colors.cadetBlue },
  awaited: { opacity: 0 },
  panel: {
    flexGrow: 1,
    paddingBottom: getHeightBottomSpace() + 20,
    borderTopLeftRadius: MainBorderRadius,
    borderTopRightRadius: MainBorderRadius,
    backgroundColor: Colors.codGray16,
  },
  title: {
    paddingHorizontal: MainHorizontal,
    paddingTop: 22,
    paddingBottom: 12,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 15,
    lineHeight: 20,
    color: Colors.white,
  },
});
