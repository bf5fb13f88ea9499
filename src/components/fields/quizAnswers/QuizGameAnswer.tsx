import { memo, useEffect, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { t } from '../../../i18n';
import { Colors, fontFamily, MainHorizontal, useDimensions } from '../../../theme';
import { nativeDriver } from '../../display/motion';
import { Text } from '../../display/text';
import { QuizGameAnswerItem } from './QuizGameAnswerItem';
import type { QuizGameAnswerProps, QuizQuestion } from './types';

const duration = 500;
const keyOf = (key: string | number | undefined) => String(key ?? '');

/** Where the answers of one question stand. */
interface Sheet {
  question: QuizQuestion;
  picked: string;
  correct: string;
  inCorrect: string;
  info?: string;
}
const begun = (question: QuizQuestion): Sheet => ({ question, picked: '', correct: '', inCorrect: '' });

/** The answers to a question: one is picked, checked, and marked as right or wrong. */
export const QuizGameAnswer = memo((props: QuizGameAnswerProps) => {
  const { question, onAnswer, onCalculator, onNextQuestion, onSelectAnswer, questionNumber } = props;
  const { isLast = false, hiddenButton = false, _correct, _inCorrect, styleProps = {} } = props;
  const [sheet, setSheet] = useState(() => begun(question));
  const [isLocked, setLocked] = useState(false);
  const [isChecking, setChecking] = useState(false);
  const [given, setGiven] = useState([keyOf(_correct), keyOf(_inCorrect)]);
  const [offset] = useState(() => new Animated.Value(0));
  const [shown] = useState(() => new Animated.Value(1));
  const far = useDimensions().width / 2 - 4 * MainHorizontal;

  const first = useRef<View>(null);
  const goesOn = useRef(false);

  if (sheet.question !== question) setSheet(begun(question));
  // The button that led to the next question can't be used there yet: the keyboard goes on at the answers.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each question anew
  useEffect(() => {
    if (goesOn.current) first.current?.focus();
    goesOn.current = false;
  }, [question]);
  const told = [keyOf(_correct), keyOf(_inCorrect)];
  if (told.join() !== given.join()) {
    setGiven(told);
    setSheet((before) => ({ ...before, correct: told[0] ?? '', inCorrect: told[1] ?? '' }));
  }

  const slide = (value: Animated.Value, toValue: number) =>
    Animated.timing(value, { toValue, duration, useNativeDriver: nativeDriver });
  const check = async () => {
    if (isChecking || !sheet.picked) return;
    setChecking(true);
    const { picked } = sheet;
    const result = await onAnswer?.(picked).catch(() => undefined);
    const correct = keyOf(result?.Answer);
    onCalculator?.(correct === picked);
    shown.setValue(1);
    setSheet((before) => ({
      ...before,
      correct,
      inCorrect: correct === picked ? before.inCorrect : picked,
      info: result?.Info,
    }));
    setLocked(true);
    setChecking(false);
    slide(offset, far).start();
  };
  const next = () => {
    onNextQuestion?.();
    if (isLast) return;
    goesOn.current = true;
    setLocked(false);
    slide(offset, 0).start();
    slide(shown, 0).start(({ finished }) => {
      if (finished) setSheet((before) => ({ ...before, info: undefined }));
      shown.setValue(1);
    });
  };

  return (
    <View>
      <View role="radiogroup" aria-label={question.Question} style={[styles.rows, styleProps.container]}>
        {Object.entries(question.Answers).map(([key, answer], at) => (
          <QuizGameAnswerItem
            key={`${questionNumber} ${key}`}
            ref={at === 0 ? first : undefined}
            value={key}
            index={at + 1}
            answer={answer}
            select={sheet.picked}
            correct={sheet.correct}
            inCorrect={sheet.inCorrect}
            disabled={isLocked || isChecking}
            onPress={(picked) => {
              onSelectAnswer?.(picked);
              setSheet((before) => ({ ...before, picked }));
            }}
            itemStyle={styleProps.itemStyle}
          />
        ))}
      </View>
      {!hiddenButton && (
        <Animated.View style={[styles.slide, { transform: [{ translateX: offset }] }]}>
          <Pressable
            role="button"
            disabled={!isLocked && (!sheet.picked || isChecking)}
            onPress={isLocked ? next : check}
            style={({ pressed }) => [
              styles.button,
              !isLocked && !sheet.picked && styles.dimmed,
              pressed && styles.pressed,
            ]}
          >
            <Text value={isLocked ? 'common.button.next' : 'common.button.submit'} style={styles.buttonText} />
            {isLocked && <Images.icArrowRight width={14} height={14} fill={Colors.white} />}
          </Pressable>
        </Animated.View>
      )}
      {Boolean(sheet.info) && (
        <Animated.View aria-live="polite" style={[styles.info, { opacity: shown }]}>
          <Images.icTips width={26} height={26} />
          <Text
            originalValue={sheet.info}
            aria-label={`${t('common.button.help')}: ${sheet.info}`}
            style={styles.infoText}
          />
        </Animated.View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  slide: { width: '30%', minWidth: 110, alignSelf: 'center', marginTop: 20 },
  button: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 22,
    backgroundColor: Colors.mariner,
  },
  dimmed: { opacity: 0.5 },
  pressed: { opacity: 0.7 },
  buttonText: { fontFamily: fontFamily.primary.semiBold, color: Colors.white },
  info: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 20,
    padding: 12,
    backgroundColor: Colors.whiteLilac,
  },
  infoText: { flex: 1, fontSize: 13, lineHeight: 18, color: Colors.mineShaft4 },
});
