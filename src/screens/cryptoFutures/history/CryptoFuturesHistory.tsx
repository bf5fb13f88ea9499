/*
 * Shows the futures positions in two tabs, one for those that run and one for those that are over.
 * The kind of money is read once from the route and handed to both lists, so the tabs can't
 * disagree about it. With demo money a mark is laid over the header.
 */
import { StyleSheet } from 'react-native';
import { Images } from '../../../assets/images';
import { HorizontalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { HistoryListTabView, isTrialOf } from '../../../features';
import { ORDER_STATUS_BORROWED, ORDER_STATUS_DONE } from '../../../tables';
import { getHeightStatusBar } from '../../../theme';
import { ShowIconVirtual } from '../parts/ShowIconVirtual';
import { CryptoFuturesHistoryDone } from './CryptoFuturesHistoryDone';
import { CryptoFuturesHistoryRunning } from './CryptoFuturesHistoryRunning';

/**
 * The key is an order status with two uses: `renderScene` chooses the list by it, and it ends the
 * translation key of the title.
 */
const tabs = [ORDER_STATUS_BORROWED, ORDER_STATUS_DONE].map((key) => ({
  key,
  title: `crypto_futures.history.menus.${key}`,
}));

/** The positions of one kind of money: those that run, and those that are over. */
export function CryptoFuturesHistory({ route }: ScreenProps<{ trial?: boolean | string } | undefined>) {
  // The parameter can be missing or a text, while the lists take a plain boolean.
  const trial = isTrialOf(route.params?.trial);
  return (
    <Wrapper theme="dark" bgImage={Images.bgDarkSmall} bgSmall scrollEnabled={false}>
      <HorizontalHeader title="crypto_futures.history.title" />
      {trial && <ShowIconVirtual style={styles.mark} />}
      <HistoryListTabView
        theme="dark"
        initialRoutes={tabs}
        renderScene={({ route: { key } }) =>
          key === ORDER_STATUS_BORROWED ? (
            <CryptoFuturesHistoryRunning trial={trial} />
          ) : (
            <CryptoFuturesHistoryDone trial={trial} />
          )
        }
      />
    </Wrapper>
  );
}

/** In the empty corner of the header, below the phone's own signs. */
const styles = StyleSheet.create({ mark: { top: getHeightStatusBar() + 3 } });
