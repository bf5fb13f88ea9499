import { VerticalHeader, type VerticalHeaderProps } from '../../../components/pages/verticalHeader';
import { Colors, useNarrow } from '../../../theme';
import { BudgetingStyle } from '../BudgetingStyle';

interface BudgetHeaderProps extends Omit<VerticalHeaderProps, 'titleStyle'> {
  isDark?: boolean;
}

/** The way back and the large title of every screen of the budget. */
export function BudgetHeader({ isDark = false, buttonProps, ...header }: BudgetHeaderProps) {
  const isNarrow = useNarrow();
  return (
    <VerticalHeader
      {...header}
      titleStyle={[BudgetingStyle.title, isNarrow && BudgetingStyle.narrowTitle, isDark && { color: Colors.white }]}
      buttonProps={isDark ? { backgroundColor: Colors.mineShaft1, stokeColor: Colors.white } : buttonProps}
    />
  );
}
