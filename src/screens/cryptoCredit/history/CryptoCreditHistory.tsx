import { useState } from 'react';
import { BorrowServices } from '../../../api';
import { useReturn } from '../../../components/pages/hooks';
import type { ScreenProps } from '../../../components/pages/screen';
import { AccountHistory } from '../../../features';
import { AccountHistoryTypes } from '../../../tables';
import { indexOf, initialRoutes, withCounts } from './tabs';

interface HistoryParams {
  activeTab?: string | null;
  activeKey?: string;
}

/** The coins that were bought on credit. */
export function CryptoCreditHistory({ navigation, route }: ScreenProps<HistoryParams | undefined>) {
  const { activeTab, activeKey } = route.params ?? {};
  const [routes, setRoutes] = useState(initialRoutes);
  const [index, setIndex] = useState(() => indexOf(activeTab ?? activeKey));
  const count = async () => setRoutes(withCounts((await BorrowServices.getLoanCounts(1)) ?? {}));
  const recount = () => void count().catch(() => undefined);
  useReturn(recount);
  return (
    <AccountHistory
      navigation={navigation}
      route={route}
      title="crypto_credit.title"
      type={AccountHistoryTypes.LOAN}
      routes={routes}
      index={index}
      onChangeTab={setIndex}
      onGetSummary={count}
      onRefresh={recount}
    />
  );
}
