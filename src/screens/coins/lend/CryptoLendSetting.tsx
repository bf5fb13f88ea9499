/*
 * Lists the interest-earning coins on the light theme, without balances, for changing the coin
 * that pays their interest. Rows and sheet are the same components as on the investment page. A
 * failed load and an empty list are told apart by whether there is data at all.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useLentCoins } from '../../../api';
import { ListEmpty, LoadFailed, VerticalHeader, Wrapper } from '../../../components';
import { Colors, getHeightBottomSpace } from '../../../theme';
import { CryptoInvestItem } from './CryptoInvestItem';
import { type PayInterestHandle, PayInterestSheet } from './PayInterestSheet';

/** In which coins interest is paid. */
export function CryptoLendSetting() {
  // The page's loading state appears only while there is no data, so a later reload doesn't blank
  // the rows.
  const coins = useLentCoins();
  // The sheet gets no setLoading here, so this page shows no spinner of its own during a save.
  const sheet = useRef<PayInterestHandle>(null);
  return (
    <Wrapper bgImage={false} scrollEnabled={false} initLoading={coins.loading && !coins.data}>
      <VerticalHeader title="crypto_lend_setting.title" titleStyle={styles.title} />
      {!coins.data && <LoadFailed onRetry={coins.reload} />}
      {coins.data?.length === 0 && <ListEmpty description="account_activity.empty" />}
      <ScrollView contentContainerStyle={styles.list}>
        {coins.data?.map((item) => (
          <CryptoInvestItem
            key={`collateral-item-${item.ID}`}
            item={item}
            onChangeSetting={(coin) => sheet.current?.open(coin)}
            showBalance={false}
            theme="light"
          />
        ))}
      </ScrollView>
      <PayInterestSheet ref={sheet} theme="light" />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  title: { color: Colors.black },
  list: { paddingBottom: getHeightBottomSpace() },
});
