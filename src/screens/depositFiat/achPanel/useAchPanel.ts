import { isSettled, useAchLimits, useAchQuiz, useCreditScore, useDepositSplit, useMaxTermRate } from '../../../api';
import { useReturn } from '../../../components/pages/hooks';
import { askBanks, useLinkedBanks } from '../../../features';
import { UNKNOWN } from '../../../utils/decimal';
import type { PaidOrder } from './results';

/** Everything that a transfer from a linked bank is decided by. What can't be loaded has a value of its own. */
export function useAchPanel({ amount = 0, term }: PaidOrder) {
  const split = useDepositSplit(amount, term);
  const score = useCreditScore();
  const limits = useAchLimits();
  const maxTermRate = useMaxTermRate();
  const quiz = useAchQuiz();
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
