import { fontFamily } from '../../../theme';

/** What stands out in the rules of the quiz. */
export const quizMarks = (points: unknown, color: string) =>
  [
    `${points} membership points`,
    'Each correct answer will score you',
    'you’ll be granted a Gamer badge next to your name',
  ].map((pattern) => ({ pattern, style: { fontFamily: fontFamily.primary.bold, color } }));
