/*
 * Lists the categories of one direction in groups, either to hand one back to the screen that
 * asked or to open its details. Route parameters decide the title, the theme and which direction
 * is offered. Both directions are asked for on every render and the active one is shown, with the
 * copy in the store filling in until an answer arrives. Group headings can be chosen just like the
 * categories under them.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { type BudgetCategory, type BudgetCategoryGroup, type Direction, useCategories } from '../../../api';
import { HorizontalHeader, Shown, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import type { RootState } from '../../../store';
import { Colors, fontFamily, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { BudgetingStyle } from '../BudgetingStyle';
import { AddButton } from '../parts/headerButtons';
import { CATEGORY_TYPE } from '../records';
import { AnimatedSwitch } from './AnimatedSwitch';

/**
 * Each parameter may be left out, and so may the whole object. The presence of onSelect alone
 * decides whether a press hands back a category or opens it.
 */
interface CategoryPickerParams {
  /** A text key. */
  title?: string;
  theme?: 'light' | 'dark';
  /** Is given the choice. Without it a category is looked at. */
  onSelect?: (category: BudgetCategory) => void;
  /** What it opens with: the categories of money that goes when nothing is said. */
  direction?: Direction;
  /** Offers these and nothing else. */
  only?: Direction;
}

/**
 * The switch reports a position, which is turned back into the key at that place. The constant
 * assertion keeps the keys as exact directions instead of plain strings.
 */
const segments = [
  { key: CATEGORY_TYPE.EXPENSE, title: 'budget.expense' },
  { key: CATEGORY_TYPE.INCOME, title: 'budget.income' },
] as const;

/**
 * One row serves for group headings and for categories. The heading flag changes the icon size,
 * the font and the background, not what a press does.
 */
interface EntryProps {
  category: BudgetCategory;
  isDark: boolean;
  isHeading?: boolean;
  onPress: () => void;
}

function Entry({ category: { code, direction, name }, isDark, isHeading, onPress }: EntryProps) {
  // There may be no icon for a code, in which case its place stays empty and the name is still
  // shown.
  const Icon = Utils.getCategoryIcon(code, direction);
  const isNarrow = useNarrow();
  // The two colours run from left to right behind a heading. Ordinary rows do not use them.
  const bands = isDark ? (['#2A2A2A', '#161616'] as const) : (['#EFEFEF', '#FFFFFF'] as const);
  const content = (
    <>
      <View>{Icon && <Icon width={isHeading ? 24 : 20} height={isHeading ? 24 : 20} />}</View>
      <Text originalValue={name} style={[styles.name, isHeading && styles.heading, isDark && styles.light]} />
    </>
  );
  // Indenting is dropped on narrow layouts, where the name needs the width.
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => pressed && BudgetingStyle.pressed}>
      {isHeading ? (
        <LinearGradient colors={bands} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={[styles.row, styles.band]}>
          {content}
        </LinearGradient>
      ) : (
        <View style={[styles.row, !isNarrow && styles.inside]}>{content}</View>
      )}
    </Pressable>
  );
}

/** What stands for the whole group. */
const headingOf = ({ name, code, category_id }: BudgetCategoryGroup, direction: BudgetCategory['direction']) => ({
  name,
  code,
  id: category_id,
  direction,
});

/** All categories, to pick one or to look at it. */
export function CategoryPicker({ navigation, route }: ScreenProps<CategoryPickerParams | undefined>) {
  const { title = 'budget.select_category', theme = 'light', onSelect, only } = route.params ?? {};
  // A fixed direction wins over a suggested one, and expense is the last resort. With only set the
  // switch is hidden, so the direction cannot change afterwards.
  const [direction, setDirection] = useState(only ?? route.params?.direction ?? 'expense');
  // Both hooks run on each render, whichever direction is active, because React needs the same
  // hooks in the same order. Choosing between their results afterwards is what makes switching
  // possible.
  const loaded = { expense: useCategories('expense'), income: useCategories('income') }[direction];
  const { expenseCategory = [], incomeCategory = [] } = useSelector((state: RootState) => state.budgeting);
  // Must follow the same direction as the loaded list, or the old categories of one side would
  // appear under the other. An empty kept list is treated as nothing known, so loading or failure
  // can still show.
  const kept = direction === 'income' ? incomeCategory : expenseCategory;
  const isDark = theme === 'dark';

  // A category from a row arrives with the id, name and code of its group added. A heading has
  // none of these, as it stands for the group itself and carries the group's category_id as its
  // id.
  const choose = (category: BudgetCategory) => {
    if (!onSelect) return navigation.navigate('BUDGETING_CATEGORY_DETAIL', { category });
    // The choice is handed over before going back, so the asking screen has it by the time it
    // shows again.
    onSelect(category);
    navigation.goBack();
  };

  return (
    <Wrapper bgImage={false} theme={theme}>
      <HorizontalHeader
        title={title}
        buttonProps={isDark ? { backgroundColor: Colors.mineShaft1, stokeColor: Colors.white } : undefined}
        right={<AddButton onPress={() => navigation.navigate('BUDGETING_CREATE_CATEGORY', { direction })} />}
      />
      <View style={BudgetingStyle.page}>
        {!only && <AnimatedSwitch routes={segments} active={direction} onPress={setDirection} theme={theme} />}
        {/* What was there last time is shown until the new answer is there. */}
        <Shown of={{ ...loaded, data: loaded.data ?? (kept.length ? kept : undefined) }} theme={theme}>
          {(groups) =>
            groups.map((group) => (
              <View key={group.id} style={styles.group}>
                <Entry
                  isHeading
                  isDark={isDark}
                  category={headingOf(group, direction)}
                  onPress={() => choose(headingOf(group, direction))}
                />
                {group.data.map((category) => (
                  <Entry
                    key={category.id}
                    isDark={isDark}
                    category={category}
                    onPress={() =>
                      choose({ ...category, group_id: group.id, group_name: group.name, group_code: group.code })
                    }
                  />
                ))}
              </View>
            ))
          }
        </Shown>
      </View>
    </Wrapper>
  );
}

/**
 * A category's icon begins where the heading's icon ends: the band's padding of 12 and an icon of
 * 24 make the 36 of the inner rows. Change one of these and the other should follow.
 */
const styles = StyleSheet.create({
  group: { marginTop: 14 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 46, paddingVertical: 6, columnGap: 12 },
  band: { borderRadius: 8, paddingHorizontal: 12 },
  inside: { paddingLeft: 36 },
  name: { flex: 1, fontSize: 15, lineHeight: 20, color: Colors.mineShaft4 },
  heading: { fontFamily: fontFamily.primary.semiBold, color: Colors.black },
  light: { color: Colors.white },
});
