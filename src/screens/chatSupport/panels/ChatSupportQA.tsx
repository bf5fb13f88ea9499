/*
 * Stacks the panel that introduces the chat: the figures, the lottery cards, the ambassador, then
 * an introduction and the questions. The sections get no data from here, only styles and text
 * keys, so each can be moved or removed without touching the others. The seven questions are built
 * from their numbers: 3 gives `chat_support.faq.sections.3_title` and `3_desc`, so another
 * question needs both texts as well as its number in the list.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { LotteryResultCurrent, LotteryResultCurrentUserRewards } from '../../../features';
import { fontFamily, getHeightBottomSpace, MainHorizontal, useDimensions } from '../../../theme';
import { ChatSupportAmbassador } from './ChatSupportAmbassador';
import { ChatSupportStatistic } from './ChatSupportStatistic';
import { ItemQA } from './ItemQA';

/** What the chat is for, how lively it is, and what else goes on. */
export function ChatSupportQA() {
  // What is left between the column's paddings: with a window of 390 and a margin of 16 it would
  // be 358. It is read on rendering, so the card follows a turned screen.
  const width = useDimensions().width - 2 * MainHorizontal;
  return (
    <View style={styles.column}>
      <ChatSupportStatistic />
      <LotteryResultCurrent another containerStyle={{ width, marginHorizontal: 0, marginBottom: 5 }} />
      <LotteryResultCurrentUserRewards containerStyle={styles.winners} />
      <ChatSupportAmbassador />
      <Text role="heading" value="chat_support.faq.title" style={styles.title} />
      <Text value="chat_support.faq.desc" style={styles.text} />
      <Text value="chat_support.faq.desc_1" style={[styles.text, styles.strong]} />
      <Text value="chat_support.faq.desc_2" style={styles.text} />
      {[1, 2, 3, 4, 5, 6, 7].map((item) => (
        <ItemQA
          key={item}
          label={`chat_support.faq.sections.${item}_title`}
          desc={`chat_support.faq.sections.${item}_desc`}
        />
      ))}
    </View>
  );
}

/**
 * The bottom space is worked out once, when the module loads. `winners` has no side margins, as
 * the column already pads both sides.
 */
const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    paddingTop: 20,
    paddingHorizontal: MainHorizontal,
    paddingBottom: getHeightBottomSpace(),
    backgroundColor: '#030303',
  },
  winners: { marginHorizontal: 0, marginBottom: 15 },
  title: {
    marginTop: 10,
    marginBottom: 12,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 12,
    lineHeight: 17,
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: '#A3A7B5',
  },
  text: { marginBottom: 12, fontSize: 14, lineHeight: 21, color: '#B9BDC9' },
  strong: { fontFamily: fontFamily.primary.bold, color: '#E6E8EE' },
});
