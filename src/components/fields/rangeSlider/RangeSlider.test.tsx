import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { RangeSlider } from '.';
import { moved, snap } from './range';

const rates = { min: 8, max: 13, step: 0.1 };

test('a marker stays on the grid and stops at the other one', () => {
  expect(snap(8.3000001, rates)).toBe(8.3);
  expect([0, 99].map((value) => snap(value, rates))).toEqual([8, 13]);
  expect(moved([9, 10], 0, 11, rates)).toEqual([10, 10]);
  expect(moved([9, 10], 1, 8.2, rates)).toEqual([9, 9]);
});

test('the range is told once the marker is let go', async () => {
  const onChange = jest.fn();
  await render(<RangeSlider {...rates} label="lo_manual_invest.filter_rate" values={[8, 13]} onChange={onChange} />);
  const [low] = screen.getAllByRole('slider');
  const frame = low!.parent!.parent!;
  await act(async () => frame.props.onLayout?.({ nativeEvent: { layout: { width: 544 } } }));
  const at = (pageX: number) => ({ nativeEvent: { pageX } });
  await fireEvent(low!, 'responderGrant', at(20));
  await fireEvent(low!, 'responderMove', at(120));
  expect(onChange).not.toHaveBeenCalled();
  await fireEvent(low!, 'responderRelease', at(120));
  expect(onChange).toHaveBeenCalledTimes(1);
});
