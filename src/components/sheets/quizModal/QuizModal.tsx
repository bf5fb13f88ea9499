import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { Images } from '../../../assets/images';
import { type TextValues, t } from '../../../i18n';
import { Colors } from '../../../theme';
import { FilledButton } from '../../buttons/filledButton';
import { Text } from '../../display/text';
import { RadioButton } from '../../fields/radioButton';
import { useTimer } from '../../pages/hooks/useTimer';
import { BottomSheetModal, type BottomSheetModalHandle } from '../bottomSheetModal';
import { QuizModalStyle as styles } from './QuizModalStyle';

export interface QuizQuestion {
  title: string;
  /** The answers. */
  data: string[];
  /** The place of the right one. */
  resultIndex: number;
  /** The question's own place. */
  questionIndex: number;
}

export interface QuizModalHandle {
  open(): void;
  /** Forgets the answers as well. */
  close(): void;
  reset(): void;
}

interface QuizModalProps {
  questions: QuizQuestion[];
  /** Everything was answered right. */
  onSubmit: () => void;
  /** The screen's loader: it stays on until `onSubmit` takes it away. */
  mainSetLoading?: (isLoading: boolean) => void;
  /** Text keys. */
  title: string;
  desc: string;
  descValues?: TextValues;
  ref?: Ref<QuizModalHandle>;
}

/** The sheet has gone by then. */
const afterSheet = 1000;

type Answers = Partial<Record<number, string>>;
const isWrong = (answers: Answers) => (question: QuizQuestion) =>
  answers[question.questionIndex] === undefined ||
  answers[question.questionIndex] !== question.data[question.resultIndex];

/** A quiz that must be passed whole. Answers outlive a press beside the sheet. */
export function QuizModal(props: QuizModalProps) {
  const { questions, onSubmit, mainSetLoading, title, desc, descValues, ref } = props;
  const [answers, setAnswers] = useState<Answers>({});
  /** How many were wrong at the last try. */
  const [wrong, setWrong] = useState(0);
  const sheet = useRef<BottomSheetModalHandle>(null);
  const page = useRef<ScrollView>(null);
  const timer = useTimer();

  const reset = () => {
    setAnswers({});
    setWrong(0);
  };
  const close = () => {
    sheet.current?.close();
    reset();
  };
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open(), close, reset }));

  const submit = () => {
    const missed = questions.filter(isWrong(answers)).length;
    setWrong(missed);
    if (missed > 0) {
      page.current?.scrollTo({ y: 0 });
      return;
    }
    mainSetLoading?.(true);
    close();
    timer.start(onSubmit, afterSheet);
  };

  const answerRow = ({ data, resultIndex, questionIndex }: QuizQuestion, answer: string, at: number) => {
    const isChosen = answers[questionIndex] === answer;
    const isRight = at === resultIndex;
    const mark = wrong > 0 && (isRight || isChosen) && (isRight ? styles.right : styles.wrong);
    return (
      <RadioButton
        key={answer}
        id={answer}
        value={isChosen ? answer : undefined}
        label={answer}
        onPress={() => setAnswers({ ...answers, [questionIndex]: data[at] })}
        radioContainerStyle={mark && isChosen && { backgroundColor: mark.color, borderColor: mark.color }}
        textContainerStyle={[styles.answer, mark]}
        testID={`quizAnswer${questionIndex}${at}`}
      />
    );
  };

  return (
    <BottomSheetModal ref={sheet} label={title} scrollable={false} contentStyle={styles.sheet}>
      <ScrollView ref={page} showsVerticalScrollIndicator={false} style={styles.page}>
        <View style={styles.header}>
          <Pressable
            role="button"
            aria-label={t('common.button.close')}
            onPress={close}
            style={({ pressed }) => [styles.close, pressed && styles.pressed]}
          >
            <Images.icClose width={12} height={12} fill={Colors.doveGray2} />
          </Pressable>
          <Text value={title} role="heading" style={styles.title} />
          <Text value={desc} i18nParams={descValues} style={styles.desc} />
        </View>
        {wrong > 0 && (
          <View role="alert" style={styles.band}>
            <Images.icExclamation width={18} height={18} fill={styles.bandText.color} />
            <Text value="deposit_fiat.quiz.wrong_answer" i18nParams={{ number: wrong }} style={styles.bandText} />
          </View>
        )}
        <View style={styles.questions}>
          {questions.map((question) => (
            <View key={question.questionIndex} role="radiogroup" aria-label={question.title} style={styles.question}>
              <Text originalValue={question.title} style={styles.questionTitle} />
              {question.data.map((answer, at) => answerRow(question, answer, at))}
            </View>
          ))}
        </View>
      </ScrollView>
      <View style={styles.footer}>
        <FilledButton btnType="secondary" title="common.button.cancel" onPress={close} style={styles.button} />
        <FilledButton title="common.button.submit" onPress={submit} style={styles.button} testID="btnSubmitACH" />
      </View>
    </BottomSheetModal>
  );
}
