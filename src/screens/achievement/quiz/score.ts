import type { Badge } from '../../../api';

/** Points for a right answer, where the badge doesn't tell them. */
const usualPoints = 20;

/** Where the customer goes on: at the first question without an answer. */
export function beginQuiz({ Extra = {}, RewardAmount = usualPoints, your }: Badge) {
  const total = Object.keys(Extra).length;
  const { ApplyNumber = 0, RewardNumber = 0, RewardAmount: earned = 0 } = your ?? {};
  return {
    questionNumber: Math.min(ApplyNumber + 1, total),
    total,
    correct: RewardNumber,
    incorrect: ApplyNumber - RewardNumber,
    yourPoints: earned,
    totalPoints: total * RewardAmount,
    reward: RewardAmount,
    isSending: false,
  };
}
type Quiz = ReturnType<typeof beginQuiz>;

export const count = (quiz: Quiz, isRight: boolean): Quiz =>
  isRight
    ? { ...quiz, correct: quiz.correct + 1, yourPoints: quiz.yourPoints + quiz.reward }
    : { ...quiz, incorrect: quiz.incorrect + 1 };
