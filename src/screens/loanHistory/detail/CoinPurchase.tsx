import { View } from 'react-native';
import { BorrowServices, type CollateralLoanExchange, loanRefusal } from '../../../api';
import { FilledButton, NewOrderItem } from '../../../components';
import { MatchedItemStyle } from '../../../features/history/investmentHistoryDetail';
import { t, tText } from '../../../i18n';
import { showSystemAlert } from '../../../platform/alert';
import { CRYPTO_LOAN_C2C_STATUS as States } from '../../../tables';
import { Utils } from '../../../utils';
import { coins, dollars } from '../parts/amounts';
import { askSystem } from '../parts/ask';
import { LoanHistoryDetailStyle as styles } from './LoanHistoryDetailStyle';
import { useSheetOrder } from './useSheetOrder';

interface CoinPurchaseProps {
  purchase: CollateralLoanExchange;
  /** Of the coin that is bought. */
  symbol?: string;
  onDismiss: () => void;
}

const group = 'account_history_detail.crypto_credit';
/** The exchange is at it. */
const cannotCancel = -10017;

/** The coin that is bought with a loan. */
export function CoinPurchase({ purchase, symbol, onDismiss }: CoinPurchaseProps) {
  const { busy, send } = useSheetOrder(onDismiss);
  const { ID, Status, MatchedAmount, FilledAmount, Price, FilledCollateralAmount } = purchase;
  const state = (Object.keys(States) as (keyof typeof States)[]).find((name) => States[name] === Status);
  const price = `${Utils.formatDollars(Price, { decimals: 8, isFull: true, sign: '' })} USD`;
  const rows = [
    ['matched', dollars(MatchedAmount)],
    ['used', dollars(FilledAmount)],
    ['price', price],
    ['bought', coins(FilledCollateralAmount, symbol)],
  ] as const;

  const cancel = async () => {
    if (!(await askSystem(t('account_history_detail.loan.cancel_borrow_question')))) return;
    const texts = { [cannotCancel]: 'account_history_detail.loan.cancel_c2c_error' };
    await send(BorrowServices.cancelPurchase(ID), (refusal) =>
      showSystemAlert({ title: t('transfer.error'), message: tText(loanRefusal(refusal, texts)) }),
    );
  };
  return (
    <View>
      <NewOrderItem
        horizontal
        label={`${group}.status`}
        value={state && t(`${group}.collateral_status.${state}`)}
        containerStyle={MatchedItemStyle.row}
      />
      {rows.map(([name, value]) => (
        <NewOrderItem
          key={name}
          horizontal
          label={`${group}.${name}`}
          desc={`${group}.${name}_desc`}
          value={value}
          containerStyle={MatchedItemStyle.row}
        />
      ))}
      {Status === States.pending && (
        <View style={styles.actions}>
          <FilledButton
            title="common.button.cancel"
            btnType="cancel"
            loading={busy}
            onPress={cancel}
            style={styles.action}
          />
        </View>
      )}
    </View>
  );
}
