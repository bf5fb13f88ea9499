import { type Ref, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, type View } from 'react-native';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { nativeDriver } from '../../display/motion';
import { Text } from '../../display/text';
import type { QuizItemStyle } from './types';

interface QuizGameAnswerItemProps {
  /** The keys that were picked, and that are right and wrong. */
  select: string;
  correct: string;
  inCorrect: string;
  /** Its own key. */
  value: string;
  index: number;
  answer: string;
  disabled?: boolean;
  onPress: (key: string) => void;
  itemStyle?: QuizItemStyle;
  ref?: Ref<View>;
}

/** One answer. */
export function QuizGameAnswerItem(props: QuizGameAnswerItemProps) {
  const { select, correct, inCorrect, value, index, answer, disabled = false, onPress, itemStyle = {}, ref } = props;
  const [scale] = useState(() => new Animated.Value(0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text comes in anew
  useEffect(() => {
    scale.setValue(0);
    const way = Animated.timing(scale, { toValue: 1, duration: 500, useNativeDriver: nativeDriver });
    way.start();
    return () => way.stop();
  }, [answer, scale]);
  const [isPicked, isRight, isWrong] = [value === select, value === correct, value === inCorrect];
  const isMarked = isPicked || isRight || isWrong;
  const verdict = isWrong
    ? t('achievement.quiz.incorrect_question')
    : isRight
      ? t('achievement.quiz.correct_question')
      : '';
  return (
    <Animated.View style={[styles.frame, itemStyle.answerContainer, { transform: [{ scale }] }]}>
      <Pressable
        ref={ref}
        role="radio"
        aria-checked={isPicked}
        aria-label={verdict ? `${answer}, ${verdict}` : answer}
        disabled={disabled}
        onPress={() => onPress(value)}
        style={({ pressed }) => [
          styles.row,
          isPicked && [styles.select, itemStyle.answerSelect],
          isRight && [styles.correct, itemStyle.answerCorrect],
          isWrong && [styles.inCorrect, itemStyle.answerInCorrect],
          pressed && styles.pressed,
        ]}
      >
        {!itemStyle.hideIndex && (
          <Text
            originalValue={`${index}: `}
            style={[styles.text, itemStyle.label, isMarked && [styles.marked, itemStyle.answerResultText]]}
          />
        )}
        <Text
          originalValue={answer}
          style={[styles.text, styles.value, itemStyle.value, isMarked && [styles.marked, itemStyle.answerResultText]]}
        />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%' },
  row: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: Colors.manatee1,
    borderRadius: 10,
  },
  select: { borderColor: Colors.mariner, backgroundColor: Colors.mariner },
  correct: { borderColor: '#187A45', backgroundColor: '#187A45' },
  inCorrect: { borderColor: '#C4574B', backgroundColor: '#C4574B' },
  pressed: { opacity: 0.7 },
  text: { fontSize: 15, lineHeight: 20, color: Colors.codGray },
  value: { flexShrink: 1, fontFamily: fontFamily.primary.bold },
  marked: { color: Colors.white },
});
