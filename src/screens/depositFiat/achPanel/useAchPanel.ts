import { DepositServices, fetchTool, isSettled, useAchLimits, useLoad } from '../../../api';
import { useReturn } from '../../../components/pages/hooks';
import type { QuizQuestion } from '../../../components/sheets/quizModal';
import { askBanks, useLinkedBanks } from '../../../features';
import { UNKNOWN } from '../../../utils/decimal';
import type { PaidOrder } from './results';

/** As the server asks them: `Result` is the place of the right answer. */
interface AchQuizQuestion {
  Question?: unknown;
  Answers?: unknown;
  Result?: unknown;
}

async function loadQuiz(): Promise<QuizQuestion[]> {
  const questions = await fetchTool.get<AchQuizQuestion[]>('api/plaid/quiz');
  if (!Array.isArray(questions)) return [];
  return questions.flatMap(({ Question, Answers, Result }, questionIndex) => {
    const data = Array.isArray(Answers) ? Answers.map(String) : [];
    const resultIndex = Number(Result);
    // A question without a right answer can't be passed.
    return data[resultIndex] === undefined ? [] : { title: String(Question), data, resultIndex, questionIndex };
  });
}

const loadScore = async () => (await fetchTool.get<{ Score?: number }>('reserve/get-credit-score'))?.Score ?? 0;

async function loadMaxTermRate(): Promise<number | string> {
  const url = 'api/system/content-variable?keys=max_term_rate';
  return (await fetchTool.get<{ max_term_rate?: number | string }>(url))?.max_term_rate ?? UNKNOWN;
}

/** Everything that a transfer from a linked bank is decided by. What can't be loaded has a value of its own. */
export function useAchPanel({ amount = 0, term }: PaidOrder) {
  const split = useLoad(`split ${amount} ${term}`, () => DepositServices.getSplit(amount, term));
  const score = useLoad('score', loadScore);
  const limits = useAchLimits();
  const maxTermRate = useLoad('maxTermRate', loadMaxTermRate);
  const quiz = useLoad('quiz', loadQuiz);
  const banks = useLinkedBanks();
  // Whoever comes from their bank has finished something there.
  useReturn(() => void askBanks().catch(() => {}));

  const { TotalAchTx } = limits.data ?? {};
  const isBeginner = TotalAchTx !== undefined && Number(TotalAchTx) <= 2;
  return {
    split: split.data ?? [],
    score: score.data ?? 0,
    limits: limits.data,
    maxTermRate: maxTermRate.data ?? UNKNOWN,
    questions: quiz.data ?? [],
    /** Beginners pass a quiz before their money moves. */
    needsQuiz: isBeginner && Boolean(quiz.data?.length),
    banks,
    /** Nothing may be ordered before it is known what has to be asked. */
    isReady: [split, limits, quiz].every(isSettled),
    /** Nothing is ordered by what the last visit was told. */
    isFresh: !limits.loading,
  };
}
