import { type ComponentType, createContext, use, useEffect, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { checkCountry, FilledButton, HorizontalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import type { TabRoute } from '../../../components/pages/tabView';
import {
  HistoryList,
  HistoryListTabView,
  isTrialOf,
  ModeSwitch,
  type PositionKind,
  type ShortPositionHandle,
  ShortPositionSheet,
} from '../../../features';
import type { HistoryListProps } from '../../../features/history/historyList';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route, type ShortSellingHistoryTab } from '../../../tables';
import { MainHorizontal } from '../../../theme';

export type HistoryProps = ScreenProps<{ isTrial?: unknown; activeTabKey?: ShortSellingHistoryTab } | undefined>;

interface Host {
  isTrial: boolean;
  /** Shows a record in a sheet. */
  open: (id: number, kind: PositionKind) => void;
}
/** What rows and buttons know of the history around them. */
const History = createContext<Host>({ isTrial: false, open: () => undefined });

// biome-ignore lint/suspicious/noExplicitAny: each row knows the fields of its own records
type Opened = ComponentType<{ item: any; onPress: () => void }>;

/** A row that opens its record. The list knows its rows by their component, which has to stay the same. */
export const opening = (Item: Opened, kind: PositionKind) =>
  function OpeningRow({ item }: { item: { ID: number } }) {
    const { open } = use(History);
    return <Item item={item} onPress={() => open(item.ID, kind)} />;
  };

export interface ShortTab extends TabRoute {
  url: string;
  Row: HistoryListProps['ItemComponent'];
  /** Where the button below leads. */
  next: 'SHORT_SELLING_ADVANCE' | 'SHORT_SELLING_ADVANCE_TRANSFER' | 'SHORT_SELLING_BASIC';
}

/** Opens in the mode that is looked at: nobody who practises stakes real money by it. */
function Next({ route: { next } }: { route: ShortTab }) {
  const { isTrial } = use(History);
  const isTransfer = next === Route.SHORT_SELLING_ADVANCE_TRANSFER;
  return (
    <View style={{ paddingHorizontal: MainHorizontal, paddingTop: 10 }}>
      <FilledButton
        title={isTransfer ? 'short_selling.transfer' : 'short_selling.confirm'}
        onPress={() => {
          if (isTransfer || checkCountry()) navigate(next, { isTrial });
        }}
      />
    </View>
  );
}

interface ShortHistoryProps extends Pick<HistoryProps, 'route'> {
  /** A text key. */
  heading: string;
  tabs: ShortTab[];
  tabStyle?: StyleProp<ViewStyle>;
}

/** A history of short selling, on real or on demo money. */
export function ShortHistory({ route: { params }, heading, tabs, tabStyle }: ShortHistoryProps) {
  const [isTrial, setTrial] = useState(isTrialOf(params?.isTrial));
  // Whoever is led here once more comes for another list.
  useEffect(() => setTrial(isTrialOf(params?.isTrial)), [params]);
  const sheet = useRef<ShortPositionHandle>(null);
  const open = (id: number, kind: PositionKind) => sheet.current?.open({ id, kind, isTrial });
  return (
    <Wrapper bgImage={false} scrollEnabled={false} enabledAvoidKeyboard={false}>
      <HorizontalHeader heading={heading} title={<ModeSwitch theme="light" isTrial={isTrial} onChange={setTrial} />} />
      <History.Provider value={{ isTrial, open }}>
        <HistoryListTabView
          initialRoutes={tabs}
          activeKey={params?.activeTabKey}
          tabStyle={tabStyle}
          ListFooterComponent={Next}
          renderScene={({ route: { url, Row } }) => <HistoryList url={url} isTrial={isTrial} ItemComponent={Row} />}
        />
      </History.Provider>
      <ShortPositionSheet ref={sheet} isTrial={isTrial} />
    </Wrapper>
  );
}
