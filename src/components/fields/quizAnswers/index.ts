export { QuizGameAnswer } from './QuizGameAnswer';
export type { QuizCheckResult, QuizGameAnswerProps, QuizItemStyle, QuizQuestion } from './types';
