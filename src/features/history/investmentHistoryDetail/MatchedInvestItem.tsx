/*
 * Draws one matched part of a deposit as a coloured band with amount, rate and status, which a
 * press opens to show the details. If the part can be sold, the open band also offers to end its
 * term early. That goes one of two ways by amount: large parts move to the selling screen, smaller
 * ones are sold after a question. Both ways close the surrounding sheet before they go on.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { type MatchedTermDeposit, plainRate } from '../../../api';
import { FilledButton } from '../../../components/buttons/filledButton';
import { ArrowAnimation } from '../../../components/display/arrowAnimation';
import { moveNextLayout } from '../../../components/display/layoutMotion';
import { Text } from '../../../components/display/text';
import { NewOrderItem } from '../../../components/lists/historyItem';
import { askAboveSheet } from '../../../components/sheets/askAboveSheet';
import { t, tText } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { ALLOW_SELL_MIN_AMOUNT, NavigationEnumTypes as Route } from '../../../tables';
import { Colors, useWrapping } from '../../../theme';
import { Utils } from '../../../utils';
import { useChangeUnderway, useQuestion } from '../../orders/change';
import { MatchedItemStyle as styles } from './InvestHistoryStyle';
import { sellTerm } from './sellTerm';

/**
 * onDismiss may be missing: the steps below then go on without closing anything.
 */
export interface MatchedInvestItemProps {
  matchedItem: MatchedTermDeposit;
  /** Closes the sheet that this stands in. */
  onDismiss?: () => void;
}

const group = 'account_history_detail.invest';
/** What one borrower took of a deposit: a band that opens. */
export function MatchedInvestItem({ matchedItem, onDismiss }: MatchedInvestItemProps) {
  // Each band keeps its own state, so several can be open at once.
  const [isOpen, setOpen] = useState(false);
  const askOnce = useQuestion();
  // Looked up by the id of this part, so the button spins for its own sale and not for that of a
  // neighbour.
  const isSelling = useChangeUnderway(matchedItem.id) !== undefined;
  const { amount, rate, extra_rate, term, status, created_at, due_date, can_sell } = matchedItem;
  const money = Utils.formatDollars(amount);
  const apr = `${plainRate(rate, extra_rate)}% APR`;

  // Closing the sheet comes before the move or the sale in both branches, but in the second only
  // after a yes.
  const endEarly = async () => {
    // The limit itself counts as large. Number is there so that an amount given as text is
    // compared by its value.
    if (Number(amount) >= ALLOW_SELL_MIN_AMOUNT) {
      onDismiss?.();
      return navigate(Route.INVESTMENT_SELLING, { matchedItem });
    }
    const des = t(`${group}.sell_invest_question`, { amount: Utils.formatMoneyByLocale(amount) });
    // The question stands above the sheet, which is still open at this point. Anything but a yes
    // ends here and leaves the sheet as it was.
    if (!(await askOnce(() => askAboveSheet({ des, yes: 'common.button.sell_now' })))) return;
    onDismiss?.();
    // The sale is awaited after the sheet has been asked to close, so nobody has to look at the
    // sheet until the answer comes.
    await sellTerm(matchedItem.id, String(amount));
  };

  // The labels also serve as React keys, so no two rows may share one.
  const rows = [
    ['common.amount', money],
    [`${group}.interest_rate`, apr],
    [`${group}.term`, Utils.calculateTerm(term)],
    [`${group}.date_matched`, Utils.calculateTermEnd(created_at)],
    [`${group}.term_end`, Utils.calculateTermEnd(due_date)],
  ] as const;
  // When this is set, the title may run over several lines at full size. Otherwise it is held to
  // one line and shrinks to fit.
  const wrapping = useWrapping();
  return (
    <View style={styles.container}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => {
          moveNextLayout();
          setOpen(!isOpen);
        }}
        style={[styles.header, wrapping]}
      >
        <Text
          originalValue={`${money} (${apr})`}
          numberOfLines={wrapping ? undefined : 1}
          adjustsFontSizeToFit={!wrapping}
          style={styles.title}
        />
        <View style={styles.headerEnd}>
          <Text
            originalValue={tText(`${group}.matched_status.${status}`, { defaultValue: status })}
            style={styles.title}
          />
          <ArrowAnimation isExpand={isOpen} iconFill={Colors.white} />
        </View>
      </Pressable>
      {isOpen &&
        rows.map(([label, value]) => (
          <NewOrderItem key={label} horizontal label={label} value={value} containerStyle={styles.row} />
        ))}
      {isOpen && can_sell && (
        <FilledButton
          title={`${group}.end_term_early`}
          btnType="secondary"
          loading={isSelling}
          style={styles.btnSell}
          onPress={endEarly}
        />
      )}
    </View>
  );
}
