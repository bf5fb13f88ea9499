import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { clipboard } from '../../../platform/clipboard';
import { InputOTP, type InputOTPHandle } from '.';

const box = (at: number) => screen.getByTestId(`passcode_${at}`);
const shown = () => [0, 1, 2, 3, 4, 5].map((at) => box(at).props.value || '_').join('');
/** Pastes, and waits until the clipboard has answered. */
const paste = async () => {
  await fireEvent.press(screen.getByTestId('btnPaste2FA'));
  await act(async () => undefined);
};
const type = async (code: string, from = 0) => {
  for (const [at, digit] of [...code].entries()) await fireEvent.changeText(box(from + at), digit);
};

test('a code is reported once, however it comes', async () => {
  const getOtp = jest.fn();
  const input = createRef<InputOTPHandle>();
  await render(<InputOTP ref={input} getOtp={getOtp} />);
  await type('123456');
  await fireEvent.changeText(box(5), '');
  await type('6', 5);
  expect(getOtp.mock.calls).toEqual([['123456']]);

  await act(() => input.current?.reset());
  expect(shown()).toBe('______');
  await fireEvent.changeText(box(0), '123456');
  expect(getOtp).toHaveBeenCalledTimes(1);
  // The system fills a whole code into a box that already holds a digit.
  await fireEvent.changeText(box(0), '1654321');
  expect(getOtp).toHaveBeenLastCalledWith('654321');
});

test('deleting goes from right to left, also through empty boxes', async () => {
  await render(<InputOTP getOtp={jest.fn()} />);
  await type('123');
  await fireEvent(box(3), 'keyPress', { nativeEvent: { key: 'Backspace' } });
  expect(shown()).toBe('12____');
  await fireEvent.changeText(box(1), '');
  expect(shown()).toBe('1_____');
});

test.each([
  ['a code', '123456', '123456', 1],
  ['a code with a line break', '123456\n', '123456', 0],
  ['half a code', '123', '123___', 0],
  ['nothing', '', '______', 0],
])('pasting %s', async (_case, text, boxes, reports) => {
  jest.spyOn(clipboard, 'getText').mockResolvedValue(text);
  const getOtp = jest.fn();
  await render(<InputOTP getOtp={getOtp} />);
  await paste();
  expect(shown()).toBe(boxes);
  expect(getOtp).toHaveBeenCalledTimes(reports);
});

test('a paste that was begun before the check sends no second code', async () => {
  let answer: (text: string) => void = () => undefined;
  jest.spyOn(clipboard, 'getText').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const getOtp = jest.fn();
  const { rerender } = await render(<InputOTP getOtp={getOtp} />);
  await paste();
  await rerender(<InputOTP getOtp={getOtp} disabled />);
  await act(async () => answer('123456'));
  expect(getOtp).not.toHaveBeenCalled();
});
