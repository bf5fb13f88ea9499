import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { HorizontalHeader } from '../../../components/pages/horizontalHeader';
import RenderTabBar from '../../../components/pages/renderTabBar';
import type { ScreenProps } from '../../../components/pages/screen';
import { TabView } from '../../../components/pages/tabView';
import { Wrapper } from '../../../components/pages/wrapper';
import { AccountHistoryTypes, NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';
import { AccountHistoryList, type AccountHistoryListHandle } from './AccountHistoryList';
import type { HistoryRoute } from './types';

export interface AccountHistoryHandle {
  /** Loads the list of one tab anew, if it has been opened. */
  reload: (key: string) => Promise<void>;
}

export interface AccountHistoryProps
  extends Pick<ScreenProps<{ activeTab?: string | null } | undefined>, 'navigation' | 'route'> {
  /** The text key of the header. */
  title?: string;
  titleDes?: string;
  routes: HistoryRoute[];
  index: number;
  onChangeTab: (index: number) => void;
  /** Loads the screen's summary: counts and the first tab. The tabs wait for it. */
  onGetSummary: () => unknown;
  /** Refreshes the summary. */
  onRefresh: () => unknown;
  type?: string;
  headerComponent?: ReactNode;
  ref?: Ref<AccountHistoryHandle>;
}

/** A history with one list a tab. The screen owns the tabs and their counts. */
export function AccountHistory(props: AccountHistoryProps) {
  const { title, titleDes, routes, index, onChangeTab, onRefresh, type, headerComponent, navigation, route } = props;
  const [isReady, setReady] = useState(false);
  const lists = useRef(new Map<string, AccountHistoryListHandle>());
  useImperativeHandle(props.ref, () => ({ reload: async (key) => lists.current.get(key)?.onRefresh() }));

  const begin = useEffectEvent(async () => {
    try {
      await props.onGetSummary();
    } catch {
      // The tabs are there all the same, without their counts.
    }
    setReady(true);
  });
  useEffect(() => void begin(), []);

  const activeTab = route.params?.activeTab;
  const seenTab = useRef(activeTab);
  const follow = useEffectEvent(() => {
    navigation.setParams({ activeTab: null });
    onRefresh();
  });
  useEffect(() => {
    if (seenTab.current === activeTab) return;
    seenTab.current = activeTab;
    follow();
  }, [activeTab]);

  // Records of other kinds have no detail there.
  const detailRoute = type === AccountHistoryTypes.BUY_BACK_GUARANTEED ? Route.ACCOUNT_HISTORY_DETAIL : undefined;
  return (
    <Wrapper
      bgImage={null}
      scrollEnabled={false}
      enabledAvoidKeyboard={false}
      style={{ backgroundColor: Colors.white }}
      initLoading={!isReady}
    >
      <HorizontalHeader title={title} />
      {headerComponent}
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={onChangeTab}
        renderTabBar={(bar) => <RenderTabBar {...bar} tabStyle={{ width: 'auto' }} scrollEnabled />}
        renderScene={({ route: tab }) =>
          tab.renderContent ? (
            tab.renderContent()
          ) : (
            <AccountHistoryList
              ref={(list) => {
                if (list) lists.current.set(tab.key, list);
                return () => void lists.current.delete(tab.key);
              }}
              url={tab.url}
              fields={tab.field}
              ItemComponent={tab.ItemComponent}
              order={tab.key}
              title={tab.title}
              titleDes={titleDes}
              detailUrl={tab.detailUrl}
              detailRoute={detailRoute}
              type={type}
              navigation={navigation}
            />
          )
        }
      />
    </Wrapper>
  );
}
