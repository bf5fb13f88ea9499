/*
 * Shows larger pieces and whole screens without the navigator they normally live in. Those that
 * need one get an inert navigation object and a route made by hand, and each screen stands in a
 * frame of fixed height. Sample rows, columns and tabs are built once outside the component; only
 * the chosen tab and the scanned code are state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HistoryFilters, Text } from '../../../components';
import { bgAdvance, bgSimple, MenuScreen } from '../../../components/lists/menuScreen';
import { ScanQRCode } from '../../../components/pages/scanQRCode';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { SearchPicker } from '../../../components/pickers/searchPicker';
import { ExportExcel } from '../../../features';
import { AccountHistory, CommonStyles, type HistoryRoute } from '../../../features/history/accountHistory';
import { ConfirmOrder } from '../../../features/orders/confirmOrder';
import { AccountHistoryTypes } from '../../../tables';
import { Utils } from '../../../utils';
import { Group } from './Group';

/**
 * Satisfies the whole navigation type while going nowhere. Two answers aren't empty: canGoBack and
 * isFocused return true, so a screen that asks behaves as one that is open and has a page behind
 * it. A listener is never called, but addListener still returns a function, as callers expect one
 * for unsubscribing.
 */
const nowhere: ScreenNavigation = {
  navigate: () => undefined,
  push: () => undefined,
  replace: () => undefined,
  goBack: () => undefined,
  canGoBack: () => true,
  popToTop: () => undefined,
  setParams: () => undefined,
  isFocused: () => true,
  addListener: () => () => undefined,
};
/**
 * The common part of both routes below; each adds its own params, undefined for the history and a
 * set of options for the picker.
 */
const route = { key: 'gallery', name: 'SEARCH_PICKER' as const };
/**
 * Each column picks one field from a record and turns it into text. Only the amount is formatted,
 * and only the last column is marked as a status.
 */
const columns = [
  { renderValue: ({ type }: { type: string }) => type },
  { renderValue: ({ amount }: { amount: number }) => Utils.formatDollars(amount) },
  { renderValue: ({ status }: { status: string }) => status, isStatus: true },
];
/**
 * Three sorts of tab: one with a URL, columns and a count for its title, one that draws its own
 * content and has no URL, and one whose URL points at nothing, to show a failure.
 */
const tabs: HistoryRoute[] = [
  { key: 'all', title: 'All %{count}', count: 45, url: 'gallery-api/records?count=45&page={page}', field: columns },
  { key: 'own', title: 'Own content', renderContent: () => <Text originalValue="Whatever the screen draws here" /> },
  { key: 'lost', title: 'Not to be had', url: 'gallery-api/nothing' },
];
/**
 * Symbol and value both hold the code, because the same list serves the dropdown filter and the
 * search picker.
 */
const coins = ['BTC', 'ETH', 'USDT', 'BNB'].map((code) => ({ Symbol: code, value: code, label: `Coin ${code}` }));
const Coin = ({ item }: { item: { label: string } }) => <Text value={item.label} />;
/**
 * Twelve rows in steps of 120: index 0 gives Row 1 with 120 dollars and index 11 gives Row 12 with
 * 1,440. The first confirmation shows them all; the second takes the first three, to compare a
 * long page with a short one.
 */
const items = Array.from({ length: 12 }, (_, index) => ({
  label: `Row ${index + 1}`,
  value: Utils.formatDollars((index + 1) * 120),
}));

export function Screens() {
  // The history doesn't keep its tab itself: it reports a change through onChangeTab and gets the
  // index back as a prop.
  const [index, setIndex] = useState(0);
  // Set by the scanner when it confirms a code, and printed right under it, so the result can be
  // read on the sheet.
  const [code, setCode] = useState('');
  return (
    <>
      <Group name="Filter and export">
        <View style={CommonStyles.headerRow}>
          <Text originalValue="Recent transactions" />
          <View style={CommonStyles.headerActions}>
            <HistoryFilters
              title="Transactions"
              filters={[
                { type: 'date', key: 'from_date|to_date', label: 'Period' },
                { type: 'dropdown', key: 'coin', label: 'Coin', options: coins },
              ]}
            />
            <ExportExcel url="gallery-api/export" name="gallery" />
          </View>
        </View>
      </Group>
      <View style={styles.screen}>
        <ConfirmOrder
          title="Confirm your transfer"
          desc="It can't be taken back."
          items={items}
          onSubmit={() => undefined}
        />
      </View>
      <View style={styles.screen}>
        <ConfirmOrder title="Withdraw" items={items.slice(0, 3)} isNormalButton onSubmit={() => undefined} />
      </View>
      <View style={styles.screen}>
        <MenuScreen
          menus={[
            {
              title: 'ADVANCED',
              color: '#F5A623',
              label: 'Short selling',
              desc: 'Trade with margin',
              route: 'PRO',
              bgImage: bgAdvance,
            },
            { label: 'Simple', desc: 'One tap and you are in', route: 'BORROW', bgImage: bgSimple },
          ]}
        />
      </View>
      <View style={styles.screen}>
        <AccountHistory
          title="History"
          type={AccountHistoryTypes.BUY_BACK_GUARANTEED}
          routes={tabs}
          index={index}
          onChangeTab={setIndex}
          onGetSummary={() => undefined}
          onRefresh={() => undefined}
          navigation={nowhere}
          route={{ ...route, params: undefined }}
        />
      </View>
      <View style={styles.screen}>
        <ScanQRCode onConfirm={setCode} onUpload={() => undefined} />
        <Text testID="read" originalValue={code || 'Nothing read yet'} />
      </View>
      <View style={styles.screen}>
        <SearchPicker
          navigation={nowhere}
          route={{
            ...route,
            params: { options: coins, showTopSearch: true, ItemComponent: Coin },
          }}
        />
      </View>
    </>
  );
}

/**
 * The screens are stacked in one column, so each needs a height of its own.
 */
const styles = StyleSheet.create({ screen: { height: 760, marginBottom: 20, backgroundColor: 'white' } });
