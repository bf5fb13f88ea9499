/*
 * Lists the facts of the loan behind an investment as rows of label and value. Names that have an
 * id open the record of the loan or of its originator, and the last row opens the agreement. Loan
 * types and ratings are stored as ids, and their texts come from the loan options.
 */
import BigNumber from 'bignumber.js';
import { Pressable } from 'react-native';
import { type LoInvestment, type RecordID, useLoanOptions } from '../../../api';
import { Images } from '../../../assets/images';
import { Text } from '../../../components/display/text';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { IconLOType } from '../iconLOType';
import { InvestmentDetailStyle as styles } from './InvestmentDetailStyle';
import { RenderItem } from './RenderItem';

const group = 'account_history_detail.buy_back_guaranteed';

interface LoanFactsProps {
  investment: LoInvestment;
  navigation: Pick<ScreenNavigation, 'navigate'>;
}

/** The loan that the money went into, with the ways to it, to who lends it and to the agreement. */
export function LoanFacts({ investment, navigation }: LoanFactsProps) {
  // Until the options are there the list is empty, so the rating is looked up in vain and its row
  // gets no value.
  const { ratings = [] } = useLoanOptions().data ?? {};
  // This `id` is the investment's and opens the agreement. The loan and the originator have ids of
  // their own, which the links use.
  const { id, loan, loan_originator: originator, next_payment_date } = investment;
  /** A name leads to its record, where that is known. */
  const link = <ID,>(text: string | null | undefined, id: ID | undefined, open: (id: ID) => void) => (
    <Text
      originalValue={text}
      onPress={id === undefined ? undefined : () => open(id)}
      style={[styles.linkValue, id !== undefined && styles.link]}
    />
  );
  const openLoan = (loanID: RecordID) => navigation.navigate(Route.LO_MANUAL_INVEST_DETAIL, { id: loanID });
  const openOriginator = (originatorID: RecordID) =>
    navigation.navigate(Route.LO_MANUAL_INVEST_ORIGINATOR_DETAIL, { id: originatorID });
  // Used twice: as the title of the viewer and as the spoken name of the button, which shows
  // nothing but a drawing.
  const agreement = t(`${group}.assignment_agreement`);
  // Principal and interest are added as decimals, without the rounding of binary numbers: 0.1 and
  // 0.2 give 0.3 and not 0.30000000000000004. Amounts that arrive as text are added too, where a
  // plus sign would join them: '10.10' and '0.25' give 10.35.
  const next = BigNumber.sum(investment.next_payment_amount, investment.next_payment_interest_amount);
  // The count is formatted first and then put into the sentence, so long terms get the separators
  // of the locale.
  const days = (count: LoInvestment['amount']) => t(`${group}.days`, { days: Utils.formatMoneyByLocale(count) });

  // The date of listing is a text inside the heading's text, so it flows on in the same line and
  // wraps with it; the space after the title keeps the two apart.
  return (
    <>
      <Text role="heading" style={styles.title}>
        {`${t('lo_detail.title')} `}
        <Text value="lo_detail.listed" i18nParams={{ date: Utils.formatDate(loan.created_at) }} style={styles.listed} />
      </Text>
      <RenderItem label={`${group}.loan_id`} value={link(loan.original_id, loan.id, openLoan)} />
      <RenderItem
        label={`${group}.loan_originator`}
        help={`${group}.loan_originator_help`}
        value={link(originator.name, originator.id, openOriginator)}
      />
      <RenderItem
        label={`${group}.loan_type`}
        help={`${group}.loan_type_help`}
        value={<IconLOType iconName={loan.loan_type} isActive activeColor={Colors.malibu} />}
      />
      <RenderItem
        label={`${group}.brenmoor_rating`}
        value={ratings.find((rating) => rating.id === originator.rating)?.text}
      />
      <RenderItem label={`${group}.term`} value={days(loan.term_in_days)} />
      <RenderItem label={`${group}.remaining_term`} value={days(loan.remaining_in_days)} />
      <RenderItem label={`${group}.next_payment_date`} value={Utils.formatDate(next_payment_date)} />
      <RenderItem label={`${group}.estimated_next_payment`} value={Utils.formatCoins(next, 'USD')} />
      <RenderItem
        label={`${group}.assignment_agreement`}
        value={
          <Pressable
            role="button"
            aria-label={agreement}
            onPress={() => navigation.navigate(Route.PDF_VIEWER, { id, title: agreement })}
            style={({ pressed }) => [styles.file, pressed && styles.pressed]}
          >
            <Images.imgFile />
          </Pressable>
        }
      />
    </>
  );
}
