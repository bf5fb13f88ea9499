import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface QuizQuestion {
  Question: string;
  /** By their keys. Whole numbers come first, in rising order. */
  Answers: Record<string, string>;
}

/** What the check of an answer yields. */
export interface QuizCheckResult {
  /** The key of the right answer. */
  Answer?: string | number;
  /** Explains it. */
  Info?: string;
}

export interface QuizItemStyle {
  /** Answers without their numbers. */
  hideIndex?: boolean;
  answerContainer?: StyleProp<ViewStyle>;
  answerSelect?: StyleProp<ViewStyle>;
  answerCorrect?: StyleProp<ViewStyle>;
  answerInCorrect?: StyleProp<ViewStyle>;
  label?: StyleProp<TextStyle>;
  value?: StyleProp<TextStyle>;
  answerResultText?: StyleProp<TextStyle>;
}

export interface QuizGameAnswerProps {
  /** Another one begins anew. */
  question: QuizQuestion;
  /** Checks the answer that was picked. Nothing counts as wrong. */
  onAnswer?: (key: string) => Promise<QuizCheckResult | undefined>;
  /** Whether the answer was right, after each check. */
  onCalculator?: (isCorrect: boolean) => void;
  onNextQuestion?: () => void;
  /** No question follows: the answers stay as they are. */
  isLast?: boolean;
  /** At each pick. */
  onSelectAnswer?: (key: string) => void;
  questionNumber?: number;
  /** The caller checks, and tells what came of it by the two keys below. */
  hiddenButton?: boolean;
  _correct?: string | number;
  _inCorrect?: string | number;
  styleProps?: { container?: StyleProp<ViewStyle>; itemStyle?: QuizItemStyle };
}
