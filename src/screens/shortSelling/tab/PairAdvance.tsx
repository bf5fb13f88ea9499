import { useFocusEffect } from '@react-navigation/native';
import History from 'lucide-react-native/icons/history';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type CollateralPair, refresh, usePairs } from '../../../api';
import { BottomSheetModal, CryptoStyles, FilledButton, mayShort } from '../../../components';
import { CryptoTabPage, cryptoTabStyles } from '../../../components/pages/cryptoTabBar';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { setToast, store } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';
import { ShortSellingCalc, Utils } from '../../../utils';
import { dollars, unknown } from './figures';
import { PairAdvanceItem } from './PairAdvanceItem';
import { PairAdvanceItemDetail } from './PairAdvanceItemDetail';
import { ShortHead } from './ShortHead';

/** Interest grows and limits are met while somebody looks elsewhere. */
const look = () => void refresh('api/collateral-pairs/');

interface PairAdvanceProps {
  /** The crypto tab is in front. */
  isFocus?: boolean;
  setLoading: (isLoading: boolean) => void;
}

/** Short selling by pairs: each has its own collateral. */
export function PairAdvance({ isFocus, setLoading }: PairAdvanceProps) {
  const [isTrial, setTrial] = useState(false);
  const { data: pairs, failed, reload } = usePairs(isTrial);
  const [chosen, setChosen] = useState<CollateralPair['ID']>();
  const sheet = useRef<BottomSheetModalHandle>(null);
  useFocusEffect(look);

  const params = { pair: pairs?.[0], isTrial };
  const repay = () => {
    if (pairs?.some(({ BorrowBalance }) => Number(BorrowBalance) > 0)) {
      navigate(Route.SHORT_SELLING_ADVANCE_REPAYMENT, params);
    } else store.dispatch(setToast({ message: 'short_selling.no_borrowed', message_props: {}, no_send_report: true }));
  };
  const total = (sum: (pairs: CollateralPair[]) => number, decimals?: number) =>
    pairs ? `${Utils.formatCollateralAmountDisplay(sum(pairs), decimals)} USD` : unknown;
  const pair = pairs?.find(({ ID }) => ID === chosen);
  return (
    <>
      <CryptoTabPage
        onRefresh={reload}
        isWaiting={!pairs && !failed}
        setLoading={setLoading}
        isMissing={!pairs && failed}
      >
        <ShortHead
          balance={dollars(pairs && ShortSellingCalc.getTotalShortSellingBalance(pairs))}
          figures={[
            ['crypto.total_realized_pnl', total(ShortSellingCalc.getTotalPnLAmount, 2)],
            ['crypto.total_collateral_balance', total(ShortSellingCalc.getTotalCollateralBalance)],
            ['crypto.total_debt', total(ShortSellingCalc.getTotalDebt, 2)],
            ['crypto.total_interest', total(ShortSellingCalc.getTotalInterest, 2)],
          ]}
          isTrial={isTrial}
          onTrial={setTrial}
          right={
            <Pressable
              role="button"
              aria-label={t('common.history')}
              onPress={() => navigate(Route.SHORT_SELLING_ADVANCE_HISTORY, { isTrial })}
              style={({ pressed }) => [styles.history, pressed && styles.pressed]}
            >
              <History size={20} strokeWidth={1.75} color={Colors.white} />
            </Pressable>
          }
        >
          <View style={styles.buttons}>
            <FilledButton
              title="crypto.borrow"
              onPress={() => mayShort() && navigate(Route.SHORT_SELLING_ADVANCE, params)}
              style={CryptoStyles.btn}
            />
            <FilledButton
              title="crypto.repay"
              btnType="secondary"
              disabled={!pairs}
              onPress={repay}
              style={[CryptoStyles.btn, CryptoStyles.btnMid]}
            />
            <FilledButton
              title="crypto.transfer"
              btnType="secondary"
              onPress={() => navigate(Route.SHORT_SELLING_ADVANCE_TRANSFER, params)}
              style={CryptoStyles.btn}
            />
          </View>
        </ShortHead>
        <View style={cryptoTabStyles.cards}>
          {pairs?.map((one) => (
            <PairAdvanceItem
              key={one.ID}
              pair={one}
              isFocus={isFocus}
              onPress={() => {
                setChosen(one.ID);
                sheet.current?.open();
              }}
            />
          ))}
        </View>
      </CryptoTabPage>
      <BottomSheetModal ref={sheet} theme="dark" label={ShortSellingCalc.getPairName(pair)} contentStyle={styles.sheet}>
        {pair && <PairAdvanceItemDetail pair={pair} isTrial={isTrial} onClose={() => sheet.current?.close()} />}
      </BottomSheetModal>
    </>
  );
}

const styles = StyleSheet.create({
  history: { width: 36, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  buttons: { flexDirection: 'row' },
  sheet: { backgroundColor: Colors.codGray19 },
});
