import { useFocusEffect } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { refreshShorts, useFunds, useShortOrders } from '../../../api';
import { checkCountry, FilledButton } from '../../../components';
import {
  CryptoTabHead,
  CryptoTabPage,
  cryptoTabStyles,
  InnerTabBar,
  NoCards,
} from '../../../components/pages/cryptoTabBar';
import { ModeSwitch, type ShortPositionHandle, ShortPositionSheet } from '../../../features';
import { navigate } from '../../../navigation/navigationRef';
import { type CollateralPairOrder, PAIR_ORDER_STATUS, NavigationEnumTypes as Route } from '../../../tables';
import { ShortSellingCalc, Utils } from '../../../utils';
import { PairBasicClosedItem, PairBasicRunningItem } from './PairBasicItem';

const PAIRS_BASIC_TAB_KEYS = { OPENING: 'opening', CLOSED: 'closed' } as const;
const tabs = [
  { key: PAIRS_BASIC_TAB_KEYS.OPENING, title: 'crypto.borrowing' },
  { key: PAIRS_BASIC_TAB_KEYS.CLOSED, title: 'crypto.done' },
];

const look = () => void refreshShorts();

interface PairsProps {
  /** The crypto tab is in front. */
  isFocus?: boolean;
  setLoading: (isLoading: boolean) => void;
}

/** Short selling in its simple mode: order by order. */
export function Pairs({ isFocus, setLoading }: PairsProps) {
  const [isTrial, setTrial] = useState(false);
  const [index, setIndex] = useState(0);
  const running = useShortOrders(isTrial, PAIR_ORDER_STATUS.RUNNING);
  const closed = useShortOrders(isTrial, PAIR_ORDER_STATUS.DONE);
  const funds = useFunds(isTrial);
  const sheet = useRef<ShortPositionHandle>(null);
  useFocusEffect(look);

  const total = (
    orders: CollateralPairOrder[] | undefined,
    sum: (orders: CollateralPairOrder[]) => number,
    decimals = 2,
  ) => orders && `${Utils.formatCollateralAmountDisplay(sum(orders), decimals)} USD`;
  const open = (kind: 'BORROWED' | 'DONE') => (order: CollateralPairOrder) =>
    sheet.current?.open({ id: order.ID, kind, isTrial });
  const isClosed = tabs[index]?.key === PAIRS_BASIC_TAB_KEYS.CLOSED;
  const orders = isClosed ? closed.data : running.data;
  return (
    <>
      <CryptoTabPage loads={[running, closed, funds]} setLoading={setLoading}>
        <CryptoTabHead
          balance={{ value: funds.data, desc: 'crypto.available_balance_desc' }}
          switcher={<ModeSwitch isTrial={isTrial} onChange={setTrial} />}
          figures={[
            ['crypto.total_realized_pnl', total(closed.data, ShortSellingCalc.getTotalPNL)],
            ['crypto.total_collateral_balance', total(running.data, ShortSellingCalc.getTotalCollateralBalance)],
            ['crypto.total_debt', total(running.data, ShortSellingCalc.getTotalDebt)],
            ['crypto.total_interest', total(running.data, ShortSellingCalc.getTotalInterest, 8)],
          ]}
        >
          <FilledButton
            title="crypto.borrow"
            onPress={() => checkCountry() && navigate(Route.SHORT_SELLING_BASIC, { isTrial, goBack: true })}
          />
        </CryptoTabHead>
        <InnerTabBar tabs={tabs} index={index} onIndexChange={setIndex} />
        <View style={cryptoTabStyles.cards}>
          {orders?.length === 0 && <NoCards />}
          {orders?.map((order) =>
            isClosed ? (
              <PairBasicClosedItem key={order.ID} item={order} onPress={open('DONE')} />
            ) : (
              <PairBasicRunningItem key={order.ID} item={order} isFocus={isFocus} onPress={open('BORROWED')} />
            ),
          )}
        </View>
      </CryptoTabPage>
      <ShortPositionSheet ref={sheet} isTrial={isTrial} />
    </>
  );
}
