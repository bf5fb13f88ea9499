/*
 * Loads one investment, shows its figures and offers the step that its status allows: cancel a
 * sale, cancel a purchase or end the term early. The outer component handles loading, failure and
 * the handle for reloading; `Detail` is mounted once there is data and runs the changes through
 * `useInvestmentChanges`. Both report to the same `setLoading`, the one for the first load and the
 * other for a change underway.
 */
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { type LoInvestment, loPoolUrl, plainRate, useLoInvestment } from '../../../api';
import { FilledButton } from '../../../components/buttons/filledButton';
import { Flag } from '../../../components/display/flag';
import { Text } from '../../../components/display/text';
import { Footer } from '../../../components/pages/footer';
import { LoadFailed } from '../../../components/pages/loadFailed';
import type { ScreenNavigation } from '../../../components/pages/screen';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { Tooltips } from '../../../components/sheets/tooltips';
import { tText } from '../../../i18n';
import { ALLOW_SELL_MIN_AMOUNT, NavigationEnumTypes as Route } from '../../../tables';
import { readable } from '../../../theme';
import { type Amount, Utils } from '../../../utils';
import { InvestmentDetailStyle as styles } from './InvestmentDetailStyle';
import { LoanFacts } from './LoanFacts';
import { RenderItem } from './RenderItem';
import { SellInvestModal } from './SellInvestModal';
import { useInvestmentChanges } from './useInvestmentChanges';

export interface InvestmentDetailHandle {
  /** Loads the investment anew. */
  getData: () => Promise<void>;
}

interface AccountHistoryDetailProps {
  id: LoInvestment['id'];
  /** Where it is asked for, with "{id}". */
  url: string;
  /** Covers the screen. */
  setLoading: (isLoading: boolean) => void;
  /**
   * `isFocused` and `goBack` are handed on to `useInvestmentChanges`; the loan's facts need
   * `navigate` alone.
   */
  navigation: Pick<ScreenNavigation, 'navigate' | 'isFocused' | 'goBack'>;
  ref?: Ref<InvestmentDetailHandle>;
}

/** One investment in a loan of a partner, and what can be done with it. Stands in a screen that scrolls. */
export function AccountHistoryDetailBuyBackGuaranteed(props: AccountHistoryDetailProps) {
  const { id, url, setLoading, navigation, ref } = props;
  // The id is encoded because it becomes part of an address: `a/b` goes in as `a%2Fb` and doesn't
  // add a step to the path.
  const investment = useLoInvestment(url.replace('{id}', encodeURIComponent(id)));
  const { data, loading, failed } = investment;
  // Without a dependency list the handle is renewed at each render, so `getData` calls the current
  // `reload`.
  useImperativeHandle(ref, () => ({ getData: investment.reload }));

  // True just while there is nothing to show yet. Loading anew with data at hand leaves the screen
  // uncovered.
  const isWaiting = loading && !data;
  useEffect(() => setLoading(isWaiting), [isWaiting, setLoading]);

  // Nothing is ordered by what may have changed.
  if (failed) return <LoadFailed onRetry={() => void investment.reload()} />;
  // Nothing is drawn before the data is there; the cover from `setLoading` stands in for it
  // meanwhile.
  return data ? <Detail investment={data} setLoading={setLoading} navigation={navigation} /> : null;
}

const group = 'account_history_detail.buy_back_guaranteed';
const money = (amount: Amount) => Utils.formatCoins(amount, 'USD');

const colorOf = (status: string) => ({ color: readable(Utils.getColorStatus(status)) });

/** Money that still waits for its way to the partner says until when. */
function Status({ investment }: { investment: LoInvestment }) {
  const { status, settlement_date } = investment;
  // A status without a translation shows its own name instead of a text key.
  const label = tText(`${group}.status.${status}`, { defaultValue: status });
  const style = [styles.value, colorOf(status)];
  // Every status but 'ready' is plain text. For 'ready' the label opens a tooltip with the date of
  // settlement.
  if (status !== 'ready') return <Text originalValue={label} style={style} />;
  return (
    <Tooltips
      label={label}
      labelStyle={style}
      des={`${group}.investment_status_initial`}
      desValues={{ date: Utils.formatDate(settlement_date, 'ddd, MMMM D, YYYY HH:mm a') }}
    />
  );
}

type DetailProps = Pick<AccountHistoryDetailProps, 'setLoading' | 'navigation'> & { investment: LoInvestment };

function Detail({ investment, setLoading, navigation }: DetailProps) {
  const { status, type, amount, loan, purchased_investment } = investment;
  const sheet = useRef<BottomSheetModalHandle>(null);
  const changes = useInvestmentChanges(investment, navigation);
  const isBusy = changes.running !== undefined;
  // The cleanup uncovers the screen when `Detail` goes away in the middle of a change, for
  // instance when a reload fails and the retry takes its place. Without it the cover could stay.
  useEffect(() => {
    setLoading(isBusy);
    return () => setLoading(false);
  }, [isBusy, setLoading]);

  // Reached from the link that shows for a 'pending' investment of type 'void'. The next screen
  // gets the address of the pool and the investment itself, with the loan's remaining days added
  // as `days`.
  const openPool = () =>
    navigation.navigate(Route.SECONDARY_MARKET_PENDING, {
      url: loPoolUrl(purchased_investment),
      data: { ...investment, days: loan.remaining_in_days },
    });
  const endEarly = () => {
    // From the minimum upwards, the minimum itself included, the sheet asks how much to sell.
    // Anything smaller can't be split and is sold whole without the sheet.
    if (Number(amount) >= ALLOW_SELL_MIN_AMOUNT) sheet.current?.open();
    else void changes.sellWhole();
  };

  // The footer follows the status: 'voiding' cancels the sale, 'pending' cancels the purchase,
  // 'voided' has no button and the rest can end the term early. A new status falls into that last
  // group unless it is added to the list. The buttons are disabled during a change, so a second
  // order can't be started from them.
  return (
    <View style={styles.frame}>
      <View style={styles.body}>
        <View style={styles.heading}>
          <Flag id={loan.issued_country} />
          <Text role="heading" originalValue={loan.original_id} style={styles.number} />
          {status === 'pending' && type === 'void' && (
            <Text value="pro.secondary_market.pending_title" onPress={openPool} style={[styles.pool, styles.link]} />
          )}
        </View>
        {Boolean(status) && (
          <Text
            originalValue={tText(`${group}.status.${status}`, { defaultValue: status })}
            style={[styles.status, colorOf(status)]}
          />
        )}
        <RenderItem label={`${group}.date_invested`} value={Utils.calculateTermEnd(investment.created_at)} />
        <RenderItem label={`${group}.total_investment_amount`} value={money(amount)} />
        <RenderItem
          label={`${group}.investment_status`}
          help={`${group}.investment_status_help`}
          value={<Status investment={investment} />}
        />
        <RenderItem
          label={`${group}.total_payment_received`}
          help={`${group}.total_payment_received_help`}
          value={money(investment.received_total_amount)}
        />
        <RenderItem label={`${group}.interest_rate`} value={`${plainRate(investment.rate)}%`} />
        <RenderItem
          label={`${group}.interest_accrued`}
          help={`${group}.interest_accrued_help`}
          value={money(investment.received_interest_amount)}
        />
        <RenderItem
          label={`${group}.pending_payment`}
          help={`${group}.pending_payment_help`}
          value={money(investment.pending_total_amount)}
        />
        <RenderItem label={`${group}.late_payment_amount`} value={money(investment.late_total_amount)} />
        <LoanFacts investment={investment} navigation={navigation} />
      </View>
      <Footer>
        {(status === 'voiding' || status === 'pending') && (
          <FilledButton
            title="common.button.cancel"
            btnType="cancel"
            disabled={isBusy}
            onPress={() => void (status === 'voiding' ? changes.cancelSale() : changes.cancelPurchase())}
          />
        )}
        {!['voiding', 'pending', 'voided'].includes(status) && (
          <FilledButton title="account_history_detail.invest.end_term_early" disabled={isBusy} onPress={endEarly} />
        )}
      </Footer>
      <SellInvestModal
        refEndTerm={sheet}
        investAmount={amount}
        onSubmit={(part) => {
          // Closes before the order is sent, so the sheet doesn't stand open over the screen while
          // the sale is underway.
          sheet.current?.close();
          // The sheet hands back what was entered, and `sellAmountOf` makes the amount to sell of
          // it.
          void changes.sell(Utils.sellAmountOf(part));
        }}
      />
    </View>
  );
}
