/*
 * Draws the crypto tab's view of all collateral pairs: totals at the top, a card for each pair,
 * and a sheet with the details of the one that was pressed. The mode chosen by the switch decides
 * which pairs usePairs loads, and it travels with every navigation from here. The sheet keeps no
 * copy of a pair; it looks the chosen ID up in the current list, so refreshed figures reach it
 * while it is open.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CollateralPair, refreshShorts, usePairs } from '../../../api';
import { BottomSheetModal, checkCountry, FilledButton } from '../../../components';
import { CryptoTabHead, CryptoTabPage, cryptoTabStyles } from '../../../components/pages/cryptoTabBar';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { ModeSwitch } from '../../../features';
import { navigate } from '../../../navigation/navigationRef';
import { tellPlainly } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';
import { ShortSellingCalc, Utils } from '../../../utils';
import { PairAdvanceItem } from './PairAdvanceItem';
import { PairAdvanceItemDetail } from './PairAdvanceItemDetail';

/** Interest grows and limits are met while somebody looks elsewhere. */
const look = () => void refreshShorts();

interface PairAdvanceProps {
  /** The crypto tab is in front. */
  isFocus?: boolean;
  /**
   * Handed on to the page, which gets the loads and can report their state to whoever shows this
   * tab.
   */
  setLoading: (isLoading: boolean) => void;
}

/** Short selling by pairs: each has its own collateral. */
export function PairAdvance({ isFocus, setLoading }: PairAdvanceProps) {
  // Starts with real money each time the tab is mounted.
  const [isTrial, setTrial] = useState(false);
  const load = usePairs(isTrial);
  const pairs = load.data;
  // Storing the ID and not the pair keeps the sheet from showing old figures after a refresh.
  const [chosen, setChosen] = useState<CollateralPair['ID']>();
  const sheet = useRef<BottomSheetModalHandle>(null);
  // look is defined outside the component, so it stays the same function between renders; a new
  // one each time would run the effect again after every render. Its void also keeps the promise
  // from being returned, as an effect may return nothing but a cleanup function.
  useFocusEffect(look);

  /** Nothing that was opened in one mode stays open in the other. */
  const turn = (next: boolean) => {
    setTrial(next);
    sheet.current?.close();
  };
  // Before the list has loaded, pair is undefined and the screens are opened without a pair.
  const params = { pair: pairs?.[0], isTrial };
  const repay = () => {
    // One pair with a debt is enough: balances of 0 and 0.02 open the repayment, while 0 and
    // undefined lead to the message. The button is disabled until the list is there, so an
    // unloaded list is not mistaken for having no debt.
    if (pairs?.some(({ BorrowBalance }) => Number(BorrowBalance) > 0)) {
      navigate(Route.SHORT_SELLING_ADVANCE_REPAYMENT, params);
    } else tellPlainly('short_selling.no_borrowed');
  };
  // Gives undefined while the list is missing, which keeps an unknown total apart from a real 0.
  // Without decimals the formatter uses its own default.
  const total = (sum: (pairs: CollateralPair[]) => number, decimals?: number) =>
    pairs && `${Utils.formatCollateralAmountDisplay(sum(pairs), decimals)} USD`;
  // Undefined before the first press, or when the chosen ID is not in the current list; the sheet
  // then has no content.
  const pair = pairs?.find(({ ID }) => ID === chosen);
  // Borrowing asks checkCountry first and goes nowhere if it says no; repaying and transferring
  // are open without that question.
  return (
    <>
      <CryptoTabPage loads={[load]} setLoading={setLoading}>
        <CryptoTabHead
          balance={{
            value: pairs && ShortSellingCalc.getTotalShortSellingBalance(pairs),
            desc: 'crypto.available_balance_desc',
          }}
          switcher={<ModeSwitch isTrial={isTrial} onChange={turn} />}
          onHistory={() => navigate(Route.SHORT_SELLING_ADVANCE_HISTORY, { isTrial })}
          figures={[
            ['crypto.total_realized_pnl', total(ShortSellingCalc.getTotalPnLAmount, 2)],
            ['crypto.total_collateral_balance', total(ShortSellingCalc.getTotalCollateralBalance)],
            ['crypto.total_debt', total(ShortSellingCalc.getTotalDebt, 2)],
            ['crypto.total_interest', total(ShortSellingCalc.getTotalInterest, 2)],
          ]}
        >
          <View style={cryptoTabStyles.buttons}>
            <FilledButton
              title="crypto.borrow"
              onPress={() => checkCountry() && navigate(Route.SHORT_SELLING_ADVANCE, params)}
              style={cryptoTabStyles.button}
            />
            <FilledButton
              title="crypto.repay"
              btnType="secondary"
              disabled={!pairs}
              onPress={repay}
              style={cryptoTabStyles.button}
            />
            <FilledButton
              title="crypto.transfer"
              btnType="secondary"
              onPress={() => navigate(Route.SHORT_SELLING_ADVANCE_TRANSFER, params)}
              style={cryptoTabStyles.button}
            />
          </View>
        </CryptoTabHead>
        <View style={cryptoTabStyles.cards}>
          {pairs?.map((one) => (
            <PairAdvanceItem
              key={one.ID}
              pair={one}
              isFocus={isFocus}
              onPress={() => {
                // The ID is set before the sheet opens, so the sheet is drawn with the pair that
                // was pressed.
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

const styles = StyleSheet.create({ sheet: { backgroundColor: Colors.codGray19 } });
