/*
 * Lays out one row that can wrap: an icon looked up from code and direction, the name with an
 * optional note below it, and an optional amount at the end.
 */
import { View } from 'react-native';
import { Text } from '../../../components';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { BudgetingStyle } from '../BudgetingStyle';

interface CategoryTitleProps {
  code?: string;
  direction?: string;
  name: string;
  note?: string;
  /**
   * Left out, no amount is drawn. Zero is still drawn, because the check is against undefined.
   */
  amount?: number;
}

/** What a card is about: its category, a line to it, and how much. */
export function CategoryTitle({ code, direction, name, note, amount }: CategoryTitleProps) {
  // Capitalised because JSX takes a lower-case tag for a built-in element. When the lookup gives
  // nothing, the icon's box stays and keeps the names aligned.
  const Icon = Utils.getCategoryIcon(code, direction);
  return (
    <View style={[BudgetingStyle.itemDetailRow, { flexWrap: 'wrap' }]}>
      <View style={BudgetingStyle.itemDetailIcon}>{Icon && <Icon width={30} height={30} fill={Colors.mariner} />}</View>
      <View style={{ flexGrow: 1, flexShrink: 1, flexBasis: 90, marginRight: 10 }}>
        <Text originalValue={name} style={BudgetingStyle.itemDetailLabel} />
        {note && <Text originalValue={note} style={BudgetingStyle.itemDetailSubLabel} />}
      </View>
      {amount !== undefined && (
        <Text originalValue={Utils.formatDollars(amount)} numberOfLines={1} style={BudgetingStyle.itemDetailValue} />
      )}
    </View>
  );
}
