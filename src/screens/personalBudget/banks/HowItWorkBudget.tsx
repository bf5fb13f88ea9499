import { View } from 'react-native';
import { VerticalHeader, Wrapper } from '../../../components';
import { Colors } from '../../../theme';
import { BudgetingStyle } from '../BudgetingStyle';
import { TipList, tips } from './Tips';

/** How to keep a budget, for whoever has begun already. */
export const HowItWorkBudget = () => (
  <Wrapper bgImage={false} theme="dark">
    <VerticalHeader
      title="budget.budget.how_it_work.title"
      titleStyle={[BudgetingStyle.title, { color: Colors.white }]}
      buttonProps={{ backgroundColor: Colors.mineShaft1, stokeColor: Colors.white }}
    />
    <View style={BudgetingStyle.page}>
      <TipList list={tips} isDark />
    </View>
  </Wrapper>
);
