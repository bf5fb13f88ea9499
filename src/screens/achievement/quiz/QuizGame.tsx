/*
 * Runs the mini course: it shows a question, sends the picked answer, counts the verdict and moves
 * on until a closing notice appears. The state starts from the badge through beginQuiz and from
 * then on lives in this screen, changed by sending, by count() and by the step to the next
 * question. QuizGameAnswer gets three callbacks that stay the same between renders and reach the
 * current state through a ref or an updater. The badges are loaded again when the screen goes
 * away.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { AchievementServices, type Badge, type BadgeQuestion, reloadBadges, useOrder } from '../../../api';
import { HorizontalHeader, OverviewHistoryItem, QuizGameAnswer, Text, Wrapper } from '../../../components';
import { nativeDriver } from '../../../components/display/motion';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { setAlert, setNotifyBadge } from '../../../store';
import { Colors, fontFamily, GlobalStyle, getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { beginQuiz, count } from './score';

/** The mini course with its questions, and how far the customer has come. */
export type QuizGameParams = Badge & { items?: Badge[] };

interface RewardProps {
  correct: number;
  incorrect: number;
  yourPoints: number;
  totalPoints: number;
}

/**
 * Redraws with the running score, so the tiles change as soon as an answer is counted.
 */
const QuizGameReward = ({ correct, incorrect, yourPoints, totalPoints }: RewardProps) => (
  <View style={styles.tiles}>
    <View style={styles.pair}>
      <OverviewHistoryItem
        containerStyle={styles.tile}
        label="achievement.quiz.correct_question"
        value={correct}
        valueStyle={styles.green}
      />
      <OverviewHistoryItem
        containerStyle={styles.tile}
        label="achievement.quiz.incorrect_question"
        value={incorrect}
        valueStyle={styles.red}
      />
    </View>
    <View style={styles.pair}>
      <OverviewHistoryItem
        containerStyle={styles.tile}
        label="achievement.quiz.your_point"
        value={yourPoints}
        valueStyle={styles.blue}
      />
      <OverviewHistoryItem containerStyle={styles.tile} label="achievement.quiz.redeem_point" value={totalPoints} />
    </View>
  </View>
);

function QuizGameQuestion({ question, questionNumber }: { question: BadgeQuestion; questionNumber: number }) {
  // Made once and kept, so that a render for other reasons doesn't restart the fade.
  const [shown] = useState(() => new Animated.Value(0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another question comes in anew
  useEffect(() => {
    // The value is still 1 from the question before. Without this reset the next question would
    // stand there at once instead of fading in.
    shown.setValue(0);
    const way = Animated.timing(shown, { toValue: 1, duration: 900, useNativeDriver: nativeDriver });
    way.start();
    return () => way.stop();
  }, [question, shown]);
  return (
    <Animated.View aria-live="polite" style={[styles.question, { opacity: shown }]}>
      <Text value="achievement.quiz.question" i18nParams={{ value: questionNumber }} style={styles.label} />
      <Text originalValue={question.Question} style={styles.text} />
    </Animated.View>
  );
}

/** Questions to learn from: each answer counts at once, and who leaves goes on where they were. */
export function QuizGame({ route, navigation }: ScreenProps<QuizGameParams>) {
  const badge = route.params;
  const { Type, Title, Extra: questions = {} } = badge;
  // Read on the first render alone. With 2 of 5 questions answered it starts at question 3; later
  // changes of the route's badge don't move it.
  const [quiz, setQuiz] = useState(() => beginQuiz(badge));
  const { send } = useOrder();
  const { busy, questionNumber, total, correct, yourPoints } = { busy: quiz.isSending, ...quiz };
  // Questions are keyed by number from 1. A course without questions has total 0 and so asks for
  // number 0, finds nothing and leaves the lower part empty.
  const question = questions[questionNumber];
  // Whichever way it is left.
  const hasAnswered = useRef(false);
  // The empty list makes the cleanup run when the screen is removed, not after each answer. It
  // reads a ref, since a state value would be the one from the first render.
  useEffect(
    () => () => {
      if (hasAnswered.current) void reloadBadges();
    },
    [],
  );

  /** A notification can have led elsewhere meanwhile. */
  const leave = () => {
    // Going back from a screen that has lost focus could close the one that the customer is
    // looking at.
    if (navigation.isFocused()) navigation.goBack();
  };
  const onAnswer = async (picked: string) => {
    // The updater changes one field of the latest state, so a score counted in the meantime isn't
    // overwritten.
    setQuiz((before) => ({ ...before, isSending: true }));
    // Set before the request: who leaves while it runs, or after it failed, still gets fresh
    // badges, as the answer may have arrived.
    hasAnswered.current = true;
    const outcome = await send(AchievementServices.answerQuiz(Type, questionNumber, picked));
    // Runs before the outcome is looked at, so the loading state ends for a refused answer too.
    setQuiz((before) => ({ ...before, isSending: false }));
    if (outcome?.result === 'done') return AchievementServices.verdictOf(outcome.answer);
    // A failed answer leaves question and score as they are, and the alert's button leads out of
    // the quiz. The undefined that follows tells the caller that there is no verdict.
    const back = { text: 'common.button.back', onPress: leave };
    setAlert('achievement.quiz.failed', 'common.error', [back], false, 'fail');
    return undefined;
  };
  const onNextQuestion = () => {
    // With 5 questions, 4 moves to 5, and at 5 the notice comes instead. The number therefore
    // doesn't run past the total.
    if (questionNumber < total) {
      setQuiz((before) => ({ ...before, questionNumber: questionNumber + 1 }));
      return;
    }
    // Points and right answers are those of the last render, which onNextQuestion reaches through
    // the ref below. The quiz itself stays underneath until the notice's button calls leave.
    setNotifyBadge({
      icon: `active_${Type}`,
      title: 'achievement.list_title_win',
      des: t('achievement.quiz.message_completed', { point: yourPoints, number: correct }),
      btnTitle: 'common.button.ok',
      btnPress: leave,
      isWin: true,
      showButton: true,
      isDisableBackdrop: true,
    });
  };
  // The answers are drawn again only for another question.
  const latest = useRef({ onAnswer, onNextQuestion });
  // Without a dependency list this runs after every render. The callbacks below then use the
  // current question number; without it they would keep sending the first one.
  useEffect(() => {
    latest.current = { onAnswer, onNextQuestion };
  });
  const answer = useCallback((picked: string) => latest.current.onAnswer(picked), []);
  const next = useCallback(() => latest.current.onNextQuestion(), []);
  // Needs no ref, since count() works on the state that it is handed. A right answer worth 20
  // takes 2 right and 40 points to 3 and 60.
  const onCalculator = useCallback((isRight: boolean) => setQuiz((before) => count(before, isRight)), []);

  return (
    <Wrapper bgImage={false} enabledAvoidKeyboard={false} loading={busy}>
      <HorizontalHeader
        originalTitle={Title}
        subTitle={t('achievement.quiz.progress', { number: questionNumber, total })}
        containerStyle={GlobalStyle.common.headerBorderBottom}
      />
      <View style={styles.page}>
        <QuizGameReward
          correct={correct}
          incorrect={quiz.incorrect}
          yourPoints={yourPoints}
          totalPoints={quiz.totalPoints}
        />
        {question && (
          <>
            <QuizGameQuestion question={question} questionNumber={questionNumber} />
            <QuizGameAnswer
              question={question}
              questionNumber={questionNumber}
              isLast={questionNumber >= total}
              onAnswer={answer}
              onCalculator={onCalculator}
              onNextQuestion={next}
            />
          </>
        )}
      </View>
    </Wrapper>
  );
}

/**
 * Two tiles of 125 and the gap of 10 need 260. On less, the second one wraps below the first, and
 * then each grows to the full row.
 */
const styles = StyleSheet.create({
  // From the top: what is told about an answer comes below, and moves nothing.
  page: {
    rowGap: 24,
    paddingHorizontal: MainHorizontal,
    paddingTop: 16,
    paddingBottom: getHeightBottomSpace() + 16,
  },
  tiles: { rowGap: 10 },
  pair: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  tile: { flexGrow: 1, flexShrink: 1, flexBasis: 125, justifyContent: 'center' },
  green: { color: '#187A45' },
  red: { color: '#B3211F' },
  blue: { color: '#0344C8' },
  question: { rowGap: 6 },
  label: { fontSize: 13, lineHeight: 18, color: Colors.doveGray2 },
  text: { fontFamily: fontFamily.primary.semiBold, fontSize: 18, lineHeight: 25 },
});
