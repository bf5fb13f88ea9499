/*
 * Runs the chat's quiz: a bar with a preview opens a sheet, where one answer is picked, submitted
 * and then coloured as right or wrong. The parent owns the quiz record and the wish to show it;
 * the pick and the outcome are kept here, each tied to the quiz that it belongs to. The one button
 * submits until there is an outcome, and closes the sheet after that. When the sheet closes, the
 * quiz is asked for again.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { ChatServices, orderKey, reloadRewards, useBusy } from '../../../api';
import { numberOf, textOf } from '../../../api/answers';
import { BottomSheetModal, FilledButton, nativeDriver, ParsedText, QuizGameAnswer, Text } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { useReducedMotion } from '../../../platform/scenePlayer/reducedMotion';
import { setToast, tellPlainly } from '../../../store';
import { Colors, fontFamily } from '../../../theme';
import { type ErrorRecord, Utils } from '../../../utils';
import { cardSigns } from '../img/signs';
import { ChatBar } from '../shared/ChatBar';
import { ChatStyle } from '../shared/styles';
import { useCountdown } from './countdown';
import { quizMarks } from './quizMarks';
import type { QuizRecord } from './useChatQuiz';

interface ChatSupportQuizProps {
  /**
   * Without a quiz neither the bar nor the sheet is drawn.
   */
  quiz?: QuizRecord;
  /** Asks for the quiz again, without opening it. */
  getQuiz: () => Promise<void>;
  /**
   * Turning true opens the sheet. Turning false does not close it; that takes a call on the sheet
   * itself.
   */
  showQuiz: boolean;
  setShowQuiz: (isShown: boolean) => void;
  /**
   * Called when the sheet is closed by the button after an outcome, not when it is dismissed
   * otherwise.
   */
  offerNotifications: () => Promise<void>;
}

/** Catches the eye: it comes in over and over. */
function Dot() {
  const isStill = useReducedMotion();
  // The initialiser runs once, so all renders share one value. It begins at 1, which leaves the
  // dot plainly visible under reduced motion, where no animation starts.
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (isStill) return;
    const fade = Animated.timing(opacity, { toValue: 1, duration: 1200, useNativeDriver: nativeDriver });
    // A timing starts from the current value: from 1 to 1 there would be nothing to see, so it is
    // lowered to 0 first.
    opacity.setValue(0);
    const way = Animated.loop(fade, { resetBeforeIteration: true });
    way.start();
    return () => way.stop();
  }, [isStill, opacity]);
  return <Animated.View style={[styles.dot, { opacity }]} />;
}

/** A question to everybody in the chat, with one answer each. */
export function ChatSupportQuiz({ quiz, ...props }: ChatSupportQuizProps) {
  // The hooks of `Quiz` need a record, and hooks can't be skipped by a condition, so the check
  // sits in this wrapper. When the quiz goes, the pick and the outcome go with it.
  return quiz ? <Quiz quiz={quiz} {...props} /> : null;
}

function Quiz({
  quiz,
  getQuiz,
  showQuiz,
  setShowQuiz,
  offerNotifications,
}: ChatSupportQuizProps & { quiz: QuizRecord }) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  // `busy` shows the button as loading and also disables the backdrop while an answer is on its
  // way.
  const { busy, begin, setBusy } = useBusy();
  // The order key is made with the pick and not with the sending, so submitting the same pick
  // again after a failure repeats the same key, while a new pick gets another.
  const [pick, setPick] = useState<{ quiz: QuizRecord; key: string; order: string }>();
  // Holds the id and not the record, so the colours outlive a reload that brings the same quiz as
  // a new object.
  const [outcome, setOutcome] = useState<{ id: QuizRecord['id']; correct: string; inCorrect: string }>();
  const countdown = useCountdown(quiz.to_date, quiz);
  // A new record begins without a pick, another quiz without an outcome.
  const own = pick?.quiz === quiz ? pick : undefined;
  // Undefined keeps the submit button disabled, as long as there is no outcome either.
  const picked = own?.key;
  const told = outcome?.id === quiz.id ? outcome : undefined;
  useEffect(() => {
    if (showQuiz) sheet.current?.open();
  }, [showQuiz]);

  const submit = async () => {
    // Nothing is sent without a pick, or when `begin` refuses.
    if (!own || !begin()) return;
    try {
      // An empty answer becomes {}, so its verdict is undefined and it ends in the catch below
      // like an unreadable one.
      const { result, correct_answer_id, membership_point } =
        (await ChatServices.answerQuiz(quiz.id, own.key, own.order)) ?? {};
      // true becomes 1 and false 0; other values are read as a number, and any number but 0 counts
      // as right.
      const verdict = typeof result === 'boolean' ? Number(result) : numberOf(result);
      // Nobody has won by an answer that can't be read.
      if (verdict === undefined) throw {};
      const isRight = verdict !== 0;
      // With "3" picked and 2 being right, `correct` is "2" and `inCorrect` is "3". With a right
      // pick `inCorrect` is empty, so no answer is marked as wrong.
      setOutcome({ id: quiz.id, correct: String(correct_answer_id ?? ''), inCorrect: isRight ? '' : own.key });
      // Only a right answer gets a toast; a wrong one is told by the colours in the sheet.
      if (isRight) {
        const message_props = { value: numberOf(membership_point) ?? 0 };
        setToast({ message: 'chat_support.quiz.correct', message_props, status: 'SUCCESS' });
      }
    } catch (error) {
      // This one message is recognised by its exact text and replaced by a text key; all others
      // are passed on as they are.
      const text = Utils.getErrorRequestMessage(error as ErrorRecord);
      tellPlainly(text === 'Invalid answer' ? 'chat_support.quiz.one_chance' : text);
    }
    // Stands after the catch, so the button is released on success and on failure alike. The
    // rewards are reloaded without being waited for.
    setBusy(false);
    // Also after a failure: the answer can have counted.
    void reloadRewards();
  };
  const close = () => {
    // The outcome is cleared first, which turns the button back to submitting. The parent's flag
    // has to go down too, or raising it later would be no change and the sheet would stay shut.
    setOutcome(undefined);
    setShowQuiz(false);
    sheet.current?.close();
    void offerNotifications();
  };

  // The rules always get a text to mark: "0" stands in when the points can't be read.
  const points = textOf(quiz.membership_point) ?? '0';
  return (
    <>
      <ChatBar
        title="chat_support.quiz.title"
        onPress={() => sheet.current?.open()}
        right={
          <View style={styles.sign}>
            <cardSigns.quiz width={32} height={32} />
            <Dot />
          </View>
        }
      >
        <Text originalValue={quiz.content} numberOfLines={1} style={styles.preview} />
      </ChatBar>
      <BottomSheetModal
        ref={sheet}
        theme="dark"
        label="chat_support.quiz.title"
        disableBackdrop={busy}
        contentStyle={ChatStyle.sheet}
        onCLose={() => void getQuiz()}
      >
        <View style={styles.head}>
          <cardSigns.trophy width={56} height={56} />
          {countdown && (
            <View role="timer">
              <Text value="chat_support.quiz.timelaps" style={styles.label} />
              <Text originalValue={countdown} style={styles.time} />
            </View>
          )}
        </View>
        <ParsedText parse={quizMarks(points, '#6F9BFF')} style={styles.rules}>
          {quiz.Question}
        </ParsedText>
        <Text role="heading" originalValue={quiz.content} style={styles.question} />
        <QuizGameAnswer
          question={quiz}
          questionNumber={1}
          hiddenButton
          onSelectAnswer={(key) => setPick({ quiz, key, order: orderKey() })}
          _correct={told?.correct}
          _inCorrect={told?.inCorrect}
          styleProps={answerStyles}
        />
        <FilledButton
          title={told ? 'common.button.close' : 'common.button.submit'}
          loading={busy}
          disabled={!told && picked === undefined}
          onPress={told ? close : submit}
          style={styles.button}
        />
      </BottomSheetModal>
    </>
  );
}

/**
 * The four answer styles at the end are handed on through `answerStyles`: blue for a pick, green
 * for the right answer, orange for a wrong one.
 */
const styles = StyleSheet.create({
  preview: { fontSize: 14, lineHeight: 19, color: '#D8D8D7' },
  sign: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 9,
    height: 9,
    borderRadius: 5,
    backgroundColor: Colors.torchRed,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { fontSize: 11, textAlign: 'right', color: '#A3ADC2' },
  time: { fontFamily: fontFamily.primary.bold, fontSize: 18, color: Colors.white },
  rules: { marginTop: 12, fontSize: 13, lineHeight: 19, color: '#B4B9C6' },
  question: {
    marginVertical: 16,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 17,
    lineHeight: 23,
    color: Colors.white,
  },
  button: { marginTop: 20 },
  answer: { width: '48%', flexGrow: 1 },
  pick: { borderColor: '#0F6EFF', backgroundColor: '#0F5FDB' },
  correct: { borderColor: '#187A45', backgroundColor: '#187A45' },
  inCorrect: { borderColor: '#B3590F', backgroundColor: '#B3590F' },
  answerText: { fontSize: 14, color: Colors.white },
});
/**
 * Has to stand below `styles`, which it reads while the module loads. Outside the component it
 * remains one object for all renders.
 */
const answerStyles = {
  itemStyle: {
    hideIndex: true,
    answerContainer: styles.answer,
    answerSelect: styles.pick,
    answerCorrect: styles.correct,
    answerInCorrect: styles.inCorrect,
    value: styles.answerText,
  },
};
