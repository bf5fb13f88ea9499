/*
 * Shows one loan, found by the id in the route, as a page of figures, originator and payment
 * schedule. The footer with the amounts and the invest button stands only while the detail says
 * that the loan is open to investment. A press on that button runs the shared eligibility check
 * and, if it passes, opens the bottom sheet with the amount input. When the request settles with
 * no loan at all, the screen tells the customer so in a toast and goes back, where a failed
 * request offers a retry.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { type LoLoanDetail, useBusy, useLoLoan } from '../../../../api';
import { Images } from '../../../../assets/images';
import {
  BottomSheetModal,
  FilledButton,
  Flag,
  Footer,
  HorizontalHeader,
  LoadFailed,
  LoadingPage,
  Text,
  Wrapper,
} from '../../../../components';
import { useIsScreenOpen } from '../../../../components/pages/hooks';
import type { ScreenProps } from '../../../../components/pages/screen';
import type { BottomSheetModalHandle } from '../../../../components/sheets/bottomSheetModal';
import { IconLOType, investColors, LOManualInvestInput } from '../../../../features';
import { t } from '../../../../i18n';
import { navigate } from '../../../../navigation/navigationRef';
import { setToast, useCached } from '../../../../store';
import { LOAN_PAYMENT_STATUS, LOAN_PAYMENT_TYPES, rowOf } from '../../../../tables';
import { Colors, useWrapping } from '../../../../theme';
import { Utils } from '../../../../utils';
import { checkProSavingUser } from '../gate';
import { LOManualInvestDetailItem, RenderItem, RenderItem2 } from '../parts/Figures';
import { LOManualInvestDetailStyle as styles } from '../parts/FiguresStyle';
import { OriginatorLogo } from '../parts/originatorLogo';
import { LoanFooterStyle } from './LoanFooterStyle';
import { PaymentSchedule } from './PaymentSchedule';

/**
 * Needs a detail that has already arrived. Some figures stand on `detail` itself (rate, available
 * amount, loan type) and others on the nested `detail.loan` (term, currency, dates), so check
 * which of the two holds a field before adding one.
 */
function Loan({ detail }: { detail: LoLoanDetail }) {
  const { loan } = detail;
  // Kept apart because the heading tests it: an empty result drops the whole "listed" part, so
  // that no label is left standing without its date.
  const date = Utils.formatDate(loan.created_at);
  const wrapping = useWrapping();
  return (
    <>
      <Text role="heading" style={styles.heading}>
        <Text value="lo_detail.title" style={styles.heading} />{' '}
        {Boolean(date) && <Text value="lo_detail.listed" i18nParams={{ date }} style={styles.listed} />}
      </Text>
      <View style={styles.cells}>
        {detail.available_to_invest && (
          <RenderItem
            label="lo_detail.amount_available_investment_no_break"
            value={Utils.formatDollars(detail.available_amount)}
            help="lo.help.amount_available_investment"
            containerStyle={styles.full}
          />
        )}
        <RenderItem
          label="lo_detail.loan_type"
          value={
            <IconLOType
              iconName={detail.loan_type}
              isActive
              activeColor={Colors.white}
              width={25}
              containerStyle={styles.chip}
            />
          }
          help="lo.help.loan_type"
          containerStyle={styles.third}
        />
        <RenderItem
          label="lo_detail.country"
          value={<Flag id={loan.issued_country} width={36} height={36} />}
          help="lo.help.country"
          containerStyle={[styles.third, styles.centred]}
        />
        <RenderItem
          label="lo_detail.currency"
          value={loan.currency}
          help="lo.help.currency"
          containerStyle={[styles.third, styles.right]}
        />
        <RenderItem
          label="lo_detail.buy_back_guarantee"
          value={loan.guarantee && <Images.icShieldActive width={36} height={36} fill={Colors.cobalt1} />}
          help="lo.help.buy_back_guarantee"
        />
        <RenderItem
          label="lo_detail.interest_rate"
          value={Utils.formatPercent(detail.rate)}
          help="lo.help.interest_rate"
          containerStyle={styles.right}
        />
        <RenderItem
          label="lo_detail.original_term"
          value={t('lo_detail.months', { count: Utils.formatMoneyByLocale(loan.term) })}
          help="lo.help.original_term"
          containerStyle={styles.full}
          valueStyle={styles.term}
        />
        <RenderItem
          label="lo_detail.remaining_term"
          value={Utils.convertRemainingTermDetail(loan.remaining_terms, loan.remaining_term_days)}
          help="lo.help.remaining_team"
          containerStyle={styles.full}
          valueStyle={styles.term}
        />
      </View>
      <View style={[styles.card, wrapping]}>
        <RenderItem2
          label="lo_detail.payment_type"
          value={rowOf(LOAN_PAYMENT_TYPES, loan.payment_type) ?? ''}
          help="lo.help.payment_type"
        />
        <RenderItem2
          label="lo_detail.payment_status"
          value={rowOf(LOAN_PAYMENT_STATUS, loan.loan_payment_status) ?? ''}
          help="lo.help.payment_status"
        />
      </View>
      <View style={[styles.card, wrapping]}>
        <RenderItem2
          label="lo_detail.issue_date"
          value={Utils.formatDate(loan.issued_date)}
          help="lo.help.issue_date"
        />
        <RenderItem2
          label="lo_detail.marurity_date"
          value={Utils.formatDate(loan.due_date)}
          help="lo.help.marurity_date"
        />
      </View>
    </>
  );
}

/**
 * Takes the whole detail but reads only its originator. The name leads on to the originator's own
 * page, and the legal entity is plain text with neither help nor press.
 */
function Originator({ detail: { loan_originator: originator } }: { detail: LoLoanDetail }) {
  // `id` can be undefined. The row then gets no `onPress` and leads nowhere; the test is against
  // undefined, not for truth, so an id of 0 would still navigate.
  const { id, name, legal_entity, description } = originator;
  return (
    <View style={styles.section}>
      <Text value="lo_detail.title_originator" role="heading" style={styles.heading} />
      <OriginatorLogo detail={originator} />
      <LOManualInvestDetailItem
        label="lo_detail.originator"
        value={name}
        help="lo.help.originator"
        onPress={id === undefined ? undefined : () => navigate('LO_MANUAL_INVEST_ORIGINATOR_DETAIL', { id })}
      />
      <LOManualInvestDetailItem label="lo_detail.legal_entity" value={legal_entity} />
      <Text value="lo_detail.about_originator" role="heading" style={styles.about} />
      <Text originalValue={description} style={styles.text} />
    </View>
  );
}

/** One loan: what it is, who issued it, what it pays, and the way into it. */
export function LOManualInvestDetail({ navigation, route }: ScreenProps<{ id: number | string }>) {
  const loan = useLoLoan(route.params.id);
  // Two kinds of nothing matter here: null is an answer that there is no such loan, while
  // undefined is no answer yet. Only null can send the customer back.
  const { data: detail } = loan;
  // Without a cached profile the sum is worked out from an empty object. The result can be NaN,
  // which the footer shows as "-" and not as an amount.
  const balance = Utils.calculateAvailableBalance(useCached('profileInterest') ?? {});
  // Opened by `invest` after the check, and closed by the input itself through `onClose`.
  const sheet = useRef<BottomSheetModalHandle>(null);
  // Lets one check run at a time; its `busy` also drives the button's loading state.
  const gate = useBusy();
  const wrapping = useWrapping();

  // An effect event sees the latest `navigation` without being a dependency, so the effect below
  // runs for a change of `isGone` and not for a new navigation object.
  const leave = useEffectEvent(() => {
    // The toast goes through the store and not through state of this screen, which the next line
    // is about to leave.
    setToast({ message: 'lo_manual_invest.not_found', duration: 5000, no_send_report: true });
    navigation.goBack();
  });
  // An earlier answer says nothing: others can have given the loan up again.
  const isGone = useIsScreenOpen() && detail === null && !loan.loading && !loan.failed;
  // `isGone` needs an open screen and a null that is neither loading nor failed. For example, null
  // with `loading` true is not gone yet; once the reload settles on null again it turns true and
  // the customer is led back. If the loan turns up instead, nothing happens.
  useEffect(() => {
    if (isGone) leave();
  }, [isGone]);

  // The check may have to ask the server, so the sheet opens only after the wait. A refusal needs
  // no message here, since `checkProSavingUser` shows its own alert.
  const invest = async () => {
    // A second press during the check ends here. It must return before the `try`, or its `finally`
    // would release the gate that the first press still holds.
    if (!gate.begin()) return;
    try {
      // The ref is read after the wait, and the sheet may have been unmounted by then, hence the
      // optional call.
      if (await checkProSavingUser()) sheet.current?.open();
    } finally {
      // Runs after a pass, a refusal or an error alike; without it the button would go on loading
      // and refuse further presses.
      gate.setBusy(false);
    }
  };

  // A detail at hand is shown even while a reload runs or after one has failed. Without one there
  // is the loading page or the retry, and nothing at all while `isGone` holds, because the screen
  // is already being left. The sheet stays mounted throughout so that its ref is ready, but its
  // input waits for the detail.
  return (
    <Wrapper
      bgImage={Images.bgLightSky}
      bgFull
      enabledAvoidKeyboard={false}
      footer={
        detail?.available_to_invest && (
          <Footer>
            <View style={[LoanFooterStyle.row, wrapping]}>
              <View style={[LoanFooterStyle.half, wrapping && LoanFooterStyle.whole]}>
                <Text value="lo_manual_invest.loan_amount" style={LoanFooterStyle.label} />
                <Text
                  originalValue={Utils.formatDollars(detail.available_amount)}
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  style={LoanFooterStyle.amount}
                />
              </View>
              <View style={[LoanFooterStyle.half, wrapping && LoanFooterStyle.whole]}>
                <Text value="common.available_balance" style={LoanFooterStyle.label} />
                <Text
                  originalValue={Number.isNaN(balance) ? '-' : Utils.formatDollars(balance)}
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  style={LoanFooterStyle.amount}
                />
              </View>
            </View>
            <FilledButton
              title="lo_manual_invest.btn_invest"
              colors={investColors}
              loading={gate.busy}
              onPress={() => void invest()}
            />
          </Footer>
        )
      }
    >
      <HorizontalHeader title={detail?.lo_name} subTitle={detail?.original_id} />
      {detail ? (
        <View style={styles.page}>
          <Loan detail={detail} />
          <Originator detail={detail} />
          <PaymentSchedule payments={detail.payment_schedule} />
        </View>
      ) : (
        !isGone && (loan.loading ? <LoadingPage theme="light" /> : <LoadFailed onRetry={loan.reload} />)
      )}
      <BottomSheetModal ref={sheet} label="lo_manual_invest.input_investment_amount">
        {detail && <LOManualInvestInput item={detail} onClose={() => sheet.current?.close()} />}
      </BottomSheetModal>
    </Wrapper>
  );
}
