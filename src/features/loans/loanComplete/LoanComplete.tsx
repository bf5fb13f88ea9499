import { StyleSheet, View } from 'react-native';
import type { CreatedLoan } from '../../../api';
import { ConfirmOrderItem1 } from '../../../components/cards/confirmOrderItem';
import { Text } from '../../../components/display/text';
import { Body } from '../../../components/pages/body';
import { ConfirmationHeader } from '../../../components/pages/confirmationHeader';
import { Footer } from '../../../components/pages/footer';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { Wrapper } from '../../../components/pages/wrapper';
import { t } from '../../../i18n';
import type { PlainRoute } from '../../../navigation/navigationRef';
import { Colors, fontFamily } from '../../../theme';
import { type Amount, Utils } from '../../../utils';
import { SelectCollateralNetwork } from '../../coins/selectCollateralNetwork';
import { ConfirmationFooter } from '../../orders/confirmationFooter';
import { principalOf } from '../principal';

interface Row {
  /** A text key. */
  label: string;
  desc?: string;
  value: string;
}

interface LoanCompleteProps {
  loan: CreatedLoan;
  /** What the dollars buy. */
  purchase?: Row;
  /** What finding the lenders costs, where that is known. */
  fee?: string;
  /** The form that a new loan begins with. */
  orderRoute: PlainRoute;
  navigation: Pick<ScreenNavigation, 'navigate' | 'goBack'>;
}

/** A loan has been made and waits for coins: where to send them, and how many. */
export function LoanComplete({ loan, purchase, fee, orderRoute, navigation }: LoanCompleteProps) {
  const { Collateral: coin } = loan;
  /** To the last digit: whoever sends a little less waits in vain. */
  const coins = (units: Amount) => Utils.formatCoins(Utils.collateralAmount(units), coin?.Symbol ?? '');
  const rows: Row[] = [
    { label: 'borrow.loan_amount', value: principalOf(loan) },
    ...(purchase ? [purchase] : []),
    {
      label: 'borrow.collateral_available',
      desc: 'borrow.collateral_available_desc',
      value: coins(loan.CollateralBalance),
    },
    {
      label: 'borrow.collateral_deposit',
      desc: 'borrow.collateral_deposit_desc',
      value: coins(loan.CollateralAmount),
    },
    {
      label: 'borrow.collateral_required_label',
      desc: 'borrow.collateral_required_desc',
      value: coins(loan.CollateralRequired),
    },
    { label: 'borrow.term_label', value: Utils.calculateTerm(loan.Period) },
    { label: 'borrow.interest_rate', value: `${Utils.formatPercent(Utils.formatNumber(loan.InterestRate))} APR` },
    ...(fee ? [{ label: 'borrow.matching_fee', value: t('borrow.share_of_loan', { fee }) }] : []),
  ];
  return (
    <Wrapper theme="dark">
      <ConfirmationHeader detail="borrow.confirm_detail" />
      <Body containerStyle={styles.body}>
        <SelectCollateralNetwork
          // An address belongs to its coin.
          key={loan.ID}
          networks={coin?.Chains}
          crypto={coin}
          theme="light"
          isShowAmountInput={false}
        />
        {rows.map((row) => (
          <ConfirmOrderItem1 key={row.label} {...row} />
        ))}
        <View style={styles.notes}>
          <Text value="borrow.note_header" style={styles.strong} />
          <Text value="borrow.note_detail_1" style={styles.note} />
          <Text value="borrow.note_detail_2" style={styles.note} />
        </View>
      </Body>
      <Footer>
        <ConfirmationFooter navigation={navigation} orderRoute={orderRoute} />
      </Footer>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  // As high as its content, and more where there is room.
  body: { flex: 0, flexGrow: 1, flexShrink: 0, flexBasis: 'auto' },
  notes: { gap: 8, marginTop: 24 },
  strong: { fontFamily: fontFamily.primary.semiBold, lineHeight: 20, color: Colors.primary },
  note: { fontSize: 13, lineHeight: 19, color: Colors.doveGray2 },
});
