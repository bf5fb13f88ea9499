/*
 * Shows how a quiz went as a card in the chat: its date and a tooltip about the points, the
 * question, a bar for each answer and, if there are any, the top users. All of it comes from the
 * message's loosely typed extra_data, so the fields go through textOf, numberOf and recordsOf or a
 * strict check before they are drawn. A field that is missing costs its own piece of the card and
 * leaves the rest standing.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { type ChatListMessage, extraIn } from '../../../api';
import { numberOf, recordsOf, textOf } from '../../../api/answers';
import { Text, Tooltips } from '../../../components';
import { DATE_FORMAT } from '../../../tables';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { cardSigns, medals } from '../img/signs';
import { quizMarks } from '../quiz/quizMarks';

interface AnswerItemProps {
  content?: string;
  /**
   * Changes the colours only; the width of the bar depends on the percentage alone.
   */
  correct: boolean;
  /** 0 to 100. */
  percentage: number;
}

/** How many have chosen an answer. */
function AnswerItem({ content, correct, percentage }: AnswerItemProps) {
  // Limits the bar and not the label: 130 fills the row but still reads 130%. At 0 a sliver stays,
  // because the bar's style has a minWidth of 7.
  const part = Math.min(Math.max(percentage, 0), 100);
  // The bar is positioned absolutely and comes before the texts, so it lies under them and takes
  // no room in the row.
  return (
    <View style={styles.answer}>
      <LinearGradient
        colors={correct ? ['#0F6EFF', '#0B5DDA'] : ['#30333F', '#30333F']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[styles.bar, { width: `${part}%` }]}
      />
      <Text originalValue={content} numberOfLines={1} style={[styles.answerText, correct && styles.right]} />
      <Text originalValue={`${percentage}%`} style={[styles.answerText, styles.percent, correct && styles.right]} />
    </View>
  );
}

/** How a quiz of the chat went. */
export function ChatSupportQuizMessage({ currentMessage }: { currentMessage: ChatListMessage }) {
  const { content, to_date, answers, top_users, membership_point } = extraIn(currentMessage.extra_data);
  // Goes into the tooltip's text and into quizMarks alike, so that the marks are made for the
  // number the text really shows. Without a value both get '0'.
  const points = textOf(membership_point) ?? '0';
  // An entry that gives no text is dropped instead of leaving an empty row, and those after it
  // move up: if the second of three falls out, the third takes the second medal. Anything but an
  // array counts as nobody, which hides the whole section.
  const best = Array.isArray(top_users) ? top_users.flatMap((name) => textOf(name) ?? []) : [];
  // An answer without an id takes its position as key. It counts as right only if correct is
  // exactly true, and without a percentage it stands at 0.
  return (
    <LinearGradient colors={['#1C1D21', '#1e202c']} style={styles.card}>
      <View style={styles.head}>
        <View style={styles.signs}>
          <cardSigns.quiz width={36} height={36} />
          <Tooltips
            iconWidth={16}
            iconHeight={16}
            iconColor="#A3ADC2"
            theme="dark"
            des="chat_support.quiz.desc"
            desValues={{ membership: points }}
            desParse={quizMarks(points, '#6F9BFF')}
          />
        </View>
        <View>
          <Text value="chat_support.quiz.results" style={styles.results} />
          <Text originalValue={Utils.formatDate(textOf(to_date), `${DATE_FORMAT} HH:mm`)} style={styles.date} />
        </View>
      </View>
      <Text originalValue={textOf(content)} style={styles.question} />
      {recordsOf(answers).map((answer, at) => (
        <AnswerItem
          key={textOf(answer.id) ?? at}
          content={textOf(answer.content)}
          correct={answer.correct === true}
          percentage={numberOf(answer.percentage) ?? 0}
        />
      ))}
      {best.length > 0 && (
        <View style={styles.top}>
          <Text value="chat_support.quiz.top_users" style={styles.topTitle} />
          {best.map((name, at) => {
            // Past the end of medals this is undefined, and the row shows the name alone. The
            // capital letter is needed: JSX takes a lowercase name for a built-in element.
            const Medal = medals[at];
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: two people can have one name
              <View key={at} style={[styles.person, at % 2 === 0 && styles.shaded]}>
                {Medal && <Medal width={22} height={22} />}
                <Text originalValue={name} numberOfLines={1} style={styles.name} />
              </View>
            );
          })}
        </View>
      )}
    </LinearGradient>
  );
}

const { bold, semiBold } = fontFamily.primary;
/**
 * The negative side margins of top undo the card's padding of 10, so that the shaded rows and the
 * line above them reach both edges. The card has no bottom padding for the same reason, and its
 * hidden overflow rounds off the last row.
 */
const styles = StyleSheet.create({
  card: {
    width: '94%',
    maxWidth: 500,
    alignSelf: 'center',
    marginBottom: 15,
    padding: 10,
    paddingBottom: 0,
    borderRadius: 10,
    overflow: 'hidden',
  },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  signs: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  results: {
    fontSize: 10,
    letterSpacing: 1,
    textTransform: 'uppercase',
    textAlign: 'right',
    color: '#8C98B5',
  },
  date: { marginTop: 2, fontFamily: bold, fontSize: 10, textAlign: 'right', color: '#8C98B5' },
  question: { marginVertical: 10, fontSize: 15, lineHeight: 20, color: Colors.white },
  answer: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 4,
    paddingHorizontal: 10,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: '#22242C',
  },
  bar: { position: 'absolute', left: 0, top: 0, bottom: 0, minWidth: 7, borderRadius: 5 },
  answerText: { flexShrink: 1, fontFamily: bold, fontSize: 13, color: '#A6A6A6' },
  percent: { flexShrink: 0, marginLeft: 'auto', paddingLeft: 8 },
  right: { color: Colors.white },
  top: {
    marginTop: 10,
    marginHorizontal: -10,
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#3A3D48',
  },
  topTitle: {
    marginHorizontal: 10,
    marginBottom: 8,
    fontFamily: semiBold,
    fontSize: 13,
    textTransform: 'uppercase',
    color: Colors.white,
  },
  person: { minHeight: 34, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 10 },
  shaded: { backgroundColor: '#26272B' },
  name: { flexShrink: 1, fontFamily: semiBold, fontSize: 12, color: '#A3ADC2' },
});
