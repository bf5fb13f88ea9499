import { useEffect, useState } from 'react';
import { HeaderLink, SwitchMenu, VerticalHeader, Wrapper } from '../../../components';
import type { BodyTable, ScreenProps } from '../../../components/pages/screen';
import { CommonReducerEnums, store, updateReduxAction } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { WithdrawFiat } from '../fiat/WithdrawFiat';

const menus = [
  {
    key: Route.WITHDRAW_FIAT,
    title: 'home.usd',
    heading: 'withdraw_fiat.title',
    subtitle: 'withdraw_fiat.detail',
    history: { activeTab: 'WITHDRAWALS' },
  },
  {
    key: Route.WITHDRAW_CRYPTO,
    title: 'home.crypto',
    heading: 'withdraw_crypto.title',
    subtitle: undefined,
    history: { activeTab: 'WITHDRAWALS', type: 'crypto' },
  },
] as const;

interface WithdrawParams {
  /** 0 for dollars, 1 for coins; a link brings it as a text. */
  tabIndex?: number | string;
}

/** The way out for money: dollars to a bank, coins to a wallet. Another area hands in the list of coins. */
export function Withdraw({
  navigation,
  route,
  bodies,
}: ScreenProps<WithdrawParams | undefined> & { bodies: BodyTable }) {
  const startsWithCoins = route.name === Route.WITHDRAW_CRYPTO || Number(route.params?.tabIndex) === 1;
  const [active, setActive] = useState(startsWithCoins ? 1 : 0);
  const [loading, setLoading] = useState(true);
  const [requesting, setRequesting] = useState(false);
  const menu = active === 1 ? menus[1] : menus[0];
  const Coins = bodies[Route.WITHDRAW_CRYPTO];

  useEffect(() => {
    store.dispatch(updateReduxAction(CommonReducerEnums.withdrawMenu, String(active)));
  }, [active]);
  const select = (position: number) => {
    setLoading(true);
    setActive(position === 1 ? 1 : 0);
  };

  return (
    <Wrapper theme="dark" scrollEnabled={active === 0} loading={loading || requesting}>
      <VerticalHeader
        title={menu.heading}
        subtitle={menu.subtitle}
        titleMenu={<SwitchMenu menus={menus} activeMenu={active} onSelectType={select} disabled={requesting} />}
        right={
          <HeaderLink text="common.history" onPress={() => navigation.navigate(Route.ACCOUNT_ACTIVITY, menu.history)} />
        }
      />
      {active === 0 && (
        <WithdrawFiat
          navigation={navigation}
          loading={loading}
          setLoading={setLoading}
          requesting={requesting}
          setRequesting={setRequesting}
        />
      )}
      {active === 1 && Coins && <Coins navigation={navigation} loading={loading} setLoading={setLoading} />}
    </Wrapper>
  );
}
