/*
 * Draws lists of tips, each with an icon, a label and a description, and the two pages of the
 * guide that are made of them. Both pages are the same Tips component with another title and list,
 * so a change to its layout reaches both. The list and its data are exported on their own as well,
 * for a page that has its own header and a dark ground. Nothing here keeps state: moving on is
 * left to onNext.
 */
import { StyleSheet, View } from 'react-native';
import { type Drawing, Images } from '../../../assets/images';
import { FilledButton, HorizontalHeader, Link, Text, Wrapper } from '../../../components';
import { tText } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { BudgetingStyle } from '../BudgetingStyle';

interface Tip {
  /**
   * A component and not the address of a picture. TipList renames it to Icon because JSX takes a
   * name in small letters for a built-in element.
   */
  icon: Drawing;
  /** Text keys. */
  label: string;
  desc: string;
}

/**
 * Shown in this order. The labels also serve as React keys in TipList, so no two tips of one list
 * may share a label.
 */
export const tips: Tip[] = [
  { icon: Images.icBudgetTip1, label: 'budget.budget.tips.label_1', desc: 'budget.budget.tips.desc_1' },
  { icon: Images.icBudgetTip2, label: 'budget.budget.tips.label_2', desc: 'budget.budget.tips.desc_2' },
  { icon: Images.icBudgetTip3, label: 'budget.budget.tips.label_3', desc: 'budget.budget.tips.desc_3' },
];
const advantages: Tip[] = [
  { icon: Images.icBudgetAdvance1, label: 'budget.budget.advance.label_1', desc: 'budget.budget.advance.desc_1' },
  { icon: Images.icBudgetAdvance2, label: 'budget.budget.advance.label_2', desc: 'budget.budget.advance.desc_2' },
  { icon: Images.icBudgetAdvance3, label: 'budget.budget.advance.label_3', desc: 'budget.budget.advance.desc_3' },
];

/**
 * The dark variant changes only the colours of the texts; the ground behind them is up to the
 * page. The description is translated here so that it can be trimmed, and is therefore passed as
 * originalValue, while the label is passed as a key.
 */
export const TipList = ({ list, isDark = false }: { list: Tip[]; isDark?: boolean }) => (
  <View style={styles.list}>
    {list.map(({ icon: Icon, label, desc }) => (
      <View key={label} style={styles.item}>
        <Icon width={40} height={40} />
        <View style={styles.texts}>
          <Text value={label} style={[styles.label, isDark && styles.light]} />
          <Text originalValue={tText(desc).trim()} style={[styles.desc, isDark && styles.pale]} />
        </View>
      </View>
    ))}
  </View>
);

interface TipsProps {
  /** A text key. */
  title: string;
  list: Tip[];
  onNext: () => void;
}

/**
 * The button and the skip link both call onNext, so skipping passes over this page alone: from the
 * first page of the guide it leads to the second, not to the end.
 */
const Tips = ({ title, list, onNext }: TipsProps) => (
  <Wrapper bgImage={false}>
    <HorizontalHeader />
    <View style={[BudgetingStyle.page, styles.page]}>
      <View>
        <Text role="heading" level={1} value={title} style={styles.title} />
        <TipList list={list} />
      </View>
      <View>
        <FilledButton title="common.button.next" onPress={onNext} />
        <Link text="budget.get_started.skip" onPress={onNext} containerStyle={styles.skip} />
      </View>
    </View>
  </Wrapper>
);

/** What to begin with. */
export const BudgetingTips = ({ onNext }: { onNext: () => void }) => (
  <Tips title="budget.budget.tips.title" list={tips} onNext={onNext} />
);
/** What a budget is good for. */
export const TakeAdvanceBudget = ({ onNext }: { onNext: () => void }) => (
  <Tips title="budget.budget.advance.title" list={advantages} onNext={onNext} />
);

/**
 * The page grows to the free height and puts the space between its two parts, which keeps the
 * buttons at the bottom when the tips are short.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between' },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 30, lineHeight: 38, color: Colors.black },
  list: { marginVertical: 24, rowGap: 24 },
  item: { flexDirection: 'row', columnGap: 16 },
  texts: { flex: 1 },
  label: { fontFamily: fontFamily.primary.bold, fontSize: 16, lineHeight: 22, color: Colors.black },
  desc: { fontSize: 14, lineHeight: 21, color: '#58667E', marginTop: 2 },
  light: { color: Colors.white },
  pale: { color: Colors.cadetBlue },
  skip: { minHeight: 44, marginTop: 6 },
});
