import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { askLoSummary, useLoSummary } from '../../../api';
import type { ScreenProps } from '../../../components/pages/screen';
import type { AccountHistoryHandle } from '../../../features/history/accountHistory';
import { AccountHistoryTypes } from '../../../tables';
import { indexOf, type LoHistoryRoute, withCounts } from './tabs';

/** Each names a tab; the first one that is there counts. */
export interface LoHistoryParams {
  type?: string | null;
  activeTab?: string | null;
  activeKey?: string | null;
}

/**
 * The tabs of a history of loan investments, with their counts, for `AccountHistory`. `firstOf` chooses one when nobody
 * has asked for any.
 */
export function useLoHistory(
  initialRoutes: LoHistoryRoute[],
  { navigation, route }: Pick<ScreenProps<LoHistoryParams | undefined>, 'navigation' | 'route'>,
  firstOf: (routes: LoHistoryRoute[]) => number = () => 0,
) {
  const { type, activeTab, activeKey } = route.params ?? {};
  const [first] = useState(type || activeTab || activeKey);
  const [index, setIndex] = useState(() => (first ? indexOf(initialRoutes, first) : 0));
  const history = useRef<AccountHistoryHandle>(null);
  const summary = useLoSummary();
  const choose = async () => {
    const entries = await askLoSummary();
    if (!first) setIndex(firstOf(withCounts(initialRoutes, entries)));
  };

  // The same tab can be asked for again: a request that was followed is forgotten.
  const wanted = type || activeKey;
  const isOpen = useRef(false);
  const follow = useEffectEvent((key: string) => {
    navigation.setParams({ type: undefined, activeKey: undefined });
    if (!isOpen.current) return;
    const place = indexOf(initialRoutes, key);
    setIndex(place);
    void history.current?.reload(initialRoutes[place]?.key ?? '');
    void summary.reload();
  });
  useEffect(() => {
    if (wanted) follow(wanted);
    isOpen.current = true;
  }, [wanted]);

  return {
    ref: history,
    navigation,
    route,
    routes: withCounts(initialRoutes, summary.data ?? []),
    index,
    onChangeTab: setIndex,
    onGetSummary: choose,
    onRefresh: summary.reload,
    type: AccountHistoryTypes.BUY_BACK_GUARANTEED,
  };
}
