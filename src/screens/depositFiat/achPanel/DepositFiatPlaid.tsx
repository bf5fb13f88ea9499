/*
 * Leads a customer from choosing a linked bank to an ordered deposit. Submit opens the statement
 * sheet if a transfer waits for one, otherwise the quiz if it is needed, otherwise a question to
 * confirm. Both the quiz and the confirmation go on to placeOrder, whose outcome ends in
 * tellOutcome: as a refusal, a result, a request for a statement or a notice that the outcome is
 * unknown. The states waiting and isOrdered together keep Submit from starting another order once
 * one may have been placed.
 */
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import {
  type CaptchaHandle,
  DepositServices,
  type LinkedBank,
  type OfferedPromotion,
  type OrderOutcome,
  useOrder,
} from '../../../api';
import { ActivityIndicator, FilledButton, GoogleCaptcha, ParsedText, QuizModal, Text } from '../../../components';
import type { ScreenNavigation } from '../../../components/pages/screen';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import type { QuizModalHandle } from '../../../components/sheets/quizModal';
import { askBanks, isVerifying, needsCustomer, tellLostDeposit } from '../../../features';
import { t } from '../../../i18n';
import type { ChosenAccount } from '../../../platform/bankLink';
import { setAlert, tellPlainly, useAccount, useCached } from '../../../store';
import { PAYMENT_TYPE, USER_ACTIONS } from '../../../tables';
import { Utils } from '../../../utils';
import { PromotionTicket } from '../parts/PromotionTicket';
import { tellRefusal } from '../tellRefusal';
import { getContentACHProcess } from './AchResult';
import { BankCards } from './BankCards';
import { CreditScore } from './CreditScore';
import { DepositFiatPlaidStyle as styles } from './DepositFiatPlaidStyle';
import { linkBank } from './linkBank';
import { Notes, Terms } from './Notes';
import { type AchOrder, type PaidOrder, readOrders, riskyOf } from './results';
import { Summary } from './Summary';
import { UploadBankStatement } from './UploadBankStatement';
import { useAchPanel } from './useAchPanel';

interface DepositFiatPlaidProps {
  /** The screen that this stands on. */
  navigation: ScreenNavigation;
  buyOrder: PaidOrder;
  promotion?: OfferedPromotion;
  /** Covers the screen while money is ordered. */
  setLoading: (isLoading: boolean) => void;
  /**
   * Serves the Back button, and is also handed to tellLostDeposit when the outcome is unknown.
   */
  onBack: () => void;
  /** The money is on its way, or may be. */
  onOrdered?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Both must be false: the bank's own verification, and anything that is left for the customer to
 * do.
 */
const canPay = (bank: LinkedBank) => !isVerifying(bank) && !needsCustomer(bank);

/** Takes a deposit from a linked bank, in as many transfers as it needs. */
export function DepositFiatPlaid(props: DepositFiatPlaidProps) {
  const { navigation, buyOrder, promotion, setLoading, onBack, onOrdered, containerStyle } = props;
  const systemConfig = useAccount('systemConfig');
  const profileInterest = useCached('profileInterest');
  const panel = useAchPanel(buyOrder);
  // Holds only the ID. If the bank leaves the list or can no longer pay, the lookup below finds
  // nothing, no card is lit and Submit is disabled, without any reset here.
  const [chosen, setChosen] = useState<LinkedBank['ID']>();
  // Only as the latest list tells it: a bank can be taken away elsewhere.
  const bank = panel.banks.data?.find((one) => one.ID === chosen && canPay(one));
  const captcha = useRef<CaptchaHandle>(null);
  const quiz = useRef<QuizModalHandle>(null);
  /** Transfers, one of which waits for a bank statement. */
  const [waiting, setWaiting] = useState<AchOrder[]>();
  const statement = useRef<BottomSheetModalHandle>(null);
  /** Whoever opens a notification in place of the result's button comes back to this screen. */
  const [isOrdered, setOrdered] = useState(false);
  const order = useOrder();
  // Uncovers the screen if the panel goes away while an order or a link is still running.
  useEffect(() => () => setLoading(false), [setLoading]);

  // Whoever has gone elsewhere meanwhile stays there.
  const leave = () => navigation.isFocused() && navigation.goBack();

  // A refusal returns before setOrdered, so the customer may try again. Every other outcome counts
  // as ordered, even an unclear one, because a second order could take the money twice.
  const tellOutcome = (outcome: OrderOutcome<unknown>) => {
    if (outcome.result === 'refused') return tellRefusal(outcome);
    setOrdered(true);
    onOrdered?.();
    // Without a finished answer there is nothing to read, and readOrders may also find no orders
    // in one, as with an empty Result. Both cases are told as a deposit whose fate is unknown, not
    // as a failure.
    const orders = outcome.result === 'done' ? readOrders(outcome.answer) : undefined;
    if (!orders) return tellLostDeposit(onBack);
    // One risky transfer is enough to ask for a statement in place of the result alert. All orders
    // are kept, since the sheet also tells what became of the others.
    if (riskyOf(orders)) {
      setWaiting(orders);
      statement.current?.open();
      return;
    }
    const { content, alertType } = getContentACHProcess({
      results: orders.map(({ plaid_detail }) => plaid_detail),
      order: { amount: buyOrder.amount, term: 0 },
      profileInterest,
      systemConfig,
      maxTermRate: panel.maxTermRate,
      promotion,
    });
    setAlert('', content, [{ text: 'common.button.ok', onPress: leave }], false, alertType);
  };

  const placeOrder = () => {
    // The quiz is given a new placeOrder with each render, so the bank may be gone by the time it
    // is passed. The quiz can cover the screen through mainSetLoading, hence the call that
    // uncovers it.
    if (!bank) return setLoading(false);
    setLoading(true);
    navigation.setParams({ logUserAction: USER_ACTIONS.DEPOSIT.depositFiat });
    // Carries the whole amount and the bank's ID as the note. The split shown in the summary is
    // not sent: a deposit of 8000 is one request, though it comes back as two orders.
    const request = { amount: String(buyOrder.amount), payment_type: PAYMENT_TYPE.PLAID, note: bank.ID };
    void order.send(DepositServices.orderOf(request, captcha.current), (outcome) => {
      // Uncovers the screen first, whatever the outcome, before an alert or the statement sheet
      // appears.
      setLoading(false);
      return tellOutcome(outcome);
    });
  };

  const submit = () => {
    // The order stands: what is missing is the statement, not another order.
    if (waiting) {
      statement.current?.open();
      return;
    }
    // The quiz takes the place of the question below: its onSubmit orders directly, with no
    // further confirmation.
    if (panel.needsQuiz) {
      quiz.current?.open();
      return;
    }
    const question = t('deposit_fiat.confirm_ach', { amount: Utils.formatMoneyByLocale(buyOrder.amount) });
    const buttons = [{ text: 'common.button.cancel' }, { text: 'common.button.confirm', onPress: placeOrder }];
    setAlert('', question, buttons, false, 'info');
  };

  // A bank that seemed to be verifying is asked about anew; any other is judged as it was given.
  // If asking fails, the empty list leads to the same message as a bank that isn't ready.
  const choose = async (one: LinkedBank) => {
    // Its bank may have finished since.
    const latest = isVerifying(one) ? await askBanks().catch(() => []) : [one];
    // The ID is compared because askBanks returns the whole list. The choice takes effect only
    // when panel.banks shows the bank as able to pay, too.
    if (latest.some((bank) => bank.ID === one.ID && canPay(bank))) return setChosen(one.ID);
    tellPlainly('deposit_fiat.verify_bank_first');
  };

  const link = async (account: ChosenAccount) => {
    setLoading(true);
    await linkBank(account);
    setLoading(false);
  };

  return (
    <View style={containerStyle}>
      {panel.isReady ? (
        <Summary buyOrder={buyOrder} split={panel.split} limits={panel.limits} promotion={promotion} />
      ) : (
        <View style={styles.summaryToCome}>
          <ActivityIndicator />
        </View>
      )}
      <ParsedText parse={[{ pattern: 'Submit', style: styles.strong }]} style={styles.choose}>
        {t('deposit_fiat.select_link_bank')}
      </ParsedText>
      <View style={styles.banks}>
        <BankCards banks={panel.banks} chosen={bank?.ID} onChoose={(one) => void choose(one)} onLink={link} />
      </View>
      <Notes />
      <View style={styles.credits}>
        <CreditScore score={panel.score} />
        <PromotionTicket promotion={promotion} amount={buyOrder.amount} />
      </View>
      <Terms />
      {!bank && panel.banks.data && (
        <Text
          role="status"
          value={panel.banks.data.length > 0 ? 'deposit_fiat.choose_bank_first' : 'deposit_fiat.link_bank_first'}
          style={styles.reason}
        />
      )}
      <View style={styles.buttons}>
        <FilledButton btnType="secondary" title="common.button.back" onPress={onBack} style={styles.button} />
        <FilledButton
          title="common.button.submit"
          disabled={!bank || !panel.isReady || (isOrdered && !waiting)}
          loading={order.busy || !panel.isFresh}
          onPress={submit}
          style={styles.button}
          testID="btnContinueACH"
        />
      </View>
      <QuizModal
        ref={quiz}
        questions={panel.questions}
        onSubmit={placeOrder}
        mainSetLoading={setLoading}
        title="deposit_fiat.quiz.title"
        desc="deposit_fiat.quiz.desc"
      />
      <UploadBankStatement orders={waiting} modalRef={statement} onDone={leave} />
      <GoogleCaptcha ref={captcha} />
    </View>
  );
}
