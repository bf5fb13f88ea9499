/*
 * Renders the field, opens its picker and plays the native picker's part by calling the handlers
 * it was given. What is checked is the day as text on the field, the dates and limits handed to
 * the picker, and the day that comes back to the host.
 */
import DatePicker from '@react-native-community/datetimepicker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DateTimePicker } from '.';

const open = () => fireEvent.press(screen.getAllByRole('button')[0]!);
const picker = () => screen.UNSAFE_getByType(DatePicker).props;

test('the day that is turned to is the day that is stored', async () => {
  const onChangeDate = jest.fn();
  await render(<DateTimePicker label="Born" value="1985-12-10" maximumDate="2024-03-05" onChangeDate={onChangeDate} />);
  expect(screen.getByText('10 Dec, 1985')).toBeTruthy();
  await open();
  // A day travels as midnight in UTC, with the picker set to UTC as well: in a zone west of it the
  // same moment would show 9 December.
  expect(picker()).toMatchObject({
    value: new Date('1985-12-10T00:00:00Z'),
    maximumDate: new Date('2024-03-05T00:00:00Z'),
    timeZoneName: 'UTC',
  });
  await act(() => picker().onValueChange?.({} as never, new Date('1985-12-11T00:00:00Z')));
  expect(onChangeDate).toHaveBeenCalledWith('1985-12-11');
});

// Where no date can be read the placeholder shows. The moment is built from local parts, so that
// it is 5 March in whichever zone the tests run.
test.each([
  ['nothing', undefined, '01 Feb, 2024'],
  ['what a form holds after a reset', '', '01 Feb, 2024'],
  ['a moment', new Date(2024, 2, 5, 14).getTime(), '05 Mar, 2024'],
  ['no date at all', 'soon', '01 Feb, 2024'],
])('%s', async (_case, value, shown) => {
  await render(<DateTimePicker placeholder="2024-02-01" input={{ value, onChange: jest.fn() }} />);
  expect(screen.getByText(shown)).toBeTruthy();
});

test('limits that leave no day between them leave the last one', async () => {
  await render(<DateTimePicker label="To" minimumDate="2024-03-06" maximumDate="2024-03-05" />);
  await open();
  const day = new Date('2024-03-05T00:00:00Z');
  expect(picker()).toMatchObject({ minimumDate: day, maximumDate: day });
});

// Without a value no turn is reported, so Done itself has to hand over the opening day, once, and
// close the sheet.
test('the day at which the wheels stand can be chosen without turning them', async () => {
  const onChangeDate = jest.fn();
  const born = <DateTimePicker placeholder="1990-02-01" maximumDate="2008-03-05" onChangeDate={onChangeDate} />;
  await render(born);
  await open();
  await fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  expect(onChangeDate.mock.calls).toEqual([['1990-02-01']]);
  expect(screen.queryByRole('button', { name: 'Done' })).toBeNull();
});
