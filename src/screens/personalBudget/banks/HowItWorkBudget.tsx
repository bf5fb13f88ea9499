import { View } from 'react-native';
import { Wrapper } from '../../../components';
import { BudgetingStyle } from '../BudgetingStyle';
import { BudgetHeader } from '../parts/BudgetHeader';
import { TipList, tips } from './Tips';

/** How to keep a budget, for whoever has begun already. */
export const HowItWorkBudget = () => (
  <Wrapper bgImage={false} theme="dark">
    <BudgetHeader title="budget.budget.how_it_work.title" isDark />
    <View style={BudgetingStyle.page}>
      <TipList list={tips} isDark />
    </View>
  </Wrapper>
);
