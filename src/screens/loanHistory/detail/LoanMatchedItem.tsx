/*
 * Draws one match of a loan as a header to press and, once expanded, its figures, the automatic
 * top-up switch, the offered actions and the coin purchase of the loan. Which match is open is
 * known to the parent; a press is only reported. The actions are a table of flag, title and
 * handler, filtered by the flags of the match. All but the recall leave the sheet for another
 * screen at once, while the recall asks the server first and leaves only if allowed.
 */
import { Pressable, View } from 'react-native';
import { BorrowServices, type CollateralLoanMatched, matchedStatusName } from '../../../api';
import { ArrowAnimation, FilledButton, NewOrderItem, Text, Toggle } from '../../../components';
import { MatchedItemStyle } from '../../../features/history/investmentHistoryDetail';
import { type TextKey, t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, useWrapping } from '../../../theme';
import { Utils } from '../../../utils';
import { coins, dollars, percent, statusText } from '../parts/amounts';
import { askSystem } from '../parts/ask';
import { useAutoTopup } from '../parts/useAutoTopup';
import { CoinPurchase } from './CoinPurchase';
import type { LoanHistoryDetailMatchedProps } from './LoanHistoryDetailMatched';
import { LoanHistoryDetailStyle as styles } from './LoanHistoryDetailStyle';
import { useRecall } from './useRecall';

/**
 * The list spreads its own props into each item, which is how the loan and onDismiss get here. It
 * derives isExpanded from a single open ID, so an item that kept this state itself could stay open
 * beside another.
 */
interface LoanMatchedItemProps extends LoanHistoryDetailMatchedProps {
  match: CollateralLoanMatched;
  isExpanded: boolean;
  onExpand: () => void;
}

const group = 'account_history_detail.loan';
/**
 * Zero, null and undefined all fail this comparison, so a match without a coin of its own counts
 * as not isolated.
 */
const isIsolated = ({ CryptoID }: CollateralLoanMatched) => CryptoID > 0;

/** What is told of a match, from top to bottom. */
function rowsOf(match: CollateralLoanMatched): [label: TextKey, value: string][] {
  const { Amount, InterestRate, InterestAmount, created_at, TermEnd, Collateral, Crypto } = match;
  const { CollateralAmountRate, LiquidationPrice } = match;
  // These four rows are there for each match. The label is also the React key when they are drawn,
  // so no two rows may share one.
  const rows: [TextKey, string][] = [
    ['common.amount', dollars(Amount)],
    [`${group}.interest`, `(${percent(InterestRate)}) ${dollars(InterestAmount)}`],
    [`${group}.created`, Utils.calculateTermEnd(created_at)],
    [`${group}.due`, Utils.calculateTermEnd(TermEnd)],
  ];
  // What follows describes the coin of the match itself, which the others don't have.
  if (!isIsolated(match)) return rows;
  // A figure that is zero or absent gets no row, rather than one that claims a collateral or a
  // price of 0.
  if (Collateral > 0) rows.push([`${group}.collateral`, coins(Collateral, Crypto?.Symbol)]);
  if (CollateralAmountRate > 0) rows.push([`${group}.collateral_value`, `${CollateralAmountRate} %`]);
  if (LiquidationPrice > 0) {
    rows.push([`${group}.liquidation_price`, `${Utils.formatCurrencyByLocale(LiquidationPrice, 8)} USD`]);
  }
  return rows;
}

function AutoTopup({ match }: { match: CollateralLoanMatched }) {
  // The rates come from the coin of the match, not from the collateral of the loan. Without a coin
  // both are undefined.
  const { LiqPer: liquidateRate, Liq3Per: autoTopUpRate } = match.Crypto ?? {};
  const topup = useAutoTopup({
    record: match,
    ask: askSystem,
    // The text is the one of the credit line, whose placeholders have other names than those in
    // the loan's question; hence the renaming above.
    question: (isOn) =>
      t(`crypto_credit_line.${isOn ? 'disable' : 'enable'}_auto_topup_question`, { liquidateRate, autoTopUpRate }),
    order: (isOn) => BorrowServices.setMatchAutoTopup(match.ID, isOn),
  });
  return <Toggle label={`${group}.auto_topup`} labelStyle={styles.toggleLabel} style={styles.toggle} {...topup} />;
}

/** What one lender gave of a loan: a band that opens, with what can be done. */
export function LoanMatchedItem(props: LoanMatchedItemProps) {
  const { loanItem, match, isExpanded, onExpand, onDismiss } = props;
  const { ID: matchedLoanId, CanIsolated, CanRecall, CanTopup, CanPay, CanPayOff } = match;
  // Called only when the recall is allowed and this item is still mounted. The answer goes on to
  // the next screen as loanCollateral.
  const recall = useRecall(match, (loanCollateral) => {
    onDismiss();
    navigate(Route.RECALL_EXCESS_MATCHED_LOAN, { matchedLoanId, loanCollateral });
  });
  // Returns a handler instead of acting, because the table below is built at each render: a direct
  // call would close the sheet and navigate while drawing.
  const leaveTo = (open: () => void) => () => {
    onDismiss();
    open();
  };
  const params = { loan: loanItem, matchedLoanId };
  // An isolated match is topped up in its own coin.
  const topup = isIsolated(match)
    ? { matchedLoanId, collateral: match.Crypto, isIsolated: true }
    : { matchedLoanId, collateral: loanItem.Collateral };
  // The order here is the order of the buttons. The recall is not wrapped in leaveTo, since
  // closing the sheet first would make its answer count as late, and it would be dropped.
  const actions: [isOffered: unknown, title: TextKey, onPress: () => void][] = [
    [CanIsolated, 'common.button.isolate', leaveTo(() => navigate(Route.ISOLATE_MATCHED_LOAN, { matchedLoanId }))],
    [CanRecall, 'common.button.recall_excess', recall.ask],
    [CanTopup, 'common.button.topup', leaveTo(() => navigate(Route.TOPUP_MATCHED_LOAN, topup))],
    [CanPay, 'common.button.pay', leaveTo(() => navigate(Route.PAY, params))],
    [CanPayOff, 'common.button.repay', leaveTo(() => navigate(Route.REPAY, params))],
  ];
  // Only the server's own "true" offers something.
  const offered = actions.filter(([isOffered]) => isOffered === true);
  // Shown in the header, so the status can be read while the match is still closed.
  const status = statusText('matched_status', matchedStatusName(match));
  // Serves as a style and as a flag: if it is set, the title may take several lines, otherwise it
  // is held to one and shrunk to fit.
  const wrapping = useWrapping();
  // While a recall is being asked for, its button alone shows loading, but all of them are
  // disabled, so nobody leaves for another screen with the answer under way. The purchase belongs
  // to the loan and not to the match, so it appears under whichever match is open.
  return (
    <View style={MatchedItemStyle.container}>
      <Pressable
        role="button"
        aria-expanded={isExpanded}
        onPress={onExpand}
        style={[MatchedItemStyle.header, wrapping]}
      >
        <Text
          originalValue={`${dollars(match.Amount)} ${isIsolated(match) ? t('loan_history.isolated_loan') : ''}`}
          numberOfLines={wrapping ? undefined : 1}
          adjustsFontSizeToFit={!wrapping}
          style={MatchedItemStyle.title}
        />
        <View style={MatchedItemStyle.headerEnd}>
          <Text value={status} style={MatchedItemStyle.title} />
          <ArrowAnimation isExpand={isExpanded} iconFill={Colors.white} />
        </View>
      </Pressable>
      {isExpanded && (
        <>
          {rowsOf(match).map(([label, value]) => (
            <NewOrderItem key={label} horizontal label={label} value={value} containerStyle={MatchedItemStyle.row} />
          ))}
          {match.CanAutoTopup && <AutoTopup match={match} />}
          {offered.length > 0 && (
            <View style={styles.actions}>
              {offered.map(([, title, onPress]) => (
                <FilledButton
                  key={title}
                  title={title}
                  btnType="secondary"
                  loading={recall.loading && title === 'common.button.recall_excess'}
                  disabled={recall.loading}
                  onPress={onPress}
                  style={styles.action}
                />
              ))}
            </View>
          )}
          {loanItem.CollateralLoanExchange && (
            <CoinPurchase
              purchase={loanItem.CollateralLoanExchange}
              symbol={loanItem.ExchangeCollateral?.Symbol}
              onDismiss={onDismiss}
            />
          )}
        </>
      )}
    </View>
  );
}
