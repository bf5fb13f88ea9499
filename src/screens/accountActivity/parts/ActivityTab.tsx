/*
 * Runs a history list whose filters, rows and details are supplied from outside. The active filter
 * decides the address of the list, the row component and whether there is a filter or an export
 * button. Pressing a row loads its detail, and only once that has arrived does the sheet open with
 * it. The row component and the press handler reach the entries through a context, because the
 * list itself is given one fixed component.
 */
import { type ComponentType, createContext, type ReactNode, use, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator, BottomSheetModal, Dropdown } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { HistoryList } from '../../../features';
import type { HistoryItemProps, HistoryListHandle } from '../../../features/history/historyList';
import { navigate } from '../../../navigation/navigationRef';
import { tellPlainly } from '../../../store';
import { Colors, MainHorizontal } from '../../../theme';
import { ExportButton } from './ExportButton';
import type { ActivityFilterProps, ActivityRow, ActivityRowProps, ActivityTabProps, DetailHost } from './types';

interface FrameProps<Detail> extends ActivityTabProps {
  /** The row of each filter. */
  rows: Partial<Record<string, ComponentType<ActivityRowProps>>>;
  /**
   * Rendered only for a filter that has a filterUrl; the pairs it reports are sent there.
   */
  Filter: ComponentType<ActivityFilterProps>;
  /** The middle of the name of an exported file. */
  exportName?: string;
  /** Loads what a pressed row stands for. */
  load: (row: ActivityRow, filter: string) => Promise<Detail>;
  /**
   * Called on each render while a detail is held, so it sees the current host and props.
   */
  renderDetail: (detail: Detail, host: DetailHost) => ReactNode;
}

/**
 * What each entry needs from the tab around it.
 */
interface Opened {
  Row?: ComponentType<ActivityRowProps>;
  open: (row: ActivityRow) => void;
  /** The one whose detail is on its way. */
  opening?: ActivityRow;
}
/**
 * Outside a provider there is no row component, and entries draw nothing.
 */
const Rows = createContext<Opened>({ open: () => undefined });

/** The list knows its rows by their component, which has to stay the same. */
function Entry({ item }: HistoryItemProps<ActivityRow>) {
  const { Row, open, opening } = use(Rows);
  // A filter key without a row component leaves its entries blank instead of failing.
  if (!Row) return null;
  // The pressed row is found by identity, not by an id, so the indicator covers only the very
  // object that was pressed.
  return (
    <View aria-busy={opening === item}>
      <Row item={item} onPress={() => open(item)} />
      {opening === item && (
        <View pointerEvents="none" style={styles.opening}>
          <ActivityIndicator color={Colors.mariner} />
        </View>
      )}
    </View>
  );
}

/** What the lists of the history have in common: filters, an export, rows, and one of them in detail. */
export function ActivityTab<Detail>(props: FrameProps<Detail>) {
  const { route, activeIndex = 0, isOpen, rows, Filter, exportName, load, renderDetail } = props;
  const { filters = [] } = route;
  // An index out of range falls back to the first filter; without filters this stays undefined and
  // the tab draws nothing.
  const [active, setActive] = useState(filters[activeIndex] ?? filters[0]);
  const [detail, setDetail] = useState<Detail>();
  // Set by the detail through setLoading; while it is true, the sheet gets disableDropCancel.
  const [isHeld, setHeld] = useState(false);
  // A ref changes at once, whereas state waits for the next render, so a quick second press is
  // stopped here. The state beside it only serves to show the indicator.
  const isOpening = useRef(false);
  const [opening, setOpening] = useState<ActivityRow>();
  const list = useRef<HistoryListHandle>(null);
  const sheet = useRef<BottomSheetModalHandle>(null);
  // Has to come after all the hooks, which React needs in the same order on each render.
  if (!active) return null;

  const open = async (row: ActivityRow) => {
    // The detail that is shown has to be that of the row that was pressed.
    if (isOpening.current) return;
    // Set before the first await, so no other press can slip in between.
    isOpening.current = true;
    setOpening(row);
    try {
      // Uses the filter that was active at the time of the press, even if another is chosen while
      // loading.
      const found = await load(row, active.key);
      // Asked only after the wait: if the tab is no longer open by then, the result is dropped and
      // no sheet appears. An error is kept quiet in the same way.
      if (isOpen()) {
        setDetail(found);
        sheet.current?.open();
      }
    } catch {
      if (isOpen()) tellPlainly('common.error');
    }
    // Reached after success and failure alike, since the catch ends the error; without it no
    // further row could be opened.
    setOpening(undefined);
    isOpening.current = false;
  };
  const host: DetailHost = {
    navigation: { navigate },
    // Only closes the sheet; the detail stays in state until another one replaces it.
    onDismiss: () => sheet.current?.close(),
    // Lets a detail renew the list behind it, for instance after changing the record it shows.
    onRefreshList: () => void list.current?.onRenew(),
    setLoading: setHeld,
  };

  return (
    <View style={styles.tab}>
      <View style={styles.header}>
        <Dropdown filters={filters} index={activeIndex} onChangeValue={setActive} containerStyle={styles.chips} />
        {active.filterUrl && (
          <Filter activeRoute={active} onFilter={(pairs) => void list.current?.onFilter(active.filterUrl, pairs)} />
        )}
        {exportName && active.exportUrl && <ExportButton url={active.exportUrl} name={exportName} />}
      </View>
      <Rows.Provider value={{ Row: rows[active.key], open: (row) => void open(row), opening }}>
        <HistoryList ref={list} url={active.url} ItemComponent={Entry} />
      </Rows.Provider>
      <BottomSheetModal ref={sheet} disableDropCancel={isHeld}>
        {detail !== undefined && renderDetail(detail, host)}
      </BottomSheetModal>
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 4,
    minHeight: 44,
    paddingHorizontal: MainHorizontal,
  },
  chips: { flex: 1 },
  opening: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: '#FFFFFF99' },
});
