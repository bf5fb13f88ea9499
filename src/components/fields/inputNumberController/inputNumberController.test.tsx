import { fireEvent, render, screen } from '@testing-library/react-native';
import { InputNumberController } from '.';

test.each<[string, string[], number[], string]>([
  ['more than the maximum', ['', '2', '25'], [2, 25, 10], '10'],
  ['signs and commas of a number pad', ['-', '1,5'], [15, 10], '10'],
  ['nothing, and leaving', ['', 'leave'], [1], '1'],
  ['a number, and adding one', ['5', 'More'], [5, 6], '6'],
])('typing %s', async (_case, steps, told, shown) => {
  const onChange = jest.fn();
  await render(<InputNumberController value={1} max={10} onChange={onChange} />);
  const input = screen.getByLabelText('Amount');
  for (const step of steps) {
    if (step === 'leave') await fireEvent(input, 'blur');
    else if (step === 'More') await fireEvent.press(screen.getByRole('button', { name: step }));
    else await fireEvent.changeText(input, step);
  }
  expect(onChange.mock.calls.flat()).toEqual(told);
  expect(input.props.value).toBe(shown);
});

test('a deleted number stays deleted where it orders something', async () => {
  const onChange = jest.fn();
  const onEmpty = jest.fn();
  await render(<InputNumberController value={10} max={10} onChange={onChange} onEmpty={onEmpty} />);
  const input = screen.getByLabelText('Amount');
  await fireEvent.changeText(input, '');
  await fireEvent(input, 'blur');
  expect([onEmpty.mock.calls.length, onChange.mock.calls.length, input.props.value]).toEqual([1, 0, '']);
  await fireEvent.press(screen.getByRole('button', { name: 'More' }));
  expect(onChange.mock.calls).toEqual([[1]]);
});
