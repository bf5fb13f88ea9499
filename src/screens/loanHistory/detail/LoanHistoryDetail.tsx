/*
 * Shows one loan as a column of figures and offers what its state allows: cancel it, delete it,
 * redeem STAR on it or switch its automatic top-up. The loan and the reward come in as props.
 * Cancelling and deleting first ask the customer and then go through one shared order hook, while
 * redeeming sends no order but closes the sheet and goes to another screen. Matches, if there are
 * some, are listed below the figures and get the same dismiss callback.
 */
import { View } from 'react-native';
import { BorrowServices, type CollateralLoan, loanStatusName, type RewardUser } from '../../../api';
import { FilledButton, NewOrderItem, Toggle } from '../../../components';
import { HistoryItemHeader, principalOf, SelectCollateralNetwork } from '../../../features';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { COLOR_TYPE, CRYPTO_LOAN_STATUS, LOAN_GROUP_STATUS, NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { coins, percent, statusText } from '../parts/amounts';
import { askSystem } from '../parts/ask';
import { useAutoTopup } from '../parts/useAutoTopup';
import { LoanHistoryDetailMatched } from './LoanHistoryDetailMatched';
import { LoanHistoryDetailStyle as styles } from './LoanHistoryDetailStyle';
import { useSheetOrder } from './useSheetOrder';

interface LoanHistoryDetailProps {
  item: CollateralLoan;
  /** Without it no STAR can be redeemed. */
  reward?: RewardUser;
  /** Closes the sheet that this stands in. */
  onDismiss: () => void;
}

const group = 'account_history_detail.loan';
const { pending, recieved, payingInterest } = CRYPTO_LOAN_STATUS;
const { PENDING, RECIEVED, TIMEOUT, CANCELLED } = LOAN_GROUP_STATUS;

/**
 * A status that stood in both kinds of groups would count as processing, since that is tested
 * first. One that is in none of the lists gets the mariner colour.
 */
function colorOf(status: number) {
  if ([...PENDING, ...RECIEVED].includes(status)) return COLOR_TYPE.PROCESSING;
  // A loan that is due costs more each day.
  return [...TIMEOUT, ...CANCELLED, payingInterest].includes(status) ? COLOR_TYPE.FAILED : Colors.mariner;
}

/**
 * A deduction is told only if it is above zero. With rates of 12 and 2 the value shows 12, then 2
 * with a minus in brackets, and the description names the remaining 10 and its date.
 */
function Rate({ loan: { InterestRate, ExtraRate, RewardAt } }: { loan: CollateralLoan }) {
  const value = `${percent(InterestRate)} ${ExtraRate > 0 ? `(-${percent(ExtraRate)}) ` : ''}APR`;
  // With undefined or NaN both `> 0` and `<= 0` are false, so this negated test sends a missing
  // deduction to the plain row as well.
  if (!(ExtraRate > 0))
    return <NewOrderItem horizontal label={`${group}.rate`} value={value} containerStyle={styles.row} />;
  const lower = {
    rate: Utils.formatNumber(InterestRate - ExtraRate),
    date: Utils.formatDate(RewardAt),
  };
  return (
    <NewOrderItem
      horizontal
      label={`${group}.rate`}
      value={value}
      desc={t('loan_history.rate_des', lower)}
      containerStyle={styles.row}
    />
  );
}

function AutoTopup({ loan }: { loan: CollateralLoan }) {
  // A loan without collateral leaves the three figures undefined instead of failing here.
  const { LiqPer: liqPer, AutoTopupPer: autoTopupPer, AutoTopupToPer: autoTopupToPer } = loan.Collateral ?? {};
  const topup = useAutoTopup({
    record: loan,
    ask: askSystem,
    question: (isOn) =>
      t(`${group}.${isOn ? 'disable' : 'enable'}_auto_topup_question`, { liqPer, autoTopupPer, autoTopupToPer }),
    order: (isOn) => BorrowServices.setAutoTopup(loan.ID, isOn),
  });
  return <Toggle label={`${group}.auto_topup`} labelStyle={styles.toggleLabel} {...topup} />;
}

/** Everything about one loan, and what can be done with it. Stands in a sheet. */
export function LoanHistoryDetail({ item, reward, onDismiss }: LoanHistoryDetailProps) {
  // One busy flag serves both orders: while a cancellation runs, the delete button shows loading
  // too, and redeeming is disabled.
  const { busy, send } = useSheetOrder(onDismiss);
  const { ID, Status, Collateral, CollateralAmount, UpdatedAt, Period, CollateralLoanMatcheds: matches } = item;
  const name = statusText('status', loanStatusName(item));

  // The order is built only after a yes, so a declined question leaves nothing to undo.
  const cancel = async () => {
    if (await askSystem(t(`${group}.cancel_loan_question`))) await send(BorrowServices.cancel(ID));
  };
  const remove = async () => {
    if (await askSystem(t(`${group}.delete_loan_question`))) await send(BorrowServices.remove(ID));
  };
  // Closes the sheet before it navigates, as the actions of a match do. The reward travels along,
  // so the next screen starts from the figures that this one was given.
  const redeem = () => {
    onDismiss();
    navigate(Route.REDEEM_STAR, { id: ID, reward });
  };
  // Callers pass the last part of the key: 'term' becomes account_history_detail.loan.term.
  const row = (label: string, value: string) => (
    <NewOrderItem horizontal label={`${group}.${label}`} value={value} containerStyle={styles.row} />
  );
  // Numbers are compared with zero before `&&`, because a bare 0 would be drawn, and React Native
  // takes no text outside a Text. Without a reward the balance becomes NaN, which is not above
  // zero, so redeeming is not offered. Cancel depends on two single statuses and the deposit part
  // on the PENDING group, so one can appear without the other.
  return (
    <View style={styles.sheet}>
      <HistoryItemHeader
        label="account_history_detail.invest.principal"
        value={principalOf(item)}
        statusItem={{ label: name, color: colorOf(Status) }}
      />
      {PENDING.includes(Status) && Collateral && (
        <>
          <SelectCollateralNetwork
            networks={Collateral.Chains}
            crypto={Collateral}
            theme="light"
            isShowAmountInput={false}
          />
          {CollateralAmount > 0 && (
            <NewOrderItem
              label="borrow.collateral_deposit"
              desc="borrow.collateral_deposit_desc"
              // To the last digit: whoever sends a little less waits in vain.
              value={coins(CollateralAmount, Collateral.Symbol, 8)}
              containerStyle={styles.row}
            />
          )}
        </>
      )}
      {row('created_date', Utils.calculateTermEnd(UpdatedAt))}
      <Rate loan={item} />
      {!item.TermEnd && row('term', Utils.calculateTerm(Period))}
      {item.CanAutoTopup && <AutoTopup loan={item} />}
      {matches.length > 0 && <LoanHistoryDetailMatched loanItem={item} onDismiss={onDismiss} />}
      <View style={styles.buttons}>
        {(Status === pending || Status === recieved) && (
          <FilledButton title="common.button.cancel" btnType="cancel" loading={busy} onPress={cancel} />
        )}
        {item.CanDelete && (
          <FilledButton title="common.button.delete" btnType="danger" loading={busy} onPress={remove} />
        )}
        {item.CanRedeem && Number(reward?.user?.balance) > 0 && (
          <FilledButton title="common.button.apply_reward" disabled={busy} onPress={redeem} />
        )}
      </View>
    </View>
  );
}
