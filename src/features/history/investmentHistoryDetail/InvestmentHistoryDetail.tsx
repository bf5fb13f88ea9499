/*
 * Shows one term deposit in a sheet: principal and status, its dates, rate and interest, the parts
 * that were matched, and a button for each change the deposit allows. The exported component only
 * guards against a missing item and keys Detail by the deposit's id, so another deposit starts
 * with fresh state. Changes go through useInvestmentActions, whose running value decides which
 * button spins and locks the others that make changes. Ways to other screens close the sheet
 * first. The reinvest toggle moves at once and is put back if its question is left or the change
 * does not succeed.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import {
  findPromotionMatch,
  plainRate,
  type RewardUser,
  shownStatus,
  type TermDeposit,
  termPoolUrl,
} from '../../../api';
import { FilledButton } from '../../../components/buttons/filledButton';
import { InvestCardStyle } from '../../../components/cards/card';
import { Text } from '../../../components/display/text';
import { Toggle } from '../../../components/fields/toggle';
import { NewOrderItem } from '../../../components/lists/historyItem';
import type { ScreenNavigation } from '../../../components/pages/screen';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { type TextKey, tText } from '../../../i18n';
import {
  COLOR_TYPE,
  FIAT_CURRENCY,
  OPEN_ORDER_STATUS,
  PAYMENT_TYPE,
  NavigationEnumTypes as Route,
} from '../../../tables';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import type { ChangeKind } from '../../orders/change';
import { HistoryItemHeader } from '../activityItem';
import { InvestHistoryStyle as styles } from './InvestHistoryStyle';
import { InvestmentHistoryReInvest, type ReinvestOption } from './InvestmentHistoryReInvest';
import { MatchedInvestItem } from './MatchedInvestItem';
import { principalOf } from './principal';
import { useInvestmentActions } from './useInvestmentActions';

/**
 * Without an item nothing is drawn. The rest is handed on to Detail unchanged.
 */
interface InvestmentHistoryDetailProps {
  item?: TermDeposit;
  /**
   * Only the balance of its user is read here, to decide whether the reward button appears. The
   * whole object then goes along to the screen that applies it.
   */
  reward?: RewardUser | null;
  /** Closes the sheet that this stands in. */
  onDismiss?: () => void;
  navigation: Pick<ScreenNavigation, 'navigate'>;
}

/**
 * Prefix of the text keys for the labels and statuses below.
 */
const group = 'account_history_detail.invest';
const waiting = ['transferring_fiat', 'transferred_fiat', 'picked', 'approving', 'pending', 'matching', 'pending_kyc'];
const ended = ['cancelled', 'rejected', 'void_cancelled'];
/**
 * Expects the result of shownStatus, not the raw status. A status in neither list, a new one
 * included, gets the plain blue of Colors.mariner.
 */
const colorOf = (status: string) => {
  if (waiting.includes(status)) return COLOR_TYPE.PROCESSING;
  return ended.includes(status) ? COLOR_TYPE.FAILED : Colors.mariner;
};

/**
 * While the order is still in transferring_fiat there is no payment to look at, so that status is
 * taken out of the open ones.
 */
const shownPayments = OPEN_ORDER_STATUS.filter((status) => status !== 'transferring_fiat');
/** Whether the order's payment can be looked at. */
const hasPayment = ({ payment_type, status }: TermDeposit) =>
  payment_type !== PAYMENT_TYPE.FIAT && payment_type !== 'crypto' && shownPayments.includes(status);

/** Where a principal is too long for its line, it breaks between its parts. */
const keepTogether = (text: string) => text.replace(/ (?!\()/g, '\u00a0');

/** The rate; under a promotion that of the promoted part before it, and what it holds for. */
function Rate({ deposit }: { deposit: TermDeposit }) {
  const own = `${plainRate(deposit.rate)}% APR`;
  const promoted = findPromotionMatch(deposit);
  if (!promoted) return <NewOrderItem horizontal label={`${group}.interest`} value={own} containerStyle={styles.row} />;
  // Number makes the comparison hold for 18 as well as for a text such as "18.00". Any other
  // promoted rate gets the general note.
  const note = Number(promoted.rate) === 18 ? 'invest.first_invest' : 'invest.promotion_only';
  return (
    <NewOrderItem
      horizontal
      label={`${group}.interest`}
      containerStyle={styles.row}
      renderValue={(style) => (
        <View style={styles.rates}>
          <Text originalValue={`${plainRate(promoted.rate)}%* APR / ${own}`} style={style} />
          <Text value={note} i18nParams={{ amount: plainRate(promoted.amount) }} style={InvestCardStyle.notes} />
        </View>
      )}
    />
  );
}

/** Everything about one term deposit, and what can be done with it. Stands in a sheet. */
export const InvestmentHistoryDetail = ({ item, ...host }: InvestmentHistoryDetailProps) =>
  item ? <Detail key={item.id} deposit={item} {...host} /> : null;

type DetailProps = Omit<InvestmentHistoryDetailProps, 'item'> & { deposit: TermDeposit };

function Detail({ deposit, reward, onDismiss, navigation }: DetailProps) {
  // A copy of auto_renew that runs ahead of it while the question is open or the change is on its
  // way. It is read from the deposit only at mounting and in resetReinvest.
  const [isReinvesting, setReinvesting] = useState(Boolean(deposit.auto_renew));
  const sheet = useRef<Pick<BottomSheetModalHandle, 'open'>>(null);
  // A ref rather than state, because the callback given to useInvestmentActions reads it long
  // after the render that made it.
  const isShown = useRef(true);
  useEffect(() => {
    // Set again here and not only as the initial value: React may run the cleanup and then the
    // effect once more on the same component, as Strict Mode does in development, and the flag
    // would otherwise stay false.
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  // By the time an answer comes, the sheet can hold another deposit.
  const actions = useInvestmentActions(deposit, () => isShown.current && onDismiss?.());

  const { id, status, matched_term_deposits: parts } = deposit;
  // A status without a translation is shown as it stands, in place of a bare text key.
  const label = tText(`${group}.status.${shownStatus(deposit)}`, { defaultValue: shownStatus(deposit) });
  const isBusy = actions.running !== undefined;
  // The sheet is closed before the move, so it does not stay above the screen that opens. The
  // parameters are those of navigate itself.
  const leaveTo = (...target: Parameters<ScreenNavigation['navigate']>) => {
    onDismiss?.();
    navigation.navigate(...target);
  };
  const resetReinvest = () => setReinvesting(Boolean(deposit.auto_renew));
  const reinvest = async (option: ReinvestOption | null) => {
    // The toggle already shows the new position, so success needs nothing more. A falsy result
    // sets it back to what the deposit says.
    if (!(await actions.reinvest(option))) resetReinvest();
  };

  const { total, toDate } = interestOf(deposit);
  // The order counts: the first two rows stand above the rate and the others below it, cut by
  // slice(0, 2) and slice(2). A row put in at the front would push term_end below the rate.
  const rows = [
    ['created_date', Utils.calculateTermEnd(deposit.created_at)],
    ['term_end', Utils.calculateTermEnd(deposit.due_date)],
    ['term', Utils.calculateTerm(deposit.term)],
    ['total_interest', total],
    ['interest_to_date', toDate],
  ] as const;
  const row = ([name, value]: (typeof rows)[number]) => (
    <NewOrderItem key={name} horizontal label={`${group}.${name}`} value={value} containerStyle={styles.row} />
  );
  // The spinner shows only on the button whose own action runs, while the buttons made here are
  // all disabled during any change.
  const button = (action: ChangeKind, title: TextKey, onPress: () => void) => (
    <FilledButton
      title={title}
      btnType={action === 'delete' ? 'danger' : 'cancel'}
      loading={actions.running === action}
      disabled={isBusy}
      onPress={onPress}
    />
  );

  return (
    <View style={styles.sheet}>
      <HistoryItemHeader
        label={`${group}.principal`}
        value={keepTogether(principalOf(deposit))}
        statusItem={{ label: label as TextKey, color: colorOf(shownStatus(deposit)) }}
      />
      {deposit.type === 'void' && status === 'pending' && (
        <Text
          value="pro.secondary_market.pending_title"
          style={styles.poolLink}
          onPress={() =>
            leaveTo(Route.SECONDARY_MARKET_PENDING, {
              url: termPoolUrl(deposit.picked_borrow_id ?? ''),
            })
          }
        />
      )}
      {rows.slice(0, 2).map(row)}
      <Rate deposit={deposit} />
      {rows.slice(2).map(row)}
      {deposit.can_auto_renew && (
        <Toggle
          label={`${group}.auto_reinvest`}
          labelStyle={styles.toggleLabel}
          value={isReinvesting}
          disabled={isBusy}
          onValueChange={(isOn) => {
            // The toggle moves first and the sheet then asks. Leaving the sheet without a choice
            // calls resetReinvest, which moves it back.
            setReinvesting(isOn);
            sheet.current?.open();
          }}
        />
      )}
      {status !== 'voiding' &&
        parts.map((part) => <MatchedInvestItem key={part.id} matchedItem={part} onDismiss={onDismiss} />)}
      <InvestmentHistoryReInvest
        ref={sheet}
        itemDetail={deposit}
        onConfirm={(option) => void reinvest(option)}
        onCancel={resetReinvest}
      />
      <View style={styles.buttons}>
        {hasPayment(deposit) && (
          <FilledButton
            title="common.button.view_detail"
            onPress={() => {
              // The currency alone picks the screen: a deposit in USD opens the dollar one,
              // everything else the crypto one. Both get isViewDetail.
              const isDollar = deposit.fiat_currency === FIAT_CURRENCY.USD;
              const { INVEST_CONFIRM_USD, INVEST_CONFIRM_CRYPTO } = Route;
              leaveTo(isDollar ? INVEST_CONFIRM_USD : INVEST_CONFIRM_CRYPTO, { id, isViewDetail: true });
            }}
          />
        )}
        {deposit.can_delete && button('delete', 'common.button.delete', actions.remove)}
        {Number(reward?.user?.balance) > 0 && deposit.can_apply_reward && (
          <FilledButton
            title="common.button.apply_reward"
            onPress={() => leaveTo(Route.REDEEM_STAR, { id, reward, isInvestHistory: true })}
          />
        )}
        {status === 'voiding' && button('cancelSale', 'common.button.cancel', actions.cancelSale)}
        {deposit.can_cancel && button('cancel', 'common.button.cancel', actions.cancel)}
      </View>
    </View>
  );
}

/** Groups the thousands of a text that ends in decimals. */
const grouped = (text: string) => text.replace(/\B(?=(\d{3})+\.)/g, ',');

/** Both figures with four decimals. */
function interestOf(deposit: TermDeposit) {
  // Once something has been paid, the total is reckoned from the paid amount. Until then it comes
  // from interest_amount and extra_interest_amount. A paid amount that is missing or zero fails
  // the comparison and takes the second way.
  const { matched_term_deposits: parts, paid_interest_amount: paid } = deposit;
  const total =
    Number(paid) > 0
      ? Utils.calculateTotalInterest(parts, paid)
      : Utils.calculateTotalInterest(parts, deposit.interest_amount, deposit.extra_interest_amount);
  const toDate = `${Utils.calculateInterest(parts, deposit.interest_amount_today)} USD`;
  // A comma goes only where groups of three digits lead up to a decimal point: "1234567.8900 USD"
  // becomes "1,234,567.8900 USD". The decimals and the currency have no point after them and stay
  // as they are.
  return { total: grouped(total), toDate: grouped(toDate) };
}
