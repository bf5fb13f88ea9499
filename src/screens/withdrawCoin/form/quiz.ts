import type { WithdrawCurrency, WithdrawNetwork, WithdrawQuizQuestion } from '../../../api';
import type { QuizQuestion } from '../../../components/sheets/quizModal';

/** What the questions are about: a coin with only one way out stands for its network. */
export const quizNetwork = (currency: WithdrawCurrency, network: WithdrawNetwork | undefined) => ({
  Network: network?.Network ?? currency.Symbol,
  Name: network?.Name ?? currency.Name ?? currency.Symbol,
});

/** "Ethereum (ERC20)" is of the standard "ERC20". */
function namesOf(Name: string) {
  const standard = /\((.*)\)/.exec(Name)?.[1] || Name;
  return { standard, name: Name.replace(`(${standard})`, () => '') || Name };
}

/** Each placeholder is filled once. What is filled in is plain text, whatever signs are in it. */
const fill = (text: string, values: Record<string, string>) =>
  Object.entries(values).reduce((filled, [name, value]) => filled.replace(`{${name}}`, () => value), text);

/** The questions about the network that was chosen. */
export function fillQuiz(
  questions: readonly WithdrawQuizQuestion[],
  { Network: network, Name }: ReturnType<typeof quizNetwork>,
): QuizQuestion[] {
  const { standard, name } = namesOf(Name);
  const other = network === 'BSC' ? ['ETH', 'ERC20'] : ['BSC', 'BEP20'];
  const [otherNetwork = '', otherStandard = ''] = other;
  return questions.map(({ Question, Answers, Result }, questionIndex) => ({
    title: fill(Question, { network, standard, otherNetwork, otherStandard, name }),
    data: Answers.map((answer) => fill(answer, { network, name, standard })),
    resultIndex: Result,
    questionIndex,
  }));
}
