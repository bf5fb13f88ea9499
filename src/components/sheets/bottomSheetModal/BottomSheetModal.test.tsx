import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { MTextField } from '../../fields/mTextField';
import { BottomSheetModal, type BottomSheetModalHandle, type BottomSheetModalProps } from '.';

const sheet = createRef<BottomSheetModalHandle>();
const onCLose = jest.fn();
const Sheet = (props: BottomSheetModalProps) => (
  <BottomSheetModal ref={sheet} isHeader titleHeader="pay" onCLose={onCLose} {...props}>
    <MTextField label="Limit" />
  </BottomSheetModal>
);
const wait = () => act(() => jest.advanceTimersByTime(1000));
const open = async () => {
  await act(() => sheet.current?.open());
  await wait();
};
const close = async () => {
  await act(() => sheet.current?.close());
  await wait();
};
const pressBeside = async () => {
  await fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  await wait();
};

beforeEach(() => {
  jest.useFakeTimers();
  onCLose.mockClear();
});
afterEach(() => jest.useRealTimers());

test('what was typed into a sheet is gone when it opens again, and each closing is told once', async () => {
  await render(<Sheet />);
  await close();
  expect(onCLose).not.toHaveBeenCalled();

  await open();
  expect(screen.getByText('pay')).toBeTruthy();
  await fireEvent.changeText(screen.getByLabelText('Limit'), '500');
  await close();
  expect(screen.queryByLabelText('Limit')).toBeNull();
  expect(onCLose).toHaveBeenCalledTimes(1);

  await open();
  expect(screen.getByLabelText('Limit').props.value).toBe('');
});

test.each([
  ['an ordinary sheet', {}, true, true],
  ['a sheet that a press beside it does not close', { disableDropCancel: true }, false, true],
  ['a locked sheet', { disableBackdrop: true }, false, false],
])('%s', async (_case, props, beside, byOwner) => {
  await render(<Sheet {...props} />);
  await open();
  await pressBeside();
  expect(screen.queryByLabelText('Limit') === null).toBe(beside);
  await open();
  await close();
  expect(screen.queryByLabelText('Limit') === null).toBe(byOwner);
});
