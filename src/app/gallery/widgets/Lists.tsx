/*
 * Shows the history list in its different outcomes: many rows, none, a failed request and a
 * filter. Each list gets a URL and a row component, and the count in the URL names the number of
 * records wanted. The first Group switches between lists by tabs; the second drives one list from
 * outside, through a ref.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilledButton, Text } from '../../../components';
import { HistoryItemStyles, Status } from '../../../components/lists/historyItem';
import {
  type HistoryItemProps,
  HistoryList,
  type HistoryListHandle,
  HistoryListTabView,
} from '../../../features/history/historyList';
import { Utils } from '../../../utils';
import { Group } from './Group';

/**
 * The fields that a row reads. The date is a string and is shown as it comes, without formatting.
 */
interface GalleryRecord {
  id: number;
  type: string;
  status: string;
  amount: number;
  locale_date: string;
}

/**
 * Shared by all the lists on this sheet. The amount is formatted as dollars, and the status is
 * used twice: as the label and to look up the background colour.
 */
const RecordRow = ({ item }: HistoryItemProps<GalleryRecord>) => (
  <View style={HistoryItemStyles.itemContainer}>
    <View style={HistoryItemStyles.itemContentLeft}>
      <Text originalValue={item.type} style={HistoryItemStyles.itemLabel} />
      <Text originalValue={item.locale_date} style={HistoryItemStyles.itemDate} />
    </View>
    <View style={styles.end}>
      <Text originalValue={Utils.formatDollars(item.amount)} style={HistoryItemStyles.itemLabel} />
      <Status label={item.status} backgroundColor={Utils.getColorStatus(item.status)} />
    </View>
  </View>
);

/**
 * Each route carries its own url next to key and title, and renderScene reads it from there, so a
 * new tab needs no other change. The array lives outside the component and so stays the same
 * object between renders.
 */
const tabs = [
  { key: 'all', title: 'All', url: 'gallery-api/records?count=5000' },
  { key: 'none', title: 'Nothing yet', url: 'gallery-api/records?count=0' },
  { key: 'lost', title: 'Not to be had', url: 'gallery-api/nothing' },
];

export function Lists() {
  // Belongs to the second list only. The button for pending passes no URL, just a status to filter
  // by, while the failing one passes a different URL and no filter. Before the list has mounted,
  // both presses do nothing.
  const list = useRef<HistoryListHandle>(null);
  return (
    <>
      <Group name="History list: tabs, 5,000 rows, empty, failed" isWide>
        <View style={styles.list}>
          <HistoryListTabView
            initialRoutes={tabs}
            renderScene={({ route }) => <HistoryList url={route.url} ItemComponent={RecordRow} />}
          />
        </View>
      </Group>
      <Group name="History list: 45 rows, a filter, a filter that fails" isDark isWide>
        <View style={styles.buttons}>
          <FilledButton
            style={styles.half}
            title="Pending"
            onPress={() => list.current?.onFilter(undefined, { status: 'pending' })}
          />
          <FilledButton
            style={styles.half}
            title="Fails"
            btnType="danger"
            onPress={() => list.current?.onFilter('gallery-api/nothing')}
          />
        </View>
        <View style={styles.list}>
          <HistoryList ref={list} theme="dark" url="gallery-api/records?count=45" ItemComponent={RecordRow} />
        </View>
      </Group>
    </>
  );
}

/**
 * The lists have a fixed height, so 5,000 rows can't stretch the sheet. The buttons set their own
 * side padding of 20, because a wide Group gives none.
 */
const styles = StyleSheet.create({
  list: { height: 460 },
  end: { alignItems: 'flex-end' },
  half: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 10, paddingHorizontal: 20 },
});
