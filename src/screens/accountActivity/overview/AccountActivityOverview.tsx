/*
 * Loads the totals and the pages of movements through one paged source and draws them as a single
 * list with the totals in its header. Until there are totals it shows a spinner or a retry, and
 * when nothing has ever come in it shows an invitation instead of the list. The filter's choices
 * live here, while the rows they select come from asking the paged source again.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActivityServices, type InOutSummary, inOutUrls } from '../../../api';
import type { Fields } from '../../../api/answers';
import { Animations } from '../../../assets/animations';
import { ActivityIndicator, LoadFailed, Text } from '../../../components';
import type { ScreenNavigation } from '../../../components/pages/screen';
import {
  type AskPage,
  filterRows,
  keysOf,
  PagedList,
  readPage,
  usePagedRows,
  usePagedState,
} from '../../../features/history/historyList';
import { t } from '../../../i18n';
import { RefreshControl } from '../../../platform/refreshControl';
import { ScenePlayer } from '../../../platform/scenePlayer';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, MainHorizontal, useWrapping } from '../../../theme';
import { ExportButton } from '../parts/ExportButton';
import { AccountActivityOverviewFilter, noChoices } from './AccountActivityOverviewFilter';
import { Movement } from './Movement';
import { Totals } from './Totals';

/**
 * The request's limit, the reading of a page and the paged source all use this one number; they
 * have to agree on what a full page is.
 */
const size = 20;

/** The totals come with the first page, so that both tell the same story. */
const ask: AskPage<Fields, InOutSummary> = async (page, filter) => {
  // The request starts before the page number is looked at, so on the first page it runs alongside
  // the one for the totals.
  const rows = ActivityServices.getInOutRows({ page, limit: size, ...filter?.params });
  // Later pages carry no totals.
  if (page > 1) return readPage(await rows, size);
  // If either request fails the whole first page fails, so rows never arrive without their totals.
  // The summary is asked for without the filter: it covers everything even when the rows are
  // narrowed down.
  const [head, first] = await Promise.all([ActivityServices.getInOutSummary(), rows]);
  return { ...readPage(first, size), head };
};

/** What came in, what became of it, and every movement. */
export function AccountActivityOverview({ navigation }: { navigation: Pick<ScreenNavigation, 'navigate'> }) {
  const pages = usePagedRows(inOutUrls.list, ask, { size });
  const { rows = [], head: summary, loading } = usePagedState(pages);
  // Kept above the list, because the filter sits in the list's header and its sections exist only
  // while the sheet is open.
  const [choices, setChoices] = useState(noChoices);
  const wrapping = useWrapping();
  const refresh = () => void pages.refresh();

  // Stands in for the list when there is none to draw, and keeps pull to refresh working there.
  // The refresh spinner needs a summary, so the very first load shows only the indicator in the
  // middle.
  const page = (content: ReactNode) => (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.grow}
      showsVerticalScrollIndicator={false}
      refreshControl={
        <RefreshControl
          refreshing={Boolean(summary) && loading === 'first'}
          onRefresh={refresh}
          title={t('common.pull_to_refresh')}
        />
      }
    >
      {content}
    </ScrollView>
  );
  // This has to come first, as everything below reads the summary. Without one, either a load is
  // under way or it has failed.
  if (!summary) return page(loading ? <ActivityIndicator color={Colors.mariner} /> : <LoadFailed onRetry={refresh} />);
  // Written as a negation so that a total that is not a number ends up here too, along with zero.
  // A filter that matches nothing does not, since the totals ignore it; the list then shows its
  // own empty message and the filter stays within reach.
  if (!(summary.TotalIn > 0)) {
    return page(
      <>
        <ScenePlayer source={Animations.emptySearch} style={styles.scene} />
        <Text
          value="account_activity.overview_empty"
          onPress={() => navigation.navigate(Route.FLEX)}
          style={styles.link}
        />
      </>,
    );
  }

  // The keys are made from all rows at once and matched to them by position, so both arrays must
  // keep the same order and length.
  const keys = keysOf(rows);
  return (
    <PagedList
      pages={pages}
      entries={rows.map((row, index) => ({ row, key: keys[index] as string }))}
      keyOf={({ key }) => key}
      renderEntry={({ row }) => <Movement item={row} />}
      onRefresh={refresh}
      refreshTitle="common.pull_to_refresh"
      emptyMessage="account_activity_overview.no_data"
      header={
        <>
          <Totals summary={summary} />
          <View style={[styles.header, wrapping]}>
            <Text
              role="heading"
              value="account_activity_overview.recent"
              style={[styles.title, wrapping && styles.whole]}
            />
            <AccountActivityOverviewFilter
              choices={choices}
              onChange={setChoices}
              onFilter={(params) => void filterRows(pages, { params })}
              disabled={loading === 'first'}
            />
            <ExportButton showDate url={inOutUrls.export} name="overview_transaction" />
          </View>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  grow: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: MainHorizontal },
  scene: { width: '100%', maxWidth: 350 },
  link: {
    paddingVertical: 14,
    textAlign: 'center',
    textDecorationLine: 'underline',
    fontFamily: fontFamily.primary.semiBold,
    color: Colors.mariner,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 4,
    marginTop: 24,
    marginBottom: 8,
    paddingHorizontal: MainHorizontal,
  },
  whole: { flexBasis: '100%' },
  title: { flex: 1, fontFamily: fontFamily.primary.semiBold, fontSize: 16 },
});
