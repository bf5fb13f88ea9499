import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { QuizGameAnswer, type QuizQuestion } from '.';

const question: QuizQuestion = { Question: 'Which?', Answers: { '10': 'Ten', b: 'Bee', '2': 'Two' } };
const press = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const answers = () =>
  screen.getAllByRole('radio').map((one) => one.props['aria-label'] ?? one.props.accessibilityLabel);

test.each([
  ['right, by a number', 'Two', { Answer: 2 }, true, ['Two, Correct Answers', 'Ten', 'Bee']],
  ['wrong', 'Bee', { Answer: '10' }, false, ['Two', 'Ten, Correct Answers', 'Bee, Incorrect Answers']],
  ['wrong when nothing comes back', 'Ten', undefined, false, ['Two', 'Ten, Incorrect Answers', 'Bee']],
])('an answer is %s, and the next question begins anew', async (_case, name, result, isCorrect, marks) => {
  const calls = { onAnswer: jest.fn(async () => result), onCalculator: jest.fn(), onNextQuestion: jest.fn() };
  await render(<QuizGameAnswer question={question} {...calls} />);
  const submit = screen.getByRole('button', { name: 'Submit' });
  expect(submit).toBeDisabled();
  await press(name);
  await fireEvent.press(submit);
  await waitFor(() => expect(answers()).toEqual(marks));
  expect(calls.onCalculator).toHaveBeenCalledWith(isCorrect);
  expect(screen.getByRole('radio', { name: /Ten/ })).toBeDisabled();

  await fireEvent.press(await screen.findByRole('button', { name: 'Next' }));
  expect(calls.onNextQuestion).toHaveBeenCalledTimes(1);
  await screen.rerender(<QuizGameAnswer question={{ ...question }} {...calls} />);
  expect(answers()).toEqual(['Two', 'Ten', 'Bee']);
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
});

test('a caller who checks by itself sets the marks, and the answers stay open', async () => {
  const onSelectAnswer = jest.fn();
  const own = { question, onSelectAnswer, hiddenButton: true };
  await render(<QuizGameAnswer {...own} _correct="2" />);
  expect(answers()).toEqual(['Two', 'Ten', 'Bee']);
  await screen.rerender(<QuizGameAnswer {...own} _correct={10} _inCorrect="b" />);
  expect(answers()).toEqual(['Two', 'Ten, Correct Answers', 'Bee, Incorrect Answers']);
  await press('Two');
  expect(onSelectAnswer).toHaveBeenCalledWith('2');
  expect(screen.queryByRole('button')).toBeNull();
});
